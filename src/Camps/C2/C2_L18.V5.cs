/*
 * Asks for all things of one kind, four times, each time in another picture. The local functions
 * make the things as spots, with a look and with what follows when they are found. V5 sets out the
 * four pictures in one table, gives all their things to a single MultiSelectPart and shows the
 * pictures question by question. A thing counts as right by its name, so names must be right
 * across all four pictures and not just within one.
 */
namespace Kestova.Camps;

// A hot day at the pond, where everybody gets what they need.
public sealed partial class C2_L18
{
    // Swans dive, birds fly their loops, and whoever gets a fan or a cup is a new person.
    public Node V5()
    {
        // The splash leaves at 1.2, just when the fish comes. The fish is placed by the swan's
        // size: at 440 it is 220 to the left.
        static Node Swan(float x, float y, float size = 480) => Spot("swan", x, y, size * .8f, size * .9f,
            Pic(Swims, x, y, size),
            Pic(Swims, x, y, size).Bobs(0, -60, .1f).Wobbles(8, .8f),
            Pic("💦", x - 110, y + 130, 200).Comes(.3f).Leaves(1.2f),
            Pic("🐟", x - size * .5f, y + size * .16f, 130).Comes(1.2f));
        static Node Bird(float x) => Spot("bird", x, -40, 330, 360,
            Friend("🐦", x, Pose.Stand, 1, -190).Floating(),
            Friend("🐦", x, Pose.Cheer, 1, -190).Floating().Loops(70),
            Pic("🎵", x + 130, 140, 130).Comes(1.1f));
        // Friend and fan are made one, because a spot takes a single piece as its look. Once
        // found, the fan is off the ground and waves.
        static Node Fan(string who, float x, float size = 1.05f) => Spot("fan", x, -170, 430, 480,
            AsOne(Friend(who, x, Pose.SitOnTheGround, size, NearFeet).Feels(Feeling.Tired), Pic(TheFan, x + 190, -330, 260)),
            Friend(who, x, Pose.SitOnTheGround, size, NearFeet).Feels(Feeling.Content),
            Pic(TheFan, x + 170, -130, 330).Wobbles(20, 0).Wobbles(20, .7f).Wobbles(20, 1.4f));
        static Node Cup(string who, float x) => Spot("cup", x, -130, 400, 560,
            AsOne(Friend(who, x, Pose.Beg, 1, NearFeet).Feels(Feeling.Tired), Pic(Tea, x + 130, -350, 210)),
            Friend(who, x, Pose.Drink, 1, NearFeet, Tea).Feels(Feeling.Yummy));

        // It isn't one of those asked for later.
        static Node Other(Node thing)
        {
            // The name of the given node itself is changed. This must happen before the names are
            // read for the cards, or a cup in the fan picture would count among the cups.
            thing.Name = "other " + thing.Name;
            return thing;
        }

        // It has the measures of Bird, so size and place don't tell them apart.
        static Node Small(string who, float x) => Spot("small animal", x, -40, 330, 360, Friend(who, x, Pose.Stand, 1, -190).Floating());

        static Node Duck(float x) => Spot("duck", x, -150, 390, 390, Pic("🦆", x, -150, 400));

        (string Line, string Answer, Node Where, Node[] Things)[] looks =
        [
            ("Look at the water! Find all the swans.", "swan", AsOne(Landscape(Place.River, 1.4f, 0, 260), Flat("water", 0, -300, 2000, 640, "#3D9BE0")),
                [Swan(-620, -130, 440), Duck(-190), Swan(230, -130, 440), Spot("boat", 680, -160, 400, 300, Near("rowing boat", 680, -170, 420))]),
            ("It's so hot! Find all the fans.", "fan", AsOne(Landscape(Place.Park, 1.3f, 200, 60), Pic("🌞", 330, 330, 330)),
                [Fan("grandma", -720), Other(Cup("panda", -240)), Other(Cup("mei", 230)), Fan("bear", 680, 1)]),
            // They have taken the whole bench.
            ("Peep, peep! Find all the little birds.", "bird", AsOne(Landscape(new(Place.Park, Mood.Evening), 1.5f, -200, 60), Near("bench", -20, -200, 2300)),
                [Small("🐿️", -560), Bird(-200), Bird(160), Small("🐇", 520)]),
            ("Who has tea? Find all the cups.", "cup", Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 60),
                [Other(Fan("grandpa", -720, .95f)), Cup("jun", -240), Other(Fan("grandma", 200, .95f)), Cup("panda", 700)]),
        ];
        // Sixteen things, in the order of the pictures; two of them fit each question.
        Node[] things = [.. looks.SelectMany(look => look.Things)];
        // Cards are made from the same array, so card and node share an index. Problems and pages
        // both follow the order of the table.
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
