/*
 * Makes two sets of questions about jungle animals: V4 asks the child to tap the right animal, V5
 * to read its name. In V4 each view holds three animals made by Choose, which builds on Beast, and
 * the right one also carries the pieces that appear when it is found. Those pieces start with an
 * Instead that points at the monkey standing in the same view, so both places must use the same
 * node. V5 has no such link: each question gets one picture for before and other pieces for after.
 */
namespace Kestova.Camps;

public sealed partial class C3_L07
{
    /// <summary>An animal with its feet on the ground.</summary>
    static Node Beast(string who, string does, float x, float size, float foot = -400) => Pic($"{who} {does}", x, foot + .43f * size, size);

    /// <summary>An animal to choose, and what happens when it is the right one.</summary>
    static Node Choose(string who, float x, float size = 600, string waits = "stands", float foot = -400, params IEnumerable<IPiece?> found)
    {
        // Beast puts the centre .43 of the size above the foot, so animals of different sizes
        // share one ground line: 600 on -400 gives -142, and 1000 gives 30.
        var there = Beast(who, waits, x, size, foot);
        // The area to tap is narrower than the picture: for size 600 on -400 it is 384 by 468
        // around height -160. An animal without found pieces gets a second Beast just like the
        // first, so choosing it leaves the same picture, and there isn't used twice. The sequence
        // is read by Any and then handed on, so pass a ready collection, as the callers do.
        return Spot(who, x, foot + .4f * size, size * .64f, size * .78f, there, found.Any() ? found : [Beast(who, waits, x, size, foot)]);
    }

    // Monkey washes, combs and feeds everybody, and they thank him in their own way.
    public Node V4()
    {
        // Same place and size for each waiting monkey, so that only the pose differs. Some found
        // lists below spell out the same Beast, so a change of -740 or 520 here must be made there
        // too.
        static Node Helper(string does = "holds") => Beast("monkey", does, -740, 520).Mirrored();
        // Instead needs the very node that stands in the view, so these are made first and kept in
        // variables. Each belongs to one question; a new Helper() inside an Instead would be a
        // different node from the one on the page.
        Node comb = Helper(), rain = Helper("sits"), melon = Helper(), small = Helper("waves"), bird = Helper("sits");
        // The second argument of each question repeats the who of one Choose in its view, and only
        // that Choose has found pieces. Change them together. LooksFirst teaches one fact for each
        // of the five answers, in another order than the questions.
        return AskOnPages(new LookThenTap(), Place.Jungle, "pip",
            new("Who has a very long neck?", "giraffe", View(Place.Jungle, Mood.Day, 1.3f,
                small,
                Choose("hippo", -270),
                Choose("giraffe", 270, 1000, found: [new Instead { of = small }, Beast("giraffe", "laughs", 270, 1000), Pic("monkey laughs", 270, 330, 330).Wobbles(10, .3f)]),
                Choose("lion", 760))),
            new("Who can fly and say hello?", "parrot", View(Place.Jungle, Mood.Day, 1.6f,
                bird,
                Choose("parrot", -230, 560, found: [new Instead { of = bird },
                    Pic("parrot flies", -230, 200, 620).Moves(-330, 260, .2f, .8f).Sounds(Spoken("Hello!", "mouse"), .2f),
                    Beast("monkey", "gasps", -740, 520).Mirrored(), Pic("🍌", -330, 0, 230).Moves(-430, 40, .2f, .8f)]),
                Choose("crocodile", 300, 680),
                Choose("hippo", 770))),
            new("Who is big and round, and loves water?", "hippo", View(Place.River, Mood.Day, 1.4f,
                rain,
                Choose("giraffe", -330, 800),
                Choose("hippo", 230, 800, found: [new Instead { of = rain },
                    Pic("hippo jumps", 230, 130, 860).Bobs(0, 90, .2f), Pic("splash", 230, -230, 900).Floating().Comes(.3f).Sounds("fx:splash", .3f),
                    Beast("monkey", "gasps", -740, 520).Mirrored(), Pic("💦", -640, 60, 260).Comes(.5f)]),
                Choose("parrot", 770, 480))),
            new("Who roars?", "lion", View(Place.Jungle, Mood.Evening, 1.5f,
                comb,
                Choose("lion", -170, 820, "sits", found: [new Instead { of = comb },
                    Beast("lion", "waves", -170, 900).Sounds(Spoken("Roar!", "dad"), .1f).Wobbles(3, .1f),
                    Pic("monkey jumps", -690, 220, 460).Turned(-20), Pic("💨", -560, 60, 300).Mirrored().Comes(.2f)]),
                Choose("parrot", 360, 480),
                Choose("giraffe", 740, 800))),
            new("Who is long and green, and has lots of teeth?", "crocodile", View(Place.River, Mood.Evening, 1.6f,
                melon,
                Choose("crocodile", -60, 900, found: [new Instead { of = melon },
                    Beast("crocodile", "stands talking", -60, 1000), Helper("gasps"),
                    Pic("🍉", -430, 60, 330).Moves(-300, -130, .2f, .5f).Sounds(Spoken("Snap!", "dad"), .6f)]),
                Choose("lion", 520, 560, "sits"),
                Choose("hippo", 820, 500))))
            .LooksFirst(
                ([("pip", "The lion can roar.")], View(Place.Jungle, Mood.Day, 1.6f,
                    Beast("lion", "waves", 330, 1050).Sounds(Spoken("Roar!", "dad"), 1.8f).Wobbles(3, 1.8f),
                    Beast("monkey", "gasps", -560, 620).Mirrored(), Pic("💨", -160, 130, 300).Mirrored().Comes(1.8f))),
                ([("pip", "The giraffe has a long neck.")], View(Place.Jungle, Mood.Day, 1.3f,
                    Pic("giraffe stands", 260, 10, 1500),
                    Pic("tape-measure", -560, -230, 330),
                    Pic("monkey holds", -560, 30, 460))),
                ([("pip", "The hippo is big, and it loves water.")], View(Place.River, 1.5f, 0, 200, Far(),
                    Pic("hippo laughs", 160, 30, 1050).Floating(),
                    Pic("rubber-duck", 160, 285, 200),
                    Pic("monkey gasps", -600, -10, 460),
                    Water(-420, 360))),
                ([("pip", "Where is the crocodile? In the river!")], View(Place.River, 1.5f, -200, 200, Far(),
                    Pic("crocodile stands", 160, 30, 1150).Floating(),
                    Pic("monkey laughs", -30, 265, 430),
                    Water(-420, 420))),
                ([("pip", "The parrot can fly and talk.")], View(Place.Jungle, Mood.Day, 1.8f,
                    Pic("parrot flies", 60, 100, 820).Bobs(0, 40, .2f).Bobs(0, 40, 1),
                    Says("Hello!", 560, 400, 420),
                    Beast("monkey", "waves", -640, 620).Mirrored())));
    }

