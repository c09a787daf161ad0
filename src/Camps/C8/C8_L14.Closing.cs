using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// After the rain everything is different, and Owl's journey is remembered page by page.
public sealed partial class C8_L14
{
    static Node Heap() => Group("heap", 0, -260, 0, 0,
        new[] { (-330f, -30f), (330, -30), (-170, 10), (170, 10), (0, 30), (0, -50) }.Select((at, i) => Pic("🌿", at.Item1, at.Item2, 330).Turned(-i * 50)));

    public Node V4() => SteppedTale.Then(new Intro_C8_L14(),
        ChangingPhotos.Of(new C8_L14_V4_quiz(), Place.Hills,
            ("tree", Page(Place.Desert, Pic("bare tree", 0, 40, 960)), Savanna(Mood.Day, Pic("🌳", 0, 60, 1000), Pic("🐦", -260, 230, 260), Pic("🪺", 160, 160, 260)),
                "It drank the rain and grew new leaves.", "And the weaver birds moved in.", "owl"),
            ("leaves", Page(Place.Jungle, Heap().Sized(1.3f)), Page(new Backdrop(Place.Jungle, Mood.Night), Pic(Gorilla, 0, 20, 760), Heap().Sized(1.3f), Pic("💤", 480, 300, 300)),
                "Somebody made this every night, always a new one.", "Good night, big friend.", "owl"),
            ("zebra", Savanna(Mood.Day, Friend("🦓", 0, Pose.Stand, 1.3f)), Savanna(Mood.Rain, Friend("🐎", 0, Pose.Stand, 1.1f), Pic("💦", 480, 300, 330)),
                "Who was black and white before the rain?", "Look, now I'm a horse!", "jun"),
            ("pool", Page(Place.Desert, Scenic.Oval(0, -230, 1500, 430, "#C08E5A", "#A5713F")),
                Page(Place.Desert, [Scenic.Oval(0, -230, 1700, 460, "#8AD4F8", "#3F9FE8"), .. SideBySide(4, 400).Select(x => Pic("🐘", x, -60, 480))]),
                "The clouds came just in time for this.", "Now all four are in the bath.", "owl"),
            ("lion", Savanna(Mood.Day, Friend(Lion, -40, Pose.Sleep, 1.2f), Pic("💤", 230, 230, 230)), Savanna(Mood.Evening, Friend(Lion, 0, Pose.Laugh, 1.15f), Pic("🎵", 520, 260, 260)),
                "Somebody sang next to his ear!", "Twenty hours are over. Good evening!", "dad"),
            ("egg", Page(Place.Desert, Pic("🥚", 0, -60, 700)), Savanna(Mood.Day, Pic("🐣", 0, -40, 760)),
                "It was as big as two hands. Then, crack!", "He can run before he can say hello.", "owl")),
        ("owl", "Good morning! The sun came up in the east.",
            Page(Place.Beach, Pic("☀️", 430, 60, 400).Moves(430, 260, .2f, 2.5f), Owl(-360, Pose.Cheer))),
        ("owl", "The lion was asleep. I tiptoed past him.",
            Savanna(Mood.Day, Owl(-700, Pose.Run, 1.2f, -250).Walks(700, .3f), Friend(Lion, 160, Pose.Sleep, 1.4f))),
        ("owl", "The elephants wanted a bath. The pool was dry!",
            Page(Place.Desert, [Scenic.Oval(0, -280, 1700, 230, "#C08E5A", "#A5713F"), .. SideBySide(4, 420).Select(x => Pic("🐘", x, -60, 430).Turns(x < 0 ? 12 : -12, 1.2f, .6f))])),
        ("owl", "Then big clouds came from the west.",
            Savanna(Mood.Day, Pic("☁️", -1250, 300, 620).Moves(-420, 300, .2f, 2), Pic("☁️", -1500, 220, 620).Moves(240, 300, .2f, 2.4f), Owl(-100, Pose.PointUp))),
        ("owl", "It rained! The whole grassland danced.",
            Savanna(Mood.Rain, Friend(Lion, -560, Pose.Dance, 1.1f), Owl(-60, Pose.Dance, 1.2f), Friend("🦓", 480, Pose.Dance, 1.05f))),
        ("owl", "In the evening the gorilla built a bed of leaves.",
            Page(new Backdrop(Place.Jungle, Mood.Evening), Heap(), Pic(Gorilla, -380, -60, 620).Turns(8, 1, .4f).Turns(0, 1.5f, .4f).Turns(8, 2, .4f), Owl(560, Pose.Clap))));

