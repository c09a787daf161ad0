/*
 * Builds three sample music lessons by handing words, pictures and tunes to the builders in Kit.
 * Song has SongSheet time the lines for a SongPart, Choir fills an IntroSingPart, and FilmAndTouch
 * a SongIntroTapPart. The methods only return the scene; the parts play it later.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public sealed partial class Demo
{
    /// <summary>Sing along!</summary>
    public Node rainsong() => Song("mei", "raindrops",
        ("Drip, drop, here comes the rain.", Page(new Backdrop(Place.Park, Mood.Rain), Friend("mei", -380, holds: "☂️"), Friend("jun", 380, Pose.Cheer))),
        ("Splish, splash, jump once again!", Page(new Backdrop(Place.Park, Mood.Rain), Friend("mei", -420, Pose.Cheer), Figure("💦", 0, -250, 260), Friend("jun", 420, Pose.Cheer))),
        ("Little frog, sing with me.", Page(new Backdrop(Place.River, Mood.Rain), Friend("mei", -380), Friend("🐸", 380, Pose.Cheer), Figure("🪷", 0, -260, 220))),
        ("Wet and happy, one, two, three!", Page(Place.Park, Friend("mei", -560, Pose.Cheer), Friend("🐸", 0, Pose.Cheer), Friend("jun", 560, Pose.Cheer), Figure("🌈", 0, 330, 330))));

    /// <summary>
    /// The greeting is section 0, so the bear, animList[0], sings in section 1 and the owl in
    /// section 3.
    /// </summary>
    public Node choir() => On(Place.Theatre, Choir("Good evening! Tonight the animals sing for you.",
        ("bear", "I am the bear, and my voice is very deep. Listen to me! La, la, la, la, la."),
        ("mouse", "I am the mouse, and my voice is very high. Listen to me! La, la, la, la, la."),
        ("owl", "I am the owl, and I only sing at night. Listen to me! Hoo, hoo, hoo, hoo, hoo.")));

    /// <summary>
    /// Section 0 is the film, 1 to 3 show guitar, drum and trumpet, and 4 leaves the buttons to the
    /// child. The tune's note lengths add up to 8.
    /// </summary>
    public Node band() => On(Place.Party, FilmAndTouch(
        Page(Place.Party, Friend("fox", -600, holds: "🎸"), Friend("panda", 0, holds: "🪘"), Friend("rabbit", 600, holds: "🎺")),
        "tune@marimba:C4:0.25 E4:0.25 G4:0.5 C5:0.5 G4:0.5 A4:0.25 G4:0.25 F4:0.5 E4:0.5 D4:0.5 C4:0.25 E4:0.25 G4:0.5 C5:0.5 G4:0.5 F4:0.25 D4:0.25 B3:0.5 C4:1",
        [new("guitar", "🎸", "Fox plays the guitar.", ""), new("drum", "🪘", "Panda plays the drum.", ""), new("trumpet", "🎺", "Rabbit plays the trumpet.", "")]));
}
