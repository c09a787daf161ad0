using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Cards that turn, and games with them.
public static partial class Kit
{
    static readonly Color[] backs = [Color.Blue, Color.Purple, Color.Orange, Color.Green];

    /// <summary>A card's two sides, back first.</summary>
    public static Node[] Sides(float width, float height, int colour = 0) =>
    [
        new Node("back") { With = { new Shape { Color = backs[colour % backs.Length], Radius = 40 }, new Surface { Material = Material.Back }, Pic("⭐", 0, 0, Math.Min(width, height) * .5f) } }.Fill(),
        Later(new Node("face") { With = { new Shape { Radius = 40, Shadow = 10 }, Face(width, height) } }.Fill()),
    ];

    /// <summary>Cards lie with their backs up and turn one after the other, each with its sentence. Then the child finds them, and what is found turns its back again.</summary>
    public static Node TurnThem(IReadOnlyList<Word> words)
    {
        Word[] asked = [.. Mixed(words, words.Count)];
        var part = Script(new IntroCardPart { introSectionCount = words.Count - 1, answerList = Texts(asked) });
        Tell(part, [.. words.Select(w => w.Sentence), .. Questions(asked)]);
        var (scenery, size, spots) = Holders(words.Count);
        var (width, height) = (size.Picture, size.Picture);
        return On(Lesson.Here, Scene(part,
        [
            .. words.Select((word, i) =>
            {
                var card = Group(word.Text, spots[i].At.X, spots[i].At.Y + size.Above, width, height,
                    [Later(Panel("light", 0, 0, width + 28, height + 28, Color.Yellow)), .. Sides(width, height, i), WrongSign(width * .6f)]);
                card["face"].ShowFace(word.Picture, word.Text);
                return card.Calls(part.buttonCallBack);
            }),
            Host(),
            Ear(part),
            scenery,
        ]));
    }

    // Pairs.

    /// <summary>The memory game: a picture and its written word belong together.</summary>
    /// <param name="told">The words are told first.</param>
    /// <param name="part">A script of one's own.</param>
    public static Node Memory(IReadOnlyList<Word> words, bool told = false, CardPartB? part = null)
    {
        part ??= told ? Script(new IntroCardPartB()) : Script(new CardPartB());
        part.imageCardList = [.. words.SelectMany(w => new[] { PictureOf(w), WordOf(w) })];
        part.cardMachtings = Pairs(words);
        var columns = words.Count <= 3 ? words.Count : words.Count <= 4 ? 4 : 6;
        var rows = (words.Count * 2 + columns - 1) / columns;
        var (width, height) = (Math.Min(300, 1500f / columns - 24), Math.Min(310, 700f / rows - 24));
        part.cardImageItems = [.. part.imageCardList.Select((_, i) => Group($"card {i}", 0, 0, width, height, [.. Sides(width, height), WrongSign(height * .6f)]).Calls(part.OnCardClick))];
        var table = Group("cards", 0, 75, 1700, 0, [new Grid { Columns = columns, Cell = new(width, height), Spacing = new(24, 24), FitHeight = true }, .. part.cardImageItems]);
        if (part is not IntroCardPartB after) return On(Lesson.Here, Scene(part, table));
        (after.contentList, after.clipList) = ([.. words.Select(w => w.Sentence)], Spoken(words.Select(w => w.Sentence)));
        return On(Lesson.Here, Scene(part, [.. words.Select(TellPage), after.cardpane = Later(table)]));
    }

    static Card PictureOf(Word word) => new() { _sprite = word.Picture, _identifier = word.Sentence, _audio = Spoken(word.Sentence), _rightdescription = word.Sentence, _rightaudio = Spoken(word.Sentence) };

    static Card WordOf(Word word) => new() { _identifier = word.Text, _audio = Spoken(word.Text), _rightdescription = word.Sentence, _rightaudio = Spoken(word.Sentence) };

    static List<MatchPair> Pairs(IReadOnlyList<Word> words) => [.. words.Select(w => new MatchPair { match1 = w.Text, match2 = w.Sentence })];

    /// <summary>Each pair that is found in a memory game comes near for a moment, and somebody is glad of it.</summary>
    public static Node ComesNear(this Node memory, Place place, string friend)
    {
        memory.Add(Later(new Node("near")
        {
            With =
            {
                new NearPair(), new Backdrop(place), Friend(friend, -580, Pose.Cheer, 1.15f, -430).Feels(Feeling.Happy), Named("picture", Pic("⬜", 190, -20, 700)),
                Panel("word", 190, 440, 620, 130, Color.White, Named("text", Text("", 84, 0, 0, 580, 120, weight: 800))),
            },
        }.Fill()));
        return memory;
    }

