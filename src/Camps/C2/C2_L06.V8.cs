/*
 * Builds a quiz of ten pages on which a pet or the vet has to be found, beside a van for the
 * patients. V8 makes the pages with small local helpers, adds the van and the patients to the
 * quiz, and hands it to WithCounter together with TooLate, the closing scene. The patients array
 * and Patient serve both the small van and the big one at the end, so a change to either shows in
 * both.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Whoever is well again goes home in the vet's van. One comes too late for it.
public sealed partial class C2_L06
{
    public Node V8()
    {
        // The spot keeps the plain name while Look picks what is drawn. A name without an arm here
        // turns into a snail, so a new pet needs its own.
        static string Look(string name) => name switch { "snake" => TheSnake, "turtle" => Turtle, "rabbit" => "rabbit", _ => "snail" };
        static Node Pet(string name, float x, Pose pose = Pose.Stand, float size = 1) => Friend(Look(name), x, pose, size * (name is "rabbit" ? .85f : .95f), NearFeet);
        static Node Other(string name, float x) => Spot(name, x, -210, 350, 440, Pet(name, x));
        static Node Main(string name, params IEnumerable<IPiece?> then) => Spot(name, 210, -130, name is "snake" ? 680 : 520, 620, Pet(name, 210, size: 1.5f), then);
        static Node Helper(string name, string who, float x) => Spot(name, x, -190, 340, 480, Who(who, x, size: .9f));
        static Node Doctor(float x, Pose pose, float size = 1.2f) => Vet(x, pose, size, NearFeet);
        // Both are used twice, as a piece of their page and as the "of" of an Instead in the
        // answer's spot, so the two places have to name the same node.
        Node shoe = Pic("👟", -230, -230, 480), bear = Who("bear", -220, Pose.Clap);

        // The second argument is the answer and has to match the name of a spot on its page.
        // QuestionPage is written out where Or follows, as a bare new(...) has no type to call a
        // method on.
        var quiz = AskOnPages(Place.Hospital, "rabbit",
            new("<by=rabbit>Oh! There's a carrot in my ear!", "rabbit", Close(Place.Hospital, Other("turtle", -280),
                Main("rabbit", Pet("rabbit", 210, Pose.Ears, 1.5f).Feels(Feeling.Surprised), Pic("🥕", 330, 240, 260).Moves(560, 60, .3f, .7f).Sounds("fx:pop", .3f)), Other("snail", 770))),
            new("She comes in a van and helps our pets.", "vet", Close(Place.Street, Mood.Day, 200, Helper("cook", "👩🏻‍🍳", -290),
                Spot("vet", 200, -120, 420, 640, Doctor(200, Pose.Stand), Doctor(200, Pose.Cheer), Friend("🐁", 460, Pose.Cheer, .9f, NearFeet), Pic("❤️", 440, 180, 190).Comes(.3f)), Helper("pilot", "👩🏻‍✈️", 740))),
            new("t, t … She says good morning at night.", "turtle", Close(Place.Street, Mood.Night, Other("rabbit", -280),
                Main("turtle", Pet("turtle", 210, Pose.Wave, 1.5f), Pic("🌕", 620, 250, 300).Comes(.3f)), Other("snail", 770))),
            new("It's a snake! Where is it?", "snake", Close(Place.Hospital, Mood.Day, 200, Other("snail", -310),
                // It likes her.
                Main("snake", Doctor(60, Pose.Mouth), Pet("snake", 400, Pose.Hug, 1.3f).Feels(Feeling.Content), Pic("❤️", 300, 300, 190).Comes(.3f)), Other("rabbit", 735))),
            new("s, s … It has a house on its back.", "snail", Close(Place.Garden, Other("snake", -300),
                Main("snail", Pet("snail", 210, Pose.Cheer, 1.6f), Friend("🐞", 40, Pose.Cheer, .6f, 100).Floating()), Other("rabbit", 780))),
            new("v, v … She looks into your ears.", "vet", Close(Place.Park, Mood.Evening, Helper("firefighter", "👩🏻‍🚒", -290),
                Spot("vet", 200, -120, 420, 640, Doctor(200, Pose.Stand), Friend("🐘", 480, Pose.Stand, 1.9f, NearFeet), Doctor(-10, Pose.Point, 1.1f).FacingRight(), Pic("🔍", 420, 70, 360)), Helper("cook", "👩🏻‍🍳", 800))),
            new("I have a pet. It can hop!", "rabbit", Close(Place.Park, Mood.Evening, 200, Other("turtle", -290),
                Main("rabbit", Pet("rabbit", 210, Pose.Jump, 1.3f).Moves(210, -210, .8f, .3f).Moves(210, NearFeet, 1.7f, .3f), Who("jun", -110, Pose.Clap, .85f)), Other("snake", 735))),
            new QuestionPage("Shh! Look in Mei's shoe. Who is in it?", "turtle", Close(Place.Playground, Mood.Evening, shoe,
                Spot("turtle", 270, -200, 420, 440, Pet("turtle", 270, size: 1.2f), new Instead { of = shoe }, Friend(Turtle, 10, Pose.Wave, .9f, -140).Floating(), Pic("👟", 60, -230, 680)), Other("snake", 735))).Or(Other("rabbit", 0)),
            new("My ball is in its tummy!", "snake", Close(Place.Hospital, Mood.Night, Other("rabbit", -310),
                Spot("snake", 210, -130, 680, 600, Pet("snake", 210, size: 1.3f),
                    Pet("snake", 210, Pose.Cheer, 1.3f), Pic("⚽", 160, 100, 210).Moves(560, 230, .1f, .5f).Sounds("fx:pop", .1f)), Other("turtle", 735))),
            new QuestionPage("Bear has a pet. Go, go, go!", "snail", Close(Place.Park, Mood.Night, 200, bear,
                Spot("snail", 240, -180, 420, 480, Pet("snail", 240, size: 1.2f), new Instead { of = bear }, Pet("snail", 340, Pose.Cheer, 1.5f),
                    Pic("💨", 20, -300, 260), Who("bear", -240, Pose.Run).FacingRight().Feels(Feeling.Tired)), Other("turtle", 790))).Or(Other("snake", 0)));
        quiz.Add(Pic("🚐", -760, -300, 400));
        // Patient 0 gets answer 1 and patient 9 gets answer 10, one for each of the ten pages.
        // They are added after the van to lie over it.
        foreach (var (i, pet) in patients.Index()) quiz.Add(Named($"patient {i}", Patient(i, pet).At(-760, -300)).With(answer: i + 1));
        return WithCounter(quiz, TooLate()).Ends("turtle", "Good morning! Wait for me!");
    }

    /// <summary>
    /// The order decides the seats, five to a row: i = 7 is column 2 of row 1, so x is -130 + 2 *
    /// 62 = -6 and y is 92 + 62 = 154. An eleventh would start a third row.
    /// </summary>
    static readonly Sprite[] patients = [Rabbit, "🐭", "🐱", TheSnake, Snail, "🐘", "🐶", "🐸", "🐹", "🐥"];

    // They sit on the roof, in two rows.
    static Node Patient(int i, Sprite pet) => AsOne(Pic(pet, -130 + i % 5 * 62, 92 + i / 5 * 62, 84));

    /// <summary>
    /// Seats are measured for the van of 400, so on this one of 900 they are sized by 2.2, close to
    /// 900 / 400 = 2.25. One group holds van and patients, so they move and wobble together.
    /// </summary>
    static Node TooLate() => View(Place.Street, Mood.Night, 1.4f, 0, 60,
        new Confetti(),
        Group("van", -260, -60, 0, 0, Pic("🚐", 0, 0, 900), AsOne(patients.Select((pet, i) => Patient(i, pet))).Sized(2.2f)).Moves(-400, -60, .3f, 2.5f).Wobbles(2, .4f).Wobbles(2, 1.4f),
        Friend(Turtle, 640, Pose.Wave, 1.25f, -430).Feels(Feeling.Surprised),
        Pic("🧳", 870, -340, 200));
}
