/*
 * Builds a game of catching flying cards, where the right card opens a scene showing what its word
 * has turned into. V7 opens with a page of cards blowing away and then calls Caught once per word.
 * Caught lays three cards around whoever tries to catch them, makes the question page and hangs
 * the follow-up scene on it. The scene methods from HeWritesOnTheSky to ToTheMoon only build
 * pictures and keep no state, while the running question number comes from NextQuestion.
 */
namespace Kestova.Camps;

// The wind takes Fox's cards from school to the moon. Whatever is caught is real.
public sealed partial class C1_L18
{
    /// <summary>
    /// In the opening, i % 2 sends the cards up and down in turn: the first three start at (60,
    /// -90), (225, 220) and (390, -50), and drift right and upwards from there. In the calls to
    /// Caught, the list of wrong words needs exactly two, parted by a comma and one space, since
    /// there are three places in the sky.
    /// </summary>
    public Node V7() => By(new C1_L18_V7(), () => AskOnPages(Place.SchoolYard, "fox",
        new("Oh no, the wind! Catch my cards!", "", View(Place.SchoolYard, 1.3f, 0, 60,
        [
            Friend("fox", -440, Pose.Run, 1.7f, -560).AtIt().FacingRight().Feels(Feeling.Worried),
            .. new Sprite[] { TheRuler, School, Pencil, Scissors, "🎒" }.Select((thing, i) => Flying(thing, 60 + i * 165, i % 2 * 290 - 90 + i * 20, .72f).Moves(130 + i * 180, i % 2 * 270 - 20 + i * 20, .5f, 4)),
            Drifting("🍃", 60, 330, 130),
        ])),
        Caught("pen", "<by=bear>It's blue, and I write with it.", "I can write my name!", new(Place.Street), "ruler, bag", Friend("bear", Left - 60, Pose.Hold, 1.2f, -430, "net"), HeWritesOnTheSky()),
        Caught("school", "Oh! There goes our school!", "Our school can fly!", new(Place.Meadow), "scissors, crayon", Friend("rabbit", Middle, Pose.Cheer, .8f, -10).Floating(), TheSchoolFlies()),
        Caught("scissors", "Snip, snip! Where are they?", "Oh no! My kite!", new(Place.Playground), "teacher, pen", Friend("zarir", Right, Pose.Climb, 1.3f, -430), TheKiteIsFree()),
        Caught("teacher", "She says: Good morning, children!", "Good morning, teacher!", new(Place.Garden), "bag, pencil", Friend("🐕", Left, Pose.Jump, 1.4f, -330), SheComesDown()),
        Caught("ruler", "It's long and grey.", "This nose is long, too!", new(Place.Beach), "school, crayon", Friend("pip", Middle, Pose.Dance, 1.05f, -20).Floating(), TheLongNose()),
        Caught("crayon", "<by=panda>It's green. I draw with it.", "Help! It's a dinosaur!", new(Place.Hills, Mood.Evening), "scissors, teacher",
            Friend("panda", Right, Pose.UseATelescope, 1.3f, -430), ItIsAlive()),
        Caught("bag", "It's pink. Put everything in!", "Hello! We are in the bag!", new(Place.Farm, Mood.Evening), "ruler, pen", Friend("🐄", Left, Pose.Jump, 1.1f, -400), AllAreIn()),
        Caught("pencil", "And the last one? It's orange.", "Goodbye! I'm off to the moon!", new(Place.Mountains, Mood.Night), "ruler, bag",
            Friend("owl", Middle, Pose.Dance, .95f, -20).Floating(), ToTheMoon())));

    // Where somebody tries to catch them, or flies along on one.
    const float Left = -560, Middle = 0, Right = 640;

    /// <summary>
    /// The bag is asked for but is not one of the lesson's Words, so its picture is given here. The
    /// other words on the cards are all in that list.
    /// </summary>
    Sprite OnTheCard(string word) => word == "bag" ? "🎒" : PictureOf(word);

    /// <summary>
    /// The card is put together around zero, then sized and turned, and only then moved to its
    /// place. The lean grows with the distance from the middle: x = 590 gives about -10 degrees and
    /// x = -700 about 12, so the two sides lean opposite ways.
    /// </summary>
    static Node Flying(Sprite what, float x, float y, float size = 1) =>
        AsOne(Box(0, 0, 340, 350, 44, "#FFFFFF", "#EFF3FA").Shaded(14), Pic(what, 0, 0, 290)).Sized(size).Turned(x * -.017f).At(x, y);

