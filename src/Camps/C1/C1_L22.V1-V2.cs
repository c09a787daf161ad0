namespace Kestova.Camps;

// The queen lives under a heap of things, until Robot comes.
public sealed partial class C1_L22
{
    /// <summary>
    /// Heap steps through these by two within a row. Two and seven share no factor, so a row of up
    /// to seven shows nothing twice: row 0 takes 0, 2, 4, 6, 1, 3, 5. With six or eight pictures it
    /// would repeat sooner.
    /// </summary>
    static readonly Sprite[] mess = [Train, sock, "📺", "🧸", "⭐", "📻", "🖊️"];

    /// <summary>A heap, so many things wide and high. What lies lowest is in front.</summary>
    static IEnumerable<Node> Heap(int wide, int high, float x = 0, float y = -360) => Enumerable.Range(0, high).Reverse().SelectMany(row =>
        SideBySide(wide - row, 260).Select((side, i) => Pic(mess[(row * 3 + i * 2) % mess.Length], x + side, y + row * 190, 310).Turned((row * 5 + i) * 37 % 50 - 25)));

    public Node V1()
    {
        var part = new C1_L22_V1 { skipNum = 3 };
        Tell(part,
            (queen, "Good morning! I'm the queen."),
            (queen, "Socks, trains, teddies! What a room!"),
            ("robot", "Hello! I'm Robot. I can help!"),
            (queen, "Pick up the train. Put it in the box."),
            (queen, "Thank you! And pick up the teddy!"),
            ("robot", "One more sock! Who is that?"),
            (pig, "Oink! I'm Pig. That's my bed!"));
        // The order of these calls is the order of the pages, and the methods below do not all
        // follow it: OnTheTop comes second. Nine pages meet seven lines, so the two cannot be
        // matched by index.
        return Scene(part, BetweenHerThings(), OnTheTop(), RobotAtTheGate(), TheyShakeHands(), OutOfTheBox(), ALargeTeddy(), TheLastSock(), InHisBed(), GoodNight())
            .Speaks(queen, with: "grandma").Speaks(pig, with: "panda");
    }

    static Node BetweenHerThings() => InTheHall(Mood.Day, 1.2f, 0, 40,
    [
        Friend(queen, 0, Pose.Wave, 1.2f, -420).Feels(Feeling.Happy),
        .. Heap(3, 3, -640, -330),
        .. Heap(3, 3, 640, -330),
    ]);

    // The things come out of the castle's door.
    static Node RobotAtTheGate() => View(Place.Castle, 1.4f, 0, 50,
        AsOne(Heap(5, 3)).Sized(.75f).At(-60, -40),
        Friend("🐁", -60, Pose.Wave, .9f, 130).FacingRight(),
        Friend("robot", 580, Pose.Wave, 1.35f, -430),
        Pic("🧸", -720, -190, 520).Turned(-12).Floating());

    // On all that is hers she comes as high as the candles.
    static Node OnTheTop() => InTheHall(Mood.Evening,
    [
        Friend(queen, 0, Pose.Ears, .8f, -110).Feels(Feeling.Surprised).Looks(0, 8),
        .. Heap(7, 3, y: -430),
        Friend("🐁", -430, Pose.Wave, .9f, 0).FacingRight(),
    ]);

    static Node TheyShakeHands() => InTheHall(Mood.Day, 1.3f, 0, 60,
        Together("robot", Pose.ShakeHands, queen, 0, 1.3f, -440),
        Pic(Train, -760, -260, 420), Pic(sock, 780, -240, 460));

    /// <summary>
    /// The train goes into the box: it rises to 400, 260 between 2.6 and 3, then drops to 690, -120
    /// by 3.4. The second move has to start when the first ends. The box is listed last, so it
    /// covers the sinking train.
    /// </summary>
    static Node OutOfTheBox() => InTheHall(Mood.Day, 1.3f, 200, 60,
        Near("throne", -580, 20, 960),
        Friend(queen, -580, Pose.Point, 1.05f, -370).Feels(Feeling.Happy),
        Friend("robot", 110, Pose.Hold, 1.45f, -440).Feels(Feeling.Happy),
        Pic(Train, 110, -70, 440).Wobbles(5, .3f).Moves(400, 260, 2.6f, .4f).Moves(690, -120, 3, .4f),
        Pic("open-box", 690, -250, 560));

