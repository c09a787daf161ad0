namespace Kestova.Camps;

/// <summary>Two friends answer each question, "pip,panda", and something flies from the first to the second: the child "obj" of the giver's second child.</summary>
public class C4_L06_V4 : IntroNextTwoTap
{
    Delayed? landing;

    public override Steps CorrectedAnswer()
    {
        Give();
        yield return 2.1f;
        Forget();
        NextQuestion();
    }

    void Give()
    {
        // Whoever was touched first: the line says who gives.
        var (giver, taker) = firstObj is { } first && Answer.StartsWith(first.Name) ? (firstObj, secondObj) : (secondObj, firstObj);
        if (GiftOf(giver) is null) (giver, taker) = (taker, giver);
        if (GiftOf(giver) is not { } gift) return;
        // The last one is still with its new owner.
        landing?.Cancel();
        gift.Hide();
        gift.Raised = true;
        var flight = gift.Need<C_MovingObj>();
        (flight.target, flight.interval) = (taker, 2);
        // One hands it over, and the other holds out both hands.
        if (giver?.Below<Actor>() is { } gives) (gives.Pose, gives.Holds) = (Pose.Point, null);
        if (taker?.Below<Actor>() is { } waits) (waits.Pose, waits.Holds) = (Pose.Beg, null);
        // It flies as soon as it shows, and hidden it is home again.
        gift.Show();
        landing = After(3, () =>
        {
            gift.Hide();
            if (taker?.Below<Actor>() is { } happy) (happy.Pose, happy.Holds) = (Pose.Hold, gift.Below<Picture>()?.Sprite);
        });
    }

    /// <summary>For the next question everybody holds what they have to give.</summary>
    public void TakeTheirOwn(IEnumerable<Node> friends)
    {
        landing?.Cancel();
        foreach (var friend in friends)
        {
            if (GiftOf(friend) is not { } gift || friend.Below<Actor>() is not { } holder) continue;
            gift.Hide();
            (holder.Pose, holder.Holds) = (Pose.Hold, gift.Below<Picture>()?.Sprite);
        }
    }

    static Node? GiftOf(Node? friend) => friend?.Children.ElementAtOrDefault(1)?.Child("obj");
}

/// <summary>Three guests stand there with each question, and others come for the next one.</summary>
public sealed class C4_L06_V4_Guests : Component
{
    public C4_L06_V4? part;
    public Node[] friends = [], rooms = [];

    /// <summary>For each question their names, from left to right.</summary>
    public string[] there = [];

    int shown = -1;

    protected override void OnFrame()
    {
        if (Math.Clamp(part!.answerNum, 0, there.Length - 1) is var question && question == shown) return;
        shown = question;
        rooms.ShowOnly(question);
        part.TakeTheirOwn(friends);
        string[] now = there[question].Split(',');
        foreach (var friend in friends)
        {
            var place = Array.IndexOf(now, friend.Name);
            friend.Active = place >= 0;
            if (place >= 0) friend.Position = new((place - 1) * 580, friend.Position.Y);
        }
    }
}

/// <summary>Each right answer uncovers a picture of the same name, which takes the place of the one before.</summary>
public class C4_L06_V7 : CardQuizPart
{
    public string initStr = "";
    public Clip? initAudio;

    /// <summary>What the pointer looks like meanwhile.</summary>
    public Sprite? cursorTexture;
    public Vector2 hotSpot;

    public Node[] answer_list = [];

    Node? pointer;

    protected override void OnStart()
    {
        pointer = PointerPicture.Over(Node, cursorTexture, hotSpot);
        base.OnStart();
    }

    public override Steps EndTutorial()
    {
        yield return Narrate(initStr, initAudio, cut: false);
        Run(Init());
    }

    public override Steps ClickedRight(Node t)
    {
        foreach (var old in answer_list) old.Hide();
        answer_list.First(p => p.Name == t.Get<CardIdentifier>()!._identifier).Show();
        // What was a "parcel red" is an "open parcel red" now.
        if (t.Child("parcel")?.Below<Picture>() is { } parcel) parcel.Sprite = $"open {parcel.Sprite!.Name}";
        return base.ClickedRight(t);
    }

    // All of them are closed again.
    protected override void TellQuestion()
    {
        foreach (var card in cardTransList)
            if (card.Child("parcel")?.Below<Picture>() is { } parcel) parcel.Sprite = parcel.Sprite!.Name.Replace("open ", "");
        base.TellQuestion();
    }

    public override void FinishPart()
    {
        pointer?.Hide();
        base.FinishPart();
    }
}

/// <summary>The first three answers are tapped; the places for the others come after them.</summary>
public class C4_L06_V8 : CardDragPart
{
    /// <summary>What comes of each answer, by its name. It has the stage to itself until the next question.</summary>
    public Node[] then = [];

    bool IsTapped => questionNum <= 2;

    protected override bool? IsRight(Node choice) => IsTapped && choice.Get<CardIdentifier>()?._identifier == Current?._answer;

    protected override void OnStart()
    {
        base.OnStart();
        dragItemList.Equip(dragItems, OnCardClick);
    }

    protected override void TellQuestion()
    {
        foreach (var page in then) page.Hide();
        foreach (var slot in slotItemList) slot.Active = !IsTapped;
        base.TellQuestion();
    }

    public void OnCardClick(CardIdentifier card)
    {
        if (canClick && IsTapped) Run(IsRight(card.Node) == true ? BtnClickedRight(card.Node) : ClickWrong(card.Node));
    }

    /// <summary>Whoever gets a present does something with it.</summary>
    public override Steps ClickedRight(Node t)
    {
        Happens();
        return base.ClickedRight(t);
    }

    void Happens() => then.FirstOrDefault(page => page.Name == Current?._answer)?.Show();

    public override void FinishPart()
    {
        foreach (var page in then) page.Hide();
        base.FinishPart();
    }

    Steps BtnClickedRight(Node t)
    {
        Happens();
        t.Child("right")?.Show();
        Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }
}
