/*
 * Gives the sea lesson its look: a lookup from names to sprites, a sea tinted by the hour, and
 * three sprites drawn by hand. Paint registers those sprites under names, and scenes ask for them
 * by name. Ocean calls Coast and Coast calls Waves, so one height for the water's edge travels
 * down the whole chain. In scenes y grows upwards, in the canvas paths downwards.
 */
namespace Kestova.Camps;

// The ship from bow to stern, a canoe, and the sea around them.
public sealed partial class C3_L20
{
    const string Captain = "👨🏻‍✈️";

    /// <summary>How anything looks that floats, lies or lives here.</summary>
    static Sprite Look(string name) => name switch
    {
        "ship" => Ship,
        "canoe" => Canoe,
        "captain" => TheCaptain,
        "yacht" => "🛥️",
        "island" => Island,
        "fish" => "🐠",
        "whale" => "🐳",
        "anchor" => Anchor,
        "box" => "📦",
        "guitar" => "🎸",
        "crab" => "🦀",
        "shell" => "🐚",
        _ => name,
    };

    /// <summary>
    /// The patterns compare the whole value, not single flags: | joins Night and Rain into one
    /// constant before "or" applies, so a rainy night is tinted like a dry one. An unlisted mix,
    /// such as Evening with Rain, stays white.
    /// </summary>
    static Color Light(Mood hour) => hour switch { Mood.Evening => "#FFC2C8", Mood.Night or Mood.Night | Mood.Rain => "#7C86D8", Mood.Rain => "#B4C3D2", _ => Color.White };

    /// <summary>On the open sea: waves from here down to the lower edge.</summary>
    static Node Ocean(Mood hour, float top, params IEnumerable<IPiece?> with) => Coast(new(Place.Sea, hour), top, with);

    static Node Coast(Backdrop land, float top, params IEnumerable<IPiece?> with) => View(land, 1.4f, 0, 200, [Waves(land.Mood, top), .. with]);

    /// <summary>
    /// The group is centred, so centre and height together make it reach from top down to -560: top
    /// 120 gives centre -220 and height 680.
    /// </summary>
    static Node Waves(Mood hour, float top) => Group("waves", 0, (top - 560) / 2, 1980, top + 560, new Picture("scenery/sea") { KeepAspect = false, Touchable = false, Color = Light(hour) });

    /// <summary>A wave before whoever swims.</summary>
    static Node Swell(float x, float y, float size) => Near("swell", x, y, size);

    /// <summary>
    /// Runs by itself when the module loads, so the names exist before a scene asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("captain", 512, () => Group("", 0, 0, 500, 500, Friend(Captain, 0, Pose.Stand, .72f, -245)));
        Sprite.Paint("canoe", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 14 232 Q 70 300 256 304 Q 442 300 498 232 Q 492 372 384 380 H 128 Q 20 372 14 232 Z", "#FFA14A", "#E2672C");
            Drawn.Line(canvas, "M 20 238 Q 80 300 256 304 Q 432 300 492 238", "#5A4A86", 20);
            Drawn.Line(canvas, "M 372 120 L 236 372", "#F2B96B", 20);
            Drawn.Fill(canvas, "M 256 322 Q 286 350 262 396 Q 240 436 206 440 Q 190 410 210 364 Q 228 326 256 322 Z", "#F7C985", "#DB9448");
        });
        Sprite.Paint("big ship", 512, canvas =>
        {
            foreach (var x in new[] { 196, 292 })
            {
                Drawn.Fill(canvas, $"M {x} 150 L {x + 6} 58 H {x + 62} L {x + 68} 150 Z", "#FF6B7E", "#D9304E");
                Drawn.Fill(canvas, $"M {x + 3} 84 L {x + 6} 50 H {x + 62} L {x + 65} 84 Z", "#5A4A86", "#3C3266");
            }
            Drawn.Fill(canvas, "M 146 216 V 154 Q 146 142 158 142 H 396 Q 408 142 408 154 V 216 Z", "#FFFFFF", "#D9DDF0");
            Drawn.Fill(canvas, "M 92 296 V 222 Q 92 210 104 210 H 444 Q 456 210 456 222 V 296 Z", "#FFFFFF", "#CCD2EA");
            for (var x = 176; x < 390; x += 44) Window(x, 178, 13);
            for (var x = 126; x < 440; x += 48) Window(x, 250, 15);
            Drawn.Fill(canvas, "M 8 288 H 504 L 466 412 Q 458 432 436 432 H 108 Q 84 432 70 412 Z", "#FF5C76", "#C42B4C");
            Drawn.Fill(canvas, "M 8 288 H 504 L 494 322 H 30 Z", "#FFFFFF", "#DDE2F2");
            for (var x = 112; x < 440; x += 62) Window(x, 368, 16);

            // Two half circles, since a path arc that ends where it starts draws nothing. For
            // (176, 178, 13) the white ring starts at 158 and goes 36 right and 36 back.
            void Window(int x, int y, int radius)
            {
                Drawn.Fill(canvas, $"M {x - radius - 5} {y} a {radius + 5} {radius + 5} 0 0 1 {2 * radius + 10} 0 a {radius + 5} {radius + 5} 0 0 1 {-2 * radius - 10} 0 Z", "#FFFFFF", "#B9C2DE");
                Drawn.Fill(canvas, $"M {x - radius} {y} a {radius} {radius} 0 0 1 {2 * radius} 0 a {radius} {radius} 0 0 1 {-2 * radius} 0 Z", "#7CD0FF", "#3E97E0");
            }
        });
    }
}
