namespace Kestova.Camps;

static class Standing
{
    /// <summary>A card quiz without cards: things are where they belong in a picture, each called by its answer.</summary>
    public static Node Around(this CardQuizPart part, IReadOnlyList<IPiece> scenery, IReadOnlyList<(string Name, Sprite Picture, float X, float Y, float Size)> things, params IReadOnlyList<(string Line, string Answer)> questions)
    {
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.cardTransList = [.. things.Select(t => Group(t.Name, t.X, t.Y, t.Size, t.Size, new Shape { Color = Color.Clear }, RightMark(t.Size, t.Size), Pic(t.Picture, 0, 0, t.Size), WrongSign(t.Size * .6f)))];
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        return Scene(part, [.. scenery, .. part.cardTransList]);
    }

    /// <summary>What the cards say when they are found, in their order.</summary>
    public static Node Replies(this Node scene, params IReadOnlyList<string> lines)
    {
        foreach (var (card, line) in scene.Get<CardQuizPart>()!.cards.Zip(lines)) (card._rightdescription, card._rightaudio) = (line, Spoken(line));
        return scene;
    }

    /// <summary>A rounded piece without a shadow, for furniture.</summary>
    public static Node Flat(string name, float x, float y, float width, float height, Color color, float radius = 44) =>
        Group(name, x, y, width, height, new Shape { Color = color, Radius = radius, Touchable = false });

    /// <summary>Lays a bed, a carpet or a table under everything that lies about.</summary>
    public static Node Lying(this Node scene, Node on)
    {
        scene.Add(on).Index = 0;
        return scene;
    }

    public static Node At(this Node piece, float x, float y)
    {
        piece.Position = new(x, y);
        return piece;
    }

    /// <summary>Writes on a sign.</summary>
    public static Node Says(this Node sign, string words)
    {
        sign.Add(Text(words, sign.Height * .6f, 0, 0, sign.Width, sign.Height, Color.White, weight: 800));
        return sign;
    }
}
