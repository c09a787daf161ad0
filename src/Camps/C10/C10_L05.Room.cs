/*
 * Builds two exercises as trees of pictures: V5 has seven riddles, each with a page to search, and
 * V9 has ten sentences with a gap, each with one scene for before and one for after. The methods
 * only lay out nodes and name the answers; what happens during play is left to the part or builder
 * that receives them. Both lean on Lying for Fox on his pillow, and V9 keeps its own small helpers
 * for scenes that come more than once. Within a list of pictures the order counts, because what
 * comes later lies in front.
 */
namespace Kestova.Camps;

// Everything in the escape room opens something, and Fox does it all lying down.
public sealed partial class C10_L05
{
    // On his back, with a pillow and his eyes open: that's how he finds the code.
    static Node Lying(float x, float size = 1.15f, float y = Ground, Feeling feels = Feeling.Surprised) =>
        AsOne(Pic("pillow", x + (x < 0 ? 165 : -165) * size, y + 40 * size, 300 * size).Floating(), Friend("fox", x, Pose.Lie, size, y).Feels(feels).Looks(-8));

    /// <summary>
    /// Each entry holds the riddle, the name of the answer, the page and the reply. The answer must
    /// be spelled like the name of a Spot on that page: "code" finds the Spot called "code". That
    /// Spot has more than one picture, the first for how the thing looks while the riddle is open
    /// and the rest for what comes of it. The other Spots have a single picture, so they have
    /// nothing to turn into.
    /// </summary>
    public Node V5()
    {
        // Robot and lift are kept in variables because they are used twice: once as a piece of the
        // page, and once as the node that an Instead names. Writing the Friend call again inside
        // the Instead would make a second robot that stands nowhere, and the first would not be
        // the one that is meant. The lift is built with an empty AsOne inside, so nobody is seen
        // in it until the other lift, with Bear, takes its place.
        Node robot = Friend("robot", -660, Pose.Shout, 1.05f), lift = AsOne(Lift(620, AsOne(), shut: true));
        Node owl = Friend("owl", -640, Pose.Hush, 1.15f), pip = Friend("pip", -640, Pose.Shrug, 1.2f), mei = Friend("mei", -640, Pose.Head, 1.1f);
        return AskOnPages(Place.Cave, "robot",
            new("Seven numbers, and the lock says yes.", "code", Behind("#BFC9E8",
                robot,
                Spot("countdown", -190, -80, 480, 480, Pic(Countdown, -190, -80, 480)),
                Spot("code", 430, 60, 640, 640, AsOne(InWall(Iron, 430), Pic(Code, 430, 200, 400).Floating(), Pic(NoCode, 430, -90, 280).Floating()),
                    InWall(Open, 430), Pic(Code, 230, -220, 330).Turned(-14),
                    new Instead { of = robot }, Friend("robot", -660, Pose.Mouth, 1.05f).Feels(Feeling.Surprised))),
                "Don't tell anybody! Oh, that was me."),
            new("Five, four, three … What counts backwards?", "countdown", Page(Place.Laboratory,
                pip,
                Spot("clock", -190, -120, 420, 420, Pic("⏰", -190, -120, 420)),
                Spot("countdown", 400, 30, 760, 720, Pic(Countdown, 400, 30, 720),
                    Legs(400, 30, -318, 228), Display(400, 162, 354, "5", "4", "3", "2", "1"), new Instead { of = pip }, Friend("pip", -640, Pose.Run, 1.2f).FacingRight().Walks(-550, .1f))).Bare(),
                "A countdown never waits."),
            new("It has doors, but you can't go through them.", "cupboard", Page(Place.Bedroom,
                mei,
                Spot("door", -215, 70, 480, 640, InWall(Open, -215, 560, -220)),
                Spot("cupboard", 480, 0, 640, 740, Pic(Cupboard, 480, 0, 720), Pic(Cupboard, 480, 0, 720),
                    // They tumble into one heap.
                    AsOne(new[] { (260, -270), (410, -285), (560, -280), (700, -270), (330, -160), (480, -170), (630, -155), (410, -60), (550, -50) }.Select((at, i) =>
                        Pic("🧸", 480, 60, 230).Floating().Turned(i * 67 % 150 - 75).Moves(at.Item1, at.Item2, .1f + i * .06f, .5f))))).Bare(Furnishing.All | Furnishing.Window),
                "Help! A hundred teddies live there."),
            new("One finger, and the lift comes. What do you touch?", "button", Page(Place.Museum,
                Spot("countdown", -540, -60, 480, 520, Pic(Countdown, -540, -80, 480)),
                Scenic.Box(60, 0, 470, 470, 40, "#DCE4F0", "#A7B3CC"),
                Spot("button", 60, 0, 480, 420, Pic(Button, 60, 0, 420).Floating(),
                    [Pic(Button, 60, 0, 420).Floating().Grows(.9f, .1f, .2f).Grows(1.1f, .3f, .2f), new Instead { of = lift }, .. Lift(620, Friend("bear", 620, Pose.Wave, 1, -315))]),
                lift).Bare(),
                "Boop! Hello, Bear!"),
            new("Lie down and look. What's over you?", "ceiling", Behind("#BFE3F5",
                Lying(-450, 1.35f),
                Spot("ceiling", 100, 435, 1400, 200, Overhead(written: false), Overhead(read: 7)),
                Spot("carpet", 450, -290, 700, 200, Rug(450, -290, .95f))),
                "Fox knows it best."),
            new("You're nearly there, and somebody helps a little.", "hint", Page(Place.Library,
                owl,
                Spot("button", -150, -190, 420, 330, Pic(Button, -150, -190, 400)),
                Spot("hint", 430, 20, 560, 660, Pic(Hint, 430, 70, 640).Floating(),
                    Pic(Hint, 430, 70, 640).Floating().Moves(430, -60, .1f, .4f), Scenic.Cord("#4A5270", 8, new(430, 540), new(430, 430)), Pic("🗝️", 430, 360, 240).Floating().Comes(.4f),
                    new Instead { of = owl }, Friend("owl", -640, Pose.PointUp, 1.15f))).Bare(),
                "Only a little! Look where it points."),
            new("Run, Fox, run! What's he doing?", "escape", Behind("#F2E2A8",
                Spot("sleep", -640, -240, 520, 260, Friend("panda", -640, Pose.Sleep, .75f)),
                Spot("escape", 160, 60, 700, 700, AsOne(InWall(Open, 160), Friend("fox", 60, Pose.Run, 1).FacingRight()),
                    InWall(Open, 160), Friend("fox", 160, Pose.Cheer, .9f, -250).Meant())),
                "The great escape! Bye-bye, room!"));
    }

