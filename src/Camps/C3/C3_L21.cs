/*
 * Gives the lesson its cover, places, hosts, words, phrases and tale, and keeps the names of
 * pictures that its games share. V6 is one of these games: five pages, each with a word in square
 * brackets that is looked for, two other words beside it, and one picture for the question and
 * another for the answer.
 */
namespace Kestova.Camps;

/// <summary>Fox unpacks his whole suitcase, and sits on his passport.</summary>
public sealed partial class C3_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ready for take-off!", "🛫");

    /// <summary>
    /// Entry n - 1 goes with game Vn, here and in Hosts: V7 has the laboratory and the robot at
    /// index 6, V8 the hills and the fox at index 7. Both lists have to keep the same length and
    /// order.
    /// </summary>
    public override Place[] Places => [Place.Airport, Place.Bedroom, Place.Airport, Place.Airport, Place.Beach, Place.Hills, Place.Laboratory, Place.Hills];

    public override string[] Hosts => ["fox", "pip", "panda", "snail", "bear", "mei", "robot", "fox"];

    internal const string Airport = "airport", Passport = "passport", Suitcase = "🧳", Wing = "bird's wing";

    // It is blue inside, too.
    static readonly Sprite openSuitcase = Dyed("open-suitcase", "#3F93EA");

    public override Word[] Words =>
    [
        new("airport", Airport),
        new("passport", Passport),
        new("suitcase", Suitcase),
        new("pilot", Pilot),
        new("wing", Wing),
        new("land", "🛬"),
    ];

    public override Phrase[] Phrases => ["Where is your passport?", ("I can fly a plane.", "pilot"), "We can land here."];

    public override Phrase[] Tale => ["Fox can't find his passport.", "He unpacks his suitcase in the middle of the airport.", "The pilot laughs and laughs."];

    const string Pilot = "👩🏻‍✈️";

    // Everybody needs something before the plane leaves.
    public Node V6()
    {
        // With null for the pilot the cockpit stays empty. The page about the pilot uses the plane
        // both ways at the same height, so she is what has been added in the answer.
        static Node Plane(float y, Node? pilot) => Group("plane", -200, y, 0, 0,
            Pic("open plane", 0, 0, 1150).Floating(),
            pilot,
            AtAWindow("rabbit", -80, 25, 140),
            AtAWindow("panda", 100, 25, 140));
        // The 200 is the suitcase's own shift to the left: the wheels lie at -335, -245, -155 and
        // -65, evenly around its middle. They share a group with it and the mouse, so all of them
        // roll together.
        static Node Wheels() => AsOne(new[] { -135f, -45, 45, 135 }.Select(x => Pic("red wheel", x - 200, -375, 95)));
        // Moves that follow each other must not overlap: on the suitcase page the first ends at .3
        // + 1.2 = 1.5, and the second starts at 1.7.
        return AskOnPages(Place.Hills, "mei",
            ToRead("We want to fly! Which way is the [airport]?", "wing, pilot", "The airport never sleeps.", new(Place.Hills, Mood.Night), 1.3f,
                AsOne(Friend("mei", -230, Pose.Shrug, 1.3f, Feet), Pic(Suitcase, 130, -260, 330)),
                Pic("soft light", -200, 60, 1300), Pic(Airport, -200, 0, 860)),
            ToRead("Stop, Fox! What's your name? Show me your [passport]!", "suitcase, airport", "<by=fox>My name is in my passport.", new(Place.Airport), 1.2f,
                Friend("fox", -230, Pose.Ask, 1.35f, Feet),
                Friend("fox", -640, Pose.Cheer, 1.1f, Feet), Pic("passport of 🦊", 60, -150, 820).Comes(.1f)),
            ToRead("Mouse is going on holiday. She's packing her [suitcase].", "passport, wing", "<by=mouse>My suitcase has four little wheels.", new(Place.Bedroom), 1.4f,
                AsOne(Friend("mouse", -560, Pose.Think, 1.4f, Feet), Pic("👗", -60, -200, 360), Pic("👒", 260, -280, 230)),
                AsOne(Friend("mouse", -200, Pose.Cheer, .85f, 145).Floating(), Pic(Suitcase, -200, -90, 540).Floating(), Wheels()).Moves(160, 0, .3f, 1.2f).Moves(-100, 0, 1.7f, 1.2f)),
            ToRead("Everybody is on the plane. But where's the [pilot]?", "airport, suitcase", "The pilot sits at the front.", new(Place.Mountains, Mood.Evening), 1.3f,
                AsOne(Runway(Mood.Evening), Plane(-60, null)), Runway(Mood.Evening), Plane(-60, InTheCockpit(-350, 22, Pose.Wave).Sized(1.05f)).Bobs(0, 90, .3f, .8f)),
            ToRead("The little bird wants to fly, too. Lift your [wing]!", "pilot, passport", "The bird is lifting its wing.", new(Place.Hills, Mood.Evening), 1.5f,
                Friend("🐦", -230, Pose.Stand, 1.5f, Feet),
                AsOne(Pic(Wing, -395, 20, 560).Turned(-12).Floating().Wobbles(14, .1f, .3f).Wobbles(14, 1, .3f), Friend("🐦", -60, Pose.Cheer, 1.5f, Feet))));
    }
}
