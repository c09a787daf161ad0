/*
 * Builds a lesson on forest fires as nine activities, V1 to V9, and each V method returns a
 * finished Node tree. Paint registers five drawings under string keys before any V method can run,
 * and the activities then ask for them by those keys. The plain activities only pass texts and
 * pictures to a ready helper, while V1, V5, V6 and V8 also create and fill a component of their
 * own, whose rules decide when the next picture comes. The six lesson words recur as literal
 * answer names in the quizzes, so a changed word has to change there too. Thing serves V5 and V8,
 * and BurntOut serves V7 and V9.
 */
namespace Kestova.Camps;

/// <summary>Somebody has left a campfire. Forty friends pass forty buckets, and in the end a marshmallow tells who it was.</summary>
public sealed partial class C11_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Save the forest!", "🌲");

    /// <summary>
    /// Nine entries, as many as Hosts has and as there are V methods. The second, and the fifth to
    /// the ninth, are also the places which V2 and V5 to V9 pass on when they build their scenes,
    /// so a changed place must be changed in both spots.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.Park,
        Place.CampSite,
        Place.Street,
        Place.Mountains,
        Place.Garden,
        Place.River,
        Place.Forest,
        Place.Hills,
    ];

    /// <summary>
    /// Follows the order of Places. The second, seventh and ninth names are the ones V2, V7 and V9
    /// give to AskOnPages, and the fifth is the one who asks in V5.
    /// </summary>
    public override string[] Hosts => ["bear", "owl", "fox", "rabbit", "dad", "mei", "owl", "mouse", "fox"];

    /// <summary>
    /// The first text is the word to learn, the second the key of its picture. They may differ:
    /// "forest fire" is drawn by "trees on fire", while "hose" and "match" use the same text for
    /// both. The quizzes name their answers by the word, not by the picture key.
    /// </summary>
    public override Word[] Words =>
    [
        new("forest fire", ForestFire),
        new("put out", PutOut),
        new("hose", Hose),
        new("match", Match),
        new("wildlife", Wildlife),
        new("emergency", Emergency),
    ];

    /// <summary>
    /// These sentences come back elsewhere in the lesson: the first is the first rule to build in
    /// V6 and opens a question in V9, and the other two are spoken in V1 with small changes. Keep
    /// the wording alike, so that what is practised is what is told.
    /// </summary>
    public override Phrase[] Phrases => [("If you see a fire, call for help.", "🔥"), ("You must never leave a campfire.", "🏕️"), ("Put it out with water!", "🪣")];

    public override Phrase[] Tale => ["The friends smell smoke in the forest.", "Elephant's trunk and forty small buckets put the fire out."];

    /// <summary>
    /// Serves both as the name of a speaker and as his picture. V1 and V3 map it to the voice
    /// "grandpa" through Speaks. V8 writes the same emoji by hand inside a &lt;by=&gt; mark, so a
    /// change here must be made there as well.
    /// </summary>
    const string Elephant = "🐘";

    /// <summary>
    /// Keys of pictures, not texts to be shown. Paint draws five of them: ForestFire, Matchbox,
    /// Wildlife, Emergency and PutOut. Hose and Match are used as keys without being drawn there,
    /// and Match is even an ingredient of Matchbox. In V5 the thing named "match" shows Matchbox,
    /// while its name stays the lesson word.
    /// </summary>
    const string ForestFire = "trees on fire", Hose = "hose", Match = "match", Matchbox = "box of matches", Wildlife = "deer, hedgehog and owl",
        Emergency = "phone with a blue light", PutOut = "bear and a bucket";

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the module is used, so the
    /// keys are known although no lesson has been created yet. It must stay static, without
    /// parameters, and at least internal. The drawings are passed as lambdas, so nothing in them
    /// may depend on an instance of the lesson.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Listed from back to front: smoke, then the two firs, then the flames. With the flames
        // earlier in the list the trees would cover them.
        Sprite.Paint(ForestFire, () =>
        [
            Pic("smoke", 60, 190, 300),
            Pic("scenery/fir", -140, 30, 480),
            Pic("scenery/fir", 130, 10, 500),
            Pic(Flames, 0, -70, 520),
        ]);
        // The water is a path of single pictures: the bucket is tipped by 70 degrees at (-60, 40),
        // the drops follow at (-170, -40) and (-210, -110), the second one smaller, and the
        // campfire waits at (-170, -200). Whoever moves the bucket or the fire has to move the
        // drops along.
        Sprite.Paint(PutOut, () =>
        [
            Friend("bear", 110, Pose.Hold, .86f, -290),
            Pic("🪣", -60, 40, 210).Turned(70),
            Pic("💧", -170, -40, 110),
            Pic("💧", -210, -110, 90),
            Pic("campfire", -170, -200, 230),
        ]);
        // Coordinates are centres. The blue box is 330 high around -30, so its lower edge is at
        // -195. The brown strip is 60 high around -165 and ends at the same edge. The yellow
        // inside is 400 wide in a box of 480, which leaves a rim of 40 on both sides, and the
        // match comes last to lie on top.
        Sprite.Paint(Matchbox, () =>
        [
            Box(0, -30, 480, 330, 26, "#4F8FE0", "#2F64B5"),
            Box(0, -165, 480, 60, 16, "#7A4A3A"),
            Box(0, 0, 400, 210, 20, "#FFE27A"),
            Pic(Match, 0, 0, 330).Turned(-40),
        ]);
        // The hedgehog comes second and is smaller, 340 against 560, so it stands in front of the
        // deer's feet.
        Sprite.Paint(Wildlife, () => [Pic("🦌", -70, 40, 560), Pic("🦔", 140, -150, 340)]);
        // The glow comes first to lie behind everything, and the last two digits of its colour
        // make it half transparent. The dome's flat side is at y 80, and the dark base spans 48 to
        // 92 and is drawn after it, so it hides the seam. The phone comes last, in front of the
        // lamp.
        Sprite.Paint(Emergency, () =>
        [
            Oval(150, 150, 300, 300, "#8FD0FF88"),
            Cut("M -80 0 V -60 Q -80 -150 0 -150 Q 80 -150 80 -60 V 0 Z", 14, "#4FB4FF", "#1E6FE0").At(150, 80),
            Box(150, 70, 220, 44, 16, "#3D4457"),
            Pic("📞", -60, -80, 430),
        ]);
    }

    /// <summary>
    /// Tells takes one entry for each section: the speaker with a feeling, the line, and the
    /// picture. Later siblings cover earlier ones, so in each view the background pieces come
    /// first. Speaks is called on the finished tale and gives the elephant's lines their voice.
    /// </summary>
    public Node V1()
    {
        // One flag for each of the 13 sections, counted from 0. Sections 2 (the rabbit's cry) and
        // 7 (the mouse's spoon) lead on by themselves once told. Going back from section 3
        // therefore skips 2 and lands on 1, and from 8 it skips 7 and lands on 6. An entry
        // inserted in the tale shifts the flags behind it, and a flag that is lacking counts as
        // false.
        var tale = new C11_L23_V1 { isAutoNexts = [false, false, true, false, false, false, false, true, false, false, false, false, false] };
        return tale.Tells(
            ("bear yummy", "Mmm! Who is cooking?",
                View(Place.Forest, Mood.Evening, 1.5f, Pic("smoke", 760, 200, 460).Moves(420, 240, .3f, 2.5f), Friend("bear", -240, Pose.Nose, 2, -700))),
            ("owl surprised", "That's smoke! Somebody left a campfire!",
                View(Place.Forest, Mood.Evening, 1.3f, 0, -60,
                    Campfire(470, -270, 360), Pic("smoke", 500, 90, 560), Pic("marshmallow", 760, -360, 200),
                    Friend("owl", -330, Pose.Fly, 1.8f, -330).Bobs(0, 50, .3f).Bobs(0, 50, 1.3f))),
            ("rabbit scared", "Fire! Fire!",
                View(Place.Forest, Mood.Night, 1.2f,
                    Fire(600, 460),
                    Friend("🦌", 360, size: 1.2f, y: -280).Feels(Feeling.Scared).Walks(-60, .2f),
                    Friend("🦔", 560, size: 1, y: -410).Feels(Feeling.Scared).Walks(260, .4f),
                    Friend("rabbit", 100, Pose.Run, 1.35f, -450).Walks(-560, .1f))),
            ("pip worried", "Emergency! There's a forest fire at the old oak!",
                View(Place.Forest, Mood.Night, 1.5f, Fire(560, 480), Friend("pip", -320, Pose.Phone, 2.1f, -640))),
            ("mum", "Well done, Pip! Stay away from it, we're coming!",
                View(Place.Street, Mood.Night, 1.4f, Pic("🚒", 1100, -90, 1000).Moves(320, -90, .2f, 1.4f), Friend("👩🏻‍🚒", -540, Pose.Phone, 1.2f, -460))),
            (Elephant, "Here we are! I carry my own hose.",
                View(Place.Forest, Mood.Night, 1.3f, Pic(Firelight, 960, -60, 1700), Pic("🚒", 640, -120, 620), Fireman(-60, Pose.PointUp, 2, -420), Friend("mouse", -720, Pose.Cheer, 1.3f, -420))),
            ("bear effort", "Make a line! He needs water!",
                Page(Place.River, Mood.Night,
                [
                    Pic(Firelight, 900, -60, 1900),
                    // From the water to the fire they come nearer and nearer.
                    .. new[] { "rabbit", "panda", "mei", "fox", "bear" }.Select((who, i) =>
                        Friend(who, -780 + i * (210 + i * 45), Pose.Hold, .55f + i * .26f, -150 - i * 105, "🪣")),
                ])),
            ("mouse proud", "Mine is full, too!",
                View(Place.River, Mood.Night, 1.8f, Friend("bear", 700, Pose.Hold, 2.4f, -940, "🪣"), Friend("mouse", -360, Pose.Hold, 2, -480, "🥄"), Pic("💧", 5, 70, 150))),
            (Elephant, "Whoosh! Put it out with water!",
                View(Place.Forest, Mood.Night, 1.2f,
                    Firs(520, 480), Blaze(520, -350, 760).Grows(.15f, .8f, 2.2f), Pic("smoke", 560, 330, 460).Comes(1.5f),
                    Fireman(-420, Pose.Water, 1.9f, -430),
                    Jet(-170, 290, 480, -60))),
            (Elephant, "And whose marshmallow is this?",
                View(Place.Forest, Mood.Night, 1.5f, Pic("smoke", 700, 0, 520), Fireman(-380, Pose.Point, 2, -440), Pic("marshmallow", 230, 330, 520).Turned(-90))),
            ("fox shy", "Mine. I only went to get some more …",
                Page(Place.CampSite, Mood.Night,
                    Friend("owl", -770, Pose.Shoulders, .85f, -200),
                    Friend("bear", -420, Pose.Head, .9f, -200),
                    Fireman(720, Pose.Stand, 1, -200),
                    Friend("fox", 130, Pose.Hold, 1.8f, -620, "marshmallow"))),
            (Elephant, "You must never leave a campfire, Fox.",
                View(Place.Forest, Mood.Evening, 1.6f, Fireman(-250, Pose.Sit, 2.2f, -480), Friend("fox", 540, Pose.Eyes, 1.3f, -400).Feels(Feeling.Sad))),
            ("fox", "I'm so sorry. I'll plant ten new trees.",
                View(Place.Hills, Mood.Day, 1.4f,
                [
                    .. SideBySide(5, 190).Select((x, i) => Pic("🌱", 330 + x, -250 + i % 2 * 60, 190).Comes(.4f + i * .4f)),
                    Friend("🐿️", 760, Pose.Hold, .9f, -430, "🌰"),
                    Friend("fox", -360, Pose.Plant, 1.8f, -430),
                ])))
            .Speaks(Elephant, with: "grandpa");
    }

    /// <summary>
    /// Four questions to be answered by tapping, after four scenes that introduce the same words.
    /// The answer's text must equal the name of a Spot in the view, as "hose" does, or there is
    /// nothing right to tap. In a Spot the first picture is set apart from those that follow, so
    /// where it consists of several pieces AsOne makes them one. Or adds further wrong choices to
    /// those already in the view.
    /// </summary>
    public Node V2()
    {
        // The last page needs finger twice, as the picture in the wrong Spot and as the node that
        // Instead refers to when Jun appears with the phone. It has to be the same object, since a
        // second one built alike would not be the one on the page.
        Node dinner = Pic("scenery/bush", -100, -230, 820), finger = Friend("jun", -640, Pose.Hold, 1.3f, -400, "🩹").Feels(Feeling.Sad);
        return AskOnPages(new LookThenTap(), Place.Park, "owl",
            new QuestionPage("It's small, but a whole forest is afraid of it.", "match", View(Place.Forest, Mood.Night, 1.5f,
                Other("snail", "🐌", -620, -220, 380),
                Spot("match", 0, 0, 440, 680, Pic(Match, 0, 0, 700).Floating(),
                    Pic("smoke", -230, 130, 380).Comes(.7f), Pic(Match, 30, 330, 620).Turned(-150).Moves(30, 10, .1f, .5f), Pic("🪣", 0, -190, 520),
                    Pic("💦", 240, 130, 200).Comes(.6f), Friend("🦌", 620, Pose.Cheer, 1.4f, -400))), "Never play with matches!").Or("🐜", "🌰"),
            new QuestionPage("Who lives here without a door or a bed?", "wildlife", View(Place.Forest, Mood.Evening, 1.4f,
                Spot("wildlife", -130, -60, 900, 700, AsOne(Friend("🦌", -400, Pose.Stand, 1.5f, -380), Friend("🦔", 240, Pose.Stand, 1.1f, -330), dinner),
                    Oval(-130, -380, 1150, 190, "#F28B93", "#E0606C"), Friend("🦌", -420, Pose.Hold, 1.5f, -390, "🥕"), Friend("🦔", 150, Pose.Hold, 1.4f, -400, "🍎")),
                Other("tent", "⛺", 720, -170, 480)), "Shh! The wildlife is having dinner.").Or(Spot("camper", 0, Friend("pip", 0, Pose.Stand, 1.1f, -400))),
            new("It's long and red, and water shoots out.", "hose", View(Place.Street, Mood.Day, 1.5f,
                Other("scarf", "🧣", -640, -190, 420),
                Spot("hose", 30, -110, 620, 600, Pic(Hose, 30, -110, 640), Fireman(30, Pose.Hug, 1.9f, -430), Pic(Hose, 10, -190, 400)),
                Other("watering can", "watering-can", 700, -220, 360)), "The elephant's little brother."),
            new QuestionPage("Which one is an emergency?", "emergency", View(Place.Street, Mood.Night, 1.5f,
                Spot("finger", -640, -130, 380, 560, finger),
                Spot("emergency", 200, -20, 800, 780, Burning(200), new Instead { of = finger }, Friend("jun", -640, Pose.Phone, 1.3f, -400), Pic("🏠", 200, -50, 760),
                    Pic("🚒", 1300, -170, 600).Moves(650, -170, .1f, .7f), Jet(640, 0, 260, 270).Comes(.8f))), "Then you must phone at once.").Or("🎂"))
            .LooksFirst(
                ([("owl", "Deer, hedgehogs, beetles: wildlife needs this forest.")],
                    View(Place.Forest, Mood.Evening, 1.4f,
                        Friend("owl", -680, Pose.Whisper, 1.2f, -400),
                        Friend("🦌", 0, Pose.Stand, 1.75f, -440),
                        Friend("🦔", 620, Pose.Wave, 1.4f, -420),
                        Pic("🪲", 420, -330, 170).Moves(300, -330, .3f, 2))),
                ([("dad", "Matches are for grown-ups. Leave them in the box, Jun!")],
                    View(Place.LivingRoom, Mood.Night, 1.4f,
                        Pic(Firelight, -60, 60, 1300),
                        Friend("dad", -360, Pose.Hold, 1.35f, -480, Match),
                        Pic("🕯️", 290, -130, 560),
                        Friend("jun", 700, Pose.Shoulders, 1.2f, -420))),
                ([("👨🏻‍🚒 happy", "My red friend is forty metres long.")],
                    View(Place.Street, Mood.Day, 1.3f,
                        Pic("🚒", 620, 30, 560),
                        Stroke("M 560 40 C 900 200 300 160 200 240 S 700 400 300 430 S -500 330 -420 120", 54, Color.Red),
                        Friend("👨🏻‍🚒", -420, Pose.Hold, 1.2f, -460, Hose))),
                ([("pip", "Is it an emergency? Then say your name and the place.")],
                    View(Place.Street, Mood.Night, 1.4f, Burning(440), Friend("pip", -400, Pose.Phone, 1.9f, -560))));

        // Builds a new house with each call, as it is needed at x 200 in a question and at x 440
        // in a scene before it. All offsets hang on x: for 440 the flames stand at 420, 250 and
        // 630. They come after the house so that they burn in front of it, and AsOne lets the
        // whole count as a single picture in a Spot.
        static Node Burning(float x) => AsOne(Pic(Firelight, x, 0, 1700), Pic("smoke", x + 100, 380, 420), Pic("🏠", x, -50, 760),
            Pic(Flames, x - 20, 280, 330), Pic(Flames, x - 190, -110, 230), Pic(Flames, x + 190, -110, 230));
    }

    // Without the fire it's dark.
    public Node V3() => Dialogue(
        ("fox happy waves wears nightcap size 1.35 at -500 -450", "The story is over. Good night!",
            $"campfire at 20 -170 size 1.7, {Elephant} wears fire hat size 1.7 at 580 -430"),
        (Elephant, "Wait, Fox. Who's still awake?", "fox surprised"),
        ("fox shoulders at -230 -480", "Bear? No. Rabbit? No … The fire!", $"campfire at 430 -60 size 2.4, {Elephant} goes"),
        ($"{Elephant} comes at 580 -430", "Right. Put it out, and pour slowly.", "fox holds 🪣 at -500 -450, campfire at 20 -130 size 2"),
        ("fox effort holds 🪣 at -360 -450", "Pfff! Good night, fire.", "campfire becomes smoke"),
        ($"{Elephant} at 330 -450", "Perfect! … Why is it so quiet?", "fox right listens at -480 -450, campfire at -80 -180 size 1.2"),
        ("bear shy comes at 20 -470 size 1.4", "Because you've put out my marshmallow, too.",
            $"fox laughs at -500 -450, {Elephant} at 620 -430, campfire at -240 -250 size .9, marshmallow at 20 0 size .6, 💦 at 230 200 size .7"))
        .Speaks(Elephant, with: "grandpa").In(Mood.Evening).From(5, new(Place.CampSite, Mood.Night));

    // Elephant comes whenever he is called, and sometimes a little too fast.
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.Forest,
        new("The trees are burning! Find the words [forest fire].", "forest fire", "put out, hose", "Rain helps to put out a forest fire.", new(Place.Forest, Mood.Night), found =>
        [
            found ? Firs(-60, 500) : Fire(-60, 440), found ? Pic("🌧️", -60, 330, 620) : null, Fireman(found ? 380 : -700, found ? Pose.Laugh : Pose.Stand, found ? 1 : 1.1f),
        ]),
        new("The candles are burning! What must Mouse do? Find [put out].", "put out", "match, wildlife", "Put out the candles! But not like that, Elephant.", new(Place.Kitchen, Mood.Evening), found =>
        [
            Fireman(-500, found ? Pose.Water : Pose.Stand, 1.45f), Pic("🎂", 130, -150, 520), Friend("mouse", 470, found ? Pose.Head : Pose.Clap, .8f),
            found ? Jet(-330, 150, 130, 40) : Pic(Firelight, 130, 60, 700), found ? Pic("💦", 160, 120, 330) : null,
        ]),
        new("Firefighters need it. Find the word [hose].", "hose", "emergency, forest fire", "The hose is as long as the street!", new(Place.Street), found =>
        [
            Friend("👨🏻‍🚒", -540, found ? Pose.Head : Pose.Point, 1.05f).Feels(found ? Feeling.Surprised : Feeling.Happy),
            found ? Stroke("M -1100 300 C -700 60 -500 420 -300 240 S 100 60 200 250 S 500 380 1100 200", 64, "#F0525C", "#C22F3C") : Pic(Hose, 60, -120, 560),
            found ? Friend("mouse", 120, Pose.Run, 1.1f, -190).Walks(300, .2f) : null,
        ]),
        new("It's small, but it can start a big fire. Find [match].", "match", "wildlife, put out", "A wet match doesn't burn. Sorry, Mouse!", new(Place.LivingRoom, Mood.Night), found =>
        [
            found ? AsOne(Pic("smoke", 220, 180, 420), Pic("🪣", 200, -140, 480)) : AsOne(Pic(Firelight, 160, 130, 1200), Friend("dad", 160, Pose.Hold, 1.3f, -440, Match)),
            Friend("mouse", found ? -190 : -480, found ? Pose.Shoulders : Pose.Point, 1.15f).Feels(found ? Feeling.Tired : Feeling.Surprised),
            found ? Pic("💦", -190, 160, 260) : null, found ? Fireman(-640, Pose.Water, 1.1f) : null,
        ]),
        new("Who is looking out of the bushes? Find the word [wildlife].", "wildlife", "match, hose", "Shh! Wildlife likes it quiet.", new(Place.Forest, Mood.Evening), found =>
        [
            Friend("🦌", -420, found ? Pose.Sleep : Pose.Stand, 1.5f), Friend("🦔", 270, found ? Pose.Sleep : Pose.Stand, 1.2f, found ? Ground : -260),
            found ? Pic("💤", 0, 200, 260) : Near("bush", -440, -240, 560), found ? null : Near("bush", 230, -240, 560),
        ]),
        new("The pan is on fire, and Dad is calling for help! The last one: [emergency].", "emergency", "hose, match", "That was an emergency, Bear. A lost sock isn't!", new(Place.Kitchen, Mood.Evening), found =>
        [
            found ? Friend("bear", -560, Pose.Hold, 1.35f, holds: "🧦").Feels(Feeling.Shy) : Friend("dad", -560, Pose.Phone, 1.25f).Feels(Feeling.Scared),
            Table(130, -400, 620), Pic("🍳", 130, -60, 400), found ? Pic("smoke", 90, 190, 330) : Blaze(90, -60, 330), found ? Fireman(-170, Pose.Stand, 1) : null,
        ]));

    /// <summary>
    /// Five things are dragged to the fireplace in a fixed order, and the picture there grows with
    /// them. CampfireItem takes part only while the part's isCanClick is set and its base class
    /// agrees that it is its turn. C11_L23_V5 swaps the sections in NextQuestion, and after the
    /// last thing it closes, waits two seconds, fades out and ends.
    /// </summary>
    public Node V5()
    {
        // The order of the rows below is the order in which the things are wanted. The index of a
        // row also gives its item type (index + 1), the stage it leads to (index + 1) and its
        // entry in lying, so rows can't be moved or added without looking after stages and lying.
        const string opening = "A campfire is only good if it stays small. Help me!";
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("stones", "🪨", "First a ring, so that the fire can't run away."),
            ("wood", "🪵", "What does the fire eat? Something dry."),
            ("match", Matchbox, "Now a match from its box. That's my job!"),
            ("marshmallow", "marshmallow", "Now we're hungry! Something sweet on a stick."),
            ("bucket", "🪣", "And before we sleep? The fire must go out!"),
        ];
        // The centre of the fireplace. Stones, logs, smoke, fire and the slot that takes the
        // things all hang on it, and y is the ground of the guests as well. The nine stones stand
        // 40 degrees apart on an ellipse, 250 wide and 70 high to each side, which looks like a
        // circle seen from the side: the first lies at (380, -90), the third at about (173, -21).
        const float x = 130, y = -90;
        Node[] ring = [.. Enumerable.Range(0, 9).Select(i => Pic("🪨",
            x + 250 * MathF.Cos(i * MathF.Tau / 9),
            y + 70 * MathF.Sin(i * MathF.Tau / 9),
            110))];
        // Stands 170 above the centre of the ring. The same node is listed in two of the stages,
        // which works because Stage copies what it is given.
        Node fire = Campfire(x, y + 170, 480);
        // With each thing somebody comes to the fire, and in the end all are asleep.
        Node[] Round(int guests, Feeling feels = Feeling.Happy, Sprite? holds = null) =>
            [.. new[] { ("mei", 440f), ("bear", -310), ("fox", 800) }.Take(guests).Select(guest => Friend(guest.Item1, guest.Item2, Pose.SitOnTheGround, .95f, y, holds).Feels(feels))];
        // The index is the number of things already brought, so five things need six stages, and
        // the empty one at the start keeps the count right. Round takes the first guests of a
        // fixed list, so whoever has come keeps the same seat: Mei with the stones, the bear with
        // the wood, the fox with the match. The last stage swaps the fire for a dark log and
        // smoke, and the guests sleep.
        Node[][] stages =
        [
            [],
            [.. Round(1), .. ring],
            [.. Round(2), .. ring, Pic("🪵", x, y + 40, 230).Turned(75)],
            // It brings its own ring.
            [fire, .. Round(3)],
            [fire, .. Round(3, Feeling.Yummy, "marshmallow")],
            [.. Round(3, feels: Feeling.Asleep), .. ring, Pic(Dyed("🪵", "#4A4450"), x, y + 40, 230).Turned(75), Pic("smoke", x, y + 260, 400), Pic("💤", 640, 390, 170)],
        ];
        // The opening is the first problem, so there are six problems for five things, and
        // NextQuestion goes on only while answerNum is below 5. The types run from 1 to 5 and
        // match those Thing gives by index. The extra wood gets type 6, which neither this list
        // nor the slot contains, so it is refused whenever it is brought.
        var part = new C11_L23_V5
        {
            isGlad = true,
            problems = ["dad".Asks(opening, ""), .. things.Select(t => "dad".Asks(t.Line, t.Name))],
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
        };
        // Places by index of the thing, not from left to right. Sorted, and with the extra wood at
        // 116, they are -360, -122, 116, 354, 592 and 830: steps of 238 for things 225 wide, so
        // that none overlap. From the left lie match, stones, extra wood, wood, bucket,
        // marshmallow, which doesn't give away the order wanted.
        float[] lying = [-122, 354, -360, 830, 592];
        return On(Place.Mountains, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
                Grass(),
                Friend("dad", -330, Pose.Kneel, 1.7f, -600),
                Campfire(300, -250, 240),
                Friend("mouse", 520, Pose.Clap, 1, -330)),
            .. things.Select(_ => Later(Group("question", 0, 0, 0, 0, Grass(), Friend("dad", -775, Pose.Kneel, .95f)))),
            Later("excercise", AsOne(
            [
                new Node("stages") { With = { new LineByLine(), stages.Select((stage, i) => i == 0 ? Stage(stage) : Later(Stage(stage))) } }.Fill(),
                Group("fireplace", x, y, 640, 420, new Shape { Color = Color.Clear }, new SlotPanel { acceptTypeList = [.. part.answerTypeList] }),
                .. things.Select((thing, i) => Thing<CampfireItem>(thing.Name, thing.Picture, i, new(lying[i], -285), 225)),
                // Nobody asks for more of it, so that the bucket isn't all that is left.
                Thing<CampfireItem>("more wood", "🪵", things.Length, new(116, -285), 225),
            ])),
        ])).In(Mood.Night);

        // No lake where the fire is to burn.
        static Node Grass() => Flat("lawn", 0, -290, 1980, 560, "#3F6F5A", 0);

        // The ring belongs to three stages and the fire to two, so each stage gets copies of its
        // own instead of sharing nodes with the others.
        static Node Stage(Node[] things) => new Node("stage") { With = { things.Select(t => t.Copy()) } }.Fill();
    }

    /// <summary>
    /// Three rules are put together from word cards. WithEachWord shows the step whose index is the
    /// number of active masks, at most the last one. With five steps the last picture is there from
    /// the fourth word on; the third rule has six, so its last picture comes with the fifth word.
    /// Found lets the subtitle grow word by word, and Begin clears it and hides the marks again.
    /// </summary>
    public Node V6()
    {
        // With each word something happens, and the last picture waits for the last word.
        (string Told, string[] Words, Backdrop Place, Node[] Steps)[] rules =
        [
            ("If you see a fire, call for help.", ["If", "you", "see", "a fire,", "call for help."], new(Place.Forest, Mood.Night),
            [
                AsOne(Firs(560, 380, -130), Who("pip", -130, Pose.Walk)),
                AsOne(Firs(560, 380, -130), Pic("smoke", 560, 330, 260), Who("pip", -130, Pose.Nose)),
                AsOne(Firs(560, 380, -130), Pic("smoke", 560, 330, 420), Who("pip", 60, Pose.Promise, Feeling.Surprised)),
                AsOne(Firs(560, 380, -130), Pic("smoke", 560, 360, 420), Blaze(560, -130, 240), Who("pip", 60, Pose.UseATelescope).Mirrored()),
                AsOne(Fire(560, 380, -130), Who("pip", -130, Pose.Phone, Feeling.Scared)),
            ]),
            ("You must never leave a fire.", ["You", "must", "never", "leave", "a fire."], new(Place.CampSite, Mood.Evening),
            [
                // Help has come.
                AsOne(Pic("🚁", 900, 400, 300).Moves(-500, 400, .2f, 3), Campfire(600, 40, 360), Who("fox", 200, Pose.Hold, Feeling.Yummy, "marshmallow")),
                AsOne(Campfire(600, 60, 420), Who("fox", 130, Pose.Hush)),
                AsOne(Campfire(600, 110, 540), Who("fox", -130, Pose.Run)),
                AsOne(Campfire(620, 170, 680), Who("fox", -130, Pose.Head, Feeling.Scared)),
                AsOne(Campfire(600, 40, 360), Who("fox", 230, Pose.SitOnTheGround, Feeling.Shy)),
            ]),
            ("You must put it out.", ["You", "must", "put", "it", "out."], new(Place.CampSite, Mood.Night),
            [
                AsOne(Campfire(600, 90, 500), Who("bear", 60, Pose.WakeUp)),
                AsOne(Campfire(600, 90, 500), Who("bear", 60, Pose.Promise)),
                AsOne(Campfire(600, 90, 500), Who("bear", -60, Pose.Hold, holds: "🪣")),
                AsOne(Campfire(600, 40, 380), Pic("💦", 450, 230, 300), Who("bear", 130, Pose.Hold, Feeling.Effort, "🪣")),
                AsOne(Campfire(600, -40, 200), Pic("💦", 560, 200, 380), Who("bear", 130, Pose.Hold, Feeling.Effort, "🪣")),
                AsOne(Pic("smoke", 600, 130, 520), Who("bear", 60, Pose.Cheer)),
            ]),
        ];
        // Size and height are the same for all steps, so when one step replaces another only pose,
        // feeling and place seem to change. The height of -130 is also the upper edge of the lawn,
        // which is 420 high around -340, so the feet meet the grass.
        static Node Who(string who, float x, Pose pose, Feeling feels = Feeling.Happy, Sprite? holds = null) => Friend(who, x, pose, 1.05f, -130, holds).Feels(feels);

        // On them the words dry.
        static IEnumerable<Node> Lines(float from, params IEnumerable<float> heights) =>
            heights.Select(y => Cord("#F4E3C3", 8, new(from, y), new(200, y - 14), new(980, y)));

        // Shown as text and spoken as a clip, both from this one string, so that they can't drift
        // apart. It is the single description, and descriptionCount is 1 to match: Ask subtracts
        // that number from sectionNo to find the extra word in others.
        const string opening = "Three rules, and all the words are wet! Put them back together!";
        // Five places, because each rule is cut into five pieces; a rule with more would need a
        // longer row. The row itself goes into the building panel, and its places become the masks
        // that WithEachWord counts.
        var (row, places) = BuiltSentences.Row(5, -190);
        var part = new C11_L23_V6
        {
            descriptionCount = 1,
            contentList = [opening],
            clipList = [Spoken(opening, "bear")],
            problems = [.. rules.Select(r => Ask(r.Told))],
            answer = [.. rules.Select(r => new StringArray { _subText = r.Words })],
            masks = places,
        };
        // Each piece of a rule and each extra word needs a card spelled exactly alike, with
        // capitals and stops: "You" and "you" are two cards. Ask sorts by (length * 7 + first
        // letter) % 11, so the order is the same each time. In the first rule "never" gets 2, "a
        // fire," 3, "see" 4, and "If", "you" and "call for help." get 10 and keep their order. The
        // cards need the part's click handler, so the part is made first and gets its panel
        // afterwards.
        string[] cards = ["a fire,", "a fire.", "call for help.", "If", "it", "leave", "must", "never", "out.", "put", "see", "You", "you"];
        var words = BuiltSentences.Cards(cards, -212, part.onBtnClick);
        part.others = ["never", "put", "leave"];
        part.tran_panel = Later(Group("building", 0, 0, 0, 0, row, words));
        words.Show();
        return On(Place.Garden, Scene(part,
        [
            Group("opening", 0, 0, 0, 0,
            [
                .. Lines(-150, 350, 190, 30),
                .. cards.Zip(
                    InRows(13, 5, 222, 160, 390, 140),
                    (w, at) => Panel("wet", at.X, at.Y, 218, 110, "#BFE6FF", Text(w, 42, 0, 0, 212, weight: 800)).Turned(-(at.X % 14 - 7))),
                Fireman(-480, Pose.Sit, 2, -440),
            ]),
            // Whoever shows a rule says it.
            .. rules.Select(r => Later(Group("rule", 0, 0, World.Width, World.Height,
            [
                r.Place,
                new Node("steps") { With = { new WithEachWord(), r.Steps.Select((step, i) => i == 0 ? step : Later(step)) } }.Fill(),
                Flat("lawn", 0, -340, 1960, 420, r.Place.Mood == Mood.Night ? "#3F6F5A" : "#8FCB6B", 0),
                .. Lines(-540, -132, -262),
                Fireman(-790, size: 1.5f, y: -390).Sounds(Spoken(r.Told, "bear"), .3f),
            ]))),
            part.tran_panel,
        ]));
    }

    /// <summary>
    /// Five questions whose answers are Spots in the picture, without scenes to look at first. The
    /// second one shows four bears who differ only in what they do, and is followed by a view of
    /// its own through Then, where the fire is out.
    /// </summary>
    public Node V7()
    {
        // Each at a fire of his own.
        static Node AtAFire(string name, float x, Pose does, Sprite? holds = null, IPiece? with = null) =>
            Spot(name, x, -130, 440, 520, AsOne(Campfire(x + 120, -290, 230), Friend("bear", x - 90, does, .82f, -400, holds), with));
        // As in V2, each answer must be the name of a Spot, here also of one made by AtAFire. The
        // four bears are 460 apart and their spots 440 wide, which leaves 20 between them. For
        // "put out" at 230 the bear stands at 140 and his fire at 350, so the splash at 330 falls
        // on it; it doesn't move along if the spot does.
        return AskOnPages(Place.River, "owl",
            new QuestionPage("The trees are orange, but it isn't autumn.", "forest fire", View(Place.Forest, Mood.Night, 1.3f,
                Spot("forest fire", -130, 0, 900, 800, Fire(-130, 540), Firs(-130, 540), Pic("🌧️", -130, 330, 620).Comes(.1f), Fireman(430, Pose.Laugh, 1.2f, -400)),
                Other("pumpkin", "🎃", 790, -250, 290)), "A forest fire! Phone first, and stay away.").Or("autumn tree", "🍊"),
            new QuestionPage("Water on it, sand on it. What's Bear doing?", "put out", View(Place.CampSite, Mood.Night, 1.4f,
                AtAFire("drink", -690, Pose.Drink, "🧃"), AtAFire("eat", -230, Pose.Eat, "marshmallow"), AtAFire("put out", 230, Pose.Hold, "🪣", Pic("💦", 330, -110, 150)), AtAFire("sleep", 690, Pose.SitOnTheGround, "pillow")).Stays(), "Pfff! All dark.")
                .Then(View(Place.CampSite, Mood.Night, 1.4f, Friend("bear", -230, Pose.Cheer, 1.3f, -400), BurntOut(260), Pic("💦", 260, 20, 420).Leaves(.8f), Pic("smoke", 260, 30, 480).Comes(.6f)).Bare(Furnishing.Fire)),
            new QuestionPage("A blue light and a loud siren! What is it?", "emergency", View(Place.Street, Mood.Evening, 1.3f,
                Other("taxi", "🚕", -760, -200, 420),
                Spot("emergency", 0, -190, 460, 420, Pic("🚒", 0, -190, 460), Pic("🚒", 300, -130, 760).Moves(700, -130, .1f, 1), Friend("pip", -330, Pose.Cheer, 1.35f, -400), Pic("🚁", 1200, 330, 480).Moves(130, 290, .1f, 1.1f))), "Help is on its way.").Or("🚌"),
            new QuestionPage("Firefighters roll it up after work.", "hose", View(Place.Street, Mood.Night, 1.6f,
                Friend("👨🏻‍🚒", -500, Pose.SitOnTheGround, 1.2f, -390).Feels(Feeling.Tired),
                Spot("hose", 130, -150, 600, 520, AsOne(Stroke("M -440 40 Q -260 60 -120 -80", 44, "#E8424F").At(130, -270), Pic(Hose, 130, -170, 560)), Pic(Hose, 130, -170, 560),
                    Pic("nightcap", 110, 110, 330).Comes(.2f), Pic("💤", 400, 230, 260).Comes(.6f)),
                Other("umbrella", "☂️", 730, -160, 400)), "It's as tired as they are.").Or("🪜", "🪣"),
            new QuestionPage("They live in the forest. They drink when nobody is looking.", "wildlife", View(Place.River, Mood.Evening, 1.4f,
                Spot("cow", -680, Friend("🐄", -680, Pose.Stand, 1, -400)),
                Spot("wildlife", 130, -110, 480, 580, AsOne(Friend("🦌", 180, Pose.Stand, 1, -390), Friend("🦔", -20, Pose.Stand, .62f, -400)),
                    Friend("🦌", 430, Pose.Cheer, 1.35f, -390), Friend("🦔", -210, Pose.Wave, 1.1f, -400))), "Look, but don't touch.").Or(Spot("dog", 0, Friend("🐕", 0, Pose.Stand, 1, -400))));
    }

    // Black logs in their ring of stones.
    static Node BurntOut(float x)
    {
        // The half step keeps the stones off the horizontal axis: they stand at 18, 54, 90 degrees
        // and so on up to 342. So the first five have a positive sine and lie at the back, and the
        // other five lie in front. The cut in the next statement relies on this.
        Node[] ring = [.. Enumerable.Range(0, 10).Select(i => (i + .5f) * MathF.Tau / 10).Select(at => Pic("🪨", x + 210 * MathF.Cos(at), -310 + 55 * MathF.Sin(at), 110))];
        // Back stones, then the logs, then the front stones, so that the logs lie inside the ring.
        // They lean against each other at 70 and 110 degrees. For x = 260 they are at 210 and 320.
        return AsOne([.. ring[..5], .. new[] { -50, 60 }.Select((aside, i) => Pic(Dyed("🪵", "#4A4450"), x + aside, -275, 200).Turned(i == 0 ? 70 : 110)), .. ring[5..]]);
    }

    // Lies about, and can be dragged.
    static Node Thing<T>(string name, Sprite picture, int number, Vector2 at, float size, Instead? does = null) where T : Item, new() => Group(name, at.X, at.Y, size, size,
        new Shape { Color = Color.Clear },
        new T { itemType = (Item.ItemType)(number + 1) },
        Pic(picture, 0, 0, size),
        does,
        WrongSign(size * .6f));

    /// <summary>
    /// A thing that has something in Does helps, the others feed the fire. Thing adds 1 to the
    /// number it gets, so helpers become type 1 and the rest type 2, and the slot takes only i1.
    /// Five things help, and CorrectAnswer moves one picture on for each, so fireList must have one
    /// picture more than there are helpers. Whoever adds a helper must add a picture and raise the
    /// count in answerTypeList.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture, float X, float Y, float Size, Node? Does, string Says)[] things =
        [
            ("wood", "🪵", -474, -280, 290, null, ""),
            ("bucket of water", "🪣", -158, -280, 290, Pic("💦", 240, 160, 480), "One more bucket!"),
            ("newspaper", "📰", -790, -280, 280, null, ""),
            ("rain cloud", "🌧️", -770, 250, 350, Pic("🌧️", 240, 330, 560), "Rain, at last!"),
            ("hose", PictureOf("hose"), 158, -280, 300, Jet(-190, -20, 240, -90), "Here comes the hose!"),
            ("wind", "blowing-cloud", -70, 390, 290, null, ""),
            ("sand", "sand", 474, -290, 310, Pic("sand", 240, 240, 420).Moves(240, 40, 0, .5f), "Sand covers the fire!"),
            ("watering can", "watering-can", 790, -280, 310, Pic("watering-can", 0, 240, 400), "The watering can helps, too!"),
        ];
        // What has come to the fire does its work there.
        Node[] helps = [.. things.Select(t => t.Does).OfType<Node>().Select(does => Later(does.Leaves(1.2f)))];
        // One line for each of the two scenes before the exercise, and Spoken makes the clips from
        // the same array, so texts and clips stay in step. The replies below are found by name:
        // when a thing has been used, Praise compares its node's name with the reply's answer. The
        // name given to Thing and the one given to Asks must therefore be the same.
        string[] opening = ["<by=🐘>My trunk is empty. What else helps to put out a fire?", "Be careful! Some of these things feed it."];
        var part = new C11_L23_V8
        {
            introSectionCount = 1,
            contentList = opening,
            clipList = Spoken(opening, "bear"),
            answerTypeList = [.. Enumerable.Repeat(Item.ItemType.i1, 5)],
            wrongAudio = Spoken("Oh no, that feeds it!", "bear"),
            replies = [.. things.Where(t => t.Does is not null).Select(t => "bear".Asks(t.Says, t.Name))],
        };
        // The smaller the fire, the more of them come back.
        Node[] back =
        [
            Friend("🦔", 600, Pose.Wave, .65f, -260),
            Friend("🦌", 800, Pose.Stand, 1, -230),
            Friend("🐿️", -190, Pose.Hold, .65f, -240, "🌰"),
            Friend("🐇", 490, Pose.Cheer, .9f, -290),
        ];
        // Index 0 is the fire at the start, and each thing that helps leads to the next. Blaze and
        // smoke follow from size: 560 gives a blaze of 700, 150 one of 187.5. With index i the
        // first i animals are back, and from 3 on the elephant laughs. Each picture has copies of
        // the animals, as they occur in several. In the last one the arcs are 36 apart and 38
        // thick, so no gap shows between the colours.
        part.fireList =
        [
            .. new[] { 560f, 450, 340, 240, 150 }.Select((size, i) => AsOne(
            [
                Fireman(-400, i < 3 ? Pose.Stand : Pose.Laugh, 1.2f, -230),
                .. back.Take(i).Select(animal => animal.Copy()),
                Pic("smoke", 280, -130 + size * .7f, size * .8f),
                Pic("scenery/fir", 60, 0, 430),
                Pic("scenery/fir", 390, 10, 450),
                Blaze(240, -250, size * 1.25f),
            ]).At(0, 120)),
            AsOne(
            [
                .. new[] { Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple }.Select((color, i) =>
                    Stroke($"M {-640 + i * 36} 0 A {640 - i * 36} {640 - i * 36} 0 0 1 {640 - i * 36} 0", 38, color.Lighter(.3f)).At(180, -200)),
                Pic("scenery/fir", 60, 0, 430),
                Pic("scenery/fir", 390, 10, 450),
                .. back.Select(animal => animal.Copy()),
                Fireman(180, Pose.Wave, 1.9f, -380),
            ]),
        ];
        // Only the largest fire is seen at first, which fits an answerNum of 0. From then on
        // CorrectAnswer shows one picture and hides the others; without this line all six would
        // lie on top of each other until the first right thing.
        foreach (var fire in part.fireList.Skip(1)) fire.Hide();
        // It burns up there, and what may help lies before it in a row.
        Node hill = Oval(0, -555, 4400, 960, "#3F6F5A", "#2C5446");
        // The warning shows the hill and the first fire as copies, because the exercise holds the
        // nodes themselves, and these are the ones the part switches. In the exercise the fires
        // come before the clear slot, then the things, and the helpers' effects last, so that they
        // play in front of the fire.
        return On(Place.Forest, Scene(part,
        [
            Group("opening", 0, 0, 0, 0, [Fire(560, 460), Friend(Elephant, -380, size: 2, y: -420).Feels(Feeling.Worried), Pic("fire hat", -190, 183, 370)]),
            Later(Group("warning", 0, 0, 0, 0,
            [
                hill.Copy(),
                .. part.fireList.Take(1).Select(fire => fire.Copy()),
                .. things.Select(t => Pic(t.Picture, t.X, t.Y, t.Size)),
            ])),
            Later("excercise", AsOne(
            [
                hill,
                .. part.fireList,
                Group("fireplace", 230, 110, 700, 480, new Shape { Color = Color.Clear }, new SlotPanel { acceptTypeList = [Item.ItemType.i1] }),
                .. things.Select(t => Thing<C11_L23_V8_Item>(t.Name, t.Picture, t.Does is null ? 1 : 0, new(t.X, t.Y), t.Size, new() { of = t.Does })),
                .. helps,
            ])),
        ])).In(Mood.Night);
    }

    // Wherever there is a fire, the elephant is there as well.
    public Node V9()
    {
        // Seven nodes that are each used twice: in the view of a question, and in the Instead that
        // comes with its solution. They are kept in variables so that both mean the same object.
        // The three questions without such a node only add to their picture.
        Node trees = Fire(190, 420), shy = AsOne(Friend("🦌", -430, Pose.Stand, 1.3f, -390), Pic("scenery/bush", -230, -240, 720), Pic("🪲", 260, -290, 220)), strict = Friend("dad", -160, Pose.Refuse, 1.35f, -400),
            camp = AsOne(Friend("bear", -480, Pose.Hold, 1.25f, -400, "🪣"), Campfire(60, -150, 560)), two = AsOne(Friend("👨🏻‍🚒", -560, Pose.Stand, 1.1f, -400), Fireman(0, Pose.Stand, 1.35f, -400)),
            slow = Friend("bear", -160, Pose.Hold, 1.25f, -400, "🪣"), dry = Friend("fox", -440, Pose.Hold, 1.35f, -400, "🪣");
        // The answer comes first and must be among the four words that follow, spelled alike.
        // There are ten questions: "emergency" and "forest fire" are asked once, the other four
        // words twice with different hints. The pieces after the view belong to the solution, led
        // by Instead where somebody in the picture has to make room.
        var quiz = AskOnPages(Place.Hills, "fox",
            ToRead("emergency", ["match", "emergency", "hose", "wildlife"], "If you see a fire, call for help! What do you say first?", null,
                View(Place.Forest, Mood.Night, 1.4f, trees, Friend("pip", -640, Pose.Phone, 1.25f, -400)),
                new Instead { of = trees }, Firs(190, 420), Fireman(-230, Pose.Water, 1.25f, -400), Jet(-60, 130, 250, -90)),
            ToRead("wildlife", ["wildlife", "forest fire", "put out", "hose"], "Foxes, deer and beetles: one word for all of them!", null,
                View(Place.Park, Mood.Evening, 1.4f, shy),
                new Instead { of = shy }, Oval(-200, -380, 1150, 190, "#F28B93", "#E0606C"), Friend("🦌", -640, Pose.Hold, 1.2f, -400, "🥕"), Friend("fox", -230, Pose.Eat, 1.15f, -400, "🍎"), Fireman(170, Pose.Sit, 1.1f, -400)),
            ToRead("match", ["hose", "wildlife", "match", "emergency"], "It has a dark head and a thin body. Don't play with it!", null,
                View(Place.LivingRoom, Mood.Evening, 1.5f, strict),
                new Instead { of = strict }, Fireman(-440, Pose.Water, 1.35f, -400), Pic(Match, 160, 0, 520), Jet(-250, 170, 160, -60), Pic("🪣", 160, -250, 360), Pic("smoke", 190, 130, 360).Comes(.3f)),
            ToRead("put out", ["hose", "put out", "emergency", "match"], "Never leave a campfire! What must you do before you go?", null,
                View(Place.CampSite, Mood.Evening, 1.3f, camp),
                new Instead { of = camp }, Friend("bear", -480, Pose.Cheer, 1.25f, -400), BurntOut(60), Pic("smoke", 60, 60, 520), Pic("💦", -130, 190, 300).Leaves(1)),
            ToRead("hose", ["match", "hose", "put out", "emergency"], "The elephant's is his nose. The firefighters roll theirs up.", null,
                View(Place.Street, Mood.Evening, 1.4f, two),
                new Instead { of = two }, Friend("👨🏻‍🚒", -560, Pose.Laugh, 1, -400), Fireman(20, Pose.PointUp, 1.35f, -400), Pic("💦", -230, 300, 420).Comes(.2f)),
            ToRead("forest fire", ["wildlife", "put out", "hose", "forest fire"], "Owl saw the smoke from above. What was it?", null,
                View(Place.Mountains, Mood.Night, 1.2f, Pic("smoke", 160, -60, 620), Friend("owl", -480, Pose.Fly, 1.3f, -260)),
                Fire(160, 420), Pic("🌧️", 160, 330, 480).Comes(.8f)),
            ToRead("match", ["match", "hose", "wildlife", "forest fire"], "It sleeps in a small box with forty brothers.", null,
                View(Place.Kitchen, Mood.Night, 1.7f, TableEdge(),
                    Box(-160, -170, 800, 260, 24, "#4F8FE0", "#2F64B5"), Box(-160, -170, 560, 120, 20, "#FFE27A")),
                Friend("mouse", -160, Pose.Mouth, 1, -40).Feels(Feeling.Surprised).Comes(.1f), Pic(Match, 190, 250, 330).Comes(.3f)),
            ToRead("hose", ["wildlife", "emergency", "hose", "match"], "Water runs through it, faster than through a river.", null,
                View(Place.River, Mood.Day, 1.4f, slow),
                new Instead { of = slow }, Friend("👨🏻‍🚒", -600, Pose.Hold, 1.1f, -400, Hose), Jet(-480, -60, 60, 130), Friend("bear", 150, Pose.Laugh, 1.25f, -400)),
            ToRead("wildlife", ["match", "put out", "wildlife", "forest fire"], "Who came back when the trees were green again?", null,
                View(Place.Forest, Mood.Day, 1.5f, Firs(-200, 480)),
                Friend("🦌", -560, Pose.Cheer, 1.3f, -400).Comes(.1f), Friend("🦔", -130, Pose.Wave, 1.1f, -400).Comes(.3f), Friend("🐿️", 230, Pose.Hold, 1.1f, -400, "🌰").Comes(.5f)),
            ToRead("put out", ["emergency", "put out", "hose", "wildlife"], "It's dark now, and the ashes are cold. What did I do?", null,
                View(Place.CampSite, Mood.Night, 1.6f, dry, BurntOut(130), Pic("smoke", 130, 30, 420)).Bare(Furnishing.Fire),
                new Instead { of = dry }, Friend("fox", -620, Pose.Clap, 1.2f, -400, wears: "nightcap"), Fireman(-130, Pose.Hug, 1.4f, -400)));
        // Trees gives ten firs, named "tree 0" to "tree 9", as many as there are questions and as
        // Fox promises at the end of V1. If questions are added or removed, the trees and the
        // closing line have to follow. Their sizes go 430, 550, 510, 470 and start again, and y
        // rises by half of what the size grows, so that they stand on the same ground.
        return WithCounter(quiz, Page(Place.Hills, Mood.Evening,
            [
                .. Trees(),
                Fireman(330, Pose.Hug, 1.9f, -420),
                Pic("scenery/fir", 30, -130, 460),
                Friend("fox", -460, Pose.Point, 1.35f, -430),
                // He has planted that, too.
                Pic("marshmallow", -40, -250, 360).Turned(-45).Grows(1.25f, .5f, 1.5f), Pic("🌱", -70, -370, 150),
            ]))
            .Ends("fox", "Ten trees! And this one will be a marshmallow tree.");
    }

    // Those that Fox has promised.
    static IEnumerable<Node> Trees() => SideBySide(10, 160).Select((x, i) =>
        Named($"tree {i}", Big("scenery/fir", 120 + x, 40 + i * 3 % 4 * 20, 430 + i * 3 % 4 * 40)));
}
