/*
 * Builds four scenes of a lesson on shapes, in which a thing is found, a story told, a statement
 * judged or a figure put together. Local helpers make the nodes, and the calls at the end of each
 * method bind them to sentences and answers. Answers are matched by name, so the string given to a
 * question page has to be the name of one of its spots. Nodes that are shown, replaced or brought
 * to life later are held in locals and used in both places, whereas things seen several times are
 * made by functions that build them anew. The hour of the day is chosen scene by scene and, in the
 * story and the building game, moves on with the pages.
 */
namespace Kestova.Camps;

// Shapes are everywhere, and each of them becomes something.
public sealed partial class C4_L18
{
    /// <summary>
    /// Four things have their own signs; other names become paper pictures. So "ice" is the frozen
    /// cube and "cube" is "paper cube", and the two must not be swapped.
    /// </summary>
    static Sprite Cut(string shape) => shape switch { "ball" => "🏀", "kite" => "🪁", "egg" => "🥚", "ice" => "🧊", _ => $"paper {shape}" };

    // Not only paper has a shape.
    public Node V3()
    {
        // Names missing here go on to Cut, which knows the kite, the egg, the ball and the ice.
        // Glue needs its own arm although name and picture are the same word, because Cut would
        // turn it into "paper glue".
        static Sprite Look(string name) => name switch { "ruler" => "📏", "pizza" => "🍕", "glue" => "glue", "scissors" => "✂️", "bread" => "🍞", "ice cream" => "🍦", "drink" => "🥤", _ => Cut(name) };
        // A wrong choice on the ground unless another height is given, as for the kite at -200.
        static Node Other(string name, float x, float y = -260) => Spot(name, x, y, 330, 330, Pic(Look(name), x, y, 330));
        // Lifts the choice to -100, the height of things lying on the desk.
        static Node OnDesk(string name, float x) => Other(name, x, -100);
        // The one Spot of a page with pieces that follow. The Instead comes first and names the
        // figure already on the page, so who has to be that same node; the pieces in then show the
        // figure anew in its next pose.
        static Node Found(string name, float x, float y, float size, Node who, params IEnumerable<IPiece?> then) => Spot(name, x, y, size, size, Pic(Look(name), x, y, size), [new Instead { of = who }, .. then]);
        // They think of it.
        static Node Shape(string shape, float x, float y) =>
            AsOne(Oval(x, y, 360, 300, "#FFFFFF"), Oval(x - 190, y - 130, 70, 56, "#FFFFFF"), Oval(x - 240, y - 190, 40, 32, "#FFFFFF"), Pic(Cut(shape), x, y, 220)).Appears(.5f).Sounds("fx:pop", .5f);
        // Wide enough for three things: 1180 around 330 reaches from -260 to 920, and they lie at
        // -30, 350 and 730.
        static Node Desk(Color cloth) => Table(330, NearFeet, 1180, 190, cloth);

        // Each figure is used twice, in its View and as who in Found, so it is made once here and
        // shared by both.
        Node reaches = Friend("fox", -430, Pose.Think, 1.3f, NearFeet).FacingRight(), draws = Friend("owl", -600, Pose.Shrug, 1.4f, NearFeet), hungry = Friend("panda", -600, Pose.Wave, 1.4f, NearFeet),
            bear = Friend("bear", -620, Pose.Beg, 1.4f, NearFeet), kicks = Friend("fox", -600, Pose.Stand, 1.3f, NearFeet), hot = Friend("🐪", -560, Pose.Stand, 1.3f, NearFeet);
        // The by= mark at the start of a line names the figure on that page. The two lines without
        // it belong to the fox, who is given to AskOnPages itself. On the desk pages the right
        // thing and the two wrong ones must fill the three places between them: the pizza lies in
        // the middle at 350, so the egg and the bread take -30 and 730.
        return AskOnPages(Place.Park, "fox",
            // It flies up into a tree.
            new("Find a diamond! It can fly.", "kite", View(Place.Hills, 1.5f, 200, -40,
                Near("linden", 60, 60, 1150), reaches, Found("kite", 60, -240, 360, reaches,
                    Pic("🪁", 60, -240, 430).Moves(230, 330, .1f, .6f).Wobbles(8, 1),
                    Friend("fox", -60, Pose.PointUp, 1, NearFeet).FacingRight().Moves(-60, -330, .1f, .7f).Feels(Feeling.Surprised).Meant(), Shape("diamond", 520, 250)), Other("ball", 460), Other("egg", 790))),
            new("<by=owl>We need it for a long, straight line.", "ruler", View(new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.2f, 0, 60,
                Box(230, 250, 1180, 430, 24, "#B97B4B"), Box(230, 250, 1120, 370, 14, "#2F7A5A"), draws, Desk("#8FD3F5"),
                Found("ruler", -30, -90, 330, draws,
                    Box(230, 270, 980, 18, 9, Color.White).Comes(.3f), Pic("📏", -30, -90, 330), Friend("owl", -600, Pose.Cheer, 1.4f, NearFeet)), OnDesk("glue", 350), OnDesk("scissors", 730))),
            new("<by=panda>Find an oval! It comes from a hen.", "egg", View(new(Place.Kitchen, Mood.Evening) { Without = Furnishing.Table }, 1.4f, -200, 40,
                hungry, Desk("#FFC2DA"), Found("egg", -30, -90, 354, hungry,
                    Friend("panda", -600, Pose.Jump, 1.2f, NearFeet).Feels(Feeling.Surprised), Pic("🐣", -30, -110, 330).Floating(), Shape("oval", -10, 270)), OnDesk("bread", 350), OnDesk("pizza", 730))),
            new("<by=bear>Find a triangle! It has tomatoes on it.", "pizza", View(Place.Restaurant, Mood.Night, 1.5f, 200, 40,
                bear, Desk("#F0796B"), Found("pizza", 350, -100, 340, bear,
                    Friend("bear", -560, Pose.Eat, 1.45f, NearFeet, "🍕").Feels(Feeling.Yummy), Shape("triangle", 30, 300)), OnDesk("egg", -30), OnDesk("bread", 730))),
            new("It has no corners, and it isn't an oval. It's round!", "ball", View(Place.Park, Mood.Evening, 1.4f, 100, 40,
                kicks, Found("ball", -60, -260, 330, kicks,
                    Friend("fox", -600, Pose.Kick, 1.3f, NearFeet).FacingRight(), Pic("🏀", -60, -260, 330).Moves(330, 330, .2f, .6f).Turns(-720, .2f, .6f)), Other("egg", 380), Other("kite", 750, -200))),
            new("<by=🐪>Find a cube! It's very cold.", "ice", View(Place.Desert, 1.5f, -100, 40,
                hot, Found("ice", 30, -240, 400, hot,
                    Pic("🧊", -430, -260, 430), Friend("🐪", -430, Pose.Sit, 1, -110).Feels(Feeling.Happy).Meant(), Shape("cube", 60, 200)), Other("ice cream", 430), Other("drink", 780))));
    }