    // Somebody is heard, or expected, and comes when the name is read.
    public Node V5()
    {
        // The first question needs the bough both before and after the answer, so the later pieces
        // take a Copy of this node.
        Node bough = Near("bough", -330, 10, 1100);
        // Hides the class's own Water inside V5, so a call with a height and a size, as in V4,
        // won't compile here. It is a function and not a variable because two questions use the
        // pond before and after, and each use needs a new node.
        static Node Water() => Pond(-200, -380, 1500, 300);
        // The word in brackets is the answer, and the next string holds the two wrong words. The
        // picture for before must not show the animal that is asked for, only a hint such as
        // notes, a log or a scared rabbit; the last pieces then bring it in.
        return AskOnPages(Place.Jungle, "rabbit",
            ToRead("La, la, la! Who's singing in the tree? The [parrot]!", "lion, hippo", "The parrot is singing in the tree.", new(Place.Jungle, Mood.Evening), 1.3f,
                AsOne(bough, Pic("🎵", 130, 330, 230), Pic("🎵", -560, 300, 190)),
                bough.Copy(), Pic("parrot sings", -130, 240, 620)),
            ToRead("Is that a tree in the water? No! It's a [crocodile]!", "parrot, giraffe", "Snap! The crocodile is showing its teeth.", new(Place.River), 1.2f,
                AsOne(Water(), Pic("🪵", -200, -270, 520).Turned(80)),
                Water(), Pic("crocodile snaps", -200, -100, 860)),
            ToRead("The water is so quiet. But here comes the [hippo]!", "lion, crocodile", "Splash! The hippo is jumping in.", new(Place.River, Mood.Evening), 1.4f,
                AsOne(Water(), Friend("rabbit", -230, Pose.Hush, 1.1f, -230)),
                Water(), Pic("hippo splashes", -200, -40, 860)),
            ToRead("The best leaves are up there! Who can eat them? The [giraffe]!", "hippo, lion", "The giraffe is eating green leaves.", new(Place.Jungle), 1.2f,
                AsOne(Pic("🌳", 60, 60, 900), Friend("mouse", -600, Pose.PointUp, 1.2f, -400)),
                AsOne(Pic("🌳", -520, 60, 900), Pic("giraffe eats leaves", 60, 30, 920))),
            ToRead("Roar! Who wants his lunch? It's the [lion]!", "hippo, crocodile", "Sit down, Lion! Lunch is ready.", new(Place.Jungle), 1.6f,
                Friend("rabbit", -230, Pose.Ears, 1.3f, -400).Feels(Feeling.Scared),
                Pic("lion holds a plate", -200, -20, 820)));
    }
}
