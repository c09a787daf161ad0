/*
 * Describes the lesson through its overridden properties, registers its pictures, and builds the
 * story V1 and the weather show V2. Paint runs when the module loads, so picture names such as
 * "cloud storms" are known before a scene asks for them. Small helpers like Cloud, Drops and Flash
 * turn those names into nodes, and the scene methods put the nodes together. V1 and V2 each fill a
 * script object with texts, answers and positions, and lay pictures beside them in Shots.ByLine.
 * Those pictures are matched to the spoken lines by index alone, so lines and shots must be
 * changed together.
 */
namespace Kestova.Camps;

/// <summary>A cloud wants to be in every photo. Then the storm comes, and twelve frogs have a dry place.</summary>
public sealed partial class C11_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A storm is coming", "⛈️");

    /// <summary>
    /// The order follows the numbers of the scene methods: the first entry is the place of V1, the
    /// second that of V2, the eighth that of V8.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Theatre,
        Place.LivingRoom,
        Place.Street,
        Place.Classroom,
        Place.Park,
        Place.LivingRoom,
        Place.Sea,
        Place.Garden,
    ];

    /// <summary>
    /// There are nine hosts for nine places, in the same order, so an entry added or moved in one
    /// list needs the same in the other.
    /// </summary>
    public override string[] Hosts => ["pip", "zarir", "mum", "owl", "owl", "pip", "owl", "fox", "fox"];

    const string Lightning = "⚡";

    /// <summary>
    /// V9 asks for all seven of these, so a word changed here should be changed in its pages too.
    /// </summary>
    public override Word[] Words =>
    [
        new("weather forecast", Forecast),
        new("breeze", Breeze),
        new("hail", Hail),
        new("flash", Lightning),
        new("shelter", Shelter),
        new("puddle", Puddle),
        new("soaked", Soaked),
    ];

    public override Phrase[] Phrases => ["If you hear thunder, go inside.", ("You shouldn't stand under a tree.", "🌳"), ("What's the weather going to be like?", "🌦️")];

    public override Phrase[] Tale => ["Pip and Fox take photos of the clouds.", "One cloud comes nearer and gets bigger and bigger."];

    /// <summary>
    /// These are keys of pictures, not texts to show. Breeze begins with "cloud " like the other
    /// faces, so Cloud with "blows" finds it as well.
    /// </summary>
    const string Forecast = "weather on television", Hail = "hail", Shelter = "Mouse under a mushroom", Puddle = "puddle", Breeze = "cloud blows";
    const string Soaked = "Fox drips", Boots = "rubber-boots", HailHat = "hat full of hail", TorchOff = "torch without light", CloudPhoto = "photo of a cloud";

    /// <summary>
    /// The runtime calls this before other code of the module is used, which is why it must be
    /// static, without parameters and without a result. The pictures are passed as functions
    /// because one may use another that is registered further down: the photo of a cloud needs
    /// "cloud smiles". Building the nodes at once would break that order.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The aerial comes first so that the set covers its foot: the foot is at y 190, and the
        // top of the set at -30 + 430 / 2 = 185.
        Sprite.Paint(Forecast, () =>
        [
            Stroke("M -110 -130 L 0 0 L 120 -120", 16, "#4A5570").At(0, 190),
            Box(0, -30, 580, 430, 70, "#5B6CB8", "#3F4D90"),
            Box(0, -30, 480, 330, 40, "#BFE7FF", "#EAF8FF"),
            Pic("☀️", -110, 20, 200),
            Pic("🌧️", 110, -50, 230),
        ]);
        Sprite.Paint(Shelter, () => [Pic("🌧️", 0, 230, 210), Pic("🍄", 0, 20, 540), Friend("mouse", 0, Pose.SitOnTheGround, .9f, -290)]);
        Sprite.Paint(Soaked, 512, () => Group("", 0, 0, 600, 600,
            Water(0, -260, 480),
            Friend("fox", 0, Pose.Shoulders, 1.15f, -270).Feels(Feeling.Sad),
            Drops(0, 40, 210)));
        Sprite.Paint(CloudPhoto, () => [Box(0, -10, 470, 460, 20, Color.White, "#E9EEF6"), Box(0, 24, 420, 340, 14, "#6FBDF5", "#C4E8FF"), Cloud(0, 20, 340)]);
        Sprite.Paint(HailHat, () => [HatOfHail(0, 0, 500)]);
        // The path keeps the 512 square without its upper left corner, a triangle with sides of
        // 285, and so cuts off the beam. Its numbers are in canvas units and fit the 512 given
        // here.
        Sprite.Paint(TorchOff, 512, canvas => Drawn.Part(canvas, "🔦", "M 285 0 H 512 V 512 H 0 V 285 Z"));
        Sprite.Paint(Puddle, () => [Oval(0, -60, 600, 230, "#8FD9F7", "#4FB2F2"), Oval(-130, -10, 170, 36, "#FFFFFFA0"), Oval(120, -110, 110, 26, "#FFFFFF70")]);
        // Whatever it feels is the weather.
        Face("cloud smiles", "#FFFFFF", "M -50 0 Q 0 50 50 0");
        Face(Breeze, "#FFFFFF", "M -16 0 a 16 18 0 1 0 32 0 a 16 18 0 1 0 -32 0",
            Stroke("M 0 0 Q 60 -26 120 0 T 240 0 M 10 50 Q 70 24 130 50 T 210 50", 15, "#6FB4F2").At(50, -80), Pic("🍃", 230, -200, 130), Pic("🍃", 90, -220, 100));
        // In a path y grows downwards, so a curve pulled to -20 between ends at 20 bends up in the
        // middle and makes a sad mouth. The smile above is pulled to 50 instead.
        Face("cloud rains", "#A9B8D3", "M -40 20 Q 0 -20 40 20", Pic("💧", -130, -210, 110), Pic("💧", 0, -240, 110), Pic("💧", 130, -210, 110));
        Face("cloud hails", "#A9B8D3", "M -40 20 Q 0 -20 40 20", [.. new[] { (-150, -190), (-50, -250), (60, -190), (150, -260) }.Select(at => Oval(at.Item1, at.Item2, 70, 70, Color.White, "#C9DCF2"))]);
        // The two strokes are brows. The left one runs from (-110, 100) down to (-50, 76) and the
        // right one from (50, 76) up to (110, 100); both fall towards the nose, which makes the
        // face angry.
        Face("cloud storms", "#6F7C9E", "M -60 20 L -30 0 L 0 20 L 30 0 L 60 20", Pic(Lightning, 0, -220, 230), Stroke("M 0 0 L 60 24", 14, Color.Ink).At(-110, 100), Stroke("M 0 24 L 60 0", 14, Color.Ink).At(50, 100));

        // The order is the depth: body, shine, eyes, cheeks, mouth, and then whatever is special
        // to this weather on top. The name must be "cloud " and a verb, since Cloud puts its key
        // together that way.
        static void Face(string name, Color colour, string mouth, params Node[] more) => Sprite.Paint(name, () =>
        [
            // Lit from above, blue below.
            Oval(-165, -10, 270, 240, colour, Below(colour, .8f)), Oval(170, -10, 260, 230, colour, Below(colour, .8f)), Oval(-70, 90, 310, 300, colour, Below(colour, .4f)), Oval(95, 75, 260, 260, colour, Below(colour, .5f)),
            Oval(-90, -70, 250, 170, colour, Below(colour, 1)), Oval(80, -75, 260, 170, colour, Below(colour, 1)), Oval(0, 0, 420, 220, colour, Below(colour, .35f)),
            Oval(-120, 165, 130, 66, "#FFFFFFA0"), Oval(70, 150, 90, 44, "#FFFFFF80"), Oval(-225, 50, 80, 46, "#FFFFFF80"),
            Oval(-70, 30, 44, 58, Color.Ink), Oval(70, 30, 44, 58, Color.Ink), Oval(-62, 44, 14, 18, Color.White), Oval(78, 44, 14, 18, Color.White),
            Oval(-130, -20, 66, 38, "#FFB3C4"), Oval(130, -20, 66, 38, "#FFB3C4"),
            Stroke(mouth, 15, Color.Ink).At(0, -25),
            .. more,
        ]);

        // Red loses the most and blue the least, so a shadow turns blue and not just dark. At
        // depth 1 the grey #A9B8D3 (169, 184, 211) becomes (123, 150, 202), as the cast cuts off
        // fractions. Depth should stay between 0 and 1, which keeps the results within a byte.
        static Color Below(Color colour, float depth) => new((byte)(colour.R * (1 - .27f * depth)), (byte)(colour.G * (1 - .18f * depth)), (byte)(colour.B * (1 - .04f * depth)));
    }

    /// <summary>It has a face, and it wants to be in every photo.</summary>
    static Node Cloud(float x, float y, float size, string does = "smiles") => Pic($"cloud {does}", x, y, size);

    /// <summary>
    /// The height follows from the width, so a puddle of 800 is 136 high and keeps its flat look at
    /// any size.
    /// </summary>
    static Node Water(float x, float y, float width) => Oval(x, y, width, width * .17f, "#8FD9F7", "#4FB2F2");

    /// <summary>They drip from somebody who is that wide.</summary>
    static Node Drops(float x, float y, float width) => AsOne(new[] { (-1, 90), (1, 110), (-.95f, -110), (1, -90) }.Select((at, i) => Pic("💧", x + at.Item1 * width, y + at.Item2, 110).Moves(x + at.Item1 * width, y + at.Item2 - 130, .3f + i * .2f, .7f)));

    /// <summary>It falls on somebody's head and jumps off.</summary>
    static Node Hailstones(float x, float head) => AsOne(Enumerable.Range(0, 14).Select(i =>
    {
        // The remainders scatter the stones but give the same fall each time. i * 3 % 5 runs 0, 3,
        // 1, 4, 2, so neighbours in time fall in different columns, from x - 140 to x + 140. A
        // stone starts .3 after the one before, and aside is -1 for even i and 1 for odd.
        var (from, at, aside) = (x - 140 + i * 3 % 5 * 70, .1f + i * .3f, i % 2 * 2 - 1);
        // The three moves are one path: down to the head, off to the side, down to the floor. Each
        // begins when the last ends, at + .35 and at + .65, so a changed duration must be carried
        // into the later starts. Stone 1 falls at x + 70, jumps to x + 267 and lands at x + 423, y
        // -361. The last one starts at 4 and is down at 5.
        return Oval(from, 620, 80, 80, Color.White, "#C9DCF2").Moves(from, head, at, .35f)
            .Moves(x + aside * (230 + i * 37 % 90), head + 60, at + .35f, .3f).Moves(x + aside * (340 + i * 83 % 260), -390 + i * 29 % 60, at + .65f, .35f);
    }));

    static Node Bolt(float x, float y, float size) => Pic(Lightning, x, y, size);

    /// <summary>A sheep, as far as one can see. Below it is a cloud.</summary>
    static Node Woolly(float x, float y, float size, float at) => AsOne(Pic("🐑", x, y, size * .8f).Floating(), Pic("☁️", x, y - size * .22f, size)).Bobs(0, 30, at);

    /// <summary>
    /// It covers the whole stage, so its place in a list matters: what stands before it is
    /// whitened, and what stands after it stays clear.
    /// </summary>
    static Node Flash() => Box(0, 0, 1960, 1120, 0, "#FFFFFFE6").Leaves(.3f);

    static Node Window(float x, float y, float width, float height, params Node[][] lines) => Group("window", x, y, width + 28, height + 28,
        new Shape { Color = "#FFF3D6", Radius = 36, Touchable = false },
        Group("inside", 0, 0, width, height, new Mask { Radius = 26 }, Box(0, 0, width, height, 0, "#FFE9A8", "#FFCF7A"), Shots.ByLine(0, lines)));

    public Node V1()
    {
        // The feet are at -410, far below the window's lower edge at -200, so the glass shows the
        // upper part of the friends.
        static Node In(string who, float x, Pose pose = Pose.Stand, Feeling feeling = Feeling.None) => Friend(who, x, pose, 1, -410).Feels(feeling);
        static Node Radio() => Pic("📻", -120, -120, 170);
        static Node Owl(Pose pose = Pose.Read) => In("owl", 245, pose);
        // Everything inside is measured from the hut's own middle. The chimney comes before walls
        // and roof, so the roof hides its lower end. The tiles lie in rows of 7, 5 and 3 to follow
        // the slope.
        var hut = Group("hut", -520, 0, 0, 0,
            Oval(0, -360, 960, 60, "#3C7A3A55"),
            Box(250, 370, 110, 260, 16, "#E2A07C", "#B8694C"), Box(250, 500, 140, 40, 14, "#F6D2B8", "#D9A587"),
            Box(0, -80, 880, 560, 30, "#FFF3DC", "#EBC79B"), Box(0, -335, 900, 60, 16, "#C9BBA8", "#9F8F7C"),
            Cut("M -520 0 L -60 -250 Q 0 -280 60 -250 L 520 0 Q 530 40 490 40 H -490 Q -530 40 -520 0 Z", 30, "#F58A5C", "#C4483C").At(0, 210),
            AsOne(Enumerable.Range(0, 3).SelectMany(row => SideBySide(7 - row * 2, 128).Select(x => Oval(x, 215 + row * 72, 122, 62, "#FFA06E", "#D9604A")))),
            AsOne(SideBySide(7, 120).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", x, -325, 130))),
            Window(0, -70, 780, 400,
                [Owl(Pose.Wave)],
                [In("fox", 0, feeling: Feeling.Surprised), In("pip", -250, Pose.TakeAPhoto), Owl(Pose.Think)],
                [In("pip", -250, Pose.TakeAPhoto, feeling: Feeling.Surprised), In("fox", 0, Pose.Head), Owl(Pose.Laugh)],
                [In("fox", 0, Pose.Think, feeling: Feeling.Worried), In("pip", -250, Pose.Listen), Owl(Pose.Point)],
                [In("pip", -250, Pose.Listen), In("fox", 0, Pose.Listen), Owl(Pose.Listen), Radio()],
                [In("pip", -250, Pose.Listen), In("fox", 0, Pose.Wave), Owl(Pose.Listen), Radio()],
                [In("fox", 0, Pose.Eyes), In("pip", -250, Pose.Head), Owl(Pose.Ears)],
                [In("pip", -250, Pose.Cheer, feeling: Feeling.Scared), In("fox", 0, Pose.Head, feeling: Feeling.Scared), Owl(Pose.Eyes)],
                [In("pip", -250, Pose.Ears), In("fox", 0, Pose.Ears), Owl(Pose.Shout)],
                [Owl(Pose.Wave)]));
        // The hut and the sky stand behind the friends and the cloud in the scene's list, where
        // they would cover them. Lowered puts them to the back.
        hut.Lowered = true;
        // These groups have no size and serve as places. They are put into the scene below as
        // well, since the script object holds the same nodes.
        var part = new C11_L03_V1
        {
            StartPos = Group("home", -430, Ground - 20, 0, 0),
            EndPos = Group("out", 720, Ground - 20, 0, 0),
            PosList =
            [
                Group("nearer", 420, 190, 0, 0),
                Group("very near", 260, 110, 0, 0),
                Group("over the hut", 300, 230, 0, 0),
                Group("at the window", 300, 60, 0, 0),
                Group("before it", 360, 40, 0, 0),
                Group("over a shoulder", 560, 350, 0, 0),
            ],
        };
        (string Who, string Line)[] lines =
        [
            ("pip", "What a soft breeze! Smile, little cloud!"),
            ("fox surprised", "It's coming nearer. It wants a better photo!"),
            ("pip", "Stop! Now you don't fit into my picture!"),
            ("fox worried", "What's the weather going to be like?"),
            ("pip", "Listen, here's the weather forecast!"),
            ("dad", "Rain, hail, and a very big cloud. Say hello to it!"),
            ("fox", "What a flash! Was that your camera?"),
            ("pip scared", "No! The cloud is taking photos of us!"),
            ("owl", "If you hear thunder, go inside, you two!"),
            ("fox happy", "It's going home, and it's small again!"),
            ("pip scared", "Oh no! It's turning round!"),
            ("fox laughs", "It only wants to see its photo!"),
        ];
        part.contentList = [.. lines.Chunk(3).Select(scene => new StringArray { _subText = [.. scene.Select(l => l.Line)] })];
        part.clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))];
        // The sky gets as dark as the cloud.
        Node Sky(Mood mood = Mood.Rain) => Landscape(new(Place.Hills, mood));
        var sky = Shots.ByLine(0, [Sky(Mood.Day)], [Sky(Mood.Day)], [Sky(Mood.Day)], [Sky(Mood.Day)], [Sky()], [Sky()], [Sky()], [Sky()], [Sky()], [Sky(Mood.Day)]);
        sky.Lowered = true;
        Node Feels(string does) => Pic($"cloud {does}", 0, 0, 300);
        // What the cloud has in its photo, and what it wants to have there.
        static Node Print(float turned, Node photo) => Group("print", 90, 30, 0, 0, Box(0, -10, 1350, 830, 30, Color.White, "#E9EEF6").Shaded(16), Photo(photo, 0, 16, 1260)).Turned(turned);
        // The yellow box inside the view hides the hills and has the colours of the hut's window,
        // so the photo shows the friends in the room, seen from outside.
        static Node Seen() => AsOne(Box(0, 0, 1960, 1120, 0, "#3D4A6B", "#5C6C92"), Print(-3, View(Place.Hills, Mood.Rain, 1.3f,
            Box(0, 0, 2100, 1300, 0, "#FFE9A8", "#FFCF7A"), Friend("pip", -560, Pose.Cheer, 1.7f, -620).Feels(Feeling.Scared), Friend("fox", 0, Pose.Head, 1.8f, -700).Feels(Feeling.Scared), Friend("owl", 580, Pose.Eyes, 1.7f, -620).Feels(Feeling.Scared))));
        static Node ItsPhoto() => View(Place.Hills, Mood.Evening, 1.4f,
            Friend("fox", -640, Pose.Laugh, 1.2f, Feet), Friend("pip", -80, Pose.Hold, 1.75f, Feet, CloudPhoto).Feels(Feeling.Happy), Cloud(700, 200, 560).Moves(560, 90, .3f, .8f));
        return On(Place.Hills, Scene(part,
        [
            Later(Friend("fox", -430, Pose.Stand, 1.05f, Ground)),
            Later(Friend("pip", -430, Pose.TakeAPhoto, .82f, Ground - 30)),
            Group("cloud", 690, 330, 300, 300, Shots.ByLine(0, [Feels("smiles")], [Feels("smiles")], [Feels("smiles")], [Feels("smiles")], [Feels("rains")], [Feels("hails")], [Feels("storms")], [Feels("storms")], [Feels("storms")], [Feels("smiles")])),
            sky,
            hut,
            part.StartPos,
            part.EndPos,
            .. part.PosList,
            Shots.ByLine(5, [], [Bolt(360, -230, 430), Flash()], [Seen(), Flash().Leaves(.2f)], [], [], [], [ItsPhoto()]),
        ]));
    }

    // Zarir stands in the weather of which he tells, and somebody from above must be in every picture.
    public Node V2()
    {
        // He stands left of the middle in all nine views. The posters below depend on it, because
        // they cut out a piece further right.
        static Node Zarir(float x, Pose pose, float size = 1.35f, Sprite? holds = null, Sprite? wears = null) => Friend("zarir", x, pose, size, Feet, holds, wears);
        (string Name, string Line, Node Seen)[] days =
        [
            ("sun", "My weather forecast! On Monday you'll need sunglasses.",
                View(Place.Beach, Mood.Day, 1.2f, Pic("☀️", 130, 320, 330), Zarir(-330, Pose.Wave).PutsOn("🕶️"), Cloud(560, 60, 460), Pic("🕶️", 560, 90, 260))),
            ("breeze", "A breeze will play with the leaves on Tuesday.",
                View(Place.Garden, Mood.Day, 1.4f, Zarir(-360, Pose.Head), Pic(Breeze, 540, 130, 620).Mirrored(), AsOne(Enumerable.Range(0, 6).Select(i => Pic("🍃", 80 + i % 3 * 150, 330 - i * 120, 170).Turned(i * 50).Bobs(0, 60, i * .2f))))),
            ("clouds", "Wednesday brings sheep. Sorry, clouds!",
                View(Place.Farm, Mood.Day, 1.2f, Zarir(-560, Pose.PointUp, 1.2f), Woolly(-120, 270, 400, .2f), Woolly(690, 330, 340, .6f), Cloud(300, 90, 560), Woolly(560, -170, 460, .9f))),
            ("fog", "Thursday will be foggy. Where's my hand?",
                View(Place.Street, Mood.Day, 1.4f, Zarir(-160, Pose.Wave, 1.5f), Box(0, 0, 1960, 1120, 0, "#EEF2F8E0", "#DDE6F2A0"), Cloud(480, -60, 760))),
            ("rain", "It's going to rain all Friday.",
                View(Place.Street, Mood.Rain, 1.6f, Zarir(-330, Pose.Shelter), Cloud(620, 170, 560, "rains"))),
            ("flash", "On Friday night there'll be a flash or two.",
                View(Place.Hills, Mood.Night, 1.3f, Zarir(-430, Pose.Jump, 1.2f).Feels(Feeling.Scared), Cloud(400, 170, 700, "storms"), Bolt(400, -240, 500), Flash())),
            ("hail", "Saturday: hail! Ice balls for everybody!",
                View(Place.Playground, Mood.Rain, 1.4f, Zarir(-160, Pose.Shoulders, 1.4f, wears: "bike-helmet"), Cloud(600, 230, 480, "hails"), Hailstones(-160, 330))),
            ("rainbow", "Sunday comes with seven colours.",
                View(Place.Hills, Mood.Day, 1.2f, Rainbow(330, -400, 640), Cloud(330, 330, 330), Zarir(-600, Pose.Point, 1.2f))),
            ("snow", "And next week you can build a snowman.",
                View(Place.Snow, Mood.Snow, 1.4f, Zarir(-430, Pose.Clap, 1.3f, wears: "woolly-hat"), Oval(330, -225, 560, 430, Color.White, "#9DBBDD"),
                    Stroke("M -250 -60 L -390 -170 M 250 -60 L 390 -170", 24, "#8A5A3C").At(330, -190), AsOne(new[] { -130, -220, -310 }.Select(y => Oval(330, y, 44, 44, "#3A4055"))),
                    Cloud(330, 130, 480), Pic("🥕", 330, 110, 140).Turned(130), Pic("🎩", 330, 350, 230), Box(330, -30, 330, 60, 30, "#F2545E", "#C9323F"), Box(440, -110, 60, 150, 26, "#F2545E", "#C9323F").Turned(-12))),
        ];
        // The first nine problems are the forecast itself, then comes the call to the children,
        // then six questions. Question k is therefore problem 10 + k, while its answer is entry k
        // of answerList.
        var part = new C11_L03_V2 { introSectionCount = days.Length, rightAudio = "fx:right" };
        (string Line, string Answer)[] questions =
        [
            ("Take your helmet! Ice balls are falling.", "hail"),
            ("The leaves are dancing, but nobody has lost a hat.", "breeze"),
            ("We can't see the house across the street.", "fog"),
            ("It's bright, it's quick, and then comes the thunder.", "flash"),
            ("Sun and rain meet. What do we see?", "rainbow"),
            ("Which day is good for the beach?", "sun"),
        ];
        // An answer is the Name of a day, and the poster's group carries the same name, so the
        // spelling must agree in all three places.
        part.answerList = [.. questions.Select(q => q.Answer)];
        part.problems =
        [
            .. days.Select(d => Ask(d.Line)),
            new() { _questionText = "Now it's your turn!" },
            .. questions.Select(q => Ask(q.Line, q.Answer)),
        ];
        // They are as high as posters: each shows the weather, but never Zarir.
        const float width = 590, height = 740;
        // Nine is the number of days and must grow with them. The slots are null until the loop
        // has filled them, so m_indexList has to name each slot from 0 to 8 once.
        Node[] windows = new Node[9];
        // The day's place in the list isn't its place on the wall; m_indexList gives that. The
        // photo is 1382 wide for a stage of about 1920, hence .72, and the number in the switch is
        // the stage x that lands in the middle of the poster. The mask of 570 shows some 396 to
        // each side: for "sun" that is -36 to 756, with Zarir at -330 outside. Check this when he
        // or a picture is moved.
        foreach (var (i, day) in days.Index())
            windows[part.m_indexList[i]] = Group(day.Name, 0, 0, width, height,
                new Shape { Color = Color.White, Radius = 34 },
                Group("poster", 0, 0, width - 20, height - 20, new Mask { Radius = 28 }, Photo(day.Seen, -(day.Name switch { "sun" => 360, "clouds" => 300, "rain" or "fog" or "hail" => 560, _ => 400 }) * .72f, 0, 1382)),
                RightMark(width, height),
                WrongSign(200)).Calls(part.buttonCallBack);
        // Shots 0 to 8 are the days, 9 is the call to the children, and 10 begins with the first
        // question. The views are the same nodes the posters were made from, so a change to a day
        // shows in both.
        var pages = Shots.ByLine(0, [.. days.Select(d => new[] { d.Seen }), [View(Place.Theatre, Mood.Day, 1.3f, Zarir(-330, Pose.Point), Cloud(420, 0, 600))], [View(Place.Theatre, Mood.Day, 1.3f, Cloud(0, -220, 250))]]);
        pages.Lowered = true;
        // ThreePhotos gets the array itself, so this must come after the loop that fills it.
        return On(Place.Theatre, Scene(part, [.. windows, pages, Group("few", 0, 0, 0, 0, new ThreePhotos { photos = windows })]));
    }
}
