/*
 * Builds a quiz of ten riddles, each with its own picture and the same four cards: needle, wool,
 * fishing rod and net. V8 makes the cards once and hands the same nodes to Paintings, to the quiz
 * and to StandAbout, so a change to a card shows up in all of them. A riddle, its picture and its
 * arrangement of cards are matched by position alone, in asked, Paintings and StandAbout.sides.
 * Adding, removing or moving a riddle means changing all three.
 */
namespace Kestova.Camps;

// Whoever brings the right thing sees at once how it is used.
public sealed partial class C7_L19
{
    // The four things stand there until the right one is found.
    static Node Painting(Node[] things, Backdrop place, Node now, Node then) => Group("picture", 0, 0, World.Width, World.Height,
        View(place, 1.3f, 250, 60, now),
        Later("right", AsOne(new GivesWay { answers = things }, Group("then", 0, 0, World.Width, World.Height, then))));

    // Pip only tells what somebody needs.
    static Node Wonders(float x) => Friend("pip", x, x == 0 ? Pose.Think : Pose.Explain, 1.5f).Looks(x / -100);

    /// <summary>
    /// In the order of the riddles in V8. Pip's x must suit the row StandAbout picks for the same
    /// riddle: 0 when the cards stand on both sides, -680 when they go to the right (row 1), 650
    /// when they go to the left (row 2). Otherwise he stands among the cards.
    /// </summary>
    static Node[] Paintings(Node[] things) =>
    [
        Painting(things, new(Place.LivingRoom), Wonders(0),
            // Now nothing can come off.
            View(Place.LivingRoom, 1.7f, -300, 120, Friend("mei", 60, Pose.Hold, 2, -620, Needle).Feels(Feeling.Proud),
                AsOne(new[] { (-130, -170), (0, -110), (120, -180), (-190, -290), (-60, -260), (70, -290), (190, -310) }.Select((at, i) => Sewn(60 + at.Item1, at.Item2, 96, i % 2 > 0 ? "#57C568" : "#3D9BFF").Comes(.1f * i))))),
        Painting(things, new(Place.Street, Mood.Evening), Wonders(-680),
            View(Place.River, Mood.Evening, 1.4f, Near("rowing boat", -560, -190, 640), Near("rowing boat front", -560, -190, 640),
                Friend("jun", 480, Pose.Carry, 1.25f, -390, "empty hands"), Pic(Net, 95, 40, 700), Pic("🐟", -5, 190, 330).Wobbles(9, .2f))),
        Painting(things, new(Place.Park), Wonders(650),
            View(Place.Farm, Mood.Snow, 1.5f, 0, 60, Friend("🐑", -260, Pose.Hold, 2.2f, -420, Wool), Friend("jun", 500, Pose.Cheer, 1.5f, -400).PutsOn("🧣"))),
        Painting(things, new(Place.Museum), Wonders(0),
            View(Place.Sea, 1.2f, 0, 60, Pic("🐳", -150, 0, 800).Turned(12).Bobs(0, 60, .2f), Flat("wave", 0, -450, 1920, 420, "#3D9BFF"),
                Plank(480, -420, 50, 340), Plank(850, -420, 50, 340), Plank(680, -240, 640, 60), Friend("grandpa", 600, Pose.Fish, 1.1f, -212).AtIt().Feels(Feeling.Effort))),
        Painting(things, new(Place.Hills, Mood.Evening), Wonders(650),
            // So near is her eye to the needle's.
            View(Place.Bedroom, Mood.Night, 2, 300, 100, Friend("grandma", -300, Pose.Hold, 2.3f, -860, Needle), Stroke("M 340 120 C 230 -130 100 -70 0 0 C -60 50 -90 140 -50 250", 16, "#2B7FE0").At(372, 19), Pic(Thread, 690, -150, 520))),
        Painting(things, new(Place.Room), Wonders(-680),
            // They take the net with them, and her as well.
            View(Place.Hills, 1.4f, 0, -60, AsOne(Pic(Net, 70, 60, 640).Turned(-40), Friend("mei", -40, Pose.Fly, 1.1f, -520).Feels(Feeling.Laughs),
                Friend("🦋", -440, Pose.Cheer, .9f, -60), Friend("🦋", 500, Pose.Cheer, .9f, -60)).Moves(0, 110, .2f, 1.5f))),
        Painting(things, new(Place.Street), Wonders(0),
            View(Place.Mountains, Mood.Snow, 1.2f, 0, 60, Hatless.Select((who, i) => Friend(who, -720 + i * 360, Pose.Cheer, 1.15f, -390, wears: "woolly-hat")))),
        Painting(things, new(Place.LivingRoom, Mood.Evening), Wonders(650),
            View(Place.River, Mood.Night, 1.4f, Friend("mei", 380, Pose.Fish, 1.6f, -390).AtIt().Feels(Feeling.Effort), Pic("👀", -195, 30, 150), Pic(Boot, -130, -180, 400))),
        Painting(things, new(Place.Park), Wonders(0),
            View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 60, Pic("armchair", -260, -120, 800), Pic(Needle, -260, -80, 180).Turned(-135), Pic("✨", -195, -5, 120), Friend("jun", 430, Pose.Jump, 1.2f, -390).Feels(Feeling.Surprised).Bobs(0, 60, .2f))),
        Painting(things, new(Place.Museum), Wonders(-680),
            View(Place.LivingRoom, 1.4f, 0, 60, Pic(Wool, -560, -250, 330).Moves(-230, -250, .2f, 1), Pic("🛋️", 230, -10, 1050), Friend("🐈", -580, Pose.Jump, 1.4f, -290))),
    ];

    /// <summary>
    /// Five, as Grandma wants to make five hats. At 360 apart they reach from -720 to 720.
    /// </summary>
    static readonly string[] Hatless = ["mei", "jun", "fox", "grandpa", "pip"];

    /// <summary>
    /// The answer in each row has to be spelled as in things, since the cards are named from there.
    /// </summary>
    public Node V8()
    {
        // What the needle, the wool, the fishing rod and the net say; the right one needn't.
        (string Line, string Answer, string Needle, string Wool, string Rod, string Net)[] asked =
        [
            ("Mei's button is coming off. What does she need?", "needle",
                "", "That's too thick for a button.", "Mei doesn't need a rod. The button can't swim!", "The button falls through."),
            ("The fish is next to the boat. Jun wants to lift it out.", "net",
                "Jun doesn't need a needle. Fish have no buttons!", "The fish isn't cold.", "It isn't on the line now.", ""),
            ("It comes from a sheep.", "wool",
                "Sheep aren't made of iron!", "", "That doesn't grow on sheep.", "A net has no curls."),
            ("Grandpa is standing by the sea with a long stick.", "fishing rod",
                "That's very short for a stick.", "That's much too soft for a stick.", "", "That's for later, when he has a fish."),
            ("Thread must go through its eye.", "needle",
                "", "A ball has no eye.", "It has a line, but no eye.", "Too many holes to choose from!"),
            ("Butterflies fly in, and we look and let them go.", "net",
                "No! We never hurt them.", "They can't sit in there.", "They don't eat worms.", ""),
            ("Grandma wants to make five warm hats.", "wool",
                "A hat of needles? Ouch!", "", "That's a hat for a giant.", "The wind blows through it."),
            ("Pull! There's an old boot on it!", "fishing rod",
                "The boot is much too heavy.", "It breaks, and the boot is gone.", "", "The boot is hanging on a line."),
            ("It's tiny and sharp. Don't sit on it!", "needle",
                "", "That's soft. Sit down!", "It's too long, you can see it.", "A net doesn't bite."),
            ("The kitten rolls it under the sofa.", "wool",
                "Kittens don't play with that!", "", "It's too long for that.", "That doesn't roll."),
        ];
        // In the order of the four reply columns above: things[0] belongs to firstWrongClips,
        // things[3] to fourthWrongClips. If only one side is reordered, the cards give each
        // other's replies.
        string[] things = ["needle", "wool", "fishing rod", "net"];
        // Turned into an array at once, because a bare Select would make new cards each time it is
        // read. The x from 0 to 870 is only a start; SetOut writes over it.
        Node[] cards = [.. things.Select((thing, i) => Findable(thing, thing == "needle" ? Pinned : PictureOf(thing), i * 290, -180, 380))];
        var part = new C7_L19_V8
        {
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList = Paintings(cards),
            firstWrongClips = [.. asked.Select(a => Said(a.Needle))],
            secondWrongClips = [.. asked.Select(a => Said(a.Wool))],
            thirdWrongClips = [.. asked.Select(a => Said(a.Rod))],
            fourthWrongClips = [.. asked.Select(a => Said(a.Net))],
        };
        // The ten pictures fill the stage at the same spot, so the later nine must not show over
        // the first.
        foreach (var later in part.quizItemsList.Skip(1)) later.Hide();
        return WithCounter(
            LookFirst.ThenTap(part, Place.Museum, [],
                [Group("about", 0, 0, 0, 0, new StandAbout { things = cards })],
                cards,
                [.. asked.Select(a => Ask(a.Line, a.Answer))]),
            part,
            View(Place.River, Mood.Evening, 1.3f,
                AtHome(-560, -170, 430, Pose.Cheer), AtHome(-150, -170, 430, Pose.Cheer), Pic("💕", -430, 330, 260),
                King(300, Pose.Clap, 1.1f, -390),
                Friend("mei", 730, Pose.Cheer, 1.3f, -390)))
            .Ends("mei", "Here's the other boot! And here's a friend.");

        // Null keeps the place of a reply that isn't needed. Leaving it out would shift the
        // replies of the riddles after it.
        static Clip? Said(string line) => line == "" ? null : Spoken(line);
    }
}

