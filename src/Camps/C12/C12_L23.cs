/*
 * Tells one lesson in three parts: V1 is the animals' river race, V2 a school race told after two
 * true-or-false questions, and V3 a talk about the zodiac told after five. Paint registers the
 * home-made pictures when the module loads, and scenes and word cards then ask for them by the
 * same string constants. The animals array gives the race order that the wheel, the calendar pages
 * and the rows of runners share. Small helpers build the props, and V1 ends by handing its story
 * to RaceVoices, which lends the animals their voices.
 */
using static Kestova.Camps.C12_L20;
using static Kestova.Camps.OwnAnswersScenes;

namespace Kestova.Camps;

/// <summary>
/// Twelve animals cross the river, and the smallest comes first, on the head of the strongest.
/// The cat comes too late, and only Mouse asks her why.
/// </summary>
public sealed partial class C12_L23 : Lesson
{
    /// <summary>
    /// The emoji is the same dragon as the Dragon constant, who is fifth in V1 and Grandpa's own
    /// animal in V3.
    /// </summary>
    public override (string Title, string Emoji) Cover => ("The great race", "🐉");

    /// <summary>
    /// A new array is built at each read, so a caller who changes one entry doesn't change what the
    /// next caller gets.
    /// </summary>
    public override Place[] Places =>
    [
        Place.River,
        Place.Park,
        Place.Garden,
        Place.River,
        Place.Castle,
        Place.Farm,
        Place.LivingRoom,
        Place.River,
        Place.River,
    ];

    /// <summary>
    /// There are nine names here and nine entries in Places. The second and third pairs, Park with
    /// rabbit and Garden with grandpa, are written out again as arguments in V2 and V3, so change
    /// them in both spots or the list and the scenes will disagree.
    /// </summary>
    public override string[] Hosts => ["owl", "rabbit", "grandpa", "zarir", "owl", "mei", "mouse", "pip", "fox"];

    /// <summary>
    /// The cards take their pictures from the same constants as the scenes, so a child meets the
    /// same rat and the same scooter in both. The pictures of Line, Cheer, Boo and Cheat aren't
    /// emojis: they exist because Paint draws them under these names, so a new card of that kind
    /// needs its own entry there.
    /// </summary>
    public override Word[] Words =>
    [
        new("zodiac year", "🐲"),
        new("rat", Rat),
        new("ox", Ox),
        new("starting line", Line),
        new("cheer", Cheer),
        new("boo", Boo),
        new("cheat", Cheat),
    ];

    /// <summary>
    /// The scenes act these sentences out: the owl asks the first one in V1, the rat leaps from the
    /// ox to the finish there, and Grandpa says the third in V3. If a scene changes its wording or
    /// its winner, these must follow.
    /// </summary>
    public override Phrase[] Phrases => ["Who came first?", "The rat jumped off the ox's back.", "I was born in the Year of the Dragon."];

    /// <summary>
    /// Both sentences sum up V1, and "angry to this day" comes back in the owl's line about the
    /// cat, so keep the two wordings close.
    /// </summary>
    public override Phrase[] Tale => ["Twelve animals race across the river, and each gets a year.", "The cat sleeps too long and is angry to this day."];

    /// <summary>
    /// Rat and Ox must stay const, because Tall uses them as switch patterns, and those take only
    /// constants. Rat is a path, not an emoji: "dyed/fawn" picks the painter registered in Paint,
    /// and what follows the next slash is the picture to be dyed. Internal access lets RaceVoices
    /// use Rat as a speaker's name.
    /// </summary>
    internal const string Cat = "🐱", Rat = "dyed/fawn/🐀", Ox = "🐂", Pig = "🐷", Dragon = "🐉";
    /// <summary>
    /// Both go through the same dye as Rat. That turns two mouse pictures into the rat of this
    /// story, so he keeps one colour when he sits, leaps and waves. Without the prefix he would
    /// change colour between pages.
    /// </summary>
    const string Leaping = "dyed/fawn/mouse jumps", Waving = "dyed/fawn/mouse waves";

    /// <summary>
    /// These strings are keys. Paint registers a drawing under each, and the scenes ask for it by
    /// the same constant, so a name needs to be unlike the other registered ones. Horse must also
    /// stay const, since Tall matches on it.
    /// </summary>
    const string Cheer = "cheering crowd",
        Boo = "booing crowd",
        Cheat = "scooter under a coat",
        Horse = "horse with brown ears",
        Line = "shoes on a starting line",
        Bitten = "map with a bite in it",
        Team = "rat on an ox",
        Grass = "thick grass",
        Horns = "horns to put on";

    /// <summary>
    /// The order is the result of the race: index 0 is year 1 and index 11 is year 12. AllTwelve
    /// prints i + 1 on each page, Runners puts the first six in front, and V1 says aloud that the
    /// dragon (index 4) is fifth and the pig twelfth. The length must stay 12: Wheel divides the
    /// circle by 12, and AllTwelve reads twelve entries, so a shorter array would throw there. An
    /// animal that Tall doesn't list gets height 1.
    /// </summary>
    static readonly string[] animals = [Rat, Ox, "🐅", "🐇", Dragon, "🐍", Horse, "🐐", "🐒", "🐓", "🐕", "🐖"];

    /// <summary>
    /// The middle is placed in the wheel's own coordinates, with 0, 0 at the hub. That's why Wheels
    /// can pass a text at 0, 0 and move the finished wheel to 420, 50 afterwards, and why a sitting
    /// rat is passed with y at -220, so that his body and not his feet comes near the hub.
    /// </summary>
    static Node Wheel(float size, Node middle)
    {
        // Sine goes to x and cosine to y, so the count starts at the top and runs clockwise, 30
        // degrees a step. For size 980 the distance is .38 * 980 = 372: the rat (i = 0) is at 0,
        // 372, the rabbit (i = 3) at 372, 0, and the dragon (i = 4) at about 323, -186.
        Vector2 At(int i, float far) => new(far * MathF.Sin(i * MathF.Tau / 12), far * MathF.Cos(i * MathF.Tau / 12));
        // Later pieces lie over earlier ones, so the discs come first and the middle last. The
        // cream disc is 94% of the gold one, which leaves a gold rim of 3% on each side.
        // Neighbours stand 2 * .38 * sin 15° = .197 of the size apart and are .19 wide, so they
        // nearly touch: larger pictures or a thirteenth animal would overlap.
        return Group("wheel", 0, 0, size, size,
        [
            Oval(0, 0, size, size, "#FFD76A", "#F2A93B"),
            Oval(0, 0, size * .94f, size * .94f, "#FFF9E8"),
            .. animals.Select((animal, i) => Pic(animal, At(i, .38f * size).X, At(i, .38f * size).Y, size * .19f)),
            middle,
        ]);
    }

