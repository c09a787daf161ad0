namespace Kestova.Camps;

/// <summary>The farm's little ones as pictures: "calf", "kitten", "puppy" and "lamb".</summary>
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
    }
}
