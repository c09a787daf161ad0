namespace Kestova.Camps;

// Whatever two words make is there for a moment, as large as life.
public sealed partial class C9_L18
{
    // For each pair of the picnic.
    static Node[] Joined() =>
    [
        View(Place.Snow, Mood.Day, 1.3f, Pic("⛄", 130, -20, 880), Friend("fox", -560, Pose.Shoulders, 1.1f, -410).Trembles()),
        View(Place.Beach, Mood.Day, 1.3f, Pic(Sandcastle, 160, -60, 760), Friend("bear", -560, Pose.Stand, 1.15f, -410).Feels(Feeling.Shy)),
        View(Place.Kitchen, Mood.Day, 1.3f, Pic("🍞", 200, 60, 430).Moves(330, 160, .1f, 1.2f), Pic("🦋", 200, 310, 460).Moves(330, 410, .1f, 1.2f), Friend("fox", -480, Pose.Jump, 1.2f, -410).Feels(Feeling.Surprised)),
        View(Place.Playground, Mood.Day, 1.3f, Friend("bear", -460, Pose.Kick, 1.2f, -410).FacingRight(), Pic("⚽", -100, -220, 260).Moves(560, 60, .2f, .5f), Pic("🥅", 560, -90, 640)),
        View(Place.Garden, Mood.Day, 1.3f, Pic("🌻", 230, 0, 980), Friend("jun", -400, Pose.PointUp, 1, -410)),
        View(Place.Bathroom, Mood.Day, 1.3f, Friend("mouse", 0, Pose.BrushTeeth, 1.8f, -430), Pic("🫧", 520, 200, 330).Comes(.2f)),
        View(Place.Street, Mood.Rain, 1.3f, Pic("puddle", 60, -350, 900), Friend("pip", 60, Pose.Jump, 1.5f, -330).Dressed("#FFC93C", "#FFC93C")),
        View(Place.Party, Mood.Day, 1.3f, [Friend("bear", -330, Pose.Eat, 1.4f, -420, Cupcake), .. InRows(6, 3, 230, 220, 440, -190).Select((at, i) => Pic(Cupcake, at.X, at.Y, 250).Comes(.1f + i * .1f))]),
    ];

    // For what Pip joins.
    static Node[] AtPips() =>
    [
        View(Place.UnderSea, Mood.Day, 1.3f, Pic("starfish", 0, 0, 900).Wobbles(12, .1f).Wobbles(12, .9f)),
        View(Place.Jungle, Mood.Day, 1.3f, Pic("waterfall", 130, 30, 1080), Friend("panda", 130, Pose.Head, 1.2f, -420)),
        View(Place.Library, Mood.Day, 1.3f, Friend("owl", 330, Pose.Hush, 1.3f, -420), Friend("fox", -330, Pose.Read, 1.25f, -420)),
        View(Place.Meadow, Mood.Rain, 1.3f, AsOne(new[] { "#F2545B", "#FF9F4A", "#FFD84A", "#7CCB63", "#5CB9F0", "#9A7BE8" }.Select((colour, i) => Bow(860 - i * 62, colour))),
            Friend("rabbit", -330, Pose.Cheer, 1.1f, -410), Friend("mouse", 380, Pose.PointUp, 1.1f, -410)),
        View(Place.Bedroom, Mood.Night, 1.3f, Friend("pip", 60, Pose.SleepInBed, 1.5f, -430), Pic("💤", -160, 330, 300)),
    ];

    // From hill to hill.
    static Node Bow(float radius, Color colour) => Stroke($"M {-radius} 0 A {radius} {radius * .8f:0} 0 0 1 {radius} 0", 64, colour).At(0, -260);

    // And for the last lines.
    static Node[] Finished() =>
    [
        View(Place.Street, Mood.Rain, 1.3f, Friend("pip", -60, Pose.Dance, 1.5f, -430).Dressed("#FFC93C", "#FFC93C"), Friend("fox", 560, Pose.Head, 1.1f, -410).Feels(Feeling.Sad)),
        View(Place.Beach, Mood.Day, 1.3f, Pic(Sandcastle, 330, -60, 760).Wobbles(5, .8f), Pic("🌊", -900, -60, 800).Moves(-330, 0, .1f, .9f), Friend("bear", 800, Pose.Head, .8f, -410).Feels(Feeling.Surprised)),
        View(Place.Meadow, Mood.Evening, 1.3f, Pic("🦋", 0, 90, 880).Wobbles(9, .1f).Wobbles(9, .8f)),
        View(Place.Playground, Mood.Evening, 1.3f, Friend("jun", -520, Pose.Run, 1.15f, -410).FacingRight(), Friend("mei", 560, Pose.Run, 1.15f, -410), Pic("⚽", 0, -190, 330).Bobs(0, 200, .1f)),
        View(Place.Hills, Mood.Night, 1.3f, Pic("🌕", 430, 260, 480), Friend("owl", -130, Pose.Read, 1.5f, -430)),
        View(Place.Garden, Mood.Snow, 1.3f, Pic("⛄", 230, -60, 800), Friend("rabbit", -430, Pose.Beg, 1.2f, -410).Feels(Feeling.Hungry)),
        View(Place.Market, Mood.Day, 1.3f, Friend("mum", -430, Pose.Clap, 1.3f, -420), Pic("📱", 300, 90, 300).Wobbles(9, .1f).Wobbles(9, .9f), Pic(Handbag, 300, -110, 640), Pic("🎵", 640, 300, 200)),
        View(Place.LivingRoom, Mood.Day, 1.3f, Pic(Goldfish, 130, -40, 860), Friend("🐈", -600, Pose.Sit, 1.2f, -410)),
        View(Place.Bathroom, Mood.Evening, 1.3f, Friend("jun", 0, Pose.BrushTeeth, 1.4f, -430), Pic("💤", 480, 260, 260)),
        View(Place.Party, Mood.Day, 1.3f, Pic(Cupcake, 130, -100, 760), Pic("🕯️", 130, 380, 260), Friend("mouse", -560, Pose.Clap, 1.2f, -410)),
    ];
}
