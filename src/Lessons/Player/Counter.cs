namespace Kestova.Lessons;

/// <summary>The score: four reels of digits that roll to a stop.</summary>
public sealed class Counter : Component
{
    /// <summary>The reels, thousands first. Each holds ten children named "0" to "9" in a column, of which the last one ends in sight.</summary>
    public List<Node> NumberTransList = [];

    /// <summary>Where each reel has to slide for that.</summary>
    public List<Node> NumberTargetPosList = [];

    public Vector2 startVec = new(1900, -200);
    public Vector2 targetVec = new(600, 423);
    public Clip? CounterMoveClip = "fx:whoosh", CounterPointClip = "fx:roll";

    Speaker _audioSource = null!;
    Tween? glide;

    protected override void OnCreated()
    {
        _audioSource = Node.Need<Speaker>();
        ResetState();
    }

    public void ResetState()
    {
        glide?.Stop();
        Node.LocalPosition = startVec;
        Node.Zoom = 1;
        // The last quiz's score doesn't glide in with it.
        foreach (var reel in NumberTransList) reel.Child("0")?.ToFront();
    }

    public void SetInitPosition(Node t_start, Node t_end)
    {
        Node.LocalPosition = t_start.LocalPosition;
        targetVec = t_end.LocalPosition;
    }

    public void SetFirstPosition(Node t) => Node.LocalPosition = t.LocalPosition;

    /// <summary>Glides in and reads 0000.</summary>
    public void ResetAnimation()
    {
        _audioSource.PlayOnce(CounterMoveClip);
        glide = Node.MoveLocalTo(targetVec, .3f).Then(() => StartAnimation(0, 0, 0, 0));
    }

    /// <summary>Rolls to a score. What grows in the quiz gets a piece for every hundred.</summary>
    public void Show(int score)
    {
        StartAnimation(score / 1000 % 10, score / 100 % 10, score / 10 % 10, score % 10);
        World.The<GameManager>()?.CurrentPart?.Node.Below<Growing>()?.Reach(score / 100);
    }

    public void StartAnimation(int firstNum, int secondNum, int thirdNum, int fourthNum)
    {
        int[] digits = [firstNum, secondNum, thirdNum, fourthNum];
        foreach (var (reel, digit) in NumberTransList.Zip(digits))
        {
            for (var i = 0; i < reel.Children.Count; i++) reel[i].Index = World.Random.Next(reel.Children.Count);
            reel.Child(digit.ToString())?.ToFront();
        }
        Run(Roll());
        _audioSource.PlayOnce(CounterPointClip);
    }

    Steps Roll()
    {
        yield return Wait.FrameEnd;
        foreach (var reel in NumberTransList) reel.Position = Vector2.Zero;
        for (var i = NumberTransList.Count - 1; i >= 0; i--)
        {
            NumberTransList[i].MoveLocalTo(NumberTargetPosList[i].LocalPosition, .8f);
            if (i > 0) yield return .1f;
        }
    }

    public bool HasPoints => NumberTransList.Exists(reel => reel.Children[^1].Name != "0");

    /// <summary>What it reads, or will read when the reels stand.</summary>
    public string Reading => string.Concat(NumberTransList.Select(r => r.Children[^1].Name));
}
