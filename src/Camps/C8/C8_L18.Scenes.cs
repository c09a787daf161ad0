/*
 * Builds the eight scenes of one lesson, where V1 to V8 each return a finished Node tree: a
 * picture story, gaps to fill, things to bring to a baby, changing photos, questions about the
 * player, a tale with gaps, a search and a second set of gaps. Before any scene is built, Paint
 * registers the baby pictures under plain names, and the scenes then ask for them by those
 * strings. Jun, Voiced, Old and Album make the figures and old photos that several scenes share.
 * V5 and V8 also depend on their part classes, which find children by name or position and switch
 * to a second set of buttons or words at a fixed question index, so names, order and row counts in
 * the scene must change together with those classes.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Mei laughs at old photos of Jun with noodles on his head. But the oldest one shows Grandpa, and he can't eat noodles to this day.</summary>
public sealed class C8_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("When I was a baby", "👶");

    /// <summary>
    /// The entries follow the order of V1 to V8: the second is Room and V2 is set in Room, the
    /// seventh is Market and V7 is set in Market. From V2 on the scenes also name their place
    /// themselves, so moving one means changing it here and there.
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

    /// <summary>
    /// Runs parallel to Places, one name for each scene. The third and fourth are mum, who also
    /// speaks the told pages of V3 and V4.
    /// </summary>
    public override string[] Hosts => ["mei", "mei", "mum", "mum", "owl", "rabbit", "grandma", "jun"];

    /// <summary>
    /// Baby serves in two ways: handed to Friend it gives a figure that takes poses and clothes,
    /// and handed to Pic in V4 it gives the bare face. Nappy and Noodles are strings too, and turn
    /// into sprites where a Sprite is expected, as in wears: Noodles.
    /// </summary>
    const string Baby = "👶🏻", Nappy = "nappy", Noodles = "🍜", Could = "baby who could", Couldnt = "baby who couldn't";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the painted names
    /// exist by the time a scene asks for one. It must stay static, without parameters and without
    /// a result, or it no longer compiles as a module initializer.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The drawing is handed over as a function, and this line itself builds no figure. Jun
        // gets a y of his own, -260, because the default Ground belongs to a full page and not to
        // a group of 600 by 600.
        Sprite.Paint(Could, 512, () => Group("", 0, 0, 600, 600, Jun(0, Pose.Crawl, 1.2f, -260), Pic("✅", 190, 200, 170)));
        // The cross has the same spot and size as the tick above, 190, 200 and 170, so the two
        // pictures read as a pair. Jun moves left to -130 to leave the bike visible.
        Sprite.Paint(Couldnt,
            512,
            () => Group("", 0, 0, 600, 600,
                Pic("🚲", 110, -80, 430),
                Jun(-130, Pose.SitOnTheGround, 1.1f, -260).Feels(Feeling.Sad),
                Pic("❌", 190, 200, 170)));
        // The babies share one figure, so shirt and pose are what tell them apart. The colours
        // must agree with those used elsewhere: "#FFB84A" is also what Jun() wears, and V1 dresses
        // baby Mei in "#FF8FB8" and baby Grandpa in "#A9ADB8". The loop variables are new in each
        // round, so a drawing function that is called later still sees its own row. The names are
        // used as plain strings by later scenes, so a renamed row must be renamed there too.
        foreach (var (name, who, pose, shirt) in new[]
        {
            ("baby mei", Baby, Pose.Stand, "#FF8FB8"),
            ("baby mei cries", Baby, Pose.Cry, "#FF8FB8"),
            ("baby mei crawls", Baby, Pose.Crawl, "#FF8FB8"),
            ("baby mum", Baby, Pose.Sleep, "#F2647A"),
            ("baby dad", Baby, Pose.SitOnTheGround, "#3DAE8B"),
            ("baby grandpa", Baby, Pose.Laugh, "#A9ADB8"),
            ("baby jun", Baby, Pose.SitOnTheGround, "#FFB84A"),
            ("baby jun crawls", Baby, Pose.Crawl, "#FFB84A"),
            ("baby jun swims", Baby, Pose.Swim, "#FFB84A"),
        })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 600, 600, Friend(who, 0, pose, 1.35f, -270).Dressed(shirt)));
    }

    /// <summary>
    /// Baby Jun is the common baby figure made recognisable by the orange shirt and by Jun's voice.
    /// Inside small pictures and tasks the callers pass their own y; on a full page the default
    /// Ground will do.
    /// </summary>
    static Node Jun(float x, Pose pose = Pose.Stand, float size = 1.3f, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Voiced(Friend(Baby, x, pose, size, y, holds, wears).Dressed("#FFB84A"), "jun");

    /// <summary>
    /// Changes the node it is given and returns that same node, so it can wrap a figure in the
    /// middle of a page. V1 uses it directly for the baby in the bucket, who has the same figure as
    /// baby Jun but speaks as Mei.
    /// </summary>
    static Node Voiced(Node who, string voice)
    {
        // The node must carry an Actor. The exclamation mark only quiets the compiler, so a node
        // without one, such as a plain group, would fail here.
        who.Get<Actor>()!.Voice = voice;
        return who;
    }

    // An old photo lies on the table, and lives.
    static Node Album(Node photo, params IEnumerable<IPiece?> around) => Page(Place.LivingRoom,
    [
        Panel("album", 150, 60, 1130, 690, "#8A5A3C"),
        Flat("paper", 150, 60, 1070, 630, "#FFF3D6", 24),
        Photo(photo, 150, 60, 960),
        .. around,
    ]);

    /// <summary>
    /// The tinted sheet must come last and cover the whole world: pieces added after it would lie
    /// in front and keep their fresh colours. The result is a page of its own, which Album sets
    /// into its paper frame and V2 shows at full size.
    /// </summary>
    static Node Old(Place place, params IEnumerable<IPiece?> with) => Page(place,
    [
        .. with,
        Flat("time", 0, 0, World.Width, World.Height, "#E5BD7838", 0),
    ]);

    /// <summary>
    /// Each step pairs its spoken lines with one page, and a speaker may carry a mood, as in "jun
    /// proud". The sixty-year-old photo repeats the pose, size and noodles of the first one; the
    /// grey shirt is the clue that it isn't Jun. In the escape with the dinner, Jun, cloth, bowl
    /// and chicken must travel equally far to stay together: -700 to 560, -560 to 700, -640 to 620
    /// and -440 to 820 are 1260 each. Change one of them and the others have to follow.
    /// </summary>
    public Node V1() => Story(
        ([("jun", "Look at this baby! It has noodles on its head.")],
            Album(
                Old(Place.Kitchen, Jun(0, Pose.SitOnTheGround, 2, wears: Noodles), Pic("🥢", 460, -200, 330)),
                Friend("jun", -700, Pose.Laugh, 1.05f),
                Friend("mei", 800, Pose.Mouth))),
        ([("mei", "That's you! You couldn't eat with chopsticks.")],
            Album(
                Old(Place.Kitchen, Jun(0, Pose.Drum, 2, wears: Noodles), Pic("🎵", 520, 240, 240)),
                Friend("mei", -720, Pose.Point, 1.05f),
                Friend("jun", 800, Pose.Shoulders).Feels(Feeling.Shy))),
        ([("mei", "But you could cry!")],
            Album(
                Old(Place.Room,
                    Jun(-160, Pose.Cry, 2),
                    Pic("🐕", 560, -200, 420).Moves(900, -200, .8f, 1),
                    Pic("☕", 380, 100, 200).Moves(380, -300, .4f, .5f)),
                Friend("mei", -720, Pose.Ears, 1.05f),
                Friend("jun", 800, Pose.Stand).Feels(Feeling.Shy))),
        ([("jun proud", "I couldn't walk, but I could cry.")],
            Album(Old(Place.Room, Jun(0, Pose.Crawl, 2.1f)), Friend("jun", -720, Pose.Bow, 1.05f), Friend("mei", 800, Pose.Laugh))),
        ([("mei", "You could crawl, too, and you were fast!")],
            Page(Place.LivingRoom,
                Jun(-700, Pose.Crawl, 1.4f).Walks(560, .2f),
                Flat("cloth", -560, -250, 560, 60, Color.White, 20).Moves(700, -250, .2f, 2.6f),
                Pic(Noodles, -640, -150, 190).Moves(620, -150, .2f, 2.6f),
                Pic("🍗", -440, -150, 170).Moves(820, -150, .2f, 2.6f))),
        ([("mum", "Stop that dinner!")],
            Page(Place.Street,
                Pic(Noodles, 330, -150, 190).Moves(800, -150, .2f, 2),
                Jun(260, Pose.Crawl, 1.4f).Walks(720, .2f),
                Friend("mum", -700, Pose.Run, 1).Walks(60, .2f),
                Friend("dad", -1150, Pose.Run, .95f).Walks(-420, .2f))),
        ([("jun", "And you? Could you swim?")],
            Page(Place.LivingRoom, Friend("jun", -330, Pose.Read, 1.2f), Friend("mei", 360, Pose.Shoulders, 1.2f).Feels(Feeling.Shy))),
        ([("mei shy", "Yes … in a bucket.")],
            Album(
                Old(Place.Bathroom, Voiced(Friend(Baby, 0, Pose.Stand, 2, -260, wears: Nappy).Dressed("#FF8FB8"), "mei"), Pic("🪣", 0, -230, 640)),
                Friend("mei", -720, Pose.Eyes, 1.05f),
                Friend("jun", 800, Pose.Laugh))),
        ([("jun", "Why is there a nappy on your head?"), ("mei", "I was a cook!")],
            Album(
                Old(Place.Kitchen, Friend(Baby, 0, Pose.Cook, 2, wears: Nappy).Dressed("#FF8FB8")),
                Friend("jun", -720, Pose.Laugh, 1.05f),
                Friend("mei", 800, Pose.Cheer))),
        ([("grandma", "And who is this baby?")],
            Page(Place.LivingRoom,
                Friend("grandma", -60, Pose.Hold, 1.15f, holds: "baby grandpa"),
                Friend("jun", -600, Pose.Think, 1.05f),
                Friend("mei", 600, Pose.Think, 1.05f))),
        ([("mei surprised", "Jun again! But this photo is sixty years old.")],
            Album(
                Old(Place.Kitchen, Friend(Baby, 0, Pose.SitOnTheGround, 2, wears: Noodles).Dressed("#A9ADB8")),
                Friend("mei", -720, Pose.Shoulders, 1.05f),
                Friend("jun", 800, Pose.Shoulders).Feels(Feeling.Surprised))),
        ([("grandpa", "I couldn't do it then, and I can't do it now!")],
            Page(Place.Kitchen,
                Friend("grandpa", 0, Pose.Hold, 1.15f, holds: "plain-bowl", wears: Noodles),
                Friend("jun", -560, Pose.Laugh, 1.05f),
                Friend("mei", 560, Pose.Fall, 1.05f))));

    /// <summary>
    /// The told pages stand last in the call, although the gaps follow them: the drag part clears
    /// the written line when it starts, because its cards lie there. In each gap the word in
    /// brackets, the answer after it and one of the two word cards must be spelled alike. "He
    /// [couldn't] eat by himself." goes with "couldn't". Each card is right four times out of
    /// eight, so neither is the better guess.
    /// </summary>
    public Node V2() => SteppedTale.Then(new C8_L18_V2(),
        GapsUnderPictures.Of(new C8_L18_V2_drag(), Place.Room, [GapsUnderPictures.Word("could"), GapsUnderPictures.Word("couldn't")],
            new("He [couldn't] eat by himself.", "couldn't", "He couldn't find his mouth.", "baby jun", "🥄"),
            new("She [could] cry for three hours.", "could", "She could cry in two languages.", "baby mei cries", "💦"),
            new("He [couldn't] ride a bike.", "couldn't", "His feet couldn't reach anything.", "baby jun", "🚲"),
            new("She [could] crawl under the bed.", "could", "Nobody could get her out.", "baby mei crawls", "🛏️"),
            new("She [could] sleep through everything.", "could", "Even thunder couldn't wake her.", "baby mum", "⏰"),
            new("He [couldn't] read, so he ate the book.", "couldn't", "He couldn't wait for page two.", "baby dad", "📕"),
            new("He [could] laugh without one tooth.", "could", "He could laugh at his own toes.", "baby grandpa", "🦶🏻"),
            new("He [couldn't] climb, but he wanted the cake.", "couldn't", "He couldn't, so he shouted for Bear.", Doing("fox", Pose.Shout), "🎂")),
        ("mei", "In this one you were two weeks old.", Old(Place.Bathroom, Jun(0, Pose.Sleep, 1.6f, -230), Pic("🛁", 0, -200, 860))),
        ("mei", "Here the soup was on the wall.",
            Old(Place.Kitchen,
                Jun(-260, Pose.Hold, 1.7f, holds: "🥄"),
                Pill("soup", 330, 200, 330, 210, "#FF9A3D"),
                Pill("drop", 260, 50, 60, 200, "#FF9A3D"),
                Pill("drop", 420, 80, 50, 130, "#FF9A3D"))),
        ("mei", "The cat was your pillow.", Old(Place.Bedroom, Pic("sleeping-cat", -330, -230, 480), Jun(160, Pose.Sleep, 1.6f))),
        ("mei", "And this was your first trip.",
            Old(Place.Street, Pic("pushchair", 100, -120, 620), Jun(130, Pose.Wave, 1.1f, -110), Friend("dad", 560, Pose.Push, 1).AtIt())));

    // A baby can't say what it needs.
    public Node V3()
    {
        (string Name, Sprite? Picture)[] things =
            [
                ("bottle", "🍼"),
                ("nappy", Nappy),
                ("rubber duck", "rubber-duck"),
                ("towel", "towel"),
                ("woolly hat", "woolly-hat"),
                ("ball", "⚽"),
                ("teddy", "🧸"),
            ];
        // Takes the picture from things, so a thing looks the same in the baby's hands as among
        // the choices. The name must match exactly, because First throws when nothing is found.
        Node PlaceOf(string thing, float x, float y, float size) => LookFirst.PlaceFor(thing,
            things.First(t => t.Name == thing).Picture!,
            x, y, size);
        // The order of the tasks is part of the text, since replies announce the next need: the
        // bottle's asks what smells, and the nappy follows; the nappy's asks for two things, and
        // the bath takes duck and towel; the towel's says it's cold outside, and the hat follows
        // in the snow. Moving a task means rewriting the reply before it. Each of the seven things
        // is the answer once, and a task's Others never include its own answer. The bath is
        // written out because Needs makes tasks with a single answer.
        return LookFirst.ThenBring(new Collider_Drag4(), Place.Bedroom,
            [
                ("mum",
                    "A baby can't say what it needs. You must guess!",
                    Page(Place.Bedroom, Friend("mum", -300, Pose.Shoulders, 1.1f), Jun(330, Pose.Shout, 1.5f))),
                ("mum",
                    "At six o'clock the baby is awake, and now so are we.",
                    Page(Place.Bedroom,
                        Clock(6, 0, -760, 220, 270),
                        Jun(130, Pose.Cheer, 1.5f),
                        Friend("mum", -290, Pose.WakeUp),
                        Friend("dad", 580, Pose.WakeUp, .95f))),
                ("mum",
                    "At noon it sleeps. Quick, have lunch!",
                    Page(Place.Kitchen,
                        Jun(440, Pose.Sleep, 1.3f),
                        Friend("mum", -420, Pose.Eat, 1.05f),
                        Friend("dad", 0, Pose.Eat),
                        Clock(12, 0, -680, 220, 270))),
                ("mum",
                    "It smiled at me, and I'm not tired at all.",
                    Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("mum", -160, Pose.Sleep, 1.1f), Jun(560, Pose.Wave, 1.3f))),
                ("mum",
                    "Waaah! It's morning again, and the baby is hungry.",
                    Page(Place.Bedroom, Jun(0, Pose.Cry, 1.8f), Friend("mum", -600, Pose.Run, 1))),
            ],
            things,
            Needs("bottle", "Glug, glug. Hmm … what smells in here?", "teddy,towel,ball", Small(Pose.Cry), Small(Pose.Drink, "🍼")),
            Needs("nappy", "Clean and dry! Now it's bath time: two things, please.", "bottle,woolly hat,ball",
                Group("", 0, 0, 0, 0, Small(Pose.Nose), Pic("💨", -330, 60, 210)),
                Small(Pose.Dance)),
            new Lacking(Jun(0, Pose.Cheer, 1, -40), Pic("🛁", 0, -40, 560))
            {
                Answers =
                [
                    new("rubber duck", PlaceOf("rubber duck", -420, 90, 220)),
                    new("towel", PlaceOf("towel", 430, 90, 230), ("mum", "Warm again! But it's cold outside.")),
                ],
                Others = ["bottle", "ball"],
            },
            Needs("woolly hat", "One ear looks out. Now it wants to throw something.", "towel,nappy,bottle",
                Small(Pose.Ears), Small(Pose.Cheer, wears: "woolly-hat"),
                new Backdrop(Place.Snow)),
            Needs("ball", "And again, and again! Oh, the moon is up.", "bottle,towel,nappy",
                Small(Pose.Shout), Small(Pose.Kick),
                new Backdrop(Place.Garden)),
            Needs("teddy", "Good night, you two.", "ball,rubber duck,woolly hat",
                Small(Pose.Cry), Group("", 0, 0, 0, 0, Jun(0, Pose.SleepInBed, 1.15f, -130), Pic("🧸", 330, -20, 180)),
                new Backdrop(Place.Bedroom, Mood.Night)));

        // Keeps the baby at one spot and size, so that the figures before and after a task differ
        // in pose and things but don't jump.
        static Node Small(Pose pose, Sprite? holds = null, Sprite? wears = null) => Jun(-30, pose, 1.15f, -130, holds, wears);

        // The same before node goes into the scene and into PlaceFor, next to the after node that
        // belongs to it; a second copy would be a different figure from the one on the page. What
        // is in look comes first, so a Backdrop lies behind baby and mum. Split doesn't trim, so
        // others must have no space after a comma: "ball,rubber duck,woolly hat" gives three
        // usable names, but "ball, towel" would give " towel", which matches nothing in things.
        static Lacking Needs(string thing, string reply, string others, Node before, Node after, params IPiece[] look) =>
            new([.. look, before, Friend("mum", -640, Pose.Think, .85f, -130)])
            {
                Answers = [new(thing, LookFirst.PlaceFor(thing, 330, 80, 240, before, after), ("mum", reply))],
                Others = others.Split(','),
            };
    }

    /// <summary>
    /// Each photo has a name, the page before, the page after, two lines and the speaker. Both
    /// pages of a pair use the same place, so what differs is the change itself: for "tooth" the
    /// face is drawn twice at 0, 0 and 900, and only the tooth is added. Keep that when you move or
    /// resize something, or the pair shows a second change. The told pages, from January to
    /// December, give facts the quiz returns to, such as Dad's dance and the first steps.
    /// </summary>
    public Node V4() => SteppedTale.Then(new Intro_C8_L18_V4(),
        ChangingPhotos.Of(new C8_L18_V4_quiz(), Place.Garden,
            ("stands", Page(Place.LivingRoom, Jun(0, Pose.Lie, 2)), Page(Place.LivingRoom, Jun(-160, Pose.Cheer, 1.9f), Pic("🐈", 460, -170, 460)),
                "He pulled at the sofa, and up he went!", "Look, I'm as tall as the cat!", "jun"),
            ("tooth", Page(Place.Room, Pic(Baby, 0, 0, 900)), Page(Place.Room, Pic(Baby, 0, 0, 900), Pic("🦷", 10, -210, 150)),
                "Something small and white was new in April.", "It bites. Ask Dad.", "mum"),
            ("dad", Page(Place.Bedroom, Friend("dad", 0, Pose.Sleep, 1.4f)), Page(Place.Bedroom,
                Friend("dad", 0, Pose.Dance, 1.25f, wears: "rubber-duck")),
                "Who could make the baby laugh?", "Quack! I can do it again.", "dad"),
            ("cake", Page(Place.Party, Pic("🎂", 0, -60, 700)), Page(Place.Party, Pic("🎂", 0, -120, 620), Jun(0, Pose.Eat, 1.6f, -100, "🍰")),
                "His first birthday! He couldn't wait.", "Mmm! What's a spoon?", "jun"),
            ("wardrobe", Page(Place.Bedroom, Wardrobe(true)), Page(Place.Bedroom,
            [
                Wardrobe(false),
                Pic("👗", -620, -300, 330),
                Pic("👕", 560, -330, 330),
                Pic("👖", 780, -200, 300),
                Pic("🧦", -380, -400, 220),
            ]),
                "He could crawl, and he could open doors.", "I tidied up, Mummy!", "jun"),
            ("tears", Page(Place.Garden, Friend("mum", 0, Pose.Hold, 1.3f, holds: "🧻")), Page(Place.Garden,
                Pic("puddle", 0, -330, 1300),
                Friend("mum", 0, Pose.Cry, 1.3f)),
                "Who cried when he walked?", "They were happy tears.", "mum")),
        ("mum",
            "In January you could only sleep and drink.",
            Page(Place.Snow, Friend("mum", -330, Pose.Hug, 1.1f), Jun(330, Pose.Drink, 1.5f, holds: "🍼"))),
        ("mum",
            "In April you could laugh. You laughed at Dad's hat.",
            Page(Place.Garden,
                Friend("dad", -300, Pose.Dance, 1, wears: "witchs-hat"),
                Jun(300, Pose.Laugh, 1.6f),
                Pic("🐕", 740, -220, 330).Turns(-14, 1, .3f).Turns(14, 1.4f, .4f))),
        ("mum",
            "In July you could crawl. We bought knee pads.",
            Page(Place.Garden, Jun(-700, Pose.Crawl, 1.5f).Walks(-300, .3f), Friend("dad", 400, Pose.Crawl, 1).FacingRight())),
        ("mum",
            "In October you could stand. Then you couldn't.",
            Page(Place.Park,
                Jun(0, Pose.Cheer, 1.7f).Does(Pose.SitOnTheGround, 2.2f),
                Pic("🍂", -560, 200, 170).Moves(-480, -300, .2f, 3),
                Pic("🍁", 520, 300, 170).Moves(620, -320, .5f, 3))),
        ("mum",
            "In December you walked three steps to me.",
            Page(Place.LivingRoom, Jun(-420, Pose.Stand, 1.6f).Walks(40, .4f), Friend("mum", 460, Pose.Kneel, 1.1f), Pic("🎂", 800, -230, 260))),
        ("mum",
            "And I was the baby, because I cried.",
            Page(Place.LivingRoom, Friend("mum", -160, Pose.Cry, 1.15f), Jun(330, Pose.Hold, 1.5f, holds: "🧻"))));

    /// <summary>
    /// A full wardrobe has a light inside and clothes; an empty one is dark and has none, and V4
    /// strews clothes on the floor beside it. The upper row is spaced by index: -210 + i * 210 puts
    /// the three at -210, 0 and 210.
    /// </summary>
    static Node Wardrobe(bool isFull) => Group("wardrobe", 0, 30, 0, 0,
    [
        Flat("box", 0, 0, 760, 900, "#A9704A", 30),
        Flat("inside", 0, 20, 680, 800, isFull ? "#FFF3D6" : "#5B3A26", 14),
        .. isFull ? new[] { "👗", "👕", "👖" }.Select((c, i) => Pic(c, -210 + i * 210, 120, 270)) : [],
        .. isFull ? [Pic("🧦", -150, -240, 210), Pic("🧣", 150, -240, 230)] : Array.Empty<Node>(),
    ]);

    public Node V5()
    {
        (string Line, Sprite Seen, string One, string Two, string Three)[] asked =
        [
            ("Could you cry loudly?", "baby mei cries", "I believe you. My ears still ring!", "A quiet baby! Lucky Mum.", "Ask your neighbours!"),
            ("Could you crawl before you walked?", "baby jun crawls", "Then you know every carpet.",
                "Straight up! Like a little tree.", "Look at your old trousers."),
            ("Could you swim at two?", "baby jun swims", "You're half a fish!", "Me neither. I had a duck.", "Were you ever wet? There you are."),
            ("Could you say a word on your first birthday?",
                Doing(Baby, Pose.Shout),
                "Was it \"cake\"?", "You kept the good ones for later.", "Somebody wrote it down, I'm sure."),
            ("Who made you laugh?", "baby grandpa", "They still can, I hope.", "Two people, one joke. Lovely!", "And it never laughed first."),
            ("Who slept next to your bed?", "baby mum", "They heard every sneeze.", "What did you whisper about?", "A good, quiet friend."),
            ("Who helped you with your first steps?", "👣", "What strong hands!", "You fell together, didn't you?", "Did it have wheels?"),
            ("Who do you help today?", "🤝", "Now it's your turn. Great!", "That's what friends are for.", "It's happy to have you."),
        ];
        // The part comes before the buttons because they need its OnButtonClick. Texts and sounds
        // of the replies must keep the same order, as one index reads both: button "2" gives 2 - 1
        // = 1, which is a.Two in each.
        var part = new C8_L18_V5
        {
            bigProblems =
            [
                .. asked.Select(a => new BigQuestion
                {
                    _questionText = [a.Line],
                    _questionAudio = [Spoken(a.Line)],
                    _replayText = [a.One, a.Two, a.Three],
                    _replayAudio = Spoken([a.One, a.Two, a.Three]),
                }),
            ],
        };
        // The names "1" to "3" are data: ReplayQuestion parses them to find the reply, so they
        // must be numbers, and a fourth button would point past the three replies. The x of (i -
        // 1) * 455 gives -455, 0 and 455, which leaves 25 between panels 430 wide.
        Node Buttons(params (string Text, Sprite Picture)[] answers) => Group("buttons", 195, -205, 0, 0, answers.Select((a, i) =>
            Panel($"{i + 1}", (i - 1) * 455, 0, 430, 210, Color.White,
                Pic(a.Picture, 0, 30, 130),
                Text(a.Text, 46, 0, -68, 410, weight: 800)).Calls(part.OnButtonClick)));
        // The part finds "QuizPanel" and "ButtonPanel" by name and skips a missing one without a
        // word, so a misspelt name shows up as a picture or button set that doesn't change.
        // Pictures must stand in the order of asked, since the question number is their child
        // index. In the button panel, child 0 serves questions 0 to 3 and child 1 those from 4 on.
        return On(Place.River, Scene(part,
            Host(Pose.Listen),
            Later(Group("QuizPanel", 195, 165, 0, 0,
                asked.Select(a => Later(Panel("picture", 0, 0, 640, 460, Color.White, Big(a.Seen, 0, 0, 410)))))),
            Later(Group("ButtonPanel", 0, 0, 0, 0,
                Buttons(("yes", "👍"), ("no", "👎"), ("I don't know", Doing("jun", Pose.Think))),
                Later(Buttons(("my family", Doing("mum", Pose.Hug, with: "dad")), ("a friend", Doing("bear", Pose.Wave)), ("a toy", "🧸")))))));
    }

    /// <summary>
    /// The word in brackets is the right one, and the string after the sentence lists the wrong
    /// ones. "I [couldn't] fly" stands against "could, was", so both meaning and form have to be
    /// read. The last sentence has no brackets and so no gap: it closes the tale.
    /// </summary>
    public Node V6() => GapTales.Of(new C8_L18_V6(), Place.Garden,
        ("This is the story of a nappy. Don't laugh!", Page(Place.Garden, Line(), Pic(Nappy, 0, 90, 360).Turns(8, .4f, .6f).Turns(-8, 1.2f, .8f))),
        "Tell my story, too. Drag the words!",
        new("I was a clean white [nappy], and I had a dream.",
            "potato, postman",
            Page(Place.Garden, Line(), Pic(Nappy, -300, 90, 360), Pic("💭", 160, 230, 420), Pic("✈️", 170, 260, 170))),
        new("I [couldn't] fly, so I waited for the wind.",
            "could, was",
            Page(Place.Garden, Line(), Pic(Nappy, 0, 90, 360), Pic("🐌", 600, -290, 200))),
        new("Then it came, and I [could]! Over the house!",
            "couldn't, were",
            Page(Place.Street,
                Pic("blowing-cloud", -620, 200, 480),
                Pic(Nappy, -330, 40, 300).Moves(520, 340, .2f, 2.4f).Turns(200, .2f, 2.4f),
                Pic("🐦", 700, 160, 200))),
        new("A baby saw me and began to [cry]. \"Mine!\"",
            "cook, paint",
            Page(Place.Park, Jun(-160, Pose.Cry, 1.6f), Pic(Nappy, 480, 300, 230).Moves(760, 380, .3f, 2.5f))),
        new("He had to [crawl] all the way to the pond.",
            "drive, ski",
            Page(Place.River,
                Jun(-600, Pose.Crawl, 1.5f).Walks(60, .3f),
                Pic(Noodles, -420, -180, 150).Moves(220, -180, .3f, 2),
                Pic(Nappy, 620, -200, 300))),
        new("Now a duck lives in me. She says I'm just right.",
            "",
            Page(Place.River,
                Pic(Nappy, 0, -220, 620),
                Pic("🦆", 0, 30, 480),
                Pic("🥚", -470, -330, 130),
                Pic("🥚", 440, -340, 130),
                Pic("🥚", 580, -320, 130))));

    /// <summary>
    /// Each call builds new nodes, so every page gets a washing line of its own. The rope is 1700
    /// long and the poles stand at 800 on either side, so it reaches 50 past them. A nappy at y 90
    /// and size 360 has its upper edge at 270, just over the rope at 240.
    /// </summary>
    static Node Line() => Group("line", 0, 0, 0, 0,
        Flat("rope", 0, 240, 1700, 12, Color.White, 6),
        Flat("pole", -800, -40, 26, 620, "#A9704A", 10),
        Flat("pole", 800, -40, 26, 620, "#A9704A", 10));

    /// <summary>
    /// The number in each spoken line must equal the things in its row: four, three, three, two and
    /// four, sixteen together. Found things keep their marks in the part class, and no thing is
    /// wanted by two rows, so none is already marked when its question comes.
    /// </summary>
    public Node V7()
    {
        (string Line, Sprite Seen, (string Name, Sprite Picture)[] Things)[] asked =
        [
            ("Find four things that you could do.", "👍",
                [("cry", "baby mei cries"), ("crawl", "baby jun crawls"), ("sleep", "baby mum"), ("laugh", "baby grandpa")]),
            ("You had no teeth. Find three things that you could eat or drink.", "😋", [("milk", "🥛"), ("porridge", "porridge"), ("banana", "🍌")]),
            ("What did you wear? Find three.", "👕", [("nappy", Nappy), ("socks", "🧦"), ("woolly hat", "woolly-hat")]),
            ("What was in your bed? Find two.", "🛏️", [("teddy", "🧸"), ("dummy", "dummy")]),
            ("And what couldn't you do? Find four!", "👎",
                [
                    ("drive a car", Doing("dad", Pose.Drive)),
                    ("ski", Doing("dad", Pose.Ski)),
                    ("play the violin", Doing("mum", Pose.PlayTheViolin)),
                    ("write a letter", Doing("mum", Pose.Write)),
                ]),
        ];
        // With five rows, questions 0 to 3 go through the usual praise and the last one just waits
        // 1.2 instead. The part class takes that from the number of problems, so rows can be added
        // without changing it.
        return ManyThings.Of(new C8_L18_V7 { rightAudio = Spoken("Well remembered!") }, Place.Market, 6, asked);
    }

    /// <summary>
    /// Each card carries two words, the second for the sixth sentence onwards. The answer is
    /// therefore the card's number and not its word: "2" means couldn't in the first sentence and
    /// crawled in the sixth. SecondWords in the part class is 5, so sentences added or removed
    /// among the first five must move it too.
    /// </summary>
    public Node V8()
    {
        (string First, string Second)[] words = [("could", "cried"), ("couldn't", "crawled"), ("was", "drank")];
        // Kept in a variable because the gaps and the counter must both get this same part.
        var part = new C8_L18_V8();
        // These must stay constants: Side is a static local function and can't use ordinary local
        // variables.
        const float width = 330, height = 130;
        // The part class looks these children up by name on each card. For every question it hides
        // "right" and makes either "back" or "back1" active, and from index 5 on it marks a right
        // answer with "right1". A renamed child breaks that lookup, and its name in Lacks would
        // have to change as well.
        return WithCounter(GapsUnderPictures.Of(part, Place.Garden,
            [.. words.Select((w, i) => Group($"{i + 1}", 0, 0, width, height,
                Named("back", Side(w.First)),
                Group("face", 0, 0, 0, 0),
                Later("back1", Side(w.Second)),
                RightMark(width, height),
                Later("right1", RightMark(width, height)),
                WrongSign(100)))],
            new("The water was deep, and he [couldn't] swim.", "2", "He couldn't swim, but he could float.", "baby jun", "🌊"),
            new("There was a girl in the glass! Mei [was] surprised.", "3", "She was her own best friend.", "baby mei", "🪞"),
            new("Nobody helped, because she [could] do it alone.", "1", "Pip could open her own door.", Doing("pip", Pose.Cheer), "🐣"),
            new("It was noon, and the others slept. She [was] wide awake.", "3", "Owl was never like other owls.", Doing("owl", Pose.Stand), "☀️"),
            new("It was bigger than he was. He [couldn't] lift it.", "2", "He couldn't, so he slept in it.", "baby dad", "🎸"),
            new("On hands and knees he [crawled] to the biscuits.", "2", "He crawled home with two in his nappy.", "baby jun crawls", "🍪"),
            new("It was full a minute ago. She [drank] it all.", "3", "She drank it and looked at Jun's.", "baby mei", "🍼"),
            new("Big drops fell on the floor. He [cried] all day.", "1", "He cried, and then he sat on Teddy.", Doing("bear", Pose.Cry), "🧸"),
            new("The rabbit hole was just wide enough. He [crawled] in.", "2", "He crawled in, and Rabbit made tea.", "baby grandpa", "🕳️"),
            new("His moustache was white. He [drank] from the bucket.",
                "3", "He drank until the cow said stop.",
                Doing("fox", Pose.Drink),
                "🪣")), part, Grows.Tree);

        // The panel has no name of its own because Named and Later give "back" and "back1" around
        // it. The text may be 310 wide on a card of 330, which leaves 10 free on each side.
        static Node Side(string word) => Panel("", 0, 0, width, height, Color.White, Text(word, 64, 0, 0, width - 20, weight: 800));
    }
}
