namespace Kestova.Camps;

// Things that come, move, fade and grow by themselves.

/// <summary>One thing gives way to another after a while.</summary>
public class WaitAnimate : Component
{
    /// <summary>What comes, perhaps with something else; and what is to be seen until then.</summary>
    public Node? visibleObj, visibleObj_later, visibleObj1;

    public float visibleTime = 1;

    protected override void OnStart()
    {
        visibleObj1?.Show();
        Run(DelayAnimate());
    }

    public Steps DelayAnimate()
    {
        yield return visibleTime;
        visibleObj1?.Hide();
        visibleObj?.Show();
        visibleObj_later?.Show();
    }
}

/// <summary>Children come one after the other while a line is said.</summary>
public class delayDisplay : Component
{
    /// <summary>How long each child has to itself before the next one comes. The last one stays.</summary>
    public float[] waitTime = [];

    /// <summary>The others stay, too.</summary>
    public bool isShowPast;

    public Clip? audioClip;
    public Speaker? _audioSource;
    public float audioWaitTime;
    public string? audioStr;

    protected override void OnShown()
    {
        Run(PlayContent());
        Run(PlayAudio());
    }

    public Steps PlayContent()
    {
        for (var i = 0; i < waitTime.Length; i++)
        {
            Node[i].Show();
            yield return waitTime[i];
            if (!isShowPast && i < waitTime.Length - 1) Node[i].Hide();
        }
    }

    public Steps PlayAudio()
    {
        yield return audioWaitTime;
        _audioSource?.PlayOnce(audioClip);
        GameManager.instance.ShowDescText(audioStr ?? "");
    }
}

/// <summary>Goes from place to place. When it has arrived, its first child takes the place of the second.</summary>
public class Anim_SCRIPT : Effect
{
    public Node[] m_Position = [];
    public float m_PeriodTime = .3f;

    protected override void OnShown()
    {
        Node.LocalPosition = m_Position[0].LocalPosition;
        Begin(Moving());
    }

    protected override void OnHidden() => Halt();

    public Steps Moving()
    {
        foreach (var place in m_Position[1..]) yield return Play(Node.MoveTo(place, m_PeriodTime));
        Node[0].Show();
        Node[1].Hide();
    }
}

public class Fade : Lessons.Fade
{
    protected override void OnShown() => Begin();
    protected override void OnHidden() => Halt();
}

public class Small : Zoom
{
    protected override void OnShown() => Begin();
}
