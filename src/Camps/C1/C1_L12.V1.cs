/*
 * Builds the story scene, seven told lines with a page each, and the colourless sprites it needs.
 * V1 hands the pages to a C1_L12_V1, which shows a page's first frame, steps through the others
 * once the line has been told, and leaves the last one up. All frames are built beforehand by
 * callbacks that place animals, friends and rain by the frame number. The module initializer has
 * by then registered the washed sprites, under the same names that Animal puts together when
 * isWashed is set.
 */
namespace Kestova.Camps;

// A cloud comes, and washes their colours off.
public sealed partial class C1_L12
{
    /// <summary>
    /// These index names and figures. The furs below, and the seats and right answers of hide and
    /// seek, count in the same order.
    /// </summary>
    const int Cat = 0, Dog = 1, Pig = 2, Horse = 3, Cow = 4;

    public Node V1()
    {
        var part = new C1_L12_V1();
        Tell(part,
            ("pip", "Five friends are playing on the farm."),
            ("fox", "Look! A big black cloud!"),
            ("pip", "Splash! It's raining and raining!"),
            ("pip surprised", "Oh no! The black cat is white!"),
            ("fox surprised", "And the pink pig is white, too!"),
            ("pip", "All the colours are in the water!"),
            ("fox", "Don't be sad! Let's paint!"));
        // The part picks a page by sectionNo, so they stand in the order of the lines. The last
        // frame stays, so the frame count matters: with five, i % 2 == 0 gives washed, coloured,
        // washed, coloured, washed, and the cat ends white; four would leave her black.
        part.itemsList =
        [
            Film(new(Place.Farm), 5, i => Playing(i % 2 * 90)),
            Film(new(Place.Hills), 3, i => UnderTheCloud(.45f + i * .4f)),
            Film(new(Place.Farm, Mood.Rain), 8, i => [.. UnderOneUmbrella(), .. Rain(i, -460, 470)]),
            Film(new(Place.Garden, Mood.Rain), 5, i =>
            [
                Oval(130, -290, 1150, 170, "#59617A", "#2E3445"),
                Animal(Cat, "gasps", 130, 60, 980, i % 2 == 0),
                Friend("pip", -640, Pose.Stand, 1.1f, -400).Feels(Feeling.Surprised),
                .. Rain(i),
            ]),
            Film(new(Place.Meadow, Mood.Rain), 5, i =>
            [
                Oval(-130, -290, 1150, 170, "#FFB3CF", "#F27FAE"),
                Animal(Pig, "gasps", -130, 50, 980, i % 2 == 0),
                Animal(Cat, "sits", -690, -130, 480, true),
                Friend("fox", 640, Pose.Stand, 1.15f, -420).Feels(Feeling.Surprised),
                .. Rain(i),
            ]),
            Film(new(Place.Meadow), 5, InTheColours),
            Film(new(Place.Farm, Mood.Evening), 2, i =>
            [
                Animal(Cow, i == 0 ? "sits" : "laughs", 300, 0, 900, i == 0),
                Animal(Cat, i == 0 ? "sits" : "laughs", 320, i == 0 ? 315 : 290, 300, i == 0),
                Coloured(Friend("fox", -480, Pose.Hold, 1.5f, -640, "🖌️")),
            ]),
        ];
        return Scene(part, part.itemsList);

        // Each frame becomes a child of the page, because C1_L12_V1 steps through those by index.
        // Up to three stay .3 seconds each; from four on it is .15.
        static Node Film(Backdrop place, int frames, Func<int, IEnumerable<Node>> frame) =>
            Page(place, Enumerable.Range(0, frames).Select(i => new Node("frame") { With = { frame(i) } }.Fill()));
    }

    /// <param name="isWashed">Whoever is wet has no colours.</param>
    static Node Animal(int who, string does, float x, float y, float size, bool isWashed = false) =>
        Group(names[who], x, y, size, size, new Picture(isWashed ? $"washed {figures[who]} {does}" : Does(figures[who], does)), new Hop());

    /// <summary>White, but with dark eyes.</summary>
    [ModuleInitializer]
    internal static void PaintTheWashed()
    {
        Sprite.Paint("cat and dog", 512, () => Group("", 0, 0, 512, 512, Pic("black cat", -128, 0, 256), Pic("white dog", 128, 0, 256)));
        // A black cat would lose her eyes; and how much lighter each becomes.
        (Sprite Like, float Lighter)[] furs = [("cat", 1.5f), ("white dog", 1), ("pig", 1.25f), ("gray horse", 1.4f), ("brown cow", 2.3f)];
        // fur.Like is what gets drawn, figures[who] the name it is stored under. Only these three
        // poses are washed here, so another one, such as jumps, must be added before Animal is
        // asked for it with isWashed.
        foreach (var (who, fur) in furs.Index())
            foreach (var does in new[] { "sits", "gasps", "laughs" })
                Wash($"{figures[who]} {does}", $"{fur.Like.Name} {does}", fur.Lighter);
        foreach (var (thing, lighter) in new[] { ("frog sits", 1.6f), ("chick sits", 1.2f), ("🐳", 1.7f), ("🍓", 2.3f), ("🥕", 1.6f) }) Wash(thing, thing, lighter);

        static void Wash(string name, string like, float lighter) => Sprite.Paint($"washed {name}", 1024, canvas =>
        {
            // Red, green and blue get the same weighted sum, which removes the hue; the last row
            // keeps alpha. The weights add up to 1 before lighter scales them: a grey of .4 at 2.3
            // becomes .92 + .04 = .96, while black stays at .04, and so do the eyes.
            using var filter = SKColorFilter.CreateColorMatrix([.. Enumerable.Repeat(new[] { .3f * lighter, .55f * lighter, .15f * lighter, 0, .04f }, 3).SelectMany(row => row), 0, 0, 0, 1, 0]);
            using var paint = new SKPaint { ColorFilter = filter };
            // The filter works on the whole layer when Restore puts it back on the canvas, so the
            // sprite must be drawn between the two.
            canvas.SaveLayer(paint);
            Drawn.Put(canvas, like, 0, 0, 1024);
            canvas.Restore();
        });
    }

