namespace Kestova.Camps;

/// <summary>What one does with a telephone: "pip calls", "grandma answers"; and "phone rings".</summary>
static class OnThePhone
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("grandma answers", 512, canvas =>
        {
            canvas.ClipRoundRect(new(new(6, 6, 506, 506), 250), antialias: true);
            canvas.Clear((Color)"#FFE3A3");
            Actor.Paint(canvas, new(270, -20, 270, 880), "grandma", Pose.Phone);
        });
        Sprite.Paint("pip calls", 512, () => Group("", 0, 0, 512, 512,
            Box(105, 0, 280, 490, 46, "#6F82D6", "#4A5AA8"),
            Box(105, 170, 220, 80, 20, "#E8FFF1"),
            Group("keys", 105, 0, 0, 0,
                InRows(9, 3, 76, 82, 0, -40).Select((at, i) => Box(at.X, at.Y, 62, 66, 18, i == 3 ? Color.Yellow : Color.White))),
            Friend("pip", -130, Pose.Point, .95f, -250).FacingRight()));
        Sprite.Paint("phone rings", 512, () => Group("", 0, 0, 512, 512,
            [
                Pic("☎️", 0, -30, 380).Turned(12),
                .. new[] { -1, 1 }.SelectMany(side => new[] { 205, 240 }.Select(far =>
                    Stroke($"M {side * far} -150 Q {side * (far + 26)} -90 {side * far} -30", 16, Color.Orange))),
            ]));
    }
}
