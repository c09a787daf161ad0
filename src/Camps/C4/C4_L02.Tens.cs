using System.Globalization;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever there is comes in tens: caterpillars with ten shoes, towers of ten, and ten passengers.
public sealed partial class C4_L02
{
    // Each caterpillar has shoes of its own kind.
    static readonly string[] shoes = ["👟", "👢", "🛼", "🥾", "👠"];

    static void PaintTens()
    {
        // "shod-caterpillar/👟" walks. "dancer/👟" stands upright, and "flyer/👟" is a butterfly in its shoes.
        Sprite.Paint("shod-caterpillar", 1024, (canvas, about) => Caterpillar(canvas, about[0]));
        Sprite.Paint("dancer", 1024, (canvas, about) => Dancer(canvas, about[0], flies: false));
        Sprite.Paint("flyer", 1024, (canvas, about) => Dancer(canvas, about[0], flies: true));
        // Coconuts hang close together, and lamps leave some room for their tree.
        Sprite.Paint("brown coconut", 128, canvas => Drawn.PutAround(canvas, Dyed("🟢", "#8A5836"), 64, 64, 124));
        Sprite.Paint("coloured lamp", 128, canvas =>
        {
            Drawn.PutAround(canvas, "soft light", 64, 64, 128);
            Drawn.PutAround(canvas, Dyed("🟢", "#FFC93C"), 64, 64, 84);
        });
        // "heap/🥚/10"
        Sprite.Paint("heap", 512, (canvas, about) => Heap(canvas, about[0], int.Parse(about[1], CultureInfo.InvariantCulture)));
        // "monkey with bananas/10"
        Sprite.Paint("monkey with bananas", 512, (canvas, about) => Bananas(canvas, int.Parse(about[0], CultureInfo.InvariantCulture)));
        // "birthday/10", "birthday/10/out"
        Sprite.Paint("birthday", 512, (canvas, about) => Cake(canvas, int.Parse(about[0], CultureInfo.InvariantCulture), about.Length == 1));
        // "fireworks/🍓/10"
        Sprite.Paint("fireworks", 1024, (canvas, about) =>
        {
            var count = int.Parse(about[1], CultureInfo.InvariantCulture);
            for (var i = 0; i < count; i++)
            {
                var (x, y) = (512 + 390 * MathF.Sin(i * MathF.Tau / count), 512 - 390 * MathF.Cos(i * MathF.Tau / count));
                Drawn.Line(canvas, FormattableString.Invariant($"M {(x + 1536) / 4} {(y + 1536) / 4} L {(x * 3 + 512) / 4} {(y * 3 + 512) / 4}"), "#FFE27A", 16);
                Drawn.PutAround(canvas, about[0], x, y, 210);
            }
        });
    }

    static void Caterpillar(SKCanvas canvas, string shoe)
    {
        Color skin = Strong[Array.IndexOf(shoes, shoe)];
        for (var i = 4; i >= 0; i--) Drawn.PutAround(canvas, Dyed("🟢", skin), 256 + i * 162, 548, 208);
        for (var i = 9; i >= 0; i--) Drawn.PutAround(canvas, shoe, 214 + i * 82, 650 - i % 2 * 12, 100);
        Head(canvas, skin, 100, 560);
    }

    // Its head alone, with the feelers.
    static void Head(SKCanvas canvas, Color skin, float x, float y)
    {
        using var head = SKPath.ParseSvgPathData("M -106 -160 H 110 V -60 A 92 92 0 1 1 -92 0 Z");
        canvas.Save();
        canvas.Translate(x, y);
        canvas.ClipPath(head, antialias: true);
        Drawn.Put(canvas, Dyed("🐛", skin), -106, -257, 450);
        canvas.Restore();
    }