    // The rat sits up, with something in his paws.
    static Node Brings(Sprite thing, float x, float y, float size) => AsOne(Friend(Rat, x, Pose.Hold, size, y, "empty hands").Floating().Meant(), Pic(thing, x, y + 75 * size, 115 * size));

    // Not all of them are as tall as an ox.
    static float Tall(string animal) => animal switch { Rat => .62f, Horse => .82f, "🐇" or "🐍" or "🐓" => .72f, "🐒" or "🐐" or "🐕" or "🐖" => .86f, Ox => 1.12f, _ => 1 };

    // A page of a calendar, from which its animal looks.
    static Node Leaf(string title, Sprite animal, float x, float y, float size, float larger = .84f) => Group("calendar page", x, y, 0, 0,
        Box(14, -14, 800, 900, 40, "#2B335030"), Box(0, 0, 800, 900, 40, "#FFFDF5", "#F3E7CC"), Box(0, 360, 800, 180, 40, "#EF5B5F", "#C93D48"),
        Text(title, title.Length > 9 ? 104 : 130, 0, 356, 760, color: Color.White, weight: 800), Pic(animal, 0, -80, 800 * larger)).Sized(size / 900);

    // It jumps out of its page.
    static Node JumpsOut(string title, Sprite animal, float x, float y = 40) => AsOne(
        Leaf(title, "✨", x, y, 880), Torn(730, "#FFFFFF", "#E6D3A8").At(x, y - 70), Torn(640, "#6B4A8C", "#3B2A5E").At(x, y - 70),
        AsOne(new Vector2[] { new(-400, 250), new(-440, -190), new(400, 270), new(440, -60), new(330, -330) }.Select((to, i) => Cut("M -50 -20 L 10 -50 L 55 5 L 5 45 Z", 6, "#FFFDF5", "#E6D3A8").At(x + to.X * .6f, y + to.Y * .6f).Turned(i * 50).Moves(x + to.X, y + to.Y, .1f, .9f))),
        Pic(animal, x, y - 60, 420).Floating().Grows(1.9f, .1f, .9f).Moves(x - 70, y - 90, .1f, .9f));

