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

    public const int Corrupt = 11;

    const int LargestBatch = 500, Unreadable = 1, Busy = 5, ReadOnly = 8, NoDatabase = 26;

    readonly BlockingCollection<IJob> waiting = [];
    readonly string path;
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
            Schema.Update(path);
            Rescue.Keep(path);
            return new(path);
        }
        catch (SqliteException e) when (e.SqliteErrorCode == Busy)
        {
            throw new IOException($"Another service keeps its records in {Path.GetDirectoryName(path)}. This one needs a folder of its own: --data FOLDER.", e);
        }
        // A wrong bit in the header may also say that the file has another format, or that nobody may write it.
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NoDatabase or Unreadable or ReadOnly)
        {
            var damage = Rescue.Replace(path);
            log?.Invoke($"{path} was damaged. {(damage.IsTotal ? "Nothing could be read" : "What could be read goes on")}; the old file is kept as {damage.PutAside}.");
            return new(path) { Damage = damage };
        }
    }

    /// <summary>What became of the old file, when it was damaged.</summary>
    public Damage? Damage { get; private init; }

    Store(string path)
    {
        this.path = path;
        db = new(path);
        try
        {
            db.Execute($"PRAGMA locking_mode = EXCLUSIVE");
            // All is in the one file after each change. A write-ahead log would keep the newest records apart, where one wrong bit loses them.
            db.Execute($"PRAGMA journal_mode = TRUNCATE");
            db.Execute($"PRAGMA synchronous = FULL");
            db.Execute($"PRAGMA foreign_keys = ON");
            // From here on it is ours alone.
            db.Execute($"BEGIN EXCLUSIVE");
            db.Execute($"COMMIT");
        }
        catch
        {
            db.Dispose();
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
        db.Dispose();
        Rescue.Keep(path);
    }
}
