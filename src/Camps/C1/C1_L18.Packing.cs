/*
 * Builds two scenes of the lesson: a game in which things are dropped into a bag, and a picture
 * story about the same bag. Each V method makes a new part object, fills its lists, and ends by
 * handing it to Scene together with the nodes of the picture. Nodes are listed from back to front,
 * so their order decides what covers what. The story pages are small static methods that share Bag
 * and, for the indoor ones, InBedroom; V5 puts them in order.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The bag that becomes too big.
public sealed partial class C1_L18
{
    /// <summary>
    /// One index ties together the thing, its question, its copy in the bag, the landscape and the
    /// fox's pose, ten of each. Entry 0 is the cat, which only keeps step with the opening line, so
    /// the pencil is 1. A thing added or moved in one list must be added or moved in the others.
    /// </summary>
    public Node V4()
    {
        var part = new C1_L18_V4 { isTutorial = true };
        // On his bed, on the shelf, and all over the floor.
        (Sprite Picture, float X, float Y)[] things =
        [
            ("🐈", 560, 40),
            ("✏️", 110, -275),
            ("📏", -110, -250),
            ("✂️", 330, -285),
            ("🖊️", 520, 325),
            ("🖍️", 550, -275),
            ("📕", 80, 325),
            ("🍎", 300, 320),
            ("🧸", 790, 60),
            ("🎂", 790, -255),
        ];
        part.problems =
        [
            Ask("Look! Fox packs his pencil."),
            Ask("Put the pencil in the bag."),
            Ask("Put the ruler in the bag."),
            Ask("Now the scissors, please."),
            Ask("Fox needs his pen, too."),
            Ask("Put the crayon in the bag."),
            Ask("And the red book!"),
            Ask("Fox is always hungry. Put the apple in the bag."),
            Ask("Teddy wants to go to school!"),
            Ask("Cake, too? Oh, all right."),
        ];
        // Home i gets index i, the same as its question. The home goes into the scene, but the
        // part gets the home's first child, which is the thing itself.
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, t.X, t.Y, 240))];
        part.itemsList = [.. homes.Select(home => home[0])];
        // The mark is as large as the thing, so this 240 must follow the one given to Lying.
        foreach (var item in part.itemsList) item.Add(RightMark(240, 240));
        part.firstTutorialTrans = part.itemsList[1];
        // The bag group's origin is the bag's foot: a picture 560 high, centred at 280, stands on
        // 0, so scaling by .62 leaves the foot where it is. For copies 1 to 9, i * 4 % 9 takes 0
        // to 8 once each, so things packed in turn land apart: 1 gives x 18 and no tilt, 2 gives x
        // 186 and a tilt of -36. The bag's picture comes after them and hides their lower ends.
        part.slot = Group("place for the bag", -430, -120, 560, 560,
            new Shape { Color = Color.Clear },
            new InventorySlot(),
            // It grows from its foot. The cat comes last, and sits on all the rest.
            Group("bag", 0, -260, 0, 0,
            [
                .. things.Select((t, i) => i == 0
                    ? Later("packed 0", Pic("cat sits", 30, 720, 260))
                    : Later($"packed {i}", Pic(t.Picture, i * 4 % 9 * 42 - 150, 505 + i % 3 * 34, 190).Turned(i * 4 % 9 * -9 + 36))),
                Pic("🎒", 0, 280, 560),
            ]).Sized(.62f));
        // Questions 0 to 3 are in the evening, 4 to 7 at night, 8 and 9 by day. The sign and the
        // finger are stored in the part while this list is built, and the finger is last so that
        // it lies over the rest.
        return Scene(part,
        [
            // He needs all night for it.
            WithEachQuestion(Enumerable.Range(0, things.Length).Select(i => Landscape(new(Place.Bedroom, i < 4 ? Mood.Evening : i < 8 ? Mood.Night : Mood.Day) { Without = Furnishing.Bed }, 1.15f, 140, 0))),
            Near("fairy lights", 780, 440, 560),
            Plank(300, 215, 700, 36),
            Near("wooden bed", 680, -100, 800),
            Duvet(720, -100, 820, 220, Color.Purple),
            // He has something to say about each of them.
            WithEachQuestion(new[] { Pose.Clap, Pose.Cheer, Pose.Think, Pose.Ask, Pose.PointUp, Pose.Laugh, Pose.Read, Pose.Mouth, Pose.Promise, Pose.Head }.Select(does => Friend("fox", -760, does, 1.1f, -390))),
            part.slot,
            .. homes,
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);
    }

    public Node V5()
    {
        var part = new C1_L18_V5();
        Tell(part,
            ("fox", "I'm off to school! Pencil, come in!"),
            ("fox", "Now my ruler, scissors and crayons!"),
            ("pip", "Oh, Fox! Your bag is so big!"),
            ("fox", "I'm strong! One, two, three, up!"),
            ("pip", "No cake, no teddy, and no cat!"),
            ("fox", "That's better. Let's go!"));
        // The order here is the order of the story. There are seven pages for six told lines, so
        // the two counts differ.
        Node[] pages = [ComeInPencil(), FoxThrows(), FoxSitsOnIt(), LargerThanHe(), UnderTheBag(), PipTakesThemOut(), OffToSchool()];
        return Scene(part, new Node("pictures") { With = { pages.Select((p, i) => i == 0 ? p : Later(p)) } }.Fill());
    }

    /// <summary>
    /// Takes the bed out of the room for each indoor page. The pieces may be given one by one or as
    /// one list, as FoxThrows does.
    /// </summary>
    static Node InBedroom(float zoom, float x, float y, params IEnumerable<IPiece?> there) => View(new(Place.Bedroom), zoom, x, y, there).Bare(Furnishing.Bed);

    static Node Bag(float x, float y, float size) => Pic("🎒", x, y, size);

    static Node ComeInPencil() => InBedroom(1.4f, 300, 60,
        Friend("fox", 430, Pose.Beckon, 1.6f, -620).Feels(Feeling.Happy).Looks(-8, 6),
        Bag(-60, -150, 430),
        Pic("✏️", -560, -150, 330).Turned(20).Bobs(0, 70, .5f).Bobs(0, 70, 1.5f));

    /// <summary>
    /// The five things make an arc: x goes from -170 in steps of 230, and y is highest at 290 for
    /// the scissors (i = 1) and lowest at 170 for the last crayon. Each starts to bob .4 after the
    /// one before.
    /// </summary>
    static Node FoxThrows() => InBedroom(1.4f, -200, 60,
    [
        Friend("fox", -480, Pose.Throw, 1.5f, -560).AtIt().FacingRight().Feels(Feeling.Laughs),
        .. new Sprite[] { "📏", "✂️", "🖍️", "🖍️", "🖍️" }.Select((thing, i) => Pic(thing, -170 + i * 230, 290 - Math.Abs(i - 1) * 40, 240).Turned(i * 40 - 30).Bobs(0, 60, .3f + i * .4f)),
        Bag(560, -200, 620),
    ]);

    // It won't close.
    static Node FoxSitsOnIt() => InBedroom(1.3f, 0, 0,
        Friend("fox", 0, Pose.Sit, 1.1f, 0).Feels(Feeling.Effort).Bobs(0, 90, .4f).Bobs(0, 90, 1.4f).Bobs(0, 90, 2.4f),
        Pic("📏", -200, 10, 300).Turned(30).Floating(), Pic("✂️", 210, 20, 260).Turned(20).Floating(), Pic("🖍️", 290, -60, 230).Turned(50).Floating(),
        Bag(0, -210, 620));

    /// <summary>
    /// Teddy, cake and cat come before the bag and so look out from behind it, while Pip and Fox
    /// stand in front. The cat's move ends at 1.1 (.6 + .5), just before it sits at 1.2.
    /// </summary>
    static Node LargerThanHe() => InBedroom(1.2f, 0, 0,
        Pic("🧸", -170, 235, 330).Turned(14).Floating(), Pic("🎂", 40, 300, 300).Floating(),
        Friend("🐈", 420, Pose.Jump, .9f, 240).Moves(250, 60, .6f, .5f).Does(Pose.Sit, 1.2f),
        Bag(40, -90, 900),
        Friend("pip", -640, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised).Looks(8, -8),
        Friend("fox", 720, Pose.Cheer, 1.1f, -400).Feels(Feeling.Proud));

    // One, two, three … down.
    static Node UnderTheBag() => InBedroom(1.4f, 200, 60,
        Friend("fox", 330, Pose.Cheer, 1.4f, -230).Turned(90).Feels(Feeling.Surprised).Floating(),
        Bag(170, -70, 680).Turned(-14).Moves(170, 0, .1f, .2f).Moves(170, -70, .3f, .2f),
        Friend("🐈", 190, Pose.Sit, .75f, 190),
        Friend("pip", 760, Pose.Head, 1.2f, -420).Feels(Feeling.Scared).Looks(-8, 3));

    static Node PipTakesThemOut() => InBedroom(1.3f, -200, 60,
        Bag(-330, -180, 560),
        Friend("pip", -330, Pose.Throw, 1.1f, 20).AtIt().FacingRight().InAHole(),
        Friend("fox", 460, Pose.SitOnTheGround, 1.5f, -420).Feels(Feeling.Sad).Looks(-8, -3),
        Pic("🧸", 130, -270, 250),
        Friend("🐈", 800, Pose.Sit, .9f, -400),
        Pic("🎂", 0, 330, 240).Moves(440, 380, .2f, .8f));

    /// <summary>
    /// Bag, cat and fox share one group, so a single move carries them all and they can't drift
    /// apart. Pip runs on his own and stops at 2.2, a moment before the group does at 2.3.
    /// </summary>
    static Node OffToSchool() => View(new(Place.Hills), 1.2f, 0, 40,
        Pic("🏫", 640, 30, 480),
        Friend("pip", -700, Pose.Run, .8f, -270).FacingRight().Moves(-330, -270, .2f, 2),
        Group("on the way", -600, 0, 0, 0,
            Pic("🎒", -210, -90, 330).Floating(),
            Friend("🐈", -220, Pose.Sit, .8f, 50).FacingRight(),
            Friend("fox", 0, Pose.Run, 1.4f, -440).AtIt().FacingRight().Feels(Feeling.Laughs)).Moves(150, 0, .1f, 2.2f),
        Near("wildflowers", -820, -420, 560));
}
