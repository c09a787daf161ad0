/*
 * Builds two quizzes about harbours, sailing and flags, each with seven questions. V2 gives
 * sentences with a word in brackets to be found among others, and each question has a second
 * picture for afterwards. V3 first shows a page of facts for each answer and then asks for a tap
 * on the right spot of a picture, where an answer is found by the name of its Spot. Both use Quay
 * for the harbour. Each has its own local Land, and the two take different arguments, so a change
 * in one doesn't reach the other.
 */
namespace Kestova.Camps;

// Bear sees, smells and hears the countries from his cabin. Their flags tell which they are.
public sealed partial class C8_L13
{
    /// <summary>
    /// The four countries go through There, which sets the view with its flag first, then the cabin
    /// wall with the round window, and then Bear in front of it. The word in brackets is the
    /// answer, and "others" holds the wrong ones, parted by commas. The country and its flag are
    /// given twice for each question, once for the window and once in Land for the picture
    /// afterwards. Nothing compares the two, so whoever changes one must change the other, and the
    /// bracketed word with them.
    /// </summary>
    public Node V2()
    {
        // Behind the round window the country goes by, and then he's there.
        static QuestionPage There(string line, string others, string told, Backdrop country, Pose pose, Sprite flag, Node far, Node then) =>
            ToRead(line, others, told, Page(country.Place, country.Mood,
                Photo(View(country, 1.2f, 0, 60, OnPole(flag, -200, 60, 560), far), 50, 40, 1480), WholeStage.Of(Cabin),
                Friend("bear", -690, pose, 1.35f, -560).FacingRight())).Then(then);
        // The flag is put in first, on the left at -560, and the pieces of "on" follow in their
        // order, so later ones lie over earlier ones and over the flag. The callers keep the left
        // side free for the pole. As a static local function it can't see anything of V2, so
        // country and flag have to be passed.
        static Node Land(Backdrop country, Sprite flag, params IEnumerable<IPiece?> on) => View(country, 1.3f, 0, 50, [OnPole(flag, -560, 150, 620), .. on]);
        // The first three questions are written out, because their pictures have no window; the
        // other four come from There. In the German one the loaves lie in two rows: i % 6 gives
        // the place in the row, and i / 6 the row. The second row is 170 higher and 90 further
        // right, half a step, so its loaves lie between those below. Loaf 7, for example, is at
        // -130 + 180 + 90 = 140 and -330 + 170 = -160.
        return AskOnPages(Place.Beach, "bear",
            ToRead("The sun is going down. Two ships are coming home to the [harbour].", "station, airport, car park", "The ships are asleep in the harbour.",
                OnSea(new(Place.Sea, Mood.Evening), -60, AsOne(Quay(0, 0)).Sized(1.6f).At(100, 20),
                    Pic("⛵", -640, -130, 640).Moves(-560, -130, 0, 4), Pic("⛵", -80, -210, 480).Moves(0, -210, 0, 4), Waves(Mood.Evening)))
                .Then(OnSea(new(Place.Sea, Mood.Night), -60, AsOne(Quay(0, 0)).Sized(2.1f).At(0, 20),
                    Pic("⛵", -460, -130, 700).Turned(-10).Bobs(0, 16, .3f, 1.2f), Pic("⛵", 460, -130, 700).Turned(10).Bobs(0, 16, .8f, 1.2f),
                    Pic("💤", -760, 260, 260), Pic("💤", 780, 260, 260), Waves(Mood.Night))),
            ToRead("The wind was good, and the sea was blue. So we [sailed].", "walked, slept, flew", "We sailed over a whale. Good morning!",
                OnSea(new(Place.Sea), -60, Pic("💨", -760, 150, 420), Pic(Sailed, -150, 20, 860).Bobs(0, 20, .3f, 1.2f), Waves(Mood.Day)))
                .Then(OnSea(new(Place.Sea), -60, Pic("🐳", 0, -200, 1150), Pic(Sailed, -60, -100, 640).Turned(-8).Moves(-60, 250, .1f, .6f), Waves(Mood.Day))),
            ToRead("It was flying from our mast. Who has eaten our [flag]?", "map, bread, lunch", "The goat ate our flag.",
                View(Place.Beach, Mood.Day, 1.3f, Box(-560, 0, 40, 1100, 12, "#C98E5C", "#A9704A"), Friend("🐐", 130, Pose.Eat, 1.4f, -400).Feels(Feeling.Yummy)))
                .Then(View(Place.Beach, Mood.Day, 1.6f, Box(-640, 0, 40, 1100, 12, "#C98E5C", "#A9704A"), Friend("🐐", 130, Pose.Hold, 2, -560, Bitten).Feels(Feeling.Yummy))),
            There("I can see pizza and a green, white and red flag! That's [Italy].", "Germany, Japan", "Italy looks like a boot on the map.", new(Place.Market), Pose.UseATelescope, Italy,
                Pic("🍕", 270, -150, 430),
                Land(new(Place.Market), Italy, Friend("bear", 160, Pose.Cheer, 1.35f, -200, "🍕"), Pic("🥾", 300, -130, 920))),
            There("I can see a fast train and a red sun on a flag! That's [Japan].", "Italy, France", "In Japan the trains are on time.", new(Place.Mountains, Mood.Evening), Pose.Eyes, Japan,
                Pic("🚄", 800, -170, 560).Moves(270, -170, .3f, 1.6f),
                Land(new(Place.Mountains, Mood.Evening), Japan, Box(700, -40, 24, 800, 8, "#8E9AAF", "#6B7690"), Clock(9, 0, 700, 250, 330), Pic("🚄", 1500, -130, 900).Floating().Moves(130, -130, .1f, 1))),
            There("I can smell bread under a black, red and gold flag! That's [Germany].", "Japan, Italy", "There are three hundred kinds of bread in Germany.", new(Place.Forest, Mood.Snow), Pose.Nose, Germany,
                Pic("🥨", 270, -150, 430),
                Land(new(Place.Forest, Mood.Snow), Germany, Friend("bear", 330, Pose.Cheer, 1.5f, -460),
                    AsOne(Enumerable.Range(0, 11).Select(i => Pic(new[] { "🍞", "🥨", "🥖" }[i % 3], -130 + i % 6 * 180 + i / 6 * 90, -330 + i / 6 * 170, 290))))),
            There("I can hear a cow! Her flag is blue, white and red. That's [France].", "Italy, Germany", "In France we said \"Bonjour\" to a cow.", new(Place.Farm, Mood.Evening), Pose.Listen, France,
                Pic("🐄", 270, -150, 520),
                Land(new(Place.Farm, Mood.Evening), France, Friend("🐄", 330, Pose.Laugh, 1.9f, -520), Friend("bear", -260, Pose.Bow, 1.1f, -460).FacingRight())));
    }

