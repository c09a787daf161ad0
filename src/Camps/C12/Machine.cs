using static Kestova.Lessons.Kit;

namespace Kestova.Camps;

/// <summary>What a machine can show. The first numbers are counted slowly.</summary>
public enum ANIM_MODE { NumberPanel, speedPanel, priceCardPanel, therometer, debtCardPanel, NumberPanel_first }

public enum ANIM_Sub_MODE { increase, stop, decrease }

/// <summary>What a right answer does to the machine.</summary>
public class ButtonIdentifier
{
    public ANIM_Sub_MODE animType;
    public ANIM_MODE panelType;
}

/// <summary>A machine whose values rise and fall: a number, a needle, a thermometer, a price and a debt.</summary>
public sealed class C12_L03_V5_tutorial : Component
{
    const int Steps = 5;
    const float Pace = .25f, Counting = .3f, Way = 2;

    /// <summary>The buttons for up and down, and where the pointer rests. Without a pointer nothing is demonstrated.</summary>
    public Node? firstObj, secondObj, offPosition, cursorObj;

    public Node? pin, tempBar;
    public Picture? priceCard, debt;

    /// <summary>From the smallest to the largest.</summary>
    public Sprite[] priceImg = [], debtImg = [];

    /// <summary>The tens, the hundreds and the ones.</summary>
    public Label? _pro, _hundred, _sub;

    /// <summary>Degrees that the needle turns at a time.</summary>
    public float _speed = 16;

    public int showNumberValue;
    [NotStored] public bool isPlay = true;

    Routine? moving;

    protected override void OnStart() => showNumberValueFunction(showNumberValue);

    public void showNumberValueFunction(int val)
    {
        (_hundred!.Text, _pro!.Text, _sub!.Text) = ($"{val / 100}", $"{val % 100 / 10}", $"{val % 10}");
        _hundred.Node.Active = Math.Abs(val) > 99;
        _pro.Node.Active = Math.Abs(val) > 9;
    }

    /// <summary>The pointer presses a button and lets the number run, or it rests.</summary>
    public void SubAnim(ANIM_Sub_MODE type)
    {
        moving?.Stop();
        isPlay = type != ANIM_Sub_MODE.stop;
        if (cursorObj is not null) moving = Run(isPlay ? Demonstrate(type == ANIM_Sub_MODE.increase) : stopAnim());
    }

    Steps Demonstrate(bool up)
    {
        var button = (up ? firstObj : secondObj)!;
        yield return cursorObj!.MoveTo(button, Way);
        button.Child("right")?.Show();
        while (isPlay && (up || showNumberValue > 0))
        {
            showNumberValueFunction(showNumberValue += up ? 1 : -1);
            yield return Counting;
        }
    }

    Steps stopAnim()
    {
        foreach (var button in new[] { firstObj, secondObj }) button?.Child("right")?.Hide();
        yield return cursorObj!.MoveTo(offPosition!, Way);
    }

    public void cardPanelAnim(ANIM_MODE panel, ANIM_Sub_MODE type)
    {
        if (type == ANIM_Sub_MODE.stop) return;
        moving?.Stop();
        moving = Run(Change(panel, type == ANIM_Sub_MODE.increase));
    }

    Steps Change(ANIM_MODE panel, bool up)
    {
        var steps = panel == ANIM_MODE.NumberPanel_first ? 1 : Steps;
        for (var i = 0; i < steps; i++)
        {
            switch (panel)
            {
                case ANIM_MODE.speedPanel:
                    pin!.Angle -= up ? _speed : -_speed;
                    break;
                case ANIM_MODE.therometer:
                    tempBar!.Scale += new Vector2(0, up ? .1f : -.1f);
                    break;
                case ANIM_MODE.priceCardPanel:
                    priceCard!.Sprite = priceImg[up ? i : ^(i + 1)];
                    break;
                case ANIM_MODE.debtCardPanel:
                    debt!.Sprite = debtImg[up ? i : ^(i + 1)];
                    break;
                default:
                    if (up || showNumberValue > 0) showNumberValueFunction(showNumberValue += up ? 1 : -1);
                    break;
            }
            yield return Pace;
        }
    }
}

/// <summary>
/// A machine is demonstrated, and then the child makes it rise and fall: two questions with numbers, a line that leads on, and nine questions with everything.
/// </summary>
public class C12_L03_V5 : CardQuizPart
{
    const int Announcement = 2, Last = 12;
    const float Counted = 5;

    public string[] tutorText = [];
    public Clip?[] tutorAudio = [];

    /// <summary>The machine of the demonstration, of the first questions, and of the others.</summary>
    public Node? tutorTrans, questionTrans, questionTrans1;

    public int tutorSize = 4;
    public ButtonIdentifier[] questionIdentifier = [];

    /// <summary>The present step of the demonstration.</summary>
    [NotStored] public int tutorCount = -1;

    static readonly ANIM_Sub_MODE[] shown = [ANIM_Sub_MODE.increase, ANIM_Sub_MODE.stop, ANIM_Sub_MODE.decrease, ANIM_Sub_MODE.stop];

    bool IsTutorial => tutorCount < tutorSize;

    protected override int QuestionCount => Math.Min(Last, problems.Length);

    public override IEnumerable<string> Lacks()
    {
        if (new[] { tutorTrans, questionTrans, questionTrans1 }.Any(m => m?.Get<C12_L03_V5_tutorial>() is null)) yield return "three machines";
        if (questionIdentifier.Length < problems.Length) yield return "what each question does to the machine";
        if (Math.Min(tutorText.Length, tutorAudio.Length) < tutorSize) yield return "a line for each step of the demonstration";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        UpdatePanel(cardTransList, cards, true);
        questionNum = -1;
        Demonstrate(0);
    }

    void Show(Node? machine)
    {
        foreach (var one in new[] { tutorTrans, questionTrans, questionTrans1 }) one!.Active = one == machine;
        tutorTrans!.Get<C12_L03_V5_tutorial>()!.cursorObj?.Active = machine == tutorTrans;
    }

    void Demonstrate(int step)
    {
        Buttons(false);
        tutorCount = step;
        if (!IsTutorial)
        {
            NextQuestion();
            return;
        }
        canClick = false;
        Show(tutorTrans);
        Begin(Tell());
    }

    Steps Tell()
    {
        tutorTrans!.Get<C12_L03_V5_tutorial>()!.SubAnim(shown[tutorCount % shown.Length]);
        yield return Narrate(tutorText[tutorCount], tutorAudio[tutorCount]);
        Buttons(true);
    }

    public override void Next()
    {
        if (IsTutorial) Demonstrate(tutorCount + 1);
        else base.Next();
    }

    public override void Previous()
    {
        if (IsTutorial) Demonstrate(Math.Max(0, tutorCount - 1));
        else base.Previous();
    }

    public override void Refresh()
    {
        if (IsTutorial) Demonstrate(tutorCount);
        else base.Refresh();
    }

    protected override void TellQuestion()
    {
        Show(questionNum <= Announcement ? questionTrans : questionTrans1);
        if (questionNum == Announcement) Begin(questionSwitch());
        else base.TellQuestion();
    }

    public Steps questionSwitch()
    {
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        var change = questionIdentifier[questionNum];
        (questionNum < Announcement ? questionTrans : questionTrans1)!.Get<C12_L03_V5_tutorial>()!.cardPanelAnim(change.panelType, change.animType);
        t["right"].Show();
        Player.PlayRightClickClip();
        // A number is looked at until everybody has counted.
        yield return change.panelType == ANIM_MODE.NumberPanel_first ? Counted : 1.5f;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }
}
