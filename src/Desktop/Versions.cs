using System.Diagnostics;
using System.IO.Compression;
using System.Reflection;

namespace Kestova.Desktop;

/// <summary>
/// Newer versions of the program, each whole in a folder of its own, so that an update that breaks off leaves the old one as it was.
/// A package is the published program with its node_modules, packed as a zip file.
/// </summary>
static class Versions
{
    static readonly Version ours = typeof(Versions).Assembly.GetName().Version!;

    /// <summary>Has a newer one come while this one ran?</summary>
    public static bool IsFresh { get; private set; }

    static string Program => OperatingSystem.IsWindows() ? "kestova.exe" : "kestova";

    /// <summary>Unpacks a newer version into the data folder.</summary>
    public static bool Install(string data, string package)
    {
        var all = Path.Combine(data, "program");
        var fresh = Path.Combine(all, "new");
        try
        {
            if (Directory.Exists(fresh)) Directory.Delete(fresh, recursive: true);
            ZipFile.ExtractToDirectory(package, fresh);
            var version = AssemblyName.GetAssemblyName(Path.Combine(fresh, "kestova.dll")).Version!;
            if (version <= ours || !File.Exists(Path.Combine(fresh, Program))) return false;
            foreach (var old in Installed(all).Where(v => v.Version < ours || v.Version == version)) Directory.Delete(old.Place, recursive: true);
            Directory.Move(fresh, Path.Combine(all, $"{version}"));
            IsFresh = true;
            return true;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException or BadImageFormatException)
        {
            Log.Warning($"The new version can't be unpacked: {e.Message}");
            return false;
        }
    }

    static IEnumerable<(string Place, Version Version)> Installed(string all) =>
        from place in Directory.Exists(all) ? Directory.GetDirectories(all) : [] where Version.TryParse(Path.GetFileName(place), out _) select (place, Version.Parse(Path.GetFileName(place)));

    /// <summary>Starts the newest version there is, unless it is this one. One that ends at once with an error leaves the work to this one.</summary>
    public static bool StartNewer(string data, string[] words)
    {
        var newer = Installed(Path.Combine(data, "program")).Where(v => v.Version > ours).OrderBy(v => v.Version).LastOrDefault();
        if (newer.Place is null) return false;
        using var program = Process.Start(Path.Combine(newer.Place, Program), words);
        return !program.WaitForExit(3000) || program.ExitCode == 0;
    }
}
