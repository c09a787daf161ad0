namespace Kestova.Camps;

// What's the matter? Faces, and the talks about them.

/// <summary>
/// Six friends who feel something: "surprised owl", "bored bear", "thirsty fox", "excited pip", "shy mouse" and "worried rabbit".
/// </summary>
static class Matters
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Feels("surprised owl", Pose.Shoulders, Feeling.Surprised, () => [Pic("🎩", 0, 168, 190), Pic("🐸", 0, 212, 100)]);
        Feels("bored bear", Pose.Mouth, Feeling.Bored, () => []);
        Feels("thirsty fox", Pose.Shoulders, Feeling.Tired, () => [Pic("tongue", 0, -112, 110), Pic("🥛", 176, -160, 180)]);
        Feels("excited pip", Pose.Cheer, Feeling.Happy, () => [Pic("⭐", -190, 190, 110), Pic("⭐", 190, 200, 90), Pic("✨", 200, 20, 110)]);
        Feels("shy mouse", Pose.Mouth, Feeling.Shy, () => [Pic("🌻", 130, -80, 410)]);
        Feels("worried rabbit", Pose.Clap, Feeling.Worried, () => [Pic("💧", 190, 150, 110)]);
        Sprite.Paint("tongue", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 130 20 H 382 V 340 Q 382 490 256 490 Q 130 490 130 340 Z", "#FF8FA3", "#F0607C");
            Drawn.Line(canvas, "M 256 40 V 350", "#D94A6A", 16);
        });
    }

    static void Feels(string name, Pose pose, Feeling feeling, Func<Node[]> with) => Sprite.Paint(name, 512, () =>
    {
        var who = name.Split(' ')[1];
        return Group("", 0, 0, 512, 512, [Friend(who, 0, pose, 1.2f / Role.Of(who).Size, -560).Feels(feeling), .. with()]);
    });
}
