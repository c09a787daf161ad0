/*
 * Holds a whole lesson: its cover, places and hosts, and the methods V1 to V8, each of which
 * builds one activity and returns its node. V1 and V5 are stories in timed scenes; the others are
 * games and quizzes about the rooms of a house. V2, V6 and V7 fill a part from a local table, with
 * cards, nodes and problems joined by name. What the methods share is the list rooms, whose order
 * several of them rely on, and a few small builders such as Outside. No field changes, so no
 * method depends on another having run.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Panda has a new home.</summary>
public sealed class C2_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Come into my house!", "🏡");

    /// <summary>
    /// Eight entries beside the eight methods V1 to V8, so the order counts and the doubles are
    /// meant: the second is the Street behind V2, the sixth the Hills behind V6.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Street,
        Place.LivingRoom,
        Place.Garden,
        Place.Street,
        Place.Hills,
        Place.Room,
        Place.Street,
    ];

    public override string[] Hosts => ["panda", "rabbit"];

    /// <summary>
    /// Both the names and their order matter. A name is the answer to a question, the word on a
    /// card and the key for PandasRooms. By index, V2 matches its table to the rooms and V8 its
    /// guests, and the grids put the first three in the upper row. A new room in the middle would
    /// shift them all.
    /// </summary>
    static readonly string[] rooms = ["bedroom", "bathroom", "kitchen", "living room", "garden", "home"];

    static Node Outside(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Garden, mood), with);

    // He has only just moved in.
    static Node InTheBedroom(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, mood), with).Bare();

    // Four of them in a bed for one.
    static Node SmallBed()
    {
        (string Who, float X, Color Foot)[] sleepers =
        [
            ("rabbit", -345, "#EDEBF2"),
            ("panda", -115, "#45405F"),
            ("bear", 120, "#7A5444"),
            ("fox", 350, "#F0833A"),
        ];
        // Order is depth: the wood, the pillow, the sleepers, the blanket with its white fold, and
        // last the feet. The blanket reaches from -320 to -60 and hides what is below the heads,
        // while feet around -300 hang over its lower edge. They wobble one after the other: the
        // rabbit's first at .5, the fox's last at 1.6, then each pair together from 2 on.
        return Group("bed", 60, 0, 0, 0,
            [
                Box(0, -20, 1060, 400, 60, "#C98A55", "#A56B3D"),
                Box(0, -40, 960, 240, 90, Color.White, "#DCE6F5"),
                .. sleepers.Select((s, i) => Friend(s.Who, s.X, Pose.Stand, .72f, -175).InAHole()
                    .Looks(0, 4, 1.2f).Feels(i % 2 == 0 ? Feeling.Surprised : Feeling.Laughs, 1.4f)),
                Box(0, -190, 1040, 260, 60, "#5C8FF0", "#3F6FD0"),
                Box(0, -90, 1040, 60, 30, Color.White, "#E4ECF7"),
                .. sleepers.SelectMany((s, i) => new[] { -42, 42 }.Select((side, k) => Foot(s.X * .8f + side, s.Foot)
                    .Wobbles(14, .5f + i * .3f + k * .2f).Wobbles(-14, 2 + i * .3f))),
            ]);

        static Node Foot(float x, Color fur) => Group("foot",
            x, -300, 0, 0,
            Oval(0, 0, 76, 104, fur.Lighter(.12f), fur),
            Oval(0, -8, 42, 54, "#FFC7B8"));
    }

    /// <summary>
    /// In each scene the movements are timed against each other. The rabbit carries the teddy from
    /// .2 for 2.6, arrives at 2.8 and is gone at 2.9. The bed is thrown at 3, flies for .7 and
    /// bounces at 3.7. Whoever changes a start or a length must move what follows with it.
    /// </summary>
    public Node V1() => Story(
        ([("panda happy", "Look! This is my new home!"), ("rabbit surprised", "Oh! Why is your bed in the garden?")],
            Outside(Mood.Day,
                Big("🏡", 420, 60, 640),
                Pic("🛏️", -60, -210, 330).Wobbles(6, 3.4f),
                Friend("panda", -400, Pose.Cheer).Does(Pose.Think, 3.4f),
                Friend("rabbit", -1150).Walks(-760).Does(Pose.Point, 3))),
        ([("panda worried", "Oh no! My bed and my bath are outside!"), ("rabbit", "And look at the sky, Panda!")],
            Outside(Mood.Day,
                Pic("🛏️", -240, -180, 360),
                Pic("🛁", 200, -190, 360),
                Friend("panda", -640, Pose.Head).Does(Pose.Eyes, 3.2f),
                Friend("rabbit", 700, Pose.Think).Does(Pose.PointUp, 2.6f),
                Big("☁️", 1200, 330, 480).Moves(60, 330, 1.6f, 3))),
        ([("rabbit", "It's raining! Quick! Carry them in!"), ("panda effort", "The bath is full of water!")],
            Outside(Mood.Rain,
                Big("🏡", -620, 40, 560),
                Friend("rabbit", 120, Pose.Carry, holds: "🧸").Moves(-560, Ground, .2f, 2.6f).Leaves(2.9f),
                Pic("🦆", 300, -70, 190).Comes(2.8f).Bobs(0, 50, 3.4f).Bobs(0, 50, 4.2f),
                Pic("🛁", 300, -180, 420).Wobbles(4, 2.8f).Wobbles(4, 3.8f),
                Friend("panda", 690, Pose.Push).AtIt().Feels(Feeling.Effort),
                Pic("💦", 120, 0, 190).Comes(2.8f).Sounds("fx:splash", 2.8f))),
        ([("bear", "We can help! Where is your bedroom?"), ("panda happy", "This is my bedroom. Put the bed here!")],
            InTheBedroom(Mood.Day,
                Friend("panda", 680, Pose.Wave).Does(Pose.Point, 2.6f),
                Friend("bear", -1200, Pose.Stand, 1.05f).Walks(-420).Does(Pose.Cheer, 3.6f),
                Pic("🛏️", -1160, 0, 430).Moves(-380, 0, 0, 1.9f).Moves(130, -170, 3, .7f).Sounds("fx:bounce", 3.7f))),
        ([("fox hungry", "Mmm! What is this room? I'm hungry!"), ("panda", "It's the kitchen. I have an egg for you.")],
            Page(Place.Kitchen,
                Friend("fox", -1150).Walks(-330).Does(Pose.Clap, 2).Feels(Feeling.Hungry, 2),
                Friend("panda", 420, Pose.Cook).Gets("🥚", 2.8f))),
        ([("panda happy", "Thank you! Now it's a real home."), ("rabbit surprised", "Where do we all sleep, Panda?")],
            InTheBedroom(Mood.Night, SmallBed())));

    public Node V2()
    {
        (Sprite Thing, Sprite? More, string Line, string Question)[] moves =
        [
            ("🛏️", null, "The bed goes into the bedroom.", "Where does Panda sleep?"),
            ("🛁", null, "The bath goes into the bathroom. Splash!", "Where does Panda wash his ears?"),
            ("frying-pan", "🍽️", "The pan goes into the kitchen.", "Where does Panda cook?"),
            ("🛋️", "📺", "The sofa goes into the living room.", "Where does Panda watch TV?"),
            ("🌷", null, "The flower goes into the garden. It likes the rain.", "Where are the flowers?"),
            (Doing("panda", Pose.Wave), null, "And Panda? Panda is at home!", "Ding dong! Is Panda at home?"),
        ];
        var part = new C2_L08_V2 { guideTexts = [.. moves.Select(m => m.Line)] };
        part.cards = [.. rooms.Select(name => new Card { _identifier = name })];
        // One index picks the question from moves and the answer from rooms, so entry i of moves
        // must belong to room i. The kitchen is asked first and the living room last.
        part.problems = [.. new[] { 2, 0, 4, 1, 5, 3 }.Select(i => Ask(moves[i].Question, rooms[i]))];
        const float width = 420, height = 315;
        // Columns 440 and rows 335 apart leave 20 between the rooms both ways. The empty rooms in
        // the scene and the frames in cardTransList both take their places from here, so they
        // cannot drift apart.
        static Vector2 Middle(int i) => new(-440 + i % 3 * 440, i < 3 ? 195 : -140);
        // The label grows with its word, 25 for each letter and 50 more: 150 for "home", 325 for
        // "living room". A much longer name would outgrow the room, which is 420 wide.
        part.cardTransList = [.. moves.Select((m, i) =>
        {
            Node Thing(Sprite picture, float x, float size) => Later(Pic(picture, x, -38, size, new PopUp()));
            // Always two nodes, the second an empty group where there is only one thing, so that
            // the children after them have the same index in every room. Later keeps the things
            // hidden at first.
            Node[] things = m.More is null ?
            [
                Thing(m.Thing, i == 5 ? 60 : 0, 225),
                Group("room for more", 0, 0, 0, 0),
            ] : [Thing(m.Thing, -85, 185), Thing(m.More, 100, 165)];
            // Walls and floors lie behind, in nodes of their own.
            return Group(rooms[i], Middle(i).X, Middle(i).Y, width, height,
                [
                    new Shape { Color = Color.Clear, Radius = 30, Border = 12, BorderColor = "#B5754A" },
                    .. things,
                    Box(0, 122, rooms[i].Length * 25 + 50, 54, 27, Color.White.Fade(.85f)),
                    Text(rooms[i], 44, 0, 124, width - 40, 56, weight: 800),
                    RightMark(width, height),
                    WrongSign(height * .6f),
                ]);
        })];
        // The things wait beside the house, even numbers on the left and odd ones on the right, in
        // pairs at 235, 0 and -235, as i / 2 drops the remainder. On the left the rooms end at
        // -650, clear of a picture 205 wide at -810.
        part.rightObjs = [.. moves.Select((m, i) => Pic(m.Thing, i % 2 == 0 ? -810 : 810, 235 - i / 2 * 235, 205))];
        return Scene(part,
        [
            new Backdrop(Place.Street, Mood.Rain),
            Group("roof", 0, 400, 0, 0,
                new Node("tiles") { Size = new(1340, 90), With = { new Shape { Color = "#E2704F", Bottom = "#C2553A", Radius = 40 } } }),
            .. rooms.Select((name, i) => PandasRooms.Empty(name, width, height).At(Middle(i).X, Middle(i).Y)),
            .. part.cardTransList,
            .. part.rightObjs,
        ]);
    }

    // Panda has hung up pictures of his home, and the friends find them again.
    public Node V3()
    {
        // The cards are handed over as a function, so StagedIn decides when they are made. The
        // pictures can be resized only afterwards, on the finished scene, and are found by the
        // node name "Image"; one with another name is passed over in silence.
        var scene = StagedIn(Staging.Gallery, () => TurnThem(
        [
            new("bedroom", PandasRooms.Picture("bedroom"), "This is my bedroom.", "Good night! Where does Panda go?"),
            new("kitchen", PandasRooms.Picture("kitchen"), "This is my kitchen.", "I'm hungry! Where do we go?"),
            new("bathroom", PandasRooms.Picture("bathroom"), "This is my bathroom.", "My feet are dirty! Where do I go?"),
            new("garden", PandasRooms.Picture("garden"), "I have a garden, too.", "Mmm! I want to smell a flower."),
        ]));
        // They fill their frames.
        foreach (var picture in scene.AllBelow<Picture>().Where(p => p.Node.Name == "Image")) picture.Node.Size = new(-12, -12);
        return scene;
    }

    // It rains, and everything is still outside.
    public Node V4() => new C2_L02_V6().Around(
        [
            new Backdrop(Place.Garden, Mood.Rain),
            Friend("panda", -740, Pose.Point).Feels(Feeling.Worried),
        ],
        [
            ("bed", "🛏️", -410, -190, 340),
            ("bath", "🛁", -75, -105, 320),
            ("pan", "frying-pan", 185, -275, 215),
            ("sofa", "🛋️", 440, -110, 360),
            ("teddy", "🧸", 665, -265, 230),
            ("lamp", "lamp", 845, -95, 260),
        ],
        [
            Ask("It's raining! I want to sleep in it.", "bed"),
            Ask("Now something for the bathroom, please.", "bath"),
            Ask("What do I need in the kitchen?", "pan"),
            Ask("Four friends can sit on it.", "sofa"),
            Ask("Oh no! Who is wet and wants a hug?", "teddy"),
            Ask("It's dark at home. What do we need?", "lamp"),
        ]);

    // Whoever sits down on it sinks in: only ears look out.
    static Node SoftSofa() => Group("sofa", -330, 0, 0, 0,
        Box(0, -70, 760, 360, 80, "#4C8DFF", "#356FD8"),
        Group("seat", 0, 60, 700, 700,
            new Mask(),
            Friend("mouse", 0, Pose.Stand, 1.4f, -215).Moves(0, -215, 0, .1f).Moves(0, -545, 2.4f, .5f).Sounds("fx:bounce", 2.4f)),
        Box(0, -205, 800, 190, 60, "#6BA3FF", "#3F7BE6"),
        Box(-400, -170, 120, 290, 60, "#5C97FF", "#356FD8"),
        Box(400, -170, 120, 290, 60, "#5C97FF", "#356FD8"));

    // One flower after the other is pulled away.
    static Node TenFlowers() => Group("window", 0, 170, 760, 420,
        [
            new Mask { Radius = 40 },
            Box(0, 0, 760, 420, 0, "#8FD6FF", "#D6F1FF"),
            Box(0, -150, 760, 180, 0, "#8FDB70", "#6DBE50"),
            .. InRows(10, 5, 142, 120, 0, -70).Select((at, i) => Pic("🌷", at.X, at.Y, 140).Moves(at.X, -330, 2.7f + i * .28f, .25f)),
        ]);

    /// <summary>
    /// Here, too, effects wait for their causes. The door opens at 2.9, and the mouse stops
    /// knocking and waves. On the sofa she sinks from 2.4 to 2.9, and Panda is surprised at 3. Of
    /// the ten flowers, number i drops at 2.7 + i * .28 and takes .25, so one is gone just before
    /// the next: the last goes from 5.22 to 5.47. They drop to -330, which is below the lower edge
    /// of the window's mask even for a flower 140 high.
    /// </summary>
    public Node V5() => Story(
        ([("mouse", "Knock, knock! Are you at home?"), ("panda happy", "Hello, Mouse! Come into my house!")],
            Page(Place.Street,
                Pic("🎁", 620, -270, 170),
                Friend("panda", -470, Pose.OpenADoor).Comes(2.9f),
                Friend("mouse", 230, Pose.Knock, 1.4f).Does(Pose.Wave, 2.9f).Feels(Feeling.Happy, 2.9f))),
        ([("panda", "This is my living room. Sit down!"), ("mouse scared", "Help! Where am I?")],
            Page(Place.LivingRoom,
                SoftSofa(),
                Friend("panda", 560, Pose.Point).Does(Pose.Eyes, 3).Feels(Feeling.Surprised, 3))),
        ([("mouse", "Do you have a garden?"), ("panda proud", "I have a garden with ten flowers!")],
            Page(Place.LivingRoom,
                TenFlowers(),
                Friend("mouse", -620, Pose.Point, 1.4f).Does(Pose.Head, 3.4f).Feels(Feeling.Surprised, 3.4f),
                Friend("panda", 620, Pose.Stand).Does(Pose.Cheer, 2.4f))),
        ([("zarir yummy", "Mmm! Your garden is so good!"), ("panda angry", "Zarir! Don't eat my flowers!")],
            Page(Place.Garden,
                Friend("zarir", -160, Pose.Eat, 1.2f, holds: "🌷").Does(Pose.Shoulders, 3.6f).Feels(Feeling.Shy, 3.6f),
                Pic("🌷", -420, -290, 130),
                Friend("panda", 1150, Pose.Run).Moves(420, Ground, 1.4f, 1).Does(Pose.Head, 2.4f))),
        ([("panda", "Come into the kitchen. I have cake!"), ("zarir shy", "Sorry, Panda! This one is for you.")],
            Page(Place.Kitchen,
                Friend("mouse", 760, Pose.Clap, 1.2f),
                Table(-90, Ground, 620, 240, "#FF9FB0"),
                Big("🎂", -90, 20, 280),
                Friend("panda", -660, Pose.Point).Does(Pose.Clap, 4.4f),
                Friend("zarir", 400, holds: "🌷").Feels(Feeling.Shy).Does(Pose.Bow, 3.4f),
                Pic("🌷", 280, -90, 170).Comes(3.4f).Moves(-90, 200, 3.6f, .7f).Sounds("fx:pop", 4.3f))));

    public Node V6()
    {
        // One and the same Picture goes to the part as topImg and into the frame on the stage, so
        // a change made through topImg is seen there. It begins with the living room, the first
        // room in asked.
        var picture = new Picture(PandasRooms.Picture("living room")) { Touchable = false };
        var part = new C2_L08_V6 { topImg = picture };
        (string Room, string Question, string Reply)[] asked =
        [
            ("living room", "We sit here and watch TV.", "It's the living room."),
            ("bedroom", "Sh! Panda is asleep in here.", "It's the bedroom."),
            ("home", "All the rooms, and a red roof!", "Welcome home!"),
            ("kitchen", "Something smells good in here!", "Yes, it's the kitchen."),
            ("garden", "No roof, and so many flowers!", "I have a garden."),
            ("bathroom", "My ears are dirty! Come in here.", "It's the bathroom."),
        ];
        // Cards follow rooms and problems follow asked; only the names join them. First throws for
        // a room without an entry in asked.
        part.cards = [.. rooms.Select(room => (Room: room, asked.First(a => a.Room == room).Reply)).Select(r => new Card
        {
            _identifier = r.Room,
            _sprite = PandasRooms.Picture(r.Room),
            _rightdescription = r.Reply,
            _rightaudio = Spoken(r.Reply),
        })];
        // On the cards stand the words.
        part.cardTransList = [.. rooms.Select((room, i) => Panel(room,
            -235 + i % 3 * 440,
            i < 3 ? -75 : -235,
            410, 140, Color.White,
            Later(Group("right", 180, 58, 90, 90, new PopUp(), Pic("✅", 0, 0, 84))),
            Group("face", 0, 0, 410, 140, Text(room, 70, 0, 0, 390, 130, weight: 800)),
            WrongSign(110)))];
        part.problems = [.. asked.Select(a => Ask(a.Question, a.Room))];
        // The middle column of cards stands at -235 + 440 = 205, right under the frame. Columns
        // are 30 apart and rows 20, and the upper row ends at -5, just below the frame's lower
        // edge at 20.
        return Scene(part,
        [
            new Backdrop(Place.Hills),
            Host(),
            Panel("frame", 205, 235, 430, 430, Color.White, new Node("picture") { With = { picture } }.Fill(22)),
            .. part.cardTransList,
        ]);
    }

    // The house is open: everything stands in its room, and a box before it waits for its tick.
    public Node V7()
    {
        (string Name, Sprite Thing, float X, float Y, float Size, string Question)[] list =
        [
            ("bed", "🛏️", -415, 225, 230, "The bed is in."),
            ("bath", "🛁", 95, 225, 230, "The bath is in."),
            ("pan", "frying-pan", -420, -145, 185, "Is the pan in the kitchen? Yes! Tick it!"),
            ("sofa", "🛋️", 200, -145, 250, "The sofa is in the living room. Tick it!"),
            ("flower", "🌷", 700, -145, 250, "Something pink is in the garden. Tick it!"),
            ("soap", "🧼", 315, 215, 150, "It's in the bathroom, and it's for your hands."),
            ("teddy", "🧸", -190, 220, 180, "He's soft, and he lives in the bedroom."),
            ("plate", "🍽️", -185, -145, 180, "It's white, and it's in the kitchen."),
        ];
        var part = new C2_L08_V7 { isTutorial = true };
        part.cards = [.. list.Select(l => new Card
        {
            _identifier = l.Name,
            _sprite = l.Thing,
            _rightdescription = $"The {l.Name} is in!",
            _rightaudio = Spoken($"The {l.Name} is in!"),
        })];
        part.problems = [.. list.Select(l => Ask(l.Question, l.Name))];
        // floor is how far the floor line lies below the middle of a room. With the middles at 215
        // and -155 the lines are at 77 and -293, and there the boxes for the ticks stand.
        const float width = 500, height = 360, floor = 138;
        static Node Tick(float x, float y) => Later("right", Group("", x, y, 100, 100, new PopUp(), Pic("✅", 0, 0, 92)));
        // Only the roof and four rooms are here at first; boxes, ticks and cards are added below
        // and so lie in front. The garden has no room: the flower at 700 stands beside the house,
        // which ends near 455.
        var house = Group("house", 0, 0, 0, 0,
            Cut("M -560 30 L -440 -75 L 320 -75 L 440 30 Z", 30, "#E2704F", "#C2553A").At(0, 435),
            Group("rooms", 0, 0, 0, 0, new[] { ("bedroom", -305, 215), ("bathroom", 205, 215), ("kitchen", -305, -155), ("living room", 205, -155) }
                .SelectMany(r => new[]
                {
                    PandasRooms.Empty(r.Item1, width, height).At(r.Item2, r.Item3),
                    Box(r.Item2, r.Item3, width + 12, height + 12, 40, Color.Clear).Edged(14, "#B5754A"),
                })));
        part.cardTransList = [.. list.Select((l, i) =>
        {
            // The sign of Y tells the storey: bed at 225 gives 77, pan at -145 gives -293. New
            // things must therefore keep above zero upstairs and below it downstairs.
            var line = (l.Y > 0 ? 215 : -155) - floor;
            // The first two, bed and bath, become firstObj and secondObj, and only they have the
            // circle and a tick inside the card. That tick is placed from the card's own middle:
            // for the bed 77 - 225 = -148, which lands on its box. The others have a RightMark
            // instead.
            var card = Group(l.Name, l.X, l.Y, l.Size, l.Size,
                [
                    new Shape { Color = Color.Clear },
                    i < 2 ? Tick(0, line - l.Y) : RightMark(l.Size, l.Size),
                    Group("face", 0, 0, l.Size, l.Size, Pic(l.Thing, 0, 0, l.Size)),
                    WrongSign(l.Size * .6f),
                    i < 2 ? Later("circle", Group("", 0, 0, l.Size + 30, l.Size + 30,
                        new Shape { Color = Color.Clear, Oval = true, Border = 12, BorderColor = Color.Orange, Touchable = false })) : null]);
            // The tick of a thing comes right before it.
            foreach (var piece in new[] { Box(l.X, line, 84, 84, 22, Color.White).Edged(8, "#8FA3C4"), Tick(l.X, line), card }) house.Add(piece);
            // The card is already in the house by now, as the loop above has added it, and is
            // returned only for cardTransList. The collection must be filled once and at once:
            // running through the Select again would add everything a second time.
            return card;
        })];
        (part.firstObj, part.secondObj, part.cursorObj) = (part.cardTransList[0], part.cardTransList[1], Later(Finger()));
        part.resultImg = Later(Group("all", 0, 0,
            World.Width, World.Height, new Shape { Color = Color.Clear },
            new Node("view") { With =
            {
                new Mask(),
                new Backdrop(Place.Garden),
                Pic("🏡", 0, 40, 780),
                Friend("panda", -600, Pose.Cheer),
                Friend("rabbit", 600, Pose.Cheer),
            } }.Fill()));
        // The cards are not listed, since they came in with the house. The finger and the closing
        // view stand last, so that they lie over it.
        return Scene(part, new Backdrop(Place.Garden), Friend("panda", -765, Pose.Point, .9f), house, part.cursorObj, part.resultImg);
    }

    // It is night, and the whole house is dark. Where somebody is found, there is light.
    public Node V8()
    {
        const float width = 455, height = 330;
        // Leaves 15 between the rooms both ways: columns are 470 apart for a width of 455, rows
        // 345 for a height of 330.
        static Vector2 Middle(int i) => new(-250 + i % 3 * 470, i < 3 ? 195 : -150);
        // Makes the room with index i in rooms. The guests are placed from the middle of their
        // room, not of the stage, as the group "who" carries them to x and y.
        Node Room(int i, params Node[] who)
        {
            var (x, y) = (Middle(i).X, Middle(i).Y);
            // A function, as is Frame, because the room is needed twice, dark and lit, and each
            // state gets nodes of its own. Home is the one that comes from Empty and not from
            // Furnished.
            Node Lit() => rooms[i] == "home" ? PandasRooms.Empty("home", width, height) : PandasRooms.Furnished(rooms[i], width, height);
            Node Frame() => Box(x, y, width, height, 34, Color.Clear).Edged(12, "#B5754A");
            // While it waits, the room is seen through a dark box. The nodes after that make up
            // the lit state, again from back to front: the room, who is in it, and the frame last,
            // so that a guest near the edge stays behind it.
            return Playing(rooms[i], x, y, width, height,
                AsOne(Lit().At(x, y), Box(x, y, width, height, 34, "#1A1F4A90"), Frame()),
                Lit().At(x, y),
                Group("who", x, y, 0, 0, who),
                Frame());
        }

        // Ten questions for six rooms: bedroom, bathroom, kitchen and garden are asked twice, so a
        // room that has been found must be able to answer again. The number given to Room is its
        // place in rooms, and the guests beside it have to suit that room.
        return Closing(new CardQuizPart().LooksFor(Place.Street,
            [Box(220, 20, 1420, 690, 30, "#8A5638"), Box(220, 398, 1440, 80, 36, "#E2704F", "#C2553A"), Host()],
            [
                Room(0, Pic("🐼", -75, -25, 120), Pic("💤", 20, 70, 110).Comes(.2f)),
                Room(1, Pic("rubber-duck", 20, 20, 110).Bobs(0, 40, .1f), Pic("🫧", -90, 60, 110).Comes(.2f)),
                Room(2, Pic("🍳", 130, 30, 130).Bobs(0, 80, .1f).Turns(360, .1f, .6f)),
                // Only her ears are seen.
                Room(3, Pic("🐭", 0, -10, 130).Wobbles(12, .2f), Box(0, -72, 200, 70, 18, "#3F6FD8", "#2F57B8")),
                Room(4, Friend("zarir", 130, Pose.Eat, .34f, -150, holds: "🌷"), Pic("🐝", -130, 60, 80).Loops(50)),
                Room(5, Friend("panda", -20, Pose.Wave, .4f, -150).Feels(Feeling.Happy)),
            ],
            ("Good night! Close the window, please.", "bedroom"),
            ("The pan is hot. Who wants an egg?", "kitchen"),
            ("Zarir eats flowers here. Oh, Zarir!", "garden"),
            ("Splash! There is a duck in the water.", "bathroom"),
            ("Only Mouse's ears look out of the sofa!", "living room"),
            ("Brush your teeth in here.", "bathroom"),
            ("Knock, knock! Panda opens the door.", "home"),
            ("I have a cake. Where do I put it?", "kitchen"),
            ("Bees and birds like it here.", "garden"),
            ("This is my bedroom. Can you find it?", "bedroom")).In(Mood.Night), Grows.House);
    }
}
