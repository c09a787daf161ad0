namespace Kestova.Camps;

/// <summary>Walks to its place whenever it shows, and looks different there. A friend does something, perhaps with the picture.</summary>
public class C4_L12_V3_man : Component
{
    public Node? target;
    /// <summary>What there was to do, and what has become of it.</summary>
    public Node? before, after;
    public float interval = 1;
    public Sprite? c_sprite;
    public Pose does = Pose.Hold;

    Vector2 home;

    protected override void OnCreated() => home = Node.Position;

    protected override void OnShown()
    {
        Node.Position = home;
        before?.Show();
        after?.Hide();
        if (target is not null) Node.MoveTo(target, interval).Then(Arrive);
    }

    void Arrive()
    {
        if (c_sprite is not null && Node.Get<Picture>() is { } picture) picture.Sprite = c_sprite;
        if (Node.Get<Actor>() is { } friend) (friend.Holds, friend.Pose) = (c_sprite, does);
        if (after is null) return;
        before?.Hide();
        after.Show();
    }
}

/// <summary>After each line somebody walks in and says "Okay": the section's child "man", which waits hidden.</summary>
public class C4_L12_V3 : IntroPart
{
    public Clip? man_audio;

    public override void PlayContent(int order)
    {
        if (problems.Length > 0) base.PlayContent(order);
        else Begin(PContent(order));
    }

    Steps PContent(int order)
    {
        var man = Node.Child(order)?.Child("man");
        man?.Hide();
        if (man?.Get<C4_L12_V3_man>() is { } worker)
        {
            worker.before?.Show();
            worker.after?.Hide();
        }
        Tell(order);
        yield return clipList.ElementAtOrDefault(order);
        man?.Show();
        // In a voice of one's own.
        yield return Narrate("Okay", man?.Get<Actor>() is { } friend ? Spoken("Okay", friend.Who) : man_audio);
    }

    void Tell(int order) => base.PlayContent(order);
}

/// <summary>A new wave of pictures falls every nine seconds. Who lets the one that is asked for fall out of sight may begin again.</summary>
public class C4_L12_V7 : DropGame
{
    const float Wave = 9;

    bool isGameOver, isRightclick;
    int game;

    protected override float LeastGravity => 2;
    protected override float MoreGravity => 4;

    public override Steps GenGameQuestion()
    {
        // Who begins again at once still has the last wave of the old game to come.
        var mine = ++game;
        while (!isGameOver && mine == game)
        {
            obj_parent!.DestroyChildren();
            Narrate(problems[questionNum]._questionText, problems[questionNum]._questionAudio);
            GenObjs();
            isRightclick = false;
            yield return Wave;
            // After a lost game everything takes longer to fall.
            while (selObj.Alive() && !isGameOver && mine == game) yield return .1f;
        }
    }

    public override void OnCardClick(Node o)
    {
        if (isGameOver) return;
        // One picture of each wave is enough.
        if (isRightclick || o.Name != problems[questionNum]._answer)
        {
            o["wrong"].Flash(this);
            return;
        }
        isRightclick = true;
        World.Play("fx:pop");
        o.ThrowStars();
        data.RemoveAt(selIdx);
        selObj?.Destroy();
        if (++questionNum < problems.Length) return;
        Log.Info("Game Success!");
        successObj?.Show();
        isGameOver = true;
        Begin(GotoNext());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isGameOver || !selObj.Alive() || selObj.WorldPosition.Y >= -100) return;
        GameOver();
    }

    // It may also have met the ground.
    public override void GameOver()
    {
        Log.Info("Game Over!");
        isGameOver = true;
        base.GameOver();
    }

    public override void OnClickReplay()
    {
        isGameOver = false;
        base.OnClickReplay();
    }
}

/// <summary>Hangs in the air beside the others until everybody has seen it, and only then sinks.</summary>
public sealed class InABubble : Component
{
    const float Hangs = 3;

    float since;

    protected override void OnStart()
    {
        var (all, index) = (Node.Parent!.Children.Count, Node.Index);
        // The fewer there are, the larger they come.
        var (size, step) = all switch { > 4 => (1.15f, 205), 4 => (1.25f, 260), 3 => (1.45f, 350), _ => (1.6f, 520) };
        Node.Zoom = size;
        Node.WorldPosition = new(World.Width / 2 + 350 + (index - (all - 1) / 2f) * step, World.Height - 170 * size - (index % 2 == 0 ? 0 : 300));
    }

    protected override void OnFrame()
    {
        if ((since += (float)World.Tick) < Hangs) Node.Need<Falling>().Speed = default;
    }
}

/// <summary>Goes on to the next place when other things fall.</summary>
public sealed class ChangesWithWaves : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<DropGame>() is { } game && game.selObj.Alive()) Node.Children.ShowOnly(game.questionNum);
    }
}

public class C4_L12_V8 : OpenedBy_Audio;
