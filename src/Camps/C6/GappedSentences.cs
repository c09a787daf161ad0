namespace Kestova.Camps;

static class GappedSentences
{
    /// <summary>Sentences with their pictures, whose words hang below: what is before the gap, and what comes after it.</summary>
    /// <param name="order">In which the words lie side by side.</param>
    /// <param name="hints">The gap says what belongs there.</param>
    public static Node Of(SentenceDrags part,
        int[] order, bool hints, params IReadOnlyList<(string Word, string Shown, Node Page, string Line, string Before, string After)> gaps)
    {
        const float letters = 58, gap = 340, middle = -60, line = -95;
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        part.problems = [.. gaps.Select(g => Ask(g.Line, $"{g.Word},gap"))];
        part.question_obj = [.. gaps.Select(g => Later(Group("sentence", 0, 0, World.Width, World.Height,
            Panel("frame", 0, 235, 832, 480, Color.White), Photo(g.Page, 0, 235, 800),
            g.Before == "" ? null : Text(g.Before, letters, middle - gap / 2 - 330, line, 640, align: Align.Right, weight: 800),
            Text(g.After, letters, middle + gap / 2 + 380, line, 740, align: Align.Left, weight: 800))))];
        part.s_parent = Group("sentence", 0, 0, World.Width, World.Height);
        var place = Group("gap", middle, line, gap, 104,
        [
            new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow },
            .. gaps.Select(g => Later(g.Word, Text(g.Shown, letters, 0, 0, gap - 20, color: Color.Green.Darker(.3f), weight: 800))),
        ]);
        if (hints) part.placeholderText = place.Add(Text("", 31, 0, 0, gap - 20, color: Color.SoftInk, weight: 800)).Get<Label>();
        PlacesFor(part, place);
        part.dragItems = [.. gaps.Select(g => new Card { _identifier = g.Word, _rightdescription = Whole(g), _rightaudio = Spoken(Whole(g)) })];
        part.dragItemList = [.. gaps.Select(g => DragCard(g.Word, 1700f / gaps.Count - 26, 110, longest: gaps.Max(o => o.Word.Length)))];
        return Scene(part,
            Flat("paper", 0, line, 1760, 150, "#FFFDF5", 40),
            part.s_parent,
            Group("sentences", 0, 0, World.Width, World.Height, part.question_obj),
            place,
            Group("words", 0, -245, World.Width, 110, order.Select((word, i) => Home(part.dragItemList[word], (i - (gaps.Count - 1) / 2f) * 1700 / gaps.Count))));
    }

    /// <summary>What happens in the pictures, one after the other, while each whole sentence is said.</summary>
    public static Node HappensThen(this Node scene, params IReadOnlyList<Node> pages)
    {
        var part = scene.Get<SentenceDrags>()!;
        var gap = part.slotItemList[0];
        foreach (var (question, page) in part.problems.Zip(pages)) gap[question._answer.Split(',')[0]].Add(Photo(page, -gap.Position.X, 235 - gap.Position.Y, 800));
        return scene;
    }

    // Punctuation follows its word at once.
    static string Whole((string Word, string Shown, Node Page, string Line, string Before, string After) gap) =>
        $"{gap.Before} {gap.Shown}{(gap.After[0] is '.' or '!' or '?' or ',' ? "" : " ")}{gap.After}".Trim();
}
