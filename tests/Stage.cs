using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The engine's stage, on which an error in the log fails the test at once. The app goes on after one, so nothing else would notice.</summary>
public class Stage : Kestova.Engine.Stage
{
    public Stage() => World.Logged += (level, text) =>
    {
        if (!ExpectsErrors) FailOnError(level, text);
    };

    /// <summary>For tests of what happens after an error.</summary>
    public bool ExpectsErrors { get; set; }

    internal static void FailOnError(LogLevel level, string text)
    {
        if (level == LogLevel.Error) Assert.Fail(text);
    }
}

/// <summary>The same for lessons.</summary>
public class LessonStage : Kestova.Lessons.LessonStage
{
    public LessonStage(ILessonContent content, int seed = 1) : base(content, seed) => World.Logged += Stage.FailOnError;
}
