using SkiaSharp;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>How things are told before they are asked for.</summary>
public enum Telling
{
    /// <summary>The friend who leads takes photos of them, which hang on a line.</summary>
    Photos,

    /// <summary>They jump out of a magician's hat.</summary>
    Hat,

    /// <summary>They stand up from a large book.</summary>
    Book,
}

/// <summary>A place in which things are told, one after the other. What was told becomes the answers, in the same place.</summary>
abstract class TellingSet : StageSet
{
    public static TellingSet Of(Telling telling) => (TellingSet)Of(StagingOf(telling));

    public static Staging StagingOf(Telling telling) => telling switch
    {
        Telling.Photos => Staging.Photos,
        Telling.Hat => Staging.Drums,
        _ => Staging.Book,
    };

    /// <summary>Which of them suits a place.</summary>
    public static Telling For(Place place) => place switch
    {
        Place.Party or Place.Circus or Place.Theatre or Place.Castle => Telling.Hat,
        Place.Room or Place.Classroom or Place.Shop or Place.Restaurant or Place.Hospital or Place.Museum or Place.Laboratory or Place.Library or Place.Bus or Place.Airport => Telling.Book,
        Place.Kitchen or Place.Bedroom or Place.Bathroom or Place.LivingRoom or Place.Paper => Telling.Book,
        _ => Telling.Photos,
    };

    /// <summary>What the friend does who tells it.</summary>
    public abstract Node Host();

    /// <summary>What stands there while it is told.</summary>
    public abstract IEnumerable<Node> Stage { get; }

    /// <summary>The thing, large, and its word.</summary>
    public abstract IEnumerable<Node> Page(Word word, float letters);

    /// <summary>What is left of it when the next one comes.</summary>
    public abstract Node Kept(IReadOnlyList<Word> words, int i);

    public abstract void Comes(Told told);

    /// <summary>Its sentence is over.</summary>
    public virtual void IsSaid(Told told) { }

    public virtual void Goes(Told told) { }

    /// <summary>A thing takes its place among the answers.</summary>
    public abstract void Gather(Node card, Node kept, int i);
}

/// <summary>On what is told: it comes and goes as its telling lets it.</summary>
public sealed class Told : Component
{
    public Staging Where;

    /// <summary>Somebody does there what the sentence tells. It shows as long as the word is told.</summary>
    public Node? Page;

    bool isHeard, isOver;

    TellingSet Set => (TellingSet)StageSet.Of(Where);

    public Node Section => Node.Parent!;
    public int Number => Section.Index;
    public Node Kept => Section["kept"];

    /// <summary>What the camera has seen of the page.</summary>
    internal SKImage? Photo;

    /// <summary>What is left of all that is told, in its order.</summary>
    public IEnumerable<Node> AllKept => Section.Parent!.Children.Select(c => c.Child("kept")).OfType<Node>();

    protected override void OnShown()
    {
        (isHeard, isOver) = (false, false);
        Page?.Show();
        Set.Comes(this);
    }

    protected override void OnHidden()
    {
        Page?.Hide();
        Set.Goes(this);
    }

    protected override void OnFrame()
    {
        if (isOver) return;
        var speaks = Node.Above<Part>()!._audioSource.IsPlaying;
        if (isHeard && !speaks)
        {
            isOver = true;
            Set.IsSaid(this);
        }
        isHeard |= speaks;
    }
}

/// <summary>On the answers: all that was told comes back, and the friend who told it asks.</summary>
public sealed class Gathering : Component
{
    public Staging Where;

    protected override void OnShown()
    {
        var scene = Node.Parent!;
        foreach (var actor in scene.Children.Select(c => c.Get<Actor>()).OfType<Actor>()) (actor.Holds, actor.Pose) = (null, Pose.Point);
        Node[] sections = [.. scene.Children.Where(c => c.Child("kept") is not null)];
        foreach (var (section, card, i) in sections.Zip(Node.Children.Where(c => c.Child("face") is not null)).Select((pair, i) => (pair.First, pair.Second, i)))
        {
            ((TellingSet)StageSet.Of(Where)).Gather(card, section["kept"], i);
            section.Hide();
        }
    }
}

/// <summary>The friend takes photos, and they hang on a line.</summary>
sealed class PhotoSet : TellingSet
{
    const float Sags = 40, High = 392;

    /// <summary>What is told is seen from so much nearer, around the place where it stands.</summary>
    const float Near = 1.3f;

