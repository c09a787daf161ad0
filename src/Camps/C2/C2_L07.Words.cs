using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words, letters and the morning after.
public sealed partial class C2_L07
{
    // Each of them has a rock with a name plate.
    public Node V2() => NameThem(
    [
        Taught("wolf"),
        Taught("worm"),
        Taught("watch"),
        Taught("yawn"),
        Taught("zoo"),
    ], housed: false).OnceNamed(
        AsOne(SideBySide(5, 366).Select(x => AsOne(
            Cut("M -180 340 C -186 60 -160 -110 -110 -122 Q 0 -150 116 -120 C 166 -100 190 70 180 340 Z", 20, "#D6CFE3", "#9A92B4").At(x, 0),
            Pic("tufts", x, -330, 420).Floating()))),
        Friend(Wolf, 1, Pose.Cheer, .6f, -130),
        Pic("worm in a bow", 0, 0, 270),
        AsOne(Pic("⌚", 0, 0, 250).Wobbles(16, .1f, .1f).Wobbles(16, .5f, .1f), Pic("🔔", 110, 90, 110).Wobbles(20, .3f)),
        Friend("mei", 1, Pose.Sleep, .5f, -120),
        AsOne(Pic("🦁", -70, -20, 190), Pic("🐘", 70, 10, 210)));

