using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>First it is said what is to be done, and after each right card the same sound is heard: a bell, for example.</summary>
public class C4_L20_V4 : CardQuizPart
{
    public string initStr = "";
    public Clip? initClip, rightClip;

    public override Steps EndTutorial()
    {
        yield return Narrate(initStr, initClip, cut: false);
        Run(GoOn());
    }

    Steps GoOn() => base.EndTutorial();

    // Before the first question there is nothing to be asked again.
    public override void Refresh()
    {
        if (isStart) base.Refresh();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        yield return Praise(t);
        if (mine == Round) yield return Narrate(null, rightClip);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }
}

/// <summary>The lessons of a school week, as they stand in a timetable: "music lesson", "art lesson", "PE lesson", "maths lesson", "Chinese lesson" and "English lesson".</summary>
static class Timetable
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Tile("music", "#B58CF5", canvas =>
        {
            ((Sprite)"🎻").Paint(canvas, new(50, 170, 330, 450));
            ((Sprite)"🎵").Paint(canvas, new(270, 60, 460, 250));
        });
        Tile("art", "#FF9CC0", canvas => ((Sprite)"🎨").Paint(canvas, new(86, 86, 426, 426)));
        Tile("PE", "#8FD468", canvas =>
        {
            ((Sprite)"👟").Paint(canvas, new(50, 170, 330, 450));
            ((Sprite)"🏀").Paint(canvas, new(280, 80, 460, 260));
        });
        Tile("maths", "#58BFFF", canvas => Write(canvas, "1+2", 210));
        Tile("Chinese", "#FF7A6B", canvas => Write(canvas, "中文", 200, "@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf"));
        Tile("English", "#FFB84A", canvas => Write(canvas, "ABC", 210));
    }

    static void Tile(string lesson, string color, Action<SKCanvas> draw) => Sprite.Paint($"{lesson} lesson", 512, canvas =>
    {
        Drawn.Fill(canvas, "M 90 12 H 422 Q 500 12 500 90 V 422 Q 500 500 422 500 H 90 Q 12 500 12 422 V 90 Q 12 12 90 12 Z", ((Color)color).Lighter(.3f), color);
        draw(canvas);
    });

    static void Write(SKCanvas canvas, string text, float size, string font = "@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf")
    {
        using var face = SKTypeface.FromFile(Assets.Module(font));
        using var letters = new SKFont(face, size);
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawText(text, 256, 256 + size * .34f, SKTextAlign.Center, letters, white);
    }
}

public class C4_L20_V5 : C4_L18_V5;

public class C4_L20_V8 : OpenedByClip;
