/*
 * Builds a closing quiz of ten pages: a clue stands on the stage, a word is chosen from three, and
 * Jun then appears living out that word. V9 hands the pages to AskOnPages, adds a counter and a
 * last page, and lets Jun have the last word. Nine pages come from Tries and one from Clouds, and
 * both give Reads the opening page together with the pieces that follow it. What has to leave the
 * stage is named by an Instead piece, which must point at the very node put on the page.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Jun tries on whatever is found: one job after the other fills the stage.
public sealed partial class C10_L12
{
    /// <summary>
    /// The sprite straight after the pose is held, not worn: Jun(Pose.Walk, "🧳") carries the
    /// suitcase, while a hat has to be passed by name as wears.
    /// </summary>
    static Node Jun(Pose pose, Sprite? holds = null, Sprite? wears = null, float size = 1.2f, float x = -60) => Friend("jun", x, pose, size, holds: holds, wears: wears);

    /// <summary>
    /// In each call the answer is also one of the words, spelled alike, so change both together.
    /// Null entries in happens are passed on as they are.
    /// </summary>
    static QuestionPage Tries(Place place, string line, string answer, string reply, IReadOnlyList<string> words, Node clue, params IReadOnlyList<IPiece?> happens)
    {
        // Kept in a local because the page and its Instead piece need the same node. He must go,
        // since others come to his place at -620: the kitchen mouse stands at -600.
        var before = Jun(Pose.Think, x: -620);
        // The clue is cleared as one node, so a clue of several pictures has to be joined with
        // AsOne first.
        return Reads(line, answer, words, Page(place, before, clue), [new Instead { of = before }, new Instead { of = clue }, .. happens]) with { Reply = reply };
    }

    /// <summary>
    /// Neighbouring pages have their answer at different places among the three words: second,
    /// first, third, second and so on. Check this when a page is added or moved.
    /// </summary>
    public Node V9()
    {
        // By and WithCounter have to get this same instance, or the counter would hold a part the
        // scene was not built with.
        var part = new CardQuizPart();
        // The pages are made inside the lambda, but Everything() is a plain argument and is built
        // whenever V9 runs.
        return WithCounter(By(part, () => AskOnPages(Place.Street, "jun",
            Tries(Place.Space, "Who's going to float above us?", "astronaut", "Hello down there! Is it raining?", ["judge", "astronaut", "famous"],
                Pic("🚀", 40, -30, 680),
                Pic("🌏", -600, -190, 460), Jun(Pose.Fly, wears: "space-helmet").Bobs(0, 90, .1f).Bobs(0, 90, 1)),
            Tries(Place.Laboratory, "Whose friend is a computer?", "programmer", "It never forgets his birthday.", ["programmer", "travel", "dancer"],
                AsOne(Friend("robot", -160, Pose.Beckon, 1.1f), Pic("💻", 260, -200, 380), Pic("❤️", 60, 330, 200)),
                Jun(Pose.Type), Friend("robot", -620, Pose.Cheer, 1.1f), Pic("🎂", -320, -240, 230)),
            Tries(Place.Library, "Who says who's right?", "judge", "He heard both sides.", ["chef", "grow up", "judge"],
                AsOne(Friend("fox", -220, Pose.Shout, 1.1f), Pic("🥧", 40, -260, 230), Friend("zarir", 290, Pose.Shout, 1.1f)),
                Jun(Pose.PointUp, Gavel).Wearing("curly #F4F1EA"), Friend("fox", -690, Pose.Cheer, .9f), Friend("zarir", 330, Pose.Shoulders, .9f)),
            Tries(Place.Kitchen, "Whose hat is the tallest in the kitchen?", "chef", "A mouse could live under it.", ["dancer", "chef", "astronaut"],
                AsOne(Pic("🧢", -200, -260, 260), Pic("👒", 40, -240, 300), Pic("cooks-hat", 310, -40, 620)),
                Jun(Pose.Cook, wears: "cooks-hat", size: 1.05f), Friend("mouse", -600, Pose.Beg, 1.3f, wears: "cooks-hat")),
            Tries(Place.Theatre, "Who speaks with his feet?", "dancer", "His left foot tells the jokes.", ["dancer", "judge", "programmer"],
                AsOne(Pic("🩰", 60, -170, 480), Says("Ha ha!", 120, 230, 430)),
                Jun(Pose.Dance, wears: "🎀").Bobs(0, 70, .1f).Bobs(0, 70, .9f), Friend("bear", -600, Pose.Laugh, 1), Pic("🎶", -330, 330, 230).Comes(.2f)),
            Tries(Place.Street, "Everybody knows your name. What are you?", "famous", "May I have your photo, please?", ["travel", "because", "famous"],
                AsOne(Says("Jun! Jun!", -60, 330, 480), Friend("mouse", -180, Pose.Cheer, 1.4f), Friend("panda", 240, Pose.Cheer, 1.1f)),
                Scenic.Oval(-60, -330, 620, 130, "#E5484D", "#B8323A"), Jun(Pose.Wave, wears: "👑", size: 1.1f), Friend("mouse", -700, Pose.TakeAPhoto, 1.2f), Friend("panda", -430, Pose.TakeAPhoto, .85f)),
            Tries(Place.Airport, "New towns, new food, new friends! What do you do?", "travel", "Travel safely, and send us a card!", ["grow up", "travel", "judge"],
                Pic("🗺️", 60, -60, 640),
                Jun(Pose.Walk, "🧳").AtIt(), Pic("✈️", -640, 100, 430).Moves(-480, 340, .2f, 2)),
            Tries(Place.Bedroom, "One day you'll be as tall as Dad. What do you do?", "grow up", "Grow up slowly, please! We like you small.", ["grow up", "chef", "yet"],
                Friend("dad", 60, Pose.PointUp, 1.2f),
                Friend("dad", -600, Pose.Head, 1.05f).Feels(Feeling.Surprised), Jun(Pose.Cheer, size: .7f).Grows(1.75f, .2f, 1.2f)),
            Clouds(),
            Tries(Place.Park, "I don't know … Which word is missing?", "yet", "There's still a lot of time.", ["because", "dancer", "yet"],
                AsOne(Pic("cooks-hat", -220, -240, 280), Pic("space-helmet", 60, -220, 300), Pic(Gavel, 330, -230, 260), Pic("❓", 60, 160, 330)),
                Jun(Pose.Shrug, x: -260), Friend("snail", -660, size: 1.1f), Pic("❓", 60, 300, 260).Comes(.2f)))), part, Everything())
            .Ends("jun", "I'm going to be everything! One job for each day.");

        // He looks up, with the cap on already.
        static QuestionPage Clouds()
        {
            // Joined into one node, so that a single Instead clears Jun, both clouds and the
            // heart.
            var looks = AsOne(Jun(Pose.PointUp, wears: "peaked-cap", size: 1.3f, x: -480).Looks(8, 8), Pic("☁️", -60, 300, 430).Floating(), Pic("☁️", 300, 60, 480).Floating(), Pic("❤️", -230, 60, 170).Floating());
            // Tries doesn't fit here, for it would add a thinking Jun without the cap. Plane gets
            // no food, so its Take(1) yields nothing and no tray is drawn.
            return Reads("I'll be a pilot … I love clouds. Which word is missing?", "because", ["yet", "because", "famous"], Page(Place.Hills, looks),
                [new Instead { of = looks }, Pic("☁️", -760, -250, 420).Floating(), Plane("jun", "peaked-cap", .85f).At(-300, 40).Bobs(0, 50, .1f, .7f), Pic("☁️", 260, -260, 460).Floating(), Pic("❤️", -100, 380, 190).Floating().Comes(.3f)]) with { Reply = "And because the seats are small." };
        }

        // The five friends stand 350 to 400 apart, from x -740 to 780, so a sixth needs the others
        // moved.
        static Node Everything() => Page(Place.Hills,
            new Confetti(),
            Friend("fox", -740, Pose.Eat, .85f, holds: "🥄", wears: "cooks-hat"),
            Friend("owl", -350, Pose.PointUp, .85f, holds: Gavel).Wearing("curly #F4F1EA"),
            Friend("jun", 30, Pose.Jump, 1.05f, wears: "space-helmet"),
            Friend("bear", 430, Pose.Dance, .9f).Wears("🎀", 0),
            Friend("pip", 780, Pose.Sing, .85f).Wears("👑", 0));
    }
}
