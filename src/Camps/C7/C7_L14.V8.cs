/*
 * Draws the dragon, fireworks, food and things to tap that the lesson's games share, and builds
 * the quiz V8 from them. V8 hands AskOnPages ten pages made by Asked, each with a sentence, a
 * picture full of Spots, and a second picture that belongs to the reply. The answer is a plain
 * string, and it must equal the name of one Spot on its page. Rolls carries the coin through the
 * first nine replies, and in the tenth it hangs in the sky like a moon. The helpers keep no state,
 * but names such as Head, Lantern and Fish must have been registered by Paint.
 */
using static Kestova.Camps.Alive;

namespace Kestova.Camps;

// The lucky coin of New Year's Eve turns up everywhere, and always rolls to Pip.
public sealed partial class C7_L14
{
    /// <summary>
    /// V1, V2 and V7 draw the same coin through this constant, so a new picture here changes the
    /// story and the other games as well.
    /// </summary>
    const string Coin = "🪙";

    /// <summary>
    /// Long strings these hoops into a body. V8 also lays six of them side by side, far larger, for
    /// the close view of the dragon.
    /// </summary>
    static Node Ring(float x, float y, float size) => Pic("scenery/red ring of a cloth dragon", x, y, size);

    /// <summary>The red dragon winds over the heads of those who carry it on poles, each with two feet. When they sit down, it sits, too.</summary>
    static Node Long(float x, float y = Ground, float size = 1, int dancers = 5, string last = "fox", bool sits = false)
    {
        // The distance between two dancers before size is applied. At size .95 they stand 180.5
        // apart, so five dancers starting at -640 end at 82.
        const float step = 190;
        // The height of the body above the feet. Standing, the poles are centred 330 above the
        // feet and are 330 long, so they end at 495, just inside the hoops at 490.
        var high = sits ? 150 : 490;
        // The last dancer is always the one named by last. The others come from the list by i % 5,
        // so a row longer than five repeats its friends. With three dancers these are panda,
        // rabbit and fox.
        Node Dancer(int i)
        {
            var at = x + i * step * size;
            // A sitting dancer has no pole, and AsOne gets null in its place.
            return AsOne(
                sits ? null : Box(at, y + (high - 160) * size, 16 * size, 330 * size, 6, "#E0A24E", "#A86B2C"),
                Friend(i == dancers - 1 ? last : new[] { "panda", "rabbit", "👦🏽", "owl", "mouse" }[i % 5], at, sits ? Pose.SitOnTheGround : i % 2 == 0 ? Pose.Cheer : Pose.Dance, .54f * size, y).Meant());
        }
        // Three hoops go to each step, and one more hangs behind the last dancer: five dancers
        // give 13. Reverse puts the hoop nearest the head last, so each overlaps the one behind
        // it. The sine lifts and lowers them by up to 36, which makes the back wave. There must be
        // at least one dancer, because with 0 the count is -2 and Range throws.
        Node carried = AsOne(Enumerable.Range(0, dancers).Select(Dancer)),
            body = AsOne(Enumerable.Range(1, (dancers - 1) * 3 + 1).Reverse().Select(i => Ring(x + i * step / 3 * size, y + (high + 36 * MathF.Sin(i * .8f)) * size, 260 * size)));
        // The head comes last and covers the first hoop. It has its own offsets for sitting, as it
        // then lies further forward and much lower.
        return AsOne(
        [
            // It lies behind those who sit.
            .. sits ? [body, carried] : new[] { carried, body },
            Pic(Head, x - (sits ? 190 : 70) * size, y + (sits ? 200 : 520) * size, 430 * size),
        ]);
    }

    // It lights up the sky.
    static Node Burst(float x, float y, float size, string what = Fireworks) => Pic(what, x, y, size).Shining();

    /// <summary>
    /// Here size is a factor, not a width as in Peel: .88 means 88 percent. The bowl is drawn first
    /// and the dumplings overlap it, with the front one last. All of it is laid out around 0, so
    /// that Sized shrinks it in place before At moves it.
    /// </summary>
    static Node Bowl(float x, float y, float size) => AsOne(Pic("plain-bowl", 0, -170, 480), Pic(Dumplings, 0, 0, 220), Pic(Dumplings, -92, -76, 220), Pic(Dumplings, 92, -76, 220), Pic(Dumplings, 0, -106, 220)).Sized(size).At(x, y);

