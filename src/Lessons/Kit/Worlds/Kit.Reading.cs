using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Written words call their things into a landscape.
public static partial class Kit
{
    /// <summary>Find the written word that is called out. Its card turns over, and what it means jumps into the landscape; in the end all may be touched.</summary>
    /// <param name="at">The cards are there instead, and only turn over.</param>
    public static Node ReadTheCard(IReadOnlyList<Word> words, Staging? at = null)
    {
        string Line(Word word) => $"{FindTheWord(word.Text)}.";
        if (at is not null || words.Count > 10)
        {
            var answers = StageFor(words, at, written: true, atOnce: 4);
            return On(Lesson.Here, Scene(Asked(Script(new CardQuizPart()), words, answers.Cards, Written, Line, words.Count), [answers.Scenery, Host(), .. answers.Cards]));
        }
        var scene = Read(words, words, Landing(words), []);
        if (scene.Get<ReadingPart>() is { } part && words.Count > places.Length) part.most = 2;
        return scene;
    }

    /// <summary>
    /// The same in a picture of your own. Each word calls something, or somebody, who does there what its sentence says, and the words are asked for in this order:
    /// <c>ReadTheCard([(words[0], Friend("mouse", 300, Pose.Dance)), …], Pic("lamp", 500, -150, 300))</c>. A sentence may speak to who comes.
    /// </summary>
    public static Node ReadTheCard(IReadOnlyList<(Word Word, Node Comes)> words, params IReadOnlyList<Node> scenery)
    {
        // The next word isn't always the next card.
        Word[] cards = [.. words.Select(w => w.Word).OrderBy(w => w.Text, StringComparer.Ordinal)];
        var things = words.ToDictionary(w => w.Word.Text, w => Called(w.Word, w.Comes));
        return Read(cards, [.. words.Select(w => w.Word)], [.. cards.Select(w => things[w.Text])], scenery);
    }

    static Node Read(IReadOnlyList<Word> words, IReadOnlyList<Word> asked, Node[] things, IReadOnlyList<Node> scenery)
    {
        string Line(Word word) => $"{FindTheWord(word.Text)}.";
        var isMany = words.Count > 6;
        // Two rows leave the sky to those who fly there.
        var (width, height, step) = isMany ? (262f, 120f, 280f) : words.Count > 3 ? (400, 126, 424) : (420, 136, 455);
        var upper = isMany ? (words.Count + 1) / 2 : words.Count <= 3 ? words.Count : (words.Count + 1) / 2;
        var letters = OneSize(words.SelectMany(w => w.Text.Split(' ')), width - 36, isMany ? 64 : 80);
        Node[] cards = [.. words.Select((word, i) =>
        {
            var inRow = i < upper ? upper : words.Count - upper;
            var x = StageSet.Middle + SideBySide(inRow, step).ElementAt(i < upper ? i : i - upper);
            return CallingCard($"card {i + 1}", word, x, i < upper ? 342 : isMany ? 200 : 195, width, height, letters, things[i]);
        })];
        var part = Asked(Script<CardQuizPart>(new ReadingPart()), words, cards, w => new()
        {
            _identifier = w.Text,
            _rightdescription = SaidOf(w),
            _rightaudio = Spoken(SaidOf(w)),
        }, Line, words.Count);
        if (asked != words) part.problems = ToBeRead(asked.Select(w => Ask(Line(w), w.Text)));
        // On a blackboard they stick by themselves.
        var ropes = Lesson.Here == Place.Classroom ? null : Ropes(cards[..upper], cards[upper..]);
        // Who stands further back is hidden by the others.
        return On(Lesson.Here, Scene(part, [.. scenery, ropes, Host(), .. things.OrderByDescending(t => t.Position.Y - t.Height * t.Pivot.Y), .. cards]));
    }

    // The upper signs hang on a rope, and the lower ones on them.
    static Node Ropes(Node[] upper, Node[] lower)
    {
        var (left, right) = (upper[0].Position.X - 240, upper[^1].Position.X + 240);
        var middle = (left + right) / 2;
        float Rope(float x) => 425 + 125 * MathF.Pow((x - middle) / (right - middle), 2);
        return Group("ropes", 0, 0, World.Width, World.Height,
        [
            new Still(),
            .. upper.SelectMany(card => Cords(card, Rope)),
            .. lower.SelectMany(card => Cords(card, _ => upper[0].Position.Y - upper[0].Height / 2)),
            .. Twisted([.. Enumerable.Range(0, 25).Select(i => left + (right - left) * i / 24).Select(x => new Vector2(x, Rope(x)))], 13),
        ]);

        static IEnumerable<Node> Cords(Node card, Func<float, float> from) =>
            new[] { -.3f, .3f }.Select(side => card.Position.X + side * card.Width).SelectMany(x => Twisted([new(x, from(x)), new(x, card.Position.Y + card.Height / 2 - 6)], 8));

        static Node[] Twisted(Vector2[] points, float thickness) =>
            [Scenic.Cord("#A87943", thickness, points), Scenic.Cord("#E9C48C", thickness * .45f, points.Select(p => p + new Vector2(-1, 2)))];
    }

