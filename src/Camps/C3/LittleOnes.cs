namespace Kestova.Camps;

/// <summary>The farm's little ones, and the hen, as pictures: "calf", "kitten", "puppy", "lamb" and "hen in a dress".</summary>
static class LittleOnes
{
    [ModuleInitializer]
    internal static void Paint()
    {
        // What each little one has with it tells it from its mother.
        foreach (var (name, mother, does, thing) in new (string, string, Pose, Sprite)[]
        {
            ("calf", "🐄", Pose.Sit, "🍼"),
            ("kitten", "🐈", Pose.Bow, "🧶"),
            ("puppy", "🐕", Pose.Cheer, "🎾"),
            ("lamb", "🐑", Pose.Sit, "🌼"),
        })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, Pic(Doing(mother, does), 25, 15, 490), Pic(thing, -150, -155, 190)));
        Sprite.Paint("hen in a dress", 512, () => Group("", 0, 0, 500, 500,
            Oval(-55, -232, 90, 34, "#FFA62B"),
            Oval(55, -232, 90, 34, "#FFA62B"),
            Pill("leg", -48, -195, 24, 80, "#FFA62B"),
            Pill("leg", 48, -195, 24, 80, "#FFA62B"),
            Oval(-142, -40, 92, 200, "#FFFFFF", "#DCD5EA").Turned(-24),
            Oval(142, -40, 92, 200, "#FFFFFF", "#DCD5EA").Turned(24),
            // With that sign it is only her head.
            Pic("🐔\uFE0F", 0, 118, 262),
            Cut(
                "M -92 0 Q 0 40 92 0 Q 120 20 128 70 Q 160 170 172 208 Q 0 262 -172 208 Q -160 170 -128 70 Q -120 20 -92 0 Z", 0, "#F4586C",
                "#D93A55").At(0, 40)));
    }
}
