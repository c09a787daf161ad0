namespace Kestova.Lessons;

/// <summary>
/// The table of a duel. A card that is turned comes near, and what is on it goes to whoever wanted it. When nobody did, Zarir thinks that nobody looks.
/// </summary>
public sealed class DuelTable : Component
{
    /// <summary>Zarir, and who plays for the child.</summary>
    public required Node Zarir, Friend;

    /// <summary>The last card, large.</summary>
    public required Node Near;

    public required Node Cards;

    /// <summary>What they do with each of the things, if they don't only hold it.</summary>
    public Pose[] Does = [];
    public Sprite?[] With = [];

    /// <summary>What is seen while a card is told, if its picture isn't enough.</summary>
    public Node? Pages;

    /// <summary>They wait for the next card.</summary>
    public void Begin()
    {
        Near.Hide();
        Pages?.Children.ShowOnly(-1);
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
        if (Pages is not null)
        {
            Pages[picture].Show();
            yield break;
        }
        Near[0].Get<Picture>()!.Sprite = thing;
        (Near.Position, Near.Zoom) = (Cards.Position + Cards[card].Position, .3f);
        Near.Show();
        Near.MoveLocalTo(Cards.Position, .35f);
        yield return Near.ScaleTo(1, .35f);
        yield return 1.3f;
    }

    public void Judged(int picture, Sprite thing, bool isZarirs, bool isFriends)
    {
        var (does, holds) = Does.Length > picture ? (Does[picture], With[picture]) : (Pose.Hold, thing);
        Begin();
        if (isZarirs) Do(Zarir, does, holds, isFriends ? Feeling.Happy : Feeling.Proud);
        else if (isFriends) Do(Zarir, Pose.Refuse, null, Feeling.Angry);
        else Do(Zarir, Pose.Hush, thing, Feeling.Happy);
        if (isFriends) Do(Friend, does, holds, isZarirs ? Feeling.Happy : Feeling.Proud);
        else Do(Friend, Pose.Shrug, null, isZarirs ? Feeling.Sad : Feeling.Surprised);
    }
}
