using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>What grows while a closing quiz is answered.</summary>
public enum Grows { Rocket, Cake, Sandcastle, Tree, House, Ship, Train, Snowman, Robot }

/// <summary>When a piece comes, and from how far away.</summary>
public sealed class GrownPiece : Component
{
    /// <summary>With that celebration everything comes alive.</summary>
    public const int End = 11;

    /// <summary>With which right answer it comes; 0 stands there from the beginning.</summary>
    public int Answer;

    public Vector2 From;

    /// <summary>Goes when the first piece comes.</summary>
    public bool IsSeed;
}

/// <summary>
/// Gets a piece with every right answer; wrong ones take nothing away. When the quiz is over it has the stage for itself and comes alive, and only then the prize follows.
/// </summary>
public partial class Growing : Component
{
    const int Whole = 10;

    public Grows What;

    /// <summary>The friends who come to its feast. The first one leads through the quiz.</summary>
    public string[] Friends = ["fox", "pip"];

    /// <summary>Those who stand beside it while it grows.</summary>
    public Node[] Hosts = [];

    /// <summary>Said when it comes alive, and by whom. Without them each thing has a line of its own.</summary>
    public string LastLine = "", LastSpeaker = "";

    /// <summary>Told behind its feast, before the prize comes.</summary>
    public Data[] Epilogue = [];

    /// <summary>Where pictures fill the stage, it grows small in a round window beside the counter, and swells with each piece.</summary>
    public bool IsInWindow;

    /// <summary>It stands small beside the answers, and comes nearer with each piece.</summary>
    public bool IsSmall;

    /// <summary>Where its window is.</summary>
    public Vector2 Window = new(347, 330);

    const float InWindow = .33f, Nearer = 1.2f, Middle = 290, Wide = 640;

    /// <summary>The room that it takes until the quiz is over.</summary>
    internal Area Room => IsInWindow ? new(Window + new Vector2(0, Middle * InWindow), new(Wide / 2 * InWindow)) : new(Node.Position + new Vector2(0, 300) * Node.Scale, new Vector2(120, 300) * Node.Scale);

    Vector2 home;
    float size;

    /// <summary>So many right answers it has heard of.</summary>
    public int Answers { get; protected set; }

    int come;

    static GameManager Player => GameManager.instance;

    protected Part Part => Node.Above<Part>()!;

    IEnumerable<Node> Pieces => Node.Children.Where(c => c.Get<GrownPiece>() is not null);

    IEnumerable<Node> PiecesOf(int answer) => Pieces.Where(p => p.Get<GrownPiece>()!.Answer == answer);

    protected override void OnCreated()
    {
        if (!IsInWindow) return;
        (Node.Position, Node.Zoom) = (Window, InWindow);
        const float pane = 590;
        Node.Add(Group("window", 0, Middle, Wide, Wide,
            new Shape { Color = Color.White, Oval = true, Shadow = 20 },
            Group("pane", 0, 0, pane, pane, new Mask { Radius = pane / 2 }, Scenic.Oval(0, 0, pane, pane, "#BFE9FF", "#7CCBF5"), Scenic.Oval(0, -290, 900, 160, "#8ED081"))), 0);
    }

    // From near one sees a part of the stage, and the window would be cut.
    protected override void OnFrame()
    {
        if (IsInWindow && Node.Child("window") is { Active: true }) Node.Opacity = Part.Node.Scale.X > 1.01f ? 0 : 1;
    }

    /// <summary>One more right answer.</summary>
    public void Add() => Reach(Answers + 1);

    /// <summary>So many right answers there are by now.</summary>
    public virtual void Reach(int answers)
    {
        if (answers <= Answers) return;
        Answers = Math.Min(answers, Whole);
        var found = Found();
        if (IsSmall) ComeNearer();
        Part.Run(Bring(found));
    }

    // The picture that was just marked, and where it is.
    (Sprite Picture, Vector2 From) Found()
    {
        var mark = Part.Node.AllBelow<Sparkling>(hidden: false).LastOrDefault()?.Node;
        var picture = mark?.Parent?.AllBelow<Picture>(hidden: false).Where(p => p.Sprite is not null && p.Node.Parent != mark).MaxBy(p => p.Node.Width);
        return picture is null ? ("⭐", mark?.Middle ?? new(World.Width / 2, World.Height / 2)) : (picture.Sprite!, picture.Node.Middle);
    }