    /// <summary>Without its peel a tangerine is a ring of little boats.</summary>
    static Node Peeled(float x, float y, float size, int pieces = 10) => AsOne(Enumerable.Range(0, pieces).Select(i =>
        Cut("M 0 -24 C -50 -90 -104 -180 -76 -244 Q 0 -316 76 -244 C 104 -180 50 -90 0 -24 Z", 8, "#FFB23E", "#F5871F").Turned(i * 36 + 54))).Sized(size / 600).At(x, y);

    /// <summary>
    /// Five petals stand 72 degrees apart, each an orange outside 270 long with a shorter cream
    /// inside of 200 over it. Dividing by 600 turns the wanted size into a factor, so 440 gives
    /// about .73.
    /// </summary>
    static Node Peel(float x, float y, float size) => AsOne(Enumerable.Range(0, 5).SelectMany(i => new[] { (270, "#F57F17"), (200, "#FFE3B0") }.Select(layer =>
    {
        var (far, color) = layer;
        // Whole-number division keeps decimal points out of the path. For 270 the side points are
        // at -135 and 135, 162 out, and the tip is at 270; for 200 they are at -100 and 100, 120
        // out.
        return Cut($"M -40 0 Q {-far / 2} {far * 3 / 5} 0 {far} Q {far / 2} {far * 3 / 5} 40 0 Z", 8, color).Turned(i * 72);
    }))).Sized(size / 600).At(x, y);

    /// <summary>Three friends are busy, each with something else, and one of these things is asked for.</summary>
    static QuestionPage Asked(Backdrop place, string line, string answer, string reply, Node then, params IEnumerable<IPiece?> there) =>
        new QuestionPage(line, answer, Bright(View(place, 1.42f, 0, 40, there)), reply).Then(then);

    /// <summary>
    /// The Spot is named after the thing, not after the friend who has it, because Asked names its
    /// answer by the thing. Its area grows with the friend: at 1.14 it is about 433 by 707.
    /// </summary>
    static Node Has(string thing, string who, float x, Pose pose = Pose.Hold, float size = 1.14f, string? holds = null) =>
        Spot(thing, x, -20, 380 * size, 620 * size, Friend(who, x, pose, size, -385, holds), []);

    /// <summary>The coin is somewhere in each picture, and rolls on.</summary>
    static Node Rolls(float x, float y, float toX, float toY, float size = 170) => Pic(Coin, x, y, size).Moves(toX, toY, .2f, 1).Turns(-360, .2f, 1);

