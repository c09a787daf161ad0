/*
 * Makes a quiz of ten clues in which the child taps one of four cards, and a large painting shows
 * how the thing is used. Each painting holds a scene for now and a later one named "right", which
 * is tied to the cards through GivesWay. V8 builds the cards first, gives the same nodes to the
 * paintings and to the tapping, and puts the replies to wrong cards into lists. Clues, paintings
 * and replies belong together only by their position, so an entry has to be added, moved or
 * removed in all of them.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever brings the right thing sees at once how it is used.
public sealed partial class C7_L19
{
    // The four things lie at the right edge, and go when one is found.
    static Node Painting(Node[] things, Place place, Node now, params IEnumerable<Node> then) => Group("picture", 0, 0, World.Width, World.Height,
        View(new(place), 1.15f, -60, 20, Group("there", -165, 0, 0, 0, now).Sized(.92f)),
        Later("right", AsOne(new GivesWay { answers = things }, Group("then", 0, 0, World.Width, World.Height, View(new(place), 1.4f, 60, 40, Group("there", 0, 40, 0, 0, then).Sized(1.1f))))));

    /// <summary>
    /// The order is that of the clues in V8. In each call the node after the place is the scene
    /// before the answer, and the rest make the scene after it. The first must be a single node,
    /// hence AsOne around several pieces; the later ones may be a plain sequence, as with the
    /// woolly hats.
    /// </summary>
    static Node[] Paintings(Node[] things) =>
    [
        Painting(things, Place.LivingRoom,
            AsOne(Friend("mei", 0, Pose.Shoulders, 1.4f).Feels(Feeling.Sad), Stroke("M 0 0 Q 50 40 190 110", 8, "#2B6FD0").At(60, -130), Sewn(270, -250, 150, "#3D9BFF")),
            Friend("mei", 0, Pose.Hold, 1.4f, holds: Needle), Sewn(0, -150, 110, "#3D9BFF"), Pic("✨", 420, 130, 230).Floating().Comes(.3f)),
        Painting(things, Place.River,
            AsOne(Friend("jun", -260, Pose.Row, 1.2f), Pic("🐟", 560, -230, 300)),
            Friend("jun", -260, Pose.Row, 1.2f), Pic(Net, 540, 30, 560), Pic("🐟", 470, 10, 260)),
        Painting(things, Place.Farm,
            Friend("🐑", -100, Pose.Stand, 1.5f),
            Friend("🐑", -300, Pose.Cheer, 1.5f), Big(Wool, 450, -150, 420)),
        Painting(things, Place.River,
            Friend("grandpa", -380, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Bored),
            Friend("grandpa", 60, Pose.Fish, 1.2f), Pic("🐟", 560, -190, 260)),
        Painting(things, Place.LivingRoom,
            AsOne(Friend("grandma", -420, Pose.Think, 1.3f), Big(Thread, 330, -130, 460)),
            Friend("grandma", -330, Pose.Hold, 1.35f, holds: Needle), Big(Thread, 430, -130, 430), Stroke("M 0 0 C -120 -160 -260 180 -480 -40", 16, "#2B7FE0").At(390, -60)),
        Painting(things, Place.Meadow,
            AsOne(Friend("mei", -300, Pose.Point, 1.3f), Pic("🦋", 330, 130, 300), Pic("🦋", 680, -130, 230)),
            Friend("mei", -300, Pose.Cheer, 1.3f), Pic(Net, 360, -60, 600), Pic("🦋", 300, 30, 260).Moves(640, 300, .5f, 1.2f)),
        Painting(things, Place.Snow,
            AsOne(Hatless.Select((who, i) => Friend(who, -640 + i * 320, Pose.Shoulders, .95f).Feels(Feeling.Scared))),
            Hatless.Select((who, i) => Friend(who, -640 + i * 320, Pose.Cheer, .95f, wears: "woolly-hat"))),
        Painting(things, Place.River,
            AsOne(Friend("mei", 250, Pose.Shout, 1.3f), Pic(Boot, -420, -220, 400)),
            Pic(BentRod, -240, 70, 760), Friend("mei", 250, Pose.Pull, 1.3f).AtIt().Feels(Feeling.Effort), Pic(Boot, -570, -250, 330)),
        Painting(things, Place.LivingRoom,
            AsOne(Friend("jun", -480, Pose.Stand, 1.3f), Pic("🛋️", 300, -120, 700)),
            Pic("🛋️", 300, -120, 700), Pic(Needle, 300, 10, 190).Floating().Turned(-135), Pic("✨", 370, 110, 150).Floating(), Friend("jun", -360, Pose.Jump, 1.3f).Feels(Feeling.Surprised)),
        Painting(things, Place.LivingRoom,
            AsOne(Friend("🐈", -480, Pose.Sit, 1.3f), Pic("🛋️", 350, -60, 760)),
            Pic(Wool, -260, -250, 280).Moves(20, -250, .2f, 1), Pic("🛋️", 350, -60, 760), Friend("🐈", -480, Pose.Jump, 1.3f)),
    ];

    /// <summary>
    /// The index sets the place in the row: -640 + i * 320 runs from -640 to 640 with the fox at 0.
    /// A sixth name would stand at 960, and the clue speaks of five hats.
    /// </summary>
    static readonly string[] Hatless = ["mei", "jun", "fox", "grandpa", "pip"];

    /// <summary>
    /// One colour for each card, found by the thing's index in V8. A fifth thing without a fifth
    /// colour would run past the end.
    /// </summary>
    static readonly Color[] papers = ["#FFF1C9", "#FFDCE6", "#DDF1FF", "#DFF5DA"];

    /// <summary>
    /// The clues come first, then the cards, then the part that holds paintings and replies, and
    /// last the page around them. The paintings need the finished cards, so that order can't be
    /// turned round.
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
            ("Grandpa stands by the river and holds a long stick.", "fishing rod",
                "That's very short for a stick.", "You can't hold that up.", "", "That's for later, when he has a fish."),
            ("Thread must go through its eye.", "needle",
                "", "A ball has no eye.", "It has a line, but no eye.", "Too many holes to choose from!"),
            ("Butterflies fly in, and we look and let them go.", "net",
                "No! We never hurt them.", "They can't sit in there.", "They don't eat worms.", ""),
            ("Grandma wants to make five warm hats.", "wool",
                "A hat of needles? Ouch!", "", "That's a hat for a giant.", "The wind blows through it."),
            ("Pull! There's an old boot on it!", "fishing rod",
                "The boot is much too heavy.", "It breaks, and the boot is gone.", "", "The boot hangs on a line."),
            ("It's tiny and sharp. Don't sit on it!", "needle",
                "", "That's soft. Sit down!", "It's too long, you can see it.", "A net doesn't bite."),
            ("The kitten rolls it under the sofa.", "wool",
                "Kittens don't play with that!", "", "It's longer than the sofa.", "That doesn't roll."),
        ];
        // This order is also that of the reply columns, the four clip lists and the papers. The
        // answers above must use exactly these spellings.
        string[] things = ["needle", "wool", "fishing rod", "net"];
        // Zip pairs each thing with its place in the row and would silently drop a thing that had
        // none. The mark has the panel's own size, and the picture of 178 leaves 8 free above and
        // below in a height of 194.
        Node[] cards = [.. things.Zip(InRows(4, 1, 0, 204, 795, -10), (thing, at) => Panel(thing, at.X, at.Y, 290, 194, papers[Array.IndexOf(things, thing)],
            RightMark(290, 194), Pic(PictureOf(thing), 0, 0, 178), WrongSign(130)))];
        // Entry i of each clip list is the reply to question i, and first to fourth mean the
        // card's position, not the number of tries.
        var part = new C7_L19_V8
        {
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList = Paintings(cards),
            firstWrongClips = [.. asked.Select(a => Said(a.Needle))],
            secondWrongClips = [.. asked.Select(a => Said(a.Wool))],
            thirdWrongClips = [.. asked.Select(a => Said(a.Rod))],
            fourthWrongClips = [.. asked.Select(a => Said(a.Net))],
        };
        // The paintings all fill the same area, so only the first may be visible at the start.
        // This has to wait until the list above is filled.
        foreach (var later in part.quizItemsList.Skip(1)) later.Hide();
        // The same part goes to the tapping and to the counter; a second instance would not hold
        // these paintings and clips. The questions are made from the same rows as the replies,
        // which keeps their numbers equal.
        return WithCounter(
            LookFirst.ThenTap(part, Place.Museum, [],
                [],
                cards,
                [.. asked.Select(a => Ask(a.Line, a.Answer))]),
            part,
            Page(Place.River,
                Friend("grandpa", -640, Pose.Laugh, 1.1f),
                Friend("mei", -150, Pose.Fish, 1.15f),
                King(390, Pose.Cheer, 1.15f),
                Pic("🧸", 800, -200, 240)));

        // Gives null for an empty line and never asks Spoken for it. The null keeps its seat in
        // the list, whereas leaving it out would move the later replies to the wrong questions.
        static Clip? Said(string line) => line == "" ? null : Spoken(line);
    }
}
