using System.Globalization;
using Kestova.Model;

namespace Kestova.Service;

/// <summary>Pictures that come with the app, named by emoji, and those that people send.</summary>
static class Pictures
{
    const int LargestAvatar = 10 << 20, LargestReportPicture = 24 << 20, MostReportPictures = 5;

    /// <summary>An emoji's picture is named by its code points in hex.</summary>
    public static string Name(string emoji) => string.Join('-', emoji.EnumerateRunes().Select(r => r.Value.ToString("x4", CultureInfo.InvariantCulture)));

    public static string Address(string host, string emoji) => $"{host}/pictures/{Name(emoji)}.webp";

    /// <summary>The file of an emoji's picture. Whether a name holds the mark "fe0f" differs from writer to writer.</summary>
    public static string? Find(string? folder, string name)
    {
        if (folder is null || name.Length > 80 || !name.All(c => char.IsAsciiHexDigitLower(c) || c == '-')) return null;
        var bare = name.Replace("-fe0f", "");
        return new[] { name, bare, bare + "-fe0f" }.Select(n => Path.Combine(folder, n + ".webp")).FirstOrDefault(File.Exists);
    }

    /// <summary>The kind of picture by its first bytes. What the sender calls it counts for nothing.</summary>
    static string? Kind(byte[] data) => data switch
    {
        [0x89, (byte)'P', (byte)'N', (byte)'G', ..] => "png",
        [0xFF, 0xD8, 0xFF, ..] => "jpg",
        [(byte)'R', (byte)'I', (byte)'F', (byte)'F', _, _, _, _, (byte)'W', (byte)'E', (byte)'B', (byte)'P', ..] => "webp",
        _ => null,
    };

    /// <summary>A sent picture under a new name of ours.</summary>
    static async Task<(string Name, byte[] Data)> Read(IFormFile file, int largest)
    {
        if (file.Length > largest) throw new Refusal("1001", "图片太大，请换一张。", file.Name);
        using var data = new MemoryStream((int)file.Length);
        await file.CopyToAsync(data);
        var kind = Kind(data.ToArray()) ?? throw new Refusal("1001", "无法识别这张图片，请换一张。", file.Name);
        return ($"{Secrets.NewToken()}.{kind}", data.ToArray());
    }

    public static async Task<WResponse> UploadAvatar(Store store, Fields fields)
    {
        var (name, data) = await Read(fields.Files.GetFile("profile_pic") ?? throw Refusal.BadField("profile_pic"), LargestAvatar);
        return await store.Do(db =>
        {
            var child = Accounts.Identify(db, fields);
            db.Execute($"DELETE FROM picture WHERE child = {child.id} AND report IS NULL");
            db.Execute($"INSERT INTO picture (name, child, data) VALUES ({name}, {child.id}, {data})");
            db.Execute($"UPDATE child SET pic = {name} WHERE id = {child.id}");
            return new UploadAvatarResponse { pic = name };
        });
    }

    public static Task<byte[]?> Avatar(Store store, string name) =>
        store.Do(db => db.Value<byte[]>($"SELECT data FROM picture WHERE name = {name} AND report IS NULL"));

    public static async Task<WResponse> SendReport(Store store, Fields fields)
    {
        var files = fields.Files.GetFiles("report_file[]");
        if (files.Count > MostReportPictures) throw Refusal.BadField("report_file[]");
        var pictures = await Task.WhenAll(files.Select(f => Read(f, LargestReportPicture)));
        return await store.Do(db =>
        {
            var child = Accounts.Identify(db, fields);
            db.Execute($"INSERT INTO report (child, content, isnew, time) VALUES ({child.id}, {fields.Text("content", 10_000)}, {fields.Number("isnew", 0, 1)}, {fields.TimeText})");
            var report = db.Value<long>($"SELECT last_insert_rowid()");
            foreach (var (name, data) in pictures) db.Execute($"INSERT INTO picture (name, child, report, data) VALUES ({name}, {child.id}, {report}, {data})");
            return new WResponse();
        });
    }
}
