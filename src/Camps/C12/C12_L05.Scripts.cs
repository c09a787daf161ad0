namespace Kestova.Camps;

/// <summary>A step of a story: its lines, and what is seen with them.</summary>
public sealed class Introdata : LinedPage
{
    /// <summary>Only something on the page itself leads on.</summary>
    public bool displayButton;

    /// <summary>One clip speaks for all lines.</summary>
    public bool onesound;

    /// <summary>What is seen already stays.</summary>
    public bool updateDisplay;
}

/// <summary>A story told step by step. Now and then the child has to do something before it goes on.</summary>
public class IntroJS : ToldPages<Introdata>
{
    /// <summary>Lines that share a clip are over that many times sooner than it.</summary>
    public float Cdelay = 1;

    protected override Node? Look => Page.s_obj;

    public override IEnumerable<string> Lacks()
    {
        if (Cdelay <= 0) yield return "a Cdelay above 0";
        if (data.Any(step => !step.displayButton && step.sound.Length < (step.onesound ? 1 : step.txt.Length))) yield return "a clip for each line of a step, or one for all";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        Buttons(false);
        _audioSource.Stop();
        if (!Page.updateDisplay || s_parent!.Children.Count == 0)
        {
            // The old picture stays until the new one comes, or the stage would blink.
            yield return .1f;
            s_parent!.DestroyChildren();
            s_parent!.Brings(Look!);
        }
        Player.ShowDescText("");
        if (Page.displayButton) yield break;
        yield return Run(Tell(s_parent!));
        Buttons(true);
    }

    /// <summary>The child has done what the step wants.</summary>
    public void Touched(Node t) => Next();

    protected override Steps Tell(Node page) => Page.onesound ? Share(Page.txt, Page.sound[0], Cdelay) : Narrate(Page.txt, Page.sound);
}

/// <summary>Pictures like a flip-book, as many as a clip has time for.</summary>
public sealed class AnimateStop : Component
{
    public List<Sprite> charSprites = [];

    /// <summary>Seconds for each picture.</summary>
    public float anim_interval = .3f;

    /// <summary>It stays with the last picture; otherwise it begins anew.</summary>
    public bool isOneplay;

    public Clip? asource;

    protected override void OnShown()
    {
        if (charSprites.Count > 1) Run(Play());
    }

    Steps Play()
    {
        var count = Math.Clamp((int)((asource?.Length ?? 0) / anim_interval), 1, charSprites.Count);
        do
        {
            foreach (var sprite in charSprites.Take(count))
            {
                yield return anim_interval;
                Node.Get<Picture>()!.Sprite = sprite;
            }
        }
        while (!isOneplay);
    }
}

/// <summary>The picture above shows who is asked about, and turns into the answer. Who errs gets a hint, and the question comes again.</summary>
public class FindQuizJS : CardQuizPart
{
    public Picture? topImg;
    public Sprite?[] qimage = [];

    public override IEnumerable<string> Lacks()
    {
        if (topImg is not null && qimage.Length < problems.Length) yield return "a picture in qimage for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        topImg?.Sprite = qimage[questionNum];
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        topImg?.Sprite = t.Get<CardIdentifier>()!._sprite;
        return base.ClickedRight(t);
    }

    public override Steps ClickWrong(Node t) => Explain(t, (Current!._wrongDescription, Current._wrongAudio), (Current._questionText, Current._questionAudio));
}

/// <summary>One question after the other is answered in writing, each on a panel with its own line. A mistake rings a bell.</summary>
public class C12_L05_V3quiz : InputFieldPart
{
    public int L_idx;

    public override int Present => L_idx;

    /// <summary>For each question its panel, its answer, and what is heard before and after it.</summary>
    public Node[] obj = [];
    public string[] answer = [];
    public Clip?[] question = [], rightSound = [];

    public Node? submit;
    public Clip? erro;

    /// <summary>Are the questions heard?</summary>
    public bool quesFlag = true;

    bool isOpen;

