using System.Runtime.CompilerServices;
using Microsoft.Data.Sqlite;

namespace Kestova.Service;

/// <summary>Puts a damaged file aside for somebody who can mend it, and brings what can still be read into a new one.</summary>
static class Rescue
{
    const int HeaderLength = 100, PageLength = 4096, SizeInPages = 28, Constraint = 19;

    /// <summary>Gives the new name of the damaged file.</summary>
    public static string Replace(string path)
    {
        var (rescued, copy, aside) = (path + ".rescued", path + ".copy", $"{path}.damaged-{DateTime.UtcNow:yyyyMMddHHmmss}");
        // Until the new file is whole the old one stays in its place: whoever is killed on the way begins again.
        Delete(rescued);
        new Store(rescued).Dispose();
        var first = File.ReadAllBytes(rescued).AsSpan(0, PageLength).ToArray();
        using (var store = new Store(rescued)) store.Do(db => Fill(db, path, copy, first)).GetAwaiter().GetResult();
        Delete(copy);
        File.Move(path, aside);
        File.Move(rescued, path);
        Delete(rescued);
        return aside;
    }

    /// <summary>Removes every damaged file that was put aside.</summary>
    public static void Forget(string path)
    {
        foreach (var file in Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path) + ".damaged-*")) File.Delete(file);
    }

    static void Delete(string path)
    {
        File.Delete(path);
        File.Delete(path + "-journal");
    }

    // All files are laid out alike, so a new one's first page, or its beginning, finds the tables where it is broken in the old one.
    static bool Fill(Db db, string path, string copy, byte[] first)
    {
        foreach (var length in new[] { HeaderLength, PageLength })
        {
            Delete(copy);
            File.Copy(path, copy);
            using (var file = File.OpenWrite(copy))
            {
                file.Write(first, 0, length);
                // Nought stands for as many pages as there are: some may be cut off.
                file.Position = SizeInPages;
                file.Write(new byte[4]);
            }
            using var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = copy, Pooling = false }.ToString());
            using var damaged = new Db(connection);
            if (Try(connection.Open) && Try(() => damaged.Value<long>($"SELECT count(*) FROM sqlite_schema"))) return Copy(damaged, db);
        }
        return false;
    }

    static bool Copy(Db damaged, Db db)
    {
        // In the order in which they were made, what others refer to comes first.
        foreach (var table in db.Rows($"SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%' ORDER BY rowid", r => r.GetString(0)))
        {
            // A family whose sign-in is lost can have a new one by text message.
            if (table == "child") Copy("child", "login (phone, created)", "phone, created");
            Copy(table, table, "*");
        }
        return true;

        // Reading ends at the damage, so it begins once from each side.
        void Copy(string from, string into, string columns)
        {
            foreach (var way in new[] { "ASC", "DESC" })
                Try(() => damaged.Rows(FormattableStringFactory.Create($"SELECT {columns} FROM {from} ORDER BY 1 {way}"), row =>
                {
                    var values = new object[row.FieldCount];
                    row.GetValues(values);
                    Insert(into, values);
                    return true;
                }));
        }

        void Insert(string into, object[] values)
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
