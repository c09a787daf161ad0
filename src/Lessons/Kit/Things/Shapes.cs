/*
 * Holds two tables, one of plain shapes and one of planets, and builds nodes from them by name.
 * ShapeOf turns a path into a bordered form, and Planet stacks ball, bands, shine and, for Saturn,
 * a ring. Names are looked up exactly as written, and an unknown one throws, so callers with free
 * text should ask HasForm first.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Shapes and planets.
public static partial class Kit
{
    /// <summary>
    /// Paths are drawn in a box of 100 by 100 with y downwards, and end in Z to close the outline.
    /// A new entry is at once known to FormOf, HasForm and ShapeOf.
    /// </summary>
    static readonly Dictionary<string, (string Path, Color Color)> forms = new()
    {
        ["circle"] = ("M50 8 A42 42 0 1 0 50 92 A42 42 0 1 0 50 8 Z", Color.Red),
        ["oval"] = ("M50 22 A44 28 0 1 0 50 78 A44 28 0 1 0 50 22 Z", Color.Purple),
        ["square"] = ("M14 14 H86 V86 H14 Z", Color.Blue),
        ["rectangle"] = ("M8 26 H92 V74 H8 Z", Color.Orange),
        ["triangle"] = ("M50 12 L92 86 H8 Z", Color.Green),
        ["diamond"] = ("M50 6 L86 50 L50 94 L14 50 Z", "#4DC4C0"),
        ["star"] = ("M50 8 L62.3 35.5 L92 38.4 L69.7 58.5 L76 88 L50 72.5 L24 88 L30.3 58.5 L8 38.4 L37.7 35.5 Z", Color.Yellow),
        ["heart"] = ("M50 88 C14 60 6 44 10 28 C16 8 42 8 50 28 C58 8 84 8 90 28 C94 44 86 60 50 88 Z", "#FF6B8B"),
        ["pentagon"] = ("M50 8 L92 40 L76 88 H24 L8 40 Z", Color.Green),
        ["hexagon"] = ("M28 12 H72 L94 50 L72 88 H28 L6 50 Z", Color.Purple),
        ["semicircle"] = ("M6 70 A44 44 0 0 1 94 70 Z", Color.Orange),
        ["crescent"] = ("M64 8 A44 44 0 1 0 92 68 A36 36 0 0 1 64 8 Z", Color.Yellow),
        ["cross"] = ("M36 10 H64 V36 H90 V64 H64 V90 H36 V64 H10 V36 H36 Z", Color.Red),
        ["arrow"] = ("M8 38 H52 V14 L92 50 L52 86 V62 H8 Z", Color.Blue),
    };

    /// <summary>A shape's outline in a box of 100 by 100, and its colour.</summary>
    public static (string Path, Color Color) FormOf(string name) => forms[name];

    internal static bool HasForm(string name) => forms.ContainsKey(name);

    /// <summary>A shape by its name: circle, oval, square, rectangle, triangle, diamond, star, heart, pentagon, hexagon, semicircle, crescent, cross or arrow.</summary>
    public static Node ShapeOf(string name, float x = 0, float y = 0, float size = 300, Color? color = null)
    {
        // The shape's own colour is used only when the caller gives none. Fill and lower shade
        // both follow from the chosen one.
        var (path, own) = forms[name];
        return Group(name, x, y, size, size, new Form(path, (color ?? own).Lighter(.15f)) { Bottom = (color ?? own).Darker(.08f), Edge = 10 });
    }

    /// <summary>
    /// Size is the part of the box that the ball fills. Saturn's .72 leaves room at the sides for
    /// its ring.
    /// </summary>
    static readonly Dictionary<string, (Color Light, Color Dark, Color Band, float Size)> planets = new()
    {
        ["Mercury"] = ("#D8CFC6", "#8E8680", "#B3A9A0", .62f),
        ["Venus"] = ("#FFE9B8", "#E0A050", "#F7CF8A", .78f),
        ["Earth"] = ("#8FDCFF", "#2C7BD0", "#6CCB7D", .8f),
        ["Mars"] = ("#FFA07A", "#B84A32", "#E0785A", .7f),
        ["Jupiter"] = ("#FFE3C2", "#C98A5E", "#E8B184", 1),
        ["Saturn"] = ("#FFEDB5", "#D6A552", "#F0CD84", .72f),
        ["Uranus"] = ("#D9FBFA", "#6CC3CF", "#A9E8EC", .8f),
        ["Neptune"] = ("#7FA8FF", "#2B4BC0", "#5A80EA", .8f),
    };

    /// <summary>A planet by its name, from Mercury to Neptune, each as large among the others as children know them.</summary>
    public static Node Planet(string name, float x = 0, float y = 0, float size = 300)
    {
        var (light, dark, band, share) = planets[name];
        var wide = size * share;
        // The mask makes the ball cut off what reaches past its edge, which the bands need: they
        // are 1.2 times as wide as the ball and tilted.
        var ball = new Node("ball") { Size = new(wide, wide), With = { new Shape { Oval = true, Color = light, Bottom = dark }, new Mask { Radius = wide / 2 } } };
        // Earth gets an emoji, a little larger than the ball so that the mask trims its rim. The
        // others get three bands, whose heights and thicknesses are parts of the ball's width.
        if (name is "Earth") ball.Add(Pic("🌏", 0, 0, wide * 1.08f));
        else
            foreach (var (at, thick) in new[] { (.24f, .1f), (.02f, .14f), (-.22f, .08f) })
                ball.Add(new Node("band") { Position = new(0, wide * at), Size = new(wide * 1.2f, wide * thick), Angle = -12, With = { new Shape { Color = band.Fade(.75f), Radius = wide * thick / 2, Touchable = false } } });
        // Added after the bands so that it lies over them, up and to the left.
        ball.Add(new Node("shine") { Position = new(-wide * .2f, wide * .26f), Size = new(wide * .3f, wide * .18f), Angle = 35, With = { new Shape { Oval = true, Color = Color.White.Fade(.45f), Touchable = false } } });
        var planet = Group(name, x, y, size, size, ball);
        if (name is not "Saturn") return planet;
        // The ring runs behind the ball above and before it below.
        planet.Add(Ring("M3 57 A48 13 0 0 1 97 57"), 0);
        // Added at the end, so it lies over the ball, while the other half was put at place 0,
        // under it. Both arcs share their ends and differ in the last flag, which sends one over
        // the top and the other below.
        planet.Add(Ring("M3 57 A48 13 0 0 0 97 57"));
        return planet;

        // The ring fills the planet's whole box and not the ball. At size 300 it spans 282 before
        // the tilt, around a ball of 216.
        Node Ring(string path) => new Node("ring") { Angle = 14, With = { new Form(path, "#F3C88A") { Open = true, Edge = 6, Touchable = false } } }.Fill();
    }
}
