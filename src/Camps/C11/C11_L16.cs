using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Dad drives to the sea so carefully that it is night when they arrive. The flat tyre was Bear's fridge.</summary>
public sealed partial class C11_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Safe on the road", "🚦");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.Garden,
        Place.Farm,
        Place.SchoolYard,
        Place.Station,
        Place.Beach,
    ];

    public override string[] Hosts => ["dad", "pip", "owl", "owl", "dad", "fox", "owl", "dad", "dad"];

    public override Word[] Words =>
    [
        new("seat belt", BeltedSeat),
        new("roadworks", "🚧"),
        new("petrol station", "⛽"),
        new("motorway", "🛣️"),
        new("flat tyre", FlatTyre),
        new("look out", "👀"),
        new("both ways", "↔️"),
    ];

    public override Phrase[] Phrases => ["If the light is red, you must stop.", "You should always wear a seat belt.", "Look both ways before you cross."];

    public override Phrase[] Tale => ["Dad drives to the sea.",  "Ducks, roadworks and a lost ball stop the car, and Pip helps each time."];

    const string
        Triangle = "warning triangle",
        Cone = "cone",
        Tyre = "tyre",
        FlatTyre = "tyre without air",
        ChildSeat = "child seat",
        BeltedSeat = "seat with a belt",
        Ducklings = "ducklings",
        Fridge = "bears-fridge",
        BusStop = "bus stop on its post",
        Mother = "dyed/brown/🪿",
        Duckling = "dyed/yellow/🪿";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Triangle, () =>
        [
            new Form("M50 8 L94 84 H6 Z", Color.Red) { Touchable = false },
            Group("inside", 0, -50, 330, 330, new Form("M50 10 L94 86 H6 Z", Color.White) { Touchable = false }),
            Flat("foot", 0, -270, 420, 40, "#5B6B8C", 14),
        ]);
        Sprite.Paint(Cone, () =>
        [
            new Form("M44 8 H56 L77 84 H23 Z", Color.Orange) { Touchable = false },
            Flat("band", 0, -20, 196, 70, Color.White, 0),
            Flat("band", 0, 130, 118, 50, Color.White, 0),
            Flat("foot", 0, -220, 440, 70, "#E5702A", 26),
        ]);
        // As those of the car.
        Sprite.Paint(Tyre, () =>
        [
            Oval(0, 0, 590, 590, "#5B6078", "#23263A"),
            Oval(0, 0, 440, 440, "#2B2E42", "#41465E"),
            Oval(0, 0, 320, 320, Color.White, "#B9C3D6"),
            Oval(-40, 50, 120, 90, "#FFFFFFCC"),
        ]);
        // It has sunk onto its rim.
        Sprite.Paint(FlatTyre, () =>
        [
            Oval(0, -10, 560, 560, "#5B6078", "#23263A"), Box(0, -225, 656, 150, 74, "#4A4F66", "#23263A"),
            Oval(0, -50, 420, 420, "#2B2E42", "#41465E"), Oval(0, -70, 310, 310, Color.White, "#B9C3D6"), Oval(-40, -20, 120, 90, "#FFFFFFCC"),
        ]);
        Sprite.Paint(ChildSeat, () =>
        [
            // With a bear's ears.
            Oval(-150, 235, 170, 170, "#FFB25E", "#E87F22"), Oval(150, 235, 170, 170, "#FFB25E", "#E87F22"),
            Stretched(Dyed("scenery/bus seat", "#FF9A3D"), 0, -30, 450, 600),
            Box(-60, -10, 34, 210, 14, "#4A5570"), Box(60, -10, 34, 210, 14, "#4A5570"), Box(0, -110, 120, 80, 24, "#F2504B", "#C92F33"),
        ]);
        Sprite.Paint(BeltedSeat, () =>
        [
            Pic("scenery/bus seat", 0, 0, 660).Floating(),
            Belt(0, -20, 330, 330, 54),
        ]);
        // White feathers take any colour.
        foreach (var (name, colour) in new[] { ("brown", "#C8925F"), ("yellow", "#FFDC4F") })
            Sprite.Paint($"dyed/{name}", 512, (canvas, about) =>
            {
                using var dye = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode((Color)colour, SKBlendMode.Modulate) };
                canvas.SaveLayer(dye);
                Drawn.Put(canvas, string.Join('/', about), 0, 0, 512);
                canvas.Restore();
            });
        // One behind the other, from one side of the road to the other.
        Sprite.Paint(Ducklings, () => [.. Enumerable.Range(0, 6).Select(i => Pic(Duckling, 250 - i * 100, 70 - i * 28, 190))]);
        Sprite.Paint(BusStop, () => [Box(0, -60, 34, 480, 8, "#A9B8D4", "#66789C"), Box(0, -286, 150, 28, 12, "#66789C"), Box(0, 130, 330, 330, 50, "#3D8BF0", "#2467D0").Edged(14, Color.White), Pic("🚌", 0, 130, 260)]);
        Sprite.Paint(Fridge, () =>
        [
            Flat("body", 0, 0, 400, 590, "#EAF1FA", 50),
            Flat("gap", 0, 90, 400, 14, "#9FB2CC", 0),
            Flat("handle", 140, 190, 30, 130, "#8CA0C4", 14),
            Flat("handle", 140, -30, 30, 160, "#8CA0C4", 14),
            Pic("🧲", -80, 190, 90),
        ]);
    }

    /// <summary>An open car. Its passengers are seen down to their chests.</summary>
    static Node Car(float x, float size, params IReadOnlyList<Node> passengers)
    {
        const float low = -170, wide = 1060, seats = 95;
        // They sit close together.
        foreach (var who in passengers) who.Position = new(seats + (who.Position.X - seats) * .72f, who.Position.Y + 30);
        return Group("car", x, 395 * (size - 1), 0, 0, [Pic("scenery/car", 0, low, wide).Floating(), .. passengers, Pic("scenery/car front", 0, low, wide).Floating()]).Sized(size);
    }

    static Node WithAFlatTyre(Node car)
    {
        car.Add(Pic(FlatTyre, 295, -285, 300).Floating().Turned(7));
        return car;
    }

    // It leads through any landscape.
    static Node OnTheRoad(Backdrop here, params IEnumerable<IPiece?> with) => Page(here,
    [
        Flat("road", 0, -345, 1980, 250, "#5B6375", 0),
        .. SideBySide(9, 235).Select(x => Flat("dash", x, -345, 120, 14, "#FFF3D6", 7)),
        .. with,
    ]);

    // All of them look ahead.
    static Node Passenger(string who, float x, Pose pose = Pose.Stand, float size = .95f, Sprite? holds = null)
    {
        var passenger = Friend(who, x, pose, size, -290, holds);
        passenger.Get<Actor>()!.FacesRight = false;
        return passenger;
    }

    // Both hands on the wheel.
    static Node Driver(float x) => Passenger("dad", x, Pose.Carry, holds: "scenery/steering wheel");

    static Node SeatBack(float x, float y) => AsOne(Box(0, 0, 290, 380, 80, "#5B9BEF", "#3A6FC4")).At(x, y);

    // Each in a seat, with a belt from the shoulder down to the hip.
    static Node[] Belted(params Node[] passengers) =>
    [
        .. passengers.Select(who => SeatBack(who.Position.X, 0)),
        .. passengers.SelectMany(who => new[] { who, AsOne(Belt(0, 0, 190, 210, 34)).At(who.Position.X, -75) }),
    ];

    // A crossing for a long line of walkers.
    static Node WideCrossing(float x, float width) => Stretched("crossing", x, -335, width, 290);

    // She leads them over the road, one behind the other.
    static IEnumerable<Node> InALine(float x, float y, float size) =>
        [Friend(Mother, x, Pose.Walk, size, y), .. Enumerable.Range(1, 3).Select(i => Friend(Duckling, x + (60 + i * 220) * size, Pose.Walk, .62f * size, y - i * 34).Bobs(0, 24, .2f * i).Bobs(0, 24, .2f * i + .8f))];

    public Node V1() => Story(
        ([("dad happy", "To the sea! Has everybody got a seat belt on?")],
            Page(Place.Street, Car(60, 1.04f, Belted(Driver(-170), Passenger("pip", 110), Passenger("bear", 360, Pose.Think, .85f))))),
        ([("pip proud", "Me, Teddy and my sandwich. We've all got one.")],
            Page(Place.Street,
                AsOne(SideBySide(3, 620).Select(x => Seat(20 + x, 1250))),
                Friend("pip", -600, Pose.Cheer, 1.6f, -460), Pic("🧸", 20, -60, 600), Pic("🥪", 640, -80, 480),
                Belt(-600, -150, 430, 320), Belt(20, -110, 470, 360), Belt(640, -100, 470, 330))),
        ([("dad", "If the light is red, you must stop.")],
            OnTheRoad(new(Place.Park),
                Car(1100, 1.05f, Belted(Driver(-170), Passenger("pip", 110, Pose.Point), Passenger("bear", 360, Pose.Stand, .85f))).Moves(330, 20, .2f, 1.4f),
                TrafficLight("red", -440, -440, 820))),
        ([("pip shouts", "Look out, Dad! Ducks!")],
            OnTheRoad(new(Place.River),
            [
                WideCrossing(-500, 900),
                Car(500, .85f, Driver(-170), Passenger("pip", 110, Pose.Point), Passenger("bear", 360, Pose.Mouth, .85f)),
                .. InALine(-760, -230, .85f),
            ])),
        ([("🐤", "\"Look both ways before you cross\", she always says.")],
            Pavement(new(Place.River), 1.4f,
            [
                Stretched("crossing", 560, -90, 700, 210),
                LooksBothWays(Mother, -520, 1.6f, -400),
                Turned(Duckling, 20, 1, -400, Pose.Stand, -8), Turned(Duckling, 440, 1, -400, Pose.Stand, 8), Turned(Duckling, 780, 1, -400, Pose.Stand, 8),
            ])),
        ([("dad tired", "Roadworks! How long will this take?")],
            OnTheRoad(new(Place.Farm),
                Car(500, .85f, Passenger("dad", -170, Pose.Mouth), Passenger("pip", 110), Passenger("bear", 360, Pose.Stand, .85f)),
                Pic("🚧", -160, -270, 320),
                Friend("👷🏻", -520, Pose.Dig, 1.08f, -400))),
        ([("pip happy", "Here you are! Lemonade for everybody.")],
            Page(Place.Farm, Friend("👷🏻", -380, Pose.Drink, 1.08f, -400, "lemonade"), Friend("pip", 330, Pose.Hold, 1.7f, -560, "lemonade"))),
        ([("dad sad", "And now a flat tyre! Who can lift the car?")],
            OnTheRoad(new(Place.Forest, Mood.Evening),
                WithAFlatTyre(Car(330, 1, Passenger("pip", -170), Pic(Fridge, 400, 250, 430).Floating(), Passenger("bear", 130))).Turned(-6).At(330, 80),
                Friend("dad", -560, Pose.Shoulders, 1.3f, -420))),
        ([("bear happy", "I can. I wanted to stretch, anyway.")],
            OnTheRoad(new(Place.Forest, Mood.Evening),
                Friend("dad", -640, Pose.Clap, 1, -300).Feels(Feeling.Surprised),
                WithAFlatTyre(Car(100, .55f, Passenger("pip", -60, Pose.Cheer), Pic(Fridge, 400, 180, 400).Floating())).At(100, 260).Wobbles(4, .3f).Wobbles(4, 1),
                Friend("bear", 100, Pose.WakeUp, .84f, -420).Feels(Feeling.Happy))),
        ([("dad laughs", "Look, it's round again! It was your fridge, Bear!")],
            OnTheRoad(new(Place.Forest, Mood.Evening),
                Car(-400, 1, Passenger("pip", -60, Pose.Cheer)),
                Pic(Tyre, -105, -225, 400).Bobs(0, 40, .2f).Bobs(0, 25, .9f), Pic("✨", 60, 10, 170).Floating().Comes(.4f),
                Friend("dad", 330, Pose.Laugh, .95f, -330), Friend("bear", 740, Pose.Carry, 1.2f, -420, Fridge).Feels(Feeling.Shy))),
        ([("pip surprised", "I can see the sea! … But why is it dark?")],
            Page(new Backdrop(Place.Beach, Mood.Night), Pic("🌕", 480, 210, 430), Friend("pip", -330, Pose.PointUp, 1.7f, -540))),
        ([("dad tired", "Because we were very careful.")],
            Page(new Backdrop(Place.Beach, Mood.Night),
            [
                .. SideBySide(3, 125).Select((x, i) => Pic(Duckling, 465 + x, -250, 150).Bobs(0, 40, .2f + i * .2f)),
                Pic(Mother, 790, -190, 300),
                Box(-290, -330, 1180, 110, 50, "#FF9F8F", "#E8605B"), Box(-290, -318, 1180, 22, 0, "#FFF3D6"),
                Friend("dad", -280, Pose.Sleep, 1.3f, -330),
                Pic("💤", 200, 60, 200).Comes(.8f),
            ]))).Speaks("🐤", with: "mouse");

    public Node V2()
    {
        const float step = 620, start = -2100;
        // What happens then is seen from elsewhere: from the driver's seat, from the crossing, from very near.
        (string Name, Sprite Picture, string Line, Node Then)[] blocks =
        [
            ("cat", "sleeping-cat", "The car can't start. Something is asleep in front of it!",
                View(Place.Street, 1.4f, Mood.Day, Friend("🐈", 180, Pose.Wave, 1.9f, -300), Bonnet(), Pic("scenery/steering wheel", -480, -260, 620).Floating())),
            ("ducks", Ducklings, "Six little yellow balls are crossing. They say quack!",
                Road(Place.River, 1.4f, Mood.Day, WideCrossing(0, 1900), AsOne(SideBySide(6, 268).Select((x, i) => Friend(Duckling, x + 150, Pose.Walk, .85f, -370 + i % 2 * 60).Moves(x + 70, -370 + i % 2 * 60, .1f, 2))))),
            ("ball", "⚽", "It jumped out of a garden, and Jun wants it back.", View(Place.Garden, 1.7f, Mood.Day, Friend("jun", -60, Pose.Hold, 1.75f, -640, "⚽").Feels(Feeling.Laughs))),
            ("branch", "branch", "Look out! The wind broke it off a tree.",
                View(Place.Forest, 1.3f, Mood.Day, Friend("dad", -600, Pose.Clap, 1.02f, -400), Friend("🐕", 180, Pose.Hold, 1.9f, -420, "branch"))),
            ("cone", Cone, "The roadworks are over. What did they forget?",
                Road(Place.Farm, 1.5f, Mood.Evening, Friend("👷🏻", -330, Pose.Laugh, 1.05f, -400), Friend("pip", 360, Pose.Cheer, 1.3f, -400), Pic(Cone, 360, 245, 330).Floating())),
            ("snail", "🐌", "He carries his house, and he isn't in a hurry.",
                Road(Place.Mountains, 1.2f, Mood.Evening, Car(-560, .62f, Driver(-170), Passenger("pip", 110, Pose.Mouth)).At(-560, -120),
                    AsOne(Pic("💨", -330, -170, 280).Mirrored(), Oval(-190, -370, 90, 90, "#FFC93C"), Oval(190, -370, 90, 90, "#FFC93C"), Box(0, -315, 640, 50, 25, "#8E5CF0", "#6B3FD0"), Friend("🐌", 0, Pose.Cheer, 1.4f, -290).Meant()).Moves(400, 0, .1f, 1.2f))),
        ];
        var part = new C11_L16_V2 { rightAudio = "fx:right", answerList = [.. blocks.Select(b => b.Name)] };
        part.problems = [.. blocks.Select(b => Ask(b.Line, b.Name)), "pip happy".Asks("The sea! Nobody was hurt, and everybody is here!", "")];
        float[] stops = [.. Enumerable.Range(0, 7).Select(i => start + i * step)];
        part.TargetPos = [.. stops.Select(x => Group("stop", x, -62, 0, 0))];
        part.CarmeraTargetPos = [.. stops.Select(x => Group("view", -x - 170, 0, 0, 0))];
        part.CarObject = Group("dad's car", start, -62, 190, 190,
            AsOne(Car(0, .3f, Driver(-170), Passenger("pip", 110, Pose.Cheer), Passenger("bear", 360, Pose.Stand, .85f)).At(0, 29)).Mirrored());
        var way = Group("way", 0, 0, 0, 0,
        [
            Flat("road", start + step * 2, -118, step * 7.1f, 110, "#5B6375", 0),
            .. Enumerable.Range(0, 28).Select(i => Flat("dash", start - 900 + i * 150, -118, 70, 9, "#FFF3D6", 4)),
            part.CarObject,
            // Whoever was in their way has come, too.
            .. Welcome(stops[6]),
            .. blocks.Select((b, i) => Blocking(b.Name, b.Picture, stops[i] + 300, b.Name switch { "ball" => -92, "ducks" => -105, _ => -52 }, b.Name switch { "ball" => 130, "ducks" => 290, _ => 210 }, AsOne(b.Then).At(stops[i] + 170, 0).Sized(.4f)).Calls(part.buttonCallBack)),
        ]);
        // So near it is looked at that the road just stays above the lines.
        // Behind each stop there is something else, until it gets dark.
        Node there = Group("landscapes", 0, 0, 0, 0, [new SceneForEachAnswer { pages = [.. Enumerable.Range(0, stops.Length)] }, .. new Backdrop[] { new(Place.Street), new(Place.River), new(Place.Garden), new(Place.Forest), new(Place.Farm, Mood.Evening), new(Place.Mountains, Mood.Evening), new(Place.Beach, Mood.Evening) }
            .Select((place, i) => i == 0 ? Landscape(place, .67f, 0, 70) : Later(Landscape(place, .67f, 0, 70)))]);
        there.Lowered = true;
        return On(Place.Hills, Scene(part, [way, .. part.TargetPos, .. part.CarmeraTargetPos, there]));

        static Node Blocking(string name, Sprite picture, float x, float y, float size, Node then) => Spot(name, x, y, size, size, Pic(picture, x, y, size), then);

        // What a driver sees of the car.
        static Node Bonnet() => AsOne(Oval(0, -520, 2100, 560, "#F2504B", "#B92A30"), Box(0, -510, 2000, 130, 0, "#3B3F55", "#23263A"));

        static IEnumerable<Node> Welcome(float x) =>
        [
            Friend("👷🏻", x + 215, Pose.Hold, .33f, -75, Cone), Friend("jun", x + 315, Pose.Hold, .33f, -75, "⚽"), Friend("🐕", x + 408, Pose.Cheer, .38f, -80), Friend("🐌", x + 490, Pose.Cheer, .34f, -85),
            Friend("🐈", x + 200, Pose.Cheer, .3f, -145), .. SideBySide(6, 48).Select(at => Friend(Duckling, x + 385 + at, Pose.Stand, .19f, -150)),
        ];
    }

    public Node V3()
    {
        (string Name, Sprite Picture, float X, float Y, float Size)[] street =
        [
            ("traffic light", "traffic light red", -400, 170, 600),
            ("crossing", Zebra, -20, -35, 620),
            ("bus stop", BusStop, 330, 150, 520),
            ("bicycle", "🚲", 720, -70, 440),
        ];
        (string Name, Sprite Picture, float X, float Y, float Size)[] car =
        [
            ("steering wheel", "scenery/steering wheel", 90, 283, 240),
            ("child seat", ChildSeat, 572, 266, 340),
            ("seat belt", BeltedSeat, 312, 289, 420),
            ("wheel", Tyre, -132, -96, 328),
        ];
        Node[] inCar = [.. Lay(car, 4)];
        const string start = "Oh dear! The wind took everything. Can you help?";
        var part = new C11_L16_V3 { contentList = [start], clipList = [Spoken(start)] };
        part.problems = [.. Enumerable.Range(0, 9).Select(_ => new Question())];
        part.problems[4].Reply("Now everybody knows where to go!");
        part.problems[8].Reply("Ready! First we drive to the petrol station.", "dad");
        return On(Place.Street, Scene(part,
            Page(Place.Street, Friend("owl", -640, Pose.Head, 1.3f).Feels(Feeling.Surprised),
                Pic("blowing-cloud", -170, 190, 560).Floating(), Pic("💨", 130, -60, 300).Floating().Moves(330, -40, .2f, 2),
                Pic("traffic light red", 300, 60, 520).Floating().Moves(470, 160, .2f, 3).Turns(-50, .2f, 3),
                Pic("🚲", 480, -230, 460).Floating().Moves(700, -170, .2f, 3).Turns(30, .2f, 3)),
            Later(Group("street", 0, 0, World.Width, World.Height,
            [
                Road(Place.Hills, 1.2f, Mood.Day).At(0, 105),
                Friend("owl", -760, Pose.Think, 1.1f, -130),
                .. Lay(street, 0),
                Waits(3, Friend(Mother, -130, Pose.Walk, .5f, -170), Friend(Duckling, 20, Pose.Walk, .34f, -180), Friend(Duckling, 110, Pose.Walk, .34f, -180)),
            ])),
            Later(Group("car", 0, 0, World.Width, World.Height,
            [
                Road(Place.Garden, 1.3f, Mood.Day).At(0, 70),
                Friend("dad", -740, Pose.Think, 1.1f, -290),
                // Three of them are in it, and the wheel on it.
                Pic("scenery/car", 210, 40, 1300).Floating(),
                .. inCar[..3], Waits(7, Friend("pip", 572, Pose.Cheer, 1.1f, -70)), Pic("scenery/car front", 210, 40, 1300).Floating(), .. inCar[3..],
            ])),
            Group("excercise", 0, 0, 0, 0)));

        // Until everything is there.
        static Node Waits(int answer, params IEnumerable<Node> who) => AsOne(who).With(new Answered { answer = answer });

        // The things lie below, in another order.
        static IEnumerable<Node> Lay((string Name, Sprite Picture, float X, float Y, float Size)[] things, int first) =>
        [
            .. things.Select((t, i) => PlacedItems.Shadow(t.Name, t.Picture, first + i, t.X, t.Y, t.Size)),
            .. things.Select((t, i) => PlacedItems.Card<PlacedItem>(t.Name, t.Picture, first + i, 195 + ((i * 3 + 1) % 4 - 1.5f) * 290, -420, 215)),
        ];
    }

    public Node V5()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("spare wheel", Tyre),
            ("map", "🗺️"),
            ("torch", "🔦"),
            ("water", "bottle"),
            ("warning triangle", Triangle),
            ("first-aid box", "first-aid-box"),
            // Nobody needs these on the way.
            ("guitar", "🎸"),
            ("plant", "🪴"),
        ];
        (string Line, string Answer)[] asked =
        [
            ("If we get a flat tyre, we'll need a round friend.", "spare wheel"),
            ("If we don't know the way, we'll open this.", "map"),
            ("If the car stops on the road, this says \"look out!\".", "warning triangle"),
            ("If somebody cuts a finger, we'll need the red cross.", "first-aid box"),
            ("If it's dark, this little sun will help.", "torch"),
            ("If the motorway is full, we'll get thirsty.", "water"),
        ];
        (string Who, string Line, Node Page)[] told =
        [
            ("dad", "Two hours on the motorway! What do we need?", Page(Place.Garden, Boot(280), Pic("🧸", 280, 250, 240).Floating(), Friend("dad", -560, Pose.Think, 1.3f, -400))),
            ("mum",
                "You should always wear a seat belt. The bags, too!",
                Page(Place.Garden, Friend("mum", -620, Pose.Point, 1.3f, -440), Car(330, 1.1f, SeatBack(-150, 90), SeatBack(330, 60), Pic("🧳", -150, 150, 470).Floating(), Pic("🎒", 330, 100, 400).Floating(), AsOne(Belt(0, 0, 250, 190, 36)).At(-150, 90), AsOne(Belt(0, 0, 250, 190, 36)).At(330, 60)))),
            ("bear", "Is this too much?",
                Page(Place.Garden,
                    Friend("dad", 640, Pose.Shoulders, 1, -250).Feels(Feeling.Surprised),
                    Friend("bear", -200, Pose.Carry, 1.6f, -470, Fridge))),
        ];
        int Number(string name) => Array.FindIndex(things, t => t.Name == name);
        var part = new C11_L16_V5 { introSectionCount = 2, answerTypeList = [.. asked.Select(a => (Item.ItemType)(Number(a.Answer) + 1))] };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        part.problems = [.. told.Select(_ => new Question()), .. asked.Select(a => Ask(a.Line, a.Answer))];
        var boot = Boot(230).Sized(.84f);
        boot.Position = new(230, 165);
        boot.Add(new SlotPanel { acceptTypeList = [.. asked.Select((_, i) => (Item.ItemType)(i + 1))] });
        boot.Add(Group("packed", 0, 0, 0, 0, InRows(6, 3, 230, 165, 0, 35).Zip(asked).Select((a, i) =>
            Pic(things[Number(a.Second.Answer)].Picture, a.First.X, a.First.Y, 185).Floating().With(new Answered { answer = i }))));
        float[] at = [.. SideBySide(things.Length, 205)];
        // What each of them is for.
        Node[] needs =
        [
            Need(Landscape(new(Place.Garden)), Friend("dad", -650, Pose.Shoulders, 1.05f, -170).Feels(Feeling.Sad), Pic("nail", -400, -90, 170).Floating()),
            Need(Landscape(new(Place.Forest)), Friend("fox", -630, Pose.Shrug, 1.05f, -170), Pic("❓", -400, 330, 180).Floating()),
            Need(Road(Place.Mountains, 1.2f, Mood.Day), Friend("dad", -650, Pose.Head, 1.05f, -170).Feels(Feeling.Worried)),
            Need(Landscape(new(Place.Park)), Friend("mouse", -630, Pose.PointUp, 1.15f, -170).Feels(Feeling.Sad)),
            Need(Landscape(new(Place.Garden, Mood.Night)), Friend("pip", -630, Pose.Mouth, 1.15f, -170).Feels(Feeling.Scared)),
            Need(Motorway(new(Place.Desert), Barrier(), Pic("🚙", -380, -75, 400), Pic("🚕", 850, -75, 400)), Friend("bear", -650, Pose.Mouth, 1.05f, -170).Feels(Feeling.Tired)),
        ];
        return On(Place.Garden, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                AsOne([new TurnsWithQuestions { First = told.Length }, .. needs]),
                boot,
                .. things.Select((t, i) => PlacedItems.Card<C11_L16_V5_Item>(t.Name, t.Picture, i, at[i], -276, 184)),
            ])),
        ]));

        static Node Need(Node there, params IEnumerable<IPiece?> who) => Later(AsOne([there, .. who]));

        // The car from behind, with its boot open.
        static Node Boot(float x) => Group("boot", x, 118, 1000, 560,
            new Shape { Color = Color.Clear },
            Box(-330, -290, 150, 190, 40, "#3B3F55"), Box(330, -290, 150, 190, 40, "#3B3F55"),
            Box(0, 330, 780, 130, 50, "#F2504B", "#D93A38"), Box(0, 320, 640, 66, 24, "#BFE6FA", "#8FC6E8"),
            Box(0, -20, 980, 540, 90, "#F2504B", "#C92F33"),
            Box(0, 35, 760, 370, 40, "#D9BC9C", "#B0906F"), Box(0, 22, 740, 18, 6, "#8A6A4C", "#6E5238"),
            Box(-430, -40, 70, 150, 26, "#FFC93C"), Box(430, -40, 70, 150, 26, "#FFC93C"),
            Box(0, -225, 1020, 80, 36, "#E4E8F0", "#AEB6C6"),
            Box(0, -215, 260, 76, 12, Color.White), Text("PIP 1", 62, 0, -215, 250, weight: 800));
    }

    public Node V7()
    {
        static Node Lights(float x, float y, float size, int on = -1) => Group("lights", x, y, size, size * 2.5f,
            new Shape { Color = "#2E3650", Radius = size * .3f, Shadow = 12, Touchable = false },
            Lamp(size * .8f, size * .68f, on is 0 or -1 ? "#F2504B" : "#5B2F3B"),
            Lamp(0, size * .68f, on is 1 or -1 ? "#FFC93C" : "#5B4F2F"),
            Lamp(-size * .8f, size * .68f, on is 2 or -1 ? "#57C568" : "#2F5B3B"));
        static Node Lamp(float y, float size, Color colour) => Pill("lamp", 0, y, size, size, colour);
        // Somebody does what it says.
        static Node Light(string name, float y, Color colour, params IEnumerable<Node> does) => Playing(name, 60, y, 230, 230,
            Lit(y, 210, colour.Darker(.45f)), [Pill("glow", 60, y, 300, 300, colour.Fade(.35f)), Lit(y, 220, colour), .. does]);
        static Node Lit(float y, float size, Color colour) => AsOne(Pill("lamp", 60, y, size, size, colour), Pill("gleam", 20, y + 46, 50, 36, "#FFFFFF99"));
        return new C11_L16_V7().Asks(
            [
                ("owl",
                    "Three brothers live in one house: red, yellow and green.",
                    Page(Place.SchoolYard, Friend("owl", -400, Pose.PointUp, 1.5f, -420), Lights(280, 0, 300))),
                ("bear shouts", "Stop! Nobody moves!",
                    Road(Place.Street, 1.2f, Mood.Day,
                        Lights(-440, 30, 290, 0),
                        Friend("bear", -60, Pose.Shout, 1.25f, -420),
                        Car(640, .85f, Passenger("dad", -170, Pose.Refuse), Passenger("pip", 110, Pose.Mouth)))),
                ("mouse", "Get ready. I'm not here for long.",
                    Road(Place.Park, 1.4f, Mood.Evening, Lights(-440, 30, 290, 1), Friend("mouse", 30, Pose.Mouth, 1.6f, -420), Friend("fox", 560, Pose.Knees, 1.35f, -420))),
                ("rabbit happy", "Off you go! But look both ways first.",
                    Road(Place.River, 1.3f, Mood.Day, Crossing(360), Lights(-440, 30, 290, 2), Friend("rabbit", -60, Pose.Wave, 1.3f, -420), Friend("fox", 400, Pose.Walk, 1.2f, -390).Looks(-10).Looks(10, 0, 1).Moves(400, -230, .8f, 1.8f))),
            ],
            [
                // Each light stands where it was told of.
                AsOne(new SceneForEachAnswer { pages = [0, 1, 2, 3] },
                    Road(Place.Street, 1.2f, Mood.Day), Later(Road(Place.Park, 1.4f, Mood.Evening)), Later(Road(Place.River, 1.3f, Mood.Day, Crossing(-330))), Later(Road(Place.Street, 1.4f, Mood.Night))),
                Host(),
                Box(60, -420, 70, 260, 10, "#8CA0C4", "#66789C"), Flat("house", 60, 60, 300, 780, "#2E3650", 90),
            ],
            [
                Light("red", 300, "#F2504B", Friend("bear", -270, Pose.Refuse, .98f, -370)),
                Light("yellow", 60, "#FFC93C", Friend("mouse", -280, Pose.Clap, 1.2f, -370)),
                Light("green", -180, "#57C568", Friend("fox", -300, Pose.Run, 1.05f, -370).FacingRight()),
                Spot("ambulance", 590, -90, 640, 500, Pic("🚑", 590, -90, 640),
                    Friend("rabbit", -290, Pose.Wave, 1.05f, -370), Pic("🚑", 590, -90, 640).Wobbles(3, .1f).Wobbles(3, .9f), Pic("🚨", 610, 145, 150).Floating().Wobbles(9, .2f)),
            ],
            ("Who says: you must stop?", "red", "If it's red, you must stop. Even Bear!", ""),
            ("Who never stays long?", "yellow", "Hello and goodbye!", ""),
            ("Who says: you may cross?", "green", "Left, right, left, and go.", ""),
            ("Everybody must let this one pass. Who is it?", "ambulance", "Right. Somebody needs a doctor.", ""));
    }

    // Each letter opens the curtain before the road.
    public Node V8() => SpellThem(
        (new("stop", "traffic light red", "Stop! The car waits.", "What does red mean?"), "iu"),
        (new("tyre", Tyre, "Tyre! Now it rolls.", "It's round and black, and a car has four of them."), "ks")).AndThere(
        Road(Place.Park, 1.2f, Mood.Day, Car(420, .85f, Passenger("dad", -170, Pose.Refuse), Passenger("pip", 110)), TrafficLight("red", -90, -200, 620), Friend(Mother, -640, Pose.Walk, 1.2f, -360), Friend(Duckling, -330, Pose.Walk, .6f, -390)),
        Road(Place.Forest, 1.3f, Mood.Evening, Car(360, .8f, Passenger("dad", -60, Pose.Cheer)), Friend("bear", -560, Pose.Push, 1.3f, -400).AtIt().FacingRight(), Pic(Tyre, -180, -250, 380).Floating().Turns(-180, .2f, 1.5f)));
}
