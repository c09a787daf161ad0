using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Kestova.Model;
using SkiaSharp;

namespace Kestova.App;

/// <summary>Small general helpers: time, numbers, texts, files, lists and what stands on the stage.</summary>
public static partial class Utilities
{
    static readonly CultureInfo plain = CultureInfo.InvariantCulture;

    // Time.

    /// <summary>Since the beginning of 1970, UTC.</summary>
    public static double SystemTimeInMilliseconds => (DateTime.UtcNow - DateTime.UnixEpoch).TotalMilliseconds;

    public static string SystemTimeInMillisecondsString => SystemTimeInMilliseconds.ToString(plain);

    public static long SystemTicks => DateTime.Now.Ticks;

    public static DateTime dateTimeFromTicksString(string str) => new(long.Parse(str, plain), DateTimeKind.Local);

    /// <summary>Today and so many days on, as "2024_03_05"; past days count below nought.</summary>
    public static string GetFormattedDate(int daysAgo) => DateTime.Now.AddDays(daysAgo).ToString("yyyy_MM_dd", plain);

    public static DateTime GetDate(DateTime startDate, double days) => startDate.AddDays(days);

    public static DateTime StringToDateTime(string dateStr, string formatStr) => DateTime.ParseExact(dateStr, formatStr, plain);

    /// <summary>Every so many days from one date up to, but not including, another: those on the given weekdays.</summary>
    public static IEnumerable<DateTime> DatesList(DateTime from, DateTime to, int interval, IReadOnlyCollection<DayOfWeek> weeklist)
    {
        for (var date = from.Date; date < to.Date; date = date.AddDays(interval))
            if (weeklist.Contains(date.DayOfWeek)) yield return date;
    }

    /// <summary>Counts from the beginning, and gives the dates from one day to another, both included.</summary>
    public static IEnumerable<DateTime> DatesList(DateTime begin, DateTime from, DateTime to, int interval, IReadOnlyCollection<DayOfWeek> weeklist) =>
        DatesList(begin, to.Date.AddDays(1), interval, weeklist).Where(date => date >= from.Date);

    // Numbers.

    public static int BooleanToInt(bool value) => value ? 1 : 0;

    public static bool IntToBoolean(int value) => value != 0;

    public static float EaseOut(float t) => 1 - MathF.Pow(1 - t, 3);

    public static float EaseIn(float t) => t * t * t;

    /// <summary>The greatest number that divides both; 1 when there is none.</summary>
    public static int GCD(int a, int b)
    {
        for (var n = Math.Min(a, b); n > 1; n--)
            if (a % n == 0 && b % n == 0) return n;
        return 1;
    }

    /// <summary>The denominator of a decimal number: 4 for "0.25".</summary>
    public static int findnum(string str)
    {
        var point = str.IndexOf('.');
        if (point < 0) return 1;
        var whole = (int)Math.Pow(10, str.Length - point - 1);
        return int.TryParse(str.Remove(point, 1), plain, out var value) ? whole / GCD(value, whole) : 1;
    }

    // Directions and places.

    static readonly string[] m_compass = ["N", "NE", "E", "SE", "S", "SW", "W", "NW"];

    public static Vector2 Rotate(Vector2 v, float degrees) => Vector2.Transform(v, Matrix3x2.CreateRotation(degrees * MathF.PI / 180));

    public static float GetZDepth(Vector3 pos) => pos.Y / 10000 - .51f;

    public static float HorizontalDistance(Vector3 v1, Vector3 v2) => new Vector2(v1.X - v2.X, v1.Z - v2.Z).Length();

    /// <summary>The compass direction from one place to another; north is up.</summary>
    public static string GetDirectionString(Vector3 m_StartPos, Vector3 m_EndPos)
    {
        var angle = 90 - MathF.Atan2(m_EndPos.Y - m_StartPos.Y, m_EndPos.X - m_StartPos.X) * 180 / MathF.PI;
        return m_compass[(int)MathF.Round((angle + 360) % 360 / 45) % 8];
    }

    // The stage and its pointer.

    public static float WorldWidth => World.Width;

    public static float WorldHeight => World.Height;

    /// <summary>The screen's size beside that of a phone held upright.</summary>
    public static float XScale => World.Current.Screen.Width / 1080;

    public static float YScale => World.Current.Screen.Height / 1920;

    static Pointer Mouse => World.Current.Pointer;

    /// <summary>Where the mouse or the first finger presses; the lower left corner while none does.</summary>
    public static Vector2 MousePosition => Mouse.IsDown ? Mouse.Position : default;

    /// <summary>Has it gone down since the frame before?</summary>
    public static bool MouseDown => Mouse.WentDown;

    public static bool MouseUp => Mouse.WentUp;

    public static bool MouseNone => !World.Current.Pointers.Any(p => p.IsDown);

    // Nodes and pictures.

    /// <summary>Where one node stands, seen from another.</summary>
    public static Vector2 SwitchToRectTransform(Node from, Node to) => to.FromWorld(from.WorldPosition);

    public static void DestroyAllChildren(Node parent) => parent.DestroyChildren();

    /// <summary>A picture of one colour.</summary>
    public static Sprite CreateTexture(int width, int height, Color color)
    {
        using var bitmap = new SKBitmap(width, height);
        bitmap.Erase(color);
        return new(SKImage.FromBitmap(bitmap));
    }

