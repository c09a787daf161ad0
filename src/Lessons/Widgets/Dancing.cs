namespace Kestova.Lessons;

/// <summary>
/// Everybody on its node dances while there is music, and exactly to it: who cheers dances or claps, all others and the things hop, sway in 3/4 and rock in 6/8.
/// </summary>
public sealed class Dancing : Component
{
    /// <summary>A move begins so much before its beat, and is there on the beat.</summary>
    const float Ahead = .12f;

    public float beat = .5f;
    public string metre = "4/4";

    /// <summary>Seconds until a first beat.</summary>
    public float from;

    int last;

    protected override void OnFrame()
    {
        if (Node.Above<Speaker>() is not { IsPlaying: true } music) return;
        // Counted in half beats, since hands that meet on a beat part between two.
        var now = (int)Math.Floor((World.Time - music.Began - from + Ahead) / beat * 2);
        if (now == last || now < 0) return;
        last = now;
        foreach (var (i, dancer) in Node.Children.Where(c => c.Get<Actor>() is not null || c.Get<Hop>() is not null).Index())
            if (dancer.Get<Actor>() is not { } friend || !Dances(friend, i, now)) Move(dancer, i, now);
    }

    bool Dances(Actor friend, int number, int now)
    {
        if (friend is { Pose: Pose.Cheer, Holds: null }) friend.Pose = number % 2 == 0 ? Pose.Dance : Pose.Clap;
        if (friend.Pose == Pose.Dance && now % (metre == "3/4" ? 6 : 2) == 0) friend.Take(now / (metre == "3/4" ? 6 : 2) % 2);
        // On all beats but the first one of a bar, and in 4/4 the third.
        if (friend.Pose == Pose.Clap) friend.Take(now % (metre == "3/4" ? 6 : 4) is 2 or 4 ? 0 : 1);
        return friend.Pose is Pose.Dance or Pose.Clap;
    }

    void Move(Node dancer, int number, int now)
    {
        var side = number % 2 == 0 ? 1 : -1;
        if (metre == "3/4" && now % 6 == 0) dancer.Shake(side * 4, beat * 3, 1);
        else if (metre == "6/8" && now % 2 == 0) dancer.Shake(now % 4 == 0 ? side * 5 : side * -5, beat, 1);
        else if (metre == "4/4" && now % 4 == 0) dancer.SwellTo(.09f, Ahead).Then(() => dancer.SwellTo(0, beat));
    }
}
