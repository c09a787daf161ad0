using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words, letters and the morning after.
public sealed partial class C2_L07
{
    public Node V2() => NameThem([Place.Forest, Place.Garden, Place.Bedroom, new(Place.Bedroom, Mood.Night), Place.Zoo],
    [
        Taught("wolf", "Hello, wolf!"),
        Taught("worm", "What a funny worm!"),
        Taught("watch", "Ring, ring! Wake up, Mei!"),
        Taught("yawn", "Yawn! Good night, Mei."),
        Taught("zoo", "The lion is at the zoo. Who is on the lion?"),
    ],
        Friend(Wolf, 1, Pose.Cheer, .6f, -130),
        Pic("worm in a bow", 0, 0, 270),
        AsOne(Pic("⌚", 0, 0, 250).Wobbles(16, .1f, .1f).Wobbles(16, .5f, .1f), Pic("🔔", 110, 90, 110).Wobbles(20, .3f)),
        Friend("mei", 1, Pose.Sleep, .5f, -120),
        AsOne(Friend("🦁", 0, Pose.Stand, .44f, -112), Friend("mouse", 0, Pose.Cheer, .24f, 88).Floating()));

    // Lanterns shine when they are sung, the moon is a dance floor, and each letter has a page for whoever it brings.
    public Node V4()
    {
        static Node On(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, 0, 60, with);
        var song = new C3_L07_V4();
        var scene = song.Stage("owl", new(Place.Zoo, Mood.Night), "mei",
            [
                Friend("🐺", -620, Pose.Cheer, .55f),
                Friend("mei", -210, Pose.Cheer, .6f, Ground + 20),
                Friend("owl", 210, Pose.Cheer, .6f, Ground + 20),
                Friend("fox", 620, Pose.Cheer, .55f),
            ],
            18,
            ["Small w, small x, sing with me!", "Good night, wolf, and good night, fox!"],
            ("🐺", "w, w, wolf."), ("🦊", "x, x, fox."), ("🪀", "y, y, yo-yo."), ("🦓", "z, z, zebra."));
        foreach (var lantern in song.a_btns)
        {
            var paper = lantern.Node["default"].Get<Shape>()!;
            (paper.Color, paper.Bottom, paper.Radius) = ("#FFF3C9", "#F3C77A", 120);
            lantern.Node["sel"].Get<Shape>()!.Radius = 120;
            lantern.Node.Add(Box(0, 170, 130, 26, 8, "#B5543F"), 0);
            lantern.Node.Add(Box(0, -170, 130, 26, 8, "#B5543F"), 0);
        }
        return song.ActedOut(scene.Lying(AsOne(
            Oval(0, -560, 1900, 1500, "#FFF3C4", "#F2C978"),
            Oval(-560, -330, 260, 90, "#F0D08A"), Oval(330, -360, 330, 100, "#F0D08A"), Oval(480, 30, 170, 70, "#F7DFA0"), Oval(-240, 60, 210, 80, "#F7DFA0"),
            Cord("#D9B27A", 8, new(-1000, 500), new(-600, 440), new(0, 420), new(600, 440), new(1000, 500)))),
            (On(Place.Forest, Mood.Night, Friend(Wolf, 0, Pose.Cheer, 1.3f, -460)),
                // Now the worm sings, too.
                On(Place.Forest, Mood.Night, Friend(Wolf, -260, Pose.Cheer, 1.2f, -460).FacingRight(), Friend("🪱", 330, Pose.Cheer, 1.2f, -450))),
            (On(Place.Park, Mood.Evening, Friend("fox", 0, Pose.Dance, 1, -460).Feels(Feeling.Laughs)),
                On(Place.Bedroom, Mood.Night, Friend("fox", 0, Pose.SleepInBed, 1.1f, -460))),
            (On(Place.Playground, Mood.Day, Friend("mei", -130, Pose.PointUp, 1, -470), Pic("🪀", 290, -60, 380).Floating().Bobs(0, -140, .1f, .4f).Bobs(0, -140, 1, .4f)),
                // It has caught her.
                On(Place.Playground, Mood.Evening, Friend("owl", -60, Pose.Head, 1, -470).Feels(Feeling.Surprised), Pic("🪀", 60, -250, 330).Floating().Wobbles(16, .1f).Wobbles(16, .7f), Friend("mei", 480, Pose.Laugh, .85f, -450))),
            (On(Place.Zoo, Mood.Day, Friend("🦓", 0, Pose.Cheer, 1.3f, -460)),
                On(Place.Zoo, Mood.Night, Friend("🦓", 0, Pose.Sleep, 1.5f, -450), Friend("mouse", 0, Pose.Sleep, .6f, -170).Floating(), Pic("💤", 420, -60, 200).Floating())));
    }