    // Ten doors, and behind each is another room, in which the sentence comes true.
    public Node V9()
    {
        // The same part lays out the pages and is then handed to WithCounter, so both work on one
        // object. C10_L05_V9 adds nothing to GapCards; what is special to this exercise lies in
        // the sentences and scenes below.
        var part = new C10_L05_V9();
        // The scenes of V9 go through here, Bedroom's too, so a change to how a stage is set up
        // reaches them together. Pieces may be null, as the type of the parameter says.
        static Node In(Place place, params IEnumerable<IPiece?> there) => SentenceStages.AboveWords(new(place), there);
        // The picture is stretched to 760 by 780 around (130, 20), and what belongs to the fridge
        // follows it in the list, so it lies in front. Those things are placed in the scene's own
        // coordinates and not from the fridge's middle: if the fridge moves, the cakes, the chain
        // and the mouse must be moved by hand.
        static Node Fridge(Sprite picture, params IEnumerable<Node> there) => AsOne([Scenic.Stretched(picture, 130, 20, 760, 780), .. there]);
        // Round it, and crosswise.
        static IEnumerable<Node> Chain() => new[] { -1, 1 }.SelectMany(side => SideBySide(9, 54).Select((x, i) => Scenic.Oval(130 + x, 90 + side * x * .6f, 84, i % 2 == 0 ? 52 : 24, Color.Clear).Edged(13, "#6F7C99").Turned(side * 31)));
        // The pivot (.5, 0) puts the turning point in the middle of the lower edge, so the board
        // tips over its foot when FallsOver turns it by 62 degrees. With a pivot in the centre it
        // would spin about its middle and its foot would leave the floor. The parameter takes
        // further pieces such as that component; without it the board just stands. Rabbit and
        // Mouse come before the board in their scene, so they are hidden behind it until it falls.
        static Node Eight(params IPiece[] more) => new("board")
        {
            Position = new(-20, Ground - 15), Size = new(620, 500), Pivot = new(.5f, 0),
            With = { new Shape { Color = "#2C3352", Radius = 60 }, Text("8", 420, 0, 0, 560, color: "#FF5B5B", weight: 800), more },
        };
        // Whoever walks up there has everything upside down.
        static Node Bedroom(params IEnumerable<IPiece?> above) =>
            // Dots lead from his eyes up there.
            In(Place.Bedroom, [Overhead(written: false).Sized(1.2f).At(0, -92), Lying(-60, 1.25f),
                AsOne(Enumerable.Range(0, 4).Select(i => Scenic.Oval(84, -95 + i * 62, 26, 26, Color.White))),
                Friend("mouse", -190, Pose.PointUp, .65f, -145).FacingRight().Meant(), .. above]).Bare();
        // An entry is the sentence with its answer in square brackets, the other words to choose
        // from, the scene before and the scene after. Neither of the two other words may be the
        // answer. The eight ducks spread out by arithmetic: duck 0 flies to (-190, 90), duck 1 to
        // (-100, 360), since 1 * 3 % 4 is 3, duck 2 to (-10, 270) and duck 3 to (80, 180); then
        // the four heights come again. Each sets off .05 later than the one before it.
        return WithCounter(part.OnPages(Place.Museum,
            ("The lift has stopped! How will we get [out]?", "on, in",
                In(Place.Airport, Lift(0, Friend("pip", 0, Pose.Cheer, 1.1f, -310).Feels(Feeling.Scared), shut: true)),
                In(Place.Airport, [.. Lift(0, Lying(15, .58f, -300)), Friend("pip", -160, Pose.Run, 1.2f).Walks(-460, .1f)])),
            ("We'll need the [code] for this lock.", "carpet, ceiling",
                In(Place.Kitchen, Fridge("scenery/fridge", [.. Chain(), Pic(NoCode, 130, -50, 400).Floating()]), Friend("mei", -430, Pose.Think, 1.15f)).Bare(),
                In(Place.Kitchen, Fridge("scenery/open fridge", Pic("🎂", 130, 190, 190).Floating(), Pic("🍉", 130, 10, 190).Floating(),
                    Friend("mouse", 130, Pose.Cheer, .45f, -290), Pic(Solved, 420, -200, 330).Floating()), Friend("mei", -430, Pose.Eat, 1.15f, holds: "🍰")).Bare()),
            ("Fox looks at the [ceiling].", "floor, button",
                Bedroom(Fly(90, 300, 220)),
                Bedroom([.. new[] { -170, 310 }.Select(x => Fly(x, 300, 200)), Pic("🎂", 80, 270, 270).Floating().Turned(180)])),
            ("Who put teddies into the [cupboard]?", "countdown, lock",
                In(Place.LivingRoom, Pic(Cupboard, 330, 30, 660), Friend("pip", -360, Pose.Ask, 1.25f)),
                In(Place.LivingRoom, Pic(Cupboard, 330, 30, 660), Friend("bear", 0, Pose.Carry, 1, holds: "🧸").Feels(Feeling.Shy), Friend("pip", -480, Pose.Laugh, 1.25f))),
            ("I don't know it. One little [hint], please!", "door, teddy",
                In(Place.Classroom, Friend("bear", -330, Pose.Beg, 1.1f), Friend("owl", 300, Pose.Stand, 1.2f)),
                In(Place.Classroom, Friend("bear", -500, Pose.Head, 1).Feels(Feeling.Surprised), Friend("owl", 400, Pose.Pull, 1.1f).AtIt(), Pic(Paws, -30, 10, 740).Floating())),
            ("Don't press that [button]!", "hint, ceiling",
                In(Place.Laboratory, Pic(Button, 200, -140, 480), Friend("fox", -430, Pose.Point, 1.1f)),
                In(Place.Laboratory, [Pic(Button, 200, -200, 480), Friend("fox", -430, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                    .. Enumerable.Range(0, 8).Select(i => Pic("rubber-duck", 200, 0, 220).Floating().Moves(-190 + i * 90, 90 + i * 3 % 4 * 90, .1f + i * .05f, .5f))])),
            ("The [countdown] says eight seconds.", "cupboard, carpet",
                In(Place.Theatre, Eight(), Friend("robot", -560, Pose.Eyes, 1), Friend("rabbit", 480, Pose.Run, .85f).FacingRight()),
                In(Place.Theatre, Friend("rabbit", 130, Pose.Cheer, 1.1f, -300), Friend("mouse", -160, Pose.Cheer, 1.2f, -300),
                    Eight(new FallsOver()), Friend("robot", -600, Pose.Head, 1).Feels(Feeling.Surprised))),
            ("You're too slow, Snail! Please [hurry]!", "sleep, read",
                In(Place.Station, Friend("snail", -420, size: 1.6f).FacingRight(), Friend("fox", 260, Pose.Beckon, 1.1f)),
                In(Place.Station, Friend("fox", 320, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("💨", -640, -200, 330),
                    Scenic.Oval(-370, -345, 60, 60, "#FFC93C"), Scenic.Oval(-110, -345, 60, 60, "#FFC93C"), Scenic.Box(-240, -310, 440, 34, 17, "#E5484D"),
                    Friend("snail", -240, size: 1.5f, y: -300).FacingRight().Meant())),
            ("In three seconds the door will [close].", "open, escape",
                In(Place.Room, [.. Walls("#C9B8F0"), InWall(Doorway, 220), Sliding(220, 400, 330, 1), Friend("bear", -330, Pose.Run, 1.1f).FacingRight()]),
                In(Place.Room, [.. Walls("#C9B8F0"), InWall(Doorway, 220), Sliding(220, 330, 180, .6f), Friend("bear", -60, Pose.Push, 1, -340).FacingRight().AtIt()])),
            ("We did it! That was a great [escape].", "cupboard, code",
                In(Place.Room, [.. Walls("#A8D9B4"), InWall(Open, 60), Friend("fox", 30, Pose.Jump, 1.1f)]),
                In(Place.Beach, Pic("hammock", 60, 0, 800), Friend("fox", 60, Pose.Lie, .83f, -47).AtIt(), Friend("pip", -520, Pose.Dance, 1.1f)))), part, Grows.Rocket);
    }
}
