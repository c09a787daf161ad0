/*
 * Draws the voyage as a picture story in V1, as a song in V6 and as a talk in V7. Most scenes at
 * sea go through At, which sets a country's shore, the sea, the rowing boat and the waves behind
 * one another, while Aboard puts a friend into that boat. Bought adds the presents in the order in
 * which they were bought, so a page only says how many there are by then. Sea, Waves, Boat, OnSea
 * and OnPole come from the same class, and so do the names of the painted pictures. Towel and Wrap
 * share the colours in fluffy.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// With each country the boat has more in it, and lies lower in the water.
public sealed partial class C8_L13
{
    /// <summary>
    /// The order is the depth: shore, sea, boat, waves, and then whatever is to be in front of the
    /// waves. The boat's middle is at -330 - low, so 0 gives -330 and 100 gives -430. The waves
    /// stay where they are, and so they cover more of the boat the higher low is. All that is
    /// aboard belongs to the boat's group: it sinks and bobs with it, and its x and y count from
    /// the boat's middle. What is handed over as before counts from the view instead, and low
    /// doesn't move it.
    /// </summary>
    static Node At(Backdrop country, IEnumerable<IPiece?> shore, float low, IEnumerable<IPiece?> aboard, params IEnumerable<IPiece?> before) => View(country, 1.25f, 0, 110,
    [
        .. shore, Sea(country.Mood),
        Boat(0, -330 - low, 1900, [Pic(DuckFlag, 730, 350, 420).Floating(), .. aboard]).Bobs(0, 14, .4f, 1.2f).Bobs(0, 14, 2, 1.2f),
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
    /// Everybody stands at the same height, 20 above the boat's middle, and x counts from there,
    /// too. So nobody has to be moved when the boat sinks. Whoever is in the water or on land is
    /// made with Friend instead, with a height of their own, like the three who jump off in V1.
    /// </summary>
    static Node Aboard(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, 20, holds).Floating();

    /// <summary>
    /// The value for low goes 0, 20, 35, 50, 65, 90, 100 and then back to 60, when three have
    /// jumped off. These three are given after the things aboard, so they stand in front of the
    /// waves and no longer move with the boat. Bought counts only what came from earlier countries:
    /// in France it is 1, the umbrella, while the bread is drawn large beside it and joins the
    /// others a page later. Each page calls Bought again and so has its own pictures. Grandma's
    /// nine at the end are six folded towels and three that are worn.
    /// </summary>
    public Node V1() => Story(
        ([("mei happy", "Flag up! We're off round the world.")],
            At(new(Place.Sea), [Near("lighthouse", -760, 170, 760)], 0,
                [Aboard("panda", -600, Pose.Wave, 1.1f), Aboard("fox", -270, Pose.Cheer, 1.1f), Aboard("bear", 470, Pose.Wave, 1.1f), Aboard("mei", 100, Pose.PointUp, 1.35f)])),
        // The flag of each country flies on its shore.
        ([("panda proud", "We sailed to Japan. I bought this!")],
            At(new(Place.Mountains, Mood.Rain), [Pic("🏔️", 0, 200, 900).Floating(), OnPole(Japan, -680, 290, 330)], 20,
                [Aboard("mei", -280, Pose.Clap), Pic("☂️", 330, 560, 720).Floating(), Aboard("panda", 330, Pose.Wave, 1.2f)])),
        ([("fox happy", "In France I bought breakfast.")],
            At(new(Place.Street), [Pic(Tower, 60, 250, 900).Floating(), OnPole(France, -680, 290, 330)], 35,
                [.. Bought(1), .. SideBySide(6, 66).Select((y, i) => Pic("🥖", 110 + i % 2 * 16, 330 + y, 330).Floating()), Aboard("fox", -250, Pose.Carry, 1.35f, "🥖"),
                    Aboard("bear", 450, Pose.Stand).Feels(Feeling.Hungry)])),
        ([("bear proud", "In Italy I bought a pizza pan. The pizza is still in it.")],
            At(new(Place.Market, Mood.Evening), [Pic("🏛️", 330, 230, 900).Floating(), OnPole(Italy, -680, 290, 330)], 50,
                [.. Bought(2), Aboard("bear", -60, Pose.Promise, 1.4f), Pic(PizzaPan, 380, 300, 620).Floating().Wobbles(6, .4f).Wobbles(6, 1.4f)])),
        ([("rabbit", "And this is from Germany. It's so quiet!")],
            At(new(Place.Forest, Mood.Night), [Pic("🏰", -180, 250, 860).Floating(), OnPole(Germany, -680, 290, 330)], 65,
                [.. Bought(3), Pic("cuckoo-clock", 60, 390, 760).Floating().Wobbles(4, 2.2f, .3f), Aboard("rabbit", 480, Pose.Hush, 1.2f).Does(Pose.Ears, 2.4f).Feels(Feeling.Scared, 2.4f)])),
        ([("mouse", "Captain? There's a fish in our boat!")],
            At(new(Place.Sea, Mood.Evening), [], 90,
                [.. Bought(4), Pic("🐟", 500, 290, 600).Floating().Bobs(0, 40, .3f).Bobs(0, 40, 1.3f), Aboard("mouse", 60, Pose.Shout, 1.25f).FacingRight().Feels(Feeling.Surprised)])),
        ([("owl", "We're too heavy. Somebody must get off!")],
            At(new(Place.Sea, Mood.Evening), [], 100,
                [.. Bought(4), Aboard("bear", 30, Pose.Mouth).Feels(Feeling.Worried).Looks(8), Aboard("owl", 330, Pose.PointUp, 1.35f), Aboard("mei", 640, Pose.Shoulders).Feels(Feeling.Worried).Looks(-8)])),
        ([("mei", "One, two, three!")],
            At(new(Place.Sea, Mood.Evening), [], 60, Bought(4),
                Friend("fox", 760, Pose.Jump, 1, -60).Moves(780, -160, .8f, 2), Friend("bear", 430, Pose.Jump, 1.1f, -110).Moves(440, -230, .8f, 2),
                Friend("mei", 60, Pose.Jump, 1.3f, -200).Moves(50, -330, .8f, 2))),
        ([("fox", "Wait for us!")],
            OnSea(new(Place.Sea, Mood.Evening), -170, Boat(480, -20, 760, [Pic(DuckFlag, 270, 140, 260).Floating(), AsOne(Bought(4)).Sized(.42f)]).Moves(700, 10, .2f, 4),
                // The pan is his boat, and the bread is for rowing.
                Oval(-330, -230, 860, 130, "#2B2F45"),
                Friend("fox", -350, Pose.SitOnTheGround, 1.5f, -330).Feels(Feeling.Effort).Floating(),
                Pic("🥖", -640, -130, 430).Floating().Turns(40, .3f, .6f).Turns(0, 1, .6f).Turns(40, 1.7f, .6f),
                Pic("🥖", -40, -130, 430).Floating().Turns(-80, .3f, .6f).Turns(-40, 1, .6f).Turns(-80, 1.7f, .6f),
                Cut("M -430 0 L 430 0 Q 390 140 260 150 L -260 150 Q -390 140 -430 0 Z", 14, "#5A6180", "#2B2F45").At(-330, -230),
                Box(280, -250, 420, 46, 23, "#5A6180", "#2B2F45"),
                Waves(Mood.Evening))),
        ([("grandma", "The presents are here. But where are the children?")],
            View(new(Place.Beach, Mood.Night), 1.3f, 0, 50,
                Friend("grandma", -470, Pose.Eyes, 1.5f, -560).Does(Pose.Think, 2),
                Boat(330, -190, 1050, [AsOne(Bought(4)).Sized(.72f).At(250, 20)]).Turned(-4))),
        ([("panda happy", "What did you buy in the harbour, Grandma?")],
            OnSea(new(Place.Sea, Mood.Night), -170, Box(800, -170, 460, 130, 14, "#C9B08A", "#9C8562"), Friend("grandma", 790, Pose.Wave, 1, -120),
                Friend("panda", -640, Pose.Wave, 1.35f, -470).Floating(),
                Cut("M -230 0 L 230 0 Q 180 150 0 170 Q -180 150 -230 0 Z", 14, "#9B6BF0", "#5E3AA8").Sized(1.3f).At(-640, -210),
                Friend("fox", -80, Pose.Row, 1.35f, -440),
                Friend("rabbit", 420, Pose.Cheer, 1.1f, -420).Floating(),
                Pic("cuckoo-clock", 420, -330, 470).Floating(),
                Waves(Mood.Night, -430))),
        // Three have theirs round them already.
        ([("grandma laughs", "Nine of these!")],
            View(new(Place.Beach, Mood.Night), 1.2f, 0, 40,
            [
                Pic("soft light", 0, 60, 1700).Floating(),
                Friend("grandma", -700, Pose.Explain, 1.25f, -480),
                .. Enumerable.Range(0, 6).Select(i => Towel(-270 + i % 2 * 16, -300 + i * 92, 440, 96, i)),
                .. new[] { "fox", "mei", "bear" }.Select((who, i) => AsOne(Friend(who, 135 + i * 285, Pose.Stand, 1.1f).Feels(Feeling.Happy), Wrap(135 + i * 285, i),
                    Pic("💧", 50 + i * 285, 330, 80).Floating())),
            ])));

    /// <summary>
    /// Towel goes round these colours with i % 3, so the fifth one, i = 4, is pink again. Wrap
    /// takes fluffy[i] as it is and needs i from 0 to 2: a fourth friend would need a fourth colour
    /// here, or the index runs out of range. V1 and the last picture of V8 both count fox, mei,
    /// bear, so each of them keeps the same colour in both: yellow, pink, blue. Wrap is drawn round
    /// zero and then moved to x, which has to be the x of the friend inside it.
    /// </summary>
    static readonly Color[] fluffy = ["#FFD45C", "#FF9CC0", "#74BBF7"];

    // Folded, with a stripe near its hem.
    static Node Towel(float x, float y, float width, float height, int i) => AsOne(
        Box(x, y, width, height, 40, fluffy[i % 3], fluffy[i % 3].Darker(.15f)), Box(x, y - height * .22f, width - 8, height * .14f, 4, "#FFFFFF"));

    // Round somebody, up to the chin.
    static Node Wrap(float x, int i) => AsOne(
        Cut("M -120 -150 Q 0 -90 120 -150 Q 185 -20 175 130 Q 0 165 -175 130 Q -185 -20 -120 -150 Z", 24, fluffy[i], fluffy[i].Darker(.15f)),
        Stroke("M -172 88 Q 0 122 172 88", 18, "#FFFFFF"), Stroke("M 108 -140 Q 10 -40 -50 128", 9, fluffy[i].Darker(.25f))).At(x, -160);

    /// <summary>
    /// One picture for each line of the song. The boat sinks here as well, with low at 0, 20, 40
    /// and 40, but Bought isn't used: only what the line sings about is on board. The countries
    /// come in the order of the rhymes, so France is before Japan, unlike in V1. The last two lines
    /// do without At. In one the mouse holds on to the flag in the water, left of its middle, where
    /// DuckFlag has its pole, and in the other all are on the beach.
    /// </summary>
    public Node V6() => Song("mouse,bear",
        ("We sailed to France for bread and cheese.",
            At(new(Place.Street, Mood.Evening), [Pic(Tower, 120, 250, 900).Floating(), OnPole(France, -680, 290, 330)], 0,
                [Aboard("bear", -420, Pose.Carry, 1.15f, "🥖"), Aboard("mouse", -20, Pose.Sing, 1.4f), Aboard("fox", 420, Pose.Eat, 1.15f, "🧀")])),
        ("We sailed to Japan with one small sneeze.",
            At(new(Place.Mountains, Mood.Snow), [Pic("🏔️", -200, 220, 900).Floating(), OnPole(Japan, -680, 290, 330)], 20,
                [Aboard("mouse", -330, Pose.Ears, 1.4f).Feels(Feeling.Surprised), Aboard("bear", 250, Pose.Sneeze, 1.35f)])),
        ("We sailed to Italy, round the boot.",
            At(new(Place.Market), [OnPole(Italy, -680, 290, 330), Pic("🥾", 60, 220, 900).Floating()], 40, [Aboard("bear", -380, Pose.Point, 1.2f).FacingRight(), Aboard("mouse", 330, Pose.Sing, 1.4f)])),
        ("A clock from Germany said … hoot?",
            At(new(Place.Forest, Mood.Night), [Pic("🏰", 640, 250, 760).Floating(), OnPole(Germany, -680, 290, 330)], 40,
                [Pic("cuckoo-clock", 0, 370, 860).Floating(), Pic(Doing("owl", Pose.Wave), 0, 540, 400).Floating(), Aboard("mouse", -420, Pose.Dance, 1.3f), Aboard("rabbit", 430, Pose.Dance, 1.1f)])),
        ("Our flag was wet, our ship was low.",
            OnSea(new(Place.Sea, Mood.Rain), -170, Pic("🐳", 470, -60, 860).Floating(),
                Pic(DuckFlag, -300, -160, 760).Floating(), Friend("mouse", -575, Pose.Sing, 1, 130).Floating(), Waves(Mood.Rain, -300))),
        ("Home, sweet harbour! Hello, hello!",
            View(new(Place.Beach, Mood.Evening), 1.2f, 0, 40,
                Friend("bear", -690, Pose.Dance, 1.15f, -420), Friend("panda", 700, Pose.Dance, 1.15f, -420), Friend("mouse", -330, Pose.Dance, 1.35f, -460), Friend("fox", 350, Pose.Dance, 1.2f, -460),
                Friend("grandma", 0, Pose.Dance, 1.35f, -560))));

    // It is only the pond in the park.
    public Node V7() => TalkInPictures(
        View(new(Place.Park, Mood.Evening), 1.3f, 0, 50, Friend("pip", -480, Pose.Eat, 1.6f, -560, "🥪"), Friend("jun", 60, Pose.Eat, 1.45f, -560, "🥪"), Friend("🦆", 600, Pose.Cheer, 1.3f, -430)),
        ("pip", "Did we sail to Japan?", OnSea(new(Place.Island), -170, Boat(-60, -200, 1300,
            [Friend("pip", -270, Pose.Think, 1.35f, -120).Floating(), Friend("jun", 230, Pose.Shrug, 1.25f, -110).Floating()]).Bobs(0, 20, .3f).Bobs(0, 20, 1.3f), Waves(Mood.Day))),
        ("jun", "No. I see a duck and our bench.",
            View(new(Place.Park), 1.4f, 0, 60, Friend("jun", -560, Pose.UseATelescope, 1.6f, -600).FacingRight(), Pic("scenery/bench", 420, -190, 860).Floating(), Pic("🦆", 420, 60, 520).Floating())),
        ("pip surprised", "That's our pond!", View(new(Place.Park), 1.2f, 200, 40, Sea(Mood.Day, -110),
            Friend("pip", 60, Pose.Shoulders, 1.8f, -560).InAHole(150).Feels(Feeling.Surprised), Friend("jun", -560, Pose.Row, 1.35f, -400), Pic("🦆", 640, -170, 500).Floating(), Waves(Mood.Day, -430))),
        ("jun sad", "But we sailed for three hours!",
            View(new(Place.Park, Mood.Evening), 1.6f, -200, 60, Friend("jun", -330, Pose.Shrug, 1.8f, -700).Feels(Feeling.Sad), Flat("pole", 430, -300, 44, 600, "#5A6180", 12),
            Clock(3, 0, 430, 60, 680))),
        ("pip", "We did. In a circle.", View(new(Place.Park, Mood.Evening), 1.2f, 0, 40,
            Sea(Mood.Evening, 30),
            // Their foam shows where they have been.
            Stroke("M 330 -90 A 620 170 0 1 0 560 30", 50, "#FFFFFF70").At(0, -200), Stroke("M 330 -90 A 620 170 0 1 0 560 30", 20, "#FFFFFFD0").At(0, -200),
            Friend("jun", 480, Pose.Row, 1, -250), Friend("pip", -420, Pose.Head, 1.7f, -700).Feels(Feeling.Laughs).Floating(), Pic("💫", -420, 300, 260).Floating(), Waves(Mood.Evening, -430))),
        ("mum", "Welcome home! What did you buy in Japan?",
            View(new(Place.Park, Mood.Evening), 1.4f, 100, 60, Friend("mum", 470, Pose.Hold, 1.35f, -560, "🥪"), Friend("pip", -600, Pose.Laugh, 1.5f, -520),
            Friend("jun", -120, Pose.Laugh, 1.35f, -500))));
}
