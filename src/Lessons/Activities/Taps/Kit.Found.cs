using System.Runtime.CompilerServices;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>What becomes of a card that answers the question.</summary>
public enum Then
{
    /// <summary>A written word flies under its picture.</summary>
    FliesHome,

    /// <summary>A written word falls into a box.</summary>
    FallsIn,

    /// <summary>Its picture goes up into a golden frame.</summary>
    GoesUp,

    /// <summary>It vanishes and uncovers a surprise.</summary>
    Vanishes,

    /// <summary>It turns over and shows its word.</summary>
    TurnsOver,
}

// Card quizzes in which something happens with the right card.
public static partial class Kit
{
    /// <summary>Tap the card that answers the question, and see what becomes of it: <c>TapAndSee(words, Then.FallsIn)</c>.</summary>
    public static Node TapAndSee(IReadOnlyList<Word> words, Then then, Node? surprise = null) => then switch
    {
        Then.FliesHome => FliesHome(words),
        Then.FallsIn => FallsIn(words),
        Then.GoesUp => GoesUp(words),
        Then.Vanishes => Vanishes(words, surprise),
        _ => TurnsOver(words),
    };

    /// <summary>The same with questions that have pages of their own: <c>TapAndSee(Then.TurnsOver, () =&gt; AskOnPages(…))</c>.</summary>
    public static Node TapAndSee(Then then, Func<Node> quiz, [CallerFilePath] string file = "")
    {
        var scene = By(then switch { Then.GoesUp => new CardFindPart(), Then.Vanishes => new CardQuizBackbroundPart(), _ => (CardQuizPart)new CardRepeatPart() }, quiz);
        var part = scene.Get<CardQuizPart>()!;
        if (part is CardFindPart found) scene.Add(Frame(found));
        foreach (var (thing, card) in part.cardTransList.Zip(part.cards))
        {
            if (part is CardRepeatPart) OnItsBack(thing);
            if (part.problems.All(question => question._answer != thing.Name)) continue;
            if (part is CardFindPart) card._sprite = PictureOf(thing.Name, file);
            if (part is CardQuizBackbroundPart) Behind(thing);
        }
        return scene;
    }

    // Who was found last hangs on the wall.
    static Node Frame(CardFindPart part)
    {
        part.topImg = new Picture("❓") { Touchable = false };
        var frame = Panel("frame", 310, 415, 220, 220, Color.White, new Node("picture") { With = { part.topImg } }.Fill(34));
        (frame.Get<Shape>()!.Border, frame.Get<Shape>()!.BorderColor) = (16, Color.Yellow);
        return frame;
    }

    // What was found lies behind its card, and is seen when that has gone.
    static void Behind(Node card)
    {
        var (found, at) = (card["found"], card.Position);
        var hole = Later(Group("behind", at.X, at.Y, card.Width, card.Height, new Mask { Radius = 40 }, new Widens()));
        card.Parent!.Add(hole);
        hole.Add(found);
        found.Show();
        card.Add(new Uncovers { Behind = hole });
    }

    // Its word stands on the back, with all that is there then.
    static void OnItsBack(Node card)
    {
        var back = card["found"];
        back.Index = 1;
        back.Add(Panel("word", 545, 455, 480, 120, Color.White, Text(card.Name, OneSize([card.Name], 440, 84), 0, 0, 460, 110, weight: 800)));
    }

    /// <summary>Ties a quiz to its cards, and asks for each word once.</summary>
    static Node Quiz(CardQuizPart part, IReadOnlyList<Word> words, IReadOnlyList<Node> cards, Func<Word, Card> record, params IEnumerable<IPiece?> scenery)
    {
        (part.cardTransList, part.cards) = ([.. cards], [.. words.Select(record)]);
        part.problems = ToBeRead(OneQuestionEach(words));
        return On(Lesson.Here, Scene(part, [.. scenery, .. cards.Where(c => c.Parent is null)]));
    }

    static Card Written(Word word) => new() { _identifier = word.Text };

    // It tells about itself when it is found.
    static Card TellsItself(Word word) => new() { _identifier = word.Text, _sprite = word.Picture, _rightdescription = word.Sentence, _rightaudio = Spoken(word.Sentence) };

    /// <summary>A card with a written word. It grows and shrinks with the place in which it comes to lie.</summary>
    public static Node WordCard(string word, float width, float height, float x = 0, float y = 0) => Group(word, x, y, width, height,
        new Shape { Radius = height * .3f, Shadow = 8 },
        RightMark(width, height),
        new Node("face") { With = { new Node("text") { With = { new Label(word, height * .48f) { Weight = 800, Touchable = false } } }.Fill(9) } }.Fill(),
        WrongSign(height * .8f));

