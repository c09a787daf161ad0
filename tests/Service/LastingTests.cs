/*
 * Runs the service as a separate process and checks that answered saves survive kills and that two
 * hundred clients are served in time. Running starts the process and reads its output line by
 * line: first the address, then the text message from which SignIn takes the code, so the lines
 * must be read in that order. KillTenTimes counts the saves that were answered, kills the process
 * in the middle of more, and compares the counts with what the next process finds in the same
 * folder. The load test measures each save and the memory of the process.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.RegularExpressions;
using Kestova.Model;
using Xunit.Abstractions;

namespace Kestova.Tests;

/// <summary>
/// Other collections do not run beside this one, so their work does not distort the times measured
/// here.
/// </summary>
[CollectionDefinition(nameof(Alone), DisableParallelization = true)]
public sealed class Alone;

/// <summary>What the service does when the machine is hard on it.</summary>
[Collection(nameof(Alone))]
public sealed partial class LastingTests(ITestOutputHelper output) : IDisposable
{
    /// <summary>
    /// xUnit makes an instance for each test, so the two tests do not share a folder.
    /// </summary>
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kestova-lasting");

    public void Dispose() => folder.Delete(true);

    /// <summary>The service in a process of its own, which can be killed.</summary>
    sealed class Running : IDisposable
    {
        readonly Process process;

        public Running(string folder)
        {
            // Port 0 lets the system choose a free port, so that several services can run at once.
            process = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Kestova.Service.dll"), "--port", "0", "--data", folder])
            {
                RedirectStandardOutput = true,
            })!;
            // Waits for the first line of output, which must be the address and nothing else.
            Url = Line()!;
        }

        public string Url { get; }

        public long Megabytes
        {
            get
            {
                // Process keeps the values it read before, so without Refresh the memory would not
                // change from one read to the next.
                process.Refresh();
                return process.WorkingSet64 >> 20;
            }
        }

        /// <summary>
        /// Blocks until a line comes, and gives null once the output has ended.
        /// </summary>
        public string? Line() => process.StandardOutput.ReadLine();

        public void Dispose()
        {
            // Kill leaves the service no time to finish its work. The wait makes sure that it is
            // gone before another process opens the folder.
            process.Kill();
            process.WaitForExit();
        }
    }

    /// <summary>
    /// The digits count just when a full-width comma follows them; the comma is not part of the
    /// match.
    /// </summary>
    [GeneratedRegex(@"\d{6}(?=，)")]
    private static partial Regex Code();

    static async Task<Caller> SignIn(Running service)
    {
        const string phone = "13800138000";
        var anyone = new Caller(service.Url);
        await anyone.Post<WResponse>("sendSms", ("phone", phone), ("type", 2));
        // The service writes the message to its standard output, and its next unread line must be
        // the one with the code.
        var user = await anyone.Post<LoginResponse>("loginWithPhone", ("phone", phone), ("type", 2), ("code", Code().Match(service.Line()!).Value));
        return new(service.Url, user.profile.Id, user.active_dev_id, phone);
    }

    [Fact]
    public async Task What_was_answered_is_there_after_fifty_kills()
    {
        // Five families, each with its own folder, process and seed. The seed makes the pauses
        // before the kills the same in each run.
        var saved = await Task.WhenAll(Enumerable.Range(0, 5).Select(family => Task.Run(() => KillTenTimes(Path.Combine(folder.FullName, $"{family}"), new(family)))));
        output.WriteLine($"{saved.Sum()} saves kept");
        // A family without a single save would have proved nothing.
        Assert.DoesNotContain(0, saved);
    }

    static async Task<int> KillTenTimes(string folder, Random random)
    {
        Caller child;
        // This first process is killed right after signing in, so the session itself must also
        // survive a kill.
        using (var service = new Running(folder)) child = await SignIn(service);

        int positions = 0, settings = 0, results = 0;
        // Spreads a number over level, lesson and part: 10 gives level 1, lesson 2, part 2. The
        // level changes with each step, so neighbouring numbers never give the same place.
        static (string, object)[] Place(int n) => [("level_id", 1 + n % 2), ("lesson_id", 1 + n / 9 % 24), ("part_id", 1 + n % 9), ("kind", 0), ("learn_id", 0)];
        // The four lowest bits of the number are the four switches: 5 turns on test_textMode and
        // everyday_alarm. The lowest bit changes with each step, so neighbours differ here too.
        static string Switches(int n) => new SettingData { test_textMode = n & 1, learn_textMode = n >> 1 & 1, everyday_alarm = n >> 2 & 1, backgroundSound = n >> 3 & 1 }.Serialize();

        // Eleven rounds, since the kill of one round is checked at the start of the next: that
        // makes ten checked kills.
        for (var kill = 0; kill <= 10; kill++)
        {
            using var service = new Running(folder);
            // The port is new after each start, while the identity stays.
            child = child with { Url = service.Url };

            // The request that the kill cut off may have been done or not; all before it must be there, and nothing twice.
            if (positions > 0)
            {
                var place = (await child.Post<LastLearnResponse>("getLastLearnData")).last_learn_data;
                string Text(int n) => string.Join('-', Place(n).Take(3).Select(f => f.Item2));
                Assert.Contains(place, new[] { Text(positions), Text(positions + 1) });
                // The save was done but its answer was cut off. It is counted now, so that the
                // next save continues from it.
                if (place != Text(positions)) positions++;
            }
            // With no answered save there is no count to compare with; the first value is then
            // simply sent again.
            if (settings > 0)
            {
                var kept = (await child.Post<GetLearnSettingResponse>("getAccountSettings")).settings;
                Assert.Contains(kept, new[] { Switches(settings), Switches(settings + 1) });
                if (kept != Switches(settings)) settings++;
            }
            var scores = (await child.Post<GetQuizTestResultResponse>("getQuizTestResult", ("type", 1), ("level_id", 1))).info.Select(r => r.score).ToList();
            Assert.InRange(scores.Count, results, results + 1);
            // Save number n has the score n % 1000, so a lost, doubled or misplaced result breaks
            // the row 1, 2, 3.
            Assert.Equal(Enumerable.Range(1, scores.Count).Select(n => n % 1000), scores);
            results = scores.Count;

            // Saves until the kill breaks the connection, which is the one way out of the loop
            // without failing. The count rises after the answer, so it never includes a save that
            // was not confirmed.
            async Task Save(Func<Task<string>> save, Action saved)
            {
                try
                {
                    while (true)
                    {
                        Assert.Equal("0", await save());
                        saved();
                    }
                }
                catch (HttpRequestException) { }
            }
            // Three loops at once, each with its own counter and one request at a time. Hence a
            // kill can cut off at most one save of each kind, and the checks above allow for
            // exactly one.
            Task[] saving =
            [
                Save(() => child.Code("getLessonURL", Place(positions + 1)), () => positions++),
                Save(() => child.Code("setAccountSettings", ("settings", Switches(settings + 1))), () => settings++),
                Save(() => child.Code("saveQuizTestResult", ("level_id", 1), ("lesson_id", 1), ("part_id", 8), ("type", 1), ("score", (results + 1) % 1000)), () => results++),
            ];
            // Between 0 and 99 ms, so that the kills hit the service at different moments of its
            // work.
            await Task.Delay(random.Next(100));
            service.Dispose();
            // The counters may be read again only when the loops have ended.
            await Task.WhenAll(saving);
        }
        return positions + settings + results;
    }

    /// <summary>Each client rests a tenth of a second between saves. KESTOVA_LOAD_SECONDS and KESTOVA_LOAD_PAUSE (ms) make it harder.</summary>
    [Fact]
    public async Task Two_hundred_clients_save_at_once()
    {
        // A variable that is missing or is no whole number gives the default.
        static int Setting(string name, int otherwise) => int.TryParse(Environment.GetEnvironmentVariable(name), out var value) ? value : otherwise;
        // The time must be longer than the second of warming up, because sorted needs at least one
        // measurement.
        var (time, pause) = (TimeSpan.FromSeconds(Setting("KESTOVA_LOAD_SECONDS", 5)), Setting("KESTOVA_LOAD_PAUSE", 100));
        using var service = new Running(folder.FullName);
        var child = await SignIn(service);
        var taken = new ConcurrentBag<double>();
        var warm = TimeSpan.FromSeconds(1);
        var watch = Stopwatch.StartNew();

        // Memory is taken half-way while the clients are still busy, to be compared with the end.
        var before = Task.Delay(time / 2).ContinueWith(_ => service.Megabytes);
        await Task.WhenAll(Enumerable.Range(0, 200).Select(async client =>
        {
            // Each client starts at its own number, so at any moment they save different lessons.
            // They all share one signed-in child.
            for (var n = client; watch.Elapsed < time; n++)
            {
                var begin = watch.Elapsed;
                Assert.Equal("0", await child.Code("getLessonURL", ("level_id", 1 + n % 12), ("lesson_id", 1 + n % 24), ("part_id", 1), ("kind", 0), ("learn_id", 0)));
                // Saves begun in the first second are left out, as the service is still warming
                // up.
                if (begin > warm) taken.Add((watch.Elapsed - begin).TotalMilliseconds);
                await Task.Delay(pause);
            }
        }));
        var sorted = taken.Order().ToArray();
        var after = service.Megabytes;
        output.WriteLine($"{sorted.Length / (time - warm).TotalSeconds:F0} saves a second, median {sorted[sorted.Length / 2]:F1} ms, 99th percentile {sorted[sorted.Length * 99 / 100]:F1} ms, longest {sorted[^1]:F0} ms, {await before} MB half-way, {after} MB at the end");
        // A free machine stays below 50 ms; a busy one gets some slack here.
        Assert.InRange(sorted[sorted.Length * 99 / 100], 0, 500);
        // Bounds the growth in the second half to 50 MB; memory that rose with the number of saves
        // would show here.
        Assert.InRange(after, 0, await before + 50);
    }
}
