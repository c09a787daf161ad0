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

    public override Phrase[] Phrases => [("What does the cow say?", "🐄"), "Moo!", "Nod your head. Yes! Yes!", "Wave your hand."];

    const string Nod = "dog says yes", Shake = "dog says no";

    [ModuleInitializer]
    internal static void PaintYesAndNo()
    {
        Sprite.Paint(Nod, () => [Pic("🐶", -80, 0, 430), Pic("↕️", 215, 0, 160)]);
        Sprite.Paint(Shake, () => [Pic("🐶", 0, 80, 430), Pic("↔️", 0, -215, 160)]);
    }

    /// <summary>Cow has a deep voice.</summary>
    static Node Cow(float x, Pose pose = Pose.Stand, float size = 1.05f, float y = Ground, Sprite? holds = null)
    {
        var cow = Friend("🐮", x, pose, size, y, holds);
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

    /// <summary>A window in the red wall of the barn, with somebody in it.</summary>
    static Node Window(float x, float y, float size, params IEnumerable<IPiece?> inIt) => Group("window", x, y, size, size,
        new Shape { Color = "#FFE9A8", Bottom = "#FFB85C", Radius = 60, Border = 18, BorderColor = Color.White, Touchable = false }, AsOne(inIt));

    static Node RedWall() => AsOne(
        Scenic.Plank(0, 0, 2000, 1160, "#C2504A"),
        AsOne(new[] { -940, 940 }.Select(x => Scenic.Box(x, 0, 60, 1160, 10, "#FFF3E0", "#EBD3B5"))),
        Scenic.Box(0, 515, 2000, 60, 10, "#FFF3E0", "#EBD3B5"),
        Scenic.Cut("M -1000 300 V 40 Q -800 -60 -560 20 T -100 0 T 380 10 T 1000 -20 V 300 Z", 20, "#8FDB6F", "#5DB04F").At(0, -380));

    // Whoever is told about looks out of a window, and Cow does the same outside.
    static Node AtTheWindow(int talker, Node cow, params IEnumerable<IPiece?> more)
    {
        var right = talker % 2 == 0 ? 1 : -1;
        return Page(Place.Farm, [RedWall(), Window(right * 330, 60, 680, Pic(talkers[talker].Picture, 0, 10, 600).Floating().Bobs(0, 30, .3f).Bobs(0, 30, 1)), cow, .. more]);
    }

    public Node V4()
    {
        var part = new C1_L13_V4 { introSectionCount = 4, answerList = ["sheep", "dog", "pig", "duck", "hen"] };
        Tell(part, [.. talkers.Select(t => t.Sentence), .. part.answerList.Select(name => talkers.First(t => t.Text == name).Question)]);
        Node[] told =
        [
            AtTheWindow(0, Cow(-480, Pose.Hold, 1.4f, -480, "🦴").Feels(Feeling.Happy)),
            AtTheWindow(1, Cow(460, Pose.Fly, 1.15f, -500).Behind(Pic("rubber-duck", 0, 0, 0), -.55f, .4f)),
            AtTheWindow(2, Cow(-480, Pose.Cheer, 1.35f, -480), Wool(-480, -190)),
            AtTheWindow(3, Cow(460, Pose.SitOnTheGround, 1.3f, -230).Feels(Feeling.Surprised), Pic("🥚", 460, -250, 330)),
            AtTheWindow(4, Cow(-480, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Laughs), Pic("mud", -480, -360, 760).Floating()),
        ];
        var scene = Scene(part, told.Select((page, i) => Group(talkers[i].Text, 0, 0, World.Width, World.Height, Later("right", page))));
        scene[0]["right"].Show();
        // In the end all are at home, and whoever is found has something for Cow, who stands at the door.
        (float X, float Y)[] windows = [(-560, -150), (0, 240), (560, 240), (0, -150), (-560, 240)];
        Sprite[] gifts = ["🦴", "🪶", "🧶", "🥚", "🌸"];
        (float X, float Y)[] lie = [(760, -170), (840, -150), (790, -210), (720, -230), (880, -220)];
        scene.Add(Later(Group("Window", 0, 0, World.Width, World.Height,
        [
            RedWall(),
            Cow(500, Pose.Stand, .82f, -470).Feels(Feeling.Happy),
            .. talkers.Select((who, i) =>
            {
                const float size = 365;
                var (x, y) = windows[i];
                var waits = Window(0, 0, size, Pic(who.Picture, 0, -8, 300).Floating());
                var leans = Later(AsOne(
                    Window(0, 0, size, Pic(who.Picture, 0, -8, 300).Floating().Grows(1.25f, .1f, .3f).Bobs(0, 40, .1f)),
                    Pic(gifts[i], 60, -60, 150).Floating().Comes(.3f).Moves(lie[i].X - x, lie[i].Y - y, .5f, .6f).Sounds("fx:bounce", 1)));
                var mark = RightMark(size, size);
                mark.Add(new ComesAlive { Waits = waits, Does = leans });
                return Group(who.Text, x, y, size, size, new Shape { Color = Color.Clear }, mark, waits, leans, WrongSign(180)).Calls(part.buttonCallBack);
            }),
            Pic("🧺", 800, -330, 340).Floating(),
        ])));
        return scene;
    }

    // Cow paints, and gets some of each colour.
    public Node V5()
    {
        (float X, float Y, Color Colour)[] spots = [(-820, -150, Color.Green), (-690, -60, Color.Yellow), (-730, 110, Color.Orange), (-850, 60, Color.Blue), (-770, -280, Color.Red), (-660, -200, Color.Purple)];
        var part = new C1_L13_V5 { colorAnswers = [3, 4, 2, 1, 0, 5], splashes = [.. spots.Select(s => Later(C1_L04.Splash(s.X, s.Y, 190, s.Colour)))] };
        return On(Place.Garden, part.Picture(AsOne([Cow(-745, Pose.Point, 1.05f, -430).FacingRight(), .. part.splashes]),
            ("🐥", "Paint the chick yellow.", Place.Farm),
            ("🐸", "Paint the frog green.", Place.River),
            ("🐅", "Paint the tiger orange.", Place.Jungle),
            ("🐳", "Paint the whale blue.", Place.Sea),
            ("🦀", "Paint the crab red.", Place.Beach),
            ("purple octopus", "Paint the octopus purple.", Place.UnderSea)));
    }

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
            i * 3 % 5 * 540, 0, 340, 340, new Shape { Color = Color.Clear },
            WrongSign(170),
            Pic(animal.Picture, 0, 30, 320).Floating(),
            Wagon(Scenic.Strong[i % 5])).Sized(1.4f).Calls(part.ClickItem, i))];
        // Whoever is found jumps out and does a trick, and Fox tries it, too.
        part.guests = [.. animals.Select((animal, i) => Later(AsOne(
            Trick(animal.Name, Pic(animal.Picture, 250, 600, 700).Floating().Moves(250, -90, 0, .3f)),
            Friend("fox", -480, animal.Name switch { "cow" => Pose.Dance, "cat" => Pose.Fall, "duck" => Pose.Fly, "horse" => Pose.Run, _ => Pose.Jump }, 1.1f, -440).Feels(i < 5 ? Feeling.Laughs : Feeling.Effort))))];
        Node Panel(string name, int from) => Group(name, 1400, -10, 0, 0, part.itemsList[from..(from + 5)]);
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
            AsOne(part.guests),
            part.resultObj);
        Motion March(string name, string panel, Action end)
        {
            var motion = new Motion
            {
                Name = name,
                Length = 12,
                Tracks = [Track.Of($"parade/{panel}", Moves.X, (0, 1200), (12, -3450))],
                Cues = [new() { Time = 11.9f }],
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

    static Node Trick(string animal, Node guest) => animal switch
    {
        "cow" => guest.Wobbles(14, .4f).Wobbles(14, 1.1f),
        "cat" => guest.Turns(-360, .4f, .8f),
        "duck" => guest.Moves(250, 60, .4f, .5f).Wobbles(10, 1),
        "horse" => guest.Turns(16, .4f, .3f).Bobs(new Vector2(250, -90), 0, 120, .7f),
        _ => guest.Bobs(new Vector2(250, -90), 0, 150, .4f).Bobs(new Vector2(250, -90), 0, 150, 1.1f),
    };
}
