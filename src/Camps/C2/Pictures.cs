/*
 * Registers the "jam" sprite at load time by layering a red tint, a white label and a strawberry
 * over the jar emoji.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Things that no emoji shows: "jam".</summary>
static class Pictures
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite jar = "🫙", strawberry = "🍓";
        Sprite.Paint("jam", 512, canvas =>
        {
            jar.Paint(canvas, new(0, 0, 512, 512));
            // Multiply darkens what is already there, so the jar must come first and its shading
            // stays visible through the red.
            using var jam = new SKPaint { IsAntialias = true, Color = (Color)"#E02438", BlendMode = SKBlendMode.Multiply };
            canvas.DrawRoundRect(new(new(84, 130, 428, 476), 40), jam);
            using var label = new SKPaint { IsAntialias = true, Color = Color.White };
            canvas.DrawRoundRect(new(new(126, 186, 386, 390), 26), label);
            // Label and strawberry share the centre (256, 288).
            strawberry.Paint(canvas, new(166, 198, 346, 378));
        });
    }
}
