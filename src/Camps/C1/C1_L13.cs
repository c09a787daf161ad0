using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Moo, meow, hello: what animals say, and what we say without words.</summary>
public sealed partial class C1_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Moo, meow, hello!", "🐮");

    public override Place[] Places => [Place.Farm, Place.Farm, Place.Meadow, Place.Farm, Place.Garden, Place.River, Place.Street, Place.Beach];

    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    public override Word[] Words =>
    [
        new("sheep", "🐑"),
        new("hen", "🐔"),
        new("say", "💬"),
        new("nod", Nod),
        new("shake", Shake),
        new("wave", Doing("pip", Pose.Wave)),
    ];

    public override Phrase[] Phrases => ["What does the cow say?", "Moo!", "Nod your head. Yes! Yes!", "Wave your hand."];

    const string Nod = "dog says yes", Shake = "dog says no";

    [ModuleInitializer]
    internal static void PaintYesAndNo()
    {
        Sprite.Paint(Nod, () => [Pic("🐶", -80, 0, 430), Pic("↕️", 215, 0, 160)]);
        Sprite.Paint(Shake, () => [Pic("🐶", 0, 80, 430), Pic("↔️", 0, -215, 160)]);
    }

    /// <summary>Cow has a deep voice.</summary>
    static Node Cow(float x, Pose pose = Pose.Stand, float size = 1.05f, float y = Ground)
    {
        var cow = Friend("🐮", x, pose, size, y);
        cow.Get<Actor>()!.Voice = "bear";
        return cow;
    }

    static readonly Word[] talkers =
    [
        new("dog", "🐶", "The dog says woof.", "Woof! Whose window is this?"),
        new("duck", "🦆", "The duck says quack.", "Quack! Who wants to swim?"),
        Taught("sheep", "The sheep says baa.", "Baa, baa! Who is at home?"),
        Taught("hen", "The hen says cluck.", "Cluck! Who has an egg for us?"), new("pig", "🐷", "The pig says oink.", "Oink, oink! Where are you?"),
    ];

    public Node V4()
    {
        var part = new C1_L13_V4 { introSectionCount = 4, answerList = ["sheep", "dog", "pig", "duck", "hen"] };
        Tell(part, [.. talkers.Select(t => t.Sentence), .. part.answerList.Select(name => talkers.First(t => t.Text == name).Question)]);
        // Everybody lives behind a window of the barn, and whoever is told about opens the shutters.
        int[] windows = [3, 0, 4, 2, 1];
        Node At(int talker, params IEnumerable<IPiece?> with) => Group(talkers[talker].Text,
            -680 + Array.IndexOf(windows, talker) * 340, Array.IndexOf(windows, talker) % 2 * 200 - 70, 290, 290, with);
        static Node Open(Sprite who) => Group("open", 0, 0, 290, 290,
            new Shape { Color = "#FFE9A8", Bottom = "#FFB85C", Radius = 60, Border = 18, BorderColor = Color.White, Touchable = false },
            Pic(who, 0, -8, 230));
        var scene = Scene(part,
        [
            new Backdrop(Place.Farm, Mood.Snow),
            .. talkers.Select((t, i) => At(i,
                Flat("shutter", -70, 0, 138, 284, "#8FD08A", 24),
                Flat("shutter", 70, 0, 138, 284, "#8FD08A", 24),
                Pill("knob", -18, 0, 18, 18, Color.White),
                Pill("knob", 18, 0, 18, 18, Color.White),
                Later(Group("right", 0, 0, 290, 290,
                    Flat("shutter", -165, 0, 44, 284, "#6DB56A", 14),
                    Flat("shutter", 165, 0, 44, 284, "#6DB56A", 14),
                    Open(t.Picture).Add(new Springy()).Node)))),
        ]);
        scene[0]["right"].Show();
        var barn = scene.Add(Group("barn", 0, 0, 0, 0,
        [
            Scenic.Plank(0, 40, 1760, 760, "#C2504A"),
            .. windows.Select((_, i) => Scenic.Oval(i * 340 - 680, i % 2 * 200 - 232, 330, 70, "#FFFFFF", "#C9DAF5")),
            Scenic.Cut("M -1000 -200 H 1000 V 60 Q 900 130 800 70 T 560 60 T 300 80 T 60 60 T -220 85 T -480 60 T -760 80 T -1000 60 Z", 20, "#FFFFFF", "#C9DAF5").At(0, 440),
        ]));
        barn.Lowered = true;
        // In the end all are open, and whoever is found leans out and has something for us.
        Dictionary<string, Sprite> gifts = new() { ["sheep"] = "🧶", ["dog"] = "🦴", ["pig"] = "🌸", ["duck"] = "🪶", ["hen"] = "🥚" };
        scene.Add(Later(Group("Window", 0, 0, 0, 0, windows.Select(talker =>
        {
            var (who, waits) = (talkers[talker], Open(talkers[talker].Picture));
            var leans = Later(AsOne(
                Open(who.Picture),
                Pic(who.Picture, 0, -8, 230).Grows(1.35f, .1f, .3f).Bobs(0, 40, .1f),
                Pic(gifts[who.Text], 60, -60, 130).Comes(.3f).Moves(60, -190, .6f, .4f).Sounds("fx:bounce", 1)));
            var mark = RightMark(290, 290);
            mark.Add(new ComesAlive { Waits = waits, Does = leans });
            return At(talker, new Shape { Color = Color.Clear }, mark, waits, leans, WrongSign(150)).Calls(part.buttonCallBack);
        }))));
        return scene;
    }

    public Node V5() => On(Place.Garden, new C1_L13_V5 { colorAnswers = [3, 4, 2, 1, 0, 5] }.Picture(Place.Beach,
        [Scenic.Oval(60, -200, 1200, 330, "#FFE9B8", "#F3CB85")],
        ("🐥", "Paint the chick yellow.", -350, -70, 180),
        ("🐸", "Paint the frog green.", -140, -85, 180),
        ("🐅", "Paint the tiger orange.", 120, -40, 290),
        ("🐳", "Paint the whale blue.", 470, 130, 270),
        ("🦀", "Paint the crab red.", 400, -95, 190),
        ("purple octopus", "Paint the octopus purple.", 750, -20, 250)));

    public Node V7()
    {
        (string Name, Sprite Picture)[] animals =
        [
            ("cow", "🐄"),
            ("cat", "🐈"),
            ("duck", "🦆"),
            ("horse", "🐎"),
            ("sheep", PictureOf("sheep")),
            ("cat", "black cat"),
            ("duck", "🦆"),
            ("sheep", PictureOf("sheep")),
            ("horse", "gray horse"),
            ("cow", "brown cow"),
        ];
        var part = new C1_L13_V7 { clipAnimals =
        [
            Spoken("Moo!", "bear"),
            Spoken("Neigh!", "dad"),
            Spoken("Meow!", "mouse"),
            Spoken("Baa!", "grandma"),
            Spoken("Quack!", "snail"),
        ] };
        Tell(part, [.. animals.Select((animal, i) => i < 5 ? $"Touch the {animal.Name}!" : $"Where is the {animal.Name}? Quick!")]);
        part.itemsList = [.. animals.Select((animal, i) => Group($"{animal.Name} {i}",
            i * 3 % 5 * 400, i % 2 * 60, 340, 340, new Shape { Color = Color.Clear },
            WrongSign(170),
            Pic(animal.Picture, 0, 30, 320).Floating(),
            Wagon(Scenic.Strong[i % 5])).Calls(part.ClickItem, i))];
        Node Panel(string name, int from) => Group(name, 1400, -70, 0, 0, part.itemsList[from..(from + 5)]);
        static Node Wagon(Color colour) => AsOne(
        [
            Scenic.Box(0, -135, 350, 90, 26, colour.Lighter(.2f), colour),
            Scenic.Box(0, -100, 370, 22, 11, "#FFF6E0"),
            .. SideBySide(2, 210).SelectMany(x => new[] { Scenic.Oval(x, -185, 96, 96, "#FFF6E0", "#E0B98A"), Scenic.Oval(x, -185, 40, 40, colour) }),
        ]);
        part.resultObj = Later(Cover("result", Color.Ink.Fade(.4f),
            Group("late", 0, 90, 900, 600, new PopUp(), Friend("fox", -230, Pose.Think, .9f, -300), Pic("💨", 230, 0, 300)),
            Later(Group("won", 0, 90, 900, 600,
                new PopUp(),
                Friend("fox", -300, Pose.Cheer, .9f, -300),
                Pic("🏆", 0, 30, 330),
                Friend("pip", 300, Pose.Cheer, .9f, -300))),
            Later(RoundButton("again", "refresh", 0, -330, 170, Color.Orange, part.ReplayGame))));
        var scene = Scene(part,
            new Backdrop(Place.Street, Mood.Night),
            Group("parade", 0, 0, 0, 0, Panel("first", 0), Later(Panel("second", 5))),
            AsOne(SideBySide(3, 640).SelectMany(x => new[] { "", " lights" }.Select(lit => Pic($"scenery/fairy lights{lit}", x, 400, 650).Floating()))),
            part.resultObj);
        Motion March(string name, string panel, Action end)
        {
            var motion = new Motion
            {
                Name = name,
                Length = 11,
                Tracks = [Track.Of($"parade/{panel}", Moves.X, (0, 1150), (11, -2750))],
                Cues = [new() { Time = 10.9f }],
            };
            motion.Tracks[0].Smooth = false;
            motion.Cues[0].Call.Add(end);
            return motion;
        }
        scene.Add(new Animator
        {
            First = "-",
            Motions = [March("First Panel", "first", part.EndFirstAnimation), March("Second Panel", "second", part.EndSecondAnimation)],
        });
        return scene;
    }

    public Node V8()
    {
        var part = new C1_L13_V8();
        return On(Place.Beach, WithCounter(part.LooksFor(part.ClickItem, Host(),
            [
                Scenic.Oval(300, -470, 1900, 800, "#FFE9B8", "#F3CB85"),
                Pic("🌻", 870, -10, 280),
            ],
            ("Moo! I have milk for you.", Spot("", "🐄", -50, -10, 260, cow => AsOne(cow, Pic("🥛", 70, -80, 150).Comes(.1f)))),
            ("Meow! I'm small, and I like fish.", Spot("", "🐈", -120, -265, 170,
                cat => AsOne(cat.Bobs(0, 130, .3f), Pic("🐟", 120, 60, 130).Moves(-20, 230, .1f, .3f).Moves(-120, -80, .4f, .2f).Leaves(.7f)))),
            ("Quack, quack! I can swim.", Spot("", "🦆", -400, -70, 170, duck => duck.Moves(-280, -70, .1f, 1.6f))),
            ("Woof! Throw the ball!", Spot("", "white dog", 300, -265, 190, dog => AsOne(
                dog.Bobs(230, 0, .3f, .6f),
                Pic("⚽", 210, -200, 100).Moves(610, -270, .1f, .6f).Moves(390, -290, .9f, .6f).Sounds("fx:bounce", .1f)))),
            ("Baa! I'm soft and white.", Spot("", "🐑", 250, -5, 240, sheep => sheep.Wobbles(7, .1f).Grows(1.3f, .1f, .4f))),
            ("Neigh! I can run so fast!", Spot("", "🐎", 610, -20, 330,
                horse => horse.Moves(1300, -20, .1f, .7f).Moves(-1300, -20, .8f, .01f).Moves(610, -20, .9f, .9f).Sounds("fx:whoosh", .1f))),
            ("Oink! Where is my mud?", Spot("", "🐖", 560, -255, 190,
                pig => AsOne(Pic("mud", 560, -305, 330).Comes(.1f), pig.Bobs(0, 150, .1f).Sounds("fx:splash", .7f)))),
            ("Cluck, cluck! My egg is here!",
                Spot("", "🐔", 800, -235, 190, hen => AsOne(Pic("🥚", 790, -295, 100).Comes(.3f), hen.Moves(870, -235, .1f, .3f)))),
            ("Ribbit! I'm green, and I jump.",
                Spot("", "frog sits", -350, -260, 220, frog => frog.Bobs(0, 330, .1f, .35f).Bobs(0, 200, .9f))),
            ("Buzz! I fly to the flowers.", Spot("", "🐝", 420, 260, 160, bee => bee.Moves(640, 330, .1f, .5f).Moves(860, 70, .6f, .6f)))),
            part, Grows.Sandcastle));
    }
}
