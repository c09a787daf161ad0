/*
 * Builds the lesson's theatre quiz: a show is recalled, twelve short scenes each give somebody a
 * feeling, and eight riddles ask for eight of those feelings. V4 hands everything to AskedPages.Of
 * in one nested expression, so nothing is stored and each call builds the scenes anew. The red
 * seats, the theatre box, the popcorn box and the trumpeter come from static helpers that only
 * return nodes. What stands later in a list covers what stands before it, so the order of the
 * pieces is part of the picture. The word for a feeling ties a riddle to its scene.
 */
namespace Kestova.Camps;

// The evening in the theatre: how everybody was, before the curtain, behind it and in the seats.
public sealed partial class C8_L02
{
    // A lap is as high as whoever sits there is large.
    static Node[] Seats(int count, float step = 400, float lap = -120) =>
    [
        Box(0, 160, 2000, 1100, 0, "#4A1733", "#8E2F4C"),
        .. SideBySide(3, 640).SelectMany(x => new[] { Pic("soft light", x, 360, 620), Oval(x, 360, 70, 100, "#FFF1C4", "#FFC95A") }),
        .. SideBySide(7, 300).Select(x => Box(x, 90, 260, 330, 60, "#A53350", "#7A2340")),
        .. SideBySide(count, step).SelectMany(x => new[] { Box(x, lap + 150, step - 50, 460, 70, "#E5484D", "#B8323A"), Box(x, (lap - 360) / 2, step - 70, lap + 240, 20, "#93283A", "#6E1E33"), Box(x, lap - 45, step - 20, 110, 50, "#F06A6E", "#C23A43") }),
        Box(0, -425, 2000, 310, 0, "#6E2A45", "#4A1830"),
    ];

    // Whoever sits there has it alone.
    static Node InTheBox(params IEnumerable<Node> there) => Page(Place.Room,
    [
        Box(0, 160, 2000, 1100, 0, "#4A1733", "#8E2F4C"), .. new[] { -900f, 900 }.Select(x => Box(x, 140, 240, 900, 60, "#E5484D", "#A92F3D")),
        Box(0, 40, 760, 800, 110, "#E5484D", "#B8323A"), .. there,
        Box(0, -440, 2000, 300, 0, "#C23A4B", "#8A2238"), Box(0, -290, 2000, 50, 20, "#F2C14E", "#C98F2E"),
    ]).Bare();

    // Nothing is in it any more.
    internal static Node EmptyBox(float x, float y) => AsOne(
        [.. SideBySide(5, 46).Select((at, i) => Box(at, 0, 47, 230, 4, i % 2 == 0 ? "#F0555A" : "#FFFFFF")), Oval(0, 115, 232, 70, "#FFFFFF"), Oval(0, 113, 204, 50, "#5A2430")]).At(x, y);

    /// <summary>
    /// The height -270 is the top edge of the dark strip that Seats draws below the chairs: centre
    /// -425, height 310, so -425 + 155. x has to be a place that SideBySide gave to a seat, so with
    /// a step of 510 Fox sits at 510. The lap is not set here: a larger guest needs a higher lap in
    /// the call to Seats. There, the front of a chair runs from -300 to lap - 60 whatever the lap
    /// is, for example up to -70 for a lap of -10.
    /// </summary>
    static Node Seated(string who, float x, Feeling feeling, Pose pose = Pose.Sit, float size = 1.1f, Sprite? holds = null) => Friend(who, x, pose, size, -270, holds).Feels(feeling);

    // One sees all of his trumpet, and what is in it.
    static Node Trumpeter(float x, float size, float y = Ground, Feeling feels = Feeling.None) =>
        AsOne(Friend("panda", x, Pose.PlayTheTrumpet, size, y, "empty hands").FacingRight().Feels(feels), Pic("🎺", x + 285 * size, y + 375 * size, 400 * size).Turned(-38));

