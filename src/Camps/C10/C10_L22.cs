using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>A family buys a new sofa, and everybody wants the box.</summary>
public sealed partial class C10_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A new living room", "🛋️");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Paper,
        Place.Shop,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Shop,
        Place.Museum,
        Place.Classroom,
        Place.Room,
    ];

    public override string[] Hosts => ["dad", "mum", "mum", "mum", "mum", "dad", "mei", "owl", "grandma"];

    public override Word[] Words =>
    [
        new("furniture", Furniture, "Furniture is heavy. Ask Dad's back!", "Sofas, tables, chairs: one word for all of them!"),
        new("cushion", "cushion", "A cushion never says no.", "It's soft, and it lives on the sofa."),
        new("curtains", "curtains", "Curtains up! Good morning, sun!", "Good morning! Open them and let the sun in."),
        new("painting", Painting, "The boat in the painting is never late.", "There's a boat on the wall, but no water."),
        new("armchair", "armchair", "An armchair holds you with both arms.", "One person, two arms, four legs!"),
        new("comfortable", Comfortable, "Panda is so comfortable that he forgot his name.", "Panda says: aaah! What's it like in there?"),
        new("satisfied", Satisfied, "The cat is satisfied with a box.", "The cat wants nothing more. What is she?"),
        new("reason", Reason, "A good reason begins with \"because\".", "Owl asks why. What does she want to hear?"),
    ];

    public override Phrase[] Phrases => ["We're going to buy a new sofa.", "What is your reason?", "Because the old one is broken."];

    public override Phrase[] Tale => ["Dad wants new furniture, and everybody gives a reason for or against.", "The cat sleeps in the empty box and is satisfied."];

    const string Seller = "👨🏻‍💼",
    Painting = "painted boat",
    Furniture = "furniture",
    Reason = "reason",
    Comfortable = "comfortable",
    Satisfied = "satisfied",
    Spring = "spring #8FA3BC",
        OldSofa = "old sofa", HoledCurtains = "curtains with holes", OddTable = "table with a book", Sofa = "blue sofa", DarkLamp = "lamp without light";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Sofa, 512, () => Couch("#4F8FE8"));
        Sprite.Paint(DarkLamp, () =>
        [
            Flat("foot", 0, -260, 260, 50, "#8C6A4F", 24),
            Flat("stand", 0, -110, 34, 300, "#8C6A4F", 14),
            Group("shade", 0, 130, 420, 300, new Form("M36 4 H104 L136 96 H4 Z", "#7A80A8")),
        ]);
        Sprite.Paint(Painting, () =>
        [
            Flat("frame", 0, 0, 600, 500, "#C98E3C", 30),
            Flat("sky", 0, 60, 500, 280, "#BFE8FF", 0),
            Pill("sun", 160, 130, 90, 90, "#FFC93C"),
            Flat("sea", 0, -125, 500, 150, "#3F9FE6", 0),
            Pic("⛵", -40, 0, 290),
        ]);
        Sprite.Paint(Furniture, () =>
        [
            Pic(Sofa, -150, 130, 270),
            Pic("🪑", 110, 150, 220),
            Pic("lamp", 240, 150, 190),
            Pic("🚚", 0, -130, 480),
        ]);
        Sprite.Paint(Reason, () =>
        [
            Friend("owl", 0, Pose.Cheer, .95f, -300),
            Flat("card", 0, -90, 560, 170, Color.White, 40),
            Text("because …", 104, 0, -90, 540, weight: 800),
        ]);
        Sprite.Paint(Comfortable, () =>
        [
            Pic("armchair", 0, -50, 560),
            Friend("panda", 0, Pose.Sit, .85f, -235).Feels(Feeling.Asleep),
        ]);
        Sprite.Paint(Satisfied, () =>
        [
            Pic("open-box", 0, -110, 520),
            Pic("sleeping-cat", 0, 60, 400),
        ]);
        Sprite.Paint(OldSofa, 512, () => Couch("#B58490",
            Pic(Spring, -60, 90, 210),
            Pic("patch", 130, 60, 110),
            Pic("🪰", 200, 200, 60)));
        Sprite.Paint(HoledCurtains, () =>
        [
            Pic("curtains", 0, 0, 600),
            .. new[]
            {
                (-190, 90),
                (-150, -60),
                (-220, -130),
                (180, 60),
                (210, -90),
                (150, 150),
            }.Select(at => Pill("hole", at.Item1, at.Item2, 70, 84, "#BFE3FF")),
        ]);
        Sprite.Paint(OddTable, () =>
        [
            Flat("top", 0, 120, 590, 60, "#C98E5C", 20),
            Flat("leg", -240, -80, 48, 360, "#A9744D", 12),
            Flat("leg", -90, -80, 48, 360, "#A9744D", 12),
            Flat("leg", 90, -80, 48, 360, "#A9744D", 12),
            Flat("half", 240, 10, 48, 180, "#A9744D", 12),
            Pic("📚", 240, -160, 210),
        ]);
    }

    static Node Couch(Color colour, params IEnumerable<IPiece?> on) => Group("", 0, 0, 600, 600,
    [
        Flat("back", 0, 40, 500, 300, colour, 50),
        Flat("left arm", -245, -60, 110, 270, colour.Darker(.1f), 44),
        Flat("right arm", 245, -60, 110, 270, colour.Darker(.1f), 44),
        Flat("seat", 0, -100, 400, 130, colour.Lighter(.18f), 34),
        Flat("front", 0, -180, 400, 60, colour.Darker(.16f), 10),
        Flat("foot", -220, -215, 40, 50, "#6B4632", 8),
        Flat("foot", 220, -215, 40, 50, "#6B4632", 8),
        .. on,
    ]);

    static Node Home(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with);

    public Node V1() => Pages.Of(new C10_L22_V1(),
        (Home(Pic(OldSofa, 420, -160, 560), Pic(HoledCurtains, -60, 180, 480)),
            [new("dad friendly", "Welcome to our living room! Everything here is very old.", Friend("dad", -560, Pose.Wave, 1.05f))]),
        (Home(Pic(OddTable, 280, -90, 760)), [new("dad", "This table has three and a half legs.", Friend("dad", -560, Pose.Point, 1.05f))]),
        (Home(Pic(OldSofa, 260, -120, 820)),
            [new("dad surprised", "And the sofa says boing!", Pic(Spring, 240, 10, 300), Friend("dad", 240, Pose.Cheer, .7f, 50).Meant())]),
        (Home(Pic("lamp", 460, 20, 620), Pill("light", 460, 130, 560, 560, "#FFF1A850")),
            [new("dad happy", "The lamp only works when I dance.", Friend("dad", -240, Pose.Dance, 1.1f))]),
        (Home(Pic(HoledCurtains, 200, 30, 900), Pic("🐦", 200, 40, 260)),
            [new("dad surprised", "The curtains have more holes than cloth.", Friend("dad", -640, Pose.Head, 1.02f))]),
        (Home(Pic(OldSofa, 470, -150, 620)),
            [new("dad happy", "We're going to buy a new sofa because the old one is broken.", Friend("dad", -360, Pose.PointUp, 1.05f))]),
        (Home(), [new("dad effort", "Here it is! What a big box!", Friend("dad", -560, Pose.Pull, 1.02f).AtIt(), Pic("📦", 260, -20, 820))]),
        (Home(Pic(Sofa, 160, -60, 980)), [new("dad", "Oh, it's so comfortable …", Friend("dad", 160, Pose.Sleep, 1.05f, -200))]),
        (Home(Pic(Sofa, 160, -60, 980)),
        [
            new("dad tired", "Is it Thursday?",
            [
                Friend("dad", 120, Pose.Sit, .95f, -260),
                .. InRows(10, 5, 180, 130, 140, -190).Select(at => Pic("cushion", at.X, at.Y, 200)),
            ]),
        ]),
        (Home(Pic(Sofa, 420, -120, 680)),
            [new("dad friendly", "Children, do you like the new sofa? Children?", Friend("dad", -360, Pose.Shout, 1.05f))]),
        (Home(),
            [new("dad laughs",
                "They don't want the sofa. They want the box!",
                Friend("mei", 190, Pose.Cheer, .95f, -110),
                Friend("jun", 470, Pose.Cheer, .95f, -110),
                Pic("📦", 330, -190, 640),
                Friend("dad", -520, Pose.Laugh, 1.05f))]),
        (Home(Pic(Satisfied, 300, -60, 820)), [new("dad", "And look who's asleep in it. She's satisfied.", Friend("dad", -480, Pose.Mouth, 1.05f))]));

    public Node V2()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("armchair", PictureOf("armchair"), "An armchair has two arms, but it can't hug.", "Grandpa is looking for his armchair."),
            ("cushion", PictureOf("cushion"), "A cushion is soft, and you can throw it.", "A cushion flew over here!"),
            ("curtains", PictureOf("curtains"), "Curtains close the window's eyes.", "It's night. Where are the curtains?"),
            ("painting", PictureOf("painting"), "A painting is a window that never changes.", "Who turned the painting round?"),
            ("lamp", "lamp", "A lamp is the sun of the evening.", "Click! Please find the lamp."),
            ("carpet", "carpet", "A carpet keeps the floor warm.", "Mouse lives under the carpet."),
        ];
        int[] order = [0, 1, 2, 3, 5, 4];
        var quiz = new C10_L22_V2_quiz();
        Tell(quiz, [.. order.Select(i => things[i].Asked)]);
        // While a word is read its sentence is heard.
        var part = new C10_L22_V2 { isQuiz = true, contentList = [.. things.Select(t => t.Name)], clipList = Spoken(things.Select(t => t.Told)) };
        Vector2[] at = [.. InRows(6, 3, 440, 380, 200, 60)];
        var catalogue = Group("catalogue", 0, 0, World.Width, World.Height,
        [
            Paper(),
            .. things.Zip(at, (t, p) => Group(t.Name, p.X, p.Y, 400, 350,
                Later(Flat("light", 0, 0, 410, 360, "#FFE58A", 50)),
                Pic(t.Picture, 0, 24, 270),
                Text(t.Name, 56, 0, -142, 390, weight: 800))),
        ]);
        var below = Group("below", 0, -1100, 0, 0);
        catalogue.Add(new C10_L22_V2_AnimateFromTo { targets = [new() { target = below, duration = .8f }] });
        var taps = Group("to tap", 0, 0, World.Width, World.Height,
        [
            new Backdrop(Place.LivingRoom),
            .. new[]
            {
                Spot("curtains", -60, 180, 420, 420, Pic("curtains", -60, 180, 420),
                    Pic("curtains", -60, 180, 420),
                    Scenic.Box(-60, 175, 150, 210, 30, "#24306BE0", "#3B4A9BE0"),
                    Pic("🌙", -60, 190, 110)),
                Spot("painting", 380, 250, 300, 300, Pic(Painting, 380, 250, 300), Pic(Painting, 380, 250, 300).Turned(180).Turns(0, .1f, .7f)),
                Spot("lamp", 760, -60, 400, 420, Pic("lamp", 760, -60, 420), Scenic.Oval(760, 60, 620, 520, "#FFF3A470"), Pic("lamp", 760, -60, 420)),
                Spot("armchair", -330, -150, 360, 360,
                    Pic("armchair", -330, -150, 360),
                    Pic("armchair", -330, -150, 360),
                    Friend("grandpa", -330, Pose.Sit, .7f, -265)),
                Spot("carpet", 400, -200, 340, 300,
                    Pic("carpet", 400, -200, 340),
                    Friend("mouse", 400, Pose.Wave, .75f, -170),
                    Pic("carpet", 400, -230, 340)),
                Spot("cushion", 40, -230, 230, 230, Pic("cushion", 40, -230, 230),
                    Pic("cushion", 40, -230, 230).Moves(200, 120, .05f, .4f).Moves(40, -230, .45f, .4f)),
            }.Select(thing => thing.Calls(quiz.OnItemClicked)),
            Host(),
        ]);
        return On(Place.Paper, Scene(part, catalogue, Later(taps), below, quiz, Lowered(Friend("mum", -745, Pose.Read, 1))));

        static Node Paper() => Panel("paper", 200, 60, 1400, 820, "#FFFDF5");
        static Node Lowered(Node node)
        {
            node.Lowered = true;
            return node;
        }
    }

    public Node V3()
    {
        var part = new C10_L22_V3();
        var typed = new C10_L22_V3_SubmitSample
        {
            problems =
            [
                Ask("Chairs, tables and sofas are …", "furniture").Reply("Right! And Bear sat on all of it."),
                Ask("This chair has two fat arms. It's an …", "armchair").Reply("Right! He won't leave it."),
                Ask("Crack! It was a doll's …, and Bear broke it.", "chair").Reply("Right! It still has three legs."),
            ],
        };
        Sprite[] seen = [Furniture, "armchair", "🪑"];
        var line = TypingLine(out var field, -110, -215, 720, 12);
        var send = TextButton("send", "OK", 400, -215, 220, 150, Color.Green, typed.Submit).With(WrongSign(140));
        (typed.value_input, typed._imgWrong) = (field, send["wrong"]);
        var scene = Talk(part,
            [
                ("mum worried", "We're going to buy furniture. Please don't sit on everything!", "armchair at 300 -190 size 1.7, bear, 👨🏻‍💼 at 720"),
                ("bear sits", "Of course not.", "🪑 at -60 -270 size .6"),
                ($"{Seller} surprised points", "That was a doll's chair, sir.", "bear fall, broken-chair at -60 -270 size .8, 🪑 goes"),
                ("bear shy", "It wasn't very comfortable.", "broken-chair goes"),
                ("mum points", "This armchair is strong. Try it!"),
                ("bear asleep sits at 300 -345", "Zzz …"),
                ($"{Seller} whispers", "Is he going to buy it?"),
                ("mum laughs", "I think he lives there now."),
            ],
            Later("question", Page(Place.Shop,
                Friend("mum", -740, Pose.Point, 1),
                Panel("picture", 60, 150, 640, 480, Color.White),
                AskedCards.Seen(seen.Select(s => Big(s, 60, 150, 420))),
                line,
                send)));
        // Whoever sits in it covers it.
        scene["armchair"].Lowered = true;
        scene.Add(typed);
        return scene;
    }

    public Node V4()
    {
        (string Who, string Plan, string Because, Node Wish, Node Why)[] plans =
        [
            ("mei", "We need a bigger table!", "Because ten friends are coming to dinner.",
                Friend("mei", -300, Pose.Jump, 1.25f),
                Group("why", 0, 0, 0, 0,
                [
                    .. new[] { "fox", "bear", "panda", "rabbit", "owl", "jun", "pip", "zarir" }.Select((who, i) => Friend(who, -820 + i * 234, Pose.Hold, .68f, -340, holds: "🍴")),
                    Friend("mouse", 690, Pose.Cheer, .6f, 190).Meant(),
                    Scenic.Box(0, -330, 1940, 330, 20, "#E5B07A", "#B97C48"),
                    .. SideBySide(8, 234).Select(x => Pic("🍽️", x - 5, -215, 170).Floating()),
                ])),
            ("jun", "I want a red ceiling!", "Because then it's always sunset.",
                Friend("jun", -300, Pose.PointUp, 1.25f),
                Group("why", 0, 0, 0, 0,
                    Scenic.Box(0, 440, 1960, 260, 0, "#F2647A", "#FFB347"),
                    Pill("sun", 420, 330, 260, 260, "#FFE27A"),
                    Friend("jun", -240, Pose.Lie, 1.3f).Feels(Feeling.Happy))),
            ("grandma", "No more carpet, please!", "Because my new shoes have wheels.",
                Friend("grandma", -300, Pose.Refuse, 1.1f),
                Group("why", 0, 0, 0, 0, Friend("grandma", -900, Pose.Skate, 1.25f).Moves(300, Ground, .3f, 2), Friend("🐈", 700, Pose.Jump, 1).Feels(Feeling.Surprised))),
            ("dad", "We're going to buy new curtains.", "Because the neighbours know my pyjamas.",
                Friend("dad", -300, Pose.Point, 1.2f),
                Group("why", 0, 0, 0, 0,
                    Pic(HoledCurtains, 330, 80, 760),
                    Friend("👵🏻", 330, Pose.Eyes, .7f, -60),
                    Friend("dad", -380, Pose.Head, 1).Dressed("#8FBFF5", "#8FBFF5"))),
            ("pip", "I'd like to keep the old sofa.", "Because all our stories are in it.",
                Friend("pip", -300, Pose.Hug, 1.25f),
                Group("why", 0, 0, 0, 0,
                    Pic(OldSofa, 100, -130, 900),
                    Friend("pip", -20, Pose.Read, 1, -160),
                    Friend("mei", 240, Pose.Listen, 1, -170),
                    Pic("📚", 700, -230, 260))),
        ];
        Sprite[] wishes = ["table", "🖌️", "carpet", "curtains", OldSofa];
        var scene = By(new C10_L22_V4(), () => Story([.. plans.SelectMany((p, i) => new[]
        {
            (((string, string)[])[(p.Who, p.Plan), ("mum", "What is your reason?")],
                Page(Place.Kitchen, Pic(wishes[i], 130, i == 1 ? 60 : -60, 440), p.Wish, Friend("mum", 640, Pose.Think, 1.15f))),
            ([(p.Who, p.Because)], Page(Place.Kitchen, p.Why)),
        })]));
        // The first one flies to the table while the others sit down.
        var (outside, leap) = (scene[0].Add(Group("outside", -1300, Ground, 0, 0)), scene[0].Add(Group("leap", -620, Ground + 200, 0, 0)));
        scene[0]["mei"].Add(new C10_L22_V4_AnimateFromTo
        {
            targets =
        [
            new() { target = outside, duration = 1.6f },
            new() { target = leap, duration = 1.4f },
        ]
        });
        return scene;
    }

    public Node V5()
    {
        (string Who, string Line)[][] talks =
        [
            [("mum", "Where shall we put the painting?"), ("dad effort", "Higher!"), ("mum laughs", "Now it's on the ceiling, dear.")],
            [("mei happy", "Cushion fight!"), ("jun laughs", "That's four for me!")],
            [("rabbit", "Who's there behind the curtains?"), ("panda", "Nobody. I'm a wall.")],
            [("fox surprised", "Why is this armchair so warm?"), ("bear worried", "Because it's me.")],
        ];
        Node[] seen =
        [
            Home(Scenic.Box(0, 500, 2000, 130, 0, "#FFF9EC", "#F2E3C4"), Scenic.Stretched(Painting, 300, 425, 420, 70), Friend("mum", -560, Pose.PointUp, 1.02f), Friend("dad", 300, Pose.Climb, .72f, -330)),
            Home([
                Friend("mei", -480, Pose.Cheer, 1.25f),
                Friend("jun", 460, Pose.Carry, 1.2f, holds: "cushion"),
                .. SideBySide(4, 190).Select((x, i) => Pic("cushion", -480, 60, 180).Moves(x + 330, -260 + i * 30, .3f + i * .5f, .6f)),
            ]),
            Home(Pic("curtains", 260, 40, 900), Friend("panda", 260, Pose.Eyes, .95f, -300), Friend("rabbit", -440, Pose.Pull, 1.2f).AtIt()),
            Home(Pic("armchair", 200, -100, 760), Friend("bear", 200, Pose.Sit, 1.15f, -345), Friend("fox", 200, Pose.Sit, .72f, -180).Meant()),
        ];
        (string Line, string Answer, Sprite Picture)[] asked =
        [
            ("Dad put it on the ceiling.", "painting", "🪜"),
            ("Jun caught four. What's one called?", "cushion", "4️⃣"),
            ("Panda was a wall behind them.", "curtains", "🐼"),
            ("Fox sat on Bear. What did he want to sit on?", "armchair", "🦊"),
            ("The answer begins with \"because\". What is it?", "reason", "🦉"),
        ];
        var part = new C10_L22_V5
        {
            answers = [.. asked.Select(a => a.Answer)],
            data =
            [
                .. talks.Zip(seen,
                    (talk, page) => new Data
                    {
                        obj = page,
                        txt = [.. talk.Select(t => t.Line)],
                        sound = [.. talk.Select(t => Spoken(t.Line, t.Who))],
                    }),
                .. asked.Select(a => new Data
                {
                    obj = Later(Home(Friend("mum", -740, Pose.Point, 1), Panel("card", 200, 190, 460, 420, Color.White, Big(a.Picture, 0, 0, 320)))),
                    txt = [a.Line],
                    sound = [Spoken(a.Line)],
                }),
            ],
        };
        foreach (var page in part.data.Skip(1)) page.obj!.Hide();
        string[] words = ["armchair", "curtains", "cushion", "painting", "reason"];
        return Scene(part,
        [
            .. part.data.Select(d => d.obj),
            Later("buttons",
                AsOne(
                    words.Zip(InRows(5, 3, 440, 150, 200, -170), (word, at) => WordCard(word, 410, 126, at.X, at.Y).Calls(part.Choose)))),
        ]);
    }

    public Node V6()
    {
        var part = new C10_L22_V6 { isTutorial = true, shouldISatisfied = Spoken("Should I be satisfied?") };
        Tell(part, "I bought five new things this week.", "Tell me what you think!");
        (string Line, string More, bool IsTrue, string Yes, string No, Node Page)[] things =
        [
            ("My new chair is soft, strong and cheap.", "",
                true, "You're right! I'll sit in it all day.", "Why not? My back loves it!",
                Home(Pic("armchair", 0, -40, 900), PriceTag("$9", 620, -200, 220))),
            ("My new lamp is lovely.", "But it has no light.",
                false, "I can't see you! Are you sure?", "Right. I'll take it back.",
                Page(new Backdrop(Place.LivingRoom, Mood.Night), Pic(DarkLamp, 0, 0, 860))),
            ("The clock goes backwards.", "",
                false, "But then it'll soon be yesterday!", "Right. I was late, and then early.",
                Home(Clock(2, 50, 0, 20, 800), Pic("shape arrow #F2647A", -680, 20, 300).Turned(-180))),
            ("The cushions match the cat.", "She likes them, too.",
                true, "Right! Where is she? I can't see her!", "Look how happy she is!",
                Home(SideBySide(3, 520).Select(x => Pic("cushion", x, -100, 560)).Append(Pic("🐈", 60, 120, 460)))),
            ("The bookcase fits.", "It fits in front of the door.",
                false, "Then how do I get out?", "Right! Help, I'm in here!",
                Home(
                    Flat("door", -200, 20, 460, 860, "#57B04A", 24),
                    Pill("handle", -370, 0, 60, 60, Color.Yellow),
                    Shelf(3, 160, -420, 560, 230), Pic("📚", 160, 40, 230))),
        ];
        part.extraContents = [.. things.Select(t => t.More)];
        part.extraTimes = [.. things.Select(t => Spoken(t.Line).Length)];
        var scene = YesNoScenes.Of(part, Place.Shop,
            [Group("Main", 0, 0, World.Width, World.Height,
                Later(Page(Place.Shop,
                [
                    Friend("dad", -420, Pose.Carry, 1.25f, holds: "📦"),
                    .. new Sprite[] { "armchair", DarkLamp, "🕰️", "cushion" }.Zip(
                        InRows(4, 2, 330, 330, 430, 20),
                        (t, at) => Pic(t, at.X, at.Y, 290)),
                ])),
                Later(Page(Place.Shop, Friend("dad", -60, Pose.Listen, 1.15f), Pic("📦", 520, -180, 380))))],
            [.. things.Select(t => ($"{t.Line} {t.More}".Trim(), t.IsTrue, t.Yes, t.No, t.Page))]);
        foreach (var (statement, thing) in part._twoStateList.Zip(things)) statement.Content = thing.Line;
        return scene;
    }

    public Node V8() => YesNoScenes.Of(new C10_L22_V8(), Place.Classroom, [],
        ("I'm putting on my coat because it's cold.",
            true, "Right, that's a good reason for a coat.", "Then you'll turn blue like my scarf!",
            Page(Place.Snow, Friend("owl", -160, Pose.Shoulders, 1.5f), Pic("🧥", 480, 0, 620))),
        ("Fox opens the fridge because he's tired.",
            false, "Brr! A bed is warmer.", "Right. He's there because he's hungry.",
            Page(Place.Kitchen, Fridge(380, -400), Friend("fox", -420, Pose.Eat, 1.4f, holds: "🍗"))),
        ("We're buying a new sofa because the old one is broken.",
            true, "Right, a spring in your trousers is a reason, too.", "Sit down on it, then! Boing!",
            Home(Pic(OldSofa, 0, -20, 1000))),
        ("I painted the dog because it's Tuesday.",
            false, "And what colour is he on Wednesday?", "Right. Tuesday isn't a reason.",
            Page(Place.Garden, Friend("jun", -420, Pose.Paint, 1.4f),
                Pic("🐩", 420, -80, 620),
                Pill("red", 430, -110, 110, 90, "#F2647AE0"),
                Pill("blue", 540, -60, 100, 90, "#3D9BFFE0"),
                Pill("yellow", 350, -30, 90, 80, "#FFC93CE0"))),
        ("Bear is satisfied because his plate is empty.",
            true, "Right, and his tummy is full.", "Look at his face! Not one crumb is left.",
            Page(Place.Kitchen, Friend("bear", -100, Pose.Shoulders, 1.5f).Feels(Feeling.Content), Pic("🍽️", 560, -200, 420))));

    public Node V9()
    {
        (Node Page, string Line, string[] Answers, string Then)[] asked =
        [
            (Home(Pic(Furniture, 0, 0, 1000)), "What's coming to our new house?", ["furniture", "fruit", "fish"], "New furniture! Mind the door!"),
            (Home(Pic("armchair", 0, -20, 940)),
                "Grandpa reads the newspaper in it.",
                ["armchair", "bath", "basket"],
                "And then it covers his face."),
            (Home(Pic("cushion", 0, 0, 860)), "Jun throws it at Mei.", ["cushion", "stone", "book"], "Puff!"),
            (Home(Pic("☀️", 430, 120, 640), Friend("mum", -300, Pose.Eyes, 1.2f, -420)),
                "The sun is in Mum's eyes. What should she close?",
                ["curtains", "fridge", "umbrella"],
                "Ah, that's better."),
            (Home(Pic(Painting, 0, 20, 900)), "Is that a window? No, it's a …", ["painting", "mirror", "door"], "The ship in it never arrives."),
            (Home(Pic(Comfortable, 0, 0, 1000)),
                "He won't get up. His chair is so …",
                ["comfortable", "noisy", "wet"],
                "It's so comfortable that he missed lunch."),
            (Home(Pic(Satisfied, 0, 0, 960)),
                "No sofa for her, thank you! She's …",
                ["satisfied", "angry", "late"],
                "Purr! That's a satisfied purr."),
            (Home(Pic(OldSofa, 0, -20, 1000)), "Why do we need a new sofa?",
                ["Because it's broken.", "Because it's blue.", "Because it's Monday."],
                "Boing! Ouch!"),
            (Home(Friend("owl", 0, Pose.Think, 1.6f)),
                "She wants to know why. What does she ask?",
                ["What is your reason?", "What is your name?", "What time is it?"],
                "Because!"),
            (Home(Friend("dad", -480, Pose.Think, 1.15f, -420), Pic("lamp", 160, 0, 620), Pic("🏮", 620, 0, 480)),
                "Dad looks at pictures of lamps. What's his plan?",
                ["We're going to buy a lamp.", "We bought a cow.", "We sell the cat."],
                "And this one has a light in it."),
        ];
        var book = new SentenceBook(-140);
        var part = new C10_L22_V9 { problems = [.. asked.Select(a => Ask(a.Line, a.Answers[0]))] };
        part.panels = [.. asked.Select((a, q) =>
        {
            // The right one stands in another place each time.
            string[] mixed = [.. Enumerable.Range(0, 3).Select(i => a.Answers[(i + q) % 3])];
            var letters = OneSize(mixed, 520, 72);
            Node[] cards = [.. mixed.Select((answer, i) =>
            {
                var card = WordCard(answer, 570, 150, (i - 1) * 610, -250);
                card["face"]["text"].Get<Label>()!.FontSize = letters;
                return card;
            })];
            part.cardTransList = [.. part.cardTransList, .. cards];
            part.cards = [.. part.cards, .. mixed.Select(answer => new Card
            {
                _identifier = answer,
                _rightdescription = answer == a.Answers[0] ? a.Then : null,
                _rightaudio = answer == a.Answers[0] ? Spoken(a.Then) : null,
            })];
            return Later(new Node("panel") { With = { book.Picture(a.Page), cards } }.Fill());
        })];
        return WithCounter(On(Place.Room, Scene(part, part.panels)), part, Grows.House);
    }
}
