/*
 * Builds a film and a quiz. V4 strings seven pages together, in which a caterpillar eats, sleeps
 * in a coat and comes out as a butterfly; V3 hides sleepers in a meadow, and six questions wake
 * them one by one. Effects that belong together share their start time, as in LeafByLeaf, where a
 * leaf goes at .7, 1.5 and 2.3, just when the caterpillar grows. Coat also serves as a clue in V7,
 * so a change to it is seen there, too.
 */
namespace Kestova.Camps;

// Fox's little friend eats, sleeps and flies; and whoever sleeps in the meadow wakes up.
public sealed partial class C2_L19
{
    /// <summary>
    /// The story rests on the order of the pages: big, then asleep in the coat, then out of it.
    /// Caterpillar and butterfly both speak under the key "mouse", so the friend keeps one voice
    /// through the change.
    /// </summary>
    public Node V4()
    {
        // Film takes an array of lines for each page, and here a page has just one, so Seen wraps
        // it: ("fox", line) becomes an array of one beside its page. A page with two lines can be
        // written as such a tuple without Seen.
        static ((string, string)[], Node) Seen(string who, string line, Node page) => ([(who, line)], page);
        return Film(
            Seen("fox happy", "Hello, caterpillar! Do you like leaves?", FoxLiesDown()),
            Seen("mouse", "Yes, I do! I eat and eat and eat.", LeafByLeaf()),
            Seen("mouse tired", "Now I'm big, and I'm so tired. Good night, Fox!", TooBigForItsTwig()),
            Seen("fox", "Good night, little friend.", InABrownCoat()),
            Seen("fox surprised", "Good morning! Where is the caterpillar?", OutOfTheCoat()),
            Seen("mouse happy", "Here I am, Fox! I'm a butterfly now!", OnHisHead()),
            Seen("fox surprised", "Wow! You can fly!", FoxTriesIt()));
    }

    /// <summary>
    /// Fox is scaled by 2.2 and set at y -960, far below the lower edge, so that his face comes
    /// down to the height of the small caterpillar. Looks(8, -3) turns his eyes right and down to
    /// it.
    /// </summary>
    static Node FoxLiesDown() => View(Place.Forest, 1.9f, 260, -40,
        Friend("fox", -420, Pose.Beckon, 2.2f, -960).FacingRight().Looks(8, -3),
        Pic(Leaf, 420, -230, 620).Turned(20),
        Friend(Caterpillar, 400, Pose.Wave, .6f, -170).Floating(),
        Blades(2, -820, -520, 760));

    // With each leaf it gets longer and thicker.
    static Node LeafByLeaf() => View(Place.Forest, 1.6f, -100, 20,
        Blades(1, 780, -60, 900),
        Friend(Caterpillar, 20, Pose.Eat, .9f, -420).Grows(1.35f, .7f, .3f).Grows(1.8f, 1.5f, .3f).Grows(2.3f, 2.3f, .3f),
        Pic(Leaf, -640, -180, 330).Leaves(.7f).Sounds("fx:pop", .7f),
        Pic(Leaf, 560, 280, 330).Leaves(1.5f).Sounds("fx:pop", 1.5f),
        Pic(Leaf, -540, 260, 330).Leaves(2.3f).Sounds("fx:pop", 2.3f),
        Pic(Bitten, -420, -230, 330).Turned(30));

    /// <summary>
    /// Lit tints the bough, so the light has to fit the mood of the page: InABrownCoat is a night
    /// and passes Blue.
    /// </summary>
    static Node Twig(Color light) => Near("bough", 60, 460, 1900).Lit(light);

    /// <summary>
    /// The twig sags because y goes down in a path: halfway along, its curve is at (60, 10), while
    /// its ends are at -60 and -40. With At(240, -70) that point is (300, -80) on the page, just
    /// where the sleeper lies at (330, -85). Move one and the other has to follow.
    /// </summary>
    static Node TooBigForItsTwig() => View(Place.Forest, Mood.Night, 1.6f, 0, -120,
        Pic("🌕", -300, 320, 270),
        Friend("fox", -560, Pose.Ask, 1.1f, -560).FacingRight().Looks(8, 8),
        // The twig bends.
        Stroke("M -560 -60 Q 0 70 800 -40", 44, "#8A6A5C", "#5E4438").At(240, -70),
        Friend(Caterpillar, 330, Pose.Sleep, 1.7f, -85).Feels(Feeling.Tired).Floating().Bobs(0, -30, .4f, .8f).Bobs(0, -30, 2.4f, .8f));

