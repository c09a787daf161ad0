/*
 * Shows four pets by their shadows and tells a small scene for each. V7 passes the taught
 * sentences to Shadows, the scenes to ToldOn in the same order, and a wall with lamps and a mat to
 * WithoutCards. Three of the scenes begin with Light and lay the shadow over it. The turtle's
 * scene puts its shell together from ovals, with a dark opening and two eyes placed last so that
 * they stay visible.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The vet's lamp throws a shadow of whoever is on her table.
public sealed partial class C2_L06
{
    /// <summary>
    /// The lamps' outer ovals are 342 wide and 335 apart, so neighbours overlap by 7, and the
    /// brighter oval of 312 leaves a rim of about 15 around itself.
    /// </summary>
    public Node V7() => Shadows(
    [
        Taught("rabbit", "It's a rabbit. Show me your teeth!"),
        Taught("snake", "It's a snake. Don't hug my lamp!"),
        Taught("turtle", "It's a turtle. Hello? Are you in there?"),
        Taught("snail", "It's a snail. Stop! Don't run!"),
    ]).ToldOn(ItShowsItsTeeth(), RoundTheLamp(), IsSomebodyIn(), ItRunsAway()).WithoutCards(
        [
            // Her lamps shine on the wall, and the pets wait on a soft mat.
            Box(0, 224, 1420, 366, 60, "#6C8FB5", "#4F7096"),
            .. SideBySide(4, 335).SelectMany(x => new[] { Oval(x, 230, 342, 342, "#FFF3B060"), Oval(x, 232, 312, 312, "#FFF6CC", "#FFE99A") }),
            Box(0, -185, 1420, 330, 60, "#A9DDD6", "#8CCBC4"),
        ]);

    static Node Light(float x, float y, float size, Color colour) => AsOne(Pic("soft light", x, y, size * 1.7f).Floating(), Oval(x, y, size, size * .92f, colour.Lighter(.4f), colour));

    /// <summary>
    /// Shadow and pet are separate pieces with the same Laugh pose, so a new pose has to be set on
    /// both.
    /// </summary>
    static Node ItShowsItsTeeth() => View(new(Place.Hospital), 1.3f, 200, 60,
        Light(330, 160, 780, "#FFE99A"),
        ShadowOf(Doing("rabbit", Pose.Laugh), 820).At(330, 90),
        Table(60, -420, 760, 190),
        Friend("rabbit", 60, Pose.Laugh, .9f, -240),
        Vet(-620, Pose.Mouth, 1.35f, -600).FacingRight().Looks(8, 4));

    static Node RoundTheLamp() => View(new(Place.Hospital, Mood.Night), 1.5f, -200, 60,
        Light(-240, 130, 860, "#FFD27A"),
        ShadowOf("🐍", 700).At(-300, 120),
        Pic("lamp", 260, -60, 760),
        Friend("🐍", 240, Pose.Hug, 1.2f, -60).Feels(Feeling.Content),
        Vet(740, Pose.Ears, 1.1f, -500).Feels(Feeling.Surprised));

    // So near is its house that one can look in.
    static Node IsSomebodyIn() => View(new(Place.Hospital, Mood.Evening), 1.7f, 400, 60,
    [
        Light(-160, 220, 640, "#FFE0A8"),
        ShadowOf("🐢", 520).At(-160, 210),
        Oval(360, -180, 1000, 700, "#4CC4B4", "#1C6E78"),
        .. InRows(5, 3, 215, 180, 440, -70).Select(at => Oval(at.X, at.Y, 190, 150, "#7FE0CC", "#2F9C94")),
        Oval(90, -190, 330, 290, "#123038", "#1E4A50"),
        .. SideBySide(2, 110).Select(x => AsOne(Oval(90 + x, -170, 82, 94, Color.White), Oval(82 + x, -172, 46, 56, "#1B1E33"))),
        Vet(-520, Pose.Listen, 1.3f, -600).FacingRight().Looks(8, 6),
    ]);

    /// <summary>
    /// Vet, snail and puff move over the same time, but by 90, 210 and 170, so the snail draws away
    /// from her.
    /// </summary>
    static Node ItRunsAway() => View(new(Place.Street, Mood.Evening), 1.2f, 0, 60,
        ShadowOf("🐌", 760).At(300, 150),
        Vet(-330, Pose.Run, 1.15f, -400).FacingRight().Feels(Feeling.Surprised).Moves(-240, -400, 0, 3),
        Friend("snail", 430, Pose.Cheer, 1.6f, -400).FacingRight().Moves(640, -400, 0, 3),
        Pic("💨", 160, -300, 240).Moves(330, -300, 0, 3));
}
