/*
 * Builds a story about making dumplings in six pages, followed by a song of four lines with a
 * picture for each. V4 gives Tell the spoken lines, then makes the music, voices, texts and
 * pictures of the song from one table, so that they stay in step. Pages change by timed calls
 * chained to a piece: Moves takes a start and a length, Comes and Leaves a moment. Where one
 * picture turns into another, the moments of both have to be the same.
 */
namespace Kestova.Camps;

// Mum and Mei make dumplings. One of them would rather laugh than be eaten.
public sealed partial class C2_L16
{
    public Node V4()
    {
        // Six lines for the six pages that Scene gets below, matched by position.
        var part = new C2_L16_V4();
        Tell(part,
            ("mum", "We're making dumplings. Wash your hands!"),
            ("mum", "Meat and herbs go into the bowl."),
            ("mei", "One little spoonful, and I close it."),
            ("mei", "One, two, three dumplings! Look, Mum!"),
            ("mum", "Now they go into the hot water."),
            ("mei", "Chopsticks, please! It's dinner time!"));
        (string Singer, string Line, Func<Node> Page)[] song =
        [
            ("mei", "Breakfast, breakfast! One warm egg.", InTheEgg),
            ("mum", "Lunchtime, lunchtime! Rice for me.", InTheRice),
            ("mei", "Dinner, dinner! Chopsticks, please!", OnTheMoon),
            ("mum", "Dumplings, dumplings! One, two, three!", InTheBowl),
        ];
        // The sheet has to exist before the pages of the song, because they take their Dance from
        // it.
        var sheet = new SongSheet("mei,mum", "lantern", [.. song.Select(s => s.Line)], hasEcho: false, isShort: true);
        (part.song, part.songaudio) = (sheet.Music, [.. sheet.Lines.Select(l => l.Voice)]);
        // Text, voice and page of a line share one index, as all three are made from song in its
        // order. A line added to the table brings all of them along.
        part.song_txt = [.. song.Select(s => s.Line)];
        // Page is a function, so a picture is drawn here, when the sheet is ready, and not while
        // the table is being written.
        part.songtrans = new Node("song") { With = { song.Select(line => Later(line.Page().With(sheet.Dance))) } }.Fill();
        // The song comes after the six story pages and lies inside one node, so it counts as a
        // single entry here.
        return Scene(part, InTheFoam(), IntoTheBowl(), OneSpoon(), TheThirdOne(), TheySwim(), HardToCatch(), part.songtrans);
    }

    // The cat gets washed, too.
    static Node InTheFoam() => InTheKitchen(Mood.Day, 1.7f, 350,
        Friend("mum", 480, Pose.Wash, 1.25f, -430),
        Friend("mei", -430, Pose.Wash, 1.4f, -430),
        AsOne(Friend("🐈", 0, Pose.Sit, .75f, -130).Feels(Feeling.Surprised).Floating(), Bubble(0, 0, 370)).At(40, 120).Moves(60, 290, .6f, 4),
        Bubble(-820, 120, 180).Moves(-840, 400, .4f, 4),
        Bubble(860, -60, 230).Moves(850, 380, .2f, 5));

    /// <summary>
    /// Edge and gleam grow with the bubble: at 370 the edge is 11.1 wide and the gleam gets 18.5.
    /// The last two digits of each colour are its opacity, and they let the cat in InTheFoam show
    /// through. It is built around 0, 0 and placed at the end, so a caller can wrap it together
    /// with something inside and move both.
    /// </summary>
    static Node Bubble(float x, float y, float size) => AsOne(
        Oval(0, 0, size, size, "#E4F8FF50", "#8FC8FF70").Edged(size * .03f, "#FFFFFFB0"),
        Gleam(new(size, size), .78f, size * .05f)).At(x, y);

    // The cat would like to have it sooner.
    static Node IntoTheBowl() => InTheKitchen(Mood.Day, 1.5f, -200,
        Friend("mum", -590, Pose.Point, 1.35f, -520).FacingRight().Looks(8, -2),
        Friend("mei", 640, Pose.Clap, 1.35f, -500).Looks(-8, -2),
        Friend("🐈", 20, Pose.Stand, 1.1f, -170).Feels(Feeling.Hungry).Looks(0, -8).Floating(),
        NearTable(),
        Pic("plain-bowl", 20, -180, 640).Floating(),
        Pic("🥩", -330, 130, 290).Moves(-90, -30, .5f, .8f).Sounds("fx:pop", 1.2f),
        Pic("🌿", 360, 160, 290).Moves(130, -20, 1.4f, .8f).Sounds("fx:pop", 2.1f));

    /// <summary>
    /// Two swaps happen here. At 1.3 the dough leaves, the dumpling comes and Mei claps; at 3.4 the
    /// dumpling leaves, the laughing one comes and she is surprised. Both dumplings share place and
    /// size, 330, -60 and 580, so it looks like one that opens its mouth. Whoever shifts a moment
    /// has to shift it in all the calls that name it.
    /// </summary>
    static Node OneSpoon() => InTheKitchen(Mood.Day, 1.9f, -300,
        Friend("mei", -330, Pose.Hold, 1.4f, -430, "🥄").Looks(8, -6).Does(Pose.Clap, 1.3f).Feels(Feeling.Surprised, 3.4f),
        NearTable(),
        Stretched(Dough, 330, -150, 640, 330).Leaves(1.3f),
        Pic(TheDumpling, 330, -60, 580).Comes(1.3f).Leaves(3.4f),
        // It opens again, and laughs.
        Pic(Mouth, 330, -60, 580).Comes(3.4f).Wobbles(6, 3.8f).Wobbles(6, 4.6f));

