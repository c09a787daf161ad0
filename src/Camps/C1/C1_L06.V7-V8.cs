/*
 * Builds two pages of the lesson about the family. V7 asks ten yes-or-no questions over telescope
 * views and then ten "where" questions over a house with open rooms, while V8 asks ten yes-or-no
 * questions over paintings in a golden frame. Each method makes a part object, fills its fields
 * with the lines, buttons and items it works on, and returns a scene that holds this same part.
 * Lines and pictures are tied together by position alone, so their lists must be changed in step.
 * The static helpers build nodes and share no state.
 */
namespace Kestova.Camps;

// Mei looks for her family with a telescope, in a house without a wall, and on a large golden painting.
public sealed partial class C1_L06
{
    /// <summary>
    /// The tuples carry no right answer: it follows from who stands in the view. "Is this Dad?"
    /// over the grandpa means no, and over the dad it means yes. Changing a line or a person can
    /// therefore turn the answer round.
    /// </summary>
    public Node V7()
    {
        var part = new C1_L06_V7 { wrongSign = WrongSign(200), clipYes = Spoken("Yes!"), clipNo = Spoken("No!") };
        (string Line, Node Seen)[] seen =
        [
            ("Is this Mum?", Seen("mum", new(Place.Library), Pic("📚", 0, 0, 0), Pic("📚", 480, -230, 360))),
            ("Is this Dad?", Seen("grandpa", new(Place.River), Pic("🦆", 0, 0, 0), Near("reeds", 500, -250, 480))),
            ("Is this Grandma?", Seen(Baby, new(Place.Bathroom), Pic("rubber-duck", 0, 0, 0), Furniture("bath", -20, -240, 1.6f))),
            ("Is this the baby?", Seen("mei", new(Place.Snow), Pic("🐦", 0, 0, 0), Pic("⛄", 470, -170, 460))),
            ("Is this Grandma?", Seen("grandma", new(Place.Garden, Mood.Evening), Pic("🦋", 0, 0, 0), Near("wildflowers", 560, -340, 560))),
            ("Is this Dad?", Seen("dad", new(Place.Farm, Mood.Evening), Pic("🐔", 0, 0, 0), Pic("🧺", 470, -290, 300))),
            ("Is this the baby?", Seen(Baby, new(Place.Bedroom, Mood.Evening), Pic("🧸", 0, 0, 0), Pic("pillow", -20, -290, 620))),
            ("Is this Grandpa?", Seen("grandpa", new(Place.Beach, Mood.Night), Pic("🦀", 0, 0, 0), Pic("🪣", 470, -280, 300))),
            ("Is this Grandpa?", Seen("jun", new(Place.Playground, Mood.Night), Pic("⚽", 0, 0, 0), Pic("⚽", 470, -310, 240))),
            ("Is this Grandma?", Seen("dad", new(Place.Jungle, Mood.Night), Pic("🐒", 0, 0, 0), Near("ferns", 480, -330, 560))),
        ];
        // These do not follow the order of itemsList. The first one asks for the brother, who is
        // item 7 there, and the present, item 4, is asked for by none of them.
        string[] asked =
        [
            "Where is my brother?",
            "Where is my grandma?",
            "Where is my dad?",
            "Where is the book?",
            "Where am I?",
            "Where is my mum?",
            "Where is the flower?",
            "Where is the apple?",
            "Where is my grandpa?",
            "Where is the baby?",
        ];
        // All twenty lines go in as one run: 0 to 9 belong to the telescope views, 10 to 19 to the
        // house.
        Tell(part, [.. seen.Select(s => s.Line), .. asked]);
        // The heights on which feet stand, just above the lower edges of the two rows of rooms.
        // Relative sets its touch area 130 higher with a height of 260, so upstairs it reaches
        // from 3 to 263.
        const float upstairs = 3, downstairs = -353;
        // The position in this list is the number that a click reports, so a new item belongs at
        // the end unless the numbers are changed elsewhere too. The place given to an item must be
        // the room in which its x and floor put it, because the large picture shows that place:
        // the mum at -120 upstairs stands in the middle room, the theatre.
        part.itemsList =
        [
            Relative("mum", -120, upstairs, Pose.Sing, Place.Theatre, Friend("mum", -60, Pose.Sing, 1.4f, -470), Friend("🐸", 640, Pose.Ears, 1.1f, -430)),
            Relative("dad", 540, upstairs, Pose.PlayTheGuitar, Place.LivingRoom, Friend("dad", -60, Pose.PlayTheGuitar, 1.18f, -470), Friend("mouse", 640, Pose.Dance, 1.1f, -430)),
            Relative("grandma", -740, downstairs, Pose.Drink, Place.Kitchen, Friend("grandma", 0, Pose.Skate, 1.15f, -430).Moves(150, -430, .1f, 1.2f).Feels(Feeling.Laughs)),
            Relative("grandpa", -60, downstairs, Pose.Phone, Place.Bathroom, Friend("grandpa", 0, Pose.BrushTeeth, 1.2f, -500).OnFace(Pic("rubber-duck", 0, 0, 0), -.6f, .6f)),
            Thing("🎁", -440, upstairs, Place.Bedroom),
            Relative(Baby, -720, upstairs, Pose.Crawl, Place.Bedroom, Friend(Baby, 0, Pose.Crawl, 2.2f, -450), Friend("🐌", 700, Pose.Cheer, .9f, -430)),
            Relative("mei", 800, downstairs, Pose.Wave, Place.Playground, Friend("mei", 0, Pose.Jump, 1.4f, -380).Feels(Feeling.Laughs).Bobs(0, 60, .2f)),
            Relative("jun", 480, downstairs, Pose.Kick, Place.Playground, Friend("jun", -200, Pose.Kick, 1.4f, -450), Pic("⚽", 130, -330, 300).Moves(700, 330, .2f, .9f).Turns(-360, .2f, .9f)),
            Thing("🌹", 810, upstairs, Place.LivingRoom, Friend("dad", 0, Pose.Hold, 1.2f, -480, "🌹").Feels(Feeling.Happy), Pic("🐝", 600, 300, 200).Moves(120, 160, .2f, 1)),
            Thing("📘", 170, upstairs, Place.Theatre, Friend("mum", 0, Pose.Read, 1.45f, -520), Friend("🐸", 520, Pose.Sleep, .9f, -400)),
            Thing("🍎", -440, downstairs, Place.Kitchen, Friend("grandma", 0, Pose.Eat, 1.3f, -480, "🍎"), Friend("🐛", 640, Pose.Cheer, 1, -430)),
        ];
        // The handler gets only the number of the item, not the node, which is why the list has to
        // be complete and in order before this loop runs.
        foreach (var (i, item) in part.itemsList.Index()) item.Calls(part.ClickItem, i);
        (part.yesBtn, part.noBtn) = (Button("Yes", "🟢", 190, 1), Button("No", "🔴", -120, 0));
        // Children 0 to 9 are the views, in the order of their questions. The house is child 10
        // and comes once, because the ten "where" questions share it.
        var pictures = Group("pictures", 0, 0, World.Width, World.Height,
        [
            .. seen.Select(s => s.Seen),
            Group("at home", 0, 0, World.Width, World.Height, [.. HouseWithoutWall(), .. part.itemsList]),
        ]);
        // The children lie on top of each other at full size, so without this the house, as the
        // last of them, would cover the views.
        pictures.Children.ShowOnly(0);
        return On(Place.LivingRoom, Scene(part, pictures, part.yesBtn, part.noBtn, part.wrongSign));

        // Yes reports 1 and No reports 0 to ClickNoYesBtn. Picture, word and mark are placed from
        // the middle of the group, so y moves them together.
        Node Button(string word, Sprite colour, float y, int number) => Group(word,
            740, y, 270, 270,
            new Picture(colour),
            Text(word, 92, 0, 0, 260, 140, Color.White, weight: 800),
            RightMark(250, 250)).Calls(part.ClickNoYesBtn, number);

        // Whoever is found has the picture to himself, and so has who plays with a thing that is found.
        static Node Relative(string who, float x, float floor, Pose does, Place room, params Node[] found) => Playing(who,
            x, floor + 130, 200, 260,
            Friend(who, x, does, who switch { Baby => .7f, "mei" or "jun" => .53f, _ => .45f }, floor),
            Photo(Page(room, found), 0, 0, World.Width)).Meant();

        // Playing takes its children in the coordinates of the house and not from its own middle,
        // so x and the height are given twice and must agree. Upstairs the middle is 3 + 105 =
        // 108, which lets a thing 200 high end just above the floor.
        static Node Thing(Sprite thing, float x, float floor, Place room, params Node[] found) => Playing(thing.Name,
            x, floor + 105, 200, 200,
            Pic(thing, x, floor + 105, 200),
            Photo(Page(room, found), 0, 0, World.Width));
    }

