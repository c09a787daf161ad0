/*
 * Builds a game in which ten things go into ten numbered boxes, each with a friend hidden inside.
 * The things array ties it together: entry i makes the lying thing, slot i and sentence i, whereas
 * Box is just the number painted on the slot. The array order lists apple first as the example and
 * then all ten, and it sets both what is asked for and where it belongs. FewDrops gets three spots
 * for things and three for boxes, and a last page shows all the friends together.
 */
namespace Kestova.Camps;

// On the deck stand ten boxes with numbers, three at a time. Each of them has a stowaway who has been waiting for his thing.
public sealed partial class C1_L14
{
    public Node V8()
    {
        // The names and pictures are given here because most of these things, such as the kite and
        // the train, aren't among the lesson's Words.
        var part = new C1_L14_V8 { isTutorial = true };
        // The boxes are asked for in no order, so nobody finds them by counting on.
        (string Name, Sprite Picture, int Box, string Stowaway)[] things =
        [
            ("umbrella", PictureOf("umbrella"), 6, "🐾🐸"),
            ("bag", PictureOf("bag"), 3, "🐧"),
            ("book", "📖", 9, "owl"),
            ("key", "🔑", 1, "🐁"),
            ("teddy", "🧸", 5, "🐾🐼"),
            ("ball", "⚽", 10, "🐕"),
            ("kite", "🪁", 2, "🐒"),
            ("apple", "🍎", 8, "🐖"),
            ("T-shirt", "👕", 4, "🐾🦁"),
            ("train", "🚂", 7, "🐈"),
        ];
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Lying(thing.Picture, i, 0, 0, 215))];
        // Holds the ten things that are asked for. The sock and the cap below get numbers 10 and
        // 11 and are left out, so they match no slot.
        part.itemsList = [.. homes.Select(home => home[0])];
        // Nobody asks for these, but the last thing isn't alone.
        Node[] others = [.. new[] { "🧦", "🧢" }.Select((thing, i) => DropQuiz.Lying(thing, things.Length + i, 0, 0, 215))];
        part.slotsList = [.. things.Select((thing, i) =>
        {
            // Steps through five colours by threes: 0, 3, 1, 4, 2 and again, so boxes asked for
            // one after the other differ.
            var colour = boxes[i * 3 % 5];
            return Group($"slot {i}", 0, 0, 420, 460,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                OpenParcel(0, -230, 320, colour),
                Named("Number", NumberOn(thing.Box)),
                Later(Group("right", 0, 0, 420, 460, new PopUp(),
                    OpenParcel(0, -230, 320, colour, Friend(thing.Stowaway, 0, Pose.Stand, 390 / Friend(thing.Stowaway, 0).Height, 80).Feels(Feeling.Laughs)),
                    Pic(thing.Picture, 0, -110, 230))));
        })];
        // After the example the sentences change form by i % 3. Entry 0 gives "Put the umbrella in
        // box six.", entry 1 "Open box three!" and entry 2 asks who is in box nine.
        part.problems = [Ask("Look! The apple goes in box eight."),
            .. things.Select((thing, i) => Ask(i % 3 == 2 ? $"Who is in box {Numbers.Word(thing.Box)}? Give him the {thing.Name}!" : i % 3 == 1 ? $"Open box {Numbers.Word(thing.Box)}! Put the {thing.Name} in." : $"Put the {thing.Name} in box {Numbers.Word(thing.Box)}."))];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[7], part.slotsList[7]);
        // Eleven entries, one for each sentence. Index 7 is the apple, which the example and both
        // tutorial targets also use, so these must change together.
        int[] order = [7, .. Enumerable.Range(0, things.Length)];
        return On(Place.ShipDeck, WithCounter(Scene(part,
        [
            new FewDrops
            {
                Homes = [.. homes, .. others], Places = part.slotsList, Things = order, Goals = order, Once = true,
                ThingsAt = [new(180, -265), new(640, -265), new(-280, -265)], PlacesAt = [new(-290, 75), new(180, 75), new(650, 75)],
            },
            WithEachQuestion(order.Select((_, i) => Landscape(new(Place.ShipDeck, i < 4 ? Mood.Day : i < 8 ? Mood.Evening : Mood.Night), 1.2f, 0, 40))),
            Host(),
            .. part.slotsList, .. homes, .. others,
            part.wrongSign = WrongSign(150), part.cursorObj = Finger(),
        ]), part, Page(Place.ShipDeck, Mood.Night,
            // Five of them stand on a bench.
            [.. things.Take(5).Select((thing, i) => Stowaway(thing.Stowaway, i, 330, -20)), Plank(0, -45, 1900, 50), AsOne(SideBySide(4, 370).Select(x => Plank(x, -250, 50, 380))), .. things.Skip(5).Select((thing, i) => Stowaway(thing.Stowaway, i, 360, -430))]))
            .Ends("pip", "Ten boxes and ten friends! Surprise!"));
    }

    /// <summary>
    /// A friend built at normal size is measured first, so that all in a row get equal height
    /// whatever their shape. Places 0 to 4 stand at -740 to 740.
    /// </summary>
    static Node Stowaway(string who, int place, float height, float foot) => Friend(who, place * 370 - 740, Pose.Cheer, height / Friend(who, 0).Height, foot).Floating();

    /// <summary>
    /// Lies where the thing's picture of 230 appears later, which then covers this disc of 175.
    /// </summary>
    static Node NumberOn(int number) => Pill("number", 0, -110, 175, 175, Color.White, Text($"{number}", 130, 0, 0, 165, 165, weight: 800));
}
