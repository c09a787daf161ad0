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

    static Sprite Weaver => Dyed("🐦", "#FFD23F");

    // Leaves for a bed, and more of them over whoever lies in it.
    static Node Heap(float x = 0, float y = -260, Node? sleeper = null)
    {
        Node Leaves(float up, int count) => AsOne(Enumerable.Range(0, count).Select(i => Pic("🌿", x + (i - (count - 1) / 2f) * 190, y + up + i % 2 * 40, 400).Floating().Turned(i * 67 - 120)));
        return AsOne(Leaves(60, 5), Leaves(-50, 6), sleeper);
    }

    // What is left of a pool in summer: cracks, and one last drop.
    static Node Dry() => AsOne(Oval(0, -250, 1640, 330, "#C99A6B", "#B98557"), Oval(0, -262, 1560, 290, "#F1D9B0", "#E3C08E"),
        Stroke("M -700 20 L -560 -30 L -430 20 L -280 -40 L -120 10 L 40 -40 L 210 10 L 380 -40 L 530 10 L 700 -20 M -560 -30 L -520 -100 M -430 20 L -470 90 M -280 -40 L -330 -120 M -120 10 L -160 120 M 40 -40 L 0 -130 M 210 10 L 250 115 M 380 -40 L 350 -120 M 530 10 L 560 80", 12, "#9C6A42").At(0, -262),
        Pic("💧", 0, -300, 120).Floating());

    static Node Herd(float y, Pose pose) => AsOne(new[] { (-620f, 1.15f), (-190, .75f), (170, .95f), (640, 1.35f) }.Select(at => Friend("🐘", at.Item1, pose, at.Item2, y)));

    public Node V4() => SteppedTale.Then(new Intro_C8_L14(),
        ChangingPhotos.Of(new C8_L14_V4_quiz(), Place.Hills,
            ("tree", Savanna(Grassland, Mood.Day, Pic("bare tree", 0, 20, 960)),
                Savanna(Green, Mood.Day, [Stroke("M 250 -20 Q 450 10 720 -10", 34, "#8A5B3E"), Pic("scenery/oak", 0, 0, 1000), .. new[] { (-230, 80, 190), (0, 30, 240), (230, 100, 190) }.Select(WovenNest),
                    Group("door", 19, -32, 88, 80, new Mask { Radius = 40 }, Pic(Weaver, 0, -26, 150).Floating()), Pic(Weaver, 570, 150, 330).Floating()]),
                "It drank the rain and grew new leaves.", "And the weaver birds moved in.", "owl"),
            ("leaves", Page(Place.Jungle, Heap()), Page(new Backdrop(Place.Jungle, Mood.Night), Heap(0, -250, Pic(Asleep, 60, 60, 1000).Floating()), Pic("💤", 330, 300, 300)),
                "Somebody made a new bed of leaves every night.", "Good night, big friend.", "owl"),
            ("zebra", Savanna(Grassland, Mood.Day, Friend("🦓", 0, Pose.Stand, 1.5f)), Savanna(Green, Mood.Rain, Oval(0, -320, 1640, 300, "#BDE4FA", "#7FC0EA"), AsOne(new[] { -620f, -400, 400, 620 }.Select((x, i) => Stroke("M -110 0 Q -55 50 0 0 Q 55 -50 110 0", 34, "#2B3142").At(x, -290 - i % 2 * 60).Bobs(0, 16, .2f * i))),
                    Friend("gray horse", 0, Pose.Laugh, 1, -350)),
                "Who was black and white before the rain?", "Look, now I'm a horse!", "jun"),
            ("pool", Savanna(Rocks, Mood.Day, Dry(), AsOne(new[] { (-420f, 1.1f), (-130, .75f), (130, .8f), (420, 1.2f) }.Select(at => Friend("🐘", at.Item1, Pose.Beg, at.Item2, -270).Feels(Feeling.Sad)))), Savanna(Green, Mood.Evening, Oval(0, -260, 1800, 460, "#8AD4F8", "#3F9FE8"), Herd(-330, Pose.Cheer), Flat("wave", 0, -470, 2400, 300, "#4FA9EA", 0)),
                "Their bath was dry. Then it rained!", "Now all four are in the bath.", "owl"),
            ("lion", Savanna(Lake, Mood.Day, Dozing(-40, 1.3f, -350), Pic("💤", 230, 320, 230)), Savanna(Lake, Mood.Evening, Friend(Lion, 180, Pose.Laugh, 1.45f, -410), Pic("🪨", -500, -240, 460), Owl(-480, Pose.Sing, .9f, -90)),
                "He slept next to the lake. Then somebody sang!", "Twenty hours are over. Good evening!", "dad"),
            ("egg", Page(Place.Desert, Owl(-190, Pose.Kneel, 1.25f).Feels(Feeling.Surprised), Pic("🥚", 190, -230, 430)), Page(Place.Desert, Cut("M -150 0 L -90 -60 L -30 20 L 40 -60 L 90 10 L 150 -40 Q 150 130 0 140 Q -150 130 -150 0 Z", 12, "#FFE9CF", "#F3C9A0").At(-560, -270),
                    Pic("💨", -300, -270, 260).Mirrored().Comes(.9f), AsOne(Pic(Dyed("chick jumps", "#C9975F"), 0, -20, 820), Cut("M -150 0 L -90 50 L -30 -20 L 40 50 L 90 -10 L 150 30 Q 140 -120 0 -130 Q -140 -120 -150 0 Z", 12, "#FFE9CF", "#F3C9A0").At(0, 228)).Turned(-10).Hops().Moves(150, 0, .1f, .7f)),
                "It was as big as two hands. Then, crack!", "He can run before he can say hello.", "owl")),
        ("owl", "Good morning! The sun came up in the east.",
            Page(new Backdrop(Place.Sea, Mood.Evening), Pic("🌞", 330, -60, 520).Moves(330, 170, .2f, 2.5f), Stretched("scenery/sea", 0, -60, World.Width, 150), Owl(-520, Pose.Hold, 1.5f, -430, To("east")))),
        ("owl", "The lion was asleep. I tiptoed past him.",
            Savanna(Lake, Mood.Day, Owl(-900, Pose.Hush, 1.1f, -200).Walks(-560, .3f), Friend(Lion, 260, Pose.Sleep, 1.8f, -400), Pic("💤", 250, 330, 260))),
        ("owl", "The elephants wanted a bath. The pool was dry!",
            Savanna(Rocks, Mood.Day, Dry(), Herd(-270, Pose.Stand))),
        ("owl", "Then big clouds came from the west.",
            Savanna(Grassland, Mood.Day,
                AsOne(new[] { (-820f, 240f, 900f), (-260, 330, 760), (200, 260, 620), (-500, 400, 800) }.Select(at => Pic("☁️", at.Item1, at.Item2, at.Item3).Floating())).At(-1400, 0).Moves(0, 0, .2f, 1.6f),
                Owl(420, Pose.Hold, 1.6f, -420, To("west")).Feels(Feeling.Surprised))),
        ("owl", "It rained! The whole grassland danced.",
            Savanna(Green, Mood.Rain, Friend(Lion, -520, Pose.Dance, 1.15f, -390), Owl(-20, Pose.Dance, 1.4f, -400), Friend("🦓", 560, Pose.Dance, 1.3f, -390))),
        ("owl", "In the evening the gorilla built a bed of leaves.",
            Page(new Backdrop(Place.Jungle, Mood.Evening), Pic(Gorilla, -330, -20, 800).Turns(6, 1, .4f).Turns(0, 1.5f, .4f).Turns(6, 2, .4f), Heap(-260, -330), Owl(600, Pose.Hold, 1.2f, -400, "🌿"))));

    // All over Africa after a suitcase. Signs with a letter say which way.
    public Node V8()
    {
        const float a = -560, b = 60, c = 640, one = -190, two = 240, three = 670;
        // On Owl, on the giraffe, in the case and all around.
        (float X, float Y)[] landed = [(-600, 270), (-790, -20), (-410, -20), (-840, -330), (-600, -250), (-370, -340), (-120, 10), (40, 60), (200, 10), (-40, -90), (120, -90), (500, 330), (690, -30), (440, -340), (830, -330)];
        // What goes there, or lies there, has a compass on it.
        static Node Way(string side, float x, Node with, float y = 60, float size = 340) => Spot(side, x, -40, 420, 680, AsOne(with, Pic(To(side), x, y, size).Floating()));
        static Node Post(string side, float x, Sprite there) => Way(side, x, AsOne(Plank(x, -150, 44, 460), Pic(there, x + 60, -270, 330)), 180);
        static Node Boat(string side, float x) => Way(side, x, Pic("⛵", x, -130, 430).Floating().Bobs(0, 20, .3f), 160, 270);
        static Node Car(string side, float x, Node car) => Way(side, x, car.At(x, -190), 60);
        static Node Map() => AsOne(Stretched("scenery/sea", 0, 0, World.Width, World.Height), Pic(FromAbove, 0, 65, 930).Floating(), Near("cloud", -690, -470, 560));
        // Owl can fly there.
        static Node Goal(string side, float x, float y, Sprite there) => Spot(side, x, y, 270, 270, AsOne(Oval(x, y, 270, 270, "#FFFFFF", "#FFE9A8"), Pic(there, x, y, 210).Floating()));
        // The one in the middle hangs lower.
        static Node Land(string name, float x, Node page)
        {
            var y = x == 0 ? -165 : 215;
            return Spot(name, x, y, 630, 354, AsOne(Plank(x, (y - 560) / 2, 50, y + 560), Box(x, y, 650, 374, 60, Color.White), Photo(page, x, y, 630)));
        }

        var part = new C8_L14_V8();
        var quiz = By(part, () => AskOnPages(Place.Meadow, "owl",
            new QuestionPage("My suitcase is gone! First we look in the north.", "north",
                View(Place.Meadow, 1.3f, Mood.Day, Owl(-640, Pose.Head, 1.4f, -400).Feels(Feeling.Worried), Post("west", one, "🌴"), Post("north", two, "pyramid"), Post("south", three, "waterfall")),
                "Sand, stones and a pyramid. No suitcase!")
                .Then(Page(Place.Desert, Pic("pyramid", 330, -90, 860), Owl(325, Pose.UseATelescope, .6f, 210).Floating(), Friend(Camel, -520, Pose.Laugh, 1.4f, -400))),
            new QuestionPage("It's hot and dry there, and a camel drinks my tea.", "desert",
                Page(new Backdrop(Place.Beach, Mood.Evening), Land("waterfall", -540, Falls()),
                    Land("rainforest", 0, Page(new Backdrop(Place.Jungle, Mood.Rain), Pic("🦜", -360, 30, 720), Pic("🦜", 380, -60, 720))),
                    Land("desert", 540, Page(Place.Desert, Friend(Camel, 0, Pose.Stand, 2, -420)))),
                "That was my tea, Camel!")
                .Then(View(new(Place.Desert, Mood.Evening), 1.5f, 200, 60, Friend(Camel, 330, Pose.Sit, 1.9f, -420), Stroke("M 0 0 L -10 -280", 22, "#FF5A6E").At(240, -210), Pic("☕", 250, -270, 300).Floating(), Owl(-480, Pose.Shout, 1.4f, -400))),
            new QuestionPage("Something is falling in the south. Which way is south?", "south", Page(Place.Sea, Map(), Goal("north", 40, 335, "pyramid"), Goal("east", 330, 55, Giraffe), Goal("south", 40, -230, "waterfall"), Owl(-690, Pose.Hold, 1.2f, -330, To("south"))), "It's only water. And a hippo!")
                .Then(Page(Place.Sea, Map(), Owl(-690, Pose.Fly, 1, -330).Floating().Moves(0, -400, .1f, .8f),
                    Photo(Falls(Friend(Hippo, 330, Pose.Laugh, 1.5f, -260), Owl(-430, Pose.Shelter, 1.05f, -330)), 0, 0, World.Width).Comes(.9f))),
            new QuestionPage("It's wet and green there, and parrots say \"Bye-bye!\"", "rainforest", Savanna(Green, Mood.Rain,
                    Spot("rainforest", a, -60, 600, 700, AsOne(Pic("🌴", a - 120, -30, 760), Pic("🌴", a + 130, -70, 660), Pic("🦜", a - 60, -240, 300), Pic("🦜", a + 170, -250, 260))),
                    Other("desert", "pyramid", b, -130, 560), Other("mountain", "🏔️", c, -130, 560)), "Bye-bye, bye-bye! That isn't a suitcase.")
                .Then(View(new(Place.Jungle, Mood.Rain), 1.4f, -200, 40, Friend("🦜", -430, Pose.Laugh, 2, -330), Owl(430, Pose.Wave, 1.5f, -410))),
            new QuestionPage("I sit down on a rock. Oh! Who has arms like that?", "gorilla",
                Page(Place.Jungle, Other("hippo", Hippo, a, -110, 560), Other("rock", "🪨", b, -190, 420), Spot("gorilla", Gorilla, c - 20, -60, 660, him => him)),
                "He gave me half a leaf. He ate the bigger half.")
                .Then(View(new(Place.Jungle), 1.4f, 100, 40, Pic(Gorilla, 200, -20, 1050), Owl(-560, Pose.Hold, 1.2f, -400, SmallHalf), Pic(BigHalf, 458, -70, 620).Floating().Turned(-35))),
            new QuestionPage("The sun comes up in the east. Which way is east?", "east",
                Page(new Backdrop(Place.Sea, Mood.Night), Stretched("scenery/sea", 0, -260, World.Width, 620).Lit(Light(Mood.Night)), Box(-740, -430, 640, 100, 20, "#7A6A9A", "#4A3F6E"), Owl(-690, Pose.WakeUp, 1.2f, -385), Boat("north", one), Boat("west", two), Boat("east", three)),
                "Good morning, Sun! Have you seen a blue suitcase?")
                .Then(Page(new Backdrop(Place.Sea, Mood.Evening), Pic("🌞", 250, -60, 560).Moves(250, 160, .1f, .8f), Stretched("scenery/sea", 0, -60, World.Width, 150), Owl(-520, Pose.Wave, 1.5f, -420))),
            new QuestionPage("He sleeps twenty hours a day. Shh! Who is it?", "lion",
                Savanna(Grassland, Mood.Day, Other("zebra", "🦓", a, -110, 520), Other("elephant", "🐘", b, -70, 600), Spot("lion", c - 20, -160, 560, 400, Dozing(c - 20, 1.05f, -350))),
                "He didn't take it. He was asleep!")
                .Then(Savanna(Grassland, Mood.Night, Pic("🌕", -160, 330, 230), Friend(Lion, 200, Pose.Sleep, 1.6f, -330), Owl(-560, Pose.Hush, 1.2f, -400))),
            new QuestionPage("In the evening the sun goes to the west. Let's go, too!", "west", Savanna(Rocks, Mood.Evening, Owl(-660, Pose.Run, 1.2f, -390),
                    Car("east", one, Pic("🚙", 0, 0, 400).Mirrored()), Car("west", two, Pic("🚙", 0, 0, 400)), Car("south", three, Pic(Dyed("🚘", "#3D8BE9"), 0, 0, 430))), "There goes the sun. Look, four long legs!")
                .Then(Savanna(Rocks, Mood.Evening, Pic(Giraffe, 380, 475, 2000).Floating(), Pic("🌞", -390, 330, 270), Owl(-420, Pose.PointUp, 1, -390).Feels(Feeling.Surprised))),
            new QuestionPage("Who has long legs, a long neck, and my suitcase?", "giraffe",
                Savanna(Lake, Mood.Evening, Other("camel", Camel, a, -120, 520),
                    Spot("giraffe", b, -20, 460, 740, AsOne(Pic(Giraffe, b, -80, 680), Pic("🧳", b - 90, 318, 200).Floating(), Pic("🎩", b - 90, 460, 140).Floating())), Other("gorilla", Gorilla, c, -100, 540)),
                "It was on her head all the time!")
                .Then(View(new(Place.Meadow, Mood.Evening), 2, 0, -480, Near("cloud", 640, 130, 700), Pic(Giraffe, 330, -560, 1700).Floating(),
                    Pic("🧳", 110, 320, 330).Floating().Wobbles(6, .3f), Owl(-560, Pose.Fly, 1.1f, -260).Feels(Feeling.Surprised), Near("cloud", -560, -330, 900),
                    Near("cloud", 560, -420, 900))),
            new QuestionPage("It's blue, and it has a handle. Open it, please!", "suitcase",
                Savanna(Lake, Mood.Night, Other("compass", "🧭", a, -130, 460), Spot("suitcase", "🧳", b, -110, 520, it => it), Other("teapot", "🫖", c, -150, 420)),
                "Fifteen maps! I had a map all the time!")
                .Then(Savanna(Lake, Mood.Night,
                    [Pic(Giraffe, 660, -60, 820), Pic(Dyed("open-suitcase", "#3D8BE9"), 40, -190, 620), Owl(-600, Pose.Head, 1.3f, -400).Feels(Feeling.Surprised),
                        .. landed.Select((to, i) => Pic("🗺️", 40, -100, 190).Floating().Turned(i * 47 % 50 - 25).Moves(to.X, to.Y, .1f + i * .04f, .5f))]))));
        return WithCounter(quiz, part, Savanna(Lake, Mood.Evening, Pic(Giraffe, 430, -10, 880), Owl(-420, Pose.Hold, 1.5f, -400, "🗺️")))
            .Ends("owl", "Next summer I'll take one map. Just one!");
    }
}
