/*
 * Asks ten riddles with three things or people to choose from, and ends with the plane taking off.
 * Each row of the table in V8 holds the line, the backdrop, Fox, the right answer and two others;
 * V8 splits the rows into questions, a flat list of things to touch, and views, which all keep the
 * order of the rows. Playing is given how a thing waits and what is seen once it plays, and Choice
 * does this for things on the ground. The faces at the windows and the cockpit serve both V6 and
 * the ending.
 */
namespace Kestova.Camps;

// Duck travels with Fox's suitcase, and is everywhere before him. In the end both stay here again.
public sealed partial class C3_L21
{
    // Only her head is seen.
    static Node InTheCockpit(float x, float y, Pose does) => Group("cockpit", x, y, 190, 165, new Mask { Radius = 40 }, Friend(Pilot, 0, does, .42f, -200));

    /// <summary>A face in one of the plane's round windows.</summary>
    static Node AtAWindow(string who, float x, float y, float size) => AsOne(
        Group("window", x, y, size, size, new Mask { Radius = size / 2 },
            Box(0, 0, size, size, 0, "#FFF3D2", "#FFD08A"),
            Friend(who, 0, Pose.Stand, size / 340 / MathF.Sqrt(Role.Of(who).Size), -size * (who == "pip" ? 1.05f : 1.2f))),
        Group("rim", x, y, size + 16, size + 16, new Shape { Color = Color.Clear, Border = 12, BorderColor = "#8FA6CC", Radius = size / 2 + 8, Touchable = false }));

    /// <summary>Something to choose, on the ground.</summary>
    static Node Choice(string name, Sprite picture, float x, float size, params IEnumerable<IPiece?> does)
    {
        // The height grows with the size, so that large and small things stand on nearly the same
        // ground: the lower edge is at -390 + .42 * size - .5 * size, which is -419 for 360 and
        // -451 for 760. It is a function because the picture can be needed twice, and each call
        // makes a new node.
        Node There() => Pic(picture, x, -390 + size * .42f, size).Floating();
        // Without does the same picture comes again, and the thing looks unchanged. A row that
        // passes its own pictures has to draw the thing too, at the height found here: a size of
        // 720 gives -390 + 302.4 = -87.6, hence the -88 of the airport and the seat, and 760 gives
        // the -71 of the bus.
        return Playing(name, x, -390 + size * .42f, size * .85f, size * .8f, There(), does.Any() ? does : [There()]);
    }

    /// <summary>The wall and the floor inside.</summary>
    static Node InThePlane() => AsOne(
        Box(0, 60, 2400, 1200, 0, "#F4F7FD", "#C6D3E9"),
        Box(0, 400, 2400, 26, 13, "#FFFFFF", "#AFC0DC"),
        Box(0, -470, 2400, 300, 0, "#7A8FC4", "#566A9E"));

    /// <summary>Far below is a village.</summary>
    static Node PlaneWindow(float x, float y, params IEnumerable<IPiece?> outside) => AsOne(
        Group("view", x, y, 500, 600,
        [
            new Mask { Radius = 190 },
            Box(0, 0, 520, 620, 0, "#4FB2F5", "#D3F1FF"),
            Oval(40, -330, 900, 380, "#93D66C", "#5DAE45"),
            .. new Vector3[] { new(-150, -190, 74), new(-60, -170, 62), new(40, -195, 78), new(130, -170, 60), new(-10, -250, 80) }.Select(at => Pic("🏡", at.X, at.Y, at.Z)),
            Near("small cloud", -120, 190, 260), Near("small cloud", 150, 30, 220),
            .. outside,
        ]),
        Group("rim", x, y, 570, 670, new Shape { Color = Color.Clear, Border = 44, BorderColor = "#FFFFFF", Radius = 225, Touchable = false }));

