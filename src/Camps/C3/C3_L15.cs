using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The traffic light is broken, and Fox takes its place.</summary>
public sealed partial class C3_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Stop! Go!", "🚦");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Street,
        Place.Park,
        Place.Street,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["fox", "bear", "fox", "pip", "owl", "panda", "pip", "zarir"];

    public override Word[] Words =>
    [
        new("traffic light", "🚦", "Red, yellow, green! This is a traffic light.", "Three colours in one black box! What is it?"),
        new("stop", "🛑", "This red sign says: Stop!", "It's red, and cars can't go on."),
        new("wait", "✋", "Wait! Here comes a bus.", "Five fingers! What do they say?"),
        new("helmet", helmet, "This is my helmet. It's for my head.", "Don't ride your bike without it!"),
        new("fast", fast, "This car is very fast!", "Zoom! Where is it now?"),
        new("go", "🟢"),
    ];

    public override Phrase[] Phrases => ["Red: stop! Green: go!", "Where is your helmet?", "I can wait."];

    public override Phrase[] Tale => ["The traffic light is broken.", "Fox stands on a box and becomes the light, with an apple, a banana and a frog."];

    const string helmet = "bike-helmet", fast = "fast car";

    static Node Light(string lamp, float x, float height = 560, float y = Ground) => TrafficLight(lamp, x, y, height);

    // A round sign is on it.
    static Node Pole(float x) => Scenic.Box(x, -25, 28, 640, 10, "#C3CCDB", "#8191AD");

    // Each of them is seen from close by while it is told, and does what it is there for.
    public Node V4()
    {
        static Node Rides(float x, float y, float size) => Friend("pip", x, Pose.RideABike, size, y, wears: helmet).AtIt();
        (string Line, Node Thing)[] street =
        [
            ("Here is the traffic light. Red: stop! Green: go!", Playing("light", -640, 30, 240, 560,
                Light("red", -640, 560, -250),
                Light("red", -640, 560, -250).Leaves(2.6f), Light("green", -640, 560, -250).Appears(2.6f))),
            ("Look, a red sign! We stop here.", Playing("sign", -330, 60, 270, 420,
                AsOne(Scenic.Box(-330, -90, 26, 330, 10, "#C3CCDB", "#8191AD"), Pic("🛑", -330, 130, 270)),
                Scenic.Box(-330, -90, 26, 330, 10, "#C3CCDB", "#8191AD"), Pic("🛑", -330, 130, 270).Wobbles(12, .4f).Wobbles(12, 1.3f))),
            ("The bus can wait for us.", Playing("bus", "🚌", 60, 0, 470, bus => bus.Bobs(0, 14, .3f, .2f).Bobs(0, 14, 1, .2f), Friend("mouse", 250, Pose.Run, .5f, -250).Comes(.3f))),
            ("Whoosh! Not so fast, car!", Playing("car", fast, 610, -40, 430, car => car.Moves(-1500, -40, .1f, .7f).Moves(1500, -40, .8f, .02f).Moves(610, -40, .9f, .5f).Sounds("fx:whoosh", .1f))),
            ("I can ride my bike.", Playing("bike", 60, -250, 330, 230, Pic("🚲", 60, -250, 330), Rides(60, -370, .66f).Wears("👒", 0))),
            ("But first I need my helmet.", Playing("helmet", 430, -290, 230, 170, Pic(helmet, 430, -290, 220), Friend("pip", 430, Pose.Head, .8f, -370, wears: helmet).Feels(Feeling.Proud))),
        ];
        (string Line, Node Thing)[] park =
        [
            ("The dog is fast. Run, dog, run!", Playing("dog", -430, 0, 340, 330,
                Friend("🐕", -430, Pose.Sit, .75f, -150), Friend("🐕", -430, Pose.Run, .75f, -150).AtIt().Moves(-200, -150, .2f, .5f).Moves(-560, -150, .8f, .6f).Moves(-430, -150, 1.5f, .3f))),
            ("The snail isn't fast. It has lots of time.", Playing("snail", -560, -270, 240, 230,
                Friend("🐌", -560, Pose.Stand, .55f, -370), Friend("🐌", -560, Pose.Drink, .55f, -370, "☕").Moves(-580, -370, 0, 5))),
            ("Stop the ball!", Playing("ball", -150, -260, 210, 210,
                Pic("⚽", -150, -270, 190), Pic("⚽", -150, -270, 190).Moves(30, -150, .1f, .4f).Leaves(.5f), Friend("mouse", 30, Pose.Catch, .55f, -370, "⚽"))),
            ("The duck can go, and it can swim.", Playing("duck", 230, -50, 260, 260,
                Friend("🦆", 230, Pose.Stand, .6f, -160), Friend("🦆", 230, Pose.Stand, .6f, -160).Moves(400, -130, .3f, 1.6f))),
            ("I can ride my scooter here.", Playing("scooter", 440, -230, 290, 290,
                Pic("🛴", 440, -240, 290), AsOne(Friend("pip", 460, Pose.Push, .75f, -330).AtIt(), Pic("🛴", 440, -240, 290)).Bobs(-80, 30, .2f, .4f).Bobs(-80, 30, 1.1f, .4f))),
            ("Ice cream! I can't wait!", Playing("ice cream", 740, -90, 260, 300,
                Pic("🍦", 740, -90, 270), Friend("bear", 740, Pose.Eat, .66f, -290, "🍦").Feels(Feeling.Yummy))),
        ];
        var part = new C3_L15_V4 { intersectionNo = street.Length };
        Tell(part,
        [
            .. street.Select(t => t.Line),
            "Green! Now we can go to the park.",
            .. park.Select(t => t.Line),
            "What a nice day! Go home now, and look left and right!",
        ]);
        part.itemsList = [.. street.Concat(park).Select(t => t.Thing.Nearer(1.8f))];
        return Scene(part,
            part.firstPanel = Page(Place.Street, street.Select(t => t.Thing)),
            part.secondPanel = Later(Page(new Backdrop(Place.Park, Mood.Evening), [Scenic.Oval(380, -170, 620, 130, "#8FD0FF", "#5DB5F2"), .. park.Select(t => t.Thing)])));
    }

    public Node V5()
    {
        (string Line, int Answer, string Why, string Hint)[] questions =
        [
            ("I want to ride my bike. What do I need?", 1, "Yes! The helmet is good for your head.", "No. It's for your head."),
            ("Can we go, or must we wait? What tells us?", 2, "Yes! Red says stop, and green says go.", "No. It's red, yellow and green."),
            ("Who is very fast?", 4, "Yes! Zoom! Wait, and let it go.", "No. It has four wheels."),
            ("Who can say Stop to all the cars?", 0, "Yes! Cars must stop when he says so.", "No. He has a blue hat."),
            ("Who isn't fast at all?", 3, "Yes! The snail is slow. It has lots of time.", "No. It has its house on its back."),
            ("Ding, ding! What is it?", 5, "Yes! It's the bell. Here comes a bike!", "No. Listen: Ding, ding!"),
        ];
        var part = new C3_L15_V5 { wrongSign = WrongSign(200) };
        part.problems = [.. questions.Select(q => new Question
        {
            _questionText = q.Line,
            _questionAudio = Spoken(q.Line),
            _answer = $"{q.Answer}",
            _extraQuestion = q.Why,
            _extraAudio = Spoken(q.Why),
            _wrongDescription = q.Hint,
            _wrongAudio = Spoken(q.Hint),
        })];
        // Each shows on the road why it is right.
        Node[] things =
        [
            Playing("police",
                250, 70, 240, 400,
                Friend("👮🏻", 250, Pose.Stand, .72f, -95),
                Friend("👮🏻", 250, Pose.Cheer, .72f, -95, "🛑")),
            Playing("helmet",
                -60, -285, 260, 180,
                Pic(helmet, -60, -285, 220),
                Friend("fox", 20, Pose.RideABike, .62f, wears: helmet).Moves(-190, Ground, .2f, 2)),
            Playing("light",
                -400, 50, 200, 420,
                TrafficLight("red", -400, -145, 420),
                TrafficLight("red", -400, -145, 420).Leaves(1.2f),
                TrafficLight("green", -400, -145, 420).Appears(1.2f)),
            Playing("snail", "🐌",
                330, -270, 200,
                snail => snail.Moves(270, -270, 0, 4)),
            Playing("fast", PictureOf("fast"),
                640, -110, 330,
                car => car.Moves(-1400, -110, 0, .8f).Moves(1300, -110, .8f, .02f).Moves(640, -110, .9f, .6f).Sounds("fx:whoosh", 0)),
            Playing("bell", "🔔",
                760, -280, 170,
                bell => bell.Wobbles(30, 0).Wobbles(30, .8f),
                Friend("mouse", 1200, Pose.RideABike, .7f).Moves(560, Ground, .1f, 1.2f)),
        ];
        part.itemsList = [.. things.Select((thing, i) => thing.Nearer().Calls(part.ClickItem, i))];
        return On(Place.Hills, Scene(part,
        [
            Street(-140, 170),
            Host(),
            .. part.itemsList,
            part.wrongSign,
        ]));
    }

    // What is counted drives on, and comes round again.
    public Node V6() => TouchAndCount(("car", "🚗", 5), ("bus", "🚌", 3), ("bike", "🚲", 4)).Standing(
        Page(Place.Hills,
            Pic("scenery/stone bridge", 0, -340, 2200).Floating(),
            Street(-60, 150),
            Scenic.Box(0, -300, 1960, 110, 0, "#E9CFA0")).In(Mood.Evening),
        new(-2200, 0),
        ("car", 270, [(-360, -10), (-70, 0), (220, -10), (510, 0), (800, -10)]),
        ("bus", 330, [(-260, 248), (180, 284), (620, 248)]),
        ("bike", 210, [(-350, -240), (-40, -235), (330, -240), (700, -235)]));

    static Node Street(float y, float height) => Group("street", 0, y, 0, 0,
        [Scenic.Box(0, 0, 1960, height, 0, "#7C8597"), .. SideBySide(7, 300).Select(x => Pill("line", x, 0, 150, 12, Color.White))]);

    public Node V7()
    {
        const int stop = 0, go = 1;
        (string[] Lines, int Answer, Mood Hour, IPiece[] Seen)[] scenes =
        [
            (["The light is red.", "Stop or go?"], stop, Mood.Day, [Light("red", 620, 840, -430)]),
            (["The light is green.", "Stop or go?"], go, Mood.Day, [Light("green", 620, 840, -430)]),
            (["Here comes a fast car!", "Stop or go?"], stop, Mood.Day,
                [Figure(fast, 1300, -170, 640).Moves(560, -170, .4f, 1.2f).Sounds("fx:whoosh", .4f)]),
            (["Ducks on the road!", "Stop or go?"], stop, Mood.Evening,
                [
                    Friend("🦆", 1250, Pose.Walk, 1, -400).Moves(330, -400, .4f, 2.5f),
                    Friend("🐥", 1450, Pose.Walk, .7f, -380).Moves(580, -380, .4f, 2.5f),
                    Friend("🐥", 1600, Pose.Walk, .7f, -400).Moves(780, -400, .4f, 2.5f),
                ]),
            (["The policeman says: Come!", "Stop or go?"], go, Mood.Evening, [Friend("👮🏻", 600, Pose.Beckon, 1.2f, -430)]),
            (["You are on your bike. Where is your helmet? It's at home!", "Stop or go?"], stop, Mood.Evening,
                [Friend("fox", 540, Pose.RideABike, 1.2f, -400).Feels(Feeling.Shy), Big(helmet, 265, 420, 170).Comes(2.5f), Big("❓", 275, 270, 110).Comes(2.8f)]),
            (["No cars, no bikes, and the light is green.", "Stop or go?"], go, Mood.Night, [Light("green", 620, 840, -430), Big("🌕", 360, 370, 190)]),
        ];
        var part = new C3_L17_V5 { clipYes = Spoken("Yes! Well done!"), clipNo = Spoken("Oh no! Look again."), wrongSign = WrongSign(200) };
        part.problems = [.. scenes.Select(s => Ask(string.Join(' ', s.Lines), $"{s.Answer}"))];
        part.phrases = [.. scenes.Select((s, i) => Paced(i, s.Lines))];
        // After "go" Pip walks to the other side; after "stop" she waits with one foot in the air.
        static Node Answer(Sprite picture, Color colour, float x, Node waits, Node does)
        {
            var answer = Group(picture.Name,
                x, 280, 280, 280,
                new Shape { Color = Color.White, Radius = 150, Border = 20, BorderColor = colour, Shadow = 12, Lip = 14 },
                Pic(picture, 0, 0, 200),
                RightMark(280, 280));
            answer["right"].Add(new ComesAlive { Waits = waits, Does = does });
            return answer;
        }
        part.itemsList = [.. scenes.Select(s =>
        {
            var pip = Friend("pip", -640, Pose.Think, 1.3f, -420);
            var (waits, walks) = (Later(Friend("pip", -600, Pose.Kick, 1.3f, -420).AtIt()), Later(Friend("pip", -640, size: 1.3f, y: -420).Walks(1150)));
            return Later(AsOne(
                Group("seen", 0, 0, World.Width, World.Height, [Landscape(new(Place.Street, s.Hour), 1.35f, 150, 60), Pole(-330), Pole(0), .. s.Seen, pip, waits, walks]),
                Group("answers",
                    0, 0, World.Width, World.Height,
                    Answer("✋", Color.Red, -330, pip, waits).Calls(part.ClickBtn, stop),
                    Answer("🚶🏻", Color.Green, 0, pip, walks).Calls(part.ClickBtn, go))));
        })];
        part.itemsList[0].Show();
        return Scene(part, [.. part.itemsList, part.wrongSign]);
    }

    // The first line only opens the quiz.
    public Node V8()
    {
        var part = new C3_L15_V8 { wrongSign = WrongSign(200) };
        part.problems =
        [
            Ask("Zarir is our policeman today. Listen to him, and touch the right sign!"),
            Ask("It can say stop, wait and go.", "0"),
            Ask("Your head needs it on a bike.", "1"),
            Ask("It's red from top to bottom. Stop!", "2"),
            Ask("Who wins the race?", "3"),
            Ask("One hand says: Wait!", "4"),
            Ask("It's round and green. Now you can walk.", "5"),
            Ask("Where is your helmet?", "1"),
            Ask("Whoosh! It's first again.", "3"),
            Ask("Red, yellow, green, and red again!", "0"),
            Ask("Don't go! Find the hand.", "4"),
        ];
        // A bridge for the fast, and signs for all the others.
        const float feet = -185;
        static Node Round(Sprite picture, Color colour, float x) => Group("sign", x, 60, 230, 230,
            new Shape { Color = Color.White, Radius = 115, Border = 18, BorderColor = colour },
            Pic(picture, 0, 0, 150));
        static Node Post(float x) => Scenic.Box(x, -60, 24, 250, 10, "#C3CCDB", "#8191AD");
        Node[] signs =
        [
            Playing("light",
                -350, 10, 190, 390,
                TrafficLight("red", -350, feet, 390),
                TrafficLight("yellow", -350, feet, 390).Leaves(.6f),
                TrafficLight("green", -350, feet, 390).Appears(.6f)),
            Playing("helmet",
                640, -60, 300, 300,
                Group("bike", 0, 0, 0, 0, Pic("🚲", 640, -80, 270), Pic(helmet, 670, 50, 150)),
                Friend("panda", 640, Pose.RideABike, .5f, feet, wears: helmet)),
            Playing("stop",
                120, 60, 250, 250,
                Pic("🛑", 120, 60, 250),
                Pic("🛑", 120, 60, 250).Wobbles(10, .5f), Pic("🚕", 900, -120, 210).Moves(330, -120, 0, .5f)),
            Playing("fast", PictureOf("fast"),
                330, 300, 290,
                car => car.Moves(-1300, 300, 0, .6f).Moves(1300, 300, .6f, .02f).Moves(330, 300, .7f, .6f).Sounds("fx:whoosh", 0)),
            Playing("wait",
                -115, 60, 230, 230,
                Round("✋", Color.Red, -115),
                Round("✋", Color.Red, -115), Friend("mouse", 15, Pose.Kick, .45f, feet).AtIt().Comes(.1f)),
            Playing("green",
                350, 60, 230, 230,
                Round("🟢", Color.Green, 350),
                Round("🟢", Color.Green, 350), Friend("duck", 520, Pose.Walk, .45f, feet).Walks(130)),
        ];
        part.itemsList = [.. signs.Select((sign, i) => sign.Calls(part.ClickItem, i))];
        var quiz = WithCounter(On(Place.SchoolYard, Scene(part,
            [
                Post(-115), Post(120), Post(350),
                Scenic.Box(330, 212, 1500, 44, 12, "#8C96AA", "#6E788E"),
                Friend("zarir", -760, Pose.Point, wears: "🧢"),
                .. part.itemsList,
                part.wrongSign,
            ])).In(Mood.Evening), part, Grows.Train)
            .Ends("zarir", "Green! Go, train, go!");
        // The train waits for the light. Whatever is called "rails" stays when it leaves.
        var station = quiz.Below<Growing>()!.Node;
        station.Add(Named("rails", TrafficLight("red", 1690, 0, 330)).With(answer: 0));
        station.Add(Named("rails", TrafficLight("green", 1690, 0, 330)).With(GrownPiece.End));
        return quiz;
    }

    [ModuleInitializer]
    internal static void PaintFastCar() =>
        Sprite.Paint(fast, 512, () => Group("", 0, 0, 500, 500, Pic("💨", 140, 20, 250), Pic("🏎️", -15, 60, 485)));
}
