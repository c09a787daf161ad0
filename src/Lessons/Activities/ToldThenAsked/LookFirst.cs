using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Scenes for the parts that show something first and ask about it then. Answers are written with names: "camel", or "hump,camel" for a drag.</summary>
public static partial class LookFirst
{
    /// <summary>Cards hang on the board, and the friend who leads through the part asks for them.</summary>
    public static Node ThenTap(LookThenTap part,
        Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<Question> questions) =>
        ThenTap(part, place, pages, [Board(), Host()], Cards(cards), questions);

    /// <summary>The same with cards anywhere else: in balloons, in golden frames …</summary>
    public static Node ThenTap(LookThenTap part,
        Place place, Staging at,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<Question> questions)
    {
        // Nobody finds the answers one after the other.
        var answers = StageFor(cards, at).Mixed();
        foreach (var (card, thing) in answers.Cards.Zip(cards)) card.Name = thing.Name;
        return ThenTap(part, place, pages, [answers.Scenery, Host()], answers.Cards, questions);
    }

    /// <summary>The same with a reply to each right answer.</summary>
    public static Node ThenTap(Place place, Staging at,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(string Line, string Answer, string Reply)> asked) =>
        ThenTap(new(), place, at, pages, cards, Replied(asked));

    /// <summary>The same with answers that stand where they belong, and do what they are there for.</summary>
    public static Node ThenTap(Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<Node> scenery, IReadOnlyList<Node> spots,
        params IReadOnlyList<(string Line, string Answer, string Reply)> asked) =>
        ThenTap(new(), place, pages, scenery, spots, Replied(asked));

