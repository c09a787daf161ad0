/*
 * Builds a search game on the beach in the evening: twelve things are asked for, and whoever is
 * found goes into a rowing boat. Each thing has two pictures under the same index, one to click on
 * the sand and one on board that is wrapped in Later. The order of the questions also decides
 * where a thing stands and whether it is hidden at first.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever is found goes aboard.
public sealed partial class C1_L12
{
    public Node V7()
    {
        var part = new C1_L12_V7();
        // Where each sits in the boat.
        (string Name, Sprite Picture, Vector3 Sits)[] things =
        [
            (names[Cat], "black cat sits", new(-290, 190, 240)),
            (names[Dog], "white dog sits", new(-150, 190, 250)),
            (names[Pig], "pig sits", new(0, 190, 250)),
            (names[Horse], "gray horse sits", new(200, 290, 360)),
            (names[Cow], "brown cow sits", new(-70, 300, 360)),
            ("green frog", "frog sits", new(140, 190, 210)),
            ("blue whale", "🐳", new(535, -40, 220)),
            ("yellow chick", "🐥", new(260, 190, 160)),
            ("orange carrot", "🥕", new(350, 170, 150)),
            ("red strawberry", "🍓", new(-85, 412, 100)),
            ("purple grapes", "🍇", new(-245, 440, 120)),
            ("brown bear", Doing("bear", Pose.Wave), new(-240, 270, 320)),
        ];
        // Entry n is the thing that question n asks for: first 8, the carrot, then 5, the frog.
        // Each index must occur once, since the places below are looked up in it.
        int[] order = [8, 5, 6, 11, 10, 4, 7, 9, 2, 1, 0, 3];
        Tell(part, [.. order.Select((thing, i) => things[thing].Name switch
        {
            "purple grapes" => "Where are the purple grapes?",
            var name => i % 2 == 0 ? $"Where is the {name}?" : $"Find the {name}.",
        })]);
        part.aboard = [.. things.Select(thing => Pic(thing.Picture, thing.Sits.X, thing.Sits.Y, thing.Sits.Z).Floating())];
        // On the sand, side by side.
        float[] places = [.. SideBySide(6, 305)];
        // The question's number times 5, modulo 6, gives six questions in a row six different
        // places: 0, 5, 4, 3, 2, 1. A picture of 420 is raised by 50 and one of 230 lowered by 45,
        // so that all of them stand on one line.
        part.itemsList = [.. things.Select((thing, i) => Group(thing.Name,
            places[Array.IndexOf(order, i) * 5 % 6], -215, 320, 320, new Shape { Color = Color.Clear },
            RightMark(320, 320),
            Pic(thing.Picture, 0, (Large(i) - 320) / 2, Large(i))).Calls(part.ClickItem, i))];
        // The second six have the same places as the first and would cover them.
        foreach (var later in order[6..]) part.itemsList[later].Hide();
        // A whale isn't as small as a strawberry.
        static float Large(int i) => i switch { Horse or Cow or 6 or 11 => 420, 7 or 8 or 9 or 10 => 230, _ => 320 };
        return Scene(part,
        [
            new Backdrop(Place.Beach, Mood.Evening),
            Stretched("scenery/sea", 0, -30, 1980, 330),
            Pic("scenery/rowing boat", 0, 30, 1000).Floating(),
            // The large ones sit behind.
            .. new[] { Horse, Cow, 11, Cat, Dog, Pig, 5, 6, 7, 8, 9, 10 }.Select(i => Later(part.aboard[i])),
            Pic("scenery/rowing boat front", 0, 30, 1000).Floating(),
            Stretched("scenery/swell", 0, -130, 1980, 190),
            .. part.itemsList,
            part.wrongSign = WrongSign(170),
        ]);
    }
}
