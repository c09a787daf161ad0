using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox has sorted everything by colour, and Bear is brown. Since then he sleeps in bins.
public sealed partial class C11_L04
{
    const float Feet = -400;

    /// <summary>Green, and with a cork: one sees that it is of glass.</summary>
    static readonly string Bottle = Dyed("vinegar", "#4DBB5F");

    static readonly Dictionary<string, (Color Top, Color Bottom, Sprite Sign)> kinds = new()
    {
        ["paper"] = ("#5AA7F2", "#2F6FC9", "📰"), ["glass"] = ("#62CF76", "#2F9A4A", Bottle), ["food"] = ("#B98255", "#7C5232", "🍌"), ["metal"] = ("#FFD44F", "#E0A41F", "🥫"),
        ["red"] = ("#F5756C", "#C23B44", "🍅"), ["black"] = ("#6A7088", "#2B3040", "🎱"), ["white"] = ("#FFFFFF", "#CBD6E6", "🥛"),
    };

    /// <summary>Its lid is up, and whatever is in it sticks out: placed from the middle of its rim.</summary>
    static Node Open(string kind, float x, float size, params IEnumerable<IPiece?> inside) =>
        Group(kind, x, Feet, 0, 0, [.. Lid(kind, size), Group("inside", 0, size * .76f, 0, 0, inside), .. Front(kind, size)]);

    static IEnumerable<Node> Lid(string kind, float size) =>
    [
        Box(0, size * .98f, size * .8f, size * .5f, size * .08f, kinds[kind].Top.Lighter(.15f), kinds[kind].Bottom).Turned(-4),
        Oval(0, size * .76f, size * .78f, size * .16f, "#3A3F52"),
    ];

    static IEnumerable<Node> Front(string kind, float size)
    {
        var (top, bottom, sign) = kinds[kind];
        return
        [
            Oval(-size * .26f, size * .04f, size * .16f, size * .16f, "#3A3F52"), Oval(size * .26f, size * .04f, size * .16f, size * .16f, "#3A3F52"),
            Cut($"M {Point(-size * .42f, 0)} L {Point(size * .42f, 0)} L {Point(size * .33f, size * .7f)} L {Point(-size * .33f, size * .7f)} Z", size * .06f, top, bottom).At(0, size * .76f),
            Box(0, size * .74f, size * .9f, size * .09f, size * .04f, top.Lighter(.2f), top),
            Oval(0, size * .38f, size * .36f, size * .36f, "#FFFFFFC8"), Pic(sign, 0, size * .38f, size * .27f).Floating(),
        ];
    }

    static Node In(Sprite thing, float x, float y, float size, float turn = 0) => Pic(thing, x, y, size).Floating().Turned(turn);

    /// <summary>He looks out of a bin of this size.</summary>
    static Node BearIn(float size, Pose does = Pose.Sleep, Feeling feels = Feeling.Tired) => Friend("bear", 0, does == Pose.Sleep ? Pose.Stand : does, size / 560, -size * .34f).Floating().Feels(does == Pose.Sleep ? Feeling.Asleep : feels);

    /// <summary>After the party its lanterns are still alight.</summary>
    static Node Garden(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Garden, zoom, hour,
    [
        Cord("#6B4A5A", 8, Enumerable.Range(0, 13).Select(i => new Vector2(-1020 + i * 170, 470 - 50 * MathF.Sin(i % 4 * MathF.PI / 4)))),
        .. Enumerable.Range(0, 4).Select(i => Pic("🏮", -680 + i * 680, 360, 170)), .. with,
    ]);

    static Node Leftovers(float x) => AsOne(new[] { "🥫", "🥤", "banana-skin", "old-boot" }.Select((thing, i) => Pic(thing, x + i * 220, -310, 250)));

