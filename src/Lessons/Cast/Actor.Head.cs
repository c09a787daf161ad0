using SkiaSharp;

namespace Kestova.Lessons;

// A head: its picture, and over it what it feels, says and looks at.
public sealed partial class Actor
{
    // A whisper doesn't part the lips.
    const float Audible = .12f;

    static readonly SKRect aroundHead = new(-215, -345, 215, 140), aroundHat = new(-320, -620, 320, 140);

    Feeling felt;

    // A line may have a feeling of its own.
    Feeling Feels => speech is { Feels: not Feeling.None and var told } ? told : Feeling;

    /// <summary>How far aside the middle of its face is, and at what height: both are shares of the whole figure.</summary>
    internal float Aside(float height)
    {
        if (Face is not { Turn: > 0 } face) return 0;
        var y = Chin - height * Tall;
        // Noses and mouths stick out.
        var x = y is > -97 and < 0 ? face.SeenMouth.X : face.Seen(0, y).X;
        return (FacesRight ? -x : x) / Tall;
    }

    /// <summary>Where its chin is now, from the middle of its node, and how far its head is turned over.</summary>
    internal (Vector2 Chin, float Angle) HeadNow => HeadOn(Moving);

    /// <summary>The same for the moment when it has taken its pose.</summary>
    internal (Vector2 Chin, float Angle) HeadSoon => HeadOn(HasFullHands ? now : Goal);

    // Only its arms depend on what it holds before its chest, and to look at that may take long.
    bool HasFullHands => now.Chest is [{ Kind: "held" } thing] && (Holds ?? thing.Picture) is not null;

    (Vector2 Chin, float Angle) HeadOn(Bones b)
    {
        using var canvas = new SKNoDrawCanvas(1, 1);
        LeanOver(canvas, b);
        PlaceHead(canvas, b);
        Tilt(canvas);
        var (at, side) = (canvas.TotalMatrix, FacesRight ? -1 : 1);
        return (new Vector2(side * at.TransX, -at.TransY - Tall / 2) * Node.Height / Tall, -side * MathF.Atan2(at.SkewY, at.ScaleX) * 180 / MathF.PI);
    }

    /// <summary>Is its head above its feet?</summary>
    internal bool IsUpright => Deed is { Turn: 0, Lean: > -15 and < 15 };

    Moment Deed => Deeds.Of(Pose, Holds is not null);

    void Tilt(SKCanvas canvas) => canvas.RotateDegrees(Expression.Of(Mien).Tilt, 0, -18);

    // Faces change behind a blink.
    void BlinkAtChanges()
    {
        if (felt == Feels) return;
        (felt, blinks, isBlinking) = (Feels, World.Time - World.Tick, true);
        World.Touch();
    }

    // Nobody sleeps through a fright.
    bool ClosesEyes => IsAsleep || Pose == Pose.Sleep && Feels is not (Feeling.Surprised or Feeling.Scared) || isBlinking;

    // Who only breathes or walks moves a picture of its head; that costs a fifth.
    void DrawStillHead(SKCanvas canvas, Face face)
    {
        if (isBlinking || IsSpeaking || mouth > 0 || shake > 0) DrawHead(canvas, face);
        else stillHead.Draw(canvas, (Who, Mien, Gaze, Hat, ClosesEyes, Stain), Hat is null ? aroundHead : aroundHat, c => DrawHead(c, face));
    }

    void DrawHead(SKCanvas canvas, Face face)
    {
        var shows = Expression.Of(Mien);
        canvas.Save();
        // Emoji look straight ahead; turned over, a pigtail or a spoon would change its side with every step.
        if (FacesRight && face.Turn == 0) canvas.Scale(-1, 1);
        Tilt(canvas);
        if (shows.Tint is not null) canvas.SaveLayer(aroundHead, null);
        using (new SKAutoCanvasRestore(canvas))
        {
            if (face.Hats > 1 && Hat is { Name: not "robber's mask" } cap && Uniform.IsHat(cap)) TuckHairIn(canvas, cap);
            DrawPicture(canvas, face);
        }
        DrawFeatures(canvas, face, shows);
        if (face.Over is { } things) Put(canvas, things, 0, face.Y(.5f), face.Size);
        DrawTaste(canvas, face);
        DrawMoustache(canvas, face);
        shows.Besides?.Invoke(canvas, face);
        if (Hat is { } hat) DrawHat(canvas, face, hat);
        canvas.Restore();
    }

    // Tufts and buns are under a hat, and long hair is in a helmet.
    static void TuckHairIn(SKCanvas canvas, Sprite hat)
    {
        if (hat.Name != "space suit's helmet")
        {
            canvas.ClipRect(aroundHead with { Top = -212 });
            return;
        }
        const float y = -134, wide = 138;
        canvas.ClipRoundRect(new(SKRect.Create(-wide, y - wide, 2 * wide, 2 * wide), wide), antialias: true);
        Ink.Oval(canvas, 0, y, wide, wide, "#8FA3DB", "#5E6FB0");
    }

    // Hats sit on the head, and goggles on the eyes.
    static void DrawHat(SKCanvas canvas, Face face, Sprite hat)
    {
        if (Uniform.IsHat(hat))
        {
            Put(canvas, face.Turn > 0 ? hat.Name + " aside" : hat, 0, face.Lower - 158 * face.Hats, 497 * face.Hats);
            return;
        }
        var (y, size) = hat.Name switch { "🥽" => (face.Y(face.Eyes) - 36, 205), "🧢" => (face.Lower - 218, 176 * face.Hats), _ => (face.Lower - 230, 205 * face.Hats) };
        using var front = face.On(canvas, 0, y);
        Put(canvas, hat, 0, y, size);
    }

