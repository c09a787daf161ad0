/*
 * Three parts: letters to trace, a talk in pictures and a search. V5 pairs three words with a
 * picture before and one after. V6 tells how Robot gets its arm back, with OneArmed and Arm
 * drawing what Friend alone doesn't. V7 lays things out on four pages with Out, then collects them
 * from the finished pages and gives them, with their names, to a MultiSelectPart that asks for one
 * name at a time. In V7 the names alone tell right from wrong, so they matter more than the
 * pictures.
 */
namespace Kestova.Camps;

// Robot has lost an arm, and a tool box all that was in it. Letters bring what is missing.
public sealed partial class C3_L17
{
    /// <summary>
    /// The words and the pairs of pictures belong together by their order: the wheel with the
    /// mouse, the window with the owl, the water with the flower.
    /// </summary>
    public Node V5()
    {
        // The landscape is put first so that everything else stands in front of it.
        static Node Playground(Mood hour, params IEnumerable<IPiece?> with) => AsOne([Landscape(new(Place.Playground, hour), 1.4f, -200, 60), .. with]);
        // Takes only the mouse, so that the pictures before and after can't differ in anything
        // else. In a path y grows downward, against the page: the legs start at 90 and end at 90 -
        // 470 = -380.
        static Node MouseWheel(Node mouse) => Playground(Mood.Day,
            Stroke("M 0 0 L -130 470 M 0 0 L 130 470", 34, "#F0415F", "#C2304A").At(650, 90),
            mouse);
        // The same for the owl: wall, roof and dark opening stay as they are. The -150 in the
        // roof's path leads up, from 290 to 440.
        static Node PlayHouse(Node owl) => Playground(Mood.Evening,
            Box(670, -50, 640, 700, 0, "#FFDDB8", "#F2B98C"),
            Cut("M -360 0 L -230 -150 L 230 -150 L 360 0 Z", 24, "#E8654F", "#B9433A").At(650, 290),
            Box(650, 80, 400, 390, 30, "#3B3558", "#2A2544"),
            owl);
        static Node DryBed(Node flower) => Playground(Mood.Day, Oval(650, -380, 620, 190, "#9A6844", "#7A4A2C"), flower);
        // In each pair the first picture is the trouble and the second is how it ends. The
        // sunflower is set to .4 at once, in .01, and grows to its full size only from .8 to 1.6,
        // so one sees it grow.
        return Tracing(
            ("w", new("wheel", "bike wheel", "w, w, wheel!", "")),
            ("w", new("window", "🪟", "w, w, window!", "")),
            ("W", new("water", "💧", "w, w, water!", ""))).In(
                (MouseWheel(Friend("🐁", 650, Pose.Think, .9f, -400).Feels(Feeling.Sad)), MouseWheel(Friend("🐁", 650, Pose.Jump, .8f, 300))),
                // The wind blows in.
                (PlayHouse(Friend("🦉", 650, Pose.Stand, 1, -80).Floating().Feels(Feeling.Worried)), PlayHouse(Friend("🦉", 650, Pose.Cheer, .5f, 290))),
                (DryBed(Pic("🥀", 650, -230, 330)), DryBed(Pic("🌻", 650, -160, 480).Grows(.4f, 0, .01f).Grows(1, .8f, .8f))));
    }

    /// <summary>An arm like its other one, with the hand up.</summary>
    static Node Arm(float x, float y, float size) => Group("arm", x, y, 0, 0,
        Stroke("M 0 130 Q 24 40 0 -50", 62, "#C3C9DC", "#8E97B5"),
        Oval(0, -134, 54, 40, "#5E6A86", "#3B4560"),
        AsOne(new[] { -38, -4, 32 }.Select(lean => Stroke($"M {lean / 2} -80 L {lean} -146", 27, "#A9BCE8", "#7C92CB"))),
        Stroke("M -10 -66 L -62 -92", 27, "#A9BCE8", "#7C92CB"),
        Oval(0, 74, 84, 80, "#A9BCE8", "#7C92CB")).Sized(size);

