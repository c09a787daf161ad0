/*
 * Builds two parts of the lesson in the town: V3, a quiz with pictures to tap, and V4, a story
 * told in spoken pages. V3 keeps all that belongs to a question in one tuple and then takes the
 * tuples apart into lists that run in the same order, so an index means the same question in each.
 * V4 hands its pages to TalkInPictures in the order of the story, but the picture it passes first,
 * with the mouse already eating a banana, belongs to the end. Street, Washing, FullBus and Bananas
 * are pieces that these scenes share.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What everybody in the town can do.
public sealed partial class C11_L22
{
    /// <summary>
    /// The shift grows with the zoom and is nothing at zoom 1: 60 * 1.4 - 60 = 24 for the first
    /// question, and 54 at zoom 1.9. A scene that changes its zoom therefore moves as well, and its
    /// pieces may need another look.
    /// </summary>
    static Node Street(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Street, hour), zoom, 0, 60 * zoom - 60, with);

    /// <summary>
    /// All sizes follow from size, but the cord runs from -1100 to 1100 wherever the shirts hang,
    /// so it crosses the whole scene. It sags by .06 of size in the middle. The pegs sit .14 of
    /// size to the left and right of each shirt's centre: with x = 60 and size = 640 the left shirt
    /// is at -132, and its pegs are at about -222 and -42. AsOne lets a wobble take shirts, pegs
    /// and cord along together.
    /// </summary>
    static Node Washing(float x, float y, float size) => AsOne(
        Pic("👕", x - size * .3f, y, size * .72f),
        Pic("👚", x + size * .3f, y, size * .72f),
        Cord("#B97B4B", 12, new(-1100, y + size * .34f), new(x, y + size * .28f), new(1100, y + size * .34f)),
        AsOne(new[] { -.44f, -.16f, .16f, .44f }.Select(side => Box(x + side * size, y + size * .235f, size * .035f, size * .15f, 5, "#E5A662", "#C98E5C"))));

    /// <summary>Forty people, or at least three of them.</summary>
    static Node FullBus(float x, float y, float size) => AsOne(
        Pic("🚌", x, y, size),
        Pic("🐼", x - size * .16f, y + size * .03f, size * .18f).Floating(),
        Pic("🐭", x + size * .0625f, y + size * .03f, size * .18f).Floating(),
        Pic("🐰", x + size * .28f, y + size * .04f, size * .2f).Floating());

    /// <summary>
    /// Each Answer repeats the name of one spot of its own question, letter for letter, so rename
    /// both together. The place in the list doesn't mark the right one: the bicycle question has
    /// its scooter first. Names come back in other questions, too: the bicycle is wrong in the
    /// first and right in the seventh. In a right spot the first piece is the plain picture, and
    /// those after it show what comes of it. That's why a first picture of several pieces, like the
    /// robot and his patch, is bound into one with AsOne.
    /// </summary>
    public Node V3()
    {
        // A scene for each question, and what can be tapped in it.
        (string Line, string Answer, string Right, string Wrong, Node Scene, Node[] Spots)[] asked =
        [
            ("Forty people ride in it together.", "bus", "And Zarir does magic tricks for them.", "Look, the bus has room for forty.",
                Street(1.4f, Mood.Evening),
                [
                    Spot("bus", 80, -110, 760, 600, Pic("🚌", 80, -110, 820), Friend("zarir", 0, Pose.Hold, 1, -70, holds: "🎩").Meant(), Friend("🐇", 300, Pose.Wave, .7f, 120).Comes(.4f), FullBus(80, -110, 820)),
                    Other("car", "🚗", -680, -220, 430),
                    Other("bicycle", "🚲", 760, -260, 360),
                ]),
            ("Bear left nothing for the bin. What does he show us?", "empty plate", "He even licked it.", "His plate is empty. Not one crumb!",
                View(new(Place.Restaurant), 1.3f, 0, 40, Table(560, -430, 660, 260)),
                [
                    Spot("empty plate", -330, -40, 520, 760, Friend("bear", -330, Pose.Hold, 1.6f, -500, holds: EmptyPlate), Friend("bear", -330, Pose.Eat, 1.6f, -500, holds: EmptyPlate).Feels(Feeling.Yummy), Pic("✨", 40, 160, 230).Comes(.3f)),
                    Other("cake", "🍰", 410, 0, 320),
                    Other("soup", "soup", 720, -20, 300),
                ]),
            ("The wind and the sun do the work.", "shirts on a line", "And they smell of summer.", "The shirts hang on the line until they're dry.",
                View(new(Place.Garden), 1.5f, 0, 40, Friend("rabbit", -640, Pose.PointUp, 1.3f, -460)),
                [
                    Spot("shirts on a line", 60, 110, 820, 520, Washing(60, 110, 640), Washing(60, 110, 640).Wobbles(3, .1f, .4f), Pic("☀️", 330, 400, 260).Comes(.1f), Pic("blowing-cloud", -660, 330, 260).Comes(.3f)),
                    Other("washing machine", "washing-machine", 700, -230, 440),
                ]),
            ("It's a bit cold, but we don't turn up the heating. What helps?", "jumper", "Grandma made it. It has one long arm.", "A warm jumper helps, and it looks nice.",
                View(new(Place.LivingRoom, Mood.Snow), 1.4f, 0, 40),
                [
                    Spot("jumper", 120, -20, 460, 460,
                        AsOne(Friend("jun", -480, Pose.Shoulders, 1.6f, -500).Feels(Feeling.Worried), Friend("grandma", 120, Pose.Stand, 1.35f, -440), Pic("jumper", 120, -130, 400).Floating()),
                        Friend("grandma", 160, Pose.Laugh, 1.35f, -440), Stroke("M -330 170 Q -40 230 -60 320 T 420 330", 76, "#2F9E5A", "#23804A"), Friend("jun", -480, Pose.Cheer, 1.6f, -500).Dressed(shirt: "#2F9E5A")),
                    Other("ice cream", "🍦", 640, -110, 430),
                ]),
            ("He's repaired, not thrown away.", "old robot", "Bip! Thank you, Mei!", "The robot is old, but he's as good as new.",
                View(new(Place.Room), 1.3f, 0, 40, Friend("mei", -560, Pose.Hold, 1.5f, -470, holds: "🔧")),
                [
                    Spot("old robot", 60, -40, 460, 800,
                        AsOne(Friend("robot", 60, Pose.Shoulders, 1.35f, -430), Pic("patch", 60, -180, 130).Floating()),
                        Friend("robot", 60, Pose.Dance, 1.35f, -430).Feels(Feeling.Happy), Pic("🎶", 330, 380, 180).Comes(.2f)),
                    Other("ball", "⚽", 640, -270, 300),
                ]),
            ("It drinks rain, cleans the air and gets taller.", "small tree", "Grow, little one!", "It's the small tree. Wait ten years!",
                View(new(Place.Park), 1.3f, 0, 40),
                [
                    Spot("small tree", 60, -220, 400, 340,
                        AsOne(Pic("🌱", 60, -200, 340), Friend("pip", -330, Pose.Beckon, 1.3f, -400)),
                        Pic("🌳", 60, 50, 900).Comes(.1f), Friend("pip", -480, Pose.Cheer, 1.3f, -400)),
                    Other("umbrella", "☂️", 660, -130, 430),
                ]),
            ("It needs only your legs.", "bicycle", "Ring, ring!", "It has two wheels and a bell.",
                Street(1.5f, Mood.Evening),
                [
                    Other("scooter", "🛵", -560, -110, 560),
                    Spot("bicycle", 80, -90, 560, 480, Pic("🚲", 80, -110, 600), Friend("fox", 80, Pose.RideABike, 1.3f, -330).Moves(-60, -330, .1f, 1.5f)),
                    Other("car", "🚗", 700, -140, 500),
                ]),
            ("Turn it off while you brush your teeth.", "tap", "A whole bucket saved!", "Drip, drip! What did you forget?",
                View(new(Place.Bathroom), 1.5f, 0, 40, Friend("panda", -520, Pose.BrushTeeth, 1.6f, -500)),
                [
                    Spot("tap", 120, 60, 460, 640,
                        AsOne(Pic("tap", 120, 140, 480).Floating(), Pic("💧", 230, -160, 150).Floating()),
                        Pic("tap", 120, 140, 480).Floating(), Pic("🪣", 210, -230, 380).Comes(.1f)),
                    Other("duck", "rubber-duck", 680, -190, 360),
                ]),
        ];
        // With isContinue a wrong answer leads on as well. NextQuestion in C11_L22_V3 takes that
        // back before it calls its base: while answerNum is 5 or less nothing changes, from 6 on
        // isContinue is false, and nothing in that class sets it to true again.
        var part = new C11_L22_V3 { isContinue = true };
        // Six spoken pages come first, then three lists taken from asked: scenes, spots and texts.
        // Don't sort or filter just one of them, or questions and pictures no longer fit.
        // SelectMany puts the spots of all questions into one row, so the borders between
        // questions are lost here; the page numbers below bring them back. In the first page the
        // bus is built around 0, so At and Moves alone say where it is: it comes in from -1300 and
        // stops at -280.
        var scene = part.Asks(
            [
                ("mum", "Public transport! One bus, and forty cars stay at home.",
                    Page(new Backdrop(Place.Street, Mood.Evening),
                    [
                        // They sleep where they are parked.
                        .. SideBySide(7, 290).Select((x, i) => AsOne(Pic(i % 3 == 0 ? "🚙" : "🚗", x, -60, 270), Pic("💤", x + 70, 120, 120).Floating())),
                        AsOne(FullBus(0, -150, 860)).At(-1300, 0).Moves(-280, 0, .1f, 1.2f), Friend("mum", 600, Pose.Wave, 1.35f, -470),
                    ])),
                ("bear proud", "No waste on my plate. Never!",
                    View(new(Place.Restaurant), 1.5f, 0, 40, Friend("bear", 0, Pose.Hold, 1.75f, -560, EmptyPlate).Feels(Feeling.Proud))),
                ("rabbit", "The sun dries my shirts for nothing.",
                    View(new(Place.Garden), 1.4f, 0, 20, Pic("☀️", 640, 390, 260), Washing(300, 20, 760), Friend("rabbit", -480, Pose.PointUp, 1.45f, -420))),
                ("jun", "I wear a jumper, and we heat a little less.",
                    View(new(Place.LivingRoom, Mood.Snow | Mood.Evening), 1.5f, 0, 40, Friend("jun", -240, Pose.Shoulders, 1.75f, -560).Dressed(shirt: "#2F9E5A"), Friend("mouse", 420, Pose.Dance, 1.2f, -440).Dressed(shirt: "#2F9E5A"))),
                ("mei", "New arm, old friend! We needn't buy another robot.",
                    View(new(Place.Room), 1.4f, 0, 40, Friend("mei", -420, Pose.Hold, 1.7f, -560, holds: "🔧"), Friend("robot", 360, Pose.Wave, 1.55f, -520))),
                ("pip", "And what can I do? I can plant a tree!",
                    View(new(Place.Park, Mood.Evening), 1.6f, 0, 40, Pic("🐦", 560, -260, 260), Friend("pip", -160, Pose.Plant, 2, -400))),
            ],
            [.. asked.Select(a => a.Scene)],
            [.. asked.SelectMany(a => a.Spots)],
            [.. asked.Select(a => (a.Line, a.Answer, a.Right, a.Wrong))]);
        // The numbers say which question each thing belongs to, first for the scenes and then for
        // the spots, in the order Asks was given them. With 8 scenes and 20 spots that makes 28: 0
        // to 7, then 0, 0, 0, 1, 1, 1, 2, 2, 2, 3, 3 and so on, since the jumper question has only
        // two spots. They are counted from asked, so a new question or spot needs no change here.
        // This has to follow Asks, because testPanel is used without a check for null.
        part.testPanel!.Add(new SceneForEachAnswer { pages = [.. Enumerable.Range(0, asked.Length), .. asked.SelectMany((a, i) => a.Spots.Select(_ => i))] });
        return scene;
    }

    // Twenty minutes are long in the rain.
    public Node V4() => TalkInPictures(
        // It has taken them home, too.
        Street(1.4f, Mood.Evening, Friend("zarir", -260, Pose.Dance, 1.5f, -440), Friend("mouse", 380, Pose.Eat, 1.4f, -430, holds: "🍌")),
        ("zarir", "I'll drive to the shop. It's so far!",
            Street(1.9f, Mood.Day, Friend("zarir", -160, Pose.Drive, 1.55f, -420), Friend("mouse", 660, Pose.Ask, 1.15f, -360))),
        // The shop is behind him.
        ("mouse", "It's there. I can read the price of the bananas.",
            Street(1.2f, Mood.Day, Bananas(560), Friend("zarir", -600, Pose.Drive, 1.05f, -400), Friend("mouse", -60, Pose.Point, 1.25f, -400).FacingRight())),
        ("zarir", "Then I'll take public transport.",
            Street(1.6f, Mood.Rain, Pic("🚏", 470, -80, 760), Friend("zarir", -260, Pose.Shoulders, 1.75f, -560))),
        ("mouse", "The bus takes one minute. But it comes in twenty.",
            Street(1.8f, Mood.Rain, Clock(12, 20, 440, 120, 640), Friend("mouse", -380, Pose.Shelter, 1.9f, -500))),
        ("zarir sad", "What else can I do?",
            Street(1.5f, Mood.Rain, Pic("🚏", -680, -110, 600), Friend("mouse", 580, Pose.Shelter, 1.1f, -400), Friend("zarir", -60, Pose.SitOnTheGround, 1.7f, -400).Feels(Feeling.Sad))),
        ("mouse", "Left foot, right foot, left foot … We're here!",
            Street(1.3f, Mood.Evening, Bananas(620), Friend("zarir", -700, Pose.Walk, 1.4f, -420).Moves(-320, -420, .1f, 2), Friend("mouse", -240, Pose.Walk, 1.2f, -420).Moves(100, -420, .1f, 2))),
        ("zarir surprised", "What a machine! Where can I buy it?",
            Street(1.9f, Mood.Evening,
                Friend("zarir", -260, Pose.Toes, 1.7f, -420).Feels(Feeling.Surprised),
                Pic("👟", 380, -160, 560).Wobbles(8, .2f),
                Pic("✨", 620, 120, 240).Floating().Comes(.4f))));

    /// <summary>
    /// The tag has the same x as the stall and comes after it, so it lies in front of its middle.
    /// Only x can be chosen; the heights are fixed to suit the street scenes of V4, which put it at
    /// 560 and 620.
    /// </summary>
    static Node Bananas(float x) => AsOne(Pic("scenery/fruit stall", x, -70, 860), PriceTag("$1", x, 70, 150));
}