    Steps Bring((Sprite Picture, Vector2 From) found)
    {
        var next = PiecesOf(come + 1).LastOrDefault();
        if (next is null || Player.sky is not { } sky) yield break;
        // It is seen when all of the place is.
        yield return Wait.Until(() => Part.Node.Scale.X <= 1);
        var copy = sky.Add(Pic(found.Picture, 0, 0, 110));
        copy.WorldPosition = found.From;
        var load = next.Child("load");
        yield return copy.JumpTo(Node.FromHere((load ?? next).Position + (load is null ? default : next.Position)), .5f);
        copy.Destroy();
        if (load is not null) load.Get<Picture>()!.Sprite = found.Picture;
        while (come < Answers) Come(++come);
        yield return .4f;
        foreach (var piece in Pieces) piece.SwellTo(.04f, .12f).Then(() => piece.SwellTo(0, .15f));
    }

    /// <param name="by">Who brings it. Else it comes by itself.</param>
    void Come(int answer, Actor? by = null)
    {
        foreach (var seed in Pieces.Where(p => p.Get<GrownPiece>()!.IsSeed)) seed.Hide();
        foreach (var piece in PiecesOf(answer))
        {
            piece.Show();
            var (home, from) = (piece.Position, piece.Get<GrownPiece>()!.From);
            if (by is not null) Bring(piece, by);
            else if (from == default) Grow(piece);
            else
            {
                piece.Position = home + from;
                piece.MoveTo(home, from.X > 0 ? .7f : .35f).Ease(from.X > 0 ? Ease.Out : Ease.Bounce);
            }
            var spark = Node.Add(Pic("✨", home.X, home.Y, 150));
            spark.FadeTo(0, .6f).Then(spark.Destroy);
            World.Play("fx:bounce");
        }
        if (What == Grows.Tree) foreach (var host in Hosts) Water(host);
        // Who looks out of its window can't stand beside it as well.
        if (PiecesOf(answer).Any(p => p.Name == "friend")) foreach (var host in Hosts) host.FadeTo(0, .3f);
    }

    // Whoever leads through the quiz gives it some water.
    void Water(Node host)
    {
        if (Node.Child("can") is not null) return;
        host.Get<Actor>()!.Feel(Pose.Point, 1.5f);
        var can = Node.Add(Kit.Named("can", Pic("watering-can #3D9BFF", -66, 190, 130).Turned(24)));
        can.FadeTo(0, .3f).Delay(1.3f).Then(can.Destroy);
        for (var i = 0; i < 5; i++)
        {
            var drop = Node.Add(Pic("💧", 4 + i % 3 * 14, 176, 38));
            drop.MoveTo(drop.Position - new Vector2(0, 150), .45f).Ease(Ease.In).Delay(.1f + i * .25f).Then(drop.Destroy);
        }
    }

    static void Bring(Node piece, Actor friend)
    {
        var home = piece.WorldPosition;
        friend.Feel(Pose.Cheer, .6f);
        (piece.WorldPosition, piece.Zoom) = (friend.Node.Middle, .4f);
        piece.JumpTo(home, .5f, to: 1);
    }

    static void Grow(Node piece)
    {
        piece.Zoom = 0;
        piece.ScaleTo(1, .35f).Ease(Ease.Back);
    }

    /// <summary>A wrong answer: it loses nothing, but its newest piece wobbles as if it asked "Are you sure?"</summary>
    public virtual void Doubt()
    {
        // Without wagons there would be only rails to wobble, from one end of the stage to the other.
        if (come == 0 && What == Grows.Train) return;
        foreach (var piece in PiecesOf(come)) piece.Shake(5, .55f);
    }

    // Away from the edge and from the counter, and no higher than the stage.
    void ComeNearer()
    {
        const float high = 610, wide = 320;
        if (size == 0) (home, size) = (Node.Position, Node.Scale.X);
        var large = size * Nearer;
        Node.MoveTo(new Vector2(home.X - MathF.Sign(home.X) * wide * (large - size), Math.Min(home.Y, World.Height / 2 - 10 - high * large)), .35f).Ease(Ease.Out);
        Node.ScaleTo(large, .35f).Ease(Ease.Out);
        Node.MoveTo(home, .35f).Ease(Ease.In).Delay(1.3f);
        Node.ScaleTo(size, .35f).Ease(Ease.In).Delay(1.3f);
    }
}

/// <summary>Things that fly in an arc.</summary>
public static class Jumping
{
    /// <summary>Flies in an arc to a place on the stage. Its top is above the higher end, and it gets so large.</summary>
    public static Tween JumpTo(this Node thing, Vector2 place, float seconds, float to = .34f)
    {
        var from = thing.WorldPosition;
        var high = 120 + MathF.Abs(place.Y - from.Y) / 2;
        return thing.ScaleTo(to, seconds).Each(p => thing.WorldPosition = Vector2.Lerp(from, place, Ease.InOut(p)) + new Vector2(0, high * 4 * p * (1 - p)));
    }
}
