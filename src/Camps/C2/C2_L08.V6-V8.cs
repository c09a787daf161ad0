/*
 * Builds three quizzes about the house: V6 shows rooms through a keyhole, V7 has things found and
 * ticked room by room, and V8 offers three rooms at a time. V6 and V7 fill a part with cards,
 * their nodes and the problems; these lists are matched by position, so they are made from one
 * source in one order. V8 hands its pages to AskOnPages instead and only sets a closing scene.
 * Nodes for a right answer are made in advance, wrapped in Later, and name the node they replace.
 * Hence the order inside the methods: first what is replaced, then what replaces it, then the
 * lists that refer to both.
 */
namespace Kestova.Camps;

// Signs to all rooms, a list to tick, and the lights of the house at night.
public sealed partial class C2_L08
{
    /// <summary>
    /// In path coordinates, where y grows downwards, this is a circle of radius 340 around (-230,
    /// -100) that runs out into a foot from -470 to 10. The hole therefore reaches from x -570 to
    /// 110, and what is to be recognised in V6 has to stand around x -230. A friend at 330 or -800
    /// stays hidden until the door is gone.
    /// </summary>
    const string Hole = "M -100 214 A 340 340 0 1 0 -360 214 L -470 470 H 10 Z";

    /// <summary>
    /// The hole is a second outline in the same path, which leaves it open, and the golden rim
    /// follows the same constant, so the two can't drift apart. The grooves at -780, 170, 350 and
    /// 870 keep clear of the hole's -570 to 110; one in between would run across the opening.
    /// </summary>
    static Node DoorWithAKeyhole(Color color) => AsOne(
        Cut($"M -980 -560 H 980 V 560 H -980 Z {Hole}", 0, color, color.Darker(.2f)),
        AsOne(new[] { -780, 170, 350, 870 }.Select(x => Box(x, 0, 10, 1120, 0, color.Darker(.25f)))),
        Stroke(Hole, 34, "#FFD873", "#C98A2E"));

    /// <summary>
    /// The five balls are given as shares of the size, so the heap keeps its shape. With a size of
    /// 170 the first lies at (-51, -17) and is 85 wide.
    /// </summary>
    static Node Foam(float x, float y, float size) => AsOne(new (float X, float Y, float Size)[] { (-.3f, -.1f, .5f), (.3f, -.12f, .48f), (-.12f, .16f, .52f), (.16f, .14f, .46f), (0, -.14f, .56f) }
        .Select(ball => Oval(ball.X * size, ball.Y * size, ball.Size * size, ball.Size * size, Color.White, "#D5E4F7"))).At(x, y);

