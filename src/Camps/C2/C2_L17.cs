/*
 * Holds what the whole lesson shares: its cover, places, hosts, words and phrases, the sprites of
 * masks, clown and chest, and helpers that dress a friend. Paint runs when the module loads and
 * gives each sprite a name; Masked, PartyMasked, AsAClown, WithGlasses and Has then put these
 * pictures on friends by name. Worn and Blurred build such names, so painter and user can't drift
 * apart. The garden, lantern and firework helpers make scenery for more than one scene.
 */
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
        Place.Shop,
        Place.CampSite,
        Place.Farm,
    ];

    /// <summary>
    /// Hosts and Places run in step: the sixth pair is the owl in the shop, the seventh the panda
    /// at the camp site, the eighth the fox on the farm. Change their order together.
    /// </summary>
    public override string[] Hosts => ["pip", "rabbit", "mei", "zarir", "mouse", "owl", "panda", "fox"];

    /// <summary>
    /// These are names of pictures and are also compared in code: the shadow play swaps in other
    /// pictures for the bow and the tie by name.
    /// </summary>
    const string Glasses = "round glasses", Tie = "tie", Bow = "🎀", TheClown = "🤡";

    public override Word[] Words =>
    [
        new("mask", Mask),
        new("glasses", Glasses),
        new("tie", Tie),
        new("bow", Bow),
        new("clown", TheClown),
        new("party", "party table"),
    ];

    public override Phrase[] Phrases => ["I have a mask.", "Do you like my tie?", ("It's Fox!", "🦊")];

    const string Mask = "party mask";

    // As somebody wears them.
    const string WornMask = "party mask on a face", WornTie = "tie with a collar";

    const string Clown = "laughing clown", Curls = "clown's curls", RedNose = "clown's nose";

    [ModuleInitializer]
    internal static void Paint()
    {
        // The film for parents shows it beside its word.
        Sprite.Paint("party table", () =>
        [
            Pic("🎈", -190, 150, 260),
            Pic("🎈", 190, 170, 260),
            Pic("🎂", 0, 10, 330),
            Box(0, -170, 560, 60, 26, "#FF8FB8", "#E0608F"),
            Box(-200, -240, 44, 110, 14, "#C98E5C"),
            Box(200, -240, 44, 110, 14, "#C98E5C"),
        ]);
        // The feathers are drawn first, so that the mask covers their lower ends.
        Sprite.Paint(Mask, 512, canvas =>
        {
            // Eyes look out of its two holes.
            const string outline = "M 30 210 Q 140 120 256 190 Q 372 120 482 210 Q 506 370 392 396 Q 300 404 256 326 Q 212 404 120 396 Q 6 370 30 210 Z";
            // Two ovals around 154, 282 and 358, 282. They run against the direction of the
            // outline, so filling both as one path leaves them open.
            const string holes = "M 92 282 a 62 46 0 1 0 124 0 a 62 46 0 1 0 -124 0 Z M 296 282 a 62 46 0 1 0 124 0 a 62 46 0 1 0 -124 0 Z";
            Drawn.Line(canvas, "M 256 190 Q 210 90 150 40", "#FF7FA8", 54);
            Drawn.Line(canvas, "M 256 190 Q 300 90 362 40", "#3DB8FF", 54);
            Drawn.Line(canvas, "M 256 190 V 26", "#FFC93C", 54);
            Drawn.Fill(canvas, $"{outline} {holes}", "#B67BFF", "#7A3FD6");
            Drawn.Line(canvas, outline, "#FFD23F", 14);
            Drawn.Line(canvas, holes, "#FFD23F", 12);
        });
        Sprite.Paint(WornMask, 512, canvas =>
        {
            // The layer gets its shadow as a whole at Restore, so the shadow follows the outline
            // and the eye holes. The mask ends at 10 + 472 = 482, which leaves 30 below for the
            // shadow.
            using var shadow = ShadowBelow(10);
            canvas.SaveLayer(shadow);
            Drawn.Put(canvas, Mask, 20, 10, 472);
            canvas.Restore();
        });
        Sprite.Paint(WornTie, 512, canvas =>
        {
            using var shadow = ShadowBelow(8);
            canvas.SaveLayer(shadow);
            Drawn.PutAround(canvas, Tie, 256, 256, 480);
            // The collar comes after the tie and covers the top of it.
            Drawn.Fill(canvas, "M 256 62 L 172 14 L 126 62 L 196 128 Z M 256 62 L 340 14 L 386 62 L 316 128 Z", Color.White, "#D5D9EE");
            canvas.Restore();
        });
        Sprite.Paint(Clown, 1024, canvas => PaintClown(canvas, true));
        Sprite.Paint(Curls, 1024, canvas => PaintClown(canvas, false));
        Sprite.Paint(RedNose, 256, canvas => Ball(canvas, 128, 128, 240, 240, "#FF3B4E"));
        // No face is larger on the stage.
        const int side = 640;
        foreach (var face in new[] { "head of a frog", "🤖", Clown }) Sprite.Paint(Worn(face), side, canvas =>
        {
            // PaintWorn draws in a space of 1024, so this brings it down to 640, a factor of .625.
            canvas.Scale(side / 1024f);
            PaintWorn(canvas, face);
        });
        foreach (var thing in new[] { "🎈", "🌿", "🏮", "scenery/velvet" }) Sprite.Paint(Blurred(thing), 512, canvas =>
        {
            // Blurring by 9 spreads a shape by about 27. The thing is 440 wide in 512, so 36 are
            // free on each side and its soft edge isn't cut off.
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(9, 9) };
            canvas.SaveLayer(soft);
            Drawn.PutAround(canvas, thing, 256, 256, 440);
            canvas.Restore();
        });
        Sprite.Paint(ChestFront, 1024, canvas =>
        {
            // Everything above the rim, 489 of 1024, is clipped away, but the chest is still drawn
            // at full size. That is why the front fits over the open chest when both get the same
            // place and size.
            canvas.ClipRect(new(0, Rim * 1024, 1024, 1024));
            Drawn.Put(canvas, "open chest", 0, 0, 1024);
        });
    }

    const string ChestFront = "front of the chest";

    // Where the front of the open chest begins, from above.
    const float Rim = .478f;

    /// <summary>
    /// Masked asks for a face by this name, so a new face must also join the list in Paint.
    /// </summary>
    static string Worn(string face) => $"mask with a strap: {face}";

    // It bends round the face: its rim is in the shade, and so is the fur under it.
    static void PaintWorn(SKCanvas canvas, Sprite face)
    {
        // The strap is drawn before the layer: the face lies over it, and neither the shade of the
        // rim nor the drop shadow touches it.
        Drawn.Line(canvas, "M 108 452 Q 512 560 916 452", "#7A3FD6", 44);
        Drawn.Line(canvas, "M 108 446 Q 512 552 916 446", "#B67BFF", 20);
        using var shadow = ShadowBelow(16);
        canvas.SaveLayer(shadow);
        Drawn.Put(canvas, face, 82, 82, 860);
        using var rim = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(new(450, 430), 500, [SKColors.White.WithAlpha(70), SKColors.Transparent, ((SKColor)(Color)"#4A1E78").WithAlpha(150)], [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        // SrcATop colours only what is already in the layer, so this square of shade stays within
        // the face.
        canvas.DrawRect(0, 0, 1024, 1024, rim);
        canvas.Restore();
    }

    /// <summary>
    /// Each call makes a new paint, which the caller has to dispose. The blur grows with the
    /// distance: 10 down gives a blur of 9.
    /// </summary>
    static SKPaint ShadowBelow(float far) =>
        new() { ImageFilter = SKImageFilter.CreateDropShadow(0, far, far * .9f, far * .9f, ((SKColor)(Color)"#3B1440").WithAlpha(130)) };

    /// <summary>
    /// The light sits up and to the left of the middle, which makes a flat oval look round. For the
    /// red nose, 240 wide at 128, 128, it is at about 90, 80 with a radius of 168.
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
        // Nine curls, mirrored on both sides: x = 60 gives 452 and 572. Later ones overlap earlier
        // ones, and the face drawn next hides their inner halves.
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, size) in new[] { (60, 185, 210), (205, 125, 235), (235, 255, 180), (335, 225, 255), (330, 375, 175), (395, 385, 225), (350, 510, 185), (400, 540, 215), (365, 660, 220) })
                Ball(canvas, 512 + side * x, y, size, size, "#2FC4B2");
        // Without a face the middle stays open, so that the head of whoever wears the curls shows
        // through.
        if (hasFace)
        {
            Ball(canvas, 512, 540, 790, 800, "#FFEBD6");
            foreach (var side in new[] { -1, 1 })
            {
                Ball(canvas, 512 + side * 165, 440, 190, 230, "#8FC7FF");
                Ball(canvas, 512 + side * 270, 640, 130, 100, "#FF9DB0");
                Drawn.Line(canvas, $"M {512 + side * 105} 470 Q {512 + side * 165} 380 {512 + side * 225} 470", "#3B1440", 30);
            }
            Drawn.Fill(canvas, "M 300 670 Q 512 770 724 670 Q 700 890 512 890 Q 324 890 300 670 Z", "#FF5A70", "#E03A5C");
            Drawn.Fill(canvas, "M 352 714 Q 512 784 672 714 Q 640 842 512 842 Q 384 842 352 714 Z", "#7A1F3D", "#A82F4E");
            Drawn.Fill(canvas, "M 430 818 Q 512 760 594 818 Q 560 842 512 842 Q 464 842 430 818 Z", "#FF9DB0", "#FF7F98");
            Drawn.PutAround(canvas, RedNose, 512, 590, 160);
        }
        Drawn.Fill(canvas, "M 400 200 L 540 10 L 640 190 Q 520 250 400 200 Z", "#FFD95A", "#F59A3F");
        Ball(canvas, 540, 44, 84, 84, "#FF7FA8");
    }

    /// <summary>Somebody behind a mask, which is as wide as the head. After so many seconds it falls off, to the ground or onto somebody else.</summary>
    static Node Masked(Node friend, string mask, float falls = 0, float size = 1.1f, Node? onto = null)
    {
        // Height above the middle of somebody's body, as a share of their size, at which a fallen
        // mask starts and lands.
        const float y = -.03f, head = .235f;
        var face = Pic(Worn(mask), 0, 0, 0);
        if (falls == 0) return friend.Behind(face, y, size);
        // The worn mask leaves at the same moment as a loose copy appears in its place. The copy
        // is a child of the friend, so it can travel away from the head.
        friend.Behind(face.Leaves(falls), y, size);
        // The target is measured from the friend's middle, while Position is at the feet; hence
        // half the friend's height is taken off. If both are 400 tall and the other stands 300 to
        // the right, it is 300, 400 * .735 - 200 = 94. With nobody to catch it, the mask falls to
        // the right and below the middle.
        var to = onto is null ? new(friend.Height * .5f, friend.Height * -.36f) : onto.Position - friend.Position + new Vector2(0, onto.Height * (.5f + head) - friend.Height / 2);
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
    /// The nose is a picture apart from the curls, so that it can swell alone; grows = 1 keeps its
    /// size.
    /// </summary>
    static Node AsAClown(Node friend, float nose = .1f, float grows = 1) =>
        friend.Behind(Pic(Curls, 0, 0, 0), -.06f, 1.1f).Behind(Pic(RedNose, 0, 0, 0).Grows(grows, .1f, .6f), nose, .18f);

    static Node WithGlasses(Node owl, float at = 0) => owl.Behind(Comes(Pic(Glasses, 0, 0, 0), at), -.03f, .8f);

    /// <summary>
    /// A time of zero or less means that the thing is there from the start.
    /// </summary>
    static Node Comes(Node thing, float at) => at > 0 ? thing.Comes(at) : thing;

    /// <summary>Something on somebody, measured in their height from the middle: a tie, a bow.</summary>
    static Node Has(Node friend, Sprite thing, float y, float size, float at = 0)
    {
        // This changes the friend and returns the same node, so calls can be chained. On a mouse
        // 500 tall, WithBow's .47 and .4 put a bow 200 wide at 235 above the middle.
        friend.Add(Comes(Pic(thing, 0, friend.Height * y, friend.Height * size), at));
        return friend;
    }

    static Node WithTie(Node bear, float at = 0) => Has(bear, WornTie, -.17f, .44f, at);

    static Node WithBow(Node mouse, float at = 0) => Has(mouse, Bow, .47f, .4f, at);

    // The party's garden, larger and moved when it is seen from elsewhere.
    static Node InTheGarden(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) =>
        new Node("page") { With = { Group("garden", x, y, World.Width, World.Height, [new Backdrop(Place.Garden, hour), .. Lanterns()]).Sized(zoom), with } }.Fill();

    // So near that it is blurred.
    static Node SeenFromNear(string thing, float x, float y, float size) => Stretched(Blurred(thing), x, y, size, size);

    static string Blurred(string thing) => $"blurred {thing}";

    static IEnumerable<Node> Lanterns()
    {
        // Eight lanterns, 330 apart, hang in turn at 350 and 300.
        Vector2[] places = [.. SideBySide(8, 330).Select((x, i) => new Vector2(x, 350 - i % 2 * 50))];
        // The cord runs 74 above each middle, a little below the top of a picture 170 high, and
        // the lanterns are drawn over it. Each starts to swing .3 after the one before.
        return [Cord("#C98E5C", 7, places.Select(at => at + new Vector2(0, 74))), .. places.Select((at, i) => Pic("🏮", at.X, at.Y, 170).Wobbles(8, i * .3f))];
    }

    static Node Firework(float x, float y, float size, Color color, float at) =>
        Group("firework", x, y, 0, 0, Enumerable.Range(0, 48).Select(i =>
        {
            // Angles repeat after 16 sparks, so the three rings lie on the same 16 rays.
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 16);
            // Integer division gives ring 0, 1 or 2. For size 280 the rings have radii of 60, 100
            // and 140, so the outermost is half the size; the inner one is white.
            var far = size * (i / 16 + 1.5f) / 7;
            return Oval(far * cosine, far * sine, size * .05f, size * .05f, i < 16 ? Color.White : color);
        })).Comes(at);
}
