/*
 * Tells a picture story in eight lines, in which Fox paints with his tail and ends up in a frame
 * together with Pip. V1 pairs each line with its speaker and a finished page, and the order of the
 * list is the order of the story. Small helpers make the two figures, turn Fox round and put paint
 * on his tail, and the page methods put these together with strokes, tins and splats. Sheet and
 * Legs take no part in this story; other lessons of the class build their easels and papers from
 * them.
 */
namespace Kestova.Camps;

// Fox paints Pip with his tail.
public sealed partial class C3_L11
{
    public Node V1() => new C3_L11_V11().Tells(
        ("pip", "Fox, can you draw a picture of me?", AsBeautifulAsAQueen()),
        ("fox", "Yes, I can! I'm an artist! Here is the paper.", BehindHisPaper()),
        ("fox", "And here is the paint. But where is my brush?", NotThisBrush()),
        ("pip", "I can see a big brush, Fox. Look behind you!", TheBigBrush()),
        ("fox", "My tail! I can paint with my tail! Yellow, red and blue!", ThreeStrokes()),
        ("pip", "Stop, Fox! There is paint on the wall!", UpTheWall()),
        ("fox", "Oops! There is paint on you, too. And on me!", NoseToNose()),
        ("pip", "Ha, ha! Look at us! Now we are a picture!", InTheMuseum()));

    static Node Pip(float x, Pose pose, float size, float y) => Friend("pip", x, pose, size, y);

    /// <summary>
    /// The beret is put on here, so Fox keeps it from page to page without the pages having to say
    /// so.
    /// </summary>
    static Node Fox(float x, Pose pose, float size, float y) => Friend("fox", x, pose, size, y, wears: "beret");

    // So his tail is on the right.
    static Node ToTheLeft(Node fox)
    {
        // Changes the node it was given and hands the same one back, so that calls can be chained.
        // Dipped reads this direction, so turn him first and dip him afterwards.
        fox.Get<Actor>()!.FacesRight = false;
        return fox;
    }

    /// <summary>Where his tail is white: he has dipped it.</summary>
    static Node Dipped(Node fox, Color paint, float at = 0)
    {
        // The tail is behind him: facing right gives -1 and a splat half his width to the left,
        // facing left gives 1 and the other side. This is worked out once, so turning him later
        // would leave the paint at his front.
        var side = fox.Get<Actor>()!.FacesRight ? -1 : 1;
        fox.Add(Splat(paint, side * fox.Width * .5f, -fox.Height * .03f, fox.Height * .26f).Appears(at));
        return fox;
    }

    static Node AsBeautifulAsAQueen() => View(Place.LivingRoom, 1.5f, -260, 40,
        Near("plinth", 250, -330, 520),
        Friend("pip", 250, Pose.Head, 1.2f, -245, wears: "king's crown").Feels(Feeling.Proud),
        Pic("🌹", 560, -260, 260).Turned(-20),
        Fox(-560, Pose.Think, 1.35f, -560).Looks(8, 5));

    /// <summary>
    /// The paper is listed after Fox so that it covers his lower half; swapped, he would stand in
    /// front of it.
    /// </summary>
    static Node BehindHisPaper() => View(Place.LivingRoom, 1.5f, 200, -60,
        Fox(60, Pose.Cheer, 1.75f, -640).Feels(Feeling.Proud),
        Box(40, -470, 1240, 700, 10, "#FFFFFF", "#E3E6F2").Turned(-2).Shaded(14),
        Friend("🐁", 760, Pose.Cheer, .9f, -380));

    static Node NotThisBrush() => View(Place.LivingRoom, 1.4f, -100, 40,
        Fox(-20, Pose.Shrug, 1.45f, -470).Feels(Feeling.Worried).Looks(8, -4),
        Friend("mouse", 660, Pose.Hold, 1.2f, -350, "🪥").Feels(Feeling.Happy),
        Tin(Color.Yellow, -610, -210, 430),
        Tin(Color.Red, -330, -270, 430),
        Tin(Color.Blue, 290, -270, 430));

    /// <summary>
    /// He faces left so that his tail is on the right, where the sparkle comes at 1.4 and Pip is
    /// pointing.
    /// </summary>
    static Node TheBigBrush() => View(Place.LivingRoom, 1.8f, 300, 0,
        ToTheLeft(Fox(-60, Pose.Think, 2, -760)).Feels(Feeling.Surprised).Looks(8, 2, 2),
        Pic("✨", 520, 190, 260).Comes(1.4f),
        Tin(Color.Blue, 810, -330, 380),
        Pip(800, Pose.Point, .85f, -232));

