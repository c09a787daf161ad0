/*
 * Holds the lesson's words and the letters table, and builds its opening story of seven pages. V1
 * lines up three lists by position: the pictures, the lines spoken on them, and who speaks. The
 * lines and speakers for the middle five come from letters, while their pictures are separate
 * methods named in the same order, so a change to one list must be made in the others. Inside the
 * pictures, Then marks the moment when something changes along with the second line.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

/// <summary>Knock, knock! A, B, C, D and E stand at the door, and each has brought a present.</summary>
public sealed partial class C1_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A, B, C, D, E", "🍎");

    public override Place[] Places =>
        [Place.LivingRoom, Place.Playground, Place.Room, Place.Park, Place.Classroom, Place.Garden, Place.Street, Place.Party];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "fox", "pip", "fox", "pip"];

    /// <summary>
    /// These have to stay constants, because Whole matches on Cat and Dog in its switch.
    /// </summary>
    const string Apple = "🍎", Ball = "⚽", Cat = "🐱", Dog = "🐶", TheEgg = "🥚";

    public override Word[] Words =>
    [
        new("apple", Apple),
        new("ball", Ball),
        new("cat", Cat),
        new("dog", Dog),
        new("egg", TheEgg),
    ];

    public override Phrase[] Phrases => ["A is for apple.", ("Is it a B?", "blackboard B"), ("Yes, it is!", "👍"), ("No, it isn't!", "👎")];

    /// <summary>
    /// The order of the rows matters: V1 gives row i the page i + 1, and PipBlows sets the letters
    /// out from left to right. Word must stay spelled as in the calls to Thing, which looks a row
    /// up by it and throws if there is none.
    /// </summary>
    static readonly (string Letter, string Word, Sprite Picture, Color Colour, string Voice)[] letters =
    [
        ("A", "apple", Apple, Color.Red, "panda"), ("B", "ball", Ball, Color.Blue, "bear"), ("C", "cat", Cat, Color.Orange, "rabbit"),
        ("D", "dog", Dog, Color.Green, "fox"), ("E", "egg", TheEgg, Color.Purple, "mei"),
    ];

    /// <summary>On the ground stands more than a head.</summary>
    static Sprite Whole(Sprite picture) => picture.Name switch { Cat => "🐈", Dog => "🐕", _ => picture };

    public Node V1()
    {
        // Seven pages: the knock, one for each row of letters from A to E, and the end.
        var part = new C1_L19_V1
        {
            itemsList = [SomebodyKnocks(), TheAppleIsTooLarge(), OnTheBall(), TheCatHasABed(), TheDogIsFast(), OnTheEgg(), AllAreHere()],
        };
        string[][] lines =
        [
            ["Knock, knock!", "Who is at the door?"],
            .. letters.Select(l => new[] { $"Hello! I'm {l.Letter}.", $"{l.Letter} is for {l.Word}." }),
            ["Five letters, and five presents!", "Thank you, A, B, C, D and E!"],
        ];
        // One speaker for each entry of lines, with Pip first and last. If this list were shorter
        // than lines, who[i] below would throw.
        string[] who = ["pip", .. letters.Select(l => l.Voice), "pip"];
        Tell(part, [.. lines.Select((l, i) => (who[i], string.Join(" ", l)))]);
        // Paced gets the same lines unjoined, with the page's number, so the two can still be told
        // apart.
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        return On(Place.LivingRoom, Scene(part, part.itemsList));
    }

    // When each page's second line begins.
    const float Then = 1.4f;

    // Somebody looks in where letters come in.
    static Node SomebodyKnocks()
    {
        // Shared by the door, the frame and the slot, so that they move together if it is changed.
        const float x = -230;
        // Pieces in the slot are placed from the slot's own middle, and its mask is 280 by 104.
        // The A is 760 in size, so only a strip of it is seen when it comes with the second line.
        // The door's first wobble and the knock both begin at .3.
        return View(Place.LivingRoom, 1.5f, 300, 0,
            Near("cottage door", x, 20, 1040).Wobbles(1.5f, .3f, .1f).Wobbles(1.5f, .7f, .1f).Sounds("fx:knock", .3f),
            Box(x, -60, 330, 150, 34, "#F6C95C", "#C98A2B"),
            Group("slot", x, -60, 280, 104, new Mask { Radius = 22 },
                Box(0, 0, 280, 104, 0, "#2B1B33"),
                Pic("clay letter/A/stands/right", 0, -165, 760).Comes(Then)),
            Friend("pip", 500, Pose.Listen, 1.55f, -560).Does(Pose.Mouth, Then).Feels(Feeling.Surprised, Then).Looks(-8, 0)).Bare();
    }

    // It only just gets through the door.
    static Node TheAppleIsTooLarge() => Page(Place.LivingRoom,
        Group("doorway", -330, 60, 600, 860, new Mask(),
            Group("garden", 100, 40, 1500, 900, new Backdrop(Place.Garden)),
            Pic(Apple, 0, -110, 800).Wobbles(4, .3f).Leaves(Then)),
        Box(-330, 60, 640, 900, 30, Color.Clear).Edged(44, "#B9713F"),
        Pic(Apple, -330, -50, 640).Appears(Then).Moves(-330, -130, Then, .2f).Sounds("fx:pop", Then).Floating(),
        Friend("🐛", -230, Pose.Wave, .8f, 35).Comes(Then + .5f),
        Clay("A/waves/glad", 400, -430, 800)).Bare();

    // Whoever is in the way jumps onto the sofa.
    static Node OnTheBall() => View(Place.LivingRoom, 1.35f, 200, 60,
        Furniture("sofa", 590, -260, 1.7f),
        Friend("pip", 620, Pose.Jump, .8f, 10).Feels(Feeling.Surprised).Looks(-8, 0),
        AsOne(
            Pic(Ball, 0, -190, 460).Turns(-300, 0, 3),
            Clay("B/cheers/right", 0, -22, 560).Wobbles(8, .2f, .4f).Wobbles(8, 1.4f, .4f)).At(-640, 0).Moves(-160, 0, 0, 2.5f)).Bare();

    // C is as round as a basket.
    static Node TheCatHasABed() => View(Place.Bedroom, 1.5f, -280, 0,
        Near("pot plant", -760, -170, 640),
        Clay("C/waves/down", -60, -440, 1080),
        Friend("🐈", 640, Pose.Sit, .95f, -400).Moves(-70, -68, Then, .4f).Does(Pose.Jump, Then).Does(Pose.Sleep, Then + .4f).Sounds("fx:pop", Then + .4f).Floating(),
        Pic("💤", 260, 260, 150).Comes(Then + .8f)).Bare();

    // Who takes whom for a walk?
    static Node TheDogIsFast() => View(Place.LivingRoom, Mood.Evening, 1.4f, -250, 40,
        AsOne(
            Cord("#E8455F", 14, new(-118, 96), new(100, 60), new(300, 10), new(470, -70)),
            Clay("D/waves/right", -330, -260, 640).Turned(-14).Floating().Bobs(0, 40, .7f).Bobs(0, 40, 1.4f).Bobs(0, 40, 2.1f),
            Pic("💨", -700, -230, 260),
            Friend("🐕", 520, Pose.Run, 1.5f, -400).FacingRight().AtIt()).At(-1500, 0).Moves(0, 0, 0, .6f)).Bare();

    // E keeps it warm until somebody knocks in there, too.
    static Node OnTheEgg() => View(Place.LivingRoom, Mood.Evening, 1.7f, 300, 60,
        Pic("armchair", 0, -130, 980).Floating(),
        Pic(TheEgg, 0, -110, 430).Wobbles(8, .9f).Leaves(Then + .2f),
        Pic("🐣", 0, -110, 430).Comes(Then + .2f).Sounds("fx:pop", Then + .2f),
        Clay("E/sits/down", 0, 40, 440).Bobs(0, 60, Then + .2f),
        Near("table lamp", 660, -120, 900)).Bare();

    // There is hardly room for Pip.
    static Node AllAreHere() => View(Place.LivingRoom, Mood.Evening, 1.5f, 0, 0,
        Furniture("sofa", 0, -330, 3.1f),
        Clay("A/sits/glad", -520, -130, 440).Turned(8),
        Clay("B/sits/glad", -250, -120, 440).Turned(-5),
        Clay("D/sits/glad", 300, -120, 440).Turned(5),
        Clay("E/sits/glad", 560, -130, 440).Turned(-8),
        Clay("C/cheers/glad", 20, 60, 430),
        Friend("🐈", 20, Pose.Sleep, .38f, 190).Floating(),
        Friend("pip", 20, Pose.Hug, .95f, -330).Feels(Feeling.Happy),
        Pic(Apple, -660, -300, 230),
        Pic(Ball, -360, -330, 210),
        Friend("🐕", 420, Pose.Lie, .9f, -400),
        Pic("🐣", 740, -290, 230)).Bare();
}
