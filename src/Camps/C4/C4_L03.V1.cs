/*
 * Builds the garden party in which four cats are first told about and then looked for by tapping.
 * One index runs through nine steps: four told lines, then five questions. The spoken lines, the
 * hours, the cats' positions and the pages that fill the stage are separate lists in that same
 * order, so a step added to one has to be added to the others too. V1 makes the cats and the quiz
 * part first and joins them afterwards, because the scene connects each cat to the part's
 * callback. The lower methods draw the pages and what is found on them.
 */
namespace Kestova.Camps;

// Every cat at the party has found a basket, and a frog does the same with a bucket.
public sealed partial class C4_L03
{
    public Node V1()
    {
        // The box of a cat and the things in it are both given in stage coordinates: the cat on
        // the basket has her box at x -330, and her basket and she herself are at -330 too.
        // Whoever moves one here has to move the other by the same amount.
        Node on = Cat("on", -330, -30, 330, 480, Closed(-330, -160, 320), Friend("black cat", -330, Pose.Sit, .85f, -58)),
            inside = Cat("in", 700, -150, 440, 560, Basket("red", 700, -230, 470, Sitter("white cat holds", 700, -230, 470))),
            under = Cat("under", 285, -190, 400, 400, Under(270, -195, 360)),
            over = Cat("over", 90, 200, 330, 500, Basket("blue", 100, -25, 220), Flying(70, 190, 310));
        (Node Cat, string Line)[] cats =
        [
            (on, "The cat is on the basket."),
            (inside, "The cat is in the basket."),
            (under, "The cat is under the basket."),
            (over, "The cat is over the basket. She can fly!"),
        ];
        // One constant is both shown and spoken, so text and voice can't drift apart.
        const string guide = "So many cats! Now you can tap them.";
        // Four cats give 3 here, the index of the last told line. The answers begin after it:
        // entry 0 of answerList belongs to step 4, and entry 4 to step 8. They are names of cats,
        // so "cat under" is spelled just as Cat makes it.
        var part = new C4_L03_V1
        {
            click_guide_str = guide,
            clickguide = Spoken(guide, "mei"),
            rightAudio = "fx:right",
            introSectionCount = cats.Length - 1,
            answerList = [CatIn, CatOver, CatOn, "cat under", CatIn],
        };
        // The order of the cats array decides steps 0 to 3. The questions are steps 4 to 8 and ask
        // for in, over, on, under and in again, which is the order of answerList.
        Tell(part,
        [
            .. cats.Select(c => c.Line),
            "Tap the cat in the basket.",
            "Tap the cat over the basket.",
            "Tap the cat on the basket.",
            "And where is the cat under the basket?",
            "One cat is tired. She's in the basket.",
        ]);
        // Who is told about, or found, has a page of her own.
        var pages = Later(WithEachQuestion(AtTheParty())).Fill();
        // The four cats share one node with the pages of all nine steps. A cat therefore needs no
        // page number of her own, as the step decides what is seen.
        foreach (var (cat, _) in cats) cat["right"].Add(AsOne(new ComesAlive { Does = pages, Stays = false }));
        // Step 0 is about the cat on the basket, and nobody has tapped anything yet, so she is
        // shown as right by hand.
        on["right"].Show();
        // It goes on until the lights are on.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night, Mood.Night];
        // Two of them change places while they are looked for.
        void Goes(Node cat, float there) => cat.Add(new MovesWithQuestions { At = [.. hours.Select((_, i) => (Vector2?)(i is 5 or 6 or 8 ? cat.Position with { X = there } : cat.Position))] });
        // At steps 5, 6 and 8 these two swap sides: the cat on the basket is at 690 instead of
        // -330, and at step 7 she is back. Only X changes, so each keeps her own height.
        Goes(on, 690);
        Goes(inside, -310);
        // One garden for each step, so the light follows the index: day for 0 to 3, evening for 4
        // and 5, night for 6 to 8.
        var party = WithEachQuestion(hours.Select(hour => Garden(hour, 1, 0, 0))).Fill();
        var table = Pic("garden table", 100, -190, 620);
        // The grass is made once for each hour as well. A single version would stay in daylight
        // while the garden grows dark.
        var grass = WithEachQuestion(hours.Select(hour => AsOne(Grass(-330, -290, 460, hour), Grass(250, -350, 620, hour), Grass(700, -425, 620, hour))));
        party.Lowered = table.Lowered = true;
        // The pages come last in the list, so that an open one covers the cats, the table and mei.
        return On(Place.Garden, Scene(part,
        [
            .. cats.Select(c => c.Cat.Calls(part.buttonCallBack).With(new OpensWithQuestions())),
            grass,
            Friend("mei", -720, Pose.Clap, 1.25f, -480),
            party,
            table,
            pages,
        ]));

        // The name made here is the one that answers refer to: "under" becomes "cat under".
        static Node Cat(string where, float x, float y, float width, float height, params Node[] who) => Playing($"cat {where}", x, y, width, height, AsOne(who), AsOne());
    }

