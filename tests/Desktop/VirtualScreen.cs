using System.Buffers.Binary;
using System.Diagnostics;

namespace Kestova.Tests.Desktop;

/// <summary>A screen that nobody sees, a hand that taps and types on it, and an eye for single points.</summary>
public abstract class VirtualScreen : IDisposable
{
    const int Width = 1280, Height = 720;
    protected static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    readonly List<Process> started = [];
    string display = "";

    protected string Folder { get; } = Directory.CreateTempSubdirectory("kestova-window-").FullName;

    public void Dispose()
    {
        started.Reverse();
        foreach (var process in started)
        {
            process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
        Directory.Delete(Folder, recursive: true);
    }

    protected static string Program => Path.Combine(AppContext.BaseDirectory, "kestova.dll");

    /// <summary>Starts a program; before the screen is there it finds none.</summary>
    protected Process Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment.Remove("WAYLAND_DISPLAY");
        start.Environment["DISPLAY"] = display;
        start.Environment["SDL_VIDEO_X11_SCALING_FACTOR"] = "2";
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        var process = Process.Start(start)!;
        started.Add(process);
        return process;
    }

    /// <summary>Opens Kestova on a new screen.</summary>
    protected Process Open(params string[] arguments)
    {
        // It picks a free display, tells its number, and keeps its pixels in a file.
        var screen = Start("Xvfb", "-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-fbdir", Folder, "-nolisten", "tcp");
        display = ":" + screen.StandardOutput.ReadLine();
        return Start("dotnet", [Program, "--data", Folder, .. arguments]);
    }

    protected void Tap(Vector2 at) => Act("mousemove", $"{at.X:0}", $"{at.Y:0}", "click", "1");

    protected void Type(Vector2 field, string text)
    {
        Tap(field);
        Act("type", "--delay", "40", text);
    }

    void Act(params string[] what) => Start("xdotool", what).WaitForExit();

    protected static Vector2 OnScreen(Vector2 place) => World.ToWindow(place, Width, Height);

    protected bool Shows(Vector2 at, Color color) => SpinWait.SpinUntil(() =>
    {
        Thread.Sleep(50);
        return IsNear(Pixel(at), color);
    }, Patience);

    protected static bool IsNear(Color a, Color b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B) < 90;

    protected Color Pixel(Vector2 at) => Look()(at);

    // The file is a window dump: numbers that say where its pixels begin, then blue, green and red.
    Func<Vector2, Color> Look()
    {
        var dump = File.ReadAllBytes(Path.Combine(Folder, "Xvfb_screen0"));
        int Number(int index) => BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(index * 4));
        return at =>
        {
            var pixel = Number(0) + Number(19) * 12 + (int)at.Y * Number(12) + (int)at.X * 4;
            return new(dump[pixel + 2], dump[pixel + 1], dump[pixel]);
        };
    }

    /// <summary>Does the screen show where this node stands just what the node's own stage shows?</summary>
    protected bool ShowsLike(Stage stage, Node node)
    {
        using var picture = SkiaSharp.SKBitmap.FromImage(stage.World.Picture(Width, Height));
        var (from, to) = (OnScreen(node.FromHere(node.Corner + new Vector2(0, node.Height))), OnScreen(node.FromHere(node.Corner + new Vector2(node.Width, 0))));
        var (screen, others) = (Look(), 0);
        for (var x = (int)from.X; x < to.X; x++)
            for (var y = (int)from.Y; y < to.Y; y++)
                if (picture.GetPixel(x, y) is var c && !IsNear(screen(new(x, y)), new(c.Red, c.Green, c.Blue))) others++;
        return others < 20;
    }
}
