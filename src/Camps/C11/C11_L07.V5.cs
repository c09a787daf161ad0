/*
 * Builds the last stage: the story of chocolate told page by page, a quiz about its stops, a scene
 * with brown faces, and a farewell with a button. LongWay gives the speaker, line and picture for
 * each page, and Stops gives the questions. V5 spreads these over parts, ties each part to the
 * next scene through NextObject, and puts everything under one root, whose EndPart the button
 * calls. The props at the end, such as the carpet, the hob and the bowl, are placed by the pages
 * in layers from back to front.
 */
namespace Kestova.Camps;

// The long way from the tree to the gold paper.
public sealed partial class C11_L07
{
    (string Who, string Line, Node Page)[] LongWay() =>
    [
        (Farmer, "Cocoa fruits grow on the trunk of the tree.",
            View(Place.Jungle, Mood.Day, 1.2f, Pic(CocoaTree, 330, 40, 980).Floating(), Friend(Farmer, -420, Pose.Point, 1.05f, -400))),
        ("pip happy", "It's as yellow as I am!",
            View(Place.Jungle, Mood.Day, 1.7f, Pic(Fruit, 250, -20, 860).Floating(), Friend("pip", -200, Pose.Hug, 1.7f, -430).FacingRight())),
        (Farmer, "The beans are in sweet white jelly.",
            View(Place.Jungle, Mood.Day, 2, Pic(Opened, 130, -20, 1150), Friend("mouse", 130, Pose.SitOnTheGround, .8f, 230).Feels(Feeling.Surprised))),
        ("fox yummy", "Mmm! It tastes like lemonade!",
            Page(Place.Jungle, Friend("fox", -260, Pose.Eat, 1.5f, holds: Opened), Thinks("lemonade", 400, 180, 600).Comes(1))),
        (Farmer, "For six days they sleep under banana leaves.",
            View(Place.Jungle, Mood.Night, 1.5f,
                Pic(Beans, 200, -110, 860),
                Pic(Leaf, 200, 560, 1000).Moves(200, -160, .3f, .9f),
                Pic("💤", 560, 190, 200).Comes(1.2f),
                Friend(Farmer, -580, Pose.Hush, 1.05f, -400))),
        ("pip surprised", "They're getting warm and brown!",
            View(Place.Jungle, Mood.Day, 1.9f, Pic(Beans, 260, -60, 1050), Friend("pip", -480, Pose.Beckon, 1.4f, -420).FacingRight().Feels(Feeling.Surprised), Pic("smoke", 230, 380, 260))),
        (Farmer, "Now the beans are dried in the sun.",
            View(Place.Farm, Mood.Day, 1.2f, [Pic("☀️", 560, 330, 330), .. Carpet(), Friend(Farmer, -640, Pose.Sweep, 1, -380).FacingRight()])),
        ("bear happy", "May I dance on them?",
            View(Place.Farm, Mood.Day, 1.6f, [.. Carpet(), Friend("bear", 120, Pose.Dance, 1.4f, -330).Wears(Clothes.Barefoot), Pic("👟", -720, -330, 190), Pic("👟", -540, -340, 190)])),
        ("mouse effort", "They're put into sacks. Heavy sacks!",
            View(Place.Farm, Mood.Evening, 1.4f, Pic("sack", -80, -60, 720), Friend("mouse", 450, Pose.Pull, 1.5f, -400).AtIt(),
                Group("thief", -640, 0, 0, 0, Pic("sack", 0, -150, 330), Pic("🐜", -60, -340, 150), Pic("🐜", 80, -340, 150)).Moves(-760, 0, .5f, 3))),
        ("owl", "They travel across the ocean for three weeks.",
            Page(Place.ShipDeck, Pic("sack", 330, -170, 400), Pic("sack", 640, -190, 360), Friend("owl", -260, Pose.UseATelescope, 1.35f))),
        ("rabbit", "After that they are roasted.",
            View(Place.Hills, Mood.Evening, 1.3f, Pic(Roast, 260, -110, 680), Friend("rabbit", -420, Pose.Point, 1.3f, -410))),
        ("fox content", "Now it smells like my birthday!",
            View(Place.Hills, Mood.Evening, 1.7f, Pic(Roast, 500, -190, 480), Friend("fox", -300, Pose.Nose, 1.5f, -430).Feels(Feeling.Content), Thinks("🎂", 330, 270, 540).Comes(.6f))),
        ("bear", "The beans are broken, and their shells fly away.",
            View(Place.Kitchen, Mood.Day, 1.4f,
            [
                Friend("bear", -440, Pose.Hold, 1.25f, -410, "🪭"),
                .. new[] { (480, -150, 20), (240, -290, -14), (640, -320, 8) }.SelectMany(at => new[]
                {
                    Pic("left half of a bean", at.Item1 - 24, at.Item2, 300).Turned(at.Item3 - 12), Pic("right half of a bean", at.Item1 + 24, at.Item2, 300).Turned(at.Item3 + 12),
                }),
                .. Enumerable.Range(0, 7).Select(i => Pic("shell of a bean", -60 + i * 60, -90, 170).Turned(i * 50).Moves(120 + i * 110, 330 - i % 3 * 150, .2f + i * .1f, 1.2f)),
            ])),
        ("panda effort", "Then we grind them between two hot stones.",
            View(Place.Kitchen, Mood.Day, 1.6f, Stones(-120, -270).Sized(1.1f).Wobbles(3, .2f).Wobbles(3, 1), Friend("panda", 400, Pose.Push, 1.4f, -420).AtIt())),
        ("panda surprised", "That isn't powder. It's liquid!",
            View(Place.Kitchen, Mood.Day, 1.3f,
                // It runs down from the stones into a bowl, and somebody sails in it.
                Box(460, -300, 700, 220, 24, "#E8B27A", "#B57A48"), Melted(420, -182, 640), Stones(460, -110), Box(140, -235, 90, 120, 40, "#8A4F2D", dark),
                Pic("plain-bowl", 110, -330, 480).Floating(), Oval(110, -252, 344, 86, "#8A4F2D", dark), Pic("🐜", 0, -200, 150).Moves(190, -200, .3f, 2),
                Friend("panda", -460, Pose.Toes, 1.25f, -390).Feels(Feeling.Surprised))),
        ("mum", "Sugar and milk are added.",
            View(Place.Kitchen, Mood.Day, 1.8f, Friend("mum", -620, Pose.Hold, 1.25f, -420, "sugar-bowl"), Friend("bear", 680, Pose.Hold, 1.2f, -420, "🥛"), TableEdge(), Bowl(40, -60, 760))),
        ("bear tired", "It's stirred all day and all night.",
            View(Place.Kitchen, Mood.Night, 1.5f, Friend("bear", -60, Pose.Stand, 1.6f, -290).Feels(Feeling.Tired).Wears(Clothes.Pyjamas).OnFace(Oval(0, 0, 0, 0, "#7A4528C0"), .3f, .2f), Hob(0),
                AsOne(Pot(), Pic("🥄", 270, 210, 360).Turned(90).Moves(220, 210, .3f, .7f).Moves(330, 220, 1, .7f).Moves(240, 210, 1.8f, .7f), Stirred()).At(-150, -120), Clock(3, 0, 640, 260, 300))),
        ("fox hungry", "And who tastes it? I'm free!",
            View(Place.Kitchen, Mood.Day, 2, Friend("fox", -260, Pose.PointUp, 1.4f, -460).Feels(Feeling.Yummy), TableEdge(-250, "#BFE6FF"), Bowl(360, -80, 720))),
        ("mum", "It's poured out, and it goes hard.",
            View(Place.Kitchen, Mood.Day, 1.9f,
            [
                // One is hard, one is being filled, and one waits.
                Friend("mum", 160, Pose.Hold, 1.4f, -330, "tipped bowl"), TableEdge(-130),
                .. SideBySide(3, 500).Select((x, i) => AsOne(
                    Box(x, -250, 450, 210, 30, "#F2F5FB", "#A9B6CF"), Box(x, -245, 400, 160, 18, "#8D9AB5", "#C3CCDE"),
                    i == 2 ? null : AsOne(Box(x, -245, 400, 160, 18, "#8A4F2D", dark), i == 1 ? null : AsOne(InRows(8, 4, 94, 74, x, -245).Select(at => Box(at.X, at.Y, 84, 64, 10, "#A9683F", "#6B3B22")))))),
                Cut("M 40 -50 Q 6 -20 4 250 H 66 Q 66 10 104 -20 Z", 10, "#8A4F2D", dark),
            ])),
        ("rabbit proud", "I wrap every chocolate bar in gold.",
            View(Place.Kitchen, Mood.Evening, 1.5f,
                [Friend("rabbit", -460, Pose.Hold, 1.35f, -410, Gold), TableEdge(-300),
                    .. new[] { (60, 0), (350, 0), (640, 0), (205, 1), (495, 1), (350, 2) }.Select((at, i) => Pic(Gold, at.Item1, -190 + at.Item2 * 184, 300).Comes(.1f + i * .15f))])),
        ("pip yummy", "And I open it again!",
            View(Place.Kitchen, Mood.Day, 1.9f, Friend("pip", -160, Pose.Eat, 1.8f, -460, Gold).Feels(Feeling.Yummy).OnFace(Oval(0, 0, 0, 0, "#7A4528C0"), .3f, .2f), Pic(Gold, 520, -130, 520), Ants(700, -390, 150, ChocolateBar)))
    ];

