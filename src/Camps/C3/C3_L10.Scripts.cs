namespace Kestova.Camps;

/// <summary>Things are told where they stand, and then the child taps them.</summary>
public class C3_L10_V2 : IntroTapPart;

/// <summary>A bucket goes wherever the finger goes, and jumps when something right is found.</summary>
public class C3_L10_V3 : CardQuizPart
{
    // It hangs beside the finger, so that what is tapped can be seen.
    static readonly Vector2 beside = new(-100, 0);

    /// <summary>With the children "stand" and "anim".</summary>
    public Node? bucketObj;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(new[] { bucketObj }.Without("stand", "anim"));

    protected override void OnFrame()
    {
        if (World.Pointer.Position != Vector2.Zero) SetBucketPointerPosition(World.Pointer.Position);
    }

    public void SetBucketPointerPosition(Vector2 at)
    {
        bucketObj!.Show();
        bucketObj.WorldPosition = at + beside;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        foreach (var card in cardList)
            if (isAddClick && card.Get<Picture>() is { } picture) picture.TouchAlpha = .1f;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        Jump(true);
        Fill(t);
        t["right"].Show();
        yield return Praise(t, rings: false);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
        Jump(false);
    }

    /// <summary>What is found lies in the bucket from now on and looks out of it.</summary>
    void Fill(Node found)
    {
        if (found["waits"].Below<Picture>() is not { } picture) return;
        var inside = bucketObj!.Child("inside") ?? bucketObj.Add(Kit.Named("inside", new Node()), 0);
        var i = inside.Children.Count;
        var thing = inside.Add(Make.Pic(picture.Sprite, (i % 3 - 1) * 58, 118 + i / 3 * 46, 100));
        thing.Touchable = false;
        // Whoever is at home in the sea doesn't stay.
        if (picture.Sprite!.Name is "🦀" or "🐠") thing.MoveLocalTo(new(-260, 330), .7f).Delay(1.2f).Then(thing.Destroy);
    }

    void Jump(bool on)
    {
        bucketObj!["stand"].Active = !on;
        bucketObj["anim"].Active = on;
    }
}

/// <summary>
/// Cards glide to their places while they are told, all but the last one, which shakes its head. Then the child drags them there in the same order.
/// </summary>
public class C3_L10_V4 : IntroDragPart
{
    const float Lower = 60;

    Node Card => cards[sectionNo].Node;

    protected override void OnStart() => Play();

    // The buttons come when a card has arrived.
    protected override void OnFrame() { }

    void Play()
    {
        Buttons(false);
        isStart = true;
        Begin(PlayAnimation());
    }

    public Steps PlayAnimation()
    {
        if (sectionNo < introSectionCount) Card["wrong"].Hide();
        PlayContent(sectionNo);
        yield return clipList.ElementAtOrDefault(sectionNo);
        if (sectionNo == introSectionCount)
        {
            ApplyCardDraggable();
            // Whoever builds has to remember that it doesn't belong there.
            cards[^1].Node["wrong"].Hide();
            if (isTutorial) Run(StartTutorial());
            else NextQuestion();
            yield break;
        }
        if (sectionNo == introSectionCount - 1) Card["wrong"].Show();
        else
        {
            Card.Fill();
            yield return Card.MoveTo(itemTranforms[sectionNo], 1);
        }
        Buttons(true);
    }

    public override void Next()
    {
        if (sectionNo >= introSectionCount) return;
        sectionNo++;
        Play();
    }

    public override void Previous()
    {
        if (sectionNo >= introSectionCount) return;
        Card.Fill();
        Card.LocalPosition -= new Vector2(0, Lower);
        sectionNo = Math.Max(0, sectionNo - 1);
        Play();
    }

    public override void Refresh()
    {
        if (sectionNo >= introSectionCount)
        {
            AskAgain();
            return;
        }
        Card.Fill();
        Play();
    }

    public override void Repeat()
    {
        if (sectionNo < introSectionCount) Play();
    }

    /// <summary>All lie at home again, and all but the last one can be dragged.</summary>
    public void ApplyCardDraggable()
    {
        foreach (var card in cards[..^1])
        {
            card.Node.Fill();
            card.isDraggable = true;
        }
    }
}

/// <summary>Pictures are told, and then each shows its word without one letter, which the child taps.</summary>
public class C3_L10_V5 : IntroTapPart
{
    /// <summary>One for each section.</summary>
    public Sprite?[] _sprites = [];
    public Picture? _image;

    /// <summary>They show when the questions begin.</summary>
    public Node? textPanel, letterPanel;

    /// <summary>The word with its gap, and the whole word.</summary>
    public Label? putText, correctTxt;

    Question? Asked => problems.ElementAtOrDefault(sectionNo);

    // One picture serves all sections.
    protected override Node? Section => null;

    protected override void BackToStart() => LightUp(0);

    protected override void BeginQuestions()
    {
        textPanel!.Show();
        letterPanel!.Show();
        base.BeginQuestions();
    }

    public override void PlayContent(int order)
    {
        _image!.Sprite = _sprites.ElementAtOrDefault(order);
        if (!IsAsking)
        {
            base.PlayContent(order);
            return;
        }
        putText!.Text = Asked?._questionText ?? "";
        Narrate("Which letter is missing?", Asked?._questionAudio);
    }

    public override Steps ClickRight(Node t)
    {
        Close();
        (putText!.Text, correctTxt!.Text) = ("", Asked!._answer);
        t.Shine();
        yield return Narrate("That's right.", rightAudio);
        correctTxt.Text = "";
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = sectionNo;
        _clickWrongCount++;
        ShowWrongSign(t.Child("wrong"));
        yield return Narrate("No, that's not right.", wrongAudio);
        // Another tap may have been right meanwhile.
        if (mine == sectionNo && isCanClick) Player.ShowDescText(" ");
    }
}

/// <summary>As long as the whole word stands there, one sees what comes of it.</summary>
public sealed class WhenWhole : Component
{
    public required Label word;
    public required Node found;

    protected override void OnFrame() => found.Active = word.Text != "";
}
