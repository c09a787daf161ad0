using SkiaSharp;

namespace Kestova.Lessons;

// How a figure is painted: soft shapes, lit from above, in the measures of Bones.
public sealed partial class Actor
{
    const float Limb = 42, Leg = 54, Chin = 252;

    static readonly Color streak = Color.White.Fade(.26f);

    SKImage? kept;
    (SKMatrix, Pose, Sprite?, Sprite?, Color?, Color?, Color?, Color?, string) keptFor;

    void Forget()
    {
        kept?.Dispose();
        kept = null;
    }

    // A body that stands still is painted once: only heads move while friends listen, blink and breathe.
    void DrawStillBody(SKCanvas canvas, Face face)
    {
        var by = canvas.TotalMatrix;
        var now = (by, Pose, Holds, Front, Shirt, Trousers, Shoes, OtherShoe, Who);
        if (glide < 1 || isWalking || keptFor != now)
        {
            Forget();
            keptFor = now;
            DrawBody(canvas, face);
            return;
        }
        var area = SKRectI.Ceiling(by.MapRect(new(-260, -420, 260, 30)), outwards: true);
        if (kept is null)
        {
            using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height));
            surface.Canvas.Translate(-area.Left, -area.Top);
            surface.Canvas.Concat(by);
            DrawBody(surface.Canvas, face);
            kept = surface.Snapshot();
        }
        canvas.Save();
        canvas.SetMatrix(SKMatrix.CreateTranslation(area.Left, area.Top));
        canvas.DrawImage(kept, 0, 0, SKSamplingOptions.Default);
        canvas.Restore();
    }

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        var depth = canvas.Save();
        // One faded figure, and not many faded shapes over each other.
        if (opacity < 1)
        {
            using var faint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * opacity)) };
            canvas.SaveLayer(faint);
        }
        var scale = box.Height / Tall;
        canvas.Translate(box.MidX, box.Bottom);
        if (Face is not { } face)
        {
            DrawWhole(canvas, scale);
            canvas.RestoreToCount(depth);
            return;
        }
        if (Pose == Pose.Sleep)
        {
            // It lies on its back, the head to the side that it looked at.
            canvas.Translate((FacesRight ? -1 : 1) * Tall * scale * .48f, -110 * scale);
            canvas.RotateDegrees(FacesRight ? 90 : -90);
        }
        canvas.Scale(FacesRight ? -scale : scale, scale);
        if (opacity < 1) DrawBody(canvas, face);
        else DrawStillBody(canvas, face);
        canvas.Save();
        PlaceHead(canvas);
        DrawHead(canvas, face);
        canvas.Restore();
        DrawFront(canvas);
        canvas.RestoreToCount(depth);
    }

    /// <summary>Puts a friend into a picture of one's own, for a card or a poster. It stands on the lower edge of the box, which is as high as the friend, and may wear one colour from neck to toe, such as its fur.</summary>
    public static void Paint(SKCanvas canvas, SKRect box, string who, Pose pose = Pose.Stand, Sprite? holds = null, Feeling feeling = Feeling.None, bool isAsleep = false, Color? clothes = null)
    {
        var actor = new Actor { Who = who, Pose = pose, Holds = holds, Feeling = feeling, IsAsleep = isAsleep, Shirt = clothes, Trousers = clothes, Shoes = clothes };
        (actor.bones, actor.glide) = (actor.Rest, 1);
        actor.Draw(canvas, box, 1);
        actor.Forget();
    }

    // A whole animal or thing hops and squeaks as it is.
    void DrawWhole(SKCanvas canvas, float scale)
    {
        Oval(canvas, 0, 4, 150 * scale, 20 * scale, new(20, 40, 80, 38));
        var size = 460 * scale;
        canvas.Scale(FacesRight ? -1 : 1, 1);
        canvas.RotateDegrees(nod * 3);
        canvas.Scale(1 - mouth * .03f, 1 + mouth * .05f + breath * .015f);
        Put(canvas, Role.Head, 0, -size * .46f, size);
    }

    static void Put(SKCanvas canvas, Sprite? sprite, float x, float y, float size) => sprite?.Paint(canvas, SKRect.Create(x - size / 2, y - size / 2, size, size));

    void DrawBody(SKCanvas canvas, Face face)
    {
        var b = isWalking ? Bones.Walking(bones, Pose is Pose.Stand, phase) : bones;
        var (shirt, trousers, low) = (Shirt ?? Role.Shirt, Trousers ?? Role.Trousers, -b.Low);
        if (Pose != Pose.Sleep) Oval(canvas, 0, 4, 118, 17, new(20, 40, 80, 46));
        // Who lies, lies on it.
        if (Role.Tail.A > 0 && Pose != Pose.Sleep) DrawTail(canvas, low);
        // The far arm stands in the shade.
        if (!HasFullHands && Pose < Pose.Think) Arm(canvas, new(62, 246 - low), b.FarElbow, b.FarHand, shirt.Darker(.14f), Role.Skin.Darker(.06f), low);
        var sits = Pose == Pose.Sit;
        if (!sits) DrawLegs(canvas, b, trousers, low);
        DrawTorso(canvas, face, shirt, low);
        if (sits) DrawLegs(canvas, b, trousers, low);
        if (HasFullHands)
        {
            Arm(canvas, new(66, 240 - low), b.FarElbow, b.FarHand, shirt.Darker(.08f), null, low);
            Arm(canvas, new(-66, 240 - low), b.NearElbow, b.NearHand, shirt.Darker(.05f), null, low);
            canvas.Save();
            // Torches point where their owner looks. Pictures of our own, such as a passport, may bear writing.
            if (FacesRight && Holds?.Name is [>= 'a' and <= 'z', ..]) canvas.Scale(-1, 1);
            Put(canvas, Holds, 0, -190 + low, 150);
            canvas.Restore();
            Hand(canvas, b.FarHand, Role.Skin, low);
            Hand(canvas, b.NearHand, Role.Skin, low);
        }
    }

    // The arms that lie before the head: waving, thinking.
    void DrawFront(SKCanvas canvas)
    {
        if (HasFullHands) return;
        var b = isWalking ? Bones.Walking(bones, Pose is Pose.Stand, phase) : bones;
        var (shirt, low) = (Shirt ?? Role.Shirt, -b.Low);
        if (Holds is not null && Pose == Pose.Think) Put(canvas, Holds, b.FarHand.X, -b.FarHand.Y + low - 10, 130);
        if (Pose >= Pose.Think) Arm(canvas, new(62, 246 - low), b.FarElbow, b.FarHand, shirt.Darker(.08f), Role.Skin, low);
        // A hand at the chin is empty.
        if (Holds is not null && Pose != Pose.Think) Put(canvas, Holds, b.NearHand.X - 10, -b.NearHand.Y + low - 46, 130);
        Arm(canvas, new(-62, 246 - low), b.NearElbow, b.NearHand, shirt.Darker(.05f), Role.Skin, low);
    }

    void DrawLegs(SKCanvas canvas, Bones b, Color color, float low)
    {
        var hip = Pose == Pose.Sit ? 118 : 128;
        foreach (var (x, knee, foot) in new[] { (32f, b.FarKnee, b.FarFoot), (-32f, b.NearKnee, b.NearFoot) })
        {
            Curve(canvas, new(Pose == Pose.Sit ? MathF.Sign(x) * 50 : x, hip - low), knee, new(foot.X, Math.Max(foot.Y, 30)), Leg, color);
            Shoe(canvas, foot, (x > 0 ? OtherShoe : null) ?? Shoes ?? Role.Shoes);
        }
    }

    static void Shoe(SKCanvas canvas, Vector2 foot, Color color) => Oval(canvas, foot.X, -foot.Y, 42, 24, color.Lighter(.5f), color.Darker(.1f));

    void DrawTorso(SKCanvas canvas, Face face, Color color, float low)
    {
        canvas.Save();
        canvas.Translate(0, low);
        using var path = SKPath.ParseSvgPathData(Role.HasSkirt && Pose != Pose.Sit
            ? "M -56 -296 C -92 -270 -99 -230 -100 -190 C -104 -156 -116 -134 -124 -112 Q -134 -88 -110 -84 Q 0 -72 110 -84 Q 134 -88 124 -112 C 116 -134 104 -156 100 -190 C 99 -230 92 -270 56 -296 Z"
            : "M -56 -296 C -90 -272 -99 -226 -99 -178 C -99 -124 -66 -104 0 -104 C 66 -104 99 -124 99 -178 C 99 -226 90 -272 56 -296 Z");
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, -290), new(0, -84), [color.Lighter(.16f), color.Lighter(.1f), color.Darker(.14f)], [0, .5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(path, paint);
        if (face.Cut is not null && Shirt is null)
        {
            // Who has clothes for work wears them, unless told otherwise.
            canvas.Save();
            canvas.ClipPath(path, antialias: true);
            canvas.Translate(0, -Chin);
            DrawPicture(canvas, face);
            canvas.Restore();
        }
        Put(canvas, Front, 0, -195, 240);
        canvas.Restore();
    }

    void DrawTail(SKCanvas canvas, float low)
    {
        Vector2 root = new(70, 122), bend = new(196, 104), tip = new(184, 232);
        var thick = Role.Tip.A > 0 ? 46 : 22;
        Curve(canvas, root, bend, tip, thick, Role.Tail);
        if (Role.Tip.A > 0) Oval(canvas, tip.X, -tip.Y - 6, 28, 30, Role.Tip, Role.Tip.Darker(.06f));
    }

    static void Arm(SKCanvas canvas, Vector2 shoulder, Vector2 elbow, Vector2 hand, Color sleeve, Color? skin, float low)
    {
        Curve(canvas, shoulder, elbow - new Vector2(0, low), hand - new Vector2(0, low), Limb, sleeve, isArm: true);
        if (skin is { } color) Hand(canvas, hand, color, low);
    }

    static void Hand(SKCanvas canvas, Vector2 at, Color color, float low) => Oval(canvas, at.X, -at.Y + low, 25, 25, color.Lighter(.14f), color.Darker(.08f));

    // A bent limb with a light streak along its upper side.
    static void Curve(SKCanvas canvas, Vector2 from, Vector2 by, Vector2 to, float thick, Color color, bool isArm = false)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(from.X, -from.Y);
        builder.QuadTo(by.X, -by.Y, to.X, -to.Y);
        using var path = builder.Detach();
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = thick, StrokeCap = SKStrokeCap.Round };
        var (high, deep) = (-Math.Max(from.Y, to.Y) - thick / 2, -Math.Min(from.Y, to.Y) + thick / 2);
        // An arm grows out of its shoulder, without a seam.
        SKShader Fading(SKShader cloth) => !isArm ? cloth : SKShader.CreateCompose(cloth, SKShader.CreateRadialGradient(new(from.X * .8f, -from.Y), 42, [SKColors.Transparent, SKColors.Transparent, SKColors.White], [0, .3f, 1], SKShaderTileMode.Clamp), SKBlendMode.DstIn);
        paint.Shader = Fading(SKShader.CreateLinearGradient(new(0, high), new(0, deep), [color.Lighter(.12f), color.Darker(.1f)], SKShaderTileMode.Clamp));
        canvas.DrawPath(path, paint);
        paint.Shader = Fading(SKShader.CreateColor(streak));
        paint.StrokeWidth = thick * .24f;
        canvas.Save();
        canvas.Translate(-thick * .14f, -thick * .1f);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }

    static void Oval(SKCanvas canvas, float x, float y, float width, float height, Color top, Color? bottom = null)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = top };
        if (bottom is { } deep) paint.Shader = SKShader.CreateLinearGradient(new(0, y - height), new(0, y + height), [top, deep], SKShaderTileMode.Clamp);
        canvas.DrawOval(x, y, width, height, paint);
    }

    // The head goes with the body, nods, shakes and breathes. Its chin is at 0, 0 then.
    void PlaceHead(SKCanvas canvas)
    {
        canvas.Translate(0, -bones.Low - breath * 3);
        // It turns about the neck.
        canvas.RotateDegrees(nod * 2.2f + MathF.Sin(shake * 12) * shake * 9, 0, -270);
        canvas.Translate(0, -Chin);
    }

    void DrawHead(SKCanvas canvas, Face face)
    {
        canvas.Save();
        // Most heads look straight ahead; turned over, a pigtail or a spoon would change its side with every step.
        if (FacesRight) canvas.Scale(-1, 1);
        if (Flush is not null) canvas.SaveLayer(new SKRect(-300, -500, 300, 200), null);
        canvas.Save();
        if (face.Cut is { } cut)
        {
            using var outline = SKPath.ParseSvgPathData(cut);
            outline.Transform(SKMatrix.CreateScaleTranslation(face.Size, face.Size, 0, face.Y(face.Mouth)));
            canvas.ClipPath(outline, antialias: true);
        }
        DrawPicture(canvas, face);
        canvas.Restore();
        if (ClosesEyes) CloseEyes(canvas, face);
        if (Flush is { } flush)
        {
            canvas.DrawColor(flush, SKBlendMode.SrcATop);
            canvas.Restore();
        }
        if (Mien == Feeling.Cries) Weep(canvas, face);
        var open = Mien is >= Feeling.Laughs and <= Feeling.Yucky ? Math.Max(mouth, .7f) : mouth;
        if (face.Gape == 0) Put(canvas, Face.Beak(open), 0, face.Y(face.Mouth), face.Size * .3f);
        else if (open > .12f) OpenMouth(canvas, face, open, Mien is Feeling.Laughs or Feeling.Yummy ? 1.5f : 1);
        DrawTaste(canvas, face);
        Put(canvas, Wears, 0, -230, 205);
        canvas.Restore();
    }

    void DrawPicture(SKCanvas canvas, Face face) => Put(canvas, Role.Head, (.5f - face.Middle) * face.Size, face.Y(.5f), face.Size);

    static void OpenMouth(SKCanvas canvas, Face face, float open, float size)
    {
        var y = face.Y(face.Mouth);
        var (width, height) = (17 * size * face.Gape * (.8f + .2f * open), 19 * face.Gape * Math.Min(1, .25f + open));
        Oval(canvas, 0, y, width, height, "#6E1730");
        canvas.Save();
        canvas.ClipRect(new(-width, y + height * .1f, width, y + height * .86f));
        Oval(canvas, 0, y + height * .75f, width * .7f, height * .6f, "#FF7D94");
        canvas.Restore();
    }

    // Two streams run down the cheeks.
    static void Weep(SKCanvas canvas, Face face)
    {
        var (top, bottom) = (face.Y(face.Eyes) + 6, Math.Min(10, face.Y(face.Mouth) + 31));
        using var tears = new SKPaint { IsAntialias = true, Color = (Color)"#58BFFF", StrokeWidth = 15, StrokeCap = SKStrokeCap.Round };
        foreach (var x in new[] { -1, 1 }.Select(side => side * (face.Apart * face.Size + 9)))
        {
            canvas.DrawLine(x, top, x, bottom, tears);
            Oval(canvas, x, bottom, 12, 13, "#9BDCFF", "#3F9FE8");
        }
    }

    // Lids in the colour of the cheek below, and a line where they meet: hanging, raised by a laugh, or squeezed.
    void CloseEyes(SKCanvas canvas, Face face)
    {
        var y = face.Y(face.Eyes);
        var (width, height) = face.Cut is not null ? (24f, 18f) : face.Wide ? (21f, 15f) : (9f, 16f);
        if (face.Gape == 0) (width, height) = (15, 22);
        using var line = new SKPaint { IsAntialias = true, Color = (Color)"#4A2C35", Style = SKPaintStyle.Stroke, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round };
        foreach (var side in new[] { -1, 1 })
        {
            var x = side * face.Apart * face.Size;
            Oval(canvas, x, y, width, height, Role.Head.ColorAt(face.Middle + side * face.Apart, face.Eyes + (height + 5) / face.Size));
            if (Mien is Feeling.Sour or Feeling.Spicy)
            {
                canvas.DrawLine(x + side * width, y - height * .7f, x - side * width * .6f, y, line);
                canvas.DrawLine(x + side * width, y + height * .7f, x - side * width * .6f, y, line);
            }
            else canvas.DrawArc(SKRect.Create(x - width * .8f, y - height * .4f, width * 1.6f, height), Mien is Feeling.Laughs or Feeling.Yummy ? 200 : 20, 140, false, line);
        }
    }
}
