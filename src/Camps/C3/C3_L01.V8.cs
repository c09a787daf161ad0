/*
 * Builds a quiz in which the player looks for two things in a picture, and the scene that follows
 * it. V8 hands eleven questions to FindTwo, each with a text, the names of its two answers and a
 * scene. Sky and Four compose most scenes and place their things through Flies; the shop question
 * uses Flies and Pay directly. An answer name has to match the name of a Spot in its own scene.
 * Fox and his balloons are then added to the quiz, and TenBalloons goes to WithCounter.
 */
using static Kestova.Camps.TwoOnAPage;

namespace Kestova.Camps;

// With each right answer Fox gets one more balloon. Ten are enough for him.
public sealed partial class C3_L01
{
    /// <summary>Whatever flies takes somebody along.</summary>
    static Node Flies(string name, float x, float y, float size = 430)
    {
        // What shines is far above, and the others come near.
        y = name is "sun" or "moon" or "star" ? Math.Max(y, 190) : name is "dollars" ? y : Math.Min(y, 10);
        // The height is settled by now: given 60, a star stands at 190, a plane at 10, and the
        // dollars stay at 60. Each call builds a new node, so the waiting picture and the moving
        // one are separate.
        Node Look() => name switch
        {
            "bird" => Friend("🐦", x, Pose.Fly, size / 430, y - size * .45f).Floating(),
            "rocket" => Upright(x, y, size).Floating(),
            "star" => Pic("⭐", x, y, size * .8f),
            "sun" => Pic("☀️", x, y, size),
            "balloon" => Pic("🎈", x, y, size),
            "kite" => Pic("🪁", x, y, size),
            "dollars" => AsOne(Friend("mouse", x, Pose.Hold, 1.1f, -430), Note(1, x, -315, 330)),
            _ => Pic(PictureOf(name), x, y, size),
        };
        // Offsets and scale follow the size of the thing he hangs from. Under a kite of 380 the
        // cat is 95 to the right and about 289 lower, at a scale of .42.
        Node Hangs(string who, float right, float down) => Friend(who, x + size * right, Pose.PointUp, size / 900, y - size * down).FacingRight();
        // A name without an arm here, such as the dollars, falls to the last one and bobs twice.
        IEnumerable<Node> found = name switch
        {
            "sun" => [Pic("🌞", x, y, size * 1.1f).Wobbles(10, .1f)],
            "moon" => [Pic("🌝", x, y, size * 1.1f).Wobbles(10, .1f)],
            "star" => [Look().Turns(360, .1f, .8f), Pic("✨", x - size * .45f, y + size * .3f, size * .4f).Comes(.3f)],
            "plane" => [Friend("🐒", x, Pose.Cheer, size / 900, y + size * .08f).Floating().Bobs(0, 40, .1f), Look().Bobs(0, 40, .1f)],
            "helicopter" => [Friend("🐒", x, Pose.Cheer, size / 900, y - size * .85f).Bobs(0, 60, .1f), Look().Bobs(0, 60, .1f)],
            "kite" => [AsOne(Hangs("🐈", .25f, .76f), Look()).Moves(0, 110, .1f, 1.2f)],
            "balloon" => [AsOne(Hangs("mouse", -.35f, .85f), Look()).Moves(0, 190, .1f, 1.2f)],
            "rocket" => [Pic("💨", x, y - size * .6f, size * .5f).Comes(.1f), Look().Bobs(0, 110, .1f)],
            "bird" => [Friend("🐦", x, Pose.Sing, size / 430, y - size * .45f).Bobs(0, 60, .1f)],
            _ => [Look().Bobs(0, 90, .1f).Bobs(0, 90, .8f)],
        };
        return Spot(name, x, y, size, size, Look(), found);
    }

    // Beside each other, each at its height.
    static Node[] Four(params IEnumerable<string> names) => [.. names.Select((name, i) => Flies(name, i * 365 - 370, i % 2 * 120 - 60, 380))];

    static Node Pay(string name, float x, params int[] notes)
    {
        // Reverse puts the last note lowest: for 5, 1 the one lies at -265 and the five at -85,
        // turned by 4.
        Node Notes() => AsOne(notes.Reverse().Select((dollars, i) => Note(dollars, x, i * 180 - 265, 350).Turned(i * 4)));
        return Spot(name, x, -175, 360, 360, Notes(), Notes().Bobs(0, 60, .1f).Bobs(0, 60, .8f));
    }

    static Node Sky(Place place, Mood mood, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(place, mood) { Without = Furnishing.All }, zoom, x, -100, with);

