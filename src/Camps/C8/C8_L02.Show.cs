/*
 * Builds the theatre evening as one node: V4 gives AskedPages an opening, eight feelings with a
 * sentence and two pictures each, and eight questions that lead back to those feelings. The
 * helpers make the places. Seats paints a wall, lamps and chairs, and whoever is Seated has to
 * come after it in a page, or the chairs would cover them. FromTheBox does the opposite and paints
 * its rail after the figures: the rail's top is at -260, so a friend with feet at -660 is seen
 * only from there up, while a small one at -120 stands on the stage behind.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The evening in the theatre: how everybody was, before the curtain, behind it and in the seats.
public sealed partial class C8_L02
{
    // A lap is as high as whoever sits there is large.
    static Node[] Seats(int count, float step = 400, float lap = -120) =>
    [
        Box(0, 160, 2000, 1100, 0, "#4A1733", "#8E2F4C"),
        .. SideBySide(3, 760).SelectMany(x => new[] { Pic("soft light", x, 360, 620).Floating(), Oval(x, 360, 70, 100, "#FFF1C4", "#FFC95A") }),
        .. SideBySide(7, 300).Select(x => Box(x, 90, 260, 330, 60, "#A53350", "#7A2340")),
        .. SideBySide(count, step).SelectMany(x => new[] { Box(x, lap + 150, step - 50, 460, 70, "#E5484D", "#B8323A"), Box(x, (lap - 360) / 2, step - 70, lap + 240, 20, "#93283A", "#6E1E33"), Box(x, lap - 45, step - 20, 110, 50, "#F06A6E", "#C23A43") }),
        Box(0, -425, 2000, 310, 0, "#6E2A45", "#4A1830"),
    ];

    // Whoever sits there has the stage behind them.
    static Node FromTheBox(params IEnumerable<Node> there) => View(new(Place.Theatre), 1.1f, 0, 130,
        [.. there, Box(0, -430, 2000, 340, 0, "#C23A4B", "#8A2238"), Box(0, -256, 2000, 50, 20, "#F2C14E", "#C98F2E"), .. SideBySide(6, 340).Select(x => Oval(x, -300, 300, 110, "#E2586A", "#B32F45"))]);

    /// <summary>
    /// The feet stay at -270 whatever the size, so a larger friend needs a higher lap in Seats: the
    /// usual size of 1.1 goes with the usual lap of -120, and the mouse of 1.7 with a lap of -10.
    /// The x has to meet a chair, too. Seats(3, 590, -10) has chairs at -590, 0 and 590; the mouse
    /// sits on the middle one, and the cat in V4 comes to the one at 590. A caller may add a second
    /// feeling to the one set here, as V4 does when the mouse gets company.
    /// </summary>
    static Node Seated(string who, float x, Feeling feeling, Pose pose = Pose.Sit, float size = 1.1f, Sprite? holds = null) => Friend(who, x, pose, size, -270, holds).Feels(feeling);

    /// <summary>
    /// The word is the link between the two lists: each question names the feeling that answers it,
    /// and each of the eight feelings is asked for once, so a changed word has to change in both.
    /// The questions come in another order than the scenes. In a scene's second picture the story
    /// has gone on, and some questions tell of things that are only there: Pip under the chair, the
    /// drum and the fish beside Owl, the rabbit's hands on her mouth. Whoever changes a second
    /// picture should read its question again.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L02_V4(), Place.Theatre,
        ("Last night was our big show. Look at the faces!", Page(Place.Theatre,
            Friend("mei", -560, Pose.Beckon, 1.15f), Friend("panda", -130, Pose.PlayTheTrumpet, 1.1f), Friend("rabbit", 300, Pose.Sing, 1.1f), Friend("pip", 680, Pose.Dance, 1.1f))),
        [
            ("nervous", "Rabbit was nervous before her song.",
                View(new(Place.Theatre), 1.3f, 200, 60, Friend("rabbit", -60, Pose.Knees, 1.3f).Feels(Feeling.Scared).Trembles(), Pic("🎤", 430, -170, 420)),
                View(new(Place.Theatre), 1.6f, 200, 60, Friend("rabbit", 0, Pose.Mouth, 1.7f, -560).Feels(Feeling.Scared).Trembles(.1f).Meant())),
            ("confused", "Fox was confused. He was on the wrong stage!",
                Page(Place.Circus, Friend("fox", -300, Pose.Think, 1.2f).Feels(Feeling.Surprised), Pic("🎪", 460, 30, 640)),
                Page(Place.Circus, Pic("🐘", 430, -60, 640).Hops(), Friend("fox", -380, Pose.Shrug, 1.2f).Feels(Feeling.Surprised), Pic("❓", -40, 330, 210).Comes(.2f))),
            ("proud", "Dad was proud of Mei.",
                Page(Place.Theatre, Friend("mei", 330, Pose.Bow, 1.15f), Friend("dad", -360, Pose.Clap, 1.15f).Feels(Feeling.Proud)),
                View(new(Place.Theatre), 1.2f, -100, 40, Friend("mei", 300, Pose.Hold, 1.15f, holds: "🏆"), Friend("dad", -280, Pose.Cheer, 1.15f).Feels(Feeling.Proud), Pic("❤️", 20, 360, 200).Comes(.2f))),
            ("lonely", "Mouse was lonely in the last row.",
                Page(Place.Room, [.. Seats(3, 590, -10), Seated("mouse", 0, Feeling.Sad, size: 1.7f)]).Bare(),
                Page(Place.Room, [.. Seats(3, 590, -10), Seated("mouse", 0, Feeling.Sad, size: 1.7f).Feels(Feeling.Happy, 1), Friend("🐈", 1200, Pose.Sit, 1.3f, -40).Moves(590, -40, .1f, .9f)]).Bare()),
            ("calm", "Owl was calm. Her tea was hot.",
                FromTheBox(Friend("panda", -520, Pose.PlayTheTrumpet, .6f, -120), Friend("owl", 200, Pose.Stand, 1.7f, -660).Feels(Feeling.Content), Pic("tea", 600, -130, 300).Floating()),
                FromTheBox(Pic("🥁", -420, 60, 380).Hops(), Friend("owl", 200, Pose.Drink, 1.7f, -660, "tea").Feels(Feeling.Content), Pic("🐟", 1150, 700, 300).Moves(620, 190, .1f, .8f))),
            ("hungry", "Bear was hungry. His popcorn was gone.",
                FromTheBox(Friend("rabbit", 460, Pose.Sing, .6f, -120), Friend("bear", -200, Pose.Think, 1.6f, -660).Feels(Feeling.Hungry), Pic("🍿", 330, -190, 260).Turned(100)),
                FromTheBox(Friend("rabbit", 620, Pose.Ears, .6f, -120).Feels(Feeling.Surprised), Friend("bear", -60, Pose.Think, 1.6f, -660).Feels(Feeling.Hungry).Trembles(.1f),
                    Friend("mouse", 420, Pose.Ears, 1.2f, -480).Feels(Feeling.Surprised), Friend("jun", -560, Pose.Ears, 1.2f, -560).Feels(Feeling.Surprised))),
            ("scared", "Pip was scared of the big drum.",
                View(new(Place.Theatre), 1.2f, -200, 40, Friend("pip", -330, Pose.Ears, 1.2f).Feels(Feeling.Scared), Pic("🥁", 350, -80, 620)),
                View(new(Place.Theatre), 1.4f, 200, 40, Pic("🥁", 640, -120, 500).Hops(), Box(-560, 130, 80, 1180, 20, "#8A4F3C", "#6E3B2E"), Box(210, -150, 80, 620, 20, "#8A4F3C", "#6E3B2E"),
                    Box(-175, 190, 880, 90, 30, "#A5604A", "#8A4F3C"), Box(-140, 270, 760, 90, 45, "#E5484D", "#B8323A"),
                    Friend("pip", -175, Pose.Ears, 1.02f, -440).Feels(Feeling.Scared).Trembles(.1f))),
            ("surprised", "Panda was surprised. There was a fish in his trumpet!",
                Page(Place.Theatre, Friend("panda", -260, Pose.Hold, 1.2f, holds: "🎺").Feels(Feeling.Surprised), Pic("🐟", 200, 60, 260).Hops()),
                View(new(Place.Theatre), 1.2f, 100, 40, Friend("panda", -400, Pose.PlayTheTrumpet, 1.2f), Pic("💦", -20, 130, 330).Turned(-20),
                    Friend("fox", 330, Pose.Shrug, 1.05f).Feels(Feeling.Surprised).PutsOn("🐟"), Friend("rabbit", 720, Pose.Laugh, .95f))),
        ],
        ("Boom, boom! She was under her chair.", "scared", "She's small and yellow."),
        ("His tummy was louder than the music.", "hungry", "He likes cake, too."),
        ("All the seats next to her were empty.", "lonely", "Look in the last row."),
        ("\"That's my girl!\" Who was that?", "proud", "It was Mei's song, too."),
        ("Was this a circus or a theatre? Who wasn't sure?", "confused", "He's orange."),
        ("Her hands were on her mouth before the song.", "nervous", "She has long ears."),
        ("A fish? A drum? / \"More tea, please.\" Who was that?", "calm", "She has big eyes."),
        ("Row one was wet after his song. Who was it?", "surprised", "He has a trumpet."));
}
