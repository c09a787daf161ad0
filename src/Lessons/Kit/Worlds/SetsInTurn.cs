namespace Kestova.Lessons;

/// <summary>Its children come one after the other: the next one as soon as all places in the present one have what they want.</summary>
public sealed class SetsInTurn : Component
{
    public Node[] Places = [];
    int shown = -1;

    protected override void OnFrame()
    {
        var done = Node.Children.TakeWhile(set => Places.Where(place => place.Parent == set).All(place => place["right"].Active)).Count();
        if (done == shown || done == Node.Children.Count) return;
        var isFirst = shown < 0;
        shown = done;
        // What was found last is still looked at.
        if (isFirst) Node.Children.ShowOnly(done);
        else After(3, () => Node.Children.ShowOnly(done));
    }
}
