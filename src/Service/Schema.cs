/*
 * Brings the tables of a database file to a wanted version and refuses a file that isn't what its
 * version says. Update does this in one transaction: Check compares the file with a new database
 * made in memory by the same steps, then Grow runs the steps that are missing. A VACUUM afterwards
 * puts the tables where a new file has them, which Rescue relies on when it lays pages of a new
 * file over a damaged one.
 */
using System.Runtime.CompilerServices;
using Microsoft.Data.Sqlite;

namespace Kestova.Service;

/// <summary>The tables, as steps from one version to the next. A step that has been released never changes.</summary>
static class Schema
{
    /// <summary>
    /// The step at index i leads from version i to i + 1, so a new one goes at the end. SQLite
    /// keeps the text of each CREATE and Check compares it letter by letter: even another space in
    /// an old step would make existing files count as damaged.
    /// </summary>
    static readonly string[] steps =
    [
        """
        CREATE TABLE setting (name TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;

        CREATE TABLE login (phone TEXT PRIMARY KEY, password TEXT, store_id TEXT NOT NULL DEFAULT '', created TEXT NOT NULL) WITHOUT ROWID;
        CREATE TABLE child (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            phone TEXT NOT NULL REFERENCES login ON DELETE CASCADE,
            account_type INTEGER NOT NULL,
            name TEXT NOT NULL DEFAULT '', nickname TEXT NOT NULL DEFAULT '', gender INTEGER NOT NULL DEFAULT 0,
            birthday TEXT NOT NULL DEFAULT '2000-01-01', pic TEXT NOT NULL DEFAULT '', login_mode INTEGER NOT NULL DEFAULT 0,
            settings TEXT NOT NULL DEFAULT '', last_level INTEGER NOT NULL DEFAULT 0, created TEXT NOT NULL,
            UNIQUE (phone, account_type));
        CREATE TABLE session (token TEXT PRIMARY KEY, phone TEXT NOT NULL REFERENCES login ON DELETE CASCADE, created TEXT NOT NULL) WITHOUT ROWID;
        CREATE INDEX session_phone ON session (phone);
        CREATE TABLE sms (phone TEXT PRIMARY KEY, code TEXT NOT NULL, sent INTEGER NOT NULL, tries INTEGER NOT NULL DEFAULT 0) WITHOUT ROWID;
        CREATE TABLE removal (token TEXT PRIMARY KEY, hardware TEXT NOT NULL, made INTEGER NOT NULL) WITHOUT ROWID;

        CREATE TABLE position (
            child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE, level_id INTEGER NOT NULL,
            lesson_id INTEGER NOT NULL, part_id INTEGER NOT NULL, begin_time TEXT NOT NULL, end_time TEXT NOT NULL,
            PRIMARY KEY (child, level_id)) WITHOUT ROWID;
        CREATE TABLE result (
            id INTEGER PRIMARY KEY AUTOINCREMENT, child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE, type INTEGER NOT NULL,
            level_id INTEGER NOT NULL, lesson_id INTEGER NOT NULL, part_id INTEGER NOT NULL, score INTEGER NOT NULL, time TEXT NOT NULL);
        CREATE INDEX result_child ON result (child, type, level_id, lesson_id);
        CREATE TABLE test (
            id INTEGER PRIMARY KEY AUTOINCREMENT, child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE,
            level_id INTEGER NOT NULL, data TEXT NOT NULL, begin_time TEXT NOT NULL, UNIQUE (child, level_id, begin_time));
        CREATE TABLE part_mode (
            child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE, level_id INTEGER NOT NULL, lesson_id INTEGER NOT NULL,
            mode INTEGER NOT NULL, PRIMARY KEY (child, level_id, lesson_id)) WITHOUT ROWID;
        CREATE TABLE study (
            child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE, day TEXT NOT NULL, minutes INTEGER NOT NULL,
            PRIMARY KEY (child, day)) WITHOUT ROWID;
        CREATE TABLE letter (
            child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE, name TEXT NOT NULL, PRIMARY KEY (child, name)) WITHOUT ROWID;
        CREATE TABLE share (
            child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE, day TEXT NOT NULL, level_id INTEGER NOT NULL, lesson_id INTEGER NOT NULL,
            PRIMARY KEY (child, day, level_id, lesson_id)) WITHOUT ROWID;
        CREATE TABLE point (
            id INTEGER PRIMARY KEY AUTOINCREMENT, child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE,
            reason TEXT NOT NULL, amount INTEGER NOT NULL, comment TEXT NOT NULL, time TEXT NOT NULL, UNIQUE (child, reason));
        CREATE TABLE practice (
            child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE, day TEXT NOT NULL, content TEXT NOT NULL,
            lesson TEXT NOT NULL, kind INTEGER NOT NULL, PRIMARY KEY (child, day, content)) WITHOUT ROWID;

        CREATE TABLE report (
            id INTEGER PRIMARY KEY AUTOINCREMENT, child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE,
            content TEXT NOT NULL, isnew INTEGER NOT NULL, time TEXT NOT NULL);
        CREATE TABLE picture (
            name TEXT PRIMARY KEY, child INTEGER NOT NULL REFERENCES child ON DELETE CASCADE,
            report INTEGER REFERENCES report ON DELETE CASCADE, data BLOB NOT NULL);
        CREATE INDEX picture_child ON picture (child);
        CREATE TABLE app_log (
            id INTEGER PRIMARY KEY AUTOINCREMENT, time TEXT NOT NULL, level TEXT NOT NULL, data TEXT NOT NULL,
            userid TEXT NOT NULL, device TEXT NOT NULL, os TEXT NOT NULL, app_version TEXT NOT NULL);
        """,
        """
        DROP TABLE sms;
        CREATE TABLE sms (phone TEXT NOT NULL, code TEXT NOT NULL, sent INTEGER NOT NULL, PRIMARY KEY (phone, code)) WITHOUT ROWID;
        CREATE TABLE tries (phone TEXT NOT NULL, secret TEXT NOT NULL, count INTEGER NOT NULL, last INTEGER NOT NULL, PRIMARY KEY (phone, secret)) WITHOUT ROWID;
        """,
    ];

