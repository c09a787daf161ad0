namespace Kestova.Lessons;

/// <summary>Sees that a child is treated fairly: no older line comes back over what is asked now, and no mistake counts without a touch on something wrong.</summary>
public sealed class Referee(Action<string> tell) : Component
{
    // Two cards shake their heads one after the other.
    const double Shaking = 1.2;

    readonly HashSet<string> told = [];
    // A line may have come in the moment of the touch.
    string line = "", stood = "", came = "", tried = "";
    int shakes, cheers;
    double touched = -1, wronged = -1, asked = -1;
    bool isOwed, wasDown;

    /// <summary>What is told to whoever makes no mistakes. Where it isn't known, anything may be a reply.</summary>
    [NotStored] public IReadOnlySet<string> Questions { get; init; } = new HashSet<string>();

    /// <summary>Nothing that is done from now on can be wrong, for this reason.</summary>
    [NotStored] public string? Innocent { get; set; }

    /// <summary>The child does something that may be wrong, also without a finger, as by typing.</summary>
    public void Act() => touched = World.Time;

    static GameManager Player => GameManager.instance;

    protected override void OnCreated() => shakes = Player.HeadShakes;

    protected override void OnFrame()
    {
        var isDown = World.Pointer.IsDown;
        // What stands there while a reply is heard still counts.
        if (isDown && !wasDown && !isOwed) (stood, came) = (line, RichText.Plain(Player.Subtitle));
        wasDown = isDown;
        LookAtMistakes();
        LookAtLine();
        LookAtStage();
    }

    // A new question has been heard for a moment.
    const double Heard = 1.2;

    void LookAtStage()
    {
        if (Player is not { CurrentPart: { HasEnded: false } part, mainPanelTrans: { } stage } || asked == Player.Asking.Changed || World.Time - Player.Asking.Changed < Heard || part is QuizPart { canClick: false }) return;
        asked = Player.Asking.Changed;
        // Who was quick has found it already.
        if (part is QuizPart { IsAnswered: true }) return;
        if (part.Node.Tree().Where(n => n.Shown && n.IsTouched() && part.IsRight(n) == true).ToArray() is { Length: > 0 } right && right.All(n => OneTouch.IsCovered(n, stage, n.Middle)))
            Tell($"this is asked while {right[0].Path} is still covered");
    }

    void LookAtMistakes()
    {
        if (Player.Cheers > cheers || Player.Asking.Changed > wronged) isOwed = false;
        cheers = Player.Cheers;
        if (Player.HeadShakes == shakes) return;
        shakes = Player.HeadShakes;
        (isOwed, tried) = (true, RichText.Plain(Player.Subtitle));
        if (World.Time - wronged < Shaking) return;
        wronged = World.Time;
        if (Innocent is { } why) Tell($"a mistake is counted, though {why}");
        else if (touched < 0) Tell("a mistake is counted, though nothing was touched");
        touched = -1;
    }

    void LookAtLine()
    {
        var now = RichText.Plain(Player.Subtitle);
        if (now == line) return;
        var before = line;
        line = now;
        if (now == stood) isOwed &= Player.Asking.Returned == World.Time;
        // A sentence that is being built begins anew, too: that is up to its part.
        if (World.Time - Player.Asking.Returned > World.Tick * 1.5 || now == "") return;
        if (!isOwed) Tell($"this line stands there again after \"{before}\", and no mistake was made");
        else if (now != stood && now != came && !Player.Asking.IsSettled) Tell($"this line stands there again, and not \"{stood}\"");
        else if (before != "" && before != now && before != tried && Questions.Contains(before)) Tell($"this line stands there again, though \"{before}\" was asked since");
        isOwed = false;
    }

    void Tell(string what)
    {
        if (told.Add(what)) tell(what);
    }
}