    static Question[] Replied(IEnumerable<(string Line, string Answer, string Reply)> asked) =>
        [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))];

    /// <summary>Every word is told on a page of yours; then its question is asked, and the answers stand where they belong: <see cref="Kit.Spot(string, float, float, float, float, Node, IEnumerable{IPiece?})"/> makes them.</summary>
    public static Node ToldThenTap(IReadOnlyList<Word> words, IReadOnlyList<Node> pages, IReadOnlyList<Node> scenery, params IReadOnlyList<Node> spots) =>
        ThenTap(new(), Lesson.Here, [.. words.Zip(pages).Select(w => ("", w.First.Sentence, w.Second))], scenery, spots, [.. words.Select(w => Ask(w.Question, w.Text))]);

    /// <summary>Cards as they hang on the board.</summary>
    public static Node[] Cards(IReadOnlyList<(string Name, Sprite Picture)> cards)
    {
        var columns = cards.Count <= 5 ? cards.Count : (cards.Count + 1) / 2;
        var (width, height) = (Math.Min(400, 1330f / columns - 30), cards.Count <= 5 ? 400f : 235);
        return [.. cards.Zip(InRows(cards.Count, columns, width + 30, 265, 195, 123), (c, at) => Panel(c.Name, at.X, at.Y, width, height, Color.White,
            RightMark(width, height), Pic(c.Picture, 0, 0, Math.Min(width, height) * .8f), WrongSign(height * .5f)))];
    }

    /// <summary>Things are tapped where they stand; <see cref="Kit.Findable"/> makes them. What answers a question may also have a picture for each question, in <c>quizItemsList</c>.</summary>
    public static Node ThenTap(LookThenTap part,
        Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<Node> scenery, IReadOnlyList<Node> things, params IReadOnlyList<Question> questions)
    {
        part.btnsList = [.. things.Select((thing, i) => thing.Calls(part.ClickItem, i))];
        if (part.quizItemsList.Length == 0) (part.quizItemsList, part.isQuizItemsContinue) = (part.btnsList, false);
        Number(questions, things);
        return InHalves(part, place, pages, questions, [.. scenery, .. part.isQuizItemsContinue ? part.quizItemsList : [], .. things]);
    }

    /// <summary>
    /// Things to drag lie in a row below; the places take them. Each place has a child "right" that shows when its thing has come, and <see cref="Goal"/> makes one.
    /// </summary>
    public static Node ThenDrag(LookThenDrag part,
        Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<(string Name, Sprite Picture)> things,
        IReadOnlyList<IPiece> scenery, IReadOnlyList<Node> places, params IReadOnlyList<Question> questions) =>
        ThenDrag(things.Count, part, place, pages, things, scenery, places, questions);

    /// <summary>The same with so many things at once: when all of them have come to their places, the next ones follow with places of their own.</summary>
    public static Node ThenDrag(int atOnce,
        LookThenDrag part, Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<(string Name, Sprite Picture)> things,
        IReadOnlyList<IPiece> scenery, IReadOnlyList<Node> places, params IReadOnlyList<Question> questions)
    {
        var step = Math.Min(260, 1500f / atOnce);
        float[] row = [.. SideBySide(atOnce, step)];
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Dragged(thing.Picture, i, row[i % atOnce], -255, Math.Min(200, step - 20)))];
        part.dragItemsList = [.. homes.Select((home, i) => home[$"item {i}"])];
        for (var i = 0; i < places.Count; i++) places[i].Add(new InventorySlot { slotIdx = i });
        Number(questions, [.. Enumerable.Range(0, 8).Select(i => i % 2 == 0 ? things.Select(t => t.Name) : places.Select(p => p.Name))]);
        part.slotItemsList = part.HasNumberedPlaces ? [.. places] : [.. questions.Select(q => places[int.Parse(q._answer.Split(',')[1])])];
        var isSplit = atOnce < things.Count;
        var scene = InHalves(part, place, pages, questions, [.. scenery, .. isSplit ? places.Take(atOnce) : places, .. homes.Take(atOnce)]);
        part.quizIdxListForPanel = [.. Enumerable.Range(1, (things.Count - 1) / atOnce).Select(i => i * atOnce)];
        part.quizPanelList = [.. part.quizIdxListForPanel.Select(first => scene.Add(Later(new Node($"answer {first}") { With =
        {
            places.Skip(first).Take(atOnce),
            homes.Skip(first).Take(atOnce),
        } }.Fill())))];
        part.wrongSign = scene.Add(WrongSign(150));
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return scene;
    }

    /// <summary>Pages to look at, and what is there for the questions; their answers are numbers already.</summary>
    public static Node InHalves(TwoHalves part,
        Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<Question> questions, IReadOnlyList<IPiece> quiz)
    {
        part.intersectionNo = pages.Count;
        part.problems = [.. pages.Select(p => p.Who.Asks(p.Line, "")), .. questions];
        part.introItemsList = [.. pages.Select(p => p.Page)];
        part.introItemsList.ShowOnly(0);
        part.introPanel = new Node("look") { With = { part.introItemsList } }.Fill();
        part.quizPanel = new Node("answer") { With = { quiz } }.Fill();
        if (pages.Count > 0) part.quizPanel.Hide();
        return On(place, Scene(part, part.introPanel, part.quizPanel));
    }

    static void Number(IReadOnlyList<Question> questions, IReadOnlyList<Node> things) =>
        Number(questions, Enumerable.Repeat(things.Select(t => t.Name), 9).ToArray());

    // Piece i of an answer names something in list i.
    static void Number(IReadOnlyList<Question> questions, params IEnumerable<string>[] names)
    {
        foreach (var question in questions)
            question._answer = string.Join(',', question._answer.Split(',').Select((name, i) => names[i].ToList().IndexOf(name) is >= 0 and var at ? at
                : throw new SceneException($"an answer names \"{name}\", but there is only {string.Join(", ", names[i])}")));
    }

    /// <summary>Somewhere to drag things to, and what it shows when that is done.</summary>
    public static Node Goal(string name, float x, float y, float width, float height, Node look, Node right) =>
        Group(name, x, y, width, height, new Shape { Color = Color.Clear }, look, Later("right", right));

    /// <summary>Said before everything.</summary>
    public static T Opens<T>(this T part, string line, string? who = null) where T : TwoHalves
    {
        (part.introContent, part.introClip) = (line, Spoken(line, who));
        return part;
    }

    /// <summary>Said between looking and answering.</summary>
    public static T Then<T>(this T part, string line) where T : TwoHalves
    {
        (part.intermediateContent, part.intermediateClip) = (line, Spoken(line));
        return part;
    }
}
