using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Scenes for <see cref="PicturedDrags"/> in which a sentence stands under its pictures and lacks a word.</summary>
static class SentenceBoards
{
    /// <summary>A closing quiz whose pictures fill the stage, each with its sentence below. What it says happens when its word is found, and in the end comes this page.</summary>
    public static Node Closing(PicturedDrags part, Place place, Node end, IReadOnlyList<string> words, params IReadOnlyList<(Node Page, string Line, string Reply)> asked) =>
        WithCounter(OnPages(part, place, words, [.. asked.Select(a => (a.Page, (Node?)null, a.Line, a.Reply))]), part, end);

    /// <summary>The same with small words at the right edge.</summary>
    public static Node ClosingBeside(PicturedDrags part, Place place, Node end, IReadOnlyList<string> words, params IReadOnlyList<(Node Page, string Line, string Reply)> asked) =>
        WithCounter(Beside(part, place, words, [.. asked.Select(a => (a.Page, (Node?)null, a.Line, a.Reply))]), part, end);

    /// <summary>The same without points. Another page may come when the word is found.</summary>
    public static Node OnPages(PicturedDrags part, Place place, IReadOnlyList<string> words, params IReadOnlyList<(Node Page, Node? Then, string Line, string Reply)> asked)
    {
        var step = SentenceBook.Widest / words.Count;
        return OnPages(part, place, words, asked, new(-225), new(step - 22, 122), i => new((i - (words.Count - 1) / 2f) * step, -428));
    }

    /// <summary>The same with small words at the right edge: the picture has the stage to itself, but for the line with the sentence.</summary>
    public static Node Beside(PicturedDrags part, Place place, IReadOnlyList<string> words, params IReadOnlyList<(Node Page, Node? Then, string Line, string Reply)> asked)
    {
        var step = Math.Min(150, 660f / words.Count);
        static Node? Left(Node? page) => page?.FillsStage(.92f, new(-130, -20));
        return OnPages(part, place, words, [.. asked.Select(a => (Left(a.Page)!, Left(a.Then), a.Line, a.Reply))], new(-378), new(330, step - 16), i => new(775, 310 - i * step));
    }

    static Node OnPages(PicturedDrags part, Place place, IReadOnlyList<string> words, IReadOnlyList<(Node Page, Node? Then, string Line, string Reply)> asked, SentenceBook book, Vector2 card, Func<int, Vector2> placeOf)
    {
        part.problems = [.. asked.Select(a => Ask(SentenceScenes.Heard(a.Line), $"{SentenceScenes.Found(a.Line)},gap"))];
        // They are written there already, and a subtitle would hide the words.
        foreach (var problem in part.problems) problem._questionText = "";
        part.right_clip = Spoken(asked.Select(a => a.Reply));
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        part.dragItemList = [.. words.Select(w => DragCard(w, card.X, card.Y, longest: 9).With(RightMark(card.X, card.Y)))];
        var (seen, lines) = book.Written([.. asked.Select(a => (a.Line, a.Page))]);
        var pictures = new Node("pictures") { With = { new TurnsWithQuestions(), seen.Zip(asked, (picture, a) =>
            Later(a.Then is null ? picture : new Node("page") { With = { Shown(picture), Then(book.Picture(a.Then)) } }.Fill())) } }.Fill();
        foreach (var (line, (_, _, sentence, _)) in lines.Zip(asked))
        {
            // The ground goes on below it.
            line["paper"].Destroy();
            line.Add(Panel("paper", 0, 0, World.Width - 60, 128, "#FFFDF5"), 0);
            var gap = line["gap"];
            var label = gap.Children.First(child => child.Get<Label>() is not null);
            label.Get<Label>()!.Text = SentenceScenes.Found(sentence);
            label.Add(new TellsOn { pictures = pictures });
            Later(SentenceScenes.Found(sentence), label);
        }
        part.slotItemList = [.. lines.Select(line => line["gap"])];
        part.slotItems = [.. asked.Select(_ => new Card { _identifier = "gap" })];
        return On(place, Scene(part,
        [
            pictures,
            AsOne([new TurnsWithQuestions(), .. lines]),
            .. part.dragItemList.Select((word, i) => Home(word, placeOf(i).X, placeOf(i).Y)),
        ]));
    }
}
