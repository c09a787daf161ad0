/*
 * Builds eight scenes about doors, boxes, windows and other things that open and close. V1 to V8
 * each create a part, give it lines, tasks or nodes, and return a tree of nodes that shows what
 * the part works on. Order carries meaning throughout: a line belongs to the page, window or thing
 * at the matching place, and a child added later is drawn over the earlier ones. Box and Door are
 * the shared building blocks, Frame and Film stack the pictures of V1, and Blown and Shivers
 * change a friend handed to them and give the same friend back.
 */
namespace Kestova.Camps;

/// <summary>Open the door! What's in the box?</summary>
public sealed class C1_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Open the door!", "🚪");

    /// <summary>
    /// The entries follow V1 to V8: the third is the Street of V3 and the fourth the SchoolYard of
    /// V4. A scene that changes its number has to take its entry along.
    /// </summary>
    public override Place[] Places =>
        [Place.Garden, Place.LivingRoom, Place.Street, Place.SchoolYard, Place.LivingRoom, Place.LivingRoom, Place.Garden, Place.Garden];

    public override string[] Hosts => ["fox", "pip"];

    /// <summary>
    /// V1 counts on this order: its lines name the blue, the red and the green box, which are
    /// boxes[1], boxes[2] and boxes[3], and each box it unpacks shows the next entry. V8 goes round
    /// the colours with i % 5, so a shorter array would break it.
    /// </summary>
    static readonly Color[] boxes = ["#D9985B", Color.Blue, Color.Red, Color.Green, Color.Purple];

    /// <summary>A box that stands on y. From an open one looks what is in it.</summary>
    static Node Box(float x, float y, float size, Color color, bool open = false, Sprite? inside = null)
    {
        // The pivot lies on the bottom edge, so a box can change its size without leaving the
        // floor. The order of adding below is the order of drawing: first the dark opening, then
        // the thing, then the front, which hides the lower end of the thing and makes it look as
        // if it were inside.
        var box = new Node("box") { Position = new(x, y), Size = new(size, size * .8f), Pivot = new(.5f, 0) };
        if (open) box.Add(Group("dark", 0, size * .34f, size * .94f, size * .2f, new Shape { Color = color.Darker(.5f), Radius = size * .04f }));
        // This doesn't ask whether the box is open, so a caller who wants the thing hidden has to
        // leave it out. At size 250 the picture is 155 big and sits at 125, high enough to look
        // over the front.
        if (inside is not null) box.Add(Pic(inside, 0, size * .5f, size * .62f));
        box.Add(Group("front", 0, 0,
            size, size * .74f,
            new Shape { Color = color.Lighter(.1f), Bottom = color.Darker(.08f), Radius = size * .06f, Shadow = 10 }));
        box.Add(Group("tape", 0, 0, size * .16f, size * .74f, new Shape { Color = Color.White.Fade(.55f) }));
        // side mirrors both the place and the angle: at size 100 the flaps sit at x -62 and 62,
        // turned by -34 and 34. A closed box gets a lid instead, 1.06 times as wide as the box, so
        // that it juts out a little on both sides.
        if (open)
            foreach (var side in new[] { -1, 1 })
                box.Add(new Node("flap")
                {
                    Position = new(side * size * .62f, size * .42f),
                    Size = new(size * .42f, size * .07f),
                    Angle = side * 34,
                    With = { new Shape { Color = color.Lighter(.2f), Radius = size * .03f } },
                });
        else box.Add(Group("lid", 0, size * .38f, size * 1.06f, size * .12f, new Shape { Color = color.Lighter(.25f), Radius = size * .04f }));
        return box;
    }

    /// <summary>A front door; an open one shows who or what is behind it.</summary>
    static Node Door(float x, float height, Color color, bool open, params IEnumerable<Node> behind)
    {
        // All measures are shares of the height, so a little garden door keeps the shape of a big
        // one: 640 high gives about 333 wide, 330 high about 172.
        var width = height * .52f;
        // The hole comes before the leaf, so a closed leaf, which has the same size, covers it
        // completely. What is behind is placed just in an open door, so callers may pass it in
        // both cases. The Mask cuts off whatever is larger than the hole, and the open leaf
        // shrinks to a narrow strip at the left edge.
        return new("door")
        {
            Position = new(x, Ground),
            Size = new(width, height),
            Pivot = new(.5f, 0),
            With =
            {
                new Shape { Color = "#FFFFFF", Bottom = "#E3EAF4", Radius = 26, Shadow = 10 },
                Group("hole", 0, -height * .01f, width * .86f, height * .94f,
                [
                    new Shape { Color = "#FFE9A8", Bottom = "#FFCF7A", Radius = 16 },
                    new Mask { Radius = 16 },
                    .. open ? behind : [],
                ]),
                open
                    ? Group("leaf",
                        -width * .55f, -height * .01f, width * .2f, height * .94f,
                        new Shape { Color = color.Lighter(.1f), Bottom = color.Darker(.1f), Radius = 12 })
                    : Group("leaf", 0, -height * .01f, width * .86f, height * .94f, new Shape
                    {
                        Color = color.Lighter(.1f),
                        Bottom = color.Darker(.1f),
                        Radius = 16,
                    },
                        Group("panel", 0, height * .2f, width * .56f, height * .3f, new Shape { Color = color.Darker(.06f), Radius = 14 }),
                        Group("panel", 0, -height * .2f, width * .56f, height * .3f, new Shape { Color = color.Darker(.06f), Radius = 14 }),
                        Pill("knob", width * .33f, 0, height * .05f, height * .05f, Color.Yellow)),
            },
        };
    }

    /// <summary>
    /// A frame fills its parent, so the frames of one film lie exactly on top of each other. Each
    /// holds its own complete set of friends and boxes and can therefore be shown without the
    /// others.
    /// </summary>
    static Node Frame(params IEnumerable<IPiece?> with) => new Node("frame") { With = { with } }.Fill();

    static Node Film(Place place, params IEnumerable<Node> frames) => new Node("page") { With = { new Backdrop(place), frames } }.Fill();

    public Node V1()
    {
        var part = new C1_L14_V1();
        // Six lines for the six films below, in the same order. A line added here needs its film
        // at the same place, or words and pictures drift apart.
        Tell(part,
            ("fox", "Ding dong! Open the door!"),
            ("fox", "A big box! What's in the box?"),
            ("pip", "It's a box! Open the blue box!"),
            ("fox", "A red box! Open the red box!"),
            ("pip", "A green box! What's in the green box?"),
            ("fox", "Ouch! It's a key!"));
        // He gets hungrier from box to box, and she can't believe it.
        (Pose Fox, Feeling Foxes, Pose Pip, Feeling Pips)[] moods =
        [
            (Pose.Clap, Feeling.Happy, Pose.Stand, Feeling.Happy),
            (Pose.Think, Feeling.Hungry, Pose.Cheer, Feeling.Surprised),
            (Pose.Mouth, Feeling.Hungry, Pose.Head, Feeling.Surprised),
        ];
        // Shows box number box standing still, tilted to 6, tilted to -6 and then open with the
        // next one looking out. For Unpacked(0, 620) that next one is boxes[1], about 409 big and
        // raised by about 260; it is listed before the open box so that the front covers its lower
        // part. box may be 0 to 2, as moods has three rows.
        Node Unpacked(int box, float size)
        {
            // Makes new friends on each call, so that no two frames share a node.
            Node[] Friends() =>
            [
                Friend("fox", -640, moods[box].Fox).Feels(moods[box].Foxes),
                Friend("pip", 640, moods[box].Pip).Feels(moods[box].Pips),
            ];
            return Film(Place.LivingRoom,
                Frame([.. Friends(), Box(0, Ground, size, boxes[box])]),
                Frame([.. Friends(), Box(0, Ground, size, boxes[box]).Turned(6)]),
                Frame([.. Friends(), Box(0, Ground, size, boxes[box]).Turned(-6)]),
                Frame([.. Friends(), Box(0, Ground + size * .42f, size * .66f, boxes[box + 1]), Box(0, Ground, size, boxes[box], open: true)]));
        }
        // The last one lies on his hands.
        Node[] Tiny(float tilt, bool open = false) =>
        [
            Friend("fox", -60, Pose.Hold, 1.35f).Feels(Feeling.Hungry).Looks(0, 6),
            Box(-60, -100, 190, boxes[3], open).Turned(tilt),
            Friend("pip", 560, Pose.Kneel, 1.1f).Feels(Feeling.Surprised),
        ];
        // On the last page one fox Leaves at 1.2 and another Appears at 1.2 on the same spot,
        // which looks like one fox who stops eating and cries. The two times and the key's Comes
        // have to stay equal, or there are two foxes or none for a moment.
        var scene = Scene(part,
            new Backdrop(Place.Garden),
            Film(Place.Garden,
                Frame(Friend("fox", -520, Pose.Listen), Door(240, 640, Color.Red, false)),
                Frame(Friend("fox", -520, Pose.Cheer).Feels(Feeling.Surprised), Door(240, 640, Color.Red, true, Box(0, -270, 250, boxes[0])))),
            Unpacked(0, 620),
            Unpacked(1, 520),
            Unpacked(2, 400),
            Film(Place.LivingRoom, Frame(Tiny(0)), Frame(Tiny(9)), Frame(Tiny(-9)), Frame(Tiny(0, open: true))),
            Film(Place.LivingRoom, Frame(
                Friend("fox", -200, Pose.Eat, 1.35f, holds: "🔑").Leaves(1.2f),
                Friend("fox", -200, Pose.Mouth, 1.35f).Feels(Feeling.Cries).Appears(1.2f),
                Big("🔑", 150, 170, 300).Comes(1.2f),
                Friend("pip", 560, Pose.Stand, 1.1f).Does(Pose.Laugh, 1.6f))));
        // Scene has to build the children before the first can be set aside. It starts at x 1950,
        // much as the house in V3 and the board in V4 start at 2000.
        scene[0].LocalPosition = new(1950, 0);
        return scene;
    }

    /// <summary>The wind has blown all his fur to one side.</summary>
    static Node Blown(Node bear)
    {
        for (var i = 0; i < 5; i++)
        {
            // The tuft is made 0 by 0, and the lines after OnFace go by its Width, so OnFace has
            // to come before them.
            var tuft = Group("tuft", 0, 0, 0, 0, new Shape { Oval = true, Color = i % 2 == 0 ? "#7E5048" : "#6B423C", Touchable = false });
            bear.OnFace(tuft, -.42f + i * .11f, .34f - i * .03f);
            // Flattens the tuft to .3 of its width, then pushes it to the right by .45 of its
            // width for the first and 1.41 for the fifth. With angles falling from 16 to -20 the
            // tufts spread like a fan.
            tuft.Size = new(tuft.Width, tuft.Width * .3f);
            tuft.Position += new Vector2(tuft.Width * (.45f + i * .24f), 0);
            tuft.Turned(16 - i * 9);
        }
        return bear;
    }

    static Node Shivers(Node who)
    {
        // Twelve short turns, to 3 and -3 in turn, start at .1, .3 and so on up to 2.3. The turn
        // at 2.6 brings the friend upright again; without it he would stay at -3. In V2 that is
        // also the moment when the door shuts.
        for (var i = 0; i < 12; i++) who.Turns(i % 2 == 0 ? 3 : -3, .1f + i * .2f, .1f);
        return who.Turns(0, 2.6f, .1f);
    }

    // Who knocks stands outside.
    static Node Home(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with);

    /// <summary>
    /// Place and height are fixed here, so an open and a closed door cover each other exactly when
    /// one takes the other's place.
    /// </summary>
    static Node FrontDoor(bool open, params IEnumerable<Node> behind) => Door(560, 690, Color.Blue, open, behind);

    public Node V2()
    {
        // Index 3 is the fourth line, the one with the wind. The delay of 2.4 comes just after the
        // door on that page opens at 2.2 and the first leaf flies at 2.3, so these times have to
        // be changed together.
        var part = new C1_L14_V2 { isIntersection = true, intersectionIdx = 3, intersectionDelay = 2.4f, intersectionContent = "Oh! It's the wind!" };
        Tell(part,
            ("fox", "Knock, knock! Who is at the door?"),
            ("bear", "It's me, Bear! Open the door, please."),
            ("fox", "Come in, Bear! Close the door, please."),
            ("fox", "Knock, knock! Who is it now? Oh! It's the wind!"),
            ("pip", "Close the window, Fox!"),
            ("rabbit", "I have a cake! Open the door!"));
        // Has to follow Tell, which was given the whole line. This text and intersectionContent
        // are its two halves, so a change to the line means changing all three.
        part.contentList[3] = "Knock, knock! Who is it now?";
        // Starts at x 620, within the doorway, and comes into view just as it begins to move, so
        // nobody sees it waiting there. Flight and turn both take .9.
        static Node Leaf(float x, float y, float at) => Pic("🍂", 620, 0, 120).Moves(x, y, at, .9f).Turns(300, at, .9f).Comes(at);
        // The leaf is fixed to the fox's face rather than to the page, so it stays on him wherever
        // he walks. It shows at 3.1, while the last of the flying leaves are still on their way.
        static Node Nosy(Node fox, float at)
        {
            var leaf = Group("leaf", 0, 0, 0, 0, new Picture("🍂") { Touchable = false });
            fox.OnFace(leaf, .12f, .4f);
            leaf.Appears(at);
            return fox;
        }
        // Six pages for the six lines. A door opens or shuts by means of two doors: one Leaves at
        // the moment the other Appears, at 2.6 on the third page and at 2.2 on the fourth. The
        // bear starts at 560, in the doorway, and is well inside before the door shuts behind him.
        var scene = Scene(part,
            new Backdrop(Place.LivingRoom),
            Home(FrontDoor(false).Sounds("fx:knock", .1f), Friend("fox", -560).Walks(120).Does(Pose.Listen, 1.7f), Friend("pip", -640, Pose.Read)),
            Home(
                FrontDoor(true, Blown(Friend("bear", 0, Pose.Stand, .86f, -330).Feels(Feeling.Worried))),
                Friend("fox", 60).FacingRight().Feels(Feeling.Surprised),
                Friend("pip", -640).Does(Pose.Laugh, .8f)),
            Home(
                FrontDoor(true).Leaves(2.6f),
                FrontDoor(false).Appears(2.6f),
                Blown(Friend("bear", 560).Walks(170, .2f).Feels(Feeling.Happy)),
                Shivers(Friend("fox", -250, Pose.Shoulders).Feels(Feeling.Worried)),
                Friend("pip", -640, Pose.Wave)),
            Home(
                FrontDoor(false).Leaves(2.2f),
                FrontDoor(true).Appears(2.2f),
                Nosy(Friend("fox", -60).Walks(200, .2f).Feels(Feeling.Surprised, 2.3f), 3.1f),
                Leaf(60, 300, 2.3f),
                Leaf(-330, 120, 2.5f),
                Leaf(-120, -330, 2.7f),
                Leaf(-560, 330, 2.9f),
                Friend("bear", -280).Does(Pose.Head, 2.5f),
                Friend("pip", -680).Feels(Feeling.Surprised, 2.4f)),
            Home(
                Sky(1, 560, 190, 400, 420),
                // The wind lifts her from the floor.
                Friend("pip", 150, Pose.Cheer, .95f, -130).Feels(Feeling.Scared).Turned(82).Turns(74, .3f, .4f).Turns(86, .7f, .4f).Turns(76, 1.1f, .4f).Turns(84, 1.5f, .4f),
                Friend("fox", 330).Walks(520, .1f).Does(Pose.Push, .8f).AtIt().FacingRight(),
                Pic("curtains", 560, 180, 560).Turns(-16, .2f, .4f).Turns(10, .7f, .4f).Moves(520, 60, 1.4f, .5f),
                Pic("🍂", 360, 300, 110).Moves(-700, 120, .2f, 1.4f),
                Pic("🍂", 430, 60, 110).Moves(-820, -260, .6f, 1.6f)),
            Home(
                FrontDoor(true, Friend("rabbit", 0, Pose.Carry, .9f, -340, holds: "🎂"), Pic("🎂", 0, -120, 330)),
                Friend("fox", 0, Pose.Mouth).FacingRight().Feels(Feeling.Hungry),
                Friend("bear", -360, Pose.Cheer, .95f),
                Friend("pip", -720, Pose.Clap)));
        scene[0].LocalPosition = new(1950, 0);
        return scene;
    }

    public Node V3()
    {
        // One row below gives both the line and the window of a neighbour, so the rows can change
        // places without line and window falling out of step. The layout has room for eight: four
        // across, two down.
        var part = new C1_L14_V3();
        (string Who, string Line, Pose Does, Feeling Feels)[] neighbours =
        [
            ("bear", "Open the window! It's Bear!", Pose.Wave, Feeling.Happy),
            ("mouse", "Who is in this window? It's Mouse!", Pose.Mouth, Feeling.Shy),
            ("owl", "Open the window! Good morning, Owl!", Pose.Eyes, Feeling.Tired),
            ("panda", "Look! Hello, Panda!", Pose.Clap, Feeling.Happy),
            ("rabbit", "It's Rabbit! She waves her hand.", Pose.Wave, Feeling.Happy),
            ("zarir", "Oh no, Zarir! Close the window!", Pose.Cheer, Feeling.Laughs),
            ("grandma", "Hello, Grandma!", Pose.Drink, Feeling.None),
            ("robot", "A robot? Beep, beep!", Pose.Dance, Feeling.None),
        ];
        Tell(part, [.. neighbours.Select(n => n.Line)]);
        // i % 4 picks the column and i < 4 the row: the owl, i = 2, is at x 190 in the upper row,
        // and the grandma, i = 6, right below. Dividing .82 by the role's Size evens out big and
        // small friends, and the Mask keeps them within the window.
        return Scene(part,
            new Backdrop(Place.Street),
            Group("house", 2000, 40, 1560, 800,
            [
                new Shape { Color = "#FFC98A", Bottom = "#F5A95F", Radius = 40, Shadow = 14 },
                .. neighbours.Select((n, i) => Group($"window {i}",
                    -570 + i % 4 * 380, i < 4 ? 180 : -200, 310, 330,
                    new Shape { Color = "#7FB4E8", Bottom = "#5D94CF", Radius = 34, Border = 18, BorderColor = Color.White },
                    Later(Group("friend", 0, 0, 274, 294,
                        new Shape { Color = "#FFF3C4", Radius = 20 }, new Mask { Radius = 20 },
                        Looking(n.Who, n.Does, n.Feels))))),
                Flat("roof", 0, 395, 1680, 70, "#C9564B", 24),
                .. neighbours.Select((_, i) => Flowers(-570 + i % 4 * 380, i < 4 ? 10 : -370)),
            ]));

        // Only head and shoulders fit into a window.
        static Node Looking(string who, Pose does, Feeling feels) => Friend(who, 0, does, .82f / Role.Of(who).Size, -300).Feels(feels);
        // Both rows of flowers lie 170 below the middle of their windows, just past the lower edge
        // at 165. The pot is drawn last and hides the lower ends of the flowers.
        static Node Flowers(float x, float y) => Group("flowers", x, y, 0, 0,
            [.. SideBySide(4, 66).Select((at, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", at, 32, 62)), Flat("pot", 0, 0, 300, 40, "#A8613A", 12)]);
    }

    public Node V4()
    {
        var part = new C1_L14_V4();
        // What friends have of their own they open themselves.
        Node Mouth(bool open) => Friend("bear", 0, open ? Pose.Cheer : Pose.Stand, .72f, 0).Feels(open ? Feeling.Sings : Feeling.Friendly);
        // The friend changes as a whole here: the closed eyes are those of Feeling.Asleep, the
        // open ones those of Feeling.Surprised.
        Node Eyes(bool open) => Friend("mei", 0, open ? Pose.Clap : Pose.Stand, .88f, 0).Feels(open ? Feeling.Surprised : Feeling.Asleep);
        // The friend stays the same in both states; just the big hand laid over him changes from a
        // fist of 160 to an open hand of 200.
        Node Hand(bool open) => Group("hand", 0, 0, 0, 0,
            Friend("jun", 0, Pose.Point, .88f, 0).FacingRight(),
            Pic(open ? "🖐🏻" : "✊🏻", 205, 250, open ? 200 : 160));
        (string Name, float X, float Y, Func<Node> Closed, Func<Node> Open)[] things =
        [
            ("book", -700, 275, () => Pic("📕", 0, 0, 260), () => Pic("📖", 0, 0, 300)),
            ("umbrella", -350, 275, () => Pic("🌂", 0, 0, 260), () => Pic("☂️", 0, 0, 300)),
            ("letterbox", 0, 275, () => Pic("📪", 0, 0, 280), () => Pic("📬", 0, 0, 280)),
            ("lock", 350, 275, () => Pic("🔒", 0, 0, 260), () => Pic("🔓", 0, 0, 260)),
            ("hand", -640, Ground, () => Hand(false), () => Hand(true)),
            ("eyes", 0, Ground, () => Eyes(false), () => Eyes(true)),
            ("mouth", 520, Ground, () => Mouth(false), () => Mouth(true)),
            ("box", 700, 275, () => Box(0, -130, 250, boxes[0]), () => Box(0, -130, 250, boxes[0], open: true, "🧸")),
        ];
        static string Whose(string name) => name is "hand" or "eyes" or "mouth" ? "your" : "the";
        // All eight things are opened first and then closed in the same order, so thing i has line
        // i and line i + 8: the book is opened at 0 and closed at 8. Both halves come from one
        // table, which keeps them equally long.
        Tell(part, [.. things.Select(t => $"Open {Whose(t.Name)} {t.Name}."), .. things.Select(t => $"Close {Whose(t.Name)} {t.Name}.")]);
        // Each thing has its closed node first and its open node second. A picture of 260 with its
        // middle at 275 reaches down to 145, just at the top edge of the shelf, which is 128 + 18
        // = 146. Moving the shelf means moving the upper row too. Hand, eyes and mouth belong to
        // friends who stand on Ground.
        return Scene(part,
            new Backdrop(Place.SchoolYard),
            Group("board", 2000, 0, 0, 0,
            [
                .. things.Select(t => Group(t.Name, t.X, t.Y, 0, 0, Named("closed", t.Closed()), Later(Named("open", t.Open())))),
                .. SideBySide(2, 1740).Select(x => Flat("post", x, -100, 36, 450, "#96602F", 14)),
                Flat("shelf", 0, 128, 1780, 36, "#B57A45", 14),
            ]));
    }

    public Node V5()
    {
        // The three indexes point at the keys laid out by hand further down: card 7, zarir[2] and
        // you[3]. The sentence stands here twice, as text and as clip, and both have to say the
        // same.
        var part = new C1_L14_V5
        {
            hasTutorial = true,
            cardTutorialIdx = 7,
            zarirTutorialIdx = 2,
            youTutorialIdx = 3,
            tutorialContent = "Turn a card! We both want the key.",
            tutorialClip = Spoken("Turn a card! We both want the key.", "zarir"),
        };
        // Duel has to run before any picture is set, because the three parents used below are not
        // set up here before it; the ! after them checks nothing at run time. The 6 goes with the
        // six pictures in each hand.
        var scene = Duel(
        [
            new("book", "📖", "", ""), new("umbrella", "☂️", "", ""), new("bag", "🎒", "", ""), new("door", "🚪", "", ""), new("window", "🪟", "", ""),
            new("box", "📦", "", ""), new("key", "🔑", "", ""), new("letterbox", "📬", "", ""), new("lock", "🔒", "", ""), new("hand", "🖐🏻", "", ""),
            new("cat", "🐱", "", ""), new("cow", "🐮", "", ""), new("moon", "🌙", "", ""), new("comb", "🪮", "", ""), new("cake", "🍰", "", ""),
        ], part, 6);
        // What the demonstration shows, before the first deal.
        part.cardItemsParent![7][1][3].Get<Picture>()!.Sprite = "🔑";
        // The key is the one picture that both hands share, as the tutorial's sentence promises.
        // Moving it to another place in a row means changing zarirTutorialIdx or youTutorialIdx as
        // well.
        Sprite[] zarir = ["📖", "🌙", "🔑", "🐱", "🍰", "🚪"], you = ["🎒", "🐮", "🪟", "🔑", "🪮", "☂️"];
        for (var i = 0; i < 6; i++) (
            part.zarirItemsParent![i][0].Get<Picture>()!.Sprite,
            part.youItemsParent![i][0].Get<Picture>()!.Sprite) = (zarir[i], you[i]);
        // Added after everything else, so the finger is drawn over the cards.
        scene.Add(part.arrowObj = Later(Finger()));
        return scene;
    }

    public Node V6()
    {
        var part = new C1_L14_V6();
        Tell(part,
            "It's dark! Turn on the light.",
            "What's in the box? Open it!",
            "Hello, birds! Open the window.",
            "Is it raining? Open the umbrella.",
            "Take the teddy out of the box.",
            "Read to him! Open the book.",
            "What's in the bag? Open it!",
            "Knock, knock! Open the door.",
            "A letter for us! Open the letterbox.",
            "Take the apple out of the bag.",
            "Is there any cake? Open the cupboard.",
            "Wake up, Owl! Open your eyes.",
            "Put the teddy in the box.",
            "Put the apple in the bag.",
            "No rain! Close the umbrella.",
            "It's empty now. Close the letterbox.",
            "The end! Close the book.",
            "Oh, the wind! Close the door.",
            "Now close the bag, too.",
            "Good night, teddy! Close the box.",
            "And close the cupboard, Fox!");
        (int Button, float X, float Y, float Width, float Height, Node[] States)[] things =
        [
            (0, 130, 345, 220, 220, [Lamp(false), Lamp(true)]),
            (1, -750, -225, 260, 260,
                [
                    Box(0, -110, 240, boxes[0]),
                    Box(0, -110, 240, boxes[0], open: true, "🧸"),
                    Out(Box(0, -110, 240, boxes[0], open: true), "🧸", 165, 170),
                ]),
            (2, -160, 210, 300, 330, [Window(false), Window(true)]),
            (3, 300, 215, 210, 260, [Hung("🌂", 210), Hung("☂️", 260)]),
            (5, -500, 205, 210, 210, [Pic("📕", 0, 0, 190), Pic("📖", 0, -5, 230)]),
            (6, -380, -235, 230, 230, [Bag(), Out(Bag(), "🍎", 0, 110, 115), Out(Bag(), "🍎", 130, 110)]),
            (10, 30, -175, 330, 360, [Cabinet(false), Cabinet(true)]),
            (7, 750, -60, 310, 560, [FrontDoor(false), FrontDoor(true)]),
            (8, 430, -235, 220, 240, [Pic("📪", 0, 0, 250), Pic("📬", 0, 0, 250)]),
            (11, -760, 225, 220, 250, [Owl(true), Owl(false)]),
        ];
        // The place in this list is not the Button: the cupboard stands at 6 but calls ClickItem
        // with 10. The lamp has to stay first, since the scene picks it out by its place.
        part.itemsList = [.. things.Select((thing, i) =>
        {
            // Just the first state is visible at the start. The states are also the first children
            // of the group, so state k is child k; the clear Shape comes after them so as not to
            // shift that count.
            foreach (var state in thing.States.Skip(1)) state.Hide();
            return Group($"thing {i}", thing.X, thing.Y, thing.Width, thing.Height,
            [
                .. thing.States,
                new Shape { Color = Color.Clear },
            ]).Calls(part.ClickItem, thing.Button);
        })];
        // The lamp's dark lies over everything.
        return Scene(part,
            new Backdrop(Place.Room),
            Group("room", 2000, 0, 1800, 800,
            [
                Flat("shelf", -630, 95, 520, 28, "#B57A42", 10),
                Flat("hook", 300, 345, 26, 60, "#B57A42", 10),
                .. part.itemsList.Skip(1),
                part.itemsList[0],
            ]),
            part.wrongSign = WrongSign(170));

        // The dark is placed at -130 and -345 to cancel the lamp's own place at 130 and 345, so it
        // lies around the middle of the room. Whoever moves the lamp has to change both. It is not
        // Touchable, as it reaches far beyond the lamp.
        static Node Lamp(bool on) => Group(on ? "on" : "off", 0, 0, 220, 220,
            on ? null : Group("dark", -130, -345, 2400, 1300, new Shape { Color = "#18204A99", Touchable = false }),
            Flat("cord", 0, 130, 10, 130, "#6E84A8", 5),
            on ? Pill("glow", 0, -10, 290, 290, "#FFF3A088") : null,
            new Node("bulb") { Size = new(190, 190), Angle = 180, With = { new Picture("💡") { IsBlank = !on, Touchable = false } } });
        static Node Bag() => Pic("🎒", 0, 0, 230);
        // With up above 0 the thing is drawn before the bag or box and looks out from behind it at
        // that height; otherwise it is drawn after it and lies in front at -50. The apple first
        // looks out at 115 and then lies beside the bag at x 130.
        static Node Out(Node from, Sprite thing, float x, float size, float up = 0) =>
            Group("out", 0, 0, 300, 300, up > 0 ? Pic(thing, x, up, size) : null, from, up > 0 ? null : Pic(thing, x, -50, size));
        static Node Hung(Sprite umbrella, float size) => Pic(umbrella, 0, 0, size);
        // The sky is there in both states. Open shutters are left out altogether, and the birds
        // are added just then, so nothing of them can show at the edges while the window is
        // closed.
        static Node Window(bool open) => Group("window", 0, 0, 290, 320,
            Sky(1, 0, 0, 280, 310),
            open ? Pic("🐤", -60, -70, 150) : null,
            open ? Pic("🐦‍⬛", 70, -80, 130) : null,
            open ? null : Group("shutters", 0, 0, 290, 320, new Shape { Color = "#57B894", Radius = 30 }, Pill("gap", 0, 0, 10, 290, "#3F9C7A")));
        static Node Cabinet(bool open)
        {
            var cupboard = Cupboard(0, -165, "☕", "🍪", "🥣", "🍰", "🍞", "🍌");
            if (open) cupboard.Opened();
            cupboard.Zoom = .48f;
            return cupboard;
        }
        // Within V6 this takes the place of the class's own FrontDoor, which is blue and stands at
        // 560.
        static Node FrontDoor(bool open)
        {
            // Door puts itself on Ground, but here it has to fit into a thing 560 high. So it is
            // moved to -280, the lower edge, and made smaller: 640 * .87 is about 557. The tree is
            // passed for the closed door too, where Door leaves it out.
            var door = Door(0, 640, Color.Green, open, Pic("🌳", 0, -60, 280));
            (door.Position, door.Scale) = (new(0, -280), new(.87f, .87f));
            return door;
        }
        // In the table the sleeping owl comes first, as the line asks her to open her eyes.
        static Node Owl(bool asleep)
        {
            var owl = Friend("owl", 0, asleep ? Pose.Stand : Pose.Cheer, .62f, -115);
            owl.Get<Actor>()!.IsAsleep = asleep;
            return owl;
        }
    }

    public Node V7()
    {
        var part = new C1_L14_V7();
        Tell(part,
            ("fox", "I have the key! Where is the door?"),
            ("pip", "Is it this door? No, it doesn't open."),
            ("pip", "Is it this door? No! That's the owl's door."),
            ("fox", "A little door in the garden! The key fits!"),
            ("fox", "It's so dark! One, two, three, open!"));
        var first = Page(Place.Garden,
            Group("fox with the key", 0, 0, World.Width, World.Height, Friend("fox", 0, Pose.Hold, 1.25f, holds: "🔑").Does(Pose.Cheer, 1.6f)),
            Friend("pip", 640, Pose.Think));
        // Starts switched off and is kept in the part, so that it can be switched on from there.
        // The track ends at 0, where it began, so the loop runs on without a jump.
        part.firstAnimator = new Animator
        {
            Enabled = false,
            Motions = [new()
            {
                Name = "look",
                Length = 4,
                Loop = true,
                Tracks = [Track.Of("", Moves.X, (0, 0), (1, -320), (2, 0), (3, 220), (4, 0))],
            }],
        };
        // Until this line the animator belongs to no node. first[0] is the page's first child, so
        // what stands first on that page matters.
        first[0].Add(part.firstAnimator);
        // Five pages go with the five lines; the party comes after them, wrapped in Later and
        // without a line of its own. In the street the door shakes from 1.4 to 1.8, just after the
        // fox starts to push at 1.3. In the forest the doors change at 1.8 and both friends are
        // surprised at 1.9. On the dark page the eyes are listed after the dark, or it would cover
        // them.
        var scene = Scene(part,
            new Backdrop(Place.Garden),
            first,
            Page(Place.Street,
                Door(300, 660, Color.Blue, false).Turns(2, 1.4f, .1f).Turns(-2, 1.6f, .1f).Turns(0, 1.8f, .1f),
                Friend("fox", -560).Walks(40, .2f).Does(Pose.Push, 1.3f).Feels(Feeling.Effort, 1.3f).AtIt().FacingRight(),
                Friend("pip", -560, Pose.Point).Does(Pose.Think, 2)),
            Page(Place.Forest,
                Door(300, 640, Color.Green, false).Leaves(1.8f),
                Door(300, 640, Color.Green, true, Friend("owl", 0, Pose.Stand, .9f, -310).Feels(Feeling.Angry)).Appears(1.8f),
                Friend("fox", -560, holds: "🔑").Walks(-30, .2f).Feels(Feeling.Surprised, 1.9f).Walks(-250, 2.2f),
                Friend("pip", -640, Pose.Point).Feels(Feeling.Surprised, 1.9f)),
            Page(Place.Garden,
                Door(200, 330, Color.Purple, false),
                Friend("fox", -560, Pose.Stand, 1.15f).Walks(-120, .1f).Gets("🔑", 1.3f).Does(Pose.Kneel, 1.5f),
                Friend("pip", 600, Pose.Kneel, 1.1f).Feels(Feeling.Surprised)),
            new Node("page") { With =
            {
                new Backdrop(Place.LivingRoom, Mood.Night),
                Flat("dark", 0, 0, 2000, 1200, "#0C1230E6", 0),
                Eyes(-230, -40, 84),
                Eyes(210, -110, 70),
            } }.Fill(),
            Later(Page(Place.Party,
                new Confetti(),
                Friend("bear", -780, Pose.Clap),
                Friend("fox", -400, Pose.Jump).Feels(Feeling.Happy),
                Table(60, Ground, 420, 230, "#FF9FB0"),
                Big("🎂", 60, 50, 320),
                Friend("pip", 470, Pose.Cheer).Feels(Feeling.Happy),
                Friend("rabbit", 790, Pose.Dance),
                Says("Surprise!", 60, 370, 520))));
        scene[0].LocalPosition = new(1950, 0);
        return scene;

        // Nothing else can be seen of them.
        static Node Eyes(float x, float y, float size) => Group("eyes", x, y, 0, 0, new[] { -1, 1 }.Select(side =>
            Pill("eye", side * size * .65f, 0, size, size * 1.15f, Color.White, Pill("pupil", 0, -4, size * .5f, size * .55f, Color.Ink))));
    }

    public Node V8()
    {
        var part = new C1_L14_V8 { isTutorial = true };
        (string Name, Sprite Picture)[] things =
        [
            ("umbrella", "☂️"),
            ("bag", "🎒"),
            ("book", "📖"),
            ("key", "🔑"),
            ("teddy", "🧸"),
            ("ball", "⚽"),
            ("kite", "🪁"),
            ("apple", "🍎"),
            ("T-shirt", "👕"),
            ("train", "🚂"),
        ];
        // Has to be as long as things and in counting order: numbers[i] is asked for, while the
        // box shows i + 1, so the kite, i = 6, goes with "seven" and 7.
        string[] numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];
        // Steps of three spread neighbours in the table apart: umbrella, bag and book lie at x
        // -440, -23 and 394. By turns they also lie 16 higher or lower.
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Lying(thing.Picture, i, -440 + i * 3 % 10 * 139, -262 + i % 2 * 16, 150))];
        // The items are the first children of the homes, while the homes themselves go into the
        // scene. Item i belongs in slot i, as the slots are made from the same table with slotIdx
        // = i.
        part.itemsList = [.. homes.Select(home => home[0])];
        // What is right looks out of its box.
        part.slotsList = [.. things.Select((thing, i) => Group($"slot {i}", -390 + i % 5 * 285, i < 5 ? 235 : -35, 260, 235,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Box(0, -112, 170, boxes[i % 5], open: true),
            Named("Number", Pill("", 0, -47, 110, 110, Color.White, Text($"{i + 1}", 84, 0, 0, 100, 100, weight: 800))),
            Later(Group("right", 0, 0, 260, 235, new PopUp(), Pic(thing.Picture, 0, 50, 150), Front(boxes[i % 5])))))];
        // The demonstration's task stands in front, so the task for thing i is at i + 1. It names
        // the apple and box eight, and the two 7s below have to point at the same pair.
        part.problems =
        [
            Ask("Look! The apple goes in box eight."),
            .. things.Select((thing, i) => Ask($"Put the {thing.Name} in box {numbers[i]}.")),
        ];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[7], part.slotsList[7]);
        // Later children lie on top: the boxes stand before the shelves, the things lie over the
        // boxes, and the sign and the finger are over them all.
        var scene = Scene(part, [Host(), .. Boards(), .. part.slotsList, .. homes, part.wrongSign = WrongSign(150), part.cursorObj = Finger()]);
        return On(Place.Garden, WithCounter(scene, part, Grows.House));

        static Node[] Boards() => [Flat("shelf", 180, 112, 1400, 26, "#B57A42", 10), Flat("shelf", 180, -158, 1400, 26, "#B57A42", 10)];
        // The right thing is drawn after the whole box, so the box's front is drawn once more over
        // it to make it look out from inside. 170 by 126 is the front of a Box of size 170, as 170
        // * .74 is about 126; a change of size there is needed here too. The star then lies where
        // the number was.
        static Node Front(Color colour) => Group("front", 0, -49, 170, 126,
            new Shape { Color = colour.Lighter(.1f), Bottom = colour.Darker(.08f), Radius = 13 },
            Pic("⭐", 0, -5, 80));
    }
}