    /// <summary>A card with a picture at a place of its own, which no row takes from it when another card goes.</summary>
    static Node PictureCard(string name, float x, float y, float width, float height)
    {
        var card = CardNode(name, width, height, x, y);
        card["right"].Size = new(width + 24, height + 24);
        return card;
    }

    static Node FliesHome(IReadOnlyList<Word> words)
    {
        var step = Math.Min(330, 1360f / words.Count);
        var width = step - 30;
        // What nobody asks for has no home.
        Word[] asked = [.. words.Where(w => w.Question != "")];
        var part = Script(new CardOneTapBlankPart { slots = [.. asked.Select(Written)] });
        float[] places = [.. SideBySide(words.Count, step).Select(x => BoardMiddle.X + x)];
        part.slotTransList = [.. asked.Select((w, i) => Gap($"place of {w.Text}", width, 124, y: 62))];
        foreach (var (slot, x) in part.slotTransList.Zip(places)) slot.Position += new Vector2(x, 0);
        // On the lawn the words lie in another order.
        Word[] mixed = [.. Mixed(words, words.Count)];
        return Quiz(part, mixed, [.. mixed.Select((w, i) => WordCard(w.Text, width, 124, places[i], -166))], Written,
        [
            Host(),
            .. asked.Select((w, i) => House(places[i], step, Scenic.Strong[i % 5], Scenic.Pastels[i % 5])),
            .. asked.Select((w, i) => Panel($"picture of {w.Text}",
                places[i], 247, Math.Min(width, 250), 236, Color.White,
                Pic(w.Picture, 0, 0, Math.Min(width, 250) * .86f))),
            .. part.slotTransList,
        ]);
    }

    // Like a bird's house on its post: a picture looks out, and there is room for a name on the door.
    static Node House(float x, float width, Color roof, Color wall, float high = 390) => Group("house", x, 0, 0, 0,
        Scenic.Box(0, -130, 30, 270, 10, "#B97C48", "#8F5C33"),
        Scenic.Cut($"M {Scenic.Point(-width / 2, 50)} L {Scenic.Point(width / 2, 50)} L 0 -60 Z", 20, roof, roof.Darker(.1f)).At(0, 410),
        Scenic.Box(0, 380 - high / 2, width - 10, high, 22, wall, wall.Darker(.1f)));

    // Each word hangs on a balloon, which is gone when it turns over.
    static Node FallsIn(IReadOnlyList<Word> words)
    {
        var part = Script(new CardOneTapDrop { _dropClip = "fx:bounce", meanings = [.. words.Select(CardOf)] });
        part.box = Group("box", BoardMiddle.X, -248, 230, 230, Pic("📦", 0, 0, 230), Later("anim", Group("anim", 0, 90, 200, 200, new PopUp(), Pic("✨", 0, 0, 190))));
        part._dropStart = Group("above the box", BoardMiddle.X, 0, 0, 0);
        part._dropEnd = Group("in the box", BoardMiddle.X, -248, 0, 0);
        Color[] colors = ["#FF6B6B", "#3D9BFF", "#FFC93C", "#57C568", "#A06BE0", "#FF8A3D"];
        // The balloons of three rows need all of the stage.
        var (step, middle) = words.Count > 6 ? (250, 90) : (268, 105);
        Node[] cards = [.. words.Zip(InRows(words.Count, Math.Min(3, words.Count), 440, step, BoardMiddle.X, middle), (word, at) => WordCard(word.Text, 390, 122, at.X, at.Y))];
        foreach (var (i, card) in cards.Index()) card["face"].Add(Balloon(colors[i % colors.Length]), 0);
        return Quiz(part, words, cards, Written, Host(), part.box, part._dropStart, part._dropEnd);
    }

    static Node Balloon(Color color) => Group("balloon", 0, 126, 0, 0,
        Scenic.Cut("M 0 0 L 15 24 L -15 24 Z", 8, color.Darker(.1f)).At(0, -56),
        Scenic.Oval(0, 0, 134, 122, color.Lighter(.25f), color),
        Scenic.Oval(-34, 30, 30, 22, Color.White.Fade(.6f)));

