/*
 * Builds the nine scenes of a lesson on washing hands, each returned as a Node tree by one of the
 * methods V1 to V9. Paint registers four drawings under constant names when the module loads, and
 * the scenes then draw them by name through Pic. V1, V2, V4, V7, V8 and V9 hand their content
 * straight to a single builder call, while V3, V5 and V6 first create a part object, fill its
 * fields, and then pass it to Scene together with nodes it also holds, so those fields must be set
 * before the Scene call. The words array feeds both V4 and V9. Positions are measured from the
 * centre, y grows upwards, and Moves takes a target, a delay and a duration.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>A germ keeps a diary: it leaves Bear's nose, travels on a ball and a book, and meets soap just before Fox's spaghetti.</summary>
public sealed class C11_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Germs, go away!", "🧼");

    /// <summary>
    /// The entries line up by position with V1 to V9: the third is Classroom, which V3 also passes
    /// to On, and the sixth is Library, as in V6. If a scene moves to another place, change both
    /// its entry here and the place named inside its method.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Bathroom,
        Place.Classroom,
        Place.Bathroom,
        Place.Bathroom,
        Place.Library,
        Place.Bathroom,
        Place.Bus,
        Place.Garden,
    ];

    /// <summary>
    /// Runs parallel to Places, nine entries for nine scenes, so inserting or removing a scene
    /// means editing both arrays at the same position.
    /// </summary>
    public override string[] Hosts => ["owl", "rabbit", "owl", "rabbit", "owl", "mouse", "rabbit", "bear", "mouse"];

    /// <summary>
    /// These are the keys under which Paint registers its drawings, and Germ is also the speaker
    /// name in V1. Within this class the simple name String means this constant, so the type has to
    /// be written as string.
    /// </summary>
    const string Germ = "the-germ", Rinse = "rinse", Spread = "spread", String = "tissues-on-a-string";

    /// <summary>
    /// Must stay above words: static field initializers run in textual order, and words reads this
    /// sprite for its "sneeze" entry. Declared below it, the sprite would still have its default
    /// value when the entry is built.
    /// </summary>
    static readonly Sprite sneeze = Doing("bear", Pose.Sneeze);

    /// <summary>
    /// The runtime calls a module initializer before other code in the module is used, so the names
    /// are registered before a scene asks for them. The attribute requires a static, parameterless,
    /// void method that the module can reach, so keep that signature. The body reads only constants
    /// and none of the static fields.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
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
        // Seven tissues hang along a wave: the height is 30 * cos(i * 1.05), which gives 30 at i =
        // 0, about -30 at i = 3 and about 30 again at i = 6. Even tissues tilt by -12 and odd ones
        // by 14. The colour is looked up by i in an array of seven, so a larger count needs more
        // colours or the lookup goes out of range.
        Sprite.Paint(String, () =>
        [
            .. SideBySide(7, 84).Select((x, i) => Flat("tissue",
                x, 30 * MathF.Cos(i * 1.05f), 92, 92,
                new Color[] { "#F2647A", "#FFC93C", "#57C568", "#3D9BFF", "#9B6BD6", "#FF8A3D", "#5CC8C0" }[i], 14).Turned(i % 2 == 0 ? -12 : 14)),
        ]);
        // The water is 260 high and centred on -30, so it runs from 100 down to -160 and joins the
        // tap at 150 to the hands at -150.
        Sprite.Paint(Rinse, () =>
        [
            Pic("tap", 0, 150, 330),
            Flat("water", 18, -30, 60, 260, "#58BFFFCC", 26),
            Pic("🤲🏻", 0, -150, 400),
            Pic("🫧", -210, -190, 130),
            Pic("💧", 200, -70, 110),
        ]);
        // Rows of one, two and four germs from top to bottom show the doubling that V3 asks about
        // and V6 retells. The drawing is composed of the Germ drawing, so a change to Germ shows
        // here too.
        Sprite.Paint(Spread, () =>
        [
            Pic(Germ, 0, 210, 170),
            Pic(Germ, -110, 20, 180),
            Pic(Germ, 110, 20, 180),
            Pic(Germ, -215, -180, 170),
            Pic(Germ, -72, -180, 170),
            Pic(Germ, 72, -180, 170),
            Pic(Germ, 215, -180, 170),
        ]);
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
    /// The suitcase is placed and sized as fractions of size, so it keeps its proportion to the
    /// germ: at size 150 it sits at (75, -39) and is 69 large. Both are in one group, so Moves and
    /// Grows carry them together. With packed false the first child is null, which Group has to
    /// accept; the soap page in V1 uses this.
    /// </summary>
    static Node Traveller(float x, float y, float size, bool packed = true) => Group("traveller", x, y, size, size,
        packed ? Pic("🧳", size * .5f, size * -.26f, size * .46f) : null,
        Pic(Germ, 0, 0, size));

    /// <summary>
    /// Each entry pairs the spoken lines with the page shown for them. Germ is a speaker here but
    /// not one of the friends, so the closing Speaks call ties its lines to "mouse"; it applies to
    /// the whole story and belongs after the last page. The hopping on the fox page works because
    /// each move lasts .25 and the next starts .3 later. The party grid has 11 columns from x -870
    /// to 870 and 4 rows from y -310 to 245. Bubbles get scattered but repeatable places from
    /// remainders: i = 1 gives x 137 - 750 = -613, and keeping that x as target makes them rise
    /// straight.
    /// </summary>
    public Node V1() => Story(
        ([(Germ, "Dear diary, today I moved out. I lived in Bear's nose.")],
            Page(new Backdrop(Place.Classroom, Mood.Evening),
                Pic("🐻", -380, -60, 900),
                Traveller(-350, -130, 150).Moves(330, -210, .6f, 1.6f).Grows(2.4f, .6f, 1.6f),
                Diary("Monday"))),
        ([("bear sneezes", "A … a … achoo!")],
            Page(Place.Classroom,
                Friend("bear", 560, Pose.Sneeze, 1.35f),
                Group("pilot", 200, -20, 200, 200, Pic(Germ, 0, 0, 200), Pic("🥽", 0, 16, 120)).Moves(-620, 200, .5f, 1.8f).Turns(-340, .5f, 1.8f),
                Pic("💨", 140, -20, 260).Comes(.4f).Leaves(1.6f))),
        ([(Germ, "What a flight! I'm on a door handle.")],
            Page(Place.Classroom,
                Flat("frame", -200, -20, 1240, 1100, "#8A5A3C", 0),
                Flat("door", -200, -20, 1120, 1100, "#C98E5C", 0),
                Flat("panel", -260, 290, 760, 330, "#B97B4B", 30),
                Flat("panel", -260, -190, 760, 420, "#B97B4B", 30),
                Flat("plate", 180, -140, 130, 330, "#D9E0EC", 50),
                Flat("handle", 60, -120, 330, 66, "#F2C14E", 33),
                Traveller(600, 400, 230).Moves(0, -10, .3f, .9f),
                Diary("Tuesday"))),
        ([(Germ, "A hand is coming. Taxi, please!")],
            Page(Place.Classroom,
                Friend("fox", 60, Pose.OpenADoor, 1.4f),
                Traveller(-215, 60, 150).Moves(-215, 110, .4f, .25f).Moves(-215, 60, .7f, .25f).Moves(-215, 110, 1, .25f).Moves(-215, 60, 1.3f, .25f),
                Diary("Tuesday"))),
        ([(Germ, "We visited a ball, a book and a nose. I love to spread!")],
            Page(Place.Classroom,
                Pic("⚽", -620, -200, 330),
                Pic(Germ, -660, -90, 130).Comes(.3f),
                Pic(Germ, -550, -130, 110).Comes(.5f),
                Pic("📖", -200, -180, 400),
                Pic(Germ, -280, -70, 130).Comes(1),
                Pic(Germ, -130, -90, 140).Comes(1.2f),
                Friend("panda", 320, Pose.Nose, 1.4f).Feels(Feeling.Surprised, 2),
                Pic(Germ, 250, 130, 130).Comes(1.9f),
                Diary("Tuesday"))),
        ([(Germ, "There are a thousand of us now. Party!")],
            Page(Place.Party,
            [
                .. Enumerable.Range(0, 44).Select(i => (X: i % 11 * 174 - 870, Y: i / 11 * 185 - 310, i)).Select(at =>
                    Pic(Germ, at.X + at.Y % 60, at.Y, 120 + at.i * 7 % 60).Turns(at.i % 2 == 0 ? 24 : -24, .2f, .5f).Turns(at.i % 2 == 0 ? -24 : 24, .8f, .6f)),
                Pic("🪩", 0, 380, 240),
            ])),
        ([("fox hungry", "Spaghetti! I'm so hungry!")],
            Page(Place.Kitchen,
                Friend("fox", -330, Pose.Cheer, 1.35f),
                Table(260, Ground, 1000, 270),
                Pic("🍝", 180, 20, 330),
                Traveller(-10, -35, 110).Comes(.5f),
                Traveller(430, -30, 110).Comes(.8f),
                Traveller(580, -30, 110).Comes(1.1f),
                Traveller(-540, 260, 120))),
        ([("owl", "You should wash your hands before you eat.")],
            Page(Place.Kitchen,
                Friend("owl", -420, Pose.PointUp, 1.35f),
                Friend("fox", 130, Pose.Stand, 1.3f).Feels(Feeling.Surprised),
                Table(660, Ground, 480, 260),
                Pic("🍝", 660, 0, 270))),
        ([(Germ, "What's that pink thing? It smells of roses.")],
            Page(Place.Bathroom,
                Traveller(-380, -130, 400, packed: false),
                Pic("🧼", 330, -100, 560),
                Pic("🌹", 120, 230, 170).Comes(1.4f),
                Diary("Tuesday"))),
        ([(Germ, "Help! Bubbles! They're pulling my feet!")],
            Page(Place.Bathroom,
            [
                Pic(Germ, 0, -60, 440).Moves(0, 160, .4f, 2.4f).Turns(160, .4f, 2.4f),
                .. Enumerable.Range(0, 14).Select(i => Pic("🫧",
                    i * 137 % 1500 - 750, i * 61 % 420 - 300, 170 + i * 17 % 130).Moves(i * 137 % 1500 - 750, 420, i * .12f, 2.6f)),
            ])),
        ([("fox", "How long should I wash them?"), ("owl happy", "As long as \"Happy Birthday\", twice.")],
            Page(Place.Bathroom,
                Friend("fox", -260, Pose.Wash, 1.35f),
                Friend("owl", 380, Pose.Sing, 1.35f),
                Pic("🎂", 720, -220, 260).Comes(3.2f))),
        ([(Germ, "Dear diary, it's wet here. I miss Bear.")],
            Page(new Backdrop(Place.Cave, Mood.Night),
                Flat("pipe", 0, -110, 2000, 620, "#3B4A66", 0),
                Flat("inside", 0, -110, 2000, 500, "#22304F", 0),
                Flat("water", 0, -320, 2000, 160, "#3D7FC0", 0),
                Traveller(-250, -130, 380).Moves(-200, -115, .2f, 1.4f).Moves(-260, -135, 1.7f, 1.6f),
                Panel("photo", 330, -60, 300, 320, Color.White, Pic("🐻", 0, 14, 240)).Turned(-8),
                Diary("Sunday")))).Speaks(Germ, with: "mouse");

    /// <summary>
    /// The pages come first, then the four choices, then the questions. The middle value of a
    /// question must match the name of a choice, so renaming "rinse" in the list means renaming it
    /// in its question as well. The questions follow the order of the pages: tap, soap, rinse,
    /// towel.
    /// </summary>
    public Node V2() => LookFirst.ThenTap(Place.Bathroom, Staging.Bubbles,
        [
            ("rabbit", "First the tap, and not too much water!",
                Page(Place.Bathroom,
                    Pic("tap", 260, 60, 560),
                    Pic("💧", 250, -100, 110).Moves(250, -320, .6f, .7f),
                    Friend("rabbit", -300, Pose.Point, 1.4f))),
            ("rabbit", "Then the soap: inside, outside, and between the fingers.",
                Page(Place.Bathroom,
                    Friend("rabbit", -300, Pose.Clap, 1.4f),
                    Pic("🧼", 320, -130, 430),
                    Pic("🫧", -300, 60, 190).Moves(-180, 360, .6f, 2.4f))),
            ("rabbit", "Rinse them well. Nobody likes soapy bread.",
                Page(Place.Bathroom, Friend("rabbit", -260, Pose.Wash, 1.45f), Pic("🍞", 420, -170, 330), Pic("🫧", 470, -20, 190))),
            ("rabbit happy", "And a clean towel. Ready!",
                Page(Place.Bathroom, Friend("rabbit", -260, Pose.Hold, 1.45f, holds: "towel"), Pic("✨", 80, 140, 200), Pic("towel", 480, -150, 420))),
        ],
        [("soap", "🧼"), ("tap", "tap"), ("towel", "towel"), ("rinse", Rinse)],
        ("Rabbit needs water. What does she turn?", "tap", "Yes, and later she turns the tap off."),
        ("It's slippery, and it jumps out of your hand.", "soap", "Catch it!"),
        ("Her hands are all white. What must she do now?", "rinse", "Rinse, rinse! Here are ten fingers again."),
        ("It's soft, and in the end it's wet.", "towel", "Hang it up, please."));

    /// <summary>
    /// Two told lines are followed by twelve questions with typed answers. The part object creates
    /// the question nodes and the panes, and Scene then places those same nodes on the screen.
    /// </summary>
    public Node V3()
    {
        // At most four germs stand in a row, so Germs(2) and Germs(4) each make a single row. The
        // spacing of 190 against a size of 175 leaves a gap of 15. In the doubling questions the
        // picture shows the number before the doubling: two germs for the answer "4", four for
        // "8".
        static Node Germs(int count) => Group("germs", 0, 0, 0, 0,
            InRows(count, Math.Min(4, count), 190, 190, 0, 0).Select(at => Pic(Germ, at.X, at.Y, 175)));
        var part = new C11_L13_V3();
        // Two lines here match the first two pages given to Scene below; add or remove them in
        // pairs.
        Tell(part, ("owl", "Why should you wash your hands? And how?"), ("bear sneezes", "Achoo! I need a new one."));
        // Each question holds its text, the expected answer and one picture. Some end with pairs
        // of another likely answer and a reply to it, such as "hand" where "hands" is wanted. The
        // returned nodes are kept in question order and go onto the sheet in that order.
        var seen = part.Asks(
            new("Water alone isn't enough. What else do we need?", "soap", Pic("🧼", 0, 0, 400)),
            new("You turn it, and the water comes.", "tap", Pic("tap", 0, 0, 400), "", ("water", "Yes, but where does it come from?")),
            new("They're round and light, and they come out of soap.", "bubbles", Pic("🫧", 0, 0, 420), "", ("bubble", "One? There are hundreds!")),
            new("Ten fingers live on them.", "hands", Pic("👐🏻", 0, 0, 400), "", ("hand", "Wash the other one, too!")),
            new("It hangs on the wall and makes us dry.", "towel", Pic("towel", 0, 0, 400)),
            new("Achoo! What was that?", "sneeze", Pic(sneeze, 0, 0, 430)),
            new("If you sneeze, use a …", "tissue", Pic("tissue", 0, 0, 400)),
            new("They're so small that you need a microscope.", "germs", AsOne(Pic("🔬", -190, 0, 360), Germs(2).At(180, 0)), "",
                ("germ", "One is never alone.")),
            new("Numbers now! Wash for twenty seconds. Write it!", "20", Pic("⏱️", 0, 0, 400)),
            new("One germ becomes two. Then the two become …", "4", Germs(2)),
            new("And soon after that there are …", "8", Germs(4)),
            new("Wash before lunch and before dinner. How many times?", "2",
                AsOne(Pic("🥪", -200, 0, 330), Pic("🍝", 200, 0, 330))));
        // Both panes must be assigned before the Scene call, because its arguments read these
        // fields at that moment.
        part.inputpane = part.Pane();
        part.inputpane0 = part.Pane("#FFF1C9");
        // The order is the two intro pages, then the paper with all the questions, then the panes.
        // The paper and its pictures are wrapped in Later, unlike the intro pages. TurnsWithTyping
        // shares the sheet group with the question pictures, so they have to stay its siblings.
        return On(Place.Classroom, Scene(part,
            Page(Place.Classroom,
                Friend("owl", -360, Pose.Hold, 1.3f, holds: "📄"),
                Pic("📄", 120, -190, 230),
                Friend("bear", 520, Pose.Sit, 1.15f, -300)),
            Page(Place.Classroom,
                Friend("owl", -560, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised),
                Friend("bear", 420, Pose.Sneeze, 1.35f),
                Pic("📄", 60, -120, 230).Moves(-260, 300, .4f, 1.2f).Turns(-300, .4f, 1.2f)),
            Later(Group("paper", 0, 0,
                World.Width, World.Height,
                Host(),
                Group("sheet", 0, 0, 0, 0, [new TurnsWithTyping(), .. seen.Select(Later)]))),
            part.inputpane,
            part.inputpane0));
    }

    /// <summary>
    /// V4 receives the whole entries and V9 only Text and Picture. The answers in V9 are plain
    /// strings equal to Text here, so a renamed word must be renamed there too. A picture may be an
    /// emoji, a registered drawing name or a sprite such as sneeze.
    /// </summary>
    static readonly Word[] words =
    [
        new("soap", "🧼", "The soap smells of lemon.", ""),
        new("bubbles", "🫧", "Mouse flies away with the bubbles!", ""),
        new("tap", "tap", "The tap says drip, drip, drip.", ""),
        new("rinse", Rinse, "How long should I rinse? Till nothing slips.", ""),
        new("tissue", "tissue", "One tissue for one nose.", ""),
        new("sneeze", sneeze, "An elephant's sneeze is a storm.", ""),
        new("spread", Spread, "Butter spreads on bread, germs spread on hands.", ""),
    ];

    public Node V4() => NameThem(words, tells: true);

    /// <summary>
    /// One row per wet thing keeps its name, request, reply and node together, and the lists in the
    /// part object are all derived from these rows. Reordering or adding a row therefore keeps them
    /// in step. The name is written twice in each row, once for Ask and once for Wet, and the two
    /// must be spelled alike.
    /// </summary>
    public Node V5()
    {
        (string Name, string Line, string Reply, Node Thing, float Drops)[] wet =
        [
            ("mirror", "I can't see my face! Dry the mirror.", "Oh, hello, Bear!", Wet("mirror", -420, 170, 300, 330, Pic("🪞", 0, 0, 330)), 2),
            ("floor",
                "Somebody will fall. Dry the floor!", "Good. Nobody is going to dance now.",
                Wet("floor", -330, -290, 420, 110, Pill("puddle", 0, 0, 400, 90, "#8AD4F899")),
                3),
            ("lamp",
                "Drip, drip, on my head! What's above me?", "Thank you. That was cold.",
                Wet("lamp", -20, 330, 240, 220, AsOne(Flat("cord", 0, 160, 14, 160, "#5B6C88", 7), Pic("💡", 0, 0, 220).Turned(-180))),
                2),
            ("window", "The window is crying.", "Now it's smiling.", Wet("window", 330, 170, 330, 330, Pic("🪟", 0, 0, 330)), 3),
            ("chair", "Pip wants to sit down. Dry her chair!", "Good. No wet feathers!", Wet("chair", 360, -210, 250, 260, Pic("🪑", 0, 0, 270)), 2),
            ("bear",
                "And who is dripping most of all?", "Hee-hee! Not my tummy!",
                Wet("bear", 720, -110, 330, 500, Friend("bear", 0, Pose.Shoulders, 1.05f, -235)),
                5),
        ];
        // This becomes the last problem, after the six wet things. Unlike them it is asked without
        // a thing's name and has no reply in the lists below.
        const string farewell = "Everything is dry. Bear, next time use a bath!";
        // introSectionCount equals the three told lines and the three intro pages in the Scene
        // call; change all three together.
        var part = new C11_L13_V5 { introSectionCount = 3, _towelObject = Pic("towel", -420, -200, 210) };
        Tell(part,
            ("bear happy", "Ah, that was good! I shook myself dry."),
            ("owl", "And now the whole bathroom is wet."),
            ("bear shy", "May I have a towel? A big one?"));
        // Seven problems result, six from the table and the farewell. They match the six "asks"
        // groups and the "farewell" group in the scene, so with three intro pages problem i
        // belongs to section 3 + i, counting from zero.
        part.problems = [.. wet.Select(w => Ask(w.Line, w.Name)), Ask(farewell)];
        // Index i here, in rightAudioList and in problems refers to the same row of the table.
        part.rightStringList = [.. wet.Select(w => w.Reply)];
        // Bear speaks the replies for himself and for the mirror, where he greets his own face.
        // For the others null is passed, so no speaker is named.
        part.rightAudioList = [.. wet.Select(w => Spoken(w.Reply, w.Name is "bear" or "mirror" ? "bear" : null))];
        // The towel shares the panel with things that react to taps, so touch is switched off to
        // keep it from catching a tap itself.
        part._towelObject.Touchable = false;
        // Each thing is connected to the part's callback as it is added. The towel placed here is
        // the same node that the part holds in _towelObject, so what the part does to it shows on
        // this panel.
        part.testPanel = Later(Group("bathroom", 0, 0, World.Width, World.Height,
        [
            .. wet.Select(w => w.Thing.Calls(part.buttonCallBack)),
            Friend("pip", 120, Pose.Think, .85f),
            part._towelObject,
        ]));
        // The sections must keep this order: three intro pages, one owl group per wet thing, the
        // farewell, and the panel last. The row is ignored in the owl groups because they all look
        // alike, but the Select still creates a separate node for each problem.
        return On(Place.Bathroom, Scene(part,
        [
            Page(Place.Bathroom, [Friend("bear", 0, Pose.Dance, 1.5f), .. Rain(9, 1)]),
            Page(Place.Bathroom,
            [
                Friend("owl", -380, Pose.Hold, 1.35f, holds: "☂️"),
                Friend("bear", 380, Pose.Stand, 1.4f).Feels(Feeling.Surprised),
                .. Rain(14, 2),
            ]),
            Page(Place.Bathroom,
            [
                Friend("owl", -380, Pose.Hold, 1.35f, holds: "towel"),
                Friend("bear", 380, Pose.Bow, 1.4f).Feels(Feeling.Shy),
                .. Rain(6, 2),
            ]),
            .. wet.Select(_ => Later(Group("asks", 0, 0, 0, 0, Friend("owl", -760, Pose.Hold, 1, holds: "☂️")))),
            Later(Group("farewell", 0, 0, 0, 0,
                Friend("owl", -760, Pose.Clap, 1).Feels(Feeling.Happy),
                Pic("🌂", -560, -280, 180),
                Pic("✨", -420, 190, 200),
                Pic("✨", 330, 190, 200))),
            part.testPanel,
        ]));

        // The clear shape adds no visible colour and, unlike the one in Diary, does not turn touch
        // off. Six drops lie in two rows of three, scaled to the thing, with odd ones raised by
        // 24. For the mirror, 300 by 330, drop 0 is at (-96, -82.5) and drop 5 at (96, 106.5).
        static Node Wet(string name, float x, float y, float width, float height, Node look) => Group(name, x, y, width, height,
            new Shape { Color = Color.Clear },
            look,
            Group("right", 0, 0, 0, 0,
                Enumerable.Range(0, 6).Select(i => Pic("💧", (i % 3 - 1) * width * .32f, (i / 3 - .5f) * height * .5f + i % 2 * 24, 84))));

        // The remainders scatter the drops the same way each time: drop 0 starts at x -850, drop 1
        // at -639 and drop 9 at -651. The target repeats the x, so they fall straight down to
        // -380. Starts are .13 apart, and seconds is the length of each fall, not of the whole
        // shower.
        static IEnumerable<Node> Rain(int count, float seconds) => Enumerable.Range(0, count)
            .Select(i => Pic("💧", i * 211 % 1700 - 850, 420 - i * 47 % 200, 90).Moves(i * 211 % 1700 - 850, -380, i * .13f, seconds));
    }

    /// <summary>
    /// Works like V3 but without told lines or intro pages, so the diary is the first thing given
    /// to Scene.
    /// </summary>
    public Node V6()
    {
        var part = new C11_L13_V6();
        // The six sentences follow the order of the story in V1, from the nose to the pipe. The
        // answer fills the "…" inside the quotation, and the words after the quotation are a hint.
        // A question takes one picture, which is why the dark panel and its two eyes are joined
        // with AsOne.
        var seen = part.Asks(
            new("\"Once I lived in Bear's …\" It says achoo!", "nose", Pic("🐻", 0, -10, 500)),
            new("\"Then I sat on the handle of a …\" Fox opened it.", "door", Pic("🚪", 0, 0, 430)),
            new("\"We were one, then two, then four. We can …\"", "spread", Pic(Spread, 0, 0, 430)),
            new("\"Fox wanted to put us into his …\" His teeth live there.", "mouth", Pic("👄", 0, 0, 430)),
            new("\"But his hands met something pink. It was …\"", "soap", Pic("🧼", 0, 0, 430)),
            new("\"Now I'm in a pipe. It's wet and …\" No light!", "dark",
                AsOne(
                    Flat("dark", 0, 0, 640, 430, "#101A33"),
                    Pill("eye", -60, 20, 74, 84, Color.White),
                    Pill("eye", 60, 20, 74, 84, Color.White))));
        // Has to be set before Scene is called, which takes the pane from this field as an
        // argument.
        part.inputpane = part.Pane();
        return On(Place.Library, Scene(part,
            Group("diary", 0, 0, World.Width, World.Height, Host(), Group("holes", 0, 0, 0, 0, [new TurnsWithTyping(), .. seen.Select(Later)])),
            part.inputpane));
    }

    public Node V7()
    {
        static Node Washes(float x) => Friend("rabbit", x, Pose.Wash, 1.3f);
        // Bubbles start at one height and rise straight to 420, spread by remainders: bubble 0 is
        // at x -800, bubble 1 at -567 and bubble 7 at -769. With Foam(12) the last one starts at
        // 11 * .2 = 2.2 and arrives at 5.2.
        static IEnumerable<Node> Foam(int count) => Enumerable.Range(0, count)
            .Select(i => Pic("🫧", i * 233 % 1600 - 800, -200, 190).Moves(i * 233 % 1600 - 800, 420, i * .2f, 3));
        // Eight sung lines, each paired with its own page. On the last page the germ's move and
        // turn start at .8 and take 1.6, so Leaves(2.4f) removes it just as it reaches the bath;
        // change these times together.
        return Song("rabbit",
            ("Left hand, right hand, say hello!",
                Page(Place.Bathroom, Friend("rabbit", -300, Pose.Dance, 1.4f), Pic("👋🏻", 240, 40, 330), Pic("👋🏻", 600, 40, 330))),
            ("Soap and water, here we go!", Page(Place.Bathroom, Pic("tap", -560, 60, 400), Washes(0), Pic("🧼", 560, -100, 400))),
            ("Every finger, every thumb,",
                Page(Place.Bathroom, Friend("rabbit", -360, Pose.Clap, 1.4f), Pic("👍🏻", 180, 0, 360), Pic("🖐🏻", 560, 0, 360))),
            ("germs, get ready, here we come!",
                Page(Place.Bathroom,
                    Friend("rabbit", -460, Pose.Run, 1.4f),
                    Pic(Germ, 100, -120, 260).Moves(1100, -120, 1.2f, 2),
                    Pic(Germ, 500, -120, 260).Moves(1200, -120, 1, 1.8f))),
            ("Rub the top and rub below,", Page(Place.Bathroom, Washes(-300), Friend("fox", 360, Pose.Wash, 1.3f))),
            ("see how high the bubbles go!",
                Page(Place.Bathroom, [Friend("rabbit", -300, Pose.PointUp, 1.4f), Friend("mouse", 360, Pose.Jump, 1.4f), .. Foam(12)])),
            ("Rinse them all and wave them dry:",
                Page(Place.Bathroom, Friend("rabbit", -360, Pose.Wave, 1.4f), Friend("fox", 360, Pose.Wave, 1.35f), Pic("towel", 0, -220, 260))),
            ("little germs, goodbye, goodbye!",
                Page(Place.Bathroom,
                    Friend("rabbit", -480, Pose.Wave, 1.4f),
                    Pic("🛁", 380, -130, 620),
                    Pic(Germ, 260, 120, 220).Moves(380, -160, .8f, 1.6f).Turns(400, .8f, 1.6f).Leaves(2.4f))));
    }

    /// <summary>
    /// Each row gives the speaker with mood or action, the line, and directions for the others and
    /// the props, separated by commas. The hat is placed in the first row and is moved and turned
    /// only in the last, when Mouse sneezes. The tissues are written through the String constant so
    /// that the text carries the name registered in Paint; they appear in the fifth row and go in
    /// the last.
    /// </summary>
    public Node V8() => Dialogue(
        ("bear sick", "Ah … ah …", "🎩 at -520 235 size .8"),
        ("mouse worried comes", "Oh no! Have you got a tissue?", "bear sick"),
        ("bear sick nose", "Ah … ah … ah …", "mouse scared ☂️, zarir scared ☂️ comes"),
        ("mouse shouts", "If you sneeze, use a tissue! Who has one?", "bear sick nose"),
        ("zarir proud", "Here! And here, and here …", $"{String} at 240 210 size 2.2, bear sick nose"),
        ("bear surprised", "Ah … It's gone.", "zarir bow"),
        ("mouse sneezes", "Good! … Ah … achoo!", $"{String} goes, 🎩 at -220 370 turns 200, bear surprised head"));

    /// <summary>
    /// Ten questions cover the seven words, with soap, tissue and sneeze asked twice. The second
    /// value of each must equal a Text in words. The closing diary line is given to "mouse", the
    /// same friend that V1 ties to the germ's lines.
    /// </summary>
    public Node V9() => ClosingWords(Staging.Bubbles, Grows.Ship,
        [.. words.Select(w => (w.Text, w.Picture))],
        ("It gets smaller every day, but nobody eats it.", "soap"),
        ("Turn me off, or the bath will run over!", "tap"),
        ("One touch, and pop! They're gone.", "bubbles"),
        ("Your nose tickles. What are you going to do?", "sneeze"),
        ("If you sneeze, what should you use?", "tissue"),
        ("One germ, ten germs, a thousand germs! What do they do?", "spread"),
        ("There's still soap between your fingers. What should you do?", "rinse"),
        ("What did Fox use before his spaghetti? The germ was shocked!", "soap"),
        ("It lives in a box, and each one works only once.", "tissue"),
        ("Mouse's was small, but it blew Bear's hat away.", "sneeze"))
        .Ends("mouse", "Dear diary, I'm on holiday at last. Pop!");
}
