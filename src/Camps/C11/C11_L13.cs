/*
 * Holds the lesson's word list, phrases, places and hosts, paints its own sprites, and builds the
 * scenes V1 to V7. Paint runs when the module loads and registers the sprites under the names kept
 * in the constants and made by Deed; the scenes then ask for them by name. V1, V2, V4 and V7 hand
 * their pages to a ready-made kind of scene. V3, V5 and V6 create a part with rules of its own,
 * fill its fields and place the same nodes in the Scene, so the part's numbers and the order of
 * the nodes must agree.
 */
namespace Kestova.Camps;

/// <summary>A germ keeps a diary: it leaves Bear's nose, travels on a ball and a book, and meets soap just before Fox's spaghetti.</summary>
public sealed partial class C11_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Germs, go away!", "🧼");

    /// <summary>
    /// Nine entries for V1 to V9, in that order. V3 and V5 to V9 build their scenes in the place
    /// that stands here at their position, the seventh being V7's Circus, so moving a scene means
    /// changing both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Farm,
        Place.SchoolYard,
        Place.Shop,
        Place.Bathroom,
        Place.Bedroom,
        Place.Circus,
        Place.Bus,
        Place.Sea,
    ];

    /// <summary>
    /// Runs beside Places, one host for each scene: the seventh, "rabbit", also sings V7, and the
    /// ninth, "mouse", also asks the questions in V9. An entry added or removed shifts those behind
    /// it.
    /// </summary>
    public override string[] Hosts => ["owl", "rabbit", "owl", "rabbit", "owl", "mouse", "rabbit", "bear", "mouse"];

    /// <summary>
    /// Names of pictures that exist without Paint; the lesson's own ones stand further down.
    /// </summary>
    const string Bubbles = "🫧", Tap = "tap", Tissue = "tissue";

    /// <summary>
    /// V4 looks these up by their text and fails on one it can't find, so a word renamed here must
    /// be renamed there. The array is built anew at each access. V4's small pictures follow the
    /// same order and play out some of the sentences, such as the lemon for the soap and the butter
    /// for "spread".
    /// </summary>
    public override Word[] Words =>
    [
        new("soap", Soap, "The soap smells of lemon."),
        new("bubbles", Bubbles, "Mouse is flying away with the bubbles!"),
        new("tap", Tap, "The tap is going drip, drip, drip."),
        new("rinse", Rinse, "How long should I rinse? Until all the bubbles are gone."),
        new("tissue", Tissue, "One tissue for one nose."),
        new("sneeze", sneeze, "Bear's sneeze is a storm."),
        new("spread", Spread, "Butter spreads on bread, and germs spread on hands."),
    ];

    /// <summary>
    /// The first and the third are spoken word for word in V1, by Owl and by Fox, and the second
    /// returns in V8 with more added to it. Change the wording in both places, or the child hears a
    /// different sentence from the one listed.
    /// </summary>
    public override Phrase[] Phrases => [("You should wash your hands before you eat.", "doing/pip/Wash"), "If you sneeze, use a tissue.", "How long should I wash them?"];

    public override Phrase[] Tale => ["A germ writes its diary: a sneeze, a door, a hand… and then the terrible soap."];

    /// <summary>
    /// Each of these is painted in Paint under exactly this name. Germ is also the name of the
    /// speaker in V1. Inside this class String means the row of tissues and hides the type of that
    /// name, so write the type as string.
    /// </summary>
    const string Germ = "the-germ", Soap = "rose-soap", Rinse = "rinse", Soapy = "rabbit with soapy hands", Spread = "spread", String = "tissues-on-a-string", Spaghetti = "plate-of-spaghetti";

    /// <summary>
    /// Shared by the word list and by the card on which Bear sneezes, so both show the same
    /// picture.
    /// </summary>
    static readonly Sprite sneeze = Doing("bear", Pose.Sneeze);

    /// <summary>
    /// Makes the name of a card, both where it is painted and where it is used, so the two can't
    /// drift apart. The text itself isn't checked by the compiler: a deed needs a row in Paint's
    /// table, spelled the same.
    /// </summary>
    static Sprite Deed(string what) => $"card: {what}";

    /// <summary>
    /// The runtime calls this once, before other code in the module is used, so no scene has to ask
    /// for it. For that it must stay static, without parameters or result, and reachable from the
    /// whole module. Each sprite is handed over as a name and a function that makes its nodes.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Later shapes cover earlier ones. The pupils stand at 62 and the eyes at 75, so the germ
        // squints a little towards its nose. The lip spans -76 to -40 and hides the upper part of
        // the mouth, which spans -115 to -49; what is left is a grin with a straight top.
        Sprite.Paint(Germ, () =>
        [
            Pic("🦠", 0, 0, 600),
            Pill("eye", -75, 50, 130, 140, Color.White),
            Pill("eye", 75, 50, 130, 140, Color.White),
            Pill("pupil", -62, 44, 62, 72, "#24406B"),
            Pill("pupil", 62, 44, 62, 72, "#24406B"),
            Pill("mouth", 0, -82, 130, 66, "#7A2440"),
            Flat("lip", 0, -58, 150, 36, "#7CC95E", 10),
        ]);
        // The strands take their bends and places from i, so the plate looks the same each time.
        // The remainder is taken before the addition: i = 2 gives 74 % 60 = 14 and so y -46. Sauce
        // and meatballs come last, to lie on top.
        Sprite.Paint(Spaghetti, () =>
        [
            Oval(0, -90, 590, 300, Color.White, "#C9D9EA"), Oval(0, -70, 480, 210, "#F2F6FB", "#DCE6F2"),
            .. Enumerable.Range(0, 14).Select(i => Stroke($"M 0 0 C {60 + i * 7} {-90 + i * 5} {-150 + i * 18} {-120 - i * 3} {30 - i * 4} {-20 + i * 4} C {110 - i * 12} 70 {-60 + i * 9} 90 {20 - i * 6} 10",
                17, i % 2 == 0 ? "#FFD873" : "#F5BE4B").At(-170 + i * 27, -60 + i * 37 % 60)),
            Oval(10, 20, 230, 130, "#E8503A", "#C4321F"), Oval(-40, 60, 90, 84, "#8A4A33", "#6B3524"), Oval(60, 50, 90, 84, "#8A4A33", "#6B3524"),
        ]);
        // The cosine makes the string hang in a wave: seven steps of 1.05 are about one full turn,
        // so the heights run from 30 down to -30 at the fourth tissue and back. A knot sits 42 to
        // the right, half of the spacing of 84, and about half a step further along the wave. The
        // colours start again when Strong runs out.
        Sprite.Paint(String, () =>
        [
            .. SideBySide(7, 84).SelectMany((x, i) => new[]
            {
                Flat("tissue", x, 30 * MathF.Cos(i * 1.05f), 100, 62, Strong[i % Strong.Length], 26).Turned(i % 2 == 0 ? -24 : 24),
                Pill("knot", x + 42, 30 * MathF.Cos(i * 1.05f + .5f), 28, 28, Strong[i % Strong.Length].Darker(.15f)),
            }),
        ]);
        // A bar with a rose pressed into it.
        Sprite.Paint(Soap, () =>
        [
            Box(0, -40, 570, 370, 130, "#FF9CC0", "#E8628F"), Box(0, -10, 490, 270, 100, "#FFB9D3", "#FF9DC1"),
            Pic("🌸", 0, -10, 200), Pic(Bubbles, -220, 130, 190), Pic(Bubbles, 230, -170, 170),
        ]);
        // Clear water, and the last bubbles go down with it.
        Sprite.Paint(Rinse, () =>
        [
            Oval(0, -170, 590, 250, Color.White, "#C6D6E8"), Oval(0, -150, 510, 180, "#CFEBFA", "#8CC7E6"),
            Pic(Tap, -40, 130, 380), Flat("water", 92, -80, 70, 220, "#58BFFFCC", 30),
            Pic(Bubbles, -170, -130, 130), Pic(Bubbles, 230, -110, 110), Pic("💧", 190, 20, 100), Pic("💧", 0, 0, 80),
        ]);
        // V4 shows this for "rinse". It has foam but no water, so the picture doesn't give the
        // word away.
        Sprite.Paint(Soapy, () => [Pic(Doing("rabbit", Pose.Shrug), 0, 0, 590), Pic(Bubbles, -200, 30, 190), Pic(Bubbles, 200, 40, 190), Pic(Bubbles, 170, 210, 130)]);
        // They walk from one hand to the next.
        Sprite.Paint(Spread, () =>
        [
            Friend("bear", -190, Pose.Wave, .82f, -290).FacingRight(), Friend("fox", 190, Pose.Wave, .8f, -290).Feels(Feeling.Surprised),
            Pic(Germ, -60, 190, 150), Pic(Germ, 20, 60, 130), Pic(Germ, 80, 200, 120), Pic(Germ, -30, -70, 140), Pic(Germ, 60, -170, 150),
        ]);
        // What somebody does, each on a card as large as the others.
        foreach (var (deed, seen) in new (string, Func<Node>)[]
        {
            ("panda sleeps", () => Pic(Doing("panda", Pose.Sleep), 0, 0, 540)), ("panda drinks", () => Pic(Doing("panda", Pose.Drink, "🧃"), 0, 0, 540)),
            ("mouse sings", () => Pic(Doing("mouse", Pose.Sing), 0, 0, 540)), ("rabbit sings", () => Pic(Doing("rabbit", Pose.Sing), 0, 0, 540)),
            ("fox eats", () => Pic(Doing("fox", Pose.Eat, "🍎"), 0, 0, 540)),
            ("bear sneezes", () => AsOne(Pic(sneeze, 60, 0, 540), Pic("💨", -180, 20, 190))), ("mouse sneezes", () => AsOne(Pic(Doing("mouse", Pose.Sneeze), 60, 0, 540), Pic("💨", -180, 20, 190))),
            ("germs spread", () => Pic(Spread, 0, 0, 540)), ("germs sing", () => AsOne(Germs(), Pic("🎶", 0, 180, 170))), ("germs sleep", () => AsOne(Germs(), Pic("💤", 0, 180, 170))),
            ("germs bathe", () => AsOne(Germs(), Pic("🛁", 0, -110, 460))),
        })
            Sprite.Paint(Deed(deed).Name, () => [Box(0, 0, 590, 590, 60, "#FFFDF6", "#E8DEC8"), seen()]);

        // Three of the cards differ only in what is laid over this group. The germ in the middle
        // is the largest and comes last, so it stands in front. The notes and the sleep sign float
        // above at 180, while the bath covers the lower half.
        static Node Germs() => AsOne(Pic(Germ, -150, 40, 210), Pic(Germ, 150, 40, 210), Pic(Germ, 0, -80, 230));
    }

    // The page of the diary that is being written.
    static Node Diary(string day) => Group("diary", 690, 285, 380, 210,
        new Shape { Color = "#FFF7DC", Radius = 20, Shadow = 10, Touchable = false },
        Flat("margin", -140, 0, 6, 200, "#F2A0A8", 0),
        Flat("line", 20, 20, 300, 4, "#BFD6F2", 0),
        Flat("line", 20, -30, 300, 4, "#BFD6F2", 0),
        Flat("line", 20, -75, 300, 4, "#BFD6F2", 0),
        Text(day, 60, 20, 58, 290, weight: 800),
        Pic("✏️", 140, -60, 110));

    /// <summary>
    /// The suitcase is measured by the germ, so one number scales both: at size 200 it stands at
    /// 100, -52 and is 92 large. It is listed first and lies behind the germ. With packed false a
    /// null takes its place in the group; that is how the germ looks when it meets the soap in V1
    /// and V6.
    /// </summary>
    static Node Traveller(float x, float y, float size, bool packed = true) => Group("traveller", x, y, size, size,
        packed ? Pic("🧳", size * .5f, size * -.26f, size * .46f) : null,
        Pic(Germ, 0, 0, size));

    /// <summary>
    /// Each page is a list of spoken lines and the picture behind them; the one with Fox and Owl at
    /// the basin has two. The diary lies on pages where the germ speaks. Moves take a target, a
    /// start and a length, so the germ on the door handle rides up and down in four steps of .25
    /// that begin .3 apart. At the party i = 1 stands at 1150 % 1860 - 930 = 220, and i = 2 at
    /// -490. Bubbles keep their x while they rise, each .12 after the one before.
    /// </summary>
    public Node V1() => Story(
        ([(Germ, "Dear diary, today I moved out. I lived in Bear's nose.")],
            Page(Place.Bedroom, Mood.Evening,
                Friend("bear", -330, Pose.Stand, 2.1f, -860).FacingRight(),
                Traveller(-300, 150, 150).Moves(420, -160, .6f, 1.6f).Grows(2.6f, .6f, 1.6f),
                Diary("Monday"))),
        ([("bear sneezes", "A … a … achoo!")],
            Page(Place.Classroom,
                Friend("bear", 520, Pose.Sneeze, 1.9f, -620),
                Pic("📄", 100, -200, 190).Moves(-700, 330, .4f, 1.4f).Turns(-200, .4f, 1.4f),
                Pic("🧢", 160, 60, 260).Moves(-330, 400, .4f, 1.2f).Turns(-120, .4f, 1.2f),
                Group("pilot", 200, -20, 300, 300, Pic(Germ, 0, 0, 300), Pic("🥽", 0, 24, 180)).Moves(-420, -60, .5f, 1.8f).Turns(-340, .5f, 1.8f))),
        ([(Germ, "What a flight! I'm on a door handle.")],
            Page(Place.Classroom,
                Flat("frame", -200, -20, 1240, 1100, "#8A5A3C", 0),
                Flat("door", -200, -20, 1120, 1100, "#C98E5C", 0),
                Flat("panel", -260, 290, 760, 330, "#B97B4B", 30),
                Flat("panel", -260, -190, 760, 420, "#B97B4B", 30),
                Flat("plate", 230, -130, 190, 480, "#D9E0EC", 70),
                Flat("handle", 30, -110, 520, 100, "#F2C14E", 50),
                Traveller(600, 400, 380).Moves(-60, 80, .3f, .9f),
                Diary("Tuesday"))),
        ([(Germ, "A hand is coming. Taxi, please!")],
            Page(Place.Classroom,
                Friend("fox", 60, Pose.OpenADoor, 1.4f),
                Traveller(-215, 60, 150).Moves(-215, 110, .4f, .25f).Moves(-215, 60, .7f, .25f).Moves(-215, 110, 1, .25f).Moves(-215, 60, 1.3f, .25f),
                Diary("Tuesday"))),
        ([(Germ, "We visited a ball, a book and a nose. I love spreading!")],
            Page(Place.SchoolYard,
                Friend("panda", 180, Pose.Nose, 1.6f, -480).Feels(Feeling.Surprised, 2),
                Pic(Germ, 130, 40, 140).Comes(1.9f),
                Pic("📖", 700, -220, 420),
                Pic(Germ, 620, -110, 140).Comes(1),
                Pic(Germ, 780, -100, 170).Comes(1.2f),
                Pic("⚽", -600, -220, 620),
                Pic(Germ, -690, 60, 210).Comes(.3f),
                Pic(Germ, -450, 10, 170).Comes(.5f),
                Diary("Tuesday"))),
        ([(Germ, "There are a thousand of us now. Party!")],
            Page(Place.Party,
            [
                Pic("🪩", 0, 380, 240),
                // The nearer, the larger and the lower.
                .. Enumerable.Range(0, 24).Select(i => Pic(Germ, i * 1150 % 1860 - 930, 330 - i * 28, 100 + i * 13)
                    .Turns(i % 2 == 0 ? 24 : -24, .2f, .5f).Turns(i % 2 == 0 ? -24 : 24, .8f, .6f)),
            ])),
        ([("fox hungry", "Spaghetti! I'm so hungry!")],
            Page(Place.Kitchen,
                Friend("fox", -420, Pose.Cheer, 1.6f, -500).Feels(Feeling.Hungry),
                Pic(Spaghetti, 330, -170, 960),
                Traveller(60, -70, 170).Comes(.5f),
                Traveller(400, 60, 200).Comes(.8f),
                Traveller(620, -90, 170).Comes(1.1f))),
        ([("owl", "You should wash your hands before you eat.")],
            Page(Place.Kitchen,
                Table(520, Ground, 620, 260),
                Pic(Spaghetti, 560, -20, 380),
                Friend("fox", 260, Pose.Shoulders, 1.15f).Feels(Feeling.Surprised),
                Friend("owl", -420, Pose.PointUp, 1.9f, -640))),
        ([(Germ, "What's that pink thing? It smells of roses.")],
            Page(Place.Bathroom,
                Traveller(-480, -170, 330, packed: false),
                Pic(Soap, 300, -130, 900),
                Thinks("🌹", -190, 230, 400).Comes(1.4f),
                Diary("Tuesday"))),
        ([(Germ, "Help! Bubbles! They're pulling me away!")],
            Page(Place.Bathroom,
            [
                .. Enumerable.Range(0, 14).Select(i => Pic(Bubbles,
                    i * 1090 % 1760 - 880, i * 61 % 420 - 300, 190 + i * 67 % 280).Moves(i * 1090 % 1760 - 880, 420, i * .12f, 2.6f)),
                Pic(Germ, 0, -60, 560).Moves(0, 130, .4f, 2.4f).Turns(160, .4f, 2.4f),
            ])),
        ([("fox", "How long should I wash them?"), ("owl happy", "Sing \"Happy Birthday\" twice!")],
            Page(Place.Bathroom,
                Friend("fox", -260, Pose.Wash, 1.35f),
                Friend("owl", 380, Pose.Sing, 1.35f),
                Pic("🎂", 720, -220, 260).Comes(3.2f))),
        ([(Germ, "Dear diary, it's wet here. I miss Bear.")],
            Page(Place.Cave, Mood.Night,
                Oval(0, 0, 2100, 1500, "#8FA0BC", "#5B6C88"),
                Oval(0, 0, 1800, 1200, "#2B3B60", "#101A33"),
                Pic("rubber-duck", -260, -170, 560).Moves(-210, -150, .2f, 1.4f).Moves(-270, -180, 1.7f, 1.6f),
                Traveller(-330, 110, 360).Moves(-280, 130, .2f, 1.4f).Moves(-340, 100, 1.7f, 1.6f),
                Flat("water", 0, -400, 2000, 340, "#3D7FC0", 0),
                Panel("photo", 330, -30, 380, 400, Color.White, Pic("🐻", 0, 14, 310)).Turned(-8),
                Diary("Sunday")))).Speaks(Germ, with: "mouse");

    /// <summary>One looks at the hands over the basin.</summary>
    static Node Basin(params IEnumerable<IPiece?> seen) => AsOne([.. seen, Oval(130, -420, 1250, 330, Color.White, "#CBD9E8"), Oval(130, -400, 1080, 220, "#DDF1FB", "#A9D5EC")]);

    /// <summary>
    /// The questions are built first, and LooksFirst then adds the four pages on which Rabbit
    /// explains the steps: tap, soap, rinse, towel. The questions follow the same steps but put
    /// them as riddles. Where a germ is washed off, Flees sends it away.
    /// </summary>
    public Node V2()
    {
        // Like Fox in V9, Rabbit keeps place and size, so a change of pose looks like a movement.
        static Node Rabbit(Pose does) => Friend("rabbit", -600, does, 1.15f, Feet);
        // Made ahead because dry, soapy and wet are each placed on a page and then named in its
        // Instead. The fourth, slips, has no Instead: Rabbit stays where he is, and the soap comes
        // to him.
        Node dry = Rabbit(Pose.Beg), soapy = Rabbit(Pose.Shrug).Feels(Feeling.Worried), wet = Rabbit(Pose.Shrug), slips = Rabbit(Pose.Clap);
        // The string after each question is the name of the right Spot on its page. On the soap
        // page the bar flies in two parts, from .1 to .5 up to -200, 400 and from .5 to .9 to
        // -580, 330, which is above Rabbit at -600. Its turn lasts .8 and so covers both parts.
        // Move Rabbit and the second target has to move as well.
        return AskOnPages(new LookThenTap(), Place.Bathroom, "rabbit",
            new QuestionPage("I need water. What do I turn on?", "tap", View(Place.Bathroom, Mood.Day, 1.5f, dry, Traveller(-250, -290, 190),
                Spot("tap", 160, 60, 560, 560, Pic(Tap, 160, 60, 580).Floating(), Pic(Tap, 160, 60, 580).Floating(), Water(362, -90, -420), new Instead { of = dry }, Rabbit(Pose.Cheer), Friend("🦆", 362, Pose.Cheer, .8f, Feet).Comes(.4f)),
                Other("lamp", "🔦", 760, -190, 330)), "Yes! And don't forget to turn the tap off.").Or("towel"),
            new QuestionPage("It's slippery, and it jumps out of your hand.", "soap", View(Place.Bathroom, Mood.Day, 1.3f, slips,
                Other("sponge", "🧽", 730, -220, 350),
                Spot("soap", 100, -130, 500, 500, Pic(Soap, 100, -130, 520),
                    Pic(Soap, 100, -130, 400).Moves(-200, 400, .1f, .4f).Moves(-580, 330, .5f, .4f).Turns(500, .1f, .8f),
                    Flees(300, -230))), "Catch it! Oh, it's on your head.").Or("towel", "🪥"),
            new QuestionPage("My hands are clean, but still slippery. What must I do now?", "rinse", View(Place.Bathroom, Mood.Day, 1.7f, soapy,
                Spot("rinse", 130, 0, 560, 640, Pic(Rinse, 130, 0, 640), new Instead { of = soapy }, Friend("rabbit", -40, Pose.Wash, 1.5f, -440).Feels(Feeling.Happy), Pic("✨", 330, 230, 230).Comes(.6f), Flees(480, -130, 230)),
                Other("towel", "towel", 730, -210, 380)), "Rinse, rinse! Here are ten fingers again.").Or(Soap, "🪥"),
            new QuestionPage("It's soft, and in the end it's wet.", "towel", View(Place.Bathroom, Mood.Day, 1.2f, wet,
                Spot("towel", 100, -140, 520, 460, Pic("towel", 100, -150, 520), new Instead { of = wet }, Friend("rabbit", -600, Pose.Hold, 1.15f, Feet, "towel"), Traveller(100, -190, 330), Pic("🏖️", 420, -170, 360).Comes(.4f)),
                Other("soap", Soap, 740, -230, 340)), "Dry! And the germ is going on holiday.").Or("🪥", "🪞"))
        .LooksFirst(
            ([("rabbit", "First the tap, and not too much water!")],
                View(Place.Bathroom, Mood.Day, 1.9f, Friend("rabbit", -600, Pose.Point, 1.3f, Feet).FacingRight(), Basin(Pic(Tap, 60, 230, 560), Water(255, 70, -380)), Traveller(-160, -170, 200))),
            ([("rabbit", "Then the soap: inside, outside, and between the fingers.")],
                View(Place.Bathroom, Mood.Day, 2, Friend("rabbit", -160, Pose.Wash, 1.7f, -520), Pic(Soap, 690, -60, 330).Bobs(0, 60, .3f), Pic(Bubbles, 440, 260, 330))),
            ([("rabbit", "Rinse them well. Nobody likes soapy bread.")],
                View(Place.Kitchen, Mood.Day, 1.6f, Friend("rabbit", -60, Pose.Eat, 1.35f, Feet, "🍞").Feels(Feeling.Yucky), Pic(Bubbles, 260, 130, 330).Comes(.3f), Pic(Bubbles, -440, 230, 280).Comes(.7f), Traveller(660, -260, 280))),
            ([("rabbit happy", "And a clean towel. All done!")],
                View(Place.Bathroom, Mood.Day, 1.5f, Friend("rabbit", -60, Pose.Hold, 1.4f, Feet, "towel").Feels(Feeling.Happy), Pic("✨", 400, 250, 260).Comes(.4f))));
    }

    /// <summary>
    /// Owl's written test: two pages of story, then twelve questions whose answers are typed. Germs
    /// draws the number a question starts from, never the answer. For 4 it takes two places, 900
    /// apart, and puts two germs on each; they part by 216 to either side and by 85 up and down.
    /// The count is halved as a whole number, so it has to be even: 5 would draw four.
    /// </summary>
    public Node V3()
    {
        // Each of them has just become two.
        static Node Germs(int count, float apart, float size) => Page(Place.Party, count == 2 ? Mood.Day : Mood.Evening,
            SideBySide(count / 2, apart).SelectMany((x, i) => new[] { -1, 1 }.Select(side => Pic(Germ, x, 170 + i % 2 * 70, size).Moves(x + side * apart * .24f, 170 + i % 2 * 70 + side * size * .25f, .3f, .7f))));
        // This part changes between the two sheets at fixed question numbers, 8 and 12. A question
        // added to or taken from the list below shifts which answers land on the second sheet,
        // unless those constants are changed too.
        var part = new C11_L13_V3();
        Tell(part, ("owl", "Why should you wash your hands? And how?"), ("bear sneezes", "Achoo! Sorry, Owl! Was that your paper?"));
        // Asks gives back the pictures in the order of the questions, and they are placed in the
        // scene further down. A pair at the end of a question is a near answer with a reply of its
        // own, such as "hand" where "hands" is wanted. In the forest the leaves start from one
        // point and spread to x -80 up to 800, in 1, 1.4 or 1.8.
        var seen = part.Asks(
            new("Water alone isn't enough. What else do we need?", "soap",
                Page(Place.Farm, Friend("🐖", -620, Pose.Cheer, 1.2f, -330), Table(380, -370, 640, 260), Pic(Soap, 380, 70, 460))),
            new("You turn it, and the water comes.", "tap",
                Page(Place.Desert, Box(205, -190, 46, 540, 18, "#A9B6CF", "#7484A3"), Friend("🐪", -330, Pose.Stand, 1.3f, -330), Pic(Tap, 380, 90, 480), Oval(540, -380, 330, 60, "#7CC9F2", "#4FA9DE")),
                "", ("water", "Yes, but where does it come from?")),
            new("They're round and light, and they come out of soap.", "bubbles",
                Page(Place.Hills,
                    Pic(Bubbles, -650, 60, 420),
                    Pic(Bubbles, 620, 120, 560),
                    Pill("bubble", 0, 80, 470, 470, "#BFE6FFA0"),
                    Friend("mouse", 0, Pose.Cheer, .85f, -130).Floating()),
                "", ("bubble", "One? There are hundreds!")),
            new("Ten fingers live on them.", "hands",
                Page(Place.Street, Mood.Evening, Friend("pip", -640, Pose.PointUp, 1.3f, -300), Friend("mei", 330, Pose.Shrug, 1.5f, -400).Feels(Feeling.Happy)),
                "", ("hand", "Wash the other one, too!")),
            new("It hangs on the wall, and we dry our hands on it.", "towel",
                Page(Place.Bathroom, Friend("bear", -560, Pose.Shoulders, 1.2f, -330), Pic("💧", -750, 130, 110), Pic("💧", -370, 60, 110),
                    Plank(400, 350, 520, 44), Box(400, 130, 330, 430, 26, "#8CCBFA", "#4F9FE3"), Box(400, 0, 330, 34, 0, Color.White), Box(400, -45, 330, 16, 0, Color.White))),
            new("Achoo! What was that?", "sneeze",
                Page(Place.Forest,
                    [Friend("bear", -620, Pose.Sneeze, 1.4f, -400).FacingRight(), .. Enumerable.Range(0, 9).Select(i => Pic("🍂", -300, 60, 150).Moves(-80 + i * 110, i * 149 % 450 - 60, .2f, 1 + i % 3 * .4f))])),
            new("If you sneeze, use a …", "tissue",
                Page(Place.Snow, Friend("panda", -560, Pose.Nose, 1.25f, -340).Feels(Feeling.Sick), Table(400, -370, 640, 260), Pic(Tissue, 400, 90, 440))),
            new("They're so small that you need a microscope.", "germs",
                Page(Place.Laboratory,
                    Friend("owl", -560, Pose.Eyes, 1.3f, -330),
                    Pill("lens", 420, 100, 500, 500, "#5B6C88"),
                    Pill("light", 420, 100, 440, 440, "#F1FBFF"),
                    Pic(Germ, 340, 180, 200).Turns(20, .4f, .6f),
                    Pic(Germ, 520, 120, 180).Turns(-20, .6f, .6f),
                    Pic(Germ, 390, 0, 150).Turns(20, .8f, .6f)),
                "", ("germ", "One is never alone.")),
            new("Numbers now! Wash for twenty seconds. Write the number!", "20",
                Page(Place.Bathroom, Friend("rabbit", -640, Pose.Wash, 1.35f, -330), Pic("⏱️", 480, 130, 520))),
            new("One germ becomes two. Then the two become …", "4", Germs(2, 900, 440)),
            new("And soon the four become …", "8", Germs(4, 900, 340)),
            new("Wash before lunch and before dinner. How many times is that?", "2",
                Page(Place.Kitchen, Friend("bear", -620, Pose.Cheer, 1.05f, -360).Feels(Feeling.Hungry), Table(270, -370, 1120, 260), Pic(Soap, 270, 40, 380))));
        // The sheet for most of the answers. The part hides one pane when it shows the other.
        part.inputpane = part.Pane();
        // The second sheet, in another colour so that the change is seen. It needs an input field
        // of its own, since the part reads from the field of whichever sheet it turned to last;
        // without one Lacks reports it.
        part.inputpane0 = part.Pane("#FFF1C9");
        // The first two pages belong to the two lines given to Tell, in that order. The pictures
        // of the questions share one group behind TurnsWithTyping and wait there until they are
        // wanted. Both panes have to be in the scene as well as in the part's fields, or there
        // would be nothing to show when the sheet turns.
        return On(Place.SchoolYard, Scene(part,
            Page(Place.SchoolYard,
                Friend("bear", 520, Pose.Sit, 1.05f, -260),
                Friend("owl", -300, Pose.Hold, 1.85f, -620, holds: "📄")),
            Page(Place.SchoolYard,
                Friend("owl", -620, Pose.Shoulders, 1.1f).Feels(Feeling.Surprised),
                Friend("bear", 400, Pose.Sneeze, 1.8f, -580),
                Pic("📄", -60, -60, 260).Moves(-330, 330, .4f, 1.2f).Turns(-300, .4f, 1.2f)),
            Later(Group("paper", 0, 0, World.Width, World.Height, [new TurnsWithTyping(), .. seen.Select(page => Later(page))])),
            part.inputpane,
            part.inputpane0));
    }

    /// <summary>
    /// Three lists of seven run side by side: the places, the words and the small pictures shown
    /// with a word. A word moved in one must be moved in the others. The copy made by "with" gets a
    /// new picture and a question, while Words keeps its own. In the last picture five germs stand
    /// on the hand in two rows: i = 1 lands at 120, 50 and i = 3 at 45, -40.
    /// </summary>
    public Node V4() => NameThem([Place.Bathroom, Place.Garden, Place.Bathroom, Place.Kitchen, Place.Bedroom, Place.Zoo, Place.Kitchen],
        // What is seen lacks the thing itself, so that only the question tells which word it is.
        [.. new (string Word, Sprite Seen, string Question)[]
        {
            ("soap", Doing("rabbit", Pose.Wash), "First water, and then? Rub it between your hands!"),
            ("bubbles", Doing("mouse", Pose.PointUp), "They fly, and one touch makes them pop. What are they?"),
            ("tap", "💧", "Drip, drip! What has somebody forgotten to turn off?"),
            ("rinse", Soapy, "The soap has done its job. What comes next?"),
            ("tissue", Doing("rabbit", Pose.Nose), "Oh no, my nose is running! What do I need?"),
            ("sneeze", Doing("bear", Pose.Nose), "Ah … ah … What is Bear going to do?"),
            ("spread", Spread, "Bear had germs. Now Fox has them, too! What do germs do?"),
        }.Select(asked => Words.First(word => word.Text == asked.Word) with { Picture = asked.Seen, Question = asked.Question })],
        // Wherever a word is read, somebody small has been there.
        AsOne(Pic(Soap, -40, -20, 300), Pic("🍋", -40, 115, 140).Comes(.3f), Hurries(130, -70)),
        AsOne(AsOne(Pill("bubble", -60, 0, 260, 260, "#CFEFFF99"), Friend("mouse", -60, Pose.Cheer, .58f, -100)).Moves(50, 15, .3f, 1.4f), AsOne(Pill("bubble", 150, -40, 140, 140, "#CFEFFF99"), Pic(Germ, 150, -40, 90)).Moves(0, 90, .5f, 1.4f)),
        AsOne(Pic(Tap, 0, 70, 230), Flat("water", 84, -40, 26, 110, "#58BFFFCC", 12), Friend("🦆", 84, Pose.Cheer, .36f, -130), Hurries(-110, -80)),
        AsOne(Stands.Up("rabbit", Pose.Wash, -20), Pic("✨", 100, 140, 110), Hurries(140, -70)),
        AsOne(Friend("rabbit", -20, Pose.Nose, .46f, -120, holds: Tissue), Pic(Germ, 130, -70, 100).Wobbles(14, .2f)),
        AsOne(Friend("bear", 90, Pose.Sneeze, .46f, -120), Pic("🐘", -90, -40, 170).Moves(-150, -20, .2f, .5f).Turns(100, .2f, .5f), AsOne(Pic(Germ, 40, 60, 80), Pic("🥽", 40, 66, 50)).Moves(-190, 80, .2f, 1.2f)),
        AsOne([Pic("🍞", -110, -10, 250), Box(-110, 30, 130, 50, 20, "#FFE27A", "#F5C542").Grows(1.3f, .2f, .8f), Pic("🖐🏻", 120, -10, 260),
            .. Enumerable.Range(0, 5).Select(i => Pic(Germ, 120 + (i % 3 - 1) * 75, 80 - i / 3 * 90 - i % 2 * 30, 84).Comes(.3f + i * .2f))]));

    /// <summary>
    /// Like Flees but for a small picture: the germ hops, waits until .6 and then runs 90 to the
    /// right of where it began, so it stays in view. The tilt goes with the run.
    /// </summary>
    static Node Hurries(float x, float y) => Pic(Germ, x, y, 100).Moves(x + 20, y + 30, .2f, .2f).Moves(x + 90, y - 20, .6f, .6f).Turns(-40, .6f, .6f);

    /// <summary>
    /// A wet bathroom is dried with a towel, one thing for each question. The part finds everything
    /// by name: each thing holds a group "right" with its drops, which is hidden when the thing is
    /// dried. The order of the table matters, too. The part brings drops back on the mirror and the
    /// window when the question before the last wet one comes, and on the lamp as well for the
    /// last, so the lamp must stay fifth and Bear sixth.
    /// </summary>
    public Node V5()
    {
        // What is dry, and what was there as long as it was wet.
        static Node Dries(Node wet, Node after, Node before)
        {
            // It sits on the drops because they are what the part hides: while they are there the
            // first friend is seen, and when they go the dry one takes over. Chair and Bear are
            // built this way, and their drops aren't among those the part brings back later.
            wet["right"].Add(new ComesAlive { Waits = after, Does = before, Stays = false });
            // The drops stay in front.
            wet.Add(Later(after), wet["right"].Index);
            // The index has to be read again, since the node added just before has pushed the
            // drops up by one. If they were at 2, the dry friend is now at 2 and the drops at 3;
            // the wet friend goes in at 3, and the drops end at 4, in front of both.
            wet.Add(before, wet["right"].Index);
            return wet;
        }

        (string Name, string Line, string Reply, Node Thing)[] wet =
        [
            ("mirror", "I can't see my face! Dry the mirror.", "Oh, hello, Bear!",
                Wet("mirror", -622, 222, 250, 290, Pic("🐻", 0, -30, 220), Flat("steam", 0, 0, 218, 262, "#EAF6FBE8", 16))),
            ("chair", "Pip wants to sit down. Dry her chair!", "Good. No wet feathers!",
                Dries(Wet("chair", 250, -200, 260, 280, Pic("🪑", 0, 0, 300)),
                    Friend("pip", 0, Pose.Sit, .85f, -130).Feels(Feeling.Happy), Friend("pip", -200, Pose.Think, .85f, -140))),
            ("floor", "Somebody might slip. Dry the floor!", "Good. Nobody is going to slip now.",
                Wet("floor", -560, -270, 560, 130, null, Pill("puddle", 0, 0, 540, 120, "#6CC5F6AA"))),
            ("window", "The window is crying.", "Now it's smiling.",
                Wet("window", 62, 222, 300, 270, Pic("🌞", 0, 0, 210), Flat("rain", 0, 0, 260, 220, "#9FC4DDE0", 10))),
            ("lamp", "Drip, drip, on my head! What's above me?", "Thank you. That was cold.",
                Wet("lamp", -270, 400, 260, 220, AsOne(Flat("cord", 0, 120, 12, 200, "#5B6C88", 4), Pic("💡", 0, -10, 210).Turned(180)))),
            ("bear", "Oh no, it's all wet again! Who is dripping most of all?", "Hee-hee! Not my tummy!",
                Dries(Wet("bear", 700, -60, 400, 620),
                    Friend("bear", 0, Pose.Cheer, 1.35f, -330).Feels(Feeling.Laughs), Friend("bear", 0, Pose.Shoulders, 1.35f, -330).Feels(Feeling.Shy))),
        ];
        // Asked like a question but with no thing to find. It becomes the seventh problem, and on
        // the last one the part takes no more touches.
        const string farewell = "Everything is dry. Bear, next time use a towel!";
        // Three is the number of lines given to Tell and of story pages in the scene. With seven
        // problems that makes ten sections, 0 to 9, and the part ends at number 9. One more or one
        // fewer on either side moves the farewell away from that number.
        var part = new C11_L13_V5 { introSectionCount = 3, _towelObject = Pic("towel", -420, -200, 210) };
        // One line for each of the three story pages, in the same order.
        Tell(part,
            ("bear happy", "Ah, that was good! I shook myself dry."),
            ("owl", "And now the whole bathroom is wet."),
            ("bear shy", "May I have a towel? A big one?"));
        // The name given with a line is the thing that has to be touched, so it must equal the
        // name of the group made by Wet in the same row.
        part.problems = [.. wet.Select(w => Ask(w.Line, w.Name)), Ask(farewell)];
        // Read with the number of the current question, so it keeps the table's order. The
        // farewell has no entry, and the part takes a missing one as null.
        part.rightStringList = [.. wet.Select(w => w.Reply)];
        // The same order as the replies. Bear himself speaks when he is tickled and when his face
        // appears in the mirror; the other replies name no speaker.
        part.rightAudioList = [.. wet.Select(w => Spoken(w.Reply, w.Name is "bear" or "mirror" ? "bear" : null))];
        // The towel lies right under the finger. If it could be touched, it would take the touch
        // meant for the thing below it.
        part._towelObject.Touchable = false;
        // The things are direct children here because the part looks for "mirror", "window" and
        // "lamp" just one level down and passes over a name it can't find. The towel comes last
        // and so moves in front of them. Each thing reports its touch to the part. Its six drops
        // hang in two rows of three, .32 of its width apart, which is about 83 on the chair.
        part.testPanel = Later(Group("bathroom", 0, 0, World.Width, World.Height,
        [
            Furniture("basin", -620),
            .. wet.Select(w => w.Thing.Calls(part.buttonCallBack)),
            part._towelObject,
        ]));
        // Sections are counted by their position: three story pages, six pages with Owl, then the
        // farewell. The panel with the wet things follows them and stays while the sections
        // change. Owl stands at -270, just under the lamp, which is what makes "What's above me?"
        // a fair question. On Bear's page two more drops fall beside her.
        return On(Place.Bathroom, Scene(part,
        [
            Page(Place.Bathroom, [Friend("bear", 0, Pose.Dance, 1.9f, -620), .. Rain(9, 1)]),
            Page(Place.Bathroom,
            [
                Friend("bear", 520, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Friend("owl", -260, Pose.Hold, 1.85f, -620, holds: "☂️"),
                .. Rain(14, 2),
            ]),
            Page(Place.Bathroom,
            [
                Friend("owl", -380, Pose.Hold, 1.35f, holds: "towel"),
                Friend("bear", 380, Pose.Bow, 1.4f).Feels(Feeling.Shy),
                .. Rain(6, 2),
            ]),
            .. wet.Select(w => Later(Group("asks", 0, 0, 0, 0, Friend("owl", -270, Pose.Hold, .95f, holds: "☂️"), w.Name == "bear" ? AsOne(Pic("💧", -370, -120, 84), Pic("💧", -190, -220, 84)) : null))),
            Later(Group("farewell", 0, 0, 0, 0, Friend("owl", -270, Pose.Clap, .95f).Feels(Feeling.Happy), Pic("✨", -420, 190, 200), Pic("✨", 330, 290, 200))),
            part.testPanel,
        ]));

        // Drops, and whatever lies over it, go with the towel.
        static Node Wet(string name, float x, float y, float width, float height, Node? look = null, Node? over = null) => Group(name, x, y, width, height,
            new Shape { Color = Color.Clear },
            look,
            Group("right", 0, 0, 0, 0,
                [over, .. Enumerable.Range(0, 6).Select(i => Pic("💧", (i % 3 - 1) * width * .32f, (i / 3 - .5f) * height * .5f + i % 2 * 24, 84))]));

        // Each drop keeps its x, so it falls straight, and starts .13 after the one before. With
        // 14 drops and 2 seconds the last one starts at 1.69 and lands at 3.69. The start heights
        // lie between 221 and 420, which keeps the drops from falling in a row.
        static IEnumerable<Node> Rain(int count, float seconds) => Enumerable.Range(0, count)
            .Select(i => Pic("💧", i * 211 % 1700 - 850, 420 - i * 47 % 200, 90).Moves(i * 211 % 1700 - 850, -380, i * .13f, seconds));
    }

    /// <summary>
    /// The germ's diary lies open, and one word is missing from each sentence. There is no story
    /// before it, so nothing is given to Tell.
    /// </summary>
    public Node V6()
    {
        // On its start this part fades in the first node of the scene, then shows the line to
        // write on and asks the first question.
        var part = new C11_L13_V6();
        // The sentences go on from one another and retell V1 from the nose to the pipe, so their
        // order is part of the story. The seven germs grow from 200 to 440 as they come lower, and
        // i = 3 stands at 1290 % 1100 - 500 = -310. The pipe is drawn from shapes alone, as it is
        // no Place.
        var seen = part.Asks(
            new("\"Once I lived in Bear's …\" Achoo!", "nose", Page(Place.Classroom, Friend("bear", 0, Pose.Sneeze, 1.9f, -680), Traveller(-330, 60, 280))),
            new("\"Then I sat on the handle of a …\" Fox opened it.", "door",
                Page(Place.Classroom, Friend("fox", 190, Pose.OpenADoor, 1.25f), Traveller(-80, 20, 150))),
            new("\"We were one, then two, then four. We can …\"", "spread",
                Page(Place.Party, Enumerable.Range(0, 7).Select(i => Pic(Germ, i * 430 % 1100 - 500, 280 - i * 90, 200 + i * 40)))),
            new("\"Fox wanted to put us into his …\" His teeth live there.", "mouth",
                Page(Place.Kitchen, Friend("fox", -60, Pose.Stand, 2.1f, -850).Feels(Feeling.Sings), Traveller(330, -120, 230))),
            new("\"But his hands met something pink. It was …\"", "soap",
                Page(Place.Bathroom, Pic(Soap, 120, 0, 620), Traveller(-330, -120, 260, packed: false))),
            new("\"Now I'm in a pipe. It's wet and …\" No light!", "dark",
                AsOne(Flat("pipe", 0, 0, 1960, 1100, "#6E7F9C"), Oval(0, 0, 1060, 940, "#2B3B60", "#0E1730"), Traveller(30, -40, 420), Pic("💧", -300, 180, 130), Pic("💧", 330, 60, 110), Flat("water", 0, -420, 1960, 230, "#3D7FC0", 0))));
        // Has to be set before the part starts, because the part shows it as soon as the page has
        // faded in.
        part.inputpane = part.Pane();
        // The bedroom page must stay the first node, since that is the one that fades in. The
        // pictures lie inside it, over the writing and the lines, so they come in together with
        // the book. Mouse is listed after them and therefore sits in front, as if reading.
        return On(Place.Bedroom, Scene(part,
            Page(Place.Bedroom, Mood.Night, [
                Box(0, -10, 1840, 980, 40, "#C95B6B", "#9C3F55"),
                Box(-440, 10, 870, 920, 26, "#FFFBEA", "#F3E6C4"),
                Box(440, 10, 870, 920, 26, "#FFFBEA", "#F3E6C4"),
                Text("Dear diary,", 84, 300, 330, 560, weight: 800),
                Traveller(740, 330, 200),
                .. Enumerable.Range(0, 3).Select(i => Box(410, -240 - i * 60, 680, 5, 2, "#BFD6F2")),
                Group("holes", 0, 0, 0, 0, [new TurnsWithTyping(), .. seen.Select(Glued)]),
                Friend("mouse", 820, Pose.Read, 1, -560),
            ]),
            part.inputpane));

        // The picture is framed to 1500 by 770, which covers most of both pages, and tilted by one
        // degree, so that it looks stuck in by hand. It is kept back until its question comes.
        static Node Glued(Node asked) => Later(AsOne(Framed(asked, 0, -10, 1500, 770).Turned(-1)));
    }

    /// <summary>
    /// Eight lines of song, each with the picture shown while it is sung. The lines rhyme in pairs,
    /// so exchange them two at a time.
    /// </summary>
    public Node V7()
    {
        // Bubbles start low at -260 and rise straight to 420, each .2 after the one before. Of
        // nine, the last sets off at 1.6 and arrives at 4.6. Taking x from i * 233 % 1600 keeps
        // neighbours in the list apart: -800, -567, -334.
        static IEnumerable<Node> Foam(int count) => Enumerable.Range(0, count)
            .Select(i => Pic(Bubbles, i * 233 % 1600 - 800, -260, 150 + i * 37 % 150).Moves(i * 233 % 1600 - 800, 420, i * .2f, 3));
        // While Rabbit waves, nine drops leave one point, 130, 200, and fan out to x -760 up to
        // 760, 190 apart. In the last picture the bath is listed after the germs, so they sink
        // behind its edge. Each leaves just as its move ends, the first at .8 + 1.6 = 2.4 and the
        // second at 2.6; a longer move needs a later Leaves.
        return Song("rabbit",
            ("Left hand, right hand, say hello!",
                Page(Place.Circus, Friend("🐘", -600, Pose.Wave, .9f, -240), Friend("🐒", 640, Pose.Wave, .8f, -240), Friend("rabbit", 0, Pose.Cheer, 1.8f, -560))),
            ("Soap and water, here we go!",
                Page(Place.Circus, Pic("elephant sprays", -470, 0, 760), Pic(Soap, 560, -210, 420), Friend("rabbit", 240, Pose.Dance, 1.15f))),
            ("Every finger, every thumb,",
                Page(Place.Circus, Pic("🖐🏻", -380, 20, 760), Pic("👍🏻", 560, -60, 520), Friend("rabbit", 160, Pose.Clap, 1))),
            ("germs, get ready, here we come!",
                Page(Place.Circus,
                    Friend("🐘", -700, Pose.Run, .9f, -200).Walks(-420, .4f),
                    Friend("rabbit", -200, Pose.Run, 1.3f).Walks(60, .4f),
                    Pic(Germ, 420, -160, 330).Moves(1200, -60, 1.4f, 2),
                    Pic(Germ, 740, 60, 250).Moves(1300, 160, 1, 1.8f))),
            ("Rub the top and rub below,",
                Page(Place.Circus, Friend("fox", 480, Pose.Wash, 1.1f), Friend("rabbit", -320, Pose.Wash, 1.7f, -520))),
            ("see how high the bubbles go!",
                Page(Place.Circus, [
                    .. Foam(9),
                    AsOne(Pill("bubble", 330, -60, 560, 560, "#CFEFFF77"), Friend("mouse", 330, Pose.Cheer, 1.2f, -270)).Moves(0, 180, .4f, 2.4f),
                    Friend("rabbit", -460, Pose.PointUp, 1.4f),
                ])),
            ("Rinse them all and wave them dry:",
                Page(Place.Circus, [Friend("🐒", -640, Pose.Mouth, 1, -240), Friend("fox", 560, Pose.Wave, 1.15f), Friend("rabbit", -60, Pose.Wave, 1.5f, -420),
                    .. Enumerable.Range(0, 9).Select(i => Pic("💧", 130, 200, 130).Moves(-760 + i * 190, 330 - i * 149 % 330, .1f + i * .1f, .8f))])),
            ("little germs, goodbye, goodbye!",
                Page(Place.Circus,
                    Pic(Germ, 160, 200, 260).Moves(260, -180, .8f, 1.6f).Turns(400, .8f, 1.6f).Leaves(2.4f),
                    Pic(Germ, 480, 260, 220).Moves(480, -180, 1, 1.6f).Turns(-400, 1, 1.6f).Leaves(2.6f),
                    Pic("scenery/long bath", 380, -260, 1000),
                    Friend("rabbit", -560, Pose.Wave, 1.5f, -420))));
    }
}
