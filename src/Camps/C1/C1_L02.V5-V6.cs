/*
 * Builds the fifth and sixth parts. V5 is a row of groups for counting, one for each spoken line:
 * five apples, five stars, a seesaw, then girls and boys in cups and in a boat. V6 hangs fifteen
 * numbered balloons over a basket, whose picture PaintTheBasket makes at module load. ComesNearer
 * lifts the ground in V6 as the sections go on. The arrays girls and boys decide who appears, and
 * their order also decides what each one gets from joys.
 */
namespace Kestova.Camps;

// Apples fall, stars fly, and girls and boys are counted at the fair. Then balloons carry two friends over the sea.
public sealed partial class C1_L02
{
    const string WickerFront = "wicker front";

    /// <summary>
    /// Runs when the module loads, so no one has to call it before V6 asks for the picture by this
    /// name.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBasket() => Sprite.Paint(WickerFront, 512, canvas =>
    {
        // Here y grows downwards. The basket is 432 wide at y 150 and narrows to 348 at y 400, and
        // the lines below have to narrow with it.
        Drawn.Fill(canvas, "M 40 150 H 472 L 430 400 Q 426 420 400 420 H 112 Q 86 420 82 400 Z", "#E9B878", "#B9793F");
        // The bands move in by whole numbers: at y 200 by 8, from 60 to 452, and at y 392 by 40,
        // from 92 to 420. So they stay within the slanting sides.
        for (var y = 200; y < 400; y += 48) Drawn.Line(canvas, $"M {52 + (y - 150) / 6} {y} H {460 - (y - 150) / 6}", "#8F582C", 9);
        // The staves lean towards the middle: the one at x 100 ends at 125, and the one at 256 is
        // upright. Rounding with :0 keeps decimal separators out of the path.
        for (var x = 100; x < 440; x += 52) Drawn.Line(canvas, $"M {x} 170 L {256 + (x - 256) * .84f:0} 408", "#F6D39A", 9);
        // Painted last, so that the rim covers the upper edge of the basket.
        Drawn.Line(canvas, "M 36 150 H 476", "#FFE0AE", 34);
    });

    public Node V5()
    {
        var part = new C1_L02_V5();
        Tell(part,
            "One apple.", "Two apples.", "Three apples.", "Four apples.", "Five apples.",
            "One star.", "Two stars.", "Three stars.", "Four stars.", "Five stars.",
            "One girl and two boys!", "How many girls are there?", "How many boys are there?", "How many girls and boys?");
        // After the backdrop come fourteen groups in the order of the fourteen lines: five, five
        // and four. The boys' group has no ground of its own; the disc that comes with the girls
        // has shadows for both rows. The last group counts five girls and one boy.
        var scene = Scene(part,
        [
            new Backdrop(Place.Park, Mood.Evening),
            // The first of each five brings the place for all.
            .. Enumerable.Range(0, 5).Select(Falling),
            .. Enumerable.Range(0, 5).Select(Flying),
            OnTheSeesaw(),
            Group("girls", 0, 0, 0, 0, [.. SideBySide(3, 470).Select((x, i) => InACup(girls[i], x, 65, .74f, "#FF9FC4")), AnswersInPictures.Behind(Merry())]),
            Group("boys", 0, 0, 0, 0, SideBySide(4, 440).Select((x, i) => InACup(boys[i], x, -300, .86f, "#7CC4FF"))),
            Group("all", 0, 0, 0, 0,
            [
                .. Enumerable.Range(0, 6).Select(i => Counted(i < 5 ? girls[i] : boys[0], -790 + i * 262, -230, .86f, overhead: true)),
                Boat(),
                Later("end", Capsized()),
                AnswersInPictures.Behind(Landscape(Place.Sea)),
            ]),
        ]);
        // This reaches only the children that exist by now; a group added to the scene later would
        // have to be hidden separately.
        foreach (var child in scene.Children) child.Hide();
        return scene;
    }

    // An apple falls from the tree, and Fox jumps aside. He doesn't see the fifth.
    static Node Falling(int i)
    {
        // Apples come down 310 apart, from -730 to 510. Four stop at Ground + 70, the fifth 490
        // higher, where Fox stands.
        var (x, lands) = (-730 + i * 310, Ground + (i < 4 ? 70 : 560));
        // Times are start and length: the apple falls from .1 to .55, bounces up 65 until .7 and
        // is down again at .85. Fox moves 320 aside, so he ends within 10 of the place where the
        // next picture has him start, -410 against -420.
        return Group("counted", 0, 0, World.Width, World.Height,
            i == 0 ? Orchard() : null,
            MouseWith(i + 1, 815, 195, .7f, Pose.Stand).OnlyLast(),
            i == 4 ? Friend("fox", x, Pose.Stand, .85f, Ground - 40).Feels(Feeling.Surprised, .45f).Does(Pose.Shrug, .45f) : null,
            Pic("🍎", x, 400, 290)
                .Moves(x, lands, .1f, .45f).Sounds("fx:bounce", .5f)
                .Moves(x, lands + 65, .55f, .15f).Moves(x, lands, .7f, .15f),
            i < 4 ? Friend("fox", x, Pose.Jump, .85f, Ground - 40).Feels(Feeling.Surprised).Moves(x + 320, Ground - 40, .1f, .5f).Does(Pose.Stand, .7f).OnlyLast() : null);
    }

    // One stands below a large apple tree.
    static Node Orchard() => AsOne(
    [
        Landscape(Place.Farm),
        Box(0, 0, 1960, 1120, 0, "#FFD27A40", "#FF9A4A28"),
        .. SideBySide(7, 330).Select((x, i) => Pic("scenery/crown", x, 480 + i % 2 * 40, 560)),
        Stroke("M 330 -230 Q 660 -180 1000 -220", 50, "#A8704A", "#6E4434"),
    ]);

    // A star flies from Pip's hand to the top of a tree.
    static Node Flying(int i)
    {
        // SnowyHill places its trees by the same steps, 290 lower. With trees 560 high, a star at
        // 130 sits just above a tree whose middle is at -160. Change both together.
        var (x, y) = (-265 + i * 240, 130 + i % 2 * 70);
        // The star shrinks to nothing at once, then flies, grows and turns from .05 to .45, and
        // the sound comes as it arrives.
        return Group("counted", 0, 0, World.Width, World.Height,
            i == 0 ? SnowyHill() : null,
            MouseWith(i + 1, -425, -190, .6f, Pose.PointUp).OnlyLast(),
            Pic(AwakeStar, -720, -60, 300).Grows(.3f, 0, .01f).Moves(x, y, .05f, .4f).Grows(.8f, .05f, .4f).Turns(360, .05f, .4f).Sounds("fx:star", .45f),
            Friend("pip", -690, Pose.Throw, 1.25f, -190).Feels(Feeling.Happy).Does(Pose.PointUp, .9f).OnlyLast());
    }

    static Node SnowyHill() => AsOne(
    [
        Landscape(new(Place.Snow, Mood.Night), 1.3f, 0, 60),
        Oval(-690, -500, 1500, 620, "#F4F8FF", "#9DB6EA"),
        .. Enumerable.Range(0, 5).Select(i => Pic("scenery/fir snow", -265 + i * 240, -160 + i % 2 * 70, 560)),
    ]);

    // She is heavier than both of them.
    static Node OnTheSeesaw() => Group("three friends", 0, 0, 0, 0,
        Friend("mei", -560, Pose.Sit, 1.25f, -420).Feels(Feeling.Laughs).Looks(8, 5),
        Friend("jun", 300, Pose.Sit, .95f, -205).Feels(Feeling.Surprised).Looks(-8, -4),
        Friend("👦🏽", 620, Pose.Sit, .95f, -145).Feels(Feeling.Laughs).Looks(-8, -4),
        AnswersInPictures.Behind(Cut("M -90 330 L 0 0 L 90 330 Z", 24, "#6FC3F2", "#3A86C8").At(0, -190), Box(0, -190, 1500, 56, 28, "#FFC94A", "#E8912E").Turned(11)));

    // A large disc with cups, which turns: stripes from its middle, and a shadow under each cup.
    static Node Merry()
    {
        // Gives a point on the edge of the cream disc, whose half axes are 1070 and 440. Twelve
        // steps make a full turn: Rim(0) is (1070, -320) and Rim(3) is (0, 120). A stripe runs
        // from i to i + .5, so stripes and gaps are equally wide.
        static Vector2 Rim(float turn) => new(MathF.Cos(turn * MathF.Tau / 12) * 1070, -320 + MathF.Sin(turn * MathF.Tau / 12) * 440);
        // Paths count y downwards and the scene upwards, hence the minus signs and the start at 0
        // 320 for the middle at -320. The yellow oval follows the stripes and covers the point
        // where they meet. The shadows repeat the spacing of the cups in V5, 470 and 440, and must
        // change with it.
        return AsOne(
        [
            Oval(0, -350, 2300, 980, "#D9607E", "#A63F62"), Oval(0, -320, 2220, 930, "#FF9FB0", "#E87894"), Oval(0, -320, 2140, 880, "#FFF3D6", "#FFE0B8"),
            .. Enumerable.Range(0, 12).Select(i => (From: Rim(i), To: Rim(i + .5f)))
                .Select(stripe => Cut($"M 0 320 L {Point(stripe.From.X, -stripe.From.Y)} L {Point(stripe.To.X, -stripe.To.Y)} Z", 0, "#FFC2CF", "#FFA8BC")),
            Oval(0, -320, 560, 210, "#FFD23F", "#F2A52A"),
            .. SideBySide(3, 470).Select(x => Oval(x + 12, 48, 330, 70, "#7A405A48")), .. SideBySide(4, 440).Select(x => Oval(x + 14, -340, 380, 84, "#7A405A48")),
            Pic("scenery/fairy lights", -560, 420, 900), Pic("scenery/fairy lights", 560, 420, 900),
        ]);
    }

    /// <summary>A girl or a boy, with a light behind for the counting.</summary>
    static Node Counted(string who, float x, float y, float size, bool overhead = false, params IEnumerable<IPiece?> with) => Group(who, x, y, 0, 0,
    [
        new Springy(),
        Later("light", AsOne(
            overhead ? null : Oval(0, 290 * size, 420 * size, 420 * size, "#FFF6A8", "#FFD23F"),
            Pic(joys[Math.Max(0, Array.IndexOf([.. girls, .. boys], who))], overhead ? 0 : 185 * size, (overhead ? 600 : 430) * size, 330 * size).Wobbles(12, .1f))),
        Friend(who, 0, size: size * .95f, y: 0),
        .. with,
    ]);

    // Whoever is counted gets something.
    static readonly Sprite[] joys = ["🎈", "🦋", "🍭", "🪁", "🍦", "🎺", "🐦", "🍩", "⚽"];

    /// <summary>
    /// The cup is handed over as with, which comes after the friend, so it hides the lower part of
    /// whoever sits inside. Its paths are drawn for size 1 and scaled: at .74 the brim is about 126
    /// above y.
    /// </summary>
    static Node InACup(string who, float x, float y, float size, Color color) => Counted(who, x, y, size, with:
    [
        Stroke("M 125 40 q 80 0 66 60 q -12 46 -84 40", 22, color, color.Darker(.15f)).At(0, 170 * size).Sized(size),
        Cut("M -150 0 H 150 Q 150 190 60 200 H -60 Q -150 190 -150 0 Z", 14, color.Lighter(.25f), color.Darker(.08f)).At(0, 170 * size).Sized(size),
        Oval(0, -36 * size, 330 * size, 46 * size, Color.White, color.Lighter(.3f)),
    ]);

    // A duck pulls it.
    static Node Boat() => AsOne(
        Cord("#C98E5C", 10, new(590, -150), new(730, -190)),
        Stretched("scenery/rowing boat front", -140, -190, 1640, 400),
        Friend("🦆", 780, Pose.Stand, .85f, -320).Mirrored(),
        Pic("scenery/swell", 0, -360, 2300));

    // They were too glad. Only the duck is dry.
    static Node Capsized() => AsOne(
    [
        Landscape(new(Place.Sea, Mood.Evening), 1.2f, 0, 40),
        Friend("🦆", 0, Pose.Cheer, .8f, 170).Floating(),
        Stretched("scenery/rowing boat front", 0, 90, 1100, 330).Turned(180),
        .. Enumerable.Range(0, 6).Select(i => Friend(i < 5 ? girls[i] : boys[0], -790 + i * 316, i % 2 == 0 ? Pose.Cheer : Pose.Laugh, 1.05f, -310 + i % 2 * 30, wears: C1_L02_V5.Hats[i]).InAHole(170).Bobs(0, 30, i * .2f, .8f)),
        Pic("scenery/swell", 0, -390, 2300),
    ]);

    /// <summary>
    /// Counted looks up a person's place in girls followed by boys and takes the joy with that
    /// number: "mei" is 0 and gets 🎈, "jun" is 5 and gets 🎺. A name in neither array gets the first
    /// joy. Adding somebody shifts the joys of all who come after and needs one more of them.
    /// </summary>
    static readonly string[] girls = ["mei", "👧🏽", "👧🏿", Girl, "👧🏼"], boys = ["jun", "👦🏽", "👦🏿", Boy];

    public Node V6()
    {
        var part = new C1_L02_V6();
        Tell(part,
        [
            "Pop the balloon with the number one.",
            .. numbers[1..].Select(n => $"Pop all the balloons with the number {n.ToLowerInvariant()}."),
        ]);
        // All strings meet here, between Fox and Pip.
        Vector2 hands = new(0, -150);
        // They leave room for those whom they carry.
        Vector2[] places =
        [
            .. SideBySide(5, 232).Select(x => new Vector2(x, 400)),
            .. SideBySide(6, 232).Select(x => new Vector2(x, 195)),
            new(-580, -10), new(-340, -10), new(340, -10), new(580, -10),
        ];
        // Each number stands here as often as it says: one 1, two 2s, up to five 5s, fifteen in
        // all, as many as there are places.
        int[] written = [2, 2, 1, 4, 4, 4, 4, 3, 3, 3, 5, 5, 5, 5, 5];
        // Steps of 4 through 15 places use each place once, because 4 and 15 share no divisor: 0,
        // 4, 8, 12, 1 and so on. With another count of balloons the step has to be checked again.
        part._parent = Group("balloons", 0, 0, 0, 0, written.Select((number, i) =>
        {
            // The numbers are mixed.
            var at = places[i * 4 % 15];
            var balloon = Balloons.Balloon(Balloons.Colours[i % 6], at.X, at.Y, part.ClickBalloon, i, $"{number}", 172);
            // The balloon's own string goes, because a cord to the hands is drawn for each balloon
            // below.
            balloon["full"]["string"].Destroy();
            return balloon;
        }));
        part.insides = things;
        // The cords are made from the finished balloons, so part._parent must be filled first.
        // They come before the balloons and lie behind them, while the basket comes after Fox and
        // Pip and covers their legs.
        return On(Place.Sea, Scene(part,
        [
            Box(0, 0, 1960, 1120, 0, "#2F93EE", "#C9F1FF"),
            Group("below", 0, 0, 0, 0,
                new ComesNearer(),
                Landscape(Place.Beach, 1.2f, 0, -1010),
                AsOne(SideBySide(5, 450).Select((x, i) => Pic("scenery/cloud", x, -400 + i % 2 * 70, 760)))),
            Friend("🐦", -800, Pose.Fly, .6f, 60).Feels(Feeling.Surprised),
            .. part._parent.Children.Select(balloon => Cord("#FFFFFFC0", 4, balloon.Position - new Vector2(0, 100), hands).With(new GoesWith { Balloon = balloon["full"] })),
            part._parent,
            Friend("fox", -120, Pose.PointUp, .8f, -430),
            Friend("pip", 125, Pose.PointUp, .85f, -430),
            Pic(WickerFront, 0, -390, 620),
            part.pin = Pin(),
        ]));
    }
}

/// <summary>With each section the balloons sink, and the ground comes nearer.</summary>
public sealed class ComesNearer : Component
{
    /// <summary>
    /// The goal is 250 for each section, at most 1000, which brings the beach from -1010 to -10.
    /// Each frame adds no more than 240 times the tick, so the ground glides up; a lower goal is
    /// taken at once. The node must be somewhere below an IntroPart.
    /// </summary>
    protected override void OnFrame() => Node.Position = new(0, Math.Min(Math.Min(4, Node.Above<IntroPart>()!.sectionNo) * 250, Node.Position.Y + 240 * (float)World.Tick));
}
