using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Jun tries on whatever is found: one job after the other fills the stage.
public sealed partial class C10_L12
{
    static Node Jun(Pose pose, Sprite? holds = null, Sprite? wears = null, float size = 1.2f, float x = -60) => Friend("jun", x, pose, size, holds: holds, wears: wears);

    static QuestionPage Tries(Place place, string line, string answer, string reply, IReadOnlyList<string> words, params IReadOnlyList<IPiece?> happens)
    {
        var before = Jun(Pose.Think, x: -560);
        return Reads(line, answer, words, Page(place, before), [new Instead { of = before }, .. happens]) with { Reply = reply };
    }

    public Node V9()
    {
        var part = new CardQuizPart();
        return WithCounter(By(part, () => AskOnPages(Place.Street, "jun",
            Tries(Place.Space, "Who's going to float above us?", "astronaut", "Hello down there! Is it raining?", ["judge", "astronaut", "famous"],
                Pic("🌏", -600, -190, 460), Jun(Pose.Fly, wears: "space-helmet").Bobs(0, 90, .1f).Bobs(0, 90, 1)),
            Tries(Place.Laboratory, "Whose friend is a computer?", "programmer", "It never forgets his birthday.", ["programmer", "travel", "dancer"],
                Jun(Pose.Type), Friend("robot", -620, Pose.Cheer, 1.1f), Pic("🎂", -320, -240, 230)),
            Tries(Place.Library, "Who says who's right?", "judge", "He heard both sides.", ["chef", "grow up", "judge"],
                Jun(Pose.PointUp, Gavel).Wearing("curly #F4F1EA"), Friend("fox", -690, Pose.Shout, .9f), Friend("zarir", -390, Pose.Shrug, .9f)),
            Tries(Place.Kitchen, "Whose hat is the tallest in the kitchen?", "chef", "A mouse could live under it.", ["dancer", "chef", "astronaut"],
                Jun(Pose.Cook, wears: "cooks-hat", size: 1.05f), Friend("mouse", -600, Pose.Beg, 1.3f, wears: "cooks-hat")),
            Tries(Place.Theatre, "Who speaks with his feet?", "dancer", "His left foot tells the jokes.", ["dancer", "judge", "programmer"],
                Jun(Pose.Dance, wears: "🎀").Bobs(0, 70, .1f).Bobs(0, 70, .9f), Friend("bear", -600, Pose.Laugh, 1), Pic("🎶", -330, 330, 230).Comes(.2f)),
            Tries(Place.Street, "Everybody knows your name. What are you?", "famous", "May I have your photo, please?", ["travel", "because", "famous"],
                Scenic.Oval(-60, -330, 620, 130, "#E5484D", "#B8323A"), Jun(Pose.Wave, wears: "👑", size: 1.1f), Friend("mouse", -700, Pose.TakeAPhoto, 1.2f), Friend("panda", -430, Pose.TakeAPhoto, .85f)),
            Tries(Place.Airport, "New towns, new food, new friends! What do you do?", "travel", "Travel safely, and send us a card!", ["grow up", "travel", "judge"],
                Jun(Pose.Walk, "🧳").AtIt(), Pic("✈️", -640, 100, 430).Moves(-480, 340, .2f, 2)),
            Tries(Place.Bedroom, "One day you'll be as tall as Dad. What do you do?", "grow up", "Grow up slowly, please! We like you small.", ["grow up", "chef", "yet"],
                Friend("dad", -600, Pose.Head, 1.05f).Feels(Feeling.Surprised), Jun(Pose.Cheer, size: .7f).Grows(1.75f, .2f, 1.2f)),
            Tries(Place.Hills, "I'll be a pilot … I love clouds. Which word is missing?", "because", "And because the seats are small.", ["yet", "because", "famous"],
                Pic("✈️", -260, 60, 820).Floating().Bobs(0, 50, .1f), Pic("☁️", -700, -180, 420), Pic("☁️", 120, -210, 460), Pic("❤️", 160, 330, 190).Comes(.3f)),
            Tries(Place.Park, "I don't know … Which word is missing?", "yet", "There's still a lot of time.", ["because", "dancer", "yet"],
                Jun(Pose.Shrug, x: -260), Friend("snail", -660, size: 1.1f), Pic("❓", 60, 300, 260).Comes(.2f)))), part, Everything())
            .Ends("jun", "I'm going to be everything! One job for each day.");

        static Node Everything() => Page(Place.Hills,
            new Confetti(),
            Friend("fox", -740, Pose.Eat, .85f, holds: "🥄", wears: "cooks-hat"),
            Friend("owl", -350, Pose.PointUp, .85f, holds: Gavel).Wearing("curly #F4F1EA"),
            Friend("jun", 30, Pose.Jump, 1.05f, wears: "space-helmet"),
            Friend("bear", 430, Pose.Dance, .9f).Wears("🎀", 0),
            Friend("pip", 780, Pose.Sing, .85f).Wears("👑", 0));
    }
}
