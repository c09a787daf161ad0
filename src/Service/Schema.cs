using System.Runtime.CompilerServices;

namespace Kestova.Service;

/// <summary>The tables, as steps from one version to the next. A step that has been released never changes.</summary>
static class Schema
{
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

    public static void Update(Db db)
    {
        db.Execute($"BEGIN EXCLUSIVE");
        var version = db.Value<int>($"PRAGMA user_version");
        if (version > steps.Length) throw new InvalidDataException("The data was written by a newer version of Kestova.");
        foreach (var step in steps[version..]) db.Execute(FormattableStringFactory.Create(step));
        if (version < steps.Length) db.Execute(FormattableStringFactory.Create($"PRAGMA user_version = {steps.Length}"));
        db.Execute($"COMMIT");
        // Written anew, any file has its tables in the same places.
        if (version < steps.Length) db.Execute($"VACUUM");
    }
}
