/*
 * Builds the pages of a lesson about warm clothes, V1 to V8, each as a tree of nodes with the data
 * its game needs. The game pages fill a part with texts, voices and problems, give it drop places
 * and cards, and then return the scene that holds them. Problems find their targets by name, so a
 * word in a problem has to match the name of a card, slot or spot. The table of clothes and the
 * small dressing helpers are shared between pages, and several pages also rely on its order or its
 * length of seven.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Warm clothes, and a train into the snow.</summary>
public sealed class C2_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Boots on, all aboard!", "👢");

    /// <summary>
    /// Position counts: the first is the station of V1, the fourth the hills of V4, the seventh the
    /// camp of V7. Moving a page means moving its place as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Station,
        Place.Snow,
        Place.Station,
        Place.Hills,
        Place.Snow,
        Place.LivingRoom,
        Place.CampSite,
        Place.Snow,
    ];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// V1 and V4 use this table by position, and V6 looks things up by name. Seven is built into
    /// V1's columns and card order and matches the seven wagons of V4, so an eighth thing needs
    /// changes there too.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] clothes =
    [
        ("cap", "🧢"),
        ("coat", "🧥"),
        ("scarf", "🧣"),
        ("gloves", "🧤"),
        ("boots", "👢"),
        ("shoes", "👟"),
        ("shorts", "🩳"),
    ];

    /// <summary>
    /// Words ending in s go without an article: "cap" gives "a cap", but "boots" stays "boots".
    /// </summary>
    static string It(string name) => name.EndsWith('s') ? name : $"a {name}";

    static Node Station(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Station, Mood.Snow), with);

    static Node Warm(Node pip) => pip.Wears(Clothes.Coat | Clothes.Scarf);

    /// <summary>
    /// The boots, gloves and shorts are named in one set, because the calls to Wears on these pages
    /// list the whole outfit each time. The cap is not part of it and is given to Fox separately.
    /// </summary>
    static Node InShorts(Node fox) => fox.Wears(Clothes.Gloves | Clothes.Boots | Clothes.Shorts).Feels(Feeling.Proud);

    /// <summary>
    /// Six spoken lines go with the six station pages below, one to one. The suitcase page comes
    /// after them, at index 6, which is also the value of introEndNo, so a new line needs a new
    /// station page.
    /// </summary>
    public Node V1()
    {
        (string Who, string Line)[] lines =
        [
            ("pip", "All aboard! The train goes to the snow!"),
            ("pip", "It's cold there. I have a coat and a scarf."),
            ("fox", "I have a cap. I have gloves, too!"),
            ("pip", "Put on your boots, Fox! Not your shoes!"),
            ("fox", "And look! I have my shorts!"),
            ("pip", "Shorts? In the snow? Oh, Fox!"),
        ];
        var part = new C2_L01_V1
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            introEndNo = lines.Length,
            contentList = [.. lines.Select(l => l.Line)],
            clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))],
            problems = [.. clothes.Select(c => Ask($"Pack the {c.Name}.", $"{c.Name},{c.Name}"))],
        };
        // Seven columns that serve twice: the outlines stand in them at y 200 and the cards at y
        // -205.
        float[] places = [.. SideBySide(7, 248)];
        // Each outline bears the name of its thing, since the problems above ask for pairs such as
        // "cap,cap". The coloured picture under "right" is put in with Later, so at first the
        // shadow is what shows.
        var outlines = clothes.Select((c, i) => Group(c.Name, places[i], 200, 225, 270,
            Group("outline", 0, 0, 225, 270,
                new Shape { Color = Color.White.Fade(.55f), Radius = 44, Border = 8, BorderColor = "#B98A5E" },
                ShadowOf(c.Picture, 175)),
            Later("right", Group("", 0, 0, 225, 270, new PopUp(), Pic(c.Picture, 0, 0, 220))))).ToArray();
        PlacesFor(part, outlines);
        // Card i shows clothes[order[i]], so the row reads boots, cap, shorts, scarf, shoes, coat,
        // gloves. Each index from 0 to 6 must appear once. No number stands at its own position,
        // so no card lies straight below its own outline.
        int[] order = [4, 0, 6, 2, 5, 1, 3];
        // Times within a page belong together. On the fourth page Fox loses his shoes at 1.2, as
        // the loose shoe appears. It flies up until 1.8 and down until 2.4, when his boots come
        // on. On the sixth the snow falls from 1.6 for .4, and at 2 the pop sounds and Fox stands
        // up surprised. Change one of these and its partners must follow.
        return Scene(part,
            Station(
                Friend("fox", -1500, Pose.Carry, 1.1f, holds: "🎒").Walks(-480),
                Friend("pip", -1150, Pose.Wave, 1.15f).Walks(180).Does(Pose.Shout, 3.2f).Sounds("tune@flute:E5+G5:0.3 - E5+G5:0.8", .4f)),
            Station(
                Friend("pip", -80, size: 1.3f).Feels(Feeling.Worried).Trembles()
                    .Wears(Clothes.Coat, 2.2f).Does(Pose.Cheer, 2.2f).Feels(Feeling.Happy, 2.2f).Wears(Clothes.Coat | Clothes.Scarf, 3.2f),
                Friend("fox", 560, Pose.Clap)),
            Station(
                Warm(Friend("pip", -480, Pose.Clap, 1.1f)),
                Pic("🧢", 260, 480, 230).Moves(260, 330, .2f, .6f).Leaves(.8f),
                Friend("fox", 260, Pose.PointUp, 1.2f).Wears("🧢", .8f).Wears(Clothes.Gloves, 2.4f).Does(Pose.Wave, 2.4f).Feels(Feeling.Proud, 2.4f)),
            Station(
                Warm(Friend("pip", -480, Pose.Point, 1.1f)),
                Friend("fox", 260, Pose.Toes, 1.2f, wears: "🧢").Wears(Clothes.Gloves | Clothes.Shoes).Feels(Feeling.Effort)
                    .Wears(Clothes.Gloves, 1.2f).Wears(Clothes.Gloves | Clothes.Boots, 2.4f).Does(Pose.Cheer, 2.8f).Feels(Feeling.Happy, 2.8f),
                Pic("👟", 200, -250, 150).Comes(1.2f).Moves(560, 330, 1.2f, .6f).Turns(-300, 1.2f, 1.2f).Moves(800, -280, 1.8f, .6f)),
            Station(
                Warm(Friend("pip", -480, Pose.Eyes, 1.1f)).Feels(Feeling.Surprised),
                InShorts(Friend("fox", 260, Pose.Dance, 1.3f, wears: "🧢"))),
            Station(
                Warm(Friend("pip", -480, Pose.Head, 1.15f)).Feels(Feeling.Laughs),
                InShorts(Friend("fox", 260, Pose.Bow, 1.2f, wears: "🧢")).Does(Pose.Stand, 2).Feels(Feeling.Surprised, 2),
                Group("snow", 260, 760, 0, 0,
                    Oval(0, 0, 330, 130, Color.White, "#DCEBF9"),
                    Oval(-70, 40, 190, 110, Color.White),
                    Oval(70, 45, 170, 100, Color.White)).Moves(260, 330, 1.6f, .4f).Sounds("fx:pop", 2)),
            Later(Page(Place.Bedroom,
                Group("handle", 0, 385, 340, 130, new Shape { Color = Color.Clear, Radius = 50, Border = 34, BorderColor = "#9A6238" }),
                Panel("suitcase", 0, 200, 1800, 360, "#D9985B", Panel("inside", 0, 0, 1740, 300, "#FFE9C2")),
                CardsToDrag(part, [.. order.Select(i => clothes[i])], 205, i => new(places[i], -205)),
                Group("outlines", 0, 0, 0, 0, outlines))));
    }

    // The wind has blown everything over the snow. But something is in it, or under it.
    public Node V2()
    {
        // These small functions make a new node at each call, because a thing is needed at rest
        // and again in its moving scene. Both then start from the same spot and size, with no jump
        // between them.
        static Node Cap() => Pic("🧢", -700, 235, 270);
        static Node Coat() => Pic("🧥", 250, 125, 290);
        static Node Scarf() => Pic("🧣", -290, -15, 290);
        // The two gloves lean 14 degrees towards opposite sides at 405 and 555, on either side of
        // 480, the middle of their Playing entry.
        static Node Glove(float x, float turned) => Pic("🧤", x, -90, 170).Turned(turned);
        // Turned by 176 and 188, the boots stand nearly on their heads, with Drift lying over
        // their lower ends.
        static Node Boot(float x, float turned) => Pic("👢", x, -190, 210).Turned(turned);
        // Sledge and shorts share one group, so a single Bobs moves both.
        static Node Sledge() => Group("sledge", 755, -230, 0, 0, Pic("🛷", 0, -40, 320), Pic("🩳", 0, 60, 250));
        // Six words here and six Playing entries below, joined by name. Shoes are in the table of
        // clothes but have no part in this page.
        return HearAndTap(
        [
            new("cap", "🧢", "It's a cap.", "What do you put on your head?"),
            new("coat", "🧥", "It's a coat.", "It's big and warm. Where is the coat?"),
            new("scarf", "🧣", "It's a long scarf.", "What goes round your neck?"),
            new("gloves", "🧤", "I have two gloves.", "What do you put on your hands?"),
            new("boots", "👢", "I have boots for the snow.", "Where are my boots?"),
            new("shorts", "🩳", "Oh! I have my shorts, too!", "Fox, where are your shorts?"),
        ], Place.Snow).Living(
            Playing("cap", -700, 235, 270, 230, Cap(), Pic("🐦", -700, 215, 150).Bobs(0, 20, .2f), Cap().Bobs(0, 120, .1f)),
            Playing("coat", 250, 125, 270, 290, Coat(),
                Pic("🐭", 250, 190, 150).Moves(250, 285, .1f, .25f),
                Coat().Wobbles(9, .1f).Wobbles(9, .7f)),
            Playing("scarf", -290, -15, 290, 280, Scarf(),
                // It is much longer than anybody thinks.
                Tail(-475, -75).Comes(.1f).Wobbles(7, .3f),
                Scarf().Wobbles(8, .1f)),
            Playing("gloves", 480, -120, 270, 300,
                AsOne(Glove(405, 14), Glove(555, -14)),
                Glove(405, 14).Bobs(48, 20, .1f, .15f).Bobs(48, 20, .45f, .15f),
                Glove(555, -14).Bobs(-48, 20, .1f, .15f).Bobs(-48, 20, .45f, .15f)),
            Playing("boots", 70, -200, 290, 250,
                AsOne(Boot(5, 176), Boot(135, 188), Drift(70)),
                // Somebody is in them.
                Drift(70),
                Friend("fox", 70, Pose.Cheer, .62f, -310).Wears(Clothes.Boots).Comes(.1f)),
            Playing("shorts", 755, -180, 290, 300, Sledge(), Sledge().Bobs(-150, -20, .1f, .45f)))
            .Lying(Group("blown away", 0, 0, 0, 0,
                Pic("🌲", -700, -50, 640),
                Pic("scenery/oak snow", 250, 80, 640),
                Oval(-290, -215, 330, 290, Color.White, "#D5E6F5"),
                Oval(-290, -40, 240, 210, Color.White, "#DCEBF9"),
                Oval(-290, 120, 190, 170, Color.White, "#E3F0FB"),
                Oval(-325, 140, 20, 26, Color.Ink),
                Oval(-255, 140, 20, 26, Color.Ink),
                Pic("🥕", -290, 105, 70),
                Box(405, -225, 18, 160, 8, "#8A5A3C"),
                Box(555, -225, 18, 160, 8, "#8A5A3C")));

        // Used both at rest and in the moving scene, so the snow stays where it is when Fox comes
        // up. A local function may stand after the return, since its declaration is not a step
        // that runs.
        static Node Drift(float x) => Oval(x, -300, 320, 90, Color.White, "#DCEBF9");
    }

    // As much of a scarf again.
    static Node Tail(float x, float y) => Group("tail", x, y, 0, 0,
        Box(0, 0, 330, 66, 22, "#FF4A5E", "#D9233F"),
        Box(-160, 0, 44, 70, 12, "#C2237E"));

    /// <summary>
    /// V3 spells this name out inside its script, in "coat for three at 195 -205", and does not use
    /// the constant. If the name changes, the script has to change with it.
    /// </summary>
    const string Shared = "coat for three";

    /// <summary>
    /// Runs once as the module loads, which puts the picture under its name before V3 can call for
    /// it. The lapels and pockets mirror about x 0, while the two buttons sit to one side at 34.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Shared, 768, () => Group("", 0, 0, 900, 900,
        Cut("M -330 -190 C -420 -150 -430 0 -440 190 Q 0 250 440 190 C 430 0 420 -150 330 -190 Z", 30, "#F0CDA2", "#D3A777"),
        Box(0, -20, 10, 400, 4, "#A87B50"),
        Cut("M -330 -190 L -40 -190 L -130 -40 Z M 330 -190 L 40 -190 L 130 -40 Z", 16, "#C9996A"),
        Oval(34, 20, 34, 34, "#8A5A3C"),
        Oval(34, -90, 34, 34, "#8A5A3C"),
        Box(-270, -60, 130, 18, 9, "#A87B50"),
        Box(270, -60, 130, 18, 9, "#A87B50")));

    /// <summary>
    /// Each row holds the speaker with what he does, the line he says, and what the others and the
    /// things do meanwhile. Rows build on those before them: the boot placed in the first row turns
    /// in the second and third and goes in the fourth, and the scarf laid on Mouse there stays
    /// until the last. Rows therefore can't be swapped freely.
    /// </summary>
    public Node V3() => Dialogue(
        ("pip points wears scarf", "Look, snow! Put on your boots, Fox!",
            "👢 at 40 -155 size 1.7, mouse at 20 -330 size .75, fox surprised wears scarf, bear at 1250"),
        ("fox effort pulls at 👢", "My foot can't get in!", "👢 turns 10, pip worried"),
        ("mouse tired up 190", "This is my bed! Good night!", "👢 turns 0, fox surprised, pip surprised"),
        ("fox laughs wears boots without scarf", "Sorry, Mouse! Sleep in my scarf.", "👢 goes, mouse tired sleeps at 40 -300, 🧣 at 40 -275 size 1.1"),
        ("pip worried thinks", "And where is your coat?", "fox surprised"),
        ("fox scared", "Oh no! It's at home!", "🎒 at 20 140 turns 180, 🧦 at 20 -40 size .6"),
        ("bear happy wears coat 🧥 at 585", "I have two coats. Here you are!", "🎒 goes, 🧦 goes, fox happy"),
        ("fox laughs", "Thank you! It's a very big coat!",
            "coat for three at 195 -205 size 2.5, pip laughs at 10, mouse happy at 400 -130, 🧣 goes, bear laughs claps at 760")).In(Mood.Snow);

    /// <summary>
    /// One wagon is made for each colour, so this length must equal that of clothes for each thing
    /// to find a wagon.
    /// </summary>
    static readonly Color[] paints = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple, "#FF7FA8"];

    public Node V4()
    {
        const string line = "Load the train! Put one thing on each wagon.";
        var part = new C2_L01_V4
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            trainAudio = "tune@flute:E5+G5:0.4 -:0.2 E5+G5:1.2 -:0.4 C4:0.3 C4:0.3 C4:0.2 C4:0.2 C4:0.2 C4:0.2",
        };
        // Wagons stand 212 apart, from -440 to 832, behind the engine at -720. They are numbered
        // from 1, and the problem below takes their names from here.
        var wagons = paints.Select((paint, i) => Group($"wagon {i + 1}", -440 + i * 212, -190, 200, 330,
            Later(Pic("🧢", 0, 45, 180, new PopUp())),
            Group("body", 0, -65, 196, 130,
                new Shape { Color = paint.Lighter(.15f), Bottom = paint.Darker(.1f), Radius = 22 },
                Pill("band", 0, 26, 170, 16, Color.White.Fade(.6f))),
            Pill("wheel", -52, -135, 62, 62, "#3B4A66"), Pill("wheel", 52, -135, 62, 62, "#3B4A66"), Pill("hub", -52, -135, 24, 24, Color.Mist), Pill("hub", 52, -135, 24, 24, Color.Mist))).ToArray();
        PlacesFor(part, wagons);
        // A single problem covers the whole train, with the seven things before the comma and the
        // wagons after it, where V1 has one problem for each thing.
        part.problems = [Ask(line, $"{string.Join(' ', clothes.Select(c => c.Name))},{string.Join(' ', wagons.Select(w => w.Name))}")];
        // Seven cards 245 apart run from -735 to 735, so the row is centred.
        var things = CardsToDrag(part, clothes, 205, i => new(-735 + i * 245, 255));
        foreach (var card in part.dragItems) card._rightaudio = Spoken(
            card._rightdescription = $"I have {It(card._identifier)}.",
            part.dragItems.Index().First(c => c.Item == card).Index % 2 == 0 ? "pip" : "fox");
        part.cloudObj = Group("clouds", -700, 60, 0, 0,
            Big("☁️", -60, 60, 260),
            Big("☁️", 130, 150, 320),
            Big("☁️", 350, 90, 240),
            Big("💨", -200, -150, 260));
        // Engine and wagons share one group, so that one track can pull them away together. The
        // track below finds the group by the name "train".
        var train = Group("train", 0, 0, World.Width, World.Height, [Pic("🚂", -720, -170, 370), .. wagons]);
        // The train gathers speed to the left: 60 in the first second, 540 in the next, then 1000
        // a second until 3.8. The last wagon starts at 832 and ends at -1568, well past the rail's
        // left end at -980. Length has to reach the last key of the track.
        part.trainAnim = new Animator
        {
            First = "-",
            Motions = [new() { Name = "leaves", Length = 3.8f, Tracks = [Track.Of("train", Moves.X, (0, 0), (1, -60), (2, -600), (3.8f, -2400))] }],
        };
        return Scene(part,
            new Backdrop(Place.Hills, Mood.Snow),
            Pill("rail", 0, -345, 1960, 16, "#6E7A8C"),
            things,
            new Node("railway") { With = { train, part.trainAnim } }.Fill(),
            part.cloudObj);
    }

    public Node V5()
    {
        (string Who, string Line, string Answer, string Glad)[] friends =
        [
            ("rabbit", "Brr! My long ears are cold!", "cap", "I have a cap! My ears are warm!"),
            ("panda", "Brr! My hands are cold!", "gloves", "I have gloves! Now I can throw snow!"),
            ("owl", "Brr! My neck is cold!", "scarf", "I have a scarf! What a lovely scarf!"),
            ("mouse", "Brr! My feet are cold and wet!", "boots", "I have boots! Hop, hop, hop!"),
            ("bear", "Brr! I'm cold, and I need something big!", "coat", "I have a coat! Come in, Mouse!"),
            ("fox", "I'm not cold! My legs are too warm.", "shorts", "I have my shorts! Who wants to run, too?"),
        ];
        // rData follows the order of friends, as do the problems further down, so the glad line at
        // i belongs to the question at i.
        var part = new C2_L01_V5
        {
            initguide = "It's so cold! Can you help my friends?",
            rData = [.. friends.Select(f => new C2_L01_V5_RightData { str = f.Glad, aClip = Spoken(f.Glad, f.Who) })],
        };
        // Reads the guide back from the part, so it must come after the initializer that sets it.
        part.init_Clip = Spoken(part.initguide);
        // The opening with Pip takes index 0, which moves the friends up by one: Rabbit is first
        // in the table but stands at index 1 here. They are put in with Later, and the opening is
        // not.
        part.objs =
        [
            Group("opening", 0, 0, 0, 0, Friend("pip", -730, Pose.Wave).Wears(Clothes.Scarf)),
            .. friends.Select(f => Later(Group(f.Who, 0, 0, 0, 0, Cold(f.Who), TooLarge(f.Who)))),
        ];
        // Snowmen need no warm clothes.
        var scene = part.LooksFor(Place.Snow, [.. part.objs],
        [
            Snowman("cap", -330, -50, .98f, () => [Pic("🧢", 0, 372, 210)]),
            Snowman("coat", 160, -50, 1, () => [Pic("🧥", 0, 95, 330)]),
            Snowman("shorts", 650, -50, .95f, () => [Pic("🩳", 0, 45, 250)]),
            Snowman("scarf", -110, -335, 1, () => [Pic("🧣", 0, 115, 240)]),
            Snowman("gloves", 380, -335, .98f, () => [Pic("🧤", -165, 225, 130), Pic("🧤", 165, 225, 130)]),
            Snowman("boots", 805, -335, .95f, () => [Pic("👢", -62, 5, 150), Pic("👢", 62, 5, 150)]),
        ]);
        // Each answer must be the name of one of the six snowmen. Their order on the page is free,
        // since they are found by name.
        part.problems = [.. friends.Select(f => f.Who.Asks(f.Line, f.Answer))];
        return scene;
    }

    // What he wears flies to the friend who needs it, and he is proud.
    static Node Snowman(string name, float x, float y, float size, Func<Node[]> clothes)
    {
        // Inside this method the name Place means this function and not the list of places. The
        // pieces are laid out round 0, 0, then moved to x, y and sized as one.
        Node Place(params IEnumerable<Node> with) => Group("", x, y, 0, 0, with).Sized(size);
        // Makes the snowman anew at each call, because he is needed with his clothes on and again
        // without them. The clothes come in as a function for the same reason.
        static Node[] Snow() =>
        [
            Box(-120, 190, 130, 14, 7, "#8A5A3C").Turned(28),
            Box(120, 190, 130, 14, 7, "#8A5A3C").Turned(-28),
            Oval(0, 75, 250, 210, Color.White, "#CFE3F5"),
            Oval(0, 235, 170, 160, Color.White, "#DCEBF9"),
            Oval(-30, 258, 18, 24, Color.Ink),
            Oval(30, 258, 18, 24, Color.Ink),
            Pic("🥕", 0, 226, 62),
            Oval(0, 110, 18, 18, Color.Ink),
            Oval(0, 65, 18, 18, Color.Ink),
        ];
        // The spot's middle lies 175 above the snowman's own point, scaled with him: for the cap,
        // -50 + 175 * .98 gives 121.5, with a size of 294 by 382.2. When he is found, the bare
        // snowman hops while the clothes fly off on their own. They arrive at .1 + .5 = .6 and
        // leave at that moment. The target x of -730 is where Cold brings the friends to stand.
        return Spot(name, x, y + 175 * size, 300 * size, 390 * size,
            Place([.. Snow(), .. clothes()]),
            Place(Snow()).Bobs(0, 40, .1f, .2f).Bobs(0, 40, .6f, .2f),
            Place(clothes()).Moves(-730, -150, .1f, .5f).Leaves(.6f));
    }

    /// <summary>
    /// Fox is the one who is too warm, so he runs in and bends his knees, while the others come
    /// hunched and trembling. They all stop at -730, and the clothes in Snowman fly to that x, so
    /// the two numbers go together.
    /// </summary>
    static Node Cold(string who) => who == "fox"
        ? Friend(who, -1100, Pose.Run).Walks(-730).Does(Pose.Knees, 1.2f)
        : Friend(who, -1100, Pose.Shoulders).Feels(Feeling.Worried).Walks(-730).Trembles(1).Trembles(2.6f);

    // Mouse stands in boots up to her chin, and there is room for her in Bear's coat.
    static Node? TooLarge(string who) => who switch
    {
        "mouse" => Later("worn", AsOne(Pic("👢", -800, -235, 240), Pic("👢", -670, -240, 240))),
        "bear" => Later("worn", Friend("mouse", -590, Pose.Wave, .75f)),
        _ => null,
    };

    /// <summary>
    /// The rows are taken in order for guides, endings, problems, slots and groups, so one friend
    /// has the same position in each. The clothes give three problems a friend, nine in all.
    /// </summary>
    public Node V6()
    {
        (string Who, float Size, string Guide, string Glad, string[] Clothes)[] friends =
        [
            ("pip", 1.72f, "I want to go out. Can you help me?", "Now I'm warm! Thank you!", ["scarf", "coat", "boots"]),
            ("fox", 1.16f, "It's my turn! I want to go out, too!", "I look good! Let's go!", ["cap", "gloves", "shoes"]),
            ("panda", 1.12f, "I want to run and jump!", "Oh, snow! And I have my shorts on!", ["shorts", "cap", "scarf"]),
        ];
        var part = new C2_L01_V6 { dragMode = ITemDragDropMode.SlotMultiItem };
        part.initData = [.. friends.Select(f => new C2_L01_V6_Guide_Data { str = f.Guide, clip = Spoken(f.Guide, f.Who) })];
        part.endData = [.. friends.Select(f => new C2_L01_V6_Guide_Data { str = f.Glad, clip = Spoken(f.Glad, f.Who) })];
        part.problems = [.. friends.SelectMany(f => f.Clothes.Select(c => Ask($"Put on the {c}.", $"{c},{f.Who}")))];
        // The three slots lie in the same place and are clear. They don't get in each other's way
        // because each goes into its own friend's group, and one such group is shown at the start.
        Node[] slots = [.. friends.Select(f => Group(f.Who, -480, 30, 640, 760, new Shape { Color = Color.Clear }))];
        PlacesFor(part, slots);
        // Friends take indexes 0 to 2, and the group with everybody dressed is the last, at 3.
        part.objs =
        [
            .. friends.Select((f, i) => Group($"{f.Who} gets dressed", 0, 0, 0, 0, Friend(f.Who, -480, size: f.Size), slots[i])),
            Group("all", 0, 0, 0, 0, friends.Select((f, i) => Dressed(Friend(f.Who, -740 + i * 280, Pose.Cheer, .8f), f.Clothes))),
        ];
        // Pip is left in view to begin with, and the other two and the closing group wait hidden.
        foreach (var friend in part.objs[1..]) friend.Hide();
        // Holds what the nine problems ask for, card by card, so cap and scarf come twice. First
        // throws if a name here is missing from clothes.
        string[] wardrobe = ["cap", "boots", "scarf", "shorts", "coat", "cap", "scarf", "shoes", "gloves"];
        // Cards fill three rows of three. Whole-number division gives the row and the remainder
        // the column: card 5, the second cap, stands at 185 + 2 * 255 = 695 and 330 - 260 = 70.
        // The middle column is the wardrobe's own x of 440, and the boards, at 200 and -60 on the
        // page, run midway between the rows.
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom, Mood.Snow), .. part.objs,
            Panel("wardrobe", 440, 70, 860, 840, "#C08552",
                Panel("inside", 0, 0, 800, 780, "#FFE9C2"),
                Pill("board", 0, 130, 800, 18, "#C08552"),
                Pill("board", 0, -130, 800, 18, "#C08552")),
            CardsToDrag(part, [.. wardrobe.Select(name => clothes.First(c => c.Name == name))], 215, i => new(185 + i % 3 * 255, 330 - i / 3 * 260)),
        ]);
    }

    /// <summary>
    /// Works on the node it is given and returns that same node. The node must carry an Actor, as
    /// those from Friend do here; without one the call to PutOn would throw.
    /// </summary>
    static Node Dressed(Node friend, string[] things)
    {
        foreach (var thing in things) friend.Get<Actor>()!.PutOn(thing);
        return friend;
    }

    /// <summary>
    /// V7 calls this five times, once for each of its words and in their order, with the same
    /// evening and snow as the rest of that page. In the glove scene the drops start .3 apart, fall
    /// for .4 and leave as they land, so the first runs from .4 to .8.
    /// </summary>
    static Node Camp(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.CampSite, Mood.Evening | Mood.Snow), with);

    // At the fire in the evening, shadows dance on the tent.
    public Node V7() => TellAndTest(
    [
        new("cap", "🧢", "I have a blue cap.", "It sits between my ears."),
        new("scarf", "🧣", "My scarf is long.", "Is it a snake? No!"),
        new("gloves", "🧤", "My gloves are wet.", "Is it a hand? It's so soft!"),
        new("boots", "👢", "My boots are full of snow!", "Stamp, stamp! Who goes there?"),
        new("coat", "🧥", "My coat is warm.", "It has two arms and no head!"),
    ])
        .ToldOn(
            Camp(
                Friend("pip", -560, Pose.Clap),
                Friend("fox", 60, Pose.PointUp, 1.3f).Wears("🧢", 1.1f).Does(Pose.Bow, 1.4f).Feels(Feeling.Proud, 1.4f),
                Pic("🧢", 60, 620, 260).Moves(60, 350, .2f, .9f).Turns(-360, .2f, .9f).Leaves(1.1f)),
            Camp(
                Group("comes out of the snow", -470, -120, 1500, 90, new Mask(),
                    Flat("scarf", 1300, 0, 1500, 74, "#E9213F", 30).With(Flat("fringe", -740, 0, 50, 74, "#C2237E", 12)).Moves(60, 0, .2f, 2.8f)),
                Friend("pip", 180, Pose.Pull, 1.2f).AtIt().Feels(Feeling.Effort).Moves(-560, Ground, .2f, 2.8f),
                Oval(340, -300, 460, 260, Color.White, "#D5E6F5"),
                Friend("fox", 760, Pose.Eyes).Feels(Feeling.Surprised)),
            Camp(
            [
                Friend("fox", 0, Pose.Hold, 1.3f, holds: "🧤").Feels(Feeling.Effort).Trembles(.3f).Trembles(1.9f),
                .. Enumerable.Range(0, 8).Select(i => Pic("💧", -50 + i * 37 % 110, -110, 70).Comes(.4f + i * .3f).Moves(-50 + i * 37 % 110, -320, .4f + i * .3f, .4f).Leaves(.8f + i * .3f)),
                Friend("pip", -560, Pose.Laugh),
            ]),
            Camp(
                Friend("pip", -180, Pose.PointUp, 1.25f).Feels(Feeling.Surprised),
                Pic("👢", 160, 260, 360).Turns(150, .3f, .5f),
                Oval(180, 60, 120, 90, Color.White).Comes(.9f).Moves(190, -300, .9f, .5f),
                Oval(240, 60, 160, 110, Color.White).Comes(1.3f).Moves(270, -310, 1.3f, .5f),
                Pic("🐟", 210, 60, 190).Comes(1.9f).Moves(230, -250, 1.9f, .5f).Moves(420, -120, 2.4f, .3f).Moves(520, -280, 2.7f, .3f),
                Friend("fox", 720, Pose.Laugh)),
            Camp(
                Friend("pip", 0, Pose.Cheer, 1.15f),
                Pic("🧥", 0, 640, 460).Moves(0, -80, .3f, .6f).Trembles(1),
                Friend("fox", 620, Pose.Eyes).Feels(Feeling.Surprised)))
        .OnATent().In(Mood.Evening | Mood.Snow);

    // Everything hangs in the hall, and what is found goes by train.
    public Node V8()
    {
        // As in V2, each call makes a fresh node, for the thing at rest and for the thing in play.
        // The x values belong to the hooks in the hall below: coat -110, scarf -420, cap 200,
        // shorts 810. Move a thing and its hook together.
        static Node Coat() => Pic("🧥", -110, 150, 360);
        static Node Scarf() => Pic("🧣", -420, 170, 270);
        static Node Cap() => Pic("🧢", 200, 235, 230);
        // Two of the hooks, at 430 and 580, are for the gloves, which hang on either side of 505.
        static Node Glove(float x, float turned) => Pic("🧤", x, 215, 200).Turned(turned);
        static Node Shorts() => Pic("🩳", 810, 200, 250);
        // Boots and shoes have no hooks. They stand over the low board at y -160, in pairs round
        // 205 and 690.
        static Node Boot(float x) => Pic("👢", x, -35, 230);
        static Node Shoe(float x) => Pic("👟", x, -65, 180);
        // Seven things can be found, and ten clues ask for them by name. The first seven clues
        // name each thing once, and the last three come back to scarf, cap and coat with other
        // words. In the coat the three animals start at .1, .2 and .3, so they look out one after
        // another.
        var scene = new CardQuizPart().LooksFor(Place.LivingRoom,
        [
            Box(200, 130, 1480, 620, 40, "#FFEFD0", "#F7DCAF"),
            Box(200, 372, 1480, 44, 18, "#C98E5C", "#A9704A"),
            .. new[] { -420f, -110, 200, 430, 580, 810 }.Select(x => Box(x, 345, 20, 60, 9, "#7F5033")),
            Box(390, -160, 1060, 34, 14, "#C98E5C", "#A9704A"),
            Host(),
        ],
        [
            Playing("scarf", -420, 170, 270, 270, Scarf(),
                Tail(-515, -20).Turned(90).Comes(.1f),
                Scarf().Wobbles(10, .1f)),
            Playing("coat", -110, 150, 330, 360, Coat(),
                Pic("🐭", -210, 230, 130).Moves(-230, 330, .1f, .25f),
                Pic("🐤", -10, 230, 150).Moves(5, 335, .2f, .25f),
                Pic("🦊", -110, 240, 190).Moves(-110, 345, .3f, .25f),
                Coat().Wobbles(5, .1f)),
            Playing("cap", 200, 235, 230, 200, Cap(), Cap().Bobs(0, 110, .1f).Turns(360, .1f, .6f)),
            Playing("gloves", 505, 215, 290, 230,
                AsOne(Glove(430, 8), Glove(580, -8)),
                Glove(430, 8).Bobs(46, 0, .1f, .15f).Bobs(46, 0, .45f, .15f).Bobs(46, 0, .8f, .15f),
                Glove(580, -8).Bobs(-46, 0, .1f, .15f).Bobs(-46, 0, .45f, .15f).Bobs(-46, 0, .8f, .15f)),
            Playing("shorts", 810, 200, 240, 250, Shorts(), Shorts().Wobbles(24, .1f).Wobbles(24, .8f)),
            Playing("boots", 205, -35, 330, 240,
                AsOne(Boot(135), Boot(275)),
                Pic("🐭", 105, 20, 130).Moves(105, 110, .2f, .3f).Wobbles(12, .6f),
                Boot(135),
                Boot(275).Bobs(0, 60, .1f)),
            Playing("shoes", 690, -65, 330, 180,
                AsOne(Shoe(610), Shoe(770)),
                Shoe(610).Bobs(0, 70, .1f, .2f).Bobs(0, 70, .9f, .2f),
                Shoe(770).Bobs(0, 70, .5f, .2f).Bobs(0, 70, 1.3f, .2f)),
        ],
            ("It's red, and it's very long.", "scarf"),
            ("The sun is in my eyes!", "cap"),
            ("Let's throw snow! My hands need …", "gloves"),
            ("It's snowing, and Fox wants these. Oh, Fox!", "shorts"),
            ("One of them is Mouse's bed.", "boots"),
            ("Mouse and Pip are in it, too!", "coat"),
            ("They are for my feet. Not in snow!", "shoes"),
            ("It goes round and round my neck.", "scarf"),
            ("It's blue, and it's for my head.", "cap"),
            ("Only Fox's nose looks out of it.", "coat"));
        // The mood is set on the quiz scene itself before Closing receives it.
        return Closing(scene.In(Mood.Snow).Bare(), Grows.Train);
    }
}
