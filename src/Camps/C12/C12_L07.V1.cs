/*
 * Builds the twelve pages of the opening story and hands each of them, with its speaker and its
 * line, to the part that tells them. V1 calls one page method for each line. The pages in the
 * attic share one room, and small helpers draw the trunk, the tape and the ink. Nothing is kept
 * between calls, so a page can be changed alone. The order of pieces within a page matters,
 * because later ones lie over earlier ones.
 */
namespace Kestova.Camps;

// Rain falls, the internet is down, and Grandma climbs up to her trunk.
public sealed partial class C12_L07
{
    /// <summary>Under Grandma's roof, with a round window. Feet stand at -420.</summary>
    static Node Attic(Mood hour, params IEnumerable<IPiece?> with)
    {
        // A mood that has Night among other flags counts as dark too. The colours of the wood, the
        // moon and the dim layer all hang on this one answer.
        var isDark = hour.HasFlag(Mood.Night);
        // The casts in the first pair give the tuple its type, and the plain strings of the second
        // pair are converted to it.
        var (wood, beam) = isDark ? ((Color)"#7A6390", (Color)"#4B3A66") : ("#D3A273", "#94633F");
        // Eleven boards of 188 stand 192 apart, from -960 to 960, which leaves a gap of 4, and
        // their shade repeats after three boards. The mask's radius is half of 400, so the
        // landscape becomes a circle. The dim layer stands before the caller's pieces: at night it
        // darkens the room, but not the friends and lamps put into it.
        return View(Place.Bedroom, hour, 1.2f, 0, 20,
        [
            AsOne(Enumerable.Range(0, 11).Select(i => Box(-960 + i * 192, 210, 188, 860, 6, wood.Lighter(i % 3 * .05f), wood.Darker(.16f)))),
            Group("window", 0, 300, 400, 400, new Mask { Radius = 200 }, Landscape(new(Place.Hills, hour), .6f, 0, 0), isDark ? Pic("🌕", 60, 40, 190) : null),
            Group("rim", 0, 300, 440, 440, new Shape { Color = Color.Clear, Border = 30, BorderColor = beam, Radius = 220, Touchable = false }),
            Box(0, 300, 14, 400, 4, beam), Box(0, 300, 400, 14, 4, beam),
            .. new[] { -1, 1 }.SelectMany(side => new[]
            {
                Cut($"M {side * 1100} -700 L {side * 330} -700 L {side * 1100} 60 Z", 6, beam.Lighter(.1f), beam.Darker(.2f)),
                Stroke($"M {side * 330} -620 L {side * 1060} 90", 56, beam.Lighter(.22f), beam),
            }),
            // Lamps shine brighter then.
            isDark ? Box(0, 0, 2100, 1300, 0, "#1B124488") : null,
            .. with,
        ]).Bare();
    }

    /// <summary>
    /// The height follows the size, so that a bigger trunk still stands on the floor: 760 gives
    /// -420 + 304 = -116, and 620 gives -172.
    /// </summary>
    static Node Trunk(float x, float size) => Pic("open chest", x, -420 + size * .4f, size);

    /// <summary>
    /// The loops are drawn around their own middle and then moved, so x and y are the middle of
    /// whoever is tangled up.
    /// </summary>
    static Node Tangle(float x, float y) => Stroke("M -250 -90 C 60 -160 60 -20 -200 10 S 240 90 -190 150 S 260 190 230 -60", 22, tape).At(x, y);

    static Node Spots(params IEnumerable<(float X, float Y, float Size)> spots) => AsOne(spots.Select(spot => Oval(spot.X, spot.Y, spot.Size, spot.Size * .8f, "#2B63B8")));

    /// <summary>
    /// The first string is the speaker, with a feeling after the name where one is needed. The
    /// order tells the story: the internet is lost on the first page and comes back on the
    /// eleventh. Jun's "Ping!" is heard over a page without Jun.
    /// </summary>
    public Node V1() => new C12_L07_V1().Tells(
        ("mei worried", "The internet is down! What shall we do all day?", AsleepInHerArms()),
        ("fox sad", "No films, no games, no messages. This is the end.", OnTheRug()),
        ("grandma", "We used to live without the internet.", UnderTheRoof()),
        ("jun surprised", "No internet at all? Then how did you find an answer?", OutOfTheTrunk()),
        ("grandma happy", "We asked our grandma.", InALine()),
        ("pip surprised", "What's this? A suitcase for a mouse?", PackedForAHoliday()),
        ("grandma", "It's a cassette. This is how we looked for a song.", WithAPencil()),
        ("fox scared", "I love this music! Help, I'm in it!", InTheTape()),
        ("owl", "In ancient times people used to read by one of these.", InTheCave()),
        ("bear", "\"Dear Panda\" … Oh! Sorry, Panda!", FullOfInk()),
        ("jun", "Ping! The internet is back. Did anybody hear it?", PingInTheDark()),
        ("mei happy", "Shh! Grandma is telling us a story.", BelowTheGoose()));

    static Node AsleepInHerArms() => View(Place.LivingRoom, Mood.Rain, 1.7f, 200, 60,
        Friend("mei", -260, Pose.Hold, 1.9f, -620, Sleeping).Feels(Feeling.Worried),
        Friend("jun", 560, Pose.Head, 1.5f, -540));

    /// <summary>
    /// The armchair comes before Pip and has the same x, 500, so Pip sits in it and not behind it.
    /// </summary>
    static Node OnTheRug() => View(Place.LivingRoom, Mood.Rain, 1.5f, -100, 30,
        Pic("armchair", 500, -110, 820),
        Friend("pip", 500, Pose.Sit, 1.3f, -430).Feels(Feeling.Bored),
        Friend("fox", -300, Pose.SitOnTheGround, 1.8f, -440).Feels(Feeling.Cries));

