/*
 * Builds a nine-part picture lesson set at an airport: the methods V1 to V9 each return the
 * complete node tree of one part. Static helpers such as Hall, Written and Cabin supply recurring
 * pages, and Paint registers the drawn pictures that the parts then use by name. In the exercise
 * parts the questions, cards and nodes come from small tables, and an answer finds its card or
 * drop place through equal strings, so a name changed in one place must be changed in the others.
 * Nodes that an exercise object keeps in its lists are also put into the scene, which is why those
 * lists are filled before the scene is built.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The plane is late, and Fox uses the time to make ten friends.</summary>
public sealed class C12_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the airport", "✈️");

    /// <summary>
    /// One entry for each of V1 to V9, in that order. Each has to agree with the place its method
    /// builds: the second is the bus of V2, the fourth the station of V4, the eighth the space
    /// scene of V8.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Airport,
        Place.Bus,
        Place.Airport,
        Place.Station,
        Place.Airport,
        Place.Island,
        Place.Airport,
        Place.Space,
        Place.Beach,
    ];

    /// <summary>
    /// Runs parallel to Places, nine names for nine parts, so inserting or moving a part means
    /// changing both lists at the same index. The calls to Host() further down name nobody.
    /// </summary>
    public override string[] Hosts => ["pip", "jun", "mei", "bear", "pip", "pip", "mouse", "robot", "fox"];

    /// <summary>
    /// These strings are picture names, not vocabulary: the learner's word for Security is
    /// "security", which is paired with it in words. Paint draws the first four; Luggage is only
    /// referred to here and isn't drawn by Paint. As constants they convert to a Sprite wherever a
    /// picture is expected.
    /// </summary>
    const string Gate = "gate seven", Security = "Fox in the frame", Delayed = "board with a red clock", Ticket = "pass with a plane", Luggage = "luggage-trolley";

    /// <summary>
    /// Shared by the gate sign, the delay picture, the large board and the strip in V5, mostly
    /// beneath white or yellow writing. V2 also uses it as the colour of the digits 5 and 6, so a
    /// much lighter tone would harm both uses.
    /// </summary>
    static readonly Color board = "#25305A";

    /// <summary>
    /// The runtime calls this once, before other code in the module is used, so the names are
    /// registered before any part asks for them. The attribute demands a static method without
    /// parameters or result that is reachable from the module, so it can't become private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Pieces are listed from back to front. The doors stand at -105 and 105 and are 195 wide,
        // so they reach from 7.5 to 202.5 on either side: a gap of 15 between them, and a border
        // inside the frame, whose half width is 230.
        Sprite.Paint(Gate, () =>
        [
            Flat("frame", 0, -60, 460, 460, "#96A5C6", 20),
            Flat("door", -105, -70, 195, 430, "#CFEBFF", 10),
            Flat("door", 105, -70, 195, 430, "#CFEBFF", 10),
            Flat("sign", 0, 215, 260, 160, board, 30).With(Text("7", 150, 0, 0, 240, color: Color.Yellow, weight: 800)),
        ]);
        // The crossbar is 520 wide, from -260 to 260, which is just where the outer edges of the
        // two posts lie (230 plus half of 60). Fox comes last so that he stands in front of the
        // frame.
        Sprite.Paint(Security, () =>
        [
            Flat("left", -230, -20, 60, 540, "#96A5C6", 14),
            Flat("right", 230, -20, 60, 540, "#96A5C6", 14),
            Flat("top", 0, 230, 520, 70, "#5F6779", 14),
            Oval(0, 265, 90, 70, Color.Red),
            Friend("fox", 0, Pose.Cheer, .72f, -290).Feels(Feeling.Surprised),
        ]);
        // The white disc of 170 on the red one of 220 leaves a ring 25 wide. Both hands are drawn
        // from their own zero point and then moved to 110, -80, the middle of the discs, so moving
        // the clock means changing all four positions.
        Sprite.Paint(Delayed, () =>
        [
            Flat("board", 0, 0, 590, 440, board, 40),
            Pic("✈️", -170, 110, 150),
            Text("9", 130, 20, 110, 160, color: Color.Yellow, weight: 800),
            Oval(110, -80, 220, 220, Color.Red),
            Oval(110, -80, 170, 170, Color.White),
            Stroke("M 0 0 L 0 -60", 16, Color.Red).At(110, -80),
            Stroke("M 0 0 L 46 20", 16, Color.Red).At(110, -80),
        ]);
        // The blue band is centred at 125 and 80 high, so it ends at 165, flush with the top of
        // the 330 high card. The printed time 2:45 is the departure time told in V1 and asked for
        // again in V6 and V9.
        Sprite.Paint(Ticket, () =>
        [
            Flat("card", 0, 0, 590, 330, "#FFFDF5", 34),
            Flat("edge", 0, 125, 590, 80, Color.Blue, 30),
            Pic("✈️", -170, -30, 190),
            Text("Seat 7A", 80, 100, -10, 340, weight: 800),
            Text("2:45", 80, 100, -100, 340, color: Color.Orange, weight: 800),
        ]);
    }

    /// <summary>
    /// The params collection lets callers pass single pieces or one bracketed list. The second form
    /// is needed where pieces are spread in from a query, as with the plane windows in V1.
    /// </summary>
    static Node Hall(params IEnumerable<IPiece?> with) => Page(Place.Airport, with);

    /// <summary>What stands on the large board.</summary>
    static Node Written(string line, string more, Color? color = null) => Panel("board", 330, 130, 960, 400, board,
        Text(line, 120, 0, 80, 900, color: Color.White, weight: 800),
        Text(more, 130, 0, -90, 900, color: color ?? Color.Yellow, weight: 800));

    /// <summary>
    /// Each step pairs the spoken lines with the page shown for them. The speaker's string may
    /// carry a feeling after the name, as in "dad surprised". The steps depend on their order: 2:45
    /// is announced first, then ten minutes are added, then two hours. Delays in seconds follow the
    /// spoken words, so spoon, bell and trumpet come at .3, .8 and 1.3. The ten presents start
    /// bobbing .07 apart, the last at .63.
    /// </summary>
    public Node V1() => Story(
        ([("dad surprised", "Who's sitting on our luggage?")],
            Hall(
                Friend("dad", -460, Pose.Push, 1.2f).AtIt().FacingRight(),
                Pic(Luggage, 160, -130, 620),
                Friend("fox", 160, Pose.Sit, .6f, 60, wears: "👑"))),
        ([("pip", "What time does it leave?"), ("dad", "At a quarter to three!")],
            Hall(Friend("pip", -740, Pose.PointUp, 1.15f), Friend("dad", -400, Pose.Point, 1), Written("Flight 7", "2:45").At(400, 130))),
        ([("grandma", "No metal, please, sir!")],
            Hall(Pic(Security, 160, 0, 820), Text("Ring!", 110, 680, 260, 360, color: Color.Red, weight: 800).Comes(.6f))),
        ([("fox shy", "A spoon, a bell, a trumpet …")],
            Hall(
                Friend("fox", -260, Pose.Shoulders, 1.2f, wears: "frying-pan"),
                Flat("belt", 420, -250, 1000, 110, "#5F6779", 30),
                Pic("🥄", 130, -120, 190).Comes(.3f),
                Pic("🔔", 390, -120, 200).Comes(.8f),
                Pic("🎺", 680, -110, 260).Comes(1.3f))),
        ([("owl", "Flight seven has been delayed by ten minutes.")],
            Hall(Pic("📢", -560, 160, 430), Written("Flight 7", "+ 10 minutes", Color.Red))),
        ([("fox happy", "Ten minutes? Then I'll say hello to that family.")],
            Hall(
                Friend("fox", -420, Pose.Wave, 1.25f),
                Friend("👩🏽", 160, Pose.Wave, 1.05f),
                Friend("👦🏽", 460, Pose.Wave, .95f),
                Friend("👧🏽", 720, Pose.Wave, .95f))),
        ([("owl worried", "Flight seven has been delayed by two hours.")],
            Hall(Pic("📢", -560, 160, 430), Written("Flight 7", "+ 2 hours", Color.Red))),
        ([("fox happy", "Two hours? Then we'll sing!")],
            Hall(
                Friend("fox", -640, Pose.PointUp, 1.15f),
                Friend("👩🏽", -280, Pose.Drum, .92f),
                Friend("👨🏿", 60, Pose.Sing, .9f),
                Friend("👦🏻", 380, Pose.Drum, .92f),
                Friend("👵🏼", 710, Pose.Dance, .88f),
                Pic("🎶", 20, 360, 190).Bobs(0, 40, .4f))),
        ([("pip worried", "Fox! Our plane is here! Everybody is on board!")],
            Hall(Friend("pip", -360, Pose.Shout, 1.35f), Pic(Gate, 400, 20, 760))),
        ([("fox friendly", "One moment! I must say goodbye to Maria, Ken, Omar …")],
            Hall(
                Together("fox", Pose.Hug, "👨🏿", -400, 1.1f),
                Friend("👩🏽", 150, Pose.Wave, 1),
                Friend("👦🏻", 450, Pose.Wave, .95f),
                Friend("👵🏼", 730, Pose.Wave, .92f))),
        ([("mei surprised", "Now we're delayed by one fox.")],
            Hall(
            [
                Flat("plane", 200, -20, 1500, 460, "#F4F8FF", 220),
                Flat("stripe", 200, -150, 1500, 50, Color.Blue, 0),
                .. SideBySide(5, 250).Zip(new Sprite[] { "🐻", "🐥", "🐼", "🐭", "🐰" },
                    (x, face) => Pill("window", x + 200, 40, 190, 230, "#BFE6FF", Pic(face, 0, -10, 160))),
                Friend("mei", -720, Pose.Head, 1.1f, wears: "peaked-cap"),
            ])),
        ([("fox happy", "I've made so many friends! May they come, too?")],
            Hall(
            [
                Friend("fox", -520, Pose.Run, 1.3f),
                .. InRows(10, 4, 145, 140, -40, 20).Select((at, i) => Pic("🎁", at.X, at.Y, 145).Bobs(0, 24, i * .07f)),
                Friend("👩🏽", 430, Pose.Run, .95f),
                Friend("👨🏿", 720, Pose.Run, .9f),
            ])));

    /// <summary>
    /// V2 and V8 both build their cards from this table. The names are the answer strings of their
    /// questions, so they must match letter for letter. V8 also picks entries by index (words[3] is
    /// "delayed"), so reordering the rows changes its cards, and removing one breaks it.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] words =
    [
        ("departure", "🛫"),
        ("luggage", Luggage),
        ("gate", Gate),
        ("delayed", Delayed),
        ("boarding pass", Ticket),
        ("arrival", "🛬"),
        ("security", Security),
    ];

    /// <summary>
    /// A card exercise: seven spoken clues, each answered by one card from words. The steps follow
    /// a fixed order, because Knows supplies the questions that are counted later when the album is
    /// filled up.
    /// </summary>
    public Node V2()
    {
        var part = new C12_L12_V2();
        // In each question the second string is the answer and must be a name from words; all
        // seven names are asked once. The first four questions also have to stay in step with the
        // four album pages below.
        part.Knows([.. words.Select(w => (w.Name, (Sprite?)w.Picture))],
            ("It's leaving the ground. Which card is on the board?", "departure", "Have a nice flight!", ""),
            ("Bump! We're back on the ground.", "arrival", "A soft arrival! Everybody claps.", ""),
            ("Ten minutes late! What stands beside flight nine?", "delayed", "It has been delayed. Bear waits in the cake shop.", ""),
            ("Ours is number seven. What do we look for?", "gate", "It's next to gate six. What a surprise!", ""),
            ("It shows your name, your seat and the time.", "boarding pass", "Please don't eat it, Panda.", ""),
            ("It's heavy, and it has wheels, but it can't drive.", "luggage", "That one's mine, with the carrot on it.", ""),
            ("They look into your bag and ask about the pan.", "security", "\"It's for pancakes,\" said Fox at security.", ""));
        // Zip pairs the words with positions in table order and stops at the shorter side, so with
        // an eighth word and the 7 left as it is, that word would silently get no card. Seven
        // cards at four to a row give rows of four and three.
        part.cardTransList = [.. words.Zip(InRows(7, 4, 340, 240, 215, -108), (w, at) => CardNode(w.Name, 315, 230, at.X, at.Y))];
        // The pages follow the first four questions: take-off, landing, the late flight nine, and
        // the door after 5 and 6. The loop below then adds an ear for each remaining question, 7 -
        // 4 = 3, so that the album has one entry per question. If a fifth page is drawn, the 4 in
        // Skip must grow with it.
        var album = PhotoCards.Album(
        [
            Page(new Backdrop(Place.Hills, Mood.Evening), Pic("✈️", -300, -160, 460).Turned(20).Moves(420, 260, .3f, 4)),
            Page(Place.Airport, Pic("✈️", 60, -160, 560).Turned(-20), Pic("💨", -480, -300, 260)),
            Hall(Written("Flight 9", "+ 10 minutes", Color.Red).At(0, 60), Friend("bear", -700, Pose.Shoulders, 1.1f)),
            Hall(
                Friend("pip", -560, Pose.UseATelescope, 1.3f),
                Text("5", 260, -160, 160, 200, color: board, weight: 800),
                Text("6", 260, 200, 160, 200, color: board, weight: 800),
                Text("?", 260, 560, 160, 200, color: Color.Orange, weight: 800)),
        ], y: 283, width: 440);
        // From the fifth question on the child only listens.
        foreach (var _ in part.problems.Skip(4)) album.Add(Later(Pic("👂", 215, 283, 230)));
        // The card nodes are spread in from the part's own list, so the exercise and the scene
        // hold the same objects. Creating the cards anew here would leave the exercise working
        // with nodes that nobody sees.
        return On(Place.Bus, Scene(part, [Host(), album, .. part.cardTransList]));
    }

    /// <summary>
    /// A dragging exercise with things and places. An answer is a number of pairs followed by
    /// thing, place, thing, place: "2,teddy,baby,newspaper,Grandpa" puts the teddy with the baby
    /// and the newspaper with Grandpa. "0" marks a line that is only told and asks for nothing.
    /// Names are compared as written, including the capital in "Grandpa", and can't contain a
    /// comma, since that separates them.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("scarf", "🧣"),
            ("boarding pass", Ticket),
            ("teddy", "🧸"),
            ("suitcase", "🧳"),
            ("spoon", "🥄"),
            ("cake", "🍰"),
            ("newspaper", "📰"),
            ("sunglasses", "🕶️"),
        ];
        (string Name, Node Look)[] places =
        [
            ("counter", AsOne(Flat("", 0, -150, 210, 230, "#5B8FD6", 16), Pic("🛎️", 0, 20, 130))),
            ("belt", AsOne(Flat("", 0, -190, 230, 130, "#5F6779", 50), Flat("", 0, -145, 230, 30, "#3D4457", 15))),
            ("gate", Pic(Gate, 0, -80, 330)),
            ("pilot", Friend("👩🏻‍✈️", 0, Pose.Stand, .72f, -265)),
            ("cook", Friend("👨🏻‍🍳", 0, Pose.Stand, .72f, -265)),
            ("baby", Friend("👶🏻", 0, Pose.SitOnTheGround, .8f, -260)),
            ("Grandpa", Friend("grandpa", 0, Pose.Stand, .74f, -265)),
        ];
        (string Who, string Line, string Answer, string Reply)[] asked =
        [
            ("mei", "Today we help at the airport.", "0", ""),
            ("mei",
                "Snail shows her boarding pass and her luggage. / This goes to the counter, and that goes onto the belt.",
                "2,boarding pass,counter,suitcase,belt", "Snail may go. She needs two hours to the gate."),
            ("mei",
                "These two are lost! / The pilot looks for her sunglasses, and the cook looks for his spoon.",
                "2,sunglasses,pilot,spoon,cook", "Now the sun may come."),
            ("jun", "A loudspeaker! Flight four has been delayed by half an hour.", "0", ""),
            ("mei",
                "Half an hour is long. / Bring the baby a bear and Grandpa a newspaper.", "2,teddy,baby,newspaper,Grandpa",
                "Now it's quiet. Even Grandpa."),
            ("mei",
                "Security, please! / The spoon goes onto the belt, and the boarding pass goes to the gate.",
                "2,spoon,belt,boarding pass,gate", "The spoon is clean, says the machine."),
            ("mei happy", "Very good! Now everybody is in a hurry.", "0", ""),
            ("mei",
                "The cook's neck is cold, and Grandpa is hungry. / Who gets the scarf, and who gets the cake?", "2,scarf,cook,cake,Grandpa",
                "Don't mix them up, Grandpa!"),
            ("mei",
                "Two things are missing! / Grandpa can't find his luggage, and the pilot can't find her bear.",
                "2,suitcase,Grandpa,teddy,pilot", "Pilots have bears, too."),
            ("mei",
                "The cook wants to fly with us, and the pilot wants to read. / But not while she's flying, please!",
                "2,boarding pass,cook,newspaper,pilot", "First she reads, and then she flies."),
            ("mei",
                "Arrival of the cake! / It waits at the gate, and Grandpa already asks for a spoon.", "2,cake,gate,spoon,Grandpa",
                "He was faster than the plane."),
            ("mei proud", "Ready for departure. Thank you, crew!", "0", ""),
        ];
        // The slash stays in the shown text but becomes a plain space in the spoken one, so the
        // voice doesn't meet it. The lines with answer "0" have an empty reply and therefore get
        // null instead of audio. The cards and the draggable nodes are both made from things in
        // the same order, so equal indexes mean the same thing.
        var part = new C12_L12_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line.Replace(" / ", " ", StringComparison.Ordinal), a.Who),
                _answer = a.Answer,
                _extraQuestion = a.Reply,
                _extraAudio = a.Reply == "" ? null : Spoken(a.Reply),
            })],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => DragCard(t.Name, 165, 165, t.Picture))],
        };
        // Kept as an array because it is used twice, for the drop areas and for what stands in
        // them, and the two must share their x. The 7 has to equal the number of places, or Zip
        // drops the surplus.
        float[] row = [.. SideBySide(7, 262)];
        // Each area has a clear shape as its surface and a held-back picture of all eight things,
        // named like the thing, so that whatever is brought can appear there. The sunglasses sit
        // at 75 instead of -70, up at the face rather than in front of the body. Areas 250 wide at
        // a spacing of 262 leave 12 between neighbours.
        PlacesFor(part, [.. places.Zip(row, (place, x) => Group(place.Name, x, 60, 250, 560,
            [new Shape { Color = Color.Clear }, .. things.Select(t => Later(t.Name, Pic(t.Picture, 0, t.Name == "sunglasses" ? 75 : -70, 150)))]))]);
        // The figures come first, then the drop areas, then the things to drag, so that a dragged
        // thing isn't covered. This method doesn't set slotItemList itself, so PlacesFor has to
        // run before the list is read here.
        return On(Place.Airport, Scene(part,
        [
            .. places.Zip(row, (place, x) => Group("there", x, 80, 0, 0, place.Look)),
            .. part.slotItemList,
            .. part.dragItemList.Zip(SideBySide(8, 200), (card, x) => Home(card, x, -268)),
        ]));
    }

    /// <summary>
    /// Two exercises in a row: first the words early, on time and late, then reading the clock. The
    /// second is built completely in advance and hangs on first.next.
    /// </summary>
    public Node V4()
    {
        var first = new C12_L12_V4_1();
        // Null pictures make cards that carry words only. The answer comes from comparing two
        // times: the train left at five and Bear came at ten past, so "late"; the train goes on
        // Friday and it's only Tuesday, so "early".
        var cards = first.Row([("early", null), ("on time", null), ("late", null)],
            ("The train left at five, and Bear came at ten past.", "late", "Bye-bye, train! Bye-bye, Bear!"),
            ("Her train goes on Friday, and today is Tuesday.", "early", "Snail has packed breakfast for four days."),
            ("\"I'll be there at nine,\" it said. And here it is!", "on time", "Good morning, dear bus!"));
        // The album pages follow the order of the three questions in Row: Bear and the train,
        // Snail on the bench, the bus beside a clock at nine. This scene has no backdrop of its
        // own, because both exercises share the one added at the end.
        var pictures = Scene(first,
            Host(),
            PhotoCards.Album(
            [
                Page(Place.Station, Friend("bear", -260, Pose.Run, 1.2f), Pic("🚂", 640, -120, 430)),
                Page(Place.Station, Pic("bench", 60, -190, 620), Friend("snail", 60, Pose.Read, .95f, -180)),
                Page(Place.Street, Pic("🚌", -200, -110, 760), Clock(9, 0, 560, 130, 620)),
            ]),
            Group("cards", 0, 0, 0, 0, cards));
        (string Line, (int Hour, int Minute) From, (int Hour, int Minute) To, string[] Times, string Reply)[] asked =
        [
            ("The train to the sea leaves at two o'clock. It's ten minutes late.",
                (2, 0),
                (2, 10),
                ["1:50", "2:10", "2:30"],
                "Ten past two. Time for an ice cream!"),
            ("\"What time does it leave?\" \"At a quarter to three.\"", (3, 0), (2, 45), ["2:45", "2:15", "3:15"], "A quarter to three. Run!"),
            ("The bus was due at five. It has been delayed by a sheep: five minutes!",
                (5, 0),
                (5, 5),
                ["4:55", "5:50", "5:05"],
                "The sheep says sorry."),
            ("This one comes early! It was four o'clock, and it's ten minutes less.",
                (4, 0),
                (3, 50),
                ["4:10", "3:50", "4:50"],
                "Somebody had the wind behind them."),
            ("Half past six, and the driver needs another quarter of an hour.",
                (6, 30),
                (6, 45),
                ["6:45", "6:15", "7:15"],
                "He's looking for his cap. It's on his head."),
            ("It has been delayed by twenty minutes. It was eight.",
                (8, 0),
                (8, 20),
                ["7:40", "8:40", "8:20"],
                "Twenty past eight, and Bear is asleep."),
        ];
        // Both ToArray calls matter. A lazy query would create new card nodes each time it is
        // read, and the nodes in the exercise's list would then not be the ones in the scene.
        // Subtracting from 90 turns the row of positions into a column that runs the opposite way.
        var rows = asked.Select(a => a.Times.Zip(SideBySide(3, 240), (time, y) => CardNode(time, 420, 190, 610, 90 - y)).ToArray()).ToArray();
        // The answer is put together from the target time and must equal one of the three strings
        // in Times. The :00 format keeps the zero: 5 and 5 give "5:05", where "5:5" would match no
        // card. Cards and nodes are flattened in the same order, three per question, so index 7 is
        // the second card of the third question, "5:50". Wrong times carry the question's reply as
        // well.
        var part = new C12_L12_V4
        {
            firstTime = [.. asked.Select(a => new CustomTimer { __hour = a.From.Hour, __minute = a.From.Minute })],
            secondTime = [.. asked.Select(a => new CustomTimer { __hour = a.To.Hour, __minute = a.To.Minute })],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.To.Hour}:{a.To.Minute:00}"))],
            cards = [.. asked.SelectMany(a => a.Times.Select(time => new Card
            {
                _identifier = time,
                _rightdescription = a.Reply,
                _rightaudio = Spoken(a.Reply),
            }))],
            cardTransList = [.. rows.SelectMany(r => r)],
        };
        // Reaches into the finished cards, so it must come after the list is filled. As the scene
        // uses the same nodes, the larger writing shows there too. A card without a label under
        // face and text would fail here with a null reference.
        foreach (var card in part.cardTransList) card["face"]["text"].Get<Label>()!.FontSize = 110;
        // There is one group per question, holding a clock set to the starting time and its own
        // three cards. The time to be found isn't on the clock; it goes to the exercise through
        // secondTime.
        first.next = Later(Scene(part,
            Host(Pose.Hold, "🧳"),
            Group("clocks", 0, 0, 0, 0,
                asked.Zip(rows, (a, times) => Group("question", 0, 0, 0, 0, [Clock(a.From.Hour, a.From.Minute, -20, 80, 680), .. times])))));
        // Both exercises lie side by side in one scene, the second held back by Later. It must be
        // assigned to first.next before this line, which reads it from there.
        return Scene(new Stages(), new Backdrop(Place.Station, Mood.Evening), pictures, first.next);
    }

    /// <summary>
    /// Five pieces of luggage go onto four belts. An answer is the luggage's name, a comma and the
    /// belt's name, as in "box with a dog,sea". The sea is right twice, for the swimsuit and for
    /// the dog, so a belt isn't used up by one piece.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Inside)[] luggage =
        [
            ("suitcase with gloves", "🧤"),
            ("box with a dog", "🐕"),
            ("suitcase with a map", "🗺️"),
            ("suitcase with a swimsuit", "🩱"),
            ("suitcase with binoculars", "binoculars"),
        ];
        (string Name, Sprite Sign)[] belts = [("sea", "🏖️"), ("snow", "⛷️"), ("jungle", "🌴"), ("city", "🏙️")];
        // The content scales with the luggage and is .52 of its size. At size 240 it is about 125
        // wide and sits 19 below the middle in a suitcase, while the dog sits 53 above the middle
        // of its box. The test is on the picture's name, so changing the dog's emoji in the table
        // means changing it here too.
        static Node Open(Sprite inside, float x, float y, float size) => Group("open", x, y, 0, 0,
            Pic(inside.Name == "🐕" ? "open-box" : "open-suitcase", 0, 0, size), Pic(inside,
                0,
                size * (inside.Name == "🐕" ? .22f : -.08f),
                size * .52f));
        (string Who, string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("pip", "I've packed my swimsuit and a bucket.", "suitcase with a swimsuit,sea", "Departure for the beach!", "There's no sand there."),
            ("mum", "There are four pairs of gloves in mine.", "suitcase with gloves,snow", "Brrr! Have fun!", "Who needs gloves in that place?"),
            ("dad",
                "Mine has binoculars and a mosquito net in it.", "suitcase with binoculars,jungle", "Say hello to the sloth.",
                "Mosquitoes wouldn't like it there."),
            ("mei",
                "I only need a map of the museums.", "suitcase with a map,city", "Look left before you cross!",
                "Have you ever seen a museum on a tree?"),
            ("jun",
                "My luggage barks. It wants to dig holes and chase waves.", "box with a dog,sea", "The dog has a better seat than I have.",
                "Waves, remember?"),
        ];
        var part = new C12_L12_V5
        {
            problems = [.. asked.Select(a =>
            {
                // The replies are split up: the one for a wrong answer is added to the question
                // here, and the one for a right answer goes onto the luggage's card below.
                var question = a.Who.Asks(a.Line, a.Answer);
                (question._wrongDescription, question._wrongAudio) = (a.Wrong, Spoken(a.Wrong));
                return question;
            })],
            dragItems = [.. luggage.Select(l =>
            {
                // Finds the question by the start of its answer: "suitcase with a map" meets
                // "suitcase with a map,city" and gets "Look left before you cross!". Each piece of
                // luggage needs a question, since First throws when nothing matches, and no name
                // may be the beginning of another, or the wrong reply could be taken.
                var reply = asked.First(a => a.Answer.StartsWith(l.Name, StringComparison.Ordinal)).Right;
                return new Card { _identifier = l.Name, _rightdescription = reply, _rightaudio = Spoken(reply) };
            })],
            dragItemList = [.. luggage.Select(l => Group(l.Name,
                0, 0, 250, 230, new Shape { Color = Color.Clear },
                Open(l.Inside, 0, 0, 240),
                WrongSign(120)))],
        };
        // Each belt holds a held-back copy of all five pieces, already open and with a wrong sign,
        // because a piece may also be dropped on a belt where it doesn't belong. The copies carry
        // the luggage's name, so they can be told apart.
        PlacesFor(part, [.. belts.Zip(SideBySide(4, 350), (belt, x) => Group(belt.Name, x + 215, 130, 320, 420,
            [
                new Shape { Color = Color.Clear },
                Flat("belt", 0, -130, 320, 120, "#5F6779", 50),
                Panel("sign", 0, 120, 210, 190, Color.White, Pic(belt.Sign, 0, 0, 165)),
                .. luggage.Select(l => Later(l.Name, Open(l.Inside, 0, -60, 200).With(WrongSign(120)))),
            ]))]);
        // The small pictures on the strip follow the order of the questions, not that of the
        // luggage table: swimsuit, gloves, binoculars, map, dog. Each is found through the start
        // of the answer and is held back at first. The belts, the strip and the luggage row are
        // all shifted by 215, which leaves room for the host on the left.
        return On(Place.Airport, Scene(part,
        [
            Host(),
            .. part.slotItemList,
            Flat("board", 215, 470, 1060, 150, board, 30),
            Group("list", 215, 462, 0, 0,
                asked.Zip(
                    SideBySide(5, 200),
                    (a, x) => Later(Pic(luggage.First(l => a.Answer.StartsWith(l.Name, StringComparison.Ordinal)).Inside, x, 0, 100)))),
            .. part.dragItemList.Zip(SideBySide(5, 280), (card, x) => Home(card, x + 215, -240)),
        ]));
    }

    /// <summary>
    /// The island counterpart of Hall, for the sheet in V6 that plays after landing.
    /// </summary>
    static Node Isle(params IEnumerable<IPiece?> with) => Page(Place.Island, with);

    /// <summary>
    /// Square brackets mark the words to be filled in, two on each of the six sheets. They are part
    /// of the text itself, so a bracket lost in editing also loses a gap. The pictures hint at the
    /// missing words: Pip runs beside the waves for "sea".
    /// </summary>
    public Node V6() => WrittenSheets.Of(new C12_L12_V6(), new C_Btn_Submit1(), Place.Island, hints: true,
        ("",
            ["Flight 7 to the island:", "[departure] at 2:45 from [gate] number 7."],
            Hall(Written("Island", "2:45").At(-60, 60), Pic("✈️", 700, -100, 330)),
            ""),
        ("",
            ["The plane has been [delayed]", "by ten [minutes]. Bear is happy."],
            Hall(Pic(Delayed, -300, 0, 760), Friend("bear", 480, Pose.Eat, 1.25f, holds: "🍰")),
            ""),
        ("", ["The woman at [security]", "found a [pan] under my hat."], Hall(Pic(Security, 0, 0, 960)), ""),
        ("",
            ["Our [luggage] has seven suitcases", "and one [fox] on top."],
            Hall(Pic(Luggage, 0, -110, 760), Friend("fox", 0, Pose.Sit, .8f, 90)),
            ""),
        ("",
            ["I've lost my boarding [pass].", "I think I've [eaten] it."],
            Hall(Friend("panda", -240, Pose.Eat, 1.35f, holds: Ticket), Pic("crumbs", 420, -180, 430)),
            ""),
        ("",
            ["After our [arrival] we ran", "to the [sea]. Love, Pip"],
            Isle(Friend("pip", -360, Pose.Run, 1.3f), Friend("fox", 60, Pose.Run, 1.2f), Pic("🌊", 620, -120, 560)),
            ""));

    /// <summary>Inside the plane, with what the windows show.</summary>
    static Node Cabin(Sprite? outside, params IEnumerable<IPiece?> with) => Page(Place.Airport,
    [
        Flat("wall", 0, 60, 2000, 1000, "#F1F5FB", 0),
        Flat("floor", 0, -440, 2000, 260, "#8FA3BC", 0),
        .. SideBySide(4, 470).Select(x => Pill("window",
            x, 210, 230, 300, "#BFE6FF",
            outside is null ? null : Pic(outside, 0, -40, 150)).Edged(16, "#C9D3E6")),
        Flat("seat", -300, -190, 430, 330, "#3D7FC0", 60),
        Flat("seat", 330, -190, 430, 330, "#3D7FC0", 60),
        .. with,
    ]);

    /// <summary>
    /// The first argument of Cabin is what all four windows show, and null leaves them empty. The
    /// pages' own pieces come after the cabin's, so the raised seat in the second step covers the
    /// fixed one at the same x of 330. The ants must be in the windows before the last step, where
    /// the bread between them shows that the plane is still on the ground.
    /// </summary>
    public Node V7() => Story(
        ([("mouse friendly", "Excuse me, my boarding pass says that this is my seat.")],
            Cabin(null, Friend("bear", 330, Pose.Sit, 1.1f, -300), Friend("mouse", -420, Pose.Hold, 1.4f, holds: Ticket))),
        ([("bear shy", "I'm sorry, I can't get up. The seat is coming with me.")],
            Cabin(null,
                Flat("seat", 330, -80, 460, 330, "#3D7FC0", 60),
                Friend("bear", 330, Pose.Shoulders, 1.1f, -280),
                Friend("mouse", -420, Pose.Head, 1.4f))),
        ([("mouse happy", "Then I'll sit on your head. Now I have a window!")],
            Cabin(null, Friend("bear", 200, Pose.Sit, 1, -320).Looks(0, -8), Friend("mouse", 200, Pose.Sit, .75f, 160))),
        ([("bear worried", "Is it far down?")],
            Cabin("🐜", Friend("bear", 0, Pose.Eyes, 1.15f, -320), Friend("mouse", 560, Pose.UseATelescope, 1.25f))),
        ([("mouse surprised", "The cars are as small as ants.")],
            Cabin("🐜",
                Friend("mouse", -300, Pose.Point, 1.6f),
                Pill("window", 420, 130, 620, 640, "#BFE6FF", Pic("🐜", -140, -90, 190), Pic("🐜", 120, -130, 190)).Edged(24, "#C9D3E6"))),
        ([("bear laughs", "Oh, those are ants. We haven't left yet.")],
            Cabin(null,
                Friend("bear", -420, Pose.Laugh, 1.2f),
                Pill("window", 330, 130, 800, 560, "#BFE6FF",
                    Pic("🐜", -190, -120, 190),
                    Pic("🍞", 0, -70, 230),
                    Pic("🐜", 190, -120, 190)).Edged(24, "#C9D3E6"))));

    /// <summary>
    /// Uses all seven words again, but lays the cards in a different order from the questions, so
    /// the row doesn't give the answers away. The rocket has eight states, one for the start and
    /// one for each answer; only state 0 isn't held back. Its height is -230 + done * 78, so it
    /// climbs from -230 to 316, and the flame is missing only at the start.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] cards = [words[3], words[4], words[0], words[6], words[5], words[1], words[2]];
        const string opening = "Rocket airport, good morning! Answer well, and you fly.";
        var part = new C12_L12_V8
        {
            obj = [.. Enumerable.Range(0, 8).Select(i => i == 0 ? Rocket(0) : Later(Rocket(i)))],
        };
        // The questions follow a journey from the boarding pass to the landing on the moon. Adding
        // one also calls for another rocket state, since the range of 8 is the number of questions
        // plus one.
        part.Knows([.. cards.Select(c => (c.Name, (Sprite?)c.Picture))],
            ("This says which seat is yours.", "boarding pass", "Seat one. There's only one.", ""),
            ("Walk through the frame, please. No pans!", "security", "Silence! Well done.", ""),
            ("Put it on the belt. It's too heavy for your arms.", "luggage", "On the moon it'll be light.", ""),
            ("Look for the door with a number.", "gate", "Mind the stars, please.", ""),
            ("Wait! The moon isn't ready. We're ten minutes late.", "delayed", "The moon is brushing its teeth.", ""),
            ("All engines on! We're leaving the Earth.", "departure", "Three, two, one, whoosh!", ""),
            ("Soft, softer, bump! Welcome to the moon!", "arrival", "It smells of cheese.", ""));
        // The positions are paired with cards, not with words, so the layout keeps the mixed
        // order. The 7 must follow the length of cards.
        part.cardTransList = [.. cards.Zip(InRows(7, 4, 260, 250, -20, 100), (c, at) => CardNode(c.Name, 235, 225, at.X, at.Y))];
        // The rocket states come straight from part.obj, so the exercise can switch the very nodes
        // on the page. The separate "fall" piece is held back, points downwards and moves from 260
        // to -240. After supplies the robot's greeting page with the opening line.
        return On(Place.Space, Scene(part,
        [
            Host(),
            Pic("🌕", 840, 430, 200),
            Group("rocket", 0, 0, 0, 0, part.obj),
            Later("fall", AsOne(Pic("🚀", 740, 260, 260).Turned(-135).Moves(740, -240, .1f, 1.2f))),
            .. part.cardTransList,
        ])).After(([("robot friendly", opening)], Page(Place.Space, Friend("robot", -360, Pose.Wave, 1.25f), Pic("🚀", 380, -20, 620).Turned(45))));

        // It rises with every answer.
        static Node Rocket(int done) => Group("stage", 740,
            -230 + done * 78, 0, 0,
            done == 0 ? null : Pic("🔥", 0, -130, 120).Turned(-180),
            Pic("🚀", 0, 0, 290).Turned(45));
    }

    /// <summary>
    /// Ten sentences, each with one word in brackets, look back on the lesson. The brackets hold
    /// the form the sentence needs, so "departures" and "arrivals" differ from the names in words.
    /// Where a clock is shown it must agree with the sentence: 8:45 for a quarter to nine, 2:45 for
    /// a quarter to three.
    /// </summary>
    public Node V9() => new C12_L12_V9().Closes(Place.Beach, Staging.Bus, Grows.Sandcastle,
    [
        ("What time does the boat [leave]? At a quarter to nine.", Page(Place.Sea, Pic("⛴️", -420, -60, 760), Clock(8, 45, 460, 60, 780))),
        ("It has been [delayed] by ten minutes, so we can buy sandwiches.", Hall(Pic(Delayed, -320, 20, 700), Pic("🥪", 460, -120, 460))),
        ("The board with the rising plane shows all [departures].", Hall(Pic("🛫", 0, 0, 860))),
        ("Grandma is waiting for us at [arrivals]. She has balloons.",
            Hall(Friend("grandma", -160, Pose.Wave, 1.3f), Pic("🎈", 330, 130, 460), Pic("🎈", 600, 60, 430))),
        ("Our plane is at [gate] seven.", Hall(Pic(Gate, 0, 0, 940))),
        ("My [luggage] is the green suitcase with the sticker.", Hall(Pic(Luggage, 0, -60, 860))),
        ("At [security] they looked into my lunch box.", Hall(Pic("lunch-box", 260, -100, 600), Friend("👮🏻", -420, Pose.Eyes, 1.2f))),
        ("Show your boarding [pass], please!", Hall(Pic(Ticket, 0, 0, 900))),
        ("It's 2:45: it's a [quarter] to three.", Page(Place.Station, Clock(2, 45, 0, 30, 860))),
        ("Please fasten your seat [belt]. We're going down now.", Cabin(null, Pic("seat-belt", 0, -60, 760))),
    ]).Ends("fox", "Look, my ten friends have come, too!");
}
