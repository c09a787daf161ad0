/*
 * Shows a conversation about Dad's giant pancake and a ten-page quiz in which Bear's hat of
 * pancakes grows. For the quiz, Asked joins a question picture from OnATable or AtWork to the
 * scene that follows it, and both pictures get their things from Look. Nothing counts the hat
 * while the quiz runs: each page passes its own number of pancakes to Bear, so the order of the
 * pages and those numbers belong together. The smaller helpers place their parts from an x and
 * from Ground, with y growing upwards, so that other scenes of the lesson can use them too.
 */
namespace Kestova.Camps;

// Whoever throws a pancake, it lands on Bear's head, and his hat gets taller and taller.
public sealed partial class C7_L16
{
    /// <summary>
    /// Stacks the pancakes that have already landed and, if isHit, lets one more fly in from the
    /// right and stop on top. With pancakes at 3 and isHit, three lie still at steps 0 to 2 and the
    /// flying one ends at step 3, so pancakes is the count before the hit.
    /// </summary>
    static Node Bear(float x, Pose pose, int pancakes, float size = .85f, bool isHit = false)
    {
        // The hat begins at the top of his head, which follows his size: at 1.05 it is 635.25
        // above Ground, at .8 only 484. The step of 27 for each pancake doesn't shrink with him.
        var top = Ground + size * 605;
        // Even pancakes lie 5 to the left and odd ones 5 to the right, so the pile looks uneven.
        // Without a hit the last entry is null and adds nothing.
        return AsOne(
        [
            Friend("bear", x, pose, size).Feels(isHit ? Feeling.Surprised : Feeling.Friendly),
            .. Enumerable.Range(0, pancakes).Select(i => Pic(Pancake, x + (i % 2 * 2 - 1) * 5, top + i * 27, 250 * size)),
            isHit ? Pic(Pancake, x + 700, 620, 250 * size).Moves(x, top + pancakes * 27, .1f, .8f).Turns(-360, .1f, .8f) : null,
        ]);
    }

    // Jun holds the jug, and the milk runs into the bowl, or beside it.
    static Node Pours(float x, float size = .9f, bool isBeside = false) => AsOne(
        Friend("jun", x + 130, Pose.Point, size),
        Box(x - 118 * size, Ground + 165 * size, 26 * size, 250 * size, 12, "#FFFFFF", "#DCEBFA"),
        Pic(Jug, x - 50 * size, Ground + 310 * size, 230 * size).Turned(-38),
        isBeside ? Oval(x - 150, Ground, 420 * size, 90 * size, "#FFFFFF", "#DCEBFA") : Pic(Bowl, x - 120 * size, Ground + 90 * size, 230 * size));

    /// <summary>Mei stirs, and the eggs and the flour are beside her bowl.</summary>
    static Node Mixes(float x, Feeling feels = Feeling.Happy) => AsOne(
        Friend("mei", x, Pose.Stand, .95f).Feels(feels), Board(x, 460), Pic("🥚", x - 185, -195, 80), Pic("🥚", x - 130, -200, 80), Pic(Flour, x + 160, -165, 150), Stirred(x, -120, 270));

    /// <summary>
    /// The width is the caller's choice: Mixes needs 460, because its outer egg at x - 185 would
    /// hang over the end of a table of 380.
    /// </summary>
    static Node Board(float x, float width = 380) => Table(x, Ground, width, 110);

    // Who does it, or the thing as it stands on a table.
    static Node Look(string what, float x, string cook = "fox") => what switch
    {
        "mix" => Mixes(x),
        // Wherever he stands, he looks at the jug.
        "pour" => AsOne(Pours(0, .85f)).At(x - 60, 0),
        "turn over" => Tosses(cook, x, .85f),
        "egg" => Lies("🥚", x, 360),
        "lemon" => Lies("🍋", x, 360),
        "milk" => Lies("🥛", x, 370),
        "flour" => Lies(Flour, x, 420),
        _ => Lies(Pan, x, 420).Shining(),
    };

    /// <summary>
    /// The middle is raised by .47 of the size, a little less than half, so things of different
    /// sizes stand on nearly the same line: a size of 360 gives y -155.8, and 420 gives -127.6.
    /// </summary>
    static Node Lies(Sprite what, float x, float size) => Pic(what, x, -325 + size * .47f, size).Floating();

    /// <summary>Four things on a table, and behind it somebody who knows one of them.</summary>
    static Node OnATable(Place place, Mood hour, Node who, params string[] four)
    {
        // The things go to the side where who isn't. With who at -660 side is 1 and they are at
        // -270, 70, 410 and 750; with who at 660 the signs turn round. An x of 0 counts as the
        // right.
        var side = who.Position.X < 0 ? 1 : -1;
        // Each thing is made at x 0 and only then shrunk and moved, so the shrinking can't shift
        // it sideways. Fewer than four words work as well, as V4 shows with three. Look has no
        // case of its own for "pan": it comes out of the last arm, as would a word that Look
        // doesn't know.
        return View(place, hour, 1.35f, -side * 250, 60, [
            who, TableEdge(-275, side > 0 ? "#FF9F9F" : "#8FD3F5"), .. SideBySide(12, 170).Select(x => Box(x, -450, 85, 310, 0, "#FFFFFF50")),
            .. four.Select((what, i) => (what, X: side * (i * 340 - 270))).Select(thing => Spot(thing.what, thing.X, -150, 330, 380, AsOne(Look(thing.what, 0)).Sized(.78f).At(thing.X, -70), [])),
        ]);
    }

