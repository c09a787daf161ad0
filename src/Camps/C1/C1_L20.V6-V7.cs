/*
 * Builds two outings: reading pages for a picnic, and an evening on the beach where five friends
 * are given what they want. In V6 the word in brackets, the answer and one of the three labels
 * made by C1_L17.Reads are the same word, and the line after the view belongs to the right choice.
 * V7 works with lists that run parallel by index, in the order fish, grapes, horse, ice cream,
 * juice. The small methods after it each draw one view: ByTheFire for the end, the other five for
 * the retold words.
 */
namespace Kestova.Camps;

// A picnic on the way, and an evening on the beach, where everybody gets what he or she likes.
public sealed partial class C1_L20
{
    // A picnic: what is needed is always written on something.
    public Node V6() => AskOnPages(Place.Beach, "pip",
        new QuestionPage("Mouse is hungry. Give her some [grapes]!", "grapes", View(Place.Beach, Mood.Day, 1.3f,
                Friend("mouse", -650, Pose.Beg, 1.6f, -460).Feels(Feeling.Hungry),
                C1_L17.Reads("grapes", "🧺", -150, -170, 420, 170), C1_L17.Reads("water", "🧺", 290, -170, 420, 170), C1_L17.Reads("juice", "🧺", 730, -170, 420, 170)), "Yummy! The grapes are for Mouse.")
            .Then(View(Place.Beach, Mood.Day, 1.7f,
                Pic(TheGrapes, 330, -60, 900).Floating(), Friend("mouse", -420, Pose.Eat, 2, -560, TheGrapes).Feels(Feeling.Yummy))),
        new QuestionPage("Rabbit is thirsty. She wants some [juice].", "juice", View(Place.Desert, Mood.Day, 1.4f,
                Pic("☀️", -300, 380, 230),
                Friend("rabbit", -650, Pose.SitOnTheGround, 1.35f, -360).Feels(Feeling.Tired),
                C1_L17.Reads("grapes", "🎁", -130, -160, 400, 200), C1_L17.Reads("bread", "🎁", 300, -160, 400, 200), C1_L17.Reads("juice", "🎁", 730, -160, 400, 200)), "Slurp! The juice is for Rabbit.")
            .Then(View(Place.Desert, Mood.Day, 1.8f,
                Pic(Juice, 360, -90, 860).Floating().Grows(.7f, .4f, 1.4f), Friend("rabbit", -360, Pose.Drink, 1.7f, -700, Juice))),
        new QuestionPage("Clip-clop, clip-clop! Here comes a [horse].", "horse", View(Place.Farm, Mood.Evening, 1.3f,
                Friend("fox", -670, Pose.Listen, 1.3f, -480),
                C1_L17.Reads("fish", "🚪", -180, -120, 560, 90), C1_L17.Reads("horse", "🚪", 280, -120, 560, 90), C1_L17.Reads("bird", "🚪", 740, -120, 560, 90)), "The horse has a kiss for Fox.")
            .Then(View(Place.Farm, Mood.Evening, 1.8f,
                Friend("fox", -330, Pose.Cheer, 1.6f, -700).Feels(Feeling.Laughs), Friend(horse, 900, Pose.Stand, 1.5f, -580).Moves(330, -580, .1f, .6f), Pic("💋", -230, 60, 150).Comes(.9f), Pic("❤️", 0, 380, 170).Comes(1))),
        new QuestionPage("Splash! What was that? It's a [fish]!", "fish", View(Place.Sea, 1.3f, 0, 160,
                Pic("💦", -600, 30, 460),
                C1_L17.Reads("horse", "⛵", -80, 0, 480, 0), C1_L17.Reads("fish", "⛵", 330, 0, 480, 0), C1_L17.Reads("train", "⛵", 740, 0, 480, 0),
                Near("swell", 0, -330, 2300), Stretched("scenery/sea", 0, -520, 2100, 400)), "Hello, little fish!")
            .Then(View(Place.Sea, 1.5f, 0, 200,
                Friend("pip", -520, Pose.Row, 1.4f, -330).Feels(Feeling.Surprised),
                Pic(Fish, 330, -260, 900).Moves(330, 120, .1f, .6f).Turns(-20, .1f, .6f), Near("swell", 0, -430, 2300))),
        new QuestionPage("Bear is too hot! He wants an [ice cream].", "ice cream", View(Place.Beach, Mood.Evening, 1.5f,
                Friend("bear", -650, Pose.Beg, 1.35f, -500).Feels(Feeling.Tired),
                C1_L17.Reads("ice cream", "⛱️", -140, -90, 500, -150), C1_L17.Reads("egg", "⛱️", 300, -90, 500, -150), C1_L17.Reads("apple", "⛱️", 740, -90, 500, -150)), "Brr! The ice cream is for Bear.")
            // It has frozen his nose.
            .Then(View(Place.Beach, Mood.Evening, 1.9f,
                Pic(IceCream, 400, -60, 960).Floating(), Friend("bear", -340, Pose.Hold, 1.8f, -760, IceCream).Feels(Feeling.Surprised).OnFace(Pic("🧊", 0, 0, 0), .16f, .3f).Trembles())));