    /// <summary>
    /// What comes later in a list is drawn in front, so the order in a row decides where Duck is:
    /// listed before the open suitcase and the bus, and so behind them, but after the wings and the
    /// seat, and so in front.
    /// </summary>
    static Node Duck(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend("🦆", x, pose, size, y, holds).Floating();

    // Wherever Fox looks, Duck is there already.
    public Node V8()
    {
        // Fox takes up one edge, and the choices keep clear of him: their middles lie between -230
        // and 750 when he is at the left, and between -750 and 320 when he is at the right.
        static Node Fox(Pose pose) => Friend("fox", -730, pose, 1.15f, -400).FacingRight();
        static Node FoxAtTheRight(Pose pose) => Friend("fox", 730, pose, 1.15f, -400);
        static Node Waits(string who, float x) => Playing(who, x, -100, 380, 620, Friend(who, x, Pose.Stand, 1.05f, -400), Friend(who, x, Pose.Stand, 1.05f, -400));
        // These places suit a Fox at the left. Rows with Fox at the right use some of them with
        // the sign changed, so the pilot stands at 230 and the bus at -250. In the row with the
        // plane's window the wall comes along with Fox, because he is drawn first: it covers the
        // airport, but none of the choices.
        const float near = -230, here = 250, far = 690;
        (string Line, Backdrop Where, Node Fox, Node Right, Node[] Others)[] asked =
        [
            ("Open it! Your face is in it.", new(Place.Airport), Fox(Pose.Explain),
                Choice("passport", Passport, here, 560, Duck(330, Pose.Cheer, 1, 150), Pic("passport of 🦊", here, -40, 820)),
                [Choice("ticket", "🎫", near, 380), Choice("bus", "🚌", far, 420)]),
            ("Who sits at the front and flies us home?", new(Place.Airport), FoxAtTheRight(Pose.Think),
                Playing("pilot", -near, -100, 380, 620, Friend(Pilot, -near, Pose.Stand, 1.05f, -400), Friend(Pilot, -near, Pose.Shrug, 1.05f, -400).Feels(Feeling.Surprised), Duck(-near, Pose.Wave, .7f, 165).Comes(.2f)),
                [Waits("👨🏻‍🍳", -230), Waits("👮🏻", -690)]),
            ("It's so full! I can't close it.", new(Place.Bedroom), Fox(Pose.Shrug),
                Choice("suitcase", Suitcase, near + 60, 600, Duck(near + 60, Pose.Cheer, 1, -100).Moves(near + 60, 10, .1f, .3f), Pic("👕", near, 0, 230).Moves(160, 260, .1f, .5f),
                    Pic("🧦", near, 0, 200).Moves(-480, 300, .3f, .5f), Pic(openSuitcase, near + 60, -150, 640).Floating().Trembles(.1f).Trembles(.7f)),
                [Choice("passport", Passport, 390, 360), Choice("ticket", "🎫", 750, 380)]),
            ("A bird has two, and a plane has two, too.", new(Place.Hills), Fox(Pose.PointUp),
                Choice("wing", PictureOf("wing"), here, 560,
                    AsOne(Pic(Wing, 190, 40, 400).Mirrored().Floating().Wobbles(24, .2f, .2f).Wobbles(24, 1, .2f), Pic(Wing, -190, 40, 400).Floating().Wobbles(-24, .2f, .2f).Wobbles(-24, 1, .2f),
                        Duck(0, Pose.Stand, 1.1f, -200)).At(here, -150).Moves(here, -60, .1f, .8f), Pic("scenery/plane", -330, 330, 560).Moves(-200, 340, .1f, 2)),
                [Choice("window", "🪟", near, 380), Choice("bus", "🚌", far, 440)]),
            ("All the planes sleep here at night.", new(Place.Hills, Mood.Night), FoxAtTheRight(Pose.Shoulders),
                Choice("airport", Airport, -here, 720, Pic(Airport, -here, -88, 720).Floating(), Pic("💤", 60, 300, 230).Comes(.1f), Duck(-380, Pose.Sleep, .8f, -80).Comes(.2f)),
                [Choice("seat", "💺", -near, 400), Choice("suitcase", Suitcase, -720, 360)]),
            ("t, t! Buy it, and you can fly.", new(Place.Airport, Mood.Evening), FoxAtTheRight(Pose.Beg),
                Choice("ticket", "🎫", 170, 560, AsOne(Pic("🎫", 0, 0, 600).Floating(), Duck(0, Pose.Cheer, .95f, 90)).At(170, -180).Moves(130, -40, .1f, .8f).Turns(6, .1f, .8f)),
                [Choice("wing", PictureOf("wing"), -360, 380), Choice("window", "🪟", -750, 400)]),
            ("My legs are tired. Where can I sit down?", new(Place.Airport), Fox(Pose.Knees),
                Choice("seat", "💺", here, 720, Pic("💺", here, -88, 720).Floating(), Duck(220, Pose.Sit, 1.1f, -160).Comes(.1f)),
                [Choice("passport", Passport, near, 360), Choice("airport", Airport, far, 440)]),
            ("Open it and look out! The houses are so small.", new(Place.Airport, Mood.Evening), AsOne(InThePlane(), Fox(Pose.Eyes)),
                // Its blind is down.
                Playing("window", here, 40, 560, 640, PlaneWindow(here, 40, Box(0, 0, 520, 620, 0, "#EEF3FC", "#C6D3E9"), Box(0, -190, 130, 26, 13, "#9DB0D2")), PlaneWindow(here, 40, Friend("🦆", 10, Pose.Fly, .75f, -110).Floating())),
                [Choice("suitcase", Suitcase, near, 400), Choice("ticket", "🎫", far, 360)]),
            ("It's white and soft. We fly through it.", new(Place.Sea), Fox(Pose.Think),
                Playing("cloud", here, 60, 620, 380, Near("cloud", here, 60, 720), Pic("scenery/plane", -900, 200, 620).Moves(1300, 260, .1f, 2), Duck(here, Pose.Sleep, .9f, 60), Near("cloud", here, 20, 720)),
                [Choice("bus", "🚌", near, 420), Choice("seat", "💺", far, 400)]),
            ("Beep, beep! It takes us to the plane.", new(Place.Hills, Mood.Evening), FoxAtTheRight(Pose.Run),
                Choice("bus", "🚌", -here, 760, AsOne(Duck(-60, Pose.Cheer, .8f, 200), Pic("🚌", 0, 0, 760).Floating()).At(-here, -71).Moves(-300, -71, .1f, 1.4f)),
                [Choice("wing", PictureOf("wing"), 320, 340), Choice("passport", Passport, -740, 340)]),
        ];
        // The sign is made once and kept in part, and the scene below takes in this same node.
        var part = new C3_L21_V8 { wrongSign = WrongSign(180), problems = [.. asked.Select(a => Ask(a.Line))] };
        // The ten right answers come first, so item i answers question i, and the others follow
        // two by two: question 3 has item 3 as its answer, and items 10 + 2 * 3 = 16 and 17 beside
        // it. ClickItem gets this number, so Right has to stay in front of Others here.
        part.itemsList = [.. asked.Select(a => a.Right).Concat(asked.SelectMany(a => a.Others)).Select((item, i) => item.Calls(part.ClickItem, i))];
        // The views take the nodes from asked that were numbered above; building them anew would
        // leave the visible ones without their call. The scale goes 1.3, 1.4, 1.5 and the shift
        // changes between -200 and 200, so two rows in the same place that follow each other don't
        // look alike.
        return On(Place.Hills, WithCounter(Scene(part,
            [
                WithEachQuestion(asked.Select((a, i) => View(a.Where, 1.3f + i % 3 * .1f, i % 2 * 400 - 200, 60, [a.Fox, .. a.Others, a.Right]))).Fill(),
                part.wrongSign,
            ]), part, TakesOff())).Ends("fox", "Three, two, one! Oh no! My suitcase!");
    }

    /// <summary>
    /// Plane, windows and pilot are one group, so they turn and move together, while the suitcase
    /// and Duck are outside it and stay on the ground. The plane is 1850 wide here and 1150 in V6,
    /// and the cockpit goes with it: -350 * 1850 / 1150 = -563, close to the -562 used here.
    /// AtAWindow puts most feet 1.2 sizes below the middle of a window, at -192 for 160, where the
    /// round mask ends at -80, so only the upper part of a guest is seen.
    /// </summary>
    static Node TakesOff() => View(Place.Hills, Mood.Evening, 1.2f, 0, 100,
        new Confetti(),
        Runway(Mood.Evening),
        Group("flight", -30, -90, 0, 0,
            Pic("open plane", 0, 0, 1850).Floating(),
            AsOne(new[] { "pip", "rabbit", "fox", "panda", "bear" }.Select((who, i) => AtAWindow(who, -290 + i * 172, 40, 160))),
            InTheCockpit(-562, 36, Pose.Wave).Sized(1.65f)).Turns(7, .2f, 1.5f).Moves(-130, 60, .2f, 2.5f),
        Pic(Suitcase, 720, -250, 420),
        Friend("🦆", 720, Pose.Wave, .6f, -65));
}