    /// <summary>Words above, pictures below; each word goes with its picture.</summary>
    /// <param name="hidden">The cards lie with their backs up, as in the memory game.</param>
    public static Node MatchThem(IReadOnlyList<Word> words, bool hidden = false)
    {
        var step = Math.Min(360, 1780f / words.Count);
        Word[] mixed = [.. Mixed(words, words.Count)];
        Card[] texts = [.. words.Select(WordOf)], pictures = [.. mixed.Select(PictureOf)];
        Node[] upper = [.. words.Select((_, i) => Item($"word {i}", 0, 230))], lower = [.. words.Select((_, i) => Item($"picture {i}", 1, 300))];
        Node RowOf(string name, float y, Node[] items) => Group(name, 0, y, 1800, 300,
            hidden ? Later(Group("open", 0, 0, 1800, 320, new Shape { Color = Color.Yellow.Fade(.35f), Radius = 60, Touchable = false })) : null, Group("row", 0, 0, 1780, 300, [new Row { Spacing = new(30, 0) }, .. items]));

        if (hidden)
        {
            var memory = Script(new CardPartA { textCardList = texts, imageCardList = pictures, cardTextItems = upper, cardImageItems = lower, cardMachtings = Pairs(words) });
            foreach (var item in upper.Concat(lower)) item.Calls(memory.OnCardClick);
            return On(Lesson.Here, Scene(memory, memory.textPanel = RowOf("words", 260, upper), memory.imagePanel = RowOf("pictures", -90, lower)));
        }
        // On narrow cards the mark would cover the ends of long words.
        if (words.Count > 6)
            foreach (var item in upper.Concat(lower)) (item["face"]["text"].Size, item["face"]["Image"].Size) = (new(-84, -24), new(-10, -10));
        var letters = OneSize(words.SelectMany(w => w.Text.Split(' ')), step - 70, 76);
        foreach (var item in upper) item["face"]["text"].Get<Label>()!.FontSize = letters;
        var part = Script(new CardMatchPart { textCardList = texts, imageCardList = pictures, cardTextItems = upper, cardImageItems = lower, cardMachtings = Pairs(words) });
        foreach (var item in upper.Concat(lower)) item.Calls(part.OnCardClick);
        return On(Lesson.Here, Scene(part, RowOf("words", 260, upper), RowOf("pictures", -90, lower)));

        Node Item(string name, int colour, float height) => hidden
            ? Group(name, 0, 0, step - 30, height, Sides(step - 30, height, colour))
            : CardNode(name, step - 30, height);
    }

    /// <summary>
    /// A duel with Zarir with a line for each picture. Before the first deal a hand turns the eighth picture, which both want.
    /// Zarir says how to play, who has scored (both, he, the child) and who has won (he, the child).
    /// </summary>
    public static Node Duel(CardGetGame part, string first, string[] scores, string[] wins, params (string Name, Sprite Picture, string Line)[] cards)
    {
        var scene = Duel([.. cards.Select(c => new Word(c.Name, c.Picture, "", ""))], part).ShowsATurn(first, 7);
        Tell(part, [.. cards.Select(c => c.Line)]);
        part.clipScore = Spoken(scores, "zarir");
        (part.zarirWinClip, part.youWinClip) = (Spoken(wins[0], "zarir"), Spoken(wins[1], "zarir"));
        return scene;
    }

    /// <summary>Before the first game Zarir says how to play, and a hand turns a card that both want.</summary>
    public static Node ShowsATurn(this Node duel, string line, int picture)
    {
        var part = duel.Get<CardGetGame>()!;
        (part.hasTutorial, part.tutorialContent, part.tutorialClip) = (true, line, Spoken(line, "zarir"));
        (part.cardTutorialIdx, part.zarirTutorialIdx, part.youTutorialIdx) = (7, 2, 3);
        part.cardItemsParent![part.cardTutorialIdx][1][3].Get<Picture>()!.Sprite = part.spriteList[picture];
        Want(part.zarirItemsParent!, part.zarirTutorialIdx, 2);
        Want(part.youItemsParent!, part.youTutorialIdx, 7);
        duel.Add(part.arrowObj = Later(Finger()));
        return duel;

        void Want(Node row, int found, int step)
        {
            for (var i = 0; i < row.Children.Count; i++)
                row[i][0].Get<Picture>()!.Sprite = part.spriteList[(picture + (i - found + part.spriteList.Length) * step) % part.spriteList.Length];
        }
    }

