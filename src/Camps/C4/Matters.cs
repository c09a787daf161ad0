using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

// What's the matter? Faces, and the talks about them.

/// <summary>
/// Six friends who feel something: "surprised owl", "bored bear", "thirsty fox", "excited pip", "shy mouse" and "worried rabbit"; and from head to foot "whole surprised owl" …
/// </summary>
static class Matters
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Feels("surprised owl", Pose.Shoulders, Feeling.Surprised, () => [Pic("🎩", 0, 168, 190), Pic("🐸", 0, 212, 100)]);
        Feels("bored bear", Pose.Mouth, Feeling.Bored, () => [], Pose.SitOnTheGround);
        Feels("thirsty fox", Pose.Shoulders, Feeling.Tired, () => [Pic("tongue", 0, -112, 110), Pic("🥛", 176, -160, 180)]);
        Feels("excited pip", Pose.Cheer, Feeling.Happy, () => [Pic("⭐", -190, 190, 110), Pic("⭐", 190, 200, 90), Pic("✨", 200, 20, 110)], Pose.Jump);
        Feels("shy mouse", Pose.Mouth, Feeling.Shy, () => [Pic("🌻", 130, -80, 410)]);
        Feels("worried rabbit", Pose.Clap, Feeling.Worried, () => [Pic("💧", 190, 150, 110)]);
        Sprite.Paint("tongue", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 130 20 H 382 V 340 Q 382 490 256 490 Q 130 490 130 340 Z", "#FF8FA3", "#F0607C");
            Drawn.Line(canvas, "M 256 40 V 350", "#D94A6A", 16);
        });
    }

    // Small cards have the upper half, so that one sees the face.
    static void Feels(string name, Pose pose, Feeling feeling, Func<Node[]> with, Pose? whole = null)
    {
        const float half = 1.2f, all = .8f;
        var who = name.Split(' ')[1];
        var size = Role.Of(who).Size;
        Sprite.Paint(name, 512, () => Group("", 0, 0, 512, 512, [Friend(who, 0, pose, half / size, -560).Feels(feeling), .. with()]));
        Sprite.Paint($"whole {name}", 512, () =>
        {
            var things = Group("things", 0, 560 * all / half - 250, 512, 512, with());
            things.Scale = new(all / half);
            return Group("", 0, 0, 512, 512, Friend(who, 0, whole ?? pose, all / size, -250).Feels(feeling), things);
        });
    }
}
