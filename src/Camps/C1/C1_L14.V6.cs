/*
 * Builds a tale of twenty-one steps, played by touching ten things in three rooms. The steps array
 * drives it: its lines go to Tell, and its Thing numbers, looked up in rooms, become placeOf, the
 * room of each step. A Thing number is a position in things and therefore in itemsList, and rooms
 * uses the same numbers. Each thing is a group that holds its states, the first of them visible at
 * the start. The small methods at the end draw those states, with a flag for open, lit or asleep.
 */
namespace Kestova.Camps;

// A bedroom by night, the house from outside, and the kitchen: many things open there, and close again.
public sealed partial class C1_L14
{
    /// <summary>
    /// The box is asked for four times: open it, teddy out, teddy in, close it. That is its three
    /// states there and back, 0 to 1 to 2 to 1 to 0, and the bag goes the same way with the apple.
    /// A step added in between must leave such a path whole.
    /// </summary>
    public Node V6()
    {
        var part = new C1_L14_V6();
        (string Line, int Thing)[] steps =
        [
            ("It's dark! Turn on the light.", 0),
            ("What's in the box? Open it!", 1),
            ("Hello, birds! Open the window.", 2),
            ("It's so hot! Open the umbrella.", 3),
            ("Take the teddy out of the box.", 1),
            ("Read to him! Open the book.", 4),
            ("What's in the bag? Open it!", 5),
            ("Knock, knock! Open the door.", 7),
            ("Is there a letter? Open the letterbox.", 8),
            ("Take the apple out of the bag.", 5),
            ("Is there any cake? Open the cupboard.", 6),
            ("Wake up, Owl! Open your eyes.", 9),
            ("Put the teddy in the box.", 1),
            ("Put the apple in the bag.", 5),
            ("Bye-bye, Snail! Close the umbrella.", 3),
            ("It's a letter for Owl! Close the letterbox.", 8),
            ("The end! Close the book.", 4),
            ("Goodbye, Panda! Close the door.", 7),
            ("Now close the bag, too.", 5),
            ("Good night, teddy! Close the box.", 1),
            ("And close the cupboard, Owl!", 6),
        ];
        // Lines and rooms are taken from the same array, so line n and placeOf n always speak of
        // the same step.
        Tell(part, [.. steps.Select(s => s.Line)]);
        (int Button, float X, float Y, float Width, float Height, Node[] States)[] things =
        [
            (0, 200, 370, 360, 260, [Lamp(false), Lamp(true)]),
            (1, -440, -100, 400, 420, [Parcel(0, -200, 380, boxes[1]), TeddysBox(Pic("🧸", 0, 310, 270)), AsOne(TeddysBox(), Pic("🧸", 290, -70, 270))]),
            (2, -620, 110, 460, 460, [BirdsWindow(false), BirdsWindow(true)]),
            (3, -210, -130, 300, 400, [Pic("🌂", 0, -70, 350), AsOne(Friend("🐌", 20, Pose.Laugh, .62f, -210), Pic(Umbrella, 0, 40, 460))]),
            (5, 470, -160, 320, 340, [Pic("📕", 0, -20, 290), AsOne(Friend("🦕", 0, Pose.Laugh, .7f, -20), Pic("📖", 0, -50, 400))]),
            (6, -40, -160, 340, 400, [Pic(Bag, 0, 0, 390), AsOne(Pic("🍎", 0, 200, 220), Pic(Bag, 0, 0, 390)), AsOne(Pic(Bag, 0, 0, 390), Pic("🍎", 250, -90, 210), Friend("🐛", 250, Pose.Laugh, .35f, 0))]),
            (10, -580, 0, 400, 700, [SweetCupboard(false), SweetCupboard(true)]),
            (7, 220, 20, 430, 760, [DoorLeaf(0, 0, 420, 750, Color.Red), Doorway(0, 0, 390, 720, Landscape(Place.LivingRoom, .7f), Friend("panda", 0, Pose.Hold, 1.1f, -380, "🎁").Feels(Feeling.Laughs))]),
            (8, 700, -130, 360, 420, [Pic("📪", 0, 0, 450), Pic("📬", 0, 0, 450)]),
            (11, 590, -60, 420, 620, [SleepyOwl(true), SleepyOwl(false)]),
        ];
        // The order here fixes the numbers that steps and rooms use, so a thing put in the middle
        // shifts all that follow.
        part.itemsList = [.. things.Select((thing, i) =>
        {
            // The first state stays visible, so it has to be how the thing looks when the tale
            // begins: lamp off, owl asleep, door closed.
            foreach (var state in thing.States.Skip(1)) state.Hide();
            // The states stand first, so state n is child n, and the clear shape after them
            // doesn't disturb the count. ClickItem gets the button number, which isn't the
            // position: the book is thing 4 but button 5.
            return Group($"thing {i}", thing.X, thing.Y, thing.Width, thing.Height, [.. thing.States, new Shape { Color = Color.Clear }]).Calls(part.ClickItem, thing.Button);
        })];
        // The lamp's dark lies over everything.
        int[][] rooms = [[1, 4, 0], [2, 3, 7, 8], [6, 9, 5]];
        // Gives the index of the room that contains the thing. Step 2 asks for thing 2, found in
        // the second room, so its entry is 1. A thing missing from rooms would give -1.
        part.placeOf = [.. steps.Select(step => Array.FindIndex(rooms, room => room.Contains(step.Thing)))];
        // These are the box and the book. The lamp, last in that room, keeps its size, because its
        // darkness is measured to fit.
        foreach (var near in rooms[0][..2]) part.itemsList[near].Sized(1.25f);
        IEnumerable<Node> Things(int room) => rooms[room].Select(i => part.itemsList[i]);
        // The three views stand in the order of rooms, so that a number from placeOf fits a child
        // of places. The bedroom shows first and the others wait.
        return Scene(part,
            new Backdrop(Place.Bedroom, Mood.Night),
            part.places = Group("places", 0, 0, World.Width, World.Height,
                View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, Things(0)).Bare(),
                Later(View(Place.Garden, 1.2f, -180, 60, [Box(-290, 170, 1540, 1060, 0, "#FFE6BE", "#F2C48E"), Pic("scenery/roses", -660, -310, 560), Pic("☀️", 680, 300, 220), .. Things(1)])),
                Later(View(Place.Kitchen, Mood.Evening, 1.3f, 0, 60, Things(2)).Bare())),
            part.wrongSign = WrongSign(170));
    }

    /// <summary>
    /// The lamp stands at 200, 370 in its room, so a dark box at -200, -370 within it is centred on
    /// the room and covers it all.
    /// </summary>
    static Node Lamp(bool on) => on
        ? AsOne(Pic("soft light", 0, -40, 800), Furniture("hanging lamp", 0, -20, 2.3f))
        : AsOne(Box(-200, -370, 2400, 1400, 0, "#141A48C8"), Eyes(-640, -250, 110), Furniture("hanging lamp", 0, -20, 2.3f, "#8C93C8"));

    /// <summary>
    /// Drawn with the same place, size and colour as the closed Parcel, so the box doesn't jump
    /// between states. Called with nothing, it gives the empty open box.
    /// </summary>
    static Node TeddysBox(params IEnumerable<Node> inside) => OpenParcel(0, -200, 380, boxes[1], inside);

    /// <summary>
    /// The view is the same in both states. Closed, two leaves of 200 are drawn over the opening of
    /// 410; open, two birds take their place.
    /// </summary>
    static Node BirdsWindow(bool open) => AsOne(
        Doorway(0, 20, 410, 390, Landscape(Place.Bedroom, .5f)),
        open ? AsOne(Friend("🐦", -100, Pose.Wave, .55f, -180), Friend("red bird", 105, Pose.Laugh, .55f, -180))
            : AsOne(SideBySide(2, 206).Select(x => Box(x, 20, 200, 390, 14, "#5FC0A8", "#3A9482"))));

    // A mouse has been looking for cake, too.
    static Node SweetCupboard(bool open)
    {
        // Each call builds a cupboard of its own, so opening one state leaves the other closed.
        var cupboard = Cupboard(0, -350, "🍞", "🍪", "🍌", "🍰", "🍰", "🍰", "🥣", "☕", "🍯");
        return open ? AsOne(cupboard.Opened(), Friend("🐁", 0, Pose.Laugh, .65f, -110)) : cupboard;
    }

    static Node SleepyOwl(bool asleep) => Friend("owl", 0, asleep ? Pose.Stand : Pose.Cheer, 1.4f, -300, wears: "nightcap").Feels(asleep ? Feeling.Asleep : Feeling.Surprised);
}
