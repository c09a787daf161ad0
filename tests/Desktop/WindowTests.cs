using System.Buffers.Binary;
using System.Diagnostics;
using Kestova.Desktop;

namespace Kestova.Tests.Desktop;

/// <summary>The real program in a real window on a screen that nobody sees.</summary>
public sealed class WindowTests : IDisposable
{
    const int Width = 1280, Height = 720;
    static readonly TimeSpan patience = TimeSpan.FromSeconds(60);

    readonly string folder = Directory.CreateTempSubdirectory("kestova-window-").FullName;
    readonly List<Process> started = [];

    public void Dispose()
    {
        started.Reverse();
        foreach (var process in started)
        {
            process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
        Directory.Delete(folder, recursive: true);
    }

    Process Start(string program, string? display, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment.Remove("WAYLAND_DISPLAY");
        start.Environment["DISPLAY"] = display;
        var process = Process.Start(start)!;
        started.Add(process);
        return process;
    }

    static string Program => Path.Combine(AppContext.BaseDirectory, "kestova.dll");

    [Theory]
    [InlineData("--opengl")]
    [InlineData("--software")]
    public void A_click_on_a_button_shows_its_effect(string how)
    {
        if (!OperatingSystem.IsLinux()) return;
        // It picks a free display, tells its number, and keeps its pixels in a file.
        var screen = Start("Xvfb", null, "-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-fbdir", folder, "-nolisten", "tcp");
        var display = ":" + screen.StandardOutput.ReadLine();
        var kestova = Start("dotnet", display, Program, "--part", "gallery", "--data", folder, how);

        // The same scene tells where things are.
        var stage = new Stage();
        stage.Add(Gallery.Build());
        stage.Frame();
        var (button, star) = (OnScreen(stage["star"].FromHere(new(-195, 5))), OnScreen(stage["stars"][0].Middle));
        Assert.True(Shows(button, Color.Orange), "the gallery never came: " + (kestova.HasExited ? kestova.StandardError.ReadToEnd() : "a blank window"));
        Assert.False(IsNear(Pixel(star), Color.Yellow));

        Start("xdotool", display, "mousemove", $"{button.X:0}", $"{button.Y:0}", "click", "1").WaitForExit();
        Assert.True(Shows(star, Color.Yellow), "the click gave no star");
    }

    static Vector2 OnScreen(Vector2 place) => World.ToWindow(place, Width, Height);

    bool Shows(Vector2 at, Color color) => SpinWait.SpinUntil(() =>
    {
        Thread.Sleep(50);
        return IsNear(Pixel(at), color);
    }, patience);

    static bool IsNear(Color a, Color b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B) < 90;

    // The file is a window dump: numbers that say where its pixels begin, then blue, green and red.
    Color Pixel(Vector2 at)
    {
        var dump = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0"));
        int Number(int index) => BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(index * 4));
        var pixel = Number(0) + Number(19) * 12 + (int)at.Y * Number(12) + (int)at.X * 4;
        return new(dump[pixel + 2], dump[pixel + 1], dump[pixel]);
    }

    [Theory]
    [InlineData("Kestova needs a screen", "--part", "gallery")]
    [InlineData("There is no part \"C99\"", "--part", "C99", "--picture", "x.png")]
    [InlineData("--size needs width and height", "--size", "big")]
    [InlineData("--part needs a value", "--part")]
    public void What_cannot_work_is_said_in_one_line(string message, params string[] arguments)
    {
        if (!OperatingSystem.IsLinux()) return;
        var kestova = Start("dotnet", "", [Program, .. arguments]);
        var said = kestova.StandardError.ReadToEnd();
        kestova.WaitForExit();
        Assert.StartsWith(message, said);
        Assert.Single(said.TrimEnd().Split('\n'));
        Assert.Equal(1, kestova.ExitCode);
    }
}
