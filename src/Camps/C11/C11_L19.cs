/*
 * Supplies the places, hosts, words and phrases of one lesson about a kitchen volcano, and draws
 * the pictures they need. The runtime calls Paint at the start, and Paint registers each drawing
 * under a name that mostly comes from the constants. Words refers to its pictures by those same
 * names, so a constant has to keep the same value for both. Steps and Clay help Paint with
 * drawings that come in two variants, and Mountain stands the closed clay volcano on the ground,
 * scaling its height above Ground together with its width.
 */
namespace Kestova.Camps;

/// <summary>Fox puts thirty spoonfuls where three belong, and Mum leaves the kitchen on a wave of foam. Since then he reads instructions.</summary>
public sealed partial class C11_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The kitchen volcano", "🌋");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Laboratory,
        Place.Kitchen,
        Place.Garden,
        Place.Island,
        Place.Restaurant,
        Place.Bathroom,
        Place.Library,
        Place.Kitchen,
    ];

    public override string[] Hosts => ["fox", "owl", "bear", "mei", "owl", "panda", "mouse", "jun", "fox"];

    public override Word[] Words =>
    [
        new("spoonful", Spoonful),
        new("baking soda", Soda),
        new("vinegar", Vinegar),
        new("add", Add),
        new("stir", Stir),
        new("foam", Foam),
        new("erupt", Erupt),
        new("instructions", Instructions),
    ];

    /// <summary>
    /// The second item of a pair is the text of an entry in Words. It can't be found from the
    /// phrase itself: "What will happen next?" belongs to "erupt" without containing it.
    /// </summary>
    public override Phrase[] Phrases => [("Add three spoonfuls of baking soda.", "spoonful"), "Now pour in the vinegar slowly.", ("What will happen next?", "erupt")];

    public override Phrase[] Tale => ["The instructions say \"three spoonfuls\", and Fox takes thirty.", "The volcano is wonderful, and the kitchen needs a wash."];

    const string Spoonful = "spoonful",
        Soda = "baking-soda",
        Vinegar = "vinegar",
        Foam = "foaming-glass",
        Erupt = "🌋",
        Instructions = "instructions 1 2 3",
        Recipe = "cake recipe 1 2 3",
        Opened = "open bottle of vinegar",
        Add = "one more egg", Sleeping = "sleeping mountain",
        Sponge = "yellow sponge", Soap = "🧴", Colouring = "small bottle of red", Lava = "river of lava", Ash = "grey ash";

    static readonly Sprite Stir = Doing("grandma", Pose.Cook);

    /// <summary>
    /// The runtime runs this once, before other code of the module, so the names are known before a
    /// lesson asks for them. A module initializer must stay static, without parameters and without
    /// a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The steps of the volcano that the child makes, too, and those of a cake.
        Steps(Instructions, Spoonful, Soap, Colouring, Vinegar);
        // Four pictures again, because the sheet holds two rows of two. The last has index 3, so
        // it lands at x 280 - 125 = 155 and y 130 - 275 = -145, with its number 100 to the left
        // and 95 higher. A fifth would be at y -420, below the sheet's edge at -295.
        Steps(Recipe, "🧼", "flour", "🥚", "🥛");
        // Without its cork.
        Sprite.Paint(Opened, () => [Group("open", 0, -50, 600, 500, new Mask(), Pic(Vinegar, 0, 50, 600))]);
        Sprite.Paint(Add, () =>
        [
            Pic("plain-bowl", 0, -130, 470), Yolk(-40, -52, 210),
            Pic("🥚", 0, 205, 180),
            Pic("shape arrow #57C568", 190, 180, 150).Turned(-90),
        ]);
        Sprite.Paint(Sleeping, () => [Pic("⛰️", 0, -30, 570), Pic("💤", 170, 210, 190)]);
        Sprite.Paint(Colouring, () =>
        [
            Box(0, -90, 330, 380, 90, "#FF8A8F", "#D92B3A").Edged(12, "#B81F2E"), Box(0, 150, 150, 130, 24, "#FFFFFF", "#DCE4F2"), Box(0, 245, 110, 90, 40, "#3D4457", "#2B3040"),
            Oval(0, -100, 230, 230, Color.White), Pic("🩸", 0, -96, 180),
        ]);
        Sprite.Paint(Sponge, () =>
        [
            Box(0, 30, 560, 330, 80, "#FFE88A", "#F7BF45"), Box(0, -135, 560, 90, 40, "#5FC79A", "#2F8F6B"),
            .. new[] { (-190, 110, 70), (-60, 40, 90), (90, 130, 60), (190, 20, 80), (-170, -30, 60), (40, -50, 50), (-40, 150, 46), (210, 140, 44) }.Select(hole => Oval(hole.Item1, hole.Item2, hole.Item3, hole.Item3 * .8f, "#D9902B", "#EDB043")),
        ]);
        Sprite.Paint(Lava, () =>
        [
            Pic(Erupt, 30, 70, 460),
            Cut("M 12 -95 H 48 Q 50 70 120 130 Q 200 190 140 240 Q 40 300 -200 290 Q -300 280 -270 230 Q -240 190 -120 190 Q -10 190 0 110 Z", 16, "#FF8A2B", "#F2442E"),
            Oval(-190, -240, 90, 26, "#FFD95C", "#FFB02E"), Oval(40, -225, 110, 26, "#FFD95C", "#FFB02E"), Oval(60, -130, 60, 20, "#FFD95C", "#FFB02E"),
        ]);
        // Puffs are x, y and width, and the height is three quarters of the width. The thirty
        // grains are spread by a fixed formula, not by chance, so the picture is the same each
        // time: grain 1 is at x (.618 - .5) * 400 = 47.2, y 14, and 26 wide.
        Sprite.Paint(Ash, () =>
        [
            .. new[] { (-150, 150, 260), (150, 140, 260), (0, 190, 320) }.Select(puff => Oval(puff.Item1, puff.Item2, puff.Item3, puff.Item3 * .75f, "#B9BCC9", "#6E7186")),
            .. Enumerable.Range(0, 30).Select(i => Oval((i * .618f % 1 - .5f) * 400, 20 - i * 6, 20 + i % 3 * 6, 20 + i % 3 * 6, "#7F8290")),
            Cut("M -280 0 Q -120 -150 0 -150 Q 120 -150 280 0 Z", 14, "#A5A8B5", "#70738A").At(0, -270),
        ]);
        Clay("clay volcano", 512);
        // The size is also the switch: Clay cuts the mountain open above 512, so 512 itself stays
        // closed.
        Clay("open volcano", 1024);
    }

    /// <summary>A sheet with four steps.</summary>
    static void Steps(string name, params Sprite[] things) => Sprite.Paint(name, () =>
    [
        AsOne(
        [
            Box(0, 0, 590, 590, 40, "#FFFDF2", "#FFEFC9").Edged(10, "#E3B36A"),
            .. things.SelectMany((thing, i) => new[]
            {
                Pic(thing, i % 2 * 280 - 125, 130 - i / 2 * 275, 245),
                Pill("number", i % 2 * 280 - 225, 225 - i / 2 * 275, 90, 90, Color.Orange, Text($"{i + 1}", 70, 0, 0, 84, color: Color.White, weight: 800)),
            }),
        ]).Sized(.92f),
    ]);

    // A large one is cut open, so that the bottle in it can be seen.
    static void Clay(string name, int size) => Sprite.Paint(name, size, canvas =>
    {
        // The paths are written on a grid of 256, so this makes them two or four times as large.
        canvas.Scale(size / 256f);
        Fill("M 10 212 A 118 30 0 0 1 246 212 A 118 30 0 0 1 10 212 Z", "#CFD6EA", "#8E96BD");
        Fill("M 10 205 A 118 29 0 0 1 246 205 A 118 29 0 0 1 10 205 Z", "#FFFFFF", "#DFE6F7");
        Fill("M 32 208 Q 30 200 52 174 L 70 134 Q 78 102 128 100 Q 178 102 186 134 L 204 174 Q 226 200 224 208 Q 200 224 128 225 Q 56 224 32 208 Z", "#DBA173", "#7A4840");
        Fill("M 84 108 A 44 10 0 0 1 172 108 A 44 10 0 0 1 84 108 Z", "#5C3338", "#5C3338");
        if (size > 512)
        {
            // This has to come after the mountain and its dark mouth, since it is painted over
            // both.
            Fill("M 84 108 Q 128 122 172 108 Q 186 140 206 206 Q 128 222 50 206 Q 70 140 84 108 Z", "#F3CFA6", "#C58A5E");
            Fill("M 94 62 H 162 V 104 L 190 186 Q 193 204 174 204 H 82 Q 63 204 66 186 L 94 104 Z", "#7CCFB2", "#3FA383");
            // It begins 4 units inside the shape before it, and what is left uncovered looks like
            // the thickness of the glass.
            Fill("M 98 62 H 158 V 106 L 186 187 Q 188 200 173 200 H 83 Q 68 200 70 187 L 98 106 Z", "#F1FFFA", "#CDEFE4");
        }
        else Fill("M 94 62 H 162 V 108 Q 128 120 94 108 Z", "#B5F2D6", "#3FA383");
        // The lip is common to both variants and comes last, to cover the upper edge of the neck
        // at 62.
        Fill("M 97 54 H 159 Q 170 54 170 65 Q 170 76 159 76 H 97 Q 86 76 86 65 Q 86 54 97 54 Z", "#E3FFF0", "#2A8D72");

        void Fill(string path, Color top, Color foot)
        {
            using var form = SKPath.ParseSvgPathData(path);
            var box = form.Bounds;
            // The gradient slants: it ends at the bottom, but only 40% of the width to the right.
            // For the plate, from 10 to 246, that is from x 10 to 104.4. Beyond the ends Clamp
            // keeps the end colours.
            using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Left + box.Width * .4f, box.Bottom), [top, foot], SKShaderTileMode.Clamp) };
            canvas.DrawPath(form, paint);
        }
    });

    /// <summary>A mountain of clay on a plate, with a bottle's neck in its top.</summary>
    static Node Mountain(float x, float size = 1) => Pic("clay volcano", x, Ground + 250 * size, 580 * size);
}
