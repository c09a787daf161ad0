/*
 * Builds two pages of the hot day: the photo wall of V2 and the finding game of V5. The photo wall
 * is one list of pairs, a photo and what happens after it, with Large enlarging what is in the
 * photo. The game is driven by the looks table, whose rows hold a question, its answer, a backdrop
 * and the things on that page. The local functions make those things under the names the answers
 * use. The things are then gathered into one array for the part, while the pages keep them grouped
 * by question.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A hot day at the pond: Mei takes photos, and then everybody gets what they need.
public sealed partial class C2_L18
{
    /// <summary>
    /// The entries don't name their word, so position is the link: they run park, chess, fan, tea,
    /// swan, like the word list of this class. An entry is a photo, then a sentence with the view
    /// that shows what came of it.
    /// </summary>
    public Node V2() => PhotoWall("fox", Place.Park, Words,
        (View(new(Place.Park), 1.3f, 280, 60, Large(
            Stretched("scenery/bench", 50, -230, 780, 640).Floating(),
            Friend("fox", -150, Pose.Sit, .62f, -330).Feels(Feeling.Happy),
            Friend("panda", 50, Pose.Sit, .66f, -330).Feels(Feeling.Laughs),
            Friend("mouse", 240, Pose.Sit, .62f, -300).Feels(Feeling.Happy).Floating(),
            Near("wildflowers", 400, -390, 330))),
            "Bear sits down, too. Oh no!", View(new(Place.Park), 1.5f, 280, 60,
                Near("bench", 0, -200, 1150), Friend("bear", 0, Pose.Sit, 1.05f, -290).Feels(Feeling.Surprised).Floating(), Friend("fox", -720, Pose.SitOnTheGround, .95f, -400).FacingRight().Feels(Feeling.Surprised),
                Pic("💫", -720, 190, 190).Floating().Comes(.3f), Friend("panda", 680, Pose.SitOnTheGround, .95f, -400).Feels(Feeling.Surprised), Pic("💫", 680, 190, 190).Floating().Comes(.5f))),
        // He takes it to bed.
        (View(new(Place.Bedroom, Mood.Night), 1.4f, 300, 0, Large(
            Friend("grandpa", 70, Pose.Hold, .86f, -400).Feels(Feeling.Content),
            Pic("chessboard", 90, -255, 320).Floating())).Bare(),
            "Shh! Grandpa sleeps, and the horse plays.", View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 0,
                Friend("grandpa", -260, Pose.SleepInBed, 1.35f, -430), Friend("🐎", 480, Pose.Cheer, 1.25f, -430), Pic("chessboard", 470, -330, 430).Floating()).Bare()),
        // Nobody needs it as much.
        (View(new(Place.Park), 1.5f, -300, 40, Large(
            Pic("🌞", 310, 60, 190).Floating().Wobbles(10, .2f),
            Pic("puddle", 30, -370, 520).Floating(),
            Pic("⛄", 0, -150, 470),
            Pic("🪭", 240, -190, 260).Floating().Wobbles(18, .2f).Wobbles(18, .9f).Wobbles(18, 1.6f),
            Pic("💧", -130, -80, 70).Floating().Moves(-150, -330, .4f, 1))),
            "Brr! Now it's snowing again.", View(new(Place.Park, Mood.Snow), 1.4f, -300, 40,
                Pic("⛄", -60, -60, 800), Pic("🪭", 470, 30, 520).Floating().Wobbles(18, .2f).Wobbles(18, .9f).Wobbles(18, 1.6f))),
        (View(new(Place.Garden), 1.5f, 200, 40, Large(
            Friend("mouse", -260, Pose.Push, .8f, -390).AtIt().FacingRight().Feels(Feeling.Effort).Moves(-120, -390, .1f, .9f),
            Pic("teacup", 50, -190, 400).Moves(190, -190, .1f, .9f))),
            "Mouse! That's tea. It isn't your bath!", View(new(Place.Garden), 1.5f, 200, 40,
                InTheTea(Friend("mouse", -45, Pose.Cheer, 1.15f, -200).Floating().Meant().Feels(Feeling.Laughs), 0, -160, 860), Pic("💦", -460, 230, 260).Floating().Comes(.3f), Pic("💦", 460, 230, 260).Floating().Mirrored().Comes(.6f))),
        (View(new(Place.River, Mood.Evening), 1.4f, 0, 200, Large(
            Stretched("scenery/sea", 0, -330, 1980, 560).Lit("#F0B8C8"),
            AsOne(Friend("🐥", 190, Pose.Cheer, .4f, -110).Floating(), Pic(Swims, 80, -110, 500).Floating()).At(300, 0).Moves(0, 0, 0, .9f))),
            "One, two, three! Now she's a bus.", View(new(Place.River, Mood.Evening), 1.4f, 0, 200,
                Stretched("scenery/sea", 0, -430, 1980, 620).Lit("#F0B8C8"), AsOne(Friend("🐥", 50, Pose.Wave, .55f, -150).Floating(),
                    Friend("🐥", 190, Pose.Cheer, .55f, -160).Floating(), Friend("🐥", 330, Pose.Wave, .55f, -150).Floating(), Pic(Swims, 0, -40, 900).Floating()).Moves(-130, 0, .3f, 2))));

    /// <summary>
    /// Numbers inside a photo are from before the enlarging: the bench at (50, -230) ends up near
    /// (-8, -145), since 50 * 1.65 - 90 = -7.5 and -230 * 1.65 + 235 = -144.5. Photos can therefore
    /// be drawn at ordinary sizes.
    /// </summary>
    static Node Large(params IEnumerable<IPiece?> with) => AsOne(with).Sized(1.65f).At(-90, 235);

    // Swans dive, birds fly their loops, and whoever gets a fan or a cup is a new person.
    public Node V5()
    {
        // The spot's area and the fish follow the size: 480 gives 384 by 432, with the fish 240 to
        // the left. The fish comes at 1.2, just when the splash leaves, so it seems to be what the
        // dive brought up.
        static Node Swan(float x, float y, float size = 480) => Spot("swan", x, y, size * .8f, size * .9f,
            Pic(Swims, x, y, size).Floating(),
            Pic(Swims, x, y, size).Floating().Bobs(0, -60, .1f).Wobbles(8, .8f),
            Pic("💦", x - 110, y + 130, 200).Comes(.3f).Leaves(1.2f),
            Pic("🐟", x - size * .5f, y + size * .16f, 130).Floating().Comes(1.2f));
        // Here y is where the bird stands, so the spot's middle is put 150 higher. The area stays
        // 330 by 360 whatever the size is.
        static Node Bird(float x, float y, float size = .85f) => Spot("bird", x, y + 150, 330, 360,
            Friend("🐦", x, Pose.Stand, size, y).Floating(),
            Friend("🐦", x, Pose.Cheer, size, y).Floating().Loops(70),
            Pic("🎵", x + 130, y + 330, 130).Comes(1.1f));
        // At rest the person and the fan are one node. Afterwards they are two, so that the fan
        // can wobble three times, at 0, .7 and 1.4, while its owner sits still.
        static Node Fan(string who, float x, float size = 1.05f) => Spot("fan", x, -170, 430, 480,
            AsOne(Friend(who, x, Pose.SitOnTheGround, size, Foot).Feels(Feeling.Tired), Pic("🪭", x + 190, -330, 260)),
            Friend(who, x, Pose.SitOnTheGround, size, Foot).Feels(Feeling.Content),
            Pic("🪭", x + 170, -130, 330).Floating().Wobbles(20, 0).Wobbles(20, .7f).Wobbles(20, 1.4f));
        // The name is cup and not tea, because the question asks for "cup". Afterwards the cup is
        // in the drinker's hand, so it needs no picture of its own.
        static Node Cup(string who, float x, float size = 1) => Spot("cup", x, -130, 400, 560,
            AsOne(Friend(who, x, Pose.Beg, size, Foot).Feels(Feeling.Hungry), Pic("teacup", x + 130, -350, 210)),
            Friend(who, x, Pose.Drink, size, Foot, "teacup").Feels(Feeling.Yummy));

        // It isn't one of those asked for later.
        static Node Other(Node thing)
        {
            // The prefix keeps the node from matching an answer. Without it the question about
            // birds would have five to find, three on its own page and one on each of the first
            // two. The node itself is renamed and handed back, not a copy.
            thing.Name = "other " + thing.Name;
            return thing;
        }

        (string Line, string Answer, Node Where, Node[] Things)[] looks =
        [
            ("Look at the water! Find all the swans.", "swan", AsOne(Landscape(new(Place.River), 1.4f, 0, 260), Flat("water", 0, -300, 2000, 640, "#3D9BE0")),
                [Swan(-600, -90), Swan(0, -130, 560), Swan(640, -60, 430), Other(Bird(330, 160, .6f))]),
            ("It's so hot! Find all the fans.", "fan", AsOne(Landscape(new(Place.Park), 1.3f, 200, 60), Pic("🌞", 330, 330, 330).Floating()),
                [Fan("grandma", -720), Fan("bear", -170), Fan("rabbit", 360), Other(Bird(820, -400, .7f))]),
            // They have taken the whole bench.
            ("Peep, peep! Find all the little birds.", "bird", AsOne(Landscape(new(Place.Park, Mood.Evening), 1.5f, -200, 60), Near("bench", -160, -200, 1300)),
                [Bird(-560, -190), Bird(-160, -190), Bird(240, -190), Other(Cup("fox", 690, .9f))]),
            ("Everybody wants tea! Find all the cups.", "cup", Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 60),
                [Cup("fox", -700), Cup("panda", -230), Cup("jun", 240), Other(Fan("grandma", 700, .95f))]),
        ];
        // Four pages of four make sixteen things. Because looks is an array and not a lazy query,
        // the nodes are built once, and the ones listed here are the very ones on the pages.
        Node[] things = [.. looks.SelectMany(look => look.Things)];
        // The cards are made from the same array as itemlist, so the two agree in order and
        // number. Problems and pages both run over looks, so question and page keep the same
        // position.
        return On(Place.Park, Scene(
            new MultiSelectPart
            {
                itemlist = things,
                items = [.. things.Select(t => new Card { _identifier = t.Name })],
                problems = [.. looks.Select(look => Ask(look.Line, look.Answer))],
            },
            WithEachQuestion(looks.Select(look => new Node("page") { With = { look.Where, look.Things } }.Fill())).Fill()));
    }
}
