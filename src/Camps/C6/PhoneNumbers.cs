/*
 * Draws a phone for whatever number follows "phone with" in a picture's name, so a new number
 * needs no code.
 */
namespace Kestova.Camps;

/// <summary>Phones that show a number: "phone with 119".</summary>
static class PhoneNumbers
{
    /// <summary>
    /// An empty number gives null, not a phone with a blank screen.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("phone with", 512, number => number == "" ? null : Group("phone", 0, 0, 512, 512,
        Panel("phone", 0, 0, 290, 500, Color.Ink,
            Flat("screen", 0, 14, 252, 410, "#EAF9FF", 26),
            Text(number, 96, 0, 110, 250, weight: 800),
            Pill("call", 0, -90, 130, 130, Color.Green, Pic("📞", 0, 0, 84)),
            Pill("button", 0, -222, 40, 16, Color.White))));
}
