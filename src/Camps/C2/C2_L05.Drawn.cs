/*
 * Paints fruit pictures on canvases of 512 by 512 and registers them by name, so that scenes can
 * use them like any other sprite. Paint does it once as the module loads, and Blushing tints an
 * emoji for the four coloured fruits.
 */
namespace Kestova.Camps;

// Fruit that nobody takes for each other: a yellow lemon, a red mango, a green pear and a pink peach.
public sealed partial class C2_L05
{
    const string Lemon = "yellow lemon", Mango = "red mango", Pear = "green pear", Peach = "pink peach";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Lemon, 512, canvas => Blushing(canvas, "🍋", new(390, 360), 310, "#FFE21F"));
        Sprite.Paint("cut lemon", 512, canvas =>
        {
            Drawn.Put(canvas, Lemon, -30, -40, 470);
            // The arc stops one unit short of its start, because an arc that ends where it begins
            // draws nothing. Its centre is at about 362, 378, where the slices turn too.
            Drawn.Fill(canvas, "M 362 262 A 116 116 0 1 1 361 262 Z", "#FFE53B", "#F5C200");
            Drawn.Fill(canvas, "M 362 278 A 100 100 0 1 1 361 278 Z", "#FFFDEB", "#FFF8D0");
            for (var i = 0; i < 8; i++)
            {
                // Without Save and Restore the turns would add up: 0, 45, 135 and so on.
                canvas.Save();
                canvas.RotateDegrees(i * 45, 362, 378);
                Drawn.Fill(canvas, "M 362 366 L 334 302 Q 362 282 390 302 Z", "#FFE95C", "#FFD92E");
                canvas.Restore();
            }
        });
        Sprite.Paint(Mango, 512, canvas => Blushing(canvas, "🥭", new(230, 280), 250, "#F4572E"));
        Sprite.Paint(Pear, 512, canvas => Blushing(canvas, "🍐", new(256, 360), 330, "#8CCB34"));
        Sprite.Paint(Peach, 512, canvas => Blushing(canvas, "🍑", new(256, 320), 270, "#FF7DA6"));
        Sprite.Paint("melon cake", 512, canvas =>
        {
            Drawn.Put(canvas, "🍰", 20, 60, 450);
            Drawn.Put(canvas, Melon, 150, 0, 210);
        });
    }

    // Its skin has another colour around that point.
    static void Blushing(SKCanvas canvas, Sprite fruit, SKPoint at, float wide, Color color)
    {
        // SrcATop colours only what is already painted, so the fruit needs an empty layer of its
        // own; otherwise the tint would also cover what lay on the canvas before.
        canvas.SaveLayer();
        fruit.Paint(canvas, new(0, 0, 512, 512));
        using var skin = new SKPaint { BlendMode = SKBlendMode.SrcATop, Shader = SKShader.CreateRadialGradient(at, wide, [color.Fade(.85f), color.Fade(.7f), color.Fade(0)], [0, .5f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(skin);
        canvas.Restore();
    }
}
