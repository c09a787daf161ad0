using System.Globalization;
using Kestova.Model;

namespace Kestova.Service;

/// <summary>Pictures that come with the app, named by emoji, and those that people send.</summary>
static class Pictures
{
    public const int Largest = 24 << 20, MostAtOnce = 5;

    const int LargestAvatar = 10 << 20;

    public static Refusal TooLarge(string field) => new("1001", "图片太大，请换一张。", field);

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

    /// <summary>A name of ours for a sent picture.</summary>
    static string NewName(SentFile file) => $"{Secrets.NewToken()}.{Kind(file.Data) ?? throw new Refusal("1001", "无法识别这张图片，请换一张。", file.Field)}";

    public static WResponse UploadAvatar(Db db, Child child, Fields fields)
    {
        var file = fields.Files.Find(f => f.Field == "profile_pic") ?? throw Refusal.BadField("profile_pic");
        if (file.Data.Length > LargestAvatar) throw TooLarge(file.Field);
        var name = NewName(file);
        db.Execute($"DELETE FROM picture WHERE child = {child.id} AND report IS NULL");
        db.Execute($"INSERT INTO picture (name, child, data) VALUES ({name}, {child.id}, {file.Data})");
        db.Execute($"UPDATE child SET pic = {name} WHERE id = {child.id}");
        return new UploadAvatarResponse { pic = name };
    }

    public static Task<byte[]?> Avatar(Store store, string name) =>
        store.Do(db => db.Value<byte[]>($"SELECT data FROM picture WHERE name = {name} AND report IS NULL"));

    public static WResponse SendReport(Db db, Child child, Fields fields)
    {
        db.Execute($"INSERT INTO report (child, content, isnew, time) VALUES ({child.id}, {fields.Text("content", 10_000)}, {fields.Number("isnew", 0, 1)}, {fields.TimeText})");
        var report = db.Value<long>($"SELECT last_insert_rowid()");
        foreach (var file in fields.Files.Where(f => f.Field == "report_file[]"))
            db.Execute($"INSERT INTO picture (name, child, report, data) VALUES ({NewName(file)}, {child.id}, {report}, {file.Data})");
        return new();
    }
}
