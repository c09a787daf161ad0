using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 11: tools and machines, why and because, what comes first, and what happens if.</summary>
public sealed class C11_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 11 test", "🏆");

    public override Place[] Places => [Place.Laboratory];

    public override string[] Hosts => ["owl", "pip"];

    const string Fruit = "C11_L07/cocoa fruit", Beans = "C11_L07/heap of beans";

    public Node V0() => Test(
        Tools(),
        WhyBecause(),
        WhatComesFirst(),
        WhatIf(),
        GoodAdvice(),
        WhichBin(),
        On(Place.Bathroom, WithIntro(TestType(
        [
            new("heart", "❤️", "", "It says boom, boom."),
            new("brain", "🧠", "", "You think with it."),
            new("blood", "🩸", "", "It's red, and it runs round your body."),
            new("tongue", "👅", "", "You show it to the doctor: aah!"),
            new("skin", "skin", "", "It fits you perfectly and keeps the rain out."),
        ]), "What is inside you, and around you? Write the word.")),
        On(Place.Classroom, WithIntro(TestYesNo(
            ("🏀", "If you drop a rubber ball, it bounces.", true, "It does. Try it!"),
            ("🧊", "If you heat ice, it gets harder.", false, "No, it melts."),
            ("🎨", "If you mix blue and yellow, you get green.", true, "You do. Take a brush!"),
            ("⛄", "If it gets warm, the snowman grows.", false, "No, he gets smaller."),
            ("switch", "If you press the switch, the light comes on.", true, "Yes, it does. Click!")), "Is it true? Yes or no?")),
        Electricity(),
        TestTap(Place.Hills, Staging.Balloons, "Here is the weather forecast. Tap what you hear!",
            [
                ("storm", "⛈️"),
                ("breeze", "🍃"),
                ("hail", "hail"),
                ("fog", "🌫️"),
                ("rainbow", "🌈"),
                ("snow", "❄️"),
            ],
            ("Balls of ice are going to fall. Put on your helmet!", "hail"),
            ("A light wind will play with the leaves.", "breeze"),
            ("You won't see the end of your street.", "fog"),
            ("There'll be thunder and lightning. Go inside!", "storm"),
            ("Rain and sun will meet at four o'clock. Look up!", "rainbow")));

    static Node Tools()
    {
        (string Name, Sprite Picture)[] tools =
        [
            ("microscope", "🔬"),
            ("telescope", "🔭"),
            ("pulley", "pulley"),
            ("ramp", "ramp"),
            ("light bulb", "💡"),
            ("stopwatch", "⏱️"),
        ];
        (string Line, string Answer, string Then, Sprite Seen)[] asked =
        [
            ("Pip's feather looks like a forest in it.", "microscope", "And in the forest lives a mite.", "🪶"),
            ("We need it because the stars are far away.", "telescope", "Good evening, Saturn!", "🪐"),
            ("Pull down here, and the piano goes up there.", "pulley", "Owl can play again.", "🎹"),
            ("It makes it easier to get onto the lorry.", "ramp", "Snail gives lessons on it.", "🐌"),
            ("Who was faster, Rabbit or Fox?", "stopwatch", "Rabbit, by one ear.", "🐰"),
        ];
        var part = new C11_L25_V1
        {
            _Answers = [.. asked.Select(a => a.Answer)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
            isRelated = true,
        };
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select(a => Later(Group("question", 0, 0, 0, 0,
            Later("answer", Panel("", 195, -215, 250, 250, Color.White, new PopUp(), Pic(a.Seen, 0, 0, 210)))))));
        return On(Place.Laboratory, WithIntro(Asked(part, [.. asked.Select(a => a.Line)],
        [
            Host(),
            .. tools.Zip(InRows(6, 3, 400, 255, 195, 175), (tool, at) =>
            {
                var card = CardNode(tool.Name, 360, 235, at.X, at.Y);
                card["face"].ShowFace(tool.Picture, "");
                return card.Calls(part.OnCardClick);
            }),
            part._relatedParent,
        ]), "Tools and machines! Which one is it?"));
    }

    /// <summary>Another friend than the test's own asks these questions.</summary>
    static Node LedBy(string host, Node group)
    {
        var part = group.Get<TestPart>()!;
        (part.clipList, part.IntroClipList) = (Spoken(part.contentList, host), Spoken(part.IntroContentList, host));
        return group;
    }

    /// <summary>After the answer it happens, and fills the stage.</summary>
    static Node Alive(Place place, params Node[] happens) => Later(Group("then", 0, 0, World.Width, World.Height, [new Backdrop(place), .. happens]));

    static Node WhyBecause()
    {
        (string Line, Sprite About, string Why, string Because, string Then, Node Scene)[] asked =
        [
            ("A cat lies on Grandma's knees and sings.", "🐱", "Why do cats purr?", "Because they feel safe.", "Come here, little cat!",
                // It isn't so little.
                Alive(Place.LivingRoom,
                    Friend("grandma", -430, Pose.Wave, 1.2f).Feels(Feeling.Surprised, 1),
                    Pic("🐅", 1400, -20, 720).Moves(300, -20, .2f, .9f),
                    Pic("❤️", 60, 330, 190).Comes(1.3f))),
            ("The wolf finds a ball of spikes.", "🦔", "Why do hedgehogs roll up?", "Because an enemy is near.", "The wolf goes home.",
                Alive(Place.Forest,
                    Pic("🦔", 420, -220, 360).Turns(-360, .1f, .8f),
                    Friend("🐺", -150, Pose.Nose, 1.1f).Feels(Feeling.Cries).Does(Pose.Run, 1.1f).Walks(-1400, 1.1f))),
            ("Fox has touched ten doors, and now he's hungry.", "🧼", "Why do we wash our hands?",
                "Because germs are on them.", "Goodbye, little suitcase!",
                Alive(Place.Bathroom,
                    Friend("fox", -430, Pose.Wave, 1.2f),
                    Group("germ", 150, -60, 0, 0, Pic("🦠", 0, 0, 380), Pic("🧳", 260, -90, 230)).Moves(1500, 300, .7f, 1.3f),
                    Pic("🫧", 60, 260, 260).Moves(260, 700, .4f, 1.6f))),
            ("Fox wanted to turn off everything.", "🍦", "Why must the fridge stay on?", "Because the ice cream melts.", "No more pink rivers.",
                Alive(Place.Kitchen,
                    Friend("fox", 0, Pose.Stand, 1.05f).Feels(Feeling.Surprised, .8f).Feels(Feeling.Yummy, 1.5f),
                    Pic("🍦", 0, 760, 330).Turns(180, 0, .1f).Moves(0, 210, .2f, .6f))),
            ("It's spring, and the meadow hums.", "🐝", "Why do bees fly to flowers?", "Because they need nectar.", "One drop, and on they go.",
                Alive(Place.Meadow,
                    Friend("bear", 0, Pose.Stand, 1.05f, wears: "🌼").Feels(Feeling.Surprised, .8f).Feels(Feeling.Laughs, 1.6f),
                    Pic("🐝", -1200, 300, 270).Moves(0, 330, .1f, .8f).Moves(1300, 350, 1.5f, .9f))),
        ];
        int[] mixed = [3, 0, 4, 2, 1];
        const float left = -325, right = 505, width = 810;
        var part = new C11_L25_V10
        {
            // The answers follow the questions in another order.
            m_Answer = [.. asked.Select((_, i) => $"{i},{asked.Length + Array.IndexOf(mixed, i)}")],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = [Spoken(asked[0].Then, "grandma"), .. Spoken(asked.Skip(1).Select(a => a.Then), "pip")],
            _firstInput = [.. asked.Select(a => Waiting(left, a.Why))],
            _secondInput = [.. asked.Select(a => Waiting(right, a.Because))],
            isRelated = true,
        };
        part.CardList =
        [
            .. asked.Select((a, i) => Sentence(a.Why, left, i, "#FFF3D6", a.About)),
            .. mixed.Select((at, i) => Sentence(asked[at].Because, right, i, "#E4F4FF")),
        ];
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        part._relatedParent = Group("questions", 0, 0, 0, 0,
            asked.Select((_, i) => Later(Group("question", 0, 0, 0, 0, part._firstInput[i], part._secondInput[i], asked[i].Scene))));
        return On(Place.Library, LedBy("pip", WithIntro(Asked(part, [.. asked.Select(a => a.Line)],
        [
            // Small, so that the sentences are large.
            Friend("pip", -845, Pose.Point, .52f),
            .. part.CardList,
            part._relatedParent,
        ]),
            "First find the question, and then its answer!")));

        static Node Sentence(string text, float x, int row, Color colour, Sprite? about = null) => Panel(text, x, 345 - row * 106, width, 94, colour,
            about is null ? null : Pic(about, -width / 2 + 58, 0, 84),
            Text(text, 54, about is null ? 0 : 46, 0, width - (about is null ? 40 : 130), weight: 800),
            WrongSign(90));

        static Node Waiting(float x, string text) => Group("place", x, -240, width, 110,
            Flat("empty", 0, 0, width, 110, Color.White.Fade(.6f), 40),
            Later("rect",
                Group("", 0, 0,
                    width + 14, 124,
                    new Shape { Color = Color.Clear, Radius = 46, Border = 12, BorderColor = Color.Yellow, Touchable = false })),
            Later("right", Panel("", 0, 0, width, 110, Color.White, new PopUp(), Text(text, 56, 0, 0, width - 40, weight: 800))));
    }

    /// <summary>Each question has its own cards in a row, and a row of places above them.</summary>
    static Node Ordered(PlacesInOrder part, Place place, string host, string intro,
        params IReadOnlyList<(string Line, string Then, (string Name, Node Face)[] Cards, Node Scene)> asked)
    {
        var count = asked[0].Cards.Length;
        var step = 1380f / count;
        var size = new Vector2(step - 30, Math.Min(step - 30, 250));
        // The first one never lies first.
        int[] mixed = count == 4 ? [2, 0, 3, 1] : [3, 1, 4, 0, 2];
        part.m_Answer = [.. asked.Select(a => string.Join(',', a.Cards.Select(c => c.Name)))];
        part.contentList2 = [.. asked.Select(a => a.Then)];
        part.clipList2 = Spoken(part.contentList2, host);
        part.isRelated = true;
        Node[][] places = [.. asked.Select(a => a.Cards.Zip(SideBySide(count, step)).Select((c, i) => Group($"place {i + 1}",
            195 + c.Second, 220, size.X, size.Y,
            Flat("empty", 0, 0, size.X, size.Y, Color.White.Fade(.6f), 40),
            Text($"{i + 1}", 90, 0, 0, size.X, color: Color.SoftInk.Fade(.6f), weight: 800),
            Later("right", Panel("", 0, 0, size.X, size.Y, Color.White, new PopUp(), c.First.Face.Copy())))).ToArray())];
        Node[] At(int i) => i < count ? [.. places.Select(p => p[i])] : [];
        (part._Input1, part._Input2, part._Input3, part._Input4, part._Input5) = (At(0), At(1), At(2), At(3), At(4));
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select((a, q) => Later(Group("question", 0, 0, 0, 0,
        [
            .. places[q],
            .. mixed.Zip(SideBySide(count, step), (i, x) => Panel(a.Cards[i].Name, 195 + x, -95, size.X, size.Y, "#FFF3D6",
                RightMark(size.X, size.Y), a.Cards[i].Face, WrongSign(130)).Calls(part.OnCardClick)),
        ]))));
        part.CardList = [.. part._relatedParent.Children.SelectMany(question => question.Children.Skip(count))];
        foreach (var (question, a) in part._relatedParent.Children.Zip(asked)) question.Add(a.Scene);
        return On(place, LedBy(host, WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Friend(host, -730, Pose.Point), part._relatedParent), intro)));
    }

    static Node WhatComesFirst()
    {
        static (string, Node)[] Row(params (string Name, Sprite Picture)[] cards) => [.. cards.Select(c => (c.Name, Pic(c.Picture, 0, 0, 205)))];
        return Ordered(new C11_L25_V11_4(), Place.Kitchen, "panda", "What comes first? Tap four pictures in order!",
            ("From the bean to the chocolate!", "And now one piece for you.",
                Row(("fruit", Fruit), ("dry beans", Beans), ("mill", "hand-mill"), ("chocolate bar", "🍫")),
                // Mouse takes the rest.
                Alive(Place.Kitchen,
                    Friend("fox", -420, Pose.Hold, 1.2f, holds: "🟫").Feels(Feeling.Surprised, .9f),
                    Group("thief", 200, 0, 0, 0, Friend("mouse", 0, Pose.Carry, 1.1f, holds: "🍫").FacingRight()).Moves(1500, 0, .8f, 1.5f))),
            ("How do hands get clean?", "Dinner is ready!", Row(("tap", "tap"), ("soap", "🧼"), ("rinse", "washbasin"), ("towel", "towel")),
                Alive(Place.Kitchen,
                    Friend("panda", -560, Pose.Hold, 1.2f, holds: "🍝"),
                    Friend("bear", 700, Pose.Run, 1.1f).Walks(20).Does(Pose.Cheer, 1.4f),
                    Friend("rabbit", 1050, Pose.Run).Walks(360).Does(Pose.Cheer, 1.5f),
                    Friend("mouse", 1380, Pose.Run).Walks(680).Does(Pose.Cheer, 1.6f))),
            ("Where does the snowman go?", "Did you miss me?", Row(("snowman", "⛄"), ("puddle", "puddle"), ("cloud", "☁️"), ("snowflake", "❄️")),
                Alive(Place.Snow,
                    Friend("rabbit", -450, Pose.Stand, 1.2f).Feels(Feeling.Surprised, .7f).Does(Pose.Cheer, 1.3f),
                    Pic("⛄", 250, 900, 640).Moves(250, -90, .2f, .7f))),
            ("Build the kitchen volcano!", "Three spoonfuls, Fox!",
                Row(("bottle", "bottle"), ("baking soda", "baking-soda"), ("vinegar", "vinegar"), ("foam", "foaming-glass")),
                Alive(Place.Kitchen,
                    Friend("fox", -330, Pose.Stand, 1.2f).Feels(Feeling.Surprised, .5f),
                    Pic("foaming-glass", 330, -70, 480).Grows(1.4f, .2f, 1),
                    Pic("☁️", 330, 200, 380).Comes(.4f).Moves(-330, 330, .6f, .7f))),
            ("How is honey made?", "Bear has his spoon ready.", Row(("flower", "🌼"), ("bee", "🐝"), ("beehive", "beehive"), ("jar", "🍯")),
                Alive(Place.Garden,
                    Friend("bear", -480, Pose.Cheer, 1.2f).Feels(Feeling.Hungry),
                    Pic("🍯", 560, -190, 330),
                    // His spoon is as tall as he is.
                    Pic("🥄", 160, 900, 760).Moves(160, 0, .2f, .7f))));
    }

    static Node WhatIf()
    {
        // A name can't have a comma.
        static (string, Node)[] Words(string sentence) =>
            [.. sentence.Split(' ').Select(word => (word.Trim(',', '.'), Text(word, 62, 0, 0, 230, weight: 800)))];
        return Ordered(new C11_L25_V11_5(), Place.Meadow, "rabbit", "What happens if …? Tap five words in order!",
            ("The sun shines on the lake.", "And the duck can swim again.", Words("If ice melts, it's water."),
                Alive(Place.River,
                    Friend("mouse", -560, Pose.Clap, 1),
                    Pic("🛟", 1250, -130, 380).Moves(200, -130, .1f, 1.2f),
                    Pic("🦆", 1250, -20, 380).Moves(200, -20, .1f, 1.2f))),
            ("Mouse runs with a basket. Careful!", "Omelette, anybody?", Words("Eggs break if they fall."),
                Alive(Place.Farm,
                    Friend("mouse", -480, Pose.Run, 1.1f).Does(Pose.Fall, .3f),
                    Friend("fox", 380, Pose.Stand, 1.2f).Feels(Feeling.Surprised, 1),
                    Pic("🥚", -380, 0, 190).Moves(380, 330, .4f, .6f).Leaves(1),
                    Pic("🍳", 380, 300, 330).Comes(1))),
            ("The mountain is high, and his coat is warm.", "Here's a towel.", Words("If Bear climbs, he sweats."),
                Alive(Place.Mountains,
                    Friend("bear", 0, Pose.Stand, 1.05f).Feels(Feeling.Tired),
                    Pic("💦", 240, 170, 210).Leaves(1),
                    // It lands on his head.
                    Pic("towel", -1200, 400, 350).Moves(0, 150, .3f, .7f))),
            ("Boom! The sky is dark.", "The frogs make room.", Words("If it thunders, go inside."),
                Alive(Place.Cave,
                    Friend("fox", 0, Pose.Stand, 1.2f).Feels(Feeling.Shy).Comes(.8f),
                    Pic("🐸", -170, -190, 400).Moves(-520, -190, .3f, .5f),
                    Pic("🐸", 170, -190, 400).Moves(520, -190, .3f, .5f))),
            ("Achoo! Where is everybody's hat?", "Bear holds his with both hands.", Words("If Mouse sneezes, hats fly."),
                Alive(Place.Meadow,
                    Friend("mouse", -620, Pose.Stand, 1.1f).Feels(Feeling.Sneezes),
                    Friend("fox", -130, Pose.Head, 1.1f),
                    Friend("rabbit", 260, Pose.Head, 1.1f),
                    Friend("bear", 680, Pose.Head, 1.1f, wears: "🎩"),
                    Pic("👒", -130, 260, 260).Moves(900, 760, .6f, 1.1f),
                    Pic("🧢", 260, 260, 240).Moves(1300, 600, .8f, 1))));
    }

    static Node GoodAdvice()
    {
        (string Line, Sprite About, string[] Advice)[] asked =
        [
            ("I've got hiccups.",
                Doing("bear", Pose.Mouth),
                ["You should drink some water.", "You should eat ten lemons.", "You should shout at Fox."]),
            ("The television talks to an empty sofa.", "📺", ["You should turn it off.", "You should make it louder.", "You should phone it."]),
            ("A stranger asks where I live.", "📱", ["You should tell your parents.", "You should send him a photo.", "You should invite him."]),
            ("My nose is red, and the sun is hot.", "☀️", ["You should wear a hat.", "You should sleep in the sun.", "You should wear gloves."]),
            ("I stepped on Mouse's tail.", Doing("mouse", Pose.Cry), ["You should apologise.", "You should do it again.", "You should sing."]),
        ];
        var part = new TestOneTapPart2 { _Answers = [.. asked.Select(a => a.Advice[0])], isRelated = true };
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select((a, q) => Later(Group("question", 0, 0, 0, 0,
        [
            Panel("about", -260, 60, 440, 480, Color.White, new Springy(), Pic(a.About, 0, 0, 380)),
            // The best advice stands elsewhere each time.
            .. a.Advice.Select((advice, i) => Panel(advice, 450, 220 - (i + q + 1) % 3 * 165, 900, 140, "#FFF3D6",
                RightMark(900, 140), Text(advice, 62, 0, 0, 870, weight: 800), WrongSign(120)).Calls(part.OnCardClick)),
        ]))));
        return On(Place.Park,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Host(), part._relatedParent), "Everybody needs good advice. What should they do?"));
    }

    static Node WhichBin()
    {
        (string Name, Sprite Bin, Sprite Sign)[] bins =
        [
            ("paper", "C11_L04/blue bin", "📰"),
            ("glass", "C11_L04/green bin", "bottle"),
            ("food", "C11_L04/brown bin", "🍎"),
            ("metal", "C11_L04/yellow bin", "🥫"),
        ];
        (string Line, string Name, Sprite Picture, string Bin)[] asked =
        [
            ("Owl has read her newspaper.", "newspaper", "🗞️", "paper"),
            ("The jam is gone, and the jar is broken.", "jam jar", "🫙", "glass"),
            ("Somebody could slip on this banana skin!", "banana skin", "banana-skin", "food"),
            ("The soup is in the pot. Where does its can go?", "soup can", "🥫", "metal"),
            ("The parcel was in this flat cardboard.", "cardboard", "flat-cardboard", "paper"),
        ];
        Item.ItemType TypeOf(int thing) => (Item.ItemType)(thing + 1);
        var part = new TestDropPart { answerTypeList = [.. asked.Select((_, i) => TypeOf(i))] };
        part.cards = [.. asked.Select((a, i) => DragCard(a.Name, 200, 200, a.Picture).Add(new TestDragItem { itemType = TypeOf(i), isReturn = true }))];
        part.itemTranforms = [.. part.cards.Zip(SideBySide(5, 240), (card, x) => Home(card.Node, 195 + x, -250))];
        return On(Place.Garden, WithIntro(Asked(part, [.. asked.Select(a => a.Line)],
        [
            Host(),
            .. bins.Zip(SideBySide(4, 340), (bin, x) => Group(bin.Name, 195 + x, 130, 330, 400,
                new Shape { Color = Color.Clear },
                Pic(bin.Bin, 0, 20, 380),
                Pic(bin.Sign, 8, -10, 110),
                Text(bin.Name, 52, 0, -205, 320, weight: 800),
                new SlotPanel { acceptTypeList = [.. asked.Index().Where(a => a.Item.Bin == bin.Name).Select(a => TypeOf(a.Index))] })),
            .. part.itemTranforms,
        ]), "Which bin? Drag everything to its place!"));
    }

    static Node Electricity()
    {
        (string Line, Place Where, (string Name, Sprite Picture)[] Things)[] asked =
        [
            ("The kitchen: two of them must have a plug.", Place.Kitchen,
                [("fridge", "fridge"), ("kettle", "kettle"), ("spoon", "🥄"), ("banana", "🍌")]),
            ("The living room: two go dark in a power cut.", Place.LivingRoom,
                [("television", "📺"), ("lamp", "lamp"), ("sofa", "🛋️"), ("book", "📕")]),
            ("The desk: which two sleep without it?", Place.Room,
                [("computer", "🖥️"), ("printer", "🖨️"), ("pencil", "✏️"), ("notebook", "📓")]),
            ("The bathroom: two need it, two only need you.", Place.Bathroom,
                [("hair dryer", "hair-dryer"), ("washing machine", "washing-machine"), ("soap", "🧼"), ("toothbrush", "🪥")]),
            ("The street: which two can't work in a power cut?", Place.Street,
                [("traffic light", "🚦"), ("tram", "🚊"), ("bicycle", "🚲"), ("bench", "bench")]),
        ];
        const float size = 270;
        int[] mixed = [2, 0, 3, 1];
        Vector2[] places = [.. InRows(4, 2, 560, 345, 195, 60)];
        var part = new TestTwoTapPart { isRelated = true, m_Answer = [.. asked.Select((_, q) => $"{4 * q},{4 * q + 1}")] };
        part.CardList = [.. asked.SelectMany((a, q) => a.Things.Select((thing, i) =>
        {
            var at = places[mixed[(i + q) % 4]];
            return Findable(thing.Name, thing.Picture, at.X, at.Y, size);
        }))];
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select((a, q) => Later(Group("question", 0, 0, World.Width, World.Height,
            [new Backdrop(a.Where), Host(), .. places.Select(at => Asking.Light(at, size)), .. part.CardList.Skip(4 * q).Take(4)]))));
        return On(Place.Kitchen,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Host(), part._relatedParent), "Find the two things that need electricity!"));
    }

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("fridge", 512, () => Group("", 0, 0, 600, 600, Fridge(0, -300, "🥛", "🍎").At(0, -295)).Smaller(.8f));
}

static class Sizes
{
    public static Node Smaller(this Node picture, float size)
    {
        picture.Zoom = size;
        return picture;
    }
}
