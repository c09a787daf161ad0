namespace Kestova.Camps;

/// <summary>A film of the king's hat in the wind: "flying hat 0" to "flying hat 15". It tumbles from the lower left to the upper right.</summary>
static class FlyingHat
{
    const int Count = 16, Size = 900;

    public const float Pace = .11f;

    public static readonly Sprite[] Film = [.. Enumerable.Range(0, Count).Select(i => (Sprite)$"flying hat {i}")];

    // Scenes may come from a host and name these pictures before anything else here runs.
    [ModuleInitializer]
    internal static void Paint()
    {
        for (var i = 0; i < Count; i++)
        {
            var way = i / (Count - 1f);
            Sprite.Paint($"flying hat {i}", Size, canvas =>
            {
                const float hat = 230;
                canvas.Translate(hat * .7f + way * (Size - hat * 1.4f), Size - hat * .7f - way * (Size - hat * 1.4f) - MathF.Sin(way * MathF.PI * 2) * 70);
                canvas.RotateDegrees(way * 360);
                ((Sprite)"🎩").Paint(canvas, SKRect.Create(-hat / 2, -hat / 2, hat, hat));
            });
        }
    }
}
