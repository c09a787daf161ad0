using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>How the words of a <see cref="SentenceBoards"/> lie: in rows below it, one below the other beside it, or as bubbles.</summary>
enum WordsLie { InRows, Beside, AsBubbles }

/// <summary>Scenes for <see cref="PicturedDrags"/> in which a sentence stands under its pictures and lacks a word.</summary>
static class SentenceBoards
{
    /// <summary>The same as a closing quiz.</summary>
    public static Node Closing(PicturedDrags part,
        Place place, Grows grows,
        WordsLie lie,
        IReadOnlyList<string> words,
        params IReadOnlyList<(Sprite[] Seen, string Line, string Reply)> asked) =>
        WithCounter(Of(part, place, lie, words, asked), part, grows);

    /// <summary>A closing quiz whose pictures fill the stage, each with its sentence below. What it says happens when its word is found, and in the end comes this page.</summary>
    public static Node Closing(PicturedDrags part, Place place, Node end, IReadOnlyList<string> words, params IReadOnlyList<(Node Page, string Line, string Reply)> asked) =>
        WithCounter(OnPages(part, place, words, [.. asked.Select(a => (a.Page, (Node?)null, a.Line, a.Reply))]), part, end);

    /// <summary>The same without points. Another page may come when the word is found.</summary>
    public static Node OnPages(PicturedDrags part, Place place, IReadOnlyList<string> words, params IReadOnlyList<(Node Page, Node? Then, string Line, string Reply)> asked)
    {
        var book = new SentenceBook(-225);
        part.problems = [.. asked.Select(a => Ask(SentenceScenes.Heard(a.Line), $"{SentenceScenes.Found(a.Line)},gap"))];
        // They are written there already, and a subtitle would hide the words.
        foreach (var problem in part.problems) problem._questionText = "";
        part.right_clip = Spoken(asked.Select(a => a.Reply));
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        var step = SentenceBook.Widest / words.Count;
        part.dragItemList = [.. words.Select(w => DragCard(w, step - 22, 122, longest: 9).With(RightMark(step - 22, 122)))];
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
            .. part.dragItemList.Zip(SideBySide(words.Count, step), (card, x) => Home(card, x, -428)),
        ]));
    }

    /// <summary><c>Of(part, Place.Theatre, WordsLie.InRows, ["stood", "ran"], (["🐈", "🐕"], "The cat [stood] on the dog.", "And he purred."), …)</c></summary>
    public static Node Of(PicturedDrags part,
        Place place,
        WordsLie lie,
        IReadOnlyList<string> words,
        params IReadOnlyList<(Sprite[] Seen, string Line, string Reply)> asked)
    {
        const float letters = 50;
        var (width, height) = lie == WordsLie.AsBubbles ? (214f, 214f) : (424, 116);
        var (middle, wide) = lie == WordsLie.Beside ? (-20f, 920f) : (215, 1390);
        var gap = words.Max(w => new Label(w, letters) { Weight = 800 }.Measure().X) + 50;
        part.problems = [.. asked.Select(a => Ask(SentenceScenes.Heard(a.Line), $"{SentenceScenes.Found(a.Line)},gap"))];
        part.right_clip = Spoken(asked.Select(a => a.Reply));
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        part.dragItemList = [.. words.Select(w => DragCard(w, width, height, longest: lie == WordsLie.AsBubbles ? 7 : 9).With(RightMark(width, height)))];
        if (lie == WordsLie.AsBubbles) foreach (var card in part.dragItemList) Blow(card);
        Node[] boards = [.. asked.Select(a =>
        {
            var sentence = Gapped(a.Line, letters, gap, wide - 70).At(0, lie == WordsLie.Beside ? -180 : -140);
            var slot = sentence["gap"];
            Node[] seen = [.. SideBySide(a.Seen.Length, 290).Zip(a.Seen, (x, thing) => Big(thing, x, 92, 270))];
            slot.Add(Later(SentenceScenes.Found(a.Line), Text("", letters, 0, 0, gap, weight: 800, color: Color.Green.Darker(.3f)).With(new PopUp(), new JumpsFor { Whom = seen })));
            slot[SentenceScenes.Found(a.Line)].Get<Label>()!.Text = SentenceScenes.Found(a.Line);
            part.slotItemList = [.. part.slotItemList, slot];
            return Later(Group("question", 0, 0, 0, 0, [View(place, wide - 30), .. seen, sentence]));
        })];
        part.slotItems = [.. asked.Select(_ => new Card { _identifier = "gap" })];
        Vector2[] homes = lie switch
        {
            WordsLie.Beside => [.. InRows(words.Count, 1, width, height + 14, 680, 10)],
            WordsLie.AsBubbles => [.. SideBySide(words.Count, width + 16).Select((x, i) => new Vector2(middle + x, i % 2 == 0 ? -225 : -260))],
            _ => [.. InRows(words.Count, words.Count <= 3 ? words.Count : (words.Count + 1) / 2, width + 26, height + 20, middle, -235)],
        };
        return On(place, Scene(part,
        [
            Host(),
            Panel("paper", middle, lie == WordsLie.Beside ? 90 : 150, wide, lie == WordsLie.Beside ? 620 : 500, "#FFFDF5", Group("questions", 0, 0, 0, 0, [new TurnsWithQuestions(), .. boards])),
            .. part.dragItemList.Zip(homes, (card, at) => Home(card, at.X, at.Y)),
        ]));
    }

    /// <summary>A strip of a place, in which pictures stand.</summary>
    public static Node View(Place place, float width, float height = 284) => Group("view", 0, 92, width, height,
        new Mask { Radius = 36 },
        new Node("place") { Position = new(0, width * .12f), Size = new(width, width * .5625f), With = { new Backdrop(place) } });

    static void Blow(Node card)
    {
        var skin = card["back"].Get<Shape>()!;
        (skin.Radius, skin.Color, skin.Border, skin.BorderColor) = (card.Width / 2, "#DDF4FF", 8, Color.White);
        card.Add(Pill("shine", -50, 66, 54, 26, Color.White));
    }
}

/// <summary>They jump as soon as it shows.</summary>
public sealed class JumpsFor : Component
{
    public Node[] Whom = [];

    protected override void OnShown() => Whom.JumpTogether();
}
