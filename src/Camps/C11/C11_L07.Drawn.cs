/*
 * Paints the lesson's own pictures and registers them under names, so that pages can ask for them
 * through Pic like the ready-made ones. Paint runs once at module load. Some pictures are drawn
 * straight on a canvas of 512 or 1024 units, where y grows downwards; others are put together from
 * nodes around the middle, where y grows upwards. Several are built from earlier ones, above all
 * Bean, so a change to its outline shows in the halves, the heaps and the pan too. The helpers
 * below Paint build loose nodes for scenes, such as cream, drips and ants.
 */
namespace Kestova.Camps;

// All that grows, shines and melts on the way to a chocolate bar.
public sealed partial class C11_L07
{
    /// <summary>
    /// Shared by the pictures and by the melted chocolate in the scenes; dark is the second colour
    /// of many brown shapes, so changing it shifts all of those together.
    /// </summary>
    static readonly Color chocolate = "#7A4528", dark = "#55301C";

    /// <summary>
    /// The runtime calls this before other code of the module runs, so no page has to register
    /// pictures first. It must stay static, without parameters and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The bean fills about 30 to 486 across and 118 to 400 down. The halves are cut near x
        // 250, so moving the outline moves where it breaks.
        Sprite.Paint(Bean, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 262 Q 110 120 270 118 Q 430 124 486 250 Q 440 392 280 400 Q 110 396 30 262 Z", "#B0683C", "#5E321C");
            Drawn.Line(canvas, "M 84 272 Q 260 330 436 262", "#4C2613", 16);
            Drawn.Line(canvas, "M 130 206 Q 200 156 300 158", "#F2BC8CB0", 26);
        });
        // The cut runs from the top left corner to 250, down the jagged line to 260 at the bottom,
        // and back along the edge. The right half follows the same line from the other side, so
        // the two fit together without a gap.
        Sprite.Paint("left half of a bean", 512, canvas => Drawn.Part(canvas, Bean, $"M 0 0 H 250 {broken} H 0 Z"));
        Sprite.Paint("right half of a bean", 512, canvas => Drawn.Part(canvas, Bean, $"M 512 0 H 250 {broken} H 512 Z"));
        Sprite.Paint("shell of a bean", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 330 Q 120 110 290 112 Q 440 130 486 300 Q 400 220 280 216 Q 130 220 30 330 Z", "#E0A670", "#A86A3C");
            Drawn.Line(canvas, "M 110 232 Q 190 160 300 160", "#FFE0B8B0", 18);
        });
        // Bowl and chocolate become one node before the turn. Turned one by one, the chocolate
        // would stay level and slip out of the bowl.
        Sprite.Paint("tipped bowl", () => [AsOne(Pic("plain-bowl", 0, 0, 470), Oval(0, 75, 338, 90, "#8A4F2D", dark)).Turned(-24)]);
        Sprite.Paint(ThreeBeans, () => [Pic(Bean, -120, 90, 280).Turned(-30), Pic(Bean, 120, 110, 280).Turned(40), Pic(Bean, 10, -110, 320).Turned(8)]);
        Sprite.Paint(Leaf, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 10 560 Q 220 330 540 340 Q 860 360 1014 500 Q 800 690 480 690 Q 200 690 10 560 Z", "#7ED067", "#2F9250");
            Drawn.Line(canvas, "M 14 558 Q 480 480 1006 502", "#CFF2A6", 16);
            // Nine pairs of veins, from x 150 to 870. The first pair leaves the middle rib near
            // 150, one up to 260, 390 and one down to 270, 640.
            for (var x = 150; x < 900; x += 90) Drawn.Line(canvas, $"M {x} 524 Q {x + 70} 450 {x + 110} 390 M {x} 530 Q {x + 70} 590 {x + 120} 640", "#2F925080", 8);
        });
        // Four rows of 5, 4, 3 and 2 beans make a heap, each row 58 higher, with odd rows pushed 8
        // to the side. The angle comes from the position, not from chance: the third bean of the
        // second row gets (134 + 41) % 70 - 35 = 0, and the result stays between -35 and 34.
        Sprite.Paint(Beans, () =>
        [
            Pic(Leaf, 0, -110, 600),
            .. new[] { 5, 4, 3, 2 }.SelectMany((count, row) => SideBySide(count, 82).Select((x, i) => Pic(Bean, x + row % 2 * 8, -120 + row * 58, 122).Turned((i * 67 + row * 41) % 70 - 35))),
        ]);
        Sprite.Paint(Fruit, 512, canvas =>
        {
            // Turns what is drawn after it, so it has to come before the stalk and the ribs.
            canvas.RotateDegrees(24, 256, 256);
            Drawn.Line(canvas, "M 256 60 V 10", "#7A5133", 34);
            Drawn.Fill(canvas, "M 256 40 Q 420 110 400 300 Q 380 440 256 500 Q 132 440 112 300 Q 92 110 256 40 Z", "#FFD94F", "#E58F1E");
            Drawn.Line(canvas, "M 256 56 V 484 M 206 74 Q 130 260 214 462 M 306 74 Q 382 260 298 462", "#D9861B90", 12);
            Drawn.Line(canvas, "M 160 170 Q 144 240 156 310", "#FFF3B8", 22);
        });
        // The order is from back to front: shell, ribs, jelly, then the beans. Their angles start
        // at 70, 107 and 104 and stay below 110, so they stand nearly upright.
        Sprite.Paint(Opened, () =>
        [
            // A thick shell with ribs, and the beans in their jelly close together.
            Cut("M -318 10 Q -230 -190 0 -186 Q 230 -190 300 -10 Q 318 0 318 14 Q 300 20 296 30 Q 220 200 0 196 Q -230 200 -318 10 Z", 20, "#FFD94F", "#D9811B"),
            AsOne(new[] { 150, 172 }.Select(y => Stroke($"M -230 {y - 60} Q 0 {y + 40} 230 {y - 60}", 8, "#C9721A80"))),
            Oval(0, 22, 520, 270, "#FFE7A6", "#F3C566"),
            Oval(0, 18, 480, 232, "#FFFDF2", "#F1E3C4"),
            .. InRows(10, 5, 88, 100, 0, 18).Select((at, i) => AsOne(
                Oval(at.X, at.Y, 96, 108, "#FFFFFF", "#E3D3B4"), Pic(Bean, at.X, at.Y - 4, 78).Turned(70 + i * 37 % 40), Oval(at.X - 18, at.Y + 28, 26, 16, "#FFFFFFD0"))),
        ]);
        Sprite.Paint(CocoaTree, 1024, canvas =>
        {
            // One trunk from the ground into the crown, with all the fruits on it.
            Drawn.Fill(canvas, "M 420 1010 Q 462 900 452 640 L 440 360 H 584 L 572 640 Q 562 900 604 1010 Q 512 980 420 1010 Z", "#A9714A", "#6E4529");
            canvas.Save();
            // Keeps the crown of the ready-made tree and cuts off its own trunk below 590, since
            // the trunk is already painted.
            canvas.ClipRect(SkiaSharp.SKRect.Create(0, 0, 1024, 590));
            Drawn.PutAround(canvas, "🌳", 512, 430, 860);
            // Lifts the cut again. Without this the fruit at y 640, which is 150 in size, would
            // show only its top 25 units.
            canvas.Restore();
            foreach (var (x, y, size) in new[] { (440, 640, 150), (585, 700, 170), (440, 800, 170), (580, 870, 140) }) Drawn.PutAround(canvas, Fruit, x, y, size);
        });
        // The pan is centred at -40, halfway between the stone piles at -240 and 160, and comes
        // after the fire so that it covers the flames' tips.
        Sprite.Paint(Roast, () =>
        [
            // The pan lies on stones, and the fire burns between them.
            .. new[] { -240, 160 }.SelectMany(x => new[] { Box(x, -250, 130, 110, 46, "#A9B2C8", "#6F7A94"), Box(x + 4, -150, 116, 110, 46, "#C9D0E0", "#8D97AF"), Box(x, -50, 124, 110, 46, "#A9B2C8", "#6F7A94") }),
            Pic("campfire", -40, -160, 300),
            Oval(-40, 60, 430, 190, "#2E3350", "#1B1F38"),
            Flat("handle", 235, 70, 190, 42, "#2E3350", 20),
            .. InRows(7, 4, 88, 60, -40, 84).Select((at, i) => Pic(Bean, at.X, at.Y, 96).Turned(i * 40 % 90 - 40)),
            Pic("💨", -170, 225, 120),
            Pic("💨", 60, 235, 120),
        ]);
        Sprite.Paint(Grind, () => [Friend("panda", 110, Pose.Push, .95f, -290).AtIt(), Pic("hand-mill", -165, -120, 330)]);
        // Paths given to Cut count y downwards, while Oval counts it upwards. The heap's foot at
        // 130 therefore lies at -130, on the pan at -150, and its top reaches about 100.
        Sprite.Paint(Powder, () =>
        [
            Oval(-60, -150, 440, 150, "#C9D3EA", "#96A5C6"),
            Flat("handle", 210, -90, 220, 40, "#C9D3EA", 20).Turned(24),
            Cut("M -200 130 Q -60 -330 80 130 Z", 20, chocolate, dark),
            Oval(-150, 130, 26, 26, chocolate),
            Oval(40, 170, 20, 20, chocolate),
        ]);
        // Gold paper, folded round a bar that still looks out at the top.
        Sprite.Paint(Gold, 512, canvas =>
        {
            // The bar comes first, and the paper then hides it from the zigzag edge near y 190
            // downwards.
            Drawn.Put(canvas, ChocolateBar, 60, 0, 392);
            Drawn.Fill(canvas, "M 96 190 L 130 214 L 170 186 L 212 214 L 256 186 L 300 214 L 342 186 L 382 214 L 416 190 V 480 Q 416 500 396 500 H 116 Q 96 500 96 480 Z", "#FFE27A", "#E9A21F");
            Drawn.Fill(canvas, "M 226 200 H 286 V 500 H 226 Z M 96 330 H 416 V 380 H 96 Z", "#F2605B", "#C9343F");
            Drawn.Line(canvas, "M 130 250 V 310", "#FFFFFFC0", 18);
        });
        Sprite.Paint(Wrap, () => [Friend("rabbit", 0, Pose.Hold, 1.02f, -290), Pic(Gold, 0, -130, 300)]);
        Sprite.Paint(MadeFrom, () => [Pic("🌳", -125, 110, 370), Pic("➡️", 150, 150, 150), Pic("🪑", 130, -120, 350)]);
        Sprite.Paint(Sandcastle, () => [AsOne(Sand()).At(90, 110)]);
        Sprite.Paint(Millstones, () => [TwoStones(0, -70)]);
        Sprite.Paint(GoldPaper, () => [Paper(0, 0, 480)]);
        Sprite.Paint(Whipped, () => [Pic("plain-bowl", 0, -90, 560), Cloud(0, 60, 1.5f)]);
        Sprite.Paint("cream", () => [Pic("☕", 0, -60, 560), Cloud(0, 170, 1.6f)]);
    }

    /// <summary>
    /// Starts with a line, so the path before it must already stand at 250, 0. It has to end at y
    /// 512, because both halves close along the bottom edge.
    /// </summary>
    const string broken = "L 290 150 L 226 220 L 300 300 L 236 390 L 260 512";

    // Dug up, with lumps all round.
    static Node Earth(float x, float y, float width) => AsOne(
        Oval(x, y, width, width * .22f, "#8A5E3C", "#6B452A"), Oval(x, y + 4, width * .8f, width * .14f, "#54341F"),
        AsOne(Enumerable.Range(0, 11).Select(i => (Turn: i * MathF.Tau / 11, Size: width * (.11f + i * 3 % 4 * .015f)))
            .OrderByDescending(lump => MathF.Sin(lump.Turn))
            .Select(lump => Oval(x + MathF.Cos(lump.Turn) * width * .46f, y + MathF.Sin(lump.Turn) * width * .09f, lump.Size, lump.Size * .7f, "#A87550", "#6B452A"))));

    /// <summary>
    /// The size scales the puffs and their distances but not x and y. At 1.5 the cloud is 465 wide;
    /// the middle puff comes last and hides the seam.
    /// </summary>
    static Node Cloud(float x, float y, float size) => Group("cream", x, y, 0, 0,
        Oval(-80 * size, 0, 150 * size, 120 * size, Color.White, "#E6ECF5"),
        Oval(80 * size, 0, 150 * size, 120 * size, Color.White, "#E6ECF5"),
        Oval(0, 40 * size, 180 * size, 140 * size, Color.White));

    // Melted, as wide as this: a shining puddle, or what runs down from somewhere.
    static Node Melted(float x, float y, float width) => AsOne(
        Cut("M -500 0 Q -520 -90 -340 -80 Q -220 -140 -80 -100 Q 80 -150 220 -90 Q 400 -110 460 -30 Q 560 20 440 60 Q 360 120 200 90 Q 40 150 -120 100 Q -300 130 -360 70 Q -500 70 -500 0 Z", 16, "#9A5A34", dark),
        Stroke("M -390 -20 Q -330 -60 -200 -62 M -140 -72 L -90 -76 M 250 50 Q 350 60 390 20", 16, "#FFFFFF70"),
        Oval(-560, -70, 60, 30, "#8A4F2D", dark), Oval(570, -50, 80, 36, "#8A4F2D", dark)).Sized(width / 1100).At(x, y);

    /// <summary>
    /// Each drip is centred half its length below y, so all hang from the same height. Lengths 60,
    /// 110 and 40 from y -390 end at -450, -500 and -430. The step of 46 leaves 12 between drips 34
    /// wide.
    /// </summary>
    static Node Drips(float x, float y, params IEnumerable<float> lengths) => AsOne(lengths.Select((length, i) => Box(x + i * 46, y - length / 2, 34, length, 17, "#8A4F2D", dark).Sized(1)));

    // Somebody who has had chocolate.
    static Node Brown(string who, float x, float size = 1, Pose pose = Pose.Stand, float y = Ground) =>
        Friend(who, x, pose, size, y).Feels(Feeling.Yummy).OnFace(Oval(0, 0, 0, 0, "#7A4528C0"), .3f, .2f);

    // An ant on her way to a party, with something on her back.
    static Node Ant(float x, float y, float size, Sprite? carries = null, float at = 0, float by = 900) => AsOne(
        Pic("🐜", 0, 0, size), carries is null ? null : Pic(carries, 0, size * .55f, size * .75f)).At(x, y).Moves(x + by, y, at, by / 220);

    /// <summary>
    /// The ants line up to the left of x, 1.15 sizes apart: at size 150 from x 700 they stand at
    /// 700, 527.5 and 355. They start together and go equally far at one speed, so the line keeps
    /// its spacing.
    /// </summary>
    static Node Ants(float x, float y, float size, Sprite carries, int count = 3) => AsOne(Enumerable.Range(0, count).Select(i => Ant(x - i * size * 1.15f, y, size, carries, .2f)));
}
