namespace Kestova.Lessons;

/// <summary>What a right and a wrong answer look like. The marks of the kit do it by themselves; scripts call it for anything else.</summary>
public static class Feast
{
    /// <summary>It sparkles, its stars fly to the score, the friends throw up their arms, and what it shows comes alive.</summary>
    public static void Shine(this Node thing)
    {
        thing.SwellTo(.12f, .3f).Ease(Ease.Back).Then(() =>
        {
            thing.SwellTo(0, .3f).Delay(.6f);
            if (thing.Width < World.Width) Antics.Begin(thing);
        });
        thing.ThrowStars();
    }

    /// <summary>All that has found its place jumps together.</summary>
    public static void JumpTogether(this IEnumerable<Node> things)
    {
        foreach (var (i, thing) in things.Index())
        {
            var home = thing.LocalPosition;
            thing.MoveLocalTo(home with { Y = home.Y + 55 }, .16f).Delay(i * .05f).Then(() => thing.MoveLocalTo(home, .2f));
        }
    }

    /// <summary>It shakes its head, kindly, and the friends wonder with it.</summary>
    public static void ShakeHead(this Node thing)
    {
        thing.Shake(7, .55f);
        foreach (var friend in Friends) friend.Wonder();
        if (World.Current.The<GameManager>() is not { } player) return;
        player.HeadShakes++;
        player.Judge(isRight: false);
        thing.Above<Part>()?.Err();
        player.CurrentPart?.Node.Below<Growing>()?.Doubt();
    }

    static IEnumerable<Actor> Friends => World.Current.Root.AllBelow<Actor>(hidden: false);

    /// <summary>Only the stars and the joy, for what vanishes itself.</summary>
    public static void ThrowStars(this Node thing)
    {
        foreach (var friend in Friends) friend.Cheer();
        if (World.Current.The<GameManager>() is not { sky: { } sky } player) return;
        player.Cheers++;
        player.Judge(isRight: true);
        var score = player.counterTrans is { } counter && counter.Middle is { X: > 0 and < World.Width, Y: > 0 and < World.Height } at ? at : default(Vector2?);
        for (var i = 0; i < 5; i++)
        {
            var star = sky.Add(Make.Pic("⭐", 0, 0, 64));
            // Beside it, so that its word can be read.
            star.WorldPosition = thing.Middle + new Vector2((i % 2 * 2 - 1) * (thing.Width / 2 + 16), (i / 2 - 1) * thing.Height * .42f);
            var way = score ?? star.WorldPosition + (star.WorldPosition - thing.Middle) * .8f + new Vector2(0, 160);
            star.MoveWorldTo(way, .7f).Ease(Ease.In).Delay(.15f + i * .09f).Then(star.Destroy);
            star.ScaleTo(score is null ? 0 : .6f, .7f).Delay(.15f + i * .09f);
        }
    }
}

/// <summary>
/// On a right mark: what it marks grows, and sparkles when the child has earned it. Then the frame goes soon, so that the neighbours are free and no worksheet is left, and a small star tells what has been found.
/// A narrator's frame stays for as long as it is shown.
/// </summary>
public sealed class Sparkling : Component
{
    /// <summary>So many seconds a frame is seen.</summary>
    internal const float Framed = 1.1f;

    internal const string Keepsake = "keepsake";

    const float Fades = .4f;

    double since;

    // A mark may lie on a whole page, which stays as it is.
    Node Marked => Node.Parent is { } thing && thing.Width < World.Width ? thing : Node;

    /// <summary>Does a child see what it has just found? A narrator lights marks, too.</summary>
    public bool IsEarned { get; private set; }

    protected override void OnShown()
    {
        Marked.SwellTo(.1f, .3f).Ease(Ease.Back);
        Node.Get<Shape>()?.BorderColor = Color.Yellow;
        Node.Child(Keepsake)?.Hide();
        (since, IsEarned) = (World.Time, World.Pointer.Rested < 1.5);
        if (!IsEarned) return;
        Marked.ThrowStars();
        Antics.Begin(Marked);
    }

    protected override void OnFrame()
    {
        if (!IsEarned || World.Time < since + Framed) return;
        var left = 1 - (float)(World.Time - since - Framed) / Fades;
        Node.Get<Shape>()?.BorderColor = Color.Yellow.Fade(Math.Max(0, left));
        if (left > 0) return;
        IsEarned = false;
        Marked.SwellTo(0, .25f);
        Node.Child(Keepsake)?.Show();
    }

    protected override void OnHidden() => Marked.SwellTo(0, .25f);
}

/// <summary>Paper in all colours rains down for a few seconds.</summary>
public sealed class Confetti : Component
{
    static readonly Color[] colours = [Color.Red, Color.Yellow, Color.Green, Color.Blue, Color.Orange, Color.Purple];

    protected override void OnShown()
    {
        var chance = World.Random;
        for (var i = 0; i < 60; i++)
        {
            var x = (chance.NextSingle() - .5f) * World.Width;
            var paper = Node.Add(Make.Group("confetti", x, 700, 18 + chance.Next(16), 30, new Shape { Color = colours[i % colours.Length], Radius = 6, Touchable = false }));
            var (delay, seconds) = (chance.NextSingle() * 2.5f, 2 + chance.NextSingle() * 1.5f);
            paper.TurnTo(new Vector3(chance.Next(900), 0, chance.Next(-400, 400)), seconds).Delay(delay);
            paper.MoveTo(new Vector2(x + chance.Next(-120, 120), -640), seconds).Delay(delay).Then(paper.Destroy);
        }
    }

    protected override void OnHidden()
    {
        foreach (var paper in Node.Children.Where(c => c.Name == "confetti")) paper.Destroy();
    }
}

/// <summary>On a wrong sign: what it marks shakes its head. A sign that serves many things looks for the one that it was laid upon.</summary>
public sealed class HeadShake : Component
{
    // What comes back has made no new mistake.
    protected override void OnHidden() => Node.Hide();

    protected override void OnShown()
    {
        for (var thing = Node.Parent; thing is not null && thing.Get<Part>() is null; thing = thing.Parent)
            if (thing.Components.Any(c => c is Visual or IClick or IDrag or IDrop))
            {
                thing.ShakeHead();
                return;
            }
        for (var thing = World.Touched(Node.Middle); thing is not null && thing.Get<Part>() is null; thing = thing.Parent)
            if (thing.Components.Any(c => c is IClick or IDrag or IDrop))
            {
                thing.ShakeHead();
                return;
            }
    }
}
