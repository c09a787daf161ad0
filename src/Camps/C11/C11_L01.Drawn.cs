/*
 * Registers painted pictures under fixed names and builds, from them and from ready figures,
 * pieces of scenery that come back as nodes. Paint is run by the runtime as the module is first
 * used, so the names are known before a page asks for them; Pic and the holds of a Friend then
 * take the picture by its name. The helpers keep no state, and some stand on others: Eye is a
 * Lens, and a Lens is a handle with a Ring over it. Measures inside them are mostly shares of one
 * given size, so a piece grows as a whole.
 */
namespace Kestova.Camps;

// What the detectives wear, hold and see.
public sealed partial class C11_L01
{
    const string Curious = "Pip peeps into a box", LookClosely = "Fox's nose on a leaf", Laboratory = "door of a laboratory";
    /// <summary>
    /// These names are keys, so two pictures must not share one. Paint registers nothing for
    /// Feather; it is used by its name alone, as what Pip and Fox hold.
    /// </summary>
    const string Feather = "feather #F7C52E", Cream = "cream on a face", Goggles = "goggles before the eyes", Eyepiece = "dark round an eyepiece", Crumb = "crumb of the cake", Tail = "tail out of a box", BigAnt = "ant behind glass";

    /// <summary>
    /// A module initializer has to be static, without parameters or result, and at least internal;
    /// made private it would no longer compile.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Curious, () =>
        [
            Pic("open-box", 60, -90, 460),
            Friend("pip", -70, Pose.Kneel, 1.05f, -110).Turned(-24).Feels(Feeling.Surprised),
            Pic("✨", 150, 150, 170),
        ]);
        // The room is 460 wide in a door of 540, which leaves 40 of wood on either side. The floor
        // reaches down to -265 while the room ends at -260, and the mask cuts off what is too
        // much.
        Sprite.Paint(Laboratory, () =>
        [
            Box(0, 0, 540, 590, 36, "#C98E5C", "#9C6539"),
            Group("room", 0, -14, 460, 520, new Mask { Radius = 24 }, Box(0, 0, 460, 520, 0, "#E4F0FF", "#BFD6F7"), Box(0, -215, 460, 100, 0, "#5C82D8")),
            Pic("🥼", -120, 110, 230),
            Box(115, 60, 210, 18, 8, "#5C82D8"),
            Pic("bottle", 70, 130, 130),
            Pic("bottle", 160, 130, 130),
            Pic("⚗️", -90, -90, 190),
            Pic("foaming-glass", 100, -80, 220),
        ]);
        Sprite.Paint(LookClosely, () =>
        [
            Pic("branch", 170, -130, 380),
            Friend("fox", -70, Pose.Kneel, 1.3f, -280).FacingRight(),
            Pic("🐜", 190, -60, 120),
        ]);
        Sprite.Paint(BigAnt, () => [Lens(-50, 50, 400, Pic("🐜", 0, 0, 330))]);
        // Right across his nose.
        Sprite.Paint(Cream, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 128 372 Q 116 346 150 342 Q 172 318 206 334 Q 226 312 258 322 Q 292 304 316 328 Q 352 318 364 342 Q 398 346 384 374 Q 366 390 340 378 Q 322 398 292 384 Q 258 396 226 384 Q 196 400 176 382 Q 146 394 128 372 Z", "#FFB3D9", "#F27DB8");
            Drawn.Line(canvas, "M 168 352 Q 190 340 212 350 M 272 340 Q 296 328 318 344", Color.White, 9);
        });
        Sprite.Paint(Tail, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 220 512 Q 70 400 120 240 Q 170 90 340 20 Q 430 130 400 290 Q 380 420 310 512 Z", "#FF9A4D", "#E8641B");
            // The white tip follows the upper outline of the tail and shares its point 340 20.
            // Whoever bends one path must bend the other, or orange shows outside the white.
            Drawn.Fill(canvas, "M 190 116 Q 250 56 340 20 Q 404 100 406 210 Q 370 170 334 206 Q 304 140 262 170 Q 236 116 190 116 Z", "#FFFFFF", "#E9DDD6");
        });
        Sprite.Paint(Goggles, 512, canvas =>
        {
            // One path serves for the glass and for its rim, so the two can't drift apart. The
            // strap is drawn before both, and the rim covers its inner ends.
            const string glass = "M 60 210 Q 66 150 150 146 H 362 Q 446 150 452 210 Q 462 350 360 352 Q 296 352 256 304 Q 216 352 152 352 Q 50 350 60 210 Z";
            Drawn.Line(canvas, "M 6 214 Q 30 232 70 236 M 506 214 Q 482 232 442 236", "#6B4BD6", 56);
            Drawn.Fill(canvas, glass, "#9FE4FF66", "#3FB2F266");
            Drawn.Line(canvas, glass, "#7C5BEA", 30);
            Drawn.Line(canvas, "M 112 236 L 150 186 M 150 252 L 196 190 M 330 236 L 366 186", "#FFFFFFC0", 14);
        });
        Sprite.Paint(Crumb, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 470 Q 10 330 100 280 Q 110 170 200 180 Q 260 90 340 160 Q 430 170 430 280 Q 510 340 476 470 Q 256 510 40 470 Z", "#FFDFA0", "#D9913F");
            // The sizes are whole numbers, so size / 3 drops the rest: 34 gives a stroke 11 to the
            // right and 4 down, but 34 thick, a blot more than a line. Whole numbers also keep a
            // decimal comma out of the path text.
            foreach (var (x, y, size) in new[] { (150, 300, 34), (250, 230, 26), (340, 260, 40), (220, 380, 44), (380, 390, 30), (110, 410, 26), (310, 440, 24) }) Drawn.Line(canvas, $"M {x} {y} l {size / 3} 4", "#C47F35", size);
            Drawn.Fill(canvas, "M 196 184 Q 256 90 342 160 Q 400 170 404 220 Q 380 270 350 226 Q 330 290 300 230 Q 270 260 250 214 Q 214 240 196 184 Z", "#FFC4E1", "#F274B4");
        });
        // Soft at the rim, as when an eye is very near.
        Sprite.Paint(Eyepiece, 1024, canvas =>
        {
            // Five colours need five stops. Of the radius of 512 all is clear up to .39, about
            // 200, and fully dark from .43, about 220. Clamp carries the dark on into the corners,
            // which lie farther out than 512.
            using var dark = new SKPaint
            {
                Shader = SKShader.CreateRadialGradient(new(512, 512), 512, [SKColors.Transparent, SKColors.Transparent, new(16, 20, 38, 150), new(16, 20, 38), new(16, 20, 38)], [0, .39f, .41f, .43f, 1], SKShaderTileMode.Clamp),
            };
            canvas.DrawRect(0, 0, 1024, 1024, dark);
        });
    }

    /// <summary>He looks for somebody with cream on his face.</summary>
    static Node Fox(float x, Pose pose, float size = 1.35f, float y = -400, Feeling feels = Feeling.None, Sprite? holds = null) =>
        Friend("fox", x, pose, size, y, holds).Feels(feels).Behind(Pic(Cream, 0, 0, 0), 0, .95f);

    /// <summary>A page as a piece of another one, all of which it covers.</summary>
    static Node Stage(Node page) => Group("page", 0, 0, World.Width, World.Height, page);

    /// <summary>
    /// Internal because PutOn calls it from outside, for every thing that is neither "white coat"
    /// nor "gloves". PutOn drops the result and so relies on who itself being changed.
    /// </summary>
    internal static Node WithGoggles(Node who) => who.Behind(Pic(Goggles, 0, 0, 0), -.02f, 1);

    /// <summary>
    /// PutOn makes the same call for "white coat"; a change of the coat belongs in both places.
    /// </summary>
    static Node InWhite(Node who) => who.Dressed(Color.White, front: "🥼");

    /// <summary>The whole stage is what a microscope or a telescope shows.</summary>
    static Node Through(Place place, Mood hour, float zoom, params IEnumerable<IPiece?> seen) => View(place, hour, zoom, [.. seen, Pic(Eyepiece, 0, 20, 3500)]);

    /// <summary>What is seen through a magnifying glass, whose handle points to the lower right.</summary>
    static Node Lens(float x, float y, float size, params IEnumerable<Node> seen) => Group("lens", x, y, size, size,
        Box(size * .52f, size * -.52f, size * .6f, size * .14f, size * .07f, "#8A5A3C", "#6B4428").Turned(-45),
        Ring(0, 0, size, seen));

    /// <summary>
    /// The golden oval is 1.12 times as wide as the glass, so at 400 a rim of 24 is left all round.
    /// The mask of half the size makes the square group a circle and cuts off what is seen beyond
    /// it; the gleam comes last to lie over everything.
    /// </summary>
    static Node Ring(float x, float y, float size, params IEnumerable<Node> seen) => Group("ring", x, y, size, size,
        Oval(0, 0, size * 1.12f, size * 1.12f, "#FFD56A", "#D99A2B"),
        Group("glass", 0, 0, size, size, [new Mask { Radius = size / 2 }, Oval(0, 0, size, size, "#F2FBFF", "#CBEBFA"), .. seen]),
        Gleam(new(size, size), .86f, size * .04f));

    /// <summary>So much does it make of Fox's eye.</summary>
    static Node Eye(float x, float y, float size) => Lens(x, y, size, Friend("fox", size * .08f, Pose.Stand, size / 65, size * -6.48f));

    /// <summary>All that is left of the cake.</summary>
    static Node Crumbs(float x, float y, float size) => AsOne(
        Oval(x, y, size, size * .22f, Color.White, "#D5DCEC"), Oval(x, y + size * .015f, size * .8f, size * .15f, "#E9EEF8", Color.White),
        Pic("🍓", x - size * .2f, y + size * .09f, size * .22f), AsOne(new[] { (-.02f, .02f, .1f), (.1f, .04f, .07f), (.2f, .01f, .09f), (.02f, -.03f, .06f) }.Select(c => Named("bread", Oval(x + size * c.Item1, y + size * c.Item2, size * c.Item3, size * c.Item3 * .7f, "#F2C27E", "#C98A45")))));

    /// <summary>Light in the dark garden.</summary>
    static Node Lantern(float x, float y) => AsOne(Cord("#8A5A3C", 7, new(x, 560), new(x, y + 100)), Glowing("🏮", x, y, 260, 3.5f).Wobbles(5, .3f));

    /// <summary>Looks through the telescope on its three legs.</summary>
    static Node Stargazer(string who, float x, float y = -400) => AsOne(Friend(who, x, Pose.Eyes, 1.35f, y), Pic("🔭", x + 300, y + 240, 480).Mirrored());
}
