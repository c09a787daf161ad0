using static Kestova.Camps.Choices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// After the rain everything is different, and Owl's journey is remembered page by page.
public sealed partial class C8_L14
{
    // A ball of grass that hangs from a twig, with its door below.
    static Node WovenNest((int X, int Y, int Size) at) => AsOne(
        Box(at.X, at.Y + at.Size * .8f, 9, at.Size * .8f, 4, "#A98545"), Oval(at.X, at.Y, at.Size, at.Size * 1.1f, "#E5C46A", "#B58F3C"),
        AsOne(Enumerable.Range(0, 4).Select(i => Stroke($"M {-at.Size * .4f} {(i - 1.5f) * at.Size * .2f} Q 0 {(i - 1.5f) * at.Size * .2f + at.Size * .12f} {at.Size * .4f} {(i - 1.5f) * at.Size * .2f}", 6, "#C9A24A").At(at.X, at.Y))),
        Oval(at.X + at.Size * .08f, at.Y - at.Size * .26f, at.Size * .36f, at.Size * .32f, "#5E4420", "#3A2912")).Turns(5, .3f, .5f).Turns(-5, 1, .5f);

    static Node Heap() => Group("heap", 0, -260, 0, 0,
        new[] { (-330f, -30f), (330, -30), (-170, 10), (170, 10), (0, 30), (0, -50) }.Select((at, i) => Pic("🌿", at.Item1, at.Item2, 330).Turned(-i * 50)));

    public Node V4() => SteppedTale.Then(new Intro_C8_L14(),
        ChangingPhotos.Of(new C8_L14_V4_quiz(), Place.Hills,
            ("tree", Page(Place.Desert, Pic("bare tree", 0, 40, 960)), Savanna(Mood.Day, [Pic("🌳", 0, 60, 1000), .. new[] { (-330, 170, 190), (-60, 60, 170), (240, 190, 200) }.Select(WovenNest), Pic(Dyed("🐦", "#FFD23F"), -500, 330, 230).Floating().Bobs(0, 40, .2f), Pic(Dyed("🐦", "#FFD23F"), 480, 130, 230).Floating().Bobs(0, 40, .6f)]),
                "It drank the rain and grew new leaves.", "And the weaver birds moved in.", "owl"),
            ("leaves", Page(Place.Jungle, Heap().Sized(1.3f)), Page(new Backdrop(Place.Jungle, Mood.Night), Heap().Sized(1.5f), Pic(Asleep, 0, -20, 860).Floating(), Pic("💤", -480, 240, 260)),
                "Somebody made this every night, always a new one.", "Good night, big friend.", "owl"),
            ("zebra", Savanna(Mood.Day, Friend("🦓", 0, Pose.Stand, 1.3f)), Savanna(Mood.Rain, Friend("🐎", 0, Pose.Stand, 1.1f), Pic("💦", 480, 300, 330)),
                "Who was black and white before the rain?", "Look, now I'm a horse!", "jun"),
            ("pool", Page(Place.Desert, Oval(0, -230, 1500, 430, "#C08E5A", "#A5713F")),
                Page(Place.Desert, [Oval(0, -230, 1700, 460, "#8AD4F8", "#3F9FE8"), .. SideBySide(4, 400).Select(x => Pic("🐘", x, -60, 480))]),
                "The clouds came just in time for this.", "Now all four are in the bath.", "owl"),
            ("lion", Savanna(Mood.Day, Friend(Lion, -40, Pose.Sleep, 1.2f), Pic("💤", 230, 230, 230)), Savanna(Mood.Evening, Friend(Lion, 0, Pose.Laugh, 1.15f), Pic("🎵", 520, 260, 260)),
                "Somebody sang next to his ear!", "Twenty hours are over. Good evening!", "dad"),
            ("egg", Page(Place.Desert, Owl(-190, Pose.Kneel, 1.25f).Feels(Feeling.Surprised), Pic("🥚", 190, -230, 430)), Savanna(Mood.Day, Friend(Dyed("🐥", "#B98B5E"), -160, Pose.Run, 1.35f), Cut("M -150 0 L -90 -60 L -30 20 L 40 -60 L 90 10 L 150 -40 Q 150 130 0 140 Q -150 130 -150 0 Z", 12, "#F0B888", "#D98E5A").At(430, -280)),
                "It was as big as two hands. Then, crack!", "He can run before he can say hello.", "owl")),
        ("owl", "Good morning! The sun came up in the east.",
            Page(Place.Beach, Pic("☀️", 430, 60, 400).Moves(430, 260, .2f, 2.5f), Owl(-360, Pose.Cheer))),
        ("owl", "The lion was asleep. I tiptoed past him.",
            Savanna(Mood.Day, Owl(-700, Pose.Run, 1.2f, -250).Walks(700, .3f), Friend(Lion, 160, Pose.Sleep, 1.4f))),
        ("owl", "The elephants wanted a bath. The pool was dry!",
            Page(Place.Desert, [Oval(0, -280, 1700, 230, "#C08E5A", "#A5713F"), .. SideBySide(4, 420).Select(x => Pic("🐘", x, -60, 430).Turns(x < 0 ? 12 : -12, 1.2f, .6f))])),
        ("owl", "Then big clouds came from the west.",
            Savanna(Mood.Day, Pic("☁️", -1250, 300, 620).Moves(-420, 300, .2f, 2), Pic("☁️", -1500, 220, 620).Moves(240, 300, .2f, 2.4f), Owl(-100, Pose.PointUp))),
        ("owl", "It rained! The whole grassland danced.",
            Savanna(Mood.Rain, Friend(Lion, -560, Pose.Dance, 1.1f), Owl(-60, Pose.Dance, 1.2f), Friend("🦓", 480, Pose.Dance, 1.05f))),
        ("owl", "In the evening the gorilla built a bed of leaves.",
            Page(new Backdrop(Place.Jungle, Mood.Evening), Heap(), Pic(Gorilla, -380, -60, 620).Turns(8, 1, .4f).Turns(0, 1.5f, .4f).Turns(8, 2, .4f), Owl(560, Pose.Clap))));

