/*
 * Builds a story told in listening questions: V0 hands Test a row of builder functions in the
 * order of the day, and each gives back a node tree with its questions, the scenes that answers
 * lead to and the pages that open it. The pictures that are drawn here are registered by module
 * initializers under constant names, and the builders ask for them by the same constants.
 * Buildings, People and Prices tie a question to its answer by a word that is also the name of
 * something on the page, Table does it by letters, and IsItTrue by true or false. At works on a
 * finished tree and sets its hour, so it has to wrap a builder's result. Counters and shared nodes
 * are locals of one builder, so each build starts afresh.
 */
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

/// <summary>The test of camp 6: a parcel with eyes, and later with legs, comes along through the whole town. Nobody knows whose it is.</summary>
public sealed partial class C6_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 6 test", "🏆");

    public override Place[] Places => [Place.Street];

    public override string[] Hosts => ["mouse", "fox"];

    /// <summary>
    /// Stamps and Press are the names under which PaintStamps and PaintPress register their
    /// drawings. Cousin is an emoji that goes straight to Friend as the one who is shown, so no
    /// drawing here belongs to it.
    /// </summary>
    const string Stamps = "ten stamps", Press = "camera and badge", Cousin = "🐭";

    /// <summary>
    /// The word after the parcel's name is the one that Paint compares with does. Both have to be
    /// changed together: for a word that Paint doesn't know, every comparison fails and the plain
    /// parcel with open eyes and a closed lid is drawn.
    /// </summary>
    const string Parcel = "parcel with eyes", Speaks = Parcel + " speaks", Licks = Parcel + " licks", Asleep = Parcel + " sleeps", Hurts = Parcel + " hurts", Ajar = Parcel + " ajar";

    /// <summary>
    /// Runs when the assembly is loaded, before a lesson can ask for the picture. Parts are listed
    /// from back to front, so the teeth come after the mouth. Box and Oval count y upwards, but
    /// path strings count it downwards: the tail starts at -126 in its path, which is 126 for the
    /// dark box behind it. That box reaches from 81 to 171. The closed lid comes down to 115, the
    /// raised one only to 145, and so a wider dark strip shows below it. Where a mood lacks a part,
    /// an empty list or null stands in its place.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Parcel, 512, (string does) => Group("", 0, 0, 500, 500,
    [
        Box(0, -20, 440, 400, 34, "#E9BE86", "#C98F55"),
        Box(0, -20, 62, 400, 0, "#E5657E", "#C9425E"),
        // A tail hangs out when its lid is lifted.
        .. does == "ajar" ? new[] { Box(0, 126, 410, 90, 30, "#3B2A2A"), Stroke("M 70 -126 Q 214 -130 204 -50 T 222 60", 24, "#F0AEC4", "#DB8FA8") } : [],
        Group("lid", 0, does == "ajar" ? 180 : 150, 0, 0,
            Box(0, 0, 440, 70, 30, "#F4D3A3", "#E0AE74"),
            Box(0, 0, 62, 70, 0, "#E5657E", "#C9425E"),
            Oval(0, does == "ajar" ? 40 : 55, 120, 60, "#F08AA0", "#D9506C")).Turned(does == "ajar" ? 6 : 0),
        Oval(0, 20, 300, 150, "#3B2A2A", "#241717"),
        .. does == "sleeps" ? new[] { -66, 66 }.Select(x => Stroke($"M {x - 40} -24 Q {x} 24 {x + 40} -24", 14, Color.White)) : [.. Eye(-66), .. Eye(66)],
        .. does is "speaks" or "licks" or "hurts" ? new[] { Oval(0, -122, 230, 116, "#3B2A2A", "#241717"), Oval(0, -150, 120, 46, "#F2647A") } : [],
        does == "licks" ? Box(24, -170, 84, 110, 42, "#F2647A", "#E0475F") : null,
        // One tooth is brown, one cheek is thick, and its eyes are sad.
        .. does == "hurts" ? new[]
        {
            Box(-52, -88, 50, 46, 12, Color.White), Box(4, -88, 50, 46, 12, Color.White), Box(58, -86, 50, 52, 12, "#B98A4E"),
            Oval(158, -100, 130, 130, "#F58F8F", "#E56F74"), Box(168, -92, 100, 36, 18, "#FFF0D2", "#EBD3A6").Turned(30),
            Cut("M -14 -88 L -60 -90 L -104 -70 L -120 -48 L -116 -20 Z M 14 -88 L 60 -90 L 104 -70 L 120 -48 L 116 -20 Z", 6, "#33231F"), Oval(-112, -50, 34, 54, "#6FC3FF", "#3D9BFF"),
        } : [],
    ]));

    // With a door, and books in its windows.
    const string Library = "library with books";

    /// <summary>
    /// The roof is a path and counts y downwards: its lower edge at -100 lies at 100 for the boxes.
    /// The wall's top is at -60 + 165 = 105, so the two overlap by 5 and no gap shows. The books
    /// come after the windows, as they would be covered otherwise.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintLibrary() => Sprite.Paint(Library, 512, () => Group("", 0, 0, 500, 500,
        Box(0, -60, 440, 330, 14, "#F0D9B5", "#D9B98A"),
        Cut("M -250 -100 L 0 -235 L 250 -100 Z", 10, "#D9604F", "#B94638"),
        Pic("📖", 0, 145, 100),
        Box(0, -130, 110, 190, 12, "#8A5A3C", "#6B432B"),
        Box(-140, -60, 130, 170, 10, "#FFF6DC"),
        Box(140, -60, 130, 170, 10, "#FFF6DC"),
        Pic("📚", -140, -70, 130),
        Pic("📚", 140, -70, 130)));

    /// <summary>
    /// This is a name of its own beside Hospital, because PaintClinic uses the Hospital picture as
    /// its ground and registers the result separately.
    /// </summary>
    const string Clinic = "hospital with a door";

    /// <summary>
    /// Lays a plain band over the foot of the Hospital picture and sets a door on it. All of it is
    /// centred on x = 39 to suit that picture, so another picture would need other numbers. The
    /// last white box, 8 wide, splits the glass of 108 into two leaves of 50 each.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintClinic() => Sprite.Paint(Clinic, 512, () => Group("", 0, 0, 500, 500,
        Pic(Hospital, 0, 0, 500), Box(39, -200, 290, 70, 0, "#CDB2F2", "#C3A4EC"),
        Box(39, -194, 130, 82, 12, Color.White), Box(39, -198, 108, 72, 6, "#8FE0FF", "#4FB6F0"), Box(39, -198, 8, 72, 0, Color.White)));

    /// <summary>
    /// Five steps of 97 make 485 and two rows of 126 make 252, so the ten fit on the sheet of 500
    /// by 270. Each picture is 122 wide and thus overlaps the next one's square by 25. The sheet
    /// has to come first, below them.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintStamps() => Sprite.Paint(Stamps, 512, () => Group("", 0, 0, 500, 500,
        [Box(0, 0, 500, 270, 10, "#FFF8E6"), .. InRows(10, 5, 97, 126).Select(at => Pic("stamp 🌷", at.X, at.Y, 122))]));

    /// <summary>
    /// The camera's square ends at 90 - 160 = -70 and the badge begins at -150 + 75 = -75, so
    /// neither covers the other. A larger size for one of them needs a new y for the other.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintPress() => Sprite.Paint(Press, 512, () => Group("", 0, 0, 500, 500,
        Pic("📷", 0, 90, 320),
        Box(0, -150, 340, 150, 26, Color.White, "#DCE6F2"),
        Text("NEWS", 110, 0, -150, 330, 140, weight: 800)));

    // It hides mouth and nose.
    const string Mask = "dentist's white mask";

    /// <summary>
    /// The straps come first, so that the mask hides their inner ends: they stop at x = 150 on
    /// either side, while the mask reaches to 170. The folds come last, on top of it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintMask() => Sprite.Paint(Mask, 512, () => Group("", 0, 0, 500, 500,
        Stroke("M -240 -110 L -150 -60 M 240 -110 L 150 -60 M -230 110 L -150 70 M 230 110 L 150 70", 14, "#DCE9F5"),
        Box(0, 0, 340, 250, 90, Color.White, "#D3E6F5"),
        Stroke("M -130 -34 Q 0 -10 130 -34 M -136 20 Q 0 46 136 20", 10, "#B9D3E8")));

    /// <summary>
    /// Vet hands this name to Dressed, and PaintPaw draws what belongs to it.
    /// </summary>
    const string Paw = "vet's badge";

    /// <summary>
    /// The white disc takes 230 of 500, and the rest of the picture stays clear. Whoever shows the
    /// badge therefore sees it at less than half of the size that is asked for.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintPaw() => Sprite.Paint(Paw, 512, () => Group("", 0, 0, 500, 500, Oval(0, 20, 230, 230, Color.White, "#DCE9F5"), Pic("🐾", 0, 20, 160)));

    // As large as a sign needs it.
    const string Swimmer = "swimmer for a sign";

    /// <summary>
    /// The emoji is drawn at 780 in a picture of 500, so 140 on each side fall beyond the edge.
    /// This is what makes the figure larger than the plain emoji would be at the same size.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintSwimmer() => Sprite.Paint(Swimmer, 512, () => Group("", 0, 0, 500, 500, Pic("🏊🏻", 0, 0, 780)));

    // A head as one sees it who stands behind it.
    const string FromBehind = "mouse's head from behind";

    /// <summary>
    /// The order does the work: whiskers, ears, and the head over both. The whiskers run right
    /// across from -196 to 206, but the head covers -164 to 174, so only 32 of them stick out on
    /// each side.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFromBehind() => Sprite.Paint(FromBehind, 512, () => Group("", 0, 0, 500, 500,
        Stroke("M -196 6 L 206 46 M -196 46 L 206 6", 6, "#4A4468"),
        Oval(-93, 98, 160, 204, "#EAE2F5", "#A08DCB"),
        Oval(161, 94, 182, 204, "#EAE2F5", "#A08DCB"),
        Oval(5, -24, 338, 284, "#F3EDFC", "#7A66B0")));

    /// <summary>
    /// The head is handed over with no place and no size of its own, so it relies on the two
    /// numbers that Behind gets with it. It therefore follows the mouse for every x, y and size.
    /// </summary>
    static Node MouseFromBehind(float x, Pose pose, float size, float y) => Friend("mouse", x, pose, size, y).Dressed(front: "🎒").Behind(Pic(FromBehind, 0, 0, 0), 0, 1.5f);

    // Vet and dentist wear other clothes than the doctor.
    static Node Vet(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend("👨🏻‍🦱", x, pose, size, y, holds).Dressed("#4FB58E", "#3E6F78", Paw);

    /// <summary>
    /// The mask has size 0 here, as the head has in MouseFromBehind, and gets its place and size
    /// from the numbers beside it. Without holds, null is passed on to Friend and the hands stay
    /// empty.
    /// </summary>
    static Node Dentist(float x, Pose pose, float size, float y, Sprite? holds = null) =>
        Friend("👩🏻", x, pose, size, y, holds).Dressed("#7CC8F5", "#4F8FC4").Behind(Pic(Mask, 0, 0, 0), .27f, .6f);

    /// <summary>
    /// White, pupil and gleam have to keep this order, as each lies on the one before. The pupil
    /// sits 10 to the right of the middle in both eyes, so that they look the same way. Paint calls
    /// it with -66 and 66: the whites then span 18 to 114 on either side, which leaves 36 between
    /// them.
    /// </summary>
    static Node[] Eye(float x) => [Oval(x, 20, 96, 112, Color.White), Oval(x + 10, 14, 44, 56, "#3B2F5C"), Oval(x + 18, 26, 15, 18, Color.White)];

    // The sun rises, it rains, and the lamps are lit: the parcel is on its way until the next morning.
    public Node V0() => Test(
            () => At(Mood.Evening, Buildings()),
            People,
            Table,
            () => At(Mood.Rain, Prices()),
            () => At(Mood.Rain, IsItTrue()),
            Way,
            Signs,
            () => At(Mood.Evening, Answers()),
            () => At(Mood.Night, Station()),
            () => At(Mood.Night, Calls()),
            () => At(Mood.Night, Tools()),
            Opposites,
            () => At(Mood.Evening, Pointing()))
        .Ends(
            ("mouse surprised", "The parcel is opening! Who is in there?", Page(Place.LivingRoom, Mood.Evening,
                Pic(Ajar, 330, -150, 620).Wobbles(9, .2f).Wobbles(9, .9f).Wobbles(9, 1.6f),
                Friend("mouse", -430, Pose.Head, 1.9f, -430))),
            ("🐭 happy", "Surprise! It's me, your cousin! The train is so expensive.", Page(Place.LivingRoom, Mood.Evening,
                // Everybody who was asked on the way has come.
                Friend("grandma", -810, Pose.Clap, .9f, -230),
                Friend("bear", -435, Pose.Laugh, .85f, -170),
                Friend("fox", 455, Pose.Clap, .85f, -170),
                Friend("owl", 780, Pose.Laugh, 1, -230),
                // She stands in it up to her waist.
                Box(0, -110, 620, 130, 10, "#8A5F38"),
                Friend(Cousin, 0, Pose.Jump, 1.55f, -390, wears: "👒"),
                Box(0, -290, 660, 380, 24, "#E9BE86", "#C98F55"),
                Box(0, -290, 80, 380, 0, "#E5657E", "#C9425E"),
                Box(-370, -140, 230, 60, 14, "#F4D3A3", "#E0AE74").Turned(28),
                Box(370, -140, 230, 60, 14, "#F4D3A3", "#E0AE74").Turned(-28),
                Panel("label", 0, -250, 440, 140, Color.White, Text("Mouse", 110, 0, 0, 420, 130, weight: 800)).Turned(-4),
                Friend("mouse", -640, Pose.Cheer, .95f, -470),
                Friend("🐓", 640, Pose.Cheer, .7f, -470))));

    /// <summary>
    /// Changes the tree it is given and returns that same tree, so it can be used within an
    /// expression. A page that has chosen an hour of its own keeps it: in IsItTrue the market gets
    /// the rain, while the bedroom stays at Mood.Night. A page can't insist on Mood.Day, because
    /// that is what counts as not chosen.
    /// </summary>
    static Node At(Mood hour, Node questions)
    {
        // Where is lazy, so each backdrop is tested just before it is changed. After the first
        // call none is left at Mood.Day, unless hour is Mood.Day itself, and a second call with
        // another hour would then change nothing.
        foreach (var place in questions.AllBelow<Backdrop>().Where(place => place.Mood == Mood.Day)) place.Mood = hour;
        return questions;
    }

    // It can't stand still.
    static Node Hops(float x, float y, float size, string does = Parcel) => Pic(does, x, y, size).Bobs(0, size * .12f, .3f).Bobs(0, size * .12f, 1.1f);

    /// <summary>
    /// All measures are shares of size, so it keeps its looks at any scale: for 600 the shoes are
    /// 276 large, 132 to each side and 300 below the middle. The parcel comes last and covers their
    /// tops. As one node, the three can be sent off with a single Moves, as Prices and IsItTrue do.
    /// </summary>
    static Node RunsOff(float x, float y, float size) => AsOne(
        Pic("👟", x - size * .22f, y - size * .5f, size * .46f),
        Pic("👟", x + size * .22f, y - size * .5f, size * .46f),
        Pic(Parcel, x, y, size).Floating());

    // The parcel goes into the right one, and one looks in.
    static Node Buildings()
    {
        // The keys are the words that the questions use, and also the names of the spots. Asks
        // looks up right and others in here, so a word without an entry throws as soon as the page
        // is built.
        Dictionary<string, Sprite> houses = new()
        {
            ["post office"] = PostOffice,
            ["shop"] = Shop,
            ["library"] = Library,
            ["bank"] = Bank,
            ["cinema"] = Cinema,
            ["hospital"] = Clinic,
            ["museum"] = "museum with a mammoth",
        };
        // Counts the questions while they are built, and gives Among 0 to 4 in the order in which
        // they are written. Moving a question therefore changes its number. The houses stand at (i
        // - 1) * 635, which is -635, 0 and 635. With spots 620 wide, 15 stay free between two
        // neighbours, so a fourth house would need other measures.
        var asked = 0;
        // Three of them stand in a street at a time.
        (string, string, Node) Asks(string line, string right, string[] others, Place where, Node inside) => (line, right, Page(where,
        [
            // In the first light.
            Flat("pavement", 0, -330, 1960, 110, "#E2C6CC", 0),
            Flat("road", 0, -465, 1960, 170, "#8B7DA0", 0),
            .. Among(right, asked++, others).Select((house, i) => Spot(house, (i - 1) * 635, 30, 620, 740, House(houses[house], (i - 1) * 635, house == "shop" ? 620 : 690, -360).Floating(), [])),
            LeadsTo(inside),
        ]));
        // The arguments are evaluated from top to bottom before LooksOn runs, and the counter
        // relies on that. In the first scene the stamps come at .1, .3, .5, .7 and .9 seconds. The
        // parcel is at (400, -90) with size 680, and its right eye is drawn at (66, 20) of 500,
        // which gives about (490, -63). That is where the last stamp goes, so move it together
        // with the parcel.
        return new TestOneTapPart2().LooksOn(
                Asks("You can buy stamps here.", "post office", ["bank", "cinema"], Place.Hills, View(Place.Street, 1.3f, 0, 60,
                    Pic(PostOffice, -420, 60, 960).Floating(),
                    Pic(Parcel, 400, -90, 680),
                    // The last one lands on its eye.
                    AsOne(new[] { (210, -250), (570, -260), (230, 100), (590, 90), (490, -60) }.Select((at, i) => Pic("stamp 🌷", at.Item1, at.Item2, 190).Comes(.1f + i * .2f))))),
                Asks("They have X-rays and a lot of beds.", "hospital", ["shop", "museum"], Place.Park, View(Place.Hospital, 1.3f, 0, 60,
                    Friend("mouse", -640, Pose.Head, 1.6f, -430),
                    Pic(Parcel, -170, -190, 470),
                    // Somebody in there has a hat, and likes cheese.
                    Panel("plate", 480, 10, 760, 780, "#2A4068",
                        Pic(Parcel, 0, -20, 740).Lit("#8FC0F5"),
                        Pic("👒", 0, 170, 330).Lit("#9CC4F0"),
                        Pic("🧀", 0, -210, 260).Lit("#9CC4F0")))),
                Asks("You can borrow books here.", "library", ["post office", "hospital"], Place.Garden, View(Place.Library, 1.3f, 0, 60,
                    Pic(Parcel, -360, -60, 720),
                    Pic("round glasses", -360, -30, 480),
                    // It holds its book upside down.
                    Pic("📖", -360, -290, 400).Floating().Turned(180).Wobbles(4, .4f),
                    Friend("owl", 430, Pose.Read, 1.5f, -430))),
                Asks("There's a mammoth in the first room.", "museum", ["cinema", "library"], Place.Mountains, View(Place.Museum, 1.3f, 0, 60,
                    AsOne(Pic(Parcel, 80, 130, 350), Pic("🦣", -100, -100, 740)).Wobbles(3, .3f).Wobbles(3, 1),
                    Friend("mouse", 640, Pose.Head, 1.6f, -430))),
                Asks("It's dark, and the film is starting.", "cinema", ["bank", "shop"], Place.Meadow, View(Place.Theatre, Mood.Night, 1.1f, 0, 0,
                    Panel("screen", 0, 150, 1150, 600, "#EAF4FF", Pic("🧀", 0, 40, 480)),
                    Pic(Parcel, -480, -170, 500),
                    Pic("🍿", -480, -310, 230),
                    Friend("bear", 480, Pose.Eat, 1.3f, -430, "🍿").Feels(Feeling.Yummy))))
            .Opens(
                ("mouse surprised", "Good morning! There's a parcel at my door.", Page(Place.Street,
                    Pic("scenery/cottage", -430, 30, 900),
                    Hops(560, -190, 480),
                    Friend("🐓", 560, Pose.Cheer, .75f, 40).Floating(),
                    Friend("mouse", 130, Pose.Head, 1.7f, -430))),
                ("mouse worried", "I can't read the name, and it has eyes! Whose parcel is it?", View(Place.Street, 1.4f, 0, 60,
                    Hops(260, -70, 820),
                    // Rain has been on the ink.
                    Panel("label", 260, -255, 520, 150, Color.White,
                        [Text("M", 130, -170, 0, 150, 160, weight: 800), .. SideBySide(3, 110).Select((x, i) => Oval(x + 60, i % 2 * 20 - 10, 130, 80 + i % 2 * 20, "#7FA6D9"))]).Turned(-4),
                    Friend("mouse", -560, Pose.Think, 2, -470))),
                ("fox happy", "Let's go into town and ask. Which building is it?", Page(Place.Street,
                    Friend("fox", -430, Pose.Carry, 1.4f, -430, Parcel),
                    Friend("mouse", 330, Pose.PointUp, 1.7f, -430))));
    }

    // Each is at work, and the parcel needs everybody's help.
    static Node People()
    {
        // People stand wide apart, at -640, 0 and 640, and their spots are 580 wide, so 60 stay
        // free between them.
        const float size = 1.05f, wide = 640;
        // The key is the answer and the name of the spot. Where is used only for the scene after
        // the question, not for the place where they meet. Waits is a function because the same
        // person stands at another x each time, and because each call builds a new node: the vet,
        // for one, is in two questions, and they don't share one node.
        Dictionary<string, (Place Where, Func<float, Node> Waits)> people = new()
        {
            ["vet"] = (Place.Farm, x => Vet(x, Pose.Hold, size, Feet, "🐶")),
            ["mechanic"] = (Place.Street, x => Helpers.Helper(Helpers.Repairs, x, Pose.Hold, size, Feet)),
            ["waiter"] = (Place.Restaurant, x => Friend(Jobs.Waiter, x, Pose.Hold, size, Feet, "🍽️")),
            ["dentist"] = (Place.Hospital, x => Dentist(x, Pose.Hold, size, Feet, "dentists-mirror")),
            ["lifeguard"] = (Place.Beach, x => Helpers.Helper(Helpers.Swims, x, Pose.Hold, size, Feet)),
            ["gardener"] = (Place.Garden, x => Helpers.Helper(Helpers.Plants, x, Pose.Hold, size * .92f, Feet)),
        };
        // It is read twice in each question. Among gets the number from before the step, and the
        // parcel's side depends on the one after it: 1 is odd and puts it at -320, 2 puts it at
        // 320, and so on in turn. Both lie halfway between two people. This needs the people to
        // stay ahead of Hops in the list.
        var asked = 0;
        (string, string, Node) Asks(string line, string right, string[] others, Place meet, string does, params IEnumerable<IPiece?> helps) => (line, right, Page(meet,
        [
            .. Among(right, asked++, others).Select((name, i) => Spot(name, (i - 1) * wide, -90, 580, 640, people[name].Waits((i - 1) * wide), [])),
            Hops(asked % 2 == 0 ? wide / 2 : -wide / 2, -320, 250, does),
            LeadsTo(View(new(people[right].Where), 1.3f, 0, 60, helps)),
        ]));
        // The fifth argument is the parcel's look while the question is asked, and what follows it
        // makes up the scene of the help. At the dentist's the plain parcel is used, so its mouth
        // and teeth are laid over it at the same x of 330. The teeth are 68 wide at steps of 74,
        // which leaves gaps of 6, and they come after the dark mouth.
        return new TestOneTapPart2().LooksOn(
                // Cats like parcels with mice in them.
                Asks("He can help a sick cat.", "vet", ["waiter", "lifeguard"], Place.Park, Parcel,
                    Vet(-480, Pose.Explain, 1.3f, -430),
                    Pic(Parcel, 330, -170, 520).Trembles(.2f).Trembles(1.2f),
                    Friend("🐈", 330, Pose.Cheer, 1.05f, 40),
                    Pic("❤️", 540, 290, 160).Comes(.3f)),
                Asks("My tooth hurts!", "dentist", ["gardener", "mechanic"], Place.Hills, Parcel,
                    Dentist(-480, Pose.Hold, 1.3f, -430, "🪥"),
                    Pic(Parcel, 330, -60, 740),
                    Oval(330, -222, 400, 150, "#3B2A2A", "#241717"),
                    AsOne(SideBySide(4, 74).Select(x => Box(330 + x, -200, 68, 74, 16, Color.White))),
                    Pic("✨", 440, -190, 130).Comes(.4f)),
                // A square wheel is better than none.
                Asks("He fixes the number five bus.", "mechanic", ["vet", "lifeguard"], Place.Market, Parcel,
                    Pic("🚌", 300, 40, 1000).Floating(),
                    Panel("sign", 340, 330, 180, 140, Color.White, Text("5", 125, 0, 0, 170, 135, weight: 800)),
                    Pic(Parcel, 66, -275, 290).Trembles(.2f).Trembles(1.2f),
                    Helpers.Helper(Helpers.Repairs, -560, Pose.Hold, 1.25f, -430, "flat-tyre")),
                Asks("The waves are high, and Jun is far out.", "lifeguard", ["dentist", "waiter"], Place.Playground, Speaks,
                    Pic("🌊", 700, -50, 620),
                    AsOne(Friend("jun", 200, Pose.Cheer, .7f, 15, wears: "rubber-duck").Floating(), Pic(Parcel, 200, -150, 420).Floating()).Moves(-60, 0, .1f, 1.6f),
                    Helpers.Helper(Helpers.Swims, -430, Pose.Cheer, 1.3f, -560).Floating(),
                    Flat("wave", 0, -420, 1960, 380, "#3FA3E8", 0)),
                Asks("Can we order, please?", "waiter", ["mechanic", "gardener"], Place.Street, Licks,
                    Friend(Jobs.Waiter, -480, Pose.Hold, 1.3f, -430, Drinks.Menu),
                    Pic(Licks, 500, 90, 540),
                    Kit.Table(380, -430, 1000, 270),
                    Pic("🍝", 110, -60, 270).Comes(.3f)))
            .Opens(("mouse worried", "Excuse me! Is this your parcel? No? Then who can help?", Page(Place.Park,
                Friend("mouse", -560, Pose.Beg, 1.7f, -430),
                Hops(-60, -210, 430),
                Helpers.Helper(Helpers.Swims, 560, Pose.Shrug, 1.1f, -430))));
    }

    // What is ordered comes onto the table, whatever end of it the card is dropped on.
    static Node Table()
    {
        // The table's edge is at top, and guests stand 220 lower, at -390, so that the edge hides
        // their lower part. The place of a dish in the list below is its number: One and Other in
        // the orders count on it, and so do the letters of the cards. A dish that is put in
        // between shifts all of them.
        const float top = -170, behind = top - 220;
        (string Name, Sprite Picture)[] dishes =
        [
            ("fried rice", "fried-rice"),
            ("soup", "soup"),
            ("honey", "🍯"),
            ("dumplings", "🥟"),
            ("tea", "tea"),
            ("lemonade", "lemonade"),
            ("butter", "🧈"),
            ("dessert", "🍨"),
        ];
        // Somebody else at their table is quicker.
        (string Line, int One, int Other, Place Place, string[] Guests, Node[] Ends)[] orders =
            [
                ("Fried rice and tea, please!", 0, 4, Place.Restaurant, ["panda"],
                    [Friend("panda", -480, Pose.Drink, 1.4f, behind, "tea"), Pic(Licks, 480, 100, 560), Pic("fried-rice", 80, -50, 350).Floating().Wobbles(6, .2f)]),
                // The soup is just warm enough for a bath.
                ("Can I have soup and a lemonade?", 1, 5, Place.Beach, ["fox"],
                    [Friend("fox", -480, Pose.Drink, 1.3f, behind, "lemonade").Feels(Feeling.Surprised),
                        Pic("rubber-duck", 350, 230, 300).Bobs(0, 30, .2f).Bobs(0, 30, 1), Pic("soup", 350, 20, 620).Floating()]),
                ("We need a jar of honey and some butter.", 2, 6, Place.Garden, ["bear", "pip"],
                    [Friend("bear", -600, Pose.Beg, 1.4f, behind).Feels(Feeling.Sad), Pic("🍯", 0, 40, 480), Friend("pip", 640, Pose.Hold, 1.4f, behind, "🧈"),
                        AsOne(new[] { (-250, 260), (20, 330), (260, 210) }.Select(at => Pic("🐝", at.Item1, at.Item2, 170).Bobs(0, 30, .2f).Bobs(0, 30, 1)))]),
                ("Dumplings for me, and a dessert for him!", 3, 7, Place.Street, ["mei", "jun"],
                    [Friend("mei", -620, Pose.Eat, 1.4f, behind, "🥟"), Pic(Licks, 0, 130, 540), Pic("🍨", 0, -100, 250).Wobbles(6, .2f),
                        Friend("jun", 620, Pose.Head, 1.4f, behind).Feels(Feeling.Surprised)]),
            ];
        // Each order asks for two dishes, so trueMaxCount is 2 and two problems are made for each
        // order. With isRelated, the part works with the groups that _relatedParent gets below.
        var part = new C6_L25_V3 { dragMode = ITemDragDropMode.SlotItemShow, trueMaxCount = 2, isRelated = true, correctDelay = 1.8f };
        // An answer is the letter of a card, a comma and the slot. The first order wants 0 and 4
        // and gives "a,t" and "e,t". The two of one order have to stay next to each other. Without
        // the cast to char, the sum would be printed as a number, 97 instead of a.
        part.problems = [.. orders.SelectMany(o => new[] { o.One, o.Other }).Select(dish => new Question { _answer = $"{(char)('a' + dish)},t" })];
        // The letters come from the same counting as in the answers: dish 0 is a, dish 7 is h.
        part.dragItems = [.. dishes.Select((d, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = d.Picture })];
        // Runs parallel to dragItems: the card at one index has to show the picture of the item at
        // the same index. Only the names differ, as the nodes are numbered and not lettered.
        part.dragItemList = [.. dishes.Select((d, i) => DragCard($"{i}", 350, 350, d.Picture))];
        // They stand on a shelf of their own, without cards.
        foreach (var dish in part.dragItemList)
        {
            // The back stays there and is only made invisible, together with its shadow. A card
            // without a Shape on its back would throw here.
            var back = dish["back"].Get<Shape>()!;
            (back.Color, back.Shadow) = (Color.Clear, 0);
            // With no frame to be seen, the picture may take the whole face.
            dish["face"]["Image"].Fill();
        }
        // There is a single slot for all dishes, and it is invisible. It spans 1800 by 500, from y
        // = -110 to 390, which is why a card may be dropped anywhere along the table. Its letter t
        // has to be the one after the comma in the answers.
        var table = Group("table", 0, 140, 1800, 500, new Shape { Color = Color.Clear });
        (part.slotItems, part.slotItemList) = ([new() { _identifier = "t" }], [table]);
        // Holds one group for each order, in the order of the lines that Asked gets. Each group
        // has all eight dishes in the order of the cards, though two are wanted. The one at index
        // One goes to -150 and all others to 150, so the wanted two never cover each other: fried
        // rice is on the left, tea on the right. A second guest sits at 560, so the parcel comes
        // only if there is a single one.
        part._relatedParent = Group("orders",
            0, 0, 0, 0,
            orders.Select(o => Later(Group(o.Line,
                0, 0, 0, 0,
                [
                    Landscape(new(o.Place), 1.3f, 0, 60),
                    .. dishes.Select((d, i) => Later(Pic(d.Picture, i == o.One ? -150 : 150, top + 130, 290, new Springy()))),
                    .. o.Guests.Select((who, i) => Friend(who, i == 0 ? -560 : 560, Pose.Beg, 1.3f, behind).Feels(Feeling.Hungry)),
                    // Where a seat is free, somebody sits down at once.
                    o.Guests.Length == 1 ? Hops(560, top + 260, 480, Licks) : null,
                    LeadsTo(View(o.Place, 1.3f, 0, 60, o.Ends)),
                ]))));
        // Two orders that follow one another never share a place.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, SideBySide(4, 430).ElementAt(i / 4 * 2 + i % 2), -245))];
        // Eight cards share four places, by i / 4 * 2 + i % 2. Cards 0 to 7 get the places 0, 1,
        // 0, 1, 2, 3, 2, 3. The orders thus use places 0 and 2, then 1 and 3, and so on in turn.
        // The homes' own shapes are switched off, as the tray is drawn below them instead.
        foreach (var home in homes) home.Get<Shape>()!.Enabled = false;
        // The list runs from back to front: the edge follows the orders to cover the guests, and
        // the homes follow the tray so that the cards lie on it. AskedBy names the first guest of
        // each order, in the same order as the lines, and has to be changed along with them.
        return Asked(part,
                [.. orders.Select(o => o.Line)],
                [
                    new Backdrop(Place.Restaurant),
                    part._relatedParent,
                    TableEdge(top, "#F2647A"),
                    table,
                    // They lie on a tray.
                    Box(0, -365, 1840, 190, 95, "#FFFFFF", "#D5DEF2"),
                    .. homes,
                ])
            .AskedBy("panda", "fox", "bear", "mei")
            .Opens(("fox surprised", "Hey! The parcel is eating my dumplings! Waiter!", Page(Place.Restaurant,
                Friend("fox", -430, Pose.Head, 1.4f, -430),
                Kit.Table(330, -340, 1000, 240),
                Pic(Speaks, 520, 150, 460),
                Pic("🥟", 520, 40, 150).Wobbles(9, .3f).Wobbles(9, 1),
                Pic("🍽️", 100, -50, 330),
                Pic("🥟", 100, -20, 190))));
    }

    // The right price flies to what it belongs to, and the parcel has that at once.
    static Node Prices()
    {
        // On the table things stand at x.
        const float x = -600, top = -140, parcel = -330;
        // The middle is at -140 + 254 = 114 and half of the size is 270, so the lower edge is at
        // -156, a little below the table's top at -140. It can be static because x and top are
        // constants.
        static Node Thing(Sprite picture) => Pic(picture, x, top + 254, 540);
        // The small parcel is the x where it stands, the large Parcel is its picture. Other things
        // that belong to it use the same x, so that they meet it.
        static Node Has(string does = Parcel) => Pic(does, parcel, 20, 600).Floating();
        (int Price, Place Place, string Line, Node Thing, Node Then)[] things =
        [
            (30, Place.Street, "The trainers are thirty dollars.", AsOne(Pic("👟", x + 90, top + 190, 470), Pic("👟", x - 70, top + 130, 470)),
                AsOne(RunsOff(parcel, 20, 600), Pic("💦", 60, -310, 230)).Moves(-120, 0, .1f, 1.6f)),
            (15, Place.Market, "The purse is fifteen.", Thing("👛"),
                AsOne(Has(Speaks), Pic("🪙", parcel, -130, 170).Wobbles(9, .2f).Wobbles(9, 1), Pic("👛", -740, -230, 330))),
            // Love at first sight.
            (50, Place.Garden, "How much is the statue? It's fifty dollars!", Thing("🗿"),
                AsOne(Pic("🗿", -620, 10, 780), Pic("💋", -560, -30, 170).Comes(.3f), Pic(Licks, -100, -140, 440), Pic("❤️", -150, 250, 220).Comes(.2f))),
            // They have ears, so they get a carrot.
            (13, Place.Bedroom, "Thirteen for the slippers.", Thing("slippers"),
                AsOne(Has(), Pic("slippers", parcel, -250, 400).Floating(), Pic("🥕", -40, -290, 220)).Wobbles(3, .2f).Wobbles(3, .8f)),
            // It's raining.
            (40, Place.Beach, "These sandals are forty dollars.", Thing("sandals"),
                AsOne(Pic("sunshade", -640, 60, 720), Has(), Pic("🕶️", parcel, 45, 440).Comes(.2f), Pic("sandals", parcel, -270, 320))),
            (14, Place.Shop, "", AsOne(), AsOne()),
        ];
        // With isRelated, the part changes the shelf along with the question. The shelf is
        // assigned to _relatedParent further down, and both are needed.
        var part = new TestOneTapPart2 { isRelated = true };
        // Only the first five things are asked for. The sixth, at 14 dollars, has no line and
        // empty nodes, as it serves just as a wrong price. The same range is used for the
        // questions, so that scene and line keep the same index. The table reaches from -440 up to
        // -140, which is top.
        var shelf = Group("shelf", 0, 0, 0, 0, things[..5].Select(t => Later(Page(t.Place,
            Landscape(new(t.Place), 1.3f, 0, 60), Kit.Table(-295, -440, 1270, 300, "#FFD98A"), t.Thing, Hops(40, top + 190, 400), LeadsTo(View(t.Place, 1.3f, 0, 60, t.Then))))));
        // The shelf and the board come first, and the price tags are laid over them. All six
        // things get a tag, the asked and the unasked.
        var group = part.LooksFor(Place.Market, [shelf, Box(675, 25, 530, 740, 40, "#FFF1D6", "#F6DDB0")],
            [.. things.Select((t, i) =>
            {
                // Mixes the tags in a grid of two columns and three rows. As 5 and 6 have no
                // common divisor, i * 5 % 6 gives 0, 5, 4, 3, 2, 1, each cell once. The rest by 2
                // is the column, the half is the row: for i = 1 it is 5, so column 1 and row 2,
                // which is (795, -205). A seventh thing would get cell 0 again and lie on the
                // first.
                var (at, y) = (555 + i * 5 % 6 % 2 * 240, 255 - i * 5 % 6 / 2 * 230);
                // This is a function because two equal tags are needed below, and each call makes
                // a node of its own.
                Node Tag() => Panel("sign", at, y, 225, 180, Color.White, Text($"${t.Price}", 106, 0, 0, 215, 170, weight: 800));
                // The name has to be the same text as the answer in the questions, such as $30.
                // The first tag is the one at rest. The second starts at the same spot and flies
                // to (255, -235), which is the goal and not a distance, so all of them arrive at
                // one place.
                return Playing($"${t.Price}", at, y, 235, 210, Tag(), Tag().Moves(255, -235, .1f, .6f));
            })],
            [.. things[..5].Select(t => (t.Line, $"${t.Price}"))]);
        // The very nodes that were put on the page are handed over, not a second set, so that what
        // the part switches is what is seen.
        part._relatedParent = shelf;
        return group.Opens(("rabbit happy", "Welcome to my shop! How much is it? Listen to the numbers.", Page(Place.Market,
            Friend("rabbit", -430, Pose.Explain, 1.5f, -430),
            Hops(400, -170, 520),
            Panel("sign", 400, -330, 260, 150, Color.White, Text("$0", 120, 0, 0, 250, 140, weight: 800)).Turned(-8))));
    }

    /// <summary>
    /// Each question has a statement, whether it is true, the sentence that explains it, and a page
    /// whose LeadsTo shows the proof. The sentence has to agree with the truth value, as nothing
    /// here compares them.
    /// </summary>
    static Node IsItTrue()
    {
        // It is kept in a variable because it is needed twice: Behind puts it on the bear, and
        // Instead has to be given that same node to replace it. Its own size is 0, as Behind gets
        // the numbers for it.
        var hat = Pic("🎩", 0, 0, 0);
        // The mouse is named for Instead, too. The one that falls has the same x, size and y, so
        // that it seems to be the same mouse. The owl is not replaced and sleeps on while the
        // parcel leaves.
        var (owl, mouse) = (Friend("owl", -300, Pose.SleepInBed, 1.6f, -430), Friend("mouse", -560, Pose.Point, 1.7f, -430).FacingRight());
        // Moves gets the goal. The parcel at (400, -235) has size 360 and its mouth is drawn at
        // -122 of 500, so the mouth is near y = -323, and the apple flies to (400, -325). The hat
        // moves and grows within the same time, to 130 * 1.4 = 182, and so arrives at full size.
        // In the opening, the tail starts at x = 320, inside the parcel, whose side is at 352. It
        // is listed first, so that the parcel hides its root.
        return TestYesNo(
            ("The shop is closed. Is that right?", true, "Look at the red sign. It's closed.", Page(Place.Street,
                Pic("shop-door-closed", -230, 0, 860).Floating(),
                LeadsTo(Friend("fox", 330, Pose.Shrug, 1, -430).Feels(Feeling.Sad)))),
            ("This basket is empty.", false, "No, it's full of apples.", Page(Place.Market,
                Pic("basket-of-apples", -230, -80, 820),
                LeadsTo(Pic(Speaks, 400, -235, 360), Pic("🍎", -230, 230, 120).Moves(400, -325, .1f, .8f)))),
            ("The hat is too small.", true, "Yes, it's much too small for Bear.", Page(Place.Shop,
                Friend("bear", -230, Pose.Shrug, 1.2f, -470).Behind(hat, -.49f, .32f),
                // It fits somebody else.
                LeadsTo(new Instead { of = hat }, Pic(Parcel, 330, -275, 280), Pic("🎩", -230, 290, 130).Moves(330, -100, .1f, .8f).Grows(1.4f, .1f, .8f)))),
            ("It's very noisy here.", false, "No, it's quiet. Owl is asleep.", Page(Place.Bedroom, Mood.Night,
                owl,
                LeadsTo(Pic("💤", 60, 290, 230).Comes(.1f), RunsOff(330, -230, 340).Moves(60, 0, .2f, 1.6f)))),
            ("It's cheap.", false, "Nine thousand dollars? It's expensive!", Page(Place.Museum, Mood.Night,
                Glow(60, 90),
                mouse,
                Box(60, -350, 560, 330, 20, "#FFFFFF", "#D5DEF2"),
                Oval(60, -180, 500, 110, "#F08AA0", "#C9425E"),
                Pic("💎", 60, 90, 560).Shining(),
                Panel("sign", 60, -310, 460, 150, Color.White, Text("$9000", 130, 0, 0, 450, 160, weight: 800)),
                LeadsTo(new Instead { of = mouse }, Friend("mouse", -560, Pose.Fall, 1.7f, -430)))))
            .Opens(("🐭", "Squeak! Let me out!", Page(Place.Street,
                    // A tail looks out of it.
                    Cord("#E9A7BB", 34, Enumerable.Range(0, 25).Select(i => new Vector2(320 + i * 11 + 30 * MathF.Sin(i / 4f), i * i * .6f - 350))),
                    Pic(Speaks, 0, -90, 800).Wobbles(5, .2f).Wobbles(5, 1))),
                ("mouse surprised", "It can talk! Now listen to me. Is it true? Say yes or no.", Page(Place.Street,
                    Friend("mouse", -430, Pose.Head, 1.9f, -430),
                    Hops(400, -170, 520, Speaks))));
    }
}
