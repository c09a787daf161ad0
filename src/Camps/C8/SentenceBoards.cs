using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Scenes for <see cref="PicturedDrags"/> in which a sentence stands under its pictures and lacks a word.</summary>
static class SentenceBoards
{
    /// <summary>A closing quiz whose pictures fill the stage, each with its sentence at its foot. What it says happens when its word is found, and in the end comes this page.</summary>
    public static Node Closing(PicturedDrags part, Place place, Node end, IReadOnlyList<string> words, params IReadOnlyList<(Node Page, string Line, string Reply)> asked) =>
        WithCounter(OnPages(part, place, words, [.. asked.Select(a => (a.Page, (Node?)null, a.Line, a.Reply))]), part, end);

    // Of more words only some lie there, which are larger.
    const int AtOnce = 4;

    /// <summary>The same without points. Another page may come when the word is found.</summary>
    public static Node OnPages(PicturedDrags part, Place place, IReadOnlyList<string> words, params IReadOnlyList<(Node Page, Node? Then, string Line, string Reply)> asked)
    {
        var book = SentenceBook.Whole;
        var few = words.Count > AtOnce;
        var (at, height) = book.Words(few ? AtOnce : words.Count);
        part.problems = [.. asked.Select(a => Ask(SentenceScenes.Heard(a.Line), $"{SentenceScenes.Found(a.Line)},gap"))];
        // They are written there already, and a subtitle would hide the words.
        foreach (var problem in part.problems) problem._questionText = "";
        part.right_clip = Spoken(asked.Select(a => a.Reply));
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        part.dragItemList = [.. words.Select(w => DragCard(w, SentenceBook.WordWidth, height, longest: 9).With(RightMark(SentenceBook.WordWidth, height)))];
        var (seen, lines) = book.Written([.. asked.Select(a => (a.Line, a.Page))]);
        var pictures = new Node("pictures")
        {
            With = { new TurnsWithQuestions(), seen.Zip(asked, (picture, a) =>
            Later(a.Then is null ? picture : new Node("page") { With = { Shown(picture), Then(book.Picture(a.Then)) } }.Fill())) }
        }.Fill();
        foreach (var (line, (_, _, sentence, _)) in lines.Zip(asked))
        {
            var gap = line["gap"];
            var label = gap.Children.First(child => child.Get<Label>() is not null);
            label.Get<Label>()!.Text = SentenceScenes.Found(sentence);
            label.Add(new TellsOn { pictures = pictures });
            Later(SentenceScenes.Found(sentence), label);
        }
        part.slotItemList = [.. lines.Select(line => line["gap"])];
        part.slotItems = [.. asked.Select(_ => new Card { _identifier = "gap" })];
        Node[] homes = [.. part.dragItemList.Select((word, i) => Home(word, at[i % at.Length].X, at[i % at.Length].Y))];
        return On(place, Scene(part,
        [
            pictures,
            AsOne([new TurnsWithQuestions(), .. lines]),
            few ? FewAtOnce.Of(part.dragItemList, homes, AtOnce) : null,
            .. homes,
        ]));
    }
}
