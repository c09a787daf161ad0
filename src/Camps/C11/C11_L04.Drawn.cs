/*
 * Paints the lesson's rubbish as named sprites and builds the bins out of simple shapes.
 * PaintTheThings registers each drawing under one of the constants, and a word after a slash in
 * the name picks a variant. The bins come in layers that callers put together: Lid behind,
 * contents between, Front before them, or Front with Flap on top when the bin is shut. Their
 * measures are shares of one size, counted up from the foot, and their colours and signs come from
 * the kinds table.
 */
namespace Kestova.Camps;

// The four bins, and what has been thrown away: torn, bitten, empty.
public sealed partial class C11_L04
{
    /// <summary>
    /// Names to paint under and to ask for. Jar and Bag are asked for with a slash and one more
    /// word, as in "brown paper bag/torn".
    /// </summary>
    const string Sheet = "piece of cardboard", Jar = "open jar", Bag = "brown paper bag", Bone = "fish bone", Core = "apple core", Shell = "empty eggshell", OldBread = "green bread",
        HalfATicket = "half a ticket", TornLetter = "torn letter", InABin = "inside of a bin", EmptyCan = "empty can";

    /// <summary>Green, and with a cork: one sees that it is of glass.</summary>
    static readonly string Bottle = Dyed("vinegar", "#4DBB5F");

    /// <summary>
    /// What tells the bins apart. The key is also the word written on the bin, and one that isn't
    /// here throws on lookup. A null sign gives a bin without picture or word. Static fields are
    /// set from top to bottom, so Bottle has to stay above this table and in the same source:
    /// otherwise it would still be null when read here.
    /// </summary>
    static readonly Dictionary<string, (Color Top, Color Bottom, Sprite? Sign)> kinds = new()
    {
        ["paper"] = ("#5AA7F2", "#2F6FC9", "📰"),
        ["glass"] = ("#62CF76", "#2F9A4A", Bottle),
        ["food"] = ("#B98255", "#7C5232", "🍎"),
        ["metal"] = ("#FFD44F", "#E0A41F", "🔧"),
        ["black"] = ("#6A7088", "#2B3040", null),
        ["white"] = ("#FFFFFF", "#CBD6E6", null),
    };