    /// <summary>Three cards above somebody who tries to catch them, and what comes of the right one.</summary>
    QuestionPage Caught(string word, string line, string says, Backdrop where, string others, Node who, Node then)
    {
        // The match is exact, so only 0 and 640 get their own layouts and anything else is taken
        // as standing on the left. The bear at Left - 60, which is -620, is meant to land there. A
        // figure moved a little from Middle or Right would get the left layout too.
        Vector2[] sky = who.Position.X switch
        {
            Middle => [new(-590, 60), new(0, -160), new(590, 60)],
            Right => [new(-700, 110), new(-310, -60), new(60, 230)],
            _ => [new(-50, 250), new(330, 20), new(740, 210)],
        };
        // Taken once and kept, because the cards and the view both need the same number. The
        // view's x runs through -250, 0 and 250 as it grows.
        var turn = NextQuestion();
        // This is a lazy query that the page below runs once. Running it again would make a second
        // set of cards, so the right card is later looked up in page.Spots and not here.
        var cards = Among(word, turn, others.Split(", ")).Select((card, i) => Spot(card, sky[i].X, sky[i].Y, 340, 350, Flying(OnTheCard(card), sky[i].X, sky[i].Y)));
        // Then has to come before the lookup of "found" below, as it attaches the scene to the
        // page.
        var page = new QuestionPage(line, word, View(where, 1.3f, turn % 3 * 250 - 250, 60, [who, Drifting("🍃", 560, -240, 130), .. cards]), says).Then(then);
        // It stays when its card vanishes.
        var found = page.Spots.First(card => card.Name == word)["found"];
        page.Page.Add(found);
        // The scene's position was relative to its card. Under the page it has to be zero, or the
        // whole view would sit off centre.
        found.Position = default;
        return page;
    }

    static Node HeWritesOnTheSky() => View(Place.Hills, 1.4f, 0, -210,
        Text("Fox", 560, -340, 100, 1100, 620, Color.Blue, weight: 800),
        Friend("fox", 640, Pose.Fly, 1.3f, -330).Feels(Feeling.Laughs),
        Pic(Pen, 230, 130, 460));

    /// <summary>
    /// SideBySide gives x from -340 to 340 in steps of 170, and the strings all meet at (0, 20)
    /// above the school. The outer balloons hang lower, at 310 - 68 = 242 against 310 in the
    /// middle. Everything is one group, so a single Moves lifts it all.
    /// </summary>
    static Node TheSchoolFlies() => View(Place.Mountains, 1.4f, 0, -210,
        AsOne(
            SideBySide(5, 170).Select((x, i) => AsOne(Cord("#FFFFFF", 6, new(x, 240), new(0, 20)), Pic("🎈", x, 310 - Math.Abs(x) * .2f, 250)))
                .Append(Pic(School, 0, -170, 620).Floating())
                .Append(Teacher(510, Pose.Hold, .9f, "🎈", -420))).At(-60, 40).Moves(20, 110, .1f, 3));

    static Node TheKiteIsFree() => View(Place.Hills, 1.3f, 0, 0,
        Pic("🪁", 300, 150, 480).Moves(640, 330, .3f, 2),
        Friend("fox", -330, Pose.Hold, 1.5f, -480, Scissors).Feels(Feeling.Surprised).Looks(8, -8));

    static Node SheComesDown() => View(Place.Park, 1.3f, 200, 0,
        Teacher(120, Pose.Shelter, 1.05f, y: -130).Floating().Moves(120, -300, .1f, 2.5f),
        Friend("pip", -500, Pose.Wave, 1.2f, -430).Looks(8, -6),
        Friend("bear", 700, Pose.Wave, 1.2f, -430).Looks(-8, -6));

    static Node TheLongNose() => View(Place.Zoo, 1.3f, 0, 60,
        Friend("🐘", 240, Pose.Stand, 2, -430),
        Pic(TheRuler, -330, -140, 560).Turned(-45),
        Friend("fox", -700, Pose.Explain, 1.1f, -430).Feels(Feeling.Surprised).Looks(8, 2));

    static Node ItIsAlive() => View(Place.Hills, Mood.Evening, 1.3f, 200, 60,
        Friend("🦖", 430, Pose.Cheer, 1.8f, -430),
        Pic(TheCrayon, 60, 250, 360),
        Friend("fox", -300, Pose.Run, 1.4f, -460).AtIt().Feels(Feeling.Scared).Moves(-560, -460, .2f, 2));

    /// <summary>
    /// The bag comes last so that it hides the legs of the three and they seem to look out of it.
    /// </summary>
    static Node AllAreIn() => View(Place.Farm, Mood.Evening, 1.3f, 0, 60,
        Friend("bear", -150, Pose.Wave, .7f, -120).Floating(), Friend("fox", 0, Pose.Cheer, .75f, 10).Floating().Feels(Feeling.Laughs), Friend("rabbit", 175, Pose.Wave, .7f, -120).Floating(),
        Pic("🎒", 0, -170, 820));

    /// <summary>
    /// Fox and pencil are grouped so that they fly as one, while each still floats a little on its
    /// own.
    /// </summary>
    static Node ToTheMoon() => View(Place.Space, Mood.Night, 1.2f, 0, 60,
        Pic("soft light", 560, 230, 900), Pic("🌕", 560, 230, 480),
        AsOne(Friend("fox", -60, Pose.Cheer, 1.1f, -120).Floating().Feels(Feeling.Laughs), Pic(Pencil, 0, 0, 760).Turned(180).Floating()).At(-420, -160).Moves(-160, -40, .1f, 3));
}