    public Node V5()
    {
        const float x = BesideTheLetter;
        static Node Wolf() => Friend("🐺", x, Pose.Stand, .85f, -240);
        static Node Fox() => Friend("fox", x, Pose.Sleep, .8f, -240);
        static Node Yoyo() => Pic("🪀", x, 230, 300);
        static Node Zebra() => Pic("🦓", x, 60, 420);
        var scene = new C2_L07_V5().Papers(Place.Zoo, Friend("owl", -740, Pose.Point), tries: true,
            ("w", "wolf", "Down, up, down and up.",
                Wolf(),
                Group("wolf", 0, 0, 0, 0, Pic("🌝", x + 190, 350, 170).Comes(.1f), Wolf().Does(Pose.Shout, .4f))),
            ("x", "fox", "Down this way, and down that way.", Fox(), Fox().Does(Pose.Jump, .2f).Does(Pose.Dance, 1)),
            ("y", "yo-yo", "A short line, and a long one.", Yoyo(), Yoyo().Bobs(0, -260, .1f, .4f).Bobs(0, -260, .9f, .4f).Bobs(0, -260, 1.7f, .4f)),
            ("z", "zebra", "Across, down, and across.", Zebra(), Zebra().Bobs(0, 90, .1f, .2f).Moves(-1300, 60, .6f, 1.6f))).In(Mood.Night);
        // Here one writes on the sky.
        var sky = scene["blackboard"]["surface"];
        (sky.Get<Shape>()!.Color, sky.Get<Shape>()!.Bottom) = ("#2E3C8C", "#6A62B8");
        sky.Add(AsOne(InRows(14, 7, 190, 420).Select((at, i) => Pic("⭐", at.X + i * 53 % 90, at.Y + i * 37 % 160 - 80, 26 + i * 11 % 24).Floating())));
        scene.AllBelow<LetterGuide>().First().Tint = "#7F8FDC";
        return scene;
    }

    // Every question has a page of its own, with the words below it.
    public Node V6()
    {
        const float foot = -400;
        return AskOnPages(Place.Forest, "mei",
            ToRead("Awoo! Who's singing to the moon? It's a [wolf]!", "worm, yawn", "Now all his friends are singing.", new(Place.Forest, Mood.Night), 1.3f,
                AsOne(Pic("🌕", -60, 190, 640), Friend("mei", -620, Pose.Listen, 1.1f, foot)),
                Pic("🌕", -60, 190, 640), Friend(Wolf, -130, Pose.Cheer, 1.25f, foot), Friend(Wolf, -660, Pose.Cheer, .8f, foot).Comes(.4f), Friend(Wolf, 350, Pose.Cheer, .8f, foot).Comes(.7f)),
            ToRead("It has no legs and no arms. Look, Mei, it's a [worm]!", "watch, wolf", "Hello, worm! You are long!", new(Place.Garden), 1.5f,
                Friend("mei", -230, Pose.Kneel, 1.3f, foot), Friend("mei", -660, Pose.Shrug, 1.05f, foot).Feels(Feeling.Surprised), Pic("🪱", 60, -30, 800).Wobbles(5, .4f)),
            ToRead("What's the time? Owl looks at her [watch].", "yawn, worm", "It's eight o'clock. Time for bed!", new(Place.Zoo, Mood.Evening), 1.4f,
                Friend("owl", -230, Pose.Think, 1.35f, foot), Friend("owl", -600, Pose.Explain, 1.2f, foot), Pic("⌚", 90, 0, 760).Floating().Comes(.1f)),
            ToRead("Mei is so tired! She has to [yawn].", "wolf, watch", "Aaah! Good night, Mei.", new(Place.Bedroom, Mood.Night), 1.5f,
                Friend("mei", -230, Pose.Hold, 1.3f, foot, "🧸").Feels(Feeling.Tired), Pic("pillow", -200, 40, 1150).Floating(),
                Friend("mei", -200, Pose.Think, 1.6f, -560).Feels(Feeling.Tired), Pic("💤", 300, 330, 230).Floating().Comes(.5f)));
    }

