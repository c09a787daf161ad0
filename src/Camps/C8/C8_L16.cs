/*
 * Makes a lesson out of the story of Cinderella, with its words, its pictures and eight
 * activities, V1 to V8. Paint registers the lesson's own drawings when the module loads, and the
 * scenes then ask for them by name. Each V method returns one finished node, put together from
 * shared helpers such as Gown, Ella, Prince, Stairs and Ballroom, so that a figure looks alike
 * from scene to scene. V4 to V8 also create a part or intro object and hand it to a builder along
 * with the pages. Several activities tie lists together by position, so the order of entries
 * matters.
 */
namespace Kestova.Camps;

/// <summary>Mei is Cinderella, and her glass shoes are too small. Prince Panda, who dances like a washing machine, brings her slippers.</summary>
public sealed partial class C8_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Cinderella's shoe", "👠");

    /// <summary>
    /// One place for each of V1 to V8, in that order. V2 names Museum again, the quiz of V4 Garden
    /// and V8 Night, so a change here has to be made there as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Castle,
        Place.Museum,
        Place.Castle,
        Place.Garden,
        Place.Castle,
        Place.Castle,
        Place.Theatre,
        Place.Night,
    ];

    /// <summary>
    /// Runs parallel to Places. The second, fox, is named again in V2, and the fourth, owl, in the
    /// quiz of V4.
    /// </summary>
    public override string[] Hosts => ["owl", "fox", "mouse", "owl", "owl", "mei", "jun", "mouse"];

    /// <summary>
    /// These seven return in the same order as the bracketed answers of V2 and as the words in
    /// Told. Told and the card lists ask PictureOf for a picture by the text written here, so the
    /// spelling has to agree.
    /// </summary>
    public override Word[] Words =>
    [
        new("ball", Ball),
        new("glass shoe", Shoe),
        new("stepsisters", Sisters),
        new("coach", Coach),
        new("rang", Rang),
        new("lost", Lost),
        new("ran", Ran),
    ];

    /// <summary>
    /// The first sentence brings its own picture, while the second is a bare string that converts
    /// to a Phrase without one.
    /// </summary>
    public override Phrase[] Phrases => [("She danced with the prince.", "doing/mei/Dance"), "At midnight she ran home."];

    public override Phrase[] Tale => ["Cinderella went to the ball in a pumpkin.", "At midnight the bell rang.", "She ran, and lost a shoe."];

    /// <summary>
    /// These are names and not drawings. Ten of them get their picture in Paint, while Shoe, Coach
    /// and the two emoji Dress and Rat are used as they are. A scene finds a drawing by its name
    /// alone, so Paint and the scenes have to use the same constant.
    /// </summary>
    const string Ball = "ball in the castle",
    Sisters = "stepsisters",
    Rang = "bell that rang",
    Lost = "fox lost a glove",
    Ran = "mei ran down",
    Shoe = "glass-shoe",
    Coach = "pumpkin-coach",
    Crowned = "panda with a crown",
        Dress = "👗", Staircase = "castle steps", Phone = "ringing phone", Rat = "🐀", Talks = "glass shoe with a face", Pumpkin = "garden pumpkin";

    // The cloth of gowns.
    const string Pink = "#FF86BC", Gold = "#FFD23C", Blue = "#3F86EA", Green = "#5CCB74";

    /// <summary>
    /// The runtime calls a module initializer by itself before other code of the module is used, so
    /// no V method has to call Paint. For that it must stay static, without parameters or a result,
    /// and at least internal. Each drawing is handed over as a lambda and not as ready nodes.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Gown asks for a skirt by the exact string of its cloth, so a fifth cloth has to be added
        // to this list too. The waist of the path lies 168 up, which is 252 at size 1.5. The shift
        // of -126 brings it to 126 and the hem to about -126, so the skirt is centred in its
        // picture.
        foreach (var cloth in new[] { Pink, Gold, Green, Blue }) Sprite.Paint($"skirt of {cloth}", () => [Skirt(cloth).Sized(1.5f).At(0, -126)]);
        // Index counts from 0, so the names are dancing pair 0, 1 and 2, just the ones that
        // Ballroom asks for with its three positions. Another pair there needs another entry here.
        // The lady is at -110, so Gown turns her right, towards her partner at 110.
        foreach (var (i, (lady, cloth, with)) in new[] { ("👩🏽", Green, "👨🏽"), ("👵🏻", Pink, "🐶"), ("🐰", Green, "🐻‍❄️") }.Index())
            Sprite.Paint($"dancing pair {i}", () => [Gown(lady, -110, cloth, .85f, -290, Pose.Dance), Friend(with, 110, Pose.Dance, .85f, -290)]);
        // At size .52 the lowest of the eight steps is (430 + 7 · 100) · .52, about 588 wide. The
        // flight therefore stays within 600, the width that the hall has in the picture for Ball.
        Sprite.Paint(Staircase, () => [Pic("scenery/castle door", 0, 150, 280), Stairs(0, 20, .52f)]);
        // The factor "to" mirrors the arcs: with 1 and 190 a curve bends from 190 towards 230 and
        // back, and with -1 it does the same on the left. The case is 290 wide, so its edge is at
        // 145 and the nearer arcs start 45 away from it.
        Sprite.Paint(Phone, () =>
        [
            Box(0, 0, 290, 540, 52, "#4A5278", "#2B2F45"), Box(0, 10, 250, 440, 26, "#D8FBE0", "#8FE3A5"), Pic("📞", 0, 20, 190),
            .. new[] { -1, 1 }.SelectMany(to => new[] { 190, 240 }.Select(x => Stroke($"M {to * x} -90 Q {to * (x + 40)} 0 {to * x} 90", 20, "#FF8A3D"))),
        ]);
        // Ballroom returns a whole page, so this small picture has a hall of its own. Panda comes
        // straight from Friend because Prince takes no height, and both dancers need their feet at
        // -270.
        Sprite.Paint(Ball, () =>
        [
            Flat("hall", 0, 0, 600, 600, "#FFE9C2", 60),
            Pic("💡", 0, 220, 130),
            Pic("✨", -150, 200, 110),
            Pic("✨", 150, 200, 110),
            Friend("panda", -120, Pose.Dance, .7f, -270, wears: "👑"),
            Gown("mei", 140, Blue, .75f, -270),
        ]);
        // The face is drawn over a shoe of 600, so it grows and moves with the shoe wherever Talks
        // is shown. The eyes at -120 and 0 have their middle at -60, and V6 lays sunglasses over
        // that point, so whoever moves the eyes has to move those as well. Each pupil sits 10 to
        // the left of its eye's middle, which makes the shoe look aside.
        Sprite.Paint(Talks, () =>
        [
            Pic(Shoe, 0, 0, 600),
            .. new[] { -120f, 0 }.SelectMany(x => new[] { Oval(x, -20, 100, 120, "#FFFFFF", "#E4F1FF").Edged(5, "#3E79B8"), Pill("pupil", x - 10, -28, 46, 60, "#24406B") }),
            Pill("mouth", -90, -130, 90, 34, "#E5484D"),
        ]);
        // The prince's card in V5, V7 and V8 shows this one picture. It uses Friend and not
        // Prince, since it needs a height of its own.
        Sprite.Paint(Crowned, () => [Friend("panda", 0, Pose.Wave, .86f, -290, wears: "👑")]);
        // Rabbit wears pink and Pip gold in every scene that has the two of them in gowns, so keep
        // the colours together with the names. Gown turns each towards the middle, so at -140 and
        // 150 they face each other.
        Sprite.Paint(Sisters, () => [Gown("rabbit", -140, Pink, .95f, -290), Gown("pip", 150, Gold, .95f, -290)]);
        // Later pieces lie on top, so stalk and leaf come first and the ribs go from the outside
        // in, with the middle one last. Each rib is made of two half ellipses, and its upright
        // radius shrinks with the distance from the middle. Whole-number division gives 200 - 170
        // / 4 = 158 for the outer ribs, 178 for the next two and 200 for the middle, which makes
        // the pumpkin round.
        Sprite.Paint(Pumpkin, () =>
        [
            Flat("stalk", 20, 190, 56, 150, "#57A84B", 24).Turned(-12),
            Flat("leaf", 95, 215, 150, 70, "#6CC25B", 35).Turned(18),
            .. new[] { -170, 170, -90, 90, 0 }.Select(x => Cut($"M -115 0 A 115 {200 - Math.Abs(x) / 4} 0 1 1 115 0 A 115 {200 - Math.Abs(x) / 4} 0 1 1 -115 0 Z", 14, "#FFA040", "#E56F1E").At(x, -40)),
        ]);
        // A still picture of a bell in mid-swing. Scenes in which the bell moves use Ringing
        // instead.
        Sprite.Paint(Rang, () => [Pic("🔔", 0, 0, 470).Turned(-24), Pic("💥", 210, -170, 170), Pic("🎵", -220, 190, 130)]);
        // The hook is empty and the glove lies far below it, so the picture tells of something
        // lost without a word.
        Sprite.Paint(Lost, () =>
        [
            Friend("fox", -90, Pose.Think, .9f, -290).Feels(Feeling.Worried),
            Pic("🪝", 210, 130, 200),
            Pic("🧤", 200, -210, 150),
        ]);
        // Her feet are at -90 and not near -290, as in the other pictures, because she is still on
        // the stairs.
        Sprite.Paint(Ran, () => [Pic("stairs", 60, -60, 560), Friend("mei", -60, Pose.Run, .75f, -90)]);
    }

    // From neck to waist it is what its owner always wears, in its cloth; a ball needs a skirt down to the floor.
    static Node Gown(string who, float x, string cloth, float size = 1.1f, float y = Ground, Pose pose = Pose.Stand, Feeling feels = Feeling.None)
    {
        // The friend is built at 0, 0 because the group below carries the place, and x and y given
        // here as well would count twice. Dressed gets the cloth for both its colours, so that
        // what shows above the skirt matches it.
        var friend = Friend(who, 0, pose, size, 0).Feels(feels).Dressed(cloth, cloth);
        // Friend was given 0 and cannot tell the side, so it is set from the real x. Whoever
        // stands left of the middle looks right, and from 0 on she looks left. A friend without an
        // Actor would throw here.
        friend.Get<Actor>()!.FacesRight = x < 0;
        // Friends are not all of one height, so the skirt is measured by the friend and not by a
        // fixed number. A height of 500 gives a skirt of 400 placed 84 above the feet, and a
        // height of 250 gives 200 at 42.
        var tall = friend.Height / 500;
        // The skirt comes after the friend and so covers the legs. As one group the gown can
        // appear or move as a single thing, and y says where the feet are.
        return Group("gown", x, y, 0, 0, friend, Pic($"skirt of {cloth}", 0, 84 * tall, 400 * tall));
    }

    /// <summary>
    /// Body and folds take their shades from the one cloth, so a new colour needs no further
    /// values. The shape is symmetrical about 0: the waist reaches 98 to either side and the hem
    /// 178. The folds are mirrored by side and spread downwards, from 38 to 59 and from 76 to 118.
    /// The golden band comes last and covers the upper edge.
    /// </summary>
    static Node Skirt(Color cloth) => AsOne(
    [
        Cut("M -98 -168 C -112 -110 -148 -62 -178 -30 Q -148 -2 -118 -16 Q -88 6 -59 -10 Q -30 10 0 -8 Q 30 10 59 -10 Q 88 6 118 -16 Q 148 -2 178 -30 C 148 -62 112 -110 98 -168 Q 0 -150 -98 -168 Z", 14, cloth.Lighter(.08f), cloth.Darker(.1f)),
        .. new[] { -1, 1 }.SelectMany(side => new[] { (38, 59), (76, 118) }.Select(fold => Stroke($"M {side * fold.Item1} -140 Q {side * (fold.Item1 + 4)} -70 {side * fold.Item2} -24", 6, cloth.Darker(.14f)))),
        Stroke("M -99 -166 Q 0 -146 99 -166", 16, "#FFF3C4", "#F0C95A"),
    ]);

    // Of the castle, from so near that one sees what is in it.
    static Node Tower(float x, params IEnumerable<IPiece?> inside) => AsOne(
    [
        Box(x, -60, 560, 900, 14, "#8783BD", "#57538C"), .. SideBySide(4, 148).Select(at => Box(x + at, 420, 100, 110, 12, "#8783BD", "#7672AC")),
        .. inside,
    ]);

    /// <summary>
    /// x is passed twice, since Tower draws its walls around x but leaves what is inside where it
    /// was put. The clock stands at twelve, the hour at which the story turns.
    /// </summary>
    static Node ClockTower(float x) => Tower(x, Clock(12, 0, x, 110, 470));

    /// <summary>
    /// The opening is 480 wide with corners of 240, half of that, so it ends in a round arch. The
    /// bell comes after it and hangs in front of the dark. As the pieces carry x themselves, V5 can
    /// lift the whole tower with At(0, 110) without moving it sideways.
    /// </summary>
    static Node Belfry(float x) => Tower(x, Box(x, 70, 480, 620, 240, "#322E5E", "#262247"), Ringing(x, 90, 430));

    /// <summary>
    /// This is Mei before the magic and after midnight; at the ball she is a Gown in Blue instead.
    /// It takes no height, so a scene that needs another one calls At afterwards and has to repeat
    /// x there.
    /// </summary>
    static Node Ella(float x, Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null) => InGrey(Friend("mei", x, pose, size, holds: holds));

    static Node InGrey(Node who) => who.Dressed("#A9ADB8", "#8A8F9C");

    /// <summary>
    /// The crown is what makes Panda the prince, so scenes should call this and not Friend. Like
    /// Ella it takes no height: V8 places him at 680 and then calls At(680, -430), with the same x
    /// again.
    /// </summary>
    static Node Prince(float x, Pose pose = Pose.Stand, float size = 1.1f, Sprite? holds = null) =>
        Friend("panda", x, pose, size, holds: holds, wears: "👑");

    /// <summary>
    /// The bell swings four times from side to side, and the last two numbers of each turn are its
    /// start and its length. They run from 0 to .3, .4 to .9, 1 to 1.5 and 1.6 to 2.1, so no swing
    /// begins before the last one has ended.
    /// </summary>
    static Node Ringing(float x, float y, float size) =>
        Pic("🔔", x, y, size).Turns(28, 0, .3f).Turns(-28, .4f, .5f).Turns(28, 1, .5f).Turns(-28, 1.6f, .5f);

    // The ball is at night: hundreds of candles burn, the floor shines, and behind whoever it is about others play and dance.
    static Node Ballroom(params IEnumerable<IPiece?> there) => Page(Place.Museum, Mood.Evening,
    [
        Group("hall", 0, 0, World.Width, World.Height, [Stretched("scenery/castle hall", 0, 0, 1960, 1103).Lit("#FFDDA6"),
        .. SideBySide(4, 480).Select(x => Near("castle window", x, 170, 330)),
        .. SideBySide(3, 620).Select(x => AsOne(
        [
            Oval(x, 400, 760, 420, "#FFE08A48"), Cord("#C98F2E", 10, new(x, 560), new(x, 420)), Oval(x, 405, 330, 46, "#FFD35C", "#C98F2E"),
            .. SideBySide(4, 84).Select(candle => Pic("🕯️", x + candle, 460, 110)),
        ])),
        Oval(0, -400, 1700, 200, "#FFF1C070"),
        Pic(Doing("🐸", Pose.PlayTheViolin), -880, -90, 400), Pic(Doing("🐱", Pose.PlayTheTrumpet), 885, -90, 400),
        .. SideBySide(3, 560).Select((x, i) => Pic($"dancing pair {i}", x, -85, 420).Moves(x + 60, -85, .2f, 1.2f).Moves(x, -85, 1.6f, 1.2f))]),
        .. there,
    ]);

    // From the castle's door down to the garden, under a red carpet.
    static Node Stairs(float x = 0, float top = -90, float size = 1) => AsOne(Enumerable.Range(0, 8).Select(i => AsOne(
        Box(x, top - i * 54 * size, (430 + i * 100) * size, 58 * size, 8, i % 2 == 0 ? "#FFF4E2" : "#F3E2C8", "#CDB491"),
        Box(x, top - i * 54 * size, (190 + i * 34) * size, 58 * size, 0, i % 2 == 0 ? "#F0607A" : "#E04F6A", "#B5304A"))));

    /// <summary>
    /// The light is 400 wide and the frame 470, which leaves 35 of wood on either side. The two
    /// come back as an array for a page to spread into its list. Callers put them first, so that
    /// whoever is at the door stands in front of it.
    /// </summary>
    static Node[] Door(float x) => [Flat("frame", x, 10, 470, 800, "#7A4E33", 20), Flat("light", x, 0, 400, 750, "#FFE9A8", 10)];

    /// <summary>
    /// Twelve scenes, each a pair of spoken lines and their page. The text before a line names the
    /// speaker and may add a feeling, as in "mei sad". Clothes follow the story: Ella at first, the
    /// blue gown until midnight, and Ella again from the scene in which she runs home. The fairy's
    /// gifts come in the order she names them, the dress at .7, the coach at 1.1 and the shoes at
    /// 1.5 and 1.7. In the last scene the sisters' slippers repeat the x of their gowns, 290 and
    /// 660, so both have to change together.
    /// </summary>
    public Node V1() => Story(
        ([("rabbit", "There's a ball tonight!"), ("pip", "Can you sweep the floor?")],
            Page(Place.Kitchen, [.. Door(420), Gown("rabbit", 270, Pink), Gown("pip", 590, Gold), Ella(-480, Pose.Sweep)])),
        ([("mei sad", "I want to dance, too.")],
            Page(Place.Kitchen,
                Ella(-160, Pose.Sweep, 1.3f).Feels(Feeling.Sad),
                Pill("light", 560, 130, 330, 500, "#FFF1A8AA").Comes(1),
                Pic("✨", 560, 190, 250).Comes(1.2f))),
        ([("owl", "Achoo! Here's a dress, a coach and two glass shoes.")],
            Page(Place.Kitchen,
                Friend("owl", -600, Pose.Sneeze, 1.2f, holds: "🪄"),
                Pic("💨", -330, 120, 220),
                Pic(Dress, -160, 60, 330).Comes(.7f),
                Pic(Coach, 280, -100, 560).Comes(1.1f),
                Pic(Shoe, 620, -270, 210).Comes(1.5f), Pic(Shoe, 800, -270, 210).Comes(1.7f),
                Pic("✨", 0, 330, 240))),
        ([("owl", "But at midnight it all ends. And the shoes are a bit small!")],
            Page(
                new Backdrop(Place.Garden, Mood.Night),
                Friend("owl", -520, Pose.PointUp, 1.2f),
                Gown("mei", 60, Blue, 1.2f),
                Pic(Coach, 600, -90, 620))),
        ([("panda shy", "Can you dance? I can only do this.")],
            Ballroom(
                Prince(-260, Pose.Dance).Turns(16, .8f, .3f).Turns(-16, 1.2f, .4f).Turns(16, 1.7f, .4f).Turns(-16, 2.2f, .4f).Turns(0, 2.7f, .3f),
                Gown("mei", 420, Blue, 1.2f, pose: Pose.Clap))),
        ([("rabbit surprised", "She danced with the prince! We only danced with the coats.")],
            Ballroom(
                Gown("mei", -620, Blue, 1),
                Prince(-320, Pose.Dance, .95f),
                Gown("rabbit", 260, Pink, 1.1f, feels: Feeling.Surprised),
                Pic("🧥", 90, -90, 330).Turned(10), Pic("🧥", 520, -90, 330).Turned(-10),
                Gown("pip", 760, Gold, 1, feels: Feeling.Surprised))),
        ([("grandpa", "… nine, ten, eleven, twelve!")],
            Page(Place.Castle, Mood.Night,
                ClockTower(-620),
                Belfry(620),
                Stairs(),
                Gown("mei", 0, Blue, 1.1f, -260, Pose.Run, Feeling.Scared))),
        ([("mouse", "At midnight she ran home. So did I!")],
            View(Place.Garden, Mood.Night, 1.3f, 0, 60,
                Pic(Shoe, -760, -290, 290),
                Ella(-330, Pose.Run, 1.4f).FacingRight().Feels(Feeling.Scared).Moves(-190, Ground - 60, .2f, 1.4f),
                Friend("mouse", 330, Pose.Run, 1.6f, -405).FacingRight().Moves(480, -405, .1f, 1.4f))),
        ([("panda sad", "She's gone! But she lost a shoe.")],
            Page(Place.Castle, Mood.Night, Stairs(), Prince(-180, Pose.Kneel, 1.25f).Feels(Feeling.Sad), Pic(Shoe, 170, -220, 330))),
        ([("panda", "Is this yours?")],
            Page(Place.Kitchen, [.. Door(460), Prince(460, Pose.Hold, 1.05f, Shoe), Ella(-330).Feels(Feeling.Surprised)])),
        ([("mei", "I didn't lose it. It was too small!")],
            Page(Place.Kitchen,
                Ella(-160, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Effort),
                Pic(Shoe, -470, -260, 230),
                Prince(560, Pose.Shoulders, 1.05f).Feels(Feeling.Surprised))),
        ([("panda happy", "I have slippers for you!")],
            Page(Place.Kitchen,
            [
                Ella(-560, Pose.Dance, 1.15f).PutsOn("slippers"),
                Prince(-180, Pose.Dance, 1).PutsOn("slippers"),
                Gown("rabbit", 290, Pink, 1),
                Gown("pip", 660, Gold, 1),
                // Their gowns are long.
                .. new[] { 290, 660 }.Select(x => Pic("slippers", x, -330, 190)),
            ])));

    /// <summary>
    /// Shares the lines out among the seven words in order. Fourteen lines make pieces of 14 / 7 =
    /// 2, a sentence and its follow-up; seven make pieces of one, and the second text is then
    /// empty. Fewer than seven would make the piece 0, which Chunk refuses with an exception, and
    /// Zip drops what lies beyond the seventh piece. V3 gives its lines, its pages and its later
    /// views in this same order, so one position ties them together.
    /// </summary>
    static Word[] Told(params string[] lines) =>
    [
        .. new (string Text, Sprite Picture)[]
        {
            ("ball", PictureOf("ball")), ("glass shoe", PictureOf("glass shoe")), ("stepsisters", PictureOf("stepsisters")), ("coach", PictureOf("coach")), ("rang", PictureOf("rang")), ("lost", PictureOf("lost")), ("ran", PictureOf("ran")),
        }.Zip(lines.Chunk(lines.Length / 7), (word, said) => new Word(word.Text, word.Picture, said[0], said.Length > 1 ? said[1] : "")),
    ];

    // What is read happens to whoever was at the ball, too.
    public Node V2()
    {
        // The middle of the action in this activity, left of the middle of the stage. Things are
        // placed from it, so x - 330 is -560 and x + 330 is 100, and a new value shifts them
        // together.
        const float x = -230;
        // Kept in a variable because the same node is needed twice. The page shows this bear, and
        // Instead points at it, so that the kicking bear at the same spot and size can take its
        // place.
        var bear = Friend("bear", x - 330, Pose.Shrug, 1.15f).FacingRight();
        // In each sentence the brackets mark the right word, and the string after it lists the
        // wrong ones. Then come a second sentence with the same word, the page as it looks at
        // first, and the pieces for what happens next. The last question passes the bus and Mei
        // twice, first as one still group and then as separate pieces, because she starts to run
        // only in the second.
        return AskOnPages(Place.Museum, "fox",
            ToRead("Music, lights, a prince! Welcome to the [ball]!", "museum, station, market", "At the ball the prince had two left feet.",
                Ballroom(Prince(x, Pose.Dance, 1.1f)),
                Pic("👟", x - 330, -260, 300).Hops(), Pic("👟", x + 330, -260, 300).Hops(.3f)),
            ToRead("Where has Bear got that from? It's a [glass shoe]!", "glass cup, wooden shoe, woolly sock", "Never play football in a glass shoe!",
                Page(Place.Park, bear, Pic(Shoe, x + 60, -200, 330)),
                new Instead { of = bear }, Friend("bear", x - 330, Pose.Kick, 1.15f).FacingRight(), Pic(Shoe, x + 130, -130, 460).Turns(200, .1f, 1).Moves(x + 330, 130, .1f, .6f), Pic("💥", x + 60, -200, 260).Comes(.1f)),
            ToRead("Nobody wants to dance with them. Poor [stepsisters]!", "brothers, princes, mice", "The stepsisters danced with a coat.",
                Page(Place.Castle, Mood.Evening, Gown("rabbit", x - 290, Pink, 1.1f, pose: Pose.Shrug, feels: Feeling.Sad), Gown("pip", x + 290, Gold, 1.15f, pose: Pose.Shrug, feels: Feeling.Sad)),
                Pic("🧥", x, 10, 520).Floating().Wobbles(12, .2f).Wobbles(12, 1)),
            ToRead("Get in, Cinderella! Here's your [coach].", "bus, boat, train", "The coach smelled of pumpkin soup.",
                Page(Place.Garden, Pic(Coach, x - 60, -50, 760)),
                Pic("soup", x + 380, -230, 330), Friend("fox", x - 530, Pose.Nose, 1)),
            ToRead("It was twelve o'clock. The bell [rang].", "ran, slept, ate", "The bell rang, and my sandwich fell.",
                Page(Place.SchoolYard, Friend("fox", x - 360, Pose.Ears, 1.15f).Feels(Feeling.Surprised)),
                Ringing(x + 230, 190, 430), Pic("🥪", x - 60, 60, 300).Moves(x - 60, -290, .2f, .5f)),
            ToRead("Owl can't read her book. What has she [lost]?", "found, bought, painted", "Owl lost her glasses on her own head.",
                Page(Place.Library, Friend("owl", x, Pose.Read, 1.35f).Feels(Feeling.Worried).OnFace(Pic("round glasses", 0, 0, 0), -.5f, .8f)),
                Pic("❓", x - 400, 200, 300).Wobbles(12, .2f), Pic("❓", x + 400, 200, 300).Wobbles(-12, .4f)),
            ToRead("<by=mei>The bus was leaving! So I [ran].", "slept, sat down, waited", "<by=mei>I ran to the bus. My shoes stayed at home.",
                new(Place.Street), 1, AsOne(Pic("🚌", x + 360, -70, 620), Friend("mei", x - 330, Pose.Head, 1.15f).Wears(Clothes.Barefoot).Feels(Feeling.Surprised)),
                Pic("🚌", x + 360, -70, 620), Friend("mei", x - 330, Pose.Run, 1.15f).Wears(Clothes.Barefoot).FacingRight().Walks(x - 160, .1f)));
    }

    // Other days have their balls, bells and shoes, too.
    public Node V3() => TellAndAsk(Told(
        "Bear ate nine cakes at the ball.", "Music, lights, and a hundred people dancing.",
        "I drank lemonade from a glass shoe.", "It's a cup for one night. Don't walk in it!",
        "The stepsisters had one mirror between them.", "They pushed, and they both wanted to look.",
        "Snail pulled the coach. They came on Friday.", "It has wheels, and it was late.",
        "<by=zarir>My phone rang in the cinema.", "Everybody said \"Shh!\"",
        "Fox lost his left glove.", "It was here a minute ago, and now one hand is cold.",
        "<by=mei>The dog ran away with my sausage.", "<by=mei>He had four legs, and he was faster than I was."),
    [
        Ballroom(Friend("bear", -70, Pose.Eat, .95f, holds: "🍰"), Pic("🎂", 250, -180, 340)),
        Page(Place.Garden, Lemonade(220, -130, 400), Friend("mouse", -120, Pose.Drink, 1, holds: Shoe)),
        Page(Place.Bathroom, Pic("🪞", 70, -90, 420), Gown("rabbit", -110, Pink, .8f), Gown("pip", 260, Gold, .85f)),
        Page(Place.Garden, Mood.Evening, Pic(Coach, 220, -130, 440), Friend("snail", -130, Pose.Run, .95f).Feels(Feeling.Effort)),
        Page(Place.Theatre, Scenic.Box(50, 60, 860, 420, 20, "#F4F7FF", "#C9D3E8"), Pic("🦖", -290, 90, 200), Friend("zarir", 60, Pose.Hold, .85f, holds: Phone).Feels(Feeling.Shy).Trembles(), Pic("🎵", 280, 60, 150), Pic("🎵", -170, 60, 130)),
        Page(Place.Snow, Friend("fox", 0, Pose.Hold, .8f, holds: "🧤").Feels(Feeling.Worried), Pic("🧤", 290, -190, 90)),
        Page(Place.Park, AsOne(Friend("🐕", 170, Pose.Jump, .95f).FacingRight(), Pic("🌭", 335, 0, 150)), Friend("mei", -160, Pose.Run, .75f).FacingRight())
    ],
    [
        // After midnight.
        Ballroom(Gown("rabbit", -800, Pink, 1.1f, pose: Pose.Dance), Prince(-370, Pose.Dance, 1), Friend("bear", 90, Pose.Dance, 1.1f).Round(1).Feels(Feeling.Yummy), Gown("pip", 800, Gold, 1.1f, pose: Pose.Dance)),
        View(Place.Kitchen, Mood.Night, 1.3f, Lemonade(0, -130, 640), Friend("mouse", -10, Pose.Sleep, 1, 20), Pic("💤", 260, 290, 200).Comes(.4f)),
        View(Place.Street, Mood.Day, 1.3f, Gown("rabbit", -175, Pink, .95f), Gown("pip", 175, Gold, 1), Pic("🪞", 0, 60, 230).Wobbles(10, .3f).Wobbles(10, .9f)),
        View(Place.Castle, Mood.Day, 1.3f, Pic(Coach, 60, -40, 760), Friend("snail", 60, Pose.Sleep, 1, -310), Pic("💤", -260, 100, 200).Comes(.4f)),
        View(Place.Bedroom, Mood.Night, 1.3f, Friend("zarir", 0, Pose.Hold, 1.1f, -400, Phone).Feels(Feeling.Surprised).Wears(Clothes.Pyjamas), Pic("🎵", -250, 260, 200), Pic("🎵", 270, 280, 200), Friend("mouse", -640, Pose.Hush, 1.2f, -400), Friend("rabbit", 680, Pose.Hush, 1.1f, -400)).Bare(),
        View(Place.Snow, Mood.Evening, 1.3f, Friend("fox", -90, Pose.Hold, 1.15f, -400, "🧤").Feels(Feeling.Worried), Pic("🧤", 270, -180, 340).Moves(700, -180, .8f, .9f), Friend("🐁", 270, Pose.Run, 1, -400).Appears(.6f).Moves(700, -400, .8f, .9f)),
        View(Place.Street, Mood.Evening, 1.3f, Friend("🐕", 0, Pose.Run, 1.3f, -400).Feels(Feeling.Happy).Moves(-400, -400, .3f, 1.4f),
            Pic("🌭", -170, -150, 230).Moves(-570, -150, .3f, 1.4f), Friend("mei", 900, Pose.Run, 1, -400).Moves(260, -400, .3f, 1.4f)),
    ]);

    // Through the glass one sees how much is left.
    static Node Lemonade(float x, float y, float size) => AsOne(
        Stroke($"M {x} {-y} L {x + size * .2f} {-y - size * .5f}", size * .05f, "#E5484D"), Pic(Shoe, x, y, size), Oval(x + size * .17f, y - size * .25f, size * .5f, size * .22f, "#FFD93CB0"));

    /// <summary>
    /// The fairy is the owl with a wand, and her cards in V5, V7 and V8 are made of the same two
    /// things.
    /// </summary>
    static Node Fairy(float x, Pose pose = Pose.Hold, float size = 1.2f) => Friend("owl", x, pose, size, holds: "🪄");

    public Node V4()
    {
        // The tale has six steps, and the quiz from MagicInTheEvening is handed over with them. A
        // change is made by giving two pieces the same moment: the pumpkin leaves at 1.5 as the
        // coach comes, and Ella leaves at 1.2 as the blue gown appears, both at 160 and size 1.3.
        // If one time is changed alone, both are seen at once or neither is. On the last page the
        // magic is undone: the pumpkin is back, and two mice and the rat set off one after
        // another, at .3, .5 and .7.
        return SteppedTale.Then(new Intro_C8_L16_V4(),
            MagicInTheEvening(),
            ("owl", "I said \"Abra …\" and sneezed.", Page(Place.Garden, Mood.Evening, Fairy(-280, Pose.Sneeze), Pic("🐸", 380, -200, 360), Pic("🎩", 380, 0, 200).Comes(1.6f))),
            ("owl",
                "Then I touched a pumpkin, and it grew wheels.",
                Page(Place.Garden, Mood.Evening, Fairy(-600), Pic(Pumpkin, 160, -130, 480).Leaves(1.5f), Pic(Coach, 200, -80, 760).Comes(1.5f))),
            ("owl", "Six mice wanted to be horses. They're still afraid of cats.",
                Page(Place.Garden, Mood.Evening, [
                    Herd("🐎", 6, -160, -330, 1250, 430),
                    Friend("🐈", 780, Pose.Sit, 1.1f),
                ])),
            ("owl",
                "I turned a rat into a driver. He asked for cheese.",
                Page(Place.Garden, Mood.Evening, Fairy(-600), Pic(Rat, 130, -140, 520), Pic("peaked-cap", -30, 110, 250).Comes(1.2f), Pic("🧀", 640, -230, 250).Comes(2.2f))),
            ("owl",
                "The old dress was grey. Now look!",
                Page(Place.Garden, Mood.Evening,
                    Fairy(-600),
                    Ella(160, Pose.Stand, 1.3f).Leaves(1.2f),
                    Gown("mei", 160, Blue, 1.3f).Appears(1.2f),
                    Pic("✨", 480, 230, 280).Comes(1.2f))),
            ("owl", "And at midnight it all ran away.",
                Page(
                    new Backdrop(Place.Garden, Mood.Night),
                    Fairy(640, Pose.Wave, 1.3f),
                    Pic(Pumpkin, 300, -210, 380),
                    Pic("🐁", 300, -250, 260).Moves(-760, -250, .3f, 2.2f),
                    Pic("🐁", 560, -270, 260).Moves(-430, -270, .5f, 2.2f),
                    Pic(Rat, 460, -210, 380).Moves(-60, -210, .7f, 2.2f))));
    }

    // Somebody or something is missing there, and then comes back.
    public Node V5()
    {
        (string Name, Sprite Picture)[] cards =
            [
                ("prince", Crowned),
                ("glass shoe", PictureOf("glass shoe")),
                ("stepsisters", PictureOf("stepsisters")),
                ("fairy", Doing("owl", Pose.Hold, "🪄")),
                ("bell", "🔔"),
                ("coach", PictureOf("coach")),
            ];
        // Two wheels went from here to the gate.
        Node Tracks() => AsOne([Pic("🏰", 620, 270, 460), .. new[] { 0, 60 }.Select(x => Stroke($"M {x - 180} {170 + x} C 200 {190 + x} 420 80 {600 + x / 2} -80", 20, "#8C6A4A"))]);
        // A function and not a node, like Tracks, so a call builds fresh pieces for its page. The
        // stairs begin at 210 and sink by 54 · 1.1, about 59, with each step, so the shoe that the
        // answer page puts at 190 lies near the top.
        Node Steps() => AsOne(Pic("scenery/castle door", 200, 350, 330), Stairs(200, 210, 1.1f));
        // Kept for the end, where Beside needs its cardTransList. In this part a wrong card also
        // leads to the next question after its reply, so there is no second try.
        var part = new C8_L16_V5();
        // An entry holds the page while asking, the page of the answer, the question, the right
        // card's name and the replies to a right and a wrong choice. As a mistake leads on, the
        // second reply has to tell the answer itself. The order counts, because beside below gives
        // for each question in turn the two other cards, by their number in cards. The first has 0
        // and 3, prince and fairy, next to the stepsisters; the coach has 1 and 4, glass shoe and
        // bell. The answer's own number is not among them.
        var scene = PicturesWithReplies.OnPages(part, Place.Castle, cards,
            (Page(Place.Kitchen, [.. Door(300), Unknown(300)]),
                Page(Place.Kitchen, [.. Door(300), Gown("rabbit", 60, Pink, 1, -130), Gown("pip", 560, Gold, 1.05f, -130), Pic("💥", 300, 330, 190)]),
                "They're knocking. Who wants to get out?", "stepsisters", "Yes. Push, please!", "It's the stepsisters. Pull, please!"),
            (Page(Place.Garden, Mood.Evening, Remembers()),
                Page(Place.Garden, Mood.Evening, Tracks(), Pic(Coach, 1300, 190, 600).Moves(-60, 60, 0, 1)),
                "What took her to the ball?", "coach", "Right, it was a pumpkin.", "It was the coach. You can eat it, too."),
            (Page(Place.Castle, Mood.Night, Remembers(feels: Feeling.Surprised)),
                Page(Place.Castle, Mood.Night, Steps(), Pic(Shoe, 330, 190, 330), Pic("✨", 540, 330, 170).Comes(.3f)),
                "What did she leave on the stairs?", "glass shoe", "Yes, and it was cold without it.", "It was the glass shoe. Don't step on it!"),
            (Page(Place.Castle, Mood.Evening, Remembers(Pose.Wave)),
                Page(Place.Castle, Mood.Night, Belfry(200).At(0, 110), Friend("mouse", 700, Pose.Ears, 1.2f, -183)),
                "What told her it was time to go?", "bell", "Yes, it rang at midnight.", "It was the bell. What did you say?"),
            (Page(Place.Kitchen, Mood.Evening, Remembers(Pose.Cheer)),
                Page(Place.Kitchen, Friend("owl", 200, Pose.Sneeze, 1.15f, -110, "🪄"), Pic("💨", 580, 240, 300)),
                "Who made it all?", "fairy", "Achoo! Yes, it was me.", "It was the fairy. Achoo!"),
            (Ballroom(Remembers()),
                Ballroom(Gown("mei", 560, Blue, 1.05f, -190, Pose.Dance, Feeling.Surprised), Prince(60, Pose.Dance, 1.1f).At(60, -190).Turns(14, .1f, .3f).Turns(-14, .5f, .4f).Turns(0, 1, .3f)),
                "Who danced with her?", "prince", "Yes, he's very nice, and very heavy.", "It was the prince. Mind your toes!"));
        // Beside somebody lie others, and beside a thing other things.
        scene.Below<FewAtOnce>()!.beside = ["0,3", "1,4", "4,5", "1,5", "0,2", "2,3"];
        // The cards get the left side of the stage, which is why Mei and the others on the pages
        // above stand no further left than -230.
        return scene.Beside(part.cardTransList, 1.2f, new(-400, -180));

        // At -230 Mei is left of the middle, so Gown turns her right, towards the question mark at
        // 330. The two come as an array, which suits both a Page and the guests of a Ballroom.
        static Node[] Remembers(Pose pose = Pose.Stand, Feeling feels = Feeling.None) => [Gown("mei", -230, Blue, 1.05f, -190, pose, feels), Unknown(330)];

        // Shows that somebody or something is missing. Disc and question mark share x and the
        // height 60, so they stay together wherever they are put, as at 300 in the light of the
        // door in the first question.
        static Node Unknown(float x) => AsOne(Oval(x, 60, 300, 300, "#FFFFFF", "#FFE9A8"), Text("?", 230, x, 60, 280, color: Color.Red, weight: 800));
    }

    /// <summary>
    /// The top of the cushion is at -330 + 85 = -245, and callers put it before the shoe so that it
    /// lies underneath. The tassels at 385 overlap its edge at 390, so a new width needs new places
    /// for them.
    /// </summary>
    static Node Cushion() => AsOne([Box(0, -330, 780, 170, 80, "#F0607A", "#B5304A"), .. new[] { -385, 385 }.Select(x => Oval(x, -345, 60, 60, "#FFE08A", "#E0A23A"))]);

    public Node V6()
    {
        // The part plays this sound itself when it comes to number 4 and has no problems set. That
        // is the section with the bell, after the coach, the ball and the "Ouch!". If another
        // section is put in before it, the number in C8_L16_V6 has to change too, or the alarm
        // goes off at the wrong moment.
        var part = new C8_L16_V6 { ringAudio = "fx:alarm" };
        // Brackets mark the word to drag, and the next string lists the wrong ones. The third
        // section has no gap, so that string is empty and it has one page where the others have
        // two. The sunglasses are placed by calculation: the middle of the eyes, -60 in a picture
        // of 600, becomes -64 at 640, and the shoe's own -60 makes it -124. To stand on the shoe,
        // the prince is lifted with At to -215, and his x is repeated there.
        return GapTales.Of(part, Place.Castle,
            ("I'm the left shoe. Nobody ever asks me!", Page(Place.Castle, Mood.Night, Cushion(), Pic(Talks, 0, -30, 660))),
            "Help the little shoe! Drag the words.",
            new("We came in a [coach], and I was already tired.", "bus, boat", Page(Place.Castle, Mood.Night, Pic(Coach, -420, -60, 760).Moves(-60, -60, .1f, 1.6f)),
                Page(Place.Garden, Mood.Evening, Pic(Coach, -330, -60, 820), Pic(Talks, 380, -130, 520), Pic("💤", 620, 220, 230).Comes(.3f))),
            new("At the [ball] a prince stood on me eleven times.",
                "market, school",
                Ballroom(
                    Pic(Talks, -330, -190, 560),
                    Prince(-230, Pose.Dance, 1).At(-230, -215).Meant(),
                    Gown("mei", 420, Blue, 1.2f, feels: Feeling.Surprised)),
                Ballroom(Pic(Talks, -260, -90, 620), Pic("🩹", -330, -130, 220), Prince(460, Pose.Beg, 1.15f).Feels(Feeling.Shy))),
            new("\"Ouch!\" I said, but glass has a small voice.",
                "",
                Ballroom(Pic(Talks, -120, -60, 620), Pic("💥", 330, 160, 260).Comes(.4f))),
            new("Then the bell [rang], and I was so happy. Home!",
                "broke, fell",
                Page(Place.Castle, Mood.Night, Belfry(430), Pic(Talks, -330, -130, 560).Hops(.3f).Hops(1.1f)),
                Page(Place.Castle, Mood.Night, Prince(-520, Pose.Ears, 1.1f), Pic(Talks, 0, -130, 460).Hops(.1f).Hops(.9f), Pic("🎶", 330, 260, 260), Friend("mouse", 560, Pose.Ears, 1.3f))),
            new("She [ran], and I jumped off. I needed a break!",
                "swam, flew",
                Page(Place.Castle, Mood.Night,
                    Stairs(),
                    Gown("mei", -60, Blue, 1.1f, -260, Pose.Run, Feeling.Scared),
                    Pic(Talks, 240, -130, 400).Moves(400, 160, .4f, .4f).Moves(560, -130, .8f, .4f)),
                Page(Place.Castle, Pic(Talks, -60, -90, 640), Pic("🕶️", -124, -108, 300), Pic("🍹", 480, -220, 300), Pic("☀️", 560, 300, 260))),
            new("So nobody [lost] me. I wanted to see the stars.",
                "rang, danced",
                Page(Place.Night, Pic(Talks, -60, -110, 640), Pic("⭐", -380, 260, 150), Pic("⭐", 330, 330, 120), Pic("🌙", 640, 240, 220)),
                Page(Place.Night, Friend("mouse", -120, Pose.Cheer, 1, 10).Meant(), Pic(Talks, 0, -130, 700), Pic("🌙", 600, 260, 260), Pic("⭐", -560, 260, 190).Moves(-700, 60, .3f, 1.5f)))).WithGlowingGaps();
    }

    /// <summary>
    /// Name, picture, line and scene of a card are written as one row, so they cannot get out of
    /// step when a card is added or moved. Where several things of a kind appear, their index sets
    /// the time: the toasts come at .2, .4 and .6, at heights of -220, 10 and -220, and the fifteen
    /// beds come .05 apart, the last at .7. The crown sinks from 70 to -30 over Mouse, which shows
    /// that it is too big.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite Picture, string Line, Node Happens)[] cards =
        [
            ("prince", Crowned, "The prince danced like a washing machine.",
                Ballroom(Prince(-300, Pose.Dance, 1.25f).Trembles(), Pic("washing-machine", 420, -60, 640).Trembles())),
            ("frog", "🐸", "The frog asked for a kiss.",
                Page(Place.Garden, Mood.Evening, Friend("🐾🐸", -330, Pose.Hold, 1.3f, holds: "🌹"), Pic("💋", -60, 330, 260), Gown("mei", 380, Blue, 1.25f, feels: Feeling.Surprised))),
            ("fairy", Doing("owl", Pose.Hold, "🪄"), "The fairy sneezed. Achoo!",
                Page(Place.Garden, Mood.Evening, Fairy(-330, Pose.Sneeze), Pic("💨", 60, 160, 300).Moves(160, 200, .2f, 1), Pic("🎩", 460, -180, 480), Pic("🐸", 460, 90, 330).Comes(.4f))),
            ("dragon", "🐉", "The dragon made toast for everybody.",
                Page(Place.Castle, Mood.Night, [Friend("🐉", -330, Pose.Cheer, 1.4f), .. SideBySide(3, 260).Select((x, i) => Pic("toast", 460 + x * .7f, -220 + i % 2 * 230, 300).Comes(.2f + i * .2f))])),
            ("pumpkin", Pumpkin, "Last night it was a coach.",
                Page(Place.Garden, Pic(Pumpkin, 160, -90, 700), Ella(-480, Pose.Shrug).Feels(Feeling.Surprised), Pic("🐁", 50, 178, 210))),
            ("horse", "🐎", "Yesterday this horse was a mouse.",
                Page(Place.Farm, Friend("🐎", -240, Pose.Hold, 1.05f, holds: "🧀"), Friend("🐈", 480, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
            ("bell", "🔔", "Ding, dong! It was midnight.",
                Page(Place.Castle, Mood.Night, Ringing(100, 90, 760), Prince(-620, Pose.Ears, 1.1f), Friend("mouse", 640, Pose.Ears, 1.4f))),
            ("glass shoe", PictureOf("glass shoe"), "She lost it on the stairs.",
                Page(Place.Castle, Mood.Night, Stairs(), Pic(Shoe, 40, -130, 420), Prince(-640, Pose.PointUp, 1.05f))),
            ("princess", "👸🏻", "The princess had a frog in her bag.",
                Page(Place.Garden, Mood.Evening, Friend("👸🏻", -360, Pose.Wave, 1.05f), Pic("🐸", 330, 60, 360).Comes(.4f), Pic("👜", 330, -170, 560))),
            ("witch", "🧙🏻‍♀️", "The witch washed her hat.",
                Page(Place.River, Friend("🧙🏻‍♀️", -380, Pose.Wash, 1.05f), Pic("witchs-hat", 360, -130, 600), Pic("🫧", 250, 130, 260).Comes(.2f), Pic("🫧", 520, 200, 200).Comes(.5f))),
            ("castle", "🏰", "The castle had a hundred beds.",
                Page(Place.Castle, Mood.Night, AsOne(InRows(15, 5, 330, 250, 0, -60).Select((at, i) => Pic("🛏️", at.X, at.Y, 270).Comes(i * .05f))))),
            ("crown", "👑", "The crown was too big for Mouse.",
                Ballroom(Friend("mouse", 0, Pose.Shrug, 1.6f), Pic("👑", 0, 70, 620).Moves(0, -30, .3f, .5f), Prince(-680, Pose.Laugh, 1.1f))),
            ("mouse", "🐁", "Yesterday this mouse was a horse!",
                Page(Place.Farm, Friend("🐁", -200, Pose.Stand, 2.4f, -430), Thinks("🐎", 420, 190, 600))),
            ("magic lamp", "magic-lamp", "Somebody lived in this lamp.",
                Page(Place.Castle, Mood.Night, Pic("magic-lamp", 0, -100, 820), Pic("🚪", -40, -230, 170), Pic("🪟", 130, -200, 130), Pic("smoke", 330, 260, 330))),
            ("genie", "🧞‍♂️", "The genie said, \"Three wishes!\"",
                Page(Place.Garden, Mood.Evening, Pic("🧞‍♂️", -320, 130, 760).Floating().Bobs(0, 30, .2f), Pic("☁️", -320, -260, 700).Floating(), Pic("☁️", 10, -290, 260).Floating(), Pic("magic-lamp", 290, -260, 420), AsOne(SideBySide(3, 210).Select((x, i) => Pic("⭐", 380 + x, 160, 200).Comes(.2f + i * .3f))))),
        ];
        // The first list holds the replies during the game and the second its two endings, so
        // their order has a meaning. PlayedOn gets the scenes apart from the cards and knows them
        // only by position, which fits because both are taken from the same array.
        return Duel(
            new C8_L16_V7(),
            "Turn over a card. Who wants it?",
            ["We both have it!", "Ha, that's mine!", "It's yours. Well done!"],
            ["I won, but you were close!", "You won! I lost, and I liked it."],
            [.. cards.Select(c => (c.Name, c.Picture, c.Line))]).PlayedOn(cards.Select(c => c.Happens));
    }

    // Something has stirred up the soot.
    static Node Fireplace(float x) => AsOne(
    [
        Box(x, 60, 700, 900, 10, "#E9C9AE", "#C99A7A"),
        .. Enumerable.Range(0, 11).SelectMany(row => SideBySide(row % 2 == 0 ? 4 : 3, 170).Select(at => Box(x + at, -350 + row * 82, 158, 70, 12, row % 3 == 0 ? "#D9795C" : "#C9644C", "#A94C3A"))),
        Group("hearth", x, -170, 440, 440, new Mask { Radius = 60 }, Flat("soot", 0, 0, 440, 440, "#3B2A2A", 0), Pic("💨", 60, -100, 330).Wobbles(6, .3f)),
        Box(x, 90, 800, 70, 20, "#C98E5C", "#9A6242"),
    ]);

    /// <summary>
    /// Ten questions, spread over four lists that belong together by position: asked, places, the
    /// closing pages and now. Whoever adds, removes or moves a question has to do it in all four.
    /// The buttons have an order of their own, to which the numbers in now refer, and each Answer
    /// has to be the name of a button. Seen is a hint and not the answer, such as the present for
    /// the dress or the brick for the fairy in the chimney.
    /// </summary>
    public Node V8()
    {
        (string First, string Second, string Answer, Sprite Seen)[] asked =
        [
            ("It was eleven fifty-nine.", "Then what rang?", "bell", "clock 11:59"),
            ("She ran down, and down, and down.", "On what?", "stairs", Doing("mei", Pose.Run)),
            ("It was a present from the fairy.", "It was blue, and it had pockets.", "dress", "🎁"),
            ("She lost one on the way.", "You can look through it.", "glass shoe", "👣"),
            ("They came home at two.", "\"Who was that girl?\" they asked.", "stepsisters", "clock 2:00"),
            ("She danced with him.", "His feet were very big.", "prince", "🎶"),
            ("It came to the door with six horses.", "It's empty now.", "coach", "🐎"),
            ("The morning after, it lay in the garden.", "Last night it was a coach!", "pumpkin", "🍲"),
            ("It was a horse for one night.", "It still dreams of hay.", "mouse", "💤"),
            ("She came down the chimney.", "Achoo!", "fairy", "🧱"),
        ];
        (string Name, Sprite Picture)[] buttons =
        [
            ("coach", PictureOf("coach")), ("glass shoe", PictureOf("glass shoe")), ("bell", "🔔"), ("fairy", Doing("owl", Pose.Hold, "🪄")), ("stepsisters", PictureOf("stepsisters")),
            ("prince", Crowned), ("mouse", "🐁"), ("stairs", Staircase), ("pumpkin", Pumpkin), ("dress", Dress),
        ];
        // These are the scenes behind the questions, and each leaves out what is asked for. The
        // clock shows 11:59 but there is no bell, the prince kneels without a shoe, and the
        // haystack has no mouse. Keep to this when changing one, or the scene gives the answer
        // away.
        Node[] places =
        [
            Ballroom(Clock(11, 59, -110, 270, 270), Gown("mei", -480, Blue, 1.2f, pose: Pose.Dance), Prince(270, Pose.Dance, 1.1f)),
            Page(Place.Castle, Mood.Night, Gown("mei", 0, Blue, 1.25f, pose: Pose.Run, feels: Feeling.Scared)),
            Page(Place.Kitchen, Fairy(-600), Pic("🎁", 100, -110, 520), Pic("✨", 400, 230, 230)),
            Page(Place.Castle, Mood.Night, Prince(0, Pose.Kneel, 1.25f).Feels(Feeling.Sad)),
            Page(Place.Bedroom, Mood.Night, Clock(2, 0, 440, 110, 340), Friend("mei", -330, Pose.SleepInBed, 1.4f)).Bare(),
            Ballroom(Gown("mei", -100, Blue, 1.25f, feels: Feeling.Surprised)),
            Page(Place.Garden, Mood.Evening, Ella(-100, Pose.Wave, 1.25f)),
            Page(Place.Garden, Friend("mouse", -100, Pose.Shrug, 1.6f).Feels(Feeling.Surprised)),
            Page(Place.Farm, Mood.Night, Pic("haystack", -330, -130, 620), Pic("💭", 200, 190, 560), Pic("💤", 195, 230, 270)),
            Page(Place.LivingRoom, Fireplace(-160)),
        ];
        // The closing pages do show the answer, in the order of the questions: the belfry for the
        // first, the stairs for the second, the gown for the third. The two lines of a question
        // are packed into an array here, because the builder takes its text as a list of lines.
        var scene = PicturedButtons.Closing(new C8_L16_V8(), Place.Night, Grows.Cake, buttons,
            [
                Page(Place.Castle, Mood.Night, Belfry(60).Sized(1.2f), Friend("mouse", -620, Pose.Ears, 1.5f, -430), Prince(680, Pose.Ears, 1.2f).At(680, -430)),
                Page(Place.Castle, Mood.Night, Stairs(0, 60, 1.2f), Gown("mei", -640, Blue, 1.15f, pose: Pose.Run, feels: Feeling.Scared)),
                Page(Place.Kitchen, Gown("mei", 160, Blue, 1.3f, feels: Feeling.Happy), Fairy(-460), Pic("✨", 560, 230, 260)),
                Page(Place.Castle, Mood.Night, Cushion(), Pic(Shoe, 0, -30, 660), Pic("✨", 420, 230, 230)),
                Page(Place.Bedroom, Mood.Night, Gown("rabbit", -280, Pink, 1.25f, feels: Feeling.Surprised), Gown("pip", 280, Gold, 1.3f, feels: Feeling.Tired)),
                Ballroom(Prince(-220, Pose.Dance, 1.2f), Gown("mei", 330, Blue, 1.15f, feels: Feeling.Surprised), Pic("💥", 60, -330, 170)),
                Page(Place.Garden, Mood.Evening, Pic(Coach, 0, -40, 900)),
                Page(Place.Garden, Pic(Pumpkin, 130, -120, 700),
                    // It is its own bowl.
                    Oval(130, 40, 520, 170, "#FFE0A8", "#E9A85A"), Oval(130, 34, 450, 126, "#F7C04A", "#E98A2A"), Friend("mouse", -460, Pose.Eat, 1.5f, -430, "🥄")),
                Page(Place.Farm, Mood.Night, Friend("🐁", -160, Pose.Sleep, 3.2f, -400), Thinks("🌾", 560, 50, 440)),
                Page(Place.LivingRoom, Friend("owl", 0, Pose.Sneeze, 1.35f, -430, "🪄"), Pic("💨", 460, 160, 380)),
            ],
            [.. asked.Select(a => (new[] { a.First, a.Second }, a.Answer, a.Seen, ""))]).Ends("owl", "Achoo! Cake for everybody!");
        // The questions are asked where it happened, with four cards at the side.
        scene["QuizPanel"].Opacity = 0;
        // The panel above is made transparent but not removed, since ClickedRight in C8_L16_V8
        // still looks under it for the mark of the current question. The buttons shrink to .46
        // because four of them have to share a column, 222 apart.
        foreach (var button in scene["ButtonPanel"].Children) button.Zoom = .46f;
        // Each entry of now below belongs to one question and lists the four cards on show, by
        // their number in buttons. Unlike beside in V5 it has to contain the answer: "5,2,4,0" is
        // prince, bell, stepsisters and coach, and the bell is right. Without it the question
        // could not be answered. Moving a button changes what these numbers mean, so they have to
        // be worked out again.
        var few = scene.Below<AFewAtATime>()!;
        // Four places for the four numbers of an entry. The offsets from SideBySide serve as
        // heights here, and the minus puts a larger one lower: 111 becomes -30 - 111 = -141. At
        // 800 the column stands on the right, so the scenes keep their main figures to the left of
        // it.
        few.places = [.. SideBySide(4, 222).Select(y => new Vector2(800, -30 - y))];
        // Whoever did it lies among others who may have done it, and a thing among things.
        few.now = ["5,2,4,0", "0,6,1,7", "1,0,9,8", "9,1,0,2", "3,5,6,4", "5,3,4,6", "8,6,0,1", "1,8,9,0", "3,4,5,6", "4,6,3,5"];
        // What grows goes to the lower left, on the other side from the column of cards.
        scene["growing"].Position = new(-868, -440);
        // Added at 0, the scenes lie behind the rest; at the end of the list they would cover the
        // cards. The pieces above were found by name or type, so the new first child does not
        // disturb them.
        scene.Add(WithEachQuestion(places).Fill(), 0);
        return scene;
    }
}