    // It is larger than he is.
    static Node ALargeTeddy() => InTheHall(Mood.Evening, 1.3f, -200, 60,
        Pic("🧸", 380, -50, 900).Wobbles(4, .5f).Wobbles(4, 1.6f),
        Friend("🐁", 330, Pose.Wave, .7f, 310),
        Friend("robot", -130, Pose.Ears, 1.05f, -420).FacingRight().Feels(Feeling.Surprised).Looks(8, -8),
        Friend(queen, -680, Pose.Point, 1.1f, -440).FacingRight().Feels(Feeling.Laughs));

    static Node TheLastSock() => InTheHall(Mood.Evening, 1.3f, 200, 60,
        Friend(queen, -640, Pose.Mouth, 1.2f, -480).FacingRight().Looks(8, -4),
        InASock(pig, 60, -410, .82f).Wobbles(4, .4f).Wobbles(4, 1.6f),
        Friend("robot", 690, Pose.Pull, 1.15f, -430).AtIt().Feels(Feeling.Effort).Feels(Feeling.Surprised, 1.5f));

    static Node InHisBed() => InTheHall(Mood.Evening, 1.7f, -100, 60,
        Friend(queen, -680, Pose.Mouth, 1, -400).FacingRight().Feels(Feeling.Surprised),
        Friend("robot", 700, Pose.Laugh, 1.05f, -400),
        InASock(pig, 60, -860, 1.3f, Pose.Wave, Feeling.Happy));

    // The queen lends him her crown for the night.
    static Node GoodNight() => InTheHall(Mood.Night, 1.3f, -200, 60,
        Pic("🌙", 620, 330, 150),
        InASock(pig, -260, -400, .8f, wears: "king's crown"),
        Pic("💤", 80, 300, 220),
        Friend("robot", 470, Pose.Hush, 1.25f, -430).Feels(Feeling.Happy));

    /// <summary>
    /// The box, its front and the landing points in Thing all use this and move together. The box
    /// is painted before the things and its front after them, so that a thing lies between. The
    /// views of the box in V2 are plain numbers and must be changed by hand.
    /// </summary>
    static readonly Vector2 box = new(800, -235);

    /// <summary>
    /// No last line is given, so an hour stays once it has come and the next is painted over it.
    /// They must be listed from early to late: evening comes at 12 with the train, night at 18 with
    /// the sock.
    /// </summary>
    static Node AtHour(Mood hour, int from, params IEnumerable<IPiece?> with) => Group("hour", 0, 0, 0, 0, new WithLines { From = from }, Hall(hour), AsOne(with));

