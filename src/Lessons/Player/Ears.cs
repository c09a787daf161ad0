namespace Kestova.Lessons;

/// <summary>Listens as a parent would who sits beside the child: who speaks while somebody else does, whose words are swallowed, and who says what nobody says?</summary>
public sealed class Ears
{
    // A breath may be lost, and friends may fall into each other's last sound.
    const double Breath = .35;

    // Whoever touches things before the part has begun isn't told anything whole.
    const double Beginning = 2.5;

    sealed record Line(string Words, double Begin, double End);

    readonly World world;
    readonly Action<string> tell;
    readonly double begin;
    readonly List<Line> speaking = [];
    readonly List<double> touches = [];
    (Line Line, double At)? swallowed;

    public Ears(World world, Action<string> tell)
    {
        (this.world, this.tell, begin) = (world, tell, world.Time);
        world.SoundStarted += Start;
        world.SoundCut += Cut;
    }

    void Start(Speaker speaker, Clip clip)
    {
        if (Wording.WordsOf(clip) is not { } words) return;
        if (Wording.Flaw(words) is { } flaw) tell(flaw);
        // What is said again at once was never lost.
        if (swallowed?.Line.Words == words) swallowed = null;
        speaking.RemoveAll(s => s.End <= world.Time + Breath);
        // A choir says the same words together.
        if (speaking.Find(s => s.Words != words) is { } other) tell($"\"{words}\" is said while \"{other.Words}\" can still be heard");
        // A touch that comes before the next frame falls into the line, unless it is what has begun it.
        var since = world.Pointer.Rested > 0 ? world.Time - World.Tick / 2 : world.Time;
        speaking.Add(new(words, since, world.Time + clip.Length / speaker.Pitch));
    }

    void Cut(Clip clip, double left)
    {
        if (speaking.Find(s => s.Words == Wording.WordsOf(clip)) is not { } line) return;
        speaking.Remove(line);
        // Who takes hold of the next thing has heard enough.
        if (world.Pointer.IsDown) return;
        // Quick fingers touch several things between two looks.
        NoteTouch();
        // Of what ends as it begins nothing was heard.
        if (left > Breath && world.Time - begin > Beginning && world.Time - line.Begin > .1) swallowed = (line, world.Time);
    }

    /// <summary>To be called in every frame.</summary>
    public void Frame()
    {
        NoteTouch();
        if (swallowed is not var (line, at) || world.Time - at < .1) return;
        swallowed = null;
        // Who touches something while a line is said has heard enough of it, and so has a child that touches one thing after the other.
        if (Touches(line.Begin, at) > 0 || Touches(line.Begin - 1.5, at) > 1) return;
        tell($"\"{line.Words}\" is cut off {line.End - at:0.0} s before its end");
    }

    void NoteTouch()
    {
        var touch = world.Time - world.Pointer.Rested;
        if (touches.Count == 0 || touch > touches[^1]) touches.Add(touch);
    }

    int Touches(double from, double to) => touches.Count(t => t > from && t < to + World.Tick);
}
