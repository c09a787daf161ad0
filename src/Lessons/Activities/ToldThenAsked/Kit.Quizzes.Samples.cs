using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Several short stories with their questions, one after the other. Each counts as a whole; three mistakes in it lead on without its points.</summary>
    public static Node InSegments(params IReadOnlyList<IReadOnlyList<Word>> stories)
    {
        var segments = stories.Select(words => Later(Named("segment", TellAndTest(words, part: new IntroTestQuizPart())))).ToArray();
        foreach (var (segment, next) in segments.Zip(segments.Skip(1)))
        {
            var part = segment.Get<IntroTestQuizPart>()!;
            (part.isNext, part.m_NextObj) = (true, next);
        }
        return On(Lesson.Here, Scene(Script(new DragNextIntroTapQuizPart()), segments));
    }
}
