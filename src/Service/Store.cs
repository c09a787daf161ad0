using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;

namespace Kestova.Service;

/// <summary>
/// All state, in one file. One thread does all work on it, in order: it takes whatever waits into one transaction and answers only after
/// the commit. So an answered change is on the disk, and many callers share one wait for it.
/// </summary>
sealed class Store : IDisposable
{
    interface IJob
    {
        void Run(Db db);
        void Answer(Exception? failure);
    }

    sealed class Job<T>(Func<Db, T> work) : IJob
    {
        readonly TaskCompletionSource<T> answer = new(TaskCreationOptions.RunContinuationsAsynchronously);
        T? result;
        Exception? refusal;

        public Task<T> Task => answer.Task;

        // A savepoint of its own: what one caller did wrong takes nothing from the others.
        public void Run(Db db)
        {
            db.Execute($"SAVEPOINT job");
            try
            {
                result = work(db);
            }
            catch (Exception e)
            {
                refusal = e;
                db.Execute($"ROLLBACK TO job");
            }
            db.Execute($"RELEASE job");
        }

        public void Answer(Exception? failure)
        {
            if ((refusal ?? failure) is { } e) answer.SetException(e);
            else answer.SetResult(result!);
        }
    }

    // Waits for the commit of what was deleted before it.
    sealed class Cleaning(Store store) : IJob
    {
        readonly TaskCompletionSource done = new(TaskCreationOptions.RunContinuationsAsynchronously);

        public Task Task => done.Task;

        public void Run(Db db) { }

        public void Answer(Exception? failure)
        {
            try
            {
                store.WriteAnew();
                done.SetResult();
            }
            catch (Exception e)
            {
                done.SetException(e);
            }
        }
    }

    const int LargestBatch = 500, SecondsToWait = 2, Busy = 5, Corrupt = 11, NoDatabase = 26;

    readonly BlockingCollection<IJob> waiting = [];
    readonly string path;
    readonly SqliteConnection connection;
    readonly Db db;
    readonly Thread worker;

    /// <summary>Opens the file. One that is damaged is put aside for somebody who can mend it, and what can still be read goes on in a new one.</summary>
    public static Store Open(string path, Action<string>? log = null)
    {
        var rescued = path + ".rescued";
        // A rescue was cut off between its last two steps.
        if (!File.Exists(path) && File.Exists(rescued)) File.Move(rescued, path);
        try
        {
            return new(path);
        }
        catch (SqliteException e) when (e.SqliteErrorCode == Busy)
        {
            throw new IOException($"Another service keeps its records in {Path.GetDirectoryName(path)}. This one needs a folder of its own: --data FOLDER.", e);
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NoDatabase)
        {
            var aside = Rescue.Replace(path);
            log?.Invoke($"{path} was damaged. What could be read goes on; the old file is kept as {aside}.");
            return new(path) { PutAside = aside };
        }
    }

    /// <summary>Where the old file lies, when it was damaged.</summary>
    public string? PutAside { get; private init; }

    public Store(string path)
    {
        this.path = path;
        // It tells of children, so other users of the machine can't read it.
        if (!OperatingSystem.IsWindows()) new FileStream(path, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite }).Dispose();
        connection = new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = SecondsToWait }.ToString());
        db = new(connection);
        try
        {
            connection.Open();
            db.Execute($"PRAGMA locking_mode = EXCLUSIVE");
            // All is in the one file after each change. A write-ahead log would keep the newest records apart, where one wrong bit loses them.
            db.Execute($"PRAGMA journal_mode = TRUNCATE");
            db.Execute($"PRAGMA synchronous = FULL");
            db.Execute($"PRAGMA foreign_keys = ON");
            Schema.Update(db);
            if (db.Value<string>($"PRAGMA integrity_check(1)") != "ok") throw new SqliteException("The file is damaged.", Corrupt);
        }
        catch
        {
            Close();
            throw;
        }
        worker = new(Work) { IsBackground = true, Name = "Kestova store" };
        worker.Start();
    }

    /// <summary>Does the work as one change: whole and lasting when the task succeeds, undone when the work throws.</summary>
    public Task<T> Do<T>(Func<Db, T> work)
    {
        var job = new Job<T>(work);
        waiting.Add(job);
        return job.Task;
    }

    /// <summary>Leaves nothing to read of what was deleted, neither between the records nor in damaged files.</summary>
    public Task Clean()
    {
        var job = new Cleaning(this);
        waiting.Add(job);
        return job.Task;
    }

    void WriteAnew()
    {
        Rescue.Forget(path);
        db.Execute($"VACUUM");
    }

    void Work()
    {
        var batch = new List<IJob>();
        foreach (var first in waiting.GetConsumingEnumerable())
        {
            batch.Add(first);
            while (batch.Count < LargestBatch && waiting.TryTake(out var next)) batch.Add(next);
            var failure = Commit(batch);
            foreach (var job in batch) job.Answer(failure);
            batch.Clear();
        }
    }

    Exception? Commit(List<IJob> batch)
    {
        try
        {
            db.Execute($"BEGIN IMMEDIATE");
            foreach (var job in batch) job.Run(db);
            db.Execute($"COMMIT");
            return null;
        }
        catch (Exception e)
        {
            // A full disk may have ended the transaction already.
            if (db.IsInTransaction) db.Execute($"ROLLBACK");
            return e;
        }
    }

    public void Dispose()
    {
        waiting.CompleteAdding();
        worker.Join();
        Close();
    }

    void Close()
    {
        db.Dispose();
        connection.Dispose();
    }
}
