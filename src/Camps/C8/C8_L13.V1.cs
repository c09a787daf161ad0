/*
 * Tells in twelve pages how the friends buy a present in each of four countries, grow too heavy
 * for their boat and come home wet. V1 pairs what is said with a picture for each page. The first
 * eight pictures come from At, which lays out shore, sea, boat and waves, while Aboard and Bought
 * fill the boat. After the jump overboard the pictures are put together one by one from smaller
 * boats, and the last page takes Towel and Wrap, which share the colours of fluffy. Bought makes
 * new pictures with each call, so pages can show the same presents without sharing a node.
 */
namespace Kestova.Camps;

// With each country the boat has more in it, and lies lower in the water.
public sealed partial class C8_L13
{
    /// <summary>
    /// The order of the list is the order of depth: the shore is farthest, then the sea, the boat,
    /// the waves over its hull, and last what is in "before". A bigger low takes the boat further
    /// down: 0 leaves it at -330, and 100 brings it to -430. Pieces in aboard are handed to the
    /// Boat and placed by its measures, but those in "before" are placed by the measures of the
    /// whole picture. Sea and waves take their mood from the country, so that the light is the same
    /// everywhere. On the open sea the shore is just empty.
    /// </summary>
    static Node At(Backdrop country, IEnumerable<IPiece?> shore, float low, IEnumerable<IPiece?> aboard, params IEnumerable<IPiece?> before) => View(country, 1.25f, 0, 110,
    [
        .. shore, Sea(country.Mood),
        Boat(0, -330 - low, 1900, [Pic(DuckFlag, 730, 350, 420), .. aboard]).Bobs(0, 14, .4f, 1.2f).Bobs(0, 14, 2, 1.2f),
        Waves(country.Mood), .. before,
    ]);

    // What they have bought so far.
    static IEnumerable<Node> Bought(int count) => new[]
    {
        Pic("🌂", -740, 270, 430),
        Pic("🥖", -590, 230, 430),
        Pic("frying-pan", -450, 290, 480),
        Pic("cuckoo-clock", -260, 320, 470),
    }.Take(count).Select(thing => thing.Floating());

    /// <summary>
    /// The height of 20 is counted within the boat, so whoever is made here sinks with it when low
    /// grows, and needs no height of their own. On the page of the jump the friends are out of the
    /// boat, so they're made with Friend and have heights of the picture instead. Without holds the
    /// hands stay empty.
    /// </summary>
    static Node Aboard(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, 20, holds);