    /// <summary>
    /// Only night adds something: for each x there are two pictures at the same spot, the second
    /// with " lights" in its name. They go before the caller's pieces, which are thus drawn over
    /// them. At other hours the pieces pass through unchanged.
    /// </summary>
    static Node Garden(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> there) => View(Place.Garden, hour, zoom, x, y,
        hour == Mood.Night ? [.. SideBySide(2, 960).SelectMany(x => new[] { "", " lights" }.Select(part => Pic($"scenery/fairy lights{part}", x, 330, 980))), .. there] : there);

    // First as they are told about, then as they are asked for.
    static Node[] AtTheParty() =>
    [
        Garden(Mood.Day, 1.4f, -200, 100,
            Pic("garden table", 620, -110, 620),
            Pic("🎂", 620, 70, 270),
            Closed(-60, -140, 500),
            Friend("black cat", -60, Pose.Cheer, 1.25f, -8),
            Frog("on", -560, -240),
            Pic("🎁", 310, -270, 190),
            Grass(-560, -325, 420),
            Grass(40, -350, 1000),
            Snail(500, -340, .6f),
            Grass(640, -345, 700),
            Pic("scenery/wildflowers", -800, -390, 460).Mirrored().Floating()),
        Garden(Mood.Day, 1.5f, 300, 60,
            Basket("red", 200, -260, 980, Sitter("white cat holds", 200, -260, 980)),
            Frog("in", -470, -250),
            Grass(-440, -335, 560),
            Snail(-780, -330, .5f),
            Pic("scenery/wildflowers", -850, -400, 480).Mirrored(),
            Pic("🦋", 760, 200, 170).Bobs(-40, 40, at: .1f),
            Pic("scenery/wildflowers", 800, -380, 560)),
        Garden(Mood.Day, 1.7f, 0, 260,
            Under(-120, -10, 800),
            Frog("under", 590, -240),
            Grass(590, -368, 420),
            Grass(-120, -375, 1100),
            Snail(-640, -335, .65f).FacingRight(),
            Pic("scenery/wildflowers", -850, -400, 480).Mirrored()),
        Garden(Mood.Day, 1.8f, 0, -420,
            Pic("scenery/cloud", -620, 40, 620),
            Pic("garden table", 0, -560, 1900),
            Basket("blue", 20, -230, 300),
            Flying(0, 120, 500),
            Frog("over", 560, -240),
            Pic("🧁", -340, -240, 190),
            Snail(-560, -330, .8f).FacingRight()),
        Garden(Mood.Evening, 1.4f, -100, 100,
            Basket("red", 330, -210, 740, Sitter("white cat waves", 330, -210, 740)),
            Friend("mei", -400, Pose.Kneel, 1.9f, -470).Looks(9),
            Pic("🎁", 800, -290, 240),
            Snail(800, -185, .6f),
            Grass(780, -390, 520, Mood.Evening)),
        Garden(Mood.Evening, 1.5f, 0, -220,
            Basket("blue", 60, -430, 900),
            Friend("red bird", 400, Pose.Cheer, .75f, -290),
            Flying(-40, 90, 540)),
        Garden(Mood.Night, 1.5f, 200, 60,
            Closed(360, -230, 600),
            Friend("black cat", 360, Pose.Sit, 1.5f, -76),
            // It has got there.
            Pic("🧁", -330, -180, 400),
            Snail(-340, -20, .9f).FacingRight(),
            Grass(-330, -350, 800, Mood.Night)),
        Garden(Mood.Night, 1.6f, -300, 160,
            Hatted(-60, -50, 720),
            Pic("🎁", -560, -250, 260),
            Friend("🐌", -560, Pose.Sleep, .7f, -140, wears: "party hat").FacingRight(),
            Grass(-260, -355, 1300, Mood.Night),
            Friend("mei", 640, Pose.Laugh, 1.7f, -560)),
        Garden(Mood.Night, 1.4f, 300, 100,
            Pic("red basket inside", 0, -230, 1100).Floating(),
            Pic("white cat sleeps", 0, 190, 660),
            Pic("red basket", 0, -230, 1100),
            Pic("💤", 360, 330, 170)),
    ];

    // It wants some cake, too, and has dressed for the party.
    static Node Snail(float x, float y, float size) => Friend("🐌", x, Pose.Stand, size, y, wears: "party hat");

    /// <summary>
    /// What comes later in AsOne is drawn over what comes before, so for "in" the bucket follows
    /// the frog and covers part of it. A word other than on, in and under takes the last case,
    /// which serves "over".
    /// </summary>
    static Node Frog(string where, float x, float y)
    {
        // The height is counted from the y given to Frog. For "under" at y -240 the frog lies at
        // -250, and the bucket is lifted to -178 and tipped over it.
        Node Bucket(float up, float turn = 0) => Pic("🪣", x, y + up, 190).Turned(turn);
        return where switch
        {
            "on" => AsOne(Bucket(0, 180), Pic("frog sits", x, y + 150, 210)),
            "in" => AsOne(Pic("frog waves", x, y + 90, 230), Bucket(0)),
            "under" => AsOne(Pic("frog lies", x, y - 10, 230), Bucket(62, 160)),
            _ => AsOne(Bucket(0), Pic("frog jumps", x, y + 210, 230)),
        };
    }
}