    // It hangs from the twig, as long as a caterpillar.
    static Node Coat(float x, float y, float size) => Group("coat", x, y, 0, 0,
        Cut("M 0 -230 Q 130 -130 96 40 Q 70 200 0 230 Q -70 200 -96 40 Q -130 -130 0 -230 Z", 14, "#EBD3AE", "#CFAE82"),
        Stroke("M -92 -90 Q 0 -50 92 -90 M -104 -10 Q 0 40 104 -10 M -92 80 Q 0 130 92 80", 12, "#7A4A2A"),
        // Fox has lent it his scarf.
        Stroke("M -104 -60 Q 0 -10 104 -60 M 60 -40 L 84 70", 34, "#FF6B5E", "#E0455A")).Sized(size);

    /// <summary>
    /// The twig comes before the coat, so that the coat hangs in front of it. The coat's path
    /// reaches 230 up from its middle; at 1.35 that is about 310, so its top is near y 330. Another
    /// size needs another y, or it no longer reaches up to the bough.
    /// </summary>
    static Node InABrownCoat() => View(Place.Forest, Mood.Night, 1.8f, 200, -100,
        Pic("🌕", -90, 330, 200),
        Twig(Blue),
        Coat(180, 20, 1.35f).Wobbles(5, .2f, .5f).Wobbles(5, 1.4f, .5f),
        Big("💤", 470, 130, 220).Comes(.6f),
        Friend("fox", -420, Pose.Hush, 1.35f, -600).FacingRight().Looks(8, 3));

    // We are in the coat, and he looks in.
    static Node OutOfTheCoat() => new Node("page")
    {
        With =
        {
            Box(0, 0, 2000, 1160, 0, "#5A3A26", "#3E2618"),
            Stroke("M -1000 -330 Q 0 -520 1000 -330 M -1000 360 Q 0 560 1000 360", 40, "#74503A"),
            Group("hole", 60, 40, 900, 900, new Mask { Radius = 450 },
                Landscape(Place.Forest, 1, 0, 0),
                Friend("fox", 0, Pose.Eyes, 2.4f, -1050).Looks(-6, -4).Looks(6, -4, 1.2f)),
        },
    }.Fill();

    /// <summary>
    /// The butterfly comes down from 300 to 110 between .1 and .7 and lands on Fox, who is listed
    /// before it and looks straight up.
    /// </summary>
    static Node OnHisHead() => View(Place.Forest, 2, -260, 0,
        Friend("fox", 0, Pose.Clap, 2, -1020).Looks(0, 9),
        Friend(Butterfly, 10, Pose.Wave, .8f, 300).Moves(10, 110, .1f, .6f));

    // It takes more than two leaves.
    static Node FoxTriesIt() => View(Place.Forest, 1.7f, 0, -330,
        Friend(Butterfly, 360, Pose.Fly, 1.8f, -290).Bobs(-40, 50, .2f, .5f).Bobs(-40, 50, 1.4f, .5f),
        Group("flight", -430, -440, 0, 0,
            Pic(Leaf, -250, 340, 330).Turned(-100),
            Pic(Leaf, 250, 340, 330),
            Friend("fox", 0, Pose.Cheer, .85f, 0).Feels(Feeling.Laughs)).Bobs(0, 190, .2f, .4f).Bobs(0, 190, 1.3f, .4f),
        Near("wildflowers", 700, -470, 800));