    // Its shoulder is open there, on the side from which it looks away.
    static Node OneArmed(float x, float y, float size, Pose pose, Feeling feels, bool looksRight = false, Node? arm = null)
    {
        // Made at 0, 0 so that the cut, the shoulder and the arm can be measured from the robot's
        // feet; the group carries them all to x, y.
        var robot = Friend("robot", 0, pose, size, 0).Feels(feels);
        // Set in both cases, since the side that is cut away below depends on it.
        robot.Get<Actor>()!.FacesRight = looksRight;
        // The cut and the shoulder are drawn for a robot 500 high, and unit fits them to the real
        // one: a height of 750 gives 1.5, and the cut begins 117 from the middle instead of 78. A
        // robot that looks right gets side -1, so it lacks the arm on the left.
        var (unit, side) = (robot.Height / 500, looksRight ? -1 : 1);
        // The cut takes away what lies between 20 and 262 units above the feet, beyond 78 to the
        // side. The shoulder comes after it and covers the edge. The arm isn't scaled by unit, so
        // the caller has to fit it; without one, only the shoulder shows.
        return Group("robot with one arm", x, y, 0, 0,
            AsOne(new CutAway { Form = $"M {78 * side} -262 H {400 * side} V -20 H {78 * side} Z", Unit = unit }, robot),
            Oval(76 * side * unit, 206 * unit, 40 * unit, 56 * unit, "#5E6A86", "#3B4560"),
            arm);
    }

    /// <summary>
    /// The robot comes from OneArmed in the first three pictures and is a whole Friend from the
    /// fourth on; a new picture has to keep to that. The opening and the end both show the dance,
    /// but each call of TheyDance makes its own node.
    /// </summary>
    public Node V6() => TalkInPictures(TheyDance(Feeling.Laughs),
        ("robot sad", "Squeak, squeak! Can you help me, Rabbit?", View(Place.Laboratory, 1.5f, 200, 0,
            OneArmed(0, -500, 1.6f, Pose.Beckon, Feeling.Cries, arm:
                Group("arm", 150, 400, 0, 0, Cord("#8CA0C4", 10, new(0, 0), new(30, -30), new(0, -60), new(34, -90)), Arm(60, -200, .9f).Turned(10)).Turns(9, .1f, .6f).Turns(-9, .7f, 1).Turns(7, 1.7f, 1).Turns(0, 2.7f, .6f)))),
        ("rabbit surprised", "Oh! What is broken?", View(Place.Laboratory, 1.8f, -300,
            OneArmed(560, -360, 1, Pose.Stand, Feeling.Sad),
            Friend("rabbit", -260, Pose.Mouth, 1.8f, -720).Looks(8, 2))),
        // It can wave alone.
        ("robot worried", "My arm. I can't wave!", View(Place.Laboratory, 1.6f, 100,
            OneArmed(-380, -460, 1.45f, Pose.Point, Feeling.Worried, looksRight: true),
            Arm(400, -140, 1.9f).Turned(-20).Wobbles(16, .4f, .3f).Wobbles(16, 1.6f, .3f))),
        ("rabbit happy", "I can fix it! Where is the screw?", View(Place.Laboratory, 1.5f, -200, 100,
            Friend("robot", 640, Pose.Stand, 1.3f, -370).Looks(-8, 6),
            Friend("rabbit", -260, Pose.Crawl, 1.5f, -400).FacingRight().Looks(8, 4),
            Pic(Screw, 560, -370, 90))),
        // We lie on the floor with Rabbit.
        ("robot happy", "It's under my foot. Here you are!", View(Place.Laboratory, 2.2f, 300, 300,
            Friend("robot", 200, Pose.Stand, 4.2f, -190),
            Pic(Screw, 60, -290, 260).Turned(20),
            Friend("rabbit", -640, Pose.Clap, 1.3f, -560).Looks(8, 3))),
        ("rabbit effort", "One screw, and a little oil. Can you wave now?", View(Place.Laboratory, 1.9f, -200, 0,
            Friend("robot", 400, Pose.Stand, 1.9f, -760).Looks(-8, 2),
            Friend("rabbit", -420, Pose.Hold, 1.4f, -480, "🔧").Looks(8, -4),
            Pic(Screw, 235, -285, 140).Turned(-45).Turns(500, .2f, 1.6f),
            Pic(Oil, 60, 130, 260).Comes(1.8f).Turns(24, 2, .4f),
            Pic("💧", 190, 60, 80).Comes(2.4f).Moves(200, -170, 2.5f, .4f))),
        ("robot happy", "Yes, I can! And I can dance!", TheyDance(Feeling.Happy)));

    /// <summary>
    /// Both dancers get the same feeling, the only thing in which the opening and the end differ.
    /// The screw turns and rolls from 40 to 230 between .4 and 1.8.
    /// </summary>
    static Node TheyDance(Feeling feels) => View(Place.Laboratory, Mood.Night, 1.4f, 0, 40,
        Pic("soft light", -300, 100, 1300),
        Friend("robot", -310, Pose.Dance, 1.35f, -420).Feels(feels),
        Friend("rabbit", 400, Pose.Dance, 1.2f, -400).Feels(feels),
        Pic("🎶", 60, 330, 230).Wobbles(12, .3f).Wobbles(12, 1.2f),
        // And the next one is loose.
        Pic(Screw, 40, -320, 130).Turns(400, .4f, 1.4f).Moves(230, -340, .4f, 1.4f));

