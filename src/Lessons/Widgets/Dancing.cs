namespace Kestova.Lessons;

/// <summary>
/// Everybody on its node dances while there is music, and exactly to it: they hop on the first and the third beat and clap between, sway in 3/4, and rock from side to side in 6/8.
/// </summary>
public sealed class Dancing : Component
{
    public float beat = .5f;
    public string metre = "4/4";

    /// <summary>Seconds until a first beat.</summary>
    public float from;

    int last;

    protected override void OnFrame()
    {
        if (Node.Above<Speaker>() is not { IsPlaying: true } music) return;
        // Counted in half beats, since hands need one to come together.
        var now = (int)Math.Floor((World.Time - music.Began - from) / beat * 2 + .01);
        if (now == last) return;
        last = now;
        foreach (var (i, dancer) in Node.Children.Where(c => c.Get<Actor>() is not null || c.Get<Hop>() is not null).Index())
            if (metre == "3/4") Sway(dancer, i, now);
            else if (metre == "6/8") Rock(dancer, i, now);
            else Hop(dancer, i, now);
    }

    void Hop(Node dancer, int number, int now)
    {
        if (now % 4 == 0)
        {
            dancer.SwellTo(.09f, beat * .25f).Then(() => dancer.SwellTo(0, beat * .6f));
            if (dancer.Get<Actor>() is null) dancer.Shake(number % 2 == 0 ? 4 : -4, beat, 1);
        }
        if (dancer.Get<Actor>() is { Holds: null } friend) Clap(friend, now % 4);
    }

    // Over the head, from arms that are up anyway. Whoever does something else goes on with it.
    static void Clap(Actor friend, int moment)
    {
        if (moment == 1 && friend.Pose == Pose.Cheer) friend.Pose = Pose.Head;
        else if (moment == 3 && friend.Pose == Pose.Head) friend.Pose = Pose.Cheer;
    }

    void Sway(Node dancer, int number, int now)
    {
        if (now % 6 == 0) dancer.Shake(number % 2 == 0 ? 4 : -4, beat * 3, 1);
    }

    void Rock(Node dancer, int number, int now)
    {
        if (now % 2 == 0) dancer.Shake((now / 2 + number) % 2 == 0 ? 5 : -5, beat, 1);
    }
}
