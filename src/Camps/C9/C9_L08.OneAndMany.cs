/*
 * Builds two activities about words such as "mouse" and "mice", each handed back as one Node. V4
 * makes eight pages where one stands at one side and several at the other, and asks for one of the
 * two. V6 makes eight sentences with a plural to fill in, each with a scene before and a scene
 * after. One, Children3, Flock and Swing place pictures for V4. A group from AsOne starts at 0, so
 * Moves on it shifts all its members by that much, while Moves on a single picture names the place
 * where it ends.
 */
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// One stands at one side, and many stand at the other.
public sealed partial class C9_L08
{
    /// <summary>
    /// The function given to Spot hands its picture back unchanged, where V4 elsewhere passes one
    /// that moves the picture or lets it leave. That suits the side that isn't asked for, and V4
    /// uses One only there.
    /// </summary>
    static Node One(string name, Sprite picture, float x, float size, float y = -190) => Spot(name, picture, x, y, size, it => it);

    /// <summary>
    /// x and y are those of the child in the middle. The other two are 230 to each side and 60
    /// higher: x = -360 with the default y gives -590, -360 and -130 at heights -340, -400 and
    /// -340. The gaps don't shrink with size, so smaller children stand further apart for their
    /// size.
    /// </summary>
    static Node Children3(Pose pose, float x, float size = .8f, float y = -400) => AsOne(
        Friend("jun", x - 230, pose, size, y + 60), Friend("👧🏼", x, pose, size, y), Friend("👦🏽", x + 230, pose, size, y + 60));

