/*
 * Runs three guessing games: things that answer a repeated riddle, things of a kind to count, and
 * cards that belong to a sound. In each, a tapped button reaches a callback that drops the tap
 * unless canClick is set, compares the node with Current's answer and runs a right or wrong reply
 * as Steps. Replies that would move the quiz on after a wait first compare Round with the value
 * they began with, so one that outlived its question changes nothing. Signs and counts left by one
 * question are cleared when another is put.
 */
namespace Kestova.Lessons;

/// <summary>Guess what is meant. The question comes again and again until something answers it, and each thing has its own reply.</summary>
public class GuessQuizPart : QuizPart
{
    const float Pause = 3;

    public TapItem[] items = [];
    public Node[] itemObjs = [];

    /// <summary>What shows for a moment when a question is answered, one for each.</summary>
    public Node[] resultObjs = [];

    /// <summary>For things without a reply of their own.</summary>
    public Clip? wrong_audio, right_audio;

    /// <summary>The replies to the last tap.</summary>
    [NotStored] public Clip? r, w;
    [NotStored] public string? r_str, w_str;

    /// <summary>
    /// The node whose "right" sign is up, kept so that Clear can hide it; null while there is none.
    /// </summary>
    [NotStored] public Node? _correctObj;

    protected override void OnStart()
    {
        base.OnStart();
        UpdatePanel(itemObjs, items);
    }

    public virtual void UpdatePanel(Node[] itemlist, TapItem[] itms)
    {
        itemlist.Equip(itms);
        foreach (var item in itemlist) item.Need<Button>().Clicked.Add(buttonCallBack, item);
    }

    /// <summary>
    /// A thing without a clip of its own falls back to the shared one, but there is no shared text,
    /// so r_str or w_str may be null. The replies go into fields before Run because CorrectAnswer
    /// and ClickWrong read them from there.
    /// </summary>
    public virtual void buttonCallBack(Node t)
    {
        if (!canClick || t.Get<TapItemIdentifier>() is not { } item) return;
        if (Current!._answer.Names(item._identifier))
        {
            (r, r_str, _correctObj) = (item._right_clip ?? right_audio, item._right_str, t);
            ClickedRight(t);
            Run(CorrectAnswer());
        }
        else
        {
            (w, w_str) = (item._wrong_clip ?? wrong_audio, item._wrong_str);
            Run(ClickWrong(t));
        }
    }

    public void ClickedRight(Node t) => t.Child("right")?.Show();

    /// <summary>
    /// Waits for the spoken reply before it clears up and lets the base class go on. If the round
    /// has changed meanwhile it leaves without clearing, because NextQuestion and PreviousQuestion
    /// do that themselves and the signs may belong to a newer question.
    /// </summary>
    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        // A question without an entry, such as number 3 in a list of three, just shows no picture.
        resultObjs.ElementAtOrDefault(questionNum)?.Show();
        yield return Narrate(r_str, r);
        if (mine != Round) yield break;
        Clear();
        Run(base.CorrectAnswer());
    }

    void Clear()
    {
        _correctObj?.Child("right")?.Hide();
        _correctObj = null;
        resultObjs.ShowOnly(-1);
    }

    public virtual Steps ClickWrong(Node t)
    {
        // Taken before WrongAnswer, so that the test below can tell whether that call changed the
        // round, and still looks at the question that was really answered.
        var (mine, question) = (Round, Current);
        if (w_str is not null) Player.ShowDescText(w_str);
        WrongAnswer();
        // The spoken reply needs a clip, a question without a wrong clip of its own, and an
        // unchanged round. Otherwise only the sign is shown, though w_str has already appeared as
        // text.
        if (w is null || question?._wrongAudio is not null || mine != Round) ShowWrongSign(t.Child("wrong"));
        else
        {
            t.Child("wrong").Pulse();
            Narrate(w_str, w);
        }
        yield return Wait.Frame;
    }

    public override void NextQuestion()
    {
        Clear();
        base.NextQuestion();
        if (Current is not null) Run(KeepAsking());
    }

    /// <summary>
    /// Goes through Ask instead of the base method; at question 0 it asks that one again.
    /// </summary>
    public override void PreviousQuestion()
    {
        Clear();
        Ask(Math.Max(0, questionNum - 1));
        Run(KeepAsking());
    }

    /// <summary>
    /// One loop serves one question and ends when Round moves on. The tests are repeated after the
    /// pause, because a tap or another sound may have come in those three seconds; if so, it waits
    /// for silence and pauses anew.
    /// </summary>
    Steps KeepAsking()
    {
        for (var mine = Round; mine == Round;)
        {
            yield return Wait.Until(() => !_audioSource.IsPlaying);
            yield return Pause;
            if (mine == Round && canClick && !_audioSource.IsPlaying) Narrate(Current?._questionText, Current?._questionAudio);
        }
    }
}

/// <summary>Tap all things of a kind, which are counted aloud. The answer is their name, and the extra question says how many they are.</summary>
public class CounterQuizPart : QuizPart
{
    /// <summary>How the counts are spoken, from one on.</summary>
    public Number[] numberClips = [];

    public Label? counterTxt;

    [NotStored] public int correctCount;

    public Node[] itemTransList = [];

    public override IEnumerable<string> Lacks()
    {
        // A question can only be finished when enough things bear its answer as their name: "3"
        // for "duck" with two ducks is reported. A missing number counts as 0, and text that is no
        // number makes int.Parse throw.
        foreach (var question in problems)
            if (itemTransList.Count(item => item.Name == question._answer) < int.Parse(question._extraQuestion ?? "0")) yield return $"{question._extraQuestion} things called \"{question._answer}\"";
        foreach (var lack in base.Lacks().Concat(itemTransList.Without("right", "wrong"))) yield return lack;
    }

