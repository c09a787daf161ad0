/*
 * Paints pictures of the dragon holding, biting or wearing things, plus one of a pawn in a
 * swimming ring, each under a text name given to Sprite.Paint. PaintDragon runs as a module
 * initializer and passes a drawing callback per name. Most go through Has, which layers a
 * ready-made dragon, then the thing, then the dragon's claws again, so the thing seems gripped.
 * The two ring pictures and the sad one set up their own layers. Draco places such a picture by
 * the point where the feet stand.
 */
namespace Kestova.Camps;

// What the dragon has in its claws, in its mouth or on.
public sealed partial class C7_L25
{
    /// <summary>
    /// These texts are the keys the pictures are painted under, so two equal ones would make two
    /// pictures claim the same name.
    /// </summary>
    const string
        HoldsBall = "dragon holds a ball",
        HoldsPawn = "dragon holds a pawn",
        HoldsPopcorn = "dragon holds popcorn",
        HoldsEnvelope = "dragon holds a red envelope",
        EatsSausage = "dragon bites a sausage",
        EatsSoap = "dragon bites soap",
        EatsMooncake = "dragon bites half a mooncake",
        EatsPopcorn = "dragon with an empty box",
        BrushesTeeth = "dragon brushes its teeth",
        HasSpoon = "dragon with a spoon",
        HasSoap = "dragon with bitten soap",
        InShirt = "dragon in a shirt",
        InRing = "dragon in a ring",
        InRope = "dragon in a rope",
        PawnInRing = "pawn in a ring",
        WithSchoolbag = "dragon flies with a schoolbag",
        Sad = "dragon is sad";

    /// <summary>As large as a friend of that size, with its feet there.</summary>
    static Node Draco(string does, float x, float size, float y = Feet) => Pic(does, x, y + size * 324, size * 725);

