namespace Kestova.Camps;

/// <summary>What was tapped rightly is gone at once.</summary>
public class C4_L14_V3 : IntroNextTapPart
{
    /// <summary>What the pointer looks like while the child taps.</summary>
    public Sprite? cursorTexture;
    public Vector2 hotSpot;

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
        Run(ClickRight(t));
        t.Hide();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (!HasContent) pointer?.Hide();
    }
}

/// <summary>Somebody runs to each place that was tapped rightly.</summary>
public class C4_L14_V4 : IntroNextTapPart
{
    public Node? henryObj;

    /// <summary>For each question, where to.</summary>
    public Node[] targets = [];

    public override void buttonCallBack(Node t)
    {
        if (isCanClick && t.Name == answerList.ElementAtOrDefault(answerNum) && targets.ElementAtOrDefault(answerNum) is { } target) henryObj?.MoveTo(target, 3);
        base.buttonCallBack(t);
    }
}
