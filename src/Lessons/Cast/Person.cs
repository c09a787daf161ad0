using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Heads of people were formed in light gray: each has skin and hair of its own.</summary>
/// <param name="Form">The name of its shape, as in "hair of a girl".</param>
sealed record Person(string Form, Color Skin, Color Hair)
{
    /// <summary>How large its picture is.</summary>
    public const int Side = 512;

    const string Faceless = " without a face";

    static readonly Color blond = "#F2CE84", red = "#E0703A", silver = "#D8D4E2", white = "#F0EEF6";

    // The hair that goes with a skin.
    static readonly (Color Skin, Color Hair)[] tones = [("#FFD9BC", "#43303A"), ("#F9C9A0", blond), ("#B98566", "#6B4636"), ("#8A5A46", "#3E2A30"), ("#6A4236", "#3A2A36")];

    static readonly Dictionary<string, string> forms = new()
    {
        ["👧"] = "girl", ["👦"] = "boy", ["🧒"] = "child", ["👩"] = "woman", ["👨"] = "man", ["🧑"] = "child", ["👱"] = "man", ["🧔"] = "bearded man", ["👳"] = "man in a turban",
        ["👵"] = "grandma", ["👴"] = "grandpa", ["🧓"] = "grandma", ["👶"] = "baby", ["🎅"] = "Santa",
    };

    /// <summary>Null for everybody else, and for who is known by a uniform.</summary>
    public static Person? Of(string who)
    {
        var (head, sign) = Face.Bare(who).Split('\u200D') switch { [var one] => (one, ""), [var one, var two] => (one, two), _ => ("", "") };
        if (!forms.TryGetValue(head, out var form) || sign is not ("" or "♀" or "♂" or "🦰" or "🦱" or "🦳" or "🦲")) return null;
        var (skin, hair) = tones[who.EnumerateRunes().Where(Uniform.IsSkin).Select(r => r.Value - 0x1F3FB).FirstOrDefault()];
        hair = form switch { "grandma" => silver, "grandpa" or "Santa" => white, _ => head == "👱" ? blond : hair };
        return sign switch
        {
            "♀" when head == "👱" => new("woman", skin, hair),
            "🦱" when form is "woman" or "man" => new("curly " + form, skin, hair),
            "🦲" => new("bald man", skin, hair),
            "🦰" => new(form, skin, red),
            "🦳" => new(form, skin, white),
            _ => new(form, skin, hair),
        };
    }

    /// <summary>Its head, also "without a face", which shows what is below its eyes and its mouth. Null for everybody else.</summary>
    public static Action<SKCanvas>? Painter(string picture)
    {
        var hasFace = !picture.EndsWith(Faceless, StringComparison.Ordinal);
        return Of(hasFace ? picture : picture[..^Faceless.Length]) is { } person ? canvas => person.Paint(canvas, hasFace) : null;
    }

    void Paint(SKCanvas canvas, bool hasFace)
    {
        Sprite.Unpack(Side, Part("skin"), Part("hair"), Part("things"), Part("brows"), Part("face"));
        using var skin = Dye(Skin, .86f, new(.5f, .6f, .95f), .5f);
        using var hair = Dye(Hair, .53f, new(1, 1, .9f), .9f);
        // Each shows only what the others leave free.
        Put("skin", skin, SKBlendMode.Plus);
        Put("hair", hair, SKBlendMode.Plus);
        Put("things", null, SKBlendMode.Plus);
        if (!hasFace) return;
        Put("brows", hair);
        Put("face");

        void Put(string part, SKColorFilter? dye = null, SKBlendMode mode = SKBlendMode.SrcOver)
        {
            using var ink = new SKPaint { ColorFilter = dye, BlendMode = mode };
            Part(part).Paint(canvas, new(0, 0, Side, Side), ink);
        }
    }

    Sprite Part(string name) => $"{name} of a {Form}";

    static readonly byte[] asItIs = [.. Enumerable.Range(0, 256).Select(i => (byte)i)];

    /// <param name="light">The gray that becomes the colour; what is lighter gleams.</param>
    /// <param name="deep">How dark the shade is, for red, green and blue.</param>
    static SKColorFilter Dye(Color colour, float light, Vector3 deep, float gleam)
    {
        byte[] Table(byte full, float deep) => [.. Enumerable.Range(0, 256).Select(i => i / 255f)
            .Select(gray => MathF.Pow(Math.Min(1, gray / light), deep) * full + Math.Max(0, gray - light) * gleam * 255).Select(shown => (byte)Math.Min(255, shown + .5f))];
        return SKColorFilter.CreateTable(asItIs, Table(colour.R, deep.X), Table(colour.G, deep.Y), Table(colour.B, deep.Z));
    }
}
