/*
 * Builds a tidying game in which ten things go into a lunch box, a toy box or a school bag. V8
 * makes each thing twice, once lying outside and once inside its container, and files both in
 * itemsList under fixed numbers. LunchBox, ToyBox and SchoolBag return their layers from back to
 * front, and V8 relies on that order to slip the things in between.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the evening three friends tidy the schoolyard.
public sealed partial class C1_L18
{
    public Node V8()
    {
        // The numbers in things and shown are positions in itemsList; together they use 0 to 19
        // once each, so no entry stays null. Row i of shown belongs to row i of things: the ball
        // lies there as 16 and appears in the toy box as 7.
        var part = new C1_L18_V8 { isTutorial = true };
        // The places, left to right: lunch box, toy box and school bag.
        (int Number, string Line, Sprite Picture)[] things =
        [
            (16, "The ball goes in the toy box.", "⚽"),
            (9, "The pencil goes in the school bag.", "✏️"),
            (14, "The apple goes in the lunch box.", "🍎"),
            (8, "A ruler! Where does it go?", "📏"),
            (3, "Scissors! Where do they go?", "✂️"),
            (4, "Where does the crayon go?", "🖍️"),
            (15, "Mmm, bread! Where does it go?", "🍞"),
            (18, "Hello, Teddy! Where do you go?", "🧸"),
            (17, "Brrm, brrm! Where does the car go?", "🚗"),
            (19, "And the juice? Where does it go?", "🧃"),
        ];
        (int Number, int Slot, int Place)[] shown =
        [
            (7, 1, 0),
            (13, 2, 0),
            (1, 0, 0),
            (12, 2, 1),
            (11, 2, 2),
            (10, 2, 3),
            (2, 0, 1),
            (6, 1, 1),
            (5, 1, 2),
            (0, 0, 2),
        ];
        part.problems = [Ask("Look! The pencil goes in the school bag."), .. things.Select(t => Ask(t.Line))];
        Node[] slots = [.. new[] { LunchBox(), ToyBox(), SchoolBag() }.Select((box, i) => Group($"slot {i}", -610 + i * 610, 90, 580, 520, [new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i }, .. box]))];
        Node[] homes = [.. things.Select(t => DropQuiz.Lying(t.Picture, t.Number, 0, 0, 225))];
        part.itemsList = new Node[20];
        foreach (var (i, thing) in things.Index())
        {
            var (number, slot, place) = shown[i];
            part.itemsList[thing.Number] = homes[i][0];
            // Before whoever stands there, and behind the front.
            var (x, y) = slot == 2 ? (new[] { -262, -185, 185, 262 }[place], 60 - place % 3 * 10) : ((place - 1) * 195, place == 1 ? -20 : 40);
            // Index 2 puts the picture after the friend and before the container's front. The bag
            // has four places, two on each side of the fox; the others have three, so place 0
            // gives (0 - 1) * 195 = -195.
            part.itemsList[number] = slots[slot].Add(Later($"in {slot}: {place}", Pic(thing.Picture, x, y, slot == 2 ? 165 : 200, new PopUp())), 2);
        }
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[9], part.itemsList[13]);
        part.slotsList = slots;
        // The pencil, at position 1, opens the round as the example and comes again in its turn,
        // which makes eleven entries, as many as problems. The tutorial's 9 and 13 are this
        // pencil, lying outside and in the bag.
        int[] order = [1, .. Enumerable.Range(0, things.Length)];
        return On(Place.SchoolYard, WithCounter(Scene(part,
        [
            new FewDrops { Homes = homes, Things = order, Goals = new int[order.Length], Once = true, ThingsAt = [new(-430, -300), new(0, -300), new(430, -300)] },
            Landscape(new(Place.SchoolYard, Mood.Evening), 1.2f, 0, 60),
            .. slots, .. homes,
            part.wrongSign = WrongSign(150), part.cursorObj = Later(Finger()),
        ]), part, Page(new Backdrop(Place.SchoolYard, Mood.Evening),
            Friend("panda", -690, Pose.Laugh, 1.2f, -430),
            Friend("fox", 690, Pose.Laugh, 1.2f, -430),
            AsOne(LunchBox(Friend("bear", 0, Pose.Eat, .95f, -240, "🍞").Feels(Feeling.Yummy))).At(0, -110).Sized(1.4f)))
            .Ends("bear", "And the lunch goes in me! Yum!"));
    }

    /// <summary>
    /// A given bear takes the place of the standing one; the last page passes one who eats.
    /// </summary>
    static Node[] LunchBox(Node? bear = null) =>
    [
        Box(0, 70, 500, 330, 70, "#FFC07A", "#F0903C").Shaded(8),
        bear ?? Friend("bear", 0, Pose.Stand, .95f, -240).Feels(Feeling.Happy).Looks(0, -8),
        AsOne(
            Box(0, -140, 540, 230, 60, "#FFA64D", "#E5742B").Shaded(10),
            Box(0, -40, 560, 36, 18, "#FFD08F"),
            Text("lunch", 110, 0, -150, 480, 150, Color.White, weight: 800)),
    ];

    /// <summary>
    /// The front gets the same numbers as the chest, so that it lies exactly over it.
    /// </summary>
    static Node[] ToyBox() =>
    [
        Pic("open chest", 0, -60, 780),
        Friend("panda", 0, Pose.Stand, .95f, -240).Feels(Feeling.Happy).Looks(0, -8),
        C1_L07.FrontOfTheChest(0, -60, 780),
    ];

    /// <summary>
    /// The empty AsOne holds index 0, so that the fox and the bag stand at 1 and 2, as the friend
    /// and the front do in the other containers.
    /// </summary>
    static Node[] SchoolBag() =>
    [
        AsOne(),
        Friend("fox", 0, Pose.Stand, .95f, -150).Feels(Feeling.Happy).Looks(0, -8),
        Pic("🎒", 0, -150, 460),
    ];
}
