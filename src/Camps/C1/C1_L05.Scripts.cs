namespace Kestova.Camps;

public class C1_L05_V1 : IntroPart;

/// <summary>Sections in pairs: in the second one, something has become of the thing.</summary>
public class C1_L05_V2 : IntroPart
{
    /// <summary>Thing i belongs to sections 2i and 2i + 1. Its first child shows it before, its second one after.</summary>
    public Node[] itemList = [];

    /// <summary>Where each thing is.</summary>
    public Node[] pages = [];

    protected override Node? Section => null;

    protected override void BeginSection()
    {
        pages.ShowOnly(sectionNo / 2);
        for (var i = 0; i < itemList.Length; i++) itemList[i].Children.ShowOnly(sectionNo > i * 2 ? 1 : 0);
        base.BeginSection();
    }
}

/// <summary>The same with glasses that are emptied.</summary>
public class C1_L05_V3 : IntroPart
{
    /// <summary>The first child of each is as full as the glass that its drinker holds.</summary>
    public Node[] itemList = [];

    /// <summary>Whoever drinks, with the others around.</summary>
    public Node[] scenes = [];

    /// <summary>Who drinks from each glass, and what comes of it.</summary>
    public Node[] drinkers = [], surprises = [];

    public Sprite[] glasses = [];

    Routine? drinking;

    protected override Node? Section => null;

    protected override void BeginSection()
    {
        drinking?.Stop();
        scenes.ShowOnly(sectionNo / 2);
        foreach (var surprise in surprises) surprise.Hide();
        for (var i = 0; i < itemList.Length; i++)
        {
            Fill(i, sectionNo > i * 2 + 1 ? 0 : 1);
            drinkers[i].Get<Actor>()!.Holds = glasses[i];
            Does(i, Pose.Hold, Feeling.None);
        }
        if (sectionNo % 2 == 1) drinking = Run(AnimateFilled(sectionNo / 2));
        base.BeginSection();
    }

    // As long as somebody drinks, one sees what.
    void Fill(int item, float share) => drinkers[item].Get<Actor>()!.Left = .4f + .6f * (itemList[item][0].Get<Picture>()!.Filled = share);

    void Does(int item, Pose pose, Feeling feeling) => (drinkers[item].Get<Actor>()!.Pose, drinkers[item].Get<Actor>()!.Feeling) = (pose, feeling);

    Steps AnimateFilled(int item)
    {
        Does(item, Pose.Drink, Feeling.None);
        for (var i = 0; i < 10; i++)
        {
            Fill(item, 1 - .1f * i);
            yield return .1f;
        }
        Fill(item, 0);
        // Up to the last drop.
        yield return 1.8f;
        drinkers[item].Get<Actor>()!.Holds = "empty glass";
        Does(item, Pose.Hold, Feeling.Yummy);
        surprises[item].Show();
    }
}

/// <summary>After a mistake the line is heard once more.</summary>
public abstract class HeardAgain : IntroPart
{
    protected virtual string Oops => "Uh Oh.";

    protected Steps Miss(Node tapped)
    {
        Player.ShowDescText(Oops);
        Player.PlayWrongClickClip();
        tapped.ShakeHead();
        yield return 1;
        PlayContent(sectionNo);
    }
}

/// <summary>Touch what is named. The buttons never come.</summary>
public class C1_L05_V4 : HeardAgain
{
    /// <summary>Thing i answers section i. Its first child is its light.</summary>
    public Node[] itemList = [];

    protected override string Oops => "Uh-Oh!";

    /// <summary>Where three sections each play.</summary>
    public Node[] pages = [];

    /// <summary>How near one comes for each section, and to which points.</summary>
    public float[] zooms = [];
    public Vector2[] views = [];

    Routine? again;

    protected override Node? Section => null;

    protected override void OnFrame() { }

    protected override void BeginSection()
    {
        // Before the page is turned, one still sees what becomes of the last thing.
        if (sectionNo % 3 == 0) After(1.1f, () => Look(0));
        else Look(.6f);
        base.BeginSection();
    }