    static readonly Vector2 place = new(90, -55), ground = new(65, Kit.Ground), pile = new(-775, 372);
    static readonly Spots small = new(200, 236, 140, 18);

    public override Spots[] Sizes { get; } =
    [
        new(336, 436, 292, 28, new Rank([-310, 40, 390, 740], High)),
        new(384, 326, 240, 26, new([-212, 215, 642], High), new([-212, 215, 642], 20)),
        new(334, 326, 240, 26, new([-310, 40, 390, 740], High), new([-310, 40, 390, 740], 20)),
        new(272, 326, 228, 26, new([-345, -65, 215, 495, 775], High), new([-345, -65, 215, 495, 775], 20)),
    ];

    protected override Vector2 Pivot => new(.5f, 1);

    protected override float HeightOf(Rank line, float x, int column, Spots size) => Sagging(line.Y[0], x) + 10 - size.Height / 2;

    static float Sagging(float y, float x)
    {
        var t = (x - Middle) / 745;
        return y - Sags * (1 - t * t);
    }

    static Node Rope(float y) => Cord(Color.White, 6, Enumerable.Range(0, 25).Select(i => Middle - 745 + i * 745 / 12f).Select(x => new Vector2(x, Sagging(y, x))));

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) => size.Ranks.Select(line => Rope(line.Y[0]));

    // What lies below the sky in photos that are taken there.
    static (Color Top, Color Bottom) GroundOf(Place place) => place switch
    {
        _ when place is Place.Sea or Place.ShipDeck || place.IsUnderwater => ("#8ED4F7", "#5DB7EC"),
        Place.Beach or Place.Island or Place.Desert => ("#FBE7B8", "#F2D08C"),
        Place.Snow => ("#FFFFFF", "#DCEBF7"),
        Place.Street or Place.FutureCity or Place.Station or Place.Bus or Place.Airport or Place.SchoolYard or Place.Shop or Place.Market => ("#E3E6EC", "#C9CEDA"),
        _ => ("#CDEFB4", "#B4E08F"),
    };

    // A white photo with a sky and what lies below it.
    public override IEnumerable<Node> Behind(Spots size, Spot spot)
    {
        var (wide, high, middle) = Inside(size.Width, size.Height);
        var (top, bottom) = GroundOf(Lesson.Here);
        return
        [
            Box(0, 0, size.Width, size.Height, 16, Color.White, "#FFF6E6").Shaded(9),
            Box(0, middle, wide, high, 10, "#CDEBFF", "#F1FAFF"),
            Box(0, middle - high * .36f, wide, high * .28f, 10, top, bottom),
        ];
    }

    static (float Wide, float High, float Middle) Inside(float width, float height)
    {
        var high = height - 86 * height / 372 - 16;
        return (width - 32, high, height / 2 - 16 - high / 2);
    }

    // What happens on a page, seen between the friend with the camera, the photos and the word.
    static SKImage Shoot(Node page)
    {
        const float zoom = .5f;
        using var all = World.Current.Picture(page, zoom);
        return all.Subset(SKRectI.Create((int)(700 * zoom), (int)(384 * zoom), (int)(650 * zoom), (int)(502 * zoom)));
    }

    // It fills a photo. Where that is narrow, both sides are cut.
    static void Develop(SKImage seen, Node picture, Vector2 photo)
    {
        var (wide, high, middle) = Inside(photo.X, photo.Y);
        var width = Math.Min(seen.Width, (int)(seen.Height * wide / high));
        picture.Get<Picture>()!.Sprite = new Sprite(seen.Subset(SKRectI.Create((seen.Width - width) / 2, 0, width, seen.Height)));
        (picture.Size, picture.Position) = (new(wide, high), new(0, middle));
    }

    public override IEnumerable<Node> Before(Spots size, Spot spot) => [Box(0, size.Height / 2 - 2, 16, 46, 6, "#F6C98F", "#D0925A")];

    public override Node Caption(Spots size, string word, float letters) =>
        Text(word, letters, 0, 46 * size.Height / 372 - size.Height / 2, size.Width - 24, letters * 1.3f, weight: 800);

    public override Node Card(string name, Staging staging, Spots size, Spot spot, Sprite? meaning, float letters) =>
        base.Card(name, staging, size, spot, meaning, letters).Turned(spot.Column % 2 == 0 ? 2 : -2);

    protected override Node Mark(Spots size) => Frame(size);

    public override void Found(Found found, Node face) => found.Swing(face, 7, 2);

    // What is taken matters more than who takes it.
    public override Node Host() => Photographer(Kit.Host().Name);

    static Node Photographer(string who) => Kit.Friend(who, -790, Pose.TakeAPhoto, .78f);

    /// <summary>Nobody takes a photo of herself: somebody else holds the camera then.</summary>
    public static void Relieve(Node scene)
    {
        if (scene.Children.FirstOrDefault(c => c.Get<Actor>() is { Pose: Pose.TakeAPhoto }) is not { } host) return;
        Node[] others = [.. scene.Children.Where(c => c != host)];
        bool IsSeen(string who) => others.Any(o => o.AllBelow<Actor>().Any(a => a.Who == who) || o.AllBelow<Picture>().Any(p => p.Sprite?.Name.Contains($"/{who}/", StringComparison.Ordinal) == true));
        if (!IsSeen(host.Name) || friends.FirstOrDefault(f => !IsSeen(f)) is not { } other) return;
        host.Destroy();
        scene.Add(Photographer(other));
    }

    /// <summary>Whoever takes the photo stands beside it, and the words have room at its other side.</summary>
    public static Node Nearer(Node page)
    {
        page.Scale *= Near;
        page.Position = ground + (page.Position - ground) * Near;
        return page;
    }

    static readonly string[] friends = ["panda", "mouse", "fox", "rabbit", "owl", "pip", "bear", "jun", "mei"];

    public override IEnumerable<Node> Stage => [];

    public override IEnumerable<Node> Page(Word word, float letters) =>
    [
        Kit.Standing(word.Picture, place.X, place.Y, 580),
        Kit.Sign(word.Text, 640, -200, letters),
        Kit.Later("flash", Group("", 0, 0, World.Width, World.Height, Box(0, 0, World.Width, World.Height, 0, "#FFFFFF59"), Oval(-690, -62, 110, 110, "#FFFFFF99"), Oval(-690, -62, 62, 62, Color.White))),
    ];

    public override Node Kept(IReadOnlyList<Word> words, int i)
    {
        var photo = Group("kept", pile.X + 14 * (i % 3 - 1), pile.Y - 8 * (i % 2), small.Width, small.Height, [.. Behind(small, new(pile, 0, i)), Pic(words[i].Picture, 0, small.Above, small.Picture)]);
        photo.Pivot = new(.5f, 1);
        return photo.Turned(i % 2 == 0 ? 5 + i : -4 - i);
    }

    public override void Comes(Told told) { }

    public override void IsSaid(Told told)
    {
        if (told.Page is { } page)
        {
            told.Photo = Shoot(page);
            Develop(told.Photo, told.Kept.AllBelow<Picture>().First().Node, small.Size);
        }
        foreach (var friend in told.Section.Parent!.Children.Select(c => c.Get<Actor>())) friend?.Take(1);
        var flash = told.Node["flash"];
        flash.Show();
        flash.Opacity = 1;
        flash.FadeTo(0, .2f).Then(flash.Hide);
        World.Current.Play("fx:tap");
        var photo = told.Kept;
        if (photo.Active) return;
        var (home, size) = (photo.Position, photo.Scale);
        photo.Show();
        (photo.Position, photo.Scale) = (place + new Vector2(0, 210), size * 2.2f);
        photo.MoveTo(home, .7f).Ease(Ease.InOut);
        photo.ScaleTo(size, .7f).Ease(Ease.InOut);
    }

    // The photos glide apart and grow.
    public override void Gather(Node card, Node kept, int i)
    {
        var told = kept.Parent!["right"].Get<Told>()!;
        if (told.Photo is { } photo) Develop(photo, card["face"]["Image"], card.Size);
        told.Photo = null;
        var home = card.Position;
        card.Position = kept.Position - new Vector2(0, 118);
        card.Zoom = kept.Scale.X * small.Width / card.Width;
        card.MoveTo(home, .7f).Ease(Ease.InOut);
        card.ScaleTo(1, .7f).Ease(Ease.InOut);
    }
}

