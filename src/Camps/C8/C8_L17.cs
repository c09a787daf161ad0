using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Goldilocks eats up Baby Bear's porridge and sleeps in his bed. The next day three bears are in hers.</summary>
public sealed class C8_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who slept in my bed?", "🐻");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.Bedroom,
        Place.Garden,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Room,
        Place.Forest,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["mouse", "panda", "mouse", "mouse", "mum", Girl, "bear", "mouse"];

    public override Word[] Words =>
    [
        new("somebody", Somebody),
        new("sat", Sat),
        new("ate up", AteUp),
        new("too hot", Hot),
        new("too cold", Cold),
        new("just right", Right),
        new("woke up", WokeUp),
    ];

    public override Phrase[] Phrases => ["Somebody sat on my chair.", "It was too hot."];

    public override Phrase[] Tale => ["Goldilocks ate the bears' porridge, broke a chair and fell asleep.", "When she woke up, there were three bears by the bed."];

    const string Girl = "👧🏼",
    Porridge = "porridge",
    Somebody = "grey shadow",
    Sat = "goldilocks sat",
    AteUp = "ate up",
    Hot = "hot porridge",
    Cold = "cold porridge",
    Right = "porridge with honey",
    WokeUp = "goldilocks woke up",
        DaddyBear = "daddy bear", MummyBear = "mummy bear", BabyBear = "baby bear", Chair = "armchair", SmallChair = "🪑";

    [ModuleInitializer]
    internal static void Paint()
    {
        void Show(string name, Func<IEnumerable<Node>> things) => Sprite.Paint(name, () => [.. things()]);
        Show(DaddyBear, () => [Daddy(0, Pose.Stand, 1, -290)]);
        Show(MummyBear, () => [Mummy(0, Pose.Stand, .88f, -290)]);
        Show(BabyBear, () => [Baby(0, Pose.Stand, 1.1f, -290)]);
        Show(Somebody, () => [ShadowOf("👤", 560), Text("?", 260, 0, -40, 300, color: Color.White, weight: 800)]);
        Show(Sat, () => [Pic(SmallChair, 0, -130, 330), Goldilocks(0, Pose.Sit, .85f, -200)]);
        Show(AteUp, () => [Pic("plain-bowl", 0, -60, 520), Pic("🥄", 170, 130, 270), Pic("✨", -150, 170, 170)]);
        Show(Hot, () => [Pic(Porridge, 0, -100, 470), Pic("🔥", -120, 180, 210), Pic("🔥", 100, 200, 230)]);
        Show(Cold, () => [Pic(Porridge, 0, -100, 470), Pic("🧊", -110, 80, 190), Pic("🧊", 110, 90, 190), Pic("❄️", 0, 230, 150)]);
        Show(Right, () => [Pic(Porridge, 0, -100, 470), Pic("🍯", -130, 150, 230), Pic("❤️", 130, 160, 190)]);
        Show(WokeUp, () => [Pic("🛏️", 0, -130, 560), Goldilocks(40, Pose.WakeUp, .8f, -150).Feels(Feeling.Surprised)]);
    }

    static Node Family(Node bear, string voice)
    {
        bear.Get<Actor>()!.Voice = voice;
        return bear;
    }

    internal static Node Daddy(float x, Pose pose = Pose.Stand, float size = 1.05f, float y = Ground, Sprite? holds = null) =>
        Family(Friend("🐻", x, pose, size, y, holds).Dressed("#4F7DE0", "#35507F"), "dad");

    internal static Node Mummy(float x, Pose pose = Pose.Stand, float size = .95f, float y = Ground, Sprite? holds = null) =>
        Family(Friend("🐻", x, pose, size, y, holds, "🎀").Dressed("#FF8FB8", "#9B6BD6"), "mum");

    internal static Node Baby(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Family(Friend("🐻", x, pose, size * .7f, y, holds).Dressed("#FFC93C", "#57C568"), "jun");

    internal static Node Goldilocks(float x, Pose pose = Pose.Stand, float size = 1.2f, float y = Ground, Sprite? holds = null) =>
        Family(Friend(Girl, x, pose, size, y, holds).Dressed("#58BFFF"), "mei");

    // Three of everything, the last one for the smallest.
    static IEnumerable<Node> Bowls(params string[] bowls) =>
    [
        Table(0, Ground, 1500, 230),
        .. bowls.Select((bowl, i) => Pic(bowl, -460 + i * 460, -50 - i * 14, 280 - i * 50)),
    ];

    static Node Broken(float x, float y, float size) => Pic("broken-chair", x, y, size);

    public Node V1() => Story(
        ([("mei", "Hello? Your door is open, and I smell honey!")],
            Page(Place.Forest,
                Flat("frame", 420, -20, 480, 720, "#7A4E33", 20),
                Flat("light", 420, -30, 400, 660, "#FFE9A8", 10),
                Pic("🍯", 420, -250, 230),
                Goldilocks(-160, Pose.Knock, 1.2f))),
        ([("mei", "Ouch! That was too hot.")],
            Page(Place.Kitchen, [Goldilocks(-460, Pose.Mouth, 1.15f, -240).Feels(Feeling.Spicy), .. Bowls(Hot, Porridge, Porridge)])),
        ([("mei", "Brrr! This was too cold.")],
            Page(Place.Kitchen, [Goldilocks(0, Pose.Shoulders, 1.15f, -240).Feels(Feeling.Scared), .. Bowls(Porridge, Cold, Porridge)])),
        ([("mei", "And this was just right. Oh, it's gone!")],
            Page(Place.Kitchen, [Goldilocks(460, Pose.Eat, 1.15f, -240, "🥄").Feels(Feeling.Yummy), .. Bowls(Porridge, Porridge, "plain-bowl")])),
        ([("mei", "I only sat on it!")],
            Page(Place.LivingRoom,
                Goldilocks(0, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Surprised),
                Broken(330, -250, 330),
                Pic("stick", -560, -300, 200),
                Pic("stick", 760, -180, 200).Turns(60, 0, .01f),
                Pic("💥", -330, 60, 260))),
        ([("mei tired", "What a nice little bed. One minute …")],
            Page(Place.Bedroom, Goldilocks(60, Pose.SleepInBed, 1.2f), Clock(2, 0, -620, 230, 260).Turns(-1080, .6f, 2.4f))),
        ([("dad", "Somebody ate from my bowl!")],
            Page(Place.Kitchen,
            [
                Daddy(-460, Pose.Eyes, 1, -240).Feels(Feeling.Surprised),
                Mummy(60, Pose.Shoulders, .95f, -240),
                Baby(470, Pose.Stand, 1.15f, -240),
                .. Bowls(Porridge, Porridge, "plain-bowl"),
            ])),
        ([("jun", "Somebody ate mine up! And who slept in my bed?")],
            Page(Place.Bedroom,
                Goldilocks(220, Pose.SleepInBed, 1.15f),
                Baby(-330, Pose.Point, .95f).Feels(Feeling.Sad),
                Daddy(-720, Pose.Stand, .95f).Feels(Feeling.Surprised))),
        ([("mei", "Three bears! I'm so sorry!")],
            Page(Place.Bedroom,
                Flat("window", 560, 120, 420, 460, "#A9704A", 20),
                Flat("garden", 560, 120, 350, 390, "#BDE8FF", 10),
                Daddy(-740, Pose.Shoulders, .95f),
                Mummy(-430, Pose.Head, .9f),
                Baby(-170, Pose.Wave, .9f),
                Goldilocks(240, Pose.Jump, 1.05f).Feels(Feeling.Scared).Moves(590, -90, 1.2f, .8f))),
        ([("mei", "Home at last! But … somebody sat on my chair.")],
            Page(Place.Room, Goldilocks(-300, Pose.Shoulders, 1.3f).Feels(Feeling.Surprised), Broken(380, -190, 480))),
        ([("mei", "And somebody ate up all my noodles!")],
            Page(Place.Kitchen,
                Goldilocks(-260, Pose.Head, 1.3f).Feels(Feeling.Worried),
                Table(420, Ground, 640, 230),
                Pic("plain-bowl", 420, -30, 360),
                Pic("✨", 620, 130, 170))),
        ([("jun happy", "Good evening! It was just right.")],
            Page(Place.Bedroom,
                BigBed(160,
                    Daddy(-330, Pose.Wave, .85f, -340),
                    Mummy(0, Pose.Wave, .8f, -330),
                    Baby(300, Pose.Cheer, 1.1f, -270)).Moves(160, -90, 2.2f, .2f).Turns(-5, 2.2f, .2f),
                Goldilocks(-700, Pose.Laugh, 1.1f))));

    // Whoever lies in it is covered up to the chest.
    static Node BigBed(float x, params IEnumerable<Node> sleepers) => Group("bed", x, 0, 0, 0,
    [
        Flat("board", -560, -110, 60, 460, "#A9704A", 20),
        Flat("pillow", 0, -60, 1060, 160, Color.White, 70),
        .. sleepers,
        Duvet(0, -200, 1120, 240, "#7FB8FF"),
        Flat("foot", 560, -170, 60, 330, "#A9704A", 20),
    ]);

    static Word[] Told(params string[] lines) =>
    [
        .. new (string Text, Sprite Picture)[]
        {
            ("somebody", PictureOf("somebody")), ("sat", PictureOf("sat")), ("ate up", PictureOf("ate up")), ("too hot", PictureOf("too hot")), ("too cold", PictureOf("too cold")), ("just right", PictureOf("just right")), ("woke up", PictureOf("woke up")),
        }.Zip(lines.Chunk(lines.Length / 7), (word, said) => new Word(word.Text, word.Picture, said[0], said.Length > 1 ? said[1] : "")),
    ];

    // Each word brings its sentence into the bedroom.
    public Node V2() => Wordscape.Read(Told(
        "Somebody has my left slipper.",
        "The cat sat on the butter.",
        "The sun ate up my snowman.",
        "This pepper is too hot for a dragon.",
        "The sea was too cold, so I swam in the bath.",
        "Your hug is just right.",
        "I woke up, and it was still Sunday!"),
        [Pic(Somebody, -20, 10, 240), Pic("slippers", 70, -80, 120)],
        [Pic("🧈", 0, -50, 230), Pic("🐈", 0, 35, 190)],
        [Pic("☀️", 60, 60, 170), Pic("⛄", -40, -30, 190).Grows(.45f, .8f, 1.5f)],
        [Pic("🌶️", -80, -30, 150), Pic("🐉", 40, 10, 220), Pic("🔥", -30, 80, 100).Comes(.8f)],
        [Pic("🛁", 0, -20, 250), Pic("🧊", 70, 90, 90)],
        [Pic(Doing("bear", Pose.Hug, with: "pip"), 0, 0, 260)],
        [Pic(WokeUp, 0, 0, 250)]);

    public Node V3() => TellAndAsk(Told(
        "Somebody was here. Look at these footprints!", "It was a girl, or a fox, or the postman. We don't know.",
        "She sat down, and the chair said crack.", "It had four legs. Then it had none.",
        "She ate it up and washed the spoon.", "Clean, right down to the blue flower!",
        "Daddy likes it too hot.", "Smoke came out of Daddy's ears.",
        "My bowl was in the window, so it was too cold.", "There was snow in it. Who put that there?",
        "With honey it's just right.", "Not this, not that, but … mmm!",
        "She woke up and saw six round ears.", "\"Good morn… aaah!\""), Telling.Photos).ToldOn(
        Page(Place.Kitchen, Pic(Somebody, 180, -90, 400), Pic("👣", -180, -250, 150), Pic("👣", -60, -300, 150), Pic("👣", 70, -330, 150)),
        Page(Place.LivingRoom, Broken(230, -210, 300), Goldilocks(-80, Pose.SitOnTheGround, .85f).Feels(Feeling.Surprised)),
        Page(Place.Kitchen, Goldilocks(-100, Pose.Hold, .82f, holds: "🥄").Feels(Feeling.Yummy), Pic("plain-bowl", 210, -210, 300), Pic("✨", 310, -60, 110)),
        Page(Place.Kitchen,
            Daddy(-60, Pose.Mouth, .82f).Feels(Feeling.Spicy),
            Pic("💨", 130, 40, 130),
            Pic(Hot, 240, -210, 260)),
        Page(Place.Snow,
            Flat("sill", 70, -300, 620, 50, "#A9704A", 16),
            Pic(Porridge, 70, -170, 360),
            Pic("❄️", -20, -10, 130),
            Pic("❄️", 160, 20, 130),
            Pic("🧊", 70, -50, 150)),
        Page(Place.Kitchen, Baby(-70, Pose.Eat, 1.15f, holds: "🥄").Feels(Feeling.Yummy), Pic(Porridge, 220, -230, 260), Pic("🍯", 240, -70, 150)),
        Page(Place.Bedroom,
            Pic("🛏️", 90, -200, 500),
            Goldilocks(110, Pose.Eyes, .6f, -180).Feels(Feeling.Surprised),
            Pic("🐻", -170, -300, 170),
            Pic("🐻", 10, -330, 150),
            Pic("🐻", 160, -340, 120)));

    static Node FromTheHole(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom,
    [
        .. with,
        Pill("hole", -700, -230, 330, 330, "#3B2A23"),
        Friend("mouse", -700, Pose.Point, .95f, -400).InAHole(),
        Pic("🕯️", -800, -200, 90),
    ]);

    public Node V4() => SteppedTale.Then(new Intro_C8_L17_V4(),
        ChangingPlace.Of(new C8_L17_V4_quiz(), Place.LivingRoom,
            [
                Box(0, 190, 1960, 720, 0, "#FFF1D6", "#FBDDAE"),
                Box(0, -355, 1960, 370, 0, "#C98E5C", "#A9704A"),
                Flat("skirting", 0, -170, 1960, 26, "#FFF8E6", 0),
                Table(-170, Ground, 620, 190),
                Pic(Porridge, -380, -80, 210),
                Pic(Porridge, -190, -90, 180),
                Pic("cuckoo-clock", 20, 280, 300),
                Flat("frame", 500, 270, 560, 290, "#A9704A", 24),
                Flat("paper", 500, 270, 510, 240, "#FFF3D6", 12),
                .. new[] { DaddyBear, MummyBear, BabyBear }.Select((bear, i) => Pic(bear, 345 + i * 155, 270, 230)),
            ],
            [
                Spot("window", -480, 230, 330, 370,
                    Window(false).At(-480, 230).Sized(.4f),
                    Window(true).At(-480, 230).Sized(.4f), Pic("👟", -480, 210, 130).Moves(-440, 290, .1f, .6f).Turns(160, .1f, .6f)),
                Spot("bed", 730, -200, 420, 310,
                    Pic("🛏️", 730, -200, 420),
                    Goldilocks(700, Pose.SleepInBed, .62f)),
                Spot("hole", 440, -80, 210, 210,
                    Pill("hole", 440, -80, 190, 210, "#3B2A23"),
                    Pill("hole", 440, -80, 190, 210, "#FFD98A"), Friend("mouse", 440, Pose.Wave, .6f, -185)),
                Spot("bowl", 0, -95, 190, 170,
                    Pic(Porridge, 0, -95, 150),
                    Pic("plain-bowl", 0, -95, 150), Pic("🥄", 70, -20, 110).Turns(200, .1f, .6f)),
                Spot("chair", 240, -240, 220, 260,
                    Pic(SmallChair, 240, -230, 230),
                    Broken(240, -270, 270)),
                Spot("baby bear", -770, -170, 300, 400,
                    Baby(-770, Pose.Cry, 1.15f),
                    Baby(-770, Pose.Laugh, 1.15f), Pic("🥄", -610, -110, 150).Rocks(20), Pic("❤️", -610, 50, 110).Comes(.3f)),
            ],
            ("It was soft, and it was free.", "bed", "Shh! She's dreaming of porridge.", "mum"),
            ("It was only for somebody small.", "chair", "Daddy can mend it with glue.", "jun"),
            ("It smelled of honey, and it was the smallest.", "bowl", "It was good! Is there more?", "mei"),
            ("Who was awake the whole time?", "hole", "It was better than television.", "mouse"),
            ("His bowl and his chair were gone. Then he had a new friend.", "baby bear", "She can have my other spoon.", "jun"),
            ("The door was full of bears. How did she get out?", "window", "Goodbye! And thank you!", "mei")),
        ("mouse", "I saw it all. First she said hello to nobody.", FromTheHole(Goldilocks(300, Pose.Wave, 1.3f))),
        ("mouse",
            "She ate three spoonfuls, no, three bowls.",
            FromTheHole(
                Goldilocks(160, Pose.Eat, 1.3f, holds: "🥄"),
                Pic("plain-bowl", 560, -280, 230).Comes(1),
                Pic("plain-bowl", 560, -170, 230).Comes(1.7f),
                Pic("plain-bowl", 560, -60, 230).Comes(2.4f))),
        ("mouse",
            "Then it went bump in the living room.",
            FromTheHole(Goldilocks(230, Pose.Fall, 1.2f), Pic("💨", 560, -230, 330).Comes(.8f), Broken(620, -120, 330).Comes(.8f))),
        ("mouse", "She looked for a place to sleep. Not my bed, please!", FromTheHole(Goldilocks(-60, Pose.Kneel, 1.3f), Pic("🛏️", 620, -240, 200))),
        ("mouse",
            "She slept. I gave her my blanket.",
            Page(Place.Bedroom, Goldilocks(160, Pose.SleepInBed, 1.3f), Friend("mouse", -560, Pose.Carry, 1.2f, holds: "🧣").Walks(-330, .4f))),
        ("mouse", "Then the door opened, and I closed mine.",
            Page(Place.LivingRoom,
                Daddy(-200, Pose.Stand, 1.05f).Feels(Feeling.Surprised),
                Mummy(180, Pose.Stand, .95f).Feels(Feeling.Surprised),
                Baby(500, Pose.Stand, .8f).Feels(Feeling.Surprised),
                Pill("hole", -700, -230, 330, 330, "#3B2A23"),
                Pill("door", -700, -230, 330, 330, "#C98E5C").Comes(2))));

    static Node Window(bool isOpen) => Group("window", 0, 20, 0, 0,
        Flat("frame", 0, 0, 800, 900, "#A9704A", 30),
        Flat("sky", 0, 0, 700, 800, "#BDE8FF", 10),
        isOpen ? null : Flat("bar", 0, 0, 40, 800, "#A9704A", 0),
        isOpen ? null : Flat("bar", 0, 0, 700, 40, "#A9704A", 0));

    // Daddy has his already, and whoever gets the same uses it at once.
    public Node V5()
    {
        (string Name, Sprite Picture, Pose Mummys, Pose Babys, string Daddy, string Mummy, string Baby)[] things =
        [
            ("bowl", Porridge, Pose.Eat, Pose.Eat, "Mine is hot!", "Mine's cold!", "And mine has a picture of you!"),
            ("spoon", "🥄", Pose.Cook, Pose.Drum, "I eat with a big one.", "I stir with mine.", "I play the drums!"),
            ("chair", Chair, Pose.Sit, Pose.Sit, "I sit like a king.", "My feet are so happy.", "Is it strong now, Daddy?"),
            ("bed", "🛏️", Pose.SleepInBed, Pose.SleepInBed, "I snore a little.", "He snores a lot!", "I can't hear it. I snore, too."),
            ("teddy", "🧸", Pose.Hold, Pose.Hold, "Good night, everybody.", "Sleep well, my loves.", "Teddy says it was just right."),
        ];
        const float floor = -130;
        return LookFirst.ThenBring(new Collider_Drag3(), Place.Kitchen,
            [
                ("dad", things[0].Daddy, Page(Place.Kitchen, Daddy(-60, Pose.Hold, 1.15f, holds: Hot), Mummy(480), Baby(760, Pose.Stand, .8f))),
                ("mum", things[0].Mummy, Page(Place.Kitchen, Daddy(-560), Mummy(0, Pose.Hold, 1.15f, holds: Cold), Baby(560, Pose.Stand, .8f))),
                ("jun", things[0].Baby, Page(Place.Kitchen, Daddy(-700), Mummy(-300), Baby(260, Pose.Hold, 1.5f, holds: Right))),
            ],
            [.. things.Select(t => (t.Name, (Sprite?)t.Picture))],
            [.. things.Select((t, i) =>
            {
                var (mummy, baby) = (Mummy(-60, Pose.Stand, .76f, floor), Baby(500, Pose.Stand, .85f, floor));
                return new Lacking(Daddy(-640, Pose.Stand, .82f, floor), Pic(t.Picture, -400, -10, 220), mummy, baby)
                {
                    Asks = i == 0 ? ("mum", "Baby Bear and I have nothing! Bring us the same as Daddy.") : ("", ""),
                    Answers =
                    [
                        new(t.Name, LookFirst.PlaceFor($"{t.Name} for Mummy", 170, -20, 200, mummy,
                            Using(t.Picture, t.Mummys, -60, .76f, holds => Mummy(-60, t.Mummys, .76f, floor, holds)))),
                        new(t.Name,
                            LookFirst.PlaceFor($"{t.Name} for Baby", 710, -45, 150, baby,
                                Using(t.Picture, t.Babys, 500, .6f, holds => Baby(500, t.Babys, .85f, floor, holds))),
                            ("dad", t.Daddy),
                            ("mum", t.Mummy),
                            ("jun", t.Baby)),
                    ],
                    Others = [things[(i + 1) % 5].Name, things[(i + 3) % 5].Name],
                };
            })]);

        static Node Using(Sprite thing, Pose pose, float x, float size, Func<Sprite?, Node> bear) => pose switch
        {
            Pose.Sit => AsOne(Pic(thing, x, floor + 140 * size, 560 * size), bear(null)),
            Pose.Eat => AsOne(bear("🥄"), Pic(thing, x + 300 * size, -20, 260 * size)),
            Pose.Hold => bear(thing),
            _ => bear(null),
        };
    }

    static Node Letter(params IEnumerable<IPiece?> with) => Page(Place.Room, with);

    public Node V6() => InBlue(GapTales.Of(new C8_L17_V6(), Place.Room,
        ("Dear bears, I want to say sorry.", Letter(Goldilocks(0, Pose.Write, 1.35f).Feels(Feeling.Shy), Pic("✉️", 560, -220, 300))),
        "The wind took five words. Put them back!",
        new("Your first bowl was [too hot], and I was too quick.",
            "too late, too green",
            Page(Place.Kitchen, Pic(Hot, 330, -60, 620), Goldilocks(-420, Pose.Mouth, 1.25f).Feels(Feeling.Spicy))),
        new("I [sat] on the little chair, and now I know: I'm too big.",
            "sang, flew",
            Page(Place.LivingRoom, Goldilocks(-60, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Surprised), Broken(430, -190, 430))),
        new("I ate [up] all the porridge. It was the best of my life!",
            "under, behind",
            Page(Place.Kitchen, Goldilocks(-330, Pose.Cheer, 1.3f).Feels(Feeling.Yummy), Pic("plain-bowl", 330, -190, 480))),
        new("When I [woke up], I forgot my shoe.",
            "wrote, cooked",
            Page(Place.Forest, Goldilocks(-200, Pose.Run, 1.2f), Pic("👟", 520, -290, 230), Pic("🧦", -520, -330, 130))),
        new("Open the door! [Somebody] has pancakes for you.",
            "Nobody, Yesterday",
            Page(Place.Forest, Pic("🚪", 460, -40, 760), Goldilocks(-200, Pose.Hold, 1.3f, holds: "🥞"))),
        new("My bed is broken, too. Was that you?",
            "",
            Page(Place.Bedroom, BigBed(230).Turned(-6), Goldilocks(-640, Pose.Think, 1.2f), Pic("🪶", 160, 0, 150)))).Speaks(Girl, with: "mei"));

    // Goldilocks leads through this part in the dress that she always wears.
    static Node InBlue(Node scene)
    {
        foreach (var girl in scene.AllBelow<Actor>().Where(a => a.Who == Girl)) girl.Shirt = "#58BFFF";
        return scene;
    }

    public Node V7() => Song("dad,mum,jun",
        ("Somebody sat on my chair, my chair!", Page(Place.Forest, Daddy(-330, Pose.Drum, 1.1f), Broken(360, -210, 460))),
        ("Somebody slept here with golden hair!", Page(Place.Bedroom, Goldilocks(200, Pose.SleepInBed, 1.2f), Mummy(-480, Pose.Whisper, 1.05f))),
        ("Too hot, too hot! Too cold, too cold!",
            Page(Place.Forest, Pic(Hot, -620, -90, 480), Daddy(-180, Pose.Dance, .95f), Mummy(200, Pose.Dance, .9f), Pic(Cold, 640, -90, 480))),
        ("Just right, just right, and as good as gold!", Page(Place.Forest, Pic(Right, 300, -60, 620), Baby(-330, Pose.Cheer, 1.5f))),
        ("She woke up fast, and she ran away.",
            Page(Place.Forest,
                Goldilocks(-100, Pose.Run, 1.2f).Walks(-560, .3f),
                Pic("👟", 330, 60, 220).Moves(420, -300, .3f, 1).Turns(200, .3f, 1))),
        ("Come back, come back! Sit down and stay!",
            Page(Place.Forest,
            [
                Daddy(-560, Pose.Wave, .95f, -230),
                Mummy(-190, Pose.Wave, .9f, -230),
                Baby(160, Pose.Wave, 1.2f, -230),
                Goldilocks(520, Pose.Cheer, 1, -230),
                Table(0, Ground, 1500, 230),
                .. SideBySide(4, 360).Select(x => Pic(Porridge, x, -55, 190)),
            ])));

    public Node V8()
    {
        const string daddy = "Daddy Bear", mummy = "Mummy Bear", baby = "Baby Bear";
        var part = new C8_L17_V8();
        return WithCounter(GapsUnderPictures.WhoIsIt(part, Place.LivingRoom, [(daddy, DaddyBear), (mummy, MummyBear), (baby, BabyBear)],
            new("Whose porridge was too hot?", daddy, "It was too hot, but he never waits.", Hot, Where: "place Kitchen",
                After: Pic("💨", 260, 130, 130).Comes(.3f)),
            new("Whose bowl stood in the window?", mummy, "It was hers, and it was too cold.", Cold, Where: "place Snow",
                After: Pic("❄️", 150, 150, 120).Comes(.3f)),
            new("Who had no lunch?", baby, "Somebody ate it all up!", AteUp, Where: "place Kitchen",
                After: Pic("💧", 90, 40, 70).Moves(80, -130, .3f, .7f)),
            new("Whose little chair broke?", baby, "He sits on a pumpkin now.", "broken-chair", Where: "place LivingRoom",
                After: Pic("🎃", 150, -150, 160).Comes(.3f)),
            new("Who sleeps in a bed as long as a bus?", daddy, "And his feet still stick out.", "🛏️", Where: "place Bedroom",
                After: Pic("💤", 40, 140, 130).Comes(.3f)),
            new("Who came in first?", daddy, "He hit his head on the door.", "🪵", Where: "place Forest",
                After: Pic("💥", 150, 150, 130).Comes(.3f)),
            new("In whose bed did she wake up?", baby, "The blanket had ducks on it.", WokeUp, Where: "place Bedroom",
                After: Pic("🦆", 40, -160, 110).Comes(.3f)),
            new("Who cooked for everybody?", mummy, "She cooked it with her biggest spoon.", "🥣", Where: "place Kitchen",
                After: Pic("🥄", 20, 20, 280).Rocks(20)),
            new("Who mended the chair on Sunday?", daddy, "Now it has five legs.", "🔨", Where: "place Garden",
                After: Pic("🪑", 10, -90, 200).Comes(.3f)),
            new("Who wears this to the market?", mummy, "The bees love it.", "👒", Where: "place Market",
                After: AsOne(Pic("🐝", 60, 160, 90).Moves(220, 170, .2f, 1.2f), Pic("🐝", 260, 60, 80).Moves(40, 90, .2f, 1.4f)))), part, Grows.House);
    }
}
