/*
 * Builds the story in which the animals choose their hiding places while Fox gets ready to count.
 * Small helpers draw a hider together with the thing that covers it, and V3 sets these pictures
 * into pages, each with a speaker, a spoken line and a picture. The helpers measure from the
 * position and size they are given, so a hider can be drawn again at another scale on the counting
 * pages and in V4. Two pages carry a CountedPictures, which picks one of their children by the
 * number in the description text. Pieces given later lie over earlier ones, so the order in a list
 * decides who is hidden.
 */
namespace Kestova.Camps;

// Everybody knows a very good place, and nobody fits into it.
public sealed partial class C3_L14
{
    // He is so large, and his tree is so small.
    static Node[] BearAtHisTree(float x, float size, float y, Pose pose = Pose.Eyes) =>
    [
        pose == Pose.Run ? Friend("bear", x, pose, size, y).Does(Pose.Eyes, 5.6f) : Friend("bear", x, pose, size, y).Feels(Feeling.Happy),
        Pic("🌳", x, y + 135 * size, 270 * size),
        Grass(x, y, 520 * size),
    ];

    // We look from below it.
    static Node PandaUnderHisBed(float x) => AsOne(Friend("panda", x, Pose.Lie, 1.5f, -370), Near("wooden bed", x, 220, 1500));

    /// <summary>
    /// Both are measured from the shoe's size, so one number scales the pair. With x 390, y -130
    /// and size 1150 the mouse stands at x 91 and y -107, drawn at 1150 / 850, about 1.35. The shoe
    /// comes after her so that it covers part of her; turned round, she would stand in front of it.
    /// </summary>
    static Node MouseInHerShoe(float x, float y, float size) => AsOne(
        Friend("mouse", x - .26f * size, Pose.Cheer, size / 850, y + .02f * size).Floating(),
        Pic("👟", x, y, size));

    /// <summary>She looks out beside it, and then only her ears do.</summary>
    static Node RabbitAtHerStone(float x, float y, float size, float ducks = 0) => AsOne(
        Friend("rabbit", x + .38f * size, Pose.Stand, size / 640, y - .44f * size).Moves(x + .1f * size, y - .44f * size, ducks, .3f).Meant(),
        Pic("🪨", x, y - .1f * size, size),
        Grass(x, y - .47f * size, size * 1.3f));

    // Only his tail doesn't fit in.
    static Node ZarirInHisBox(float x, float size, float y, Pose pose = Pose.Laugh) => AsOne(
        Friend("zarir", x, pose, size, y + 60 * size),
        Pic("box front", x, y + 215 * size, 500 * size));

    // Nothing looks out of it but her eyes.
    static Node SnailAtHome() => AsOne(
        Oval(60, -110, 700, 640, "#C88A66", "#86503A"),
        Stroke("M 290 60 A 270 270 0 0 0 -250 60 A 220 220 0 0 0 190 60 A 160 160 0 0 0 -130 60 A 100 100 0 0 0 70 60", 30, "#9A5F45", "#74412F").At(60, -60),
        Near("cottage door", 170, -180, 280),
        Oval(-110, 30, 210, 170, "#3B3558", "#2A2544").Edged(14, "#7A4A2C"),
        Pic("👀", -110, 30, 130).Moves(-90, 30, .6f, .3f).Moves(-130, 30, 1.5f, .3f),
        Grass(60, -430, 1500));

    /// <summary>
    /// Callers give it after the tree or the stone, so that it covers the line where these meet the
    /// ground. They derive the width from their own size: a bear of size 1.5 gets 780, a stone of
    /// size 700 gets 910.
    /// </summary>
    static Node Grass(float x, float y, float width) => Pic("tufts", x, y, width);

