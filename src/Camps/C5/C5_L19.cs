using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox drives his toy car, and Pip holds the map upside down.</summary>
public sealed class C5_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Turn left, turn right", "🚗");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Playground,
        Place.Street,
        Place.Market,
        Place.SchoolYard,
        Place.Street,
        Place.Meadow,
        Place.Park,
    ];

    public override string[] Hosts => ["pip", "mei", "fox", "panda", "jun", "owl", "pip", "fox"];

    public override Word[] Words =>
    [
        new("left", "⬅️", "Turn left at the tree.", "Not right! Where do we turn?"),
        new("right", "➡️", "Turn right at the red door.", "Not left! Where do we turn?"),
        new("straight ahead", "⬆️", "Go straight ahead. Don't turn!", "We don't turn. Where do we go?"),
        new("turn round", "↩️", "Turn round! We must go back.", "We must go back. What do we do?"),
        new("drive", Doing("fox", Pose.Drive), "Fox drives his red car.", "What does Fox do with his car?"),
    ];

    public override Phrase[] Phrases => ["Turn left.", "Go straight ahead."];

    public override Phrase[] Tale => ["Fox drives his toy car, and Pip has the map.", "The map is upside down, so they arrive back at home."];

    [ModuleInitializer]
    internal static void Paint()
    {
        // Roads as a bird sees them, with a car that has just taken them.
        static void Road(string name, string way, float x, float y, float turn, params Node[] there) => Views.Paint($"road {name}",
            Views.Grass, "#6CC36A", () =>
        [
            Stroke(way, 150, "#8D97AB"),
            Stroke(way, 8, Color.White),
            .. there,
            FromAbove(x, y).Sized(.72f).Turned(turn),
        ]);
        Road("left", "M 0 320 V 20 Q 0 -20 -40 -20 H -320", -170, 20, 90, Pic("🌳", -170, -170, 170), Pic("🌳", 170, 150, 190));
        Road("right", "M 0 320 V 20 Q 0 -20 40 -20 H 320", 170, 20, -90, Pic("🚪", 170, 180, 190), Pic("🌳", -170, 100, 190));
        Road("straight ahead", "M 0 320 V -320", 0, 150, 0,
            Pic("🌲", -180, 130, 180),
            Pic("🌲", 180, 130, 180),
            Pic("🌲", -180, -130, 180),
            Pic("🌲", 180, -130, 180));
        Road("turn round", "M -100 320 V -20 Q -100 -130 0 -130 Q 100 -130 100 -20 V 320", 100, -90, 180,
            Oval(0, 240, 560, 130, "#7CCBF7", "#3FA2E6"),
            Pic("🦆", 0, 250, 130));
    }

    static Node FromAbove(float x, float y) => Town.Car(new Animator()).At(x, y);

    /// <summary>The toy car from the side. It looks to the right, or back to the left.</summary>
    static Node Car(float x, bool back = false, params IEnumerable<string> riders)
    {
        var side = back ? -1 : 1;
        Node Rider(string who, int i)
        {
            var rider = Friend(who, side * (80 - i * 190), Pose.Stand, .74f, Kit.Ground + 45);
            (rider.Get<Actor>()!.FacesRight, rider.Get<Actor>()!.IsCarried) = (!back, true);
            return rider;
        }
        Node Wheel(float at) => Group("wheel", at, Kit.Ground + 62, 132, 132, new Shape { Oval = true, Color = Color.Ink, Touchable = false },
            Pic("🛞", 0, 0, 104, new Animator
        {
            Motions = [new()
            {
                Name = "roll",
                Length = 1,
                Loop = true,
                Tracks = [new() { Smooth = false, Moves = Moves.Turn, Keys = [new(), new() { Time = 1, Value = -360 * side }] }],
            }],
        }));
        return Group("toy car", x, 0, 0, 0,
        [
            .. riders.Select(Rider),
            Flat("glass", side * 175, Kit.Ground + 235, 22, 130, "#BFE6FF", 10),
            Group("metal", 0, Kit.Ground + 125, 600, 150, new Shape { Color = "#F2647A", Bottom = "#D63B4E", Radius = 62, Touchable = false }),
            Flat("stripe", 0, Kit.Ground + 125, 600, 22, "#FFD9DE", 4), Flat("lamp", side * 278, Kit.Ground + 155, 36, 48, Color.Yellow, 16),
            Wheel(-180), Wheel(180),
        ]);
    }

    /// <summary>Pip's map with the way to the zoo.</summary>
    static Node Map(float x, float y, float size) => Group("map", x, y, size * 1.4f, size, new Shape
    {
        Color = "#FFF6DC",
        Bottom = "#F6E3B4",
        Radius = 20,
        Shadow = 10,
        Touchable = false,
    },
        new Node("way") { With = { new Form("M 30 72 H 70 V 30 H 108", "#E5675A") { Edge = 5, Open = true, Touchable = false } } }.Fill(),
        Pic("🏠", -size * .5f, -size * .2f, size * .28f),
        Pic("🐘", size * .5f, size * .2f, size * .3f),
        Text("ZOO", size * .15f, size * .5f, -size * .04f, size * .4f, weight: 800),
        Text(
            "HOME", size * .13f, -size * .45f, -size * .41f, size * .45f, weight: 800), Pic("🌳", -size * .35f, size * .25f, size * .25f));

    // Trees come towards whoever drives.
    static IEnumerable<Node> PassingBy(params IEnumerable<(Sprite Picture, float Size)> things) => things.Select((t, i) => Pic(
        t.Picture, 500 + i * 620, Kit.Ground + 60 + t.Size * .45f,
        t.Size).Moves(-1900 + i * 620, Kit.Ground + 60 + t.Size * .45f, 0, 6.5f));

    /// <summary>The car drives through the town as these cues tell it.</summary>
    internal static Node[] FromAbove(Town town, Animator car, params IReadOnlyList<(Sprite Picture, int Right, int Up, int CornerX, int CornerY)> places) =>
        [new Node("grass") { With = { new Shape { Color = "#9ED978", Touchable = false } } }.Fill(), Town.Seen(town, places), Town.Car(car)];

    public Node V1()
    {
        var town = new Town();
        Cue At(float time, float turn)
        {
            var cue = new Cue { Time = time };
            cue.Call.Add(town.Drive, turn);
            return cue;
        }
        return Story(
            ([("fox proud", "Look at my new car, Pip! Let's drive to the zoo."), ("pip", "Hooray! I have a map.")],
                Page(Place.Street,
                    Car(250, riders: "fox"),
                    Friend("pip", -1200, holds: "🗺️").Walks(-520, 1.5f))),
            ([("pip", "Go straight ahead, Fox!"), ("fox happy", "Brum, brum! I like driving.")],
                Page(Place.Hills,
                [
                    .. PassingBy(("🌳", 420), ("🏡", 430), ("🌲", 400), ("🌻", 260), ("🌳", 420)),
                    Car(-60, riders: ["fox", "pip"]),
                ])),
            ([("pip", "Turn left here. And now turn right!"), ("fox worried", "Left … and right. Are you sure, Pip?")],
                Page(Place.Meadow, FromAbove(town,
                    new Animator { Motions = [new() { Name = "drive", Length = 6, Cues = [At(.8f, 90), At(3.4f, -90)] }] },
                    ("🏫", 0, 0, -1, 1),
                    ("🎡", -1, 0, 1, 1)))),
            ([("🦆", "Quack! This is not a street. This is my pond!"), ("fox shy", "Oh! I'm sorry. Turn round, turn round!")],
                Page(Place.River,
                    Car(-1400, false, "fox", "pip").Moves(-430, 0, .1f, 1.6f).Leaves(4.6f),
                    Car(-430, true, "fox", "pip").Appears(4.6f).Moves(-650, 0, 5.2f, 2),
                    Pill("pond", 520, -310, 760, 130, "#5DB8F2"),
                    Figure("🦆", 480, -190, 270).Turns(10, .5f, .3f).Turns(-10, 1.2f, .3f).Turns(0, 2, .3f))),
            ([("pip proud", "Stop! Here we are. This is the zoo."), ("mum laughs", "The zoo? No, this is your house!")],
                Page(Place.Garden,
                    Pic("🏠", 560, -20, 720),
                    Car(-1400, false, "fox", "pip").Moves(-420, 0, .1f, 1.8f),
                    Friend("mum", 330, Pose.Stand, .95f).Does(Pose.Wave, 2.6f))),
            ([("fox surprised", "Pip! Your map is upside down!"), ("pip shy", "Oh! Then the zoo is here. Or is it there?")],
                Page(Place.Garden,
                    Friend("fox", -680, Pose.Point).Does(Pose.Laugh, 3.2f),
                    Friend("pip", 690, Pose.Think),
                    Upside(Map(0, 60, 520)).Turns(0, 3, 1.2f).Turns(180, 5, 1).Turns(0, 6.4f, 1))));
    }

    static Node Upside(Node map)
    {
        map.Angle = 180;
        return map;
    }

    public Node V2()
    {
        static Node Dancer(string who, float x, float to) => Friend(who, x, Pose.Cheer).Walks(x + to, .3f);
        static Node Whirling(string who, float x) => Group("dancer", x, 0, 0, 0, Friend(who, 0, Pose.Wave), new Animator
        {
            Motions = [new() { Name = "whirl", Length = 2, Loop = true, Tracks = [Track.Of(who, Moves.Flip, (0, 0), (1.2f, 360), (2, 360))] }],
        });
        return Song("mei", "hopscotch",
            ("Turn to the left and clap, clap, clap!",
                Page(Place.Playground, Dancer("mei", 130, -330), Dancer("fox", 470, -330), Dancer("pip", -210, -330), Figure("⬅️", -810, 200, 230))),
            ("Turn to the right and tap, tap, tap!",
                Page(Place.Playground, Dancer("mei", -130, 330), Dancer("fox", 210, 330), Dancer("pip", -470, 330), Figure("➡️", 810, 200, 230))),
            ("Straight ahead, off we go!",
                Page(Place.Street,
                    Friend("mei", 0, Pose.Cheer, .7f).Grows(1.5f, .3f, 2.5f),
                    Friend("fox", 480, Pose.Cheer, .7f).Grows(1.5f, .3f, 2.5f),
                    Friend("pip", -480, Pose.Cheer, .7f).Grows(1.5f, .3f, 2.5f),
                    Figure("⬆️", -800, 180, 230))),
            ("Turn round, turn round, and say hello!",
                Page(Place.Playground, Whirling("mei", 0), Whirling("fox", 430), Whirling("pip", -430), Figure("↩️", 0, 360, 230))));
    }

    public Node V3() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Park,
            Pic("🌳", 220, -60, 470),
            Post("⬅️", 40),
            Friend("mouse", 500, Pose.RideABike, .72f).Moves(-130, Ground, .2f, 1.7f)),
        Page(Place.Street,
            Pic("🚪", -80, -110, 430),
            Post("➡️", 90),
            Friend("mouse", -420, Pose.RideABike, .72f).FacingRight().Moves(270, Ground, .2f, 1.7f)),
        Page(Place.Hills,
            Cut("M -260 0 L -34 -440 L 34 -440 L 260 0 Z", 6, "#A3ACBF", "#7F899E").At(65, -420),
            Flat("line", 65, -350, 22, 90, Color.White, 4),
            Flat("line", 65, -210, 16, 70, Color.White, 4),
            Flat("line", 65, -100, 10, 50, Color.White, 4),
            Post("⬆️", 280),
            Friend("pip", 65, Pose.Run, .85f, -400).Moves(65, -140, .2f, 1.7f).Grows(.5f, .2f, 1.7f)),
        Page(Place.River,
            Oval(-110, -290, 460, 120, "#8FDCFF", "#4FAFEA"),
            Pic("🦆", -110, -210, 190),
            Post("↩️", 60),
            Pic("🚗", 650, -240, 230).Moves(130, -240, .1f, .9f).Leaves(1.1f),
            Pic("🚗", 130, -240, 230).Mirrored().Appears(1.1f).Moves(270, -240, 1.3f, .6f)),
        Page(Place.Street, Friend("fox", -500, Pose.Drive, .95f).FacingRight().Moves(50, Ground, .2f, 1.6f)));

    static Node Post(Sprite arrow, float x) => Group("post", x, 0, 0, 0, Flat("pole", 0, -190, 22, 320, Color.White, 8), Pic(arrow, 0, 30, 200));

    // The baker stands behind the policeman all the time.
    public Node V4() => Dialogue(
        ("fox hungry", "Hello! Where is the baker, please?", "👨🏻‍🍳 at 330 up 25, 👮🏻 at 330 size 1.2"),
        ("👮🏻 points", "Go straight ahead, and then turn left."),
        ("fox runs goes", "Straight ahead, and left. And then?"),
        ("👮🏻 shouts left", "Turn left again. And then left again!", "fox at 1250"),
        ("fox tired comes at 730", "But now I'm here again!", "👮🏻 surprised"),
        ("👮🏻 laughs at -330", "That's right! The baker is behind me.", "👨🏻‍🍳 happy holds 🥖, fox surprised"),
        ("👨🏻‍🍳 happy holds 🥖", "Hello, Fox! The bread is still hot.", "fox yummy eats 🥖"))
        .Speaks("👮🏻", with: "dad").Speaks("👨🏻‍🍳", with: "grandpa");

    public Node V5() => TapAndSee([.. Words.Retold(
        ("Left! Boom, boom, boom.", "Your heart is on this side."),
        ("Right! And that's right.", "Not left, not back, not ahead!"),
        ("Straight ahead, like a train!", "No bends, no corners! How do we drive?"),
        ("Turn round! My noodles are waiting.", "Oops! My lunch is at home."),
        ("I drive, and the wind is in my ears.", "I hold the wheel. What do I do?"))
            .Select(w => w.Text == "drive" ? w : w with { Picture = $"road {w.Text}" })], Then.Vanishes, Page(Place.Street,
            Friend("mum", -430, Pose.Hold, .8f, -280, "🍜").Feels(Feeling.Happy),
            Group("guests", 170, 75, 0, 0, Car(0, riders: ["fox", "pip"]))));

    /// <summary>An arrow on a post, and what one finds there.</summary>
    static Node RoadSign(Sprite arrow, float x, params IEnumerable<Node> there) => Group("road sign", x, Ground + 195, 250, 390,
    [
        Flat("post", 0, -70, 22, 250, Color.White, 8),
        Pic(arrow, 0, 105, 190),
        .. there,
    ]);

    public Node V6() => ReadTheCard(
    [
        .. Words.Retold(
            "The bus stop is on the left.",
            "Turn right, and you can smell the bread.",
            "Straight ahead is a pond. Stop!",
            "Turn round! Who is behind you?",
            "Grandpa drives slowly. Snail is faster.").Zip<Word, Node>(
        [
            RoadSign("⬅️", -330, Pic("🚏", -95, -95, 210)),
            RoadSign("➡️", 200, Pic("🥖", 90, -110, 180)),
            RoadSign("⬆️", -65, Oval(0, -170, 260, 70, "#7CCBF7", "#3FA2E6"), Pic("🦆", 10, -105, 140)),
            RoadSign("↩️", 445, Friend("mouse", 95, Pose.Wave, .62f, -195)),
            Group("drive", 790, Ground + 170, 340, 340, Friend("grandpa", 30, Pose.Drive, .55f, -170), Pic("🐌", -125, -130, 100)),
        ]),
    ]);

    public Node V7()
    {
        var town = new Town();
        (string Way, float Turn)[] ways = [("Left", 90), ("Right", -90), ("Straight", 0), ("Turn", 180)];
        var car = new Animator
        {
            Motions =
            [
                new() { Name = "Normal", Length = .3f, Loop = true, Tracks = [Track.Of("body", Moves.Y, (0, 0), (.15f, 2.5f), (.3f, 0))] },
                .. ways.Select(way =>
                {
                    var cue = new Cue();
                    cue.Call.Add(town.Drive, way.Turn);
                    var lean = way.Turn is 90 or -90 ? way.Turn * .16f : 0;
                    return new Motion
                    {
                        Name = way.Way,
                        Length = 2.1f,
                        Cues = [cue],
                        Tracks = [Track.Of("body", Moves.Turn, (0, 0), (.35f, lean), (.9f, 0))],
                    };
                }),
            ],
        };
        static Node Closed(float x, float y) => Later(Group("closed", x, y, 170, 170, new PopUp(), Pic("🚧", 0, 0, 170)));
        var part = new C5_L19_V7
        {
            carAnim = car,
            needRepeatQuizQuestion = true,
            wrongItems = [Closed(-290, 160), Closed(290, 160), Closed(0, 335), Closed(180, -50)],
        };
        return LookFirst.ThenTap(part, Place.Meadow, [],
            [
                .. FromAbove(town,
                    car,
                    ("🏠", 0, 0, 1, 1),
                    ("🏪", 1, 0, 1, 1),
                    ("🎡", 1, 1, 1, 1),
                    ("🦁", 1, 2, 0, 0),
                    ("🏫", 1, 1, -1, -1),
                    ("🎪", 0, 1, -1, 1),
                    ("⛲", -1, 1, -1, -1),
                    ("🏰", -1, 0, -1, -1)),
                Flat("dashboard", 0, -262, 1240, 204, "#35507F", 60),
                .. part.wrongItems,
            ],
            [
                Findable("left", PictureOf("left"), -450, -262, 176),
                Findable("right", PictureOf("right"), 450, -262, 176),
                Findable("straight", "⬆️", -150, -262, 176),
                Findable("turn", "↩️", 150, -262, 176),
            ],
            Ask("To the zoo! Turn right, please.", "right"),
            Ask("Now turn left.", "left"),
            Ask("Go straight ahead.", "straight"),
            Ask("A lion! Turn round!", "turn"),
            Ask("Turn right at the school.", "right"),
            Ask("Go straight ahead.", "straight"),
            Ask("Turn left at the water.", "left"), Ask("And turn left again.", "left"), Ask("Here we are! Oh, Fox! This is our house again!", "left"));
    }

    // One crossing with all its signs. Fox drives where the child finds the way.
    public Node V8()
    {
        const float x = 230, y = 30, road = 190;
        var waiting = FromAbove(x, -205);
        Node Goes(string way, Sprite sign, float signX, float signY, Func<Node, Node> drive) => Playing(way,
            signX, signY, 210, 210,
            Pic(sign, signX, signY, 190),
            Pic(sign, signX, signY, 190),
            AsOne(new Instead { of = waiting }, drive(FromAbove(x, -205))));
        static Node Thing(string name, Sprite look, float x, float y, float size, params Node[] found) =>
            Playing(name, x, y, size, size, Pic(look, x, y, size), found);
        return Closing(new CardQuizPart().LooksFor(Place.Park,
            [
                new Node("grass") { With = { new Shape { Color = "#9ED978", Touchable = false } } }.Fill(),
                Flat("street", 0, y, 2000, road, "#8D97AB", 0),
                Flat("street", x, 0, road, 1200, "#8D97AB", 0),
                Group("scenery", 0, 0, 0, 0,
                [
                    .. SideBySide(12, 170).Select(at => Flat("line", at, y, 80, 10, Color.White, 4)),
                    .. SideBySide(7, 170).Select(at => Flat("line", x, at, 10, 80, Color.White, 4)),
                ]),
                Pic("🌳", 850, 230, 210),
                Pic("🌷", 20, -290, 110),
                Host(),
            ],
            [
                Goes("left", PictureOf("left"), -300, 250, car => car.Moves(x, y, .1f, .5f).Turns(90, .5f, .3f).Moves(-420, y, .8f, 1)),
                Goes("right", PictureOf("right"), 640, 250, car => car.Moves(x, y, .1f, .5f).Turns(-90, .5f, .3f).Moves(850, y, .8f, 1)),
                Goes("straight ahead", PictureOf("straight ahead"), 430, 320, car => car.Moves(x, 700, .1f, 1.5f)),
                Goes("turn round", PictureOf("turn round"), 440, -170, car => car.Moves(x, -120, .1f, .3f).Turns(180, .4f, .5f).Moves(x, -700, 1, 1)),
                Playing("car", x, -205, 170, 240, waiting,
                    FromAbove(x, -205).Bobs(0, 40, .1f).Bobs(0, 40, .8f), Pic("🎵", x + 90, -60, 80).Comes(.2f)),
                Thing("map", "🗺️", 750, -200, 230, Upside(Pic("🗺️", 750, -200, 230)).Turns(0, .2f, .7f)),
                Thing("house", "🏠", -290, -200, 270,
                    Pic("🏠", -290, -200, 270),
                    Friend("mum", -120, Pose.Wave, .4f, -320)),
                Thing("traffic light", "traffic light red", 30, 270, 210, Pic("traffic light green", 30, 270, 210)),
            ],
            ("Turn left. Which arrow is it?", "left"),
            ("Go straight ahead. Which arrow is it?", "straight ahead"),
            ("The zoo is on the right. Turn …", "right"),
            ("The road ends in the river. What now?", "turn round"),
            ("It has four wheels, and Fox loves it.", "car"),
            ("No, Fox, not left! The other way!", "right"),
            ("Pip, don't hold it upside down!", "map"),
            ("It's red. Wait until it's green!", "traffic light"),
            ("No, Fox, not right! The other way!", "left"),
            ("Mum waves at the door. Where are we?", "house")), Grows.House)
            .Ends("mum", "You drove all day. Come in!");
    }
}