    void DrawFeatures(SKCanvas canvas, Face face, Expression shows)
    {
        // Who is told where to look doesn't look aside.
        var aside = FacesRight && face.Turn > 0 ? -Gaze.X : Gaze.X;
        var gaze = new Vector2(aside != 0 ? aside : shows.Gaze.X, Gaze.Y + shows.Gaze.Y);
        var hasEyes = ClosesEyes || shows.Eyes != EyeLook.Own || gaze != default || shows.Lids != default || shows.Brows is not null && face.Brow > 0;
        var speaks = mouth > Audible || IsSpeaking && shows.Gapes > 0;
        var hasMouth = speaks || shows.Gapes > 0 || !face.KeepsMouth && !face.HasJaws && shows.Mouth is not null;
        if (hasEyes) Clean(canvas, face, h => h.Eyes);
        if (hasMouth && !face.KeepsMouth && !face.HasBeak) Clean(canvas, face, h => [h.Mouth]);
        // People's brows are so near to their eyes that they are drawn together.
        var hasBrows = shows.Brows is not null || hasEyes && face.Brow > 0;
        if (hasBrows) Clean(canvas, face, h => h.Brows);
        if (shows.Tint is { } tint)
        {
            tint(canvas, face);
            canvas.Restore();
        }
        if (shows.Blush > 0) Tears.Blush(canvas, face, shows.Blush);
        if (shows.HasFullCheeks) DrawFullCheeks(canvas, face);
        foreach (var side in new[] { -1, 1 })
        {
            var eye = face.OnEye(canvas, side);
            canvas.Translate(side * face.Eye, face.Y(face.Eyes));
            if (shows.HasRings) Pupils.Ring(canvas, face);
            if (hasEyes) Pupils.Draw(canvas, face, side, ClosesEyes ? EyeLook.Closed : shows.Eyes, shows.Lids, gaze);
            eye.Dispose();
            if (hasBrows) DrawBrow(canvas, face, side, shows.Brows ?? default);
        }
        using var mouthPlace = face.OnMouth(canvas);
        canvas.Translate(0, face.Y(face.Mouth));
        if (face.HasBeak)
        {
            // Its tip is farther before the face, and so farther aside.
            canvas.Skew(-.9f * MathF.Sin(face.Turn), 0);
            canvas.Scale(face.Bill.X, face.Bill.Y);
            Mouths.Beak(canvas, speaks ? mouth : shows.Gapes, shows.Mood);
        }
        else if (hasMouth && !face.HasJaws)
        {
            canvas.Scale(face.Gape);
            if (speaks) Speak(canvas, shows);
            else shows.Mouth!(canvas);
        }
    }

    // They grow out of the face, in the colour of the fur there, and hang like little bags.
    void DrawFullCheeks(SKCanvas canvas, Face face)
    {
        var (far, y) = (face.Eye + 24, Math.Min(face.Y(face.Mouth) - 3, -34));
        var fur = face.Cheek ?? Role.Skin;
        SKColor Lit(float down) => Light.On(fur, new(0, down, MathF.Sqrt(1 - down * down)));
        foreach (var side in new[] { -1, 1 })
        {
            using var cheek = face.On(canvas, side * far, y);
            using var ball = new SKPaint { IsAntialias = true };
            ball.Shader = SKShader.CreateLinearGradient(new(0, y - 38), new(0, y + 38), [fur.Fade(0), Lit(-.3f), Lit(.2f), Lit(.8f)], [.05f, .45f, .7f, 1], SKShaderTileMode.Clamp);
            canvas.DrawOval(side * far, y, 43, 38, ball);
            Tears.Soft(canvas, side * far, y - 4, 30, 22, ((Color)"#FF4D6D").Fade(.5f));
        }
    }

    void Speak(SKCanvas canvas, Expression shows)
    {
        var (wide, high) = (.8f + .2f * mouth, Math.Min(1, .25f + mouth));
        if (shows is { Gapes: > 0, Mouth: { } own })
        {
            // Who laughs or is surprised goes on with that mouth. The upper lip stays where it is, and so does a tongue that hangs out.
            const float lip = -10;
            canvas.Scale(1, Mien is >= Feeling.Yummy and <= Feeling.Yucky ? Math.Max(high, .9f) : high, 0, lip);
            own(canvas);
        }
        else if (shows.Mood > 0) Mouths.Smile(canvas, 22 * wide, -8, 28 * high, hasTeeth: false);
        else Mouths.Round(canvas, 0, 17 * wide, 19 * high);
    }

    void DrawBrow(SKCanvas canvas, Face face, int side, (float Higher, float Inner) shown)
    {
        var (x, y) = (side * (face.Eye + (face.Globe > 0 ? -5.6f : 2)), (face.Brow > 0 ? face.Y(face.Brow) : face.Y(face.Eyes) - face.Above) - shown.Higher);
        using var place = face.On(canvas, x, y);
        canvas.Translate(x, y);
        var bend = Mien switch { Feeling.Surprised => 12, Feeling.Angry => 2, _ => 7 };
        Pupils.Brow(canvas, face, side, shown.Inner, bend, Person.Of(Role.Head.Name)?.Hair ?? Ink.Dark);
    }

    // Shows the fur or skin below what is drawn anew.
    void Clean(SKCanvas canvas, Face face, Func<CleanHead, CleanHead.Patch[]> what)
    {
        foreach (var (image, place) in what(CleanHead.Of(Role.Head, face)))
            canvas.DrawImage(image, new SKRect((place.Left - face.Middle) * face.Size, face.Y(place.Top), (place.Right - face.Middle) * face.Size, face.Y(place.Bottom)), StillPicture.Smooth);
    }
}
