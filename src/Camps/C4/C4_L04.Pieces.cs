namespace Kestova.Camps;

// The houses that get post, and who opens their doors.
public sealed partial class C4_L04
{
    static Node Plate(int number, float x, float y, float high) =>
        Flat("plate", x, y, high * 1.7f, high, Color.White, high * .25f).With(Text($"{number}", high * .82f, 0, 0, high * 1.7f, high, Color.Blue, weight: 800));

    static string ColourOf(int number) => Doors.Colours[(number / 10 + number) % Doors.Colours.Length].Name;

    /// <summary>One house of a long row: its door stands on the pavement, and its number hangs above it.</summary>
    static Node Front(int number, float x, float width)
    {
        var wall = Pastels[number % Pastels.Length];
        return Group("front", x, 0, 0, 0,
            Scenic.Box(0, 105, width, 900, 0, wall.Darker(.04f), wall.Darker(.14f)),
            Scenic.Box(width / 2 - 7, 105, 14, 900, 0, wall.Darker(.22f)),
            Scenic.Box(0, 276, width, 20, 0, Color.White, wall.Darker(.1f)),
            Scenic.Box(0, 430, 190, 190, 0, "#D8F2FF", "#9FD5F2"),
            Pic("scenery/window", 0, 420, 240),
            Pic($"{ColourOf(number)} door", 0, -90, 500).Floating(),
            Plate(number, 0, 212, 104));
    }

    /// <summary>The same door, open, and somebody who steps out.</summary>
    static Node AtDoor(int number, string who, Pose pose, Sprite? holds = null, Sprite? wears = null) => AsOne(
        Pic($"open {ColourOf(number)} door", 0, -90, 500).Floating(),
        Friend(who, 20, pose, .8f / MathF.Sqrt(Role.Of(who).Size), -385, holds, wears));

    /// <summary>The upper half of a door is open, and somebody stands behind it.</summary>
    static Node LooksOut(string who, float y, float size = .8f) => Named("looks out", Group("upper half", 0, 20, 264, 226, new Mask { Radius = 8 },
        Scenic.Box(0, 0, 280, 240, 0, "#FFF3C9", "#FFDA8F"),
        Friend(who, 0, Pose.Cheer, size / MathF.Sqrt(Role.Of(who).Size), y - 20).Meant()));

    /// <summary>Whoever lives there has been having a bath, and has foam on the head.</summary>
    static Node InTheBath(int number, string who, Pose pose) => AsOne(
        Pic($"open {ColourOf(number)} door", 0, -90, 500).Floating(),
        // The bathroom is behind it.
        Group("bathroom", 22, -95, 250, 440, new Mask { Radius = 8 },
            Scenic.Box(0, 0, 260, 450, 0, "#D5F1FF", "#9FD6F0"),
            Bath(0, -180, 420,
                Friend(who, 0, pose, .74f / MathF.Sqrt(Role.Of(who).Size), -325).Dressed(Role.Of(who).Skin, Role.Of(who).Skin).OnFace(Pic("hair of foam", 0, 0, 0), -.42f, .8f)),
            AsOne(new[] { -110f, -30, 60 }.Select((x, i) => Pic("hair of foam", x, -125 + i % 2 * 14, 110))),
            Pic("rubber-duck", 80, -90, 100)));

    /// <summary>A home of any kind with its number on the roof, or on its trunk, and what happens when its letter has come.</summary>
    static Node Home(int number, Sprite house, float x, float y, float size, params IEnumerable<IPiece?> opens) =>
        Spot($"{number}", x, y, size * .86f, size * .9f,
            Pic(house, x, y, size),
            [Pic(house, x, y, size), .. opens]).With(Plate(number, 0,
                size * house.Name switch { "scenery/oak" => -.3f, "⛺" => -.06f, "igloo" => .28f, "🏰" => -.22f, "boot house" => .16f, "lighthouse" => .2f, "🏠" => .29f, _ => .32f }, size * .2f));
}
