namespace Kestova.Camps;

/// <summary>Six things glide to their places, with a line each. Then the places are asked for, and what belongs there comes back.</summary>
public class C2_L08_V2 : CardQuizPart
{
    // How long each thing glides, how long it is until the next one, and how many pictures its place shows then.
    static readonly (float Move, float Wait, int Shown)[] steps = [(3.8f, 4.3f, 1), (5.2f, 5.4f, 1), (5.1f, 5.3f, 2), (5.1f, 5.3f, 2), (5.1f, 5.2f, 1), (4.9f, 5.2f, 1)];

    public Node[] rightObjs = [];
    public string[] guideTexts = [];
    [NotStored] public Vector2[] originalPositions = [];

    protected override void OnStart()
    {
        StoreOriginalPositions();
        Run(init());
    }

    public void StoreOriginalPositions() => originalPositions = [.. rightObjs.Select(o => o.WorldPosition)];

    public Steps init()
    {
        yield return 1;
        foreach (var (k, step) in steps.Index())
        {
            var (thing, place) = (rightObjs[k], cardTransList[k]);
            Say(guideTexts[k]);
            thing.MoveTo(place, step.Move).Then(() =>
            {
                foreach (var picture in place.Children.Take(step.Shown)) picture.Show();
                thing.Hide();
                place.Shine();
            });
            yield return step.Wait;
        }
        MoveAllObjectsBack(.1f);
        UpdatePanel(cardTransList, cards, true);
        StartQuiz();
    }

    public void MoveBackToOriginal(int index, float duration)
    {
        if (rightObjs.ElementAtOrDefault(index) is not { } thing) return;
        thing.Hide();
        thing.MoveWorldTo(originalPositions[index], duration);
    }

    public void MoveAllObjectsBack(float duration)
    {
        for (var i = 0; i < rightObjs.Length; i++) MoveBackToOriginal(i, duration);
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        rightObjs.Equip(cards);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        t.Shine();
        var found = Array.Find(rightObjs, thing => thing.Get<CardIdentifier>()?._identifier == t.Get<CardIdentifier>()!._identifier);
        found?.Restart();
        Run(CorrectAnswer());
        // Else the last room would be the only one where nothing has happened.
        yield return 3;
        found?.Hide();
    }
}

/// <summary>What was found opens and fills the stage, one page for each card.</summary>
public class C2_L08_V3 : IntroCardPart
{
    public Node[] opens = [];

    public override Steps ClickRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        t.ThrowStars();
        opens[t.Index].Show();
        yield return 2.8f;
        opens[t.Index].Hide();
        CorrectAnswer();
    }
}

/// <summary>A picture above shows what to look for. What was found stays marked.</summary>
public class C2_L08_V6 : CardQuizPart
{
    public Picture? topImg;

    protected override void OnStart()
    {
        Player.ShowDescText("");
        base.OnStart();
        ShowTop(problems.FirstOrDefault());
    }

    void ShowTop(Question? question)
    {
        if (topImg is not null && Array.Find(cards, c => c._identifier == question?._answer) is { } card) topImg.Sprite = card._sprite;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        ShowTop(Current);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Praise(t, rings: false);
        Player.ShowDescText("");
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>A list to tick. The first two things are ticked by a hand; when all is done, one sees the house. The tick of a card is the node before it.</summary>
public class C2_L08_V7 : CardQuizPart
{
    const int Shown = 2;

    public Node? secondObj, resultImg;

    /// <summary>While it shows, one sees from near what has been ticked.</summary>
    public Node? near;

    public override Steps StartTutorial()
    {
        yield return 1;
        cursorObj!.Show();
        cursorObj.MoveTo(firstObj!, 2).Then(() =>
        {
            firstObj!["circle"].Show();
            cursorObj.MoveTo(secondObj!, 2).Then(() =>
            {
                firstObj!["right"].Show();
                secondObj!["circle"].Show();
                cursorObj.Hide();
            });
        });
        yield return 5;
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        if (isTutorial)
        {
            firstObj?["circle"].Hide();
            secondObj?["circle"].Hide();
            secondObj?["right"].Show();
        }
        StartQuiz();
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = Shown - 1;
        NextQuestion();
    }

    public override void NextQuestion()
    {
        if (questionNum + 1 < QuestionCount)
        {
            base.NextQuestion();
            return;
        }
        Close();
        foreach (var card in cardTransList) card.Get<Button>()!.Interactable = false;
        resultImg!.Show();
        Run(Finish());
    }

    public Steps Finish()
    {
        yield return Say("Now it's a real home. Come in!");
        yield return 1;
        FinishPart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Parent![t.Index - 1].Show();
        near.At(t);
        yield return Praise(t, rings: false);
        near?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps CorrectAnswer()
    {
        Close();
        AddPoints();
        if (partType == Type.quiz) yield return .5f;
        NextQuestion();
    }
}
