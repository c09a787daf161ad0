/*
 * Builds a lesson about meals and food words as scenes V1 to V8, from a told story to a closing
 * quiz. Paint runs first and registers drawn pictures under names, and the scenes later ask for
 * them by the same strings, so a name must be changed in both places. V2, V3, V4, V5 and V7 each
 * fill a part object from the C2_L16_V classes, which then drives the scene by child names, child
 * order and list order. Times given to the animation calls are in seconds, and pieces listed later
 * are drawn over earlier ones.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandma makes dumplings, and Fox counts the hours from breakfast to lunch to dinner.</summary>
public sealed class C2_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Breakfast, lunch, dinner", "🥢");

    /// <summary>
    /// The entries run in step with V1 to V8: the fifth, Restaurant, is the backdrop V5 builds, and
    /// the last, Station, is where V8 ends. Moving a scene means moving its place too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Hills,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Restaurant,
        Place.Garden,
        Place.Kitchen,
        Place.Station,
    ];

    public override string[] Hosts => ["grandma", "mei", "mum", "fox"];

    /// <summary>
    /// V7 makes its cards from this list and looks up each name among its own answers with First,
    /// which throws if a word has no matching answer there. The first three pictures are names that
    /// Paint registers.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] words =
    [
        ("breakfast", "breakfast in the morning"),
        ("lunch", "lunch at noon"),
        ("dinner", "dinner at night"),
        ("dumpling", "🥟"),
        ("bowl", "🥣"),
        ("chopsticks", "🥢"),
    ];

    /// <summary>
    /// Both are sprite names, kept as constants because several scenes use them. Mouth is drawn in
    /// Paint; Egg is only referred to there.
    /// </summary>
    const string Egg = "boiled-egg", Mouth = "dumpling with a mouth";

    /// <summary>
    /// A module initializer is run by the runtime before other code of the assembly is used, so the
    /// names are registered before a scene asks for them. It has to stay static, without parameters
    /// and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The sun comes before the cloth in the list, so the cloth, whose upper edge is at -140,
        // hides the lower part of the disc and it seems to rise behind the table.
        View("breakfast in the morning", "#FF9F7A", "#FFE9B8", () =>
        [
            Oval(0, 0, 330, 330, "#FFE27A", "#FFB52E"),
            Cloth("#FF8FA6"),
            Pic(Egg, -180, -80, 220),
            Pic("🍞", 10, -90, 230),
            Pic("🥛", 190, -75, 210),
        ]);
        View("lunch at noon", "#3FA9F5", "#CDEBFF", () =>
        [
            Pic("☀️", 0, 175, 210),
            Cloth("#8FD468"),
            Pic("lunch-box", 0, -85, 380),
        ]);
        // The plate must come before the fish: both sit near (140, -100), and the fish at 210 fits
        // on the plate at 270 only if it is drawn after it.
        View("dinner at night", "#172554", "#4A5C9E", () =>
        [
            Pic("🌙", -140, 170, 180),
            .. Stars(),
            Cloth("#9B7BE0"),
            Pic("soup", -130, -80, 260),
            Pic("plate", 140, -130, 270),
            Pic("🐟", 140, -100, 210),
        ]);
        // The names that end in "outside" are what V7 shows in its window. They are matched as
        // plain strings, so a changed name here must be changed in V7's list as well.
        View("morning outside", "#FF9F7A", "#FFE9B8", () => [Oval(0, -90, 400, 400, "#FFE27A", "#FFB52E"), Grass(), Pic("🐓", 160, -110, 190)]);
        View("noon outside", "#3FA9F5", "#CDEBFF", () => [Pic("☀️", 0, 170, 230), Grass(), Pic("🏫", -110, -80, 270), Pic("🎒", 150, -150, 140)]);
        View("Grandma outside", "#8FCDF0", "#E6F4FB", () =>
        [
            Grass(),
            Friend("grandma", 0, Pose.Hold, 1.05f, -470, holds: "🫓").Feels(Feeling.Happy),
        ]);
        // The dark oval has the same position and size as Grass, so the ground line stays where it
        // was by day when the window changes to night.
        View("night outside", "#172554", "#4A5C9E", () =>
            [Pic("🌕", 0, 120, 250), .. Stars(), Oval(0, -360, 1100, 420, "#2F4F5E"), Pic("🦉", -170, -120, 150)]);
        View("noodles outside", "#8FCDF0", "#E6F4FB", () => [Grass(), Cloth("#C98E5C"), Pic("🍜", 0, -30, 400)]);
        View("cat outside", "#8FCDF0", "#E6F4FB", () => [Grass(), Friend("🐈", 0, Pose.Sit, 1.3f, -255)]);
        View("Fox sleeps outside", "#172554", "#4A5C9E", () =>
            [.. Stars(), Oval(0, -360, 1100, 420, "#2F4F5E"), Friend("fox", 40, Pose.Lie, .8f, -190), Pic("🌙", -150, 170, 170)]);
        // The parts are stacked from back to front: dumpling, dark mouth, tongue, then the eyes.
        // V4 and V8 put this picture exactly where a plain dumpling was, which makes it seem to
        // open.
        Sprite.Paint(Mouth, 512, () => Group("", 0, 0, 500, 500,
            Pic("🥟", 0, 0, 480),
            Oval(0, -30, 230, 120, "#7A1F35", "#A83250"),
            Oval(20, -62, 130, 52, "#F2647A"),
            Oval(-80, 70, 26, 36, Color.Ink),
            Oval(70, 74, 26, 36, Color.Ink)));
        // V6 pairs these three names with its answers, from yes to no.
        Portrait("loves it", Feeling.Yummy);
        Portrait("a little of it", Feeling.Shy);
        Portrait("not for Fox", Feeling.Yucky);
    }

    /// <summary>
    /// The things come as a function, so their nodes are made when the picture is painted and not
    /// when it is registered. The sky is 600 wide in a group of 590, so it runs 5 past each edge
    /// and the mask cuts clean round corners with no gap.
    /// </summary>
    static void View(string name, Color sky, Color horizon, Func<IEnumerable<Node>> things) => Sprite.Paint(name, () => [Group("view", 0, 0, 590, 590, [new Mask { Radius = 90 }, Box(0, 0, 600, 600, 0, sky, horizon), .. things()])]);

    /// <summary>
    /// The fox is enlarged to 1.75 and set at -766, far below the view's lower edge at -295, so the
    /// mask cuts off the lower body and the face with its feeling fills the picture.
    /// </summary>
    static void Portrait(string name, Feeling feeling) => View(name,
        "#FFE3B0", "#FFF3D6",
        () => [Friend("fox", 0, Pose.Stand, 1.75f, -766).Feels(feeling)]);

    /// <summary>
    /// It reaches from -320 to -140 and is 620 wide, so it passes the view's edges at -295 and ±295
    /// and no sky shows beside or under it.
    /// </summary>
    static Node Cloth(Color color) => Box(0, -230, 620, 180, 0, color, color.Darker(.1f));

    /// <summary>
    /// Only the cap of this wide oval is seen: its top is at -360 + 210 = -150, and the rest lies
    /// below the view or outside its sides.
    /// </summary>
    static Node Grass() => Oval(0, -360, 1100, 420, "#8FD468", "#5FB551");

    /// <summary>
    /// An array, so that callers can spread it between other pieces and choose what lies in front
    /// of the stars. New nodes are made on each call.
    /// </summary>
    static Node[] Stars() => [Pic("⭐", 60, 220, 60), Pic("⭐", 200, 130, 80), Pic("⭐", 80, 90, 46), Pic("⭐", -240, 60, 50)];

    /// <summary>
    /// The clock and table come first, so what the caller passes is drawn over them; that is why
    /// the dumplings at -55 lie on the table and not behind it. The hour is the only thing that
    /// tells morning from evening in this room.
    /// </summary>
    static Node AtTheTable(int hour, params IEnumerable<IPiece?> with) => Page(Place.Kitchen,
        [Clock(hour, 0, 230, 330, 260), Table(60, Ground, 700, 230), .. with]);

    static Node[] Dumplings(params (float X, float Y)[] places) => [.. places.Select(at => Pic("🥟", at.X, at.Y, 150))];

    /// <summary>
    /// Each entry pairs spoken lines with a page. The clock goes 8, 8, 12, 4, 6, and the last page
    /// has none. Start times are tuned to hand over between pieces: on the second page the spoon
    /// arrives at .4 + .4 = .8, the fox is pushed back from 1 to 1.5, the spoon leaves at 1.9 just
    /// as the egg comes, and at 3.6 the egg leaves the table as the fox gets it. Change one time
    /// and its partner must follow.
    /// </summary>
    public Node V1() => Story(
        ([("grandma", "Good morning, Fox! I'm making dumplings for dinner."), ("fox hungry", "I love dumplings! Is it dinner time?")],
            AtTheTable(8,
            [
                Friend("grandma", 620, Pose.Hold, holds: "🥟").Does(Pose.Point, 5),
                .. Dumplings((0, -55), (140, -55), (280, -55)),
                Friend("fox", -700).Walks(-400, 2.6f).Feels(Feeling.Hungry, 2.6f),
            ])),
        ([("grandma", "No, it's breakfast time! Here is an egg."), ("fox", "Thank you. I have an egg for breakfast.")],
            AtTheTable(8,
            [
                // Her spoon pushes his nose away.
                Friend("grandma", 620, Pose.Point),
                .. Dumplings((190, -55), (330, -55)),
                Friend("fox", -260).Feels(Feeling.Hungry).Moves(-560, Ground, 1, .5f).Does(Pose.Eat, 3.6f).Gets(Egg, 3.6f),
                Pic("🥄", 330, 100, 230).Moves(10, 100, .4f, .4f).Moves(330, 100, 1.3f, .5f).Leaves(1.9f),
                Big(Egg, -110, -25, 190).Comes(1.9f).Leaves(3.6f),
            ])),
        ([("fox hungry", "Is it dinner time now?"), ("grandma", "No! It's lunch time. Here is some rice.")],
            AtTheTable(12,
            [
                Friend("grandma", 620, Pose.Head).Does(Pose.Point, 2),
                .. Dumplings((190, -55), (330, -55), (260, 30)),
                Friend("fox", -140, Pose.Think).Feels(Feeling.Hungry).Moves(-560, Ground, 2.2f, .5f),
                Big("🍚", -70, -15, 210).Comes(3),
            ])),
        ([("fox hungry", "It's only four o'clock! I'm so hungry!")],
            Page(Place.Garden,
                Clock(4, 0, 560, -40, 400),
                // Even the clouds look like dumplings.
                Pic("🥟", -1150, 330, 330).Moves(-380, 330, 0, 6),
                Pic("🥟", -700, 390, 230).Moves(60, 390, 0, 6),
                Pic("🥟", -250, 300, 280).Moves(430, 330, 0, 6),
                Friend("fox", -160, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Hungry).Looks(0, -8))),
        ([("grandma", "Take your bowl and your chopsticks. Dinner time!"), ("fox happy", "Hooray! Dinner time!")],
            AtTheTable(6,
            [
                Friend("grandma", 620, Pose.Shout).Does(Pose.Clap, 3),
                .. Dumplings((-80, -55), (60, -55), (200, -55), (-10, 30), (130, 30), (60, 115)),
                Friend("fox", -1150, Pose.Run).Moves(-560, Ground, 2.4f, .8f).Gets("🥢", 3.4f),
            ])),
        ([("grandma surprised", "Do you want a dumpling, Fox? Fox?"), ("mei", "Sh! Fox is asleep!")],
            Page(Place.Kitchen,
                Friend("grandma", 700, Pose.Hold, holds: "🥟"),
                Friend("mei", 400, Pose.Mouth),
                Asleep(Friend("fox", -250, Pose.Hold, 1.25f, holds: "🥢")),
                Table(-250, Ground, 660, 220))));

    /// <summary>
    /// Changes the node it is given, so pass one made for this page. The node must carry an Actor,
    /// or the first line fails on null.
    /// </summary>
    static Node Asleep(Node fox)
    {
        (fox.Get<Actor>()!.IsAsleep, fox.Angle) = (true, 5);
        // The dumpling stuck to the face wobbles twice, at 1 and at 3.4, for .7 each time, so that
        // something still moves while the fox sleeps.
        return fox.OnFace(Pic("🥟", 0, 0, 100).Wobbles(6, 1, .7f).Wobbles(6, 3.4f, .7f), .2f, .27f);
    }

    /// <summary>
    /// Six lines, six meals and the part's SectionCount of 6 must agree. The part takes sectionNo %
    /// 3 to place the sun, so the meals have to stay in the order breakfast, lunch, dinner for each
    /// child: section 4 is Jun's lunch, 4 % 3 = 1.
    /// </summary>
    public Node V2()
    {
        // The sun's noon height. The part adds 80 to it for the point that bends the sun's path,
        // so raising it lifts the whole bow.
        const float height = 340;
        var part = new C2_L16_V2();
        Tell(part,
            ("mei", "Good morning! I have an egg for breakfast."),
            ("mei", "It's lunch time! I have rice and fish for lunch."),
            ("mei", "It's dinner time! I have dumplings for dinner."),
            ("jun", "A new day! I have bread and milk for breakfast."),
            ("jun", "Lunch time! I have noodles for lunch."),
            ("jun", "And soup for dinner. Good night!"));
        // Needs at least one food, since food[0] goes into the hand. SideBySide gives as many x
        // positions as there are foods, 270 apart, and Zip pairs them one to one.
        Node Meal(string who, params Sprite[] food) => Group("page", 0, 0, World.Width, World.Height,
            Group("hill", 0, -640, 3000, 900, new Shape { Oval = true, Color = "#8FD468", Bottom = "#5FB551" }),
            Friend(who, -430, Pose.Eat, 1.1f, holds: food[0]).Feels(Feeling.Yummy),
            Table(190, Ground, 620, 240, "#FF9FB0"),
            Group("food", 190, 0, 0, 0, food.Zip(SideBySide(food.Length, 270), (f, x) => Big(f, x, -8, 260))));
        // A marker without size: the part reads only its world position, as a place for the sun to
        // go to.
        static Node Spot(string name, float x, float y) => Group(name, x, y, 0, 0);
        // The same colour as the day sky in the part, which sets it again at the start of each
        // section. If the two differ, the sky jumps when the scene begins.
        part.back = new Shape { Color = new(96, 210, 254) };
        (part.morning, part.lunch, part.dinner) = (Spot("morning", -760, 60), Spot("lunch", 0, height), Spot("dinner", 730, -290));
        part.sunObj = Big("🌞", -760, 60, 250);
        // Moon and stars share one group so that the part can fade them with a single Opacity. It
        // starts at 0 and rises only in the second half of dusk: at share .75 it is .75 * 2 - 1 =
        // .5.
        part.night = Group("night", 0, 0, 0, 0,
            Pic("🌙", 120, 350, 200),
            Pic("⭐", -420, 400, 80),
            Pic("⭐", 480, 300, 100),
            Pic("⭐", -120, 270, 60),
            Pic("⭐", 700, 420, 70));
        part.night.Opacity = 0;
        // It sinks behind the bushes.
        return Scene(part,
        [
            part.back,
            Meal("mei", Egg),
            Meal("mei", "🍚", "🐟"),
            Meal("mei", "🥟", "🥟"),
            Meal("jun", "🍞", "🥛"),
            Meal("jun", "🍜"),
            Meal("jun", "soup"),
            Group("sky", 0, 0, 0, 0,
                part.morning,
                part.lunch,
                part.dinner,
                part.night,
                part.sunObj,
                Pic("bush", 640, -300, 360),
                Pic("bush", 850, -290, 400)),
        ]);
    }

    /// <summary>
    /// The dish names tie everything together: card identifiers, the hidden dishes before each
    /// guest, and the answer strings. Four guests with two dishes each use the eight dishes once.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture)[] dishes =
            [("milk", "🥛"), ("soup", "soup"), ("egg", Egg), ("tea", "🍵"), ("bread", "🍞"), ("rice", "🍚"), ("noodles", "🍜"), ("dumplings", "🥟")];
        (string Who, string First, string Second, string Line)[] guests =
        [
            ("mei", "bread", "milk", "I'm Mei. For breakfast I have bread, and then milk."),
            ("jun", "noodles", "egg", "I'm Jun. For lunch I have noodles, and then an egg."),
            ("grandpa", "soup", "rice", "I'm Grandpa. For lunch I have soup, and then rice."),
            ("grandma", "dumplings", "tea", "I'm Grandma. For dinner I have dumplings, and then tea."),
        ];
        // Made with Later and named after the dish, because the part finds it with guest[name] and
        // shows it once it is served. An unknown name makes First throw here, while the scene is
        // being built.
        Node Dish(string name, float x) => Later(name, Pic(dishes.First(d => d.Name == name).Picture, x, -105, 165, new PopUp()));
        var part = new C2_L16_V3 { isTutorial = true, dragMode = ITemDragDropMode.SlotMultiItem };
        // DragThem comes before the steps below, as they read the card and slot lists of the part.
        // Each friend's size is divided by the role's own, so the guests come out alike in height
        // behind equal tables. Mei alone gets an extra egg and rice, in the same places as her
        // bread and milk; the part hides them when the tutorial ends, or they would overlap.
        var scene = DragThem(part, [.. dishes.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })],
            [.. guests.Select(g => Group(g.Who, 0, 0, 410, 430,
            [
                new Shape { Color = Color.Clear },
                Friend(g.Who, 0, size: .95f / Role.Of(g.Who).Size, y: -355).Feels(Feeling.Hungry),
                Panel("leg", -150, -330, 40, 320, "#A9704A"),
                Panel("leg", 150, -330, 40, 320, "#A9704A"),
                Panel("table", 0, -128, 420, 62, "#C98E5C"),
                Dish(g.First, -90),
                Dish(g.Second, 90),
                .. g.Who == "mei" ? [Dish("egg", -90), Dish("rice", 90)] : Array.Empty<Node>(),
            ]))]);
        // An answer reads dish, guest, dish, guest, so Mei's own question becomes
        // "bread,mei,milk,mei". The egg and rice question must stay first, because the tutorial
        // reads out the current question while the finger shows just those two dishes.
        part.problems =
        [
            Ask("Look! Mei has an egg, and then rice.", "egg,mei,rice,mei"),
            .. guests.Select(g => g.Who.Asks(g.Line, $"{g.First},{g.Who},{g.Second},{g.Who}")),
        ];
        // Finds the two cards the finger carries. Its targets, secondObj and forthObj, are both
        // slot 0, which is Mei only as long as she is first among the guests; the others have no
        // rice or egg to reveal for both steps.
        Node Card(string name) => part.dragItemList.First(c => c.Name == name);
        (part.firstObj, part.thirdObj, part.secondObj, part.forthObj) = (Card("egg"), Card("rice"), part.slotItemList[0], part.slotItemList[0]);
        // Added after the scene is built, so the finger lies over the cards and guests. The
        // tutorial uses cursorObj without a null check.
        part.cursorObj = scene.Add(Finger());
        return scene;
    }

    static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);

    /// <summary>
    /// Six spoken lines go with six kitchen pages, and the song's pictures come after them. On the
    /// last page Next does not turn to another one but starts the song.
    /// </summary>
    public Node V4()
    {
        var part = new C2_L16_V4();
        Tell(part,
            ("mum", "We're making dumplings. Wash your hands!"),
            ("mum", "Meat and herbs go into the bowl."),
            ("mei", "One little spoon, and I close it."),
            ("mei", "One, two, three dumplings! Look, Mum!"),
            ("mum", "Now they swim in the hot water."),
            ("mei", "Chopsticks, please! It's dinner time!"));
        (string Singer, string Line, Sprite Left, Sprite Right)[] song =
        [
            ("mei", "Breakfast, breakfast! One warm egg.", Egg, "🌅"),
            ("mum", "Lunch time, lunch time! Rice for me.", "🍚", "☀️"),
            ("mei", "Dinner, dinner! Chopsticks, please!", "🥢", "🌙"),
            ("mum", "Dumplings, dumplings! One, two, three!", "🥟", "🥣"),
        ];
        // The music, the voices and the texts come from the same four lines, so they have equal
        // lengths. The part's Lacks reports it if there are more pictures than clips or texts.
        var sheet = new SongSheet("mei,mum", "lantern", [.. song.Select(s => s.Line)], hasEcho: false, isShort: true);
        (part.song, part.songaudio) = (sheet.Music, [.. sheet.Lines.Select(l => l.Voice)]);
        part.song_txt = [.. song.Select(s => s.Line)];
        // One hidden picture for each line, in song order, since the part shows child i while it
        // plays clip i and then hides it. The even and odd poses stand for the singer: at i = 0
        // Mei sings and Mum dances, at i = 1 they change. Lines that no longer take turns would
        // need another test.
        part.songtrans = new Node("song") { With = { song.Select((line, i) => Later(new Node($"line {i + 1}")
        {
            With =
            {
                new Backdrop(Place.Party),
                sheet.Dance,
                Friend("mei", -300, i % 2 == 0 ? Pose.Sing : Pose.Dance, 1.1f),
                Friend("mum", 300, i % 2 == 0 ? Pose.Dance : Pose.Sing),
                Figure(line.Left, -730, -60, 290),
                Figure(line.Right, 730, 60, 290),
            },
        }.Fill())) } }.Fill();
        // Things vanish just after they arrive: the meat flies from .8 for .7, pops at 1.5 and
        // leaves at 1.6. In the fifth page the pot is listed after the dumplings, so they drop
        // behind its rim. In the third, dough, dumpling and mouth share one place and size and
        // swap at 2.2 and 3.4.
        return Scene(part,
            Kitchen(
                Friend("mum", 560, Pose.Wash),
                Friend("mei", -420, Pose.Wash, 1.1f),
                Big("🫧", -560, 130, 130).Moves(-640, 400, .5f, 4),
                Big("🫧", 420, 160, 130).Moves(360, 420, 1, 4)),
            Kitchen(
                Friend("mum", -620, Pose.Throw, holds: "🌿"),
                Table(160, Ground, 620, 190),
                Big("plain-bowl", 160, -45, 380),
                Pic("🥩", -330, 250, 170).Moves(90, 130, .8f, .7f).Leaves(1.6f).Sounds("fx:pop", 1.5f),
                Pic("🌿", -330, 250, 150).Moves(220, 130, 2, .7f).Leaves(2.8f).Sounds("fx:pop", 2.7f),
                Friend("mei", 720, Pose.Clap)),
            Kitchen(
                Friend("mei", -520, Pose.Hold, 1.2f, holds: "🥄").Does(Pose.Clap, 2.4f).Does(Pose.Head, 3.4f).Feels(Feeling.Surprised, 3.4f),
                Table(260, Ground, 700, 190),
                Pic("🫓", 260, -70, 330).Leaves(2.2f),
                Pic("🥟", 260, 0, 330).Comes(2.2f).Leaves(3.4f),
                // It opens again, and laughs.
                Pic(Mouth, 260, 0, 330).Comes(3.4f).Wobbles(6, 3.8f).Wobbles(6, 4.6f)),
            Kitchen(
                Friend("mei", -640, Pose.Cheer, 1.1f),
                Table(60, Ground, 900, 190),
                Pic(Mouth, -230, -45, 230).Comes(.4f),
                Pic("🥟", 10, -50, 210).Comes(1).Wobbles(12, 1.6f),
                Big("🥟", 310, 5, 360).Comes(1.6f),
                Friend("mum", 800, Pose.Clap, .9f)),
            Kitchen(
                Friend("mum", -600, Pose.Point),
                Pic("🥟", 20, 420, 150).Moves(40, 100, .6f, .7f).Leaves(1.4f).Sounds("fx:splash", 1.2f),
                Pic("🥟", 230, 420, 150).Moves(210, 100, 1.6f, .7f).Leaves(2.4f).Sounds("fx:splash", 2.2f),
                Big("boiling-pot", 130, -80, 560),
                Friend("mei", 700, Pose.Clap).Feels(Feeling.Hungry)),
            Kitchen(
                Friend("mei", -640, Pose.Hold, 1.1f, holds: "🥢").Feels(Feeling.Hungry).Does(Pose.Eat, 2.6f).Gets("🥟", 2.6f),
                Table(0, Ground, 760, 230),
                Pic(Mouth, -190, -50, 190).Bobs(0, 60, 1),
                Pic("🥟", 0, -50, 190),
                Pic("🥟", 200, -40, 230),
                Friend("mum", 650, Pose.Hold, holds: "🥣")),
            part.songtrans);
    }

    // Written names lie on the table like place cards.
    public Node V5()
    {
        (string Name, Sprite Picture)[] food = [("dumpling", "🥟"), ("rice", "🍚"), ("egg", Egg), ("soup", "soup"), ("bowl", "🥣"), ("chopsticks", "🥢")];
        // Both hold indexes into food, and each index from 0 to 5 must occur once, or a food would
        // have no question or no place. The questions go egg, dumpling, chopsticks, rice, bowl,
        // soup; the places start with bowl, egg, dumpling, so the order gives nothing away.
        int[] asked = [2, 0, 5, 1, 4, 3], seats = [4, 2, 0, 5, 3, 1];
        // Paired with the places by Zip, which stops at the shorter list: a seventh place without
        // a seventh colour would get no mat.
        Color[] mats = ["#FFD98A", "#BFE6FF", "#FFC4D0", "#CDEFB8", "#E2D0FF", "#FFD0A8"];
        static string Put(string name) => $"Find the word {Marked(name)}. Put {(name == "chopsticks" ? "them" : "it")} there.";
        // The answer names the card and then the slot. Both carry the food's name here, so it is
        // written twice, as in "egg,egg".
        var part = new C2_L16_V5
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. asked.Select(i => Ask(Put(food[i].Name), $"{food[i].Name},{food[i].Name}"))],
        };
        // Three columns at -590, 0 and 590, in two rows: for i = 4 the place is at x = 0, y = -38
        // and reads "soup". The order inside matters: the label is child 0, which the part empties
        // after a right answer, and the slot is child 1.
        Node[] places = [.. seats.Select((f, i) => Group($"place of {food[f].Name}", -590 + i % 3 * 590, i < 3 ? 155 : -38, 500, 172,
            Text(food[f].Name, 92, 0, 0, 480, 170, weight: 800),
            Group(food[f].Name, 0, 0, 500, 172,
                new Shape { Color = Color.Clear },
                Later("right1", Pic(food[f].Picture, 0, 0, 170, new PopUp())))))];
        // The slots are the inner groups and not the places, because the part goes from the slot
        // to its parent to reach the written name.
        PlacesFor(part, [.. places.Select(p => p[1])]);
        // The friends come before the table, which hides them from the waist down, and the mats
        // come before the names. The table ends at 58 - 205 = -147, and the cards, 195 high at
        // -245, begin right below it.
        return Scene(part,
        [
            new Backdrop(Place.Restaurant),
            .. new[] { "fox", "mei", "grandma", "jun" }.Select((who, i) =>
                Friend(who, -400 + i * 330, i % 2 == 0 ? Pose.Cheer : Pose.Clap, .66f / Role.Of(who).Size, 118).Feels(Feeling.Hungry)),
            Panel("table", 0, 58, 1840, 410, "#F2647A", Panel("cloth", 0, 0, 1790, 378, "#FFF6F8")),
            .. places.Zip(mats, (place, color) => Panel("mat", place.Position.X, place.Position.Y, 540, 172, color)),
            .. places,
            CardsToDrag(part, food, 195, i => new(-675 + i * 270, -245)),
        ]);
    }

    public Node V6() => YourAnswer(("Yes, I do!", "loves it"), ("A little.", "a little of it"), ("No, I don't.", "not for Fox"),
        ("Do you like dumplings?", "🥟", "Me, too! Grandma makes the best.", "Take a small one.", "Good! Then I have two."),
        ("Do you like eggs for breakfast?", Egg, "An egg makes you strong!", "Then have half an egg.", "Have some bread and milk."),
        ("Do you like soup for lunch?", "soup", "Here is your bowl.", "Here is a small bowl.", "That's all right. Have some rice!"),
        ("Do you like fish for dinner?", "🐟", "The cat likes fish, too!", "Give the rest to the cat.", "The cat says thank you!"));

    // What is seen from the kitchen's window.
    public Node V7()
    {
        (string Answer, Sprite Seen, string Line, string Reply)[] day =
        [
            ("breakfast", "morning outside", "The sun is coming up. It's time for …", "Yes! It's breakfast time."),
            ("lunch", "noon outside", "It's twelve o'clock. It's time for …", "Yes! It's lunch time."),
            ("dumpling", "Grandma outside", "Grandma closes it with her hands. It's a …", "Yes! It's a nice little dumpling."),
            ("dinner", "night outside", "The moon is in the sky. It's time for …", "Yes! It's dinner time."),
            ("chopsticks", "noodles outside", "We have noodles! I eat them with …", "Yes! I eat with chopsticks."),
            ("bowl", "cat outside", "The cat is hungry, too. Where is her …", "Yes! The cat has a bowl."),
        ];
        // The same object is put into the window and handed to the part as img, so a new sprite
        // set there is seen in the scene. It starts with the first question's view.
        var view = new Picture(day[0].Seen) { Touchable = false };
        // Views and questions both keep the order of day, with one more view at the end for after
        // the last answer. Cards and their nodes both keep the order of words, and each card looks
        // up its reply by name. The nodes stand in two columns: i = 3 gives x = 730 and y = 325 -
        // 3 / 2 * 270 = 55, as the division drops the rest.
        var part = new C2_L16_V7
        {
            img = view,
            sprites = [.. day.Select(d => d.Seen), "Fox sleeps outside"],
            cards = [.. words.Select(w => day.First(d => d.Answer == w.Name)).Zip(words, (d, w) => new Card
            {
                _identifier = w.Name,
                _sprite = w.Picture,
                _rightdescription = d.Reply,
                _rightaudio = Spoken(d.Reply),
            })],
            cardTransList = [.. words.Select((w, i) => CardNode(w.Name, 255, 255, i % 2 == 0 ? 430 : 730, 325 - i / 2 * 270))],
            problems = [.. day.Select(d => Ask(d.Line, d.Answer))],
        };
        return Scene(part,
        [
            new Backdrop(Place.Kitchen),
            Panel("window", -90, 100, 700, 700, Color.White, new Node("seen") { Size = new(700, 700), With = { view } }),
            Panel("cupboard", 580, 55, 640, 860, "#C98E5C", Panel("inside", 0, 0, 590, 810, "#9A6844")),
            Host(),
            .. part.cardTransList,
        ]);
    }

    // A long table, and over it a whole day from sunrise to moonlight. What is found goes by train, and Fox jumps in after it.
    public Node V8()
    {
        // The height of the table top, on which the food and the table itself depend.
        const float top = -90;
        static Node Sky(float x, Color sky, Color horizon) => Box(x, 165, 500, 600, 30, sky, horizon).Edged(14, Color.White);
        // Lifts the centre by .46 of the size, so food of different sizes stands on the same line:
        // at 190 the centre is -2.6 and the lower edge -97.6, a little below the table's edge.
        static Node Food(Sprite thing, float x, float size = 190) => Pic(thing, x, top + size * .46f, size);
        // These small functions make a new node on each call, as a thing is needed twice, once at
        // rest and once moving. Sharing the numbers keeps it from jumping when it starts to play.
        static Node Sun(float y) => Oval(-300, y, 210, 210, "#FFE27A", "#FFB52E");
        static Node Lunch() => Food("lunch-box", 210, 250);
        static Node Moon() => Pic("🌙", 610, 300, 170);
        static Node Dumpling(Sprite look) => Food(look, -30, 170);
        static Node Bowl() => Food("🥣", 435, 180);
        static Node Sticks() => Food("🥢", 885, 230);
        // Each answer at the end must be the name of one of the six Playing things; some are asked
        // for twice. In the farewell the fox reaches the wagon at x = 300 by 1.8, gets a dumpling
        // at 1.9, and from 2.4 moves 2300 to the left in 3 seconds, exactly as the wagon does, so
        // he seems to ride on it.
        return Closing(new CardQuizPart().LooksFor(Place.Station,
            [
                Sky(-300, "#FF9F7A", "#FFE9B8"),
                Sky(210, "#3FA9F5", "#CDEBFF"),
                Sky(720, "#172554", "#4A5C9E"),
                Host(),
            ],
            [
                Playing("breakfast", -310, 120, 440, 480,
                    AsOne(Sun(10), Food("🍞", -420), Food("🥛", -250)),
                    Sun(10).Moves(-300, 270, .1f, .8f),
                    Food("🍞", -420).Bobs(0, 60, .1f),
                    Food("🥛", -250).Bobs(0, 60, .3f)),
                Playing("lunch", 210, 120, 260, 480,
                    AsOne(Pic("☀️", 210, 310, 210), Lunch()),
                    Pic("☀️", 210, 310, 210).Turns(180, .1f, 1.2f),
                    Lunch().Bobs(0, 70, .1f).Wobbles(8, .8f)),
                Playing("dinner", 690, 120, 260, 480,
                    AsOne(Moon(), Pic("⭐", 780, 360, 70), Pic("⭐", 850, 230, 50), Food("🐟", 690, 210)),
                    Moon().Wobbles(14, .1f),
                    Pic("⭐", 780, 360, 70).Grows(1.6f, .1f, .4f),
                    Pic("⭐", 850, 230, 50).Grows(1.6f, .3f, .4f),
                    Food("🐟", 690, 210).Bobs(0, 130, .1f).Turns(-360, .1f, .6f)),
                Playing("dumpling", -30, -10, 180, 180, Dumpling("🥟"), Dumpling(Mouth).Wobbles(9, .1f).Wobbles(9, .8f)),
                Playing("bowl", 435, -10, 180, 180, Bowl(), Bowl().Bobs(0, 30, .1f), Pic("🐈", 455, 110, 170).Comes(.1f).Wobbles(6, .5f)),
                Playing("chopsticks", 885, 20, 140, 240, Sticks(), Sticks().Bobs(0, 60, .1f, .2f).Wobbles(16, .5f).Bobs(0, 60, 1.2f, .2f)),
            ],
            ("Good morning! I have bread and milk for …", "breakfast"),
            ("It's soft, and meat is in it.", "dumpling"),
            ("It's blue, and my rice is in it.", "bowl"),
            ("I open my box at school. It's …", "lunch"),
            ("Two thin friends hold my noodles.", "chopsticks"),
            ("The moon is up. We have fish for …", "dinner"),
            ("I get up, and I'm hungry. It's …", "breakfast"),
            ("Where are my chopsticks? I can't eat!", "chopsticks"),
            ("Do you like dumplings? Take one!", "dumpling"),
            ("The sun is high in the sky. It's …", "lunch"))
            .With(Box(210, top - 20, 1560, 44, 16, "#FF9FB0", "#E07088"), Box(210, top - 150, 1500, 220, 0, "#FFD7DE", "#F7B6C2")), Grows.Train)
            .Farewell(([("fox hungry", "Wait, dinner! I'm coming, too!")],
                Page(Place.Station,
                    Friend("fox", 900, Pose.Run).Moves(300, -190, .2f, 1.6f).Does(Pose.Eat, 1.9f).Gets("🥟", 1.9f).Moves(-2000, -190, 2.4f, 3),
                    Pic("🚂", -640, -160, 400).Moves(-2900, -160, 2.4f, 3).Sounds("fx:roll", 2.4f),
                    Wagon(-210, "🍚"),
                    Wagon(300, "🥟"))));
    }

    /// <summary>
    /// The food is drawn before the box, whose top at 95 covers its lower 40, so it seems to lie
    /// inside. Start, distance and duration must match the fox's last move in the farewell.
    /// </summary>
    static Node Wagon(float x, Sprite food) => Group("wagon", x, -220, 0, 0,
        Pic(food, -100, 150, 190),
        Pic(food, 110, 150, 190),
        Box(0, 0, 460, 190, 26, "#F2647A", "#C8405A"),
        Oval(-130, -100, 100, 100, "#3B4A66"),
        Oval(130, -100, 100, 100, "#3B4A66")).Moves(x - 2300, -220, 2.4f, 3);
}
