namespace Kestova.Camps;

/// <summary>
/// Balloons carry numbers across the sky, and somebody below throws balls at the one that is called out. Balloons let water drops fall: who gets wet four times may try again.
/// </summary>
public abstract class NumberGame : Part
{
    // The game's own steps, in which all its speeds are counted: a pace for small hands.
    internal const float StepsPerSecond = 25;

    const float Push = 50000;

    /// <summary>Who throws. What drops fall on is called "player".</summary>
    public Node? player;

    /// <summary>The pattern of a ball, and where it leaves the hand.</summary>
    public Node? bullet, pbulletparent;

    /// <summary>The pattern of a balloon.</summary>
    public Node? enemy;

    public Node? gameOver, Congrat;

    /// <summary>What the child steers with; away when there is nothing to steer.</summary>
    public Node? controls;

    public Label? aimValtxt, scoreval;

    /// <summary>Three lives; there is one more after them.</summary>
    public Node[] healthObjs = [];

    [NotStored] public bool isGoRight, isGoLeft, isEndGame;
    [NotStored] public float moveStepVal;
    [NotStored] public int aimidx, score, health = 3;

    public override int Present => aimidx;

    [NotStored] public string aimnum = "";

    Routine? spawning;

    /// <summary>The numbers on the balloons, in the order in which they are called out, and how they are called.</summary>
    protected abstract string[] txts { get; }
    protected abstract string[] aimtxt { get; }

    /// <summary>The slowest balloon makes three units in a step, the fastest one so many.</summary>
    protected virtual int Fastest => 10;

    bool IsWon => aimidx >= txts.Length;

    public override IEnumerable<string> Lacks()
    {
        if (player is null || pbulletparent is null || controls is null) yield return "player, pbulletparent and controls";
        if (bullet?.Get<NumberBullet>() is null) yield return "a pattern for its balls";
        if (enemy?.Get<NumberEnemy>() is null || enemy.Below<Label>() is null) yield return "a pattern for its balloons, with a label";
        if (gameOver is null || Congrat is null || aimValtxt is null || scoreval is null) yield return "gameOver, Congrat, aimValtxt and scoreval";
    }

    protected override void OnStart()
    {
        Buttons(false);
        moveStepVal = World.Width / 100;
        Begin();
    }

    void Begin()
    {
        spawning?.Stop();
        Run(ShowAimTxt());
        spawning = Run(GenEnmey());
    }

    protected override void OnFrame()
    {
        if (isEndGame) return;
        var step = moveStepVal * StepsPerSecond * (float)World.Tick;
        if (isGoRight) PlayerMove(step);
        else if (isGoLeft) PlayerMove(-step);
    }

    void PlayerMove(float step)
    {
        var x = player!.Position.X + step;
        if (Math.Abs(x) < World.Width / 2 - 100) player.Position = player.Position with { X = x };
    }

    public void OnLeftBtnDown() => isGoLeft = true;
    public void OnLeftBtnUp() => isGoLeft = false;
    public void OnRightBtnDown() => isGoRight = true;
    public void OnRightBtnUp() => isGoRight = false;

    /// <summary>One ball at a time.</summary>
    public void fireBullet()
    {
        if (isEndGame || Node.Child("pbullet") is not null) return;
        World.Play("fx:whoosh");
        Throw(bullet!, pbulletparent!, "pbullet", Push);
    }

    internal void Throw(Node pattern, Node from, string name, float push)
    {
        var ball = pattern.Copy(from);
        ball.Position = Vector2.Zero;
        ball.MoveUnder(Node, keepPlace: true);
        ball.Name = name;
        ball.Get<Falling>()!.Speed = new Vector2(1, push) / ball.Get<NumberBullet>()!.mass;
        ball.Show();
    }

    // The balloons carry the numbers in their order, again and again, and begin with the one that is wanted.
    Steps GenEnmey()
    {
        var first = aimidx;
        for (var t = first; !isEndGame; t++)
        {
            var balloon = enemy!.Copy(Node);
            balloon.Name = "enemy";
            var flight = balloon.Get<NumberEnemy>()!;
            var number = txts[t % txts.Length];
            // They leave in turn to both sides. The one that is wanted takes its time, and so do those that come after it.
            flight.direction = t % 2;
            flight.moveval = Array.IndexOf(txts, number) - aimidx is >= 0 and < 4 ? 3 : 3 + (Fastest - 3) * World.Random.NextSingle();
            flight.amplify = 20 + 40 * World.Random.NextSingle();
            flight.sinV = World.Random.Next(1, 3);
            balloon.Below<Label>()!.Text = number;
            balloon.Show();
            // Once it has gone by, it is called out before it comes again, so early that one can think about it.
            if (t + 2 - first >= txts.Length && txts[(t + 2) % txts.Length] == aimnum) Run(ShowAimTxt());
            yield return 2;
        }
    }

    Steps ShowAimTxt()
    {
        if (IsWon) yield break;
        var mine = aimidx;
        aimnum = txts[aimidx];
        aimValtxt!.Text = "SHOOT #" + aimtxt[aimidx];
        aimValtxt.Node.Show();
        Say($"Pop number {aimtxt[aimidx].ToLowerInvariant()}!");
        yield return 2;
        if (mine == aimidx) aimValtxt.Node.Hide();
    }