    // With everybody who wakes up it gets lighter.
    public Node V3()
    {
        // One constant gives both the text on the screen and the clip that Spoken finds for it, so
        // the two can't drift apart.
        const string line = "Here are my little friends. Find them!";
        static Node Hour(Mood mood, Color light) => AsOne(
            Landscape(new(Place.Meadow, mood), 1.35f, 100, 40),
            Blades(1, -860, -20, 960, light),
            Blades(2, 300, 0, 900, light),
            Blades(3, 880, 20, 960, light),
            Near("bough", 400, 440, 1300).Lit(light));
        // Mood and tint go in pairs: Night with Blue, Evening with Pink, Day with White. The mood
        // colours the landscape, the light the blades and the bough. The quiz below needs six of
        // these for its six questions, two of each pair, and Hour is called anew each time, so
        // that no node stands in two places.
        Node night = Hour(Mood.Night, Blue), morning = Hour(Mood.Evening, Pink);
        // The socks lean by turns: i % 2 * 10 - 5 gives -5, 5, -5, 5. The line is made twice, once
        // for the sleeping spider and once for the waking one, where it wobbles as a whole.
        static Node Socks() => AsOne(
        [
            Cord("#FFFFFFC0", 6, new(-250, 380), new(0, 350), new(250, 380)),
            // Four pairs are eight.
            .. SideBySide(4, 122).Select((x, i) => Pic("🧦", x, 312, 150).Turned(i % 2 * 10 - 5)),
        ]);
        // Its place in the list differs between the two states: after the bee while it sleeps, so
        // that the flower covers it, and before the bee once it is awake, so that it comes out in
        // front.
        static Node Tulip() => Pic("🌷", -470, -90, 520);
        // Comes before the caterpillar in both states, so that it is on top of the mushroom asleep
        // and awake.
        static Node Mushroom() => Pic("🍄", 30, -330, 330);
        // A Spot has a name, its area, the sleeping picture as one node, and then what is seen
        // once it is found. The names tie three lists together, so a question's answer, its Spot
        // and its entry in Answering must be spelt alike. The leaf becomes a boat that sails down
        // in three steps joined end to end, .1 to .6, .6 to 1.1 and 1.1 to 1.5; Turns and Moves
        // share these times, so it rocks as it goes.
        return new C2_L19_V3 { intStr = line, initAudio = Spoken(line) }.LooksFor(Place.Meadow,
            [
                WithEachQuestion(night, Hour(Mood.Night, Blue), morning, Hour(Mood.Evening, Pink), Hour(Mood.Day, Color.White), Hour(Mood.Day, Color.White)),
                Friend("mouse", -790, Pose.Hush, .95f, -400),
            ],
            [
                Spot("caterpillar", 30, -160, 420, 220,
                    AsOne(Mushroom(), Friend(Caterpillar, 30, Pose.Sleep, .85f, -215)),
                    Mushroom(), Friend(Caterpillar, 30, Pose.Laugh, .72f, -215)),
                Spot("leaf", 470, 235, 280, 280,
                    Pic(Leaf, 470, 235, 312).Turned(180),
                    Group("boat", 470, 235, 0, 0, Pic(Leaf, 0, 0, 312).Turned(180), Friend("🐞", 10, Pose.Cheer, .35f, 20).Floating())
                        .Turns(30, .1f, .5f).Moves(560, 0, .1f, .5f).Turns(-30, .6f, .5f).Moves(440, -90, .6f, .5f).Turns(0, 1.1f, .4f).Moves(500, -160, 1.1f, .4f)),
                Spot("bee", -470, 60, 320, 320,
                    AsOne(Friend(Bee, -470, Pose.Sleep, .7f, 60), Tulip()),
                    Tulip(), Friend(Bee, -470, Pose.Cheer, .75f, 120).Bobs(60, 40, .3f).Bobs(-60, 40, 1), Pic("🎵", -270, 330, 120).Comes(.3f)),
                Spot("snail", 420, -270, 360, 260,
                    Friend("snail", 420, Pose.Sleep, 1, -400),
                    Friend("snail", 420, Pose.Wave, 1.05f, -400)),
                Spot("spider", 0, 200, 520, 330,
                    AsOne(Socks(), Friend(TheSpider, 0, Pose.Sleep, .7f, 60).Floating()),
                    Socks().Wobbles(4, .1f), Friend(TheSpider, 0, Pose.Laugh, .75f, 70).Floating().Bobs(0, 40, .3f)),
                // Nobody asks for her, so she sleeps on.
                Spot("ant", -240, -320, 260, 170, Friend("🐜", -240, Pose.Sleep, .6f, -400)),
                Spot("butterfly", 790, -90, 300, 340,
                    Friend(Butterfly, 790, Pose.Sleep, .8f, -230),
                    Friend(Butterfly, 770, Pose.Cheer, .72f, -230).Moves(770, -150, .1f, .8f)),
            ],
            ("Who has eight legs?", "spider"),
            ("Who has a house on its back?", "snail"),
            ("Who says bzz, bzz?", "bee"),
            ("Who has big red wings?", "butterfly"),
            ("Who is long and green?", "caterpillar"),
            ("It's green, and it grows on a tree.", "leaf"))
            .Answering("mouse", ("caterpillar", "It's a caterpillar!"), ("leaf", "It's a leaf!"), ("bee", "It's a bee!"), ("snail", "It's a snail!"), ("spider", "It's a spider!"), ("butterfly", "It's a butterfly!"));
    }
}
