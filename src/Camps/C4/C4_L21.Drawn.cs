/*
 * Builds the circus figures as node trees and paints the pictures they are made of. The runtime
 * calls Paint once, when the module is initialised, and it registers sprites by name. Clown asks
 * for his hair by such a name, and Acrobat and Strong for whole pictures, so a name must be
 * spelled alike on both sides. Later children cover earlier ones, which is how the hat hides the
 * mouse.
 */
namespace Kestova.Camps;

// The clown, his artists, and a top hat with two feet.
public sealed partial class C4_L21
{
    /// <summary>Zarir has a red nose and red hair, a ruff, purple trousers and red shoes.</summary>
    static Node Clown(float x, Pose pose = Pose.Stand, float size = 1.25f, float y = Feet, Sprite? holds = null)
    {
        var clown = Named("🤡", Friend("zarir", x, pose, size, y, holds, "clown's hair")).Dressed("#FFD23F", "#8E5BD6", shoes: "#E5383B").OnFace(Pic("🔴", 0, 0, 0), .2f, .24f);
        var wide = clown.Height * .3f;
        Color[] frills = ["#FF6FA5", "#FFFFFF", "#4CB8F0", "#FFFFFF", "#FF6FA5", "#FFFFFF", "#4CB8F0"];
        // The step of wide / 6.4, about .16 of wide, is smaller than an oval's width of .24, so
        // the seven frills overlap. The middle one (i = 3) hangs lowest and the outer two sit .075
        // of wide higher.
        return clown.Behind(Group("ruff", 0, 0, 0, 0, frills.Select((color, i) => Oval((i - 3) * wide / 6.4f, MathF.Abs(i - 3) * wide * .025f, wide * .24f, wide * .27f, color))), .53f, 1);
    }

    /// <summary>Somebody is under the hat, and only two shoes and a tail are seen. Its feet stand at this height; turned round, they are in the air.</summary>
    static Node Hat(float x, float foot, float size = 1, Pose pose = Pose.Walk) => Group("hat", x, foot, 0, 0,
        Friend("🐭", 0, pose, .95f * size, 0).Dressed("#FFC93C", "#FFC93C", shoes: "#FF6A3D"), Pic(TopHat, 0, 360 * size, 640 * size).Floating());

    /// <summary>A picture of somebody who stands on two blocks with the hands.</summary>
    static Node Acrobat(float x, float foot = Feet, float size = 800, string who = "boy") => Pic($"{who} on his hands", x, foot + size * .5f, size);

    /// <summary>
    /// The bear's feet are painted 500 below the middle of a 1024 picture, about .488 of its size,
    /// so lifting the middle by .485 sets them on foot.
    /// </summary>
    static Node Strong(float x, float foot = Feet, float size = 480) => Pic("strong bear", x, foot + size * .485f, size);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("clown's hair", 512, canvas =>
        {
            // Each curl is a circle made of two half arcs, mirrored about x = 256. The invariant
            // format keeps a decimal comma out of the path if a size ever gives a fraction.
            foreach (var (x, y, size) in new[] { (70f, 400f, 120f), (110, 290, 130), (200, 210, 140), (312, 210, 140), (402, 290, 130), (442, 400, 120), (256, 300, 150) })
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - size / 2} {y} A {size / 2} {size / 2} 0 0 1 {x + size / 2} {y} A {size / 2} {size / 2} 0 0 1 {x - size / 2} {y} Z"), "#FF7A6B", "#D9343F");
        });
        // Acrobat puts its who before "on his hands", so only these three names can be asked for.
        // The blocks end at -510, almost the lower edge at -512, which lets Acrobat lift the
        // picture by just half its size.
        foreach (var (name, who, size) in new[] { ("boy", "jun", 1.36f), ("girl", "mei", 1.5f), ("fox", "fox", 1.36f) })
            Sprite.Paint($"{name} on his hands", 1024, () => Group("", 0, 0, 1024, 1024,
            [
                .. new[] { -1, 1 }.Select(side => AsOne(Box(side * 245, -400, 200, 220, 26, "#4C9BF0", "#2D6FC4"), Box(side * 245, -296, 216, 30, 15, "#FFE08A", "#F2B83C"), Pic("⭐", side * 245, -405, 110))),
                Friend(who, 0, Pose.WakeUp, size, 490).Feels(Feeling.Happy).Turned(180),
            ]));
        Sprite.Paint("show", 1024, () => Group("", 0, 0, 1024, 1024,
            Box(0, 0, 980, 980, 60, "#3A2A8C", "#7A4FC0"), Stretched("light from above", 0, 60, 760, 900).Lit("#FFF2B8"), Oval(0, -380, 700, 130, "#FFF2B8"),
            Clown(20, Pose.Bow, 1.15f, -390),
            Stretched("scenery/velvet", 400, 0, 220, 980), Stretched("scenery/velvet", -400, 0, 220, 980).Mirrored(), Stretched("scenery/pelmet", 0, 400, 980, 200)));
        Sprite.Paint("juggling clown", 1024, () => Group("", 0, 0, 1024, 1024, Clown(0, Pose.Juggle, 1.32f, -505)));
        Sprite.Paint("strong bear", 1024, () => Group("", 0, 0, 1024, 1024,
            Friend("bear", 0, Pose.WakeUp, 1.25f, -500).Feels(Feeling.Proud),
            Box(0, 190, 900, 34, 17, "#B9C6DC", "#7486A8"), AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(side * 380, 190, 90, 380, 40, "#5A6C98", "#33446E"), Box(side * 455, 190, 70, 280, 34, "#F2647A", "#C93350"))))));
    }
}