    /// <summary>
    /// The version is the number of steps that were run, so adding a step raises this by itself.
    /// </summary>
    public static int Newest => steps.Length;

    /// <summary>Makes the file when there is none, and brings the tables of an older one up to date. Nothing is written into one that is damaged.</summary>
    public static void Update(string path, int? version = null)
    {
        // It tells of children, so other users of the machine can't read it.
        if (!OperatingSystem.IsWindows()) new FileStream(path, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite }).Dispose();
        using var db = new Db(path);
        // Nobody else can write between the check and the steps. Whatever throws before COMMIT
        // leaves the file as it was, with neither half a step nor a wrong version number.
        db.Execute($"BEGIN EXCLUSIVE");
        Check(db);
        // Rescue names an older version to get an empty file laid out like the damaged one.
        Grow(db, version ?? Newest);
        // VACUUM can't run inside a transaction, so this has to come before it.
        db.Execute($"COMMIT");
        // Written anew, all files have their tables in the same places.
        if (!Tables(db).SequenceEqual(TablesOfNew(version ?? Newest))) db.Execute($"VACUUM");
    }

    /// <summary>
    /// Tells three cases apart. With two steps known, a file that says 3 and has other tables is
    /// from a newer app. One that says 3 but has exactly the tables of version 2 has only a damaged
    /// number. The rest must match its version and pass SQLite's own check, which reads the whole
    /// file and so comes last. Rescue's Try takes the SqliteException for a failed attempt but lets
    /// the InvalidDataException through.
    /// </summary>
    static void Check(Db db)
    {
        var version = Version(db);
        // A damaged number can be anything, even negative, and Grow can't cut steps outside the
        // array: -1 becomes 0 and 3 becomes 2.
        var known = Math.Clamp(version, 0, Newest);
        // Only names and SQL count here. Tables on other pages are no damage, and Update moves
        // them later.
        var isKnown = Tables(db).Select(t => t.Sql).SequenceEqual(TablesOfNew(known).Select(t => t.Sql));
        if (version > known && !isKnown) throw new InvalidDataException("The data was written by a newer version of Kestova.");
        // A wrong letter in a column's name is damage, too.
        if (version != known || !isKnown || db.Value<string>($"PRAGMA integrity_check(1)") != "ok") throw new SqliteException("The file is damaged.", Store.Corrupt);
    }

    /// <summary>
    /// SQLite keeps this in the file's header, at the place where Rescue reads it without opening
    /// the database. It is 0 in a new file.
    /// </summary>
    static int Version(Db db) => db.Value<int>($"PRAGMA user_version");

    /// <summary>
    /// The wanted version must not be below the present one, or cutting the steps throws. From 1 to
    /// 2 it runs steps[1] alone.
    /// </summary>
    static void Grow(Db db, int version)
    {
        var now = Version(db);
        // Setting the same number would still be a write. It would move the change counter by
        // which Rescue tells whether its copy is up to date.
        if (now == version) return;
        // The step itself is the format and has no arguments, so a brace in it would count as a
        // placeholder.
        foreach (var step in steps[now..version]) db.Execute(FormattableStringFactory.Create(step));
        db.Execute(FormattableStringFactory.Create($"PRAGMA user_version = {version}"));
    }

    /// <summary>
    /// Indexes are listed too. Those that SQLite makes for a UNIQUE or PRIMARY KEY have no SQL, and
    /// printf turns that null into empty text that GetString can read.
    /// </summary>
    static List<(string Sql, long Page)> Tables(Db db) => db.Rows($"SELECT printf('%s %s', name, sql), rootpage FROM sqlite_schema ORDER BY rowid", r => (r.GetString(0), r.GetInt64(1)));

    /// <summary>
    /// For version 0 the list is empty, which is how a file just made passes the check.
    /// </summary>
    static List<(string Sql, long Page)> TablesOfNew(int version)
    {
        using var db = new Db(":memory:");
        Grow(db, version);
        // VACUUM can change both the order of the entries and their pages, so the pattern must go
        // through it as the files do.
        db.Execute($"VACUUM");
        return Tables(db);
    }
}