    // Five shoes at each side, or on each wing.
    static void Dancer(SKCanvas canvas, string shoe, bool flies)
    {
        Color skin = Strong[Array.IndexOf(shoes, shoe)];
        if (flies) Drawn.PutAround(canvas, "🦋", 512, 600, 900);
        for (var i = 0; i < 5; i++)
        {
            var (x, y) = flies ? (512, 830 - i * 112) : (512 + 28 * MathF.Sin(i * 1.6f), 886 - i * 134);
            if (!flies) Drawn.PutAround(canvas, Dyed("🟢", skin), x, y, 226);
            foreach (var side in new[] { -1, 1 })
            {
                canvas.Save();
                canvas.Translate(x + side * (flies ? 240 : 156), y + 14);
                canvas.Scale(side, 1);
                Drawn.PutAround(canvas, shoe, 0, 0, 150);
                canvas.Restore();
            }
        }
        if (!flies) Head(canvas, skin, 512, 200);
    }

    // Four, three, two and one are ten. Before a hen lie five and five.
    static void Heap(SKCanvas canvas, string thing, int count)
    {
        var isLow = thing is "🥚" or "🐥";
        int[] rows = count switch { 10 => isLow ? [5, 5] : [4, 3, 2, 1], 5 => [3, 2], 4 => [3, 1], _ => isLow ? [3] : [2, 1] };
        var apart = isLow ? 96 : 118;
        for (var row = 0; row < rows.Length; row++)
            for (var i = 0; i < rows[row]; i++) Drawn.PutAround(canvas, thing, 256 + (i - (rows[row] - 1) / 2f) * apart, 436 - row * 104, isLow ? 126 : 146);
    }

    // Five hang above and five below.
    static void Bananas(SKCanvas canvas, int count)
    {
        Drawn.PutAround(canvas, "monkey holds", 256, 150, 320);
        for (var i = count - 1; i >= 0; i--)
        {
            var side = i % 5 - 2;
            canvas.Save();
            canvas.Translate(256 + side * 34, i < 5 ? 216 : 336);
            canvas.RotateDegrees(side * -13);
            Drawn.Fill(canvas, "M -8 0 H 10 Q 40 80 12 156 Q 0 166 -10 156 Q -38 80 -8 0 Z", i < 5 ? "#FFE768" : "#FFD23E", "#EFA822");
            Ball(canvas, 0, 160, 10, 7, "#7A4A2C", "#5E3720");
            canvas.Restore();
        }
    }

    // Five candles at the back and five in front.
    static void Cake(SKCanvas canvas, int candles, bool burns)
    {
        Drawn.Fill(canvas, "M 26 330 V 446 A 230 58 0 0 0 486 446 V 330 Z", "#FFB6CC", "#E8789F");
        Ball(canvas, 256, 330, 230, 70, "#FFF9EC", "#FFE6C4");
        for (var x = 49; x < 486; x += 46) Ball(canvas, x, 346 + 58 * MathF.Sqrt(1 - MathF.Pow((x - 256) / 230f, 2)), 26, 24, "#FFFFFF", "#FFE6C4");
        for (var i = 0; i < candles; i++)
        {
            var (x, y) = (i < 5 ? 96 + i * 80 : 96 + (i - 5) * 80, i < 5 && candles > 5 ? 296 : 364);
            Drawn.Line(canvas, $"M {x} {y} V {y - 92}", Strong[i % 5].Lighter(.2f), 22);
            if (burns) Drawn.PutAround(canvas, "🔥", x, y - 134, 76);
            else Drawn.PutAround(canvas, "💨", x, y - 130, 50);
        }
    }

