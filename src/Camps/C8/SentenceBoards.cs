namespace Kestova.Camps;

/// <summary>Scenes for <see cref="PicturedDrags"/> in which a sentence stands under its pictures and lacks a word.</summary>
static class SentenceBoards
{
    /// <summary>The same as a closing quiz.</summary>
    public static Node Closing(PicturedDrags part,
        Place place, Grows grows,
        IReadOnlyList<string> words,
        params IReadOnlyList<(Sprite[] Seen, string Line, string Reply)> asked) =>
        WithCounter(Of(part, place, words, asked), part, grows);

    /// <summary><c>Of(part, Place.Theatre, ["stood", "ran"], (["🐈", "🐕"], "The cat [stood] on the dog.", "And he purred."), …)</c></summary>
    public static Node Of(PicturedDrags part, Place place, IReadOnlyList<string> words, params IReadOnlyList<(Sprite[] Seen, string Line, string Reply)> asked)
    {
        const float middle = 215, letters = 50, width = 424, height = 116;
        static string WordOf(string line) => line[(line.IndexOf('[') + 1)..line.IndexOf(']')];
        var gap = words.Max(w => new Label(w, letters) { Weight = 800 }.Measure().X) + 50;
        part.problems = [.. asked.Select(a => Ask(a.Line.Replace($"[{WordOf(a.Line)}]", "…", StringComparison.Ordinal), $"{WordOf(a.Line)},gap"))];
        part.right_clip = Spoken(asked.Select(a => a.Reply));
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        part.dragItemList = [.. words.Select(w => DragCard(w, width, height, longest: 9).With(RightMark(width, height)))];
        Node[] boards = [.. asked.Select(a =>
        {
            var sentence = Gapped(a.Line, letters, gap, 1320).At(0, -140);
            var place = sentence["gap"];
            place.Add(Later(WordOf(a.Line), Text("", letters, 0, 0, gap, weight: 800, color: Color.Green.Darker(.3f)).With(new PopUp())));
            place[WordOf(a.Line)].Get<Label>()!.Text = WordOf(a.Line);
            part.slotItemList = [.. part.slotItemList, place];
            return Later(Group("question", 0, 0, 0, 0, [.. SideBySide(a.Seen.Length, 300).Zip(a.Seen, (x, thing) => Big(thing, x, 95, 270)), sentence]));
        })];
        part.slotItems = [.. asked.Select(_ => new Card { _identifier = "gap" })];
        Vector2[] homes = [.. InRows(words.Count, words.Count <= 3 ? words.Count : (words.Count + 1) / 2, width + 26, height + 20, middle, -235)];
        return On(place, Scene(part,
        [
            Host(),
            Panel("paper", middle, 150, 1390, 500, "#FFFDF5", Group("questions", 0, 0, 0, 0, [new TurnsWithQuestions(), .. boards])),
            .. part.dragItemList.Zip(homes, (card, at) => Home(card, at.X, at.Y)),
        ]));
    }
}
