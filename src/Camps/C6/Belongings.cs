using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Whose is it? "whose", "mine" and "yours" are one hat: nobody's, Grandpa's, and the one that he gives away. And "jam jar glasses".</summary>
static class Belongings
{
    public const string Whose = "whose", Mine = "mine", Yours = "yours", Wallet = "wallet";
    public const string Daily = "📰", Stick = "walking-stick", Glasses = "👓", Keys = "bunch of keys", Hat = "🎩";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Whose, 512, canvas =>
        {
            Drawn.PutAround(canvas, Hat, 256, 330, 330);
            foreach (var (x, y, angle) in new[] { (96f, 160f, -18f), (256, 96, 0), (416, 160, 18) })
            {
                canvas.Save();
                canvas.RotateDegrees(angle, x, y);
                Drawn.Line(canvas,
                    FormattableString.Invariant($"M {x - 34} {y - 26} Q {x - 30} {y - 66} {x + 4} {y - 64} Q {x + 44} {y - 58} {x + 32} {y - 20} Q {x + 22} {y} {x} {y + 14} V {y + 30}"),
                    "#FF8A3D",
                    24);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y + 68} V {y + 69}"), "#FF8A3D", 28);
                canvas.Restore();
            }
        });
        // More than one, so that they are "these" and "those".
        Sprite.Paint(Keys, 512, canvas =>
        {
            foreach (var (key, angle) in new[] { ("🗝️", -85f), ("🔑", -5), ("🔑", -45) })
            {
                canvas.Save();
                canvas.Translate(256, 150);
                canvas.RotateDegrees(angle);
                Drawn.PutAround(canvas, key, -88, 88, 390);
                canvas.Restore();
            }
            Drawn.Line(canvas, "M 186 90 A 70 70 0 0 1 326 90 A 70 70 0 0 1 186 90 Z", "#9DB0CE", 20);
        });
        Sprite.Paint(Mine, 512, canvas =>
        {
            Doing("grandpa", Pose.Carry, Hat).Paint(canvas, SKRect.Create(-194, -40, 900, 900));
            Drawn.PutAround(canvas, "❤️", 436, 90, 130);
        });
        Sprite.Paint(Yours, 512, canvas =>
        {
            Drawn.PutAround(canvas, Hat, 256, 170, 290);
            Drawn.PutAround(canvas, "🤲🏻", 256, 370, 290);
        });
        Sprite.Paint("jam jar glasses", 512, canvas =>
        {
            Drawn.Line(canvas, "M 206 256 Q 256 216 306 256", "#7A4A2C", 22);
            foreach (var x in new[] { 128f, 384 })
            {
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 106} 256 A 106 106 0 0 1 {x + 106} 256 A 106 106 0 0 1 {x - 106} 256 Z"),
                    "#B97B4B",
                    "#8A5A3C");
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 86} 256 A 86 86 0 0 1 {x + 86} 256 A 86 86 0 0 1 {x - 86} 256 Z"),
                    "#F3FBFF",
                    "#B5DCF5");
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 50} 262 A 50 50 0 0 1 {x + 50} 262 A 50 50 0 0 1 {x - 50} 262 Z"),
                    "#3A2B3B",
                    "#1E1626");
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 34} 240 A 17 17 0 0 1 {x} 240 A 17 17 0 0 1 {x - 34} 240 Z"), "#FFFFFF", "#FFFFFF");
            }
        });
    }
}
