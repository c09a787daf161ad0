namespace Kestova.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>The engine's log. Each world can listen to what is said while it runs.</summary>
public static class Log
{
    /// <summary>Where lines go that no world listens to.</summary>
    public static Action<LogLevel, string> Fallback { get; set; } = (level, text) => Console.Error.WriteLine(level == LogLevel.Info ? text : $"{level}: {text}");

    public static void Info(string text) => Write(LogLevel.Info, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text, Exception? cause = null) => Write(LogLevel.Error, cause is null ? text : $"{text}\n{cause.StackTrace}");

    static void Write(LogLevel level, string text) => (World.Running?.Logged ?? Fallback)(level, text);
}
