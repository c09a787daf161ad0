using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using Microsoft.Data.Sqlite;

namespace Kestova.Service;

/// <summary>What became of a damaged file: where it was put, and whether nothing of it goes on.</summary>
public sealed record Damage(string PutAside, bool IsTotal);

/// <summary>Puts a damaged file aside for somebody who can mend it, and brings what can still be read into a new one.</summary>
static class Rescue
{
    const int PageLength = 4096, ChangeCounter = 24, SizeInPages = 28, Version = 60, Constraint = 19;

    // Signing out is for good, and a code works once.
    static readonly string[] passing = ["session", "sms", "removal", "tries"];

    static string Spare(string path) => path + ".spare";

    /// <summary>Keeps a second copy of a file that is closed and sound. One wrong bit can hide a whole table, and then it is here.</summary>
    public static void Keep(string path)
    {
        if (Number(path, ChangeCounter) == Number(Spare(path), ChangeCounter)) return;
        var next = path + ".next";
        try
        {
            File.Copy(path, next, true);
            File.Move(next, Spare(path), true);
        }
        // A full disk: the older copy is better than none.
        catch (IOException)
        {
            File.Delete(next);
        }
    }

    public static Damage Replace(string path)
    {
        var (rescued, aside) = (path + ".rescued", $"{path}.damaged-{DateTime.UtcNow:yyyyMMddHHmmss}");
        // Until the new file is whole the old one stays in its place: whoever is killed on the way begins again.
        Delete(rescued);
        var isTotal = !IsLike(path, rescued) && !Fill(path, rescued);
        Schema.Update(rescued);
        File.Move(path, aside);
        File.Move(rescued, path);
        Delete(rescued);
        // The new file counts its changes anew.
        File.Delete(Spare(path));
        return new(aside, isTotal);
    }

    /// <summary>Removes every damaged file that was put aside, and the copy.</summary>
    public static void Forget(string path)
    {
        foreach (var file in Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path) + ".damaged-*")) File.Delete(file);
        File.Delete(Spare(path));
    }

    static void Delete(string path)
    {
        File.Delete(path);
        File.Delete(path + "-journal");
    }

    // The file was written no more after it had been copied.
    static bool IsLike(string path, string rescued)
    {
        if (!File.Exists(Spare(path)) || Number(path, ChangeCounter) != Number(Spare(path), ChangeCounter)) return false;
        File.Copy(Spare(path), rescued);
        if (Try(() => Schema.Update(rescued))) return true;
        Delete(rescued);
        return false;
    }

    /// <summary>Brings over what can be read of the old file, and what is missing then from the copy. False when that was nothing.</summary>
    static bool Fill(string path, string rescued)
    {
        var version = Number(path, Version) is > 0 and var number && number <= Schema.Newest ? number : Schema.Newest;
        Schema.Update(rescued, version);
        using var db = new Db(rescued);
        var patched = path + ".patched";
        Delete(patched);
        File.Copy(path, patched);
        Patch(patched, File.ReadAllBytes(rescued), db.Rows($"SELECT rootpage FROM sqlite_schema", r => r.GetInt32(0)));
        var sources = new List<Db>();
        foreach (var file in new[] { patched, Spare(path) })
            if (Number(file, Version) == version) Try(() => sources.Add(new(file)));
        db.Execute($"BEGIN");
        // In the order in which they were made, what others refer to comes first.
        foreach (var table in db.Rows($"SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%' ORDER BY rowid", r => r.GetString(0)))
        {
            // A family whose sign-in is lost can have a new one by text message.
            if (table == "child") foreach (var source in sources) Copy(source, db, "child", "login (phone, created)", "phone, created");
            foreach (var source in sources)
                if (source == sources[0] || !passing.Contains(table)) Copy(source, db, table, table, "*");
        }
        db.Execute($"COMMIT");
        foreach (var source in sources) source.Dispose();
        Delete(patched);
        return db.Value<int>($"SELECT count(*) FROM child") > 0;
    }

    // All files have their tables in the same places: what tells where they are can come from a new one.
    static void Patch(string path, byte[] blank, List<int> beginnings)
    {
        using var file = File.OpenWrite(path);
        for (var page = 1; page <= blank.Length / PageLength; page++)
        {
            if (beginnings.Contains(page)) continue;
            file.Position = (page - 1) * PageLength;
            file.Write(blank, (page - 1) * PageLength, PageLength);
        }
        // Nought stands for as many pages as there are: some may be cut off.
        file.Position = SizeInPages;
        file.Write(new byte[4]);
    }

    // Reading ends at the damage, so it begins once from each side.
    static void Copy(Db source, Db db, string from, string into, string columns)
    {
        foreach (var way in new[] { "ASC", "DESC" })
            Try(() => source.Rows(FormattableStringFactory.Create($"SELECT {columns} FROM {from} ORDER BY 1 {way}"), row =>
            {
                var values = new object[row.FieldCount];
                row.GetValues(values);
                Insert(db, into, values);
                return true;
            }));
    }

    static void Insert(Db db, string into, object[] values)
    {
        try
        {
            db.Execute(FormattableStringFactory.Create($"INSERT OR IGNORE INTO {into} VALUES ({string.Join(", ", values.Select((_, i) => $"{{{i}}}"))})", values));
        }
        // It belongs to somebody who is lost.
        catch (SqliteException e) when (e.SqliteErrorCode == Constraint) { }
        // The new file has no room: the old one had better wait.
        catch (SqliteException e)
        {
            throw new IOException(e.Message, e);
        }
    }

    /// <summary>A number of the file's header; 0 when there is none.</summary>
    static int Number(string path, int place)
    {
        if (!File.Exists(path)) return 0;
        using var file = File.OpenRead(path);
        var number = new byte[4];
        file.Position = place;
        return file.ReadAtLeast(number, number.Length, false) == number.Length ? BinaryPrimitives.ReadInt32BigEndian(number) : 0;
    }

    static bool Try(Action read)
    {
        try
        {
            read();
            return true;
        }
        catch (Exception e) when (e is SqliteException or InvalidOperationException)
        {
            return false;
        }
    }
}
