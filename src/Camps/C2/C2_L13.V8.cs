/*
 * Builds the closing quiz of ten questions, with a pile of ten sleeping animals beside it. V8
 * makes eight pages with its local Who, which turns a short text such as "dad cook" into people on
 * the stage, and writes the two about the chair by hand. Sleeper i is tied to answer i + 1, so the
 * pile and the questions must stay equal in number. After the last page WithCounter gets the scene
 * of NowHeIsAwake, where the chair is put together from Back and Seat without him, and he dances
 * in front of it.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Everybody gets what they need; and in the end it is quiet, but for one.
public sealed partial class C2_L13
{
    // The whole family can do it all. Whoever is found has the stage, and somebody else falls asleep.
    public Node V8()
    {
        // Inside V8 this hides the Doing that gives a sprite; here a whole friend is made. The
        // cook is moved right by 60 times the size, so at 190 and 1.02 she stands at about 251.
        // The small ones are enlarged: the baby at 1.02 gets 1.35 * 1.02, about 1.38.
        static Node Doing(string who, string act, float x, float size) => Friend(who, act == "cook" ? x + 60 * size : x, act switch
        {
            "cook" => Pose.Cook,
            "read" => Pose.Read,
            "sing" => Pose.Sing,
            "dance" => Pose.Dance,
            _ => Pose.Sweep,
        }, who switch { "👶🏻" => 1.35f, "mei" or "jun" => 1.15f, _ => 1 } * size, NearFeet);
        // In people, a comma and a space part the persons, and one space parts name from act, so a
        // name must be a single word. One of them must do the act that is asked for, or First
        // throws.
        static QuestionPage Who(string line, Place place, Mood hour, string act, string people, params IEnumerable<IPiece?> joke)
        {
            // Given to both views, so that the room is furnished alike before and after the
            // answer.
            const Furnishing large = Furnishing.Stove | Furnishing.Fridge | Furnishing.Sofa | Furnishing.Bed;
            (string Who, string Act)[] all = [.. people.Split(", ").Select(p => (p.Split(' ')[0], p.Split(' ')[1]))];
            // Places from left to right. Zip stops at the shorter list, so a fourth person would
            // be left out without an error.
            float[] at = [-390, 190, 725];
            // Gives -200, 0 or 200. Asked for once and kept, because both views need the same
            // number.
            var aside = NextQuestion() % 3 * 200 - 200;
            // The answer is seen from the other side, with -aside, and closer. Whoever was right
            // comes back alone at 170, larger, with the joke around them.
            return new QuestionPage(line, act, View(place, hour, 1.4f, aside, 60, all.Zip(at, (p, x) => Spot(p.Act, x, -150, 480, 560, Doing(p.Who, p.Act, x, 1.02f), [])))
                .Bare(large)).Then(View(place, hour, 1.7f, -aside, 80, [Doing(all.First(p => p.Act == act).Who, act, 170, 1.4f), .. joke]).Bare(large));
        }
        // Both questions about the chair have it at 200 and 540 wide, so the picture they pass in
        // must use these numbers too.
        static Node Chair(params IEnumerable<IPiece?> then) => Thing("chair", SoftChair, 200, 540, then);

        var quiz = AskOnPages(Place.LivingRoom, "mei",
            Who("Mmm, soup! Who has a big spoon?", Place.Kitchen, Mood.Day, "cook", "grandma sweep, dad cook, jun read",
                Pic("🥕", -330, 330, 260).Moves(0, 30, .2f, .6f), Friend("🐇", 700, Pose.Jump, 1.1f, NearFeet)),
            new QuestionPage("It's purple and soft, and Grandpa loves it.", "chair", View(Place.LivingRoom, 1.4f, 200, 60, Spot("drum", "scenery/drum", -330, -230, 400), Chair(Pic(SoftChair, 200, -170, 540)), Thing("bath", "🛁", 730, 460)).Bare())
                .Then(View(Place.LivingRoom, 1.7f, 0, 80, Larger(Snoring(0).At(200, -500), 1.5f), Friend("🐈", 750, Pose.Sleep, .9f, NearFeet)).Bare()),
            Who("Turn the page! Who has a good book?", Place.Library, Mood.Day, "read", "jun read, mum sweep, 👶🏻 dance",
                Friend("🐉", 680, Pose.Cheer, 1.15f, NearFeet), Friend("🐁", -330, Pose.Jump, 1, NearFeet)),
            Who("Listen! Who has a song for us?", Place.Park, Mood.Rain, "sing", "dad read, grandma sweep, mei sing",
                Friend("🐸", -330, Pose.Cheer, 1, NearFeet), Friend("🦆", 660, Pose.Cheer, 1.1f, NearFeet)),
            Who("There's sand on the floor! Who can sweep it up?", Place.Kitchen, Mood.Evening, "sweep", "jun sing, grandma cook, mum sweep",
                Oval(-300, -400, 460, 260, "#FFE3A0", "#E8BC62"), Friend("🦀", -300, Pose.Cheer, 1, -300).Floating()),
            Who("Hop, hop! Whose feet can't stop?", Place.Party, Mood.Evening, "dance", "dad dance, mei read, jun sweep",
                Friend("🦆", -330, Pose.Jump, 1.1f, NearFeet), Friend("🐈", 700, Pose.Jump, 1.1f, NearFeet)),
            new QuestionPage("Not in the bed or the bath, Grandpa! Sit here!", "chair", View(Place.Garden, Mood.Night, 1.4f, 0, 60, Friend("grandpa", -330, Pose.Stand, 1.1f, NearFeet).Feels(Feeling.Tired), Chair(Pic(SoftChair, 200, -170, 540)), Thing("bed", "🛏️", 720, 460))).Or("🛁")
                .Then(View(Place.Garden, Mood.Night, 1.7f, 0, 80, Glowing("🌕", -330, 250, 300), Larger(Snoring(0).At(200, -500), 1.5f), Friend("🦔", 760, Pose.Sleep, .7f, NearFeet))),
            Who("Dinner is nearly ready! Who's cooking?", Place.CampSite, Mood.Night, "cook", "mum dance, mei cook, dad sing",
                Friend("🐻", -360, Pose.Beg, 1.1f, NearFeet).FacingRight(), Pic("❤️", 640, 250, 220).Comes(.3f)),
            Who("Shh! Grandpa is asleep! Who's singing?", Place.Bedroom, Mood.Night, "sing", "grandma read, 👶🏻 sing, jun dance",
                Friend("🐕", -330, Pose.Cheer, 1, NearFeet), Friend("mei", 680, Pose.Hush, 1.3f, NearFeet)),
            Who("We want a good story. Who's reading?", Place.LivingRoom, Mood.Night, "read", "mei dance, dad sweep, grandma read",
                Friend("🐕", -330, Pose.Sleep, 1.1f, NearFeet), Friend("🐈", 680, Pose.Sleep, 1, NearFeet), Pic("💤", 560, 200, 250).Comes(.4f)));
        // Added before the sleepers, so it lies under them. Its top is at -392 + 48 = -344, just
        // below the lowest at -330.
        quiz.Add(Box(-780, -392, 350, 96, 46, "#FF9DBB", "#D9628C"));
        // The x goes to and fro between -785 and -769, so that the pile looks a little crooked.
        // The ladybird, at index 9, lies at -769 and -330 + 655 = 325.
        foreach (var (i, (who, y, size)) in sleepers.Index()) quiz.Add(Named($"sleeper {i}", Friend(who, -785 + i % 2 * 16, Pose.Sleep, size, -330 + y).Floating().Wobbles(9, .1f).Wobbles(6, .8f)).With(answer: i + 1));
        // The pile must be in the quiz by now, as the counter is wrapped around the whole of it.
        return WithCounter(quiz, NowHeIsAwake()).Ends("grandpa", "Good morning, everybody!");
    }

    // They lie on each other, on a cushion.
    static readonly (string Who, float Y, float Size)[] sleepers =
    [
        ("🐕", 0, .86f), ("🐑", 95, .78f), ("🐖", 185, .72f), ("🐈", 262, .66f), ("🐇", 335, .58f), ("🦔", 398, .5f), ("🐁", 475, .56f), ("🐥", 525, .4f), ("🐌", 580, .34f), ("🐞", 655, .3f),
    ];

    // At night they all lie there, and he has slept enough.
    static Node NowHeIsAwake() => View(Place.LivingRoom, Mood.Night, 1.4f, -200, 60,
        new Confetti(),
        Pic("soft light", 60, 60, 1300),
        Back().At(60, -300).Sized(1.3f),
        Seat().At(60, -300).Sized(1.3f),
        Friend("grandpa", 60, Pose.Dance, 1.05f, -190).Feels(Feeling.Sings),
        Friend("mum", -640, Pose.Sit, 1.15f, -480).Feels(Feeling.Asleep),
        Friend("dad", 690, Pose.Sit, 1.15f, -480).Feels(Feeling.Asleep),
        Friend("👶🏻", -330, Pose.Sit, 1.1f, -440).Feels(Feeling.Asleep),
        Friend("jun", 400, Pose.Sit, .9f, -440).Feels(Feeling.Asleep)).Bare();
}
