/*
 * Tells a telephone call between Monkey and Rabbit in five pages. V3 hands Story one pair for each
 * page: the lines with their speakers, and the picture that goes with them. The first picture is
 * made by C2_L10.Call from two callers and their two places; the other four come from the static
 * methods below. The last page has both friends under way, each dressed for the other's weather.
 */
namespace Kestova.Camps;

// Monkey calls Rabbit: one has the sun, the other the snow, and each wants to have what the other has.
public sealed partial class C2_L15
{
    /// <summary>
    /// Both callers stand at x 0, each in the middle of a place of its own. Scarf, trembling and
    /// sun are added by V3 on the node that comes back.
    /// </summary>
    static Node Calls(string who) => Friend(who, 0, Pose.Phone, 1.2f);

    public Node V3() => Story(
        ([("🐵", "Hello, Rabbit! This is Monkey. What's the weather like?"), ("rabbit", "It's snowy, and it's very cold! Brrr!")],
            C2_L10.Call(Calls("🐵").With(Pic("☀️", 290, 330, 230)), Place.Jungle, Calls("rabbit").Wears(Clothes.Scarf).Trembles(3).Trembles(4.5f), Place.Snow)),
        ([("rabbit", "And you? What's the weather like?"), ("🐵", "It's sunny and hot!")], InTheJungle()),
        ([("rabbit", "Do you like snowy days?"), ("🐵 sad", "Yes, I do! But there's no snow here.")], ACoconutMan()),
        ([("rabbit", "And I like the sun! I have an idea …"), ("🐵", "Me, too! Goodbye!")], ABeachInTheSnow()),
        ([("🐵", "Hooray! I'm flying to the snow!"), ("rabbit", "And I'm flying to the sun!")], TheyPassEachOther()));

    // Even the crocodile needs a hat.
    static Node InTheJungle() => View(Place.Jungle, 1.5f, -200, 60,
        Pic("☀️", 560, 330, 420),
        Friend("🐵", -220, Pose.Phone, 1.6f, -600).Feels(Feeling.Tired),
        Oval(560, -400, 900, 260, "#8FD3FF", "#4C9BEA"),
        Friend("🐊", 560, Pose.Sleep, 1.2f, -400).Wears("👒", 0));

    /// <summary>
    /// The three coconuts share x 330 and shrink upwards from 420 to 250. The eyes at 295 and 365
    /// lie 35 to either side of that line, and nose and hat sit on it, so moving the figure means
    /// moving all of them.
    /// </summary>
    static Node ACoconutMan() => View(Place.Island, 1.4f, 200, 60,
        Friend("🐵", -430, Pose.Phone, 1.45f, -520).Feels(Feeling.Sad).Looks(8, 0),
        Pic("🥥", 330, -250, 420).Floating(),
        Pic("🥥", 330, 20, 330),
        Pic("🥥", 330, 230, 250),
        Oval(295, 255, 30, 38, Color.Ink),
        Oval(365, 255, 30, 38, Color.Ink),
        Pic("🥕", 330, 190, 120),
        Pic("🎩", 330, 390, 220));

    // The penguin has never seen anything like it.
    static Node ABeachInTheSnow() => View(Place.Snow, 1.5f, -200, 60,
        Pic("⛱️", 330, 10, 900).Floating(),
        Friend("rabbit", 120, Pose.Phone, 1.3f, -440, wears: "👒").Feels(Feeling.Happy).Does(Pose.Run, 3.4f),
        Friend("🐧", -430, Pose.Stand, 1, -400).FacingRight().Feels(Feeling.Surprised),
        Pic("snowdrift", 100, -450, 1700),
        // Monkey is still there.
        Group("far away", -735, 165, 400, 400, new Mask { Radius = 200 }, Landscape(Place.Jungle, .8f, 0, 0), Friend("🐵", 0, Pose.Phone, .64f, -215)),
        Box(-735, 165, 410, 410, 205, Color.Clear).Edged(20, Color.White));

    /// <summary>
    /// Each traveller is two nodes, one that walks with a suitcase and one that waves without it.
    /// At 2.6 the first leaves and the second appears, so the walk must end where the other stands:
    /// 290 for Monkey, -330 for Rabbit. The suitcases come at that same moment, set down beside
    /// them.
    /// </summary>
    static Node TheyPassEachOther() => View(Place.Airport, 1.3f, 0, 60,
        Friend("🐵", -1200, Pose.Carry, 1.35f, -440, "🧳").Wears(Clothes.Scarf).Walks(290).Leaves(2.6f),
        Friend("🐵", 290, Pose.Wave, 1.35f, -440).Wears(Clothes.Scarf).Appears(2.6f),
        Friend("rabbit", 1200, Pose.Carry, 1.4f, -440, "🧳", "👒").Walks(-330).Leaves(2.6f),
        Friend("rabbit", -330, Pose.Wave, 1.4f, -440, wears: "👒").Appears(2.6f),
        Pic("🧳", 620, -330, 260).Comes(2.6f),
        Pic("🧳", -660, -330, 260).Comes(2.6f));
}
