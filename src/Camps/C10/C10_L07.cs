using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Pip's bed flies to the year 2100. Robots can do everything there but one thing, and that's what Pip can do.</summary>
public sealed partial class C10_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The city of tomorrow", "🌆");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.FutureCity,
        Place.Kitchen,
        Place.Beach,
        Place.LivingRoom,
        Place.Hills,
        Place.Laboratory,
        Place.FutureCity,
        Place.FutureCity,
    ];

    public override string[] Hosts => ["pip", "owl", "robot", "pip", "grandpa", "bear", "robot", "pip", "pip"];

    public override Word[] Words =>
    [
        new("future", Future, "The future is all the days that aren't here yet.", "Tomorrow lives there, and next year, too."),
        new("flying car", Car, "A flying car will never wait at a red light.", "It has wheels and wings. What is it?"),
        new("underwater", Underwater, "Will people live underwater? Yes, next door to the fish!", "Where will you need a snorkel in bed?"),
        new("deliver", Deliver, "Robots will deliver our post.", "The parcel is at the shop, but you're at home. What will the robot do?"),
        new("electric", Electric, "Electric cars won't need drivers. They'll only need a plug.", "No petrol, no smoke, no noise! What is this car?"),
        new("roof garden", Roof, "In a roof garden the tomatoes live upstairs.", "Where can you pick apples above the street?"),
    ];

    public override Phrase[] Phrases => ["Will people live underwater?", ("Robots will cook.", "🤖"), ("Cars won't need drivers.", "🚗")];

    public override Phrase[] Tale => ["Pip dreams of the year 2100.", "Robots do all the work, but none of them can tell a bedtime story."];

    const string Future = "future", Car = "flying-car", Underwater = "house under the sea", Deliver = "robot with a parcel",
        Electric = "car with a plug", Roof = "garden on a roof", People = "two people", Children = "two children";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Future, () =>
        [
            Group("town", 0, 0, 590, 590, new Mask { Radius = 60 }, Group("place", 0, 0, 1050, 590, new Backdrop(Place.FutureCity))),
            Sign2100(0, -200, 400),
        ]);
        Sprite.Paint(Car, () => [Pic("☁️", -150, -190, 300), Pic("scenery/flying car", 0, 20, 600), Pic("☁️", 170, -240, 240)]);
        Sprite.Paint(Underwater, () =>
        [
            Group("sea", 0, 0, 590, 590, new Mask { Radius = 60 }, Group("place", 0, 0, 1050, 590, new Backdrop(Place.UnderSea))),
            GlassHouse(0, -70, 470, Pic("🏠", 0, -20, 300)),
            Pic("🐠", -190, 210, 130),
        ]);
        Sprite.Paint(Deliver, () =>
        [
            Friend("robot", -140, Pose.Hold, .92f, -280, holds: "📦").FacingRight(),
            Friend("mei", 175, Pose.Cheer, .82f, -280),
        ]);
        Sprite.Paint(Electric, () => [Cable(new(190, 10), new(262, -90), new(200, -230), new(-40, -220)), Pic("🚙", 0, 70, 540), Pic("🔌", -130, -205, 220), Pic("⚡", 20, 250, 190)]);
        Sprite.Paint(Roof,
            () => [Flat("wall", 0, -190, 540, 220, "#F2B28C", 20), .. SideBySide(3, 160).Select(x => Flat("window", x, -200, 100, 110, "#BDE8FF", 16)), Deck(0, -70, 590, 60),
                Pic("🌳", -160, 120, 340), Pic("🍅", 10, 10, 110), Pic("🌳", 170, 110, 320)]);
        Sprite.Paint(People, () => [Friend("mum", -135, Pose.Stand, .86f, -270), Friend("dad", 135, Pose.Stand, .86f, -270), Friend("mei", 0, Pose.Stand, .6f, -290)]);
        Sprite.Paint(Children, () => [Friend("mei", -150, Pose.Stand, 1, -260), Friend("jun", 150, Pose.Stand, 1, -260)]);
    }

    static Node Cable(params Vector2[] points) => Scenic.Cord("#24406B", 20, points);

    static Backdrop City(Mood hour = Mood.Day) => new(Place.FutureCity, hour);

    static Node Sign2100(float x, float y, float width) =>
        Panel("board", x, y, width, width * .4f, "#24406B", Text("2100", width * .33f, 0, 0, width, width * .4f, Color.White, weight: 800)).Edged(width * .03f, "#FFC93C");

    /// <summary>The same on two posts.</summary>
    static Node Signpost(float x, float y, float width, float foot) =>
        AsOne([.. new[] { -.36f, .36f }.Select(side => Flat("post", x + side * width, (y + foot) / 2, width * .05f, y - foot, "#8CA0C4", 8)), Sign2100(x, y, width)]);

    static Node AppleTree(float x, float y, float size) => AsOne([Pic("🌳", x, y, size), .. Apples(x, y, size)]);

    static IEnumerable<Node> Apples(float x, float y, float size) =>
        new Vector2[] { new(-.26f, .1f), new(-.06f, .27f), new(.04f, .05f), new(.25f, .14f) }.Select(at => Pic("🍎", x + at.X * size, y + at.Y * size, size * .17f).Floating());

    /// <summary>People live in it below the sea.</summary>
    static Node GlassHouse(float x, float y, float size, params IEnumerable<IPiece?> inside) => Group("glass house", x, y, 0, 0,
    [
        Scenic.Oval(0, 0, size, size, "#F3FCFF90", "#BDE8FF70"),
        .. inside,
        Scenic.Gleam(new(size, size), .86f, size * .035f),
        Scenic.Oval(0, -size * .44f, size * .62f, size * .13f, "#F4F7FF", "#B9C7E6"),
    ]);

    /// <summary>Whoever sits in it is behind its door. The wheel turns by itself.</summary>
    static Node FlyingCar(float x, float y, float size, params IEnumerable<Node> riders) => Group("flying car", x, y, 0, 0,
        [Pic("scenery/flying car", 0, 0, size), Pic("scenery/steering wheel", size * -.1f, size * .035f, size * .115f).Floating().Wobbles(25, .4f, .4f).Wobbles(25, 2, .4f), .. riders, Pic("scenery/flying car front", 0, 0, size)]);

    /// <summary>The edge of a flat roof.</summary>
    static Node Deck(float x, float y, float width, float height) => Flat("edge", x, y, width, height, "#C9764F", 14);

    /// <summary>High above the street: only the tops of the towers are seen behind a roof on which something grows.</summary>
    static Node OnTheRoof(Mood hour, params IEnumerable<IPiece?> there) => View(City(hour), 1.5f, 0, -260,
        [Scenic.Stretched("scenery/boards", 0, -410, 1924, 262), Deck(0, -268, 1924, 44), .. there]);

    /// <summary>A house is seen from its upper windows on, and what grows on top of it.</summary>
    static Node HouseTop(Mood hour, params IEnumerable<IPiece?> there) => View(City(hour), 1.5f, 0, -260,
    [
        Flat("house", 0, -360, 1600, 420, "#F2B28C", 20),
        .. SideBySide(5, 320).Select(x => Flat("window", x, -280, 170, 130, "#BDE8FF", 16)),
        Deck(0, HouseRoof - 25, 1700, 50),
        .. there,
    ]);

    const float HouseRoof = -150;

    /// <summary>They stand in the earth, with their leaves up.</summary>
    static Node Carrots(float x, float y, int count) => AsOne(
        [.. SideBySide(count, 190).Select(side => Pic("🥕", x + side, y + 162, 260).Turned(45)), Flat("bed", x, y + 60, count * 190 + 100, 120, "#7A5133", 30)]);

    static Node TomatoPlant(float x, float y) => AsOne(
        [Pic("bush", x, y, 300), .. new Vector2[] { new(-70, -10), new(10, 60), new(75, -25) }.Select(at => Pic("🍅", x + at.X, y + at.Y, 90).Floating())]);

    /// <summary>Up in the air, between the highest towers.</summary>
    static Node InTheAir(Mood hour, params IEnumerable<IPiece?> there) => View(City(hour), 1.7f, 120, -370, there);

    static Node Robot(float x, Pose pose, float size = 1, Sprite? holds = null, float y = Ground) => Friend("robot", x, pose, size, y, holds);

    static Node Flat(string name, float x, float y, float width, float height, Color color, float radius, params IEnumerable<IPiece?> with) =>
        Kit.Flat(name, x, y, width, height, color, radius).With(with);

    /// <summary>Pip's own bed, with whoever sits or lies in it.</summary>
    static Node Bed(float x, float y, float size, params IEnumerable<Node> sleepers) => Group("bed", x, y, 0, 0,
        [Pic("scenery/wooden bed", 0, 0, 680 * size), .. sleepers, Pic("scenery/blanket", 146 * size, -8 * size, 350 * size)]);

    public Node V1() => Story(
        ([("pip tired", "Goodnight, world …")],
            View(new(Place.Bedroom, Mood.Night), 1.3f, -260, 60,
                Pic("✨", 560, 200, 260).Comes(.9f),
                Friend("pip", 60, Pose.SleepInBed, 1.7f, -430).Moves(60, -250, .8f, 1).Turns(5, .8f, .6f).Turns(-3, 1.6f, 1).Moves(90, -200, 2, 2),
                Pic("✨", -480, 60, 190).Comes(1.3f),
                Pic("⭐", 330, 330, 120).Comes(1.1f)).Bare(Furnishing.Bed)),
        ([("pip surprised", "Where am I? Is this the future?")],
            Page(City(),
                Signpost(-560, 230, 480, -300),
                Bed(120, -190, 1.35f, Friend("pip", -190, Pose.Cheer, 1.25f, -130).Feels(Feeling.Surprised)),
                Robot(770, Pose.Wave, .9f))),
        ([("robot happy", "Welcome, Pip! We robots cook, clean and deliver everything.")],
            View(City(), 1.4f, 160, 60,
                Robot(-640, Pose.Cook, 1.15f, y: -400),
                Robot(-30, Pose.Sweep, 1.15f, y: -400).FacingRight(),
                Robot(660, Pose.Carry, 1.15f, y: -400))),
        ([("pip surprised", "A flying car! But where's the driver?")],
            InTheAir(Mood.Day,
                FlyingCar(1500, 380, 1250).Moves(230, 60, .1f, 1.3f),
                Friend("pip", -640, Pose.PointUp, 1.5f, -640).FacingRight())),
        ([("robot laughs", "It's electric, and it knows the way. It only asks for music.")],
            InTheAir(Mood.Evening,
                FlyingCar(300, 10, 1350, Friend("pip", 90, Pose.Cheer, .8f, -110).InAHole()).Bobs(0, 50, .4f, .6f).Bobs(0, 50, 1.7f, .6f),
                Pic("🎶", -60, 300, 230).Comes(.6f).Moves(-160, 370, .7f, 2),
                Robot(-640, Pose.Explain, 1.5f, y: -640).FacingRight())),
        ([("pip happy", "And there are carrots on the roof!")],
            HouseTop(Mood.Day,
                Friend("🐄", 600, Pose.Hold, 1.05f, HouseRoof, "🥕"),
                Friend("pip", -560, Pose.Hold, 1.15f, HouseRoof, "watering-can"),
                Carrots(10, HouseRoof, 3))),
        ([("pip happy", "These people live underwater! The fish look in and wave.")],
            Page(Place.UnderSea,
                Pic("🐙", 720, 60, 430),
                GlassHouse(-60, -10, 1060,
                    Pic("🪟", 0, 210, 260),
                    Furniture("sofa", -190, -330, 1.05f),
                    Friend("mum", -190, Pose.Sit, .78f, -350, "☕"),
                    Friend("pip", 90, Pose.Wave, .8f, -345).FacingRight(),
                    Friend("dad", 300, Pose.Read, .76f, -345)),
                Pic("🐠", -700, 200, 330).Moves(-620, 150, .2f, 1).Moves(-720, 210, 1.3f, 1),
                Pic("🐡", -760, -180, 280))),
        ([("pip tired", "What a day! Who will tell me a bedtime story?")],
            View(City(Mood.Evening), 1.3f, 0, 60,
                Robot(-640, Pose.Shrug, 1.2f, y: -400),
                Bed(0, -210, 1.5f, Friend("pip", -190, Pose.Hold, 1.3f, -140, "🧸").Feels(Feeling.Tired)),
                Robot(700, Pose.Think, 1.2f, y: -400))),
        ([("robot worried", "Once upon a time there was a … a … beep.")],
            View(City(Mood.Evening), 1.8f, 200, 40,
                Robot(-60, Pose.Read, 2, y: -640).Feels(Feeling.Worried),
                Pic("smoke", 60, 440, 260).Comes(1),
                Friend("pip", 690, Pose.Think, 1.4f, -640).Feels(Feeling.Bored))),
        ([("pip friendly", "You can't tell stories? Then sit down. I can!")],
            Page(City(Mood.Evening), [.. Robots(false), Friend("pip", 0, Pose.Explain, 1.25f, -300)])),
        ([("pip", "… and they all lived happily. Goodnight, robots.")],
            Page(City(Mood.Night), [Pic("🌕", -420, 330, 230), .. Robots(true), Friend("pip", 0, Pose.Read, 1.25f, -330)])),
        ([("mum surprised", "Pip, why is the toaster in your bed?")],
            View(new(Place.Bedroom), 1.3f, -260, 60,
                Bed(-160, -200, 1.7f, Friend("pip", -190, Pose.Shrug, 1.35f, -150).Feels(Feeling.Shy)),
                Toaster(130, 95, 290).Turned(-6),
                Friend("mum", 640, Pose.Head, 1.4f, -460)).Bare(Furnishing.Bed)));

    static Node Toaster(float x, float y, float size) => Group("toaster", x, y, 0, 0,
        Pic("🍞", -size * .16f, size * .36f, size * .5f),
        Pic("🍞", size * .16f, size * .36f, size * .5f),
        Scenic.Box(0, 0, size, size * .62f, size * .2f, "#DCE4F2", "#9FB0CE"),
        Scenic.Box(size * .52f, 0, size * .1f, size * .2f, 10, "#E5484D"),
        Scenic.Oval(-size * .18f, size * .05f, size * .11f, size * .14f, Color.Ink),
        Scenic.Oval(size * .18f, size * .05f, size * .11f, size * .14f, Color.Ink),
        Scenic.Stroke($"M {-size * .1f:0} 0 Q 0 {size * .1f:0} {size * .1f:0} 0", size * .03f, Color.Ink).At(0, -size * .06f));

    /// <summary>They sit round Pip, with their lights on or off.</summary>
    static IEnumerable<Node> Robots(bool sleep) =>
    [
        .. new[] { -500f, 500 }.Select(x => Robot(x, Pose.SitOnTheGround, .95f, y: -250).Feels(sleep ? Feeling.Asleep : Feeling.Happy)),
        .. new[] { -770f, 770 }.Select(x => Robot(x, Pose.SitOnTheGround, 1.2f, y: -400).Feels(sleep ? Feeling.Asleep : Feeling.Happy)),
    ];

    public Node V2() => TellAndAsk(Words,
    [
        View(City(), 1.5f, 0, 130, Signpost(65, 75, 560, -400), Friend("pip", 65, Pose.Cheer, .9f, -480)),
        InTheAir(Mood.Day, TrafficLight("red", 290, -480, 440), FlyingCar(-900, 60, 560).Moves(10, 60, .1f, 1.3f)),
        Page(Place.UnderSea,
            GlassHouse(65, -160, 640, Friend("grandpa", 0, Pose.Drink, .9f, -250, "☕")),
            Pic("🐠", 900, 120, 260).Moves(440, 130, .1f, 1.5f)),
        View(new(Place.Garden), 1.3f, -200, 120, Friend("mei", 270, Pose.Clap, .85f, -470), Robot(-600, Pose.Carry, .95f, y: -480).Moves(-90, -480, .1f, 1.4f)),
        View(new(Place.Street), 1.3f, 0, 100, Cable(new(210, -170), new(330, -90), new(350, -330)), Pic("🚙", 30, -150, 640), Pic("🔌", 700, -330, 260).Moves(330, -330, .2f, 1)),
        HouseTop(Mood.Day, [.. SideBySide(3, 230).Select((x, i) => TomatoPlant(x + 65, 20).Comes(.2f + i * .3f)), Flat("bed", 65, -100, 760, 100, "#7A5133", 30)]),
    ],
    [
        // Today's page is still in its hand, and tomorrow's flies ahead.
        View(City(Mood.Night), 1.3f, 0, 60,
            Signpost(-200, 130, 700, -360),
            Robot(470, Pose.Hold, 1.1f, "calendar December 31", -400).Feels(Feeling.Happy),
            Pic("calendar January 1", 420, 60, 210).Floating().Comes(.3f).Moves(200, 330, .4f, 1).Turns(20, .4f, 1)),
        InTheAir(Mood.Evening, FlyingCar(-60, -20, 1080, Friend("🐄", 20, Pose.Cheer, .7f, -120).Floating()).Bobs(0, 70, .3f).Bobs(0, 70, 1)),
        View(Place.UnderSea, 1.2f, Mood.Day, Friend("grandpa", -140, Pose.SleepInBed, 1.3f, -370).Behind(Pic("🤿", 0, 0, 0), 0, .8f), Pic("🫧", -330, 270, 210).Moves(-330, 350, .2f, 1.5f), Pic("🐳", 1300, -40, 400).Floating().Moves(700, -40, .2f, 1.4f)),
        View(Place.Snow, 1.3f, Mood.Day, Pic("scenery/shop front", -600, -30, 660), Robot(-150, Pose.Carry, 1, "🎁", -400), Pic("igloo", 560, -130, 620), Friend("🐧", 370, Pose.Wave, .75f, -420)),
        View(Place.Street, 1.3f, Mood.Night, Pic("🚙", 0, -60, 800), Pic("🔌", 640, -250, 330).Floating().Moves(420, -190, .2f, .6f), Pic("⚡", 0, 330, 260).Floating().Comes(.8f)),
        HouseTop(Mood.Evening, AppleTree(-200, HouseRoof + 300, 620), Friend("🐒", 270, Pose.Hold, .95f, HouseRoof, "🍎")),
    ]);

    public Node V5() => TalkInPictures(
        [
            ("grandpa", "Pip, will there be grandpas in the future?"),
            ("pip happy", "Yes! With electric shoes."),
            ("grandpa happy", "Whee! I'll deliver the newspapers myself!"),
            ("grandma worried", "Will the shoes stop, too?"),
            ("pip shy", "I didn't draw a stop button."),
            ("grandpa surprised", "Then please draw a very soft wall!"),
        ],
        View(new(Place.LivingRoom), 1.3f, 0, 60,
            Friend("grandpa", -420, Pose.Ask, 1.6f, -480).FacingRight(),
            Friend("pip", 420, Pose.Draw, 1.4f, -480)),
        View(new(Place.LivingRoom), 1.6f, -200, 60,
            Panel("paper", 180, 60, 1060, 760, "#FFFDF5",
                Cable(new(40, -275), new(200, -330), new(330, -300), new(380, -130)),
                Pic("🔌", 380, -60, 190),
                OnWheels(-60, -310, 1, Feeling.Happy)).Turned(-3),
            Friend("pip", -650, Pose.Point, 1.5f, -560)),
        Page(Place.Street,
            OnWheels(1250, -350, 1.4f, Feeling.Happy).Moves(-60, -350, .1f, 1.2f).Moves(-160, -350, 1.4f, 2),
            Pic("🗞️", 420, 60, 230).Comes(1.1f).Moves(600, 230, 1.2f, .7f),
            Pic("🗞️", 700, -60, 230).Comes(1.5f).Moves(830, 160, 1.6f, .7f),
            Friend("🐕", 1500, Pose.Run, .9f, -420).Moves(560, -420, .5f, 1.5f)),
        View(new(Place.Street), 1.5f, 200, 40,
            OnWheels(1200, -330, 1.2f, Feeling.Surprised).Moves(400, -330, .1f, 1.2f).Moves(330, -330, 1.3f, 1.5f).Moves(-1300, -330, 2.8f, 1.6f),
            Friend("grandma", -400, Pose.Head, 1.6f, -600).Feels(Feeling.Worried)),
        View(new(Place.Street), 1.9f, -200, 100,
            OnWheels(-1200, -220, .95f, Feeling.Scared).Moves(620, -220, .1f, 1.8f).Moves(1300, -220, 2.6f, 1),
            Friend("pip", 60, Pose.Hold, 2.2f, -760, "✏️")),
        Page(Place.Street,
            Flat("leg", -190, -330, 24, 200, "#B9824F", 8),
            Flat("leg", -30, -330, 24, 200, "#B9824F", 8),
            Panel("paper", -110, -120, 330, 300, "#FFFDF5", Pic("pillow", 0, 0, 270)),
            AsOne(PillowWall(-640).Select((at, i) => Pic("pillow", -110, -120, 330).Comes(.1f + i * .15f).Moves(at.X, at.Y, .1f + i * .15f, .4f))),
            OnWheels(1300, -400, 1.15f, Feeling.Surprised).Moves(650, -400, .1f, 1.8f),
            Friend("pip", 150, Pose.Hold, 1.1f, -440, "✏️")),
        Page(Place.Street,
            AsOne(PillowWall(-420).Select(at => Pic("pillow", at.X, at.Y, 330))),
            Friend("grandpa", -260, Pose.SitOnTheGround, 1.4f, -420).Feels(Feeling.Laughs),
            Friend("pip", 330, Pose.Cheer, 1.2f, -420),
            Friend("grandma", 690, Pose.Clap, 1.2f, -420)));

    /// <summary>A wall to fall into.</summary>
    static IEnumerable<Vector2> PillowWall(float x) =>
        Enumerable.Range(0, 10).Select(i => new Vector2(x + (i % 2 * 2 - 1) * 130 + i / 2 % 2 * 60, -330 + i / 2 * 135));

    /// <summary>Grandpa in electric shoes.</summary>
    static Node OnWheels(float x, float y, float size, Feeling feeling) => Group("on wheels", x, y, 0, 0,
    [
        Friend("grandpa", 0, Pose.Cheer, size, 20 * size).Feels(feeling),
        .. SideBySide(2, 165 * size).Select(side => Pic("🛼", side, 45 * size, 190 * size)),
        .. SideBySide(2, 390 * size).Select(side => Pic("⚡", side, 70 * size, 120 * size).Floating().Wobbles(15, .4f, .4f).Wobbles(15, 1.2f, .4f)),
    ]);

    public Node V6()
    {
        var part = new C10_L07_V6();
        (string Who, string Line, (string Name, Sprite Picture)[] Cards, string Right, string Reply, Node Waits, Node Then)[] asked =
        [
            ("bear", "What can I dig with in the roof garden?",
                [("a towel", "towel"), ("a spade", "spade"), ("an umbrella", "☂️")], "a spade",
                "Good. I like digging near the clouds.",
                OnTheRoof(Mood.Day, Higher(Friend("bear", -330, Pose.Shrug, 1.15f), Carrots(300, -395, 2))),
                OnTheRoof(Mood.Day, Nearer(Friend("bear", -130, Pose.Dig, 1.15f), Carrots(480, -395, 2), Pic("☁️", -800, 250, 420).Moves(-560, 250, 0, 2)))),
            ("mouse", "What will the robot deliver to me?",
                [("cheese", "🧀"), ("a bus", "🚌"), ("a tree", "🌳")], "cheese",
                "It's the only thing that fits.",
                View(new(Place.Garden), 1.3f, -200, 160, Higher(Robot(300, Pose.Carry, 1.15f), Friend("mouse", -300, Pose.Ask, 1.1f))),
                View(new(Place.Garden), 1.3f, -200, 160, Nearer(Robot(330, Pose.Bow, 1.15f), Friend("mouse", -300, Pose.Eat, 1.1f, holds: "🧀")))),
            ("panda", "Where will the flying car stop?",
                [("in the sea", "🌊"), ("in bed", "🛏️"), ("on the roof", Roof)], "on the roof",
                "Then I'll go down the slide.",
                OnTheRoof(Mood.Day, Higher(Pic("🛝", 400, -90, 480), Landing(-330), FlyingCar(-330, 130, 820, Friend("panda", 0, Pose.Shrug, .62f, -20).InAHole()).Bobs(0, 30, .2f, .8f).Bobs(0, 30, 1.8f, .8f))),
                OnTheRoof(Mood.Day, Nearer(Landing(-330), FlyingCar(-330, -150, 820), Pic("🛝", 400, -90, 480), Friend("panda", 320, Pose.SitOnTheGround, .7f, 60).Moves(560, -330, .5f, 1)))),
            ("owl", "Who will live underwater with me?",
                [("a cow", "🐄"), ("a monkey", "🐒"), ("a fish", "🐠")], "a fish",
                "It never says a word. Wonderful!",
                Page(Place.UnderSea, GlassHouse(-230, 20, 860, Friend("owl", 0, Pose.Think, 1.2f, -340))),
                Page(Place.UnderSea, GlassHouse(-230, 20, 860, Friend("owl", 0, Pose.Read, 1.2f, -340)), Pic("🐠", 1200, 60, 480).Moves(510, 60, .1f, .9f))),
            ("fox", "What will my electric bike drink?",
                [("milk", "🥛"), ("nothing", "plain-bowl"), ("soup", "soup")], "nothing",
                "So I can have the soup.",
                View(new(Place.Park, Mood.Evening), 1.3f, -200, 160, Higher(Cable(new(150, -210), new(330, -150), new(420, -330)), Friend("fox", 0, Pose.RideABike, 1.1f), Pic("🔋", 170, -170, 170).Floating(), Pic("🔌", 420, -310, 230))),
                View(new(Place.Park, Mood.Evening), 1.3f, -200, 160, Nearer(Cable(new(430, -160), new(200, -120), new(90, -330)), Pic("🚲", 430, -170, 560), Pic("🔋", 430, -150, 170).Floating(), Pic("🔌", 90, -310, 230), Friend("fox", -300, Pose.Eat, 1.15f, holds: "soup")))),
        ];
        part.problems = [.. asked.Select(a => a.Who.Asks(a.Line, a.Right))];
        part.objarray = [.. asked.Select(a => Later(new Node("page") { With = { a.Waits, Later(a.Then) } }.Fill()))];
        part.cardObjarray = [.. asked.Select((a, i) => Later(Group("cards", 725, 0, 0, 0, a.Cards.Zip(SideBySide(3, -262), (c, y) =>
        {
            var card = CardNode(c.Name, 400, 244, 0, y - 20);
            card["face"].Add(Text(c.Name, 56, 0, -76, 380, weight: 800));
            card["face"]["Image"].Fill(34).At(0, 36);
            if (c.Name == a.Right) card["right"].Add(new ComesAlive { Waits = a.Waits, Does = a.Then });
            a.Then.Add(new Instead { of = card });
            return card;
        }))))];
        part.cardTransList = [.. part.cardObjarray.SelectMany(set => set.Children)];
        part.cards = [.. asked.SelectMany(a => a.Cards.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = c.Picture,
            _rightdescription = a.Reply,
            _rightaudio = c.Name == a.Right ? Spoken(a.Reply, a.Who) : null,
        }))];
        return On(Place.FutureCity, Scene(part, [new Approach { Enough = 0 }, .. part.objarray, .. part.cardObjarray]));
    }

    /// <summary>Where a car may come down.</summary>
    static Node Landing(float x) => AsOne(Scenic.Oval(x, -330, 760, 110, "#FFC93C"), Scenic.Oval(x, -330, 690, 92, "#E8EEF8", "#C6D2E6"));

    /// <summary>Beside the answers.</summary>
    static Node Higher(params IEnumerable<IPiece?> there) => Group("there", -230, 0, 0, 0, there);

    /// <summary>When the answers are gone, all moves into the middle.</summary>
    static Node Nearer(params IEnumerable<IPiece?> there) => Higher(there).Moves(0, 0, .1f, .6f);

    public Node V7()
    {
        var part = new C10_L07_V7();
        static Node Large(Pose pose, Feeling feeling, float x = 80, Sprite? holds = null) => Robot(x, pose, 1.3f, holds, -300).Feels(feeling);
        const float Aside = -400;
        // What it gets takes it somewhere else.
        (Node Waits, Node Then)[] robots =
        [
            (Page(Place.Laboratory, Large(Pose.Wave, Feeling.Worried, Aside)),
                Page(Place.Laboratory, Large(Pose.Hold, Feeling.Happy, holds: "oil-can"))),
            (Page(new Backdrop(Place.Street, Mood.Evening), Large(Pose.SitOnTheGround, Feeling.Tired, Aside)),
                Page(Place.Street, Pic("💨", 420, 0, 330), Large(Pose.Run, Feeling.Happy, -60), Pic("🔋", -60, 10, 150))),
            (OnTheRoof(Mood.Evening, FlyingCar(80, 290, 460).Bobs(0, 50, .2f, .8f), FlyingCar(660, 250, 500).Bobs(0, 50, .8f, .8f), Large(Pose.Stand, Feeling.Bored, Aside)),
                OnTheRoof(Mood.Evening, FlyingCar(-560, 260, 520).Bobs(0, 90, .1f, .4f).Bobs(0, 90, 1, .4f), FlyingCar(600, 200, 560).Bobs(0, 90, .5f, .4f).Bobs(0, 90, 1.4f, .4f),
                    Large(Pose.PlayTheGuitar, Feeling.Happy), Pic("🎶", -300, 330, 200).Comes(.2f))),
            (View(new(Place.Bedroom, Mood.Night), 1.3f, -260, 60, Robot(-680, Pose.Stand, 1.2f, y: -300).Feels(Feeling.Sad), Bed(-210, -170, .76f, Friend("pip", -90, Pose.Shrug, .8f, -70))).Bare(Furnishing.Bed),
                View(new(Place.Bedroom, Mood.Night), 1.3f, -260, 60, Large(Pose.Read, Feeling.Happy, -330), Friend("pip", 270, Pose.SleepInBed, 1, -270)).Bare(Furnishing.Bed)),
            (Page(new Backdrop(Place.FutureCity, Mood.Rain), Large(Pose.Head, Feeling.Scared, Aside)),
                Page(new Backdrop(Place.FutureCity, Mood.Rain), Robot(80, Pose.Shelter, .95f, y: -300).Feels(Feeling.Happy))),
        ];
        (string Name, Sprite Picture)[][] boxes =
        [
            [("hat", "🎩"), ("oil", "oil-can"), ("ball", "⚽")],
            [("battery", "🔋"), ("teddy", "🧸"), ("balloon", "🎈")],
            [("spade", "spade"), ("apple", "🍎"), ("music", "🎸")],
            [("pan", "frying-pan"), ("story", "📕"), ("broom", "🧹")],
            [("umbrella", "☂️"), ("ice cream", "🍦"), ("watering can", "watering-can")],
        ];
        part.Knows([.. boxes.SelectMany(box => box).Select(t => (t.Name, (Sprite?)null))],
            ("My arm says: squeak, squeak!", "oil", "Ah! Now it's silent.", "Squeak! That didn't help."),
            ("I'm slow and tired, and I'm electric.", "battery", "One hundred per cent! Let's go!", "Zzz … beep … no."),
            ("I want to dance with the flying cars.", "music", "Beep, beep, boogie!", "I can't dance to that."),
            ("I can cook, but one thing I can't do at bedtime.", "story", "Once upon a time … Please help me!", "No, that's easy for me."),
            ("Oh no, rain! I'll go rusty.", "umbrella", "Now I'm dry. Thank you!", "I'm still getting wet!"));
        Node[][] things = [.. boxes.Select(box => box.Zip([200f, 470, 740], (t, x) => Spot(t.Name, x, -110, 260, 270, Pic(t.Picture, x, -110, 280).Floating())).ToArray())];
        part.cardTransList = [.. things.SelectMany(box => box)];
        part.boxes = [.. things.Zip(robots, (box, robot) =>
        {
            var open = Group("tool box", 0, 0, 0, 0, [Flat("inside", 470, -250, 800, 90, "#8E2A35", 20), .. box, ToolBox()]);
            robot.Then.Add(new Instead { of = open });
            return Later(Group("tools", 0, 0, 0, 0, open));
        })];
        part.Helps([.. part.problems.Zip(robots, (asked, robot) => (asked._answer, robot.Waits, Later(robot.Then)))]);
        return On(Place.Laboratory, Scene(part,
        [
            new Approach { Enough = 0 },
            new Node("places") { With = { new TurnsWithQuestions(), robots.Select(robot => Later(new Node("place") { With = { robot.Waits, robot.Then } }.Fill())) } }.Fill(),
            .. part.boxes,
        ]));

        static Node ToolBox()
        {
            var front = AsOne(Flat("front", 470, -297, 840, 136, "#E5484D", 24), Flat("lock", 470, -255, 90, 54, "#FFC93C", 12));
            front.Touchable = false;
            return front;
        }
    }
}
