namespace Kestova.Camps;

static class GappedSentences
{
    static readonly SentenceBook book = SentenceBook.Subtitled;

    /// <summary>Sentences under pictures that fill the stage, and the words for them. A picture goes on when its word is found.</summary>
    /// <param name="order">In which the words lie side by side.</param>
    /// <param name="hints">The gap says what belongs there.</param>
    /// <param name="gaps">A word without a line is never asked for: it is only there to choose from.</param>
    public static Node Of(SentenceDrags part,
        int[] order, bool hints, params IReadOnlyList<(string Word, string Shown, Node Page, string Line, string Before, string After)> gaps)
    {
        const float letters = 58, gap = 360, middle = -60;
        var line = book.Line;
        var asked = gaps.Where(g => g.Line != "").ToArray();
        var (at, height) = book.Words(asked.Length);
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        part.problems = [.. asked.Select(g => Ask(g.Line, $"{g.Word},gap"))];
        part.question_obj = [.. asked.Select(g => Later(Group("sentence", 0, 0, World.Width, World.Height,
            book.Picture(g.Page),
            book.Paper(),
            g.Before == "" ? null : Text(g.Before, letters, middle - gap / 2 - 380, line, 740, align: Align.Right, weight: 800),
            Text(g.After, letters, middle + gap / 2 + 380, line, 740, align: Align.Left, weight: 800))))];
        // The first one is there from the beginning.
        part.s_parent = Group("sentence", 0, 0, World.Width, World.Height, Shown(part.question_obj[0].Copy()));
        var place = Group("gap", middle, line, gap, 104,
        [
            new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow },
            .. gaps.Select(g => Later(g.Word, Text(g.Shown, letters, 0, 0, gap - 20, color: Color.Green.Darker(.3f), weight: 800).With(new TellsOn { pictures = part.s_parent }))),
        ]);
        if (hints) part.placeholderText = place.Add(Text("", 42, 0, 0, gap - 16, 104, Color.SoftInk, weight: 800)).Get<Label>();
        PlacesFor(part, place);
        part.dragItems = [.. gaps.Select(g => new Card { _identifier = g.Word, _rightdescription = Whole(g), _rightaudio = Spoken(Whole(g)) })];
        part.dragItemList = [.. gaps.Select(g => DragCard(g.Word, SentenceBook.WordWidth, height, longest: gaps.Max(o => o.Word.Length)))];
        return Scene(part,
            part.s_parent,
            Group("sentences", 0, 0, World.Width, World.Height, part.question_obj),
            place,
            Group("words", 0, 0, World.Width, World.Height, order.Select((word, i) => Home(part.dragItemList[word], at[i % at.Length].X, at[i % at.Length].Y))));
    }

    /// <summary>What happens in the pictures, one after the other, while each whole sentence is said.</summary>
    public static Node HappensThen(this Node scene, params IReadOnlyList<Node> pages)
    {
        foreach (var (sentence, page) in scene.Get<SentenceDrags>()!.question_obj.Zip(pages)) sentence.Add(Later(Group("then", 0, 0, 0, 0, new Consequence(), book.Picture(page))), 1);
        return scene;
    }

    // Punctuation follows its word at once.
    static string Whole((string Word, string Shown, Node Page, string Line, string Before, string After) gap) =>
        $"{gap.Before} {gap.Shown}{(gap.After[0] is '.' or '!' or '?' or ',' ? "" : " ")}{gap.After}".Trim();
}
