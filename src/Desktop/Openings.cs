using System.Collections.Concurrent;
using Kestova.App;
using Kestova.Lessons;
using Kestova.Service;

namespace Kestova.Desktop;

/// <summary>What plugs into what: everything that the command line can put on the stage.</summary>
static class Openings
{
    /// <summary>The app itself.</summary>
    public static void App(World world, Options options)
    {
        try
        {
            AppOpening.Open(world, options.Data, Lessons(), options.Ear ? "EarTest" : "Auth");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or System.Data.Common.DbException)
        {
            throw Household.Unwritable(options.Data, e);
        }
    }

    /// <summary>One part alone, without the app around it.</summary>
    public static void Part(World world, string key)
    {
        if (Gallery.Open(key) is { } gallery)
        {
            world.Root.Add(gallery);
            return;
        }
        var content = Lessons();
        if (!content.ContainsKey(key)) throw new Trouble($"There is no part \"{key}\".");
        Player(world, content)(key);
    }

    /// <summary>A player alone, which opens one part after the other.</summary>
    public static Action<string> Player(World world) => Player(world, Lessons());

    static Action<string> Player(World world, Dictionary<string, Func<Node>> content)
    {
        var services = new PlainServices();
        world.Root.Add(LessonScene.Build(services, new BuiltInContent(content)));
        world.Step();
        return services.Open;
    }

    /// <summary>One part, "all", or those whose key begins with a word, such as "demo" or "C1_L03,C4_L14".</summary>
    public static string[] Keys(Dictionary<string, Func<Node>> content, string which)
    {
        var words = which.Split(',');
        bool IsMeant(string key, string word) => word == "all" || key == word || key.StartsWith(word + "_", StringComparison.Ordinal);
        return Array.Find(words, word => !content.Keys.Any(key => IsMeant(key, word))) is { } unknown ? throw new Trouble($"There is no part \"{unknown}\".")
            : [.. content.Keys.Where(key => Array.Exists(words, word => IsMeant(key, word))).Order(StringComparer.Ordinal)];
    }

    /// <summary>Plays parts to their end, and says how each went.</summary>
    public static int Finish(string which, Options options)
    {
        foreach (var folder in new[] { options.Picture, options.Lines }.OfType<string>()) Directory.CreateDirectory(folder);
        if (!options.InWindow && options.Picture is null && options.Lines is null) Sprite.Sketch();
        var content = Lessons();
        var keys = Keys(content, which);
        var (failed, quizzes) = (0, 0);
        var prizes = new ConcurrentBag<string>();
        var hints = new List<(string Camp, PageFlaw Flaw)>();
        LessonStage Open() => new(new BuiltInContent(content));
        if (options.IsDeaf) return Habits.Try(keys, Open);
        void Play(string key, LessonStage stage, Action? onlooker = null)
        {
            var (isCareless, isHasty) = (options.Temper == Temper.Careless, options.Temper == Temper.Hasty);
            var knows = options.Lines is not null || isHasty && options.InWindow;
            var child = new TirelessChild(stage)
            {
                Temper = options.Temper,
                Pace = options.Pace,
                Knows = knows,
                Mistakes = knows ? Practised(key, Open) : [],
                IsAttentive = !isCareless,
                IsStrict = options.IsStrict,
                Album = options.Picture,
                Lines = options.Lines,
                IsSilent = options.IsSilent,
                Onlooker = onlooker,
            };
            // Whoever only taps can't go on where something is to be dragged.
            var result = options.Temper is Temper.Thoughtful or Temper.Clumsy && !options.InWindow ? TirelessChild.FinishSlowly(key, options.Temper, Open, options.Picture, options.Lines)
                : isHasty && !knows ? TirelessChild.FinishInHaste(key, Open, options.Picture) : isCareless ? child.Finish(key, patience: 60) : child.Finish(key);
            if (!result.IsGood) Interlocked.Increment(ref failed);
            if (result.Score is not null) Interlocked.Increment(ref quizzes);
            if (result.HasPrize) prizes.Add(key);
            lock (hints) hints.AddRange(result.Hints.Select(h => (key.Split('_')[0], h.Flaw)));
            Console.WriteLine(result);
        }
        if (options.InWindow)
        {
            // One part after the other in the same world, as in a family's evening.
            var stage = Open();
            using var window = new Window(stage.World, options);
            foreach (var key in keys) Play(key, stage, window.LookOn);
        }
        else
        {
            // Each draws only now and then, some much more often than others.
            if (options.Lines is not null) World.ByTurns = 8 * Environment.ProcessorCount;
            var isOver = false;
            // All others are busy.
            new Thread(() => { for (; !isOver; Thread.Sleep(500)) Tidy(); }) { IsBackground = true }.Start();
            // Each picture is painted by all processors, and who has it painted takes 100 MB.
            Parallel.ForEach(keys, new ParallelOptions { MaxDegreeOfParallelism = options.Lines is null ? -1 : Math.Max(1, Environment.ProcessorCount / 2) }, key => Play(key, Open()));
            isOver = true;
        }
        Console.WriteLine($"{keys.Length - failed} finished, {failed} failed; {prizes.Count} prizes in {quizzes} closing quizzes");
        if (options.Temper == Temper.Careless && !prizes.IsEmpty) Console.WriteLine($"prizes for blind tapping: {string.Join(", ", prizes.Order(StringComparer.Ordinal))}");
        foreach (var camp in hints.GroupBy(h => h.Camp).OrderBy(c => c.Key.Length).ThenBy(c => c.Key, StringComparer.Ordinal))
            Console.WriteLine($"{camp.Key}: {string.Join(", ", camp.CountBy(h => h.Flaw).OrderBy(h => h.Key).Select(h => $"{h.Value} {h.Key}"))}");
        return failed == 0 ? 0 : 1;
    }

