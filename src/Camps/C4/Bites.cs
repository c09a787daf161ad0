namespace Kestova.Camps;

/// <summary>Where mosquitoes like to sit: on Bear without his clothes, and on his friends from the zoo. Each part of him is a picture: "bear's neck" …</summary>
static class Bites
{
    // Counted from the feet of who looks to the left.
    static readonly Dictionary<(string Who, string Part), Vector2> parts = new()
    {
        [("bare bear", "arm")] = new(-236, 466),
        [("bare bear", "elbow")] = new(223, 286),
        [("bare bear", "leg")] = new(-63, 100),
        [("bare bear", "neck")] = new(0, 412),
        [("bare bear", "tummy")] = new(0, 285),
        [("🦒", "neck")] = new(-54, 300),
        [("🦒", "back")] = new(108, 222),
        [("🦒", "leg")] = new(-40, 70),
        [("🦩", "neck")] = new(-14, 290),
        [("🦩", "back")] = new(85, 220),
        [("🦩", "leg")] = new(-29, 72),
        [("🦛", "tummy")] = new(0, 130),
        [("🦛", "back")] = new(-88, 215),
        [("🦛", "leg")] = new(95, 38),
        [("🦛", "ear")] = new(60, 450),
        [("🐫", "back")] = new(61, 222),
        [("🐎", "back")] = new(150, 315),
        [("🐎", "neck")] = new(-70, 290),
        [("🐎", "leg")] = new(-60, 60),
    };

    /// <summary>Bear without his clothes. He raises an arm and shows an elbow when he waves.</summary>
    public static Node Bear(float x, Pose pose, float size, float foot, params IEnumerable<string> bites)
    {
        var bear = Friend("bare bear", x, pose, size, foot);
        bear.Get<Actor>()!.Voice = "bear";
        return bear.Bitten([.. bites]);
    }

    /// <summary>Where that part of somebody is on the stage.</summary>
    public static Vector2 On(Node who, string part)
    {
        var size = who.Height / (600 * Role.Of(who.Name).Size);
        return who.Position + parts[(who.Name, part)] * size * new Vector2(who.Get<Actor>()!.FacesRight ? -1 : 1, 1);
    }

    public static Node Bitten(this Node who, params string[] bites)
    {
        foreach (var part in bites)
        {
            var at = On(who, part) - who.Position;
            who.Add(Bite(part, at.X, at.Y - who.Height / 2, who.Height * .085f));
        }
        return who;
    }

    public static Node Bite(string name, float x, float y, float size) => Group(name, x, y, size, size,
        // Flat and soft, as skin is.
        Oval(0, 0, size * 1.5f, size * 1.4f, "#FF9A9450"), Oval(0, 0, size * 1.1f, size * 1.02f, "#FF7F7CA0"), Oval(0, 0, size * .62f, size * .56f, "#E8404FD8"));

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var part in new[] { "arm", "leg", "back", "neck", "tummy", "elbow" })
            Sprite.Paint($"bear's {part}", 512, canvas =>
            {
                using var frame = SKPath.ParseSvgPathData("M 90 8 H 422 Q 504 8 504 90 V 422 Q 504 504 422 504 H 90 Q 8 504 8 422 V 90 Q 8 8 90 8 Z");
                canvas.ClipPath(frame, antialias: true);
                Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#C9F0FF", "#EAFBFF");
                if (part != "leg") ((Sprite)$"itchy {part}").Paint(canvas, SKRect.Create(512, 512));
                else
                {
                    // One leg alone could be anything brown.
                    ((Sprite)"bare bear stands").Paint(canvas, SKRect.Create(-256, -494, 1024, 1024));
                    Drawn.Fill(canvas, "M 129 334 a 42 42 0 1 0 84 0 a 42 42 0 1 0 -84 0 Z", "#FF6B70", "#D01C3C");
                }
            });
    }
}