    /// <summary>
    /// The local helpers each serve one page: Doorway and Two the family at the door, InWindow the
    /// fireworks.
    /// </summary>
    public Node V8()
    {
        // Seen from the hall, through the open door.
        static Node Doorway(float x) => AsOne(
            Box(x, 10, 1330, 1000, 30, "#A8643A", "#7A4526"),
            Group("outside", x, 0, 1240, 920, new Mask { Radius = 16 }, Landscape(new(Place.Street, Mood.Night | Mood.Snow), 1, 0, 40)));
        // Both friends must be placed around 0, at -100 and 100, not at the x of the page. The
        // pair is shrunk to .94 first and then moved to x as a whole.
        static Node Two(string name, float x, Node one, Node other) => Spot(name, x, -220, 400, 440, AsOne(one, other).Sized(.94f).At(x, 20), []);
        // The string does two jobs: it names the Spot, and "snow" also switches the snow on, so
        // both uses must change together. It calls Kit.Window directly because this class's own
        // Window has a snowy street behind it each time.
        static Node InWindow(string what, float x, Node seen) => Spot(what, x, 60, 430, 640,
            Kit.Window(x, 60, 370, 620, Landscape(new(Place.Hills, Mood.Night | (what == "snow" ? Mood.Snow : Mood.Day)), .75f, 0, 60), seen), []);
        // In each Asked the sentence, the right name, the reply and the reply's picture come
        // first, and the pieces of the question's picture follow. Dumplings and the dragon dance
        // are each asked for twice, with other clues and other wrong things. Pieces are listed
        // from back to front, so friends come before the Cloth that covers their laps, and food
        // comes after it.
        var quiz = AskOnPages(Place.LivingRoom, "pip",
            Asked(new(Place.Kitchen, snowy), "Grandma folded them, and there's a coin in one.", "dumplings", "Clink! Fox, catch the coin!",
                Feast(Place.Kitchen, Friend("pip", -600, Pose.Cheer, 1.45f, -580), Friend("fox", 640, Pose.Head, 1.45f, -600), Cloth(), Pic(Dumplings, 0, -50, 760).Floating(), Rolls(0, 0, 200, 360, 260)),
                Friend("pip", -680, Pose.Clap, 1.45f, -580), Cloth(), Spot("soup", "🍜", -330, -130, 330), Spot("dumplings", 40, -130, 330, 330, Bowl(40, -84, .66f), []), Spot("cake", "🎂", 400, -120, 330), Spot("fish", Fish, 770, -130, 340)),
            Asked(new(Place.LivingRoom, Mood.Night | Mood.Snow), "Bow and say thank you, but don't open it yet!", "red envelope", "The coin is in here! No, it's rolling on.",
                Feast(Place.LivingRoom, Friend("grandpa", -480, Pose.Hold, 1.5f, -450, Given), Friend("fox", 400, Pose.Bow, 1.5f, -450), Rolls(-480, 60, 30, -300)),
                Friend("grandpa", -750, Pose.Explain, 1.1f, -400), Friend("jun", 800, Pose.Think, 1.05f, -400), Table(-10, -400, 1160, 250, "#E5484D"),
                Spot("tea", "🍵", -430, -20, 260), Spot("red envelope", Envelope, -150, 0, 290), Spot("lantern", Lantern, 130, 0, 290), Spot("firecracker", Firecracker, 410, 0, 290)),
            Asked(new(Place.LivingRoom, Mood.Night), "The sky is full of flowers!", "fireworks", "Which one is the coin? They're all shining!",
                Night(Place.Mountains, Burst(-580, 195, 450).Comes(.1f), Burst(580, 195, 450).Comes(.4f), Rolls(0, -100, 0, 390, 210), Friend("fox", 0, Pose.PointUp, 1.05f, -430)),
                Friend("fox", -720, Pose.Ask, 1.15f, -400),
                InWindow("snow", -260, Pic("⛄", 0, -90, 330)), InWindow("fireworks", 210, AsOne(Burst(-40, 120, 330), Burst(90, -70, 210))), InWindow("moon", 680, Pic("🌝", 0, 70, 300))),
            Asked(new(Place.LivingRoom, Mood.Night), "Ding-dong! Grandma's family is at the door.", "family", "All of them, and the cat!",
                Feast(Place.LivingRoom, Friend("dad", -640, Pose.Cheer, 1.35f, -430), Friend("mum", -60, Pose.Cheer, 1.3f, -430), Friend("🐈", 560, Pose.Sit, 1.6f, -430), Rolls(200, -300, 400, -300)),
                Doorway(-250), Two("friends", -660, Coat("bear", -100, Pose.Wave, .68f, "#57B55A"), Coat("panda", 100, Pose.Wave, .68f, "#FFC23D")),
                Two("family", -250, Coat("dad", -100, Pose.Wave, .56f, "#3FA2E8"), Coat("mum", 100, Pose.Wave, .54f, "#F2729E")), Two("neighbours", 160, Friend("👨🏻‍🍳", -100, Pose.Wave, .56f), Friend("👮🏻", 100, Pose.Wave, .56f)),
                Friend("grandma", 730, Pose.Clap, 1.2f, -430)),
            Asked(new(Place.Garden, Mood.Night), "It's dark. What shows Fox the way?", "lantern", "It shows the way to the dumplings.",
                Night(Place.Garden, OnPost(-60, 200, 500),
                    Friend("fox", -640, Pose.Walk, 1.5f, -430).FacingRight().Walks(-480, .1f).Feels(Feeling.Hungry), Table(560, -420, 660, 230, "#E5484D"), Bowl(560, 90, .88f), Rolls(130, -350, 230, -300)),
                Friend("fox", -690, Pose.Shrug, 1.1f, -385), Has("drum", "bear", -210, Pose.Drum, 1.05f), Has("lantern", "rabbit", 270, Pose.Hold, 1.1f, Lantern), Has("tangerine", "panda", 740, Pose.Hold, 1.05f, Tangerine)),
            Asked(new(Place.Street, Mood.Evening), "Lots of feet are jumping under one long red back.", "dragon dance", "Don't sneeze, dragon! The coin is on your nose.",
                Night(Place.Street, AsOne(Enumerable.Range(0, 6).Select(i => Ring(1000 - i * 80, 120 + i % 2 * 40, 620))), Pic(Head, 260, -30, 1150).Wobbles(4, .3f), Friend("pip", -620, Pose.Hush, 1.3f, -430), Rolls(-330, 430, 10, 25, 240)),
                Friend("bear", 760, Pose.Drum, .8f, -385), Spot("mouse", -740, -200, 380, 460, Friend("mouse", -740, Pose.Jump, .9f, -340), []), Other("kite", "🪁", -640, 230, 320).Stays(), Spot("dragon dance", -20, -30, 850, 720, Long(-240, -385, 1.05f, 3), []).Stays()),
            Asked(new(Place.Market, Mood.Evening), "Take off its orange coat and eat it.", "tangerine", "Brr! Give it its coat back!",
                Close(Place.Market, Mood.Evening, AsOne(Peeled(-400, -50, 640), Face(-400, -30, 520)).Trembles(.2f), Pic(Dyed("🧥", "#FF9A2E"), 270, -70, 600).Floating(), Peel(730, -250, 440), Rolls(-30, -360, 60, -300)),
                Friend("mouse", -700, Pose.Clap, 1.45f, -560), Cloth(), Spot("banana", "🍌", -330, -120, 340), Spot("tangerine", Tangerine, 40, -130, 330), Spot("melon", "🍉", 400, -120, 340), Spot("pear", "🍐", 770, -120, 340)),
            Asked(new(Place.Bedroom, Mood.Night), "It sleeps in red paper, and then it goes bang!", "firecracker", "Shh! Let it sleep.",
                View(Place.Bedroom, Mood.Night, 1.4f, 0, 60, Pic("scenery/wooden bed", -230, -170, 1150).Floating(), Pic(Firecracker, -400, -60, 460).Turned(125),
                    Duvet(-20, -150, 600, 280, Color.Blue, Side.Left), Pic("💤", -300, 330, 250).Bobs(0, 40, .2f), Friend("bear", 630, Pose.Hush, 1.4f, -430),
                    Rolls(300, -380, 360, -300)).Bare(Furnishing.Bed),
                Friend("owl", 700, Pose.Think, 1.3f, -430), Table(-260, -430, 1280, 250, "#58A6E8"), Spot("clock", "⏰", -740, -20, 320), Spot("firecracker", Firecracker, -420, -20, 300), Spot("teddy", "🧸", -100, -20, 310), Spot("red envelope", Envelope, 220, -20, 310)),
            Asked(new(Place.Kitchen, snowy), "Fold them like small ears and boil them.", "dumplings", "Now Bear has got four ears.",
                Feast(Place.Kitchen, Friend("bear", 0, Pose.Explain, 1.6f, -640).OnFace(AsOne(Pic(Dumplings, 8, 200, 130).Turned(30), Pic(Dumplings, 126, 200, 130).Turned(-30)), 0, 0), Cloth(), Rolls(-500, -230, 560, -220)),
                Has("pancake", "mei", -690, size: .95f, holds: "🥞"), Has("dumplings", "bear", -230, size: .95f, holds: Dumplings), Has("egg", "rabbit", 230, size: .95f, holds: "🥚"), Has("bread", "panda", 690, size: .95f, holds: "🍞")),
            Asked(new(Place.SchoolYard, Mood.Night), "It's long and red, and it jumps to the moon.", "dragon dance", "Higher! That isn't the moon. It's the coin!",
                Night(Place.Hills, Shine(-560, 290, 900), Pic(Coin, -640, 290, 400), Long(-200, -400, 1, 4).Moves(-60, 60, .2f, .5f).Bobs(0, 50, 1, .4f), Friend("bear", 720, Pose.Drum, 1.05f, -400)),
                Spot("fire engine", "🚒", -650, -170, 560), Spot("dragon dance", 60, -30, 800, 720, Long(-140, -385, 1, 3), []), Has("rabbit", "rabbit", 710, Pose.Jump, .75f)));
        // At last it shines for everybody.
        return WithCounter(quiz, Night(Place.Hills, Shine(0, 220, 1100), Pic(Coin, 0, 220, 600).Turns(360, .3f, 1.5f), Burst(-450, 225, 380), Burst(450, 225, 380),
                Friend("pip", -210, Pose.Cheer, .9f, -420), Friend("fox", 230, Pose.Cheer, .9f, -420), Friend("grandma", -640, Pose.Clap, .95f, -420), Friend("jun", 650, Pose.Cheer, .95f, -420)))
            .Ends("pip", "That's luck for all of us. Happy New Year!");
    }
}