    /// <summary>
    /// House, lighthouse and wall are placed round one point, with the wall last so that it covers
    /// their feet. They come as loose pieces, and the callers put them together with AsOne or Group
    /// before they size them; otherwise each piece would be sized by itself and the harbour would
    /// come apart. Each call makes new nodes, which V3 needs, as its harbour is drawn twice in the
    /// same Spot.
    /// </summary>
    static Node[] Quay(float x, float y) =>
    [
        Pic("🏡", x - 130, y + 90, 230),
        Pic("lighthouse", x + 60, y + 130, 300),
        Flat("wall", x, y - 30, 460, 60, "#C9B08A", 14),
    ];

    // The ships of four countries lie before the harbour, and each of them has somebody aboard who comes up when it's found.
    public Node V3()
    {
        (string Name, Sprite Flag, string Who, Sprite Bought)[] ships =
        [
            ("Japan", PictureOf("Japan"), "panda", "☂️"),
            ("France", PictureOf("France"), "fox", "🥖"),
            ("Italy", PictureOf("Italy"), "bear", "🍕"),
            ("Germany", PictureOf("Germany"), "rabbit", "cuckoo-clock"),
        ];
        // Pairs each name with a place, in the order given, so the caller decides which ship lies
        // where. The places are 620 apart and a Spot is 560 wide, which leaves 60 between
        // neighbours. Nothing is built until WhoseShip spreads the result into its picture.
        IEnumerable<Node> Ships(string answer, params string[] names) => names.Zip(SideBySide(names.Length, 620), (name, x) =>
        {
            // The name must be written just as in the table above. First throws when there is no
            // such ship, so a wrong name stops the building of V3 and doesn't leave a gap in the
            // picture.
            var s = ships.First(ship => ship.Name == name);
            // Each ship is drawn twice at the same place: lying still while the question is open,
            // and rocking once it's tapped. The still one has nobody aboard in any Spot, so it
            // doesn't give the answer away. In the second picture only the ship of the answer gets
            // its friend, who starts at -330, down in the hull, and rises to -60 with what was
            // bought there. The other ships get null and stay empty.
            return Spot(name, x, 30, 560, 780,
                Boat(s.Flag, x, -200, 600),
                Boat(s.Flag, x, -200, 600, name == answer ? Friend(s.Who, 40, Pose.Cheer, .9f, -330, s.Bought).Moves(40, -60, .1f, .4f) : null).Bobs(0, 50, .1f, .8f));
        });
        // The answer has to be one of the names, since it's both the name of the right Spot and
        // what decides who gets a friend aboard. With "Japan" and the names Italy, Japan, Germany,
        // the middle ship is right; the other calls put it on the right, on the left and in the
        // middle again. The hour goes to view, sea and waves alike, and the waves come last to
        // cover the hulls.
        QuestionPage WhoseShip(string line, string answer, Mood hour, params string[] names) =>
            new(line, answer, View(Place.Sea, hour, 1.2f, 0, 40, [Sea(hour, -110), .. Ships(answer, names), Waves(hour, -320)]));
        // Every answer here must be the name of a Spot in its own picture: "harbour" beside
        // "storm" and "waves", "sailed" beside "swam" and "slept". The seven pages in LooksFirst
        // tell what is asked, in other words and in another order, so a new question wants a page
        // there, too. In the harbour Spot both pictures have the quay at the same place and size;
        // only then does it look as if one boat came in and fell asleep, and not as if the whole
        // harbour jumped.
        return AskOnPages(new LookThenTap(), Place.Sea, "mei",
            new("The boats are safe here. They're asleep.", "harbour", View(Place.Sea, Mood.Evening, 1.2f, 0, 40,
                Sea(Mood.Day, -60),
                Spot("storm", -680, 20, 420, 700, AsOne(Pic("🌩️", -680, 250, 260), Pic("⛵", -680, -90, 400).Turned(18))),
                Spot("waves", -240, 20, 420, 700, AsOne(Pic("⛵", -240, -70, 400).Turned(-22), Near("swell", -240, -240, 460))),
                Spot("harbour", 440, 0, 800, 720,
                    Group("quay", 440, 0, 0, 0, [.. Quay(0, -40), Pic("⛵", -150, -120, 150)]).Sized(1.7f),
                    Group("quay", 440, 0, 0, 0, [.. Quay(0, -40), Pic("⛵", -150, -120, 150), Pic("⛵", 300, -125, 170).Moves(60, -125, .1f, 1),
                        Pic("💤", 120, -20, 90).Comes(1.1f)]).Sized(1.7f)))),
            WhoseShip("Japan's flag has a red sun.", "Japan", Mood.Day, "Italy", "Japan", "Germany"),
            WhoseShip("Italy's flag is green, white and red.", "Italy", Mood.Evening, "France", "Japan", "Italy"),
            new("We didn't sleep. We sailed!", "sailed", View(Place.Sea, 1.2f, 0, 40,
                Sea(Mood.Day, -60),
                Spot("sailed", 540, 0, 520, 640, Pic(Sailed, 540, 10, 540), Pic(Sailed, 540, 10, 600).Turns(6, .1f, .5f).Moves(330, 30, .1f, 1.4f).Turns(-5, .8f, .5f),
                    Pic("🐳", 780, -250, 380).Comes(.8f)),
                Spot("swam", -10, -110, 480, 440, AsOne(Friend("mei", -170, Pose.Swim, .62f, -290), Friend("bear", 130, Pose.Swim, .62f, -290))),
                Waves(Mood.Day, -360),
                Spot("slept", -560, -90, 560, 560, AsOne(Oval(-560, -330, 620, 200, "#FFE29A", "#E3AE55"), Friend("mei", -690, Pose.SitOnTheGround, .75f, -330).Feels(Feeling.Asleep),
                    Friend("bear", -440, Pose.SitOnTheGround, .75f, -330).Feels(Feeling.Asleep), Pic("💤", -560, 170, 150))))),
            new QuestionPage("Our flag can say quack!", "flag", View(Place.ShipDeck, 1.2f, 0, 40,
                Flag("fish", "🐠", "#5DB5F2", -420),
                Spot("flag", 430, 20, 720, 720, Pic(DuckFlag, 430, 20, 740), Pic(DuckFlag, 430, 20, 740), Friend("🦆", 470, Pose.Cheer, 1.1f, -60).Floating().Moves(130, -400, .3f, .7f)))).Or(Flag("cow", "🐄", "#8CCB6A", 0)),
            WhoseShip("Germany's flag is black, red and gold.", "Germany", Mood.Night, "Germany", "Italy", "France"),
            WhoseShip("France has a blue, white and red flag.", "France", Mood.Rain, "Japan", "France", "Germany"))
            .LooksFirst(
            [
                .. new (string Who, string Line, Node Page)[]
                {
                ("", "Our flag has a duck on it.",
                    View(Place.ShipDeck, Mood.Evening, 1.2f, Pic(DuckFlag, 300, 60, 900).Wobbles(3, .3f), Friend("pip", -470, Pose.PointUp, 1.6f, -560).Feels(Feeling.Proud))),
                ("", "<by=mei>Bear and I sailed without a map.",
                    OnSea(new(Place.Sea), -60, Pic(Sailed, 100, 20, 820).Moves(380, 20, .2f, 3), Waves(Mood.Day),
                        Friend("mouse", -600, Pose.Hold, 1.7f, -540, "🗺️").Does(Pose.Shout, 2.6f))),
                ("", "There were three boats in the harbour.",
                    Page(Place.Sea, Mood.Evening, Sea(Mood.Evening, -60), AsOne(Quay(0, 0)).Sized(1.9f).At(0, 0),
                        AsOne(SideBySide(3, 580).Select((x, i) => Pic("⛵", x, -130, 600).Bobs(0, 20, i * .3f, .9f))), Waves(Mood.Evening, -360))),
                ("", "There's a red sun on Japan's flag.", Land(new(Place.Mountains, Mood.Evening), Japan, "🏔️", Friend("panda", -640, Pose.Point, 1.6f, -560))),
                ("", "France's flag is blue, white and red.", Land(new(Place.Street, Mood.Night), France, Tower, Friend("fox", 620, Pose.Hold, 1.6f, -560, "🥖"))),
                ("", "Italy has green on its flag.", Land(new(Place.Market), Italy, "🏛️", Friend("bear", -640, Pose.Eat, 1.6f, -560, "🍕"))),
                ("", "Germany's flag is black at the top.", Land(new(Place.Forest, Mood.Snow), Germany, "🏰", Friend("rabbit", 640, Pose.PointUp, 1.5f, -560))),
                }.Select(p => (new[] { ("mei", p.Line) }, p.Page)),
            ]);

        // A wrong flag for the question of the quack. It has a single picture, so nothing happens
        // on it, while the duck's has three. All its parts are counted from x: for the fish at
        // -420 the pole stands at -690 and the cloth hangs round -370. The name mustn't be "flag",
        // which is the answer.
        static Node Flag(string name, Sprite who, Color cloth, float x) =>
            Spot(name, x, 20, 680, 720, AsOne(Flat("pole", x - 270, 20, 44, 720, "#A9704A", 12), Flat("cloth", x + 50, 150, 610, 400, cloth, 24), Pic(who, x + 50, 150, 320)));

        // The flag is in the middle, and the sight goes to the side where nobody stands. It reads
        // the place of the friend who is passed, so that one must have it already. Panda at -640
        // sends the mountain to 630, and Fox at 620 sends the tower to -630; somebody at 0 would
        // count as standing on the right.
        static Node Land(Backdrop place, Sprite flag, Sprite sight, Node who) => View(place, 1.35f, 0, 50, Pic(sight, who.Position.X < 0 ? 630 : -630, 40, 900), OnPole(flag, 20, 150, 700), who);
    }
}