/// <summary>A magician's hat on a stage. What came out of it stands on golden drums.</summary>
sealed class HatSet : TellingSet
{
    static readonly Vector2 hat = new(210, -345), place = new(210, 120);

    public override Spots[] Sizes { get; } =
    [
        new(338, 358, 312, 0, new Rank([-310, 40, 390, 740], -88)),
        new(300, 272, 250, 0, new([-200, 215, 630], 208), new([-200, 215, 630], -126)),
        new(300, 272, 250, 0, new([-310, 40, 390, 740], 208), new([-310, 40, 390, 740], -126)),
        new(270, 266, 238, 0, new([-345, -65, 215, 495, 775], 208), new([-345, -65, 215, 495, 775], -126)),
    ];

    // Those further back stand on a step.
    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) =>
    [
        .. size.Ranks.Length == 1 ? [] : new[] { Box(Middle, -130, 1400, 330, 16, "#B9774A", "#8A5330"), Box(Middle, 24, 1420, 46, 14, "#E0A26E", "#C98250") },
        .. spots.SelectMany(s => Drum(s.At.X, s.At.Y - size.Height / 2, size.Width * .83f)),
    ];

    static Node[] Drum(float x, float top, float width) =>
    [
        Oval(x, top - 44, width * 1.04f, 26, Color.Ink.Fade(.2f)),
        Box(x, top - 20, width, 44, 20, "#F0B63E", "#C98A1F"),
        Oval(x, top, width, 34, "#FFE28F", "#F5C452"),
    ];

    // Light keeps the curtain from shining through.
    public override IEnumerable<Node> Behind(Spots size, Spot spot) =>
    [
        Oval(0, 0, size.Width + 28, size.Height + 26, "#FFF3C838"),
        Oval(0, 0, size.Width, size.Height, "#FFFBEA", "#FFE7B0"),
    ];

    protected override Node Mark(Spots size) => Ring(size.Width, size.Height);

    public override void Found(Found found, Node face) => found.Hop(face, 30);

    public override Node Host()
    {
        var magician = Kit.Host();
        magician.Get<Actor>()!.Holds = "🪄";
        return magician;
    }

    public override IEnumerable<Node> Stage => [];

    public override IEnumerable<Node> Page(Word word, float letters) =>
    [
        Oval(hat.X, hat.Y, 300, 36, Color.Ink.Fade(.22f)),
        Oval(hat.X, hat.Y + 180, 380, 70, "#5E5796", "#3A3568"),
        Oval(hat.X, hat.Y + 184, 262, 40, "#1E1B3D"),
        Group("thing", place.X, place.Y, 430, 430,
            Oval(0, 0, 600, 580, "#FFF3C838"), Oval(0, 0, 520, 500, "#FFFBEA", "#FFE7B0"), Kit.Figure(word.Picture, 0, 0, 400),
            Group("stars", 0, 0, 0, 0, new PopUp(), Pic("✨", -285, 160, 100), Pic("⭐", 268, 205, 74), Pic("✨", 290, -120, 96), Pic("⭐", -268, -130, 60))),
        Cut("M -128 -176 Q -112 -90 -118 -16 L 118 -16 Q 112 -90 128 -176 Q 0 -146 -128 -176 Z", 14, "#4A4478", "#2D2955").At(hat.X, hat.Y),
        Cut("M -117 -58 L 117 -58 L 119 -24 L -119 -24 Z", 0, "#FF7C9C", "#D94E72").At(hat.X, hat.Y),
        Kit.Sign(word.Text, 705, -50, letters * .84f),
    ];

    public override Node Kept(IReadOnlyList<Word> words, int i) => Group("kept", 650, -245, 180, 180, Oval(0, -84, 130, 20, Color.Ink.Fade(.2f)), Pic(words[i].Picture, 0, 0, 180));

    // It jumps out. The two before it wait at the side, and those before them are behind the curtain.
    public override void Comes(Told told)
    {
        var thing = told.Node["thing"];
        (thing.Position, thing.Zoom) = (hat + new Vector2(0, 190), .2f);
        thing.MoveTo(place, .6f).Ease(Ease.Back);
        thing.ScaleTo(1, .6f).Ease(Ease.Back);
        var first = Math.Max(0, told.Number - 2);
        foreach (var (kept, i) in told.AllKept.Select((k, i) => (k, i)))
        {
            if (i < first || i >= told.Number)
            {
                kept.Hide();
                continue;
            }
            if (!kept.Active) (kept.Position, kept.Zoom) = (place, 2.2f);
            kept.Show();
            kept.MoveTo(new Vector2(650 + 190 * (i - first), -245), .5f).Ease(Ease.InOut);
            kept.ScaleTo(1, .5f).Ease(Ease.InOut);
        }
    }

    public override void Gather(Node card, Node kept, int i)
    {
        var home = card.Position;
        (card.Position, card.Zoom) = (hat + new Vector2(0, 190), .1f);
        card.MoveTo(home, .6f).Ease(Ease.Out).Delay(i * .1f);
        card.ScaleTo(1, .6f).Ease(Ease.Back).Delay(i * .1f);
    }
}

