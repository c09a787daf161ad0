/*
 * Gives the lesson its title, places, hosts, words and phrases, and holds the drawing helpers that
 * its games share. Paint registers pictures under the names kept in constants, and Words, Phrases
 * and the games then ask for them by those names. The helpers work by layers: Water covers the
 * feet of whoever was added before it, and InTheHat puts its guest between the back and the front
 * of the hat. Coordinates count from the middle, with y going up.
 */
namespace Kestova.Camps;

/// <summary>The wind takes the king's hat, over the roof, over the bridge, into the river.</summary>
public sealed partial class C2_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The hat and the wind", "🌬️");

    /// <summary>
    /// Eight entries, in step with Hosts. The third of both, the park and the bear, are the ones V3
    /// hands to PhotoWall, so the position decides which game an entry belongs to.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Castle,
        Place.Park,
        Place.River,
        Place.Meadow,
        Place.River,
        Place.Hills,
        Place.River,
    ];

    public override string[] Hosts => ["pip", "fox", "bear", "mouse", "panda", "mouse", "owl", "mouse"];

    const string Boat = "⛵";

    /// <summary>
    /// V3 pairs its photos with these by position, so the order must not change on its own. River,
    /// Up, Down and WoodenBridge are not emoji but names that Paint registers.
    /// </summary>
    public override Word[] Words =>
    [
        new("blow", "🌬️", "Blow, wind, blow!", "What does the wind do?"),
        new("up", Up, "The hat is flying up.", "Which way does a balloon fly?"),
        new("down", Down, "The rain is coming down.", "Which way does an apple fall?"),
        new("river", River, "The frog lives in the river.", "Where does the frog live?"),
        new("bridge", WoodenBridge, "Fox is walking over the bridge.", "It's long, and it goes over the river. What is it?"),
        new("boat", Boat, "Mouse has a boat.", "It has a big sail. What is it?"),
    ];

    public override Phrase[] Phrases => [("The hat is flying up.", HatUp), "It's in the river!", ("Do you have my hat?", "🎩")];

    /// <summary>
    /// Being constants, these keep Paint and those who use the pictures in agreement; the text
    /// itself can change freely as long as nobody writes it out by hand.
    /// </summary>
    const string River = "the blue river", WoodenBridge = "the wooden bridge", Up = "balloon goes up", HatUp = "hat goes up", Down = "leaf comes down";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// by the time a lesson asks for them. It has to stay static, without parameters or a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The mask rounds the corners, and the sky is a little larger than the frame so that no
        // gap shows at the edge. What is passed in comes last and lies on the hill, whose top is
        // at 70.
        Node Land(params IEnumerable<Node> with) => Group("", 0, 0, 600, 600, Group("land", 0, 0, 590, 590,
        [
            new Mask { Radius = 90 },
            Box(0, 0, 600, 600, 0, "#7CCBFF", "#E8F7FF"),
            Oval(0, -240, 1100, 620, "#9BE07F", "#5FB551"),
            .. with,
        ]));
        Sprite.Paint(River, 512, () => Land(
            Cut("M -30 -62 Q 130 0 10 70 Q -190 160 -190 320 H 210 Q 190 190 130 130 Q 90 60 60 -62 Z", 12, "#8AD4F8", "#2F8FE0"),
            Pic("🌲", -200, 60, 190),
            Pic("🌲", 210, 20, 210),
            Pic("🐟", 0, -190, 130)));
        // Bridge places itself by the Ground of a whole scene, which means nothing in this small
        // square. At puts it over the water instead.
        Sprite.Paint(WoodenBridge, 512, () => Land(
            Box(0, -190, 600, 230, 0, "#8AD4F8", "#2F8FE0"),
            Bridge(0, 560).At(0, -70)));
        Way(Up, 1, Pic("🎈", -80, 40, 400));
        Way(HatUp, 1, Pic("🎩", -80, 90, 380).Turned(-14));
        Way(Down, -1, Pic("🍁", -80, -60, 330));

        // A positive way points up, any other down. The thing stands left of the middle and the
        // arrow right of it, so neither hides the other.
        static void Way(string name, int way, Node thing) => Sprite.Paint(name, () => [thing, Arrow(115, 0, way)]);
    }

    /// <summary>
    /// Inside a path y goes down, so the tip at -170 is the top, and the arrow points up without a
    /// turn. Zero counts as down, too.
    /// </summary>
    static Node Arrow(float x, float y, int way) =>
        Cut("M 0 -170 L 95 -50 H 42 V 170 H -42 V -50 H -95 Z", 26, "#5CB8FF", "#2E86E8").At(x, y).Turned(way > 0 ? 0 : 180);

    static Node King(float x, Pose pose, float size = 1, float y = Ground, Sprite? wears = null) => Friend("🤴🏻", x, pose, size, y, wears: wears);

    /// <summary>Water from there down, over the feet of whoever came before it.</summary>
    static Node Water(float top, Color light) => Stretched("scenery/sea", 0, top - 330, 1980, 660).Lit(light);

    /// <summary>The king's hat lies on its back, and somebody sits in it.</summary>
    static Node InTheHat(float x, float y, float size, Node who) =>
        Group("boat", x, y, 0, 0, Pic("hat upside down", 0, 0, size), who, Pic("hat before the king", 0, 0, size)).Floating();

    /// <summary>A wooden arch from bank to bank.</summary>
    static Node Bridge(float x, float width)
    {
        // The height follows the width, so the arch keeps its shape: 560 wide gives about 202
        // high.
        var height = width * .36f;
        // Half the height lifts the middle, so that the lower edge rests 20 below Ground and the
        // ends sink into the banks. Planks, rail and posts follow in that order, the last two as
        // open lines.
        return Group("bridge", x, Ground + height / 2 - 20, width, height,
            new Form("M4 96 Q139 -64 274 96 H238 Q139 -8 40 96 Z", "#D9985B") { Bottom = "#A9704A" },
            new Form("M12 66 Q139 -92 266 66", "#C98E5C") { Open = true, Edge = 6 },
            new Form("M62 52 V26 M100 30 V4 M139 22 V-4 M178 30 V4 M216 52 V26", "#C98E5C") { Open = true, Edge = 6 });
    }
}
