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
            Group("airport", -420, -10, 420, 420,
                Pic("soft light", 0, 30, 760).Floating(),
                Pic("airport", 0, 0, 460).Floating()),
            Group("passport", 770, -80, 360, 360,
                Friend("fox", 60, Pose.Cheer, .8f, -310),
                Pic("passport of 🦊", -60, -150, 350).Floating()),
            // It rolls by itself, and one sees all of them.
            Group("suitcase", -330, -300, 260, 260,
                AsOne(new[] { -62, -22, 22, 62 }.Select(x => Oval(x, -112, 40, 40, "#59617A", "#2B3147"))),
                Friend("🐁", 0, Pose.Cheer, .8f, 90).Floating(),
                Pic("🧳", 0, 10, 250).Floating()).Moves(60, -300, .4f, 1.6f).Moves(-330, -300, 2.2f, 1.6f),
            Group("plane", 120, -50, 640, 300,
                Pic("open plane", 0, 0, 760).Floating(),
                InTheCockpit(-231, 15, Pose.Wave).Sized(.68f),
                Friend("rabbit", -40, Pose.Cheer, .3f, -40).Floating(),
                Friend("panda", 80, Pose.Cheer, .3f, -40).Floating()).Sized(.85f),
            Group("bird", 350, -290, 300, 300, Pic("blue bird waves", 0, 0, 340).Floating()),
        ];
        return ReadTheCard([.. Words[..5].Zip(come)], Landscape(new(Place.Hills, Mood.Night), 1.2f, 0, 100), Runway(Mood.Night)).In(Mood.Night);
    }
}
