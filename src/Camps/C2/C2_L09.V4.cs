/*
 * Builds an evening quiz in which three shadows stand on a hill before the sun, and the right one
 * then appears in full colour on a page of its own. When the module loads, PaintAgainstTheLight
 * registers a painter that turns any named sprite into a silhouette. V4 asks for such sprites by
 * putting a prefix before the name, sets them on the hill and adds to each question the page that
 * follows it. After the questions come six pages, one for each entry in Words and in that order.
 */
namespace Kestova.Camps;

// Each of them is shown where it is done; in the evening only their shadows are left.
public sealed partial class C2_L09
{
    /// <summary>
    /// Runs before other code of the module, so the prefix is known when V4 first asks for it. What
    /// follows the prefix arrives in pieces and is joined again with slashes: "against the light/on
    /// a ladder/mouse" paints "on a ladder/mouse".
    /// </summary>
    [ModuleInitializer]
    internal static void PaintAgainstTheLight() => Sprite.Paint("against the light", 768, (canvas, about) =>
    {
        // "against the light/owl"
        // Without the soft shadow on the ground.
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, .2f, 0, 0, 0, 0, .1f, 0, 0, 0, 0, .28f, 0, 0, 0, 3, -2]) };
        // The matrix throws away the sprite's colours and sets one fixed tone. Opacity becomes
        // three times itself less two: 1 stays 1, .8 becomes .4, and two thirds or less becomes
        // nothing, which removes the soft shadow. The layer gathers the whole sprite first, so the
        // filter meets the finished picture and not its single strokes.
        canvas.SaveLayer(dark);
        ((Sprite)string.Join('/', about)).Paint(canvas, new(0, 0, 768, 768));
        // Only now is the layer filtered and put on the canvas.
        canvas.Restore();
    });

    /// <summary>
    /// The same tone as in the matrix above: 33, 1A and 47 are 51, 26 and 71 of 255, about .2, .1
    /// and .28. Change both together, or the shadows stand out from the hill.
    /// </summary>
    const string Dusk = "#331A47";

    // The sun sinks behind a hill, and one sees only shadows, until the right one comes down to us.
    public Node V4()
    {
        (string Word, Sprite Who, float Y)[] cast = [("run", Doing("🐎", Pose.Run), -20), ("hop", Doing("🦘", Pose.Jump), 40),
            ("swim", Doing("jun", Pose.Swim), -90), ("fly", Doing("🦉", Pose.Jump), 105), ("climb", "on a ladder/mouse", 60), ("walk", Doing("🐧", Pose.Walk), 5)];
        (string Line, string Answer, string Reply, string[] Three, Node Page)[] asked =
        [
            ("Hop, hop, hop! Who can hop?", "hop", "A kangaroo! Hop, hop, Mouse!", ["swim", "hop", "climb"], View(Place.Hills, Mood.Evening, 1.4f, 0, 40,
                Hops(Friend("🦘", -200, Pose.Cheer, 1.5f, -430), 3, 110), Hops(Friend("mouse", 430, Pose.Cheer, 1.3f, -430).Feels(Feeling.Laughs), 3, 150))),
            ("Run, run, run! Who can run?", "run", "A horse! Run, horse, run!", ["run", "fly", "walk"], View(Place.Meadow, Mood.Evening, 1.3f, 0, 40,
                Friend("🐎", -260, Pose.Run, 1.15f, -430).FacingRight().AtIt().Moves(130, -430, .1f, 2), Pic("💨", -760, -250, 330).Mirrored())),
            ("Splash! Who can swim?", "swim", "It's Jun. He's wet!", ["fly", "run", "swim"], View(Place.Sea, Mood.Evening, 1.6f, -500, 60,
                Friend("jun", 0, Pose.Swim, 1.4f, -260).AtIt().Feels(Feeling.Laughs), Pic("🐠", 560, -60, 260).Bobs(0, 160, .2f).Bobs(0, 160, 1.2f), Water(-180, "#2F93A0"))),
            ("Up in the sky! Who can fly?", "fly", "An owl. Good evening!", ["climb", "fly", "hop"], View(Place.Mountains, Mood.Night, 1.4f, 0, -200,
                Pic("🌕", 330, 230, 460), Friend("🦉", -60, Pose.Fly, 1.35f, -300).AtIt().Bobs(0, 60, .2f, .6f).Bobs(0, 60, 1.4f, .6f), Near("cloud", -620, -330, 900))),
            ("Up and up! Who can climb?", "climb", "Mouse! Be careful!", ["climb", "walk", "swim"], View(Place.Hills, Mood.Night, 1.4f, 0, -160,
                Climbs("mouse", -60, -440, 1.2f), Pic("🌙", 620, 260, 330), Friend("🐈", 620, Pose.Sit, 1.1f, -430).Looks(-8, 8))),
            ("He has wings, but he walks. Who is it?", "walk", "A penguin. Good night!", ["run", "fly", "walk"], View(Place.Snow, Mood.Night, 1.3f, 0, 40,
            [
                Friend("🐧", 260, Pose.Walk, 1.8f, -430).AtIt(), .. Enumerable.Range(0, 3).Select(i => Friend("🐥", -200 - i * 240, Pose.Walk, .7f, -400).FacingRight().Bobs(0, 40, i * .2f).Bobs(0, 40, .9f + i * .2f)),
            ])),
        ];
        // On the hill there is a lake for who swims.
        Node Shadow(string word, float x)
        {
            // Throws if a choice is missing from cast. The y fits each figure to the scene: Jun
            // lies low at -90, the owl is up at 105.
            var (_, who, y) = cast.First(c => c.Word == word);
            // The sprite goes into the name as text and the painter turns it back, so that text
            // must lead to the same sprite again.
            var seen = Pic($"against the light/{who}", x, y, 560).Floating();
            // Only the swimmer gets a lake; for the others AsOne receives null. Hop and run share
            // Hops, with 110 for the kangaroo and just 30 for the horse.
            return AsOne(word == "swim" ? Oval(x, -215, 600, 140, "#FFD08A", "#FF9E6B") : null, word is "hop" or "run" ? Hops(seen, 8, word == "hop" ? 110 : 30) : seen.Bobs(0, 40, .2f, .5f).Bobs(0, 40, 1.4f, .5f).Bobs(0, 40, 2.6f, .5f));
        }
        // The sun moves from -400 at question 0 to 400 at question 5, always at height 130. The
        // hill is listed last and covers its lower part.
        static Node Hill(int i) => AsOne(
            Pic("soft light", i * 160 - 400, 130, 1700), Oval(i * 160 - 400, 130, 640, 640, "#FFF0A0", "#FFA04A").Shining(),
            Cut("M -1000 230 Q -700 180 -330 215 T 330 205 T 1000 225 V 600 H -1000 Z", 12, Dusk, "#5A2C66"));
        // In the order of Words, because Zip below pairs them by position.
        Node[] pages = [AfterTheBall(), OverTheFrogs(), OverTheWhale(), AboveTheClouds(), ToTheMoon(), WithDucklings()];
        // The hill goes in before the spots, so the shadows stand in front of it. Then adds the
        // coloured page, so these spots need no lit picture.
        return AskOnPages(Place.Playground, "pip", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, View(Place.Hills, Mood.Evening, 1.3f, i * 60 - 150, 60,
                [Hill(i), .. a.Three.Zip(SideBySide(3, 610), (word, x) => Spot(word, x, 40, 580, 640, Shadow(word, x)))]), a.Reply).Then(a.Page))])
            .After([.. Words.Zip(pages, (word, page) => (new[] { ("", word.Sentence) }, page))]);
    }

    static Node AfterTheBall() => View(Place.Park, 1.4f, 200, 60,
        Friend("🐶", -260, Pose.Run, 1.7f, -470).FacingRight().AtIt().Moves(-60, -470, .1f, 1.9f),
        Pic("⚽", 480, -300, 230).Turns(900, 0, 1.9f),
        Near("wildflowers", -820, -400, 620));

    /// <summary>
    /// Three frogs are set 60 to the right of the even spacing, and Rabbit crosses above them from
    /// -330 to 300 at a steady -190.
    /// </summary>
    static Node OverTheFrogs() => View(Place.River, 1.4f, 0, 40,
    [
        .. SideBySide(3, 330).Select(x => Friend("🐾🐸", x + 60, Pose.Sit, .6f, -420).Looks(0, -8)),
        Hops(Friend("rabbit", -330, Pose.Jump, .88f, -190).FacingRight().Feels(Feeling.Laughs).Moves(300, -190, .1f, 2.2f), 0),
    ]);

    // She carries him a little.
    static Node OverTheWhale() => View(Place.Sea, 1.6f, -500, 60,
        Friend("jun", -60, Pose.Swim, 1.35f, -130).AtIt().Feels(Feeling.Happy),
        Water(-130, "#2E86D6D0"),
        Friend("🐳", 60, Pose.Laugh, 1.2f, -640));

    static Node AboveTheClouds() => View(Place.Mountains, 1.5f, 0, -260,
        Friend("🦉", 0, Pose.Jump, 1.1f, -190).AtIt().Bobs(0, 40, .2f, .8f),
        Friend("🐦", -620, Pose.Fly, .9f, 80).FacingRight(), Friend("red bird", 620, Pose.Fly, .9f, 60),
        Near("cloud", -560, -330, 900), Near("long cloud", 430, -380, 1000));

    /// <summary>
    /// Uses Climbs like the page for the mouse, with the same y of -440 and size of 1.2.
    /// </summary>
    static Node ToTheMoon() => View(Place.Hills, Mood.Night, 1.4f, 0, -200,
        Pic("🌙", 480, 270, 420),
        Climbs("panda", 0, -440, 1.2f),
        Near("cloud", -640, -250, 700), Near("small cloud", 560, -290, 560));

    // They want to learn something, too.
    static Node WithDucklings() => View(Place.SchoolYard, 1.3f, -200, 40,
    [
        Friend("mei", 230, Pose.Walk, 1.6f, -520).FacingRight().AtIt().Feels(Feeling.Happy),
        .. Enumerable.Range(0, 3).Select(i => Friend("🐥", -230 - i * 230, Pose.Walk, .75f - i * .06f, -400).FacingRight().Bobs(0, 30, i * .2f).Bobs(0, 30, .8f + i * .2f)),
    ]);
}