    static Node GoesUp(IReadOnlyList<Word> words)
    {
        // Many lie in two rows beside the frame, where they can be large.
        var isMany = words.Count > 5;
        var columns = isMany ? (words.Count + 1) / 2 : words.Count;
        var size = isMany ? Math.Min(290, 930f / columns - 24) : Math.Min(270, 1380f / words.Count - 30);
        Vector2[] places = [.. InRows(words.Count, columns, size + (isMany ? 24 : 30), size + 24, isMany ? 440 : BoardMiddle.X, isMany ? 75 : -135)];
        var picture = new Picture("❓") { Touchable = false };
        var frame = Panel("frame", isMany ? -270 : BoardMiddle.X, isMany ? 150 : 245, 400, 400,
            Color.White,
            new Node("picture") { With = { picture } }.Fill(60));
        (frame.Get<Shape>()!.Border, frame.Get<Shape>()!.BorderColor) = (26, Color.Yellow);
        return Quiz(Script(new CardFindPart { topImg = picture }), words,
            [.. words.Zip(places, (w, at) => PictureCard(w.Text, at.X, at.Y, size, size))], TellsItself,
            Host(), frame);
    }

    static Node Vanishes(IReadOnlyList<Word> words, Node? hidden)
    {
        const float width = 1350, height = 620;
        var rows = words.Count <= 3 ? 1 : 2;
        var columns = (words.Count + rows - 1) / rows;
        var (w, h) = (width / columns, height / rows);
        hidden ??= Page(Place.Party,
            Friend(Lesson.Guest, -330, Pose.Cheer, .9f, -270),
            Pic("🎂", 0, -110, 300),
            Friend("panda", 330, Pose.Cheer, .9f, -270));
        var surprise = Group("surprise", BoardMiddle.X, 90, width, height, new Mask { Radius = 44 }, hidden);
        Node[] shutters = [.. words.Zip(InRows(words.Count, columns, w, h, BoardMiddle.X, 90), (word, at) => PictureCard(word.Text, at.X, at.Y, w - 6, h - 6))];
        foreach (var (i, shutter) in shutters.Index())
        {
            shutter.Get<Shape>()!.Color = Scenic.Pastels[i % 5];
            shutter["face"]["Image"].Size = new(-24, -24);
        }
        return Quiz(Script(new CardQuizBackbroundPart()), words, shutters, TellsItself, surprise, Host());
    }

    static Node TurnsOver(IReadOnlyList<Word> words)
    {
        var (scenery, size, spots) = Holders(words.Count);
        var letters = OneSize(words.SelectMany(w => w.Text.Split(' ')), size.Width - 44, 88);
        return Quiz(Script(new CardRepeatPart()), words, [.. words.Select((w, i) => Group(w.Text, spots[i].At.X, spots[i].At.Y, size.Width, size.Height,
            new Shape { Color = Color.Clear }, RightMark(size.Width, size.Height), Side("back"), Side("front"), WrongSign(size.Width * .5f)))], CardOf, scenery, Host());

        Node Side(string name) => Group(name, 0, 0, size.Width, size.Height,
            Group("picture", 0, size.Above, size.Picture, size.Picture, new Picture { Touchable = false }),
            Group("word", 0, size.Above, size.Width - 44, size.Height * .6f, new Label("", letters) { Weight = 800, Touchable = false }));
    }

    /// <summary>Which written word belongs to the picture? Each picture offers its own word and two others.</summary>
    public static Node ChooseTheWord(IReadOnlyList<Word> words)
    {
        var picture = new Picture(words[0].Picture) { Touchable = false };
        var part = Script(new MultiSectionCardQuizPart { _image = picture, isTutorial = true });
        part.cards = [.. words.Select((w, i) => new Card { _identifier = w.Text, _sprite = w.Picture, _description = string.Join(',', Offered(i)) })];
        part.problems = [Ask("Look at the picture and find its word."), .. words.Select(w => Ask(w.Question, w.Text.ToLowerInvariant()))];
        part.cardTransList = [.. Offered(0).Select((word, i) => WordCard(word, 400, 130, BoardMiddle.X + (i - 1) * 440, -245).Calls(part.OnCandicateCardClick))];
        return On(Lesson.Here, Scene(part,
        [
            Host(),
            Panel("card", BoardMiddle.X, 165, 680, 650, "#FFFBEF", new Node("picture") { With = { picture } }.Fill(34)).Framed("#C98E5C"),
            .. part.cardTransList,
        ]));

        // The right word stands in another place each time, and nobody finds it by going round.
        IReadOnlyList<string> Offered(int i) => Among(words[i].Text, i, words[(i + 1) % words.Count].Text, words[(i + 2) % words.Count].Text);
    }
}
