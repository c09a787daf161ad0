namespace Kestova.Camps;

// A house by night, seen as if it had no front wall. In each of its rooms something goes on and off, and somebody is glad about it.
public sealed partial class C1_L08
{
    const float RoomWidth = 580, RoomHeight = 385;

    /// <summary>
    /// The index of a room is used as a plain number below: 3 picks the special sentence for the
    /// torch, and 5 the washing machine with its own way of being built.
    /// </summary>
    static readonly (string Name, Place Place)[] rooms =
    [
        ("light", Place.Bedroom), ("TV", Place.LivingRoom), ("radio", Place.Kitchen),
        ("torch", Place.CampSite), ("computer", Place.Library), ("washing machine", Place.Bathroom),
    ];

    /// <summary>
    /// Three rooms to a row, with 24 between them: 3 * 580 + 2 * 24 = 1788 fits into the house,
    /// which is 1850 wide. An i outside 0 to 5 throws.
    /// </summary>
    static Vector2 RoomAt(int i) => InRows(rooms.Length, 3, RoomWidth + 24, RoomHeight + 24, 0, 35).ElementAt(i);

    public Node V2()
    {
        var part = new C1_L08_V2 { clipWrong = Spoken("Uh-oh!", "fox") };
        string[] told = [.. rooms.SelectMany(r => new[] { $"Turn on the {r.Name}.", $"Turn off the {r.Name}." })];
        // In the order of the buttons: torch, computer, TV, radio, machine, and the light in the end.
        int[] asked = [3, 4, 1, 2, 5];
        Tell(part,
        [
            .. told,
            .. asked.SelectMany(i => new[] { i == 3 ? "Now you! Turn on the torch." : $"Turn on the {rooms[i].Name}.", $"Turn off the {rooms[i].Name}." }),
            "It's dark! Turn on the light.",
        ]);
        // What is seen of each room while its thing is off, and while it is on. The running machine has two pictures.
        (Node Off, Node[] On)[] looks =
        [
            (AsOne(Night(), Eyes(-60, 20, .42f), Eyes(120, -50, .3f)), [Lit(Light, 0, 110, 140, Cord("#4A3B5E", 6, new(0, 200), new(0, 160)), Who("mei", -90, Pose.Read, .42f), Who("🐇", 130, Pose.Laugh, .34f))]),
            (Unlit(TV, 120, Who("🐈", -130, Pose.Sleep)), [Lit(TV, 120, -50, 230, Pic("🐭", 106, -48, 100), Who("🐈", -130, Pose.Wave).Feels(Feeling.Surprised))]),
            (Unlit(Radio, -130, Who("🐖", 120, Pose.Sleep)), [Lit(Radio, -130, -50, 230, Who("🐖", 110, Pose.Dance).AtIt(), Pic("🎶", 0, 100, 100).Bobs(0, 40, .2f, .5f))]),
            (Unlit("🔦", 140, Eyes(-110, -50, .36f)), [Lit("🔦", 140, -50, 230, Who("🐾🐸", -110, Pose.Laugh, .55f))]),
            (Unlit("💻", 100, Who("🦉", -130, Pose.Sleep)), [Lit("💻", 100, -50, 230, Pic("💌", 100, -16, 100).Bobs(0, 40, .2f, .5f), Who("🦉", -130, Pose.Laugh))]),
            (AsOne(), [.. new[] { -5, 5 }.Select(angle => Lit("washing-machine", 0, -66, 240, Pic("🫧", 150, 40, 120), Friend("🐧", 0, Pose.Laugh, .36f, 40)).Turned(angle))]),
        ];
        static Node Who(string who, float x, Pose pose, float size = .48f) => Friend(who, x, pose, size, -165);
        static Node Unlit(Sprite thing, float x, Node who) => AsOne(Night(), Dim(thing, x, -50, 230), who);
        static Node Lit(Sprite thing, float x, float y, float size, params IEnumerable<Node> with) => AsOne([GlowAt(x, y, 600), Pic(thing, x, y, size), .. with]);
        // Three are on until the child is asked to turn them on.
        Node[] awake = [.. new[] { 21, 15, 17 }.Select((line, i) => AsOne(new WithLines { From = 12, To = line }, Inside(i), looks[i].On[0].Copy()))];
        // The pictures in On are wrapped one by one, which gives the machine two nodes, tilted by
        // -5 and 5, and the other rooms one. The first three rooms show their lit look in awake as
        // well, hence the copy there.
        part.itemsList = [.. rooms.Select((room, i) => i == 5
            ? Group(room.Name, 0, 0, RoomWidth * 1.09f, RoomWidth * 1.09f, [new Picture(MachineAtRest) { Touchable = false }, .. looks[i].On.Select(Later)])
            : Group(room.Name, 0, 0, RoomWidth, RoomHeight, [looks[i].Off, .. looks[i].On.Select(Later)]))];
        Node Press(int button, bool on, Vector2 at) => Group($"{(on ? "on" : "off")} {button}", at.X + (on ? -222 : 222), at.Y + 112, 124, 92,
            new Shape { Color = on ? Color.Green : Color.Red, Radius = 36, Lip = 10, Shadow = 8 },
            Text(on ? "on" : "off", 52, 0, 6, 118, 84, Color.White, weight: 800)).Calls(part.ClickOnOffBtn, button);
        // Here thing is the room and i its place in asked: the TV is room 1 but comes third, so it
        // has buttons 16 and 17. Button 23 is one past the last line.
        part.onOffPanelParent = Later(Group("buttons", 0, 0, World.Width, World.Height,
        [
            .. asked.SelectMany((thing, i) => new[] { Press(12 + i * 2, true, RoomAt(thing)), Press(13 + i * 2, false, RoomAt(thing)) }),
            Press(22, true, RoomAt(0)), Press(23, false, RoomAt(0)),
        ]));
        // Within a room the order counts: awake comes last and hides the dark look beneath it for
        // as long as its lines run. Rooms 3 to 5 have none and get null.
        var house = Group("house", 0, 0, World.Width, World.Height,
        [
            new Backdrop(Place.Garden, Mood.Night),
            Box(0, 490, 1960, 64, 20, "#D96B5C", "#B04C48"),
            Box(0, 35, 1850, 850, 30, "#8A5A44", "#6B4234"),
            .. rooms.Select((room, i) => Group($"room {room.Name}", RoomAt(i).X, RoomAt(i).Y, RoomWidth, RoomHeight, new Mask { Radius = 22 },
                Inside(i), part.itemsList[i], awake.ElementAtOrDefault(i))),
            part.onOffPanelParent,
        ]);
        Vector3 Near(int room, float zoom) => new(RoomAt(room), zoom);
        house.Add(new ViewsOfLines
        {
            // Whoever is asked sees the whole house.
            Views = [.. rooms.SelectMany((_, i) => new[] { Near(i, 2.35f), Near(i, 2.35f) }), .. Enumerable.Repeat(new Vector3(0, 0, 1), 11)],
        });
        return Scene(part, house);
    }

    /// <summary>
    /// Larger than the room, 690 by 395 against 580 by 385; the mask of the room cuts off what
    /// sticks out.
    /// </summary>
    static Node Inside(int room) => new("place") { Size = new(RoomWidth + 110, RoomHeight + 10), With = { new Backdrop(rooms[room].Place, Mood.Evening) } };

    static Node Night() => Box(0, 0, RoomWidth, RoomHeight, 0, "#141A48B8");

    // The penguin sleeps on it until it moves.
    static Node RestingMachine() => Group("", 0, 0, RoomWidth, RoomWidth, Night(), Pic(EmptyMachine, 0, -70, 240), Friend("🐧", 0, Pose.Sleep, .36f, 40));
}
