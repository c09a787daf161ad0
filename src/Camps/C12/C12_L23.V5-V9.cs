/*
 * Builds five scenes, V5 to V9, that follow the race: a meal with seats to fill, sheets with
 * missing words, a quiz about the cat, riddles about who is hiding, and a last quiz round a cake.
 * Each method makes its own part object, hands it with pages of pictures to a scene builder, and
 * returns the finished node. V6 and V7 pass their quiz through ReadAlone before the talking pages
 * are added, and V8 goes on to fill fields of its part once its scene exists. Plain strings tie
 * things together: guest to card, and riddle to hiding place. The small drawing helpers make new
 * nodes at every call, so one drawing can stand in two states of a page.
 */
using static Kestova.Camps.C12_L20;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// After the race: who eats what, who is sorry, and who was never asked.
public sealed partial class C12_L23
{
    /// <summary>
    /// The local functions below share the cards array, which is why they aren't all static. Seats
    /// and At turn guests into places, Ask makes the picture with its question, and Closer adds a
    /// last joke to a picture that is already made. In each picture the name given as other is a
    /// card that is not among its three guests.
    /// </summary>
    public Node V5()
    {
        // Places stand at (i - 1) * Apart, so three guests get x = -560, 0 and 560. Each place is
        // 550 wide, which leaves a gap of 10. Large enlarges what is drawn in a place, and the
        // widest podium piece still fits: 474 * 1.12 is about 531. The order of the cards below
        // matters too, because a card's index plus one is the number written on its seat.
        const float Apart = 560, Large = 1.12f;
        (string Name, Sprite Picture)[] cards =
        [
            ("rat", Rat), ("ox", Ox), ("tiger", "🐅"), ("rabbit", "🐇"), ("dragon", Dragon), ("snake", "🐍"), ("horse", Horse),
            ("goat", "🐐"), ("monkey", "🐒"), ("cockerel", "🐓"), ("dog", "🐕"), ("pig", "🐖"), ("cat", "sleeping-cat"),
        ];
        // Seven pages tell what was eaten, and then six pictures ask who goes where. Guest names
        // must be spelled as in cards. A picture needs exactly three guests: Ask hangs the owl's
        // reply on index 2, so with two guests it would never be said, and a fourth would stand at
        // x = 1120. The noodles add up to twelve because eleven bowls are stacked, from y = -330
        // to 250, and the pig holds one more. Lids come before the animal and lunch boxes after
        // it, so that the animal sits between them.
        var feast = LookFirst.ThenBring(new C12_L23_V5(), Place.Castle,
            [
                ("owl", "After the race the rat wanted cheese, and the ox wanted grass.",
                    View(Place.Castle, Mood.Evening, 1.7f, Pic("🧀", -520, -160, 560), Pic(Ox, 480, 0, 900), Pic(Rat, 130, 330, 340), Pic(Grass, 0, -230, 360))),
                ("owl", "The tiger asked for meat, and the rabbit moved away with her carrot.",
                    View(Place.Forest, Mood.Evening, 1.7f, Friend("🐅", -330, Pose.Sit, 1.8f, -410), Pic("🥩", 110, -250, 300), AsOne(Pic("🐇", 560, -150, 520).Mirrored(), Pic("🥕", 800, -260, 260)).Trembles(), Near("ferns", -880, -400, 520))),
                ("owl", "The dragon likes it hot. Very hot!",
                    View(Place.Mountains, Mood.Evening, 1.6f, Pic("☁️", 280, -330, 1000), Friend(Dragon, 260, Pose.Laugh, 1.8f, -310).Meant(), Pic("🌶️", -560, -200, 400))),
                ("owl", "The horse got an apple, and the snake on his foot got an egg.",
                    View(Place.Hills, Mood.Day, 1.8f, Friend("🐎", 200, Pose.Hold, 1.2f, -400, "🍎"), Pic("🐍", 60, -260, 330), Pic("🥚", -270, -310, 210))),
                ("owl", "The monkey had a banana. The goat had a cabbage and a hat!",
                    View(Place.River, Mood.Day, 1.6f, Friend("🐒", -450, Pose.Hold, 1.5f, -400, "🍌"), Friend("🐐", 430, Pose.Hold, 1.5f, -400, "🎩"), Pic("🥬", 150, -280, 260))),
                ("owl", "The dog dug for his bone, and the cockerel ate his corn in the bath.",
                    View(Place.Garden, Mood.Evening, 1.8f, Oval(-230, -400, 460, 90, "#A9744A", "#7A4E2E"), Friend("🐕", -560, Pose.Dig, 1.9f, -390).FacingRight(), Pic("🦴", -200, -310, 280), Pic("🐓", 480, 30, 620).Floating(), Pic("🌽", 220, -60, 260), Near("long bath", 470, -270, 960))),
                ("owl", "The pig ordered noodles twelve times. And the cat dreamt of fish.",
                    View(Place.Restaurant, Mood.Night, 1.6f, [.. Enumerable.Range(0, 11).Select(i => Pic("plain-bowl", -40 + i % 2 * 16, -330 + i * 58, 220)), Lid().Sized(1.3f).At(-470, -200), Friend(Pig, -470, Pose.Hold, 1.3f, -310, "🍜").Meant().Feels(Feeling.Yummy), LunchBox().Sized(1.3f).At(-470, -200), Pic("pillow", 500, -260, 800).Floating(), Pic("sleeping-cat", 500, -90, 700), Thinks("🐟", 600, 300, 430)])),
            ],
            [.. cards.Select(c => (c.Name, (Sprite?)c.Picture))],
            Seats(new(Place.Castle, Mood.Evening), [], Podium, i => Pic(i switch { 0 => "🧀", 1 => Grass, _ => "🥩" }, i == 0 ? 150 : -150, 20, 150).Wobbles(9, .4f).Wobbles(9, 1), "monkey", "The rat on seat one, the ox on seat two, the tiger on seat three!", "The winners eat first!", "rat", "ox", "tiger"),
            Closer(View(Place.River, Mood.Evening, 1.6f, Flat("water", 0, -250, 1980, 700, "#4C86CF", 0), Pic("dragon laughs", 0, 130, 900).Floating().Bobs(0, 40, 1.2f).Bobs(0, 40, 1.9f), Near("rowing boat front", 0, -210, 1300), Pic("🔥", -470, -20, 330)),
                Seats(new(Place.River, Mood.Evening),
                [Flat("water", 0, -200, 1980, 760, "#4C86CF", 0), Flat("lawn", 0, -450, 1980, 300, "#8FC65A", 0)],
                i => Near("rowing boat front", 0, -130, 480), i => Pic("splash", 0, -220, 330).Leaves(1.6f), "monkey",
                "The rabbit in boat four, the dragon in boat five, the snake in boat six!", "Careful! A dragon shouldn't laugh in a boat.", "rabbit", "dragon", "snake")),
            Closer(View(Place.Mountains, Mood.Day, 1.7f, Ticket().Sized(2.2f).At(200, -190), Pic("🐐", 260, -10, 980), Ticket().Sized(1.8f).At(-230, -350)),
                Seats(new(Place.Mountains), [Flat("lawn", 0, -340, 1980, 560, "#8FC65A", 0), Flat("rail", 0, -158, 1980, 24, "#6E7086", 0)], Wagon, i => i == 1 ? Ticket() : Pic("smoke", 0, 270, 260).Comes(.2f).Sounds("fx:whoosh", .2f).Leaves(1.8f), "snake",
                "The horse in seven, the goat in eight, the monkey in nine!", "Choo choo! And who ate the tickets?", "horse", "goat", "monkey")),
            Seats(new(Place.Bedroom, Mood.Night), [.. Enumerable.Range(-1, 3).Select(i => Box(i * Apart, 74, 493, 627, 60, "#D9A06C", "#A9704A"))], Bed, i => Pic(i == 0 ? "🎵" : "🧸", 140, 60 + (i == 0 ? 130 : -50), 150).Comes(.3f), "snake", "The cockerel in bed ten, the dog in eleven, the pig in twelve!", "Please don't sing before six, cockerel!", "cockerel", "dog", "pig"),
            At(new(Place.LivingRoom, Mood.Evening), [], "rabbit", "The cat on the pillow, the cockerel in the bath, the snake on the horse's foot!", "Shh! One of them is still asleep.",
                ("cat", Pic("pillow", 0, -150, 500).Floating(), AsOne(), new(0, -30), 420),
                ("cockerel", AsOne(), Near("long bath", 0, -150, 560), new(0, 20), 380),
                ("snake", Pic(Horse, 40, 60, 600), AsOne(), new(10, -115), 240)),
            Closer(View(Place.Hills, Mood.Day, 1.7f, Lid().Sized(2.2f).At(0, 30), Pic("pig gasps", 0, 190, 960).Floating(), LunchBox().Sized(2.2f).At(0, 30)),
                At(new(Place.Hills), [Flat("lawn", 0, -330, 1980, 640, "#8FC65A", 0)], "rabbit", "The dragon on the cloud, the pig in the lunch box, the rat on the ox's ear!", "Please don't close the lid!",
                ("dragon", Pic("☁️", 0, -90, 560), AsOne(), new(20, 90), 390),
                ("pig", Lid(), LunchBox(), new(0, 90), 360),
                ("rat", Pic(Ox, 0, 10, 600), AsOne(), new(85, 225), 260))));
        // The animals wait large before their places.
        const float row = -270, larger = 1.35f;
        // Enlarging a node about its origin would also push its row down, to -270 * 1.35 = -364.5.
        // The position adds -270 * (1 - 1.35) = 94.5, which brings the row back to -270, while the
        // cards spread out sideways. The constant row must therefore equal the Row that Ask sets.
        // OfType drops the children that have no "cards" node, and the loop has to run once all
        // pictures are in the feast.
        foreach (var waiting in feast.Children.Select(picture => picture.Child("cards")).OfType<Node>()) (waiting.Zoom, waiting.Position) = (larger, new(0, row * (1 - larger)));
        return feast;

        // The joke at the end fills the stage.
        static Lacking Closer(Node joke, Lacking picture)
        {
            // The joke becomes a child of the third guest's place, so it would be drawn relative
            // to that place. Taking away the place's own position brings it back to the middle: a
            // place at 560, 130 gets its joke at -560, -130. The picture is changed and returned,
            // not copied, and it needs at least one answer, since [^1] throws on an empty list.
            var last = picture.Answers[^1].Place;
            last.Add(Later("joke", joke.At(-last.Position.X, -last.Position.Y).Appears(1)));
            return picture;
        }

        // The ticket is drawn beside its own origin, at -170, 50, so that in the wagon it appears
        // to the left of the goat without being moved. Sized enlarges this offset too: at size 2.2
        // and position 200, -190 the middle of the ticket lies near -174, -80. Take this into
        // account when moving one.
        static Node Ticket() => AsOne(Box(-170, 50, 200, 100, 14, "#FFF8E4", "#FFD98F").Edged(6, "#E5596A"), Text("TICKET", 44, -170, 50, 190, color: "#D9382F", weight: 800));

        // Lid and LunchBox share one origin and are placed as a pair, with the same size and
        // position in both calls. The lid reaches down to -105 and the box up to -20, so they
        // overlap by 85 and no gap shows. Changing the size or position of only one of them pulls
        // the box apart.
        static Node Lid() => AsOne(Box(0, 60, 430, 330, 60, "#8CCBFF", "#4C97EA").Edged(16, "#3B82D8"));

        // This half goes after the animal in the list, to cover its lower part. It is 470 wide
        // against the lid's 430, so it stands out by 20 on either side.
        static Node LunchBox() => AsOne(Box(0, -130, 470, 220, 50, "#5BAEFF", "#2F74D6"), Oval(0, -130, 170, 160, "#FFFDF5"), Pic("🥪", 0, -130, 120));

        // The index is not used, as all three blocks look alike. The parameter is there because
        // Seats takes its front as a function of the index. The block's upper edge is at -45, and
        // the trim, from -91 to -41, covers it and leaves room for the number at -130.
        static Node Podium(int i) => AsOne(Box(0, -245, 450, 400, 26, "#E5596A", "#B93A52"), Box(0, -66, 474, 50, 25, "#FFE08A", "#F2B33B"));

        // The colour comes from the place in the picture, 0 to 2, and not from the seat number, so
        // entries 1 to 3 of Strong are used. The height is tuned to the rail: the wheels end at
        // -248, which becomes about -278 when enlarged by 1.12 and about -148 in a place at y =
        // 130. The rail's upper edge is at -158 + 12 = -146. Change one of these numbers and the
        // wagons float or sink.
        static Node Wagon(int i) => AsOne(
            Box(0, -120, 452, 140, 30, Strong[i + 1], Strong[i + 1].Darker(.2f)), Box(235, -160, 40, 16, 6, "#5A5F78"),
            Oval(-130, -200, 96, 96, "#3A3F58").Edged(14, "#AEB6CF"), Oval(130, -200, 96, 96, "#3A3F58").Edged(14, "#AEB6CF"));

        // Only the duvet belongs to the place, because it has to lie over the sleeper. The three
        // wooden bed ends are handed to Seats as background and stand behind everybody. They are
        // not enlarged by Large, so their 493 is a width on the stage, beside 450 * 1.12 = 504 for
        // the duvet.
        static Node Bed(int i) => Duvet(0, -190, 450, 330, Strong[i + 1].Lighter(.3f));

        // For each guest this makes an empty seat and a taken one. Pictures of sleepers and of the
        // laughing dragon are enlarged by 1.35, the others by Tall. Raising the middle by .42 of
        // the size keeps the lower end at nearly the same height whatever the size is. The
        // cockerel gets 430 * 1.35 = 580.5 and stands at y = -60 + 243.8 = 183.8. The dragon is as
        // large, but sits 70 lower in his boat, at 113.8. The seat comes after the animal, so that
        // it covers it.
        Lacking Seats(Backdrop where, IEnumerable<IPiece> there, Func<int, Node> front, Func<int, Node> sets, string other, string line, string reply, params IReadOnlyList<string> guests) => Ask(where, there, other, line, reply,
            [.. guests.Select((guest, i) =>
            {
                // What lies in a boat is half below its rim.
                var low = where.Place == Place.River ? 70 : 0;
                // This is a function because the seat is needed twice, once empty and once taken,
                // and each needs nodes of its own. The number comes from the cards, not from the
                // index in the picture: the rabbit is at index 3 and gets 4, which must agree with
                // the "boat four" that the owl says.
                Node Front() => AsOne(front(i), Oval(0, -130, 120, 110, "#FFFDF5"), Text($"{1 + Array.FindIndex(cards, c => c.Name == guest)}", 88, 0, -130, 200, weight: 800));
                var seated = Seated(guest);
                var size = 430 * (seated.Name.EndsWith("sleeps") || seated.Name == "dragon laughs" ? 1.35f : Tall(seated.Name));
                return (guest, Front(), Group("there", 0, 0, 0, 0, Pic(seated, 0, -60 - low + size * .42f, size), Front(), sets(i), new Springy()));
            })]);

        // Unlike Seats, this takes position and size for each guest by hand and writes no numbers.
        // It uses PictureOf and not Seated, so here the cockerel is awake in his bath and the
        // dragon isn't laughing. Front is what covers the animal, such as the bath or the lunch
        // box, and it is copied because the first one already belongs to the empty place. Where
        // nothing covers the guest, an empty AsOne() is passed. The taken state repeats Front but
        // not Look.
        Lacking At(Backdrop where, IEnumerable<IPiece> there, string other, string line, string reply, params IReadOnlyList<(string Animal, Node Look, Node Front, Vector2 Sits, float Size)> guests) => Ask(where, there, other, line, reply,
            [.. guests.Select(guest => (guest.Animal, AsOne(guest.Look, guest.Front), Group("there", 0, 0, 0, 0, Pic(PictureOf(guest.Animal), guest.Sits.X, guest.Sits.Y, guest.Size), guest.Front.Copy(), new Springy())))]);

        // Three are in bed, and one laughs fire.
        Sprite Seated(string animal) => animal switch { "cockerel" => "rooster sleeps", "dog" => "dog sleeps", "pig" => "pig sleeps", "dragon" => "dragon laughs", _ => PictureOf(animal) };

        // First throws if no card has this name, so a misspelt guest stops the scene while it is
        // being built. Seated ends here for every animal that has no special picture.
        Sprite PictureOf(string animal) => cards.First(c => c.Name == animal).Picture;

        // Three places, each for its guest.
        Lacking Ask(Backdrop where, IEnumerable<IPiece> there, string other, string line, string reply, (string Animal, Node Look, Node Then)[] places) => new([where.Place.IsIndoors ? Landscape(where, 1.8f, 0, 330) : Landscape(where, 1.4f, 0, 60), .. there])
        {
            Asks = ("owl", line),
            Row = -270,
            Others = [other],
            Answers = [.. places.Select((p, i) => new Lack(p.Animal, LookFirst.Goal(p.Animal, (i - 1) * Apart, 130, 550, 580, AsOne(p.Look).Sized(Large), AsOne(p.Then).Sized(Large)), i == 2 ? [("owl", reply)] : []))],
        };
    }