    /// <summary>A balloon with that number was hit.</summary>
    public void CheckScore(string number)
    {
        if (isEndGame) return;
        if (number == aimnum)
        {
            score += 500;
            aimidx++;
            Player.PlayRightClickClip();
            if (!IsWon) Run(ShowAimTxt());
            else End(Congrat!, "Hooray! You have all the numbers!");
        }
        else score += 100;
        scoreval!.Text = $"{score}";
    }

    /// <summary>A drop has hit who throws.</summary>
    public void CheckHealth()
    {
        if (isEndGame) return;
        health--;
        Log.Info($"{health}");
        World.Play("fx:splash");
        player!.Shake(12, .6f);
        if (health < 0) End(gameOver!, "Oh, you are wet! Try again!");
        else
            foreach (var life in healthObjs.Take(healthObjs.Length - health)) life.Hide();
    }

    void End(Node panel, string line)
    {
        isEndGame = true;
        isGoLeft = isGoRight = false;
        aimValtxt!.Node.Hide();
        controls!.Hide();
        player!.Touchable = false;
        foreach (var balloon in Node.Children.Where(c => c.Name == "enemy").ToArray()) balloon.Destroy();
        panel.ToFront();
        panel.Show();
        Say(line);
        // Who has had enough may go on, too.
        Player.ControlNextPanel(false, true, true);
    }

    public void Retry()
    {
        if (!isEndGame || IsWon) return;
        isEndGame = false;
        gameOver!.Hide();
        controls!.Show();
        player!.Touchable = true;
        Buttons(false);
        foreach (var drop in Node.Children.Where(c => c.Name == "ebullet").ToArray()) drop.Destroy();
        (score, health) = (0, 3);
        scoreval!.Text = "0";
        foreach (var life in healthObjs) life.Show();
        Begin();
    }

    public override void Next() => FinishPart();

    public override void Refresh()
    {
        if (IsWon) Player.RepeatPart();
        else Retry();
    }
}

/// <summary>A balloon on its way to one side or the other.</summary>
public abstract class NumberEnemy : Component
{
    /// <summary>The pattern of a drop, and where it comes out.</summary>
    public Node? bullet, ebulletparent;

    /// <summary>How far it flies in a step, how high it bobs, and how fast.</summary>
    public float moveval, amplify;
    public int sinV = 2;

    // So close may balloons fly behind each other, so that every number can be read.
    const float Apart = 300;

    float startY;
    internal int direction;

    bool IsWanted => Node.Above<NumberGame>() is { } game && Node.Below<Label>()!.Text == game.aimnum;

    protected override void OnStart()
    {
        startY = Node.Position.Y;
        var colour = Balloons.Colours[World.Random.Next(Balloons.Colours.Length)];
        foreach (var skin in Node.AllBelow<Picture>().Where(p => p.Node.Name == "skin")) skin.Color = colour.Lighter(.12f);
        Run(ShootBullet());
    }

    protected override void OnFrame()
    {
        var side = direction == 0 ? 1 : -1;
        // The one that is called out doesn't hurry away.
        if (IsWanted) moveval = Math.Min(moveval, 3);
        var step = moveval * NumberGame.StepsPerSecond * (float)World.Tick;
        if (!IsBehindAnother(side)) Node.Position += new Vector2(side * step, 0);
        Node.Position = Node.Position with { Y = startY + amplify * MathF.Sin((float)World.Time * sinV * MathF.PI) };
        if (Math.Abs(Node.Position.X) > World.Width) Node.Destroy();
    }

    bool IsBehindAnother(int side) => !IsWanted && Node.Parent!.Children.Any(other =>
        other != Node && other.Get<NumberEnemy>() is { } flight && flight.direction == direction && (other.Position.X - Node.Position.X) * side is > 0 and < Apart);

    Steps ShootBullet()
    {
        while (true)
        {
            yield return 2;
            if (Node.Above<NumberGame>() is { isEndGame: false } game) game.Throw(bullet!, ebulletparent!, "ebullet", -50000);
        }
    }
}

/// <summary>A ball that was thrown, "pbullet", or a drop that falls, "ebullet".</summary>
public abstract class NumberBullet : Component
{
    /// <summary>The heavier, the slower.</summary>
    public float mass = 40;

    protected override void OnCreated() => Node.Need<Hitbox>().Entered.Add(Meet);

    void Meet(Hitbox other)
    {
        if (Node.Destroyed || other.Node.Destroyed || Node.Above<NumberGame>() is not { } game) return;
        if (Node.Name == "pbullet" && other.Node.Name.Contains("enemy"))
        {
            var number = other.Node.Below<Label>()!.Text;
            World.Play("fx:pop");
            other.Node.ThrowStars();
            other.Node.Destroy();
            Node.Destroy();
            game.CheckScore(number);
        }
        else if (Node.Name == "ebullet" && other.Node.Name.Contains("player")) game.CheckHealth();
    }

    protected override void OnFrame()
    {
        if (Math.Abs(Node.Position.Y) >= World.Height) Node.Destroy();
    }
}
