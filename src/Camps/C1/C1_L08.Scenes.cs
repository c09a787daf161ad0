/*
 * Builds the eight scenes of a lesson about switching things on and off and washing. Each of V1 to
 * V8 makes its own part, lays down the spoken lines, fills the part's fields with nodes and
 * returns the finished scene. The parts work by index and the animators by node name, so the order
 * of the lists and the names of the groups are what holds a scene together. The lists `body`,
 * `things` and `clothes` are shared by several scenes, and a change in one of them reaches each of
 * these.
 */
namespace Kestova.Camps;

/// <summary>Fox was in a puddle: light on, water on, machine on.</summary>
public sealed class C1_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("On, off, wash!", "🧼");

    /// <summary>
    /// In the order of the scenes: the second is the Room in which V2 plays, the seventh the Garden
    /// of V7.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Bathroom,
        Place.Bathroom,
        Place.Bathroom,
        Place.Room,
        Place.Garden,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// TurnedOff lays this colour over the picture, so a thing needs no second drawing for its dark
    /// state.
    /// </summary>
    static readonly Color dark = "#75809A";

    /// <summary>A thing that is dark while it is off.</summary>
    internal static Node TurnedOff(Sprite thing, float size) => new("off")
    {
        Size = new(size, size),
        With = { new Picture(thing) { Color = dark, Touchable = false } },
    };

    /// <summary>It shines, and what comes out of it shows beside it.</summary>
    internal static Node TurnedOn(Sprite thing, float size, Sprite? sound = null) => Group("on", 0, 0, size, size,
        Pill("light", 0, 0, size * 1.25f, size * 1.25f, "#FFF3B0"), Pic(thing, 0, 0, size), sound is null ? null : Big(sound, size * .48f, size * .44f, size * .38f));

    /// <summary>A washing machine; through its window one sees what is in it.</summary>
    static Node Machine(float x, float y, float size, params IEnumerable<Node?> window) => Group("machine", x, y, size, size * 1.12f,
    [
        new Shape { Color = Color.White, Bottom = "#DCE6F2", Radius = size * .1f, Shadow = 12 },
        Pill("knob", size * .3f, size * .43f, size * .1f, size * .1f, Color.Blue),
        Pill("drawer", -size * .25f, size * .43f, size * .3f, size * .09f, "#B9C7DA"),
        Pill("door", 0, -size * .08f, size * .74f, size * .74f, "#9FB3CC"), Pill("glass", 0, -size * .08f, size * .6f, size * .6f, "#CDEBFF"),
        .. window,
    ]);

    /// <summary>Two pictures of the running machine.</summary>
    static Node[] Running(float size) => [.. new[] { 0, 130 }.Select((angle, i) =>
    {
        // The two groups are called \"washing 1\" and \"washing 2\". Their coordinates are shares
        // of the size, so V2 can ask for 180 and V3 for 320 and get the same heap of clothes.
        var wash = Group($"washing {i + 1}",
            0, 0, size, size,
            Pic("👕", -size * .16f, size * .1f, size * .5f),
            Pic("🧦", size * .18f, -size * .12f, size * .42f),
            Pic("🫧", size * .1f, size * .2f, size * .5f));
        // The same clothes at 0 and at 130 degrees: shown by turns, the two look like a turning
        // drum.
        wash.Angle = angle;
        return Later(wash);
    })];

    /// <summary>
    /// Running hands out its pictures held back by Later. Here one is shown again, since the
    /// machine round it will do the hiding. The -45 is the middle of the window in a machine of
    /// 560, whose door sits at -560 * .08.
    /// </summary>
    static Node Shown(Node node)
    {
        node.Show();
        node.Position = new(0, -45);
        return node;
    }

    /// <summary>
    /// Each page is a short film written as a text of ones and zeros. Every character becomes a
    /// full picture, drawn with `on` true for '1': \"00001\" gives four pictures without water and
    /// one with it. Pages where nothing is switched have the film \"1\" and ignore the value.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L08_V1();
        // The backdrop goes in first and `with` after it, so the figures stand before it. Null
        // entries are allowed, and the rooms below use them for what isn't there.
        static Node At(Mood mood, Place place, params IEnumerable<IPiece?> with) => new Node("picture") { With = { new Backdrop(place, mood), with } }.Fill();
        // Off and on, picture after picture.
        (string Who, string Line, string Film, Func<bool, Node> Picture)[] pages =
        [
            ("pip", "Oh, Fox! You are so dirty!", "1", _ => Puddle()),
            ("pip", "Turn on the light, please.", "00000000001", on => Room(on, Pic("💡", 0, 330, 200))),
            ("fox", "The light is on! Now I can see.", "1", on => Room(on, Pic("💡", 0, 330, 200))),
            ("pip", "Turn off the radio, please.", "111110", on => Room(true, Thing("📻", on, "🎵"))),
            ("fox", "The radio is off.", "0", on => Room(true, Thing("📻", on, null))),
            ("pip", "Turn off the TV, please.", "1111111110", on => Room(true, Thing("📺", on, null))),
            ("fox", "The TV is off.", "0", on => Room(true, Thing("📺", on, null))),
            ("pip", "Turn on the water.", "00001", on => Bath(on)),
            ("fox", "Brrr! The water is on!", "1", on => Bath(on)),
            ("pip", "Wash, wash, wash!", "111000111000111000111000", on => Bath(true, on ? 8 : -8)),
            ("fox", "Turn off the water, please.", "1111111110", on => Bath(on)),
            ("pip", "Fox is clean! And now the clothes.", "1", _ => ShakesHimself()),
        ];
        // The sound picture appears only with the lit look. A thing that is off drops it, whatever
        // was passed in.
        static Node Thing(Sprite thing, bool on, Sprite? sound) => Group("thing", 110, -110, 0, 0,
            on ? TurnedOn(thing, 380, sound) : TurnedOff(thing, 380));
        // In the dark there are no footprints, and Shade comes last so that it lies over
        // everybody, the bulb included. That is how the line about now being able to see gets its
        // point.
        static Node Room(bool light, Node with) => At(light ? Mood.Day : Mood.Night, Place.LivingRoom,
        [
            // He went right across the sofa.
            .. light ? Footprints() : [],
            Friend("pip", -790, Pose.Point).Feels(light ? Feeling.Surprised : Feeling.Worried),
            Friend("fox", 680).Feels(Feeling.Shy),
            Mud(680, 1),
            with,
            light ? null : Shade(),
        ]);
        // Prints 1 to 3 lie higher, at -125, -75 and -125, because they cross the sofa. The others
        // alternate between -250 and -300 on the floor.
        static IEnumerable<Node> Footprints() => Enumerable.Range(0, 8).Select(i => Group("footprint", -610 + i * 155, i is > 0 and < 4 ? -75 - i % 2 * 50 : -250 - i % 2 * 50, 90, 90,
            Pill("heel", 0, -14, 54, 44, "#7A5233"), Pill("toe", -24, 20, 20, 24, "#7A5233"), Pill("toe", 0, 30, 20, 24, "#7A5233"), Pill("toe", 24, 20, 20, 24, "#7A5233")));
        // He jumps, and she gets her share.
        static Node Puddle() => At(Mood.Rain, Place.Garden,
        [
            Pill("puddle", -180, -325, 760, 120, "#7A5233"),
            Pill("shine", -250, -310, 380, 40, "#94684A"),
            Friend("fox", -200, Pose.Jump, 1.15f).AtIt(),
            Friend("pip", 480, Pose.Stand, 1.15f).Feels(Feeling.Surprised, .9f),
            .. Enumerable.Range(0, 7).Select(i => Pill("drop",
                -60 + i * 20, -290, 60 - i * 4, 60 - i * 4,
                "#7A5233").Moves(150 + i * 40, 240 - i % 3 * 90, .5f, .4f).Moves(400 + i * 28, 60 - i * 47, .9f, .4f)),
        ]);
        // Every third drop, from the first on, flies left to -760, the others right to 360 + i *
        // 26. They set off in four waves: drop 5 starts at .7 and lands at x 490, y -25.
        static Node ShakesHimself() => At(Mood.Day, Place.Bathroom,
        [
            Friend("fox", -200, Pose.Dance, 1.2f).AtIt().Feels(Feeling.Laughs),
            Friend("pip", 480, Pose.Stand, 1.15f).Feels(Feeling.Surprised, 1),
            .. Enumerable.Range(0, 10).Select(i => Pic("💧", -200, 60 - i % 4 * 60, 90).Moves(
                i % 3 == 0 ? -760 : 360 + i * 26, 200 - i * 45, .4f + i % 4 * .3f, .7f)),
        ]);
        // Three cases come out of two values. Water without lean is the cold shock: Fox cheers,
        // looks scared and is 70 higher, and his mud must go up with him. With a lean he is being
        // washed, stays on the ground and gets bubbles, at x 208 for 8 and 112 for -8. Without
        // water he just stands there.
        static Node Bath(bool water, float lean = 0) => At(Mood.Day,
            Place.Bathroom,
            Friend("pip", -620, Pose.Point),
            Leaning(
                Friend("fox", 180,
                    water && lean == 0 ? Pose.Cheer : Pose.Head, 1.1f,
                    water && lean == 0 ? Ground + 70 : Ground).Feels(water && lean == 0 ? Feeling.Scared : Feeling.Happy),
                lean),
            Mud(180, 1.1f).At(180, water && lean == 0 ? Ground + 70 : Ground),
            Pic("🚿", 420, 330, 240),
            water ? Pic("💦", 230, 290, 260) : null,
            lean == 0 ? null : Pic("🫧", 160 + lean * 6, 40, 330));
        // Lines and films both come from `pages`, so line and film share an index.
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        part.itemsList = [.. pages.Select((p, i) =>
        {
            var film = new Node("film") { With = { p.Film.Select(picture => p.Picture(picture == '1')) } }.Fill();
            // All pictures of a film lie on top of each other, and it starts with only the first
            // one visible.
            film.Children.ShowOnly(0);
            // The first page is there from the start, and the others wait for their turn.
            return i == 0 ? film : Later(film);
        })];
        return Scene(part, part.itemsList);
    }

    /// <summary>
    /// Sets the angle and gives the same node back, so it can stand in the middle of a list.
    /// </summary>
    static Node Leaning(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    /// <summary>
    /// As large as the world and not touchable, so a tap goes to what lies under it.
    /// </summary>
    static Node Shade() => Group("night", 0, 0, World.Width, World.Height, new Shape { Color = new(16, 24, 62, 150), Touchable = false });

    // Where the dirt is on somebody who stands there.
    static readonly (string Name, float X, float Y, float Size)[] body =
    [
        ("Stomach", 0, 170, 92),
        ("Face", 42, 322, 62),
        ("Arm", -118, 214, 52),
        ("Knees", 46, 84, 50),
        ("Legs", -40, 62, 50),
        ("Shoulders", 66, 238, 52),
        ("Feet", 50, 28, 46),
        ("Hands", 112, 160, 44),
        ("Neck", -14, 262, 50),
    ];

    /// <summary>
    /// The group stands at the feet, on Ground, and the spots count upwards from there. That is why
    /// the mud fits a friend of the same x and size.
    /// </summary>
    static Node Mud(float x, float size) => Group("mud", x, Ground, 0, 0, body.Select(b => Spot(b, size)));

    /// <summary>
    /// Places and widths are stretched by 1.2, heights aren't. For size 1 the face spot lies at
    /// 50.4 and 386.4 and measures 74.4 by 62. The group bears the name of the body part, which V5
    /// uses to find it. V5 also repeats the formula for the place, so the two must change together.
    /// </summary>
    static Node Spot(
        (string Name, float X, float Y, float Size) place,
        float size) => Group(place.Name, place.X * 1.2f * size, place.Y * 1.2f * size, place.Size * size * 1.2f, place.Size * size,
        new Shape { Oval = true, Color = "#7A5233", Touchable = false }, Pill("drop",
            place.Size * size * .5f, -place.Size * size * .25f, place.Size * size * .42f, place.Size * size * .42f, "#7A5233"));

    // The five things that go on and off, and what comes out of them.
    static readonly (string Name, Sprite Picture, Sprite? Sound)[] things =
    [
        ("light", "💡", null),
        ("TV", "📺", "🎬"),
        ("radio", "📻", "🎵"),
        ("torch", "🔦", null),
        ("computer", "💻", "💌"),
    ];

    /// <summary>
    /// First all six things are shown on and off, then the child does it with buttons. The number
    /// of a button is the index of the line that asks for it, so lines and buttons can't be
    /// reordered apart from each other.
    /// </summary>
    public Node V2()
    {
        var part = new C1_L08_V2 { clipWrong = Spoken("Uh-oh!", "fox") };
        // The machine is added as index 5 behind the five `things`. The arrays x and asked count
        // in this order, too.
        string[] names = [.. things.Select(t => t.Name), "washing machine"];
        float[] x = [-790, -490, -190, 110, 410, 745];
        // Two lines for each name, twelve in all, which take the indexes 0 to 11.
        string[] told = [.. names.SelectMany(n => new[] { $"Turn on the {n}.", $"Turn off the {n}." })];
        // In the order of the buttons: torch, computer, TV, radio, machine, and the light in the end.
        int[] asked = [3, 4, 1, 2, 5];
        // Twelve lines are told, ten are asked, and the light comes last. The first request, for
        // the torch, therefore has index 12, and the light has 22.
        Tell(part,
        [
            .. told,
            .. asked.SelectMany(i => new[] { i == 3 ? "Now you! Turn on the torch." : $"Turn on the {names[i]}.", $"Turn off the {names[i]}." }),
            "It's dark! Turn on the light.",
        ]);
        // Only what is in the window belongs to the item, and it sits at -24, the middle of the
        // door in a machine of 300. The T-shirt lies there at rest, and the two running pictures
        // are held back.
        var machine = Group("window", 0, -24, 190, 190, [new Picture("👕") { Touchable = false }, .. Running(180)]);
        part.itemsList =
        [
            .. things.Select((t, i) => Group(t.Name, x[i], 230, 240, 240, TurnedOff(t.Picture, 230), Later(TurnedOn(t.Picture, 230, t.Sound)))),
            machine,
        ];
        // Word, colour and the button's name all follow from `on`, while ClickOnOffBtn gets only
        // the number.
        Node Press(int button, bool on, float x) => Group(
            $"{(on ? "on" : "off")} {button}",
            x, 0, 134, 120, new Shape { Color = on ? Color.Green : Color.Red, Radius = 40, Lip = 12, Shadow = 8 },
            Text(on ? "on" : "off", 56, 0, 6, 130, 110, Color.White, weight: 800)).Calls(part.ClickOnOffBtn, button);
        // On and off stand 72 to the left and right of their thing. For the torch at 110 that
        // makes 38 and 182, with a gap of 10 between buttons 134 wide. The numbers are even for on
        // and odd for off: 12 and 13 for the torch, 14 and 15 for the computer. The light gets
        // only its on button, 22.
        part.onOffPanelParent = Later(Group("buttons", 0, -18, World.Width, 130,
        [
            .. asked.SelectMany((thing, i) => new[] { Press(12 + i * 2, true, x[thing] - 72), Press(13 + i * 2, false, x[thing] + 72) }),
            Press(22, true, x[0]),
        ]));
        // Only the first five items are added here. The sixth already sits inside Machine, and
        // adding it again would give one node two places.
        return On(Place.Room,
            Scene(part,
            [
                Panel("shelf", -190, 75, 1520, 36, "#B57A42"),
                Machine(x[5], 210, 300, machine),
                .. part.itemsList[..5],
                Friend("mei", -240, Pose.Dance, .5f),
                Friend("jun", 200, Pose.Clap, .5f),
                part.onOffPanelParent,
            ]));
    }

    static readonly (string State, string Name, Sprite Picture, string Are)[] clothes =
    [
        ("Shirt", "T-shirt", "👕", "is"),
        ("Socks", "socks", "🧦", "are"),
        ("Skirt", "dress", "👗", "is"),
        ("Pants", "jeans", "👖", "are"),
    ];

    /// <summary>
    /// Four dirty clothes hang on a rail, a yes or no decides about washing, and a machine runs.
    /// The node names carry the animation: each piece is called by its State and has a \"mud\" and
    /// a \"clean\" inside, and the motions are called \"Dirty\" or \"Clean\" plus that State.
    /// </summary>
    public Node V3()
    {
        var part = new C1_L08_V3();
        // Four lines about dirt, the question at index 4, then four lines about clean clothes in
        // the same order.
        Tell(part,
        [
            .. clothes.Select(c => $"Oh no! The {c.Name} {c.Are} dirty."),
            "Shall we wash them? Yes or no?",
            .. clothes.Select(c => $"Look! The {c.Name} {c.Are} clean."),
        ]);
        // The pieces hang 375 apart, starting at -560. The sparkle in \"clean\" is held back until
        // a track shows it.
        part.mainImg = Group("clothes", 150, 90, 1500, 600, clothes.Select((c, i) => Group(c.State, -560 + i * 375, 0, 340, 420,
            new Shape { Color = Color.Clear, Touchable = false }, Pic(c.Picture, 0, 0, 330),
            Group("mud", 0, 0, 310, 310, Spot(("mud", -40, 30, 70), 1), Spot(("mud", 52, -34, 56), 1), Spot(("mud", -20, -78, 46), 1)),
            Later(Group("clean", 0, 0, 340, 420, Pic("✨", 110, 150, 130), Pic("✨", -120, -130, 110))))));
        // The dirt makes it shiver; the machine has taken the dirt away.
        part.animator = new Animator
        {
            First = "-",
            Motions =
            [
                .. clothes.Select(c => new Motion
                {
                    Name = $"Dirty {c.State}",
                    Length = 1.2f,
                    Tracks =
                    [
                        Track.Of(c.State, Moves.Turn, (0, 0), (.2f, -9), (.5f, 9), (.8f, -7), (1.2f, 0)),
                        Track.Of(c.State, Moves.Scale, (0, 1), (.3f, 1.12f), (1.2f, 1)),
                    ],
                }),
                .. clothes.Select(c => new Motion
                {
                    Name = $"Clean {c.State}",
                    Length = 1.2f,
                    Tracks = [.. Washed(c.State), Track.Of(c.State, Moves.Y, (0, 0), (.35f, 90), (.7f, 0), (.95f, 34), (1.2f, 0))],
                }),
            ],
        };
        // The animator goes into the group whose children its tracks name. A path such as
        // \"Shirt/mud\" is meant from there.
        part.mainImg.Add(part.animator);
        // They hang on a rail.
        part.mainImg.Add(Pill("rail", 0, 178, 1520, 20, "#8FA9C7"));
        // Two pegs for each piece, 60 to either side of its middle: -620 and -500 for the shirt at
        // -560. If the spacing of the clothes changes, this one must change with it.
        foreach (var x in clothes.SelectMany((_, i) => new[] { -620 + i * 375, -500 + i * 375 })) part.mainImg.Add(Flat("peg", x, 160, 24, 70, Color.Orange, 10));
        // What was clean before stays so.
        static IEnumerable<Track> Washed(string state) => clothes.TakeWhile(c => c.State != state).Select(c => c.State).Append(state)
            .SelectMany(s => new[] { Track.Of($"{s}/mud", Moves.Shown, (0, 0)), Track.Of($"{s}/clean", Moves.Shown, (0, 1)) });
        // It is built switched off, so the machine stands still at first. While it runs, \"still\"
        // is hidden and the two pictures change places every .4 in a loop of .8.
        var running = new Animator
        {
            Enabled = false,
            Motions = [new()
            {
                Name = "washes",
                Length = .8f,
                Loop = true,
                Tracks =
                [
                    Track.Of("still", Moves.Shown, (0, 0)),
                    Track.Of("washing 1", Moves.Shown, (0, 1), (.4f, 0)),
                    Track.Of("washing 2", Moves.Shown, (0, 0), (.4f, 1)),
                ],
            }],
        };
        // Each running picture gets a whole machine round it, and that outer machine carries the
        // name the tracks look for. Shown makes the clothes inside visible, so hiding or showing
        // the machine is enough. The animator must be in this group to find the three.
        part.washingMachine = Later(Group("washing machine", 60, 60, 0, 0,
        [
            .. Running(320).Select((wash, i) => Named($"washing {i + 1}", Later(Machine(0, 0, 560, Shown(wash))))),
            Named("still", Machine(0, 0, 560, Pic("👗", 0, -45, 290))),
            running,
        ]));
        // The action is handed over ready-made, so each answer calls its own method on the part
        // and no number is needed. Both buttons are held back, because the clothes are talked
        // about first.
        Node Answer(string word, Color colour, float y, Action pressed)
        {
            var button = new Button();
            button.Clicked.Add(pressed);
            return Later(Group(word,
                620, y, 320, 190, new Shape { Color = colour, Radius = 95, Lip = 18, Shadow = 12 }, button,
                Text(word, 100, 0, 8, 300, 170, Color.White, weight: 800)));
        }
        part.yesBtn = Answer("Yes", Color.Green, 190, part.ClickYesBtn);
        part.noBtn = Answer("No", Color.Red, -60, part.ClickNoBtn);
        // The machine is added after the clothes and therefore covers them once it is shown.
        return On(Place.Bathroom, Scene(part, part.mainImg, part.washingMachine, part.yesBtn, part.noBtn, Friend("pip", -800, Pose.Point, .85f)));
    }

    /// <summary>
    /// Eight riddles, each answered by a card in a bubble. Lines and cards are both taken from
    /// `sought`, so a line and its card start out with the same index.
    /// </summary>
    public Node V4()
    {
        var part = new C1_L08_V4 { wrongSign = WrongSign(200) };
        (string Name, Sprite Picture, string Line)[] sought =
        [
            ("radio", "📻", "La, la, la! Where is the radio?"),
            ("dress", "👗", "It's blue. Mei puts it on."),
            ("light", "💡", "It's dark! Turn it on!"),
            ("soap", "🧼", "Wash your hands with it."),
            ("TV", "📺", "Let's watch it! Where is the TV?"),
            ("T-shirt", "👕", "It's green. It has two arms."),
            ("computer", "💻", "Tap, tap! Jun writes on it."),
            ("jeans", "👖", "They are blue. They have two legs."),
        ];
        Tell(part, [.. sought.Select(s => ("fox", s.Line))]);
        // Each card gets its name and picture from `sought`, and a tap on one is passed to
        // ClickItem.
        var bubbles = StageFor([.. sought.Select(s => (s.Name, s.Picture))], Staging.Bubbles).Mixed().Calls(part.ClickItem);
        part.itemsList = bubbles.Cards;
        part.basket = Pic("🧺", -480, -250, 230);
        // The scenery comes first and so lies behind the cards, and the sign for a wrong answer
        // comes last, over everything.
        return On(Place.Bathroom, Scene(part, [bubbles.Scenery, Friend("fox", -760, Pose.Point), .. part.itemsList, part.basket, part.wrongSign]));
    }

    /// <summary>
    /// Fox is washed from tummy to neck. One motion for each entry of `body` brings the sponge to
    /// the spot, rubs and fades it out.
    /// </summary>
    public Node V5()
    {
        // Fox, his mud and the sponge's path are all measured with this one size. With different
        // sizes the sponge would miss the dirt.
        const float size = 1.4f;
        var part = new C1_L08_V5();
        // Nine lines in the order of `body`: a line and the motion that goes with it have the same
        // index.
        Tell(part,
            "Wash your tummy. Hee, hee!", "Wash your face.", "Wash your arm.", "Wash your knees.", "Wash your legs.",
            "Wash your shoulders.", "Wash your feet.", "Wash your hands.", "And wash your neck. All clean!");
        // x is 80 here, in Fox's own place and in the sum for the sponge below, so the three must
        // stay equal.
        var mud = Group("mud", 80, Ground, 0, 0, body.Select(b => Spot(b, size)));
        var sponge = Group("sponge", 700, 0, 210, 210, Pic("🫧", 30, 60, 240), Pic("🧽", 0, 0, 200));
        // To and fro over the dirt, until it is gone.
        part.animator = new Animator
        {
            First = "-",
            Motions = [.. body.Select((b, i) =>
            {
                // Gives the spot's place in the scene, since the sponge isn't a child of the mud:
                // the group's origin plus the same product as in Spot. For the face x is 80 + 42 *
                // 1.2 * 1.4, about 150.6. The sponge arrives at .6 and rubs 60 to each side, and
                // the dirt fades from .9 to 2, just before the sponge leaves at 2.1.
                var (x, y) = (80 + b.X * 1.2f * size, Ground + b.Y * 1.2f * size);
                return new Motion
                {
                    Name = b.Name,
                    Length = 3,
                    Tracks =
                    [
                        Track.Of("sponge",
                            Moves.X,
                            (0, 640),
                            (.6f, x),
                            (.9f, x - 60),
                            (1.2f, x + 60),
                            (1.5f, x - 60),
                            (1.8f, x + 60),
                            (2.1f, x),
                            (3, 640)),
                        Track.Of("sponge", Moves.Y, (0, 0), (.6f, y), (2.1f, y), (3, 0)),
                        // What was washed before stays clean, and what comes later is still dirty.
                        .. body.Select((other, j) => Track.Of($"mud/{other.Name}",
                            Moves.Opacity,
                            j < i ? [(0, 0)] : j > i ? [(0, 1)] : [(0, 1), (.9f, 1), (2, 0)])),
                    ],
                };
            })],
        };
        // The order is that of the layers: Fox, the dirt on him, and the sponge in front of all.
        return On(Place.Bathroom, Scene(part, part.animator, part.fox = Friend("fox", 80, size: size), mud, Friend("pip", -640, Pose.Point), sponge));
    }

    /// <summary>
    /// Four lamps are switched on, then five things, and then everything goes off again. The spoken
    /// lines and part.itemsList must agree about this order.
    /// </summary>
    public Node V6()
    {
        // `things` is used from index 1 on, as the light is replaced by the four coloured lamps.
        // The washing machine has no entry there and gets one of its own.
        var part = new C1_L08_V6 { wrongSign = WrongSign(200) };
        (string Name, Color Colour)[] lights = [("red", Color.Red), ("blue", Color.Blue), ("green", Color.Green), ("yellow", Color.Yellow)];
        (string Name, Sprite Picture, Sprite? Sound)[] others = [things[1], things[2], things[3], things[4], ("washing machine", "🧺", null)];
        // The first nine lines follow itemsList: lamps 0 to 3, then TV, radio, torch, computer and
        // machine as 4 to 8. The things go off in reverse, 8 down to 4. The lamps go off as green,
        // yellow, blue and red, which are the items 2, 3, 1 and 0.
        Tell(part,
        [
            .. lights.Select(l => $"Turn on the {l.Name} light."),
            "TV on, please!",
            "Radio on! La, la, la!",
            "Where is the torch? Turn it on.",
            "And the computer!",
            "Wash, wash! The machine, please.",
            "Turn the machine off.",
            "No more computer!",
            "Torch off, please.",
            "Shh! Turn the radio off.",
            "And the TV. It's late!",
            "Green light, good night!",
            "Yellow light, good night!",
            "Blue light, good night!",
            "Now the red light. Good night, Fox!",
        ]);
        // Each lamp hangs in its own quarter of the dark room.
        static float X(int i) => -720 + i * 480;
        // The glow is held back and is the first thing drawn, so wire and lamp lie over it. The
        // lit bulb is 212 wide and shows a rim of 6 round the lamp of 200.
        Node Lamp(int i) => Group($"{lights[i].Name} light", X(i), 250, 300, 460, new Shape { Color = Color.Clear },
            Later(Group("on", 0, -20, 0, 0,
                Pill("glow", 0, 0, 430, 430, lights[i].Colour.Lighter(.55f).Fade(.75f)),
                Pill("bulb", 0, 0, 212, 212, lights[i].Colour.Lighter(.25f)))),
            new Node("wire") { Position = new(0, 260), Size = new(12, 330), With = { new Shape { Color = Color.Ink, Touchable = false } } },
            Pill("lamp", 0, -20, 200, 200, lights[i].Colour.Fade(.8f)), Pill("cap", 0, 92, 110, 50, Color.Ink), Pill("shine", -42, 24, 42, 60, Color.White.Fade(.5f)));
        // Filled by Thing as a side effect, so it is complete only after itemsList has been built.
        var looks = new List<Node>();
        // Makes two looks in one place. The dark one goes into `looks` and the lit one, held back,
        // into the group that is returned and tapped. The washing machine is recognised by its
        // name and drawn with Machine both times, so its basket picture isn't used here.
        Node Thing(int i)
        {
            var (name, picture, sound) = others[i];
            var size = 270f;
            Node look = name == "washing machine" ? Machine(0, 0, 250, Pic("👕", 0, -20, 130)) : TurnedOff(picture, size);
            Node lit = name == "washing machine" ? Group("on", 0, 0,
                size, size,
                Machine(0, 0, 250, Pic("👕", -10, 0, 120), Pic("🫧", 0, -20, 180))) : TurnedOn(picture, size, sound);
            // Switched on, it covers its dark look.
            look.Position = new(-740 + i * 370, 225);
            looks.Add(look);
            return Group(name, -740 + i * 370, 225, 290, 320, new Shape { Color = Color.Clear }, Later(lit));
        }
        // The spread runs through both Select calls at once. That fills `looks`, which is needed
        // further down for the item panel.
        part.itemsList = [.. Enumerable.Range(0, 4).Select(Lamp), .. Enumerable.Range(0, 5).Select(Thing)];
        // The number passed to ClickItem is the index in itemsList, so 0 to 3 mean lamps and 4 to
        // 8 things.
        for (var i = 0; i < part.itemsList.Length; i++) part.itemsList[i].Calls(part.ClickItem, i);
        // One strip of darkness for each lamp, 480 wide and centred on the same X(i), so the four
        // lie edge to edge. They can't be touched and thus don't catch taps meant for the lamps.
        part.maskList = [.. Enumerable.Range(0, 4).Select(i => Group($"dark {i + 1}",
            X(i),
            0, 480, World.Height,
            new Shape { Color = new(14, 22, 58, 150), Touchable = false }))];
        part.lightPanel = Group("lights", 0, 0, World.Width, World.Height, part.itemsList[..4]);
        part.fox = Friend("fox", -700, Pose.SitOnTheGround, .8f);
        // Fox is added before the strips, so he sits in the dark until the one over him goes.
        part.maskPanel = Group("darkness", 0, 0, World.Width, World.Height, [part.fox, .. part.maskList]);
        // The dark looks come before the items: a lit thing then covers its own dark look, and
        // hiding it brings that look back.
        part.itemPanel = Later(Group("things", 0, 0, World.Width, World.Height,
        [
            Panel("shelf", 0, 50, 1840, 36, "#B57A42"),
            Friend("fox", 0, Pose.Dance, .7f).AtIt(),
            .. looks,
            .. part.itemsList[4..],
        ]));
        // The lamps come after the darkness and hang in front of it. The things follow in a panel
        // held back until the lamps are done.
        return On(Place.Room, Scene(part, part.maskPanel, part.lightPanel, part.itemPanel, part.wrongSign));
    }

    /// <summary>
    /// Five pieces are dragged from a heap onto the line. The hat comes first and has a
    /// demonstration with a finger pointing the way.
    /// </summary>
    public Node V7()
    {
        // The hat is put before the four `clothes`. The index in this list serves as line, as slot
        // and as item, so a piece belongs where slotIdx equals itemIdx.
        var part = new C1_L08_V7 { wrongSign = WrongSign(180) };
        (string Name, Sprite Picture)[] wash = [("hat", "👒"), .. clothes.Select(c => (c.Name, c.Picture))];
        Tell(part, [.. wash.Select((w, i) => i == 0 ? "Everything is clean! Hang it on the line." : $"Hang up the {w.Name}.")]);
        float[] x = [-720, -360, 0, 360, 720];
        // Each place starts with a shadow of its piece. The piece swinging in the wind and its two
        // pegs are already inside, held back.
        part.slotList = [.. wash.Select((w, i) => Group($"place {i}", x[i], 190, 250, 270, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
            ShadowOf(w.Picture, 220), Later(InTheWind(w.Picture)), Later(Group("pegs", 0, 118, 140, 50,
                Pill("peg", -45, 0, 20, 64, Color.Red),
                Pill("peg", 45, 0, 20, 64, Color.Red)))))];
        // Mixes the heap so that it doesn't stand in the order of the line. It must name each
        // place from 0 to 4 once, or two pieces would lie on each other: the T-shirt, index 1,
        // goes to -480 + 3 * 260 = 300.
        int[] order = [0, 3, 1, 4, 2];
        Node Item(int i) => Group(wash[i].Name,
            -480 + order[i] * 260,
            -215, 215, 215,
            new Picture(wash[i].Picture),
            new DraggableItem { itemIdx = i });
        // Twenty swings, by turns to 13 and -5, each starting when the one before ends: at .2, .9,
        // 1.6 and so on. The last one starts at 13.5 and ends at 14.2, after which the piece hangs
        // still.
        static Node InTheWind(Sprite picture)
        {
            var hangs = Pic(picture, 0, 0, 240);
            for (var i = 0; i < 20; i++) hangs.Turns(i % 2 == 0 ? 13 : -5, .2f + i * .7f, .7f);
            return hangs;
        }
        // It lies exactly where item 0 lies, with the same size. As that item is held back at
        // first, only this picture of the hat is seen.
        part.firstTutorialTrans = Pic(wash[0].Picture, -480, -215, 215);
        // No new node: it is the hat's own slot, which must therefore exist before this step.
        part.secondTutorialTrans = part.slotList[0];
        part.arrowTrans = Later(Pic("👆", -100, -330, 170));
        var items = Group("clothes", 0, 0, World.Width, World.Height, Enumerable.Range(0, 5).Select(i => i == 0 ? Later(Item(0)) : Item(i)));
        // The slots come before the clothes, so a piece that is dragged passes in front of the
        // line.
        return On(Place.Garden,
            Scene(part,
            [
                new DragDropPart(),
                Group("line", 0, 318, 1860, 10, new Shape { Color = Color.White, Radius = 5, Touchable = false }),
                part.pip = Friend("pip", -810, Pose.Point, .66f),
                part.runner = Later(Friend("pip", -810, Pose.Run, .66f).FacingRight().AtIt()),
                .. part.slotList,
                items,
                part.firstTutorialTrans,
                part.arrowTrans,
                part.wrongSign,
            ]));
    }

    /// <summary>
    /// Brings the lesson together in one room with light, water, washing and hanging up. Ten
    /// requests are solved in turn, some with a button and some by dragging. The states are built
    /// as pairs, off first and on second.
    /// </summary>
    public Node V8()
    {
        var part = new C1_L08_V8 { wrongSign = WrongSign(180) };
        // The order is a story and needs each step before the next: the clean clothes, for
        // example, come out only when the machine has been turned on.
        part.problems =
        [
            Ask("It's dark. Turn on the light."),
            Ask("Put the T-shirt in the washing machine."),
            Ask("Put the socks in the washing machine."),
            Ask("Wash your hands. Turn on the water."),
            Ask("Now the soap! Put it on the hands."),
            Ask("Turn off the water."),
            Ask("The machine is full. Turn it on!"),
            Ask("Hang up the clean T-shirt."),
            Ask("Hang up the clean socks."),
            Ask("Good night! Turn off the light."),
        ];
        // The buttons are numbered 0 and 1 for light on and off, 2 and 3 for water on and off, and
        // 4 for the machine. The word decides the colour, so it must be \"on\" for a green one.
        Node Press(int button, string word, float x, float y) => Group($"{word} {button}",
            x, y, 134, 116, new Shape { Color = word == "on" ? Color.Green : Color.Red, Radius = 40, Lip = 12, Shadow = 8 },
            Text(word, 56, 0, 6, 130, 106, Color.White, weight: 800)).Calls(part.ClickOnOffBtn, button);
        static Node Item(int i, Sprite picture, float x, bool dirty)
        {
            var item = Group($"thing {i}", x, -255, 180, 180, new Picture(picture), new DraggableItem { itemIdx = i });
            // The dirt can't be touched, so a finger on it still takes hold of the piece under it.
            if (dirty) item.Add(Spot(("dirt", 20, 10, 52), 1)).Touchable = false;
            return item;
        }
        // Unlike in V7, items and slots don't share numbers here. Slot 0 is the machine, 1 the
        // hands, 2 and 3 the line. The dirty clothes, items 0 and 1, belong to slot 0, the soap,
        // 2, to slot 1, and the clean pieces, 3 and 4, to slots 2 and 3.
        static Node Slot(int i, float x, float y, float size, params IEnumerable<Node> with) => Group(
            $"place {i}", x, y, size, size,
            [new Shape { Color = Color.Clear }, .. with, new InventorySlot { slotIdx = i }]);
        static Node Hanging(int i, float x, Sprite picture) => Slot(i, x, 205, 200, ShadowOf(picture, 180));
        // Entry 0 is the room while dark and is there from the start, entry 1 is held back. The
        // \"dark room\" is moved by 740 and -240 to undo the place of its group, so it lies over
        // the whole world and not just round the lamp.
        part.lightList =
        [
            Group("light off", -740, 240, 0, 0,
                Group("dark room", 740, -240, World.Width, World.Height, new Shape { Color = new(16, 24, 62, 105), Touchable = false }),
                TurnedOff("💡", 200)),
            Later(Group("light on", -740, 240, 0, 0, TurnedOn("💡", 200))),
        ];
        // Only the tap changes, and both states stand at the same point. The drops hang 100 below
        // it, over the hands.
        part.waterList =
        [
            Group("water off", -400, 303, 0, 0, TurnedOff("🚰", 150)),
            Later(Group("water on", -400, 303, 0, 0, Pic("🚰", 0, 0, 150), Big("💦", 0, -100, 110))),
        ];
        // What is in the machine can't be seen while it runs; then the clean clothes come out.
        part.washingList =
        [
            Group("machine off", 50, 75, 0, 0, Machine(0, 0, 430), Slot(0, 0, -34, 300)),
            Later(Group("machine on", 50, 75, 0, 0, Machine(0, 0, 430, Pic("🫧", 0, -34, 250)))),
        ];
        // They are children of the running machine and so appear together with it. The -50 and -75
        // undo that group's place, so Item can be given places in the room.
        part.washingList[1].Add(Group("clean clothes", -50, -75, 0, 0, Item(3, "👕", 240, false), Item(4, "🧦", 440, false)));
        // Dirt is drawn on the two pieces of clothing but not on the soap.
        part.powderArea = Group("dirty clothes", 0, 0, 0, 0, Item(0, "👕", -740, true), Item(1, "🧦", -520, true), Item(2, "🧼", -290, false));
        // The light comes near the end, so its darkness lies over everything but the sign for a
        // wrong answer. Bath stacks ten rows of bubbles, one for each request, each 13 above the
        // last and with an answer number from 1 to 10. The tenth thus lies 117 above the first, in
        // front of Fox.
        return On(Place.Bathroom, WithCounter(Scene(part,
        [
            new DragDropPart(),
            Panel("light", -740, 150, 320, 480, Color.White),
            Panel("water", -400, 150, 320, 480, Color.White),
            Slot(1, -400, 140, 180, Pic("👐🏻", 0, 0, 165)),
            .. part.waterList,
            .. part.washingList,
            Press(0, "on", -812, 0), Press(1, "off", -668, 0), Press(2, "on", -472, 0), Press(3, "off", -328, 0), Press(4, "on", 50, 395),
            Group("line", 610, 325, 560, 10, new Shape { Color = Color.SoftInk, Radius = 5, Touchable = false }),
            Hanging(2, 480, "👕"),
            Hanging(3, 740, "🧦"),
            .. Bath(), part.powderArea, .. part.lightList, part.wrongSign,
        ]), part)).GrowsAlone();

        // The more is washed, the higher is the foam; in the end only his ears look out.
        static Node[] Bath() =>
        [
            Friend("fox", 790, Pose.Cheer, .62f, -330),
            Flat("tub", 780, -275, 330, 130, Color.White, 60),
            Flat("edge", 780, -215, 360, 28, "#CFE1F2", 14),
            Group("foam", 780, -200, 0, 0,
                Enumerable.Range(0, 10).Select(i => Group("bubbles", 0, i * 13, 0, 0,
                [
                    new WithAnswer { Answer = i + 1 },
                    .. Enumerable.Range(0, 10).Select(n => Pill("bubble",
                        -135 + n * 30, n * 7 % 5 * 8 - 10, 44 + n * 3 % 4 * 8, 44 + n * 3 % 4 * 8, n % 3 == 0 ? "#E4F4FF" : Color.White)),
                ]))),
        ];
    }
}
