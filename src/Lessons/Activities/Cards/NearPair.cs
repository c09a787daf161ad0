namespace Kestova.Lessons;

/// <summary>What two cards have in common fills the stage for a moment, with its word: the children "picture" and "word".</summary>
public sealed class NearPair : Component
{
    const float Waits = .8f, Stays = 2;

    public const float Takes = Waits + Stays;

    public Steps Come(MemoryPart part, CardIdentifier one, CardIdentifier other)
    {
        var (word, seen) = one._sprite is null ? (one, other) : (other, one);
        part._isStarted = false;
        yield return Waits;
        Node["picture"].Get<Picture>()!.Sprite = seen._sprite;
        Node["word"]["text"].Get<Label>()!.Text = word._identifier;
        Node.Show();
        Node["picture"].Shine();
        yield return Stays;
        Node.Hide();
        part._isStarted = true;
    }
}
