using static Kestova.Camps.Traffic;

namespace Kestova.Camps;

/// <summary>Fox takes a taxi and a tram to the cinema, and Turtle goes on foot. Wherever he arrives, she is there already.</summary>
public sealed partial class C6_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("By bus or on foot?", "🚇");

    public override Place[] Places =>
        [Place.Street, Place.Station, Place.SchoolYard, Place.Street, Place.River, Place.Bus, Place.Classroom, Place.Street];

    public override string[] Hosts => ["fox", "mei", "panda", "owl", "jun", "pip", "rabbit", "bear"];

    public override Word[] Words =>
    [
        new("underground", Underground),
        new("on foot", OnFoot),
        new("tram", Tram),
        new("ferry", Ferry),
    ];

    public override Phrase[] Phrases => ["How do you get to school?", ("I go by bus.", "🚌")];

    public override Phrase[] Tale => ["Fox takes a taxi, and Turtle goes on foot.", ("There is a traffic jam, and Turtle waves as she walks by.", Jam)];
}
