/*
 * Runs a fixed series of measurements in one window and prints each figure beside the limit wanted
 * for it. Most of them empty the shared world, put a scene into it, and then drive the window
 * themselves, either frame by frame to time the drawing or turn by turn to watch it rest. They run
 * one after the other on the same world and process, so their order matters, above all for the
 * first.
 */
using System.Diagnostics;
using Kestova.Lessons;
using SkiaSharp;

namespace Kestova.Desktop;

/// <summary>Measures, in a real window, what a child would feel: how soon it starts, how smoothly it moves, how quiet it rests, what it leaves behind.</summary>
sealed class Bench(World world, Window window)
{
    const int Pictures = 200, Lines = 20;

    static readonly Process self = Process.GetCurrentProcess();

    /// <summary>
    /// The limits are only printed: the result is 0 even when a figure misses its own.
    /// </summary>
    public int Run()
    {
        Console.WriteLine($"drawn by {window.DrawnBy}");
        Openings.Part(world, "gallery");
        window.Turn();
        // Counts from the start of the process, so whatever is put before it adds to the figure.
        Print("first frame after the start", (DateTime.Now - self.StartTime).TotalSeconds, "s", .8);
        var waits = FirstPictures().OrderBy(w => w.Time).ToArray();
        // The list is sorted by time, so its middle entry is the median, which a few slow parts
        // hardly move; the last three are the slowest.
        Print("until a part's first picture, as a rule", waits[waits.Length / 2].Time, "ms", 100);
        foreach (var (part, time) in waits.TakeLast(3)) Print($"the same where it takes longest ({part})", time, "ms", 100);
        FindSlowest();
        Print($"{Pictures} moving pictures and {Lines} lines of text, a frame", Busy(), "ms", 8);
        Print("six friends walking in a street, a frame", Moving(Street()), "ms", 1000 / 60.0);
        Print("six friends digging, cooking and so on, a frame", Moving(Street(Pose.Dig, Pose.Cook, Pose.RideABike, Pose.Paint, Pose.Drum, Pose.Run)), "ms", 1000 / 60.0);
        Print("share of a core while nothing moves", Still(Gallery.Build()), "%", 3);
        Print("share of a core while six friends breathe", Still(Street()), "%", 3);
        Print("share of a core while they rest from their deeds", Still(Street(Pose.Dig, Pose.Cook, Pose.RideABike, Pose.Paint, Pose.Drum, Pose.Run), after: 9), "%", 3);
        var (early, late) = Memory();
        Print($"memory after 200 scenes ({late / 1e6:0} MB) over that after 20 ({early / 1e6:0} MB)", (late / early - 1) * 100, "%", 5);
        return 0;
    }

    static void Print(string what, double figure, string unit, double wanted) =>
        Console.WriteLine($"{figure,8:0.00} {unit,-3} {what}; wanted: under {wanted:0.##} {unit}");

    // From a tap until the picture stands, in all parts one after the other.
    (string Part, double Time)[] FirstPictures()
    {
        Clear();
        // Nobody leaves a part while its lines are still being made. Else they would be made while the next ones open.
        var sounds = Sounds.Current;
        // Holds for the whole process, so the former sounds are put back below. The waits are
        // gathered into an array before that, as a lazy query would open the parts only
        // afterwards.
        Sounds.Current = new(new() { IsSilent = true });
        var open = Openings.Player(world);
        string[] camps = [.. Enumerable.Range(1, 12).Select(camp => $"C{camp}")];
        // The first parts load what all of them share, and the list of a camp's lessons the camp.
        foreach (var part in new[] { "C1_L01_V1", "C1_L01_V4" }) Wait(part);
        foreach (var camp in camps) CampLibraries.LoadFor(camp);
        (string, double)[] waits = [.. Openings.Keys(Openings.Lessons(), string.Join(',', camps)).Select(Wait)];
        Sounds.Current = sounds;
        return waits;

        (string, double) Wait(string part)
        {
            // The clock covers opening the part and its first frame; the second frame runs after
            // the time is taken and isn't counted.
            var clock = Stopwatch.StartNew();
            open(part);
            window.StepAndDraw();
            var wait = clock.Elapsed.TotalMilliseconds;
            window.StepAndDraw();
            return (part, wait);
        }
    }

