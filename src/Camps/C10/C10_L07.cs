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
        new("future", Future, "The future is all the days that aren't here yet.", "Today is here. Where is next year?"),
        new("flying car", Car, "A flying car will never wait at a red light.", "It has wheels and wings. What is it?"),
        new("underwater", Underwater, "Will people live underwater? Yes, next door to the fish!", "Where will you need a snorkel in bed?"),
        new("deliver", Deliver, "Robots will deliver our post.", "The parcel is at the shop. What will the robot do?"),
        new("electric", Electric, "Electric cars don't need petrol. They need a plug.", "No petrol, no smoke, no noise! What kind of car is it?"),
        new("roof garden", Roof, "In a roof garden the tomatoes live upstairs.", "Where can you pick apples above the street?"),
    ];

    public override Phrase[] Phrases => ["Will people live underwater?", ("Robots will cook.", "🤖"), ("Cars won't need drivers.", "🚗")];

    public override Phrase[] Tale => ["Pip dreams of the year 2100.", "Robots do all the work, but none of them can tell a bedtime story."];

    const string Future = "future", Car = "flying-car", Underwater = "house under the sea", Deliver = "robot with a parcel",
        Electric = "car with a plug", Roof = "garden on a roof", People = "two people", Children = "two children",
        Nothing = "empty glass", PipsFace = "Pip's face", Storybook = "storybook", Block = "block of a tower";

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
        Sprite.Paint(Nothing, () => [Scenic.Cut("M -190 -230 L 190 -230 L 140 230 L -140 230 Z", 26, "#E9F7FF").Turned(180), Scenic.Stroke("M -190 -230 L 190 -230 L 140 230 L -140 230 Z", 22, "#7FB9E0").Turned(180), Pic("🚫", 110, -110, 330)]);
        Sprite.Paint(PipsFace, () => [Group("face", 0, 0, 590, 590, new Mask { Radius = 60 }, Friend("pip", 0, Pose.Stand, 1.75f, -680))]);
        Sprite.Paint(Block, () => [Flat("block", 0, 0, 560, 400, "#6DBB50", 40), .. SideBySide(2, 240).Select(x => Flat("window", x, 0, 150, 190, "#EAF7FF", 20))]);
        Sprite.Paint(Storybook, () => [Pic("📕", 0, 0, 590), Pic("🐉", 10, 40, 330), Pic("⭐", 120, -130, 110)]);
        Sprite.Paint(Children, () => [Friend("mei", -150, Pose.Stand, 1, -260), Friend("jun", 150, Pose.Stand, 1, -260)]);
    }

    /// <summary>Soft: it leaves its ends towards the second and the third point.</summary>
    static Node Cable(Vector2 from, Vector2 leaves, Vector2 comes, Vector2 to) => Scenic.Cord("#24406B", 16, Enumerable.Range(0, 25).Select(i =>
    {
        float t = i / 24f, u = 1 - t;
        return u * u * u * from + 3 * u * u * t * leaves + 3 * u * t * t * comes + t * t * t * to;
    }));

    /// <summary>Electric things get their power from it: their plug is in its side, and the cable leads to them.</summary>
    static Node ChargingPost(float x, float foot, Vector2 to)
    {
        var side = to.X < x ? -1 : 1;
        float y = foot + 210, plug = x + side * 105;
        return AsOne(
            Cable(new(plug + side * 45, y), new(plug + side * 130, y), new(to.X - side * 40, foot - 20), to),
            Scenic.Box(x + side * 62, y + 17, 40, 12, 3, "#8C97AE"),
            Scenic.Box(x + side * 62, y - 17, 40, 12, 3, "#8C97AE"),
            Scenic.Box(plug, y, 70, 76, 18, "#FF9F2E", "#EE7E16"),
            Scenic.Box(plug + side * 42, y, 30, 36, 10, "#EE7E16"),
            Flat("post", x, foot + 170, 110, 340, "#EEF4FF", 30),
            Scenic.Box(x, foot + 265, 78, 90, 16, "#5CBF4A"),
            Pic("⚡", x, foot + 265, 74).Floating());
    }

    static Backdrop City(Mood hour = Mood.Day) => new(Place.FutureCity, hour);

    /// <summary>The same far behind whoever is near.</summary>
    static Backdrop FarCity(Mood hour) => new(Place.FutureCity, hour) { IsCalm = true };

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

    /// <summary>The same from the front, with beating wings.</summary>
    static Node ComingCar(float x, float y, float size) => Group("coming car", x, y, 0, 0,
        Pic(Wing, size * .5f, size * .2f, size * .62f).Floating().Wobbles(14, .2f, .4f).Wobbles(14, 1.2f, .4f),
        Pic(Wing, size * -.5f, size * .2f, size * .62f).Mirrored().Floating().Wobbles(14, .2f, .4f).Wobbles(14, 1.2f, .4f),
        Pic("🚘", 0, 0, size * .7f).Floating());

    static readonly Sprite Wing = Dyed("🪽", "#FFFFFF");

    /// <summary>Like geese, the first one in front.</summary>
    static Node Flock(float x, float y, float size) => Group("flock", x, y, 0, 0,
        FlyingCar(size * .4f, size * .42f, size * .42f), FlyingCar(size * -.3f, size * .5f, size * .42f), FlyingCar(0, 0, size));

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
        [.. SideBySide(count, 190).Select(side => Pic("🥕", x + side, y + 118, 200).Turned(45)), Flat("bed", x, y + 60, count * 190 + 100, 120, "#7A5133", 30)]);

    static Node TomatoPlant(float x, float y) => AsOne(
        [Pic("bush", x, y, 300), .. new Vector2[] { new(-70, -10), new(10, 60), new(75, -25) }.Select(at => Pic("🍅", x + at.X, y + at.Y, 90).Floating())]);

    /// <summary>Up in the air, between the highest towers.</summary>
    static Node InTheAir(Mood hour, params IEnumerable<IPiece?> there) => View(FarCity(hour), 1.7f, 120, -370, there);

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
                Robot(600, Pose.PointUp, 1, y: -400),
                Furniture("sofa", 500, 170, .95f),
                Friend("🐈", 500, Pose.Sleep, .5f, 215).Floating())),
        ([("pip surprised", "A flying car! But where's the driver?")],
            InTheAir(Mood.Day,
                FlyingCar(1500, 380, 1250).Moves(230, 60, .1f, 1.3f),
                Friend("pip", -640, Pose.PointUp, 1.5f, -640).FacingRight())),
        ([("robot laughs", "It's electric, and it knows the way. It only asks for music.")],
            InTheAir(Mood.Evening,
                Group("electric", 300, 10, 0, 0, FlyingCar(0, 0, 1350, Friend("pip", 90, Pose.Cheer, .8f, -110).InAHole()), Pic("⚡", -60, -120, 190).Floating()).Bobs(0, 50, .4f, .6f).Bobs(0, 50, 1.7f, .6f),
                Pic("🎶", 60, 170, 230).Comes(.6f).Moves(-160, 340, .7f, 1),
                Robot(-640, Pose.Explain, 1.5f, y: -640).FacingRight())),
        ([("pip happy", "And there are carrots on the roof!")],
            HouseTop(Mood.Day,
                Friend("🐄", 600, Pose.Hold, 1.05f, HouseRoof, "🥕"),
                Friend("pip", -560, Pose.Hold, 1.15f, HouseRoof, "watering-can"),
                Carrots(10, HouseRoof, 3))),
        ([("pip happy", "These people live underwater! The fish look in and wave.")],
            Page(Place.UnderSea,
                GlassHouse(0, -10, 1080,
                    Furniture("sofa", 0, -330, 1.65f),
                    Friend("mum", -240, Pose.Sit, .78f, -310),
                    Friend("pip", 0, Pose.Wave, .74f, -275),
                    Friend("dad", 240, Pose.Sit, .78f, -310)),
                AsOne(new Vector2[] { new(-720, 130), new(-640, -230), new(700, 60) }.Select((at, i) =>
                    Friend("🐠", at.X, Pose.Wave, .75f, at.Y).Floating().Bobs(0, 50, .2f + i * .3f).Bobs(0, 50, 1.2f + i * .3f))))),
        ([("pip tired", "What a day! Who will tell me a bedtime story?")],
            View(FarCity(Mood.Evening), 1.6f, 0, 60,
                Robot(-700, Pose.Shrug, 1.4f, y: -500),
                Robot(560, Pose.Think, 1.4f, y: -430),
                Bed(40, -280, 2, Friend("pip", -260, Pose.Hold, 1.75f, -190, "🧸").Feels(Feeling.Tired)))),
        ([("robot worried", "Once upon a time there was a … a … beep.")],
            View(FarCity(Mood.Evening), 1.8f, 200, 40,
                Robot(-60, Pose.Read, 2, y: -640).Feels(Feeling.Worried),
                Pic("smoke", 60, 440, 260).Comes(1),
                Friend("pip", 690, Pose.Think, 1.4f, -640).Feels(Feeling.Bored))),
        ([("pip friendly", "You can't tell stories? Then sit down. I can!")],
            Page(City(Mood.Evening), [.. Robots(), Friend("pip", 0, Pose.Explain, 1.25f, -300)])),
        ([("pip", "… and they all lived happily. Goodnight, robots.")],
            View(FarCity(Mood.Night), 1.3f, 0, 60,
                Pic("🌕", 420, 330, 300).Floating(),
                Glow(0, 40, 1500),
                AsOne(new[] { -450f, -760, 450, 760 }.Select((x, i) => Robot(x, Pose.Stand, i % 2 == 0 ? 1.1f : 1.25f, y: -490).Feels(Feeling.Asleep).Turned(x > 0 ? -6 : 6))),
                Friend("pip", 0, Pose.Read, 1.6f, -460),
                Duvet(0, -380, 1960, 420, "#4F7FE0"))),
        ([("mum surprised", "Pip, why is the toaster in your bed?")],
            View(new(Place.Bedroom), 1.3f, -260, 60,
                Bed(-160, -200, 1.7f, Friend("pip", -210, Pose.Shrug, 1.35f, -150).Feels(Feeling.Shy), Toaster(270, 265, 320)),
                Friend("mum", 640, Pose.Head, 1.4f, -460)).Bare(Furnishing.Bed)));

    /// <summary>With the ears of the robots that Pip dreamt of.</summary>
    static Node Toaster(float x, float y, float size) => Group("toaster", x, y, 0, 0,
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Scenic.Box(side * size * .42f, size * .36f, size * .04f, size * .36f, 4, "#E8336A"),
            Scenic.Oval(side * size * .42f, size * .56f, size * .11f, size * .11f, "#E8336A"),
        }),
        Pic("🍞", -size * .16f, size * .36f, size * .5f),
        Pic("🍞", size * .16f, size * .36f, size * .5f),
        Scenic.Box(0, 0, size, size * .62f, size * .2f, "#DCE4F2", "#9FB0CE"),
        Scenic.Box(size * .52f, 0, size * .1f, size * .2f, 10, "#E5484D"),
        Scenic.Oval(-size * .18f, size * .05f, size * .11f, size * .14f, Color.Ink),
        Scenic.Oval(size * .18f, size * .05f, size * .11f, size * .14f, Color.Ink),
        Scenic.Stroke($"M {-size * .1f:0} 0 Q 0 {size * .1f:0} {size * .1f:0} 0", size * .03f, Color.Ink).At(0, -size * .06f),
    ]);

    /// <summary>They sit round Pip.</summary>
    static IEnumerable<Node> Robots() =>
    [
        .. new[] { -500f, 500 }.Select(x => Robot(x, Pose.SitOnTheGround, .95f, y: -250).Feels(Feeling.Happy)),
        .. new[] { -770f, 770 }.Select(x => Robot(x, Pose.SitOnTheGround, 1.2f, y: -400).Feels(Feeling.Happy)),
    ];

    public Node V2() => TellAndAsk(Words,
    [
        // A page for each day leads to the city.
        Told(City(),
            Signpost(330, 230, 400, -130),
            AsOne(Enumerable.Range(1, 9).Reverse().Select(i => Pic($"calendar January {i}", 560 - 1010 / (1 + i * .28f), -40 - 215 / (1 + i * .28f), 480 / (1 + i * .28f)).Comes(i * .15f))),
            Friend("pip", -660, Pose.Cheer, 1.25f, -420)),
        Told(Place.Street,
            TrafficLight("red", -760, -400, 620),
            Friend("bear", -390, Pose.Shrug, .75f, -300).Looks(0, 8).Feels(Feeling.Surprised).Floating(), Pic("🚙", -390, -250, 500),
            Friend("panda", 180, Pose.Shrug, .75f, -300).Looks(0, 8).Feels(Feeling.Surprised).Floating(), Pic("🚕", 180, -250, 500),
            FlyingCar(1300, 330, 640).Moves(-100, 350, .1f, 1.5f)),
        Told(Place.UnderSea,
            ShellHouse(-590, -60, 780),
            Friend("grandpa", -170, Pose.Wave, 1, -410).Behind(Pic("🤿", 0, 0, 0), 0, .8f),
            ShellHouse(280, -240, 370),
            Friend("🐠", 290, Pose.Wave, .85f, -10).Floating().Bobs(0, 50, .3f).Bobs(0, 50, 1.3f)),
        Told(Place.Garden,
            Friend("mei", 110, Pose.Cheer, 1.15f, -410),
            Robot(-1100, Pose.Fly, 1.05f, "✉️", -290).Moves(-500, -270, .1f, 1.3f)),
        Told(Place.Street, ChargingPost(390, -390, new(180, -210)), Pic("🚙", -110, -130, 720), Friend("fox", -700, Pose.Hold, 1, -410, "⛽").Feels(Feeling.Surprised)),
        // One tomato wants to see the street.
        Told(City(),
            Flat("house", -450, -250, 820, 560, "#F2B28C", 20),
            AsOne(SideBySide(3, 240).Select(x => Flat("window", x - 450, -160, 150, 170, "#BDE8FF", 16))),
            Deck(-450, 30, 900, 50),
            Flat("bed", -530, 85, 560, 80, "#7A5133", 24),
            Pic("bush", -530, 240, 420).Floating(),
            AsOne(new Vector2[] { new(-640, 220), new(-520, 320), new(-420, 200) }.Select(at => Pic("🍅", at.X, at.Y, 130).Floating())),
            LookingTomato(-110, 140, 210),
            Friend("bear", 250, Pose.PointUp, .95f, -410).Looks(-6, 6)),
    ],
    [
        // Today's page is still in its hand, and tomorrow's flies ahead.
        View(FarCity(Mood.Night), 1.3f, 0, 60,
            Signpost(-470, 130, 620, -360),
            Robot(330, Pose.Hold, 1.15f, "calendar December 31", -400).Feels(Feeling.Happy),
            Pic("calendar January 1", 300, -60, 240).Floating().Comes(.3f).Moves(20, 250, .4f, 1).Turns(20, .4f, 1)),
        // Its young one sleeps beside it.
        InTheAir(Mood.Evening,
            Pic("🪹", -80, -290, 1100).Floating(),
            FlyingCar(-90, 60, 960).Bobs(0, 24, .2f, .9f).Bobs(0, 24, 2, .9f),
            FlyingCar(190, -150, 400).Bobs(0, 20, 1, .8f),
            Pic("💤", -330, 300, 200).Floating().Comes(.4f)),
        View(Place.UnderSea, 1.2f, Mood.Day, Friend("grandpa", -140, Pose.SleepInBed, 1.3f, -370).Behind(Pic("🤿", 0, 0, 0), 0, .8f), Pic("🫧", -330, 270, 210).Moves(-330, 350, .2f, 1.5f), Pic("🐳", 1300, -40, 400).Floating().Moves(700, -40, .2f, 1.4f)),
        // A scarf for a very long neck.
        View(Place.Snow, 1.3f, Mood.Day,
            Pic("scenery/shop front", -640, 40, 820),
            Friend("🦒", 440, Pose.Wave, 1.05f, -420).Feels(Feeling.Sad),
            Robot(-130, Pose.Hold, 1, "empty hands", -420),
            Scenic.Box(-130, -215, 640, 150, 20, "#FFC93C", "#F2A91F"),
            AsOne(SideBySide(3, 210).Select(x => Scenic.Box(x - 130, -215, 30, 152, 4, "#E5484D")))),
        View(Place.Street, 1.3f, Mood.Night, ChargingPost(540, -400, new(290, -220)), Pic("🚙", -60, -100, 850), Friend("🐈", -30, Pose.Sleep, .75f, 125).Floating(), Pic("⚡", -460, 250, 230).Floating().Comes(.8f)),
        HouseTop(Mood.Evening, AppleTree(-200, HouseRoof + 300, 620), Friend("🐒", 270, Pose.Hold, .95f, HouseRoof, "🍎")),
    ]);

    /// <summary>Words are told from nearby: all that is there is as large as on other pages.</summary>
    static Node Told(Backdrop place, params IEnumerable<IPiece?> there) => Page(place, Group("there", 155, -108, 0, 0, there).Sized(.69f));

    /// <summary>Somebody has put a door and a window into it.</summary>
    static Node ShellHouse(float x, float y, float size) => Group("shell house", x, y, 0, 0,
        Pic("🐚", 0, 0, size).Mirrored(),
        Scenic.Oval(size * .1f, size * .12f, size * .2f, size * .2f, "#8A6BE8"),
        Scenic.Oval(size * .1f, size * .12f, size * .15f, size * .15f, "#FFE48A"),
        Pic("🚪", size * .08f, size * -.27f, size * .34f).Floating());

    static Node LookingTomato(float x, float y, float size) => Group("tomato", x, y, 0, 0,
        Pic("🍅", 0, 0, size).Floating(),
        AsOne(new[] { -.05f, .2f }.SelectMany(side => new[]
        {
            Scenic.Oval(side * size, 0, size * .2f, size * .24f, Color.White),
            Scenic.Oval((side + .03f) * size, size * -.04f, size * .11f, size * .14f, Color.Ink),
        }))).Turned(-14).Wobbles(9, .3f).Wobbles(9, 1.4f);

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
            Panel("paper", 200, 60, 1040, 790, "#FFFDF5", Drawing(0, 0, 1.1f)).Turned(-3),
            Friend("pip", -650, Pose.Point, 1.5f, -560)),
        Page(Place.Street,
            OnWheels(-1250, -340, 1.15f, Feeling.Happy).Moves(-330, -340, .1f, 1.2f).Moves(-200, -340, 1.4f, 2),
            Friend("🐕", 560, Pose.Cheer, 1, -400),
            Pic("🗞️", -60, 90, 200).Floating().Comes(.9f).Moves(200, 260, 1, .4f).Moves(490, -190, 1.4f, .4f)),
        View(new(Place.Street), 1.5f, 200, 40,
            Speed(330, 0),
            OnWheels(-1200, -340, 1.1f, Feeling.Surprised).Moves(430, -340, .1f, 1.2f).Moves(540, -340, 1.3f, 1.5f).Moves(1500, -340, 2.8f, 1.2f),
            Friend("grandma", -560, Pose.Head, 1.5f, -600).Feels(Feeling.Worried).Turned(-5)),
        View(new(Place.LivingRoom), 1.6f, -200, 60,
            Panel("paper", 240, 60, 980, 790, "#FFFDF5",
                Skate(-40, -20, 4.8f),
                AsOne(Enumerable.Range(0, 8).Select(i => Scenic.Box(MathF.Cos(i * .785f) * 76 + 94, MathF.Sin(i * .785f) * 76 - 48, 34, 14, 6, "#E5484D").Turned(i * 45 + 90))),
                Text("?", 110, 94, -46, 140, 140, Color.Red, weight: 800)).Turned(3),
            Friend("pip", -620, Pose.Shrug, 1.6f, -600).Feels(Feeling.Shy)),
        Page(Place.Street,
            AsOne(PillowWall(560).Select((at, i) => Pic("pillow", 800, -150, 330).Comes(.1f + i * .12f).Moves(at.X, at.Y, .1f + i * .12f, .3f))),
            Speed(-260, -20),
            OnWheels(-1300, -360, 1.05f, Feeling.Surprised).Moves(-130, -360, .1f, 1.5f).Moves(-30, -360, 1.6f, 2),
            Friend("pip", 850, Pose.Hold, .95f, -460, "✏️")),
        Page(Place.Street,
            Friend("grandma", 700, Pose.Clap, 1.1f, -420),
            Friend("pip", 420, Pose.Cheer, 1, -420),
            Friend("grandpa", -330, Pose.Cheer, 1.25f, -370).Feels(Feeling.Laughs),
            Pic("🛼", 60, -40, 230).Floating().Turned(150).Wobbles(20, .2f, .3f).Wobbles(20, 1, .3f),
            Pic("🛼", 190, -130, 230).Floating().Turned(110).Wobbles(20, .4f, .3f).Wobbles(20, 1.2f, .3f),
            AsOne(new Vector2[] { new(-640, -190), new(-60, -180), new(-740, -340), new(-460, -300), new(-190, -310), new(80, -330) }.Select((at, i) => Pic("pillow", at.X, at.Y, 380).Turned(i * 37 % 50 - 25))),
            AsOne(new Vector2[] { new(-760, 160), new(-600, 350), new(-60, 370), new(130, 200), new(330, 330), new(-830, 380) }.Select((at, i) =>
                Pic("🪶", -300, 0, 130).Floating().Turned(i * 50).Moves(at.X, at.Y, 0, .6f).Moves(at.X + 40, at.Y - 130, .7f, 3)))));

    /// <summary>A wall to fall into.</summary>
    static IEnumerable<Vector2> PillowWall(float x) =>
        Enumerable.Range(0, 10).Select(i => new Vector2(x + (i % 2 * 2 - 1) * 100 + i / 2 % 2 * 40, -330 + i / 2 * 135));

    /// <summary>Where somebody has just been.</summary>
    static Node Speed(float x, float y) => AsOne(Enumerable.Range(0, 5).Select(i => Scenic.Box(x - 330 + i % 2 * 70, y + 150 - i * 95, 300 - i % 2 * 90, 16, 8, "#FFFFFFC0").Comes(.9f + i * .05f)));

    /// <summary>Grandpa in electric shoes. He leans back, but they don't.</summary>
    static Node OnWheels(float x, float y, float size, Feeling feeling) => Group("on wheels", x, y, 0, 0,
    [
        Friend("grandpa", 0, Pose.Cheer, size, 30 * size).Feels(feeling).FacingRight().Turned(9).Floating(),
        .. SideBySide(2, 150 * size).Select(side => Pic("🛼", side + 10 * size, 45 * size, 180 * size)),
        .. SideBySide(2, 370 * size).Select(side => Pic("⚡", side, 70 * size, 120 * size).Floating().Wobbles(15, .4f, .4f).Wobbles(15, 1.2f, .4f)),
    ]);

    /// <summary>Grandpa in electric shoes, as Pip draws him.</summary>
    static Node Drawing(float x, float y, float size) => Group("drawing", x, y, 0, 0,
        Scenic.Stroke("M 0 -310 C 130 -310 130 -100 0 -100 C -130 -100 -130 -310 0 -310", 14, "#F08A5D"),
        Scenic.Stroke("M -95 -250 C -190 -290 -190 -150 -100 -180 M 95 -250 C 190 -290 190 -150 100 -180", 14, "#9AA6C4"),
        Scenic.Stroke("M -38 -230 L -38 -212 M 38 -230 L 38 -212", 18, Color.Ink),
        Scenic.Stroke("M -62 -160 Q -30 -190 0 -168 Q 30 -190 62 -160", 16, "#9AA6C4"),
        Scenic.Stroke("M -34 -138 Q 0 -112 34 -138", 12, "#E5484D"),
        Scenic.Stroke("M -55 -95 L -120 110 L 120 110 L 55 -95 M -85 0 L -60 30 L -30 0 L 0 30 L 30 0 L 60 30 L 85 0", 14, "#4FA64A"),
        Scenic.Stroke("M -75 -40 L -210 -110 M 75 -40 L 210 -110", 14, "#4FA64A"),
        Scenic.Stroke("M -60 115 L -70 190 M 60 115 L 70 190", 16, "#7A5133"),
        Skate(-90, -250, 1),
        Skate(90, -250, 1),
        Scenic.Stroke("M -250 170 L -290 240 L -245 235 L -280 310 M 260 170 L 220 240 L 265 235 L 230 310", 14, "#FFB01F")).Sized(size);

    static Node Skate(float x, float y, float size) => Group("skate", x, y, 0, 0,
        Scenic.Stroke("M -50 -55 L -5 -55 L 0 -15 Q 60 -15 60 25 L -50 25 Z", 12, "#E8336A"),
        Scenic.Stroke("M -32 48 A 14 14 0 1 1 -32 49 M 52 48 A 14 14 0 1 1 52 49", 10, "#3D7BE0"),
        Scenic.Stroke("M -28 -38 L -40 -12 L -24 -14 L -34 10", 7, "#FFB01F")).Sized(size);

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
                View(new(Place.Garden), 1.3f, -200, 160, Higher(Robot(300, Pose.Bow, 1.15f), Parcel(-40, true), Friend("mouse", -400, Pose.Ask, 1.1f))),
                View(new(Place.Garden), 1.3f, -200, 160, Nearer(Robot(430, Pose.Clap, 1.15f), Parcel(100, false), Friend("mouse", -330, Pose.Eat, 1.25f, holds: "🧀")))),
            ("panda", "Where will the flying car stop?",
                [("in the sea", "🌊"), ("in bed", "🛏️"), ("on the roof", Roof)], "on the roof",
                "Then I'll go down the slide.",
                HouseTop(Mood.Day, Landing(-430), Pic("🛝", 280, HouseRoof + 210, 440), FlyingCar(-430, 290, 760, Friend("panda", 0, Pose.Shrug, .58f, -20).InAHole()).Bobs(0, 30, .2f, .8f).Bobs(0, 30, 1.8f, .8f)),
                HouseTop(Mood.Day, Landing(-430), FlyingCar(-430, 20, 760), Pic("🛝", 330, HouseRoof + 270, 580),
                    Friend("panda", 300, Pose.SitOnTheGround, .5f, 190).Feels(Feeling.Laughs).Floating().Turned(-35).Moves(480, 30, .8f, 1.6f))),
            ("owl", "Who will live underwater with me?",
                [("a cow", "🐄"), ("a monkey", "🐒"), ("a fish", "🐠")], "a fish",
                "It never says a word. Wonderful!",
                Page(Place.UnderSea, Submarine(-230, 0, 700, Pose.Think)),
                Page(Place.UnderSea, Submarine(-230, 0, 700, Pose.Read), Friend("🐠", 1200, Pose.Wave, 1.2f, -150).Floating().Moves(520, -150, .1f, .9f))),
            ("fox", "What will my electric bike drink?",
                [("milk", "🥛"), ("nothing", Nothing), ("soup", "soup")], "nothing",
                "So I can have the soup.",
                View(new(Place.Park, Mood.Evening), 1.3f, -200, 160, Higher(ChargingPost(420, -400, new(130, -240)), Friend("fox", -60, Pose.RideABike, 1.15f))),
                View(new(Place.Park, Mood.Evening), 1.3f, -200, 160, Nearer(ChargingPost(700, -400, new(480, -240)), Pic("scenery/bike", 280, -220, 560), Pic("💤", 280, 160, 170).Floating().Comes(.8f), Friend("fox", -330, Pose.Eat, 1.25f, holds: "soup")))),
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
    static Node Landing(float x) => Flat("landing", x, HouseRoof + 6, 720, 26, "#FFC93C", 10);

    /// <summary>An open box on the grass. What is in it looks out.</summary>
    static Node Parcel(float x, bool full) => AsOne(full ? Pic("🧀", x + 10, -235, 170).Floating() : null, Pic("open-box", x, -320, 260));

    /// <summary>Owl lives in it, among books.</summary>
    static Node Submarine(float x, float y, float size, Pose pose) => Group("submarine", x, y, 0, 0,
        Scenic.Box(size * .1f, size * .56f, size * .06f, size * .3f, 10, "#E8A81E"),
        Scenic.Box(size * .04f, size * .69f, size * .18f, size * .06f, 10, "#E8A81E"),
        Scenic.Box(size * .1f, size * .45f, size * .4f, size * .2f, 30, "#F5B92B"),
        Scenic.Oval(size * -.76f, size * .12f, size * .1f, size * .3f, "#E5484D").Wobbles(20, .2f, .3f).Wobbles(20, 1, .3f),
        Scenic.Oval(size * -.76f, size * -.12f, size * .1f, size * .3f, "#E5484D").Wobbles(20, .2f, .3f).Wobbles(20, 1, .3f),
        Scenic.Oval(0, 0, size * 1.5f, size, "#FFD34D", "#F2A91F"),
        Scenic.Oval(0, 0, size * .9f, size * .9f, "#8A5A2B"),
        InARing(View(new(Place.Library), 1, 0, 60, Friend("owl", 0, pose, 1.75f, -430)), size * .82f));

    /// <summary>What is seen through a round window.</summary>
    static Node InARing(Node page, float size) => Group("window", 0, 0, size, size, new Mask { Radius = size / 2 }, Photo(page, 0, 0, size * World.Width / World.Height));

    /// <summary>Beside the answers.</summary>
    static Node Higher(params IEnumerable<IPiece?> there) => Group("there", -230, 0, 0, 0, there);

    /// <summary>When the answers are gone, all moves into the middle.</summary>
    static Node Nearer(params IEnumerable<IPiece?> there) => Higher(there).Moves(0, 0, .1f, .6f);

    public Node V7()
    {
        var part = new C10_L07_V7();
        static Node Large(Pose pose, Feeling feeling, float x = 80, Sprite? holds = null) => Robot(x, pose, 1.3f, holds, -300).Feels(feeling);
        const float Aside = -400;
        // It keeps what it gets.
        (Node Waits, Node Then)[] robots =
        [
            (Page(Place.Laboratory, Large(Pose.Wave, Feeling.Worried, Aside)),
                Page(Place.Laboratory, Large(Pose.Stand, Feeling.Happy, 130), Friend("owl", -200, Pose.Hold, 1.1f, -300, "oil-can"))),
            (Page(new Backdrop(Place.Street, Mood.Evening), Large(Pose.SitOnTheGround, Feeling.Tired, Aside)),
                Page(Place.Street, Pic("💨", 420, 0, 330), Large(Pose.Run, Feeling.Happy, -60), Pic("🔋", -60, 10, 150))),
            (Page(new Backdrop(Place.Park, Mood.Evening), ComingCar(120, 270, 330).Bobs(0, 40, .2f, .8f), ComingCar(640, 290, 330).Bobs(0, 40, .8f, .8f), Large(Pose.Shrug, Feeling.Worried, Aside), Pic("🔋", Aside, 10, 150)),
                Page(new Backdrop(Place.Park, Mood.Evening), ComingCar(-560, 130, 440).Bobs(0, 90, .1f, .4f).Bobs(0, 90, 1, .4f), ComingCar(600, 130, 440).Bobs(0, 90, .5f, .4f).Bobs(0, 90, 1.4f, .4f),
                    Large(Pose.PlayTheGuitar, Feeling.Happy), Pic("🎶", -260, 360, 200).Floating().Comes(.2f))),
            (View(new(Place.Bedroom, Mood.Night), 1.3f, -260, 60, Robot(-680, Pose.Think, 1.2f, y: -330).Feels(Feeling.Worried), Bed(-230, -190, .95f, Friend("pip", -110, Pose.Beckon, 1, -90))).Bare(Furnishing.Bed),
                View(new(Place.Bedroom, Mood.Night), 1.3f, -260, 60, Bed(240, -210, 1.35f, Friend("pip", -190, Pose.Explain, 1.3f, -130)), Robot(-390, Pose.Read, 1.35f, Storybook, -330).Feels(Feeling.Worried)).Bare(Furnishing.Bed)),
            (OnTheRoof(Mood.Rain, Large(Pose.Head, Feeling.Scared, Aside), Drops()),
                OnTheRoof(Mood.Rain, Pic("☂️", 60, 190, 1100).Floating(), Robot(60, Pose.PlayTheGuitar, 1.15f, y: -400).Feels(Feeling.Laughs), Pic(Storybook, 60, 215, 170).Floating().Turned(80), Friend("🐈", 430, Pose.Sit, .8f, -400).Feels(Feeling.Happy), Pic("oil-can", -330, -330, 200))),
        ];
        (string Name, Sprite Picture)[][] boxes =
        [
            [("hat", "🎩"), ("oil", "oil-can"), ("ball", "⚽")],
            [("battery", "🔋"), ("teddy", "🧸"), ("balloon", "🎈")],
            [("spade", "spade"), ("apple", "🍎"), ("music", "🎸")],
            [("pan", "frying-pan"), ("story", Storybook), ("broom", "🧹")],
            [("umbrella", "☂️"), ("ice cream", "🍦"), ("watering can", "watering-can")],
        ];
        part.Knows([.. boxes.SelectMany(box => box).Select(t => (t.Name, (Sprite?)null))],
            ("My arm says: squeak, squeak!", "oil", "Ah! Now it's silent.", "Squeak! That didn't help."),
            ("I'm slow and tired, and I'm electric.", "battery", "One hundred per cent! Let's go!", "Zzz … beep … no."),
            ("The flying cars want to dance!", "music", "Beep, beep, boogie!", "They can't dance to that."),
            ("Pip wants a story. What do I need?", "story", "Once upon a time … Please help me!", "Pip can't hear a story in that."),
            ("Oh no, rain! I'll go rusty.", "umbrella", "Now I'm dry. Thank you!", "I'm still getting wet!"));
        Node[][] things = [.. boxes.Select(box => box.Zip([200f, 470, 740], (t, x) => Spot(t.Name, x, -110, 260, 270, Pic(t.Picture, x, -110, 280).Floating())).ToArray())];
        part.cardTransList = [.. things.SelectMany(box => box)];
        part.boxes = [.. things.Zip(robots, (box, robot) =>
        {
            var open = Group("tool box", 0, 0, 0, 0, [Flat("lid", 470, -60, 850, 330, "#C9343F", 36), Scenic.Box(470, -60, 790, 270, 24, "#FFE9CF"), Scenic.Box(470, -235, 820, 90, 16, "#8E2A35"), .. box, ToolBox()]);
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

        static Node Drops() => AsOne(Enumerable.Range(0, 30).Select(i => Pic("💧", -860 + i * 137 % 900, 580, 90).Floating().Moves(-880 + i * 137 % 900, -360, i * .1f, 1.1f).Leaves(1.1f + i * .1f)));

        static Node ToolBox()
        {
            var front = AsOne(Flat("front", 470, -315, 880, 150, "#E5484D", 24), Flat("lock", 470, -265, 90, 60, "#FFC93C", 12));
            front.Touchable = false;
            return front;
        }
    }
}
