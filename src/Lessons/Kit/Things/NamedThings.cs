/*
 * Registers the kit's things as sprites that can be asked for by name. A table pairs a name with
 * an example and a builder. Add hands name and builder to Sprite.Paint when the module loads, and
 * the builder later gets the words that follow the name. A builder answers null for words it can't
 * read, so a new entry should check its words before it calls the kit.
 */
using System.Runtime.CompilerServices;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>The kit's things as pictures, for words and cards: <c>new("half past seven", "clock 7:30", …)</c>. What follows the first words is up to you.</summary>
public static class NamedThings
{
    /// <summary>
    /// These have to be keys of the planets in Kit, where Planet looks them up. The field must also
    /// stay above the table below: static fields are filled from top to bottom, and the table reads
    /// this one.
    /// </summary>
    static readonly string[] planets = ["Mercury", "Venus", "Earth", "Mars", "Jupiter", "Saturn", "Uranus", "Neptune"];

    /// <summary>
    /// The example holds what may follow the name, and is empty where nothing may. In "star
    /// #57C568" the list pattern takes "star" as the form and the rest as the colour. With "star"
    /// alone the rest is empty and the shape keeps its own colour.
    /// </summary>
    static readonly (string Name, string Example, Func<string, Node?> Build)[] things =
    [
        .. planets.Select(p => (p, "", (Func<string, Node?>)(rest => rest == "" ? Planet(p) : null))),
        ("clock", "7:30", time => Time(time) is var (hour, minute) ? Clock(hour, minute) : null),
        ("digital clock", "7:30", time => Time(time) is var (hour, minute) ? DigitalClock(hour, minute) : null),
        ("calendar", "June 12", date => date.Split(' ') is [var month, var day] ? CalendarPage(month, day) : null),
        ("thermometer", "25", degrees => int.TryParse(degrees, out var heat) ? Thermometer(heat) : null),
        ("coin", "25", cents => int.TryParse(cents, out var worth) ? Coin(worth) : null),
        ("note", "5", dollars => int.TryParse(dollars, out var worth) ? Note(worth) : null),
        ("price", "$3", Some(price => PriceTag(price))),
        ("till", "$12.50", Some(amount => Till(amount))),
        ("scales", "3 kg", Some(reading => Scales(reading))),
        ("traffic light", "red", light => light is "red" or "yellow" or "green" ? TrafficLight(light) : null),
        ("sign", "ZOO", Some(text => Lessons.Kit.Sign(text, 0, 0))),
        ("signpost", "school, park", Some(places => Signpost(0, 0, places.Split(", ")))),
        ("flag", "🇯🇵", Some(country => Flag(country, 0, 0))),
        ("blackboard", "Hello!", Some(text => Blackboard(text, width: 600))),
        ("letter", "Dear Fox,", Some(text => LetterPaper(text))),
        ("envelope", "Pip", Some(name => Envelope(name, "🌸"))),
        ("stamp", "🌸", Some(picture => Stamp(picture))),
        ("speech", "Hi!", Some(words => Says(words, 0, 0))),
        ("shape", "star #57C568", shape => shape.Split(' ') is [var form, .. var color] && HasForm(form) ? ShapeOf(form, color: color is [var own] ? (Color)own : default(Color?)) : null),
        ("map", "Africa", Some(lands => MapOf(0, 0, 600, lands.Split(", ")))),
        ("world map", "", rest => rest == "" ? WorldMap() : null),
        ("sinking ship", "2 ✉️", look => look.Split(' ', 2) is [var hits, var cargo] && int.TryParse(hits, out var holes) ? SinkingShip(holes, cargo) : null),
        ("place", "Beach", place => Enum.TryParse<Place>(place, out var here) ? View(here) : null),
    ];

    /// <summary>One name of each kind.</summary>
    public static IEnumerable<string> Examples => things.Select(t => $"{t.Name} {t.Example}".Trim());

    // Scenes from a host may name them before anything else here runs.
    [ModuleInitializer]
    internal static void Add()
    {
        // Touching the table here fills the static fields first. The example plays no part in the
        // registering.
        foreach (var (name, _, build) in things) Sprite.Paint(name, 512, build);
    }

    /// <summary>
    /// For builders that take any text but need some: "price $3" passes on "$3", while "price"
    /// alone gives null.
    /// </summary>
    static Func<string, Node?> Some(Func<string, Node> build) => rest => rest == "" ? null : build(rest);

    /// <summary>
    /// "7:30" gives (7, 30). "7" and "7:30:00" give null, since the pattern wants exactly two
    /// parts.
    /// </summary>
    static (int Hour, int Minute)? Time(string time) => time.Split(':') is [var hour, var minute] && int.TryParse(hour, out var h) && int.TryParse(minute, out var m) ? (h, m) : null;

    /// <summary>
    /// The backdrop is 854 wide in a view of 640, so the mask cuts 107 from either side and rounds
    /// the corners.
    /// </summary>
    static Node View(Place place) => Group("view", 0, 0, 640, 480, new Mask { Radius = 60 }, new Node("place") { Size = new(854, 480), With = { new Backdrop(place) } });
}
