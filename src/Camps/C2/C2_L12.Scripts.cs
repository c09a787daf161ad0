using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Shapes are told, and then asked for.</summary>
public class C2_L12_V1 : IntroTapPart;

/// <summary>What a shape is called.</summary>
public class ShapeDesc
{
    public string sDesc = "";
    public Clip? desc_audio;
}

/// <summary>Two things of one shape. Then the shape itself dances, and says what it is; both things stay marked.</summary>
public class C2_L12_V4 : TwoTapPart
{
    /// <summary>Who dances; away while the child looks for things.</summary>
    public CharAnim? chanim;

    public ShapeDesc[] sData = [];
    public List<Sprite?> circle = [], sqaure = [], triangle = [], heart = [], rectangle = [];
    public Clip? whatisit;

    public override void ResetQuestion()
    {
        isfirstAnswer = false;
        foreach (var card in Found)
        {
            card?.Child("right")?.Show();
            Free(card);
        }
    }

    protected override void Scored() => Run(GotoNextQuestion());

    Steps GotoNextQuestion()
    {
        var (mine, shape) = (Round, sData[questionNum]);
        ShowAnim();
        yield return Narrate(shape.sDesc, whatisit);
        if (mine == Round) yield return Narrate(null, shape.desc_audio);
        if (mine == Round) yield return 1;
        chanim!.Node.Hide();
        if (mine == Round) NextQuestion();
    }

    void ShowAnim()
    {
        chanim!.charSprites = [.. new[] { circle, sqaure, triangle, heart, rectangle }.ElementAtOrDefault(questionNum) ?? []];
        chanim.Node.Get<Picture>()!.Sprite = chanim.charSprites.FirstOrDefault();
        chanim.Node.Show();
    }
}

/// <summary>Found cards have a tick instead of their word.</summary>
public class C2_L12_V7 : TickingQuiz
{
    protected override (string, Clip?) Instruction => default;

    public override Steps ClickedRight(Node t)
    {
        t["Text"].Hide();
        return base.ClickedRight(t);
    }
}

/// <summary>Lies on a mark. As long as that is seen, somebody else is, too.</summary>
public sealed class Brings : Component
{
    public Node? Who;

    protected override void OnShown() => Who?.Show();

    protected override void OnHidden() => Who?.Hide();
}

/// <summary>Lies on a car that is tied to balloons. With each it is a little higher, and with the last one it flies away.</summary>
public sealed class TiedToBalloons : Component
{
    public Node[] Balloons = [];

    const float Step = 16, Away = 90;

    int tied;

    protected override void OnFrame()
    {
        var now = Balloons.Count(balloon => balloon.Active);
        if (now == tied) return;
        tied = now;
        Run(Rise());
    }

    Steps Rise()
    {
        yield return .8f;
        Node.MoveTo(Node.Position + new Vector2(0, Step), .3f);
        if (tied < Balloons.Length) yield break;
        yield return .6f;
        Node.MoveTo(Node.Position + new Vector2(0, Away), 3);
        foreach (var balloon in Balloons) balloon.MoveTo(balloon.Position + new Vector2(0, Away / balloon.Parent!.Scale.Y), 3);
    }
}

/// <summary>Lies on a car without wheels. When both are found, it bumps along on them, and nothing else lies about.</summary>
public sealed class BumpsOn : Component
{
    public Node[] Wheels = [], Others = [];

    bool isOn;

    protected override void OnFrame()
    {
        if (isOn || Wheels.Any(wheel => !wheel["found"].Active)) return;
        isOn = true;
        Run(Bump());
    }

    Steps Bump()
    {
        yield return 1;
        foreach (var other in Others) other.Hide();
        Node[] all = [Node, .. Wheels.Select(wheel => wheel["found"])];
        for (var i = 0; i < 6; i++)
        {
            foreach (var piece in all) piece.MoveTo(piece.Position + new Vector2(14, i % 2 == 0 ? 60 : -60), .22f);
            yield return .24f;
        }
    }
}

/// <summary>Shapes with a face, who dance in four pictures: "happy circle 0" to "3".</summary>
static class HappyShapes
{
    public static Sprite Of(string shape, int frame = 0) => $"happy {shape} {frame}"!;

    public static List<Sprite?> Dance(string shape) => [.. Enumerable.Range(0, 4).Select(i => Of(shape, i))];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("plain door", 512, DrawDoor);
        Sprite.Paint("plain tent", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 40 L 492 470 H 20 Z", "#5CCB72", "#2F9E62");
            Drawn.Fill(canvas, "M 256 220 L 340 470 H 172 Z", "#2A4A3A", "#1B3226");
        });
        foreach (var (shape, face) in new[] { ("circle", 48), ("square", 46), ("triangle", 62), ("rectangle", 47), ("heart", 38) })
            for (var i = 0; i < 4; i++)
            {
                var (lean, length) = (new[] { 0, -11, 0, 11 }[i], i % 2 == 0 ? 1f : .94f);
                Sprite.Paint(Of(shape, i).Name, 512, canvas => Draw(canvas, shape, face, lean, length));
            }
    }

    // Flat to us, so that one sees what shape it is.
    static void DrawDoor(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 110 20 H 402 V 492 H 110 Z", "#D98F56", "#A8683C");
        Drawn.Line(canvas, "M 110 20 H 402 V 492 H 110 Z M 160 70 H 352 V 220 H 160 Z M 160 280 H 352 V 442 H 160 Z", "#8A5433", 14);
        Drawn.Fill(canvas, "M 352 250 A 16 16 0 0 1 384 250 A 16 16 0 0 1 352 250 Z", "#FFE27A", "#E0A62E");
    }

    static void Draw(SKCanvas canvas, string shape, int face, float lean, float length)
    {
        var (path, own) = FormOf(shape);
        // Beside a red heart a circle is yellow.
        Color color = shape switch { "circle" => "#FFC21F", "heart" => "#F23B4E", _ => own };
        canvas.Scale(5.12f);
        canvas.RotateDegrees(lean, 50, 90);
        canvas.Scale(length, 2 - length, 50, 92);
        using var outline = SKPath.ParseSvgPathData(path);
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round, StrokeWidth = 8 };
        void Ink(Color ink, SKPaintStyle style = SKPaintStyle.Fill) => (paint.Color, paint.Style) = (new(ink.R, ink.G, ink.B), style);
        Ink(color.Lighter(.12f), SKPaintStyle.StrokeAndFill);
        canvas.DrawPath(outline, paint);
        foreach (var side in new[] { -1, 1 })
        {
            Ink(Color.White);
            canvas.DrawOval(50 + side * 9, face, 6.4f, 7.6f, paint);
            Ink(Color.Ink);
            canvas.DrawCircle(50 + side * 8, face + 1, 3.8f, paint);
        }
        (paint.StrokeWidth, paint.Style) = (2.6f, SKPaintStyle.Stroke);
        canvas.DrawArc(new(42, face + 4, 58, face + 17), 20, 140, false, paint);
    }
}
