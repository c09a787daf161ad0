using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Things to find that lie on no cards, and places for many of them.
public static partial class Kit
{
    /// <summary>Something to find where it stands: a picture with both marks, and no card around it.</summary>
    public static Node Findable(string name, Sprite picture, float x, float y, float size, params IEnumerable<IPiece?> with) =>
        Group(name, x, y, size, size, [new Shape { Color = Color.Clear }, RightMark(size, size), Pic(picture, 0, 0, size), .. with, WrongSign(size * .6f)]);

    /// <summary>So large is what a child finds without coming near.</summary>
    internal const float NearEnough = 225;

    /// <summary>A card quiz without cards: things are where they belong in a picture, each called by its answer.</summary>
    public static Node Around(this CardQuizPart part, IReadOnlyList<IPiece> scenery, IReadOnlyList<(string Name, Sprite Picture, float X, float Y, float Size)> things, params IReadOnlyList<(string Line, string Answer)> questions) =>
        Around(part, scenery, things, [.. questions.Select(q => Ask(q.Line, q.Answer))]);

    /// <summary>The same with questions that others ask, or that have replies.</summary>
    public static Node Around(this CardQuizPart part, IReadOnlyList<IPiece> scenery, IReadOnlyList<(string Name, Sprite Picture, float X, float Y, float Size)> things, IReadOnlyList<Question> questions)
    {
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.cardTransList = [.. things.Select(t => Findable(t.Name, t.Picture, t.X, t.Y, t.Size))];
        part.problems = [.. questions];
        return Scene(part, [new Approach { Enough = NearEnough }, .. scenery, .. part.cardTransList]);
    }

    /// <summary>
    /// Where things lie in rows around a point, from the upper left one on; the last row is centred: <c>InRows(7, columns: 4, 300, 280).Select((at, i) =&gt; Pic("🦆", at.X, at.Y, 240))</c>.
    /// </summary>
    public static IEnumerable<Vector2> InRows(int count, int columns, float stepX, float stepY, float x = 0, float y = 0)
    {
        var rows = (count + columns - 1) / columns;
        for (var i = 0; i < count; i++)
        {
            var (row, inRow) = (i / columns, Math.Min(columns, count - i / columns * columns));
            yield return new(x + (i % columns - (inRow - 1) / 2f) * stepX, y + ((rows - 1) / 2f - row) * stepY);
        }
    }

    /// <summary>
    /// Many of a kind on the ground, none in a row: those in front are large, those behind them small and higher up. <c>Herd("🦓", 14, 200, -330, 1500, 340)</c>, <c>Herd("🐜", 15, 0, -360, 700, 130)</c>.
    /// </summary>
    /// <param name="y">Where those in front have their feet.</param>
    /// <param name="deep">How much higher those at the back are.</param>
    public static Node Herd(Sprite one, int count, float x, float y, float width, float size, float deep = 210)
    {
        var herd = Group("herd", x, y, 0, 0);
        for (var i = 0; i < count; i++)
        {
            var far = count == 1 ? 0 : 1 - i / (count - 1f);
            var side = size * (1 - far * .55f);
            var member = Pic(one, ((i * .618f + .3f) % 1 - .5f) * width * (1 - far * .2f), deep * far + side * .46f, side);
            herd.Add(i % 3 == 1 ? member.Mirrored() : member);
        }
        return herd;
    }

    /// <summary>Puts a piece somewhere else.</summary>
    public static Node At(this Node piece, float x, float y)
    {
        piece.Position = new(x, y);
        return piece;
    }

    /// <summary>
    /// Puts what is asked for where it belongs in the picture, as large as you like: <c>HearAndTap(words, Place.Snow).Placed(("cap", -500, 250, 300), …)</c>.
    /// </summary>
    public static Node Placed(this Node scene, params IReadOnlyList<(string Name, float X, float Y, float Size)> things)
    {
        foreach (var (name, x, y, size) in things)
        {
            var thing = scene.AllBelow<Shape>().Select(s => s.Node).First(n => n.Name == name && n.Child("right") is not null);
            (thing.Position, thing.Scale) = (new(x, y), new(size / thing.Width));
        }
        return scene;
    }

    /// <summary>
    /// Tells the words of a practice or a test on pages of your own, one for each word: <c>Shadows(words).ToldOn(Page(Place.Snow, …), …)</c>.
    /// </summary>
    public static Node ToldOn(this Node activity, params IReadOnlyList<Node> pages)
    {
        foreach (var (i, page) in pages.Index())
        {
            var old = activity.Children[i];
            page.Active = old.Active;
            old.Destroy();
            activity.Add(page).Index = i;
        }
        return activity;
    }

    /// <summary>The same piece, with something more on it.</summary>
    public static Node With(this Node piece, params IEnumerable<IPiece?> more)
    {
        piece.With.Add(more);
        return piece;
    }

    /// <summary>Writes on a sign.</summary>
    public static Node Says(this Node sign, string words) => sign.With(Text(words, sign.Height * .6f, 0, 0, sign.Width, sign.Height, Color.White, weight: 800));

    /// <summary>A rounded piece without a shadow, for furniture, and for grounds and walls: a "lawn", a "side street" or a "wall" looks like one.</summary>
    public static Node Flat(string name, float x, float y, float width, float height, Color color, float radius = 44) =>
        Grounds.Surf(name, x, y, width, height, color) ?? Group(name, x, y, width, height,
        [
            new Shape { Color = color, Radius = radius, Terrain = Terrains.Of(name, color, width), Touchable = false },
            new Surface { Material = Material.Clay },
            .. radius > 0 ? [] : Grounds.On(name, width, height, color),
        ]);

    /// <summary>Boards of furniture: <c>Panel("stool", 0, -270, 260, 150, "#B57A42").Wooden()</c>.</summary>
    public static Node Wooden(this Node piece) => piece.With(new Surface { Material = Material.Timber });

    /// <summary>A brown piece of earth, cloth or bread, which would be wood.</summary>
    public static Node Earthen(this Node piece)
    {
        piece.Get<Surface>()!.Material = Material.Earth;
        return piece;
    }

    /// <summary>A card that hangs there like a picture, or like a mirror.</summary>
    public static Node Framed(this Node card, Color frame)
    {
        var shape = card.Get<Shape>()!;
        (shape.Border, shape.BorderColor) = (20, frame);
        return card;
    }

    /// <summary>Lays a bed, a carpet or a table under everything that lies about.</summary>
    public static Node Lying(this Node scene, Node on)
    {
        scene.Add(on).Index = 0;
        return scene;
    }

    /// <summary>The same place at another hour or in other weather.</summary>
    public static Node In(this Node scene, Mood mood)
    {
        var place = scene.Get<Backdrop>()!.Place;
        scene.Remove(scene.Get<Backdrop>()!);
        scene.Add(new Backdrop(place, mood));
        return scene;
    }
}
