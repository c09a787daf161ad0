using static Kestova.Camps.Belongings;
using static Kestova.Camps.Houses;
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

/// <summary>Grandpa's glasses are gone, and everybody finds glasses that aren't his.</summary>
public sealed class C6_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Whose glasses are these?", "👓");

    public override Place[] Places =>
        [Place.LivingRoom, Place.Park, Place.Kitchen, Place.Museum, Place.Playground, Place.Classroom, Place.Bedroom, Place.Station];

    public override string[] Hosts => ["grandpa", "jun", "grandpa", "owl", "pip", "mei", "grandma", "fox"];

    public override Word[] Words =>
    [
        new("whose", Whose),
        new("mine", Mine),
        new("yours", Yours),
        new("wallet", Wallet),
        new("newspaper", Daily),
        new("walking stick", Stick),
    ];

    public override Phrase[] Phrases => ["Whose keys are these?", "They're mine."];

    public override Phrase[] Tale => ["Grandpa looks for his glasses all day.", "Everybody helps him, and then he scratches his head."];

    const string Dog = "🐶", Driver = "👨🏻‍✈️";

    static Node Wears(Node who, Sprite glasses, float size = .7f, float y = .04f) => who.OnFace(Pic(glasses, 0, 0, 0), y, size);

    static Node OnHead(Node who) => Wears(who, "round glasses", .66f, -.29f);

    static Node UpsideDown(Node paper)
    {
        paper.Angle = 180;
        return paper;
    }

    static Node News(float x, float y, float width) => Newspaper("NEWS", "🤸🏻‍♂️", x, y, width);

    static Node[] Reading(Node paper, Node? grandpa = null) => [Pic("armchair", 0, -90, 700), grandpa ?? Friend("grandpa", 0, Pose.Sit, 1.1f), paper];

    public Node V1()
    {
        Sprite[] hill = ["👓", "🕶️", "🥽", "round glasses", "🕶️", "👓", "jam jar glasses", "🥸", "👓", "🕶️"];
        return new C6_L17_V1().Of(
            ([("grandpa", "Why is everybody standing on their heads today?")],
                Page(Place.LivingRoom, [.. Reading(UpsideDown(News(0, -190, 380))), Friend("mei", 660, Pose.Think)])),
            ([("mei", "Grandpa, where are your glasses?"), ("grandpa", "That's a good question!")],
                Page(Place.LivingRoom, [.. Reading(UpsideDown(News(0, -190, 380)).Turns(0, .5f, .8f)), Friend("mei", 420, Pose.Point)])),
            ([("jun", "Whose glasses are these?"), ("mum", "They're mine! Hello, summer!")],
                Page(Place.LivingRoom,
                    Friend("jun", -480, Pose.Crawl, 1.2f),
                    Pic("🕶️", -150, -270, 210).Leaves(2),
                    Wears(Friend("mum", 380, Pose.Cheer, 1.05f), "🕶️", .8f).Appears(2),
                    Friend("mum", 380, Pose.Stand, 1.05f).Leaves(2),
                    Big("🌴", 760, -60, 460).Comes(2.2f))),
            ([("fox", "And these?"), ("bear", "They're mine. I read underwater!")],
                Page(Place.Bathroom,
                    Friend("fox", -560, Pose.Hold, 1.1f, holds: "🥽").Gets("🧽", 1.3f),
                    Friend("bear", 260, Pose.Hold, 1.1f, -210, "📖"),
                    Wears(Friend("bear", 260, Pose.Hold, 1.1f, -210, "📖"), "🥽", .8f, -.14f).Appears(1.3f),
                    Pic("🛁", 260, -140, 700))),
            ([("owl", "Are these yours, Grandpa?")],
                Page(Place.LivingRoom, Friend("owl", -430, Pose.Hold, 1.3f, holds: "jam jar glasses"), Friend("grandpa", 360, Pose.Think, 1.1f))),
            ([("grandpa", "I can see an ant on the moon! No, they aren't mine.")],
                Page(new Backdrop(Place.Hills, Mood.Night),
                    Wears(Friend("grandpa", -480, Pose.PointUp, 1.15f), "jam jar glasses", .8f),
                    Big("🌕", 420, 140, 620),
                    Big("🐜", 400, 160, 170).Moves(480, 200, .5f, 3))),
            ([("grandma", "Whose glasses are in my soup?"), ("zarir", "Mine. The nose is mine, too.")],
                Page(Place.Kitchen,
                    Friend("grandma", -440, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                    Pic("🥸", 50, 40, 250).Moves(50, 90, .3f, .6f),
                    Pic("boiling-pot", 50, -150, 440),
                    Friend("zarir", 560, Pose.Stand, 1.1f).Feels(Feeling.Shy))),
            ([("mum", "Twenty pairs, and none of them are Grandpa's!")],
                Page(Place.LivingRoom,
                [
                    Table(60, Ground, 900, 220, "#FFF3D6"),
                    .. hill.Select((g, i) => Pic(g,
                        60 + (i < 4 ? i - 1.5f : i < 7 ? i - 5 : i < 9 ? i - 7.5f : 0) * 200, -75 + (i < 4 ? 0 : i < 7 ? 110 : i < 9 ? 215 : 310), 200)),
                    Friend("mum", -640, Pose.Shoulders).Feels(Feeling.Tired),
                    Friend("jun", 700, Pose.SitOnTheGround).Feels(Feeling.Tired),
                ])),
            ([("grandpa", "Hmm. What's that up there?")],
                Page(Place.LivingRoom, OnHead(Friend("grandpa", 0, Pose.Think, 1.15f)).Looks(0, -8, 1.2f))),
            ([("pip", "Grandpa! They're on your head!")],
                Page(Place.LivingRoom,
                    Friend("pip", -420, Pose.PointUp, 1.3f).Does(Pose.Laugh, 1.5f),
                    OnHead(Friend("grandpa", 260, Pose.Head, 1.2f)).Feels(Feeling.Surprised))),
            ([("grandpa", "They're mine! Now I can read the news.")],
                Page(Place.LivingRoom,
                [
                    .. Reading(News(0, -190, 380), Wears(Friend("grandpa", 0, Pose.Sit, 1.1f), "round glasses")),
                    Friend("pip", -600, Pose.Clap, 1.1f),
                    Friend("mei", 600, Pose.Cheer),
                ])),
            ([("grandpa", "\"Grandpa can't find his glasses.\" Who wrote that?")],
                Page(Place.LivingRoom,
                    Newspaper("WHERE ARE THEY?", Doing("grandpa", Pose.Think), 130, 60, 640),
                    Wears(Friend("grandpa", -600, Pose.Point, 1.1f), "round glasses").Feels(Feeling.Surprised),
                    Friend("owl", 740, Pose.Hold, 1.1f, holds: "✏️").Feels(Feeling.Shy))));
    }

    // The dog loves sticks, and Grandpa runs like a boy.
    public Node V2()
    {
        static Node Hound(float x, Pose pose, Sprite? holds = null) => Friend(Dog, x, pose, 1.1f, holds: holds ?? Stick);
        return new C6_L17_V2().Tells(
            ("grandpa", "And whose dog has my walking stick?",
                Page(Place.Park, Friend("grandpa", -520, Pose.Point, 1.1f).Feels(Feeling.Surprised), Hound(380, Pose.Hold))),
            (Dog, "Woof! Mine!",
                Page(Place.Park, Friend("grandpa", -620, Pose.Stand).Feels(Feeling.Surprised), Hound(-100, Pose.Run).Moves(760, Ground, .6f, 2.4f))),
            ("grandpa", "No, it's mine! Come back!",
                Page(Place.Park, Friend("grandpa", -700, Pose.Run, 1.1f).Moves(-100, Ground, .3f, 2.4f), Hound(300, Pose.Run).Moves(800, Ground, .3f, 2.4f))),
            ("jun", "Grandpa, you can run!",
                Page(Place.Park,
                    Friend("jun", -640, Pose.Run, 1.1f).Moves(-260, Ground, .3f, 2),
                    Friend("grandpa", 120, Pose.Run, 1.1f).Moves(560, Ground, .3f, 2))),
            ("grandpa", "Of course I can! That's my stick!",
                Page(Place.Park, Pic("bench", 40, -215, 430), Friend("grandpa", -560, Pose.Jump, 1.1f).Moves(40, -90, .5f, .8f).Moves(560, Ground, 1.3f, .8f))),
            (Dog, "Woof … yours.",
                Page(Place.Park, Friend(Dog, 200, Pose.Lie, 1.2f).Feels(Feeling.Tired), Pic(Stick, -150, -260, 230), Friend("grandpa", -600, Pose.Kneel, 1.1f))),
            ("grandpa", "Thank you. But I don't need it!",
                Page(Place.Park,
                    Friend("grandpa", -260, Pose.Hold, 1.15f, holds: Stick).Does(Pose.Dance, 1.6f),
                    Friend("jun", -720, Pose.Clap),
                    Friend(Dog, 380, Pose.SitOnTheGround, 1.1f))),
            ("grandpa", "Fetch!",
                Page(Place.Park,
                    Friend("grandpa", -600, Pose.Throw, 1.1f, holds: Stick).Does(Pose.Run, 1.1f).Moves(120, Ground, 1.2f, 2),
                    Pic(Stick, -420, 60, 200).Moves(820, 330, .3f, 1.3f).Turns(-720, .3f, 1.3f),
                    Friend(Dog, 130, Pose.Run, 1.1f).Moves(740, Ground, .5f, 1.8f)))).Speaks(Dog, with: "bear");
    }

    public Node V3() => new C6_L17_V3().Of(Place.Kitchen,
        [
            Flat("shelf", 560, 165, 620, 28, "#B97B4B", 12),
            Flat("hooks", -60, 400, 460, 40, "#B97B4B", 14),
            Table(330, Ground, 1000, 210, "#FFF3D6"),
            PictureQuestions.Lying(
            [
                ("glasses", Glasses, 20, -75, 210),
                ("wallet", PictureOf("wallet"), 700, 275, 210),
                ("newspaper", PictureOf("newspaper"), 280, -35, 230),
                ("walking stick", PictureOf("walking stick"), -170, 210, 330),
                ("keys", Keys, 70, 270, 230),
                ("teapot", "🫖", 750, -25, 240),
            ]),
            Pic("🪴", 400, 290, 230),
        ],
        (who, answer) => Friend(who, -730).Gets(answer == "teapot" ? "🫖" : lost.First(l => l.Name == answer).Picture, .7f),
        ("grandpa", "I want to know what's new in town. What do I need?", "newspaper", "Thank you! The newspaper smells of ink.", "I can't read that!"),
        ("grandpa", "I want to buy an ice cream. Where is my money?", "wallet", "Right, it's in my wallet. And one for you!", "There's no money in there."),
        ("grandpa", "The letters are so small! What helps my eyes?", "glasses", "Oh! With my glasses I can see them.", "That doesn't help my eyes."),
        ("grandpa", "I have two legs. What is my third?", "walking stick", "Yes! My walking stick needs no shoe.", "I can't walk with that."),
        ("grandpa", "The door says no. What does it want?", "keys", "Click! My keys open it.", "That doesn't open a door!"),
        ("grandma", "My friends are here, and their cups are empty.", "teapot", "The teapot bows to every cup.", "Tea doesn't come out of that!"),
        ("grandma", "Something heavy sits in Grandpa's pocket, and it makes no noise.", "wallet", "It's his wallet. It's full of old tickets.",
            "That's not in his pocket."),
        ("grandma", "What goes \"jingle, jingle\" when I run?", "keys", "My keys sing for me.", "Listen! That doesn't sing."),
        ("grandma", "I want to make a paper hat for Pip.", "newspaper", "The newspaper is from Monday. It's a Monday hat!", "That isn't paper."),
        ("grandma", "Grandpa sleeps. What must I take off his nose?", "glasses", "Good night! His glasses sleep beside him.", "That isn't on his nose."));

    static readonly (string Name, Sprite Picture)[] lost =
        [
            ("whose", PictureOf("whose")), ("mine", PictureOf("mine")), ("yours", PictureOf("yours")), ("wallet", PictureOf("wallet")), ("newspaper", PictureOf("newspaper")), ("walking stick", PictureOf("walking stick")), ("glasses", Glasses),
            ("keys", Keys),
        ];

    // Owl stays behind her desk, and things and people come to it.
    public Node V4()
    {
        static Node Comes(params IEnumerable<IPiece?> with) => Later(Group("page", 0, 0, World.Width, World.Height, with));
        static Node OnDesk(Sprite thing, float x = -180) => Big(thing, x, 5, 260);
        (string Who, string Line, Node Page)[] day =
        [
            ("owl", "This is the lost property office. Everybody is looking for something!",
                Page(Place.Museum,
                    Pic("🧳", -820, -220, 260),
                    Friend("owl", -520, Pose.Wave, 1.2f),
                    Flat("desk", -390, -240, 760, 230, "#B97B4B", 24),
                    Flat("top", -390, -135, 820, 44, "#8A5A3C", 20),
                    Panel("sign", -380, 330, 620, 130, Color.Blue, Text("LOST AND FOUND", 72, 0, 0, 600, color: Color.White, weight: 800)))),
            ("owl", "Whose hat is this?", Comes(OnDesk(Hat), Friend("fox", 300, Pose.Think), Friend("grandpa", 700, Pose.Stand))),
            ("grandpa", "It's mine!", Comes(OnDesk(Hat), Friend("grandpa", 360, Pose.Cheer, 1.05f))),
            ("owl", "Here you are, it's yours.", Comes(OnDesk(Hat).Moves(360, 370, .8f, 1), Friend("grandpa", 360, Pose.Bow, 1.05f).Does(Pose.Stand, 1.2f))),
            ("owl", "A wallet! It has a photo of a cat.",
                Comes(OnDesk(Wallet), Panel("photo", 430, 60, 460, 460, Color.White, new Springy(), Pic("🐱", 0, 0, 360)).Comes(1.2f))),
            ("owl", "A newspaper, and the puzzle is finished.",
                Comes(OnDesk(Daily), Friend("mouse", 420, Pose.Hold, 1.7f, holds: "✏️").Feels(Feeling.Proud), Big("🧩", 740, 220, 220))),
            ("owl", "A walking stick! Somebody stands on one leg now.",
                Comes(OnDesk(Stick), Big("🦩", 480, -60, 560).Turns(9, .4f, .6f).Turns(-9, 1.2f, .8f).Turns(0, 2.2f, .6f))),
            ("owl", "Glasses! They look at us.",
                Comes(OnDesk("jam jar glasses"),
                    Friend("pip", 320, Pose.Stand, 1.2f).Feels(Feeling.Scared),
                    Friend("fox", 660, Pose.Stand).Feels(Feeling.Surprised))),
            ("owl", "Whose keys are these? A door is very sad today.", Comes(OnDesk(Keys), Pic("🚪", 480, -40, 600), Pic("😢", 470, 60, 210))),
            ("owl", "Now you work here. Find them!",
                Comes([.. new[] { Wallet, Stick, Daily, Keys }.Select((t, i) => Big(t, 180 + i % 2 * 330, i < 2 ? 170 : -130, 280))])),
        ];
        var part = new C6_L17_V4
        {
            problems =
            [
                Ask("\"I need my money for the bus!\"", "wallet"), Ask("\"I can't open my house!\"", "keys"),
                Ask("\"Hello? Is that a tree, or is it Bear?\"", "glasses"), Ask("\"My knee hurts, and I must walk home.\"", "walking stick"),
                Ask("\"I want to read about football.\"", "newspaper"), Ask("I hold up a hat and look round. What do I ask?", "whose"),
                Ask("Grandpa hugs his hat. What does he say?", "mine"), Ask("He gives it to you. What does he say now?", "yours"),
                Ask("It's paper, and it tells you the news.", "newspaper"), Ask("It's wood, and it has a round neck.", "walking stick"),
                Ask("The little question with a big W.", "whose"), Ask("Not yours, but …", "mine"),
                Ask("Not mine, but …", "yours"), Ask("They live on a ring.", "keys"), Ask("Two round windows for your eyes.", "glasses"),
                Ask("It's flat, and it lives in a pocket.", "wallet"),
            ],
        };
        Tell(part, [.. day.Select(d => (d.Who, d.Line)), ("owl", "Oh, the cards have only words now! Can you still help?")]);
        var owl = Host();
        return On(Place.Museum,
            Scene(part, owl,
                Later("Cells", PicturesThenWords.CellsOf(lost)),
                Named("pages", Group("", 0, 0, World.Width, World.Height, day.Select(d => d.Page)))))
            .Brings(owl,
                ("wallet", Friend("mum", -740, Pose.Hold, holds: Wallet)),
                ("keys", Friend("dad", -740, Pose.Hold, holds: Keys)),
                ("glasses", Wears(Friend("grandma", -740, Pose.Cheer), "round glasses")),
                ("walking stick", Friend("grandpa", -740, Pose.Hold, holds: Stick)),
                ("newspaper", Friend("jun", -740, Pose.Hold, holds: Daily)),
                ("whose", Friend("owl", -740, Pose.Hold, holds: Hat)),
                ("mine", Friend("grandpa", -740, Pose.Carry, holds: Hat).Feels(Feeling.Happy)),
                ("yours", Friend("pip", -740, Pose.Cheer, 1.1f).Gets(Hat, .3f)));
    }

    public Node V5()
    {
        (string Who, string Line, string Word, string Reply, string Wrong, Node Friend, Node View, Node Then)[] asked =
        [
            ("pip", "This red boot is on my foot. So it's …", "mine", "It's mine, and the other one is in the mud.", "Hey! It's on MY foot!",
                Friend("pip", -640, Pose.Stand, 1.25f).Dressed(shoes: "#E5484D"),
                Page(Place.Playground, Friend("pip", 0, Pose.Kick, 1.5f).Dressed(shoes: "#E5484D"), Pic("mud", 420, -260, 300)),
                Pic("👢", 170, -80, 110).Moves(170, 60, .1f, .5f)),
            ("fox", "You have a cake, and I have none. The cake is …", "yours", "It's yours. Can I have a little, little bite?", "No! It's on your plate.",
                Friend("fox", -640, Pose.Point, 1.05f).Feels(Feeling.Hungry),
                Page(Place.Playground, Table(0, Ground, 1200, 260, "#FFF3D6"), Pic("🎂", -330, 60, 420), Pic("🍽️", 330, 10, 330)),
                Pic("🍰", 122, 20, 120).Comes(.3f)),
            ("panda", "There are paws in my bed! I ask, \"… paws are these?\"", "whose", "\"Whose paws are these?\" Oh! They're my own.", "I want to ask who!",
                Friend("panda", -640, Pose.Shoulders).Feels(Feeling.Scared),
                Page(Place.Bedroom, Friend("panda", 60, Pose.SleepInBed, 1.4f), Pic("🐾", 330, -20, 230)),
                Pic("❓", 130, 110, 130).Comes(.1f)),
            ("owl", "I write the news. What do I sell in the morning?", "newspaper", "A newspaper for one dollar, and a wink for free!", "You can't read that.",
                Friend("owl", -640, Pose.Write, 1.15f),
                Page(Place.Street, Friend("owl", -200, Pose.Shout, 1.4f), Pic("☀️", 420, 300, 240), Friend("fox", 420, Pose.Run, 1.1f)),
                Pic(Daily, -70, 0, 110).Moves(130, 10, .2f, .8f)),
            ("bear", "I can't find my honey money! What is lost?", "wallet", "My wallet! It sticks to my back.", "My money isn't in there.",
                Friend("bear", -640, Pose.Think, .95f).Feels(Feeling.Worried),
                Page(Place.Playground, Pic("🍯", -250, -130, 430), Pic("🪙", 150, -230, 150), Pic("🪙", 330, -230, 150), Pic("🪙", 240, -120, 150)),
                Pic(Wallet, 230, 40, 150).Comes(.1f)),
            ("rabbit", "They sit on Grandpa's nose. What are they?", "glasses", "Glasses! Or two carrots and a lot of luck.", "That can't sit on a nose.",
                Friend("rabbit", -640, Pose.Nose, 1.1f), Page(Place.LivingRoom, Friend("grandpa", 0, Pose.Nose, 1.9f, -620)),
                Pic("round glasses", 0, 112, 130).Comes(.1f)),
            ("snail", "I have only one foot. What can help me up the hill?", "walking stick", "A walking stick! But who can hold it?",
                "That can't help my foot.",
                Friend("snail", -640, Pose.Stand, 1.5f),
                Page(Place.Mountains, Pic("🐌", -300, -190, 330), Pic("💧", -170, -20, 90)),
                Pic(Stick, -30, -30, 150).Comes(.1f)),
        ];
        string[] words = ["glasses", "whose", "wallet", "yours", "walking stick", "mine", "newspaper"];
        var part = new C6_L17_V5 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        part.problems = [.. asked.Select(a => new Question
        {
            _questionText = a.Line, _questionAudio = Spoken(a.Line, a.Who), _answer = $"{a.Word},{a.Who}", _wrongDescription = a.Wrong,
            _wrongAudio = Spoken(a.Wrong, $"{a.Who} angry"),
        })];
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        part.dragItemList = [.. words.Select(w => DragCard(w, 316, 104, longest: 9))];
        PlacesFor(part, [.. asked.Select(a => Spot(a.Who, a.Word, 195, 226, 720, 420, new(0, -160), [], a.Then))]);
        part.correctData = [.. asked.Select((a, i) => new Data
        {
            txt = [a.Reply], sound = [Spoken(a.Reply, $"{a.Who} happy")],
            obj = Later(Group("page", 0, 0, World.Width, World.Height, a.Friend,
                Framed("picture", 195, 226, [Photo(a.View, 0, 0, 700)]), part.slotItemList[i])),
        })];
        return On(Place.Playground,
            Scene(part,
            [
                .. part.correctData.Select(d => d.obj),
                Group("words", 0, 0, 0, 0, part.dragItemList.Zip(InRows(7, 4, 340, 122, 228, -178)).Select(c => Home(c.First, c.Second.X, c.Second.Y))),
            ]));
    }

    public Node V6() => new C6_L17_V6().Of(("Listen to the words!", Page(Place.Classroom, Friend("mei", 0, Pose.Ears, 1.4f))), "Put each word in its place!",
        ("whose",
            Page(Place.Classroom, Big(Whose, 0, 30, 600), Friend("mei", -640, Pose.Think)),
            "[Whose] socks are on the lamp?",
            Page(Place.LivingRoom, Pic("lamp", 0, -60, 760), Pic("🧦", -200, 130, 260), Pic("🧦", 200, 130, 260))),
        ("mine",
            Page(Place.Classroom, Friend("grandpa", 0, Pose.Carry, 1.25f, holds: Hat).Feels(Feeling.Happy), Big("❤️", 0, 400, 130)),
            "This sock is [mine]. Give it back to me!",
            Page(Place.LivingRoom, Friend("jun", -330, Pose.Pull, 1.3f), Pic("🧦", 60, -80, 330), Friend(Dog, 430, Pose.Stand, 1.3f))),
        ("yours",
            Page(Place.Classroom, Friend("grandpa", -380, Pose.Hold, 1.2f, holds: Hat), Friend("pip", 330, Pose.Cheer, 1.4f)),
            "The other one is [yours]. Take it, it smells of cheese!",
            Page(Place.LivingRoom, Friend("jun", -380, Pose.Nose, 1.4f), Pic("🧦", 160, -70, 420), Pic("🧀", 420, 180, 250))),
        ("wallet",
            Page(Place.Classroom, Big(Wallet, 0, 0, 600)),
            "There's no money in Grandpa's [wallet], only photos.",
            Page(Place.LivingRoom,
                Friend("grandpa", -420, Pose.Stand, 1.2f).Feels(Feeling.Surprised),
                Photos("👵🏻", 60, 120),
                Photos("🐱", 380, 20),
                Photos("👧🏻", 160, -220))),
        ("newspaper",
            Page(Place.Classroom, Friend("grandpa", 0, Pose.Sit, 1.2f), Newspaper("NEWS", "🐼", 0, -150, 460)),
            "We read the [newspaper] in three pieces. Thank you, dog!",
            Page(Place.LivingRoom, Piece(-450, 14), Piece(0, -10), Piece(430, 20), Friend(Dog, 700, Pose.Laugh, 1.3f))),
        ("walking stick",
            Page(Place.Classroom, Friend("grandpa", 0, Pose.Hold, 1.3f, holds: Stick)),
            "My [walking stick] knows every stone on the road.",
            Page(Place.Hills, Pic("path", 330, -100, 660), Friend("grandpa", -330, Pose.Hold, 1.25f, holds: Stick), Pic("🪨", 40, -280, 170))),
        ("glasses",
            Page(Place.Classroom, Wears(Friend("grandpa", 0, Pose.Cheer, 1.3f), "round glasses")),
            "Put on your [glasses]. That isn't a cat!",
            Page(Place.Zoo, Friend("grandpa", -420, Pose.Kneel, 1.25f), Pic("🦁", 330, -60, 620))),
        ("keys",
            Page(Place.Classroom, Big(Keys, 0, 30, 640)),
            "The [keys] are in the fridge again.",
            Page(Place.Kitchen, Fridge(240, Ground, "🥛", "🥚", Keys, "🧀"), Friend("mum", -400, Pose.Laugh, 1.15f))),
        ("hat",
            Page(Place.Classroom, Big(Hat, 0, 0, 600)),
            "A bird lives in Grandma's old [hat].",
            Page(Place.Garden, Friend("grandma", -430, Pose.Think, 1.2f).Feels(Feeling.Surprised), Pic("🐦", 300, 130, 300), Pic("👒", 300, -120, 560))));

    static Node Photos(Sprite who, float x, float y) => Panel("photo", x, y, 300, 300, Color.White, Pic(who, 0, 0, 230));

    static Node Piece(float x, float angle)
    {
        var piece = Pic("📰", x, -60, 430);
        piece.Angle = angle;
        return piece;
    }

    // Each thing has its owner's face on a tag, and flies to whoever asks for it.
    public Node V7()
    {
        (string Who, string Line, (string Name, Sprite Picture)[] Things)[] owners =
        [
            ("grandma", "Find everything that is Grandma's.", [("teapot", "🫖"), ("scarf", "🧣"), ("umbrella", "☂️")]),
            ("grandpa", "These are mine! Which ones?", [("newspaper", PictureOf("newspaper")), ("walking stick", PictureOf("walking stick")), ("glasses", Glasses)]),
            ("jun", "Whose toys are these? Jun's! Find them all.", [("football", "⚽"), ("robot", "🤖"), ("kite", "🪁")]),
            ("mei", "Now find what belongs to me.", [("violin", "🎻"), ("hairband", "hairband"), ("sandals", "sandals")]),
            ("bear", "Honey, and what else is mine?", [("honey", "🍯"), ("drum", "🥁"), ("pillow", "pillow")]),
            ("dad", "The last three things are yours, Dad!", [("wallet", PictureOf("wallet")), ("keys", Keys), ("tie", "tie")]),
        ];
        const float size = 190;
        var part = new C6_L17_V7 { rightAudio = "fx:right" };
        // The voice that doesn't speak of itself is Grandma's.
        part.problems = [.. owners.Select(o => new Question
        {
            _questionText = o.Line,
            _questionAudio = Spoken(o.Line, o.Line.Contains("mine") || o.Line.Contains(" me") ? o.Who : "grandma"),
            _answer = string.Join(',', o.Things.Select(t => t.Name)),
        })];
        var places = InRows(18, 6, 226, 222, 200, 90).ToArray();
        // After the party all is in one cupboard, and neighbours belong to different people.
        part.itemObjs = [.. owners.SelectMany((o, i) => o.Things.Select((thing, t) =>
        {
            var at = places[(i + t * 8) % 6 + 6 * t];
            Vector2 home = new(-560 - at.X, -270 + t * 150 - at.Y);
            return Group(thing.Name, at.X, at.Y, size, size,
                new Shape { Color = Color.Clear },
                Named("img",
                    Group("", 0, 0, size, size, Pic(thing.Picture, 0, 0, size), Pill("tag", 66, -66, 78, 78, Color.White, Pic(Role.Of(o.Who).Head, 0, 0, 66)))),
                Later("right", Pic(thing.Picture, 0, 0, size).Moves(home.X, home.Y, 0, .5f)),
                WrongSign(130));
        }))];
        part.pictures = [.. owners.Select((o, i) => i == 0 ? Friend(o.Who, -770, Pose.Stand) : Later(Friend(o.Who, -770, Pose.Stand)))];
        return On(Place.Bedroom,
            Scene(part,
            [
                Flat("cupboard", 200, 72, 1460, 760, "#B97B4B", 50),
                Flat("inside", 200, 72, 1400, 700, "#FFF3D6", 30),
                .. new[] { 190f, -32, -254 }.Select(y => Flat("board", 200, y, 1400, 26, "#B97B4B", 8)),
                .. part.pictures,
                .. part.itemObjs,
            ]));
    }

    public Node V8()
    {
        (string Word, Sprite Picture, string Line, string Hint, Node Needs, Node Has)[] things =
        [
            ("walking stick", PictureOf("walking stick"), "Grandpa can't stand up.", "He needs it for his third leg.",
                Friend("grandpa", 0, Pose.SitOnTheGround, .62f, -150).Feels(Feeling.Sad),
                Friend("grandpa", 0, Pose.Hold, .62f, -150, Stick)),
            ("newspaper", PictureOf("newspaper"), "Owl reads all the way, page by page.", "It's big, and it's paper.",
                Friend("owl", 0, Pose.Think, .75f, -150),
                Friend("owl", 0, Pose.Hold, .75f, -150, Daily)),
            ("wallet", PictureOf("wallet"), "Dad wants to pay for his ticket.", "His money sleeps in it.",
                Friend("dad", 0, Pose.Shoulders, .58f, -150).Feels(Feeling.Worried),
                Friend("dad", 0, Pose.Hold, .58f, -150, Wallet)),
            ("keys", Keys, "Mum can't open her front door today.", "They go \"jingle\".",
                AsOne(Friend("mum", 0, Pose.Shoulders, .6f, -150).Feels(Feeling.Worried), Pic("🔒", 80, -100, 110)),
                Friend("mum", 0, Pose.Hold, .6f, -150, Keys)),
            ("glasses", Glasses, "Grandma says hello to a postbox!", "She can't see well.",
                AsOne(Pic("📮", 90, -80, 130), Friend("grandma", -30, Pose.Wave, .6f, -150).FacingRight()),
                Wears(Friend("grandma", 0, Pose.Cheer, .62f, -150), "round glasses")),
            ("mine", PictureOf("mine"), "A duck in a raincoat jumps up. \"It's …!\"", "The duck hugs its own suitcase.",
                Pic("🦆", 0, -40, 200),
                AsOne(Pic("🧳", -60, -60, 190), Pic("🦆", 50, 10, 200))),
            ("yours", PictureOf("yours"), "\"Sorry!\" says Fox. \"Here you are, it's …\"", "He gives it back.",
                Friend("fox", 0, Pose.Hold, .66f, -150, "🧳").Feels(Feeling.Shy),
                Friend("fox", 0, Pose.Bow, .66f, -150)),
            ("whose", PictureOf("whose"), "The driver finds one more boot. What does he ask?", "He wants to know who.",
                Friend(Driver, 0, Pose.Hold, .6f, -150, "old-boot"),
                Friend(Driver, 0, Pose.Laugh, .6f, -150)),
            ("umbrella", "☂️", "Drops fall on the duck. It loves them, but Rabbit doesn't!", "Open it over your head.",
                AsOne(Pic("🌧️", 0, 190, 130), Friend("rabbit", 0, Pose.Shoulders, .7f, -150).Feels(Feeling.Sad)),
                Friend("rabbit", 0, Pose.Hold, .7f, -150, "☂️")),
            ("hat", "👒", "The sun burns on Bear's round head.", "It sits on his head.",
                AsOne(Pic("☀️", 90, 190, 120), Friend("bear", 0, Pose.Head, .6f, -150).Feels(Feeling.Tired)),
                Friend("bear", 0, Pose.Cheer, .6f, -150, wears: "👒")),
        ];
        int[] order = [3, 0, 4, 1, 2];
        return new C6_L17_V8().Of(Place.Station, Grows.Robot, order, [.. things.Select(t => (t.Word, t.Picture, Ask(t.Line, t.Word, t.Hint), t.Needs, t.Has))],
            [
                ("The bus is full, and it stops suddenly.",
                    Page(Place.Bus, Friend("grandpa", -420, Pose.Fall), Friend("mum", 60, Pose.Fall), Friend("owl", 520, Pose.Fall))),
                ("Everything flies through the air!",
                    Page(Place.Bus,
                    [
                        .. new[] { Daily, Wallet, Keys, Glasses, Stick, Hat }.Select((t, i) => Big(t, -600 + i * 240, -100, 230).Moves(-560 + i * 230,
                            i % 2 == 0 ? 330 : 160, .2f, .7f).Turns(i % 2 == 0 ? 200 : -160, .2f, 1.6f)),
                        Friend("dad", 760, Pose.Shoulders, .9f).Feels(Feeling.Surprised),
                    ])),
                ("\"Whose things are these?\" asks the driver.",
                    Page(Place.Bus,
                        Friend(Driver, -420, Pose.Hold, 1.1f, holds: Glasses),
                        Pic(Daily, 60, -230, 230),
                        Pic(Stick, 330, -230, 250),
                        Pic(Wallet, 600, -240, 200))),
            ],
            [
                ("At the station there is one suitcase left.", Page(Place.Station, Big("🧳", 0, -130, 460))),
                ("It says \"Quack\".",
                    Page(Place.Station, Big("🧳", 0, -130, 460).Turns(8, .3f, .2f).Turns(-8, .6f, .2f).Turns(0, .9f, .2f), Pic("🪶", 190, 150, 130).Comes(.8f))),
                ("Five friends look at it.",
                    Page(Place.Station,
                        Big("🧳", 0, -150, 380),
                        Friend("fox", -720),
                        Friend("rabbit", -470, Pose.Think),
                        Friend("pip", -230, Pose.Listen),
                        Friend("bear", 380, Pose.Think),
                        Friend(Driver, 720))),
            ]);
    }
}
