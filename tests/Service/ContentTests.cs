/*
 * Tests what the service gives out as content: packed scenes, lesson sounds, films, stretches of
 * media files, and the word lists in CampLibraries.Taught. The class is its own media source, so a
 * request for a sound travels through the running service and back into Open, which notes the name
 * in spoken. xUnit makes a new instance for each test; InitializeAsync writes two scene files and
 * then starts the service over them, and DisposeAsync ends the service before the folder goes. The
 * export test starts a second service that has nothing but an exported folder to draw from.
 */
using System.IO.Compression;
using System.Net;
using System.Text;
using System.Text.Json;
using Kestova.Desktop;
using Kestova.Model;
using Kestova.Service;

namespace Kestova.Tests;

public sealed class ContentTests : IAsyncLifetime, IMediaSource
{
    /// <summary>
    /// Names that Open has answered, in order. A request that is turned down earlier leaves no
    /// entry, which is how a test can tell that no sound was made for it.
    /// </summary>
    readonly List<string> spoken = [];

    readonly DirectoryInfo scenes = Directory.CreateTempSubdirectory("kestova-scenes");
    TestService service = null!;

    public async Task InitializeAsync()
    {
        // V2 is left out between V1 and V3, so that a test can ask for a well-formed key that has
        // no scene and expect NotFound.
        foreach (var key in new[] { "C1_L01_V1", "C1_L01_V3" }) File.WriteAllText(Path.Combine(scenes.FullName, key + ".json"), """{"name":"苹果"}""");
        // Made here because a field's initializer cannot refer to this, and Content and Media are
        // init-only, so they must be given at construction.
        service = new() { Content = new FolderContent(scenes.FullName), Media = this };
        await service.InitializeAsync();
    }

    public async Task DisposeAsync()
    {
        // The service stops first, so that it is not reading the folder while the folder is
        // deleted.
        await service.DisposeAsync();
        scenes.Delete(true);
    }

    [Fact]
    public async Task Scenes_come_packed_and_only_when_they_changed()
    {
        var catalog = JsonDocument.Parse(await (await service.Anyone.Get("/content/catalog")).Content.ReadAsStringAsync()).RootElement;
        // Sorted before comparing, so the order of keys in the catalog does not matter.
        Assert.Equal(["C1_L01_V1", "C1_L01_V3"], catalog.GetProperty("keys").EnumerateArray().Select(k => k.GetString()).Order());
        Assert.NotEqual("", catalog.GetProperty("version").GetString());

        var scene = await service.Anyone.Get("/content/scene/C1_L01_V1", ("Accept-Encoding", "gzip"));
        // The shared HTTP client does not unpack by itself, so the header and the packed bytes
        // arrive here just as they were sent.
        Assert.Equal(["gzip"], scene.Content.Headers.ContentEncoding);
        Assert.NotNull(scene.Content.Headers.ContentLength);
        using var unpacked = new StreamReader(new GZipStream(await scene.Content.ReadAsStreamAsync(), CompressionMode.Decompress));
        Assert.Equal("""{"name":"苹果"}""", await unpacked.ReadToEndAsync());

        // The tag goes back exactly as it came, quotes included, and the service must then answer
        // NotModified in place of the scene.
        var mark = scene.Headers.ETag!.ToString();
        Assert.Equal(HttpStatusCode.NotModified, (await service.Anyone.Get("/content/scene/C1_L01_V1", ("If-None-Match", mark))).StatusCode);
        Assert.Equal(HttpStatusCode.NotFound, (await service.Anyone.Get("/content/scene/C1_L01_V2")).StatusCode);
    }

    /// <summary>Says everything as half a second of silence.</summary>
    Stream? IMediaSource.Open(string name)
    {
        // A name outside say/ gets null and is not noted in spoken.
        if (!name.StartsWith("say/")) return null;
        spoken.Add(name);
        // 8000 samples at 16000 a second make the half second.
        return new MemoryStream(SoundFile.WriteWav(new float[8000], 16000));
    }

    [Fact]
    public async Task Sounds_are_made_when_somebody_asks_and_films_are_scenes()
    {
        var child = await service.Family();
        var audio = (await child.Post<GetAudioLessonResponse>("getLearnCategories", ("kind", 4), ("level_id", 2))).lecture_audio[0];
        Assert.Equal("audio/wav", (await child.Get(audio.path)).Content.Headers.ContentType!.MediaType);
        // Single also proves that asking for the list made no sound: one name was spoken, and that
        // was for the address fetched above.
        Assert.EndsWith("And what do you say?.wav", spoken.Single());
        // Open would have noted a name that starts with say/, so the count staying at one shows
        // that the long name was refused before Open was asked.
        Assert.Equal(HttpStatusCode.NotFound, (await child.Get($"/media/say/2/{new string('a', 5000)}.wav")).StatusCode);
        Assert.Single(spoken);

        var film = (await child.Post<GetVideoLessonResponse>("getLearnCategories", ("kind", 5), ("level_id", 1))).treasure_animation[^1];
        // The path alone is compared, so the address and port the service listens on do not
        // matter.
        Assert.Equal(("The little egg", "/content/scene/" + Course.Films[0].FilmKey), (film.title, new Uri(film.path).AbsolutePath));
    }

