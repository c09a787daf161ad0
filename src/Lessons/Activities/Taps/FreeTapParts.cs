namespace Kestova.Lessons;

/// <summary>Things are told one after the other. Then the child touches whatever it likes, as often as it likes, and hears it again.</summary>
public class IntroRandomTapPart : IntroTapPart
{
    /// <summary>The pointer of the demonstration, and what it touches.</summary>
    public Node? cursorObj, firstObj;

    IEnumerable<Node> Things => Node.Children.Where(c => c.Child("right") is not null);

    public override IEnumerable<string> Lacks()
    {
        if (isTutorial && (cursorObj is null || firstObj is null)) yield return "cursorObj and firstObj for its demonstration";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void BackToStart() => LightUp(0);

    // Free play needs no answer, so the buttons stay.
    protected override void BeginQuestions()
    {
        sectionNo++;
        if (isTutorial) Run(StartTutorial());
        foreach (var thing in Things)
        {
            thing.Need<C_Area_Btn>();
            thing.Hears(buttonCallBack, thing);
        }
        Buttons(true);
    }

    public override void Leaf(int by)
    {
        if (!IsAsking || by == 0) base.Leaf(by);
        else if (by > 0) FinishPart();
        else
        {
            Buttons(false);
            OnAllRightDisable();
            LightUp(LastSection);
        }
    }

    public override void AskAgain()
    {
        if (Things.FirstOrDefault(t => t["right"].Active) is { } thing) buttonCallBack(thing);
    }

    public void OnAllRightDisable() => Things.Mark(false);

    public override void buttonCallBack(Node t)
    {
        if (!IsAsking) return;
        OnAllRightDisable();
        t.Mark(true);
        PlayContent(t.Index);
    }

    public override Steps StartTutorial()
    {
        if (cursorObj is null || firstObj is null)
        {
            Log.Error("Please input cursor obj and firstObj");
            yield break;
        }
        cursorObj.Show();
        yield return 1;
        yield return cursorObj.MoveTo(firstObj, 1);
        buttonCallBack(firstObj);
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        cursorObj?.Hide();
        yield return .5f;
    }

    public override Steps ClickRight(Node t)
    {
        yield return 1;
    }
}

/// <summary>Somebody who talks: the child "anim" shows meanwhile, and "stand" before and after.</summary>
public class AnimMap
{
    public Node? t;

    /// <summary>The seconds of each frame, where "anim" is a row of pictures.</summary>
    public float interval;

    public void Talk(bool isTalking)
    {
        if (t?.Child("anim")?.Get<CharAnim>() is { } frames) frames.anim_interval = interval;
        if (t?.Child("stand") is { } stand) stand.Active = !isTalking;
        if (t?.Child("anim") is { } anim) anim.Active = isTalking;
    }
}

/// <summary>Things are told, then touched freely; and then friends say something about them, one in each closing section.</summary>
public class IntroAnyTapNextIntroPart : IntroPart
{
    /// <summary>What is told, and what may be touched afterwards. Each has a child "right".</summary>
    public Node? mainTrans;
    public Node[] transList = [];

    /// <summary>How many things are told; the section after them is for touching.</summary>
    public int dNum;

    public AnimMap[] animMap = [];

    /// <summary>The friends have begun, and how many of them.</summary>
    [NotStored] public bool isStartNextIntro;
    [NotStored] public int animSection;

    AnimMap? Talker => animMap.ElementAtOrDefault(animSection - 1);

    protected override Node? Section => null;

    public override Steps Init()
    {
        yield return Run(base.Init());
        if (sectionNo < dNum) Light(true);
    }

    void Light(bool on) => mainTrans?.Child(sectionNo).Mark(on);

    // Whoever talks stops when the section is left or told.
    protected override void EndSection()
    {
        if (sectionNo < dNum) Light(false);
        Talker?.Talk(false);
    }

    protected override void BeginSection()
    {
        animSection = Math.Max(0, sectionNo - dNum);
        isStartNextIntro = animSection > 0;
        if (sectionNo == dNum)
        {
            AddButtonComponent();
            return;
        }
        if (isStartNextIntro) RemoveButtonComponent();
        if (sectionNo < dNum) Light(true);
        Talker?.Talk(true);
        base.BeginSection();
    }

    protected override void Told()
    {
        Talker?.Talk(false);
        // A thing that was touched has been told, not a section.
        if (sectionNo != dNum) base.Told();
    }

    public void AddButtonComponent()
    {
        for (var i = 0; i < transList.Length; i++) transList[i].Hears(buttonCallBack, i);
        Run(NextButton());
    }

    Steps NextButton()
    {
        Narrate(contentList.ElementAtOrDefault(dNum), clipList.ElementAtOrDefault(dNum));
        yield return 1;
        if (sectionNo == dNum) Player.ControlNextPanel(false, true, false);
    }

    void buttonCallBack(int item)
    {
        if (sectionNo != dNum) return;
        transList[item].Mark(true);
        PlayContent(item);
    }

    void RemoveButtonComponent()
    {
        transList.Mark(false);
        foreach (var item in transList)
            if (item.Get<Button>() is { } button) button.Interactable = false;
    }
}

/// <summary>Written words light up while they are told, and then whenever they are touched.</summary>
public class IntroAnyNumberTapPart : IntroPart
{
    static readonly Color lit = new(255, 235, 4);

    /// <summary>The words. The first one is told in section <see cref="differentStyleNum"/>, whose child holds them all.</summary>
    public Node[] itemTansList = [];

    /// <summary>How many sections come before the words and show a child of their own.</summary>
    public int differentStyleNum;

    bool IsFree => sectionNo >= contentList.Length;

    protected override Node? Section => Node.Child(Math.Min(sectionNo, differentStyleNum));

    void Ink(Color color) => itemTansList.ElementAtOrDefault(sectionNo - differentStyleNum).Ink(color);

    public override void Next()
    {
        Buttons(false);
        if (IsFree)
        {
            EndPart();
            return;
        }
        EndSection();
        sectionNo++;
        if (IsFree) AddButtonComponent();
        else BeginSection();
    }

    protected override void EndSection()
    {
        if (sectionNo < differentStyleNum) base.EndSection();
        else itemTansList.ToList().ForEach(item => item.Ink(Color.White));
    }

    protected override void BeginSection()
    {
        if (IsFree) return;
        // Back before the words, their child goes as well.
        if (sectionNo < differentStyleNum) Node.Child(differentStyleNum)?.Hide();
        Ink(lit);
        base.BeginSection();
    }

    public override void Refresh()
    {
        if (!IsFree) base.Refresh();
    }

    void AddButtonComponent()
    {
        Player.ShowDescText("");
        for (var i = 0; i < itemTansList.Length; i++) itemTansList[i].Hears(buttonCallBack, i);
    }

    void buttonCallBack(int item)
    {
        if (!IsFree) return;
        itemTansList[item].Ink(lit);
        PlayContent(item + differentStyleNum);
        Run(NextButton());
    }

    Steps NextButton()
    {
        yield return 2;
        if (IsFree) Buttons(true);
    }
}
