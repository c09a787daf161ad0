/*
 * Builds a scene of four rooms in which ten requests are met by pressing buttons or dragging
 * things into slots. Requests, rooms, buttons, items and slots refer to each other by number, so
 * their order matters. Buttons report to part.ClickOnOffBtn, and lists on the part hold the off
 * and on states of light, water and machine. Those lists are filled before Scene is called,
 * because the rooms spread them into their children.
 */
namespace Kestova.Camps;

// Washing day, from the first light to the last. One is always near what has to be done.
public sealed partial class C1_L08
{
    public Node V8()
    {
        var part = new C1_L08_V8 { wrongSign = WrongSign(180) };
        // The position, counted from 0, is used further down: Rooms has one entry for each
        // request, and First = 6 means the request to turn on the full machine. Whoever adds or
        // moves a request has to change both.
        part.problems =
        [
            Ask("It's dark. Turn on the light."),
            Ask("Put the dirty T-shirt in the washing machine."),
            Ask("Put the dirty socks in the washing machine."),
            Ask("Wash your hands. Turn on the water."),
            Ask("Now the soap! Put it on your hands."),
            Ask("Turn off the water."),
            Ask("The machine is full. Turn it on!"),
            Ask("Hang up the clean T-shirt."),
            Ask("Hang up the clean socks."),
            Ask("Good night! Turn off the light."),
        ];
        // It has nothing to do with washing.
        Node[] Radio(float x, float y, float buttons) => [Pic(C1_L08.Radio, x, y, 250), Press(8, "on", x - 95, buttons), Press(9, "off", x + 95, buttons)];
        // It can't be static, as it uses part. The number tells the handler what was pressed: 0
        // and 1 are the light, 2 and 3 the water, 4 the machine, 8 and 9 the radio. Some numbers
        // stand in two rooms and mean the same in both.
        Node Press(int button, string word, float x, float y) => Group($"{word} {button}",
            x, y, 170, 146, new Shape { Color = word == "on" ? Color.Green : Color.Red, Radius = 50, Lip = 14, Shadow = 8 },
            Text(word, 70, 0, 7, 160, 130, Color.White, weight: 800)).Calls(part.ClickOnOffBtn, button);
        // Numbers 0 to 12 are given out once each across the rooms. 0 to 4 are what the requests
        // ask for, in their order; from 5 on come the things that lie beside them, such as 8,
        // clean socks next to the dirty ones.
        static Node Item(int i, Sprite picture, float x, float y, float size = 260) => Group($"thing {i}", x, y, size, size, new Picture(picture), new DraggableItem { itemIdx = i });
        // Slot 0 is the machine, 1 is at the basin, 2 and 3 are on the line in the garden. The
        // slot's own shape is clear, so only what is passed as with can be seen, such as a shadow.
        static Node Slot(int i, float x, float y, float size, params IEnumerable<Node> with) => Group(
            $"place {i}", x, y, size, size,
            [new Shape { Color = Color.Clear }, .. with, new InventorySlot { slotIdx = i }]);
        static Node Room(string name, Backdrop place, params IEnumerable<Node> things) => Group(name, 0, 0, World.Width, World.Height, [place, .. things]);

        // Off is at index 0 and on at index 1, here and in the next two lists, and the on state
        // starts inside Later.
        part.lightList =
        [
            Group("light off", 0, 0, 0, 0, Darkness("#0E143AE8"), Eyes(345, 190, .8f), Furniture("hanging lamp", -690, 200, 1.9f, dark)),
            Later(Group("light on", 0, 0, 0, 0, GlowAt(-690, 150, 1700), Furniture("hanging lamp", -690, 200, 1.9f))),
        ];
        // There is nothing to see while the water is off, but an empty node keeps index 0 taken,
        // so that on stays at 1.
        part.waterList = [AsOne(), Later(AsOne(Box(-190, 0, 44, 190, 20, "#BFE9FF", "#5DB6F2"), Pic("💦", -190, -60, 170)))];
        // What is in the machine can't be seen while it runs; then the clean clothes are hung up outside.
        part.washingList =
        [
            Group("machine off", 60, -10, 0, 0, Pic(EmptyMachine, 0, 0, 740), Friend("🐧", 130, Pose.Sleep, .5f, 305), Slot(0, 0, -34, 430),
                AsOne(new TurnsWithQuestions { First = 6 }, Group("full", 0, -66, 346, 346, new Mask { Radius = 173 },
                    Pic(Dirty("👗"), -80, 20, 250).Turned(40), Pic(Dirty("👖"), 90, 30, 250).Turned(-50), Pic(Dirty("🧦"), 70, -90, 200), Pic(Dirty("👕"), -50, -80, 230).Turned(-14)))),
            Later(Group("machine on", 60, -10, 0, 0, Pic("washing-machine", 0, 0, 740).Trembles(), Friend("🐧", 130, Pose.Dance, .5f, 305).AtIt(), FoamAt(0, -330, 900))),
        ];
        part.powderArea = AsOne(Item(0, Dirty("👕"), -830, -190, 240), Item(8, "🧦", -610, -240, 240), Item(5, Dirty("👗"), -385, -190, 240), Item(1, Dirty("🧦"), 560, -190, 240), Item(9, "👕", 810, -230, 240));
        // Each entry of Rooms is an index into the rooms listed after it: 0 bath, 1 laundry, 2
        // basin, 3 garden. Request 6 leads back from the basin to the laundry, and request 9 ends
        // in the bath, where request 0 began.
        return WithCounter(Scene(part,
        [
            new DragDropPart(),
            Group("rooms", 0, 0, World.Width, World.Height,
                new AsksInRooms { Rooms = [0, 1, 1, 2, 2, 2, 1, 3, 3, 0] },
                Room("bath", new(Place.Bathroom, Mood.Night) { Without = Furnishing.All }, [.. InTheTub(), .. part.lightList, Cord("#4A3B5E", 10, new(-690, 560), new(-690, 330)), Press(0, "on", -785, 20), Press(1, "off", -595, 20), .. Radio(-400, -130, -325)]),
                Room("laundry", new(Place.Kitchen, Mood.Evening) { Without = Furnishing.Stove | Furnishing.Fridge },
                [
                    .. part.washingList, part.powderArea, Press(4, "on", -110, 330),
                    // When everything is in it, there is more that can be turned on.
                    AsOne(new TurnsWithQuestions { First = 6 }, AsOne(
                        Cord("#4A3B5E", 10, new(-660, 560), new(-660, 370)), Furniture("hanging lamp", -660, 270, 1.5f), Press(0, "on", -755, 60), Press(1, "off", -565, 60),
                        Tap().Sized(.62f).At(850, -75), Pic("scenery/washbasin front", 730, -190, 480), Press(2, "on", 635, 260), Press(3, "off", 825, 260))),
                ]),
                Room("basin", new(Place.Bathroom, Mood.Evening) { Without = Furnishing.All },
                [
                    Friend("fox", 70, Pose.Clap, 1.35f, -260).Feels(Feeling.Happy),
                    // The water comes out above the basin.
                    Tap(),
                    .. part.waterList,
                    Pic("scenery/washbasin front", -130, -150, 900),
                    Slot(1, 10, 85, 300),
                    Item(2, "🧼", -760, -230, 220), Item(6, "🪥", 440, -260, 220), Item(7, "🧸", 760, -230, 240),
                    Press(2, "on", -720, 150), Press(3, "off", -520, 150), .. Radio(680, 260, 70),
                ]),
                Room("garden", new(Place.Garden, Mood.Night),
                    Pic("🌕", 690, 130, 260),
                    Cord("#FFFFFF", 12, new(-980, 330), new(-200, 290), new(330, 290), new(980, 340)),
                    // Nobody hangs up the jeans, so the last shadow isn't the only one left.
                    ShadowOf("👖", 265).At(40, 172),
                    Slot(2, -220, 222, 380, ShadowOf("👕", 275)), Slot(3, 280, 182, 380, ShadowOf("🧦", 265)),
                    Friend("🦉", -750, Pose.Sit, .9f, -330),
                    // Two of them fell into the mud.
                    Item(11, Dirty("🧦"), -440, -200, 250), Item(3, "👕", -160, -210, 260), Item(10, "👖", 130, -200, 260), Item(12, Dirty("👕"), 420, -210, 260), Item(4, "🧦", 710, -200, 250),
                    Peg(-280, 300), Peg(-160, 300), Peg(0, 300), Peg(80, 300), Peg(230, 300), Peg(330, 300))),
            part.wrongSign,
        ]), part).GrowsAlone();

        // The path counts y downwards, the boxes upwards: the spout ends at -110 in the path, and
        // the box at its mouth is at 105. The stream in waterList has the same x, -190, and must
        // move along with it.
        static Node Tap() => AsOne(
            Stroke("M -340 120 V -130 Q -340 -250 -260 -250 Q -190 -250 -190 -110", 54, "#E4EBF4", "#9FB0C8"),
            Box(-190, 105, 76, 34, 12, "#C3D0E2", "#8FA1BC"),
            Box(-340, 255, 26, 60, 8, "#9FB0C8"), Box(-340, 290, 150, 36, 18, "#FF6B7D", "#D63C56"));

        // The more is washed, the higher is the foam; in the end only his ears look out.
        static Node[] InTheTub() =>
        [
            Friend("fox", 330, Pose.Cheer, 1.1f, -330),
            Pic("scenery/long bath front", 330, -260, 980),
            Group("foam", 330, -200, 0, 0, Enumerable.Range(0, 10).Select(i => AsOne(new WithAnswer { Answer = i + 1 }, FoamAt(i * 7 % 5 * 24 - 48, i * 20, 820 - i * 26)))),
        ];
    }
}