    /// <summary>
    /// The butterflies start side by side at 330, 390 and 450 and spread out to 330, 530 and 860,
    /// each .3 later than the one before. The f in the first pair makes the whole array one of
    /// float pairs.
    /// </summary>
    static Node UnderTheRoof() => Attic(Mood.Rain,
        Glow(330, -60),
        Trunk(400, 760),
        Friend("grandma", -360, Pose.Explain, 1.45f, -430),
        AsOne(new[] { (330f, -60f), (480, 330), (760, 200) }.Select((to, i) => Pic("🦋", 330 + i * 60, -80, 130).Moves(to.Item1 + i * 50, to.Item2, .2f + i * .3f, 2))));

    // We lie among the old things and look up.
    static Node OutOfTheTrunk() => Attic(Mood.Rain,
        Friend("pip", -540, Pose.Stand, 1.6f, -500).Looks(4, 8),
        Friend("mei", 520, Pose.Stand, 1.6f, -520).Looks(-4, 8),
        Friend("jun", 0, Pose.Head, 1.7f, -560).Feels(Feeling.Surprised).Looks(0, 8),
        Box(0, -450, 2100, 330, 0, "#A9703F", "#6E4325"), Box(0, -290, 2100, 40, 12, "#FFD25E", "#D79A2B"),
        Pic(Cassette, -780, -260, 400).Turned(14),
        Pic(Lamp, 790, -250, 420));

    static Node InALine() => View(Place.Garden, Mood.Evening, 1.4f, 0, 20,
        Friend("👵🏻", -560, Pose.Point, 1.55f, -430),
        AsOne(SideBySide(4, 300).Select((x, i) => Friend(i % 2 == 0 ? "👧🏻" : "👦🏻", x + 360, Pose.Ask, 1.1f, -420))),
        OldPhoto());

    /// <summary>What was long ago is golden, and has a white rim.</summary>
    static Node OldPhoto() => AsOne(Flat("gold", 0, 0, 2000, 1160, gold, 0), Group("rim", 0, 0, 1920, 1080, new Shape { Color = Color.Clear, Border = 30, BorderColor = "#FFF6E4", Radius = 40, Touchable = false }));

    static Node PackedForAHoliday() => Attic(Mood.Evening,
        Trunk(640, 620),
        Friend("mouse", 160, Pose.Hold, 1.7f, -430, Cassette),
        Friend("pip", -420, Pose.Mouth, 1.55f, -440).Feels(Feeling.Surprised));

    static Node WithAPencil() => Attic(Mood.Evening,
        Glow(260, 0),
        Pic(Cassette, 300, -40, 1000),
        Pic("✏️", 96, -20, 420).Floating().Turns(360, .3f, 1.6f).Turns(720, 2, 1.6f),
        Friend("grandma", -560, Pose.Point, 1.5f, -460));

    /// <summary>
    /// Paths count y downwards, positions upwards. The tape therefore ends at a height of -140,
    /// inside the cassette that stands at -200. The tangle follows the fox in the list, since it
    /// must lie over him.
    /// </summary>
    static Node InTheTape() => Attic(Mood.Evening,
        Pic(Cassette, 640, -200, 520),
        Stroke("M -20 -20 C 200 -160 330 300 640 140", 22, tape),
        Friend("fox", -160, Pose.Dance, 1.55f, -440).Feels(Feeling.Scared),
        Tangle(-160, -30),
        Friend("mouse", -700, Pose.Laugh, 1.2f, -430));

    static Node InTheCave() => View(Place.Cave, Mood.Night, 1.5f, 0, 20,
        Glow(260, -60, 1700),
        Friend("owl", -330, Pose.Read, 1.7f, -430),
        Box(330, -330, 520, 240, 60, "#8C86A8", "#5E5880"),
        Pic(Lamp, 330, -50, 520));

    /// <summary>
    /// The spots come after the panda, and their places are chosen around its x of 360. If the
    /// panda moves, they must move too.
    /// </summary>
    static Node FullOfInk() => Attic(Mood.Night,
        Glow(0, 0, 1700),
        Friend("bear", -330, Pose.Write, 1.55f, -430, "🪶"),
        Pic("🪶", -150, 60, 480).Wobbles(8, .2f),
        Friend("panda", 360, Pose.Shoulders, 1.5f, -430).Feels(Feeling.Surprised),
        Spots((300, 130, 110), (430, -130, 150), (310, -200, 90)),
        Goose(790, Pose.Stand, 1.1f, -420).Feels(Feeling.Angry));

    // It shines right before us, and nobody turns round.
    static Node PingInTheDark() => Attic(Mood.Night,
        Glow(-160, -60, 1700),
        Friend("grandma", -160, Pose.Read, 1.15f, -330),
        Friend("mei", -560, Pose.SitOnTheGround, 1.2f, -400),
        Friend("fox", 230, Pose.SitOnTheGround, 1.2f, -400),
        Glow(740, -170, 1100),
        Pic("📱", 740, -170, 620).Shining().Wobbles(6, .2f).Wobbles(6, .8f));

    /// <summary>
    /// Phone, pillow and goose share the x of 620 and are listed from the bottom up. In another
    /// order the phone would no longer lie under the pillow.
    /// </summary>
    static Node BelowTheGoose() => Attic(Mood.Night,
        Glow(-300, -60, 1700),
        Friend("grandma", -560, Pose.Read, 1.4f, -360),
        Friend("mei", 0, Pose.Hush, 1.7f, -460),
        Pic("📱", 620, -310, 330), Pic("pillow", 620, -270, 520).Floating(),
        Goose(620, Pose.Sit, 1.1f, -170));
}
