/*
 * Holds the data of the lesson, the pictures it paints for itself, the helpers for its babies and
 * photos, and the scenes V1 to V4. Paint runs before the rest and registers sprites under names
 * that the word list and the scenes use later. The babies share one picture and differ by the
 * colour of their shirts, which Jun and Girl fix for two of them. V2 and V4 join a told story to
 * an exercise, and V3 is a chain of small tasks in which each reply leads to the next.
 */
namespace Kestova.Camps;

/// <summary>Mei laughs at old photos of Jun with noodles on his head. But the oldest one shows Grandpa, and he can't eat noodles to this day.</summary>
public sealed partial class C8_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("When I was a baby", "👶");

    /// <summary>
    /// Has eight entries, as many as there are scenes from V1 to V8, and so has Hosts. The order
    /// counts: the seventh is the market, on which V7 puts its scene. Add or move a scene and both
    /// lists must follow.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Bedroom,
        Place.Garden,
        Place.River,
        Place.Garden,
        Place.Market,
        Place.Garden,
    ];

    public override string[] Hosts => ["mei", "mei", "mum", "mum", "owl", "rabbit", "grandma", "jun"];

    /// <summary>
    /// These are names of painted sprites. Paint registers them and Words shows them, so both use
    /// the constant and can't drift apart.
    /// </summary>
    const string Cry = "baby mei cries", Crawl = "baby jun crawls";

    /// <summary>
    /// V6 has one gap for each of these five words.
    /// </summary>
    public override Word[] Words =>
    [
        new("could", "👍"),
        new("couldn't", "👎"),
        new("cry", Cry),
        new("crawl", Crawl),
        new("nappy", Nappy),
    ];

    public override Phrase[] Phrases => [("I couldn't walk, but I could cry.", "👶"), ("Could you swim?", "🏊")];

    public override Phrase[] Tale => ["Jun looked at old photos.", "Who was the baby with the noodles on its head?", "\"That was you!\" laughed Mei."];

    /// <summary>
    /// FirstCake exists only because Paint registers it. Nappy is at once the word to learn, its
    /// picture and the thing that is worn.
    /// </summary>
    const string Baby = "👶🏻", Nappy = "nappy", Noodles = "🍜", FirstCake = "cake with one candle";

    /// <summary>
    /// The runtime calls this once by itself, before other code of the module runs, so the names
    /// are known when a scene first asks for them. For that the method must stay static, without
    /// parameters or a result, and must not be private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The shirt tells whose photo it is: pink for Mei, orange for Jun and grey for Grandpa. V1
        // relies on this, for the baby in Grandma's hands and the one in the photo after it wear
        // the same grey. Each turn of the loop has its own variables, so each lambda keeps the
        // values of its own row.
        foreach (var (name, who, pose, shirt) in new[]
        {
            (Cry, Baby, Pose.Cry, "#FF8FB8"),
            ("baby grandpa", Baby, Pose.Laugh, "#A9ADB8"),
            (Crawl, Baby, Pose.Crawl, "#FFB84A"),
        })
            Sprite.Paint(name, () => [Friend(who, 0, pose, 1.35f, -270).Dressed(shirt)]);
        // The outline keeps the whole width of the cake below 190, and above that only a strip
        // from 206 to 306. In a picture 512 wide that is the middle, so one candle is left and
        // those beside it are cut away.
        Sprite.Paint(FirstCake, 512, canvas => Drawn.Part(canvas, "🎂", "M 0 190 H 206 V 0 H 306 V 190 H 512 V 512 H 0 Z"));
        // V4 puts this into Mum's arms in January. It goes through Jun, so he has the same shirt
        // there as in the other photos.
        Sprite.Paint("baby jun drinks", () => [Jun(0, Pose.Drink, 1.35f, -270, "🍼")]);
    }

    /// <summary>
    /// This is Jun as a baby. Friend("jun") is the big boy who looks at the photos, and V1 shows
    /// both at once. He is drawn with the general baby picture, so shirt and voice have to be set
    /// here.
    /// </summary>
    static Node Jun(float x, Pose pose = Pose.Stand, float size = 1.3f, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Voiced(Friend(Baby, x, pose, size, y, holds, wears).Dressed("#FFB84A"), "jun");

    /// <summary>
    /// Works only on a node that has an Actor, such as those from Friend; on others the next line
    /// would throw. It changes the node it was given and returns that same one, so calls can go on
    /// from it.
    /// </summary>
    static Node Voiced(Node who, string voice)
    {
        who.Get<Actor>()!.Voice = voice;
        return who;
    }

    /// <summary>
    /// Time comes last, so the yellow lies over everything that is handed in. In Album the people
    /// come after it and keep their own colours, because they stand before the photo and not in it.
    /// </summary>
    static Node Old(Place place, params IEnumerable<IPiece?> with) => View(place, 1.4f, 0, 60, [.. with, Time()]);

    // Photos get a little yellow.
    static Node Time() => Flat("time", 0, 0, World.Width, World.Height, "#E5BD7838", 0);

    // An old photo fills the stage, and those who laugh at it stand before it.
    static Node Album(Place place, IEnumerable<IPiece?> photo, params IEnumerable<IPiece?> who) => View(place, 1.4f, 0, 60,
        [.. photo, Time(), Box(0, 0, World.Width, World.Height, 0, Color.Clear).Edged(34, "#FFF3D6"), .. who]);

    /// <summary>
    /// Each page is a list of speakers with their lines, and the picture that goes with them. Album
    /// is for pages where somebody looks at a photo; View is for what happens now, and for the
    /// chase, which is told as if it were happening. When Jun crawls off with the dinner, cloth,
    /// noodles, chicken and baby all start at .2 and travel 1160, for example from -700 to 460 for
    /// him. Change one of these ways and the cloth no longer follows him.
    /// </summary>
    public Node V1() => Story(
        ([("jun", "Look at this baby! It has noodles on its head.")],
            Album(Place.Kitchen, [Jun(130, Pose.SitOnTheGround, 2.1f, -430, wears: Noodles), Pic("🥢", 620, -190, 330)], Friend("jun", -640, Pose.Laugh, 1.3f, -420))),
        ([("mei", "That's you! You couldn't eat with chopsticks.")],
            Album(Place.Kitchen, [Jun(-160, Pose.Drum, 1.65f, -420, wears: Noodles), Pic("🎵", 160, 330, 200)], Friend("mei", 640, Pose.Point, 1.3f, -420))),
        ([("mei", "But you could cry!")],
            Album(Place.Room, [Jun(0, Pose.SitOnTheGround, 2.2f, -440).Feels(Feeling.Cries), Friend("🐕", 560, Pose.Jump, 1, -400).Moves(860, -400, .8f, 1), Pic("☕", -420, 200, 230).Moves(-420, -300, .4f, .5f)], Friend("mei", -700, Pose.Ears, 1.2f, -420))),
        ([("jun", "I couldn't walk, but I could cry.")],
            Album(Place.Room, [Jun(-330, Pose.Crawl, 1.9f, -400).Feels(Feeling.Cries), Pic("💦", -60, 230, 260)], Friend("jun", 600, Pose.Bow, 1.35f, -420))),
        ([("mei", "You could crawl, too, and you were fast!")],
            View(Place.LivingRoom, 1.2f, 0, 60,
                // It comes along behind him.
                Flat("cloth", -1130, -290, 620, 70, Color.White, 20).Moves(30, -290, .2f, 2.6f),
                Pic(Noodles, -1260, -170, 260).Moves(-100, -170, .2f, 2.6f),
                Pic("🍗", -1030, -180, 230).Moves(130, -180, .2f, 2.6f),
                Jun(-700, Pose.Crawl, 1.7f, -400).Walks(460, .2f))),
        ([("mum", "Stop that dinner!")],
            View(Place.Street, 1.2f, 0, 60,
                Friend("dad", -1150, Pose.Run, 1.1f, -400).Walks(-600, .2f), Friend("mum", -700, Pose.Run, 1.15f, -400).Walks(-140, .2f),
                Jun(260, Pose.Crawl, 1.4f, -400, wears: Noodles).Walks(480, .2f))),
        ([("jun", "And you? Could you swim?")],
            View(Place.LivingRoom, Mood.Day, 1.4f, Friend("jun", -330, Pose.Ask, 1.45f, -440).FacingRight(), Friend("mei", 360, Pose.Shoulders, 1.45f, -440).Feels(Feeling.Shy))),
        ([("mei shy", "Yes … in a bucket.")],
            Album(Place.Bathroom, [Voiced(Friend(Baby, 0, Pose.Cheer, 1.5f, -200).Dressed("#FF8FB8"), "mei"), Pic("🪣", 0, -200, 760), Pic("🦆", 480, -260, 260)], Friend("jun", -640, Pose.Laugh, 1.25f, -420))),
        ([("jun", "Why is there a nappy on your head?"), ("mei", "I was a cook!")],
            Album(Place.Kitchen, [Friend(Baby, -60, Pose.Cook, 1.7f, -420, wears: Nappy).Dressed("#FF8FB8")], Friend("mei", 640, Pose.Cheer, 1.3f, -420))),
        ([("grandma", "And who is this baby?")],
            View(Place.LivingRoom, Mood.Day, 1.5f, Friend("grandma", 60, Pose.Hold, 1.5f, -520, "baby grandpa"), Friend("jun", -560, Pose.Think, 1.2f, -440))),
        ([("mei surprised", "Jun again! But this photo is sixty years old.")],
            Album(Place.Kitchen, [Friend(Baby, 130, Pose.SitOnTheGround, 2.1f, -430, wears: Noodles).Dressed("#A9ADB8")], Friend("mei", -640, Pose.Shoulders, 1.3f, -420).Feels(Feeling.Surprised))),
        ([("grandpa", "I couldn't do it then, and I can't do it now!")],
            View(Place.Kitchen, 1.4f, 0, 60, Friend("grandpa", 0, Pose.Shrug, 1.25f, -440, wears: Noodles), Friend("jun", -600, Pose.Laugh, 1.25f, -420), Friend("mei", 600, Pose.Laugh, 1.25f, -420))));

    // The soup was hot, and then it was everywhere.
    static Node Splash(float x, float y) => AsOne(
    [
        .. new[] { (0f, 0f, 420f, 330f), (-190, 110, 190, 160), (200, 130, 160, 140), (230, -90, 190, 170), (-210, -90, 160, 150) }.Select(s => Oval(x + s.Item1, y + s.Item2, s.Item3, s.Item4, "#FFB04D", "#F58A24")),
        .. new[] { -120f, 40, 170 }.Select((drop, i) => Oval(x + drop, y - 210 - i % 2 * 60, 46, 190 + i % 2 * 90, "#FFA63F", "#F58A24")),
        Pic("🥕", x - 90, y + 40, 170), Pic("🥕", x + 130, y - 60, 150),
    ]);

    /// <summary>
    /// The exercise is the second argument, although the four photos listed after it are the story
    /// that leads to it. Each board has the photo, the picture after the answer, the sentence with
    /// the right word in brackets, and a reply. The bracketed word must be one of the two cards. Of
    /// the eight boards four need could and four couldn't, so one card alone doesn't get far; keep
    /// that balance when a board is added.
    /// </summary>
    public Node V2() => SteppedTale.Then(new C8_L18_V2(),
        SentenceBoards.OnPages(new C8_L18_V2_drag(), Place.Room, ["could", "couldn't"],
            (Page(Place.Kitchen, Jun(-60, Pose.SitOnTheGround, 2, wears: Noodles).Feels(Feeling.Hungry), Pic("🥄", 420, -270, 260)),
                Page(Place.Kitchen, Jun(-300, Pose.SitOnTheGround, 1.8f, wears: Noodles).Feels(Feeling.Laughs), Friend("mum", 400, Pose.Hold, 1.15f, holds: "🥣")),
                "He [couldn't] eat by himself.", "He couldn't find his mouth."),
            (Page(Place.Park, Jun(-460, Pose.SitOnTheGround, 1.9f), Pic("🚲", 260, -100, 640)),
                Page(Place.Park, Pic("🚲", 260, -100, 640).Wobbles(6, .1f), Jun(170, Pose.Lie, 1.2f, -20).Floating().Feels(Feeling.Surprised)),
                "He [couldn't] ride a bike.", "His feet couldn't reach anything."),
            (Page(Place.Room, Girl(-60, Pose.SitOnTheGround, 2.3f).Feels(Feeling.Cries), Friend("mei", 640, Pose.Point, 1.1f)),
                Page(Place.Room, Girl(-60, Pose.SitOnTheGround, 2.3f).Feels(Feeling.Cries), Flat("water", 0, -330, 2000, 330, "#5CC4F0C0", 0),
                    Pic("🦆", -480, -180, 260).Moves(480, -180, 0, 3), Pic("💦", 300, 230, 260)),
                "She [could] cry for three hours.", "She could cry in two languages."),
            (Page(Place.Bedroom, Girl(-290, Pose.Crawl, 1.2f).FacingRight(), Pic("🛏️", 220, -60, 820), Friend("mei", -790, Pose.Laugh, .95f)).Bare(),
                Page(Place.Bedroom, Pic("🛏️", 220, -60, 820), Pic("👀", 200, -290, 150), Friend("mum", -620, Pose.Kneel, 1.1f)).Bare(), "She [could] crawl under the bed.",
                "Nobody could get her out."),
            (Page(Place.Bedroom, Friend(Baby, 0, Pose.SleepInBed, 1.8f).Dressed("#F2647A"), Pic("⏰", -620, -200, 330).Wobbles(20, 0), Pic("⛈️", 560, 300, 360)).Bare(),
                Page(Place.Bedroom, Friend(Baby, 0, Pose.SleepInBed, 1.8f).Dressed("#F2647A"), Pic("⏰", -620, -200, 330).Wobbles(20, 0),
                    Pic("⛈️", 560, 300, 360).Comes(.1f), Friend("🐔", 640, Pose.Laugh, 1)).Bare(),
                "She [could] sleep through everything.", "Even thunder couldn't wake her."),
            (Page(Place.Library, Friend(Baby, 0, Pose.Hold, 2, holds: "📕").Dressed("#3DAE8B").Feels(Feeling.Surprised)), Page(Place.Library, Friend(Baby, 0, Pose.Eat, 2, holds: "📕").Dressed("#3DAE8B").Feels(Feeling.Yummy)), "He [couldn't] read, so he ate the book.", "He couldn't wait for page two."),
            (Page(Place.LivingRoom, Friend(Baby, 0, Pose.Laugh, 2).Dressed("#A9ADB8"), Pic("🪥", 480, -100, 400)),
                Page(Place.LivingRoom, Friend(Baby, 0, Pose.SitOnTheGround, 2.5f).Dressed("#A9ADB8").Feels(Feeling.Laughs), Pic("🪶", 330, -250, 330).Wobbles(16, 0)),
                "He [could] laugh without a single tooth.", "He could laugh at a feather."),
            (Page(Place.Party, Friend("fox", -420, Pose.PointUp, 1.2f), Box(360, -170, 420, 460, 20, "#B9ECFF", "#7CC8F5"), Pic("🎂", 360, 160, 330)),
                Page(Place.Party, Friend("fox", -330, Pose.Eat, 1.2f, holds: "🍰"), Friend("bear", 260, Pose.Hold, 1.2f, holds: "🎂")), "He [couldn't] climb, but he wanted the cake.",
                "He couldn't, so he shouted for Bear.")),
        ("mei", "In this one you were two weeks old.", Old(Place.LivingRoom, Pic("👟", 60, -130, 1050), Jun(-60, Pose.Sleep, 1, -10), Pic("💤", 260, 330, 230))),
        ("mei", "Here the soup was on the wall.", Old(Place.Kitchen, Splash(330, 230), Jun(-330, Pose.SitOnTheGround, 2, -420, wears: Noodles), Pic("🥄", 30, -260, 260))),
        ("mei", "The cat was your pillow.", Old(Place.Bedroom, Pic("sleeping-cat", -330, -170, 700), Jun(200, Pose.Sleep, 1.9f, -400))),
        ("mei", "And this was your first trip.", Old(Place.Street, Pic("pushchair", -60, -70, 800), Jun(-120, Pose.SitOnTheGround, 1.15f, -210).Floating().Meant().Feels(Feeling.Laughs), Friend("dad", 520, Pose.Push, 1.25f, -400).AtIt())));

    /// <summary>
    /// Mei as a baby, known by the pink shirt. Unlike Jun she gets no voice here; V1 sets it by
    /// hand for the one page in the bucket.
    /// </summary>
    static Node Girl(float x, Pose pose, float size = 1.6f) => Friend(Baby, x, pose, size).Dressed("#FF8FB8");

    // Feet stand above the cards.
    const float Floor = -165;

    // A baby can't say what he needs.
    public Node V3()
    {
        (string Name, Sprite? Picture)[] things =
            [
                ("bottle", "🍼"),
                ("nappy", PictureOf("nappy")),
                ("rubber duck", "rubber-duck"),
                ("towel", "towel"),
                ("woolly hat", "woolly-hat"),
                ("ball", "⚽"),
                ("teddy", "🧸"),
                ("soap", "🧼"),
                ("boat", "⛵"),
            ];
        // Looks the picture up by the exact name, so that it is the same one as on the card. First
        // throws if no thing has that name.
        Node PlaceOf(string thing, float x, float y, float size) => LookFirst.PlaceFor(thing,
            things.First(t => t.Name == thing).Picture!,
            x, y, size);
        // This node stands in the bathroom and is also handed to the place for the towel, so it
        // has to be one object. The Mum who holds the towel has the same x, size and height and
        // takes over her spot.
        var waits = Friend("mum", 420, Pose.Beckon, .85f, Floor);
        // The replies carry the clues: the one for the bottle asks for a nappy, the one for the
        // nappy for something yellow and a towel, and so on to the teddy. The last opening page,
        // where he is hungry, leads to the bottle. Tasks can't change places unless these lines
        // change, too. Each task offers four things: one answer and three others, or in the bath
        // two and two. Seven of the nine things are an answer once; soap and boat never are.
        return LookFirst.ThenBring(new Collider_Drag4(), Place.Bedroom,
            [
                ("mum",
                    "A baby can't say what he needs. You have to guess!",
                    View(Place.Bedroom, 1.4f, 0, 60, Friend("mum", -330, Pose.Shrug, 1.4f, -440), Jun(380, Pose.SitOnTheGround, 1.7f, -420, wears: Noodles).Feels(Feeling.Shouts))),
                ("mum",
                    "At six o'clock the baby is awake, and now so are we.",
                    Page(Place.Bedroom,
                        Clock(6, 0, -760, 220, 270),
                        Jun(130, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Laughs),
                        Friend("mum", -290, Pose.WakeUp),
                        Friend("dad", 580, Pose.WakeUp, .95f))),
                ("mum",
                    "At noon he's asleep. Quick, have lunch!",
                    View(Place.Kitchen, 1.2f, 0, 60,
                        Jun(560, Pose.Sleep, 1.3f, -400),
                        Friend("mum", -480, Pose.Eat, 1.2f, -400, Noodles),
                        Friend("dad", 60, Pose.Eat, 1.1f, -400, Noodles),
                        Clock(12, 0, 620, 260, 270))),
                ("mum",
                    "He smiled at me, and now I'm not tired at all.",
                    View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, Friend("mum", -260, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Happy), Jun(480, Pose.SitOnTheGround, 1.7f, -400).Feels(Feeling.Happy))),
                ("mum",
                    "Waaah! It's morning again, and the baby is hungry.",
                    View(Place.Bedroom, 1.4f, 0, 60, Jun(200, Pose.SitOnTheGround, 2, -440).Feels(Feeling.Cries), Friend("mum", -560, Pose.Run, 1.25f, -420))),
            ],
            things,
            Needs("bottle", "Glug, glug. Hmm … what smells? He needs a new nappy!", "teddy,towel,ball", Place.LivingRoom, Pose.Shrug, Place.Kitchen, Sits(Feeling.Yummy), Pic("🍼", 60, 40, 150)),
            Needs("nappy", "That's better! Bath time! He wants something yellow, and a towel.", "towel,woolly hat,ball", Place.Room, Pose.Think, Place.LivingRoom,
                Jun(-130, Pose.Crawl, 1.2f, Floor).Walks(60)),
            new Lacking(Landscape(Place.Bathroom, 1.3f, 0, 130), Jun(-40, Pose.Cheer, 1.15f, -130).Wears(Clothes.Bathing).Floating(), Pic("🛁", -40, -30, 640), waits)
            {
                Answers =
                [
                    new("rubber duck", PlaceOf("rubber duck", -250, 110, 190)),
                    new("towel", LookFirst.PlaceFor("towel", 250, 60, 170, waits, Friend("mum", 420, Pose.Hold, .85f, Floor, "towel")), ("mum", "Warm again! But it's cold outside.")),
                ],
                Others = ["soap", "boat"],
            },
            Needs("woolly hat", "One ear is sticking out. Now he wants to kick something.", "rubber duck,teddy,bottle", Place.Kitchen, Pose.Head, new(Place.Garden, Mood.Snow), Sits(Feeling.Happy, "woolly-hat")),
            Needs("ball", "It's nearly bedtime. Now he wants something soft and brown.", "teddy,rubber duck,bottle", Place.Bedroom, Pose.Beg, Place.Garden,
                Sits(Feeling.Laughs), Pic("⚽", 60, -90, 170).Moves(400, -90, .3f, .7f).Moves(120, -90, 1.4f, .7f)),
            Needs("teddy", "Good night, you two.", "bottle,towel,woolly hat", Place.LivingRoom, Pose.Explain, new(Place.Bedroom, Mood.Night),
                Jun(0, Pose.SleepInBed, 1.15f, Floor), Pic("🧸", 330, -40, 200))).Nearer(1.3f, new(-60, -130)).Aside();

        // Sad or happy, he sits at the same spot and in the same size, so only his face and what
        // he wears seem to change.
        static Node Sits(Feeling feeling, Sprite? wears = null) => Jun(-30, Pose.SitOnTheGround, 1.25f, Floor, wears: wears).Feels(feeling);

        // Nothing tells why he cries. Where he is happy is only seen then.
        static Lacking Needs(string thing, string reply, string others, Place here, Pose mum, Backdrop where, params IEnumerable<IPiece?> happy)
        {
            // Kept in a variable because the scene shows this node and the place for the answer
            // must refer to the same one.
            var sad = Sits(Feeling.Cries);
            // The right thing brings a whole new view: another landscape, Mum clapping, and
            // whatever is in happy. The names in others must match things exactly. Split doesn't
            // trim, so a space after a comma would become part of the name: write "towel,woolly
            // hat,ball".
            return new(Landscape(here, 1.3f, 0, 130), sad, Mum(mum).Feels(Feeling.Worried))
            {
                Answers = [new(thing, LookFirst.PlaceFor(thing, 330, 60, 230, sad, AsOne([Landscape(where, 1.3f, 0, 130), Mum(Pose.Clap), .. happy])), ("mum", reply))],
                Row = -275,
                Others = others.Split(','),
            };
        }

        // Worried or clapping, she keeps her place at -500, so she doesn't jump when the view
        // changes.
        static Node Mum(Pose pose) => Friend("mum", -500, pose, .95f, Floor);
    }

    /// <summary>
    /// TheYear asks about these months afterwards, so the facts told here have to stay true there.
    /// October depends on its times: he wobbles at .3 and again at 1.1, sits down at 1.7, and the
    /// bang comes at 1.8. If the fall moves, the bang must move with it.
    /// </summary>
    public Node V4() => SteppedTale.Then(new Intro_C8_L18_V4(),
        TheYear(),
        ("mum",
            "In January you could only sleep and drink.",
            View(Place.LivingRoom, Mood.Snow, 1.4f, 200, 60, Friend("mum", 0, Pose.Hold, 1.5f, -480, "baby jun drinks"))),
        ("mum",
            "In April you could laugh. You laughed at Dad's hat.",
            Page(Place.Garden,
                Friend("dad", -300, Pose.Dance, 1, wears: "witchs-hat"),
                Jun(300, Pose.SitOnTheGround, 2).Feels(Feeling.Laughs),
                Pic("🐕", 740, -220, 330).Turns(-14, 1, .3f).Turns(14, 1.4f, .4f))),
        ("mum",
            "In July you could crawl. We bought knee pads.",
            Page(Place.Garden, Jun(-700, Pose.Crawl, 1.5f).Walks(-300, .3f), Friend("dad", 400, Pose.Crawl, 1).FacingRight())),
        ("mum",
            "In October you could stand. Then you couldn't.",
            Page(Place.Park,
                Pic("autumn tree", -640, 40, 1000), Pic("autumn tree", 660, 60, 1050),
                Jun(0, Pose.Cheer, 1.9f).Wobbles(12, .3f, .3f).Wobbles(12, 1.1f, .3f).Does(Pose.SitOnTheGround, 1.7f),
                Pic("💥", 330, -230, 230).Comes(1.8f),
                // He has sat down on them.
                Pic("🍂", -260, -330, 230), Pic("🍁", 210, -350, 210), Pic("🍂", 30, -370, 220))),
        ("mum",
            "In December you took three steps to me.",
            Page(Place.LivingRoom, Jun(-420, Pose.Stand, 1.6f).Walks(40, .4f), Friend("mum", 460, Pose.Kneel, 1.1f))),
        ("mum",
            "And I was the baby, because I cried.",
            Page(Place.LivingRoom, Friend("mum", -160, Pose.Cry, 1.15f), Jun(330, Pose.Hold, 1.5f, holds: "🧻"))));

    /// <summary>
    /// The washing line for the nappy's tale in V6. The rope is 1700 wide and reaches 850 to each
    /// side, so it runs a little past the poles at 800. The poles end at 270, just above the rope
    /// at 240. Each call makes new nodes, so every page has a line of its own.
    /// </summary>
    static Node Line() => Group("line", 0, 0, 0, 0,
        Flat("rope", 0, 240, 1700, 12, Color.White, 6),
        Flat("pole", -800, -40, 26, 620, "#A9704A", 10),
        Flat("pole", 800, -40, 26, 620, "#A9704A", 10));
}