    /// <summary>
    /// The second text of a page names the spot that is right, so it must be spelt like one of the
    /// spots in that page's View: "mice" goes with Spot("mice", …), while "mouse" is the wrong
    /// side. Only the spot that is asked for is given more than its first picture, namely what
    /// happens once it is found.
    /// </summary>
    public Node V4()
    {
        // Each of these is needed twice, once as scenery and once in Instead, which must point to
        // that very node. Another Pic with the same numbers would be a different object. The shoe
        // and the bus that take over start at the same place and size as these, so the change
        // isn't seen.
        Node shoe = Pic("👟", 640, -230, 420), dry = Friend("panda", 640, Pose.Toes, 1, -430), bus = Pic("🚌", 330, -40, 900);
        // Times in a chain build on each other. The swing turns at .1 for .5, at .6 for .7, at 1.3
        // for .7 and at 2 for .5, so each turn starts as the last one ends. Whoever changes one
        // length must move the later starts too.
        return AskOnPages(Place.Playground, "jun",
            new("Who is carrying the soup? The mice are!", "mice", View(new(Place.LivingRoom), 1.3f, 0, 40,
                One("mouse", "🐁", -430, 380),
                Spot("mice", 360, -170, 760, 420, Kit.Herd("🐁", 6, 360, -380, 640, 380, 120),
                    AsOne(Pic("soup", 360, 130, 640).Floating(), Kit.Herd("🐁", 6, 360, -380, 640, 380, 120)).Moves(60, 0, .2f, 2))), "Mmm, soup!"),
            new("The child is on the swing.", "child", View(new(Place.Playground), 1.2f, 0, 20,
                Spot("children", -360, -120, 640, 560, Children3(Pose.Wave, -360)),
                Spot("child", 480, 0, 420, 760, Swing(Pose.Sit), Swing(Pose.Cheer).Turns(35, .1f, .5f).Turns(-35, .6f, .7f).Turns(35, 1.3f, .7f).Turns(0, 2, .5f))), "Higher, higher!"),
            new("One foot wants a shoe.", "foot", View(new(Place.Bedroom), 1.6f, 0, 60,
                shoe,
                Spot("feet", -540, -200, 520, 340, AsOne(Pic("🦶🏻", -670, -220, 320), Pic("🦶🏻", -430, -220, 320))),
                Spot("foot", "🦶🏻", 170, -220, 340, foot => foot.Leaves(.5f), new Instead { of = shoe }, Pic("👟", 640, -230, 420).Moves(170, -220, .1f, .5f).Moves(330, -220, .9f, .3f).Moves(500, -220, 1.3f, .3f))), "Hop, hop, hop!"),
            new("The geese are flying south.", "geese", View(new(Place.Hills, Mood.Evening), 1.2f, 0, 20,
                One("goose", "🪿", -430, 400),
                Spot("geese", 380, 130, 800, 460, Flock(), Flock().Moves(900, 200, .2f, 2.2f))), "Goodbye, geese!"),
            new("The mouse has got a biscuit.", "mouse", View(new(Place.Kitchen), 1.4f, 0, 40,
                Spot("mice", -360, -190, 620, 420, Kit.Herd("🐁", 6, -360, -400, 520, 360, 130)),
                Spot("mouse", 420, -150, 420, 460, Pic("🐁", 420, -180, 440), Friend("mouse", 420, Pose.Eat, 1.1f, -400, "🍪").Feels(Feeling.Yummy))).Bare(), "Crunch!"),
            new("One goose is late. Wait for me!", "goose", View(new(Place.Hills), 1.2f, 0, 20,
                Spot("geese", -330, 190, 760, 420, Flock().At(-710, 60)),
                Spot("goose", "🪿", 480, -190, 420, goose => goose.Moves(100, 200, .1f, 1.1f), Pic("💦", 700, 0, 230).Floating().Comes(.2f))), "Honk! Here I am!"),
            new("The feet want to jump.", "feet", View(new(Place.Garden, Mood.Rain), 1.3f, 0, 40,
                dry,
                One("foot", "🦶🏻", -620, 330, -240),
                Spot("feet", 60, -230, 560, 340, AsOne(Pic("🦶🏻", -80, -240, 320), Pic("🦶🏻", 190, -240, 320)),
                    new Instead { of = dry },
                    Pic("puddle", 190, -330, 760), Friend("panda", 190, Pose.Jump, 1.2f, -400).Feels(Feeling.Laughs), Pic("💦", -160, -130, 330).Floating().Comes(.3f), Pic("💦", 540, -130, 330).Floating().Mirrored().Comes(.3f))), "Splash!"),
            new("The children are singing on the bus.", "children", View(new(Place.Street), 1.1f, 0, 20,
                bus,
                Spot("child", -640, -160, 280, 520, Friend("mei", -640, Pose.Stand, .9f, -400)),
                Spot("children", 300, -170, 700, 480, Children3(Pose.Stand, 300, .75f),
                    new Instead { of = bus },
                    AsOne(Children3(Pose.Sing, 330, .5f, 70), Pic("🚌", 330, -40, 900), Pic("🎶", 60, 400, 260).Floating()).Moves(-330, 0, .8f, 2.2f))), "La, la, la!"));
    }

    /// <summary>
    /// Five geese in a V with its tip up, 90 to 680 across and 0 to 260 high, so the middle is
    /// about 385, 130, where V4 puts the spot "geese". At(-710, 60) brings the middle to -325, 190,
    /// which fits the spot on the page of the late goose. Changed places need changed spots.
    /// </summary>
    static Node Flock() => AsOne(new[] { (90, 0), (230, 130), (380, 260), (530, 130), (680, 0) }.Select(at => Pic("🪿", at.Item1, at.Item2, 230).Floating().Turned(14)));

    // It hangs from the bar and turns around it.
    static Node Swing(Pose pose) => Group("swing", 480, 400, 0, 0,
        Flat("rope", -110, -60, 12, 920, "#8A6A4A", 6),
        Flat("rope", 110, -60, 12, 920, "#8A6A4A", 6),
        Flat("seat", 0, -530, 280, 30, "#C98E5C", 15),
        Friend("mei", 0, pose, .85f, -590));