    void Look(float seconds)
    {
        var zoom = zooms[sectionNo];
        pages.ShowOnly(sectionNo / 3);
        Node.ScaleTo(zoom, seconds).Ease(Ease.InOut);
        Node.MoveTo(-views[sectionNo] * zoom, seconds).Ease(Ease.InOut);
    }

    public void ClickItem(int itemIdx)
    {
        if (sectionNo >= SectionCount) return;
        again?.Stop();
        if (itemIdx == sectionNo)
        {
            Run(ShowClickedItem(itemList[itemIdx]));
            Player.PlayRightClickClip();
            itemList[itemIdx].ThrowStars();
            Next();
        }
        else again = Run(Miss(itemList[itemIdx]));
    }

    static Steps ShowClickedItem(Node item)
    {
        item[0].Show();
        yield return .3f;
        item[0].Hide();
    }
}

/// <summary>A guest eats or drinks this as soon as its node shows, and gets rounder.</summary>
public sealed class ServedAtTable : Component
{
    const float OnItsWay = .4f, Lasts = 3;

    public Node? Guest;

    /// <summary>What the guest does before and after the meal.</summary>
    public Pose Waits;

    public Sprite? Thing;
    public float Fills;

    protected override void OnShown() => Run(Enjoy(Guest!.Get<Actor>()!));

    Steps Enjoy(Actor guest)
    {
        yield return OnItsWay;
        (guest.Feeling, guest.Pose, guest.Holds) = (Feeling.None, Thing!.Name.StartsWith("glass", StringComparison.Ordinal) ? Pose.Drink : Pose.Eat, Thing);
        guest.Full += Fills;
        yield return Lasts;
        if (guest.Holds == Thing) (guest.Feeling, guest.Pose, guest.Holds) = (Feeling.Yummy, Waits, null);
    }
}

/// <summary>Each thing that is named goes to the one who eats or to the one who drinks.</summary>
public class C1_L05_V5 : HeardAgain
{
    const int Eater = 0, Drinker = 1;
    const float Enjoys = 1.8f;

    /// <summary>The last thing is the same as an earlier one, which comes back beside it.</summary>
    public const int Refill = 12;
    const int Again = 10;

    // Who takes thing 1, 2 and so on.
    static readonly int[] takers = [Eater, Drinker, Eater, Drinker, Eater, Eater, Drinker, Eater, Eater, Drinker, Drinker, Drinker];

    /// <summary>The things to drag. The first child of each shows it.</summary>
    public Node? dragItemsParent;

    /// <summary>With which section each of them comes.</summary>
    public int[] comes = [];

    public Node? arrowTrans, firstTutorialTarget, secondTutorialTarget;

    /// <summary>How they look, and how they look with something in the mouth.</summary>
    public Node[] eatObjects = [], drinkObjects = [];

    /// <summary>What is behind the table, for three sections each.</summary>
    public Node[] hours = [];

    /// <summary>Some sections end somewhere else: their numbers are the names of these pages.</summary>
    public Node? elsewhere;

    (Vector2 Arrow, Vector2 Item) first;
    Routine? again, enjoying;

    DragDropPart Drags => Node.Need<DragDropPart>();

    public override Steps Init()
    {
        yield return 1.5f;
        first = (arrowTrans!.LocalPosition, firstTutorialTarget!.LocalPosition);
        yield return Run(Demonstrate());
    }

    protected override void OnFrame() { }