    // The ice cube gets smaller from line to line.
    public Node V6()
    {
        // The hour is asked for in each scene because the day passes while the ice melts: after
        // the opening picture it goes from day to evening to night. A scene put in between should
        // keep to that order.
        static Node Kitchen(Mood hour, float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Kitchen, hour) { Without = Furnishing.Table }, zoom, x, 40, there);
        // Without holds his hands are empty. Naming that argument, as the first picture does,
        // keeps the usual size of 1.25.
        static Node Jun(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("jun", x, pose, size, NearFeet, holds);
        static Node Mei(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("mei", x, pose, size, NearFeet, holds);
        // Higher numbers come later, by .2 for each step, so a counted row fills up in order: four
        // corners are done at .8 and eight at 1.6.
        static Node Count(int number, float x, float y) => Group("count", x, y, 96, 96, new Shape { Color = Color.Red, Oval = true }, Text($"{number}", 64, 0, 0, 96, color: Color.White, weight: 800)).Comes(number * .2f);
        // The height is fixed near the floor, so water can be spread wider or moved sideways but
        // not lifted.
        static Node Pool(float x, float width) => Oval(x, -410, width, 90, "#A8E0FF", "#7CCBF8");
        (float X, float Y)[] corners = [(0, .39f), (.38f, .2f), (0, .04f), (-.38f, .2f), (-.36f, -.24f), (0, -.42f), (.36f, -.24f), (.02f, -.12f)];
        // Corner places are shares of the cube's size from its middle. The eighth, (.02, -.12),
        // falls at 130 + 17.2 and 20 - 103.2, so at (147.2, -83.2). The size 860 and the middle
        // (130, 20) appear both in the picture and in the sum, and must stay equal. The sentences
        // say eight and four, so the lists must keep that many entries.
        return TalkInPictures(
            Kitchen(Mood.Night, 1.4f, 0, Jun(-330, Pose.Eat, holds: "🍧"), Mei(330, Pose.Eat, holds: "🍧")),
            ("jun proud", "Look, Mei! I have a big cube!", Kitchen(Mood.Day, 1.3f, 0, Table(0, NearFeet, 680, 130, "#FFC2DA"), Pic("🧊", 0, -40, 560).Floating(), Jun(-620, Pose.Cheer, 1.4f), Mei(620, Pose.Mouth, 1.4f).Feels(Feeling.Surprised))),
            ("mei happy", "One, two, three … It has eight corners.", Kitchen(Mood.Day, 2, 200, [Pic("🧊", 130, 20, 860).Floating(), Mei(-660, Pose.Count, 1.1f), .. corners.Select((c, i) => Count(i + 1, 130 + c.X * 860, 20 + c.Y * 860))])),
            ("jun scared", "Brrr! Please count again.", Kitchen(Mood.Day, 1.7f, -200, Friend("jun", 0, Pose.Hold, 1.6f, -560, "🧊").Feels(Feeling.Scared).Trembles(.2f).Trembles(1.4f),
                Pic("💧", -260, -200, 150).Moves(-260, -400, .4f, .6f), Pic("❄️", 430, 300, 200))),
            ("mei surprised", "Now there are only four!",
                Kitchen(Mood.Evening, 1.8f, 0, [Pool(130, 900), Pic("melting ice", 130, -40, 760).Floating(), Mei(-620, Pose.Point, 1.2f),
                    .. new[] { (-250f, 130f), (250, 130), (290, -300), (-290, -300) }.Select((c, i) => Count(i + 1, 130 + c.Item1, -20 + c.Item2))])),
            ("jun worried", "Where are my other corners?", Kitchen(Mood.Evening, 1.3f, 200, Table(230, NearFeet, 760, 200, "#FFC2DA"), Pic("melting ice", 230, -20, 430).Floating(), Pool(230, 560), Jun(-400, Pose.Kneel, 1.6f).FacingRight())),
            ("mei laughs", "On the floor!", Kitchen(Mood.Evening, 1.5f, -200, Pool(-160, 1000), Mei(480, Pose.Laugh, 1.35f), Jun(-200, Pose.Toes, 1.2f).Feels(Feeling.Surprised))),
            ("jun surprised", "Oh! Now it's an oval.", Kitchen(Mood.Night, 2, 0, Jun(-480, Pose.Point, 1.3f).FacingRight(), Pool(330, 1000), Table(330, NearFeet, 800, 190, "#FFC2DA"), Pic("oval of ice", 330, -135, 340).Floating())),
            // He slides along on what is left.
            ("mei happy", "And you are drawing a long line!", Kitchen(Mood.Night, 1.2f, 100, Box(-120, -400, 1500, 34, 17, "#7CCBF8"),
                Friend("jun", 330, Pose.Skate, 1.15f, -390).FacingRight().Feels(Feeling.Surprised), Mei(-640, Pose.Clap, 1.1f), Pic("💨", 30, -260, 260))));
    }

    // On the stage the shapes are told, and wherever they are met then, something comes of them.
    public Node V4()
    {
        // Puts two views on one page, the second held back by Later. Both get the same place,
        // hour, zoom and shift, so the background doesn't jump when the truth appears. The second
        // view has its own background, so whatever should still be seen, such as the soft light or
        // the rope, has to be given again in truth.
        static Node Turning(Place place, Mood hour, float zoom, float x, Node said, params IEnumerable<IPiece?> truth) =>
            new Node("page") { With = { View(place, hour, zoom, x, 40, said), Later(View(place, hour, zoom, x, 40, truth)) } }.Fill();
        // The house and the cat at its window. Its middle, (-60, 40), is that of the counted
        // square, so it stands inside the shape.
        static Node Cat(Pose pose) => AsOne(Box(-60, 40, 460, 460, 16, "#FFE9A8", "#FFC46B"), Friend("🐈", -60, pose, 1.15f, -180).Floating().Meant());
        // The middle of such a curve lies halfway between its ends and its control point, so
        // doubling deep makes the rope sag by exactly deep: 12 under the mouse, 170 under the
        // bear. Depths in the path count downward, so from height 80 the bear's rope hangs to -90,
        // and he walks at -100. The invariant format writes a decimal point whatever the language
        // of the machine.
        static Node Rope(float deep) => AsOne(Box(-800, -200, 60, 620, 20, "#F0524B"), Box(640, -200, 60, 620, 20, "#F0524B"),
            Stroke(FormattableString.Invariant($"M -800 0 Q -80 {deep * 2} 640 0"), 26, "#2F7FD6").At(0, 80));
        var part = new C4_L18_V4();
        // Spoken in this order over the pictures in told, so the two lists must be changed
        // together.
        Tell(part,
            "A triangle has three corners. One, two, three!", "A diamond has four corners. Count them!",
            "And an oval? It has no corners at all.");
        Node[] told = [PaperBoat.Counted("triangle", 200, 60, 800, 2), PaperBoat.Counted("diamond", 200, 50, 820, .6f), Big(PaperOval, 200, 40, 860).Turns(360, .5f, 1.6f)];
        // The view moves from 200 to 0 to -200 while the owl tells, and she counts at the second
        // shape, the diamond. The statements and the pages in OnPages run in the same order:
        // triangle, oval, diamond, square, cube, line. The rope stands for the line.
        return YesOrNo(part, told.Select((shape, i) => View(Place.Theatre, 1.3f, 200 - i * 200, 40,
                Pic("soft light", 200, 40, 1300), Friend("owl", -580, i == 1 ? Pose.Count : Pose.Point, 1.5f, -480), shape)),
            ("paper triangle", "A triangle has three corners.", true, "One, two, three!"),
            (PaperOval, "An oval has two corners.", false, "An oval has no corners."),
            (PaperDiamond, "This is a line.", false, "It's a diamond."),
            ("paper square", "A square has four corners.", true, "One, two, three, four!"),
            (PaperCube, "This cube looks like a box.", true, "It's a nice box for a present."),
            (PaperLine, "This is an oval.", false, "It's a line."))
            .OnPages(
                // Bear's tent is too small for him.
                Turning(Place.CampSite, Mood.Night, 1.4f, 200,
                    AsOne(Pic("soft light", -80, 0, 1300), Pic("paper triangle", -80, 0, 860).Floating(), Friend("bear", -700, Pose.Crawl, 1.1f, NearFeet).FacingRight()),
                    Pic("soft light", -80, 0, 1300), PaperBoat.Counted("triangle", -80, 0, 860, .1f), Friend("bear", -80, Pose.SitOnTheGround, 1, -370).Feels(Feeling.Laughs).Meant()),
                // It rolls, and whoever stands on it must run.
                Turning(Place.Hills, Mood.Evening, 1.5f, -200,
                    AsOne(Pic(PaperOval, -60, -200, 760).Floating(), Friend("bear", -60, Pose.Shrug, .85f, 10).Meant()),
                    Pic(PaperOval, -60, -190, 620).Floating().Turns(720, .1f, 4), Friend("bear", -60, Pose.Run, .8f, 10).Feels(Feeling.Surprised).Meant()),
                Turning(Place.Beach, Mood.Evening, 1.3f, -200,
                    AsOne(Pic(PaperDiamond, 0, 30, 820).Floating(), Friend("bear", -600, Pose.Shrug, 1.2f, NearFeet)),
                    Pic("🪁", 130, 190, 620).Wobbles(8, .1f).Wobbles(8, 1), Friend("bear", -260, Pose.PointUp, 1, -260).FacingRight().Feels(Feeling.Surprised).Meant()),
                Turning(Place.Street, Mood.Night, 1.5f, 200,
                    AsOne(Pic("soft light", -60, -60, 1200), Pic("paper square", -60, -90, 640).Floating(), Friend("🐈", -60, Pose.Sit, .8f, 195).Floating().Meant()),
                    Pic("soft light", -60, 40, 1200), PaperBoat.Counted("square", -60, 40, 740, .1f), Cat(Pose.Wave)),
                Turning(Place.Party, Mood.Day, 1.4f, 0,
                    AsOne(Pic(PaperCube, -30, -150, 640), Friend("bear", -30, Pose.SitOnTheGround, .95f, 20).Feels(Feeling.Happy).Meant()),
                    Friend("mouse", -30, Pose.Cheer, 1, 0).Floating().Meant(), Pic("🎁", -30, -130, 600), Friend("bear", -680, Pose.SitOnTheGround, 1.2f, NearFeet).Feels(Feeling.Surprised), Pic("🎉", 400, 260, 260).Comes(.3f)),
                // He is too heavy for it.
                Turning(Place.Circus, Mood.Day, 1.3f, 0, AsOne(Rope(12), Friend("mouse", -330, Pose.Walk, .9f, 62, "☂️").FacingRight().Meant()),
                    Rope(170), Friend("bear", -80, Pose.Walk, .9f, -100, "☂️").FacingRight().Feels(Feeling.Surprised).Meant()));
    }

    // Mouse builds somebody who shall keep Bear away from her boat. Whatever is missing is seen as a shadow.
    public Node V5()
    {
        const string line = "Bear wants my boat! Help me make a big man.";
        (string Shape, string Line, string[] Others, Func<Node> There)[] pieces =
        [
            ("oval", "It's round and long, like an egg. It's the head!", ["cube", "line"], () => AsOne(Pic(PaperOval, 0, 170, 460).Floating(), Pic("👀", 0, 200, 190))),
            ("triangle", "It has three corners. It's a hat!", ["diamond", "cube"], () => Pic("paper triangle", 0, 380, 300)),
            ("cube", "It looks like a box. It's the tummy!", ["diamond", "line"], () => Pic(PaperCube, 0, -160, 440)),
            ("line", "It can be long or short, and I draw it with a pencil.", ["corner", "diamond"], () => AsOne(Box(-265, -40, 260, 36, 18, "#2F7FD6").Turned(-35), Box(265, -40, 260, 36, 18, "#2F7FD6").Turned(35))),
            ("corner", "A triangle has three of them. Let's use one for the nose!", ["diamond", "ball"], () => Scenic.Cut("M -55 -50 L 55 0 L -55 50 Z", 10, "#FFB02E").At(10, 100)),
            ("diamond", "It has four corners, like a kite. It's a button!", ["ball", "egg"], () => Pic(PaperDiamond, 0, -200, 190)),
        ];
        // The post with the first has parts on it: 0 gives the bare post, pieces.Length the whole
        // man. The post comes first so that the parts cover it. Parts are placed around 0, which
        // lets the man be set on either side with At, and each call builds new nodes, so he can
        // appear on many pages.
        Node Man(int has) => AsOne([Plank(0, -170, 44, 620), .. pieces.Take(has).Select(p => p.There())]);
        return By(new C4_L18_V5 { initStr = line, initAudio = Spoken(line) }, () => AskOnPages(Place.Farm, "bear", [.. pieces.Select((piece, i) =>
        {
            // He stands on one side or the other, and it gets late.
            var side = i % 2 == 0 ? 1 : -1;
            // Two pages to an hour: 0 and 1 by day, 2 and 3 in the evening, 4 and 5 at night. The
            // farewell picture after the last page is at night as well.
            var hour = i < 2 ? Mood.Day : i < 4 ? Mood.Evening : Mood.Night;
            // The part that is still missing. The same node goes beside the man and into
            // ComesAlive, so that the shadow which is seen is the one that wakes.
            var comes = Later(piece.There());
            string[] shapes = [.. Among(piece.Shape, i, piece.Others)];
            // Empty places in the list may be null, as where Bear isn't looking. On pages 1 and 4
            // the man is 1.45 times as large and 330 lower, which keeps the hat in view. The page
            // is held in a local because the last one isn't returned as it is: it gets a reply of
            // its own and then a further picture in which Bear hugs the finished man.
            var page = new QuestionPage(piece.Line, piece.Shape, View(Place.Farm, hour, 1.3f, side * 250, 40,
            [
                // He looks over the fence.
                i is 0 or 2 ? Friend("bear", side * 215, Pose.Beg, .5f, -130) : null,
                // The hat and the nose are seen from near.
                i is 1 or 4 ? AsOne(Man(i), comes).Sized(1.45f).At(side * 560, -330) : AsOne(Man(i), comes).At(side * 520, 0),
                Friend("mouse", side * 10, Pose.Hold, 1.1f, -350, "paper boat"),
                .. shapes.Select((shape, n) =>
                {
                    // Mirrored by side: -790, -515 and -240 when the man stands on the right, 790,
                    // 515 and 240 when he stands on the left. The choices therefore keep clear of
                    // him.
                    var x = side * (n * 275 - 790);
                    Node Waits() => Pic(Cut(shape), x, -215, 310);
                    // The comparison with piece.Shape picks out the one spot that wakes the
                    // shadow; the others get an empty list.
                    return Spot(shape, x, -215, 290, 300, Waits(), shape == piece.Shape ? [new ComesAlive { Does = comes }, Pic("✨", x, -200, 230).Comes(.05f).Leaves(.8f)] : []);
                }),
            ]));
            // Bear isn't afraid of him at all.
            return i < pieces.Length - 1 ? page : (page with { Reply = "What a nice man! Can he come with me?" }).Then(View(Place.Farm, Mood.Night, 1.6f, 0, 40,
                Pic("soft light", 60, 60, 1500), Man(pieces.Length).At(330, 0).Wobbles(6, .4f), Friend("bear", -130, Pose.Hug, 1.45f, -480).FacingRight().Feels(Feeling.Happy),
                Friend("mouse", -700, Pose.Head, 1, NearFeet).Feels(Feeling.Surprised), Pic("💛", 60, 400, 190).Comes(.5f)));
        })]));
    }
}