    /// <summary>Three friends at work.</summary>
    static Node AtWork(Place place, Mood hour, params string[] three) => View(place, hour, 1.25f, 0, 40,
        three.Zip(SideBySide(3, 590), (what, x) => Spot(what, x, -60, 560, 600, Look(what, x, place switch { Place.Garden => "rabbit", Place.Restaurant => "panda", _ => "fox" }), []))).Bare(Furnishing.Fire);

    /// <summary>
    /// The answer has to be one of the words given to the picture in three, spelt the same, and the
    /// line must not say it. QuestionPage takes the picture before the reply, the other way round
    /// from here.
    /// </summary>
    static QuestionPage Asked(string line, string answer, string reply, Node three, Node then) => new QuestionPage(line, answer, three, reply).Then(then);

    public Node V7()
    {
        // One that has taken all the flour hangs over the edge of its pan.
        static Node Giant(float x, float y, float width) => AsOne(Pic(Pan, x + width * .2f, y - 20, width * .8f).Turned(42), Pic(Pancake, x, y + 10, width * .82f));
        // The first picture has no words; after it each entry is a speaker, with a feeling after a
        // space if there is one, then the line and its picture. The six thin pancakes at the start
        // are as many as Dad orders at the end. In a Giant of 1300 the pan is moved 260 to the
        // right, so the pancake sticks out on the left.
        return TalkInPictures(
            View(Place.Kitchen, Mood.Evening, 1.4f, Friend("dad", -560, Pose.Laugh, 1.1f), Friend("mum", 560, Pose.Laugh, 1.1f), Friend("pip", 0, Pose.Cheer, 1), TableEdge(-235, "#8FD3F5"), AsOne(SideBySide(6, 290).Select(x => Flatly(Pancake, x, -205, 250)))),
            ("mum surprised", "What is that smell?", View(Place.Kitchen, Mood.Evening, 1.6f, 200, Friend("mum", -230, Pose.Nose, 1.3f, -420), Pic("smoke", 460, 130, 620).Moves(230, 160, 0, 3))),
            ("dad happy", "Pancakes! I never need a book.",
                View(Place.Kitchen, Mood.Evening, 1.2f, Friend("dad", 200, Pose.Stand, 1.15f).Feels(Feeling.Proud), Table(200, Ground, 640, 150), Pic("🥚", -20, -150, 100), Pic(Flour, 430, -95, 220),
                    Stirred(200, -54, 340), Pic("📕", -620, -20, 240).Turned(12), Pic("🗑️", -620, -210, 330))),
            ("mum", "How much flour is in them?", View(Place.Kitchen, Mood.Evening, 1.3f, -100, Friend("mum", -480, Pose.Think, 1.1f), AsOne(SideBySide(3, 260).Select((x, i) => Pic(Flour, 360 + x, -210, 280).Turned(i == 1 ? 0 : 80))), Pic(Flour, 360, 30, 260))),
            ("dad proud", "All of it.", View(Place.Kitchen, Mood.Evening, 1.5f, Friend("dad", 0, Pose.Cheer, 1.05f, -200).Meant(), Giant(0, -230, 1300))),
            ("mum worried", "Turn it over, Dad!", View(Place.Kitchen, Mood.Evening, 1.4f, 200, Friend("mum", 620, Pose.Shout, 1.05f), Giant(-230, -230, 1000), Pic("smoke", -420, 130, 330), Pic("smoke", 0, 200, 260))),
            ("dad effort", "I can't. It's heavy.", View(Place.Kitchen, Mood.Evening, 1.2f, -100, Friend("dad", 330, Pose.Pull, 1.1f, holds: Pancake), Giant(-400, -230, 1000), Friend("pip", 720, Pose.Cheer, .8f))),
            ("pip happy", "Look, the cat likes it!", View(Place.Kitchen, Mood.Evening, 1.7f, 0, 40, Giant(0, -230, 1300), Friend("🐈", 0, Pose.Sleep, 1.4f, -220), Friend("pip", 730, Pose.Point, .8f, -330))),
            ("dad shy", "Good evening. Six pancakes, please. Yes, the thin ones.", View(Place.Kitchen, Mood.Evening, 1.5f, Friend("dad", -200, Pose.Phone, 1.25f, -420), Friend("mum", 530, Pose.Laugh, 1.05f))));
    }

