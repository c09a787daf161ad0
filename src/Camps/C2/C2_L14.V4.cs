/*
 * Lets the player cook soup by dragging seven foods from a cupboard into one pot, in the order of
 * the food table. An opening question without a card comes first, so there are eight questions,
 * and both WithEachQuestion lists have eight entries to match. The first two foods are also set up
 * as items for the tutorial, and the third, the corn, tells the player to take a turn. One pot
 * node is shared by the part, its slot, the tutorial items and the scene.
 */
namespace Kestova.Camps;

// The soup is cooked at night.
public sealed partial class C2_L14
{
    public Node V4()
    {
        (string Name, Sprite Picture, string Line)[] food =
        [
            ("potato", PictureOf("potato"), "First, a potato."),
            ("onion", PictureOf("onion"), "Now an onion."),
            ("corn", PictureOf("corn"), "It's your turn! Put the corn into the pot."),
            ("herb", PictureOf("herb"), "Now a green herb."),
            ("carrot", "🥕", "I like carrots. A carrot, please!"),
            ("tomato", "🍅", "And a red tomato."),
            ("salt", "🧂", "A little salt, and the soup is ready!"),
        ];
        // Made before the part, which needs it. The names given here count later: pot["salt"]
        // looks up the last food, and the bear is added to it.
        var pot = Pot(420, -40, 720, [.. food.Select(f => (f.Name, f.Picture))]);
        var part = new C2_L14_V4
        {
            isTutorial = true,
            dragMode = ITemDragDropMode.SlotMultiItem,
            cookTrans = pot,
            cursorObj = Finger(),
            problems = [Ask("Let's make soup! Here is the pot."), .. food.Select(f => Ask(f.Line, $"{f.Name},pot"))],
        };
        PlacesFor(part, pot);
        int[] order = [2, 0, 5, 3, 6, 1, 4];
        // Cards fill three columns from the top left: number 4 is in column 1 and row 1, at -565,
        // 0. i / 3 is whole-number division and must stay before the * 235. Number 6 is alone in
        // the last row, so it gets the middle column instead of the left one. The step of 235 is
        // also the distance between the two shelves, at 112 and -123.
        var table = CardsToDrag(part, [.. order.Select(i => (food[i].Name, food[i].Picture))], 235, i => i == 6 ? new(-565, -235) : new(-800 + i % 3 * 235, 235 - i / 3 * 235));
        foreach (var home in table.Children) home.AsThing();
        // CardsToDrag has to run first, because the cards are looked up by name in
        // part.dragItemList. The next line then reads items[0].
        part.items = [.. food[..2].Select(f => new C2_L14_V4_Item { fObj = Array.Find(part.dragItemList, c => c.Name == f.Name), sObj = pot })];
        (part.firstObj, part.secondObj) = (part.items[0].fObj, pot);
        // Who smells the soup when it's ready?
        pot["salt"].Add(Friend("bear", 700, size: 1.05f, y: -430).Feels(Feeling.Hungry).Walks(345));
        // Counted from 0, entry 3 of both lists belongs to the corn question, so Pip cries right
        // after the onion. He and the eyes are listed before the pot and stay behind it, and the
        // finger comes last, above the cards.
        return Scene(part,
            Landscape(new(Place.CampSite, Mood.Night), 1.3f, 100, 60),
            Pic("soft light", 420, -100, 1700),
            // Whose eyes are those?
            WithEachQuestion(new[] { 0, 1, 1, 2, 2, 3, 3, 4 }.Select(InTheDark)),
            // Pip tries the soup each time.
            WithEachQuestion(new[] { Feeling.Happy, Feeling.Happy, Feeling.Yummy, Feeling.Cries, Feeling.Yummy, Feeling.Surprised, Feeling.Happy, Feeling.Yummy }
                .Select(taste => Friend("pip", 420, Pose.Eat, 1.25f, -130, "🥄").Floating().Feels(taste))),
            Pic("campfire", 420, -360, 560).Wobbles(4, .3f),
            Box(-860, -400, 70, 120, 16, "#A9744A"),
            Box(-270, -400, 70, 120, 16, "#A9744A"),
            Panel("cupboard", -565, 5, 760, 750, "#C98E5C",
                Panel("inside", 0, 0, 706, 696, "#9A6844").Wooden(),
                Box(0, 112, 706, 22, 0, "#C98E5C"),
                Box(0, -123, 706, 22, 0, "#C98E5C")).Wooden(),
            // Somebody small waits on the other side of the fire.
            Friend("mouse", 60, Pose.Clap, .6f, -440).Feels(Feeling.Hungry),
            pot,
            table,
            part.cursorObj);
    }

    // More and more of them look on, and in the end they come into the light.
    static Node InTheDark(int many) => AsOne(new[] { "🦔", "🐇", "🐿️" }.Take(many).Select((who, i) => many > 3
        ? Friend(who, -120 + i * 95, Pose.Cheer, .5f, -250 + i % 2 * 50)
        : AsOne(new[] { -24, 24 }.SelectMany(side => new[] { (44, 52, "#FFE45C"), (18, 34, "#2A1C23") }
            .Select(eye => Oval(-120 + i * 95 + side, -60 + i % 2 * 90, eye.Item1, eye.Item2, eye.Item3))))));
}