    /// <summary>
    /// A duel with Zarir: both think of six of the fifteen pictures, and the child turns over seven of the cards that lie between them. Whoever wanted a thing has it then,
    /// and the other one sulks.
    /// </summary>
    /// <param name="uses">What they do with each of the things: <c>(Pose.Comb, null)</c>.</param>
    public static Node Duel(IReadOnlyList<Word> words, CardGetGame? part = null, params IReadOnlyList<(Pose Does, Sprite? Holds)> uses)
    {
        const float width = 162, height = 226;
        const int wanted = 6;
        part ??= Script(new CardGetGame());
        part.spriteList = [.. words.Select(w => w.Picture)];
        (part.zarirIdxList, part.youIdxList) = ([.. new int[wanted]], [.. new int[wanted]]);
        (part.itemNormalImg, part.itemHightlightImg) = ("⚪", "🟡");
        part.clipScore = Spoken(["Both of us!", "One for me!", "One for you!"], "zarir");
        (part.zarirWinClip, part.youWinClip) = (Spoken("I win! Shall we play again?", "zarir"), Spoken("You win! Well done!", "zarir"));
        Tell(part, [.. words.Select(w => Capital(w.Text) + "!")]);
        part.cardItemsParent = Group("cards", 0, 20, 0, 0, InRows(words.Count, 5, width + 14, height + 14, 0, 0).Select((at, i) =>
            Group($"card {i}", at.X, at.Y, width, height, Turned(i)).Calls(part.ClickCardItem, i)));
        part.zarirItemsParent = Wanted("zarir wants", -1);
        part.youItemsParent = Wanted("you want", 1);
        var child = Lesson.Host is "" or "zarir" ? "pip" : Lesson.Host;
        var text = Text("", 90, 0, 275, 900, 120, weight: 800);
        part.resultText = text.Get<Label>();
        part.resultObj = Later(Panel("result", 0, 85, 1040, 740, Color.White, new PopUp(), text,
            part.leftArrowObj = Later(Ends("zarir leads", Friend("zarir", -190, Pose.Dance, .7f, -170, wears: "👑"), Friend(child, 200, Pose.Clap, .68f, -170))),
            part.rightArrowObj = Later(Ends("you lead", Friend("zarir", -250, Pose.Bow, .68f, -170), Friend(child, 230, Pose.Hold, .7f, -170, holds: "🏆").Feels(Feeling.Proud))),
            TextButton("again", "Again!", -210, -275, 360, 120, Color.Orange, part.RepeatGame), TextButton("go on", "Go on!", 210, -275, 360, 120, Color.Green, part.CancelGame)));
        Node zarir = Friend("zarir", -715, size: .88f, y: -430), friend = Friend(child, 715, size: .88f, y: -430), near = Later(Panel("near", 0, 20, 640, 700, Color.White, Pic("⬜", 0, 0, 560)));
        return On(Lesson.Here, Scene(part, part.zarirItemsParent, part.youItemsParent, zarir, friend, Named("table", Scenic.Plank(0, 20, 5 * (width + 14) + 40, 3 * (height + 14) + 40)),
            part.cardItemsParent, near, AsOne(new DuelTable { Zarir = zarir, Friend = friend, Near = near, Cards = part.cardItemsParent, Does = [.. uses.Select(u => u.Does)], With = [.. uses.Select(u => u.Holds)] }), part.resultObj));

        static Node Ends(string name, params IEnumerable<Node> friends) => Group(name, 0, 0, 900, 500, friends);

        // They think of them.
        static Node Wanted(string name, int side) => Group(name, side * 712, 254, 450, 310,
        [
            new Shape { Color = Color.White.Fade(.92f), Radius = 95, Touchable = false },
            .. InRows(wanted, 3, 140, 140, 0, 0).Select((at, i) => Group($"wish {i}", at.X, at.Y, 136, 136, new Picture("⚪"), Pic("⬜", 0, 0, 108))),
        ]);

        // Its picture is the face's fourth child.
        static Node[] Turned(int card)
        {
            var sides = Sides(width, height, card);
            sides[1].DestroyChildren();
            for (var i = 0; i < 3; i++) sides[1].Add(AsOne());
            sides[1].Add(Pic("⬜", 0, 0, width * .84f));
            return sides;
        }
    }

    /// <summary>While a card of a duel is told, its page fills the stage.</summary>
    public static Node PlayedOn(this Node duel, params IEnumerable<Node> pages)
    {
        var part = duel.Get<CardGetGame>()!;
        duel.Add(duel.Below<DuelTable>()!.Pages = new Node("pages") { With = { pages.Select(Later) } }.Fill(), part.resultObj!.Index);
        return duel;
    }
}
