/*
 * Lays out the eight pages of the lesson, V1 to V8, from shared tables of words and of things in
 * the heap. Tell gives a part its lines, Scene gives it the nodes, and the part then goes through
 * them by section number, so the order of lines, pictures and buttons is what makes a page work.
 * V1, V2 and V6 use parts of their own, while the others fill in ready-made games. Pieces listed
 * later lie in front of earlier ones.
 */
namespace Kestova.Camps;

/// <summary>P, Q, R, S, T: the queen's room is full of things. Robot picks them up, and under the last sock sits Pig.</summary>
public sealed class C1_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("P, Q, R, S, T", "🤖");

    /// <summary>
    /// Eight places for V1 to V8 by position, as with the hosts below. A new page needs an entry in
    /// both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Bedroom,
        Place.Classroom,
        Place.Castle,
        Place.LivingRoom,
        Place.Garden,
        Place.Castle,
        Place.Castle,
    ];

    public override string[] Hosts => ["mei", "mei", "pip", "zarir", "mei", "pip", "mei", queen];

    /// <summary>
    /// These are picture names and also the keys by which speakers and figures are found, so a line
    /// and its figure must use the same one.
    /// </summary>
    const string queen = "👸🏻", pig = "🐷", sock = "one sock";

    /// <summary>
    /// V3 takes its letters from the first character of each text, and V4 and V7 retell the words
    /// by position. A change in this order must be carried through to their sentences and pictures.
    /// </summary>
    static readonly Word[] words =
    [
        new("pig", pig, "A pig! He sleeps in a sock.", "Who says oink?"),
        new("queen", queen, "The queen says hello. Bow!", "Q, q! Who has a crown?"),
        new("robot", "🤖", "Beep! Robot, pick it up!", "Who picks up our things?"),
        new("sock", sock, "One sock! Where is the other?", "I put it on my foot."),
        new("train", "🚂", "Choo, choo! All aboard!", "We can all ride in it."),
    ];

    // What lies lowest comes first.
    static readonly (Sprite Thing, float X, float Y)[] mess =
    [
        ("🚂", -560, -240), (sock, -330, -245), ("📺", -100, -240), ("🧸", 130, -240), ("⭐", 345, -245),
        ("📻", -440, -85), ("🧸", -210, -80), (sock, 20, -85), ("🖊️", 240, -90),
        (sock, -320, 65), ("🚂", -90, 75), ("⭐", 130, 55),
    ];

    /// <summary>So many things still lie in a heap. Somebody may be behind it, and others stand before it.</summary>
    static Node Room(int things, Node? behind, params IEnumerable<IPiece?> with) => new Node("page")
    {
        With = { new Backdrop(Place.Bedroom), behind, mess.Take(things).Reverse().Select(m => Figure(m.Thing, m.X, m.Y, 260)), with },
    }.Fill();

    public Node V1()
    {
        // Seven lines go with nine pictures. Sections 0 to 2 show pictures 0 to 2, and from
        // section 3 on each shows the one after its number. Picture 3, where the queen claps,
        // therefore appears only when section 2 has been told, and picture 8, the night, when the
        // last one has.
        var part = new C1_L22_V1 { skipNum = 3 };
        Tell(part,
            (queen, "Good morning! I'm the queen."),
            (queen, "Socks, trains, teddies! What a room!"),
            ("robot", "Hello! I'm Robot. I can help!"),
            (queen, "Pick up the train. Put it in the box."),
            (queen, "Thank you! And pick up the teddy!"),
            ("robot", "One more sock! Who is that?"),
            (pig, "Oink! I'm Pig. That's my bed!"));
        // Makes a new box for each call, since two pictures have one.
        static Node Box() => Pic("open-box", 840, -240, 290);
        // Room takes things from the start of the heap, so the top ones go first. Room(10) lacks
        // the upper train and star. Room(4) lacks six more, two socks, a radio, a teddy, a star
        // and a pen, and just these six are in Robot's load. Change the heap and these numbers and
        // the load must follow.
        return Scene(part,
            // First only her crown looks out.
            Room(12, Friend(queen, -90, Pose.Wave, 1.15f, Ground - 60).Moves(-90, Ground + 70, 1.2f, .5f)),
            Room(12,
                Friend(queen, -90, Pose.Climb, 1.1f, Ground + 70).Moves(-770, Ground, .2f, 1.3f).Does(Pose.Ears, 1.6f).Feels(Feeling.Surprised, 1.6f)),
            Room(12, null,
                Friend(queen, -770, Pose.Think, 1.1f),
                Friend("robot", 1150).Walks(680).Does(Pose.Bow, 1.4f).Does(Pose.Wave, 2.6f)),
            Room(12, null,
                Friend(queen, -770, Pose.Clap, 1.1f).Feels(Feeling.Happy),
                Friend("robot", 680, Pose.Cheer)),
            Room(10, null,
                Friend(queen, -770, Pose.Point, 1.1f),
                Box(),
                Friend("robot", 300, Pose.Stand).Gets("🚂", .6f).Does(Pose.Carry, .7f).Walks(600, 1)),
            // Six at once, and one of them on his head.
            Room(4, null,
                Friend(queen, -770, Pose.Clap, 1.1f).Feels(Feeling.Surprised),
                Box(),
                Group("load", 0, 0, 0, 0,
                    Friend("robot", 470, Pose.Carry, holds: "📻"),
                    Pic("🧸", 470, 290, 210),
                    Pic("⭐", 330, 60, 170),
                    Pic(sock, 610, 70, 180),
                    Pic("🖊️", 620, -60, 160),
                    Pic(sock, 320, -80, 180)).Moves(60, 0, 1.2f, .5f)),
            Room(0, null,
                Friend(queen, -640, Pose.Think, 1.1f),
                Pic(pig, -60, -60, 270).Moves(-60, 150, 1.3f, .5f),
                Pic(sock, 0, -110, 520).Turns(-5, .4f, .3f).Turns(5, .8f, .3f).Turns(0, 1.2f, .3f),
                Friend("robot", 480, Pose.Pull).AtIt().Feels(Feeling.Effort).Feels(Feeling.Surprised, 1.5f)),
            Room(0, null,
                Friend(queen, -640, Pose.Clap, 1.1f).Feels(Feeling.Surprised),
                Friend(pig, -20, Pose.WakeUp, 1.1f).Does(Pose.Point, 2.2f),
                Pic(sock, 240, -230, 260),
                Friend("robot", 600, Pose.Laugh)),
            // The queen lends him her crown for the night.
            Room(0, null,
                Friend(queen, -600, Pose.Whisper, 1.1f).Feels(Feeling.Happy),
                Pic(pig, -60, 130, 250),
                Pic("👑", -60, 265, 150),
                Pic(sock, 0, -110, 520),
                Big("💤", 210, 290, 170),
                Friend("robot", 560, Pose.Wave)))
            .Speaks(queen, with: "grandma").Speaks(pig, with: "panda");
    }

    public Node V2()
    {
        var part = new C1_L22_V2();
        (string Line, Sprite Picture)[] things =
        [
            ("I see a pig.", pig), ("This is a pen.", "🖊️"), ("This is the queen.", queen), ("I see a robot.", "🤖"), ("This is a radio.", "📻"),
            ("I see a sock.", sock), ("This is a star.", "⭐"), ("I see a train.", "🚂"), ("This is a teddy.", "🧸"), ("I see a TV.", "📺"),
        ];
        (string Name, int Thing, string Then)[] picked =
        [
            ("sock", 5, "Put it in the box."),
            ("train", 7, "In the box, please!"),
            ("pen", 1, "Put the pen in, too."),
            ("star", 6, "The star goes in the box."),
            ("teddy", 8, "Good night, teddy! In you go!"),
            ("radio", 4, "Put the radio in. La, la!"),
            ("TV", 9, "And in it goes. All tidy!"),
        ];
        // Ten naming lines and seven pairs make 24, the count that Lacks checks. The game's steps
        // start after the ten: "Pick up the sock." is section 10, or step 0, and its second line
        // is step 1.
        Tell(part, [.. things.Select(t => t.Line), .. picked.SelectMany(p => new[] { $"Pick up the {p.Name}.", p.Then })]);
        // What a room! Two of them are there in person.
        (float X, float Y)[] places =
        [
            (-165, -100),
            (310, -265),
            default,
            default,
            (80, 270),
            (190, 55),
            (300, 275),
            (-205, -262),
            (55, -255),
            (-440, -5),
        ];
        // The queen and Robot stand on the floor as figures, so entries 2 and 3 of the places stay
        // unused. They must still be there, because the index is that of the thing.
        part.itemsList = [.. things.Select((t, i) => i switch
        {
            2 => Person(queen, -745),
            3 => Person("robot", 560),
            _ => Thing(i == 0 ? Doing(pig, Pose.SitOnTheGround) : t.Picture, places[i].X, places[i].Y),
        })];
        // Clear touch areas lie exactly over the things, so the items must exist first. The number
        // passed on is the step at which that thing is due: the star is fourth, i = 3, and answers
        // to step 6. ClickItem halves it again to find the button.
        part.btnsList = [.. picked.Select((p, i) => Group($"pick {p.Name}",
            part.itemsList[p.Thing].Position.X,
            part.itemsList[p.Thing].Position.Y,
            220, 220, new Shape { Color = Color.Clear }).Calls(part.ClickItem, 2 * i))];
        // Kept in the order of picking, because Move looks them up by half the step. Only things
        // have an Animator, so a pick must not point at the queen or Robot.
        part.animators = [.. picked.Select(p => part.itemsList[p.Thing].Get<Animator>()!)];
        // Comes into sight at step 0, when BeginSection shows it together with the picker.
        part.box = Later(Group("box", 820, -250, 250, 250, new Shape { Color = Color.Clear }, new Springy(), Pic("📦", 0, 0, 250)));
        part.box.Need<Button>().Clicked.Add(part.ClickBox);
        // Hangs above Robot as long as his hands are free: ClickItem hides it, and ClickBox brings
        // it back after 1.3 seconds.
        part.picker = Later(Group("picker", 560, 330, 200, 200, new Springy(), Panel("bubble", 0, 0, 190, 170, Color.White, Pic("🫳", 0, 0, 130))));
        // The two figures go in behind the box, and the filter keeps them from being added twice.
        // Buttons come after the things, so that they lie on top and get the touch. The wrong sign
        // is stored while the list is built, as ClickItem needs it.
        return Scene(part,
        [
            new Backdrop(Place.Bedroom),
            Pill("board", 190, 165, 440, 26, "#C08552"),
            Table(-440, Ground, 290, 240),
            part.itemsList[2],
            part.itemsList[3],
            part.box,
            part.picker,
            .. part.itemsList.Where((_, i) => i is not (2 or 3)),
            .. part.btnsList,
            part.wrongSign = WrongSign(150),
        ]).Bare(Furnishing.Bed);
    }

    /// <summary>
    /// The mark is the light that the part switches on when the figure is named, and Lacks reports
    /// an item without one.
    /// </summary>
    static Node Person(string who, float x) => Group(who, x, -50, 310, 640, RightMark(310, 640), Friend(who, 0, Pose.Hold, .92f, Ground + 60));

    // Robot's hands are at 560, -160, and the box stands beside him.
    static Node Thing(Sprite picture, float x, float y)
    {
        // The picture moves within its own group, so both targets are measured from there. For the
        // sock at 190, 55 the hands are at 370, -185 and the box at 630, -295.
        Vector2 hands = new(560 - x, -130 - y), box = new(820 - x, -240 - y);
        return Group(picture.Name, x, y, 220, 220, RightMark(220, 220), Named("look", Pic(picture, 0, 0, 195)), new Animator
        {
            First = "-",
            Motions =
            [
                new()
                {
                    // Pick lifts the picture by 70 before it goes to the hands. Put must begin
                    // where Pick ends, or the thing would jump. Both are over well before Move
                    // goes on to the next section after 2 seconds.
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
                        Track.Of("look", Moves.X, (0, hands.X), (.8f, box.X)),
                        Track.Of("look", Moves.Y, (0, hands.Y), (.4f, hands.Y + 190), (.9f, box.Y)),
                        Track.Of("look", Moves.Scale, (.4f, 1), (.9f, .4f)), Track.Of("look", Moves.Shown, (0, 1), (.95f, 0)),
                    ],
                },
            ],
        });
    }

    public Node V3() => Tracing([.. words.Select(w => (
        w.Text[..1].ToUpperInvariant(),
        w with { Sentence = $"{w.Text[..1].ToUpperInvariant()} is for {w.Text}." }))]);

    /// <summary>
    /// Five pages for five lines, in the same order. On the third, the teddy leaves the floor at .9
    /// and Robot gets it at .9, so it seems to pass into his hands.
    /// </summary>
    public Node V4() => TellAndAsk(words.Retold(
        ("A pig! He sleeps in the garden.", "Who says oink?"),
        ("The queen says hello. Bow!", "Q, q! Who has a crown?"),
        ("Beep! Robot, pick it up!", "Who picks up our things?"),
        ("One sock! Where is the other?", "I put it on my foot."),
        ("Choo, choo! All aboard!", "We can all ride in it.")), Telling.Photos).ToldOn(
        Page(Place.Castle,
            Friend(pig, 70, Pose.Sleep, .85f),
            Big("💤", 240, 40, 150).Comes(.6f)),
        Page(Place.Castle,
            Friend("robot", -120, Pose.Bow, .6f),
            Friend(queen, 180, Pose.Wave, .76f).Feels(Feeling.Happy)),
        Page(Place.Castle,
            Pic("🧸", 330, -270, 150).Leaves(.9f),
            Friend("robot", 70, Pose.Point, .74f).Gets("🧸", .9f).Does(Pose.Carry, 1.1f)),
        Page(Place.Castle,
            Friend("mouse", -130, Pose.Think, .8f).Looks(-8).Looks(8, 0, 1),
            Big(sock, 170, -100, 430)),
        Page(Place.Castle,
            Group("full train", 900, -95, 0, 0,
                Pic("🚂", 0, 0, 480),
                Pic(pig, 100, 90, 120)).Moves(60, -95, .1f, 1.6f))).Speaks(queen, with: "grandma");

    /// <summary>
    /// Pen is not among the lesson's words, so both are written out here.
    /// </summary>
    public Node V5() => SpellAndTurn([
        new("pig", pig, "The pig is pink.", "Spell the word pig."),
        new("pen", "🖊️", "The pen is for the queen.", "Spell the word pen."),
    ]);

    public Node V6()
    {
        // Init first grows the picture in for 1.5 seconds, waits as long again, and only then
        // starts the first line and wakes the picture.
        var part = new C1_L22_V6 { startupAnimationType = Entrance.Growing };
        Tell(part,
            (queen, "What a small train! Oh, now it's big!"),
            ("robot", "All aboard! Come in, Queen!"),
            (pig, "Me, too! I like trains!"),
            (queen, "Robot, where is your other sock?"),
            ("robot", "Pig! My sock is not a hat!"));
        // The size matches the first key of the track below, so nothing jumps when the motion
        // starts.
        var train = Named("train", Figure("🚂", 250, -250, 900));
        train.Zoom = .2f;
        var scene = Scene(part, new Backdrop(Place.Garden),
            Group("page", 0, 0, World.Width, World.Height, train, Friend(queen, -640, Pose.Point).Feels(Feeling.Surprised), new Animator
            {
                Enabled = false,
                Motions =
                [
                    new()
                    {
                        // The train stays small for 1.4 seconds, while the line calls it small.
                        // Then it grows to slightly over full size and settles at 1. It rises from
                        // -250 to 70 in the same second, or its larger half would sink into the
                        // ground.
                        Name = "grow",
                        Length = 3,
                        Tracks =
                        [
                            Track.Of("train", Moves.Scale, (0, .2f), (1.4f, .2f), (2.4f, 1.08f), (2.7f, 1)),
                            Track.Of("train", Moves.Y, (0, -250), (1.4f, -250), (2.4f, 70)),
                        ],
                    },
                ],
            }),
            Page(Place.Garden,
                Figure("🚂", 330, 10, 760),
                Friend(queen, -1150).Walks(-280),
                Friend("robot", -760, Pose.Bow).Does(Pose.Point, 1.5f)),
            Page(Place.Garden,
                Figure("🚂", 330, 10, 760),
                Friend(pig, -1150, Pose.Run).Walks(-260).Does(Pose.Jump, 2),
                Friend("robot", -700, Pose.Wave)),
            Page(Place.Hills,
                Friend(queen, -560, Pose.Point).Looks(0, 8),
                Friend("robot", 460, Pose.Stand).Looks(0, 8).Feels(Feeling.Surprised, 1.2f).Does(Pose.Toes, 1.2f),
                Big(sock, 800, -240, 240)),
            Page(Place.Hills,
                Friend(queen, -700, Pose.Clap).Feels(Feeling.Laughs),
                Friend("robot", 640, Pose.Laugh),
                Friend(pig, 0, Pose.Dance, 1.15f),
                Figure(sock, 10, 330, 260)));
        // Starts the first picture tiny, so that it isn't seen at full size before it grows in.
        scene[0].Zoom = .08f;
        return scene.Speaks(queen, with: "grandma").Speaks(pig, with: "panda");
    }

    public Node V7()
    {
        var said = words.Retold(
            "Pig sleeps in the garden.",
            "The queen waves to you.",
            "Robot sweeps the floor.",
            "One sock is still wet.",
            "The train goes round the castle.");
        Node[] come =
        [
            Friend(pig, -130, Pose.Sleep, .6f, -335),
            Friend(queen, 170, Pose.Wave, .6f, -270),
            Friend("robot", 480, Pose.Sweep, .66f, -335),
            Group("wet sock", -400, -50, 200, 260, Pic(sock, 0, 20, 200), Pic("💧", 10, -125, 70)),
            Pic("🚂", 790, -160, 320),
        ];
        // The order of asking: queen, train, robot, pig, sock. One index picks both sentence and
        // picture, so the pairs hold however this is shuffled, as long as each number from 0 to 4
        // comes once.
        int[] asked = [1, 4, 2, 0, 3];
        // The wet sock hangs at x -400, halfway between these posts, so they move together.
        return ReadTheCard([.. asked.Select(i => (said[i], come[i]))],
            Flat("post", -520, -120, 18, 400, "#96602F", 9),
            Flat("post", -280, -120, 18, 400, "#96602F", 9),
            Scenic.Stroke("M -520 -70 Q -400 -58 -280 -70", 8, Color.White));
    }

    // It's tidy now, and everything is glad to be found.
    public Node V8()
    {
        // The mask cuts the queen off at the frame's inner edge.
        static Node Portrait(Feeling feels) => Panel("portrait", -220, 215, 250, 290, "#CFE8FF",
            Group("in its frame", 0, 0, 210, 250, new Mask { Radius = 20 },
                Friend(queen, 0, Pose.Wave, .62f, -260).Feels(feels))).Framed(Color.Yellow);
        static Node Window(Color sky) => Panel("window", 90, 215, 280, 290, sky,
            Flat("bar", 0, 0, 16, 290, Color.White, 0),
            Flat("bar", 0, 0, 280, 16, Color.White, 0)).Framed(Color.White);
        // What is passed in lies over the set and is placed in page coordinates, near 775, 262.
        static Node Television(params IEnumerable<IPiece?> with) => AsOne([Pic("📺", 775, 262, 260), .. with]);

        // Each spot has its picture at rest, then what replaces it once found. Every question
        // names its answer by the spot's name, so the two strings must match: ten spots, ten
        // questions. In the sock's answer the mouse is listed before the sock and so climbs out
        // from behind it.
        var scene = Closing(new CardQuizPart().LooksFor(Place.Bedroom,
            [
                Host(),
                Pill("shelf", 590, 130, 600, 28, "#C08552"),
                Table(60, Ground, 460, 190),
            ],
            [
                Spot("queen", -220, 215, 260, 300, Portrait(Feeling.None), Portrait(Feeling.Laughs).Wobbles(6, .1f)),
                Spot("star", 90, 215, 290, 300,
                    AsOne(Window("#BFE6FF"), Pic("⭐", 90, 215, 130)),
                    Window("#27306B"), Pic("🌙", 170, 295, 80), Pic("⭐", 90, 205, 130).Grows(1.7f, .1f, .6f)),
                Spot("radio", 420, 235, 220, 200, Pic("📻", 420, 235, 200),
                    Pic("📻", 420, 235, 200).Wobbles(9, .1f).Wobbles(9, .7f),
                    Pic("🎵", 350, 300, 90).Comes(.2f).Moves(290, 400, .2f, 1.4f),
                    Pic("🎶", 480, 310, 90).Comes(.5f).Moves(540, 400, .5f, 1.2f)),
                Spot("TV", 775, 262, 250, 240, Television(), Television(Pic("🐷", 760, 242, 110).Comes(.1f).Wobbles(15, .4f))),
                Spot("pen", -50, -60, 200, 200, Pic("🖊️", -50, -60, 180),
                    Panel("paper", -50, -70, 210, 150, Color.White, Text("Q", 130, 0, 0, 210, 150, Color.Purple, weight: 800)),
                    Pic("🖊️", -120, -10, 150).Moves(30, -20, .1f, .8f)),
                Spot("pig", -330, -200, 250, 280, Friend(pig, -330, Pose.SitOnTheGround, .62f), Friend(pig, -330, Pose.Dance, .62f).Bobs(0, 70, .1f)),
                Spot("teddy", 185, -60, 190, 190, Pic("🧸", 185, -60, 200), Pic("🧸", 185, -60, 200).Bobs(0, 90, .1f).Bobs(0, 90, .8f)),
                Spot("robot", 800, -110, 250, 420, Friend("robot", 800, Pose.Wave, .78f), Friend("robot", 800, Pose.Sweep, .78f)),
                Spot("sock", 590, -225, 180, 220, Pic(sock, 590, -225, 210),
                    Pic("🐭", 570, -180, 110).Moves(565, -80, .1f, .4f), Pic(sock, 590, -225, 210)),
                Playing("train", 390, -240, 210, 200, Pic("🚂", 390, -235, 230),
                    Pic("🚂", 390, -235, 230).Moves(-1200, -235, .3f, 1.6f).Sounds("fx:whoosh", .3f)),
            ],
            ("P, p! He's pink, and he says oink.", "pig"),
            ("P, p! The queen writes with it.", "pen"),
            ("Q, q! That's me!", "queen"),
            ("R, r! Beep! He tidies up.", "robot"),
            ("R, r! It sings: la, la, la!", "radio"),
            ("S, s! Put it on your foot.", "sock"),
            ("S, s! I see it at night.", "star"),
            ("T, t! It goes choo, choo!", "train"),
            ("T, t! He's brown and soft.", "teddy"),
            ("T, t! Let's watch it!", "TV")), Grows.Cake).Bare().Ends("mei", "What a tidy room! Cake for everybody!");
        // The queen leads, and she has a voice.
        var part = scene.Get<QuizPart>()!;
        // The questions already exist by now, so a new voice alone would leave their sound as it
        // was. The loop speaks each text again with it, and Speaks gets the same voice for the
        // queen's other lines.
        part.voice = "grandma";
        foreach (var question in part.problems) question._questionAudio = Spoken(question._questionText!, part.voice);
        return scene.Speaks(queen, with: part.voice);
    }
}
