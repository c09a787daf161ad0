using System.Text.Json;

namespace Kestova.Engine;

/// <summary>
/// Whole numbers and texts by key, in one file that only its user can read. Each change replaces the file whole,
/// so that a crash at any moment leaves the old settings or the new ones.
/// </summary>
public sealed class Settings
{
    readonly string path;
    readonly Lock gate = new();
    readonly Dictionary<string, JsonElement> values;

    public Settings(string path)
    {
        this.path = path;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        values = Read(path);
    }

    /// <summary>Where they lie, with whatever else this installation keeps.</summary>
    public string Folder => Path.GetDirectoryName(Path.GetFullPath(path))!;

    static Dictionary<string, JsonElement> Read(string path)
    {
        if (!File.Exists(path)) return [];
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllBytes(path)) ?? [];
        }
        catch (JsonException)
        {
            Log.Warning("the settings can't be read and begin anew; the old file is kept beside them");
            File.Copy(path, path + ".damaged", overwrite: true);
            return [];
        }
    }

    public bool Has(string key)
    {
        lock (gate) return values.ContainsKey(key);
    }

    public int Int(string key, int otherwise = 0)
    {
        lock (gate) return values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) ? number : otherwise;
    }

    public string Text(string key, string otherwise = "")
    {
        lock (gate) return values.TryGetValue(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : otherwise;
    }

    public void Set(string key, int value) => Set(key, JsonSerializer.SerializeToElement(value));

    public void Set(string key, string value) => Set(key, JsonSerializer.SerializeToElement(value));

    void Set(string key, JsonElement value)
    {
        lock (gate)
        {
            if (values.TryGetValue(key, out var before) && JsonElement.DeepEquals(before, value)) return;
            values[key] = value;
            Save();
        }
    }

    public void Delete(string key)
    {
        lock (gate)
            if (values.Remove(key)) Save();
    }

    /// <summary>Deletes every key that begins with these letters.</summary>
    public void DeleteAll(string beginning)
    {
        lock (gate)
        {
            var found = values.Keys.Where(key => key.StartsWith(beginning, StringComparison.Ordinal)).ToArray();
            foreach (var key in found) values.Remove(key);
            if (found.Length > 0) Save();
        }
    }

    public void Clear()
    {
        lock (gate)
        {
            values.Clear();
            Save();
        }
    }

    // A full disk must keep nobody from playing; the next change saves everything.
    void Save()
    {
        try
        {
            AtomicFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(values));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"the settings can't be saved: {e.Message}");
        }
    }
}

/// <summary>Writes files whole: beside the old one first, then in its place.</summary>
public static class AtomicFile
{
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var draft = path + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var file = new FileStream(draft, options))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        File.Move(draft, path, overwrite: true);
    }
}
