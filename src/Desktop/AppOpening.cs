using Kestova.App;
using Kestova.Hearing;
using Kestova.Lessons;
using Kestova.Model;
using Kestova.Service;

namespace Kestova.Desktop;

/// <summary>Puts the whole app on the stage, with its own service unless the settings name another.</summary>
static class AppOpening
{
    static LocalService? service;

    public static void Open(World world, string folder, IReadOnlyDictionary<string, Func<Node>> lessons, string scene = "Auth")
    {
        var config = AppConfig.Read(folder);
        var speech = SpeechAccount.New();
        service = config.Host == "" ? StartService(world, folder, config, speech, lessons) : null;
        if (service is not null) config = config with { Host = service.Url, Speech = speech with { Host = new Uri(service.Url).Authority } };
        world.Root.Add(AppShell.Build(AppServices.Make(folder, config)));
        if (service?.Damage is { } damage) AppManager.Instance.TellOfDamage(damage.IsTotal);
        AppManager.Instance.TellOfSilence();
        AppScenes.Instance.Load(scene);
    }

    /// <summary>Ends the service, which finishes what it is saving.</summary>
    public static void Close() => service?.Stop().GetAwaiter().GetResult();

    static string Emoji => Assets.Module("@lobehub/fluent-emoji-3d/assets");

    /// <summary>Writes the lessons into a folder, with all that is heard and seen, from which a service that runs alone can send them.</summary>
    public static void Export(string folder, IReadOnlyDictionary<string, Func<Node>> lessons, bool withMedia) =>
        FolderContent.Write(folder, new Scenes(lessons), withMedia ? new Voices(lessons) : null);

    static LocalService StartService(World world, string folder, AppConfig config, SpeechAccount speech, IReadOnlyDictionary<string, Func<Node>> lessons) => LocalService.Start(new()
    {
        DataFolder = Path.Combine(folder, "service"),
        TextMessages = new Messages(world),
        Content = new Scenes(lessons),
        Media = new Voices(lessons),
        Pictures = Emoji,
        Hearing = Ear.FolderIn(Assets.Module("")),
        Speech = speech,
        IvText = config.IvKey,
        Log = text => Log.Error(text),
    }).GetAwaiter().GetResult();

    /// <summary>No phone is at hand, so the message shows in the window.</summary>
    sealed class Messages(World world) : ITextMessages
    {
        public void Send(string phone, string text) => world.Post(() => MessageNotice.Show(text));
    }

    /// <summary>The lessons of this program as a service sends them.</summary>
    internal sealed class Scenes(IReadOnlyDictionary<string, Func<Node>> lessons) : IContentSource
    {
        // A new build of the lessons, of their kit or of the engine may make other scenes.
        public string Version { get; } = string.Concat(new[] { typeof(Part).Assembly, typeof(Node).Assembly, typeof(LocalService).Assembly }.Select(a => a.ManifestModule.ModuleVersionId.ToString("N"))) + CampLibraries.Version;

        public IReadOnlyCollection<string> Keys { get; } = [.. lessons.Keys];

        public byte[]? Scene(string key) => lessons.TryGetValue(key, out var build) ? SceneFile.Write(Kit.Named(key, build())) : null;

        public LessonWords? Lesson(int camp, int lesson) => CampLibraries.Find($"C{camp}_L{lesson:00}")?.Summary;

        public string Story(int camp, int lesson) => Showing.StoryOf($"C{camp}_L{lesson:00}", lessons);
    }

    /// <summary>
    /// Speaks what the extra lessons name, such as "say/2/Good morning!.wav" for camp 2, tells the lessons' stories, "story/C1_L03_V1.wav", and draws their own pictures, "picture/C1_L07/drum.png".
    /// </summary>
    internal sealed class Voices(IReadOnlyDictionary<string, Func<Node>> lessons) : IMediaSource
    {
        // Whoever listens asks for the same story piece by piece.
        readonly Lock gate = new();
        (string Name, Lazy<byte[]?> Tape) last;

        public Stream? Open(string name) => name.Split('/', 3) switch
        {
            // A deed's name has more of these: "doing/pip/Swim".
            ["picture", var lesson, var picture] => Draw(lesson, picture[..^".png".Length]) is { } drawn ? new MemoryStream(drawn) : null,
            ["say", var camp, var text] when text.EndsWith(".wav", StringComparison.Ordinal) && int.TryParse(camp, out var number) => new MemoryStream(Sounds.Current[$"say@mum_{Pace.Of(number)}:{text[..^4]}"].ToWav(StoryTape.Rate)),
            ["story", var key] when key.EndsWith(".wav", StringComparison.Ordinal) && lessons.TryGetValue(key[..^4], out var build) => Story(key, build),
            _ => null,
        };

        // As the lesson sees it, whatever plays meanwhile. An emoji that is as it came lies at hand.
        static byte[]? Draw(string lesson, Sprite picture)
        {
            CampLibraries.LoadFor(lesson);
            // Friends act in a world, and the service's threads have none.
            _ = new World(inside: true);
            Sprite.Viewer = lesson;
            try
            {
                return picture.IsOurs ? picture.Png() : null;
            }
            finally
            {
                Sprite.Viewer = null;
            }
        }

        MemoryStream? Story(string key, Func<Node> build)
        {
            Lazy<byte[]?> tape;
            lock (gate)
            {
                if (last.Name != key) last = (key, new(() => StoryTape.Record(new Stage().Add(build()))));
                tape = last.Tape;
            }
            return tape.Value is { } sound ? new(sound) : null;
        }
    }
}
