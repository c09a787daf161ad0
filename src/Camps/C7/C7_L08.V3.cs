/*
 * Builds a game in which numbered bags of popcorn fill in the time on a cinema board while a film
 * moves along. V3 describes five films as Show records and spreads them over the lists of one
 * C7_L08_V3 part. The lists problems, goers, steps and itemsList run side by side with seven
 * entries each: the sneeze, two films, the fox's question, three films. Whatever is added to one
 * must be added to the others at the same index. Board, Digits and Digit share their places, so
 * each number lands in its own field.
 */
namespace Kestova.Camps;

// Bags of popcorn write the times on the board, and what is on the screen goes on with each number.
public sealed partial class C7_L08
{
    /// <summary>The stage's edge: here stands who is before the curtain or on the screen.</summary>
    const float Edge = -300;

    /// <summary>
    /// In a path y grows downwards, unlike on the stage. DrawnHill uses this line twice: closed
    /// through 700 for the green, and open for the ink, so that only the top gets an outline.
    /// </summary>
    const string Ridge = "M -1000 130 Q -500 -60 0 110 T 1000 90";

    /// <summary>What stays behind, what is seen before the time is found, and what happens then.</summary>
    sealed record Show(string Line, string Answer, string Reply, string Wrong, string What, Node Behind, Node Before, Vector2 Step, Node Then);

