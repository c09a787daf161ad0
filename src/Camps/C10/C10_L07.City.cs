/*
 * Builds one large picture of a city that is first toured and then asked about, and hands it to
 * C10_L7_V8 to run. Two tables hold the lines and views: five told sections, then four questions.
 * The part counts through both as one row of sections and finds the details of the picture by
 * their position, so the tables and the details must keep the same order. Each detail carries
 * hidden groups that the part shows by name: "focus" while it is told, "then" once its question is
 * answered.
 */
namespace Kestova.Camps;

// Pip shows her city, and asks what has been seen there.
public sealed partial class C10_L07
{
    /// <summary>
    /// Section 0 shows the whole city, and sections 1 to 4 light up the details 0 to 3. Questions
    /// start at section 5: section 6 is question 6 - 5 = 1, the playground, whose answer is
    /// "slide".
    /// </summary>
    public Node V8()
    {
        (string Line, float X, float Y, float Zoom)[] tour =
        [
            ("This is my city. I'll show you everything!", 0, 0, 1),
            ("In this tower robots will clean, and apple trees will grow.", -378, 205, 1.65f),
            ("The playground will be underwater. Hold your breath!", 524, -235, 2.2f),
            ("The flying car will deliver pizza. It won't need a driver.", 524, 265, 2.2f),
            ("And that will be me, mayor of the future!", -70, 80, 2.6f),
        ];
        (string Line, string More, string Answer, float X, float Y, float Zoom)[] asked =
        [
            ("Look at the roof of this tower.", "What will grow up there?", "apples", -629, 354, 2.9f),
            ("The children are swimming.", "Where are they going?", "slide", 524, -235, 2.2f),
            ("It flies past with something hot.", "What will it deliver?", "pizza", 524, 265, 2.2f),
            ("Somebody is behind the curtain.", "Who is it?", "Pip", -40, 80, 2.4f),
        ];
        (string Name, Sprite Picture)[] cards = [("slide", "🛝"), ("Pip", PipsFace), ("apples", "🍎"), ("pizza", "🍕")];
        // The state list joins both tables, 5 + 4 = 9 views, so the section number is its index
        // without any sum. Each answer must equal a card's name to the letter, as clicks compare
        // the two strings and Lacks reports an answer without a card. No card has the same
        // position as its question. The minus before y puts the first card at the top.
        var part = new C10_L7_V8
        {
            introNo = tour.Length,
            contentList = [.. tour.Select(t => t.Line)],
            clipList = Spoken(tour.Select(t => t.Line)),
            state = [.. tour.Select(t => ViewOf(t.X, t.Y, t.Zoom)), .. asked.Select(a => ViewOf(a.X, a.Y, a.Zoom))],
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line),
                _extraQuestion = a.More,
                _extraAudio = Spoken(a.More),
                _answer = a.Answer,
            })],
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
            cardTransList = [.. cards.Zip(SideBySide(4, 214), (c, y) => CardNode(c.Name, 250, 198, 0, -y))],
        };
        // Her hat is higher, and her shoes look out below.
        var curtain = AsOne([.. SideBySide(8, 54).Select(x => Scenic.Box(x, 32, 56, 290, 14, "#E5484D", "#B92F3C")), Scenic.Box(0, 178, 470, 16, 8, "#FFC93C")]);
        // The part looks up "BG" and "cards" by name, so both must keep theirs. The cards are
        // shown only while a question is open, and the targets of the views join the scene as
        // well.
        return Scene(part,
        [
            new Node("BG")
            {
                // ShowContent takes the first four children as the details, so tower, playground,
                // car and mayor must come in the order of the tour and of the questions. The
                // curtain is one node used twice: "asked" shows it during the last question, and
                // Instead refers to it once Pip is found.
                With =
                {
                    City(),
                    Detail("tower", -700, -20, 560, 860, AsOne(OnTheTrees()),
                        Flat("wall", 0, -105, 430, 610, "#F2B28C", 20),
                        Photo(Page(Place.LivingRoom, Robot(-400, Pose.Sweep, 1.5f, y: -460), Robot(470, Pose.Sweep, 1.5f, y: -460)), 0, 82, 390),
                        Floor(-95),
                        Floor(-205),
                        Pic("🚪", 0, -330, 170),
                        Deck(0, 215, 490, 40),
                        Pic("🌳", -115, 345, 240),
                        Pic("🌳", 115, 345, 240),
                        AsOne(new Vector2[] { new(-170, 370), new(-90, 410), new(-120, 330), new(60, 365), new(130, 410), new(165, 340) }.Select(at => Pic("🌸", at.X, at.Y, 40).Floating())),
                        Pic("🍏", 110, 345, 34).Floating(),
                        Then([.. OnTheTrees().Select((apple, i) => apple.Comes(.1f + i * .1f)), Pic("🐒", 0, 290, 130).Comes(.9f)])),
                    Detail("playground", 570, -200, 500, 500, null,
                        Scenic.Oval(0, 0, 420, 420, "#F3FCFF", "#A9DDF5"),
                        InARing(Page(Place.UnderSea,
                            Pic("🛝", 210, -70, 640),
                            Friend("mei", -290, Pose.Swim, .68f, 60).FacingRight().With(new GroundShadow()),
                            Friend("jun", -290, Pose.Swim, .68f, -270).FacingRight().With(new GroundShadow())), 400),
                        Scenic.Gleam(new(400, 400), .88f, 12),
                        Scenic.Oval(0, -192, 250, 46, "#F4F7FF", "#B9C7E6"),
                        Then(Pic("🐙", 50, 120, 140).Floating().Comes(.1f).Moves(130, -20, .5f, .7f).Wobbles(15, 1.3f))),
                    Detail("car", 560, 320, 560, 320, OnTheSeat(), FlyingCar(0, 0, 520, PizzaBox(), Pic("smoke", 15, 120, 110).Floating()), Then(OnTheSeat(), Pic("flying-gull", -310, 30, 170).Floating().Moves(-130, 130, .2f, .7f))),
                    Detail("mayor", -80, -110, 420, 560, null,
                        Flat("stage", 0, -225, 300, 180, "#8A6BE8", 16),
                        Scenic.Box(0, -152, 304, 26, 8, "#FFC93C"),
                        Pic("🎀", 0, -225, 110).Floating(),
                        Friend("pip", 0, Pose.Wave, .88f, -137, wears: "🎩").Dressed(front: Chain).Floating(),
                        Later("asked", curtain),
                        Then(
                            new Instead { of = curtain },
                            Robot(-205, Pose.Fly, .3f, "🎉", -10).Floating().Mirrored().Comes(.1f),
                            Robot(205, Pose.Fly, .3f, "🎉", -10).Floating().Mirrored().Comes(.3f),
                            Scenic.Stretched("whole-pizza", 0, 560, 230, 90).Moves(0, 332, .7f, .5f))),
                },
            }.Fill(),
            Later(Group("cards", 800, 80, 0, 0, part.cardTransList)),
            .. part.state.Select(view => view.target),
        ]);

        // What is told can be seen meanwhile. Later it is asked for.
        static Node Detail(string name, float x, float y, float width, float height, Node? told, params IEnumerable<IPiece?> with) => Group(name, x, y, width, height,
        [
            .. with,
            Later("focus", Group("", 0, 0, width, height, new Sparkling(), told)),
        ]);

        static Node Floor(float y) => AsOne(SideBySide(3, 130).Select(x => Flat("window", x, y, 90, 90, "#BDE8FF", 14)));

        // The numbers are those of the two trees in the tower, so move trees and apples together.
        // It is called twice: for the telling, and for the right answer, where the apples come a
        // tenth apart.
        static IEnumerable<Node> OnTheTrees() => [.. Apples(-115, 345, 240), .. Apples(115, 345, 240)];

        // The closed box, seen while the question is open, so that it doesn't give away the pizza.
        // Six stripes, 34 apart, span 204 and fit into its width of 210.
        static Node PizzaBox() => AsOne(
            Scenic.Box(15, 40, 210, 46, 6, "#F9EBCF", "#E9D2A4"),
            AsOne(SideBySide(6, 34).Select(x => Scenic.Box(x + 15, 40, 17, 46, 2, "#E5484D"))));

        // The open box with the pizza, for the telling and again for the right answer. The front
        // of the car comes last and has the car's own place and size, 0, 0 and 520, so the box
        // seems to stand inside.
        static Node OnTheSeat() => AsOne(
            Flat("lid", 15, 120, 190, 130, "#F4E3C1", 10),
            Scenic.Stretched("whole-pizza", 15, 58, 185, 76),
            Pic("scenery/flying car front", 0, 0, 520));

        // ClickedRight shows this group by its name, so each detail needs one. ShowContent doesn't
        // hide it again, and so the last look at the whole city has all that was found.
        static Node Then(params IEnumerable<IPiece?> happens) => Later("then", AsOne(happens));
    }
}