    protected override void OnStart()
    {
        foreach (var item in itemTransList) item.Need<Button>().Clicked.Add(ButtonClicked, item);
        base.OnStart();
    }

    public void ButtonClicked(Node t)
    {
        if (!canClick) return;
        if (t.Name == Current?._answer) Run(ClickedRight(t));
        else Run(ClickWrong(t));
    }

    /// <summary>
    /// The "right" sign is also the record of what was counted, so a second tap on the same thing
    /// is dropped. The third find makes correctCount 3 and speaks numberClips[2]; past the end of
    /// that list there is neither text nor clip.
    /// </summary>
    public virtual Steps ClickedRight(Node t)
    {
        if (t["right"].Active) yield break;
        t["right"].Show();
        ShowCount(correctCount + 1);
        var number = numberClips.ElementAtOrDefault(correctCount - 1);
        Narrate(number?.description, number?.clip);
        // Compared as text, so the number has to be written "3" and not "03".
        if (Current?._extraQuestion == $"{correctCount}")
        {
            Close();
            Run(CorrectAnswer());
        }
        yield return 1;
    }

    public virtual Steps ClickWrong(Node t)
    {
        ShowWrongSign(t["wrong"]);
        WrongAnswer();
        yield return Wait.Frame;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is not null) Recount();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        Recount();
    }

    // What was counted for another question can be counted anew.
    void Recount()
    {
        foreach (var item in itemTransList) item["right"].Hide();
        ShowCount(0);
    }

    void ShowCount(int count)
    {
        correctCount = count;
        if (counterTxt is not null) counterTxt.Text = $"{count}";
    }
}

/// <summary>A phrase such as "What is it?", and then a sound until the child taps the card that it belongs to.</summary>
public class CardGuessPart : CardQuizPart
{
    public string guessText = "";
    public Clip? guessclip;

    /// <summary>The card that was answered last.</summary>
    [NotStored] public Node? cardTrans;

    /// <summary>Plays the question's sound, again and again when it loops.</summary>
    public Speaker? loopAudio;

    // The scene wires the cards itself, and their pictures lie on them without a face between.
    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, false);
        foreach (var (node, card) in cardList.Zip(cards))
            if (node.Child("Image")?.Get<Picture>() is { } picture) picture.Sprite = card._sprite;
    }

    public override Steps StartTutorial()
    {
        PlayPhrase(guessText, guessclip, false);
        yield return guessclip;
        yield return Narrate(Current?._questionText ?? "", Current?._questionAudio);
        yield return 1;
        // Kept in the field so that ResetQuestion can hide the sign when the next question is put.
        cardTrans = GetCardTransform(cardTransList, Current?._answer ?? "");
        if (cardTrans is { } card && cursorObj is not null)
        {
            cursorObj.Show();
            cursorObj.MoveTo(card, 2).Then(() =>
            {
                card.Child("right")?.Show();
                cursorObj.Hide();
                PraiseFor(card);
            });
        }
        // A fixed wait for the cursor's two seconds and the praise; the tutorial then ends even if
        // no card or cursor was found.
        yield return 10;
        Run(EndTutorial());
    }

    public override void NextQuestion() => Put(questionNum + 1);

    public override void PreviousQuestion() => Put(Math.Max(0, questionNum - 1));

    /// <summary>
    /// Both directions come through here instead of the base methods. The cards stay closed until
    /// PlayLoopSound sets canClick after the phrase. With no question left, the part finishes and
    /// no sound starts.
    /// </summary>
    void Put(int question)
    {
        ResetQuestion();
        loopAudio?.Stop();
        Close();
        (_clickWrongCount, questionNum) = (0, question);
        if (Current is null)
        {
            FinishPart();
            return;
        }
        PlayPhrase(guessText, guessclip, false);
        Run(PlayLoopSound());
    }

    public Steps PlayLoopSound()
    {
        var mine = Round;
        yield return guessclip;
        // Otherwise a run left from an earlier question would open the cards before the new phrase
        // is over.
        if (mine != Round) yield break;
        if (loopAudio is not null)
        {
            loopAudio.Clip = Current?._questionAudio;
            loopAudio.Play();
        }
        canClick = true;
    }

    public void PlayPhrase(string text, Clip? clip, bool isWrong) => Narrate(text, clip, cut: isWrong);

    void PraiseFor(Node card)
    {
        if (card.Get<CardIdentifier>() is { } its) PlayPhrase(its._rightdescription ?? "", its._rightaudio, false);
    }

    public void InitAudioSource()
    {
        _audioSource.Stop();
        loopAudio?.Stop();
    }

    public virtual void buttonCallBack(Node t)
    {
        if (!canClick || t.Get<CardIdentifier>() is not { } card) return;
        if (Current!._answer.Names(card._identifier)) Run(ClickedRight(t));
        else Run(ClickWrong(t));
    }

    /// <summary>
    /// The loop is silenced before PraiseFor, so that it doesn't go on beneath the praise. The
    /// praise has seven seconds, whatever the length of its clip.
    /// </summary>
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        cardTrans = t;
        t.Child("right")?.Show();
        InitAudioSource();
        PraiseFor(t);
        yield return 7;
        if (mine == Round) Run(CorrectAnswer());
    }

    /// <summary>
    /// Leaves loopAudio alone, so the sound can go on while the child tries another card.
    /// </summary>
    public override Steps ClickWrong(Node t)
    {
        WrongAnswer();
        ShowWrongSign(t.Child("wrong"));
        yield break;
    }

    public virtual void ResetQuestion()
    {
        cardTrans?.Child("right")?.Hide();
        if (cardTrans?.Get<Button>() is { } button) button.Interactable = true;
    }
}