    /// <summary>
    /// Works in three steps whose order matters: first the parts and their lines, then the scenes
    /// that hold them, and only then the links, because a link needs a finished scene.
    /// </summary>
    public Node V5()
    {
        // Called once and kept, since each call builds all the pages anew. Lines and pictures are
        // both taken from this array, so they stay in step.
        var way = LongWay();
        var look = new IntroPartNext();
        // Takes speaker and line only; the pages of the same entries go into the scene at the end.
        Tell(look, [.. way.Select(w => (w.Who, w.Line))]);
        // One array feeds the answers, the lines, the buttons and the pages below. A second call
        // would give other nodes, and the buttons of the shown pages would not be connected.
        var pages = Stops();
        // The answer at a position belongs to the page at the same position. Sorting or filtering
        // one list without the other would make right taps count for the wrong question.
        var quiz = new IntroTapPartNext { rightAudio = "fx:right", answerList = [.. pages.Select(page => page.Answer)], isAutoLoad = true };
        Tell(quiz, [.. pages.Select(page => page.Line)]);
        // The spots exist only once the questions are built, and the callback only once the quiz
        // is, so this comes after both. Right and wrong spots alike report to the quiz, which has
        // the answers to compare with.
        foreach (var spot in pages.SelectMany(page => page.Spots)) spot.Calls(quiz.buttonCallBack);
        var last = new IntroPartNext();
        Tell(last, ("owl", "We made a hundred. Where are the other ninety-nine?"));
        // Made before the farewell page, because the button there needs its EndPart.
        var root = new C11_L07_V5();

        // The first question is put in as it is, and the others go through Later, so that only one
        // page is there at the beginning.
        var road = Scene(quiz, pages.Select((page, i) => i == 0 ? page.Page : Later(page.Page)));
        // Zip stops at the shorter list. A fifth name here would be left out without a word unless
        // SideBySide below also gets five places.
        string[] eaters = ["fox", "bear", "pip", "panda"];
        // Four friends with brown mouths stand 360 apart, moved 190 to the right to leave room for
        // the owl at -720. The ants come last and so walk in front. Each goes 160 to the right,
        // which at 220 a second takes about .73.
        var end = Scene(last, Page(Place.Kitchen,
            [.. eaters.Zip(SideBySide(4, 360), (who, x) => Brown(who, 190 + x, 1.05f)), Friend("owl", -720, Pose.Think, 1.1f), .. SideBySide(5, 250).Select(x => Ant(x - 60, -320, 130, Gold, .2f, 160))]));
        // This part gets no lines through Tell; the page waits for the button, which ends the
        // whole stage. The scene goes through Later right here, so it must not be wrapped again
        // below.
        var present = Later(Scene(new Part(), View(Place.Kitchen, Mood.Day, 1.9f,
            Friend("pip", -380, Pose.Hold, 1.75f, -450, Gold).Feels(Feeling.Happy), Pic("🐜", 160, -330, 260), Pic("🐜", 440, -330, 260), Pic("🐜", 720, -330, 260),
            TextButton("go on", "One is for you!", 420, 130, 700, 160, Color.Green, root.EndPart))));
        // The chain runs from the story to the questions, to the brown faces, to the farewell. A
        // new scene between two of them needs a link from the one before and a link to the one
        // after, and a place under the root as well.
        look.NextObject = road;
        quiz.NextObject = end;
        last.NextObject = present;
        // The story stands first and is the only scene not put through Later, so the stage opens
        // with it. The pages keep the order of the array, as their lines do.
        return Scene(root, Scene(look, way.Select(w => w.Page)), Later(road), Later(end), present);
    }

