/*
 * Builds the closing scene of the hunt, where things on a night beach answer questions and a boat
 * holds the treasure. V8 gives LooksFor the scenery, the things that can play and the questions,
 * then passes the result to WithCounter together with the view from SailsHome. Both methods draw
 * the cargo through Loaded, so it is stowed alike on the beach and at sea.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// By moonlight the boat is loaded, piece by piece, and sails home.
public sealed partial class C3_L23
{
    /// <summary>
    /// Ten pieces, as many as V8 has questions; there piece i carries answer i + 1, so the two
    /// counts belong together.
    /// </summary>
    static readonly Sprite[] load = ["🪙", "💎", "🪙", "👑", "🪙", "🏺", "🪙", "💍", "🪙", "💎"];

    /// <summary>
    /// Stows the pieces in rows of five, each tilted between -25 and 24 degrees so that they look
    /// thrown in. Piece 7 gets x -190 + 2 * 92 = -6, y 74 + 62 = 136 and a turn of 469 % 50 - 25 =
    /// -6.
    /// </summary>
    static Node Loaded(int i) => Lies(load[i], -190 + i % 5 * 92, 74 + i / 5 * 62, 130).Turned(i * 67 % 50 - 25);

    public Node V8()
    {
        // Boat, its front, Pip and the cargo are all placed from this one point, so the boat can
        // be shifted without pulling them apart.
        const float x = -420, y = -30;
        var part = new C3_L03_V8();
        // The boat comes before the cargo and its front after it, so the pieces seem to lie
        // inside. Each question ends with the name of a Playing thing, and the two must match.
        return WithCounter(part.LooksFor(Place.Beach,
            [
                Landscape(new(Place.Beach, Mood.Night), 1.25f, 0, 60),
                Lies("🌕", 170, 370, 190),
                Near("palm", 810, 70, 900),
                Near("rowing boat", x, y, 760),
                Friend("pip", x - 250, Pose.Point, .72f, y + 10).Floating(),
                AsOne(Enumerable.Range(0, load.Length).Select(i => Loaded(i).With(answer: i + 1))).At(x + 60, y),
                Near("rowing boat front", x, y, 760),
                Lies("🪨", 330, 0, 330),
            ],
            [
                Playing("map", "🗺️", 720, 160, 310, map => map.Grows(1.4f, 0, .3f), Lies("🦊", 660, 160, 90).Comes(.2f).Moves(780, 180, .3f, 1.2f)),
                Playing("treasure", 330, 190, 230, 230, Lies("💎", 330, 190, 210), Pic("soft light", 330, 190, 560).Floating(), Lies("💎", 330, 190, 210).Turns(360, 0, .8f).Grows(1.3f, 0, .4f)),
                Playing("feet", -510, -280, 310, 200, Lies("👣", -510, -275, 310),
                    Lies("👣", -510, -275, 310), Lies("👣", -330, -245, 250).Comes(.1f), Friend("duck", -230, Pose.Walk, .45f, -330).Comes(.5f)),
                Playing("hole", -100, -290, 290, 150, Lies("🕳️", -100, -290, 300), Lies("🕳️", -100, -290, 300), Friend("🐁", -100, Pose.Cheer, .8f, -295).Floating().Comes(.2f)),
                Playing("X", 250, -245, 220, 200, Lies("❌", 250, -245, 210),
                    Lies("❌", 250, -245, 210).Leaves(.8f),
                    Lies("⛏️", 350, -90, 190).Turns(60, 0, .3f).Turns(0, .3f, .2f).Turns(60, .5f, .3f),
                    Lies("chest", 250, -225, 230).Comes(.8f)),
                Playing("coin", 600, -240, 230, 230, AsOne(Friend("🦀", 600, Pose.Cheer, .6f, -370), Lies("🪙", 600, -160, 170)),
                    Friend("🦀", 600, Pose.Cheer, .6f, -370),
                    Lies("🪙", 600, -160, 170).Moves(600, 60, 0, .5f).Turns(720, 0, 1).Moves(600, -160, .5f, .5f)),
            ],
            ("Open it on the table. Where are we?", "map"),
            ("Where is the X? Dig there!", "X"),
            ("I can dig a hole. Can you see it?", "hole"),
            ("It's gold and round, with two sides.", "coin"),
            ("It's blue, and it shines like a star.", "treasure"),
            ("Follow me! Look where I walked.", "feet"),
            ("Careful! Don't fall in!", "hole"),
            ("Left or right? Ask the paper!", "map"),
            ("Box and fox have it at the end.", "X"),
            ("One ice cream, please! What do I give?", "coin")), part, SailsHome()).Ends("pip", "We have the treasure. Let's sail home!");
    }

    /// <summary>
    /// Places inside the group count from the group, so one Moves and one Bobs carry boat, crew and
    /// cargo together.
    /// </summary>
    static Node SailsHome() => View(new(Place.Sea, Mood.Night), 1.3f, 0, -60,
        new Confetti(),
        Lies("🌕", 480, 280, 380),
        Group("boat", -160, -130, 0, 0,
            Near("rowing boat", 0, 0, 1300),
            Friend("fox", -330, Pose.Cheer, 1.05f, -20).Floating(),
            Friend("pip", 380, Pose.PointUp, .95f, 10).Floating(),
            AsOne(Enumerable.Range(0, load.Length).Select(Loaded)).Sized(1.35f).At(20, 0),
            Near("rowing boat front", 0, 0, 1300)).Moves(60, -130, 0, 4).Bobs(0, 20, .2f, .8f),
        Friend("🐬", -760, Pose.Jump, .9f, -330).Floating());
}