    // Each caterpillar has ten shoes.
    public Node V3()
    {
        // A page that is told is seen from so near.
        static Node Told(Backdrop place, params IEnumerable<IPiece?> all) => Page(place, Group("told", 155, -107, 0, 0, all).Sized(1 / 1.45f));
        // A photo has room for all of them. Then they come nearer.
        static Node Nearer(float size, float x, params IEnumerable<Node> all) => Group("near", 0, -400, 0, 0, Group("all", 0, 400, 0, 0, all)).Moves(x, -400, 0, .4f).Grows(size, 0, .4f);
        static Node Shade(float x, float y, float wide) => Oval(x, y, wide, wide * .07f, "#2B244048");
        static Node Walker(int which, float x, float y, float size) => AsOne(Shade(x + size * .03f, y + size * .015f, size * .82f), Pic($"shod-caterpillar/{shoes[which]}", x, y + size * .184f, size).Floating());
        static Node Dancers(int count, float x, float y, float apart, Func<Node, int, Node>? does = null, string who = "dancer") => AsOne(Enumerable.Range(0, count).Select(i =>
        {
            var (at, size) = (x + (i - (count - 1) / 2f) * apart, apart * 2.2f);
            var dancer = Pic($"{who}/{shoes[i]}", at, y + size * .47f, size).Floating();
            return AsOne(Shade(at, y + 6, apart * .8f), does?.Invoke(dancer, i) ?? dancer);
        }));
        static Node Snail(float x, float y, float size) => Group("snail", x, y, 0, 0, Shade(size * .03f, size * .06f, size * .8f), Pic("🐌", size * .05f, size * .6f, size).Floating(), Pic("👟", 0, size * .18f, size * .62f).Floating());
        static Node Hill(float y) => Oval(0, y - 900, 3400, 1800, "#8FD66F", "#5DB85A");
        static Node InBed(Node who) => Group("bed", 660, 0, 0, 0, Pic("pillow", 0, -40, 760).Floating(), who, Duvet(0, -430, 640, 430, "#5E6FD0"));
        // Light falls on each dancer.
        static Node Lights(int count, float x, float y, float apart) => AsOne(Enumerable.Range(0, count).Select(i => Group("light", x + (i - (count - 1) / 2f) * apart, y, 0, 0,
            Cut(FormattableString.Invariant($"M -30 -1100 H 30 L {apart * .5f} 0 H {-apart * .5f} Z"), 1, Strong[i].Lighter(.6f).Fade(.45f), "#FFFFFF30"))));

        return TellAndAsk(
        [
            new("21", "number 21", "Two tens and one: twenty-one shoes!", "Twenty, and one more. What number is it?"),
            new("30", "number 30", "Three tens. Thirty shoes can dance!", "Ten, twenty … What number comes next?"),
            new("40", "number 40", "Forty shoes! Who can tie them all?", "It's ten more than thirty."),
            new("50", "number 50", "Fifty shoes! Owl can't sleep.", "It's the biggest number. Five tens!"),
        ],
        [
            Told(new(Place.Garden), Hill(150), Walker(1, -330, 20, 1080), Walker(0, -220, -350, 1420), Snail(640, -60, 430).Bobs(0, 40, .8f)),
            Told(new(Place.Theatre), Lights(3, -340, -380, 380), Dancers(3, -340, -370, 380, (d, i) => d.Bobs(0, 60, .3f + i * .2f).Bobs(0, 60, 1.3f + i * .2f)), Friend("mei", 640, Pose.Dance, 1.35f, -530)),
            Told(new(Place.Beach, Mood.Evening), Dancers(4, -300, -360, 320), Friend("bear", 660, Pose.Head, 1.35f, -530).Feels(Feeling.Surprised)),
            Told(new(Place.Bedroom, Mood.Night), Dancers(5, -305, -340, 262, (d, i) => d.Bobs(0, 30, .3f + i * .15f).Bobs(0, 30, 1.3f + i * .15f)),
                InBed(Friend("owl", 0, Pose.Ears, 1.4f, -500).Feels(Feeling.Tired))).Bare(),
        ],
        [
            // Who has one shoe is the first.
            View(Place.Garden, 1.3f, Mood.Day, Nearer(1.3f, -130, Hill(150), Walker(1, 0, 70, 700), Walker(0, 0, -140, 820), Snail(-40, -390, 230), Pic("🥇", 150, -290, 170).Floating().Comes(1))),
            // Who has wings can dance in the air.
            View(Place.Theatre, 1.3f, Mood.Day, Nearer(1.3f, -130, Lights(3, 0, -380, 270), Dancers(3, 0, -370, 270, (d, _) => d.Leaves(.6f))),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic($"flyer/{shoes[i]}", -650 + i * 520, -130 + i % 2 * 130, 590).Floating().Appears(.6f).Bobs(0, 90, .8f + i * .2f, .5f)))),
            // Somebody has eight arms.
            View(Place.Beach, 1.3f, Mood.Evening, Nearer(1.4f, -200, Dancers(4, 0, -370, 205)), Pic("🐙", 690, -110, 560).Floating().Comes(.5f),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("🎀", -630 + i * 287, 45, 130).Floating().Comes(.7f + i * .15f)))),
            View(Place.Bedroom, 1.3f, Mood.Night, Nearer(1.45f, -310, Dancers(5, 0, -370, 168)), InBed(AsOne(Friend("owl", 0, Pose.Stand, 1.4f, -500).Feels(Feeling.Asleep), Pic("🎧", 0, 30, 420).Floating())).Comes(.5f)).Bare(),
        ]);
    }

    // They sound nearly alike, and one sees why they aren't: before each number stand its tens.
    public Node V4()
    {
        static int Tens(int number) => (number + 9) / 10;
        // Each ten is 512 wide here.
        static Node Row(int number, float wide, float y, Func<int, Node> ten, Func<Node, int, Node>? does = null) => AsOne(Enumerable.Range(0, Tens(number)).Select(i =>
        {
            var one = Group("ten", (i - (Tens(number) - 1) / 2f) * wide, y, 0, 0, AsOne(Oval(0, 16, 470, 70, "#2B244040"), ten(Math.Min(10, number - i * 10))).Sized(wide / 512));
            return does?.Invoke(one, i) ?? one;
        }));
        static Node Stands(int number, float y, float size, string does = "") => Group("runner", 0, y, 0, 0, Runner(number, 0, size * .47f, size, does).Floating());
        static Node Hops(Node who) => who.Bobs(0, 70, .2f).Bobs(0, 70, .9f).Bobs(0, 70, 1.6f);
        static Node Heap(string thing, int count) => Pic($"heap/{thing}/{count}", 0, 246, 512).Floating();
        static Node Cake(int count, bool burns) => Pic($"birthday/{count}{(burns ? "" : "/out")}", 0, 240, 512).Floating();
        static Node Monkey(int count) => Pic($"monkey with bananas/{count}", 0, 350, 716).Floating();
        static Node Tree(int count, Node tree, Node fruit) => Group("tree", 0, 0, 0, 0, tree, fruit).Sized(count < 10 ? .7f : 1);
        static Node Palm(int count) => Tree(count, Near("palm", 0, 420, 860), Pic($"heap/brown coconut/{count}", 0, 520, 340).Turned(180).Floating());
        static Node Fir(int count) => Tree(count, Near("fir snow", 0, 420, 880), Pic($"heap/coloured lamp/{count}", 0, 370, 470).Floating().Shining());
        static Node Green() => AsOne(Box(0, 80, 230, 170, 40, "#E0935C", "#A95B32"), Box(0, 150, 290, 54, 24, "#EDA56C", "#C4713F"), Pic(Dyed("🟢", "#6CBF4F"), 0, 390, 540).Floating());
        static Node Berries(int count) => Tree(count, Green(), Pic($"heap/🍓/{count}", 0, 420, 480).Floating());
        static Node Hen(int count, string does, string has) => Tree(count, Pic($"hen {does}", 30, 350, 760).Floating(), Heap(has, count));

        // All tens together are as wide as the stage. Who stands in front of his is painted after them.
        static Node[] Both(int first, int second, int right, float tens, float y, float size, Func<int, Node> ten, Func<float, Node[]> then)
        {
            var wide = 1840f / (Tens(first) + Tens(second));
            return [.. new[] { (first, -920 + Tens(first) * wide / 2), (second, 920 - Tens(second) * wide / 2) }.Select(one =>
            {
                var (number, x) = one;
                Node Has(params Node[] all) => Group("has", x, 0, 0, 0, all);
                Node Waits() => y < tens ? Has(Row(number, wide, tens, ten), Stands(number, y, size)) : Has(Stands(number, y, size), Row(number, wide, tens, ten));
                return Spot($"{number}", x, 0, Tens(number) * wide, 800, Waits(), number == right ? Has(then(wide)) : Waits());
            }).OrderBy(spot => spot.Name == $"{right}")];
        }

        // What stands there does something, too.
        (int Number, string Line, string Reply, Node Where, Node[] Both)[] asked =
        [
            (30, "I am number thirty. Thirty! Tap it!", "Thirty! Three tens.", View(new(Place.Farm), 1.1f, 0, 40), Both(13, 30, 30, -385, -110, 500, count => Hen(count, "sits", "🥚"), wide =>
                [Hops(Stands(30, -110, 500)), Row(30, wide, -385, count => AsOne(Hen(count, "sits", "🥚").Leaves(.4f), Hen(count, "laughs", "🐥").Appears(.4f)), (t, i) => t.Bobs(0, 40, .6f + i * .2f))])),
            (13, "I am thirteen! One ten and three.", "Thirteen! One ten and three.", View(new(Place.Party, Mood.Night), 1.1f, 0, 40, TableEdge(-230, "#8F6BE0")), Both(30, 13, 13, -330, -180, 560, count => Cake(count, true), wide =>
                [Stands(13, -180, 560, "/drinks").Turns(8, .2f, .3f).Turns(0, .9f, .3f), Row(13, wide, -330, count => AsOne(Cake(count, true).Leaves(.7f), Cake(count, false).Appears(.7f)))])),
            // A coconut falls on his head.
            (40, "Four tens! Where is forty?", "Forty! Four tens.", View(new(Place.Beach, Mood.Evening), 1.1f, 0, 40), Both(40, 14, 40, -200, -400, 400, Palm, wide =>
                [Row(40, wide, -200, Palm, (t, i) => t.Wobbles(5, .1f + i * .1f)), Stands(40, -400, 400).Bobs(0, -40, .8f), Pic("brown coconut", 0, 200, 90).Floating().Moves(0, -20, .4f, .4f).Moves(240, -370, .8f, .5f), Pic("💫", 0, 40, 260).Comes(.9f)])),
            (14, "And where is fourteen?", "Fourteen! One ten and four.", View(new(Place.Snow, Mood.Night), 1.1f, 0, 40), Both(14, 40, 14, -200, -400, 400, Fir, wide =>
                [Row(14, wide, -200, count => AsOne(Fir(count), Pic("⭐", 0, count < 10 ? 590 : 860, 190).Floating().Shining().Comes(.4f)), (t, i) => t.Wobbles(4, .4f + i * .2f)), Hops(Stands(14, -400, 400)), Pic("🎁", 270, -320, 190).Floating().Comes(.9f)])),
            (50, "Now fifty! That's a lot of bananas!", "Fifty! Five tens.", View(new(Place.Jungle), 1.1f, 0, 40, Box(0, 6, 2100, 54, 27, "#B57A49", "#7E4F33"), Near("bough", -380, 0, 420), Near("bough", 820, 0, 420)), Both(15, 50, 50, -385, 20, 430, Monkey, wide =>
                [Stands(50, 20, 430).Turns(200, .7f, .5f).Moves(60, 290, .7f, .5f), Row(50, wide, -385, count => AsOne(Monkey(count).Leaves(.5f), Pic("monkey laughs", 0, 340, 560).Floating().Appears(.5f), Heap("banana-skin", count).Appears(.5f)))])),
            (15, "I have fifteen strawberries. Fifteen!", "Fifteen! One ten and five.", View(new(Place.Garden, Mood.Evening), 1.1f, 0, 40), Both(50, 15, 15, -385, -70, 480, Berries, wide =>
                [Pic("fireworks/🍓/10", -330, 235, 540).Floating().Comes(.7f), Pic("fireworks/🍓/5", 180, 330, 400).Floating().Comes(1),
                    Hops(Stands(15, -70, 480)), Row(15, wide, -385, count => Tree(count, Green(), AsOne()))])),
        ];
        Node[] spots = [.. asked.SelectMany(a => a.Both)];
        var part = new CardQuizPart
        {
            cards = [.. spots.Select(s => new Card { _identifier = s.Name })],
            cardTransList = spots,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Number}"))],
        };
        foreach (var card in part.cards)
            if (Array.Find(asked, a => $"{a.Number}" == card._identifier).Reply is { } reply) (card._rightdescription, card._rightaudio) = (reply, Spoken(reply, "rabbit"));
        return Scene(part, WithEachQuestion(asked.Select(a => a.Where.With(a.Both))).Fill());
    }

    // Ten passengers in each carriage, boat and rocket, and under each balloon. They leave when they have their name.
    public Node V7()
    {
        static Node Wheels(params float[] at) => AsOne(at.Select(x => AsOne(Oval(x, -345, 130, 130, "#43557A", "#2B3A5C"), Oval(x, -345, 56, 56, "#FFD65C", "#F2A53A"))));
        static Node Says(string number, float x, float y, float size) => Text(number, size, x, y, 300, size * 1.2f, Color.White, weight: 800);

        // They leave to the left, where no words lie. Who is one too many has a wagon for himself.
        static Node Wagon(float x, float wide, Color paint, string says, params IEnumerable<Vector2> frogs) => AsOne(
            AsOne(frogs.Select(frog => Pic("frog sits", x + frog.X, frog.Y, 230).Floating())),
            Box(x, -225, wide, 190, 36, paint, paint.Darker(.25f)), Box(x, -140, wide + 24, 34, 17, paint.Lighter(.25f), paint), Wheels(x - wide * .28f, x + wide * .28f), Says(says, x, -232, 130));
        static Node Train() => AsOne(
            Box(-150, -290, 1300, 24, 10, "#43557A"),
            AsOne(new[] { -335f, 130 }.Select((x, i) => Wagon(x, 445, Strong[i], "10", Enumerable.Range(0, 10).Select(k => new Vector2((k % 5 - 2) * 86 + (k < 5 ? 12 : -12), k < 5 ? 65 : -45))))),
            Wagon(465, 190, Strong[2], "1", [new Vector2(0, -35)]),
            Pic("🚂", -765, -165, 470).Floating(), Pic("💨", -830, 170, 230).Floating());
        static Node Boats() => AsOne(new[] { (175f, 900f, "yellow"), (20, 1130, "blue"), (-190, 1400, "red") }.Select(boat => Group("boat", -190, boat.Item1, 0, 0, AsOne(
            Near($"{boat.Item3} dragon boat", 0, 0, 1000),
            AsOne(Enumerable.Range(0, 10).Select(i => Pic("🐥", -46 + i % 5 * 78 + i / 5 * -26, 34 - i / 5 * 56, 118).Floating())),
            Near($"{boat.Item3} dragon boat front", 0, 0, 1000)).Sized(boat.Item2 / 1000), Flat("wave", 0, -boat.Item2 * .24f, 2600, boat.Item2 * .2f, "#5CC4F0", 0))));
        static Node Rockets(bool flies) => AsOne(Enumerable.Range(0, 4).Select(i => Group("rocket", -740 + i * 350, i % 2 * 50 - 40, 0, 0,
            flies ? AsOne(Pic("soft light", 0, -400, 620).Floating(), Pic("🔥", 0, -390, 240).Turned(180).Floating()) : null,
            Cut("M -60 150 L -185 330 L -110 320 Z M 60 150 L 185 330 L 110 320 Z", 24, Strong[i], Strong[i].Darker(.3f)),
            Cut("M -140 280 V -80 Q -130 -270 0 -350 Q 130 -270 140 -80 V 280 Z", 1, "#FFFFFF", "#B9C6E2"), Cut("M -96 -220 Q -60 -310 0 -350 Q 60 -310 96 -220 Q 0 -180 -96 -220 Z", 1, Strong[i].Lighter(.2f), Strong[i]),
            AsOne(Enumerable.Range(0, 10).Select(k => AsOne(Oval(k % 2 * 116 - 58, 130 - k / 2 * 88, 104, 84, "#FFF3B8", "#FFC95C"), Pic("👽", k % 2 * 116 - 58, 130 - k / 2 * 88, 84).Floating()))),
            Box(0, -295, 250, 90, 36, Strong[i], Strong[i].Darker(.2f)), Says("10", 0, -295, 90))));
        static Node Balloons() => AsOne(new[] { "🐷", "🐵", "🐰", "🐼", "🐸" }.Select((who, i) => Group("balloon", -800 + i * 306, i % 2 * 70 - 30, 0, 0,
            Pic("soft light", 0, 130, 520).Floating(), Cord("#F2D3A0", 7, new(-126, 70), new(-112, -180)), Cord("#F2D3A0", 7, new(126, 70), new(112, -180)),
            Pic(Dyed("🟢", Strong[i].Lighter(.1f)), 0, 150, 310).Floating().Shining(), Says("10", 0, 150, 130),
            AsOne(Enumerable.Range(0, 10).Select(k => Pic(who, (k % 5 - 2) * 56, -85 - k / 5 * 66, 74).Floating().Shining())),
            Plank(0, -245, 296, 130))));

        // The number itself comes along.
        static MissingWord Count(int number, string others, Backdrop place, Func<bool, Node> ride, Node runner, float x, float y, Func<bool, Node?>? also = null)
        {
            var (word, tens) = (Numbers.Word(number), number switch { 21 => "Two tens and one", 30 => "Three tens", 40 => "Four tens", _ => "Five tens" });
            return new($"{tens}. What number is it?", word, others, $"{Numbers.Capital(number)}. {tens}.", place,
                found => [also?.Invoke(found), found ? AsOne(ride(true), runner.Floating()).Bobs(0, 24, .2f).Moves(x * .02f, y * .05f, .9f, 1.2f).Moves(x, y, 2.7f, 2) : ride(false)]);
        }
        return MissingWords.Ask(new NamedHere(), Place.Hills,
            Count(21, "thirty, forty", new(Place.Hills), _ => Train(), Runner(21, -100, 215, 300), -1900, 0),
            Count(30, "forty, fifty", new(Place.Sea, Mood.Evening), _ => Boats(), Runner(30, 420, 230, 300), -1900, 0),
            Count(40, "fifty, twenty-one", new(Place.Space), Rockets, Runner(40, 590, 180, 260), 0, 1300),
            Count(50, "twenty-one, thirty", new(Place.Street, Mood.Night), _ => Balloons(), Runner(50, 640, 240, 250), 0, 1300,
                // One more is late. The balloons are far away by then.
                found => found ? AsOne(Friend("bear", 1400, Pose.Run, 1.2f, -400).Moves(-100, -400, 3.2f, 1).Does(Pose.Cheer, 4.2f), Pic("speech Wait!", 330, 150, 380).Comes(4.2f),
                    AsOne(Strong.Select((color, i) => Pic(Dyed("🟢", color), -800 + i * 90, 200 + i % 2 * 50, 66).Floating().Shining().Comes(4.3f)))) : null));
    }
}
