/*
 * Tells a picture story in six pages, in which the numbers on the scales go from 0 to 11, 15 and
 * 20 kilos. V1 hands Story a pair for each page, the lines that are spoken and the view that
 * belongs to them. Pulls and Together are two states of the same moment on the fifth page, where
 * one takes the other's place.
 */
namespace Kestova.Camps;

// A whole day on the beach: the octopus doesn't want to come down.
public sealed partial class C2_L11
{
    /// <summary>
    /// Times in a view depend on each other, so change them together. On the second page the crab
    /// jumps from .1 for .5 and the scales wobble at .6; on the third Octopus lands at .4, and just
    /// then the scales wobble and the crab flies. On the last page he falls from 2.7 to 3.1, with
    /// splash and sound at 3. Sea and swell are listed after him, so that he sinks behind them.
    /// </summary>
    public Node V1() => Story(
        ([("pip happy", "Good morning, sea animals! How heavy are you?")],
            View(Place.Beach, 1.3f, 0, 60,
                Weighed("0 kg", 60, -110, 480),
                Friend(TheOctopus, 460, Pose.Cheer, 1.15f, -400),
                Friend(TheCrab, 800, Pose.Wave, .8f, -400),
                Friend("pip", -520, Pose.Wave, 1.8f, -680))),
        ([("pip", "The crab first. Eleven kilos!")],
            View(Place.Beach, 2, 300, 260,
                Friend("pip", -560, Pose.Point, 1.35f, -420),
                Weighed("11 kg", 190, 90, 1050, Friend(TheCrab, 620, Pose.Cheer, 1, 420).Moves(0, 0, .1f, .5f).Sounds("fx:bounce", .5f)).Wobbles(3, .6f))),
        // The crab flies off.
        ([("pip surprised", "The octopus is heavy. Fifteen kilos!")],
            View(Place.Beach, 1.5f, -400, 200,
                Friend("pip", -640, Pose.Head, 1, -330),
                Weighed("15 kg", 200, -70, 620, Octopus.Swims(0, 560, .95f).Looking("glad").Moves(0, 135, .1f, .3f)).Wobbles(6, .4f).Wobbles(3, 1).Sounds("fx:bounce", .3f),
                Friend(TheCrab, -80, Pose.Fall, .6f, -60).Moves(-330, 230, .4f, .4f).Turns(-200, .4f, .5f))),
        ([("pip", "Thank you, Octopus. Come down, please."), (TheOctopus, "No, no! I like it here!")],
            View(Place.Beach, Mood.Evening, 1.4f, 200, 60,
                Friend("pip", -690, Pose.Beckon, 1.15f, -400),
                Weighed("15 kg", 180, -90, 600, WithIceCreams(0, 200, .95f, 2.8f).Moves(0, 110, 2.8f, .4f)),
                Friend(TheCrab, 770, Pose.Hold, .8f, -350, holds: "🍦"))),
        ([("pip effort", "One, two, three … Come down!"), ("fox laughs", "Pip! You're on the scales, too. Twenty kilos!")],
            View(Place.Beach, Mood.Evening, 1.7f, -300, 120, Pulls().Leaves(2.9f), Together().Appears(2.9f))),
        ([("pip happy", "Look, Octopus! The water is warm today."), (TheOctopus, "Oh! Goodbye!")],
            View(Place.Beach, 1.5f, 0, -60,
                Pic("🪨", 740, -60, 520),
                Pic("💦", 300, -120, 620).Comes(3).Leaves(4.4f),
                Octopus.Swims(740, 225, .7f, 2.6f, 2.7f, 2.8f, 2.9f, 3, 3.1f, 3.2f, 3.3f).Looking("glad").Moves(360, 330, 2.2f, .5f).Moves(300, -190, 2.7f, .4f).Sounds("fx:splash", 3),
                Friend("pip", -480, Pose.Wave, 1.5f, -430),
                Stretched("🛟", -480, -190, 660, 230),
                Stretched("scenery/sea", 0, -430, 2000, 430),
                Pic("scenery/swell", -480, -225, 900).Bobs(0, 20, .3f, 1.2f), Pic("scenery/swell", 740, -225, 700).Bobs(0, 20, .8f, 1.2f), Pic("scenery/swell", 180, -330, 800))));

    // The more she pulls, the longer it gets.
    static Node Pulls() => AsOne(
        Friend("pip", -500, Pose.Pull, 1.3f, -380).AtIt().FacingRight().Feels(Feeling.Effort),
        Weighed("15 kg", 330, -90, 700, Stretched("left arm of octopus", -320, -45, 720, 360).Turned(2), Friend(TheOctopus, 0, Pose.Laugh, 1.3f, -40)).Wobbles(3, 1));

    /// <summary>
    /// It appears at 2.9, the moment Pulls leaves, and its sound waits for the same time; both have
    /// to change together, or the scales are seen twice or not at all. Fifteen for Octopus and five
    /// for Pip make twenty.
    /// </summary>
    static Node Together() => AsOne(
        Weighed("20 kg", 260, -30, 760, Friend(TheOctopus, 130, Pose.Laugh, 1.2f, -40), Friend("pip", -190, Pose.SitOnTheGround, .95f, 0).Feels(Feeling.Surprised)).Wobbles(6, 3).Sounds("fx:bounce", 2.9f),
        Friend("fox", -640, Pose.Laugh, 1.7f, -640));
}