    Steps Demonstrate()
    {
        (Drags.canDrag, Drags.needKeepDragItemChildIdx) = (false, true);
        PlayContent(sectionNo);
        eatObjects.ShowOnly(1);
        arrowTrans!.Show();
        firstTutorialTarget!.Show();
        yield return arrowTrans.MoveTo(firstTutorialTarget, .7f);
        arrowTrans.MoveTo(secondTutorialTarget!, 1);
        yield return firstTutorialTarget.MoveTo(secondTutorialTarget!, 1);
        Enjoy(drinkObjects, firstTutorialTarget);
        arrowTrans.Hide();
        firstTutorialTarget.Hide();
        (arrowTrans.LocalPosition, firstTutorialTarget.LocalPosition) = first;
        Buttons(true);
    }

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        Buttons(false);
        Run(Demonstrate());
    }

    public override void Next()
    {
        Buttons(false);
        GoToNext();
    }

    void GoToNext()
    {
        sectionNo++;
        if (sectionNo >= SectionCount)
        {
            After(.5f, EndPart);
            return;
        }
        hours.ShowOnly(sectionNo / 3);
        // The next one stands there in time, so that there are always two drinks to choose from; and in the end milk, where the cake was.
        if (sectionNo == Refill - 1) dragItemsParent![Again][0].Show();
        if (sectionNo == Refill) dragItemsParent![Refill + 1][0].Get<Picture>()!.Sprite = "glass of milk";
        Drags.canDrag = true;
        for (var i = 0; i < dragItemsParent!.Children.Count; i++)
        {
            var item = dragItemsParent[i].Need<DraggableItem>();
            // Only what is asked for can be moved.
            item.isRightDropped = !IsAsked(i);
            item.itemIdx = i;
            item.Node.Active = IsAsked(i) || i == Again && sectionNo == Refill - 1 || i > sectionNo && comes[i] <= sectionNo;
        }
        PlayContent(sectionNo);
    }

    bool IsAsked(int item) => item == sectionNo || sectionNo == Refill && item == Again;

    /// <summary>A finger is on one of the things.</summary>
    public void ClickItem(Node item)
    {
        if (!Drags.canDrag || IsAsked(dragItemsParent!.Children.ToList().IndexOf(item))) return;
        again?.Stop();
        again = Run(Miss(item));
    }

    // Whoever gets it bites at once.
    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!IsAsked(itemIdx) || takers[sectionNo - 1] != slotIdx) return;
        again?.Stop();
        Drags.canDrag = false;
        Drags.draggedItem![0].Hide();
        if (slotIdx == Eater)
            foreach (var eater in eatObjects) eater.Get<Actor>()!.Full += .3f;
        Enjoy(slotIdx == Eater ? eatObjects : drinkObjects, Drags.draggedItem!);
        Player.PlayRightClickClip();
        // Whoever enjoys it is seen from near.
        var there = elsewhere!.Child($"{sectionNo}");
        if (there is null) Look(slotIdx == Eater ? 1.35f : 1.45f, slotIdx == Eater ? 1 : -1);
        else there.Show();
        After(Enjoys, () =>
        {
            there?.Hide();
            Look(1, 0);
            GoToNext();
        });
    }

    void Look(float zoom, int side)
    {
        Node.ScaleTo(zoom, .5f).Ease(Ease.InOut);
        // What is on the table is seen above the subtitle.
        Node.MoveTo(new Vector2(side * World.Width / 2, 150) * (zoom - 1), .5f).Ease(Ease.InOut);
    }

    // One of them at a time.
    void Enjoy(Node[] poses, Node thing)
    {
        enjoying?.Stop();
        foreach (var other in new[] { eatObjects, drinkObjects }) other.ShowOnly(0);
        enjoying = Run(Swallow(poses, thing[0].Get<Picture>()!.Sprite!));
    }

    Steps Swallow(Node[] poses, Sprite thing)
    {
        var taker = poses[1].Get<Actor>()!;
        (taker.Holds, taker.Feeling) = (thing, Feeling.None);
        if (poses == eatObjects) taker.Pose = Pose.Eat;
        poses.ShowOnly(1);
        poses[1].ThrowStars();
        yield return 1;
        // Before his face one wouldn't see it.
        if (thing.Name == "🍌") (taker.Pose, taker.Feeling) = (Pose.Wave, Feeling.Chews);
        yield return 2;
        poses.ShowOnly(0);
    }
}

