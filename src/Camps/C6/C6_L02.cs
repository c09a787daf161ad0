using static Kestova.Lessons.HappensWithWords;
using static Kestova.Camps.Houses;
using static Kestova.Camps.RedBus;

namespace Kestova.Camps;

/// <summary>Fox brings a cake to Panda's party, and sleeps in the bus until the party comes to him.</summary>
public sealed class C6_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The number five bus", "🚌");

    public override Place[] Places => [Place.Street, Place.Park, Place.Hills, Place.Street, Place.Bus, Place.Street, Place.Playground, Place.Street];

    public override string[] Hosts => ["fox", "pip", "bear", "rabbit", "jun", "mei", "panda", "pip"];

    public override Word[] Words =>
    [
        new("bus stop", "🚏", "Five friends stand at the bus stop.", "Where do we wait for the number five?"),
        new("get on", "get on", "The door opens. Penguin gets on!", "The door is open, and we want a ride. What do we do?"),
        new("get off", "get off", "Penguin gets off at the park.", "This is our street! What do we do now?"),
        new("then", "then", "First one duck, then the other duck.", "First breakfast … and what little word comes next?"),
        new("last", "last", "Wait for the little one! It's the last one.", "Who comes after all the others?"),
    ];

    public override Phrase[] Phrases => ["First the bank, then the park.", "We get off at the station."];

    public override Phrase[] Tale => ["Fox gets on, sits down and falls asleep.",  ("He sees the whole town three times.", "get off")];

    // Out of a window of the bus something is seen that stays behind.
    static Node Outside(params IEnumerable<IPiece?> passes) => Group("window", 380, 170, 800, 460,
        Panel("frame", 0, 0, 800, 460, Color.White),
        Photo(Street(passes), 0, 0, 770));

    static Node Sleeping(float x, float size = 1.1f) => Friend("fox", x, Pose.Sit, size).Asleep();

    static Node Cake(float x, float y = -190, float size = 190) => Pic("🎂", x, y, size);

    static Node Guide(Sprite place, float x) => Pill("stop", x, 300, 260, 260, Color.White, Pic(place, 0, 0, 190));

    public Node V1() => Story(
        ([("fox", "Panda's party is at the station! Where is the bus stop?")],
            Page(Place.Street, Friend("fox", -1150, Pose.Carry, 1.1f, holds: "🎂").Walks(-180), Friend("pip", 480, Pose.Wave, 1.1f))),
        ([("pip", "Here it is! And here comes the number five.")],
            Page(Place.Street,
                Bus(-1500, 1.05f, null, Passenger("rabbit"), Passenger("jun")).Moves(420, Ground + 304, .1f, 1.4f),
                Pic("🚏", -690, -110, 460),
                Friend("fox", -380, Pose.Carry, .9f, holds: "🎂"),
                Friend("pip", -130, Pose.PointUp, .9f))),
        ([(Driver, "First the bank, then the park. After that, the station!")],
            Page(Place.Bus,
                Guide(Bank, -280).Comes(.4f),
                Guide("🌳", 0).Comes(.9f),
                Guide("station", 280).Comes(1.4f),
                Friend(Driver, -610, Pose.PointUp, wears: "peaked-cap"),
                Friend("fox", 480, Pose.Carry, holds: "🎂"))),
        ([("fox", "I get off at the station. That's easy!")],
            Page(Place.Bus, Outside(House(Bank, 300, 700).Moves(-1500, -16, .6f, 4)), Friend("fox", -350, Pose.Sit, 1.2f), Cake(-350, -95))),
        ([("fox", "Zzz … Zzz …")],
            Page(Place.Bus,
                Outside(
                    House("station", 100, 760).Moves(-1500, 12, 1.6f, 4),
                    Friend("panda", 520, Pose.Jump, 1.2f, holds: "🎈").Moves(-1100, Ground, 1.6f, 4)),
                Sleeping(-350, 1.2f),
                Cake(-350, -95))),
        ([(Driver, "The zoo! Last stop!")],
            Page(Place.Bus,
                Outside(Pic("zoo", 0, 30, 800)),
                Sleeping(-520),
                Cake(-250, -235),
                Friend(Driver, 800, Pose.Shout, .9f, wears: "peaked-cap"),
                Friend("🐧", 330, size: 1.1f).Moves(10, Ground, .6f, 1.6f))),
        ([("panda", "Fox! Get off! Get off!")],
            Page(Place.Street,
                House("station", -700, 700),
                Bus(-500, .85f, Passenger("fox").Asleep(), Passenger("🐧"), null).Moves(430, Ground + 246, .2f, 3),
                Friend("panda", -720, Pose.Jump, 1.1f, holds: "🎈").Feels(Feeling.Worried))),
        ([(Driver, "The last stop again! Who's getting off?")],
            Page(Place.Bus,
                Outside(Pic("zoo", 0, 30, 800)),
                Sleeping(-680, 1),
                Cake(-470, -235),
                Friend("🐧", -270, size: .9f),
                Friend("🦁", 1200, Pose.Wave, .85f).Moves(40, Ground, .1f, 1.2f),
                Friend("🦩", 1300, size: .95f).Moves(390, Ground, .1f, 1.2f),
                Friend(Driver, 760, Pose.Laugh, .9f, wears: "peaked-cap"))),
        ([("panda", "Stop! My cake is on that bus!")],
            Page(Place.Street,
                // Only its back is still to be seen.
                Bus(800, 1.35f, Passenger("fox").Asleep(), Passenger("🐧"), Passenger("🦁")).Moves(1060, Ground + 391, .2f, 4),
                Friend("bear", -860, Pose.Run, .85f, holds: "🎈").Moves(-700, Ground, .2f, 4),
                Friend("pip", -600, Pose.Run, .85f, holds: "🎈").Moves(-430, Ground, .2f, 4),
                Friend("panda", -330, Pose.Run, .85f).Moves(-130, Ground, .2f, 4))),
        ([("bear", "He isn't getting off? Then let's all get on!")],
            Page(Place.Street,
                Bus(-480, 1.4f, null, Passenger("fox").Asleep(), Passenger("🐧")),
                Friend("panda", 83, Pose.Wave, .8f, -215),
                Friend("pip", 430, Pose.Jump, .85f),
                Friend("bear", 860, Pose.Carry, .9f, holds: "🎁").Walks(730, .3f))),
        ([("bear", "Happy birthday, dear Panda!")],
            Page(Place.Bus,
                new Confetti(),
                Friend("🦁", -760, Pose.Dance, .85f, wears: "paper-hat"),
                Friend("panda", -430, Pose.Cheer),
                Cake(-170, -225, 230),
                Friend("bear", 120, Pose.Sing),
                Friend("pip", 430, Pose.Dance),
                Friend("🦩", 720, size: 1.1f))),
        ([("fox", "Good morning! Is this the station?")],
            Page(Place.Bus,
                Friend("fox", -330, Pose.WakeUp, 1.2f),
                Pic("crumbs", 60, -270, 230),
                Friend("🐧", 330, size: 1.4f),
                Pill("cream", 316, 4, 66, 26, Color.White),
                Pill("cream", 336, 22, 40, 26, Color.White),
                Friend("panda", 740, Pose.Laugh))))
        .Speaks(Driver, with: "zarir");

    public Node V2() => TellAndAsk(Words,
    [
        Page(Place.Street,
        [
            Pic("🚏", 290, -130, 420),
            .. new[] { "bear", "fox", "panda", "rabbit", "mouse" }.Select((who, i) => Friend(who, 140 - i * 95, Pose.Stand, .58f).FacingRight()),
        ]),
        Page(Place.Street, Bus(-190, .95f, null, null, Passenger(Driver)), Friend("🐧", 640, size: .74f).Moves(400, Ground, .2f, .7f).Moves(195, -250, .9f, .5f)),
        Page(Place.Park, Bus(-420, .95f, null, null, Passenger(Driver)), Friend("🐧", -35, Pose.Jump, .74f, -250).Moves(290, Ground, .8f, .8f)),
        Page(Place.Park, Friend("🦆", 250, size: .85f).FacingRight(), Friend("🦆", -90, size: .85f).FacingRight(), Pic("➡️", 80, 90, 150).Floating()),
        Page(Place.Park, Friend("🦆", 290, size: .75f).FacingRight(), Friend("🦆", 50, size: .75f).FacingRight(), Friend("🐥", -190, Pose.Cheer, .5f).FacingRight(), Pic("💦", -130, -60, 110).Floating())
    ],
    [
        // A day with the five.
        View(Place.Street, 1.3f, Mood.Night, Pic("🚏", 230, -80, 640), Friend("panda", -120, Pose.Sleep, 1.1f, -310), Pic("🐌", -330, -320, 190).Moves(330, -340, .2f, 2.2f)),
        View(Place.Street, 1.3f, Mood.Evening, Bus(-190, 1.2f, null, null, Passenger(Driver)), Friend("🐘", 400, Pose.Push, 1, -400).Moves(250, -330, .4f, .8f)),
        View(Place.Beach, 1.3f, Mood.Day, Bus(-420, 1.2f, null, null, Passenger(Driver)), Friend("🐧", 0, Pose.Jump, 1, -200).Floating().Moves(300, -390, .3f, .6f).Does(Pose.Cheer, 1)),
        View(Place.River, 1.3f, Mood.Day, Friend("🦆", 190, Pose.Stand, 1.2f, -400).FacingRight().Moves(230, -60, .3f, .4f).Moves(700, -400, .7f, .4f), Friend("🦆", -190, Pose.Stand, 1.2f, -400).FacingRight().Moves(130, -400, 1, .8f)),
        View(Place.River, 1.3f, Mood.Evening, Friend("🐥", 0, Pose.Run, 1.3f, -400).Feels(Feeling.Worried).FacingRight().Moves(200, -400, .6f, 1), Friend("🦆", 620, Pose.Stand, 1.3f, -400).Looks(-8)),
    ]);

    // Seen from above: six places along a street, with a side street to each.
    static readonly (string Name, Sprite Picture, float X, float Y)[] map =
    [
        ("park", "🌳", -720, 275), ("zoo", "zoo", -80, 275), ("school", School, 560, 275),
        ("hospital", Hospital, -720, -225), ("shop", Shop, -80, -225), ("station", "station", 560, -225),
    ];

    const float PlaceSize = 410, Beside = 310;

    // Where the bus stops at a place: in its side street.
    static Vector2 StopOf(string place)
    {
        var (_, _, x, y) = map.First(p => p.Name == place);
        return new(x + Beside, y > 0 ? 140 : -90);
    }

    static Node[] Streets() =>
    [
        Flat("grass", 0, 0, 2000, 1120, "#9BDB72", 0),
        .. map.Select(p => Flat("side street", p.X + Beside, p.Y > 0 ? 160 : -120, 170, 190, "#8D97AB", 20)),
        Flat("street", 0, 20, 2000, 150, "#8D97AB", 0),
        .. SideBySide(10, 210).Select(x => Flat("line", x, 20, 100, 12, Color.White.Fade(.8f), 5)),
        .. map.Select(p => Near("bush", p.X + Beside, p.Y > 0 ? 350 : -300, 190)),
    ];

    static Node Way(params string[] stops) => RoundTrip(-1100, new BusRide { stops = [.. stops.Select(StopOf)] });

    // Fox sleeps at its first window.
    static Node RoundTrip(float x, IPiece? drives = null) => Group("way", 0, 0, World.Width, World.Height, Group("bus", x, 20, 330, 160,
        drives,
        Bus(0, .27f, Passenger("fox").Asleep(), null, Passenger(Driver)).At(0, 20),
        Pic("💤", -120, 110, 90)).Sized(1.2f));

    public Node V3()
    {
        (string[] Stops, string Reply)[] ways =
        [
            (["school", "shop", "park"], "First we learn, then we shop, and then we play."),
            (["zoo", "shop", "station"], "First the zoo, then the shop. The station is last."),
            (["hospital", "park", "zoo"], "Three places, and the penguin gets off at the last one."),
            (["station", "shop", "school"], "First the train, then a cake, and then the lessons."),
            (["park", "station", "hospital"], "The bus is tired now. It sleeps at the last stop."),
        ];
        (string Line, string[] Stops)[] told =
        [
            ("Look! The bus starts at the shop.", ["shop"]),
            ("It stops three times on its way.", ["school", "park", "zoo"]),
            ("First the school, then the park. The zoo is last!", ["school", "park", "zoo"]),
        ];
        const string task = "Watch the bus, and tap its three stops in the right order!";
        var part = new C6_L02_V3 { isTutorial = true, introCount = told.Length - 1, bigProblems = [1], rightClip = "fx:right" };
        part.problems =
        [
            .. told.Select(t => new Question { _wrongDescription = t.Line, _questionAudio = Spoken(t.Line) }), Ask(task),
            .. ways.Select(w => Ask("", string.Join(',', w.Stops), w.Reply)),
        ];
        part.cards = [.. map.Select(p => new Card { _identifier = p.Name })];
        part.cardTransList = [.. map.Select(p => Findable(p.Name, p.Picture, p.X, p.Y, PlaceSize))];
        // Who has waited there for the bus comes to its stop.
        foreach (var (place, who) in part.cardTransList.Zip(new[] { "pip", "🐧", "owl", "bear", "rabbit", "panda" }))
        {
            var waits = place.Add(Later(Friend(who, 250, Pose.Cheer, .6f, -190).Meant()));
            place["right"].Add(new ComesAlive { Does = waits, Stays = false });
        }
        part._introparent = Group("told", 0, 0, World.Width, World.Height, told.Select(t => Later(Way(t.Stops))));
        part._parent = Group("ways", 0, 0, World.Width, World.Height, ways.Select(w => Way(w.Stops)).Prepend(RoundTrip(-830)).Select(Later));
        // Each way as three pictures in their order. Fox sleeps on.
        static Node Stops(params (Place Place, Node[] There)[] stops) => AsOne(stops.Select((stop, i) => Group("stop", i * 640 - 640, 0, 626, 1100,
        [
            new Mask(), Landscape(new(stop.Place), 1.2f, i * 120 - 120, 40), .. stop.There, Pill("number", -230, -270, 140, 140, "#FFC93C", Text($"{i + 1}", 110, 0, 0, 140, weight: 800)),
        ])));
        static Node Who(string who, Pose pose, Sprite? holds = null) => Friend(who, 0, pose, 1.15f, -400, holds);
        part.arrived = Later(Group("arrived", 0, 0, 0, 0,
            Stops((Place.Classroom, [Who("owl", Pose.Explain)]), (Place.Shop, [Who("rabbit", Pose.Carry, "🛍️")]), (Place.Playground, [Who("pip", Pose.Kick), Pic("⚽", 190, -330, 170).Floating().Moves(420, 100, .3f, .8f)])),
            Stops((Place.Zoo, [Friend("🦁", 0, Pose.Wave, 1.1f, -400)]), (Place.Shop, [Who("rabbit", Pose.Hold, "🍉")]), (Place.Station, [Who("panda", Pose.Jump, "🎈")])),
            Stops((Place.Hospital, [Who("bear", Pose.Head), Pic("🩹", 0, 130, 170).Floating().Comes(.3f)]), (Place.Park, [Who("pip", Pose.Eat, "🍦")]), (Place.Zoo, [Friend("🐧", 0, Pose.Cheer, 1.4f, -400), Pic("🐟", 170, 100, 190).Floating().Comes(.3f)])),
            Stops((Place.Station, [Pic("🚂", -20, -120, 560)]), (Place.Shop, [Who("rabbit", Pose.Hold, "🎂")]), (Place.Classroom, [Who("owl", Pose.Read)])),
            Stops((Place.Park, [Who("pip", Pose.Wave)]), (Place.Station, [Who("panda", Pose.Shrug)]), (Place.Hospital, [Pic("🛏️", 0, -190, 600), Pic("🚌", -10, -20, 420).Floating(), Pic("💤", 130, 230, 210).Floating().Comes(.4f)]))));
        return Scene(part,
            Group("map", 0, 0, World.Width, World.Height, Streets()),
            Later(Group("frame", 0, 0, World.Width, World.Height, map.Select(p => Pic(p.Picture, p.X, p.Y, PlaceSize)))),
            Later(Group("question", 0, 0, World.Width, World.Height, part.cardTransList)),
            part._introparent, part._parent, part.arrived);
    }

    public Node V4()
    {
        return TalkInPictures(
            Night(IsIn(), Feeling.Happy),
            ("rabbit surprised", "Snail! You are the first at the bus stop!", AtTheStop(Pose.Jump, Feeling.Surprised)),
            ("snail proud", "It's a long way for me. I start on Sunday.", Page(Place.Hills, [.. Road(), Snail(-300).Feels(Feeling.Effort).Moves(120, Ground, .2f, 5), .. new[] { "Sunday", "Monday", "Tuesday", "Wednesday" }.Select((day, i) => Panel(day, -420 + i * 390, 250, 360, 300, Color.White, Pic("☀️", 0, 45, 170), Text(day, 60, 0, -95, 340, weight: 800)).Comes(.2f + i * .4f))])),
            ("rabbit surprised", "But today it's Wednesday!", AtTheStop(Pose.Head, Feeling.Surprised)),
            ("snail happy", "Yes. I'm early!",
                Page(Place.Street, Bus(-1800, 1.15f, null, null, Passenger(Driver)).Moves(-380, Ground + 333, .2f, 1.6f), Snail(500).Feels(Feeling.Happy), Friend("rabbit", 830, Pose.Cheer))),
            ("rabbit happy", "Quick, get on! Here is a seat for you.", Page(Place.Street, Five(Passenger("rabbit", Pose.Wave), Passenger(Driver)), Snail(500))),
            ("snail effort", "First my head … then my shell …",
                Page(new Backdrop(Place.Street, Mood.Evening),
                    Five(Passenger("rabbit"), Passenger(Driver)),
                    Snail(480).Feels(Feeling.Effort).Moves(250, -232, .3f, 4))),
            (Driver + " tired", "Is the last one in?", Night(Snail(200, -232).Feels(Feeling.Effort), Feeling.Tired)),
            ("snail happy", "Yes, thank you! And I get off at the next stop.", Night(IsIn(), Feeling.Surprised)))
            .Speaks(Driver, with: "zarir");

        static Node Five(Node rabbit, Node driver) => Bus(-380, 1.15f, null, rabbit, driver);
        static Node IsIn() => Group("doorway", 82, Ground + 339, 269, 425, new Mask(), Friend("snail", 0, size: .9f, y: -205).Feels(Feeling.Happy));
        static Node Snail(float x, float y = Ground) => Friend("snail", x, size: 1.25f, y: y);
        static Node AtTheStop(Pose pose, Feeling feels) =>
            Page(Place.Street, Pic("🚏", 560, -90, 520), Friend("rabbit", -480, pose, 1.15f).Feels(feels), Snail(120).Feels(Feeling.Proud));
        static Node Night(Node snail, Feeling others) =>
            Page(new Backdrop(Place.Street, Mood.Night), Five(Passenger("rabbit", feeling: others), Passenger(Driver, feeling: others)), snail);
    }

    public Node V5()
    {
        (string Name, string Who, Place Home, (Sprite Picture, float X, float Y, float Size)[] Things, string Told, string Asked)[] passengers =
        [
            ("Penguin", "🐧", Place.Sea, [("🧊", -80, 10, 190), ("🧊", 90, -40, 170), ("🧊", 110, 70, 110)], "Penguin gets off at the cold sea.", "Ding! Brr, there is ice on the water!"),
            ("King", "🤴🏻", Place.Hills, [("🏰", 0, 140, 330)], "The king gets off at the castle.", "Ding! A high tower and a red flag."),
            ("Cow", "🐮", Place.Farm, [("barn", 0, 140, 330), ("🐔", 105, -140, 130)], "Cow gets off at the farm.", "Ding! Grass, hens and a barn. Whose stop is it?"),
            ("Monkey", "🐵", Place.Market, [("scenery/fruit stall", 0, 120, 340), ("🍌", -105, 90, 120), ("🍌", 0, 90, 120), ("🍌", 105, 90, 120)], "Monkey gets off at the banana shop.", "Ding! Yellow and sweet, in every window!"),
            ("Captain", "👨🏻‍✈️", Place.Sea, [("⛵", 0, 140, 330), ("⚓", 105, -200, 130)], "The captain gets off at his ship.", "Ding! A big anchor and a white sail."),
        ];
        int[] order = [2, 0, 3, 1, 4];
        // The bell is told last, and then it's the child's turn.
        var part = new C6_L02_V5
        {
            introSectionCount = passengers.Length,
            rightAudio = "fx:right",
            answerList = [.. order.Select(i => passengers[i].Name)],
        };
        Tell(part, [.. passengers.Select(p => p.Told), "Ding-dong! Tell them when it's their stop.", .. order.Select(i => passengers[i].Asked)]);
        var seats = passengers.Select((p, i) =>
        {
            var size = p.Who == "🐧" ? 1.05f : .82f;
            // Whoever gets off is seen at home, and the seat is free.
            Node AtHome() => Group("home", 0, 0, 340, 740,
                new Mask { Radius = 50 },
                new PopUp(),
                new Node("view") { With = { new Backdrop(p.Home) } }.Fill(),
                Group("", 0, 0, 0, 0, p.Things.Select(thing => Pic(thing.Picture, thing.X, thing.Y, thing.Size))),
                Friend(p.Who, -20, Pose.Wave, size * .56f, -330));
            return Group(p.Name, (i - 2) * 365, 27, 350, 740,
                new Shape { Color = Color.Clear },
                Named("mask", Friend(p.Who, 0, Pose.Sit, size, -327)),
                Later("selected", AtHome()),
                Later(RightMark(350, 740).With(AtHome())),
                WrongSign(200)).Calls(part.buttonCallBack);
        }).ToArray();
        seats[0].Child("right")!.Show();
        part._parent = Group("seats", 0, 0, World.Width, World.Height,
        [
            .. seats,
            Group("bell", 0, 400, 130, 130, Later("right", Big("🔔", 0, 0, 190))),
        ]);
        return On(Place.Bus, Scene(part, part._parent, Ear(part)));
    }

    public Node V6()
    {
        const float foot = -400;
        static Backdrop Street(Mood hour = Mood.Day) => new(Place.Street, hour);
        return AskOnPages(Place.Street, "mei",
            ToRead("The door is open, and it's raining on Pip. Quick, [get on]!", "get off, last", "One foot up, and we're in!", Street(Mood.Rain), 1.2f,
                AsOne(Bus(-330, .9f, null, null, Passenger(Driver)), Friend("pip", 370, Pose.Run, 1, foot)),
                Bus(-330, .9f, null, Passenger("pip", Pose.Wave), Passenger(Driver))),
            ToRead("Four biscuits have gone. Mouse gets the [last] one.", "then, bus stop", "The last biscuit is for you.", new(Place.Park), 1.4f,
                Friend("mouse", -230, Pose.Hold, 1.7f, foot, "plate").Feels(Feeling.Hungry), Friend("mouse", -560, Pose.Beckon, 1.5f, foot).FacingRight(), Pic("🍪", 90, -60, 620).Floating().Comes(.1f)),
            ToRead("I can see the elephants! Here's the zoo. We have to [get off].", "get on, then", "We get off at the zoo, one foot after the other.", new(Place.Zoo), 1.3f,
                Bus(-330, .9f, null, Passenger("fox"), Passenger(Driver)),
                Bus(-400, .9f, null, null, Passenger(Driver)), Friend("fox", 330, Pose.Walk, 1.05f, foot).FacingRight()),
            ToRead("Bear wants to ride in a bus. Where does he wait? At the [bus stop]!", "last, get off", "Here we wait, in sun and rain.", Street(), 1.5f,
                Friend("bear", -230, Pose.Think, 1.3f, foot), Pic("🚏", 150, -60, 760), Friend("bear", -400, Pose.Hold, 1.25f, foot, "☂️")),
            ToRead("How do you dance? First left, and [then] right.", "bus stop, get on", "First left, then right, like our feet.", new(Place.Playground), 1.3f,
                Friend("rabbit", -230, Pose.Think, 1.3f, foot), Friend("rabbit", -230, Pose.Dance, 1.35f, foot).Feels(Feeling.Laughs), Pic("👣", 200, -300, 260).Comes(.2f)));
    }

    public Node V7() => NameThem([Place.Street, new(Place.Street, Mood.Evening), Place.Park, Place.River, Place.Street], Words,
        AsOne(Pic("🚏", -160, 10, 250), AsOne(new[] { "bear", "fox", "rabbit", "pip", "mouse" }.Select((who, i) => Friend(who, -70 + i * 62, Pose.Wave, .36f, -112).Comes(i * .2f)))),
        AsOne(Pic("🚌", 60, 0, 340), Friend("🐧", -190, Pose.Wave, .42f, -112).Moves(-70, -112, .1f, .7f)),
        AsOne(Pic("🚌", 60, 0, 340), Friend("🐧", -70, Pose.Wave, .42f, -112).Moves(-190, -112, .1f, .7f)),
        AsOne(Pic("🦆", -85, -20, 170).Bobs(0, 70, .1f), Pic("🦆", 85, -20, 170).Bobs(0, 70, .8f)),
        AsOne(Pic("🦆", -100, 0, 140), Pic("🦆", 10, 0, 140), Pic("🐥", 110, -40, 90).Bobs(0, 60, .1f).Bobs(0, 60, .7f)));

    public Node V8()
    {
        (string Answer, Node Page, string Line, string Reply)[] rides =
        [
            ("Fox,get on", Ride(Place.Hills, Until(GetsOn("fox", "🎂"), AtWindow(0, Passenger("fox").Asleep())), Pic("💤", -640, 290, 190).Floating().Comes(.3f)), "The door opens. Who is it, and what is he doing?", "Fox gets on, and falls asleep at once."),
            ("Penguin,get off", Ride(Place.Sea, GetsOff("🐧"), Pic("🐟", 860, -200, 240).Floating().Bobs(0, 260, .2f).Bobs(0, 180, 1)), "Somebody jumps down the steps!", "Penguin gets off at the sea."),
            ("Snail,last",
                Row(Friend("fox", 450, Pose.Run, 1.1f), Friend("bear", 50, Pose.Run, 1.1f), Friend("snail", -500, size: 1.4f), Then(Pic("🎵", -330, 200, 210).Floating().Comes(.2f))),
                "Three friends run, and one is slow.", "Snail is the last one, and she sings."),
            ("Bear,bus stop",
                Waiting(Mood.Rain, Until(Friend("bear", 150, Pose.Stand, 1.3f).Feels(Feeling.Sad), Friend("bear", 150, Pose.Hold, 1.3f, holds: "☂️").Feels(Feeling.Happy), Friend("mouse", 430, Pose.Cheer, .9f))),
                "Somebody big is waiting in the rain. Where?", "Bear is waiting at the bus stop."),
            ("Bear,get on",
                Ride(Place.Park, GetsOn("bear"), Says("Eek!", -560, 340, 330).Floating()),
                "The bus goes down a little on one side!", "Oof! Bear gets on, and the bus says \"Eek!\""),
            ("Fox,bus stop", Waiting(Mood.Evening, Friend("fox", 60, Pose.SitOnTheGround, 1.3f).Asleep(), Then(Bus(-1700, .8f, Passenger("panda", Pose.Wave), null, Passenger(Driver)).Moves(1800, Ground + 232, 0, 3))),
                "Who is asleep, and where?", "Fox is asleep here. There goes his bus!"),
            ("Snail,get off", Ride(Place.Farm, GetsOff("snail"), Pic("⏰", -120, 350, 210).Floating().Wobbles(14, .2f).Wobbles(14, .8f)), "Plop! A little shell on the road.", "Snail gets off. The driver waits for her."),
            ("Penguin,last",
                Row(Pic("🚏", 820, -60, 560), Friend("snail", 470, size: 1.2f), Friend("fox", 130, Pose.Stand, 1.1f), Friend("🐧", -230, size: 1.3f), Then(Pic("🐟", -520, -60, 260).Floating().Comes(.1f))),
                "Look at the end of the queue!", "Penguin stops for fish. Now he is last."),
            ("Penguin,get on", Ride(Place.Zoo, Until(GetsOn("🐧"), AtWindow(1, Passenger("🐧"))), Pic("🎟️", 300, 350, 200).Floating().Comes(.1f), Pic("🎟️", 520, 350, 200).Floating().Comes(.4f)), "Yellow beak, two tickets!", "Penguin gets on. One ticket is for his fish."),
            ("Fox,get off", Ride(Place.Station, GetsOff("fox"), Friend("panda", 880, Pose.Cheer, .9f, holds: "🎈")), "Here is our station! Who is standing up?", "Hooray! This time Fox gets off at the station."),
        ];
        var part = new C6_L02_V8 { rightClip = "fx:right", problems = [.. rides.Select(r => Ask(r.Line, r.Answer, r.Reply))] };
        // Who it is lies on the left, and what they do on the right.
        return WithCounter(
            PairsBelowPages.Of(part, Place.Street,
                [("Fox", "🦊"), ("Penguin", "🐧"), ("Snail", "🐌"), ("Bear", "🐻"), .. new[] { "bus stop", "get on", "get off", "last" }.Select(word => (word, (Sprite?)PictureOf(word)))],
                [.. rides.Select(r => r.Page)]),
            part,
            Page(Place.Station,
                new Confetti(),
                Friend("panda", -560, Pose.Cheer, 1.1f, holds: "🎈"), Friend("fox", -160, Pose.Carry, 1.1f, holds: "🎂").Feels(Feeling.Proud),
                Friend("🐧", 220, size: 1.1f), Friend("snail", 560, size: 1.1f).Moves(500, Ground, .2f, 3)));

        static Node Ride(Place place, Node who, params Node[] then) => Page(place, [
            new PlaysAgain(),
            .. Road(),
            then[0].Name == "bubble" ? Number5(who).Turns(-4, 2, .3f).Turns(0, 3, .5f) : Number5(who),
            who,
            Then(then),
        ]);
        // Fox sleeps on in it, unless he is the one who gets on or off.
        static Node Number5(Node who) => Bus(-180, 1.05f, who.Name == "fox" || who.Child("fox") is not null ? null : Passenger("fox").Asleep(), null, Passenger(Driver));
        static Node AtWindow(int i, Node who) => Group("window", -658 + i * 299, Ground + 394, 268, 226, new Mask { Radius = 36 }, who);
        static Node GetsOn(string who, Sprite? holds = null) =>
            Turned(Friend(who, 860, size: Size(who), holds: holds), false).Moves(430, Ground, .6f, 1.2f).Moves(250, -250, 1.8f, .6f);
        static Node GetsOff(string who) =>
            Turned(Friend(who, 250, size: Size(who), y: -250), true).Moves(430, Ground, .8f, .6f).Moves(640, Ground, 1.4f, 1.2f);
        static float Size(string who) => who == "snail" ? .6f : .82f / Role.Of(who).Size;

        static Node Turned(Node who, bool toTheRight)
        {
            if (who.Get<Actor>() is { } actor) actor.FacesRight = toTheRight;
            return who;
        }

        // They all look to the right, so the last one is at the left.
        static Node Row(params Node[] friends) => Street(friends.Select(friend => Turned(friend, true)));
        static Node Waiting(Mood mood, params Node[] who) => Street([Pic("🚏", -350, -60, 560), .. who], mood);
    }
}