    /// <summary>
    /// The runtime calls this by itself when the module is initialised, which requires it to stay
    /// static, void, without parameters and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintDragon()
    {
        // Its claws in these pictures, which close over what they hold.
        const string
            both = "M 183 360 Q 197 356 203 372 Q 208 392 196 396 Q 186 398 183 392 Q 173 396 171 388 Q 176 374 183 360 Z M 276 370 Q 286 359 302 362 Q 302 380 296 394 Q 288 400 282 392 Q 272 400 269 390 Q 270 378 276 370 Z",
            raised = "M 138 322 Q 140 314 151 318 Q 160 312 166 320 Q 178 330 183 346 Q 180 362 167 353 L 152 338 Q 146 326 138 322 Z",
            worried = "M 204 364 Q 206 350 220 349 Q 236 350 236 368 Q 234 384 222 384 Q 206 380 204 364 Z",
            flying = "M 141 308 Q 142 302 150 302 Q 154 292 166 294 Q 174 302 172 316 Q 164 324 154 318 Q 144 314 141 308 Z M 223 328 Q 226 320 232 322 Q 240 306 262 308 Q 270 320 258 332 Q 244 340 232 334 Q 224 334 223 328 Z";

        // Positions are in a 512-unit square, although the picture is 1024 wide, because Has
        // doubles the scale first. The claw outline has to fit the pose named beside it: both goes
        // with holds, raised with waves, worried with gasps and flying with flies.
        Has(HoldsBall, "holds", both, canvas => Drawn.PutAround(canvas, "⚽", 236, 396, 122));
        Has(HoldsPawn, "holds", both, canvas => Drawn.PutAround(canvas, "♟️", 236, 400, 140));
        Has(HoldsPopcorn, "holds", both, canvas => Drawn.PutAround(canvas, "🍿", 236, 412, 140));
        Has(HoldsEnvelope, "holds", both, canvas => Drawn.PutAround(canvas, "🧧", 236, 406, 124));
        Has(EatsSausage, "waves", raised, canvas =>
        {
            Drawn.Tube(canvas, "M 112 318 Q 160 348 212 328", "#B5562E", 30);
            foreach (var x in new[] { 126, 186, 204 }) Drawn.Line(canvas, $"M {x} 318 l -8 22", "#7A3418", 5);
        });
        Has(EatsSoap, "waves", raised, canvas => Soap(canvas, 162, 322, 112));
        Has(EatsMooncake, "waves", raised, canvas => Drawn.PutAround(canvas, LowerHalf, 160, 296, 124));
        Has(EatsPopcorn, "waves", raised, canvas =>
        {
            foreach (var (x, y) in new[] { (209, 322), (222, 318), (234, 323), (221, 332), (246, 352), (222, 372), (252, 392), (236, 424), (150, 482), (228, 488), (316, 486), (352, 480) }) Corn(canvas, x, y);
            // Without the matching Restore, the shift and tilt of the box would also move the
            // claws that Has draws afterwards.
            canvas.Save();
            canvas.Translate(140, 314);
            canvas.RotateDegrees(12);
            Drawn.Fill(canvas, "M -46 -26 L 40 -40 L 40 40 L -46 26 Z", "#FFFFFF", "#E3E8F0");
            // The sign mirrors one stripe across the middle of the box: at its left edge the
            // stripes cover 8 to 18 and -8 to -18. They widen to the right as the box itself does,
            // from 26 to 40 either side.
            foreach (var side in new[] { -1, 1 }) Drawn.Fill(canvas, $"M -46 {side * 8} L 40 {side * 12} L 40 {side * 28} L -46 {side * 18} Z", "#F0405C", "#C92F49");
            Drawn.Fill(canvas, "M 40 -40 Q 54 0 40 40 Q 26 0 40 -40 Z", "#8A2236", "#6B1728");
            canvas.Restore();
        });
        Has(BrushesTeeth, "waves", raised, canvas =>
        {
            Drawn.Fill(canvas, "M 200 308 H 234 V 321 L 200 325 Z", "#FFFFFF", "#CFE6FF");
            Drawn.Tube(canvas, "M 96 344 L 232 325", "#3D9BFF", 12);
            foreach (var (x, y, size) in new[] { (204, 342, 10), (220, 347, 13), (238, 342, 10), (246, 328, 7) }) Drawn.Fill(canvas, Drawn.Circle(x, y, size), "#FFFFFF", "#DCEBFF");
        });
        Has(HasSpoon, "waves", raised, canvas =>
        {
            Drawn.Tube(canvas, "M 160 352 L 122 268", "#9AA8BD", 11);
            Drawn.Fill(canvas, "M 122 274 Q 84 246 92 210 Q 118 190 136 220 Q 146 250 122 274 Z", "#DDE5F0", "#97A5BA");
        });
        Has(HasSoap, "gasps", worried, canvas => Soap(canvas, 208, 394, 116));
        Has(InShirt, "holds", both, canvas =>
        {
            // As far as it reaches, over a belly that is too big for it.
            Drawn.Within(canvas, "M 196 334 H 322 Q 342 392 338 424 Q 262 446 182 424 Q 184 402 190 386 Q 172 380 174 364 Q 180 348 196 334 Z", () =>
            {
                // SrcATop colours only what is already painted, so the cloth stops at the dragon's
                // outline and the dragon has to be drawn before it.
                using var cloth = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.SrcATop, Shader = SKShader.CreateLinearGradient(new(180, 340), new(340, 430), [SKColor.Parse("#FFE650"), SKColor.Parse("#F5B52E")], SKShaderTileMode.Clamp) };
                canvas.DrawPaint(cloth);
            });
            Drawn.Line(canvas, "M 184 420 Q 262 442 337 420", "#D98B25", 8);
            Drawn.Line(canvas, "M 206 350 Q 214 370 206 386 M 302 346 Q 274 350 266 374", "#D98B25", 5);
            foreach (var gap in new[] { "M 240 350 Q 258 370 240 390 Q 222 370 240 350 Z", "M 240 402 Q 256 418 252 432 H 228 Q 224 418 240 402 Z" })
            {
                // The outline goes first: the fill then covers its inner half, leaving about 3 of
                // the 6 units visible around the gap.
                Drawn.Line(canvas, gap, "#D98B25", 6);
                Drawn.Fill(canvas, gap, "#FFF6D8", "#F3DFA8");
            }
            Drawn.Fill(canvas, Drawn.Circle(240, 397, 17), "#3D9BFF", "#2A74C9");
            Drawn.Line(canvas, "M 234 391 L 246 403 M 246 391 L 234 403", Color.White, 4);
            // Puts an oval of the bare dragon back over the collar: it reaches down to y 347,
            // while the shirt starts at 334. The name repeats the pose given to Has above, so the
            // two must change together.
            Drawn.Part(canvas, "dragon holds", "M 164 268 A 86 79 0 0 1 336 268 A 86 79 0 0 1 164 268 Z");
        });
        Has(InRope, "gasps", worried, canvas =>
        {
            foreach (var y in new[] { 388, 412 })
            {
                Drawn.Tube(canvas, $"M 178 {y} Q 250 {y + 30} 322 {y}", "#1D57C4", 19);
                // Strands follow the sag of the tube, whose curve is 15 lower in the middle and
                // level at its ends, 72 units away; 5184 is 72 squared. At x 184 the sag is 15 *
                // (1 - 4356 / 5184), about 2.4. The f suffix prevents integer division, and
                // Invariant keeps a decimal comma out of the path data.
                for (var x = 184; x < 322; x += 11) Drawn.Line(canvas, FormattableString.Invariant($"M {x - 3} {y + 5 + 15 * (1 - (x - 250) * (x - 250) / 5184f)} l 6 -10"), "#5FA0FF", 5);
            }
        });
        Sprite.Paint(InRing, 1024, canvas =>
        {
            canvas.Scale(2);
            Ring(canvas, 262, 408, 1, () => Drawn.Put(canvas, "dragon waves", 0, 0, 512));
        });
        Has(WithSchoolbag, "flies", flying, canvas => Drawn.PutAround(canvas, "🎒", 204, 372, 140));
        // Painted at 512, so unlike the others it needs no doubling.
        Sprite.Paint(PawnInRing, 512, canvas => Ring(canvas, 256, 290, 1.5f, () => Drawn.Put(canvas, "♟️", 0, 0, 512)));