    public Node V8()
    {
        // With each answer one more pancake lands there.
        static Node Hit(Place place, Mood hour, int pancakes, float x, params IEnumerable<IPiece?> with) => Close(place, hour, [.. with, Bear(x, Pose.Shoulders, pancakes, pancakes < 5 ? 1.05f : .8f, isHit: true)]);
        // The numbers given to Hit run from 0 to 9 in page order, and the last reply says "number
        // ten", so a page that is moved, added or removed means counting again. From 5 on Bear is
        // drawn at .8, which keeps the tenth pancake at 727 above Ground, lower than the fifth at
        // 743.25. Question and reply share place and hour.
        var quiz = AskOnPages(Place.Meadow, "bear",
            Asked("It comes from a hen, and we need two.", "egg", "Thank you, hen! Oh, what's on my head?", OnATable(Place.Farm, Mood.Day, Friend("owl", -660, Pose.Think, 1.1f), "flour", "egg", "pan", "milk"),
                Hit(Place.Farm, Mood.Day, 0, -560, Friend("🐔", 160, Pose.Cheer, 1.5f), Pic("🥚", 560, -220, 300), Pic("🥚", 760, -250, 260))),
            Asked("The top of the pancake is still white. What do you do now?", "turn over", "Up, round and down … on my head!", AtWork(Place.Kitchen, Mood.Day, "pour", "turn over", "mix"),
                Hit(Place.Kitchen, Mood.Day, 1, 560, Tosses("fox", -400, 1.2f))),
            Asked("There's no bread without it, and no cake.", "flour", "Poof! Where has Fox gone?", OnATable(Place.Snow, Mood.Day, Friend("fox", 660, Pose.Think, 1.1f), "lemon", "egg", "flour", "milk"),
                Hit(Place.Snow, Mood.Day, 2, -600, Snowman("🐾🦊", 260, 740))),
            Asked("It's yellow, and it makes you pull a face.", "lemon", "Look at his face! He's all teeth.", OnATable(Place.Beach, Mood.Day, Friend("fox", -660, Pose.Clap, 1.1f), "lemon", "pan", "flour", "egg"),
                Hit(Place.Beach, Mood.Day, 3, 560, Friend("fox", -330, Pose.Eat, 1.45f, holds: "🍋").Feels(Feeling.Sour))),
            Asked("Runners carry it on Pancake Day.", "pan", "Run, Rabbit! Your pancake is up here.", OnATable(Place.Street, Mood.Evening, Friend("rabbit", 660, Pose.Clap, 1.1f), "egg", "milk", "pan", "lemon"),
                Hit(Place.Street, Mood.Evening, 4, -560, Runner("rabbit", 160, 1.3f).Moves(330, Ground, 0, 3))),
            Asked("An egg, a bowl and a spoon: what do you do?", "mix", "Mei is mixing, and I'm getting wet.", AtWork(Place.Garden, Mood.Evening, "turn over", "mix", "pour"),
                Hit(Place.Garden, Mood.Evening, 5, 620, Mixes(0).Sized(1.45f).At(-200, 155), Pic("💦", 300, 60, 330).Comes(.4f))),
            Asked("It's white, and the cow gives it to us.", "milk", "She has brought it herself. How nice!", OnATable(Place.Farm, Mood.Evening, Friend("mouse", -660, Pose.Think, 1.1f), "lemon", "egg", "milk", "flour"),
                Hit(Place.Farm, Mood.Evening, 6, -560, Friend("🐄", 160, Pose.Cheer, 1.4f), Pic("🥛", 640, -150, 460))),
            Asked("Slowly, or the milk lands on the floor!", "pour", "Stop, Jun! That's my other shoe.", AtWork(Place.Restaurant, Mood.Night, "pour", "mix", "turn over"),
                Hit(Place.Restaurant, Mood.Night, 7, -480, Pours(100, 1.3f, isBeside: true))),
            Asked("Crack it, but not on your trousers!", "egg", "Hello, little one! You aren't breakfast.", OnATable(Place.CampSite, Mood.Night, Friend("jun", 660, Pose.Think, 1.1f), "egg", "milk", "lemon", "flour"),
                Hit(Place.CampSite, Mood.Night, 8, -500, Pic("🐣", 260, -40, 700).Wobbles(9, .1f))),
            Asked("It gets hot on the fire and says sss.", "pan", "Sss! And here comes number ten.", OnATable(Place.CampSite, Mood.Night, Friend("panda", -660, Pose.Listen, 1.1f), "flour", "lemon", "pan", "egg"),
                Hit(Place.CampSite, Mood.Night, 9, -480, Fire(260, 800), Flatly(Pancake, 260, 150, 360).Leaves(.1f))));
        // The counter needs the CardQuizPart that the finished quiz carries; the exclamation mark
        // only quiets the compiler and checks nothing. Zip stops at the shorter list, so a sixth
        // friend also needs a sixth place. Whoever gets an x of exactly 0 dances.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, View(Place.Street, Mood.Night, 1.2f, 0, 40, [new Confetti(),
            .. new[] { "fox", "mei", "bear", "rabbit", "pip" }.Zip(SideBySide(5, 370), (who, x) => Friend(who, x, x == 0 ? Pose.Dance : Pose.Clap, 1, wears: Pancake))]))
            .Ends("bear", "No more, please! Now everybody has a hat.");
    }
}
