namespace Kestova.Camps;

/// <summary>
/// Each unit asks something to which both answers are good. Either button can be pressed once, and its reply brings the next button.
/// The unit's thing may have the children "yes" and "no", which show what the answer leads to.
/// </summary>
public class C6_L10_V7 : ContentModel_12_06
{
    public string[] yesString = [], noString = [];
    public Clip?[] yesClip = [], noClip = [];

    /// <summary>Their child "clicked" shows for a moment.</summary>
    public Node? yesButton, noButton;

    /// <summary>The question has been heard.</summary>
    public bool canClick;

    public bool yesClicked, noClicked;

    Routine? asking;
    int turn;

    public override IEnumerable<string> Lacks()
    {
        if (yesButton is null || noButton is null) yield return "yesButton and noButton";
        if (new[] { yesString.Length, yesClip.Length, noString.Length, noClip.Length }.Min() < contentUnits.Length) yield return "both replies for each unit";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Only a reply brings the buttons.
    protected override void OnFrame() { }

    public override Steps ShowContent(int order)
    {
        Consequence(null);
        asking = Run(base.ShowContent(order));
        yield return contentUnits[order].clipList[0];
        canClick = true;
    }

    public void OnYesBtnClicked()
    {
        if (yesClicked || !canClick) return;
        yesClicked = true;
        Consequence("yes");
        Run(ButtonClickRoutine(yesButton!, yesString[sectionNo], yesClip[sectionNo]));
    }

    public void OnNoBtnClicked()
    {
        if (noClicked || !canClick) return;
        noClicked = true;
        Consequence("no");
        Run(ButtonClickRoutine(noButton!, noString[sectionNo], noClip[sectionNo]));
    }

    void Consequence(string? answer)
    {
        if (contentUnits[sectionNo].showTrans.FirstOrDefault() is not { } thing) return;
        foreach (var name in new[] { "yes", "no" }) thing.Child(name)?.Hide();
        if (answer is not null) thing.Child(answer)?.Show();
    }

    public Steps ButtonClickRoutine(Node btn, string str, Clip? clip)
    {
        var mine = turn;
        asking?.Stop();
        btn.Child("clicked")?.Show();
        Narrate(str, clip);
        yield return 1;
        btn.Child("clicked")?.Hide();
        yield return Math.Max(0, (clip?.Length ?? 0) - .5f);
        if (mine == turn) Buttons(true);
    }

    public override void Next() => Turn(base.Next);

    public override void Previous() => Turn(base.Previous);

    public override void Refresh() => Turn(base.Refresh);

    void Turn(Action turns)
    {
        turn++;
        asking?.Stop();
        noClicked = yesClicked = canClick = false;
        turns();
    }
}

/// <summary>A film on the stage. At its end the buttons come: next leads on, the others play it again.</summary>
public class C6_L14_V6_video : ContentModel_12_06
{
    [NotStored] public StageFilm? _vPlayer;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Get<StageFilm>() is null) yield return "a film";
    }

    protected override void OnStart()
    {
        _vPlayer = Node.Get<StageFilm>();
        Begin(Film());
    }

    protected override void OnFrame() { }

    Steps Film()
    {
        if (_vPlayer is not null) yield return Run(_vPlayer.Play());
        EndVideo();
    }

    public void EndVideo()
    {
        Log.Info("Video End");
        Buttons(true);
    }

    /// <summary>Holds the film.</summary>
    public void Stop()
    {
        if (_vPlayer is not null) _vPlayer.IsPaused = true;
    }

    public override void Next() => FinishPart();

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        Buttons(false);
        if (_vPlayer is not null) _vPlayer.IsPaused = false;
        Begin(Film());
    }
}
