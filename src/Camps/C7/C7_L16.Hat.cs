/*
 * Builds two quizzes and a picture dialogue about pancakes. Asked makes one question: it lays out
 * three things to choose from, through Hangs or Look, and adds the picture for the right answer.
 * V4 and V8 string such questions together, and V7 is a talk about one giant pancake. In V8 the
 * count passed to Bear rises with every question, so the pile on his head depends on the order of
 * the questions and not on any stored state.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever throws a pancake, it lands on Bear's head, and his hat gets taller and taller.
public sealed partial class C7_L16
{
    /// <summary>
    /// The argument pancakes counts those already lying there; the one that isHit sends flying is
    /// extra. Zero gives a bare head, and a negative count makes Enumerable.Range throw.
    /// </summary>
    static Node Bear(float x, Pose pose, int pancakes, float size = .85f, bool isHit = false)
    {
        // The top of his head grows with his size: at .85 it is 514.25 above the ground, at .82 it
        // is 496.1. The pile and the landing both start from here, so they stay on his head at any
        // size.
        var top = Ground + size * 605;
        // Each pancake lies 27 above the last and 5 to the left or right in turn, so the pile
        // looks uneven. The flying one ends at pancakes * 27, the next free place: with three at
        // 0, 27 and 54 it lands at 81. It comes last in the list and so lies on top, and its turn
        // takes just as long as its flight.
        return AsOne(
        [
            Friend("bear", x, pose, size).Feels(isHit ? Feeling.Surprised : Feeling.Friendly),
            .. Enumerable.Range(0, pancakes).Select(i => Pic(Pancake, x + (i % 2 * 2 - 1) * 5, top + i * 27, 250 * size).Floating()),
            isHit ? Pic(Pancake, x + 700, 620, 250 * size).Floating().Moves(x, top + pancakes * 27, .1f, .8f).Turns(-360, .1f, .8f) : null,
        ]);
    }

    // Jun holds the jug, and the milk runs into the bowl, or beside it.
    static Node Pours(float x, float size = .9f, bool isBeside = false) => AsOne(
        Friend("jun", x + 130, Pose.Point, size),
        Box(x - 118 * size, Ground + 165 * size, 26 * size, 250 * size, 12, "#FFFFFF", "#DCEBFA"),
        Pic(Jug, x - 50 * size, Ground + 310 * size, 230 * size).Floating().Turned(-38),
        isBeside ? Oval(x - 150, Ground, 420 * size, 90 * size, "#FFFFFF", "#DCEBFA") : Pic(Bowl, x - 120 * size, Ground + 90 * size, 230 * size));

    /// <summary>Mei stirs, and the eggs and the flour are beside her bowl.</summary>
    static Node Mixes(float x, Feeling feels = Feeling.Happy) => AsOne(
        Friend("mei", x, Pose.Stand, .95f).Feels(feels), Board(x, 460), Pic("🥚", x - 185, -195, 80), Pic("🥚", x - 130, -200, 80), Pic(Flour, x + 160, -165, 150), Stirred(x, -120, 270));

    /// <summary>
    /// Fixes the ground line and the height of 110, so that a caller chooses only the place and the
    /// width.
    /// </summary>
    static Node Board(float x, float width = 380) => Table(x, Ground, width, 110);

    // Each as large as a third of the stage.
    static Node Look(string what, float x) => what switch
    {
        "mix" => Stirred(x, -110, 560),
        "pour" => Pic(Pour, x, -20, 580).Floating(),
        "turn over" => Pic(TurnOver, x, -70, 500).Floating(),
        "egg" => Lies("🥚", x, 270),
        "lemon" => Lies("🍋", x, 330),
        "milk" => Lies("🥛", x, 400),
        "flour" => Lies(Flour, x, 470),
        _ => Flatly(Pan, x + 30, -230, 580),
    };

    /// <summary>
    /// Sets the middle a little less than half the size above -330, so large and small things rest
    /// on the table alike. The egg of 270 has its middle at -203.1 and its lower edge near -338;
    /// the flour of 470 has -109.1 and -344.
    /// </summary>
    static Node Lies(Sprite what, float x, float size) => Pic(what, x, -330 + size * .47f, size).Floating();

    // It looks as it does after an hour of baking.
    static Node KitchenTable() => AsOne(
        Box(0, -430, 2000, 330, 20, "#FFE9C4", "#E8BE85"), Oval(-330, -330, 420, 44, "#FFFFFFC0"), Oval(420, -350, 300, 34, "#FFFFFFB0"), Oval(40, -312, 150, 22, "#FFE7A8"),
        Pic("🥄", -880, -300, 150).Floating().Turned(60));

    // Each on its hook, with its handle up.
    static Node Hangs(string what, float x) => AsOne(
        Pill("hook", x, 235, 26, 110, "#8A93A8"),
        Pic(what switch { "pan" => Pan, "spoon" => "🥄", _ => "🍴" }, x, what == "fork" ? 20 : -20, what == "pan" ? 560 : 440).Floating().Turned(what == "fork" ? 180 : 135));

    /// <summary>
    /// Zoom and shift come from the length of the question, so the view varies but is the same each
    /// time: 36 letters and signs give 1.2 and -90, and rewording a question can move its kitchen.
    /// A spoon among the three swaps the table for a wall with hooks. Hangs draws all but pan and
    /// spoon as a fork, so the spoon should come only with those two. Look draws a pan for any name
    /// it doesn't know. Zip stops at the shorter list, so a fourth choice would be dropped.
    /// </summary>
    static QuestionPage Asked(Mood hour, string line, string answer, string reply, string[] three, Node then) => new QuestionPage(line, answer,
        View(new(Place.Kitchen, hour), 1.2f + line.Length % 3 * .25f, line.Length % 5 * 90 - 180, 40, [
            .. three.Contains("spoon") ? new[] { Box(0, 60, 1800, 820, 30, "#FBE6C6", "#EFCB9B"), Box(0, 270, 1640, 40, 20, "#B97F45", "#8F5C38") } : [KitchenTable()],
            .. three.Zip(SideBySide(3, 610), (what, x) => Spot(what, x, -70, 560, 600, three.Contains("spoon") ? Hangs(what, x) : Look(what, x), [])),
        ]).Bare(), reply).Then(then);

    /// <summary>
    /// Only the first question offers a spoon, so only there do the things hang on the wall. For
    /// the milk, isBeside puts a puddle where the bowl would be.
    /// </summary>
    public Node V4() => AskOnPages(Place.Restaurant, "bear",
        Asked(Mood.Day, "It hangs on the wall, and it gets very hot.", "pan", "One egg for the pan, please!", ["spoon", "pan", "fork"],
            Close(Place.Restaurant, Hot(260, -200, 860), Group("egg", 140, 600, 0, 0, Oval(0, 0, 400, 190, "#FFFFFF", "#E9EEF6"), Oval(20, 16, 150, 84, "#FFD23F", "#FF9F2E")).Moves(140, -150, .1f, .6f), Friend("bear", -560, Pose.Clap, 1.3f).Feels(Feeling.Hungry))),
        Asked(Mood.Day, "The jug tips to one side. What do you do?", "pour", "Slowly! My shoe had enough milk.", ["turn over", "pour", "flour"],
            Close(Place.Kitchen, Friend("bear", -480, Pose.Knees, 1.3f).Feels(Feeling.Sad), Pours(230, 1.3f, isBeside: true))),
        Asked(Mood.Day, "Smoke! One side of the pancake is black! What must Bear do?", "turn over", "Hop! And the cat wants it, too.", ["mix", "pour", "turn over"],
            Close(Place.Restaurant, Friend("bear", -480, Pose.Hold, 1.25f, holds: Pan).Feels(Feeling.Surprised), Flies(-300, 60, 330, .1f, 330), Friend("🐈", 330, Pose.Jump, 1.4f, -240).Meant())),
        Asked(Mood.Day, "Take a spoon and go round and round.", "mix", "Round and round, till my arm is tired.", ["pan", "flour", "mix"],
            Close(Place.Room, Stirred(230, -60, 900), Friend("bear", -560, Pose.Shrug, 1.25f).Feels(Feeling.Tired), Pic("💦", 500, 330, 260).Floating().Comes(.4f))),
        Asked(Mood.Day, "It looks like snow, but it's dry and warm.", "flour", "Achoo! Who is this snowman?", ["flour", "pan", "turn over"],
            Close(Place.Kitchen, Snowman("🐾🦊", -160, 760), Pic(Flour, 560, -170, 420).Turned(-60))));

    public Node V7()
    {
        // Keeps the place and the height of the view the same, so the pictures of the talk differ
        // only in zoom and sideways shift.
        static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Kitchen), zoom, x, 40, with);
        // One that has taken all the flour hangs over the edge of its pan.
        static Node Giant(float x, float y, float width) => AsOne(Pic(Pan, x + width * .2f, y - 20, width * .8f).Turned(42), Pic(Pancake, x, y + 10, width * .82f));
        // The first picture opens the talk without words. After it each entry has a speaker, with
        // or without a feeling, a line and a picture. Giant comes before the cat in the list, or
        // the cat would sleep behind the pancake instead of on it.
        return TalkInPictures(
            Kitchen(1.2f, 0, Table(0, Ground, 1500, 300), Friend("dad", -560, Pose.Laugh, .9f), Friend("mum", 560, Pose.Laugh, .9f), Pic("🥞", 0, 60, 330), Friend("pip", 0, Pose.Cheer, .5f, -330)),
            ("mum surprised", "What is that smell?", Kitchen(1.6f, 200, Friend("mum", -230, Pose.Nose, 1.3f, -420), Pic("smoke", 460, 130, 620).Floating().Moves(230, 160, 0, 3))),
            ("dad happy", "Pancakes! I never need a book.", Kitchen(1.2f, 0, Friend("dad", 200, Pose.Stand, 1.15f).Feels(Feeling.Proud), Table(200, Ground, 640, 150), Pic("🥚", -20, -150, 100), Pic(Flour, 430, -95, 220), Stirred(200, -54, 340), Pic("📕", -620, -20, 240).Floating().Turned(12), Pic("🗑️", -620, -210, 330))),
            ("mum", "How much flour is in them?", Kitchen(1.3f, -100, Friend("mum", -480, Pose.Think, 1.1f), AsOne(SideBySide(3, 260).Select((x, i) => Pic(Flour, 360 + x, -210, 280).Turned(i == 1 ? 0 : 80))), Pic(Flour, 360, 30, 260).Floating())),
            ("dad proud", "All of it.", Kitchen(1.5f, 0, Friend("dad", 0, Pose.Cheer, 1.05f, -200).Meant(), Giant(0, -230, 1300))),
            ("mum worried", "Turn it over, Dad!", Kitchen(1.4f, 200, Friend("mum", 620, Pose.Shout, 1.05f), Giant(-230, -230, 1000), Pic("smoke", -420, 130, 330).Floating(), Pic("smoke", 0, 200, 260).Floating())),
            ("dad effort", "I can't. It's heavy.", Kitchen(1.2f, -100, Friend("dad", 330, Pose.Pull, 1.1f, holds: Pancake), Giant(-400, -230, 1000), Friend("pip", 720, Pose.Cheer, .8f))),
            ("pip happy", "Look, the cat likes it!", Kitchen(1.7f, 0, Giant(0, -230, 1300), Friend("🐈", 0, Pose.Sleep, 1.4f, -220), Friend("pip", 730, Pose.Point, .8f, -330))),
            ("dad shy", "Good evening. Six pancakes, please. Yes, the thin ones.", Kitchen(1.5f, 0, Friend("dad", -200, Pose.Phone, 1.25f, -420), Friend("mum", 530, Pose.Laugh, 1.05f))));
    }

    /// <summary>
    /// Question n passes n - 1, from 0 to 9, because Hit always adds the flying one. Move, add or
    /// remove a question and these numbers must be counted again, as must the ten in the last
    /// reply.
    /// </summary>
    public Node V8()
    {
        // With each answer one more pancake lands there.
        static Node Hit(Place place, int pancakes, params IEnumerable<IPiece?> with) => Close(place, [.. with, Bear(-640, Pose.Shoulders, pancakes, .82f, isHit: true)]);
        // Egg and pan are each asked twice, with other words and other choices. Mixes is built
        // around 0 and only then enlarged and moved, so that 300 is its real place on the stage.
        var quiz = AskOnPages(Place.Meadow, "bear",
            Asked(Mood.Day, "It comes from a hen, and we need two.", "egg", "Thank you, hen! Oh, what's on my head?", ["egg", "flour", "pan"],
                Hit(Place.Farm, 0, Friend("🐔", 100, Pose.Cheer, 1.5f), Pic("🥚", 520, -220, 300), Pic("🥚", 720, -250, 260))),
            Asked(Mood.Day, "One side of the pancake is brown. What must Bear do?", "turn over", "Up, round and down … on my head!", ["mix", "lemon", "turn over"],
                Hit(Place.Kitchen, 1, Pic("pancake", 260, 30, 760).Floating().Turns(360, .1f, 1.2f))),
            Asked(Mood.Day, "It looks like snow, and it makes you sneeze.", "flour", "Achoo! Where has Fox gone?", ["lemon", "flour", "egg"],
                Hit(Place.Shop, 2, Snowman("🐾🦊", 300, 740))),
            Asked(Mood.Day, "It's yellow and makes your mouth small.", "lemon", "Look at his mouth! It's gone.", ["lemon", "pan", "flour"],
                Hit(Place.Garden, 3, Friend("fox", 260, Pose.Eat, 1.45f, holds: "🍋").Feels(Feeling.Sour))),
            Asked(Mood.Day, "Runners carry it on Pancake Day.", "pan", "Run, Rabbit! Your pancake is up here.", ["egg", "milk", "pan"],
                Hit(Place.Street, 4, Friend("rabbit", 60, Pose.Run, 1.35f, holds: Pan).FacingRight().Walks(330, .1f))),
            Asked(Mood.Day, "An egg, a bowl and a spoon: what do you do?", "mix", "Mei mixes, and I get wet.", ["flour", "mix", "lemon"],
                Hit(Place.Room, 5, Mixes(0).Sized(1.45f).At(300, 155), Pic("💦", -160, 60, 330).Floating().Comes(.4f))),
            Asked(Mood.Day, "It's white, and the cow gives it to us.", "milk", "She brings it herself. How nice!", ["milk", "egg", "lemon"],
                Hit(Place.Farm, 6, Friend("🐄", 160, Pose.Cheer, 1.6f), Pic("🥛", 640, -150, 460))),
            Asked(Mood.Day, "Hold the jug with two hands. Slowly!", "pour", "Stop, Jun! That's my other shoe.", ["pan", "flour", "pour"],
                Hit(Place.Restaurant, 7, Pours(160, 1.3f, isBeside: true))),
            Asked(Mood.Evening, "Crack it, but not on your trousers!", "egg", "Hello, little one! You aren't breakfast.", ["turn over", "egg", "milk"],
                Hit(Place.Kitchen, 8, Pic("🐣", 260, -40, 700).Wobbles(9, .1f))),
            Asked(Mood.Evening, "It gets hot on the cooker and says sss.", "pan", "Sss! And here comes number ten.", ["pan", "lemon", "mix"],
                Hit(Place.Kitchen, 9, Hot(330, -180, 860), Flatly(Pancake, 230, -120, 470).Wobbles(7, .1f), Pic("smoke", 260, 190, 300).Floating().Comes(.3f))));
        // The quiz is kept in a variable because it is needed twice: as the scene and as the
        // source of its quiz part. Bear wears 10 here without isHit, which is the 9 of the last
        // question and the one that flew.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Page(Place.Street,
            Bear(0, Pose.Shoulders, 10), Friend("fox", -480, Pose.Beg, 1).Feels(Feeling.Hungry), Friend("rabbit", 460, Pose.Beg, 1).Feels(Feeling.Hungry), Friend("pip", 790, Pose.Beg, .9f).Feels(Feeling.Hungry)))
            .Ends("bear", "Please don't eat my hat!");
    }
}
