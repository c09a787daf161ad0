/*
 * Describes a lesson about a postman: its cover, words and phrases, and methods that each build
 * the scene of one activity. Most of the games keep their rounds or houses in one array of tuples
 * and derive cards, slots, questions and pictures from it, so rows can be changed in one place but
 * their order counts. The scenes are joined to the game classes by node names such as "right",
 * "hands" and "found", and by answers like "letter,23", which name an item and its place. Settle
 * arranges the homes for V3 as well as V8. Paint registers the drawn pictures by name before any
 * scene asks for them.
 */
namespace Kestova.Camps;

/// <summary>Fox is the postman, and the wind has his letters.</summary>
public sealed partial class C4_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fox is the postman", "📮");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Street,
        Place.Meadow,
        Place.Market,
        Place.Garden,
        Place.Street,
        Place.Hills,
        Place.Street,
    ];

    /// <summary>
    /// Has eight entries like Places; the two go together by position only.
    /// </summary>
    public override string[] Hosts => ["fox", "fox", "fox", "fox", "snail", "fox", "fox", "fox"];

    /// <summary>
    /// Internal and not private because C4_L04_V8 needs TheLetter for the one that flies.
    /// </summary>
    internal const string TheLetter = "✉️", TheParcel = "📦", Postbox = "📮";

    /// <summary>
    /// V6 asks for exactly these five and takes its wrong choices from them too, so a changed word
    /// has to be changed there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("letter", TheLetter),
        new("parcel", TheParcel),
        new("postbox", Postbox),
        new("street", "🏘️"),
        new("postman", "fox postman"),
    ];

    public override Phrase[] Phrases => [("This is for number twenty-three.", "blackboard 23"), "How many letters are there?"];

    public override Phrase[] Tale => ["Fox is the postman today.", "The wind blows his letters down the street, and all the neighbours run after them."];

    // Blown away, one after the other.
    static Node[] Flying(float from, float y) =>
        [.. Enumerable.Range(0, 5).Select(i => Pic(TheLetter, from + i * 150, y + i * 67 % 260, 190).Turned(i * 50).Moves(from + 260 + i * 170, y + 60 + i * 67 % 260, .1f * i, 3).Turns(i * 50 + 220, .1f * i, 3))];

    /// <summary>
    /// The cake's place and size are shares of the letter's size, so it stays in the same corner at
    /// any scale: on a letter of 900 it is 270 big and sits at 234, 72.
    /// </summary>
    static Node BirthdayLetter(float x, float y, float size) => AsOne(Pic(TheLetter, 0, 0, size), Pic("🎂", size * .26f, size * .08f, size * .3f)).At(x, y);

    /// <summary>
    /// Each row is a speaker with a mood, a line and its picture; the inner brackets gather rows
    /// that belong together. Where things travel together their moves have to match: the cart goes
    /// from 0 to -80 and Fox from -300 to -380 with the same timing, so he stays between the
    /// shafts.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
    [
        ("fox", "Good morning! I'm the postman today.", View(Place.Street, 1.2f, 0, 60,
            Pic(Postbox, -560, -130, 620),
            Friend("fox", 230, Pose.Wave, 1.75f, -640, wears: "peaked-cap"))),
        ("fox", "I have letters and parcels for everybody!", Page(Place.Street,
            AsOne(
                Pic(TheLetter, 390, 130, 260).Turned(14),
                Pic(TheParcel, 190, 150, 330),
                Pic("🎁", 540, 130, 230),
                Pic(TheParcel, 200, 380, 190).Turned(-6),
                Pic("wooden-cart", 270, -210, 820)).Moves(-80, 0, .2f, 2),
            // He walks between the shafts.
            Friend("fox", -300, Pose.Run, 1.2f, -420, wears: "peaked-cap").Feels(Feeling.Effort).Moves(-380, -420, .2f, 2))),
    ],
    [
        ("fox scared", "Number twenty-three. This letter is for … Oh no! The wind!", Page(Place.Street,
        [
            Front(23, 690, 540),
            Pic("blowing-cloud", -690, 190, 520).Moves(-600, 190, .1f, 1.5f),
            Friend("fox", 60, Pose.Catch, 1.2f, -420, TheLetter, "peaked-cap"),
            .. Flying(40, -190),
        ])),
    ],
    [
        ("fox", "Stop! Come back, letters!", Page(Place.Hills,
        [
            Friend("fox", -560, Pose.Run, 1.25f, -420, wears: "peaked-cap").Moves(-230, -420, .1f, 3),
            .. Flying(40, -60),
        ])),
        ("rabbit", "Run! We can help you, Fox!", View(Place.Hills, 1.2f, 0, 60,
            Friend("mouse", -700, Pose.Run, .9f, -330).Moves(-560, -330, .1f, 3),
            Friend("bear", -260, Pose.Run, 1.1f, -360).Moves(-120, -360, .1f, 3),
            Friend("rabbit", 300, Pose.Run, 1.45f, -440).Moves(430, -440, .1f, 3))),
    ],
    [
        ("bear", "I have one! It's on my nose.", View(Place.Park, 1.3f, 0, 60,
            Friend("bear", 0, Pose.Toes, 1.9f, -820).FacingRight().OnFace(Pic(TheLetter, 0, 0, 0).Turned(-8), .2f, .36f))),
        ("mouse effort", "I have two! They are so big!", Page(Place.Park,
            Pic(TheLetter, -330, -60, 640).Turned(8).Bobs(0, 40, .3f),
            Pic(TheLetter, 330, -60, 640).Turned(-8).Bobs(0, 40, .6f),
            Friend("mouse", 0, Pose.Cheer, 1.35f, -430))),
    ],
    [
        ("fox", "Thank you! Now I have all the letters. One, two, three … ten!", Page(Place.Meadow,
        [
            Friend("fox", -690, Pose.Count, 1.15f, -400, wears: "peaked-cap"),
            // The wind can't have them any more.
            Cord("#A9744D", 10, [new(-430, 300), new(250, 270), new(960, 300)]),
            Cord("#A9744D", 10, [new(-430, 40), new(250, 10), new(960, 40)]),
            .. InRows(10, 5, 270, 260, 250, 60).Select((at, i) => AsOne(Pic(TheLetter, at.X, at.Y, 250), Plate(i + 1, at.X, at.Y - 100, 62)).Comes(.1f + i * .15f)),
        ])),
        ("snail worried", "Is there a letter for me?", View(Place.Meadow, 1.4f, 0, 80,
            Friend("fox", -640, Pose.Shrug, 1, -330, wears: "peaked-cap"),
            Friend("snail", 230, size: 3.1f, y: -480))),
    ],
    [
        ("fox", "Yes, Snail! A very, very big one.", Page(Place.Garden,
            BirthdayLetter(-150, 130, 900).Bobs(0, 30, .5f),
            Friend("fox", -150, Pose.Climb, 1, -520, wears: "peaked-cap").AtIt(),
            Friend("snail", 640, size: 1.8f, y: -420))),
        ("snail", "It says: happy birthday! And it's a nice roof, too.", Page(Place.Garden, Mood.Rain,
            Friend("snail", -60, size: 3, y: -470),
            BirthdayLetter(-250, 275, 520).Turned(-6).Trembles(.4f),
            Friend("🐞", 640, Pose.Stand, .8f, -430))),
    ]);

    // Who lives behind the five doors, and what comes for them.
    public Node V2()
    {
        (int Number, string Name, Sprite Post, Node Looks, Node Opens)[] houses =
        [
            (23, "letter", TheLetter, LooksOut("bear", -318, .74f), AsOne(AtDoor(23, "bear", Pose.Hold), Pic("💛", 130, 120, 110).Moves(170, 300, .2f, 1.6f).Leaves(1.8f))),
            // The carrots have come through the paper.
            (32, "parcel", TheParcel, LooksOut("rabbit", -250, .58f), AsOne(AtDoor(32, "rabbit", Pose.Hold), Pic("🥕", 105, -190, 130).Turned(-30), Pic("🥕", -95, -200, 120).Turned(40))),
            // Only her ears are to be seen.
            (13, "card", "💌", LooksOut("mouse", -412), AsOne(AtDoor(13, "mouse", Pose.Hold), Pic("🧀", 150, -330, 150).Comes(.5f))),
            (50, "present", "🎁", LooksOut("panda", -340), AsOne(AtDoor(50, "panda", Pose.Hold, wears: "king's crown"), new Confetti(), Pic("🎈", 150, 150, 200).Bobs(0, 40, .3f))),
            (30, "newspaper", "📰", LooksOut("grandpa", -310), AsOne(AtDoor(30, "grandpa", Pose.Hold), Friend("🐈", 150, Pose.Sit, .6f, -400))),
            // Nobody asks for this one: it's there to choose from when only the present is left.
            (15, "box", "grandma's parcel", LooksOut("owl", -330), AtDoor(15, "owl", Pose.Hold)),
        ];
        // Three doors are near at a time.
        const float wide = 420;
        // The doors are 420 apart, which is the width of a front, so the three stand wall to wall.
        // Change wide and these have to follow.
        float[] xs = [-110, 310, 730];
        var fox = Friend("fox", -790, Pose.Point, .74f, -420, wears: "peaked-cap");
        // The first three questions have no answer and are only told: introEndNum is the index of
        // the last of them, and StartTutorial reads a target for each index up to it, so t_targets
        // needs at least three. The stops are 235 left of the doors, at -345, 75 and 495, so Fox
        // doesn't hide who looks out. Afterwards he goes to initPos, which is where he began.
        var part = new C4_L04_V2
        {
            isTutorial = true,
            introEndNum = 2,
            henry = fox,
            initPos = Group("home", -790, -420, 0, 0),
            t_targets = [.. xs.Select(x => Group("stop", x - 235, -420, 0, 0))],
            problems =
            [
                Ask("This is number twenty-three."), Ask("And this is number thirty-two."), Ask("Who lives at number thirteen? I can only see two ears."),
                Ask("The parcel is for number thirty-two.", "parcel,32"),
                Ask("The letter is for number twenty-three.", "letter,23"),
                Ask("The newspaper is for number thirty. Three, zero!", "newspaper,30"),
                Ask("The card is for number thirteen. One, three!", "card,13"), Ask("And the present is for number fifty!", "present,50"),
            ],
        };
        // Cards, items and slots are all made from houses in its order, so one index means the
        // same house in each list. The answer "parcel,32" names the card first and then the slot.
        part.dragItems = [.. houses.Select(h => new Card { _identifier = h.Name })];
        part.dragItemList = [.. houses.Select(h => Taker(h.Name, h.Post, 195, WrongSign(130)))];
        // Has to come before the scene is put together, because the street below takes its slots
        // from part.slotItemList.
        PlacesFor(part, [.. houses.Select(h =>
        {
            // Everybody holds it before the tummy.
            var opens = Later(AsOne(h.Opens).At(0, 60));
            // ClickedRight looks for the name "hands" and lays the item in there. Occupied is
            // given the hidden picture that belongs to a full slot, so the door opens through the
            // hands and not through the question.
            var hands = Group("hands", 0, -165, 200, 200, new Occupied { Full = opens });
            return Group($"{h.Number}", 0, -60, 330, 480, new Shape { Color = Color.Clear }, opens, hands);
        })]);
        // All the post is on his cart: what is asked for first lies on top.
        (int House, float X, float Y)[] load = [(3, -545, -180), (5, -390, -185), (2, -545, -20), (4, -390, -25), (0, -545, 135), (1, -390, 135)];
        // First has an entry for each of the eight questions and names the house that takes the
        // leftmost place. At question 5, the newspaper, it is 2, so houses 2, 3 and 4 (numbers 13,
        // 50 and 30) stand at -110, 310 and 730 and the others are off. The house asked for must
        // be among those three. Zip pairs each house with the slot of the same index.
        return On(Place.Street, Scene(part,
        [
            Group("street", 0, 0, 0, 0, [new NextDoors { Places = xs, First = [0, 0, 0, 0, 0, 2, 2, 3] },
                .. houses.Zip(part.slotItemList, (h, place) => Group("house", 0, 0, 0, 0, Front(h.Number, 0, wide), h.Looks, place))]),
            Pic("wooden-cart", -500, -290, 470),
            Group("post", 0, 0, 0, 0, load.Select(at => Group($"home of {houses[at.House].Name}", at.X, at.Y, 195, 195, part.dragItemList[at.House]))),
            part.initPos,
            .. part.t_targets,
            fox,
        ]));
    }

    /// <summary>
    /// Without a post of their own they hold a plain letter.
    /// </summary>
    static Node Reads(string who, float x, float size, Sprite? post = null) => Friend(who, x, Pose.Hold, size, -400, post ?? TheLetter);

    /// <summary>
    /// Two points lead down from the door, then 23 more go left in steps of 50, from 520 to -580,
    /// in a gentle wave. The shift moves the first two sideways and the rest upwards, so that
    /// several cords laid over each other make the paper, its edge and its lines.
    /// </summary>
    static IEnumerable<Vector2> LongLetter(float up) =>
        [new(560 + up, -190), new(556 + up, -260), .. Enumerable.Range(0, 23).Select(i => new Vector2(520 - i * 50, -335 + up + 22 * MathF.Sin(i * .7f)))];

    // A letter for each place in the world. Whoever gets it comes out.
    public Node V3()
    {
        (int Number, string Line, Node Letter, Node Page)[] post =
        [
            (20, "This letter is for number twenty.", Pic(TheLetter, 0, 0, 270), Page(Place.Meadow,
                Home(12, "🏠", 330, 0, 620), Home(22, "🏠", 330, 0, 620),
                Home(20, "🏠", 330, 0, 620, Reads("panda", 330, .95f), Pic("💛", 600, -60, 170).Moves(640, 120, .3f, 2)))),
            (12, "Number twelve has a letter from the sea.", AsOne(Pic(TheLetter, 0, 0, 270), Pic("🐚", 60, -40, 130), Pic("💧", -80, -90, 90)), Page(Place.Beach,
                Home(21, "⛵", 330, 60, 760), Home(20, "⛺", 330, 60, 760),
                Home(12, "lighthouse", 330, 60, 760, Reads("zarir", 430, .9f, "🐚"), Pic("💦", 640, -120, 230).Comes(.4f), Pic("🐟", 650, -20, 150).Moves(740, -370, .4f, .9f)))),
            (32, "A very long letter for thirty-two!", AsOne(Scenic.Box(0, -130, 150, 320, 10, Color.White, "#E3EAF3"), AsOne(Enumerable.Range(0, 4).Select(i => Scenic.Box(0, -100 - i * 50, 100, 9, 4, "#9DB4D6"))), Pic(TheLetter, 0, 0, 270)), Page(Place.Mountains,
                Home(23, "mountain-hut", 560, 20, 700), Home(33, "mountain-hut", 560, 20, 700),
                Home(32, "mountain-hut", 560, 20, 700,
                    Friend("rabbit", 560, Pose.Hold, .95f, Feet),
                    // Down to the ground, and on over the grass to Fox's feet.
                    AsOne(
                        Cord("#C9D6E8", 96, LongLetter(-8)),
                        Cord("#FFFFFF", 88, LongLetter(0)),
                        Cord("#9DB4D6", 6, LongLetter(14)),
                        Cord("#9DB4D6", 6, LongLetter(-14)))))),
            (13, "This one smells of cheese. It's for thirteen!", AsOne(Pic(TheLetter, 0, 0, 270), Pic("🧀", 50, 20, 150)), Page(Place.Garden,
                Home(30, "⛺", 500, 30, 780), Home(33, "🏠", 500, 30, 780),
                Home(13, "boot house", 500, 30, 780, Reads("mouse", 330, 1.15f, "🧀")))),
            (23, "Wake up, number twenty-three!", AsOne(Pic(TheLetter, 0, 0, 270), Pic("⏰", 60, 20, 140)), Page(Place.Mountains, Mood.Snow,
                Home(32, "igloo", 530, 0, 800), Home(22, "mountain-hut", 530, 0, 800),
                Home(23, "cave", 530, 0, 800, Friend("bear", 560, Pose.WakeUp, 1, Feet), Pic("⏰", 230, -290, 270).Trembles(.2f).Trembles(1.2f)))),
            (14, "We are in the next street. Hello, fourteen!", AsOne(Pic(TheLetter, 0, 0, 270), Pic("💛", 50, 10, 110)), Page(Place.Street, Mood.Evening,
                Home(40, "post-office", 330, 0, 620), Home(41, "library", 330, 0, 620),
                Home(14, "🏠", 330, 0, 620, Reads("mei", 330, 1), Pic("💛", 560, -60, 150).Moves(590, 130, .3f, 2)))),
            (50, "Five, zero! Here you are, number fifty.", AsOne(Pic(TheLetter, 0, 0, 270), Pic("👑", 50, 10, 130)), Page(Place.Hills, Mood.Evening,
                Home(15, "windmill", 500, 60, 820), Home(40, "scenery/cottage", 500, 60, 820),
                Home(50, "🏰", 500, 60, 820, Friend("grandma", 130, Pose.Hold, 1.05f, Feet, TheLetter, "king's crown")))),
            (44, "Two fours! This is for number forty-four.", AsOne(Pic(TheLetter, 0, 0, 270), Pic("❄️", 50, 10, 130)), Page(Place.Snow, Mood.Evening,
                Home(14, "igloo", 330, -60, 620), Home(40, "igloo", 330, -60, 620),
                Home(44, "igloo", 330, -60, 620, Friend("🐧", 330, Pose.Hold, 1.1f, Feet, TheLetter), Pic("❄️", 560, 40, 130).Moves(600, -330, .2f, 2)))),
            (15, "It's for fifteen, not for fifty!", AsOne(Pic(TheLetter, 0, 0, 270), Pic("🌙", 50, 10, 130)), Page(Place.Forest, Mood.Night,
                Home(50, "scenery/oak", 520, 60, 800), Home(14, "scenery/oak", 520, 60, 800),
                Home(15, "scenery/oak", 520, 60, 800, Scenic.Box(520, -52, 330, 36, 18, "#9A6A43", "#6F4A2E"), Friend("owl", 520, Pose.Hold, .72f, -40, TheLetter).Floating()))),
            (41, "And the last one is for forty-one.", AsOne(Pic(TheLetter, 0, 0, 270), Pic("🥚", 50, 10, 130)), Page(Place.Farm, Mood.Evening,
                Home(14, "scenery/cottage", 500, 40, 760), Home(44, "🏠", 500, 40, 760),
                Home(41, "scenery/barn", 500, 40, 760, Reads("pip", 500, 1.2f), Pic("🐣", 220, -320, 220).Comes(.5f)))),
        ];
        // The factor makes the wanted home 380 wide, and the other two on the page take the same
        // one; a home 760 wide would be halved. It is looked up by its number on its own page, so
        // that number has to occur there. PlaceFor must give an index from 0 to 2, as there are
        // three places.
        foreach (var (i, (number, _, _, page)) in post.Index())
            Settle(page, 380 / page[$"{number}"].Size.X, [-120, 305, 730], (number, FewAtOnce.PlaceFor(i, 3)));
        var part = new C4_L04_V3 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.dragItems = [new Card { _identifier = "letter" }];
        // There is just one item for all ten questions, and only the picture in it changes with
        // the question. That is why every answer begins with "letter".
        part.dragItemList = [Loose("letter", WithEachQuestion(post.Select(p => p.Letter)), 250)];
        part.problems = [.. post.Select(p => Ask(p.Line, $"letter,{p.Number}"))];
        // Thirty homes in a row, three from each page. A number can occur on several pages, as 20
        // does on the first two, so to get at one certain home go through its page.
        PlacesFor(part, [.. post.SelectMany(p => p.Page.Children.Where(home => home.Child("right") is not null))]);
        part.sc_1 = WithEachQuestion(post[..5].Select(p => p.Page)).Fill();
        // The five empty nodes stand for the questions of sc_1, so that the sixth page is at index
        // 5. C4_L04_V3 changes over at that same number.
        part.sc_2 = Later(WithEachQuestion([.. post[..5].Select(_ => AsOne()), .. post[5..].Select(p => p.Page)]).Fill());
        // Takes the item out of dragItemList, so the list must be filled by now. The loop below
        // ties this node to the "found" of each wanted home; the other homes get nothing.
        var home = Group("home of letter", -480, -90, 270, 230, part.dragItemList[0]);
        // Whoever has got it holds it now.
        foreach (var (number, _, _, page) in post) page[$"{number}"]["found"].Add(new Instead { of = home });
        return Scene(part, part.sc_1, part.sc_2, Friend("fox", -770, Pose.Point, .95f, Feet, wears: "peaked-cap"), home);
    }

    // Thirty letters lie in a cabinet, five upon five, and each knows its number.
    public Node V4()
    {
        (string Who, string Line, string Answer)[] lines =
        [
            ("fox", "Five, ten, fifteen, twenty, twenty-five, thirty letters!", "5,10,15,20,25,30"),
            ("rabbit", "I can count in tens: ten, twenty, thirty!", "10,20,30"),
            ("fox", "How many letters are there? Count in fives!", "5,10,15,20,25,30"),
            ("rabbit", "And now count in tens!", "10,20,30"),
        ];
        // Each friend has a pile of five, and every letter has its number on its edge.
        string[] helpers = ["mouse", "pip", "bear", "panda", "owl", "zarir"];
        // With four colours, letters that touch always differ: the next one in a pile is 1 further
        // on, and the one beside it in the next pile is 5 further, which leaves 1 again.
        Color[] papers = ["#FFC2D4", "#BFE3FF", "#FFE59A", "#C5EDB6"];
        // A letter is 146 high but counts as only 76, the strip that shows. Letter hangs it 35
        // lower than its group, so the upper edges meet (-35 + 73 = 38, half of 76), and the
        // number, 35 above the letter's middle, comes to the middle of the strip.
        const float wide = 220, high = 146, step = 76;
        // Piles are 241 apart and letters 220 wide, which leaves a gap of 21.
        static float Pile(int i) => -412 + i * 241;
        Node[] letters = [.. Enumerable.Range(1, 30).Select(n =>
        {
            // Counts from 0 in both: 17 gives pile 3 and i 1, the second letter from the top.
            // Later letters of a pile lie lower and come later, so each covers the lower part of
            // the one before it.
            var (pile, i) = ((n - 1) / 5, (n - 1) % 5);
            // Only the upper edges look out.
            Node Letter(Color paper) => AsOne(
                Scenic.Box(0, 0, wide, high, 16, paper, paper.Darker(.1f)),
                Stroke(FormattableString.Invariant($"M {-wide * .45f} {-high * .4f} L 0 {high * .14f} L {wide * .45f} {-high * .4f}"), 6, paper.Darker(.12f)),
                Text($"{n}", 68, 0, (high - step) / 2, wide, 90, Color.Red, weight: 800)).At(0, (step - high) / 2);
            Node waits = Letter(papers[n % papers.Length]), counted = Later(Letter("#FFD65C").Bobs(0, 40, 0, .2f));
            // The name is the number that the answers list. Stays is false because numbers come
            // again: 10 is counted in all four rounds and has to be able to change each time.
            return Group($"{n}", Pile(pile), -262 + (4 - i) * step, wide, step,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, wide, step, new Sparkling(), new ComesAlive { Waits = waits, Does = counted, Stays = false })),
                waits,
                counted,
                WrongSign(110));
        })];
        // Whose letters are counted throws up both arms.
        Node[] holders = [.. helpers.SelectMany((who, i) =>
        {
            // Divided by the root of the role's size, so that mouse and bear don't differ so much
            // behind their piles.
            Node Holds(Pose pose) => Friend(who, Pile(i), pose, .8f / MathF.Sqrt(Role.Of(who).Size), -125).Floating();
            Node waits = Holds(Pose.Stand), cheers = Later(Holds(Pose.Cheer));
            // Index i * 5 + 4 is the last letter of a pile: for the bear, i = 2, it is 14, which
            // is number 15. Its "right" thus wakes the letter and the friend together. In fives
            // all six cheer; in tens only pip, panda and zarir, who hold 10, 20 and 30. The
            // letters must exist before this runs.
            letters[i * 5 + 4]["right"].Add(new ComesAlive { Waits = waits, Does = cheers, Stays = false });
            return new[] { waits, cheers };
        })];
        // The first two lines count aloud and the last two ask the child to count, hence introNum
        // = 2. Keep the lines in that order.
        var part = new C4_L04_V4 { introNum = 2, numTrans = letters, problems = [.. lines.Select(l => l.Who.Asks(l.Line, l.Answer))] };
        Tell(part, [.. lines.Select(l => (l.Who, l.Line))]);
        // There is a page for each line, and all but the first begin hidden. The friends come
        // before the letters so as to stand behind them, and the plank comes last because it hides
        // the lower part of the bottom letters, which no other letter covers.
        return On(Place.Market, Scene(part,
        [
            .. lines.Select(l => Group("page", 0, 0, World.Width, World.Height,
                Friend(l.Who, -760, Pose.Point, 1.15f, -400, wears: l.Who == "fox" ? "peaked-cap" : null))).Select((page, i) => i > 0 ? Later(page) : page),
            AsOne(holders),
            Group("letters", 0, 0, World.Width, World.Height, letters),
            Plank(220, -340, 1520, 84),
        ]));
    }

    // Grandma's parcel is as big as a snail's house.
    public Node V5()
    {
        static Node Fox(float x, Pose pose, float size, float y = NearFeet) => Friend("fox", x, pose, size, y, wears: "peaked-cap");
        static Node Snail(float x, float size) => Friend("snail", x, Pose.Stand, size, NearFeet).FacingRight();
        // The drawing's lower edge is at 480 of 512, that is 224 or about .44 of its size below
        // the middle. Raised by that much, a parcel of any size stands on the ground.
        static Node Parcel(float x, float size) => Pic("grandma's parcel", x, NearFeet + size * .44f, size);
        // The first view has neither speaker nor line; each row after it has a speaker with a
        // mood, a line and a view. Fox and the parcel he pushes are joined by AsOne and moved as
        // one, so they can't drift apart.
        return TalkInPictures(
            View(Place.Garden, 1.4f, 200,
                Pic(Postbox, 560, -130, 620),
                Fox(240, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Asleep),
                Pic("thank-you letter", -500, -50, 380).Turned(-8),
                Friend("snail", -420, Pose.Cheer, 1.5f, NearFeet).FacingRight(),
                Pic("💤", 370, 200, 170).Comes(.4f)),
            ("snail shouts", "Hello, Fox! Is there a letter for me?", View(Place.Garden, 1.5f, 260,
                Snail(-330, 2),
                Fox(560, Pose.Shrug, .95f, -330))),
            ("fox effort", "No, but there is a parcel!", View(Place.Garden, 1.3f, -200,
                AsOne(Parcel(210, 780), Fox(-330, Pose.Push, 1.25f).AtIt().FacingRight().Feels(Feeling.Effort)).At(-260, 0).Moves(0, 0, .1f, 1.8f))),
            ("snail surprised", "It's as big as my house! Who is it from?", View(Place.Garden, Mood.Day, 1.6f,
                Snail(-380, 2).Feels(Feeling.Surprised),
                Parcel(440, 620),
                Friend("🐞", 440, Pose.Stand, .6f, 125).Floating())),
            // She has a hat for every day.
            ("fox", "From your grandma. She lives in the next street.", View(Place.Street, Mood.Evening, 1.5f, 200, 40,
                Friend("snail", 160, Pose.Stand, 2.1f, NearFeet).Feels(Feeling.Happy),
                Near("cottage door", 290, -130, 250),
                Pic("👓", -56, 85, 270),
                Fox(-640, Pose.Point, .95f).FacingRight())),
            ("snail happy", "Please open it! What's inside?", View(Place.Garden, Mood.Evening, 1.4f, 300,
                Snail(-470, 1.5f).Looks(8, 8),
                Parcel(350, 540),
                Fox(350, Pose.Kneel, .85f, 20))),
            ("fox surprised", "A hat! But it's too big for your head.", View(Place.Garden, Mood.Evening, 1.5f, -260,
                Fox(-560, Pose.Mouth, 1.15f).FacingRight().Feels(Feeling.Surprised),
                // Only her house still looks out.
                Snail(130, 1.9f).Meant(),
                Pic("red hat", 330, 60, 820).Floating().Trembles(.6f).Trembles(1.4f))),
            ("snail proud", "It's for my house! Now I'm writing a thank-you letter.", View(Place.Garden, Mood.Evening, 1.5f,
                Snail(-330, 1.7f).Feels(Feeling.Proud),
                Pic("red hat", -475, 80, 420),
                Pic("thank-you letter", 400, -120, 640),
                Pic("✏️", 90, -40, 230).Wobbles(10, .3f))),
            ("fox tired", "Put it in the postbox. … Snail?", View(Place.Garden, Mood.Night, 1.3f, 260,
                Pic("🌙", -330, 380, 150),
                Pic(Postbox, -380, -130, 620),
                Fox(-720, Pose.Think, 1.15f).FacingRight().Feels(Feeling.Tired),
                // It's a long way for her.
                Pic("thank-you letter", 690, -90, 260).Turned(8),
                Friend("snail", 600, Pose.Stand, 1.1f, NearFeet))));
    }

    // Each word is a stop on Fox's way.
    public Node V6()
    {
        static Node Fox(float x, Pose pose, float size) => Friend("fox", x, pose, size, Feet, wears: "peaked-cap");
        // The word in brackets is the one to find, and the string after it holds the two wrong
        // choices. Then come the sentence for the solved page, its place and the zoom. What
        // belongs to the riddle is wrapped in a single AsOne, because the pieces after it are the
        // picture for the solution; a second loose piece would land there.
        return AskOnPages(Place.Street, "fox",
            ToRead("Ding, dong! Open the door, please! I'm the [postman].", "postbox, parcel", "Good morning! I have a letter for you.", new(Place.Street), 1.4f,
                AsOne(Front(31, -300, 700), Pic("🔔", 0, 60, 120).Wobbles(16, .2f)),
                AsOne(Fox(-200, Pose.RideABike, 1.25f), Pic(TheLetter, 90, -110, 230).Turned(-8)).At(-500, 0).Moves(0, 0, .1f, 1)),
            ToRead("It's big and brown, and it's too heavy for Bear! It's a [parcel].", "letter, postbox", "What is in the parcel?", new(Place.Park), 1.3f,
                AsOne(Friend("bear", -660, Pose.Shrug, 1.2f, Feet).Feels(Feeling.Effort), Pic(Postbox, -260, -150, 520), Pic("grandma's parcel", 60, -230, 330), Pic(TheLetter, 330, -260, 250)),
                Friend("bear", -620, Pose.Mouth, 1.2f, Feet).FacingRight().Feels(Feeling.Surprised),
                Friend("pip", 30, Pose.Cheer, 1.1f, -180).Moves(30, -100, .1f, .3f), Pic("grandma's parcel", 30, -190, 520)),
            ToRead("It's white, and the wind has it! Catch the [letter]!", "parcel, postman", "This letter is for you.", new(Place.Hills), 1.5f,
                AsOne(Pic("blowing-cloud", -600, 200, 460), Pic(TheLetter, 330, 330, 230).Turned(14).Bobs(0, 40, .1f), Pic(TheParcel, 10, 330, 230).Turned(-12).Bobs(0, 40, .3f), Fox(-220, Pose.Jump, .9f)),
                Friend("mouse", 120, Pose.Cheer, 1.1f, Feet), Fox(-460, Pose.Hold, 1.3f).Gets(TheLetter, 0).FacingRight()),
            ToRead("Mouse is too small for the red [postbox].", "parcel, letter", "<by=mouse>I'm putting my letter in the postbox.", new(Place.Street, Mood.Evening), 1.6f,
                AsOne(Pic(TheParcel, -290, -250, 330), Pic(Postbox, 60, -60, 700), Pic(TheLetter, 380, -270, 230), Friend("mouse", -640, Pose.PointUp, .9f, Feet).FacingRight()),
                Pic(Postbox, 60, -60, 760), Fox(-430, Pose.Stand, 1.05f).FacingRight(), Friend("mouse", -390, Pose.Hold, .8f, 80, TheLetter).FacingRight()),
            ToRead("I go from door to door, all along the [street].", "postbox, parcel", "There are lots of houses in our street.", new(Place.Street, Mood.Evening), 1.2f,
                AsOne(Pic("wooden-cart", 150, -250, 560), Pic(TheParcel, 130, -20, 230), Pic("🎁", 300, -40, 190), Fox(-330, Pose.Run, 1.3f).Feels(Feeling.Effort)),
                AsOne(new[] { (12, -720, "panda"), (21, -270, "grandma"), (30, 180, "rabbit") }.SelectMany(house => new[] { Front(house.Item1, house.Item2, 450), AsOne(AtDoor(house.Item1, house.Item3, Pose.Wave)).At(house.Item2, 0) }))));
    }

    public Node V7()
    {
        var part = new C4_L04_V7();
        // Play comes first, since the lines below rely on the player and enemy that it leaves in
        // the part.
        var game = BalloonGame.Play<C4_L04_V7_enemy, C4_L04_V7_bullet>(part, Place.Street, "fox", [TheLetter, TheParcel, "💌", "🎁", "📰"], "⚽", Friend("snail", -590, Pose.Cheer, 1.5f, -330).FacingRight());
        part.player!.Get<Actor>()!.Wears = "peaked-cap";
        // What hangs on the balloons stays above his cap.
        (part.player!.Zoom, part.enemy!.Zoom, part.enemy.Position) = (1.05f, .8f, new(0, 300));
        // The empty AsOne is the first place and lets the street show through. PlaceForThree
        // divides aimidx by 3, so aims 0 to 2 stay in the street, 3 to 5 are at the beach and 6 to
        // 8 at the castle. After the ninth the index would be 3, and it is held at 2.
        game["place"].Add(AsOne(new PlaceForThree(), AsOne(), Landscape(new(Place.Beach, Mood.Evening), 1.3f), Landscape(new(Place.Castle, Mood.Night), 1.3f)));
        return game;
    }

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the scenes can ask
    /// for these pictures by name without any set-up. It has to stay static, without parameters and
    /// without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("hair of foam", 256, () => Group("", 0, 0, 256, 256,
            Oval(-62, -20, 120, 100, Color.White, "#C9E2F5"),
            Oval(62, -20, 120, 100, Color.White, "#C9E2F5"),
            Oval(0, 14, 150, 130, Color.White, "#C9E2F5")));
        // It stands flat, and has her picture on it.
        Sprite.Paint("grandma's parcel", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 26 140 L 84 66 H 428 L 486 140 Z", "#EFC48C", "#DDA767");
            // Starts 2 above the lower edge of the lid, at 138 instead of 140, so that no gap
            // shows between them.
            Drawn.Fill(canvas, "M 26 138 H 486 V 464 Q 486 480 470 480 H 42 Q 26 480 26 464 Z", "#D9A064", "#B97C42");
            Drawn.Line(canvas, "M 256 66 V 480 M 26 300 H 486", "#F3E3C3", 14);
            Drawn.Fill(canvas, "M 256 66 Q 170 -6 150 40 Q 150 80 256 66 Q 342 -6 362 40 Q 362 80 256 66 Z", "#FFF3DC", "#E6CDA0");
            Drawn.Fill(canvas, "M 330 170 H 452 V 276 H 330 Z", "#FFFFFF", "#E6EDF6");
            // 391, 223 is the middle of the white label, which runs from 330 to 452 and from 170
            // to 276. Move both together.
            Drawn.PutAround(canvas, "🐌", 391, 223, 88);
        });
        Coats.Dye("red hat", "🎩", new(1.9f, .34f, .36f), .22f);
        // Snail wrote it with his trail.
        Sprite.Paint("thank-you letter", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 6 130 Q 6 112 24 112 H 440 Q 458 112 458 130 V 404 Q 458 422 440 422 H 24 Q 6 422 6 404 Z", "#FFFFFF", "#EDF2FA");
            // The last string is the exclamation mark: a line from 262 to 312 and, below it, one
            // of only 2 that the thick pen makes into a dot.
            string[] trail =
            [
                .. Written("Thank", 232, 236, .88f),
                .. Written("you", 192, 346, .88f),
                "M 352 262 V 312 M 352 350 V 352",
            ];
            // The widest goes first, or it would cover the others: 23, then 15, then 4, which
            // leaves an edge of 4 on either side of the light band. Each colour runs along the
            // whole trail before the next begins, so where strokes meet no dark edge cuts across.
            foreach (var (color, thick) in new (Color, float)[] { ("#6C88B0", 23), ("#A9C0DC", 15), ("#FFFFFF", 4) })
                foreach (var stroke in trail) Drawn.Line(canvas, stroke, color, thick);
            ((Sprite)"✨").Paint(canvas, new(372, 120, 446, 194));
        });
    }

    /// <summary>
    /// Turns each stroke into a path, "M" for its first point and "L" for the rest. Heights in the
    /// strokes go up while those of the canvas go down, hence the minus: with .88 at 232, 236 the
    /// point 10, 20 becomes 240.8, 218.4. Invariant keeps the decimal point; a comma from the
    /// user's language would spoil the path.
    /// </summary>
    static IEnumerable<string> Written(string text, float x, float y, float size) => Lessons.Letters.Strokes(text)
        .Select(stroke => $"M {string.Join(" L ", stroke.Select(p => FormattableString.Invariant($"{x + p.X * size} {y - p.Y * size}")))}");
}