    /// <summary>Adds a component with the values of another one.</summary>
    public static T? AddComponent<T>(Node go, T toAdd) where T : Component, new() => GetCopyOf(go.Add(new T()), toAdd);

    /// <summary>Gives a component the values of another one; null when that is of another type.</summary>
    public static T? GetCopyOf<T>(T comp, T other) where T : Component
    {
        if (comp.GetType() != other.GetType())
        {
            Log.Error($"The type \"{comp.GetType().FullName}\" of \"{comp}\" does not match the type \"{other.GetType().FullName}\" of \"{other}\"!");
            return null;
        }
        Node.CopyValues(other, comp);
        return comp;
    }

    // Texts.

    const string letters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ1234567890";

    public static readonly IReadOnlyList<string> encourageSentences =
    [
        "You could do it...Get your stuff done today!",
        "Come on now, don't slack off my friend.",
        "Diffcult time yesterday? I hope you have more success today!",
    ];

    public static readonly IReadOnlyList<string> praiseSentencse =
        ["Nice job on your Tasks yesterday!", "Awesome - keep it up!", "You're an inspiration to the coalition"];

    public static string GetEncourageString() => encourageSentences[Random.Shared.Next(encourageSentences.Count)];

    public static string GetPraiseString() => praiseSentencse[Random.Shared.Next(praiseSentencse.Count)];

    public static char CharToLower(char c) => c is >= 'A' and <= 'Z' ? (char)(c + 32) : c;

    public static string RandomString(int size) => RandomNumberGenerator.GetString(letters, Math.Max(0, size));

    public static string CalculateMD5Hash(string input) => Convert.ToHexStringLower(MD5.HashData(Encoding.ASCII.GetBytes(input)));

    public static string GetPluralWord(string word)
    {
        if (Hissing().IsMatch(word)) return word + "es";
        if (word.EndsWith("y", StringComparison.OrdinalIgnoreCase)) return VowelAndY().IsMatch(word) ? word + "s" : word[..^1] + "ies";
        if (word.EndsWith("man", StringComparison.OrdinalIgnoreCase)) return word[..^3] + "men";
        return word == "Child" ? "Children" : word + "s";
    }

    [GeneratedRegex(@"s\b|z\b|x\b|sh\b|ch\b")]
    private static partial Regex Hissing();

    [GeneratedRegex(@"(ay|ey|iy|oy|uy)\b")]
    private static partial Regex VowelAndY();

    /// <summary>Lines and their fields; nothing is quoted.</summary>
    public static List<string[]> ParseCSVFile(string fileContents, char delimiter) => [.. fileContents.Split('\n').Select(line => line.Split(delimiter))];

    /// <summary>JSON of dictionaries, lists, texts and numbers, perhaps with its quotes escaped to stand inside another text.</summary>
    public static string ConvertToJsonString(object data, bool addQuoteEscapes = false)
    {
        var json = Wire.Write(data);
        return addQuoteEscapes ? json.Replace("\\", "\\\\").Replace("\"", "\\\"") : json;
    }

    // Files.

    /// <summary>The address of a file that came with the app, such as "/splashvideo.mp4".</summary>
    public static string GetFileLocation(string relativePath) => "file://" + Path.Combine(AppContext.BaseDirectory, "Assets") + relativePath;

    public static string GetHardwareId() => Device.Id;

    /// <summary>The first file of that name, whatever its extension, in the folder or below it.</summary>
    public static string? FindFile(string fileName, string directory) =>
        Directory.EnumerateFiles(directory).FirstOrDefault(f => Path.GetFileNameWithoutExtension(f) == fileName)
        ?? Directory.EnumerateDirectories(directory).Select(d => FindFile(fileName, d)).FirstOrDefault(found => found is not null);

    /// <summary>The files that match in the folder and below it, nearer ones first.</summary>
    public static IEnumerable<string> GetFilesRecursively(string path, string searchPatter)
    {
        var folders = new Queue<string>(Directory.Exists(path) ? [path] : []);
        while (folders.TryDequeue(out var folder))
        {
            foreach (var file in Directory.EnumerateFiles(folder, searchPatter)) yield return file;
            foreach (var below in Directory.EnumerateDirectories(folder)) folders.Enqueue(below);
        }
    }

    // Lists.

    public delegate bool FilterFunc<T>(T item);

    public delegate TOut MapFunc<TOut, TIn>(TIn item);

    public static List<T> GetList<T>(T[] datas) => [.. datas];

    public static List<TOut> Map<TIn, TOut>(List<TIn> list, MapFunc<TOut, TIn> func) => list.ConvertAll(item => func(item));

    /// <summary>Takes out of the list what the function picks.</summary>
    public static void Filter<T>(List<T> list, FilterFunc<T> func) => list.RemoveAll(item => func(item));

    /// <summary>Do they hold the same things, in any order? What matches is taken out of both.</summary>
    public static bool CompareLists<T>(List<T> list1, List<T> list2)
    {
        if (list1.Count != list2.Count) return false;
        list1.RemoveAll(list2.Remove);
        return list1.Count == 0;
    }

    public static void PrintList<T>(List<T> list) => Log.Info(string.Join(", ", list));

    public static void SwapValue<T>(ref T a, ref T b) => (a, b) = (b, a);
}