    public Node V2()
    {
        // The index in things counts from here on: places and itemsList follow it, picked points
        // to it, and 2 and 3 mean the queen and Robot. A new thing in the middle would shift them
        // all.
        var part = new C1_L22_V2();
        (string Line, Sprite Picture)[] things =
        [
            ("I see a pig.", pig), ("This is a pen.", "🖊️"), ("This is the queen.", queen), ("I see a robot.", Robot), ("This is a radio.", "📻"),
            ("I see a sock.", sock), ("This is a star.", "⭐"), ("I see a train.", Train), ("This is a teddy.", "🧸"), ("I see a TV.", "📺"),
        ];
        (string Name, int Thing, string Then)[] picked =
        [
            ("radio", 4, "Put it in the box. La, la!"),
            ("train", 7, "In the box, please!"),
            ("TV", 9, "Put the TV in, too."),
            ("star", 6, "The star goes in the box."),
            ("sock", 5, "Put the sock in. Oh, a mouse!"),
            ("teddy", 8, "Good night, teddy! In you go!"),
            ("pen", 1, "And in it goes. All tidy!"),
        ];
        // Ten lines and seven times two make 24, numbered 0 to 23. The views below are made as 10
        // and 14 as well, and must stay as many as the lines.
        Tell(part, [.. things.Select(t => t.Line), .. picked.SelectMany(p => new[] { $"Pick up the {p.Name}.", p.Then })]);
        // Two of them are there in person, and Pig drives the train.
        Vector2[] places = [new(-170, -80), new(270, -260), new(-720, -50), new(560, -50), new(90, 300), new(-60, 110), new(280, 190), new(-440, -260), new(70, -250), new(-455, 215)];
        // FindIndex gives the turn in which a thing is picked, 0 for the radio and 6 for the pen.
        // Pig is in no pick and gets -1, which Thing checks for.
        part.itemsList = [.. things.Select((t, i) => i switch
        {
            2 => Person(queen, places[i].X, Pose.Sit),
            3 => Person("robot", places[i].X, Pose.Hold),
            _ => Thing(i == 0 ? Doing(pig, Pose.SitOnTheGround) : t.Picture, places[i].X, places[i].Y, Array.FindIndex(picked, p => p.Thing == i)),
        })];
        // The buttons are nodes of their own, so they stay when a picture flies off. ClickItem
        // gets 2 * i because a pick has two lines: 0 for the radio, 2 for the train, 12 for the
        // pen.
        part.btnsList = [.. picked.Select((p, i) => Group($"pick {p.Name}",
            places[p.Thing].X,
            places[p.Thing].Y,
            220, 220, new Shape { Color = Color.Clear }).Calls(part.ClickItem, 2 * i))];
        // Before their time some are out of sight.
        foreach (var button in part.btnsList) button.Get<Button>()!.Interactable = false;
        // These follow picked, not things: animators[1] is the train's, from itemsList[7]. So
        // itemsList must be filled first, and picked may not name 2 or 3, as a Person has no
        // Animator.
        part.animators = [.. picked.Select(p => part.itemsList[p.Thing].Get<Animator>()!)];
        part.box = Later(Group("box", box.X, box.Y, 320, 320, new Shape { Color = Color.Clear }, Pic("open-box", 0, 0, 320)));
        part.box.Need<Button>().Clicked.Add(part.ClickBox);
        part.picker = Later(Group("picker", 560, 285, 200, 200, new Springy(), Panel("bubble", 0, 0, 190, 170, Color.White, Pic("🫳", 0, 0, 130))));
        return On(Place.Paper, Scene(part, Group("room", 0, 0, World.Width, World.Height,
        [
            // First one sees what lies below or hangs above, between the two who are there in person. The more is in the box, the nearer one is to Robot.
            new ViewsOfLines { Views = [.. places.Select((at, i) => i is 2 or 3 ? new Vector3(at.X, -75, 1.4f) : new(-80, at.Y > 0 ? 225 : -157, 2)),
                .. picked.SelectMany((_, i) => new Vector3[] { i == 0 ? new(0, 0, 1) : i < 3 ? new(192, 15, 1.25f) : new(270, 30, 1.38f), i % 2 == 0 ? new(760, -120, 1.7f) : new(650, -90, 1.5f) })] },
            AtHour(Mood.Day, 0),
            AtHour(Mood.Evening, 12),
            AtHour(Mood.Night, 18, Pic("🌙", 700, 260, 110)),
            Near("throne", -720, -85, 690),
            // The TV stands on a shelf, and the radio on another one.
            Plank(-455, 115, 270, 26, Color.Yellow),
            Plank(90, 215, 250, 26, Color.Yellow),
            Cord("#F0C060", 6, new(280, 540), new(280, 270)),
            Cord("#F0C060", 6, new(-75, 540), new(-75, 190)),
            Near("stool", -170, -270, 270),
            part.itemsList[2],
            part.itemsList[3],
            part.box,
            part.picker,
            .. part.itemsList.Where((_, i) => i is not (2 or 3)),
            Group("front", box.X, box.Y, 0, 0, new WithLines { From = things.Length }, Pic("front of the open box", 0, 0, 320)),
            // Each does something in Robot's hands.
            InHisHands(11, Pic("🎵", 420, 20, 130), Pic("🎶", 690, 40, 130)),
            InHisHands(13, Pic("💨", 400, 20, 170)),
            InHisHands(15, Pic(pig, 548, -146, 90)),
            InHisHands(17, Pic("soft light", 560, -130, 700), Pic("✨", 680, 0, 140)),
            InHisHands(19, Pic("🐁", 560, -20, 130)),
            InHisHands(21, Pic("💤", 660, 10, 140)),
            InHisHands(23, Stroke("M -50 0 Q -20 -60 0 0 T 50 0", 12, "#3F6FD8").At(540, 60)),
            .. Pranks(),
            .. part.btnsList,
            part.wrongSign = WrongSign(150),
        ])));
    }