    /// <summary>
    /// Thirteen pages, counted from zero, and CountedPictures depends on their order: it turns the
    /// number round while sectionNo is 11, the page on which Zarir asks for counting backwards. A
    /// page put in or taken out before it would shift it away from 11, and its pictures would then
    /// run the other way.
    /// </summary>
    public Node V3()
    {
        // The counting pages call Node.Above<IntroPart>() without a check for null, so the part
        // holding them has to be found there as an IntroPart. With another kind of part they would
        // fail as soon as they are shown.
        var part = new C3_L13_V3();
        // BearAtHisTree and Fox return arrays and have to be spread with two dots inside brackets,
        // while helpers that end in AsOne can stand as a single piece. The rabbit's ducks value is
        // the moment at which she slips back: with x 120 and size 700 she goes from x 386 to 190,
        // nearer to the middle of the stone.
        return part.Tells(
            ("fox", "Let's play hide and seek! I can find you all!", View(Place.Meadow, 1.3f, 0, 40,
                Friend("owl", -790, Pose.Cheer, .7f, -160),
                Friend("bear", -560, Pose.Clap, .85f, -230),
                Friend("panda", -250, Pose.Cheer, .8f, -250),
                Friend("rabbit", -690, Pose.Jump, .8f, -380),
                Friend("mouse", -400, Pose.Dance, .85f, -390),
                Friend("fox", 400, Pose.Cheer, 1.7f, -640, wears: "🎩"),
                Near("wildflowers", -850, -400, 560).Mirrored(),
                Near("wildflowers", 840, -390, 620))),
            // They are off already.
            ("pip", "Yes! Close your eyes, and we'll hide.", View(Place.Meadow, 1.6f, -250, 40,
                Friend("bear", -640, Pose.Run, .5f, -230).AtIt().Moves(-840, -230, 0, 4),
                Friend("mouse", -480, Pose.Run, .5f, -330).AtIt().Moves(-680, -330, 0, 4),
                Friend("fox", 330, Pose.Stand, 1.9f, -800, wears: "🎩").Does(Pose.Eyes, 1.2f),
                Pic("🍄", -270, -250, 420),
                Friend("pip", -270, Pose.Point, .9f, -90).FacingRight())),
            ("bear", "I'm big. I can hide behind the tree.", View(Place.Forest, 1.5f, 200, 60,
            [
                Near("fir", -740, 130, 1150),
                .. BearAtHisTree(60, 1.5f, -430, Pose.Explain),
                Friend("🐦", 520, Pose.Stand, .6f, -330).Feels(Feeling.Surprised),
                Grass(520, -330, 400),
            ])),
            ("panda", "I can hide under the bed.", View(Place.Bedroom, 1.4f, 0, 40,
                PandaUnderHisBed(-60),
                Pic("🧸", 800, -300, 260)).Bare()),
            ("mouse", "I'm small. I can hide in a shoe!", View(Place.Bedroom, 1.6f, 400, 130,
                Pic("🧦", -560, -230, 300), MouseInHerShoe(390, -130, 1150))),
            ("rabbit", "I can hide behind the stone.", View(Place.Hills, 1.6f, -300, 60,
                RabbitAtHerStone(120, -150, 700, ducks: 2.6f),
                Pic("🦋", -480, 260, 170).Moves(110, 330, 2.4f, 1),
                Near("wildflowers", -780, -360, 800).Mirrored())),
            ("snail", "I'm ready! I'm hiding in my house.", View(Place.Garden, 1.9f, 300, -100,
                SnailAtHome(),
                Near("wildflowers", 820, -300, 900))),
            ("owl", "I can fly up into the tree.", View(Place.Forest, 1.5f, 0, -230,
                Near("crown", 480, 330, 1250),
                Near("bough", 330, -235, 1300),
                Friend("owl", -640, Pose.Fly, 1.2f, -560).Moves(160, -215, .3f, 1.2f).Does(Pose.Sit, 1.5f),
                Near("crown", 640, -330, 700),
                Near("crown", -100, -640, 1250))),
            ("zarir", "You can't find me! I'm hiding in the box.", View(Place.LivingRoom, 1.5f, 200, 0,
                ZarirInHisBox(60, 1.25f, -430))),
            ("pip", "And me? Shh! I have a very good idea.", View(Place.Meadow, 1.5f, 300, 20,
                Friend("fox", 470, Pose.Eyes, 1.1f, -380, wears: "🎩"),
                Friend("pip", -280, Pose.Hush, 2, -680).Looks(8, 4),
                Big("💡", 60, 330, 200).Comes(1.8f))),
            ("fox", "Ready? I'm closing my eyes!", new Node("page") { With = { new CountedPictures(), EverybodyHides() } }.Fill()),
            ("zarir", "I'm not ready! Count backwards!", new Node("page") { With = { new CountedPictures(), ZarirIsLate() } }.Fill()),
            ("fox", "Ready or not, here I come!", View(Place.Forest, 1.3f, 0, 60,
            [
                .. BearAtHisTree(-740, .95f, -400),
                RabbitAtHerStone(-310, -110, 420),
                Friend("zarir", 150, Pose.Kneel, 1, -360), Pic("closed box", 150, -180, 480).Wobbles(3, .5f),
                .. Fox(640, Pose.Cheer, 1.25f, -640),
            ])));
    }