/// <summary>A large book in which things stand up.</summary>
sealed class BookSet : TellingSet
{
    static readonly Vector2 fold = new(205, -270);

    const string RightPage = "M 0 60 Q 260 -6 660 40 L 590 -330 Q 240 -372 0 -310 Z", LeftPage = "M 0 60 Q -260 -6 -660 40 L -590 -330 Q -240 -372 0 -310 Z";

    public override Spots[] Sizes { get; } =
    [
        new(316, 330, 320, 0, new Rank([-275, 45, 365, 685], -5)),
        new(300, 290, 290, 0, new([-165, 205, 575], 124), new([-165, 205, 575], -150)),
        new(300, 290, 290, 0, new([-275, 45, 365, 685], 124), new([-275, 45, 365, 685], -150)),
        new(256, 262, 256, 0, new([-307, -51, 205, 461, 717], 108), new([-307, -51, 205, 461, 717], -156)),
    ];

    protected override Vector2 Pivot => new(.5f, 0);

    public override bool HoldsWords => false;

    protected override bool IsShelf => true;

    public override IEnumerable<Node> Scenery(Spots size, Spot[] spots) => Stage;

    protected override Node Mark(Spots size) => Light(Math.Max(size.Width, size.Height));

    public override void Found(Found found, Node face) => found.Hop(face, 28);

