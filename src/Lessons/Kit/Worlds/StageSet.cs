using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>A row of things: how far each stands to the right, and how high; where there are several heights, they take turns.</summary>
sealed record Rank(float[] X, params float[] Y);

/// <summary>How large cards are, and their pictures; how far above the card's middle a picture is; and where they are when there are that many.</summary>
sealed record Spots(float Width, float Height, float Picture, float Above, params Rank[] Ranks)
{
    public int Most => Ranks.Sum(l => l.X.Length);
    public Vector2 Size => new(Width, Height);
}

/// <summary>One place for a card.</summary>
sealed record Spot(Vector2 At, int Row, int Column)
{
    /// <summary>No two neighbours have one colour.</summary>
    public int Colour => (Row + Column) % Scenic.Strong.Length;

    public Color Pastel => Scenic.Pastels[Colour];
    public Color Strong => Scenic.Strong[Colour];
}

/// <summary>What the cards of a quiz are in: where they are, what holds them and moves with them, and what stays behind when one of them shakes its head.</summary>
abstract class StageSet
{
    /// <summary>All of them fill the same frame, and this is its middle. To the left of it somebody stands, or something grows.</summary>
    public const float Middle = 215;

    protected const float Left = -485, Right = 915, Top = 400, Foot = -335;

    /// <summary>For up to four, six, eight and ten cards.</summary>
    public abstract Spots[] Sizes { get; }

    public abstract IEnumerable<Node> Scenery(Spots size, Spot[] spots);

    /// <summary>What holds the picture, from behind.</summary>
    public virtual IEnumerable<Node> Behind(Spots size, Spot spot) => [];

    /// <summary>What lies over the picture.</summary>
    public virtual IEnumerable<Node> Before(Spots size, Spot spot) => [];

    /// <summary>The word below its picture.</summary>
    public virtual Node? Caption(Spots size, string word, float letters) => null;

    /// <summary>A written word needs something to stand on.</summary>
    public virtual bool HoldsWords => true;

    /// <summary>Things stand on something, each in a small shadow of its own.</summary>
    protected virtual bool IsShelf => false;

    public virtual Mood Mood => Mood.Day;

    /// <summary>About which point it turns.</summary>
    protected virtual Vector2 Pivot => new(.5f, .5f);

    /// <summary>The card is found: what holds it moves in its own way.</summary>
    public abstract void Found(Found found, Node face);

    /// <summary>It isn't to be looked at any more.</summary>
    public virtual void Over(Found found, Node face) { }

    protected abstract Node Mark(Spots size);

    /// <summary>Light makes letters pale.</summary>
    protected virtual Node MarkForWords(Spots size) => Mark(size);

    public static StageSet Of(Staging staging) => staging switch
    {
        Staging.Bus => new BusSet(),
        Staging.WashingLine => new WashingLineSet(),
        Staging.Market => new MarketSet(),
        Staging.Pond => new PondSet(),
        Staging.Balloons => new BalloonSet(),
        Staging.Picnic => new PicnicSet(),
        Staging.Bubbles => new BubbleSet(),
        Staging.Theatre => new TheatreSet(),
        Staging.Lanterns => new LanternSet(),
        Staging.Gallery => new GallerySet(),
        Staging.SnowGlobes => new SnowGlobeSet(),
        Staging.Signs => new SignSet(),
        Staging.Drums => new DrumSet(),
        _ => new BoardSet(),
    };

    /// <summary>Up to four stand in one row, more in two; of an odd number the upper row has one more, and both are in the middle.</summary>
    public (Spots Size, Spot[] Spots) Spread(int count)
    {
        var size = Sizes.First(s => s.Most >= count);
        if (size.Most == count) return (size, [.. size.Ranks.SelectMany((line, row) => line.X.Select((_, column) => Place(line, row, column, 0)))]);
        var upper = size.Ranks.Length == 1 ? count : (count + 1) / 2;
        return (size, [.. size.Ranks.SelectMany((line, row) =>
        {
            var here = row == 0 ? upper : count - upper;
            var aside = Middle - (line.X[0] + line.X[here - 1]) / 2;
            return Enumerable.Range(0, here).Select(column => Place(line, row, column, aside));
        })]);

        Spot Place(Rank line, int row, int column, float aside) => new(new(line.X[column] + aside, HeightOf(line, line.X[column] + aside, column, size)), row, column);
    }

    protected virtual float HeightOf(Rank line, float x, int column, Spots size) => line.Y[column % line.Y.Length];

    public virtual Node Card(string name, Staging staging, Spots size, Spot spot, Sprite? meaning, float letters)
    {
        var mark = meaning is null && size.Picture > 0 ? Mark(size) : MarkForWords(size);
        mark.Add(new Found { Where = staging, Meaning = meaning });
        var face = Group("face", 0, (Pivot.Y - .5f) * size.Height, size.Width, size.Height,
        [
            Holder("behind", 64, Behind(size, spot)),
            Group("Image", 0, size.Above, size.Picture, size.Picture, new Picture { Touchable = false, Stands = IsShelf }, IsShelf ? new ShelfShadow() : null),
            Group("text", 0, size.Above, size.Width - 44, Math.Max(size.Height * .6f, letters * 1.7f), new Label("", letters) { Weight = 800, Touchable = false }),
            Holder("before", 24, Before(size, spot)),
        ]);
        face.Pivot = Pivot;
        return Group(name, spot.At.X, spot.At.Y, size.Width, size.Height, new Shape { Color = Color.Clear }, mark, face, Kit.WrongSign(Math.Min(size.Width, size.Height) * .5f));

        Node? Holder(string name, float margin, IEnumerable<Node> pieces) =>
            pieces.Any() ? Group(name, 0, 0, size.Width, size.Height, [new Still { Margin = margin }, .. pieces]) : null;
    }

