using static Kestova.Camps.Houses;
using static Kestova.Camps.Post;
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

/// <summary>Pip sends her aunt a leaf, a picture and a kiss. The stamp sticks to her beak.</summary>
public sealed class C6_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A letter to London", "📮");

    public override Place[] Places => [Place.Bedroom, Place.Shop, Place.Shop, Place.Street, Place.Beach, Place.Classroom, Place.Sea, Place.Station];

    public override string[] Hosts => ["pip", "jun", "bear", "fox", "mouse", "owl", "pip", "panda"];

    public override Word[] Words =>
    [
        new("envelope", Post.Envelope),
        new("stamp", Post.Stamp),
        new("postcard", Post.Postcard),
        new("scales", Post.Scales),
        new("send", Send),
    ];

    public override Phrase[] Phrases => ["Can I have a stamp, please?", ("How much is it to London?", "stamp")];

    public override Phrase[] Tale => ["Pip writes to her aunt in London.",  "She sends a drawing, a leaf and a kiss, and forgets the stamp."];

    const string Aunt = "🐔", Hen = "aunt in a red hat", Penguin = "🐧", Whale = "🐳";

    static Node Letter(float x, float y, float size, params IEnumerable<IPiece?> on) => Panel("letter", x, y, size, size * .7f, "#FFFBF0",
    [
        .. Enumerable.Range(0, 3).Select(i => Flat("line", -size * .12f, size * (.2f - i * .12f), size * .56f, 14, "#B9C6DC", 7)),
        .. on,
    ]);

    static Node London(params IEnumerable<IPiece?> with) =>
        Page(new Backdrop(Place.Hills), [.. Road(), Pic("clock-tower", 640, 60, 760), Pic("🎡", -700, 60, 520), .. with]);

    public Node V1() => By(new C06_L21_V1(), () => Story(
        ([("pip", "Dear Auntie, this leaf is from our tree.")],
            Page(Place.Bedroom, Friend("pip", -480, Pose.Write, 1.2f), Letter(300, 20, 820, Pic("🍃", 240, 60, 260).Comes(1.4f)))),
        ([("pip", "And this is a kiss!")],
            Page(Place.Bedroom,
                Friend("pip", -500, Pose.Bow, 1.3f).Feels(Feeling.Friendly),
                Letter(400, 20, 780, Pic("🍃", 240, 60, 260), Pic("💋", 0, -170, 200).Comes(1)))),
        ([("pip", "Fly to London, little letter!")],
            Page(Place.Street,
                Pic(Postbox, 330, -80, 620),
                Friend("pip", -380, Pose.Cheer, 1.15f),
                Pic("✉️", -240, 120, 170).Moves(60, 330, .4f, .6f).Moves(250, 130, 1, .5f).Leaves(1.5f))),
        ([(Postman, "Sorry, Pip. It has no stamp.")],
            Page(Place.Garden,
                Pic("🏡", -560, 20, 620),
                ThePostman(300, Pose.Hold, 1.05f, Post.Envelope),
                Friend("pip", -130, Pose.Stand, 1.1f).Feels(Feeling.Sad))),
        ([("pip", "There!"), (Postman, "But that's Fox with a crown!")],
            Page(Place.Garden,
                Friend("pip", -560, Pose.Draw, 1.1f).Feels(Feeling.Proud),
                Big("fox with a crown", -40, 40, 560),
                ThePostman(560, Pose.Laugh))),
        ([("pip", "What a long queue!")],
            Office(
            [
                Friend("snail", -690, size: 1.2f),
                Friend("bear", -380, Pose.Stand, .95f),
                Friend("rabbit", -70, Pose.Stand).Feels(Feeling.Bored),
                Friend(Penguin, 220, size: 1.2f),
                Friend("pip", 590, Pose.PointUp, 1.05f).Feels(Feeling.Surprised),
            ])),
        ([("pip", "Can I have a stamp, please?"), ("pip", "How much is it to London?")],
            Office( [.. Counter(430, Pose.Stand), Friend("pip", -360, Pose.Jump, 1.1f)])),
        ([(Clerk, "One leaf, one picture, one kiss … two dollars, please.")],
            Office( [.. Counter(430, Pose.Point, Post.Envelope, "20 g"), Friend("pip", -400, Pose.Hold, 1.1f, holds: "🪙")])),
        ([("pip", "Mmmh!")],
            Office(
                Friend("pip", -100, Pose.Mouth, 1.6f).Feels(Feeling.Surprised),
                Pic(Post.Stamp, -80, 60, 170).Comes(.5f),
                Big(Post.Envelope, 560, -120, 420))),
        ([(Clerk, "One, two, three!")],
            Office(
                Friend(Clerk, -520, Pose.Push, 1.05f).Dressed("#3DA66B", "#2F4B80").AtIt(),
                Friend("pip", -160, Pose.Bow, 1.15f).FacingRight(),
                Big(Post.Envelope, 330, -110, 520),
                Pic(Post.Stamp, 440, 10, 150).Comes(1.6f))),
        ([("pip", "I have one, too!")],
            Office(
                Friend("pip", 0, Pose.Cheer, 1.6f).Feels(Feeling.Proud),
                Pic("postmark", 0, 330, 170),
                Friend(Clerk, 640, Pose.Laugh, .95f).Dressed("#3DA66B", "#2F4B80"),
                Friend("snail", -640, size: 1.4f))),
        ([(Aunt, "A leaf, a picture … and a kiss from my Pip!")],
            London(
                Pic("🚌", 20, -220, 380),
                Letter(-60, 220, 520, Pic("🍃", 150, 30, 150), Pic("💋", 0, -100, 110)),
                Pic(Hen, -420, -110, 520),
                ThePostman(330, Pose.Stand).Feels(Feeling.Shy),
                Pic("💋", 300, 80, 90).Comes(2.4f))))
        .Speaks(Postman, with: "dad").Speaks(Clerk, with: "mum").Speaks(Aunt, with: "grandma"));

    // Everything lies on the floor, and its place is empty.
    public Node V2()
    {
        (string Card, Sprite Picture, string Place, Sprite Looks, float Size, string Reply)[] things =
        [
            ("letter", "📄", "envelope", Post.Envelope, 270, "The envelope is full. Close the door!"),
            ("stamp", PictureOf("stamp"), "parcel", "📦", 300, "Can I have a stamp, please? Lick, press, done!"),
            ("box", "📦", "scales", "scales 10 kg", 290, "Oof! The scales say ten kilos."),
            ("postcard", PictureOf("postcard"), "postcard stand", "🗂️", 270, "This postcard shows London at night."),
            ("coin", "🪙", "till", "till $2", 280, "Clink! Thank you."),
            ("pen", "🖊️", "string", "🧵", 230, "Now it can't run away."),
        ];
        var part = new C6_L21_V2
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. things.Select(t => new Question { _answer = $"{t.Card},{t.Place}" })],
        };
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Card, _sprite = t.Picture })];
        part.dragItemList = [.. things.Select(t => DragCard(t.Card, 190, 190, t.Picture))];
        part.slotItems = [.. things.Select(t => new Card { _identifier = t.Place, _rightdescription = t.Reply, _rightaudio = Spoken(t.Reply) })];
        part.slotItemList =
        [
            .. things.Select(t => Taker(t.Place,
                t.Looks, t.Size,
                Later(t.Card,
                    Pic(t.Picture, t.Card == "box" ? 0 : t.Size * .2f, t.Card == "box" ? t.Size * .42f : t.Size * .1f, t.Size * .5f, new Springy())))),
        ];
        // They stand on the counter.
        foreach (var (i, slot) in part.slotItemList.Index()) slot.At(SideBySide(6, 312).ElementAt(i), 50 + slot.Height * .46f);
        int[] order = [4, 0, 5, 2, 1, 3];
        var exercise = Later(Scene(part,
        [
            Office( Flat("counter", 0, -85, 1960, 270, "#57B37C", 0), Flat("top", 0, 55, 1960, 34, "#FFE9C2", 0)),
            .. part.slotItemList,
            .. order.Select((card, i) => Home(part.dragItemList[card], SideBySide(6, 280).ElementAt(i), -245 + i % 2 * 30)),
        ]));
        var tale = new C6_L21_V2_main { isQuiz = true };
        Tell(tale, "The post office opens at nine.", "Today everything is on the floor.", "Help the postman before the queue comes in!");
        return Scene(tale,
            Page(Place.Street, House(PostOffice, 0, 860), Pic("🕘", -620, 230, 260), ThePostman(560, Pose.Wave)),
            Office(
            [
                ThePostman(0, Pose.Head, .92f).Feels(Feeling.Surprised),
                .. things.Select((t, i) => Pic(t.Picture, SideBySide(6, 300).ElementAt(i), -290, 170).Turns(i * 40 - 90, 0, .1f)),
            ]),
            Page(Place.Street,
            [
                House(PostOffice, -560, 700),
                Friend("snail", -90, size: 1.3f),
                Friend("bear", 180, size: .9f),
                Friend("rabbit", 460),
                Friend("fox", 730, Pose.Jump, .9f),
            ]),
            exercise);
    }

    static Node[] Bees(float x, int count) =>
        [.. Enumerable.Range(0, count).Select(i => Pic("🐝", x + i * 170, 330, 100).Moves(x + i * 130 - 200, 130 + i % 3 * 80, .2f + i * .2f, 1.6f))];

    public Node V3() => PagesWithQuestions.Of(new C6_L21_V3(),
    [
        ("bear",
            "This is for my brother. How much is it to the forest?",
            Office([
                .. Counter(430, Pose.Stand),
                Friend("bear", -420, Pose.Carry, 1.1f).FacingRight(),
                Pic("💧", -250, -250, 90).Comes(1),
                Pic("💧", -360, -290, 90).Comes(1.6f),
            ])),
        (Clerk,
            "It's dripping! Is the jar closed?",
            Office([
                .. Counter(430, Pose.Point, "📦", "4 kg", Feeling.Worried),
                Pill("puddle", 190, -168, 330, 40, "#F5A623"),
                Pill("drop", 90, -230, 40, 110, "#F5A623").Comes(.6f),
                Pill("drop", 230, -250, 36, 150, "#F5A623").Comes(1),
                Friend("bear", -420, Pose.Shoulders, 1.1f).Feels(Feeling.Shy),
            ])),
        ("bear",
            "Nearly. First I must taste the honey, and then I can send it.",
            Office([Friend("bear", -200, Pose.Eat, 1.25f, holds: "🍯").Feels(Feeling.Yummy), Pic("📦", 330, -190, 360), .. Bees(500, 4)])),
        (Clerk,
            "Quick! Write his address!",
            Office([.. Counter(430, Pose.Eyes, "📦", "4 kg", Feeling.Scared), Friend("bear", -420, Pose.Write, 1.1f), .. Bees(-60, 7)])),
    ],
        Hall(
            Friend("bear", -240, Pose.Cheer, 1.1f),
            Friend(Clerk, 300, Pose.Clap).Dressed("#3DA66B", "#2F4B80"),
            Pic("📦", 720, -210, 330),
            new Confetti()),
        new("What's in the parcel?",
            Hall(Big("📦", 0, 160, 520)),
            [("honey", "🍯"), ("fish", "🐟"), ("books", "📚")],
            "honey", "Yes, and now it's on the floor, too.", "Ask the bees!",
            [Pic("🍯", 0, 160, 420, new Springy()), .. Bees(-300, 5)]),
        new("Who gets it? Type the word: his b _ _ _ _ _ _",
            Hall(
                Friend("bear", -420, Pose.Stand, .95f, -130),
                Friend("bear", 420, Pose.Wave, .95f, -130).Dressed("#57C568", "#3F4A6B"),
                Pic("📦", 0, 130, 330)),
            [], "brother", "Right. He likes it as much as Bear.", "He has the same mum and dad.",
            [Group("feast", 0, 0, 0, 0, new Confetti())]),
        new("Where does the address go?",
            Hall(Friend("bear", -420, Pose.Write, .95f, -130), Pic("📦", 60, 160, 430), Pic("🍯", 470, 130, 300)),
            [("on the box", "📦"), ("on Bear", "🐻"), ("in the jar", "🍯")],
            "on the box", "Good. Then the postman can read it.", "The postman only sees the outside.",
            [Panel("address", 60, 110, 260, 110, Color.White, new Springy(), Text("Forest 7", 54, 0, 0, 250, weight: 800))]),
        new("Nearly closed isn't closed! What must Bear do?",
            Hall([Friend("bear", -420, Pose.Think, .95f, -130), Pic("🍯", 100, 150, 430), .. Bees(300, 5)]),
            [("close the jar", "🫙"), ("eat it all", "🥄"), ("run away", "👟")],
            "close the jar", "Turn, turn, turn! The bees go home.", "Then his brother gets nothing, or only bees!",
            [Flat("lid", 96, 292, 290, 64, "#F2647A", 20)]))
        .Speaks(Clerk, with: "mum");

    public Node V4()
    {
        static Node Line(params IEnumerable<IPiece?> with) => Street([House("🏠", -760, 420), .. with]);
        (string Name, Sprite? Picture)[] cards = [("Fox", "🦊"), ("Snail", "🐌"), ("good", "👍🏻"), ("cake", "🍰"), ("home", "🏠")];
        PageQuestion Question(
            string line, string answer, string reply, Node seen, params Node[] then) => new(line, seen, cards, answer, reply, "", then);
        return PagesWithQuestions.Of(new C6_L21_V4(),
        [
            ("fox",
                "What's at the end of this queue?",
                Line(
                    Friend("snail", -560, size: 1.2f),
                    Friend("owl", -300),
                    Friend("rabbit", -20),
                    Friend("panda", 280, size: .9f),
                    Friend("fox", 1050, Pose.Run).Walks(660, .1f))),
            ("panda",
                "I don't know. But it's long, so it's good!",
                Street([Friend("fox", 480, Pose.Stand, 1.1f), Friend("panda", -100, Pose.Shoulders, 1.15f).Feels(Feeling.Happy), Friend("rabbit", -620)])),
            ("rabbit",
                "I think they have free cake.",
                Street([
                    Friend("rabbit", 0, Pose.Think, 1.25f).Feels(Feeling.Hungry),
                    Pic("🍰", -260, 300, 190).Comes(.8f),
                    Friend("panda", 560, Pose.Cheer, 1),
                    Friend("owl", -640),
                ])),
            ("owl",
                "I'm here for the music.",
                Street([Friend("owl", 0, Pose.Listen, 1.3f), Pic("🎶", -300, 260, 190).Comes(.6f), Friend("rabbit", 560, Pose.Stand)])),
            ("snail",
                "Why are you all behind me? I'm only going home!",
                Street([
                    House("🐚", -760, 230),
                    Friend("snail", -300, size: 2),
                    Friend("owl", 130).Feels(Feeling.Surprised),
                    Friend("rabbit", 380).Feels(Feeling.Surprised),
                    Friend("panda", 640, size: .85f).Feels(Feeling.Surprised),
                    Friend("fox", 870, size: .85f).Feels(Feeling.Surprised),
                ])),
        ],
            Street([
                Friend("snail", -560, size: 1.8f),
                Friend("fox", -160, Pose.Laugh),
                Friend("panda", 180, Pose.Laugh, .95f),
                Friend("rabbit", 520, Pose.Laugh),
                Friend("owl", 800, Pose.Laugh),
            ]),
            Question("Who runs to the queue?",
                "Fox", "Yes, and he doesn't know why!",
                Street([
                    Pic("💨", 500, 60, 230),
                    Friend("owl", -480, size: .85f, y: -120),
                    Friend("rabbit", -160, size: .9f, y: -120),
                    Friend("panda", 170, size: .82f, y: -120),
                ]),
                Friend("fox", 500, Pose.Run, .9f, -120)),
            Question("What does Panda think? A long queue is …",
                "good", "And it is long!",
                Street([Friend("panda", 0, Pose.Think, 1, -120)]),
                Pic("👍🏻", 300, 230, 230, new Springy())),
            Question("What does Rabbit want?",
                "cake", "Free cake, with carrots.",
                Street([Friend("rabbit", 0, Pose.Think, 1.05f, -120).Feels(Feeling.Hungry)]),
                Pic("🍰", 330, 130, 290, new Springy()),
                Pic("🥕", 360, 270, 130)),
            Question("Who is first?",
                "Snail", "And nobody can walk past her.",
                Street([
                    Pic("1️⃣", -420, 160, 260),
                    Friend("owl", 0, size: .85f, y: -120),
                    Friend("rabbit", 300, size: .9f, y: -120),
                    Friend("fox", 600, size: .82f, y: -120),
                ]),
                Friend("snail", -420, size: 1.5f, y: -120)),
            Question("Where is she going?",
                "home", "Her home is on her back. She's there!",
                Street([Friend("snail", 0, size: 2, y: -120).Walks(-160, .2f)]),
                Pic("🏠", 40, 230, 200, new Springy())),
            // Nobody asks the last one.
            Question("", "", "", Street([Friend("snail", -200, size: 2), Pic("💤", 120, 200, 190)])));
    }

    public Node V5()
    {
        static Node Bay(params IEnumerable<IPiece?> with) => Page(Place.Beach, with);
        var part = new C6_L21_V5();
        var scene = PagesWithQuestions.Of(part,
        [
            ("mouse", "Dear Nobody, how are you?", Bay(Friend("mouse", -200, Pose.Write, 1.9f), Pic("🏖️", 520, -190, 420))),
            ("mouse",
                "I have no stamp, but I have the sea!",
                Bay(
                    Friend("mouse", -400, Pose.PointUp, 1.8f),
                    Pic("bottle-with-letter", -250, 60, 150).Moves(120, 340, .3f, .7f).Moves(560, 20, 1, .7f).Turns(200, .3f, 1.4f))),
            (Whale,
                "Hic! What's that?",
                Page(Place.Sea, Big(Whale, 60, 40, 720), Pic("bottle-with-letter", -160, -10, 170).Turns(25, .3f, .3f).Turns(-25, .8f, .3f))),
            (Whale,
                "Whoosh!",
                Bay(
                    Pic(Whale, 500, 30, 420),
                    Pic("⛲", 480, 240, 200),
                    Friend("mouse", -520, Pose.Cheer, 1.7f),
                    Pic("bottle-with-letter", 480, 300, 150).Moves(0, 430, .3f, .6f).Moves(-520, 250, 1, .6f))),
        ],
            Bay(Friend("mouse", -260, Pose.Cheer, 1.9f), Pic(Whale, 420, 0, 460), new Confetti()),
            new("Mouse sends a letter without … what?",
                Bay(Friend("mouse", -260, Pose.Hold, 1.4f, -120, "bottle-with-letter")),
                [("stamp", PictureOf("stamp")), ("pen", "🖊️")],
                "stamp", "Right. The sea wants no money.", "She has a pen. She has no stamp!",
                [Pic(Post.Stamp, 240, 150, 300, new Springy())]),
            new("Who is her postman?",
                Page(Place.Sea, Pic("bottle-with-letter", 0, 150, 260).Turns(20, .2f, 1)),
                [("whale", Whale), ("dog", "🐶")],
                "whale", "Yes, a very wet one.", "Woof? No, it's the whale!",
                [Pic(Whale, 100, 150, 470, new Springy()), Pic("peaked-cap", 60, 330, 190)]),
            new("What comes back with the bottle?",
                Bay(Pic("💦", 0, 200, 420), Pic("bottle-with-letter", 0, 130, 230)),
                [("fish", "🐟"), ("snow", "❄️")],
                "fish", "Seven little fish, and one big hello.", "In summer? No, little fish!",
                [.. Enumerable.Range(0, 7).Select(i => Pic("🐟", SideBySide(7, 190).ElementAt(i), 300 - i % 2 * 120, 130, new Springy()))]),
            new("What does the new letter say?",
                Bay(Panel("letter", 0, 170, 760, 300, "#FFFBF0", Text("I'm fine, hic!", 104, 0, 0, 720, weight: 800))),
                [("I'm fine, hic!", null), ("Happy New Year!", null)],
                "I'm fine, hic!", "Poor whale! Drink some water.", "Look, there's a \"hic\" in it!",
                [Pic(Whale, 560, 170, 330, new Springy())]))
            .Speaks(Whale, with: "bear");
        foreach (var talk in part.talks) talk.keepPlaying = true;
        return scene;
    }

    public Node V6()
    {
        (string Name, Sprite Picture, string Line, string Reply, Node Seen, Node[] Then)[] steps =
        [
            ("envelope",
                Post.Envelope, "Pip folds her letter. What does she put it in?", "It fits, but the leaf tickles.",
                Page(Place.Bedroom, Friend("pip", -360, Pose.Hold, 1.25f, -420, "📄"), Letter(360, 40, 620, Pic("🍃", 190, 40, 190))),
                [Pic(Post.Envelope, 360, 60, 760).Comes(.2f)]),
            ("stamp",
                Post.Stamp, "Top corner, on the right! What's missing?", "A flower for the postman.",
                Page(Place.Bedroom, Pic(Post.Envelope, 0, 0, 900), Pic("👈🏻", 620, 190, 230)),
                [Pic(Post.Stamp, 288, 125, 210).Comes(.1f)]),
            ("scales",
                Post.Scales, "\"How much is it to London?\" Where must the letter sit first?",
                "Twenty grams! The kiss is very light.",
                Office(
                    Friend(Clerk, 330, Pose.Hold, 1.2f, -420, "✉️").Dressed("#3DA66B", "#2F4B80"),
                    Friend("pip", -360, Pose.Jump, 1.2f, -420)),
                [Kit.Scales("20 g", -20, -250, 560).Comes(.1f), Pic("✉️", -20, 300, 250).Moves(-20, -50, .2f, .7f)]),
            ("queue",
                Post.Queue, "There are nine people before her. What is that?", "Hello, nine backs!",
                Office(
                [
                    .. new[] { "bear", "mum", "rabbit", "dad", "fox" }.Select((who, i) => Friend(who, i * 330 - 800, Pose.Stand, .95f, -420)),
                    Friend("pip", 800, Pose.PointUp, 1, -420),
                ]),
                [Says("Hello!", 560, 330, 460)]),
            ("postcard",
                Post.Postcard, "There's no room for a long letter, only for \"It's sunny!\"", "It's sunny! Love, Pip.",
                Page(Place.Beach, Friend("pip", -330, Pose.Write, 1.25f, -420), Pic("☀️", 420, 230, 330)),
                [Pic(Post.Postcard, 420, -60, 700).Comes(.1f)]),
            ("send",
                Send, "Everything is ready. What do we do now?", "Plop! It's in the box.",
                Page(Place.Street, Pic(Postbox, 330, -60, 700), Friend("pip", -360, Pose.Hold, 1.25f, -420, "✉️")),
                [Pic("✉️", -200, 40, 260).Moves(300, 120, .2f, .8f).Leaves(1.2f)]),
        ];
        var part = new C6_L21_V6 { dragMode = ITemDragDropMode.SlotMultiItem, problems = [.. steps.Select(s => Ask(s.Line, $"{s.Name},paper"))] };
        part.dragItems =
        [
            .. steps.Select(s => new Card { _identifier = s.Name, _sprite = s.Picture, _rightdescription = s.Reply, _rightaudio = Spoken(s.Reply) }),
        ];
        part.dragItemList = [.. steps.Select(s => DragCard(s.Name, 236, 236, s.Picture).With(new C6_L21_V6_Select()))];
        part.img = [.. steps.Select(s => Later(Photo(s.Seen, -20, 200, 780)))];
        var paper = Group("paper",
            650, 200, 420, 440,
            [
                new Shape { Color = "#FFF6D8", Radius = 24, Border = 10, BorderColor = "#F2A93B" },
                .. steps.Select(s => Later(s.Name,
                    AsOne(
                        Joining(780, s.Then).At(-670, 0),
                        Pic(s.Picture, 0, 40, 320, new Springy()),
                        Named("word", Text(s.Name, 62, 0, -165, 400, weight: 800))))),
            ]);
        PlacesFor(part, paper);
        part.textPanel = paper;
        // They lie over each other on the desk.
        int[] order = [2, 5, 0, 3, 1, 4];
        var papers = Group("papers", 215, -215, 0, 0, order.Select((card, i) =>
        {
            var loose = part.dragItemList[card].At(SideBySide(6, 212).ElementAt(i), i % 2 * 26 - 13);
            loose.Angle = i % 2 * 8 - 4;
            return loose;
        }));
        var exercise = Later(Scene(part, [new Backdrop(Place.Classroom), Host(), Panel("frame", -20, 200, 816, 475, Color.White), .. part.img, paper, papers]));
        var tale = new C6_L21_V6_main { isQuiz = true };
        (string Line, Node Page)[] told =
        [
            ("This is Pip's letter.", Page(Place.Classroom, Friend("owl", -640, Pose.Point, 1.1f), Pic(Post.Envelope, 180, 60, 820))),
            ("In the corner there is a flower.",
                Page(Place.Classroom,
                    Friend("owl", -640, Pose.Point, 1.1f),
                    Pic(Post.Envelope, 180, 60, 820),
                    Pic(Post.Stamp, 443, 174, 190).Comes(.6f))),
            ("In the middle there are three lines.",
                Page(Place.Classroom,
                    Friend("owl", -640, Pose.Point, 1.1f),
                    Pic(Post.Envelope, 180, 60, 820),
                    Pic(Post.Stamp, 443, 174, 190),
                    Flat("light", 70, 20, 560, 260, "#FFF1A850", 40).Comes(.8f))),
        ];
        tale.frames = [.. told.Select(t => new FrameModel { contentList = [t.Line], clipList = [Spoken(t.Line)] })];
        return Scene(tale, [.. told.Select(t => t.Page), exercise]);
    }

    public Node V7() => By(new C6_L21_V7(), () => BuildWords("✉️", "Glug! Pip swims back. Try again!",
        ("stamp", PictureOf("stamp"), "It has a flower, and it sticks."),
        ("send", PictureOf("send"), "Off it goes! What do we do with a letter?"),
        ("card", "🎂", "It comes in an envelope on your birthday!"),
        ("aunt", Hen, "She lives in London and has a red hat."),
        ("post", Postbox, "Letters, parcels, all in one word.")));

    public Node V8()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("envelope", PictureOf("envelope")),
            ("stamp", PictureOf("stamp")),
            ("postcard", PictureOf("postcard")),
            ("scales", PictureOf("scales")),
            ("send", PictureOf("send")),
            ("queue", Post.Queue),
        ];
        (string Line, string Answer, string Reply, Node Seen, Node[] Then)[] asked =
        [
            ("I'm small, I have teeth all round, and you lick me.",
                "stamp", "It's a stamp, and it tastes of glue.",
                Office( Friend("fox", 0, Pose.Mouth, 1.4f, -420)),
                [Pic(Post.Stamp, 20, 90, 380).Comes(.1f)]),
            ("I'm white, and I have a letter in my tummy.", "envelope", "An envelope! Don't tickle it.", Page(Place.Bedroom, Letter(0, 0, 900)),
                [Pic(Post.Envelope, 0, 0, 1100).Comes(.1f)]),
            ("Feet hurt, noses itch, and nobody moves.",
                "queue", "It's a queue. Hello, Snail!",
                Office( Friend("bear", 0, Pose.Nose, 1.3f, -420).Feels(Feeling.Bored)),
                [Friend("snail", -520, size: 1.6f, y: -420).Comes(.1f), Friend("rabbit", 480, size: 1.2f, y: -420).Comes(.4f)]),
            ("You stand on me, and I tell you a number.",
                "scales", "These are scales. Shh, don't tell Panda!",
                Page(Place.Bathroom, Friend("panda", 0, Pose.Toes, 1.3f, -420).Feels(Feeling.Worried)),
                [Kit.Scales("90 kg", 0, -350, 700).Comes(.1f)]),
            ("A beach on one side, three words on the other!", "postcard", "A postcard: \"Sun! Sea! Ice!\"", Page(Place.Beach, Pic("🍦", 0, 0, 600)),
                [Pic(Post.Postcard, 0, 0, 1000).Comes(.1f)]),
            ("What do you do with a kiss for Auntie?",
                "send", "You send it, before it gets cold.",
                Page(Place.Bedroom, Friend("pip", -220, Pose.Mouth, 1.4f, -420), Pic("💋", 420, 60, 420)),
                [Pic("✉️", 420, 20, 620).Comes(.1f), Pic("❤️", 420, 40, 200).Comes(.4f)]),
            ("The postman can't carry this box. Where does he put it first?",
                "scales", "Thirty kilos! Is Bear in there?",
                Page(Place.Street, ThePostman(260, Pose.Push, 1.2f), Pic("📦", -300, -60, 620)),
                [Kit.Scales("30 kg", -300, -350, 700).Comes(.1f)]),
            ("My letter needs a ticket to London. Can I have one, please?", "stamp", "Here you are, one with a flower.", London(Pic("🚌", 0, -100, 560)),
                [Pic(Post.Stamp, 0, 240, 460).Comes(.1f)]),
            ("The address is on me, and I'm closed with a tongue.",
                "envelope", "Mmm, the envelope tastes of mint.",
                Office( Friend("rabbit", 0, Pose.Eat, 1.4f, -420, "🌿")),
                [Pic(Post.Envelope, 480, -60, 700).Comes(.1f)]),
            ("One, two, three … twenty people, and one open window!",
                "queue", "What a queue! I read my book.",
                Office( Friend("owl", 0, Pose.Read, 1.4f, -420)),
                [Friend("bear", -560, size: 1.2f, y: -420).Comes(.1f), Friend("fox", 560, size: 1.2f, y: -420).Comes(.4f)]),
        ];
        var part = new C6_L21_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            rightstring = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},postbox"))],
        };
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.dragItemList = [.. cards.Select(c => DragCard(c.Name, 190, 190, c.Picture))];
        var postbox = Group("postbox",
            640, 215, 400, 330,
            [
                new Shape { Color = "#F0525A", Bottom = "#CF3441", Radius = 60, Shadow = 12 },
                .. cards.Select(c => Later(c.Name, AsOne(
                    Pic(c.Picture, 0, -20, 240, new Springy()),
                    WithEachQuestion(asked.Select(a => Joining(580, a.Answer == c.Name ? a.Then : []))).At(-520, 0)))),
            ]);
        PlacesFor(part, postbox);
        return WithCounter(
            On(Place.Station,
                Scene(part,
                    Panel("frame", 120, 215, 612, 358, Color.White),
                    Named("panel",
                        Group("", 120, 215, 0, 0, Named("pictures", AsOne(asked.Select(a => Later(Photo(a.Seen, 0, 0, 580))))))),
                    postbox,
                    Flat("mouth", 640, 330, 280, 30, "#7A2436", 15),
                    Group("cards", 215, -55, 0, 0, part.dragItemList.Select((card, i) => Home(card, SideBySide(6, 222).ElementAt(i)))),
                    Host())),
            part, Grows.Train);
    }
}
