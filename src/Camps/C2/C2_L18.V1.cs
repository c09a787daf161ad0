/*
 * Tells a story in six pages of speech and picture. V1 pairs the lines of a page with the node for
 * it, and each node comes from a static method that builds it afresh and keeps no state. Pieces
 * are painted in the order in which they are listed, so NearTable must follow the friends who sit
 * behind it and precede what lies on it. Movements, poses and sounds carry their own start times,
 * which have to agree within a picture.
 */
namespace Kestova.Camps;

// Fox plays chess with a little bird, from morning to evening.
public sealed partial class C2_L18
{
    /// <summary>
    /// A feeling can follow the speaker's name, as in "fox proud". The bird has lines on the fourth
    /// and fifth pages, and one call at the end gives it "mouse" to speak with on both.
    /// </summary>
    public Node V1() => Story(
        ([("grandpa", "Good morning, park! Good morning, friends!"), ("grandma", "Good morning! Do you like my fan?")], BehindTheFan()),
        ([("grandpa", "It's a swan! Good morning, swan!")], AcrossTheWater()),
        ([("grandpa", "Do you like chess, Fox?"), ("fox proud", "Yes, I do! I'm very good!")], AtTheBoard()),
        ([("🐦", "Peep! I like chess, too."), ("fox laughs", "A little bird? Ha, ha!")], ALittleBird()),
        ([("🐦", "One, two, three … and I win!"), ("fox sad", "Oh no! The little bird wins!")], TheKingFalls()),
        ([("grandma", "I have tea for everyone!"), ("fox", "And a small cup for the bird.")], ASmallCup()))
        .Speaks("🐦", with: "mouse");

    /// <summary>
    /// Fox runs from -900 to -740 between 0 and 1 and waves from 1 on. Change one time without the
    /// other and he waves while running.
    /// </summary>
    static Node BehindTheFan() => View(Place.Park, 1.4f, 200,
        Friend("fox", -900, Pose.Run, .95f, -380).Moves(-740, -380, 0, 1).Does(Pose.Wave, 1),
        Friend("grandpa", -270, Pose.Wave, 1.15f, -400).FacingRight().Feels(Feeling.Happy),
        Friend("grandma", 480, Pose.Hold, 1.3f, -400).Feels(Feeling.Happy).Looks(-8),
        Pic(TheFan, 440, -70, 430).Wobbles(8, 2.6f).Wobbles(8, 3.4f),
        Near("wildflowers", 880, -400, 620));

    // It bows, too.
    static Node AcrossTheWater() => View(Place.River, 1.5f, 0, 160,
        Friend("grandpa", -500, Pose.Wave, 1, -330).FacingRight().Does(Pose.Bow, 2.2f),
        Pic(TheSwan, 1150, -70, 820).Floating().Moves(330, -70, .1f, 1.8f).Wobbles(10, 2.4f),
        Near("reeds", 860, -300, 620),
        Near("reeds", -860, -330, 560));

    /// <summary>
    /// Both players are 590 from the middle, where the board lies. Grandpa is on the left and needs
    /// FacingRight to look at it.
    /// </summary>
    static Node AtTheBoard() => View(Place.Park, 1.7f, -300, 40,
        Friend("grandpa", -590, Pose.Explain, 1.35f, -480).FacingRight().Looks(8, 2),
        Friend("fox", 590, Pose.Promise, 1.35f, -480).Feels(Feeling.Proud),
        NearTable(),
        Pic(Chess, 0, -70, 560).Floating());

    // Among the chessmen it is a giant.
    static Node ALittleBird() => View(Place.Park, 2, 400, 40,
        Friend("fox", 430, Pose.Think, 1.7f, -700).Does(Pose.Laugh, 2.2f).Looks(-8, -4),
        NearTable(),
        Pic("♟️", -790, -130, 370),
        Pic("🐦", -1100, 500, 400).Moves(-410, -90, .1f, .9f).Bobs(new Vector2(-410, -90), 0, 60, 1.4f),
        Pic("♟️", -30, -170, 270));

    // It stands on the king.
    static Node TheKingFalls() => View(Place.Park, Mood.Evening, 1.9f, -200, 40,
        Friend("fox", 560, Pose.Head, 1.55f, -560).Feels(Feeling.Effort).Does(Pose.Cry, 3),
        NearTable(),
        Pic("♟️", -800, -60, 430),
        Pic("♟️", -190, -40, 560).Floating().Turns(90, 1.6f, .4f).Moves(-190, -170, 1.6f, .4f).Sounds("fx:bounce", 1.6f),
        Pic("🐦", -1200, 400, 470).Moves(-560, 330, .8f, .5f).Moves(-230, 95, 1.6f, .4f).Wobbles(12, 2.2f).Wobbles(12, 3.2f),
        Pic("👑", -230, 700, 190).Moves(-230, 340, 2.4f, .3f));

    /// <summary>
    /// Bird and cup follow the table in the list, so they stand on it and aren't hidden by it.
    /// </summary>
    static Node ASmallCup() => View(Place.Park, Mood.Evening, 1.4f, 300,
        Friend("grandma", -560, Pose.Hold, 1.3f, -450, Tea).FacingRight().Feels(Feeling.Happy),
        Friend("fox", 590, Pose.Hold, 1.3f, -450, Tea).Feels(Feeling.Laughs, 3.8f).Looks(-8, -2),
        NearTable(),
        Friend("🐦", -80, Pose.Stand, .75f, -275).Floating(),
        Pic(Tea, 140, -215, 170).Floating());
}