    public override Node Host() => Kit.Host(Pose.Wave);

    public override IEnumerable<Node> Stage =>
    [
        Cut("M -690 70 L 690 70 L 614 -322 L -614 -322 Z", 26, "#E5484D", "#B52D39").At(fold.X, fold.Y),
        .. new[] { LeftPage, RightPage }.SelectMany(page => new[] { Cut(page, 10, "#E8DCC2", "#D8C7A4").At(fold.X, fold.Y - 12), Cut(page, 10, "#FFFDF5", "#FFEFCB").At(fold.X, fold.Y) }),
        Stroke("M 0 56 L 0 -306", 7, "#E5CFA2").At(fold.X, fold.Y),
    ];

    public override IEnumerable<Node> Page(Word word, float letters) =>
    [
        Kit.Later("leaf", Cut(RightPage, 10, "#FFFDF5", "#FFEFCB").At(fold.X, fold.Y)),
        Text(word.Text, letters, -150, -190, 500, weight: 800),
        Upright("thing", word.Picture, new Springy()),
    ];

    public override Node Kept(IReadOnlyList<Word> words, int i) => Upright("kept", words[i].Picture);

    // It turns about its lower edge.
    static Node Upright(string name, Sprite picture, params IEnumerable<IPiece?> with)
    {
        var thing = Group(name, fold.X, -112, 460, 460, Oval(0, -222, 330, 36, Color.Ink.Fade(.14f)), Group("", 0, 0, 460, 460, [new Picture(picture) { Stands = true }, .. with]));
        thing.Pivot = new(.5f, 0);
        return thing;
    }

    // The page turns, and what is on it stands up.
    public override void Comes(Told told)
    {
        var (thing, leaf) = (told.Node["thing"], told.Node["leaf"]);
        var turns = told.Number > 0 ? .45f : 0;
        thing.Scale = new(1, 0);
        thing.ScaleTo(Vector2.One, .5f).Ease(Ease.Back).Delay(turns);
        if (turns == 0) return;
        leaf.Show();
        leaf.Rotation = default;
        leaf.TurnTo(new Vector3(0, 180, 0), .6f).Ease(Ease.InOut).Then(leaf.Hide);
    }

    // It lies down again.
    public override void Goes(Told told)
    {
        var kept = told.Kept;
        kept.Show();
        kept.Scale = Vector2.One;
        kept.ScaleTo(new Vector2(1, 0), .25f).Ease(Ease.In).Then(kept.Hide);
    }

    public override void Gather(Node card, Node kept, int i)
    {
        var face = card["face"];
        face.Scale = new(1, 0);
        face.ScaleTo(Vector2.One, .5f).Ease(Ease.Back).Delay(i * .12f);
    }
}
