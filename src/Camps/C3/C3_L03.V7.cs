/*
 * Asks for six missing words, one page for each wagon of the train. Read makes a page out of a
 * sentence and two pictures, and Wagon draws the same wagon under both, so that only the load
 * changes between the waiting picture and the one that answers it.
 */
namespace Kestova.Camps;

// Bear drives the little ones home. Each has a wagon.
public sealed partial class C3_L03
{
    public Node V7()
    {
        // This is the top edge of the wagon: the box is 140 high and its middle lies 70 lower, at
        // -260. Grandma stands on this height.
        const float floor = -190;
        // Everybody has a wagon, and does on it what is told.
        static Node Wagon(Color paint, params IEnumerable<IPiece?> on) => AsOne(
        [
            Stretched("scenery/tracks", 0, -420, 1960, 70),
            .. on,
            Box(-200, floor - 70, 1180, 140, 40, paint, paint.Darker(.25f)),
            .. new[] { -560f, 160 }.SelectMany(x => new[] { Oval(x, floor - 160, 150, 150, "#5A5F7A", "#3A3F58"), Oval(x, floor - 160, 64, 64, "#D5DAE8", "#9AA3BC") }),
        ]);
        // Hour, zoom and paint go into both pictures at once. The word in brackets is the one to
        // be found, and others holds two different ones. As waits is a single node, several pieces
        // have to be joined with AsOne first, while then takes them one by one.
        static QuestionPage Read(string line, string others, string told, Mood hour, float zoom, Color paint, Node waits, params IEnumerable<IPiece?> then) =>
            ToRead(line, others, told, new(Place.Hills, hour), zoom, Wagon(paint, waits), Wagon(paint, then));
        // The plain and the mirrored puppy swap at .5, .8, 1.1, 1.4, 1.7 and 2. Each Leaves of one
        // needs an Appears of the other at the same time, or there are two puppies or none.
        static Node Runs() => Pic(Doing("🐕", Pose.Run), -200, 20, 520);
        return AskOnPages(Place.Farm, "bear",
            Read("Crack! Who's coming out of the egg? It's a [chick]!", "calf, kitten", "Hello, little chick!", Mood.Day, 1.3f, "#FFB23E",
                Pic("🥚", -200, -20, 430).Wobbles(8, .4f).Wobbles(8, 1.2f), Pic("🐣", -200, 50, 520)),
            Read("Baa! The flowers are in the way. Jump, little [lamb]!", "kitten, chick", "The lamb is jumping over the flowers.", Mood.Day, 1.5f, "#4EA5EE",
                AsOne(Pic("🌷", -330, -70, 260), Pic("🌼", -90, -70, 260)),
                Pic("🌷", -330, -70, 260), Pic("🌼", -90, -70, 260), Pic(Doing(Lamb, Pose.Jump), -200, 250, 440).Bobs(0, 80, .8f).Bobs(0, 80, 1.6f)),
            Read("Woof! Whose tail is that? Catch it, little [puppy]!", "lamb, kitten", "The puppy is chasing its tail.", Mood.Evening, 1.2f, "#FF8A5B",
                AsOne(Pic("🐕", -200, 20, 480), Near("bush", -350, 0, 780)),
                Runs().Leaves(.5f).Appears(.8f).Leaves(1.1f).Appears(1.4f).Leaves(1.7f).Appears(2), Runs().Mirrored().Appears(.5f).Leaves(.8f).Appears(1.1f).Leaves(1.4f).Appears(1.7f).Leaves(2)),
            Read("Moo! Who's drinking the milk? It's the [calf]!", "puppy, chick", "The calf is drinking its milk.", Mood.Day, 1.4f, "#F4586C",
                Pic("🍼", -200, 30, 440),
                Pic(Doing("🐄", Pose.Sit), -260, 60, 520), Pic("🍼", -190, -75, 300).Turned(-24)),
            Read("Tweet, tweet! The baby birds are up there, in their [nest].", "kitten, calf", "The nest is high up in a tree.", Mood.Day, 1.2f, "#A06ED8",
                Pic("🌳", -200, 140, 680), Pic("🌳", -200, 140, 680),
                AsOne(Pic("🐦", -275, 400, 190).Bobs(0, 40, .5f).Bobs(0, 40, 1.3f), Pic("🐦", -125, 400, 190).Bobs(0, 40, .8f).Bobs(0, 40, 1.6f), Pic(Nest, -200, 260, 420)).Comes(.1f)),
            Read("Meow! Where's Grandma's wool? Ask the [kitten]!", "lamb, puppy", "The kitten is playing with the wool.", Mood.Evening, 1.5f, "#57B96A",
                Friend("grandma", -200, Pose.Shrug, .9f, floor), Pic("🧶", -200, -10, 330), Pic(Doing("🐈", Pose.Cheer), -200, 290, 420).Wobbles(8, .5f).Wobbles(8, 1.3f)));
    }
}
