/*
 * Holds the lesson's cover, words and phrases and three of its parts, each a method that returns a
 * finished scene. V1 tells the story of the paper boat page by page, V2 shows a page for each
 * word, and V7 builds a spelling game and hands its pieces to a C4_L18_V7. V2 leans on the order
 * of Words and V7 on lists that run side by side, so an entry added to one needs its partner in
 * the others. Paint registers two pictures of ice when the module loads.
 */
namespace Kestova.Camps;

/// <summary>A boat of paper squares and triangles sails across the bath, until Bear gets in. He wants a boat of his own, and in the end the bath is one.</summary>
public sealed partial class C4_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A triangle has three corners", "📐");

    public override Place[] Places =>
    [
        Place.Bathroom,
        Place.Hills,
        Place.Park,
        Place.Theatre,
        Place.Farm,
        Place.Kitchen,
        Place.Bathroom,
        Place.Sea,
    ];

    /// <summary>
    /// As many hosts as places, in the same order: the second mouse goes with the bathroom of V7
    /// and bear with the sea of V8, so change both lists together.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "fox", "owl", "mouse", "jun", "mouse", "bear"];

    const string PaperCorner = "paper corner", PaperDiamond = "paper diamond", PaperOval = "paper oval", PaperCube = "paper cube", PaperLine = "paper line";

    /// <summary>
    /// V2 finds its pages and signs by a word's position here, so the order must match there, and a
    /// sixth word without a page and a sign would run past the end of those arrays.
    /// </summary>
    public override Word[] Words =>
    [
        new("corner", PaperCorner, "This is a corner. Ouch! It's sharp."),
        new("diamond", PaperDiamond, "The diamond looks like a kite."),
        new("oval", PaperOval, "The oval is long and round."),
        new("cube", PaperCube, "The cube looks like a box."),
        new("line", PaperLine, "<by=bear>I can draw a long line."),
    ];

    public override Phrase[] Phrases => ["A square has four corners.", "Is it an oval?"];

    public override Phrase[] Tale => ["The friends build a paper boat from squares and triangles.", "It sails across the bath, until Bear gets in."];

    // A bath as wide as the stage. Whoever is in it stands behind its edge and below the water.
    static Node Bath(Mood hour, float near, params IEnumerable<Node> inside) => View(new(Place.Bathroom, hour) { Without = Furnishing.Bath }, 1.3f * near, 0, 60,
        Kit.Bath(0, -190, 1850, inside).Sized(near));

    public Node V1()
    {
        // Within V1 this hides the class's own Captain, who is Bear in his bath. Boat and mouse
        // are one node, so a single move or turn carries both.
        static Node Captain(Pose pose, float x, float y) => AsOne(Big("paper boat", 0, 0, 640), Friend("mouse", 175, pose, .62f, -130)).At(x, y);
        // In a page it comes after the friends and before the shapes, so it lies over the friends
        // and under the shapes.
        static Node Desk() => TableEdge(-300, "#8FD3F5");
        // Each page pairs its spoken lines with a view, and the times in the view follow the
        // words: on the first page the square comes at 1.6 and the triangle at 2.4 for Pip's line,
        // then the diamond at 4.6, the oval at 5.4 and the line at 6.2 for Fox's. If a line
        // changes, its times have to be set again.
        return Story(
            ([("pip", "Look, Fox! I have a square and a triangle."), ("fox", "I have a diamond! And an oval! And a line!")],
                View(Place.Room, 1.5f, 200, 0,
                    Friend("pip", -740, Pose.Cheer, 1.6f, -560), Friend("fox", 740, Pose.Clap, 1.4f, -560),
                    Desk(),
                    Big("paper square", -360, -135, 310).Comes(1.6f),
                    Big("paper triangle", -90, -135, 310).Comes(2.4f),
                    Big(PaperDiamond, 130, -130, 320).Comes(4.6f),
                    Big(PaperOval, 370, -190, 300).Comes(5.4f),
                    Box(0, -330, 1150, 26, 13, "#F0524B").Comes(6.2f))),
            ([("pip", "A square has four corners. One, two, three, four!"), ("fox", "And a triangle has three. Ouch! That one is sharp!")],
                View(Place.Room, Mood.Evening, 1.9f, -300, 0,
                    Friend("pip", -770, Pose.Count, 1.5f, -560), Friend("fox", 770, Pose.Point, 1.3f, -560).Does(Pose.Shoulders, 7).Feels(Feeling.Surprised, 7),
                    Desk(),
                    PaperBoat.Counted("square", -270, -40, 540, 1.6f),
                    PaperBoat.Counted("triangle", 270, -40, 540, 5))),
            ([("fox", "What can we make?"), ("pip", "Let me think … Yes! It's a boat!")],
                View(Place.Room, Mood.Evening, 1.3f, 0, 40,
                    Friend("fox", -700, Pose.Think, 1.3f, NearFeet).Does(Pose.Cheer, 5),
                    PaperBoat.Building(0, 40, 880, .8f),
                    Friend("pip", 710, Pose.Think, 1.3f, NearFeet).Does(Pose.Cheer, 4.2f))),
            ([("mouse", "I'm the captain! Off we go!"), ("fox", "It can float! It's sailing across the bath!")],
                Bath(Mood.Evening, 1.35f,
                    Captain(Pose.Wave, -300, 90).Moves(240, 90, 1.2f, 6).Turns(4, 1.4f, 1).Turns(-4, 2.8f, 1.2f).Turns(4, 4.4f, 1.2f).Turns(0, 6, 1).Sounds("fx:splash", 1.2f))),
            ([("bear", "A bath! I want to come in, too!"), ("mouse", "No, Bear! Nooo!")],
                Bath(Mood.Evening, 1,
                    Captain(Pose.Cheer, 330, 70).Turns(26, 3, .4f).Moves(560, 150, 3, .5f),
                    Friend("bare bear", -1250, Pose.Cheer, 1.1f, -420).Moves(-420, -210, 1.2f, .8f).Moves(-330, -410, 2.5f, .5f).Sounds("fx:splash", 2.9f),
                    Big("💦", -780, 130, 360).Comes(3),
                    Big("💦", 130, 130, 360).Comes(3.1f))),
            ([("mouse", "Bear! Where is our boat?"), ("bear", "It's on my head. Look, I have a new hat!")],
                Bath(Mood.Night, 1.15f,
                    Friend("bare bear", -200, Pose.Stand, 1.35f, -640).Does(Pose.Cheer, 3.6f),
                    Big("paper boat", -200, 325, 250).Turns(10, 3, .4f).Turns(-8, 3.5f, .4f),
                    Friend("mouse", 420, Pose.Ask, 1.1f, -280),
                    Big("🫧", -650, 60, 230),
                    Big("🫧", 130, 230, 170))));
    }

    // Bear wants a boat of his own, and tries whatever he finds.
    public Node V2()
    {
        // One page for each word, in the order of Words. Later pieces cover earlier ones, and this
        // is how Bear gets into the balloon's basket: the whole basket is drawn behind him and its
        // lower part once more before him. The front group's middle is at -475 and its picture 145
        // higher, which gives -330 like the first basket, so the two match. Its mask ends at -275,
        // and Bear shows above that.
        Node[] pages =
        [
            View(Place.River, 1.4f, 200, 40,
                Pic(PaperCorner, -330, 47, 1000).Floating(),
                Friend("mouse", -560, Pose.Laugh, .52f, 170).Meant(),
                Friend("bear", 240, Pose.Nose, 1.35f, NearFeet).Feels(Feeling.Cries).Bobs(60, 0, .6f),
                Pic("💥", -20, 130, 190).Comes(.6f)),
            View(Place.Hills, Mood.Evening, 1.5f, -200, -40,
                Pic("🪁", -700, 200, 330).Wobbles(8, .4f).Wobbles(8, 1.4f), Friend("mouse", -560, Pose.PointUp, .9f, NearFeet),
                AsOne([
                    Stroke("M 0 0 Q 90 40 30 110 T 60 220", 12, "#F0524B").At(260, -270),
                    Pic("🎀", 300, -330, 130),
                    Pic(PaperDiamond, 260, 110, 860).Floating(), Friend("bear", 260, Pose.Cheer, .9f, -170).Feels(Feeling.Laughs).Floating().Meant(),
                ]).Wobbles(6, .4f, .6f)),
            View(Place.Hills, Mood.Evening, 1.9f, 0, -460,
                AsOne([
                    Pic(PaperOval, 150, 190, 960),
                    .. new[] { -40, 340 }.Select(x => Box(x, -170, 14, 260, 7, "#A9704A")),
                    Pic("🧺", 150, -330, 560), Friend("bear", 150, Pose.Wave, 1, -560).Floating().Meant(), Group("front", 150, -475, 560, 400, new Mask(), Pic("🧺", 0, 145, 560)),
                ]).Bobs(0, 30, .4f, 1),
                Near("cloud", -640, -330, 900), Near("cloud", 780, -430, 1000)),
            View(Place.Sea, Mood.Night, 1.4f, 0, 100,
                Waves(-60, "#2F5FC0"),
                AsOne(Pic(PaperCube, 280, -190, 620).Floating(), Friend("bear", 280, Pose.SitOnTheGround, .95f, -20).Feels(Feeling.Happy).Meant()).Wobbles(4, .4f, .6f),
                AsOne(Friend("mouse", -420, Pose.Wave, 1, -270).Meant(), Pic("📦", -420, -230, 460).Floating()).Wobbles(5, .8f, .6f),
                Waves(-340, "#274FA8")),
            View(Place.Snow, 1.3f, 100, 40,
                Stroke("M 0 0 C -300 -30 -900 -40 -700 -160 C -560 -240 60 -160 20 -270 C 0 -330 -330 -330 -420 -340", 26, "#2F7FD6").At(10, -390),
                Friend("mouse", -560, Pose.Skate, .85f, -350),
                Pic("✏️", 220, -220, 480).Floating(), Friend("bear", 560, Pose.Hug, 1.5f, NearFeet).Wears(Clothes.Scarf).Feels(Feeling.Proud)),
        ];
        (float X, float Y)[] signs = [(740, 410), (-360, 410), (-640, 300), (-380, 400), (-250, 400)];
        return Story([.. Words.Select((word, i) =>
        {
            // Added last, the sign lies over the page's own pieces. For diamond it hangs at -360,
            // to the left of Bear's kite at 260.
            pages[i].Add(Sign(word.Text, signs[i].X, signs[i].Y, 100));
            return (word.Sentence, pages[i]);
        })]);
    }

    // The letters stick to the bath, and with every miss Bear comes a little nearer.
    public Node V7()
    {
        const string line = "Spell the words! But be careful: Bear wants to get in.";
        string[] spelled = ["line", "oval", "cube", "corner"];
        // Cards are 150 wide, so steps of 158 leave 8 between them. The six letters of corner take
        // 5 * 158 + 150 = 940 and still fit on the plank of 1000.
        const float middle = -410, wide = 158;
        // The room's bath is left out because the scene draws a longer one in two layers.
        static Node Room(Mood hour, float x) => Landscape(new(Place.Bathroom, hour) { Without = Furnishing.Bath }, 1.3f, x, 60);
        var part = new C4_L18_V7
        {
            init_str = line,
            init_clip = Spoken(line),
            problems = [.. spelled.Select(word => Ask($"Spell the word {Marked(word)}.", $"{word},{word}"))],
        };
        var places = spelled.Select(word => word.Select(letter => Gap($"{letter}", 150, 160)).ToArray()).ToArray();
        // Sorting keeps the row from giving the spelling away: line lies there as e, i, l, n and
        // corner as c, e, n, o, r, r. The two r cards get the same identifier.
        var letters = spelled.Select(word => word.Order().Select(letter => DragCard($"{letter}", 150, 160)).ToArray()).ToArray();
        // Cards and nodes run in pairs: the same index means the same letter, with the words in
        // the order of spelled, so each of these four lists has 4 + 4 + 4 + 6 = 18 entries.
        part.slotItems = [.. places.SelectMany(p => p).Select(p => new Card { _identifier = p.Name })];
        part.slotItemList = [.. places.SelectMany(p => p)];
        part.dragItems = [.. letters.SelectMany(l => l).Select(l => new Card { _identifier = l.Name })];
        part.dragItemList = [.. letters.SelectMany(l => l)];
        part.slot_objs = [.. spelled.Select((word, i) => Group(word, middle, 0, 0, 0,
            AsOne(Plank(0, 345, 380, 330), Box(0, 345, 336, 286, 14, "#FFFBEF"), Pic(PictureOf(word), 0, 345, 270)),
            Group("places", 0, 90, 0, 0, places[i].Zip(SideBySide(word.Length, wide), (place, x) => place.At(x, 0)))))];
        part.letter_objs = [.. letters.Select((row, i) => Group($"letters of {spelled[i]}", middle, -265, 0, 0, row.Zip(SideBySide(row.Length, wide), (card, x) => Home(card, x))))];
        // At the start only the first word's gaps and letters are seen. The hidden groups stay in
        // both arrays, where part can reach them by the index of the word.
        foreach (var later in part.slot_objs.Skip(1).Concat(part.letter_objs.Skip(1))) later.Hide();
        // A stage for each number of misses from 0 to 4. Bear goes from (700, -105) to (620,
        // -349), and the boat from (300, 110) to (260, -70), where it is tilted by 24. Only the
        // first stage is there from the start.
        part.ships = [.. Enumerable.Range(0, 5).Select(hits =>
        {
            // Bear climbs over the edge, deeper and deeper, and Mouse sinks with her boat.
            var stage = Group($"hits {hits}", 0, 0, 0, 0, new PopUp(),
                Friend("bare bear", 700 - hits * 20, Pose.Cheer, .82f, -105 - hits * 61).Meant(),
                AsOne(Pic("paper boat", 0, 0, 560), Friend("mouse", 155, hits < 2 ? Pose.Wave : Pose.Shout, .5f, -115).Feels(hits < 2 ? Feeling.Happy : Feeling.Scared).Meant())
                    .At(300 - hits * 10, 110 - hits * 45).Turned(hits * 6));
            return hits == 0 ? stage : Later(stage);
        })];
        // This has to come after part is made, since its button calls part.Btn_TryAgain.
        part.gameover = Later(Cover("game over", Color.Ink.Fade(.4f), Panel("sign", 0, 30, 1136, 640, Color.White, new PopUp(), Pic("🐻", -130, 150, 210), Pic("paper boat", 130, 150, 210),
            Text("Splash! Bear is in the bath.", 72, 0, -20, 940, weight: 800), TextButton("again",
                "Try again", 0, -165, 460, 150, Color.Green, part.Btn_TryAgain))));
        // The order is the depth: ships and ducks lie between the long bath and its front, which
        // hides their lower parts, while the letters come over it and the game over cover lies on
        // top. The first question brings an empty node, because the room by day is there already,
        // and the other three bring a room each.
        return Scene(part,
        [
            Room(Mood.Day, -270), WithEachQuestion(AsOne(), Room(Mood.Evening, -90), Room(Mood.Rain, 90), Room(Mood.Night, 270)),
            Plank(middle, -5, 1000, 30),
            Near("long bath", 0, -190, 1850), .. part.ships,
            // A duck more with each word.
            WithEachQuestion(Enumerable.Range(1, 4).Select(ducks => AsOne(Enumerable.Range(0, ducks).Select(i => Pic("rubber-duck", -800 + i * 225, -78, 150))))),
            Near("long bath front", 0, -190, 1850),
            .. part.slot_objs, .. part.letter_objs,
            part.gameover,
        ]);
    }

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the pictures have
    /// their names before a scene asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("melting ice", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 70 190 Q 80 90 190 100 H 350 Q 440 90 446 190 L 470 420 Q 470 470 400 466 H 110 Q 40 470 44 420 Z", "#D6F4FF",
                "#7CCBF8");
            Drawn.Line(canvas, "M 120 190 Q 130 146 190 146 M 110 250 V 300", "#FFFFFF", 22);
        });
        Sprite.Paint("oval of ice", 512, canvas =>
        {
            // Two half arcs, from x 20 to 492 and back, because an SVG arc that ends where it
            // starts draws nothing.
            Drawn.Fill(canvas, "M 20 256 A 236 160 0 0 1 492 256 A 236 160 0 0 1 20 256 Z", "#D6F4FF", "#7CCBF8");
            Drawn.Line(canvas, "M 96 236 Q 130 170 220 156", "#FFFFFF", 24);
        });
    }
}
