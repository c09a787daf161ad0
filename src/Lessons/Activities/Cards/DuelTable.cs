namespace Kestova.Lessons;

/// <summary>
/// The table of a duel, on which cards lie in a few piles. What is on a card jumps out, acts, and goes to whoever wanted it. When nobody did, Zarir thinks that nobody looks.
/// </summary>
public sealed class DuelTable : Component
{
    const int Piles = 4;

    // Where it acts.
    const float Above = 205;

    /// <summary>Zarir, and who plays for the child.</summary>
    public required Node Zarir, Friend;

    /// <summary>What was on the last card.</summary>
    public required Node Found;

    public required Node Cards;

    /// <summary>What they do with each of the things, if they don't only hold it.</summary>
    public Pose[] Does = [];
    public Sprite?[] With = [];

    /// <summary>What is seen while a card is told, if its picture isn't enough.</summary>
    public Node? Pages;

    public static Vector2 PlaceOf(int card) => new((card % Piles - 1.5f) * 246, -128);

    /// <summary>Piles up the cards again.</summary>
    /// <param name="first">This one lies on top of its pile.</param>
    public void Deal(int first = 0)
    {
        foreach (var (i, card) in Cards.Children.Index()) card.Active = i == (i % Piles == first % Piles ? first : i % Piles);
        Begin();
    }

    void Begin()
    {
        Found.Hide();
        Pages?.Children.ShowOnly(-1);
        Cards.Show();
        foreach (var player in new[] { Zarir, Friend }) Do(player, Pose.Stand, null, Feeling.None);
    }

    static void Do(Node player, Pose pose, Sprite? holds, Feeling feeling)
    {
        var actor = player.Get<Actor>()!;
        (actor.Pose, actor.Holds, actor.Feeling) = (pose, holds, feeling);
    }

    public Steps Turned(int card, int picture, Sprite thing)
    {
        Begin();
        yield return 2 * Turning.Half + .2f;
        Cards[card].Hide();
        Found.Get<Picture>()!.Sprite = thing;
        if (Pages is not null)
        {
            Pages[picture].Show();
            Cards.Hide();
            yield break;
        }
        (Found.LocalPosition, Found.Zoom) = (new(PlaceOf(card).X, PlaceOf(card).Y), .5f);
        Found.Show();
        Found.MoveLocalTo(new(0, Above), .35f);
        yield return Found.ScaleTo(1, .35f);
        Found.Shine();
        yield return 1.3f;
    }

    public void Judged(int picture, bool isZarirs, bool isFriends)
    {
        var thing = Found.Get<Picture>()!.Sprite;
        var (does, holds) = Does.Length > picture ? (Does[picture], With[picture]) : (Pose.Hold, thing);
        Begin();
        if (isZarirs && isFriends)
        {
            // It stays where both see it.
            (Found.LocalPosition, Found.Zoom) = (new(0, Above), 1);
            Found.Show();
            foreach (var player in new[] { Zarir, Friend }) Do(player, Pose.Cheer, null, Feeling.Happy);
        }
        else
        {
            Do(Zarir, isZarirs ? does : isFriends ? Pose.Refuse : Pose.Hush, isZarirs ? holds : isFriends ? null : thing, isZarirs ? Feeling.Proud : isFriends ? Feeling.Angry : Feeling.Happy);
            Do(Friend, isFriends ? does : Pose.Shrug, isFriends ? holds : null, isFriends ? Feeling.Proud : isZarirs ? Feeling.Sad : Feeling.Surprised);
        }
        // The next cards of the piles can be turned.
        var turned = Node.Above<CardGetGame>()!.cardIdxList;
        for (var pile = 0; pile < Piles; pile++)
        {
            var next = Enumerable.Range(0, Cards.Children.Count).Where(card => card % Piles == pile && turned[card] >= 0).DefaultIfEmpty(-1).First();
            if (next >= 0) Cards[next].Show();
        }
    }
}