    // Many play at once, and each part leaves much behind.
    static void Tidy()
    {
        const int lately = 300;
        if (!litter.IsMuch) return;
        World.ForgetUnseen(lately);
        litter.Collect();
    }

    static readonly Litter litter = new(128 << 20);

    /// <summary>
    /// Prints the lines that are said in parts, as "C3_L19_V2", the friend and the words with tabs between them: what a child hears who plays the part for the second time,
    /// one line after the other, then what was said to its first mistakes, what waits for other ones, and what is only "written".
    /// </summary>
    public static int Read(string which)
    {
        Sprite.Sketch();
        var (content, flaws) = (Lessons(), 0);
        foreach (var (key, lines) in Keys(content, which).AsParallel().AsOrdered().Select(key => (key, LinesOf(key))))
            foreach (var (voice, words) in lines)
            {
                Console.WriteLine($"{key}\t{voice}\t{words}");
                if (Wording.Flaw(words) is not { } flaw) continue;
                Console.Error.WriteLine($"{key}: {flaw}");
                flaws++;
            }
        return flaws == 0 ? 0 : 1;

        (string Voice, string Words)[] LinesOf(string key)
        {
            var mistakes = new Dictionary<string, int>();
            var first = Heard(knows: false);
            var (second, scene) = (Heard(knows: true), content[key]());
            Tidy();
            (string Voice, string Words)[] said = [.. Wording.Lines([.. second, .. first, .. scene.Values<Clip>()])];
            return [.. said, .. Wording.Written(scene).Except(said.Select(l => l.Words)).Select(text => ("written", text))];

            List<Clip> Heard(bool knows)
            {
                var (stage, heard) = (new LessonStage(new BuiltInContent(content)), new List<Clip>());
                stage.World.SoundStarted += (_, clip) => heard.Add(clip);
                new TirelessChild(stage) { Knows = knows, Mistakes = mistakes, IsAttentive = false }.Finish(key);
                return heard;
            }
        }
    }

    // A storyboard shows how a part goes for a child who knows the answers: it plays until it learns nothing more.
    static Dictionary<string, int> Practised(string key, Func<LessonStage> open)
    {
        var mistakes = new Dictionary<string, int>();
        for (int before = -1, plays = 0; mistakes.Values.Sum() > before && plays < 20; plays++)
        {
            before = mistakes.Values.Sum();
            new TirelessChild(open()) { Knows = true, IsAttentive = false, Mistakes = mistakes }.Finish(key);
        }
        return mistakes;
    }

    /// <summary>Draws the films that are missing.</summary>
    public static int Films()
    {
        try
        {
            FilmMaker.MakeMissing();
            return 0;
        }
        catch (Exception e) when (e is System.ComponentModel.Win32Exception or IOException)
        {
            throw new Trouble($"The films could not be drawn ({e.Message}). Until they are, the app plays them live.");
        }
    }

    public static int Export(string folder, bool withMedia)
    {
        AppOpening.Export(folder, Lessons(), withMedia);
        return 0;
    }

    public static Dictionary<string, Func<Node>> Lessons()
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        SceneFile.Reading = scene => CampLibraries.LoadFor(scene);
        var lessons = Lesson.All(typeof(Part).Assembly);
        foreach (var (key, build) in CampLibraries.Scenes.Concat(CampLibraries.Films)) lessons.Add(key, build);
        foreach (var (key, build) in TaleFilm.All(Course.Films))
            lessons.Add(key, () =>
            {
                CampLibraries.LoadFor(key);
                return build();
            });
        return lessons;
    }
}