    // Nobody picks him up, and he is somewhere else each time. Robot is seen alone when he puts things down.
    static IEnumerable<Node> Pranks()
    {
        Node[] pranks =
        [
            Friend(pig, -170, Pose.Beg, .55f, -185).Feels(Feeling.Worried),
            Friend(pig, -170, Pose.Dance, .6f, -185).Feels(Feeling.Laughs),
            Friend(pig, -400, Pose.Run, .85f, -350).Feels(Feeling.Laughs),
            Friend(pig, -170, Pose.PointUp, .6f, -185),
            AsOne(Friend(pig, -170, Pose.Laugh, .6f, -185), Pic("👑", -172, 128, 120)),
            Friend(pig, -170, Pose.Cry, .6f, -185),
            Friend(pig, 0, Pose.SitOnTheGround, .85f, -330).Feels(Feeling.Asleep),
        ];
        return pranks.Select((prank, i) => Group("prank", 0, 0, 0, 0, new WithLines { From = 10 + 2 * i, To = 10 + 2 * i }, prank));
    }

    /// <summary>
    /// V2 gives the second line of a pick, 11 + 2n, so 15 belongs to the TV, third in picked.
    /// Whoever changes the order of picked must change these numbers too.
    /// </summary>
    static Node InHisHands(int line, params IEnumerable<IPiece?> does) => Group("does", 0, 0, 0, 0, new WithLines { From = line, To = line }, AsOne(does));

    static Node Person(string who, float x, Pose pose) => Group(who, x, -50, 310, 640, RightMark(310, 640), Friend(who, 0, pose, who == queen ? .76f : .92f, Ground + (who == queen ? 46 : 60)).Feels(Feeling.Happy));

    // Robot's hands are at 560, -130, and the box stands beside him. The later something is put in, the higher it lies.
    static Node Thing(Sprite picture, float x, float y, int number)
    {
        // Both points are reckoned from the thing's own place, as the look moves inside its group.
        // The radio, number 0 at 90, 300, has hands at 470, -430 and lands at 644, -480, which is
        // 734, -180 in the room. The modulo gives each of the seven picks another offset, from -66
        // to 66.
        Vector2 hands = new(560 - x, -130 - y), inside = new(box.X + (number * 3 % 7 - 3) * 22 - x, box.Y + 55 + number * 9 - y);
        var look = Named("look", Pic(picture, 0, 0, 225));
        if (number < 0) look.With(new WithLines { To = 9 });
        return Group(picture.Name, x, y, 220, 220, RightMark(220, 220), look, new Animator
        {
            First = "-",
            Motions =
            [
                new()
                {
                    // Put starts where Pick ends, so played out of order the picture would jump.
                    // Put throws the thing 130, 220 or 310 above the hands and turns it by its
                    // number: -360 for 0, not at all for 1, 720 for 3. It shrinks from 225 to
                    // about 122.
                    Name = "Pick",
                    Length = 1,
                    Tracks = [Track.Of("look", Moves.X, (0, 0), (.9f, hands.X)), Track.Of("look", Moves.Y, (0, 0), (.4f, 70), (.9f, hands.Y))],
                },
                new()
                {
                    Name = "Put",
                    Length = 1.1f,
                    Tracks =
                    [
                        Track.Of("look", Moves.X, (0, hands.X), (.8f, inside.X)),
                        Track.Of("look", Moves.Y, (0, hands.Y), (.4f, hands.Y + 130 + number % 3 * 90), (.9f, inside.Y)),
                        // Each flies in its own way.
                        Track.Of("look", Moves.Turn, (0, 0), (.9f, (number % 4 - 1) * 360)),
                        Track.Of("look", Moves.Scale, (.4f, 1), (.9f, .54f)),
                    ],
                },
            ],
        });
    }
}