    public override IEnumerable<string> Lacks()
    {
        if (submit?.Get<C_Btn_Submit>() is not { } button || button.lineEdit.Length < obj.Length) yield return "a submit button that knows the line of each question";
        if (new[] { answer.Length, rightSound.Length, quesFlag ? question.Length : obj.Length }.Min() < obj.Length) yield return "an answer and its clips for each question";
    }

    public override void Init_Screen()
    {
        Player.ShowDescText("");
        Buttons(false);
        Run(NextQ());
    }

    public Steps NextQ()
    {
        if (L_idx == obj.Length)
        {
            FinishPart();
            yield break;
        }
        obj.ShowOnly(L_idx);
        submit!.Show();
        isOpen = true;
        if (quesFlag) yield return Narrate(null, question[L_idx]);
    }

    public override void OnClick_Submit_Btn()
    {
        if (isOpen) Run(temp[L_idx] == answer[L_idx] ? RightAnswer() : WrongAnswer());
    }

    public Steps RightAnswer()
    {
        isOpen = false;
        foreach (var then in obj[L_idx].AllBelow<Consequence>().ToArray()) then.Node.Show();
        yield return Narrate(null, rightSound[L_idx]);
        yield return 1;
        submit!.Hide();
        L_idx++;
        Run(NextQ());
    }

    public Steps WrongAnswer()
    {
        submit!.Get<C_Btn_Submit>()!.Wrong_Disappear();
        yield return Narrate(null, erro);
    }
}

/// <summary>Words light up while they are told about, and are tapped then. What follows is in the last child.</summary>
public class C12_L05_V4 : IntroTapPart
{
    public override void NextQuestion()
    {
        if (answerNum < answerList.Length)
        {
            base.NextQuestion();
            return;
        }
        Close();
        _audioSource.Stop();
        foreach (var child in Node.Children) child.Hide();
        this.OpenQuiz(Node.Children.Count - 1, Node[0]);
    }
}

/// <summary>The chosen card is marked, whether it is right or wrong. No question is left unanswered.</summary>
public class C12_L05_v4_quiz : CardQuizPart
{
    protected override string[] Signs => ["selection", "wrong"];

    public override Steps ClickedRight(Node t) => Confirm(t["selection"], () => Praise(t));

    public override Steps ClickWrong(Node t)
    {
        canClick = false;
        var mine = Round;
        t["selection"].Show();
        ShowWrongSign(t["wrong"]);
        yield return 1;
        t["selection"].Hide();
        if (mine != Round) yield break;
        canClick = true;
        Narrate(Current!._questionText, Current._questionAudio);
    }
}

/// <summary>The same, and nothing is seen but the cards.</summary>
public class C12_L05_V5_quiz : FindQuizJS;

public sealed class Item_C12_L05_V7 : TouchItem
{
    const float Seconds = .75f;

    /// <summary>Its turn has come: it lights up for a moment.</summary>
    public Steps Flash()
    {
        var light = Node.Add(Kit.Flat("light", 0, 0, Node.Width + 24, Node.Height + 24, Color.Yellow.Fade(.35f), 50));
        Node.SwellTo(.15f, Seconds / 2).Then(() => Node.SwellTo(0, Seconds / 2));
        yield return Seconds;
        light.Destroy();
    }
}

public sealed class Slot_C12_L05_V7 : Slot;

/// <summary>Everybody's wishes are told, and then each friend gets two things in their order.</summary>
public class Collider_Drag : TouchDragPart<Item_C12_L05_V7, Slot_C12_L05_V7>
{
    public override void ApplyExcercisePanel()
    {
        base.ApplyExcercisePanel();
        ShowNext();
    }

    protected override Steps correctPlay(int answer)
    {
        yield return Run(base.correctPlay(answer));
        if (answerNum < answerTypeList.Length && LacksMore) ShowNext();
    }

    void ShowNext()
    {
        var next = Section!.AllBelow<Item_C12_L05_V7>().First(item => item.itemType == answerTypeList[answerNum]);
        next.Run(next.Flash());
    }
}

public class C12_L05_V9 : ReadGaps;

public class C12_L05_V8 : ShipDrags;
