namespace Kestova.Camps;

public enum C2_IntroAction_Type { Scale, Move, Move2 }

/// <summary>Once it is to be seen, it grows and then looks another way, or it glides to another thing.</summary>
public class C2_L07_V1 : Component
{
    [NotStored] public C2_IntroAction_Type type;

    /// <summary>The same; scenes keep another thing under that name.</summary>
    public C2_IntroAction_Type Action { get => type; set => type = value; }

    /// <summary>How large it gets.</summary>
    public Vector2 val;

    public float time;
    public Sprite? changeSprite;
    public Node? target;

    protected override void OnStart()
    {
        if (type == C2_IntroAction_Type.Scale) Action_Scale();
        else Action_Move();
    }

    public void Action_Scale() => Node.ScaleTo(val, time).Then(() =>
    {
        if (changeSprite is not null) Node.Get<Picture>()!.Sprite = changeSprite;
    });

    public void Action_Move() => Node.MoveLocalTo(target!.LocalPosition, time);
}

/// <summary>Letters to write, with a line after each picture. The first section may show how, and then the child tries.</summary>
public class C2_L07_V5 : DrawAlong
{
    public bool isTurtorial = true;

    /// <summary>Where each section begins.</summary>
    public Node[] openings = [];

    protected override void OnStart()
    {
        if (!isTurtorial)
        {
            sectionNo = -1;
            Run(InitAndNext());
        }
        else if (sectionNo == 0) Go(ShowGuide());
    }

    public Steps InitAndNext()
    {
        yield return Wait.FrameEnd;
        FreshPaper();
        yield return .1f;
        Next();
    }

    protected override void BeginSection()
    {
        openings.ElementAtOrDefault(sectionNo)?.Show();
        if (sectionNo == 0 && isTurtorial) Go(ShowGuide());
        else base.BeginSection();
    }

    public Steps ShowGuide()
    {
        Buttons(false);
        BringLetter();
        yield return Narrate(contentList[sectionNo], clipList.ElementAtOrDefault(sectionNo));
        yield return .5f;
        Section?.Show();
        if (phrases is not [{ delay: [var delay, ..], content: var lines }, ..]) yield break;
        yield return delay;
        FreshPaper();
        if (phraseAudios is not [{ audioClip: { } clip }, ..]) yield break;
        yield return Narrate(lines.FirstOrDefault(), clip);
        yield return .5f;
        Buttons(true);
    }

    protected override Wait Say(string line, Clip? clip) => Narrate(line, clip);

    protected override void LineIsOver() => Buttons(true);

    // The buttons come with the lines.
    protected override void OnFrame() { }
}
