using System.Collections.Concurrent;
using System.Diagnostics;
using Kestova.Lessons;
using SkiaSharp;

namespace Kestova.Desktop;

/// <summary>Finds the parts whose pictures take longest where no graphics card draws them.</summary>
sealed class SlowParts(Dictionary<string, Func<Node>> lessons)
{
    /// <summary>It looks at a part when it has opened, and each time the child has listened and done something.</summary>
    const int Moments = 3;

    // The first pictures of a moment paint what the others show. Of those, the quickest was disturbed least.
    const int Painted = 8, Measured = 3;

    public static readonly SKSizeI[] Screens = [new(3840, 2160), new(2560, 1440), new(1920, 1080)];

    readonly LessonStage stage = new(new BuiltInContent(lessons)) { Services = { Stays = true } };
    readonly Painting painting = new();

    /// <summary>Milliseconds for a frame on each screen, in the moment that takes longest.</summary>
    public double[] Measure(string part, Func<TimeSpan> clock)
    {
        stage.Play(part);
        stage.Run(.3f);
        var child = new TirelessChild(stage);
        var longest = new double[Screens.Length];
        for (var moment = 0; moment < Moments; moment++)
        {
            for (var i = 0; i < Screens.Length; i++) longest[i] = Math.Max(longest[i], Frame(Screens[i], clock));
            child.PlayOn();
        }
        World.ForgetUnseen();
        return longest;
    }

    double Frame(SKSizeI screen, Func<TimeSpan> clock)
    {
        using var sheet = new SKBitmap(Painting.Info(screen.Width, screen.Height));
        var shortest = double.MaxValue;
        for (var frame = 0; frame < Painted + Measured; frame++)
        {
            var begin = clock();
            stage.Frame();
            painting.Draw(stage.World, sheet);
            if (frame >= Painted) shortest = Math.Min(shortest, (clock() - begin).TotalMilliseconds);
        }
        return shortest;
    }

    /// <summary>Says how much processor time a frame of each of these parts takes on screens of 2160, 1440 and 1080 lines.</summary>
    public static int Print(string which)
    {
        if (which == "all") return PrintSlowest();
        var lessons = Openings.Lessons();
        var parts = new SlowParts(lessons);
        foreach (var part in Openings.Keys(lessons, which))
            Console.WriteLine($"{string.Join(" ", parts.Measure(part, () => Environment.CpuUsage.TotalTime).Select(time => $"{time,7:0.0}"))} ms of processor time a frame: {part}");
        return 0;
    }

    // Each processor measures a camp by itself: so none waits for others.
    static int PrintSlowest()
    {
        const int shown = 30;
        var lines = new ConcurrentBag<string>();
        var camps = Openings.Lessons().Keys.Select(key => key.Split('_')[0]).Distinct();
        Parallel.ForEach(Partitioner.Create(camps, EnumerablePartitionerOptions.NoBuffering), camp =>
        {
            using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["--bench", "--part", camp]) { RedirectStandardOutput = true, Environment = { ["DOTNET_PROCESSOR_COUNT"] = "1" } })!;
            while (process.StandardOutput.ReadLine() is { } line) lines.Add(line);
        });
        // Their figures stand one below the other.
        foreach (var line in lines.OrderDescending(StringComparer.Ordinal).Take(shown)) Console.WriteLine(line);
        return 0;
    }
}
