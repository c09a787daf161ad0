namespace Kestova.Camps;

/// <summary>Whoever was tapped rightly comes out and runs away.</summary>
public class C4_L14_V3 : IntroNextTapPart
{
    /// <summary>What the pointer looks like while the child taps.</summary>
    public Sprite? cursorTexture;
    public Vector2 hotSpot;

    /// <summary>Who runs away after each question.</summary>
    public Node[] leaving = [];

    /// <summary>Who was found, in that order.</summary>
    readonly List<Node> found = [];

    Node? pointer;

    public override void buttonCallBack(Node t)
    {
        pointer ??= PointerPicture.Over(Node, cursorTexture, hotSpot);
        if (!isCanClick) return;
        if (t.Name != answerList.ElementAtOrDefault(answerNum))
        {
            Run(ClickWrong(t));
            return;
        }
        t.ThrowStars();
        leaving.ElementAtOrDefault(answerNum)?.Show();
        Run(ClickRight(t));
        t.Hide();
        found.Add(t);
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        // Nobody stays at home for long: the last one to be found isn't the only one who hides.
        if (HasContent && found.Count > 1)
        {
            found[^2].Show();
            leaving[found.Count - 2].Hide();
        }
        if (!HasContent) pointer?.Hide();
    }
}

/// <summary>Somebody runs to each place that was tapped rightly, and meets who waits there.</summary>
public class C4_L14_V4 : IntroNextTapPart
{
    const float Way = 3;

    public Node? henryObj;

    /// <summary>For each question, where to, and what shows when that place is reached.</summary>
    public Node[] targets = [], waiting = [];

    public override void buttonCallBack(Node t)
    {
        if (isCanClick && t.Name == answerList.ElementAtOrDefault(answerNum) && targets.ElementAtOrDefault(answerNum) is { } target)
        {
            var met = waiting.ElementAtOrDefault(answerNum);
            henryObj?.MoveTo(target, Way).Then(() => met?.Show());
        }
        base.buttonCallBack(t);
    }

    // The last meeting is to be seen, too.
    public override Steps ClickRight(Node t)
    {
        if (waiting.Length > 0 && answerNum == answerList.Length - 1)
        {
            Close();
            yield return Way + 1.5f;
        }
        yield return Run(ToNext(t));
    }

    Steps ToNext(Node t) => base.ClickRight(t);
}
