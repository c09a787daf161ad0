namespace Kestova.Camps;

/// <summary>It goes on by itself until the child is to drag something.</summary>
public abstract class GuidedDrag<TItem, TSlot> : TouchDragPart<TItem, TSlot> where TItem : TouchItem, new() where TSlot : Slot, new()
{
    protected override void Told()
    {
        if (!IsAsking) Next();
    }

    public override void ApplyExcercisePanel()
    {
        Player.ShowDescText("");
        base.ApplyExcercisePanel();
    }
}

public class Item_C10_L02_V4 : TouchItem;
public class Slot_C10_L02_V4 : Slot;

/// <summary>The child listens to the end before it can drag what was named.</summary>
public class introDrag9Answerpart : GuidedDrag<Item_C10_L02_V4, Slot_C10_L02_V4>
{
    public override void ApplyExcercisePanel()
    {
        base.ApplyExcercisePanel();
        Begin(Listen());
    }

    Steps Listen()
    {
        isCanClick = false;
        yield return clipList.ElementAtOrDefault(sectionNo);
        isCanClick = !isTutorial;
    }
}

public class Item_C10_L06_V7 : TouchItem;
public class Slot_C10_L06_V7 : Slot;

/// <summary>What a touch has changed is looked at for a while.</summary>
public class introDrag6Answerpart : GuidedDrag<Item_C10_L06_V7, Slot_C10_L06_V7>
{
    protected override Steps correctPlay(int answer)
    {
        yield return Run(base.correctPlay(answer));
        yield return 2;
    }
}

/// <summary>Things go to their places in whatever order the child likes.</summary>
public abstract class InAnyOrder<TItem, TSlot> : GuidedDrag<TItem, TSlot> where TItem : TouchItem, new() where TSlot : Slot, new()
{
    /// <summary>The thing that is judged, from 0 on.</summary>
    [NotStored] public int curItemIndex;

    protected override bool LacksMore => true;

    public override bool isCorrectItem(Item.ItemType t)
    {
        curItemIndex = (int)t - 1;
        return true;
    }

    // Each thing has its own line.
    protected override Steps correctPlay(int answer) => base.correctPlay(curItemIndex);
}

/// <summary>A place for many things: what comes is seen where it belongs there, as "the sock".</summary>
public class ShelvedItem : TouchItem
{
    /// <summary>It was let go over a place that doesn't take it.</summary>
    [NotStored] public bool isRefused;

    public override void CheckPlacement()
    {
        isRefused = World.Overlapping(Node.WorldPosition, Reach).Any(box => box.Node.Get<Slot>() is { } slot && !slot.AcceptsItem(itemType));
        base.CheckPlacement();
        if (!isCorrectlyPlaced) return;
        Node.Parent?.Child($"the {Node.Name}")?.Show();
        Node.Hide();
    }
}

public class Item_C10_L03_V5 : ShelvedItem;
public class Slot_C10_L03_V5 : SlotPanel;
public class introDrag8Answerpart : InAnyOrder<Item_C10_L03_V5, Slot_C10_L03_V5>;

public class Item_C10_L05_V4 : ShelvedItem;
public class Slot_C10_L05_V4 : SlotPanel;

/// <summary>Whoever puts a thing into the wrong place hears why it can't stay there.</summary>
public class introDrag7Answerpart : InAnyOrder<Item_C10_L05_V4, Slot_C10_L05_V4>
{
    public string[] wrongText = [];
    public Clip?[] wrongText_audio = [];

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(wrongText.Length, wrongText_audio.Length) < answerTypeList.Length) yield return "a line for each thing that lies wrong";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Beside all places it goes back without a word.
    public override Steps ClickWrong(Node t)
    {
        if (t.Get<Item_C10_L05_V4>() is { isRefused: true } item) Begin(wrongPlay((int)item.itemType - 1));
        yield break;
    }

    public Steps wrongPlay(int index)
    {
        yield return Narrate(wrongText[index], wrongText_audio[index]);
    }
}
