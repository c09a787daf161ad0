using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Something beginning with B looks into the tent.</summary>
public sealed class C3_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I spy with my little eye", "🔭");

    public override Place[] Places =>
    [
        Place.CampSite,
        Place.Beach,
        Place.River,
        Place.Hills,
        Place.Meadow,
        Place.CampSite,
        Place.Meadow,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "pip", "panda", "owl", "owl", "fox", "mei", "pip"];

    const string Spy = "spy", Tent = "scenery/orange tent";

    static Node TheSpy(float x, Pose pose, float size, float y = Ground) => Friend("🕵🏻‍♂️", x, pose, size, y).Wears(Clothes.Coat | Clothes.Shoes);

    // Nobody knows him with that moustache.
    static Node Disguised(float x, Pose pose, float size, float y = Ground) => TheSpy(x, pose, size, y).WithMoustache("#5B3A29");

    [ModuleInitializer]
    internal static void Paint()
    {
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));

        Picture(Spy, TheSpy(0, Pose.Stand, .82f, -245));
        // It lies there with somebody in it.
        Picture("soft bag",
        [
            Scenic.Box(10, 0, 470, 390, 130, "#5AAEFF", "#2F74D0"),
            .. SideBySide(4, 84).Select(x => Scenic.Stroke($"M {x + 44:0} -168 Q {x + 66:0} 0 {x + 44:0} 168", 9, "#BFE4FF88")),
            Scenic.Box(-200, 0, 76, 406, 38, "#FFE9B8", "#FFC96B"),
        ]);
        static Node Ball(float x, float y, float size, Color color, Color shade) => Scenic.Box(x, y, size, size, size / 2, color, shade);
        // What Owl sees in her telescope.
        static Node[] Seen(params Node[] pieces) =>
        [
            Scenic.Oval(0, 0, 490, 490, "#7B52C7", "#4B2F96"),
            Group("glass", 0, 0, 430, 430, [new Mask { Radius = 215 }, Scenic.Box(0, 0, 430, 430, 0, "#1F2A5C", "#47569C"), .. pieces]),
        ];
        Picture("something round and grey",
            Seen(Pic("⭐", -150, 110, 50), Pic("⭐", 150, 60, 40), Ball(0, -10, 250, "#D6D9E8", "#9A9FC0")));
        Picture("something with ears", Seen(
            Ball(-110, 90, 150, "#D6D9E8", "#9A9FC0"), Ball(110, 90, 150, "#D6D9E8", "#9A9FC0"),
            Ball(-110, 90, 90, "#FFC2D2", "#F593B0"), Ball(110, 90, 90, "#FFC2D2", "#F593B0"),
            Ball(0, -40, 270, "#D6D9E8", "#9A9FC0")));
        foreach (var letter in "BS")
            Picture($"shining {letter}",
                Scenic.Oval(0, 0, 490, 490, "#FFE98A88"),
                Scenic.Oval(0, 0, 400, 400, "#FFF3B8"),
                Text($"{letter}", 330, 0, 0, 700, 700, "#E8590C", weight: 800));
        Picture("something with a nose", Seen(Pic("🐭", 0, 190, 1150)));
    }

    static readonly Word[] words =
    [
        new("tent", Tent, "We can sleep in the tent.", "Where can we sleep?"),
        new("telescope", "🔭", "I can see the moon with my telescope.", "Where is the telescope?"),
        new("yacht", "🛥️", "The yacht is on the sea.", "Where is the yacht?"),
        new("spy", Spy, "A spy can see everything.", "Who is it? Where is the spy?"),
    ];

    // Whoever spies something has the torch, and it writes the letter on the tent.
    public Node V1() => Dialogue(
        ("pip tired sitontheground at -760", "I can't sleep, Fox. Let's play!",
            "fox sleeps at -300 down 20, soft bag at -138 -238 size 1.7, 🥪 at 190 -225 size 1.05"),
        ("fox happy eyes at -440 up 20", "OK! I spy with my little eye …", "soft bag goes, pip happy claps"),
        ("fox proud 🔦 right", "… something beginning with B!", "shining B at -130 -130 size 1.5, pip surprised stands"),
        ("pip happy flies up 130", "Is it a bird?", "🐦 at 330 250, fox laughs"),
        ("fox laughs", "No, it isn't a bird.", "🐦 at 1150 420, pip sad stands down 130"),
        ("pip happy dances", "Is it a bee? Bzz, bzz!", "🐝 at -440 190 size .6, fox scared ears"),
        ("fox surprised points right", "No! It's big, and it's brown. And it's coming here!", "🐝 at -1150 400, bear comes at 640, pip think right"),
        ("pip scared eyes right", "Oh! I can see it!", "fox scared kneels right, bear stands left"),
        ("pip happy jumps right", "It's a bear!", "shining B goes, fox happy cheers right, bear happy waves left"),
        ("bear tired bows left", "Good evening! I can't sleep. Can I play, too?", "fox happy claps right, pip happy waves right"),
        ("bear happy 🔦 left", "I spy with my little eye something beginning with S!", "shining S at -130 -130 size 1.5, fox think right, pip think right"),
        ("fox surprised head right", "Oh no! My sandwich!", "🥪 goes, bear yummy eats 🥪 left, pip laughs right"))
        .In(Mood.Evening)
        .Behind(Pic(Tent, -130, -30, 880));

    static StageMark Does(string who, float x, Pose pose, Feeling feeling = Feeling.Happy, bool right = true) =>
        new() { who = who, at = new(x, Ground), pose = pose, feeling = feeling, facesRight = right };

    static Node Moment(StageMark fox, StageMark pip) => Later(new Node("moment") { With = { new Directed { marks = [fox, pip] } } });

    // One thing after the other comes to the beach, and Fox and Pip run to it: when it is told, and when it is found.
    public Node V2()
    {
        var part = new C3_L19_V2 { hasIntro = true, clipRight = Spoken("I can see it, too!") };
        Tell(part,
        [
            "Hello! We are at the sea. Look around!",
            "This is our tent. It's small, but it's nice.",
            "That's my telescope. I can see far away with it.",
            "Look at the sea! I can see a yacht.",
            "And who is that? It's a spy!",
            "I can see a ball in the sand.",
            "Now close your eyes … and open them! Can you find it?",
        ]);
        part.told =
        [
            Moment(Does("fox", -40, Pose.Cheer), Does("pip", 180, Pose.Wave, right: false)),
            Moment(Does("fox", -130, Pose.SitOnTheGround, Feeling.Tired, right: false), Does("pip", 130, Pose.Point, Feeling.Proud, right: false)),
            Moment(Does("fox", -160, Pose.Kneel, right: false), Does("pip", 110, Pose.PointUp, right: false)),
            Moment(Does("fox", -170, Pose.Jump), Does("pip", 50, Pose.Wave)),
            Moment(Does("fox", 170, Pose.Point, Feeling.Surprised), Does("pip", -70, Pose.Eyes, Feeling.Scared)),
            Moment(Does("fox", -40, Pose.Clap), Does("pip", 240, Pose.Kick)),
            Moment(Does("fox", -40, Pose.Eyes), Does("pip", 180, Pose.Eyes, right: false)),
        ];
        part.itemsList =
        [
            Findable("tent", Tent, -700, -130, 470).Comes(.3f),
            Findable("telescope", "🔭", -385, -180, 330).Comes(.3f),
            Findable("yacht", "🛥️", 1150, 70, 380).Moves(440, 35, .2f, 2),
            Group("spy", 1200, -120, 450, 450,
                new Shape { Color = Color.Clear }, RightMark(450, 450),
                Disguised(0, Pose.Walk, .74f, -220).Does(Pose.Listen, 2.1f),
                WrongSign(270)).Moves(765, -120, .2f, 1.8f),
            Findable("ball", "⚽", 1100, 150, 190).Moves(450, -250, .2f, .9f),
        ];
        // Each moves when it is told about and when it is found; the yacht makes a trip.
        foreach (var (i, thing) in part.itemsList.Index())
        {
            Later(thing).Calls(part.ClickItem, i);
            // No frame stays behind where it was.
            thing["right"].Get<Shape>()!.Border = 0;
            thing["right"].Add(new MovesOff { Who = thing.Children[1], By = i == 2 ? new(700, 0) : new(0, 70) });
        }
        part.problems =
        [
            Ask("I spy something on the sea.", "2"),
            Ask("I spy something round, beginning with B.", "4"),
            Ask("I spy a bed for Fox and Pip. It's outside!", "0"),
            Ask("I spy somebody with a hat.", "3"),
            Ask("With this I can see the moon. What is it?", "1"),
        ];
        part.asked =
        [
            Moment(Does("fox", -170, Pose.Eyes), Does("pip", 50, Pose.Think, right: false)),
            Moment(Does("fox", -40, Pose.Mouth), Does("pip", 180, Pose.Listen, right: false)),
            Moment(Does("fox", -40, Pose.SitOnTheGround, Feeling.Tired), Does("pip", 180, Pose.Stand, Feeling.Tired, right: false)),
            Moment(Does("fox", -40, Pose.Head), Does("pip", 180, Pose.Head, right: false)),
            Moment(Does("fox", -40, Pose.PointUp), Does("pip", 180, Pose.Think, right: false)),
        ];
        part.introPanel = new Node("hello") { With = { Friend("pip", -300, Pose.Wave, 1.2f), Friend("fox", 330, Pose.Cheer, 1.1f) } }.Fill();
        part.mainPanel = Later(new Node("things")
        {
            With =
            {
                part.told, part.asked,
                part.itemsList[0], part.itemsList[2], part.itemsList[3],
                Friend("fox", -40, Pose.Stand, .88f),
                Friend("pip", 180, Pose.Stand, .88f),
                part.itemsList[1], part.itemsList[4],
            },
        }.Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.mainPanel));
    }

    // What begins with Y goes past on the river.
    public Node V3()
    {
        var scene = Tracing(
            ("y", new("yacht", "🛥️", "y, y, yacht!", "")),
            ("y", new("yes", "👍", "y, y, yes!", "")),
            ("Y", new("yellow", "rubber-duck", "y, y, yellow!", "")));
        Node[] passing =
        [
            Pic("🛥️", 0, -80, 430),
            Friend("bear", 0, Pose.Row, .7f, -270),
            Group("ducks", 0, -230, 0, 0, Pic("rubber-duck", -190, 10, 260), Pic("rubber-duck", 40, -10, 170), Pic("rubber-duck", 190, -20, 130)),
        ];
        scene["reward"].Add(new GoesPast { Who = [.. passing.Select(GoesPast.Waiting)] });
        // Behind the sheet, so that the letter can be seen.
        return scene.Lying(Group("passing", 0, 0, 0, 0, passing));
    }

    // Mouse sits where the stars come in, and Owl sees her as large as the moon.
    public Node V4()
    {
        var talk = Dialogue(
            ("owl proud at 560", "Look at my new telescope, Mouse!", "🔭 at 120 -90 size 1.5, mouse at -50 125 size .75"),
            ("owl happy kneels left at 440", "I can see the moon. It's round and … grey?", "something round and grey at -620 150 size 1.45"),
            ("owl surprised stands at 560", "The moon has two ears!", "something round and grey becomes something with ears"),
            ("owl surprised points", "And a pink nose! Where are you, Mouse?", "something round and grey becomes something with a nose"),
            ("mouse happy wave", "I'm here! I'm in your telescope!", "something round and grey goes, owl surprised"),
            ("owl laughs", "Ha, ha! Hello, little moon!", "mouse proud sits at 60 60"))
            .In(Mood.Night);
        // Until she answers, nobody sees her.
        talk["mouse"].Opacity = 0;
        foreach (var page in talk.Children.Take(4)) page.Get<Directed>()!.marks.First(m => m.who == "mouse").shown = false;
        // It comes up behind her like a big hat.
        foreach (var page in new[] { talk.Children[5], talk["EndFrame"] }) page.Fill().Add(Pic("🌕", 60, 240, 430));
        return talk;
    }

    // In everything that is found there is somebody, or something.
    public Node V5()
    {
        var part = new C3_L19_V5 { firstText = "I spy with my little eye …", lastText = "What is it?", framesOnce = true };
        (part.firstClip, part.lastClip) = (Spoken(part.firstText), Spoken(part.lastText));
        Node[] things =
        [
            Spot("tent",
                -330, -60, 560, 400,
                Pic(Tent, -330, -60, 560),
                Pic(Tent, -330, -60, 560), Friend("panda", -330, Pose.Wave, .5f, -280).Comes(.2f)),
            Spot("fish",
                80, -265, 320, 170,
                Pic("🐟", 80, -265, 210),
                Pic("🐟", 80, -265, 230)
                    .Turns(-40, 0, .1f).Moves(20, 130, 0, .5f)
                    .Turns(50, .5f, .3f).Moves(80, -265, .5f, .5f)
                    .Sounds("fx:splash", .9f).Turns(0, 1.1f, .2f)),
            Spot("moon",
                80, 290, 290, 290,
                Pic("🌕", 80, 290, 270),
                Pic("🌝", 80, 290, 270).Grows(1.25f, 0, .4f).Grows(1.1f, .8f, .4f)),
            Spot("hat",
                390, -90, 280, 260,
                Pic("🎩", 390, -90, 270),
                Friend("rabbit", 390, Pose.Cheer, .62f, -215), Pic("🎩", 390, -90, 270).Moves(390, 175, 0, .4f)),
            Spot("apple",
                500, -275, 200, 190,
                Pic("🍎", 500, -275, 190),
                Pic("🐛", 500, -275, 140).Moves(520, -170, .1f, .4f), Pic("🍎", 500, -275, 190)),
            Spot("bear",
                760, -110, 270, 460,
                Friend("bear", 760, Pose.Think, .85f),
                Friend("bear", 745, Pose.Dance, .78f).Feels(Feeling.Laughs)),
        ];
        string[] asked = ["tent", "hat", "fish", "bear", "moon", "apple"];
        string Letter(string name) => name[..1].ToUpperInvariant();
        var scene = part.LooksFor(Place.Meadow,
            [Group("pond", 90, -285, 620, 170, new Picture("scenery/pond") { KeepAspect = false, Touchable = false }), Friend("owl", -720, Pose.PointUp, .9f)],
            things).In(Mood.Evening);
        part.problems = [.. asked.Select((name, i) =>
        {
            var question = Ask($"{(i == 0 ? "…" : "I spy")} something beginning with {Letter(name)}.", name, $"No. Listen! It begins with {Letter(name)}.");
            (question._extraQuestion, question._extraAudio) = ($"I can see it! It's the {name}.", Spoken($"I can see it! It's the {name}."));
            return question;
        })];
        // Owl's magnifying glass shows the letter.
        part.itemsList = [.. asked.Select(name => Group("letter", -700, 215, 380, 380,
            Scenic.Cord("#8A5A3C", 30, new(50, -50), new(145, -150)),
            Scenic.Oval(-42, 44, 276, 276, "#FFC93C", "#EBA92C"),
            Pill("glass", -42, 44, 236, 236, Color.White, new Springy()),
            Text(Letter(name), 190, -42, 50, 236, 236, Color.Orange, weight: 800)))];
        foreach (var item in part.itemsList[1..]) item.Hide();
        scene.Add(Group("letters", 0, 0, 0, 0, part.itemsList));
        return scene;
    }

    // Nothing at this camp is what it seems: whatever is found gets up.
    public Node V6()
    {
        var scene = SearchWithTorch(
            [
                new("telescope", "🔭", "Here is my telescope!", "It's dark. My telescope! Where is it?"),
                new("sandwich", "🥪", "Yum! My sandwich!", "I'm hungry! Where is my sandwich?"),
                new("tent", Tent, "There is our tent. Good night!", "I'm tired. Where is our tent?"),
                new("owl", "🦉", "Hoo, hoo! Hello, Owl!", "Hoo, hoo! Who is that?"),
                new("spy", Spy, "Hee, hee! I can see you, spy!", "Somebody is there with a hat and a coat! Find the spy."),
            ],
            Place.CampSite)
            .Placed(
                ("tent", -400, -110, 600),
                ("telescope", -780, -145, 380),
                ("sandwich", 470, -255, 220),
                ("owl", 60, 190, 270),
                ("spy", 760, -75, 530))
            .Lying(Group("tree", 60, 20, 760, 760, new Picture("scenery/oak") { Color = "#7C86CC", Touchable = false }))
            .InTheLight(
                ("telescope", AsOne(
                    Pic("🔭", 0, 0, 308).Turns(-12, .1f, .2f).Turns(10, .4f, .2f).Turns(0, .7f, .2f),
                    Pic("🐸", -80, 75, 120).Comes(.5f).Bobs(-80, 130, .9f))),
                ("sandwich", AsOne(
                    Friend("mouse", 0, Pose.Cheer, .85f, -120).Does(Pose.Dance, 1.2f),
                    Pic("🥪", 0, 0, 308).Moves(0, 235, .1f, .4f))),
                ("tent", AsOne(
                    Friend("bear", 0, Pose.Walk, .3f, -118),
                    Pic(Tent, 0, 0, 308).Moves(0, 40, .1f, .3f).Turns(-4, .5f, .3f).Turns(4, .9f, .3f).Turns(-4, 1.3f, .3f).Turns(0, 1.7f, .3f))),
                ("owl", Pic("🦉", 0, 0, 308).Turns(180, .1f, .5f).Turns(165, .7f, .3f).Turns(195, 1.1f, .3f).Turns(180, 1.5f, .3f)),
                ("spy", Disguised(0, Pose.Jump, .505f, -151).Feels(Feeling.Surprised).Does(Pose.Clap, 1).Feels(Feeling.Laughs, 1)));
        foreach (var dark in scene.AllBelow<InTheDark>())
            dark.Node.Parent!["found"].Add(new TakesThePlace { Of = dark.Node.Children[0] });
        return scene;
    }

    // Each word calls its thing to the river, and somebody comes with it.
    public Node V7()
    {
        var said = words.Saying(
            ("tent", "Good morning, Pip! Come out of the tent."),
            ("telescope", "Mouse can see you with her telescope."),
            ("yacht", "Ahoy! Fox is on his yacht."),
            ("spy", "It's a spy. Who is under the hat?"));
        Node[] come =
        [
            Group("tent", -330, -125, 500, 380, Pic(Tent, 0, 0, 540), Friend("pip", 0, Pose.Wave, .5f, -210)),
            Group("telescope", 80, -185, 330, 330, Friend("mouse", -50, Pose.Cheer, .6f, 65), Pic("🔭", 0, 0, 330)),
            Group("yacht", 450, -130, 360, 360, Friend("fox", -20, Pose.Wave, .45f, 10), Pic("🛥️", 0, 0, 360)),
            Disguised(800, Pose.Think, .7f).Does(Pose.Clap, 1.5f),
        ];
        return On(Place.River, ReadTheCard([.. said.Zip(come)]));
    }

    // The same beach in the evening. What is found does something for Pip, and waits again.
    public Node V8()
    {
        static Node Behind(Node who) => Group("hidden", 0, 0, 0, 0, who, Pic("scenery/bush", 800, -240, 380));

        return Closing(new C3_L03_V8().LooksFor(Place.Beach, [Host()],
            [
                Playing("yacht",
                    -90, 30, 280, 260,
                    Pic("🛥️", -110, 15, 320),
                    Pic("🛥️", -110, 15, 320).Moves(400, 15, .1f, .9f).Moves(-110, 15, 1, .9f)),
                Playing("bee",
                    640, 240, 240, 230,
                    Pic("🐝", 640, 240, 230),
                    Pic("🐝", 640, 240, 230).Moves(500, 350, .1f, .5f).Moves(360, 240, .6f, .5f).Moves(640, 240, 1.1f, .6f)),
                Playing("tent",
                    -280, -150, 370, 270,
                    Pic(Tent, -280, -150, 460),
                    Pic(Tent, -280, -150, 460), Friend("fox", -240, Pose.Wave, .55f, -320).Comes(.1f)),
                Playing("telescope",
                    240, -165, 300, 350,
                    Pic("🔭", 240, -165, 350),
                    Friend("mouse", 210, Pose.Wave, .6f, -90).Comes(.1f), Pic("🔭", 240, -165, 350)),
                Playing("ball",
                    505, -255, 210, 210,
                    Pic("⚽", 505, -255, 200),
                    Pic("⚽", 505, -255, 200).Turns(720, .1f, .7f).Moves(-770, -160, .1f, .7f).Turns(0, .9f, .7f).Moves(505, -255, .9f, .7f)),
                Playing("spy",
                    790, -170, 300, 400,
                    Behind(TheSpy(790, Pose.Eyes, .62f, -316)),
                    Behind(Disguised(790, Pose.Cheer, .62f, -316).Moves(790, -126, .1f, .25f).Moves(790, -316, 1.3f, .3f))),
            ],
            ("I spy something beginning with Y.", "yacht"),
            ("I spy something with wings. Bzz!", "bee"),
            ("Where do we sleep tonight?", "tent"),
            ("It has three legs and one long eye.", "telescope"),
            ("I spy somebody, and he spies me!", "spy"),
            ("I spy something white on the sea.", "yacht"),
            ("It's round. Throw it to me!", "ball"),
            ("I want to see the stars. What do I need?", "telescope"),
            ("He hides, and he looks at everything.", "spy"),
            ("It's small, orange and warm at night.", "tent")).In(Mood.Evening), Grows.Sandcastle).Ends("🦀", "I spy somebody with a crown!");
    }
}
