namespace Kestova.Camps;

/// <summary>A camp-test question: drag what is asked for to its place. What earlier questions asked for is put away.</summary>
public class C3_L25_V1 : TestDragPart
{
    readonly HashSet<int> asked = [];

    public override void ShowObject(int index)
    {
        // In any order, what lies there for later questions has to stay.
        foreach (var i in asked.Where(i => i < index)) itemTranforms.ElementAtOrDefault(i)?.Hide();
        asked.Add(index);
        base.ShowObject(index);
    }

    public override void ClickRight(Node t)
    {
        base.ClickRight(t);
        Run(NextStep(true, correctDelay));
    }
}
