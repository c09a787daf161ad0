/*
 * Gives the lesson its fixed content: cover, places, hosts, words, phrases and tale. These are
 * computed properties, so each read builds a new array and a change to one that was read is lost.
 */
using static Kestova.Camps.FirstAid;

namespace Kestova.Camps;

/// <summary>Grandpa shows how high he can jump, and then the doctor does.</summary>
public sealed partial class C6_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the doctor's", "🩺");

    public override Place[] Places =>
        [Place.Garden, Place.Hospital, Place.Hospital, Place.Classroom, Place.Playground, Place.Hospital, Place.Bathroom, Place.Hospital];

    /// <summary>
    /// Goes with Places by position: the sixth pair, owl and hospital, is how V6 opens.
    /// </summary>
    public override string[] Hosts => ["jun", "mouse", "grandpa", "mei", "robot", "owl", "panda", "mei"];

    public override Word[] Words =>
    [
        new("thermometer", Degrees),
        new("plaster", Plaster),
        new("X-ray", XRay),
        new("crutches", Crutches),
        new("pill", Tablet),
        new("rest", Rest),
    ];

    public override Phrase[] Phrases => [("My foot hurts.", "🦶"), ("You must stay in bed.", "doing/fox/SleepInBed")];

    public override Phrase[] Tale => ["Grandpa shows how high he can jump.", "Now he walks on crutches, and his grandson paints flowers on them."];

    const string Elephant = "🐘";
}
