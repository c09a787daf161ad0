/*
 * Registers a painter under each picture's name when the module loads, so that other code can ask
 * for these pictures by name like any other sprite. A painter lays vector paths and emoji on its
 * canvas from back to front: what is drawn later covers what came before, so the order of the
 * calls is part of the picture. The pictures with a basket share Basket and Lid, and the sticker
 * gets its outlines from Star. Path texts with fractions go through the invariant culture.
 */
namespace Kestova.Camps;

/// <summary>
/// Pictures of things that no emoji shows: "pencil case", "sticker", "hill", "fox postman", "balcony", "slipper", "blue butterfly", a "cake" without candles;
/// a cat and its basket: "cat in", "cat on", "cat under", "cat over", "open basket"; "great-grandma" and "great-grandpa".
/// </summary>
static class Painted
{
    /// <summary>
    /// The runtime calls this by itself before other code of the module is used. For that it must
    /// stay static, without parameters, and reachable within the module.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Coats.Dye("blue light", "🚨", new(.5f, 1.2f, 3), .12f);
        Sprite.Paint("pencil case", 512, canvas =>
        {
            // Each pencil has its middle, its tip and its colour. All end at 300, and the case,
            // drawn afterwards from 200 down, hides their lower ends.
            foreach (var (x, top, color) in new[] { (120f, 40f, "#FF6F6F"), (206, 16, "#FFC93C"), (292, 52, "#5CCB72"), (378, 26, "#B58CF5") })
            {
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 30} 300 V {top + 76} L {x} {top} L {x + 30} {top + 76} V 300 Z"), "#F8DDB4", "#F8DDB4");
                // The lead follows the slant of the wood: 30 below the tip the cone is 30 * 30 /
                // 76, about 12, wide to each side.
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 12} {top + 30} L {x} {top} L {x + 12} {top + 30} Z"), color, color);
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 30} 300 V {top + 72} H {x + 30} V 300 Z"), color, color);
            }
            Drawn.Fill(canvas, "M 60 200 H 452 Q 496 200 496 250 V 424 Q 496 480 440 480 H 72 Q 16 480 16 424 V 250 Q 16 200 60 200 Z", "#5CB8FF", "#2F7FD6");
            Drawn.Line(canvas, "M 50 250 H 462", "#E8F4FF", 16);
            // Sixteen teeth, from 56 to 446, stay within the zip line, which ends at 462.
            for (var x = 56; x < 460; x += 26) Drawn.Line(canvas, $"M {x} 242 V 258", "#8FA9C7", 6);
            Drawn.Fill(canvas, "M 420 240 H 452 V 318 Q 436 334 420 318 Z", "#FFD23F", "#F2A93B");
            ((Sprite)"⭐").Paint(canvas, new(176, 292, 336, 452));
        });
        // A star whose lower corner comes off its paper.
        Sprite.Paint("sticker", 512, canvas =>
        {
            // Both stars are folded at 176 from the same middle, so white rim and yellow face are
            // cut along one line although their sizes differ. Only the white flap is used, and it
            // is drawn last to lie over both.
            var (white, flap) = Star(250, 138, 176);
            Drawn.Fill(canvas, white, "#FFFFFF", "#DDE6F2");
            Drawn.Fill(canvas, Star(206, 108, 176).Star, "#FFE45C", "#FFB02E");
            Drawn.Line(canvas, "M 196 250 v 8 M 300 250 v 8", "#8A5200", 24);
            Drawn.Line(canvas, "M 212 304 Q 248 340 286 304", "#8A5200", 13);
            Drawn.Fill(canvas, flap, "#F7FAFD", "#A9BAD0");
        });
        Sprite.Paint("hill", 1024, canvas =>
        {
            // The picture is 1024 wide, but everything below is still measured on 512.
            canvas.Scale(2);
            using var mound = SKPath.ParseSvgPathData("M 4 470 Q 90 150 256 140 Q 422 150 508 470 Q 256 486 4 470 Z");
            // From here on all is cut to the mound: the far wider lawn, the path, which starts
            // above the crest and ends below the foot, and the light.
            canvas.ClipPath(mound, antialias: true);
            ((Sprite)"scenery/lawn").Paint(canvas, SKRect.Create(-500, 120, 1500, 380));
            Drawn.Fill(canvas, "M 249 136 Q 200 215 262 285 Q 330 365 186 490 H 262 Q 392 360 296 280 Q 236 214 263 136 Z", "#FBEBC2", "#E6C88E");
            // Light from the upper left, and shade where it turns away.
            using var light = new SKPaint
            {
                Shader = SKShader.CreateRadialGradient(new(190, 200), 370, [(Color)"#FFFBC070", (Color)"#FFFBC000", (Color)"#2C3F9A78"], [0, .45f, 1], SKShaderTileMode.Clamp),
            };
            // The far corner of the mound is about 417 from the centre of the light, beyond its
            // radius of 370; Clamp keeps the last colour there.
            canvas.DrawPath(mound, light);
            foreach (var (x, y) in new[] { (120f, 400f), (392, 390), (160, 300) }) ((Sprite)"🌼").Paint(canvas, SKRect.Create(x - 26, y - 26, 52, 52));
        });
        Sprite.Paint("fox postman", 512, canvas =>
        {
            ((Sprite)"🦊").Paint(canvas, new(46, 92, 466, 512));
            Drawn.Fill(canvas, "M 116 186 Q 96 30 256 22 Q 416 30 396 186 Z", "#4F8DF0", "#2A5FC4");
            Drawn.Fill(canvas, "M 84 196 Q 256 130 428 196 Q 452 226 416 230 Q 256 176 96 230 Q 60 226 84 196 Z", "#23437F", "#182F5C");
            ((Sprite)"✉️").Paint(canvas, new(206, 58, 306, 158));
        });
        Sprite.Paint("balcony", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 16 H 472 Q 496 16 496 40 V 496 H 16 V 40 Q 16 16 40 16 Z", "#FFD9B0", "#F2B98A");
            Drawn.Fill(canvas, "M 160 70 H 352 V 420 H 160 Z", "#A8E0FF", "#58BFFF");
            Drawn.Line(canvas, "M 160 420 V 70 H 352 V 420 M 256 74 V 420", "#FFFFFF", 18);
            Drawn.Fill(canvas, "M 4 416 H 508 V 470 H 4 Z", "#C98E5C", "#A9704A");
            // Nine posts, from 24 to 488, the last one included. The rail is drawn after them and
            // covers their upper ends.
            for (var x = 24; x <= 488; x += 58) Drawn.Line(canvas, $"M {x} 290 V 420", "#5C6F92", 12);
            Drawn.Line(canvas, "M 12 284 H 500", "#43557A", 22);
            foreach (var x in new[] { 60, 180, 300, 420 }) ((Sprite)(x % 40 == 20 ? "🌷" : "🌼")).Paint(canvas, SKRect.Create(x - 42, 198, 92, 92));
        });
        Sprite.Paint("slipper", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 10 330 Q 30 300 120 320 L 250 330 Q 270 200 380 200 Q 500 210 502 380 L 20 380 Z", "#FF9CC0", "#E8628F");
            Drawn.Fill(canvas, "M 6 370 H 506 Q 512 424 470 424 H 40 Q 4 424 6 370 Z", "#FFF3F8", "#E3C9D6");
            ((Sprite)"🩷").Paint(canvas, new(330, 250, 430, 350));
        });
        Sprite.Paint("cake", 512, canvas =>
        {
            // The upper part of the emoji, with the candles, is cut away. The clip has to be set
            // before the cake is painted.
            canvas.ClipRect(new(0, 150, 512, 512));
            ((Sprite)"🎂").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint("great-grandma", 512, canvas =>
        {
            ((Sprite)"👵🏻").Paint(canvas, new(46, 92, 466, 512));
            ((Sprite)"👒").Paint(canvas, new(96, -70, 416, 250));
        });
        Sprite.Paint("great-grandpa", 512, canvas =>
        {
            ((Sprite)"👴🏻").Paint(canvas, new(46, 92, 466, 512));
            ((Sprite)"🎩").Paint(canvas, new(126, -50, 386, 210));
        });
        // A whole cat and a basket with a lid.
        Sprite cat = "🐈";
        Sprite.Paint("cat on", 512, canvas =>
        {
            // The lid's top is at 318 - 300 * .17 = 267, and the cat's square reaches down to 282,
            // so she overlaps the lid a little instead of floating.
            Basket(canvas, 256, 316, 290);
            Lid(canvas, 256, 318, 300);
            cat.Paint(canvas, SKRect.Create(122, 14, 268, 268));
        });
        Sprite.Paint("cat in", 512, canvas =>
        {
            ((Sprite)"🐱").Paint(canvas, SKRect.Create(126, 66, 260, 260));
            // The basket comes after the cat and hides what is below its opening at 246, so that
            // she looks out of it.
            Basket(canvas, 256, 246, 400);
            // The turn applies to all that is drawn after it, so it stands behind cat and basket
            // and tilts the lid alone.
            canvas.RotateDegrees(-12, 256, 90);
            Lid(canvas, 256, 112, 330);
        });
        Sprite.Paint("cat under", 512, canvas =>
        {
            ((Sprite)"sleeping-cat").Paint(canvas, SKRect.Create(136, 290, 240, 240));
            // Two blocks carry it.
            Drawn.Fill(canvas, "M 52 316 H 124 Q 136 316 136 328 V 464 Q 136 476 124 476 H 52 Q 40 476 40 464 V 328 Q 40 316 52 316 Z", "#FF8A6B", "#E2694B");
            Drawn.Fill(canvas, "M 388 316 H 460 Q 472 316 472 328 V 464 Q 472 476 460 476 H 388 Q 376 476 376 464 V 328 Q 376 316 388 316 Z", "#7CCBFF", "#4AA6EC");
            // The lower corners of this basket are at 110 + 248 * .88, about 328, a little below
            // the tops of the blocks at 316. Drawn after them, it seems to rest on them.
            Basket(canvas, 256, 110, 400);
            Lid(canvas, 256, 112, 410);
        });
        Sprite.Paint("cat over", 512, canvas =>
        {
            // Far above it: nobody may think that she stands there.
            ((Sprite)"🎈").Paint(canvas, SKRect.Create(206, -24, 150, 150));
            cat.Paint(canvas, SKRect.Create(140, 70, 220, 220));
            // The lid's top is at about 350 and the cat's square ends at 290, which leaves a clear
            // gap.
            Basket(canvas, 256, 386, 210);
            Lid(canvas, 256, 387, 220);
        });
        // Round rims, one on the other, a little askew.
        Sprite.Paint("tower of plates", 512, canvas =>
        {
            for (var i = 0; i < 11; i++)
            {
                // From the bottom up, so each plate covers the one below. The shift repeats every
                // five plates: -18, 0, 18, -9, 9. It is fixed, so the tower looks the same each
                // time.
                var (x, y) = (256 + (i * 37 % 5 - 2) * 9, 470 - i * 40);
                Drawn.Fill(canvas, Inv($"M {x - 150} {y - 14} Q {x - 90} {y + 34} {x} {y + 34} Q {x + 90} {y + 34} {x + 150} {y - 14} Z"), "#F4F8FF", "#B9CCE8");
                Drawn.Fill(canvas, Inv($"M {x - 150} {y - 14} A 150 26 0 0 1 {x + 150} {y - 14} A 150 26 0 0 1 {x - 150} {y - 14} Z"), "#FFFFFF", i % 2 == 0 ? "#BFE0FF" : "#FFD0DC");
            }
            ((Sprite)"🥄").Paint(canvas, SKRect.Create(210, -8, 110, 110));
        });
        Sprite.Paint("open basket", 512, canvas => Basket(canvas, 256, 226, 420));
    }

    // So wide is its opening, which lies there.
    static void Basket(SKCanvas canvas, float x, float y, float width)
    {
        // All measures hang on the width, so a basket keeps its shape at any size: 400 wide, it is
        // 248 high, and its floor is .84 as wide as its opening.
        var (half, high) = (width / 2, width * .62f);
        Drawn.Fill(canvas, Inv($"M {x - half} {y} L {x - half * .84f} {y + high * .88f} Q {x} {y + high * 1.1f} {x + half * .84f} {y + high * .88f} L {x + half} {y} Z"), "#E8AE6C", "#B27338");
        // Four bands, each a little narrower than the one above, from .94 to .85 of the half
        // width, so that they stay inside the slanting sides.
        for (var row = 1; row < 5; row++)
        {
            var (at, side) = (y + row * high * .19f, half * (.97f - row * .03f));
            Drawn.Line(canvas, Inv($"M {x - side} {at} Q {x} {at + high * .1f} {x + side} {at}"), "#A5672F", width * .014f);
        }
        // Seven posts draw together towards the floor, as the sides do.
        for (var post = -3; post <= 3; post++) Drawn.Line(canvas, Inv($"M {x + post * half * .27f} {y + high * .05f} L {x + post * half * .235f} {y + high * .94f}"), "#C98945", width * .016f);
        // The rim comes last, over the upper ends of the sides.
        Drawn.Line(canvas, Inv($"M {x - half} {y} Q {x} {y + high * .1f} {x + half} {y}"), "#F5C68A", width * .06f);
    }

    static void Lid(SKCanvas canvas, float x, float y, float width)
    {
        // Here y is the height of the lid's rim, and the dome rises .17 of the width above it. For
        // a closed basket, callers make the lid 10 wider than the opening, so it stands out by 5
        // on each side.
        var half = width / 2;
        Drawn.Fill(canvas, Inv($"M {x - half} {y} Q {x - half * .8f} {y - width * .16f} {x} {y - width * .17f} Q {x + half * .8f} {y - width * .16f} {x + half} {y} Q {x} {y + width * .1f} {x - half} {y} Z"), "#F2BC7C", "#C98945");
        Drawn.Line(canvas, Inv($"M {x - half * .7f} {y - width * .06f} Q {x} {y} {x + half * .7f} {y - width * .06f}"), "#A5672F", width * .014f);
    }

    /// <summary>
    /// In a culture with a decimal comma, 12.5 would become "12,5", which a path reads as two
    /// numbers. Taking a FormattableString puts off the formatting until the culture is chosen
    /// here.
    /// </summary>
    static string Inv(FormattableString text) => FormattableString.Invariant(text);

    // Behind the fold one corner is turned over; both are counted from the middle.
    static (string Star, string Flap) Star(float outer, float inner, float fold)
    {
        // Corner 0 points straight up, and each further one is 36 degrees on, clockwise, as y
        // grows downwards. Even corners are tips, odd ones lie between them; corner 4 is the tip
        // at the lower right.
        static Vector2 At(int corner, float far) => new(256 + far * MathF.Cos((corner * 36 - 90) * MathF.PI / 180), 264 + far * MathF.Sin((corner * 36 - 90) * MathF.PI / 180));
        // How far the two corners beside the tip reach along its direction. The fold must lie
        // between this and outer, or share leaves the range from 0 to 1.
        var near = inner * MathF.Cos(MathF.PI / 5);
        // For the white star near is about 112, so share is (176 - 112) / (250 - 112), about .46:
        // the fold crosses both edges a little before their middle.
        var share = (fold - near) / (outer - near);
        // The tip is mirrored at the fold: from 250 it comes to 2 * 176 - 250 = 102 from the
        // middle.
        Vector2 tip = At(4, outer), one = Vector2.Lerp(At(3, inner), tip, share), other = Vector2.Lerp(At(5, inner), tip, share), turned = At(4, 2 * fold - outer);
        static string Path(IEnumerable<Vector2> points) => $"M {string.Join(" L ", points.Select(p => Inv($"{p.X} {p.Y}")))} Z";
        // In the star the two ends of the fold replace the tip, which makes eleven points; the
        // flap is the triangle between them and the turned tip.
        return (Path(Enumerable.Range(0, 10).SelectMany(i => i == 4 ? new[] { one, other } : [At(i, i % 2 == 0 ? outer : inner)])), Path([one, turned, other]));
    }
}
