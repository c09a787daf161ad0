/*
 * Builds four lesson steps about things that rise and fall: a weather forecast (V6), a basket on a
 * rope (V7), Fox's travelling ice cream stand (V8) and a closing round with charts and a growing
 * sandcastle (V9). Each method writes its questions as rows or pages and returns one finished
 * node. Answers are matched by name, so the text of an answer must equal the name of a spot, card
 * or place on its page. V8 also collects its places and cards while the pages are being built, so
 * there the order of the statements counts. The small drawing methods around them share fixed
 * positions, above all those of the rope and its wheels.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// The crab from the beach goes up and down with everything else.
public sealed partial class C12_L03
{
    /// <summary>
    /// Stands on the usual floor of -400 unless told otherwise; V5 gives it a height of 220 beside
    /// the racing bike.
    /// </summary>
    static Node Crab(float x, Pose pose = Pose.Cheer, float size = .7f, float y = -400, Sprite? holds = null) => Friend("🦀", x, pose, size, y, holds);

    /// <summary>Prices and notes hang on it.</summary>
    static Node Post(float x) => Plank(x, -20, 44, 760);

    /// <summary>
    /// The spot with the right name carries a second page, which shows what comes of the answer;
    /// the wrong spots carry none. The story pages are given last, through LooksFirst, although
    /// they are seen first.
    /// </summary>
    public Node V6()
    {
        // The weather chooses the place, so a page can't show snow in the park. The match is on
        // the whole combination of flags: a plain evening is at the farm, but an evening with rain
        // falls through to the station. The view rises by 80 for each whole step of zoom above 1,
        // so 1.3 gives 24 and 1.8 gives 64.
        static Node Platform(Mood weather, float zoom, params IEnumerable<IPiece?> with) => View(new(WhereItIs(weather), weather), zoom, 0, 80 * (zoom - 1), with);
        // Rabbit goes to the weather: mornings are in the park, and snow falls in the street.
        static Place WhereItIs(Mood weather) => weather switch { Mood.Day => Place.Park, Mood.Night or (Mood.Night | Mood.Snow) => Place.Street, Mood.Evening => Place.Farm, _ => Place.Station };
        // Lets every question of V6 be covered by its answer page, so that no row has to ask for
        // it.
        static QuestionPage Asked(string line, string answer, Node page, string reply) => new QuestionPage(line, answer, page, reply).CoveredByItsAnswer();
        // Its height is fixed at 360, so the clouds over the three animals and the one over Fox
        // alone hang equally high.
        static Node Cloud(float x) => Pic("scenery/long cloud", x, 360, 520);
        // Cloud and fox share one x, so that the snow on his nose comes from the cloud right above
        // him. The picture of the snow has no size or place of its own here; OnFace is given both.
        static Node Snowed(float x, float size) => AsOne(Cloud(x), Friend("fox", x, Pose.Shrug, size, -420).Feels(Feeling.Surprised).OnFace(Pic(NoseSnow, 0, 0, 0), .1f, .3f));
        // A thermometer with a blue mark at six degrees, so the child can compare. The mark's
        // factor of .7 belongs to the thermometer's height of 700 and the 100 to its centre;
        // change them together. Of the three readings 35 and 10 are above the mark and 0 is below
        // it, and ten is the one that has risen a little.
        static Node Shows(int degrees, float x) => AsOne(Thermometer(degrees, x, 100, 700), Box(x - 42, 100 + DegreesUp(6) * .7f, 130, 12, 5, Color.Blue), Text("6", 64, x - 135, 100 + DegreesUp(6) * .7f, 70, color: Color.Blue, weight: 800), Flat("plate", x, -320, 250, 140, Color.Blue, 30).With(Text($"{degrees}", 110, 0, 0, 240, color: Color.White, weight: 800)));
        // Evening and rain as one value. Because it isn't equal to plain Evening, Platform shows
        // the station for it.
        const Mood rain = Mood.Evening | Mood.Rain;
        // Under his coat he was ready for the sea.
        static Node Undressed(float x, float size, Sprite? holds = null)
        {
            // Her hands decide what she does: with nothing to hold she shrugs and gets the
            // swimming ring below, and with something to hold she has no ring, so that it can't
            // cover the thing.
            var panda = Friend("panda", x, holds is null ? Pose.Shoulders : Pose.Hold, size, -400, holds).Wears(Clothes.Bathing).PutsOn("🩳");
            // Half a ring, in seven stripes.
            static Vector2 Round(float way) => new(-175 + 350 * way, -150 * way * (1 - way));
            // Seven stripes, each a cord through five points. The last point of one is the first
            // of the next, since (0 + 4/4) / 7 equals (1 + 0/4) / 7, so no gap shows. Even stripes
            // are orange, odd ones white. The curve runs from -175 to 175 and hangs 37.5 deep in
            // the middle. The division needs 4f: with whole numbers the first four points of a
            // stripe would fall together.
            return holds is null ? panda.With(AsOne(Enumerable.Range(0, 7).Select(i => Cord(i % 2 == 0 ? "#FFB02E" : Color.White, 62, Enumerable.Range(0, 5).Select(step => Round((i + step / 4f) / 7))))).Sized(size).At(0, -.2f * panda.Height)) : panda;
        }
        // The first argument is the part that runs the questions, and the place and the speaker
        // are the ones used for the whole step.
        return AskOnPages(new C12_L03_V6(), Place.Station, "rabbit",
            Asked("Whose number is upside down? Touch it!", "chart",
                Platform(rain, 1.3f, Spot("microphone", -580, -100, 480, 620, Friend("rabbit", -580, Pose.Hold, 1.2f, -400, Twelve)),
                    Spot("chart", 0, -100, 480, 620, Friend("fox", 0, Pose.Hold, 1.2f, -400, Ninety), Platform(rain, 1.8f, Friend("fox", -420, Pose.Hold, 1.4f, -420, Ninety), Undressed(420, 1.4f, Six).Feels(Feeling.Laughs))),
                    Spot("umbrella", 580, -100, 480, 620, Friend("🐸", 580, Pose.Hold, 1.2f, -400, Fifteen))),
                "Upside down, 06 looks like 90!"),
            Asked("Tomorrow it'll be cold: only six! Six what?", "degrees",
                Platform(Mood.Evening, 1.6f,
                    Spot("sheep", -560, -110, 620, 560,
                        AsOne(new[] { (-640, -170, 240), (-430, -180, 250), (-270, -165, 235), (-790, -260, 270), (-560, -290, 300), (-340, -285, 290) }.Select(at => Pic("🐑", at.Item1, at.Item2, at.Item3)))),
                    Spot("degrees", 40, 0, 330, 780, Thermometer(6, 40, 0, 760),
                        Platform(rain, 1.8f, Thermometer(6, 600, -20, 860), Friend("panda", 60, Pose.Shoulders, 1.25f, -400, wears: "woolly-hat").PutsOn("🧥", "🧣").Feels(Feeling.Scared).Trembles(), Crab(-560, Pose.Stand, 1.1f).Trembles())),
                    Spot("socks", 580, -110, 560, 560,
                        AsOne(SideBySide(3, 235).Select(x => Pic("🧦", x + 590, 20, 260)).Prepend(Cord(Color.White, 10, new(240, 140), new(940, 140))).Prepend(Plank(240, -130, 36, 560)).Prepend(Plank(935, -130, 36, 560))))),
                "Six degrees: that's cold."),
            Asked("It was six degrees, and it has risen a little. Which one is right?", "ten",
                Platform(Mood.Day, 1.2f, Friend("rabbit", -690, Pose.Point, 1.15f, -400).FacingRight(), Spot("thirty-five", -230, 0, 400, 800, Shows(35, -230)),
                    Spot("ten", 230, 0, 400, 800, Shows(10, 230), Platform(Mood.Day, 1.7f, Pic("bench", -100, -190, 900), Friend("bear", -100, Pose.WakeUp, 1.1f, -230), Thermometer(10, 660, 20, 860))),
                    Spot("zero", 690, 0, 400, 800, Shows(0, 690))),
                "Ten! It gets up slowly, like Bear."),
            Asked("Snow will fall tonight, but not on Rabbit or Frog. On whose nose?", "fox",
                Platform(Mood.Night, 1.4f, AsOne(SideBySide(3, 520).Select(Cloud)), Spot("rabbit", -520, -100, 480, 620, Friend("rabbit", -520, Pose.Stand, 1.1f, -400).Looks(0, -8)),
                    Spot("fox", 0, -100, 480, 620, Friend("fox", 0, Pose.Stand, 1.1f, -400).Looks(0, -8), Platform(Mood.Night | Mood.Snow, 1.7f, Snowed(-200, 1.1f), Pic("⛄", 480, -110, 600))),
                    Spot("frog", 520, -100, 480, 620, Friend("🐸", 520, Pose.Stand, 1.1f, -400).Looks(0, -8))),
                "On Fox's nose, of course!"))
            .LooksFirst(
                ([("rabbit friendly", "Good evening! Here's the weather for tomorrow.")], Platform(rain, 1.5f, Friend("rabbit", -260, Pose.Hold, 1.3f, -400, "🎤"), Friend("🐸", 440, Pose.Shelter, 1.15f, -400))),
                ([("fox surprised", "It'll be 90 degrees! Take off your coat!")],
                    Platform(rain, 1.2f, Friend("fox", -400, Pose.Hold, 1.5f, -420, Ninety),
                        Friend("panda", 440, Pose.Stand, 1.35f, -400, wears: "woolly-hat").PutsOn("🧥", "🧣").Feels(Feeling.Surprised))),
                ([("rabbit", "Fox! It'll be six degrees.")], Platform(rain, 1.7f, Friend("rabbit", -720, Pose.Point, 1.1f, -400), Friend("fox", -220, Pose.Hold, 1.35f, -420, Six), Undressed(480, 1.3f).Feels(Feeling.Surprised))),
                ([("fox worried", "Then put your coat back on, please.")], Platform(rain, 1.2f, Undressed(420, 1.4f).Feels(Feeling.Sad).Trembles(), Friend("fox", -500, Pose.Point, 1.4f, -410).FacingRight().Feels(Feeling.Worried), Pic("🧥", -150, -230, 360).Floating())),
                ([("rabbit", "In the morning the temperature will rise a little.")],
                    Platform(Mood.Day, 1.3f, Pic("bench", -30, -200, 760), Friend("bear", -30, Pose.WakeUp, 1.1f, -250), Friend("rabbit", -660, Pose.PointUp, 1.15f, -400), Pic("☀️", 460, 60, 260).Moves(460, 350, .2f, 1.8f),
                        Thermometer(6, 720, 0, 780).Leaves(1.2f), Thermometer(10, 720, 0, 780).Comes(1.2f))),
                ([("fox tired", "And at night snow will fall. On me, of course.")],
                    Platform(Mood.Night | Mood.Snow, 1.2f, Friend("rabbit", 640, Pose.Laugh, 1.1f, -400), Snowed(-120, 1), Pic("⛄", -620, -180, 460))));
    }

    /// <summary>Snail's house from so near that one sees a few floors, and something before it.</summary>
    static Node Floors(params IEnumerable<IPiece?> with) => View(Place.Street, 1.3f, 0, 110,
    [
        Wall(-720, 160, 760, 1000),
        .. InRows(4, 2, 340, 370, -720, 130).Select(at => Window(at.X, at.Y)),
        .. with,
    ]);

    /// <summary>The same far above the town.</summary>
    static Node NinthFloor(Pose snail, params IEnumerable<IPiece?> with) => AsOne(
    [
        Box(0, 0, 2100, 1200, 0, "#58B8FF", "#DDF3FF"),
        Stretched("scenery/town", 290, -350, 1600, 330),
        Pic("scenery/long cloud", 560, -150, 720).Moves(640, -150, 0, 9),
        Wall(-620, -160, 880, 1000), Pic("scenery/flower tub", -540, -290, 420),
        Box(-610, 360, 960, 90, 20, "#E5705A", "#C9503F"),
        Window(-540, 90).Sized(1.7f), Friend("snail", -560, snail, 1, -85).Floating(),
        Flat("plate", -850, 90, 120, 110, Color.Blue, 20).With(Text("9", 90, 0, 0, 140, color: Color.White, weight: 800)),
        .. with,
    ]);

    /// <summary>Somebody in a basket that hangs on a rope.</summary>
    static Node Lift(string who, float y, float deep = 120, Node? with = null) => Group("lift", -130, y, 0, 0,
        Flat("rope", 0, 640, 12, 1100, "#8A5A3C", 5),
        Friend(who, 0, Pose.Cheer, .85f, -deep),
        with,
        Pic("🧺", 0, -60, 380));

    /// <summary>Panda with all that she needs for a day.</summary>
    static Node Panda(float y) => Lift("panda", y, with: AsOne(Pic("🧳", -115, 60, 210).Turned(-8), Pic("🧳", 115, 60, 210).Turned(8)));

    /// <summary>One rope over two wheels: Panda in the basket on one end, and on the other Bear, who has pulled at it.</summary>
    static Node Wheels(float panda, float bear) => Floors(
        Panda(-50).Moves(-130, panda, .3f, .9f), Group("flies", 330, -190, 0, 0, Flat("rope", 0, 560, 12, 1100, "#8A5A3C", 5), Box(0, -215, 420, 44, 16, "#E0AC72", "#B97B4B"), Friend("bear", 0, Pose.Sit, .85f)).Moves(330, bear, .3f, .9f),
        Beam());

    /// <summary>
    /// The wheels stand at x -130 and 330, which are also the places of the basket's rope in Lift
    /// and of the other end in Hauls and Wheels. Move one and the rope misses its wheel. Callers
    /// put the beam last, so that it hides the rope where it passes over.
    /// </summary>
    static Node Beam() => AsOne(Box(100, 486, 700, 50, 20, "#8A5A3C", "#6B4229"), AsOne(new[] { -130f, 330 }.Select(x => AsOne(Oval(x, 450, 130, 130, "#E4EAF2", "#8793AE"), Oval(x, 450, 44, 44, Color.Ink)))));

    /// <summary>The same with friends who stand on the ground and pull the other end down.</summary>
    static Node Hauled(Node basket, params IEnumerable<Node> team) => Floors([basket, .. team, Beam()]);

    /// <summary>Both hands on that rope, leaning back.</summary>
    static Node Hauls(string who, float size, float y = -400) => AsOne(
        Cord("#8A5A3C", 12, new(330, 440), new(330, y + 330 * size), new(300, y)), Friend(who, 330 + 90 * size, Pose.Push, size, y).AtIt().Feels(Feeling.Effort).Turned(-34));

    /// <summary>
    /// A seat on two ropes, 190 to either side, all in one group. So V7 can set it beside Snail's
    /// window or swing it with its passenger. The ropes reach from -210 up to 850, with their lower
    /// ends at the board.
    /// </summary>
    static Node Flies(string who, float x) => Group("flies", x, 0, 0, 0,
        Flat("rope", -190, 320, 12, 1060, "#8A5A3C", 5), Flat("rope", 190, 320, 12, 1060, "#8A5A3C", 5), Box(0, -215, 460, 44, 16, "#E0AC72", "#B97B4B"), Friend(who, 0, Pose.Sit, 1.05f));

    /// <summary>
    /// The answer of a row is "upper" or "lower", the name of the card that is right. For most rows
    /// the cards show the same thing going up or down; in the row about big ears they show two
    /// different animals instead, which is why the card is a function of isUpper.
    /// </summary>
    public Node V7()
    {
        // Whoever jumps onto one end sends the other one up.
        static Node Seesaw(params IEnumerable<IPiece?> with) => View(Place.Street, 1.3f, 0, 110,
            [Cut("M 0 -100 L 120 100 L -120 100 Z", 14, "#F2605B", "#B93C40").At(-170, -310), .. with, Box(-170, -215, 1120, 50, 20, "#E0A25E", "#B9743A").Turned(-14)]);
        // What falls from it lands in a basket.
        static Node Sill(Node pot) => NinthFloor(Pose.Push, Flies("bear", 0).At(330, -30), Flat("rope", -130, 200, 12, 900, "#8A5A3C", 5), pot, Pic("🧺", -130, -300, 330).Floating());
        // The disc lies at 190 or -130, the heights at which the two cards are placed below, and
        // the height is handed on so that the picture lands on the disc.
        static Node Card(bool isUpper, Func<float, Node> shows) => AsOne(Oval(805, isUpper ? 190 : -130, 280, 280, "#FFFFFFE0"), shows(isUpper ? 190 : -130));
        // The thing itself goes one way or the other.
        static Func<bool, Node> Goes(Sprite thing) => isUpper => Card(isUpper, y => AsOne(Pic(thing, 760, y, 160), Pic(isUpper ? "⬆️" : "⬇️", 872, y, 100)));
        (string Line, string Answer, Func<bool, Node> Card, Node Seen, Node Done)[] asked =
        [
            ("Panda's suitcases are too heavy! What will the basket do?", "lower", Goes("🧺"),
                Hauled(Panda(-50), Hauls("bear", .9f)),
                Wheels(-190, 40)),
            ("Bear isn't strong enough. Who has big ears and can help him?", "upper", isUpper => Card(isUpper, y => Pic(isUpper ? "🐘" : "🐎", 805, y, 230)),
                Hauled(Panda(-170), Hauls("bear", .9f)),
                Hauled(Panda(-170).Moves(-130, -30, .1f, .6f), Flat("rope", 330, 100, 12, 700, "#8A5A3C", 5), Friend("🐘", 400, Pose.Cheer, 1.1f, -400), Friend("bear", -640, Pose.Clap, 1, -430))),
            ("Elephant is jumping onto the seesaw! Which way will Bear go?", "upper", Goes("🐻"),
                Seesaw(Friend("🐘", -600, Pose.Jump, 1.1f, 20).Floating(), Friend("bear", 240, Pose.Sit, 1, -390).Feels(Feeling.Surprised)),
                NinthFloor(Pose.Cheer, Group("room", -540, 104, 425, 408, new Mask { Radius = 10 }, Box(0, 0, 425, 408, 0, "#FFE9A8"), Friend("bear", 40, Pose.Cheer, .82f, -365), Friend("snail", -120, Pose.Cheer, .7f, -200).Floating()),
                    AsOne(Pic("💨", 60, 0, 330), Pic("💨", 250, -170, 240)))),
            ("<by=pip>Oops! Snail has pushed the flowerpot. Which way will it go?", "lower", Goes("🪴"),
                Sill(Pic("🪴", -300, -10, 230).Wobbles(16, .2f)),
                Sill(Pic("🪴", -300, -10, 230).Moves(-150, 30, .1f, .3f).Moves(-130, -200, .4f, .6f))),
        ];
        // What happens then covers the question's picture, and lies behind both answers.
        Node Outcome(string answer) => WithEachQuestion(asked.Select(a => a.Answer == answer ? a.Done : AsOne()));
        // One picture for each question, in the order of asked. It is called twice per card, once
        // for the picture at rest and once for the one that moves, and each call builds new nodes.
        Node Cards(bool isUpper) => WithEachQuestion(asked.Select(a => a.Card(isUpper)));
        // display opens with the same picture as the first question, built a second time, so
        // nothing jumps when the questions begin. If the first row of asked gets another picture,
        // change this one too.
        var quiz = new C12_L03_V7_quiz { display = Group("display", 0, 0, 0, 0, Hauled(Panda(-50), Hauls("bear", .9f))), sence = [.. asked.Select(a => a.Seen)] };
        // The names here must be those of the cards below, and they are given in the same order,
        // upper before lower.
        quiz.Knows([("upper", null), ("lower", null)], [.. asked.Select(a => (a.Line, a.Answer, "", ""))]);
        // Each card holds its pictures, its results and its moving pictures. Outcome puts an empty
        // node wherever the other card is right, so the results keep the index of their question.
        // The moving pictures go 60 up for the upper card and 60 down for the lower one, so the
        // card acts out its own word.
        quiz.cardTransList =
        [
            Playing("upper", 800, 190, 310, 290, Cards(true), Outcome("upper"), Cards(true).Moves(0, 60, .1f, 1)),
            Playing("lower", 800, -130, 310, 290, Cards(false), Outcome("lower"), Cards(false).Moves(0, -60, .1f, 1)),
        ];
        // Uses the very nodes that the quiz holds in display, sence and cardTransList, not copies
        // built anew. The cards come last, since the results inside them have to cover the
        // pictures of the questions.
        var scene = On(Place.Street, Scene(quiz,
        [
            quiz.display,
            Later("scenes", AsOne(quiz.sence)),
            .. quiz.cardTransList,
        ]));
        // Four story pages come before the quiz and show how Snail's lift works. On the first, 27
        // windows in rows of three make nine floors, to fit the line about the ninth floor, and
        // the first window of the list has the light on.
        return PagesThenQuiz.Of(new C12_L03_V7(), scene,
            ([("snail happy", "I live on the ninth floor, so I take the lift.")],
                Page(Place.Street,
                [
                    Wall(260, 30, 420, 860), Box(260, 475, 480, 50, 14, "#E5705A", "#C9503F"), Pic("🚪", 260, -325, 170),
                    // Snail's light is on.
                    .. InRows(27, 3, 124, 78, 260, 95).Select((at, i) => Window(at.X, at.Y, i == 0 ? Box(0, 0, 250, 240, 0, "#FFD23F") : null).Sized(.23f)),
                    Flat("plate", 0, 407, 84, 80, Color.Blue, 16).With(Text("9", 64, 0, 0, 84, color: Color.White, weight: 800)),
                    Flat("rope", 560, 130, 8, 740, "#8A5A3C", 3), Box(520, 490, 120, 20, 8, "#8A5A3C"),
                    Pic("🧺", 560, -250, 210),
                    Friend("snail", -480, Pose.Wave, 1.9f, -520),
                ])),
            ([("bear effort", "You're rising, Snail!")], Hauled(Lift("snail", -170, 10).Moves(-130, 260, .3f, 3), Hauls("bear", 1.15f, -430))),
            ([("panda happy", "Me too!")], Wheels(-190, 40)),
            ([("bear surprised", "Now I live here, too!")],
                NinthFloor(
                    Pose.Cheer,
                    Group("hanging", 130, 0, 0, 0, Flies("bear", 0)).Turns(7, .2f, .8f).Turns(-7, 1, 1.4f).Turns(0, 2.4f))));
    }

    // Fox and his stand travel, and everywhere somebody else carries what may help.
    public Node V8()
    {
        (string Name, Sprite Picture)[] things = [("umbrella", "☂️"), ("ice", "🧊"), ("thermometer", "thermometer 25"), ("chart", Bars), ("note", Debt), ("balloon", "🎈"), ("hat", "👒"), ("glasses", "🕶️"), ("letter", "💌")];
        // Both lists are filled by Sold while pages is being built. They must be made before that
        // array and read after it.
        List<Node> places = [], cards = [];
        // Stands at x 0, so that Sold can shift it to either side. The balloon page uses it again
        // in its result, where stand and balloons rise together.
        static Node Selling(Pose pose = Pose.Shout) => FoxsStand(0, .95f, "$1", Behind("fox", pose), -390);
        // Ice cream at x 280, beside the fox at -130 on the same page; both are then moved with
        // the waiting scene.
        static Node Hot() => AsOne(Melted(280, -370, 400, "#FFF3DC"), Alive("🍦", 280, -170, .95f, 50, "M -24 16 Q 0 -16 24 16").Turned(10));
        // What has been brought is used on the whole stage.
        Node Sold(int side, Place place, Mood hour, Sprite carrier, float size, string thing, string others, Node waits, params IEnumerable<IPiece?> helps)
        {
            // The target of the drag, always named "stand", at 480 on the side given by side. The
            // result hangs inside it under the name of the wanted thing. Its shift of -480 times
            // side cancels the stand's own place, so a stand at 480 still shows a result centred
            // on the stage.
            var stand = Group("stand", side * 480, 0, 900, 860, new Shape { Color = Color.Clear }, Later(thing, View(place, hour, 1.5f, helps).At(side * -480, 0)));
            // Added before the count is used below, so the count is 1 on the first call and 6 on
            // the last. The order of the calls is the order of the questions.
            places.Add(stand);
            // The carrier's side is opposite the stand: with side 1 the stand is at 480 and the
            // animal at -480.
            var x = side * -480;
            // The centre rises with the size, so a larger animal keeps its feet at almost the same
            // height: 530 gives a centre of about -183, 540 one of -178, and the lower edge is
            // near -448 for both.
            var back = Pic(carrier, x, size * .448f - 420, size);
            // An animal to the left of the stand is turned round; one to the right stays as it is
            // drawn.
            if (side > 0) back.Mirrored();
            // On a tray, or on a washing line.
            var onATray = places.Count % 3 == 1;
            // The remainder is 1 for counts 1 and 4, so the umbrella and the chart come on a tray
            // and the other four things on a washing line. Moving a page can therefore change how
            // its things are carried. In both cases the animal comes last and covers the posts and
            // the tray or line.
            var carried = onATray
                ? AsOne(Plank(x - 110, -60, 34, 340), Plank(x + 90, -60, 34, 340), Plank(x, 100, 930, 40), back)
                : AsOne(Plank(x - 455, -20, 30, 820), Plank(x + 455, -20, 30, 820), Cord(Color.White, 10, new(x - 455, 375), new(x, 350), new(x + 455, 375)), back);
            // The stand comes last, so the result it holds can cover the things and the animal.
            // The wanted thing and two others make three names for three places. Zip stops at the
            // shorter list, so a third name in others would drop one card without a word, perhaps
            // the right one.
            return View(place, hour, 1.4f,
            [
                waits.At(side * 480, 0),
                carried,
                .. Among(thing, thing.Length, others.Split(", ")).Zip(SideBySide(3, 305), (name, along) =>
                {
                    // The thermometer is given more room than the others, and the height below is
                    // worked out from this size.
                    var large = name == "thermometer" ? 400 : 300;
                    // First throws when no entry of things has the name, so a misspelled word in
                    // others stops the building of the step instead of leaving a gap.
                    var card = Loose(name, things.First(t => t.Name == name).Picture, large);
                    // A side effect inside a lazy query: it works because the list around it runs
                    // through the query once. A second run would add every card twice.
                    cards.Add(card);
                    // On a tray the lower edge rests at 120, the tray's upper side, which is 100
                    // plus half of 40. On a line the upper edge hangs at 360, near the cord. A
                    // size of 300 therefore gives 270 on the tray and 210 on the line, and 400
                    // gives 320 and 160.
                    return Group("lying", x + along, onATray ? 120 + large / 2 : 360 - large / 2, 0, 0, card);
                }),
                stand,
            ]);
        }
        // Seven pages for the seven problems below, in the same order. The first has nothing to
        // bring and so adds neither place nor card; the six calls of Sold run from top to bottom
        // and fill both lists in that order.
        Node[] pages =
        [
            View(Place.Desert, Mood.Day, 1.2f, Pic("☀️", 330, 350, 300), Selling(), Thermometer(35, 760, -20, 860), Melted(-640, -340, 560, "#FFF3DC"), Alive("🍦", -660, -130, 1.2f, 50, "M -24 16 Q 0 -16 24 16").Turned(10)),
            Sold(1, Place.Desert, Mood.Day, "🐪", 530, "umbrella", "hat, glasses", AsOne(Pic("☀️", 330, 400, 250), Selling(Pose.Head)),
                Pic("☀️", 780, 400, 300), FoxsStand(-250, .8f, "$1", Behind("fox", Pose.Cheer), -390), Friend("🐪", 390, Pose.Sit, 1, -400).Feels(Feeling.Happy), Pic("☂️", 150, 85, 900).Floating().Comes(.1f)),
            Sold(-1, Place.Beach, Mood.Day, "🦛", 530, "ice", "umbrella, chart", AsOne(Hot(), Friend("fox", -130, Pose.Head, 1.2f, -390).Feels(Feeling.Sad)),
                AsOne(Pic("🧊", 0, -240, 420).Floating(), Pic("🦛", 0, 145, 560)).At(700, 0).Moves(180, 0, .1f, .8f), Friend("fox", -440, Pose.Dance, 1.2f, -400), Friend("🐧", 720, Pose.Clap, .9f, -390)),
            Sold(1, Place.Park, Mood.Day, "🐘", 540, "thermometer", "ice, note", AsOne(Friend("fox", -190, Pose.Shrug, 1.1f, -390), Friend("owl", 240, Pose.Think, 1.05f, -390)),
                Friend("🐘", -560, Pose.Cheer, 1.4f, -400), Thermometer(35, -250, 150, 300).Moves(130, 0, .1f, .8f).Grows(2.6f, .1f, .8f), Friend("fox", 620, Pose.Head, 1.25f, -400).Feels(Feeling.Surprised)),
            Sold(-1, Place.Market, Mood.Day, "🐎", 530, "chart", "thermometer, balloon", Selling(Pose.Count),
                FoxsStand(-520, .85f, "$1", Behind("fox", Pose.Cheer), -400), AsOne(new (Color Color, float High)[] { (Color.Blue, 150), (Color.Red, 290), ("#57C568", 440) }.Zip(SideBySide(3, 260)).Select(bar => Box(370 + bar.Second, bar.First.High / 2 - 400, 230, bar.First.High, 16, bar.First.Color, bar.First.Color.Darker(.15f)))),
                Pic("🐎", 250, 130, 420).Moves(630, 235, .1f, .8f), AsOne(SideBySide(3, 260).Select((x, i) => Pic("🪙", 370 + x, -330 + i * 20, 130)))),
            Sold(1, Place.Farm, Mood.Evening, "🐄", 540, "note", "letter, umbrella", AsOne(Friend("fox", -220, Pose.Explain, 1.1f, -390), Friend("owl", 240, Pose.Stand, 1.1f, -390)),
                Friend("🐄", -500, Pose.Eat, 1.5f, -410), Pic(Debt, -20, -310, 240).Wobbles(9, .2f), Friend("fox", 420, Pose.Laugh, 1.1f, -400), Friend("owl", 780, Pose.Head, 1, -400).Feels(Feeling.Surprised)),
            Sold(-1, Place.Street, Mood.Night, "🦏", 530, "balloon", "note, ice", Selling(Pose.Cheer),
                AsOne([Selling(Pose.Cheer), .. SideBySide(4, 150).Select((x, i) => Pic("🎈", x, 330 + i % 2 * 50, 240))]).Sized(.8f).At(-420, -70).Moves(-420, 20, .2f, 1), Friend("🦏", 480, Pose.Stand, 1.4f, -400).Feels(Feeling.Surprised), Pic("burst-balloon", 190, 130, 330)),
        ];
        // Must come after pages, because cards is empty until then. An answer is the name of the
        // card, a comma and the name of the place: "ice,stand". The first problem is a plain
        // remark without an answer. dragItems and dragItemList come from the same list, so an
        // identifier has the index of its node. Names occur more than once among the 18 cards:
        // there is an umbrella on three pages.
        var part = new C12_L03_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems =
            [
                Ask("It's thirty-five degrees, and my ice cream is melting!"),
                Ask("We need shade. Which thing opens like a flower?", "umbrella,stand"),
                Ask("The temperature must fall. What's cold and square?", "ice,stand"),
                Ask("How warm is it now? Bring me the thing that shows degrees.", "thermometer,stand"),
                Ask("I want to see my money grow. Bring the picture with bars.", "chart,stand"),
                Ask("My debt is paid! Bring me Owl's note.", "note,stand"),
                Ask("And now something that rises, because we're happy!", "balloon,stand"),
            ],
            dragItems = [.. cards.Select(card => new Card { _identifier = card.Name })],
            dragItemList = [.. cards],
        };
        // Six places, in the order in which the pages were built. They share the name "stand", so
        // it is their order that tells them apart.
        PlacesFor(part, [.. places]);
        // Page and problem are paired by index, so a new question needs a page and a problem at
        // the same position.
        return On(Place.Desert, Scene(part, WithEachQuestion(pages).Fill()));
    }

    /// <summary>A painter's board with a line that goes up or down.</summary>
    static Node Board(Sprite line, float x) => AsOne(Pic("scenery/easel", x, -90, 760), Pic(line, x, 40, 330));

    /// <summary>A round loaf that has grown so high out of its tin on a table.</summary>
    static Node Baking(float x, float high) => AsOne(Table(x, -410, 560, 180),
        Oval(x, high / 2 - 150, 430 + high * .25f, high + 120, "#FFEFC4", "#E2AC66"), Stroke("M -90 0 Q -60 -24 -40 -60 M -10 10 Q 10 -20 30 -60 M 70 10 Q 90 -16 100 -50", 16, "#FFF9E8").At(x, high * .8f - 140), Face("M -24 0 Q 0 30 24 0").At(x, high * .5f - 90),
        Box(x, -165, 470, 130, 24, "#B9C6DA", "#8793AE"));

    /// <summary>The crab pulls the next piece of a sandcastle through the picture.</summary>
    static Node Builds(int piece, float to)
    {
        // A block of sand with its foot at 0 and three battlements. They are .36 of the width
        // apart and .22 wide, so the outer ones end at .47 of the width from the middle, just
        // inside the block's edge at .5. At 210 wide that is 98.7 of 105.
        static Node Sand(float width, float high) => AsOne([Box(0, high / 2, width, high, 10, "#F9DC98", "#DDAE62"), .. SideBySide(3, width * .36f).Select(x => Box(x, high + 12, width * .22f, 34, 5, "#F9DC98", "#F1CC80"))]);
        // The pieces go by the number of the question, from 0 for the bucket to 9 for the flag,
        // which is the default case. They are drawn upwards from a foot near 0, because the group
        // lies on the ground. Two towers of each size come from the shared cases 1 or 2 and 3 or
        // 4.
        var load = piece switch
        {
            0 => Pic("🪣", 0, 80, 170),
            1 or 2 => Sand(210, 110),
            3 or 4 => Sand(120, 230),
            5 => Cut("M -90 0 L 0 -180 L 90 0 Z", 14, "#FBE3A8", "#E3B566"),
            6 => Cut("M -60 0 L -60 -110 Q -60 -180 0 -180 Q 60 -180 60 -110 L 60 0 Z", 8, "#A8743A", "#7F5326"),
            7 => Pic("🐚", 0, 70, 150),
            8 => Pic("⭐", 0, 80, 160),
            _ => Pic("🚩", 0, 110, 220),
        };
        // Starts 700 to the left of its goal and moves there in one piece: load, cord and crab
        // share the group. The crab walks in front at 290 with the cord between them, so the load
        // seems to be pulled. A goal of 400 means a start at -300.
        return Group("builds", to - 700, -390, 0, 0, Cord("#8A5A3C", 10, new(60, 40), new(210, 60)), load, Friend("🦀", 290, Pose.Walk, .6f, 0).FacingRight()).Moves(to, -390, .1f, 1.5f);
    }

    /// <summary>
    /// The ten questions call Builds with 0 to 9, one piece in each answer page. Whoever moves,
    /// adds or drops a question has to renumber the pieces, or the castle gets its flag too early
    /// or lacks a tower.
    /// </summary>
    public Node V9()
    {
        // Like the one in V6 but without a reply, and here too every question is covered by its
        // answer page.
        static QuestionPage Asked(string line, string answer, Node page) => new QuestionPage(line, answer, page).CoveredByItsAnswer();
        // A board that can be chosen. The right one is given its answer page as found. Without
        // one, the board itself is passed in that place, built a second time so that the two uses
        // don't share a node.
        static Node Line(string name, Sprite line, float x, params IEnumerable<IPiece?> found) => found.Any() ? Spot(name, x, -50, 400, 620, Board(line, x), found) : Spot(name, x, -50, 400, 620, Board(line, x), Board(line, x));
        // Two more wrong boards for a question. They are built anew on each call, so that the
        // first two questions don't share nodes.
        static Node[] Others() => [Line("steady", Steady, 0), Line("wavy", Wavy, 0)];
        // The smile is the whole difference between before and after: the question uses the
        // picture with two teeth and the answer the one with ten, laid on the same spot of the
        // face.
        static Node Tom(float x, float size, Sprite smile) => Friend("👶🏻", x, Pose.Stand, size, -400).Feels(Feeling.Happy).OnFace(Pic(smile, 0, 0, 0), .3f, .36f).Meant();
        // The stand after the price has fallen from nine dollars to one. The question's own stand
        // has no price, so it leaves the numbers to the spoken line.
        static Node OnSale(float x) => Stand(x, 1.05f, Color.Red, Repriced("$9", "$1"), Behind("fox", Pose.Cheer), -400);
        // The apples come after the tree, so they hang before its leaves. Bear stands clear of
        // them at 20, where one more falls towards his head.
        static Node AppleTree() => AsOne([Pic("🌳", -560, 60, 900), .. new[] { (-700, 190), (-560, 330), (-420, 170), (-580, 110) }.Select(at => Pic("🍎", at.Item1, at.Item2, 100))]);
        // The figures of five questions, kept to the left around -600 so that the choices have the
        // rest of the stage. The biscuits number ten, in two rows of five, because the line says
        // so; Bear's answer page shows the empty plate.
        Node baby = Tom(-600, 1.4f, TwoTeeth), plate = AsOne(Friend("bear", -560, Pose.Beg, 1.15f, -400), Table(-200, -410, 360, 180), AsOne(InRows(10, 5, 62, 56, -200, -190).Select(at => Pic("🍪", at.X, at.Y, 90)))),
            owl = Friend("owl", -600, Pose.Beg, 1.15f, -400), borrower = Friend("fox", -600, Pose.Beg, 1.15f, -400), crab = Crab(-600, Pose.Stand, 1.1f);
        // Each name in an answer is that of one spot on its page. The same word can be a different
        // picture elsewhere: "rise" is a rocket in one question and dough in another. The choices
        // given to Or are further wrong ones. The closing is told to grow a sandcastle, the one
        // whose pieces the crab has been bringing.
        return Closing(AskOnPages(Place.Market, "bear",
            Asked("Tom had two teeth, and now he has ten. Which line shows that?", "increase",
                View(Place.Bedroom, Mood.Day, 1.4f, baby, Line("increase", Upwards, 130, View(Place.Bedroom, Mood.Day, 1.8f, Tom(-120, 1.9f, TenTeeth), Board(Upwards, 600).Sized(1.1f), Builds(0, -800))), Line("decrease", Downwards, 650))).Or(Others()),
            Asked("<by=mouse>There were ten biscuits. Then came Bear. Which line is it?", "decrease",
                View(Place.Kitchen, Mood.Day, 1.2f, plate, Line("increase", Upwards, 170),
                    Line("decrease", Downwards, 640,
                        View(Place.Kitchen, Mood.Day, 1.7f, Friend("bear", -650, Pose.Knees, 1.25f, -400).Round(.8f).Feels(Feeling.Content), Table(170, -410, 420, 200), Pic("🍽️", 170, -190, 360).Floating(), Board(Downwards, 660).Sized(1.1f), Builds(1, -370))))).Or(Others()),
            Asked("Something red is falling from the tree. What is it?", "fall",
                View(Place.Park, Mood.Day, 1.3f, Friend("bear", -600, Pose.Think, 1.15f, -400),
                    Spot("fall", "🍎", -20, -60, 300,
                        _ => View(Place.Park, Mood.Day, 1.8f, AppleTree(), Friend("bear", 20, Pose.Head, 1.1f, -400).Feels(Feeling.Surprised), Pic("🍎", 20, 480, 190).Moves(20, 330, .1f, .3f), Builds(2, 400))),
                    Other("pear", "🍐", 380, -60, 300), Other("orange", "🍊", 760, -60, 300))).Or("🍋"),
            Asked("Three, two, one! What rises higher than the house?", "rise",
                View(Place.Street, Mood.Day, 1.2f, Friend("pip", -600, Pose.Count, 1.15f, -400), Other("bus", "🚌", -60, -190, 340),
                    Spot("rise", "🚀", 330, -100, 460,
                        _ => View(Place.Hills, Mood.Day, 1.2f, Pic("🏠", -560, -130, 620), Pic("🚀", -20, -100, 460).Floating().Moves(-20, 240, .1f, .8f), Pic("💨", -130, -110, 330).Turned(60), Builds(3, 330))),
                    Other("car", "🚗", 740, -190, 340))).Or("🚲"),
            Asked("Dad's dough is warm. What does it do in its tin?", "rise",
                View(Place.Kitchen, Mood.Day, 1.4f, AsOne(Friend("mouse", -640, Pose.Stand, 1, -160).Floating(), Baking(-640, 130)),
                    Spot("rise", Rise, 130, -120, 460,
                        _ => View(Place.Kitchen, Mood.Day, 1.7f, Baking(-140, 330), Friend("dad", 640, Pose.Head, 1, -400).Feels(Feeling.Surprised), Friend("mouse", -140, Pose.Cheer, .5f, 228), Builds(4, -820))),
                    Other("fall", Fall, 640, -140, 430))).Or(Spot("sleep", 0, Friend("bear", 0, Pose.Sleep, 1, -400)), Spot("dance", 0, Friend("fox", 0, Pose.Dance, 1, -400))),
            Asked("It has tall bars and short bars. What is it?", "chart",
                View(Place.Market, Mood.Day, 1.4f, Friend("fox", -620, Pose.Cheer, 1.1f, -400), Spot("chart", Bars, -20, -130, 460, _ => View(Place.Market, Mood.Day, 1.6f,
                    // So many each of them has sold.
                    AsOne(new (string Who, int Sold, Color Color)[] { ("fox", 3, Color.Red), ("bear", 5, Color.Blue), ("panda", 2, "#57C568") }.Zip(SideBySide(3, 480)).SelectMany(bar => new[]
                    {
                        Box(bar.Second, bar.First.Sold * 55 - 350, 300, bar.First.Sold * 110, 18, bar.First.Color, bar.First.Color.Darker(.15f)),
                        Text($"{bar.First.Sold}", 150, bar.Second, bar.First.Sold * 110 - 440, 280, color: Color.White, weight: 800),
                        Pic(bar.First.Who switch { "fox" => "🦊", "bear" => "🐻", _ => "🐼" }, bar.Second, bar.First.Sold * 110 - 270, 160),
                    })), Box(0, -355, 1500, 22, 10, Color.Ink), Builds(5, -270))), Other("guitar", "🎸", 430, -150, 400), Other("umbrella", "☂️", 780, -170, 340))).Or("📕"),
            Asked("Fox must give ten dollars back to Owl. What is that?", "debt",
                View(Place.LivingRoom, Mood.Evening, 1.4f, owl, Other("ticket", "🎟️", -80, -180, 360), Other("letter", "💌", 320, -180, 360),
                    Spot("debt", Debt, 730, -140, 430,
                        _ => View(Place.LivingRoom, Mood.Evening, 1.7f, Friend("fox", 0, Pose.Hold, 1.35f, -400, "💵").Feels(Feeling.Sad).At(-360, -400),
                            Friend("owl", 640, Pose.Hold, 1.25f, -400, Debt), Builds(6, -60))))).Or("chart"),
            Asked("The price has fallen from nine to one. Which chart is right?", "decrease",
                View(Place.Beach, Mood.Day, 1.5f, Stand(-560, 1.05f, Color.Red, null, Behind("fox", Pose.Cheer), -400), Line("decrease", Cheaper, 90, View(Place.Beach, Mood.Day, 1.8f, OnSale(-480), Friend("panda", 70, Pose.Eat, 1.2f, -400, "🍦"), Board(Cheaper, 620).Sized(1.1f), Builds(7, 250))), Line("increase", Dearer, 620))).Or(Line("steady", "prices stay", 0), Line("wavy", "prices jump", 0)),
            Asked("Fox owed fifteen dollars, and now five more. Which note is right?", "debt",
                View(Place.Theatre, Mood.Day, 1.3f, borrower, Other("five", "debt $5", -100, -160, 370),
                    Spot("debt", 330, -140, 430, 430, Pic("debt $20", 330, -140, 430),
                        View(Place.Theatre, Mood.Day, 1.6f, Pic("debt $20", 480, -90, 580), Friend("fox", -330, Pose.Head, 1.35f, -400).Feels(Feeling.Scared), Builds(8, -60))),
                    Other("two", "debt $2", 750, -160, 370))).Or("debt $10"),
            Asked("It shows thirty degrees. What is it?", "degree",
                View(Place.Beach, Mood.Day, 1.3f, crab, Other("clock", "⏰", -90, -180, 370),
                    Spot("degree", 340, -50, 330, 700, Thermometer(30, 340, -50, 740),
                        View(Place.Beach, Mood.Day, 1.7f, Thermometer(30, 660, -30, 860), Friend("mei", -430, Pose.Cheer, 1.35f, -400).Wears(Clothes.Bathing), Builds(9, 60))),
                    Other("scales", "⚖️", 750, -180, 350))).Or("📏")), Grows.Sandcastle)
            .Ends("bear", "Our castle has grown, and the crab is its king!");
    }
}
