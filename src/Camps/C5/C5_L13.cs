/*
 * Holds what the views of the lesson draw on: its places, hosts and words, the painted leaves, the
 * landscape of each month, and small helpers for Bear, sea and falling leaves. It also builds
 * Snail's talk and the shadow game. Paint runs before the other code and gives each picture a
 * name, by which Words and the scenes ask for it later. From the same name Where finds the
 * backdrop, and In and Begins add fog and figures. The name of a month is therefore the key to its
 * pictures and its landscape, and has to be spelled alike throughout.
 */
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>Bear is always in his pyjamas, and wants to sleep till March. Every month wakes him up in a way of its own.</summary>
public sealed partial class C5_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("July to December", "🍉");

    /// <summary>
    /// Eight places, as many as there are hosts below and views from V1 to V8.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Beach,
        Place.Garden,
        Place.Forest,
        Place.Hills,
        Place.Park,
        Place.Farm,
        Place.Snow,
    ];

    public override string[] Hosts => ["bear", "mei", "panda", "rabbit", "mouse", "owl", "jun", "bear"];

    /// <summary>
    /// Each read makes a new array and asks Months for the pictures only then, when Paint has
    /// already run. The order counts: the photo wall in V3 lists its six entries from July to
    /// December, too.
    /// </summary>
    public override Word[] Words =>
    [
        new("July", Months.Picture("July"), "In July we eat watermelon and count the seeds.", "When do we eat watermelon?"),
        new("August", Months.Picture("August"), "In August the sun is very hot.", "When is it too hot for me?"),
        new("September", Months.Picture("September"), "School begins in September, and I'm ready!", "When do we see our teacher again?"),
        new("October", Months.Picture("October"), "In October the leaves fall.", "When is the ground covered with leaves?"),
        new("November", Months.Picture("November"), "In November we find mushrooms.", "When does Fox need his mushroom basket?"),
        new("December", Months.Picture("December"), "In December we make a snowman.", "When does a carrot become a nose?"),
    ];

    /// <summary>
    /// The friends say both of these word for word in V1.
    /// </summary>
    public override Phrase[] Phrases => ["In July we eat watermelon.", "School begins in September."];

    public override Phrase[] Tale => ["Bear wants to sleep from November to March.", "His friends show him the best of every month, and he is awake till December."];

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so no view has to see to
    /// it that the pictures are there. For that it must stay static, without parameters or result,
    /// and no less visible than internal. The lambdas put off the making of the pieces until they
    /// are called.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The strip of ground is 110 high around -170 and so ends at -225. In August and October
        // it is 100 high around -175, with the same lower edge. It comes first in the list, so
        // that the picture stands in front of it.
        Months.Paint("July", "#6CC3F7", "#E4F5FF", () =>
        [
            Box(0, -170, 520, 110, 0, Views.Grass),
            Pic("🍉", 0, -5, 340),
        ]);
        Months.Paint("August", "#FF9F4D", "#FFE9A8", () =>
        [
            Box(0, -175, 520, 100, 0, "#F7D79B"),
            Pic("🌞", 0, 15, 330),
        ]);
        Months.Paint("September", "#3F9A6E", "#2C7A55", () =>
        [
            Text("A B C", 84, 0, 135, 400, 100, Color.White, weight: 800),
            Pic("🎒", 0, -45, 290),
        ]);
        Months.Paint("October", "#FFC58A", "#FFF0D0", () =>
        [
            Box(0, -175, 520, 100, 0, "#E0A255"),
            Pic("🍂", -20, 0, 300),
            Pic("🍁", 170, 110, 110),
            Pic("🍁", -180, 120, 90),
        ]);
        Months.Paint("November", "#8F9DB3", "#DDE3EA", () =>
        [
            Box(0, -170, 520, 110, 0, "#94794F"),
            Pic("brown-mushroom", -30, 0, 320),
            Pic("brown-mushroom", 170, -90, 130),
        ]);
        Months.Paint("December", "#41609B", "#A9C4E6", () =>
        [
            Oval(0, -230, 760, 240, Color.White, "#DDE9F8"),
            Pic("⛄", 0, 0, 350),
        ]);
        // Which one it is, the lines tell.
        Months.Paint("some month", "#FFF6DC", "#FFE9B8", () => [Text("?", 330, 0, 0, 400, 380, "#F2555A", weight: 800)]);
        // Inside these paths y grows downwards, while in the scenes a larger y is higher up.
        Sprite.Paint("sun umbrella", 512, canvas =>
        {
            // The pole is drawn first, because it begins at 60, under the tip of the canopy at 34,
            // which then covers its upper end.
            Line(canvas, "M 256 60 V 500", "#C98B52", 16);
            // The lower edge has four arches, each 123 wide, from 10 to 502.
            Fill(canvas,
                "M 10 210 Q 40 40 256 34 Q 472 40 502 210 Q 440 170 379 206 Q 318 170 256 206 Q 194 170 133 206 Q 72 170 10 210 Z",
                "#FF7A6B", "#E5483F");
            // White covers the two middle arches, from 133 to 379.
            Fill(canvas, "M 133 206 Q 150 60 256 34 Q 362 60 379 206 Q 318 170 256 206 Q 194 170 133 206 Z", "#FFFFFF", "#FFE9D6");
            // Red goes over the middle of the white again, from 200 to 312, and leaves a white
            // stripe on either side.
            Fill(canvas, "M 200 186 Q 212 70 256 34 Q 300 70 312 186 Q 280 182 256 206 Q 232 182 200 186 Z", "#FF7A6B", "#E5483F");
        });
        Sprite.Paint("melon skin", 512, canvas =>
        {
            // The outer curve goes down to 470, and the way back from 420 to 92 cuts out the part
            // that has been eaten.
            Fill(canvas, "M 14 160 Q 40 470 256 470 Q 472 470 498 160 L 420 160 Q 396 372 256 372 Q 116 372 92 160 Z", "#57B85A", "#2E8B47");
            // The way back is the same as in the green shape, so the pale rind lies along its
            // inner edge, and green is left only outside 62 and 450.
            Fill(canvas, "M 62 160 Q 88 412 256 412 Q 424 412 450 160 L 420 160 Q 396 372 256 372 Q 116 372 92 160 Z", "#F4FBD9", "#E3F2BC");
            // A thin rest of red stays just inside the rind, at most 356 deep against 372.
            Line(canvas, "M 110 190 Q 140 352 256 356 Q 372 352 402 190", "#FF9C97", 9);
        });
    }

    /// <summary>
    /// The last case is for December, but it also catches an unknown name, which ends up in the
    /// snow without an error.
    /// </summary>
    static Backdrop Where(string month) => month switch
    {
        "July" => new(Place.Meadow),
        "August" => new(Place.Beach),
        "September" => new(Place.Classroom),
        "October" => new(Place.Park, Mood.Evening),
        "November" => new(Place.Forest, Mood.Rain),
        _ => new(Place.Snow, Mood.Snow),
    };

    /// <summary>In November the trees are bare, the ground is brown, and there is fog.</summary>
    static Node? Fog(string month, float y = 0) => month != "November" ? null : AsOne(
        Pic("bare tree", -690, 130, 860).Floating(), Pic("bare tree", 60, 110, 700).Floating(), Pic("bare tree", 730, 130, 900).Floating(),
        Oval(0, -440, 2900, 700, "#B0926A", "#7D6143"), Oval(-400, 20, 1500, 190, "#FFFFFF48"), Oval(520, -60, 1500, 170, "#FFFFFF48")).At(0, y);

    /// <summary>
    /// Fog comes first, so the figures stand in front of it. In other months it is null, and the
    /// list may hold that.
    /// </summary>
    static Node In(string month, float zoom, float x, params IEnumerable<IPiece?> with) => View(Where(month), zoom, x, 50, [Fog(month), .. with]);

    /// <summary>
    /// In makes a whole view, but this is one group that V6 and V8 put into a page of theirs. Zoom
    /// and shift are fixed, so there is only the month to choose.
    /// </summary>
    static Node Begins(string month, params IEnumerable<IPiece?> with) => AsOne([Landscape(Where(month), 1.3f, 0, 50), Fog(month), .. with]);

    /// <summary>
    /// Pyjamas and nightcap are always put on here. For a swim or a scarf call Friend instead; then
    /// the cap can float on its own, as in V1.
    /// </summary>
    static Node Bear(float x, Pose pose, float size, float y = -430, Sprite? holds = null) => Friend("bear", x, pose, size, y, holds, "nightcap").Wears(Clothes.Pyjamas);

    /// <summary>Outside the calendar hangs on a post.</summary>
    static Node OnAPost(string month, float x, float y, float size) => AsOne(Scenic.Plank(x, (y - 480) / 2, 34, y + 480), Months.Leaf(month, x, y, size));

    static Node Snores(float x, float y) => Pic("💤", x, y, 210);

    /// <summary>
    /// Each use makes a new node. V7 lays its own water at -300 instead, because its ground is
    /// higher.
    /// </summary>
    static Node Sea => Flat("water", 0, -390, 1960, 440, "#5CC4F0", 0);

    /// <summary>
    /// The leaves start in an even row at 600 and land mixed: leaf i goes to slot i * 5 % count, up
    /// to 136 above y. With x 200, wide 1200 and count 12, leaf 1 starts at -300 and lands in slot
    /// 5, at x 100, 102 above y, after a delay of .12. The count must not be a multiple of 5, or
    /// slots repeat: with 10, all leaves would fall on two spots. A count of 0 gives an empty
    /// group.
    /// </summary>
    static Node Leaves(float x, float y, float wide, int count, float size = 210) => AsOne(Enumerable.Range(0, count).Select(i =>
        Pic(C5_L06.Leaf(i), x - wide / 2 + i * wide / count, 600, size).Moves(x - wide / 2 + i * 5 % count * wide / count, y + i * 3 % 5 * 34, i * 3 % count * .04f, .9f)));

    // Snail has set out in summer.
    public Node V4() => TalkInPictures(In("December", 1.4f, 0, Pic("sun umbrella", 330, 10, 850), Friend("snail", 130, Pose.Cheer, 1.4f, -430).OnFace(Pic("🕶️", 0, 0, 0), 0, .7f),
        Pic("🎁", 620, -280, 300), Friend("fox", -620, Pose.Shoulders, 1.2f, -430).FacingRight().Feels(Feeling.Surprised).Wears(Clothes.Scarf)),
        ("fox", "Hello, Snail! Where are you going?", Autumn(1.4f, 0, Friend("fox", -500, Pose.Sweep, 1.35f, -430).FacingRight(), Friend("snail", 430, Pose.Stand, 1.3f, -430), Pic("🎁", 440, -70, 200).Floating())),
        ("snail", "To your summer party! It's in July!", Autumn(1.8f, -100, OnAPost("July", 560, 100, 540), Friend("snail", -130, Pose.Cheer, 2, -430).Feels(Feeling.Laughs))),
        ("fox", "But it's October now, Snail!", Autumn(1.6f, 200, OnAPost("October", 430, 90, 620), Friend("fox", -400, Pose.PointUp, 1.5f, -480).FacingRight().Feels(Feeling.Surprised), Leaves(-100, -400, 1500, 12))),
        ("snail", "October? Am I late?", Autumn(2, 0, Friend("snail", -60, Pose.Stand, 2.1f, -460).Feels(Feeling.Surprised), Pic("🍁", -160, 420, 260))),
        ("fox", "Yes. There's no watermelon left.", Autumn(1.5f, -200, Friend("fox", -430, Pose.Shrug, 1.4f, -430).FacingRight().Feels(Feeling.Worried), Pic("melon skin", 300, -280, 430))),
        ("snail", "Then I'm early for next July!", Autumn(1.7f, 100, Friend("snail", -250, Pose.Cheer, 1.7f, -430).Feels(Feeling.Laughs), Pic("sun umbrella", 450, 0, 860).Floating())));

    /// <summary>
    /// All the lines of V4 are spoken here, so it stays autumn while Fox and Snail talk; only the
    /// picture before them is set in December. The tree is first in the list and stands behind the
    /// others.
    /// </summary>
    static Node Autumn(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Forest, Mood.Evening, zoom, x, 50, [Pic("autumn tree", 60, 120, 900), .. with]);

    /// <summary>
    /// The shadows are things, not months, and December has none. The words, the riddles, the
    /// pictures in ThenUsed and the scenes in ToldOn are four lists in the same order, from the
    /// watermelon to the mushroom, so a new word needs an entry at the same position in each. The
    /// school bag's sentence and riddle are marked for Rabbit, as they speak of "my" bag and "my"
    /// books.
    /// </summary>
    public Node V5() => Shadows(
    [
        new("watermelon", "🍉", "In July Panda hides behind a watermelon.", ""),
        new("sun", "🌞", "In August the sun is never tired.", ""),
        new("school bag", "🎒", "<by=rabbit>In September my school bag is new.", ""),
        new("leaves", "🍂", "In October the leaves can fly.", ""),
        new("mushroom", "brown-mushroom", "In November Snail wears a mushroom.", ""),
    ], besides: ["🥕", "🔑"], riddles: ["It's sweet, with black seeds. Which shadow is it?", "It's round, and it's very hot.", "<by=rabbit>My books are in it.", "They were on a tree. Now they're flying.", "Snail wants to wear it as a hat."])
        .ThenUsed(
            Friend("panda", 0, Pose.Eat, .58f, -190, "🍉").Feels(Feeling.Yummy), AsOne(Pic("🌞", 0, 0, 380), Pic("🕶️", 0, 20, 220)), Friend("rabbit", 0, Pose.Hold, .56f, -190, "🎒").Feels(Feeling.Proud),
            AsOne(Friend("mouse", 0, Pose.Jump, .75f, -190), Pic("🍂", 0, 190, 160)), AsOne(Friend("snail", 0, Pose.Cheer, .9f, -190), Pic("brown-mushroom", -50, 130, 170)))
        .ToldOn(
            Told("watermelon", "July", Friend("panda", 0, Pose.Jump, 1.3f, -430).Feels(Feeling.Laughs), Pic("🍉", 0, -170, 700).Floating()),
            Told("sun", "August", Pic("🌞", -200, 120, 760).Grows(1.1f, .4f, 1), Bear(560, Pose.Shrug, .95f).Feels(Feeling.Tired)),
            Told("school bag", "September", Pic("🎒", 130, -90, 760), Friend("rabbit", -500, Pose.Clap, 1.1f, -430).FacingRight().Feels(Feeling.Proud)),
            Told("leaves", "October", Friend("mouse", -430, Pose.Jump, 1.4f, -380).Feels(Feeling.Laughs),
                Pic("🍂", -60, -250, 430).Moves(330, 130, .3f, 2).Turns(60, .3f, 2), Pic("🍁", -600, -270, 330).Moves(-120, 330, .5f, 2).Turns(-70, .5f, 2)),
            Told("mushroom", "November", Friend("snail", -60, Pose.Cheer, 1.8f, -430).Feels(Feeling.Happy), Pic("brown-mushroom", -130, 190, 400)))
        // They stand on a hill before the moon.
        .In(Mood.Night).WithoutCards(Oval(0, 330, 1800, 980, "#FFFBE3", "#F5E2A4"), Oval(0, -260, 2700, 660, "#7F9CCB", "#4C69A3"));

    /// <summary>
    /// The sign comes last and has a fixed place at 600, 400, so the figures should leave the upper
    /// right free.
    /// </summary>
    static Node Told(string word, string month, params IEnumerable<IPiece?> with) => In(month, 1.4f, 0, [.. with, Sign(word, 600, 400, 90)]);
}
