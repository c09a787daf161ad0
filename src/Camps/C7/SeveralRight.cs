namespace Kestova.Camps;

/// <summary>A question may want several things. Each counts once and keeps its mark until the next question.</summary>
public abstract class SeveralRight : LookThenTap
{
    /// <summary>How many of them are found.</summary>
    [NotStored] public int quizSubIdx;

    int[] Wanted => [.. Current!._answer.Split(',').Select(int.Parse)];

    protected override bool IsAnswer(Node choice) => Current is not null && Wanted.Contains(Array.IndexOf(btnsList, choice));

    protected override void TellQuestion()
    {
        quizSubIdx = 0;
        base.TellQuestion();
    }

    protected override bool CheckMultiAnswer(int itemIdx) =>
        btnsList[itemIdx]["right"].Active || (needOrderInTwoTapClick ? Wanted[quizSubIdx] == itemIdx : Wanted.Contains(itemIdx));

    protected override Steps ClickRightItem(int itemIdx)
    {
        var mark = btnsList[itemIdx]["right"];
        if (mark.Active) yield break;
        mark.Show();
        Found();
        if (++quizSubIdx < Wanted.Length) yield break;
        Open(false);
        Gladden();
        var mine = Round;
        yield return Run(AllFound());
        if (mine == Round) NextQuestion();
    }

    protected virtual void Found() { }

    /// <summary>What is said, or waited for, before the next question.</summary>
    protected abstract Steps AllFound();
}

/// <summary>Two people look for their things, and each has an answer of its own to every wrong one.</summary>
public class FindsForTwo : SeveralRight
{
    /// <summary>The first one's answers, thing by thing; the second one's turn comes with question <see cref="SecondFrom"/>.</summary>
    public string[] sallyItemContents = [], dickItemContents = [];
    public Clip?[] sallyItemClips = [], dickItemClips = [];

    const int SecondFrom = 2;

    protected override void Found()
    {
        _audioSource.Stop();
        Player.ShowDescText("");
    }

    protected override Steps AllFound()
    {
        yield return 1.5f;
    }

    protected override Steps ClickWrongItem(int itemIdx)
    {
        MarkWrong(itemIdx);
        var (lines, clips) = questionNum < SecondFrom ? (sallyItemContents, sallyItemClips) : (dickItemContents, dickItemClips);
        Narrate(lines[itemIdx], clips[itemIdx]);
        yield return Wait.Frame;
    }
}

/// <summary>Each of four pictures has its own answer to each question that it doesn't fit.</summary>
public class WrongByPicture : LookThenTap
{
    /// <summary>What the first, second, third and fourth picture say, question by question.</summary>
    public Clip?[] firstWrongClips = [], secondWrongClips = [], thirdWrongClips = [], fourthWrongClips = [];

    protected override Steps ClickWrongItem(int itemIdx)
    {
        MarkWrong(itemIdx);
        if (partType is not (Type.intro or Type.quiz)) yield break;
        Clip?[][] all = [firstWrongClips, secondWrongClips, thirdWrongClips, fourthWrongClips];
        var clip = all.ElementAtOrDefault(itemIdx)?.ElementAtOrDefault(questionNum);
        // What is read is what is heard.
        if (Explains) Narrate(clip is null ? Current!._wrongDescription ?? "" : clip.Name[(clip.Name.IndexOf(':') + 1)..], clip);
        if (partType == Type.quiz) WrongAnswer();
        yield return Wait.Frame;
    }
}
