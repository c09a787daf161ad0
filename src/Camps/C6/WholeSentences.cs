namespace Kestova.Camps;

static class WholeSentences
{
    /// <summary>Pictures go on (see <see cref="HappensWithWords"/>) as soon as their sentence is whole.</summary>
    public static Node GoOn(this Node scene)
    {
        scene.Add(new GoesOnWhenWhole());
        return scene.WithEmptyGaps();
    }

    /// <summary>A gap speaks for itself: nothing is written in it.</summary>
    public static Node WithEmptyGaps(this Node scene)
    {
        foreach (var gap in scene.AllBelow<InventorySlot>()) gap.Node.Child("text")?.Get<Label>()?.Color = Color.Clear;
        return scene;
    }
}

public sealed class GoesOnWhenWhole : Component
{
    bool isWhole;

    protected override void OnFrame()
    {
        var now = Node.Get<GapQuizPart>()?.answerText is { Text.Length: > 0 };
        if (now == isWhole) return;
        isWhole = now;
        foreach (var then in Node.AllBelow<Consequence>().Where(then => !now || then.Node.Parent!.Shown).ToArray()) then.Node.Active = now;
    }
}
