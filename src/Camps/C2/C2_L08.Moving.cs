/*
 * Builds the story of the move, a game in which the rooms fill up, and a search among things left
 * out in the rain. V1 strings together six scenes, each from a small method of its own. V2 joins
 * its table to rooms by index, while V4 finds its answers by name. SmallBed draws the crowded bed
 * for the last scene of the story and for a page of V8. Times in the scenes are written by hand
 * and must fit together: what answers a movement starts when that movement ends.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Panda moves in, and it begins to rain.
public sealed partial class C2_L08
{
    /// <summary>
    /// Each entry pairs two spoken lines with one scene. The speaker is a friend's name, with a
    /// feeling after a space where one is wanted, as in "panda happy".
    /// </summary>
    public Node V1() => Story(
        ([("panda happy", "Look! This is my new home!"), ("rabbit surprised", "Oh! Why is your bed in the garden?")], BedInTheGarden()),
        ([("panda worried", "Oh no! My bed and my bath are outside!"), ("rabbit", "And look at the sky, Panda!")], CloudComes()),
        ([("rabbit", "It's raining! Quick! Carry them in!"), ("panda effort", "The bath is full of water!")], FullBath()),
        ([("bear", "We can help! Where is your bedroom?"), ("panda happy", "This is my bedroom. Put the bed here!")], BearCarriesTheBed()),
        ([("fox hungry", "Mmm! What is this room? I'm hungry!"), ("panda", "It's the kitchen. I have an egg for you.")], FoxInTheFridge()),
        ([("panda happy", "Thank you! Now it's a real home."), ("rabbit surprised", "Where can we all sleep, Panda?")], FourInABed()));

    // A hen has moved in, too.
    static Node BedInTheGarden() => View(new(Place.Garden), 1.5f, -300, 60,
        Near("cottage", -330, 60, 900),
        Friend("panda", -40, Pose.Cheer, 1.05f, -360).Feels(Feeling.Happy),
        Near("bed", 420, -220, 760),
        Friend("🐔", 430, Pose.Sleep, .7f, -250).Does(Pose.Stand, 3).Feels(Feeling.Surprised, 3),
        Friend("rabbit", 1300, Pose.Run, 1.25f, -560).Moves(790, -560, 1.4f, .9f).Does(Pose.Ask, 2.4f).Looks(-8, 2));

    /// <summary>
    /// The rabbit sets off at 1.8, needs .6 and points up at 2.4, just as it arrives. The cloud
    /// drifts from 1 to 4, so Panda looks up at 3.2 while it is still coming.
    /// </summary>
    static Node CloudComes() => View(new(Place.Garden), 1.9f, 200, -100,
        Friend("🦆", 330, Pose.Stand, .8f, -300),
        Near("bath", 380, -200, 760),
        Friend("panda", -490, Pose.Head, 1.5f, -560).Does(Pose.Eyes, 3.2f).Looks(6, -4),
        Friend("rabbit", 1300, Pose.Stand, 1.1f, -520).Moves(800, -520, 1.8f, .6f).Does(Pose.PointUp, 2.4f).Looks(-4, 8),
        Lit("#8C9BC2", Near("cloud", 1500, 370, 900)).Moves(250, 370, 1, 3));

    // Somebody likes it.
    static Node FullBath() => View(new(Place.Garden, Mood.Rain), 1.7f, -200, 0,
        Friend("rabbit", 300, Pose.Carry, .9f, -200, "🧸").Moves(-1200, -200, .3f, 3.4f),
        Friend("🦆", -190, Pose.Cheer, .9f, -130).Bobs(0, 40, 2.8f).Bobs(0, 40, 3.6f),
        Near("long bath", -160, -170, 1050),
        Pic("💦", -560, 120, 260).Floating().Comes(2.8f).Sounds("fx:splash", 2.8f),
        Friend("panda", 660, Pose.Push, 1.45f, -480).AtIt().Feels(Feeling.Effort));

    /// <summary>
    /// Bear and bed move in over the same 1.2, so it looks carried. The bed then flies from 3 for
    /// .7, and the bounce sounds as it lands, at 3.7. A change to one of these times needs the
    /// others changed too.
    /// </summary>
    static Node BearCarriesTheBed() => View(new(Place.Bedroom, Mood.Rain), 1.3f, 0, 60,
        Near("rug", 250, -330, 1000),
        Friend("bear", -1300, Pose.Walk, 1.05f, -400).Moves(-450, -400, 0, 1.2f).Does(Pose.Clap, 3.8f),
        Near("bed", -1280, 330, 640).Moves(-430, 330, 0, 1.2f).Moves(230, -190, 3, .7f).Sounds("fx:bounce", 3.7f),
        Friend("panda", 780, Pose.Wave, 1.1f, -400).Does(Pose.Point, 2.6f).Looks(-8)).Bare();

    // He has found the right place by himself.
    static Node FoxInTheFridge() => View(new(Place.Kitchen, Mood.Rain), 1.4f, 300, 40,
        Near("open fridge", -430, 10, 1000),
        Friend("fox", -420, Pose.SitOnTheGround, 1.05f, -290).Does(Pose.Clap, 3).Feels(Feeling.Hungry),
        Pic("🧀", -560, 260, 130).Floating(),
        Near("small stove", 330, -230, 560),
        Friend("panda", 760, Pose.Hold, 1.2f, -430, "frying-pan").Looks(-8),
        Pic("🍳", 430, 130, 190).Floating().Comes(2.6f).Bobs(0, 170, 2.8f, .3f).Turns(360, 2.8f, .6f)).Bare();

    static Node FourInABed() => View(new(Place.Bedroom, Mood.Night), 1.5f, 300, 0,
        SmallBed().Sized(1.35f).At(60, 40)).Bare();

    // Four of them in a bed for one.
    static Node SmallBed()
    {
        (string Who, float X, Color Foot)[] sleepers =
        [
            ("rabbit", -345, "#EDEBF2"),
            ("panda", -115, "#45405F"),
            ("bear", 120, "#7A5444"),
            ("fox", 350, "#F0833A"),
        ];
        // The list runs from back to front: planks, pillow, sleepers, duvet, feet. The duvet must
        // follow the sleepers to cover them, and the feet must follow the duvet to stick out. Feet
        // stand at .8 of the sleeper's x, 42 to each side: the rabbit's at -318 and -234. Each
        // sleeper's wobble starts .3 after the neighbour's.
        return Group("bed", 0, 0, 0, 0,
            [
                Plank(0, -20, 1060, 400),
                Box(0, -40, 960, 240, 90, Color.White, "#DCE6F5"),
                .. sleepers.Select((s, i) => Friend(s.Who, s.X, Pose.Stand, .72f, -175).InAHole()
                    .Looks(0, 4, 1.2f).Feels(i % 2 == 0 ? Feeling.Surprised : Feeling.Laughs, 1.4f)),
                Duvet(0, -170, 1040, 220, "#5C8FF0"),
                .. sleepers.SelectMany((s, i) => new[] { -42, 42 }.Select((side, k) => Foot(s.X * .8f + side, s.Foot)
                    .Wobbles(14, .5f + i * .3f + k * .2f).Wobbles(-14, 2 + i * .3f))),
            ]);

        static Node Foot(float x, Color fur) => Group("foot",
            x, -270, 0, 0,
            Oval(0, 0, 76, 104, fur.Lighter(.12f), fur),
            Oval(0, -8, 42, 54, "#FFC7B8"));
    }

    // The hour's light lies on what stands near, too.
    static Node Lit(Color light, Node piece)
    {
        // The piece must have a Picture itself, or this throws. The node is changed in place and
        // handed back, so the call can stand in the middle of a list.
        piece.Get<Picture>()!.Color = light;
        return piece;
    }

    public Node V2()
    {
        (Sprite Thing, Sprite? More, string Line, string Question)[] moves =
        [
            ("🛏️", null, "The bed goes into the bedroom.", "Where does Panda sleep?"),
            ("🛁", null, "The bath goes into the bathroom. Splash!", "Where does Panda wash his ears?"),
            ("frying-pan", "🍽️", "The pan goes into the kitchen.", "Where does Panda cook?"),
            ("🛋️", "📺", "The sofa goes into the living room.", "Where does Panda watch TV?"),
            ("🌷", null, "The flower goes into the garden.", "Where are the flowers?"),
            (Doing("panda", Pose.Wave), null, "And Panda? Panda is at home!", "Ding dong! Is Panda at home?"),
        ];
        var part = new C2_L08_V2 { guideTexts = [.. moves.Select(m => m.Line)] };
        part.cards = [.. rooms.Select(name => new Card { _identifier = name })];
        // Each number picks both the question and the room, which works only while moves and rooms
        // have the same order. They are asked as kitchen, bedroom, garden, bathroom, home, living
        // room.
        part.problems = [.. new[] { 2, 0, 4, 1, 5, 3 }.Select(i => Ask(moves[i].Question, rooms[i]))];
        const float width = 430, height = 330;
        // Three rooms to a row: i = 4 gives (0, -170). Columns are 440 apart for a width of 430,
        // and rows 345 for a height of 330.
        static Vector2 Middle(int i) => new(-440 + i % 3 * 440, i < 3 ? 175 : -170);
        part.cardTransList = [.. moves.Select((m, i) =>
        {
            Node Thing(Sprite picture, float x, float size) => Later(Pic(picture, x, -45, size, new PopUp()));
            // Two nodes in either case. The empty group stands in for a missing second thing, so
            // that whatever follows keeps its position among the children.
            Node[] things = m.More is null ?
            [
                Thing(m.Thing, i == 5 ? 60 : 0, 250),
                Group("room for more", 0, 0, 0, 0),
            ] : [Thing(m.Thing, -90, 200), Thing(m.More, 105, 180)];
            // Walls and floors lie behind, in nodes of their own.
            return Group(rooms[i], Middle(i).X, Middle(i).Y, width, height,
                [
                    new Shape { Color = Color.Clear, Radius = 24, Border = 12, BorderColor = "#B5754A" },
                    .. things,
                    Box(0, 126, rooms[i].Length * 27 + 50, 58, 29, Color.White.Fade(.85f)),
                    Text(rooms[i], 48, 0, 128, width - 40, 68, weight: 800),
                    RightMark(width, height),
                    WrongSign(height * .6f),
                ]);
        })];
        // Even numbers wait on the left, odd ones on the right. i / 2 is a whole number, so the
        // pairs stand at 235, -15 and -265.
        part.rightObjs = [.. moves.Select((m, i) => Pic(m.Thing, i % 2 == 0 ? -815 : 815, 235 - i / 2 * 250, 235))];
        return Scene(part,
        [
            Landscape(new(Place.Street, Mood.Rain), 1.3f, 0, 160),
            // It clears up, and it gets late.
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night }.Select(hour => Landscape(new(Place.Street, hour), 1.3f, 0, 160))),
            Box(430, 470, 90, 200, 10, "#C98E7A", "#9A5E50"),
            Cut("M -760 0 L -560 -190 H 560 L 760 0 Z", 26, "#E2704F", "#B8452F").At(0, 345),
            .. rooms.Select((name, i) => PandasRooms.Empty(name, width, height, Mood.Rain).At(Middle(i).X, Middle(i).Y)),
            .. part.cardTransList,
            .. part.rightObjs,
        ]);
    }

    // It rains, everything is still outside, and others have found it.
    public Node V4()
    {
        static Node Guest(string who, float x, float y, float size, Pose pose = Pose.Stand) => Friend(who, x, pose, size, y);
        static Node Carries(string who, Sprite thing) => Friend(who, 500, Pose.Carry, .85f, -300, thing).Moves(-400, -300, .2f, 2.4f);
        // Each carrier brings home the answer to the question before: after bed the rabbit comes
        // with 🛏️, after bath the bear with 🛁. Hence the first node is empty, nobody carries the
        // lamp, and a new order of questions needs a new order of carriers.
        return new C2_L02_V6().LooksFor(Place.Garden,
            [
                Landscape(new(Place.Garden, Mood.Rain), 1.5f, 250, 100),
                Near("open cottage", -790, 130, 950),
                Friend("panda", -750, Pose.Beckon, .95f, -330).Feels(Feeling.Worried),
                WithEachQuestion(AsOne(), Carries("rabbit", "🛏️"), Carries("bear", "🛁"), Carries("mouse", "frying-pan"), Carries("bear", "🛋️"), Carries("fox", "🧸")),
            ],
            [
                Spot("lamp", 810, 50, 230, 330, AsOne(Guest("🦋", 800, 200, .5f), Pic("lamp", 810, 30, 310)), Pic("lamp", 810, 30, 310), Guest("🦋", 800, 200, .5f).Moves(500, 600, 0, 1.2f)),
                Spot("bath", -180, 10, 420, 330, AsOne(Guest("🦆", -200, -60, .65f), Near("bath", -180, 0, 520)), Guest("🦆", -200, -60, .65f, Pose.Cheer), Near("bath", -180, 0, 520)),
                Spot("sofa", 390, 30, 460, 300, AsOne(Near("sofa", 390, 20, 560), Guest("🐑", 390, 0, .55f, Pose.Sit)), Near("sofa", 390, 20, 560), Guest("🐑", 390, 0, .55f, Pose.Jump)),
                Spot("bed", -350, -250, 440, 250, AsOne(Near("bed", -350, -260, 520), Guest("🐈", -290, -215, .5f, Pose.Sleep)), Near("bed", -350, -260, 520), Guest("🐈", -290, -215, .5f, Pose.Jump)),
                Spot("pan", 170, -270, 270, 230, AsOne(Pic("frying-pan", 170, -290, 270).Floating(), Guest("🐸", 140, -290, .3f)), Pic("frying-pan", 170, -290, 270).Floating()),
                Spot("teddy", 680, -250, 260, 300, AsOne(Pic("🧸", 680, -270, 280), Guest("🐌", 840, -390, .4f)), Pic("🧸", 680, -270, 280).Wobbles(10, .1f), Guest("🐌", 840, -390, .4f)),
            ],
            ("Oh no, it's getting wet! I want to sleep in it.", "bed"),
            ("Now something for the bathroom, please.", "bath"),
            ("What do I need in the kitchen?", "pan"),
            ("Four friends can sit on it.", "sofa"),
            ("Oh no! Who is wet and wants a hug?", "teddy"),
            ("It's dark at home. What do we need?", "lamp"));
    }
}
