/*
 * Builds a quiz of six questions, each asking for one of three numbers that stand in a place of
 * their own. Of shares the stage out among the three, and a Side draws one number as a runner with
 * a row of things, at most ten to a group. For the number asked for, Of also takes a second
 * picture, in which the things do something. At the end the spots of all questions become one
 * list, and cards, answers and replies find each other by the number written as text.
 */
namespace Kestova.Camps;

// Thirteen or thirty? They sound nearly alike, and one sees why they aren't: with each number are its tens.
public sealed partial class C4_L02
{
    /// <summary>
    /// Rounds up, so that a last ten that isn't full counts as well: 30 gives 39 / 10 = 3, 13 gives
    /// 22 / 10 = 2 and 3 gives 1. Row draws that many groups, and Of shares out the room by it.
    /// </summary>
    static int Tens(int number) => (number + 9) / 10;

    /// <summary>A number and its tens.</summary>
    /// <param name="Wide">So much room has each ten.</param>
    /// <param name="Ground">Where the tens stand.</param>
    /// <param name="Feet">Where the number stands, in front of them or behind.</param>
    sealed record Side(int Number, float Wide, float Ground, float Feet, float Size)
    {
        /// <summary>
        /// Inside Side the bare name Runner means this method, so the outer one needs its class
        /// name. The group stands at Feet, and the runner is lifted by nearly half his size to
        /// stand on that point.
        /// </summary>
        public Node Runner(string does = "") => Group("runner", 0, Feet, 0, 0, C4_L02.Runner(Number, 0, Size * .47f, Size, does).Floating().Shining());

        // Each ten is 512 wide here.
        public Node Row(Func<int, Node> ten, Func<Node, int, Node>? does = null) => AsOne(Enumerable.Range(0, Tens(Number)).Select(i =>
        {
            // The middle of the row is at 0: three tens stand at -Wide, 0 and Wide. Each takes ten
            // or what is left, so 13 draws 10 and then 3.
            var one = Group("ten", (i - (Tens(Number) - 1) / 2f) * Wide, Ground, 0, 0, AsOne(Oval(0, 16, 470, 70, "#2B244040"), ten(Math.Min(10, Number - i * 10))).Sized(Wide / 512));
            return does?.Invoke(one, i) ?? one;
        }));
    }

