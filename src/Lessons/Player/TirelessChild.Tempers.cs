namespace Kestova.Lessons;

/// <summary>How a child plays.</summary>
public enum Temper
{
    /// <summary>Listens to the end, and then presses next or tries something.</summary>
    Patient,

    /// <summary>Listens to nothing for a minute and presses any button, also back; then it is patient.</summary>
    Playful,

    /// <summary>Knows the answers, but taps and drops everything twice, and presses every button that shows, back first.</summary>
    Hasty,

    /// <summary>Thinks for three seconds before each touch, and errs once in each question.</summary>
    Thoughtful,

    /// <summary>Holds things while questions change, and touches the pictures that fill the stage.</summary>
    Clumsy,

    /// <summary>Taps whatever can be tapped, one thing after the other, and looks at nothing.</summary>
    Careless,
}

// The children in a hurry.
public sealed partial class TirelessChild
{
    public Temper Temper { get; init; }

    /// <summary>The seconds between two taps of a careless child.</summary>
    public float Pace { get; init; } = .4f;

    // The second tap of a quick finger.
    const float Twice = .2f, Trembling = 30;

    const float Playful = 60;

    // So often it plays a closing quiz until it knows all answers.
    const int Lessons = 12;

    /// <summary>Plays a part in a hurry. What the parts don't tell about their answers it learns, and plays again until none is wrong any more.</summary>
    public static Result FinishInHaste(string key, Func<LessonStage> open, string? album = null)
    {
        var mistakes = new Dictionary<string, int>();
        for (var plays = 1; ; plays++)
        {
            var result = new TirelessChild(open()) { Temper = Temper.Hasty, Knows = true, IsAttentive = false, Mistakes = mistakes, Album = album }.Finish(key);
            if (!result.IsGood || result.Slips == 0 || result.Score is null) return result;
            if (plays == Lessons) return result with { Complaints = [$"{result.Slips} answers are still called wrong in the {plays}th play: {string.Join("; ", mistakes.Keys)}"] };
        }
    }

    void Hurry()
    {
        var player = stage.Player;
        Listen();
        // Every button once for each line, the one that leads on last.
        foreach (var button in new[] { player.prevButtonObj!, player.refreshButtonObj!, player.nextButtonObj! })
        {
            if (!button.Shown || !tried.TryAdd($"press {button.Name} at {stage.Subtitle}", 1) && button != player.nextButtonObj) continue;
            attempt = null;
            Tap(button);
            return;
        }
        Try();
    }

    void TapAnything()
    {
        if (Follows is { } habit)
        {
            FollowHabit(habit);
            return;
        }
        var choices = Choices().Where(c => c.Name.StartsWith("tap ", StringComparison.Ordinal)).ToList();
        if (stage.Player.nextButtonObj is { Shown: true } next) choices.Add(("tap next", () => stage.Tap(next)));
        if (choices.Count > 0)
        {
            var (name, act) = choices.MinBy(c => tried.GetValueOrDefault(c.Name) + dice.NextSingle());
            tried[name] = tried.GetValueOrDefault(name) + 1;
            Remember(name);
            act();
        }
        Wait(Pace);
    }

    void Tap(Node thing)
    {
        var at = thing.Middle;
        if (stage.Player.menuButtonObj!.Holds(at)) watch?.Tell($"\"{thing.Path}\" lies under the menu");
        Do(() => stage.Tap(at), () => stage.Tap(at));
    }

    // It takes hold of it once more where it has dropped it.
    void Drag(Vector2 from, Vector2 to) => Do(() => stage.Drag(from, to), () => stage.Drag(to, to + new Vector2(Trembling, 0)));

    // What is greeted with stars can't be wrong when it is done again.
    void Do(Action act, Action again)
    {
        act();
        if (Temper != Temper.Hasty) return;
        Wait(Twice);
        isRight = stage.Player.Cheers > cheers;
        again();
    }
}