    /// <summary>The app's own sources, which have whatever is asked for.</summary>
    sealed class Everything : IContentSource, IMediaSource
    {
        public string Version => "1";
        public IReadOnlyCollection<string> Keys => [];
        public byte[]? Scene(string key) => null;
        /// <summary>
        /// The slash, question mark and percent sign have a meaning of their own in addresses or
        /// file names. Words that hold them must still lead from a list to an exported file.
        /// </summary>
        public LessonWords Lesson(int camp, int lesson) => new(camp, lesson, "🍎", "Red", [new("red/apple?", "red")], [new("🍎", "It's 100 % red.")], [new("🍎", "Red. The end!")]);
        /// <summary>
        /// Never null: the content is the name itself, so the export finds something for whatever
        /// it asks.
        /// </summary>
        public Stream Open(string name) => new MemoryStream(Encoding.UTF8.GetBytes(name));
    }

    [Fact]
    public void A_service_alone_says_what_is_wrong_and_ends()
    {
        var folder = scenes.FullName;
        File.WriteAllText(Path.Combine(folder, "lessons.json"), """[{"Lesson":""");
        // Three command lines that must fail: a port above 65535, an empty data folder, and a
        // content folder whose lessons.json breaks off in the middle.
        string[][] lines = [["--data", folder, "--port", "99999"], ["--data", ""], ["--data", folder, "--content", folder]];
        // The brackets around line are needed. Invoke takes an array of arguments, and a bare
        // string[] would itself be taken as that array, one argument for each word.
        foreach (var line in lines) Assert.Equal(1, typeof(LocalService).Assembly.EntryPoint!.Invoke(null, [line]));
    }

    [Fact]
    public async Task A_service_alone_has_every_sound_and_picture_that_its_lists_name()
    {
        var (folder, all) = (Path.Combine(scenes.FullName, "export"), new Everything());
        // Everything is used for writing alone. From here on the folder is the one source, so an
        // address that the export forgot shows up below as a failed request.
        FolderContent.Write(folder, all, all);
        var content = new FolderContent(folder);
        var alone = new TestService { Content = content, Media = content };
        await alone.InitializeAsync();
        var child = await alone.Family();
        var audio = await child.Post<GetAudioLessonResponse>("getLearnCategories", ("kind", 4), ("level_id", 3));
        var named = audio.lecture_audio.Concat(audio.raz).SelectMany(item => new[] { item.img, item.path }).ToList();
        // Pairs of kind and pb_type; with three lessons for each pair this asks for twelve lists.
        foreach (var (kind, type) in new[] { (0, 0), (0, 1), (1, 0), (2, 0) })
            for (var lesson = 1; lesson <= 3; lesson++)
            {
                var lines = await child.Post<OralLessonDataResponse>("getLearnContents", ("kind", kind), ("pb_type", type), ("level_id", 3), ("lesson_id", lesson));
                named.AddRange(lines.info.SelectMany(line => new[] { line.img_file, line.audio_file }));
            }
        // Lists can name the same file again, so each address is fetched once; it is also the
        // message when the fetch fails.
        foreach (var address in named.Distinct()) Assert.True((await child.Get(address)).IsSuccessStatusCode, address);
        await alone.DisposeAsync();
    }

    /// <summary>
    /// Meanings are joined in the order in which Taught lists them, and equal ones are kept: ball
    /// expects 球 twice before 舞会.
    /// </summary>
    [Theory, InlineData("wave", "挥手 海浪"), InlineData("letter", "字母 信"), InlineData("fly", "飞 苍蝇"), InlineData("cold", "冷 感冒"), InlineData("lost", "迷路了 弄丢了"), InlineData("ball", "球 球 舞会")]
    public void A_word_means_what_its_lesson_means(string word, string meanings) =>
        Assert.Equal(meanings, string.Join(' ', CampLibraries.Taught.SelectMany(l => l.Words).Where(w => w.Text == word).Select(w => w.Chinese)));

    [Fact]
    public void Each_word_of_a_lesson_has_a_picture_of_its_own_and_a_meaning() => Assert.All(CampLibraries.Taught, lesson =>
    {
        Assert.NotEmpty(lesson.Words);
        Assert.NotEmpty(lesson.Sentences);
        // Unique within one lesson, not across lessons: ball comes back in others, as the test
        // above expects.
        Assert.Distinct(lesson.Words.Select(w => w.Text));
        Assert.Distinct(lesson.Words.Select(w => w.Picture));
        Assert.All(lesson.Words.Concat(lesson.Sentences), line => Assert.NotEqual("", line.Chinese));
    });

    [Fact]
    public async Task Media_can_be_read_from_the_middle()
    {
        var folder = Directory.CreateDirectory(Path.Combine(service.Folder, "media", "songs"));
        File.WriteAllText(Path.Combine(folder.FullName, "one two.mp3"), "0123456789");
        // A range counts from zero and includes both ends, so 4-6 gives the three bytes 456. The
        // %20 in the address must find the space in the file name.
        var part = await service.Anyone.Get("/media/songs/one%20two.mp3", ("Range", "bytes=4-6"));
        Assert.Equal((HttpStatusCode.PartialContent, "456", "audio/mpeg"), (part.StatusCode, await part.Content.ReadAsStringAsync(), part.Content.Headers.ContentType!.MediaType));
        Assert.Equal(10, (await service.Anyone.Get("/media/songs/one%20two.mp3")).Content.Headers.ContentLength);
    }
}
