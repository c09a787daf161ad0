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
                Friend("🐺", -600, Pose.Cheer, .85f, -420),
                Friend("mei", -200, Pose.Cheer, .9f, -380),
                Friend("owl", 200, Pose.Cheer, .9f, -380),
                Friend("fox", 600, Pose.Cheer, .85f, -420),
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
        song.ActedOut(scene.Lying(AsOne(
            Oval(0, -560, 1900, 1500, "#FFF3C4", "#F2C978"),
            Oval(-560, -330, 260, 90, "#F0D08A"), Oval(330, -360, 330, 100, "#F0D08A"), Oval(480, 30, 170, 70, "#F7DFA0"), Oval(-240, 60, 210, 80, "#F7DFA0"),
            Cord("#D9B27A", 8, new(-1000, 500), new(-600, 440), new(0, 420), new(600, 440), new(1000, 500)))),
            (On(Place.Forest, Mood.Night, Pic("🌕", 0, 110, 640), Friend(Wolf, 0, Pose.Cheer, 1.4f, -460)),
                // Now the worm sings, too.
                On(Place.Forest, Mood.Night, Friend(Wolf, -260, Pose.Cheer, 1.2f, -460).FacingRight(), Friend("🪱", 330, Pose.Cheer, 1.2f, -450))),
            (On(Place.Street, Mood.Evening, Friend("fox", 0, Pose.Stand, 1.1f, -330).InAHole().Feels(Feeling.Laughs), Pic("front of a box", 0, -300, 640)),
                // An ox has an x, too.
                On(Place.Farm, Mood.Day, Friend("fox", 0, Pose.RideAHorse, 1, -460, "🐂"))),
            (On(Place.Playground, Mood.Day, Friend("mei", -130, Pose.PointUp, 1, -470), Pic("🪀", 290, -60, 380).Floating().Bobs(0, -140, .1f, .4f).Bobs(0, -140, 1, .4f)),
                // It has caught her.
                On(Place.Playground, Mood.Evening, Friend("owl", -60, Pose.Head, 1, -470).Feels(Feeling.Surprised), Pic("🪀", 60, -250, 330).Floating().Wobbles(16, .1f).Wobbles(16, .7f), Friend("mei", 480, Pose.Laugh, .85f, -450))),
            (On(Place.Desert, Mood.Evening, Friend("🦓", 0, Pose.Cheer, 1.4f, -460)),
                // Ducks know what stripes on a road are for.
                On(Place.Street, Mood.Day, Friend("🦓", 0, Pose.Lie, 1.7f, -480), AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐥", 90 + i * 150, Pose.Walk, .5f, -250 - i * 40).Floating())))));
        // Each letter is heard with its word.
        song.alphabet = ["w, w, wolf.", "x, x, fox.", "y, y, yo-yo.", "z, z, zebra."];
        foreach (var (button, line) in song.a_btns.Zip(song.alphabet)) button.Node.Name = line;
        return scene;
    }

    // Each letter is written on something else: on a rock, on Fox's box, on a large yo-yo and on a blanket. Then it lives.
    public Node V5()
    {
        static (string, string, string, Node, Node) Letter(string letter, string thing, string how) => (letter, thing, how, AsOne(), AsOne());
        var part = new C2_L07_V5();
        var scene = part.Papers(Place.Zoo, Friend("owl", -740, Pose.Point, .9f, -400), tries: true,
            Letter("w", "wolf", "Down, up, down and up."),
            Letter("x", "fox", "Down this way, and down that way."),
            Letter("y", "yo-yo", "A short line, and a long one."),
            Letter("z", "zebra", "Across, down, and across."));
        var board = scene["blackboard"];
        (board.Size, board.Position) = (new(620, 690), new(-200, 105));
        (board["paper"].Size, board["paper"].Position) = (new(580, 650), default);
        (board.Get<Shape>()!.Color, board.Get<Shape>()!.Bottom) = (Color.Clear, null);
        board["surface"].Hide();
        board["paper"]["letter"].Get<LetterGuide>()!.Tint = "#FFFFFF50";
        (Node Waits, Node Does)[] pages = [ToTheMoon(), OutOfTheBox(), OnAString(), OnTheBed()];
        part.openings = [pages[0].Waits, .. pages.Select(page => page.Waits)];
        foreach (var page in pages.SelectMany(p => new[] { p.Waits, p.Does })) page.Add(new ShowsAlone { Page = Later(page) });
        foreach (var (letter, (_, does)) in part.itemsList.Skip(1).Zip(pages)) letter["right"].Add(new ShowsAlone { Page = does });
        pages[0].Waits.Show();
        scene.Add(AsOne(pages.SelectMany(p => new[] { p.Waits, p.Does }))).Index = 0;
        return scene;
    }

    const float Writes = -200;

    static Node Living(string letter, Color colour, float x, float y, float size) => ClayLetters.Clay($"{letter}/cheers/glad/{colour}", x, y, size).Comes(.1f).Bobs(0, 60, .5f).Bobs(0, 60, 1.1f);

    static (Node, Node) ToTheMoon()
    {
        static Node Night(params IEnumerable<IPiece?> with) => View(new(Place.Forest, Mood.Night), 1.3f, 0, 40, [Pic("🌕", 560, 210, 560), Pic("🪨", Writes, 30, 1000), .. with]);
        return (Night(Friend(Wolf, 530, Pose.Sit, 1.5f, -420)), Night(Friend(Wolf, 620, Pose.Cheer, 1.5f, -420), Living("w", "#6FA8FF", 290, -420, 440)));
    }

    static (Node, Node) OutOfTheBox()
    {
        static Node Yard(params IEnumerable<IPiece?> with) => View(new(Place.Street, Mood.Evening), 1.4f, 100, 60, [Pic("front of a box", Writes, 105, 900), .. with]);
        return (Yard(Pic("fox's tail", 700, -40, 330).Wobbles(14, .6f).Wobbles(14, 1.6f), Pic("front of a box", 520, -220, 560)),
            Yard(Friend("fox", 640, Pose.Jump, 1.2f, -260).Feels(Feeling.Laughs), Pic("front of a box", 640, -270, 520), Living("x", "#5CC96B", 270, -440, 440)));
    }

    static (Node, Node) OnAString()
    {
        static Node Playground(params IEnumerable<IPiece?> with) => View(new(Place.Playground), 1.3f, 0, 40,
            [Oval(Writes, 105, 800, 800, "#8E5BD6", "#6A3DB0"), Oval(Writes, 105, 700, 700, "#A678E8", "#7E4CC8"), Cord("#F2C14E", 12, new(Writes + 330, 300), new(345, 90)), .. with]);
        return (Playground(Friend("mei", 500, Pose.PointUp, 1.25f, -430).Feels(Feeling.Surprised)),
            Playground(Friend("mei", 740, Pose.Laugh, 1, -430), Living("y", "#FFC93C", 370, -330, 480)));
    }

    static (Node, Node) OnTheBed()
    {
        static Node Room(params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 40, [Duvet(Writes, 105, 720, 780, "#4A63C8"), .. with]).Bare();
        // It says "Zzz!", and there they are.
        return (Room(Friend("🦓", 530, Pose.Stand, 1.5f, -420)),
            Room(Friend("🦓", 560, Pose.Sleep, 1.6f, -420), AsOne(Enumerable.Range(0, 3).Select(i => Living("z", "#FF86AE", 330 + i * 210, -60 + i * 120, 400 - i * 70).Floating()))));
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
