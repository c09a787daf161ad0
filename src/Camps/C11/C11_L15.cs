/*
 * Builds a lesson about bees: Paint draws its sprites when the module loads, and V1 to V9 each
 * build one scene as a tree of nodes. Small helpers such as Sister, BeeBear, Cells and Inside make
 * the figures and rooms that the scenes have in common, so a change to one of them shows in
 * several scenes. V3 to V7 each create a part of their own that steers the scene, and those parts
 * count on the order and number of the pages built here. Nodes are placed with y growing upwards,
 * while the path strings have y growing downwards, which is why Blossom negates its heights.
 */
namespace Kestova.Camps;

/// <summary>Bear wants free honey and has to work for it: one drop from each flower. In the end he pays, and buzzes in his sleep.</summary>
public sealed class C11_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The secret of the bees", "🐝");

    /// <summary>
    /// The nine entries follow V1 to V9: the third is Farm, the place V3 passes to On, and the
    /// fourth is River, where V4 asks its questions. The scenes name their places again themselves,
    /// so a change here has to be made there too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Hills,
        Place.Farm,
        Place.River,
        Place.Mountains,
        Place.Garden,
        Place.Meadow,
        Place.Forest,
        Place.Park,
    ];

    /// <summary>
    /// Runs in step with Places, one name for each of V1 to V9. The fourth is the owl, who also
    /// tells and asks in V4, and the sixth is Grandma, who tells V6. A scene put in between needs
    /// an entry in both arrays at the same position.
    /// </summary>
    public override string[] Hosts => ["bear", "bear", "grandpa", "owl", "mouse", "grandma", "mouse", "bear", "bear"];

    /// <summary>
    /// Paint draws nothing under this name. It takes the picture that the name stands for and cuts
    /// Skep out of it, so the outline there depends on the shape of this sprite.
    /// </summary>
    const string Beehive = "beehive";

    /// <summary>
    /// The word comes first, then its picture: a sprite name that Paint fills, or an emoji. The
    /// same eight texts stand in the same order in V2's table and return as answers in later
    /// scenes, where they are written out again. A word changed here must be changed there by hand.
    /// </summary>
    public override Word[] Words =>
    [
        new("beehive", Beehive),
        new("queen bee", Queen),
        new("nectar", Nectar),
        new("pollen", Pollen),
        new("wax", Wax),
        new("beekeeper", "🧑‍🌾"),
        new("buzz", Song),
        new("sting", Sting),
    ];

    /// <summary>
    /// An entry is either a pair of text and emoji or a bare text, and both turn into a Phrase. The
    /// sentences come back word for word in the scenes: the first opens V4, the second begins a
    /// question in V9, and the third is the last line told in V6.
    /// </summary>
    public override Phrase[] Phrases => [("How do bees make honey?", "🍯"), "They fly from flower to flower.", ("If there are no bees, there won't be any apples.", "🍎")];

    public override Phrase[] Tale => ["Bear wants free honey and works with the bees for a day.", "In the evening he pays for it, and says thank you."];

    /// <summary>
    /// Apart from Bee, an emoji, and Room, a path, these are keys under which Paint stores a
    /// drawing, so no two may be alike. Room is a hexagon standing on its point, with corners 100
    /// from the middle: 174 wide and 200 high. Cells sets rooms 178 apart and rows 154 apart, which
    /// is 178 times .866, and so the rows fit into one another.
    /// </summary>
    const string
        Bee = "🐝",
        Wing = "wing of a bee",
        NetHat = "hat-with-a-net",
        Sting = "sting",
        SoreNose = "sore nose",
        Stripes = "stripes of a bee",
        Hive = "inside of a beehive", Skep = "beehive without bees", Queen = "bee with a crown",
        Nectar = "drop in a flower", Song = "bee with a song", Helmet = "helmet without a strap",
        Wax = "comb without honey", DustyNose = "nose full of pollen", Pollen = "bee with full bags", Swatter = "fly swatter",
        Daisy = "white daisy", Framed = "comb in a frame",
        Room = "M 0 -100 L 87 -50 L 87 50 L 0 100 L -87 50 L -87 -50 Z";

    // A young bee is still pale, builders are brown from the sun, and one queen is violet.
    static readonly string Young = Dyed(Bee, "#FFF0B0"), Builder = Dyed(Bee, "#F0903A"), Violet = Dyed(Bee, "#C77BE6");

    /// <summary>
    /// The runtime calls this once when the module loads, before other code in it runs, so no scene
    /// can ask for a sprite that hasn't been named yet. The attribute demands a static method
    /// without parameters or result that the whole module can reach. A new sprite needs a constant
    /// above and a call in here.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each half is a dark pill with a paler one on top that is 50 smaller both ways, which
        // leaves a rim of 25. The vein has the same middle and the same turn as its pill, so the
        // three must be moved together. It's drawn for the right side, and BeeBear mirrors it for
        // the left.
        Sprite.Paint(Wing, () =>
        [
            Pill("upper", 20, 90, 520, 270, "#8CCBF2").Turned(28),
            Pill("upper", 20, 90, 470, 220, "#D6F0FF").Turned(28),
            Pill("lower", -40, -130, 390, 210, "#8CCBF2").Turned(-12),
            Pill("lower", -40, -130, 340, 160, "#E6F7FF").Turned(-12),
            Flat("vein", 20, 90, 380, 10, "#8CCBF2", 5).Turned(28),
            Flat("vein", -40, -130, 270, 10, "#8CCBF2", 5).Turned(-12),
        ]);
        // A wide net hangs from its brim down to the shoulders.
        Sprite.Paint(NetHat, 512, canvas =>
        {
            // The outline serves twice, as the area to fill and as the edge at which the strands
            // are cut off. The hem drawn further down repeats its lower curve, from 64 452 to 448
            // 452, so a new shape means changing both.
            const string net = "M 56 122 Q 20 300 64 452 Q 256 508 448 452 Q 492 300 456 122 Z";
            // The last two digits of a colour are its opacity. Here 14 and 30 are hexadecimal,
            // about 8 and 19 percent, so the face behind the net stays visible.
            Drawn.Fill(canvas, net, "#FFFFFF14", "#FFFFFF30");
            Drawn.Within(canvas, net, () =>
            {
                // Each step draws two strands from one point, leaning 420 to either side over a
                // fall of 420, so they cross at right angles. They start 34 apart, from -476 to
                // 986. That is far beyond the 512 of the canvas, because a slanting strand that
                // ends in a lower corner has to start well outside it.
                for (var i = -14; i < 30; i++) Drawn.Line(canvas, $"M {i * 34} 100 L {i * 34 + 420} 520 M {i * 34} 100 L {i * 34 - 420} 520", "#3A455E58", 2.5f);
            });
            // The hem comes after the clipped part and outside it. Within the net's outline, half
            // of its width of 16 would be cut away.
            Drawn.Line(canvas, "M 64 452 Q 256 508 448 452", "#F5B83D", 16);
            // Brim, crown and band are laid over each other in this order. The band has to be
            // last: in the middle it reaches from about 101 to 126 and so hides the crown's lower
            // edge, which lies at 120 there.
            Drawn.Fill(canvas, "M 12 122 Q 12 76 256 76 Q 500 76 500 122 Q 500 160 256 160 Q 12 160 12 122 Z", "#F8D27C", "#D99A3E");
            Drawn.Fill(canvas, "M 138 104 Q 142 4 256 4 Q 370 4 374 104 Q 256 136 138 104 Z", "#FFE09A", "#E9B04F");
            Drawn.Fill(canvas, "M 136 84 Q 256 118 376 84 L 376 110 Q 256 142 136 110 Z", "#7A4A2A", "#5A3420");
        });
        // It's twice as large as before.
        Sprite.Paint(SoreNose, () => [Oval(0, 0, 560, 500, "#FF6B5C", "#D42F35"), Oval(-130, 130, 150, 90, "#FFFFFFB0").Turned(28), Group("plaster", 30, -40, 0, 0, Box(0, 0, 470, 120, 58, "#FFE3BF", "#EBBE8C"), Box(0, 0, 130, 120, 12, "#FFF6E8", "#F3DDBF")).Turned(-20)]);
        // The widths go 150, 190, 230 and begin again, so the 22 spots melt into one cloud with an
        // uneven edge. V9 puts it on Bear's face.
        Sprite.Paint(DustyNose, () => [.. Spread.About(0, 0, 420, 400, 22).Select((at, i) => Oval(at.X, at.Y, 150 + i % 3 * 40, 150 + i % 3 * 40, "#FFE36B", "#F7BE2B"))]);
        // Eleven petals stand around the heart at 0, 90. The first is straight above it at 0, 220,
        // and the others follow clockwise, each turned by its own angle so that its long side
        // points outwards. Their inner ends lie 35 from the middle, under the heart with its
        // radius of 75, which therefore comes last.
        Sprite.Paint(Daisy, () =>
        [
            Stroke("M 0 290 Q -20 120 0 -60", 34, "#7CCB55", "#3F9440"), Leaf(0, -280, .75f), Leaf(0, -280, .75f, -1),
            .. Enumerable.Range(0, 11).Select(i => i * MathF.Tau / 11).Select(at => Oval(130 * MathF.Sin(at), 90 + 130 * MathF.Cos(at), 96, 190, "#FFFFFF", "#F1F4F8").Turned(-at * 180 / MathF.PI)),
            Oval(0, 90, 150, 150, "#FFD23F", "#F29A1F"),
        ]);
        // The four by three rooms at .66 measure about 528 by 338, counting the half room by which
        // the rows are shifted. That fills the pale wax and leaves the wood of the frame, 590 by
        // 430, showing around it. Another size or number of rooms has to be worked out against the
        // frame again.
        Sprite.Paint(Framed, () => [Box(0, 0, 590, 430, 24, "#C98B55", "#8F5B34"), Box(0, 225, 600, 54, 16, "#DDA468", "#A9704A"), Box(0, -10, 520, 350, 10, "#FFE9A8"), Cells(4, 3, -4, -10, .66f, _ => null)]);
        // Cells numbers its rooms from the top left, row by row, and asks the function for what
        // lies in each. With null a room stays empty and its dark inside shows. Three by three at
        // .9 come to about 560 by 461.
        Sprite.Paint(Wax, () => [Cells(3, 3, 0, 0, .9f, _ => null)]);
        // The bee looks to the left, so the crown sits left of the middle. She has the same violet
        // as in HerMajesty, so the word's picture and the queen in the scenes are alike.
        Sprite.Paint(Queen, () => [Pic(Violet, 0, -60, 470), Pic("👑", -90, 190, 190)]);
        // Bags measures its places as shares of the bee's size from the bee's middle, so it needs
        // the same size and the same point as the picture: 500 at 10, 60. The left bag then hangs
        // 50 right of the middle and 180 below it. The bees with bags in V2, V5 and V9 keep to the
        // same rule.
        Sprite.Paint(Pollen, () => [Pic("🌸", 0, -130, 560), Pic(Bee, 10, 60, 500), Bags(500).At(10, 60)]);
        // The nine holes come from one number: the remainder by 3 gives the column, at -76, 0 or
        // 76, and the quotient gives the row, at 54, 130 or 206. Their middle is 0, 130, just as
        // that of the red head.
        Sprite.Paint(Swatter, () =>
        [
            Box(0, -150, 44, 300, 20, "#3D8BFF", "#2F6FD0"), Box(0, 130, 300, 320, 60, "#FF6B5C", "#D42F35"),
            .. Enumerable.Range(0, 9).Select(i => Oval(i % 3 * 76 - 76, 54 + i / 3 * 76, 46, 46, "#8E1F2A")),
        ]);
        Sprite.Paint(Nectar, () => [Pic("🌸", 0, 0, 580), Drop(0, 0, 2)]);
        Sprite.Paint(Song, () => [Pic(Bee, -40, -50, 480), Pic("🎶", 190, 190, 200)]);
        // The path cuts the shell out of the bike-helmet picture and leaves the rest behind. Its
        // numbers are places on that picture at 512 wide, so they fit no other drawing.
        Sprite.Paint(Helmet, 512, canvas => Drawn.Part(canvas, "bike-helmet", "M 34 282 C 34 150 142 56 281 56 C 400 56 480 150 480 260 C 480 306 440 320 400 308 Q 330 290 254 300 T 92 326 Q 34 330 34 282 Z"));
        // Its left half is free of bees, and so is the mirror's.
        Sprite.Paint(Skep, 512, canvas =>
        {
            // Writes a rectangle with round corners as a path, clockwise from the upper left. The
            // straight sides are what is left after two corners, so width and height must be at
            // least twice the rounding. In the first roll, 48 by 48 with 24, nothing is left and
            // it becomes a circle. The space at the end lets the rolls be strung together.
            static string Roll(int x, int y, int width, int height, int round) =>
                $"M {x + round} {y} h {width - 2 * round} a {round} {round} 0 0 1 {round} {round} v {height - 2 * round} a {round} {round} 0 0 1 {-round} {round} h {2 * round - width} a {round} {round} 0 0 1 {-round} {-round} v {2 * round - height} a {round} {round} 0 0 1 {round} {-round} Z ";
            // Eight rolls from top to bottom make one outline, and each reaches at least to the
            // top of the next, so there is no gap between them. Each has its middle at x 244, for
            // example 174 + 70 and 68 + 176. The mirroring below depends on that.
            var outline = Roll(220, 56, 48, 48, 24) + Roll(174, 84, 140, 72, 35) + Roll(130, 134, 228, 72, 35) + Roll(98, 188, 292, 72, 35) + Roll(76, 244, 336, 72, 35) + Roll(68, 302, 352, 72, 35) + Roll(76, 358, 336, 74, 35) + Roll(72, 432, 344, 36, 16);
            // The left half is drawn twice, first as it is and then mirrored as the right half.
            foreach (var side in new[] { 1, -1 })
            {
                // Save and Restore keep the mirroring to this one half. Without them it would go
                // on to whatever is drawn on the canvas next.
                canvas.Save();
                // With -1 this mirrors about x 244, so x becomes 488 - x and the left edge at 68
                // lands at 420, the right edge of the widest roll. With 1 nothing changes.
                canvas.Scale(side, 1, 244, 0);
                // The half goes to 245, one unit past the middle. The two halves then share the
                // strip from 243 to 245, and no seam shows between them.
                Drawn.Within(canvas, "M 0 0 H 245 V 512 H 0 Z", () => Drawn.Part(canvas, Beehive, outline));
                canvas.Restore();
            }
        });
        // Through a magnifying glass.
        Sprite.Paint(Sting, () =>
        [
            Box(190, -210, 90, 260, 40, "#A9704A", "#7F5033").Turned(40),
            Oval(-30, 40, 500, 500, "#DFF3FF", "#BFE3FA").Edged(34, "#F5B83D"),
            Group("close", -30, 40, 430, 430, new Mask { Radius = 215 },
                Cut("M -20 -34 L 170 0 L -20 34 Z", 10, "#6A4A8C", "#3B2A4A"),
                Oval(-190, 0, 420, 330, "#FFC93C", "#F09A2E"),
                Box(-150, 0, 60, 330, 30, "#3B2A4A"),
                Box(-40, 0, 44, 210, 22, "#3B2A4A")),
        ]);
        // They go round the tummy.
        Sprite.Paint(Stripes, 512, canvas => Drawn.Within(canvas, "M 128 40 Q 256 20 384 40 Q 462 190 472 380 Q 470 452 440 468 Q 256 500 72 468 Q 42 452 40 380 Q 50 190 128 40 Z", () =>
        {
            // Each stripe sags: its ends are 26 above y and its middle is 12 below, which makes
            // the tummy look round. It starts at -20 and stops at 532, outside the canvas, so its
            // ends can't be seen. The stripes are 150 apart and 72 thick, so the gaps are about as
            // wide as the stripes.
            foreach (var y in new[] { 96, 246, 396 }) Drawn.Line(canvas, $"M -20 {y - 26} Q 256 {y + 50} 532 {y - 26}", "#3B2A4A", 72);
        }));
        // Sixteen pictures of comb lie in four columns and four rows. They are 175 wide but only
        // 160 and 118 apart, so they overlap, and the flat wall beneath fills whatever they leave
        // open. Inside shows this sprite 2140 wide as the back of its rooms.
        Sprite.Paint(Hive, 1024, () => Group("", 0, 0, 600, 600,
        [
            Flat("wall", 0, 0, 600, 600, "#F5A623", 0),
            .. Enumerable.Range(0, 16).Select(i => Pic("honeycomb", i % 4 * 160 - 240, i / 4 * 118 - 178, 175)),
        ]));
    }

    // Bear, as a bee that has to walk.
    static Node BeeBear(float x, Pose pose = Pose.Stand, float size = 1.6f, float y = -470, Sprite? holds = null, Feeling feeling = Feeling.None)
    {
        // Finds the wings' place from the ground height y: a standing Bear of 1.6 at -470 has them
        // at -470 + 576 = 106, and 304 to each side. When he sits on the ground they are 110 times
        // size lower. The other poses count as standing, so a new low pose needs a case here.
        var (side, up) = (190 * size, y + (pose == Pose.SitOnTheGround ? 250 : 360) * size);
        // The wings come first in the group, so that Bear covers the ends at his back. Feels and
        // Dressed act on the friend and not on the group around him, and for that reason a caller
        // passes the feeling in as a parameter. The group lies at 0, 0, so x and y stay places on
        // the page.
        return Group("bee bear", 0, 0, 0, 0,
            Pic(Wing, x + side, up, side).Wobbles(16, .2f).Wobbles(16, .9f),
            Pic(Wing, x - side, up, side).Mirrored(),
            Friend("bear", x, pose, size, y, holds).Feels(feeling).Dressed(shirt: "#FFC93C", front: Stripes));
    }

    // The sisters speak as Mouse does, and their queen as Grandma.
    static Node Sister(float x, float y, float size = .8f, Pose pose = Pose.Stand, Sprite? holds = null, string kind = Bee)
    {
        // Here y is the middle of her body, while Friend wants the height of her feet, which is
        // 190 times size lower. Sister(760, 330, .7f) therefore stands at 197. What she holds
        // becomes her child and is placed from her feet as well as moving along with her.
        var bee = With("mouse", Friend(kind, x, pose, size, y - 190 * size));
        // With all her feet.
        if (holds is { } thing) bee.Add(Pic(thing, 0, -245 * size, 210 * size));
        return bee;
    }

    /// <summary>
    /// The queen is the violet bee with Grandma's voice. Her x, size and pose go both to Friend and
    /// to Hatted, because the crown's place is worked out from them and not read from the bee. If
    /// they differ, the crown sits beside her head.
    /// </summary>
    static Node HerMajesty(float x, float y, float size = 1, Pose pose = Pose.Stand) => Hatted("king's crown", With("grandma", Friend(Violet, x, pose, size, y - 190 * size)), x, size, pose);

    // With her legs over the edge of the cushion.
    static Node Throned(float x, float y, float size) => AsOne(Pic("scenery/throne", x, y, size), HerMajesty(x, y + size * .03f, size / 690, Pose.Laugh));

    /// <summary>
    /// The same x, size and pose go to the bee and to her hat, for the reason that holds for the
    /// queen. The colour is what sets builders apart from other sisters, so it's passed by name,
    /// and what she holds stays empty.
    /// </summary>
    static Node Builds(float x, float y, float size, Pose pose = Pose.Stand) => Hatted("hard hat", Sister(x, y, size, pose, kind: Builder), x, size, pose);

    /// <summary>
    /// The pose is fixed, since the cap has to be told the same one as the bee. A cook in another
    /// pose would need it as a parameter for both calls.
    /// </summary>
    static Node Cooks(float x, float y, float size, Sprite holds) => Hatted("cook's cap", Sister(x, y, size, Pose.Stand, holds), x, size, Pose.Stand);

    // She has never flown before.
    static Node Little(float x, float y, float size, Pose pose = Pose.Stand) => Hatted(Helmet, Sister(x, y, size, pose, kind: Young), x, size, pose, 270);

    // Between her feelers; she looks to the middle, and laughs to us.
    static Node Hatted(Sprite hat, Node bee, float x, float size, Pose pose, float wide = 350)
    {
        // The hat is her child, so its place counts from her and follows her when she moves. It
        // goes to the right for a negative x and to the left otherwise, 0 included. Builds(-620,
        // 130, 1.3f) stands, so her hat is 86 * 1.3 = 112 to the right, about 81 up and 455 wide.
        // In other poses 42 takes the place of 86.
        bee.Add(Pic(hat, (x < 0 ? 1 : -1) * (pose == Pose.Stand ? 86 : 42) * size, 62 * size, wide * size));
        return bee;
    }

    // On the hind legs of a bee that looks to the left.
    static Node Bags(float size, float shakes = 0) => AsOne(new[] { .245f, .1f }.Select(x => Oval(x * size, -.36f * size, .13f * size, .16f * size, "#FFE36B", "#F2A91E").Wobbles(shakes, .1f + x)));

    static Node With(string voice, Node bee)
    {
        // The node must carry an Actor, as the one from Friend does. Without it this line throws.
        // The same node is returned, so calls can be nested as in HerMajesty.
        bee.Get<Actor>()!.Voice = voice;
        return bee;
    }

    // Rooms of wax, row by row.
    static Node Cells(int columns, int rows, float x, float y, float size, Func<int, IPiece?> within) =>
        AsOne(Enumerable.Range(0, columns * rows).Select(i => Group("room",
            x + (i % columns - (columns - 1) / 2f + (i / columns % 2 - .5f) / 2) * 178 * size, y + ((rows - 1) / 2f - i / columns) * 154 * size, 0, 0,
            Cut(Room, 10, "#FFF3C4", "#E9BE62").Sized(size * 1.02f), Cut(Room, 10, "#8A4B16", "#B06A20").Sized(size * .76f), within(i))));

    // Nectar is pale and clear, honey golden, and a lid is of wax.
    static Node Nectared(float size) => Cut(Room, 10, "#F1FFD6", "#B5DC7C").Sized(size * .8f);

    /// <summary>
    /// Takes the same size as the Cells it goes into. At .8 it just covers the dark inside of a
    /// room, which has .76, and leaves the wax rim around it, which has 1.02.
    /// </summary>
    static Node Honeyed(float size) => Cut(Room, 10, "#FFB52E", "#E07F12").Sized(size * .8f);

    /// <summary>
    /// At .9 a lid is larger than the filling beneath it. In V4 a lid of 3.8 comes to 3.42 and so
    /// covers the honey of a room of 4, which comes to 3.2, though it's made a little smaller than
    /// the room.
    /// </summary>
    static Node Lidded(float size) => Cut(Room, 10, "#FFF9E2", "#EBCB80").Sized(size * .9f);

    /// <summary>
    /// Gives the drop the pale green of nectar. It hands over to the longer Drop, which has the
    /// shape, so nectar and honey differ in nothing but their colours.
    /// </summary>
    static Node Drop(float x, float y, float size) => Drop(x, y, size, "#F1FFD6", "#A5D067");

    static Node Honey(float x, float y, float size) => Drop(x, y, size, "#FFC83D", "#F08A1D");

    /// <summary>
    /// The path reaches about 62 up and 63 down, so x and y mark the middle of the drop. It's
    /// scaled about that point and stays in place at each size. At 1.9 it's nearly 240 high.
    /// </summary>
    static Node Drop(float x, float y, float size, Color light, Color dark) => Group("drop", x, y, 0, 0,
        Cut("M 0 -62 Q 58 10 40 44 Q 0 82 -40 44 Q -58 10 0 -62 Z", 14, light, dark),
        Oval(-16, -22, 18, 30, "#FFFFFF")).Sized(size);

    /// <summary>
    /// Range takes a start and a count, so -1 and 3 give -1, 0 and 1: three waves, 90 apart, around
    /// the middle. Each goes up by a curve on its left half and down on its right.
    /// </summary>
    static Node Wind(float x, float y, float size = 1) => Group("wind", x, y, 0, 0,
        Enumerable.Range(-1, 3).Select(i => Stroke($"M -120 {i * 90} Q -60 {i * 90 - 40} 0 {i * 90} Q 60 {i * 90 + 40} 120 {i * 90}", 16, "#FFFFFF"))).Sized(size);

    /// <summary>
    /// Here x and y are the point where the leaf grows from its stem, not its middle. That lets two
    /// calls with the same point, one of them with side -1, make a pair on one stalk.
    /// </summary>
    static Node Leaf(float x, float y, float size, int side = 1)
    {
        // The path starts and ends at 0 0, the foot of the leaf, and its tip is 290 to the right
        // and 130 up. Scaling and mirroring therefore leave the foot where it is.
        var leaf = Group("leaf", x, y, 0, 0, Cut("M 0 0 C 50 -130 170 -170 290 -130 C 230 -20 100 20 0 0 Z", 12, "#7CCB55", "#3F9440"));
        // A single factor can't mirror, so both are set. Leaf(0, -280, .75f, -1) gets -.75 across
        // and .75 up and spreads about 217 to the left. The side is meant to be 1 or -1, because
        // another number would stretch the leaf as well.
        leaf.Scale = new(side * size, size);
        return leaf;
    }

    // It grows from the ground.
    static Node Blossom(float x, float y, float size, float foot = -400) => AsOne(
        Stroke($"M {Point(x, -foot)} Q {Point(x - size * .09f, -(y + foot) / 2)} {Point(x, -y)}", size * .055f, "#7CCB55", "#3F9440"),
        Leaf(x, foot, size / 900), Leaf(x, foot, size / 900, -1), Pic("🌸", x, y, size).Floating());

    // Of Grandma's tree, from the right edge to the left.
    static Node Twig(float y, float until = -990) => AsOne(
        Cord("#7A4E30", 46, new(1000, y + 60), new(420, y - 10), new((420 + until) / 2, y + 10)), Cord("#7A4E30", 30, new((420 + until) / 2, y + 10), new(until, y - 20)),
        AsOne(SideBySide(4, 420).Where(x => x > until).Select((x, i) => Leaf(x, y, .55f, i % 2 * 2 - 1))));

    // Flowers up to the horizon.
    static IEnumerable<Node> Field(params string[] flowers) => Enumerable.Range(0, 5).SelectMany(row =>
        Enumerable.Range(0, 20 - row * 3).Select(i => Pic(flowers[(i + row) % flowers.Length],
            (i - (19 - row * 3) / 2f) * (105 + row * 32), 20 - row * row * 26, 90 + row * 62)));

    // It flies past faces.
    static IEnumerable<Node> Dust(float x, float y, float wide = 1500) => Spread.About(0, 0, 1, 1, 110).Where(at => MathF.Abs(at.X) > .17f || at.Y < -.1f).Select((at, i) =>
        Oval(x, y, 14 + i % 3 * 8, 14 + i % 3 * 8, "#FFE36B", "#F7BE2B").Moves(x + at.X * wide, y + at.Y * wide * .6f, .2f, .9f));

    /// <summary>
    /// Tells the story in twelve pages, each a line with its speaker and the picture to it. On a
    /// page, what comes later lies on top, and this places Bear in the flowers: Field gives 20 and
    /// then 17 for its two far rows, so Take(37) puts those behind him and Skip(37) leaves the
    /// three near rows in front. If Field gets other row lengths, the 37 has to change wherever
    /// it's used.
    /// </summary>
    public Node V1() => Story(
        ([("bear happy", "Good morning! Free honey, please!")],
            Page(Place.Meadow, Pic(Skep, 480, -40, 800), Sister(760, 330, .7f).Feels(Feeling.Surprised), Friend("bear", -380, Pose.Hold, 1.5f, -440, "🪣").Feels(Feeling.Happy))),
        ([("grandma", "Free? Then work with us for one day.")],
            Inside(Mood.Evening, Banner(-20), Banner(760), Throned(370, 30, 1000), Friend("bear", -500, Pose.Mouth, 1.3f, -430).Feels(Feeling.Surprised))),
        ([("bear proud", "I'm ready, dear queen bee! Buzz!")],
            Page(Place.Mountains, BeeBear(-230, Pose.Cheer, 1.5f, -440, feeling: Feeling.Proud), HerMajesty(560, 90, 1.3f, Pose.Laugh))),
        ([("mouse", "We fly from flower to flower. You can walk.")],
            Page(Place.Park,
                Pic("🌻", 0, -60, 640),
                Blossom(400, -60, 400),
                Pic("🌷", 760, -150, 480),
                BeeBear(-560, Pose.Run, 1.2f, -410),
                Sister(0, 330, 1).Moves(400, 50, .2f, 1.1f).Moves(740, 50, 2.2f, 1))),
        ([("bear sad", "One drop of nectar! Is that all?")],
            Page(Place.Garden, Blossom(400, 120, 680), Drop(400, 110, 1.9f).Bobs(0, 20, .4f, .5f), BeeBear(-430, Pose.Shoulders, 1.5f, -440, feeling: Feeling.Sad))),
        ([("mouse", "Next flower, please!")],
            Page(Place.Hills,
            [
                .. Field("🌷", "🌻", "🌼").Take(37),
                BeeBear(300, Pose.Head, .7f, -190, feeling: Feeling.Surprised),
                .. Field("🌷", "🌻", "🌼").Skip(37),
                Sister(-430, 140, 1.7f, Pose.Wave),
            ])),
        ([("bear sneezes", "Achoo! How many flowers for one spoonful of honey?")],
            Page(Place.Farm, Mood.Evening,
            [
                BeeBear(-480, Pose.Hold, 1.5f, -440, "🥄"),
                .. Dust(-480, 60),
                Pic("🌻", 90, -180, 440), Pic("🌷", 380, -180, 440), Pic(Daisy, 670, -180, 440),
                Sister(520, 280, 1).Feels(Feeling.Surprised),
            ])),
        ([("mouse", "About thirty thousand.")],
            Page(Place.Mountains, Mood.Evening,
            [
                // A whole hill of them.
                Group("hill", 360, -470, 0, 0, Cut("M -640 80 C -380 -60 -260 -800 0 -800 C 260 -800 380 -60 640 80 Z", 20, "#8FD05A", "#4E9A44")),
                .. Enumerable.Range(0, 7).SelectMany(row => SideBySide(row + 2, 118 + row * 4).Select((x, i) =>
                    Pic(new[] { "🌼", "🌷", "🌻" }[(i * 2 + row) % 3], 360 + x, 270 - row * 98, 150 + row * 6))),
                Sister(-520, 60, 1.8f),
                Panel("sign", 360, -240, 520, 170, "#FFFDF5", Text("30,000", 130, 0, 0, 480, weight: 800)),
            ])),
        ([("bear tired", "Thirty … thousand?")],
            Page(Place.Forest, Mood.Evening,
                Near("sunflowers", -640, -170, 700),
                BeeBear(60, Pose.SitOnTheGround, 1.7f, -430, feeling: Feeling.Tired),
                Near("sunflowers", 720, -170, 700),
                Sister(-560, 280, .9f, Pose.Wave),
                Sister(640, 300, .9f).Feels(Feeling.Surprised))),
        ([("grandma", "Here's your honey, Bear.")],
            Kitchen(160,
                BeeBear(-560, Pose.Mouth, 1.35f, -420, feeling: Feeling.Surprised),
                HerMajesty(640, 190, 1.3f, Pose.Wave),
                // So much for a day's work.
                Table(150, -440, 900, 300, "#FFF6E0"),
                Pic(Lies("🥄"), 170, 100, 560),
                Honey(10, -15, 1.1f))),
        ([("bear happy", "I'll pay for every drop. Thank you, all of you!")],
            Page(Place.Market, Mood.Evening,
                BeeBear(-480, Pose.Hold, 1.5f, -440, "👛"),
                Sister(130, 100, 1, Pose.Cheer, "🪙"),
                Sister(450, 230, 1, Pose.Cheer, "🪙", Young),
                Sister(770, 80, 1, Pose.Cheer, "🪙"))),
        ([("grandma", "Keep the wings. You're one of us.")],
            Inside(Mood.Night,
                Cells(4, 1, 120, 370, 1.6f, i => Sister(0, 0, .6f, Pose.Sleep, kind: i % 2 == 0 ? Bee : Builder)),
                Pic(Wing, 160, 100, 330),
                Friend("bear", -160, Pose.SleepInBed, 1.3f, -430).AtIt().Feels(Feeling.Asleep),
                HerMajesty(690, -40, 1.1f))));

    /// <summary>
    /// Height and size are fixed, so banners in different halls match. They hang in pairs with the
    /// throne in the middle: -20 and 760 in V1 for a throne at 370, and -330 and 330 in V2 for one
    /// at 0.
    /// </summary>
    static Node Banner(float x) => Near("red banner", x, 250, 560).Meant();

    // Three homes have a word each. On the left one sees what the right one is about.
    public Node V2()
    {
        (string Word, string Asks, string Says, Node Comes, Node Then)[] hives =
        [
            ("beehive", "Send the bees home to the", "The beehive is full of sisters.",
                AsOne(Pic(Skep, -630, -110, 580), Sister(-820, 290, .7f), Sister(-440, 290, .7f)),
                // One room even has two.
                Inside(Cells(5, 3, 0, 60, 1.75f, i => i == 7
                    ? AsOne(Sister(-45, 10, .5f, Pose.Cheer).FacingRight(), Sister(50, -20, .5f, Pose.Cheer, kind: Young))
                    : (i % 4) switch { 0 => Sister(0, 0, .62f, Pose.Cheer), 1 => Builds(0, -10, .56f), 2 => Sister(0, 0, .62f, i > 7 ? Pose.Sleep : Pose.Wave, kind: Young), _ => Sister(0, 0, .62f).FacingRight() }))),
            ("queen bee", "Take some cake to the", "The queen bee never cooks.",
                HerMajesty(-630, -10, 1.6f, Pose.Wave),
                Inside(Banner(-330), Banner(330), Throned(0, 20, 1000), Cooks(-620, 120, 1.4f, "🍰"), Cooks(620, 120, 1.4f, "🥞"))),
            ("nectar", "Give me a drop of", "Nectar is flower juice.",
                AsOne(Blossom(-630, 50, 600), Drop(-630, 50, 2)),
                View(Place.Playground, Mood.Day, 1.4f, Pic("🧃", 130, -60, 800), Pic("🌸", 60, -140, 350), BeeBear(-500, Pose.Cheer, 1.4f, -420, feeling: Feeling.Yummy), Sister(690, 90, 1.3f, Pose.Cheer))),
            ("pollen", "Blow on the", "Pollen makes me sneeze.",
                AsOne(Blossom(-620, -130, 540), Pic(Bee, -610, 110, 620), Bags(620, 8).At(-610, 110)),
                View(Place.Street, Mood.Day, 1.4f,
                [
                    Friend("bear", -500, Pose.Sneeze, 1.6f, -450), .. Dust(-480, 60),
                    Pic("💨", -60, 60, 330).Moves(80, 60, .2f, .6f),
                    Friend("fox", 560, Pose.Shelter, 1.3f, -420).Feels(Feeling.Surprised),
                ])),
            ("wax", "Build a wall of", "The walls of wax are thin and strong.",
                AsOne(Pic(Wax, -630, -140, 540), Builds(-800, 230, .9f), Builds(-450, 230, .9f)),
                Site(Near("ladder", -410, 0, 700), Cells(4, 3, 0, -190, .95f, _ => null), Friend("🐘", 0, Pose.Wave, 1, 40).Meant(), Builds(-620, 130, 1.3f).Feels(Feeling.Surprised), Builds(620, 130, 1.3f).Feels(Feeling.Surprised))),
            ("beekeeper", "Give an ice cream to the", "The beekeeper can't eat his ice cream.",
                Keeper(-630, Pose.Wave, 1.08f, -420),
                View(Place.Beach, Mood.Day, 1.2f, Keeper(-300, Pose.Eat, 1.25f, -430, "empty hands").Feels(Feeling.Sad), Pic("🍦", -75, 30, 300), Sister(330, 190, 1.2f, Pose.Cheer, "🍦"), Sister(700, -60, 1, Pose.Cheer, "🍦", Young))),
            ("buzz", "Let the bees", "I can hear them buzzing in the lavender.",
                AsOne(Sister(-640, -60, 1.5f, Pose.Cheer), Says("Bzzz!", -420, 350, 380)),
                View(Place.Hills, Mood.Evening, 1.2f,
                [
                    .. Field("🪻").Take(37), Friend("bear", 0, Pose.Listen, 1, -190).Dressed(shoes: "#4E8F3A"), .. SideBySide(5, 80).Select(x => Pic("🪻", x, -150, 210)), .. Field("🪻").Skip(37),
                    .. new Vector2[] { new(-700, 150), new(-420, 330), new(440, 330), new(720, 150) }.Select((at, i) => Sister(at.X, at.Y, .85f, Pose.Cheer).Bobs(0, 60, i * .2f)),
                    Pic("🎶", 330, 80, 190).Comes(.4f),
                ])),
            ("sting", "Look closely at the", "A sting is smaller than a needle.",
                Pic(Sting, -620, 20, 580),
                // The needle stands in its cushion.
                View(Place.LivingRoom, Mood.Day, 1.3f, Friend("bear", -600, Pose.Think, 1.3f, -420).Feels(Feeling.Surprised), Pic("🪡", 0, 80, 760).Turned(45), Oval(0, -320, 480, 250, "#F78297", "#C93A58"), Oval(-110, -250, 130, 40, "#FFFFFF70").Turned(14),
                    Sister(480, 130, 1.4f), Box(786, -124, 46, 180, 24, "#A9704A", "#7F5033").Turned(40), Oval(680, 0, 260, 260, "#DFF3FF", "#BFE3FA").Edged(26, "#F5B83D"), Cut("M 640 -12 L 720 0 L 640 12 Z", 4, "#3B2A4A"))),
        ];
        // Three of them stand right before us each time.
        int[] order = [1, 4, 7, 2, 5, 0, 3, 6];
        (Place Place, Func<string, Color, IEnumerable<Node>> Home)[] where = [(Place.Cave, Room), (Place.Meadow, Boxed), (Place.Garden, Flower), (Place.Farm, Carried), (Place.Forest, Trunk), (Place.Hills, Flower), (Place.River, Carried), (Place.Cave, Room)];
        // Page n asks for hives[order[n]] and builds it as place and home where[n], so both lists
        // need eight entries. The two wrong homes are 3 and 5 further on, modulo 8, and so never
        // equal the right one or each other. On the first page they are queen bee, wax and buzz,
        // at x 320, 732 and -92. The 2n in the sum moves the right home to another spot on the
        // next page. The problems are later paired with order by position, so neither may be
        // sorted on its own.
        var scene = AskOnPages(Place.Hills, "bear", [.. order.Select((right, n) => new QuestionPage($"{hives[right].Asks} {Marked(hives[right].Word)}!", hives[right].Word,
            Among(where[n].Place, n < 5 ? Mood.Day : Mood.Evening,
                [hives[right].Comes.Bobs(0, 30, .2f, .6f), .. new[] { right, (right + 3) % 8, (right + 5) % 8 }.Select((hive, i) => Home(hives[hive].Word, 320 + ((i + n * 2 + 1) % 3 - 1) * 412, where[n].Home(hives[hive].Word, Strong[(i + n) % Strong.Length])))]),
            hives[right].Says).Then(hives[right].Then))]);
        // After the first one it isn't written there any more.
        foreach (var (question, right) in scene.Get<CardQuizPart>()!.problems.Zip(order).Skip(1)) question._questionText = $"{hives[right].Asks} …";
        return scene;

        // For Cave the hour chooses between two rooms and isn't passed on: by day a hall with two
        // banners, later the nursery. Cave comes first and last in the list above, and the first
        // five pages are by day, so both rooms are used. The banners at 115 and 525 hang between
        // the three homes.
        static Node Among(Place place, Mood hour, IEnumerable<Node> with) => place == Place.Cave ? hour == Mood.Day ? Inside(Mood.Evening, [Near("red banner", 115, 330, 340).Meant(), Near("red banner", 525, 330, 340).Meant(), .. with]) : Nursery(360, with) : View(place, hour, 1.3f, with);

        // The word is also the name of the spot, and it has to equal the page's answer for the
        // right home. The group's origin is at -290, on the ground, so the functions below build
        // upwards from y 0 without knowing where the home will stand. They come out 1.22 times as
        // large as written.
        static Node Home(string word, float x, IEnumerable<Node> built) => Spot(word, x, -130, 400, 400, Group("hive", x, -290, 0, 0, built).Sized(1.22f));

        // Words of more than eight letters, here queen bee and beekeeper with nine, get the
        // smaller 52 so that they fit into 270. The homes are built around that width.
        static Node Named(string word, float y) => Text(word, word.Length > 8 ? 52 : 62, 0, y, 270, color: Color.White, weight: 800);

        // This and the four functions after it take a word and a colour and give pieces standing
        // on y 0, which lets the table above hold any of them as a home. Here the roof comes last
        // and sticks out 25 on each side of the box. Its shades are made from the one colour, so
        // that homes on a page can be told apart.
        static IEnumerable<Node> Boxed(string word, Color color) =>
        [
            Box(-100, 12, 34, 50, 8, "#A9704A", "#7F5033"),
            Box(100, 12, 34, 50, 8, "#A9704A", "#7F5033"),
            Box(0, 128, 280, 200, 20, color.Lighter(.16f), color.Darker(.08f)),
            Box(0, 58, 120, 26, 13, "#4A2F22"),
            Named(word, 140),
            Box(0, 238, 330, 46, 18, color.Darker(.22f), color.Darker(.4f)),
        ];

        // The cords come first, so that their upper ends vanish behind the bee and their lower
        // ends, at 170, behind the board, whose top is at 185. If the board is moved, the cords
        // and the name have to go with it.
        static IEnumerable<Node> Carried(string word, Color color) =>
        [
            Cord("#8A5A3C", 7, new(-80, 170), new(-40, 290)), Cord("#8A5A3C", 7, new(80, 170), new(40, 290)),
            Sister(0, 360, .62f, Pose.Cheer), Box(0, 120, 310, 130, 30, color.Lighter(.1f), color.Darker(.1f)), Named(word, 120),
        ];

        // Within V2 this name hides the constant Room, so the path for the small cells can't be
        // reached under it here. Cells lies outside and still uses the constant.
        static IEnumerable<Node> Room(string word, Color color)
        {
            // This hexagon lies on a flat side and is 340 by 270, wide enough for a word of 270.
            // The one in the constant stands on its point and would be too narrow.
            const string room = "M -170 0 L -90 -135 L 90 -135 L 170 0 L 90 135 L -90 135 Z";
            // The same path is drawn twice, as the golden rim and at .86 in the home's colour. Its
            // middle is at 135, half its height, so the lower side rests on the ground.
            return [Group("room", 0, 135, 0, 0, Cut(room, 12, "#FFD768", "#E8951F"), Cut(room, 12, color.Lighter(.1f), color.Darker(.12f)).Sized(.86f)), Named(word, 135)];
        }

        // Twelve petals stand on an oval, 118 across and 82 up from the middle at 155. They
        // needn't be turned like the daisy's, because they are nearly round. The heart covers
        // their inner parts and is 290 wide to hold the word, so the petals show only about 19
        // beyond it at the sides.
        static IEnumerable<Node> Flower(string word, Color color) =>
        [
            Box(0, 30, 20, 110, 8, "#6CBF4A", "#3F9440"), Leaf(0, -10, .4f), Leaf(0, -10, .4f, -1),
            .. Enumerable.Range(0, 12).Select(i => i * MathF.Tau / 12).Select(at => Oval(118 * MathF.Sin(at), 155 + 82 * MathF.Cos(at), 92, 84, color.Lighter(.3f), color)),
            Oval(0, 155, 290, 170, "#8A5330", "#6A3B22"), Named(word, 155),
        ];

        // Wild bees live in old trees.
        static IEnumerable<Node> Trunk(string word, Color color) =>
        [
            Box(-120, 8, 90, 40, 20, "#9A6A45", "#7A4E30"), Box(120, 8, 90, 40, 20, "#9A6A45", "#7A4E30"),
            Box(0, 125, 280, 250, 26, "#B98255", "#8A5A38"), Oval(0, 246, 280, 56, "#F3D2A0", "#DDB27A"), Oval(0, 246, 170, 30, "#E2B980"),
            Oval(0, 44, 90, 56, "#3A2418"),
            Box(0, 145, 300, 90, 18, color.Lighter(.1f), color.Darker(.1f)), Named(word, 145),
        ];
    }

    // Grandpa among his bees.
    static Node Keeper(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        Friend("grandpa", x, pose, size, y, holds).Dressed(shirt: "#F4F6FA", trousers: "#DDE3EE").OnFace(Pic(NetHat, 0, 0, 100), .02f, 1.46f);

    // A riddle fills the whole page, and its letters lie on the right.
    public Node V3()
    {
        // The part is made before the pages, because Tell, Asks and Pane need it. At the end the
        // same object goes to Scene along with them.
        var part = new C11_L15_V3();
        (string Who, string Line, Node Page)[] told =
        [
            ("grandpa happy", "Today I'm a beekeeper.", Page(Place.Farm, Pic(Skep, 420, -90, 680), Sister(180, 250, .8f), Sister(720, 190, .8f, Pose.Cheer), Keeper(-430, Pose.Wave, 1.2f, -420))),
            ("mei", "Why are you moving so slowly?",
                Page(Place.Farm,
                    Keeper(170, Pose.Walk, 1.2f, -410).Moves(210, -410, .2f, 3),
                    Friend("snail", 0, Pose.Walk, 1.2f, -420).FacingRight().Moves(680, -420, .2f, 1.7f),
                    Friend("mei", -560, Pose.Shout, 1.35f, -430))),
            ("grandpa", "If you're quiet, they're quiet. Only scared bees sting.",
                Page(Place.Farm, Mood.Evening,
                    Keeper(-440, Pose.Mouth, 1.2f, -420),
                    // In a flower that is as soft as a bed.
                    Stroke("M 380 400 Q 350 250 380 130", 40, "#7CCB55", "#3F9440"), Leaf(380, -400, .7f), Leaf(380, -400, .7f, -1),
                    AsOne(SideBySide(5, 150).Select(x => Oval(380 + x, -90 + MathF.Abs(x) * .25f, 260, 190, "#FF9FC0", "#F0628F").Turned(-x * .08f))),
                    Sister(380, 210, 1.7f, Pose.Sleep),
                    AsOne(SideBySide(4, 160).Select(x => Oval(380 + x, -170 + MathF.Abs(x) * .25f, 250, 120, "#FFB6CF", "#F4749C").Turned(-x * .08f))),
                    Pic("💤", 720, 270, 190).Comes(.8f))),
            ("grandpa proud",
                "Look! They've built it out of wax.",
                Page(Place.Farm, Mood.Evening,
                    Pic(Framed, 290, 80, 680),
                    Box(30, -390, 70, 40, 10, "#A9704A", "#7F5033"), Box(550, -390, 70, 40, 10, "#A9704A", "#7F5033"),
                    Box(290, -280, 760, 210, 20, "#7CBCEF", "#4A8FD0"), Box(290, -180, 820, 44, 18, "#3A78BE", "#2F639E"), Box(290, -300, 260, 40, 20, "#2F4A6E"),
                    Keeper(-480, Pose.Point, 1.15f, -410),
                    Builds(800, 310, .75f),
                    Builds(810, 10, .75f, Pose.Cheer))),
        ];
        // Lines and pages come from one table, so line i belongs to page i. The part finds a page
        // by the number of its line, and this would fail if the pages were put into the scene in
        // another order.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // The letters hang in the pictures, and among them is one piece too many: house, ing, ood,
        // ig and use. The piece that begins the word is right of the piece that follows it, so
        // reading from left to right doesn't give the answer. A pair at the end of a question
        // holds another answer, such as jam, and what is said to it.
        var asked = part.Asks(
            new("The bees' house is a … One word!", "beehive",
                Page(Place.Farm, Pic(Skep, 0, -60, 740), Brings("hive", -750, 150), Brings("house", -430, 80), Brings("bee", 600, 150)), "", ("house", "That's right for people. And for bees?")),
            new("I'm wearing a net. I'm a …", "beekeeper",
                Page(Place.Farm, Mood.Evening, Keeper(-80, Pose.Shoulders, .98f, -420), Brings("keep", -750, 150), Brings("ing", -430, 80), Brings("er", 320, 170), Brings("bee", 740, 60)), "A brave and slow beekeeper!"),
            new("The walls in there are made of …", "wax", Site(Cells(3, 3, 120, -70, 1, _ => null), Hangs("ax", -770, -30), Builds(-770, 200, .8f), Hangs("ood", -450, -80), Builds(-450, 150, .8f), Hangs("w", 680, -30), Builds(680, 200, .8f))),
            new("The lady with the crown is the queen …", "bee", Inside(Mood.Evening, Throned(0, -30, 1000), Brings("ee", -750, 150), Brings("ig", -430, 80), Brings("b", 620, 150))),
            new("They make it, and we put it on our bread.", "honey",
                Page(Place.Kitchen, Friend("mei", -650, Pose.Cheer, 1.25f, -430).Feels(Feeling.Yummy), Table(230, -440, 1060, 250, "#FFF6E0"),
                    Pic("🍞", -170, -80, 320).Floating(), Brings("use", 120, 250), Brings("ney", 450, 200), Brings("ho", 780, 270)), "", ("jam", "That comes from fruit.")));
        // The larger pane is kept in the part and also becomes a child of the scene below. Both
        // must be the same node, or the part would steer a pane that isn't on the page.
        part.inputpane = Larger(part.Pane());
        // The order of the children is fixed by the part's Section: first the pages that are told,
        // then those that are asked. With four told, question 0 is child 4, which is
        // contentList.Length + questionNum. The pane follows last, so it neither shifts that count
        // nor lies beneath a page. All pages but the first start out as Later.
        return On(Place.Farm, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. asked.Select(page => Later(page)),
            part.inputpane,
        ]));
    }

    // Long words come in pieces, which lie in no order.
    static Node Brings(string letters, float x, float y) => AsOne(Hangs(letters, x, y - 230), Sister(x, y, .8f));

    /// <summary>
    /// The sign is 290 by 150 around x, y, so its top is at y + 75 and the cords run from behind it
    /// at y + 40 up to y + 220. A bee with her middle at y + 230 seems to carry it: Brings reckons
    /// that way, and so do the builders in V3, with a sign at -30 and a bee at 200.
    /// </summary>
    static Node Hangs(string letters, float x, float y) => AsOne(
        Cord("#8A5A3C", 8, new(x - 70, y + 220), new(x - 90, y + 40)), Cord("#8A5A3C", 8, new(x + 70, y + 220), new(x + 90, y + 40)),
        Panel("sign", x, y, 290, 150, "#FFFDF5", Text(letters, 100, 0, 0, 270, weight: 800)));

    static Node Larger(Node board)
    {
        // This overwrites the place the pane came with and changes the node itself, not a copy. V3
        // and V6 both call it, so their panes lie at the same spot.
        board.Position = new(20, -112);
        return board.Sized(1.25f);
    }

    // It's warm and golden in there, and the farther a wall is, the softer it looks.
    static Node Inside(params IEnumerable<IPiece?> with) => Inside(Mood.Day, with);

    /// <summary>
    /// The layers go from back to front: the comb, a sheet of light in the colour of the hour, the
    /// floor, at night a dark sheet over the floor, and then what the caller brings. A null among
    /// the pieces is left out, which the dark sheet makes use of. The comb shows through because
    /// the light is only about 70 to 80 percent opaque.
    /// </summary>
    static Node Inside(Mood hour, params IEnumerable<IPiece?> with) => Page(Place.Cave, hour,
    [
        Pic(Hive, 0, 0, 2140),
        Flat("light", 0, 0, 1980, 1120, hour switch { Mood.Night => "#5A3C8CC8", Mood.Evening => "#E8783CB0", _ => "#FFC65CB8" }, 0),
        Box(0, -440, 1990, 270, 0, "#F6B545", "#C97F1F"), Box(0, -302, 1990, 22, 10, "#FFDD8C", "#F2B13F"),
        hour == Mood.Night ? Flat("dark", 0, -435, 1990, 290, "#3C2A78B0", 0) : null,
        .. with,
    ]);

    // Honey stands on the shelf.
    static Node Kitchen(float shelf, params IEnumerable<IPiece?> with) => Inside(
    [
        Flat("mint", 0, 120, 1980, 840, "#8FE8CCD8", 0),
        AsOne(SideBySide(3, 170).Select(x => Pic("🍯", shelf + x, 345, 160))), Box(shelf, 262, 560, 30, 12, "#C98B55", "#8F5B34"),
        .. with,
    ]);

    // The little ones sleep in a row.
    static Node Nursery(float beds, params IEnumerable<IPiece?> with) => Inside(
    [
        Flat("rose", 0, 120, 1980, 840, "#FFC2DCC0", 0),
        Cells(3, 1, beds, 420, .8f, _ => Sister(0, 0, .3f, Pose.Sleep, kind: Young)),
        .. with,
    ]);

    /// <summary>
    /// The blue sheet reaches from 540 down to -300, where the floor's edge begins, so it tints the
    /// wall and not the floor. Kitchen and Nursery do the same in other colours. Bucket and toolbox
    /// stand at -790 and 790 and lie behind whatever the caller puts there.
    /// </summary>
    static Node Site(params IEnumerable<IPiece?> with) => Inside(
    [
        Flat("blue", 0, 120, 1980, 840, "#93D2FADC", 0),
        Pic("🪣", -790, -270, 240), Pic("🧰", 790, -270, 260),
        .. with,
    ]);

    // A river or a road, from the horizon to us.
    static Node Bends(float x, Color light, Color dark, float size = 1) => Cut("M 290 160 C 230 175 110 195 140 240 C 170 285 200 310 120 390 C 60 450 20 510 20 560 L 440 560 C 440 490 460 430 430 365 C 400 300 260 270 250 238 C 240 205 310 180 330 160 Z", 8, light, dark).Sized(size).At(x, 560 * (size - 1));

    // As long as a straw.
    static Node Tongue(string way, float thick = 1) => AsOne(Stroke(way, 26 * thick, "#C2405C"), Stroke(way, 14 * thick, "#FF8FA3"));

    /// <summary>
    /// Joins a tale of six pages with a round of four questions. An outer C11_L15_V4 passes the
    /// buttons on to the tale and counts the steps up to six, the number of lines in this table.
    /// Its Lacks reports a tale with more sections than that, so a seventh page means raising Steps
    /// too.
    /// </summary>
    public Node V4()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("owl happy", "How do bees make honey? Come into the beehive!",
                Page(Place.Garden, Pic(Skep, 440, -20, 860), Friend("owl", -560, Pose.Hold, 1.35f, -420, "🔦"), Sister(0, 250, 1.2f, Pose.Wave))),
            ("owl", "They fly from flower to flower and drink nectar.",
                Page(Place.Meadow, Blossom(-400, 60, 700), Sister(260, 110, 1.9f, Pose.Cheer), Tongue("M 183 8 Q 20 210 -370 -50"), Drop(-400, 60, 1.6f).Bobs(0, 15, .4f, .5f), Pic("🌻", 740, -180, 460))),
            ("owl", "At home they give it to their sisters, mouth to mouth.",
                Nursery(540, Pic("🧸", -800, -260, 240), Pic("🍼", 810, -260, 220), Sister(-345, -30, 2).FacingRight(), Sister(365, -30, 2, kind: Young),
                    Tongue("M -162 162 Q -80 280 30 250"), Tongue("M 205 190 Q 140 280 30 250"), Drop(-30, -200, 1.2f).Moves(60, -200, .5f, .8f))),
            ("owl", "They fill little rooms of wax with it.",
                Kitchen(620, Cells(4, 3, -290, -10, 1.3f, i => i % 3 == 1 ? null : Nectared(1.3f).Comes(.1f + i * .1f)), Sister(620, -90, 1.35f), Drop(470, -190, 1.1f).Moves(-1, 190, .5f, .8f))),
            ("owl surprised", "Now they beat their wings. The water flies away!",
                Inside(
                [
                    // Out of the door.
                    Box(700, 30, 500, 760, 250, "#C98B55", "#8F5B34"),
                    Group("door", 700, 20, 410, 680, new Mask { Radius = 205 }, Box(0, 0, 410, 680, 0, "#7CCBF7", "#D9F4FF"), Oval(-90, -330, 620, 420, "#9BDD6A", "#5FB04A"), Pic("☀️", 40, 200, 150), Pic("🌷", -80, -130, 200), Pic("🌻", 80, -170, 240)),
                    Box(700, -330, 560, 60, 20, "#DDA468", "#A9704A"),
                    Cells(5, 2, -300, -210, 1.1f, _ => Nectared(1.1f)),
                    Sister(-690, 230, 1.2f, Pose.Cheer).Wobbles(7, .1f).Wobbles(7, .7f), Sister(-250, 270, 1.2f, Pose.Cheer).Wobbles(7, .2f).Wobbles(7, .8f),
                    Wind(150, 250, 1.2f),
                    .. Enumerable.Range(0, 7).Select(i => Pic("💧", -560 + i * 110, -130, 120).Moves(160 + i * 100, 20 + i % 2 * 70 + i * 12, i * .08f, .9f)),
                ])),
            ("owl yummy", "It's thick and sweet. Honey! They put a lid on top.",
                Kitchen(-600, Cells(1, 1, 330, 10, 4, _ => Honeyed(4)),
                    AsOne(Lidded(3.8f).At(60, -90), Builds(290, 170, 1.2f)).Moves(330, 110, .3f, 1), Friend("owl", -600, Pose.Eat, 1.1f, -410, "🥄"))),
        ];
        // The tale has a part of its own, since C11_L15_V4 hands Next, Previous and Refresh to an
        // IntroPartNext in its first child.
        var tale = new IntroPartNext();
        Tell(tale, [.. told.Select(t => (t.Who, t.Line))]);
        // It's kept in a variable because it's needed twice: AskOnPages builds the round with it,
        // and after that its introPanel is filled with the first dance.
        var look = new LookThenTap().Opens("My dance says: straight on, and past the river. Sunflowers!", "mouse");
        // The second text of a question is its answer and has to be the name of one of the spots
        // on its page: dance, sunflowers, bee and wings. The page in Then shows what comes of the
        // right one. In the second question the dance is small and high up, so that it stays clear
        // of the three fields.
        var round = AskOnPages(look, Place.River, "owl",
            new QuestionPage("How does she tell her sisters the way?", "dance", Inside(Mood.Evening, Near("fairy lights", 60, 370, 1500),
                Spot("letter", -660, 0, 460, 520, AsOne(Pic(Bee, -660, 60, 380), Pic("✉️", -600, -120, 260)).Bobs(0, 60, .2f).Bobs(0, 60, 1.4f)),
                Spot("phone", -150, 0, 460, 520, AsOne(Pic(Bee, -150, 60, 380), Pic("📞", -90, -120, 260)).Bobs(0, 60, .6f).Bobs(0, 60, 1.8f)),
                Spot("dance", 510, 0, 660, 560, Dances(510, 0, 260, 150, 380))), "Yes, she dances! Nobody needs a map.")
                .Then(Inside(Mood.Evening, Near("fairy lights", 60, 370, 1500),
                    Friend("owl", -640, Pose.Dance, 1.15f, -420).Feels(Feeling.Happy),
                    Sister(610, 200, 1, Pose.Cheer).Wobbles(16, .2f).Wobbles(16, .9f), Sister(730, -150, 1, Pose.Cheer, kind: Young).Wobbles(16, .2f).Wobbles(16, .9f),
                    Dances(0, 110, 270, 150, 560),
                    Group("crumpled map", 330, -300, 0, 0,
                        Cut("M -170 -20 L -110 -90 L -20 -66 L 70 -104 L 170 -30 L 130 64 L 20 84 L -120 70 Z", 12, "#FFFFFF", "#D5DBE8"),
                        Stroke("M -120 20 L -50 -40 L 10 30 L 60 -50 L 120 0", 14, "#E5484D")))),
            new QuestionPage("What has she found?", "sunflowers", View(Place.Hills, Mood.Day, 1.3f,
                Dances(0, 300, 300, 90, 260),
                Spot("tulips", -600, -130, 560, 560, AsOne(Pic("🌷", -710, -170, 460), Pic("🌷", -480, -130, 540))),
                Spot("roses", 0, -130, 560, 560, AsOne(Pic("🌹", -110, -170, 460), Pic("🌹", 120, -130, 540))),
                Spot("sunflowers", 600, -130, 560, 560, AsOne(Pic("🌻", 490, -170, 460), Pic("🌻", 720, -130, 540)))), "A whole field of them!")
                .Then(View(Place.Hills, Mood.Day, 1.2f, [.. Field("🌻").Take(37), Friend("owl", 60, Pose.Cheer, 1.2f, -210), .. Field("🌻").Skip(37), Sister(-560, 240, 1.2f, Pose.Cheer), Sister(580, 260, 1.2f, Pose.Cheer)])),
            new QuestionPage("Who drinks nectar and carries it home?", "bee", View(Place.Garden, Mood.Day, 1.4f,
                Spot("queen bee", -600, -60, 540, 680, AsOne(Pic("🌷", -600, -190, 480), Pic(Queen, -600, 190, 420))),
                Spot("bee", 0, -60, 540, 680, AsOne(Pic("🌷", 0, -190, 480), Pic(Bee, 0, 170, 400))),
                Spot("beekeeper", 600, -60, 540, 680, AsOne(Keeper(520, Pose.Stand, 1, -380), Pic("🌷", 770, -190, 480)))), "Right, in a second tummy.")
                .Then(View(Place.Meadow, Mood.Day, 1.5f, Pic(Bee, -60, 70, 980), Oval(75, -95, 320, 290, "#FFF1D6").Edged(10, "#F5B83D"),
                    Oval(-20, -95, 90, 110, "#F9B4C4", "#E37C98"), Oval(120, -95, 180, 220, "#F58AA5", "#D9587C"), Drop(120, -95, 1.2f).Wobbles(14, .2f).Wobbles(14, .9f), Pic(Skep, 760, -220, 380))),
            new QuestionPage("What makes the honey thick?", "wings", Inside(Mood.Evening,
                Cells(5, 1, 40, 330, 1.3f, _ => Honeyed(1.3f)),
                Spot("wings", -600, -110, 540, 500, AsOne(Pic(Wing, -450, -120, 350), Pic(Wing, -750, -120, 350).Mirrored())),
                Spot("tongue", 0, -110, 500, 480, AsOne(Tongue("M -200 -60 Q -40 330 160 180", 2.8f), Drop(180, -220, 1.5f))),
                Other("sting", Sting, 600, -130, 480)).Stays(), "Yes, they're little fans.")
                .Then(Kitchen(0, Friend("owl", 0, Pose.SitOnTheGround, 1.4f, -420, "🧃").Feels(Feeling.Happy), Wind(-350, 90), Wind(350, 90),
                    Sister(-690, 110, 1.4f, Pose.Cheer).Wobbles(7, .1f).Wobbles(7, .6f), Sister(690, 110, 1.4f, Pose.Cheer).Wobbles(7, .1f).Wobbles(7, .6f))));
        // Fills the panel with what the dance tells: the hive on the left, the river, and the
        // sunflowers on the right. Ten dots lead across, 72 apart from -130 to 518, and rise and
        // sink with a sine from -130 to about 0 and back to -74. The panel must exist by now, so
        // this comes after Opens and AskOnPages.
        look.introPanel!.Add(Page(Place.Meadow,
            Bends(0, "#A6E3F7", "#3FA0DC"),
            Pic(Skep, -720, -190, 460),
            AsOne(Enumerable.Range(0, 10).Select(i => Oval(-130 + i * 72, -130 + 130 * MathF.Sin(i * .3f), 44, 44, "#FFFFFF"))),
            Pic("🌻", 560, -90, 480), Pic("🌻", 830, -120, 420),
            Dances(-180, 210, 200, 90, 540), Sister(-800, 260, .8f).Feels(Feeling.Surprised), Sister(620, 330, .8f, kind: Young).Feels(Feeling.Surprised)));
        // This has to stand before the scene is put together, because the next line reads
        // NextObject back to add the round as a child. The tale and the scene then share one node.
        tale.NextObject = round;
        // The tale must be the first child, where C11_L15_V4 looks for it with Node[0]. The round
        // comes second and starts out as Later, as do the tale's pages after the first.
        return Scene(new C11_L15_V4(), Scene(tale, [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page))]), Later(tale.NextObject));

        // In the figure of an eight.
        static Node Dances(float x, float y, float wide, float high, float size)
        {
            // Across it swings once while share goes from 0 to 1, and up and down twice, which
            // draws an eight lying on its side. At 0 it's in the middle, at 1/8 about .7 of wide
            // to the right and at the very top, at 1/4 fully to the right and level again, and at
            // 1/2 back in the middle.
            Vector2 At(float share) => new(x + wide * MathF.Sin(share * MathF.Tau), y + high * MathF.Sin(share * 2 * MathF.Tau));
            // The dots mark the way at 34 points. For the bee, Aggregate hangs sixteen moves onto
            // one picture: move i starts at .2 + i * .2 and takes .2, so each begins just as the
            // one before it ends. The last one, At(1), brings her back to the middle, where she
            // started.
            return AsOne(
            [
                .. Enumerable.Range(0, 34).Select(i => At(i / 34f)).Select(at => Oval(at.X, at.Y, 24, 24, Color.White)),
                Enumerable.Range(1, 16).Aggregate(Pic(Bee, x, y, size), (bee, i) => bee.Moves(At(i / 16f).X, At(i / 16f).Y, .2f + i * .2f, .2f)),
            ]);
        }
    }

    public Node V5()
    {
        // Each is in its own place.
        QuestionPage[] asked =
        [
            new QuestionPage("She lays two thousand eggs a day, and she has a crown.", "queen bee", Inside(Mood.Evening, Near("red banner", -330, 290, 420).Meant(), Near("red banner", 330, 290, 420).Meant(),
                Spot("sister", -660, -60, 460, 560, Sister(-660, 0, 1.1f, Pose.Wave)),
                Spot("queen bee", 0, -20, 620, 780, Throned(0, -10, 800)),
                Spot("bear", 660, -60, 460, 700, AsOne(BeeBear(660, Pose.Eat, 1.1f, -400), Pic("👑", 650, 265, 170)))), "The queen bee has no weekend.").Or("🦋")
                .Then(Inside(Cells(10, 4, 0, 110, 1.1f, i => i % 10 is 4 or 5 && i > 9 ? null : Oval(0, 0, 62, 100, "#FFFFFF", "#E6EAF4").Turned(i * 37 % 50 - 25).Comes(.1f + i * 17 % 40 * .03f)),
                    Throned(0, -50, 900))),
            new QuestionPage("It's sweet and wet, and it waits deep in the flower.", "nectar", View(Place.Meadow, Mood.Day, 1.4f,
                Spot("nectar", -240, 0, 700, 700,
                    AsOne(Blossom(-240, 90, 740), Drop(-240, 90, 2.2f)),
                    Blossom(-240, 90, 740), Sister(420, 190, 1.6f, Pose.Cheer), Tongue("M 350 -75 Q 200 120 -200 -80"), Drop(-240, 90, 2.2f).Bobs(0, 20, .4f, .5f)),
                Other("honey", "🍯", 340, -250, 300),
                Other("pollen", Pollen, 730, -220, 330)), "The bee's tongue is a straw.").Or("wax"),
            new("It's yellow dust, and the bee carries it in small bags.", "pollen", View(Place.Garden, Mood.Day, 1.5f,
                Pic(Bee, 0, 70, 880),
                Spot("wings", 220, 330, 440, 260, AsOne()),
                Spot("feelers", -230, 370, 300, 200, AsOne()),
                Spot("pollen", 160, -250, 400, 230, Bags(880).At(0, 70), AsOne([Bags(880, 14).At(0, 70), Friend("bear", 730, Pose.Sneeze, 1, -400), .. Dust(110, -240, 700)]))), "Pollen travels in pockets."),
            Hums(),
            Stings(),
        ];
        // The list of spoken replies follows the order of the questions, so reply i belongs to
        // question i. The mark after Reply asserts that there is one, and all five questions here,
        // the two from Hums and Stings included, do have it.
        var part = new C11_L15_V5 { rightAudioList = Spoken(asked.Select(a => a.Reply!)) };
        var scene = AskOnPages(part, Place.Mountains, [], asked);
        // Nothing is told before this test, so an empty group goes in as the first child and
        // stands for the opening. The part's Init waits 1.5 seconds and moves on to the first
        // question by itself.
        scene.Add(Group("start", 0, 0, 0, 0), 0);
        // Counts the one empty group added in the line before. The two belong together: more
        // groups in front need a higher number.
        part.introSectionCount = 1;
        return scene;

        // Stands apart because the right answer also changes two of the wrong ones, and for that
        // it needs the nodes of the duck and the cat in hand before the page is built.
        static QuestionPage Hums()
        {
            // Each node is used twice, as a spot on the page and as the thing that Instead refers
            // to. Building them a second time inside the page would make Instead point at nodes
            // that aren't on it.
            var (duck, cat) = (Spot("duck", -640, -180, 500, 480, AsOne(Friend("🦆", -690, Pose.Stand, 1.1f, -400).FacingRight(), Sounds(-430, -20, .6f))).Stays(), Spot("cat", 700, -180, 460, 480, AsOne(Friend("🐈", 600, Pose.Sit, 1, -410), Sounds(810, -20, .6f))).Stays());
            // When the buzz is found, a surprised duck and a surprised cat take the places of the
            // calm ones. They are given the same x, size and ground as above, -690, 1.1 and -400
            // for the duck, so that they don't jump. Whoever moves one has to move both.
            return new("You hear this before you see the bee.", "buzz", View(Place.Forest, Mood.Evening, 1.3f,
                Spot("buzz", 440, 200, 520, 440, Sounds(440, 200, 1),
                    Says("Bzzz!", 400, 330, 520),
                    AsOne(new Instead { of = duck }, Friend("🦆", -690, Pose.Stand, 1.1f, -400).FacingRight().Feels(Feeling.Surprised)),
                    AsOne(new Instead { of = cat }, Friend("🐈", 600, Pose.Ears, 1, -410).Feels(Feeling.Surprised))),
                Pic(Skep, 0, -40, 780),
                duck, cat), "Bzzz! Who's there?");

            // All three can be heard.
            static Node Sounds(float x, float y, float size) => AsOne(Enumerable.Range(0, 3).Select(i =>
                Stroke($"M {i * 90 - 100} {-90 - i * 40} Q {i * 110 - 30} 0 {i * 90 - 100} {90 + i * 40}", 26, "#FF8A3D"))).Sized(size).At(x, y);
        }

        // Works as Hums does: the bear is built first, so that the right answer can put another
        // bear in his place.
        static QuestionPage Stings()
        {
            // The bear that follows him stands at the same 640, with size 1.3 and ground -420. He
            // no longer holds the swatter, which is then drawn on the ground as a picture of its
            // own.
            var bear = Spot("bear", 640, -60, 500, 720, Friend("bear", 640, Pose.Hold, 1.3f, -420, Swatter));
            // The spot for the wings has an empty picture, since the wings are already part of the
            // sister behind it, and it just marks where they are. The pollen question in V5 does
            // this with wings and feelers. If she is moved, the spot has to be moved too.
            return new("Don't hit her, or you may feel this.", "sting", View(Place.Mountains, Mood.Day, 1.4f,
                Sister(-500, 60, 1.8f).Feels(Feeling.Scared),
                Spot("wings", -620, 300, 360, 230, AsOne()),
                bear,
                Spot("sting", 90, -110, 470, 470, Pic(Sting, 90, -110, 470), Pic(Sting, 90, -110, 470).Moves(150, 0, .1f, .4f),
                    AsOne(new Instead { of = bear }, Friend("bear", 640, Pose.Shoulders, 1.3f, -420).Feels(Feeling.Sad).OnFace(Pic(SoreNose, 0, 0, 0), .13f, .27f), Pic(Swatter, 310, -300, 300).Turned(70)))), "Ouch! Next time, stand still.");
        }
    }

    /// <summary>
    /// Tells four pages and then asks four questions with letters, like V3, but keeps the question
    /// pages in the part's TransList instead of finding them by their number among the children.
    /// </summary>
    public Node V6()
    {
        // With isZoomIn the whole picture grows out of nothing: ComesIn takes opacity and zoom
        // from 0 to 1 together. Without it the picture would fade in. The first section begins
        // after that.
        var part = new C11_L15_V6 { isZoomIn = true };
        (string Who, string Line, Node Page)[] told =
        [
            ("grandma happy", "In spring my tree is full of flowers.",
                Page(Place.Garden, Pic("scenery/cherry", 400, 20, 1020), Friend("grandma", -460, Pose.PointUp, 1.3f, -420), Pic(Bee, -60, 440, 230).Moves(130, 130, .4f, 1.4f))),
            ("grandma", "The bee brings pollen from one flower to the next.",
                Page(Place.Garden,
                [
                    Near("cherry bough", -560, 330, 1000), Twig(-170),
                    Pic("🌸", -480, -60, 560).Floating(),
                    Pic("🌸", 480, -50, 620).Floating(),
                    .. Enumerable.Range(0, 6).Select(i => Oval(-360 + i * 100, 130 + i % 2 * 50, 64, 64, "#FFE36B", "#F7BE2B").Comes(.2f + i * .1f)),
                    Sister(-460, 170, 1.2f).FacingRight().Moves(330, -30, .2f, 1.5f),
                ])),
            ("grandma proud", "And the flower becomes fruit!",
                Page(Place.Garden, Mood.Evening,
                    Friend("grandma", -640, Pose.Clap, 1.15f, -420),
                    Twig(340, -330),
                    Pic("🌸", -190, 260, 330),
                    Pic("🍏", 150, 150, 260).Comes(.5f), Cord("#7A4E30", 14, new(155, 340), new(152, 205)).Comes(.5f),
                    Pic("🍎", 590, -20, 580).Floating().Comes(1.1f), Cord("#7A4E30", 18, new(600, 340), new(595, 105)).Comes(1.1f))),
            ("grandma worried", "If there are no bees, there won't be any apples.",
                Page(Place.Farm, Pic("autumn tree", 500, 50, 1000), Friend("grandma", -400, Pose.Hold, 1.3f, -420, "plain-bowl").Feels(Feeling.Sad))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // One page for each question, in the same order: the part shows TransList[questionNum] and
        // hides the one before. Its Lacks complains if there are fewer pages than questions. The
        // spread makes an array at once, so the pages exist a single time and the same nodes can
        // go into the scene below. In three of the questions a near miss, such as apples for
        // apple, gets an answer of its own.
        part.TransList = [.. part.Asks(
            new("It's autumn. Mum is picking something round and red, an …", "apple",
                Page(Place.Farm,
                    Pic("autumn tree", 330, 0, 1000),
                    AsOne(new[] { (150, 120), (330, 260), (510, 130), (330, 40) }.Select(at => Pic("🍎", at.Item1, at.Item2, 130))),
                    Pic("basket-of-apples", 730, -290, 330),
                    Friend("mum", -330, Pose.Hold, 1.15f, -430, "🍎")), "", ("apples", "One is enough for now.")),
            new("No bees, none of these! They're red and grow in pairs.", "cherries",
                Page(Place.Farm, Mood.Evening,
                    Friend("grandma", -560, Pose.Hold, 1.15f, -430, "plain-bowl").Feels(Feeling.Sad),
                    Twig(200, -270), Thinks("🍒", -160, -40, 420), Hangs("ries", 190, 0), Hangs("cher", 495, 0), Hangs("ry", 800, 0)), "", ("cherry", "Two, please!")),
            new("And Fox won't have any of this on his bread.", "honey",
                Page(Place.Kitchen, Friend("fox", -480, Pose.Hold, 1.15f, -430, "🍞").Feels(Feeling.Sad),
                    Thinks("🍯", -110, 60, 420), Brings("ney", 200, 190), Brings("ho", 500, 230), Brings("use", 800, 190))),
            new("Before the apple there's always a white or pink …", "flower",
                Page(Place.Garden, Twig(-230), Pic("🌸", 0, -20, 660).Floating(), Brings("wer", -760, 190), Brings("or", -450, 230), Brings("flo", 620, 190)), "", ("flowers", "Just one!"))).Select(page => Later(page))];
        // The part and the scene have to hold the same pane, as in V3, so it's stored here and
        // added below.
        part.inputpane = Larger(part.Pane());
        // The question pages sit together in one group as large as the world, between the told
        // pages and the pane. They don't have to be direct children here, because the part reaches
        // them through TransList.
        return On(Place.Garden, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("answers", 0, 0, World.Width, World.Height, part.TransList)),
            part.inputpane,
        ]));
    }

    // The bee knows only the next flower, and whoever touches that sends her there.
    public Node V7()
    {
        // The part has to exist before the table, because Goal ties its Next to something on each
        // of the pages 1 to 9 while they are being built. Page 0 and the last two have no goal,
        // and there the buttons lead on. That agrees with ButtonsFrom, which is 10 in the part, so
        // a page added or taken out before the tenth changes that number as well.
        var part = new C11_L15_V7();
        (string Who, string Line, Node Page)[] told =
        [
            ("mouse", "It's my first flight! Show me the way!",
                Page(Place.Meadow, Pic(Skep, 420, -40, 840), Little(-330, 30, 1.6f).Bobs(0, 70, .3f, .5f))),
            ("mouse", "First to the white daisy!",
                Page(Place.Meadow, Pic("🌷", 80, -180, 440), Goal(Figure(Daisy, 430, -160, 480)), Pic("🌻", 780, -170, 460), Arrives(-560, 330, -240, 130))),
            ("mouse", "Mmm! Now up to the sunflower!",
                Page(Place.Farm, Pic(Daisy, -560, -200, 440), Goal(Figure("🌻", 300, 40, 900)), Pic("🌷", 760, -220, 380), Pic(Daisy, -110, -230, 360), Arrives(-620, 120, -440, 90))),
            ("mouse", "So high! Down to the pink tulip!",
                Page(Place.Mountains, Pic("🌻", -560, 40, 900), Pic(Dyed("🌷", "#FFC928"), 130, -190, 440), Goal(Figure("🌷", 460, -190, 440)), Pic(Dyed("🌷", "#5B8DF0"), 790, -190, 440), Arrives(-760, 360, -250, 230))),
            ("mouse", "What a big soft flower!",
                Page(Place.Hills,
                    Pic("🌷", -560, -200, 440), Pic("🌷", -230, -240, 340), Pic("🌷", 780, -220, 400),
                    Friend("rabbit", 330, Pose.Stand, 1.4f, -430).Feels(Feeling.Surprised),
                    Goal(Group("rabbit's head", 330, 130, 480, 560, new Shape { Color = Color.Clear })),
                    Arrives(-300, 330, 374, 355, .5f))),
            ("rabbit surprised", "I'm not a flower. Try the roses!",
                Page(Place.Garden, Near("roses", 330, -250, 560), Near("roses", 780, -250, 560), Friend("rabbit", -430, Pose.Point, 1.4f, -430), Little(-430, 355, .5f, Pose.Wave), Pic("🌻", -800, -210, 380), Goal(Group("three roses", 530, -40, 760, 700, new Shape { Color = Color.Clear }, Pic("🌹", -220, -60, 580), Pic("🌹", 220, -60, 580), Pic("🌹", 0, 0, 700))))),
            ("mouse", "My pockets are full. Where's the river?",
                Page(Place.Meadow, Bends(-330, "#A6E3F7", "#3FA0DC", 1.4f), Pic("🦆", 50, -270, 230), Bends(330, "#B4BBCB", "#7C869E", 1.4f), Pic("🚗", 710, -270, 290),
                    Goal(Group("river", 20, -240, 560, 480, new Shape { Color = Color.Clear })), Arrives(-860, 250, -440, 130, 1.6f, Bags(640).Mirrored()))),
            ("mouse", "And now past the old tree.",
                Page(Place.Forest, Mood.Evening, Pic("scenery/oak", 60, -250, 340), Goal(Figure("scenery/oak", 500, 60, 1080)), Arrives(-760, 100, -380, 60, 1.5f))),
            ("mouse", "Two houses! Which is mine? Not the one with the cat!",
                Page(Place.Meadow, Mood.Evening,
                    Pic("🏠", -470, -40, 760),
                    Friend("🐈", -160, Pose.Sit, 1),
                    Goal(Figure(Skep, 560, -110, 620)),
                    Arrives(-60, 330, 120, 290, 1))),
            ("bear", "Who are you? You're all yellow!",
                Page(Place.Meadow, Mood.Evening,
                    Friend("bear", -480, Pose.Mouth, 1.45f, -430),
                    Hatted(Helmet, Sister(360, 40, 1.8f, kind: Dyed(Bee, "#FFC61A")), 360, 1.8f, Pose.Stand, 270),
                    AsOne(Spread.About(460, -40, 350, 290, 100).Select((at, i) => Oval(at.X, at.Y, 16 + i % 3 * 8, 16 + i % 3 * 8, "#FFE36B", "#F7BE2B"))),
                    Goal(Group("dusty bee", 360, 40, 640, 640, new Shape { Color = Color.Clear })))),
            ("mouse", "It's me!",
                Page(Place.Meadow, Mood.Evening, [Little(0, -10, 1.8f, Pose.Cheer).Wobbles(16, .2f).Wobbles(16, .8f), .. Dust(0, 60)])),
            ("mouse", "Look, my first apple!",
                Page(Place.Garden, Pic("🍎", 330, -20, 660).Floating(), Cord("#6E4A30", 18, new(420, 440), new(345, 115)), Near("bough", 240, 400, 1500), Little(-460, -40, 1.5f, Pose.Cheer))),
        ];
        // Line i is spoken on page i. The part counts both with its one sectionNo, and the number
        // of lines also tells it when the flight is over.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // The pages are the scene's children in the order of the table, and only the first is
        // there from the start. The part's Next hides the current one and shows the one after it.
        return Scene(part, told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)));

        // Makes a thing lead on to the next page when it's touched. It uses part from the method
        // around it and so can't be static like Arrives. Where the target is only a piece of a
        // picture, such as the rabbit's head or the river, the pages give it a clear shape of the
        // right size to be touched.
        Node Goal(Node thing)
        {
            // What is added is the part's own Next, with no page number in it. A touch therefore
            // leads on from whatever page is showing, which is the page of this thing as long as
            // the others are hidden.
            thing.Need<Button>().Clicked.Add(part.Next);
            return thing;
        }

        // The place to fly to is given as the middle of her body, like the place she starts from,
        // but Moves sets her feet, so 190 times size is taken off. Arrives(-560, 330, -240, 130)
        // has size 1.2 and ends at -240, 130 - 228 = -98. Her helmet is placed for fromX and keeps
        // its side during the flight.
        static Node Arrives(float fromX, float fromY, float x, float y, float size = 1.2f, params IEnumerable<IPiece?> carries) => Little(fromX, fromY, size).With(carries).Moves(x, y - 190 * size, .1f, 1);
    }

    // With each letter there are more singers, a higher wall, and a redder nose.
    public Node V8() => SpellThem(
        (Taught("buzz", "Buzz! They sing it all day.", "It's the bees' favourite song."), "es"),
        (Taught("wax", "Wax! Now I can read by candlelight.", "They build with it, and candles are made from it."), "oks"),
        (Taught("sting", "Sting! Ouch, ouch, ouch.", "It's small, but it hurts."), "ea")).AndThere(
        (WithLetters(new(Place.Theatre), Friend("bear", -690, Pose.Listen, 1.05f, BehindLetters).FacingRight()),
            Spelled(130, WithEachQuestion(Choir(1), Choir(3))),
        View(Place.Meadow, Mood.Day, 1.4f, Pic(Skep, 430, -90, 660), Friend("bear", -560, Pose.Ears, 1.3f, -400), Sister(-130, 300, .9f, Pose.Cheer).Bobs(0, 40, 0), Sister(10, 40, .8f, Pose.Cheer, kind: Young).Bobs(0, 40, .2f), Sister(800, 230, .9f, Pose.Cheer).Bobs(0, 40, .4f), Pic("🎶", -160, -110, 230).Comes(.4f))),
        (WithLetters(new(Place.Meadow, Mood.Evening), Pic("🕯️", 720, 130, 540)),
            Spelled(-200, WithEachQuestion(Wall(1), Wall(2))),
            View(Place.Room, Mood.Night, 1.5f, Pic("🕯️", 130, -60, 760), Friend("bear", -480, Pose.Read, 1.35f, -410).FacingRight(), Builds(600, 130, 1.1f, Pose.Cheer).Bobs(0, 60, .3f))),
        (WithLetters(new(Place.Park), WithEachQuestion(Friend("bear", -220, Pose.Nose, 1.05f, BehindLetters).FacingRight(), Friend("bear", -220, Pose.Head, 1.05f, BehindLetters).FacingRight().Feels(Feeling.Scared))),
            Spelled(260, Pic(Sting, 0, 240, 480)),
            View(Place.Garden, Mood.Day, 1.5f, Friend("bear", 120, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Sad).OnFace(Pic(SoreNose, 0, 0, 0), .13f, .27f), Sister(-560, 60, 1.3f, Pose.Stand, "💐").Feels(Feeling.Shy)))).Coloured("#FFC93C", "#7A3E12");

    /// <summary>
    /// A single bee is larger, 1.2, and a group has .9 each, so that three fit side by side, 360
    /// apart. Every second one stands 60 higher and each starts to bob .2 after the one before. The
    /// notes are put to the right of the last singer: at 230 for one and at 610 for three.
    /// </summary>
    static Node Choir(int singers) => AsOne([.. SideBySide(singers, 360).Select((x, i) => Sister(x, 230 + i % 2 * 60, singers > 1 ? .9f : 1.2f, Pose.Cheer).Bobs(0, 40, i * .2f)), Pic("🎶", 40 + 190 * singers, 440, 150)]);

    // Two workers on the wall.
    static Node Wall(int rows) => AsOne(Table(0, 20, 760, 130, "#F3D2A0"), Cells(3, rows, 0, 165 + rows * 70, .95f, _ => null), Builds(-420, 290, .85f), Builds(420, 290, .85f));

    // In the evening the sisters and their queen are Bear's guests.
    public Node V9()
    {
        static Node Flower(float x) => AsOne(Blossom(x, -30, 480), Drop(x, -30, 1.5f));
        // The three spots show the same sleeping bear at the same height, and nothing but the word
        // in the bubble tells them apart. He is small, .72, so that he stays within the 480 of his
        // spot.
        static Node Calls(string says, float x) => AsOne(Friend("bear", x, Pose.Sleep, .72f, -390), Says(says, x, 60, 360));
        // Ten questions bring each of the eight words at least once, and nectar and pollen twice.
        // The count matters further down: ten apples are numbered 1 to 10, and the tree at the end
        // carries ten, so another question means changing the questions, the range and the list of
        // apples.
        var quiz = AskOnPages(Place.Park, "bear",
            Three("Fifty thousand sisters live in it.", "beehive", Place.Park, Thing("nest", "🪺", -1), Thing("beehive", Skep, 0), Thing("sunflower", "🌻", 1)).Or("🍯").Then(
                View(Place.Park, Mood.Day, 1.2f,
                [
                    .. Spread.About(0, 150, 1900, 760, 60).Select((to, i) => Pic(i % 3 == 1 ? Young : i % 3 == 2 ? Builder : Bee, 260, -200, 170).Moves(to.X, to.Y, i * .01f, .8f)),
                    Pic(Skep, 260, -80, 660), Friend("bear", -560, Pose.Head, 1.3f, -410).Feels(Feeling.Surprised),
                ])),
            Three("Fifty thousand sisters call her Mum.", "queen bee", Place.Meadow, Spot("queen bee", -580, -120, 500, 560, HerMajesty(-580, 0, 1.2f)), Spot("sister", 0, -120, 500, 560, Sister(0, 0, 1.2f)), Spot("bear", 580, -100, 500, 640, AsOne(BeeBear(580, Pose.Stand, 1.1f, -400), Pic("👑", 570, 265, 170)))).Or("🦋").Then(
                Inside(Mood.Evening, [Throned(0, 20, 960), .. Enumerable.Range(0, 6).Select(i => Sister((i < 3 ? -780 : 340) + i % 3 * 220, -210 + i % 2 * 150, .8f, Pose.Cheer, kind: i % 2 == 0 ? Young : Bee).Bobs(0, 50, i * .1f))])),
            Three("They fly from flower to flower. What do they drink there?", "nectar", Place.Hills, Thing("pollen", Pollen, -1), Thing("wax", Wax, 0), Thing("nectar", Nectar, 1)).Or("🧃").Then(
                View(Place.Hills, Mood.Day, 1.3f, Blossom(-60, 60, 600), Sister(560, 110, 1.6f, Pose.Cheer), Tongue("M 480 -10 Q 330 200 -30 -50"), Drop(-60, 60, 1.5f).Bobs(0, 15, .4f, .5f), BeeBear(-640, Pose.Drink, 1.15f, -400, "🌷"))),
            Three("I was yellow, and I sneezed. What was on my nose?", "pollen", Place.Farm, Thing("wax", Wax, -1), Thing("pollen", Pollen, 0), Thing("nectar", Nectar, 1)).Or("🍋").Then(
                View(Place.Farm, Mood.Day, 1.4f, Friend("bear", -360, Pose.Stand, 1.6f, -440).Feels(Feeling.Surprised).OnFace(Pic(DustyNose, 0, 0, 0), .13f, .33f), Sister(440, 230, 1.4f), Pic("🧹", 130, 110, 480).Wobbles(12, .2f).Wobbles(12, .9f))),
            Three("How do bees build their rooms? What do they need?", "wax", Place.Garden, Thing("wax", Wax, -1), Thing("pollen", Pollen, 0), Thing("wood", "🪵", 1)).Or("nectar").Then(
                Site(Cells(5, 4, 0, 30, 1.1f, _ => null), Builds(-690, 90, 1.2f), Builds(690, 90, 1.2f), Flake(-600, -150), Flake(600, -150))),
            Three("He moves slowly, and he wears a net.", "beekeeper", new(Place.Farm, Mood.Evening), Spot("builder", -580, -100, 460, 640, Friend("👷🏻", -580, Pose.Dig, 1, -400)), Spot("bear", 0, -100, 460, 640, BeeBear(0, Pose.Run, 1, -400)), Spot("beekeeper", 580, -100, 460, 640, Keeper(580, Pose.Walk, 1, -400))).Then(
                View(Place.Farm, Mood.Evening, 1.3f, Keeper(-480, Pose.Walk, 1.25f, -410).Moves(-400, -410, .1f, 3), Friend("🐢", 120, Pose.Walk, 1.1f, -410).FacingRight().Moves(640, -410, .1f, 2.4f))),
            Three("Bees say it all day, and now I say it in my sleep.", "buzz", new(Place.Meadow, Mood.Evening), Spot("bark", -580, -60, 480, 720, Calls("Woof!", -580)), Spot("buzz", 0, -60, 480, 720, Calls("Bzzz!", 0)), Spot("moo", 580, -60, 480, 720, Calls("Moo!", 580))).Then(
                View(Place.Meadow, Mood.Night, 1.2f,
                    // The flower bends under him.
                    Stroke("M -330 440 Q -260 260 -80 190", 46, "#7CCB55", "#3F9440"), Leaf(-330, -430, .8f), Leaf(-330, -430, .8f, -1),
                    AsOne(SideBySide(6, 170).Select(x => Oval(x - 80, -130 + MathF.Abs(x) * .2f, 280, 200, "#FF9FC0", "#F0628F").Turned(-x * .06f))), Oval(-80, -170, 620, 130, "#FFE36B", "#F2A91E"),
                    Pic(Wing, -80, 180, 330).Wobbles(16, .1f).Wobbles(16, .5f).Wobbles(16, .9f), Friend("bear", -100, Pose.Sleep, 1.35f, -210).Feels(Feeling.Asleep).Dressed(shirt: "#FFC93C", front: Stripes),
                    AsOne(SideBySide(5, 170).Select(x => Oval(x - 80, -250 + MathF.Abs(x) * .2f, 280, 130, "#FFB6CF", "#F4749C").Turned(-x * .06f))), Says("Bzzz …", 310, 280, 420), Friend("rabbit", 730, Pose.Ears, 1.1f, -410).Feels(Feeling.Tired))),
            Three("If a bee is very afraid, what does she use?", "sting", new(Place.Garden, Mood.Evening), Thing("umbrella", "☂️", -1), Thing("pollen", Pollen, 0), Thing("sting", Sting, 1)).Or("wax").Then(
                View(Place.Garden, Mood.Evening, 1.4f, AsOne(Sister(30, 90, 1.8f).Feels(Feeling.Scared)).At(-480, 0), Pic(Sting, 30, 0, 430), Friend("bear", 560, Pose.Run, 1.3f, -410).FacingRight().Feels(Feeling.Scared))),
            Three("Without this yellow dust there won't be any apples.", "pollen", new(Place.Park, Mood.Evening), Thing("wax", Wax, -1), Thing("nectar", Nectar, 0), Thing("pollen", Pollen, 1)).Or("sting").Then(
                View(Place.Park, Mood.Evening, 1.2f, [Pic("scenery/linden", 330, -10, 860), .. new[] { (160, 150), (330, 240), (500, 150), (250, 40), (420, 40) }.Select((at, i) => Pic("🍎", at.Item1, at.Item2, 130).Comes(.1f + i * .15f)), Friend("bear", -420, Pose.Eat, 1.3f, -410, "🍎").Feels(Feeling.Yummy), Pic(Bee, 0, 350, 320), Bags(320).At(0, 350)])),
            Three("Honey begins with one sweet drop. What is it?", "nectar", new(Place.Hills, Mood.Evening), Thing("rain", "🌧️", -1), Spot("nectar", 0, -100, 500, 620, Flower(0)), Thing("pollen", Pollen, 1)).Or("wax").Then(
                View(Place.Hills, Mood.Evening, 1.3f, Blossom(60, 60, 680), Drop(60, 60, 2.2f).Bobs(0, 20, .4f, .5f), BeeBear(-580, Pose.Hold, 1.3f, -420, "🪣"), HerMajesty(680, 90, 1.2f, Pose.Laugh))));
        // It counts them.
        foreach (var i in Enumerable.Range(1, 10)) quiz.Add(Named("apple", AsOne(Pic("🍎", 385, 455, 150), Text($"{i}", 74, 385, 440, 120, color: Color.White, weight: 800)).Meant()).With(answer: i));
        // The quiz is wrapped last, when the numbered apples have been added to it. The ten places
        // in the tree are written out one by one, and each apple begins to wobble .2 after the one
        // before.
        return WithCounter(quiz, Page(Place.Meadow, Mood.Evening,
            Pic("🌳", 0, 60, 1100),
            AsOne(new Vector2[] { new(-250, 170), new(-200, 330), new(-70, 430), new(90, 430), new(210, 330), new(220, 170), new(-90, 260), new(70, 270), new(-100, 90), new(70, 110) }.Select((at, i) => Pic("🍎", at.X, at.Y, 150).Wobbles(8, i * .2f))),
            Friend("bear", -560, Pose.Hold, 1.35f, -430, "🍎").Feels(Feeling.Happy), Friend("grandma", 520, Pose.Hold, 1.2f, -430, "🍎").Feels(Feeling.Happy),
            Sister(820, 210, .7f, Pose.Cheer)))
            .Ends("bear", "Apples! Thank you, sisters! Buzz, buzz!");

        // The path is drawn around 0, 0 and then moved to its place, so one drawing serves for
        // both flakes. Its pale wax is close to the colour of a lid, as in Lidded.
        static Node Flake(float x, float y) => Cut("M -110 -40 L -30 -85 L 90 -60 L 120 20 L 30 80 L -90 60 Z", 16, "#FFFBE6", "#EBCB80").At(x, y);

        // The side is -1, 0 or 1 and gives the columns -580, 0 and 580. The spots written out in
        // full in the other questions use the same three, so both kinds line up. For the right
        // thing the name must be the question's answer.
        static Node Thing(string name, Sprite picture, int side) => Other(name, picture, side * 580, -170, 460);

        // Leaves out the reply that the questions in V5 have. The answer has to be the name of one
        // of the three things, and nothing here checks that. A bare Place is accepted for the
        // backdrop as well as one with an hour, which is how the first questions are by day and
        // the later ones in the evening.
        static QuestionPage Three(string line, string answer, Backdrop place, params IReadOnlyList<Node> things) => new(line, answer, View(place, 1.2f, 0, things));
    }
}