    public Node V1() => Story(
        ([("owl", "What a lovely party. And what a lot of rubbish!")],
            Garden(1.3f, Mood.Evening, Friend("owl", -640, Pose.Shoulders, 1.5f, Feet), Friend("bear", 560, Pose.SitOnTheGround, 1.4f, -360).Feels(Feeling.Asleep), Pic("💤", 800, 250, 200), Leftovers(-330))),
        ([("fox", "I'll sort it! I'm the fastest!")],
            Garden(1.5f, Mood.Evening, Friend("fox", -900, Pose.Run, 1.8f, Feet).Walks(-330, .1f), Leftovers(160))),
        ([("owl", "Ready? That was one minute!")],
            Garden(1.2f, Mood.Evening, Open("red", -740, 400), Open("food", -370, 400), Open("glass", 0, 400), Open("metal", 370, 400), Friend("owl", 770, Pose.Head, 1.3f, -430).Feels(Feeling.Surprised))),
        ([("fox proud", "Red things here, green things there. Isn't it beautiful?")],
            Garden(1.4f, Mood.Evening,
                Open("red", -560, 600, In("🍅", -110, 60, 240), In(Dyed("🧦", "#E8453C"), 100, 90, 260), In("🍓", 0, 150, 180)),
                Open("glass", 620, 600, In("🥒", -110, 90, 260), In(Bottle, 40, 130, 270), In("🥬", 140, 60, 220)),
                Friend("fox", 30, Pose.Cheer, 1.4f, -420))),
        ([("owl surprised", "You sorted it by colour!")],
            Garden(1.8f, Mood.Evening, Open("red", 360, 760, In("🍅", -160, 70, 300), In(Dyed("🧦", "#E8453C"), 120, 120, 360)), Friend("owl", -420, Pose.Hold, 1.8f, -480, "🍓").Feels(Feeling.Surprised))),
        ([("fox shy", "How many mistakes are there?")],
            Garden(1.6f, Mood.Night, Friend("fox", -160, Pose.Toes, 1.6f, Feet), Friend("owl", 580, Pose.Count, 1.5f, Feet))),
        ([("owl", "Only one, but it's in every bin. Glass goes with glass!")],
            Garden(1.2f, Mood.Night,
                [.. new[] { "red", "food", "glass", "metal" }.Select((kind, i) => Open(kind, -330 + i * 375, 410, In(Bottle, 0, 80, 280, 12))), Friend("owl", -740, Pose.Point, 1.25f, -430).FacingRight()])),
        ([("rabbit worried", "Where's Bear? He was asleep on the grass.")],
            Garden(1.7f, Mood.Night, Pic(Moonlight, 360, -280, 1100).Floating(), Friend("rabbit", -360, Pose.Shoulders, 1.5f, Feet), Pic("pillow", 380, -290, 400))),
        ([("owl", "Shh! The brown bin is snoring.")],
            Garden(1.5f, Mood.Night, Pic(Moonlight, 300, -60, 1300).Floating(), Bin(Brown, 300, 760).Turns(3, .2f, .3f).Turns(-3, .7f, .3f).Turns(3, 1.2f, .3f).Turns(0, 1.7f, .3f),
                Pic("💤", 640, 300, 290).Floating(), Friend("owl", -420, Pose.Hush, 1.6f, Feet))),
        ([("bear", "Fox said that I'm brown.")],
            Garden(1.9f, Mood.Night, Pic(Moonlight, 240, 60, 1500).Floating(), Open("food", 240, 700, BearIn(700, Pose.WakeUp)), Friend("fox", -540, Pose.Stand, 1.5f, Feet).Feels(Feeling.Shy))),
        ([("owl surprised", "And where's Panda?")],
            Garden(1.3f, Mood.Night, Friend("owl", -300, Pose.Eyes, 1.7f, -430), Open("food", 500, 560, BearIn(560)))),
        // He is black and white.
        ([("panda laughs", "Here! It wasn't easy for Fox.")],
            Garden(1.6f, Mood.Night, Pic(Moonlight, 220, 60, 1500).Floating(),
                Group("bins", 0, Feet, 0, 0, AsOne(Lid("black", 480)), AsOne(Lid("white", 480)).At(430, 0)), Friend("panda", 215, Pose.Cheer, 1.5f, -290).Floating(),
                Group("fronts", 0, Feet, 0, 0, AsOne(Front("black", 480)), AsOne(Front("white", 480)).At(430, 0)),
                Friend("fox", -600, Pose.Shoulders, 1.5f, Feet).Feels(Feeling.Shy))));

