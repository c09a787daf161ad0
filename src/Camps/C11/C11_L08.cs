using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Experiment day: what bounces, what breaks, and what is on the ceiling afterwards.</summary>
public sealed class C11_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What happens if…?", "⚗️");

    public override Place[] Places =>
    [
        Place.Laboratory,
        Place.Garden,
        Place.Paper,
        Place.Kitchen,
        Place.SchoolYard,
        Place.Classroom,
        Place.Castle,
        Place.Sea,
        Place.Park,
    ];

    public override string[] Hosts => ["owl", "owl", "fox", "zarir", "rabbit", "owl", "mouse", "pip", "fox"];

    public override Word[] Words =>
    [
        new("experiment", "⚗️"),
        new("result", Result),
        new("bounce", "🏀"),
        new("burst", Burst),
        new("burn", "🕯️"),
        new("spill", "spilt milk"),
        new("stick together", "🧲"),
    ];

    public override Phrase[] Phrases => ["What happens if you drop an egg?", "If you drop an egg, it breaks.", "Let's try it!"];

    public override Phrase[] Tale => ["\"What happens if I shake this bottle?\" asks Fox.", "The answer is on the ceiling, on the lamp and on Bear."];

    const string Result = "three drawings and a tick", Bounce = "ball and its jumps", Burst = "burst-balloon", Stick = "magnet full of spoons",
        Broken = "broken egg", Fizz = "shaken lemonade";

    static readonly Color milk = "#FFFFFF";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Result, () =>
        [
            Flat("page", 0, 0, 470, 570, "#FFFDF2", 30),
            Flat("margin", -215, 0, 40, 570, "#3D9BFF", 20),
            Pic("⚽", -90, 170, 130),
            Pic("🥚", 90, 170, 130),
            Pic("🎈", -90, 10, 140),
            Flat("line", 95, 40, 150, 16, "#9BB0D0", 8),
            Flat("line", 95, -10, 150, 16, "#9BB0D0", 8),
            Pic("✅", 20, -170, 200),
        ]);
        Sprite.Paint(Bounce, () =>
        [
            Flat("floor", 0, -250, 580, 30, "#A9704A", 15),
            Stroke("M -280 200 Q -230 200 -190 -220 Q -90 240 10 -220 Q 70 60 130 -130", 16, "#FFC93C"),
            Pic("🏀", 170, -60, 210),
        ]);
        Sprite.Paint(Stick, () =>
        [
            Pic("🥄", -180, -110, 260).Turned(50),
            Pic("🥄", -60, -170, 260).Turned(25),
            Pic("🥄", 60, -170, 260),
            Pic("🥄", 180, -110, 260).Turned(-30),
            Pic("🧲", 0, 90, 380).Turned(-135),
        ]);
        Sprite.Paint(Fizz, () => [Pic("bottle", 0, 0, 590), Oval(0, -75, 190, 190, "#FFFDF2"), Pic("🍋", 0, -75, 165)]);
        Sprite.Paint(Broken, () =>
        [
            Oval(0, -90, 540, 270, Color.White, "#D5E0EC"),
            Oval(-190, -190, 150, 90, Color.White, "#D5E0EC"),
            Oval(190, 10, 170, 110, Color.White),
            Oval(10, -60, 210, 170, "#FFC02E", "#F09A1A"),
            Cut("M -260 120 L -190 60 L -140 120 L -80 50 L -60 160 Q -170 280 -260 120 Z", 16, "#D99A66", "#B97A48"),
            Cut("M 60 160 L 110 80 L 150 150 L 210 100 L 240 190 Q 150 290 60 160 Z", 16, "#D99A66", "#B97A48"),
        ]);
    }

    // A tall glass on the table, with whatever is in it.
    static Node Glass(float level, float egg = 0, bool salty = false) => Group("glass", 190, 130, 0, 0,
    [
        Flat("water", 0, -190 + level / 2, 250, level, salty ? "#4FA9E2" : "#6FC3F5", 20),
        .. salty ? InRows(6, 3, 70, 60, 0, -120).Select(at => Oval(at.X, at.Y, 12, 12, Color.White)) : [],
        egg == 0 ? Flat("nothing", 0, 0, 1, 1, Color.Clear) : Pic("🥚", 0, egg, 150),
        Group("rim", 0, 0, 280, 420, new Shape { Color = "#FFFFFF30", Radius = 26, Border = 10, BorderColor = "#5A9CCB", Touchable = false }),
        Flat("gleam", -95, 20, 18, 280, "#FFFFFFB0", 9),
    ]);

    static Node Lab(params IEnumerable<IPiece?> with) => Page(Place.Laboratory, with);

    public Node V1() => Story(
        ([("owl happy", "Today is experiment day! Who has a question?")],
            Lab(
                Friend("bear", 760, Pose.Cheer, .8f, -190),
                Friend("rabbit", 490, Pose.Jump, .8f, -230),
                Panel("sign", 330, 330, 700, 170, "#FFF3D6", Text("Experiment day", 84, 0, 0, 660, weight: 800)).Turned(-3),
                Friend("mouse", 180, Pose.Cheer, 1.05f, -330),
                Friend("owl", -470, Pose.PointUp, 1.9f, -780).FacingRight())),
        ([("rabbit", "What happens if I drop this?")],
            Lab(
            [
                Friend("rabbit", -560, Pose.Point, 1.05f, -60).FacingRight(),
                .. LongTable(-900, -260, -60),
                Friend("owl", 700, Pose.Stand, 1.5f, -640).Feels(Feeling.Surprised),
                Pic("🏀", -360, 240, 250).Moves(-230, -230, .8f, .35f).Moves(30, 330, 1.2f, .5f).Moves(300, -230, 1.7f, .5f).Moves(620, 400, 2.2f, .5f),
            ])),
        ([("owl", "It bounces. That's our first result.")],
            Lab(
                Friend("owl", -140, Pose.Head, 1.75f, -640),
                Pic("🏀", -140, 420, 220).Bobs(0, 90, .2f, .4f).Bobs(0, 90, 1.2f, .4f),
                Panel("notebook", 480, -90, 720, 720, "#FFFDF2", Pic(Bounce, 0, 60, 600)).Turned(-6))),
        ([("mouse", "What happens if you drop an egg?")],
            Lab(
            [
                Friend("owl", 620, Pose.Mouth, 1.55f, -760).Feels(Feeling.Worried).Looks(-8, 8),
                .. LongTable(-1100, 240, -20),
                Friend("mouse", -240, Pose.Push, 1.2f, 0).AtIt().FacingRight(),
                Pic("🥚", 60, 150, 300).Moves(210, 150, .5f, 1.2f),
            ])),
        ([("owl", "If you drop an egg, it breaks. Write that down!")],
            Lab(
                Friend("mouse", 620, Pose.Write, 1.4f),
                Friend("owl", -260, Pose.Stand, 2, -800).OnFace(Pic(Broken, 0, 0, 0), -.3f, .6f))),
        ([("bear effort", "And what happens if I never stop?")],
            Evening(
                Friend("rabbit", 800, Pose.Ears, .8f, -230).Feels(Feeling.Scared),
                Friend("mouse", 560, Pose.Run, .8f, -300),
                Pic("🎈", 120, 130, 520).Grows(1.5f, .2f, 3),
                Friend("bear", -520, Pose.Mouth, 1.8f, -700).FacingRight())),
        ([("rabbit surprised", "It bursts! Now we know.")],
            Evening(
                Friend("bear", -560, Pose.Fall, 1.3f),
                Pic(Burst, 60, 170, 760),
                Friend("rabbit", 520, Pose.SitOnTheGround, 1.5f, -420))),
        ([("fox", "What happens if I shake this bottle?")],
            Evening(
                Friend("owl", 650, Pose.Stand, .95f, -230).Feels(Feeling.Scared),
                Friend("fox", -220, Pose.Hold, 2, -830, holds: Fizz),
                Pic("🫧", 140, 330, 230).Comes(1))),
        ([("owl worried", "Not in here, Fox!")],
            Evening(
                Pic(Fizz, -330, 300, 260).Turned(25),
                Friend("fox", -420, Pose.Run, 1.25f).FacingRight().Moves(-120, Ground, .2f, 2),
                Pic("☔", 560, 250, 640),
                Friend("owl", 560, Pose.PointUp, 1.35f, -420))),
        ([("fox happy", "Let's try it!")],
            Evening(
            [
                Friend("owl", 690, Pose.PointUp, .9f, -260),
                Pic("☔", 690, 160, 420),
                Friend("fox", -160, Pose.Cheer, 1.55f, -520),
                .. Enumerable.Range(0, 11).Select(i => Drop(-160, 300, 70 + i % 3 * 30).Moves(-900 + i * 150, 420 - i % 4 * 120, .2f + i * .05f, .5f)),
                Pic(Fizz, -160, 250, 330).Turned(12),
            ])),
        ([("owl", "And the result, please?")],
            Evening(
            [
                Friend("fox", 560, Pose.Shoulders, 1.05f, -300).Feels(Feeling.Shy),
                Friend("owl", -330, Pose.Write, 1.6f, -560).Feels(Feeling.Angry),
                .. SideBySide(8, 240).Select((x, i) => Drop(x, 470, 60 + i % 3 * 14).Moves(x, -420, .3f * (i % 4), 1.6f)),
            ])),
        ([("fox", "It's on the ceiling, on the lamp, and on Bear."), ("bear yummy", "Again, please!")],
            Evening(
            [
                Friend("fox", -560, Pose.PointUp, 1.05f, -300),
                Friend("bear", 240, Pose.Stand, 2, -800).Feels(Feeling.Yummy),
                .. SideBySide(6, 330).SelectMany((x, i) => new[] { Drop(x, 540, 330), Drop(x + 60, 380 - i % 2 * 50, 70) }),
                Drop(240, 380, 300),
                Drop(110, 270, 90),
                Drop(380, 250, 80),
            ])));

    static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Laboratory, Mood.Evening), with);

    // Lemonade, wherever it is.
    static Node Drop(float x, float y, float size) => Oval(x, y, size, size * .8f, "#FFEE9C", "#FFD23E");

    public Node V2()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("glass", "glass"), ("water", "jug"), ("egg", "🥚"), ("salt", "🧂"), ("spoon", "🥄"), ("pencil", "✏️"), ("sock", "🧦"),
        ];
        // Fox looks on, and has an idea of his own.
        (string Line, Node Look, float Y, float Size, Node Fox)[] steps =
        [
            ("First we need a tall glass.", Oval(190, -95, 300, 50, "#00000020"), 130, 340, Fox(Pose.Think)),
            ("Now pour in some water.", Glass(0), 330, 260, Fox(Pose.Point)),
            ("Put it in gently. It mustn't break!", Glass(300), 150, 170, Fox(Pose.Ears, Feeling.Scared)),
            ("Plop! The sea is salty, says Fox, so let's add six spoons.", Glass(300, -110), 350, 230, Fox(Pose.Cheer, Feeling.Proud)),
            ("Mix it, but don't spill it.", Glass(300, -110, salty: true), 240, 280, Fox(Pose.Mouth, Feeling.Worried)),
            ("Look, it's floating! Write down the result.",
                AsOne(Glass(300, 90, salty: true), Panel("notebook", 590, 130, 360, 440, "#FFFDF2", Pic("🌊", 0, 90, 210), Pic("🥚", 0, 160, 100))),
                30, 210, Fox(Pose.Cheer, Feeling.Happy)),
        ];
        // The pencils and socks of the world wait in a row, in no order.
        int[] row = [3, 0, 5, 2, 6, 1, 4];
        var part = new C11_L08_V2 { isGlad = true, answerTypeList = [.. steps.Select((_, i) => (Item.ItemType)(i + 1))] };
        Tell(part, "My next experiment: can an egg float?");
        part.problems = [Ask(part.contentList[0]), .. steps.Select(s => Ask(s.Line))];
        return Scene(part,
        [
            new Backdrop(Place.Garden),
            Group("hello", 0, 0, World.Width, World.Height,
                Friend("owl", -480, Pose.Point, 1.6f, -520).FacingRight(),
                Oval(420, -250, 900, 260, "#FF8FA3", "#E5637B"),
                Oval(420, -225, 780, 180, "#8FD9F7", "#4FB2F2"),
                Pic("🥚", 420, 300, 330, Pic("🥽", 0, 30, 210)).Moves(420, -120, .9f, .7f),
                Pic("💦", 680, 30, 260).Comes(1.5f)),
            .. steps.Select((step, s) => Later(Group($"step {s + 1}", 0, 0, World.Width, World.Height,
            [
                Friend("owl", -620, s == 2 ? Pose.Ears : Pose.Stand, 1.5f, -520).FacingRight(),
                step.Fox,
                .. SideBySide(3, 146).Select(y => Plank(0, y - 330, 1980, 146)),
                step.Look,
                Group("place", s == 5 ? 590 : 190, step.Y, step.Size, step.Size,
                    new Shape { Color = "#FFFFFF40", Radius = 50, Border = 10, BorderColor = Color.Yellow, Touchable = false },
                    new Slot { acceptedItemType = (Item.ItemType)(s + 1) }),
                .. row.Index().Where(r => r.Item >= s).Select(r =>
                {
                    var (name, picture) = things[r.Item];
                    return Group(name,
                        60 + (r.Index - 3) * 235,
                        -245 + r.Index % 2 * 30, 210, 210, new Shape { Color = Color.Clear },
                        Pic(picture, 0, 0, 208),
                        WrongSign(120))
                        .Add(new Item { itemType = (Item.ItemType)(r.Item + 1) }).Node;
                }),
            ]))),
        ]);

        static Node Fox(Pose pose, Feeling feeling = Feeling.None) => Friend("fox", 800, pose, 1.05f, -260).Feels(feeling);
    }

    public Node V3()
    {
        (string Left, string Word, string Said, Node Before, Node After)[] lines =
        [
            ("If you drop a rubber ball, it", "bounces", "If you drop a rubber ball, it bounces.",
                Friend("mouse", -560, Pose.Carry, 1.5f, -330, holds: "🏀"),
                AsOne(
                    Pic("🏀", -500, -210, 290).Bobs(0, 160, .1f, .4f).Bobs(0, 160, 1, .4f),
                    Friend("mouse", -500, Pose.Cheer, .85f, -80).Bobs(0, 160, .1f, .4f).Bobs(0, 160, 1, .4f))),
            ("If a balloon meets a cactus, it", "bursts", "If a balloon meets a cactus, it bursts.",
                AsOne(Pic("🌵", -330, -100, 460), Pic("🎈", -690, 90, 480)),
                AsOne(Pic("🌵", -330, -100, 460), Pic(Burst, -670, 80, 540))),
            ("If you light a candle, it", "burns", "The candle burns. Happy birthday, notebook!",
                AsOne(Friend("mum", -690, Pose.Point, 1.15f, -340), Wax()),
                AsOne(
                    Oval(-300, 40, 600, 600, "#FFE9A890"),
                    Friend("mum", -690, Pose.Clap, 1.15f, -340).Feels(Feeling.Sings),
                    Wax(),
                    Pic("🔥", -300, 115, 180))),
            ("If a plate falls on the floor, it", "breaks", "If a plate falls on the floor, it breaks.",
                AsOne(Friend("panda", -620, Pose.Cheer, 1.3f, -340), Pic("plate", -300, 230, 300).Turned(-25)),
                AsOne(Friend("panda", -620, Pose.Head, 1.3f, -340).Feels(Feeling.Surprised), Pic("broken-plate", -260, -190, 330))),
            ("If butter lies in the sun, it", "melts", "If butter lies in the sun, it melts.",
                AsOne(Pic("☀️", -700, 200, 360), Pic("🧈", -430, -120, 560)),
                AsOne(
                    Pic("☀️", -700, 200, 360).Grows(1.3f, 0, 1),
                    Oval(-430, -240, 760, 190, "#FFE36E", "#F7C63C"),
                    Pic("🧈", -430, -120, 560).Grows(.35f, 0, 1.4f).Moves(-430, -200, 0, 1.4f))),
            ("If honey gets on your hand, your hand", "sticks", "If honey gets on your hand, your hand sticks.",
                Friend("bear", -600, Pose.Hold, 1.2f, -340, holds: "🍯").Feels(Feeling.Yummy),
                AsOne(Together("bear", Pose.ShakeHands, "rabbit", -590, 1, -340), Pic("🍯", -590, -250, 170))),
        ];
        string[] words = [.. lines.Select(l => l.Word).Order()];
        var part = new C11_L08_V3
        {
            _desc_string = "Fox spilled his milk on the notebook! Which words are missing?",
            problems = [.. lines.Select(l => Ask($"{l.Left} …", l.Word))],
            cards = [.. words.Select(w => (w, Array.Find(lines, l => l.Word == w).Said)).Select(w => new Card
            {
                _identifier = w.w, _rightdescription = w.Said, _rightaudio = Spoken(w.Said),
            })],
            cardTransList = [.. words.Zip<string, Vector2, Node>([new(70, -165), new(385, -125), new(700, -170), new(190, -290), new(510, -265), new(815, -300)], Biscuit)],
        };
        part._desc_clip = Spoken(part._desc_string, "mei");
        part.PanelTrans = Later(Group("words", 0, 0, 0, 0,
        [
            Oval(480, -235, 1120, 360, milk, "#CFDDEE"),
            Oval(0, -350, 360, 130, milk, "#CFDDEE"),
            Oval(900, -70, 330, 190, milk, "#DCE6F2"),
            .. part.cardTransList,
        ]));
        return On(Place.Paper, Scene(part,
        [
            // Behind the lines.
            new Backdrop(),
            .. SideBySide(10, 108).Select(y => Ruled(new(-960, y), new(960, y), "#BBD3EE")),
            Ruled(new(-120, -540), new(-120, 540), "#F2A0A8"),
            .. lines.Select((line, i) =>
            {
                var (before, after) = (line.Before, Later(line.After));
                return Later(Group($"line {i + 1}", 0, 0, World.Width, World.Height,
                    before,
                    Group("sentence", 370, 270, 0, 0, Text(line.Left, 74, 0, 70, 1000, 190, weight: 800)),
                    Pill("gap", 370, 130, 440, 120, "#DCE6F2"),
                    after,
                    Later("answer", Text("", 90, 370, 130, 440, 120, Color.Green.Darker(.25f), weight: 800)
                        .With(new ComesAlive { Waits = before, Does = after, Stays = false }))));
            }),
            Later("start", Group("", 0, 0, 0, 0,
                Friend("fox", -480, Pose.Head, 1.75f, -560).Feels(Feeling.Shy),
                Group("glass", 330, 170, 460, 460, Pic("🥛", 0, 0, 460)).Turned(75))),
            part.PanelTrans,
        ]));

        static Line Ruled(Vector2 from, Vector2 to, Color colour) => new() { Points = [from, to], Thickness = 5, Color = colour, Touchable = false };

        static Node Wax() => AsOne(Pic("🧁", -300, -190, 320), Box(-300, -10, 50, 150, 12, "#FF9EC4", "#F27FAE"));

        // The words have swum away on biscuits.
        static Node Biscuit(string word, Vector2 at)
        {
            var biscuit = WordCard(word, 290, 112, at.X, at.Y).Turned((at.X + at.Y) % 7 - 3);
            var shape = biscuit.Get<Shape>()!;
            (shape.Color, shape.Bottom, shape.Border, shape.BorderColor) = ("#F7CF8C", "#EDB565", 9, "#D0924A");
            return biscuit;
        }
    }

    public Node V4() => Dialogue(
        ("zarir proud 🧲 at -420", "I'm a magician. Spoons, come to me!", "🥄 at 40 60 size 1.5, fox surprised size 1.1 at 560"),
        ("fox surprised", "They stick together! Let's try it with pans!", $"🥄 goes, {Stick} at 40 -120 size 1.8, zarir claps happy size 1.3"),
        ("zarir", "What happens if you walk through the kitchen?", $"{Stick} goes, fox 🧲 happy size 1.6 at 300"),
        ("fox effort", "Nothing. It's very … heavy …", "frying-pan at 590 -110 size 1.6, fork at 570 170 size 1.2, pot at 320 -260 size 1.5, fox 🧲 at 300, zarir laughs"),
        ("mum worried comes at -150", "Where's my soup pot?", "fox shy, zarir laughs at -640"),
        ("fox shy", "We stick together, Mum. All of us!", "mum laughs, zarir laughs"));

    public Node V5()
    {
        // What is done stands below, and what happens then hangs on a line.
        (string If, string Then, string Line, string Reply, Vector2 At, Node Before, Node After)[] trials =
        [
            ("you kick a ball at a wall", "it bounces back", "Jun plays football in front of the house.", "If you kick a ball at a wall, it bounces back.", new(-370, -65),
                Friend("jun", -420, Pose.Kick, .48f, 0),
                AsOne(
                    Friend("jun", -420, Pose.Fall, .48f, 0).Feels(Feeling.Surprised),
                    Pic("⚽", -270, 45, 90).Moves(-420, 250, 0, .3f).Moves(-280, 45, .4f, .5f))),
            ("you drop an egg", "it breaks", "Mouse's breakfast rolls off the table.", "Now it's two breakfasts.", new(-725, -300),
                AsOne(Table(-800, -235, 260, 170), Friend("mouse", -850, Pose.Push, .85f, -75).AtIt().FacingRight(), Pic("🥚", -700, -5, 150)),
                AsOne(
                    Table(-800, -235, 260, 170),
                    Friend("mouse", -850, Pose.Mouth, .85f, -75).Feels(Feeling.Surprised),
                    Pic("🍳", -640, -175, 170),
                    Pic("🍳", -500, -190, 150).Comes(.5f))),
            ("a balloon is too full", "it bursts", "Bear blows, and blows, and blows.", "Bang! Now it has burst.", new(725, -300),
                AsOne(Friend("bear", 800, Pose.Mouth, .75f, -235).Feels(Feeling.Effort), Pic("🎈", 630, 80, 250)),
                AsOne(Friend("bear", 780, Pose.SitOnTheGround, .75f, -235).Feels(Feeling.Surprised), Pic(Burst, 640, 110, 300))),
            ("a glass falls over", "the milk spills", "The cat walks across the breakfast table.", "She wanted that!", new(0, -300),
                AsOne(Table(0, -235, 350, 130), Friend("🐈", -70, Pose.Walk, .7f, -115).FacingRight(), Pic("🥛", 110, -25, 180)),
                AsOne(
                    Table(0, -235, 350, 130),
                    Oval(40, -120, 290, 56, milk, "#DCE6F2"),
                    Oval(130, -180, 64, 130, milk, "#DCE6F2"),
                    Pic("🥛", 120, -60, 180).Turned(85),
                    Friend("🐈", -70, Pose.Bow, .7f, -115).FacingRight().Feels(Feeling.Yummy))),
            ("a magnet meets a nail", "they stick together", "Dad drops his tools into one box.", "Now they're best friends.", new(370, -65),
                AsOne(Friend("dad", 430, Pose.Hold, .4f, -5, holds: "🧲"), Pic("nail", 280, 55, 120)),
                AsOne(Friend("dad", 430, Pose.Laugh, .4f, -5), Pic("🧲", 280, 150, 150).Turned(-135), Pic("nail", 260, 70, 120).Turned(20), Pic("🔧", 320, 65, 110).Turned(-10))),
        ];
        string[] results = ["it bursts", "they stick together", "it breaks", "the milk spills", "it bounces back"];
        Node[] causes = [.. trials.Select(t => Sign(t.If, t.At.X, t.At.Y, "#FFE3B0", 390))],
            effects = [.. results.Zip(SideBySide(5, 362), (text, x) => Sign(text, x, 300 + x * x / 12000, "#CFE8FF", 350))];
        Node[] before = [.. trials.Select(t => t.Before)], after = [.. trials.Select(t => Later(t.After))];
        var part = new C11_L08_V5
        {
            problems = [.. trials.Select(t => Ask(t.Line, $"{t.If},{t.Then}"))],
            rightTexts = [.. trials.Select(t => t.Reply)],
            cards = [.. trials.Select(t => t.If).Concat(results).Select(text => new Card { _identifier = text })],
            cardTransList = [.. causes, .. effects],
        };
        part._rightClips = Spoken(part.rightTexts);
        return On(Place.SchoolYard, Scene(part,
        [
            Cord("#B97B4B", 12, SideBySide(9, 240).Select(x => new Vector2(x, 362 + x * x / 12000))),
            .. trials.Index().OrderByDescending(t => t.Item.At.Y).SelectMany(t => new[] { before[t.Index], after[t.Index] }),
            .. part.cardTransList,
            .. trials.Select((t, i) => AsOne(new BothFound
            {
                marks = [causes[i]["right"], effects[Array.IndexOf(results, t.Then)]["right"]], before = before[i], after = after[i],
            })),
        ]));

        static Node Sign(string text, float x, float y, Color colour, float width) => Group(text, x, y, width, 110,
            new Shape { Color = Color.White, Bottom = colour, Radius = 30, Shadow = 8 },
            RightMark(width, 110),
            Group("face", 0, 0, width - 20, 110, Text(text, text.Length > 20 ? 38 : 46, 0, 0, width - 20, 110, weight: 800)),
            WrongSign(90));
    }

    public Node V6()
    {
        const float first = 425, second = 300;
        Node Words(string text, float x, float y, float width, Color? colour = null) =>
            Group(width > 700 ? "paper" : "word", x, y, width, 120, new Shape { Color = colour ?? Color.White, Radius = 40, Shadow = 8, Touchable = false },
                Text(text, 64, 0, 0, width - 40, 120, weight: 800));
        Node Spot(float x, float y) => Group("spot", x, y, 0, 0);

        // "If" goes to the front, and the second sentence to the end.
        Node Joined(Backdrop here, string one, string other, string whole, params IEnumerable<Node> seen)
        {
            var moves = new C11_L08_V6_0
            {
                trans0 = Words("If", -900, first, 130, Color.Yellow),
                trans1 = Words(one, -60, first, 560),
                trans2 = Words(other, 1200, first, 520),
                pos0 = Spot(-420, first),
                pos1 = Spot(500, first),
                pos2 = Spot(0, second),
                pos3 = Spot(-360, second),
            };
            return Whole(here, moves, [moves.trans1, moves.trans2, moves.trans0], [moves.pos0, moves.pos1, moves.pos2, moves.pos3], whole, 12.5f, seen);
        }

        Node Whole(Backdrop here, Component moves, Node[] pieces, Node[] spots, string whole, float at, IEnumerable<Node> seen) => Page(here,
        [
            .. seen,
            .. spots,
            Group("pieces", 0, 0, 0, 0, [.. pieces, moves]),
            Words(whole, 0, second, 1320, "#D8F5CF").Comes(at),
        ]);

        var turned = new C11_L08_V6_1
        {
            trans0 = Words("You get green", 480, first, 520),
            trans1 = Words("if you mix blue and yellow", -170, first, 690),
            pos0 = Spot(-420, second),
            pos1 = Spot(270, second),
        };
        (string[] Lines, float[] Delays, Node Page)[] pages =
        [
            (["You heat ice.", "It melts.", "If you heat ice, it melts."], [.5f, 4.5f, 4],
                Joined(new(Place.Snow), "you heat ice,", "it melts.", "If you heat ice, it melts.",
                    Pic("campfire", 620, -170, 420),
                    Friend("fox", -640, Pose.Point, 1.15f),
                    Oval(40, -330, 900, 130, "#8FD9F7", "#4FB2F2").Comes(6.5f),
                    Friend("mouse", 40, Pose.Stand, 1.05f, -320).Feels(Feeling.Surprised).Does(Pose.Cheer, 7.5f),
                    Clear(Pic("🧊", 40, -90, 640).Grows(.2f, 4, 3).Moves(40, -320, 4, 3).Leaves(7)))),
            (["You forget the toast.", "It burns.", "If you forget the toast, it burns."], [.5f, 4.2f, 4],
                Joined(new(Place.CampSite, Mood.Night), "you forget the toast,", "it burns.", "If you forget the toast, it burns.",
                    Friend("bear", -520, Pose.Sleep, 1.25f),
                    Pic("campfire", 330, -190, 460),
                    Pic("toast", 330, 40, 300).Leaves(6),
                    Burnt(330, 40, 300).Appears(6),
                    Pic("smoke", 400, 190, 330).Comes(6).Grows(1.5f, 6.5f, 4),
                    Friend("owl", 780, Pose.Stand, 1.1f).Feels(Feeling.Worried).Does(Pose.Head, 6))),
            (["You mix blue and yellow.", "You get green.", "You get green if you mix blue and yellow."], [.5f, .5f, 5.5f],
                Whole(new(Place.Classroom), turned, [turned.trans1, turned.trans0], [turned.pos0, turned.pos1], "You get green if you mix blue and yellow.", 11,
                [
                    Splashed("panda", -560, "#3D9BFF").Moves(-150, Ground, 6.5f, 1.5f).Leaves(8),
                    Splashed("rabbit", 560, "#FFC93C").Moves(150, Ground, 6.5f, 1.5f).Leaves(8),
                    Oval(0, -340, 1100, 120, "#6FD47E", "#57C568").Comes(8),
                    Splashed("panda", -170, "#57C568").Does(Pose.Laugh, 9).Appears(8),
                    Splashed("rabbit", 170, "#57C568").Does(Pose.Cheer, 9).Appears(8),
                ])),
            (["Fox sings.", "Everybody runs.", "If Fox sings, everybody runs."], [.5f, 4.5f, 4],
                Joined(new(Place.Theatre), "Fox sings,", "everybody runs.", "If Fox sings, everybody runs.",
                    Friend("fox", -420, Pose.Sing, 1.35f, -330),
                    Friend("panda", 760, Pose.Listen, .9f, -250).Does(Pose.Run, 6).Moves(1500, -250, 6.3f, 2.5f),
                    Friend("mouse", 180, Pose.Ears, 1.1f, -330).Does(Pose.Run, 6).Moves(1400, -330, 6.8f, 3),
                    Friend("bear", 480, Pose.Ears, 1.2f, -480).Does(Pose.Run, 6).Moves(1500, -480, 6.5f, 3))),
        ];
        return On(Place.Classroom, Scene(new PatientLines
        {
            contentList = [.. pages.Select(p => p.Lines[^1])],
            clipList = Spoken(pages.Select(p => p.Lines[^1])),
            phrases = [.. pages.Select((p, i) => new SeparatePhrase { sectionIdx = i, content = p.Lines, delay = p.Delays })],
        }, pages.Select(p => p.Page)));

        static Node Clear(Node ice)
        {
            var seen = AsOne(ice);
            seen.Opacity = .6f;
            return seen;
        }

        static Node Burnt(float x, float y, float size) => Group("burnt toast", x, y, size, size, new Picture("toast") { Color = "#4A3A36", Touchable = false });

        // Whoever has fallen into a pot of paint.
        static Node Splashed(string who, float x, Color paint) => Friend(who, x, Pose.Stand, 1.05f).Dressed(shirt: paint, trousers: paint, shoes: paint, hands: paint);
    }

    // In the evening Owl goes on in front of the castle.
    public Node V7() => LookFirst.ThenTap(Place.Castle, [],
        [Friend("mouse", -800, Pose.UseATelescope, 1.1f), Pic("scenery/plinth", 470, -190, 270)],
        [
            Spot("bounce", PictureOf("bounce"), -480, 190, 260,
                ball => ball.Moves(-300, -230, 0, .4f).Moves(100, 380, .4f, .5f).Moves(500, -230, .9f, .5f).Moves(1200, 500, 1.4f, .6f)),
            Spot("burn", 470, 60, 230, 330,
                Pic("🕯️", 470, 50, 330),
                Pic("🕯️", 470, 50, 330),
                Pic("✨", 350, 210, 150).Comes(.1f),
                Pic("🦋", 700, 330, 120).Moves(560, 230, .2f, .8f)),
            Spot("stick together", 790, 220, 260, 420,
                SpoonsOn(790, 330),
                SpoonsOn(790, 330),
                Pic("frying-pan", 1200, 100, 260).Moves(880, 150, .1f, .5f),
                Pic("fork", 1200, 0, 200).Moves(690, 130, .5f, .5f)),
            Spot("experiment", 30, -60, 500, 560,
                AsOne(Friend("owl", -90, Pose.Point, 1.05f, -300).FacingRight(), Brew(160, -200, 0)),
                Brew(160, -200, 1),
                Friend("owl", -90, Pose.Cheer, 1.05f, -300).Moves(-90, -180, .2f, 1).Feels(Feeling.Surprised)),
            Spot("spill", -440, -250, 400, 210,
                Milk(-440, -310),
                Milk(-440, -310), Friend("🐈", -1000, Pose.Walk, .8f, -330).FacingRight().Moves(-620, -330, .1f, 1).Does(Pose.Bow, 1.2f)),
            Spot("burst", 770, -210, 380, 280,
                AsOne(Friend("bear", 840, Pose.SitOnTheGround, .75f), Pic(Burst, 670, -230, 210)),
                Friend("bear", 840, Pose.SitOnTheGround, .75f).Feels(Feeling.Surprised),
                Pic(Burst, 670, -230, 210).Grows(1.7f, 0, .3f)),
        ],
        ("It's up and down and up again.", "bounce", "Boing! It bounces over the house!"),
        ("Don't blow on it, or it'll go out.", "burn", "Candles burn. Only grown-ups light them."),
        ("The glass is empty, the floor is white.", "spill", "If you spill milk, call the cat!"),
        ("Ten spoons hold hands.", "stick together", "With a magnet they stick together."),
        ("It was round and red. Now it's small and loud.", "burst", "A balloon can only burst once."),
        ("Blue, yellow, and green bubbles! What's Owl doing?", "experiment", "Her experiment is alive!")).In(Mood.Evening);

    static Node Milk(float x, float y) => AsOne(Oval(x, y, 420, 90, milk, "#DCE6F2"), Pic("🥛", x + 50, y + 80, 200).Turned(80));

    static Node SpoonsOn(float x, float y) => AsOne(
    [
        .. Enumerable.Range(0, 5).Select(i => Pic("🥄", x + (i - 2) * 52, y - 165 + Math.Abs(i - 2) * 18, 210).Turned(45 + (i - 2) * 16)),
        Pic("🧲", x, y, 220).Turned(-135),
    ]);

    // What Owl has in her glass; it grows when it is alive.
    static Node Brew(float x, float y, int alive) => AsOne(
    [
        Pic("foaming-glass", x, y, 320).Grows(1 + alive * .3f, 0, .8f),
        .. new Color[] { "#6EB9FF", "#FFD84A", "#6FD47E", "#FFD84A", "#6FD47E" }.Select((colour, i) =>
            Oval(x - 60 + i * 45, y + 200 + i * 83 % 130, 50 + i * 11, 50 + i * 11, colour.Lighter(.35f), colour)
                .Moves(x - 60 + (i - 1) * 45 * (1 + alive), y + 230 + i * 83 % 130 + alive * 200, .1f, 1 + alive * 1.2f)),
    ]);

    public Node V8()
    {
        string[] answers = ["it flies", "it sinks", "it rings", "it floats", "it grows", "it gets black"];
        (string Line, string Answer, Node Before, Node After)[] asked =
        [
            ("What happens if you throw a stone into the sea?", "it sinks",
                AsOne(Water(), Bear(Pose.Hold, "🪨")),
                AsOne(
                    Water(),
                    Bear(Pose.Cheer),
                    Sunk(Pic("🪨", 260, 200, 230).Moves(260, 10, 0, .7f)),
                    Pic("💦", 260, 190, 250).Comes(.4f),
                    Pic("🐠", 480, 20, 150).Moves(470, 130, .7f, .4f).Turns(50, .7f, .4f))),
            ("And if you put a rubber duck on the water?", "it floats",
                AsOne(Water(), Bear(Pose.Hold, "rubber-duck")),
                AsOne(Water(), Bear(Pose.Cheer), Friend("mouse", 260, Pose.Cheer, .7f, 130).Comes(.4f), Pic("rubber-duck", 290, 110, 360).Wobbles(8, .1f, .5f))),
            ("What happens if you let go of your party balloon?", "it flies",
                OnAnIsland(Friend("mei", -20, Pose.PointUp, .85f, 20), Pic("🎈", -105, 300, 230)),
                OnAnIsland(Friend("mei", -20, Pose.Jump, .85f, 20).Feels(Feeling.Surprised), Pic("🎈", -105, 300, 230).Moves(260, 430, 0, 1.4f))),
            ("What happens if you forget the bread in the oven?", "it gets black",
                OnAnIsland(Friend("panda", -180, Pose.SitOnTheGround, .8f, 10).Feels(Feeling.Asleep), Pic("oven", 140, 170, 330)),
                OnAnIsland(
                    Friend("panda", -180, Pose.Head, .8f, 10).Feels(Feeling.Surprised),
                    Pic("oven", 140, 170, 330),
                    Oval(140, 155, 180, 110, "#2B2320"),
                    Pic("smoke", 160, 390, 260).Grows(1.4f, .2f, 1.5f))),
            ("What happens if you shake a bell?", "it rings",
                OnAnIsland(Friend("🐒", -190, Pose.Stand, .7f, 20), Pic("🔔", 130, 220, 360)),
                OnAnIsland(
                    Friend("🐒", -190, Pose.Cheer, .7f, 20),
                    Pic("🔔", 130, 220, 360).Wobbles(24, 0, .2f),
                    Pic("🎶", 330, 390, 190).Comes(.2f),
                    Pic("🎵", -60, 400, 130).Comes(.4f))),
            ("And if you give a plant water and light?", "it grows",
                OnAnIsland(Friend("rabbit", -180, Pose.Water, .8f, 20), Pic("🌱", 150, 100, 180), Pic("☀️", 370, 370, 200)),
                OnAnIsland(Friend("rabbit", -180, Pose.Cheer, .8f, 20), Pic("🌻", 150, 120, 230).Grows(2, 0, 1).Moves(150, 240, 0, 1), Pic("☀️", 370, 370, 200))),
        ];
        var part = new C11_L08_V8
        {
            isGlad = true,
            problems = [Ask("The sea is a big laboratory! What happens then?"), .. asked.SelectMany(a => new Question[] { Ask(a.Line), new() })],
            answerTypeList = [.. asked.Select(a => TypeOf(a.Answer))],
        };
        Node[] steps = [.. asked.SelectMany(a => new[] { Step(a.Before.Copy(), null, null), Step(a.Before, a.Answer, a.After) })];
        var scene = part.OnTheSea("🧪", steps[0], "pip");
        foreach (var (i, step) in steps.Skip(1).Index()) scene.Add(step, i + 2);
        return scene;

        Item.ItemType TypeOf(string answer) => (Item.ItemType)(Array.IndexOf(answers, answer) + 1);

        // While it is asked, the answers lie there already.
        Node Step(Node before, string? answer, Node? after) => Later(Group(answer is null ? "question" : "answer", 0, 0, World.Width, World.Height,
        [
            before,
            after is null ? null! : Later("right", after).With(new Instead { of = before }),
            Gap("place", 430, 140).At(690, 200).With(answer is null ? null : new Slot { acceptedItemType = TypeOf(answer) }),
            .. answers.Zip(InRows(6, 3, 420, 140, 270, -205), (text, at) =>
                Home(
                    DragCard(text, 390, 118, longest: 10).Add(new Item { itemType = TypeOf(text), isDraggable = answer is not null }).Node,
                    at.X, at.Y)),
        ]));

        static Node Sunk(Node stone)
        {
            stone.Opacity = .45f;
            return stone;
        }

        static Node Water() => Flat("water", 0, -10, 1960, 250, "#5DB5F2B0", 0);

        static Node Bear(Pose pose, Sprite? holds = null) => AsOne(Friend("bear", -110, pose, .78f, 50, holds), Pic("🛶", -110, 70, 430));

        static Node OnAnIsland(params IEnumerable<Node> with) => AsOne([Water(), Oval(40, 15, 680, 150, "#F9E3AE", "#E8C27A"), .. with]);
    }

    // What is left of experiment day, on and under the table in the park.
    public Node V9() => Closing(new CardQuizPart().LooksFor(Place.Park,
        [Host(), Friend("bear", 600, Pose.Stand, .8f, -190).Feels(Feeling.Yummy), Table(350, -190, 1180, 150)],
        [
            Spot("experiment", 30, 150, 330, 420,
                AsOne(Friend("owl", -60, Pose.Point, .75f, -150).FacingRight(), Brew(110, 50, 0).Sized(.8f)),
                Friend("owl", -60, Pose.Cheer, .75f, -80).Feels(Feeling.Surprised), Brew(110, 50, 1).Sized(.8f)),
            Spot("burn", "🎂", 380, 75, 240, cake => cake.Wobbles(5, .1f), Pic("✨", 260, 230, 130).Comes(.1f), Pic("🎵", 500, 260, 110).Comes(.3f)),
            Spot("egg", "🥚", 590, 55, 190, egg => egg.Leaves(.4f), Pic("🍳", 590, 20, 210).Comes(.4f)),
            Playing("result", PictureOf("result"), 820, 120, 290, result => result.Wobbles(6, .1f), Pic("✏️", 900, 200, 130).Wobbles(20, .1f)),
            Spot("spill", 820, -230, 250, 190, Milk(810, -300).Sized(.95f), Milk(810, -300).Sized(.95f), Friend("🐈", 640, Pose.Bow, .6f).FacingRight().Comes(.1f)),
            Playing("bounce", PictureOf("bounce"), -190, -240, 210, ball => ball.Bobs(0, 420, .1f, .35f).Bobs(0, 420, .9f, .35f)),
            Spot("burst", PictureOf("burst"), 90, -240, 230, balloon => balloon.Grows(1.3f, 0, .2f)),
            Spot("stick together", Stick, 380, -235, 230, magnet => magnet.Wobbles(12, .1f), Pic("frying-pan", 1100, -100, 200).Moves(480, -170, .1f, .5f)),
        ],
        ("What happens if you drop a ball?", "bounce"),
        ("If you drop it, it breaks. You can cook it, too.", "egg"),
        ("\"Let's try it!\" says Owl, and puts on her goggles.", "experiment"),
        ("It's written in the book when we have finished.", "result"),
        ("One more breath, Bear … Bang!", "burst"),
        ("The light on the birthday cake is small and hot. What does it do?", "burn"),
        ("The cup was too full, and Fox ran.", "spill"),
        ("You need strong arms to pull these two apart.", "stick together"),
        ("It fell from the table and came back to my hand.", "bounce"),
        ("Three drawings and a tick: the egg can float!", "result")), Grows.Rocket)
        .Ends("fox", "What happens if I press this button?");
}