/// <summary>Tells its part when a finger comes down on it.</summary>
public sealed class FoodToChoose : Component, IPress
{
    public void OnPress(Pointer pointer) => Node.Above<C1_L05_V5>()!.ClickItem(Node);
}

/// <summary>The first thing falls into its place and bounces.</summary>
public class C1_L05_V6 : IntroPart
{
    public Node[] itemList = [];

    protected override Node? Section => itemList.ElementAtOrDefault(sectionNo);

    public override Steps Init()
    {
        yield return 1.5f;
        foreach (var (height, seconds) in new[] { (0, .3f), (50, .1f), (0, .1f) })
            yield return itemList[0][0].MoveLocalTo(itemList[0][0].LocalPosition with { Y = height }, seconds);
        PlayContent(sectionNo);
        isStart = true;
        Buttons(true);
    }
}

/// <summary>Whoever is named gets the ball, each time somewhere else; the last one shoots it into the goal.</summary>
public class C1_L05_V7 : HeardAgain
{
    const float Plays = 2.2f;

    /// <summary>Thing i answers section i, and its first child shows what comes of the pass. The last one shoots.</summary>
    public Node[] itemsList = [];

    /// <summary>Where each pass is played, and the goal.</summary>
    public Node[] pages = [];

    /// <summary>Who has the ball there.</summary>
    public Node[] passers = [];

    public Node? ball, finalGoalPos;
    public Clip? clipGoal;
    public bool canClick = true;

    Routine? again;

    protected override Node? Section => pages[sectionNo];

    protected override void OnFrame() { }

    public void ClickItem(int itemIdx)
    {
        if (!canClick || !isStart || itemIdx != sectionNo) return;
        again?.Stop();
        Run(ClickRight());
    }

    /// <summary>Somebody who wasn't named.</summary>
    public void ClickOther(Node friend)
    {
        if (!canClick || !isStart) return;
        again?.Stop();
        again = Run(Miss(friend));
    }

    Steps ClickRight()
    {
        // One pass at a time.
        canClick = false;
        Player.PlayRightClickClip();
        passers[sectionNo].Get<Actor>()!.Pose = Pose.Kick;
        itemsList[sectionNo][0].Show();
        yield return Plays;
        canClick = true;
        Next();
    }

    public override void Next()
    {
        if (sectionNo + 1 < SectionCount)
        {
            base.Next();
            return;
        }
        canClick = false;
        pages.ShowOnly(++sectionNo);
        Run(FinalGoal());
    }

    Steps FinalGoal()
    {
        yield return .2f;
        // Both come towards the eye.
        ball!.ScaleTo(3, .3f);
        yield return ball!.MoveTo(finalGoalPos!, .3f);
        Narrate("Goal!", clipGoal);
        finalGoalPos!.ThrowStars();
        // He is as round as the ball, rolls after it, and lies there on his head.
        itemsList[^1].Get<Actor>()!.Pose = Pose.SitOnTheGround;
        itemsList[^1].MoveTo(finalGoalPos!.Position - new Vector2(620, 60), 1.2f);
        itemsList[^1].ScaleTo(2, 1.2f);
        itemsList[^1].TurnTo(-560, 1.2f);
        yield return 2.5f;
        EndPart();
    }
}

/// <summary>Things 2 and 4 are found on the second page, the last five on the third.</summary>
public class C1_L05_V8 : ItemQuiz
{
    public Node[] pages = [];

    /// <summary>What lies beside his bed: the toys first, and then the drinks.</summary>
    public Node[] toys = [], drinks = [];

    public override void NextQuestion()
    {
        base.NextQuestion();
        pages.ShowOnly(questionNum switch { >= 5 => 2, 2 or 4 => 1, _ => 0 });
        foreach (var toy in toys) toy.Active = questionNum < 4;
        foreach (var drink in drinks) drink.Active = questionNum >= 4;
    }
}
