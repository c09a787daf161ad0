using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>
/// What belongs to a deed: a picture, or a shape that no picture shows. Places count up from the feet, or from the hand that holds it; only the paths of forms count down.
/// </summary>
/// <param name="Kind">Only things of one kind glide into each other.</param>
sealed record Prop(string Kind, Vector2 A, Vector2 B, Action<SKCanvas, Prop, Role> Draw)
{
    public Sprite? Picture { get; init; }

    /// <summary>Whatever the friend holds takes its place.</summary>
    public bool IsOwn { get; init; }

    /// <summary>So often has its owner bitten into it, or drunk from it.</summary>
    public int Taken { get; init; }

    /// <summary>How much is left of a drink.</summary>
    public float Left { get; init; } = 1;

    /// <summary>Tells on a card what it does. On the stage the place has its own: grass, a sun, a sky full of stars.</summary>
    public bool IsForCards { get; init; }

    /// <summary>Isn't drawn by who is at the stage's own: a door to knock at.</summary>
    public bool MayStandThere { get; init; }

    public Prop Toward(Prop? other, float share) => other?.Kind == Kind ? this with { A = Vector2.Lerp(A, other.A, share), B = Vector2.Lerp(B, other.B, share) } : this;

    public static Prop Pic(Sprite? picture, float x, float y, float size, float turn = 0, bool mirrored = false) => new($"{picture}", new(x, y), new(size, turn), (canvas, prop, _) =>
    {
        canvas.Save();
        canvas.Translate(prop.A.X, -prop.A.Y);
        canvas.RotateDegrees(prop.B.Y);
        // A glass is as full as it still is.
        if (prop.Left < 1 && Glasses.In(prop.Picture) is { } drink)
        {
            canvas.Scale(prop.B.X / 256);
            Glasses.Draw(canvas, drink, prop.Left, prop.B.Y);
            canvas.Restore();
            return;
        }
        if (mirrored) canvas.Scale(-1, 1);
        var half = prop.B.X / 2;
        if (prop.Taken > 0 && prop.Picture is { } food) Bites.Clip(canvas, food, prop.B.X, prop.Taken);
        prop.Picture?.Paint(canvas, new(-half, -half, half, half));
        canvas.Restore();
    }) { Picture = picture };

    /// <summary>What was formed for a deed, around its middle and as large as it was formed.</summary>
    public static Prop Made(string name, float x, float y, float turn = 0, float size = 1) => new(name, new(x, y), new(size, turn), (canvas, prop, _) =>
    {
        if (prop.Picture is not { } picture) return;
        var half = picture.Size * prop.B.X / 2;
        canvas.Save();
        canvas.Translate(prop.A.X, -prop.A.Y);
        canvas.RotateDegrees(prop.B.Y);
        picture.Paint(canvas, new(-half.X, -half.Y, half.X, half.Y));
        canvas.Restore();
    }) { Picture = "scenery/" + name };

    /// <summary>Water before whoever swims, rows or fishes. Its edges run into what is there.</summary>
    /// <param name="x">Of its middle.</param>
    /// <param name="top">So high are its waves.</param>
    public static Prop Water(float x, float top, float width) => new("water", new(x, top), new(width, 0), (canvas, prop, _) =>
    {
        const float crest = 50;
        ((Sprite)"scenery/swell").Paint(canvas, SKRect.Create(prop.A.X - prop.B.X / 2, -prop.A.Y - crest, prop.B.X, 150));
    });

    /// <summary>The thing that it is about. Friends may hold another one.</summary>
    public static Prop Own(Sprite? picture, float x, float y, float size, float turn = 0, bool mirrored = false) => Pic(picture, x, y, size, turn, mirrored) with { IsOwn = true };

    /// <summary>What both hands hold before the chest, or one beside it: they go where the thing needs them.</summary>
    /// <param name="height">How high up on it both hands are, as a share.</param>
    public static Prop Held(Sprite? picture, float size, float height) => new("held", default, new(size, height), (canvas, prop, role) =>
    {
        if (prop.Grip is { } grip) Paint(canvas, prop, role, grip);
    }) { Picture = picture, IsOwn = true };

    public Grip? Grip => Kind == "held" && Picture is not null ? Lessons.Grip.Before(Picture, B.X, B.Y) : null;