    static string SaidOf(Word word) => word.Sentence.Length > 0 ? word.Sentence : $"{Capital(word.Text)}!";

    static Node CallingCard(string name, Word word, float x, float y, float width, float height, float letters, Node thing)
    {
        const float backWidth = 430, backHeight = 410;
        var back = Later(Group("right", 0, (height - backHeight) / 2, backWidth, backHeight,
            new Shape { Color = Color.White, Bottom = "#E4F7D8", Radius = 40, Shadow = 14, Border = 14, BorderColor = Color.Yellow, Touchable = false },
            new Sparkling(),
            new Calling { Thing = thing },
            Pic(word.Picture, 0, 46, 290),
            Text(word.Text, 92, 0, -140, backWidth - 60, 120, weight: 800)));
        foreach (var corner in Corners) back.Add(Pic("⭐", corner.X * backWidth / 2, corner.Y * backHeight / 2, 64));
        return Group(name, x, y, width, height,
            new Shape { Color = Color.Clear },
            back,
            Group("face", 0, 0, width, height,
                new Shape { Radius = 40, BorderColor = "#6FCB5C", Touchable = false },
                Group("text", 0, 0, width - 36, height, new Label("", letters) { Weight = 800, Touchable = false })),
            WrongSign(height));
    }

    // Places for up to six, from left to right, and how large what stands there may be.
    static readonly (float X, float Y, float Size)[] places = [(-390, -220, 260), (-150, -130, 270), (90, -210, 280), (330, -130, 270), (565, -210, 280), (800, -160, 330)];

    const string large = "🐘🦒🐴🐎🐄🐮🦛🦏🐫🐪🐳🐋🌳🌲🌴🏠🏡🏫🏥🏰⛰️🚌🚂🚒🚜🚚✈️🚢🦕🦖🐅🦁🐻🐼🦍🐊";

    static Node[] Landing(IReadOnlyList<Word> words)
    {
        var isMany = words.Count > places.Length;
        // Each in the back looks through a gap in front.
        var (back, step) = (words.Count / 2, 1400f / ((words.Count + 1) / 2));
        var aside = words.Count % 2 == 0 ? step / 4 : 0;
        // Large animals take the large places.
        int[] free = isMany ? [] : [.. Enumerable.Range(0, places.Length).OrderByDescending(i => places[i].Size)];
        int[] order = [.. Enumerable.Range(0, words.Count).OrderBy(i => large.Contains(words[i].Picture.Name, StringComparison.Ordinal) ? 0 : 1)];
        return [.. words.Select((word, i) =>
        {
            var (x, y, size) = !isMany ? places[free[Array.IndexOf(order, i)]]
                : i < back ? (215 + aside + SideBySide(back, step).ElementAt(i), -95, 230)
                : (215 - aside + SideBySide(words.Count - back, step).ElementAt(i - back), -245, 230f);
            var flies = IsInTheSky(word.Picture);
            return Called(word, Group(word.Text, x, flies ? 80 - size / 2 : y, size, size, new Picture(word.Picture)));
        })];
    }

    static Node Called(Word word, Node thing)
    {
        var landed = thing.Add(new Landed { Line = SaidOf(word), Sentence = Spoken(SaidOf(word)) });
        thing.Add(new Button { Interactable = false }).Clicked.Add(landed.Tell);
        foreach (var picture in thing.AllBelow<Picture>()) picture.Touchable = true;
        return Later(thing);
    }
}

/// <summary>The back of a written word. When it shows, the card turns over, and the thing jumps out into the landscape, where it is seen from near while its sentence is told.</summary>
public sealed class Calling : Component
{
    public Node? Thing;

    Node[] aside = [];

    Node Card => Node.Parent!;

    protected override void OnShown()
    {
        Card.Raised = true;
        Others(.3f);
        (Node.Rotation, Node.Zoom, Node.Opacity) = (new(0, 90, 0), 1, 1);
        var face = Card["face"];
        face.TurnTo(new Vector3(0, 90, 0), Turning.Half).Then(() =>
        {
            face.Hide();
            Node.TurnTo(Vector3.Zero, Turning.Half).Then(() => Springy.Spring(Node, from: .9f));
        });
        if (Thing is { Active: false } && Node.Above<Part>() is { } part) part.Run(JumpOut(part));
    }

