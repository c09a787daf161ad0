namespace Kestova.Camps;

static class WholeSentences
{
    /// <summary>A gap is an empty box, and pictures go on (see <see cref="HappensWithWords"/>) as soon as their sentence is whole.</summary>
    public static Node GoOn(this Node scene)
    {
        // What stands in a gap would be read as part of the sentence.
        foreach (var slot in scene.AllBelow<InventorySlot>()) slot.Node.Child("text")?.Get<Label>()?.Color = Color.Clear;
        scene.Add(new GoesOnWhenWhole());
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
