/*
 * Builds the scenes of a lesson about dressing up: a story, a song, two searches for hidden things
 * and a spelling game. Paint runs when the module is loaded and hands composed pictures to
 * Sprite.Paint under names, by which the scenes ask for them later. V2, V3, V5, V6 and V8 put
 * their node trees together with small helpers, which dress the figure they are given and return
 * that same figure, or furnish a place. The searches and the spelling also fill a part object that
 * holds nodes of the scene itself. Spots, questions and answers find one another by name, and
 * pieces listed later lie above earlier ones.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everyone comes to Pip's party with a mask. Who is who?</summary>
public sealed partial class C2_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The dress-up box", "🎭");

    public override Place[] Places =>
    [
        Place.Party,
        Place.Island,
        Place.Theatre,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Snow,
        Place.CampSite,
        Place.Farm,
    ];

    /// <summary>
    /// Eight names, as many as there are Places. The third, mei, sings in V3, and the fifth, mouse,
    /// gives the answers in V5, so the order counts here.
    /// </summary>
    public override string[] Hosts => ["pip", "rabbit", "mei", "zarir", "mouse", "owl", "panda", "fox"];

    /// <summary>
    /// These texts are the keys under which Paint registers the pictures and by which scenes ask
    /// for them, so both sides should go through the constants.
    /// </summary>
    const string Party = "party table", Mask = "party mask";

    // As somebody wears them.
    const string WornMask = "party mask on a face", WornTie = "tie with a collar";

    const string Clown = "laughing clown", Curls = "clown's curls", RedNose = "clown's nose";

    const string DressingRoom = "mirror with lamps and a rail of clothes";

    /// <summary>
    /// A module initializer is called by the runtime when the assembly is loaded. It has to be
    /// static, without parameters and reachable within the assembly, so keep the signature as it
    /// is.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The order makes the overlaps: the cake's foot is at 10 - 165 = -155, below the table's
        // upper edge at -140, and the table, painted later, hides those 15 units. The legs come
        // last and reach 15 into the table top.
        Sprite.Paint(Party, () =>
        [
            Pic("🎈", -190, 150, 260),
            Pic("🎈", 190, 170, 260),
            Pic("🎂", 0, 10, 330),
            Box(0, -170, 560, 60, 26, "#FF8FB8", "#E0608F"),
            Box(-200, -240, 44, 110, 14, "#C98E5C"),
            Box(200, -240, 44, 110, 14, "#C98E5C"),
        ]);
        Sprite.Paint(Mask, 512, canvas =>
        {
            // Eyes look out of its two holes.
            const string outline = "M 30 210 Q 140 120 256 190 Q 372 120 482 210 Q 506 370 392 396 Q 300 404 256 326 Q 212 404 120 396 Q 6 370 30 210 Z";
            // The arcs have sweep flag 0 and so run against the outline, which goes clockwise.
            // Joined with it in one path, they are cut out of the fill. Their middles, 154 and
            // 358, lie 102 to either side of 256.
            const string holes = "M 92 282 a 62 46 0 1 0 124 0 a 62 46 0 1 0 -124 0 Z M 296 282 a 62 46 0 1 0 124 0 a 62 46 0 1 0 -124 0 Z";
            // The three feathers start at the same point inside the mask and are drawn before it,
            // so its fill hides where they meet.
            Drawn.Line(canvas, "M 256 190 Q 210 90 150 40", "#FF7FA8", 54);
            Drawn.Line(canvas, "M 256 190 Q 300 90 362 40", "#3DB8FF", 54);
            Drawn.Line(canvas, "M 256 190 V 26", "#FFC93C", 54);
            Drawn.Fill(canvas, $"{outline} {holes}", "#B67BFF", "#7A3FD6");
            Drawn.Line(canvas, outline, "#FFD23F", 14);
            Drawn.Line(canvas, holes, "#FFD23F", 12);
        });
        Sprite.Paint(WornMask, 512, canvas =>
        {
            // The filter works on the finished layer, so the shadow follows the mask's shape,
            // holes included. At 472 of 512 the mask leaves 30 pixels free below, where the shadow
            // falls.
            using var shadow = ShadowBelow(10);
            canvas.SaveLayer(shadow);
            Drawn.Put(canvas, Mask, 20, 10, 472);
            canvas.Restore();
        });
        Sprite.Paint(WornTie, 512, canvas =>
        {
            // Tie and collar share one layer and thus one shadow. With a layer for each, the
            // collar would throw its own shadow onto the tie.
            using var shadow = ShadowBelow(8);
            canvas.SaveLayer(shadow);
            Drawn.PutAround(canvas, "tie", 256, 256, 480);
            Drawn.Fill(canvas, "M 256 62 L 172 14 L 126 62 L 196 128 Z M 256 62 L 340 14 L 386 62 L 316 128 Z", Color.White, "#D5D9EE");
            canvas.Restore();
        });
        // One painter serves both: with the face it is a mask or a clown to look at, without it
        // the curls and hat can be laid round somebody's own face.
        Sprite.Paint(Clown, 1024, canvas => PaintClown(canvas, true));
        Sprite.Paint(Curls, 1024, canvas => PaintClown(canvas, false));
        Sprite.Paint(RedNose, 256, canvas => Ball(canvas, 128, 128, 240, 240, "#FF3B4E"));
        Sprite.Paint(DressingRoom, 1536, PaintDressingRoom);
        // Masked asks for its picture by the name that Worn makes, so a face has to be in this
        // list before it can be worn there. The loop variable is new in each round, and each
        // painter keeps its own face.
        foreach (var face in new[] { "head of a frog", "🤖", Clown }) Sprite.Paint(Worn(face), 1024, canvas => PaintWorn(canvas, face));
        // SeenFromNear finds a thing by its blurred name, so it has to be listed here. At 440 of
        // 512 there are 36 pixels left round it, enough for a blur of 9 to fade out before the
        // edge.
        foreach (var thing in new[] { "🎈", "🌿", "🏮" }) Sprite.Paint(Blurred(thing), 512, canvas =>
        {
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(9, 9) };
            canvas.SaveLayer(soft);
            Drawn.PutAround(canvas, thing, 256, 256, 440);
            canvas.Restore();
        });
        // With its middle at 205 and a size of 410, the cap touches the top of the canvas and
        // leaves 102 pixels empty below. That lifts it by a tenth of the picture wherever it is
        // worn.
        Sprite.Paint(OwlsCap, 512, canvas => Drawn.PutAround(canvas, "🧢", 256, 205, 410));
        Sprite.Paint(HatShelves, 1536, PaintHatShelves);
        // These are white, to be dyed.
        Sprite.Paint(HatBox, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 46 150 V 420 Q 256 520 466 420 V 150 Z", Color.White, "#D5D0DC");
            // The lid is wider than the box by 22 on either side and is drawn over it, so the
            // box's upper edge at 150 stays hidden.
            Drawn.Fill(canvas, "M 24 100 Q 256 20 488 100 V 176 Q 256 262 24 176 Z", Color.White, "#C4BECE");
            Drawn.Line(canvas, "M 30 104 Q 256 190 482 104", "#B9B2C4", 8);
        });
        Sprite.Paint(Pegged, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 60 Q 256 90 472 60 L 482 440 Q 400 484 330 452 T 180 456 T 30 440 Z", Color.White, "#D9D9E6");
            Drawn.Line(canvas, "M 90 30 V 100 M 422 30 V 100", "#E8A860", 30);
        });
        Sprite.Paint(Balloon, 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 440 Q 230 470 262 510", "#C9C3D4", 8);
            // The knot's tip at 412 lies under the balloon, which reaches down to 222 + 210 = 432
            // and is drawn last, so there is no gap between them.
            Drawn.Fill(canvas, "M 226 456 L 256 412 L 286 456 Z", Color.White, "#C9C3D4");
            Ball(canvas, 256, 222, 380, 420, Color.White);
        });
        Sprite.Paint(GiftBox, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 110 300 H 914 V 860 H 110 Z", "#6FC8F5", "#3B86D8");
            // Seven dots in a row and five rows: i % 7 is the column, and the whole-number
            // division i / 7 is the row. The last, i = 34, is column 6 and row 4, at 856, 796. The
            // ribbon is drawn afterwards and covers the middle column at 508.
            for (var i = 0; i < 35; i++) Drawn.Line(canvas, $"M {160 + i % 7 * 116} {380 + i / 7 * 104} v .1", "#FFFFFF80", 34);
            Drawn.Fill(canvas, "M 440 300 H 584 V 860 H 440 Z", "#FF7B8F", "#D93A5C");
            Drawn.Line(canvas, "M 110 312 H 914", "#1E4E9640", 24);
        });
        // The lid is a picture of its own so that it can be taken off and turned. It lies at 440
        // to 580 of 1024, nearly in the middle, and so it turns about itself.
        Sprite.Paint(GiftLid, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 70 440 H 954 V 580 H 70 Z", "#8FDBFF", "#4A9BE8");
            Drawn.Fill(canvas, "M 430 440 H 594 V 580 H 430 Z", "#FF8FA0", "#E0486A");
        });
        Sprite.Paint(ChestFront, 1024, canvas =>
        {
            // An SKRect takes left, top, right and bottom, so this keeps what lies below .478 ×
            // 1024, about 489. The chest is then drawn whole, at its usual place in the picture.
            canvas.ClipRect(new(0, Rim * 1024, 1024, 1024));
            Drawn.Put(canvas, "open chest", 0, 0, 1024);
        });
    }

    /// <summary>
    /// Laid over the open chest with the same position and size, it covers that picture exactly.
    /// Whatever is placed between the two seems to stand in the chest.
    /// </summary>
    const string ChestFront = "front of the chest";

    // Where the front of the open chest begins, from above.
    const float Rim = .478f;

    /// <summary>
    /// Both the painting and the wearing go through this name, so a change here reaches both.
    /// </summary>
    static string Worn(string face) => $"mask with a strap: {face}";

    // It bends round the face: its rim is in the shade, and so is the fur under it.
    static void PaintWorn(SKCanvas canvas, Sprite face)
    {
        // The strap is drawn before the layer is opened: it lies behind the mask and gets neither
        // its shade nor its shadow. The lighter, thinner line a little higher makes it look round.
        Drawn.Line(canvas, "M 108 452 Q 512 560 916 452", "#7A3FD6", 44);
        Drawn.Line(canvas, "M 108 446 Q 512 552 916 446", "#B67BFF", 20);
        using var shadow = ShadowBelow(16);
        canvas.SaveLayer(shadow);
        Drawn.Put(canvas, face, 82, 82, 860);
        // SrcATop paints just where the layer already has something, so the rectangle shades the
        // mask and not the empty canvas round it. White fades out halfway to the rim, and from
        // there the dark grows. The drop shadow is made at Restore, after this, and so it is not
        // tinted.
        using var rim = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(new(450, 430), 500, [SKColors.White.WithAlpha(70), SKColors.Transparent, ((SKColor)(Color)"#4A1E78").WithAlpha(150)], [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(0, 0, 1024, 1024, rim);
        canvas.Restore();
    }

    /// <summary>
    /// The drop shadow filter keeps what is drawn and adds the shadow beneath it. The blur grows
    /// with the distance: 16 gives 14.4. The caller owns the paint and disposes of it.
    /// </summary>
    static SKPaint ShadowBelow(float far) =>
        new() { ImageFilter = SKImageFilter.CreateDropShadow(0, far, far * .9f, far * .9f, ((SKColor)(Color)"#3B1440").WithAlpha(130)) };

    /// <summary>
    /// Wide and tall are full widths, halved for DrawOval, which takes radii. The light sits up and
    /// to the left of the middle: for 240 by 240 it is moved by 38.4 and 48, with a radius of 168.
    /// The far edge lies beyond that, and Clamp keeps it in the darkest colour.
    /// </summary>
    static void Ball(SKCanvas canvas, float x, float y, float wide, float tall, Color color)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(x - wide * .16f, y - tall * .2f), MathF.Max(wide, tall) * .7f, [color.Lighter(.45f), color, color.Darker(.28f)], [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawOval(x, y, wide / 2, tall / 2, paint);
    }

    // Curls and a small hat, and below them a laughing face, or whoever wears them.
    static void PaintClown(SKCanvas canvas, bool hasFace)
    {
        Drawn.Line(canvas, "M 135 640 Q 60 160 512 150 Q 964 160 889 640", "#1FA597", 150);
        // Nine curls are given for one side, and side mirrors them about the middle at 512, which
        // makes 18. They come after the thick arch of hair and break up its smooth edge.
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, size) in new[] { (60, 185, 210), (205, 125, 235), (235, 255, 180), (335, 225, 255), (330, 375, 175), (395, 385, 225), (350, 510, 185), (400, 540, 215), (365, 660, 220) })
                Ball(canvas, 512 + side * x, y, size, size, "#2FC4B2");
        // Between hair and hat, so the face covers the inner curls and the hat still sits on top.
        // Without a face the middle stays open for whoever wears the curls.
        if (hasFace)
        {
            Ball(canvas, 512, 540, 790, 800, "#FFEBD6");
            foreach (var side in new[] { -1, 1 })
            {
                Ball(canvas, 512 + side * 165, 440, 190, 230, "#8FC7FF");
                Ball(canvas, 512 + side * 270, 640, 130, 100, "#FF9DB0");
                Drawn.Line(canvas, $"M {512 + side * 105} 470 Q {512 + side * 165} 380 {512 + side * 225} 470", "#3B1440", 30);
            }
            // Lips, open mouth and tongue each lie within the one before, from 424 wide to 320 and
            // 164, so they have to be drawn in this order.
            Drawn.Fill(canvas, "M 300 670 Q 512 770 724 670 Q 700 890 512 890 Q 324 890 300 670 Z", "#FF5A70", "#E03A5C");
            Drawn.Fill(canvas, "M 352 714 Q 512 784 672 714 Q 640 842 512 842 Q 384 842 352 714 Z", "#7A1F3D", "#A82F4E");
            Drawn.Fill(canvas, "M 430 818 Q 512 760 594 818 Q 560 842 512 842 Q 464 842 430 818 Z", "#FF9DB0", "#FF7F98");
            Drawn.PutAround(canvas, RedNose, 512, 590, 160);
        }
        Drawn.Fill(canvas, "M 400 200 L 540 10 L 640 190 Q 520 250 400 200 Z", "#FFD95A", "#F59A3F");
        Ball(canvas, 540, 44, 84, 84, "#FF7FA8");
    }

    // Hats of all kinds in the light of small lamps.
    static void PaintHatShelves(SKCanvas canvas)
    {
        canvas.Translate(768, 768);
        canvas.Scale(1536 / World.Width, 1536 / World.Height);
        // The lamps' light is drawn inside this layer together with the hats and shelves, so a
        // single blur softens the whole at Restore.
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(3, 3) };
        canvas.SaveLayer(soft);
        string[] hats = ["👒", "witchs-hat", "🎓", "woolly-hat", "👑", "cooks-hat", "paper-hat", "⛑️", "beekeepers-hat", "peaked-cap", "👒", "🎓"];
        foreach (var (i, hat) in hats.Index())
        {
            // Six columns, 320 apart, and two rows, 270 apart. Hat 7, for example, is in column 1
            // and row 1, at -480, -60. More than twelve hats would need a third shelf.
            var (x, y) = (-800 + i % 6 * 320, -330 + i / 6 * 270);
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), 190, [((SKColor)(Color)"#FFE9A6").WithAlpha(190), SKColors.Transparent], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(x, y, 190, light);
            Drawn.PutAround(canvas, hat, x, y, 210);
        }
        // The hats reach down to y + 105, that is -225 and 45, and the shelves begin at -230 and
        // 40. Drawn last, they cover the lowest 5 units, and the hats seem to stand on them.
        Drawn.Line(canvas, "M -1000 -215 H 1000 M -1000 55 H 1000", "#B97B4B", 30);
        canvas.Restore();
    }

    // It lies as softly behind everything as the room does.
    static void PaintDressingRoom(SKCanvas canvas)
    {
        // The painting uses the same units as the room, so when it is stretched to the size of the
        // world its shapes have the right proportions again, although the canvas is square.
        canvas.Translate(768, 768);
        canvas.Scale(1536 / World.Width, 1536 / World.Height);
        using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(-215, -180), 430, [((SKColor)(Color)"#FFE3A0").WithAlpha(190), SKColors.Transparent], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(-215, -180, 430, light);
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(2.5f, 2.5f) };
        // Everything from here to Restore is softened as one picture. Blurred one by one, the
        // pieces would let those beneath show through at their edges.
        canvas.SaveLayer(soft);
        const string glass = "M -350 -340 H -80 V -40 H -350 Z";
        Drawn.Line(canvas, glass, "#C9577A", 64);
        Drawn.Fill(canvas, glass, "#FFF8E0", "#B9D4F0");
        Drawn.Line(canvas, "M -310 -190 L -210 -300 M -300 -120 L -150 -285", "#FFFFFFB0", 18);
        foreach (var y in new[] { -340, -265, -190, -115, -40 })
            foreach (var x in y is -340 ? new[] { -350, -282, -215, -148, -80 } : [-350, -80])
            {
                Drawn.Line(canvas, $"M {x} {y} v .1", "#FFE9A690", 66);
                Drawn.Line(canvas, $"M {x} {y} v .1", "#FFFBE8", 36);
            }
        // The drawers begin at 20 and the table top, drawn after them, ends at 34, so their upper
        // edges are hidden. The handles follow on top.
        Drawn.Fill(canvas, "M -420 20 H -300 V 225 H -420 Z M -130 20 H -10 V 225 H -130 Z", "#E98BA4", "#C9577A");
        Drawn.Fill(canvas, "M -440 -10 H 10 V 34 H -440 Z", "#FFB3C4", "#E98BA4");
        Drawn.Line(canvas, "M -360 85 v .1 M -360 165 v .1 M -70 85 v .1 M -70 165 v .1", "#FFD95A", 22);
        Drawn.Put(canvas, "💐", -75, -125, 125);
        Drawn.Line(canvas, "M 330 190 V -365 H 925 V 190", "#D9A441", 18);
        // Index gives the place of each dress on the rail: i = 4 hangs at 400 + 448 = 848, still
        // short of the right pole at 925. A sixth at 960 would hang outside.
        foreach (var (i, dress) in new[] { "👗", "🧥", "👘", "👚", "👗" }.Index())
        {
            Drawn.Line(canvas, $"M {400 + i * 112} -365 v 60", "#8E6A3A", 8);
            Drawn.PutAround(canvas, dress, 400 + i * 112, -215, 250);
        }
        canvas.Restore();
    }

    /// <summary>Somebody behind a mask, which is as wide as the head. After so many seconds it falls off, to the ground or onto somebody else.</summary>
    static Node Masked(Node friend, string mask, float falls = 0, float size = 1.1f, Node? onto = null)
    {
        // As shares of a figure's height or head: y and size are what Behind gets for the worn
        // mask, and head is how far above the figure's middle the falling one starts.
        const float y = -.03f, head = .235f;
        var face = Pic(Worn(mask), 0, 0, 0);
        // Zero stands for a mask that stays on, so one that falls needs a time above zero.
        if (falls == 0) return friend.Behind(face, y, size);
        // The worn mask leaves at the very second at which a second, equal picture appears on the
        // friend. That one is free to move, and the eye takes them for one.
        friend.Behind(face.Leaves(falls), y, size);
        // The goal counts from the friend's middle. Without a catcher it is the ground beside
        // them. Otherwise it is the catcher's head, .735 of their height above the feet, less half
        // the friend's height: with 400 and 600, on the same ground, 441 - 200 = 241 up.
        var to = onto is null ? new(friend.Height * .5f, friend.Height * -.36f) : onto.Position - friend.Position + new Vector2(0, onto.Height * (.5f + head) - friend.Height / 2);
        // Flight, change of size and turning share start and length, so they end together. The
        // mask's size follows the friend's height, and so the ratio of the two heights makes it
        // fit the catcher: 600 / 400 grows it by 1.5.
        friend.Add(Pic(Worn(mask), 0, friend.Height * head, friend.Height * size * .524f)
            .Appears(falls)
            .Moves(to.X, to.Y, falls, .7f)
            .Grows(onto is null ? .6f : onto.Height / friend.Height, falls, .7f)
            .Turns(onto is null ? -200 : -360, falls, .7f)
            .Sounds("fx:pop", falls));
        return friend;
    }

    /// <summary>Two holes for the eyes.</summary>
    static Node PartyMasked(Node friend, float at = 0) => friend.Behind(Comes(Pic(WornMask, 0, 0, 0), at), .02f, .91f);

    /// <summary>
    /// The pictures are made with size 0, since Behind is given place and size. The nose comes
    /// second and lies above the curls. Its place depends on the face: Jun gets .18 in V8.
    /// </summary>
    static Node AsAClown(Node friend, float nose = .1f) => friend.Behind(Pic(Curls, 0, 0, 0), -.06f, 1.1f).Behind(Pic(RedNose, 0, 0, 0), nose, .18f);

    static Node WithGlasses(Node owl, float at = 0) => owl.Behind(Comes(Pic("round glasses", 0, 0, 0), at), -.03f, .8f);

    /// <summary>
    /// Zero means that the thing is there from the start, and no entrance is played.
    /// </summary>
    static Node Comes(Node thing, float at) => at > 0 ? thing.Comes(at) : thing;

    /// <summary>Something on somebody, measured in their height from the middle: a tie, a bow.</summary>
    static Node Has(Node friend, Sprite thing, float y, float size, float at = 0)
    {
        // As a child of the friend it goes wherever they go. For a height of 500 a tie at -.17 and
        // .44 lies 85 below the middle and is 220 large.
        friend.Add(Comes(Pic(thing, 0, friend.Height * y, friend.Height * size), at));
        return friend;
    }

    static Node WithTie(Node bear, float at = 0) => Has(bear, WornTie, -.17f, .44f, at);

    /// <summary>
    /// Half the height is the top of the figure, so .47 sets the bow just below it.
    /// </summary>
    static Node WithBow(Node mouse, float at = 0) => Has(mouse, "🎀", .47f, .4f, at);

    // The party's garden, larger and moved when it is seen from elsewhere.
    static Node InTheGarden(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) =>
        new Node("page") { With = { Group("garden", x, y, World.Width, World.Height, [new Backdrop(Place.Garden, hour), .. Lanterns()]).Sized(zoom), with } }.Fill();

    // So near that it is blurred.
    static Node SeenFromNear(string thing, float x, float y, float size) => Stretched(Blurred(thing), x, y, size, size);

    static string Blurred(string thing) => $"blurred {thing}";

    static IEnumerable<Node> Lanterns()
    {
        // Kept as an array because the cord and the lanterns both go through it. Every second
        // lantern hangs 50 lower, at 300 instead of 350.
        Vector2[] places = [.. SideBySide(8, 330).Select((x, i) => new Vector2(x, 350 - i % 2 * 50))];
        // The cord runs 74 above the lanterns' middles, a little inside their upper edge at 85,
        // and comes first so that they cover it. The starts differ by .3 seconds, so they do not
        // swing in step.
        return [Cord("#C98E5C", 7, places.Select(at => at + new Vector2(0, 74))), .. places.Select((at, i) => Pic("🏮", at.X, at.Y, 170).Wobbles(8, i * .3f))];
    }

    // It flies out of the box, and somebody wears it: one who stands beside the box, or in it.
    static Node Unpacked(Sprite thing, string word, Node friend, float x, float size, bool isInside = false, Place place = Place.Island, Mood hour = Mood.Day, Node? afar = null)
    {
        // The times belong together: the thing flies up from .1 to .6 and leaves at 1.4, when the
        // friend's own one should come, so callers pass 1.4 for it. The word follows at 1.5 and
        // the cheer at 1.6. For somebody in the box, callers give friend and box the same x.
        const float y = -130;
        // Heads that dance slip out of their masks.
        friend.Does(Pose.Cheer, 1.6f);
        // The order of the pieces puts the friend in the box or beside it: inside, they come
        // between the open chest and its front, otherwise after the front and the word. The leaves
        // go to the side away from the box, and missing pieces are simply null.
        return Page(new Backdrop(place, hour),
            afar,
            Pic("open chest", x, y, size),
            isInside ? friend : null,
            Pic(ChestFront, x, y, size),
            Text(word, size * .16f, x, y - size * .17f, size * .7f, size * .25f, "#FFF3D6", weight: 800).Comes(1.5f),
            isInside ? null : friend,
            Pic(thing, x, y, 180).Moves(x, 330, .1f, .5f).Grows(2.2f, .1f, .5f).Sounds("fx:whoosh", .1f).Leaves(1.4f),
            place == Place.ShipDeck ? null : SeenFromNear("🌿", x > 0 ? -900 : 900, -360, 620));
    }

    static Node Waits(string who, float x, float size, float y) => Friend(who, x, Pose.Point, size, y);

    static Node Firework(float x, float y, float size, Color color, float at) =>
        Group("firework", x, y, 0, 0, Enumerable.Range(0, 48).Select(i =>
        {
            // Sixteen directions. From i = 16 on the angle has gone full circle, so the three
            // rings lie on the same rays.
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 16);
            // The whole-number division i / 16 is the ring, 0 to 2. For size 330 the rings are at
            // about 71, 118 and 165, so size is the width of the whole firework. The inner ring is
            // white.
            var far = size * (i / 16 + 1.5f) / 7;
            return Oval(far * cosine, far * sine, size * .05f, size * .05f, i < 16 ? Color.White : color);
        })).Comes(at).Floating();

    /// <summary>
    /// Unpacked does the same for the first five pages and changes who gets what, and where. The
    /// last page builds the box by hand: chest, rabbit and front, with chest and front both at
    /// -200, -90 and 430, or the rabbit would not stand in it.
    /// </summary>
    public Node V2() => Story(
        ("Look in the dress-up box! I have a mask.", Unpacked(Mask, "mask", PartyMasked(Waits("rabbit", 60, 1.1f, -270), 1.4f), 60, 900, true)),
        ("I have glasses for Owl.", Unpacked("round glasses", "glasses", WithGlasses(Waits("owl", -430, 2, -700), 1.4f), 480, 620)),
        // A ship comes for them, and brings them to the beach.
        ("And a tie! Do you like the tie, Bear?", Unpacked("tie", "tie", WithTie(Waits("bear", 470, 1.5f, -470), 1.4f), -330, 720, afar: Pic("⛵", 400, 20, 170).Moves(55, 20, .2f, 1.6f))),
        ("I have a red bow. It's for Mouse.", Unpacked("🎀", "bow", WithBow(Waits("mouse", 250, 1.3f, -260), 1.4f), 250, 800, true, Place.ShipDeck, Mood.Evening, Pic("🏝️", -480, 72, 210))),
        ("Ha, ha! Who is this? It's a clown!", Unpacked(Clown, "clown", Waits("panda", -140, 1.2f, -300).Behind(Pic(Worn(Clown), 0, 0, 0).Comes(1.4f), -.03f, 1.1f), -140, 960, true, Place.Beach, Mood.Evening, Pic("⛵", 680, 10, 190).Moves(600, 10, 0, 2))),
        ("We have everything. It's party time!",
            Page(new Backdrop(Place.Island, Mood.Night),
                Firework(-130, 330, 330, Color.Yellow, .2f),
                Firework(330, 390, 230, Color.Green, .5f),
                Firework(110, 240, 260, "#FF7FA8", .8f),
                new Confetti(),
                Pic("open chest", -200, -90, 430),
                PartyMasked(Friend("rabbit", -200, Pose.Cheer, .65f, -150)),
                Pic(ChestFront, -200, -90, 430),
                WithGlasses(Friend("owl", 300, Pose.Cheer, .95f, -270).Looks(-8)),
                Big(Party, 260, -200, 520),
                WithBow(Friend("mouse", 760, Pose.Dance, 1.05f, -350).Looks(-8)),
                WithTie(Friend("bear", -680, Pose.Clap, 1.75f, -690).Looks(8)))));

    /// <summary>
    /// In the second verse the number after the mask is the time at which it falls: .9 for the fox
    /// and 1.5 for the panda. In the first verse size is given by name, and those masks stay on.
    /// </summary>
    public Node V3() => Song("mei", "rag",
        ("A mask for you, a mask for me,",
            Page(Place.Theatre,
                Masked(Friend("panda", 400, Pose.Cheer, .95f, -290), "head of a frog", size: 1.3f),
                Masked(Friend("fox", -400, Pose.Cheer, 1.5f, -520), "🤖", size: 1.15f))),
        ("Who is who? One, two, three!",
            Page(Place.Theatre,
                Masked(Friend("fox", -480, Pose.Think, .95f, -290), "🤖", .9f),
                Masked(Friend("panda", 300, Pose.Think, 1.6f, -520), "head of a frog", 1.5f))),
        ("A tie, a bow, a big red nose,",
            Page(Place.Circus,
                WithTie(Friend("bear", -560, Pose.Dance, 1.3f, -420)),
                Figure("⚽", 30, -230, 330),
                WithBow(Friend("mouse", 30, Pose.Dance, 1, -80)),
                Friend("🤡", 610, Pose.Dance, 1.5f, -490))),
        ("Dance, little clown, on your toes!",
            Page(Place.Circus,
                new Confetti(),
                Figure("⚽", -600, -240, 270),
                Friend("🐘", -600, Pose.Cheer, .85f, -120),
                AsAClown(Friend("mouse", -30, Pose.Cheer, 1.5f, -335)).Bobs(0, 50, .3f).Bobs(0, 50, 1.3f),
                Friend("jun", 690, Pose.Clap, 1.6f, -680))));

    // Mouse sleeps in the theatre's dressing room, where everything turns up in a funny place. It grows dark, and in the end it is day.
    public Node V5()
    {
        var part = new C2_L17_V5
        {
            wrong = Later(Group("wrong", 0, 0, 0, 0, new AtTheFinger(), new HeadShake())),
            scratch = Group("torch", 740, -160, 0, 0, Pic("soft light", 0, 0, 620), Pic("🔦", 115, -115, 190)),
        };
        // The torch's light is 620 wide and lies above the spots, so it must let touches through.
        part.scratch.Touchable = false;
        static Node Lamp(float x, float size) => AsOne(Box(x, 330 + 190 * size, 12, 300 * size, 6, "#5B4A78"), Furniture("hanging lamp", x, 330, size, "#FFB86B"));
        // The glasses are measured by the bear, .26 of his size above his middle and .48 as wide,
        // so they fit at both sizes used below: 380 in the room and 880 from near.
        static Node Teddy(float x, float y, float size) => AsOne(Pic("🧸", x, y, size), Pic("round glasses", x, y + size * .26f, size * .48f));
        static Node InBed(string who, float size) => Friend(who, 600, Pose.SleepInBed, size, -290);
        static Node Hat() => Pic("🎩", -575, 190, 230);
        // A new node for each call, since the picture is needed in the room and again in every
        // close-up.
        static Node Clothes() => Stretched(DressingRoom, 0, 0, World.Width, World.Height);
        // On a trunk stands what a hat hangs on.
        static Node HatStand(float x, float y, float size) => Group("hat stand", x, y, 0, 0, Pic("chest", 0, -290, 300), Oval(0, -186, 120, 30, "#C98E5C"), Plank(0, -130, 22, 130)).Sized(size);
        // Each is seen from near when it is found, and the room behind it, too.
        static Node Near(Mood hour, float zoom, float x, float y, params Node[] pieces) =>
            Later(AsOne([Group("room", x, y, World.Width, World.Height, new Backdrop(Place.Bedroom, hour) { Without = Furnishing.Bed }, Clothes()).Sized(zoom), .. pieces]));
        // One view for each question, in the same order: glasses, tie, bow, clown, hat, mask. Near
        // hides them through Later until they are wanted. The sixth is by day, which ends the
        // night.
        part.views =
        [
            Near(Mood.Evening, 1.5f, -450, 120, Teddy(-170, -60, 880), Pic("📖", -170, -290, 420), Friend("mouse", 560, Pose.Cheer, 1.2f, -360)),
            Near(Mood.Evening, 1.4f, 350, 60, Lamp(0, 1.9f), Has(Friend("mouse", 0, Pose.Cheer, 1.35f, -350), WornTie, -.27f, .5f)),
            Near(Mood.Evening, 1.7f, -100, 200, Friend("🐈", -120, Pose.Sit, 2.5f, -480).Wears("🎀", 0), Friend("mouse", 610, Pose.Point, 1, -350)),
            Near(Mood.Evening, 1.5f, -470, 60, Friend("🤡", 90, Pose.Cheer, 1.8f, -640).Feels(Feeling.Laughs), Friend("mouse", -610, Pose.Laugh, 1.1f, -360)),
            Near(Mood.Evening, 2.2f, 1140, -268, HatStand(-113, 90, 2), Pic("🐰", -113, 210, 280).Moves(-113, 350, .2f, .5f), Pic("🎩", -113, 90, 470), Friend("mouse", 560, Pose.Clap, 1.5f, -500)),
            Near(Mood.Day, 1.15f, -60, 40,
                Teddy(-560, -130, 430),
                Friend("🐈", 660, Pose.Sit, 1, -330).Wears("🎀", 0),
                PartyMasked(Friend("mouse", 60, Pose.Cheer, 1.9f, -500))),
        ];
        // A question's second text names its spot, and so does the first text of each answer, so a
        // spot can't be renamed alone.
        var scene = part.LooksFor(Place.Bedroom,
            [
                Clothes(),
                HatStand(-575, 190, 1),
                Pic("soft light", 90, 230, 760).Floating(),
                Lamp(90, 1.7f),
            ],
            [
                Spot("glasses", -270, -140, 330, 360, Teddy(-270, -150, 380), Teddy(-270, -150, 380), Pic("📖", -270, -240, 200)),
                Spot("tie", 90, 160, 220, 330, Pic("tie", 90, 150, 300)),
                Spot("bow", 180, -270, 330, 270, Friend("🐈", 180, Pose.Sleep, 1, -350).Wears("🎀", 0), Friend("🐈", 180, Pose.Sit, 1, -350).Wears("🎀", 0)),
                // Whose bed it is comes to light, too.
                Spot("clown", 620, -100, 480, 340, InBed("🤡", .85f), InBed("mouse", 1.1f)),
                Spot("hat", -575, 200, 270, 270, Hat(), Pic("🐰", -575, 310, 170), Hat()),
                Spot("mask", -700, -300, 260, 220, Pic(Mask, -700, -290, 240), Pic(Mask, -700, -290, 240), AsOne([.. Eye(-61), .. Eye(61)]).At(-700, -290).Sized(1.14f)),
            ],
            ("Owl can't see! Teddy has the glasses.", "glasses"),
            ("It's long, and it's on the light. Find the tie.", "tie"),
            ("It's on the cat's head. Find the bow.", "bow"),
            ("Ha, ha, ha! Who is in my bed? A clown!", "clown"),
            ("It's tall, and it's at the window. Find the hat.", "hat"),
            ("Oh, it's dark! The mask is on the floor.", "mask"))
            .Answering("mouse",
                ("glasses", "Here are the glasses!"), ("tie", "Here is the tie!"), ("bow", "Here is the bow!"),
                ("clown", "Here is the clown!"), ("hat", "Here is the hat!"), ("mask", "Here is the mask!"))
            .In(Mood.Evening);
        // The scene gets the same nodes that the part refers to. They come after the spots, so a
        // close-up covers the room, and the torch, added last, lies above both.
        foreach (var view in part.views) scene.Add(view);
        scene.Add(part.wrong);
        scene.Add(part.scratch);
        return scene;
    }

    // It looks out of the mask, to the left and to the right.
    static Node[] Eye(float x) =>
    [
        Pill("eye", x, -16, 62, 50, Color.White),
        Pill("pupil", x, -16, 30, 30, Color.Ink).Moves(x - 14, -16, .3f, .2f).Moves(x + 14, -16, .9f, .3f),
    ];

    // Her eyes are so large that it sits high up.
    const string OwlsCap = "Owl's cap";

    const string HatBox = "hat box", Pegged = "cloth with pegs", Balloon = "white balloon", HatShelves = "shelves of hats", GiftBox = "gift box", GiftLid = "lid of a gift box";

    static readonly Color[] dyes = ["#FFB3C7", "#FFE08A", "#A8E6C0", "#A9D4FF", "#D9BDFF", "#FFC49A", "#9FE3E8", "#FFA9A0"];

    /// <summary>
    /// The dyes start again after the eighth, so dye 8 is the first one again. It has to be zero or
    /// more, as the counts from Select are. The picture can't be touched and leaves that to the
    /// letters.
    /// </summary>
    static Node Dyed(Sprite what, float x, float y, float size, int dye) =>
        Group(what.Name, x, y, size, size, new Picture(what) { Color = dyes[dye % dyes.Length], Touchable = false });

    // Owl gets what is spelled: in the hat shop, on the beach and out of a present. There the letters are, too.
    public Node V6()
    {
        const float size = 150;
        (string Word, Node Page)[] words = [("hat", HatShop()), ("cap", Boat()), ("bow", Present())];
        // Each letter gets one card, even when two words use it, like the a of hat and cap: a, b,
        // c, h, o, p, t, w. Sorted, they don't give the spelling away.
        Node[] letters = [.. words.SelectMany(w => w.Word).Distinct().Order().Select(letter => CardNode($"{letter}", size, size))];
        // The card's own shape is made invisible, so the letter seems to be written on the box,
        // cloth or balloon behind it.
        foreach (var letter in letters)
        {
            (letter.Get<Shape>()!.Color, letter.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            letter["face"]["text"].Get<Label>()!.FontSize = 96;
        }
        var row = Later(Group("letters", 0, 0, 0, 0, letters));
        // Problems and pages both follow the order of words: hat, cap, bow. Just the first page is
        // shown at the start, and the row of letters comes last, above the pages. A card is known
        // by its letter, which is also what Spelling puts into the answer.
        return On(Place.Shop, Scene(new C2_L17_V6
        {
            PanelTrans = row,
            cardTransList = letters,
            cards = [.. letters.Select(letter => new Card { _identifier = letter.Name, _rightaudio = Spoken($"{letter.Name.ToUpperInvariant()}!") })],
            // The first word can be copied; the others are only heard.
            problems = [Spelling("hat", $"Spell the word {Marked("hat")}."), Spelling("cap", "Listen, and spell it!", "Cap!"), Spelling("bow", "Listen, and spell it!", "Bow!")],
        }, [.. words.Select((w, i) => i == 0 ? w.Page : Later(w.Page)), row]));
    }

    static Question Spelling(string word, string line, string heard = "")
    {
        // The answer is the list of letters with commas: hat becomes h,a,t. Each has to match the
        // identifier of a card.
        var question = Ask(line, string.Join(',', word.ToCharArray()));
        // The word is said before and after the line but not written: Cap! Listen, and spell it!
        // Cap! With nothing in heard, the question stays as Ask made it.
        if (heard != "") question._questionAudio = Spoken($"{heard} {line} {heard}");
        return question;
    }

    /// <summary>A word to spell: where it is written, what holds the letters, and what is seen before and after.</summary>
    static Node ToSpell(string word, Backdrop place, float x, float y, float step, IEnumerable<Node> holders, Node waits, Node found)
    {
        // One gap for each letter, spread about x. With step 100 a gap is 90 wide and 110 tall,
        // which leaves 10 between neighbours.
        float[] gaps = [.. SideBySide(word.Length, step).Select(at => x + at)];
        // The answers lie above the gaps at the same x, hidden at first and numbered from zero
        // like the letters of the word. What is found is hidden, too, and comes after what waits,
        // so it can take its place.
        return Group("panel", 0, 0, World.Width, World.Height,
        [
            place,
            Named("waits", waits),
            Group("holders", 0, 0, 0, 0, holders),
            Later("found", found),
            .. gaps.Select(at => Pill("gap", at, y, step * .9f, step * 1.1f, Color.White.Fade(.88f))),
            .. gaps.Select((at, i) => Later($"answer{i}", Text($"{word[i]}", step * .85f, at, y + 4, step, step, Color.Ink, weight: 800))),
        ]);
    }

    // The hat is much too large for her.
    static Node HatShop()
    {
        // It stays in the same place before and after, because the gaps are written on it at -330,
        // 330. First it is on a stand, and then the owl is under it.
        static Node Hat() => Pic("🎩", -330, 270, 560);
        // Eight hat boxes, as many as the letters in V6, and each in a dye of its own.
        return ToSpell("hat", new(Place.Shop, Mood.Evening) { Without = Furnishing.Shelf }, -330, 330, 100,
            new (float X, float Y)[] { (430, 130), (620, 130), (360, -60), (550, -60), (740, -60), (360, -250), (550, -250), (740, -250) }.Select((at, i) => Dyed(HatBox, at.X, at.Y, 200, i)),
            AsOne(Stretched(HatShelves, 0, 0, World.Width, World.Height), Plank(-330, -120, 34, 420), Oval(-330, -330, 260, 50, "#C98E5C"), Hat(), Friend("owl", -720, Pose.PointUp, 1.1f, -400).Looks(8, 8)),
            AsOne(Stretched(HatShelves, 0, 0, World.Width, World.Height), Friend("owl", -330, Pose.Shoulders, 1.5f, -620), Hat(), Friend("mouse", 80, Pose.Laugh, .8f)));
    }

    // The sun wants one, too.
    static Node Boat()
    {
        // The owl comes between the boat and its front, which share position and size, and so she
        // sits in it. The cap is left to the caller: first the gull has it, then the owl.
        static Node InTheBoat(Node owl) => AsOne(Pic("🌞", 760, 60, 270), Pic("scenery/rowing boat", 0, -170, 860), owl, Pic("scenery/rowing boat front", 0, -170, 860), Pic("seagull", -640, 60, 280));
        // Four cloths on either side of the boat. The count runs on from left to right, 0 to 7, so
        // no dye comes twice.
        return ToSpell("cap", new(Place.Sea), 0, -210, 140,
            new[] { -490f, 490 }.SelectMany(x => SideBySide(4, 155).Select(at => x + at)).Select((x, i) => Dyed(Pegged, x, 330, 165, i)),
            AsOne(InTheBoat(Friend("owl", 0, Pose.Eyes, 1.25f, -330)), Pic("🧢", -640, -50, 170)),
            AsOne(InTheBoat(Friend("owl", 0, Pose.Cheer, 1.25f, -330, wears: OwlsCap)), Pic("🧢", 760, 190, 200)));
    }

    // She herself is the present.
    static Node Present() => ToSpell("bow", new(Place.Party, Mood.Night), 0, -210, 140,
        new[] { -700f, 700 }.SelectMany(x => InRows(4, 2, 200, 230, x, 150)).Select((at, i) => Dyed(Balloon, at.X, at.Y, 220, i)),
        AsOne(Pic(GiftBox, 0, -110, 700), Pic(GiftLid, 0, 100, 700), Pic("🎀", 0, 260, 330), Friend("mouse", -470, Pose.Pull, .8f)),
        AsOne(Pic(GiftLid, 400, -160, 700).Turned(66), Friend("owl", 0, Pose.Cheer, 1.4f, -330, wears: "🎀"), Pic(GiftBox, 0, -110, 700), Friend("mouse", -440, Pose.Fall, .8f)));

    // The dress-up box goes round: from the farm to the river, and to the party at night. What is found jumps into it.
    public Node V8()
    {
        const string line = "Let's clean up! And then we have cake!";
        // Questions 0 to 3 are at the farm, 4 to 6 at the river and 7 to 9 in the garden. The
        // first four bring three things into the box, as the clown brings none, and the next three
        // bring two more. Hence 0, 3 and 5 below: a new order of spots means new counts.
        int[] begins = [0, 4, 7];
        // They look out over the front of the box.
        (Sprite Thing, float X, float Y, float Size)[] inside =
            [(Mask, 84, -90, 175), ("tie", -45, -75, 250), ("🎀", 10, -95, 170), ("🧢", 55, -115, 170), ("🎩", -105, -85, 180)];
        Node Packed(Sprite thing, float x, float y, float size)
        {
            // First throws when the thing is not listed in inside, so whatever is packed needs a
            // place there.
            var place = inside.First(packed => packed.Thing == thing);
            // It rises halfway to the box until .5 and drops to its place until .9, when the pop
            // is heard. The mask goes from -765 by way of -340.5 to 84 and shrinks from 180 to
            // 175, the size at which it lies there in later places.
            return Pic(thing, x, y, size).Moves((x + place.X) / 2, 330, .1f, .4f).Moves(place.X, place.Y, .5f, .4f).Grows(place.Size / size, .1f, .8f).Turns(0, .1f, .8f).Sounds("fx:pop", .9f);
        }
        // What was found elsewhere lies in it already.
        var open = AsOne(Pic("open chest", 0, -160, 470),
            WithEachQuestion(Enumerable.Range(0, 10).Select(i => AsOne(inside.Take(i < begins[1] ? 0 : i < begins[2] ? 3 : 5).Select(packed => Pic(packed.Thing, packed.X, packed.Y, packed.Size).Floating())))));
        // Same position and size as the open chest, so that the two pictures meet exactly.
        var front = Stretched(ChestFront, 0, -160, 470, 470);
        var part = new C2_L17_V8 { startStr = line, startClip = Spoken(line), begins = begins };
        // Here and below, the place and size of a figure are kept in one helper and just the pose
        // varies, so nobody jumps aside when something is found on them.
        static Node Sheep(Pose pose) => Friend("🐑", -800, pose, .85f, -160);
        static Node Zarir(Pose pose) => Friend("zarir", -540, pose, .95f, -350);
        static Node Pip(Pose pose) => Friend("pip", -290, pose, .55f, -360);
        static Node Jun(Pose pose) => AsAClown(Friend("jun", 780, pose, .85f, -220), .18f);
        static Node Dog(Pose pose) => Friend("🐕", 400, pose, 1.15f, -350);
        static Node Duck(Pose pose) => Friend("🦆", 320, pose, .8f, -350);
        static Node Owl() => WithGlasses(Friend("owl", 690, Pose.Read, 1.35f, -430));
        static Node Cow(Pose pose) => Friend("🐄", -580, pose, 1.15f, -300);
        static Node Hour(Place place, Mood hour) => Group("hour", 0, 0, World.Width, World.Height, new Backdrop(place, hour));
        // Open and front are kept in variables because the last spot refers to both through
        // Instead, where the closed chest comes at their place, 0, -160. Names join spots and
        // questions here as well.
        var scene = part.LooksFor(Place.Farm,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => i < begins[1] ? Hour(Place.Farm, Mood.Day) : i < begins[2] ? Hour(Place.River, Mood.Evening) : AsOne([Hour(Place.Garden, Mood.Night), .. Lanterns()]))),
                open,
            ],
            [
                Spot("mask", -800, 0, 270, 310, AsOne(Sheep(Pose.Sit), Pic(Mask, -765, 113, 180)), Sheep(Pose.Laugh), Packed(Mask, -765, 113, 180)),
                // It reaches to Pip's feet.
                Spot("tie", -430, -170, 350, 380, AsOne(Zarir(Pose.Stand), Pic("tie", -430, -225, 360).Turned(38), Pip(Pose.Jump).Feels(Feeling.Surprised)), Zarir(Pose.Laugh), Pip(Pose.Clap), Packed("tie", -430, -225, 360)),
                Spot("clown", 780, -10, 270, 420, Jun(Pose.Wave), Jun(Pose.Dance)),
                Spot("bow", 400, -170, 290, 370, Dog(Pose.Sit).Wears("🎀", 0), Dog(Pose.Laugh), Packed("🎀", 400, 20, 190)),
                Spot("cap", 330, -210, 230, 270, Duck(Pose.Stand).Wears("🧢", 0), Duck(Pose.Laugh), Packed("🧢", 330, -80, 170)),
                // She keeps them for her book.
                Spot("glasses", 700, 0, 400, 560, Owl(), Owl().Feels(Feeling.Laughs).Bobs(0, 50, .1f, .3f)),
                Spot("hat", -580, 0, 400, 480, Cow(Pose.Stand).Wears("🎩", 0), Cow(Pose.Laugh), Packed("🎩", -620, 160, 220)),
                Spot("party", -560, -120, 480, 450, Pic(Party, -560, -110, 580), Pic(Party, -560, -110, 580).Wobbles(8, .1f)),
                Spot("fox", 330, -50, 270, 420, Friend("fox", 200, Pose.Stand, .9f, -240), Friend("fox", 560, Pose.Cheer, 1.05f, -350).Feels(Feeling.Laughs)),
                Spot("box", 0, -200, 400, 330, AsOne(), AsOne(new Instead { of = open }, new Instead { of = front }), Pic("chest", 0, -160, 470).Bobs(0, 60, .2f, .3f).Bobs(0, 60, 1, .3f)),
            ],
            ("Two holes for my eyes! What is it?", "mask"),
            ("Zarir has a long one. Careful, Pip!", "tie"),
            ("He has a big red nose. Ha, ha!", "clown"),
            ("Is it a butterfly? No, it can't fly!", "bow"),
            ("It's blue. The sun can't see me now!", "cap"),
            ("Now Owl can read. What are they?", "glasses"),
            ("It's tall and black. Is it the king's?", "hat"),
            ("Cake and balloons! Where is the party?", "party"),
            ("Look at the long orange tail! It's …", "fox"),
            ("Put everything in! Close it!", "box"));
        // He stands behind the box.
        scene["fox"].Index = open.Index;
        // What is found falls behind its front.
        scene.Add(front);
        // The front has to be added before it can be moved. At the index of the box's spot it
        // comes after the spots whose things fly into the chest, and so it covers them once they
        // have landed.
        front.Index = scene["box"].Index;
        // The search is wrapped once its pieces are in order. The garden given with it is the
        // party that ends it: the place is enlarged to 1.15 and moved by 120, while the figures
        // keep their own sizes.
        return WithCounter(scene, part,
            InTheGarden(Mood.Night, 1.15f, 120, 0,
                Firework(-230, 370, 280, Color.Yellow, .3f),
                Firework(390, 390, 240, "#FF7FA8", .8f),
                new Confetti(),
                Grown(Grows.Cake, "pip", 60, -330, 1.5f),
                Friend("fox", -560, Pose.Shout, 1.25f, -360),
                Friend("pip", 640, Pose.Clap, 1.2f, -360))).Ends("pip", "Thank you for the party! Blow, Fox, blow!");
    }
}