    // The whole way once more: each stop is found among the others.
    static QuestionPage[] Stops()
    {
        // The questions follow the order of the story. Each right answer also turns up among the
        // wrong ones of another question, so having seen a picture before gives nothing away; only
        // the sack and the truck are never right. When adding a question, check that none of its
        // wrong things could also answer it: the sun, for instance, is not offered where the beans
        // are roasted.
        QuestionPage[] stops =
        [
            Stop("Where does everything begin?", CocoaTree, ["sailing-ship", "campfire", GoldPaper],
                View(Place.Jungle, Mood.Day, 1.3f, Pic(CocoaTree, 100, 20, 920).Floating(), Friend("pip", -160, Pose.Hug, 1.1f, -400).FacingRight())),
            Stop("What do the beans sleep under for six days?", Leaf, ["sack", GoldPaper, Millstones],
                View(Place.Jungle, Mood.Night, 1.6f, Pic(Beans, 0, -190, 620), Pic(Leaf, 0, 300, 720).Moves(0, -170, .05f, .5f), Pic("💤", 360, 130, 200).Comes(.5f))),
            Stop("Then the beans are dried. What dries them?", "☀️", ["sailing-ship", Millstones, Leaf],
                View(Place.Farm, Mood.Day, 1.3f, [.. Carpet(), Pic("☀️", 130, 200, 440).Turns(90, .05f, .8f), Pic("🕶️", 130, 210, 260).Comes(.05f)])),
            Stop("How do they cross the ocean?", "sailing-ship", [CocoaTree, "🚚", "sack"],
                View(Place.Beach, Mood.Day, 1.2f, Loaded().At(0, -110).Moves(480, -110, .05f, 1))),
            Stop("What do we roast them over?", "campfire", [Leaf, "sack", Millstones],
                View(Place.Hills, Mood.Evening, 1.4f, Pic(Roast, 130, -90, 680), Friend("fox", -440, Pose.Nose, 1.2f, -400).Feels(Feeling.Content))),
            Stop("What do we grind them with?", Millstones, ["campfire", GoldPaper, "sailing-ship"],
                View(Place.Kitchen, Mood.Day, 1.7f, Melted(0, -380, 900), Stones(0, -290).Wobbles(4, .05f), Friend("panda", 500, Pose.Push, 1.2f, -400).AtIt())),
            Stop("What does a chocolate bar wear?", GoldPaper, [Leaf, "☀️", "sack"],
                View(Place.Shop, Mood.Day, 1.6f, Friend("rabbit", -420, Pose.Cheer, 1.2f, -400), Pic(Gold, 200, -60, 620).Floating())),
        ];
        // Gets all the questions at once, after their wrong answers are in, and before V5 collects
        // the spots. Nothing is taken back from it, so the same array is handed on.
        Deal(stops);
        return stops;

        // Gives every question its own evening farm, the same neutral place each time, so the
        // background does not hint at the answer. There is no reply text; the scene alone answers.
        static QuestionPage Stop(string line, string answer, string[] others, Node then) => OneOf(others, line, answer, View(Place.Farm, Mood.Evening, 1.3f), then);
    }

