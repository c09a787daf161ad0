namespace Kestova.Lessons;

/// <summary>A picture that falls, and its word.</summary>
public class DropGame_Data
{
    public Sprite? sprite;
    public string str = "";
}

/// <summary>Pictures fall from the sky. Tap the one that is asked for before it reaches the ground, or begin again.</summary>
public class DropGame : Part
{
    /// <summary>What the pointer looks like meanwhile, and which point of it touches, counted from its upper left corner.</summary>
    public Sprite? cursorTexture;
    public Vector2 hotSpot;

    /// <summary>The pattern of a falling picture, and where they fall.</summary>
    public Node? obj, obj_parent;

    public Question[] problems = [];
    public int questionNum;

    public override int Present => questionNum;

    /// <summary>What still falls, and all that falls in a new game.</summary>
    public List<DropGame_Data> data = [];
    public DropGame_Data[] initdata = [];

    /// <summary>Where the right picture stands in <see cref="data"/>.</summary>
    public int selIdx;

    public Node? gameOver, successObj;

    [NotStored] public Node? selObj;

    Node? net;
    int lost;

    public override IEnumerable<string> Lacks()
    {
        if (obj?.Get<Falling>() is null || obj.Get<DropObjCtrl>() is null || obj.Child("wrong") is null) yield return "a pattern that falls, with DropObjCtrl and the child \"wrong\"";
        if (obj_parent is null) yield return "obj_parent";
        foreach (var question in problems)
            if (!Array.Exists(initdata, d => d.str == question._answer)) yield return $"a picture for \"{question._answer}\"";
    }

    protected override void OnStart()
    {
        if (cursorTexture is not null) net = Node.Add(new Node("net") { Size = new(150, 150), Touchable = false, With = { new Picture(cursorTexture) { Touchable = false } } });
        Log.Info($"{World.Height}");
        Begin(GenGameQuestion());
    }

    // Its active point lies under the finger.
    protected override void OnFrame()
    {
        if (net is null) return;
        net.WorldPosition = World.Pointer.Position + net.Size / 2 * new Vector2(1, -1) + new Vector2(-hotSpot.X, hotSpot.Y);
        // Until something is touched, or the mouse moves, there is nothing to follow.
        net.Opacity = World.Pointer.Position == default ? 0 : 1;
    }

    /// <summary>How hard the pictures are pulled down at least, and how much chance adds.</summary>
    protected virtual float LeastGravity => 4;
    protected virtual float MoreGravity => 5;

    public virtual Steps GenGameQuestion()
    {
        obj_parent!.DestroyChildren();
        yield return .5f;
        gameOver?.Hide();
        Narrate(problems[questionNum]._questionText, problems[questionNum]._questionAudio);
        GenObjs();
    }

    public void GenObjs()
    {
        const float above = 200;
        var step = (int)(World.Width / data.Count) - 50;
        foreach (var (i, picture) in data.Index())
        {
            var falling = obj!.Copy(obj_parent!);
            falling.Name = picture.str;
            // A single one would fall past the edge.
            falling.WorldPosition = new(Math.Min(step * (i + 1), World.Width - falling.Width / 2), World.Height + above);
            if (falling.Below<Picture>() is { } face) face.Sprite = picture.sprite;
            // Who was too slow has more time in the next game.
            falling.Get<Falling>()!.GravityScale = (LeastGravity + MoreGravity * World.Random.NextSingle()) / (1 + lost);
            falling.Need<Button>().Clicked.Add(OnCardClick, falling);
            falling.Show();
            if (picture.str == problems[questionNum]._answer) (selObj, selIdx) = (falling, i);
        }
    }

    public virtual void OnCardClick(Node o)
    {
        if (questionNum >= problems.Length) return;
        if (o.Name != problems[questionNum]._answer)
        {
            Player.PlayWrongClickClip();
            o["wrong"].Flash(this);
            return;
        }
        Player.PlayRightClickClip();
        o.ThrowStars();
        data.RemoveAt(selIdx);
        selObj?.Destroy();
        if (++questionNum < problems.Length)
        {
            Begin(GenGameQuestion());
            return;
        }
        Log.Info("Game Success!");
        successObj?.Show();
        obj_parent!.DestroyChildren();
        Begin(GotoNext());
    }

    protected Steps GotoNext()
    {
        yield return 2;
        net?.Hide();
        FinishPart();
    }

    /// <summary>The right picture has reached the ground.</summary>
    public virtual void GameOver() => gameOver?.Show();

    public virtual void OnClickReplay()
    {
        lost++;
        questionNum = 0;
        gameOver?.Hide();
        data = [.. initdata];
        Begin(GenGameQuestion());
    }
}

/// <summary>A falling picture ends where it meets "deadline".</summary>
public class DropObjCtrl : Component
{
    protected override void OnCreated() => Node.Need<Hitbox>().Entered.Add(Meet);

    void Meet(Hitbox other)
    {
        if (other.Node.Name != "deadline") return;
        if (Node.Above<DropGame>() is { } game && game.selObj == Node) game.GameOver();
        Node.Destroy();
    }
}