    public Node V2()
    {
        static Node Tyre(float x, float y, float size = 480) => AsOne(Oval(x, y, size, size, "#4A5062", "#2B3040"), Oval(x, y, size * .56f, size * .56f, "#BFE3F5", "#A5D98A"), Oval(x, y, size * .56f, size * .56f, Color.Clear).Edged(12, "#6A7186"));
        static Node Land(Place place, float zoom, Mood hour = Mood.Day) => Landscape(new(place, hour), zoom, 0, 60 * zoom - 40);
        (string Who, string Line, Node[] Old, Node[] New)[] things =
        [
            ("mei", "Wait! This isn't rubbish. We can use it again!",
                [Land(Place.Garden, 1.5f, Mood.Evening), Friend("mei", -480, Pose.Refuse, 1.6f, Feet), Open("food", 320, 660, BearIn(660), In(Rubbish, 0, 350, 230))], []),
            ("jun", "This old tyre can't go on a car any more. But it can fly!",
                [Land(Place.Playground, 1.3f), Friend("jun", -330, Pose.Push, 1.4f, Feet).AtIt().FacingRight(), Tyre(190, -160)],
                [Land(Place.Garden, 1.3f, Mood.Evening), Near("oak", 60, 180, 1300), Cord("#C99B5E", 14, new(-30, 560), new(-30, 60)),
                    Cord("#C99B5E", 14, new(230, 560), new(230, 60)), Tyre(100, -70), Friend("mei", 100, Pose.Sit, 1.1f, -150).Feels(Feeling.Laughs).Floating(),
                    Friend("jun", -640, Pose.Clap, 1.2f, Feet)]),
            ("mei", "The jam is in Bear. The jar is empty!",
                [Land(Place.Kitchen, 1.4f), Friend("mei", -480, Pose.Shrug, 1.3f, Feet), Pic("🫙", 60, -130, 500), Friend("bear", 600, Pose.Stand, 1.3f, Feet).Feels(Feeling.Yummy)],
                [Landscape(new(Place.Kitchen, Mood.Night), 1.6f, 0, 50), Pic(Moonlight, 60, -60, 1500).Floating(), Pic("🫙", 60, -90, 640), Pic("🕯️", 60, -130, 400).Floating(),
                    Friend("mei", -480, Pose.Clap, 1.4f, Feet), Friend("bear", 620, Pose.Stand, 1.4f, Feet).Feels(Feeling.Yummy)]),
            ("jun", "A big piece of cardboard, scissors, and five minutes …",
                [Land(Place.Room, 1.5f, Mood.Rain), Friend("jun", -440, Pose.Hold, 1.4f, Feet, "✂️"), Pic(Cardboard, 300, -80, 680)],
                [Landscape(new(Place.Space), 1.2f), Pic("cardboard-rocket", 200, 30, 900).Floating().Bobs(0, 60, .2f), Friend("jun", -520, Pose.Cheer, 1.35f, Feet).Behind(Pic("space-helmet", 0, 0, 0), .1f, 1.35f)]),
            ("mei", "It's too small for Dad now. Not for tomatoes!",
                [Land(Place.Bedroom, 1.4f), Friend("dad", 330, Pose.Shrug, 1.35f, Feet).Feels(Feeling.Shy), Pic("t-shirt-striped", 330, -20, 230).Floating(), Friend("mei", -420, Pose.Laugh, 1.25f, Feet)],
                [Land(Place.Market, 1.4f), Pic("🍅", 130, 120, 260).Floating(), Pic("🍅", 320, 150, 260).Floating(), Pic("🥕", 470, 130, 260).Floating(), Pic("t-shirt-striped", 300, -110, 680), Friend("mei", -440, Pose.Cheer, 1.35f, Feet)]),
            ("jun", "The other one is lost. This one gets a new job.",
                [Land(Place.Street, 1.6f, Mood.Rain), Friend("jun", -420, Pose.Think, 1.35f, Feet), Pic("old-boot", 280, -150, 560)],
                [Land(Place.Garden, 1.6f), Pic("🌷", 220, 180, 430).Floating(), Pic("🌼", 400, 130, 330).Floating(), Pic("old-boot", 280, -150, 560), Friend("jun", -440, Pose.Water, 1.35f, Feet)]),
            ("mei", "Use old news again: it keeps the sun off Grandpa.",
                [Land(Place.Park, 1.3f), Friend("mei", -500, Pose.Hold, 1.25f, Feet, "📰"), Friend("grandpa", 260, Pose.Eyes, 1.4f, Feet), Pic("☀️", 700, 300, 330).Floating()],
                [Land(Place.Park, 1.5f), Friend("grandpa", 160, Pose.Wave, 1.25f, Feet, wears: "paper-hat").Feels(Feeling.Proud), Pic("☀️", 700, 300, 330).Floating(), Friend("mei", -480, Pose.Clap, 1.25f, Feet)]),
        ];
        var part = new C11_L04_V2 { doubleStart = 1 };
        Tell(part, [.. things.Select(t => (t.Who, t.Line))]);
        return On(Place.Playground, Scene(part, things.Select((t, i) =>
        {
            var page = Page(Place.Playground, Whole("old", t.Old), Later(Whole("new", t.New)));
            return i == 0 ? page : Later(page);
        })));

        static Node Whole(string name, Node[] with) => new Node(name) { With = { with } }.Fill();
    }

