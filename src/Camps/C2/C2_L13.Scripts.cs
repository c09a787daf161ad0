namespace Kestova.Camps;

/// <summary>A song. Each line comes at its moment with its picture; the tune is the part's own clip.</summary>
public class C2_L13_V3 : Part
{
    /// <summary>When the lines come, counted from the beginning.</summary>
    public List<float> times = [];

    public string[] textList = [];
    public Node[] actionList = [];
    public Clip?[] voices = [];

    /// <summary>The next line.</summary>
    public int L_idx;

    public override int Present => L_idx;

    public bool isPlaying;

    Routine? song;

    public override IEnumerable<string> Lacks()
    {
        if (textList.Length < times.Count || actionList.Length < times.Count) yield return "a line and a picture for each of its times";
    }

    protected override void OnStart() => song = Run(PlaySong());

    Steps PlaySong()
    {
        isPlaying = true;
        _audioSource.Play();
        for (var begin = World.Time; L_idx < times.Count; L_idx++)
        {
            yield return begin + times[L_idx] - World.Time;
            Player.ShowDescText(textList[L_idx]);
            actionList.ShowOnly(L_idx);
            _audioSource.PlayOnce(voices.ElementAtOrDefault(L_idx));
        }
        yield return 4;
        isPlaying = false;
        EndPart();
    }

    public override void Next() => EndPart();

    /// <summary>Stops the song; once more, and it begins anew.</summary>
    public override void Refresh()
    {
        if (!isPlaying)
        {
            song = Run(PlaySong());
            return;
        }
        song?.Stop();
        _audioSource.Stop();
        (L_idx, isPlaying) = (0, false);
        Player.ShowDescText("");
    }
}

/// <summary>After each line somebody does what it says: goes somewhere, moves, or falls asleep step by step. Who has begun goes on.</summary>
public class C2_L13_V5 : Part
{
    public int questionNum;

    public override int Present => questionNum;

    public string[] contents = [];
    public Clip?[] clips = [];
    public Node[] objs = [];

    public override IEnumerable<string> Lacks()
    {
        if (clips.Length < contents.Length || objs.Length < contents.Length) yield return "a clip and somebody who acts for each line";
    }

    protected override void OnStart() => Begin(ShowOne(questionNum));

    public Steps ShowOne(int idx)
    {
        Reset(objs[idx]);
        yield return Narrate(contents[idx], clips[idx], cut: false);
        Act(objs[idx]);
        yield return 2;
        if (idx < contents.Length - 1)
        {
            Buttons(true);
            yield break;
        }
        yield return 8;
        EndPart();
    }

    static void Reset(Node who)
    {
        who.Get<C2_L13_V5_Move>()?.ResetToOrigin();
        ResetAnimator(who);
    }

    public static void ResetAnimator(Node obj)
    {
        if (obj.Get<Animator>() is not { } animator) return;
        animator.Enabled = false;
        animator.Enabled = true;
    }

    static void Act(Node who)
    {
        if (who.Get<C2_L13_V5_Move>() is { } move) move.PlayAction();
        else if (who.Get<Animator>() is { } animator) animator.Set("anim", true);
        else who.Get<C2_L13_V5_Grandfather>()?.PlayAction();
    }

    public override void Next() => Go(Math.Min(questionNum + 1, contents.Length - 1));

    public override void Previous()
    {
        Reset(objs[questionNum]);
        Go(Math.Max(0, questionNum - 1));
    }

    public override void Refresh() => Go(questionNum);

    void Go(int item)
    {
        Buttons(false);
        _audioSource.Stop();
        questionNum = item;
        Begin(ShowOne(item));
    }
}

/// <summary>Its children are the rooms. One is in the room of which the line tells.</summary>
public sealed class OneRoomIsSeen : Component
{
    protected override void OnFrame() => Node.Children.ShowOnly(Node.Above<C2_L13_V5>()!.questionNum);
}

/// <summary>Glides to a place.</summary>
public class C2_L13_V5_Move : Component
{
    public Node? target;
    public float time1 = 2;

    /// <summary>Its moving picture stops on arrival, and perhaps becomes another one.</summary>
    public bool isAnimStop;
    public Sprite? lastSprite;

    public bool isDisable;

    [NotStored] public Vector2 originalPosition;
    [NotStored] public Sprite? originalSprite;

    Tween? way;

    protected override void OnCreated() => (originalPosition, originalSprite) = (Node.WorldPosition, Node.Get<Picture>()?.Sprite);

    public void ResetToOrigin()
    {
        way?.Stop();
        Node.Show();
        Node.WorldPosition = originalPosition;
        if (originalSprite is not null) Node.Get<Picture>()!.Sprite = originalSprite;
        if (Node.Get<CharAnim>() is { } anim) (anim.isStop, anim.Enabled) = (false, true);
    }

    public void PlayAction() => way = Node.MoveTo(target!, time1).Then(Arrive);

    void Arrive()
    {
        if (isAnimStop && Node.Get<CharAnim>() is { } anim) (anim.isStop, anim.Enabled) = (true, false);
        if (isAnimStop && lastSprite is not null) After(.2f, () => Node.Get<Picture>()!.Sprite = lastSprite);
        if (isDisable) Node.Hide();
    }
}

/// <summary>Falls asleep in a few pictures, its children.</summary>
public class C2_L13_V5_Grandfather : Component
{
    /// <summary>Shows when he sleeps.</summary>
    public Node? endGrandObj;

    Routine? falling;

    public void PlayAction()
    {
        falling?.Stop();
        falling = Run(PlayActionCorutine());
    }

    public Steps PlayActionCorutine()
    {
        endGrandObj!.Hide();
        for (var i = 0; i < Node.Children.Count; i++)
        {
            yield return 2;
            Node.Children.ShowOnly(i);
        }
        yield return .2f;
        endGrandObj.Show();
    }
}

/// <summary>Found cards stay ticked.</summary>
public class C2_L13_V7 : TickingQuiz
{
    protected override (string, Clip?) Instruction => default;
}
