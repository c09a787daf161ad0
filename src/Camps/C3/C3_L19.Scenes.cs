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
        Place.Park,
        Place.Hills,
        Place.CampSite,
        Place.CampSite,
        Place.CampSite,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "pip", "panda", "owl", "owl", "fox", "mei", "pip"];

    const string Spy = "spy";

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));

        Picture(Spy, Friend("🕵🏻", 0, Pose.Stand, .82f, -245).Wears(Clothes.Coat | Clothes.Shoes));
        // What Owl sees in her telescope.
        static Node[] Seen(params Node[] pieces) =>
        [
            Scenic.Oval(0, 0, 490, 490, "#7B52C7", "#4B2F96"),
            Group("glass", 0, 0, 430, 430, [new Mask { Radius = 215 }, Scenic.Box(0, 0, 430, 430, 0, "#1F2A5C", "#47569C"), .. pieces]),
        ];
        Picture("something round and grey",
            Seen(Pic("⭐", -150, 110, 50), Pic("⭐", 150, 60, 40), Scenic.Oval(0, -10, 250, 250, "#C3CAD6", "#98A3B5")));
        Picture("something with ears", Seen(
            Scenic.Oval(-110, 90, 150, 150, "#C3CAD6", "#98A3B5"), Scenic.Oval(110, 90, 150, 150, "#C3CAD6", "#98A3B5"),
            Scenic.Oval(-110, 90, 90, 90, "#FFB3C6"), Scenic.Oval(110, 90, 90, 90, "#FFB3C6"),
            Scenic.Oval(0, -40, 270, 270, "#C3CAD6", "#98A3B5")));
        foreach (var letter in "BS")
            Picture($"shining {letter}",
                Scenic.Oval(0, 0, 490, 490, "#FFE98A88"),
                Scenic.Oval(0, 0, 400, 400, "#FFF3B8"),
                Text($"{letter}", 330, 0, 0, 700, 700, "#E8590C", weight: 800));
        Picture("something with a nose", Seen(Pic("🐭", 0, 190, 1150)));
    }

    static readonly Word[] words =
    [
        new("tent", "⛺", "We can sleep in the tent.", "Where can we sleep?"),
        new("telescope", "🔭", "I can see the moon with my telescope.", "Where is the telescope?"),
        new("yacht", "🛥️", "The yacht is on the sea.", "Where is the yacht?"),
        new("spy", Spy, "A spy can see everything.", "Who is it? Where is the spy?"),
    ];

    static Node Tent() => Group("tent", -60, -60, 0, 0,
        Outline.Stretched("M50 0 L100 100 L0 100 Z", 0, 0, 860, 640, "#57C568"), Outline.Stretched("M50 0 L100 100 L0 100 Z", 0, -50, 640, 540, "#2F7D4C"));

    // Whoever spies something has the torch, and it writes the letter on the tent.
    public Node V1() => Dialogue(
        ("pip tired sitontheground at -760", "I can't sleep, Fox. Let's play!", "fox sleeps at -300, 🥪 at 180 -290 size .7"),
        ("fox happy eyes at -440", "OK! I spy with my little eye …", "pip happy claps"),
        ("fox proud 🔦 right", "… something beginning with B!", "shining B at -60 -110 size 1.5, pip surprised stands"),
        ("pip happy flies up 130", "Is it a bird?", "🐦 at 330 250, fox laughs"),
        ("fox laughs", "No, it isn't a bird.", "🐦 at 1150 420, pip sad stands down 130"),
        ("pip happy dances", "Is it a bee? Bzz, bzz!", "🐝 at -440 190 size .6, fox scared ears"),
        ("fox surprised points right", "No! It's big, and it's brown. And it's coming here!", "🐝 at -1150 400, bear comes at 640, pip think right"),
        ("pip scared eyes right", "Oh! I can see it!", "fox scared kneels right, bear stands left"),
        ("pip happy jumps right", "It's a bear!", "shining B goes, fox happy cheers right, bear happy waves left"),
        ("bear tired bows left", "Good evening! I can't sleep. Can I play, too?", "fox happy claps right, pip happy waves right"),
        ("bear happy 🔦 left", "I spy with my little eye something beginning with S!", "shining S at -60 -110 size 1.5, fox think right, pip think right"),
        ("fox surprised head right", "Oh no! My sandwich!", "🥪 goes, bear yummy eats 🥪 left, pip laughs right"))
        .In(Mood.Evening)
        .Behind(Tent());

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
            Moment(Does("fox", -430, Pose.SitOnTheGround, Feeling.Tired, right: false), Does("pip", -150, Pose.Point, Feeling.Proud, right: false)),
            Moment(Does("fox", -160, Pose.Kneel, right: false), Does("pip", 110, Pose.PointUp, right: false)),
            Moment(Does("fox", -40, Pose.Jump), Does("pip", 180, Pose.Wave)),
            Moment(Does("fox", 170, Pose.Point, Feeling.Surprised), Does("pip", -70, Pose.Eyes, Feeling.Scared)),
            Moment(Does("fox", -40, Pose.Clap), Does("pip", 240, Pose.Kick)),
            Moment(Does("fox", -40, Pose.Eyes), Does("pip", 180, Pose.Eyes, right: false)),
        ];
        part.itemsList =
        [
            Findable("tent", "⛺", -715, -150, 350).Comes(.3f),
            Findable("telescope", "🔭", -400, -200, 290).Comes(.3f),
            Findable("yacht", "🛥️", 1150, 40, 300).Moves(440, 50, .2f, 2),
            Findable("spy", Spy, 1200, -160, 360).Moves(745, -160, .2f, 1.8f),
            Findable("ball", "⚽", 1100, 150, 160).Moves(410, -265, .2f, .9f),
        ];
        foreach (var (i, thing) in part.itemsList.Index()) Later(thing).Calls(part.ClickItem, i);
        part.problems =
        [
            Ask("I spy something on the sea.", "2"),
            Ask("I spy something beginning with B.", "4"),
            Ask("I spy a bed for Fox and Pip. It's outside!", "0"),
            Ask("I spy somebody with a hat.", "3"),
            Ask("With this I can see the moon. What is it?", "1"),
        ];
        part.asked =
        [
            Moment(Does("fox", -40, Pose.Eyes), Does("pip", 180, Pose.Think, right: false)),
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
                Friend("fox", -40, Pose.Stand, .75f),
                Friend("pip", 180, Pose.Stand, .75f),
                part.itemsList[1], part.itemsList[4],
            },
        }.Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.mainPanel));
    }

    public Node V3() => Tracing(
        ("y", new("yacht", "🛥️", "y, y, yacht!", "")), ("y", new("yes", "👍", "y, y, yes!", "")), ("Y", new("yellow", "🟡", "y, y, yellow!", "")));

    // Mouse sits where the stars come in, and Owl sees her as large as the moon.
    public Node V4()
    {
        var talk = Dialogue(
            ("owl proud at 560", "Look at my new telescope, Mouse!", "🔭 at 120 -90 size 1.5, mouse at -110 60 size .75"),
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

    public Node V5()
    {
        var part = new C3_L19_V5 { firstText = "I spy with my little eye …", lastText = "What is it?" };
        (part.firstClip, part.lastClip) = (Spoken(part.firstText), Spoken(part.lastText));
        (string Name, Sprite Picture)[] things =
        [
            ("tent", "⛺"), ("sun", "☀️"), ("yacht", "🛥️"), ("bear", Doing("bear", Pose.Stand)),
            ("moon", "🌕"), ("apple", "🍎"), ("fish", "🐟"), ("house", "🏠"),
        ];
        string[] asked = ["tent", "bear", "yacht", "fish", "moon", "sun"];
        string Letter(string name) => name[..1].ToUpperInvariant();
        part.problems = [.. asked.Select(name =>
        {
            var question = Ask($"… something beginning with {Letter(name)}.", name, $"No. Listen! It begins with {Letter(name)}.");
            (question._extraQuestion, question._extraAudio) = ($"I can see it! It's the {name}.", Spoken($"I can see it! It's the {name}."));
            return question;
        })];
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        var answers = StageFor(things, Staging.Lanterns);
        part.cardTransList = answers.Cards;
        // What is found lights up, and stays lit.
        foreach (var (card, thing) in answers.Cards.Zip(things))
        {
            card.Name = thing.Name;
            var light = card.Add(Later(Group("light", 0, 0, 0, 0,
                Scenic.Oval(0, 0, 430, 400, "#FFD94A77"),
                Scenic.Oval(0, 0, 350, 330, "#FFE98AAA"))));
            light.Index = 1;
            card["right"].Add(new ComesAlive { Does = light });
        }
        // Owl's magnifying glass shows the letter.
        part.itemsList = [.. asked.Select(name => Group("letter",
            -700, 215, 380, 380,
            Pic("🔍", 0, 0, 380),
            Pill("glass", -42, 44, 236, 236, Color.White, new Springy()),
            Text(Letter(name), 190, -42, 50, 236, 236, Color.Orange, weight: 800)))];
        foreach (var item in part.itemsList[1..]) item.Hide();
        return On(Place.CampSite, Scene(part, [answers.Scenery, Friend("owl", -720, Pose.PointUp, .9f), .. part.itemsList, .. answers.Cards]));
    }

    public Node V6() => SearchWithTorch(
        [
            new("telescope", "🔭", "Here is my telescope!", "It's dark. My telescope! Where is it?"),
            new("sandwich", "🥪", "Yum! My sandwich!", "I'm hungry! Where is my sandwich?"),
            new("tent", "⛺", "There is our tent. Good night!", "I'm tired. Where is our tent?"),
            new("owl", "🦉", "Hoo, hoo! Hello, Owl!", "Hoo, hoo! Who is that?"),
            new("spy", Spy, "Hee, hee! I can see you, spy!", "Somebody is there with a hat and a coat! Find the spy."),
        ],
        Place.CampSite)
        .Placed(
            ("tent", -430, -75, 470),
            ("telescope", -800, -130, 340),
            ("sandwich", -50, -245, 230),
            ("owl", 335, 240, 230),
            ("spy", 740, -120, 410));

    public Node V7() => TapAndSee(words.Asking(
        ("tent", "It's a house that fits in a bag."),
        ("telescope", "The moon looks big in it."),
        ("yacht", "Where is the yacht? Look at the sea!"),
        ("spy", "Shh! Who wears a long coat?")), Then.FliesHome);

    public Node V8() => Closing(StagedIn(Staging.Pond, () => FindSeveral(new C3_L03_V8(),
        [("tent", "⛺"), ("telescope", "🔭"), ("yacht", "🛥️"), ("spy", Spy), ("bee", "🐝"), ("ball", "⚽")],
        ("I spy something beginning with Y.", "yacht"),
        ("I spy something with wings. Bzz!", "bee"),
        ("Where do we sleep tonight?", "tent"),
        ("It has three legs and one long eye.", "telescope"),
        ("I spy somebody, and he spies me!", "spy"),
        ("I spy something white on the sea.", "yacht"),
        ("It's round. Throw it to me!", "ball"),
        ("I want to see the stars. What do I need?", "telescope"),
        ("He walks on his toes, and he looks at everything.", "spy"),
        ("It's small, green and warm at night.", "tent"))), Grows.Sandcastle).Ends("🦀", "I spy somebody with a crown!");
}