    /// <summary>
    /// Words in square brackets are the ones to be filled in. Each Led picture gives the state
    /// before and then the state after, and what should stand still is repeated with the same
    /// numbers: the finish and the ox don't change on the first sheet, and only the rat leaps.
    /// ReadAlone closes before After is called, so it works on the quiz itself. The nine talking
    /// pages are shared out by InFrames as 2 + 2 + 2 + 2 + 1, so a page added or removed means
    /// changing these numbers too.
    /// </summary>
    public Node V6() => ReadAlone(WrittenSheets.Of(new C12_L23_V6(), new C_Btn_Sel_C12_L23_V6(), Place.Farm, hints: true,
        ("", ["At the finish the [rat] jumped", "off the [ox]'s back."],
            Views.Led(Page(Place.River), [Finish(560, -330, 560), Pic(Ox, -300, -60, 770).Mirrored(), Pic(Rat, -480, 135, 310).Mirrored()], Finish(560, -330, 560), Pic(Ox, -300, -60, 770).Mirrored(), Pic(Leaping, 60, 200, 380).Mirrored().Moves(540, -140, .2f, 2.2f)), ""),
        ("", ["The rat came [first], and the ox came [second]."],
            Views.Led(Page(Place.Castle, Mood.Evening), Winners(false), Winners(true)), ""),
        ("", ["The rat brought [flowers] and said [sorry]."],
            Views.Led(Page(Place.Garden, Mood.Evening), [Brings("💐", -360, -330, 2.2f), Pic(Ox, 420, -40, 780)],
                Pic(Rat, -480, -140, 540).Mirrored(), Pic(Ox, 330, -20, 820), Pic("💐", 40, -60, 400).Turned(50).Wobbles(8, .2f).Wobbles(8, .8f), Pic("❤️", -300, 330, 230).Comes(.5f)), ""),
        ("", ["They aren't winner and [loser].", "They're a [team]."],
            Views.Led(Page(Place.Hills, Mood.Evening), [Brings("🏆", -360, -330, 2.2f), Pic(Ox, 400, -40, 780)],
                Taxi(0, -330, .95f), Pic("❤️", -330, 230, 260).Comes(.3f)),
            "And the best one on the farm.")))
        .After(
            ([(Rat, "I'm sorry that I jumped off your back. These flowers are for you.")],
                View(Place.Garden, Mood.Evening, 1.7f, Pic(Ox, 450, 0, 960), Brings("💐", -440, -400, 2.7f), Near("roses", 850, -400, 480))),
            ([(Ox, "Thank you. They're delicious!")],
                View(Place.Garden, Mood.Evening, 2.4f, Pic(Ox, 130, -110, 1300), Pic("💐", -280, -170, 400).Turned(70).Wobbles(9, .2f).Wobbles(9, .7f), Pic(Rat, -740, -200, 440).Mirrored())),
            ([(Rat, "Then take my best hat!")],
                View(Place.Meadow, Mood.Day, 1.7f, Pic(Ox, 450, -20, 960), Pic(Rat, -440, -130, 560).Mirrored(), Pic("🎩", -330, 130, 330).Turned(10).Moves(-250, 170, .6f, .6f), Near("wildflowers", -860, -430, 480))),
            ([(Ox, "Good night. Who turned off the sun?")],
                View(Place.Meadow, Mood.Day, 2, Pic(Ox, 300, -60, 1100), Pic("🎩", 130, 190, 640).Turned(6), Pic(Rat, -580, -150, 560).Mirrored(), Near("wildflowers", -860, -430, 480))),
            ([(Rat, "Get in! Today I'm your taxi.")],
                View(Place.Hills, Mood.Day, 1.5f, Pic(Ox, 590, -10, 700), Taxi(-270, -400, 1.1f, isFree: true))),
            ([(Ox, "I had a very small breakfast.")],
                View(Place.Hills, Mood.Day, 1.5f, Taxi(60, -400, 1.15f))),
            ([(Rat, "I was the winner, and I'm a bad friend.")],
                View(Place.Farm, Mood.Evening, 1.8f, Pic(Ox, 430, 0, 960), Brings("🏆", -440, -400, 2.7f))),
            ([(Ox, "And I'm the loser? No, we're a team!")],
                View(Place.Farm, Mood.Evening, 2.2f, Pic("🏆", -640, -200, 400), Pic(Ox, 260, -40, 1100), Pic(Rat, -260, -190, 480).Mirrored(), Pic("❤️", -330, 230, 260).Comes(.3f))),
            ([(Rat, "May I stay up here?")],
                View(Place.Meadow, Mood.Night, 1.7f, Pic("🌕", 540, 320, 400), Pic(Team, -60, 0, 1000), Pic("🏮", -440, -80, 300)))).InFrames(2, 2, 2, 2, 1).SpeakingAnimals();