    Steps JumpOut(Part part)
    {
        yield return Turning.Half * 2 + .1f;
        if (!Thing.Alive()) yield break;
        var picture = Node.Children.First(c => c.Get<Picture>() is not null);
        var copy = part.Node.Add(Pic(picture.Get<Picture>()!.Sprite, 0, 0, Thing.Width));
        copy.WorldPosition = picture.Middle;
        copy.Raised = true;
        copy.Zoom = 290 / Thing.Width;
        copy.ScaleTo(1, .5f);
        var flight = copy.MoveLocalTo(part.Node.FromWorld(Thing.Middle), .5f).Ease(Ease.InOut);
        LookAt(Thing, part);
        Node.ScaleTo(.5f, .3f);
        Node.FadeTo(0, .3f).Then(ShowFace);
        while (!flight.IsOver)
        {
            var dot = part.Node.Add(Scenic.Oval(0, 0, 22, 22, "#FFFFFFCC"));
            dot.WorldPosition = copy.WorldPosition;
            dot.FadeTo(0, .6f).Then(dot.Destroy);
            yield return .07f;
        }
        copy.Destroy();
        Thing.Show();
        (part as ReadingPart)?.MakeRoom(Thing);
    }

    // Cards, what they hang on, and whoever would be seen by half, are away as long as it is.
    void LookAt(Node thing, Part part)
    {
        var outlook = Lens.Large(part.Node, thing);
        if (outlook.Zoom < 1.15f) return;
        outlook.Of(part.Node);
        aside =
        [
            .. Card.Parent!.Children.Where(c => IsCard(c) || c.Name == "ropes"),
            .. part.Node.AllBelow<Actor>(hidden: false).Where(a => !outlook.IsClear(Area.OfHead(part.Node, a))).Select(a => a.Node),
            .. part.Node.AllBelow<Landed>(hidden: false).Select(l => l.Node).Where(n => outlook.Shown(Area.Of(part.Node, n)) < .7f),
        ];
        foreach (var piece in aside) piece.FadeTo(0, Turning.Half);
    }

    static bool IsCard(Node node) => node.Child("face") is not null;

    // Half a word that looks out from behind it would only disturb.
    void Others(float opacity)
    {
        foreach (var other in Card.Parent!.Children.Where(c => c != Card && IsCard(c)))
        {
            other.FadeTo(opacity, Turning.Half);
            if (other.Get<Button>() is { } button) button.Interactable = opacity == 1;
        }
    }

    protected override void OnHidden()
    {
        Others(1);
        foreach (var piece in aside) piece.FadeTo(1, Turning.Half);
        if (aside.Length > 0 && Node.Above<Part>() is { } part) Outlook.Whole.Of(part.Node);
        aside = [];
        Card.Raised = false;
        ShowFace();
    }

    void ShowFace()
    {
        var face = Card["face"];
        face.Show();
        face.TurnTo(Vector3.Zero, Turning.Half);
        face.Get<Shape>()!.Border = 8;
    }
}

/// <summary>Stands where a word has called it. It lands with a bounce, and says its sentence when it is touched.</summary>
public sealed class Landed : Component
{
    public string Line = "";
    public Clip? Sentence;

    protected override void OnShown() => Bounce(.9f, () => Bounce(1.05f, () => Bounce(1, Play)));

    // A friend has something to do. A thing hops as long as it is spoken of.
    void Play()
    {
        if (Node.Get<Picture>() is null) return;
        var (home, hops) = (Node.Position, 3);
        Count(0, 1, hops * .55f, p => Node.Position = home + new Vector2(0, p < 1 ? Node.Height * .16f * MathF.Abs(MathF.Sin(p * hops * MathF.PI)) : 0));
    }

    void Bounce(float high, Action? then)
    {
        var tween = Node.ScaleTo(new Vector2(2 - high, high), .1f);
        if (then is not null) tween.Then(then);
    }

    public void Tell()
    {
        Springy.Spring(Node, from: .85f);
        Node.Above<ReadingPart>()?.Tell(Line, Sentence);
    }
}

/// <summary>Reads words that call their things. When all of them stand there, the child may touch them as long as it likes.</summary>
public class ReadingPart : CardQuizPart
{
    /// <summary>So many of them stay there while others are asked for. At the end all come back.</summary>
    public int most = 99;

    readonly List<Node> there = [], away = [];
    bool isRead;

    internal void MakeRoom(Node latest)
    {
        there.Add(latest);
        if (there.Count <= most) return;
        var first = there[0];
        there.RemoveAt(0);
        away.Add(first);
        first.FadeTo(0, .4f).Then(first.Hide);
    }

    public override void FinishPart()
    {
        if (isRead || partType == Type.quiz)
        {
            base.FinishPart();
            return;
        }
        isRead = true;
        Close();
        // While words were asked for, nobody talked over the questions.
        foreach (var thing in away)
        {
            thing.Opacity = 1;
            thing.Show();
        }
        foreach (var thing in Node.AllBelow<Landed>()) thing.Node.Get<Button>()!.Interactable = true;
        Say("You can read them all! Touch them.");
        Player.ControlNextPanel(false, true, false);
    }

    internal void Tell(string line, Clip? clip) => Narrate(line, clip);
}
