using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>What pictures seen from close by are made of.</summary>
static class CloseUps
{
    /// <summary>A table so near that only its cloth is seen. Things lie on it below its edge, and friends stand behind it.</summary>
    public static Node NearTable(float edge, Color cloth) => AsOne(
        Box(0, edge - 300, 2000, 600, 0, cloth, cloth.Darker(.14f)),
        AsOne(SideBySide(14, 150).Select(x => Oval(x, edge - 14, 160, 80, "#FFFFFF", "#EFEAF6"))));
}
