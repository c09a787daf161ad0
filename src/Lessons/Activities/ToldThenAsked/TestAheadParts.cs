namespace Kestova.Lessons;

/// <summary>Drags after which the next question's things show at once, while the answer is still on its way.</summary>
public abstract class TestAheadPart : TestDragPart
{
    public override void ClickRight(Node t)
    {
        base.ClickRight(t);
        ShowObject(sectionNo + 1);
        Run(NextStep(true, correctDelay));
    }

    public override void ClickWrong(Node t)
    {
        base.ClickWrong(t);
        // First it shakes its head.
        var next = sectionNo + 1;
        After(wrongDelay, () => ShowObject(next));
    }
}

/// <summary>Cards are called by numbers, and the wrong sign with the same number shakes them. A pin jumps to each press.</summary>
public class TestPinPart : TestOneTapPart
{
    public Node? _mouse, _wrongParent;

    bool wasDown;

    protected override void OnStart()
    {
        _mouse?.Hide();
        base.OnStart();
    }

    protected override void OnFrame()
    {
        var isDown = World.Pointer.IsDown;
        if (isDown && !wasDown)
        {
            _mouse?.Show();
            _mouse?.PointAt(World.Pointer.Position);
        }
        wasDown = isDown;
    }

    public override Steps ClickedWrong(Node? t)
    {
        ShowWrongSign(_wrongParent![int.Parse(t!.Name)]);
        yield break;
    }
}

/// <summary>What is rightly placed is gone.</summary>
public class VanishingDragItem : TestDragItem
{
    public override void CheckPlacement()
    {
        isHide = false;
        base.CheckPlacement();
        if (isCorrectlyPlaced) Node.Hide();
    }
}
