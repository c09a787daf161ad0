/*
 * Builds a lesson around an artist's table: five things are named, then each is asked for with a
 * riddle, and the right one brings up a scene of its own. One table of things feeds the spoken
 * lines, the answers, the buttons and the scenes, so they all follow its order. V2 makes the part
 * first, gives it its lines, then makes the buttons that call back into it, and last the scene
 * that holds everything. The static methods below it build single pages and keep no state.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The artist draws her cat, and the cat has ideas of its own.
public sealed partial class C3_L11
{
    /// <summary>
    /// The same text picks the figure in Artist and the speaker in Speaks, which ties the spoken
    /// lines to the woman on stage. It is several code points joined into one emoji, so copy it
    /// whole.
    /// </summary>
    const string artist = "👩🏻‍🎨";

    static Node Artist(float x, Pose pose, float size, float y) => Friend(artist, x, pose, size, y);

    /// <summary>
    /// Makes holds methods and not nodes, so no scene is built until pages calls them. The names go
    /// both into answerList and onto the groups, so a renamed thing changes on both sides at once.
    /// </summary>
    public Node V2()
    {
        const string voice = "mum";
        (string Name, Sprite Picture, string Told, string Asked, Func<Node> Makes)[] things =
        [
            ("pencil", "✏️", "This is my pencil. I can draw a cat.", "I want to draw a cat. What do I need?", DrawsTheCat),
            ("brush", "🖌️", "This is my brush. I can paint with it.", "I want to paint. What do I need?", PaintsTheCat),
            ("scissors", "✂️", "Snip, snip! I can cut with these.", "Can you cut the paper? What do you need?", CutsManyCats),
            ("paper", PictureOf("paper"), "This is paper. I can draw on it.", "It's white, and I can draw on it. What is it?", TheCatLiesOnIt),
            ("picture", PictureOf("picture"), "And this is my new picture!", "It's beautiful! Tap my picture.", AsInThePicture),
        ];
        // Positions in things, in the order of the questions. The first is 2, so the first
        // question is about cutting the paper and its answer is "scissors". Answers and questions
        // both run through this list, which keeps them in step, but reordering things means
        // renumbering here.
        int[] asked = [2, 1, 3, 0, 4];
        var part = new C3_L11_V2
        {
            introAutoCount = 2,
            introSectionCount = things.Length + 1,
            answerList = [.. asked.Select(i => things[i].Name)],
            rightAudio = "fx:right",
        };
        // The order counts: two greetings to match introAutoCount, five lines for the things, then
        // five questions, twelve in all.
        Tell(part,
        [
            (voice, "Hello! I'm an artist. I can make pictures."),
            (voice, "Come in, and look at my table!"),
            .. things.Select(t => (voice, t.Told)),
            .. asked.Select(i => (voice, things[i].Asked)),
        ]);
        // An array, because each page is used twice: a button brings it to life and the scene
        // holds it. A lazy query would run again and give the scene other nodes than the buttons
        // point to.
        Node[] pages = [.. things.Select(t => Later(t.Makes()))];
        part._parent = new Node("things")
        {
            With =
            {
                Artist(-690, Pose.Wave, 1.15f, -460),
                AsOne(Plank(220, -330, 1560, 330, "#FFC98A"), Friend("🐈", 790, Pose.Sleep, .95f, -510).Floating()),
                things.Select((t, i) => Group(t.Name, -380 + i * 285, i % 2 == 0 ? -50 : -120, 285, 330,
                    new Shape { Color = Color.Clear },
                    Later("right", AsOne(new ComesAlive { Does = pages[i], Stays = false })),
                    Pic(t.Picture, 0, 0, 320),
                    WrongSign(150)).Calls(part.buttonCallBack)),
            },
        }.Fill();
        return On(Place.Classroom, Scene(part,
        [
            Landscape(new(Place.Classroom), 1.3f, 100, 60),
            Box(60, 270, 340, 340, 10, "#9FDCFF", "#D8F5C2"),
            Near("window", 60, 260, 430),
            Near("curtain", -180, 240, 470),
            Near("curtain", 300, 240, 470).Mirrored(),
            Near("pot plant", 730, 100, 430),
            Near("fairy lights", 620, 430, 560),
            part._parent,
            .. pages,
            AsOne(new PagesOfLines(), AsOne(PaintsHerself()), AsOne(OnTheTable()), AsOne()),
        ])).Speaks(artist, with: voice);
    }

    // Everybody else sits for her, and she paints what she likes.
    static Node PaintsHerself() => View(new(Place.Classroom), 1.5f, -200, 0,
        Golden(-610, 250, 300, 240, Box(0, 0, 320, 260, 0, "#FFD9E6"), Pic("🐈", 0, 0, 220)),
        Artist(330, Pose.Paint, 1.55f, -480).AtIt(),
        Friend("🐈", -480, Pose.Sit, 1.3f, -390)).Bare();

    static Node OnTheTable() => View(new(Place.Classroom), 1.6f, 200, 0,
        Artist(-90, Pose.Beckon, 1.5f, -560),
        Plank(0, -420, 2000, 330, "#FFC98A"),
        Pic("✏️", -660, -190, 360).Turned(-20),
        Pic("✂️", 560, -210, 340).Turned(30),
        Tin(Color.Red, 800, -140, 330),
        Pic("🖌️", -390, -260, 300).Turned(60)).Bare();

    /// <summary>
    /// The pencil's moves follow one another without overlap: .3 and .5 make .8, the next starts at
    /// .9, and the last at 1.5 after that one has ended at 1.4. The drawing appears at .5, during
    /// the first.
    /// </summary>
    static Node DrawsTheCat() => View(new(Place.Classroom), 1.5f, 200, 0,
        Sheet(140, 90, 900, 780, Pic("in pencil/cat sits", 0, -10, 700).Appears(.5f)),
        Pic("✏️", 420, 260, 500).Moves(150, 60, .3f, .5f).Moves(330, -60, .9f, .5f).Moves(480, 170, 1.5f, .6f).Floating(),
        Artist(-630, Pose.Point, 1.1f, -420),
        Friend("🐈", 770, Pose.Sit, .9f, -370)).Bare();

    // It is so large that she needs a ladder.
    static Node PaintsTheCat() => View(new(Place.Classroom), 1.7f, -200, 0,
        Sheet(-110, 60, 1500, 920,
            Pic("in pencil/cat sits", 0, -10, 900),
            Pic("half a cat", 0, -10, 900).Comes(1)),
        Artist(610, Pose.Climb, .95f, -430),
        Pic("🖌️", 360, 230, 420).Wobbles(9, .4f).Wobbles(9, 1.4f).Floating(),
        Tin("#FF9A3D", -760, -300, 330)).Bare();

    /// <summary>
    /// The index i staggers the paper cats: heights go 140, 100, 140, 100, and they come at .2,
    /// .55, .9 and 1.25.
    /// </summary>
    static Node CutsManyCats() => View(new(Place.Classroom), 1.4f, 100, 60,
    [
        .. SideBySide(4, 300).Select((x, i) => Pic("cut from paper/cat waves", 330 + x, 140 - i % 2 * 40, 470).Floating().Comes(.2f + i * .35f)),
        Pic("✂️", -560, 60, 620).Turned(-10).Wobbles(10, .2f).Wobbles(10, .9f).Wobbles(10, 1.6f).Floating(),
        Friend("🐈", 330, Pose.Eyes, 1.05f, -390).Feels(Feeling.Surprised),
    ]).Bare();

    static Node TheCatLiesOnIt() => View(new(Place.Classroom), 1.5f, -100, 0,
        Artist(-480, Pose.Shrug, 1.3f, -500).Looks(8, 4),
        Plank(0, -450, 2000, 330, "#FFC98A"),
        Cut("M -420 0 L 380 0 L 520 190 L -560 190 Z", 4, "#FFFFFF", "#E9ECF6").At(330, -120),
        Friend("🐈", 330, Pose.Sleep, 1.7f, -270).Floating(),
        Pic("💤", 640, 200, 190).Comes(1).Floating()).Bare();

    /// <summary>
    /// The live cat wears the crown because the framed one has it; change both or neither.
    /// </summary>
    static Node AsInThePicture() => View(new(Place.Museum, Mood.Evening), 1.4f, 0, 60,
        Golden(-120, 130, 760, 600, Box(0, 0, 800, 640, 0, "#FFD9E6", "#FFB8A8"), Pic("cat with a crown", 0, -30, 620)),
        Friend("🐈", 590, Pose.Sit, 1.35f, -390, wears: "king's crown").Feels(Feeling.Proud));

    static Node Chalk(Sprite picture, float x, float y, float size) => Group("chalk", x, y, size, size, new Picture(picture) { IsBlank = true, Touchable = false });
}
