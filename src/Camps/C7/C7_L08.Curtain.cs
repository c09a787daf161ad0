/*
 * Builds a quiz scene in which number cards, dressed as theatre seats, are clicked to write lost
 * times back on a clock board. V3 turns a table of films into the lists that C7_L08_V3 reads by
 * question number: what is said, what is seen, who moves, and where each digit is written. Each
 * right card but an answer's last shifts the film's "goes" group by its Step, and the last one
 * shows "then". Digits gives Board and the waiting places the same positions, so the two always
 * fit.
 */
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The numbers of the front row write the times on the board, and the curtain obeys them.
public sealed partial class C7_L08
{
    /// <summary>The stage's edge: here stands who is before the curtain or on the screen.</summary>
    const float Edge = -235;

    /// <summary>What stays behind, what is seen before the time is found, and what happens then.</summary>
    sealed record Show(string Line, string Answer, string Reply, string Wrong, string What, Node Behind, Node Before, Vector2 Step, Node Then);

    public Node V3()
    {
        // Step is taken once for each right card except the last, so three pieces give two moves
        // and 10:30 gives three. Then has to pick up where the moves end: the whale's curtain goes
        // from 800 by 2 × 260 to 1320, where the curtain in Then begins, and the mouse goes from
        // 760 by 3 × -110 to 430. Change a start, a Step or the number of pieces, and Then must
        // change too, or the picture jumps.
        Show[] shows =
        [
            // The whale can't wait.
            new("The whale film starts at seven forty-five.", "7,4,5", "Seven forty-five. Bring a towel!", "Seven … forty … five.", "starts",
                Landscape(Place.Sea, 2, -700, 70), AsOne(Pic("🐳", -440, 30, 700).Floating(), Goes(800, 0, Velvet("#E5484D"))), new(260, 0),
                AsOne(Velvet("#E5484D").At(1320, 0).Moves(2400, 0, 0, .8f), Pic("🐳", -440, 30, 700).Floating().Moves(-330, 150, .1f, .7f).Grows(1.25f, .1f, .7f),
                    Pic("🌊", 330, -130, 420).Floating().Comes(.4f), Pic("💦", -850, -160, 190).Floating().Comes(.6f), Pic("⛵", 720, -60, 300).Floating())),
            // First one sees feet and wheels.
            new("The cartoon starts at three fifteen.", "3,1,5", "That's a quarter past three.", "Three … fifteen.", "starts",
                DrawnTown("#BDE8F7"), AsOne(Pic(DrawnMouse, -560, 10, 560).Floating(), Pic(DrawnBus, 130, -40, 640).Floating(), Goes(0, 150, Velvet("#5B6FD6"))), new(0, 130),
                AsOne(Velvet("#5B6FD6").At(0, 410).Moves(0, 1100, 0, .8f), AsOne(Pic(DrawnMouse, -60, 270, 430).Floating(), Pic(DrawnBus, 0, -30, 700).Floating()).Moves(-420, 0, .1f, 1.6f))),
            new("It ends at four fifty.", "4,5,0", "That's ten to five. Two bags are enough!", "Four … fifty.", "ends",
                DrawnTown("#FFC48A"), AsOne(Pic(DrawnBus, 440, -60, 560).Floating(), Pic(DrawnMouse, -360, 50, 640).Floating(), Goes(0, 640, Velvet("#5B6FD6"))), new(0, -190),
                AsOne(Velvet("#5B6FD6").At(0, 260).Moves(0, 0, 0, .6f), Text("The End", 250, -430, 150, 900, color: "#FFE08A", weight: 800).Meant().Comes(.5f), Pic(DrawnMouse, 500, -50, 390).Floating().Wobbles(12, .6f))),
            // The star of this film is on its way.
            new("The film about snails starts at six twenty.", "6,2,0", "Ready, steady … slow!", "Six … twenty.", "starts",
                OnTheWall(Place.Hills), AsOne(Velvet("#3FA06A"), Glow(-420, 60, 900), Goes(-640, 0, Snail(0, 1.5f))), new(190, 0),
                AsOne(Velvet("#3FA06A").Moves(-2500, 0, 0, .8f), Snail(-640, 1.45f).Walks(-580, .8f), Snail(-80, 1.2f).Feels(Feeling.Asleep), Pic("💤", 50, 110, 140).Floating().Comes(.9f), AsOne(Box(470, -60, 26, 350, 10, "#FFF6DC", "#C9B48A"), Pic("🏁", 620, 10, 300).Floating()))),
            // Somebody would like to sweep.
            new("The long film ends at ten thirty.", "1,0,3,0", "Half past ten! Good night, everybody.", "First ten. That's two numbers.", "ends",
                AsOne(Box(0, 150, 1960, 800, 0, "#4F3A78", "#2C1F4C"), AsOne(SideBySide(6, 350).Select(x => Seat(x, -60, 1)))),
                AsOne(Watches("bear", -770, Pose.Eat, Feeling.Happy), Watches("panda", -440, Pose.Sit, Feeling.Bored), Watches("fox", -120, Pose.Sit, Feeling.Tired), Goes(760, 0, Friend("mouse", 0, Pose.Sweep, .66f, Edge).Meant())), new(-110, 0),
                AsOne(Watches("bear", -770, Pose.Sit, Feeling.Asleep), Watches("panda", -440, Pose.Sit, Feeling.Asleep), Watches("fox", -120, Pose.Sit, Feeling.Asleep), Friend("mouse", 430, Pose.Sit, .66f, Edge).Feels(Feeling.Asleep).Meant(),
                    AsOne(SideBySide(3, 330).Select((x, i) => Pic("💤", x - 300, 430, 130).Floating().Comes(.2f + i * .3f))))),
        ];
        string[] digits = [.. Enumerable.Range(0, 10).Select(i => $"{i}")];
        // Index 0 is the opening and index 3 the fox, so film 0 is question 1 and film 2 is
        // question 4. problems, goers, steps and itemsList must all keep this order and these two
        // gaps.
        var part = new C7_L08_V3
        {
            cards = [.. digits.Select(d => new Card { _identifier = d })],
            cardTransList = [.. digits.Zip(SideBySide(10, 190), NumberedSeat)],
            problems =
            [
                Ask("Achoo! Oh no, all the times flew away! Help me!"),
                .. shows[..2].Select(Asked),
                "fox".Asks("And when does it end? I want to buy two bags of popcorn.", ""),
                .. shows[2..].Select(Asked),
            ],
        };
        Node[] goers = [.. shows.Select(show => show.Before["goes"])];
        part.goers = [null, .. goers[..2], null, .. goers[2..]];
        part.steps = [default, .. shows[..2].Select(show => show.Step), default, .. shows[2..].Select(show => show.Step)];
        Node[][] times = [.. shows.Select(show => Digits(show.Answer).Select(x => Later(Digit(x))).ToArray())];
        // ClickRightCharacter looks up "screen" and then "then" with ?., so under another name the
        // ending would stay hidden without an error. The digits come after Board in the list and
        // so lie on its empty places.
        Node[] films = [.. shows.Zip(times, (show, time) => Later(new Node("film") { With =
        {
            Group("screen", 0, 0, 0, 0, show.Behind, show.Before, Later("then", AsOne(new Instead { of = show.Before }, show.Then))),
            Board(show.What, show.Answer), time,
        } }.Fill()))];
        // These are the same nodes that stand in films, laid end to end in film order.
        // TellQuestion counts the pieces of earlier questions to find its first place: the first
        // two films use 0 to 5, so four fifty begins at 6.
        part.rightItemsList = [.. times.SelectMany(time => time)];
        part.itemsList =
        [
            new Node("sneeze") { With =
            {
                Velvet("#E5484D"), Glow(-480, 100, 1000), Friend("owl", -480, Pose.Sneeze, 1.15f, Edge).FacingRight().Meant(), Board("starts", "7,4,5"),
                AsOne("745".Zip(Digits("7,4,5"), (d, x) => Text($"{d}", 210, x, 290, 150, color: "#FFE08A", weight: 800).Moves(x + 1100, 700 - x, 1.3f, 1.6f).Turns(200, 1.3f, 1.6f))),
                Pic("💨", -170, 60, 300).Floating().Comes(1).Moves(120, 90, 1, 1.5f),
            } }.Fill(),
            .. films[..2],
            Later(new Node("fox") { With = { Velvet("#E5484D"), Glow(0, 100, 1200), Friend("fox", 0, Pose.Ask, 1.1f, Edge).Feels(Feeling.Worried).Meant(), Pic("🍿", -560, 60, 620).Floating(), Pic("🍿", 560, 60, 620).Floating() } }.Fill()),
            .. films[2..],
        ];
        // The floor's top is -395 + 160 = -235, which is Edge. It comes after the films and so
        // covers what hangs below the stage, and the cards come last to stay in front of it.
        return On(Place.Theatre, Scene(part,
        [
            new Approach { Enough = 0 }, .. part.itemsList,
            Box(0, -395, 1960, 320, 0, "#3A2A55", "#1B1430"), Box(0, Edge - 8, 1960, 20, 0, "#FFC93C", "#C98A2B"), .. part.cardTransList,
        ]));

        // Each piece between the commas is compared as text with a card's _identifier, so it must
        // be one of "0" to "9" without a space. Ten is therefore "1,0".
        static Question Asked(Show show) => Ask(show.Line, show.Answer, show.Wrong).Reply(show.Reply);
        static Node OnTheWall(Place place) => Landscape(place, 1.3f, 0, 215);
        static Node Goes(float x, float y, Node who) => Group("goes", x, y, 0, 0, who);
        static Node Snail(float x, float size) => Friend("snail", x, size: size, y: Edge).FacingRight().Meant();
        static Node Watches(string who, float x, Pose pose, Feeling feels) => Friend(who, x, pose, .95f, Edge).Feels(feels).Meant();
    }