    // A few of each camp, and those that once were the slowest.
    static void FindSlowest()
    {
        var screens = SlowParts.Screens;
        // The lesson number varies with the camp and stays within 1 to 24: camp 5 gives 25 % 24 +
        // 1 = 2, so "C5_L02" with parts 2, 5 and 8.
        string[] parts = ["C1_L07_V6", "C1_L10_V6", "C1_L11_V7", "C2_L15_V8", "C4_L03_V2", "C9_L16_V3", "C11_L17_V7", .. from camp in Enumerable.Range(1, 12) from part in new[] { 2, 5, 8 } select $"C{camp}_L{camp * 5 % 24 + 1:00}_V{part}"];
        var lessons = new SlowParts(Openings.Lessons());
        var clock = Stopwatch.StartNew();
        var times = parts.Select(part => (Part: part, Frame: lessons.Measure(part, () => clock.Elapsed))).ToArray();
        for (var i = 0; i < screens.Length; i++)
        {
            // Each screen size has its own slowest part, as Frame holds one time per screen, in
            // the order of screens.
            var slowest = times.MaxBy(time => time.Frame[i]);
            Print($"the slowest of {parts.Length} parts at {screens[i].Width} × {screens[i].Height} ({slowest.Part}), a frame", slowest.Frame[i], "ms", 1000 / 60.0);
        }
    }

    double Busy()
    {
        Clear();
        Sprite[] animals = ["🐶", "🐱", "🐰", "🦊", "🐻", "🐼", "🐸", "🐵", "🦁", "🐯"];
        for (var i = 0; i < Pictures; i++)
        {
            // Twenty to a row, by whole-number division: i = 21 stands at (-765, -350). 200
            // pictures fill ten rows, from -450 to 450.
            var place = new Vector2(i % 20 * 90 - 855, i / 20 * 100 - 450);
            var node = world.Root.Add(Make.Pic(animals[i % animals.Length], place.X, place.Y, 90));
            node.MoveTo(place + new Vector2(40, 30), 1).Loop(backAndForth: true);
            node.TurnTo(360, 3).Loop();
        }
        for (var i = 0; i < Lines; i++)
            world.Root.Add(Make.Text($"Line {i + 1}: the <b>quick</b> fox 跳过 the lazy dog.", 36, i % 2 * 900 - 450, i / 2 * 100 - 450, 880));
        return PerFrame();
    }

    static Node Street(params Pose[] poses) => Kit.Page(Place.Hills, new[] { "fox", "bear", "rabbit", "mei", "zarir", "👮🏻" }.Select((who, i) => Kit.Friend(who, -800 + i * 300, poses.ElementAtOrDefault(i))));

    double Moving(Node street)
    {
        Clear();
        foreach (var friend in world.Root.Add(street).Children) friend.MoveTo(friend.Position + new Vector2(250, 0), 1.5f).Loop(backAndForth: true);
        return PerFrame();
    }

    double PerFrame()
    {
        const int frames = 300;
        // These 30 frames aren't counted, so that what is loaded or prepared at first doesn't
        // weigh on the average of the next 300.
        for (var i = 0; i < 30; i++) window.StepAndDraw();
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < frames; i++) window.StepAndDraw();
        return clock.Elapsed.TotalMilliseconds / frames;
    }

    /// <summary>
    /// The scene first gets "after" seconds to settle; only the five seconds that follow are
    /// measured.
    /// </summary>
    double Still(Node scene, double after = 2)
    {
        Clear();
        world.Root.Add(scene);
        Rest(after);
        var before = self.TotalProcessorTime;
        var clock = Stopwatch.StartNew();
        Rest(5);
        self.Refresh();
        // Processor time of all threads over time passed, so 100 is one full core: 0.15 s of work
        // in 5 s gives 3 %.
        return (self.TotalProcessorTime - before) / clock.Elapsed * 100;
    }

    void Rest(double seconds)
    {
        // Time is checked only between turns, so the last one may run a little past the end.
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < seconds;) window.Turn();
    }

    (double Early, double Late) Memory()
    {
        var early = 0.0;
        for (var scene = 1; scene <= 200; scene++)
        {
            Clear();
            world.Root.Add(Gallery.Build(scene % Gallery.Pages));
            for (var i = 0; i < 3; i++) window.StepAndDraw();
            // The first 20 scenes fill what is loaded once and kept; later growth is held against
            // this. It must be reached before the loop ends, or the caller divides by zero.
            if (scene == 20) early = Taken();
        }
        return (early, Taken());
    }

    static double Taken()
    {
        // The first collection finds objects with finalizers, the wait lets those run, and the
        // second frees what they held on to. The figure is the whole process's working set, not
        // just managed memory.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        self.Refresh();
        return self.WorkingSet64;
    }

    void Clear() => world.Root.DestroyChildren();
}
