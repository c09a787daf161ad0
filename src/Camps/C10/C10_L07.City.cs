namespace Kestova.Camps;

// Pip shows her city, and asks what has been seen there.
public sealed partial class C10_L07
{
    public Node V8()
    {
        (string Line, float X, float Y, float Zoom)[] tour =
        [
            ("This is my city. I'll show you everything!", 0, 0, 1),
            ("In this tower robots will cook, and apple trees will grow.", -249, 140, 1.35f),
            ("The school will be underwater. We'll dive at break time.", 480, -222, 2),
            ("The flying car will deliver pizza. It won't need a driver.", 480, 250, 2),
            ("And that will be me, mayor of the future!", -150, 55, 2.2f),
        ];
        (string Line, string More, string Answer, float X, float Y, float Zoom)[] asked =
        [
            ("Look at the roof of this tower.", "What will grow up there?", "apples", -629, 354, 2.9f),
            ("The children are swimming.", "Where are they going?", "school", 500, -222, 2.1f),
            ("It flies past with something hot.", "What will it deliver?", "pizza", 480, 250, 2),
            ("She's yellow and very important.", "Who is she?", "Pip", -110, 40, 2),
        ];
        (string Name, Sprite Picture)[] cards = [("school", "🏫"), ("Pip", "🐥"), ("apples", "🍎"), ("pizza", "🍕")];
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
        return Scene(part,
        [
            new Node("BG")
            {
                With =
                {
                    City(),
                    Detail("tower", -660, -20, 560, 860, AsOne(OnTheTrees()),
                        Flat("wall", 0, -105, 430, 610, "#F2B28C", 20),
                        Floor(140),
                        Photo(Page(Place.Kitchen, Robot(60, Pose.Cook, 1.7f, y: -480)), 0, -30, 390),
                        Floor(-205),
                        Pic("🚪", 0, -330, 170),
                        Deck(0, 215, 490, 40),
                        Pic("🌳", -115, 345, 240),
                        Pic("🌳", 115, 345, 240),
                        Then(OnTheTrees().Select((apple, i) => apple.Comes(.1f + i * .1f)))),
                    Detail("school", 570, -200, 500, 500, null,
                        Round(Page(Place.UnderSea,
                            Pic("🏫", 150, -85, 460),
                            Friend("mei", -260, Pose.Swim, .9f, -60).FacingRight().With(new GroundShadow()),
                            Friend("jun", -160, Pose.Swim, .9f, -330).FacingRight().With(new GroundShadow())), 450),
                        Then(Pic("🔔", 110, 140, 140).Wobbles(20, 0).Wobbles(20, .5f).Wobbles(20, 1))),
                    Detail("car", 430, 320, 560, 320, OnTheSeat(), FlyingCar(0, 0, 520, Flat("pizza box", 15, 22, 150, 60, "#F4E3C1", 8), Pic("smoke", 15, 100, 100).Floating()), Then(OnTheSeat())),
                    Detail("mayor", -235, -110, 420, 560, null,
                        Pic("podium", 0, -190, 330),
                        Friend("pip", 0, Pose.Wave, 1, -130, wears: "🎩"),
                        Then(Pic("🎉", -170, 170, 170).Comes(.1f), Pic("🎉", 170, 170, 170).Mirrored().Comes(.3f))),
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

        static IEnumerable<Node> OnTheTrees() => [.. Apples(-115, 345, 240), .. Apples(115, 345, 240)];

        static Node OnTheSeat() => AsOne(Pic("whole-pizza", 10, 65, 190).Floating(), Pic("scenery/flying car front", 0, 0, 520));

        static Node Then(params IEnumerable<Node> happens) => Later("then", AsOne(happens));

        static Node Round(Node page, float size) => Group("bubble", 0, 0, size, size,
            new Mask { Radius = size / 2 }, Photo(page, 0, 0, size * World.Width / World.Height));
    }
}
