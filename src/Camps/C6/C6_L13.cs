using static Kestova.Camps.Houses;
using static Kestova.Camps.RoadSigns;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Wherever Bear goes on Sunday, a sign says no. The last ones lead him to his own birthday party.</summary>
public sealed class C6_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("You must, you mustn't", "🚫");

    public override Place[] Places => [Place.Street, Place.Playground, Place.Classroom, Place.Park, Place.Museum, Place.Theatre, Place.Farm, Place.Park];

    public override string[] Hosts => ["owl", "pip", "panda", "bear", "fox", "jun", "rabbit", "snail"];

    public override Word[] Words =>
    [
        new("must", Must),
        new("mustn't", Mustnt),
        new("sign", "🪧"),
        new("litter", Litter),
        new("cross the road", Cross),
    ];

    public override Phrase[] Phrases => ["You must wait here.", "You mustn't run."];

    public override Phrase[] Tale => ["The park is full of signs.", "Bear mustn't sing, mustn't swim and mustn't sleep, so he reads signs all day."];

    const string Guard = "💂🏻‍♂️", Duck = "🦆", Dog = "🐶", Baby = "👶🏻";

    static readonly Sprite NoIceCream = MustntDo("🍦"), NoDogs = MustntDo("🐕"), NoSwimming = MustntDo("🏊🏻"), Quiet = MustDo("🤫"), Helmet = MustDo("bike-helmet");

    // Each sign is told where it stands, and somebody does what it says.
    public Node V1()
    {
        (string Name, Sprite Sign, string Told, Node Page, string Asked, Node Found)[] signs =
        [
            ("stop", Stop, "You must stop here.",
                Page(Place.Street, Post(Stop, -60), Friend("pip", -420, Pose.Stand, 1.2f).Looks(8), Pic("🚗", 1200, -220, 420).Moves(-1250, -220, 1, 3)),
                "A train comes out of the tunnel. Look at the sign!", Pic("🚂", 0, -215, 230)),
            ("no ice cream", NoIceCream, "You mustn't eat ice cream in this shop.",
                Page(Place.Library, Post(NoIceCream, -60), Friend("fox", 420, Pose.Hold, 1.15f, holds: "🍦").Feels(Feeling.Sad)),
                "Fox wants to bring his cone into the bookshop.", Friend("fox", 0, Pose.Hold, .56f, -345, "🍦").Feels(Feeling.Shy)),
            ("no dogs", NoDogs, "Dogs mustn't come in. Poor Woof!",
                Page(Place.Shop,
                    Post(NoDogs, -60),
                    Friend(Dog, 420, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Sad),
                    Friend("mei", -480, Pose.Carry, 1.1f, holds: "🛍️")),
                "Who waits outside and says \"Woof\"?", Friend(Dog, 0, Pose.SitOnTheGround, .58f, -345)),
            ("quiet", Quiet, "You must be quiet. Someone is asleep.",
                Page(Place.Hospital, Post(Quiet, -60), Friend(Baby, 460, Pose.SleepInBed, 1.3f), Friend("owl", -460, Pose.Mouth, 1.15f)),
                "Shh! There are babies in these beds.", Friend(Baby, 0, Pose.SleepInBed, .62f, -345)),
            ("no swimming", NoSwimming, "You mustn't swim with the crocodile!",
                Page(Place.River,
                    Post(NoSwimming, -60),
                    Friend("bear", -460, Pose.Stand, 1.1f, wears: "🥽").Feels(Feeling.Scared),
                    Friend(Teeth.Crocodile, 470, Pose.Wave, 1.2f)),
                "The water smiles, and it has a lot of teeth.", Friend(Teeth.Crocodile, 0, Pose.Wave, .58f, -345)),
            ("helmet", Helmet, "You must wear a helmet here.",
                Page(Place.Mountains,
                    Post(Helmet, -60),
                    Friend("mei", -430, Pose.Stand, 1.2f, wears: "builders-helmet").Feels(Feeling.Proud),
                    Pic("🪨", 330, 620, 120).Moves(380, -290, .8f, .7f),
                    Pic("🪨", 560, 620, 90).Moves(600, -300, 1.6f, .7f)),
                "Stones fall from the mountain. What's good for your head?", Friend("mei", 0, Pose.Stand, .56f, -345, wears: "builders-helmet")),
        ];
        int[] order = [1, 0, 5, 4, 3, 2];
        var part = new C6_L13_V1 { MaxTutorSize = signs.Length, tutor = [.. signs.Select(s => s.Told)], tutorAudio = Spoken(signs.Select(s => s.Told)) };
        part.cards = [.. signs.Select(s => new Card { _identifier = s.Name })];
        part.cardTransList = [.. signs.Select((s, i) => Group(s.Name, (i - 2.5f) * 308, 0, 290, 700, new Shape { Color = Color.Clear },
            Flat("pole", 0, -130, 22, 430, "#8796B5", 10),
            Pic(s.Sign, 0, 150, 280),
            Later("right", AsOne(new PopUp(), new Sparkling(), s.Found)),
            WrongSign(200)))];
        part.questionTrans = Later(Group("signs", 0, 0, 0, 0, part.cardTransList));
        part.problems = [.. order.Select(i => Ask(signs[i].Asked, signs[i].Name))];
        return On(Place.Street, Scene(part, [.. signs.Select(s => s.Page), part.questionTrans]));
    }

    // Who finds a word reads it there, and sees somebody do it.
    public Node V2()
    {
        const float must = -770, mustnt = -400, sign = -30, litter = 330, road = 740;
        return new nextButtonCardQuizPart().LooksFor(Place.Playground, [Pic("🗑️", litter + 130, -230, 220)],
            [
                Told("must", must, Post(Must, must, 280, high: 250), Friend("bear", must - 260, Pose.Walk, .62f).FacingRight().Walks(must + 60, .1f)),
                Told("mustn't", mustnt, Post(Mustnt, mustnt, 280, high: 250),
                    Friend("fox", mustnt + 240, Pose.Walk, .62f).Walks(mustnt + 60, .1f).Does(Pose.Head, 1.4f).Feels(Feeling.Surprised, 1.4f)),
                Told("sign", sign, Pic("🪧", sign, -110, 400), Friend("mouse", sign + 110, Pose.Point, .8f).Comes(.1f)),
                Spot("litter", litter, -180, 330, 340, Pic(Litter, litter - 50, -240, 230),
                    Word("litter", litter + 20), Pic(Litter, litter - 50, -240, 230).Moves(litter + 130, 0, .1f, .5f).Moves(litter + 130, -200, .6f, .3f).Grows(.1f, .6f, .3f)),
                Spot("cross the road", road, -60, 340, 540, AsOne(Pic("crossing", road, -220, 330), Friend("grandma", road - 60, Pose.Stand, .6f, -300)),
                    Pic("crossing", road, -220, 330), Friend("grandma", road - 60, Pose.Walk, .6f, -300).Moves(road - 50, -170, .2f, 2),
                    Friend("pip", road + 70, Pose.Walk, .55f, -300).Moves(road + 60, -170, .2f, 2),
                    Word("cross the road", road - 20)),
            ],
            ("A banana skin on the path! What do we call that?", "litter"),
            ("It stands on one leg and talks without a mouth.", "sign"),
            ("Look left, look right, and look left again. Why?", "cross the road"),
            ("Red ring, red bar! What little word is that?", "mustn't"),
            ("Blue and round! And what little word is this?", "must"))
            .Replies("You must do it. It's easy!", "You mustn't do it, not even on tiptoe.", "Read it, and you know what to do.", "Yes. It must go into the bin.",
                "Now you can go. Hold my hand!");

        static Node Word(string text, float x) => Panel("word", x, 270, 90 + text.Length * 26, 90, Color.Yellow, new Springy(), Text(text, 52, 0, 0, 500, weight: 800));

        static Node Told(string word, float x, Node stands, Node who) => Spot(word, x, -70, 330, 540, stands, stands.Copy(), who, Word(word, x));
    }

    // Everybody lives in one house, and does what is written under the windows.
    public Node V3()
    {
        var house = On(Place.Street, PicturesAndWords.Of(new C6_L13_V3(),
            [
                ("Two feet and a red bar. You mustn't walk here!", Mustnt, "mustn't"),
                ("A blue sign with two feet. Here you must walk.", Must, "must"),
                ("A banana skin, a can and an old boot: litter!", Litter, "litter"),
            ],
            [
                (10, "must", Must, "Blue sign! Do it, please!"),
                (2, "sleep", Doing("panda", Pose.SleepInBed), "Zzz! The moon looks in."),
                (9, "sign", "🪧", "It hangs on a post. Bear reads it slowly."),
                (6, "eat", Doing("bear", Pose.Eat, "🥟"), "Open your mouth! Here comes a dumpling."),
                (0, "run", Doing("rabbit", Pose.Run), "Your legs are fast, and your hair flies."),
                (8, "litter", Litter, "It lies on the grass, and nobody wants it."),
                (7, "cross the road", Cross, "From this side to that side, on white stripes."),
                (5, "wait", "🚏", "The bus isn't here. We look at the clock."),
                (1, "sing", Doing("mei", Pose.Sing), "La, la, la! A bird can do it, too."),
                (11, "mustn't", Mustnt, "Red ring! Don't do it!"),
                (4, "stop", Stop, "The light is red. Your foot stands still."),
                (3, "swim", Doing("jun", Pose.Swim), "Arms, legs, and a lot of water."),
            ],
            ("run", "Not on the stairs! You can fall."),
            ("swim", "A duck does it on the pond."),
            ("litter", "Pick it up!"),
            ("cross the road", "Take my hand, here we go!"),
            ("eat", "We do it at the table, with chopsticks."),
            ("wait", "Be patient. One more minute.")));
        house.Add(Group("wall", 0, 0, 0, 0,
            [
                Flat("bricks", 0, -40, 1960, 960, "#F2A98C", 0),
                .. InRows(45, 9, 230, 190, 0, 60).Select((at, i) => Flat("brick", at.X + i / 9 % 2 * 90 - 45, at.Y, 120, 40, "#E3927A", 8)),
                Flat("roof", 0, 465, 1960, 70, "#C65A50", 0),
                Flat("pavement", 0, -460, 1960, 180, "#DCE3EC", 0),
            ]), 0);
        return house;
    }

    static Node Bear(float x, Pose pose = Pose.Stand, float size = 1.15f, Sprite? holds = null) => Friend("bear", x, pose, size, holds: holds);

    // Only their ears are to be seen.
    static Node[] Hidden() => [Friend("rabbit", 380, Pose.Stand, .62f, -330), Friend("fox", 620, Pose.Stand, .52f, -330)];

    static IEnumerable<Node> Hedge(float from, int bushes) => Enumerable.Range(0, bushes).Select(i => Pic("bush", from + i * 230, -230, 330));

    public Node V4() => Story(
        ([("bear", "Sunday! Today I want to sing, swim and sleep.")],
            Page(Place.Park, Big("pond", 430, -230, 520), Bear(-900, Pose.Carry, 1.2f, "🧺").Walks(-280))),
        ([("bear", "La, la …"), ("owl", "You mustn't sing. The birds have a lesson.")],
            Page(Place.Park,
                [
                    Bear(-640, Pose.Sing).Does(Pose.Mouth, 2),
                    Friend("owl", -290, Pose.Point),
                    Post(MustntDo("🎵"), 10, 280),
                    .. SideBySide(3, 230).SelectMany((x, i) => new[] { Pic("music-stand", 480 + x, -240, 220), Pic("🐦", 480 + x, -60 + i % 2 * 20, 150) }),
                    Pic("🐦", 370, 170, 130),
                    Pic("🐦", 600, 170, 130),
                ])),
        ([("bear", "Then let me swim!")],
            Page(Place.Park,
                Big("pond", 430, -230, 560),
                Post(NoSwimming, 60, 300, high: 260),
                Friend("bear", -800, Pose.Run, 1.1f, wears: "🥽").Moves(-330, Ground, .2f, 1.4f))),
        ([(Duck, "You mustn't swim. It's my bath!")],
            Page(Place.Park,
                Pic("pond", 300, -200, 860),
                Friend(Duck, 330, size: 1.3f, y: -200),
                Pic("🧸", 90, -150, 130),
                Pic("🫧", 520, 60, 150),
                Friend("bear", -560, Pose.Stand, 1.1f, wears: "🥽").Feels(Feeling.Surprised))),
        ([("bear", "Then let me sleep.")],
            Page(Place.Park,
                Bear(-420, Pose.Lie, 1.2f).Feels(Feeling.Tired),
                Friend("pip", 700, Pose.Hold, 1.05f, holds: "🔨").Moves(520, Ground, .6f, 1),
                Pic("🌳", 740, -20, 700),
                Post(MustntDo("🛏️"), 250, 300).Comes(1.8f))),
        ([("bear", "I mustn't sleep? But what must I do?")],
            Page(Place.Park,
                Bear(-200, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Worried).Looks(-8, 0, at: 1).Looks(8, 0, at: 2),
                Post(MustntDo("🛏️"), 330, 340),
                Pic("🌳", 790, -20, 640))),
        ([("bear", "\"You must go straight ahead.\" All right.")],
            Page(Place.Park, Post(MustDo(Ahead), 330, 360), Bear(-500, Pose.Stand, 1.2f).Walks(60, 2))),
        ([("bear", "\"You must jump over this stick.\" Hop!")],
            Page(Place.Park,
                Post(MustDo(Doing("bear", Pose.Jump)), -560, 340),
                Pic("stick", 100, -262, 330),
                Bear(-250, Pose.Jump, 1, "🧺").Moves(100, -260, 1.6f, .5f).Moves(440, Ground, 2.1f, .5f))),
        ([("bear", "\"You must close your eyes.\"")],
            Page(Place.Park, [Post(MustDo("🙈"), -500, 340), Bear(-100, Pose.Stand, 1.2f).Does(Pose.Eyes, 1.4f), .. Hidden(), .. Hedge(260, 4)])),
        ([("bear", "\"You must open them now!\"")],
            Page(Place.Park,
                [
                    Pic("🎈", 240, 170, 230),
                    Pic("🎈", 460, 240, 230),
                    Pic("🎈", 690, 170, 230),
                    .. Hidden(),
                    .. Hedge(180, 4),
                    Post(MustDo("👀"), -640, 340),
                    Bear(-210, Pose.Eyes, 1.2f).Does(Pose.Stand, 1.5f).Feels(Feeling.Surprised, 1.5f),
                ])),
        ([("pip", "Surprise! Happy birthday!")],
            Page(Place.Park,
                new Confetti(),
                Table(60, Ground, 560, 210, "#FF8FB8"),
                Pic("🎂", 60, -45, 260),
                Friend("fox", -680, Pose.Cheer),
                Friend("owl", -390, Pose.Clap, .95f),
                Friend("pip", 430, Pose.Jump, 1.05f),
                Friend("rabbit", 700, Pose.Cheer),
                Pic("🎈", -540, 330, 170),
                Pic("🎈", 560, 330, 170))),
        ([("bear", "\"You must eat this.\" That's my favourite sign!")],
            Page(Place.Park,
                new Confetti(),
                Friend("fox", -740, Pose.Laugh, .95f),
                Bear(-330, Pose.Eat, 1.25f, "🍰"),
                Table(150, Ground, 400, 190, "#FF8FB8"),
                Pic("🎂", 150, -75, 230),
                Pic(MustDo("🍴"), 150, 120, 170),
                Friend("pip", 600, Pose.Hold, 1.15f, holds: "🔨").Feels(Feeling.Shy))))
        .Speaks(Duck, with: "snail");

    public Node V5() => Dialogue(
        ("fox surprised comes runs at -330", "Wow! Look at that old chair!", "throne size 1.25 at 60 -150"),
        (Guard + " worried shouts", "Stop! You mustn't run in here.", "fox surprised"),
        ("fox shy points", "All right. Can I sit on the chair?"),
        (Guard + " angry", "No! You must wait here. A king sits there.", "fox surprised"),
        ("fox worried thinks", "A king? I can't see him."),
        (Guard + " shy at 400", "Of course not. It's his day off.", "fox laughs"),
        ("fox tired", "And where can I wait?"),
        (Guard + " tired sitontheground", "Here, with me. I'm tired, too!", "fox happy sitontheground at -280"))
        .Speaks(Guard, with: "dad");

    static Node Rides(float x, float size = 1.1f, Sprite? wears = null) => Friend("jun", x, Pose.RideABike, size, wears: wears);

    public Node V6()
    {
        var film = Group("film", 0, 0, 0, 0,
            Frame(Page(Place.Park, Rides(0, 1.3f).Feels(Feeling.Proud))),
            Later(Frame(Page(Place.Park, Rides(60, 1.3f).Feels(Feeling.Scared).Turns(-14, 0, .3f).Turns(14, .4f, .4f).Turns(-16, .9f, .4f)))),
            Later(Frame(Page(Place.Park, [Pic("👟", -70, 20, 150), Pic("👟", 90, 50, 150), Pic("🛞", 420, -290, 200), .. Hedge(-460, 5)]))));
        var quiz = Screens.Of(new C6_L13_V6(), "Drag the right sign into each sentence!", Color.White,
            [("must sign", Must), ("stop sign", Stop), ("bin", "🗑️"), ("mustn't sign", Mustnt), ("helmet sign", Helmet), ("white stripes", "crossing")],
            ("Before you ride, put on your [helmet].", "helmet sign", Page(Place.Street, Rides(-60, 1.15f))),
            ("The light is red. You must [stop]!", "stop sign", Page(Place.Street, TrafficLight("red", 420, Ground, 720), Rides(-300, 1.1f))),
            ("Litter goes into the [bin].", "bin",
                Page(Place.Street,
                    Pic("🚗", -320, -190, 640),
                    Pic("🥫", -60, 40, 170).Moves(420, 200, .3f, .7f).Moves(640, -280, 1, .6f),
                    Pic("🍌", 500, -300, 150))),
            ("She can cross the road at the [white stripes].", "white stripes",
                Street(
                [
                    Friend("grandma", -200, Pose.Carry, 1.3f, holds: "🛍️").Feels(Feeling.Worried),
                    Pic("🚗", 1200, -330, 360).Moves(-1300, -330, .2f, 3),
                ])),
            ("You [mustn't] ride here. People walk here!", "mustn't sign",
                Page(Place.Street,
                    Rides(-60, 1.1f),
                    Friend("mum", -640, Pose.Jump).Feels(Feeling.Scared),
                    Friend("grandpa", 620, Pose.Jump).Feels(Feeling.Scared))),
            ("Here you [must] ride, Jun. It's your road!", "must sign",
                Page(Place.Park,
                    Flat("lane", 0, -400, 1960, 330, "#E8736A", 0),
                    Pic("🚲", -560, -430, 260),
                    Pic("🚲", 560, -430, 260),
                    Rides(0, 1.05f, "bike-helmet").Feels(Feeling.Proud))))
            .ComesTrue(
                Page(Place.Street, Rides(-400, 1.15f, "bike-helmet").Feels(Feeling.Proud).Moves(500, Ground, .4f, 2)),
                Page(Place.Street, TrafficLight("red", 420, Ground, 720), Pic("🚲", -160, -190, 380), Friend("jun", -480, Pose.Stand, 1.1f).Feels(Feeling.Happy),
                    Pic("🚗", 1200, -300, 360).Moves(-1200, -300, .2f, 2.5f)),
                Page(Place.Street, Pic("🗑️", 400, -130, 480), Friend("panda", -380, Pose.Throw, 1.2f).FacingRight(),
                    Pic("🥫", -200, 100, 150).Moves(380, 330, .2f, .5f).Moves(400, -60, .7f, .3f).Grows(.1f, .9f, .2f),
                    Pic("🍌", -200, 60, 150).Moves(380, 330, 1, .5f).Moves(400, -60, 1.5f, .3f).Grows(.1f, 1.7f, .2f)),
                Street([Pic("crossing", 0, -330, 560), Pic("🚗", 620, -280, 380), Friend("grandma", -40, Pose.Carry, 1.1f, -430, "🛍️").Moves(0, -180, .2f, 2)]),
                Page(Place.Street, Friend("jun", -330, Pose.Walk, 1.1f).FacingRight().Feels(Feeling.Shy), Pic("🚲", -20, -190, 380), Friend("mum", -720, Pose.Clap), Friend("grandpa", 560, Pose.Wave)),
                Page(Place.Park, Flat("lane", 0, -400, 1960, 330, "#E8736A", 0), Rides(-500, 1.2f, "bike-helmet").Feels(Feeling.Laughs).Moves(520, Ground, .2f, 1.6f)));
        var part = new C6_L13_V6_part
        {
            waitTime = [1.4f, 1.4f, 1.4f],
            frames = [new() { contentList = ["Jun is learning to ride his bike."], clipList = [Spoken("Jun is learning to ride his bike.")] }, new()],
        };
        return On(Place.Theatre, Scene(part, film, Later(quiz)));

        static Node Frame(Node page) => Group("picture", 0, 90, 1320, 760, Panel("frame", 0, 0, 1350, 790, Color.White), Photo(page, 0, 0, 1300));
    }

    public Node V7() => TellAndAsk(
    [
        Taught("must", "You must feed the hens in the morning.", "Eggs every day! So, do I feed the hens? Yes, you …"),
        Taught("mustn't", "You mustn't run. The hens don't like it!", "The hens are asleep. Can I run in? No, I …"),
        Taught("sign", "The sign says \"Beware of the goose\".", "The goose is dangerous. Who tells us?"),
        Taught("litter", "Pig collects litter. His house is clean!", "Pig takes it off the grass. What is it?"),
        Taught("cross the road", "The ducks cross the road in a line.", "One foot, two feet, ten feet! What do the ducks do?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Farm, Post(Must, 270, 230, high: 190), Friend("mei", -110, Pose.Throw, .8f).FacingRight(), Pic("🐔", 90, -250, 170).Bobs(0, 30, .5f).Bobs(0, 30, 1)),
        Page(Place.Farm, Post(Mustnt, 270, 230, high: 190), Friend("fox", -400, Pose.Run, .75f).FacingRight().Walks(-90).Feels(Feeling.Surprised),
            Pic("🐔", 90, -250, 170).Moves(90, -20, .6f, .8f), Pic("👒", 80, -330, 130).Moves(80, 80, .6f, .8f)),
        Page(Place.Farm, Pic("🪧", -80, -120, 420), Pic("🪿", 700, -190, 300).Moves(220, -190, .3f, 1)),
        Page(Place.Farm, Friend("🐷", -110, Pose.Hold, .85f, holds: "🥫").Feels(Feeling.Happy), Pic(Litter, 110, -265, 170), Pic("🗑️", 290, -220, 220)),
        Page(Place.Farm,
        [
            Flat("road", 60, -330, 1960, 190, "#8D97AB", 0), .. SideBySide(6, 110).Select(x => Flat("stripe", 60 + x, -330, 60, 190, Color.White, 6)),
            Pic("🦆", -600, -190, 230).Moves(270, -190, .1f, 1.7f), .. SideBySide(3, 130).Select(x => Pic("🐥", -900 + x, -240, 120).Moves(-40 + x, -240, .1f, 1.7f)),
        ]));

    public Node V8()
    {
        (string Answer, Node Page, string Line, string Reply)[] signs =
        [
            ("You,mustn't,run",
                Page(Place.Station,
                    Flat("wet floor", 0, -420, 1500, 220, "#BFE6FF", 110),
                    Friend("jun", 260, Pose.Run, 1.4f),
                    Post(MustntDo(Doing("jun", Pose.Run)), -460, 520)),
                "Look! The floor is like ice.", "You mustn't run. Walk like Snail!"),
            ("You,must,stop", Page(Place.Street, TrafficLight("red", -420, Ground, 780), Pic("🚗", 60, -200, 420), Pic("🚕", 560, -200, 420)),
                "Cars, cars, cars!", "You must stop. The cars have a green light."),
            ("You,mustn't,eat", Page(Place.Library, Post(MustntDo("🥪"), -430, 520), Friend("panda", 330, Pose.Read, 1.4f)),
                "The books don't like jam.", "You mustn't eat here. Books have no napkins."),
            ("You,must,wait",
                Page(Place.Hospital,
                    Post(MustDo("⏳"), -620, 420),
                    Pic("🦔", -230, -230, 260),
                    Friend("fox", 110, Pose.Shoulders, 1.1f).Feels(Feeling.Sick),
                    Friend("mei", 440, Pose.Head, 1.1f).Feels(Feeling.Sick),
                    Friend("bear", 760, Pose.Nose, 1)),
                "Everybody wants to see the doctor first.", "You must wait. It's the hedgehog's turn."),
            ("You,mustn't,swim",
                Page(Place.River, Post(NoSwimming, -480, 460), Friend(Teeth.Crocodile, 260, Pose.Hold, 1.5f, holds: "🍴").Feels(Feeling.Hungry)),
                "Somebody in the river is hungry.", "You mustn't swim. He has a napkin!"),
            ("You,must,sleep",
                Page(
                    new Backdrop(Place.Bedroom, Mood.Night),
                    Pic("🌙", 640, 330, 260),
                    Post(MustDo("🛏️"), -480, 500),
                    Friend("jun", 300, Pose.Read, 1.3f).Feels(Feeling.Tired)),
                "It's ten o'clock, and there's school tomorrow.", "You must sleep. The book is asleep, too."),
            ("You,mustn't,sing", Page(Place.Bedroom, Post(MustntDo("🎤"), -480, 500), Friend(Baby, 330, Pose.SleepInBed, 1.7f)),
                "At last the baby is quiet.", "You mustn't sing. Not even \"Happy birthday\"!"),
            ("You,must,run",
                Page(Place.Mountains,
                    Post(MustDo(Doing("fox", Pose.Run)), -600, 440),
                    Friend("fox", -160, Pose.Run, 1.1f).Feels(Feeling.Scared),
                    Pic("🐉", 480, -60, 700),
                    Pic("🔥", 130, -10, 170)),
                "He only wants to play, but he's very hot!", "You must run. He's friendly, but he's a bit too warm."),
            ("You,mustn't,sleep",
                Page(Place.Classroom,
                    Blackboard("2 + 2 =", 330, 250, 620, 300),
                    Post(MustntDo("🛏️"), -600, 440),
                    Friend("bear", 60, Pose.Lie, 1.4f).Asleep()),
                "Bear is in the maths lesson.", "You mustn't sleep. What's two and two, Bear?"),
            ("You,must,swim",
                Page(Place.Island,
                    Post(MustDo("🏊🏻"), -640, 420),
                    Pic("⛵", 120, -180, 620).Turns(-24, .2f, 1),
                    Pic("💦", 330, -240, 260),
                    Pic("🕳️", 60, -330, 110)),
                "Glug! The boat is full of water.", "You must swim. The island is near!"),
        ];
        (string Name, Sprite Picture)[] cards =
        [
            ("You", "🫵🏻"), ("must", PictureOf("must")), ("mustn't", PictureOf("mustn't")),
            ("stop", Stop), ("wait", "⏳"), ("run", Doing("rabbit", Pose.Run)), ("sing", "🎤"), ("sleep", "🛏️"), ("swim", "🏊🏻"), ("eat", "🥪"),
        ];
        const string opening = "These signs have no words. Write them for us!";
        var part = new TVThreeTapPart
        {
            questionNum = -1,
            initStr = opening,
            initAudio = Spoken(opening),
            __rightTxt = [.. signs.Select(s => s.Reply)],
            __rightClip = Spoken(signs.Select(s => s.Reply)),
        };
        part.problems = [.. signs.Select(s => Ask(s.Line, s.Answer))];
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            var card = i < 3 ? CardNode(c.Name, 230, 148, 700, 326 - i * 166) : CardNode(c.Name, 186, 158, 200 + (i - 6) * 204, -246);
            card["face"]["Image"].Fill(30).At(0, 18);
            return card.With(Text(c.Name, 36, 0, -52, 180, weight: 800));
        })];
        part.picturePanel = Group("signs", 80, 150, 880, 495, signs.Select((s, i) => i == 0 ? Photo(s.Page, 0, 0, 880) : Later(Photo(s.Page, 0, 0, 880))));
        return WithCounter(
            On(Place.Park, Scene(part, [Friend("snail", -750, size: 1.05f), .. Balloons(-650, 150, 122), Panel("frame", 80, 150, 908, 523, Color.White), part.picturePanel, .. part.cardTransList])),
            part,
            Page(Place.Park,
                Group("flight", 0, 0, 0, 0, [Friend("snail", 0, size: 1.1f), .. Balloons(90, 190, 115)]).Moves(0, 110, .3f, 3),
                Friend("bear", -750, Pose.PointUp, .9f).Feels(Feeling.Surprised), Friend("jun", -450, Pose.Wave, .9f),
                Friend("fox", 470, Pose.Wave, .9f), Friend("panda", 750, Pose.Cheer, .9f)))
            .Ends("snail", "You mustn't run. But I can fly!");

        // Each right answer ties one more balloon to Snail's house.
        static IEnumerable<Node> Balloons(float x, float y, float step) => InRows(10, 4, step, step * 1.15f, x, y).Select((at, i) =>
            Group($"balloon {i}", 0, 0, 0, 0, Cord("#7C8AA8", 5, at, new(x - 130, y - 330)), Lessons.Balloons.Full(Strong[i % 5], at.X, at.Y, step - 10)).With(answer: i + 1));
    }
}
