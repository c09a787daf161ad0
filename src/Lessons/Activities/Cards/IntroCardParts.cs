namespace Kestova.Lessons;

/// <summary>Cards turn over while they are told, and are then asked for. A card has three children: what shows while it is told, its back and its face.</summary>
public class IntroCardPart : IntroTapPart
{
    Routine? turning;

    protected override Node? Light => Section?.Child(0);

    protected override void OnStart()
    {
        base.OnStart();
        turning = Run(CardAnimation());
    }

    Steps CardAnimation()
    {
        var card = Section;
        card?.Child(0)?.Show();
        yield return 1 - Turning.Half;
        if (card is not null) yield return Run(card.TurnOver(true, back: 1));
    }

    protected override void BackToStart() => LightUp(0);

    protected override void BeginSection()
    {
        turning?.Stop();
        turning = Run(CardAnimation());
        base.BeginSection();
    }

    public override void Leaf(int by)
    {
        if (by < 0 && !IsAsking)
        {
            turning?.Stop();
            Section?.ShowSide(false, back: 1);
        }
        base.Leaf(by);
    }

    /// <summary>What was found turns its back.</summary>
    public override Steps ClickRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        t.ThrowStars();
        Run(t.TurnOver(false, back: 1));
        // A second tap on it must not answer the next question.
        yield return 1;
        CorrectAnswer();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        Run(AppearRepeatButton());
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        Run(AppearRepeatButton());
    }
}

/// <summary>A letter, or whatever words have in common, and its words.</summary>
public class IntroCardTapData
{
    public string character = "";

    /// <summary>Shows the letter.</summary>
    public Label? char_txt;
    public Clip? c_audio;

    /// <summary>A picture for each word, with the children "sel" and "right".</summary>
    public Node[] objs = [];
    public string[] words = [];
    public Clip?[] w_audios = [];
}

/// <summary>Each press of the next button tells one more word of a letter. Then buttons are asked for, whose names contain the answers.</summary>
public class IntroCardTapPart : IntroPart
{
    public IntroCardTapData[] data = [];

    /// <summary>How many letters come before the questions.</summary>
    public int quizStartNum;

    /// <summary>The word of the present letter that is told next.</summary>
    [NotStored] public int w_idx;

    [NotStored] public Color selColor = new(102, 204, 204), originColor = new(1, 1, 205);

    /// <summary>The panels for the letters and for the questions.</summary>
    public Node? quiz, intro;
    public Node[] btns = [];

    bool isAnswered;

    bool IsAsking => sectionNo >= quizStartNum && quiz is { Active: true };

    Question? Asked => problems.ElementAtOrDefault(sectionNo - quizStartNum);

    public override IEnumerable<string> Lacks()
    {
        if (quiz is null || intro is null) yield return "the panels quiz and intro";
        foreach (var lack in base.Lacks().Concat(btns.Without("right", "wrong"))) yield return lack;
    }

    // Each word brings the buttons itself.
    protected override void OnFrame() { }

    public override void PlayContent(int order)
    {
        Log.Info($"{order}");
        Run(PContent(order));
    }

    Steps PContent(int order)
    {
        var letter = data[order];
        if (w_idx == 0)
        {
            if (letter.char_txt is not null) letter.char_txt.Color = selColor;
            yield return Narrate(letter.character, letter.c_audio);
        }
        var picture = letter.objs.ElementAtOrDefault(w_idx);
        picture?.Child("sel")?.Show();
        picture.Mark(true);
        yield return Narrate(letter.words[w_idx], letter.w_audios.ElementAtOrDefault(w_idx));
        picture?.Child("sel")?.Hide();
        if (++w_idx == letter.words.Length)
        {
            (w_idx, sectionNo) = (0, sectionNo + 1);
            if (letter.char_txt is not null) letter.char_txt.Color = originColor;
        }
        Buttons(true);
    }

    public override void Next()
    {
        // An answer leads on by itself.
        if (isAnswered) return;
        Buttons(false);
        if (sectionNo < quizStartNum)
        {
            PlayContent(sectionNo);
            return;
        }
        intro?.Hide();
        quiz?.Show();
        Ask();
    }

    public override void Previous()
    {
        Unsay();
        Refresh();
    }

    public override void Refresh()
    {
        if (IsAsking)
        {
            if (!isAnswered) Ask();
            return;
        }
        Buttons(false);
        Unsay();
        PlayContent(sectionNo);
    }

    // One word back.
    void Unsay()
    {
        if (IsAsking || sectionNo == 0 && w_idx == 0) return;
        if (w_idx == 0) w_idx = data[--sectionNo].words.Length;
        data[sectionNo].objs.ElementAtOrDefault(--w_idx).Mark(false);
    }

    void Ask()
    {
        if (Asked is not { } question)
        {
            FinishPart();
            return;
        }
        btns.Mark(false);
        foreach (var button in btns) button.Hears(OnClickBtn, button);
        Narrate(question._questionText, question._questionAudio);
        Player.ControlNextPanel(false, false, true);
    }

    public void OnClickBtn(Node t)
    {
        if (isAnswered || !IsAsking || Asked is not { } question) return;
        if (!t.Name.Contains(question._answer))
        {
            ShowWrongSign(t.Child("wrong"));
            return;
        }
        isAnswered = true;
        Buttons(false);
        t.Mark(true);
        After(1, () =>
        {
            isAnswered = false;
            sectionNo++;
            Next();
        });
    }

    public virtual void ShowWrongSign(Node? wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }
}
