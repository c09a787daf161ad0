/*
 * Lets ten sentences be built from words on suitcases, and shows for each a page on which somebody
 * travels on a packed thing. V9 gives GrowingScenes the sentences with their scenes, and then the
 * ten pages in the same order. IntoSuitcases afterwards turns the plain cards of the part into
 * suitcases, so it has to run once Builds has had the part. Sky and Plane draw what several of the
 * pages have in common, and Second and Third tie the pictures in the scenes to the places of the
 * suitcases.
 */
namespace Kestova.Camps;

// The plane sleeps, so everybody flies to the sea on what they have packed.
public sealed partial class C10_L03
{
    /// <summary>High above the sea, among clouds.</summary>
    static Node Sky(Mood hour, float aside, params IEnumerable<IPiece?> with) =>
        View(Place.Sea, hour, 1.9f, aside, -484, [.. with, Near("cloud", -860, -400, 760), Near("cloud", 880, -330, 700)]);

    /// <summary>A plane with a face, that many times as large.</summary>
    static Node Plane(float x, float y, float size, bool asleep) => AsOne(
        Pic("scenery/plane", 0, 0, 1000),
        Stroke(asleep ? "M -24 0 Q 0 24 24 0" : "M -24 10 Q 0 -28 24 10", 10, "#3B2A33").At(330, 22),
        Stroke("M -20 0 Q 4 20 24 -6", 8, "#3B2A33").At(362, -44),
        asleep ? Pic("💤", 440, 170, 170) : null).At(x, y).Sized(size);

    // Three suitcases stand in a row, with a word on each. What a word names comes out where its suitcase stood.
    const float Second = 417, Third = 880;

    /// <summary>
    /// Changes the part in place and returns nothing. It reads objarray, cardObjarray and
    /// cardTransList, so these must be filled before the call. Zip pairs each page with the cards
    /// of the same sentence and stops at the shorter of the two lists.
    /// </summary>
    static void IntoSuitcases(BuiltByTaps part)
    {
        // Three colours serve four suitcases, so the first and the fourth card of a sentence share
        // one.
        string[] colours = ["#F2994A", "#E8607A", "#57B889"];
        // The one that is left over covers nobody who flies.
        foreach (var (page, cards) in part.objarray.Zip(part.cardObjarray)) page["then"].Add(new Instead { of = cards });
        // The index runs on through all the sentences, and the place and the colour of a card are
        // worked out from it alone.
        foreach (var (i, card) in part.cardTransList.Index())
        {
            // Four cards belong to a sentence: its three pieces and the one after "|". Card 6 is
            // therefore sentence 1, word 2. A sentence with more or fewer pieces would shift all
            // the cards after it.
            var (sentence, word) = (i / 4, i % 4);
            // word * 2 + word / 2 gives 0, 2, 5, 7, which modulo 4 is 0, 2, 1, 3: four different
            // places. The sentence turns them further round. In sentence 0 the cards stand in
            // places 1, 3, 2, 0, so at x = 65, 735, 400 and -270. In no turn do the first three
            // stand in their own order from left to right.
            card.Position = new(-270 + (word * 2 + word / 2 + sentence * 3 + 1) % 4 * 335, -232);
            // Places are 335 apart, so a width of 325 leaves a gap of 10.
            card.Size = new(325, 262);
            // The card's own shape turns clear and loses its shadow, because the suitcase added
            // below is to be seen instead of it.
            var (shape, face) = (card.Get<Shape>()!, card["face"]);
            (shape.Color, shape.Shadow) = (Color.Clear, 0);
            (face.LocalPosition, face.Size, face["text"].Get<Label>()!.FontSize) = (new(0, -28), new(310, 150), 46);
            // The light box of 305 by 142 is the label on the suitcase, just smaller than the 310
            // by 150 of the face. For card 6 the colour is (6 + 1) % 3 = 1. The sentence is added
            // so that the colours don't start alike in neighbouring sentences.
            face.Add(AsOne(Stretched(Dyed("🧳", colours[(i + sentence) % 3]), 0, 30, 480, 276), Box(0, 0, 305, 142, 26, "#FFFDF5", "#FFEFC9")), 0);
        }
    }