    // Through the keyhole one sees enough to know the room. When its name has been found, the door opens, and there is more.
    public Node V6()
    {
        (string Room, string Question, string Reply, Color Door, Node Place, Node? Then)[] asked =
        [
            ("living room", "We sit here and watch TV.", "It's the living room.", "#5C8FD6",
                View(Place.LivingRoom, Mood.Evening, 1.4f, 200, 60, Near("sofa", -270, -150, 1450), Friend("bear", -230, Pose.Sit, .87f, -190, "🍿"),
                    Friend("🦖", -770, Pose.Sit, 1.4f, -200), Friend("🐊", 190, Pose.Sit, 1.1f, -200), Pic("📺", -230, -290, 240)).Bare(), null),
            ("bedroom", "Hop, hop! There's a big bed in here.", "It's the bedroom.", "#8A6BC9",
                View(Place.Bedroom, Mood.Night, 1.4f, 0, 60, Near("bed", -230, -200, 900), Friend("🐑", -210, Pose.Jump, .9f, -80).Bobs(0, 70, .4f)).Bare(),
                // They are waiting for their turn, and he for his bed.
                AsOne(Friend("🐔", -830, Pose.Cheer, .9f, NearFeet), Friend("panda", 350, Pose.Ears, 1.1f, NearFeet).Wears(Clothes.Pyjamas).Feels(Feeling.Angry))),
            ("home", "All the rooms, and a red roof!", "Welcome home!", "#D9705C",
                View(Place.Garden, Mood.Evening, 1.3f, 0, 60, Box(-80, 80, 180, 290, 10, "#E8604F", "#C2443C"), Near("cottage", -230, -90, 740)),
                // He has lost his key.
                AsOne(Friend("panda", -80, Pose.Wave, .55f, 215).InAHole().Comes(.5f), Box(-80, 222, 214, 46, 14, "#F47C6A", "#D2504A"),
                    Friend("bear", 330, Pose.PointUp, 1.05f, NearFeet).Feels(Feeling.Surprised), Friend("mouse", -800, Pose.Wave, .9f, NearFeet).FacingRight())),
            ("kitchen", "Something smells good in here!", "Yes, it's the kitchen.", "#E39A3F",
                View(Place.Kitchen, 1.4f, 200, 60, Near("small stove", -230, -270, 600), Near("open pot", -230, 45, 430)).Bare(),
                // It isn't soup.
                AsOne(Friend("🐾🐸", -230, Pose.Cheer, .9f, 15).Floating(), Near("open pot front", -230, 45, 430), Pic("🫧", -60, 330, 200),
                    Friend("fox", -790, Pose.Hold, 1.1f, NearFeet, "🥄").FacingRight().Feels(Feeling.Surprised), Friend("rabbit", 330, Pose.Head, 1, NearFeet).Feels(Feeling.Surprised))),
            ("garden", "No roof, and so many flowers!", "Yes, it's the garden.", "#58A866",
                View(Place.Garden, 1.5f, -200, 60, AsOne(new[] { -490, -230, 30 }.Select((x, i) => Pic(i == 1 ? "🌷" : "🌻", x, -170, 470)))),
                // That one isn't a flower.
                AsOne(Pic("🌻", 300, -130, 560), Pic("🦁", 300, -65, 250),
                    Friend("🐝", -230, Pose.Fly, .8f, 200).Moves(290, 180, .2f, 1), Friend("panda", -820, Pose.Water, 1.05f, NearFeet).FacingRight())),
            ("bathroom", "<by=🦒>My ears are dirty! I'm washing them in here.", "It's the bathroom.", "#4FA9B8",
                View(Place.Bathroom, 1.4f, 0, 60, Friend("🦒", -350, Pose.Stand, 1.15f, -300), Near("long bath", -230, -250, 800)).Bare(),
                AsOne(Friend("bear", -800, Pose.Hold, 1.1f, NearFeet, "🧼").FacingRight(), Friend("mouse", 340, Pose.Hold, 1, NearFeet, "towel"), Foam(-190, 330, 170))),
        ];
        // Besides making the dictionary, this hangs the doors into the places. ToDictionary runs
        // through the rooms at once and once only; a lazy Select would leave the doors out until
        // somebody reads it, and hang up further ones with each reading. Two entries with the same
        // room would throw.
        var opens = asked.ToDictionary(a => a.Room, a =>
        {
            // The closed door is kept in a variable because the opening has to name it as what it
            // replaces.
            var door = DoorWithAKeyhole(a.Door);
            // A second door of the same colour takes over from the first and slides off to the
            // left, so the change isn't noticed. It is 1960 wide, so moving it by 2000 puts its
            // right edge at -1020. What is new in the room is listed before it and so lies behind
            // it. The living room has nothing new and passes null there.
            var then = Later(AsOne(new Instead { of = door }, a.Then, DoorWithAKeyhole(a.Door).Moves(-2000, 0, .1f, .7f)));
            a.Place.Add(door);
            a.Place.Add(then);
            return then;
        });
        var part = new C2_L08_V6();
        // The cards follow rooms, while the questions follow asked, so a reply is looked up by the
        // room's name and not by its index. First throws if a room has no entry in asked.
        part.cards = [.. rooms.Select(room => (Room: room, asked.First(a => a.Room == room).Reply)).Select(r => new Card
        {
            _identifier = r.Room,
            _sprite = PandasRooms.Picture(r.Room),
            _rightdescription = r.Reply,
            _rightaudio = Spoken(r.Reply),
        })];
        // They point to both sides, and the ticks go: what is left would tell the last one.
        part.cardTransList = [.. rooms.Select((room, i) =>
        {
            // The signs lean to the left and right of the post in turn: an even i gives x 700, an
            // odd one 740. They go down in steps of 136 from 350, which leaves 18 between signs
            // 118 high; the sixth would be at -330.
            var (x, y) = (720 + (i % 2 * 2 - 1) * 20, 350 - i * 136f);
            // Panel i belongs to card i, as both come from rooms in the same order. The tick
            // follows the opening of its own room, so opens has to be complete by now, and a room
            // missing there throws here.
            return Panel(room,
                x, y, 400, 118, Color.White,
                Later(Group("right", 0, 0, 0, 0, new Follows { then = opens[room] }, Pic("✅", -190, 0, 84, new PopUp()).Leaves(3))),
                Group("face", 0, 0, 390, 118, Text(room, 62, 8, 0, 350, 110, weight: 800)),
                WrongSign(110));
        })];
        // Problem n and the n-th place below both come from asked, which keeps question and
        // keyhole together when the entries are reordered.
        part.problems = [.. asked.Select(a => Ask(a.Question, a.Room))];
        // The places come first and fill the stage; post and signs lie over them, so they stay in
        // sight in front of the door.
        return On(Place.Garden, Scene(part,
        [
            WithEachQuestion(asked.Select(a => a.Place)).Fill(),
            Box(720, -40, 46, 1100, 18, "#B97C48", "#8F5C33"),
            .. part.cardTransList,
        ]));
    }