    public Node V3()
    {
        // Each answer lists its digits with commas, and each Before needs one node made by Goes.
        // Then takes over where the steps before the last digit lead: the whale goes from -330 by
        // two times 120 to -90, the sun from 100 down to -70, the snail from -560 to -440. If you
        // change a start or a Step, change Then as well, or the figure jumps.
        Show[] shows =
        [
            // The whale can't wait. Then it leaps, and the balcony gets wet.
            new("The whale film starts at seven forty-five.", "7,4,5", "Seven forty-five. Bring a towel!", "Seven … forty … five.", "starts",
                Landscape(Place.Sea, 1.8f, -700, 230), AsOne(Water(120, "#7CCBEF", "#3F9FD6"), Pic("⛵", 700, 150, 300), Goes(-330, 0, Pic("🐳", 0, 30, 780)), Water(-175, "#56B4E6", "#1F6FB0")), new(120, 0),
                AsOne(Water(120, "#7CCBEF", "#3F9FD6"), Pic("⛵", 700, 150, 300).Turns(-24, .3f, .5f), Pic("🐳", -90, 30, 780).Moves(-230, 40, 0, .6f).Turns(12, 0, .6f),
                    Pic("🌊", 390, -20, 620).Comes(.3f), Water(-175, "#56B4E6", "#1F6FB0"), Pic("💦", -790, 20, 300).Comes(.5f))),
            // The bus won't go: somebody has to push.
            new("The cartoon starts at three fifteen.", "3,1,5", "That's a quarter past three.", "Three … fifteen.", "starts",
                DrawnTown("#BDE8F7"), AsOne(Goes(-300, 0, AsOne(Pic(DrawnMouse, -330, 70, 490), Pic(DrawnBus, 230, 50, 660)))), new(130, 0),
                AsOne(Pic(DrawnMouse, -190, 250, 400), Pic(DrawnBus, 0, 0, 700).Floating()).Moves(-300, 0, .1f, 1.6f)),
            // With each number the sun sinks.
            new("It ends at four fifty.", "4,5,0", "That's ten to five. Two bags are enough!", "Four … fifty.", "ends",
                Box(0, 0, 1980, 1100, 0, "#FF9A7A", "#FFE3A0"), AsOne(Goes(330, 100, DrawnSun()), DrawnHill(), Pic(DrawnMouse, -440, 80, 520), Pic(DrawnBus, 520, -5, 400)), new(0, -85),
                AsOne(DrawnSun().At(330, -70), DrawnHill(), Text("The End", 220, 250, 230, 900, color: Color.White, weight: 800).Meant().Comes(.3f), Pic(DrawnBus, 520, -5, 400), Pic(DrawnMouse, -440, 80, 520).Wobbles(9, .2f).Wobbles(9, 1))),
            new("The film about snails starts at six twenty.", "6,2,0", "Ready, steady … slow!", "Six … twenty.", "starts",
                Landscape(Place.Hills, 1.5f, 0, 130), AsOne(Finish(), Snail(150, 1.15f), Goes(-560, 0, Snail(0, 1.6f))), new(60, 0),
                AsOne(Finish(), Snail(150, 1.15f).Feels(Feeling.Asleep), Pic("💤", 330, 150, 170).Comes(.9f), Snail(-440, 1.6f).Feels(Feeling.Effort).Walks(-390, .2f))),
            // Somebody would like to sweep.
            new("The long film ends at ten thirty.", "1,0,3,0", "Half past ten! Good night, everybody.", "First ten. That's a one and a zero.", "ends",
                AsOne(Hall(true), Box(0, -400, 1980, 300, 0, "#5A2A50", "#2E1636"), AsOne(SideBySide(7, 330).Select(x => Seat(x + 165, -110, .95f))), Beam()),
                AsOne(Watches("bear", -775, Pose.Eat, Feeling.Happy), Watches("panda", -495, Pose.Sit, Feeling.Bored), Watches("fox", -165, Pose.Sit, Feeling.Tired), Goes(800, 0, Friend("mouse", 0, Pose.Sweep, 1.1f, Edge).Meant())), new(-90, 0),
                AsOne(Watches("bear", -775, Pose.Sit, Feeling.Asleep), Watches("panda", -495, Pose.Sit, Feeling.Asleep), Watches("fox", -165, Pose.Sit, Feeling.Asleep), Friend("mouse", 495, Pose.Sit, 1.1f, Edge).Feels(Feeling.Asleep).Meant(),
                    AsOne(new[] { -660f, -330, 0, 650 }.Select((x, i) => Pic("💤", x, 240, 130).Comes(.2f + i * .3f))))),
        ];
        string[] digits = [.. Enumerable.Range(0, 10).Select(i => $"{i}")];
        // Card and bag share the digit as their index, from 0 to 9. Zip stops at the shorter list,
        // so five zeros are added to the five places; without them only the bags 0 to 4 would be
        // made.
        var part = new C7_L08_V3
        {
            cards = [.. digits.Select(d => new Card { _identifier = d })],
            cardTransList = [.. digits.Zip(SideBySide(5, 330).Concat(new float[5]), NumberedBag)],
            problems =
            [
                Ask("Achoo! Oh no, all the times have flown away! Help me!"),
                .. shows[..2].Select(Asked),
                "fox".Asks("And when does it end? I want to buy two bags of popcorn.", ""),
                .. shows[2..].Select(Asked),
            ],
        };
        Node[] goers = [.. shows.Select(show => show.Before["goes"])];
        // Null stands at 0 and 3, where nobody moves, so shows[2] is found at index 4. The steps
        // have a zero vector at the same two places.
        part.goers = [null, .. goers[..2], null, .. goers[2..]];
        part.steps = [default, .. shows[..2].Select(show => show.Step), default, .. shows[2..].Select(show => show.Step)];
        // Made into arrays at once, because the same nodes go into the films and into
        // rightItemsList. A lazy query would make new ones for each, and the digits on the board
        // would not be those in the list.
        Node[][] times = [.. shows.Select(show => Digits(show.Answer).Select(x => Later(Digit(x))).ToArray())];
        Node[] films = [.. shows.Zip(times, (show, time) => Later(new Node("film") { With =
        {
            Group("screen", 0, 0, 0, 0, show.Behind, show.Before, Later("then", AsOne(new Instead { of = show.Before }, show.Then))),
            Board(show.What, show.Answer), time,
        } }.Fill()))];
        // One flat list in the order of the answers, 3 + 3 + 3 + 3 + 4 = 16 places. The sneeze and
        // the fox's question have no digits and add nothing.
        part.rightItemsList = [.. times.SelectMany(time => time)];
        part.itemsList =
        [
            new Node("sneeze") { With =
            {
                Velvet("#E5484D"), Spotlight(-330, 900), Friend("owl", -330, Pose.Sneeze, 1.5f, -390).FacingRight().Meant(), Board("starts", "7,4,5"),
                AsOne("745".Zip(Digits("7,4,5"), (d, x) => Text($"{d}", 150, x, TimeLine, 150, color: "#FFE08A", weight: 800).Moves(x + 1100, 700 - x, 1.3f, 1.6f).Turns(200, 1.3f, 1.6f))),
                Pic("💨", 130, 10, 380).Comes(1).Moves(420, 60, 1, 1.5f),
            } }.Fill(),
            .. films[..2],
            Later(new Node("fox") { With = { Velvet("#5B6FD6"), Spotlight(0, 1000), Friend("fox", 0, Pose.Ask, 1.4f, -390).Feels(Feeling.Worried).Meant(), Popcorn(-590, 640), Popcorn(590, 640) } }.Fill()),
            .. films[2..],
        ];
        // One sits on the balcony, and on its rail stand bags of popcorn.
        var bags = Later(Group("bags", 0, 0, 0, 0, [FewAtOnce.Of(part.cardTransList, atOnce: 5), .. part.cardTransList]));
        // The films come first, so the rail and the bags stand in front of them. Except leaves the
        // sneeze and the fox's scene, which come last and cover the balcony; without it the films
        // would be added twice.
        return On(Place.Theatre, Scene(part,
        [
            new Approach { Enough = 0 }, .. films, Box(0, -500, 1980, 130, 0, "#B23A55", "#6E1F38"), Box(0, -428, 1980, 26, 0, "#FFD84F", "#C98A2B"),
            new WhenAsked { what = bags }, bags, .. part.itemsList.Except(films),
        ]));

        static Question Asked(Show show) => Ask(show.Line, show.Answer, show.Wrong).Reply(show.Reply);
        // Waves, down to the balcony.
        static Node Water(float y, Color colour, Color deep) => Cut("M -1100 0 Q -1000 -50 -900 0 T -700 0 T -500 0 T -300 0 T -100 0 T 100 0 T 300 0 T 500 0 T 700 0 T 900 0 T 1100 0 V 800 H -1100 Z", 0, colour, deep).At(0, y);
        static Node Finish() => AsOne(Box(560, 10, 26, 400, 10, "#FFF6DC", "#C9B48A"), Pic("🏁", 730, 100, 330));
        static Node DrawnSun() => Oval(0, 0, 430, 430, "#FFE36B").Edged(14, Ink);
        static Node DrawnHill() => AsOne(Cut($"{Ridge} V 700 H -1000 Z", 0, "#9FD98A"), Stroke(Ridge, 14, Ink));
        static Node Goes(float x, float y, Node who) => Group("goes", x, y, 0, 0, who);
        static Node Snail(float x, float size) => Friend("snail", x, size: size, y: -170).FacingRight().Meant();
        // Before and Then use the same places, so only pose and feeling change when the audience
        // falls asleep.
        static Node Watches(string who, float x, Pose pose, Feeling feels) => Friend(who, x, pose, .87f, Edge).Feels(feels).Meant();
    }

