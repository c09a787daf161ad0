using Kestova.Model;

namespace Kestova.Lessons;

/// <summary>A stage with the lesson player on it: opens parts by their keys.</summary>
public class LessonStage : Stage
{
    public LessonStage(ILessonContent content, int seed = 1, bool inside = false) : base(seed, inside)
    {
        Add(LessonScene.Build(Services, content));
        Frame();
    }

    /// <summary>Plays in a world that has a player, or gets one.</summary>
    public LessonStage(World world) : base(world) { }

    public PlainServices Services { get; } = new();
    public GameManager Player => World.The<GameManager>()!;
    public string Subtitle => Player.descPanel!.Shown ? RichText.Plain(Player.descText!.Text) : "";

    /// <summary>Is it in sight, and not under a page that shows what has come of an answer?</summary>
    public bool Shows(Node thing) => !OneTouch.IsCovered(thing, Player.mainPanelTrans!, thing.Middle);

    /// <summary>Opens a part: "C1_L03_V2", or any other key that the content knows.</summary>
    public void Play(string key)
    {
        World.MakeCurrent();
        Services.Open(key);
        // A host answers in real time, of which the stage's clock knows nothing.
        for (var tries = 0; Player.IsLoading && tries < 20_000; tries++)
        {
            Thread.Sleep(1);
            Frame();
        }
    }
}
