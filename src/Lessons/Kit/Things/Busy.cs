/*
 * Shows friends at their work in three ways: as a room, as a door with such a room behind it, and
 * as a painted card. All three read the same table, whose keys serve as the names of rooms and
 * cards, so a new row gives a card at once, while extras such as a sheet or an armchair come from
 * the switches in Room and Paint. Paint registers the cards when the module loads. Door lays a
 * leaf over a Room, and DoorLeaf turns it aside after a delay.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>
/// Friends who are busy, to be met in their rooms and seen on cards. The cards are called like what the friends do: "writing", "typing", "laughing", "crying",
/// "having a bath", "singing", "sleeping" and "cooking".
/// </summary>
public static class Busy
{
    /// <summary>
    /// Rooms are laid out in a space 470 high with its middle at 0, so the floor on which friends
    /// stand is at -235 + 14 = -221. Room scales the result to the height it is asked for.
    /// </summary>
    const float High = 470, Floor = -High / 2 + 14;

    /// <summary>
    /// Pose and Holds are meant for the card; Room replaces them for some of the keys. An unknown
    /// key throws in Is, Room and Door, as they index the table directly.
    /// </summary>
    static readonly Dictionary<string, (string Who, float Size, Pose Pose, string? Holds, Feeling Feeling, Color Wall)> all = new()
    {
        ["writing"] = ("jun", .64f, Pose.Point, "✏️", Feeling.None, "#CFE8FF"),
        ["typing"] = ("mouse", .93f, Pose.Hold, "⌨️", Feeling.None, "#FFE3C4"),
        ["laughing"] = ("bear", .54f, Pose.Hold, "📖", Feeling.Laughs, "#FFF0B8"),
        ["crying"] = ("rabbit", .72f, Pose.Hold, "🧅", Feeling.Cries, "#DDF3D0"),
        ["having a bath"] = ("fox", .68f, Pose.Stand, null, Feeling.None, "#D5F4F6"),
        ["singing"] = ("mei", .66f, Pose.Think, "🎤", Feeling.None, "#FBDCEB"),
        ["sleeping"] = ("grandma", .6f, Pose.Sit, null, Feeling.None, "#DCD8F7"),
        ["cooking"] = ("dad", .55f, Pose.Hold, "🍳", Feeling.None, "#FFD9CC"),
    };

    /// <summary>"He" or "she".</summary>
    public static string Is(string what) => all[what].Who is "mouse" or "rabbit" or "mei" or "grandma" ? "she" : "he";

    /// <summary>A room, and in it the friend who is busy.</summary>
    public static Node Room(string what, float x, float y, float width, float height)
    {
        var (who, size, pose, holds, feeling, wall) = all[what];
        // On a card they hold what they work with, in their rooms it stands before them. Nobody wears a pullover in the water.
        (who, pose, holds) = what switch
        {
            "typing" => (who, Pose.Type, null),
            "cooking" => (who, Pose.Cook, null),
            "having a bath" => ("🐾🦊", Pose.Wave, null),
            _ => (who, pose, holds),
        };
        // The sleeper is lifted by 34 to -187, onto the seat of the armchair. The bather is put at
        // -270, deeper than the floor, so that the lower part falls below the edge of the water.
        var friend = Friend(who, what is "writing" ? 74 : 1, pose, size, what is "having a bath" ? -270 : what is "sleeping" ? Floor + 34 : Floor, holds).Feels(feeling);
        friend.Get<Actor>()!.IsAsleep = what is "sleeping";
        // Later nodes lie over earlier ones: the sheet and the armchair come before the friend,
        // the tub after. The water group is 310 high around 75, so its mask ends at 75 - 155 = -80
        // and cuts off what is lower.
        IEnumerable<Node> inside = what switch
        {
            "writing" => [Flat("leg", -118, -150, 18, 150, "#A9704A", 8), .. Sheet(), friend],
            "laughing" => [friend, Letter("Ha!", -84, .6f), Letter("Ha!", 84, 1.2f)],
            // Only what is above the water is to be seen.
            "having a bath" => [Group("water", 0, 75, 400, 310, new Mask(), friend), Pic("🛁", 24, -92, 300), Pic("🫧", -108, 110, 80)],
            "singing" => [friend, Figure("🎵", 104, 150, 90)],
            "sleeping" => [.. Armchair(), friend, Figure("💤", 104, 160, 100)],
            _ => [friend],
        };
        // The inside keeps its height of 470, gets the width that fits the proportions, and is
        // then scaled as a whole. For a room of 360 by 560 it is 360 * 470 / 560 = 302 wide and is
        // enlarged by 560 / 470 = 1.19, which gives 360 by 560 again. So the positions above hold
        // for any size of room.
        return Group(what, x, y, width, height, new Mask { Radius = 24 }, new Shape { Color = wall.Lighter(.3f), Bottom = wall },
            Flat("floor", 0, 24 - height / 2, width, 60, "#D9A878", 0), Larger(Group("inside", 0, 0, width * High / height, High, inside), height / High));
    }

    /// <summary>A door that stands on y, with somebody behind it. It opens after so many seconds, or not at all; signs on it may tell what is to be heard.</summary>
    public static Node Door(string what, float x, float y, float height, float opens = -1, params IEnumerable<Node> signs)
    {
        // The leaf has the colour of the friend's shirt, which is a hint at who is behind it.
        var (width, color) = (height * .68f, Role.Of(all[what].Who).Shirt);
        // Half the height is added because the group is placed by its middle. The leaf has the
        // same size and place as the room and covers it fully; its pivot is on its right edge, at
        // width / 2 - 24, so it turns there as on hinges, and the handle sits at the left.
        return Group("door", x, y + height / 2, width, height, new Shape { Color = "#C98E5C", Bottom = "#A9704A", Radius = 34, Shadow = 10 }, new Surface { Material = Material.Timber },
            Room(what, 0, -8, width - 48, height - 40),
            new Node("leaf")
            {
                Position = new(width / 2 - 24, -8),
                Size = new(width - 48, height - 40),
                Pivot = new(1, .5f),
                With =
                {
                    new DoorLeaf { at = opens },
                    new Shape { Color = color, Bottom = color.Darker(.12f), Radius = 24 },
                    Flat("panel", 0, height * .2f, width * .6f, height * .36f, color.Lighter(.22f), 20),
                    Flat("panel", 0, -height * .22f, width * .6f, height * .34f, color.Lighter(.22f), 20),
                    Pill("handle", 70 - width / 2, -10, 34, 34, Color.Yellow),
                    signs,
                },
            });
    }

    /// <summary>
    /// Returns the node, so that the scaling can stand inside an expression.
    /// </summary>
    static Node Larger(Node node, float size)
    {
        node.Scale = new(size, size);
        return node;
    }

    static Node[] Sheet() => [Panel("sheet", -118, 28, 190, 240, Color.White, Text("abc", 84, 0, 56, 180, color: Color.Blue, weight: 800), Flat("line", 0, 0, 150, 6, Color.Mist, 3), Flat("line", 0, -60, 150, 6, Color.Mist, 3))];

    static Node[] Armchair() =>
    [
        Flat("back", 0, -40, 270, 330, "#7D55E0", 70), Flat("seat", 0, -165, 300, 100, "#9B7BE0", 30),
        Flat("arm", -140, -140, 64, 170, "#6B45CC", 30), Flat("arm", 140, -140, 64, 170, "#6B45CC", 30),
    ];

    static Node Letter(string text, float x, float at) => Text(text, 60, x, 192, 130, color: Color.Orange, weight: 800).Comes(at);

    /// <summary>
    /// Runs when the module is loaded, before its other code can ask for a card by name.
    /// </summary>
    [ModuleInitializer]
    public static void Paint()
    {
        foreach (var (what, (who, _, pose, holds, feeling, wall)) in all)
            Sprite.Paint(what, 512, canvas =>
            {
                using var frame = SKPath.ParseSvgPathData("M 70 8 H 442 Q 504 8 504 70 V 442 Q 504 504 442 504 H 70 Q 8 504 8 442 V 70 Q 8 8 70 8 Z");
                canvas.ClipPath(frame, antialias: true);
                // Clearing respects the clip, so the corners outside the rounded frame stay
                // transparent.
                canvas.Clear(wall);
                if (what is "having a bath")
                {
                    // The fox comes first, so that the tub covers its lower half. The return
                    // leaves out the actor, who would otherwise be painted over both.
                    Sprite fox = "🦊", tub = "🛁";
                    fox.Paint(canvas, SKRect.Create(86, 74, 230, 230));
                    tub.Paint(canvas, SKRect.Create(30, 40, 452, 452));
                    return;
                }
                if (what is "writing")
                {
                    Drawn.Fill(canvas, "M 24 96 H 250 V 440 H 24 Z", "#FFFFFF", "#F0F4FA");
                    Drawn.Line(canvas, "M 48 330 H 226 M 48 380 H 226", "#C9D6E6", 8);
                    Drawn.Line(canvas, "M 52 236 Q 88 160 120 236 T 176 232", "#2F7FD6", 14);
                }
                // From the waist up.
                var x = what is "writing" ? 340 : 256;
                // The figure is 650 high from 14 downwards and so runs out of the 512 of the card,
                // which cuts it at the waist. Sitting wouldn't be seen there, so a sitting friend
                // is painted standing.
                Actor.Paint(canvas, SKRect.Create(x - 225, 14, 450, 650), who, pose is Pose.Sit ? Pose.Stand : pose, holds, feeling, isAsleep: what is "sleeping");
                foreach (var (sign, left, top, size) in what switch { "singing" => [("🎵", 376f, 40f, 116f)], "sleeping" => [("💤", 372, 24, 124)], _ => Array.Empty<(string, float, float, float)>() })
                    ((Sprite)sign).Paint(canvas, SKRect.Create(left, top, size, size));
            });
    }
}

/// <summary>Swings open so many seconds after it has come into sight; below zero it stays closed.</summary>
public sealed class DoorLeaf : Component
{
    /// <summary>
    /// To be set before the leaf is shown, since OnShown reads it once. With 0 the door opens
    /// without a wait.
    /// </summary>
    public float at = -1;

    protected override void OnShown()
    {
        // A leaf that was opened earlier starts closed again each time it is shown.
        Node.Rotation = Vector3.Zero;
        if (at >= 0) Run(Open());
    }

    Steps Open()
    {
        yield return at;
        World.Play("fx:whoosh");
        // Turning by 106 degrees goes past the right angle, so the leaf clears the view into the
        // room.
        yield return Node.TurnTo(new Vector3(0, 106, 0), .6f);
    }
}
