/*
 * Builds the quiz in which ten things are dropped into ten numbered boxes on the ship's deck. V8
 * turns one table into items, slots and problems, and the index in that table ties a thing to its
 * box. The problems start with an extra one for the demonstration, which is set on index 7, the
 * apple and box eight.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// On the deck stand ten boxes with numbers. Each of them has a stowaway who has been waiting for his thing.
public sealed partial class C1_L14
{
    public Node V8()
    {
        var part = new C1_L14_V8 { isTutorial = true };
        (string Name, Sprite Picture, string Number, string Stowaway)[] things =
        [
            ("umbrella", PictureOf("umbrella"), "one", "🐾🐸"),
            ("bag", PictureOf("bag"), "two", "🐧"),
            ("book", "📖", "three", "owl"),
            ("key", "🔑", "four", "🐁"),
            ("teddy", "🧸", "five", "🐾🐼"),
            ("ball", "⚽", "six", "🐕"),
            ("kite", "🪁", "seven", "🐒"),
            ("apple", "🍎", "eight", "🐖"),
            ("T-shirt", "👕", "nine", "🐾🦁"),
            ("train", "🚂", "ten", "🐈"),
        ];
        // i * 3 % 10 gives each value from 0 to 9 once, so no two things lie on the same spot: the
        // apple, i = 7, gives 1 and x -301.
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Lying(thing.Picture, i, -440 + i * 3 % 10 * 139, -262 + i % 2 * 16, 150))];
        part.itemsList = [.. homes.Select(home => home[0])];
        part.slotsList = [.. things.Select((thing, i) =>
        {
            var colour = boxes[i % 5];
            // The stowaway's scale is 230 divided by the Height of a second friend built just for
            // measuring, so tall and short ones look out alike.
            return Group($"slot {i}", -390 + i % 5 * 285, i < 5 ? 230 : -40, 260, 250,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                OpenParcel(0, -125, 190, colour),
                Named("Number", NumberOn(i + 1)),
                Later(Group("right", 0, 0, 260, 250, new PopUp(),
                    OpenParcel(0, -125, 190, colour, Friend(thing.Stowaway, 0, Pose.Stand, 230 / Friend(thing.Stowaway, 0).Height, 50).Feels(Feeling.Laughs)),
                    Pic(thing.Picture, 0, -52, 145).Floating())));
        })];
        part.problems = [Ask("Look! The apple goes in box eight."), .. things.Select(thing => Ask($"Put the {thing.Name} in box {thing.Number}."))];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[7], part.slotsList[7]);
        return On(Place.ShipDeck, WithCounter(Scene(part,
        [
            Host(),
            Plank(180, 92, 1400, 34),
            .. part.slotsList, .. homes,
            part.wrongSign = WrongSign(150), part.cursorObj = Finger(),
        ]), part, Grows.House)).In(Mood.Evening);
    }

    static Node NumberOn(int number) => Pill("number", 0, -58, 104, 104, Color.White, Text($"{number}", 80, 0, 0, 96, 96, weight: 800));
}
