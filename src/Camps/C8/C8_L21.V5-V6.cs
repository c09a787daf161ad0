/*
 * Builds a riddle game with two cards to choose from, and a song. V5 has ten riddles: the first
 * six are answered by "shadow" or "monster", the last four by "power cut" or "bedtime", and the
 * second pair of cards lies hidden in the same two places until its turn. Each card has one look
 * for each riddle of its half, so the counts of riddles and looks depend on each other. V6 gives
 * Song six lines, each with a picture.
 */
namespace Kestova.Camps;

// Riddles about what comes with the dark, and a song.
public sealed partial class C8_L21
{
    /// <summary>
    /// The riddles must stay in two blocks, since the cards change only once: an answer "bedtime"
    /// among the first six would ask for a card that isn't there yet. Answer has to be spelled as
    /// in names. Right and Wrong are the lines for a right and a wrong choice.
    /// </summary>
    public Node V5()
    {
        // There feet stand above the signs.
        const float Floor = -215;
        // With each answer one sees who it was.
        (string Line, string Answer, string Right, string Wrong, Node Happens)[] asked =
        [
            ("It's black, it's flat, and it has your feet.", "shadow", "Say hello to your shadow!", "It's never in a book.",
                Wall(Place.Room, 250, Pic("outline/mouse/Stand", 360, 70, 960).Floating(), Friend("mouse", -420, Pose.Stand, 1.8f, -420))),
            ("<by=rabbit>It lives in my storybook and wears pink socks.", "monster", "He's a very shy monster.", "Light can't make it.",
                View(Place.Bedroom, Mood.Evening, 1.3f, Pic(TheMonster, 60, -10, 800), Pic(Sock, -60, -310, 190), Pic(Sock, 200, -310, 190), Pic("📖", 60, 10, 460))),
            ("It has three eyes, so its glasses have three windows.", "monster", "The monster reads well now.", "Count the eyes!",
                View(Place.Library, Mood.Evening, 1.3f, [Pic(TheMonster, -60, 0, 860), .. SideBySide(3, 150).Select((x, i) => Pic("👓", x - 60, i == 1 ? 130 : 90, 190)), Pic("📕", 560, -200, 330)])),
            ("At noon it's short, and in the evening it's long.", "shadow", "Evening shadows have long legs.", "Look at the ground!",
                Page(Place.Hills, Mood.Evening, LongShadow("panda", -420, -330), Friend("panda", -420, Pose.Cheer, 1.2f))),
            ("<by=rabbit>It screamed, and I screamed. Now we're friends.", "monster", "We were both a bit scared.", "The other one can't speak.",
                Page(Place.Garden, Mood.Night, Glowing("🌕", -720, 240, 260), Friend("rabbit", -330, Pose.Dance, 1.25f, -395), Pic(TheMonster, 360, -40, 760).Hops(), Pic("❤️", -20, 330, 230).Comes(.3f))),
            ("Turn off the torch, and it's gone.", "shadow", "No light, no shadow.", "It needs a lamp.",
                Page(Place.Room, Flat("dark", 0, 0, 1960, 1120, "#10152E", 0), Eyes(-160, 40, 130))),
            ("<by=fox>My lamp, your lamp, every lamp in town!", "power cut", "Yes, it was a power cut.", "Look out of the window!",
                DarkStreet(new[] { "fox", "owl", "bear" }.SelectMany((who, i) => new[] { Glow((i - 1) * 560 - 150, 0, 700), Friend(who, (i - 1) * 560, Pose.Hold, 1.25f, -395, Taper) }))),
            ("<by=mei>Only my lamp is off, and Mum is singing.", "bedtime", "Shh! Close your eyes.", "The street is still bright.",
                Page(Place.Bedroom, Mood.Night, Friend("mei", 260, Pose.SleepInBed, 1.3f), Friend("mum", -500, Pose.Hush, 1.1f))),
            ("<by=mei>My teeth are clean. \"Only one more page!\"", "bedtime", "All right, two.", "Mei is in her pyjamas.",
                Page(Place.Bedroom, Mood.Night, Friend("mei", -300, Pose.Cheer, 1.25f).Wears(Clothes.Pyjamas), Friend("mum", 380, Pose.Read, 1.15f))),
            ("The fridge is warm, and the ice cream is soup.", "power cut", "We ate all the ice cream. We had to!", "Is the fridge tired? No!",
                View(Place.Kitchen, Mood.Evening, 1.3f, Friend("jun", -520, Pose.Eat, 1.2f, holds: "🍦"), Friend("bear", 0, Pose.Eat, 1.2f, holds: "🍧"), Friend("mouse", 500, Pose.Eat, 1.5f, holds: "🍨"))),
        ];
        // Each question has its own two: whoever stands before a lamp and the monster at home, and later a dark house beside a bedroom.
        (string Who, Pose Does)[] shadows = [("mouse", Pose.Stand), ("rabbit", Pose.Shrug), ("panda", Pose.Dance), ("owl", Pose.PointUp), ("fox", Pose.Run), ("mei", Pose.Ears)];
        // The rows follow names, and a row has a look for each riddle of its block: six, six, four
        // and four. Whoever adds a riddle must add a look to both cards of that block, and for the
        // first block that means a new entry in shadows, whose length also says where the second
        // block begins.
        Node[][] looks =
        [
            [.. shadows.Select(s => AsOne(Pic($"outline/{s.Who}/{s.Does}", 130, -30, 640).Floating(), Friend(s.Who, -170, s.Does, s.Who == "mouse" ? 1.2f : .95f, -475)))],
            [
                // Under a bed, on the floor, behind a table, on a swing, before a rabbit, and in the air.
                AsOne(
                    Box(-20, -280, 800, 400, 20, "#0B0F24B0"), Pic(TheMonster, -20, -265, 470).Turned(80).Floating(),
                    Plank(-400, -190, 50, 560), Plank(360, -240, 50, 460), Plank(-20, -50, 800, 60), Duvet(40, 20, 660, 150, Color.Blue), Pic("pillow", -310, 60, 200)),
                Pic(TheMonster, 0, -130, 660),
                AsOne(Pic(TheMonster, -30, 20, 640), Box(-30, -305, 740, 240, 20, "#F5A9C4", "#D9779D"), Plank(-30, -190, 840, 60), Plank(-380, -340, 50, 270), Plank(320, -340, 50, 270), Pic("📚", -270, -80, 250), Pic("📕", 250, -80, 200)),
                AsOne(Cord(Color.White, 8, new(-140, 240), new(-140, 640)), Cord(Color.White, 8, new(350, 240), new(350, 640)), Plank(105, 240, 530, 36), Pic(TheMonster, 110, -10, 600).Turned(180)),
                AsOne(Pic(TheMonster, -170, -150, 620).Floating(),
                    Box(-176, -300, 280, 205, 90, "#4A1238"), Oval(-176, -355, 170, 80, "#F2607A"), Friend("rabbit", 260, Pose.Shout, 1, -475)),
                AsOne(Oval(-30, -440, 400, 60, "#0B0F2470"),
                    AsOne(new[] { -350f, 290 }.Select(x => AsOne(Cord(Color.White, 6, new(x, 40), new(x * .6f, -150)), Pic("🎈", x, 100, 300)))), Pic(TheMonster, -30, -130, 560).Floating()),
            ],
            [
                Half(DarkStreet(Glow(-60, 60, 900), Friend("fox", 0, Pose.Hold, 1.15f, Floor, Taper))),
                InTheDark(Place.LivingRoom, Friend("panda", 0, Pose.Hold, 1.15f, Floor, Taper)),
                InTheDark(Place.Room, Friend("owl", 0, Pose.Hold, 1.15f, Floor, Taper)),
                InTheDark(Place.Kitchen,
                    Pic("scenery/open fridge", -250, 110, 720).Lit("#8D97C4"), Oval(-230, Floor - 20, 420, 70, "#FFD9E6", "#F2A8C4"), Melted(228, "#FFA9CB"), Melted(34, "#FFF0C9"),
                    Friend("bear", 220, Pose.Hold, 1, Floor, Taper).Feels(Feeling.Sad)),
            ],
            [ToBed("jun"), ToBed("mei", Friend("mum", -290, Pose.Sing, .85f, Floor)), Half(View(Place.Bedroom, Mood.Night, 1.3f, 0, 120, Friend("mum", -210, Pose.Read, .95f, Floor), Friend("mei", 230, Pose.Beg, 1.05f, Floor).Wears(Clothes.Pyjamas))), ToBed("rabbit")],
        ];
        // The place in this list decides a card's row in looks, its side and its block. Even ones
        // go to x -480 and odd ones to 480, so "power cut" lies just where "shadow" does. i / 2 *
        // 6 gives First as 0, 0, 6 and 6.
        string[] names = ["shadow", "monster", "power cut", "bedtime"];
        // The texts and their sound are made from asked in one order, so that the same index finds
        // the riddle, its lines and their voices.
        var part = new C8_L21_V5
        {
            isRightAnswer = true,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightText = [.. asked.Select(a => a.Right)],
            rightText_audio = Spoken(asked.Select(a => a.Right)),
            wrongText = [.. asked.Select(a => a.Wrong)],
            wrongText_audio = Spoken(asked.Select(a => a.Wrong)),
            cards = [.. names.Select(name => new Card { _identifier = name })],
            cardTransList =
            [
                .. names.Select((name, i) => Group(name, (i % 2 * 2 - 1) * 480, 85, 940, 880,
                    new Shape { Color = Color.Clear },
                    RightMark(940, 880),
                    Group("face", 0, 0, 940, 880, AsOne([new TurnsWithQuestions { First = i / 2 * shadows.Length }, .. looks[i].Select(Later)])),
                    WrongSign(260),
                    Pill("sign", i >= 2 ? 0 : 95, i < 2 ? 352 : -375, i < 2 ? 440 : 520, i < 2 ? 110 : 120, "#FFF6DC", Text(name, i < 2 ? 78 : 84, 0, 0, 420, weight: 800)))),
            ],
        };
        // Without this the second pair would cover the first from the start, as both lie in the
        // same places.
        foreach (var later in part.cardTransList[2..]) later.Hide();
        // Bed and bath are left out of the rooms, whose picture and black window move 280 to the
        // left or right by turns; the window must get the same shift as its room. SwapsPlaces gets
        // the very list of cards that is in the scene, and HappensNow one picture for each riddle,
        // in the order of asked.
        return On(Place.Bedroom, Scene(part,
        [
            // Each question is asked somewhere else in the dark house.
            WithEachQuestion(new[] { Place.Bedroom, Place.LivingRoom, Place.Kitchen, Place.Library, Place.Room, Place.Bathroom }.Select((there, i) => AsOne(
                Landscape(new(there, Mood.Evening) { Without = Furnishing.Bed | Furnishing.Bath }, 1.3f, i % 2 == 0 ? -280 : 280, 40), BlackWindow(there, i % 2 == 0 ? -280 : 280), Candlelight(i % 3 == 2 ? 610 : -350, 60, 1000)))),
            .. part.cardTransList,
            AsOne(new SwapsPlaces { Pair = part.cardTransList }),
            HappensNow(part.cardTransList, asked.Select(a => a.Happens)),
        ])).In(Mood.Evening);

        // It runs over the edge of its shelf.
        static Node Melted(float y, Color color) => AsOne(
            [Pic("plain-bowl", -255, y + 60, 170), Oval(-255, y + 6, 290, 46, color), .. new[] { (-360f, 90f), (-300, 150), (-225, 70), (-160, 120) }.Select(run => Box(run.Item1, y - run.Item2 / 2, 36, run.Item2, 18, color))]);

        // The page inside is as wide as the whole world, and the mask cuts it down to half, so
        // that it doesn't run into the other card. The group is 85 lower than the card's middle:
        // feet at Floor, -215, come to -300, just above the sign, whose upper edge is at -375 + 60
        // = -315.
        static Node Half(Node page) => Group("half", 0, -85, World.Width / 2, World.Height, new Mask(), Group("view", 0, 0, World.Width, World.Height, page));

        // The black window gets the same 0 and 120 as the room, or it would miss the window it is
        // to cover. What is handed in comes last and so stands before the candlelight.
        static Node InTheDark(Place place, params IEnumerable<IPiece?> with) => Half(View(place, Mood.Night, 1.3f, 0, 120, [BlackWindow(place, 0, 120), Candlelight(0, 60, 700), .. with]));

        // Alone, the sleeper is in the middle at .95. With company the bed moves to 150 and
        // shrinks to .8, which leaves the left side free for Mum at -290.
        static Node ToBed(string who, Node? with = null) => Half(View(Place.Bedroom, Mood.Night, 1.3f, 0, 120, Friend(who, with is null ? 0 : 150, Pose.SleepInBed, with is null ? .95f : .8f, Floor), with));
    }