    /// <summary>
    /// Run by the runtime on loading the module, so that the names are known before a scene asks
    /// for them. Coordinates are pixels of each sprite's own canvas, with y going down.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheThings()
    {
        Sprite.Paint(Sheet, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 70 96 L 200 72 L 214 10 L 330 2 L 336 56 L 462 60 L 486 420 L 44 470 Z", "#DCBE90", "#C4A676");
            Drawn.Line(canvas, "M 204 74 L 336 58", "#9C6A3C", 7);
            Drawn.Line(canvas, "M 262 90 L 272 440", "#9C6A3C90", 7);
            // The wavy edge, in relative curves, each starting where the last one ended. One round
            // goes 36 to the right and 6 up, so twelve lead from (48, 462) to (480, 390).
            Drawn.Line(canvas, $"M 48 462 {string.Concat(Enumerable.Repeat("q 9 -24 18 -2 q 9 18 18 -4 ", 12))}", "#8A5A30", 8);
            Drawn.Line(canvas, "M 150 360 V 190 M 104 236 L 150 184 L 196 236", "#7A4C28", 20);
            Drawn.Fill(canvas, "M 318 180 L 440 172 L 446 262 L 324 270 Z", "#FFFFFF", "#E6EEF7");
            // The writing slopes 5 in 80, close to the 8 in 122 of the label under it, so it looks
            // printed on.
            foreach (var y in new[] { 206, 236 }) Drawn.Line(canvas, $"M 342 {y} l 80 -5", "#8FA3C2", 9);
        });
        // "open jar/empty", or with jam, flowers or fireflies.
        Sprite.Paint(Jar, 512, (canvas, how) =>
        {
            using var paint = new SKPaint { IsAntialias = true };
            // DrawOval takes half the width and half the height. The one paint is shared and keeps
            // the last colour, which is why the rectangles below set theirs first.
            void Spot(float x, float y, float wide, float high, Color color)
            {
                paint.Color = color;
                canvas.DrawOval(x, y, wide, high, paint);
            }
            // Flowers need room above, so their jar shrinks to .76 about (256, 500): it stays on
            // the ground while its neck goes from 92 down to 190. The Restore below ends this
            // before the blossoms are put on in full size.
            canvas.Save();
            if (how[0] == "flowers") canvas.Concat(SKMatrix.CreateScale(.76f, .76f, 256, 500));
            const string glass = "M 150 92 H 362 V 128 Q 420 146 420 204 V 440 Q 420 494 366 494 H 146 Q 92 494 92 440 V 204 Q 92 146 150 128 Z";
            Drawn.Fill(canvas, glass, "#CDEFFFD0", "#86CCEFD0");
            // Keeps the contents inside the outline, so the rectangles may be wider and deeper
            // than the glass. Rim, shine and label come afterwards and lie over the contents.
            Drawn.Within(canvas, glass, () =>
            {
                // Just a layer at the bottom and three blots on the glass: the jam is nearly gone.
                if (how[0] == "jam")
                {
                    paint.Color = (Color)"#D9304A";
                    canvas.DrawRect(80, 400, 352, 110, paint);
                    foreach (var (x, y) in new[] { (120, 230), (386, 290), (330, 180) }) Spot(x, y, 34, 46, "#D9304AD0");
                }
                // Leaves only this inner drawing; the rim, the shine and the label still follow.
                if (how[0] != "flowers") return;
                paint.Color = (Color)"#6CC0F090";
                canvas.DrawRect(80, 250, 352, 250, paint);
                foreach (var way in new[] { "M 210 476 L 180 60", "M 256 480 L 262 40", "M 300 476 L 340 60" }) Drawn.Line(canvas, way, "#3FA04E", 17);
            });
            if (how[0] == "fireflies")
                foreach (var (x, y, size) in new[] { (180, 230, 30), (330, 200, 24), (256, 330, 36), (160, 400, 24), (350, 400, 30), (262, 170, 20) })
                {
                    // Three discs, each smaller and denser than the last, make a glow. For a size
                    // of 30 the radii are 69, 45 and 24. The large one has to come first, or it
                    // would veil the bright middle.
                    Spot(x, y, size * 2.3f, size * 2.3f, "#FFE45C50");
                    Spot(x, y, size * 1.5f, size * 1.5f, "#FFE97890");
                    Spot(x, y, size * .8f, size * .8f, "#FFFBD8");
                }
            Spot(256, 90, 112, 24, "#7FB8D470");
            Drawn.Line(canvas, "M 144 90 Q 150 114 256 116 Q 362 114 368 90 Q 362 66 256 64 Q 150 66 144 90 Z", "#F4FCFF", 12);
            Drawn.Line(canvas, "M 126 220 V 400", "#FFFFFFC0", 16);
            Drawn.Fill(canvas, "M 186 250 H 326 Q 340 250 340 264 V 384 Q 340 398 326 398 H 186 Q 172 398 172 384 V 264 Q 172 250 186 250 Z", "#FFF8E8", "#F3E2C4");
            Drawn.PutAround(canvas, "🍓", 256, 324, 118);
            // Must come before the blossoms, whose places are meant for the whole canvas. They
            // also cover the upper ends of the stems, which the outline cuts off at the neck.
            canvas.Restore();
            if (how[0] == "flowers")
                foreach (var (flower, x, y, size) in new[] { ("🌸", 166, 130, 180), ("🌼", 348, 130, 190), ("🌺", 258, 84, 160) }) Drawn.PutAround(canvas, flower, x, y, size);
        });
        Sprite.Paint(Bag, 512, (canvas, how) =>
        {
            // The whole bag in one function, so that it can be drawn as it is or with a piece
            // missing.
            void Paints()
            {
                // Two handles, the darker one behind and the lighter one 14 lower in front. Their
                // ends reach below 140, where the bag, drawn next, hides them.
                foreach (var y in new[] { 0, 14 }) Drawn.Line(canvas, $"M 190 {150 + y} Q 190 {26 + y} 256 {26 + y} Q 322 {26 + y} 322 {150 + y}", y == 0 ? "#A9743F" : "#D9A56B", 16);
                Drawn.Fill(canvas, "M 96 140 H 416 L 436 480 Q 436 496 420 496 H 92 Q 76 496 76 480 Z", "#DCBE90", "#C4A676");
                Drawn.Fill(canvas, "M 344 140 H 416 L 436 480 Q 436 496 420 496 H 366 Z", "#C2A67C", "#AE9468");
                Drawn.PutAround(canvas, "🧡", 214, 320, 150);
            }
            // The tear begins left of the bag and above it, so the upper left corner goes
            // altogether and no thin edge is left standing.
            if (how[0] == "torn") Drawn.Without(canvas, "M 60 130 H 226 L 196 186 L 236 226 L 176 250 L 186 304 L 130 272 L 60 310 Z", Paints);
            else Paints();
        });
        Sprite.Paint(Bone, 512, canvas =>
        {
            // Draws all bones dark and 12 thicker, then all of them again in the light colour,
            // which leaves a rim of 6 on either side. With the colours as the outer loop, no dark
            // line crosses where ribs meet the spine.
            foreach (var (color, more) in new[] { ("#A9A08C", 12), ("#FFFDF4", 0) })
            {
                Drawn.Line(canvas, "M 150 256 H 430", color, 20 + more);
                foreach (var (x, far) in new[] { (214, 96), (272, 84), (330, 66), (384, 46) }) Drawn.Line(canvas, $"M {x - 18} {256 - far} Q {x + 16} 256 {x - 18} {256 + far}", color, 16 + more);
                Drawn.Line(canvas, "M 426 256 L 490 180 Q 470 256 490 332 Z", color, 16 + more);
            }
            // Comes after the bones, so that the head covers the front end of the spine.
            Drawn.Fill(canvas, "M 190 160 Q 60 150 14 256 Q 60 362 190 352 Q 160 256 190 160 Z", "#8CC8E8", "#5A9CCB");
            Drawn.Line(canvas, "M 78 212 l 40 40 m 0 -40 l -40 40", "#33475E", 13);
            Drawn.Line(canvas, "M 40 300 Q 76 290 100 310", "#33475E", 10);
        });
        Sprite.Paint(Core, 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 110 Q 262 50 300 24", "#7A4C28", 18);
            Drawn.Fill(canvas, "M 130 120 Q 190 70 256 106 Q 322 70 382 120 Q 390 150 350 176 Q 292 250 346 340 Q 396 372 384 410 Q 330 480 256 456 Q 182 480 128 410 Q 116 372 166 340 Q 220 250 162 176 Q 122 150 130 120 Z", "#FFF3CC", "#EBD698");
            // The skin left at the top, and below it at the bottom, follows the same points as the
            // core's outline. Change the outline and these two paths have to change with it.
            Drawn.Fill(canvas, "M 130 120 Q 190 70 256 106 Q 322 70 382 120 Q 390 150 350 176 Q 256 150 162 176 Q 122 150 130 120 Z", "#F0524A", "#C7303A");
            Drawn.Fill(canvas, "M 166 340 Q 256 372 346 340 Q 396 372 384 410 Q 330 480 256 456 Q 182 480 128 410 Q 116 372 166 340 Z", "#E2453F", "#B3242F");
            foreach (var x in new[] { 238, 276 }) Drawn.Line(canvas, $"M {x} 240 v 26", "#6A3B22", 15);
            Drawn.PutAround(canvas, "🪱", 390, 250, 220);
        });
        Sprite.Paint(Shell, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 92 300 L 150 250 L 196 306 L 256 246 L 316 306 L 362 250 L 420 300 Q 420 480 256 486 Q 92 480 92 300 Z", "#FFE6CC", "#E0A878");
            // Turns only what is drawn after it: the upper half of the shell, tipped about its own
            // middle. The lower half must therefore come before.
            canvas.RotateDegrees(24, 330, 130);
            Drawn.Fill(canvas, "M 210 190 Q 226 20 330 20 Q 434 20 450 190 L 410 150 L 370 196 L 330 150 L 290 196 L 250 150 Z", "#FFEBD6", "#E5B286");
        });
        Sprite.Paint(OldBread, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 90 200 Q 40 70 170 60 H 350 Q 470 70 422 200 V 430 Q 422 470 384 470 H 128 Q 90 470 90 430 Z", "#C98A4B", "#9C6230");
            Drawn.Fill(canvas, "M 124 200 Q 76 100 176 92 H 340 Q 436 100 388 200 V 414 Q 388 438 364 438 H 148 Q 124 438 124 414 Z", "#FFF0CC", "#F0D6A0");
            Drawn.Line(canvas, "M 300 96 L 276 160 L 316 200 L 290 250", "#9C6230", 11);
            using var paint = new SKPaint { IsAntialias = true };
            // Each patch of mould is drawn twice, in full and then at .6 in a lighter green: a
            // radius of 52 gets an inner one of 31.
            foreach (var (x, y, far) in new[] { (170, 250, 52), (222, 300, 34), (150, 340, 30), (330, 330, 44), (290, 200, 28) })
                foreach (var (share, color) in new[] { (1f, "#5FA05CB0"), (.6f, "#8CCB7AD0") })
                {
                    paint.Color = (Color)color;
                    canvas.DrawCircle(x, y, far * share, paint);
                }
        });
        Sprite.Paint(HalfATicket, 512, canvas =>
        {
            // The right side is the torn zigzag, and the curve on the left is the notch of a
            // ticket.
            Drawn.Fill(canvas, "M 60 140 H 440 L 396 190 L 450 230 L 392 276 L 446 320 L 400 372 H 60 V 296 Q 100 290 100 256 Q 100 222 60 216 Z", "#FFD95C", "#F0B02E");
            Drawn.PutAround(canvas, "🎬", 246, 254, 190);
        });
        Sprite.Paint(EmptyCan, 512, canvas =>
        {
            // The open lid stands up behind the can. It reaches down to 176 and the can begins at
            // 150, so the body covers its lower end.
            Drawn.Fill(canvas, Drawn.Circle(256, 92, 84), "#E4EAF4", "#A9B4C8");
            Drawn.Fill(canvas, "M 116 150 H 396 V 470 Q 256 520 116 470 Z", "#F1F5FC", "#9AA6BC");
            foreach (var y in new[] { 210, 270, 330, 390, 450 }) Drawn.Line(canvas, $"M 120 {y} Q 256 {y + 34} 392 {y}", "#7F8CA470", 10);
            using var paint = new SKPaint { IsAntialias = true, Color = (Color)"#4A5266" };
            // Drawn last, as the dark opening lies over both the top edge of the can and the foot
            // of the lid.
            canvas.DrawOval(256, 150, 138, 24, paint);
        });
        Sprite.Paint(TornLetter, 512, canvas =>
        {
            // Both halves use the same points along the tear, so that they fit each other. A
            // change in one belongs in the other too.
            const string left = "M 0 0 H 250 L 210 120 L 262 200 L 214 290 L 260 380 L 220 512 H 0 Z", right = "M 512 0 H 250 L 210 120 L 262 200 L 214 290 L 260 380 L 220 512 H 512 Z";
            foreach (var (half, turn, away) in new[] { (left, -9, -22), (right, 8, 26) })
            {
                canvas.Save();
                // Transforms act on the drawing from the last to the first: each half is turned,
                // moved aside and then shrunk. The halves move 22 and 26 apart, which is 48 * .88
                // = 42 in the end. Shrinking leaves about 31 free on each side, so that the turned
                // corners have room.
                canvas.Concat(SKMatrix.CreateScale(.88f, .88f, 256, 256));
                canvas.Translate(away, 0);
                canvas.RotateDegrees(turn, 256, 300);
                Drawn.Part(canvas, "💌", half);
                canvas.Restore();
            }
        });
        Sprite.Paint(InABin, 1024, canvas =>
        {
            // Plain up to half the radius, that is 350 from the middle, and from there darker and
            // darker up to 700.
            using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(512, 420), 700, [(Color)"#D99A1E", (Color)"#8A5A14"], [.5f, 1], SKShaderTileMode.Clamp) };
            // An ellipse about (512, 350), 402 to each side and 410 up and down. It runs from -60
            // to 760, so the hole is open at the top of the canvas.
            const string hole = "M 110 350 a 402 410 0 1 0 804 0 a 402 410 0 1 0 -804 0 Z";
            Drawn.Without(canvas, hole, () => canvas.DrawPaint(paint));
            // Drawn outside of Without, so that the bright edge isn't cut away along with the
            // hole.
            Drawn.Line(canvas, hole, "#FFE07A", 34);
        });
    }

    /// <summary>Its lid is up, and whatever is in it sticks out: placed from the middle of its rim.</summary>
    static Node Open(string kind, float x, float size, params IEnumerable<IPiece?> inside) =>
        Group(kind, x, Feet, 0, 0, [.. Lid(kind, size), Group("inside", 0, size * .76f, 0, 0, inside), .. Front(kind, size)]);

    /// <summary>
    /// The flap comes after the front. It is centred at .82 of the size and .13 high, so it starts
    /// at .755, a little under the rim's upper edge at .785, and no gap shows.
    /// </summary>
    static Node Shut(string kind, float x, float size) => Group(kind, x, Feet, 0, 0, [.. Front(kind, size), Flap(kind, size).At(0, size * .82f)]);

    /// <summary>
    /// The handle is drawn first and sinks a little into the lid, which hides its lower edge.
    /// </summary>
    static Node Flap(string kind, float size) => AsOne(
        Box(0, size * .075f, size * .24f, size * .07f, size * .03f, kinds[kind].Bottom), Box(0, 0, size * .94f, size * .13f, size * .055f, kinds[kind].Top.Lighter(.25f), kinds[kind].Top));

    /// <summary>
    /// What lies behind the contents: the raised lid, and the dark opening at .76 of the size, the
    /// height from which Open places its contents. It has to come before the contents, and Front
    /// after them.
    /// </summary>
    static IEnumerable<Node> Lid(string kind, float size) =>
    [
        Box(0, size * .98f, size * .8f, size * .5f, size * .08f, kinds[kind].Top.Lighter(.15f), kinds[kind].Bottom).Turned(-4),
        Oval(0, size * .76f, size * .78f, size * .16f, "#3A3F52"),
    ];

    /// <summary>
    /// What lies before the contents. The body hangs down from .76 of the size, so it hides the
    /// lower half of the opening and whatever reaches below the rim.
    /// </summary>
    static IEnumerable<Node> Front(string kind, float size)
    {
        var (top, bottom, sign) = kinds[kind];
        // The order counts: two wheels, the body and the rim are the first four, and a bin seen
        // from near takes just those, to leave out the sign and the word. A new shape for the bin
        // itself would change what Take(4) gives.
        return
        [
            Oval(-size * .26f, size * .04f, size * .16f, size * .16f, "#3A3F52"), Oval(size * .26f, size * .04f, size * .16f, size * .16f, "#3A3F52"),
            Cut($"M {Point(-size * .42f, 0)} L {Point(size * .42f, 0)} L {Point(size * .33f, size * .7f)} L {Point(-size * .33f, size * .7f)} Z", size * .06f, top, bottom).At(0, size * .76f),
            Box(0, size * .74f, size * .9f, size * .09f, size * .04f, top.Lighter(.2f), top),
            .. sign is null ? [] : new[]
            {
                Oval(0, size * .41f, size * .29f, size * .29f, "#FFFFFFD8"), Pic(sign, 0, size * .41f, size * .22f),
                Text(kind, size * .135f, 0, size * .175f, size * .7f, size * .17f, Color.White, weight: 800),
            },
        ];
    }

    /// <summary>A bin's eyes, just under its rim. The mouth is where its lid goes up.</summary>
    static Node Eyes(float size, bool laughs = false) => AsOne(new[] { -1, 1 }.SelectMany(side => new[]
    {
        Oval(side * size * .27f, size * .54f, size * .1f, size * .06f, "#FF7D94B0"),
        laughs ? Stroke($"M {Point(-size * .05f, 0)} Q {Point(0, -size * .09f)} {Point(size * .05f, 0)}", size * .025f, "#2B2233").At(side * size * .17f, size * .6f)
            : Oval(side * size * .17f, size * .62f, size * .12f, size * .14f, "#FFFFFF"),
        laughs ? AsOne() : Oval(side * size * .165f, size * .615f, size * .075f, size * .095f, "#2B2233"),
        laughs ? AsOne() : Oval(side * size * .165f - size * .015f, size * .64f, size * .026f, size * .03f, "#FFFFFF"),
    }));

    /// <summary>
    /// Inside Open, x and y count from the middle of the rim. A bottle of 280 at a height of 90
    /// reaches from 50 below the rim to 230 above it, and the front hides the part below.
    /// </summary>
    static Node In(Sprite thing, float x, float y, float size, float turn = 0) => Pic(thing, x, y, size).Floating().Turned(turn);

    /// <summary>He looks out of a bin of this size.</summary>
    static Node BearIn(float size, Pose does = Pose.Sleep, Feeling feels = Feeling.Tired) => Friend("bear", 0, does == Pose.Sleep ? Pose.Stand : does, size / 560, -size * .34f).Floating().Feels(does == Pose.Sleep ? Feeling.Asleep : feels);

    /// <summary>Somebody in a cardboard box, placed from its middle.</summary>
    static Node InTheBox(float x, float y, float size, params IEnumerable<IPiece?> who) => AsOne([Pic("open-box", x, y, size), .. who, Pic("front of the open box", x, y, size).Floating()]);

    /// <summary>
    /// Mess steps through these by three, starting from its size. With eight entries, eight pieces
    /// in a row all differ: from a size of 200 come 0, 3, 6, 1, 4, 7, 2, 5. With a count divisible
    /// by three, only a third of them would turn up. It also raises each second piece by .18 of the
    /// size and turns them by -25, -8, 9 and so on, so that the same call gives the same mess.
    /// </summary>
    static readonly Sprite[] litter = ["🥤", "banana-skin", "🎉", "🥫", "📰", Bottle, "🍕", "old-boot"];

    /// <summary>What a party leaves on the ground, from far away to near by.</summary>
    static Node Mess(int count, float from, float to, float y, float size) => AsOne(Enumerable.Range(0, count).Select(i =>
        Pic(litter[(i * 3 + (int)size) % litter.Length], from + (to - from) * (i + .5f) / count, y + i % 2 * size * .18f, size).Turned(i * 67 % 50 - 25)));
}
