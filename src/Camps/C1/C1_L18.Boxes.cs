using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the evening three friends tidy the schoolyard.
public sealed partial class C1_L18
{
    public Node V8()
    {
        var part = new C1_L18_V8 { isTutorial = true };
        // The places, left to right: lunch box, toy box and school bag.
        (int Number, string Line, Sprite Picture)[] things =
        [
            (16, "The ball goes in the toy box.", "⚽"),
            (9, "The pencil goes in the school bag.", "✏️"),
            (14, "The apple goes in the lunch box.", "🍎"),
            (8, "The ruler goes in the school bag.", "📏"),
            (3, "The scissors go in the school bag.", "✂️"),
            (4, "The crayon goes in the school bag.", "🖍️"),
            (15, "The bread goes in the lunch box.", "🍞"),
            (18, "The teddy goes in the toy box.", "🧸"),
            (17, "The car goes in the toy box.", "🚗"),
            (19, "The juice goes in the lunch box.", "🧃"),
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
        (string Name, Color Colour, string Whose)[] places = [("lunch", Color.Orange, "bear"), ("toys", Color.Purple, "panda"), ("school", Color.Blue, "fox")];
        Node[] slots = [.. places.Select((p, i) => Group($"slot {i}", -260 + i * 460, 50, 430, 450,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Friend(p.Whose, 0, Pose.Stand, .74f / Role.Of(p.Whose).Size, -110).Feels(Feeling.Happy).Looks(0, 8),
            Group("inside", 0, -25, 390, 90, new Shape { Color = p.Colour.Darker(.45f), Radius = 24 })))];
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, t.Number, -440 + i * 3 % 10 * 139, -265 + i % 2 * 24, 155))];
        // The bag has straps, and the lunch box a handle.
        slots[0].Add(Group("handle", 0, 35, 190, 130, new Shape { Color = Color.Clear, Radius = 50, Border = 26, BorderColor = "#D9772B" }), 0);
        foreach (var x in new[] { -130, 130 }) slots[2].Add(
            Group("strap", x, 0, 90, 190, new Shape { Color = Color.Clear, Radius = 44, Border = 26, BorderColor = "#2C63AD" }),
            0);
        part.itemsList = new Node[20];
        foreach (var (i, thing) in things.Index())
        {
            var (number, slot, place) = shown[i];
            part.itemsList[thing.Number] = homes[i][0];
            part.itemsList[number] = slots[slot].Add(Later($"in {slot}: {place}",
                Pic(thing.Picture, (place - (slot == 2 ? 1.5f : 1)) * (slot == 2 ? 92 : 122), 50, 145, new PopUp())));
        }
        foreach (var (i, place) in places.Index())
            slots[i].Add(Group("front", 0, -125, 420, 220,
                new Shape { Color = place.Colour.Lighter(.15f), Bottom = place.Colour.Darker(.05f), Radius = 40, Shadow = 10 },
                i == 2 ? Flat("pocket", 0, -45, 300, 100, "#2C63AD", 26) : null,
                Text(place.Name, 88, 0, i == 2 ? 52 : 0, 400, 130, Color.White, weight: 800)));
        // And the toy box has wheels.
        foreach (var x in new[] { -130, 130 }) slots[1].Add(Pill("wheel", x, -232, 80, 80, "#4A3B77", Pill("hub", 0, 0, 32, 32, Color.White)));
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[9], part.itemsList[13]);
        part.slotsList = slots;
        var scene = Scene(part, [Landscape(new(Place.SchoolYard, Mood.Evening), 1.2f, 0, 60), Host(), .. slots, .. homes, part.wrongSign = WrongSign(150), part.cursorObj = Later(Finger())]);
        return On(Place.SchoolYard, WithCounter(scene, part, Grows.Sandcastle));
    }
}
