using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>Plays lesson parts by a table: what the child does, and what is to be seen and heard after it.</summary>
public abstract class ScriptTests
{
    protected readonly LessonStage stage = FinishTests.Stage();

    /// <summary>A moment after the last one; what is done then; and what the child sees after it.</summary>
    protected sealed record Moment(float After, string Do, string Subtitle, bool Buttons = false, string? Shown = null, string? Hidden = null);

    protected void Play(string key, params Moment[] moments) => Play(key, (Part _) => moments);

    /// <summary>The same, by what the scene says, so that a line can be changed in its lesson alone.</summary>
    protected void Play(string key, Func<string[], Moment[]> moments) => Play(key, (Part _) => moments(Lines));

    protected void Play<T>(string key, Func<T, Moment[]> moments) where T : Part
    {
        stage.Services.Stays = true;
        stage.Play(key);
        foreach (var moment in moments((T)stage.Player.CurrentPart!))
        {
            stage.Run(moment.After);
            foreach (var step in moment.Do.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                if (step == "next") stage.Player.Next();
                else if (step == "previous") stage.Player.Previous();
                else if (step == "refresh") stage.Player.Refresh();
                else stage.Tap(step.Replace('_', ' '));
            }
            var at = $"{key} at {stage.World.Time:0.0} after \"{moment.Do}\"";
            Assert.True(RichText.Plain(moment.Subtitle) == RichText.Plain(stage.Subtitle), $"{at}: says \"{stage.Subtitle}\", not \"{moment.Subtitle}\"");
            Assert.True(moment.Buttons == stage.Player.nextButtonObj!.Shown, $"{at}: buttons");
            foreach (var child in Numbers(moment.Shown)) Assert.True(Root[child].Shown, $"{at}: child {child} is hidden");
            foreach (var child in Numbers(moment.Hidden)) Assert.False(Root[child].Shown, $"{at}: child {child} is shown");
        }
        Assert.Empty(stage.Complaints);
    }

    /// <summary>What the part tells section by section, or asks question by question.</summary>
    protected string[] Lines => stage.Player.CurrentPart switch
    {
        IntroPart { contentList.Length: > 0 } told => told.contentList,
        IntroPart told => [.. told.problems.Select(p => p._questionText!)],
        QuizPart asked => [.. asked.problems.Select(p => p._questionText!)],
        _ => [],
    };

    protected T Open<T>(string key) where T : Part
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Frame();
        return (T)stage.Player.CurrentPart!;
    }

    /// <summary>Looks at what has come of an answer until this is in sight again: nobody touches what lies under a page.</summary>
    protected Node Seen(Node thing)
    {
        Assert.True(stage.Until(() => stage.Shows(thing), 9), $"{thing.Name} stays covered");
        return thing;
    }

    protected Node Seen(string name) => Seen(stage[name]);

    protected bool HasButtons => stage.Player.nextButtonObj!.Shown;

    /// <summary>Listens to a page, and turns it.</summary>
    protected void Press()
    {
        Assert.True(stage.Until(() => HasButtons), $"no button at \"{stage.Subtitle}\"");
        stage.Player.Next();
        stage.Frame();
    }

    protected void Pages(int count)
    {
        for (var page = 0; page < count; page++) Press();
    }

    /// <summary>Waits for a question, and until one has come near to its answers.</summary>
    protected void Asks(QuizPart quiz, int question)
    {
        Assert.True(stage.Until(() => quiz.questionNum == question && quiz.canClick, 20), $"{quiz} doesn't ask question {question}");
        stage.Run(.8f);
    }

    protected Node Root => stage.Player.CurrentPart!.Node;

    static IEnumerable<int> Numbers(string? list) => (list ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);

    protected int Ends => stage.Services.Advanced;

    /// <summary>A camp's test, continued at a question of one of its groups. Both count from 0.</summary>
    protected TestPart Ask(string key, int group, int question)
    {
        stage.Play(key);
        var first = stage.World.Find<TestManage>()!.m_TestContent.child_list[group].index;
        var left = new Kestova.Model.TestData().SetLevelAndCount(1, 100);
        for (var i = 1; i <= first + question; i++) left.UpdateOne(i, true);
        stage.Player.LoadTest(left);
        // Some groups are introduced.
        stage.Until(() => stage.World.Find<TestPart>() is { isStart: true });
        return stage.World.Find<TestPart>()!;
    }
}