    public Node V4()
    {
        static Node Hops(Node who) => who.Bobs(0, 70, .2f).Bobs(0, 70, .9f).Bobs(0, 70, 1.6f);
        static Node Heap(string thing, int count) => Pic($"heap/{thing}/{count}", 0, 246, 512);
        // Who has fewer is smaller.
        static Node Tree(int count, params IEnumerable<Node> all) => Group("tree", 0, 0, 0, 0, all).Sized(count < 10 ? .7f : 1);
        // Ten eggs in a box, in two rows.
        static Node EggBox(string has) => AsOne(
            Box(0, 90, 440, 180, 26, "#8FA9CC", "#6C88B0"),
            AsOne(Enumerable.Range(0, 10).Select(i => Pic(has, (i % 5 - 2) * 84, i < 5 ? 152 : 84, 104))),
            Box(0, 24, 460, 62, 22, "#B9CDE8", "#86A2C9"));
        // Three eggs more lie in a nest.
        static Node Eggs(int count, string has = "🥚") => count == 10 ? EggBox(has)
            : AsOne(Pic("🪹", 0, 110, 440).Floating(), AsOne(Enumerable.Range(0, count).Select(i => Pic(has, (i - 1) * 96, 180, 130))));
        static Node Cake(int count, string candles = "") => Pic($"birthday/{count}{candles}", 0, 240, 512);
        static Node Palm(int count) => Tree(count, Near("palm", 0, 420, 860), Pic($"heap/brown coconut/{count}", 0, 520, 340).Turned(180));
        // Tree shrinks what it is given when there are fewer than ten. What is added outside it,
        // such as the star below, has to follow by hand: the top at 420 + 440 = 860 comes down to
        // about 600, and the star is put at 590.
        static Node Fir(int count) => Tree(count, Near("fir snow", 0, 420, 880), Pic($"heap/coloured lamp/{count}", 0, 370, 470).Shining());
        static Node Monkey(int count) => Pic($"monkey with bananas/{count}", 0, 350, 716);
        static Node Bush() => AsOne(
            Box(0, 80, 230, 170, 40, "#E0935C", "#A95B32"), Box(0, 150, 290, 54, 24, "#EDA56C", "#C4713F"), Pic(Dyed("🟢", "#6CBF4F"), 0, 390, 540));
        static Node Berries(int count) => Tree(count, Bush(), Pic($"heap/🍓/{count}", 0, 420, 480));

        // All tens together are as wide as the stage.
        static Node[] Of(int[] numbers, int right, float ground, float feet, float size, Func<int, Node> ten, Func<Side, Node[]> then)
        {
            // The three share 1840 by their tens and not by their count: 3, 30 and 13 have 1 + 3 +
            // 2 = 6 tens, each about 307 wide.
            var wide = 1840f / numbers.Sum(Tens);
            Node Has(int number, float x)
            {
                var side = new Side(number, wide, ground, feet, size);
                // Whoever stands lower is nearer and has to be drawn later, so feet below the
                // ground put the runner last. Each call makes new nodes, since a wrong number
                // needs them twice, once for each of its two states.
                Node[] Waits() => feet < ground ? [side.Row(ten), side.Runner()] : [side.Runner(), side.Row(ten)];
                return Spot($"{number}", x, 0, Tens(number) * wide, 800, Group("has", x, 0, 0, 0, Waits()), Group("has", x, 0, 0, 0, number == right ? then(side) : Waits()));
            }
            // The middle of a number lies half its own tens past those before it: 30 after 3 gives
            // (1 + 1.5) * 307 - 920, about -153.
            return [.. numbers.Select((number, i) => Has(number, (numbers.Take(i).Sum(Tens) + Tens(number) / 2f) * wide - 920))];
        }

        // What stands there does something, too.
        (int Number, string Line, string Reply, Node Where, Node[] Numbers)[] asked =
        [
            (30, "Where is number thirty? Tap it!", "Thirty! Three tens.", View(Place.Farm, 1.1f, 0, 40),
                Of([3, 30, 13], 30, -340, -170, 400, count => Eggs(count), side =>
                [
                    // Their mother comes to look.
                    Pic("hen sits", 330, -60, 330).Comes(.5f),
                    side.Runner("/sings").Bobs(0, 50, .3f),
                    side.Row(count => Eggs(count, "🐥")),
                ])),
            (13, "Where is thirteen? One ten and three.", "Thirteen! One ten and three.", View(Place.Party, Mood.Night, 1.1f, 0, 40, TableEdge(-230, "#8F6BE0")),
                Of([30, 3, 13], 13, -330, -120, 480, count => Cake(count), side =>
                [
                    side.Runner("/sings").Turns(8, .2f, .3f).Turns(0, .9f, .3f),
                    side.Row(count => AsOne(Cake(count).Leaves(.7f), Cake(count, "/out").Appears(.7f))),
                ])),
            // A coconut falls on his head.
            (40, "Four tens! Where is forty?", "Forty! Four tens.", View(Place.Beach, Mood.Evening, 1.1f, 0, 40),
                Of([40, 4, 14], 40, -200, -400, 370, Palm, side =>
                [
                    side.Row(Palm, (palm, i) => palm.Wobbles(5, .1f + i * .1f)),
                    side.Runner().Bobs(0, -40, .8f),
                    Pic("brown coconut", 0, 200, 90).Moves(0, -20, .4f, .4f).Moves(240, -370, .8f, .5f),
                    Pic("💫", 0, 40, 260).Comes(.9f),
                ])),
            (14, "And where is fourteen?", "Fourteen! One ten and four.", View(Place.Snow, Mood.Night, 1.1f, 0, 40),
                Of([14, 4, 40], 14, -200, -400, 370, Fir, side =>
                [
                    side.Row(count => AsOne(Fir(count), Pic("⭐", 0, count < 10 ? 590 : 860, 190).Shining().Comes(.4f)), (fir, i) => fir.Wobbles(4, .4f + i * .2f)),
                    Hops(side.Runner()),
                    Pic("🎁", 197, -340, 130).Comes(.9f),
                ])),
            // Who stands on a branch shouldn't dance there.
            (50, "Now fifty! That's a lot of bananas!", "Fifty! Five tens.",
                View(Place.Jungle, 1.1f, 0, 40, Box(0, 6, 2100, 54, 27, "#B57A49", "#7E4F33"), Near("bough", -380, 0, 420), Near("bough", 820, 0, 420)),
                Of([15, 5, 50], 50, -385, 20, 400, Monkey, side =>
                [
                    side.Runner().Turns(200, .7f, .5f).Moves(60, 290, .7f, .5f),
                    side.Row(count => AsOne(Monkey(count).Leaves(.5f), Pic("monkey laughs", 0, 340, 560).Appears(.5f), Heap("banana-skin", count).Appears(.5f))),
                ])),
            (15, "Who has fifteen strawberries? Fifteen!", "Fifteen! One ten and five.", View(Place.Garden, Mood.Evening, 1.1f, 0, 40),
                Of([50, 5, 15], 15, -385, -70, 400, Berries, side =>
                [
                    Pic("fireworks/🍓/10", -60, 375, 310).Comes(.7f), Pic("fireworks/🍓/5", -340, 400, 230).Comes(1),
                    Hops(side.Runner()),
                    side.Row(count => Tree(count, Bush())),
                ])),
        ];
        Node[] spots = [.. asked.SelectMany(a => a.Numbers)];
        var part = new CardQuizPart
        {
            cards = [.. spots.Select(s => new Card { _identifier = s.Name })],
            cardTransList = spots,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Number}"))],
        };
        // For a number that is never asked for, such as 3, Array.Find gives an empty tuple whose
        // Reply is null, and its cards stay without words. The others stand in two questions each,
        // and both cards get the reply.
        foreach (var card in part.cards)
            if (Array.Find(asked, a => $"{a.Number}" == card._identifier).Reply is { } reply) (card._rightdescription, card._rightaudio) = (reply, Spoken(reply, "rabbit"));
        // The places keep the order of asked, as problems does, so that each question meets its
        // own three numbers.
        return Scene(part, WithEachQuestion(asked.Select(a => a.Where.With(a.Numbers))).Fill());
    }
}
