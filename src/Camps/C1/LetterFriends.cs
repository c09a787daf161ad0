using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Letters that have legs, and bring something along. They are pictures, too: "walking letter A".</summary>
static class LetterFriends
{
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("walking letter", 512,
        letter => letter is [>= 'A' and <= 'Z'] ? Letter(letter, 0, ColourOf(letter[0]), 1.22f, y: -250) : null);

    public static Color ColourOf(char letter) => Balloons.Colours[(letter - 'A') % 6];

    /// <summary>Stands with its feet on y.</summary>
    public static Node Letter(string letter, float x, Color colour, float size = 1, Sprite? brings = null, float y = Kit.Ground)
    {
        var friend = new Node($"letter {letter}") { Position = new(x, y), Size = new(300 * size, 400 * size), Pivot = new(.5f, 0) };
        friend.Add(new Shape { Color = Color.Clear });
        friend.Add(new Hop());
        foreach (var side in new[] { -1, 1 })
        {
            friend.Add(Pill("leg", side * 55 * size, -140 * size, 34 * size, 110 * size, colour.Darker(.25f)));
            friend.Add(Pill("shoe", side * 66 * size, -183 * size, 82 * size, 36 * size, colour.Darker(.4f)));
            friend.Add(Pill("hand", side * 140 * size, -30 * size, 58 * size, 58 * size, colour.Darker(.15f)));
        }
        friend.Add(Group("body", 0, 35 * size, 250 * size, 280 * size, new Shape
        {
            Color = colour.Lighter(.2f),
            Bottom = colour,
            Radius = 62 * size,
            Shadow = 8 * size,
        },
            Text(letter, 240 * size, 0, -42 * size, 250 * size, 270 * size, Color.White, weight: 800), Eye(-45), Eye(45)));
        if (brings is not null) friend.Add(Pic(brings, 92 * size, -95 * size, 130 * size));
        return friend;

        Node Eye(float at) => Pill("eye",
            at * size, 92 * size, 58 * size, 58 * size, Color.White,
            Pill("pupil", 0, -4 * size, 28 * size, 28 * size, Color.Ink));
    }
}