    // The three kinds of marks.

    protected static Node Frame(Spots size) => Kit.RightMark(size.Width, size.Height);

    protected static Node Ring(float width, float height) => Signed(width + 24, height + 24, 60, [new(-.36f, .36f), new(.36f, .36f), new(.36f, -.36f), new(-.36f, -.36f)],
        new Shape { Color = Color.Clear, Oval = true, Border = 16, BorderColor = Color.Yellow, Touchable = false });

    /// <summary>For what has no edge.</summary>
    protected static Node Light(float side) => Signed(side, side, 58, [new(-.5f, .4f), new(.5f, .44f), new(.53f, -.34f), new(-.53f, -.3f)],
        Scenic.Oval(0, 0, side * 1.22f, side * 1.22f, "#FFE27A59"), Scenic.Oval(0, 0, side * 1.06f, side * 1.06f, "#FFE27A99"), Scenic.Oval(0, 0, side * .88f, side * .88f, "#FFF6CFE6"));

    static Node Signed(float width, float height, float star, Vector2[] stars, params IEnumerable<IPiece> with) =>
        Kit.Later(Group("right", 0, 0, width, height,
        [
            .. with,
            new Sparkling(),
            new PopUp(),
            .. stars.Select(at => Pic("⭐", at.X * width, at.Y * height, Math.Min(star, height * .32f)).Leaves(Sparkling.Framed)),
            Kit.Keepsake(width * .36f, height * -.36f, Math.Min(width, height)),
        ]));
}

/// <summary>On a right mark: the thing that was found moves as its staging lets it, and a written word turns over and shows what it means.</summary>
public sealed class Found : Component
{
    public Staging Where;

    /// <summary>The picture on the back of a written word.</summary>
    public Sprite? Meaning;

    StageSet Set => StageSet.Of(Where);

    Node? Face => Node.Parent?.Child("face");

    protected override void OnShown()
    {
        if (Face is not { } face) return;
        Set.Found(this, face);
        var shown = face["Image"].Get<Picture>()?.Sprite;
        if (Meaning is { } picture && shown is null) TurnOver(face, picture);
        if ((shown ?? Meaning) is { } thing && World.Pointer.Rested < 1.5) Gift.Comes(thing, Node.Parent!);
    }

    protected override void OnHidden()
    {
        if (Face is { } face) Set.Over(this, face);
    }

    static void TurnOver(Node face, Sprite picture) => face.TurnTo(new Vector3(0, 90, 0), Turning.Half).Then(() =>
    {
        Illustrate(face, picture);
        face.TurnTo(Vector3.Zero, Turning.Half).Then(() => Antics.Begin(face));
    });

    /// <summary>A written word gets its picture.</summary>
    internal static void Illustrate(Node face, Sprite picture)
    {
        var (image, text) = (face["Image"], face["text"]);
        image.Get<Picture>()!.Sprite = picture;
        // Below its picture a word has one line.
        text.Size = new(face.Width - 30, text.Height);
        var label = text.Get<Label>()!;
        var letters = Math.Max(42, label.FontSize * .7f);
        letters = label.FontSize = Math.Min(1, text.Width * .98f / new Label(label.Text, letters) { Weight = 800 }.Measure().X) * letters;
        text.Position -= new Vector2(0, face.Height * .27f);
        // The picture has the room that the word leaves.
        var top = image.Position.Y + image.Height * .5f;
        var side = Math.Min(image.Height * .8f, top - text.Position.Y - letters * .55f);
        (image.Size, image.Position) = (new(side, side), image.Position with { Y = top - side / 2 });
    }

    // Ways to move. Each ends where it began.

    const float Takes = .6f;

    public void Hop(Node thing, float height, float seconds = Takes)
    {
        var home = thing.Position;
        Count(0, 1, seconds, p => thing.Position = home + new Vector2(0, height * MathF.Abs(MathF.Sin(p * 1.5f * MathF.PI)) * (p < .667f ? 1 : .3f) * (p < 1 ? 1 : 0)));
    }

    /// <summary>Rises with its mark until that is taken away, but never up to the counter.</summary>
    public void Rise(Node thing, float height)
    {
        if (Node.Above<QuizPart>() is { partType: Part.Type.quiz }) height = Math.Clamp(LessonScene.CounterPlace.Y - 50 - Node.Parent!.Position.Y - thing.Height / 2, 0, height);
        // Words in flat rows have others above them.
        if (thing.Height < 200) return;
        foreach (var rising in new[] { thing, Node }) rising.MoveTo(new Vector2(0, height), Takes).Ease(Ease.Back);
    }

    public void Sink(Node thing)
    {
        Node.Position = Vector2.Zero;
        thing.MoveTo(Vector2.Zero, .4f);
    }

    public void Swing(Node thing, float degrees, int times, float seconds = 1) => thing.Shake(degrees, seconds, times);

    /// <summary>Leans over and comes up again.</summary>
    public void Bow(Node thing, float degrees) => Count(0, 1, 1, p => thing.Sway = degrees * MathF.Sin(p * MathF.PI));
}
