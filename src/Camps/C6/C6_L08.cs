using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Dad has lost the shopping list. He only knows that it begins with B.</summary>
public sealed class C6_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The shopping list", "📝");

    public override Place[] Places => [Place.Kitchen, Place.Shop, Place.Street, Place.Kitchen, Place.Market, Place.Shop, Place.Market, Place.Station];

    public override string[] Hosts => ["mum", "pip", "rabbit", "bear", "grandma", "dad", "pip", "fox"];

    public override Word[] Words =>
    [
        new("list", "📝"),
        new("trolley", "🛒"),
        new("bottle", "bottle"),
        new("tin", "🥫"),
        new("jar", "🫙"),
        new("butter", "🧈"),
    ];

    public override Phrase[] Phrases => ["We need a jar of honey.", ("Anything else?", "list")];

    public override Phrase[] Tale => ["Dad leaves the list at home.", "He buys fifteen things, and only the butter is right."];

    const string Assistant = "👩🏻‍💼";

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("long list", 512, () => Group("", 0, 0, 500, 500,
        Flat("paper", -20, -120, 450, 190, "#FFFBF0", 10),
        Flat("roll", 205, -120, 90, 230, "#FFE9B8", 40),
        Text("honey, honey, honey, honey, honey, honey, soap", 54, -35, -120, 400, weight: 800)));

    // A trolley, and what lies in it.
    static Node Trolley(float x, float size, params Sprite[] things) => Group("trolley", x, Ground + size * .47f, size, size,
        [
            .. things.Select((thing, i) => Pic(thing, size * (.04f + (i % 3 - 1) * .2f), size * (.22f + i / 3 * .2f), size * .34f)).Reverse(),
            Pic("🛒", 0, 0, size),
        ]);

    static readonly string[] bought = ["🍌", "🎈", "🍯", "🥫", "🐟", "🥖", "🥁", "🪣", "rubber-duck", "lemonade", "🧻", "🎃"];

    public Node V1() => Story(
        ([("mum", "Here is the shopping list. Don't lose it!")],
            Page(Place.Kitchen,
                Friend("mum", -380, Pose.Hold, holds: "📝"),
                Friend("dad", 250, Pose.Stand).Feels(Feeling.Happy).Walks(660, 1.6f),
                Pic("📝", 150, -260, 210).Comes(1.6f),
                Friend("teddy", 40, Pose.Stand, 1.3f, -310).Comes(2.2f))),
        ([("dad", "Oh no! Where is the list?")],
            Page(Place.Shop,
                Friend("dad", 0, Pose.Stand).Feels(Feeling.Worried),
                Pic("🪮", -200, -80, 170).Moves(-480, -260, .6f),
                Pic("🔑", 200, -80, 170).Moves(440, -260, 1.1f),
                Pic("🐸", 200, -60, 170).Moves(720, -240, 1.6f))),
        ([("dad", "It begins with B. Bananas? Balloons?")],
            Page(Place.Shop,
                Friend("dad", -380, Pose.Think),
                Trolley(330, 560),
                Pic("🍌", -150, 200, 230).Moves(280, 20, 1, .8f),
                Pic("🎈", -150, 260, 230).Moves(430, 190, 2, .8f))),
        ([("bear", "We need a jar of honey!"), ("dad", "Yes! Honey!")],
            Page(Place.Shop,
                Friend("bear", -480, Pose.Hold, holds: "🍯").Feels(Feeling.Happy),
                Trolley(60, 500, "🍌", "🎈"),
                Friend("dad", 520, Pose.Stand).Does(Pose.Cheer, 2))),
        ([("fox", "And a tin of fish, and a bottle of lemonade!")],
            Page(Place.Shop,
                Friend("fox", -560, Pose.Throw).Feels(Feeling.Happy),
                Pic("🥫", -380, 160, 180).Moves(380, 190, .6f, 1.2f),
                Pic("lemonade", -380, 160, 200).Moves(380, 130, 1.8f, 1.2f),
                Trolley(60, 480, "🍌", "🍯", "🎈"),
                Friend("dad", 560, Pose.Catch, holds: "🥫"))),
        ([("dad", "It's yellow. A rubber duck?")],
            Page(Place.Shop,
                Friend("dad", -480, Pose.PointUp),
                Trolley(260, 520, "🍌", "🍯", "🎈", "🥫", "🐟", "🥖", "🥁", "🧸", "🪣"),
                Big("rubber-duck", 640, -130, 400))),
        ([(Assistant, "Anything else?"), ("dad", "A little butter, maybe.")],
            Page(Place.Shop,
                Friend(Assistant, -560).Feels(Feeling.Worried),
                Till("$99", -230, -150, 330),
                Trolley(180, 480, "🍌", "🍯", "🎈", "🥫", "🐟", "🥖", "🥁", "🧸", "🪣"),
                Friend("dad", 620, Pose.Stand).Feels(Feeling.Shy))),
        ([("dad", "Help! I can't stop!")],
            Page(Place.Hills,
                Group("ride", -800, 190, 0, 0,
                    Friend("dad", -60, Pose.Cheer, .9f, -60).Feels(Feeling.Scared),
                    Pic("🛒", 60, 0, 480),
                    Pic("🍯", 40, 110, 150),
                    Pic("🎈", 150, 240, 190)).Moves(620, -160, .3f, 3),
                Pic("💨", -420, 120, 220).Comes(1.2f))),
        ([("mum", "What a lot of bags!")],
            Page(Place.Kitchen,
                [
                    Friend("mum", -640, Pose.OpenADoor).Feels(Feeling.Surprised),
                    .. bought.Select((thing, i) => Pic(thing, -300, 120, 190).Moves(-130 + i % 6 * 180, -250 + i / 6 * 150, .3f + i * .15f, .6f)),
                    Friend("dad", 640, Pose.Fall, .85f).Feels(Feeling.Shy),
                ])),
        ([("dad", "There! Have we got everything?")],
            Page(Place.Kitchen,
                Friend("dad", 0, Pose.Cheer).Feels(Feeling.Proud),
                Pic("rubber-duck", -270, 160, 240),
                Pic("🥁", 270, 160, 240),
                Friend("mum", -640, Pose.Think),
                Friend("teddy", 560, size: 1.4f))),
        ([("mum", "Let's see. The list says … butter!")],
            Page(Place.Kitchen,
                Friend("mum", -430, Pose.PointUp),
                Panel("list", 80, 30, 380, 760, "#FFFBF0", Text("butter", 92, 0, 290, 340, weight: 800), Pic("🧈", 0, 130, 190)),
                Friend("teddy", 430, size: 1.3f),
                Friend("dad", 740).Feels(Feeling.Shy))),
        ([("dad", "Then let's have a party!")],
            Page(Place.Kitchen, new Confetti(),
                Pic("🎈", -820, 280, 230),
                Pic("🎈", 820, 300, 230),
                Friend("mum", -620, Pose.Laugh),
                Friend("dad", -260, Pose.Dance),
                Pic("🧈", 90, -190, 280),
                Pic("🍌", 300, -190, 240),
                Friend("bear", 490, Pose.Eat, holds: "🍯"),
                Friend("fox", 800, Pose.Dance))));

    public Node V2()
    {
        (string[] Lines, Node Page)[] pages =
        [
            (["Good morning! We need a trolley first.", "This one goes left. That one sings."],
                Page(Place.Shop,
                    Friend("pip", -600, Pose.Think, 1.2f),
                    Trolley(-110, 480).Moves(-270, Ground + 226, 2.6f, 1),
                    Trolley(500, 480),
                    Pic("🎵", 430, 190, 150).Comes(3.6f),
                    Pic("🎶", 640, 250, 170).Comes(4))),
            (["Here are the bottles.", "Water, juice, milk. Don't run! They like to dance."],
                Page(Place.Shop, Friend("pip", -640, Pose.Run, 1.2f).Walks(-420, 1.6f), Row("bottle", 0), Row("🧃", 1), Row("🥛", 2))),
            (["Look, tins up to the roof!", "Please don't take one from the bottom."],
                Page(Place.Shop, [.. Tower(200), Friend("fox", -330, Pose.Point, 1.05f), Friend("pip", 720, Pose.PointUp, 1.1f).Feels(Feeling.Surprised)])),
            (["Too late!", "Tomatoes to the left, beans to the right."],
                Page(Place.Shop,
                    [
                        Friend("fox", 0, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Scared),
                        .. Enumerable.Range(0, 10).Select(i => Rolling(i % 2 == 0 ? -1 : 1, 260 + i / 2 * 140, .1f + i * .12f)),
                    ])),
            (["The jars are quiet people.", "In this one there is jam, and in that one there is … Mouse!"],
                Page(Place.Shop,
                    Pic("jam", -300, -80, 520),
                    Pic("🫙", 260, -60, 560),
                    Pic("🐭", 260, -110, 270).Comes(4),
                    Friend("pip", 760, Pose.Stand, 1.1f).Feels(Feeling.Surprised, 3.4f))),
            (["It's cold here.", "The butter likes that, and so does Penguin."],
                Page(Place.Shop,
                    Panel("freezer", 60, -190, 900, 300, "#BFE6FB"),
                    Pic("🧈", -200, 30, 300),
                    Pic("🧈", 60, 30, 300),
                    Pic("🧈", 320, 30, 300),
                    Pic("🐧", 60, 230, 300),
                    Pic("❄️", -420, 300, 130),
                    Pic("❄️", 480, 330, 130),
                    Friend("pip", -700, Pose.Wave, 1.1f))),
            (["One, two, three, pay!", "Is everything on our list? Yes, and one penguin."],
                Page(Place.Shop,
                    Till("$25", -330, -150, 420),
                    Friend(Assistant, -680, Pose.Wave),
                    Trolley(240, 560, "🥫", "🐧", "🧈", "bottle", "jam", "🥛"),
                    Friend("pip", 680, Pose.Hold, 1.2f, holds: "📝"))),
        ];
        var part = new C6_L08_V2 { data = [.. pages.Select((p, i) => new C6_L08_V2data { txt = p.Lines, sound = Spoken(p.Lines), s_obj = p.Page })] };
        return Scene(part, pages.Select(p => p.Page));

        static Node Row(Sprite bottle, int row) => Group("bottles", 260, 240 - row * 230, 0, 0,
        [
            Flat("board", 0, -118, 660, 26, "#C98E5C", 10),
            .. SideBySide(3, 180).Select((x, i) => Dancing(Pic(bottle, x + (row - 1) * 40, 0, 250), 2 + i * .1f)),
        ]);

        static Node Dancing(Node bottle, float at) => bottle.Turns(12, at, .3f).Turns(-12, at + .5f, .3f).Turns(0, at + 1, .3f);

        static Node Rolling(int side, float far, float at) => Pic("🥫", side * 30, 330, 190).Moves(side * far, -255, at, .9f).Turns(side * 360, at, .9f);

        static IEnumerable<Node> Tower(float x) =>
            Enumerable.Range(0, 6).SelectMany(row => SideBySide(6 - row, 130).Select(at => Pic("🥫", x + at, -270 + row * 140, 160)));
    }

    public Node V3() => Dialogue(
        ("rabbit 📝", "My list is short. Carrots, carrots, carrots."),
        ("bear proud 📝", "My list is long!", "rabbit surprised, long list at 0 10 size 1.7"),
        ("rabbit read", "Honey, honey, honey … and soap?", "long list"),
        ("bear shy", "The soap is for Mum. She writes it on every list.", "long list goes, 🧼 at 0 -240 size .8, rabbit listen"),
        ("rabbit laugh", "And do you buy it?", "bear shy"),
        ("bear shy 🍯", "No. I'm buying a jar of honey with that money."),
        ("rabbit nose", "Bear, please buy some soap.", "bear surprised"),
        ("bear surprised", "Oh! … Honey soap!", "🐝 at 100 230 size .6, rabbit run"));

    static readonly (string Name, Sprite Picture, string Wrong)[] things =
    [
        ("list", PictureOf("list"), "I'm a list. I only know words."),
        ("trolley", PictureOf("trolley"), "I'm a trolley. I only roll."),
        ("bottle", PictureOf("bottle"), "I'm a bottle. I'm full of water."),
        ("tin", PictureOf("tin"), "I'm a tin. I'm hard to open."),
        ("jar", PictureOf("jar"), "I'm a jar. I'm waiting for something sweet."),
        ("butter", PictureOf("butter"), "Me? I'm soft, and I melt."),
    ];

    public Node V4()
    {
        (string Line, string Answer, string Reply, Node Page, Node[] Then)[] asked =
        [
            ("The toast is sad. What does it need?", "butter", "Now it smiles, from one side to the other.",
                Page(Place.Kitchen, Pic("🍞", 0, 130, 480), Pic("😢", 0, 110, 200)),
                [Pic("🧈", 0, 330, 260), Pic("😊", 0, 110, 210)]),
            ("Honey runs over the cloth! Where can we put it?", "jar", "Quick, close it! The bees are coming.",
                Page(Place.Kitchen,
                    Table(0, -175, 900, 300, "#FFFFFF"),
                    Pill("honey", 0, 110, 560, 60, "#F5A623"),
                    Pic("🐝", -420, 290, 150),
                    Pic("🐝", 430, 330, 150)),
                [Pic("🍯", 0, 230, 330), Pic("🐝", 220, 330, 150), Pic("🐝", -220, 290, 150)]),
            ("He wants cold water in the garden.", "bottle", "Glug, glug, glug! All gone.",
                Page(Place.Garden, Friend("bear", 0, Pose.Dig, .95f, -170).Feels(Feeling.Tired), Pic("☀️", 560, 320, 260)),
                [Pic("bottle", 330, 60, 360), Pic("💧", 430, 260, 110)]),
            ("How can she move all that?", "trolley", "Push it, Mum! It's easy.",
                Page(Place.Street,
                    [
                        Friend("mum", 0, Pose.Stand, .9f, -170).Feels(Feeling.Worried),
                        .. SideBySide(6, 190).Select((x, i) => Pic("🛍️", x + (x < 0 ? -130 : 130), -70 + i % 2 * 60, 210)),
                    ]),
                [Pic("🛒", -330, 60, 500)]),
            ("He can read \"tomatoes\", but it has no door!", "tin", "One turn, two turns. Plop!",
                Page(Place.Kitchen, Friend("fox", -130, Pose.Think, .95f, -170),
                    Panel("label", 330, 270, 400, 140, "#FF8A80", Text("tomatoes", 76, 0, 0, 360, color: Color.White, weight: 800))),
                [Pic("🥫", 330, 10, 350), Pic("🍅", 600, -60, 200)]),
            ("His head is like cheese, full of holes.", "list", "Good! Now paper thinks for him.",
                Page(Place.Bedroom, Friend("dad", 0, Pose.Think, .88f, -170), Pic("🧀", -330, 260, 280)),
                [Pic("📝", 380, 60, 360)]),
        ];
        bool[] always = [.. asked.Select(_ => true)];
        var part = new C6_L08_V4 { data = [.. asked.Select(a => Later(a.Page))], nextupdate = always, prevupdate = always };
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture, _wrongdescription = t.Wrong, _wrongaudio = Spoken(t.Wrong) })];
        part.cardTransList = [.. things.Select((t, i) =>
        {
            var card = CardNode(t.Name, 190, 178, SideBySide(6, 230).ElementAt(i), -262);
            var found = asked.First(a => a.Answer == t.Name);
            (part.cards[i]._rightdescription, part.cards[i]._rightaudio) = (found.Reply, Spoken(found.Reply));
            var then = found.Page.Add(Later(Group("then", 0, 0, World.Width, World.Height, [new PopUp(), .. found.Then])));
            card["right"].Add(new Follows { then = then });
            return card;
        })];
        return On(Place.Kitchen, Scene(part, [.. part.data, .. part.cardTransList]));
    }

    public Node V5() => TellAndAsk(
    [
        Taught("list", "I write it at home and read it in the shop.", "It has words on it, and you cross them out."),
        Taught("trolley", "The trolley has four wheels, and one of them sings.", "It holds your food, and your little sister, too."),
        Taught("bottle", "We need a bottle of juice.", "You drink from it, and it has a long neck like a swan."),
        Taught("tin", "We need two tins of tomatoes.", "It's metal, and food stays good in it for years."),
        Taught("jar", "We need a jar of jam.", "It's glass, and it has a wide mouth for a spoon."),
        Taught("butter", "It's soft and yellow, and it comes from milk.", "It goes on bread before the jam."),
    ], Telling.Photos).ToldOn(
        Page(Place.Kitchen,
            Friend("mum", -90, Pose.Write, .72f),
            Big("📝", 230, -110, 290)),
        Page(Place.Shop,
            Pic("🛒", -60, -130, 360).Moves(70, -130, .2f, 1.5f),
            Pic("🎵", 250, 60, 110).Comes(.6f),
            Pic("🎶", 330, -40, 110).Comes(1)),
        Page(Place.Kitchen,
            Friend("fox", -110, Pose.Drink, .72f),
            Pic("bottle", 200, -110, 360)),
        Page(Place.Kitchen,
            Pic("🥫", -70, -120, 310),
            Pic("🥫", 200, -120, 310),
            Pic("🍅", 65, -260, 120).Comes(.4f)),
        Page(Place.Kitchen,
            Friend("panda", -130, Pose.Cheer, .7f),
            Pic("jam", 190, -120, 340)),
        Page(Place.Farm,
            Pic("🐄", -80, -90, 350),
            Pic("🧈", 230, -190, 250).Comes(.5f)));

    static Item.ItemType Type(int i) => Enum.GetValues<Item.ItemType>()[i + 1];

    public Node V6()
    {
        (string Name, Sprite Picture, string Line)[] list =
        [
            ("milk", "🥛", "Milk is in! What does the toast need?"),
            ("butter", PictureOf("butter"), "Good. And something from the hens, please."),
            ("eggs", "🥚", "Careful! They go on top."),
            ("jar of honey", "🍯", "Bear likes you now. Next, something long and white."),
            ("noodles", "🍜", "Long noodles for a long evening!"),
            ("tin of tomatoes", "🥫", "Clonk! Red soup for everybody."),
            ("bread", "🍞", "It's still warm. Don't eat it here!"),
            ("bottle of water", "bottle", "Oof! Anything else? Yes, something with holes."),
            ("cheese", "🧀", "Is that a bite? Mouse, come out!"),
            ("carrots", "🥕", "Rabbit walks behind us now."),
            ("soap", "🧼", "That's for Bear's arms!"),
            ("flowers", "💐", "And flowers for Mum. Home we go!"),
        ];
        const float size = 170;
        var part = new C6_L08_V6();
        const string hello = "Dad takes a trolley again, but he has only pictures. Help him!";
        Tell(part, [hello, "Look at the picture, and put it into the trolley.", .. list.Select(l => l.Line)]);
        part.answerTypeList = [.. list.Select((_, i) => Type(i))];
        part.cards = [.. list.Select((l, i) => DragCard(l.Name, size, size, l.Picture).Add(new Item_C6_L08_V6 { itemType = Type(i) }))];
        part.itemTranforms = [.. part.cards.Select((card, i) => Home(card.Node, -390 + i % 6 * 238, i < 6 ? -86 : -266))];
        // The trolley fills up, thing by thing.
        var inside = list.Select((l, i) => Group($"place of {l.Name}", 400, 210, 520, 400, new Slot_C6_L08_V6 { acceptedItemType = Type(i) },
            Later("inside", Pic(l.Picture, (i % 4 - 1.3f) * 76, 62 + i / 4 * 62, 130)))).Reverse();
        return On(Place.Shop, Scene(part,
            Group("before", 0, 0, World.Width, World.Height, Friend("dad", -330, Pose.Hold, holds: "📝"), Trolley(330, 560)),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                Friend("dad", -745, Pose.Think), Flat("shelf", 370, 2, 560, 22, "#C98E5C", 11), Panel("paper", -270, 215, 380, 370, "#FFFBF0"),
                Group("Descript Img", -270, 215, 330, 330, list.Select((l, i) => i == 0 ? Big(l.Picture, 0, 0, 300) : Later(Big(l.Picture, 0, 0, 300)))),
                .. inside, Pic("🛒", 370, 190, 390), .. part.itemTranforms,
            ]))));
    }

    public Node V7()
    {
        (string Who, string Voice, string Line, (string Name, Sprite Picture)[] Wishes, (string Name, Sprite Picture)[] Others)[] customers =
        [
            ("bear", "bear", "I need a jar of honey, a spoon and a pillow.", [("honey", "🍯"), ("spoon", "🥄"), ("pillow", "pillow")],
                [("fork", "🍴"), ("hat", "🧢"), ("lemon", "🍋")]),
            ("mouse", "mouse", "Cheese, please, some bread and a tiny chair!", [("cheese", "🧀"), ("bread", "🍞"), ("chair", "🪑")],
                [("bed", "🛏️"), ("egg", "🥚"), ("drum", "🥁")]),
            ("grandma", "grandma", "A tin of tomatoes, a bottle of water and some butter, please.", [("tin", PictureOf("tin")), ("bottle", PictureOf("bottle")), ("butter", PictureOf("butter"))],
                [("jar", PictureOf("jar")), ("milk", "🥛"), ("skates", "⛸️")]),
            ("zarir", "zarir", "Cards, a top hat and a white rabbit!", [("cards", "🃏"), ("top hat", "🎩"), ("white rabbit", "🐇")],
                [("cap", "🧢"), ("fish", "🐟"), ("book", "📕")]),
            ("🐧", "pip", "Fish, ice and a scarf. It's hot here!", [("fish", "🐟"), ("ice", "🧊"), ("scarf", "🧣")],
                [("fire", "🔥"), ("boots", "🥾"), ("banana", "🍌")]),
        ];
        var part = new introDrag3Answerpart { introSectionCount = 1, answerTypeList = [.. Enumerable.Range(0, 15).Select(Type)] };
        Tell(part,
            [("pip", "Welcome to Pip's little shop!"), ("pip", "Listen carefully, and put it all in the bag."), .. customers.Select(c => (c.Voice, c.Line))]);
        return On(Place.Market, Scene(part,
            Group("hello", 0, 0, World.Width, World.Height, Friend("pip", 0, Pose.Wave, 1.3f), Sign("SHOP", 430, Ground, Color.Orange)),
            Later(Group("listen", 0, 0, World.Width, World.Height, Friend("pip", -330, Pose.Listen, 1.3f), Pic("🛍️", 330, -90, 500))),
            Later(Group("excercise", 0, 0, World.Width, World.Height, customers.Select((c, n) =>
            {
                var wishes = c.Wishes.Select((w, i) => (Thing: w, Type: Type(n * 3 + i)));
                var goods = wishes.Concat(c.Others.Select(o => (Thing: o, Type: Item.ItemType.None)));
                var customer = Group(c.Who, 0, 0, World.Width, World.Height,
                [
                    Friend(c.Who, -420, Pose.Stand, .95f, -170), Friend("pip", 700, Pose.Point, .95f, -170),
                    .. c.Wishes.Select((w, i) => Group($"place of {w.Name}", 150, 90, 460, 480, new Slot_C6_L08_V7 { acceptedItemType = Type(n * 3 + i) },
                        Later("inside", Pic(w.Picture, (i - 1) * 105, 175 + i % 2 * 40, 190)))),
                    Pic("🛍️", 150, 30, 400),
                    // Each time they lie in another order.
                    .. goods.Select((g, i) => Home(DragCard(g.Thing.Name, 184, 176, g.Thing.Picture).With(new Item_C6_L08_V7 { itemType = g.Type }),
                        SideBySide(6, 230).ElementAt((i * 5 + n * 2 + 1) % 6), -262)),
                ]);
                return n == 0 ? customer : Later(customer);
            })))));
    }

    // Dad unpacks: what the kitchen needs is found in it, and at once it is used.
    public Node V8()
    {
        static Node Thing(string name, Sprite picture, float x, float y, float size, params IReadOnlyList<Node> plays) =>
            Playing(name, x, y, size, size, Pic(picture, x, y, size), plays);
        return Closing(new CardQuizPart().LooksFor(Place.Kitchen,
            [
                Host(),
                Table(150, -320, 1060, 210, "#FFFFFF"),
                Flat("shelf", 110, 120, 700, 24, "#C98E5C", 10),
            ],
            [
                Thing("list", PictureOf("list"), -160, 225, 190,
                    Pic("📝", -160, 225, 190).Wobbles(10, .1f),
                    Pic("🧼", -20, 330, 130).Comes(.2f),
                    Pic("🧼", 100, 350, 130).Comes(.6f),
                    Pic("🧼", 220, 330, 130).Comes(1)),
                Thing("tin", PictureOf("tin"), 110, 225, 190,
                    Pic("🥫", 110, 225, 190).Turns(360, .1f, .8f),
                    Pic("🍅", 110, 260, 110).Moves(20, 400, .8f, .4f),
                    Pic("🍅", 110, 260, 110).Moves(220, 400, 1, .4f)),
                Thing("jar", PictureOf("jar"), 370, 225, 190,
                    Pic("jam", 370, 225, 200).Wobbles(10, .1f),
                    Pic("🍓", 270, 360, 110).Moves(370, 270, .1f, .8f),
                    Pic("🍓", 480, 360, 110).Moves(390, 260, .4f, .8f)),
                Thing("butter", PictureOf("butter"), -260, -60, 200,
                    Pic("🥞", -260, -35, 250),
                    Pic("🧈", -260, 250, 130).Moves(-260, 80, .1f, .5f)),
                Thing("honey", "🍯", -10, -42, 200,
                    Pic("🍯", -10, -42, 200),
                    Pic("🐝", -420, 330, 120).Moves(-110, 70, .1f, 1),
                    Pic("🐝", 300, 380, 120).Moves(90, 90, .3f, 1)),
                Thing("bottle", PictureOf("bottle"), 230, -32, 210,
                    Pic("🌊", 230, -40, 250),
                    Pic("bottle", 170, 30, 180).Turned(-60).Moves(290, 30, .1f, 1.5f),
                    Pic("✉️", 230, 150, 120).Comes(.8f)),
                Thing("eggs", "🥚", 450, -50, 180,
                    Pic("🐣", 450, -40, 210).Wobbles(10, .1f).Wobbles(10, .7f)),
                Thing("trolley", PictureOf("trolley"), 780, -150, 330,
                    AsOne(Friend("teddy", 790, Pose.Cheer, 1.1f, -100), Pic("🛒", 780, -150, 330), Pic("💨", 560, -250, 130).Comes(.3f))),
            ],
            ("Dad's pancakes stick to the pan. What does he need?", "butter"),
            ("Push me, fill me, but don't race with me!", "trolley"),
            ("Anything else? Yes, something from the bees.", "honey"),
            ("A message in the sea travels in it.", "bottle"),
            ("I'm metal, and tomatoes sleep in me.", "tin"),
            ("Twelve of them lie in a box. Don't sit on them!", "eggs"),
            ("Grandma makes jam. Where does it go?", "jar"),
            ("Mum writes \"soap\" on it, again and again.", "list"),
            ("It's hard in the fridge, and soft in the sun.", "butter"),
            ("Teddy sits in it and says, \"Brmm!\"", "trolley")), Grows.Train);
    }
}
