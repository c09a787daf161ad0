/*
 * Builds the scene for the thirteen-line story that C1_L09_V3 plays. V3 puts four stacks of
 * pictures into itemsList, in the order the part's pictures table numbers them: soap, toothbrush,
 * comb, mirror. At each section the part counts how often a stack was used before and shows the
 * look at that index, so the looks in a stack must stand in story order. The small methods each
 * draw one look, and through Bathroom they share one room at different hours and zooms.
 */
namespace Kestova.Camps;

// Fox between his mirror, his brush and his comb, from morning to night.
public sealed partial class C1_L09
{
    /// <summary>
    /// Counting sections from 0, the teeth are dirty at 0 and 3 and nearlyClean at 4 and 5, so the
    /// yellow fades as the story goes on.
    /// </summary>
    static readonly Color dirty = "#FFD02E", nearlyClean = "#FFF0A0";

    public Node V3()
    {
        // The stack sizes follow the table: 0 stands there once, 1 four times, 2 three times, 3
        // five times. The hours run on with the sections, too: day for 0 to 4, evening for 5 to 9,
        // night for 10 to 12. A look moved to another place can turn the clock back.
        var part = new C1_L09_V3();
        part.itemsList =
        [
            Looks(WithSoap()),
            Looks(InTheBath(), OnTheToothbrush(), InTheFoam(), AtNight()),
            Looks(WithWildHair(), OnHisHead(), UnderTheUmbrella()),
            Looks(YellowTeeth(), OneYellowTooth(), InABubble(), WithAFlowerpot(), CleanFox()),
        ];
        // Line n goes with entry n of the table. The sixth line has entry 3, and 3 stands twice
        // before it, so it gets the third mirror look, InABubble.
        Tell(part,
            "Fox is looking in the mirror. His teeth are yellow!",
            "Here's his brush. He's brushing his teeth.",
            "Here's his comb. He's combing his hair.",
            "He's looking in the mirror. One tooth is still yellow!",
            "He's brushing his teeth again. Up and down!",
            "Look again, Fox! They are nearly white!",
            "One more time. Brush, brush, brush!",
            "Now his hair. Comb, comb, comb!",
            "Oh no! Now his face is dirty!",
            "He's washing his face with soap.",
            "Now his hair is wet. He's combing it again.",
            "And his teeth? One last brush!",
            "Who is that? Hello, clean Fox!");
        var scene = Scene(part, part.itemsList);
        // The table begins with 3, so this is already the picture of section 0, seen while the
        // part has not yet begun.
        part.itemsList.ShowOnly(3);
        part.itemsList[3].Children.ShowOnly(0);
        return scene;
    }

    /// <summary>
    /// Lays the looks over one another in one node, so just one child may be visible at a time;
    /// BeginSection sees to that with ShowOnly.
    /// </summary>
    static Node Looks(params Node[] looks) => new Node("looks") { With = { looks } }.Fill();