/// <summary>What happens on a page happens again and again.</summary>
public sealed class PlaysAgain : Component
{
    const float Every = 5;

    protected override void OnShown() => Run(Play());

    Steps Play()
    {
        while (true)
        {
            yield return Every;
            foreach (var thing in Node.AllBelow<Acts>().Select(acts => acts.Node).Where(thing => thing.Active && thing.Above<Consequence>() is null).ToArray())
            {
                thing.Hide();
                thing.Show();
            }
        }
    }
}

/// <summary>It drives along the street, up or down to each of its stops, waits there, and begins again.</summary>
public sealed class BusRide : Component
{
    public Vector2[] stops = [];

    const float Street = 20, Speed = 620;

    protected override void OnShown()
    {
        Node.Position = new(-1100, Street);
        Run(Ride());
    }

    Steps Ride()
    {
        while (true)
        {
            foreach (var stop in stops)
            {
                yield return Go(new(stop.X, Street));
                yield return Go(stop);
                World.Play("fx:pop");
                Node.Zoom = 1;
                Node.ScaleTo(1.2f, .4f).Ease(Ease.Back);
                yield return 1;
                yield return Go(new(stop.X, Street));
            }
            yield return Go(new(1100, Street));
            yield return 2;
            Node.Position = new(-1100, Street);
        }
    }

    Tween Go(Vector2 to)
    {
        var way = to - Node.Position;
        if (MathF.Abs(way.X) > 1) Node["bus"].Scale = new(MathF.Abs(Node["bus"].Scale.X) * MathF.Sign(way.X), Node["bus"].Scale.Y);
        return Node.MoveTo(to, MathF.Max(.1f, way.Length() / Speed));
    }
}