    /// <summary>
    /// They arrive at .4, 1 and 1.6, one for each number Mei counts, and each is larger than the
    /// one before: 230, 290, 640.
    /// </summary>
    static Node TheThirdOne() => InTheKitchen(Mood.Day, 1.5f, 200,
        Friend("mum", -700, Pose.Head, 1.2f, -520).Feels(Feeling.Surprised).Looks(8, 4),
        Friend("mei", 430, Pose.Cheer, .95f, -150).Feels(Feeling.Proud).Floating(),
        NearTable(),
        Pic(Mouth, -380, -190, 230).Comes(.4f),
        Pic(TheDumpling, -110, -160, 290).Comes(1),
        Pic(TheDumpling, 420, -90, 640).Comes(1.6f));

    // One has brought a ring, and one its goggles.
    static Node TheySwim() => InTheKitchen(Mood.Evening, 1.4f, 0,
        Friend("mum", -430, Pose.Stand, 1.2f, -330).Looks(5, -8),
        Friend("mei", 420, Pose.Clap, 1.3f, -270).Looks(-5, -8),
        // They look down into a pot as wide as the table.
        Oval(0, -30, 1840, 420, "#FF8A8A", "#C93A50"),
        Oval(0, -40, 1700, 340, "#E9FBFF", "#8FD3EE"),
        Bubble(-690, -260, 130).Moves(-690, 10, 0, 2),
        Bubble(690, -280, 160).Moves(690, 10, .5f, 2),
        AsOne(Pic(Mouth, 0, 0, 360), Pic("🤿", 10, 70, 230)).At(-470, -170).Moves(-400, -20, 0, 3),
        AsOne(Pic(Mouth, 0, 20, 330), Pic("🛟", 0, -70, 330)).At(0, 20).Wobbles(8, .8f).Wobbles(8, 2),
        Pic(Mouth, 490, -190, 370).Turned(-24).Moves(400, -10, 0, 3),
        Cut("M -920 0 C -920 280 920 280 920 0 V 600 H -920 Z", 0, "#F2566E", "#A82840").At(0, -30),
        AsOne(SideBySide(3, 480).Select((x, i) => Stroke("M 0 0 q -60 -60 0 -120 t 0 -120", 30, "#FFFFFF90").At(x, 240 + i % 2 * 60).Bobs(0, 60, i * .4f, 1.2f))));

    /// <summary>
    /// The laughing dumpling hops three times, .9 apart, to the left, right and left again by -60,
    /// 70 and -40, so it seems to dodge the chopsticks.
    /// </summary>
    static Node HardToCatch() => InTheKitchen(Mood.Night, 1.5f, -300,
        Friend("mum", 690, Pose.Laugh, 1.2f, -500),
        Pic("soft light", 0, 60, 1300),
        Friend("mei", -480, Pose.Hold, 1.4f, -430, Chopsticks).Feels(Feeling.Hungry).Looks(8, -2),
        NearTable(),
        Plate(160, -200, 620),
        Dumpling(60, -170, 230),
        Dumpling(260, -170, 230, 10),
        Pic(Mouth, 160, 20, 270).Bobs(-60, 150, .8f).Bobs(70, 170, 1.7f).Bobs(-40, 150, 2.6f));

    /// <summary>
    /// Mei stands before the egg in the list, so its picture hides her lower half and she seems to
    /// sit in it.
    /// </summary>
    static Node InTheEgg() => View(Place.Hills, Mood.Evening, 1.4f, 0, -120,
        Pic("🌞", -560, 200, 400),
        Friend("mum", 600, Pose.Dance, 1.2f, -430),
        Friend("mei", -60, Pose.Sing, 1.1f, -130).Floating(),
        Pic(Egg, -60, -190, 760).Floating(),
        Near("wildflowers", -790, -360, 620));

    /// <summary>
    /// Mum is in the rice by the same order of pieces: she first, then the bowl over her.
    /// </summary>
    static Node InTheRice() => View(Place.Beach, 1.3f, 0, -60,
        Pic("☀️", 560, 340, 260),
        Friend("mum", -80, Pose.Sing, .9f, -120).Floating(),
        Pic("🍚", -80, -170, 660).Floating(),
        Friend("mei", 600, Pose.Dance, 1.15f, -430),
        Near("palm", -790, 40, 1050));

    /// <summary>
    /// The moon, 900 wide, is listed first and so lies behind all three. Mei's place at -40, -200
    /// is chosen to fall within it.
    /// </summary>
    static Node OnTheMoon() => View(Place.Forest, Mood.Night, 1.2f, 0, 0,
        Pic("🌙", 0, 60, 900),
        Friend("mei", -40, Pose.Sing, 1, -200),
        Friend("mum", -650, Pose.Dance, 1.15f, -430),
        Friend("🐈", 640, Pose.Hold, 1.5f, -430, Chopsticks).Feels(Feeling.Hungry).Wobbles(6, .4f).Wobbles(6, 1.3f));

    /// <summary>
    /// These come after the bowl, unlike the singers in the egg and the rice, so nothing of them is
    /// hidden. Their hops start at .2 on the left, .7 in the middle and 1.2 on the right, and so
    /// run across the bowl.
    /// </summary>
    static Node InTheBowl() => View(Place.Party, 1.4f, 0, 60,
        Friend("mum", -660, Pose.Dance, 1.15f, -430),
        Friend("mei", 660, Pose.Sing, 1.25f, -430),
        Pic("plain-bowl", 0, -150, 800).Floating(),
        Pic(Mouth, -180, 0, 280).Bobs(0, 90, .2f),
        Pic(Mouth, 180, 0, 280).Bobs(0, 90, 1.2f),
        Pic(Mouth, 0, -30, 330).Bobs(0, 110, .7f));
}