    // Sacks of beans lie on its deck.
    static Node Loaded() => AsOne(Pic("sailing-ship", -300, 130, 600), AsOne(SideBySide(3, 125).Select(x => Pic("sack", x - 290, 172, 160))));

    // Beans in the sun, on a large cloth.
    static IEnumerable<Node> Carpet() =>
    [
        Cut("M -330 210 H 690 L 900 450 H -560 Z", 24, "#FFF3D6", "#F0CF96"), Stroke("M -300 232 H 665 M -505 428 H 850", 12, "#F2605B"),
        .. new[] { (-262f, 92f), (-322, 112), (-392, 134) }.SelectMany((row, r) => SideBySide(9, row.Item2 * 1.08f).Select((x, i) => Pic(Bean, x + 172, row.Item1, row.Item2).Turned((i * 53 + r * 31) % 80 - 40))),
    ];

    /// <summary>
    /// The body ends at -255, and the plate from -282 to -242 covers that edge. The four knobs sit
    /// 170 apart around x. It is placed after the bear, so he stands behind it.
    /// </summary>
    static Node Hob(float x) => AsOne(Box(x, -420, 1000, 330, 30, "#F2F5FB", "#C3CCDE"), Box(x, -262, 1040, 40, 16, "#4A5068", "#2F3449"), AsOne(SideBySide(4, 170).Select(at => Oval(x + at, -350, 70, 70, "#E8574F", "#A92F38"))));

    /// <summary>
    /// Its middle is at x 150, and the chocolate and the spoon's trace use the same 150. The page
    /// moves the whole group by -150, which brings the pot to 0, above the hob. Change the number
    /// in all these places or in none.
    /// </summary>
    static Node Pot() => Pic("pot", 150, 0, 640).Floating();

    /// <summary>
    /// The oval lies 107 above the middle of the pot, where its opening is, and is 400 wide to fit
    /// a pot of 640. A new pot size needs new numbers here.
    /// </summary>
    static Node In(Color what) => Oval(150, 107, 400, 92, what, what.Darker(.08f));

    // Chocolate in the pot, through which a spoon has gone.
    static Node Stirred() => AsOne(In("#8A4F2D"), Stroke("M -120 0 Q 0 44 110 4 Q 10 -40 -60 -4", 14, "#D9A37A").At(150, 106));

    /// <summary>
    /// Everything is a part of size, so the chocolate fits a bowl of any size. At 40, -60 and size
    /// 760 the surface lies at y 61.6 and is 547.2 wide, and the pale shine lies at -66.4, 92,
    /// still inside it. The bowl comes first, or it would cover its own chocolate.
    /// </summary>
    static Node Bowl(float x, float y, float size) => AsOne(Pic("plain-bowl", x, y, size).Floating(), Oval(x, y + size * .16f, size * .72f, size * .19f, "#8A4F2D", dark), Oval(x - size * .14f, y + size * .2f, size * .22f, size * .03f, "#FFFFFF50"));
}