    // Everybody waits on the beach for what he or she likes, and at the end all of them are glad by the fire.
    public Node V7()
    {
        // feet is the height at which the friends stand, middle the height of the spots laid over
        // them. Both go with the same x from waits, so moving a friend there moves the spot too.
        const float feet = -70, middle = 120;
        // They don't get it one after the other.
        float[] waits = [-390, 780, -785, 390, 0];
        // The index is the number of the word, not the place in the picture: from left to right it
        // runs 2, 0, 4, 3, 1. The fish has only its splash here, since the fish itself is what is
        // missing.
        Node[] waiting =
        [
            Pic("💦", waits[0], 170, 200),
            Friend("mouse", waits[1], Pose.Stand, .85f, feet),
            Friend("fox", waits[2], Pose.Stand, .8f, feet),
            Friend("rabbit", waits[3], Pose.Stand, .75f, feet),
            Friend("pip", waits[4], Pose.Stand, .85f, feet),
        ];
        // Same order as waiting, because entry i takes the place of waiting[i]. These are drawn
        // around x 0 and not at their waits, unlike the ones they replace.
        Node[] served =
        [
            AsOne(Pic(Fish, 0, 60, 290).Bobs(0, 70, .2f), Pic("💦", 90, -30, 170)),
            Pic(Doing("mouse", Pose.Eat, TheGrapes), 0, 10, 440),
            Pic(Doing("fox", Pose.RideAHorse), 0, 20, 470),
            Pic(Doing("rabbit", Pose.Eat, IceCream), 0, 10, 450),
            Pic(Doing("pip", Pose.Drink, Juice), 0, 10, 440),
        ];
        // The evening is made first because the part needs it now, while the scene it belongs in
        // doesn't exist yet.
        var part = new C1_L20_V7 { evening = Later(ByTheFire()) };
        // The five lines, the five riddles, the five views in ToldOn, the spots from waits and the
        // served pictures all have to keep the order of Words; swapping two in one list would pair
        // a riddle with the wrong friend. Instead points at the nodes of waiting themselves, so
        // those same nodes, not new ones, must be spread into the scene.
        var scene = By(part, () => Shadows(Words.Retold(
                "Fish can't walk. Back to the sea!",
                "Ten grapes, and one for me!",
                "Horse likes the water.",
                "My ice cream is very small now.",
                "Juice for everyone!"),
                riddles:
                [
                    "It can swim. Put it back in the sea!",
                    "Small and purple! Mouse likes them.",
                    "Who can carry me? I want to ride.",
                    "Rabbit is so hot! What can she lick?",
                    "Pip wants to drink something.",
                ])
            .In(Mood.Evening)
            .ToldOn(BackToTheSea(), OneForFox(), HorseSwims(), AllMelted(), JuiceForAll())
            .InAScene("Look! Everybody wants something.", (0, -288, .92f), [.. waits.Select(x => (x, middle, 330f))],
            [
                Landscape(new(Place.Beach, Mood.Evening), 1.6f, 0, 350),
                Pic("campfire", 195, -10, 210),
                .. waiting,
            ])
            .ThenUsed([.. served.Select((s, i) => AsOne(s).With(new Instead { of = waiting[i] }))]));
        // The part only refers to the evening; here the same node gets its place in the scene,
        // after everything else.
        scene.Add(part.evening);
        return scene;
    }