/// <summary>With each question the four things stand elsewhere: to the left, to the right or on both sides of whoever needs one.</summary>
public sealed class StandAbout : OnEachQuestion<QuizPart>
{
    /// <summary>
    /// Row 0 leaves the middle free, row 1 the left, and row 2 is row 1 mirrored. SetOut counts
    /// modulo 4, so each row needs four places.
    /// </summary>
    static readonly float[][] places = [[-750, -390, 390, 750], [-210, 130, 470, 800], [-800, -470, -130, 210]];

    /// <summary>
    /// One row number per riddle; with fewer than ten, SetOut would run past the end.
    /// </summary>
    static readonly int[] sides = [0, 1, 2, 0, 2, 1, 0, 2, 0, 1];

    public Node[] things = [];

    protected override void SetOut(QuizPart quiz, int asked)
    {
        // On one side the cards stand 330 to 340 apart instead of 360, so they are a little
        // smaller there.
        var size = sides[asked] == 0 ? 1 : .9f;
        // Each riddle shifts the cards three places further round their row, and no two share a
        // place. For asked = 1 the needle takes places[1][3] = 800, the wool -210, the rod 130 and
        // the net 470. The height over Ground shrinks with the size, from 180 to 162.
        foreach (var (i, thing) in things.Index()) (thing.Position, thing.Zoom) = (new(places[sides[asked]][(i + asked * 3) % 4], Ground + 180 * size), size);
    }
}
