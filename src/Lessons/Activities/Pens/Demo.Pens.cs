/*
 * Each method only hands its words, pictures and lines to a builder in Kit, which returns the
 * finished scene.
 */
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Painting and writing in parts of their own.
public sealed partial class Demo
{
    /// <summary>
    /// Without story pages PaintThem makes a plain BrushPart. All four colours are among its six
    /// usual pots, while pink and brown in rain add two more.
    /// </summary>
    public Node brush() => PaintThem([("sun", "🌞", "yellow"), ("frog", "🐸", "green"), ("heart", "❤️", "red"), ("fish", "🐟", "blue")]);

    /// <summary>The same after a little story.</summary>
    public Node rain() => PaintThem(
        [("duck", "🐥", "yellow"), ("frog", "🐸", "green"), ("pig", "🐷", "pink"), ("bear", "🐻", "brown"), ("whale", "🐳", "blue")],
        ("Splash! It rains and rains.", Page(Place.Farm, Friend("fox", -420, Pose.Cheer), Friend("rabbit", 420))),
        ("Oh no! Where are the colours?", Page(Place.Farm, Friend("fox", -420, Pose.Think), Friend("rabbit", 420, Pose.Think))));

    /// <summary>
    /// The first entry is only shown, so its third text stays empty.
    /// </summary>
    public Node drawing() => WriteAlong(
        ("A", "Look! This is the letter A. Down, down, and across.", ""),
        ("A", "Here is A again.", "Down, down, and across."),
        ("b", "This is a small b.", "Down, up, and round."),
        ("7", "And this is seven.", "Across and down."));
}
