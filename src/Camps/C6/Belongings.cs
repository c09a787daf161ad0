namespace Kestova.Camps;

/// <summary>Whose is it? "whose", "mine" and "yours" are one hat: nobody's, Grandpa's, and the one that he gives to Pip. And "jam jar glasses".</summary>
static class Belongings
{
    public const string Whose = "whose", Mine = "mine", Yours = "yours", Wallet = "wallet";
    public const string Daily = "📰", Stick = "walking-stick", Glasses = "round glasses", Keys = "bunch of keys", Hat = "🎩";

    [ModuleInitializer]
    internal static void Paint()
    {
        // One hat: Owl holds it up and asks; Grandpa hugs himself in it; a hand gives it to you.
        Sprite.Paint(Whose, 512, () => Group("", 0, 0, 500, 500, Friend("owl", 0, Pose.Hold, .92f, -245, Hat).Feels(Feeling.Surprised), AsOne(new[] { -185, 185 }.Select(x => Text("?", 210, x, 130, 160, color: "#FF8A3D", weight: 800)))));
        Sprite.Paint(Mine, 512, () => Group("", 0, 0, 500, 500, Friend("grandpa", 0, Pose.Hug, 1.35f, -440, wears: Hat).Feels(Feeling.Happy), Pic("❤️", 0, -150, 190)));
        Sprite.Paint(Yours, 512, () => Group("", 0, 0, 500, 500, Pic(Hat, -10, 105, 330), Pic("🫴🏻", 0, -95, 440)));
        // Brows, a nose and a moustache belong to them.
        Sprite.Paint("nose glasses", 512, () => Group("", 0, 0, 500, 500,
        [
            .. new[] { -105, 105 }.SelectMany(x => new[] { Oval(x, 40, 190, 170, "#2E3445"), Oval(x, 40, 146, 126, "#DDF1FF", "#B5DCF5"), Box(x, 160, 170, 46, 23, "#4A3122") }),
            Oval(0, -40, 110, 150, "#F7B08A", "#E58F66"), Oval(-75, -140, 170, 74, "#4A3122"), Oval(75, -140, 170, 74, "#4A3122"),
        ]));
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