    // Lanterns shine when they are sung, and the moon is a dance floor.
    public Node V4()
    {
        var scene = new C3_L07_V4().Stage("owl", new(Place.Zoo, Mood.Night), "mei",
            [
                Friend("🐺", -620, Pose.Cheer, .66f),
                Friend("mei", -210, Pose.Cheer, .7f, Ground + 45),
                Friend("owl", 210, Pose.Cheer, .72f, Ground + 45),
                Friend("fox", 620, Pose.Cheer, .64f),
            ],
            18,
            ["Small w, small x, sing with me!", "Good night, wolf, and good night, fox!"],
            ("🐺", "w, w, wolf."), ("🦊", "x, x, fox."), ("🪀", "y, y, yo-yo."), ("🦓", "z, z, zebra."));
        foreach (var lantern in scene.Get<C3_L07_V4>()!.a_btns)
        {
            var paper = lantern.Node["default"].Get<Shape>()!;
            (paper.Color, paper.Bottom, paper.Radius) = ("#FFF3C9", "#F3C77A", 120);
            lantern.Node["sel"].Get<Shape>()!.Radius = 120;
            lantern.Node.Add(Box(0, 170, 130, 26, 8, "#B5543F"), 0);
            lantern.Node.Add(Box(0, -170, 130, 26, 8, "#B5543F"), 0);
        }
        return scene.Lying(AsOne(
            Oval(0, -560, 1900, 1500, "#FFF3C4", "#F2C978"),
            Oval(-560, -330, 260, 90, "#F0D08A"), Oval(330, -360, 330, 100, "#F0D08A"), Oval(480, 30, 170, 70, "#F7DFA0"), Oval(-240, 60, 210, 80, "#F7DFA0"),
            Cord("#D9B27A", 8, new(-1000, 500), new(-600, 440), new(0, 420), new(600, 440), new(1000, 500))));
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
        (string Word, string Line, Func<Node> Page)[] pages =
        [
            ("wolf", "Awoo! Hello, moon! It's a …", () => View(new(Place.Forest, Mood.Night), 1.3f, 0, 0,
                Pic("🌕", 60, 190, 640),
                Oval(60, -620, 1900, 960, "#5E6FA8", "#38447A"),
                Friend(Wolf, 60, Pose.Cheer, 1.15f, -140))),
            ("worm", "No legs, no arms! It's a …", () => View(new(Place.Garden), 1.7f, 0, -100,
                Pic("🪱", -60, 130, 700).Wobbles(5, .4f),
                Pic("👟", -620, -50, 280),
                Pic("👟", 560, -50, 280).Mirrored())),
            ("watch", "What's the time? Look at your …", () => View(new(Place.Zoo, Mood.Evening), 1.5f, 0, 0,
                Friend("owl", -430, Pose.Ask, 1.4f, -440),
                Pic("⌚", 290, 130, 620).Floating())),
            ("yawn", "She is so tired! She has to …", () => View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 0,
                Pic("pillow", 0, 80, 1300).Floating(),
                Friend("mei", -60, Pose.Think, 1.7f, -540).Feels(Feeling.Tired),
                Pic("🧸", 620, 0, 420))),
        ];
        var scene = ChooseTheWord([.. pages.Select(p => new Word(p.Word, "🐺", "", p.Line))]);
        scene["mei"].Destroy();
        scene["card"].Opacity = 0;
        foreach (var (word, x) in scene.Get<CardQuizPart>()!.cardTransList.Zip(SideBySide(3, 470))) word.Position = new(x, -265);
        // The first picture is there before the first question.
        return scene.Lying(new Node("pages") { With = { new TurnsWithQuestions(), pages.Take(1).Concat(pages).Select((p, i) => i == 0 ? p.Page() : Later(p.Page())) } }.Fill());
    }

    // Good morning! Whoever is found wakes up.
    public Node V8()
    {
        static Node Zebra() => Pic("🦓", 75, -160, 350);
        static Node Gate() => Sign("ZOO", 375, Ground + 60, "#2F7D5C", 330);
        static Node Apple() => Pic("🍎", 805, -235, 256);
        static Node Watch() => Pic("⌚", 800, 130, 230);
        return Closing(new CardQuizPart().LooksFor(Place.Zoo,
            [
                Host(),
                Group("scenery", 0, 0, 0, 0,
                    Pic("☀️", -250, 190, 420).Floating(),
                    Oval(-230, -330, 800, 640, "#A9D86A", "#6CB043"),
                    Near("cherry", 770, 60, 800)),
            ],
            [
                Playing("wolf", -290, 60, 380, 300,
                    AsOne(Friend(Wolf, -290, Pose.Sleep, 1, -50), Pic("💤", -150, 200, 110)),
                    Friend(Wolf, -290, Pose.Cheer, 1, -50)),
                Playing("zebra", 70, -150, 300, 330,
                    AsOne(Zebra(), Pic("💤", -20, 90, 100)),
                    Zebra().Bobs(0, 120, .1f).Bobs(-60, 120, .8f)),
                Playing("zoo", 375, -40, 330, 190, Gate(),
                    Pic("🦁", 280, 40, 150).Moves(255, 170, .1f, .3f),
                    Pic("🐘", 400, 40, 160).Moves(385, 195, .2f, .3f),
                    Pic("🐯", 500, 40, 140).Moves(515, 165, .3f, .3f),
                    Gate()),
                Playing("yawn", 570, -200, 190, 290,
                    Friend("mei", 570, Pose.Think, .6f).Feels(Feeling.Tired),
                    Friend("mei", 570, Pose.WakeUp, .6f).Does(Pose.Cheer, 1)),
                Playing("worm", 810, -255, 210, 200, Pic("worm in an apple", 805, -235, 256),
                    Pic("🪱", 810, -180, 160).Moves(810, -100, .1f, .4f).Wobbles(20, .6f),
                    Apple()),
                Playing("watch", 800, 130, 200, 210, Watch(),
                    Watch().Wobbles(16, .1f, .1f).Wobbles(16, .5f, .1f).Wobbles(16, .9f, .1f),
                    Pic("🔔", 680, 250, 110).Comes(.1f).Wobbles(20, .3f)),
            ],
            ("z, z … Is it a horse? No!", "zebra"),
            ("Tick, tock! It has a face, but no nose.", "watch"),
            ("w, w … He has big grey ears.", "wolf"),
            ("Aaah! I'm so tired!", "yawn"),
            ("Lions, tigers and elephants live here.", "zoo"),
            ("w, w … It's in the apple!", "worm"),
            ("Good morning, wolf! Where are you?", "wolf"),
            ("Black, white, black, white! Who is it?", "zebra"),
            ("Is it time to get up? Look at it!", "watch"),
            ("Let's say hello to all the animals!", "zoo")), Grows.Tree).In(Mood.Evening);
    }
}
