/*
 * Finishes the story of the animals' race with four playable scenes. V5 tells who eats what and
 * then has the animals brought to their food, V6 and V7 have words filled into sentences about the
 * rat, the ox and the cat, and V9 closes with ten more sentences and a cake. In V5 the local
 * functions share the cards array, whose order is the order of finishing. The sentence scenes mark
 * the missing word with square brackets and give a picture for before and after the answer. Where
 * talk is added, SpeakingAnimals is called last, on the finished scene.
 */
using static Kestova.Camps.OwnAnswersScenes;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// After the race: who eats what, who is sorry, and who was never asked.
public sealed partial class C12_L23
{
    /// <summary>
    /// The order of cards carries meaning: Seats prints the index plus one as the finishing place,
    /// so the dragon at index 4 gets a 5. The cat comes thirteenth, after the twelve who ran, and
    /// is used only in a round that shows no numbers. The names are keys as well, and each guest in
    /// the rounds below must be spelled as it is here.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("rat", Rat), ("ox", Ox), ("tiger", "🐅"), ("rabbit", "🐇"), ("dragon", Dragon), ("snake", "🐍"), ("horse", Horse),
            ("goat", "🐐"), ("monkey", "🐒"), ("cockerel", "🐓"), ("dog", "🐕"), ("pig", "🐖"), ("cat", "sleeping-cat"),
        ];
        // Seven pictures first tell which food belongs to whom, and six rounds then ask for it, so
        // a food changed in one part must be changed in the other. Four rounds seat places one to
        // twelve in threes, and the last two mix animals and ask about details of the pictures. In
        // the boat round each place draws a plank 484 wide, exactly the distance between places,
        // so the three join into one hull that ends at 726, where the bow and stern at 720 close
        // it.
        var feast = LookFirst.ThenBring(new C12_L23_V5(), Place.Castle,
            [
                ("owl", "After the race the rat wanted cheese, and the ox wanted grass.",
                    View(Place.Castle, 1.7f, Mood.Evening, Pic(Rat, -560, -130, 600).Mirrored(), Pic("🧀", -190, -230, 330), Pic(Ox, 480, 0, 900), Pic("🌿", 70, -230, 360))),
                ("owl", "The tiger asked for meat, and the rabbit moved away with her carrot.",
                    View(Place.Forest, 1.7f, Mood.Evening, Friend("🐅", -330, Pose.Sit, 1.8f, -410), Pic("🥩", 110, -250, 300), AsOne(Pic("🐇", 560, -150, 520).Mirrored(), Pic("🥕", 800, -260, 260)).Trembles(), Near("ferns", -880, -400, 520))),
                ("owl", "The dragon likes it hot. Very hot!",
                    View(Place.Mountains, 1.6f, Mood.Evening, Friend(Dragon, 260, Pose.Laugh, 2, -410), Pic("🌶️", -560, -200, 400))),
                ("owl", "The horse got an apple, and the snake on his foot got an egg.",
                    View(Place.Hills, 1.8f, Mood.Day, Pic(Horse, 200, 10, 1000), Pic("🍎", -230, 90, 230).Floating(), Pic("🐍", 70, -270, 330), Pic("🥚", -260, -320, 190))),
                ("owl", "The monkey had a banana. The goat had a cabbage and a hat!",
                    View(Place.River, 1.6f, Mood.Day, Pic("🐒", -480, -80, 720).Mirrored(), Pic("🍌", -110, -250, 260), Pic("🐐", 480, -60, 760), Pic("🎩", 200, -20, 280).Floating().Wobbles(9, .3f), Pic("🥬", 110, -290, 240))),
                ("owl", "The dog dug for his bone, and the cockerel found corn in the hole.",
                    View(Place.Beach, 1.8f, Mood.Evening, Friend("🐕", -400, Pose.Dig, 1.9f, -390).FacingRight(), Pic("🦴", -40, -290, 300), Oval(230, -400, 520, 110, "#C99A5B", "#9A6D3A"), Pic("🌽", 190, -310, 260), Pic("🐓", 580, -90, 620))),
                ("owl", "The pig ordered noodles twelve times. And the cat dreamt of fish.",
                    View(Place.Restaurant, 1.6f, Mood.Night, Friend(Pig, -400, Pose.Eat, 1.4f, -400, "🍜"), Pic("sleeping-cat", 430, -90, 760), Views.Thinks("🐟", 560, 300, 430))),
            ],
            [.. cards.Select(c => (c.Name, (Sprite?)c.Picture))],
            Seats(new(Place.Castle, Mood.Evening), [], Podium, i => Pic("🏅", 60, -10, 130).Floating(), "Sit down, please! Whose food is on seats one, two and three?", "The winners eat first!", ("rat", "🧀"), ("ox", "🌿"), ("tiger", "🥩")),
            Seats(new(Place.River, Mood.Evening),
                [Flat("water", 0, -330, 1980, 500, "#4C86CF", 0), Flat("lawn", 0, -450, 1980, 300, "#8FC65A", 0), Cut("M 0 -75 L -170 -190 Q -150 50 0 80 Z", 14, "#C58A55", "#8A5A3C").At(-720, -30), Cut("M 0 -75 L 170 -190 Q 150 50 0 80 Z", 14, "#C58A55", "#8A5A3C").At(720, -30)],
                i => Box(0, -130, 484, 150, 0, "#C58A55", "#8A5A3C"), i => Pic("splash", 0, -220, 330).Floating().Leaves(1.6f),
                "All aboard! Who sits in the boat on four, five and six?", "Careful! A dragon shouldn't blow in a boat.", ("rabbit", "🥕"), ("dragon", "🌶️"), ("snake", "🥚")),
            Seats(new(Place.Mountains), [Flat("lawn", 0, -340, 1980, 560, "#8FC65A", 0), Flat("rail", 0, -124, 1980, 24, "#6E7086", 0)], Wagon, i => Pic("smoke", 0, 270, 260).Floating().Comes(.2f).Sounds("fx:whoosh", .2f).Leaves(1.8f),
                "The train is leaving! Who travels on seven, eight and nine?", "Choo choo! And who ate the tickets?", ("horse", "🍎"), ("goat", "🥬"), ("monkey", "🍌")),
            Seats(new(Place.Bedroom, Mood.Night), [.. Enumerable.Range(-1, 3).Select(i => Box(i * 484, 80, 440, 560, 50, "#D9A06C", "#A9704A"))], Bed, i => Pic(i == 0 ? "🎵" : "🧸", 140, 60 + (i == 0 ? 130 : -50), 150).Floating().Comes(.3f), "Bedtime! Who sleeps in beds ten, eleven and twelve?", "Please don't sing before six, cockerel!", ("cockerel", "🌽"), ("dog", "🦴"), ("pig", "🍜")),
            At(new(Place.River), [Flat("lawn", 0, -330, 1980, 640, "#8FC65A", 0)], "Who was on a pillow, in a boat and on a horse's foot?", "Shh! One of them is still asleep.",
                ("cat", AsOne(Box(0, -180, 440, 120, 60, "#FFE08A", "#F2B33B")), "🐟", new(0, -70), new(0, -50), 400),
                ("cockerel", AsOne(Oval(0, -215, 500, 90, "#4FB0EA", "#3A8FD0"), Cut("M -220 0 H 220 Q 180 110 0 112 Q -180 110 -220 0 Z", 20, "#D9A066", "#8A5A3C").At(0, -110)), "🌽", new(0, -30), new(0, 40), 330),
                ("snake", Pic(Horse, 40, 30, 600), "🥚", new(-190, -190), new(-60, -150), 220)),
            At(new(Place.Hills), [Flat("lawn", 0, -330, 1980, 640, "#8FC65A", 0)], "And who had a cloud, a lunch box and an ox's ear?", "Now everybody is full, and the cloud, too.",
                ("dragon", Pic("☁️", 0, -70, 560).Floating(), "🌶️", new(0, -40), new(0, 130), 400),
                ("pig", Pic("lunch-box", 0, -90, 420), "🍜", new(0, 140), new(0, 190), 330),
                ("rat", Pic(Ox, 0, 10, 600), "🧀", new(150, 130), new(170, 110), 230)));
        // The animals wait large before their places.
        const float row = -270, larger = 1.35f;
        // Pictures without a "cards" child give null, and OfType drops those. Scaling alone would
        // also push the row down, so the position makes up for it: -270 * 1.35 is -364.5, and
        // adding -270 * (1 - 1.35) = 94.5 brings it back to -270. The constant must equal the Row
        // set in Ask, or the animals leave their line.
        foreach (var waiting in feast.Children.Select(picture => picture.Child("cards")).OfType<Node>()) (waiting.Zoom, waiting.Position) = (larger, new(0, row * (1 - larger)));
        return feast;

        // The number is not used, as all three steps look alike, but Seats expects a function that
        // takes it. At 450 wide, a step leaves 34 free before the next one.
        static Node Podium(int i) => AsOne(Box(0, -245, 450, 400, 26, "#E5596A", "#B93A52"), Box(0, -66, 474, 50, 25, "#FFE08A", "#F2B33B"));

        // Wagons are 452 wide and 484 apart, so there is a gap from 226 to 258, and the coupling
        // from 215 to 255 bridges nearly all of it. The wheels reach down to -248; with the 130 by
        // which Ask raises each place, that is -118, on the rail drawn at -124. Move the rail, the
        // wheels and that height together. Colours are taken from Strong at 1, 2 and 3.
        static Node Wagon(int i) => AsOne(
            Box(0, -120, 452, 140, 30, Strong[i + 1], Strong[i + 1].Darker(.2f)), Box(235, -160, 40, 16, 6, "#5A5F78"),
            Oval(-130, -200, 96, 96, "#3A3F58").Edged(14, "#AEB6CF"), Oval(130, -200, 96, 96, "#3A3F58").Edged(14, "#AEB6CF"));

        // Only the blanket is drawn here. The bed itself belongs to the backdrop of the round, so
        // the animal comes between the two and looks tucked in.
        static Node Bed(int i) => Duvet(0, -190, 450, 330, Strong[i + 1].Lighter(.3f));

        // Builds a round in which three animals sit behind something with their number on it. The
        // function front draws what hides their lower half, and sets adds what appears once the
        // guest has arrived. Give exactly three guests: Ask puts them at -484, 0 and 484 and
        // attaches the owl's reply to the third, so with fewer the reply would never be heard.
        Lacking Seats(Backdrop where, IEnumerable<IPiece> there, Func<int, Node> front, Func<int, Node> sets, string line, string reply, params IReadOnlyList<(string Animal, string Food)> guests) => Ask(where, there, line, reply,
            [.. guests.Select((guest, i) =>
            {
                // Kept in a variable because the same node is needed twice: it lies at the empty
                // place, and Instead names it as the thing the animal replaces. A second, equal
                // picture would not be the one on the stage.
                var food = Pic(guest.Food, 0, 60, 230).Floating();
                // A function and not a variable, since the front is needed both at the empty place
                // and over the seated animal, and a node has only one parent. Each call builds a
                // new one. The horse, at index 6, gets the number 7.
                Node Front() => AsOne(front(i), Oval(0, -130, 120, 110, "#FFFDF5"), Text($"{1 + Array.FindIndex(cards, c => c.Name == guest.Animal)}", 88, 0, -130, 200, weight: 800));
                // Tall scales the animal by its picture. With a factor of 1 the size is 430 and
                // the middle lies at -60 + 180.6, about 121, so the lower edge is near -94. As the
                // middle rises with .42 of the size, a larger animal grows mostly upwards and its
                // lower edge stays behind the front.
                var size = 430 * Tall(PictureOf(guest.Animal).Name);
                // The order is that of drawing: the animal first, then the front with the number
                // over it, then the extra from sets. With the front before the animal, the guest
                // would stand on the number instead of sitting behind it.
                return (guest.Animal, AsOne(food, Front()), Group("there", 0, 0, 0, 0, new Instead { of = food }, Pic(PictureOf(guest.Animal), 0, -60 + size * .42f, size).Floating(), Front(), sets(i), new Springy()));
            })]);

        // For rounds where each place looks different: the guest brings its own scenery, the spot
        // where the food lies and the spot and size for the animal. The scenery is not drawn again
        // after the answer, so here the animal appears on top of it. Like Seats, it ends in Ask,
        // which adds one wrong animal, picked from those left over by the length of the first
        // name: "rat" has three letters, and index 3 without rat, ox and tiger is the horse. Ten
        // are left over, so that name may have nine letters at most.
        Lacking At(Backdrop where, IEnumerable<IPiece> there, string line, string reply, params IReadOnlyList<(string Animal, Node Look, string Food, Vector2 Lies, Vector2 Sits, float Size)> guests) => Ask(where, there, line, reply,
            [.. guests.Select(guest =>
            {
                // The same node goes into the place and into Instead, as in Seats, so the animal
                // takes over from this very food.
                var food = Pic(guest.Food, guest.Lies.X, guest.Lies.Y, 170).Floating();
                return (guest.Animal, AsOne(guest.Look, food), Group("there", 0, 0, 0, 0, new Instead { of = food }, Pic(PictureOf(guest.Animal), guest.Sits.X, guest.Sits.Y, guest.Size).Floating(), new Springy()));
            })]);

        // First throws when no card has that name, so a misspelled guest fails while the scene is
        // being built. In Seats this happens before the number is worked out, which would
        // otherwise come out as 0.
        Sprite PictureOf(string animal) => cards.First(c => c.Name == animal).Picture;

        // Three places, each laid for its guest.
        Lacking Ask(Backdrop where, IEnumerable<IPiece> there, string line, string reply, (string Animal, Node Look, Node Then)[] places) => new([Landscape(where, 1.4f, 0, 60), .. there])
        {
            Asks = ("owl", line),
            Row = -270,
            Others = [cards.Select(c => c.Name).Except(places.Select(p => p.Animal)).ElementAt(places[0].Animal.Length)],
            Answers = [.. places.Select((p, i) => new Lack(p.Animal, LookFirst.Goal(p.Animal, (i - 1) * 484, 130, 470, 500, p.Look, p.Then), i == 2 ? [("owl", reply)] : []))],
        };
    }

    /// <summary>
    /// Each sheet has its lines with the missing words in brackets, one or two to a sheet, and a
    /// picture in two states: the list in square brackets shows before the answer, the pieces after
    /// it show once the answer is in. Both states are drawn whole, which is why Finish and the ox
    /// are given twice; leave one out of the second state and it vanishes when the child succeeds.
    /// The talk in After tells how the rat says sorry and becomes the ox's taxi, which the last two
    /// sheets sum up.
    /// </summary>
    public Node V6() => WrittenSheets.Of(new C12_L23_V6(), new C_Btn_Sel_C12_L23_V6(), Place.Farm, hints: true,
        ("", ["At the finish the [rat] jumped", "off the [ox]'s back."],
            Views.Led(Page(Place.River), [Finish(560, -330, 560), Pic(Team, -300, 10, 860).Mirrored()], Finish(560, -330, 560), Pic(Ox, -300, -60, 770).Mirrored(), Pic(Leaping, 60, 200, 380).Mirrored().Floating().Moves(540, -140, .2f, 2.2f)), ""),
        ("", ["The rat came [first], and the ox came [second]."],
            Views.Led(Page(new Backdrop(Place.Castle, Mood.Evening)), Winners(false), Winners(true)), ""),
        ("", ["The rat brought [flowers] and said [sorry]."],
            Views.Led(Page(new Backdrop(Place.Garden, Mood.Evening)), [Pic("💐", -640, -20, 400).Turned(25).Floating(), Pic(Rat, -330, -110, 600).Mirrored(), Pic("💧", -140, -130, 90).Floating(), Pic(Ox, 420, -40, 780)],
                Pic(Rat, -480, -140, 540).Mirrored(), Pic(Ox, 330, -20, 820), Pic("💐", 40, -60, 400).Turned(50).Floating().Wobbles(8, .2f).Wobbles(8, .8f), Pic("❤️", -300, 330, 230).Floating().Comes(.5f)), ""),
        ("", ["They aren't winner and [loser].", "They're a [team]."],
            Views.Led(Page(new Backdrop(Place.Hills, Mood.Evening)), [Pic("🏆", -560, -200, 340), Pic(Rat, -240, -150, 500), Pic(Ox, 400, -40, 780).Mirrored()],
                Taxi(0, -330, .95f), Pic("❤️", -330, 230, 260).Floating().Comes(.3f)),
            "And the best one on the farm."))
        .After(
            ([(Rat, "I'm sorry that I jumped off your head. These flowers are for you.")],
                View(Place.Garden, 1.7f, Mood.Evening, Pic(Ox, 450, 0, 960), Pic(Rat, -520, -110, 660).Mirrored(), Pic("💐", -190, -170, 400).Mirrored(), Near("roses", 850, -400, 480))),
            ([(Ox, "Thank you. They're delicious!")],
                View(Place.Garden, 2.4f, Mood.Evening, Pic(Ox, 130, -110, 1300), Pic("💐", -280, -170, 400).Turned(70).Floating().Wobbles(9, .2f).Wobbles(9, .7f), Pic(Rat, -740, -200, 440).Mirrored())),
            ([(Rat, "Then take my best hat!"), (Ox, "Good night. Who turned off the sun?")],
                View(Place.Meadow, 2, Mood.Day, Pic(Ox, 300, -60, 1100), Pic("🎩", 130, 190, 640).Floating().Turned(6), Pic(Rat, -580, -150, 560).Mirrored(), Near("wildflowers", -860, -430, 480))),
            ([(Rat, "Get in! Today I'm your taxi."), (Ox, "I had a very small breakfast.")],
                View(Place.Hills, 1.5f, Mood.Day, Taxi(60, -400, 1.15f))),
            ([(Rat, "I was the winner, and I'm a bad friend."), (Ox, "No. We're a team.")],
                View(Place.Farm, 1.8f, Mood.Evening, Pic("wooden-cart", 720, -200, 460), Pic(Ox, 130, -30, 960), Pic(Rat, -440, -170, 520).Mirrored(), Pic("❤️", -560, 230, 260).Floating().Comes(1))),
            ([(Rat, "May I stay up here?")],
                View(Place.Meadow, 1.7f, Mood.Night, Pic("🌕", 430, 190, 560).Floating(), Pic(Team, -60, 0, 1000), Pic("🏮", -640, -230, 340)))).SpeakingAnimals();

    // The smallest pulls, and the strongest sits in the cart.
    static Node Taxi(float x, float y, float size) => Group("taxi", x, y, 0, 0,
        Pic(Ox, 240, 390, 620).Floating(), Pic("wooden-cart", 240, 140, 620), Cord("#8A5A3C", 14, new Vector2(0, 176), new(-180, 150), new(-370, 160)),
        Pic(Rat, -470, 130, 330), Box(320, 226, 240, 92, 16, "#FFD65C", "#F2B33B"), Text("TAXI", 76, 320, 226, 230, weight: 800)).Sized(size);

    /// <summary>
    /// Called twice for one sheet, before and after the answer. The steps and animals are the same
    /// in both, so nothing jumps, and only the confetti, cup and crown are added. First place ends
    /// at -230 + 115 = -115 and second at -275 + 70 = -205, so the small rat stands 90 higher than
    /// the ox. The typed empty array gives the choice its type, which a collection expression alone
    /// does not have.
    /// </summary>
    static IEnumerable<IPiece?> Winners(bool isOver) =>
    [
        Box(-280, -230, 470, 230, 20, "#FFD76A", "#F2A93B"), Text("1", 150, -280, -230, 200, weight: 800), Pic(Rat, -280, 70, 440).Floating(),
        Box(330, -275, 620, 140, 20, "#FFD76A", "#F2A93B"), Text("2", 110, 330, -275, 200, weight: 800), Pic(Ox, 330, 70, 680).Floating(),
        .. isOver ? [new Confetti(), Pic("🏆", -20, 130, 260).Floating().Comes(.2f), Pic("👑", -330, 300, 170).Floating().Comes(.4f)] : Array.Empty<IPiece>(),
    ];

    public Node V7()
    {
        var part = new C12_L23_V7();
        // Each sentence has one gap, and its picture changes through Until: the first node stands
        // there until the word is found, and the others then take its place. Whatever should stay
        // must therefore be given again, as with the sleeping cat, who is listed twice while only
        // the snoring and the bird are new. Several things that leave together are wrapped in
        // AsOne, because only the first argument is taken away. Pieces outside Until, such as the
        // armchair or the two calendar leaves, remain throughout.
        var scene = SentenceScenes.Gaps(part, Place.LivingRoom,
        [
            ("He said that he was her [friend].", Page(new Backdrop(Place.Garden, Mood.Evening), Friend(Cat, -300, Pose.Hold, 1.35f, holds: "❤️").Feels(Feeling.Happy), Until(Pic(Waving, 330, -90, 560), Pic(Rat, 60, -120, 500).Wobbles(8, .2f), Pic("💛", 330, 300, 300).Floating().Comes(.2f)))),
            ("Every cat [sleeps] sixteen hours a day.", Home(Pic("armchair", 0, -60, 800), Until(Friend(Cat, 0, Pose.Sleep, 1, -130).Floating().Meant(), Friend(Cat, 0, Pose.Sleep, 1, -130).Floating().Meant(), Pic("💤", 400, 330, 300).Floating().Comes(.2f), Pic("🐦", -360, 270, 260).Floating().Comes(.5f)))),
            ("The rat never [woke] her up.", View(Place.Bedroom, 1.4f, Mood.Day,
                Friend(Cat, -330, Pose.SleepInBed, 1.2f, -385), Until(AsOne(Pic(Rat, 470, -170, 480), Pic("⏰", 210, -290, 230)), Pic(Rat, 470, -170, 480).Mirrored().Moves(690, -170, .1f, 3), Pic("⏰", 420, 110, 230).Floating().Moves(640, 110, .1f, 3))).Bare(Furnishing.Bed)),
            ("Mouse is the [first] one who has asked her.",
                Home(Until(AsOne(Friend("mouse", -260, Pose.Ask, 1.5f), Friend(Cat, 320, Pose.SitOnTheGround, 1.4f)), Together("mouse", Pose.Hug, Cat, 0, 1.3f), Pic("🥇", 430, 230, 300).Floating().Comes(.2f)))),
            ("She's been [angry] since that morning.", Page(new Backdrop(Place.Kitchen, Mood.Evening),
                Until(Friend(Cat, -100, Pose.Refuse, 1.45f).Feels(Feeling.Angry), Friend(Cat, -100, Pose.Jump, 1.3f).Feels(Feeling.Angry), Pic("broken-plate", 400, -280, 300).Comes(.3f).Sounds("fx:break", .3f), Pic("broken-plate", -520, -290, 260).Comes(.6f)))),
            ("Twelve animals got a [year], but she got none.", Page(new Backdrop(Place.Castle, Mood.Evening),
                Leaf("Year 1", Rat, -560, 0, 560), Leaf("Year 2", Ox, -60, 0, 560), Until(Friend(Cat, 500, Pose.Shrug, 1.2f).Feels(Feeling.Sad), Friend(Cat, 500, Pose.Cry, 1.2f)))),
            ("She didn't come last. She didn't come to the [race].", View(Place.Park, 1.5f, Mood.Day, Track(-560), Finish(330, -385, 600),
                Until(AsOne(Pic("🐌", -400, -260, 330).Mirrored(), Text("?", 260, -40, -120, 200, color: Color.Red, weight: 800)), Pic("🐌", -400, -260, 330).Mirrored().Moves(330, -240, .1f, 1.6f), Views.Thinks("sleeping-cat", -330, 260, 560)))),
            ("\"He's a [cheat]!\" said the cat.", Page(new Backdrop(Place.Street, Mood.Night), Friend(Cat, -430, Pose.Point, 1.35f).FacingRight().Feels(Feeling.Angry),
                Until(AsOne(Pic("🛴", 230, -150, 480), Pic(Rat, 230, 100, 360).Floating(), Pic("🏅", 180, 40, 110).Floating()),
                    AsOne(Pic("🛴", 0, -150, 480), Pic(Rat, 0, 100, 360).Floating()).At(230, 0).Moves(330, 0, .1f, 1.2f), Pic("🏅", 20, -280, 190).Comes(.3f)))),
        ]);
        // The talk gives the reasons behind the sentences: the broken promise, the cat's anger and
        // the mouse who asks. A speaker can carry a mood, as in "🐱 sad", or be the plain Cat. In
        // the alarm picture the names dog, pig and tiger are also used to form picture names such
        // as "dog gasps", so another animal there needs a picture of that kind. The mouse comes
        // before the armchair in the list so that it hides behind it.
        return scene.After(
            ([("🐱 sad", "Nobody has ever asked me."), (Cat, "I was only a little tired.")],
                View(Place.LivingRoom, 1.4f, Mood.Night, Fireplace(560), Friend(Cat, -260, Pose.SitOnTheGround, 1.5f, -400))),
            ([(Cat, "The rat promised to wake me.")],
                View(Place.Bedroom, 1.7f, Mood.Evening, Friend(Cat, -420, Pose.Promise, 1.4f, -400), Pic(Waving, 360, -80, 700), Pic("⏰", 780, -270, 280))),
            ([("🐱 angry", "He woke everybody else!")],
                View(Place.Bedroom, 1.5f, Mood.Night,
                [
                    .. new[] { "dog", "pig", "tiger" }.Select((who, i) => AsOne(
                        Box(-560 + i * 440, 130, 400, 420, 50, "#D9A06C", "#A9704A"), Pic($"{who} gasps", -560 + i * 440, 150, 420).Floating().Bobs(0, 50, .2f + i * .1f).Bobs(0, 50, .9f + i * .1f),
                        Duvet(-560 + i * 440, -110, 420, 300, Strong[i + 1]))),
                    Pic("sleeping-cat", -560, -190, 560), Pic(Rat, 380, -210, 460), Pic("⏰", 80, -260, 300).Trembles().Sounds("fx:alarm", .2f),
                ]).Bare(Furnishing.Bed)),
            ([("mouse scared", "Is that why you run after me?")],
                View(Place.LivingRoom, 1.9f, Mood.Night, Friend("mouse", -260, Pose.Mouth, 1.5f, -330), Pic("armchair", -260, -230, 640), Friend(Cat, 470, Pose.Stand, 1.4f, -410))),
            ([("mouse", "I'm not a rat!")],
                View(Place.LivingRoom, 2.2f, Mood.Evening, Leaf("Rat", Rat, 420, 30, 820), Friend("mouse", -380, Pose.Refuse, 1.6f, -420))),
            ([("🐱 surprised", "You aren't?"), ("🐱 happy", "Then please come out. I've been running after the wrong family.")],
                View(Place.LivingRoom, 1.6f, Mood.Night, Friend(Cat, 300, Pose.Bow, 1.35f, -400), Friend("mouse", -360, Pose.Clap, 1.5f, -400)))).SpeakingAnimals();

        // The cat's living room at night, shared by two of the sentences. Because of params, the
        // callers list their pieces without brackets.
        static Node Home(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night), with);

        // Drawn from back to front: glow, bricks, mantelpiece, dark opening, wood and flame. The
        // flame covers -355 to -65 and the opening -395 to 35, which leaves room for its bobbing
        // of 12. All parts are placed from x, so the fireplace moves as one.
        static Node Fireplace(float x) => AsOne(
            Pic("soft light", x, -100, 1500).Floating(),
            Box(x, -130, 560, 540, 24, "#D98B6A", "#A85A44"), Box(x, 160, 640, 70, 20, "#FFE9D0", "#E0B78E"), Box(x, -180, 380, 430, 90, "#3A2430", "#24161F"),
            Pic("🪵", x, -330, 230).Floating(), Pic("🔥", x, -210, 290).Floating().Bobs(0, 12, .2f).Bobs(0, 12, 1));
    }

    /// <summary>
    /// Ten sentences repeat words from the whole story, and the cake belongs to the ending. Here
    /// too Until swaps its first node for the rest, while Then adds pieces and takes nothing away.
    /// In the farewell the cat has to come before ThreeLayers: her feet are at -170, and the top
    /// layer ends at (355 + 75) * .9 - 400 = -13, so the cake covers her lower part and she looks
    /// out of it. If the cake's size or height changes, move her as well.
    /// </summary>
    public Node V9() => new C12_L23_V9().Closes(Place.River, Grows.Cake,
    [
        ("A scooter under a coat? What a [cheat]!", View(Place.Park, 1.7f, Mood.Evening, Until(Stranger(-200, 1, -385), Scooter(-300, -385, 1.25f), Friend("fox", 420, Pose.Point, 1.1f, -385).Feels(Feeling.Angry)))),
        ("The rat [jumped] off the ox's back at the last moment.", View(Place.River, 1.5f, Mood.Day, Finish(360, -385, 560),
            Pic(Ox, -420, -50, 800).Mirrored(), Until(Pic(Leaping, -130, 290, 380).Mirrored().Floating(), Pic(Rat, 360, -250, 340).Mirrored(), Pic("🏅", 345, -290, 120).Floating().Comes(.2f)))),
        ("Who came [first]? The one with the smallest feet!", Page(new Backdrop(Place.Castle, Mood.Evening), Box(-330, -290, 540, 240, 26, "#FFD76A", "#F2A93B"), Text("1", 170, -330, -290, 200, weight: 800), Box(330, -330, 560, 150, 26, "#FFD76A", "#F2A93B"), Text("2", 120, 330, -330, 200, weight: 800), Pic(Ox, 330, 10, 620).Floating(), Pic(Rat, -330, 20, 440).Floating(),
            Then(Pic("👟", -430, -130, 150).Floating().Comes(.2f), Pic("👟", -270, -130, 150).Floating().Comes(.3f), Pic("🏅", -370, -30, 150).Floating().Comes(.5f)))),
        ("Please don't [boo] at him. He's sorry, and he's started again.", View(Place.Park, 1.6f, Mood.Day, Until(AsOne(Friend("fox", -600, Pose.Stand, 1.2f, -385, "👎").Feels(Feeling.Angry), Friend("rabbit", 400, Pose.Shout, 1.15f, -385).Feels(Feeling.Angry), Friend("zarir", -110, Pose.Cry, 1.2f, -385)),
            Friend("fox", -600, Pose.Clap, 1.2f, -385), Friend("rabbit", 400, Pose.Clap, 1.15f, -385), Friend("zarir", -110, Pose.Run, 1.25f, -385)))),
        ("Which year were you [born] in? The Year of the Dog!", View(Place.LivingRoom, 1.5f, Mood.Evening, Until(AsOne(Leaf("Year of the Dog", "🐕", -330, 40, 780), Friend("👶", 330, Pose.SitOnTheGround, 1.1f, -385)), Friend("jun", -380, Pose.Cheer, 1.25f, -385), Friend("🐕", 250, Pose.Cheer, 1.6f, -385)))),
        ("The crowd began to [cheer], and Snail smiled.", View(Place.Street, 1.5f, Mood.Evening, Friend("snail", -620, Pose.Cheer, 1.7f, -385),
            AsOne(new[] { "panda", "fox", "mei" }.Select((who, i) => Until(Friend(who, -130 + i * 300, Pose.Cheer, 1.1f, -385), Friend(who, -130 + i * 300, Pose.Jump, 1.1f, -385)))), Then(AsOne(new Confetti())))),
        ("Every [zodiac] year has its own animal.", View(Place.Garden, 1.4f, Mood.Day, Until(AsOne(Leaf("Year 3", "🐅", -384, -40, 700), Leaf("Year 4", "🐇", 280, -40, 700)), AsOne(JumpsOut("Year 3", "🐅", -480)).Sized(.8f).At(0, -60), AsOne(JumpsOut("Year 4", "🐇", 350)).Sized(.8f).At(0, -60)))),
        ("Rabbit, Ox and Rat are standing on the starting [line].", View(Place.Park, 1.7f, Mood.Day, StartingLine(), Then(Finish(-120, -330, 700, "Start").Sounds("fx:win", .1f)),
            Pic("🐇", -620, -190, 430), Pic(Ox, -120, -70, 700), Pic(Rat, 380, -200, 400))),
        ("The [ox] swam with a friend on his head.", Swim(Pic(Ox, -160, -40, 900).Mirrored().Floating(), Until(Pic("rubber-duck", -10, 345, 200).Floating(), Pic("rubber-duck", -10, 345, 200).Floating().Wobbles(14, .1f).Wobbles(14, .7f), Pic("splash", 230, -140, 420).Floating().Comes(.2f)))),
        ("It has scales, it flies, and it came fifth: the [dragon].", View(Place.Hills, 1.4f, Mood.Evening,
            Until(AsOne(Pic(Silhouette(Dragon, "#4A3A6B"), -60, 60, 760).Floating(), Pic("☁️", -60, -150, 620).Floating()), Friend(Dragon, -60, Pose.Laugh, 1.8f, -385)), Oval(480, -260, 210, 210, "#FFD76A", "#F2A93B"), Text("5", 150, 480, -260, 200, weight: 800))),
    ]).Ends("mouse", "A cake for everybody! But who comes first?")
    .Farewell(
        ([("🐱 happy", "Good morning! Is that a cake?")],
            View(Place.River, 1.6f, Mood.Evening, Friend("bear", -720, Pose.Mouth, 1.1f, -400), Friend("fox", -420, Pose.Mouth, 1.1f, -400), Friend("owl", 560, Pose.Mouth, 1.1f, -400), Friend("rabbit", 820, Pose.Clap, 1.05f, -400),
                Friend(Cat, 90, Pose.Cheer, 1, -170).Floating().Meant(), ThreeLayers(90, -400, .9f))),
        ([("mouse happy", "Yes, and today you came first!")],
            View(Place.River, 1.5f, Mood.Night, new Confetti(), Box(60, -330, 640, 200, 26, "#FFD76A", "#F2A93B"), Text("1", 150, 60, -330, 200, weight: 800), Friend(Cat, 60, Pose.Eat, 1.15f, -230, "🍰").Floating(),
                Friend("mouse", -560, Pose.Cheer, 1.4f, -400), Pic(Rat, 660, -170, 500), Pic("⏰", 470, -310, 210))))
    .SpeakingAnimals();

    // The cake that has grown. Whoever stands in it looks out at its top.
    static Node ThreeLayers(float x, float y, float size) => Group("cake", x, y, 0, 0,
    [
        Oval(0, 0, 660, 70, "#F5FAFF", "#B4CCE7"),
        .. new (float Up, float Width, Color Dough, Color Icing)[] { (90, 560, "#FBD59C", "#FF9EB8"), (225, 430, "#FBD59C", "#FFFFFF"), (355, 310, "#A9714B", "#B9E4FF") }.SelectMany(layer => (Node[])
        [
            Box(0, layer.Up, layer.Width, 150, 26, layer.Dough, layer.Dough.Darker(.12f)), Box(0, layer.Up + 60, layer.Width + 24, 44, 22, layer.Icing),
            .. Enumerable.Range(0, 5).Select(i => Box((i - 2) * layer.Width / 5, layer.Up + 35 - i % 2 * 14, 42, 80, 21, layer.Icing)),
        ]),
        Pic("🍓", -250, 190, 100).Floating(), Pic("🍓", 250, 190, 100).Floating(), Pic("🍒", -180, 320, 90).Floating(), Pic("🍒", 180, 320, 90).Floating(),
    ]).Sized(size);
}