    /// <summary>What is in a hand that does something else.</summary>
    public static Prop InHand(float size) => new("in hand", default, new(size, 0), (canvas, prop, role) =>
    {
        if (prop.Picture is { } picture) Paint(canvas, prop, role, Lessons.Grip.In(picture, prop.B.X));
    }) { IsOwn = true };

    static void Paint(SKCanvas canvas, Prop prop, Role role, Grip grip)
    {
        var thing = Pic(prop.Picture, 0, 0, grip.Size) with { Taken = prop.Taken, Left = prop.Left };
        canvas.Save();
        canvas.Translate(grip.Middle.X, -grip.Middle.Y);
        canvas.Scale(grip.Flip.X, grip.Flip.Y);
        thing.Draw(canvas, thing, role);
        canvas.Restore();
    }

    /// <summary>What it drinks. What has a straw isn't tipped.</summary>
    public static Prop Drink(Sprite picture, float x, float y, float size, float turn = 0) => new("drink", new(x, y), new(size, turn), (canvas, prop, _) =>
    {
        var drink = Glasses.In(prop.Picture);
        canvas.Save();
        canvas.Translate(prop.A.X, -prop.A.Y);
        canvas.Scale(prop.B.X / 256);
        if (drink is not null) Glasses.Draw(canvas, drink, prop.Left, prop.B.Y);
        else
        {
            if (prop.Picture?.Name is not ("🥤" or "🧋" or "🧃" or "lemonade")) canvas.RotateDegrees(prop.B.Y);
            prop.Picture?.Paint(canvas, new(-128, -128, 128, 128));
        }
        canvas.Restore();
    }) { Picture = picture, IsOwn = true };

    /// <summary>They fall from whatever it eats.</summary>
    public static Prop Crumbs(Sprite picture, float x, float y) => new("crumbs", new(x, y), default, (canvas, prop, _) =>
    {
        if (prop.Picture?.ColorAt(.5f, .56f) is not { A: > 0 } colour) return;
        foreach (var (i, size) in new[] { 8f, 6, 9, 6, 7 }.Index())
            Ink.Oval(canvas, prop.A.X + i * 19 - 38, -prop.A.Y + i * 17 % 30 - 15, size, size * .85f, colour.Lighter(.15f), colour.Darker(.1f));
    }) { Picture = picture, IsOwn = true };

    public static Prop Line(float x, float y, float toX, float toY, float thick, Color color) => new("line", new(x, y), new(toX, toY), (canvas, prop, _) =>
    {
        using var paint = Ink.Pen(color, thick);
        canvas.DrawLine(prop.A.X, -prop.A.Y, prop.B.X, -prop.B.Y, paint);
    });

    /// <summary>A round one, with light on it.</summary>
    public static Prop Rod(float x, float y, float toX, float toY, float thick, Color color) => new("rod", new(x, y), new(toX, toY), (canvas, prop, _) =>
        Roll.Draw(canvas, prop.A, (prop.A + prop.B) / 2, prop.B, _ => (thick, color), pieces: 1));

    public static Prop Oval(float x, float y, float width, float height, Color top, Color? bottom = null) => new("oval", new(x, y), new(width, height), (canvas, prop, _) =>
        Ink.Oval(canvas, prop.A.X, -prop.A.Y, prop.B.X, prop.B.Y, top, bottom));

    /// <summary>Filled, unless a pen is given.</summary>
    public static Prop Form(Color color, string path, float thick = 0) => new(path, default, default, (canvas, _, _) =>
    {
        using var paint = thick > 0 ? Ink.Pen(color, thick) : Ink.Fill(color);
        canvas.DrawPath(Ink.Shape(path), paint);
    });

    /// <summary>Several that are moved and turned as one. They count from its place.</summary>
    public static Prop Together(string kind, float x, float y, float turn, params Prop[] parts) => new(kind, new(x, y), new(turn, 0), (canvas, prop, role) =>
    {
        canvas.Save();
        canvas.Translate(prop.A.X, -prop.A.Y);
        canvas.RotateDegrees(prop.B.X);
        foreach (var part in parts) part.Draw(canvas, part, role);
        canvas.Restore();
    });
}
