/*
 * Serves what the app loads by plain address: the catalogue, scenes, pictures, avatars and media.
 * Map sets up the routes; most end in Send, which streams a file or answers 404 when it gets null,
 * while scenes go through SendScene with a mark for caching and optional packing. Unlike the
 * endpoints of Api, these routes report a missing item by status code.
 */
using System.IO.Compression;
using System.Security.Cryptography;

namespace Kestova.Service;

/// <summary>Lesson scenes, pictures, sounds and films.</summary>
static class Content
{
    public static void Map(IEndpointRouteBuilder app, Store store, ServiceOptions options)
    {
        string Name(HttpContext context) => (string?)context.GetRouteValue("name") ?? "";
        var folder = Path.Combine(options.DataFolder, "media");
        var media = new MediaFolder(folder);

        app.MapGet("/content/catalog", context => context.Response.WriteAsJsonAsync(new { version = options.Content?.Version ?? "0", keys = options.Content?.Keys ?? [] }));
        app.MapGet("/content/scene/{name}", context => SendScene(context, options.Content?.Scene(Name(context))));
        app.MapGet("/pictures/{name}.webp", context => SendEmoji(context, Name(context)));
        app.MapGet("/uploads/images/change/{name}", async context =>
            await Send(context, await Pictures.Avatar(store, Name(context)) is { } data ? new MemoryStream(data) : null, TypeOf(Name(context))));
        app.MapGet("/media/{**name}", context =>
        {
            // The order decides what is sent: first what options.Media opens for the item found,
            // then the emoji picture if the item has one, and last a file of the asked name in the
            // media folder. The content type follows the extension asked for, except for an emoji,
            // which is webp.
            var (asked, found) = (Name(context), LessonMedia.Find(options.Content, Name(context)));
            var made = found is null ? null : options.Media?.Open(found);
            return made is null && LessonMedia.PictureIn(found) is { } emoji ? SendEmoji(context, Pictures.Name(emoji)) : Send(context, made ?? media.Open(asked), TypeOf(asked));
        });

        Task SendEmoji(HttpContext context, string name) => Send(context, Pictures.Find(options.Pictures, name) is { } path ? File.OpenRead(path) : null, "image/webp");
    }

    static string TypeOf(string name) => Path.GetExtension(name).ToLowerInvariant() switch
    {
        ".png" => "image/png",
        ".jpg" => "image/jpeg",
        ".webp" => "image/webp",
        ".mp3" => "audio/mpeg",
        ".wav" => "audio/wav",
        ".mp4" => "video/mp4",
        _ => "application/octet-stream",
    };

    /// <summary>
    /// Results.Stream closes the stream once it is sent, so callers hand it over and must not
    /// dispose it. Ranges let a player jump within a sound or film.
    /// </summary>
    static Task Send(HttpContext context, Stream? file, string type) =>
        (file is null ? Results.NotFound() : Results.Stream(file, type, enableRangeProcessing: true)).ExecuteAsync(context);

    // The mark is the scene's own, so that a new catalogue costs only the scenes that changed.
    static async Task SendScene(HttpContext context, byte[]? scene)
    {
        if (scene is null)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        // Taken from the scene before packing, so the same scene has the same mark whether it goes
        // out packed or not.
        var mark = $"\"{Convert.ToHexString(SHA256.HashData(scene), 0, 16)}\"";
        context.Response.Headers.ETag = mark;
        if (context.Request.Headers.IfNoneMatch == mark)
        {
            context.Response.StatusCode = StatusCodes.Status304NotModified;
            return;
        }
        context.Response.ContentType = "application/json; charset=utf-8";
        context.Response.Headers.Vary = "Accept-Encoding";
        if (context.Request.Headers.AcceptEncoding.ToString().Contains("gzip"))
        {
            using var packed = new MemoryStream();
            // The inner using must end before ToArray: GZipStream writes its last bytes when
            // disposed, and without them the packed scene would be cut short.
            using (var gzip = new GZipStream(packed, CompressionLevel.Fastest, leaveOpen: true)) gzip.Write(scene);
            scene = packed.ToArray();
            context.Response.Headers.ContentEncoding = "gzip";
        }
        // Set only now, because packing may have replaced the scene: the length must be that of
        // the bytes sent.
        context.Response.ContentLength = scene.Length;
        await context.Response.Body.WriteAsync(scene);
    }
}
