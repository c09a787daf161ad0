namespace Kestova.Camps;

/// <summary>Lines that somebody else says than the friend who leads through the part.</summary>
static class Lines
{
    public static Question Asks(this string who, string line, string answer) => new() { _questionText = line, _questionAudio = Spoken(line, who), _answer = answer };

    /// <summary>Ten questions of a lesson's own over its cards, for a thousand points.</summary>
    public static Node Quiz(IReadOnlyList<(string Name, Sprite Picture)> cards, params IReadOnlyList<(string Line, string Answer)> questions) =>
        Closing(FindSeveral(new CardQuizPart(), cards, questions));

    /// <summary>Cards to drag, each in a frame that stays.</summary>
    public static Node Ready(CardDragPart part, IReadOnlyList<(string Name, Sprite Picture)> things, float size, Func<int, Vector2> place)
    {
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture, _rightdescription = t.Name })];
        part.dragItemList = [.. things.Select(t => DragCard(t.Name, size, size, t.Picture))];
        return Group("things", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, place(i).X, place(i).Y)));
    }

    public static void Slots(CardDragPart part, params IReadOnlyList<Node> slots)
    {
        part.slotItems = [.. slots.Select(s => new Card { _identifier = s.Name })];
        part.slotItemList = [.. slots];
    }

    /// <summary>A quiz over things that stand about: no cards, but the same marks.</summary>
    public static Node Find(CardQuizPart part, IReadOnlyList<(string Name, Sprite Picture, float X, float Y, float Size)> things, IReadOnlyList<Question> questions, params IEnumerable<IPiece?> scenery)
    {
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        part.cardTransList = [.. things.Select(t => Group(t.Name, t.X, t.Y, t.Size, t.Size,
            new Shape { Color = Color.Clear }, RightMark(t.Size, t.Size), Group("face", 0, 0, t.Size, t.Size, Named("Image", Pic(t.Picture, 0, 0, t.Size))), WrongSign(t.Size * .6f)))];
        part.problems = [.. questions];
        return Scene(part, [.. scenery, .. part.cardTransList]);
    }

    /// <summary>Cards with single letters write them large.</summary>
    public static Node Large(Node scene, float size)
    {
        foreach (var label in scene.AllBelow<Label>())
            if (label.Node is { Name: "text", Parent.Name: "face" }) label.FontSize = size;
        return scene;
    }
}
