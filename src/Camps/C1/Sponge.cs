namespace Kestova.Camps;

/// <summary>Comes to wherever the finger taps. It covers nothing for long.</summary>
public sealed class Sponge : Component
{
    protected override void OnFrame()
    {
        if (World.Pointer.Rested > .6) Node.Hide();
    }

    /// <summary>A sponge that knows how to wipe, "Effect", and how to shake its head, "Rotate".</summary>
    public static Node Wet()
    {
        var sponge = Later(Group("eraser", 0, 0, 170, 170, Named("sponge", Pic("🧽", 0, 0, 170)), new Sponge(), new Animator
        {
            First = "-",
            Motions =
            [
                new() { Name = "Effect", Length = .5f, Tracks = [Track.Of("sponge", Moves.X, (0, 0), (.1f, -60), (.25f, 60), (.4f, -40), (.5f, 0))] },
                new() { Name = "Rotate", Length = .5f, Tracks = [Track.Of("sponge", Moves.Turn, (0, 0), (.12f, -22), (.36f, 22), (.5f, 0))] },
            ],
        }));
        sponge.Touchable = false;
        return sponge;
    }
}
