/*
 * Builds a game of dragging pets to their homes, six in the rooms of a house and four in the
 * garden, with a sleeping feast to end it. V8 makes one slot and one question from each entry of
 * homes, and a card from each pet. Seen puts a slot into its room with the snail beside it; Home
 * draws the empty place, and Arrived and Acts the pet that has come. Rooms, rides, slots and
 * questions are matched by index, so homes sets the order for them.
 */
namespace Kestova.Camps;

// A house without a front wall, and the garden behind it: every pet goes where nobody would look for it.
public sealed partial class C2_L09
{
    /// <summary>
    /// One room for each of the first six homes, in the same order: the bath is in the bathroom,
    /// the cheese in the kitchen. From index 6 on, Seen takes the evening garden.
    /// </summary>
    static readonly Backdrop[] rooms = [new(Place.Bathroom), new(Place.LivingRoom), new(Place.Room), new(Place.Bedroom), new(Place.Library), new(Place.Kitchen)];

    /// <summary>
    /// Line is read by the code as well as by the children: its fifth word chooses the movement in
    /// Acts. A line that is worded differently has to keep the verb there.
    /// </summary>
    static readonly (string Pet, Sprite Picture, string Place, Sprite Where, string Line)[] homes =
    [
        ("fish", "🐟", "bath", "🛁", "The fish wants to swim in the bath."),
        ("mouse", "🐁", "chair", "🪑", "The mouse wants to climb onto the chair."),
        ("rabbit", "🐇", "door", "🚪", "The rabbit wants to run to the door."),
        ("dog", "🐕", "bed", "🛏️", "The dog wants to hop onto the bed."),
        ("bird", "🐦", "window", "🪟", "The bird wants to fly to the window."),
        ("cat", "🐈", "cheese", "🧀", "The cat wants to walk to the cheese."),
        ("frog", "🐸", "pond", "pond", "The frog wants to swim in the water."),
        ("duck", "🦆", "flower", "🌻", "The duck wants to walk to the flower."),
        ("bee", "🐝", "tree", "🌳", "The bee wants to fly to the tree."),
        ("squirrel", "🐿️", "mushroom", "🍄", "The squirrel wants to climb onto the mushroom."),
    ];

    // It does what its line says, and once more for the feast at the end.
    static Node Acts(Node pet, string line, float at)
    {
        // Moves takes places and not distances, so the starting point is kept and each chain of
        // Moves ends on it again. Split counts from 0: "The fish wants to swim in the bath." gives
        // "swim" at index 4. A verb without a case of its own walks, and a line of fewer than five
        // words would throw.
        var home = pet.Position;
        return line.Split(' ')[4] switch
        {
            "swim" => pet.Bobs(home, 55, 0, at, .35f).Bobs(home, -55, 0, at + .7f, .35f).Bobs(home, 0, 60, at + 1.4f, .2f),
            "hop" => pet.Bobs(home, 0, 110, at, .2f).Bobs(home, 0, 90, at + .45f, .2f).Bobs(home, 0, 60, at + .9f, .15f),
            "fly" => pet.Moves(home.X - 90, home.Y + 60, at, .3f).Moves(home.X, home.Y + 120, at + .3f, .3f)
                .Moves(home.X + 90, home.Y + 60, at + .6f, .3f).Moves(home.X, home.Y, at + .9f, .3f),
            "climb" => pet.Moves(home.X, home.Y - 90, at, .05f).Moves(home.X, home.Y - 45, at + .2f, .3f).Moves(home.X, home.Y, at + .7f, .3f),
            "run" => pet.Moves(home.X - 150, home.Y, at, .05f).Moves(home.X, home.Y, at + .1f, .4f).Wobbles(9, at + .6f),
            _ => pet.Moves(home.X - 80, home.Y, at, .05f).Moves(home.X, home.Y, at + .2f, 1.3f),
        };
    }

    /// <summary>
    /// The shadow fades to 0 for the window, which hangs in the wall, and for the pond, which lies
    /// in the ground. Pond and bath are drawn from other pictures than the one in homes, and the
    /// door gets a pale box behind it.
    /// </summary>
    static Node Home(string place, Sprite where) => Group("where", 0, 0, 0, 0,
        Oval(0, -135, 280, 40, Color.Ink.Fade(place is "window" or "pond" ? 0 : .16f)),
        where.Name == "pond" ? AsOne(Oval(0, -110, 440, 150, "#9BD67A", "#6DB04C"), Oval(0, -107, 400, 124, "#A9E2FF", "#3D9BE0"), Pic("🪷", -140, -100, 70),
            Pic("🪷", 150, -125, 55)) : place == "bath" ? Pic("scenery/long bath", 0, -60, 470) : AsOne(place == "door" ? Box(0, 2, 186, 286, 8, "#FFF6E6", "#E6D3B8") : null,
                Pic(where, 0, 0, 290)));

    /// <summary>
    /// Places the pet from the middle of its slot: beside the door, the flower or the cheese, low
    /// in pond, tree and bath, and at 65 on the rest. The mouse on the chair is at 0, 65, the cat
    /// at 190, -75.
    /// </summary>
    static Node Arrived(Sprite picture, string place) =>
        Pic(picture, place is "door" or "flower" ? 105 : place == "cheese" ? 190 : 0, place switch { "door" or "flower" or "cheese" => -75, "pond" => -50, "tree" or "bath" => -20, _ => 65 }, 190, new PopUp());