        Sprite.Paint(Sad, 1024, canvas =>
        {
            canvas.Scale(2);
            Drawn.Put(canvas, "dragon lies", 0, 0, 512);
            // Traces the smile of the lying dragon so that a blurred, skin-coloured stroke can
            // hide it; the new mouth must therefore come after.
            using var smile = SKPath.ParseSvgPathData("M 128 423 Q 138 440 156 440 T 183 427");
            using var skin = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 13,
                StrokeCap = SKStrokeCap.Round,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f),
                BlendMode = SKBlendMode.SrcATop,
                Shader = SKShader.CreateLinearGradient(new(150, 420), new(156, 448), [SKColor.Parse("#44C48C"), SKColor.Parse("#3E7680")], SKShaderTileMode.Clamp),
            };
            canvas.DrawPath(smile, skin);
            // The first stroke arches upward in the middle, which turns the mouth down; the other
            // two are higher at their inner ends, which makes the look sad.
            foreach (var line in new[] { "M 138 439 Q 154 421 174 437", "M 114 347 Q 124 337 136 336", "M 184 342 Q 200 342 212 352" }) Drawn.Line(canvas, line, "#33202F", 5.5f);
            Drawn.Fill(canvas, "M 210 388 Q 226 410 218 420 Q 208 426 202 416 Q 200 406 210 388 Z", "#BFE8FF", "#4FA8F0");
        });

        // x and y are the middle of the soap. Size 112 gives a scale of 112 / 512, so the bites
        // are written in 512 units and shrink along with it.
        static void Soap(SKCanvas canvas, float x, float y, float size)
        {
            canvas.Save();
            canvas.Translate(x - size / 2, y - size / 2);
            canvas.Scale(size / 512);
            Drawn.Bitten(canvas, "🧼", (452, 190, 74), (470, 290, 70), (400, 110, 50));
            canvas.Restore();
        }

        static void Corn(SKCanvas canvas, float x, float y)
        {
            foreach (var (aside, up) in new[] { (-5, 2), (5, 3), (0, -5) }) Drawn.Fill(canvas, Drawn.Circle(x + aside, y + up, 7), "#FFFBEA", "#F2D98C");
        }

        // Around whoever wears it.
        static void Ring(SKCanvas canvas, float x, float y, float size, Action who)
        {
            // The far half goes behind the wearer and the near half in front, which is why who
            // runs between them. Both halves end at -100 and 100, so they join at the sides.
            Half("M -100 0 Q -92 -38 0 -40 Q 92 -38 100 0", "M -24 -40 Q 0 -41 24 -40");
            who();
            Half("M -100 0 Q -92 42 0 44 Q 92 42 100 0", "M -99 8 Q -92 24 -76 32", "M -24 43 Q 0 45 24 43", "M 99 8 Q 92 24 76 32");

            // Restores the canvas before returning, so the wearer is drawn without the ring's
            // shift and scale. Scaling affects thickness too: at 1.5 the 42-wide tube becomes 63.
            // Red bands are 44 wide to cover the white edges.
            void Half(string whole, params string[] red)
            {
                canvas.Save();
                canvas.Translate(x, y);
                canvas.Scale(size);
                Drawn.Tube(canvas, whole, "#FFFFFF", 42, .16f);
                foreach (var way in red) Drawn.Tube(canvas, way, "#F0405C", 44);
                canvas.Restore();
            }
        }

        // The order matters: claws drawn before the thing would vanish beneath it. The thing must
        // leave the canvas transform as it found it, or the claws land beside the dragon's own.
        static void Has(string name, string deed, string claws, Action<SKCanvas> thing) => Sprite.Paint(name, 1024, canvas =>
        {
            canvas.Scale(2);
            Sprite dragon = $"dragon {deed}";
            Drawn.Put(canvas, dragon, 0, 0, 512);
            thing(canvas);
            Drawn.Part(canvas, dragon, claws);
        });
    }
}
