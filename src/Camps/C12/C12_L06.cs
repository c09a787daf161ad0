/*
 * Describes the lesson and builds its scenes V1, V3, V4, V7, V8 and V9. Paint runs when the
 * program is loaded and registers pictures by name, so the lists and scenes can refer to them by
 * plain text. Each V method creates a script object, fills its lists with texts, clips and nodes,
 * puts the same nodes into a scene and returns it. Those lists run in parallel: the first question
 * belongs to the first page, the second to the second. Something wrapped in Later waits until the
 * script calls for it. Units, Posing, Numbers and the small drawing functions are shared by
 * several scenes.
 */
using static Kestova.Camps.SoftShapes;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

/// <summary>Seven explorers look for an unknown animal, and the sloth needs a whole night to say where it is: "Behind you!"</summary>
public sealed partial class C12_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Into the rainforest", "🌴");

    /// <summary>
    /// The entries go with V1 to V9 in order, so the one at index 6 belongs to V7, which plays in
    /// the cave, and the one at index 7 to V8 on the river. Moving an entry would give the scenes
    /// another place.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Jungle,
        Place.Airport,
        Place.Jungle,
        Place.Bedroom,
        Place.River,
        Place.Jungle,
        Place.Cave,
        Place.River,
        Place.Jungle,
    ];

    /// <summary>
    /// Nine names in the same order as Places: the fifth, Pip, also asks the questions in V5. Keep
    /// both lists equally long.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "owl", "mum", "pip", "owl", "owl", "mouse", "pip"];

    /// <summary>
    /// These texts name pictures, and the two animals are also handed to Friend as figures. That is
    /// why one constant serves both Pic(Otter, …) and Friend(Otter, …).
    /// </summary>
    const string Jaguar = "🐆", Otter = "🦦", Binoculars = "binoculars";

    /// <summary>
    /// Other scenes use these words by their exact text: V4 looks up the picture of "binoculars",
    /// V8 asks for six of them by name, and V9 has a sentence for each of the eight. A word that is
    /// renamed here must be renamed there.
    /// </summary>
    public override Word[] Words =>
    [
        new("expedition", Expedition),
        new("explorer", Explorer),
        new("discover", Discover),
        new("unknown", Unknown),
        new("jaguar", Jaguar),
        new("sloth", "🦥"),
        new("otter", Otter),
        new("binoculars", Binoculars),
    ];

    /// <summary>
    /// A phrase may be a bare sentence or a sentence with its picture; both forms turn into a
    /// Phrase by themselves, so they can be mixed in one list.
    /// </summary>
    public override Phrase[] Phrases => [("Have you packed the compass?", "🧭"), "We've discovered a new frog!", ("Nobody has ever seen it before.", "🔍")];

    public override Phrase[] Tale => ["The friends look for an unknown animal all day.", ("In the photo it stands behind them and smiles.", "binoculars")];

    /// <summary>
    /// Expedition, Explorer, Discover, Unknown and Pair are the names under which Paint registers
    /// its pictures. As painting and use share the constant, the text may change, but two of them
    /// must never be equal, or they would share one picture.
    /// </summary>
    const string Expedition = "three rucksacks", Explorer = "pip the explorer", Discover = "frog under a leaf", Unknown = "unknown shadow", Furball = "monster", Hat = "👒", Tail = "lizard's tail", NoTail = "lizard without a tail", Leaf = "broad leaf", Pair = "explorer's boots";

    /// <summary>
    /// A module initializer runs before other code of the assembly, so the names are known before a
    /// word or a page asks for them. It has to be static, without parameters and reachable from
    /// outside the class. PaintTheWild is a second one, and neither should count on the other
    /// having run.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Explorer, () => [Friend("pip", -60, Pose.Hold, .95f, -290, holds: "🗺️", wears: Hat)]);
        // Each rucksack is 60 to the left of its owner, -250 for -190, -50 for 10 and 140 for 200,
        // and is drawn later, so it lies over the runner's back. Whoever moves a friend must move
        // the rucksack as well.
        Sprite.Paint(Expedition, () =>
        [
            Friend("owl", -190, Pose.Run, .55f, -200), Friend("pip", 10, Pose.Run, .55f, -200), Friend("fox", 200, Pose.Run, .55f, -200),
            Pic("🎒", -250, -80, 110), Pic("🎒", -50, -80, 110), Pic("🎒", 140, -80, 110),
        ]);
        // The plant comes after the frog and covers part of it, and Mei is turned to the right
        // because the frog sits there.
        Sprite.Paint(Discover, () =>
        [
            Friend("mei", -160, Pose.Point, .85f, -280).FacingRight(),
            Pic("🐸", 160, -170, 230),
            Pic("🌿", 190, 60, 270),
        ]);
        // What follows the slash in the picture's name arrives in about, here the colour: Rock
        // asks for "light rock/#CDBDE3" and gets that colour in about[0]. The name without a
        // colour would leave about[0] missing. The outline stays inside the canvas of 1024, so its
        // edge isn't cut off.
        Sprite.Paint("light rock", 1024, (canvas, about) => Solid(canvas, "M 60 180 Q 200 20 420 50 T 800 40 Q 1000 90 985 400 T 960 820 Q 860 1000 600 965 T 170 950 Q 20 880 50 600 T 60 180 Z", about[0], 40));
        // In red earth: "painted/🐢", or "painted/🐢/washed" with only half of it left.
        Sprite.Paint("painted", 768, (canvas, about) =>
        {
            // Each row mixes red, green and blue into one new channel and adds a fixed amount.
            // Black becomes (.3, .1, .04) and white (.9, .48, .26), so every colour lands
            // somewhere between dark and light red earth. The last row leaves the opacity alone,
            // so the animal keeps its outline.
            using var earth = SKColorFilter.CreateColorMatrix([.2f, .3f, .1f, 0, .3f, .12f, .2f, .06f, 0, .1f, .06f, .12f, .04f, 0, .04f, 0, 0, 0, 1, 0]);
            // The filter hangs on the paint of the layer and not on the picture, because the
            // sprite is drawn by its own painter and takes no paint from here.
            using var red = new SKPaint { ColorFilter = earth };
            // From here on everything is drawn on a layer of its own. The colours change when that
            // layer is laid down, so the animal can be painted in its usual colours first and
            // partly erased afterwards.
            canvas.SaveLayer(red);
            ((Sprite)about[0]).Paint(canvas, new(0, 0, 768, 768));
            // "painted/🐢" gives one part after the name, "painted/🐢/washed" gives two. The second
            // part is counted and not read, so whatever stands there washes the picture away.
            if (about.Length > 1)
            {
                // The left edge winds round x 500 between 470 and 520, and the rest of the outline
                // runs past the canvas, from -20 to 800 against its 768. So nothing of the animal
                // is left as a thin line at the right border.
                using var gone = SKPath.ParseSvgPathData("M 500 -20 Q 570 90 480 180 T 510 380 T 470 560 T 520 800 H 800 V -20 Z");
                // DstOut takes away what is already there, to the extent that the new shape is
                // opaque. The blur makes the shape's edge half transparent, so the paint fades out
                // instead of ending in a sharp line. It works on the layer alone, and what is
                // behind the animal stays.
                using var water = new SKPaint { BlendMode = SKBlendMode.DstOut, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
                canvas.DrawPath(gone, water);
            }
            // Lays the layer down through the red filter. Without it the canvas would keep the
            // layer open, and later drawing would go there, too.
            canvas.Restore();
        });
        Sprite.Paint(Pair, () => [Pic("🥾", 90, 50, 400), Pic("🥾", -70, -50, 400)]);
        // The question mark follows the silhouette so that it is seen in white on the dark shape.
        Sprite.Paint(Unknown, () =>
        [
            Pic(Silhouette(Furball, "#3B4468"), 0, 0, 620), Text("?", 330, 0, -20, 300, 400, Color.White, weight: 800),
        ]);
    }

    /// <summary>
    /// The order counts: Posing pairs these names with the places in posing one by one, and the
    /// farewell in V9 sets them in a row by their index.
    /// </summary>
    static readonly string[] team = ["owl", "pip", "fox", "bear", "mei", "jun", "mouse"];

    /// <summary>Pages for a script that tells units.</summary>
    static Node[] Units(ContentModel_12_06 part, params IReadOnlyList<(string Who, string Line, Node Page)> told)
    {
        // Each unit gets lists with a single entry: one sentence, the clip of that sentence in the
        // voice of Who, and one page. Who may carry a mood, as in "pip happy", and goes to Spoken
        // as it is.
        part.contentUnits = [.. told.Select(t => new ContentUnit
        {
            sentenceList = [t.Line],
            clipList = [Spoken(t.Line, t.Who)],
            showTrans = [t.Page],
        })];
        // These are the very nodes that the units refer to, in the order told. The caller has to
        // put them into the scene; fresh copies would be shown by nobody, as the script knows only
        // these.
        return [.. told.Select(t => t.Page)];
    }

    /// <summary>
    /// Tells the story in twelve pages and asks nothing. The sloth's answer is split between its
    /// two pages at night, "beh…" and "…hind you!", and the monster that it means can be seen in
    /// several pictures before the friends notice it.
    /// </summary>
    public Node V1()
    {
        var part = new C12_L06_V1();
        // The boat is drawn twice at the same place, whole behind the three friends and its front
        // before them, so they sit in it; the i in their places puts them at 100, -240 and -580.
        // In the page with the monster the eyes are turned by x / -80 in whole numbers: -620 gives
        // 7, 0 gives 0 and 620 gives -7, so the outer two look towards the middle.
        var pages = Units(part,
            ("owl", "Our expedition has one goal: an unknown animal!",
                Woods(1.5f, Mood.Evening,
                    Friend("owl", -500, Pose.Point, 1.95f, -600, wears: Hat), Panel("poster", 220, 120, 600, 680, "#F3E3B5", Pic(Unknown, 0, 0, 560)),
                    Peeping(740, -300, 520), Undergrowth(-600, 100, 720))),
            ("pip happy", "Nobody has ever seen it before. We'll be famous explorers!",
                View(Place.River, Mood.Day, 1.3f,
                [
                    Peeping(720, -230, 400),
                    Pic("scenery/rowing boat", -230, -170, 1400).Floating(),
                    .. new[] { ("jun", Pose.Clap), ("mei", Pose.Wave), ("pip", Pose.Cheer) }.Select((who, i) => Friend(who.Item1, 100 - i * 340, who.Item2, 1.3f, -270).Floating()),
                    Pic("scenery/rowing boat front", -230, -170, 1400).Floating(),
                    Water(-250), Near("swell", -230, -255, 1300), Near("swell", 720, -255, 430),
                ])),
            ("fox surprised", "I can see something! Two big eyes!",
                Woods(1.8f, Mood.Day,
                    ThroughBinoculars(-600, 1.7f, -620),
                    // One eye for each glass.
                    Box(330, 100, 300, 200, 40, "#3A2A24"), AsOne(new[] { 30, 630 }.Select(x => AsOne(
                        Oval(x, 100, 610, 610, "#5A3A2A", "#3A241C"), Oval(x, 100, 550, 550, "#5CCB7E", "#2F9A5A"), Oval(x, 90, 400, 430, "#FFFFFF", "#DCEBEA"), Oval(x - 20, 80, 270, 310, "#33222C", "#1E131A"),
                        Oval(x - 70, 160, 96, 110, Color.White), Oval(x + 30, 10, 46, 50, Color.White)))),
                    Undergrowth(-700, -150, 420, 900))),
            ("mei happy", "Look, we've discovered a new frog!",
                Woods(2, Mood.Day,
                    Friend("mei", -500, Pose.Cheer, 1.9f, -620), Undergrowth(-540),
                    Pic("🐸", 360, -110, 640), ZooTag(390, -230, 200),
                    Pic(Leaf, 380, 245, 450).Turned(8))),
            ("jun", "It isn't new. It's just run away.",
                View(Place.Zoo, Mood.Day, 1.3f, 0, 60,
                    Friend("👮", 560, Pose.Run, 1.25f, -330).Feels(Feeling.Scared), Near("fence", 480, -290, 1300),
                    Friend("🐾🐸", -430, Pose.Jump, 1.45f, -330), Pic("🧳", -90, -30, 290).Turned(-18))),
            ("bear friendly", "Good morning, sloth! Have you seen an unknown animal?",
                Woods(1.3f, Mood.Day, Bough(430, right: true), Sloth(330, 450, 860), Friend("bear", -540, Pose.Wave, 1.7f, -600), Undergrowth(-720, -200))),
            ("pip", "It's going to answer.",
                Woods(1.7f, Mood.Evening, Pic("🌳", 880, 560, 2500), Sloth(420, 690, 1250, "waves"), Friend("pip", -600, Pose.SitOnTheGround, 1.8f, -440).Looks(8, 6))),
            ("snail", "Yes. It's … beh…",
                Woods(1.4f, Mood.Night,
                [
                    ThreeEyes(-600, 70, 120), Near("bush", -600, -240, 1000),
                    Pic("🌳", 920, 560, 2500), Sloth(470, 660, 1150, "smiles"), Pic("💤", -80, 350, 260),
                ])),
            ("owl", "We have to go home. Let's take one last photo!",
                Woods(1.2f, Mood.Evening,
                [
                    AsOne(Posing(Peeping(110, 50, 360), Pic("🪨", 110, -180, 520))).Sized(.92f).At(135, 0),
                    // It takes the photo by itself.
                    Pic("🪵", -760, -440, 360), Pic("📷", -760, -190, 380),
                ])),
            ("mouse", "One, two, three … eight. Weren't there seven of us?", Woods(2, Mood.Evening, Snapshot(0, 20, 1840))),
            ("fox scared", "Who's that behind us?",
                Woods(1.8f, Mood.Evening,
                [
                    Pic(Furball, 0, 110, 860).Floating(),
                    .. new[] { ("pip", -620, 1.55f), ("fox", 0, 1.1f), ("jun", 620, 1.4f) }.Select(who => Friend(who.Item1, who.Item2, Pose.Mouth, who.Item3, -640).Feels(Feeling.Scared).Looks(who.Item2 / -80, 8)),
                    Undergrowth(-800, -270, 270, 800),
                ])),
            ("snail", "…hind you!",
                Woods(1.3f, Mood.Night,
                [
                    Bough(450, right: false), Sloth(-560, 470, 700, "waves"), Glow(330, 60, 1500),
                    AsOne(new[] { -60, 250, 770 }.Select(x => Box(x, -130, 330, 300, 90, "#FFFFFF", "#D5DEF0"))), Pic(Furball, 510, 60, 620).Floating().Bobs(0, 16, .4f),
                    .. new[] { ("pip", -60), ("fox", 200), ("bear", 810) }.Select(who => Friend(who.Item1, who.Item2, Pose.SitOnTheGround, 1.05f, -430).Feels(Feeling.Asleep)),
                    Duvet(0, -390, 2040, 400, Color.Blue),
                ])));
        // The scene gets the pages that the script already refers to, so both work on the same
        // nodes.
        return Scene(part, pages);
    }

    /// <summary>Nobody turns round, so only the child sees who follows them.</summary>
    static Node Peeping(float x, float y, float size) => Pic(Furball, x, y, size).Floating();

    /// <summary>
    /// The binoculars are made with zeros for place and size, so what fits them to the face has to
    /// come from the numbers given to Behind. Just the fox's x, size and feet are left to the
    /// caller.
    /// </summary>
    static Node ThroughBinoculars(float x, float size, float feet) => Friend("fox", x, Pose.Eyes, size, feet).Behind(Pic(Binoculars, 0, 0, 0), 0, .8f);

    /// <summary>On the feet of Pip, who stands there.</summary>
    static Node Boots(float x, float feet, float size) => AsOne(new[] { 27, -70 }.Select(side => Pic("🥾", x + side * size, feet + 43 * size, 140 * size).Mirrored()));

    /// <summary>
    /// The height is half of the width and the letters are .34 of it, so a tag of 200 is 100 high
    /// with letters of 68. The text stands at 0, 0 of the panel.
    /// </summary>
    static Node ZooTag(float x, float y, float width) => Panel("label", x, y, width, width * .5f, Color.White, Text("Zoo", width * .34f, 0, 0, width, weight: 800));

    /// <summary>All seven, with room for one more behind them.</summary>
    static Node[] Posing(params IEnumerable<Node> behind) => [.. behind, .. team.Zip(posing, (who, x) => Friend(who, x, who is "owl" or "bear" or "mouse" ? Pose.Wave : Pose.Stand, .8f, -390))];

    /// <summary>
    /// One place for each name in team, in the same order. Between -180 and 390 there is a gap of
    /// 570 where the neighbours elsewhere are about 200 apart: the rock and the monster stand in it
    /// at 110. A place that is moved also moves its number in Snapshot.
    /// </summary>
    static readonly float[] posing = [-835, -635, -430, -180, 390, 595, 800];

    /// <summary>
    /// Here the monster is listed after the rock and larger than in the page where the photo is
    /// taken, so it is plainly seen. The first seven numbers take their x from posing, and the
    /// monster's comes last, because Numbers paints the eighth one red.
    /// </summary>
    static Node Snapshot(float x, float y, float width) => Framed(Page(Place.Jungle,
    [
        .. Posing(Pic("🪨", 110, -180, 520), Pic(Furball, 110, 220, 460)),
        Numbers([.. posing.Select(at => new Vector2(at, -210)), new(110, 440)]),
    ]), x, y, width);

    /// <summary>They pop up one after the other, as the friends are counted.</summary>
    static Node Numbers(params IReadOnlyList<Vector2> heads) => AsOne(heads.Select((at, i) =>
        Group("", at.X, at.Y, 0, 0, Oval(0, 0, 96, 96, i == 7 ? Color.Red : Color.Yellow), Text($"{i + 1}", 80, 0, 3, 100, color: i == 7 ? Color.White : Color.Ink, weight: 800)).Comes(.1f + i * .22f)));

    /// <summary>
    /// The lowest board is 22 above the lower edge, and the others follow in equal steps. With y
    /// 60, height 780 and three boards they lie at -308, about -55 and about 199. The top gets no
    /// board, so things can stand on each one.
    /// </summary>
    static Node Shelves(float x, float y, float width, float height, int boards) => AsOne(
    [
        Scenic.Box(x, y, width, height, 20, "#C98E5C", "#A9704A"), Scenic.Box(x, y, width - 50, height - 50, 10, "#F3DDBE", "#DDBE93"),
        .. Enumerable.Range(0, boards).Select(i => Plank(x, y - height / 2 + 22 + i * (height - 20) / boards, width, 30)),
    ]);

    // It isn't made of boards.
    static Node Bark(float x, float y, float width, float height) => Named("earth", Box(x, y, width, height, 30, "#A8774E", "#7A4E2E"));

    /// <summary>
    /// Seven pages explain the floors of the forest, then five riddles ask who lives there. The
    /// riddles are kept in one table, from which the questions, the pages and the hints are taken
    /// in the same order.
    /// </summary>
    public Node V3()
    {
        // A tree that is cut open: on each floor lives somebody else.
        (string Name, float Y, Color Light)[] floors = [("ground floor", -305, "#E9C58F"), ("bushes", -75, "#A9DF8C"), ("leafy roof", 155, "#7CC886"), ("treetops", 385, "#A8DDFB")];
        // The lights come after the floors and before the guests, so a floor can glow without
        // hiding whoever lives on it. The floors are handed in because a static local function
        // can't reach the variables round it. Each call builds a new tree, so two pages never
        // share nodes.
        static Node Tree((string Name, float Y, Color Light)[] floors, params IEnumerable<Node> lights) => AsOne(
        [
            Pic("🌳", 420, 515, 2100).Floating(), Bark(420, 0, 700, 1140),
            .. floors.Select(floor => Box(420, floor.Y, 600, 210, 70, floor.Light, floor.Light.Darker(.1f))),
            .. lights,
            Near("bush", 230, -110, 230), Near("bush", 620, -110, 230), Pic(Leaf, 210, 200, 200), Pic(Leaf, 630, 190, 210).Mirrored(),
            Friend(Jaguar, 420, Pose.Stand, .5f, -400), Friend("🐾🐸", 460, Pose.Stand, .5f, -168), Sloth(420, 262, 250, "smiles"), Friend("🦅", 420, Pose.Stand, .58f, 292),
            .. floors.Select(floor => AsOne(Plank(-110, floor.Y, 440, 118), Text(floor.Name, 58, -110, floor.Y, 400, weight: 800))),
        ]);
        // The same constant is measured below and spoken in the third page. If the texts differed,
        // the lights would no longer fit the voice.
        const string all = "Ground floor, bushes, leafy roof, and treetops.";
        // The clip's length is shared out equally among the four floors. If it lasted 6 seconds,
        // each would get 1.5: the bushes, with index 1, would light up at 1.5 and go dark at 3,
        // just as the leafy roof lights up. The names are spoken in the order of floors, from the
        // ground up.
        var each = Spoken(all, "owl").Length / floors.Length;
        var units = new C12_L06_V3();
        // In the third page each light has the same middle, size and corners as its floor, 600 by
        // 210 with 70, so it covers the floor exactly. The first and the third page place the tree
        // and the owl alike, so the tree seems to stay while the evening comes.
        var pages = Units(units,
            ("owl", "The rainforest is like a house with four floors.", Woods(1.2f, Mood.Day, Tree(floors), Friend("owl", -690, Pose.Point, 1.35f, -480))),
            ("pip effort", "It has no stairs, so every guest climbs or flies.",
                Woods(1.8f, Mood.Day, Stroke("M 0 0 Q 40 500 0 1100", 34, "#6DB54A", "#3F8A35").At(-20, 560), Friend("🐒", 1, Pose.Jump, 1.3f, -190).Turned(-62).Floating().Moves(-257, -62, 0, .1f),
                    Friend("pip", -620, Pose.Head, 1.75f, -520), Pic(Eagle, 640, -40, 640).Moves(640, 120, .2f, 1.5f), Undergrowth(-840, -430))),
            // Each lights up as it is named.
            ("owl", all, Woods(1.2f, Mood.Evening,
                Tree(floors, floors.Select((floor, i) => Box(420, floor.Y, 600, 210, 70, "#FFF3B0", "#FFE27A").Appears(i * each).Leaves((i + 1) * each))), Friend("owl", -690, Pose.PointUp, 1.35f, -480))),
            ("jun", "On the ground floor a jaguar walks without a sound.",
                Woods(1.6f, Mood.Evening, Friend("bear", -640, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Asleep), Friend("pip", -200, Pose.SitOnTheGround, 1.35f, -430).Feels(Feeling.Asleep), Pic("💤", -330, 380, 230),
                    Friend(Jaguar, 700, Pose.Walk, 1.9f, -380).Moves(330, -400, .2f, 6))),
            ("mei", "The frog lives among the big wet leaves.",
                Woods(2, Mood.Rain, Near("bush", -480, -200, 1100), Near("bush", 640, -230, 1150), Pic(Leaf, -470, 40, 640).Turned(-24), Pic(Leaf, 720, 60, 620).Mirrored(),
                    Pic(Leaf, 120, -200, 900), Pic("🐸", 120, 60, 520), Pic("💧", 640, 140, 130).Bobs(0, -120, .3f), Pic("💧", -500, 100, 130).Bobs(0, -120, .9f))),
            ("bear tired", "In the leafy roof the sloth hangs upside down.",
                Woods(1, Mood.Day, Bough(430, right: true), Pic(Leaf, -130, 330, 460).Turned(-35), Pic(Leaf, 150, 330, 560).Turned(30), Pic(Leaf, 560, 240, 640).Turned(-20), Sloth(300, 450, 860, "hangs"), Pic(Leaf, 800, -70, 520).Mirrored().Floating(), Friend("bear", -580, Pose.Head, 1.4f, -600).Looks(8, 8), Undergrowth(-780, -330))),
            ("owl", "Above all the trees the eagle looks for lunch.",
                View(Place.Mountains, 1.2f, 0, 60,
                    [
                        .. SideBySide(5, 450).Select((x, i) => Pic("🌳", x, -330 - i % 2 * 50, 640)),
                        Friend("fox", -560, Pose.Hold, 1.1f, -560, "🥪").Feels(Feeling.Worried).Looks(8, 8), Undergrowth(-820, -280, 300, 800),
                        Pic(Eagle, 460, 190, 800).Moves(330, 150, .3f, 2),
                    ])));
        (string Line, string Hint, string Answer, Sprite[] Others, Node Page)[] asked =
        [
            ("An animal walked past here last night.", "It has spots.", "jaguar", [Otter], Woods(1.2f, Mood.Night,
                Glowing("🌕", 660, 330, 260),
                // The trail passes the others and ends at whoever has made it.
                AsOne(Enumerable.Range(0, 6).Select(i => Pic(Silhouette("🐾", "#D7E8B8"), 880 - i * 215, -360 + i % 2 * 46, 170).Turned(70))),
                Pic("🪨", 80, -130, 400), Pic("🪨", 600, -130, 440),
                Spot("jaguar", -560, 20, 620, 560, Friend(Jaguar, -600, Pose.Stand, 1.45f, -280), Oval(-600, -250, 760, 130, "#8ADB72", "#4FA862"), Friend(Jaguar, -560, Pose.Sleep, 1.4f, -250), Pic("💤", -330, 300, 230).Comes(.3f)),
                Other("frog", "🐸", 70, 110, 360),
                Other("eagle", "🦅", 590, 130, 400))),
            ("This guest hasn't moved since Monday.", "It has very long arms.", "sloth", [], Woods(1.6f, Mood.Day,
                Bough(370, right: true),
                Other("jaguar", Jaguar, -610, -110, 600),
                Other("frog", "🐸", -160, -260, 300),
                Spot("sloth", 400, 60, 640, 660, Sloth(400, 390, 800, "smiles"), OldCalendar("Monday", -170, 120, 250), Sloth(400, 390, 800, "waves"), Mail(420, 0, 170).Moves(0, -330, .2f, .7f), Pic("🪺", 430, 60, 230).Comes(.7f), Pic("🐦", 430, 170, 170).Comes(1))).Stays()),
            ("Which animal has the best view?", "It has wings.", "eagle", [], View(Place.Mountains, 1.2f, 0, 60,
                Pic("🌳", 440, -290, 1050), Pic("🌳", 60, -540, 500), Pic("🌳", 860, -540, 540),
                Other("frog", "🐸", -620, -170, 420), Pic("🪨", -400, -320, 340), Other("otter", Otter, -120, -270, 330),
                Spot("eagle", 440, -200, 400, 420, Friend("🦅", 440, Pose.Stand, .85f, -390), Friend("🦅", 440, Pose.Stand, 1, 90), Pic(Binoculars, 405, 368, 165).Comes(.1f))).Stays()),
            ("An animal is swimming past the front door.", "It's holding a fish.", "otter", [], View(Place.River, Mood.Day, 1.3f,
                Pic("🏠", -300, 150, 820),
                Water(-210), Oval(-300, -205, 1150, 76, "#8ADB72", "#4FA862"), Box(-290, -190, 230, 46, 14, "#D9D2C6", "#A9A092"),
                Spot("otter", 0, -110, 480, 480, Swimmer(Otter, 1.7f, 0, "🐟"), Swimmer(Otter, 1.7f, 0, "🐟").Moves(-300, -100, .1f, 1.6f)),
                Spot("monkey", -620, -110, 480, 480, Swimmer("🐒", 1.25f, -620, "🍌")), Spot("jaguar", 620, -110, 480, 480, Swimmer(Jaguar, 1.45f, 620, "🥥")))),
            ("Something tiny has jumped into the pool.", "It's green.", "frog", [], Woods(2, Mood.Day,
                Oval(300, -250, 1240, 440, "#C9A877", "#9C7A4C"), Oval(300, -245, 1120, 360, "#8FD8FF", "#3F9FE2"), Pic("🪨", -210, -170, 230), Pic("🪨", 800, -130, 260),
                Pic(Jaguar, -620, -30, 640),
                Spot("frog", 300, -130, 340, 360, Bather("🐸", 300), Bather("🐸", 300).Bobs(0, 60, .1f), Pic("💦", 140, -60, 150).Comes(.2f), Pic("💦", 460, -60, 150).Comes(.2f)),
                Spot("fish", -60, -130, 340, 360, Bather("🐠", -60)), Spot("crab", 660, -130, 340, 360, Bather("🦀", 660)))),
        ];
        // Up to its chest in the water, with a wave round it.
        static Node Swimmer(string who, float size, float x, Sprite caught) => Group("swimmer", x, -100, 0, 0,
            Group("above the water", 0, 0, 520, 460, new Mask(), Friend(who, 0, Pose.Hold, size, -400)), Pic(caught, 0, -120, 260), Near("swell", 0, -215, 620));
        // It looks out of the pool.
        static Node Bather(Sprite who, float x) => Group("bather", x, -250, 0, 0,
            Stroke("M -160 0 A 160 40 0 1 0 160 0 A 160 40 0 1 0 -160 0", 12, "#FFFFFFC0"), Group("above the water", 0, 130, 340, 270, new Mask(), Pic(who, 0, -25, 300)));
        // The table is turned into questions here. The answer must be the name of a spot on its
        // page, and the hint isn't passed along, so it has to be added afterwards.
        var scene = By(new C12_L06_V3_Quiz(), () => AskOnPages(Place.Jungle, "owl", [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Page).Or(a.Others))]));
        // Fetches the quiz script back from the finished scene, because its problems exist only
        // now. The exclamation mark says that it must be there; without it the next lines would
        // fail at once.
        var quiz = scene.Get<C12_L06_V3_Quiz>()!;
        // The pages stand in the order of the questions, as the script finds the page of a
        // question by its position.
        quiz.showTransList = [.. asked.Select(a => a.Page)];
        // Zip pairs the problems with the table by position and stops at the shorter one without a
        // word, so both must have the same order and length. The clip says question and hint
        // together, "Which animal has the best view? It has wings.", while the hint is also kept
        // as a text of its own.
        foreach (var (problem, a) in quiz.problems.Zip(asked)) (problem._questionAudio, problem._extraQuestion) = (Spoken($"{a.Line} {a.Hint}"), a.Hint);
        // Puts the told pages before the quiz, so the floors are explained before somebody asks
        // about them.
        return scene.Follows(units, pages);
    }

    /// <summary>
    /// Seven pages tell of the packing, then two games follow: first the six things on the list are
    /// found among nine, then Pip gets dressed. The list needed feeds both games. The array all
    /// takes its entries by index and adds tent, rope and blanket, so a new order in needed also
    /// changes which thing lies where on the shelves.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture)[] needed =
        [
            ("compass", "🧭"),
            ("map", "🗺️"),
            ("torch", "🔦"),
            ("boots", Pair),
            ("hat", Hat),
            ("binoculars", PictureOf("binoculars")),
        ];
        (string Name, Sprite Picture)[] all =
        [
            needed[3],
            ("tent", "⛺"),
            needed[0],
            needed[5],
            ("rope", "🪢"),
            needed[1],
            needed[4],
            ("blanket", "blanket"),
            needed[2],
        ];
        // The things must be named in the order of needed, because each picture appears by its
        // index there.
        const string packed = "Compass, map, torch, boots, hat, binoculars.";
        // A sixth of the clip for each thing: the compass comes at 0, the map after one part and
        // the binoculars after five. It is a fair guess and not a measured time, so the words
        // should be of about equal length.
        var each = Spoken(packed, "owl").Length / needed.Length;
        var part = new C12_L06_V4();
        // The rucksack with the piano is built in layers: the whole bag, a dark oval as its
        // opening, the piano, and then the bag's front at the same place and size, so that the
        // piano seems to stand in it.
        var pages = Units(part,
            ("mum worried", "Your expedition starts at five o'clock in the morning!",
                View(Place.Bedroom, Mood.Night, 1.5f, Friend("mum", -430, Pose.Head, 1.45f, -520), Clock(5, 0, 360, 60, 760))),
            ("pip proud", "I'm ready. I've packed my piano.",
                View(Place.Bedroom, Mood.Evening, 1.3f, Friend("pip", -480, Pose.Cheer, 1.5f, -440), Pic("🎒", 330, -110, 860), Oval(330, 130, 500, 130, "#7E1F45"), Pic("🎹", 330, 170, 480).Turned(9).Bobs(0, 24, .3f), Pic(Front("🎒", 27), 330, -110, 860).Floating(), Pic("🎵", 700, 330, 150))),
            ("mum laughs", "Then who will carry you?",
                View(Place.Bedroom, Mood.Evening, 1.7f, Friend("pip", -160, Pose.Crawl, 1.5f, -440).Feels(Feeling.Effort), Pic("🎒", 0, 200, 620), Friend("mum", 640, Pose.Laugh, 1.4f, -560))),
            ("owl", packed,
                View(Place.Bedroom, Mood.Day, 1.2f,
                [
                    Friend("owl", -640, Pose.Write, 1.25f, -420),
                    Panel("list", 230, 60, 1100, 760, "#FFFDF5"),
                    .. needed.Zip(InRows(6, 3, 345, 360, 230, 60)).Select((n, i) => Pic(n.First.Picture, n.Second.X, n.Second.Y, 310).Comes(i * each)),
                ])),
            ("fox happy", "And food for one afternoon!",
                View(Place.Kitchen, Mood.Day, 1.4f,
                    Friend("fox", -470, Pose.Cheer, 1.45f, -560), TableEdge(-240),
                    // Higher than he is.
                    AsOne(Enumerable.Range(0, 6).Select(i => Pic("🥪", 330 + i % 2 * 30, -170 + i * 92, 330))), Pic("🍓", 350, 430, 170),
                    Pic("🎂", 740, -130, 380).Floating(), Pic("🍌", -30, -190, 260))),
            ("pip", "That's where we're going.",
                View(Place.Bedroom, 1.5f, 0, -150,
                    // The forest is seen from her window, far behind the hills.
                    Box(330, 150, 1080, 740, 30, "#FFFFFF", "#E4D9CC"),
                    Group("view", 330, 150, 1000, 660, new Mask { Radius = 16 }, Landscape(Place.Hills, .75f), Near("wood", 0, 0, 1100), Near("palm", -260, 40, 560), Peeping(115, -60, 190), Near("palm", 70, 50, 640), Near("palm", 350, 30, 520)),
                    Box(330, 150, 24, 670, 8, "#FFFFFF"), Box(330, -225, 1160, 46, 20, "#FFFFFF", "#E4D9CC"), Friend("pip", -560, Pose.Point, 1.6f, -470).FacingRight())),
            ("pip worried", "And this is what we must cross.",
                View(Place.River, Mood.Day, 1.3f, Water(0), Friend(Crocodile, 270, Pose.Lie, 2.4f, -330).Floating(), Water(-210), Near("swell", 270, -210, 1100), Near("swell", 800, -180, 420),
                    Friend("pip", -650, Pose.Head, 1.6f, -560), Undergrowth(-860, -480))));

        // Names hold the game together: dragNameList says which six things belong on the list, and
        // a card is known by its name. The cards and their pictures are both made from all in the
        // same order, so index 3 is the binoculars in either. Tent, rope and blanket have cards
        // but no entry in dragNameList, so they don't belong there.
        var list = new C12_L06_V4_CardDrag
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragNameList = [.. needed.Select(n => n.Name)],
            problems = [Ask("Read the list! Only these six things come with us.")],
            dragItems = [.. all.Select(a => new Card { _identifier = a.Name })],
            dragItemList = [.. all.Select(a => Loose(a.Name, a.Picture, 225))],
        };
        // The pale names are kept in an array because each found thing has to replace its own one.
        // They stand 120 apart, from 300 for the compass down to -300 for the binoculars.
        Node[] written = [.. needed.Select((n, i) => Text(n.Name, 60, 100, 300 - i * 120, 320, color: "#8F8874", weight: 800))];
        // This has to run before the scene is built, which takes the finished list from
        // slotItemList[0]. Each line lies 55 below the middle of its word, 245 under 300, which is
        // half of a row's 110. What appears in a row is named after its thing, so the card "map"
        // brings out the row "map", and its Instead removes the pale word at the same index.
        PlacesFor(list, Panel("list", 560, 70, 620, 760, "#FFFDF5",
        [
            .. needed.Select((_, i) => Flat("line", 0, 245 - i * 120, 540, 8, "#E3DDCB", 4)),
            .. written,
            .. needed.Select((n, i) => Later(Named(n.Name,
                Group("", 0, 300 - i * 120, 560, 110, new Kestova.Lessons.Instead { of = written[i] }, Pic("✅", -235, 0, 70), Pic(n.Picture, -130, 0, 112), Text(n.Name, 60, 100, 0, 320, weight: 800))))),
        ]));
        // The nine cards get their homes in three rows of three over the shelves, in the order of
        // all. They follow the list in the scene, so a card that is dragged there is seen on top
        // of it.
        var first = Later("dragTerm",
            Scene(list,
            [
                Shelves(-420, 60, 900, 780, 3),
                list.slotItemList[0],
                .. list.dragItemList.Zip(InRows(9, 3, 275, 238, -420, 60), (card, at) => Kit.Home(card, at.X, at.Y)),
            ]));

        (string Line, string Name, float X, float Y, float Size, Vector3 Copied)[] worn =
        [
            ("What does an explorer put on her feet?", "boots", 0, -290, 230, new(0, -325, 130)),
            ("What keeps the sun off?", "hat", 0, 290, 300, new(0, 205, 320)),
            ("What makes faraway things look near?", "binoculars", 0, -115, 180, new(0, -315, 140)),
            ("What shows her where north is?", "compass", 160, -150, 150, new(205, -10, 130)),
        ];
        // One constant for the text and for the clip, so what is read and what is heard can't
        // drift apart.
        const string order = "Now get dressed!";
        // An answer such as "boots,pip" names the card and then the place where it belongs, and
        // that place is the group called "pip" below. All six things lie ready for four questions,
        // so the map and the torch remain as wrong choices.
        var dress = new C12_L06_V4_CardDrag1
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            introText = order,
            introAudio = Spoken(order),
            problems = [.. worn.Select(w => Ask(w.Line, $"{w.Name},pip"))],
            dragItems = [.. needed.Select(n => new Card { _identifier = n.Name })],
            dragItemList = [.. needed.Select(n => Loose(n.Name, n.Picture, 250))],
        };
        // Places in this group count from Pip's middle at (60, 40). The mirror hangs at 610, which
        // is 550 further right, so the monster's copy of each thing is drawn at 550 plus its own
        // shift: its hat is at (550, 205) and Pip's at (0, 290). The boots stand at Ground - 40 to
        // make up for the group's 40. Each piece waits under the name of its thing.
        PlacesFor(dress,
            Group("pip", 60, 40, 480, 780,
            [
                new Shape { Color = Color.Clear },
                // The monster in the mirror wears it, too.
                .. worn.Select(w => Later(Named(w.Name, w.Name == "boots"
                    ? AsOne(Boots(0, Ground - 40, 1.35f), Pic("🥾", 462, -335, 130), Pic("🥾", 638, -335, 130))
                    : AsOne([
                        .. w.Name == "binoculars" ? new[] { -1, 1 }.SelectMany(side => new[] { Cord("#3A2A24", 12, new Vector2(side * 70, -15), new Vector2(side * 48, -90)), Stroke($"M {side * 212} 0 Q {side * 190} 160 {side * 40} 190", 12, "#3A2A24").At(550, -95) }) : [],
                        Pic(needed.First(n => n.Name == w.Name).Picture, w.X, w.Y, w.Size), Pic(needed.First(n => n.Name == w.Name).Picture, 550 + w.Copied.X, w.Copied.Y, w.Copied.Z)])))),
            ]));
        // The first game must know what comes after it, so the second one is stored in its next.
        // The clothes are drawn after Pip, who has the size 1.35 for which the boots are made, and
        // the cards come last, on top of everything.
        list.next = Later("dragTerm2", Scene(dress,
            [
                Shelves(-570, 20, 620, 820, 3),
                Box(610, 50, 600, 860, 60, "#C98E5C", "#A9704A"), Box(610, 50, 540, 800, 44, "#DCEFFA", "#B9D8EC"), Pic(Furball, 610, -90, 560).Floating(),
                Friend("pip", 60, Pose.Stand, 1.35f),
                dress.slotItemList[0],
                .. dress.dragItemList.Zip(InRows(6, 2, 290, 265, -570, 30), (card, at) => Kit.Home(card, at.X, at.Y)),
            ]));
        // The first page is seen at once and the others wait. The second game is listed here as
        // well as in next, as it has to be part of the scene before it can be shown.
        return On(Place.Bedroom, Scene(part, [.. pages.Select((page, i) => i == 0 ? page : Later(page)), first, list.next]));
    }

    /// <summary>A light wall in the cave, uneven as the water has left it.</summary>
    static Node Rock(float x, float y, float width, float height, string color = "#CDBDE3") => Stretched($"light rock/{color}", x, y, width, height);

    /// <summary>It begins here and leads to the right, out of the picture or into it.</summary>
    static Node Branch(float x, float y) => Named("earth", Stroke("M 0 0 Q 300 -30 840 10", 44, "#A8774E", "#7A4E2E").At(x, y));

    /// <summary>
    /// Six pages tell of the washed-out paintings, then six riddles follow. A riddle has a painting
    /// with one word left, three animals to choose from, and a page that shows the right one. The
    /// animals are shared between the pages and the quiz, so they are made once, before both.
    /// </summary>
    public Node V7()
    {
        // Its mouth is beside the wall on which they painted.
        static Node Cave(int mouth, params IEnumerable<IPiece?> with) => View(Place.Cave, 2, mouth * 900, 80, with);
        // The animal becomes part of the picture's name, so "painted" receives it in about[0] and
        // one painter serves for each of them.
        static Node Painted(Sprite animal, float x, float y, float size) => Pic($"painted/{animal}", x, y, size);
        // The second part of the name makes the painter erase the right side of the animal.
        static Node Washed(Sprite animal, float x, float y, float size) => Pic($"painted/{animal}/washed", x, y, size);
        // The dots on both sides show that something is missing before and after the word. It has
        // the same red as the drops of paint on the second page.
        static Node Written(string word, float x, float y) => Text($"… {word} …", 140, x, y, 620, color: "#A5562B", weight: 800);
        var units = new C12_L06_V7();
        // The first two pages put the deer and the cow at the same places in the same sizes, so
        // the pictures seem to lose half of themselves. The runs of paint start at the given point
        // and go down: the first begins at 60, is 190 long and ends in a drop at -130.
        var pages = Units(units,
            ("owl", "Explorers before us have painted animals here.",
                Cave(-1, Rock(260, 80, 1300, 800), Painted("🦌", 20, 130, 560), Painted("brown cow", 560, 60, 560), Glow(-560, -150, 1300), Friend("owl", -600, Pose.Hold, 1.8f, -560, "🏮"))),
            ("fox worried", "But water has washed them away!",
                Cave(-1, Rock(260, 80, 1300, 800), Washed("🦌", 20, 130, 560), Washed("brown cow", 560, 60, 560),
                    // The paint runs down the wall.
                    AsOne(new[] { (120, 60, 190), (165, 90, 110), (690, 0, 210), (740, 20, 130), (650, 0, 90) }.Select(run => AsOne(Stroke($"M 0 0 Q 8 {run.Item3 / 2} 0 {run.Item3}", 24, "#A5562B").At(run.Item1, run.Item2), Oval(run.Item1, run.Item2 - run.Item3, 32, 44, "#A5562B")))),
                    AsOne(new[] { (150, 380), (400, 300), (800, 360) }.Select((drop, i) => Pic("💧", drop.Item1, drop.Item2, 170).Moves(drop.Item1, drop.Item2 - 300, .2f + i * .3f, .8f))),
                    Friend("fox", -600, Pose.Head, 1.65f, -600))),
            ("mei", "Nobody has ever read it all. Only a few words are left.",
                Cave(-1, Rock(230, 90, 1300, 800), Text("… has …", 150, 130, 300, 700, color: "#A5562B", weight: 800), Text("… house …", 130, 130, 100, 700, color: "#A5562B", weight: 800),
                    Washed("🐢", 330, -70, 400),
                    Friend("mei", -680, Pose.PointUp, 1.7f, -580).FacingRight())),
            ("pip", "\"It has …\" The rest is gone.",
                Cave(1, Rock(-260, 100, 1200, 760), Text("It has …", 170, -450, 230, 700, color: "#A5562B", weight: 800), Washed("🦜", 60, 100, 560), Friend("pip", 600, Pose.Point, 1.75f, -520))),
            ("bear happy", "I know some of them!",
                Cave(-1, Rock(330, 100, 1200, 800), Painted("🏠", 130, 130, 460), Painted("🥚", 600, 90, 400), Friend("bear", -460, Pose.PointUp, 1.6f, -520))),
            ("owl friendly", "We've discovered a new riddle. Help us!",
                Cave(-1, Rock(260, 80, 1300, 800), Pic(Unknown, 300, 80, 560), Friend("owl", -600, Pose.Point, 1.8f, -560), ThreeEyes(740, -130, 74), Near("crystals", 740, -320, 620))));
        // Each riddle is written on something else, and only one word of it is left. Who it is, one must hear, and then the page is full of it.
        (string Line, string Answer, string Right, (string Name, float X, float Y, float Size)[] Here, Node Painting, Node Found)[] riddles =
        [
            ("It carries its house, and it can live for a hundred years.", "turtle", "Its house has no door.", [("snake", -610, 0, 560), ("turtle", 0, -120, 600), ("ant", 610, -10, 540)],
                Cave(-1, Rock(0, 330, 760, 440), Written("house", 0, 330), Rock(-620, -420, 760, 420, "#A594CC"), Rock(620, -410, 760, 400, "#A594CC"), Rock(0, -520, 900, 360, "#B5A5DA")),
                View(Place.Beach, Mood.Day, 1.6f, Friend("mouse", -560, Pose.Think, 1.9f, -480), Pic("🐢", 300, 20, 1050))),
            ("It's as black as the night, and it carries a leaf like a sail.", "ant", "And it never asks for help.", [("ant", -90, -140, 560), ("parrot", 590, 265, 480), ("lizard", 610, -180, 500)],
                View(Place.Jungle, Mood.Rain, 1.9f, Rock(-620, 60, 660, 900, "#C2BBB6"), Written("leaf", -620, 120), Branch(300, 20)),
                View(Place.Jungle, Mood.Day, 2, Pic(Leaf, 290, 170, 800).Turned(42).Floating().Wobbles(6, .2f), Pic("🐜", 0, -60, 860), Pic("💨", -720, 210, 360))),
            ("Its mouth is longer than its legs, and it looks like a log.", "crocodile", "Don't sit on that log!", [("crocodile", 540, -70, 740), ("ant", -100, -160, 500), ("parrot", 690, 305, 440)],
                View(Place.River, Mood.Day, 1.6f, Rock(-620, 60, 660, 900, "#C2BBB6"), Written("log", -620, 120), Branch(520, 70)),
                View(Place.River, Mood.Day, 1.5f, Friend(Crocodile, 60, Pose.Lie, 2.7f, -430).Floating(), Friend("fox", 330, Pose.SitOnTheGround, 1.1f, -90).Floating().Feels(Feeling.Scared), Water(-290), Near("swell", 60, -295, 1250))),
            ("It can say your name, but it doesn't know who you are.", "parrot", "Hello! Hello!", [("turtle", -580, -140, 560), ("parrot", -640, 275, 460), ("crocodile", 560, -40, 760)],
                View(Place.Jungle, Mood.Evening, 1.3f, Rock(-20, 320, 760, 400, "#E6CDA6"), Written("name", -20, 320), Branch(-1130, 40)),
                View(Place.Jungle, Mood.Evening, 1.5f, Friend("🦜", 260, Pose.Cheer, 2.2f, -420), Friend("owl", -560, Pose.Ears, 1.7f, -560), Undergrowth(-800, -420))),
            ("It can lose its tail and grow a new one.", "lizard", "What a clever tail!", [("lizard", -600, -120, 600), ("turtle", 20, -130, 560), ("ant", 620, -120, 560)],
                View(Place.Jungle, Mood.Evening, 1.6f,
                    // An old wall of stones stands in the forest.
                    Box(0, 190, 2000, 800, 0, "#BBA677"), AsOne(InRows(20, 5, 400, 196, 0, 190).Select((at, i) => Box(at.X, at.Y, 390, 186, 40, i % 3 == 0 ? "#E3D2AC" : "#EEDFBE", "#C9B58B"))), Written("tail", 20, 310)),
                View(Place.Jungle, Mood.Evening, 1.7f, Pic(Dyed(Tail, "#FFC93C"), -126, -74, 200).Grows(2, .6f, .5f), Pic(NoTail, -250, 0, 860).Floating(), Pic("✨", 130, 60, 200).Comes(.9f),
                    Friend("🐦", 620, Pose.Stand, 1.4f, -400).Feels(Feeling.Surprised), Pic(Tail, 631, -115, 500).Turned(-100))),
            ("It has no legs and no ears, and it can swallow an egg.", "snake", "And it never chews.", [("parrot", -610, -150, 460), ("lizard", 0, -170, 490), ("snake", 610, -150, 500)],
                // Each looks out of a hole of its own, and somebody with three eyes out of another.
                View(Place.Cave, Mood.Night, 1.6f, 480, 60, Glow(0, 200, 1700), Rock(0, 320, 640, 420), Written("egg", 0, 320), AsOne(SideBySide(3, 610).Select(x => AsOne(Oval(x, -130, 590, 560, "#8F7FBE", "#6B5C99"), Oval(x, -130, 530, 500, "#40345F", "#5B4C86")))),
                    Oval(680, 330, 340, 240, "#40345F", "#2B2145"), ThreeEyes(680, 320, 66)),
                View(Place.Jungle, Mood.Day, 1.3f, Pic("🐍", 240, 30, 1000), Pic(Bulge, 250, -190, 290).Turned(80).Comes(.5f), Friend("bear", -620, Pose.Mouth, 1.6f, -560), Undergrowth(-800, -420))),
        ];
        // Each name used in Here must be a key, as a missing one throws when the animals are made.
        // The same names are the answers of the riddles.
        Dictionary<string, Sprite> animals = new() { ["turtle"] = "🐢", ["ant"] = "🐜", ["crocodile"] = Crocodile, ["parrot"] = "🦜", ["lizard"] = Lizard, ["snake"] = "🐍" };
        // ToArray makes the animals now and keeps them. The paintings and the quiz both use them
        // below, and a lazy query would build new animals for each, so the ones on the page would
        // be strangers to the quiz.
        Node[][] here = [.. riddles.Select(r => r.Here.Select(one => Other(one.Name, animals[one.Name], one.X, one.Y, one.Size)).ToArray())];
        // Eighteen animals in a single row, three for each riddle in turn. Those of the second
        // riddle are at 3, 4 and 5.
        Node[] spots = [.. here.SelectMany(three => three)];
        // Problems, paintings and found pages go together by position, and so do cardTransList and
        // cards. A card takes its line from the riddle whose answer has that name: the ant on the
        // turtle's page has "And it never asks for help." First throws if an animal is the answer
        // to no riddle, so whoever is offered must also be asked for.
        var quiz = new C12_L06_V7_Quiz
        {
            problems = [.. riddles.Select(r => Ask(r.Line, r.Answer))],
            unknownTransList = [.. riddles.Select((r, i) => r.Painting.With(AsOne(here[i])))],
            knownTransList = [.. riddles.Select(r => Later(r.Found))],
            cardTransList = spots,
            cards = [.. spots.Select(spot => Says(spot.Name, riddles.First(r => r.Answer == spot.Name).Right))],
        };
        // Just the first painting is seen at the start; the other five wait. The found pages have
        // been wrapped in Later already, so they aren't wrapped a second time.
        return On(Place.Cave, Scene(quiz, [quiz.unknownTransList[0], .. quiz.unknownTransList[1..].Select(Later), .. quiz.knownTransList])).Follows(units, pages);

        // The line is written and spoken from the same text, and the name lets the card be matched
        // with an answer.
        static Card Says(string animal, string line) => new() { _identifier = animal, _rightdescription = line, _rightaudio = Spoken(line) };
    }

    /// <summary>
    /// Takes the finished spelling game and gives it new pictures. The six clues, the pages and the
    /// boats are three lists in the same order: the otter has the first page and the sailing boat,
    /// the explorer the last page and the suitcase. Add or move an entry in all three.
    /// </summary>
    public Node V8()
    {
        // The named parts used below, "Ship", "Main" and the two button rows, exist only after
        // this call, so the changes have to follow it. The words are six of those in Words.
        var scene = By(new C12_L06_V8(), () => SaveTheShip(
        [
            Taught("otter", "", "It slides down the river bank again and again, just for fun."),
            Taught("sloth", "", "It's the slowest guest of all."),
            Taught("jaguar", "", "It has spots, and it loves a bath."),
            Taught("unknown", "", "It has no name yet, because nobody has ever met it."),
            Taught("discover", "", "Look under the leaf! To find something new is to …"),
            Taught("explorer", "", "She goes where no map shows the way."),
        ], mistakes: 10));
        // Each word has a bank of its own. With every letter Mouse sails nearer, and with the last one somebody helps her on.
        static Node Island() => Oval(600, -170, 1000, 420, "#8ADB72", "#4FA862");
        // Gives two pieces that are spread into a page: what is seen while the word is spelled,
        // and a hidden part called "then". When that part comes, its Instead takes away exactly
        // the node now, so nothing is seen twice. Whatever changes has to be passed as a single
        // node, which is why some calls bind theirs with AsOne.
        static IPiece?[] Trip(Node now, params IEnumerable<IPiece?> then) => [now, Later("then", AsOne([new Instead { of = now }, .. then]))];
        // The pages follow the order of the clues. The water isn't drawn here but added to each of
        // them below.
        Node[] pages =
        [
            View(Place.River, Mood.Day, 1.2f, [Oval(1000, -330, 1700, 1500, "#8ADB72", "#4FA862"), Near("bush", 860, 430, 460), Stroke("M 0 0 Q -420 40 -780 560", 230, "#A8774E", "#7A4E2E").At(1060, 330), Stroke("M 0 0 Q -420 40 -780 560", 130, "#C79462", "#9C6A42").At(1060, 330),
                .. Trip(Friend(Otter, 640, Pose.Lie, 1.9f, 130).Turned(32).Moves(500, 20, .2f, .8f), Pic(Otter, -800, -20, 500).Mirrored().Moves(-640, -20, .1f, 1)), Near("bush", 900, -20, 520)]),
            Woods(1.5f, Mood.Evening, [Bough(390, right: true), .. Trip(AsOne(Sloth(420, 410, 640, "smiles"), Pic("🐌", 60, 470, 150).Moves(-220, 470, .2f, 6)),
                Sloth(420, 410, 640, "waves"), Pic("🐌", -280, 470, 150), Stroke("M 0 0 Q 30 160 0 290", 20, "#6DB54A", "#3F8A35").At(-200, 390))]),
            View(Place.River, Mood.Day, 1.6f, [Island(), .. Trip(AsOne(Bath(520, 120, 960, Friend(Jaguar, 520, Pose.Sit, 1.05f, 60)), Pic("🫧", 860, 330, 200)),
                Bath(520, 120, 960, Friend(Jaguar, 520, Pose.Cheer, .95f, 65)), Pic("💦", 60, 160, 380), Pic("🫧", -200, 330, 260))]),
            View(Place.Cave, Mood.Night, 1.5f, 0, 60, [Rock(560, 130, 1000, 900, "#8474B0"), Oval(560, 120, 760, 660, "#2E2349", "#1B1430"), .. Trip(ThreeEyes(560, 130, 130), Pic(Furball, 560, 120, 640).Wobbles(6, .1f), Pic("💨", 80, 130, 360).Mirrored())]),
            Woods(1.7f, Mood.Day, [Island(), Friend("mei", 240, Pose.PointUp, 1, -50).FacingRight(), Pic("🐸", 690, 90, 460), .. Trip(Pic(Leaf, 620, 390, 560).Turned(16), Pic(Leaf, 620, 390, 560).Moves(-200, 390, .1f, .7f))]),
            View(Place.Mountains, 1.3f, 0, 60, [Island(), Stretched("🗺️", 280, -10, 560, 250), .. Trip(Friend("pip", 660, Pose.Walk, 1.25f, -40, wears: Hat).FacingRight(), ThreeEyes(820, 130, 66), Near("bush", 820, 20, 330), Friend("pip", 560, Pose.Cheer, 1.25f, -40, wears: Hat))]),
        ];
        // Looked up by its name in the scene that the game has built, so the name must be spelled
        // just as it is there.
        var ship = scene["Ship"];
        ship.Zoom = 1.6f;
        ship.Add(new SailsOn());
        // With each word Mouse sails in something else: what is behind her, and what she sits in.
        (Sprite? Behind, Sprite? Before, float Y)[] boats = [("⛵", null, 0), (Basket, Front(Basket, 37), -60), ("rubber-duck", null, 20), ("open-box", "front of the open box", -40), (Leaf, null, -85), ("open-suitcase", caseFront, 0)];
        // Each child of "images" is one look of the ship, and all of them get the same set of
        // boats, so the boat doesn't change when the look does.
        foreach (var look in ship["images"].Children)
        {
            // The old first picture has to go before the new ones are put in, because the
            // positions 0 and 2 below are meant for what is left.
            look[0].Destroy();
            // Goes to position 0, behind what remains of the look. It stands at 0 if it has no
            // front and its height isn't negative, as with the sailing boat and the rubber duck;
            // the others stand at -60. An empty group fills in where there is no picture, so the
            // index of each question still fits.
            look.Add(WithEachQuestion(boats.Select(boat => boat.Behind is null ? AsOne() : Pic(boat.Behind, boat.Before is null && boat.Y >= 0 ? 0 : -60, boat.Y, 400))), 0);
            // Goes to position 2, before Mouse. It has the same x, height and size as the back of
            // the basket, the box or the suitcase, so both halves meet. The sailing boat, the duck
            // and the leaf have no front and get an empty group.
            look.Add(WithEachQuestion(boats.Select(boat => boat.Before is null ? AsOne() : Pic(boat.Before, -60, boat.Y, 400))), 2);
        }
        scene.Get<C12_L06_V8>()!.counterTargetPos!.Position = new(-600, 100);
        // The game's own middle part is kept and gets new contents, so whatever refers to it still
        // finds it.
        var main = scene["Main"];
        // ToArray takes a copy first, as destroying a picture changes the list that would
        // otherwise be walked through.
        foreach (var picture in main.Children.ToArray()) picture.Destroy();
        // The pages count from the middle of the picture, so the part that holds them must stand
        // there, too.
        main.Position = default;
        // Each page waits for its word. The water is added last with its edge at -80, so it covers
        // the foot of every bank and Mouse has something to sail on.
        foreach (var page in pages) main.Add(Later(page.With(Water(-80))));
        // Position 0 puts the pages behind the rest of the scene; otherwise they would cover the
        // ship and the letters.
        scene.Add(main, 0);
        // Eight letters need all the room there is.
        (scene["AnsButtons"].Position, scene["ProButtons"].Position) = (new(0, -158), new(0, -322));
        scene["AnsButtons"].Zoom = scene["ProButtons"].Zoom = .98f;
        return On(Place.River, scene);
    }

    /// <summary>
    /// Draws the plant as it looks after a number of right answers. V9 makes all eleven stages, 0
    /// to 10, in advance and names each with its number.
    /// </summary>
    static Node Plant(int answers)
    {
        // Grows by 21 with each answer, from 170 at the start to 380 after ten.
        var size = 170 + 21 * answers;
        // The pot's foot stays at about -325, just above the shelf, so the upper end is the size
        // added to that: -155 at the start and 55 after ten.
        var top = -325 + size;
        // The pot's middle rises with its size, and that is what keeps the foot in place. One
        // blossom comes with the fourth answer, a second with the seventh and the parrot with the
        // tenth; before that a null stands in the list and nothing is drawn.
        return AsOne(
            Pic("🪴", -785, -325 + size * .46f, size),
            answers < 4 ? null : Pic("🌺", -785 - size * .22f, top - size * .3f, size * .26f),
            answers < 7 ? null : Pic("🌺", -785 + size * .22f, top - size * .25f, size * .26f),
            answers < 10 ? null : Pic("🦜", -785, top + 50, 170));
    }

    /// <summary>
    /// Ten sentences with a gap, each with a page for the question and another for what happens
    /// when the word is found. The helpers below draw what is on both pages of a pair, from the
    /// same numbers, so it doesn't jump when one page gives way to the other.
    /// </summary>
    public Node V9()
    {
        static Backdrop Jungle(Mood hour = Mood.Day) => new(Place.Jungle, hour);
        // The common ground on which the friends stand. Being a constant, it can be used in static
        // local functions as well.
        const float feet = -270;
        // The three are moved 160 to the left to leave room for the calendar, whose left edge is
        // at 690 - 230 = 460. Each call makes new friends, so the two pages can have them in
        // different poses.
        Node[] Team(Pose pose) => [.. new[] { "owl", "pip", "bear" }.Zip(SideBySide(3, 320), (who, x) => Friend(who, x - 160, pose, 1, feet))];
        // Four weeks, all of them crossed out when they are over.
        static Node Month(bool over) => Panel("month", 690, -10, 460, 470, Color.White, Box(0, 190, 440, 80, 30, Color.Red), Text("May", 62, 0, 190, 400, color: Color.White, weight: 800),
            AsOne(InRows(28, 7, 58, 82, 0, -45).Select((at, i) => AsOne(Box(at.X, at.Y, 50, 70, 12, "#FFE9AE"), over ? Pic("❌", at.X, at.Y, 46).Comes(.1f + i * .05f) : null))));
        static Node North() => AsOne(Pic("🧭", 180, -30, 500).Turned(-45), Text("N", 84, 180, 110, 120, color: "#D8414F", weight: 800));
        // Drawn from the ground upwards: it starts at (760, -270), goes 120 to the left and 440
        // up, and ends at (640, 170) behind the big leaf.
        static Node Stem() => Stroke("M 0 0 Q 60 -260 -120 -440", 24, "#6DB54A", "#3F8A35").At(760, -270);
        // The middle is at -340 and the height is 900, so the water's edge lies at 110, behind
        // whoever bathes.
        static Node Sea() => Flat("water", 0, -340, 1960, 900, "#4FB2F2", 0);
        // The mask ends at 145 - 320 = -175 and cuts off whatever is lower, as if it were under
        // water. The waves on both pages are drawn at -175 to hide the straight cut. The animal's
        // place counts from the middle of the group, not of the picture.
        static Node InWater(Node who) => Group("above the water", 300, 145, 760, 640, new Mask(), who);
        // Its highest point is at -140 and it is wider than the picture, so both of its ends lie
        // outside.
        static Node Bank() => Oval(200, -420, 2300, 560, "#8ADB72", "#4FA862");
        (string Sentence, string Others, Node Page, Node Then)[] asked =
        [
            ("We'll be back in a month. It's a long [expedition]!", "song, river, letter",
                AboveWords(new(Place.Street, Mood.Evening), [.. Team(Pose.Wave), Month(false)]),
                AboveWords(new(Place.Mountains), [.. Team(Pose.Run), Month(true)])),
            ("<by=bear>Who is in my bag? It's green! We've discovered a new [frog]!", "sloth, jaguar, otter",
                AboveWords(new(Place.Airport), Pic("🎒", 330, -40, 520).Wobbles(7, .3f), Friend("bear", -230, Pose.Think, 1, feet, wears: Hat)),
                AboveWords(new(Place.Airport), Pic("🎒", 690, -120, 340), Friend("🐾🐸", 300, Pose.Cheer, 1.2f, feet, wears: Hat), Friend("bear", -230, Pose.Head, 1.15f, feet).Feels(Feeling.Surprised))),
            ("Its needle points north. It's a [compass]!", "torch, jaguar, frog",
                AboveWords(Jungle(), Friend("pip", -340, Pose.Point, 1.2f, feet).FacingRight(), North()),
                AboveWords(Jungle(), Friend("pip", -340, Pose.Head, 1.2f, feet).Feels(Feeling.Surprised), Peeping(180, 150, 360).Bobs(0, 30, .2f), North())),
            ("<by=fox>A red dot? Give me the [binoculars].", "expedition, frog, otter",
                AboveWords(new(Place.Hills), Friend("fox", -60, Pose.PointUp, 1.1f, feet).FacingRight(), Pic("🌳", 560, -60, 420), Pic("🦜", 560, 110, 80)),
                AboveWords(new(Place.Hills), ThroughBinoculars(-60, 1.1f, feet), Pic("🌳", 560, -60, 420), Pic("🦜", 560, 110, 80).Grows(6.4f, .1f, .8f).Moves(520, -10, .1f, .8f))),
            ("It's been here since Monday. It's a [sloth].", "jaguar, otter, frog",
                AboveWords(Jungle(), Bough(280, right: true), OldCalendar("Monday", -330, 60, 260), Sloth(160, 300, 700, "smiles"), Pic(Leaf, 110, 40, 800).Floating(), Pic(Leaf, 260, -110, 620).Mirrored().Floating()),
                AboveWords(Jungle(), Bough(280, right: true), OldCalendar("Monday", -330, 60, 260), Sloth(160, 300, 700, "waves"), Pic("🐌", 690, -150, 330).Moves(600, -150, .1f, 2), Pic("🎂", 700, 50, 200).Moves(610, 50, .1f, 2))),
            ("This cave isn't on any map. She's a great [explorer]!", "otter, compass, letter",
                AboveWords(new(Place.Cave, Mood.Night), Friend("pip", -130, Pose.Hold, 1.25f, feet, "🔦", Hat), Stretched("🗺️", 470, -30, 620, 520), Oval(470, -30, 220, 200, Color.White), Text("?", 150, 470, -26, 200, weight: 800)),
                AboveWords(new(Place.Cave, Mood.Night), Friend("pip", -130, Pose.Cheer, 1.25f, feet, wears: Hat), Glow(470, -40, 1000), Pic("🪨", 470, -50, 580), Pic("💎", 450, -40, 300).Shining().Comes(.1f), Friend("🦇", 800, Pose.Cheer, .7f, 60).Comes(.3f))),
            ("Spots in the water! It must be a [jaguar].", "otter, sloth, frog",
                AboveWords(new(Place.River), Sea(), InWater(Pic(Jaguar, 0, -175, 700)), Near("swell", 360, -175, 620), Pic("🪨", 100, 20, 660)),
                AboveWords(new(Place.River), Sea(), InWater(Friend(Jaguar, 0, Pose.Cheer, 1.5f, -560).Behind(Pic("🤿", 0, 0, 0), .05f, .8f)), Near("swell", 300, -175, 700), Pic("🪨", -250, -50, 460))),
            ("It has wet fur and a long tail. What a happy [otter]!", "frog, sloth, eagle",
                AboveWords(new(Place.River), Bank(), Pic(Otter, 230, 20, 760), Near("bush", -70, -20, 700), AsOne(new[] { (480, -120), (560, -60), (620, -150) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 80)))),
                AboveWords(new(Place.River), Bank(), Friend(Otter, 200, Pose.Cheer, 1.8f, feet),
                    // It shakes itself.
                    Pic("💦", -120, 120, 260).Comes(.2f), Pic("💦", 520, 120, 260).Mirrored().Comes(.2f))),
            ("Look under every leaf! What will we [discover]?", "wear, knit, drive",
                AboveWords(Jungle(), Friend("mei", -200, Pose.Point, 1.25f, feet).FacingRight(), Stem(), Pic(Leaf, 420, -70, 680)),
                AboveWords(Jungle(), Friend("mei", -160, Pose.Mouth, 1.2f, feet).Feels(Feeling.Surprised), Stem(), AsOne(new[] { (250, 250), (440, 330), (650, 220) }.Select(ant => Friend("🐜", ant.Item1, Pose.Sleep, ant.Item2 / 300f, feet))), Pic("💤", 720, 20, 150), Pic(Leaf, 420, -70, 680).Moves(440, 190, .1f, .4f).Grows(.8f, .1f, .4f))),
            ("Nobody has ever seen it. It's [unknown].", "famous, hungry, late",
                AboveWords(Jungle(Mood.Evening), Pic(Unknown, 215, 10, 560)),
                AboveWords(Jungle(Mood.Evening), Pic(Silhouette(Furball, "#3B4468"), 110, 0, 600),
                    // It has written its own name.
                    AsOne(Plank(440, -70, 34, 380), Plank(440, 150, 280, 190), Text("?", 160, 440, 150, 260, weight: 800)))),
        ];
        // Collects each word that is ever offered, right or wrong. Distinct is needed because
        // words like "jaguar" are offered with several sentences and should have a single button.
        // The others are split at a comma and a blank, so they must be written just like that.
        string[] words = [.. asked.SelectMany(a => a.Others.Split(", ").Append(SentenceScenes.Found(a.Sentence))).Distinct().Order()];
        // The words in others and the problems go together by position. The word in brackets is
        // replaced by a gap, so "It's a [compass]!" is shown as "It's a ___!", while the replay
        // has the whole sentence in text and sound. Each sentence therefore needs its answer in
        // square brackets.
        var part = new C12_L06_V9
        {
            onlyRightAudio = true,
            others = [.. asked.Select(a => a.Others.Split(", "))],
            bigProblems = [.. asked.Select(a => new BigQuestion
            {
                _questionText = [a.Sentence.Replace($"[{SentenceScenes.Found(a.Sentence)}]", "___", StringComparison.Ordinal)],
                _questionAudio = [Spoken(SentenceScenes.Heard(a.Sentence))],
                _replayText = [SentenceScenes.Whole(a.Sentence)],
                _replayAudio = [Spoken(SentenceScenes.Whole(a.Sentence))],
            })],
        };
        // Each question holds its page, then the solution, then a part called "right", which waits
        // for the page and brings the solution to life. Its text is put at 2000, far outside the
        // picture, since the button shows the word already. Buttons are named after their words
        // and are all made at 0, 0 of their panel, so their places aren't set here.
        var scene = On(Place.Jungle, Scene(part,
            Named("QuizPanel", new Node
            {
                With = { asked.Select(a => Later(new Node("question") { With =
            {
                a.Page,
                Later(a.Then),
                // What the sentence says stays until the next one comes. The word itself stands on its button.
                Later("right", Group("", 0, 0, 0, 0, new ComesAlive { Waits = a.Page, Does = a.Then }, Named("text", Text(SentenceScenes.Found(a.Sentence), 40, 0, 2000, 400)))),
            } }.Fill())) }
            }.Fill()),
            Named("ButtonPanel", Group("", 215, -281, 0, 0, words.Select(word =>
                Panel(word, 0, 0, 334, 140, "#FFF6E0", RightMark(334, 140), Named("text", Text(word, 56, 0, 0, 320, weight: 800)), WrongSign(100)))))));
        // With each answer a plant grows on a shelf beside the words.
        scene.Add(AsOne([Plank(-765, -350, 330, 60), .. Enumerable.Range(0, 11).Select(answer => Named("plant", Plant(answer)).With(answer))]));
        // The light at the camera comes at .6 and is gone at .9, which makes it a flash. Mouse,
        // Pip and the owl are turned to the right, where the monster and the camera are.
        WithCounter(scene, part, View(Place.Jungle, Mood.Evening, 1.5f, 0, 60,
            Pic(Furball, 430, 20, 900), Pic("📷", 400, -90, 420), Glow(400, -80, 900).Comes(.6f).Leaves(.9f),
            Friend("mouse", -730, Pose.Cheer, 1.35f, -420).FacingRight(), Friend("pip", -420, Pose.Cheer, 1.25f, -440).FacingRight(), Friend("owl", -90, Pose.Wave, 1.1f, -420).FacingRight()));
        // The seven friends stand 190 apart from -820 to 320, and their numbers use the same
        // formula, so each is above its friend. The monster's number has to be the eighth in the
        // list, because Numbers gives the red colour to index 7.
        return scene
            .Ends("zarir", "Smile! I've discovered some unknown animals!")
            .Farewell(([("mouse happy", "One, two, three … eight. Now we know you!")],
                View(Place.Jungle, Mood.Evening, 1.3f, 0, 40,
                [
                    .. team.Select((who, i) => Friend(who, -820 + i * 190, Pose.Cheer, .68f, -370 - i % 2 * 40)),
                    Pic(Furball, 660, -40, 580), Numbers([.. Enumerable.Range(0, 7).Select(i => new Vector2(-820 + i * 190, 140)), new(660, 320)]),
                ])));
    }
}
