using SkiaSharp;

namespace Kestova.Engine;

public enum Place { Meadow, Hills, Sea, Night, Snow, Room, Party, Paper }

/// <summary>A whole landscape or room behind everything else on its node.</summary>
public class Backdrop : Visual
{
    const int MostKept = 3;

    static readonly Dictionary<(Place, SKSizeI), SKImage> kept = [];

    SKSizeI last;

    public Backdrop() => Touchable = false;

    public Backdrop(Place place) : this() => Place = place;

    public Place Place { get; set => Look(ref field, value); }

    internal override bool IsSolid => true;

    // Painting it takes longer than all that moves before it. So while it stands still, a copy in the screen's own pixels is shown.
    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        var here = canvas.TotalMatrix;
        var seen = here.MapRect(box);
        seen.Inflate(-.01f, -.01f);
        var area = SKRectI.Ceiling(seen, outwards: true);
        var isStill = opacity >= 1 && here is { ScaleX: > 0, ScaleY: > 0, SkewX: 0, SkewY: 0 } && area.Size == last;
        last = area.Size;
        if (!isStill)
        {
            Paint(canvas, box, opacity);
            return;
        }
        canvas.Save();
        canvas.SetMatrix(SKMatrix.CreateTranslation(area.Left, area.Top));
        lock (kept) canvas.DrawImage(Copy(here, box, area), 0, 0, SKSamplingOptions.Default);
        canvas.Restore();
    }

    SKImage Copy(SKMatrix here, SKRect box, SKRectI area)
    {
        if (kept.TryGetValue((Place, area.Size), out var copy)) return copy;
        if (kept.Count == MostKept)
        {
            foreach (var old in kept.Values) old.Dispose();
            kept.Clear();
        }
        using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height));
        surface.Canvas.Translate(-area.Left, -area.Top);
        surface.Canvas.Concat(here);
        Paint(surface.Canvas, box, 1);
        return kept[(Place, area.Size)] = surface.Snapshot();
    }

    void Paint(SKCanvas canvas, SKRect box, float opacity)
    {
        var stage = new Painter(canvas, box, opacity);
        switch (Place)
        {
            case Place.Meadow:
                stage.Fill(Color.Sky, Color.LightSky);
                stage.Put("☀️", .76f, .13f, .11f);
                stage.Put("☁️", .12f, .2f, .09f);
                stage.Put("☁️", .6f, .1f, .07f);
                stage.Hill(.2f, .62f, 1.1f, Color.LightGrass);
                stage.Hill(.85f, .68f, 1.2f, Color.Grass);
                foreach (var (x, y) in new[] { (.04f, .73f), (.2f, .94f), (.55f, .93f) }) stage.Put("🌼", x, y, .035f);
                foreach (var (x, y) in new[] { (.13f, .68f), (.39f, .95f), (.95f, .71f) }) stage.Put("🌷", x, y, .04f);
                break;
            case Place.Hills:
                stage.Fill("#8FD6FF", "#FFF6DC");
                stage.Put("☁️", .3f, .12f, .08f);
                stage.Put("☁️", .8f, .2f, .1f);
                stage.Hill(.5f, .5f, 1, "#B8E58F");
                stage.Hill(.05f, .6f, 1.2f, Color.LightGrass);
                stage.Hill(.95f, .66f, 1.3f, Color.Grass);
                stage.Put("🌳", .07f, .55f, .13f);
                stage.Put("🌳", .95f, .6f, .1f);
                break;
            case Place.Sea:
                stage.Fill("#9BE1FF", "#FFF3D6");
                stage.Put("☁️", .2f, .14f, .09f);
                stage.Band(.45f, "#4DB6F0", "#2E8FD6");
                stage.Hill(.5f, .86f, 1.6f, "#FFE3B0");
                stage.Hill(.02f, .79f, .4f, "#FFE3B0");
                stage.Put("🌴", .05f, .69f, .15f);
                stage.Put("🐚", .3f, .94f, .04f);
                break;
            case Place.Night:
                stage.Fill("#1F2B5C", "#5B6BB5");
                stage.Put("🌙", .8f, .15f, .09f);
                foreach (var (x, y) in new[] { (.1f, .12f), (.22f, .3f), (.38f, .1f), (.55f, .22f), (.7f, .08f), (.93f, .38f) }) stage.Put("⭐", x, y, .022f);
                stage.Hill(.2f, .66f, 1.1f, "#3B5C6B");
                stage.Hill(.85f, .72f, 1.2f, "#2F4C5C");
                break;
            case Place.Snow:
                stage.Fill("#A9D8F5", "#F4FBFF");
                foreach (var (x, y) in new[] { (.08f, .15f), (.25f, .3f), (.45f, .1f), (.65f, .25f), (.85f, .12f), (.95f, .4f) }) stage.Put("❄️", x, y, .03f);
                stage.Hill(.2f, .62f, 1.1f, "#FFFFFF");
                stage.Hill(.85f, .7f, 1.2f, "#EAF4FB");
                stage.Put("🌲", .06f, .58f, .12f);
                stage.Put("🌲", .94f, .62f, .1f);
                break;
            case Place.Room:
                stage.Fill("#FFE9C9", "#FFDDB3");
                stage.Band(.74f, "#D9A066", "#C98D52");
                stage.Put("🪟", .12f, .25f, .13f);
                stage.Put("🖼️", .88f, .22f, .1f);
                stage.Put("🪴", .05f, .66f, .08f);
                break;
            case Place.Party:
                stage.Fill("#FFD3E6", "#FFF3D6");
                for (var i = 0; i < 9; i++) stage.Flag((i + .5f) / 9, new[] { Color.Red, Color.Yellow, Color.Green, Color.Blue, Color.Orange }[i % 5]);
                break;
            default:
                stage.Fill(Color.Paper, Color.DarkPaper);
                stage.Hill(.5f, .65f, 2, Color.White.Fade(.4f));
                break;
        }
    }

    /// <summary>Paints in fractions of the box, counted from its upper left corner.</summary>
    readonly struct Painter(SKCanvas canvas, SKRect box, float opacity)
    {
        float X(float x) => box.Left + x * box.Width;
        float Y(float y) => box.Top + y * box.Height;

        void Paint(SKRect area, Color top, Color bottom, bool oval = false)
        {
            using var paint = new SKPaint { IsAntialias = true };
            if (top == bottom) paint.Color = top.Fade(opacity);
            else paint.Shader = SKShader.CreateLinearGradient(new(0, area.Top), new(0, area.Bottom), [top.Fade(opacity), bottom.Fade(opacity)], SKShaderTileMode.Clamp);
            if (oval) canvas.DrawOval(area, paint);
            else canvas.DrawRect(area, paint);
        }

        public void Fill(Color top, Color bottom) => Paint(box, top, bottom);

        public void Band(float from, Color top, Color bottom) => Paint(box with { Top = Y(from) }, top, bottom);

        public void Hill(float middle, float top, float width, Color color)
        {
            canvas.Save();
            canvas.ClipRect(box);
            Paint(new(X(middle - width / 2), Y(top), X(middle + width / 2), Y(top + 1.2f)), color, color, oval: true);
            canvas.Restore();
        }

        public void Put(Sprite picture, float x, float y, float size)
        {
            if (picture.Image is not { } image) return;
            using var paint = new SKPaint { Color = Color.White.Fade(opacity) };
            var side = size * box.Width;
            canvas.DrawImage(image, SKRect.Create(X(x) - side / 2, Y(y) - side / 2, side, side), Picture.Smooth, paint);
        }

        public void Flag(float x, Color color)
        {
            using var builder = new SKPathBuilder();
            var drop = 30 - 120 * (x - .5f) * (x - .5f);
            builder.MoveTo(X(x) - 80, Y(0) + drop);
            builder.LineTo(X(x) + 80, Y(0) + drop);
            builder.LineTo(X(x), Y(0) + drop + 110);
            builder.Close();
            using var path = builder.Detach();
            using var paint = new SKPaint { IsAntialias = true, Color = color.Fade(opacity) };
            canvas.DrawPath(path, paint);
        }
    }
}