    // Wherever a lid goes up, somebody was asleep.
    public Node V4()
    {
        static Node Shut(string name, float x, float size = 440) => AsOne(
            Pic(name switch { "paper" => Blue, "glass" => Green, "food" => Brown, _ => Yellow }, x, Feet + size * .47f, size), Pic(kinds[name].Sign, x, Feet + size * .42f, size * .26f).Floating(),
            Text(name, 56, x, Feet + size * .15f, size, 66, Color.White, weight: 800));
        static Node Page(Place place, Mood mood, string right, string others, string who, Sprite thing)
        {
            var brings = Friend(who, -650, Pose.Hold, 1.25f, Feet, thing).FacingRight();
            string[] bins = [.. others.Split(','), right];
            return View(place, 1.3f, mood, [brings, .. bins.Order().Select((name, i) =>
            {
                var x = -190 + i * 430;
                return Spot(name, x, Feet + 210, 420, 430, Shut(name, x),
                    name == right ? [new Instead { of = brings }, Friend(who, -650, Pose.Clap, 1.25f, Feet).FacingRight(), Open(name, x, 470, BearIn(470, Pose.Cheer, Feeling.Surprised), In(thing, 0, 500, 210).Moves(0, 400, .1f, .4f))] : [Shut(name, x)]);
            })]);
        }
        return new C11_L04_V4().AsksOnPages(
            [
                ("owl", "Letters and cardboard go in here.", Kit.Page(Place.Street,
                    Open("paper", 330, 620, In("✉️", -120, 130, 260), In(Cardboard, 120, 130, 330)), Friend("owl", -400, Pose.Point, 1.35f))),
                ("owl", "Clink! This one likes bottles.", View(Place.Street, 1.4f, Mood.Day,
                    Open("glass", 300, 680, In(Bottle, 0, 420, 300).Moves(0, 80, .3f, .5f), In("🫙", 170, 90, 260)), Friend("owl", -440, Pose.Listen, 1.4f, Feet))),
                ("owl", "Worms love this one. They make earth.", View(Place.Garden, 1.6f, Mood.Day,
                    Open("food", 300, 680, In("🍎", -170, 50, 230), Friend("🪱", 0, Pose.Cheer, .9f, 0).Floating(), Friend("🪱", 190, Pose.Wave, .7f, 0).Floating()), Friend("owl", -440, Pose.Nose, 1.4f, Feet))),
                ("owl", "And this one sounds like a drum.", View(Place.Street, 1.5f, Mood.Evening,
                    Open("metal", 300, 680, In("🥫", -100, 90, 260), In("🥄", 130, 130, 300)), Friend("owl", -440, Pose.Drum, 1.35f, Feet))),
            ],
            new("Fox has eaten a banana. Which bin does the skin go in?", "food", Page(Place.Street, Mood.Day, "food", "paper,metal", "fox", "banana-skin"),
                "Yes. You should put it in the food bin, for the worms.") { Wrong = "It was food. Who likes old food?" },
            new("Which bin does an empty jam jar go in?", "glass", Page(Place.Garden, Mood.Evening, "glass", "food,paper", "rabbit", "🫙"), "Right. We recycle it, and it's a new jar.") { Wrong = "You can look through it. What's it made of?" },
            new("Pip has read her old comic ten times.", "paper", Page(Place.Park, Mood.Rain, "paper", "glass,metal", "pip", "comic"), "Good. You should put it in the paper bin. Bear can read it there.") { Wrong = "It has pages. What are pages made of?" },
            new("The tomato soup came in a can.", "metal", Page(Place.Kitchen, Mood.Day, "metal", "paper,food", "mum", "🥫"), "Right! You should put cans in the metal bin.") { Wrong = "Knock on it. Ping! It isn't glass." },
            new("Grandma's shoes came in a cardboard box. Which bin?", "paper", Page(Place.Street, Mood.Night, "paper", "glass,food", "grandma", "📦"), "Yes, cardboard is thick paper. Good night, Bear!") { Wrong = "Cardboard is paper, too." });
    }

