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
        Sprite.Paint("caterpillar", 1024, (canvas, about) => Caterpillar(canvas, about[0]));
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
        // "tower/🦀/10"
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
        for (var i = 0; i < 10; i++) Drawn.PutAround(canvas, shoe, 196 + i * 85, 592, 94);
    }

    static void Caterpillar(SKCanvas canvas, string shoe)
    {
        Color skin = Strong[Array.IndexOf(shoes, shoe)];
        for (var i = 9; i >= 0; i--)
        {
            var x = 200 + i * 85;
            Drawn.Line(canvas, $"M {x} 530 V 576", skin.Darker(.3f), 16);
            // Five are light, and five are dark.
            var ball = i < 5 ? skin.Lighter(.25f) : skin;
            Ball(canvas, x, 515, 50, 46, ball.Lighter(.2f), ball.Darker(.12f));
        }
        Shoes(canvas, shoe);
        Drawn.Line(canvas, "M 70 440 Q 60 400 36 396 M 112 436 Q 118 398 144 392", skin.Darker(.3f), 10);
        Ball(canvas, 92, 500, 76, 72, skin.Lighter(.45f), skin.Lighter(.1f));
        foreach (var x in new[] { 62f, 114 })
        {
            Ball(canvas, x, 484, 21, 25, "#FFFFFF", "#EAF1FA");
            Ball(canvas, x - 3, 487, 12, 15, "#2B2440", "#4A3F66");
        }
        Drawn.Line(canvas, "M 64 526 Q 88 552 112 526", "#2B2440", 8);
    }

    // Animals stand by twos: so far from the middle of their tower, so high and so large.
    static (float Aside, float High, float Size) Pair(string thing) => thing switch { "🐰" => (60, 123, 190), "🦀" => (66, 104, 164), _ => default };

    // From below. After five of them there is a small gap, so that everybody can count them.
    static void Tower(SKCanvas canvas, string thing, int count)
    {
        if (Pair(thing) is { Size: > 0 } pair)
        {
            for (var i = 0; i < count; i++) Drawn.PutAround(canvas, thing, 512 + (i % 2 * 2 - 1) * pair.Aside, 945 - i / 2 * pair.High, pair.Size);
            return;
        }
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

    // Ten shoes on each, and they stand on one another.
    public Node V3()
    {
        static Node Crawler(int row, float x, float size, string what = "caterpillar") => Pic($"{what}/{shoes[row]}", x, -400 + size * (.115f + row * .137f), size).Floating();
        static Node Crawlers(int count, float x, float size, Func<Node, int, Node>? does = null) =>
            AsOne(Enumerable.Range(0, count).Select(row => does is null ? Crawler(row, x, size) : does(Crawler(row, x, size), row)));
        static Node Snail(float x, float y) => Group("snail", x, y, 0, 0, Pic("🐌", 15, 125, 190).Floating(), Pic("👟", 0, 35, 130).Floating());
        // A photo has room for ten shoes. Then they come nearer.
        static Node Nearer(float size, params IEnumerable<Node> all) => Group("near", 0, -400, 0, 0, Group("all", 0, 400, 0, 0, all)).Moves(-130, -400, 0, .4f).Grows(size, 0, .4f);
        const float told = 112, wide = 820, photo = 840;

        return TellAndAsk(
        [
            new("21", "number 21", "Two tens and one: twenty-one shoes!", "Twenty, and one more. What number is it?"),
            new("30", "number 30", "Three tens. Thirty shoes can dance!", "Ten, twenty … What number comes next?"),
            new("40", "number 40", "Forty shoes! Who can tie them all?", "It's ten more than thirty."),
            new("50", "number 50", "Fifty shoes! Owl can't sleep.", "It's the biggest number. Five tens!"),
        ],
        [
            Page(Place.Garden, Friend("rabbit", -400, Pose.Point, .68f, -400).FacingRight(), Crawlers(2, told, wide), Snail(told, -173).Bobs(0, 40, .8f)).Calm(),
            Page(Place.Park, Friend("mei", -395, Pose.Dance, .64f, -400).FacingRight(),
                Crawlers(3, told, wide, (c, row) => c.Wobbles(row % 2 == 0 ? 2 : -2, .5f).Wobbles(row % 2 == 0 ? 2 : -2, 1.5f))).Calm(),
            Page(Place.Hills, Friend("bear", -395, Pose.Head, .64f, -400).FacingRight().Feels(Feeling.Surprised), Crawlers(4, told, wide)).Calm(),
            Page(new Backdrop(Place.Forest, Mood.Night), Friend("owl", -370, Pose.Ears, .74f, -400).FacingRight().Feels(Feeling.Tired),
                Crawlers(5, told + 20, 760, (c, row) => c.Bobs(0, 16, .3f + row * .15f).Bobs(0, 16, 1.3f + row * .15f))).Calm(),
        ],
        [
            View(Place.Garden, 1.3f, Mood.Day, Nearer(1.6f, Crawlers(2, 0, photo), Snail(0, -165).Moves(-340, -140, .5f, .5f))).Calm(),
            View(Place.Park, 1.3f, Mood.Day, Nearer(1.5f, Crawlers(3, 0, photo, (c, _) => c.Leaves(.6f)),
                AsOne(Enumerable.Range(0, 3).Reverse().Select(row => Pic($"shoes/{shoes[row]}", 0, -300 + row * 80, photo).Floating().Appears(.6f))),
                AsOne(new[] { -300f, 0, 300 }.Select((x, i) => Pic("🦋", x, 20 + i % 2 * 60, 250).Comes(.6f + i * .1f))))).Calm(),
            View(Place.Hills, 1.3f, Mood.Day, Nearer(1.4f, Crawlers(4, 0, photo, (c, row) => c.Moves(row % 2 == 0 ? 30 : -30, c.Position.Y, .5f, .4f).Turns(row % 2 == 0 ? 4 : -4, .5f, .4f)),
                Pic("💫", 0, 150, 200).Comes(.9f))).Calm(),
            View(Place.Forest, 1.3f, Mood.Night, Nearer(1.15f, Crawlers(5, 0, photo), Friend("owl", 0, Pose.Sleep, .5f, 195).Floating().Comes(.5f), Pic("💤", 230, 330, 200).Comes(.9f))).Calm(),
        ]);
    }

    // They sound nearly alike, and one sees why they aren't: each number has towers of ten.
    public Node V4()
    {
        const float left = -470, right = 450, ground = -395;
        static int Towers(int number) => (number + 9) / 10;
        static bool IsWide(string thing) => Pair(thing).Size > 0;
        static float Apart(string thing) => IsWide(thing) ? Pair(thing).Aside * 4.5f : 112;
        // It stands beside its towers, or on the last one.
        static float Size(int number, string thing) => IsWide(thing) ? 260 : 590 - 56 * Math.Max(number / 10, number % 10);
        static float First(int number, string thing) => ((IsWide(thing) ? 0 : Size(number, thing) * .88f) - (Towers(number) - 1) * Apart(thing)) / 2;
        static Node Stands(int number, string thing)
        {
            var (size, first) = (Size(number, thing), First(number, thing));
            var (x, up) = IsWide(thing) ? (-first, ((number + 9) % 10 / 2 + 1) * Pair(thing).High * .88f + (thing is "🐰" ? 50 : 15)) : (first - 56 - size * .44f, 0);
            return Group("runner", x, ground + up, 0, 0, Runner(number, 0, size * .49f, size).Floating());
        }
        static Node Built(int number, string thing, Func<Node, int, Node>? does = null) => AsOne(Enumerable.Range(0, Towers(number)).Select(i =>
        {
            var tower = Group("tower", First(number, thing) + i * Apart(thing), ground, 0, 0, Pic($"tower/{thing}/{Math.Min(10, number - i * 10)}", 0, 437, 900).Floating());
            return does?.Invoke(tower, i) ?? tower;
        }));
        static Node Has(int number, string thing, float x, params Node[] then) => Spot($"{number}", x, 0, IsWide(thing) ? Towers(number) * Apart(thing) : 860, 800,
            Group("has", x, 0, 0, 0, Built(number, thing), Stands(number, thing)), Group("has", x, 0, 0, 0, then.Length > 0 ? then : [Built(number, thing), Stands(number, thing)]));
        static Node Hops(Node who, int i) => who.Bobs(0, 70, .2f + i * .2f).Bobs(0, 70, .9f + i * .2f).Bobs(0, 70, 1.6f + i * .2f);
        static Node Slips(Node who) => who.Turns(80, .9f, .3f).Moves(who.Position.X + 60, ground + 130, .9f, .3f);

        // What is in the towers does something, too.
        (int Number, string Line, string Reply, Node Where, Node[] Both)[] asked =
        [
            (30, "I am number thirty. Thirty! Tap it!", "Thirty! Three tens.", View(new(Place.Farm), 1.1f, 0, 40),
                [Has(13, "🐰", -630), Has(30, "🐰", 450, Built(30, "🐰", Hops), Hops(Stands(30, "🐰"), 2))]),
            (13, "I am thirteen! One ten and three.", "Thirteen! One ten and three.", View(new(Place.Hills), 1.1f, 0, 40),
                [Has(30, "scoop", left), Has(13, "scoop", right, Stands(13, "scoop").Grows(1.3f, .7f, .6f), Built(13, "scoop", (t, _) => t.Leaves(1)), Built(13, "cone", (t, _) => t.Appears(1)))]),
            (40, "Four tens! Where is forty?", "Forty! Four tens.", View(new(Place.Beach), 1.1f, 0, 40),
                [Has(14, "🦀", 640), Has(40, "🦀", -350, Group("away", 0, 0, 0, 0,
                    Built(40, "🦀", (t, i) => t.Wobbles(4, .3f + i * .1f).Wobbles(-4, 1 + i * .1f)), Stands(40, "🦀").Wobbles(9, .5f).Wobbles(-9, 1.2f)).Moves(-1200, 0, .6f, 6))]),
            (14, "And where is fourteen?", "Fourteen! One ten and four.", View(new(Place.Snow), 1.1f, 0, 40),
                [Has(14, "snowball", left, Stands(14, "snowball").Wobbles(9, .6f).Wobbles(9, 1.3f), Built(14, "snowball", (t, i) => t.Turns(i == 0 ? 15 : -22, .3f, .5f))), Has(40, "snowball", right)]),
            (50, "Now fifty! That's a lot of bananas!", "Fifty! Five tens.", View(new(Place.Zoo), 1.1f, 0, 40),
                [Has(15, "whole banana", left), Has(50, "whole banana", right,
                    Built(50, "whole banana", (t, i) => t.Leaves(.4f + i * .12f)), Built(50, "banana-skin", (t, i) => t.Appears(.4f + i * .12f)), Slips(Stands(50, "whole banana")))]),
            (15, "I have fifteen strawberries. Fifteen!", "Fifteen! One ten and five.", View(new(Place.Garden, Mood.Evening), 1.1f, 0, 40),
                [Has(50, "🍓", left), Has(15, "🍓", right, Built(15, "🍓", (t, _) => t.Moves(t.Position.X, 100, .2f, .5f).Leaves(.7f)), Stands(15, "🍓").Bobs(0, 60, .9f).Bobs(0, 60, 1.6f),
                    Pic("fireworks/🍓/10", -150, 210, 560).Floating().Comes(.7f), Pic("fireworks/🍓/5", 290, 130, 440).Floating().Comes(1))]),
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
        static Node Named(string word, float x, float y, float size) => Text(word, size, x, y, 700, size * 1.2f, Color.White, weight: 800);

        // They leave to the left, where no words lie.
        static Node Train(string name) => AsOne(
            Box(-120, -290, 1300, 26, 10, "#43557A"),
            AsOne(new[] { -220f, 330 }.Select((x, i) => AsOne(
                Box(x, -90, 535, 420, 40, i == 0 ? "#FF7C7F" : "#5AB4F0", i == 0 ? "#D9404B" : "#2F83CC"),
                Ten("🐸", x, -45, 5, 104, 88), Wheels(x - 150, x + 150), Named(name, x, -215, 84)))),
            Box(-740, -190, 270, 210, 60, "#4FC06A", "#2F9A4C"), Box(-810, -20, 64, 150, 10, "#43557A"), Pic("💨", -810, 160, 230).Floating(),
            Box(-610, -60, 230, 480, 30, "#4FC06A", "#2F9A4C"),
            Oval(-610, 50, 200, 200, "#E9F8FF", "#A8DDF2"), Pic("🦊", -610, 50, 175).Floating(), Wheels(-580, -790));
        static Node Boats(string name) => AsOne(Enumerable.Range(0, 3).Reverse().Select(row => Group("boat", -160, -290 + row * 235, 0, 0,
            AsOne(Enumerable.Range(0, 10).Select(i => Pic("🐥", -440 + i * 112, 100, 150).Floating())),
            Cut("M -690 -50 H 690 Q 650 70 560 80 H -560 Q -650 70 -690 -50 Z", 1, Strong[row], Strong[row].Darker(.2f)), Named(name, 0, -14, 84))));
        static Node Rockets(string name) => AsOne(Enumerable.Range(0, 4).Select(i => Group("rocket", -720 + i * 350, 0, 0, 0,
            name is "" ? null : Pic("🔥", 0, -400, 220).Turned(180).Floating(),
            Cut("M -130 250 V -110 Q -120 -290 0 -360 Q 120 -290 130 -110 V 250 Z", 1, "#FFFFFF", "#C9D6EA"),
            Ten("👽", 0, -170, 2, 104, 88), Box(0, -285, 310, 110, 40, "#FF7C7F", "#D9404B"), Named(name, 0, -285, 78))));
        static Node Bus(string name) => AsOne(
            AsOne(new[] { "🐷", "🐵", "🐻", "🐰", "🐸" }.Select((who, floor) => AsOne(
                Box(-40, -260 + floor * 136, 1250, 134, 24, Strong[floor], Strong[floor].Darker(.15f)), Ten(who, -40, -260 + floor * 136, 10, 122, 104)))),
            Box(-760, -190, 210, 274, 40, Strong[0], Strong[0].Darker(.15f)), Box(-770, -140, 180, 170, 30, "#E9F8FF", "#A8DDF2"), Wheels(-750, -470, 380), Named(name, -765, -268, 68));

        // The number itself comes along.
        static MissingWord Count(int number, string others, Place place, Func<string, Node> ride, Node runner, float x, float y, Func<bool, Node?>? also = null)
        {
            var (word, tens) = (Numbers.Word(number), number switch { 21 => "Two tens and one", 30 => "Three tens", 40 => "Four tens", _ => "Five tens" });
            return new($"{tens}. What number is it?", word, others, $"{Numbers.Capital(number)}. {tens}.", new(place),
                found => [also?.Invoke(found), found ? AsOne(ride(word), runner.Floating()).Bobs(0, 24, .2f).Moves(x * .04f, y * .08f, .9f, 1.2f).Moves(x, y, 2.7f, 2) : ride("")]);
        }
        return MissingWords.Ask(new NamedHere(), Place.Hills,
            Count(21, "thirty, forty", Place.Hills, Train, Runner(21, 60, 260, 300), -1900, 0),
            Count(30, "forty, fifty", Place.Sea, Boats, Runner(30, -740, 330, 250), -1900, 0, _ => Flat("water", 0, -270, 2600, 1020, "#5CC4F0", 0)),
            Count(40, "fifty, twenty-one", Place.Space, Rockets, Runner(40, 560, 150, 260), 0, 1300),
            Count(50, "twenty-one, thirty", Place.Street, Bus, Runner(50, -770, -142, 170), -1900, 0,
                // One more is late.
                found => found ? Friend("bear", 1400, Pose.Run, 1.3f, -400).Moves(0, -400, 3.6f, 1.6f).Does(Pose.Shrug, 5.2f) : null));
    }
}
