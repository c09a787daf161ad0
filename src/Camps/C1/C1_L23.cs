namespace Kestova.Camps;

/// <summary>U to Z: Zebra drives her van through the rain. There is one umbrella, and there are six friends.</summary>
public sealed partial class C1_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("U, V, W, X, Y, Z", "🦓");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.Bedroom,
        Place.Playground,
        Place.Hills,
        Place.River,
    ];

    public override string[] Hosts => ["fox", "fox", "pip", "fox", "fox", "pip", "fox", "pip"];

    const string Umbrella = "☂️", TheVan = "🚐", YoYo = "🪀";

    public override Word[] Words =>
    [
        new("umbrella", Umbrella, "U, u! The bird is sitting on the umbrella."),
        new("van", TheVan, "V, v! The bird is riding on the van."),
        new("water", "🫗", "W, w! The bird is in the water."),
        new("fox", Doing("fox", Pose.Wave), "X! Can you hear the X in fox?"),
        new("yo-yo", YoYo, "Y, y! Up and down it goes!"),
        new("zebra", zebra, "Z, z! The bird is dancing on the zebra."),
    ];

    public override Phrase[] Phrases => ["Z is for zebra.", "X is in fox and box.", "I see a van."];

    const string zebra = "🦓";

    static Backdrop Wet(Place place) => new(place, Mood.Rain);

    // Its front is at the left. Zebra leans out there, and whoever rides along looks out of the windows.
    static Node Van(float x, float size, params string[] riders) => Group("van", x, Wheels(size), size, size,
    [
        Pic(TheVan, 0, 0, size),
        .. riders.Select((who, i) => Pic(
            Role.Of(who).Head,
            SideBySide(riders.Length, size * .15f).ElementAt(i) - size * .005f,
            size * .03f, size * .16f)),
        riders.Length > 0 ? null! : Group("driver", -size * .2f, size * .1f, size * .34f, size * .34f,
            new Mask { Radius = size * .12f },
            Pic(zebra, size * .16f, -size * .15f, size * .64f)),
    ]);

    // So high it stands on the road.
    static float Wheels(float size) => size * .4f - 335;

    static readonly string[] friends = ["pip", "fox", "bear", "rabbit", "mouse", "panda"];
}
