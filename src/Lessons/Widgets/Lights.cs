using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public static class Lights
{
    /// <summary>A light that is only its own picture: what lies on it stays as it is.</summary>
    public static void Lit(this Node node, bool lit) => node.Get<Visual>()!.Color = Color.White.Fade(lit ? 1 : 0);
}