    /// <summary>
    /// Two numbers must grow together from page to page. Low goes 0, 20, 35, 50, 65, 90, 100, and
    /// back to 60 when three have jumped. Bought counts only the presents of earlier countries,
    /// since the new one is drawn large: in France it's 1, the umbrella, while Fox still holds the
    /// bread. From Germany on it's 4. SideBySide serves for heights in the pile of bread, with
    /// every second loaf moved by 16. On the last page six towels in the pile and three round the
    /// friends make the nine that Grandma counts.
    /// </summary>
    public Node V1() => Story(
        ([("mei happy", "Flag up! We're off round the world.")],
            At(new(Place.Sea), [Near("lighthouse", -760, 170, 760)], 0,
                [Aboard("panda", -600, Pose.Wave, 1.1f), Aboard("fox", -270, Pose.Cheer, 1.1f), Aboard("bear", 470, Pose.Wave, 1.1f), Aboard("mei", 100, Pose.PointUp, 1.35f)])),
        // The flag of each country flies on its shore.
        ([("panda proud", "We sailed to Japan. I bought this!")],
            At(new(Place.Mountains, Mood.Rain), [Pic("🏔️", 0, 200, 900).Floating(), OnPole(Japan, -680, 290, 330)], 20,
                [Aboard("mei", -280, Pose.Clap), Pic("☂️", 330, 560, 720), Aboard("panda", 330, Pose.Wave, 1.2f)])),
        ([("fox happy", "In France I bought breakfast.")],
            At(new(Place.Street), [Pic(Tower, 60, 250, 900), OnPole(France, -680, 290, 330)], 35,
                [.. Bought(1), .. SideBySide(6, 66).Select((y, i) => Pic("🥖", 110 + i % 2 * 16, 330 + y, 330)), Aboard("fox", -250, Pose.Carry, 1.35f, "🥖"),
                    Aboard("bear", 450, Pose.Stand).Feels(Feeling.Hungry)])),
        ([("bear proud", "In Italy I bought a pizza pan. The pizza is still in it.")],
            At(new(Place.Market, Mood.Evening), [Pic("🏛️", 330, 230, 900), OnPole(Italy, -680, 290, 330)], 50,
                [.. Bought(2), Aboard("bear", -60, Pose.Promise, 1.4f), Pic(PizzaPan, 380, 300, 620).Wobbles(6, .4f).Wobbles(6, 1.4f)])),
        ([("rabbit", "And this is from Germany. It's so quiet!")],
            At(new(Place.Forest, Mood.Night), [Pic("🏰", -180, 250, 860), OnPole(Germany, -680, 290, 330)], 65,
                [.. Bought(3), Pic("cuckoo-clock", 60, 390, 760).Floating().Wobbles(4, 2.2f, .3f), Aboard("rabbit", 480, Pose.Hush, 1.2f).Does(Pose.Ears, 2.4f).Feels(Feeling.Scared, 2.4f)])),
        ([("mouse", "Captain? There's a fish in our boat!")],
            At(new(Place.Sea, Mood.Evening), [], 90,
                [.. Bought(4), Pic("🐟", 500, 290, 600).Bobs(0, 40, .3f).Bobs(0, 40, 1.3f), Aboard("mouse", 60, Pose.Shout, 1.25f).FacingRight().Feels(Feeling.Surprised)])),
        ([("owl", "We're too heavy. Somebody must get off!")],
            At(new(Place.Sea, Mood.Evening), [], 100,
                [.. Bought(4), Aboard("bear", 30, Pose.Mouth).Feels(Feeling.Worried).Looks(8), Aboard("owl", 330, Pose.PointUp, 1.35f), Aboard("mei", 640, Pose.Shoulders).Feels(Feeling.Worried).Looks(-8)])),
        ([("mei", "One, two, three!")],
            At(new(Place.Sea, Mood.Evening), [], 60, Bought(4),
                Friend("fox", 760, Pose.Jump, 1, -60).Moves(780, -160, .8f, 2), Friend("bear", 430, Pose.Jump, 1.1f, -110).Moves(440, -230, .8f, 2),
                Friend("mei", 60, Pose.Jump, 1.3f, -200).Moves(50, -330, .8f, 2))),
        ([("fox", "Wait for me!")],
            OnSea(new(Place.Sea, Mood.Evening), -170, Boat(480, -20, 760, [Pic(DuckFlag, 270, 140, 260), AsOne(Bought(4)).Sized(.42f)]).Moves(700, 10, .2f, 4),
                // The pan is his boat, and the bread is for rowing.
                Oval(-330, -230, 860, 130, "#2B2F45"),
                Friend("fox", -350, Pose.SitOnTheGround, 1.5f, -330).Feels(Feeling.Effort),
                Pic("🥖", -640, -130, 430).Floating().Turns(40, .3f, .6f).Turns(0, 1, .6f).Turns(40, 1.7f, .6f),
                Pic("🥖", -40, -130, 430).Floating().Turns(-80, .3f, .6f).Turns(-40, 1, .6f).Turns(-80, 1.7f, .6f),
                Cut("M -430 0 L 430 0 Q 390 140 260 150 L -260 150 Q -390 140 -430 0 Z", 14, "#5A6180", "#2B2F45").At(-330, -230),
                Box(280, -250, 420, 46, 23, "#5A6180", "#2B2F45"),
                Waves(Mood.Evening))),
        ([("grandma", "The presents are here. But where are the children?")],
            View(Place.Beach, Mood.Night, 1.3f, 0, 50,
                Friend("grandma", -470, Pose.Eyes, 1.5f, -560).Does(Pose.Think, 2),
                Boat(330, -190, 1050, [AsOne(Bought(4)).Sized(.72f).At(250, 20)]).Turned(-4))),
        ([("panda happy", "What did you buy in the harbour, Grandma?")],
            OnSea(new(Place.Sea, Mood.Night), -170, Box(800, -170, 460, 130, 14, "#C9B08A", "#9C8562"), Friend("grandma", 790, Pose.Wave, 1, -120),
                Friend("panda", -640, Pose.Wave, 1.35f, -470),
                Cut("M -230 0 L 230 0 Q 180 150 0 170 Q -180 150 -230 0 Z", 14, "#9B6BF0", "#5E3AA8").Sized(1.3f).At(-640, -210),
                Friend("fox", -80, Pose.Row, 1.35f, -440),
                Friend("rabbit", 420, Pose.Cheer, 1.1f, -420),
                Pic("cuckoo-clock", 420, -330, 470),
                Waves(Mood.Night, -430))),
        // Three have theirs round them already.
        ([("grandma laughs", "Nine of these!")],
            View(Place.Beach, Mood.Night, 1.2f, 0, 40,
            [
                Pic("soft light", 0, 60, 1700),
                Friend("grandma", -700, Pose.Explain, 1.25f, -480),
                .. Enumerable.Range(0, 6).Select(i => Towel(-270 + i % 2 * 16, -300 + i * 92, 440, 96, i)),
                .. new[] { "fox", "mei", "bear" }.Select((who, i) => AsOne(Friend(who, 135 + i * 285, Pose.Stand, 1.1f).Feels(Feeling.Happy), Wrap(135 + i * 285, i),
                    Pic("💧", 50 + i * 285, 330, 80))),
            ])));

    /// <summary>
    /// One colour for each of the three who are wrapped up. Towel takes i % 3, so a pile can be as
    /// high as one likes: its fourth towel, i = 3, has the first colour again. Wrap takes fluffy[i]
    /// as it is, so a fourth friend there would be out of range unless a colour is added here.
    /// </summary>
    static readonly Color[] fluffy = ["#FFD45C", "#FF9CC0", "#74BBF7"];

    // Folded, with a stripe near its hem.
    static Node Towel(float x, float y, float width, float height, int i) => AsOne(
        Box(x, y, width, height, 40, fluffy[i % 3], fluffy[i % 3].Darker(.15f)), Box(x, y - height * .22f, width - 8, height * .14f, 4, "#FFFFFF"));

    // Round somebody, up to the chin.
    static Node Wrap(float x, int i) => AsOne(
        Cut("M -120 -150 Q 0 -90 120 -150 Q 185 -20 175 130 Q 0 165 -175 130 Q -185 -20 -120 -150 Z", 24, fluffy[i], fluffy[i].Darker(.15f)),
        Stroke("M -172 88 Q 0 122 172 88", 18, "#FFFFFF"), Stroke("M 108 -140 Q 10 -40 -50 128", 9, fluffy[i].Darker(.25f))).At(x, -160);
}
