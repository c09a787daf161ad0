namespace Kestova.Camps;

static class LinesInTurn
{
    const string Between = " / ";

    /// <summary>"One line. / Another one." is said in one breath, and each line shows when its turn comes.</summary>
    public static Node InTurn(this Node scene)
    {
        var part = scene.Get<TwoHalves>()!;
        List<SeparatePhrase> phrases = [];
        foreach (var (i, problem) in part.problems.Index())
        {
            if (problem._questionText?.Split(Between) is not { Length: > 1 } lines) continue;
            phrases.Add(Paced(i, lines));
            problem._questionText = lines[0];
            problem._questionAudio = problem._questionAudio!.Name.Replace(Between, " ", StringComparison.Ordinal);
        }
        part.phrases = [.. phrases];
        return scene;
    }

    /// <summary>What is told before an activity has one clip for all lines of a frame.</summary>
    public static Node InOneBreath(this Node activity, string who)
    {
        foreach (var frame in activity.Get<TellsFirst>()!.data) frame.sound = [Spoken(string.Join(' ', frame.txt), who)];
        return activity;
    }
}

/// <summary>Each question has two right cards, in any order, and is answered when both are found.</summary>
public abstract class TwoRightCards : LookThenTap
{
    protected TwoRightCards() => isTwoTapClick = true;

    protected override Steps ClickRightItem(int itemIdx) => _clickedItemIdx < 0 ? First(itemIdx) : base.ClickRightItem(itemIdx);

    Steps First(int itemIdx)
    {
        _clickedItemIdx = itemIdx;
        Player.PlayRightClickClip();
        Answers[itemIdx]["right"].Show();
        yield break;
    }
}
