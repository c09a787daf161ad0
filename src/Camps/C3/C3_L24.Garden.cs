/*
 * Builds the feeding scene V3, in which ten spoken lines ask for food to be given to four friends.
 * The index into friends is also the slot number and picks the guest whose face changes. The part
 * gets the slots with their hidden meals and two ice creams of their own; the foods lie on the
 * cloth in front.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Four who are hungry stand round the cloth. What isn't for them they wear.
public sealed partial class C3_L24
{
    public Node V3()
    {
        var part = new C3_L24_V3();
        (string Who, Sprite Food, float X, float Y, float Size)[] friends =
        [
            ("🐱", "🐟", -515, -150, .92f),
            ("🐶", "🦴", -165, -150, .92f),
            ("🐵", "🍌", 535, -150, .92f),
            ("rabbit", "🥕", 185, -150, .92f),
        ];
        // Ten tasks in the order they are asked: four friends get their own food, then the six odd
        // ones follow.
        Tell(part,
            "Dog is hungry. Give him the bone.",
            "Meow! Cat wants the fish.",
            "Give Rabbit the carrot.",
            "And the banana is for Monkey.",
            "Who can lick? Give Rabbit the ice cream!",
            "Dog doesn't want a carrot! Give it to Monkey.",
            "Dog can lick, too. Give him the ice cream.",
            "Give Cat the banana.",
            "The fish is for Dog. Woof?",
            "And Rabbit gets the bone! That's funny!");
        // An array, so that MakesAFace below holds the very nodes that are shown.
        Node[] guests = [.. friends.Select(f => Friend(f.Who, f.X, Pose.Stand, f.Size, f.Y).Feels(Feeling.Hungry).Floating())];
        // Counted from the middle of a friend, in whose hands it lies or on whose head.
        Node Meal(int who, Sprite food, float up, Feeling first, Feeling then) => Later(Group("meal",
            0, 0, 300, 400,
            new MakesAFace { Who = guests[who], First = first, Then = then },
            Pic(food, 0, up * friends[who].Size, 230 * friends[who].Size, new Springy()).Floating()));
        // The slot is centred 280 * .92, about 258, above the friend's feet. A meal at -90 lies in
        // the hands and one at 335 on the head, both scaled with the friend. Slots follow friends,
        // which is not left to right: Monkey is 2 but stands furthest right.
        part.slotItems = [.. friends.Select((f, i) => Group($"for {f.Who}",
            f.X, f.Y + 280 * f.Size, 300, 560 * f.Size,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Meal(i, f.Food, -90, Feeling.Chews, Feeling.Happy),
            Meal(i, "🍌", 335, Feeling.Surprised, Feeling.Laughs),
            WrongSign(200)))];
        // The first ice cream is Rabbit's, the second Dog's.
        part.lickItems = [.. new[] { 3, 1 }.Select(i => Later(Group("lick",
            friends[i].X, friends[i].Y + 280 * friends[i].Size, 300, 400,
            new MakesAFace { Who = guests[i], First = Feeling.Yummy, Then = Feeling.Yummy },
            Pic("🍦", 0, -60, 250, new Springy()).Floating())))];
        // The index here belongs to the food and not to a friend. The places come from (i * 2 + 1)
        // % 5, which gives 1, 3, 0, 2, 4, so no two foods share one, and from the left lie carrot,
        // ice cream, banana, fish and bone.
        Sprite[] food = ["🍦", "🐟", "🥕", "🍌", "🦴"];
        return On(Place.Garden, Scene(part,
        [
            new DragDropPart(),
            Landscape(new(Place.Garden), 1.5f, -370, 130),
            .. guests,
            .. part.slotItems,
            .. part.lickItems,
            Oval(0, -285, 1800, 230, "#FFFDF8", "#F2B8C6"),
            .. food.Select((f, i) => DropQuiz.Lying(f, i, -640 + (i * 2 + 1) % 5 * 320, -258, 270)),
        ]));
    }
}
