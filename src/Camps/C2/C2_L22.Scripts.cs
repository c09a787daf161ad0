namespace Kestova.Camps;

/// <summary>A picture that moves, its first child; when it has moved, one that stands still takes its place.</summary>
public class C2_L22_V2_animation01 : Component
{
    /// <summary>How long it moves; 0 is until all its sprites were seen.</summary>
    public float _periodTime;

    protected override void OnShown()
    {
        ShowChild(1, false);
        ShowChild(0, true);
        var film = Node.Child(0)?.Get<AnimateSpriteList>();
        Run(Swap(_periodTime != 0 || film is null ? _periodTime : film.anim_interval * (film.charSprites.Count + 1)));
    }

    Steps Swap(float period)
    {
        yield return period;
        ShowNextChild();
    }

    public void ShowNextChild()
    {
        ShowChild(0, false);
        ShowChild(1, true);
    }

    public void ShowChild(int index, bool isShow)
    {
        if (Node.Child(index) is { } child) child.Active = isShow;
    }
}

/// <summary>Chapters of several pictures. Each has its own line, and the next one takes its place.</summary>
public class C2_L22_V4 : IntroTwoPart
{
    public override Steps ShowContent()
    {
        while (true)
        {
            var line = GetOrder() + childScreenNum;
            yield return problems.Length > 0 ? Narrate(problems[line]._questionText, problems[line]._questionAudio, cut: false) : Narrate(contentList[line], clipList.ElementAtOrDefault(line), cut: false);
            if (++childScreenNum >= Node[sectionNo].Children.Count) break;
            yield return 1;
            ShowSubPanel(childScreenNum - 1, false);
            ShowSubPanel(childScreenNum, true);
        }
        Buttons(true);
    }
}

/// <summary>A sentence comes true as soon as its missing word is found.</summary>
public class C2_L22_V7 : GapCards;
