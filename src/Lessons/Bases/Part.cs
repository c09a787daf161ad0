namespace Kestova.Lessons;

/// <summary>What a lesson part does. It sits on the part's root; the player's buttons and the drag widgets reach it.</summary>
public class Part : Component, IChecked
{
    public enum Type { intro, quiz, leveltest, systemtest }

    public Type partType;
    public bool isUseCustomAspect;
    public float tabletAspectRatio = 1.33f, phoneAspectRatio = 1.7777f;

    /// <summary>Speaks the part's lines.</summary>
    public Speaker _audioSource = null!;

    /// <summary>The activity has begun, or a line is being told after which the buttons come.</summary>
    public bool isStart;

    bool ended;

    protected static GameManager Player => GameManager.instance;

    protected override void OnCreated()
    {
        _audioSource = Node.Need<Speaker>();
        if (!isUseCustomAspect) return;
        var fitter = Node.Need<AspectFitter>();
        fitter.Ratio = IsTablet ? tabletAspectRatio : phoneAspectRatio;
        // Widgets note their places as soon as they are created.
        fitter.Arrange();
    }

    /// <summary>The children and list entries that this activity needs and its scene doesn't have.</summary>
    public virtual IEnumerable<string> Lacks() => [];

    // What the player's buttons call.

    public virtual void Previous() { }
    public virtual void Next() { }
    public virtual void Refresh() { }

    /// <summary>Loads this part again.</summary>
    public virtual void Repeat() => Player.RepeatPart();

    /// <summary>On to the next part.</summary>
    public virtual void FinishPart() => EndPart();

    /// <summary>Ends the part, whatever <see cref="FinishPart"/> has become in a script. A part ends once.</summary>
    public void EndPart() => EndOnce(Player.NextPart);

    protected void EndOnce(Action end)
    {
        if (ended) return;
        ended = true;
        end();
    }

    // What drag widgets tell.

    public virtual void BeginDrag(int itemIdx) { }

    /// <summary>Judges a drop: <paramref name="callback"/> must hear true or false.</summary>
    public virtual void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback) { }

    public virtual void SelfDropped(Vector2 vecWrongSignPos) { }

    public virtual Steps OnAudioEnd(float delay)
    {
        yield return delay;
        Log.Info("OnAudioEnd");
    }

    // The shape of the screen.

    static bool IsTablet => World.Screen is { Width: >= 768 } screen && screen.Width / screen.Height < 1.65f;

    public virtual void AdjustAspect()
    {
        if (Node.Below<AspectFitter>() is { } fitter) fitter.Ratio = IsTablet ? 1.33f : 1.7777f;
    }

    public virtual float CalculateDeviceScaleFactor()
    {
        var (width, height, _) = World.Screen;
        if (IsTablet) return width < 1024 ? 1.1f : 1.2f;
        if (width / height >= 2.1f) return .9f;
        return width <= 375 ? .8f : 1;
    }

    // What scripts say most often.

    /// <summary>Shows a line and plays its clip; waiting for the result waits until it is spoken. <paramref name="cut"/> silences what still sounds.</summary>
    protected Wait Say(string? text, Clip? clip, bool cut = true)
    {
        if (text is not null) Player.ShowDescText(text);
        if (cut) _audioSource.Stop();
        _audioSource.PlayOnce(clip);
        return clip;
    }

    /// <summary>The narrator reads the line out.</summary>
    protected Wait Say(string text) => Say(text, $"say:{text}");

    /// <summary>A subtitle that changes line by line, for the section that is present when each entry's turn comes.</summary>
    protected Steps TimedLines(IEnumerable<SeparatePhrase> phrases, Func<int> section)
    {
        foreach (var phrase in phrases)
        {
            if (phrase.sectionIdx != section()) continue;
            for (var i = 0; i < phrase.content.Length; i++)
            {
                if (phrase.delay[i] > 0) yield return phrase.delay[i];
                Player.ShowDescText(phrase.content[i]);
            }
        }
    }

    /// <summary>The wrong sound, and the shared wrong sign over the thing that was tapped.</summary>
    protected static void Wrong(Node? sign, Node item)
    {
        Player.PlayWrongClickClip();
        if (sign is null) return;
        sign.WorldPosition = item.WorldPosition;
        sign.Pulse();
    }

    /// <summary>The previous, next and refresh buttons.</summary>
    protected static void Buttons(bool shown) => Player.ControlNextPanel(shown, shown, shown);
}
