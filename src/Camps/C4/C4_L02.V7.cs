/*
 * Asks four times for a missing number word while that many passengers wait in tens: a train for
 * 21, boats for 30, rockets for 40 and balloons for 50. Count turns a number and a way to draw its
 * ride into one question. The ride is drawn with false while the word is missing and with true
 * once it is found; then the runner joins it and both leave the stage.
 */
namespace Kestova.Camps;

// Whoever travels does so in tens.
public sealed partial class C4_L02
{
    // Ten passengers in each carriage, boat and rocket, and under each balloon. They leave when they have their name.
    public Node V7()
    {
        static Node Wheels(params float[] at) => AsOne(at.Select(x => AsOne(Oval(x, -345, 130, 130, "#43557A", "#2B3A5C"), Oval(x, -345, 56, 56, "#FFD65C", "#F2A53A"))));
        // Inside V7 this hides the Says of Kit, which takes the same kinds of arguments, so the
        // late bear's call has to be written Kit.Says.
        static Node Says(string number, float x, float y, float size) => Text(number, size, x, y, 300, size * 1.2f, Color.White, weight: 800);

        // They leave to the left, where no words lie. Who is one too many has a wagon for himself.
        static Node Wagon(float x, float wide, Color paint, string says, params IEnumerable<Vector2> frogs) => AsOne(
            AsOne(frogs.Select(frog => Pic("frog sits", x + frog.X, frog.Y, 230))),
            Box(x, -225, wide, 190, 36, paint, paint.Darker(.25f)), Box(x, -140, wide + 24, 34, 17, paint.Lighter(.25f), paint), Wheels(x - wide * .28f, x + wide * .28f), Says(says, x, -232, 130));
        // Two wagons of ten and one of one make 21. The ten sit in two rows of five, and the shift
        // of 12 either way sets the rows 24 apart: k = 0 sits at -160 and k = 5 at -184.
        static Node Train() => AsOne(
            Box(-150, -290, 1300, 24, 10, "#43557A"),
            AsOne(new[] { -335f, 130 }.Select((x, i) => Wagon(x, 445, Strong[i], "10", Enumerable.Range(0, 10).Select(k => new Vector2((k % 5 - 2) * 86 + (k < 5 ? 12 : -12), k < 5 ? 65 : -45))))),
            Wagon(465, 190, Strong[2], "1", [new Vector2(0, -35)]),
            Pic("🚂", -765, -165, 470).Floating(), Pic("💨", -830, 170, 230));
        // The boats are listed from the far one to the near one, as later nodes lie over earlier
        // ones. For the same reason the ducks come between the boat and its front: i = 7 sits in
        // the second row at -46 + 156 - 26 = 84. The wave is outside the part that is scaled, so
        // it takes its measures from boat.Item2 itself.
        static Node Boats() => AsOne(new[] { (175f, 900f, "yellow"), (20, 1130, "blue"), (-190, 1400, "red") }.Select(boat => Group("boat", -190, boat.Item1, 0, 0, AsOne(
            Near($"{boat.Item3} dragon boat", 0, 0, 1000),
            AsOne(Enumerable.Range(0, 10).Select(i => Pic("🐥", -46 + i % 5 * 78 + i / 5 * -26, 34 - i / 5 * 56, 118))),
            Near($"{boat.Item3} dragon boat front", 0, 0, 1000)).Sized(boat.Item2 / 1000), Flat("wave", 0, -boat.Item2 * .24f, 2600, boat.Item2 * .2f, "#5CC4F0", 0))));
        // Light and fire come first to lie behind the rocket, and only when flies is true. The
        // other three rides look the same in both cases, so their lambdas drop the flag.
        static Node Rockets(bool flies) => AsOne(Enumerable.Range(0, 4).Select(i => Group("rocket", -740 + i * 350, i % 2 * 50 - 40, 0, 0,
            flies ? AsOne(Pic("soft light", 0, -400, 620), Pic("🔥", 0, -390, 240).Turned(180)) : null,
            Cut("M -60 150 L -185 330 L -110 320 Z M 60 150 L 185 330 L 110 320 Z", 24, Strong[i], Strong[i].Darker(.3f)),
            Cut("M -140 280 V -80 Q -130 -270 0 -350 Q 130 -270 140 -80 V 280 Z", 1, "#FFFFFF", "#B9C6E2"),
            Cut("M -96 -220 Q -60 -310 0 -350 Q 60 -310 96 -220 Q 0 -180 -96 -220 Z", 1, Strong[i].Lighter(.2f), Strong[i]),
            // Nine more sit behind the one who waves.
            Oval(0, 60, 236, 236, Strong[i].Lighter(.2f), Strong[i]), Oval(0, 60, 200, 200, "#FFF3B8", "#FFC95C"), Pic("👽", 0, 60, 190).Wobbles(9, .3f + i * .2f).Wobbles(9, 1.3f + i * .2f),
            Box(0, -190, 290, 220, 44, Strong[i], Strong[i].Darker(.2f)), Says("10", 0, -190, 170))));
        // Ten balloons lift one friend.
        static Node Balloons() => AsOne(new[] { "🐷", "🐵", "rabbit", "panda", "🐸" }.Select((who, i) => Group("balloon", -800 + i * 306, i % 2 * 50 - 20, 0, 0,
            AsOne(new[] { -58f, 58 }.Select(hand => Cord("#F2D3A0", 7, new(hand * 1.3f, -60), new(0, 130)))),
            AsOne(Enumerable.Range(0, 10).Select(k => (Row: k < 3 ? 0 : k < 7 ? 1 : 2, k)).Select(b => Pic(Dyed("🟢", Strong[i].Lighter(.1f)),
                (b.Row == 1 ? b.k - 4.5f : b.Row == 0 ? b.k - 1 : b.k - 8) * 74, 245 - b.Row * 68, 88).Shining())),
            Friend(who, 0, Pose.Cheer, .62f, -350).Wearing(10))));

        // The number itself comes along.
        static MissingWord Count(int number, string others, Backdrop place, Func<bool, Node> ride, Node runner, float x, float y, Func<bool, Node?>? also = null)
        {
            // Only 21, 30 and 40 are told apart. Any other number is called five tens, so a new
            // one needs its own case here.
            var (word, tens) = (Numbers.Word(number), number switch { 21 => "Two tens and one", 30 => "Three tens", 40 => "Four tens", _ => "Five tens" });
            // First a small start, then the way out: with x = -1900 the ride goes to -38 between
            // .9 and 2.1, and leaves at 2.7. What also gives is listed first and lies behind the
            // ride.
            return new($"{tens}. What number is it?", word, others, $"{Numbers.Capital(number)}. {tens}.", place,
                found => [also?.Invoke(found), found ? AsOne(ride(true), runner).Bobs(0, 24, .2f).Moves(x * .02f, y * .05f, .9f, 1.2f).Moves(x, y, 2.7f, 2) : ride(false)]);
        }
        return MissingWords.Ask(new NamedHere(), Place.Hills,
            Count(21, "thirty, forty", new(Place.Hills), _ => Train(), Runner(21, -100, 215, 300), -1900, 0),
            Count(30, "forty, fifty", new(Place.Sea, Mood.Evening), _ => Boats(), Runner(30, 420, 230, 300), -1900, 0),
            Count(40, "fifty, twenty-one", new(Place.Space), Rockets, Runner(40, 590, 180, 260), 0, 1300),
            Count(50, "twenty-one, thirty", new(Place.Street, Mood.Night), _ => Balloons(), Runner(50, 640, 240, 250), 0, 1300,
                // One more is late. The balloons are far away by then.
                found => found ? AsOne(Friend("bear", 1400, Pose.Run, 1.2f, -400).Moves(-100, -400, 3.2f, 1).Does(Pose.Cheer, 4.2f), Kit.Says("Wait!", 330, 190, 400).Comes(4.2f),
                    AsOne(Strong.Select((color, i) => Pic(Dyed("🟢", color), -800 + i * 90, 200 + i % 2 * 50, 66).Shining().Comes(4.3f)))) : null));
    }
}
