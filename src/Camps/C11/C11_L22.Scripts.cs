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

/// <summary>Each line of a letter has its own gap to write in. What it tells happens when it is whole.</summary>
public class C11_L22_V6 : IntroInputPart
{
    public InputField[] gaps = [];

    public override Steps ExtraQuestion(int n)
    {
        inputpane!["send"].Hide();
        Node["letter"]["lines"][n]["then"].Show();
        return base.ExtraQuestion(n);
    }

    public override void NextQuestion()
    {
        _inputData = gaps.ElementAtOrDefault(questionNum + 1);
        base.NextQuestion();
        inputpane!["send"].Show();
    }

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
    // The ship lies behind the words.
    protected override Node? SectionAt(int section) => Node[section == 0 ? "hello" : "words"];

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

/// <summary>On a ship: each letter of a word changes the picture.</summary>
public sealed class LetterByLetter : Component
{
    /// <summary>So many letters are in the words before.</summary>
    public int before;

    int shown;

    protected override void OnFrame()
    {
        if (Node.Above<LetterShip>() is not { } ship) return;
        var now = Math.Clamp(ship.answerNum - before, 0, Node.Children.Count - 1);
        if (now == shown) return;
        Node.Children.ShowOnly(now);
        shown = now;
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
