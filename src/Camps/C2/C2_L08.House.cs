using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Signs to all rooms, the house with open walls, and its lights at night.
public sealed partial class C2_L08
{
    public Node V6()
    {
        var picture = new Picture(PandasRooms.Picture("living room")) { Touchable = false };
        var part = new C2_L08_V6 { topImg = picture };
        (string Room, string Question, string Reply)[] asked =
        [
            ("living room", "We sit here and watch TV.", "It's the living room."),
            ("bedroom", "Shh! Panda is asleep in here.", "It's the bedroom."),
            ("home", "All the rooms, and a red roof!", "Welcome home!"),
            ("kitchen", "Something smells good in here!", "Yes, it's the kitchen."),
            ("garden", "No roof, and so many flowers!", "I have a garden."),
            ("bathroom", "My ears are dirty! Come in here.", "It's the bathroom."),
        ];
        part.cards = [.. rooms.Select(room => (Room: room, asked.First(a => a.Room == room).Reply)).Select(r => new Card
        {
            _identifier = r.Room,
            _sprite = PandasRooms.Picture(r.Room),
            _rightdescription = r.Reply,
            _rightaudio = Spoken(r.Reply),
        })];
        // They point to both sides.
        part.cardTransList = [.. rooms.Select((room, i) => Panel(room,
            540 + (i % 2 * 2 - 1) * 40,
            355 - i * 135,
            450, 128, Color.White,
            Later(Group("right", 195, 40, 90, 90, new PopUp(), Pic("✅", 0, 0, 84))),
            Group("face", 0, 0, 450, 128, Text(room, 70, 0, 0, 420, 120, weight: 800)),
            WrongSign(110)))];
        part.problems = [.. asked.Select(a => Ask(a.Question, a.Room))];
        return Scene(part,
        [
            Landscape(new(Place.Hills, Mood.Evening), 1.4f, 200, 60),
            Box(540, -40, 46, 1100, 18, "#B97C48", "#8F5C33"),
            Plank(-330, 40, 900, 800),
            Group("picture", -330, 40, 740, 740, picture),
            .. part.cardTransList,
            Friend("rabbit", -850, Pose.Think, 1.1f, -560).Looks(8, 6),
            Pic("tufts", 560, -440, 1100).Floating(),
        ]);
    }

    // The house is open: everything stands in its room, and a box below it waits for its tick.
    public Node V7()
    {
        const float wide = 384, top = 345, foot = -335;
        (string Name, Sprite Thing, float X, float Y, float Size, string Question)[] list =
        [
            ("bed", "🛏️", -768, -110, 300, "The bed is in."),
            ("bath", "🛁", -384, -110, 300, "The bath is in."),
            ("pan", "frying-pan", 0, -110, 250, "Is the pan in the kitchen? Yes! Tick it!"),
            ("sofa", "🛋️", 384, -110, 320, "The sofa is in the living room. Tick it!"),
            ("flower", "🌷", 768, -100, 300, "Something pink is in the garden. Tick it!"),
            ("soap", "🧼", -384, 212, 234, "It's in the bathroom, and it's for your hands."),
            ("teddy", "🧸", -768, 212, 234, "He's soft, and he lives in the bedroom."),
            ("plate", "🍽️", 0, 212, 234, "It's white, and it's in the kitchen."),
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
        static Node Tick(float x, float y) => Later("right", Group("", x, y, 100, 100, new PopUp(), Pic("✅", 0, 0, 92)));
        var house = Group("house", 0, 0, 0, 0,
        [
            .. rooms.SkipLast(1).Select((room, i) => PandasRooms.Empty(room, wide, top - foot).At((i - 2) * wide, (top + foot) / 2)),
            .. SideBySide(4, wide).Select(x => Box(x, (top + foot) / 2, 26, top - foot, 8, "#FFF3DC", "#E8C9A0")),
            Pic("🖼️", 384, 190, 200),
            Cut("M -1000 0 V -70 L -900 -130 H 480 L 600 0 Z", 20, "#E2704F", "#B8452F").At(0, top - 10),
            .. list.Skip(5).Select(l => Plank(l.X, l.Y - l.Size / 2 - 8, 250, 26)),
        ]);
        part.cardTransList = [.. list.Select((l, i) =>
        {
            var below = -l.Size / 2 - (i < 5 ? 30 : 66);
            var card = Group(l.Name, l.X, l.Y, l.Size, l.Size,
                [
                    new Shape { Color = Color.Clear },
                    i < 2 ? Tick(0, below) : RightMark(l.Size, l.Size),
                    Group("face", 0, 0, l.Size, l.Size, Pic(l.Thing, 0, 0, l.Size)),
                    WrongSign(l.Size * .6f),
                    i < 2 ? Later("circle", Group("", 0, 0, l.Size + 30, l.Size + 30,
                        new Shape { Color = Color.Clear, Oval = true, Border = 12, BorderColor = Color.Orange, Touchable = false })) : null]);
            // The tick of a thing comes right before it.
            foreach (var piece in new[] { Box(l.X, l.Y + below, 84, 84, 22, Color.White).Edged(8, "#8FA3C4"), Tick(l.X, l.Y + below), card }) house.Add(piece);
            return card;
        })];
        (part.firstObj, part.secondObj, part.cursorObj) = (part.cardTransList[0], part.cardTransList[1], Later(Finger()));
        part.near = Lens.Of(1.6f);
        part.resultImg = Later(Group("all", 0, 0,
            World.Width, World.Height, new Shape { Color = Color.Clear },
            new Node("view") { With =
            {
                new Mask(),
                Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 60),
                Near("cottage", 60, 60, 980),
                Friend("panda", -560, Pose.Cheer, 1.5f, -560),
                Friend("rabbit", 660, Pose.Dance, 1.1f, -430),
            } }.Fill()));
        return Scene(part, Landscape(new(Place.Garden), 1.3f, 0, 100), house, part.cursorObj, part.near, part.resultImg);
    }

