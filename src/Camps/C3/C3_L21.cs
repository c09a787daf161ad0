using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox unpacks his whole suitcase, and sits on his passport.</summary>
public sealed partial class C3_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ready for take-off!", "🛫");

    public override Place[] Places => [Place.Airport, Place.Bedroom, Place.Airport, Place.Airport, Place.Beach, Place.Hills, Place.Playground, Place.Hills];

    public override string[] Hosts => ["fox", "pip", "panda", "snail", "bear", "mei", "robot", "fox"];

    public override Word[] Words =>
    [
        new("airport", "airport", "The airport is never asleep.", "Where do the planes wait for us?"),
        new("passport", "passport", "My name is in my passport.", "Where is my passport?"),
        new("suitcase", "🧳", "My suitcase has four little wheels.", "All my things are in it. What is it?"),
        new("pilot", Pilot, "The pilot sits in front.", "Who can fly a plane?"),
        new("wing", "🪽", "The bird opens its wing.", "A bird has two of them. What is it?"),
        new("land", "🛬"),
    ];

    public override Phrase[] Phrases => ["Where is your passport?", ("I can fly a plane.", "pilot"), "We can land here."];

    public override Phrase[] Tale => ["Fox can't find his passport.", "He unpacks his suitcase in the middle of the airport.", "The pilot laughs and laughs."];

    const string Pilot = "👩🏻‍✈️";

    // Each word calls something to the runway, where the lights are on all night.
    public Node V6()
    {
        Node[] come =
        [
            Group("airport", -330, -60, 420, 420,
                Pic("soft light", 0, 30, 760).Floating(),
                Pic("airport", 0, 0, 430).Floating()),
            Group("passport", 660, -60, 360, 360,
                Friend("fox", 90, Pose.Cheer, .75f, -300),
                Pic("passport of 🦊", -40, -150, 330).Floating()),
            Group("suitcase", -130, -310, 220, 220,
                Friend("🐁", 0, Pose.Cheer, .75f, 80).Floating(),
                Pic("🧳", 0, 0, 220).Floating()).Moves(330, -310, .4f, 1.6f).Moves(-130, -310, 2.2f, 1.6f),
            Group("plane", 150, -130, 640, 300,
                Friend(Pilot, 190, Pose.Wave, .36f, 0).Floating(),
                Friend("rabbit", 40, Pose.Cheer, .36f, 0).Floating(),
                Friend("panda", -90, Pose.Cheer, .36f, 0).Floating(),
                Pic("scenery/plane", 0, -20, 700).Floating()),
            Group("bird", 865, 270, 230, 230, Pic("blue bird flies", 0, 0, 240).Floating()),
        ];
        return ReadTheCard([.. Words[..5].Zip(come)], Landscape(new(Place.Hills, Mood.Night), 1.2f, 0, 100), Runway(Mood.Night)).In(Mood.Night);
    }
}