    // Mei takes her telescope, however near they are. Whoever is seen has something on the head, and laughs about it. Meanwhile it gets dark.
    static Node Seen(string who, Backdrop place, Node guest, Node near) => View(place, 1.4f, 0, 60,
        Group("lens", 0, 0, 0, 0,
            Friend(who, -20, size: who switch { Baby => 1.5f, "mei" or "jun" => 1.3f, "mum" or "dad" => 1, _ => 1.15f }, y: who == Baby ? -205 : -420).OnFace(guest, who == "grandpa" ? -.56f : -.66f, .55f).Does(Pose.Wave, .5f).Feels(Feeling.Laughs, 1.6f).Does(Pose.Stand, 2.4f)),
        near,
        Friend(who == "mei" ? "pip" : "mei", -720, Pose.UseATelescope, 1.2f, -430).FacingRight());

    /// <summary>
    /// The six rooms stand in two rows of three. Each is 620 wide and their middles are 638 apart,
    /// which leaves a strip of 18 between them where the wall shows through.
    /// </summary>
    static IEnumerable<Node> HouseWithoutWall()
    {
        (Place Place, float X, float Y)[] rooms =
        [
            (Place.Bedroom, -638, 167), (Place.Theatre, 0, 167), (Place.LivingRoom, 638, 167),
            (Place.Kitchen, -638, -191), (Place.Bathroom, 0, -191), (Place.Playground, 638, -191),
        ];
        // The order is from back to front: snow, chimney, roof, wall, rooms. The wall must come
        // after the roof, since its top at 355 hides the lower edge of the roof, which ends at 515
        // - 180 = 335. The items are added by the caller after all of these, and so stand in front
        // of the rooms.
        return
        [
            Page(Place.Snow),
            Box(640, 425, 120, 200, 12, "#D97A5B", "#B55A3F"),
            Cut("M -960 180 L -860 0 H 860 L 960 180 Z", 30, "#FF8A66", "#D95A45").At(0, 515),
            Box(0, -15, 1930, 740, 24, "#FFF1D8", "#E8C69A"),
            .. rooms.Select(room => Photo(Page(room.Place), room.X, room.Y, 620)),
        ];
    }

