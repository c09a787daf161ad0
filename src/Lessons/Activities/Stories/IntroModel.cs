namespace Kestova.Lessons;

/// <summary>Frames that are told in several lines each; child i shows frame i.</summary>
public class IntroModel : IntroPart
{
    public FrameModel[] frames = [];

    protected override int SectionCount => frames.Length;

    public override IEnumerable<string> Lacks()
    {
        if (frames.Length == 0 || Node.Children.Count < frames.Length) yield return "frames, and a child for each";
        if (frames.Any(f => f.clipList.Length == 0)) yield return "a clip for each line of a frame, or one for all";
    }

    public override void PlayContent(int order) => Begin(ShowContent(order));

    public virtual Steps ShowContent(int order)
    {
        yield return Run(Narrate(frames[order].contentList, frames[order].clipList));
        if (isAutoLoad) Next();
        else Buttons(true);
    }
}

/// <summary>What is said about one thing, and who says it from where. With as many speakers as lines they take turns.</summary>
public class ContentUnit
{
    public string[] sentenceList = [];
    public Clip?[] clipList = [];

    /// <summary>The first one shows while it is spoken about.</summary>
    public Node?[] showTrans = [];

    /// <summary>They are called like the children of the part's "character", who speak; and where that goes for each.</summary>
    public Node?[] character = [], characterPosition = [];
}

/// <summary>A speaker goes from one thing to the next and tells about it. The speakers are the children of "character"; their "mouth" moves as they speak.</summary>
public class ContentModel_12_06 : IntroPart
{
    public ContentUnit[] contentUnits = [];

    public bool isSaying, isCharacterMove = true;

    [NotStored] public Node? sayingCharacter;

    protected override int SectionCount => contentUnits.Length;

    // Its things come with their lines, and the stage doesn't wait for them.
    protected override float Glance => .3f;

    // Units show and hide their own things.
    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (contentUnits.Length == 0) yield return "contentUnits";
        foreach (var name in contentUnits.SelectMany(u => u.character).Select(c => c?.Name ?? "").Distinct())
            if (Node.Child("character")?.Child(name) is null) yield return $"\"{name}\" among the children of \"character\"";
    }

    public override void PlayContent(int order)
    {
        Log.Info($"{order}");
        Begin(ShowContent(order));
    }

    public virtual Steps ShowContent(int order)
    {
        var unit = contentUnits[order];
        if (order > 0) contentUnits[order - 1].showTrans.FirstOrDefault()?.Hide();
        unit.showTrans.FirstOrDefault()?.Show();
        LetSpeak(unit, 0);
        var takesTurns = unit.character.Length > 1 && unit.character.Length == unit.sentenceList.Length;
        yield return Run(Narrate(unit.sentenceList, unit.clipList, each: line =>
        {
            isSaying = true;
            if (takesTurns && line > 0) LetSpeak(unit, line);
        }));
        isSaying = false;
    }

    void LetSpeak(ContentUnit unit, int speaker)
    {
        if (unit.character.ElementAtOrDefault(speaker) is not { } who) return;
        ChangeCharacter(who.Name);
        if (isCharacterMove && unit.characterPosition.ElementAtOrDefault(speaker) is { } place) Node.Child("character")?.MoveTo(place, .5f);
    }

    public void ChangeCharacter(string name)
    {
        var stage = Node.Child("character");
        sayingCharacter = stage?.Child(name);
        stage?.Children.ShowOnly(sayingCharacter?.Index ?? -1);
    }

    /// <summary>Takes a unit's thing and all speakers from the stage.</summary>
    public void ClearContent(int order)
    {
        contentUnits[order].showTrans.FirstOrDefault()?.Hide();
        Node.Child("character")?.Children.ShowOnly(-1);
    }

    public void ClearCurrentContent(int order)
    {
        foreach (var thing in contentUnits[order].showTrans) thing?.Hide();
    }

    public override void Leaf(int by)
    {
        if (by < 0 && !IsOver) ClearCurrentContent(sectionNo);
        base.Leaf(by);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (sayingCharacter?.Child("mouth")?.Get<CharAnim>() is { } mouth) (mouth.isStop, mouth.Enabled) = (!isSaying, isSaying);
    }
}
