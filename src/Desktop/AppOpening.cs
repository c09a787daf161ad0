using Kestova.App;
using Kestova.Lessons;
using Kestova.Service;

namespace Kestova.Desktop;

/// <summary>Puts the whole app on the stage, with its own service unless the settings name another.</summary>
static class AppOpening
{
    public static void Open(World world, string folder, IReadOnlyDictionary<string, Func<Node>> lessons)
    {
        var config = AppConfig.Read(folder);
        if (config.Host == "") config = config with { Host = StartService(world, folder, config, lessons).Url };
        world.Root.Add(AppShell.Build(AppServices.Make(folder, config)));
        AppScenes.Instance.Load("Auth");
    }

    static LocalService StartService(World world, string folder, AppConfig config, IReadOnlyDictionary<string, Func<Node>> lessons) => LocalService.Start(new()
    {
        DataFolder = Path.Combine(folder, "service"),
        TextMessages = new Messages(world),
        Content = new Scenes(lessons),
        Media = new Voices(),
        Pictures = Assets.Module("@lobehub/fluent-emoji-3d/assets"),
        Font = Assets.Module("@expo-google-fonts/baloo-2/600SemiBold/Baloo2_600SemiBold.ttf"),
        IvText = config.CipherStart,
        Log = text => Log.Error(text),
    }).GetAwaiter().GetResult();

    /// <summary>No phone is at hand, so the message shows in the window.</summary>
    sealed class Messages(World world) : ITextMessages
    {
        public void Send(string phone, string text) => world.Post(() => MessageNotice.Show(text));
    }

    /// <summary>The lessons of this program as a service sends them.</summary>
    sealed class Scenes(IReadOnlyDictionary<string, Func<Node>> lessons) : IContentSource
    {
        public string Version { get; } = typeof(Camps.C1_L01).Module.ModuleVersionId.ToString("N") + typeof(Part).Module.ModuleVersionId.ToString("N");
        public IReadOnlyCollection<string> Keys { get; } = [.. lessons.Keys];

        public byte[]? Scene(string key) => lessons.TryGetValue(key, out var build) ? SceneFile.Write(BuiltInContent.Named(build(), key)) : null;

        readonly Dictionary<string, (string, string)> covers = Kestova.Lessons.Lesson.In(typeof(Camps.C1_L01).Assembly).ToDictionary(l => l.GetType().Name, l => l.Cover);

        public (string Title, string Emoji)? Lesson(int camp, int lesson) => covers.TryGetValue($"C{camp}_L{lesson:00}", out var cover) ? cover : null;
    }

    /// <summary>Speaks what the extra lessons name, such as "say/slt/Good morning!.wav".</summary>
    sealed class Voices : IMediaSource
    {
        public Stream? Open(string name) =>
            name.Split('/', 3) is ["say", var voice, var file] && file.EndsWith(".wav", StringComparison.Ordinal)
                ? new MemoryStream(Sounds.Current[$"say@{voice}:{file[..^4]}"].ToWav())
                : null;
    }
}
