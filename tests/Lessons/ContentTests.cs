/*
 * Checks how lesson parts are fetched, kept on disk and asked for again, using a small web server
 * inside the test. Each call of Run makes a new ContentCatalog over the same folder, so several of
 * them act as successive starts of the app. Host answers their requests and notes each one in
 * Asked, and the tests compare that list with what should have been needed. The test framework
 * makes a new instance for each test case, so host and folder are not shared between them.
 */
using System.IO.Compression;
using System.Net;
using System.Text;
using Kestova.Lessons;

namespace Kestova.Tests.Lessons;

/// <summary>Lesson parts over a real connection, and without one.</summary>
public sealed class ContentTests : IDisposable
{
    readonly Host host = new();
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    static ContentTests() => ComponentTypes.Register(typeof(Part).Assembly);

    /// <summary>
    /// Also runs after a test that has closed the host itself. The folder must exist at this point,
    /// or deleting it throws.
    /// </summary>
    public void Dispose()
    {
        host.Dispose();
        folder.Delete(recursive: true);
    }

    /// <summary>A content host that notes what it is asked.</summary>
    sealed class Host : IDisposable
    {
        readonly HttpListener listener;

        /// <summary>
        /// File bodies by key. The same keys are listed in the catalogue, so adding an entry also
        /// makes it known to the next catalogue fetched.
        /// </summary>
        public Dictionary<string, byte[]> Scenes { get; } = new() { ["C1_L01_V1"] = SceneFile.Write(new Node("first")) };
        public string Version { get; set; } = "1";
        /// <summary>
        /// Holds the path after "/content/", with " same" added where the client's copy was still
        /// good. Calls that come while the host is silent are not noted.
        /// </summary>
        public List<string> Asked { get; } = [];
        /// <summary>
        /// Set it before calling Run, which picks the patience by it: .4 seconds when silent, 60
        /// otherwise.
        /// </summary>
        public bool IsSilent { get; set; }
        public string Address { get; }

        public Host()
        {
            listener = Door.Open(out var address);
            Address = address + "/";
            // Not awaited, so it answers beside the test until the listener is closed.
            _ = Serve();
        }

        async Task Serve()
        {
            while (listener.IsListening)
            {
                HttpListenerContext call;
                try
                {
                    call = await listener.GetContextAsync();
                }
                catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
                {
                    return;
                }
                // The response is left open without an answer, so the client has to give up by its
                // own patience.
                if (IsSilent) continue;
                Answer(call.Request, call.Response);
                call.Response.Close();
            }
        }

        void Answer(HttpListenerRequest request, HttpListenerResponse answer)
        {
            var what = request.Url!.AbsolutePath["/content/".Length..];
            Asked.Add(what);
            var body = what == "catalog"
                ? Encoding.UTF8.GetBytes($$"""{"version":"{{Version}}","keys":["{{string.Join("\",\"", Scenes.Keys)}}"]}""")
                : Scenes[what["scene/".Length..]];
            // The mark is derived from the bytes alone: a new version with the same scene keeps it
            // and gets 304, a changed scene gets a new one.
            var mark = $"\"{Convert.ToHexString(System.Security.Cryptography.MD5.HashData(body))}\"";
            answer.Headers["ETag"] = mark;
            if (request.Headers["If-None-Match"] == mark)
            {
                answer.StatusCode = 304;
                Asked[^1] += " same";
                return;
            }
            using var packed = new MemoryStream();
            // The inner using must end before the length is read, because closing the zip stream
            // writes its last bytes. leaveOpen keeps packed readable after that.
            using (var zip = new GZipStream(packed, CompressionMode.Compress, leaveOpen: true)) zip.Write(body);
            answer.Headers["Content-Encoding"] = "gzip";
            answer.ContentLength64 = packed.Length;
            answer.OutputStream.Write(packed.ToArray());
        }

        public void Dispose() => listener.Close();
    }

    // Each catalogue stands for one run of the app.
    ContentCatalog Run() => new(host.Address, folder.FullName) { Patience = TimeSpan.FromSeconds(host.IsSilent ? .4 : 60) };

    static async Task<string?> Load(ContentCatalog content, string key = "C1_L01_V1") => (await content.Load(key, _ => { }))?.Name;

