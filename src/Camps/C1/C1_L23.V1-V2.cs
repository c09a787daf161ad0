/*
 * Tells a story in twelve spoken lines and then sends a bird along the six words. V1 pairs each
 * line with a picture made by its own method, and those methods share VansSide, Van and Drops. V2
 * keeps the tour that Tour builds but hides it, and lays pages over it. PagesOfTheWay compares the
 * hidden traveller with the hidden stops and shows the page of the nearest one, so the order of
 * stops and pages must be the same.
 */
namespace Kestova.Camps;

// Six friends, one umbrella, and a van; and what the bird does on its way through the letters.
public sealed partial class C1_L23
{
    /// <summary>
    /// The time is optional; left out, the splash is there from 0.
    /// </summary>
    static Node Drops(float x, float y, float size, float at = 0) => Pic("💦", x, y, size).Comes(at);

    /// <summary>
    /// Six groups of two lines, and a line carries its own picture, built as soon as V1 is called.
    /// The speaker's string may add a feeling after the name, as in "pip scared". The pictures
    /// follow one umbrella from the bear to the snail, so a changed order would break the tale: it
    /// must be upside down as the panda's bath before the van comes, and be left over when all six
    /// are inside.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            (zebra, "Beep, beep! I'm Zebra.", ThroughThePuddle()),
            (zebra, "This is my van. I like rain!", ZebraLeansOut()),
        ],
        [
            ("pip scared", "Oh no! Water, water, water!", PipInThePuddle()),
            ("fox sad", "My tail is all wet! Bye-bye, fish!", FishInTheTail()),
        ],
        [
            ("bear proud", "Look! I have an umbrella!", BearsUmbrella()),
            ("rabbit surprised", "One umbrella? There are six of us!", RabbitCounts()),
        ],
        [
            ("mouse", "All under the umbrella! One, two, three …", UnderTheUmbrella()),
            ("panda sad", "Oof! I'm too big!", PandasBath()),
        ],
        [
            ("pip happy", "I see a van! Beep, beep!", LightsInTheRain()),
            (zebra, "Come in! There's room for six!", ThroughTheDoor()),
        ],
        [
            ("pip", "And who has the umbrella now?", PipLooksOut()),
            ("snail proud", "Me! Bye-bye!", TheSnailOvertakes()),
        ])
        .Speaks(zebra, with: "mum");

    // The frog had just opened its leaf.
    static Node ThroughThePuddle() => View(Wet(Place.Street), 1.25f, 0, 60,
        Van(1700, 980).Moves(260, 62, 0, 1),
        Friend("🐸", -620, Pose.Hold, .95f, -350, "🍃").Feels(Feeling.Surprised, .8f),
        Pic("🌊", 900, -190, 500).Moves(-270, -190, 0, 1.1f));

    // The van's side fills the picture.
    static Node ZebraLeansOut() => View(Wet(Place.Street), 1.6f, 300, 0,
        VansSide(Friend(zebra, -60, Pose.Cheer, 1.9f, -560), Friend("🐌", 400, Pose.Wave, 1, -350)),
        Drops(-560, 330, 260, .6f));

    /// <summary>So near is the van that one sees one window, and who sits there.</summary>
    static Node VansSide(params IEnumerable<IPiece?> inside) => Group("van", 0, 0, 0, 0,
        Box(330, -240, 2260, 1480, 190, "#F7F1FF", "#CDBBEA"),
        Box(330, -420, 2260, 130, 0, "#9B7BE0", "#7F5FC8"),
        Group("window", 60, 110, 1180, 690, [new Shape { Color = "#FFE9B0", Bottom = "#F6B979", Radius = 110, Touchable = false }, new Mask { Radius = 110 }, .. inside]),
        Box(60, 110, 1220, 730, 130, Color.Clear).Edged(34, "#7F5FC8"),
        Cut("M -40 0 H 60 L -60 300 H -160 Z", 8, "#FFFFFF50").At(-330, 330));

    /// <summary>
    /// Pip and the duck come before the water in the list, so it covers their lower parts. The
    /// water reaches up to about -490 + 280 = -210, and the duck's square down to -120 - 165 =
    /// -285, so it sits in it and not on top. Swell and reeds follow and lie in front.
    /// </summary>
    static Node PipInThePuddle() => View(Wet(Place.Park), 1.5f, -260, 40,
        Friend("pip", -60, Pose.Cheer, 2, -760).Looks(7, -6),
        Pic("rubber-duck", 700, -120, 330).Moves(380, -130, .2f, 2).Wobbles(8, .3f),
        Stretched("scenery/sea", 0, -490, 2000, 560),
        Pic("scenery/swell", -60, -235, 900),
        Near("reeds", -830, -250, 520));

    // It has lived there for a while.
    static Node FishInTheTail() => View(Wet(Place.Forest), 1.3f, 120, 20,
        Friend("fox", -190, Pose.Ears, 1.6f, -560).Looks(8, -4).Turns(-4, .4f, .12f).Turns(4, .55f, .2f).Turns(-4, .8f, .2f).Turns(0, 1.05f, .2f),
        Drops(330, 210, 260, .5f),
        Pic("🐟", 90, -200, 260).Moves(560, 160, .5f, .6f).Turns(-40, .5f, .6f),
        Near("bluebells", -780, -330, 560));

    /// <summary>
    /// Here the umbrella is handed to Friend as the thing to hold, so it has no position of its
    /// own; the later pictures place it by numbers.
    /// </summary>
    static Node BearsUmbrella() => View(Wet(Place.Park), 1.3f, 0, 60,
        Friend("bear", 90, Pose.Hold, 1.45f, -540, Umbrella),
        Near("wildflowers", -800, -380, 700)).Bare(Furnishing.Pond);

    // Those who are wet sit on a long bench behind her.
    static Node RabbitCounts() => View(Wet(Place.Park), 1.6f, -280, 60,
    [
        AsOne(SideBySide(2, 1000).Select(x => Plank(330 + x, -260, 44, 240))), Plank(330, -60, 1200, 70), Plank(330, -190, 1240, 50),
        .. new[] { ("panda", 700, .95f), ("fox", 440, .9f), ("pip", 210, .85f), ("bear", -40, .95f) }.Select(who => Friend(who.Item1, who.Item2, Pose.Sit, who.Item3, -330).Feels(Feeling.Sad).Looks(-6, 4)),
        Friend("mouse", 440, Pose.Sit, .55f, 125).Feels(Feeling.Sad),
        Friend("rabbit", -560, Pose.Count, 1.6f, -660).Looks(8),
    ]).Bare(Furnishing.Pond);

    /// <summary>
    /// The umbrella is first in the list, so all five stand in front of it. The panda is missing
    /// because the next line and picture are about not fitting under it.
    /// </summary>
    static Node UnderTheUmbrella() => View(Wet(Place.Meadow), 1.5f, 0, -60,
        Pic(Umbrella, 0, 70, 1500),
        Friend("rabbit", 350, Pose.Hold, 1.15f, -500).Feels(Feeling.Happy).Looks(-8),
        Friend("bear", -280, Pose.Hold, 1.3f, -560).Feels(Feeling.Happy),
        Friend("fox", -590, Pose.Push, 1.15f, -470).AtIt(),
        Friend("pip", 120, Pose.Stand, 1.15f, -470).Feels(Feeling.Laughs),
        Friend("mouse", 600, Pose.Pull, .9f, -340).AtIt());

    // The wind has turned it over, and now it is a bath.
    static Node PandasBath() => View(Wet(Place.Park), 1.4f, 300, 40,
        Friend("panda", -30, Pose.Shrug, 1.55f, -640),
        Group("bath", 0, 360, 0, 0, Pic("rubber-duck", 0, 60, 190), Pic(Umbrella, 0, 0, 560).Turned(180)).Wobbles(5, .4f),
        Near("bush", 800, -330, 700),
        Friend("mouse", 660, Pose.Laugh, .6f, -150));

    /// <summary>
    /// Wet would give rain alone, so the two moods are joined here. At lifts the van from the
    /// height Van chooses, 330 * .4 - 335 = -203, to 60 on the far, narrow part of the road, and
    /// growing makes it seem to come nearer. The glow stands before the van in the list and so
    /// shines from behind it.
    /// </summary>
    static Node LightsInTheRain() => View(Place.Hills, Mood.Night | Mood.Rain, 1.2f, 0, 60,
        Cut("M -60 0 H 60 C 90 160 520 260 900 620 H -700 C -300 300 -90 160 -60 0 Z", 20, "#8F86B8", "#6B6296").At(250, -60),
        Glow(250, 40, 760),
        Van(250, 330).At(250, 60).Grows(1.5f, .2f, 3),
        Friend("pip", -520, Pose.Point, 1.6f, -640).Looks(8, 2));

    // Out of the dry van we see how wet they are.
    static Node ThroughTheDoor() => Page(Wet(Place.Street),
        Friend("rabbit", -90, Pose.Stand, 1.3f, -380).Feels(Feeling.Happy),
        Friend("panda", 280, Pose.Stand, 1.25f, -450).Feels(Feeling.Happy),
        Friend("bear", -470, Pose.Stand, 1.25f, -450).Feels(Feeling.Happy),
        Friend("fox", -270, Pose.Clap, 1, -550),
        Friend("pip", 100, Pose.Clap, 1, -500),
        Box(0, 30, 2280, 1670, 560, Color.Clear).Edged(400, "#F2A65E"),
        Box(0, 30, 1520, 910, 190, Color.Clear).Edged(36, "#7F5FC8"),
        Friend(zebra, 710, Pose.Wave, 1.5f, -350),
        Friend("mouse", -700, Pose.Sit, .9f, -300).Feels(Feeling.Laughs));

    /// <summary>
    /// The friends are placed from the middle of the window, not of the picture, and its mask cuts
    /// off what hangs below. Sized and At then move the whole side: the window's middle goes from
    /// 60, 110 to 60 * 1.35 - 160 = -79 and 110 * 1.35 - 90 = 58.5.
    /// </summary>
    static Node PipLooksOut() => View(Place.Hills, 1.4f, 300, 0,
        VansSide(
            Friend("bear", 330, Pose.Stand, 1.3f, -520).Feels(Feeling.Happy),
            Friend("fox", -390, Pose.Stand, 1.2f, -490).Feels(Feeling.Happy),
            Friend("pip", -30, Pose.Eyes, 1.6f, -640).Feels(Feeling.Surprised).Looks(8, -6)).Sized(1.35f).At(-160, -90));

    /// <summary>
    /// Both go to the left, but the van covers 90 in 3 and the snail 560 in 2.5, and that makes the
    /// overtaking. Umbrella and snail are one group, so a single move carries both. With riders
    /// given, Van leaves out its driver.
    /// </summary>
    static Node TheSnailOvertakes() => View(Place.Hills, 1.2f, 0, 60,
        C1_L01.Rainbow().At(-260, -60),
        Van(-330, 420, friends).At(-330, -60).Moves(-420, -60, 0, 3),
        Group("snail", 760, 0, 0, 0,
            Pic(Umbrella, 40, 190, 640),
            Friend("🐌", 0, Pose.Cheer, 1.7f, -400)).Moves(200, 0, 0, 2.5f),
        Near("wildflowers", -780, -400, 700));

    // Each of the bird's places is a page.
    public Node V2()
    {
        var scene = Tour("🐦", Words);
        // Taken before the pages are added, because the code below counts on the traveller being
        // the last child and the stops coming before it. The copy also stays the same when the
        // scene gets its new child.
        var stops = scene.Children.ToArray();
        // Hidden and not destroyed: the positions are still read to choose the page.
        foreach (var stop in stops) stop.Opacity = 0;
        return scene.With(new Node("pages")
        {
            With =
            {
                new PagesOfTheWay { traveller = stops[^1], stops = stops[..^1] },
                BirdsPages(),
            },
        }.Fill());
    }

    /// <summary>
    /// In the order of Words, since page i is shown for stop i; a new word needs its page at the
    /// same index. Where the bird rides along, it shares a group with the van or the yo-yo, so one
    /// move carries both. Inside such a group positions count from the group, which is why the van
    /// is set to 0, 0 and loses the height Van gave it.
    /// </summary>
    static IEnumerable<Node> BirdsPages() =>
    [
        View(Wet(Place.Garden), 1.4f, 0, -80,
            Friend("🐸", 160, Pose.SitOnTheGround, .62f, -350).Looks(0, 8),
            Pic(Umbrella, 0, -120, 800).Floating(),
            Friend("🐦", 0, Pose.Sit, 1.05f, 170),
            Near("roses", -760, -330, 640)),
        View(Place.Hills, Mood.Evening, 1.3f, -200, 60,
            Group("ride", 1300, 20, 0, 0, Van(0, 980).At(0, 0), Friend("🐦", 120, Pose.Cheer, 1.1f, 130)).Moves(60, 20, 0, 1.2f),
            Pic("💨", 760, -180, 260).Comes(1.2f),
            Near("wildflowers", -800, -400, 700)),
        View(Place.Kitchen, 1.5f, 200, -60,
            Plank(0, -480, 2000, 320),
            Friend("🐦", 0, Pose.Cheer, 1.6f, -60),
            Pic("glass of water", 0, -170, 820),
            Drops(-300, 250, 260, 1.2f),
            Drops(330, 280, 200, 1.5f),
            Pic("🧼", 560, -230, 300)).Bare(),
        View(Place.Forest, Mood.Evening, 1.5f, 0, 40,
            Friend("fox", -150, Pose.Stand, 2, -940).Feels(Feeling.Happy).Looks(6, 8),
            Friend("🐦", -130, Pose.Bow, .95f, 160),
            Pic("walking letter X", 580, -80, 520).Comes(1.3f)),
        // Its string comes from up there, where Jun sits.
        View(Place.Playground, 1.3f, 0, 0,
            Near("crown", 420, 520, 1400),
            Stroke("M 0 0 C 300 -60 600 20 1100 -40", 70, "#9A6A4C", "#6E4434").At(0, 190),
            Friend("jun", 330, Pose.Sit, .75f, 140).Looks(-8, -8),
            Cord(Color.White, 10, new(150, 180), new(150, -130)),
            Group("yo-yo", 150, -150, 0, 0, Pic(YoYo, 0, 0, 400), Friend("🐦", -10, Pose.Cheer, .7f, 125))
                .Moves(150, -260, .1f, .5f).Moves(150, -130, .7f, .5f).Moves(150, -260, 1.3f, .5f).Moves(150, -130, 1.9f, .5f)),
        View(Place.Desert, Mood.Evening, 1.4f, 0, 0,
            Friend(zebra, 100, Pose.Stand, 3, -850).Looks(6, 6),
            Friend("🐦", 440, Pose.Cheer, 1.2f, -165).Wobbles(12, .2f, .4f).Wobbles(12, 1, .4f).Wobbles(12, 1.8f, .4f)),
    ];
}

/// <summary>Of its node's children the one shows whose stop the traveller has reached.</summary>
public sealed class PagesOfTheWay : Component
{
    /// <summary>
    /// Must be set before the node is shown, as V2 does; with stops to compare, null would throw in
    /// Turn.
    /// </summary>
    public Node? traveller;
    /// <summary>
    /// Sisters of the traveller, so that their positions are measured from the same parent and can
    /// be compared.
    /// </summary>
    public Node[] stops = [];

    /// <summary>
    /// Chooses a page at once, without waiting for the first frame.
    /// </summary>
    protected override void OnShown() => Turn();

    protected override void OnFrame() => Turn();

    /// <summary>
    /// The nearest stop wins, so the page turns halfway between two stops and not on arrival. With
    /// stops at x 0, 400 and 800 and the traveller at 250, the distances are 250, 150 and 550, and
    /// index 1 is shown. Of two equally near, the earlier is taken. Without stops MinBy gives null,
    /// and the index passed on is -1.
    /// </summary>
    void Turn() => Node.Children.ShowOnly(Array.IndexOf(stops, stops.MinBy(stop => Vector2.Distance(stop.Position, traveller!.Position))));
}