    // It hangs from a shelf, and the moon looks in.
    static Node InTheSock(float zoom, Mood hour, Node mouse, params IEnumerable<IPiece?> with) => View(Place.Bedroom, zoom, hour,
        [Pic(Moonlight, 200, 0, 1700).Floating(), Plank(300, 440, 900, 44), Cord("#8A5A3C", 12, new(190, 430), new(140, 130)), Cord("#8A5A3C", 12, new(450, 430), new(500, 130)), mouse.Floating(), Pic(Sock, 200, -140, 800).Floating(), .. with]);

    public Node V5() => TalkInPictures(
        InTheSock(1.9f, Mood.Night, Friend("mouse", 320, Pose.Stand, 1.15f, -80).Feels(Feeling.Asleep), Pic("💤", 0, 300, 230).Floating()),
        ("mum", "This sock has a hole. It's rubbish.",
            View(Place.LivingRoom, 1.7f, Mood.Day, Pic("🗑️", 560, -130, 560), Friend("mum", -160, Pose.Hold, 1.8f, -560, Holed))),
        ("mouse", "Stop! You should use it again!",
            View(Place.LivingRoom, 2.2f, Mood.Day, Pic(Holed, 390, 150, 620).Floating().Turned(-14), Pic("🗑️", 400, -210, 660), Friend("mouse", -420, Pose.Refuse, 2, -480).FacingRight())),
        ("mum surprised", "A sock with a hole? What for?",
            View(Place.LivingRoom, 1.5f, Mood.Evening, Friend("mum", -200, Pose.Hold, 1.6f, -460, Holed).Feels(Feeling.Surprised), Friend("mouse", 520, Pose.Cheer, 1.2f, Feet))),
        ("mouse content", "Good night!",
            InTheSock(1.5f, Mood.Evening, Friend("mouse", 320, Pose.Wave, 1.15f, -80))),
        ("mum laughs", "Now I know what the hole is for.",
            InTheSock(1.7f, Mood.Night, Friend("mouse", 320, Pose.Stand, 1.15f, -80).Feels(Feeling.Asleep), Friend("mum", -560, Pose.Laugh, 1.6f, -500))));
}
