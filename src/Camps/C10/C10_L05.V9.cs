/*
 * Builds ten sentences with a gap and gives each two scenes, one that poses the trouble and one
 * that shows what the missing word brings about. V9 makes the part, lays the scenes out with its
 * local helpers, and passes part and pages on to WithCounter; nothing here runs during play except
 * what the nodes carry with them, such as movements and the falling board. Lying draws Fox on his
 * back and is used in the bedroom and in the lift.
 */
namespace Kestova.Camps;

// Everything in the escape room opens something, and Fox does it all lying down.
public sealed partial class C10_L05
{
    // On his back, with a pillow and his eyes open: that's how he finds the code.
    static Node Lying(float x, float size = 1.15f, float y = Ground, Feeling feels = Feeling.Surprised) =>
        AsOne(Pic("pillow", x + (x < 0 ? 165 : -165) * size, y + 40 * size, 300 * size).Floating(), Friend("fox", x, Pose.Lie, size, y).Feels(feels).Looks(-8));

    // Ten doors, and behind each is another room, in which the sentence comes true.
    public Node V9()
    {
        // It is needed twice at the end, for OnPages and again for WithCounter, and both must get
        // the same object, or the counter would belong to a part without pages.
        var part = new C10_L05_V9();
        // Takes the pieces from back to front. Bedroom ends here too, so the twenty scenes share
        // one way of being set above the words.
        static Node In(Place place, params IEnumerable<IPiece?> there) => SentenceStages.AboveWords(new(place), there);
        // The shut and the open fridge are drawn to the same place and size, so between the scene
        // before and the scene after only the door seems to change. What is inside uses the
        // scene's coordinates, around x = 130.
        static Node Fridge(Sprite picture, params IEnumerable<Node> there) => AsOne([Stretched(picture, 130, 20, 760, 780), .. there]);
        // Round it, and crosswise.
        static IEnumerable<Node> Chain() => new[] { -1, 1 }.SelectMany(side => SideBySide(9, 54).Select((x, i) => Oval(130 + x, 90 + side * x * .6f, 84, i % 2 == 0 ? 52 : 24, Color.Clear).Edged(13, "#6F7C99").Turned(side * 31)));
        // The board stands on its lower edge at Ground - 15, and the pivot there is what lets
        // FallsOver tip it like a real board. It must come after the friends it hides: Rabbit and
        // Mouse stand behind it and are seen once it lies down.
        static Node Eight(params IPiece[] more) => new("board")
        {
            Position = new(-20, Ground - 15),
            Size = new(620, 500),
            Pivot = new(.5f, 0),
            With = { new Shape { Color = "#2C3352", Radius = 60 }, Text("8", 420, 0, 0, 560, color: "#FF5B5B", weight: 800), more },
        };
        // Whoever walks up there has everything upside down.
        static Node Bedroom(params IEnumerable<IPiece?> above) =>
            // Dots lead from his eyes up there.
            In(Place.Bedroom, [Overhead(written: false).Sized(1.2f).At(0, -92), Lying(-60, 1.25f),
                AsOne(Enumerable.Range(0, 4).Select(i => Oval(84, -95 + i * 62, 26, 26, Color.White))),
                Friend("mouse", -190, Pose.PointUp, .65f, -145).FacingRight().Meant(), .. above]).Bare();
        // Each entry is the sentence, with the answer in square brackets, then three wrong words,
        // the scene before and the scene after. Two scenes may have to fit together: in "close",
        // the door slides from 220 + 400 = 620 to 220 + 330 = 550, and the next scene starts it at
        // 550 and takes it to 220 + 180 = 400. If one of the two middle numbers changes, change
        // the other, or the door jumps when the answer is given.
        return WithCounter(part.OnPages(Place.Museum,
            ("The lift has stopped! How will we get [out]?", "on, in, under",
                In(Place.Airport, Lift(0, Friend("pip", 0, Pose.Cheer, 1.1f, -310).Feels(Feeling.Scared), shut: true)),
                In(Place.Airport, [.. Lift(0, Lying(15, .58f, -300)), Friend("pip", -160, Pose.Run, 1.2f).Walks(-460, .1f)])),
            ("We'll need the [code] for this lock.", "carpet, ceiling, countdown",
                In(Place.Kitchen, Fridge("scenery/fridge", [.. Chain(), Pic(NoCode, 130, -50, 400)]), Friend("mei", -430, Pose.Think, 1.15f)).Bare(),
                In(Place.Kitchen, Fridge("scenery/open fridge", Pic("🎂", 130, 190, 190), Pic("🍉", 130, 10, 190),
                    Friend("mouse", 130, Pose.Cheer, .45f, -290), Pic(Solved, 420, -200, 330)), Friend("mei", -430, Pose.Eat, 1.15f, holds: "🍰")).Bare()),
            ("Fox is looking at the [ceiling].", "floor, button, code",
                Bedroom(Fly(90, 300, 220)),
                Bedroom([.. new[] { -170, 310 }.Select(x => Fly(x, 300, 200)), Pic("🎂", 80, 270, 270).Turned(180)])),
            ("Who put teddies into the [cupboard]?", "countdown, lock, hint",
                In(Place.LivingRoom, Pic(Cupboard, 330, 30, 660), Friend("pip", -360, Pose.Ask, 1.25f)),
                In(Place.LivingRoom, Pic(Cupboard, 330, 30, 660), Friend("bear", 0, Pose.Carry, 1, holds: "🧸").Feels(Feeling.Shy), Friend("pip", -480, Pose.Laugh, 1.25f))),
            ("<by=bear>I don't know! One little [hint], please!", "door, teddy, carpet",
                In(Place.Classroom, Friend("bear", -330, Pose.Beg, 1.1f), Friend("owl", 300, Pose.Stand, 1.2f)),
                In(Place.Classroom, Friend("bear", -500, Pose.Head, 1).Feels(Feeling.Surprised), Friend("owl", 400, Pose.Pull, 1.1f).AtIt(), Pic(Paws, -30, 10, 740))),
            ("Don't press that [button]!", "hint, ceiling, cupboard",
                In(Place.Laboratory, Pic(Button, 200, -140, 480), Friend("fox", -430, Pose.Point, 1.1f)),
                In(Place.Laboratory, [Pic(Button, 200, -200, 480), Friend("fox", -430, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                    .. Enumerable.Range(0, 8).Select(i => Pic("rubber-duck", 200, 0, 220).Moves(-190 + i * 90, 90 + i * 3 % 4 * 90, .1f + i * .05f, .5f))])),
            ("The [countdown] says eight seconds.", "cupboard, carpet, ceiling",
                In(Place.Theatre, Eight(), Friend("robot", -560, Pose.Eyes, 1), Friend("rabbit", 480, Pose.Run, .85f).FacingRight()),
                In(Place.Theatre, Friend("rabbit", 130, Pose.Cheer, 1.1f, -300), Friend("mouse", -160, Pose.Cheer, 1.2f, -300),
                    Eight(new FallsOver()), Friend("robot", -600, Pose.Head, 1).Feels(Feeling.Surprised))),
            ("You're too slow, Snail! Please [hurry]!", "sleep, read, sit",
                In(Place.Station, Friend("snail", -420, size: 1.6f).FacingRight(), Friend("fox", 260, Pose.Beckon, 1.1f)),
                In(Place.Station, Friend("fox", 320, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("💨", -640, -200, 330),
                    Oval(-370, -345, 60, 60, "#FFC93C"), Oval(-110, -345, 60, 60, "#FFC93C"), Box(-240, -310, 440, 34, 17, "#E5484D"),
                    Friend("snail", -240, size: 1.5f, y: -300).FacingRight().Meant())),
            ("In three seconds the door will [close].", "open, escape, sleep",
                In(Place.Room, [.. Walls("#C9B8F0"), InWall(Doorway, 220), Sliding(220, 400, 330, 1), Friend("bear", -330, Pose.Run, 1.1f).FacingRight()]),
                In(Place.Room, [.. Walls("#C9B8F0"), InWall(Doorway, 220), Sliding(220, 330, 180, .6f), Friend("bear", -60, Pose.Push, 1, -340).FacingRight().AtIt()])),
            ("We did it! That was a great [escape].", "cupboard, code, ceiling",
                In(Place.Room, [.. Walls("#A8D9B4"), InWall(Open, 60), Friend("fox", 30, Pose.Jump, 1.1f)]),
                In(Place.Beach, Pic("hammock", 60, 0, 800), Friend("fox", 60, Pose.Lie, .83f, -47).AtIt(), Friend("pip", -520, Pose.Dance, 1.1f)))), part, Grows.Rocket);
    }
}
