namespace Kestova.Camps;

/// <summary>Its children are pages, one for each mark. With a mark its page fills the stage, until the next question. What is told before the questions stays until the next page.</summary>
public sealed class PagesOfMarks : Component
{
    public Node[] Marks = [];

    // Marks may stay on what is found, or only pulse, so the latest counts until the next question.
    bool[] known = [];
    int latest = -1, asked = -1;
    bool wasTelling;

    protected override void OnFrame()
    {
        bool[] now = [.. Marks.Select(mark => mark.Active)];
        for (var i = 0; i < now.Length; i++)
            if (now[i] && !known.ElementAtOrDefault(i)) latest = i;
        known = now;
        var quiz = Node.Above<QuizPart>()!;
        var isTelling = quiz is SectionsThenCards told && told.sectionNo < told.contentList.Length;
        if (quiz.canClick || quiz.questionNum != asked || wasTelling && !isTelling) latest = -1;
        (asked, wasTelling) = (quiz.questionNum, isTelling);
        if (latest < 0 && asked < 0 && isTelling) return;
        foreach (var (i, page) in Node.Children.Index()) page.Active = i == latest;
    }
}