    // Is everything in? Whatever is found gets its tick, and somebody sits in it.
    public Node V7()
    {
        // Item and Shown add to this list while the pages are being built, so its order is the
        // order in which the pages are written down. The first two entries are relied on below,
        // and the list may only be read when the last page is finished.
        List<Node> cards = [];
        // One thing of three is lost there, and two are at home. What happens lies right before its card.
        IEnumerable<Node> Item(string name, float x, float y, float size, Node waits, params IEnumerable<IPiece?> then)
        {
            // The card is made first, because its replacement has to name it, but it is returned
            // second: the node right before a card is the one that belongs to it. The tick is
            // placed by the size, so for the pan at (570, 90) with 460 it is at about (331, 159).
            var card = Spot(name, x, y, size, size, waits);
            cards.Add(card);
            return [Later("right", AsOne([new Instead { of = card }, .. then, Pic("✅", x - size * .52f, y + size * .15f, 130, new PopUp())])), card];
        }
        // For things that are one plain picture: it waits in the middle of its spot and is as
        // large as the spot.
        IEnumerable<Node> Thing(string name, Sprite look, float x, float y, float size, params IEnumerable<IPiece?> then) => Item(name, x, y, size, Pic(look, x, y, size), then);

        // The first two things aren't replaced when they are found: the tick and the circle are
        // inside the card, and the thing stays as it is.
        Node Shown(string room, string name, float x, Node thing)
        {
            var card = Group(name, x, -120, 620, 560,
                new Shape { Color = Color.Clear },
                Later("right", Pic("✅", 210, 190, 140, new PopUp())),
                Group("face", 0, 0, 0, 0, thing),
                WrongSign(260),
                Later("circle", Group("", 0, -20, 700, 560, new Shape { Color = Color.Clear, Oval = true, Border = 14, BorderColor = Color.Orange, Touchable = false })));
            // An empty Later is put before the card on the next line, so that here, too, the node
            // before a card is what belongs to it. Without it, that would be the picture of the
            // room.
            cards.Add(card);
            return AsOne(PandasRooms.Empty(room, 950, 1080).At(x, 0), Later(AsOne()), card);
        }

        // This has to be built before the other pages, because it puts the bed and the bath at
        // cards[0] and cards[1]. Both are on this one page, so the second entry below brings only
        // an empty node as its own page.
        Node shown = Page(Place.LivingRoom,
            Shown("bedroom", "bed", -480, AsOne(Near("bed", 0, -40, 680), Friend("🐔", 20, Pose.Sleep, .7f, -30))),
            Shown("bathroom", "bath", 480, AsOne(Friend("🦆", 0, Pose.Cheer, .8f, -10), Near("long bath", 0, -50, 680))));
        (string Line, string Answer, Node Page)[] asked =
        [
            ("", "bed", shown),
            ("", "bath", AsOne()),
            ("Is the pan in the kitchen? Yes! Tick it!", "pan", View(Place.Kitchen, 1.4f, 0, 60,
            [
                Near("small stove", 560, -230, 640),
                Table(-400, -560, 1000, 330),
                .. Item("teddy", -640, 10, 430, AsOne(Pic("🧸", -640, 90, 370), Pic("plain-bowl", -640, -120, 400).Floating())),
                .. Item("pan", 570, 90, 460, LyingPan(570, 60, 520), LyingPan(570, 60, 520), Friend("🐾🐸", 530, Pose.Jump, .75f, 60).Floating().Bobs(0, 110, .1f)),
                .. Item("plate", -150, -120, 400, Plate(-150, -150, 330)),
            ]).Bare()),
            ("The sofa is in the living room. Tick it!", "sofa", View(Place.LivingRoom, 1.5f, 200, 60,
            [
                .. Item("sofa", -420, -140, 760, Near("sofa", -420, -170, 960), Near("sofa", -420, -170, 960), Friend("🐑", -590, Pose.Jump, 1, -90).Bobs(0, 130, .1f), Friend("🐑", -250, Pose.Jump, .8f, -90).Bobs(0, 130, .4f)),
                .. Thing("lamp", "lamp", 330, -190, 430),
                .. Item("pan", 710, 110, 420, AsOne(Box(710, 110, 420, 420, 24, "#FFF6E6", "#EAD6B4").Edged(26, "#D99A26"), Pic("frying-pan", 710, 110, 320))),
            ]).Bare()),
            ("Something pink is in the garden. Tick it!", "flower", View(Place.Garden, 1.5f, -200, 60,
            [
                .. Thing("tree", "🌳", -560, -100, 620),
                // It has grown there.
                .. Item("plate", 600, -60, 460, AsOne(Cord("#4FA548", 28, new(600, -410), new(610, -60)), Pic("🌿", 530, -310, 240), Plate(600, 40, 330))),
                .. Thing("flower", "🌷", 50, -190, 480, Pic("🌷", 50, -190, 480).Grows(1.4f, .1f, .4f), Friend("🐝", 50, Pose.Dance, .8f, 90).Floating().Comes(.4f)),
            ])),
            ("It's in the bathroom, and it's for your hands.", "soap", View(Place.Bathroom, 1.4f, 0, 60,
            [
                .. Item("soap", -600, -110, 520, AsOne(Pic("washbasin", -600, -220, 560), Pic("🧼", -750, -60, 210)),
                    Friend("panda", -560, Pose.Hold, 1.25f, NearFeet, "🧼").Feels(Feeling.Laughs), Pic("🫧", -830, 210, 300).Comes(.2f), Pic("🫧", -240, 230, 260).Comes(.4f)),
                .. Item("teddy", 60, -100, 500, AsOne(Pic("🧸", 60, 0, 430), Near("long bath", 60, -230, 720))),
                .. Item("toothbrush", 680, -160, 460, AsOne(Near("stool", 680, -300, 400), Pic("🪥", 680, -70, 300))),
            ]).Bare()),
            ("He's soft, and he lives in the bedroom.", "teddy", View(Place.Bedroom, Mood.Evening, 1.4f, 200, 60,
            [
                Near("bed", 430, -190, 960),
                .. Item("soap", -690, -60, 460, AsOne(Pic("chest-of-drawers", -690, -230, 440), Pic("🧼", -690, 90, 270), Pic("nightcap", -680, 240, 220))),
                .. Item("lamp", -270, -130, 400, AsOne(Near("stool", -270, -310, 380), Pic("lamp", -270, -10, 330))),
                .. Item("teddy", 400, 60, 460, Pic("🧸", 400, 0, 430), Friend("rabbit", 400, Pose.Sit, 1.05f, -210, "🧸").Feels(Feeling.Happy), Pic("❤️", 130, 280, 200).Comes(.3f)),
            ]).Bare()),
            ("It's round and white, and it's in the kitchen.", "plate", View(Place.Kitchen, Mood.Evening, 1.7f, -300, 100,
            [
                Table(60, -560, 1300, 360),
                .. Item("pan", -420, -80, 420, LyingPan(-420, -80, 460)),
                .. Item("teddy", 520, 20, 420, AsOne(Pic("🧸", 520, -20, 370), Pic("🎩", 520, 210, 240))),
                .. Item("plate", 60, -60, 400, Plate(60, -70, 320), Plate(60, -70, 320), Friend("mouse", 60, Pose.SitOnTheGround, .9f, -240).Feels(Feeling.Hungry)),
            ])),
        ];
        // The nodes are copied out here, so all pages have to be built by now. There are 20: the
        // bed, the bath, and three for each of the six rooms after them.
        var part = new C2_L08_V7 { isTutorial = true, cardTransList = [.. cards] };
        // One card for each node, in the same order. The names aren't unique, as the pan, the
        // teddy and others lie in several rooms, so a card can be told from its namesakes only by
        // its index: the three of the bathroom page are 11, 12 and 13.
        part.cards = [.. cards.Select(card => new Card
        {
            _identifier = card.Name,
            _rightdescription = In(card.Name),
            _rightaudio = Spoken(In(card.Name)),
        })];
        // As with the cards, order is what counts: problem n belongs to the n-th page handed to
        // WithEachQuestion.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        (part.firstObj, part.secondObj, part.cursorObj) = (cards[0], cards[1], Later(Finger()));
        // The closing picture is as large as the world and is listed last in the scene, so it
        // covers the pages and the finger.
        part.resultImg = Later(Group("all", 0, 0,
            World.Width, World.Height, new Shape { Color = Color.Clear },
            new Node("view")
            {
                With =
            {
                new Mask(),
                Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 60),
                Near("cottage", 60, 60, 980),
                Friend("panda", -560, Pose.Cheer, 1.5f, -560),
                Friend("rabbit", 660, Pose.Dance, 1.1f, -430),
            }
            }.Fill()));
        return Scene(part, WithEachQuestion(asked.Select(a => a.Page)).Fill(), part.cursorObj, part.resultImg);
    }

    /// <summary>
    /// It is drawn around zero and only then put at x, so that it can be moved as one. Two of them,
    /// 320 wide each, wait at -480 and 480, outside a window of 640; moved to -160 and 160 they
    /// meet in the middle and cover it exactly.
    /// </summary>
    static Node Shutter(float x) => AsOne(Box(0, 0, 320, 440, 10, "#5CA8E8", "#3F86CC"), Box(0, 0, 220, 330, 10, "#7CBDF3", "#5CA0E0")).At(x, 0);

    /// <summary>
    /// Growing by 1.7 around its middle makes 714 of 420 and would push the foot down by 147. The
    /// rise from -210 to -60 makes up for it, so the flower seems to grow out of the ground.
    /// </summary>
    static Node Flower(Sprite flower, float x) => Pic(flower, x, -210, 420).Floating().Moves(x, -60, .2f).Grows(1.7f, .2f);

    /// <summary>
    /// The sentence for a thing that has been found. Whatever isn't listed falls to the bedroom,
    /// which is meant for the bed and the teddy; a new thing from another room needs its name in
    /// here, or the sentence is wrong without any error.
    /// </summary>
    static string In(string thing) => $"The {thing} is in the {thing switch { "pan" or "plate" => "kitchen", "soap" or "bath" or "toothbrush" => "bathroom", "sofa" or "lamp" => "living room", "flower" or "tree" => "garden", _ => "bedroom" }}!";

    /// <summary>
    /// The blue ring is what remains visible between two ovals of .74 and .68 of the size: with 330
    /// they are about 244 and 224 wide, so the ring is about 10 thick.
    /// </summary>
    static Node Plate(float x, float y, float size) => AsOne(Oval(0, 0, size, size, Color.White, "#DDE6F2"),
        Oval(0, 0, size * .74f, size * .74f, "#6BA3FF", "#4C86E8"), Oval(0, 0, size * .68f, size * .68f, "#EEF3FA", Color.White)).At(x, y);

    // One looks into three rooms at a time. The right one opens, and fills the stage.
    public Node V8()
    {
        // The furniture of a room as seen from the street, small enough for a room 620 wide. The
        // last case is there for "home", but any misspelt name would get the cottage as well.
        static Node Things(string name, float x) => name switch
        {
            "bedroom" => AsOne(Near("bed", x, -200, 560), Friend("🐔", x + 20, Pose.Sleep, .6f, -190).Floating()),
            "bathroom" => AsOne(Friend("🦆", x, Pose.Stand, .7f, -170), Near("long bath", x, -220, 560)),
            "kitchen" => AsOne(Near("small stove", x - 60, -220, 430), Pic("frying-pan", x - 40, -10, 280)),
            "living room" => Near("sofa", x, -210, 580),
            "garden" => AsOne(Pic("🌷", x - 190, -210, 330), Pic("🌻", x + 40, -170, 400), Pic("🌷", x + 220, -220, 290)),
            _ => Near("cottage", x, -60, 600),
        };
        // What hangs on the walls; from near the place has its own.
        static Node? Hangs(string name, float x) => name switch { "bedroom" => Near("window", x, 250, 260), "bathroom" => Pic("🪞", x - 170, 210, 230), "living room" => Pic("🖼️", x, 230, 230), _ => null };
        // "home" has no place of its own and is looked at from the garden. Names that aren't
        // listed become the living room.
        static Place Of(string name) => name switch { "bedroom" => Place.Bedroom, "bathroom" => Place.Bathroom, "kitchen" => Place.Kitchen, "garden" or "home" => Place.Garden, _ => Place.LivingRoom };
        // The same translation is needed here, since "home" is a cottage standing in an empty
        // garden. Kitchen, garden and home have nothing on the wall, so Hangs gives null for them.
        static Node Waiting(string name, float x, Mood mood) => AsOne(PandasRooms.Empty(name == "home" ? "garden" : name, 620, 900, mood).At(x, 90), Hangs(name, x), Things(name, x));
        // Shared by the calls of In below, which run from top to bottom: the first question hands
        // 1 to Among, the tenth 10. Moving a question to another position therefore gives it
        // another number.
        var turn = 0;
        // The three rooms stand at -638, 0 and 638, which leaves 18 between rooms 620 wide. The
        // places are given out before the sorting, so the sorting changes only what lies on top:
        // false comes before true, the right room is last, and its opening covers its neighbours.
        // It alone gets a view to open. The three names have to differ, or two spots would answer
        // to one name. Inside V8 this function hides the In that makes sentences.
        QuestionPage In(Mood mood, string line, string right, string one, string other, params Node[] inside) => new(line, right, Page(Place.Street, mood, Among(right, ++turn, one, other)
            .Select((name, i) => (Name: name, X: (i - 1) * 638f)).OrderBy(room => room.Name == right)
            .Select(room => Spot(room.Name, room.X, 90, 620, 900, Waiting(room.Name, room.X, mood), room.Name == right ? [View(new(Of(right), mood), 1.4f, 0, 60, inside).Bare()] : []))));

        // The names after each line are the right room and then the two wrong ones. What follows
        // them is placed in the large view of the right room, with the middle of the stage as
        // zero, and not in the narrow room where the others wait. In the last question the six
        // jumpers leave the same point one after the other, .1 apart, and are turned from -40 to
        // 40 degrees in steps of 16.
        var quiz = AskOnPages(Place.Street, "panda",
            In(Mood.Night, "I'm so tired! Close the window, please.", "bedroom", "kitchen", "garden",
                Group("window", 400, 170, 640, 440, new Mask { Radius = 20 }, Landscape(new(Place.Garden, Mood.Night), .5f), Shutter(-480).Moves(-160, 0, .3f, .7f), Shutter(480).Moves(160, 0, .3f, .7f)),
                Box(400, 170, 680, 480, 30, Color.Clear).Edged(26, "#FFF6E6"),
                Friend("bear", -60, Pose.SleepInBed, 1.35f, NearFeet), Friend("🐔", 470, Pose.Push, .8f, -190).Floating().Meant()),
            In(Mood.Evening, "The pan is hot. Who wants an egg?", "kitchen", "bathroom", "living room",
                Near("small stove", -200, -200, 760), LyingPan(-200, 130, 620), Pic("🥚", -230, 230, 260).Leaves(.7f), Pic("🐣", -230, 230, 330).Comes(.7f),
                Friend("fox", 470, Pose.Head, 1.3f, NearFeet).Feels(Feeling.Surprised)),
            In(Mood.Rain, "Rain, rain! The flowers like it here.", "garden", "bedroom", "bathroom",
                // They are thirsty, and somebody goes up with them.
                Flower("🌷", -700), Flower("🌻", -310), Friend("mouse", -310, Pose.Sit, .7f, -30).Meant().Moves(-310, 230, .2f, 1),
                Flower("🌷", 80), Friend("panda", 620, Pose.Shelter, 1, NearFeet).Feels(Feeling.Surprised)),
            In(Mood.Day, "Splash! There's a duck in the water.", "bathroom", "home", "kitchen",
                Pic("splash", 0, 30, 900).Floating().Sounds("fx:splash", .1f), Friend("🦆", 0, Pose.Jump, 1.05f, -250).Moves(0, -130, .1f, .5f), Near("long bath", 0, -240, 1000)),
            In(Mood.Evening, "Sit down, Elephant! Here's a soft sofa.", "living room", "home", "garden",
                // It's a seesaw now.
                AsOne(Near("sofa", 0, 110, 1200), Friend("🐘", -260, Pose.Sit, 2, -30)).At(0, -300).Turns(9, .1f, .3f),
                Friend("🐑", 420, Pose.Jump, .9f, -120).Moves(500, -40, .2f, .4f)),
            In(Mood.Day, "Brush your teeth in here.", "bathroom", "garden", "bedroom",
                Friend("🐊", 0, Pose.BrushTeeth, 1.6f, -330).Floating(), Near("long bath", 0, -250, 1000), Pic("🫧", -560, 160, 300), Pic("🫧", 560, 160, 260),
                AsOne(Pic("🪥", 270, 330, 480).Mirrored().Turned(-45), Friend("mouse", -60, Pose.Push, 1.2f, 0).AtIt().FacingRight())
                    .At(-620, NearFeet).Moves(-560, NearFeet, .1f, .4f).Moves(-620, NearFeet, .5f, .4f).Moves(-560, NearFeet, .9f, .4f)),
            In(Mood.Evening, "Knock, knock! Panda is opening the door.", "home", "kitchen", "bathroom",
                // This guest has brought her own.
                Near("open cottage", -500, 50, 1050), Friend("panda", -500, Pose.Wave, .8f, -420), Pic("🐌", 430, -160, 740), Near("cottage", 510, 60, 460)),
            In(Mood.Day, "I want to bake a cake. Where do I go?", "kitchen", "bedroom", "bathroom",
                Near("small stove", 160, -200, 760), Friend("bear", -520, Pose.Cheer, 1.25f, NearFeet, wears: "cooks-hat").Feels(Feeling.Surprised),
                Pic("🎂", 160, -200, 250).Moves(160, 0, .1f, .8f).Grows(2.6f, .1f, .8f)),
            In(Mood.Day, "Bees and birds like it here.", "garden", "living room", "bathroom",
                Pic("🌻", -230, -60, 900), Friend("🐝", -230, Pose.Drink, 1.1f, -10).Meant(), Friend("🐦", 420, Pose.Sing, 1.3f, NearFeet)),
            In(Mood.Night, "Where's my bedroom? Can you find it?", "bedroom", "living room", "garden",
                // Is there any room for Panda?
                AsOne(new (string Who, float X, float Y)[] { ("🐔", -400, -400), ("fox", -240, -80), ("🦆", 10, 70), ("bear", 270, 0), ("🐑", 580, -40), ("🐾🐸", 870, -390) }
                    .Select((who, i) => Friend(who.Who, 230, Pose.Jump, .8f, -330).Floating().Meant().Turned(i * 16 - 40).Moves(who.X, who.Y, .1f + i * .1f, .5f))),
                Near("bed", 250, -190, 960),
                Friend("panda", -690, Pose.Head, 1.3f, NearFeet).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)));
        // The counter is put around the finished quiz, and the second argument is the scene for
        // its end, with the words Panda says there.
        return WithCounter(quiz, View(Place.Garden, Mood.Night, 1.3f, 0, 60,
                Near("open cottage", 0, 60, 1050),
                Friend("panda", -560, Pose.Wave, 1.3f, NearFeet), Friend("🐔", 330, Pose.Cheer, .8f, NearFeet), Friend("🐑", 560, Pose.Cheer, .95f, NearFeet), Friend("🦆", 800, Pose.Cheer, .7f, NearFeet)))
            .Ends("panda", "Come in! Welcome home.");
    }
}
