namespace Kestova.Lessons;

/// <summary>The questions of a camp test, in groups.</summary>
public sealed class stTestContent
{
    public int camp_number = 1;
    public int total_count = 100;
    public List<stTestComponent> child_list = [];
}

/// <summary>A group: questions <see cref="index"/> to <see cref="index"/> + <see cref="count"/> - 1, counted from 0, asked by the <see cref="TestPart"/> on its holder.</summary>
public sealed class stTestComponent
{
    public int index;
    public int count;
    public bool isRelated;
    public Node? parent;
}

/// <summary>Shows one question of a camp test at a time and reports its answer once.</summary>
public sealed class TestManage : Component, IChecked
{
    public stTestContent m_TestContent = new();

    /// <summary>How the test's story ends, whatever its marks are: the pages of a <see cref="TestPart"/>'s introduction.</summary>
    public Node? ending;

    /// <summary>The question on stage, counted from 0.</summary>
    [NotStored] public int sectionNo;

    /// <summary>Counts the questions shown, so that a late report can tell whether its question is over.</summary>
    internal int Turn { get; private set; }

    bool isAsking;
    int openGroup = -1;
    Routine? showing, telling;

    public IEnumerable<string> Lacks()
    {
        var next = 0;
        foreach (var group in m_TestContent.child_list)
        {
            if (group.index != next) yield return $"a group that begins with question {next}";
            if (group.parent?.Get<TestPart>() is null) yield return $"a TestPart for the questions from {group.index}";
            next = group.index + group.count;
        }
        if (next != m_TestContent.total_count) yield return $"groups for all {m_TestContent.total_count} questions";
    }

    public void LoadQuestion(int index)
    {
        var group = GetChildIndexForQuestion(index);
        if (group < 0) return;
        sectionNo = index;
        isAsking = true;
        Turn++;
        showing?.Stop();
        showing = Run(ShowQuestion(group, index - m_TestContent.child_list[group].index));
    }

    // A group is introduced when it comes up, whichever of its questions is asked first; the first group after a moment's quiet.
    Steps ShowQuestion(int order, int place)
    {
        ShowParent(order);
        var part = m_TestContent.child_list[order].parent!.Get<TestPart>()!;
        if (order == openGroup)
        {
            part.LoadQuestion(place);
            yield break;
        }
        openGroup = order;
        if (order == 0) yield return 1.5f;
        for (var first = part.FirstQuestion(place); first.MoveNext();) yield return first.Current;
    }

    /// <summary>Reports the answer to the question on stage, whose group becomes the current one.</summary>
    public void SendResult(bool bCorrect)
    {
        var (player, group) = (GameManager.instance, GetChildIndexForQuestion(sectionNo));
        if (isAsking && group != player.currentChildTestIndex)
        {
            Log.Warning($"Question from child {group} being answered while in child {player.currentChildTestIndex}");
            player.ForceSetCurrentChildIndex(group);
        }
        SendResultLegacy(bCorrect);
    }

    /// <summary>The same without a look at the groups. One answer counts for each question shown.</summary>
    public void SendResultLegacy(bool bCorrect)
    {
        if (!isAsking) return;
        Close();
        GameManager.instance.DoTestAnswer(sectionNo + 1, bCorrect);
    }

    /// <summary>No answer counts until another question shows.</summary>
    internal void Close() => isAsking = false;

    /// <summary>All questions are answered.</summary>
    internal void TellEnd()
    {
        if (ending?.Get<TestPart>() is not { } last) return;
        ShowParent(-1);
        ending.Show();
        telling = last.Run(last.Introduce());
    }

    internal Steps AfterEnd(Action then)
    {
        if (telling is not null) yield return telling;
        then();
    }

    public int GetChildIndexForQuestion(int questionIndex) =>
        m_TestContent.child_list.FindIndex(g => questionIndex >= g.index && questionIndex < g.index + g.count);

    public void ShowParent(int index) => m_TestContent.child_list.Select(g => g.parent).ShowOnly(index);
}