    // Everything has jumped out of the tool box, and everybody has found a use for it.
    public Node V7()
    {
        // Where found things fly, and where the box is drawn, so both move together. A screw at
        // -500, 130 goes first to the middle, x = 115, at a height of 330, then down to 730, -155,
        // and is gone at .7. A "wheel" below 0 keeps its height on the first half and so rolls:
        // the one at -640, -160 passes 45, -160.
        var box = new Vector2(730, -215);
        // It jumps over the others; a wheel that stands in the grass rolls.
        Node Out(string name, Sprite picture, float x, float y, float size, float turn = 0) => Spot(name, x, y, size * .9f, size * .9f,
            Pic(picture, x, y, size).Turned(turn).Floating(),
            Pic(picture, x, y, size).Turned(turn).Floating().Turns(turn - 360, 0, .7f).Moves((x + box.X) / 2, name == "wheel" && y < 0 ? y : 330, 0, .35f).Moves(box.X, box.Y + 60, .35f, .35f).Leaves(.7f));
        (string Line, string Answer, Node Page)[] asked =
        [
            ("Oh no! My box is open! Find all the screws.", "screw", View(Place.Garden, 1.4f, 200, 60,
                Friend("🐌", -620, Pose.Stand, 1.2f, -400).Feels(Feeling.Proud), Out("screw", Screw, -500, 130, 270, 30),
                Pic("🕳️", -130, -310, 380), Out("other bell", "🔔", -130, -190, 260), Out("other bell", "🔔", 190, -250, 260),
                Friend("🐦", 260, Pose.Fly, 1, 60).Floating(), Out("screw", Screw, 40, 240, 250))),
            ("Now find all the wheels. They can roll!", "wheel", View(Place.Park, 1.4f, -200, 60,
                Friend("🐁", -640, Pose.Run, .8f, -310), Out("wheel", "bike wheel", -640, -160, 430),
                Out("other screw", Screw, -290, -290, 230),
                // She sails on it.
                Near("pond", 130, -260, 700), Friend("🦆", 130, Pose.Sit, .9f, -190).Floating(), Out("wheel", "bike wheel", 130, -210, 340),
                Near("bough", 200, 430, 900), Cord("#C9A26B", 12, new(420, 420), new(420, 300)), Out("other screw", Screw, 420, 200, 230))),
            ("Now find all the oil cans.", "oil", View(Place.Kitchen, Mood.Evening, 1.5f, 200, 60,
                Friend("fox", -620, Pose.Mouth, 1.15f, -400).FacingRight().Feels(Feeling.Yucky), Out("oil", Oil, -330, -40, 300),
                Table(60, -400, 800, 240), Out("other bell", "🔔", -190, -30, 250), Out("oil", Oil, 60, -40, 300), Out("other bell", "🔔", 330, -30, 250),
                Plank(130, 190, 700, 34), Out("oil", Oil, 130, 320, 270))),
            ("Ring, ring! Where are all the bells?", "bell", View(Place.Garden, Mood.Night, 1.4f, -100, 60,
                Near("oak", -560, 130, 1050).Lit("#8C94DC"), Out("bell", "🔔", -740, 130, 250, 12), Out("other wheel", "bike wheel", -400, 270, 220), Out("other wheel", "bike wheel", -480, -10, 220),
                Pic("🐄", 190, -90, 760), Oval(20, -150, 210, 40, "#F4586C", "#C93A58"), Out("bell", "🔔", 20, -250, 240))),
        ];
        // The child "right" tells the things one can find from the scenery, so nothing has to be
        // listed twice. Only direct children of a page are looked at: something made by Out but
        // put inside a Group would not be found.
        Node[] things = [.. asked.SelectMany(a => a.Page.Children.Where(piece => piece.Child("right") is not null))];
        // Card i names thing i, so both lists must come from the same array. It holds the things
        // of all four pages at once, and that is why the bells on the first page are called "other
        // bell": as "bell" they would bear the answer to the fourth question.
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
        };
        // The pages come before the tool box, so what flies to it passes behind it and seems to
        // fall in.
        return On(Place.Garden, Scene(part,
            [
                WithEachQuestion(asked.Select(a => a.Page)).Fill(),
                Friend("mouse", 770, Pose.Head, .75f, -110).Floating().Feels(Feeling.Surprised),
                // The lid is up.
                Box(box.X, box.Y + 130, 330, 90, 26, "#F2416B", "#C22F55").Turned(-9),
                Pic("🔧", box.X - 90, box.Y + 90, 170).Turned(-20),
                Pic(Tools, box.X, box.Y, 380),
            ]));
    }
}