    public Node V8()
    {
        const float a = -170, b = 270, c = 710;
        static Node Host(Pose pose, Sprite? holds = null) => Owl(-680, pose, .95f, holds: holds);
        var part = new C8_L14_V8();
        var quiz = By(part, () => AskOnPages(Place.Meadow, "owl",
            new("Which way is north? It always knows.", "compass", Page(Place.Snow, Host(Pose.Shrug),
                Standing("camel", Camel, a, 380), Standing("compass", "🧭", b, 340, Pic("🧭", b, -100, 460).Turns(720, .1f, 1.5f)), Standing("suitcase", "🧳", c)), "North is there. Thank you!"),
            new("In the desert I sat between two friends … no, two humps!", "camel", Page(Place.Desert, Host(Pose.Think),
                Standing("elephant", "🐘", a, 480), Standing("lion", LionSeen, b), Standing("camel", Camel, c, 420, Pic(Camel, c - 60, -120, 520), Owl(c - 60, Pose.Drink, .5f, 40, "☕").Floating())), "This one carried Owl's tea."),
            new("We flew to the south and got wet. But it didn't rain.", "waterfall", Page(Place.River, Host(Pose.Shoulders),
                Standing("pyramid", "pyramid", a, 380), Standing("waterfall", "waterfall", b, 440, Group("falls", 0, 0, World.Width, World.Height, Falls(Owl(b, Pose.Fly, .95f, -200)))), Standing("parrot", "🦜", c + 30)), "The people there call it smoke that thunders."),
            new("In Tanzania we saw it. At first we only saw its legs.", "giraffe", Savanna(Mood.Day, Host(Pose.PointUp),
                Standing("giraffe", Giraffe, a + 20, 620, Pic(Giraffe, a + 40, -30, 640).Grows(2.4f, .1f, 1).Moves(a + 200, 560, .1f, 1)), Standing("gorilla", Gorilla, b + 60, 380), Standing("lion", LionSeen, c + 40)), "Hello up there!"),
            new("It's in Egypt, and it has a point on top.", "pyramid", Page(Place.Desert, Host(Pose.Explain),
                Standing("suitcase", "🧳", a), Standing("pyramid", "pyramid", b + 20, 460, Pic("pyramid", b + 20, 10, 760), Owl(b + 20, Pose.Sit, .45f, 280).Floating()), Standing("giraffe", Giraffe, c + 20, 640)), "It's more than four thousand years old."),
            new("In the rainforest somebody big gave me half a leaf.", "gorilla", Page(Place.Jungle, Host(Pose.Hold, "🍀"),
                Standing("parrot", "🦜", a), Standing("camel", Camel, b, 380), Standing("gorilla", Gorilla, c, 440, Pic(Gorilla, c - 40, -90, 560), Pic("🍀", c - 130, -210, 200).Comes(.2f).Leaves(1.2f))), "He ate the bigger half."),
            new("It flew away to the west, and it said \"Bye-bye!\"", "parrot", Page(Place.Jungle, Host(Pose.Wave),
                Standing("lion", LionSeen, a), Standing("parrot", "🦜", b, 340, Pic("🦜", b, -180, 420).Moves(-340, 330, .2f, 1.6f)), Standing("elephant", "🐘", c - 20, 500)), "Bye-bye, bye-bye!"),
            new("He woke up at eight in the evening.", "lion", Savanna(Mood.Evening, Host(Pose.Hush),
                Standing("lion", LionSeen, a, 340, Friend(Lion, a + 40, Pose.WakeUp, 1), Pic("clock 8:00", a + 230, 330, 200).Comes(.2f)), Standing("camel", Camel, b + 60, 380), Standing("parrot", "🦜", c + 60)), "And he was still tired."),
            new("Is that a snake? No, it's only a nose.", "elephant", Savanna(Mood.Day, Host(Pose.Head),
                Standing("giraffe", Giraffe, a, 680), Standing("gorilla", Gorilla, b, 380), Standing("elephant", "🐘", c - 30, 560, Pic("elephant sprays", c - 60, -90, 560), Pic("💦", b + 60, 230, 240).Comes(.3f))), "It can pick up a peanut."),
            new("I left it on the giraffe's head, and there were fifteen maps in it.", "suitcase", Savanna(Mood.Day, Host(Pose.Shrug),
                Standing("compass", "🧭", a), Standing("suitcase", "🧳", b, 340, Pic("open-suitcase", b, -210, 460), Pic("🗺️", b - 160, 130, 260).Comes(.2f), Pic("🗺️", b + 160, 200, 260).Comes(.5f)), Standing("pyramid", "pyramid", c, 400)), "Owl, it's here!")));
        return WithCounter(quiz, part, Savanna(Mood.Evening, Pic(Giraffe, 430, -10, 880), Owl(-420, Pose.Hold, 1.3f, holds: "🗺️")))
            .Ends("owl", "Next summer I'll take one map. Just one!");
    }
}
