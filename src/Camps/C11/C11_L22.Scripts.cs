namespace Kestova.Camps;

/// <summary>The second picture comes towards the child and fades, and behind it the story goes on.</summary>
public class C11_L22_V1 : PictureTale
{
    protected override void Turn(int section)
    {
        if (sectionNo == 1 && section == 2) Open(Section!);
        else base.Turn(section);
    }

    void Open(Node picture)
    {
        // It is open already.
        if (picture.Scale.X > 1) return;
        Buttons(false);
        isStart = false;
        this.FadesAway(picture).Then(() =>
        {
            picture.Hide();
            (picture.Opacity, picture.Zoom) = (1, 1);
            sectionNo++;
            BeginSection();
        });
    }
}

/// <summary>A wrong answer leads on, too, but not from the seventh question on.</summary>
public class C11_L22_V3 : IntroTestPart
{
    public override void NextQuestion()
    {
        if (answerNum > 5) isContinue = false;
        base.NextQuestion();
    }
}

/// <summary>The paper comes, and is written on at once.</summary>
public class C11_L22_V6 : IntroInputPart
{
    public override int Present => questionNum;

    public override Steps Init()
    {
        Buttons(false);
        Section?.Show();
        yield return isZoomIn ? Count(0, 1, 1, there => (Section!.Opacity, Section.Zoom) = (there, there)) : this.FadesIn(Section);
        Player.ShowDescText("");
        NextQuestion();
        inputpane?.Show();
    }
}

/// <summary>The ship says something to every letter.</summary>
public class C11_L22_V8 : LetterShip
{
    public string RightText = "", WroingText = "";

    public override void CorrectAnswer()
    {
        Close();
        _score += 100;
        answerNum++;
        Begin(NextQuestionRoutine());
    }

    Steps NextQuestionRoutine()
    {
        yield return Narrate(RightText, rightAudio);
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        if (!isCanClick) yield break;
        if (wrongAudio is not null) Player.ShowDescText(WroingText);
        ShowWrongSign(t.Child("wrong"));
        yield return Run(base.ClickWrong(t));
    }
}

/// <summary>A letter for any gap that wants it. There it is written, and its card is gone.</summary>
public class C11_L22_V8_Item : PlacedItem
{
    protected override bool HasItsTurn => Part.isCanClick;

    protected override void Fill(Node place)
    {
        place.Get<Slot>()!.isOccupied = true;
        place.Child("letter")?.Show();
    }
}