    /// <summary>
    /// The outline is drawn 580 wide, from -290 to 290, so dividing by 580 turns the wanted width
    /// into a scale. In the path text y grows downwards, while the y of At and Pic grows upwards,
    /// and the other Cut and Stroke shapes here follow the same rule. JumpsOut lays a 640 hole on a
    /// 730 one, and the difference shows as a torn white edge about 45 wide at the sides.
    /// </summary>
    static Node Torn(float size, Color top, Color bottom) =>
        Cut("M -290 20 L -220 -80 L -270 -180 L -130 -190 L -60 -270 L 40 -200 L 160 -260 L 180 -140 L 290 -100 L 230 10 L 290 120 L 170 150 L 130 260 L 10 200 L -90 270 L -140 170 L -270 160 L -220 70 Z", 8, top, bottom).Sized(size / 580);

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are
    /// registered by the time a scene or a word card asks for them. Such a method must be static,
    /// without parameters or result, and reachable from the whole module, so it can't become
    /// private. Most entries are lambdas that hold only the recipe for a picture.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // All his colours grow warmer together, so that pink paws keep soft edges.
        Sprite.Paint("dyed/fawn", 512, (canvas, about) =>
        {
            // Each row of five makes one channel from red, green, blue, alpha and a constant. Red
            // becomes 1.15 of itself, green stays, blue becomes .55 of red plus .12 of blue, and
            // alpha stays, so the outline keeps its soft edge. A middle grey of .5, .5, .5 comes
            // out as .575, .5, .335, which is a warm brown.
            using var warm = SKColorFilter.CreateColorMatrix([1.15f, 0, 0, 0, 0, 0, 1, 0, 0, 0, .55f, 0, .12f, 0, 0, 0, 0, 0, 1, 0]);
            // The paint carries the filter to the layer below. Both are disposed when the lambda
            // ends, which is after Restore has used them.
            using var dye = new SKPaint { ColorFilter = warm };
            // The picture is drawn on a layer of its own first, and the filter is applied to that
            // finished layer. So it works on whatever Put draws, however many strokes or colours
            // that takes.
            canvas.SaveLayer(dye);
            // The rest of the name is joined again with slashes, so a picture whose own name has a
            // slash in it is still found. For Rat that leaves the rat emoji, and for Leaping
            // "mouse jumps". The 512 matches the canvas size given to Paint.
            Drawn.Put(canvas, string.Join('/', about), 0, 0, 512);
            // Here the layer goes through the dye and onto the canvas. Without this call the two
            // would stay out of balance, and the colours wouldn't be applied at this point.
            canvas.Restore();
        });
        // The back row comes first, smaller and higher up, and the front row is laid over it.
        // Panda, fox and rabbit stand at -190, 0 and 190, and Mei and Jun at -100 and 100, so the
        // two in front fill the gaps and hide no face completely.
        Sprite.Paint(Cheer, () =>
        [
                .. new[] { "panda", "fox", "rabbit" }.Select((who, i) => Friend(who, -190 + i * 190, Pose.Cheer, .72f, -110)),
                .. new[] { "mei", "jun" }.Select((who, i) => Friend(who, -100 + i * 200, Pose.Cheer, .8f, -290)),
            ]);
        // The two stand 340 apart to leave the middle free for the thumb, which comes last and so
        // lies over any arm that reaches in.
        Sprite.Paint(Boo, () =>
        [
            Friend("fox", -170, Pose.Shout, .95f, -290).Feels(Feeling.Angry),
            Friend("rabbit", 170, Pose.Shout, .95f, -290).Feels(Feeling.Angry),
            Pic("👎", 0, 190, 230),
        ]);
        // The same Scooter as in V2, so the card and the story can't drift apart. The 110 centres
        // it: its wheels reach from -435 to 185, so its middle is at -125, and at size .9 that is
        // about 112 to the left.
        Sprite.Paint(Cheat, () => [Scooter(110, -270, .9f)]);
        // This one draws straight onto a 512 canvas, not from nodes, because the bites have to be
        // taken out of a finished picture. The first number of the triples climbs by 100, from 130
        // to 430, so the bites lie side by side. The bear holds the result in V2.
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, "🗺️", (130, 100, 80), (230, 80, 70), (330, 90, 74), (430, 130, 80)));
        // The banner is the one from the finish with another word on it. The white stripe shares
        // its centre, -215, with the red track, and the shoes, 170 high around -130, end at
        // exactly -215, so their soles stand in the middle of the line.
        Sprite.Paint(Line, () => [Finish(0, -230, 500, "Start"), Box(0, -215, 590, 130, 20, "#DD7E5C"), Box(0, -215, 590, 44, 0, Color.White), Pic("👟", -90, -130, 170), Pic("👟", 90, -130, 170)]);
        // The two strokes paint over the ears of the emoji, so they fit only a horse of 600 at 0,
        // 0. If you move or resize the picture, the strokes must go with it. Elsewhere the
        // finished sprite can be scaled freely, since ears and horse are then one picture.
        Sprite.Paint(Horse, () => [Pic("🐎", 0, 0, 600), Stroke("M -202 -247 L -196 -188", 13, "#B06A45"), Stroke("M -55 -236 L -76 -178", 23, "#B06A45")]);
        // Since 4 and 11 share no divisor, i * 4 % 11 gives each number from 0 to 10 once, and
        // minus 5 makes leans from -5 to 5: first -5, -1, 3, -4, 0. Blades that are neighbours are
        // therefore not drawn one after the other, and they overlap like real grass. The middle
        // blade is 480 high and the outer ones are 5 * 44 less, 260. The second i counts the
        // drawing order and alternates the two greens.
        Sprite.Paint(Grass, () => [.. Enumerable.Range(0, 11).Select(i => (i * 4 % 11) - 5).Select((lean, i) => Cut($"M {lean * 22 - 34} 0 Q {lean * 30 - 20} -230 {lean * 54} {Math.Abs(lean) * 44 - 480} Q {lean * 34 + 30} -200 {lean * 22 + 34} 0 Z", 8, i % 2 == 0 ? "#7CC84F" : "#5DAE3E", "#3F8A34").At(0, -250))]);
        // One outline serves both horns: side is -1 or 1 and multiplies x alone, which mirrors the
        // shape. The tips end at x = -190 and 190, 300 above the base. AsDragon passes this sprite
        // as something to wear, so its place on the head depends on the -190 here.
        Sprite.Paint(Horns, () => [.. new[] { -1, 1 }.Select(side => Cut($"M {side * 60} 0 Q {side * 90} -210 {side * 190} -300 Q {side * 230} -130 {side * 170} 20 Z", 20, "#FFCF5C", "#E89A2E").At(0, -190))]);
        // The rat comes second so that he sits in front of the ox. The ox reaches up to -70 + 270
        // = 200, and the rat's picture starts at 172 - 100 = 72, so they overlap and he seems to
        // sit on the head, not float above it. As one sprite they can be mirrored and moved
        // together when they swim.
        Sprite.Paint(Team, () => [Pic(Ox, 0, -70, 540), Pic(Rat, -84, 172, 200)]);
    }

    // His blue coat flies open, and there is no stranger in it.
    static Node Scooter(float x, float y, float size) => Group("scooter", x, y, 0, 0,
        Cut("M -20 -330 Q -210 -330 -330 -200 Q -270 -190 -290 -120 Q -210 -130 -190 -70 Q -90 -130 -20 -130 Z", 20, "#6C86D6", "#4460B0"),
        Oval(-210, 250, 26, 26, "#FFD76A"), Oval(-150, 190, 26, 26, "#FFD76A"),
        Wheeled(0, 0, 1),
        Friend("zarir", -115, Pose.Push, .95f, 70).AtIt().FacingRight().Feels(Feeling.Surprised).Meant()).Sized(size);

    // Its deck is long enough for two shoes.
    static Node Wheeled(float x, float y, float size) => Group("wheeled", x, y, 0, 0,
        Oval(-390, 30, 90, 90, "#2B2A4E").Edged(12, "#4A4A78"), Oval(140, 30, 90, 90, "#2B2A4E").Edged(12, "#4A4A78"),
        Stroke("M -390 -52 H 40 L 112 -130 M 140 -30 L 66 -258", 34, "#4FC3F7"), Stroke("M 58 -190 L 74 -326", 30, "#3A3560")).Sized(size);

    /// <summary>
    /// Each step pairs what is said with its page. In the swimming scenes the ripples are moved
    /// separately from the swimmer, so both need the same distance and timing: the ox goes from
    /// -430 to -330 and his ripples from -450 to -350, both with .3 and 4. In Runners a picture's y
    /// rises with its size, which keeps feet level: at size 350 the rat is 217 high around -304 and
    /// the ox 392 around -228, so both stand near -420.
    /// </summary>
    public Node V1() => By(new C12_L23_V1(), () => Story(
        ([("owl proud", "Twelve years need twelve names! Who'll cross the river first?")],
            Page(Place.Hills, Mood.Evening,
                Oval(560, 240, 1500, 170, "#A6D873", "#6FAF4A"), Finish(640, 255, 220), Flat("water", 0, 110, 1980, 260, "#6C9BD8", 0),
                Flat("lawn", 0, -290, 1980, 600, "#8FC65A", 0), King(-760, Pose.Point, 1.15f, -400), AsOne(Runners(220, 232, 350)))),
        ([(Cat, "Wake me up early, please. We're friends!")],
            View(Place.Bedroom, Mood.Evening, 1.8f, Friend(Cat, -330, Pose.Hold, 1.45f, -420, "⏰"), Pic(Rat, 430, -110, 680))),
        ([(Rat, "Of course.")],
            View(Place.Bedroom, Mood.Evening, 2.2f, Friend(Cat, -480, Pose.Clap, 1.45f, -420).Feels(Feeling.Happy), Brings("⏰", 280, -400, 3))),
        ([(Rat, "Sweet dreams!")],
            // He takes the alarm clock with him.
            View(Place.Bedroom, Mood.Night, 1.7f, Friend(Cat, -330, Pose.SleepInBed, 1.4f, -400), Brings("⏰", 380, -400, 2).Moves(200, 0, .8f, 2.5f)).Bare(Furnishing.Bed)),
        ([("owl", "Ready, steady, go!")],
            Swim([
                Oval(-800, -130, 1150, 330, "#B4E07F", "#6FAF4A"), Near("wildflowers", -800, 20, 330),
                Pic("pig jumps", -470, 250, 640).Mirrored().Bobs(30, 50, .2f, .6f), Pic("tiger jumps", 10, 170, 640).Mirrored().Bobs(30, 50, .3f, .6f),
                Pic("🐕", 610, 0, 620).Mirrored().Floating(),
            ], [Pic("splash", 420, -150, 420).Floating(), Pic("splash", 800, -150, 420).Floating()])),
        ([(Ox, "I'm slow, but I never stop.")],
            // Who was faster has a rest.
            Swim([Pic(Ox, -430, 50, 1050).Mirrored().Floating().Moves(-330, 50, .3f, 4)],
                [Ripples(-450).Moves(-350, -165, .3f, 4), Oval(560, -210, 760, 190, "#F6DFA4", "#DDB974"), Pic("tiger sleeps", 560, 60, 700), Pic("💤", 760, 220, 220)])),
        ([(Rat, "What beautiful ears you have! May I sit between them?")],
            View(Place.River, Mood.Day, 2, Pic(Ox, 360, 0, 1080), Pic(Rat, -480, -110, 680).Mirrored(), Near("reeds", -880, -330, 620))),
        ([(Ox, "We're nearly there. Can you see the finish?")],
            Swim([Finish(530, 60, 440), Pic(Team, -330, 60, 1000).Mirrored().Moves(-160, 60, .3f, 3)], [Ripples(-340).Moves(-170, -165, .3f, 3)])),
        ([(Rat, "Yes, and thank you for the taxi!")],
            View(Place.River, Mood.Day, 1.6f, Finish(520, -400, 730), Pic(Ox, -450, -40, 900).Mirrored(), Pic(Leaping, -60, 200, 450).Mirrored().Moves(520, -100, .1f, 2.6f))),
        ([("owl", "Who came first? The rat! And the ox is second.")],
            View(Place.Castle, Mood.Evening, 1.4f, new Confetti(),
                King(-660, Pose.Cheer, 1.25f, -400),
                Box(10, -320, 600, 150, 20, "#FFD76A", "#F2A93B"), Box(600, -270, 520, 250, 20, "#FFD76A", "#F2A93B"),
                Text("2", 120, 10, -320, 200, weight: 800), Text("1", 150, 600, -270, 200, weight: 800),
                Pic(Ox, 10, 30, 640).Floating(), Pic(Rat, 600, 50, 460))),
        ([(Dragon, "I'm fifth. On the way a village needed rain.")],
            View(Place.Hills, Mood.Rain, 1.4f, Near("cottage", -690, -110, 640), Near("pink cottage", -280, -150, 560), Pic("🌧️", -100, 330, 520).Moves(-440, 330, .1f, 1.4f), Pic(Dragon, 430, 30, 860), Fifth(365, -60))),
        ([("🐷 yummy", "I'm twelfth. Is there a prize for the longest lunch?")],
            View(Place.Meadow, Mood.Evening, 1.8f, [Friend(Pig, -130, Pose.Hold, 1.6f, -430, "🍜").Feels(Feeling.Yummy), Near("wheat", -800, -380, 620), .. Enumerable.Range(0, 7).Select(i => Pic("plain-bowl", 560 + i % 2 * 24, -300 + i * 80, 330))])),
        ([("🐱 happy", "Good morning! When do we start?")],
            // The moon is up, and everybody has gone.
            View(Place.River, Mood.Night, 1.5f, Pic("🌕", -700, 260, 330), Finish(500, -400, 700), Friend(Cat, -230, Pose.WakeUp, 1.4f, -400))),
        ([("owl", "The cat didn't get a year, and she's angry to this day.")],
            View(Place.Castle, Mood.Evening, 1.7f, Leaf("Cat", "❓", 430, 30, 800), Friend(Cat, -300, Pose.Jump, 1.4f, -400).Feels(Feeling.Angry))),
        ([("owl", "That's why no cat says good morning to a rat.")],
            View(Place.Street, Mood.Day, 1.5f, Pic(Waving, -430, -130, 640).Mirrored(), Friend(Cat, 330, Pose.Walk, 1.5f, -410).FacingRight().Feels(Feeling.Bored).Moves(480, -410, .3f, 6))))).SpeakingAnimals();

    // Two rows, and the second one stands behind the first.
    static IEnumerable<Node> Runners(float x, float step, float size) =>
    [
        .. animals.Skip(6).Select((animal, i) => Pic(animal, x + (i - 2.4f) * step, -165 + size * Tall(animal) * .42f, size * Tall(animal) * .9f)),
        .. animals.Take(6).Select((animal, i) => Pic(animal, x + (i - 2.6f) * step, -400 + size * Tall(animal) * .44f, size * Tall(animal))),
    ];

    // Over to the other bank. Their legs are seen through the waves.
    static Node Swim(IEnumerable<IPiece?> with, IEnumerable<IPiece?> splashes) => Page(Place.Sea,
    [
        Oval(-620, 70, 1500, 190, "#A6D873", "#6FAF4A"), Oval(560, 70, 1700, 230, "#B4E07F", "#79B850"),
        .. new[] { -860, -560, 330, 900 }.Select((x, i) => Pic("scenery/linden", x, 240, 230 + i * 20)),
        Flat("water", 0, -50, 1980, 220, "#58B6EE", 0),
        .. with,
        Deep(-110),
        Near("reeds", -800, -290, 520),
        .. splashes,
    ]);

    // Round whoever swims there.
    static Node Ripples(float x, float y = -165) => Group("ripples", x, y, 0, 0, Enumerable.Range(-3, 7).Select(i => Oval(i * 126, i % 2 * 14, 210, 40, "#C9ECFF", "#6FC2F1")));

    // Only heads and backs are seen above it.
    static Node Deep(float top) => Flat("water", 0, top - 410, 1980, 720, "#58B6EE", 0);

    /// <summary>
    /// The number is typed in, not counted from animals, and must match the dragon's place there,
    /// index 4. AsOne keeps disc and number together.
    /// </summary>
    static Node Fifth(float x, float y) => AsOne(Oval(x, y, 190, 190, "#FFD76A", "#F2A93B"), Text("5", 140, x, y, 200, weight: 800));

    // A banner between two posts.
    static Node Finish(float x, float y, float width, string words = "Finish") => Group("finish", x, y, 0, 0,
    [
        .. new[] { -300, 300 }.Select(x => Oval(x, 0, 130, 34, "#2B335050")),
        .. new[] { -.5f, .5f }.Select(side => Box(side * 600, 330, 40, 660, 16, "#FF7A6B", "#C93A3A")),
        Box(0, 560, 700, 230, 16, Color.White, "#E6EBF5"),
        .. Enumerable.Range(0, 28).Select(i => Flat("check", (i % 14 - 6.5f) * 49, i < 14 ? (i % 2 == 0 ? 656 : 636) : i % 2 == 0 ? 484 : 464, 49, 20, "#2B3350", 0)),
        Text(words, 130, 0, 560, 600, color: "#D9382F", weight: 800),
    ]).Sized(width / 640);

    /// <summary>
    /// A question holds the claim, whether it's true, the reply, a hint, and the pictures before
    /// and after the answer. The crow has no thumbs-down sign in the earlier picture, which would
    /// hint at her boo too soon. The story follows in twelve pages, and InFrames splits them 3 + 3
    /// + 3 + 3, so a page added or removed changes those numbers too. Stranger and Scooter use the
    /// same two blues for the coat, so that it's recognised when it flies open: recolour both
    /// together.
    /// </summary>
    public Node V2() => TrueOrFalse(new C12_L23_V2(), Place.Park, "rabbit",
        ("Zarir used a scooter. Is that true or false?", true, "True! But then he ran on his own two feet.", "Look under his coat!",
            View(Place.Park, Mood.Day, 1.5f, Stranger(-200, 1.05f)),
            View(Place.Park, Mood.Day, 1.5f, Friend("zarir", -100, Pose.Run, 1.35f, -400).FacingRight(), Wheeled(-540, -400, .9f))),
        ("Everybody booed in the end. Is that true or false?", false, "False! They cheered. Only the old crow said boo.", "Listen: hooray!",
            View(Place.Park, Mood.Evening, 1.4f, Friend("mei", -680, Pose.Stand, 1.2f, -400), Friend("fox", -230, Pose.Stand, 1.2f, -400), Crow(330, -400, 1.1f, hasSign: false)),
            View(Place.Park, Mood.Evening, 1.4f, new Confetti(), Friend("fox", -640, Pose.Jump, 1.15f, -400), Friend("zarir", -180, Pose.Cheer, 1.3f, -400), Crow(330, -400, 1.1f))))
        .After(new SchoolRace { ends = ["fx:knock", "fx:roll", Spoken("Boo!", "grandpa"), Spoken("Boo!", "grandpa")] },
            ([("rabbit", "It was quiet on the starting line of the school race.")],
                View(Place.Park, Mood.Day, 1.6f, StartingLine(), Finish(60, -320, 790, "Start"), Friend("rabbit", -620, Pose.Hush, 1.15f, -395), Friend("fox", 60, Pose.Listen, 1.05f, -395), Friend("bear", 660, Pose.Stand, 1.15f, -395), Late(360, -395, 1))),
            ([("rabbit", "Fox was tying his shoes, and Bear was eating the map.")],
                View(Place.Park, Mood.Day, 2, StartingLine(),
                    AsOne(Friend("fox", -420, Pose.Toes, 1.5f, -400), Laces(-505, -345).Sized(.6f), Laces(-335, -345).Sized(.6f)), Friend("bear", 420, Pose.Eat, 1.45f, -400, Bitten))),
            ([("rabbit worried", "Then somebody came nearer.")],
                View(Place.Park, Mood.Evening, 1.4f, Stranger(60, .62f, -270), Friend("rabbit", -420, Pose.Listen, 1.4f, -400).FacingRight())),
            ([("rabbit", "He was taller than the teacher.")],
                View(Place.Park, Mood.Evening, 1.7f, Oval(230, -400, 900, 70, "#3A2F5A50"), Stranger(230, 1.1f), Friend("owl", -400, Pose.Mouth, 1, -400).Looks(8, 6).Trembles(), Late(-400, 60, .8f))),
            ([("rabbit", "He wore a long coat, and something was humming under it.")],
                // Only the coat's foot, and who listens there.
                View(Place.Park, Mood.Evening, 2.6f, Stranger(300, 2.2f, -390), Friend("mouse", -480, Pose.Listen, 1.25f, -400).FacingRight(), Pic("🎶", -60, 230, 260).Comes(.4f))),
            ([("rabbit scared", "The race began, and the stranger didn't run.")],
                View(Place.Park, Mood.Day, 1.5f, Track(-560), Stranger(-560, 1.05f).Sounds("fx:bell", .1f),
                    Friend("bear", 60, Pose.Run, 1.25f, -400).FacingRight().Moves(130, -400, .1f, 6), Friend("rabbit", 560, Pose.Run, 1.2f, -400).FacingRight().Moves(640, -400, .1f, 6))),
            ([("rabbit surprised", "He rolled! The wind opened his coat, and there stood Zarir on a scooter.")],
                View(Place.Park, Mood.Day, 1.8f, Scooter(-60, -400, 1.35f).Moves(60, -400, .1f, 5), Pic("💨", -760, -100, 330), Pic("🎩", 640, 330, 260).Turned(30).Moves(760, 400, .2f, 4), Late(640, -400, 1.2f))),
            ([("rabbit", "Zarir stopped, as red as a tomato.")],
                View(Place.Park, Mood.Day, 2.2f, Pic("🍅", 480, -130, 620), Friend("zarir", -280, Pose.Toes, 1.45f, -410).Feels(Feeling.Shy).Looks(0, -9).Behind(AsOne(Oval(-112, 0, 104, 70, "#F0303A88"), Oval(108, 0, 104, 70, "#F0303A88")), .2f, 1))),
            ([("fox angry", "Cheat! Cheat! Boo!")],
                View(Place.Park, Mood.Day, 2, Friend("rabbit", -690, Pose.Stand, 1.25f, -410, "👎").Feels(Feeling.Angry), Friend("fox", -240, Pose.Point, 1.35f, -410).FacingRight().Feels(Feeling.Angry), Scooter(520, -400, 1.25f))),
            ([("rabbit", "He pushed the scooter back to the line.")],
                View(Place.Park, Mood.Evening, 1.7f, Track(-640), Group("way back", 140, -400, 0, 0, Wheeled(-105, 0, .9f), Friend("zarir", 173, Pose.Push, 1.15f, 0).AtIt().Feels(Feeling.Shy)).Sized(1.2f).Moves(-40, -400, .2f, 5), Late(700, -400, 1.2f))),
            ([("rabbit", "Then he started again, on his own two feet.")],
                View(Place.Park, Mood.Evening, 1.4f, Track(-330), Wheeled(-560, -400, .9f), Friend("zarir", 130, Pose.Run, 1.45f, -400).FacingRight().Feels(Feeling.Happy).Moves(330, -400, .2f, 5))),
            ([("rabbit happy", "Then everybody began to cheer, and only one old crow booed.")],
                View(Place.Park, Mood.Evening, 1.4f, Cheering(-640, 350), Crow(600, -400, 1.35f)))).InFrames(3, 3, 3, 3);

    // She's in every race, a little later.
    static Node Late(float x, float y, float size) => Later("comes", AsOne(Friend(Snail, x, Pose.Wave, size, y)));

    static Node Cheering(float x, float step) => AsOne(new[] { "panda", "mei", "fox" }.Select((who, i) => Friend(who, x + i * step, i == 1 ? Pose.Jump : Pose.Cheer, 1.15f, -400)));

    // The old crow sits on a post with her opinion.
    static Node Crow(float x, float y, float size, bool hasSign = true) => Group("crow", x, y, 0, 0,
        Box(0, 150, 60, 300, 14, "#A9784E", "#7A5236"), Pic("blackbird holds", 0, 475, 520),
        Stroke("M -96 -516 L -34 -484", 15, "#2B2438"), Stroke("M 10 -484 L 72 -516", 15, "#2B2438"), hasSign ? AsOne(Box(0, 165, 240, 210, 24, "#FFFDF5", "#F3E7CC"), Pic("👎", 0, 165, 165)) : AsOne()).Sized(size);

    // Two loops and two ends, in his hands.
    static Node Laces(float x, float y) => Group("laces", x, y, 0, 0,
        Stroke("M 0 0 C -130 -110 -170 40 0 0 C 130 -110 170 40 0 0", 20, "#FF5B6E"), Stroke("M -50 80 L 0 0 L 50 80", 18, "#FF5B6E"), Oval(0, 0, 40, 36, "#D93A50"));

    // Everybody's toes are on the line.
    static Node StartingLine() => AsOne(Flat("running track", 0, -430, 1980, 280, "#DD7E5C", 0).Earthen(), Flat("line", 0, -385, 1980, 56, Color.White, 0));

    // A line goes across it.
    static Node Track(float line) => AsOne(
        Flat("running track", 0, -430, 1980, 260, "#DD7E5C", 0).Earthen(), Flat("lane", 0, -306, 1980, 12, Color.White, 0), Flat("lane", 0, -470, 1980, 12, Color.White, 0),
        Cut("M -30 0 H 60 L 10 260 H -80 Z", 4, Color.White).At(line, -300));

    // In a coat that reaches the ground, nearly: there are wheels below it.
    static Node Stranger(float x, float size, float y = -400) => Group("stranger", x, y, 0, 0,
        Oval(-130, 34, 74, 74, "#2B3350").Edged(14, "#5C8FE8"), Oval(130, 34, 74, 74, "#2B3350").Edged(14, "#5C8FE8"),
        Friend("zarir", 0, Pose.Stand, .95f, 170, wears: "top hat").Dressed(shirt: "#5A74C8").Looks(0),
        Cut("M -110 -390 Q 0 -340 110 -390 L 210 -50 Q 0 -20 -210 -50 Z", 20, "#6C86D6", "#4460B0"), Stroke("M 0 -350 V -50", 8, "#344A8C"),
        // His collar is up: nobody knows who it is.
        Cut("M -150 -560 Q 0 -500 150 -560 L 165 -370 Q 0 -320 -165 -370 Z", 30, "#7C95E2", "#4A66B8"), Pic("🕶️", 0, 590, 250),
        Oval(30, 290, 28, 28, "#FFD76A"), Oval(30, 210, 28, 28, "#FFD76A"), Oval(30, 130, 28, 28, "#FFD76A")).Sized(size);

    // It shines over the garden like a second moon.
    static Node Wheels(Node middle, params IEnumerable<IPiece?> with) => View(Place.Garden, Mood.Night, 1.4f, [Pic("soft light", 420, 60, 1700), Wheel(980, middle).At(420, 50), .. with]);

    // The whole zodiac, page by page.
    static IEnumerable<Node> AllTwelve(float x, float y, int columns, float size) =>
        InRows(12, columns, size * .96f, size * 1.08f, x, y).Select((at, i) => Leaf($"{i + 1}", animals[i], at.X, at.Y, size, .92f));

    /// <summary>
    /// Rows are 290 apart: the first day's text is at y = 100 and the second's at -190. The card
    /// ends at -380, and the second picture already reaches down to -345, so two days fit, and a
    /// third, around -490, would hang below the card. Without any days just the heading is shown.
    /// </summary>
    static Node Plan(float x, params IReadOnlyList<(string Day, Sprite Picture)> days) => Group("plan", x, 40, 0, 0,
        [Box(0, 0, 850, 760, 40, "#FFFDF5", "#F3E7CC"), Text("Mei's week", 100, 0, 290, 800, color: Color.Red, weight: 800),
        .. days.Select((day, i) => AsOne(Text(day.Day, 84, -190, 100 - i * 290, 460, weight: 800), Pic(day.Picture, 230, 90 - i * 290, 290)))]);

    // In a dragon's wings and horns.
    static Node AsDragon(string who, float x, Pose pose, float size, Sprite? holds = null) => AsOne(
        AsOne(new[] { -1, 1 }.Select(side => Cut($"M 0 0 Q {side * 160} -250 {side * 440} -270 Q {side * 370} -170 {side * 410} -80 Q {side * 300} -80 {side * 290} 30 Q {side * 170} -10 0 110 Z", 24, "#F2689A", "#C93F78").At(x, -100).Sized(size / 1.4f))),
        Friend(who, x, pose, size, -400, holds, Horns).Dressed(shirt: "#4DB872"));

    /// <summary>
    /// Numbers on single pages are typed by hand ("1" rat, "3" tiger, "5" dragon, "12" pig) and
    /// must agree with animals, while AllTwelve counts its own. Leaf shrinks a title of more than 9
    /// characters, so "Baby Grandpa" (12) is set at 104 instead of 130. AsDragon lists the wings
    /// before the friend to keep them behind the back. The last page builds its own large bed from
    /// boxes and a duvet, with Mei listed between them so that the duvet covers her legs.
    /// </summary>
    public Node V3() => TrueOrFalse(new C12_L23_V3(), Place.Garden, "grandpa",
        ("There are twelve zodiac years.", true, "Right, one for each animal.", "Count the pages.",
            Page(new Backdrop(Place.Paper), [.. AllTwelve(-70, 40, 4, 282)]),
            View(Place.Garden, Mood.Day, 1.8f, [Flat("lawn", 0, -330, 1980, 560, "#8FC65A", 0), .. Runners(-250, 222, 370)])),
        ("<by=jun>Grandpa was born in the Year of the Rat.", false, "No, I'm a dragon, and I love hot soup.", "Look at my baby photo.",
            View(Place.LivingRoom, Mood.Day, 1.7f, Leaf("Baby Grandpa", Dragon, 60, 60, 800, .72f), Friend("👶", 270, Pose.SitOnTheGround, .6f, -270).Meant(), Friend("grandpa", -620, Pose.Point, 1.2f, -400)),
            View(Place.Kitchen, Mood.Day, 1.6f, AsDragon("grandpa", -180, Pose.Eat, 1.2f, "soup"))),
        ("Mei wants to be a pig on Mondays.", false, "On Mondays she's a dragon.", "Read her plan.",
            View(Place.Bedroom, Mood.Day, 1.5f, Plan(60, ("Monday", Dragon), ("Sunday", "🐖")), Friend("mei", -650, Pose.Think, 1.2f, -400)),
            View(Place.Bedroom, Mood.Day, 1.5f, AsDragon("mei", -160, Pose.Cheer, 1.4f))),
        ("After the pig the rat comes again.", true, "Round and round it goes.", "Which page comes next?",
            View(Place.Garden, Mood.Evening, 1.6f, Leaf("12", "🐖", -540, -30, 700), Leaf("1", Rat, 130, -30, 700)),
            View(Place.Garden, Mood.Evening, 1.6f, Leaf("12", "🐖", -630, -60, 560).Turned(14), JumpsOut("1", Rat, 60))),
        ("The cat has a year, too.", false, "She was asleep. Shh, don't remind her!", "Look for her on the pages.",
            Page(new Backdrop(Place.Paper), [.. AllTwelve(-40, 40, 4, 282), Friend(Cat, -810, Pose.Hold, .8f, -400, "🔍")]),
            View(Place.Park, Mood.Night, 1.7f, Finish(-150, -400, 560), Pic("sleeping-cat", -150, 420, 520))))
        .After(
            ([("mei", "Grandpa, what's a zodiac year?")],
                View(Place.Garden, Mood.Evening, 1.6f, Friend("mei", -360, Pose.Hold, 1.45f, -400, "📅"), Friend("grandpa", 460, Pose.Water, 1.4f, -400))),
            ([("grandpa", "It's a year with an animal's name. There are twelve of them.")], Wheels(Text("12", 330, 0, 0, 500, color: Color.Red, weight: 800), Friend("grandpa", -560, Pose.PointUp, 1.35f, -400))),
            ([("mei surprised", "Do they bite?")], View(Place.Jungle, Mood.Day, 1.6f, Friend("mei", -430, Pose.Mouth, 1.4f, -400).FacingRight(), Friend("🐅", 330, Pose.Sit, 1.9f, -410), Near("ferns", -860, -400, 560))),
            ([("grandpa laughs", "Only the Year of the Tiger, a little.")],
                View(Place.Garden, Mood.Evening, 1.7f, JumpsOut("Tiger", "🐅", 380), Friend("grandpa", -470, Pose.Laugh, 1.45f, -400))),
            ([("mei", "And after twelve years?")], View(Place.LivingRoom, Mood.Evening, 1.7f, Leaf("12", "🐖", 400, 40, 860), Friend("mei", -420, Pose.Ask, 1.45f, -400))),
            ([("grandpa", "Then the rat comes again, and he's never late.")],
                Wheels(Brings("⏰", 0, -220, 1.75f), Friend("grandpa", -560, Pose.Point, 1.35f, -400).FacingRight())),
            ([("mei", "Which one is yours?")],
                View(Place.LivingRoom, Mood.Evening, 1.8f, Friend("mei", -680, Pose.Ask, 1.25f, -400), Friend("grandpa", 680, Pose.Think, 1.25f, -400),
                    Leaf("3", "🐅", -335, -215, 360), Leaf("12", "🐖", 335, -215, 360), Leaf("5", Dragon, 0, -190, 410))),
            ([("grandpa proud", "I was born in the Year of the Dragon!")],
                View(Place.Mountains, Mood.Evening, 1.5f, Friend(Dragon, 400, Pose.Wave, 1.9f, -410), AsDragon("grandpa", -420, Pose.Cheer, 1.18f), Near("wildflowers", -840, -420, 520))),
            ([("mei", "That's why you like hot soup.")],
                View(Place.Kitchen, Mood.Evening, 1.8f, Friend("mei", -620, Pose.Hold, 1.25f, -400, "🌶️").Feels(Feeling.Laughs), Friend("grandpa", 0, Pose.Eat, 1.45f, -400, "soup").Feels(Feeling.Yummy), Box(620, -290, 560, 330, 26, "#F6F8FC", "#C3CCDE"), Box(620, -310, 400, 190, 24, "#4B5166"), Pic("boiling-pot", 620, 60, 420))),
            ([("grandpa", "And that's why Grandma lights the oven with me!")],
                View(Place.Kitchen, Mood.Evening, 1.4f,
                    Friend("grandma", -800, Pose.Push, 1.1f, -400).AtIt().FacingRight(), Friend("grandpa", -340, Pose.Toes, 1.3f, -400).FacingRight().Feels(Feeling.Shouts),
                    Pic("oven", 560, -90, 700), Box(558, -142, 450, 324, 30, "#4A3340", "#2E2030").Leaves(1.3f),
                    AsOne(Cut("M 0 0 Q 180 -60 330 -30 Q 400 -70 530 -40 Q 480 10 610 70 Q 510 80 590 170 Q 480 150 420 200 Q 370 130 300 130 Q 150 110 0 0 Z", 12, "#FFA62B", "#F4602B"), Cut("M 70 14 Q 200 -10 330 14 Q 400 0 450 14 Q 420 50 510 84 Q 430 90 450 130 Q 380 100 300 92 Q 170 76 70 14 Z", 12, "#FFE873", "#FFC23D")).At(-230, 16).Comes(.4f))),
            ([("mei", "Who was born in the Year of the Rabbit?")], View(Place.Meadow, Mood.Day, 1.6f, Friend("🐇", 380, Pose.Hold, 2.3f, -400, "🎂"), Friend("mei", -450, Pose.Point, 1.45f, -400).FacingRight())),
            ([("grandpa", "Your teacher. Have you seen her run for the bus?")],
                View(Place.Street, Mood.Evening, 1.5f,
                    Pic("🚌", 560, -30, 900).Mirrored().Moves(640, -30, .2f, 6), Pic(Silhouette("rabbit jumps", "#3A2F5A"), -560, 60, 900).Mirrored().Floating(), Friend("owl", -360, Pose.Run, 1.35f, -400).FacingRight())),
            ([("mei happy", "And Jun is a dog! He always finds my biscuits.")],
                View(Place.Street, Mood.Day, 1.7f, Friend("jun", -420, Pose.Crawl, 1.45f, -400).FacingRight(), Friend("mei", 430, Pose.Hold, 1.4f, -400, "🍪").Feels(Feeling.Surprised))),
            ([("grandpa", "The zodiac is an old story. You decide who you are.")],
                View(Place.Garden, Mood.Evening, 1.8f, Friend("grandpa", -600, Pose.Kneel, 1.4f, -400), Friend("mei", 30, Pose.Think, 1.35f, -400), Thinks(Dragon, 590, 200, 600))),
            ([("mei", "Then I'll be a dragon on Mondays.")], View(Place.Hills, Mood.Day, 1.4f, AsDragon("mei", 0, Pose.Cheer, 1.5f))),
            ([("grandpa", "And on Sundays?")], View(Place.Garden, Mood.Evening, 2, Friend("grandpa", -40, Pose.Hold, 1.5f, -420, "📅").Feels(Feeling.Surprised))),
            ([("mei happy", "A pig, with breakfast in bed!")],
                View(Place.Bedroom, Mood.Day, 2,
                    Box(0, 0, 1000, 620, 60, "#E0A870", "#B97B4B"), Box(0, 60, 620, 330, 90, Color.White, "#DDE6F5"),
                    Friend("mei", 0, Pose.Cheer, 1.45f, -440).Feels(Feeling.Happy).Behind(Pic("🐽", 0, 0, 0), .14f, .34f),
                    Duvet(0, -340, 1100, 420, "#FF9EB8"), Pic("🥞", 0, -170, 330)).Bare(Furnishing.Bed)));
}

/// <summary>
/// V1 calls this last, on the whole story, and each call in the chain ties one speaker to the voice
/// of a figure. The match is by name, so the emojis here must be the same strings as Ox, Dragon and
/// Pig in C12_L23: if one of those constants changes, change it here as well. Another talking
/// animal needs another link in the chain if it is to borrow a voice.
/// </summary>
static class RaceVoices
{
    /// <summary>The animals of the race borrow voices.</summary>
    public static Node SpeakingAnimals(this Node scene) => scene
        .Speaks(C12_L23.Rat, with: "jun")
        .Speaks("🐂", with: "bear")
        .Speaks("🐉", with: "dad")
        .Speaks("🐷", with: "panda");
}