    // Ten numbers, and at each somebody else is gone.
    static Node[] EverybodyHides() =>
    [
        View(Place.Forest, 1.5f, 0, 60, Fox(0, Pose.Eyes, 1.45f, -800, feels: Feeling.Asleep)),
        View(Place.Forest, 1.5f, 200, 60, [Near("fir", 740, 130, 1150), .. BearAtHisTree(-60, 1.5f, -430)]),
        View(Place.Bedroom, 1.7f, 0, 60, PandaUnderHisBed(60)).Bare(),
        View(Place.Bedroom, 1.6f, -400, 130, Friend("mouse", 90, Pose.Eyes, 1.2f, -260), Pic("👟", 390, -130, 1150)),
        View(Place.Hills, 1.6f, -300, 60, RabbitAtHerStone(-60, -130, 800, ducks: .3f)),
        View(Place.Garden, 1.9f, 300, -100, SnailAtHome(), Near("wildflowers", -560, -290, 700)),
        View(Place.Forest, 1.5f, 0, -230, Near("crown", 0, 230, 1500), Friend("owl", 0, Pose.Eyes, 1.2f, -300), Near("crown", 330, -500, 1250), Near("crown", -360, -520, 1250)),
        View(Place.Farm, 1.5f, 0, 50, Friend("🦆", 0, Pose.Sit, 1.5f, -160).Floating(), Pic("🪣", 0, -150, 640)),
        View(Place.Garden, Mood.Evening, 1.6f, 100, 50, Friend("🐸", 0, Pose.Sit, .55f, -460), Pic("🪑", 0, -20, 900)),
        View(Place.Park, Mood.Evening, 1.5f, 0, 50, Friend("🐈", 0, Pose.Sit, 1.3f, -230).Floating(), Pic("🧺", 0, -120, 700)),
        View(Place.Meadow, 1.6f, 200, 40, Fox(0, Pose.Eyes, 1.9f, -1080, feels: Feeling.Asleep)),
    ];

    // Wherever he comes, somebody is there already.
    static Node[] ZarirIsLate()
    {
        // Worry, size and ground height are given here, so a call names only what differs. The
        // node comes back open to more, as with AtIt and FacingRight at Snail's door. The last two
        // pictures, where he is in a box, don't go through it, and he isn't made worried there.
        static Node Zarir(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null, Sprite? wears = null) => Friend("zarir", x, pose, size, y, holds, wears).Feels(Feeling.Worried);
        // Eleven pictures, index 0 to 10. The first shows while the text is no number; after that
        // the index is 11 minus the number, so 10 brings the bear's tree at index 1, 9 the bed at
        // index 2, and 1 the closed box at index 10. The story thus runs in list order though the
        // numbers fall. EverybodyHides takes the number itself as its index.
        return
        [
            View(Place.Meadow, 1.4f, 0, 40, [.. Fox(600, Pose.Eyes, .9f, -360, feels: Feeling.Asleep), Zarir(-260, Pose.Shout, 1.7f, -640)]),
            View(Place.Forest, 1.5f, 200, 60, [Zarir(330, Pose.Eyes), .. BearAtHisTree(-130, 1.5f, -430)]),
            View(Place.Bedroom, 1.7f, 0, 60, PandaUnderHisBed(60), Zarir(200, Pose.Sit, .75f, 110)).Bare(),
            View(Place.Bedroom, 1.5f, -300, 0, Zarir(-330, Pose.Shrug, 1.4f, wears: "👟"), Friend("mouse", 430, Pose.Cry, 1, -400)).Bare(),
            View(Place.Hills, 1.6f, -300, 60, Zarir(-300, Pose.Wave), RabbitAtHerStone(-60, -130, 800)),
            View(Place.Garden, 1.5f, 300, 0, Friend("🐌", 330, Pose.Stand, 1.7f, -430), Near("cottage door", 410, -160, 210), Zarir(-360, Pose.Knock).AtIt().FacingRight()),
            View(Place.Forest, 1.5f, 0, -230, Near("bough", 330, -35, 1300), Friend("owl", 130, Pose.Shoulders, 1, -15), Zarir(-200, Pose.Climb, 1.1f, -560)),
            View(Place.Farm, 1.5f, 0, 50, Zarir(-200, Pose.Shrug, 1.4f, wears: "🪣"), Friend("🦆", 400, Pose.Cheer, 1.2f, -430)),
            View(Place.Street, 1.4f, 0, 50, Zarir(100, Pose.Carry, 1.5f, -430, "closed box")),
            View(Place.Street, 1.6f, 200, 50, ZarirInHisBox(0, 1.4f, -430)),
            View(Place.Forest, 1.3f, 0, 60, [Friend("zarir", -330, Pose.Kneel, 1.3f, -430), Pic("closed box", -330, -200, 620), .. Fox(560, Pose.Eyes, 1.25f, -640, feels: Feeling.Asleep)]),
        ];
    }
}
