/*
 * Tells how the friends look for hiding places while Fox covers his eyes. The small builders join
 * a friend to a thing that hides too little of it, and V3 uses them twice: large, where the friend
 * tells of the idea, and small, in the forest at the end. They take a place and a size and work
 * out the rest from the size, so one builder serves both. The last three pages of V3 share one
 * forest, and AllHidden keeps the places reached on the first of them.
 */
using static Kestova.Lessons.Scenic;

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

    /// <summary>
    /// The bed is drawn first and Panda over it, and it hangs 370 * size above his feet, so he
    /// seems to carry it on his back. With size 1.5 and y -420 that puts the bed at 135, 1290 wide.
    /// The two wobbles begin at .4 and 1.8.
    /// </summary>
    static Node PandaWithHisBed(float x, float size, float y) => AsOne(
        Pic("scenery/wooden bed", x + 40 * size, y + 370 * size, 860 * size).Floating().Wobbles(5, .4f, .3f).Wobbles(5, 1.8f, .3f),
        Friend("panda", x, Pose.Crawl, size, y));

    /// <summary>
    /// The mouse comes first, so the shoe hides her lower half. Her scale is size / 850, which
    /// makes her about .49 in a shoe of 420 and 1.35 in one of 1150, and she stays about a quarter
    /// of the shoe left of its middle.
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
        Friend("zarir", x, pose, size, y + 60 * size).Floating(),
        Pic("box front", x, y + 215 * size, 500 * size));

    /// <summary>
    /// Laid over a thing after it is drawn, to cover the place where it meets the ground. In
    /// BearAtHisTree and RabbitAtHerStone the width grows with the size, so the cover fits both
    /// uses.
    /// </summary>
    static Node Grass(float x, float y, float width) => Pic("tufts", x, y, width).Floating();

    /// <summary>
    /// A page is a speaker, a line and a view, and they are told in this order. On the page where
    /// Fox closes his eyes, the friends start far to the left and move to offset 0, which is where
    /// AllHidden puts them. The next page ends with the owl at -490, 200 and the box at 210, -230,
    /// and the last page starts from there. Change one of these places and the same change is
    /// needed on its neighbour, or things jump when the page turns.
    /// </summary>
    public Node V3()
    {
        // The story runs on the part of another lesson, C3_L13_V3, so a change to that class is
        // felt here too.
        var part = new C3_L13_V3();
        // Times within a page are chained by hand. Bear runs in from 3.2 for 2.4, and 5.6 is the
        // very time at which BearAtHisTree lets a running bear cover his eyes; Panda then takes
        // 6.2 to 8.4, Mouse 8.4 to 10.4 and Rabbit 10.6 to 13. The box keeps step with Zarir's
        // feet: it walks from 6 to 8, sinks by 100 as he kneels, rises from 9.3 to 9.6, walks on
        // to 11.6 and sinks again. If you move one start, move those that follow.
        return part.Tells(
            ("fox", "Let's play hide and seek! I can find you all!", View(new(Place.Meadow), 1.3f, 0, 40,
                Friend("owl", -790, Pose.Cheer, .7f, -160),
                Friend("bear", -560, Pose.Clap, .85f, -230),
                Friend("panda", -250, Pose.Cheer, .8f, -250),
                Friend("rabbit", -690, Pose.Jump, .8f, -380),
                Friend("mouse", -400, Pose.Dance, .85f, -390),
                Friend("fox", 400, Pose.Cheer, 1.7f, -640, wears: "🎩"),
                Near("wildflowers", -850, -400, 560).Mirrored(),
                Near("wildflowers", 840, -390, 620))),
            // They are off already.
            ("pip", "Yes! Close your eyes, and we'll hide.", View(new(Place.Meadow), 1.6f, -250, 40,
                Friend("bear", -700, Pose.Run, .45f, -60).AtIt().Moves(-900, -60, 0, 4),
                Friend("mouse", -430, Pose.Run, .45f, -80).AtIt().Moves(-650, -80, 0, 4),
                Friend("fox", 330, Pose.Stand, 1.9f, -800, wears: "🎩").Does(Pose.Eyes, 1.2f),
                Pic("🍄", -270, -250, 420),
                Friend("pip", -270, Pose.Point, .9f, -90).FacingRight())),
            ("bear", "I'm big. I can hide behind the tree.", View(new(Place.Forest), 1.5f, 200, 60,
            [
                Near("fir", -740, 130, 1150),
                .. BearAtHisTree(60, 1.5f, -430, Pose.Explain),
                Friend("🐦", 520, Pose.Stand, .6f, -330).Feels(Feeling.Surprised),
                Grass(520, -330, 400),
            ])),
            ("panda", "I can hide under the bed.", View(new(Place.Bedroom), 1.4f, 0, 40,
                PandaWithHisBed(-60, 1.5f, -420),
                Pic("🧸", 620, 250, 240).Floating().Moves(700, -270, .6f, .5f).Turns(60, .6f, .5f)).Bare()),
            ("mouse", "I'm small. I can hide in a shoe!", View(new(Place.Bedroom), 2, 500, -200,
                MouseInHerShoe(0, -130, 1150))),
            ("rabbit", "I can hide behind the stone.", View(new(Place.Hills), 1.6f, -300, 60,
                RabbitAtHerStone(120, -150, 700, ducks: 2.6f),
                Pic("🦋", -480, 260, 170).Moves(110, 330, 2.4f, 1),
                Near("wildflowers", -780, -360, 800).Mirrored())),
            ("snail", "I'm ready! I'm hiding in my house.", View(new(Place.Garden), 1.9f, 300, -100,
                Friend("🐌", 60, Pose.Stand, 2.3f, -470),
                Near("cottage door", 170, -110, 280),
                Grass(60, -430, 1500),
                Near("wildflowers", 820, -300, 900))),
            ("owl", "I can fly up into the tree.", View(new(Place.Forest), 1.5f, 0, -230,
                Near("crown", 480, 330, 1250),
                Near("bough", 330, -235, 1300),
                Friend("owl", -640, Pose.Fly, 1.2f, -560).Moves(160, -215, .3f, 1.2f).Does(Pose.Sit, 1.5f),
                Near("crown", 640, -330, 700),
                Near("crown", -100, -640, 1250))),
            ("zarir", "You can't find me! I'm hiding in the box.", View(new(Place.LivingRoom), 1.5f, 200, 0,
                ZarirInHisBox(60, 1.25f, -430))),
            ("pip", "And me? Shh! I have a very good idea.", View(new(Place.Meadow), 1.5f, 300, 20,
                Friend("fox", 470, Pose.Eyes, 1.1f, -380, wears: "🎩"),
                Friend("pip", -280, Pose.Hush, 2, -680).Looks(8, 4),
                Big("💡", 60, 330, 200).Comes(1.8f))),
            // Behind his back everybody brings a hiding place.
            ("fox", "Ready? I'm closing my eyes!", View(new(Place.Forest), 1.3f, 0, 60,
            [
                Near("bough", -690, 190, 700).Mirrored(),
                RabbitAtHerStone(190, -60, 420).At(-1450, 0).Moves(0, 0, 10.6f, 2.4f),
                PandaWithHisBed(-390, .62f, -190).At(-1250, 0).Moves(0, 0, 6.2f, 2.2f),
                AsOne(BearAtHisTree(-740, .95f, -400, Pose.Run)).At(-700, 0).Moves(0, 0, 3.2f, 2.4f),
                MouseInHerShoe(50, -250, 420).At(-1450, 0).Moves(0, 0, 8.4f, 2),
                .. Fox(600, Pose.Eyes, 1.4f, -660),
            ])),
            // And then a box has feet.
            ("zarir", "I'm not ready! Count backwards!", View(new(Place.Forest), 1.3f, 0, 60,
            [
                .. AllHidden(),
                Friend("owl", -1250, Pose.Fly, .55f, 200).Moves(-490, 200, 3.4f, 2.4f).Does(Pose.Sit, 5.8f),
                .. Fox(600, Pose.Eyes, 1.4f, -660),
                Friend("zarir", -1350, Pose.Run, 1, -430).Moves(-440, -430, 6, 2).Does(Pose.Kneel, 8).Does(Pose.Run, 9.6f).Moves(210, -430, 9.6f, 2).Does(Pose.Kneel, 11.6f),
                Pic("closed box", -1350, -130, 480)
                    .Moves(-440, -130, 6, 2).Moves(-440, -230, 8, .3f)
                    .Moves(-440, -130, 9.3f, .3f).Moves(210, -130, 9.6f, 2).Moves(210, -230, 11.6f, .3f),
                Friend("zarir", -900, Pose.Shout, 1.5f, -600).Walks(-420).Does(Pose.Shout, 1).Does(Pose.Run, 3.2f).Walks(-1350, 3.2f),
            ])),
            ("fox", "Ready or not, here I come!", View(new(Place.Forest), 1.3f, 0, 60,
            [
                .. AllHidden(),
                Friend("owl", -490, Pose.Sit, .55f, 200),
                Pic("closed box", 210, -230, 480).Wobbles(3, .5f),
                .. Fox(600, Pose.Cheer, 1.4f, -660, Pose.Hush),
            ])));
    }

    // Everybody is sure that nobody can see them.
    static Node[] AllHidden() =>
    [
        Near("bough", -690, 190, 700).Mirrored(),
        RabbitAtHerStone(190, -60, 420),
        PandaWithHisBed(-390, .62f, -190),
        .. BearAtHisTree(-740, .95f, -400),
        MouseInHerShoe(50, -250, 420),
    ];
}