    // Even the fish has come to listen.
    static Node ByTheFire() => View(Place.Beach, Mood.Night, 1.5f, 0, 40,
        Pic("soft light", 0, -150, 1700),
        Pic(Fish, 130, 150, 260).Turned(20).Bobs(0, 70, .3f, .5f).Bobs(0, 70, 1.5f, .5f),
        Pic("💦", 130, -20, 200),
        Friend(horse, 450, Pose.Laugh, .95f, -350),
        Friend("mouse", -435, Pose.Clap, 1.05f, -390).Feels(Feeling.Happy),
        Friend("rabbit", 750, Pose.Clap, .95f, -410).Feels(Feeling.Happy),
        Friend("fox", -720, Pose.Clap, 1.1f, -430).Feels(Feeling.Happy),
        Friend("pip", -85, Pose.Sing, 1, -390).Feels(Feeling.Happy),
        Pic("campfire", 175, -290, 340));

    /// <summary>
    /// The boat comes in two pieces with Fox between them, so that he sits in it and not before it.
    /// The fish rises from .1 to .6, and its second move takes over at .6 and ends at 1.5. The
    /// splash and its sound come at 1.4, close to where it lands, just before it is down. The swell
    /// is last and covers the water line.
    /// </summary>
    static Node BackToTheSea() => View(Place.Sea, 1.3f, 0, 60,
        Stretched("scenery/sea", 0, -300, 2100, 460),
        Near("rowing boat", -380, -290, 960),
        Friend("fox", -430, Pose.Cheer, 1.15f, -330).Feels(Feeling.Happy).Looks(8, 0),
        Near("rowing boat front", -380, -290, 960),
        Pic(Fish, -60, 200, 400).Moves(260, 270, .1f, .5f).Turns(-50, .5f, .8f).Moves(520, -60, .6f, .9f),
        Pic("💦", 540, -230, 330).Comes(1.4f).Sounds("fx:splash", 1.4f),
        Near("swell", 0, -500, 2300));

    /// <summary>
    /// The single grape leaves the bunch at .2, climbs to 380 by .6 and then drops to (-135, -95)
    /// by 1.1, where Fox holds his mouth open. If Fox is moved or resized, that last point has to
    /// follow him.
    /// </summary>
    static Node OneForFox() => View(Place.Island, 1.7f, 300, 0,
        Friend("fox", -190, Pose.Mouth, 1.8f, -760).Feels(Feeling.Hungry).Looks(8, -8),
        Friend("pip", 560, Pose.Cheer, 1.2f, -440).Looks(-8, 0),
        Pic(TheGrapes, 560, 270, 430).Wobbles(8, .5f).Wobbles(8, 1.3f),
        Oval(420, 230, 84, 84, "#A77BE8", "#5E3AA8").Moves(210, 380, .2f, .4f).Moves(-135, -95, .6f, .5f));

    // He has a ring, and a guest.
    static Node HorseSwims() => View(Place.Beach, Mood.Evening, 1.6f, 0, 200,
        AsOne(
            Friend(horse, 0, Pose.Laugh, 1.1f, -470),
            Friend("pip", 10, Pose.Cheer, .5f, 190).Feels(Feeling.Laughs),
            Pic("🛟", 0, -320, 560)).Bobs(0, 40, .3f, .5f).Bobs(0, 40, 1.4f, .5f),
        Stretched("scenery/sea", 0, -480, 2100, 420),
        Near("swell", 0, -330, 2300));

    /// <summary>
    /// The pool reaches from -60 to 900, so both the little ice cream that is left and the ant
    /// stand in it.
    /// </summary>
    static Node AllMelted() => View(Place.Beach, Mood.Evening, 1.8f, -400, 100,
        Friend("fox", -230, Pose.Shrug, 1.7f, -640).Feels(Feeling.Sad).Looks(8, 8),
        Pool(420, -330, 960, cream),
        Pic(IceCream, 290, -190, 300),
        Friend("🐜", 640, Pose.Cheer, 1.2f, -360));

    /// <summary>
    /// Already night, like ByTheFire, while the two views before it are still in the evening. Fox
    /// is turned to the right because the fire burns on that side of him.
    /// </summary>
    static Node JuiceForAll() => View(Place.Beach, Mood.Night, 1.4f, 0, 40,
        Pic("soft light", 0, -150, 1500),
        Friend(horse, 560, Pose.Hold, .95f, -360, Juice),
        Friend("fox", -560, Pose.Drink, 1.15f, -420, Juice).FacingRight(),
        Friend("pip", -220, Pose.Drink, .95f, -380, Juice),
        Pic("campfire", 130, -270, 330));
}