    // It is night, and the whole house is dark. Where somebody is found, the light stays on.
    public Node V8()
    {
        Node Room(int i, float x, float y, float width, float height, params Node[] who)
        {
            Node Frame() => Box(x, y, width, height, 18, Color.Clear).Edged(12, "#B5754A");
            Node Furnished() => (rooms[i] == "home" ? PandasRooms.Empty(rooms[i], width, height, Mood.Evening) : PandasRooms.Furnished(rooms[i], width, height, Mood.Evening)).At(x, y);
            return Spot(rooms[i], x, y, width, height,
                AsOne(Furnished(), Box(x, y, width, height, 18, "#141A4694"), Frame()),
                Furnished(),
                Group("who", x, y, 0, 0, who).Sized(height / 330),
                Frame()).Nearer(1.7f);
        }

        return Closing(new CardQuizPart().LooksFor(Place.Street,
            [
                Landscape(new(Place.Street, Mood.Night), 1.3f, 0, 160),
                Box(420, 330, 80, 260, 10, "#8C5A58", "#6B4048"),
                Cut("M -470 0 L 120 -365 L 710 0 Z", 30, "#C9583F", "#8E3A34").At(0, 170),
                Box(120, -90, 980, 530, 20, "#8A5638"),
                Host(),
            ],
            [
                Room(0, 120, 270, 400, 220, Pic("🐼", -75, -25, 120), Pic("💤", 40, 70, 130).Comes(.2f)),
                Room(1, -120, 40, 460, 240, Pic("rubber-duck", 20, 20, 130).Bobs(0, 40, .1f), Pic("🫧", -90, 60, 130).Comes(.2f)),
                Room(2, -120, -215, 460, 240, Friend("fox", 150, Pose.Clap, .42f, -150), Pic("🍳", 0, 60, 130).Bobs(0, 70, .1f).Turns(360, .1f, .6f)),
                // Only her ears are seen.
                Room(3, 360, 40, 460, 240, Pic("🐭", 0, -10, 150).Wobbles(12, .2f), Box(0, -76, 230, 80, 18, "#E98F84", "#CF7068")),
                Room(4, 790, -200, 300, 270, Friend("zarir", 60, Pose.Eat, .45f, -150, "🌷"), Pic("🐝", -100, 90, 90).Loops(40)),
                Room(5, 360, -215, 460, 240, Friend("panda", 60, Pose.Wave, .48f, -150).Feels(Feeling.Happy)),
            ],
            ("Good night! Close the window, please.", "bedroom"),
            ("The pan is hot. Who wants an egg?", "kitchen"),
            ("Zarir eats flowers here. Oh, Zarir!", "garden"),
            ("Splash! There is a duck in the water.", "bathroom"),
            ("Only Mouse's ears stick out of the sofa!", "living room"),
            ("Brush your teeth in here.", "bathroom"),
            ("Knock, knock! Panda opens the door.", "home"),
            ("I have a cake. Where do I put it?", "kitchen"),
            ("Bees and birds like it here.", "garden"),
            ("This is my bedroom. Can you find it?", "bedroom")).In(Mood.Night), Grows.House);
    }
}
