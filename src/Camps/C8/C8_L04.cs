using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Sixteen friends go to the zoo and seventeen come home, since Fox sleeps under his seat and a penguin has found his cap.</summary>
public sealed class C8_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Our school trip", "🚌");

    public override Place[] Places =>
    [
        Place.Bus,
        Place.Street,
        Place.Park,
        Place.Zoo,
        Place.Bus,
        Place.Kitchen,
        Place.Classroom,
        Place.Street,
    ];

    public override string[] Hosts => ["owl", "rabbit", "mei", "jun", "panda", "grandma", "mei", "fox"];

    public override Word[] Words =>
    [
        new("went", Went),
        new("saw", Saw),
        new("ate", Ate),
        new("drank", Drank),
        new("had a picnic", Picnic),
        new("took photos", Photos),
        new("came home", Home),
    ];

    public override Phrase[] Phrases => ["We went to the zoo.", "What did you see?", "I saw a panda."];

    public override Phrase[] Tale => ["Sixteen friends went to the zoo, and fifteen came home.", "Where was Fox?", "He was on the bus all day, asleep!"];

    const string Cap = "red cap", Went = "went by bus", Picnic = "picnic for two", Home = "Pip at her door", Guest = "penguin in the fridge";

    static readonly Sprite
        Saw = Doing("jun", Pose.UseATelescope),
        Ate = Doing("bear", Pose.Eat),
        Drank = Doing("rabbit", Pose.Drink),
        Photos = Doing("panda", Pose.TakeAPhoto);

    [ModuleInitializer]
    internal static void Paint()
    {
        Coats.Dye(Cap, "🧢", new(1, .25f, .25f), .12f);
        Sprite.Paint(Went, () =>
        [
            Flat("road", 0, -190, 590, 120, "#8C97AB", 40),
            Flat("line", 0, -190, 420, 14, Color.White, 7),
            Pic("🚌", -40, 10, 460),
            Pic("💨", 235, -100, 130),
        ]);
        Sprite.Paint(Picnic, () =>
        [
            Pic("picnic", 0, -120, 560),
            Friend("mei", -165, Pose.SitOnTheGround, .8f, -110),
            Friend("panda", 165, Pose.SitOnTheGround, .75f, -110),
        ]);
        Sprite.Paint(Home, () =>
        [
            Pic("🏠", -90, 60, 470),
            Friend("pip", 160, Pose.Run, .95f, -290),
        ]);
        Sprite.Paint(Guest, () =>
        [
            Flat("fridge", -40, 0, 400, 590, "#A9C6E2", 44),
            Flat("inside", -40, 0, 350, 540, "#F3FAFF", 30),
            Pill("shelf", -40, 130, 330, 14, "#BCD6EC"),
            Pic("🧀", -120, 190, 100),
            Pic("🥛", 0, 195, 110),
            Pic("🐧", -40, -70, 330),
            Pic(Cap, -46, 70, 160),
            Flat("door", 225, 0, 110, 590, "#C3D8EE", 30),
        ]);
    }

    static Node Penguin(float x, float y, float size, bool hasCap = true) => Group("penguin", x, y, size, size,
        Pic("🐧", 0, 0, size),
        hasCap ? Pic(Cap, -size * .02f, size * .38f, size * .42f) : null);

    // The school's own bus, with whoever looks out of its windows.
    static Node SchoolBus(float x, params IReadOnlyList<string> friends) => Group("bus", x, -80, 1150, 560,
    [
        Flat("body", 0, 10, 1150, 420, "#FFC23D", 80),
        Flat("stripe", 0, -95, 1150, 36, "#2F5D8C", 0),
        .. friends.SelectMany((who, i) => new[]
        {
            Flat("window", -455 + i * 182, 80, 162, 180, "#DDF3FF", 34),
            Pic(Role.Friends[who].Head, -455 + i * 182, 68, 150),
        }),
        .. new[] { -350f, 350 }.SelectMany(at => new[] { Pill("tyre", at, -205, 170, 170, "#3B3F55"), Pill("wheel", at, -205, 80, 80, "#DCE7F5") }),
    ]);

    public Node V1() => Story(
        ([("owl", "… fourteen, fifteen, sixteen. Off we go!")],
            Page(Place.Street,
                SchoolBus(330, "mei", "jun", "bear", "panda", "rabbit", "pip"),
                Friend("owl", -790, Pose.PointUp, 1.05f),
                Friend("fox", -440, Pose.Stand).Feels(Feeling.Tired).OnFace(Pic(Cap, 0, 0, 0), -.46f, .52f))),
        ([("mei happy", "We went to the zoo by bus.")],
            Page(Place.Hills,
                SchoolBus(-300, "owl", "jun", "bear", "panda", "rabbit", "mei").Rocks(4).Walks(200, .2f),
                Pic(Cap, 200, 210, 170).Moves(-620, -290, 1, 1.2f))),
        ([("panda", "I saw a panda! He saw me, too.")],
            Page(Place.Zoo,
                Flat("frame", 370, -60, 560, 720, "#E0A24D", 280),
                Flat("glass", 370, -60, 500, 660, "#D8F1FF", 250),
                Friend("panda", 370, Pose.Jump, 1.05f, -300).Does(Pose.Wave, 1.4f),
                Friend("panda", -330, Pose.Jump, 1.15f).Does(Pose.Wave, 1.4f))),
        ([("jun", "I ate my noodles, and so did he.")],
            Page(Place.Zoo,
                Friend("jun", -430, Pose.Hold, 1.2f, holds: "🍜").Feels(Feeling.Surprised),
                Friend("🐵", 430, Pose.Pull, 1.15f).AtIt().Feels(Feeling.Yummy),
                new Node("noodle")
                {
                    With = { new Line
                {
                    Points = [new(-350, 32), new(-180, -40), new(0, -60), new(180, -40), new(350, 10)],
                    Thickness = 20,
                    Color = "#F2B640",
                    Touchable = false,
                } }
                })),
        ([("rabbit", "We had a picnic next to the penguins.")],
            Page(Place.Zoo,
                Pic("picnic", 0, -260, 880),
                Friend("rabbit", -520, Pose.Drink, 1.2f),
                Friend("bear", 560, Pose.Eat, 1.1f),
                Penguin(60, -70, 330),
                Pic("bow-tie", 62, -110, 100))),
        ([("panda", "I took photos of everybody. Smile!")],
            Page(Place.Zoo,
                Friend("panda", -680, Pose.TakeAPhoto, 1.15f),
                Friend("bear", -200, Pose.Wave),
                Friend("mei", 60, Pose.Cheer),
                Penguin(290, -215, 270),
                Friend("rabbit", 520, Pose.Cheer),
                Friend("jun", 770, Pose.Wave))),
        ([("owl", "… fifteen, sixteen. Very good!")],
            Page(new Backdrop(Place.Street, Mood.Evening),
                SchoolBus(380, "mei", "jun", "bear", "panda", "rabbit", "pip"),
                Friend("owl", -760, Pose.Clap, 1.1f),
                Penguin(-900, -210, 270).Moves(-380, -210, .2f, 2.4f))),
        ([("rabbit", "Fox, you are so cold today. And why do you smell of fish?")],
            Page(Place.Bus,
                Friend("rabbit", -260, Pose.Think, 1.3f).Feels(Feeling.Worried),
                Penguin(240, -130, 440),
                Pic("🐟", 470, -250, 170))),
        ([("mum happy", "You came home! Now, Fox, what did you see?"), ("🐧", "Kraak!")],
            Page(Place.LivingRoom,
                Friend("mum", -420, Pose.OpenADoor, 1.1f),
                Penguin(900, -170, 350).Moves(260, -170, .3f, 1.6f))),
        ([("fox tired", "Good morning! When do we get to the zoo?")],
            Page(Place.Bus,
                Friend("fox", 180, Pose.Crawl, 1.2f).Feels(Feeling.Tired).Does(Pose.WakeUp, 1.6f),
                Friend("owl", -760, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Friend("rabbit", -430, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Penguin(620, -170, 350))),
        ([("owl surprised", "Sixteen went, and seventeen came home!")],
            Page(Place.Bus,
                Friend("owl", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Penguin(100, -165, 350).Moves(215, -165, .4f, .5f),
                Friend("fox", 440, Pose.Hug, 1.2f).Feels(Feeling.Happy))));

    public Node V2() => ReadTheCard(
    [
        (Taught("went", "We went over the bridge."), Pic("🚌", 840, -105, 270).Moves(760, -105, .2f, 1.2f)),
        (Taught("saw", "Jun saw nothing. The giraffe was in front of him!"), Friend("jun", -470, Pose.UseATelescope, .58f)),
        (Taught("had a picnic", "They had a picnic in the rain."), Group("picnic", 75, -210, 380, 300,
            Pic("picnic", 0, -50, 300),
            Friend("mouse", -130, Pose.SitOnTheGround, .52f, -110),
            Friend("mei", 130, Pose.SitOnTheGround, .42f, -110),
            Pic("🌧️", 0, 150, 170).Comes(.6f))),
        (Taught("took photos", "Panda took photos of his own ear."), Friend("panda", -225, Pose.TakeAPhoto, .56f)),
        (new("drank", Doing("bear", Pose.Drink, "🪣"), "Bear drank from a bucket.", ""), Friend("bear", 350, Pose.Drink, .56f, holds: "🪣")),
        (Taught("came home", "Pip came home with muddy shoes."), Friend("pip", 550, Pose.Run, .56f)),
    ],
        Flat("bridge", 770, -250, 360, 44, "#B9805A", 20),
        Flat("pillar", 640, -300, 50, 100, "#A9704A", 8),
        Flat("pillar", 900, -300, 50, 100, "#A9704A", 8));

    public Node V3() => TellAndAsk(
    [
        Taught("went", "The bus went up the hill.", "Brrrm! Bye-bye, school!"),
        Taught("saw", "Jun saw a bird in a very high tree.", "What did Jun see? It was far away."),
        Taught("ate", "Bear ate four sandwiches.", "Oh no, the lunch box is empty!"),
        Taught("drank", "Rabbit drank something orange.", "The glass is empty, too, and her nose is orange."),
        Taught("had a picnic", "Mei and Panda had a picnic.", "There are ants on the blanket."),
        Taught("came home", "Pip came home at six.", "\"Mum! I'm back!\""),
    ], Telling.Photos).ToldOn(
        Page(Place.Hills, Pill("hill", 240, -330, 900, 260, "#7CC95E"), Pic("🚌", 560, -210, 360).Moves(90, -90, .1f, 1.4f).Turns(-10, .1f, .4f)),
        Page(Place.Forest, Pic("🌳", 240, -80, 560), Pic("🐦", 240, 40, 130).Hops(high: 30), Friend("jun", -90, Pose.UseATelescope, .68f).FacingRight()),
        Page(Place.Park,
            [Friend("bear", 150, Pose.Eat, .8f), .. Enumerable.Range(0, 3).Select(i => Pic("🥪", -130, -270 + i * 90, 130).Leaves(2.4f - i * .7f))]),
        Page(Place.Park, Friend("rabbit", 150, Pose.Drink, .84f), Pic("🥕", -110, -210, 190).Rocks(12)),
        Page(Place.Park,
            Pic("picnic", 65, -240, 430),
            Friend("mei", -130, Pose.SitOnTheGround, .62f),
            Friend("panda", 270, Pose.SitOnTheGround, .58f),
            Pic("🐜", -400, -330, 70).Moves(50, -300, .2f, 1.6f)),
        Page(new Backdrop(Place.Street, Mood.Evening), Pic("🏠", 210, -110, 480), Friend("pip", -600, Pose.Run, .66f).Moves(-90, Ground, .1f, 1.2f)));

    public Node V4() => AskedGrids.Of(new C8_L04_V4(), Place.Zoo, "What did we see, eat and drink? Here it is!",
        [
            Seen("lion", "🦁", "We saw a lion. He was asleep.", Pic("🦁", 0, -15, 170).Turns(-14, .1f, .4f), Pic("💤", 100, 50, 90).Comes(.4f)),
            Seen("elephant", "🐘", "We saw an elephant in the shower.",
                [Pic("🐘", -10, -20, 170), Pic("🚿", 100, 60, 100), .. SideBySide(3, 40).Select((x, i) => Pic("💧", 50 + x, 40, 40).Moves(30 + x, -70, i * .4f, .6f))]),
            Seen("giraffe", "🦒", "The giraffe saw us first.", Pic("🦒", -60, 0, 180).Grows(1.25f, .2f, .8f), Visitor("mei", Pose.Wave)),
            Seen("monkey", "🐒", "The monkey took my hat!", Pic("🐒", -10, -10, 180), Pic("👒", 150, 60, 90).Moves(-42, 66, .2f, .8f)),
            Seen("penguin", "🐧", "We saw thirty penguins in a row.", [.. SideBySide(4, 80).Select((x, i) => Pic("🐧", x, -20, 110).Comes(i * .3f))]),
            Seen("crocodile", "🐊", "I saw the crocodile's teeth. All of them!", Pic("🐊", -20, -10, 180).Hops(high: 30), Pic("🦷", 110, 50, 80).Comes(.4f)),
            Seen("parrot", "🦜", "The parrot said good morning at three o'clock.", Pic("🦜", -60, 0, 170).Rocks(10), Pic("clock 3:00", 90, 10, 120)),
            Seen("zebra", "🦓", "We saw a zebra in pyjamas. Or was it his skin?", Pic("🦓", -50, 0, 170), Pic("pyjamas", 90, 0, 130).Rocks(10)),
            Seen("noodles", "🍜", "I ate noodles with a monkey.", Visitor("jun", Pose.Eat, -70, "🍜"), Pic("🐒", 80, -15, 140).Hops(high: 30)),
            Seen("sandwich", "🥪", "Bear ate a sandwich as big as a shoe.", Visitor("bear", Pose.Eat, -60), Pic("👟", 90, -40, 110)),
            Seen("ice cream", "🍦", "Pip ate ice cream with her whole face.", Visitor("pip", Pose.Eat, 0, "🍦"), Pic("🍦", 0, 30, 80).Comes(.6f)),
            Seen("banana", "🍌", "Nobody ate the banana. Or did they?",
                Pic("🍌", 50, -20, 140).Leaves(.8f), Pic("banana-skin", 50, -40, 120).Comes(.8f), Pic("🐒", -90, 0, 130)),
            Seen("water", "💧", "The elephant drank all our water.", Pic("💧", -90, -10, 120).Grows(.2f, .3f, 1.4f), Pic("🐘", 60, -10, 170)),
            Seen("milk", "🥛", "Mouse drank milk.", Visitor("mouse", Pose.Drink, 0, "🥛")),
            Seen("juice", "🧃", "Rabbit drank carrot juice.", Visitor("rabbit", Pose.Drink, -40), Pic("🥕", 90, -20, 110).Rocks(12)),
            Seen("tea", "🍵", "Owl drank tea on the bus. Splash!", Visitor("owl", Pose.Drink, -40, "🍵"), Pic("💦", 70, -10, 110).Comes(.6f)),
        ],
        ("It was in the shower, and it was still thirsty.", "elephant", "It's grey and heavy."),
        ("We wanted to say hello, but it snored.", "lion", "It's a very big cat."),
        ("Only her beak was still yellow. What did Pip eat?", "ice cream", "It was cold and white."),
        ("They were all in black and white, like waiters.", "penguin", "They can swim."),
        ("It was in a bag, then in a tree. Where is the peel?", "banana", "It's long and yellow."),
        ("The bus went over a stone, and her dress was hot. / What did she drink?", "tea", "It was in a cup."),
        ("Hey, that hat is mine! Who took it?", "monkey", "It likes to climb."),
        ("It can say my name, but it isn't my friend yet.", "parrot", "It has feathers."))
        // Eight animals at home, and below them the picnic.
        .Lying(Group("zoo", 160, 89, 0, 0,
        [
            Flat("paths", 0, 0, 1490, 870, "#F0DDB4", 40),
            .. InRows(8, 4, 362, 213, 0, 213).Zip(new Color[] { "#F5CF7E", "#A8DDEB", "#B9E29A", "#8FD07C", "#E3F3FF", "#7CC4F2", "#8FD07C", "#F5CF7E" },
                (at, ground) => Flat("home", at.X, at.Y, 344, 196, ground, 60)),
            Flat("blanket", 0, -213, 1440, 412, "#EE7F7F", 30),
            .. SideBySide(8, 181).Select(x => Flat("stripe", x, -213, 44, 412, "#F7A8A0", 0)),
            .. InRows(8, 4, 362, 213, 0, -213).Select(at => Pill("plate", at.X, at.Y, 196, 196, "#FFF7E8")),
        ]));

    static Cell Seen(string name, Sprite picture, string line, params Node[] doing) => new(name, picture, line, Lives: AsOne(doing));

    static Node Visitor(string who, Pose pose, float x = 80, Sprite? holds = null) => Friend(who, x, pose, .31f, -92, holds);

    public Node V5() => Song("panda",
        ("We went to the zoo on a yellow bus!",
            Page(Place.Hills,
                SchoolBus(120, "mei", "jun", "bear", "fox", "rabbit", "pip").Rocks(3),
                Friend("panda", -720, Pose.PlayTheGuitar, 1.1f))),
        ("We saw a giraffe, and it looked at us.",
            Page(Place.Bus,
                Pic("🦒", 1300, 40, 780).Moves(520, 40, .2f, 1.4f),
                Friend("panda", -560, Pose.PlayTheGuitar, 1.15f),
                Friend("pip", 20, Pose.Cheer, 1.15f).Feels(Feeling.Surprised))),
        ("We ate and we drank in the warm, green grass.",
            Page(Place.Meadow,
                Pic("picnic", -40, -280, 620),
                Friend("panda", -660, Pose.PlayTheGuitar, 1.1f),
                Friend("bear", -180, Pose.Eat, 1.05f),
                Friend("rabbit", 160, Pose.Drink, 1.1f),
                Pic("🐐", 620, -140, 440),
                Pic("📖", 400, -160, 170).Grows(.3f, .6f, 2.4f))),
        ("We came home late, with the whole big class!",
            Page(new Backdrop(Place.Street, Mood.Night),
                Pic("🏠", 560, 20, 760),
                Friend("panda", -760, Pose.PlayTheGuitar, 1.05f),
                Friend("mei", -430, Pose.Run, 1.05f),
                Friend("jun", -160, Pose.Run, 1.05f),
                Friend("pip", 110, Pose.Run, 1.1f),
                Penguin(330, -215, 270))));

    public Node V6() => Dialogue(
        ("grandma surprised", "A penguin! What did you do at the zoo?", $"{Guest} at 0 -60 size 2, fox shy"),
        ("fox sad", "I went there, but I only saw the bus."),
        ("grandma holds 🥪", "Did you eat anything?", "fox hungry"),
        ("fox laughs", "No, but he did!", "grandma surprised stands, 🥪 at 10 -150 size .5"),
        ("grandma phones", "Hello, is that the zoo? We have your waiter.", "fox listens, 🥪 goes"),
        ("fox happy waves", "Come on, my friend. Now I can see the zoo!", $"{Guest} goes, 🐧 at 280 -190, grandma waves"));

    static readonly (int Hour, int Minute, string Name, string Line, string Who, Pose Pose, string Did, Func<Node> Photo)[] day =
    [
        (8, 0, "bus", "At eight o'clock we went to the zoo.", "mei", Pose.Wave, "went by bus",
            () => Page(Place.Hills, SchoolBus(180, "owl", "jun", "bear", "panda", "rabbit", "mei"))),
        (9, 0, "lions", "At nine we saw the lions.", "jun", Pose.UseATelescope, "saw lions",
            () => Page(Place.Zoo, Pic("🦁", 60, -40, 560), Pic("🦁", 600, -100, 420))),
        (10, 30, "camera", "At half past ten Panda took photos.", "panda", Pose.TakeAPhoto, "took photos",
            () => Page(Place.Zoo, Friend("panda", 0, Pose.TakeAPhoto, 1.25f), Penguin(560, -130, 420))),
        (12, 0, "blanket", "We had a picnic at noon.", "bear", Pose.Eat, "had a picnic",
            () => Page(Place.Meadow, Pic("picnic", 200, -180, 620), Friend("mei", -180, Pose.SitOnTheGround, 1.05f), Friend("bear", 640, Pose.Eat, 1.05f))),
        (2, 0, "juice", "At two everybody drank juice.", "rabbit", Pose.Drink, "drank juice",
            () => Page(Place.Park, Friend("rabbit", -60, Pose.Drink, 1.25f), Friend("jun", 340, Pose.Drink, 1.15f), Friend("pip", 720, Pose.Drink, 1.2f))),
        (4, 0, "house", "At four we came home.", "pip", Pose.Run, "came home",
            () => Page(new Backdrop(Place.Street, Mood.Evening), Pic("🏠", 420, 20, 820), Friend("pip", -160, Pose.Run, 1.2f))),
    ];

    public Node V7()
    {
        Vector2[] places = [.. InRows(6, 3, 448, 280, 205, 130)];
        var host = Host();
        var part = new C8_L04_V7
        {
            contentList = [.. day.Select(d => d.Line)],
            clipList = Spoken(day.Select(d => d.Line)),
            cards = [.. day.Select(d => new Card { _identifier = d.Name })],
            cardTransList = [.. day.Zip(places, (d, at) => Hour(d.Name, at, d.Hour, d.Minute,
                RightMark(430, 262),
                Group("face", 0, 0, 430, 262, Photo(d.Photo(), 0, 0, 410)),
                WrongSign(150)))],
            problems =
            [
                Ask("What did they see before the picnic?", "lions").Reply("The clocks can help you."),
                Ask("What did they drink in the afternoon?", "juice"),
                Ask("How did they get there?", "bus"),
                Ask("\"Say cheese!\" What did Panda need?", "camera"),
            ],
        };
        var plan = Group("plan", 0, 0, 0, 0, part.cardTransList);
        part.nextquiz = Later(Again(plan, places));
        return On(Place.Classroom, Scene(part,
            Flat("board", 205, 130, 1390, 600, "#2F7D5C", 40),
            host,
            plan,
            Group("intro", 0, 0, 0, 0, day.Zip(places, (d, at) =>
            {
                var hour = Group(d.Name, 0, 0, 0, 0,
                    new Instead { of = host },
                    Group("frame",
                        at.X, at.Y, 452, 284,
                        new Shape { Color = Color.Clear, Radius = 54, Border = 16, BorderColor = Color.Yellow, Touchable = false }),
                    Friend(d.Who, -730, d.Pose, 1.1f));
                return d == day[0] ? hour : Later(hour);
            })),
            part.nextquiz));
    }

    static Node Hour(string name, Vector2 at, int hour, int minute, params IEnumerable<Node> with) =>
        Panel(name, at.X, at.Y, 430, 262, Color.White, [.. with.Take(2), Time(hour, minute), .. with.Skip(2)]);

    static Node Time(int hour, int minute) => Pic($"clock {hour}:{minute:00}", -135, 45, 160);

    // Only the clocks are left: what did they do then?
    static Node Again(Node plan, Vector2[] places)
    {
        (string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("It's eight o'clock. What did they do?", "went by bus", "They went by bus.", "Think: how does a trip begin?"),
            ("And at nine? Roar!", "saw lions", "They saw lions.", "Who says roar?"),
            ("Half past ten. Click!", "took photos", "They took photos.", "Panda has a camera."),
            ("Twelve o'clock, and everybody was hungry.", "had a picnic", "They had a picnic.", "They sat on a blanket."),
            ("Two o'clock. It was hot!", "drank juice", "They drank juice.", "They were thirsty."),
            ("Four o'clock. \"Hello, Mum!\"", "came home", "They came home.", "Where is Mum?"),
        ];
        int[] order = [3, 0, 5, 2, 4, 1];
        var part = new C8_L04_V7_quiz
        {
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong)),
            ],
        };
        return Scene(part,
            new Instead { of = plan },
            Group("clocks", 0, 0, 0, 0, day.Zip(places, (d, at) => Hour("clock", at, d.Hour, d.Minute, Flat("empty", 0, 0, 410, 231, "#DDE7F0", 32)))),
            Group("schedule", 0, 0, 0, 0,
                day.Zip(places, (d, at) => Later(Group(d.Did, at.X, at.Y, 410, 231, new PopUp(), Photo(d.Photo(), 0, 0, 410), Time(d.Hour, d.Minute))))),
            Group("ButtonPanel", 205, -266, 0, 0, order.Select((d, i) => Panel(day[d].Did, (i - 2.5f) * 234, 0, 218, 128, Color.White,
                RightMark(218, 128),
                Text(day[d].Did, 42, 0, 0, 170, 120, weight: 800),
                WrongSign(90)).Calls(part.OnButtonClick))));
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("giraffe", "🦒"),
            ("penguin", "🐧"),
            ("lion", "🦁"),
            ("parrot", "🦜"),
            ("sandwich", "🥪"),
            ("ice cream", "🍦"),
            ("juice", "🧃"),
            ("camera", "📷"),
            ("blanket", "picnic"),
            ("bus", "🚌"),
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("We looked up and up and up. / What did we see?", "giraffe", "We saw a giraffe, up to its knees."),
            ("\"Smile, everybody!\" / What did Panda take photos with?", "camera", "Click! Everybody had a funny face."),
            ("Rabbit was thirsty. / What did she drink?", "juice", "She drank it in one second."),
            ("There was bread, cheese and more bread. / What did Bear eat?", "sandwich", "Yes, and then he ate another one."),
            ("It came home with us, / and it smelled of fish.", "penguin", "And it has Fox's cap."),
            ("Fox was asleep all day. / Where was he?", "bus", "He saw the zoo in his dream."),
            ("We put it on the grass. / Then we had a picnic.", "blanket", "The ants came, too."),
            ("It was red, and it could say hello. / What was it?", "parrot", "Hello, hello, hello!"),
            ("It had a big mane and a big mouth. / We went past on tiptoe.", "lion", "Shh! It was still asleep."),
            ("It was cold and sweet, and it was on her nose. / What did Pip eat?", "ice cream", "Her nose ate the rest."),
        ];
        var windows = StageFor(cards, Staging.Bus).Mixed();
        var part = new C8_L04_V8
        {
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
            cardTransList = [.. windows.Cards],
            questions =
            [
                .. asked.Select(a => new C8_L04_V8_Question
                {
                    _questionText = a.Line.Split(" / "),
                    _questionAudio = Spoken(a.Line.Replace(" / ", " ", StringComparison.Ordinal)),
                    _answer = a.Answer,
                    _rightText = a.Reply,
                    _rightAudio = Spoken(a.Reply),
                }),
            ],
        };
        return WithCounter(On(Place.Street, Scene(part, [windows.Scenery, Host(), .. windows.Cards])), part, Grows.Rocket).WhenFound(
            ("giraffe", Pic("🌿", 75, 60, 90).Rocks(12)),
            ("camera", Pic("✨", 70, 60, 90).Hops()),
            ("juice", Pic("🥕", 75, 50, 90).Hops()),
            ("sandwich", Pic("🥪", 70, 70, 90).Hops()),
            ("penguin", Pic(Cap, 0, 80, 100).Hops(high: 30)),
            ("bus", Pic("💤", 70, 70, 100).Hops()),
            ("blanket", Pic("🐜", -70, -60, 60).Moves(60, 10, .1f, 1.5f)),
            ("parrot", Pic("💬", 75, 70, 90).Hops()),
            ("lion", Pic("💤", 70, 70, 90).Hops()),
            ("ice cream", Pic("🐥", 65, 60, 100).Hops()));
    }
}
