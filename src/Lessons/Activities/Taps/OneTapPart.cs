/*
 * Runs a quiz in which one tap on a fitting thing answers the question. OnStart ties each node to
 * buttonCallBack, which compares the tapped item with the current answer, stores its clip and text
 * in shared fields, and then runs CorrectAnswer or ClickWrong to speak them. firstObj holds the
 * node whose "right" mark must be hidden before another question is asked.
 */
namespace Kestova.Lessons;

/// <summary>Tap one thing that the answer names: "cat,dog" takes both. Each thing may say something about being right or wrong.</summary>
public class OneTapPart : QuizPart
{
    /// <summary>What the demonstration points at; later the thing that was tapped rightly last.</summary>
    public Node? firstObj;

    public TapItem[] items = [];
    public Node[] itemObjs = [];

    /// <summary>For things that say nothing themselves.</summary>
    public Clip? wrong_audio, right_audio;

    /// <summary>What the present tap says.</summary>
    [NotStored] public Clip? r, w;
    [NotStored] public string? r_str, w_str;

    public override IEnumerable<string> Lacks()
    {
        if (itemObjs.Length < items.Length) yield return "a node in itemObjs for each of items";
        foreach (var lack in base.Lacks().Concat(itemObjs.Without("right", "wrong"))) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        UpdatePanel(itemObjs, items);
    }

    public virtual void ShuffleCards(TapItem[] cards) => World.Random.Shuffle(cards);

    public virtual void UpdatePanel(Node[] itemList, TapItem[] items) => itemList.Equip(items, item => buttonCallBack(item.Node));

    public override Steps StartTutorial()
    {
        Run(base.StartTutorial());
        yield return 2;
        if (cursorObj is null || firstObj is null) yield break;
        cursorObj.Show();
        // The callback runs once the move is over; EndTutorial may have cleared firstObj by then,
        // hence the second null check.
        cursorObj.MoveTo(firstObj, 2).Then(() =>
        {
            firstObj?.Child("right")?.Show();
            cursorObj.Hide();
        });
    }

    public override Steps EndTutorial()
    {
        yield return .1f;
        if (isTutorial)
        {
            // The mark is hidden through firstObj, so this must come before the field is cleared.
            ResetQuestion();
            firstObj = null;
        }
        Run(base.EndTutorial());
    }

    public override void NextQuestion()
    {
        ResetQuestion();
        base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        ResetQuestion();
        base.PreviousQuestion();
    }

    public void ResetQuestion() => firstObj?.Child("right")?.Hide();

    public void ClickedRight(Node t) => t.Child("right")?.Show();

    public virtual void buttonCallBack(Node t)
    {
        if (!canClick || Current is not { } question || t.Get<TapItemIdentifier>() is not { } item) return;
        // Case counts: with the answer "cat,dog", the identifier "dog" is right and "Dog" is
        // wrong.
        if (question._answer.Contains(item._identifier, StringComparison.Ordinal))
        {
            // Remembered so that ResetQuestion can hide this node's mark later.
            firstObj = t;
            ClickedRight(t);
            (r, r_str) = (item._right_clip ?? right_audio, item._right_str);
            // CorrectAnswer reads r and r_str, so both are set before it runs.
            Run(CorrectAnswer());
        }
        else
        {
            (w, w_str) = (item._wrong_clip ?? wrong_audio, item._wrong_str);
            Run(ClickWrong(t));
        }
    }

    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        // The stock sound plays only if neither the item nor right_audio gives a clip.
        if (r is null) Player.PlayRightClickClip();
        yield return Narrate(r_str, r);
        // If Round changed during the narration, the quiz has moved on and this answer must not
        // advance it again.
        if (mine == Round) yield return Run(base.CorrectAnswer());
    }

    // Its own line is heard instead of the stock sound.
    public virtual Steps ClickWrong(Node t)
    {
        var mine = Round;
        if (w is null) ShowWrongSign(t.Child("wrong"));
        else
        {
            ShowWrongSign2(t.Child("wrong"));
            yield return Narrate(w_str, w);
        }
        // A mistake from an earlier round is not reported to the present one.
        if (mine == Round) WrongAnswer();
    }
}
