namespace Kestova.Lessons;

/// <summary>A lesson part as a film: it plays on a stage of its own and turns its pages itself.</summary>
public sealed class Showing
{
    // Where the part waits for a child's hand, the film is over.
    const float Look = 1, Patience = 6, Longest = 600;

    /// <summary>Which part of a lesson, such as "C1_L03", is its story: the first that needs no child's hand, or else the first of all.</summary>
    public static string StoryOf(string lesson, IReadOnlyDictionary<string, Func<Node>> scenes) =>
        Enumerable.Range(1, 9).Select(part => $"{lesson}_V{part}").FirstOrDefault(key => scenes.TryGetValue(key, out var build) && IsTold(build())) ?? lesson + "_V1";

    static bool IsTold(Node scene) =>
        scene.Get<Part>() is not (QuizPart or IntroTapPart or TracePart) && !scene.AllBelow<Button>().Any() && !scene.AllBelow<IDrag>().Any();

    readonly LessonStage stage;
    double turned, lively;

    /// <summary>Opens the part and lets it play silently up to that second. It may be made beside the frame loop.</summary>
    public Showing(ILessonContent content, string key, float from = 0)
    {
        stage = new(content, inside: true);
        stage.Services.Stays = true;
        stage.World.SoundStarted += (_, clip) => lively = Math.Max(lively, stage.World.Time + clip.Length);
        stage.Play(key);
        var player = stage.Player;
        foreach (var button in new[] { player.prevButtonObj, player.refreshButtonObj, player.nextButtonObj, player.campLabelTxt!.Node.Parent }) button!.Opacity = 0;
        // They left it no room on the right.
        player.descPanel!.Position = player.descPanel.Position with { X = 0 };
        begin = stage.World.Time;
        lively = begin;
        Exists = player.CurrentPart is not null;
        while (!IsOver && Time < from) Frame();
    }

    readonly double begin;

    public bool Exists { get; }
    public World World => stage.World;
    public float Time => (float)(stage.World.Time - begin);
    public bool IsOver => !Exists || stage.Services.Advanced > 0 || stage.World.Time - lively > Patience || Time > Longest;

    /// <summary>Moves what is said up from the lower edge, or back.</summary>
    public void LiftSubtitle(bool up)
    {
        if (stage.Player.descPanel is { } panel) panel.Position = panel.Position with { Y = up ? LessonScene.SubtitleHeight + 172 : LessonScene.SubtitleHeight };
    }

    public void Frame()
    {
        stage.Frame();
        if (!stage.Player.nextButtonObj!.Active) turned = stage.World.Time;
        else if (stage.World.Time - turned > Look)
        {
            lively = turned = stage.World.Time;
            stage.Player.Next();
        }
    }
}
