/*
 * Builds a picture-book English lesson on similes such as "as wise as an owl", as lists of places,
 * hosts, words and phrases plus two animated scenes. Paint registers composite pictures under
 * string names when the module loads, and the word list refers to some of them by those names. V1
 * has the owl read one simile aloud per page, ending in EmptyChair, where the lion has slipped
 * away from his seat. V2 follows Jun and his mum to the dentist, with Mum kept apart from the page
 * drawings so that her pose can change between lines. Scene coordinates grow upward, with feet
 * near -400, and later items in a list are drawn over earlier ones.
 */
namespace Kestova.Camps;

/// <summary>People say that lions are brave. This one hides on every page, and Jun meets him at the dentist's, behind a door.</summary>
public sealed partial class C9_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("As wise as an owl", "🦉");

    /// <summary>
    /// Nine entries, as many as in Hosts, and the order counts: the first is the library with the
    /// owl, where V1 opens, and the second the bedroom with Jun, where V2 opens. Insert or remove
    /// in both lists together. The forest appears twice on purpose of position, so duplicates must
    /// stay.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Library,
        Place.Bedroom,
        Place.Zoo,
        Place.Forest,
        Place.Meadow,
        Place.Hospital,
        Place.Park,
        Place.Classroom,
        Place.Forest,
    ];

    public override string[] Hosts => ["owl", "jun", "jun", "owl", "bear", "jun", "mei", "owl", "owl"];

    /// <summary>
    /// The second value names a picture: either an emoji constant or a name such as Wise, Sly or
    /// Quiet that Paint registers. Renaming one of those goes through the constant, so that the
    /// entry here and the registration keep the same key.
    /// </summary>
    public override Word[] Words =>
    [
        new("wise", Wise),
        new("brave", Lion),
        new("gentle", Lamb),
        new("sly", Sly),
        new("stubborn", Standing),
        new("quiet as a mouse", Quiet),
    ];

    public override Phrase[] Phrases => ["Be as brave as a lion.", "She isn't as sly as Fox."];

    /// <summary>
    /// The first two entries are one sentence broken after the quotation, so they make sense only
    /// in this order.
    /// </summary>
    public override Phrase[] Tale => ["\"Be as brave as a lion!\"", "Mum says at the dentist's.", "Then they see Lion.", "He is hiding behind the door."];

    /// <summary>
    /// These strings serve as picture keys, some plain emoji and some made-up names. Quiet has the
    /// same text as its entry in Words, but there it is used as the key, so changing the taught
    /// words does not require changing the constant.
    /// </summary>
    const string Lion = "🦁", Dentist = "👩🏾‍⚕️", Donkey = "🫏", Standing = "donkey stands", Lamb = "🐑", Ox = "🐂", Quiet = "quiet as a mouse", Sly = "sly fox",
        Wise = "wise owl", Jaws = "lion's open mouth";

    /// <summary>
    /// The runtime calls this once, before other code in the module is used, so the names are known
    /// by the time a scene asks for them; the attribute demands a static, parameterless void
    /// method. Each picture is passed as a lambda and built when that is called. In the loop at the
    /// end every round has its own who, thing, x and y, so each lambda keeps its own values.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Quiet, () => [Pic(Doing("mouse", Pose.Mouth), 0, 0, 560)]);
        // The cake comes first so that the fox covers part of it: the cake reaches from x 60 to
        // 320 and the fox from -340 to 220, which leaves the right side of the cake showing.
        Sprite.Paint(Sly, () =>
        [
            Pic("🎂", 190, -120, 260),
            Pic(Doing("fox", Pose.Think), -60, 0, 560),
        ]);
        // The owl overlaps the books so that it seems to sit on them: the pile reaches up to y
        // -50, while the owl's square begins at -140.
        Sprite.Paint(Wise, () =>
        [
            Pic("📚", 0, -190, 280),
            Pic(Doing("owl", Pose.Read), 0, 70, 420),
        ]);
        // Mouth first, then tongue, then teeth, since each lies over the one before. The teeth are
        // mirrored pairs: front ones 98 wide at x -52 and 52 leave a gap of 6 in the middle and
        // end at 101, where the fangs at 152, reaching 52 to each side, begin at 100. Path
        // coordinates run downward, unlike the positions, so the upper fang's flat edge at -105 is
        // its top and its tip points down.
        Sprite.Paint(Jaws, () =>
        [
            Oval(0, 0, 560, 560, "#8E2440", "#4E1024"), Oval(0, -130, 330, 220, "#F28FA4", "#E0708A"),
            .. new[] { -52, 52 }.SelectMany(x => new[] { Box(x, 190, 98, 120, 36, "#FFFFFF", "#E3EAF4"), Box(x, -205, 92, 90, 34, "#FFFFFF", "#E3EAF4") }),
            .. new[] { -152, 152 }.SelectMany(x => new[]
            {
                Cut("M -52 -105 H 52 Q 44 40 0 105 Q -44 40 -52 -105 Z", 16, "#FFFFFF", "#E3EAF4").At(x, 105), Cut("M -46 70 H 46 Q 38 -30 0 -80 Q -38 -30 -46 70 Z", 16, "#FFFFFF", "#E3EAF4").At(x, -125),
            }),
        ]);
        // An ear, a wing or a tail tells who is there.
        foreach (var (thing, who, x, y) in new (Sprite, Sprite, float, float)[]
        {
            ("📕", Doing("owl", Pose.Read), 0, 90), ("📗", Lamb, -125, -30), ("📘", "🐝", 105, 75),
            ("🌲", Doing("fox", Pose.Hush), 110, -60), ("🌳", Standing, -90, -70), ("🌻", Doing(Lion, Pose.Eyes), 0, -60),
            ("scenery/door", Doing("mouse", Pose.Hush), 130, -130), ("🪨", Ox, -90, 60), ("⛺", "🐾🦚", 0, 80), ("⛱️", "🐌", 60, -130),
        })
            Sprite.Paint(Peeps(who), () => [Pic(who, x, y, 420), Pic(thing, 0, -50, 495)]);
    }

    /// <summary>
    /// Key for a picture of somebody half hidden. Paint puts the hider, 420 in size, under a cover
    /// of 495 centred at y -50, whose top is near 197; the owl at y 90 reaches 300, so about 100 of
    /// it shows. The key rests on the sprite's name alone, so two hiders with one name would share
    /// a key.
    /// </summary>
    static string Peeps(Sprite who) => $"{who.Name} peeps out";

    // So long is Mouse as quiet as people say.
    const float Tiptoe = 2.2f;

    /// <summary>
    /// Keeps the reading owl at the same spot on the bee page and the bear page, far enough left to
    /// leave the middle free for the guest.
    /// </summary>
    static Node Owl(Pose pose = Pose.Read) => Friend("owl", -600, pose, 1.15f, -400);

    // Here one runs, or would like to.
    static Node Lanes(float top) => AsOne([Box(0, top - 230, 2300, 460, 0, "#EE9A70", "#CC6B47"), .. new[] { 0, 90, 220, 400 }.Select(down => Box(0, top - down, 2300, 8 + down / 24, 0, "#FFF6EA"))]);

    // Only his eyes and his hair can be seen. He thinks that nobody is looking.
    static Node Hiding(float x, Sprite behind, float size = 1, float y = -400) => AsOne(
        Friend(Lion, x, Pose.Shoulders, .62f * size, y + 60 * size).Feels(Feeling.Scared).Meant(), Pic(behind, x, y + 150 * size, 330 * size).Floating());

    /// <summary>
    /// Each entry pairs the spoken lines with the view behind them. In Moves the last two numbers
    /// are start and length, so the bee's flights must not overlap: .4 plus .7 ends at 1.1, before
    /// the next at 1.3. The snail takes 6 for 120 units, where the bee's first 460 take .7. Tiptoe
    /// ties the owl's ears, the mouse's drumming and the bang to one moment. The lamb's book
    /// shrinks to half and sinks from -270 to -340 together, which keeps its lower edge near the
    /// ground.
    /// </summary>
    public Node V1() => By(new C9_L20_V1(), () => Story(
        ([("owl", "People say funny things about us. Listen!")],
            View(Place.Library, 1.3f, 0, 60, Friend("owl", -480, Pose.Read, 1.35f, -400), Friend("mouse", 60, Pose.Listen, 1.5f, -400), Friend("fox", 500, Pose.Listen, 1.2f, -400), Hiding(830, "scenery/pot plant", .8f))),
        ([("owl proud", "\"As wise as an owl.\" That's true, of course.")],
            View(Place.Library, 1.3f, 0, 60, Friend("owl", -200, Pose.Stand, 1.5f, -420).Feels(Feeling.Proud), Pic("📖", -200, -120, 360).Turns(180, .1f, .1f), Friend("mouse", 500, Pose.Laugh, 1.7f, -400))),
        ([("owl", "\"As busy as a bee.\""), ("🐝", "No time! Bzzz!")],
            View(Place.Garden, 1.3f, 0, 60, Owl(), Pic("🌻", 700, -170, 480), Pic("🌷", -60, -220, 360),
                Friend("🐝", 100, size: 1.3f, y: -60).Moves(560, 0, .4f, .7f).Moves(60, -120, 1.3f, .7f).Moves(560, 100, 2.2f, .7f).Moves(200, 0, 3, .7f))),
        ([("owl", "\"As stubborn as a donkey.\""), (Donkey, "I'm not stubborn, and I'm staying here!")],
            View(Place.Farm, 1.3f, 0, 60, Pic(Standing, 480, -40, 760), Friend("jun", -160, Pose.Pull, 1.25f, -400).FacingRight().AtIt().Feels(Feeling.Effort), Friend("owl", -700, Pose.Read, 1, -400))),
        ([("owl", "\"As quiet as a mouse.\""), ("mouse", "What did you say?")],
            View(Place.Library, 1.3f, 0, 60, Friend("owl", -560, Pose.Read, 1.2f, -400).Does(Pose.Ears, Tiptoe), Friend("mouse", 260, Pose.Hush, 2, -420).Does(Pose.Drum, Tiptoe), Pic("💥", 700, 330, 260).Comes(Tiptoe))),
        ([("owl", "\"As sly as a fox.\""), ("fox shy", "Me? I only have one cake. In each hand.")],
            View(Place.Kitchen, 1.4f, 0, 60, Friend("fox", -260, Pose.Shrug, 1.5f, -420).Feels(Feeling.Shy), Pic("🎂", -560, 100, 260), Pic("🎂", 40, 100, 260), Friend("owl", 620, Pose.Read, 1.1f, -400))),
        ([("owl", "\"As gentle as a lamb.\""), (Lamb, "Thank you. Your pages taste nice.")],
            View(Place.Meadow, 1.3f, 0, 60, Friend(Lamb, -300, size: 1.9f, y: -420), Pic("📖", 210, -270, 360).Grows(.5f, 2.2f, 1.2f).Moves(210, -340, 2.2f, 1.2f), Friend("owl", 640, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised))),
        ([("owl", "\"As strong as an ox.\""), (Ox, "Where do you want it?")],
            View(Place.Farm, Mood.Evening, 1.4f, 0, 60, Friend(Ox, -140, size: 1.2f, y: -420), Pic("armchair #8FD0F5", -330, 85, 440), Friend("mouse", -330, Pose.Sit, .95f, -38).Floating(), Friend("owl", 640, Pose.PointUp, 1.3f, -400))),
        ([("owl", "\"As slow as a snail.\""), ("snail", "I heard that … yesterday.")],
            View(Place.Park, 1.3f, 0, 60, Lanes(-250), Friend("owl", 660, Pose.SitOnTheGround, 1.2f, -380).Feels(Feeling.Asleep), Friend("snail", -360, size: 2.4f, y: -430).Moves(-240, -430, .2f, 6))),
        ([("owl", "\"As hungry as a bear.\""), ("bear hungry", "Is there a page about lunch?")],
            View(Place.Restaurant, 1.5f, 0, 60, Friend("bear", -60, Pose.Eat, 1.5f, -430, "📕"), Owl(), Hiding(700, "🍯", 1.2f))),
        ([("owl surprised", "\"As brave as a lion.\" Where is he?")],
            EmptyChair())));

    // He sat there a moment ago.
    static Node EmptyChair()
    {
        // Three stages in story order: the lion on the chair, paw prints leading right, then one
        // print and the lion behind the plant. The last stage repeats a print of its own because
        // the paws belong to the stage before it. The intervals below number one fewer than the
        // stages, so adding a stage calls for another interval.
        Node[] seen =
        [
            Group("lion", 0, 0, 0, 0, Friend(Lion, 300, Pose.Sit, 1.2f, -360).Feels(Feeling.Worried)),
            Group("paws", 0, 0, 0, 0, Pic("🐾", 560, -390, 240), Pic("🐾", 800, -370, 210)),
            Group("plant", 0, 0, 0, 0, Pic("🐾", 520, -390, 200), Hiding(780, "scenery/pot plant", 1.2f)),
        ];
        // The chair stands outside the stages, so it remains when the lion leaves, and comes
        // before them, so he is drawn over it; both are at x 300 and must move together. The
        // script and the group receive the very same nodes from the array, since building them
        // twice would leave the script holding nodes that are not on the page.
        return View(Place.Library, 1.3f, 0, 60,
            Friend("owl", -480, Pose.Shrug, 1.35f, -400),
            Pic("🪑", 300, -180, 520),
            Group("seen", 0, 0, 0, 0, [new C9_L20_V1_S2 { s_objs = seen, t_intervals = [1.2f, 1.3f] }, .. seen]));
    }

    /// <summary>
    /// Each entry holds two lines, the page without Mum, and Mum twice: her pose at first and her
    /// pose for the second line. In the bedroom she goes from Head to Promise. Where she holds
    /// still, or Jun has both lines, the pose is simply given again, so that every page fills both
    /// places. On the last page six tufts of six strokes fan out from 60 degrees in steps of 34,
    /// down to -110, in alternating colours.
    /// </summary>
    public Node V2()
    {
        // Shared floor level for those who stand. Riders keep it too, but Jun on the plank sits at
        // -90, and the first page sets heights of its own.
        const float foot = -370;
        // A static local function cannot capture variables, but foot is a constant, so it may
        // serve as the default here. Each call makes a new node, which lets the two poses of a
        // page go into different groups.
        static Node Mum(float x, Pose pose, float size = 1.15f, float y = foot) => Friend("mum", x, pose, size, y).AtIt();
        ((string, string)[] Lines, Node Page, Node Mum, Node Speaks)[] pages =
        [
            ([("jun sad", "Mum, my tooth hurts."), ("mum", "Then we must see the dentist.")],
                View(Place.Bedroom, Mood.Evening, 1.8f, 0, 60, Friend("jun", -330, Pose.Mouth, 1.8f, -600).Feels(Feeling.Sad)),
                Mum(500, Pose.Head, 1, -360), Mum(500, Pose.Promise, 1, -360)),
            ([("jun", "I'm busy today. Fox can go."), ("mum", "You're nearly as sly as he is!")],
                View(Place.Kitchen, Mood.Day, 1.2f, Friend("fox", -180, Pose.Refuse, 1.25f, foot).Feels(Feeling.Surprised).Moves(-60, foot, .5f, 1.5f), Friend("jun", -660, Pose.Push, 1.15f, foot).AtIt().Moves(-540, foot, .5f, 1.5f)),
                Mum(560, Pose.Shrug), Mum(560, Pose.Point)),
            // Mum pulls, and somebody helps him to stay.
            ([("jun", "I'm not coming."), ("mum", "And as stubborn as a donkey.")],
                View(Place.Bedroom, Mood.Day, 1.2f, Stretched("scenery/open door", -90, 10, 560, 780), Friend("jun", 0, Pose.Push, 1.2f).At(30, foot).AtIt().Feels(Feeling.Angry),
                    AsOne(Stroke("M 0 0 Q 200 40 425 -25", 14, "#E8C98F").At(-505, -165), Pic(Standing, -680, -60, 680).Mirrored()).Comes(2.4f)),
                Mum(560, Pose.Pull), Mum(560, Pose.Pull)),
            ([("jun", "Is the dentist nice?"), ("mum", "She's as gentle as a lamb.")],
                View(Place.Meadow, Mood.Day, 1.2f, Friend("jun", -260, Pose.RideAHorse, 1.25f, foot, Lamb)),
                Mum(480, Pose.Walk), Mum(480, Pose.Promise)),
            ([("jun worried", "Does it take long?"), ("mum", "It's as short as a song.")],
                View(Place.Park, Mood.Day, 1.2f, Plank(-180, 60, 560, 44, "#9A6238"), Pic("🌳", -460, 90, 960), Friend("jun", -30, Pose.Sit, .9f, -90).Floating().Feels(Feeling.Worried), Pic("🎵", 230, 330, 220).Comes(2)),
                Mum(520, Pose.Beckon, 1), Mum(520, Pose.Sing, 1)),
            ([("jun friendly", "All right, I'm coming."), ("jun happy", "But Teddy's coming, too!")],
                View(Place.Market, Mood.Day, 1.2f, Pic("🧸", -1800, -60, 700).Moves(-590, -60, 1.6f, 1.2f), Friend("jun", 0, Pose.Pull, 1.2f).At(0, foot).AtIt()),
                Mum(680, Pose.Head, 1), Mum(680, Pose.Head, 1)),
            ([("mum", "Here's the door, Jun."), ("mum", "Be as brave as a lion!")],
                View(Place.Hospital, Mood.Day, 1.2f, Stretched("scenery/door", -560, 40, 500, 860), Friend("jun", 0, Pose.Refuse, 1.1f).At(-170, foot).Feels(Feeling.Scared).Trembles()),
                Mum(350, Pose.Push), Mum(350, Pose.Push)),
            ([("mum", "Grandpa is reading here."), ("mum", "Be as quiet as a mouse!")],
                View(Place.Hospital, Mood.Day, 1.2f, Friend("grandpa", 680, Pose.Read, 1.1f, foot), Friend("mouse", 230, Pose.Drum, 1.6f, foot).Does(Pose.Hush, 2), Friend("jun", -240, Pose.Hush, 1, foot)),
                Mum(-640, Pose.Hush), Mum(-640, Pose.Hush)),
            ([("mum surprised", "This chair is still warm."), ("mum", "And who lost all these golden hairs?")],
                View(Place.Hospital, Mood.Day, 1.2f,
                [
                    Hiding(780, "scenery/pot plant", 1.3f),
                    Pic("🪑", 80, -100, 600),
                    Friend("jun", -300, Pose.Kneel, 1.15f, foot),
                    // A tuft of his mane on the seat, and more of it on his way to the plant.
                    .. new[] { (20, -90), (90, -80), (150, -90), (330, -350), (450, -330), (570, -360) }.SelectMany(tuft => Enumerable.Range(0, 6).Select(i => Stroke("M 0 0 Q 6 -50 44 -76",
                        13, i % 2 == 0 ? "#FFB63D" : "#E07A2E", "#B9541F").Turned(60 - i * 34).At(tuft.Item1, tuft.Item2))),
                ]),
                Mum(-700, Pose.Think), Mum(-700, Pose.Think)),
        ];
        // Story receives just the lines and the page, so Mum is missing until the two groups below
        // are added.
        var scene = By(new C9_L20_V2(), () => Story([.. pages.Select(p => (p.Lines, p.Page))]));
        // Taken from the same array in the same order, so the nth Mum belongs to the nth page.
        // Filtering or sorting one of these lists alone would put her on the wrong page.
        scene.Add(Group("mother", 0, 0, 0, 0, [new TurnsWithSections(), .. pages.Select(p => p.Mum)]));
        // The speaking poses go through Later, unlike the group above, because they belong to the
        // second line of a page and not to its start.
        scene.Add(Later(Group("mouth", 0, 0, 0, 0, [new TurnsWithSections(), .. pages.Select(p => p.Speaks)])));
        return scene;
    }
}