    public Node V8()
    {
        const float a = -600, b = 0, c = 610;
        var part = new C8_L14_V8();
        var quiz = By(part, () => AskOnPages(Place.Meadow, "owl",
            new("Which way is north? It always knows.", "compass", Page(new Backdrop(Place.Snow, Mood.Snow), Owl(a, Pose.Shrug, 1.2f).Feels(Feeling.Worried),
                Standing("compass", "🧭", b, 480, Pic("🧭", b, 0, 680).Turns(720, .1f, 1.5f)), Standing("suitcase", "🧳", c, 480)), "North is there. Thank you!"),
            new("In the desert I sat down on a small hill. Then it stood up!", "camel", Page(Place.Desert,
                Standing("elephant", "🐘", a, 580), Standing("camel", Camel, b, 560, Pic(Camel, b, -60, 640), Owl(b + 20, Pose.Drink, .65f, 150, "☕").Floating()), Standing("lion", LionSeen, c, 460)), "This one carried Owl's tea."),
            new("We flew to the south and got wet. But it didn't rain.", "waterfall", Page(Place.River,
                Standing("pyramid", "pyramid", a, 560), Standing("waterfall", "waterfall", b, 640, Group("falls", 0, 0, World.Width, World.Height, Falls(Owl(b, Pose.Fly, 1.2f, -330)))), Standing("parrot", "🦜", c, 400)), "The people there call it smoke that thunders."),
            new("In Tanzania we saw it. At first we only saw its legs.", "giraffe", Savanna(Mood.Day,
                Standing("gorilla", Gorilla, a, 520), Standing("giraffe", Giraffe, b, 700, Pic(Giraffe, b, -30, 700).Grows(2.4f, .1f, 1).Moves(b + 160, 470, .1f, 1)), Standing("lion", LionSeen, c, 460)), "Hello up there!"),
            new("It's in Egypt, and it has a point on top.", "pyramid", Page(new Backdrop(Place.Desert, Mood.Evening),
                Standing("pyramid", "pyramid", a + 80, 760, Pic("pyramid", a + 80, 20, 840), Owl(a + 80, Pose.Sit, .5f, 310).Floating()), Standing("camel", Camel, 130, 420), Standing("suitcase", "🧳", c, 340)), "It's more than four thousand years old."),
            new("In the rainforest somebody big gave me half a leaf.", "gorilla", Page(Place.Jungle, Owl(a, Pose.Hold, 1.15f, holds: "🍀"),
                Standing("parrot", "🦜", b - 60, 400), Standing("gorilla", Gorilla, c - 60, 620, Pic(Gorilla, c - 100, -20, 760), Pic("🍀", c - 260, -130, 280).Comes(.2f).Leaves(1.2f))), "He ate the bigger half."),
            new("It flew away to the west, and it said \"Bye-bye!\"", "parrot", Page(new Backdrop(Place.Jungle, Mood.Evening),
                Standing("lion", LionSeen, a, 460), Standing("parrot", "🦜", b, 460, Pic("🦜", b, -100, 560).Moves(-340, 230, .2f, 1.6f)), Standing("elephant", "🐘", c, 600)), "Bye-bye, bye-bye!"),
            new("He woke up at eight in the evening.", "lion", Savanna(Mood.Evening,
                Standing("camel", Camel, a, 560), Standing("lion", LionSeen, b, 500, Friend(Lion, b, Pose.WakeUp, 1.3f), Pic("clock 8:00", b + 60, 330, 260).Comes(.2f)), Standing("zebra", "🦓", c, 520)), "And he was still tired."),
            new("Is that a snake? No, it's only a nose.", "elephant", Savanna(Mood.Rain, Owl(a, Pose.Head, 1.2f).Feels(Feeling.Scared),
                Standing("elephant", "🐘", b + 40, 640, Pic("elephant sprays", b + 40, 0, 760), Pic("💦", -330, 330, 300).Comes(.3f)), Standing("giraffe", Giraffe, c + 40, 700)), "It can pick up a peanut."),
            new("I left it on the giraffe's head, and there were fifteen maps in it.", "suitcase", Savanna(Mood.Day,
                Standing("compass", "🧭", a, 440), Pic(Giraffe, b + 60, -120, 700),
                Spot("suitcase", b - 95, 300, 300, 300, Pic("🧳", b - 95, 290, 250).Floating(),
                    Pic(Dyed("open-suitcase", "#3D8BE9"), b - 95, 300, 330).Floating(), Pic("🗺️", b - 430, 260, 330).Floating().Comes(.2f), Pic("🗺️", b + 260, 300, 330).Floating().Comes(.5f)),
                Standing("pyramid", "pyramid", c, 520)), "Owl, it's here!")));
        return WithCounter(quiz, part, Savanna(Mood.Evening, Pic(Giraffe, 430, -10, 880), Owl(-420, Pose.Hold, 1.3f, holds: "🗺️")))
            .Ends("owl", "Next summer I'll take one map. Just one!");
    }
}