    /// <summary>A curtain wider than the stage, with a golden hem.</summary>
    static Node Velvet(Color colour) => AsOne(AsOne(SideBySide(3, 829).Select(x => Pic(Folds, x, 180, 830).Floating().Lit(colour))), Box(0, Edge + 26, 2487, 36, 10, "#FFD84F", "#D99A2E"));

    /// <summary>
    /// The gradient begins and ends with the same shade, and 512 is four times 128, so the folds
    /// meet without a seam when pictures of them stand side by side.
    /// </summary>
    static void PaintFolds(SKCanvas canvas)
    {
        using SKPaint paint = new() { Shader = SKShader.CreateLinearGradient(new(0, 0), new(128, 0), [new(120, 120, 130), new(215, 215, 215), SKColors.White, new(190, 190, 195), new(120, 120, 130)], [0, .3f, .5f, .75f, 1], SKShaderTileMode.Repeat) };
        canvas.DrawRect(0, 0, 512, 512, paint);
    }

    /// <summary>It hangs from the ceiling, with lamps around it.</summary>
    static Node Board(string what, string answer) => AsOne(
        Panel("clock", 500, 340, 790, 360, Color.Ink),
        AsOne(SideBySide(11, 76).SelectMany(x => new[] { 520f, 160 }.Select(y => Oval(500 + x, y, 30, 30, "#FFF6C9", "#FFC93C")))),
        Text(what, 76, 500, 458, 600, color: Color.White, weight: 800), Text(":", 210, Digits(answer)[^2] - 115, 300, 60, color: "#7FE3F0", weight: 800),
        AsOne(Digits(answer).Select(x => Flat("place", x, 290, 146, 220, "#3E5580", 20))));

    // Hours stand before the colon, and always two numbers behind it.
    static float[] Digits(string answer)
    {
        var count = answer.Split(',').Length;
        // The last two pieces go 35 to the right and those before them 35 to the left, so the gap
        // at the colon grows from 160 to 230. Board sets the colon half of that, 115, before the
        // last pair, and so needs at least two pieces.
        return [.. SideBySide(count, 160).Select((x, i) => 500 + x + (i < count - 2 ? -35 : 35))];
    }

    /// <summary>
    /// ClickRightCharacter writes the clicked digit into this empty label and hides the child by
    /// its name, "blink".
    /// </summary>
    static Node Digit(float x) => Text("", 210, x, 290, 146, 220, "#FFE08A", weight: 800).With(Flat("blink", 0, -84, 100, 18, Color.Yellow, 8));

    static Node NumberedSeat(string digit, float x)
    {
        var seat = WordCard(digit, 178, 190, x, -332);
        var back = seat.Get<Shape>()!;
        (back.Color, back.Bottom) = ("#E0647C", "#A03A52");
        seat.Below<Label>()!.Color = "#FFF6DC";
        seat["face"].Position = new(0, 20);
        return seat;
    }
}