    // What lacks words is only written there.
    static Node ReadAlone(Node quiz)
    {
        // This changes the quiz it is given and hands the same node back. The node must carry a
        // QuizPart, or this line throws. Only problems that are already in the quiz lose their
        // audio, so call it when the quiz is complete.
        foreach (var question in quiz.Get<QuizPart>()!.problems) question._questionAudio = null;
        return quiz;
    }

    // The smallest pulls, and the strongest sits in the cart.
    static Node Taxi(float x, float y, float size, bool isFree = false) => Group("taxi", x, y, 0, 0,
        isFree ? null : Pic(Ox, 250, 420, 540).Floating(), Pic("wooden-cart", 240, 140, 620), Stroke("M -26 -148 L 32 -70 M 3 -109 L -400 -115", 22, "#8A5A3C"),
        Pic(Rat, -470, 130, 330), Box(320, 226, 240, 92, 16, "#FFD65C", "#F2B33B"), Text("TAXI", 76, 320, 226, 230, weight: 800)).Sized(size);

    /// <summary>
    /// Both states draw the same steps and the same ox, so that only the rat changes, and the
    /// confetti comes when it is over. The first step ends at -230 + 115 = -115, which is just
    /// where the rat with the cup is put. The second ends at -205, 90 lower. Array.Empty gives the
    /// conditional its type, because a spread offers none to a bare pair of brackets.
    /// </summary>
    static IEnumerable<IPiece?> Winners(bool isOver) =>
    [
        Box(-280, -230, 470, 230, 20, "#FFD76A", "#F2A93B"), Text("1", 150, -280, -230, 200, weight: 800), isOver ? Brings("🏆", -280, -115, 1.6f) : Pic(Rat, -280, 70, 440),
        Box(330, -275, 620, 140, 20, "#FFD76A", "#F2A93B"), Text("2", 110, 330, -275, 200, weight: 800), Pic(Ox, 330, 70, 680),
        .. isOver ? [new Confetti()] : Array.Empty<IPiece>(),
    ];