    /// <summary>
    /// Same position and size as the bath in Home, so the front edge closes over it. It has to come
    /// after the fish, or the fish would lie before the bath.
    /// </summary>
    static Node InTheWater() => AsOne(Pic("scenery/long bath front", 0, -60, 470), Pic("💦", -150, 90, 90).Comes(.3f), Pic("💦", 150, 100, 80).Comes(.8f));

    // Snail is always there first, and never on her own foot.
    static readonly (Sprite Thing, float High)[] rides = [("rubber-duck", 10), ("🚌", 10), ("🚗", -10), ("🧸", 20), ("🚂", 20), ("🥁", 30), ("🐢", -30), ("🚜", 10), ("🏀", 70), ("🎁", 70)];

    /// <summary>
    /// The thing is drawn over the snail, which therefore seems to sit inside or behind it. High
    /// lifts her to suit its shape, and she looks towards the middle from either side. There must
    /// be a ride for each home.
    /// </summary>
    static Node SnailOn(int ride, float x) => AsOne(Friend("🐌", x, Pose.Cheer, .8f, rides[ride].High).Looks(x > 0 ? -8 : 8).Floating(), Pic(rides[ride].Thing, x, -20, 270));

    // From near: one home after the other.
    static Node Seen(int i, Node slot)
    {
        // The window's room is shown without its own window, so that the one in the slot is the
        // one to find. The view shifts by -90, 0 or 90, which gives the four garden homes some
        // variety, and the snail changes sides each time.
        var place = i < rooms.Length ? rooms[i] : new(Place.Garden, Mood.Evening);
        return AsOne(Landscape(new(place.Place, place.Mood) { Without = Furnishing.All | (homes[i].Place == "window" ? Furnishing.Window : 0) }, 1.55f, i % 3 * 90 - 90, 250), SnailOn(i, i % 2 == 0 ? 640 : -640), slot);
    }

    public Node V8()
    {
        // Nobody asks for the last four, so that there is something to choose from until the end.
        (string Name, Sprite Picture)[] pets = [.. homes.Select(h => (h.Pet, h.Picture)), ("pig", "🐖"), ("hen", "🐔"), ("cow", "🐄"), ("butterfly", "🦋")];
        // Indexes into pets, in the order in which they wait. The first eight must include 0 to 5,
        // which are needed in the house, and the last six must include 6 to 9 for the garden. The
        // pig (10) and the cow (12) fill up the first page, the hen and the butterfly the second.
        int[] order = [3, 0, 5, 10, 1, 4, 12, 2, 8, 6, 11, 9, 13, 7];
        // The number of homes in the house, which must equal the length of rooms, and the number
        // of pets that wait on the first page.
        const int inside = 6, atHome = inside + 2;
        // An answer is pet and place with a comma, such as "fish,bath", and both halves must match
        // an _identifier of a drag card and of a slot card. The node that appears in a slot
        // carries the name of its pet.
        var part = new C2_L09_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. pets.Select(p => new Card { _identifier = p.Name, _sprite = p.Picture })],
            dragItemList = [.. pets.Select(p => DragCard(p.Name, 220, 220, p.Picture))],
            slotItems = [.. homes.Select(h => new Card { _identifier = h.Place })],
            slotItemList = [.. homes.Select(h => Group(h.Place, 0, 0, 280, 300,
                new Shape { Color = Color.Clear },
                Home(h.Place, h.Where),
                Later(h.Pet, AsOne(Acts(Arrived(h.Picture, h.Place), h.Line, .2f), h.Place switch { "bath" => InTheWater(), "pond" => Oval(0, -132, 250, 70, "#72BBF0", "#459FE2"), _ => AsOne() }))))],
            problems = [.. homes.Select(h => Ask(h.Line, $"{h.Pet},{h.Place}"))],
        };
        // The window is in the wall, and everything else stands on the floor.
        foreach (var slot in part.slotItemList) slot.At(0, slot.Name switch { "window" => 120, "cheese" => 90, _ => 160 }).Sized(slot.Name == "cheese" ? 1.8f : 2.2f);
        IEnumerable<Node> Waiting(int from, int to) => order[from..to].Zip(SideBySide(to - from, 230), (pet, x) => Kit.Home(part.dragItemList[pet], x, -272));
        // Everybody sleeps, and one goes on and on.
        var feast = View(Place.Garden, Mood.Night, 1.3f, 0, 60,
            Pic("🌙", 640, 330, 230),
            Friend("🐕", -480, Pose.Sleep, 1.4f, NearFeet), Friend("🐇", 60, Pose.Sleep, 1.3f, NearFeet), Friend("🐈", 560, Pose.Sleep, 1.4f, NearFeet), Friend("🐁", 60, Pose.Sleep, .6f, -170).Floating(),
            Pic("💤", -60, 200, 230),
            Friend("🐌", -600, Pose.Stand, .75f, -205).FacingRight().Moves(-440, -205, .3f, 5));
        // The second page lists all ten slots again, with an empty node for the first six. Without
        // these the pond would come up at the first question instead of the seventh.
        return WithCounter(
            Scene(part,
                part.panel_1 = Page(Place.Garden, [WithEachQuestion(part.slotItemList[..inside].Select((slot, i) => Seen(i, slot))), .. Waiting(0, atHome)]),
                part.panel_2 = Page(Place.Garden, Mood.Evening, [WithEachQuestion(part.slotItemList.Select((slot, i) => i < inside ? AsOne() : Seen(i, slot))), .. Waiting(atHome, pets.Length)])),
            part, feast).Ends("fox", "Run, hop, swim and fly! Good night, everybody!");
    }
}
