/*
 * Holds the lesson about the frog and the whale: its word lists and story, the names of its
 * pictures, the drawings behind those names, and the scenes V1 to V3. Paint registers the drawings
 * when the module loads, and from then on scenes ask for them by name through Pic or Friend. V1
 * tells the story as pages, V2 asks for missing words in sentences, and V3 asks for things to be
 * brought to a marked place. The small helpers in between keep frog, bottle, beard and water alike
 * from scene to scene. Voiced is put round a finished scene to give its speakers their voices.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>A small frog writes one word to the sea, and a whale answers. As a letter takes a year, he sends himself.</summary>
public sealed partial class C8_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A message in a bottle", "🌊");

    /// <summary>
    /// The order is that of the scenes: the third is UnderSea, where V3 plays, the seventh is Sea
    /// for V7 and the eighth Kitchen for V8. Moving a scene means moving its entry here and in
    /// Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Beach,
        Place.Beach,
        Place.UnderSea,
        Place.Shop,
        Place.Space,
        Place.ShipDeck,
        Place.Sea,
        Place.Kitchen,
    ];

    /// <summary>
    /// Follows the same order as Places; zarir, the second, tells V2, and pip, the third, opens V3.
    /// </summary>
    public override string[] Hosts => ["jun", "zarir", "pip", "rabbit", "snail", "mouse", "zarir", "mei"];

    /// <summary>
    /// Apart from the emoji for shore, the pictures are names that Paint registers, so each of them
    /// needs its drawing there.
    /// </summary>
    public override Word[] Words =>
    [
        new("shore", "🏖️"),
        new("cork", Cork),
        new("opened", Popped),
        new("got", Got),
        new("answered", Answered),
        new("waited", Waited),
    ];

    public override Phrase[] Phrases => [("He threw the bottle into the sea.", Bottle), "She got his message."];

    /// <summary>
    /// The whale's quotation opens in the second line and closes in the third, so these two must
    /// stay neighbours.
    /// </summary>
    public override Phrase[] Tale =>
    [
        "Frog wrote \"Hello!\" and threw it into the sea in a bottle.",
        "A year later a whale brought him the answer: \"Hello!",
        "Who are you?\"",
    ];

    /// <summary>
    /// A name serves both as the key under which Paint registers a drawing and as the key by which
    /// scenes ask for it, so the two cannot drift apart. Some values are emoji or ready pictures
    /// and have no drawing below. They have to stay const, since V7 builds a constant of its own
    /// from Crab. Voiced uses some of them as speakers, so a line and a picture of the whale share
    /// one name.
    /// </summary>
    const string
        Green = "🐸",
        Whale = "🐋",
        Crab = "🦀",
        Squid = "🦑",
        Turtle = "🐢",
        Gull = "seagull",
        Bottle = "green bottle with a letter",
        Cork = "cork with a face",
        Glass = "glass bottle",
        Shine = "shine of a bottle",
        Sheet = "letter of a whale",
        Answer = "answer of a whale",
        Bored = "cork that waits",
        Tie = "small bow tie",
        Eggs = "hat with eggs",
        Chicks = "hat with chicks",
        Spike = "🦷",
        Scissors = "barber's scissors",
        Sock = "sock of an octopus",
        Note = "one word on paper",
        Gold = "golden ink",
        Barrel = "barrel with an open top",
        Posted = "glass bottle with a letter",
        Sent = "closed bottle with a letter",
        Beard = "beard of a year",
        Packet = "letter folded ninety times",
        Lid = "lid of a barrel",
        Waited = "frog waited",
        Popped = "cork that pops out",
        Answered = "whale answered",
        Got = "mei got a letter";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so no scene has to ask
    /// for it. For that it must stay static, without parameters or result, and visible in the
    /// assembly. Drawings are passed as lambdas and may name each other: Popped uses Posted, which
    /// is registered further down.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The tie fills only 240 of the 512 and sits 110 above the middle. Frog puts the whole
        // square on his friend, so a shift here moves the tie on each frog that helper builds.
        Sprite.Paint(Tie, 512, () => Group("", 0, 0, 512, 512, Pic("bow-tie", 0, 110, 240)));
        // The face is repeated in Bored, so a change to eyes or colours belongs in both.
        Sprite.Paint(Cork,
            512,
            () => Group("", 0, 0, 512, 512, Pic("cork", 0, 0, 500), Eye(-60, 40), Eye(60, 40), Pill("mouth", 0, -50, 70, 34, "#7A3F2C")));
        Sprite.Paint(Eggs, () => [.. HatWith(Oval(-95, 95, 120, 150, "#FFF8E6", "#E9D3A8"), Oval(95, 95, 120, 150, "#FFF8E6", "#E9D3A8"), Pic("🐣", 0, 130, 190))]);
        // The chick in the middle comes last and so stands in front of the other two. One f is
        // enough to make the whole array float.
        Sprite.Paint(Chicks, () => [.. HatWith(new[] { -100f, 100, 0 }.Select(x => Pic("🐥", x, 120, 190)))]);
        // Path text counts y downwards, while Oval, Box and Pic count it upwards. So the handles
        // that run to 110 in the path meet rings placed at -170, and the blades that run to -240
        // point up. Mixing the two turns a part upside down. The pin is drawn last to cover the
        // crossing.
        Sprite.Paint(Scissors, () =>
        [
            Cut("M -26 40 L -150 -240 Q -90 -200 30 20 Z", 12, "#F4F8FF", "#A9B8D0"), Cut("M 26 40 L 150 -240 Q 90 -200 -30 20 Z", 12, "#F4F8FF", "#A9B8D0"),
            Stroke("M 0 20 L -70 110 M 0 20 L 70 110", 34, "#E5484D"), Oval(-100, -170, 130, 140, "#FFFFFF00").Edged(32, "#E5484D"), Oval(100, -170, 130, 140, "#FFFFFF00").Edged(32, "#E5484D"), Oval(0, -20, 30, 30, "#6C7A94"),
        ]);
        Sprite.Paint(Sock, () =>
        [
            Cut("M -60 -240 H 120 V 40 Q 120 110 70 150 L -40 230 Q -130 280 -190 216 Q -230 150 -160 100 L -90 40 Q -60 10 -60 -40 Z", 20, "#5EE39A", "#2FB873"),
            Box(30, 200, 220, 70, 28, "#FFE36B", "#F2B93A"), Oval(-130, -170, 130, 110, "#4F8DF5", "#2F62D0"),
        ]);
        Sprite.Paint(Gold, () => [Box(0, 110, 230, 130, 30, "#FFD65C", "#F2A93A"), Box(0, -70, 440, 330, 110, "#FFD65C", "#F2A93A"), Oval(0, 180, 250, 70, "#FFF0A8", "#FFC93C"), Oval(0, -70, 250, 220, "#FFFDF5", "#F3E6C4"), Pic("🖋️", 0, -70, 160), Pic("✨", 190, 160, 130)]);
        // Sheet and Answer carry the same two lines as the whale's answer in Tale, so the three
        // change together.
        Sprite.Paint(Sheet, () => [Box(0, 0, 500, 430, 30, "#FFFFFF", "#E9F0FA").Edged(6, "#9CC4EE"), Text("Hello!", 140, 0, 90, 470, weight: 800), Text("Who are you?", 74, 0, -70, 480, weight: 800)]);
        Sprite.Paint(Answer, () => [Box(0, 0, 760, 420, 24, "#FFFBF0", "#EFE3C4"), Text("Hello!", 130, 0, 130, 700, weight: 800), Text("Who are you?", 92, 0, 15, 700, weight: 800)]);
        // Same cork with lids over the eyes. An eye reaches from 2 to 78 and a lid from 44 to 88,
        // so the upper part disappears and the gaze looks tired.
        Sprite.Paint(Bored, 512, () => Group("", 0, 0, 512, 512, Pic("cork", 0, 0, 500), Eye(-60, 40), Eye(60, 40), Box(-60, 66, 76, 44, 10, "#C98F55"), Box(60, 66, 76, 44, 10, "#C98F55"), Pill("mouth", 0, -56, 80, 14, "#7A3F2C")));
        Sprite.Paint(Note, () => [Box(0, 0, 540, 330, 24, "#FFFBF0", "#EFE3C4"), Text("Hello!", 150, 0, 0, 520, weight: 800)]);
        // It hangs from the upper edge of its picture.
        Sprite.Paint(Beard, () => [Cut("M -120 -250 Q 0 -190 120 -250 Q 190 -60 110 90 Q 70 200 0 255 Q -70 200 -110 90 Q -190 -60 -120 -250 Z", 0, "#C3CAD8", "#8790A6"), .. new[] { -60f, 0, 60 }.Select(x => Stroke($"M {x} -170 Q {x * 1.5f} 0 {x * .5f} 150", 9, "#727C94"))]);
        // Nine layers of paper, 52 apart and 60 high, overlap by 8 and leave no gaps. The
        // remainders make them uneven: x swings between -9 and 9, the width runs through 420, 394
        // and 368, and the tilt through -4, 0 and 4.
        Sprite.Paint(Packet, () => [.. Enumerable.Range(0, 9).Select(i => Box(i % 2 * 18 - 9, -220 + i * 52, 420 - i % 3 * 26, 60, 20, "#FFFDF5", "#D9CDB0").Turned(i % 3 * 4 - 4))]);
        // The darker oval lies 24 lower and shows as the thickness of the wood.
        Sprite.Paint(Lid, () => [Oval(0, -24, 500, 150, "#8A4F28", "#6B3B1E"), Oval(0, 0, 500, 150, "#E0AA70", "#B9773F"), Stroke("M -150 -46 L -150 46 M 0 -70 L 0 70 M 150 -46 L 150 46", 7, "#8A4F28")]);
        // Bearded places the beard at .24 plus half its size, here .24 + .65 = .89. That keeps one
        // edge at .24, so a bigger beard grows away from the face and does not cover it.
        Sprite.Paint(Waited, () => [Pic("🪨", 0, -230, 300), Bearded(Frog(0, Pose.Sit, .8f, -240)), Pic("🕸️", 210, 190, 170)]);
        // Needs the bottle without a cork, Posted, because the cork flies beside it.
        Sprite.Paint(Popped, () => [Pic(Posted, -30, -50, 480), Pic("💥", -20, 215, 150), Pic("cork", 150, 235, 130).Turned(-40)]);
        Sprite.Paint(Answered, () => [Friend(Whale, -90, Pose.Cheer, .8f, -250), Pic(Sheet, 170, 90, 270)]);
        Sprite.Paint(Got, () => [Pic("🚪", 130, 20, 560), Friend("mei", -120, Pose.Hold, 1.05f, -290, "✉️")]);
        // Who sits in it can be seen when it is drawn over them.
        Sprite.Paint(Glass, () => [GreenGlass()]);
        // The same bottle with hardly any colour in its walls. LongLetter draws Glass, then the
        // frog, then this one at the same place and size, so he seems to be inside and can still
        // be seen.
        Sprite.Paint(Shine, () => [GreenGlass(isEmpty: false)]);
        // The rolled letter comes before the glass, so it shows through the green. Sent and Bottle
        // repeat this order and add a cork.
        Sprite.Paint(Posted, () => [AsOne(Box(0, -110, 120, 250, 20, "#FFF8E3", "#F1DDB0"), Box(0, -110, 126, 40, 10, "#E5484D"), GreenGlass())]);
        Sprite.Paint(Sent, () => [AsOne(Box(0, -110, 120, 250, 20, "#FFF8E3", "#F1DDB0"), Box(0, -110, 126, 40, 10, "#E5484D"), GreenGlass(), Pic("cork", 0, 320, 150))]);
        // GreenGlass has a lip already, but the cork covers it, so Lip is drawn once more on top
        // and the cork seems to sit in the neck. The turn goes round the whole group, which keeps
        // the parts together.
        Sprite.Paint(Bottle, () => [AsOne(Box(0, -90, 120, 260, 20, "#FFF8E3", "#F1DDB0"), Box(0, -90, 126, 40, 10, "#E5484D"), GreenGlass(), Pic("cork", 0, 310, 130), Lip()).Turned(-62)]);
        // Open at the top, where a cork fits.
        Sprite.Paint(Barrel, () =>
        [
            Cut("M -170 -250 Q -262 0 -170 250 L 170 250 Q 262 0 170 -250 Q 0 -300 -170 -250 Z", 0, "#B9773F", "#8A4F28"),
            .. new[] { -110f, -38, 38, 110 }.Select(x => Stroke($"M {x} -262 Q {x * 1.36f} 0 {x} 246", 7, "#6B3B1E")),
            .. new[] { 165f, -150 }.Select(y => Stroke("M -182 0 Q 0 44 182 0", 34, "#6C7A94").At(0, y)),
            Oval(0, 258, 330, 78, "#D9A066", "#A9683A"), Oval(0, 256, 180, 44, "#3B2418", "#22130C"),
        ]);
        // V3 uses this name as plain text, on its card and in Paper, so renaming it here means
        // renaming it there. The four lines on the cloth, 85 apart, make it look like writing
        // paper.
        Sprite.Paint("sail", () =>
        [
            Plank(0, 0, 30, 590, "#A9704A"),
            Plank(0, 245, 560, 34, "#A9704A"),
            Box(0, 10, 500, 430, 30, "#FFFFFF", "#E9F0FA"),
            .. Enumerable.Range(0, 4).Select(i => Box(0, 130 - i * 85, 400, 8, 4, "#9CC4EE")),
        ]);
        // Draws one fish twice, with only the lamp in other colours. Each turn of the loop has its
        // own name, light and edge, so each lambda keeps the right ones. The card in V3 shows the
        // dark fish, and Shines the lit one.
        foreach (var (name, light, edge) in new[] { ("lamp fish", "#FFF3B0", "#FFC93C"), ("lamp fish in the dark", "#7A6BD8", "#5B4BC4") }) Sprite.Paint(name, () =>
        [
            Stroke("M 60 -110 C 70 -290 -110 -300 -150 -200", 20, "#5B4BC4"),
            Oval(-150, 170, 190, 190, light, edge),
            Cut("M 130 60 L 260 -50 L 235 60 L 260 170 Z", 20, "#8F7BFF", "#5B4BC4"),
            Oval(20, -60, 380, 330, "#8F7BFF", "#5B4BC4"),
            Oval(-80, 0, 110, 120, "#FFFFFF"), Oval(-90, -6, 60, 76, Color.Ink), Oval(-78, 14, 22, 26, "#FFFFFF"),
            Stroke("M -130 120 Q -70 180 10 110", 16, Color.Ink), Oval(10, -70, 60, 40, "#FF7FA8"),
        ]);
        static Node Eye(float x, float y) => Pill("eye", x, y, 66, 76, Color.White, Pill("pupil", 0, -6, 34, 42, Color.Ink));
    }

    // It lies on its crown, and whoever is in it looks over the rim.
    static IEnumerable<Node> HatWith(params IEnumerable<Node> guests) =>
    [
        Oval(0, 30, 500, 170, "#4A4363", "#2B2740"), Oval(0, 40, 350, 80, "#171424"), .. guests,
        Cut("M -250 -40 C -250 30 -120 40 0 40 C 120 40 250 30 250 -40 C 250 70 190 90 168 92 L 178 250 Q 0 300 -178 250 L -168 92 C -190 90 -250 70 -250 -40 Z", 6, "#4A4363", "#2B2740"),
        Stroke("M -168 120 Q 0 152 168 120", 44, "#E5337A"),
    ];

    // Before somebody there is only its rim and its shine.
    static Node GreenGlass(bool isEmpty = true) => AsOne(
        Box(0, 190, 96, 190, 24, isEmpty ? "#D9FCEA90" : "#D9FCEA10", isEmpty ? "#62CF9C90" : "#62CF9C10").Edged(7, "#3DB57CC0"),
        Box(0, -80, 260, 420, 90, isEmpty ? "#D9FCEA60" : "#D9FCEA08", isEmpty ? "#4CC08C80" : "#4CC08C18").Edged(8, "#3DB57CC0"),
        Oval(0, 288, 126, 44, "#1C6B48"), Lip(),
        // It shines at both sides.
        Box(-88, -60, 34, 270, 17, "#FFFFFFD0"), Box(-88, -235, 34, 36, 17, "#FFFFFFB0"), Box(98, -110, 14, 230, 7, "#FFFFFF80"), Box(-26, 190, 14, 130, 7, "#FFFFFFB0"));

    /// <summary>
    /// The -290 of this path is at the height of the oval placed at 288 in GreenGlass, since paths
    /// count y downwards. Move one and the other has to follow with the opposite sign.
    /// </summary>
    static Node Lip() => Cut("M -66 -290 Q 0 -256 66 -290 L 64 -262 Q 0 -232 -64 -262 Z", 4, "#3DB57C", "#2E9E68");

    /// <summary>
    /// Scenes should take the frog from here and not from Friend directly, or he lacks his tie and
    /// colours. Bearded and LongLetter build on it.
    /// </summary>
    static Node Frog(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Friend(Green, x, pose, size, y, holds, wears).Dressed("#F4F6FB", "#4A6696", Tie);

    // It has grown while he waited.
    static Node Bearded(Node frog, float size = 1.3f) => frog.Behind(Pic(Beard, 0, 0, 0), .24f + size / 2, size);

    // The cork is in its neck.
    static Node Corked(Sprite bottle, float x, float y, float size, Sprite? cork = null) =>
        AsOne(Pic(bottle, x, y, size), Pic(cork ?? "cork", x, y + size * .555f, size * .3f));

    // Its scene answers, and needs no sparkles.
    static Lacking Gaps(Node page, string sentence, string others, params IReadOnlyList<(string Who, string Line)> replies)
    {
        var lacking = LackingSentences.Of(page, sentence, others, replies);
        // Relies on Of putting the sparkles last in Look, as one node whose children they are. If
        // the last entry were anything else, the cast would fail or the wrong things would vanish.
        foreach (var sparkle in ((Node)lacking.Look[^1]).Children) sparkle.Hide();
        // The callers add Asks by a with expression. That copy is shallow and comes after the
        // hiding, so the sparkles stay hidden in it.
        return lacking;
    }

    /// <summary>
    /// Without this step the emoji speakers have no voice assigned here. V1, V2, V3 and V8 wrap
    /// their finished scene in it; a new animal that speaks under its own name needs a line of its
    /// own.
    /// </summary>
    static Node Voiced(Node scene) => scene
        .Speaks(Green, with: "jun")
        .Speaks(Whale, with: "mum")
        .Speaks(Crab, with: "zarir")
        .Speaks(Squid, with: "pip")
        .Speaks(Turtle, with: "snail")
        .Speaks(Gull, with: "rabbit");

    // As large as that it stands on the ground.
    static Node Written(string text, float x, float width, float height, float letters) => Panel(
        "letter", x, height / 2 - 395, width, height, "#FFFBF0",
        Text(text, letters, 0, 0, width - 60, height - 60, weight: 800));

    /// <summary>
    /// V7 has a local Shore with other parameters, which hides this one inside that method.
    /// </summary>
    static Node Shore(float zoom, params IEnumerable<IPiece?> with) => View(Place.Beach, zoom, 0, 60, with);

    // Whatever is at sea is half in the water.
    static Node AtSea(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Sea, hour, 1.3f, 0, 60, [.. with, Waves()]);

    // Sand with huts, palms and a sunshade.
    static Node Coast(float x, float y, float size) => AsOne(
        Cut("M -460 60 C -380 -20 -200 -40 0 -40 S 380 -20 460 60 Z", 20, "#FBE3A6", "#E3BD74"), Pic("🌴", -230, 150, 300), Pic("🛖", 0, 110, 210), Pic("⛱️", 210, 100, 190)).Sized(size).At(x, y);

    /// <summary>
    /// top is the upper edge: the height is 600, so the centre lies 300 lower, at -470 for the
    /// default. Put it after whatever stands in the water and before what floats on it, as later
    /// pieces cover earlier ones.
    /// </summary>
    static Node Waves(float top = -170) => Flat("water", 0, top - 300, 2000, 600, "#2F9BE8FA", 0);

    // He sits in it, and one sees him well.
    static Node LongLetter(float x, float y, float size, Pose pose = Pose.Wave) => AsOne(Pic(Glass, x, y, size), Frog(x, pose, size * .00088f, y - size * .44f).Floating(), Pic(Shine, x, y, size));

    /// <summary>
    /// Each page pairs the spoken lines with one picture, and the order of the pages is the story.
    /// </summary>
    public Node V1()
    {
        // A year, season by season.
        static Node Season(float x, Mood weather, Node frog, params IEnumerable<IPiece?> with) =>
            Photo(View(Place.Beach, weather, 1.3f, 0, 60, [Pic("🪨", 0, -330, 430), frog, .. with]), x, 0, 632, 1090);

        // Movements are chained by their last two numbers, start and length. The thrown bottle
        // rises from .1 for .6, falls from .7 for .6, and the splashes come at 1.3; change one and
        // the later ones must shift too. The three seasons are 632 wide and 644 apart, which
        // leaves 12 between them, and the beard grows from none to .8 to 1.5. In the last page
        // LongLetter scales the frog with the bottle: 860 * .00088 is about .76.
        return Voiced(Story(
            ([(Green, "\"Hello!\" What a good letter!")],
                View(Place.Beach, Mood.Evening, 1.6f, 0, 60, Frog(0, Pose.Hold, 1.65f, -560, Note).Feels(Feeling.Proud), TableEdge(-370), Pic("🖋️", 520, -210, 330), Pic("cork", -520, -270, 200), Pic(Glass, -720, -80, 560))),
            ([(Crab, "He threw the bottle into the sea.")],
                View(Place.Sea, 1.3f, 0, 60,
                    Pic(Bottle, -250, 260, 560).Moves(170, 330, .1f, .6f).Moves(520, -90, .7f, .6f).Turns(170, .1f, 1.2f).Grows(.5f, .1f, 1.2f),
                    Waves(-150),
                    Pic("💦", 330, -100, 130).Comes(1.3f), Pic("💦", 710, -100, 130).Mirrored().Comes(1.3f),
                    Pic("🪨", -560, -330, 620), Frog(-560, Pose.Throw, 1.1f, -190, "empty hands").FacingRight())),
            ([(Green, "Go, go! Please go!")],
                Shore(1.4f, Frog(-420, Pose.Push, 1.4f, -430).AtIt().FacingRight().Feels(Feeling.Effort), Pic(Bottle, 130, -60, 720).Moves(330, -60, .3f, .7f).Moves(130, -60, 1.1f, .6f), Waves(-250))),
            ([(Green, "And then I waited.")],
                Page(Place.Paper,
                    Season(-644, Mood.Day, Frog(0, Pose.Sit, .88f, -300, wears: "👒").Feels(Feeling.Happy), Pic("☀️", 190, 370, 200)),
                    Season(0, Mood.Rain, Bearded(Frog(0, Pose.Sit, .94f, -300), .8f).Feels(Feeling.Bored)),
                    Season(644, Mood.Snow, Bearded(Frog(0, Pose.Sit, 1, -300, wears: "woolly-hat"), 1.5f).Feels(Feeling.Asleep)))),
            ([(Squid, "She got his message!")],
                View(Place.UnderSea, Mood.Day, 1.5f, Friend(Whale, -330, size: 2.7f, y: -420).Feels(Feeling.Happy), Pic(Bottle, 230, 90, 520).Turns(10, .2f, 1), Friend(Squid, 700, Pose.Cheer, .8f, -420))),
            ([(Whale, "I must answer. Dear … who?")],
                View(Place.UnderSea, 1.2f, 0, 60, Friend(Whale, -520, Pose.Think, 2, -480), Written("Dear", 190, 560, 460, 190),
                    Stroke("M 0 0 C -50 100 -170 90 -170 10 S -190 -100 -270 -112", 28, Color.Ink).At(640, -340).Comes(.4f), Friend(Squid, 700, Pose.Laugh, 1.15f, -400))),
            ([(Green, "An answer! After a whole year!")],
                Shore(1.3f, Pic(Barrel, 360, -130, 680), Pic("💌", 360, 250, 330).Bobs(0, 30, .2f), Bearded(Frog(-250, Pose.Cheer, 1.35f, -430).Feels(Feeling.Happy), 1.2f), Waves(-280))),
            ([(Green, "\"Hello! Who are you?\"")],
                Shore(1.7f, Frog(0, Pose.Hold, 1.7f, -550, Answer).Floating().Feels(Feeling.Surprised))),
            ([(Green, "I'm Frog, small and green. And you?")],
                View(Place.Room, Mood.Night, 1.4f, 0, 60, Glow(-100, 100, 1700), Frog(-330, Pose.Write, 1.5f, -430).Looks(8, -4, 2), Panel("letter", 440, -60, 660, 670, "#FFFBF0", Pic("🐸", 0, 60, 430), Text("Frog", 130, 0, -240, 600, weight: 800)))),
            ([(Green, "Another year? I have a better idea.")],
                View(Place.Beach, Mood.Night, 1.4f, 0, 60, Glowing("🌕", -560, 230, 330), Frog(-190, Pose.Hold, 1.5f, -430, "🧳").Looks(8), Pic(Glass, 420, -10, 840))),
            ([(Whale, "Oh! This time it's a long letter!")],
                View(Place.UnderSea, 1.3f, 0, 60,
                    Stroke("M 480 -390 C 480 -490 160 -500 60 -330 S 60 60 -130 60 M -730 60 C -860 60 -860 -120 -700 -120 L -500 -120", 120, "#FFFDF5", "#EFE3C4"),
                    Friend(Whale, -430, Pose.Fall, 1.6f, -440), Box(-430, -60, 640, 130, 40, "#FFFDF5", "#EFE3C4"), Text("Hello! Hello!", 92, -430, -60, 620, 120, weight: 800), LongLetter(480, -35, 860)))));
    }

    /// <summary>
    /// Three pages told by the crab come first, then sentences with gaps. Until holds the picture
    /// before and the one after the answer, so the joke in the replies must fit the second picture.
    /// </summary>
    public Node V2()
    {
        // A big H, and what is written of it so far.
        static Node HalfAnH() => AsOne(Written("", 300, 620, 560, 200), Cord(Color.Ink, 46, new(190, 90), new(190, -300)), Cord(Color.Ink, 46, new(360, 90), new(360, -300)), Cord(Color.Ink, 46, new(190, -100), new(360, -100)), Text("ello!", 92, 505, -255, 230, 160, "#2B3F7240", weight: 800));
        // In the snow scene one drift is listed before the frog and one after him, so that he sits
        // in the snow and not in front of it.
        static Node Drift(float x, float y, float size) => Pic("snowdrift", x, y, size);

        // Each bracketed word and each wrong word of a sentence has to be in the list given to
        // Words. Gaps leaves the opening line out, so each question adds its own Asks. Written
        // keeps the foot of the sheet at -395 for any height: 560 puts its centre at -115 and 640
        // at -75. Corked sets the cork .555 of the bottle's size above its centre, about 244 for a
        // bottle of 440.
        return Voiced(LookFirst.ThenBring(new Collider_Drag9(), Place.Beach,
            [
                ("zarir", "I'm Crab, and I was there when it began.",
                    Shore(1.5f, Friend(Crab, -80, size: 2, y: -420).Moves(220, -420, .6f, 1.2f).Moves(-80, -420, 2, 1.2f), Pic("🐚", 700, -290, 260))),
                ("zarir", "Frog had a pond, but nobody to talk to.",
                    View(Place.River, 1.4f, 0, 60,
                        Frog(-330, Pose.Explain, 1.45f, -430).Feels(Feeling.Sad),
                        Pic("🪨", 440, -80, 790), Oval(320, -60, 46, 60, Color.Ink), Oval(480, -60, 46, 60, Color.Ink), Stroke("M -80 0 L 80 0", 18, Color.Ink).At(400, -180))),
                ("zarir", "So he wrote to the sea. Do you remember how?",
                    View(Place.Beach, Mood.Evening, 1.6f, 0, 60, Frog(480, Pose.Write, 1.1f, -350), Friend(Crab, -330, Pose.Think, 2.1f, -440))),
            ],
            LackingSentences.Words("wrote", "word", "closed", "cork", "threw", "waited", "snow", "opened",
                "barrel", "answered", "ate", "slept", "cloud", "sang"),
            Gaps(View(Place.River, Mood.Evening, 1.4f, 0, 60, Until(AsOne(HalfAnH(), Frog(-250, Pose.Push, 1.2f, -400).AtIt().FacingRight(), Pic("✏️", 85, 80, 520).Turned(50).Bobs(0, 20, .3f)),
                    AsOne(Flat("dark", 0, 0, 1960, 1120, "#10184A90", 0), Glowing("🌕", -560, 260, 260), Written("", 400, 860, 640, 200), Cord(Color.Ink, 76, new(90, 170), new(90, -320)), Cord(Color.Ink, 76, new(340, 170), new(340, -320)), Cord(Color.Ink, 76, new(90, -75), new(340, -75)), Text("ello!", 130, 570, -290, 400, 200, weight: 800), Frog(-240, Pose.Promise, 1.25f, -400).Feels(Feeling.Proud)))),
                "Frog [wrote] one [word].", "threw, cork", ("zarir", "It took him all evening."), ("zarir", "He was very proud of the H.")) with
            { Asks = ("zarir", "First Frog took a very big pencil.") },
            Gaps(View(Place.Beach, Mood.Evening, 1.5f, 0, 60, Until(AsOne(Pic(Posted, 400, -30, 740), Frog(-220, Pose.Hold, 1.3f, -400, Cork)),
                    AsOne(Corked(Posted, 270, -190, 440, Cork), Frog(270, Pose.Sit, 1.1f, -30).Floating().Feels(Feeling.Effort).Bobs(0, 40, .1f, .3f), Friend(Crab, -280, Pose.Cheer, 1.4f, -400)))),
                "He [closed] it with a [cork].", "opened, barrel", ("zarir", "He sat on it, and I counted to ten."), ("zarir", "\"Write to me!\" he told the cork.")) with
            { Asks = ("zarir", "Then the letter went into a bottle.") },
            Gaps(Shore(1.3f, Pic("🪨", 130, -230, 430),
                    Until(AsOne(Frog(-240, Pose.Hold, 1.25f, -400, Sent), Friend(Crab, 560, size: 1.1f, y: -400)),
                        AsOne(Frog(-300, Pose.Throw, 1.25f, -400, "empty hands").FacingRight(), Friend(Crab, 560, size: 1.1f, y: -400).Feels(Feeling.Surprised), Pic(Bottle, -60, 160, 400).Moves(200, 300, .1f, .5f).Moves(560, 90, 3.1f, .5f)))),
                "He [threw] the bottle.", "ate, opened", ("zarir", "It flew over the big stone."), ("zarir", "And then it found my head.")) with
            { Asks = ("zarir", "One, two, three, and off it flew!") },
            Gaps(View(Place.Beach, Mood.Snow, 1.5f, 0, 60, Until(AsOne(Drift(460, -260, 640), Frog(-60, Pose.SitOnTheGround, 1.35f, -400, wears: "woolly-hat").Trembles(.3f), Drift(-330, -330, 640)),
                    AsOne(Frog(-200, Pose.SitOnTheGround, 1.35f, -400, wears: "woolly-hat").Feels(Feeling.Bored), Drift(-520, -290, 760), Drift(130, -300, 800), Pic("🌬️", 560, 170, 460).Mirrored().Moves(460, 170, .2f, .6f)))),
                "He [waited] in the [snow].", "closed, barrel", ("zarir", "He had a warm cap and a cold nose."), ("zarir", "\"Go home!\" said the winter wind.")) with
            { Asks = ("zarir", "Nobody answered, and it got cold.") },
            Gaps(View(Place.River, 1.3f, 0, 60, Until(AsOne(Pic(Barrel, 330, -90, 620), Pic(Lid, 330, 165, 330), Frog(-230, Pose.Hold, 1.25f, -400, "🔨")),
                    AsOne(Pic("🏡", 730, -190, 430), Pic("✉️", 270, -80, 840), Frog(-680, Pose.Cheer, 1.1f, -400), Pic("🐟", -310, 200, 260).Turned(-20), Pic(Barrel, -310, -140, 540), Pic("❤️", -420, 330, 110).Bobs(0, 40, .2f), Pic("❤️", -200, 400, 140).Bobs(0, 40, .5f)))),
                "He [opened] a [barrel].", "ate, cloud", ("zarir", "It smelled of fish and friendship."), ("zarir", "The letter was bigger than his house.")) with
            { Asks = ("zarir", "In spring something heavy came to his pond.") },
            Gaps(View(Place.River, Mood.Night, 1.3f, 0, 60, Glow(-100, 130, 1500), Frog(-250, Pose.Hold, 1.45f, -400, "🖋️").Feels(Feeling.Happy),
                    Until(Pic("✉️", 350, -200, 460), AsOne(Pic("✉️", 530, -150, 680), Pic("💨", 205, 240, 220).Turned(-60), Box(580, -130, 320, 290, 20, "#FFFFFF", "#E8EDF6").Edged(12, "#E5484D"), Friend(Crab, 580, Pose.Shrug, .68f, -245).Floating().Feels(Feeling.Angry)))),
                "And he [answered].", "slept, sang", ("zarir", "He was so quick that his pen smoked. Then he had no stamps left."), ("zarir", "So he took me. You're welcome!")) with
            { Asks = ("zarir", "So this time Frog took a pen.") }));
    }

    /// <summary>
    /// Questions name the cards by the first column, both as the answer and among the others, so
    /// the spelling must match. The first twelve cards stand in the order in which they are needed.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite? Picture)[] cards =
        [
            ("old sail", "sail"),
            ("squid", Squid),
            ("lamp fish", "lamp fish in the dark"),
            ("feather", "🪶"),
            ("letter", Sheet),
            ("cork", "cork"),
            ("wind", "🌬️"),
            ("wave", "🌊"),
            ("crab", Crab),
            ("turtle", Turtle),
            ("bell", "🔔"),
            ("glasses", "round glasses"),
            // Nobody asks for these.
            ("hat", "🎩"),
            ("bucket", "🪣"),
            ("telescope", "🔭"),
        ];
        // The whale keeps her place at -470 in the questions where she writes and posts, so only
        // pose, mood and height change.
        static Node She(Pose pose = Pose.Stand, Feeling feels = Feeling.None, float y = -130) => Friend(Whale, -470, pose, 1.4f, y).Feels(feels);
        // The shore is far away, and nearer with each question.
        static Node Sea(float near, Mood weather = Mood.Day) => AsOne(Landscape(new(Place.Sea, weather), 2.2f, -700, 130), Coast(470, 95, near), Waves(90));
        static Node Sand() => Landscape(Place.Beach, 1.3f, 0, 130);
        // Half clear and listed first in a question, so it darkens the background but not the
        // whale, the paper or the light that follow it.
        static Node Dark() => Flat("dark", 0, 0, 1960, 1120, "#081038B8", 0);
        // Each answer leaves something behind, and the next question has to show it again in its
        // look: first this sheet, then Inked, then Shines. They are functions so that each
        // question gets nodes of its own.
        static Node Paper() => AsOne(Plank(110, -190, 26, 180, "#A9704A"), Pic("sail", 110, 110, 500));
        static Node Inked() => AsOne(Paper(), Oval(230, 0, 90, 80, Color.Ink), Oval(285, 45, 30, 30, Color.Ink), Oval(180, -35, 24, 24, Color.Ink));
        static Node Shines() => AsOne(Pic("soft light", 360, 280, 1000), Pic("lamp fish", 475, 310, 280));

        // One thing is asked for at a time, and a light shows where it belongs.
        static Lacking Asks(string who, string line, string card, float x, float y, float size, string others, Node after, (string, string) reply, params IReadOnlyList<IPiece> look)
        {
            // Marks the goal with a question mark. It is kept in a variable because the answer has
            // to name this very node to take its place.
            var light = AsOne(Pic("soft light", 0, 0, size * 1.8f), Oval(0, 0, size, size, "#FFFFFF60").Edged(8, Color.White), Text("?", size * .6f, 0, 0, size, size, "#FFFFFF", weight: 800));
            // The goal has its centre at x, y, so what it holds would be shifted by that much. The
            // group at -x, -y undoes this, and after can be written in the coordinates of the
            // page: with the goal at 490, 20 the squid still lands at 600, -160. Others is split
            // at a comma with a space; without the space two names would become one unknown card.
            return new(look)
            {
                Asks = (who, line),
                Answers = [new(card, LookFirst.Goal(card, x, y, size, size, light, Group("", -x, -y, 0, 0, new Instead { of = light }, after)), reply)],
                Others = others.Split(", "),
            };
        }

        // The cork stands 295 above the centre of the barrel and moves with it, as both are one
        // node.
        static Node Full(float x) => AsOne(Pic(Barrel, x, -30, 480), Pic(Cork, x, 265, 300));
        // One half of it, to the left or to the right.
        static Node Half(int side) => AsOne(
            [
                .. Enumerable.Range(0, 3).Select(i => Stroke($"M {side * i * 55} -260 Q {side * i * 120} -60 {side * i * 105} 190", 19, "#4DBB7C", "#2F8C58")),
                .. Enumerable.Range(0, 5).Select(i => Stroke($"M 0 {i * 95 - 200} Q {side * 130} {i * 95 - 190} {side * (190 + i % 3 * 18)} {i * 95 - 230}", 19, "#4DBB7C", "#2F8C58")),
            ]);
        // Here this is the pole for the bell; in V8 a local function of the same name draws the
        // bottle. The beam lies at 350, just above the upper edge of the bell at 340.
        static Node Post() => AsOne(Plank(-600, 0, 36, 720), Plank(-520, 350, 200, 36));
        static Node Bell() => Pic("🔔", -450, 200, 280);
        // The whole net is one node, so the answer can take it away at once. In its place two new
        // halves start 100 to either side and fall apart.
        var net = AsOne(Half(-1), Half(1)).At(60, 0);
        // Things that an answer replaces must be the same object in the look and in Instead, so
        // they are variables and not calls. The barrel is built three times because three
        // questions each replace their own.
        var (still, waits, pushed, sleeper, blinks) = (Full(60), Full(60), Full(60), AsOne(Frog(-110, Pose.Sleep, 1.1f, -210), Pic("💤", 110, 210, 190).Bobs(0, 40, .2f)), Frog(-60, Pose.SitOnTheGround, 1.15f, -250).Feels(Feeling.Worried));
        static Node Letter() => Panel("letter", -60, -140, 620, 250, "#FFFBF0", Text("H", 240, 0, 0, 600, 600, color: "#E5484D", weight: 800));
        // Kept in a variable for the same reason: the open letter takes its place once the glasses
        // are on.
        var folded = Pic(Packet, -60, -170, 260);

        // The questions run as one story, so their order matters: what one answer brings is in the
        // look of the next. The coast comes nearer by the number given to Sea: .45, .65, .85, then
        // 1.1. Where an answer moves the barrel, Instead first takes away the resting one, or two
        // would be seen. Speakers are named here by their voices, so mum speaks for the whale and
        // jun for the frog.
        return Voiced(LookFirst.ThenBring(new Collider_Drag10(), Place.UnderSea,
            [
                ("pip", "A whale can't go to a shop, so she asked her friends.",
                    Shore(1.3f, Near("shop front", 480, 110, 860), Text("SHOP", 74, 480, 322, 600, 90, weight: 800), Friend(Whale, -380, Pose.Fall, 1.8f, -560), Waves(-240), Box(560, -420, 960, 340, 24, "#D9A066", "#A9683A"), Friend(Squid, 640, Pose.Wave, 1.1f, -235))),
            ],
            cards,
            Asks("mum", "What can I write on? I have no paper!", "old sail", 110, 110, 330, "squid, cork", Paper(), ("mum", "That's paper for a whale!"), She(Pose.Shrug)),
            Asks("mum", "And who has some ink for me?", "squid", 490, 20, 250, "turtle, crab",
                AsOne(Stroke("M 0 0 C -60 -110 -130 -90 -170 -20 S -260 60 -330 -10", 30, Color.Ink).At(520, 20), Friend(Squid, 600, Pose.Laugh, 1, -160).Floating()), ("pip", "I'm the ink, and it tickles!"), She(), Paper()),
            Asks("mum", "Who turned off the light? Who has a lamp?", "lamp fish", 480, 290, 250, "turtle, crab", Shines(), ("panda", "I can hold the light for you."), Dark(), She(Pose.Fall, Feeling.Worried, -290), Inked()),
            Asks("panda", "But what will you write with?", "feather", 110, 90, 230, "bell, glasses", AsOne(Text("Hello!", 116, 110, 190, 380, weight: 800), Text("Who are you?", 58, 110, 85, 390, weight: 800), Pic("🪶", 350, 110, 240).Bobs(-30, 20, .1f, .3f)), ("rabbit", "That's my feather! Bring it back, please."), Dark(), Shines(), She(Pose.Think, y: -300), Inked(), Pic(Gull, 475, -150, 320).Floating(), Oval(419, -70, 190, 190, "#D9F4FF40").Edged(8, "#D9F4FFC0")),
            Asks("pip", "Now let's post it. What goes into the barrel?", "letter", 330, 250, 240, "feather, glasses", AsOne(Pic(Packet, 330, 290, 180), Pic(Sheet, 330, 330, 330).Grows(.3f, .1f, .9f).Leaves(1)), ("mum", "I folded it ninety times."), She(Pose.Cheer, y: -290), Pic(Barrel, 330, 0, 560)),
            Asks("mum", "The barrel is open! Where's the cork?", "cork", 330, 300, 240, "hat, bucket", Pic(Cork, 330, 345, 350).Bobs(0, 60, .1f, .3f), ("mouse", "Pop! I'm a big cork."), She(Pose.Wave, y: -290), Pic(Barrel, 330, 0, 560), Pic(Packet, 330, 258, 150)),
            Asks("mouse", "Why aren't we moving? Who can blow?", "wind", -560, 240, 320, "wave, turtle",
                AsOne(new Instead { of = still }, Pic("🌬️", -540, 240, 480), Full(0).Turned(-14).Moves(230, -30, .1f, .7f), Waves(-180)), ("owl", "I blew, and my cheeks hurt."), Sea(.45f), still, Waves(-180)),
            Asks("mouse", "And who can carry us to the shore?", "wave", -300, -40, 320, "crab, lamp fish", AsOne(new Instead { of = waits }, Full(0).Sized(.8f).Turned(12).At(40, 130), Pic("🌊", -60, -90, 800).Moves(40, -60, .1f, .8f), Waves(-250)), ("bear", "Hold on!"), Sea(.65f, Mood.Rain), waits, Waves(-180)),
            Asks("mouse", "Oh no, a net! Who can cut it?", "crab", 430, 60, 280, "turtle, squid",
                AsOne(new Instead { of = net }, Friend(Crab, 450, Pose.Cheer, 1, -280).Floating(), Half(-1).At(-40, 0).Turns(-16, .1f, .3f).Moves(-300, -900, .5f, .7f), Half(1).At(160, 0).Turns(16, .1f, .3f).Moves(400, -900, .5f, .7f), Waves(-250)),
                ("zarir", "Snip, snap! You're free!"), Sea(.85f, Mood.Evening), Full(60), net, Waves(-250)),
            Asks("mouse", "Who can swim and push us?", "turtle", -330, -60, 300, "wind, feather",
                AsOne(new Instead { of = pushed }, Full(60).Turned(-12), Pic("turtle swims", -290, -70, 540).Mirrored().Moves(-240, -70, .2f, .5f), Waves(-250)), ("snail", "I can push. Slowly, but I can!"), Sea(1.1f), pushed, Waves(-250)),
            Asks("snail", "Frog is asleep! What's loud enough to wake him?", "bell", -450, 200, 250, "bucket, lamp fish", AsOne(new Instead { of = sleeper }, Frog(-60, Pose.SitOnTheGround, 1.15f, -250).Feels(Feeling.Surprised), Post(), Bell().Wobbles(20, .1f, .2f)), ("zarir", "Ding! Post!"), Sand(), Full(420), sleeper),
            Asks("jun", "A letter! But I can't read it. What do I need?", "glasses", 330, 130, 240, "telescope, lamp fish",
                AsOne(new Instead { of = blinks }, new Instead { of = folded }, Frog(-60, Pose.SitOnTheGround, 1.15f, -250).Feels(Feeling.Happy).Behind(Pic("round glasses", 0, 0, 0), -.3f, .86f), Letter()), ("jun", "Now I can see the first letter. It's an H!"), Sand(), Post(), Bell(), blinks, folded))
            .Nearer(1.15f, new(-60, -110)).Aside(790, 220, 275, 1, 50));
    }
}
