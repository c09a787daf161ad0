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

/// <summary>Lies on a car and the balloons that are tied to it. With each it is a little higher, and with the last one it flies away.</summary>
public sealed class TiedToBalloons : Component
{
    public Node[] Balloons = [];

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
        Node.MoveTo(Node.Position + new Vector2(0, 7), .3f);
        if (tied < Balloons.Length) yield break;
        yield return .6f;
        Node.MoveTo(Node.Position + new Vector2(600, 150), 4);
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

/// <summary>Shapes as thick as toys. With a face they dance in four pictures: "happy circle 0" to "3".</summary>
static class HappyShapes
{
    public static Sprite Of(string shape, int frame = 0) => $"happy {shape} {frame}"!;

    public static List<Sprite?> Dance(string shape) => [.. Enumerable.Range(0, 4).Select(i => Of(shape, i))];

    const string Door = "M 24 5 H 76 V 95 H 24 Z", Body = "M 2 29 H 98 V 73 H 2 Z";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("plain door", 512, DrawDoor);
        Sprite.Paint("two triangles", 512, () => Group("", 0, 0, 512, 512, SideBySide(2, 256).Select(x => Pic("happy triangle 0", x, 0, 256))));
        Sprite.Paint("plain tent", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 40 L 492 470 H 20 Z", "#5CCB72", "#2F9E62");
            Drawn.Fill(canvas, "M 256 220 L 340 470 H 172 Z", "#2A4A3A", "#1B3226");
        });
        // Beside a red heart a circle is yellow.
        foreach (var (shape, face, color) in new (string, int, Color)[] { ("circle", 46, "#FFC92E"), ("square", 46, "#4AA5FF"), ("triangle", 62, "#4CC766"), ("rectangle", 46, "#FF9640"), ("heart", 36, "#F23B4E") })
        {
            var path = Kit.FormOf(shape).Path;
            Sprite.Paint($"solid {shape}", 512, canvas => Solid(canvas, path, color));
            Sprite.Paint($"wheel {shape}", 512, canvas =>
            {
                Solid(canvas, path, "#5B6478");
                Drawn.Fill(canvas, $"M 50 {face - 8} A 12 12 0 1 0 50 {face + 16} A 12 12 0 1 0 50 {face - 8} Z", "#F2F5FA", "#A9B4C9");
            });
            for (var i = 0; i < 4; i++)
            {
                var (lean, length) = (new[] { 0, -11, 0, 11 }[i], i % 2 == 0 ? 1f : .94f);
                Sprite.Paint(Of(shape, i).Name, 512, canvas =>
                {
                    canvas.RotateDegrees(lean, 256, 460);
                    canvas.Scale(length, 2 - length, 256, 471);
                    Solid(canvas, path, color);
                    Face(canvas, face);
                });
            }
        }
        Sprite.Paint("happy door", 1024, canvas =>
        {
            Solid(canvas, Door, "#FF9640");
            Face(canvas, 34);
            Drawn.Fill(canvas, "M 66 52 A 4 4 0 1 0 66 60 A 4 4 0 1 0 66 52 Z", "#FFE27A", "#E0A62E");
        });
        Sprite.Paint("body of a car", 1024, canvas => Solid(canvas, Body, "#FF9640"));
    }

    // Flat to us, so that one sees what shape it is.
    static void DrawDoor(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 110 20 H 402 V 492 H 110 Z", "#D98F56", "#A8683C");
        Drawn.Line(canvas, "M 110 20 H 402 V 492 H 110 Z M 160 70 H 352 V 220 H 160 Z M 160 280 H 352 V 442 H 160 Z", "#8A5433", 14);
        Drawn.Fill(canvas, "M 352 250 A 16 16 0 0 1 384 250 A 16 16 0 0 1 352 250 Z", "#FFE27A", "#E0A62E");
    }

    // From here on the canvas is 100 wide.
    static void Solid(SKCanvas canvas, string outline, Color color)
    {
        // A canvas of 512 that leans is up to 650 wide.
        canvas.Scale(canvas.LocalClipBounds.Width > 800 ? 9.8f : 4.9f);
        ThickShapes.Solid(canvas, outline, color, 5);
    }

    static void Face(SKCanvas canvas, int eyes)
    {
        using var paint = new SKPaint { IsAntialias = true };
        void Dot(float x, float y, float wide, float tall, Color color)
        {
            paint.Color = color;
            canvas.DrawOval(x, eyes + y, wide, tall, paint);
        }
        foreach (var side in new[] { -10, 10 })
        {
            Dot(50 + side, 0, 4.6f, 6.6f, Color.Ink);
            Dot(48.6f + side, -2.6f, 1.7f, 2, Color.White);
            Dot(51.6f + side, 2.6f, .9f, 1, Color.White);
            Dot(50 + side * 1.85f, 8, 3.6f, 2.4f, "#FF8FA3");
        }
        Drawn.Line(canvas, $"M 44 {eyes + 7} Q 50 {eyes + 15} 56 {eyes + 7}", Color.Ink, 2.4f);
    }
}
