/*
 * Shows a mouth seen from the inside and lets the learner brush five dirty teeth, one on each
 * question page. PaintTheMouth registers the drawn pictures under names, and InTheMouth, GumsAt
 * and Pic ask for them by those names later. InTheMouth lays the mouth over an outside scene; Row
 * fills it with five equal teeth for the tale, and Sits makes a single tooth with its own
 * belongings for the quiz. V3 joins tale and quiz, and its local Brush builds each question from
 * three names.
 */
using static Kestova.Camps.Teeth;

namespace Kestova.Camps;

// A mouth from the inside: one looks out of it.
public sealed partial class C6_L15
{
    /// <summary>
    /// These texts are the keys under which the pictures are painted and fetched, so painter and
    /// users must share the constant. OurDentist also serves as a card picture in V5.
    /// </summary>
    const string OurDentist = "mouse in a white coat", Inside = "inside of a mouth", Gums = "gums of a tooth";

    /// <summary>
    /// The line on which the lower teeth sit. Gums, rows and single teeth are all measured from it,
    /// so changing it moves them together.
    /// </summary>
    const float Seat = -290;

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module is used,
    /// so the names are known before a scene asks for them. For this the method must stay static,
    /// without parameters, and reachable from the whole module.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheMouth()
    {
        // The colours are spread evenly from the centre to the radius, and Clamp carries the last
        // one on beyond it. The caller owns the paint and disposes of it, hence the using at each
        // call.
        static SKPaint Round(float x, float y, float radius, params SKColor[] colours) => new() { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), radius, colours, SKShaderTileMode.Clamp) };
        Sprite.Paint(Inside, 1024, canvas =>
        {
            // Light falls in, and the cheeks get darker towards the throat.
            using var cheeks = SKPath.ParseSvgPathData("M 0 0 H 1024 V 1024 H 0 Z M 426 60 A 330 330 0 0 0 96 390 V 500 A 330 330 0 0 0 426 830 H 598 A 330 330 0 0 0 928 500 V 390 A 330 330 0 0 0 598 60 Z");
            // The path's outer square runs clockwise and its inner round shape the other way, so
            // the filling leaves the middle open. Through that hole one sees the scene that
            // InTheMouth puts behind.
            using (var flesh = Round(512, 440, 700, SKColor.Parse("#FFC0C4"), SKColor.Parse("#FF9AA8"), SKColor.Parse("#D04E6C"), SKColor.Parse("#6A1A38"))) canvas.DrawPath(cheeks, flesh);
            using var lip = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 26, Color = SKColor.Parse("#FFD3D6") };
            // The same bounds and radius as the hole in the path above, so the stroke of 26 lies
            // half on the flesh and half over the opening. Change both together.
            canvas.DrawRoundRect(new(96, 60, 928, 830), 330, 330, lip);
            // The tongue shines.
            using (var tongue = Round(512, 800, 560, SKColor.Parse("#FFB4BC"), SKColor.Parse("#F27F92"), SKColor.Parse("#B83A5A"))) canvas.DrawOval(512, 1010, 600, 270, tongue);
            using var shine = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 15, StrokeCap = SKStrokeCap.Round, Color = SKColor.Parse("#A0FFFFFF") };
            // Each streak rises a little to the right: (150, 120) runs from (150, 785.6) to (270,
            // 766).
            foreach (var (x, wide) in new[] { (150, 120), (300, 50), (760, 110) }) canvas.DrawLine(x, 800 - wide * .12f, x + wide, 790 - wide * .2f, shine);
        });
        Sprite.Paint(OurDentist, 512, () => Group("", 0, 0, 512, 512, Mouse(0, Pose.Hold, 1.3f, -300, "🔦")));
        Sprite.Paint(Gums, 256, canvas =>
        {
            using var gums = Round(110, 90, 170, SKColor.Parse("#FFD2D8"), SKColor.Parse("#FF9FB0"), SKColor.Parse("#D95C78"));
            // The height is 130 and the corner radius 62, so the ends are almost half circles.
            canvas.DrawRoundRect(new(6, 70, 250, 200), 62, 62, gums);
        });
    }

    /// <summary>
    /// Order is depth here: the scene outside, the mouth with its hole, the upper teeth, and then
    /// whatever the caller adds, which therefore lies in front. The upper teeth follow the arch,
    /// because y falls with the square of x: 455 in the middle, but about 332 at x = 720.
    /// </summary>
    static Node InTheMouth(Backdrop outside, params IEnumerable<IPiece?> with) => new Node("page")
    {
        With =
        {
            Landscape(outside, 1.2f, 0, 60),
            Stretched(Inside, 0, 0, 1960, 1120),
            AsOne(SideBySide(9, 180).Select(x => Pic("pointed tooth/#FFFFFF/above", x, 455 - x * x / 4200, 230))),
            with,
        },
    }.Fill();

    // They are round each tooth's feet.
    static Node GumsAt(float x, float wide) => Pic(Gums, x, Seat + 20, wide).Floating();

    /// <summary>
    /// The gums come after the tooth in each pair, so that they cover its feet.
    /// </summary>
    static Node Row(bool isWhite, string face) => AsOne(SideBySide(5, 325).Select(x => AsOne(Pic(Tooth(isWhite, face), x, Seat + 200, 430).Floating(), GumsAt(x, 330))));

    // Each is known by what it has with it.
    static Node Sits(string name, float x, bool isWhite)
    {
        // The first arm gives the tuple its type; 200f and Vector2 are written out there so that
        // the other arms can use a plain new(...). The last arm serves "angry tooth" and also any
        // name that is not listed, so a misspelt name turns into an angry tooth without an error.
        var (face, thing, size, at) = name switch
        {
            "singing tooth" => ("singing", "🎵", 200f, new Vector2(210, 260)),
            "tooth with glasses" => ("sad", "👓", 330, new(0, 50)),
            "baby tooth" => ("sad", "🍼", 170, new(180, -20)),
            "tooth with a hat" => ("sad", "🎩", 290, new(0, 360)),
            "tooth with a bow" => ("sad", "🎀", 230, new(0, 300)),
            "sleeping tooth" => ("asleep", "💤", 200, new(190, 270)),
            _ => ("angry", "💢", 190, new(180, 230)),
        };
        var tall = name == "baby tooth" ? 360 : 620;
        // The centre follows from the height, so that small and tall teeth stand on the same line:
        // 620 gives y = 1.4 and 360 gives about -121, and both feet end just below Seat.
        var y = Seat + tall * .47f;
        // A null leaves its piece out. Clean teeth lose the sleeping or angry sign, for "or"
        // belongs to the pattern and isWhite governs both signs; they gain a happy face, a sparkle
        // and Mouse with a brush. The brown sleeper has chocolate instead of gums. Mouse stands
        // 290 to the right, but for the tooth at 560 she goes 270 to the left, to stay in the
        // picture.
        return AsOne(
            name == "sleeping tooth" && !isWhite ? Pic(Chocolate, x, Seat + 40, 520).Floating() : null,
            Pic(Tooth(isWhite, isWhite ? "happy" : face), x, y, tall).Floating(),
            name == "sleeping tooth" && !isWhite ? null : GumsAt(x, tall * .84f),
            isWhite && thing is "💤" or "💢" ? null : Pic(thing, x + at.X, y + at.Y, size),
            isWhite ? Pic("✨", x - 200, y + 220, 190).Comes(.2f) : null,
            isWhite ? Mouse(x + (x > 500 ? -270 : 290), Pose.Hold, 1.05f, Seat - 120, "🪥") : null,
            isWhite && thing == "👓" ? Panel("tube", x, Seat + 60, 400, 110, Color.White, Text("toothpaste", 64, 0, 0, 380, color: Color.Blue, weight: 800)) : null);
    }

    // Crocodile walks about meanwhile.
    public Node V3()
    {
        // The position at is where the right tooth goes among the others, from 0 up to their
        // count; Insert throws for anything else. With two others, 2 puts it last.
        QuestionPage Brush(Backdrop outside, string line, string tooth, string reply, int at, params IReadOnlyList<string> others)
        {
            List<string> teeth = [.. others];
            teeth.Insert(at, tooth);
            return new(line, tooth, InTheMouth(outside, teeth.Select((name, i) =>
            {
                // Laid out for three teeth, at -560, 0 and 560. A fourth would have its centre at
                // 1120, outside the mouth, which is 1960 wide.
                var x = i * 560 - 560;
                // The right tooth alone gets a second, white picture for when it is found. Spots
                // are 540 wide at a step of 560, so they don't overlap.
                return name == tooth ? Spot(name, x, 60, 540, 640, Sits(name, x, false), Sits(name, x, true)) : Spot(name, x, 60, 540, 640, Sits(name, x, false));
            })), reply);
        }

        // Both lists have five entries, as many as there are Brush pages below.
        var quiz = new C6_L15_V3_quiz { identi = [.. Enumerable.Repeat("right", 5)], identi2 = [.. Enumerable.Repeat("brown", 5)] };
        return SteppedTale.Then(new Intro_C6_L15_V3(), By(quiz, () => AskOnPages(Place.Bathroom, "mouse",
                Brush(new(Place.Circus), "One tooth is singing. Brush it!", "singing tooth", "La, la! Now it's clean, and it's still singing.", 1, "angry tooth", "baby tooth"),
                Brush(new(Place.Shop), "One tooth is wearing glasses. It likes reading sweet wrappers!", "tooth with glasses", "Now it's reading \"toothpaste\".", 0, "sleeping tooth", "tooth with a hat"),
                Brush(new(Place.Playground), "One is very small. It's a baby tooth.", "baby tooth", "Tickle, tickle! It's laughing.", 2, "tooth with a bow", "angry tooth"),
                Brush(new(Place.Street, Mood.Night), "This one is sleeping in a chocolate bed.", "sleeping tooth", "Good morning, white tooth!", 1, "tooth with a hat", "tooth with a bow"),
                Brush(new(Place.River, Mood.Evening), "This one says, \"I'm not dirty!\" Look at it!", "angry tooth", "Ha! Now it's clean, and it's smiling.", 0, "tooth with a bow", "tooth with a hat"))),
            ("", "This is a mouth from the inside.", View(Place.Bathroom, 1.4f, 0, 60, Jaws(0, -25, 1.35f), Mouse(0, Pose.Wave, 1.1f, -290))),
            ("", "Five teeth are sitting there, like friends on a sofa.", InTheMouth(new(Place.Bathroom), Row(true, "happy"))),
            ("", "Here come chocolate, sweets and lemonade!",
                InTheMouth(new(Place.Kitchen), Row(true, "happy"), Pic(Chocolate, -560, 700, 330).Moves(-430, 330, .1f, .7f),
                    Pic(Sweets, 0, 700, 330).Moves(0, 340, .6f, .7f), Pic("lemonade", 560, 700, 330).Moves(430, 330, 1.1f, .7f))),
            ("", "They forgot the brush, and now they're brown.", InTheMouth(new(Place.Bedroom, Mood.Night), Row(false, "sad"), Pic("🪰", 300, 300, 230))),
            ("", "Help them! One after the other.", InTheMouth(new(Place.Bathroom), Row(false, "sad"), Mouse(190, Pose.Hold, 1.3f, Seat - 150, "🪥"))));
    }
}
