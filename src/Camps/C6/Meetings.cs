/*
 * Registers composed pictures by name when the module loads, each put together on a 512 canvas
 * from the back to the front.
 */
namespace Kestova.Camps;

/// <summary>Whom and what the camp's test shows again: "vet", "dentist", "lifeguard" …, and signs that forbid: "no/🏃".</summary>
static class Meetings
{
    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, who, thing) in new[] { ("vet", "👩🏻‍⚕️", "🐱"), ("dentist", "👨🏻‍⚕️", "🦷"), ("lifeguard", "🧔🏻‍♂️", "🛟") })
            Sprite.Paint(name, 512, canvas =>
            {
                // Places are upper left corners: the thing ends at 270 + 240 = 510 and overlaps
                // the person's lower right.
                Drawn.Put(canvas, who, 0, 0, 430);
                Drawn.Put(canvas, thing, 270, 270, 240);
            });
        Sprite.Paint("museum with a mammoth", 512, canvas =>
        {
            Drawn.Put(canvas, "🏛️", 0, -20, 512);
            Drawn.Put(canvas, "🦣", 322, 306, 190);
        });
        // Here about holds what the name adds after "no", and its first entry is the picture to
        // forbid. The ring and the stroke come last, so that they cross it.
        Sprite.Paint("no", 512, (canvas, about) =>
        {
            Drawn.Fill(canvas, "M 12 256 A 244 244 0 0 1 500 256 A 244 244 0 0 1 12 256 Z", "#FFFFFF", "#F3F7FC");
            Drawn.Put(canvas, about[0], 106, 106, 300);
            Drawn.Line(canvas, "M 36 256 A 220 220 0 0 1 476 256 A 220 220 0 0 1 36 256 Z M 104 104 L 408 408", "#E5303F", 46);
        });
    }
}
