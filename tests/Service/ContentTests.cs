using System.IO.Compression;
using System.Net;
using System.Text.Json;
using Kestova.Service;

namespace Kestova.Tests;

public sealed class ContentTests : IAsyncLifetime
{
    readonly DirectoryInfo scenes = Directory.CreateTempSubdirectory("kestova-scenes");
    TestService service = null!;

    public async Task InitializeAsync()
    {
        File.WriteAllText(Path.Combine(scenes.FullName, "C1_L01_V1.json"), """{"name":"苹果"}""");
        service = new() { Content = new FolderContent(scenes.FullName) };
        await service.InitializeAsync();
    }

    public async Task DisposeAsync()
    {
        await service.DisposeAsync();
        scenes.Delete(true);
    }

    [Fact]
    public async Task Scenes_come_packed_and_only_when_they_changed()
    {
        var catalog = JsonDocument.Parse(await (await service.Anyone.Get("/content/catalog")).Content.ReadAsStringAsync()).RootElement;
        Assert.Equal("C1_L01_V1", catalog.GetProperty("keys")[0].GetString());
        Assert.NotEqual("", catalog.GetProperty("version").GetString());

        var scene = await service.Anyone.Get("/content/scene/C1_L01_V1", ("Accept-Encoding", "gzip"));
        Assert.Equal(["gzip"], scene.Content.Headers.ContentEncoding);
        Assert.NotNull(scene.Content.Headers.ContentLength);
        using var unpacked = new StreamReader(new GZipStream(await scene.Content.ReadAsStreamAsync(), CompressionMode.Decompress));
        Assert.Equal("""{"name":"苹果"}""", await unpacked.ReadToEndAsync());

        var mark = scene.Headers.ETag!.ToString();
        Assert.Equal(HttpStatusCode.NotModified, (await service.Anyone.Get("/content/scene/C1_L01_V1", ("If-None-Match", mark))).StatusCode);
        Assert.Equal(HttpStatusCode.NotFound, (await service.Anyone.Get("/content/scene/C1_L01_V2")).StatusCode);
    }

    [Fact]
    public async Task Media_can_be_read_from_the_middle()
    {
        var folder = Directory.CreateDirectory(Path.Combine(service.Folder, "media", "songs"));
        File.WriteAllText(Path.Combine(folder.FullName, "one two.mp3"), "0123456789");
        var part = await service.Anyone.Get("/media/songs/one%20two.mp3", ("Range", "bytes=4-6"));
        Assert.Equal((HttpStatusCode.PartialContent, "456", "audio/mpeg"), (part.StatusCode, await part.Content.ReadAsStringAsync(), part.Content.Headers.ContentType!.MediaType));
        Assert.Equal(10, (await service.Anyone.Get("/media/songs/one%20two.mp3")).Content.Headers.ContentLength);
    }
}