    /// <summary>
    /// Each painting is paired with a line whose first words may fit the picture while the person
    /// does not: the dad eats an apple under "Is this my sister?". As in V7 the answer lies only in
    /// who is painted, so line and person must be changed together.
    /// </summary>
    public Node V8()
    {
        var part = new C1_L06_V8 { wrongSign = WrongSign(200) };
        (string Line, Node Seen)[] paintings =
        [
            ("Yum, an apple! Is this my sister?", View(Place.Kitchen, 1.4f, 0, 0,
                Friend("dad", 0, Pose.Eat, 1.3f, -620, "🍎").Wears("🎀", 0))),
            ("Is this my mum?", View(Place.Library, 1.4f, 0, 0,
                Friend("mum", 0, Pose.Read, 1.2f, -540, wears: "king's crown"),
                Friend("🐈", 640, Pose.Sleep, 1.3f, -400))),
            ("Milk! Is this our baby?", View(Place.Bedroom, Mood.Night, 1.4f, 0, 0,
                Friend("grandpa", 0, Pose.Drink, 1.4f, -620, Milk, "nightcap"))),
            ("Look, a fish! Is this Grandpa?", View(Place.River, Mood.Evening, 1.2f, 0, 0,
                Friend("grandpa", 260, Pose.Fish, 1.6f, -500))),
            ("He likes his ball. Is this Jun?", View(Place.Meadow, 1.2f, 0, 0,
                Friend("jun", 330, Pose.Kick, 1.4f, -430, wears: "🎩"),
                Pic("⚽", -430, 20, 700))),
            ("So small! Is this the baby?", View(Place.Room, 1.5f, 0, 0,
                // Her bear is larger.
                Friend(Baby, -330, Pose.Crawl, 1.7f, -430).FacingRight(),
                Pic("🧸", 400, -60, 800))),
            ("Is this my dad?", View(Place.Farm, 1.2f, 0, 0,
                Friend("dad", 200, Pose.Pick, 1.35f, -480))),
            ("Goal! Is this my brother?", View(Place.Playground, 1.2f, 0, 0,
                Pic("🥅", -430, -200, 560).Floating(),
                Pic("⚽", -430, -330, 170).Comes(.8f),
                Friend("grandma", 240, Pose.Kick, 1.5f, -480).Feels(Feeling.Laughs))),
            ("Hello, flowers! Is this Grandma?", View(Place.Garden, 1.3f, 0, 0,
                Friend("grandma", 300, Pose.Water, 1.2f, -480).Wears("🎀", 0),
                Near("wildflowers", -700, -330, 800))),
            ("Is this my grandpa?", View(Place.River, 1.2f, 0, 0,
                Friend("mum", 260, Pose.Fish, 1.3f, -500, "old-boot"))),
        ];
        // Photo and frame share these numbers, so the golden border stays around the picture. The
        // outer frame is 1360 wide, and its right knobs reach to -40 + 661 + 37 = 658, just short
        // of the buttons, which begin at 790 - 130 = 660. A wider painting would run into them.
        const float x = -40, y = 42, width = 1270;
        // Problem n belongs to painting n, because both are made from the same list in the same
        // order.
        part.problems = [.. paintings.Select(p => Ask(p.Line))];
        (part.yesBtn, part.noBtn) = (Button("Yes", "🟢", 190, 1), Button("No", "🔴", -120, 0));
        // All the paintings hang in the same spot, one over the other, and the next line leaves
        // just the first to be seen.
        var pictures = Group("pictures", 0, 0, World.Width, World.Height, paintings.Select(p => Photo(p.Seen, x, y, width)));
        pictures.Children.ShowOnly(0);
        // Wall, frame and paintings come first because later children lie in front. The frame is a
        // filled plate and would hide the paintings if it came after them. Its height is reckoned
        // as 1270 * 9 / 16 = 714.375, in floats, so nothing is cut off.
        var scene = On(Place.LivingRoom,
            WithCounter(Scene(part, Wall(), Frame(x, y, width, width * 9 / 16), pictures, Friend("mei", -800, Pose.Point, .95f, -430).FacingRight(), part.yesBtn, part.noBtn, part.wrongSign), part, Grows.House));
        // The Growing node is looked up below the finished scene, so this has to come after
        // WithCounter. The exclamation mark only quiets the compiler: if no such node were found,
        // the assignment would throw.
        scene.Below<Growing>()!.Friends = ["mei", "mum", "dad", "grandma", "grandpa"];
        return scene;

        // Has the numbers of V7, 1 for Yes and 0 for No, but carries two looks, the coloured one
        // and a yellow one that Later keeps back.
        Node Button(string word, Sprite colour, float y, int number)
        {
            // The picture is not touchable, so that a touch is left to the clear oval of the
            // button.
            Node Look(Sprite sprite) => Group(word,
                0, 0, 260, 260,
                new Picture(sprite) { Touchable = false },
                Text(word, 90, 0, 0, 260, 140, Color.White, weight: 800));
            // The oval has no colour but gives the button its round touch area. Both looks are
            // built in the same size around its middle, so that one can take the place of the
            // other without a jump.
            return Group(word,
                790, y, 260, 260, new Shape { Oval = true, Color = Color.Clear },
                Look(colour),
                Later(Look("🟡"))).Calls(part.ClickNoYesBtn, number);
        }
    }

    // Lamplight falls on it from above.
    static Node Wall() => AsOne(
        Box(0, 170, 1960, 900, 0, "#2B7C80", "#57AFA2"),
        Box(0, -270, 1960, 40, 0, "#FFF1D8", "#D9BF97"),
        Pic("soft light", 50, 260, 1700));

    // Golden, as for a king.
    static Node Frame(float x, float y, float width, float height) => Group("frame", x, y, width + 90, height + 90,
    [
        new Shape { Color = "#FFDE7A", Bottom = "#D99A26", Radius = 50, Shadow = 14, Touchable = false },
        Flat("groove", 0, 0, width + 40, height + 40, "#B87B1C", 40),
        .. new[] { -1, 1 }.SelectMany(right => new[] { -1, 1 }.Select(up => Pill("knob",
            right * (width / 2 + 26),
            up * (height / 2 + 26),
            74, 74, "#FFE9A3"))),
    ]);
}