    /// <summary>
    /// up is 0 in even frames and 90 in odd ones, so the fifth and last has everybody down again.
    /// The horse is listed before the fence and therefore jumps behind it.
    /// </summary>
    static IEnumerable<Node> Playing(float up) =>
    [
        Animal(Horse, "jumps", 130, 50 + up / 2, 470),
        Pic("scenery/fence", 130, -60, 760),
        Animal(Cow, "sits", 620, -60, 640),
        Animal(Cat, up > 0 ? "jumps" : "sits", 610, 240 + up, 280),
        Animal(Dog, "laughs", -660, -130, 560),
        Animal(Pig, "jumps", -60, -200 + up / 2, 480),
        Pic("⚽", -370, -230 + up * 3, 180),
    ];

    static IEnumerable<Node> UnderTheCloud(float size) =>
    [
        BlackCloud(160, 250).Sized(size),
        Animal(Pig, "gasps", 180, -130, 600),
        Animal(Cat, "gasps", 680, -160, 540),
        Friend("fox", -560, Pose.PointUp, 1.5f, -700),
    ];

    // It looks for somebody to wash.
    static Node BlackCloud(float x, float y)
    {
        var cloud = Pic("scenery/cloud", 0, 0, 1500);
        cloud.Get<Picture>()!.Color = "#4A5070";
        return Group("cloud", x, y, 0, 0, [cloud, .. SideBySide(2, 260).Select(eye => AsOne(Oval(eye, 0, 110, 130, "#FFFFFF"), Oval(eye - 14, -20, 54, 70, "#2B2440")))]);
    }

    // There is room for the small ones.
    static IEnumerable<Node> UnderOneUmbrella() =>
    [
        Friend("fox", -190, Pose.Shelter, 1.06f, -410),
        Animal(Pig, "sits", 100, -190, 430),
        Animal(Dog, "sits", 300, -190, 440),
        Animal(Cow, "gasps", -765, -130, 560),
        Animal(Cat, "gasps", -545, -215, 380),
        Animal(Horse, "gasps", 730, -60, 700),
    ];

    /// <summary>
    /// Places follow from i and frame alone, so a drop falls steadily, 90 a frame, and wraps after
    /// 760: drop 9 is at y 7, then -83, and in frame 4 back up at 407. Drops from dryFrom to dryTo
    /// are left out. With both at 0 all 24 stay, as none has x 0.
    /// </summary>
    static IEnumerable<Node> Rain(int frame, float dryFrom = 0, float dryTo = 0) => Enumerable.Range(0, 24)
        .Select(i => (X: -900f + i * 211 % 1800, Y: 480f - (i * 137 + frame * 90) % 760))
        .Where(drop => drop.X < dryFrom || drop.X > dryTo)
        .Select(drop => Pic("💧", drop.X, drop.Y, 62));

    // Fox jumps in, and has all of them.
    static IEnumerable<Node> InTheColours(int frame) =>
    [
        Animal(Horse, "gasps", -650, 40, 560, true),
        Animal(Dog, "gasps", 690, 0, 480, true),
        Oval(40, -215, 1500, 330, "#8FD8FF", "#4FA9EC"),
        Paint("#3A3F52", -430, -200, 380, 170),
        Paint("#FF9CC0", -130, -270, 400, 170),
        Paint("#8A5A3C", 240, -260, 400, 170),
        Paint("#A9B4C4", 510, -190, 340, 150),
        Paint("#FFFFFF", 60, -150, 330, 120),
        frame < 2 ? Friend("fox", 40, Pose.Jump, 1, -40 - frame * 70) : Coloured(Friend("fox", 40, Pose.Cheer, 1.2f, -260)),
    ];

    static Node Paint(Color colour, float x, float y, float width, float height)
    {
        var paint = Stretched("splash of white paint", x, y, width, height);
        paint.Get<Picture>()!.Color = colour;
        return paint;
    }

    /// <summary>
    /// The spots are fractions of the fox's height, so they fit at any scale: at 500 the first sits
    /// at -50, 100 and is 65 by 60. They become children of the fox that was passed in, and the
    /// same node is returned.
    /// </summary>
    static Node Coloured(Node fox)
    {
        foreach (var (x, y, colour) in new (float, float, Color)[]
        {
            (-.1f, .2f, "#FF9CC0"),
            (.1f, .3f, "#8A5A3C"),
            (.02f, .06f, "#A9B4C4"),
            (-.07f, -.14f, "#8A5A3C"),
            (.09f, -.1f, "#FF9CC0"),
            (0, -.22f, "#A9B4C4"),
        })
            fox.Add(Paint(colour, x * fox.Height, y * fox.Height, fox.Height * .13f, fox.Height * .12f));
        return fox;
    }
}
