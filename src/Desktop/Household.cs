using System.Diagnostics;

namespace Kestova.Desktop;

/// <summary>The data folder belongs to one program at a time, so that no two write the same settings.</summary>
static class Household
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    // Held open as long as the program runs.
    static FileStream? ours;

    /// <summary>Takes the folder over; false when another one has it and comes forward.</summary>
    public static bool Enter(string folder)
    {
        // The other one may be just opening, or just closing.
        for (var waiting = Stopwatch.StartNew(); waiting.Elapsed < patience;)
            try
            {
                Directory.CreateDirectory(folder);
                ours = new(Path.Combine(folder, "in use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
                return true;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                if (!IsLocked(e)) throw Unwritable(folder, e);
                if (Doorbell.Ring(folder)) return false;
            }
        throw new Trouble("Kestova is open already. A second one needs a folder of its own: --data FOLDER.", "Kestova 已经打开了，但是没有回应。\n请先把它关掉，再打开一次。");

        // Linux, Windows and macOS have a number each for a file that somebody else holds.
        static bool IsLocked(Exception e) => (e.HResult & 0xFFFF) is 11 or 32 or 35;
    }

    public static Trouble Unwritable(string folder, Exception why) =>
        new($"Kestova can't keep anything in {folder}; another folder can be named with --data FOLDER. {why.Message}",
            $"学习记录没有地方保存：\n{folder}\n请看看磁盘是不是满了，这个文件夹能不能写入，\n然后再打开一次。");

    /// <summary>Lets another one have the folder.</summary>
    public static void Leave() => ours?.Dispose();
}
