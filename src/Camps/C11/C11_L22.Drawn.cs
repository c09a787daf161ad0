/*
 * Paints the pictures for the polar scenes and puts those scenes together. PaintThePole hands
 * Sprite a drawing for each name, and Floe, Arctic and OnTheIce later ask for pictures by those
 * names. Arctic stacks its pieces from back to front: northern lights, Sea, then what the caller
 * brings; OnTheIce only slips a wide floe in before the caller's pieces. The lights need an hour
 * of exactly Mood.Night, so Night joined with another flag gets none.
 */
namespace Kestova.Camps;

// The sea of ice, and whoever lives there.
public sealed partial class C11_L22
{
    const string NorthernLights = "curtains of light", IceFloe = "ice floe", Iceberg = "ice-mountain", SickEarth = "Earth with a temperature", CoolEarth = "Earth in sunglasses", Lamplight = "soft light of a lamp";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are known
    /// before a scene asks for them. For that it must stay static, void and without parameters.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintThePole()
    {
        Sprite.Paint(NorthernLights, 1024, canvas =>
        {
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(4, 3) };
            foreach (var (foot, high, bend, color) in new (float, float, float, Color)[] { (560, 460, 0, "#3DF5B0"), (760, 400, 2.4f, "#58D8FF"), (430, 330, 4.4f, "#C07BFF") })
            {
                // Each curtain has its own layer, so the blur falls on the whole curtain at
                // Restore and melts the edges between its strips, which are 4 wide.
                canvas.SaveLayer(soft);
                for (var x = 0f; x < 1024; x += 4)
                {
                    var y = foot + 90 * MathF.Sin(x / 140 + bend) + 40 * MathF.Sin(x / 53 + bend);
                    // The factor runs from .5 to 1, so a ray is at least half as tall as high.
                    // First curtain at x = 0: y is 560, and top is 560 - 460 * .75 = 215.
                    var top = y - high * (.75f + .25f * MathF.Sin(x / 12 + bend) * MathF.Sin(x / 31));
                    using var ray = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, top), new(0, y), [color.Fade(0), color.Fade(.25f), color.Fade(.6f + .3f * MathF.Sin(x / 110 + bend)), color.Fade(0)], [0, .5f, .9f, 1], SKShaderTileMode.Clamp) };
                    canvas.DrawRect(x, top, 4, y - top, ray);
                }
                canvas.Restore();
            }
        });
        Sprite.Paint(IceFloe, 1024, canvas =>
        {
            const string top = "M 20 360 L 130 250 L 330 262 L 480 200 L 720 228 L 860 214 L 1004 330 L 900 452 L 690 440 L 520 500 L 260 462 L 120 480 Z";
            // The side goes first, then its lit facets, then the top. All three share the corners
            // of the front edge, such as 120 480 and 520 500; move one in every path, or a gap
            // opens.
            Drawn.Fill(canvas, "M 20 360 L 120 480 L 260 462 L 520 500 L 690 440 L 900 452 L 1004 330 V 560 L 890 740 L 700 690 L 520 790 L 270 720 L 130 744 L 20 590 Z", "#8FDCF5", "#2F86C6");
            foreach (var facet in new[] { "M 120 480 L 260 462 L 270 720 L 130 744 Z", "M 520 500 L 690 440 L 700 690 L 520 790 Z", "M 900 452 L 1004 330 V 560 L 890 740 Z" }) Drawn.Fill(canvas, facet, "#C9F2FF", "#4FA8DC");
            Drawn.Fill(canvas, top, "#FFFFFF", "#DDF0FC");
        });
        Sprite.Paint(SickEarth, () =>
        [
            Pic("🌍", 0, 0, 590),
            .. new[] { -105, 105 }.SelectMany(x => new[] { Oval(x, 40, 62, 92, "#3A2A3F"), Oval(x - 10, 62, 22, 26, Color.White), Oval(x * 1.75f, -40, 90, 60, "#FF6B8A90") }),
            Stroke("M -60 110 Q 0 60 60 110", 16, "#3A2A3F"),
        ]);
        Sprite.Paint(CoolEarth, () => [Pic("🌍", 0, 0, 590), Pic("🕶️", 0, 50, 430), Stroke("M -90 70 Q 0 150 90 70", 18, "#3A2A3F")]);
        Sprite.Paint(Lamplight, 256, canvas =>
        {
            // The radius is half the canvas, and Clamp carries the last colour on into the
            // corners. That colour has to be clear, or the square would show.
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#FFE08AC0", (Color)"#FFD06A50", (Color)"#FFD06A00"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(light);
        });
    }

    /// <summary>It stands on its ice, in nothing but its coat and a scarf.</summary>
    static Node Bear(float x, Pose pose = Pose.Stand, float size = 1.3f, float y = -290, Sprite? holds = null) =>
        Friend(PolarBear, x, pose, size, y, holds).Wears(Clothes.Bathing | Clothes.Scarf);

    static Node BearHugs(string who, float x, float size, float y)
    {
        var both = Together(who, Pose.Hug, PolarBear, x, size, y);
        // The bear is the one of the two who meets the other. First throws if nobody does. The
        // clothes are the same as in Bear, so change them together.
        both.AllBelow<Actor>().First(actor => actor.Meets == who).Node.Wears(Clothes.Bathing | Clothes.Scarf);
        return both;
    }

    /// <summary>A piece of ice that is so wide. Feet stand at this height.</summary>
    static Node Floe(float x, float y, float width) => AsOne(Stretched(IceFloe, 0, -.04f * width - 10, width, MathF.Min(width * .5f, 420))).At(x, y);

    /// <summary>The sea at the pole, with icebergs on it.</summary>
    static Node Arctic(float zoom, Mood hour, params IEnumerable<IPiece?> with) =>
        View(new(Place.Snow, Mood.Snow | hour), zoom, 0, 60 * zoom,
        [
            hour == Mood.Night ? Stretched(NorthernLights, 0, 240, 1960, 760) : null,
            .. Sea(), .. with,
        ]);

    /// <summary>
    /// The water comes last to cover the feet of the icebergs: its upper edge is at -270 + 560 / 2
    /// = 10, and all three reach below that.
    /// </summary>
    static IEnumerable<Node> Sea() =>
    [
        Pic(Iceberg, -620, 120, 520), Pic(Iceberg, 760, 90, 420).Mirrored(), Pic(Iceberg, 330, 40, 200),
        Flat("water", 0, -270, 1920, 560, "#4FB2F2", 0),
    ];

    /// <summary>Ice from one side to the other, with the sea behind it.</summary>
    static Node OnTheIce(float zoom, Mood hour, params IEnumerable<IPiece?> with) => Arctic(zoom, hour, [Stretched(IceFloe, 0, -420, 2200, 640), .. with]);
}