    // Good morning! Whoever is found wakes up, and the yawn goes on to the next one.
    public Node V8()
    {
        static Node Zoo(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Zoo), zoom, x, 60, with);
        static Node Asleep(string name, string who, float x, float size = 1.1f) => Spot(name, x, -200, 440, 460, Friend(who, x, Pose.Sleep, size, Foot));
        static Node Main(string name, Node waits, params IEnumerable<IPiece?> then) => Spot(name, 60, -100, 600, 700, waits, then);
        static Node Gate(float x) => Sign("ZOO", x, Foot, "#2F7D5C", 480);
        var quiz = AskOnPages(Place.Zoo, "owl",
            new("z, z … Is it a horse? No!", "zebra", Zoo(1.3f, 0, Asleep("wolf", Wolf, -620),
                Main("zebra", AsOne(Friend("🦓", 60, Pose.Sleep, 1.7f, Foot), Pic("💤", 330, 160, 190).Floating()), Friend("🦓", 60, Pose.Jump, 1.4f, -400).Bobs(0, 60, .1f), Pic("☀️", 430, 330, 260).Floating().Comes(.2f)), Watch(710))),
            new("Tick, tock! It has a face, but no nose.", "watch", Zoo(1.5f, 200, Other("owl", Friend("owl", -620, Pose.Think, 1.1f, Foot).Feels(Feeling.Tired), -620),
                Main("watch", Pic("⌚", 60, -120, 620), Pic("⌚", 60, -120, 620).Wobbles(14, .1f, .1f).Wobbles(14, .5f, .1f), Pic("👃", 60, -120, 170).Floating().Comes(.3f)), Asleep("zebra", "🦓", 700))),
            new("w, w … He has big grey ears.", "wolf", View(new(Place.Forest), 1.3f, 0, 60, Asleep("worm", "🪱", -620),
                Main("wolf", AsOne(Friend(Wolf, 60, Pose.Sleep, 1.8f, Foot), Pic("💤", 330, 160, 190).Floating()), Friend(Wolf, 60, Pose.Cheer, 1.7f, Foot), Friend("🐦", 60, Pose.Cheer, .5f, 330).Floating().Comes(.2f)),
                Asleep("zebra", "🦓", 700))),
            new("Aaah! I'm so tired!", "yawn", View(new(Place.Bedroom), 1.4f, 0, 60, Watch(-620),
                Main("yawn", Friend("mei", 60, Pose.Think, 1.5f, Foot).Wears(Clothes.Pyjamas).Feels(Feeling.Tired), Friend("mei", 60, Pose.WakeUp, 1.35f, Foot), Pic("🧸", 520, -300, 300)),
                Other("worm", Friend("🪱", 720, Pose.Cheer, 1.1f, Foot), 720))),
            new("Lions, tigers and elephants live here.", "zoo", Zoo(1.2f, -100, Asleep("wolf", Wolf, -620),
                Main("zoo", Gate(60), Friend("🐘", 60, Pose.Cheer, 1.5f, -330), Friend(Lion, -290, Pose.Cheer, 1, Foot), Friend(Tiger, 420, Pose.Cheer, 1, Foot)), Watch(740))),
            new("w, w … It's in the apple!", "worm", View(new(Place.Garden), 1.6f, 0, 60, Asleep("zebra", "🦓", -620),
                Main("worm", Pic("worm in an apple", 60, -130, 620), Pic("🍎", 60, -180, 500), Friend("🪱", 60, Pose.Cheer, .9f, -10).Floating()), Asleep("wolf", Wolf, 700))),
            new("Good morning, wolf! Where are you?", "wolf", View(new(Place.Snow), 1.3f, 0, 60, Watch(-620),
                Main("wolf", AsOne(Friend(Wolf, 60, Pose.Stand, 1.5f, -520).InAHole(), Pic("snowdrift", 60, -320, 900).Floating()), Friend(Wolf, 60, Pose.Jump, 1.4f, -380), Pic("snowdrift", 60, -360, 900).Floating()),
                Asleep("worm", "🪱", 700))),
            new("Black, white, black, white! Who is it?", "zebra", View(new(Place.Street), 1.4f, 100, 60, Other("owl", Friend("owl", -620, Pose.Stand, 1.1f, Foot), -620),
                Main("zebra", Friend("🦓", 60, Pose.Stand, 1.8f, Foot), Pic("crossing", 60, -400, 900).Floating(), Friend("🦓", 60, Pose.Sleep, 1.7f, -400), Pic("💤", 380, 130, 190).Comes(.2f)), Other("worm", Worm(710), 710))),
            new("Is it time to get up? Look at it!", "watch", View(new(Place.Bedroom, Mood.Evening), 1.5f, 0, 60, Other("yawn", Friend("mei", -620, Pose.Think, 1.15f, Foot).Wears(Clothes.Pyjamas).Feels(Feeling.Tired), -620),
                Main("watch", Pic("⌚", 60, -120, 620), Pic("⌚", 60, -120, 620).Bobs(0, 110, .1f).Bobs(0, 110, .8f), Pic("🔔", 430, 230, 230).Floating().Wobbles(20, .1f)), Asleep("wolf", Wolf, 720))),
            new("Let's say hello to all the animals!", "zoo", Zoo(1.4f, 200, Watch(-620),
                Main("zoo", Gate(60), Friend(Lion, -330, Pose.Wave, 1.1f, Foot), Friend("🐘", 60, Pose.Wave, 1.4f, Foot), Friend("🦓", 470, Pose.Wave, 1.1f, Foot)),
                Other("yawn", Friend("mei", 760, Pose.Think, 1.1f, Foot).Feels(Feeling.Tired), 760))));
        return WithCounter(quiz, View(new(Place.Zoo, Mood.Evening), 1.3f, 0, 60,
                Friend("owl", -660, Pose.Think, 1.15f, Foot).Feels(Feeling.Tired).FacingRight(), Friend(Lion, -230, Pose.Sleep, 1.15f, Foot),
                Friend("🪱", 260, Pose.Sleep, 1.5f, Foot), Friend(Wolf, 690, Pose.Sleep, 1.1f, Foot), Pic("💤", 60, 250, 260).Floating()))
            .Ends("owl", "Good morning! Aaah! Oh no. Good night!");
    }
}
