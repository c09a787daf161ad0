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
        ["paper"] = ("#5AA7F2", "#2F6FC9", "📰"), ["glass"] = ("#62CF76", "#2F9A4A", Bottle), ["food"] = ("#B98255", "#7C5232", "🍌"), ["metal"] = ("#FFD44F", "#E0A41F", "🥫"), ["red"] = ("#F5756C", "#C23B44", "🍅"),
    };

    /// <summary>Its lid is up, and whatever is in it sticks out: placed from the middle of its rim.</summary>
    static Node Open(string kind, float x, float size, params IEnumerable<IPiece?> inside)
    {
        var (top, bottom, sign) = kinds[kind];
        return Group(kind, x, Feet, 0, 0,
            Box(0, size * .98f, size * .8f, size * .5f, size * .08f, top.Lighter(.15f), bottom).Turned(-4),
            Oval(0, size * .76f, size * .78f, size * .16f, "#3A3F52"),
            Group("inside", 0, size * .76f, 0, 0, inside),
            Oval(-size * .26f, size * .04f, size * .16f, size * .16f, "#3A3F52"), Oval(size * .26f, size * .04f, size * .16f, size * .16f, "#3A3F52"),
            Cut($"M {Point(-size * .42f, 0)} L {Point(size * .42f, 0)} L {Point(size * .33f, size * .7f)} L {Point(-size * .33f, size * .7f)} Z", size * .06f, top, bottom).At(0, size * .76f),
            Box(0, size * .74f, size * .9f, size * .09f, size * .04f, top.Lighter(.2f), top),
            Oval(0, size * .38f, size * .36f, size * .36f, "#FFFFFFC8"), Pic(sign, 0, size * .38f, size * .27f).Floating());
    }

    static Node In(Sprite thing, float x, float y, float size, float turn = 0) => Pic(thing, x, y, size).Floating().Turned(turn);

    /// <summary>He looks out of a bin of this size.</summary>
    static Node BearIn(float size, Pose does = Pose.Sleep, Feeling feels = Feeling.Tired) => Friend("bear", 0, does == Pose.Sleep ? Pose.Stand : does, size / 560, -size * .34f).Floating().Feels(does == Pose.Sleep ? Feeling.Asleep : feels);

    static Node Garden(float zoom, params IEnumerable<IPiece?> with) => View(Place.Garden, zoom, Mood.Day, with);

    public Node V1() => Story(
        ([("owl", "What a lovely party. And what a lot of rubbish!")],
            Garden(1.2f, Friend("bear", 400, Pose.Sleep, .95f, -290), Friend("owl", -600, Pose.Shoulders, 1.3f, Feet), Pic("banana-skin", -270, -310, 230), Pic("old-boot", -20, -290, 260), Pic(Bottle, 250, -340, 220).Turned(80), Pic("🥫", 480, -330, 190), Pic("🥤", 730, -310, 230), Pic("🎈", 800, 130, 260).Floating())),
        ([("fox", "I'll sort it! I'm the fastest!")],
            Garden(1.4f, Friend("fox", -900, Pose.Run, 1.4f, Feet).Walks(-260, .1f), Pic("banana-skin", 130, -310, 230), Pic("🥫", 370, -300, 230), Pic("old-boot", 620, -270, 280), Pic("🥤", 840, -290, 250))),
        ([("owl", "Ready? That was one minute!")],
            Garden(1, Open("red", -660, 400), Open("food", -300, 400), Open("glass", 60, 400), Open("metal", 420, 400), Friend("owl", 790, Pose.Think, 1.1f, Feet).Feels(Feeling.Surprised))),
        ([("fox proud", "Red things here, green things there. Isn't it beautiful?")],
            Garden(1.3f,
                Open("red", -500, 560, In("🍅", -110, 60, 240), In(Dyed("🧦", "#E8453C"), 100, 90, 260), In("🍓", 0, 150, 180)),
                Open("glass", 560, 560, In("🥒", -110, 90, 260), In(Bottle, 40, 130, 270), In("🥬", 140, 60, 220)),
                Friend("fox", 30, Pose.Cheer, 1.3f, Feet))),
        ([("owl surprised", "You sorted it by colour!")],
            Garden(1.6f, Open("red", 330, 680, In("🍅", -160, 70, 270), In(Dyed("🧦", "#E8453C"), 120, 120, 330)), Friend("owl", -420, Pose.Hold, 1.5f, Feet, "🍓").Feels(Feeling.Surprised))),
        ([("fox shy", "How many mistakes are there?")],
            Garden(1.4f, Friend("fox", -60, Pose.Toes, 1.5f, Feet), Friend("owl", 600, Pose.Count, 1.2f, Feet))),
        ([("owl", "Only one, but it's in every bin. Glass goes with glass!")],
            Garden(1.1f,
                [.. new[] { "red", "food", "glass", "metal" }.Select((kind, i) => Open(kind, -360 + i * 370, 400, In(Bottle, 0, 80, 260, 12))), Friend("owl", -770, Pose.Point, 1.05f, Feet).FacingRight()])),
        ([("rabbit worried", "Where's Bear? He was asleep on the grass.")],
            Garden(1.5f, Friend("rabbit", -300, Pose.Shoulders, 1.35f, Feet), Oval(360, -330, 640, 100, "#5FA84C"), Pic("pillow", 220, -260, 300))),
        ([("owl", "Shh! The brown bin is snoring.")],
            Garden(1.3f, Bin(Brown, 280, 640).Turns(3, .2f, .3f).Turns(-3, .7f, .3f).Turns(3, 1.2f, .3f).Turns(0, 1.7f, .3f), Pic("💤", 560, 330, 270).Floating(), Friend("owl", -420, Pose.Hush, 1.4f, Feet))),
        ([("bear", "Fox said that I'm brown.")],
            Garden(1.7f, Open("food", 220, 640, BearIn(640, Pose.WakeUp)), Friend("fox", -520, Pose.Stand, 1.3f, Feet).Feels(Feeling.Shy))),
        ([("owl surprised", "And where's Panda?")],
            Garden(1.2f, Friend("owl", -300, Pose.Eyes, 1.45f, Feet), Open("food", 480, 520, BearIn(520)))),
        ([("panda laughs", "Here! It wasn't easy for Fox.")],
            Garden(1.5f, Friend("panda", 135, Pose.Cheer, 1.35f, -300), Box(-30, -260, 330, 330, 40, "#4A4F60", "#2B3040"), Box(-30, -90, 370, 46, 20, "#5B6075"), Box(310, -260, 330, 330, 40, "#FFFFFF", "#D9E0EA"), Box(310, -90, 370, 46, 20, "#FFFFFF", "#EEF2F7"),
                Friend("fox", -560, Pose.Shoulders, 1.25f, Feet).Feels(Feeling.Shy))));

    public Node V2()
    {
        static Node Tyre(float x, float y, float size = 480) => AsOne(Oval(x, y, size, size, "#4A5062", "#2B3040"), Oval(x, y, size * .56f, size * .56f, "#BFE3F5", "#A5D98A"), Oval(x, y, size * .56f, size * .56f, Color.Clear).Edged(12, "#6A7186"));
        static Node Land(Place place, float zoom) => Landscape(new(place), zoom, 0, 60 * zoom - 40);
        (string Who, string Line, Node[] Old, Node[] New)[] things =
        [
            ("mei", "Wait! This isn't rubbish. We can use it again!",
                [Land(Place.Garden, 1.3f), Friend("mei", -500, Pose.Refuse, 1.35f, Feet), Open("food", 300, 640, BearIn(640), In(Rubbish, 0, 340, 230))], []),
            ("jun", "This old tyre can't go on a car any more. But it can fly!",
                [Land(Place.Playground, 1.3f), Friend("jun", -330, Pose.Push, 1.4f, Feet).AtIt().FacingRight(), Tyre(190, -160)],
                [Land(Place.Garden, 1.3f), Near("oak", 60, 180, 1300), Cord("#C99B5E", 14, new(-30, 560), new(-30, 60)), Cord("#C99B5E", 14, new(230, 560), new(230, 60)), Tyre(100, -70), Friend("mei", 100, Pose.Sit, 1.1f, -150).Feels(Feeling.Laughs).Floating(), Friend("jun", -640, Pose.Clap, 1.2f, Feet)]),
            ("mei", "The jam is in Bear. The jar is empty!",
                [Land(Place.Kitchen, 1.4f), Friend("mei", -480, Pose.Shrug, 1.3f, Feet), Pic("🫙", 60, -130, 500), Friend("bear", 600, Pose.Stand, 1.3f, Feet).Feels(Feeling.Yummy)],
                [Landscape(new(Place.Kitchen, Mood.Night), 1.6f, 0, 50), Pic("soft light", 130, 20, 1300).Floating(), Pic("🕯️", 130, -110, 330).Floating(), Pic("🫙", 130, -90, 640), Friend("mei", -480, Pose.Clap, 1.3f, Feet)]),
            ("jun", "A big piece of cardboard, scissors, and five minutes …",
                [Land(Place.Room, 1.4f), Friend("jun", -440, Pose.Hold, 1.4f, Feet, "✂️"), Pic(Cardboard, 300, -80, 680)],
                [Landscape(new(Place.Space), 1.2f), Pic("cardboard-rocket", 200, 30, 900).Floating().Bobs(0, 60, .2f), Friend("jun", -520, Pose.Cheer, 1.35f, Feet, wears: "space-helmet")]),
            ("mei", "It's too small for Dad now. Not for tomatoes!",
                [Land(Place.Bedroom, 1.4f), Friend("dad", 330, Pose.Shrug, 1.35f, Feet).Feels(Feeling.Shy), Pic("t-shirt-striped", 330, -20, 230).Floating(), Friend("mei", -420, Pose.Laugh, 1.25f, Feet)],
                [Land(Place.Market, 1.4f), Pic("🍅", 130, 120, 260).Floating(), Pic("🍅", 320, 150, 260).Floating(), Pic("🥕", 470, 130, 260).Floating(), Pic("t-shirt-striped", 300, -110, 680), Friend("mei", -440, Pose.Cheer, 1.35f, Feet)]),
            ("jun", "The other one is lost. This one gets a new job.",
                [Land(Place.Street, 1.5f), Friend("jun", -420, Pose.Think, 1.35f, Feet), Pic("old-boot", 280, -150, 560)],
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
            new("Fox has eaten a banana. Which bin does the skin go in?", "food", Page(Place.Street, Mood.Day, "food", "paper,metal", "fox", "banana-skin"), "Yes. You should put it in the food bin, for the worms.") { Wrong = "It was food. Who likes old food?" },
            new("Which bin does an empty jam jar go in?", "glass", Page(Place.Garden, Mood.Day, "glass", "food,paper", "rabbit", "🫙"), "Right. We recycle it, and it's a new jar.") { Wrong = "You can look through it. What's it made of?" },
            new("Pip has read her old comic ten times.", "paper", Page(Place.Park, Mood.Evening, "paper", "glass,metal", "pip", "comic"), "Good. You should put it in the paper bin. Bear can read it there.") { Wrong = "It has pages. What are pages made of?" },
            new("The tomato soup came in a can.", "metal", Page(Place.Kitchen, Mood.Day, "metal", "paper,food", "mum", "🥫"), "Right! You should put cans in the metal bin.") { Wrong = "Knock on it. Ping! It isn't glass." },
            new("Grandma's shoes came in a cardboard box. Which bin?", "paper", Page(Place.Street, Mood.Night, "paper", "glass,food", "grandma", "📦"), "Yes, cardboard is thick paper. Good night, Bear!") { Wrong = "Cardboard is paper, too." });
    }

    public Node V5() => TalkInPictures(
        View(Place.Bedroom, 1.8f, Mood.Night, Friend("mouse", 240, Pose.Stand, 1.2f, -90).Floating().Feels(Feeling.Asleep), Pic(Sock, 130, -60, 800).Floating(), Pic("💤", 560, 330, 230).Floating()),
        ("mum", "This sock has a hole. It's rubbish.",
            View(Place.LivingRoom, 1.5f, Mood.Day, Friend("mum", -480, Pose.Point, 1.45f, Feet).FacingRight(), Pic(Holed, 330, -10, 780).Floating())),
        ("mouse", "Stop! You should use it again!",
            View(Place.LivingRoom, 2, Mood.Day, Pic(Holed, 260, 0, 860).Floating(), Friend("mouse", -480, Pose.Refuse, 1.8f, Feet).FacingRight())),
        ("mum surprised", "A sock with a hole? What for?",
            View(Place.LivingRoom, 1.3f, Mood.Evening, Friend("mum", -60, Pose.Hold, 1.5f, Feet, Holed).Feels(Feeling.Surprised), Friend("mouse", 600, Pose.Cheer, 1.1f, Feet))),
        ("mouse content", "Good night!",
            View(Place.Bedroom, 1.6f, Mood.Evening, Friend("mouse", 220, Pose.Wave, 1.3f, -90).Floating(), Pic(Sock, 100, -70, 840).Floating())),
        ("mum laughs", "Now I know what the hole is for.",
            View(Place.Bedroom, 2.2f, Mood.Night, Friend("mum", -560, Pose.Laugh, 1.3f, Feet), Friend("mouse", 415, Pose.Stand, 1.3f, -110).Floating().Feels(Feeling.Asleep), Pic(Sock, 300, -90, 840).Floating())));
}