    /// <summary>
    /// Eight sentences come first, and then eight pages in which the mouse learns why the cat is
    /// angry. Fireplace is used on one of those pages only.
    /// </summary>
    public Node V7()
    {
        // Each entry has a sentence with its word in brackets, then three other words, then the
        // picture. The first node in Until is what stands there at the start, and the nodes after
        // it replace it. That is why the clock comes second on the last page, and why an empty
        // AsOne() is enough where nothing is there at first. Two figures who change together must
        // be wrapped in one AsOne, or the second would count as part of the later state.
        var scene = new C12_L23_V7().GapsAmong(Place.LivingRoom,
        [
            ("He said that he was her [friend].", "teacher, uncle, doctor", Page(Place.Garden, Mood.Evening, Until(AsOne(Friend(Cat, -430, Pose.Clap, 1.35f).Feels(Feeling.Happy), Brings("❤️", 180, -330, 2.2f)), Friend(Cat, -330, Pose.Hold, 1.35f, holds: "❤️").Feels(Feeling.Happy), Pic(Waving, 230, -90, 560)))),
            ("This cat [sleeps] sixteen hours a day.", "cooks, reads, swims", Page(Place.LivingRoom, Mood.Night, Pic("armchair", 0, -60, 800), Pic("sleeping-cat", 0, 10, 460), Then(Pic("💤", 330, 330, 300).Comes(.2f)))),
            ("The rat never [woke] her up.", "drank, wrote, cooked", View(Place.Bedroom, Mood.Day, 1.4f,
                Friend(Cat, -330, Pose.SleepInBed, 1.2f, -385), Until(AsOne(Pic(Rat, 470, -170, 480), Pic("⏰", 210, -290, 230)), Brings("⏰", 340, -385, 1.9f))).Bare(Furnishing.Bed)),
            ("<by=panda>Mouse is the [first] one to ask her.", "last, second, tallest",
                Page(Place.LivingRoom, Mood.Night, Until(AsOne(Friend("mouse", -260, Pose.Ask, 1.5f), Friend(Cat, 320, Pose.SitOnTheGround, 1.4f)), Together("mouse", Pose.Hug, Cat, 0, 1.3f), Pic("🥇", 400, -280, 260).Comes(.2f)))),
            ("She's been [angry] since that morning.", "happy, proud, wet", Page(Place.Kitchen, Mood.Evening,
                Until(Friend(Cat, -100, Pose.Refuse, 1.45f).Feels(Feeling.Angry), Friend(Cat, -100, Pose.Jump, 1.3f).Feels(Feeling.Angry), Pic("broken-plate", 400, -280, 300).Comes(.3f).Sounds("fx:break", .3f), Pic("broken-plate", -520, -290, 260).Comes(.6f)))),
            ("Twelve animals got a [year], but she got none.", "month, week, day", Page(Place.Castle, Mood.Evening,
                AsOne(AllTwelve(-450, 10, 4, 232)), Until(Friend(Cat, 300, Pose.Cry, 1.1f), Friend(Cat, 300, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Sad)))),
            ("She didn't come last. She didn't come to the [race].", "shop, beach, cinema", View(Place.Hills, Mood.Day, 1.5f, Finish(360, -130, 260),
                Pic("hammock", -330, -130, 1000).Floating(), Pic("sleeping-cat", -330, -30, 620),
                Until(AsOne(), Pic(Ox, 100, -70, 200).Mirrored().Moves(360, -70, .1f, 1.6f), Pic("💤", 20, 240, 260).Comes(.2f)))),
            ("\"He's a [cheat]!\" said the cat.", "rabbit, team, crowd", Page(Place.Street, Mood.Night, Friend(Cat, -430, Pose.Point, 1.35f).FacingRight().Feels(Feeling.Angry),
                // Then he shows what he took from her.
                Until(Brings("🏅", 200, -330, 2.2f), Brings("⏰", 200, -330, 2.2f).Trembles().Sounds("fx:alarm", .1f)))),
        ]);
        // The sentences lose their audio before the talk is added. Eight pages follow, and
        // InFrames must add up to the same number, 2 + 2 + 2 + 2. In the page with three beds the
        // middles lie at x = -560, -120 and 320, and each sleeper sits between his bed end and his
        // duvet. The sleeping cat comes after all of them, so she lies on top of the dog's bed.
        // Every animal jumps .1 later than the one before.
        return ReadAlone(scene).After(
            ([("mouse", "Why are you angry, Cat?")],
                View(Place.LivingRoom, Mood.Night, 1.7f, Friend("mouse", -560, Pose.Mouth, 1.3f, -300), Pic("armchair", -560, -230, 600), Friend(Cat, 240, Pose.Refuse, 1.5f, -400).Feels(Feeling.Angry))),
            ([("🐱 sad", "Nobody has ever asked me."), (Cat, "I was only a little tired.")],
                View(Place.LivingRoom, Mood.Night, 1.4f, Fireplace(600), Friend("mouse", -690, Pose.Mouth, 1.1f, -270), Pic("armchair", -690, -230, 520), Friend(Cat, -50, Pose.SitOnTheGround, 1.5f, -400))),
            ([(Cat, "The rat promised to wake me.")],
                View(Place.Bedroom, Mood.Evening, 1.7f, Friend(Cat, -420, Pose.Promise, 1.4f, -400), Pic(Waving, 360, -80, 700), Pic("⏰", 780, -270, 280))),
            ([("🐱 angry", "He woke everybody else!")],
                View(Place.Bedroom, Mood.Night, 1.5f,
                [
                    .. new[] { "dog", "pig", "tiger" }.Select((who, i) => AsOne(
                        Box(-560 + i * 440, 130, 400, 420, 50, "#D9A06C", "#A9704A"), Pic($"{who} gasps", -560 + i * 440, 170, 600).Bobs(0, 50, .2f + i * .1f).Bobs(0, 50, .9f + i * .1f),
                        Duvet(-560 + i * 440, -110, 420, 300, Strong[i + 1]))),
                    Pic("sleeping-cat", -560, -190, 560), Pic(Rat, 380, -210, 460), Pic("⏰", 80, -260, 300).Trembles().Sounds("fx:alarm", .2f),
                ]).Bare(Furnishing.Bed)),
            ([("mouse scared", "Is that why you run after me?")],
                View(Place.LivingRoom, Mood.Night, 1.9f, Friend("mouse", -260, Pose.Mouth, 1.5f, -330), Pic("armchair", -260, -230, 640), Friend(Cat, 470, Pose.Stand, 1.4f, -410))),
            ([("mouse", "I'm not a rat!")],
                View(Place.LivingRoom, Mood.Evening, 2.2f, Leaf("Rat", Rat, 420, 30, 820), Friend("mouse", -380, Pose.Refuse, 1.6f, -320), Pic("armchair", -380, -240, 640))),
            ([("🐱 surprised", "You aren't?")],
                View(Place.LivingRoom, Mood.Night, 2, Friend("mouse", -470, Pose.Mouth, 1.4f, -330), Pic("armchair", -470, -230, 600), Friend(Cat, 260, Pose.Head, 1.55f, -410).Feels(Feeling.Surprised))),
            ([("🐱 happy", "Then please come out. I've been running after the wrong family.")],
                View(Place.LivingRoom, Mood.Night, 1.6f, Friend(Cat, 300, Pose.Bow, 1.35f, -400), Friend("mouse", -360, Pose.Clap, 1.5f, -400)))).InFrames(2, 2, 2, 2).SpeakingAnimals();

        // The order goes from back to front: the glow, the wall, the shelf, the dark opening, the
        // wood and then the fire. Only x can be chosen. The shelf starts at 125 and the wall ends
        // at 140, so they overlap and no line shows between them.
        static Node Fireplace(float x) => AsOne(
            Pic("soft light", x, -100, 1500),
            Box(x, -130, 560, 540, 24, "#D98B6A", "#A85A44"), Box(x, 160, 640, 70, 20, "#FFE9D0", "#E0B78E"), Box(x, -180, 380, 430, 90, "#3A2430", "#24161F"),
            Pic("🪵", x, -290, 200), Pic("🔥", x, -180, 270).Bobs(0, 12, .2f).Bobs(0, 12, 1));
    }

