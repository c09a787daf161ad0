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
        // "caterpillar/👟", and "shoes/👟" when it has flown away.
        Sprite.Paint("shod-caterpillar", 1024, (canvas, about) => Caterpillar(canvas, about[0]));
        Sprite.Paint("shoes", 1024, (canvas, about) => Shoes(canvas, about[0]));
        Sprite.Paint("whole banana", 128, canvas =>
        {
            Drawn.Fill(canvas, "M 8 28 Q 64 84 120 28 Q 122 102 64 104 Q 6 102 8 28 Z", "#FFE25C", "#F2B52A");
            foreach (var x in new[] { 10, 118 }) Ball(canvas, x, 28, 8, 8, "#7A4A2C", "#5E3720");
        });
        Sprite.Paint("snowball", 128, canvas =>
        {
            Ball(canvas, 64, 64, 60, 60, "#FFFFFF", "#A9C6E8");
            Ball(canvas, 54, 50, 38, 36, "#FFFFFF", "#F4F9FF");
        });
        // "tower/scoop/10"
        Sprite.Paint("tower", 1024, (canvas, about) => Tower(canvas, about[0], int.Parse(about[1], CultureInfo.InvariantCulture)));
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

    static void Shoes(SKCanvas canvas, string shoe)
    {
        for (var i = 0; i < 10; i++) Drawn.PutAround(canvas, shoe, 204 + i * 85, 592, 84);
    }

    static void Caterpillar(SKCanvas canvas, string shoe)
    {
        Color skin = Strong[Array.IndexOf(shoes, shoe)];
        for (var i = 9; i >= 0; i--)
        {
            // Five are light, and five are dark.
            var ball = i < 5 ? skin.Lighter(.25f) : skin;
            Ball(canvas, 204 + i * 85, 524, 47, 40, ball.Lighter(.2f), ball.Darker(.12f));
        }
        Shoes(canvas, shoe);
        Drawn.Line(canvas, "M 76 474 Q 66 446 44 446 M 116 474 Q 124 446 148 446", skin.Darker(.3f), 10);
        Ball(canvas, 96, 536, 72, 70, skin.Lighter(.45f), skin.Lighter(.1f));
        foreach (var x in new[] { 66f, 118 })
        {
            Ball(canvas, x, 520, 21, 25, "#FFFFFF", "#EAF1FA");
            Ball(canvas, x - 3, 523, 12, 15, "#2B2440", "#4A3F66");
        }
        Drawn.Line(canvas, "M 68 562 Q 92 586 116 562", "#2B2440", 8);
    }

    // From below. After five of them there is a small gap, so that everybody can count them.
    static void Tower(SKCanvas canvas, string thing, int count)
    {
        const float apart = 84;
        var carrier = thing switch { "scoop" or "cone" => "cone", "whole banana" or "banana-skin" => "🐵", _ => null };
        var foot = carrier is null ? 960f : 850;
        if (thing is "🍓") Drawn.Line(canvas, FormattableString.Invariant($"M 512 1010 V {foot - Math.Max(count, 5) * apart}"), "#E0B27A", 14);
        if (carrier is "cone") Drawn.Fill(canvas, "M 448 860 H 576 L 512 1012 Z", "#F2BE78", "#D08F45");
        else if (carrier is not null) Drawn.PutAround(canvas, carrier, 512, 940, 156);
        for (var i = 0; i < count && thing is not "cone"; i++)
        {
            var y = foot - i * apart - (i < 5 ? 0 : 14);
            if (thing is "scoop") Ball(canvas, 512, y, 58, 54, i < 5 ? "#FFB3CB" : "#FFF6DC", i < 5 ? "#F0789E" : "#F0D79A");
            else Drawn.PutAround(canvas, thing, 512, y, thing switch { "snowball" => 108, "🍓" => 112, "whole banana" => 120, _ => 138 });
            if (thing is not "snowball" || i < count - 1) continue;
            foreach (var x in new[] { 494f, 530 }) Ball(canvas, x, y - 10, 7, 8, "#2B2440", "#2B2440");
            Drawn.Fill(canvas, FormattableString.Invariant($"M 506 {y + 2} L 452 {y + 14} L 508 {y + 18} Z"), "#FF9A3D", "#F27A1E");
        }
    }

    // Ten shoes on each, and each has its own lane.
    public Node V3()
    {
        static float Apart(int count) => count switch { < 4 => 165, 4 => 128, _ => 120 };
        static Node Lanes(int count, Color lane, string lawn = "#8FD66F") => AsOne(
            Flat("lawn", 0, -600 + (count * Apart(count) + 200) / 2, 2600, count * Apart(count) + 200, lawn, 0),
            AsOne(Enumerable.Range(0, count).Select(row => Group("lane", 0, -388 + row * Apart(count), 0, 0,
                Box(0, 0, 2600, 46, 0, lane, lane.Darker(.14f)), Box(0, 21, 2600, 5, 0, Color.White)))));
        static Node Crawlers(int count, int lanes, float x, float size, Func<Node, int, Node>? does = null) =>
            AsOne(Enumerable.Range(0, count).Reverse().Select(row =>
            {
                var crawler = Pic($"shod-caterpillar/{shoes[row]}", x, -390 + row * Apart(lanes) + size * .119f, size).Floating();
                return does?.Invoke(crawler, row) ?? crawler;
            }));
        static Node Snail(float x) => Group("snail", x, -390 + 2 * Apart(3), 0, 0, Pic("🐌", 15, 125, 200).Floating(), Pic("👟", 0, 35, 130).Floating());
        // A photo has room for ten shoes. Then they come nearer.
        static Node Nearer(float size, params IEnumerable<Node> all) => Group("near", 0, -400, 0, 0, Group("all", 0, 400, 0, 0, all)).Moves(-130, -400, 0, .4f).Grows(size, 0, .4f);
        const float told = 115, wide = 790, photo = 840;
        Color wood = "#D9A06B", track = "#E8845C", sand = "#F6DC9C", moonlit = "#7C83C9";

        return TellAndAsk(
        [
            new("21", "number 21", "Two tens and one: twenty-one shoes!", "Twenty, and one more. What number is it?"),
            new("30", "number 30", "Three tens. Thirty shoes can dance!", "Ten, twenty … What number comes next?"),
            new("40", "number 40", "Forty shoes! Who can tie them all?", "It's ten more than thirty."),
            new("50", "number 50", "Fifty shoes! Owl can't sleep.", "It's the biggest number. Five tens!"),
        ],
        [
            Page(Place.Garden, Lanes(3, wood), Friend("rabbit", -400, Pose.Point, .68f, -400).FacingRight(), Crawlers(2, 3, told, wide), Snail(told).Bobs(0, 40, .8f)).Calm(),
            Page(Place.Park, Lanes(3, track), Friend("mei", -395, Pose.Dance, .64f, -400).FacingRight(),
                Crawlers(3, 3, told, wide, (c, row) => c.Bobs(0, 24, .3f + row * .2f).Bobs(0, 24, 1.3f + row * .2f))).Calm(),
            Page(Place.Hills, Lanes(4, sand), Friend("bear", -395, Pose.Head, .64f, -400).FacingRight().Feels(Feeling.Surprised), Crawlers(4, 4, told, wide)).Calm(),
            Page(new Backdrop(Place.Forest, Mood.Night), Lanes(5, moonlit, "#3F6B4A"), Friend("owl", -405, Pose.Ears, .66f, -400).FacingRight().Feels(Feeling.Tired),
                Crawlers(5, 5, told, wide, (c, row) => c.Bobs(0, 12, .3f + row * .15f).Bobs(0, 12, 1.3f + row * .15f))).Calm(),
        ],
        [
            // Who has one shoe is the first.
            View(Place.Garden, 1.3f, Mood.Day, Nearer(1.5f, Lanes(3, wood), Crawlers(2, 3, 0, photo),
                Snail(0).Moves(-240, -390 + 2 * Apart(3), .4f, .7f), Pic("🥇", -40, 45, 170).Floating().Comes(1))).Calm(),
            // Who has wings carries ten shoes home.
            View(Place.Park, 1.3f, Mood.Day, Nearer(1.45f, Lanes(3, track), Crawlers(3, 3, 0, photo, (c, _) => c.Leaves(.6f)),
                AsOne(Enumerable.Range(0, 3).Select(row => Group("flight", 0, -390 + row * Apart(3), 0, 0,
                    Cord(Color.White, 6, new(-320, -4), new(61, 120), new(442, -4)), Box(61, -7, 780, 16, 8, "#D9A06B", "#A9704A"),
                    Pic($"shoes/{shoes[row]}", 0, photo * .119f, photo).Floating(), Pic("🦋", 61, 134, 150).Floating()).Appears(.6f).Moves(0, -365 + row * 196, .7f, .8f))))).Calm(),
            // Somebody has eight arms.
            View(Place.Hills, 1.3f, Mood.Day, Nearer(1.25f, Lanes(4, sand), Crawlers(4, 4, 0, photo)),
                AsOne(Enumerable.Range(0, 4).Select(row => Cord(Color.White, 9, new(380, -340 + row * 160), new(520, -300 + row * 110), new(640, -150)).Appears(.7f))),
                Pic("🐙", 680, -130, 520).Floating().Comes(.5f)).Calm(),
            View(Place.Forest, 1.3f, Mood.Night, Nearer(1.25f, Lanes(5, moonlit, "#3F6B4A"), Crawlers(5, 5, 0, photo)),
                Friend("owl", 690, Pose.Sleep, .95f, -330).Floating().Comes(.5f), Pic("💤", 700, 40, 230).Comes(.9f)).Calm(),
        ]);
    }

    // They sound nearly alike, and one sees why they aren't: each number has towers of ten.
    public Node V4()
    {
        const float left = -470, right = 450, ground = -395;
        static int Towers(int number) => (number + 9) / 10;
        static float Apart(string thing) => thing switch { "🐹" => 200, "🦀" => 122, _ => 112 };
        // It stands beside its towers, or below them.
        static float Size(int number, string thing) => thing is "🐹" or "🦀" ? 380 : 500 - 26 * Math.Max(number / 10, number % 10);
        static float First(int number, string thing) => (Size(number, thing) * .88f - (Towers(number) - 1) * Apart(thing)) / 2;
        static Node Stands(int number, string thing, string does = "")
        {
            var size = Size(number, thing);
            var x = thing switch { "🐹" => -270, "🦀" => 0, _ => First(number, thing) - 56 - size * .44f };
            return Group("runner", x, ground, 0, 0, Runner(number, 0, size * .49f, size, does).Floating());
        }
        // Two rows of five sit on each floor of their house, and ten hold on to each line.
        static Node Floor(int count) => AsOne(
            Box(0, 98, 520, 204, 16, "#D9A06B", "#B57A49"), Box(0, 102, 484, 176, 12, "#F0B35E", "#D98F3C"), Box(0, 106, 484, 10, 5, "#A9704A"),
            AsOne(Enumerable.Range(0, count).Select(i => Pic("🐹", -190 + i % 5 * 95, 60 + i / 5 * 88, 112).Floating())));
        static Node Rope(int count) => AsOne(
            Cord(Color.White, 8, new(-425, 0), new(425, 0)), AsOne(Enumerable.Range(0, count).Select(i => Pic("🦀", -378 + i * 84, -28, 94).Floating())));
        static Node Built(int number, string thing, Func<Node, int, Node>? does = null) => AsOne(Enumerable.Range(0, Towers(number)).Select(i =>
        {
            var count = Math.Min(10, number - i * 10);
            var ten = thing switch
            {
                "🐹" => Group("floor", 185, ground + i * Apart(thing), 0, 0, Floor(count)),
                "🦀" => Group("line", 0, 400 - i * Apart(thing), 0, 0, Rope(count)),
                _ => Group("tower", First(number, thing) + i * Apart(thing), ground, 0, 0, Pic($"tower/{thing}/{count}", 0, 437, 900).Floating()),
            };
            return does?.Invoke(ten, i) ?? ten;
        }));
        static Node Around(int number, string thing) => thing switch
        {
            "🐹" => Group("roof", 185, ground + Towers(number) * Apart(thing), 0, 0, Cut("M -300 0 L 0 -120 L 300 0 Z", 20, "#FF7C7F", "#D9404B")),
            "🦀" => AsOne(new[] { -425f, 425 }.Select(x => Box(x, 10, 26, 820, 12, "#D9A06B", "#A9704A"))),
            _ => AsOne(),
        };
        static Node Has(int number, string thing, float x, params Node[] then) => Spot($"{number}", x, 0, 860, 800,
            Group("has", x, 0, 0, 0, [Around(number, thing), Built(number, thing), Stands(number, thing)]),
            Group("has", x, 0, 0, 0, then.Length > 0 ? then : [Around(number, thing), Built(number, thing), Stands(number, thing)]));
        static Node Hops(Node who) => who.Bobs(0, 70, .2f).Bobs(0, 70, .9f).Bobs(0, 70, 1.6f);
        // One sees each ten for itself.
        static Node Dances(Node ten, int i) => ten.Moves(ten.Position.X + (i % 2 == 0 ? -14 : 14), ten.Position.Y + i * 34, .2f, .4f).Turns(i % 2 == 0 ? 3 : -3, .2f, .4f);
        static Node Slips(Node who) => who.Turns(80, .9f, .3f).Moves(who.Position.X + 60, ground + 130, .9f, .3f);

        // What is in the towers does something, too.
        (int Number, string Line, string Reply, Node Where, Node[] Both)[] asked =
        [
            (30, "I am number thirty. Thirty! Tap it!", "Thirty! Three tens.", View(new(Place.Farm), 1.1f, 0, 40),
                [Has(13, "🐹", left), Has(30, "🐹", right, Dances(Around(30, "🐹"), 3), Built(30, "🐹", Dances), Hops(Stands(30, "🐹")))]),
            (13, "I am thirteen! One ten and three.", "Thirteen! One ten and three.", View(new(Place.Hills), 1.1f, 0, 40),
                [Has(30, "scoop", left), Has(13, "scoop", right,
                    Stands(13, "scoop", "/drinks").Wobbles(9, .3f).Wobbles(9, 1).Grows(1.3f, 2.8f, .4f), Built(13, "scoop", (t, _) => t.Leaves(2.8f)), Built(13, "cone", (t, _) => t.Appears(2.8f)))]),
            (40, "Four tens! Where is forty?", "Forty! Four tens.", View(new(Place.Beach), 1.1f, 0, 40),
                [Has(14, "🦀", 480), Has(40, "🦀", -480, Around(40, "🦀"), Built(40, "🦀", (t, i) => t.Turns(i % 2 == 0 ? 3 : -3, .2f, .4f)), Hops(Stands(40, "🦀")),
                    Pic("🎶", -270, -190, 240).Comes(.3f), Pic("🎵", 280, -170, 200).Comes(.6f))]),
            (14, "And where is fourteen?", "Fourteen! One ten and four.", View(new(Place.Snow), 1.1f, 0, 40),
                [Has(14, "snowball", left, Stands(14, "snowball").Wobbles(9, .6f).Wobbles(9, 1.3f), Built(14, "snowball", (t, i) => t.Turns(i == 0 ? 15 : -22, .3f, .5f))), Has(40, "snowball", right)]),
            (50, "Now fifty! That's a lot of bananas!", "Fifty! Five tens.", View(new(Place.Zoo), 1.1f, 0, 40),
                [Has(15, "whole banana", left), Has(50, "whole banana", right,
                    Built(50, "whole banana", (t, i) => t.Leaves(.4f + i * .12f)), Built(50, "banana-skin", (t, i) => t.Appears(.4f + i * .12f)), Slips(Stands(50, "whole banana")))]),
            (15, "I have fifteen strawberries. Fifteen!", "Fifteen! One ten and five.", View(new(Place.Garden, Mood.Evening), 1.1f, 0, 40),
                [Has(50, "🍓", left), Has(15, "🍓", right, Built(15, "🍓", (t, _) => t.Moves(t.Position.X, 100, .2f, .5f).Leaves(.7f)), Stands(15, "🍓").Bobs(0, 60, .9f).Bobs(0, 60, 1.6f),
                    Pic("fireworks/🍓/10", -150, 235, 540).Floating().Comes(.7f), Pic("fireworks/🍓/5", 290, 130, 440).Floating().Comes(1))]),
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

    // Ten passengers in each carriage, boat and rocket, and on each floor of the bus. It leaves when it has its name.
    public Node V7()
    {
        static Node Ten(string who, float x, float y, int each, float apart, float size) => AsOne(Enumerable.Range(0, 10).Select(i =>
        {
            var (across, up) = (x + (i % each - (each - 1) / 2f) * apart, y + i / each * apart);
            return AsOne(Oval(across, up, apart * .92f, apart * .92f, "#E9F8FF", "#A8DDF2"), Pic(who, across, up, size).Floating());
        }));
        static Node Wheels(params float[] at) => AsOne(at.Select(x => AsOne(Oval(x, -355, 120, 120, "#43557A", "#2B3A5C"), Oval(x, -355, 50, 50, "#FFD65C", "#F2A53A"))));
        static Node Says(string number, float x, float y, float size) => Text(number, size, x, y, 300, size * 1.2f, Color.White, weight: 800);

        // They leave to the left, where no words lie. Who is one too many has a wagon for himself.
        static Node Train() => AsOne(
            Box(-90, -290, 1300, 26, 10, "#43557A"),
            AsOne(new[] { -350f, 105 }.Select((x, i) => AsOne(
                Box(x, -90, 440, 420, 40, i == 0 ? "#FF7C7F" : "#5AB4F0", i == 0 ? "#D9404B" : "#2F83CC"),
                Ten("🐸", x, -45, 5, 84, 74), Wheels(x - 120, x + 120), Says("10", x, -195, 130)))),
            Pic("🐸", 455, 0, 210).Floating(), Box(455, -190, 220, 220, 40, Strong[2], Strong[2].Darker(.2f)), Wheels(455), Says("1", 455, -195, 130),
            Box(-800, -190, 210, 210, 60, "#4FC06A", "#2F9A4C"), Box(-850, -20, 64, 150, 10, "#43557A"), Pic("💨", -840, 150, 200).Floating(),
            Box(-690, -60, 210, 480, 30, "#4FC06A", "#2F9A4C"),
            Oval(-690, 50, 180, 180, "#E9F8FF", "#A8DDF2"), Pic("🦊", -690, 50, 155).Floating(), Wheels(-660, -830));
        static Node Boats() => AsOne(Enumerable.Range(0, 3).Reverse().Select(row => Group("boat", -160, -290 + row * 235, 0, 0,
            AsOne(Enumerable.Range(0, 10).Select(i => Pic("🐥", -570 + i * 101, 100, 150).Floating())),
            Cut("M -690 -50 H 690 Q 650 70 560 80 H -560 Q -650 70 -690 -50 Z", 1, Strong[row], Strong[row].Darker(.2f)), Says("10", 0, -14, 110))));
        static Node Rockets(bool flies) => AsOne(Enumerable.Range(0, 4).Select(i => Group("rocket", -720 + i * 350, -30, 0, 0,
            flies ? Pic("🔥", 0, -400, 220).Turned(180).Floating() : null,
            Cut("M -130 250 V -110 Q -120 -290 0 -360 Q 120 -290 130 -110 V 250 Z", 1, "#FFFFFF", "#C9D6EA"),
            Ten("👽", 0, -170, 2, 104, 88), Box(0, -285, 310, 120, 40, "#FF7C7F", "#D9404B"), Says("10", 0, -285, 110))));
        static Node Bus() => AsOne(
            AsOne(new[] { "🐷", "🐵", "🐻", "🐰", "🐸" }.Select((who, floor) => AsOne(
                Box(-40, -260 + floor * 136, 1250, 134, 24, Strong[floor], Strong[floor].Darker(.15f)), Ten(who, 25, -260 + floor * 136, 10, 109, 96), Says("10", -595, -260 + floor * 136, 96)))),
            Box(-760, -190, 210, 274, 40, Strong[0], Strong[0].Darker(.15f)), Box(-770, -140, 180, 170, 30, "#E9F8FF", "#A8DDF2"), Wheels(-750, -470, 380));

        // The number itself comes along.
        static MissingWord Count(int number, string others, Place place, Func<bool, Node> ride, Node runner, float x, float y, Func<bool, Node?>? also = null)
        {
            var (word, tens) = (Numbers.Word(number), number switch { 21 => "Two tens and one", 30 => "Three tens", 40 => "Four tens", _ => "Five tens" });
            return new($"{tens}. What number is it?", word, others, $"{Numbers.Capital(number)}. {tens}.", new(place),
                found => [also?.Invoke(found), found ? AsOne(ride(true), runner.Floating()).Bobs(0, 24, .2f).Moves(x * .02f, y * .05f, .9f, 1.2f).Moves(x, y, 2.7f, 2) : ride(false)]);
        }
        return MissingWords.Ask(new NamedHere(), Place.Hills,
            Count(21, "thirty, forty", Place.Hills, _ => Train(), Runner(21, -120, 260, 300), -1900, 0),
            Count(30, "forty, fifty", Place.Sea, _ => Boats(), Runner(30, 340, 330, 250), -1900, 0, _ => Flat("water", 0, -270, 2600, 1020, "#5CC4F0", 0)),
            Count(40, "fifty, twenty-one", Place.Space, Rockets, Runner(40, 590, 150, 260), 0, 1300),
            Count(50, "twenty-one, thirty", Place.Street, _ => Bus(), Runner(50, -770, -142, 170), -1900, 0,
                // One more is late.
                found => found ? AsOne(Friend("bear", 1400, Pose.Run, 1.3f, -400).Moves(0, -400, 3.6f, 1.2f).Does(Pose.Shrug, 4.8f), Pic("speech Wait!", 420, 190, 380).Comes(4.4f)) : null));
    }
}