    /// <summary>A curtain wider than the stage, with a golden hem.</summary>
    static Node Velvet(Color colour) => AsOne(AsOne(SideBySide(3, 829).Select(x => Pic(Folds, x, 180, 830).Floating().Lit(colour))), Box(0, Edge + 26, 2487, 36, 10, "#FFD84F", "#D99A2E"));

    /// <summary>
    /// One fold is 128 wide, so four fill the 512. The first and last grey are equal, which hides
    /// the seams, and the greys leave the colour to Lit.
    /// </summary>
    static void PaintFolds(SKCanvas canvas)
    {
        using SKPaint paint = new() { Shader = SKShader.CreateLinearGradient(new(0, 0), new(128, 0), [new(120, 120, 130), new(215, 215, 215), SKColors.White, new(190, 190, 195), new(120, 120, 130)], [0, .3f, .5f, .75f, 1], SKShaderTileMode.Repeat) };
        canvas.DrawRect(0, 0, 512, 512, paint);
    }

    const float TimeLine = 432;

    /// <summary>It hangs from the ceiling, with lamps around it.</summary>
    static Node Board(string what, string answer) => AsOne(
        Panel("clock", 235, TimeLine, 1010, 180, Color.Ink),
        AsOne(SideBySide(13, 80).Select(x => Oval(235 + x, TimeLine - 92, 26, 26, "#FFF6C9", "#FFC93C"))),
        Text(what, 96, -95, TimeLine, 280, color: Color.White, weight: 800), Text(":", 150, 385, TimeLine + 8, 60, color: "#7FE3F0", weight: 800),
        AsOne(Digits(answer).Select(x => Flat("place", x, TimeLine, 126, 146, "#3E5580", 20))));

    // Hours stand before the colon, and always two numbers behind it.
    static float[] Digits(string answer) => answer.Length > 5 ? [150, 290, 480, 620] : [290, 480, 620];

    /// <summary>
    /// As large as the board's field, 126 by 146, and at the same x, so the two cover each other.
    /// It starts empty, with only the bar near its lower edge.
    /// </summary>
    static Node Digit(float x) => Text("", 150, x, TimeLine, 126, 146, "#FFE08A", weight: 800).With(Flat("blink", 0, -56, 86, 14, Color.Yellow, 7));

    static Node NumberedBag(string digit, float x)
    {
        var bag = WordCard(digit, 264, 280, x, -292);
        // The card's own shape is made invisible but not removed, so the bag stays a WordCard with
        // its face and text.
        var back = bag.Get<Shape>()!;
        (back.Color, back.Shadow) = (Color.Clear, 0);
        // Index 0 puts the bag behind the number. The pale circle is centred at -38, and the text
        // is moved to the same point.
        bag["face"].Add(AsOne(Pic("🍿", 0, 0, 300), Oval(0, -38, 172, 172, "#FFFBEF")), 0);
        bag["face"]["text"].Position = new(0, -38);
        return bag;
    }
}