    /// <summary>
    /// The tenth sentence goes with the tenth page at the end, and so on for all of them. Whoever
    /// adds, drops or moves a sentence has to do the same with its page.
    /// </summary>
    public Node V9()
    {
        // Those who change when their sentence is done are kept in variables, since the scene
        // shows them and an Instead names the same node. AsOne makes one node of each, so that
        // whatever belongs to it goes together. The plane waits at x = 1420, and the one that
        // replaces it starts there too before it moves to 480.
        Node panda = AsOne(Friend("panda", Second, Pose.Think, 1.4f)), pip = AsOne(Friend("pip", Third - 20, Pose.Stand, 1.45f)),
            mum = AsOne(Friend("mum", Third - 30, Pose.Think, 1.17f).Feels(Feeling.Worried)), fox = AsOne(Friend("fox", Third - 20, Pose.Wave, 1.22f)),
            shoes = AsOne(Pic(FlipFlops, Second, -130, 560)), hot = AsOne(Friend("bear", Third - 20, Pose.Wave, 1.22f)), nose = AsOne(Plane(1420, 240, 1.3f, false).Mirrored());
        // One part is shared by Builds, IntoSuitcases and WithCounter, so that all three work on
        // the same cards.
        var part = new C10_L03_V9();
        // A slash parts the pieces of a sentence, and the piece after "|" has the wrong verb form.
        // On Dad's page i % 2 * 2 - 1 is the side of a map, -1 or 1, and i / 2 its place on the
        // wing: map 9 lies at x = 230 + 4 * 140 = 790 and y = 20 + 4 * 70 = 300, turned by -20,
        // and map 8 mirrors it at -790.
        var scene = GrowingScenes.Builds(part, Place.Airport,
            [
            ("Panda / has got / two tickets. | have got",
                View(Place.Airport, Mood.Day, 1.3f, Friend("bear", -620, Pose.Shoulders, 1.3f).Feels(Feeling.Worried), panda, AsOne(new Instead { of = panda }, Friend("panda", Second, Pose.Cheer, 1.4f)))),
            ("Pip / is sitting on / her passport. | are sitting on",
                View(Place.Airport, Mood.Evening, 1.5f, Friend("mum", -620, Pose.Shoulders, 1.22f).Feels(Feeling.Worried), pip, AsOne(new Instead { of = pip }, Friend("pip", Third - 20, Pose.Sit, 1.45f)))),
            ("Grandma / is packing / her sun hat. | are packing",
                View(Place.Bedroom, Mood.Day, 1.3f, Friend("mouse", -620, Pose.Cheer, 1.6f), Friend("grandma", Second, Pose.Wave, 1.35f), Pic(Open, Third, -130, 560)).Bare()),
            ("Mum / has found / the charger. | have found",
                View(Place.Street, Mood.Evening, 1.3f, Friend("jun", -620, Pose.Hold, 1.32f, holds: "🪫").Feels(Feeling.Sad), mum, AsOne(new Instead { of = mum }, Friend("mum", Third - 30, Pose.Cheer, 1.17f)))),
            ("This guidebook / has got / ten maps. | have got",
                View(Place.Library, Mood.Day, 1.3f, Friend("dad", -620, Pose.Clap, 1.3f), Pic(Guidebook, Second, -70, 640), Pic("🗺️", Third, -160, 420))),
            ("Fox / is going to need / his toothbrush. | are going to need",
                View(Place.Bathroom, Mood.Night, 1.3f, Friend("mum", -620, Pose.Mouth, 1.22f), fox, AsOne(new Instead { of = fox }, Friend("fox", Third - 20, Pose.Eat, 1.22f, holds: "🍫"))).Bare(Furnishing.Bath)),
            ("Jun's flip-flops / are / too big. | is",
                View(Place.Beach, Mood.Day, 1.3f, Friend("🐧", -620, Pose.Laugh, 1.6f), shoes, AsOne(new Instead { of = shoes }, Friend("jun", Second, Pose.Shrug, 1.2f, -230), Pic(FlipFlops, Second, -130, 560)))),
            ("We / aren't going to need / our coats. | isn't going to need",
                View(Place.Beach, Mood.Evening, 1.3f, Friend("fox", -620, Pose.Point, 1.28f).FacingRight(), hot, AsOne(new Instead { of = hot }, Friend("bear", Third - 20, Pose.Head, 1.22f).Feels(Feeling.Tired)))),
            ("Pip / is going to need / her snorkel. | are going to need",
                View(Place.Island, Mood.Day, 1.3f, Friend("🐙", -620, Pose.Wave, 1.6f), Friend("pip", Second, Pose.PointUp, 1.6f), Friend("🐠", Third - 50, Pose.Jump, 1.2f))),
            ("The plane / is coming / to the beach! | are coming",
                View(Place.Beach, Mood.Evening, 1.3f, Friend("fox", -620, Pose.PointUp, 1.28f), nose, AsOne(new Instead { of = nose }, Plane(1420, 240, 1.3f, false).Mirrored().Moves(480, 240, .1f, 1)))),
            ],
            View(Place.Hills, Mood.Day, 1.5f, 200, 60, Plane(120, 40, 1.5f, true), Friend("panda", -700, Pose.Hold, 1.2f, -420, "two tickets").Feels(Feeling.Surprised), Friend("bear", -280, Pose.Shrug, 1.2f, -420).Feels(Feeling.Surprised)),
            Sky(Mood.Evening, -300, AsOne(Pic("passport", 0, -200, 760).Turned(86), Friend("pip", 0, Pose.SitOnTheGround, 1.7f, -120).Feels(Feeling.Laughs)).Bobs(0, 50, .2f, .8f).Bobs(0, 50, 1.9f, .8f), Friend("🐦", 640, Pose.Fly, 1.1f, 0).Feels(Feeling.Surprised)),
            Sky(Mood.Day, 300, AsOne(
                // It carries the suitcase that it doesn't fit into.
                Cord("#E5484D", 12, new(-270, 320), new(-200, -80)), Cord("#E5484D", 12, new(270, 320), new(200, -80)),
                Pic(SunHat, 0, 380, 680), Packed(0, -140, 560, Friend("grandma", 0, Pose.Cheer, .8f, -290).Feels(Feeling.Laughs).Meant())).Bobs(-60, 30, .2f, .8f).Bobs(60, 30, 1.9f, .8f)),
            Sky(Mood.Evening, 300, AsOne(Pic("🔌", -100, 100, 1050), Friend("mum", 130, Pose.Sit, 1, -370).Feels(Feeling.Laughs)).Bobs(0, 60, .2f, .8f).Bobs(0, 60, 1.9f, .8f), Pic("⚡", -640, 160, 340)),
            Sky(Mood.Day, -300, AsOne(
            [
                // Five for each wing.
                .. Enumerable.Range(0, 10).Select(i => Pic("🗺️", (i % 2 * 2 - 1) * (230 + i / 2 * 140), 20 + i / 2 * 70, 330).Turned((i % 2 * 2 - 1) * -20)),
                Friend("dad", 0, Pose.Fly, 1.15f, -500).Feels(Feeling.Laughs),
            ]).Bobs(0, 60, .2f, .5f).Bobs(0, 60, 1.3f, .5f).Bobs(0, 60, 2.4f, .5f)),
            Sky(Mood.Night, 0, Pic("🌕", 330, 160, 620), AsOne(Pic(Toothbrush, 0, -190, 1100).Turned(45), Friend("fox", 60, Pose.Sit, 1.25f, -310).Feels(Feeling.Laughs)).Moves(80, 40, .2f, 2)),
            View(Place.Sea, 1.3f, 0, 60, Flat("water", 0, -420, 2600, 480, "#4FB1EC", 0), AsOne(Pic("🩴", -200, -230, 800).Turned(75), Friend("jun", -200, Pose.Dance, 1.25f, -220).Feels(Feeling.Laughs)).Bobs(0, 50, .2f, .7f), AsOne(Pic("🩴", 560, -230, 560).Turned(75), Friend("🐧", 560, Pose.Cheer, 1.1f, -220)).Bobs(0, 50, .5f, .7f), Near("swell", -560, -420, 1200), Near("swell", 560, -420, 1200)),
            Sky(Mood.Evening, 300, new (float X, float Y, float Size)[] { (-560, 190, 420), (440, 230, 380), (-40, 20, 700) }.Select(c => AsOne(
                Pic("🪽", c.X - c.Size * .5f, c.Y + 40, c.Size * .7f).Mirrored(), Pic("🪽", c.X + c.Size * .5f, c.Y + 40, c.Size * .7f), Pic("🧥", c.X, c.Y, c.Size).Floating()).Bobs(0, 50, c.Size / 1000, .6f))),
            View(Place.UnderSea, 1.4f, 200, 60, Friend("pip", -260, Pose.Swim, 1.8f, -250).Behind(Pic(Snorkel, 0, 0, 0), .02f, .8f), Friend("🐠", 430, Pose.Cheer, 1.6f, -200).Wears(SunHat, 0)),
            View(Place.Beach, Mood.Evening, 1.4f, Plane(-900, 400, 1.5f, false).Moves(120, 10, .1f, 1.2f), Friend("fox", -700, Pose.Cheer, 1.15f, -430), Friend("pip", -300, Pose.Cheer, 1.4f, -430)));
        // It can't come earlier: up to Builds the new part has been given no sentences, and so
        // there would be no cards to dress.
        IntoSuitcases(part);
        // The page given here is the one for the very end, with the sleeping plane again, and the
        // fox has the last word.
        return WithCounter(scene, part,
            View(Place.Beach, Mood.Night, 1.4f, Pic("🌕", 60, 390, 220), Plane(120, 0, 1.5f, true), Friend("fox", -700, Pose.Hush, 1.15f, -440), Friend("pip", -300, Pose.Hush, 1.4f, -440))).Ends("fox", "Shh! The plane wants a holiday, too.");
    }
}