    /// <summary>The bathroom from closer by: how large, and how far it is moved.</summary>
    static Node Bathroom(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(Place.Bathroom, hour, zoom, x, y, with);

    /// <summary>Fox shows his teeth, with the middle of his head there.</summary>
    static Node Teeth(float x, float y, float size, int yellow, Color shade)
    {
        // The figure is set lower by 438 * size to bring the middle of the head to y. With y -40
        // and size 1.8 that is 788.4, so the fox stands at -828.4. One yellow tooth is enough for
        // the surprised face.
        var fox = Friend("fox", x, size: size, y: y - 438 * size).Feels(yellow > 0 ? Feeling.Surprised : Feeling.Happy);
        Grin(fox, yellow, shade);
        return fox;
    }

    /// <summary>
    /// The glass is 90 smaller than the frame both ways, which leaves a rim of 45. What is seen is
    /// a child of the glass, so it is placed from the mirror's middle and the mask cuts off
    /// whatever reaches past the edge. The streak of light comes after it to lie on top.
    /// </summary>
    static Node Mirror(float x, float y, float size, Node seen) => Group("mirror", x, y, 760, 840,
        Box(0, 0, 760, 840, 330, "#F7CE68", "#D99A32"),
        Group("glass", 0, 0, 670, 750, new Shape { Color = "#EAF6FF", Bottom = "#BFE0F5", Radius = 290, Touchable = false }, new Mask { Radius = 290 },
            seen,
            Cut("M -300 380 L -170 380 L 190 -380 L 60 -380 Z", 0, "#FFFFFF38"))).Sized(size);

    static Node YellowTeeth() => Bathroom(Mood.Day, 1.3f, -260, 30,
        Mirror(300, 60, 1.12f, Teeth(0, -40, 1.8f, 5, dirty)),
        ShowsHisTeeth(Friend("fox", -480, Pose.Stand, 1.5f, -560).Looks(8, 0)));

    static Node ShowsHisTeeth(Node fox)
    {
        // Five dirty teeth, the same as in the mirror in YellowTeeth; change both together or the
        // fox and his reflection differ.
        Grin(fox, 5, dirty);
        return fox;
    }

    /// <summary>
    /// No Mirror is used here, because the glass is the whole view: the clear box with its broad
    /// edge comes last and frames everything as the rim.
    /// </summary>
    static Node OneYellowTooth() => Bathroom(Mood.Day, 1.7f, 300, 60,
        Teeth(-140, 30, 2.6f, 1, dirty),
        Friend("pip", 650, Pose.Point, 1.05f, -370).Feels(Feeling.Laughs),
        Box(0, 0, 2060, 1220, 300, Color.Clear).Edged(130, "#F2BE55"));

    // A soap bubble is a mirror, too.
    static Node InABubble() => Bathroom(Mood.Evening, 1.5f, 380, -40,
        Group("bubble", 60, 70, 840, 840, new Shape { Oval = true, Color = "#D9F2FFE0", Bottom = "#F3C9F0E0", Touchable = false }, new Mask { Radius = 420 },
            Teeth(0, -20, 1.5f, 2, nearlyClean)),
        Oval(60, 70, 840, 840, Color.Clear).Edged(16, "#FFFFFFC0"),
        Oval(-170, 330, 190, 80, "#FFFFFFB0").Turned(40),
        Pic("🫧", -720, 180, 300).Bobs(0, 60, .3f, 1),
        Pic("🫧", 740, 240, 340).Bobs(0, 60, .8f, 1),
        Friend("pip", -660, Pose.PointUp, .9f, -370).Feels(Feeling.Surprised));

    /// <summary>
    /// The fox and his reflection both go through WithMud, so that the two match.
    /// </summary>
    static Node WithAFlowerpot() => Bathroom(Mood.Evening, 1.25f, 200, 20,
        Mirror(-50, 70, 1, WithMud(Teeth(0, -20, 1.45f, 0, dirty))).Turned(-5),
        WithMud(Friend("fox", -640, Pose.Stand, 1.3f, -500)).FacingRight().Looks(8, 2).Feels(Feeling.Surprised),
        Friend("pip", 500, Pose.Shrug, 1.2f, -400).Feels(Feeling.Shy),
        Pic("🪴", 790, -200, 400).Wobbles(14, .3f));

    /// <summary>
    /// Only the reflection wears the crown. The light stands before the mirror in the list, to
    /// shine from behind it.
    /// </summary>
    static Node CleanFox() => Bathroom(Mood.Night, 1.2f, 140, 30,
        Pic("soft light", 330, 80, 1500),
        Mirror(330, 70, 1.06f, Friend("fox", 0, Pose.Wave, 1.15f, -470, wears: "king's crown").Feels(Feeling.Laughs)),
        Friend("fox", -480, Pose.Wave, 1.35f, -460).Feels(Feeling.Surprised),
        Pic("✨", -130, 330, 200).Comes(.8f),
        Pic("✨", 780, 260, 240).Comes(1.2f));

    static Node InTheBath() => Bathroom(Mood.Day, 1.2f, 0, 40,
        Bath(60, -150, 1500,
            Friend("fox", 60, Pose.BrushTeeth, 1.35f, -330).AtIt(),
            Pic("heap of foam", -330, -20, 620),
            Pic("heap of foam", 470, -20, 620)),
        Friend("🦆", -620, Pose.Stand, .6f, 30));

    // She rides on it as on a seesaw.
    static Node OnTheToothbrush() => Bathroom(Mood.Day, 1.8f, -400, 80,
        Teeth(-330, 40, 2.5f, 2, nearlyClean),
        Group("brush", 330, -60, 0, 0,
            Friend("pip", 190, Pose.Sit, .9f, -20).Feels(Feeling.Laughs),
            Pic(Brush, 0, 0, 900).Turned(45)).Bobs(0, 110, .3f, .5f).Bobs(0, 110, 1.3f, .5f),
        Pic("heap of foam", -760, -420, 760));

    static Node InTheFoam() => Bathroom(Mood.Evening, 1.1f, 0, 0,
        Pic("heap of foam", -500, -60, 1300).Floating(),
        Pic("heap of foam", 520, -40, 1300).Floating(),
        Friend("fox", 120, Pose.BrushTeeth, 1.5f, -480).AtIt(),
        Friend("pip", -520, Pose.Cheer, .75f, -30).Feels(Feeling.Laughs),
        Pic("heap of foam", -460, -330, 1250),
        Pic("heap of foam", 480, -390, 1350));

    static Node AtNight() => Bathroom(Mood.Night, 1.5f, 420, 60,
        Friend("fox", 180, Pose.BrushTeeth, 1.9f, -720).AtIt().Feels(Feeling.Tired),
        Pic("scenery/stool", -560, -270, 330),
        Friend("pip", -560, Pose.Sit, 1, -250).Feels(Feeling.Asleep),
        Pic("💤", -400, 300, 200));

    static Node WithWildHair() => Bathroom(Mood.Day, 1.7f, -500, 60,
        Wild(Friend("fox", 120, Pose.Comb, 1.75f, -800).AtIt()),
        Friend("pip", -600, Pose.Laugh, 1.1f, -390));

    /// <summary>
    /// By the measure used in Teeth, the middle of his head is at -820 + 438 * 1.7, about -75, so
    /// pip at 150 stands on top of it. If his size or height changes, she and the comb must move
    /// along.
    /// </summary>
    static Node OnHisHead() => Bathroom(Mood.Evening, 1.4f, 300, -60,
        Friend("fox", -60, Pose.Stand, 1.7f, -820).Feels(Feeling.Laughs),
        Friend("pip", -90, Pose.Carry, .62f, 150).Feels(Feeling.Effort),
        Pic(Comb, 60, 200, 330).Bobs(90, 0, .3f, .4f).Bobs(90, 0, 1.1f, .4f));

    // It rains from his hair.
    static Node UnderTheUmbrella() => Bathroom(Mood.Night, 1.3f, -240, 40,
    [
        Friend("fox", 200, Pose.Comb, 1.65f, -620).AtIt(),
        .. SideBySide(6, 150).Select((x, i) => Pic("💧", 200 + x, 400 - i % 3 * 90, 100).Moves(200 + x, 220 - i % 3 * 190, i % 3 * .4f, 1.2f)),
        Pic("☂️", -540, 60, 620).Floating(),
        Friend("pip", -560, Pose.Hold, .9f, -370).Feels(Feeling.Laughs),
    ]);

    static Node WithSoap() => Bathroom(Mood.Evening, 1.5f, -300, 80,
        WashesItsFace(Friend("fox", 60, Pose.Drink, 1.9f, -700, "🧼")),
        Pic("🫧", -560, 230, 330).Comes(.5f),
        Pic("🫧", 740, 260, 300).Comes(1));
}