    /// <summary>
    /// A scene has its word, its sentence, a picture and a second picture that may be null. The
    /// four with null, bored, tired, worried and happy, are also the four that no riddle asks for,
    /// and a renamed word has to change in both lists. Some numbers hang together: the stairs share
    /// the bottom -500 while their tops climb by 84 from -340 to -4, and Snail lies on the fifth at
    /// 480. Mouse turns happy at 1, just when the cat's .1 + .9 is over. The fish comes before
    /// Panda, so the trumpet covers part of it.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L02_V4(), Place.Theatre,
        ("Last night was our big show. Look at the faces!", Page(Place.Theatre,
            Friend("mei", -680, Pose.Beckon, 1.15f), Friend("rabbit", -310, Pose.Sing, 1.1f), Friend("pip", 30, Pose.Dance, 1.1f), Trumpeter(390, 1.15f))),
        [
            ("nervous", "Rabbit was nervous before her song.",
                View(Place.Theatre, 1.3f, 200, 60, Friend("rabbit", 0, Pose.Hold, 1.25f, holds: "🎤").Feels(Feeling.Scared).Trembles()),
                View(Place.Theatre, 1.6f, 200, 60, Friend("rabbit", 0, Pose.Mouth, 1.5f, -520).Feels(Feeling.Scared).Trembles(.1f).Meant())),
            ("confused", "Fox was confused. He was on the wrong stage!",
                Page(Place.Circus, Friend("fox", -300, Pose.Think, 1.2f).Feels(Feeling.Surprised), Friend("🐘", 460, Pose.Dance, 1.25f)),
                View(Place.Circus, 1.2f, 0, 60, Pic("🐘", 400, -40, 700).Hops(), Friend("fox", -330, Pose.Shrug, 1.5f, -470).Feels(Feeling.Surprised))),
            ("proud", "Dad was proud of Mei.",
                Page(Place.Theatre, Friend("mei", 330, Pose.Bow, 1.15f), Friend("dad", -360, Pose.Clap, 1.15f).Feels(Feeling.Proud)),
                View(Place.Theatre, 1.2f, -100, 40, Friend("mei", 290, Pose.Hold, 1.4f, -430, "🏆"), Friend("dad", -280, Pose.Promise, 1.25f, -440).Feels(Feeling.Proud), Pic("❤️", 30, 300, 220))),
            ("lonely", "Mouse was lonely in the last row.",
                Page(Place.Room, [.. Seats(3, 590, -10), Seated("mouse", 0, Feeling.Sad, size: 1.7f)]).Bare(),
                Page(Place.Room, [.. Seats(3, 590, -10), Seated("mouse", 0, Feeling.Sad, size: 1.7f).Feels(Feeling.Happy, 1), Friend("🐈", 1700, Pose.Sit, 1.3f, -40).Moves(590, -40, .1f, .9f)]).Bare()),
            ("calm", "Owl was calm. Her tea was hot.",
                InTheBox(Friend("owl", 0, Pose.Hold, 1.6f, -440, "tea").Feels(Feeling.Content).Meant()),
                InTheBox(Friend("owl", 0, Pose.Drink, 1.6f, -440, "tea").Feels(Feeling.Content).Meant(), Pic("🥁", -620, -90, 400).Hops(), Pic("🐟", 1150, 700, 340).Moves(620, -150, .1f, .8f))),
            ("bored", "Jun was bored. The speech was so long!",
                // A spider has had time for a web.
                Page(Place.Room, [.. Seats(3, 590, -10), Seated("jun", 0, Feeling.Bored, Pose.SitOnTheGround, 1.35f), Pic("🕸️", 400, 290, 330), Pic("🕷️", 400, 500, 130).Moves(400, 60, .2f, 1.6f)]).Bare(), null),
            ("tired", "Snail was tired after five stairs.",
                Page(Place.Theatre, [.. Enumerable.Range(0, 5).Select(i => Box(-560 + i * 260, -420 + i * 42, 262, 160 + i * 84, 6, "#E5705A", "#A9404A")), Friend("snail", 480, Pose.Lie, 1.1f, -172).Feels(Feeling.Tired).Meant(), Pic("💦", 300, 210, 200)]), null),
            ("hungry", "Bear was hungry. His popcorn was gone.",
                InTheBox(Friend("bear", -40, Pose.Think, 1.5f, -590).Feels(Feeling.Hungry).Meant(), EmptyBox(470, -150), Pic("crumbs", 650, -250, 160)),
                InTheBox(Friend("bear", -40, Pose.Think, 1.5f, -590).Feels(Feeling.Hungry).Trembles(.1f).Meant(),
                    EmptyBox(470, -150), Friend("mouse", 470, Pose.Ears, .9f, -60).Feels(Feeling.Surprised).Comes(.3f))),
            ("worried", "Mum was worried. Where was her hat?",
                View(Place.Theatre, 1.2f, 0, 40, Friend("mum", -380, Pose.Head, 1.3f, -480).Feels(Feeling.Worried), Friend("🐘", 400, Pose.Dance, 1.25f, wears: "👒")), null),
            ("scared", "Pip was scared of the big drum.",
                View(Place.Theatre, 1.2f, -200, 40, Friend("pip", -330, Pose.Ears, 1.2f).Feels(Feeling.Scared), Pic("🥁", 350, -80, 620)),
                View(Place.Theatre, 1.4f, 200, 40, Pic("🥁", 560, -120, 560).Hops(), Box(-560, 130, 80, 1180, 20, "#8A4F3C", "#6E3B2E"), Box(210, -110, 80, 700, 20, "#8A4F3C", "#6E3B2E"),
                    Box(-175, 270, 880, 90, 30, "#A5604A", "#8A4F3C"), Box(-140, 350, 760, 90, 45, "#E5484D", "#B8323A"),
                    Friend("pip", -175, Pose.Ears, 1.32f, -450).Feels(Feeling.Scared).Trembles(.1f))),
            ("happy", "Grandma was happy about the flowers.",
                View(Place.Theatre, 1.2f, 100, 40, [Friend("grandma", 0, Pose.Hold, 1.45f, -480, "💐").Feels(Feeling.Happy),
                    .. new[] { ("🌹", -560), ("🌷", -330), ("🌻", 360), ("🌹", 590) }.Select((flower, i) => Pic(flower.Item1, flower.Item2, 660, 250).Moves(flower.Item2, -300, .1f + i * .3f, .7f))]), null),
            ("surprised", "Panda was surprised. There was a fish in his trumpet!",
                View(Place.Theatre, 1.2f, 100, 40, Pic("🐟", 375, 113, 330).Mirrored(), Trumpeter(-330, 1.4f, -430, Feeling.Surprised)),
                // He plays for row one.
                Page(Place.Room, [.. Seats(3, 510, -10), Box(-430, -450, 1120, 330, 20, "#C98E5C", "#8F5C38"), Trumpeter(-430, 1.3f, -290, Feeling.Surprised),
                    Seated("fox", 510, Feeling.Surprised, size: 1.05f).PutsOn("🐟"), Pic("💦", 310, 300, 200)]).Bare()),
        ],
        ("Boom, boom! She was under her chair.", "scared", "She's small and yellow."),
        ("His tummy was louder than the music.", "hungry", "He likes cake, too."),
        ("All the seats next to her were empty.", "lonely", "Look in the last row."),
        ("\"That's my girl!\" Who was that?", "proud", "He's Mei's dad."),
        ("Was this a circus or a theatre? Who wasn't sure?", "confused", "He's orange."),
        ("Her heart was very loud before the song.", "nervous", "She has long ears."),
        ("A fish? A drum? / \"More tea, please.\" Who was that?", "calm", "She has big eyes."),
        ("The front row was wet after his song. Who was it?", "surprised", "He has a trumpet."));
}
