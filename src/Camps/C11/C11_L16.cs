/*
 * Builds one lesson about driving safely: its cover, words and phrases, and eight scene trees, V1
 * to V8, made from the same small set of drawn pieces. Paint registers the lesson's own pictures
 * by name when the module loads, and the string constants are how the scenes ask for them later.
 * Helpers such as Car, Passenger, Belted and OnTheRoad compose those pictures into nodes, and they
 * often change the node they are given and hand it back. V2, V3, V5 and V7 also fill a C11_L16_V*
 * object with questions and answers. There, much hangs on position: questions, items, stops and
 * scenes are matched by their place in lists, so reordering one list means reordering its
 * partners.
 */
namespace Kestova.Camps;

/// <summary>Dad drives to the sea so carefully that it is night when they arrive. The flat tyre was Bear's fridge.</summary>
public sealed partial class C11_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Safe on the road", "🚦");

    /// <summary>
    /// Nine entries, as many as in Hosts. Entries 1, 2 and 4, counted from 0, are the places that
    /// V2, V3 and V5 name again in their own calls to On.
    /// </summary>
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

    const string Roadworks = "🚧", PetrolStation = "⛽", BothWays = "↔️";

    /// <summary>
    /// The second value is a picture name. BeltedSeat and FlatTyre are names that Paint registers
    /// below; the others are plain emoji.
    /// </summary>
    public override Word[] Words =>
    [
        new("seat belt", BeltedSeat),
        new("roadworks", Roadworks),
        new("petrol station", PetrolStation),
        new("motorway", "🛣️"),
        new("flat tyre", FlatTyre),
        new("look out", "👀"),
        new("both ways", BothWays),
    ];

    /// <summary>
    /// The scenes say these sentences again word for word: the first in V1, the second in V3 and
    /// V5, the third in V4. A new wording here has to be carried over there, or the child hears
    /// something other than the phrase taught.
    /// </summary>
    public override Phrase[] Phrases => ["If the light is red, you must stop.", "You should always wear a seat belt.", "Look both ways before you cross."];

    public override Phrase[] Tale => ["Dad drives to the sea.", "Ducks, roadworks and a lost ball stop the car, and Pip helps each time."];

    /// <summary>
    /// Names under which pictures are found. Mother and Duckling are put together from two parts:
    /// "dyed/brown" and "dyed/yellow" are painters registered in Paint's last loop, and the goose
    /// after the slash is handed to them as the picture to dye. If a colour is renamed in that
    /// loop, it must be renamed here too.
    /// </summary>
    const string
        Triangle = "warning triangle",
        Cone = "cone",
        Tyre = "tyre",
        FlatTyre = "tyre without air",
        NoWheel = "car without a wheel",
        NoWheelFront = "front of a car without a wheel",
        ChildSeat = "child seat",
        BeltedSeat = "seat with a belt",
        Ducklings = "ducklings",
        Fridge = "bears-fridge",
        BusStop = "bus stop on its post",
        Mother = "dyed/brown/🪿",
        Duckling = "dyed/yellow/🪿";

    /// <summary>
    /// The runtime calls this once by itself, before other code of the module is used, so the names
    /// are known by the time a scene is built. That is also why it must stay static and without
    /// parameters. The loops below may use their loop variable inside the lambda, because foreach
    /// gives each round a fresh one.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Pieces are listed from back to front. The white triangle lies on the red one and leaves
        // a red rim, and the dark bar and dot on top make the exclamation mark. In another order
        // the red would cover the rest.
        Sprite.Paint(Triangle, () =>
        [
            new Form("M50 8 L94 84 H6 Z", Color.Red) { Touchable = false },
            Group("inside", 0, -50, 330, 330, new Form("M50 10 L94 86 H6 Z", Color.White) { Touchable = false }),
            Box(0, -40, 46, 150, 20, "#2B2F42"), Oval(0, -155, 50, 50, "#2B2F42"),
            Flat("foot", 0, -270, 420, 40, "#5B6B8C", 14),
        ]);
        // Two ways of counting meet here: in the path y grows downwards, so the tip is at 8 and
        // the base at 84, while for Flat it grows upwards. The band at 130 is therefore the upper
        // one, and at 118 it is narrower than the 196 of the lower one, as the cone is narrower
        // there.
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
        // Both point to the same side.
        foreach (var arrow in new[] { "➡️", "⬅️" }) Sprite.Paint($"two {arrow}", () =>
        [
            Box(0, 0, 560, 560, 90, "#4FA8FF", "#2F7FE0"),
            .. new[] { 120, -120 }.Select(y => Cut("M -190 -34 H 40 V -100 L 190 0 L 40 100 V 34 H -190 Z", 0, Color.White).At(0, y).Turned(arrow == "⬅️" ? 180 : 0)),
        ]);
        // It has sunk onto its rim.
        Sprite.Paint(FlatTyre, () =>
        [
            Oval(0, -10, 560, 560, "#5B6078", "#23263A"), Box(0, -225, 656, 150, 74, "#4A4F66", "#23263A"),
            Oval(0, -50, 420, 420, "#2B2E42", "#41465E"), Oval(0, -70, 310, 310, Color.White, "#B9C3D6"), Oval(-40, -20, 120, 90, "#FFFFFFCC"),
        ]);
        // Makes the car's back and front halves again, both with the same round hole where a wheel
        // was, so that they still fit over each other. The picture fills 512 by 246 and is centred
        // in the square: (512 - 246) / 2 = 133. V3 shows it 1150 wide at (-230, -70), which puts
        // the hole's centre at -230 + (121 - 256) * 1150 / 512 = -533 and -70 - (310 - 256) * 1150
        // / 512 = -191. That is where V3 lays its wheel, so moving the hole means moving the
        // wheel.
        foreach (var (name, whole) in new[] { (NoWheel, "scenery/car"), (NoWheelFront, "scenery/car front") }) Sprite.Paint(name, 512, canvas =>
            Drawn.Without(canvas, Drawn.Circle(121, 310, 66), () => ((Sprite)whole).Paint(canvas, SKRect.Create(0, 133, 512, 246))));
        // High sides hold a sleepy head.
        Sprite.Paint(ChildSeat, () =>
        [
            AsOne(Cushions("#FF9A3D"), Box(-190, 150, 86, 260, 40, "#FFB25E", "#E87F22"), Box(190, 150, 86, 260, 40, "#FFB25E", "#E87F22")).Sized(.68f).At(0, -90),
        ]);
        Sprite.Paint(BeltedSeat, () =>
        [
            Cushions("#5B9BEF"),
            Belt(0, -20, 270, 260, 54),
        ]);
        // White feathers take any colour.
        foreach (var (name, colour) in new[] { ("brown", "#C8925F"), ("yellow", "#FFDC4F") })
            Sprite.Paint($"dyed/{name}", 512, (canvas, about) =>
            {
                // Modulate multiplies each colour channel with that of the dye. White turns into
                // the dye itself, greys into darker shades of it, and black stays black, so eyes
                // and outlines survive.
                using var dye = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode((Color)colour, SKBlendMode.Modulate) };
                // The picture is drawn into a layer of its own, and the dye works on that layer as
                // a whole when it is put back. Without the layer the goose would be drawn in its
                // own colours.
                canvas.SaveLayer(dye);
                // What followed the painter's name arrives in pieces and is joined again with
                // slashes, so that a picture whose own name has a slash in it comes out whole. For
                // "dyed/yellow/🪿" it is just the goose.
                Drawn.Put(canvas, string.Join('/', about), 0, 0, 512);
                // Ends the layer, and only now does the dye reach the canvas. It must pair with
                // SaveLayer, or whatever is drawn next would land in the layer as well.
                canvas.Restore();
            });
        // One behind the other, from one side of the road to the other.
        Sprite.Paint(Ducklings, () => [.. Enumerable.Range(0, 6).Select(i => Pic(Duckling, 250 - i * 100, 70 - i * 28, 190))]);
        // The pole comes first, so that the sign covers its upper end, and the bus is drawn last,
        // on the sign.
        Sprite.Paint(BusStop, () => [Box(0, -60, 34, 480, 8, "#A9B8D4", "#66789C"), Box(0, -286, 150, 28, 12, "#66789C"), Box(0, 130, 330, 330, 50, "#3D8BF0", "#2467D0").Edged(14, Color.White), Pic("🚌", 0, 130, 260)]);
        // The gap at height 90 divides two doors, and each handle keeps to its own: the upper one
        // reaches from 125 to 255, the lower one from -110 to 50. A longer handle would cross the
        // gap.
        Sprite.Paint(Fridge, () =>
        [
            Flat("body", 0, 0, 400, 590, "#EAF1FA", 50),
            Flat("gap", 0, 90, 400, 14, "#9FB2CC", 0),
            Flat("handle", 140, 190, 30, 130, "#8CA0C4", 14),
            Flat("handle", 140, -30, 30, 160, "#8CA0C4", 14),
            Pic("🧲", -80, 190, 90),
        ]);
    }

    /// <summary>
    /// A whole seat from one colour: the back runs from 12 percent lighter to 12 percent darker,
    /// the cushion with 18 percent stands out from it, and the headrest is cream in any colour. It
    /// comes as one node, so ChildSeat can add sides to it and shrink them together.
    /// </summary>
    static Node Cushions(Color colour) => AsOne(
        Box(0, 40, 350, 500, 100, colour.Lighter(.12f), colour.Darker(.12f)), Box(0, 210, 240, 110, 46, "#FFFDF5", "#E3DCEB"), Box(0, -215, 420, 150, 66, colour.Lighter(.18f), colour.Darker(.18f)));

    /// <summary>An open car. Its passengers are seen down to their chests.</summary>
    static Node Car(float x, float size, params IReadOnlyList<Node> passengers) => Car(null, x, size, passengers);

    /// <summary>
    /// Without a colour the car keeps the one of its picture. The passengers are changed, not
    /// copied: each one's position is drawn towards the seats, so a node belongs in one car only,
    /// and a second pass would squeeze it again. Seats and belts from Belted count as passengers
    /// here and move along with whoever sits in them.
    /// </summary>
    static Node Car(Color? colour, float x, float size, params IReadOnlyList<Node> passengers)
    {
        // The middle height of the car, its width, and the x towards which everybody is drawn.
        // With the .72 below, a driver at -170 comes to 95 - 265 * .72 = -96, a passenger at 110
        // to 106 and one at 360 to 286; 30 is added to their height.
        const float low = -170, wide = 1060, seats = 95;
        // Used for the back half and the front half, so both get the same place, size and colour.
        // The dyed one needs its height given, and .48 is the 246 to 512 of the car's picture;
        // another ratio would make coloured cars flatter or taller than the plain one.
        Node Painted(string part) => (colour is { } paint ? Stretched(Dyed(part, paint), 0, low, wide, wide * .48f) : Pic(part, 0, low, wide)).Floating();
        // They sit close together.
        foreach (var who in passengers) who.Position = new(seats + (who.Position.X - seats) * .72f, who.Position.Y + 30);
        // The passengers stand between the two halves, so the front hides them from the chest
        // down. The height 395 * (size - 1) keeps the ground at -395 for any size: at .55 the car
        // is moved by -178, and -395 * .55 - 178 is -395 again. A later At replaces this height,
        // and then the caller must find the ground himself.
        return Group("car", x, 395 * (size - 1), 0, 0, [Painted("scenery/car"), .. passengers, Painted("scenery/car front")]).Sized(size);
    }

    /// <summary>
    /// Adds the tyre to the car it is given and returns that same car. It is in the car's own
    /// measures, so it shrinks, tilts and moves with it, whatever is called on the result.
    /// </summary>
    static Node WithAFlatTyre(Node car)
    {
        // This covers the wheel on the right, the back one, since cars face left. It is added last
        // and so lies over the front half too. The same 295 serves elsewhere: in V1 the car at
        // -400 has its mended wheel at -400 + 295 = -105.
        car.Add(Pic(FlatTyre, 295, -285, 300).Turned(7));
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
        // The feet are at -290, well below the car's edge, where the front half hides them. Car
        // squeezes x and lifts the figure by 30 afterwards, so x here is the wide seat position:
        // -170 for the driver, 110 and 360 for those behind.
        var passenger = Friend(who, x, pose, size, -290, holds);
        // Cars drive to the left, and so must their passengers look. Where a car goes right, as in
        // V2, the finished car is mirrored as a whole instead. The call counts on Friend having
        // given the node an Actor.
        passenger.Get<Actor>()!.FacesRight = false;
        return passenger;
    }

    // Both hands on the wheel.
    static Node Driver(float x) => Passenger("dad", x, Pose.Carry, holds: "scenery/steering wheel");

    /// <summary>
    /// Belted lays one behind each passenger, at that passenger's x, and all the backs before the
    /// first passenger, so no seat covers a neighbour. It reads x before Car draws everybody
    /// closer, and as seat, passenger and belt start from the same x, they end at the same one. The
    /// first passenger gets the wide belt, 230 by 230 against 190 by 150, so the grown-up has to
    /// come first.
    /// </summary>
    static Node SeatBack(float x, float y) => AsOne(Box(0, 0, 290, 380, 80, "#5B9BEF", "#3A6FC4")).At(x, y);

    // Each in a seat, with a belt from the shoulder down to the hip.
    static Node[] Belted(params Node[] passengers) =>
    [
        .. passengers.Select(who => SeatBack(who.Position.X, 0)),
        .. passengers.SelectMany((who, i) => new[] { who, AsOne(Belt(0, 0, i == 0 ? 230 : 190, i == 0 ? 230 : 150, 34)).At(who.Position.X, -90) }),
    ];

    /// <summary>
    /// Twelve pages, each with who speaks, in which mood, the line and the picture. The fridge
    /// links three of them: it stands in the car when the tyre is flat, is still there when Bear
    /// lifts, and is in his arms once the tyre is round; leave it in the car there and the joke is
    /// lost. When a car moves, the target is a full position, height included: at size 1.05 that is
    /// 395 * .05, the 20 on the page with the traffic light.
    /// </summary>
    public Node V1() => Story(
        ([("dad happy", "To the sea! Has everybody got a seat belt on?")],
            Page(Place.Street, Car(60, 1.04f, Belted(Driver(-170), Passenger("pip", 110), Passenger("bear", 360, Pose.Think, .85f))))),
        ([("pip proud", "Me, Teddy and my sandwich. We've all got one.")],
            Page(Place.Street,
                AsOne(SideBySide(3, 620).Select(x => Seat(20 + x, 1250))),
                Friend("pip", -600, Pose.Cheer, 1.6f, -460), Pic("🧸", 20, -60, 600), Pic("🥪", 640, -80, 480),
                Belt(-600, -150, 520, 320), Belt(20, -110, 470, 360), Belt(640, -100, 470, 330))),
        ([("dad", "If the light is red, you must stop.")],
            OnTheRoad(new(Place.Park),
                Car(1100, 1.05f, Belted(Driver(-170), Passenger("pip", 110, Pose.Point), Passenger("bear", 360, Pose.Stand, .85f))).Moves(330, 20, .2f, 1.4f),
                TrafficLight("red", -440, -440, 820))),
        ([("pip shouts", "Look out, Dad! Ducks!")],
            Ahead(Place.River, -70, -225,
            [
                Turned(Mother, -200, 1.05f, -160, Pose.Walk, -8),
                .. SideBySide(3, 245).Select((x, i) => Turned(Duckling, 350 + x, .66f, -170, Pose.Walk, -8).Bobs(0, 24, .2f * i).Bobs(0, 24, .2f * i + .8f)),
                Bonnet(), Pic("scenery/steering wheel", -640, -290, 620),
            ])),
        ([("🐤", "\"Look both ways before you cross!\" Mum always says that.")],
            Pavement(new(Place.River), 1.4f,
            [
                Stripes(130, 10, -180, 900),
                LooksBothWays(Mother, -590, 1.6f, -400),
                .. SideBySide(3, 350).Select((x, i) => Turned(Duckling, 300 + x, .92f, -400, Pose.Stand, i == 0 ? -8 : 8)),
            ])),
        ([("dad tired", "Roadworks! How long will this take?")],
            OnTheRoad(new(Place.Farm),
                Car(500, .85f, Passenger("dad", -170, Pose.Mouth), Passenger("pip", 110), Passenger("bear", 360, Pose.Stand, .85f)),
                Pic(Roadworks, -65, -285, 250),
                Friend("👷🏻", -520, Pose.Dig, .98f, -400))),
        ([("pip happy", "Here you are! Lemonade for everybody.")],
            View(Place.Farm, Mood.Day, 1.3f, Friend("👷🏻", -640, Pose.Drink, 1.02f, -400, "lemonade"), Friend("dad", 250, Pose.Drink, 1, -390, "lemonade"), Friend("bear", 690, Pose.Drink, 1.15f, -400, "lemonade"), Friend("pip", -190, Pose.Hold, 1.35f, -400, "lemonade").Feels(Feeling.Happy))),
        ([("dad sad", "And now a flat tyre! Who can lift the car?")],
            OnTheRoad(new(Place.Forest, Mood.Evening),
                WithAFlatTyre(Car(330, 1, Passenger("pip", -170), Pic(Fridge, 400, 205, 390), Passenger("bear", 130))).Turned(-6).At(330, 80),
                Friend("dad", -540, Pose.Shoulders, 1.05f, -410))),
        ([("bear happy", "I can. I wanted to stretch, anyway.")],
            OnTheRoad(new(Place.Forest, Mood.Evening),
                Friend("dad", -690, Pose.Clap, .9f, -330).Feels(Feeling.Surprised),
                WithAFlatTyre(Car(60, .72f, Passenger("pip", -60, Pose.Cheer), Pic(Fridge, 330, 90, 330))).At(60, 270).Wobbles(4, .3f).Wobbles(4, 1),
                Friend("bear", 60, Pose.WakeUp, .78f, -400).Feels(Feeling.Effort))),
        ([("dad laughs", "Look, it's round again! It was your fridge, Bear!")],
            OnTheRoad(new(Place.Forest, Mood.Evening),
                Car(-400, 1, Passenger("pip", -60, Pose.Cheer)),
                Pic(Tyre, -105, -225, 400).Bobs(0, 40, .2f).Bobs(0, 25, .9f), Pic("✨", 60, 10, 170).Comes(.4f),
                Friend("dad", 330, Pose.Laugh, .95f, -330), Friend("bear", 740, Pose.Carry, 1.2f, -420, Fridge).Feels(Feeling.Shy))),
        ([("pip surprised", "I can see the sea! … But why is it dark?")],
            View(Place.Beach, Mood.Night, 1.2f, 0, 60, Glowing("🌕", -560, 130, 430), Car(300, .98f, Driver(-170).Feels(Feeling.Tired), Passenger("pip", 110, Pose.Point), Passenger("bear", 360, Pose.Stand, .85f).Feels(Feeling.Tired)))),
        ([("dad tired", "Because we were very careful.")],
            Page(Place.Beach, Mood.Night,
            [
                Friend(Mother, 800, Pose.Sleep, .75f, -330),
                Cut("M -560 -110 L 560 -110 L 660 90 L -660 90 Z", 40, "#FF9F8F", "#E8605B").At(-270, -290), Cut("M -590 -40 L 590 -40 L 612 10 L -612 10 Z", 6, "#FFF3D6").At(-270, -290),
                Friend("dad", -260, Pose.Sleep, 1.3f, -350),
                .. SideBySide(3, 110).Select((x, i) => Friend(Duckling, 540 + x, Pose.Stand, .36f, -370 + i * 14).Bobs(0, 40, .2f + i * .2f)),
                Pic("💤", 230, 60, 200).Comes(.8f),
            ]))).Speaks("🐤", with: "mouse");

    /// <summary>
    /// Dad's car goes from stop to stop, and at the first six something blocks the road, which the
    /// child finds among three things. The order of blocks is the order of the stops, the
    /// questions, the landscapes, far and beside, so a block can't be moved alone. A picture may
    /// appear at several stops, but each Then is a single node and is placed once.
    /// </summary>
    public Node V2()
    {
        // The distance between two stops and the x of the first, which gives -2100, -1480, -860,
        // -240, 380, 1000 and 1620.
        const float step = 620, start = -2100;
        // What happens then is seen from elsewhere: from the driver's seat, from the crossing, from very near.
        (string Name, Sprite Picture, string Line, Node Then)[] blocks =
        [
            ("cat", "sleeping-cat", "The car can't go. Something is asleep in front of it!",
                View(Place.Street, Mood.Day, 1.4f, Bonnet(), Friend("🐈", 180, Pose.Stand, 1.9f, -330).Feels(Feeling.Tired).Meant(), Pic("💤", 300, 180, 260).Comes(.3f), Pic("scenery/steering wheel", -480, -260, 620))),
            ("ducks", Ducklings, "Six little yellow balls are crossing the road. They say quack!",
                Ahead(Place.River, -130, -400, AsOne(SideBySide(6, 262).Select(x => Turned(Duckling, x + 60, .74f, -290, Pose.Walk, -8).Moves(x, -290, .1f, 2))))),
            ("ball", "⚽", "It jumped out of a garden, and Jun wants it back.", View(Place.Garden, Mood.Day, 1.7f, Friend("jun", -60, Pose.Hold, 1.4f, -410, "⚽").Feels(Feeling.Laughs))),
            ("branch", "branch", "Look out! The wind broke it off a tree.",
                View(Place.Forest, Mood.Day, 1.3f, Friend("dad", -580, Pose.Clap, .95f, -400), Friend("🐕", 180, Pose.Hold, 1.9f, -420, "branch"))),
            ("cone", Cone, "The roadworks are over. What did they leave behind?",
                Road(Place.Farm, 1.5f, Mood.Evening, Friend("👷🏻", -330, Pose.Laugh, .96f, -400), Friend("pip", 360, Pose.Cheer, 1.3f, -400), Pic(Cone, 360, 245, 330))),
            ("snail", "🐌", "She carries her house, and she isn't in a hurry.",
                Road(Place.Mountains, 1.2f, Mood.Evening, Car(-560, .62f, Driver(-170), Passenger("pip", 110, Pose.Mouth)).At(-560, -120),
                    AsOne(Pic("💨", -330, -170, 280).Mirrored(), Oval(-190, -370, 90, 90, "#FFC93C"), Oval(190, -370, 90, 90, "#FFC93C"), Box(0, -315, 640, 50, 25, "#8E5CF0", "#6B3FD0"), Friend("🐌", 0, Pose.Cheer, 1.4f, -290).Meant()).Moves(400, 0, .1f, 1.2f))),
        ];
        // Made before the road, because the things lying on it report to its buttonCallBack. The
        // answers are the names of the blocks, in order.
        var part = new C11_L16_V2 { rightAudio = "fx:right", answerList = [.. blocks.Select(b => b.Name)] };
        // One question for each block, then a seventh for the arrival, where Pip speaks and
        // nothing lies in the way.
        part.problems = [.. blocks.Select(b => Ask(b.Line, b.Name)), "pip happy".Asks("The sea! Nobody was hurt, and everybody is here!", "")];
        // One stop more than there are blocks: stops[6] is the sea. The road pieces and the
        // landscapes come in sevens too, one for each stop, so a new block needs a new one of
        // both.
        float[] stops = [.. Enumerable.Range(0, 7).Select(i => start + i * step)];
        part.TargetPos = [.. stops.Select(x => Group("stop", x, -62, 0, 0))];
        // Shifting the road by -x - 170 brings a stop at x to -170 on the screen, left of the
        // middle, with room for what lies ahead. The first stop gives 2100 - 170 = 1930. The
        // close-ups below stand at their stop + 170, which comes out at 0, the middle.
        part.CarmeraTargetPos = [.. stops.Select(x => Group("view", -x - 170, 0, 0, 0))];
        // It starts at the first stop. Cars look to the left, but this road leads to the right, so
        // the finished car is mirrored together with its passengers.
        part.CarObject = Group("dad's car", start, -62, 190, 190,
            AsOne(Car(0, .3f, Driver(-170), Passenger("pip", 110, Pose.Cheer), Passenger("bear", 360, Pose.Stand, .85f)).At(0, 29)).Mirrored());
        // Three things lie before the car, each time in another order. So far away is the one that is asked for.
        int[] far = [2, 0, 1, 1, 0, 2];
        // Two others for each stop, and never the one asked for there: it would then lie on the
        // road twice. The names must be among those of blocks, since First throws when it finds
        // none.
        string[][] beside = [["ducks", "snail"], ["cat", "ball"], ["branch", "cone"], ["cat", "ball"], ["ball", "branch"], ["ducks", "cat"]];
        // Thing 0 is the one asked for, 1 and 2 are the others. The remainder gives the three of
        // them three different places, 205, 340 and 475 beyond the stop. At stop 0, where far is
        // 2, the cat lies at 475, the ducks at (2 + 1) % 3 = 0, so 205, and the snail at 340.
        float Lies(int stop, int thing) => 205 + (far[stop] + thing) % 3 * 135;
        // One group for each stop. The stop is part of the name, as in "ducks at stop 0", so the
        // name differs from the plain "ducks" among the answers, and a tap on it doesn't count as
        // the right one. It is reported to the same callback all the same.
        part.Beside = [.. beside.Select((others, i) => Group("beside", 0, 0, 0, 0, others.Select((other, k) =>
            Spot($"{other} at stop {i}", blocks.First(b => b.Name == other).Picture, stops[i] + Lies(i, k + 1), -95, 125).Calls(part.buttonCallBack))))];
        // From back to front: road, dashes, car, then the things on it. The six longer roads reach
        // to -860 + 5084 / 2 = 1682, past the last thing at 1000 + 475; the seventh ends at -860 +
        // 4402 / 2 = 1341, so the car at 1620 stands on the sand. The dashes stop at 1050, short
        // of both.
        var way = Group("way", 0, 0, 0, 0,
        [
            // It ends where the sand begins, and until then it goes on past everything that lies on it.
            Group("roads", 0, 0, 0, 0, [new SceneForEachAnswer(), .. stops.Select((_, i) => Flat("road", start + step * 2, -118, step * (i < 6 ? 8.2f : 7.1f), 110, "#5B6375", 0))]),
            .. Enumerable.Range(0, 28).Select(i => Flat("dash", start - 900 + i * 150, -118, 70, 9, "#FFF3D6", 4)),
            part.CarObject,
            .. part.Beside,
            // Whoever was in their way has come, too.
            .. Welcome(stops[6]),
            .. blocks.Select((b, i) => Blocking(b.Name, b.Picture, stops[i] + Lies(i, 0), -95, 125, AsOne(b.Then).At(stops[i] + 170, 0).Sized(.4f)).Calls(part.buttonCallBack)),
        ]);
        // So near it is looked at that the road just stays above the lines.
        // Behind each stop there is something else, until it gets dark.
        Node there = Group("landscapes", 0, 0, 0, 0, [new SceneForEachAnswer(), .. new Backdrop[] { new(Place.Street), new(Place.River), new(Place.Garden), new(Place.Forest), new(Place.Farm, Mood.Evening), new(Place.Mountains, Mood.Evening), new(Place.Beach, Mood.Evening) }
            .Select((place, i) => i == 0 ? Landscape(place, .67f, 0, 70) : Later(Landscape(place, .67f, 0, 70)))]);
        there.Lowered = true;
        return On(Place.Hills, Scene(part, [way, .. part.TargetPos, .. part.CarmeraTargetPos, there]));

        // The name is the plain one from the answers, the place to tap is as big as the picture,
        // and the last node is the close-up that belongs to a right tap.
        static Node Blocking(string name, Sprite picture, float x, float y, float size, Node then) => Spot(name, x, y, size, size, Pic(picture, x, y, size), then);

        // Behind the ducklings, who are the smallest.
        static IEnumerable<Node> Welcome(float x) =>
        [
            Friend("👷🏻", x + 215, Pose.Hold, .32f, -72, Cone), Friend("jun", x + 320, Pose.Hold, .32f, -72, "⚽"), Friend("🐕", x + 415, Pose.Cheer, .28f, -72), Friend("🐌", x + 503, Pose.Cheer, .24f, -72),
            Friend("🐈", x + 190, Pose.Cheer, .21f, -146), .. SideBySide(6, 51).Select(at => Friend(Duckling, x + 372 + at, Pose.Stand, .145f, -146)),
        ];
    }

    /// <summary>
    /// Two rounds of four things, first the street, then the car, after an opening line. Three
    /// counts run side by side: things from 0 to 7, item types from 1 to 8, and problems from 0,
    /// where 0 is the opening. The bicycle is thing 3, item type 4 and problem 4. The numbers given
    /// to Waits are those of the things: 2 brings the rabbit to the bus stop, 5 puts Pip into the
    /// child seat.
    /// </summary>
    public Node V3()
    {
        // Each is asked for, and whoever needs it comes.
        (string Name, Sprite Picture, float X, float Y, float Size, string Line)[] street =
        [
            ("traffic light", "traffic light red", -835, 95, 590, "It's red, yellow and green. Put up the traffic light!"),
            ("crossing", Zebra, -510, -280, 680, "The ducks want to cross the road. Where are their stripes?"),
            ("bus stop", BusStop, 15, 100, 500, "Rabbit is waiting for a bus. She needs a bus stop."),
            ("bicycle", "🚲", 260, -200, 390, "Two wheels, and no petrol! That's Fox's bicycle."),
        ];
        (string Name, Sprite Picture, float X, float Y, float Size, string Line)[] car =
        [
            ("steering wheel", "scenery/steering wheel", -336, 145, 220, "Dad wants to turn left. What does he turn with his hands?"),
            ("child seat", ChildSeat, 115, 147, 372, "Pip is small. She needs a little seat."),
            ("seat belt", BeltedSeat, -140, 147, 372, "Click! You should always wear a seat belt."),
            ("wheel", Tyre, -533, -190, 290, "One wheel is missing! The car can't go without it."),
        ];
        // Lay yields the four places first and then the four cards, and an array lets them be cut
        // apart. The first three places belong behind the car's front half and the rest in front
        // of it, so the wheel has to stay last in the list of things.
        Node[] inCar = [.. Lay(car, 4)];
        const string start = "Oh dear! The wind took everything. Can you help?";
        // Types 1 to 8 in the order in which the things are asked for, the street's four before
        // the car's. They are numbers cast to the enum, so they follow the lists above only as
        // long as there are eight things.
        var part = new C11_L16_V3 { contentList = [start], clipList = [Spoken(start)], answerTypeList = [.. Enumerable.Range(1, 8).Select(i => (Item.ItemType)i)] };
        // The opening is asked aloud here. The eight others carry only their answer, because their
        // lines stand on the signs that Read hangs up one after the other.
        part.problems = [Ask(start), .. street.Concat(car).Select(thing => new Question { _answer = thing.Name })];
        // Problem 0 is the opening, so 4 is the last of the street and 8 the last of the car. With
        // another thing in the first round, both numbers move.
        part.problems[4].Reply("Now everybody knows where to go!");
        part.problems[8].Reply("Ready! First stop: the petrol station!", "dad");
        // The opening page shows at once, and the two rounds come later, in this order. Each round
        // has a fifth card, "petrol station" or "roadworks", with index 8, one beyond the eight
        // that are asked for. It goes when the round's last thing is in place, after answer 3 or
        // 7, and its picture appears where its shadow was.
        return On(Place.Street, Scene(part,
            Page(Place.Street, Friend("owl", -640, Pose.Head, 1.3f).Feels(Feeling.Surprised),
                Pic("blowing-cloud", -170, 190, 560), Pic("💨", 130, -60, 300).Moves(330, -40, .2f, 2),
                Pic("traffic light red", 300, 60, 520).Moves(470, 160, .2f, 3).Turns(-50, .2f, 3),
                Pic("🚲", 480, -230, 460).Floating().Moves(700, -170, .2f, 3).Turns(30, .2f, 3)),
            Later(Group("street", 0, 0, World.Width, World.Height,
            [
                Road(Place.Hills, 1.2f, Mood.Day),
                Waits(2, Friend("rabbit", 200, Pose.Wave, .75f, -150)),
                Waits(3, Friend("fox", 290, Pose.RideABike, .75f, -370), Car(725, .42f, Driver(-170), Passenger("pip", 110)).At(725, -120)),
                .. Lay(street, 0), .. Read(street, 0, "petrol station", PetrolStation, -250, 30, 330),
                Waits(1, Turned(Duckling, -400, .38f, -175, Pose.Walk, -8), Turned(Duckling, -480, .42f, -265, Pose.Walk, -8), Turned(Mother, -640, .62f, -365, Pose.Walk, -8)),
            ])),
            Later(Group("car", 0, 0, World.Width, World.Height,
            [
                Road(Place.Garden, 1.3f, Mood.Day),
                Friend("dad", -660, Pose.Shrug, .9f, -150), Waits(7, Friend("bear", 740, Pose.Clap, 1.3f, -410)),
                Cut("M -160 0 A 160 160 0 0 1 160 0 Z", 4, "#5E1519", "#2B1216").At(-533, -190), AsOne(Pic("🪵", -345, -215, 250)).With(new Answered { answer = 7, leaves = true }),
                // Three of them are in it, and the wheel on it. Without her seat Pip can hardly look out.
                Pic(NoWheel, -230, -70, 1150).Floating(),
                .. inCar[..3], Waits(5, Friend("pip", 115, Pose.Cheer, 1, -190), Box(-15, 130, 56, 190, 26, "#FFB25E", "#E87F22"), Box(245, 130, 56, 190, 26, "#FFB25E", "#E87F22")), Waits(6, Pic("🧸", -140, 100, 210)), Pic(NoWheelFront, -230, -70, 1150).Floating(), .. inCar[3..], .. Read(car, 4, "roadworks", Roadworks, 405, -270, 230),
            ])),
            Group("excercise", 0, 0, 0, 0)));

        // What the child reads. One thing more lies there, and nobody asks for it: in the end it finds its shadow by itself.
        static IEnumerable<Node> Read((string Name, Sprite Picture, float X, float Y, float Size, string Line)[] things, int first, string other, Sprite picture, float x, float y, float size) =>
        [
            ShadowOf(picture, size * .95f).At(x, y).With(new Answered { answer = first + 3, leaves = true }), Waits(first + 3, Pic(picture, x, y, size)),
            .. things.Select((t, i) => Asks(first + i, Cord("#C99B5E", 10, new(-420, 560), new(-420, 470)), Cord("#C99B5E", 10, new(380, 560), new(380, 470)), Panel("sign", -20, 435, 1060, 130, Color.White, Text(t.Line, 62, 0, 0, 1000, 110, weight: 800)))),
            AsOne(LeavesNothing(PlacedItems.Card<C11_L16_Item>(other, picture, 8, 815, -320, 265))).With(new Answered { answer = first + 3, leaves = true }),
        ];

        // Until that answer is there.
        static Node Waits(int answer, params IEnumerable<Node> who) => AsOne(who).With(new Answered { answer = answer });

        // Only while it is asked for.
        static Node Asks(int answer, params IEnumerable<Node> who) => Waits(answer - 1, AsOne(who).With(new Answered { answer = answer, leaves = true }));

        // The shadow leaves, and Fox takes his bicycle.
        static Node Awaits(string name, int answer, Node place)
        {
            (name == "bicycle" ? place : place[0]).With(new Answered { answer = answer, leaves = true });
            // The whole place goes back to Lay, even where only its first child, the shadow, has
            // been told to leave. With the bicycle everything leaves, since Fox comes riding on it
            // at the same answer, and otherwise there would be two.
            return place;
        }

        // The things hang beside them, in another order.
        static IEnumerable<Node> Lay((string Name, Sprite Picture, float X, float Y, float Size, string Line)[] things, int first) =>
        [
            .. things.Select((t, i) => Awaits(t.Name, first + i, PlacedItems.Shadow(t.Name, t.Picture, first + i, t.X, t.Y, t.Size))),
            .. things.Select((t, i) => LeavesNothing(PlacedItems.Card<C11_L16_Item>(t.Name, t.Picture, first + i, i % 2 == 0 ? 815 : 535, i is 1 or 2 ? 240 : -40, 265))),
        ];
    }

    // No frame stays where it lay.
    static Node LeavesNothing(Node home)
    {
        // Clears only the colour of the card's home; the card on it keeps its own. The same node
        // is returned, so the call can stand inside a list.
        home.Get<Shape>()!.Color = Color.Clear;
        return home;
    }

    /// <summary>
    /// The first picture has no speaker: both friends hold their ice-cream in it, and the six talks
    /// after it tell how it came to that. The pages by the road share the park, the evening and the
    /// zoom of 1.3, so it stays one place while Fox waits, looks and crosses. Once he is across,
    /// the station stands near him, and the purse on his tail must be seen on both last pages, as
    /// the joke needs it before Owl speaks.
    /// </summary>
    public Node V4() => TalkInPictures(
        ByTheStation(1.2f, Station(-30, -150, .8f, 125), Friend("owl", -560, Pose.Hold, 1.4f, -410, "🍦").Feels(Feeling.Yummy), Friend("fox", 480, Pose.Hold, 1.5f, -410, "🍦").Feels(Feeling.Happy)),
        ("fox hungry", "The ice-cream man! He's at the petrol station!",
            AcrossTheRoad(FillsUp(), Friend("fox", -480, Pose.Run, 1.4f, -410).FacingRight())),
        ("owl shouts", "Stop! Look both ways before you cross.",
            AcrossTheRoad(Pic("🚕", 1300, -30, 460).Floating().Moves(590, -30, .2f, 1.4f), Friend("owl", -730, Pose.Shout, 1.2f, -410).FacingRight(), Friend("fox", -190, Pose.Mouth, 1.4f, -410).Feels(Feeling.Surprised))),
        ("fox", "Left: nothing. Right: nothing. Left again: nothing!",
            Pavement(new(Place.Park, Mood.Evening), 1.3f, AsOne(Signpost("⬅️", 0, 0)).Sized(.66f).At(-640, 10), AsOne(Signpost("➡️", 0, 0)).Sized(.66f).At(640, 10), LooksBothWays("fox", 0, 1.5f, -410, Pose.Head))),
        ("owl happy", "Good. Now you can cross.",
            AcrossTheRoad(FillsUp(), Stripes(-190, 12, -180, 560), AsOne(MayWalk(0, 0)).Sized(.75f).At(-490, 150),
                Friend("fox", -190, Pose.Walk, .95f, -110).FacingRight(), Friend("owl", -720, Pose.Wave, 1.2f, -410).FacingRight())),
        ("fox worried", "I'd like … Oh! Where's my purse?",
            ByTheStation(1.5f, Station(640, -130, .78f, 230), Friend("👨🏽‍🍳", 290, Pose.Hold, 1.05f, -400, "🍦"), PurseOnHisTail(-260, Pose.Shoulders))),
        ("owl laughs", "Look both ways, Fox, and behind you!",
            ByTheStation(1.8f, Station(640, -130, .78f, 230), Friend("owl", 330, Pose.Point, 1.35f, -410), PurseOnHisTail(-260, Pose.Head))));

    // On the other side of the road.
    static Node ByTheStation(float zoom, params IEnumerable<IPiece?> with) => View(Place.Park, Mood.Evening, zoom, 0, 60 * zoom, with);

    // The ice-cream man stands beside the pumps.
    static Node AcrossTheRoad(params IEnumerable<IPiece?> with) => Pavement(new(Place.Park, Mood.Evening), 1.3f,
    [
        Station(620, 10, .62f, 330),
        Friend("👨🏽‍🍳", 210, Pose.Hold, .58f, 10, "🍦"),
        .. with,
    ]);

    /// <summary>
    /// At size .36 Car would choose its own height near the ground, so At puts it back up, to the
    /// far side of the road. The hose is drawn beside the car and not in it, in the measures of the
    /// page; if the car or the station moves, its path has to be changed too.
    /// </summary>
    static Node FillsUp() => AsOne(Car(Color.Blue, 590, .36f, Passenger("panda", -60)).At(590, 150), Stroke("M 795 -195 C 730 -260 735 -150 768 -125", 18, "#2B2F42"));

    // Everybody sees the purse but Fox.
    static Node PurseOnHisTail(float x, Pose pose) => AsOne(
        Stroke("M -70 60 C -110 -160 90 -160 70 60", 20, "#B92A6B").At(x - 310, -130),
        Friend("fox", x, pose, 1.5f, -410).Feels(Feeling.Worried),
        Stroke("M -70 60 C -90 0 -60 -60 -40 -90", 20, "#E0468E").At(x - 310, -130), Pic("👛", x - 310, -240, 240));

    /// <summary>
    /// Three pages tell of the packing, then six things are asked for, out of eight on the shelves;
    /// umbrella and pillow are never right. Each entry of asked holds its whole way: the question,
    /// the thing, the reply, who needs it at home and how it helps on the road. The answer must be
    /// spelled as in things, because Number looks it up by name.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("map", "🗺️"),
            ("umbrella", "☂️"),
            ("spare wheel", Tyre),
            ("warning triangle", Triangle),
            ("torch", "🔦"),
            ("first-aid box", "first-aid-box"),
            ("pillow", "pillow"),
            ("water", "bottle"),
        ];
        // Who needs it at home, and what it is good for on the way.
        (string Line, string Answer, string Reply, Node Needs, Node Used)[] asked =
        [
            ("If we get a flat tyre, we'll need a round friend.", "spare wheel", "Here comes the spare wheel!",
                Packs("dad", Pose.Shoulders, Feeling.Sad),
                Road(Place.Forest, 1.3f, Mood.Day, WithAFlatTyre(Car(440, .85f, Passenger("dad", -60, Pose.Cheer))).Turned(-6).At(440, -10),
                    AsOne(Pic(Tyre, 0, 0, 460).Turns(-300, .1f, 1.6f), Friend("mouse", 0, Pose.Run, .95f, 180).Meant()).At(-700, -190).Moves(-400, -190, .1f, 1.6f))),
            ("If we don't know the way, we'll open this.", "map", "The map says: turn round, Fox!",
                Packs("fox", Pose.Shrug, Feeling.Worried),
                View(Place.Beach, Mood.Day, 1.4f, Pic("⛱️", 560, -60, 620), Friend("pip", 240, Pose.Wave, 1.2f, -330), Friend("fox", -380, Pose.Hold, 1.5f, -410, "🗺️").Feels(Feeling.Worried))),
            ("If the car breaks down, this says \"look out!\".", "warning triangle", "Now everybody can see it, and they're waiting.",
                Packs("dad", Pose.Head, Feeling.Worried),
                Road(Place.Mountains, 1.2f, Mood.Evening, Car(-550, .75f, Passenger("dad", -60, Pose.Shoulders)).At(-550, -90), Pic(Triangle, 0, -240, 300), Says("Look out!", 100, 180, 520),
                    Car(Color.Blue, 1100, .75f, Passenger("panda", -60, Pose.Mouth)).At(1100, -90).Moves(550, -90, .1f, 1))),
            ("If somebody cuts a finger, we'll need the box with the red cross.", "first-aid box", "One finger, and six plasters!",
                Packs("pip", Pose.PointUp, Feeling.Sad),
                View(Place.Park, Mood.Day, 1.6f, Friend("pip", -690, Pose.PointUp, 1.15f, -410).Feels(Feeling.Surprised), Friend("bear", 670, Pose.Hold, 1.15f, -410, "first-aid-box").Feels(Feeling.Proud),
                    Oval(0, 50, 860, 860, Color.White, "#D5DDEB"), Oval(0, 50, 800, 800, "#BFE6FA", "#8FC6E8"), Pic("👆", 0, 40, 700),
                    AsOne(new[] { (-60f, 300f, 50f), (-60, 215, 50), (-60, 130, 50), (-110, -70, 20), (60, -90, 80), (-20, -210, 45) }.Select((p, i) => Pic("🩹", p.Item1, p.Item2, 190).Turned(p.Item3).Comes(.1f + i * .15f))))),
            ("If it's dark, this little sun will help.", "torch", "The torch has found Bear. And his dinner!",
                Packs("mouse", Pose.Think, Feeling.None),
                View(Place.Forest, Mood.Night, 1.3f, Torchlight(-380, -40, 1100), Pic(Fridge, 720, -110, 560).Shining(), Friend("bear", 330, Pose.Eat, 1.3f, -410, "🍗").Feels(Feeling.Surprised).Shining(), Friend("mouse", -620, Pose.Hold, 1.4f, -410, "🔦").FacingRight())),
            ("If the motorway is full, we'll get thirsty.", "water", "Water for everybody. Cheers!",
                Packs("bear", Pose.Think, Feeling.None),
                Motorway(new(Place.Desert), Barrier(), Car(Color.Blue, 645, .55f, Passenger("panda", -60)).At(645, -20), Car(-280, 1, Passenger("dad", -170, Pose.Drink, holds: "bottle"), Passenger("pip", 110, Pose.Drink, holds: "bottle"), Passenger("bear", 360, Pose.Drink, .85f, "bottle")))),
        ];
        (string Who, string Line, Node Page)[] told =
        [
            ("dad", "Two hours on the motorway! What do we need?", Page(Place.Garden, Boot(330, -390, 1), Pic("🧸", 330, 40, 300), Friend("dad", -520, Pose.Think, 1.05f, -400))),
            ("mum",
                "You should always wear a seat belt. The bags, too!",
                Page(Place.Garden, Friend("mum", -620, Pose.Point, 1.2f, -410), Car(330, 1.1f, SeatBack(-150, 150), SeatBack(330, 120), Pic("🧳", -150, 150, 470), Pic("🎒", 330, 100, 400), AsOne(Belt(0, 0, 220, 180, 36)).At(-150, 90), AsOne(Belt(0, 0, 220, 180, 36)).At(330, 60)))),
            ("bear", "Is this too much?",
                Page(Place.Garden,
                    Friend("dad", 640, Pose.Shoulders, 1, -250).Feels(Feeling.Surprised),
                    Friend("bear", -200, Pose.Carry, 1.45f, -410, Fridge))),
        ];
        // The place in the list, from 0, or -1 if the name isn't there. The -1 wouldn't fail at
        // once: it would become item type 0, and only the look into things for the packed picture
        // would throw.
        int Number(string name) => Array.FindIndex(things, t => t.Name == name);
        // Item types count from 1 and follow the shelf, but they are listed in the order of the
        // questions: 3, 1, 4, 6, 5, 8 for spare wheel, map, triangle, first-aid box, torch and
        // water.
        var part = new C11_L16_V5 { introSectionCount = 2, answerTypeList = [.. asked.Select(a => (Item.ItemType)(Number(a.Answer) + 1))] };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // Each page that is told gets an empty question, so the first real one is number 3. The
        // turning backdrops and shelves below begin with the same told.Length.
        part.problems = [.. told.Select(_ => new Question()), .. asked.Select(a => Ask(a.Line, a.Answer))];
        // Skips the empty questions, so that each reply meets its own question. Without Skip the
        // first three replies would go to the told pages and the last three would be lost, because
        // Zip stops at the shorter list.
        foreach (var (question, a) in part.problems.Skip(told.Length).Zip(asked)) question.Reply(a.Reply, "dad");
        // The same boot as on the first page, at .7 of its size. Its middle is set at foot + 385 *
        // size, and 385 is how far the wheels reach down from it, so at any size it stands at
        // -390; here the middle is at -120.5.
        var boot = Boot(595, -390, .7f);
        // The boot itself takes the things, and only the six that are asked for. It gets a list of
        // its own with the same types, so a change to one list doesn't reach the other.
        boot.Add(new SlotPanel { acceptTypeList = [.. part.answerTypeList] });
        // Six places in rows of three, filled in the order of the questions and not of the shelf:
        // the spare wheel comes first, though it is third in things. Here answers count from 0
        // without the told pages.
        boot.Add(Group("packed", 0, 0, 0, 0, InRows(6, 3, 230, 165, 0, 35).Zip(asked).Select((a, i) =>
            Pic(things[Number(a.Second.Answer)].Picture, a.First.X, a.First.Y, 185).With(new Answered { answer = i }))));
        // Told pages, packing, and the scenes on the way, in this order. The backdrop turns with
        // each question, the shelf only after three. Its first four things must therefore hold the
        // first three answers, and they do: spare wheel, map and triangle. Torch, first-aid box
        // and water are in the second four. Anyone who reorders things or asked has to check this,
        // or something is asked for that isn't there.
        return On(Place.Garden, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                // They pack for two days.
                AsOne([new TurnsWithQuestions { First = told.Length }, .. asked.Zip([Mood.Day, Mood.Evening, Mood.Day, Mood.Evening, Mood.Day, Mood.Evening]).Select(a => Later(AsOne(Landscape(new(Place.Garden, a.Second)), a.First.Needs)))]),
                boot,
                // Four at a time lie on the shelf.
                AsOne(new[] { -930f, -180 }.Select(x => Plank(x, -10, 30, 800)).Concat(new[] { 25f, -345 }.Select(y => Plank(-555, y, 780, 30)))),
                AsOne([new TurnsWithQuestions { First = told.Length, Each = 3 }, .. things.Select((t, i) => OnTheShelf(t.Name, t.Picture, i)).Chunk(4).Select(four => Later(AsOne(four)))]),
            ])),
            Group("on the way", 0, 0, World.Width, World.Height, asked.Select(a => Later(a.Used))),
        ]));

        static Node Packs(string who, Pose pose, Feeling feels) => Friend(who, 45, pose, .9f, -390).Feels(feels);

        // The things themselves, not cards with their pictures.
        static Node OnTheShelf(string name, Sprite picture, int i)
        {
            // Two columns and two rows. The place repeats after four, so map and torch, 0 and 4,
            // lie on the same spot, which works because only one four is shown at a time. The
            // planks at 25 and -345 run under the rows at 200 and -170.
            var home = PlacedItems.Card<C11_L16_Item>(name, picture, i, i % 2 == 0 ? -738 : -373, i % 4 < 2 ? 200 : -170, 330);
            (home[0]["back"].Get<Shape>()!.Color, home[0]["back"].Get<Shape>()!.Shadow) = (Color.Clear, 0);
            // With the card's back clear and its shadow gone, the picture is all that is left, and
            // it is enlarged by a quarter to fill the place. The names in brackets are those of
            // the card's children and have to match what Card builds.
            home[0]["face"]["Image"].Zoom = 1.25f;
            // The card's back and its home are two surfaces. The back was cleared above; this
            // clears the home, so that no frame shows after the thing has gone into the boot.
            return LeavesNothing(home);
        }

        // The car from behind, with its boot open. It stands on its wheels.
        static Node Boot(float x, float foot, float size) => Group("boot", x, foot + 385 * size, 1000, 560,
            new Shape { Color = Color.Clear },
            Box(-330, -290, 150, 190, 40, "#3B3F55"), Box(330, -290, 150, 190, 40, "#3B3F55"),
            Box(-330, 260, 44, 130, 10, "#8CA0C4", "#66789C"), Box(330, 260, 44, 130, 10, "#8CA0C4", "#66789C"),
            Box(0, 330, 780, 130, 50, "#F2504B", "#D93A38"), Box(0, 320, 640, 66, 24, "#BFE6FA", "#8FC6E8"),
            Box(0, -20, 980, 540, 90, "#F2504B", "#C92F33"),
            Box(0, 35, 760, 370, 40, "#D9BC9C", "#B0906F"), Box(0, 22, 740, 18, 6, "#8A6A4C", "#6E5238"),
            Box(-430, -40, 70, 150, 26, "#FFC93C"), Box(430, -40, 70, 150, 26, "#FFC93C"),
            Box(0, -225, 1020, 80, 36, "#E4E8F0", "#AEB6C6"),
            Box(0, -215, 260, 76, 12, Color.White), Text("PIP 1", 62, 0, -215, 250, weight: 800)).Sized(size);
    }

    // Whoever is in trouble on the road gets help.
    public Node V6()
    {
        // Kept in a variable because the page needs this very node twice: it is drawn waiting, and
        // Instead names it as the one to replace when the petrol station is found. A second call
        // to Car would make another car, and the thirsty one would stay.
        var thirsty = Car(-620, .55f, Passenger("dad", -60, Pose.Shoulders)).At(-620, -190);
        // Five pages, each with its question and the name of the right answer. On those built with
        // Spot, that name must be the name of one Spot in the picture. In a Spot, the first
        // picture is what lies there to be tapped, and what follows is how it looks afterwards. On
        // the last page the three belts come at 0, -620 and 620, over Pip, the pillow and the hat,
        // so these numbers go together.
        return AskOnPages(Place.Mountains, "dad",
        WhichRoad("Fast cars, and no bicycles. Which road is it?", "Brrrm! You stay on the path, Fox.", Place.Mountains,
            Motorway(new(Place.Mountains), NotHere("🚲", -460), AsOne(Pic("🚲", 200, 160, 290), Friend("fox", -60, Pose.Shrug, .74f, 50).Feels(Feeling.Sad)), Barrier(), Cars(true, "panda", "rabbit", "bear")),
            ("street", Road(Place.Street, 1.6f, Mood.Day, Friend("owl", 0, Pose.RideABike, 1.15f, -300))),
            ("motorway", Lanes(new(Place.Mountains), Barrier(), Cars(false, "panda", "rabbit").At(460, 0))),
            ("crossing", Road(Place.Street, 1.6f, Mood.Day, Stripes(0, -170, -490, 900), Friend("mouse", 0, Pose.Walk, 1.6f, -380))),
            ("path", InThePark("mei"))),
        new QuestionPage("The car is thirsty. Where does it drink?", "petrol station",
            Road(Place.Farm, 1.4f, Mood.Day,
                thirsty,
                Other("bus stop", BusStop, -700, -180, 420),
                Spot("petrol station", 640, -180, 420, 420, Pic(PetrolStation, 640, -180, 420),
                    Station(640, -160, .85f, 150), new Instead { of = thirsty },
                    WithAFlap(Car(-200, .8f, Passenger("dad", -60, Pose.Cheer))).At(-200, -100).Wobbles(2, .8f).Wobbles(2, 1.3f), Hose("M 430 -60 C 330 -330 0 -280 -156 232"))), "The petrol station gives it a big drink.").Or(Roadworks, "🏫"),
        new QuestionPage("People in orange are digging a hole in the street.", "roadworks",
            Road(Place.Street, 1.3f, Mood.Day,
                Spot("sandpit", -560, -20, 480, 560, AsOne(Pic("🏖️", -660, 0, 360), Friend("mouse", -420, Pose.Dig, .95f, -160))),
                Spot("roadworks", 360, -60, 860, 640, AsOne(Hole(60), Friend("👷🏻", 240, Pose.Dig, 1.02f, -350), Pic(Roadworks, 660, -220, 330)),
                    Hole(60), Friend("fox", 60, Pose.Cheer, .9f, -350).InAHole(), Friend("👷🏻", 400, Pose.Shrug, 1.02f, -350), Pic(Roadworks, 760, -220, 300))), "Roadworks aren't a sandpit, Fox!").Or(PetrolStation),
        new QuestionPage("Psssss! The car is sitting down on one side.", "flat tyre",
            Road(Place.Forest, 1.2f, Mood.Evening,
                Spot("taxi", "🚕", -660, -150, 430, taxi => taxi.Moves(-1300, -150, .1f, 1)),
                Spot("flat tyre", 130, -120, 860, 560, WithAFlatTyre(Car(70, .8f, Passenger("dad", -60, Pose.Head))).Turned(-8).At(70, -30),
                    Car(70, .8f, Passenger("dad", -60, Pose.Mouth).Feels(Feeling.Surprised)).Turned(9).At(70, 0),
                    Pic(Tyre, 305, -170, 240).Grows(1.6f, .1f, 1.2f),
                    Friend("bear", 700, Pose.Stand, 1.1f, -420).Feels(Feeling.Drinks), Hose("M 640 -25 C 560 -20 530 150 370 80"))), "That's enough air, Bear!").Or("🚲"),
        new("Click! It holds you in your seat.", "seat belt",
            Inside(new(Place.Mountains), ThreeSeats("#3DBE8B"),
                Spot("pillow", "pillow", -620, -130, 520), Spot("hat", "👒", 620, -130, 460),
                Friend("pip", 0, Pose.Cheer, 1.6f, -520),
                Spot("seat belt", 300, 0, 300, 760, HangingBelt(300),
                    new[] { 0f, -620, 620 }.Select((at, i) => Belt(at, -170, 520, 320).Comes(.1f + i * .3f)))), "You should always wear it."));
    }

    /// <summary>
    /// Four short scenes introduce the lights, then the child answers by tapping a light or the
    /// ambulance. The house at the left is drawn asleep, and each Light lies exactly on one of its
    /// windows, so house and lights must share x, foot and size.
    /// </summary>
    public Node V7()
    {
        // Shared by the sleeping house and the lights on it. They are constants because Light is a
        // static local function, which can read constants but can't capture variables. The houses
        // in the introduction have no lights on them and use their own .78.
        const float size = .82f, x = -700;
        // The height of a window above the house's foot, before it is sized: red, 0, at 800,
        // yellow at 550, green at 300. House uses it inside its own measures and Light on the
        // page.
        static float Floor(int brother) => 800 - brother * 250;
        // They look out of their windows, and whoever sleeps is dark. Yellow has packed his suitcase.
        static Node Brother(int which, bool awake)
        {
            // Whatever is neither 0 nor 1 becomes green; the mouth below is chosen in the same
            // way.
            Color colour = which switch { 0 => "#F2504B", 1 => "#FFC93C", _ => "#57C568" };
            // The cast gives both branches one type. The second text is then turned into a Color
            // as well; without the cast, ink would be a string.
            var ink = awake ? (Color)"#2B2F42" : "#11131F";
            // The sleeper is darkened and his eyes are flat lines. The mouths are straight for
            // red, round for yellow and a smile for green; in its path y grows downwards, so the
            // 82 in the middle pulls it down between ends at 34. Only yellow has a suitcase, the
            // others pass null.
            return AsOne(Oval(0, 0, 225, 225, awake ? colour : colour.Darker(.55f)),
                awake ? AsOne(Oval(-42, 22, 30, 42, ink), Oval(42, 22, 30, 42, ink)) : AsOne(Box(-42, 18, 44, 9, 4, ink), Box(42, 18, 44, 9, 4, ink)),
                which switch { 0 => Box(0, -44, 76, 13, 6, ink), 1 => Oval(0, -44, 38, 44, ink), _ => Stroke("M -42 34 Q 0 82 42 34", 13, ink) },
                which == 1 ? AsOne(Box(215, -108, 160, 22, 8, "#8CA0C4", "#66789C"), Pic("🧳", 220, -20, 170)) : null);
        }
        // With an island in the road, a pole, a roof and three windows.
        static Node House(float x, float y, float size, params int[] awake) => AsOne(
        [
            Box(0, -5, 330, 44, 20, "#E4E8F0", "#AEB6C6"), Box(0, 90, 56, 200, 10, "#8CA0C4", "#66789C"), Box(0, 550, 290, 790, 80, "#39425F", "#232A42"),
            Cut("M -190 40 L 0 -90 L 190 40 Z", 34, "#F2605B", "#B93C40").At(0, 960),
            .. Enumerable.Range(0, 3).Select(i => Brother(i, awake.Contains(i)).At(0, Floor(i))),
        ]).Sized(size).At(x, y);
        static Node Light(string name, int which, params IEnumerable<Node> does)
        {
            // Repeats by hand what House does by sizing: for red that is 800 * .82 = 656 above the
            // foot, for yellow 451, for green 246. If House placed its windows differently, the
            // lights would no longer cover them.
            var y = NearFeet + Floor(which) * size;
            // Builds a new brother with each call, as the light needs two: one asleep to be
            // tapped, one awake for afterwards.
            Node There(bool awake) => Brother(which, awake).Sized(size).At(x, y);
            // Asleep at first; once it plays come the glow, the brother awake on it, and then
            // whatever this light sets going. The glow is 250 wide and the face 225 * .82 = 185,
            // so a bright ring stays around it.
            return Playing(name, x, y, 200, 200, There(false), [Oval(x, y, 250, 250, ((Color)"#FFF3B8").Fade(.85f)), There(true), .. does]);
        }
        // Whoever drives waits behind the white line.
        static Node Drives(int colour, string who, Pose pose = Pose.Carry) => Car(Strong[colour], 0, .65f, Passenger(who, -60, pose, 1.3f, pose == Pose.Carry ? "scenery/steering wheel" : null)).At(-100, -80);
        // Where cars have to stop. In the game it is at -480, left of the waiting car at -100; on
        // two pages of the introduction at -160, left of the one at 420.
        static Node Line(float x = -480) => Box(x, -330, 26, 310, 6, "#FFFFFF");
        // These nodes are used twice, in the road scenes and as what Instead replaces, so they
        // have to be the same ones. They stand in the order red, yellow, green, ambulance. The
        // cars that drive off afterwards repeat the colour number and the driver, 3 for Bear and
        // so on, so that it looks like the same car.
        Node[] waiting = [Drives(3, "bear"), Drives(1, "mouse"), Drives(2, "fox"), Drives(4, "rabbit")];
        // The four roads follow the questions: green, red, ambulance, yellow, hence waiting 2, 0,
        // 3, 1. Whoever changes the order of the questions must change that of the roads too, or
        // the wrong driver waits at the line.
        return new C11_L16_V7().Asks(
            [
                ("owl",
                    "Three brothers live in one house: red, yellow and green.",
                    View(Place.SchoolYard, Mood.Day, 1.3f, Friend("owl", -400, Pose.PointUp, 1.5f, -400), House(300, NearFeet, size, 0, 1, 2))),
                ("bear shouts", "Red says: stop! All cars must wait.",
                    Road(Place.Street, 1.2f, Mood.Day,
                        House(x, NearFeet, .78f, 0),
                        Friend("bear", -270, Pose.Refuse, 1, -150).Feels(Feeling.Friendly), Line(-160),
                        Car(420, .95f, Passenger("dad", -170, Pose.Carry, holds: "scenery/steering wheel"), Passenger("pip", 110, Pose.Mouth)))),
                ("mouse", "Yellow says: get ready! He's never here for long.",
                    Road(Place.Park, 1.4f, Mood.Evening, House(x, NearFeet, .78f, 1), Friend("mouse", -330, Pose.Wave, 1.15f, -150), Line(-160),
                        Car(Strong[2], 420, .9f, Passenger("fox", -60, Pose.Carry, 1.25f, "scenery/steering wheel")).Wobbles(2, .2f).Wobbles(2, .9f))),
                ("rabbit happy", "Green says: off you go! Now the cars can go.",
                    Road(Place.River, 1.3f, Mood.Day, House(x, NearFeet, .78f, 2), Friend("rabbit", -330, Pose.Cheer, 1, -150), Pic("💨", 835, -260, 220).Comes(.5f),
                        Car(Strong[2], 620, .85f, Passenger("fox", -60, Pose.Cheer, 1.25f)).Moves(270, -59, .2f, 1.6f))),
            ],
            [
                // Each light stands where it was told of.
                AsOne(new SceneForEachAnswer(),
                    Road(Place.River, 1.3f, Mood.Day, Line(), waiting[2]), Later(Road(Place.Street, 1.2f, Mood.Day, Line(), waiting[0])), Later(Road(Place.Street, 1.4f, Mood.Night, Line(), waiting[3])), Later(Road(Place.Park, 1.4f, Mood.Evening, Line(), waiting[1]))),
                House(x, NearFeet, size),
            ],
            [
                Light("red", 0, AsOne(new Instead { of = waiting[0] }), Drives(3, "bear", Pose.Mouth).Turned(4), Pic("🍯", 60, 330, 190).Moves(-270, 0, .1f, .7f)),
                Light("yellow", 1, AsOne(new Instead { of = waiting[1] }), Drives(1, "mouse", Pose.Wave).Bobs(0, 60, .1f).Bobs(0, 60, .8f)),
                Light("green", 2, AsOne(new Instead { of = waiting[2] }), Drives(2, "fox", Pose.Cheer).Moves(-230, -80, .1f, 1), Pic("💨", 250, -260, 220).Comes(.3f)),
                Playing("ambulance", 630, -80, 620, 480, Pic("🚑", 630, -80, 620),
                    AsOne(new Instead { of = waiting[3] }), AsOne(Drives(4, "rabbit", Pose.Wave)).Sized(.8f).At(-70, 90),
                    Pic("🚑", 630, -120, 700).Moves(500, -120, .1f, 1.4f)),
            ],
            ("Which brother says: the cars can go?", "green", "Off you go, Fox!", ""),
            ("Which brother says: all cars must stop?", "red", "If it's red, you must stop. Even Bear!", ""),
            ("Everybody must let this one pass. Who is it?", "ambulance", "Right. Somebody needs a doctor.", ""),
            ("Who has packed, and never stays long?", "yellow", "Hello and goodbye!", ""));
    }

    // With each letter somebody else stops, and then the tyre gets rounder.
    public Node V8() => SpellThem(
        (new("stop", "traffic light red", "Stop! The car is waiting.", "What does red mean?"), "iu"),
        (new("tyre", Tyre, "Tyre! Now it's rolling.", "It's round and black, and a car has four of them."), "ks")).AndThere(
        (WithLetters(new(Place.Park), Flat("road", 0, -190, 1980, 260, "#5B6375", 0), WithEachQuestion(Stopped(1), Stopped(2), Stopped(3))), Spelled(-500, TrafficLight("red", 0, 0, 560)),
            Pavement(new(Place.Park), 1.2f, Stripes(-430, 12, -185, 720), AsOne(MayWalk(0, 0)).Sized(.75f).At(-120, 145), TrafficLight("red", 70, 10, 500), Car(540, .72f, Passenger("dad", -170, Pose.Refuse), Passenger("pip", 110)).At(540, 150),
                Turned(Mother, -720, .85f, -10, Pose.Walk, -8), Turned(Duckling, -480, .46f, -70, Pose.Walk, -8), Turned(Duckling, -290, .52f, -175, Pose.Walk, -8), Turned(Duckling, -30, .75f, -390, Pose.Walk, -8))),
        (WithLetters(new(Place.Forest, Mood.Evening), Friend("bear", -560, Pose.Stand, 1.15f, BehindLetters).FacingRight().Feels(Feeling.Drinks), Hose("M -505 -188 C -380 -220 -300 40 60 30")),
            Spelled(200, WithEachQuestion(Pic(FlatTyre, 0, 190, 420), Pic(Tyre, 0, 190, 430), Pic(Tyre, 0, 225, 500))),
            Road(Place.Hills, 1.3f, Mood.Evening, Friend("bear", -600, Pose.Run, 1.3f, -410).FacingRight().Feels(Feeling.Surprised),
                AsOne(Pic(Tyre, 0, 0, 560).Turns(-260, .1f, 2), Friend("mouse", 0, Pose.Run, .95f, 228).Meant()).At(200, -150).Moves(400, -150, .1f, 2))));

    // They come one by one.
    static Node Stopped(int count)
    {
        // All three are built anew with each call, so the pictures in V8 that show one, two and
        // three of them share no nodes.
        Node[] all =
        [
            Car(-70, .55f, Passenger("dad", -170, Pose.Refuse), Passenger("pip", 110)).At(-70, 55),
            Friend("fox", 390, Pose.RideABike, .8f, -165),
            Friend("mouse", 750, Pose.RideAHorse, .95f, -165, "🐑"),
        ];
        // Keeps the first so many: 1 is the car, 2 adds Fox, 3 Mouse as well. More than 3 would
        // throw, since the range would reach past the end.
        return AsOne(all[..count]);
    }
}
