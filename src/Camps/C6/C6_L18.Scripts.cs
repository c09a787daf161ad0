namespace Kestova.Camps;

public class C6_L18_V1_data : ScreenLines;

/// <summary>Who has heard the first line may go on.</summary>
public class C6_L18_V1 : ToldScreens<C6_L18_V1_data>
{
    protected override void LineBegins(C6_L18_V1_data told, int line)
    {
        if (line > 0 && !told.isAutoLoad) Buttons(true);
    }
}

public class C6_L18_V2 : IntroModel;

public class C6_L18_V3 : FamilyQuestions
{
    protected override (string, int)[] Speakers => [("me", 0), ("wife", 5), ("grandson", 10)];
}

/// <summary>Nothing is said after an answer, and the last right one ends the part.</summary>
public class C6_L18_V5 : GuidedQuestions
{
    protected override bool IsQuick => true;

    public Node Of(Place place, IReadOnlyList<Node> back,
        (string Who, string Line, Node Page) first,
        params IReadOnlyList<(string Line, string Answer, Node Before, Node After)> asked) =>
        Of(place, back, first, [.. asked.Select(a => ((string?)null, a.Line, a.Answer, "", "", a.Before, a.After))]);

    public override Steps Init()
    {
        yield return .3f;
        BeginSection();
    }

    protected override void Answered()
    {
        if (sectionNo == problems.Length - 1) FinishPart();
        else base.Answered();
    }
}

/// <summary>When all is found one sees what it was good for: the child "then" of each picture.</summary>
public class C6_L18_V7 : FindsAll
{
    protected override Wait Praise()
    {
        base.Praise();
        pictures[questionNum].Child("then")?.Show();
        return 3;
    }
}

public class C6_L18_V6 : GapsForWords;

public class C6_L18_V4 : PagesThenWords;

public class C6_L18_V8 : TwoStoriesQuiz;

/// <summary>Of its node's children each is there for so many questions.</summary>
public sealed class TurnsWithPatients : Component
{
    public int Each = 1;

    protected override void OnFrame()
    {
        if (Node.Above<PicturesThenWords>() is { LookedFor: not null, Found: null } part) Node.Children.ShowOnly((part.Present - part.contentList.Length + 1) / Each);
    }
}

/// <summary>Whoever needs something is the first of its node's children, and the second one has got it.</summary>
public sealed class GetsWell : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<PicturesThenWords>() is { } part) Node.Children.ShowOnly(part.Found is null ? 0 : 1);
    }
}

/// <summary>Of the answers in its node only the right one and two others lie there with each question, and the room is another one.</summary>
public sealed class ThreeAtATime : Component
{
    /// <summary>For each question the two others.</summary>
    public string[] Beside = [];

    /// <summary>Where the first one lies, how far it is to the next one, and how high they lie.</summary>
    public float First = -215, Step = 450, Up = -115;

    /// <summary>What each of the three stands on, where that differs with the question.</summary>
    public Vector2[][] Feet = [];

    public Node? Rooms;

    protected override void OnFrame()
    {
        if (Node.Above<PictureQuestions>() is not { } part || part.answerList.ElementAtOrDefault(part.sectionNo) is not { } right) return;
        Rooms?.Children.ShowOnly(part.sectionNo);
        string[] now = [.. Among(right, part.sectionNo, Beside[part.sectionNo].Split(", "))];
        foreach (var answer in Node.Children)
        {
            var place = Array.IndexOf(now, answer.Name);
            (answer.Opacity, answer.Touchable) = (place < 0 ? 0 : 1, place >= 0);
            if (place >= 0) answer.Position = Feet.ElementAtOrDefault(part.sectionNo) is { } feet ? feet[place] + new Vector2(0, answer.Height * .46f) : new(First + Step * place, Up);
        }
    }
}
