/*
 * Runs a lesson in which an artist names five things and then needs each of them, while her cat
 * gets into trouble. One table holds the things, another the questions, each with the scene before
 * the answer, the scene it leads to and the places where the things lie. V2 turns both into spoken
 * lines, buttons that move from question to question, and stacked layers of pages that must keep
 * the same count of steps. Seven lines come before the first question, five are questions, and one
 * last step follows them. The other methods build single pages or the figures and furniture on
 * them.
 */
namespace Kestova.Camps;

// The artist draws her cat, and the cat has ideas of its own.
public sealed partial class C3_L11
{
    const string artist = "👩🏻‍🎨";

    /// <summary>
    /// What she holds is optional, so the pages where she has to show a tool can hand it to her.
    /// </summary>
    static Node Artist(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend(artist, x, pose, size, y, holds);

    public Node V2()
    {
        // The names here are also used as text in Answer and in Ready below. A thing that is no
        // question's answer makes the First call further down throw, and a name misspelt in Ready
        // just leaves that thing out of the scene.
        const string voice = "mum";
        (string Name, Sprite Picture, string Told, Node Page)[] things =
        [
            ("pencil", "✏️", "This is my pencil. I can draw a cat.", DrawsTheCat()),
            ("brush", "🖌️", "This is my brush. I can paint with it.", PaintsTheCat()),
            ("scissors", "✂️", "Snip, snip! I can cut with these.", CutsManyCats()),
            ("paper", PictureOf("paper"), "This is paper. I can draw on it.", TheCatLiesOnIt()),
            ("picture", PictureOf("picture"), "And this is my new picture!", AsInThePicture()),
        ];
        // What the cat has got into, what lies ready there, and what comes of it.
        (string Line, string Answer, Node Before, Node Then, (string Name, Vector3 At)[] Ready)[] asked =
        [
            ("Oh, my cat! I want to cut the paper. What do I need?", "scissors", OnThePaper(), InTwoPieces(), [("brush", new(250, -60, 310)), ("scissors", new(535, -60, 310)), ("pencil", new(810, -60, 280))]),
            ("I want to paint. What do I need?", "brush", AsleepByTheBench(), ABlueCat(), [("scissors", new(140, -85, 300)), ("pencil", new(440, -85, 300)), ("brush", new(730, -85, 300))]),
            ("It's white, and I can draw on it. What is it?", "paper", OnTheWall(), HerOwnPrint(), [("paper", new(-780, -50, 330)), ("scissors", new(-490, -60, 310)), ("brush", new(-210, -60, 310))]),
            ("I want to draw a cat. What do I need?", "pencil", SittingForHer(), TwoCatsWave(), [("scissors", new(-250, -65, 300)), ("pencil", new(70, -65, 300)), ("brush", new(380, -65, 300))]),
            ("It's beautiful! Tap my picture.", "picture", InTheGallery(), TheCatLooksOut(), [("paper", new(-320, 170, 420)), ("picture", new(150, 190, 560)), ("brush", new(650, -60, 330))]),
        ];
        // The answers come from the same table as the questions spoken below, so the two lists
        // cannot drift apart. introSectionCount grows with the things, and is 6 for these five.
        var part = new C3_L11_V2
        {
            introAutoCount = 2,
            introSectionCount = things.Length + 1,
            answerList = [.. asked.Select(a => a.Answer)],
            rightAudio = "fx:right",
        };
        // Twelve lines: two greetings, five things, five questions. The pages and the buttons'
        // places are counted against this order, so a line added here needs a step there too.
        Tell(part,
        [
            (voice, "Hello! I'm an artist. I can make pictures."),
            (voice, "Come in, and look at my table!"),
            .. things.Select(t => (voice, t.Told)),
            .. asked.Select(a => (voice, a.Line)),
        ]);
        // told needs one page for each line before the first question, two and five, because its
        // length is used again below to count those steps. then is an array so that the nodes the
        // buttons bring to life are the very ones the scene holds.
        Node[] told = [PaintsHerself(), OnTheTable(), .. things.Select(t => t.Page)], then = [.. asked.Select(a => Later(a.Then))];
        // Each button gets 13 places: those of the first question seven times over for the told
        // lines, then one for each question, then none. X and Y say where and Z how large, so 310
        // on a button of 270 is a scale of about 1.15. A thing missing from Ready gets the
        // default, whose Z of 0 means no place at all: the pencil is away for the paper question.
        // Its right answer is found by name, which gives the pencil question 3 and the page
        // TwoCatsWave.
        part._parent = new Node("things")
        {
            With =
            {
                // Nothing lights up with the first two lines.
                AsOne(),
                AsOne(),
                things.Select(t => Group(t.Name, 0, 0, 270, 270,
                    LiesReady([.. told.Select(_ => asked[0]).Concat(asked).Select(a => a.Ready.FirstOrDefault(r => r.Name == t.Name).At), default]),
                    new Shape { Color = Color.Clear },
                    Later("right", AsOne(new ComesAlive { Does = then[asked.Index().First(a => a.Item.Answer == t.Name).Index], Stays = false })),
                    Pic(t.Picture, 0, 0, 270),
                    WrongSign(150)).Calls(part.buttonCallBack)),
            },
        }.Fill();
        // A quick finger finds the first thing while the last of them goes.
        var story = AsOne([new PagesOfLines(), .. told, AsOne()]);
        story.Touchable = false;
        // The lowest layer also has 13 pages: seven empty ones that keep the count, the five
        // scenes before the answers, and a closing one. The buttons lie over it, the answer scenes
        // over the buttons and the story on top. The story's eighth page is empty, so it covers
        // nothing once the questions begin.
        return On(Place.Classroom, Scene(part,
        [
            AsOne([new PagesOfLines(), .. told.Select(_ => AsOne()), .. asked.Select(a => a.Before), TheCatLooksOut()]),
            part._parent,
            .. then,
            story,
        ])).Speaks(artist, with: voice);
    }

    // Where a thing lies with each line, and how large it is. Those of the first question are there before it.
    static MovesWithQuestions LiesReady(Vector3[] places) => new()
    {
        At = [.. places.Select(at => at.Z > 0 ? new Vector2(at.X, at.Y) : (Vector2?)null)],
        Sizes = [.. places.Select(at => at.Z / 270)],
    };

    /// <summary>
    /// The cat turns blue in ABlueCat and stays so. Scenes up to that one pass isBlue: false, and
    /// later ones leave the default. The print in HerOwnPrint uses the same colour code, so change
    /// them together.
    /// </summary>
    static Node Cat(float x, Pose pose, float size, float y, bool isBlue = true) => Friend(isBlue ? Dyed("🐈", "#4EA5EE") : "🐈", x, pose, size, y);

    /// <summary>
    /// Height and colour are fixed, while x and width must suit the places in Ready. For the first
    /// question 580 and 900 reach from 130 to 1030, which carries the things at 250, 535 and 810.
    /// </summary>
    static Node Desk(float x, float width) => Plank(x, -360, width, 300, "#FFC98A");

    static Node OnThePaper() => View(Place.Classroom, 1.5f, -200, 20,
        Artist(-730, Pose.Shrug, 1.05f, -440).Feels(Feeling.Worried).Looks(8, 2),
        Cut("M -270 0 L 270 0 L 340 120 L -340 120 Z", 4, "#FFFFFF", "#E9ECF6").At(-230, -280),
        Cat(-230, Pose.Sit, 1.6f, -350, isBlue: false).Feels(Feeling.Content),
        Desk(580, 900)).Bare();

    /// <summary>
    /// The halves lie 280 to either side of the cat at -150 and mirror each other, first tilted by
    /// 12 and then turning by 62 from .3 on, so the sheet seems to fall open around her.
    /// </summary>
    static Node InTwoPieces() => View(Place.Classroom, 1.8f, -200, 0,
        Box(-430, -250, 250, 400, 50, "#FFFFFF", "#DDE3F2").Turned(-12).Shaded(12).Turns(-62, .3f, .5f),
        Box(130, -250, 250, 400, 50, "#FFFFFF", "#DDE3F2").Turned(12).Shaded(12).Turns(62, .3f, .5f),
        Cat(-150, Pose.Cheer, 1.9f, -390, isBlue: false),
        Pic("✂️", -650, 190, 430).Turned(-20).Wobbles(10, .1f).Wobbles(10, .8f),
        Artist(640, Pose.Clap, 1.2f, -470)).Bare();

    /// <summary>
    /// The place's own furnishings are left out and one bench is set by hand, since the things of
    /// this question lie along it, at 140, 440 and 730.
    /// </summary>
    static Node AsleepByTheBench() => View(new(Place.Park, Mood.Evening) { Without = Furnishing.All }, 1.4f, 0, 60,
        Near("bench", 430, -200, 1400),
        Artist(-730, Pose.Explain, 1, -330),
        Cat(-420, Pose.Sleep, 1.5f, -390, isBlue: false));

    /// <summary>
    /// Two cats in the same spot, pose and size change places at .6: the plain one leaves as the
    /// blue one appears. If their numbers differed, she would jump.
    /// </summary>
    static Node ABlueCat() => View(new(Place.Park, Mood.Evening) { Without = Furnishing.All }, 1.8f, 200, 60,
        Cat(-160, Pose.Sit, 2.3f, -440, isBlue: false).Leaves(.6f),
        Cat(-160, Pose.Sit, 2.3f, -440).Feels(Feeling.Surprised).Appears(.6f),
        Tin(Color.Blue, -660, -300, 260),
        Pic("🖌️", -560, 330, 520).Moves(160, 60, .1f, .6f).Moves(330, 190, .7f, .4f),
        Artist(700, Pose.Mouth, 1.2f, -470).Feels(Feeling.Surprised));

    static Node OnTheWall() => View(Place.Classroom, 1.6f, -300, 0,
        Artist(690, Pose.Hold, 1.15f, -460, "✏️").Looks(-8),
        Cat(120, Pose.Sit, 1.15f, -390).Feels(Feeling.Bored),
        Desk(-530, 880)).Bare();

    // Wherever a blue cat has lain …
    static Node HerOwnPrint() => View(Place.Classroom, 1.5f, -100, 40,
        Sheet(-260, 50, 1080, 840, Pic("cut from paper/cat sits", 0, 0, 760).Lit("#4EA5EE")),
        Cat(-260, Pose.Sit, 1.9f, -340).Moves(590, -400, .4f, .6f).Does(Pose.Cheer, 1.1f)).Bare();

    /// <summary>
    /// The sheet gets nothing to draw, so it is still blank while the pencil is being asked for.
    /// </summary>
    static Node SittingForHer() => View(Place.Garden, 1.4f, 0, 60,
        Legs(70, -300),
        Sheet(70, 290, 620, 400),
        Artist(-690, Pose.Think, 1.2f, -470).Looks(8),
        Desk(60, 1000),
        Cat(760, Pose.Sit, 1.5f, -390).Feels(Feeling.Proud));

    static Node TwoCatsWave() => View(Place.Garden, 1.7f, 200, 0,
        Sheet(-330, 50, 1020, 840, Pic("in pencil/cat waves", 0, -10, 800).Appears(.5f)),
        Pic("✏️", 60, 300, 480).Moves(-280, 60, .1f, .4f).Moves(20, -60, .5f, .4f).Moves(110, 260, 1, .4f),
        Cat(560, Pose.Wave, 1.9f, -410));

    /// <summary>
    /// There is no desk here: paper and picture hang at 170 and 190, and the box at 650 is the
    /// stand for the brush, whose place has the same x.
    /// </summary>
    static Node InTheGallery() => View(Place.Museum, Mood.Evening, 1.3f, 0, 60,
        Artist(-730, Pose.Point, 1.05f, -440),
        Box(650, -310, 300, 230, 16, "#F4EADF", "#CFBBA6"),
        Cat(180, Pose.Sit, .95f, -390)).Bare();

    /// <summary>
    /// Used twice, as what the last answer leads to and as the closing page of the lowest layer, so
    /// the scene is still there when the answer's copy has gone. Each call builds nodes of its own.
    /// </summary>
    static Node TheCatLooksOut() => View(Place.Museum, Mood.Evening, 1.7f, -200, 0,
        Golden(-230, 90, 880, 760, Box(0, 0, 920, 800, 0, "#FFD9E6", "#FFB8A8"), Friend("🐈", 0, Pose.Wave, 2, -400, wears: "king's crown")),
        Cat(570, Pose.Eyes, 1.7f, -410).Feels(Feeling.Surprised)).Bare();

    // Everybody else sits for her, and she paints what she likes.
    static Node PaintsHerself() => View(Place.Classroom, 1.5f, -200, 0,
        Golden(-610, 250, 300, 240, Box(0, 0, 320, 260, 0, "#FFD9E6"), Pic("🐈", 0, 0, 220)),
        Artist(330, Pose.Paint, 1.3f, -440).AtIt(),
        Friend("🐈", -480, Pose.Sit, 1.3f, -390)).Bare();

    static Node OnTheTable() => View(Place.Classroom, 1.6f, 200, 0,
        Artist(-90, Pose.Beckon, 1.4f, -620),
        Plank(0, -420, 2000, 330, "#FFC98A"),
        Pic("✏️", -660, -190, 360).Turned(-20),
        Pic("✂️", 560, -210, 340).Turned(30),
        Tin(Color.Red, 800, -140, 330),
        Pic("🖌️", -390, -260, 300).Turned(60)).Bare();

    /// <summary>
    /// The drawing is placed from the sheet's middle, so -40, -10 on a sheet at -110, 90 comes to
    /// -150, 80.
    /// </summary>
    static Node DrawsTheCat() => View(Place.Classroom, 1.5f, 200, 0,
        Sheet(-110, 90, 900, 780, Pic("in pencil/cat sits", -40, -10, 700).Appears(.5f)),
        Artist(600, Pose.Hold, 1.2f, -460, "✏️").Looks(-8),
        Friend("🐈", -740, Pose.Sit, .9f, -370)).Bare();

    /// <summary>
    /// The painted half has the same place and size as the pencil cat and comes at 1, so the colour
    /// seems to fill the outline.
    /// </summary>
    static Node PaintsTheCat() => View(Place.Classroom, 1.7f, -200, 0,
        Sheet(-110, 60, 1500, 920,
            Pic("in pencil/cat sits", 0, -10, 900),
            Pic("half a cat", 0, -10, 900).Comes(1)),
        Artist(560, Pose.Hold, 1.25f, -470, "🖌️").Looks(-8),
        Tin("#FF9A3D", -760, -300, 330)).Bare();

    static Node CutsManyCats() => View(Place.Classroom, 1.4f, 100, 60,
    [
        .. SideBySide(4, 300).Select((x, i) => Pic("cut from paper/cat waves", 330 + x, 140 - i % 2 * 40, 470).Comes(.2f + i * .35f)),
        Artist(-600, Pose.Hold, 1.25f, -460, "✂️").FacingRight(),
        Friend("🐈", 330, Pose.Eyes, 1.05f, -390).Feels(Feeling.Surprised),
    ]).Bare();

    /// <summary>
    /// The paper's edges are 800 and 1080 long, which makes it look as if it lay flat. It comes
    /// after the plank and before the cat, so that she lies on it.
    /// </summary>
    static Node TheCatLiesOnIt() => View(Place.Classroom, 1.5f, -100, 0,
        Artist(-480, Pose.Shrug, 1.3f, -500).Looks(8, 4),
        Plank(0, -450, 2000, 330, "#FFC98A"),
        Cut("M -420 0 L 380 0 L 520 190 L -560 190 Z", 4, "#FFFFFF", "#E9ECF6").At(330, -120),
        Friend("🐈", 330, Pose.Sleep, 1.7f, -270),
        Pic("💤", 640, 200, 190).Comes(1)).Bare();

    static Node AsInThePicture() => View(Place.Museum, Mood.Evening, 1.4f, 0, 60,
        Golden(-120, 130, 760, 600, Box(0, 0, 800, 640, 0, "#FFD9E6", "#FFB8A8"), Pic("cat with a crown", 0, -30, 620)),
        Friend("🐈", 590, Pose.Sit, 1.35f, -390, wears: "king's crown").Feels(Feeling.Proud));

    /// <summary>
    /// A blank picture takes its colour from whoever uses it, for instance through Lit, and it is
    /// not touchable, so it does not catch taps.
    /// </summary>
    static Node Chalk(Sprite picture, float x, float y, float size) => Group("chalk", x, y, size, size, new Picture(picture) { IsBlank = true, Touchable = false });
}
