/*
 * Plays questions whose answer is made of two cards, and sets up three smaller parts of the same
 * lesson. OnCardClick compares each card with one half of Current._answer; isfirstAnswer says
 * which half is due, and firstObj and secondObj hold the cards found so far. ClickedRight goes on
 * to the reply only after the second card. ResetQuestion clears this shared state before the part
 * moves to another question.
 */
namespace Kestova.Camps;

/// <summary>A week is told day by day; then the days answer.</summary>
public class C8_L03_V5() : SectionsThenCards("schedule");

/// <summary>Two cards answer: first who, "it", "she", "he" or "they", and then what happened.</summary>
public class C8_L03_V5_twocardpart : CardQuizPart
{
    static readonly string[] pronouns = ["it", "she", "he", "they"];

    /// <summary>The first card is found.</summary>
    [NotStored] public bool isfirstAnswer;

    public Node? secondObj;

    /// <summary>Is heard with every right card.</summary>
    public Clip? rightClip;

    public override Steps StartTutorial()
    {
        yield return 1;
        yield return Narrate(Current?._questionText, Current?._questionAudio);
        // Without the cursor and both cards there is nothing to point at, so Init follows at once.
        if (cursorObj is null || firstObj is null || secondObj is null)
        {
            Run(Init());
            yield break;
        }
        cursorObj.Show();
        foreach (var card in new[] { firstObj, secondObj })
        {
            cursorObj.MoveTo(card, 2);
            yield return 2;
            card.Child("right")?.Show();
        }
        cursorObj.Hide();
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 2;
        ResetQuestion();
        Run(Init());
    }

    public virtual void ResetQuestion()
    {
        isfirstAnswer = false;
        firstObj?.Get<Button>()?.Interactable = true;
        // The marks are hidden while the two cards are still known; with the fields cleared first,
        // the marks would stay.
        foreach (var card in new[] { firstObj, secondObj }) card?.Child("right")?.Hide();
        (firstObj, secondObj) = (null, null);
    }

    public override void PreviousQuestion()
    {
        ResetQuestion();
        base.PreviousQuestion();
    }

    public override void NextQuestion()
    {
        ResetQuestion();
        base.NextQuestion();
    }

    // The second line is the reply.
    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    public override void OnCardClick(CardIdentifier card)
    {
        // Once the first half is found, the four pronouns are ignored instead of counted as wrong.
        // A verb clicked before that is compared with the pronoun and is wrong.
        if (!canClick || Current is null || isfirstAnswer && pronouns.Contains(card.Node.Name)) return;
        // For "she,cooked" index 0 gives "she" and index 1 gives "cooked".
        if (card._identifier != Current._answer.Split(',')[isfirstAnswer ? 1 : 0])
        {
            Run(ClickWrong(card.Node));
            return;
        }
        if (isfirstAnswer) secondObj = card.Node;
        else
        {
            firstObj = card.Node;
            card.Node.Get<Button>()?.Interactable = false;
        }
        isfirstAnswer = true;
        Run(ClickedRight(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        _audioSource.Stop();
        _audioSource.PlayOnce(rightClip);
        if (t == firstObj) yield break;
        Close();
        // Round is kept before the reply is spoken. If it has changed by the end, CorrectAnswer
        // must not run for the old question.
        var mine = Round;
        yield return Narrate(Current!._extraQuestion, Current._extraAudio, cut: false);
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t) => HearAgain(t, Current!._wrongDescription, Current._wrongAudio);
}

/// <summary>Each question has its picture in "image_panel", and its second line is the reply.</summary>
public class C8_L03_V8 : RepliedCards
{
    public override IEnumerable<string> Lacks()
    {
        // A missing panel gives null, which differs from any number, so it is reported too.
        if (Node.Child("image_panel")?.Children.Count != problems.Length) yield return "a picture in \"image_panel\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        Node["image_panel"].Children.ShowOnly(questionNum + 1);
        base.NextQuestion();
    }
}

public class C8_L03_V4() : RefreshedGrid(-1, 1, 8, 4, 3, 9, 7, 10, 0, 6, 5, 11, 2);