    /// <summary>
    /// Rows of three, each row 70 higher, with odd numbers 30 lower. Balloon 0 is at -830, 95,
    /// balloon 4 at -740, 165, and balloon 9 starts a fourth row at -830, 275.
    /// </summary>
    static Node Balloon(int i) => Pic("🎈", -740 + i % 3 * 90 - 90, 95 + i / 3 * 70 - i % 2 * 30, 190);

    public Node V8()
    {
        // In the shop, 5 and 1 make up the rocket's price. The single five has a name of its own,
        // "five dollars", so it does not count as "dollars".
        var quiz = FindTwo(new C3_L01_V8(), Place.Mountains,
            new("Find the sun and the moon.", "sun,moon", Sky(Place.Hills, Mood.Evening, 1.4f, 0, Four("sun", "plane", "kite", "moon"))),
            new("Find the plane. And what flies to the moon?", "plane,rocket", Sky(Place.Beach, Mood.Day, 1.3f, 0, Four("rocket", "kite", "balloon", "plane"))),
            new("Find the helicopter. And what needs the wind?", "helicopter,kite", Sky(Place.Meadow, Mood.Day, 1.6f, 200, Four("sun", "kite", "rocket", "helicopter"))),
            new("Find two things that shine at night.", "moon,star", Sky(Place.Hills, Mood.Night, 1.8f, -200, Four("star", "bird", "moon", "kite"))),
            new("Where is the moon, and what can land on it?", "rocket,moon", Sky(Place.Meadow, Mood.Night, 1.6f, -200, Four("moon", "balloon", "kite", "rocket"))),
            new("I want the kite. Find it, and find my money.", "dollars,kite", Sky(Place.Street, Mood.Day, 1.3f, 100, Four("plane", "balloon", "dollars", "kite"))),
            new("Find two things with wings.", "bird,plane", Sky(Place.Mountains, Mood.Evening, 1.4f, 0, Four("bird", "plane", "balloon", "star"))),
            new("It's red and round. Find it, and the helicopter.", "balloon,helicopter", Sky(Place.Beach, Mood.Evening, 1.5f, 200, Four("star", "balloon", "plane", "helicopter"))),
            new("Pay six dollars, and take the rocket!", "dollars,rocket", View(new(Place.Shop) { Without = Furnishing.All }, 1.4f, 0, 60,
                Plank(220, -440, 1500, 180), Pay("dollars", -370, 5, 1), Flies("plane", 30, -205, 330), PriceTag("$5", 30, 30, 150), Flies("rocket", 400, -60, 480), PriceTag("$6", 600, 170, 150), Pay("five dollars", 740, 5))),
            new("Good morning! What shines, and who sings?", "sun,bird", Sky(Place.Meadow, Mood.Day, 1.3f, 0, Four("bird", "kite", "balloon", "sun"))),
            new("Find the yellow star and the red balloon.", "star,balloon", Sky(Place.Hills, Mood.Night, 1.5f, 0, Four("rocket", "star", "balloon", "kite"))));
        var lifted = quiz.Add(Group("lifted", 0, 0, 0, 0, new LiftedByBalloons(), Friend("fox", -770, Pose.PointUp, .72f, -430).FacingRight()));
        // The cord's upper end is read from Balloon itself, 60 below its position, so it follows
        // when that layout changes. Indexes 0 to 9 become answers 1 to 10.
        for (var i = 0; i < 10; i++) lifted.Add(Named($"balloon {i}", AsOne(Cord("#FFF6E6", 5, new(-650, -20), new(Balloon(i).Position.X, Balloon(i).Position.Y - 60)), Balloon(i))).With(answer: i + 1));
        return WithCounter(quiz, TenBalloons()).Ends("mouse", "Hello, Fox! Welcome to the moon!");
    }

    // Owl and Mouse have been there since they flew off, and there is some cheese left.
    static Node TenBalloons() => View(Place.Night, 2, 0, -500,
    [
        Glowing("🌝", 480, -290, 900),
        Friend("mouse", 330, Pose.Wave, .75f, 110).Floating().Feels(Feeling.Happy).Looks(-8),
        Friend("owl", 640, Pose.Eat, .6f, 90, "🧀"),
        new Confetti(),
        AsOne(
        [
            .. Enumerable.Range(0, 10).Select(i => Cord("#FFF6E6", 5, new(60, -60), new(-230 + i % 4 * 150, 230 + i / 4 * 90))),
            .. Enumerable.Range(0, 10).Select(i => Pic("🎈", -230 + i % 4 * 150, 230 + i / 4 * 90, 260)),
            Friend("fox", 0, Pose.Cheer, 1, -430).Floating().Feels(Feeling.Happy),
        ]).At(-560, -330).Moves(-430, -20, .2f, 4),
        Near("cloud", -760, -430, 760),
    ]);
}