    // Wherever they are, the river flows behind them, and the ship lies in it.
    static Node Bank(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, zoom, [Flat("water", 0, -140, 1960, 220, hour switch { Mood.Night => "#2C4F94", Mood.Evening => "#6C9BD8", _ => "#58B6EE" }, 0), .. with]);

    /// <summary>
    /// Nine riddles have three hiding places each, at x = -270, 210 and 690. Only the right one is
    /// given a later picture. For the others Hides puts in copies of the same animal and cover, so
    /// nothing seems to change there. They are copied because the first nodes already belong to the
    /// first state.
    /// </summary>
    public Node V8()
    {
        // Everybody hides, and something of him is still seen.
        static Node Hides(string name, float x, Node who, Node cover, Node? then = null) =>
            then is null ? Spot(name, x, -130, 440, 560, AsOne(who, cover), AsOne(who.Copy(), cover.Copy())) : Spot(name, x, -130, 440, 560, AsOne(who, cover), then);

        // Only feet are seen below it.
        static Node Behind(string name, Sprite who, float x, Color towel, Node? then = null, bool isWet = true)
        {
            // The towel hangs from a fixed 300 down to a hem that follows the animal's size. Where
            // Tall gives 1, the size is 520, the hem lies at -400 + 218.4 = -181.6, and the towel
            // is 481.6 high with its middle at 59.2. The picture's middle is only a little above
            // the hem, so the legs show. The cord on that page is drawn at 300 for the same
            // reason. Drops fall from every towel but the rat's, and that is the clue in "Look for
            // dry feet".
            var size = 520 * Tall(who.Name);
            var hem = -400 + size * .42f;
            return Hides(name, x, Pic(who, x, -400 + size * .44f, size),
                AsOne(Box(x, (300 + hem) / 2, 430, 300 - hem, 20, towel, towel.Darker(.12f)), Box(x, hem + 50, 430, 34, 0, Color.White), isWet ? AsOne(Pic("💧", x - 130, -330, 60), Pic("💧", x + 130, -350, 60)) : AsOne()), then);
        }

        // The animal is centred at -80 and the cover stands much lower and in front of it, so the
        // head and back look out above. The size follows Tall, so a tall animal shows more of
        // itself.
        static Node Over(string name, Sprite who, float x, Node cover, Node? then = null, Node? sign = null) =>
            Hides(name, x, AsOne(Pic(who, x, -80, 540 * Tall(who.Name)).Floating(), sign ?? AsOne()), cover, then);

        // A cover brings its own x, which is not counted from the hiding place. Calls therefore
        // name the same x twice, as in Over(..., -270, Bush(-270)), and the two must be changed
        // together.
        static Node Bush(float x) => Near("bush", x, -270, 520);

        static Node Tub(float x) => Near("flower tub", x, -270, 480);

        // The stone is centred at -310 with a size of 470, so it reaches up to about -75, close to
        // the middle of the animal behind it.
        static Node Stone(float x) => Pic("🪨", x, -310, 470).Floating();

        // Two clumps stand 220 apart and are 380 in size, so they overlap and leave no hole in the
        // middle. One is 20 lower, which keeps them from looking like a single plant repeated.
        static Node Reeds(float x) => AsOne(Near("reeds", x - 110, -270, 380), Near("reeds", x + 110, -290, 380));

        // Seen from in front.
        static Node Sneaker(float x) => Group("sneaker", x, -320, 0, 0, Oval(0, 0, 210, 150, "#FF7485", "#D93A50"), Box(0, -54, 226, 44, 22, Color.White, "#DDE6F5"), Stroke("M -48 -34 L 48 -18 M -40 0 L 40 -14", 13, Color.White));

        static Node Snow(float x) => Pic("snowdrift", x, -270, 520);

        // In a tent, or behind a sheet on a line.
        static Node Shadow(string name, Sprite who, float x, bool isTent, Node? then = null) =>
            Hides(name, x, AsOne(Pic("soft light", x, -60, 700), isTent ? AsOne(Box(x, -170, 430, 460, 16, "#FFE9A8", "#FFC766"), Cut("M 0 0 Q 60 150 244 250 Q 183 320 122 250 Q 61 320 0 250 Q -61 320 -122 250 Q -183 320 -244 250 Q -60 150 0 0 Z", 20, "#F0757E", "#C94558").At(x, 300)) : Box(x, -90, 440, 560, 16, "#FFFDF5", "#FFE9C4")), Pic(Silhouette(who, "#6B3F2A"), x, isTent ? -200 : -110, 410), then);

        // The name is what the riddle's answer is compared with, and who is only the picture:
        // "cat" is shown here by "cat gasps". The duvet is the cover, so it lies over the body and
        // leaves the head free above -135. The sleeping cat is drawn smaller and higher than the
        // others.
        static Node Asleep(string name, Sprite who, float x, Color duvet, Node? then = null, Node? sign = null) =>
            Hides(name, x, AsOne(Box(x, -60, 430, 420, 50, "#D9A06C", "#A9704A"), (who.Name == "sleeping-cat" ? Pic(who, x, 20, 430) : Pic(who, x, -30, 600)), sign ?? AsOne()), Duvet(x, -280, 450, 290, duvet), then);

        // The order is that of the first eight riddles' answers, and the crew below is built in
        // the same order, so a riddle that moves must move here too. The cat, who answers the
        // ninth, is left out because she lies in the hammock. FullShip spaces the eight from x =
        // 780 to -774 and their portholes from 700 to -700. A ninth would stand at -996, beyond
        // the end of the hull at -940.
        Sprite[] aboard = [Rat, Ox, Dragon, "🐇", "🐅", "🐕", "🐖", "🐍"];

        // Seen from near, with the cat's hammock between its masts.
        Node FullShip() => View(Place.Sea, Mood.Night, 1.3f,
            Flat("water", 0, -200, 1980, 700, "#2C4F94", 0), Pic("🌕", 800, 400, 210),
            Pic("hammock", 0, 150, 1250).Floating(), Pic("sleeping-cat", 0, 270, 560), Pic("💤", 330, 440, 180),
            AsOne(aboard.Select((who, i) => Pic(who, 780 - i * 222, -260 + 130 * Tall(who.Name), 310 * Tall(who.Name)))),
            Cut("M -940 0 Q 0 50 940 0 Q 890 200 760 300 H -760 Q -890 200 -940 0 Z", 20, "#C9803F", "#84502B").At(0, -220),
            Stroke("M -925 0 Q 0 50 925 0", 34, "#E9B06C").At(0, -228), AsOne(aboard.Select((_, i) => Oval(700 - i * 200, -325, 76, 76, "#FFE27A", "#FFC13D").Edged(12, "#7A4A2B"))),
            Flat("water", 0, -490, 1980, 200, "#2C4F94", 0));

        // The answer must be the name of one of the hiding places on the page. Take care with the
        // two strings after it: the reply goes to the constructor, behind the page, and the hint
        // becomes Wrong.
        static QuestionPage Riddle(string line, string answer, string reply, string hint, Node page) => new QuestionPage(line, answer, page, reply) { Wrong = hint }.CoveredByItsAnswer();
        // The part is made first because By needs it, and it is kept in a variable because its
        // aboard and crew can only be filled when the scene exists. The field part.aboard is a
        // node and not the array of pictures that is called aboard here.
        var part = new C12_L23_V8();
        // The hiding places are 480 apart and 440 wide, and the first begins at -490. This leaves
        // the left side free for the ship at -770. On the snake's page the sheets end at -90 + 280
        // = 190, so the cord is drawn at 184, just where they hang. WithShip's x and y are
        // repeated when the group "aboard" is added below, and they must stay equal, or the crew
        // would stand beside the ship.
        var scene = By(part, () => AskOnPages(Place.River, "owl",
            Riddle("I crossed the river, and my feet stayed dry. Thank you for the taxi!", "rat", "My shoes are still clean!", "No. Look for dry feet.", Bank(Place.Meadow, 1.5f, Mood.Day,
                Cord("#8A5A3C", 12, new Vector2(-540, 300), new(1000, 300)),
                Behind("tiger", "🐅", -270, "#FF9EB8"),
                Behind("rat", Rat, 210, "#FFE27A", Bank(Place.Meadow, 1.6f, Mood.Day, Friend(Rat, 60, Pose.Hold, 3.1f, -340, "empty hands"), Sneaker(-110), Sneaker(170), Pic("✨", 480, -250, 260).Comes(.2f)), isWet: false),
                Behind("horse", Horse, 690, "#9FD4FF"))),
            Riddle("I'm strong and slow, and somebody thought that my ears were a sofa.", "ox", "Nobody has paid for the seat.", "No. I have horns.", Bank(Place.Farm, 1.5f, Mood.Evening,
                Over("tiger", "🐅", -270, Bush(-270)), Over("horse", Horse, 210, Bush(210)),
                Over("ox", Ox, 690, Bush(690), Bank(Place.Farm, 1.7f, Mood.Evening, Pic("🛋️", -10, 322, 500), Pic("rooster sits", -100, 335, 240), Pic("rabbit sits", 80, 335, 240), Pic(Ox, 60, -138, 680))))),
            Riddle("I have scales and pink wings, and I stopped to help a village.", "dragon", "They gave me soup. It was hot!", "No. I have scales and wings.", Bank(Place.Mountains, 1.4f, Mood.Night,
                Shadow("dragon", Dragon, -270, true, Bank(Place.Mountains, 1.6f, Mood.Evening, Friend(Dragon, 100, Pose.Hold, 1.9f, -400, "soup"))),
                Shadow("snake", "🐍", 210, true), Shadow("cockerel", "🐓", 690, true))),
            Riddle("I jumped from stone to stone, and then a log took me.", "rabbit", "I never learnt to steer it.", "No. I have long ears.", Bank(Place.Forest, 1.5f, Mood.Evening,
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("🪨", -500 + i * 480, -140, 150).Floating())),
                Over("rabbit", "🐇", -270, Reeds(-270),
                    View(Place.Forest, Mood.Day, 1.8f, Deep(-90),
                        Group("log", -60, 0, 0, 0, Box(0, -210, 900, 210, 100, "#A9703F", "#7A4A2B"), Oval(430, -210, 160, 210, "#E0A86E"),
                            Oval(430, -210, 90, 120, "#C98A52").Turns(180, .2f, 1.8f),
                            Pic("🐇", -20, 180, 700).Mirrored().Wobbles(5, .3f).Wobbles(5, 1.1f)).Moves(120, 0, .2f, 1.8f),
                        Deep(-210), Ripples(20, -264))),
                Over("ox", Ox, 210, Reeds(210)), Over("tiger", "🐅", 690, Reeds(690)))),
            Riddle("I have stripes, and I shook myself until the emperor was wet.", "tiger", "He needed a shower.", "No. I'm a very big cat.", Bank(Place.Castle, 1.5f, Mood.Day,
                Over("zebra", "🦓", -270, Tub(-270)), Over("monkey", "🐒", 210, Tub(210)),
                Over("tiger", "🐅", 690, Tub(690), Bank(Place.Castle, 1.7f, Mood.Day, Friend("🐅", -260, Pose.Cheer, 1.8f, -400).Trembles(), Pic("💦", 230, 230, 420).Mirrored(), King(600, Pose.Cry, 1.3f, -400))))),
            Riddle("I played in the water and forgot that it was a race.", "dog", "Splash! What race?", "No. I love balls, and I say woof.", Bank(Place.Beach, 1.6f, Mood.Evening,
                Over("dog", "🐕", -270, Stone(-270), View(Place.Sea, Mood.Day, 1.5f, AsOne(Pic("🌊", 60, -130, 1000), Cut("M -330 0 Q 0 60 360 -60 Q 40 130 -330 0 Z", 16, "#FF6B6B", "#C93A4A").At(0, 150), Pic("🐕", 0, 330, 480)).Wobbles(5, .2f).Wobbles(5, 1), Deep(-330))),
                Over("ox", Ox, 210, Stone(210)), Over("monkey", "🐒", 690, Stone(690)))),
            Riddle("I came twelfth with sauce on my nose.", "pig", "It was worth it.", "No. I love noodles, and I say oink.", Bank(Place.Park, 1.5f, Mood.Snow,
                Over("monkey", "🐒", -270, Snow(-270)), Over("tiger", "🐅", 210, Snow(210)),
                Over("pig", "🐖", 690, Snow(690), Bank(Place.Park, 1.6f, Mood.Evening,
                    [Friend("🐖", 60, Pose.Cheer, 1.8f, -400), AsOne(new[] { (112, 158, 112, 52), (88, 134, 26, 60), (140, 140, 22, 42), (214, 96, 40, 34), (20, 60, 30, 26) }.Select(drop => Oval(drop.Item1, drop.Item2, drop.Item3, drop.Item4, "#E8492A", "#C22F1A"))), Pic("🍜", 640, -250, 360)])))),
            Riddle("I came sixth, and I didn't use my feet. I have none.", "snake", "The horse brought me, and he never noticed.", "No. I'm long and thin.", Bank(Place.Hills, 1.7f, Mood.Evening,
                Cord("#8A5A3C", 12, new Vector2(-540, 184), new(1000, 184)),
                Shadow("dog", "🐕", -270, false), Shadow("snake", "🐍", 210, false, Bank(Place.Hills, 1.6f, Mood.Day, Pic("horse jumps", 130, 60, 1050).Floating().Bobs(0, 40, .2f).Bobs(0, 40, .9f), Pic("🐍", 470, -190, 280).Bobs(0, 40, .2f).Bobs(0, 40, .9f))), Shadow("pig", "🐖", 690, false))),
            Riddle("I was asleep, and I don't want to talk about it.", "cat", "Good night.", "No. Nobody woke me, and I got no year.", Bank(Place.Garden, 1.5f, Mood.Night,
                Asleep("monkey", "monkey gasps", -270, "#FF9EB8"),
                Asleep("cat", "cat gasps", 210, "#7FB8FF", FullShip()),
                Asleep("pig", "pig gasps", 690, "#8FD06A"))))).WithShip("🏮", x: -770, y: -10, size: 480);
        // Whoever is found goes aboard, on the upper or the lower deck, and stays there when the ship is hit.
        part.aboard = scene.Add(Group("aboard", -770, -10, 0, 0));
        // The upper deck is added first, so the lower one is drawn in front of it. Reverse then
        // puts the lower deck at index 0, with y = -5, and the upper at index 1, with y = 83. In
        // the next line even animals go below and odd ones above: the rat stands below at x = 132,
        // the ox above at 120, the dragon below at 48, and the snake, at index 7, above at 132 -
        // 252 - 12 = -132. All of them are added as Later, so the ship starts empty.
        var decks = new[] { 1, 0 }.Select(up => part.aboard.Add(Group("deck", 0, up * 88 - 5, 0, 0, up == 1 ? Box(0, -42, 350, 16, 8, "#C98A52", "#8A5A3C") : AsOne()))).Reverse().ToArray();
        part.crew = [.. aboard.Select((who, i) => decks[i % 2].Add(Later(Pic(who, 132 - i / 2 * 84 - i % 2 * 12, 0, 112 * Tall(who.Name)))))];
        return scene;
    }

    /// <summary>
    /// Ten sentences come first, then the mouse's closing line, then two farewell pages. This quiz
    /// doesn't go through ReadAlone, so its audio is left as it is. When the ox swims, the team and
    /// the ripples are separate nodes, and both move from x = -400 to -60 with the same times, .1
    /// and 1.6. Change both together, or the water is left behind. In the farewell the cat is
    /// listed before ThreeLayers, so the cake covers her lower half and she looks out at its top.
    /// </summary>
    public Node V9() => new C12_L23_V9().ClosesAmong(Place.River, Grows.Cake,
    [
        ("A scooter under a coat? What a [cheat]!", "team, crowd, finish", View(Place.Park, Mood.Evening, 1.7f, Until(Stranger(-200, 1, -385), Scooter(-300, -385, 1.25f), Friend("fox", 420, Pose.Point, 1.1f, -385).Feels(Feeling.Angry)))),
        ("The rat [jumped] off the ox's back at the last moment.", "sat, stood, slept", View(Place.River, Mood.Day, 1.5f, Finish(360, -385, 560),
            Pic(Ox, -420, -50, 800).Mirrored(), Until(Pic(Leaping, -500, 250, 380).Mirrored(), Pic(Rat, 360, -250, 340).Mirrored(), Pic("🏅", 345, -290, 120).Comes(.2f)))),
        ("Who came [first]? The one with the smallest feet!", "last, second, twelfth", View(Place.Castle, Mood.Evening, 1.5f, Pic(Ox, 150, -60, 760), Until(Pic(Rat, -520, -180, 480).Mirrored(), Brings("🏅", -520, -385, 2.3f), AsOne(new Confetti())))),
        ("Please don't [boo] him. He's sorry, and he's started again.", "smile, wave, wink", View(Place.Park, Mood.Day, 1.6f, Until(AsOne(Friend("fox", -600, Pose.Stand, 1.2f, -385, "👎").Feels(Feeling.Angry), Friend("rabbit", 400, Pose.Shout, 1.15f, -385).Feels(Feeling.Angry), Friend("zarir", -110, Pose.Cry, 1.2f, -385)),
            Friend("fox", -600, Pose.Clap, 1.2f, -385), Friend("rabbit", 400, Pose.Clap, 1.15f, -385), Friend("zarir", -110, Pose.Run, 1.25f, -385)))),
        ("Jun was [born] in the Year of the Dog.", "eaten, sold, built", View(Place.LivingRoom, Mood.Evening, 1.5f, Until(AsOne(Leaf("Year of the Dog", "🐕", -330, 40, 780), Friend("👶", 330, Pose.SitOnTheGround, 1.1f, -385)), Friend("jun", -380, Pose.Cheer, 1.25f, -385), Friend("🐕", 250, Pose.Cheer, 1.6f, -385)))),
        ("The [ox] swam with a friend on his head.", "dragon, cat, rabbit", Swim([Until(Swimmers(), Pic("splash", -640, 0, 620).Sounds("fx:splash", .1f), Swimmers().Moves(-60, 20, .1f, 1.6f))],
            [Until(Ripples(-400), Ripples(-400).Moves(-60, -165, .1f, 1.6f))])),
        ("There are twelve animals in the [zodiac].", "week, month, day", View(Place.Garden, Mood.Night, 1.4f, Pic("soft light", -230, -20, 1400), Until(Twelve(), Twelve().Turns(360, .1f, 2),
            AsOne(new[] { "🐅", "🐇" }.Select((who, i) => Pic(who, -730 + i * 1050, -190, 400).Bobs(0, 90, .3f + i * .2f).Bobs(0, 90, 1.2f + i * .2f)))))),
        ("Rabbit, Ox and Rat are standing on the starting [line].", "river, boat, year", View(Place.Park, Mood.Day, 1.7f, StartingLine().At(0, 80), Then(Finish(-120, -250, 700, "Start").Sounds("fx:win", .1f)),
            Pic("🐇", -620, -110, 430), Pic(Ox, -120, 10, 700), Pic(Rat, 350, -120, 400))),
        ("The crowd began to [cheer], and Snail smiled.", "cry, sleep, boo", View(Place.Street, Mood.Evening, 1.5f, Until(Crowd(Pose.Stand), Crowd(Pose.Cheer).Bobs(0, 40, .1f).Bobs(0, 40, .8f),
            AsOne(new[] { "🎩", "👒", "🧢" }.Select((hat, i) => Pic(hat, -240 + i * 310, 370 - i * 20, 190).Turned(i * 20 - 20).Bobs(0, 60, .2f).Bobs(0, 60, 1))), AsOne(new Confetti())))),
        ("It has scales, it flies, and it came fifth: the [dragon].", "ox, rabbit, snake", View(Place.Hills, Mood.Evening, 1.4f,
            Until(AsOne(Pic(Silhouette(Dragon, "#4A3A6B"), -60, 90, 560).Floating(), Pic("☁️", -60, 0, 1000)), Pic("dragon flies", -100, 60, 1150).Floating().Bobs(0, 60, .2f).Bobs(0, 60, .9f)), Fifth(440, -250))),
    ]).Ends("mouse", "A cake for everybody! But who comes first?")
    .Farewell(
        ([("🐱 happy", "Good morning! Is that a cake?")],
            View(Place.River, Mood.Evening, 1.6f, Pic(Team, -560, -20, 860).Mirrored(), Pic(Dragon, 610, -60, 720),
                Friend(Cat, 90, Pose.Cheer, 1, -170).Floating().Meant(), ThreeLayers(90, -400, .9f))),
        ([("mouse happy", "Yes, and today you came first!")],
            View(Place.River, Mood.Night, 1.5f, new Confetti(), Box(60, -330, 640, 200, 26, "#FFD76A", "#F2A93B"), Text("1", 150, 60, -330, 200, weight: 800), Friend(Cat, 60, Pose.Eat, 1.15f, -230, "🍰"),
                Friend("mouse", -560, Pose.Cheer, 1.4f, -400), Pic(Rat, 660, -170, 500), Pic("⏰", 470, -310, 210))))
    .SpeakingAnimals();

    /// <summary>
    /// V9 calls this twice, for the state before and the state after, and gets a new node each
    /// time. The swim there ends at -60, 20, so the height 20 must agree with this one if the team
    /// is to move straight ahead.
    /// </summary>
    static Node Swimmers() => Pic(Team, -400, 20, 960).Mirrored();

    /// <summary>
    /// The snail is larger and stands apart at the left, and the other three stand at x = -240, 70
    /// and 380. The hats that fly up in V9 use the same -240 + i * 310, so a new distance here is
    /// needed there too, or the hats rise beside the heads.
    /// </summary>
    static Node Crowd(Pose does) => AsOne([Friend("snail", -680, does, 1.7f, -385), .. new[] { "panda", "fox", "mei" }.Select((who, i) => Friend(who, -240 + i * 310, does, 1.1f, -385))]);

    /// <summary>
    /// V9 shows one wheel at rest and then a second that turns. A turn of 360 ends where it began,
    /// so the 12 in the middle is upright again when the wheel stops.
    /// </summary>
    static Node Twelve() => Wheel(800, Text("12", 250, 0, 0, 400, color: Color.Red, weight: 800)).At(-230, 10);

    // The cake that has grown. Whoever stands in it looks out at its top.
    static Node ThreeLayers(float x, float y, float size) => Group("cake", x, y, 0, 0,
    [
        Oval(0, 0, 660, 70, "#F5FAFF", "#B4CCE7"),
        .. new (float Up, float Width, Color Dough, Color Icing)[] { (90, 560, "#FBD59C", "#FF9EB8"), (225, 430, "#FBD59C", "#FFFFFF"), (355, 310, "#A9714B", "#B9E4FF") }.SelectMany(layer => (Node[])
        [
            Box(0, layer.Up, layer.Width, 150, 26, layer.Dough, layer.Dough.Darker(.12f)), Box(0, layer.Up + 60, layer.Width + 24, 44, 22, layer.Icing),
            .. Enumerable.Range(0, 5).Select(i => Box((i - 2) * layer.Width / 5, layer.Up + 35 - i % 2 * 14, 42, 80, 21, layer.Icing)),
        ]),
        Pic("🍓", -250, 190, 100), Pic("🍓", 250, 190, 100), Pic("🍒", -180, 320, 90), Pic("🍒", 180, 320, 90),
    ]).Sized(size);
}
