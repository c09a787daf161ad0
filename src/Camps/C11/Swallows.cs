/*
 * Registers one drawn sprite, a swallow in flight, under a name that pictures elsewhere can ask
 * for. Nothing calls it by hand: the runtime runs the painter when the module loads.
 */
namespace Kestova.Camps;

/// <summary>A bird that goes south in autumn, and flies low before the rain.</summary>
static class Swallows
{
    public const string Swallow = "swallow in the air";

    /// <summary>
    /// The shapes lie from back to front, so the order matters: the eye has to follow the head, or
    /// the head would cover it.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() =>
        Sprite.Paint(Swallow, () =>
        [
            Cut("M 0 0 Q -30 130 -110 230 Q -30 180 10 60 Z", 10, "#3E5E9E", "#26407A").At(-70, -60),
            Cut("M 0 0 Q 30 130 20 250 Q 70 150 50 20 Z", 10, "#3E5E9E", "#26407A").At(-70, -60),
            Cut("M 0 0 Q -130 -170 -330 -150 Q -190 -60 -90 110 Z", 14, "#5B80C9", "#2F4D8C").At(40, 40),
            Cut("M 0 0 Q 190 20 260 200 Q 90 170 -50 90 Z", 14, "#4A6DB5", "#26407A").At(40, 40),
            Oval(10, 20, 150, 300, "#4A6DB5", "#2F4D8C").Turned(-42),
            Oval(26, -16, 84, 210, Color.White, "#F1E4D0").Turned(-42),
            Oval(110, 112, 140, 130, "#4A6DB5", "#355697"),
            Oval(128, 84, 80, 60, "#E8663C"),
            Oval(128, 130, 26, 26, Color.Ink),
            Cut("M 0 0 L 60 -14 L 6 -34 Z", 6, "#3B3B46").At(172, 108),
        ]);
}