    /// <summary>
    /// In the first half one catalogue loads twice with a single fetch, and a second run asks only
    /// for the catalogue because the version is unchanged.
    /// </summary>
    [Fact]
    public async Task A_part_is_fetched_once_and_asked_for_again_when_the_version_changes()
    {
        var progress = new List<float>();
        var first = Run();
        Assert.Equal("first", (await first.Load("C1_L01_V1", progress.Add))!.Name);
        Assert.Equal(1, progress[^1]);
        await Load(first);
        await Load(Run());
        Assert.Equal(["catalog", "scene/C1_L01_V1", "catalog"], host.Asked);

        host.Asked.Clear();
        host.Version = "2";
        await Load(Run());
        await Load(Run());
        host.Version = "3";
        host.Scenes["C1_L01_V1"] = SceneFile.Write(new Node("better"));
        Assert.Equal("better", await Load(Run()));
        // Version 2 makes the scene be asked for, but its bytes are the same, so it isn't sent
        // again. The next run needs the catalogue only. Version 3 brings new bytes and a full
        // answer.
        Assert.Equal(["catalog", "scene/C1_L01_V1 same", "catalog", "catalog", "scene/C1_L01_V1"], host.Asked);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Without_a_network_it_plays_from_disk(bool silent)
    {
        // Fills the disk while the host still answers. The load below depends on it.
        await Load(Run());
        host.IsSilent = silent;
        if (!silent) host.Dispose();
        Assert.Equal("first", await Load(Run()));
        Directory.Delete(folder.FullName, recursive: true);
        await Assert.ThrowsAsync<IOException>(() => Load(Run()));
        // Dispose deletes the folder and needs it to be there.
        folder.Create();
    }

    /// <summary>
    /// The first callback has to wait for the answer, the second comes at once because the
    /// catalogue is settled by then. A silent host must not hold it up for good: the update counts
    /// as done after the patience runs out, and Asked stays empty.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Newer_lessons_are_asked_for_once_a_run(bool silent)
    {
        host.IsSilent = silent;
        var stage = new LessonStage(Run());
        var (loader, ready) = (AddressablesManager.instance, 0);
        loader.EnsureCatalogUpdatedOnce(() => ready++);
        Assert.Equal(0, ready);
        // The request runs in real time and the stage only in frames, so the loop gives time to
        // both.
        while (!loader.catalogUpdated)
        {
            Thread.Sleep(1);
            stage.Frame();
        }
        loader.EnsureCatalogUpdatedOnce(() => ready++);
        Assert.Equal(2, ready);
        Assert.Equal(silent ? 0 : 1, host.Asked.Count);
    }

    [Fact]
    public async Task A_damaged_file_is_fetched_again()
    {
        await Load(Run());
        var file = Assert.Single(folder.GetFiles("*.scene"));
        using (var cut = file.OpenWrite()) cut.SetLength(file.Length - 5);
        Assert.Equal("first", await Load(Run()));
        // The count is of full answers: a 304 would be noted with " same" and not match. So there
        // is one before the cut and one after it.
        Assert.Equal(2, host.Asked.Count(a => a == "scene/C1_L01_V1"));
    }

    [Fact]
    public async Task A_small_answer_that_unpacks_into_a_huge_one_is_given_up()
    {
        // 33 MiB of zeros pack into a tiny fraction of that, so the size sent gives no warning.
        host.Scenes["huge"] = new byte[33 << 20];
        await Assert.ThrowsAsync<IOException>(() => Load(Run(), "huge"));
    }

    /// <summary>
    /// The first two keys are not in the catalogue. The third is, and its file is valid JSON, but
    /// it names a component type that isn't registered. Each must show the error and complain
    /// exactly once.
    /// </summary>
    [Theory]
    [InlineData("C9_L09_V9", "Addressable key not found: C9_L09_V9")]
    [InlineData("../catalog", "Addressable key not found: ../catalog")]
    [InlineData("damaged", "scene damaged: ")]
    public void What_can_not_be_played_is_said_once(string key, string complaint)
    {
        host.Scenes["damaged"] = Encoding.UTF8.GetBytes("""{"name":"x","id":1,"components":[{"type":"Nonsense","id":2}]}""");
        var stage = new LessonStage(Run());
        stage.Play(key);
        Assert.True(stage.Player.errorObj!.Shown);
        Assert.Contains(complaint, Assert.Single(stage.Complaints));
    }
}
