/*
 * Sets out a lesson about New Year's Eve: its cover, words and phrases, the pictures it paints
 * itself, and the games V1 to V7. Paint registers the pictures by name when the module loads, and
 * the games then refer to them by those names. Feast, Night, Window, Coat and similar helpers put
 * single pieces together into pages, and each V method hands its pages to an engine such as Story,
 * Song or SearchWithTorch. V3 and V7 also keep several lists that run in step, one entry for each
 * question, so a question has to be added or moved in all of them.
 */
using static Kestova.Camps.Alive;

namespace Kestova.Camps;

/// <summary>One dumpling has a lucky coin in it. Fox eats twenty-eight, Dad finds his button, and little Pip only wants one.</summary>
public sealed partial class C7_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Happy Chinese New Year!", "🧧");

    /// <summary>
    /// Eight entries, as many as there are Hosts and V methods. The fourth of each, the park and
    /// the panda, is also what V4 passes to AskOnPages.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom, Place.Market, Place.LivingRoom, Place.Park, Place.Street, Place.Bedroom, Place.Night, Place.LivingRoom,
    ];

    public override string[] Hosts => ["mei", "grandpa", "grandma", "panda", "jun", "jun", "owl", "rabbit"];

    /// <summary>
    /// V3 asks PictureOf for all five by their text, so a word that is renamed here must be renamed
    /// there. The text and the picture's name can differ: "dragon dance" shows the picture called
    /// "dragon on poles".
    /// </summary>
    public override Word[] Words =>
    [
        new("red envelope", Envelope),
        new("firecracker", Firecracker),
        new("fireworks", Fireworks),
        new("dragon dance", Dragon),
        new("tangerine", Tangerine),
    ];

    public override Phrase[] Phrases => ["Happy New Year!", ("We always eat dumplings.", "🥟")];

    public override Phrase[] Tale => ["The whole family comes home.", "Grandma hides a lucky coin in one dumpling, and it goes \"clink\" in Pip's bowl."];

    /// <summary>
    /// The three relatives are emoji that serve both as the figure to draw and as the name of the
    /// speaker. Tail is only a speaker: it has no figure, and V1 lends it Fox's voice. Fish,
    /// Fireworks, Dragon, Lantern, Head and Match are names that Paint gives to pictures of its
    /// own, while the remaining ones are plain emoji.
    /// </summary>
    const string Aunt = "👩🏻‍🦱", Uncle = "👨🏻‍🦱", Cousin = "👦🏻", Tail = "tail",
        Dumplings = "🥟", Envelope = "🧧", Firecracker = "🧨", Fireworks = "fireworks", Dragon = "dragon on poles", Tangerine = "🍊", Fish = "steamed fish", Lantern = "red lantern", Head = "dragon's head", Match = "burning match";

    /// <summary>
    /// The name under which friends hold the envelope in V2, V4, V6 and V8. Where it lies by
    /// itself, or is a thing to tap, Envelope is used instead.
    /// </summary>
    internal const string Given = "envelope in both hands";

    // It snows behind every window.
    const Mood snowy = Mood.Evening | Mood.Snow;

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so nobody has to
    /// call it, and for that it must stay static, without parameters or result, and not private.
    /// The drawings are handed over as lambdas. Dragon is registered before Head, though Long draws
    /// a head on it, so the name Head has to be looked up later than this.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // From back to front: the plate, the sauce, the fish, and then lemon and herbs on top. The
        // fish is dyed first and then laid flat, each step giving a new picture to the next.
        Sprite.Paint(Fish, () => [Oval(0, -120, 580, 190, "#FFFFFF", "#D3DBEA"), Oval(0, -108, 500, 140, "#F3E3C0", "#E2C68E"), Pic(Lies(Dyed("🐟", "#F0A860")), 0, 110, 500), Pic("🍋", 190, -130, 110), Pic("🌿", -190, -120, 130)]);
        // Three dancers at three quarters of the size stand at -150, -7.5 and 135.
        Sprite.Paint(Dragon, () => [Long(-150, -270, .75f, 3)]);
        // The order makes the depth: the beard, its strands and the far ear lie behind the face,
        // and the near ear lies in front of it. In path text y grows downwards, so the beard's
        // large numbers put it below the middle, while At and Pic count upwards.
        Sprite.Paint(Head, 1024, () => Group("", 0, 0, 600, 600,
            Cut("M -150 90 Q -196 170 -186 262 Q -160 236 -146 214 Q -150 268 -122 298 Q -102 262 -92 232 Q -80 274 -50 290 Q -40 250 -30 214 Q -14 240 6 244 Q 14 170 0 90 Z", 8, "#C9F24E", "#6CC22E"),
            Stroke("M -140 150 Q -158 190 -160 226 M -104 150 Q -112 200 -116 244 M -66 150 Q -66 196 -58 240 M -32 146 Q -28 176 -14 204", 6, "#5AAE2A"),
            Ear().Turned(78).At(-22, 40), Pic("scenery/cloth dragon's head", 0, 0, 600), Ear().At(62, 22)));
        // The stick runs from 290 below the middle to 60 above it, as y points down in a path. The
        // flame is centred 150 above the middle and reaches down over the tip, so it has to come
        // second.
        Sprite.Paint(Match, () => [Stroke("M 0 290 V -60", 44, "#E3B87C", "#B98348"), Pic("🔥", 0, 150, 330)]);
        // What is written on it is never seen in a mirror.
        Sprite.Paint(Given, () => [Pic(Envelope, 0, 0, 600)]);
        // Three ovals of nearly the same height, but 540, 350 and 150 wide, lie on each other and
        // look like the ribs of a round lantern. The caps come after them to cover their ends.
        Sprite.Paint(Lantern, () =>
        [
            Box(0, 250, 12, 90, 4, "#C98A2B"), Oval(0, 20, 540, 400, "#FF5A45", "#C8101E"), Oval(0, 20, 350, 396, "#FF7B4A", "#E0222A"), Oval(0, 20, 150, 392, "#FFB057", "#F0452F"),
            Box(0, 212, 230, 48, 16, "#FFDC6B", "#E09A2E"), Box(0, -172, 230, 48, 16, "#FFDC6B", "#E09A2E"),
            .. SideBySide(5, 26).Select(x => Box(x, -238, 12, 110, 5, "#FFD24D", "#E8862A")),
        ]);
        // Shine looks this picture up by the same text, so the two strings must agree.
        Sprite.Paint("lantern light", 256, canvas =>
        {
            // The colours sit at the middle, at .45 of the way and at the rim. Centre and radius
            // are half of the 256 canvas, so these numbers must change with it.
            using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#FFC65AC0", (Color)"#FF8A3C60", (Color)"#FF6A3C00"], [0, .45f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(128, 128, 128, paint);
        });
        // Burst shows this one unless it is told otherwise. The three after it are for the song,
        // which asks for them by name.
        PaintFireworks(Fireworks, "#FF4F6D", "#FFD34D", "#4FE08A");
        PaintFireworks("green fireworks", "#3BE07A", "#8DF5A8", "#3BE07A");
        PaintFireworks("gold fireworks", "#FFC62E", "#FFE48A", "#FFC62E");
        PaintFireworks("blue fireworks", "#3FA2FF", "#9AD4FF", "#3FA2FF");
    }

    /// <summary>
    /// The ear's root is close to 0, so Turned swings it about the root, and At then sets the root
    /// on the head.
    /// </summary>
    static Node Ear() => AsOne(Cut("M -8 -34 Q 70 -104 176 -84 Q 146 28 6 34 Z", 8, "#5FE08F", "#2AA866"), Cut("M 26 -22 Q 80 -66 140 -64 Q 112 0 32 10 Z", 4, "#FFB3C4", "#FF8FA6"));

    /// <summary>
    /// Paints a warm glow first and then three rings of sparks over it, from the widest to the
    /// narrowest, so that the near ones lie on top.
    /// </summary>
    static void PaintFireworks(string name, Color far, Color middle, Color near) => Sprite.Paint(name, 1024, canvas =>
    {
        // From here on 0, 0 is the middle of the picture, and Trail relies on that when it turns
        // the canvas. The longest rays reach 490 of the 512 there are to the edge.
        canvas.Translate(512, 512);
        // Without positions the three colours are spread evenly, at 0, .5 and 1. The last is the
        // middle colour faded to nothing, so the glow keeps its tint as it goes out.
        using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(default, 210, [(Color)"#FFF8DCE0", middle.Fade(.38f), middle.Fade(0)], null, SKShaderTileMode.Clamp) };
        canvas.DrawCircle(0, 0, 210, glow);
        // Rays are 12, 15 and 20 degrees apart in the three rings. Each second ray is a tenth
        // shorter, 441 instead of 490. The counts are even, so long and short still alternate
        // where the circle closes.
        foreach (var (reach, color, rays) in new[] { (490f, far, 30), (370f, middle, 24), (250f, near, 18) })
            for (var i = 0; i < rays; i++) Trail(canvas, 360f / rays * (i + reach), reach * (i % 2 == 0 ? 1 : .9f), color);
    });

    // A spark that has flown so far, and what it leaves behind it.
    static void Trail(SKCanvas canvas, float angle, float reach, Color color)
    {
        // Save and Restore belong together: without them each ray would be turned on top of the
        // turns of those before it.
        canvas.Save();
        canvas.RotateDegrees(angle);
        // A thin wedge that starts at 12 percent of the reach and is 26 wide near its end: for 490
        // it runs from 58.8 to 478. It isn't closed, but a filled path closes by itself. Text that
        // can't be read as a path gives null here, and DrawPath would throw.
        using var path = SKPath.ParseSvgPathData($"M {Point(reach * .12f, 0)} L {Point(reach - 12, -13)} {Point(reach - 12, 13)}");
        // The trail starts as the same colour with no alpha and is full at the tip. The cast is
        // there because WithAlpha is called on Skia's own colour type.
        using var trail = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(reach * .12f, 0), new(reach, 0), [((SKColor)color).WithAlpha(0), color], SKShaderTileMode.Clamp) };
        canvas.DrawPath(path, trail);
        // The blurred halo goes first, and the smaller, lighter spark is set on the same point.
        // That point is 2 beyond the wide end of the wedge, so the spark covers it.
        using var halo = new SKPaint { IsAntialias = true, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        canvas.DrawCircle(reach - 14, 0, 17, halo);
        using var spark = new SKPaint { IsAntialias = true, Color = color.Lighter(.6f) };
        canvas.DrawCircle(reach - 14, 0, 9, spark);
        canvas.Restore();
    }

    /// <summary>Red cloth, lanterns and warm light: the evening of the feast, seen from the table.</summary>
    static Node Feast(Place place, params IEnumerable<IPiece?> there) => Close(place, snowy, [Window(place == Place.Kitchen ? 0 : -690, 260, 520, 430), Hung(770, 310, 340), .. there]).Bare(Furnishing.Window);

    /// <summary>
    /// Here y is the edge of the table, and the gold squares hang 62 below it. Where it stands in a
    /// list matters: friends before it seem to sit behind the table, and bowls after it stand on
    /// top.
    /// </summary>
    static Node Cloth(float y = -290) => AsOne([TableEdge(y, "#E5565C"), .. SideBySide(9, 230).Select(x => Flat("gold", x, y - 62, 46, 46, "#FFD36A", 8).Turned(45))]);

    /// <summary>
    /// The cord is as long as the lantern is big, and the lantern hides its lower end. At y 310 and
    /// size 340 it runs from 412 up to 752.
    /// </summary>
    static Node Hung(float x, float y, float size) => AsOne(Box(x, y + size * .8f, 10, size, 4, "#8A5A3C"), Pic(Lantern, x, y, size).Shining());

    /// <summary>Out of doors a lantern hangs on a post beside it, on the right or, with -1, on the left.</summary>
    static Node Post(float x, float top, float side = 1) => AsOne(
        Box(x + 200 * side, top / 2 - 200, 30, top + 440, 12, "#A86B2C", "#7A4A22"), Box(x + 90 * side, top, 260, 26, 12, "#A86B2C"), Box(x, top - 30, 8, 60, 4, "#7A4A22"));

    /// <summary>
    /// The beam is placed 20 above the lantern: for y 250 and size 460 it is at 500. The light lies
    /// between post and lantern, and is 2.2 times as wide as the lantern.
    /// </summary>
    static Node OnPost(float x, float y, float size, float side = 1) => AsOne(Post(x, y + size * .5f + 20, side), Shine(x, y, size * 2.2f), Pic(Lantern, x, y, size).Shining());

    static Node Shine(float x, float y, float size) => Pic("lantern light", x, y, size).Shining();

    /// <summary>A night full of lanterns: what is near keeps its colours.</summary>
    static Node Night(Place place, params IEnumerable<IPiece?> with) => Bright(Close(place, Mood.Night, with));

    /// <summary>
    /// Changes the page it is given and returns that same page, so that calls can be chained.
    /// </summary>
    static Node Bright(Node page)
    {
        // The first child is left out, so the backdrop has to be the first, and it stays dark.
        // Only direct children are marked, and a piece added to the page afterwards is not.
        foreach (var piece in page.Children.Skip(1)) piece.Shining();
        return page;
    }

    /// <summary>A window, behind which it snows on somebody.</summary>
    static Node Window(float x, float y, float width, float height, params IEnumerable<IPiece?> outside) =>
        Kit.Window(x, y, width, height, [Landscape(new(Place.Street, Mood.Night | Mood.Snow), .75f, 0, 40), .. outside]);

    /// <summary>
    /// Hat and shirt get the same colour, which tells the people in the snow apart. They stand at
    /// -430 unless they are moved.
    /// </summary>
    static Node Coat(string who, float x, Pose pose, float size, Color color, string? holds = null)
    {
        var friend = Friend(who, x, pose, size, -430, holds, wears: Dyed("woolly-hat", color)).Wears(Clothes.Scarf);
        // The shirt can only be set once the friend exists. Friend must give an Actor for emoji
        // people as well, or this line throws.
        friend.Get<Actor>()!.Shirt = color;
        return friend;
    }

    /// <summary>
    /// The parts lie around 0 in one group, so Moves takes the holes along with the button.
    /// </summary>
    static Node Button(float x, float y) => Group("button", x, y, 0, 0, Oval(0, 0, 130, 130, "#A9683E", "#7A4526"), Oval(-22, 0, 24, 24, "#4A2B1B"), Oval(22, 0, 24, 24, "#4A2B1B"));

    /// <summary>
    /// Each entry pairs what is said with its picture. The last two numbers of Moves are start and
    /// length in seconds, and they are tuned to each other: the coin sinks from 2.8 for .6 and
    /// leaves at 3.4, just when it is inside. Dad's button flies from 1.4 to 1.8, falls until 2.2,
    /// and the splash comes at 2.1. Fox's twelve bowls form two piles of six through i / 6 and i %
    /// 6, and i % 2 shifts each second bowl by 16 so that the piles look untidy.
    /// </summary>
    public Node V1() => Story(
        ([("grandma", "Tonight the whole family is coming home.")],
            Close(Place.Kitchen, snowy,
                Window(300, 150, 1000, 600, Friend("grandpa", -330, Pose.Wave, .72f, -280), Friend(Uncle, -90, Pose.Walk, .74f, -280), Friend(Aunt, 170, Pose.Wave, .72f, -280), Friend(Cousin, 380, Pose.Jump, .56f, -280)),
                Friend("grandma", -620, Pose.Point, 1.45f, -600), Cloth(), Pic("flour", -250, -190, 260), Pic(Dumplings, 100, -230, 260), Pic(Dumplings, 390, -230, 260), Pic(Dumplings, 680, -230, 260)).Bare(Furnishing.Window)),
        ([("grandma", "One dumpling has a lucky coin in it."), ("jun", "Which one?")],
            Feast(Place.Kitchen,
                Friend("grandma", -640, Pose.Hush, 1.5f, -600), Friend("jun", 680, Pose.Ask, 1.45f, -600), Cloth(),
                // She pushes it in.
                Pic(Coin, 20, 330, 300).Moves(20, 90, .4f, .8f).Moves(20, -120, 2.8f, .6f).Leaves(3.4f), Pic(Dumplings, 20, -150, 430), Pic(Dumplings, -300, -220, 330), Pic(Dumplings, 340, -220, 330))),
        ([("grandma", "Only the dumpling knows.")],
            Feast(Place.Kitchen, Cloth(),
                Pic(Dumplings, -620, -110, 560).Floating(), Pic(Dumplings, 620, -110, 560).Floating(), Pic(Dumplings, 0, 0, 960).Floating().Wobbles(5, .5f), Face(0, 10, 520), Pic("✨", 370, 330, 240).Comes(.8f))),
        ([(Aunt, "Happy New Year!")],
            Bright(Close(Place.Street, Mood.Night | Mood.Snow,
                Coat(Uncle, -620, Pose.Hold, 1, "#3FA2E8", Tangerine), Coat(Aunt, -190, Pose.Cheer, 1, "#F2729E"), Coat("grandpa", 250, Pose.Hold, 1, "#4FB36B", Tangerine), Coat(Cousin, 680, Pose.Jump, .85f, "#FFC23D")))),
        ([("pip", "Happy New Year! Is there room for us, too?")],
            Bright(Close(Place.Street, Mood.Night | Mood.Snow, OnPost(690, 170, 420), Coat("fox", -460, Pose.Shoulders, 1.25f, "#3FA2E8").Trembles(), Coat("pip", 170, Pose.Beg, 1.25f, "#F2729E")))),
        ([("mum", "Always!")],
            Feast(Place.LivingRoom, Together("mum", Pose.Hug, "pip", -60, 1.5f), Friend("fox", -720, Pose.Clap, 1.3f, -420), Friend("🐈", 660, Pose.Sit, 1.3f, -420))),
        ([("mei", "On this evening we always eat dumplings."), ("fox", "What a good family!")],
            Feast(Place.LivingRoom,
            [
                Friend("mei", -660, Pose.Explain, 1.4f, -600), Friend("fox", 640, Pose.Cheer, 1.45f, -620).Feels(Feeling.Hungry), Cloth(),
                .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(3 - row, 260).Select(x => Pic(Dumplings, x, -220 + row * 130, 300))),
            ])),
        ([("fox", "No coin. No coin. No coin. More, please!")],
            Feast(Place.LivingRoom,
            [
                Friend("fox", -560, Pose.Eat, 1.55f, -640, Dumplings), Friend("mum", 730, Pose.Shoulders, 1.3f, -620).Feels(Feeling.Surprised), Cloth(),
                .. Enumerable.Range(0, 12).Select(i => Pic("plain-bowl", -110 + i / 6 * 310 + i % 2 * 16, -220 + i % 6 * 98, 300).Comes(i * .08f)),
            ])),
        ([("dad", "Nothing here, either. Oh! My button!")],
            Feast(Place.LivingRoom,
                Friend("dad", -420, Pose.Eat, 1.45f, -620, Dumplings).Does(Pose.Shoulders, 1.6f).Feels(Feeling.Surprised, 1.6f), Cloth(), Pic("plain-bowl", 330, -130, 560),
                Button(-420, -150).Moves(-40, 330, 1.4f, .4f).Moves(330, 60, 1.8f, .4f), Pic("💦", 330, 230, 330).Comes(2.1f))),
        ([("pip", "I'm small. I only want one.")],
            Feast(Place.LivingRoom,
                Friend("fox", -700, Pose.Eyes, 1.35f, -600), Friend("grandma", 690, Pose.Clap, 1.35f, -600), Friend("pip", 0, Pose.Cheer, 1.7f, -530), Cloth(), Pic("plain-bowl", 0, -280, 300), Pic(Dumplings, 0, -205, 210))),
        ([("pip", "There's a moon in my dumpling!")],
            Feast(Place.LivingRoom,
                Friend("pip", -600, Pose.PointUp, 1.7f, -640), Cloth(),
                // She has bitten it open, and we look in.
                Pic(Dumplings, 230, 0, 1120).Floating(), Oval(230, -20, 540, 380, "#FFF0CF", "#F0D09A"), Oval(230, -20, 470, 320, "#7A4426", "#A9683E"),
                Shine(230, -10, 700), Pic(Coin, 230, -10, 320).Wobbles(8, .3f).Wobbles(8, 1.1f))),
        ([("grandma", "That's luck for a whole year!"), ("pip", "It's for all of us.")],
            Feast(Place.LivingRoom,
                Friend("grandma", -690, Pose.Clap, 1.3f, -600), Friend("pip", -300, Pose.Cheer, 1.25f, -560), Friend("fox", 360, Pose.Clap, 1.35f, -600), Friend("mei", 740, Pose.Cheer, 1.25f, -600), Cloth(),
                Shine(30, -110, 900), Pic(Coin, 30, -120, 360).Turns(360, .3f, 1.2f))),
        ([("jun", "Look! The dragon dance is coming!")],
            Night(Place.Street, Burst(330, 370, 300).Comes(.5f), Long(1100, -400, 1.1f).Moves(-1180, 0, .1f, 1.3f), Friend("jun", -740, Pose.Point, 1.05f, -430).FacingRight())),
        ([("grandpa", "Why is the dragon sitting down?"), (Tail, "I'm so full!")],
            Night(Place.Street, Friend("grandpa", -670, Pose.Shrug, 1.15f, -430), Long(-110, -400, 1.12f, sits: true))))
        .Speaks(Tail, with: "fox").Speaks(Aunt, with: "mum");

    // Fox wants the lucky coin, and he looks for it everywhere.
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("There's money in it. Take it with both hands! It's a …", "red envelope", "tangerine, firecracker", "Is the coin in it? Fox, that's Jun's!", new(Place.LivingRoom, snowy), done => done
            ? [Friend("fox", -420, Pose.Hold, 1.35f, holds: Given), Friend("jun", 200, Pose.Head, 1.25f).Feels(Feeling.Surprised)]
            : [Friend("grandpa", -480, Pose.Stand, 1.3f), Friend("jun", 200, Pose.Clap, 1.25f)]),
        new("Peel it, and the room smells of winter. It's a …", "tangerine", "firecracker, dragon dance", "Ten tangerines, and no coin!", new(Place.Kitchen, snowy), done => done
            ? [Friend("fox", -480, Pose.SitOnTheGround, 1.45f).Feels(Feeling.Sad),
                .. Enumerable.Range(0, 10).Select(i => Pic(Tangerine, -60 + (i < 4 ? i * 160 : i < 7 ? i * 160 - 560 : i < 9 ? i * 160 - 960 : 240),
                    -260 + (i < 4 ? 0 : i < 7 ? 130 : i < 9 ? 260 : 390), 190))]
            : [Friend("fox", -200, Pose.Clap, 1.15f)]),
        new("Dad is lighting it. Stand back! It's a …", "firecracker", "red envelope, tangerine", "And where's Fox? Under the table!", new(Place.Garden, Mood.Night), done => done
            ? [Friend("fox", -60, Pose.Crawl, 1.15f).Feels(Feeling.Scared).Shining(), Table(-60, Ground, 1150, 420, "#E5484D").Shining(), Pic("💥", 690, -40, 420).Comes(.1f).Shining(), Pic(Firecracker, 690, -190, 270).Shining()]
            : [Friend("dad", -480, Pose.Hold, 1.05f, holds: Match).FacingRight().Shining(), Friend("mei", 60, Pose.Stand, 1.05f).Shining()]),
        new("Boom! They're red, green and gold, high up in the sky: …", "fireworks", "lanterns, tangerines", "Fox can see a hundred coins up there.", new(Place.Hills, Mood.Night), done => done
            ? [.. new[] { -620, 360 }.Select(x => Burst(x, 170, 480)), .. Enumerable.Range(0, 12).Select(i => Pic(Coin, (i < 6 ? -620 : 360) + 235 * MathF.Cos(i * MathF.Tau / 6), 170 + 235 * MathF.Sin(i * MathF.Tau / 6), 100).Comes(.3f + i * .06f).Shining()), Friend("fox", -130, Pose.Cheer, 1.1f).Shining()]
            : [Friend("fox", -200, Pose.PointUp, 1.1f).Shining()]),
        new("It has a green beard and ten feet. It's a …", "dragon dance", "firecracker, tangerine", "And whose tail is that? Hello, Fox!", new(Place.Street, Mood.Evening), done => done
            ? [Long(-640, -430, .95f), Friend("jun", 560, Pose.Laugh, 1.25f, -430)]
            : [Friend("jun", -480, Pose.Eyes, 1.25f), Friend("mei", 60, Pose.Clap, 1.25f)]));

    // Each time the things are where they belong: on the table, in the sky, in the street.
    public Node V3()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("dumplings", Dumplings), ("fireworks", PictureOf("fireworks")), ("tangerine", PictureOf("tangerine")),
            ("lantern", Lantern), ("fish", Fish), ("red envelope", PictureOf("red envelope")),
            ("dragon dance", PictureOf("dragon dance")), ("drum", "🥁"), ("firecracker", PictureOf("firecracker")), ("Bear", "🥁"),
        ];
        // One dictionary for each question, in the order of the Ask calls below. It says where
        // each thing lies and how large it is. Each right answer needs an entry under its exact
        // name, for a card without one stays out of sight. The other entries are the wrong
        // choices.
        Dictionary<string, (float X, float Y, float Size)>[] places =
        [
            new() { ["tangerine"] = (-390, -170, 1), ["drum"] = (-95, -170, 1), ["dumplings"] = (205, -170, 1.1f), ["red envelope"] = (500, -170, 1), ["fish"] = (800, -180, 1.1f) },
            new() { ["fireworks"] = (-570, 215, 1.45f), ["drum"] = (-590, -200, 1.35f), ["lantern"] = (600, 230, 1.2f), ["firecracker"] = (590, -190, 1.4f) },
            // All of them hang or shine over the street.
            new() { ["fireworks"] = (-650, 215, 1.2f), ["red envelope"] = (-215, 215, 1), ["lantern"] = (215, 215, 1), ["tangerine"] = (650, 215, 1) },
            new() { ["dragon dance"] = (-570, -110, 2.2f), ["Bear"] = (0, -150, 1.5f), ["lantern"] = (390, -200, .75f), ["red envelope"] = (770, -200, .75f) },
        ];
        // One card for each thing serves all four questions, and At and Sizes are read by the
        // number of the question. The drum goes to (-95, -170), then (-590, -200), and then twice
        // to (0, 2000), with sizes 1, 1.35, 1 and 1. The dragon and Bear are drawn as living
        // figures instead of pictures.
        Node[] cards = [.. things.Select(thing => Group(thing.Name, 0, 0, 330, 290, new Shape { Color = Color.Clear }, RightMark(330, 290), thing.Name switch { "dragon dance" => Long(-47, -121, .33f, 3), "Bear" => Friend("bear", 0, Pose.Drum, .5f, -160), _ => Pic(thing.Picture, 0, 0, 290).Shining() }, WrongSign(190), new MovesWithQuestions
        {
            // What isn't there waits above the stage.
            At = [.. places.Select(place => (Vector2?)(place.TryGetValue(thing.Name, out var at) ? new(at.X, at.Y) : new(0, 2000)))],
            Sizes = [.. places.Select(place => place.TryGetValue(thing.Name, out var at) ? at.Size : 1)],
        }))];
        // Builds both pictures of a question: now is seen while it is asked, and then belongs to
        // the right answer. It reads cards and places, so both must be filled before it is called.
        Node Seen(int asked, Place place, Mood mood, Node[] now, params Node[] then)
        {
            // Kept in a variable because it is needed twice: as a child of the group, and as the
            // node that Follows refers to.
            var before = Bright(Close(place, mood, now));
            // GivesWay gets each card that has a place in this question, the wrong ones too, so
            // none of them is left out when the second picture takes over.
            return Group("picture", 0, 0, 0, 0, before, Later("right", AsOne(new Follows { before = before }, new GivesWay { answers = [.. cards.Where(card => places[asked].ContainsKey(card.Name))] }, Bright(View(place, mood, 1.3f, 0, 40, then)))));
        }
        // The first argument of Seen is the index into places, so the pictures must stand in that
        // same order.
        Node[] pictures =
        [
            Seen(0, Place.LivingRoom, snowy,
                [Friend("fox", -770, Pose.Think, 1.3f, -440), Cloth(-310)],
                Friend("fox", -600, Pose.Cheer, 1.5f, -600), Cloth(), Pic(Dumplings, -140, -110, 430), Pic(Fish, 290, -130, 480), Pic(Tangerine, 700, -130, 350)),
            Seen(1, Place.Garden, Mood.Night, [Post(600, 410), Pic("🧸", 0, -50, 680).Trembles()],
                Pic("🧸", 0, -70, 700), Pic("🎧", 0, 110, 540), Pic(Firecracker, -600, -130, 430).Wobbles(8, .2f), Pic("🥁", 600, -150, 430).Wobbles(8, .4f), Burst(600, 220, 360)),
            Seen(2, Place.Street, Mood.Night, [Stroke("M -430 -470 Q 270 -400 970 -470", 10, "#7A4A22"), .. new[] { -215, 215, 650 }.Select(x => Box(x, 385, 8, 110, 4, "#7A4A22")), Friend("mei", -210, Pose.PointUp, .85f, -390), Friend("jun", 210, Pose.Think, .85f, -390)],
                Burst(-755, 205, 400), Burst(755, 205, 400), OnPost(-50, 220, 400), Friend("mei", -480, Pose.Cheer, 1.3f, -430), Friend("jun", 480, Pose.Cheer, 1.3f, -430)),
            Seen(3, Place.Street, Mood.Evening, [Friend("rabbit", 390, Pose.Hold, .9f, -390), Friend("owl", 770, Pose.Hold, .9f, -390)],
                Friend("bear", -660, Pose.Drum, 1.35f, -430), Long(-130, -400, 1.2f, 4)),
        ];
        // The first picture is there from the start, and the others are wrapped in Later.
        // C7_L14_V3 decides what happens when all answers are found: it runs the reply and then
        // waits half a second.
        var part = new C7_L14_V3 { quizItemsList = [.. pictures.Select((p, i) => i == 0 ? p : Later(p))], hasRightAfterRightAnswerInQuizItem = true };
        const string no = "No, that doesn't fit. Look again.";
        // The answers are names of cards, separated by commas without spaces. "Bear" has a capital
        // letter because that is the name of his card. Four Ask calls match the four places and
        // the four pictures.
        return LookFirst.ThenTap(part, Place.Kitchen, [], [], cards,
                Ask("The table is ready. Find three things to eat.",
                    "dumplings,fish,tangerine", no).Reply("Leave some fish for tomorrow. That brings luck!"),
                Ask("Bang, boom! Which three are loud?", "firecracker,fireworks,drum", no).Reply("Teddy needs earmuffs."),
                Ask("Which two shine over our heads at night?", "lantern,fireworks", no).Reply("One is red, one is every colour."),
                Ask("Lots of feet and two sticks! Who is coming down the street?", "dragon dance,Bear", no).Reply("Make room, here they come!"))
            .In(Mood.Evening);
    }

    // All over the town somebody is busy with a thing for the feast.
    public Node V4() => AskOnPages(Place.Park, "panda",
        Asked(new(Place.Market, Mood.Evening), "It's small, round and orange, and you can peel it.", "tangerine", "A tangerine has little boats inside.",
            Close(Place.River, Mood.Evening,
                Peeled(560, -20, 640, 8),
                AsOne(new[] { ("mouse", -660f), ("pip", -130f) }.Select(boat => AsOne(Friend(boat.Item1, boat.Item2, Pose.Wave, 1.1f, -230).Floating().Meant(), Cut("M -250 -70 Q 0 60 250 -70 Q 220 150 0 156 Q -220 150 -250 -70 Z", 10, "#FFB23E", "#F5871F").At(boat.Item2, -220)))).Bobs(0, 20, .3f),
                Flat("wave", 0, -450, 1960, 380, "#58BFFF", 0)),
            Has("drum", "bear", -600, Pose.Drum), Has("tangerine", "owl", 0, holds: Tangerine), Has("lantern", "mei", 600, holds: Lantern)),
        Asked(new(Place.LivingRoom, snowy), "It's red, and Grandpa puts money in it.", "red envelope", "A red envelope! Mouse sleeps in hers.",
            View(Place.Bedroom, Mood.Night, 1.5f, -200, 60, Friend("mouse", -60, Pose.Stand, 1.45f, -190).Feels(Feeling.Asleep).Floating().Meant(), Pic(Envelope, -60, -170, 640), Pic("💤", 330, 290, 260).Bobs(0, 40, .2f)),
            Has("red envelope", "jun", -600, holds: Given), Has("balloon", "fox", 0, holds: "🎈"), Has("drum", "bear", 600, Pose.Drum)),
        Asked(new(Place.Street, Mood.Evening), "It has a beard, but it wears trainers.", "dragon dance", "A dragon dance! Five friends are one dragon.",
            Close(Place.Street, Mood.Evening, Long(-420, -400, 1.15f).Bobs(-40, 40, .1f).Bobs(-40, 40, .8f)),
            Has("goat", "🐐", -660, Pose.Stand, .8f), Spot("dragon dance", 60, -30, 850, 720, Long(-160, -385, 1.05f, 3), []).Stays(), Has("Rabbit", "rabbit", 710, Pose.Run, .75f)),
        Asked(new(Place.Hills, Mood.Night), "Whoosh, boom! What is red, green and gold up there?", "fireworks", "Fireworks! Like flowers in the sky.",
            Night(Place.Hills, Burst(-420, 230, 560).Comes(.1f), Burst(110, 310, 400).Comes(.4f), Friend("pip", 600, Pose.Water, 1.5f, -430)),
            Spot("kite", -590, 130, 480, 480, Pic("🪁", -590, 130, 440), []), Spot("fireworks", 0, 170, 600, 600, Burst(0, 170, 600), []),
            Spot("owl", 610, 110, 480, 560, Friend("owl", 610, Pose.Fly, 1.05f, -200), []), Friend("pip", -60, Pose.PointUp, .62f, -430)),
        Asked(new(Place.Garden, Mood.Night), "Hands over your ears! What goes bang?", "firecracker", "A firecracker is small, red and very rude.",
            Night(Place.Garden, AsOne(Pic(Firecracker, -330, 10, 860), Face(-370, -10, 480), Pill("tongue", -362, -180, 90, 130, "#FF8FA8")).Wobbles(6, .2f).Wobbles(6, 1), Friend("fox", 520, Pose.Ears, 1.55f, -440).Feels(Feeling.Surprised)),
            Friend("fox", -680, Pose.Think, 1.1f, -385), Spot("lantern", -210, -190, 420, 420, Pic(Lantern, -210, -190, 420), []),
            Spot("firecracker", 250, -190, 420, 420, Pic(Firecracker, 250, -190, 420), []), Spot("tangerine", 710, -190, 420, 420, Pic(Tangerine, 710, -190, 400), [])));

    /// <summary>
    /// Each line of the song has its picture, and the numbers that are sung can be counted there.
    /// The 28 bowls stand in four piles of seven: i / 7 chooses the pile and i % 7 the height. As i
    /// / 7 is a whole number, a pile appears all at once, at 0, .4, .8 and 1.2 seconds. The dragon
    /// keeps its usual five dancers, which makes ten feet.
    /// </summary>
    public Node V5() => Song("mei,jun", "lantern",
        ("Happy New Year, there's snow on every gate,",
            Close(Place.Street, Mood.Evening | Mood.Snow, Coat("mei", -640, Pose.Wave, 1.25f, "#F2729E"), Coat("jun", -170, Pose.Cheer, 1.25f, "#FFC23D"), Pic("scenery/gate", 470, -60, 860).Floating(),
                Stroke("M -262 -236 A 352 352 0 0 1 262 -236", 62, "#FFFFFF", "#DCE8F6").At(470, -23))),
        ("We always eat dumplings, and Fox has twenty-eight!",
            Feast(Place.LivingRoom,
            [
                Friend("fox", -640, Pose.Eat, 1.45f, -600, Dumplings), Cloth(),
                // So many bowls are empty.
                .. Enumerable.Range(0, 28).Select(i => Pic("plain-bowl", -230 + i / 7 * 300 + i % 2 * 14, -230 + i % 7 * 88, 260).Comes(i / 7 * .4f)),
            ])),
        ("A tangerine for Grandpa, red paper for the door,",
            Close(Place.Street, Mood.Evening | Mood.Snow, Box(520, 60, 1000, 1100, 0, "#FFE3B8", "#F1C78F"), Box(560, -10, 560, 980, 16, "#8A5A3C"), Flat("door", 560, 0, 490, 920, "#C0392B", 24),
                Flat("paper", 560, 170, 270, 270, "#FF6B70", 16).Turned(45), Pic("🐟", 560, 170, 220), Friend("grandpa", -600, Pose.Hold, 1.35f, -430, Tangerine), Friend("jun", 60, Pose.Point, 1.35f, -430).FacingRight())),
        ("The dragon runs on ten big feet, and Bear on only four!",
            Night(Place.Street, Long(-640, -400, 1), Friend("bear", 590, Pose.Crawl, .95f, -400))),
        ("Fireworks, fireworks, green and gold and blue,",
            Night(Place.River, Burst(-600, 190, 480, "green fireworks").Comes(.1f), Burst(0, 330, 400, "gold fireworks").Comes(.6f), Burst(600, 190, 480, "blue fireworks").Comes(1.1f), Friend("mei", -190, Pose.PointUp, .88f, -430), Friend("jun", 200, Pose.PointUp, .88f, -430))),
        ("Happy New Year to the moon, and Happy New Year to you!",
            Night(Place.Hills, Shine(-400, 130, 1500), Pic("🌝", -400, 130, 760).Wobbles(6, .3f), Friend("pip", 230, Pose.Wave, 1.35f, -430), Friend("fox", 680, Pose.Wave, 1.4f, -430))));

    // Fireworks are seen from his bed, and it gets later and later.
    public Node V6()
    {
        // One number places the window and, with its sign turned, shifts the room behind it. Bare
        // clears the room's own furnishing, so that the only window is the one with fireworks. The
        // two bursts are placed from the middle of that window.
        static Node Bedroom(float window, params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Night, 1.5f, -window, 40,
            [Window(window, 190, 760, 560, Burst(-130, 100, 330).Comes(.3f), Burst(180, 130, 260).Comes(1)), .. with]).Bare(Furnishing.All | Furnishing.Window);
        // He and Grandma both stand at -440, so they share one floor when they are in the same
        // picture.
        static Node Jun(float x, Pose pose, float size = 1.45f, string? holds = null) => Friend("jun", x, pose, size, -440, holds).Wears(Clothes.Pyjamas);
        // Wide awake.
        static Node InBed(float x, float size, Pose pose) => AsOne(
            Pic("pillow", x, -60, 900).Floating(), Friend("jun", x, pose, size, -520).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised), Duvet(x, -420, 1100, 360, "#5E8FE8"));
        static Node Grandma(float x, Pose pose, float size = 1.45f) => Friend("grandma", x, pose, size, -440);
        // The first picture has no words, and after it come speaker, words and picture. A feeling
        // can follow the speaker's name, as in "jun worried". The clock shows 8:55 twice, and
        // Grandma reads out that time, so the two must agree. Asleep in bed, Grandma is made with
        // Friend directly, because she lies at -420.
        return TalkInPictures(
            Bedroom(430, Friend("grandma", 60, Pose.SleepInBed, 1.45f, -420), Jun(-660, Pose.Read, 1.2f)),
            ("jun", "Grandma, can I open it now?", Bedroom(100, Jun(-430, Pose.Hold, holds: Given), Grandma(520, Pose.Stand))),
            ("grandma", "Tomorrow, my dear.", Bedroom(-430, Grandma(330, Pose.Refuse, 1.65f))),
            ("jun", "Is it tomorrow now?", Bedroom(-480, Jun(130, Pose.PointUp, 1.6f), Clock(8, 55, 660, 200, 480))),
            ("grandma laughs", "No. It's five to nine.", Bedroom(900, Clock(8, 55, -380, 90, 800), Grandma(440, Pose.Laugh, 1.6f))),
            ("jun worried", "I can't sleep. Please tell me a story.", Bedroom(-430, InBed(100, 1.3f, Pose.Shoulders), Pic(Envelope, 470, -110, 280))),
            ("grandma", "A long, long time ago …", Bedroom(430, InBed(330, 1.2f, Pose.Clap), Grandma(-620, Pose.Read))),
            ("jun surprised", "Grandma? Grandma!", Bedroom(-430, Grandma(430, Pose.Read, 1.55f).Feels(Feeling.Asleep), Pic("💤", 790, 330, 230), Jun(-400, Pose.Shrug))),
            ("jun", "Happy New Year, Grandma.", Bedroom(430, Friend("grandma", 60, Pose.SleepInBed, 1.45f, -420), Jun(-660, Pose.Hush, 1.2f), Clock(12, 0, -330, 370, 290))));
    }

    // Five minutes to midnight, and the light goes out. Each thing lies where somebody has used it last.
    public Node V7()
    {
        // These two names are used in the rounds and again in the list of things, and they have to
        // be equal in both. Neither is ever the answer.
        const string goat = "goat", frog = "frog";
        // He has no nose, because in the first round the tangerine lies at (-60, 45), in the
        // middle of his face. In the picture after it a carrot is put there. His mouth is written
        // with y pointing down, so 70 is below the middle of the stage, while the eyes at 140 are
        // above it.
        static Node Snowman(float x) => AsOne(
            Stroke($"M {Point(x + 200, 190)} Q {Point(x + 300, 150)} {Point(x + 470, 60)}", 22, "#7A4A22"),
            Oval(x, -290, 640, 480, "#FFFFFF", "#BFD4F2"), Oval(x, 60, 460, 440, "#FFFFFF", "#C9DBF5"), Pic("🎩", x, 345, 280),
            Oval(x - 120, 140, 46, 54, "#2B2F4A"), Oval(x + 120, 140, 46, 54, "#2B2F4A"), Stroke($"M {Point(x - 80, 70)} Q {Point(x, 130)} {Point(x + 80, 70)}", 14, "#2B2F4A"));
        (string Name, Node There, Node? Before, (string Thing, float X, float Y, float Size)[] Things, Node Happens)[] rounds =
        [
            ("tangerine", Bright(View(Place.Garden, Mood.Night | Mood.Snow, 1.3f, 0, 50, Friend("mouse", -690, Pose.Ask, 1.15f, -400).Feels(Feeling.Hungry), Snowman(-60), Post(640, 430))), null,
                [("tangerine", -60, 45, 220), ("red envelope", 370, -150, 300), ("lantern", 640, 190, 430)],
                Bright(Close(Place.Garden, Mood.Night | Mood.Snow, Snowman(300), Pic("🥕", 300, 30, 210).Wobbles(8, .3f), Friend("mouse", -430, Pose.Hold, 1.45f, -430, Tangerine).Feels(Feeling.Happy)))),
            ("dragon", Bright(View(Place.Street, Mood.Night, 1.3f, 0, 50)), AsOne(SideBySide(3, 600).Select(x => Near("bush", x, -330, 680))),
                [(goat, -600, -50, 520), ("dragon", 20, 60, 620), (frog, 610, -40, 460)],
                Night(Place.Street, Friend("mei", -560, Pose.Laugh, 1.3f, -430), Friend("fox", 280, Pose.Hold, 1.55f, -470, Head).Feels(Feeling.Laughs))),
            ("lantern", Bright(View(Place.Park, Mood.Night, 1.3f, 0, 50, Post(20, 400), Friend("bear", -710, Pose.Eyes, 1.3f, -600), Friend("pip", 730, Pose.Shrug, 1.3f, -560), Cloth(), Bowl(20, -160, .6f))), null,
                [("lantern", 20, 220, 330), ("red envelope", -310, -140, 320), ("drum", 350, -140, 330)],
                Night(Place.Park, OnPost(0, 250, 460), Friend("grandma", -680, Pose.Cheer, 1.3f, -600), Friend("pip", -300, Pose.Eat, 1.2f, -560, Dumplings), Friend("bear", 320, Pose.Eat, 1.3f, -600, Dumplings), Friend("mei", 720, Pose.Clap, 1.25f, -600), Cloth())),
            ("red envelope", View(Place.Bedroom, Mood.Night, 1.4f, 0, 40, Pic("pillow", -60, -130, 1150).Floating(), Friend("jun", -60, Pose.Shoulders, 1.4f, -610).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep)).Bare(), Duvet(0, -420, 2060, 360, "#5E8FE8"),
                [("tangerine", 340, -110, 290), ("red envelope", 760, -100, 340), ("drum", -740, -110, 320)],
                Close(Place.LivingRoom, snowy,
                    [Friend("grandpa", -640, Pose.Throw, 1.3f, -430, Coin).FacingRight(), Friend("jun", 640, Pose.Cheer, 1.3f, -430), .. Enumerable.Range(0, 6).Select(i => Pic(Coin, -220 + i * 90, 600, 150).Moves(-200 + i * 80, 250 + i % 2 * 60, i * .1f, .5f)), Pic(Envelope, 0, -100, 660)])),
            ("firecracker", Bright(View(Place.Mountains, Mood.Night, 1.3f, 0, 50, Friend("fox", -640, Pose.Think, 1.25f, -400))), Pic("🎩", 0, -230, 440).Turned(180),
                [(frog, 30, 30, 400), ("firecracker", 480, -290, 300), ("tangerine", 800, -310, 230)],
                Night(Place.Mountains, Shine(380, 80, 1000), Pic("🌝", 380, 80, 540), Pic("🎩", 380, 390, 260).Wobbles(8, .4f), Pic("smoke", -560, 330, 260), Friend("fox", -480, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised))),
        ];
        // This has to reach the same nodes that are hung in further down, and it does, because
        // rounds is an array and its pictures are built only once. They don't react to touch.
        foreach (var round in rounds) round.Happens.With(new UntilNextQuestion()).Touchable = false;
        // Things with a reply and a question are the five answers. The goat, the frog and the drum
        // have neither and are only there to mislead.
        var search = SearchWithTorch(
            [
                new("tangerine", Tangerine, "Sorry, Snowman! Here's a carrot.", "Mouse is hungry. Find something sweet to peel."),
                new("dragon", Head, "It's Fox again!", "Who has a beard and green ears?"),
                new("lantern", Lantern, "Thank you! Now we can see our dumplings.", "Find something red that gives us light."),
                new("red envelope", Envelope, "Thank you, Grandpa! Now it's nice and fat.", "It's a present from Grandpa. It's red, and there's money in it."),
                new("firecracker", Firecracker, "Bang! Fox's hat is on the moon.", "Careful! It goes bang."),
                new(goat, "🐐"), new(frog, "🐸"), new("drum", "🥁"),
            ], Place.Garden);
        // The part comes ready-made from SearchWithTorch, and its problems are changed afterwards.
        var part = search.Get<ScratchPart>()!;
        // Puts the problems into the order of the rounds, since the scenery and the places below
        // go by number. The new list is complete before it replaces the old one. First throws if a
        // round's name is not the answer of any problem, so a misspelt name shows at once.
        part.problems = [.. rounds.Select(round => part.problems.First(p => p._answer == round.Name))];
        // There lies beneath the things that are hidden, and Before is added later, so bushes,
        // blanket and hat can cover them.
        search.Lying(WithEachQuestion(rounds.Select(round => round.There)));
        // The thing itself is the parent of the node that carries InTheDark, and its name is the
        // one used in the rounds.
        foreach (var thing in search.AllBelow<InTheDark>().Select(dark => dark.Node.Parent!))
        {
            // One entry for each round. FirstOrDefault gives an empty tuple, with null for Thing,
            // where the thing isn't used. For the drum these are none, none, (350, -140), (-740,
            // -110) and none.
            var places = rounds.Select(round => round.Things.FirstOrDefault(t => t.Thing == thing.Name)).ToArray();
            // A round without the thing gets null as its place and 0 as its size. The sizes in the
            // rounds are widths, and dividing by the thing's own width makes factors of them: 220
            // for a thing 300 wide gives about .73.
            thing.Add(new MovesWithQuestions { At = [.. places.Select(p => p.Thing is null ? (Vector2?)null : new(p.X, p.Y))], Sizes = [.. places.Select(p => p.Size / thing.Width)] });
        }
        // A round without Before still gets an empty node, or the later ones would slip forward by
        // a question. Each Happens is used twice: ComesAlive refers to it under the name of its
        // answer, and Later hangs that same node into the page.
        return search
            .With(WithEachQuestion(rounds.Select(round => round.Before ?? AsOne())))
            .InTheLight([.. rounds.Select(round => (round.Name, Group("story", 0, 0, 0, 0, new ComesAlive { Does = round.Happens })))])
            .With(rounds.Select(round => Later(round.Happens)));
    }
}
