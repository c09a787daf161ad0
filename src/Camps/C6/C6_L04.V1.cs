/*
 * Builds a picture story of twelve pages, in which Grandma and a seller can't agree on which fruit
 * is meant. V1 gives Story one pair for each page: the lines with their speakers, and the View
 * that goes with them. Pile and FullOfPeaches make one Node of many pictures, so a page can list
 * them as a single thing. Nothing is kept between pages: whoever comes back is drawn anew with a
 * place, size and pose of their own. The light follows the order of the pages: five without a
 * mood, six in the evening, and the last at night.
 */
namespace Kestova.Camps;

// A day at the market, seen through the wrong glasses.
public sealed partial class C6_L04
{
    // A pile of peaches with its foot there.
    static Node Pile(float x, float foot, float size) => AsOne(Hill(0, 0)).At(x, foot).Sized(size);

    // Peaches from one side to the other, up to somebody's neck.
    static Node FullOfPeaches() => AsOne(new[] { (9, -170), (10, -290), (9, -410), (10, -530) }.SelectMany(row => SideBySide(row.Item1, 215).Select(x => Pic("🍑", x, row.Item2, 250))));

    /// <summary>
    /// Seller stands for the speaker of a line, for the figure Friend draws and for the one given
    /// to Speaks, so all three have to agree. Pages with Heap or Falling use brackets, because
    /// these give several nodes to spread. FullOfPeaches is listed after the people, so that the
    /// peaches cover them. Pip's balloon is two shapes that must move alike: the string goes from
    /// (700, 150) to (760, 330) and the balloon from (700, 330) to (760, 510), both by 60 and 180
    /// with the same timing. The last page draws Grandma with Friend, after Mei has brought the
    /// other glasses.
    /// </summary>
    public Node V1() => Story(
        ([("grandma", "I love the market! Two peaches for a pie, please.")],
            View(Place.Market, 1.3f, 0, 40, Pile(610, -360, .95f), Sells(180, Pose.Wave, 1.1f, -420), Grandma(-1300, Pose.Stand, 1.45f, "🧺").At(-1300, -520).Walks(-470))),
        ([(Seller, "These peaches?")],
            View(Place.Market, 2, -300, 200, [Sells(250, Pose.Carry, 1.9f, -640), .. Heap(250, -200, 175), Grandma(-620, Pose.Think, 1.5f).At(-620, -560)])),
        ([("grandma", "No, those peaches!")],
            View(Place.Market, 1.2f, 0, 20,
                Near("fruit stall", 480, -40, 640), Pile(480, 200, .4f), Sells(60, Pose.Think, .75f, -270).Looks(8, -6),
                Grandma(-560, Pose.PointUp, 1.9f).At(-560, -760))),
        ([(Seller, "This one?")],
            View(Place.Market, 1.8f, 300, 0, Pile(470, -520, 1.3f), Friend(Seller, -300, Pose.Hold, 1.75f, -560, "🍑").Dressed("#57C568", front: "apron"))),
        ([("grandma", "No, that one!")],
            View(Place.Market, 1.2f, -100, 20,
                Pile(430, -250, .95f), Pill("light", 430, 218, 190, 190, "#FFF1A899").Grows(1.3f, .4f, 1), Sells(0, Pose.Climb, .75f, -240).Feels(Feeling.Worried),
                Grandma(-590, Pose.PointUp, 1.8f).At(-590, -720))),
        ([(Seller, "These are good, and those are good!")],
            View(Place.Market, Mood.Evening, 1.5f, 200, 60,
            [
                Pile(700, -190, .55f),
                Sells(120, Pose.Dance, 1.5f, -470).Feels(Feeling.Tired).Turns(-12, .8f, .5f).Turns(12, 1.6f, .6f).Turns(-8, 2.6f, .5f),
                Table(-560, -480, 640, 250), .. Heap(-560, -150, 200),
            ])),
        ([(Seller, "Help!")],
            View(Place.Market, Mood.Evening, 1.4f, 0, 40,
            [
                Sells(180, Pose.Fall, 1.25f, -400), .. Falling(420), Grandma(-640, Pose.Cheer, 1.2f).Feels(Feeling.Surprised),
            ])),
        ([("grandma", "Thank you! These are lovely.")],
            View(Place.Market, Mood.Evening, 1.5f, 0, 120,
                Sells(430, Pose.Cheer, 1.35f, -440).Feels(Feeling.Tired), Grandma(-260, Pose.Cheer, 1.6f).At(-260, -500), FullOfPeaches())),
        ([("jun", "Grandma, what are those?"), ("grandma", "Those are mangoes, my dear!")],
            View(Place.Market, Mood.Evening, 1.2f, 0, 20,
                // A balloon, and somebody who is asleep.
                Pill("string", 660, -60, 8, 200, Color.Ink), Pill("balloon", 660, 90, 170, 190, "#FFD34D"),
                Friend("pip", 450, Pose.Stand, .8f, -260).Feels(Feeling.Asleep), Pic("📦", 540, -210, 430),
                Friend("jun", -720, Pose.PointUp, 1.35f, -520).FacingRight(), Grandma(-250, Pose.Think, 1.6f).At(-250, -600))),
        ([("pip", "No! This is me, and that's my balloon!")],
            View(Place.Market, Mood.Evening, 1.7f, 0, 100,
                Pill("string", 700, 150, 8, 300, Color.Ink).Moves(760, 330, .5f, 3), Pill("balloon", 700, 330, 200, 230, "#FFD34D").Moves(760, 510, .5f, 3),
                Friend("pip", 200, Pose.PointUp, 1.9f, -480).Feels(Feeling.Surprised), Pic("📦", 200, -400, 720),
                Grandma(-540, Pose.Eyes, 1.4f).At(-540, -540))),
        ([("mei", "Here you are, Grandma.")],
            View(Place.Market, Mood.Evening, 1.5f, -200, 60,
                Friend("mei", -420, Pose.Hold, 1.75f, -600, Dyed(Belongings.Glasses, "#8E63D2")), Grandma(350, Pose.Stand, 1.6f).At(350, -560).Feels(Feeling.Surprised))),
        ([("grandma", "Two peaches, please!")],
            View(Place.Market, Mood.Night, 1.3f, 0, 40,
                new Confetti(),
                Friend("grandma", -330, Pose.Count, 1.5f, -500).Feels(Feeling.Happy), Pile(330, -390, .95f),
                Sells(735, Pose.Head, 1.05f, -430).Feels(Feeling.Scared), Friend("mei", -730, Pose.Laugh, 1.1f, -430))))
        .Speaks(Seller, with: "dad");
}
