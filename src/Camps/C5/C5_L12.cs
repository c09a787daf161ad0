using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Uncle's wedding: everybody is beautifully dressed, but for one shoe.</summary>
public sealed class C5_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Dressed for the wedding", "👔");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Shop,
        Place.Garden,
        Place.Hills,
        Place.Party,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Theatre,
    ];

    public override string[] Hosts => ["mei", "rabbit", "pip", "owl"];

    public override Word[] Words =>
    [
        new("wedding", "wedding", "At a wedding two people say yes.", "Where is the biggest cake?"),
        new("bride", "👰🏻‍♀️", "The bride has a long white dress.", "Who is the queen of the day?"),
        new("suit", "suit", "Uncle has a new grey suit.", "What is Uncle wearing just for today?"),
        new("trousers", "👖", "The trousers are blue.", "What has two legs, but no feet?"),
        new("tie", "tie", "The tie is long and red.", "What hangs down from his neck?"),
    ];

    public override Phrase[] Phrases => [("Paint the scarf pink.", "🧣"), "Uncle has a new suit."];

    public override Phrase[] Tale => ["It is Uncle's wedding day.", "He has his suit, his tie and the ring, and two different shoes."];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("torn-shorts", () =>
        [
            Box(0, 90, 520, 260, 60, Color.Green),
            Box(-140, -60, 240, 330, 50, Color.Green),
            Box(140, -60, 240, 330, 50, Color.Green),
            Box(0, 190, 520, 60, 24, Color.Green.Darker(.25f)),
            Oval(0, 70, 130, 130, Color.Green.Darker(.5f)),
        ]);
        Sprite.Paint("dotted shorts", () =>
        [
            Box(0, 90, 520, 260, 60, Color.White, "#E6EDF8"),
            Box(-140, -60, 240, 330, 50, Color.White, "#E6EDF8"),
            Box(140, -60, 240, 330, 50, Color.White, "#E6EDF8"),
            Box(0, 190, 520, 60, 24, "#FF8FB8"),
            .. InRows(12, 4, 125, 95, 0, 0).Where(at => at.X is < -100 or > 100 || at.Y > -50).Select(at => Oval(at.X, at.Y, 62, 62, Color.Red)),
        ]);
    }

    static readonly Color white = "#F4F7FB", skin = "#F7C8A8", grey = "#8C93A8", brown = "#8A5A3C", trainer = "#A99BE0";

    const string Bride = "👰🏻‍♀️";

    static Node TheBride(float x, Pose pose = Pose.Stand, float size = 1) => Friend(Bride,
        x, pose, size, holds: pose == Pose.Stand ? "💐" : null).Dressed(white, white, shoes: Color.Red, otherShoe: Color.Green);

    // Uncle in his suit. One shoe is brown, and the other one is for sports.
    static Node InSuit(float x,
        Pose pose = Pose.Stand, Sprite? holds = null,
        float size = 1) => Uncle.Stands(x, pose, size, holds).Dressed(grey, grey.Darker(.12f), "lapels and tie", brown, trainer);

    /// <summary>Who comes in what. In "pale" it has lost its colour.</summary>
    static Node Guest(string who, string colour, float x = 0, float size = 1, float y = Ground)
    {
        Color paint = colour switch { "blue" => Color.Blue, "yellow" => Color.Yellow, "green" => "#4DB864", _ => "#EEF2F7" };
        return who switch
        {
            "grandma" => Friend(who, x, size: size, y: y).Dressed(front: $"worn scarf {colour}"),
            "fox" => Friend(who, x, size: size, y: y).Dressed(paint, paint.Darker(.1f), "lapels"),
            "mei" => Friend(who, x, size: size, y: y).Dressed(paint, front: "pearls"),
            "bear" => Friend(who, x, size: size, y: y).Dressed(trousers: paint),
            "panda" => Friend(who, x, size: size, y: y).Dressed(white, "#3A3D4D", $"worn tie {colour}"),
            _ => Friend(who, x, holds: $"gloves {colour}", size: size, y: y),
        };
    }

    static readonly (string Who, string Thing, string Colour)[] guests =
        [
            ("grandma", "scarf", "pink"),
            ("fox", "suit", "blue"),
            ("panda", "tie", "red"),
            ("mei", "dress", "yellow"),
            ("bear", "trousers", "green"),
            ("grandpa", "gloves", "brown"),
        ];

    public Node V1()
    {
        Node Dressing(Color shirt, Color trousers, Sprite? front, Color shoes) => Uncle.Stands(260, Pose.Cheer).Dressed(shirt, trousers, front, shoes);
        return Story(
            ([(Uncle.Name, "It's my wedding day! Where is my suit?"), ("mei", "Here it is, Uncle!")],
                Page(Place.Bedroom,
                    Uncle.Stands(700, Pose.Think).Dressed(white, white, shoes: skin).Feels(Feeling.Worried).Walks(160, .2f),
                    Friend("mei", -1150, holds: "suit", size: 1.1f).Walks(-420, 2))),
            ([("mei", "First the trousers, and then the jacket."), (Uncle.Name, "And now the tie! How do I look?")],
                Page(Place.Bedroom,
                    Friend("mei", -420, Pose.Clap, 1.1f),
                    Dressing(white, white, null, skin).Leaves(1),
                    Dressing(white, grey, null, skin).Appears(1).Leaves(2.3f),
                    Dressing(grey, grey, "lapels", brown).Appears(2.3f).Leaves(4.2f),
                    InSuit(260, Pose.Cheer).Appears(4.2f),
                    Big("✨", 560, 250, 190).Comes(4.4f))),
            ([("fox", "We are all dressed for the wedding. And you, Panda?"), ("panda", "I'm black and white. I'm always dressed!")],
                Page(Place.Garden,
                    Guest("grandma", "pink", -1500).Walks(-760),
                    Guest("bear", "green", -1200).Walks(-400),
                    Guest("fox", "blue", -800).Walks(-20),
                    Friend("panda", 1200, Pose.Cheer).Dressed(white, "#3A3D4D").Feels(Feeling.Proud).Walks(480, .8f))),
            ([(Bride, "Hello, my dear! Do you have the ring?"), (Uncle.Name, "Yes! I have my suit, my tie and the ring.")],
                Page(Place.Party,
                    InSuit(-300).Gets("💍", 3),
                    TheBride(1200).Walks(300),
                    Friend("mei", -780, Pose.Clap, .9f).Dressed(Color.Yellow, front: "pearls"))),
            ([(Bride, "And what about your shoes?"), (Uncle.Name, "My shoes? Oh no! They are different!")],
                Page(Place.Party,
                    InSuit(-300, Pose.Think, size: 1.1f).Does(Pose.SitOnTheGround, 2.2f).Feels(Feeling.Surprised, 2.2f).Looks(4, 8, 2.4f),
                    TheBride(400, Pose.Point))),
            ([(Bride, "Look! My shoes are different, too."), (Uncle.Name, "Then let's dance!")],
                Page(Place.Party,
                    InSuit(-300).Does(Pose.Dance, 2.6f),
                    TheBride(300, Pose.Cheer).Does(Pose.Dance, 2.6f),
                    Big("❤️", 0, 330, 170).Comes(2.6f),
                    Group("paper", 0, 0, 0, 0, new Confetti()))))
            .Speaks(Uncle.Name, with: "dad")
            .Speaks(Bride, with: "mum");
    }

    public Node V2() => TellAndAsk(Words, Telling.Book);

    public Node V3()
    {
        string[] paints = [.. guests.Select(g => g.Colour).Order()];
        var part = new C5_L12_V3
        {
            wrongSignTrans = WrongSign(170),
            brushTrans = Brush(paints),
        }.Then("The rain took all the colours! Take the brush. Let's paint!");
        part.colorPaletteTrans = Group("pots", 0, 0, World.Width, World.Height, Pots(paints).Select((pot, i) => pot.Calls(part.ClickColor, i)));
        part.quizItemsList = [.. guests.Zip(SideBySide(guests.Length, 300), (g, x) => Group($"{g.Who}'s {g.Thing}", x, 95, 280, 560,
            new Shape { Color = Color.Clear }, Guest(g.Who, "pale", 0, .8f, -265), Later("right",
                AsOne(Guest(g.Who, g.Colour, 0, .8f, -265)))))];
        foreach (var (i, place) in part.quizItemsList.Index()) place.Calls(part.ClickItem, i);
        (string Who, string Line, Node Page)[] pages =
        [
            .. guests.Select(g => ("pip",
                $"{char.ToUpperInvariant(g.Who[0])}{g.Who[1..]} has {(g.Thing is "trousers" or "gloves" ? "" : "a ")}{g.Colour} {g.Thing}.",
                Page(Place.Garden, Friend("pip", -560, Pose.Point), Guest(g.Who, g.Colour, 1200, 1.15f).Walks(260)))),
            ("pip", "Oh no! Now it's raining!",
                Page(
                    new Backdrop(Place.Garden, Mood.Rain),
                    Friend("pip", -560, holds: "☂️"),
                    Guest("grandma", "pale", -160, .95f),
                    Guest("fox", "pale", 230, .95f),
                    Guest("mei", "pale", 620, .95f))),
        ];
        return LookFirst.InHalves(part, Place.Garden, pages, [.. new[] { 0, 5, 2, 4, 1, 3 }.Select(i => Ask(
            $"Paint the {guests[i].Thing} {guests[i].Colour}.",
            $"{Array.IndexOf(paints, guests[i].Colour)},{i}"))],
            [
                Group("carpet", 0, -185, 1880, 90, new Shape { Color = "#F2647A", Bottom = "#C9435C", Radius = 40, Touchable = false }),
                .. part.quizItemsList,
                part.colorPaletteTrans,
                part.wrongSignTrans!,
                part.brushTrans!,
            ]);
    }

    public Node V4()
    {
        var talk = Dialogue(
            ("mouse surprised left", "Bear, do you have new trousers?", "mouse at 260, bear at -240 wears shorts"),
            ("bear proud", "Yes! They are for the wedding."),
            ("mouse dances", "Can you dance in them?"),
            ("bear worried", "No. I can't dance, and I can't sit."),
            ("mouse thinks at -620", "They are very small. What is this hole for?"),
            ("bear surprised left", "I don't know. For my little tail?"),
            ("mouse laughs holds torn-shorts",
                "No, for mine! They are my trousers!", "bear scared without shorts, dotted shorts at -240 -185 size .62"));
        // They end above his knees.
        talk["bear"].Dressed(trousers: "#7A5444");
        return talk;
    }

    // One word, and they are dressed for the wedding.
    public Node V5()
    {
        const float floor = -200;
        static float X(int i) => -760 + i * 380;
        Node Dresses(int i, Node waits, Sprite dream, params Node[] has) => Wanted.For(Words[i].Text, X(i), 90, 350, 640,
            AsOne(waits, Pic("💭", X(i) + 70, 345, 230), Pic(dream, X(i) + 75, 362, 120)), has);
        return Wanted.Words(Place.Party, [],
            [
                Dresses(0, Friend("mei", X(0), Pose.Stand, .85f, floor).Dressed(Color.Yellow, front: "pearls").Feels(Feeling.Bored), "wedding",
                    Friend("mei", X(0), Pose.Dance, .85f, floor).Dressed(Color.Yellow, front: "pearls").Feels(Feeling.Happy),
                    Pic("wedding", X(0) + 60, 330, 210)),
                Dresses(1, InSuit(X(1), size: .76f).At(X(1), floor).Feels(Feeling.Worried), Bride,
                    InSuit(X(1) - 80, size: .62f).At(X(1) - 80, floor).Feels(Feeling.Happy),
                    TheBride(X(1) + 85, size: .62f).At(X(1) + 85, floor),
                    Pic("❤️", X(1), 300, 130).Comes(.3f)),
                Dresses(2, Friend("fox", X(2), Pose.Stand, .78f, floor).Feels(Feeling.Shy), "suit",
                    Guest("fox", "blue", X(2), .78f, floor).Feels(Feeling.Proud)),
                Dresses(3, Friend("bear", X(3), Pose.Stand, .72f, floor).Dressed(trousers: "#7A5444").Feels(Feeling.Shy), "👖",
                    Guest("bear", "blue", X(3), .72f, floor).Feels(Feeling.Happy).Does(Pose.Dance, .3f)),
                Dresses(4, Friend("panda", X(4), Pose.Stand, .74f, floor).Dressed(white, "#3A3D4D").Feels(Feeling.Worried), "tie",
                    Guest("panda", "red", X(4), .74f, floor).Feels(Feeling.Proud)),
            ],
            ("trousers", "Bear can't dance without them.", "Two legs go in. Hop, hop!"),
            ("tie", "Panda wants something long and red.", "Not so tight, please!"),
            ("suit", "Fox wants to look like a king.", "King Fox has a blue suit."),
            ("bride", "Uncle is alone. Who is missing?", "Here she is, in her white dress!"),
            ("wedding", "Everybody is dressed. What begins now?", "Let's dance and eat cake!"));
    }

    public Node V6() => ChooseTheWord(Words.Retold(
        ("", "Everybody dances, and there is a big cake."),
        ("", "She says: Yes, I do!"),
        ("", "Uncle hangs it up very carefully."),
        ("", "They have two legs, but they can't walk."),
        ("", "It goes round his neck, but it isn't warm.")));

    public Node V7()
    {
        const float x = 120, y = 15;
        (Sprite Thing, string Who, string Line, int Place)[] things =
        [
            ("👕", "mei", "Good morning, Uncle! Let's begin with your T-shirt.", 0),
            ("👖", "mei", "Put on your blue trousers.", 1),
            ("👞", "mei", "Here is a brown shoe.", 2),
            ("suit", "dad", "Stop! It's my wedding! Where is my new suit?", 0),
            ("👟", "mei", "Now you need the other shoe. Where is it?", 3),
            ("💐", "dad", "And the flowers! They are for the bride.", 4),
            ("🎩", "mei", "Look in the mirror, Uncle! You need a hat.", 5),
            ("round glasses", "mei", "Can you see me? Put on your glasses!", 5),
            ("🖊️", "mei", "Today you must write your name. Take a pen!", 6),
            ("🌹", "mei", "A red rose looks good on a suit.", 6),
            ("🐭", "mei", "Mouse wants to come, too. Put her in your pocket.", 6),
            ("💍", "mei", "Mouse can carry the ring. Give it to her!", 6),
            ("tie", "mei", "Now you are ready. No, wait! Where is your tie?", 7),
        ];
        const int mirror = 6;
        var part = new C5_L12_V7 { intersectionNo = mirror, wrongSign = WrongSign(150) };
        part.problems = [.. things.Select((t, i) => t.Who.Asks(t.Line, $"{i},{t.Place}"))];

        // Whatever he puts on, he stands there in all that he wears by then.
        static Node Wearing(Color shirt, Color trousers, Color shoe, Color other, Sprite? front = null, Sprite? holds = null) =>
            Uncle.Stands(0, Pose.Hold, .97f, holds).At(0, Ground - y).Dressed(shirt, trousers, front, shoe, other);
        Node Place(int number, Node? right = null) => Group($"place {number}",
            x, y, 560, 760, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number },
            right is null ? null : Later("right", AsOne(right)));
        Color shirt = "#8FDB4E", jeans = "#2F7FD6";
        Node suit = Place(6);
        part.slotItemsList =
        [
            Place(0, Wearing(shirt, white, skin, skin)), Place(1, Wearing(shirt, jeans, skin, skin)), Place(2, Wearing(shirt, jeans, brown, skin)),
            Place(3, Wearing(grey, grey, brown, trainer, "lapels")),
            Place(4, Wearing(grey, grey, brown, trainer, "lapels", "💐")),
            Place(5),
            suit,
            Place(7),
        ];
        part.suitObj = Later(Group("suit", x, y, 0, 0, Wearing(grey, grey, brown, skin, "lapels")));
        part.suitObjForSecondPanel = suit;
        Node Tray(params int[] numbers) => part.Tray([.. numbers.Select(i => (i, things[i].Thing))]);
        part.firstPanel = Group("his room", 0, 0, 0, 0,
        [
            Group("uncle", x, y, 0, 0, Wearing(white, white, skin, skin)),
            .. part.slotItemsList[..3],
            part.suitObj,
            .. part.slotItemsList[3..5],
            Tray(3, 1, 4, 0, 5, 2),
        ]);

        // In the mirror everything has its place on his portrait.
        const float size = 700;
        Node On(Sprite thing, float left, float top, float wide) => Later(Group(thing.Name,
            x, y, 0, 0,
            Pic(thing, (left - 256) * size / 512, (256 - top) * size / 512, wide * size / 512, new Springy())));
        part.slotItemsListForSecondPanel =
        [
            On("🎩", 256, 82, 184),
            On("round glasses", 256, 252, 184),
            On("🖊️", 128, 446, 92),
            On("🌹", 178, 424, 96),
            On("mouse in a pocket", 358, 450, 118),
            On("💍", 358, 382, 60),
            On("tie", 256, 446, 128),
        ];
        part.secondPanel = Later(Group("the mirror", 0, 0, 0, 0,
        [
            Group("frame",
                x, y, size + 90, size + 70,
                new Shape { Color = "#FFD76A", Bottom = "#E0A030", Radius = 90, Shadow = 14, Touchable = false }),
            Group("glass",
                x, y, size + 30, size + 10, new Shape { Color = "#DDF3FF", Bottom = "#B5DDF5", Radius = 66, Touchable = false },
                new Mask { Radius = 66 },
                Pic("uncle in the mirror", 0, -5, size)),
            part.slotItemsList[7], suit, part.slotItemsList[5], .. part.slotItemsListForSecondPanel, Tray(9, 6, 12, 8, 7, 11, 10),
        ]));
        return Lesson12(part,
            Friend("mei", 725, Pose.Cheer).Dressed(Color.Yellow, front: "pearls"),
            part.firstPanel, part.secondPanel, part.wrongSign);

        static Node Lesson12(C5_L12_V7 part, params IEnumerable<Node> with) => Kit.On(
            Kestova.Engine.Place.Bedroom,
            Scene(part, [.. with, new DragDropPart { needStayFirstPosAfterRightDrop = true }])).Speaks(Uncle.Name, with: "dad");
    }

    // Whoever is called begins to dance.
    public Node V8()
    {
        static Node Dances(string name, float x, float y, Func<Node> who, params Node[] more) =>
            Playing(name, x, y + 165, 230, 350, who(), [who().Does(Pose.Dance, .05f), .. more]);
        static Node Comes(int i, float x, float y, params Node[] more) => Dances(guests[i].Who,
            x, y,
            () => Guest(guests[i].Who, guests[i].Colour, x, .6f, y),
            more);
        Node[] people =
        [
            Comes(0, -160, -90, Pic("🎵", -270, 250, 90).Comes(.3f)),
            Dances("bride", 150, -90,
                () => TheBride(150, size: .6f).At(150, -90),
                Pic("💐", 150, 70, 120).Moves(150, 420, .1f, .5f).Moves(310, -60, .6f, .6f)),
            Dances("uncle", 460, -90, () => InSuit(460, size: .6f).At(460, -90), Pic("💍", 590, 290, 110).Comes(.2f)),
            Comes(5, 770, -90, Pic("🎶", 660, 280, 90).Comes(.3f)),
            Comes(4, -310, -330, Pic("🎵", -200, 40, 90).Comes(.3f)),
            Comes(1, 0, -330, Pic("👑", 0, 30, 100).Comes(.3f)),
            Comes(2, 310, -330, Pic("🎵", 410, 40, 90).Comes(.3f)),
            Comes(3, 620, -330, Pic("🌞", 740, -30, 120).Comes(.3f)),
        ];
        var part = new C5_L12_V8();
        return WithCounter(
            LookFirst.ThenTap(part, Place.Party, [], [Oval(230, -260, 1500, 380, "#F7B8C6", "#E58FA6"), Host()], people,
                Ask("Here comes the bride! Where is she?", "bride"),
                Ask("Green trousers, come and dance!", "bear"),
                Ask("Her scarf is pink and warm.", "grandma"),
                Ask("Blue suit, orange tail! Who is it?", "fox"),
                Ask("Uncle has a new suit. Where is he?", "uncle"),
                Ask("Her dress is yellow, like the sun.", "mei"),
                Ask("His brown gloves are too warm for today.", "grandpa"),
                Ask("Black, white and one red tie!", "panda"),
                Ask("Catch! Who is throwing the flowers?", "bride"),
                Ask("Who has the ring, and two different shoes?", "uncle")),
            part, Grows.Cake)
            .Ends("owl", "Look at this wedding cake!");
    }
}
