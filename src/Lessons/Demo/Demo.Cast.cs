/*
 * Builds scenes that show the friends themselves: who they are, how they look and feel, what they
 * do and wear. A crowd goes through Line, which places its figures in two rows on a paper page,
 * and Cast puts one spoken line over such a crowd. The other scenes set their figures on pages by
 * hand. Friend makes a figure, and calls such as Feels, PutsOn or Walks are chained to it before
 * it goes onto its page.
 */
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// The friends, and all that they can do.
public sealed partial class Demo
{
    /// <summary>Two rows of small figures.</summary>
    static Node Line(params IReadOnlyList<Node> figures)
    {
        // Rounded up, so an odd one out goes into the upper row: 19 figures make rows of 10 and 9.
        // Twelve make a half of 6, with x running from about -742 to 742 in steps of about 297.
        // With no figures the loop doesn't run, so nothing is divided by zero.
        var half = (figures.Count + 1) / 2;
        for (var i = 0; i < figures.Count; i++)
            figures[i].Position = new((i % half - (half - 1) / 2f) * 1780 / half, i < half ? 60 : -345);
        return Page(Place.Paper, figures);
    }

    static Node Cast(string line, params IEnumerable<string> who) => Story((line, Line([.. who.Select(w => Friend(w, 0, size: .6f))])));

    public Node friends() => Cast("Hello! We are your friends.", Role.Friends.Keys);
    public Node animals() => Cast("We are animals.", "🐶", "🐱", "🐵", "🐯", "🦁", "🐮", "🐷", "🐸", "🐨", "🐺", "🐹", "👽");
    public Node jobs() => Cast("We all work.", "👨🏻‍🍳", "👮🏻", "👩🏻‍⚕️", "👨🏻‍🚀", "👩🏻‍🌾", "👨🏻‍🚒", "👷🏻", "🤴🏻", "👸🏻", "👨🏻‍✈️", "👩🏻‍🎨", "👨🏻‍🔬", "🕵🏻", "💂🏻", "🧙🏻‍♂️", "👩🏻‍💼", "👨🏻‍🔧", "👩🏻‍🎤", "🦸🏻‍♂️");
    public Node feelings()
    {
        // Goes through count neighbouring values of Feeling, beginning with first, and starts
        // again when they are used up. With Laughs and 2, the friends take Laughs and the value
        // after it in turn. The order of the enum therefore decides which faces appear.
        static Node Faces(Feeling first, int count) => Line([.. Role.Friends.Keys.Select((who, i) => Friend(who, 0, size: .6f).Feels(first + i % count))]);
        return Story(
            ([("fox surprised", "Oh! A cake!"), ("bear hungry", "I'm hungry."), ("rabbit shy", "It's for you, Fox."), ("fox happy", "Thank you, Rabbit!")],
                Page(Place.Park, Friend("bear", -560), Friend("fox", 0), Friend("rabbit", 560, holds: "🎂"))),
            ([("", "Some of us laugh, and some of us cry.")], Faces(Feeling.Laughs, 2)),
            ([("", "We are happy and sad, proud and shy.")], Faces(Feeling.Friendly, 13)),
            ([("", "And some of us are eating.")], Faces(Feeling.Yummy, 5)));
    }

    /// <summary>
    /// Takes the poses whose values come before Run, so a pose added after it doesn't appear here.
    /// The x given to Friend is no place on the page, because Line sets Position afterwards.
    /// </summary>
    public Node poses() => Story(("Look what we can do!", Line([.. Enum.GetValues<Pose>().TakeWhile(p => p != Pose.Run).Select((pose, i) => Friend(i % 2 == 0 ? "fox" : "mei", i % 3 - 1, pose, .46f, holds: pose == Pose.Hold ? "🍎" : null))])));
    public Node deeds() => TapTheCard(
    [
        new("climb", Doing("panda", Pose.Climb), "Panda climbs up.", "Who climbs up?"),
        new("swim", Doing("fox", Pose.Swim), "Fox swims.", "Who swims?"),
        new("dig", Doing("bear", Pose.Dig), "Bear digs.", "Who digs?"),
        new("eat", Doing("mei", Pose.Eat, "🍎"), "Mei eats an apple.", "Who eats an apple?"),
    ]);
    public Node clothes() => Story(("We have new clothes!", Line(
    [
        Friend("fox", -1, size: .6f).PutsOn("👕", "🧢"), Friend("owl", -1, size: .6f).PutsOn("🧥", "🧣", "🧤"), Friend("pip", -1, size: .6f).PutsOn("👗", "👒"), Friend("bear", -1, size: .6f).PutsOn("👖", "👟", "🕶️"),
        Friend("mei", 1, size: .6f).PutsOn("raincoat", "rubber-boots"), Friend("jun", 1, size: .6f).PutsOn("🩳", "👓"), Friend("panda", 1, size: .6f).PutsOn("👔", "🎩"), Friend("🦹🏻‍♂️", 1, Pose.Carry, .6f, holds: "sack"),
    ])));
    public Node holding() => Story(
        ("We play, and we ride.", Page(Place.Park, Friend("panda", -740, holds: "🎺"), Friend("rabbit", -380, holds: "🪈"), Friend("bear", 20, holds: "🎸"), Friend("mouse", 460, Pose.RideAHorse, .9f, holds: "🐪"))),
        ("Dinner is on the table!", Page(Place.Farm, Herd("🐑", 9, -420, -300, 900, 250), Table(440, Ground, 760, 270),
            Make.Pic("🍽️", 240, -60, 260).Floating(), Make.Pic("🍲", 480, -10, 170).Floating(), Make.Pic("napkin", 680, -60, 130).Floating())));
    /// <summary>
    /// Fox comes in from -1100 to -740 and Zarir from 1200 to 780. The mouse stands between the
    /// hole and its rim, which share place and size, so the order of these three matters.
    /// </summary>
    public Node meetings() => Story(
        ("We are friends!", Page(Place.Park, Together("fox", Pose.Hug, "bear", -640, .82f), Together("mouse", Pose.ShakeHands, "dad", -30, .82f), Together("mum", Pose.Whisper, "mei", 600, .82f))),
        ("And we are busy.", Page(Place.Park, Friend("fox", -1100, Pose.Run, .8f).Walks(-740), Friend("bear", -440, Pose.Dig, .8f),
            Make.Pic("🕳️", 60, -270, 270), Friend("mouse", 60, Pose.Wave).InAHole(), Make.Pic("rim of a hole", 60, -270, 270), Friend("mei", 440, Pose.Water, .8f), Friend("zarir", 1200, Pose.RideABike, .8f).Walks(780))));
}