    // It lies on the grass, from the feet on.
    static Node LongShadow(string who, float x, float foot)
    {
        // The picture is turned first and then flattened through the group around it; on a single
        // node the flattening would follow the turned picture and not the ground. The group's own
        // zero point is at the feet. For Panda, at -420 and -330, the middle of the shadow comes
        // to -420 + 760 = 340 and -330 + 420 * .3 = -204.
        var lying = AsOne(Pic($"outline/{who}", 760, 420, 1700).Turned(-62));
        (lying.Position, lying.Scale) = (new(x, foot), new(1, .3f));
        return lying;
    }

    /// <summary>
    /// The lines go in pairs, a question and its answer, and the pictures follow: Mei sings in the
    /// dark in the first and third, and Rabbit shows in the second and fourth what she was doing.
    /// </summary>
    public Node V6()
    {
        // The fifth picture shows only the big shadow, and the sixth adds the candle and the small
        // mouse that throws it. The candle at -190, the mouse at 40 and the shadow at 330 must
        // keep this order from left to right, or the shadow would fall towards the light.
        return Song("mei,rabbit",
            ("What were you doing at eight last night?",
                Dark(Place.Bedroom, 330, 40, 800, Torchlight(-420, -70, 760), Friend("jun", -600, Pose.Hold, 1.3f, -395, "🔦").FacingRight(), Friend("mei", 360, Pose.Sing, 1.4f, -395))),
            ("I was reading a book, and there was no light!",
                View(Place.Hills, Mood.Night, 1.4f, 0, 60, Glowing("🌕", 380, 270, 400), Friend("rabbit", -240, Pose.Read, 1.6f, -395), Near("bush", 800, -440, 620))),
            ("What were you doing at eight, my dear?",
                Dark(Place.Bathroom, -200, 0, 850, Friend("rabbit", -430, Pose.Hold, 1.2f, -395, Taper), Friend("mei", 420, Pose.Sing, 1.3f, -395))),
            ("I was washing my face, and I washed my ear!",
                View(Place.Bathroom, Mood.Evening, 1.3f, Friend("rabbit", 0, Pose.Wash, 1.3f, -395), Pic("☁️", -30, 370, 230), Pic("🫧", 480, 200, 340), Pic("🕯️", 560, -270, 280)).Bare(Furnishing.Basin)),
            ("Suddenly, suddenly, what's on the wall?",
                Wall(Place.Bedroom, 250, OnTheWall("mouse", 380, 1.3f), Friend("mei", -680, Pose.Shoulders, 1.15f, -400), Friend("rabbit", -330, Pose.Ears, 1.15f, -400))),
            ("A monster so big, and a mouse so small!",
                Wall(Place.Bedroom, 250, OnTheWall("mouse", 330, 1.3f), Pic("🕯️", -190, -300, 230), Friend("mouse", 40, Pose.Cheer, 1, -400), Friend("mei", -600, Pose.Laugh, 1.3f, -395))));
    }
}
