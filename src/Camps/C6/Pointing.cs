/*
 * Registers painters for "pointing", "mei" and "market", each on a canvas of 512. At joins a word
 * and a thing into a name, and the painter of "pointing" takes both from the pieces it is given:
 * the word chooses the arrangement, the thing is drawn into it. Far things look the same in both
 * families because both use Far, which fills the whole canvas and so has to come before hand or
 * actor. Positions are upper left corners, with y growing downwards.
 */
namespace Kestova.Camps;

/// <summary>
/// What four small words mean: "pointing/this/🍋" lies in a hand, "pointing/these/🍋" in both, "pointing/that/🍋" and "pointing/those/🍋" are far away,
/// and a finger shows them. "pointing/three/🍋" are only there.
/// Mei shows it, too: "mei/this" to "mei/those"; a "market" and a "white feather".
/// </summary>
static class Pointing
{
    public static Sprite At(string word, Sprite thing) => $"pointing/{word}/{thing.Name}";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("pointing", 512, (canvas, about) =>
        {
            // Only a word and a thing together make a picture; with more or fewer pieces nothing
            // is drawn.
            if (about is not [var word, var name]) return;
            Sprite thing = name;
            switch (word)
            {
                case "three":
                    foreach (var (x, y) in new[] { (0f, 210f), (222, 210), (111, 10) }) Drawn.Put(canvas, thing, x, y, 290);
                    break;
                case "this":
                    // The hand comes first, so that the thing lies on it: it reaches down to 290,
                    // and the hand begins at 190.
                    Drawn.Put(canvas, "🫴🏻", 46, 190, 400);
                    Drawn.Put(canvas, thing, 120, 20, 270);
                    break;
                case "these":
                    Drawn.Put(canvas, "🤲🏻", 36, 170, 440);
                    foreach (var (x, y) in new[] { (30f, 70f), (272, 70), (150, 6) }) Drawn.Put(canvas, thing, x, y, 210);
                    break;
                // A word not listed above ends here, too, and looks like "that": one thing. Only
                // "those" gives five.
                default:
                    Far(canvas, thing, word == "those");
                    Turned(canvas, "👉🏻", 20, 296, 200);
                    break;
            }
        });
        Sprite.Paint("mei", 512, (canvas, about) =>
        {
            Sprite peach = "🍑";
            // Without a word this is null, which passes both tests below and gives the same
            // picture as "these".
            var word = about.FirstOrDefault();
            if (word is "that" or "those")
            {
                Far(canvas, peach, word == "those");
                Actor.Paint(canvas, SKRect.Create(-20, 120, 290, 400), "mei", Pose.PointUp);
                return;
            }
            if (word == "this")
            {
                Actor.Paint(canvas, SKRect.Create(66, 10, 380, 500), "mei", Pose.Hold, peach);
                return;
            }
            // More than she can hold, and all of them within reach.
            Actor.Paint(canvas, SKRect.Create(106, 0, 300, 400), "mei", Pose.Cheer);
            foreach (var (x, y) in new[] { (84f, 204f), (250, 204), (0, 324), (166, 330), (332, 324) }) Drawn.Put(canvas, peach, x, y, 180);
        });
        Sprite.Paint("market", 512, canvas =>
        {
            // The third stall begins at 236, where the other two still reach down to 290; being
            // drawn last, it stands in front.
            foreach (var (x, y, color, fruit) in new[] { (0f, 60f, "#F0525A", "🍑"), (186, 60, "#57C568", "🍋"), (92, 236, "#3D9BFF", "💐") })
            {
                // These are floats, and a path needs a decimal point, whatever the culture of the
                // machine.
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x + 20} {y + 90} H {x + 306} V {y + 230} H {x + 20} Z"), "#FFE9C2", "#E3B27F");
                for (var i = 0; i < 3; i++) Drawn.Put(canvas, fruit, x + 36 + i * 86, y + 84, 84);
                for (var i = 0; i < 6; i++)
                {
                    // Six stripes of 54 make a roof of 324, a little wider than the stall, which
                    // goes from 20 to 306.
                    var (left, cloth) = (x + i * 54, i % 2 == 0 ? color : "#FFFFFF");
                    var stripe = FormattableString.Invariant($"M {left} {y} H {left + 54} V {y + 68} Q {left + 27} {y + 108} {left} {y + 68} Z");
                    Drawn.Fill(canvas, stripe, cloth, cloth);
                }
            }
        });
    }

    // On a hill, with much air before it.
    static void Far(SKCanvas canvas, Sprite thing, bool many)
    {
        Drawn.Fill(canvas, "M 40 0 H 472 Q 512 0 512 40 V 472 Q 512 512 472 512 H 40 Q 0 512 0 472 V 40 Q 0 0 40 0 Z", "#8FD6FF", "#E4F6FF");
        // The hill repeats the sky's rounded lower corners, else it would stick out there.
        Drawn.Fill(canvas, "M 0 430 Q 180 380 270 260 Q 380 130 512 200 V 472 Q 512 512 472 512 H 40 Q 0 512 0 472 Z", "#9BDB72", "#6BBF5B");
        // Things begin at 236 or further right, which keeps them clear of the finger's square, 20
        // to 220 before it is turned.
        if (!many) Drawn.Put(canvas, thing, 290, 30, 196);
        else foreach (var (x, y) in new[] { (236f, 172f), (298, 62), (378, 40), (312, 176), (382, 144) }) Drawn.Put(canvas, thing, x, y, 130);
    }

    static void Turned(SKCanvas canvas, Sprite hand, float x, float y, float size)
    {
        // Turns about the middle of the hand, so that it stays in its place and points up to the
        // right. Without Restore whatever is drawn next would be tilted, too.
        canvas.Save();
        canvas.RotateDegrees(-32, x + size / 2, y + size / 2);
        Drawn.Put(canvas, hand, x, y, size);
        canvas.Restore();
    }
}