    /// <summary>
    /// One curve three times, 140 apart in height and .5 apart in time. The yellow and red splats
    /// come .2 after the stroke of their own colour starts: .7 after .5, and 1.2 after 1.
    /// </summary>
    static Node ThreeStrokes() => View(Place.LivingRoom, 1.3f, 0, 60,
        Box(330, 60, 1080, 800, 10, "#FFFFFF", "#EDEFF8").Shaded(14),
        Stroke("M 0 0 C 120 -190 330 -190 440 -20 S 660 60 720 -60", 92, Color.Yellow, Color.Yellow.Darker(.08f)).At(30, 210).Comes(.5f),
        Stroke("M 0 0 C 120 -190 330 -190 440 -20 S 660 60 720 -60", 92, Color.Red, Color.Red.Darker(.08f)).At(30, 70).Comes(1),
        Stroke("M 0 0 C 120 -190 330 -190 440 -20 S 660 60 720 -60", 92, Color.Blue, Color.Blue.Darker(.08f)).At(30, -70).Comes(1.5f),
        Dipped(ToTheLeft(Fox(-330, Pose.Dance, 1.35f, -400)).Feels(Feeling.Happy), Color.Blue, .2f),
        Splat(Color.Yellow, -760, -190, 200).Comes(.7f),
        Splat(Color.Red, -700, 230, 150).Comes(1.2f));

    /// <summary>
    /// The six paw prints climb towards Fox on the right, from (90, -150) at .2 to (440, 400) at
    /// 1.45.
    /// </summary>
    static Node UpTheWall() => Page(Place.LivingRoom,
    [
        Stroke("M 0 0 C 200 -260 520 -160 560 60 S 1000 260 1180 -20 S 1600 -160 1900 40", 110, Color.Yellow, Color.Yellow.Darker(.08f)).At(-940, 330),
        Stroke("M 0 0 C 200 220 520 260 760 60 S 1200 -160 1900 90", 110, Color.Red, Color.Red.Darker(.08f)).At(-940, 170),
        Splat(Color.Blue, 700, 60, 330),
        Splat(Color.Blue, -780, -60, 280),
        .. Enumerable.Range(0, 6).Select(i => Chalk("🐾", 90 + i * 70, -150 + i * 110, 130).Turned(30).Lit(Color.Blue).Comes(.2f + i * .25f)),
        Dipped(Fox(590, Pose.Jump, .95f, -250), Color.Red),
        Pip(-300, Pose.Refuse, 1.45f, -430).Feels(Feeling.Worried),
    ]);

    /// <summary>
    /// OnFace places the splats, so they are made at 0, 0. The museum page repeats the colours and
    /// face positions, blue for Fox and red for Pip, so that they still wear the same paint there.
    /// </summary>
    static Node NoseToNose() => View(Place.LivingRoom, Mood.Evening, 2, -300, 0,
        Fox(-390, Pose.Mouth, 1.75f, -700).Feels(Feeling.Surprised).Looks(8, 0).OnFace(Splat(Color.Blue, 0, 0, 100), .16f, .34f),
        Pip(420, Pose.Head, 2, -620).Feels(Feeling.Surprised).Looks(-8, 0).OnFace(Splat(Color.Red, 0, 0, 100), .28f, .36f),
        Splat(Color.Green, 560, -260, 230),
        Splat(Color.Yellow, -520, -270, 260));

    /// <summary>
    /// Fox and Pip are handed to the frame as part of its picture, while Mouse and Bear stand
    /// outside as visitors.
    /// </summary>
    static Node InTheMuseum() => View(Place.Museum, Mood.Evening, 1.2f, 0, 60,
        Golden(30, 120, 1060, 620,
            Box(0, 0, 1100, 700, 0, "#BFE6FF", "#FFE3B8"),
            Splat(Color.Yellow, -400, 190, 260), Splat(Color.Red, 420, 170, 300), Splat(Color.Green, 20, 210, 220),
            Dipped(Fox(-210, Pose.Laugh, 1.05f, -390), Color.Red).OnFace(Splat(Color.Blue, 0, 0, 100), .16f, .34f),
            Pip(220, Pose.Laugh, 1.25f, -390).OnFace(Splat(Color.Red, 0, 0, 100), .28f, .36f)),
        Friend("mouse", -730, Pose.Clap, 1, -400).Looks(8, 6),
        Friend("bear", 790, Pose.TakeAPhoto, 1, -430));

    /// <summary>
    /// The paper goes first so that what is drawn lies on top of it. Pieces are placed from the
    /// middle of the sheet: a picture at 0, 0 on a sheet at 200, 30 shows at 200, 30. With no
    /// pieces the sheet is simply blank.
    /// </summary>
    static Node Sheet(float x, float y, float width, float height, params IEnumerable<IPiece?> drawn) => Group("sheet", x, y, 0, 0,
        [Box(0, 0, width, height, 12, "#FFFFFF", "#EDEFF8").Shaded(14), .. drawn]);

    /// <summary>
    /// Two bars, 210 to either side of x and leaning against each other. Give it the x of its sheet
    /// and list it before the sheet, so that the paper hides the upper ends.
    /// </summary>
    static Node Legs(float x, float y) => AsOne(Box(x - 210, y, 40, 900, 20, "#B97B4B").Turned(-8), Box(x + 210, y, 40, 900, 20, "#B97B4B").Turned(8));
}