    /// <summary>
    /// Each row holds the sentence with its answer in brackets, two wrong plurals taken from other
    /// rows, and the scenes before and after. What stays is mostly drawn at the same numbers in
    /// both, so only the newcomer stands out. Later effects wait for it: the second goose sets off
    /// at .1 for .6, and the car wobbles at .7.
    /// </summary>
    public Node V6() => new C9_L08_V6().OnPages(Place.Classroom,
        ("One mouse, two [mice]!", "geese, feet",
            AboveWords(new(Place.Kitchen), Pic("🐁", -330, -190, 380), Pic("🧀", 330, -130, 480)).Bare(),
            AboveWords(new(Place.Kitchen), Pic("🐁", -330, -190, 380).Moves(-60, -190, .1f, .5f), Pic("🧀", 330, -130, 480), Pic("🐁", 1200, -190, 380).Moves(640, -190, .1f, .6f)).Bare()),
        ("One goose, two [geese]!", "mice, wolves",
            AboveWords(new(Place.Street), Pic("🪿", -60, -170, 420), Pic("🚗", 600, -150, 460)),
            AboveWords(new(Place.Street), Pic("🪿", -60, -170, 420), Pic("🪿", -900, -170, 420).Moves(-460, -170, .1f, .6f), Pic("🚗", 600, -150, 460).Wobbles(4, .7f), Pic("💢", 600, 190, 190).Floating().Comes(.7f))),
        ("One tooth, two [teeth]!", "feet, men",
            AboveWords(new(Place.Bedroom), Friend("👶🏻", -330, Pose.Stand, 1.3f), Pic("🦷", 330, 0, 340).Floating()),
            AboveWords(new(Place.Bedroom), Friend("👶🏻", -330, Pose.Laugh, 1.3f), Pic("🦷", 170, 0, 340).Floating(), Pic("🦷", 560, 0, 340).Floating().Comes(.1f))),
        ("One foot, two [feet]!", "teeth, geese",
            AboveWords(new(Place.Beach), Pic("🦶🏻", -130, -200, 400), Pic("🦀", 640, -230, 260)),
            AboveWords(new(Place.Beach), Pic("🦶🏻", -130, -200, 400), Pic("🦶🏻", 280, -200, 400).Comes(.1f).Wobbles(14, .8f), Pic("🦀", 640, -230, 260).Moves(480, -190, .5f, .3f))),
        ("One child, three [children]!", "women, mice",
            AboveWords(new(Place.Playground), Friend("mei", 60, Pose.Wave, 1)),
            AboveWords(new(Place.Playground), Friend("mei", 60, Pose.Jump, 1), Friend("jun", -900, Pose.Run, 1).Moves(-330, Ground, .1f, .6f), Friend("👧🏼", 1200, Pose.Run, 1).Moves(450, Ground, .1f, .6f))),
        ("One man, two [men]!", "women, children",
            AboveWords(new(Place.Street), Friend("dad", -330, Pose.Push, .95f).AtIt(), Pic("🎹", 130, -140, 520)),
            AboveWords(new(Place.Street), AsOne(Friend("dad", -330, Pose.Push, .95f).AtIt(), Pic("🎹", 130, -140, 520), Friend("👨🏻‍🦱", 480, Pose.Pull, .95f).AtIt()).Moves(130, 0, .3f, 1.5f))),
        ("One woman, two [women]!", "men, wolves",
            AboveWords(new(Place.Mountains), Friend("mum", -230, Pose.Climb, .7f)),
            AboveWords(new(Place.Mountains), Friend("mum", -230, Pose.Cheer, .95f), Friend("grandma", 330, Pose.Cheer, .95f).Comes(.1f), Pic("🏆", 60, 230, 260).Floating().Comes(.5f))),
        ("One wolf, two [wolves]!", "geese, women",
            AboveWords(new(Place.Hills, Mood.Night), Friend("🐺", -230, Pose.Sing, .95f), Pic("🌕", 620, 300, 260).Floating()),
            AboveWords(new(Place.Hills, Mood.Night), Friend("🐺", -230, Pose.Sing, .95f), Friend("🐺", 330, Pose.Sing, .95f).Comes(.1f), Pic("🌕", 620, 300, 260).Floating(), Friend("mouse", 760, Pose.Ears, .7f).Comes(.5f))));
}
