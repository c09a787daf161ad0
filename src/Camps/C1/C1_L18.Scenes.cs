/*
 * Builds a lesson about going to school, from its cover and hosts to eight activities, V1 to V8.
 * Each V method makes a new part object, fills it with lines, questions and nodes, and hands it to
 * Scene with the nodes of the picture, listed from back to front. Within a method the lists are
 * tied by index, so line, question, picture and place must keep step. The pupils in V1 come from
 * Class, which passes each one through a function, such as Does or Sitting, that changes the node
 * and gives it back.
 */
namespace Kestova.Camps;

/// <summary>Off to school! Fox packs his bag, and packs, and packs.</summary>
public sealed class C1_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Off to school!", "🏫");

    /// <summary>
    /// Eight places, in step with V1 to V8. V1, V3, V4, V6, V7 and V8 also name the place in their
    /// own scene, so a change here needs the same change there. V2 and V5 choose a place page by
    /// page.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Classroom,
        Place.SchoolYard,
        Place.Classroom,
        Place.Bedroom,
        Place.Bedroom,
        Place.Classroom,
        Place.Street,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["fox", "pip"];

    /// <summary>She speaks as Mum does.</summary>
    internal static Node Teacher(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null, float y = Ground)
    {
        // Friend takes y before holds, while Teacher takes them the other way round, so the two
        // cross over here.
        var teacher = Friend("👩🏻‍💼", x, pose, size, y, holds);
        // Her lines in V1 and V2 are told under the name "mum", and this gives her the same voice.
        // The node must have an Actor, or this line throws.
        teacher.Get<Actor>()!.Voice = "mum";
        return teacher;
    }

    /// <summary>
    /// The order is the seating order, and also the order in which Class takes its acts: fox,
    /// rabbit, bear, pip. A pupil whose act is null or left out stays as Friend made him, so
    /// Class() gives four who just stand there.
    /// </summary>
    static readonly string[] pupils = ["fox", "rabbit", "bear", "pip"];

    /// <summary>
    /// Seats are 300 apart: -230, 70, 370 and 670. Class puts each chair 70 further right, and
    /// lists the chairs first so that the pupils are in front of them.
    /// </summary>
    static float SeatOf(int pupil) => -230 + pupil * 300;

    /// <summary>The class: each of them does something of its own.</summary>
    static Node Class(params IReadOnlyList<Func<Node, Node>?> acts) => Group("class", 0, 0, 0, 0,
        [
            .. pupils.Select((_, i) => Pic("🪑", SeatOf(i) + 70, -225, 190)),
            .. pupils.Select((who, i) => (acts.ElementAtOrDefault(i) ?? (friend => friend))(Friend(who, SeatOf(i), Pose.Stand, .78f))),
        ]);

    /// <summary>
    /// Sets pose, feeling and held thing together, so whatever is left out is cleared:
    /// Does(Pose.Clap) also takes away a feeling and empties the hands. It gives back a function
    /// for Class to call, unlike the Does called on a node, which takes a time.
    /// </summary>
    static Func<Node, Node> Does(Pose pose, Feeling feels = Feeling.None, Sprite? holds = null) => friend =>
    {
        (friend.Get<Actor>()!.Pose, friend.Get<Actor>()!.Feeling, friend.Get<Actor>()!.Holds) = (pose, feels, holds);
        // Handing back the same node lets further steps follow, such as OnFace or Leaves in V1.
        return friend;
    };

    static Node Sitting(Node friend)
    {
        // Brings the pupil to his chair, which stands 70 to the right of the seat: the fox goes
        // from -230 to -170, with his chair at -160. The shift is added to the position, so
        // calling this twice on one node would move it twice.
        friend.Position += new Vector2(60, 40);
        return Does(Pose.Sit)(friend);
    }

    static Node Chalk(string word) => Text(word, 170, 230, 250, 900, 200, Color.White, weight: 800);

    /// <summary>
    /// Three lists follow the six told lines. The first group of children has one class for each
    /// line, and the group "calling" has one for each entry of clipChildren. Teacher boards run one
    /// ahead, as board 0 comes before the first line.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L18_V1();
        Tell(part,
            ("mum", "Good morning, children! Sit down, please."),
            ("mum", "I'm your teacher. This is our school."),
            ("mum", "Hello, Fox! Welcome to our school!"),
            ("mum", "This is a pencil. Write with it!"),
            ("mum", "I see! And I see a ruler."),
            ("mum", "Well done, children! Now let's play!"));
        part.clipChildren =
        [
            Spoken("Good morning, teacher!", "pip"),
            null,
            Spoken("Look! He's new!", "bear"),
            null,
            Spoken("My pen is red!", "rabbit"),
            null,
        ];
        // The group is as large as the world, so what is on the board keeps the coordinates of the
        // scene.
        static Node Board(params Node[] with) => Group("teacher", 0, 0, World.Width, World.Height, with);
        part.teacherList =
        [
            Board(Teacher(-650)),
            Later(Board(Teacher(-650, Pose.Bow).Does(Pose.Point, 1.6f))),
            Later(Board(Teacher(-650, Pose.PointUp), Chalk("school").Comes(1.8f))),
            Later(Board(Together("👩🏻‍💼", Pose.ShakeHands, "fox", -480))),
            Later(Board(Teacher(-650, Pose.Hold, holds: "✏️"), Chalk("pencil").Comes(1))),
            Later(Board(Teacher(-650, Pose.Laugh).Does(Pose.Point, 1.5f))),
            Later(Board(Teacher(-650, Pose.Clap).Does(Pose.Run, 2.6f).Moves(1350, Ground, 2.6f, 2.4f))),
        ];
        // Her nose got some of the red.
        static Node WithRedNose(Node rabbit)
        {
            // Made anew for each rabbit, because a node can't sit on two faces; two classes use
            // it. It takes no touches.
            var nose = Group("nose", 0, 0, 0, 0, new Shape { Oval = true, Color = Color.Red, Touchable = false });
            return Does(Pose.Hold, Feeling.Happy, "🖊️")(rabbit).OnFace(nose, .13f, .2f);
        }
        static Node Scratching(Node bear)
        {
            var ruler = Pic("📏", 96, 20, 170).Turned(75);
            // Fourteen strokes, up to 60 and back to 0 in turn. One starts every .3 and lasts .25,
            // so they don't overlap; the last ends at 4.35, back at 0.
            for (var i = 0; i < 14; i++) ruler.Moves(96, i % 2 == 0 ? 60 : 0, .2f + i * .3f, .25f);
            // Index 0 puts the ruler before the bear's other children, and so behind them.
            bear.Add(ruler, 0);
            return Does(Pose.Stand, Feeling.Content)(bear);
        }
        // All run to the same x in the same 1.6, so whoever starts further left runs faster. In
        // the last class the fox goes first, at .3, then the others from the right, pip, bear and
        // rabbit, so that nobody runs through a friend who is still standing.
        static Func<Node, Node> Runs(float at) => friend => friend.Does(Pose.Run, at).Moves(1350, Ground, at, 1.6f);
        // How they are while the teacher speaks, and how they call.
        part.childrenList =
        [
            Group("children", 0, 0, 0, 0,
                // He sits down beside his chair.
                Class(Does(Pose.SitOnTheGround, Feeling.Surprised), Sitting, Sitting, Sitting),
                Later(Class(Sitting, Sitting, Sitting, Sitting)),
                Later(Class(Does(Pose.Cheer, Feeling.Happy), Does(Pose.Clap), Does(Pose.Clap), Does(Pose.Clap))),
                Later(Class(Does(Pose.Eat, Feeling.Hungry, "✏️"), Does(Pose.Write), Does(Pose.Write), Does(Pose.Write))),
                Later(Class(Does(Pose.Laugh), WithRedNose, Scratching, Does(Pose.Laugh))),
                Later(Class(Runs(.3f), Runs(1.6f), Runs(1.4f), Runs(1.2f)))),
            Later(Group("calling", 0, 0, 0, 0,
                Class(Does(Pose.Bow), Does(Pose.Bow), Does(Pose.Bow), Does(Pose.Bow)),
                Later(Class()),
                Later(Class(fox => Does(Pose.Stand, Feeling.Shy)(fox).Leaves(4), Does(Pose.Wave), Does(Pose.Point), Does(Pose.Wave))),
                Later(Class()),
                Later(Class(Does(Pose.Think), WithRedNose, Scratching, Does(Pose.Stand, Feeling.Surprised))))),
        ];
        // The children come after the teacher, so they pass in front of her.
        return Scene(part, [new Backdrop(Place.Classroom), .. part.teacherList, .. part.childrenList]);
    }

    public Node V2()
    {
        var part = new C1_L18_V2();
        (string Who, string[] Lines)[] story =
        [
            ("fox", ["I like school!", "Look at my new bag!"]),
            ("pip", ["Come in, Fox!", "Sit here, please."]),
            ("mum", ["Take your pencils!", "Write your names, please."]),
            ("fox", ["Oh no!", "I have no pencil!"]),
            ("rabbit", ["I have six crayons.", "This one is for you!"]),
            ("bear", ["And here is a pencil.", "I have two."]),
            ("fox", ["Thank you!", "I like my new friends!"]),
        ];
        Tell(part, [.. story.Select(s => (s.Who, string.Join(" ", s.Lines)))]);
        part.phrases = [.. story.Select((s, i) => Paced(i, s.Lines))];
        // As crooked as he draws.
        var drawing = Group("drawing", 330, 60, 660, 520,
            new Shape { Color = Color.White, Radius = 20, Shadow = 12 },
            Pic("🐰", -210, 60, 190).Turned(-16),
            Pic("🐻", -20, 90, 230).Turned(11),
            Pic("🐤", 190, 50, 180).Turned(-9),
            Pic("🦊", 30, -130, 200).Turned(19),
            Pic("🌞", 250, 190, 120),
            Pic("❤️", -190, -150, 130).Turned(-20));
        // One page for each of the seven story entries, in the same order. Times within a page
        // hang together: the bag is upside down at 1 (.4 + .6), and the banana falls out at 1.4.
        // On the crayon page five lie in a fan and the rabbit holds the sixth, as she says; the
        // last of the five comes at 1.3, well before the fox gets his at 3.
        return Scene(part,
            Page(Place.Hills,
                Big("🏫", 640, 20, 500),
                Friend("fox", -1150, Pose.Stand, 1.15f).Walks(-260).Feels(Feeling.Proud).Does(Pose.Cheer, 2.6f),
                Big("🎒", -130, 230, 130).Comes(2.7f)),
            Page(Place.Classroom,
                Friend("pip", -330, Pose.Pull, 1.1f).AtIt().FacingRight().Moves(-560, Ground, .3f, 2),
                Friend("fox", 60, Pose.Stand, 1.1f).Feels(Feeling.Shy).Moves(-190, Ground, .3f, 2).Does(Pose.Sit, 3).Moves(-150, Ground + 50, 3, .3f),
                Big("🪑", -110, -205, 260)),
            Page(Place.Classroom,
                Teacher(-560, Pose.PointUp).Does(Pose.Point, 2.4f),
                Chalk("Pip  Bear").Comes(2.2f),
                Friend("bear", 100, Pose.Write, .9f),
                Friend("pip", 470, Pose.Write, .9f),
                Friend("fox", 810, Pose.Think, .9f).Feels(Feeling.Worried)),
            Page(Place.Classroom,
                Friend("fox", -160, Pose.Stand, 1.25f).Feels(Feeling.Worried).Does(Pose.Head, 2.4f),
                Pic("🎒", 230, 130, 260).Turns(178, .4f, .6f),
                Pic("🍌", 230, 40, 130).Moves(240, -290, 1.4f, .5f).Turns(200, 1.4f, .5f),
                Friend("pip", 700, Pose.Think)),
            Page(Place.Classroom,
            [
                Friend("rabbit", 330, Pose.Hold, 1.1f, holds: "🖍️"),
                Friend("fox", -330, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Gets("🖍️", 3).Feels(Feeling.Happy, 3),
                .. SideBySide(5, 150).Select((x, i) => Pic("🖍️", 330 + x, 385, 175).Turned(i * 20 - 40).Comes(.3f + i * .25f)),
            ]),
            Page(Place.Classroom,
                Friend("bear", 1150, holds: "✏️").Walks(260),
                Friend("fox", -260, Pose.Hold, 1.1f, holds: "🖍️").Gets("✏️", 2.6f).Does(Pose.Cheer, 3.4f).Feels(Feeling.Happy, 2.6f)),
            Page(Place.Classroom,
                Friend("fox", -500, Pose.Draw, 1.2f).Does(Pose.Cheer, 1.8f).Feels(Feeling.Proud, 1.8f),
                drawing.Comes(1.8f)));
    }

    public Node V3()
    {
        // Index 3 is the pen, so the target moves if things are put in before it.
        var part = new C1_L18_V3 { tutorialTargetIdx = 3 };
        (string Line, Sprite Picture)[] things =
        [
            ("This is our school.", "🏫"), ("Here is our teacher.", "👩🏻‍🏫"), ("This is a pencil.", "✏️"), ("This is a pen.", "🖊️"),
            ("I see a ruler.", "📏"), ("I see a crayon.", "🖍️"), ("These are scissors.", "✂️"), ("This is my bag.", "🎒"),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        // Our school is drawn on the board, our teacher stands beside it, and the rest lies on the desk.
        (float X, float Y, float Size)[] places =
            [
                (60, 210, 330),
                (-700, -40, 0),
                (-350, -135, 210), (-130, -135, 210), (90, -135, 210), (310, -135, 210), (530, -135, 210), (790, -95, 280),
            ];
        // Thing i takes places[i] and reports i when touched. The teacher, index 1, is built apart
        // because she is tall, not square: her size in places is unused, and y -280 sets her on
        // the lower edge of a box 560 high. The others fill .94 of their square, so the school is
        // about 310 wide in a box of 330.
        part.itemsList = [.. things.Select((t, i) => i == 1
            ? Group("thing 1",
                places[i].X,
                places[i].Y,
                330, 560, new Shape { Color = Color.Clear },
                RightMark(330, 560),
                Teacher(0, Pose.Wave, 1, y: -280)).Calls(part.ClickItem, i)
            : Group($"thing {i}", places[i].X, places[i].Y, places[i].Size, places[i].Size,
                new Shape { Color = Color.Clear },
                RightMark(places[i].Size, places[i].Size),
                Pic(t.Picture, 0, 0, places[i].Size * .94f)).Calls(part.ClickItem, i))];
        // The items' places count from the middle of the "classroom" group, which itself stands at
        // x 2000, so they aren't places in the scene. The desk is listed before them: a thing at y
        // -135 and 210 high ends at -240, on the desk top around -235.
        return Scene(part,
            new Backdrop(Place.Classroom) { Without = Furnishing.Shelf },
            Group("classroom", 2000, 0, 1800, 780,
            [
                Flat("top", 250, -235, 1400, 60, "#E0A878", 24),
                Flat("desk", 250, -300, 1340, 110, "#B57A42", 16),
                .. part.itemsList,
            ]),
            part.arrowObj = Later(Finger()));
    }

    /// <summary>
    /// Thing i and question i share an index. The cat has place 0 beside the opening line and no
    /// question asks for it; without it, each later question would point at the wrong thing.
    /// </summary>
    public Node V4()
    {
        var part = new C1_L18_V4 { isTutorial = true };
        (string Name, Sprite Picture)[] things =
        [
            ("cat", "🐈"),
            ("pencil", "✏️"),
            ("ruler", "📏"),
            ("scissors", "✂️"),
            ("pen", "🖊️"),
            ("crayon", "🖍️"),
            ("book", "📕"),
            ("apple", "🍎"),
            ("teddy", "🧸"),
            ("cake", "🎂"),
        ];
        part.problems =
        [
            Ask("Look! Fox packs his pencil."),
            Ask("Put the pencil in the bag."),
            Ask("Put the ruler in the bag."),
            Ask("Now the scissors, please."),
            Ask("Fox needs his pen, too."),
            Ask("Put the crayon in the bag."),
            Ask("And the red book!"),
            Ask("Fox is always hungry. Put the apple in the bag."),
            Ask("Teddy wants to go to school!"),
            Ask("Cake, too? Oh, all right."),
        ];
        // i * 7 % 10 takes each cell from 0 to 9 once, so the shelf doesn't show the things in the
        // order they are asked for. The cell's remainder by 4 is the column and its quotient is
        // the row: the pencil, i = 1, has cell 7, column 3 and row 1, so x 725 and y 113. The step
        // of 235 must match the compartments drawn below.
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, 20 + i * 7 % 10 % 4 * 235, 348 - i * 7 % 10 / 4 * 235, 190))];
        // The home stays on the shelf as a node of the scene, and its first child is the thing the
        // part works with. The marks added next go on the thing, so they go where it goes.
        part.itemsList = [.. homes.Select(home => home[0])];
        foreach (var item in part.itemsList) item.Add(RightMark(190, 190));
        part.firstTutorialTrans = part.itemsList[1];
        part.slot = Group("bag", -480, -30, 620, 660, new Shape { Color = Color.Clear }, new InventorySlot(), Pic("🎒", 0, 0, 620));
        // The slot comes before the homes, so a thing brought to the bag is drawn over it, and the
        // sign and the finger lie over both.
        return Scene(part,
        [
            new Backdrop(Place.Bedroom),
            Friend("fox", -820, Pose.Clap, .72f),
            Panel("shelf", 372, 95, 1000, 750, "#C98F58"),
            .. SideBySide(3, 235).Select(y => Flat("compartment", 372, 110 + y, 940, 215, "#F7E6CB", 14)),
            part.slot,
            .. homes,
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);
    }

    public Node V5()
    {
        var part = new C1_L18_V5();
        Tell(part,
            ("fox", "I'm off to school! Pencil, come in!"),
            ("fox", "Now my ruler, scissors and crayons!"),
            ("pip", "Oh, Fox! Your bag is so big!"),
            ("fox", "I'm strong! One, two, three, up!"),
            ("pip", "No cake, no teddy, and no cat!"),
            ("fox", "Now it's good. Let's go!"));
        // The pivot is in the middle of the lower edge, so Grows leaves the foot of the bag on the
        // floor at -330.
        static Node Bag(float size, float x = 120) => new("bag")
        {
            Position = new(x, -330),
            Size = new(size, size),
            Pivot = new(.5f, 0),
            With = { Pic("🎒", 0, 0, size) },
        };
        // Things that jump into the bag one after the other.
        static IEnumerable<Node> Jumping(params Sprite[] things) => things.Select((t, i) => Pic(t, 480 + i * 160, 260, 170)
            .Moves(130, 130, .3f + i * 1.2f, .7f).Moves(130, -120, 1 + i * 1.2f, .35f).Leaves(1.4f + i * 1.2f).Sounds("fx:pop", 1.2f + i * 1.2f));
        // One group for all three, so that one move on the last page takes them along together.
        var walks = Group("on the way", -900, 0, 0, 0,
            Pic("🎒", -170, -95, 250),
            Friend("🐈", -190, Pose.Sit, .6f, 0).FacingRight(),
            Friend("fox", 0, Pose.Run, 1.15f).AtIt().FacingRight());
        // Jumping comes before Bag in each list, so things drop behind the bag. They follow 1.2
        // apart: the third starts at 2.7 and is gone at 3.8, just before the bag grows at 4. Each
        // bag starts about as large as the last one ended: 380 grown by 1.2 is 456, and the next
        // is 460; that grown by 1.25 is 575, and the next is 570.
        Node[] pages =
        [
            Page(Place.Bedroom,
                Bag(330),
                Friend("fox", -360, Pose.Hold, 1.1f, holds: "✏️"),
                Pic("📏", 480, 260, 170),
                Pic("✂️", 640, 260, 170),
                Pic("🖍️", 800, 260, 170)),
            Page(Place.Bedroom,
            [
                .. Jumping("✏️"),
                Bag(340),
                Friend("fox", -360, Pose.Throw, 1.1f).AtIt().FacingRight(),
                Pic("📏", 640, 260, 170),
                Pic("✂️", 800, 260, 170),
            ]),
            Page(Place.Bedroom, [.. Jumping("📏", "✂️", "🖍️"), Bag(380).Grows(1.2f, 4), Friend("fox", -360, Pose.Dance, 1.1f)]),
            Page(Place.Bedroom,
            [
                .. Jumping("🧸", "🎂", "🐈"),
                Bag(460).Grows(1.25f, 1, 3.5f),
                Friend("fox", -430, Pose.Clap, 1.1f),
                Friend("pip", -770).Feels(Feeling.Surprised),
            ]),
            // He falls, and the bag falls on him.
            Page(Place.Bedroom,
                Friend("fox", -230, Pose.Pull, 1.1f).AtIt().FacingRight().Feels(Feeling.Effort).Does(Pose.Fall, 1.3f).Feels(Feeling.Surprised, 1.3f),
                Bag(570, 160).Turns(8, .3f, .4f).Turns(30, 1, .3f).Moves(-60, -335, 1.1f, .4f).Turns(12, 1.5f, .3f),
                Friend("pip", -770).Does(Pose.Head, 1.4f).Feels(Feeling.Surprised)),
            Page(Place.Bedroom,
                Pic("🎂", 130, 0, 190).Moves(500, -230, .3f, .6f),
                Pic("🧸", 130, 0, 190).Moves(690, -230, .8f, .6f),
                Pic("🐈", 130, 0, 210).Moves(850, -220, 1.3f, .6f),
                Bag(570).Grows(.62f, .4f, 1.6f),
                Friend("fox", -560, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Sad),
                Friend("pip", -190, Pose.Throw).AtIt().FacingRight()),
            Page(Place.Hills,
                Pic("🏫", 640, 20, 500),
                walks.Moves(120, 0, .1f, 2.2f),
                Friend("pip", -1100, Pose.Run).AtIt().FacingRight().Moves(-420, Ground, .4f, 2)),
        ];
        // The first page is the only one not wrapped in Later, so the picture isn't empty at the
        // start.
        return Scene(part, new Node("pictures") { With = { pages.Select((p, i) => i == 0 ? p : Later(p)) } }.Fill());
    }

    public Node V6()
    {
        var part = new C1_L18_V6 { isTutorial = true };
        (string Line, Sprite Picture)[] things =
        [
            ("Where is the ruler?", "📏"),
            ("I cut with them. Where are the scissors?", "✂️"),
            ("Touch the pencil.", "✏️"),
            ("It's blue. Where is the pen?", "🖊️"),
            ("I paint with it. Where is the crayon?", "🖍️"),
            ("Touch the book.", "📗"),
        ];
        // The place on the desk for each thing, with 0 to 5 used once each; a number used twice
        // would put two things on one spot.
        int[] places = [2, 5, 0, 3, 1, 4];
        // The opening line takes index 0, so thing i is asked for by question i + 1.
        part.problems = [Ask("This is my desk. Look at my things!"), .. things.Select(t => Ask(t.Line))];
        // Each shows what it can do.
        Func<float, Node>[] makes =
        [
            x => Flat("line", x, 10, 230, 12, Color.Ink, 6).Comes(.2f),
            x => Pic("⭐", x, 30, 150).Comes(.3f).Turns(360, .3f, .6f),
            x => Sheet(x, Pic("🏠", 0, 0, 110)),
            x => Sheet(x, Text("Fox", 66, 0, 0, 200, 130, Color.Blue, weight: 800)),
            x => Sheet(x, Pic("🌈", 0, 0, 130)),
            x => Pic("📖", x, 20, 200).Comes(.2f),
        ];
        part.itemsList = [.. things.Select((t, i) =>
        {
            // The ruler, i = 0, has place 2 and so x -138; the ends of the row are -690 and 690.
            // The same x goes to makes[i], so what a thing makes appears right above it.
            var x = -690 + places[i] * 276;
            // Play what the thing makes and its own hop as one. Entry i of makes belongs to thing
            // i, so the two lists must keep the same order and length.
            return Spot($"thing {i}",
                t.Picture, x, -150, 215,
                thing => AsOne(makes[i](x), thing.Bobs(0, 60, .1f).Wobbles(14, .1f))).Calls(part.ClickItem, i);
        })];
        // Everybody stands behind the desk.
        return Scene(part,
        [
            new Backdrop(Place.Classroom),
            Friend("rabbit", -640, Pose.Wave, .95f, -150),
            Friend("fox", -60, Pose.Cheer, 1.05f, -150).Feels(Feeling.Proud),
            Friend("bear", 520, Pose.Clap, .95f, -150),
            Flat("top", 0, -170, 1800, 240, "#E0A878", 40),
            Flat("edge", 0, -305, 1800, 50, "#B57A42", 16),
            .. part.itemsList,
            part.wrongSign = WrongSign(170),
        ]);

        // The drawing is a child of the sheet, so its own x and y count from the middle of the
        // paper and it comes in with it.
        static Node Sheet(float x, Node drawn) => Panel("sheet", x, 25, 210, 150, Color.White, drawn).Comes(.2f);
    }

    public Node V7()
    {
        var part = new C1_L18_V7();
        (string Name, string Line, Sprite Picture)[] things =
        [
            ("pen", "It's blue, and I write with it.", "🖊️"),
            ("school", "Oh! There goes our school!", "🏫"),
            ("scissors", "Snip, snip! Where are they?", "✂️"),
            ("teacher", "She says: Good morning, children!", "👩🏻‍🏫"),
            ("ruler", "It's long and grey.", "📏"),
            ("crayon", "It's green. I paint with it.", "🖍️"),
            ("bag", "It's pink. Put everything in!", "🎒"),
            ("pencil", "And the last one? It's orange.", "✏️"),
        ];
        // The cards are sorted by name, so card i isn't thing i: the pen is first in things but
        // third here, after bag and crayon. Questions find their card by name, so the names must
        // be different from each other.
        part.cards = [.. things.OrderBy(t => t.Name).Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        // The opening call has no name, because no card answers it.
        part.problems = [Ask("Oh no, the wind! Catch my cards!"), .. things.Select(t => Ask(t.Line, t.Name))];
        // They lie about as the wind has left them.
        part.cardTransList = [.. things.Select((_, i) =>
        {
            // Two rows of four, 355 apart. Odd cards lie 50 higher than even ones: card 0 is at y
            // 225 and card 1 at 275.
            var card = CardNode($"card {i}", 270, 290, -360 + i % 4 * 355, (i < 4 ? 250 : -110) + i % 2 * 50 - 25);
            // i * 5 % 8 takes 0 to 7 once each, so the eight angles are all different, from -14 to
            // 14 in steps of 4. Card 1 gets 6.
            card.Angle = i * 5 % 8 * 4 - 14;
            return card;
        })];
        // Kept in the part and also put into the scene, before the cards, so that a card can pass
        // over it.
        part.bag = Pic("🎒", -590, -265, 190);
        return Scene(part,
        [
            new Backdrop(Place.Street),
            Friend("fox", -770, Pose.Run).AtIt().FacingRight().Feels(Feeling.Worried),
            Drifting("🍃", -500, 440, 110),
            Drifting("🍃", 200, 60, 110),
            part.bag,
            .. part.cardTransList,
        ]);
    }

    /// <summary>
    /// Each thing has two nodes in one list: the one that lies in front, at its Number, and a copy
    /// inside the right box, at the Number in shown. Entry i of shown belongs to thing i. The
    /// pencil is 9 and its copy 13, in slot 2, the school bag, and these two are the tutorial's
    /// pair.
    /// </summary>
    public Node V8()
    {
        var part = new C1_L18_V8 { isTutorial = true };
        // The places, left to right: lunch box, toy box and school bag.
        (int Number, string Line, Sprite Picture)[] things =
        [
            (16, "The ball goes in the toy box.", "⚽"),
            (9, "The pencil goes in the school bag.", "✏️"),
            (14, "The apple goes in the lunch box.", "🍎"),
            (8, "The ruler goes in the school bag.", "📏"),
            (3, "The scissors go in the school bag.", "✂️"),
            (4, "The crayon goes in the school bag.", "🖍️"),
            (15, "The bread goes in the lunch box.", "🍞"),
            (18, "The teddy goes in the toy box.", "🧸"),
            (17, "The car goes in the toy box.", "🚗"),
            (19, "The juice goes in the lunch box.", "🧃"),
        ];
        (int Number, int Slot, int Place)[] shown =
        [
            (7, 1, 0),
            (13, 2, 0),
            (1, 0, 0),
            (12, 2, 1),
            (11, 2, 2),
            (10, 2, 3),
            (2, 0, 1),
            (6, 1, 1),
            (5, 1, 2),
            (0, 0, 2),
        ];
        part.problems = [Ask("Look! The pencil goes in the school bag."), .. things.Select(t => Ask(t.Line))];
        (string Name, Color Colour)[] places = [("lunch", Color.Orange), ("toys", Color.Purple), ("school", Color.Blue)];
        // Slot 0 is the lunch box, 1 the toy box and 2 the school bag, the numbers that shown
        // uses. The boxes stand 460 apart, at -260, 200 and 660.
        Node[] slots = [.. places.Select((p, i) => Group($"slot {i}", -260 + i * 460, 80, 430, 450,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Group("inside", 0, -25, 390, 90, new Shape { Color = p.Colour.Darker(.45f), Radius = 24 })))];
        // Lying gets the thing's Number, not i, as that is its index in itemsList. i * 3 % 10
        // spreads the ten over ten places, so that neighbours aren't asked for one after the
        // other: i = 1 goes to the fourth place, at x -23.
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, t.Number, -440 + i * 3 % 10 * 139, -265 + i % 2 * 24, 155))];
        // The bag has straps, and the lunch box a handle.
        slots[0].Add(Group("handle", 0, 35, 190, 130, new Shape { Color = Color.Clear, Radius = 50, Border = 26, BorderColor = "#D9772B" }), 0);
        // Index 0 puts the straps behind what the bag already has, as with the handle of the lunch
        // box.
        foreach (var x in new[] { -130, 130 }) slots[2].Add(
            Group("strap", x, 0, 90, 190, new Shape { Color = Color.Clear, Radius = 44, Border = 26, BorderColor = "#2C63AD" }),
            0);
        // Twenty places for ten things and ten copies. The numbers in things and shown together
        // must use 0 to 19 once each: a number left out leaves a null, and one used twice
        // overwrites a node.
        part.itemsList = new Node[20];
        foreach (var (i, thing) in things.Index())
        {
            var (number, slot, place) = shown[i];
            part.itemsList[thing.Number] = homes[i][0];
            // Four copies fit in the school bag and three in each other box, so the middle is 1.5
            // or 1 and the step 92 or 122. That gives -138, -46, 46 and 138 in the bag, and -122,
            // 0 and 122 in the others.
            part.itemsList[number] = slots[slot].Add(Later($"in {slot}: {place}",
                Pic(thing.Picture, (place - (slot == 2 ? 1.5f : 1)) * (slot == 2 ? 92 : 122), 50, 145, new PopUp())));
        }
        // This has to run after the copies are in, so that the front covers their lower edge: they
        // end at y -22.5 and the front reaches up to -15. Only the school bag has a pocket, so its
        // name moves up by 52 to make room.
        foreach (var (i, place) in places.Index())
            slots[i].Add(Group("front", 0, -125, 420, 220,
                new Shape { Color = place.Colour.Lighter(.15f), Bottom = place.Colour.Darker(.05f), Radius = 40, Shadow = 10 },
                i == 2 ? Flat("pocket", 0, -45, 300, 100, "#2C63AD", 26) : null,
                Text(place.Name, 88, 0, i == 2 ? 52 : 0, 400, 130, Color.White, weight: 800)));
        // And the toy box has wheels.
        foreach (var x in new[] { -130, 130 }) slots[1].Add(Pill("wheel", x, -232, 80, 80, "#4A3B77", Pill("hub", 0, 0, 32, 32, Color.White)));
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[9], part.itemsList[13]);
        part.slotsList = slots;
        // The homes follow the boxes, so a thing brought to a box is drawn over it.
        var scene = Scene(part, [Host(), .. slots, .. homes, part.wrongSign = WrongSign(150), part.cursorObj = Later(Finger())]);
        // The counter needs both the finished scene and the part, so it goes on last, and the
        // place is set around the whole.
        return On(Place.SchoolYard, WithCounter(scene, part, Grows.Sandcastle));
    }
}
