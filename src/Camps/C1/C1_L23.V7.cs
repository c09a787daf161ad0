/*
 * The words look for their shadows on a sunny garden wall here, and each has a short story page.
 * V7 puts the scene together from lists that run side by side: sentences, riddles, story pages and
 * the things done in the sun. GardenWall gives the background, and WhoseShadow a last page with a
 * snail's shadow. The wall and that shadow are sprites painted under two constant names by a
 * module initializer, so they are registered before any scene asks for them.
 */
namespace Kestova.Camps;

// The sun is back, and so are the shadows.
public sealed partial class C1_L23
{
    /// <summary>
    /// Once the scene is made, grass and the guests' page are added to its wall. Their places among
    /// the children decide what covers what.
    /// </summary>
    public Node V7()
    {
        // Sentences, riddles, ToldOn pages and InTheSun all follow one order: umbrella, van,
        // water, fox, yo-yo, zebra. Nothing but the position ties them together, so a change in
        // one list has to be made in all four. The bear and the carrot given as besides have
        // neither riddle nor page.
        var scene = Shadows(Words.Retold(
                "The sun is out! Close the umbrella.",
                "Zebra is washing her van.",
                "The water is going back to the river.",
                "My tail is dry now!",
                "Now Jun can play with his yo-yo.",
                "Zebra is sleeping in the sun. Z, z, z!"), besides: ["🧸", "🥕"], riddles: ["It keeps you dry. Which shadow is it?", "It has four wheels.", "You can drink it.", "He has an orange tail.", "It goes up and down.", "She's black and white."])
            .ToldOn(BearGetsWet(), SoapOnTheVan(), DownToTheRiver(), TheDryTail(), FromTheSlide(), OnTheVansRoof())
            .WithoutCards(GardenWall()).ShadowsIn(Color.Black.Fade(.5f))
            .ThenUsed(InTheSun());
        // The node with the homes in it; grass and guests become children of the same node, so
        // that their order relative to the homes can be chosen.
        var wall = scene["excercise"];
        // Things stand in the grass before it.
        foreach (var home in wall["homes"].Children) home.Children[0]["face"]["Image"].Scale = new(1.08f);
        // The index directly after the homes puts the grass in front of them and still behind
        // whatever follows. If the homes are at 3, the grass goes to 4.
        wall.Add(AsOne(SideBySide(5, 460).Select(x => Near("grass", x, -122, 660))), wall["homes"].Index + 1);
        // Added without an index, the page comes last and so lies over wall, homes and grass.
        wall.Add(Later("guests", WhoseShadow()));
        return scene;
    }

    /// <summary>
    /// Sprites are painted and fetched by these names, so both sides have to use the constants.
    /// </summary>
    const string Wall = "sunny garden wall", SnailsShadow = "shadow of the snail";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so V7 need not see to
    /// the painting. It has to stay static, without parameters and at least internal, or it won't
    /// compile as a module initializer.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheWall()
    {
        // Whitewashed bricks.
        Sprite.Paint(Wall, 1024, canvas =>
        {
            // The ground is filled first; what the bricks leave free of it becomes the joints, 4
            // wide and 10 high.
            Drawn.Fill(canvas, "M 0 0 H 1024 V 1024 H 0 Z", "#F1CFA6", "#E3B184");
            // Four shades, picked by column and row so that neighbours differ. The 5 and 6 added
            // in the index keep it from going negative at column -1, where % would give a negative
            // result: in row 0 that brick gets shades 0 and 1.
            string[] bricks = ["#FFF6E4", "#FFEFD6", "#FFF9EC", "#FDE6C8"];
            // Odd rows are shifted by half a brick, 33. Column -1 fills the gap this leaves at the
            // left: its brick runs from -31 to 31. The twelfth row starts at 951 and ends at 1027,
            // just past the lower edge of 1024.
            for (var row = 0; row < 12; row++)
                for (var i = -1; i < 16; i++)
                    Drawn.Fill(canvas, $"M {i * 66 + row % 2 * 33 + 2} {row * 86 + 5} h 62 v 76 h -62 Z", bricks[(i + row * 3 + 5) % 4], bricks[(i + row + 6) % 4]);
        });
        // The snail is made of nodes and has to fit the group of 900. At size 1.5 her umbrella is
        // 495 wide around y 65, so its top is near 312, well below the edge at 450.
        Sprite.Paint(SnailsShadow, 1024, () => Group("", 0, 0, 900, 900, Snail(20, -430, 1.5f)));
    }

    /// <summary>
    /// The nodes go from back to front: wall, boughs, ledge, lawn, flowers. There are seven shades
    /// of wall, one more than there are riddles. Each bough follows its own shadow, which is the
    /// same picture 30 to the right and 45 lower; both use the same i % 2 * 20, so they stay
    /// together.
    /// </summary>
    static IEnumerable<Node> GardenWall() =>
    [
        // The sun goes down meanwhile.
        AsOne([new TurnsWithQuestions { First = 6 }, .. new Color[] { "#FFFFFF", "#FFF8E2", "#FFF0CE", "#FFE6C8", "#FFDCCC", "#FFD0D2", "#FAC4D8" }.Select(light => Stretched(Wall, 0, 180, 2300, 760).Lit(light))]),
        // Leaves hang over it, and have shadows, too.
        .. SideBySide(7, 300).SelectMany((x, i) => new[] { Near("bough", x + 30, 355 - i % 2 * 20, 330).Lit(Color.Black.Fade(.14f)), Near("bough", x, 400 - i % 2 * 20, 330) }),
        // Whoever is found stands on a ledge.
        Box(0, 44, 2300, 44, 0, "#E9C49A", "#D9AC80"),
        Box(0, 64, 2300, 16, 0, "#FFFBF0", "#FFF1D8"),
        Flat("lawn", 0, -320, 2300, 480, "#7CC65A", 0),
        .. SideBySide(8, 300).Select((x, i) => Near(i % 2 == 0 ? "flowers" : "bluebells", x, -55, 170)),
    ];

    // Whatever has found its shadow does something, too.
    static Node[] InTheSun() =>
    [
        AsOne(Pic(Umbrella, 0, 0, 338).Leaves(.5f), Pic("🌂", -50, -30, 250).Appears(.5f), Friend("🐸", 70, Pose.Cheer, .42f, -165).OnFace(Pic("🕶️", 0, 0, 0), -.15f, 1)),
        AsOne(Van(0, 320).At(0, -40), Friend("🐌", 20, Pose.Cheer, .22f, 55).Floating()).Bobs(0, 20, .1f).Bobs(0, 20, .8f),
        AsOne(SnailPours(70, -165, .5f), Pic("🌻", -75, -65, 200)),
        AsOne(Friend("fox", 0, Pose.Cheer, .5f, -165), Friend("🐦", 0, Pose.Cheer, .25f, 65).Floating().Comes(.4f)),
        AsOne(Pic(YoYo, 0, -40, 250), Friend("mouse", -40, Pose.Cheer, .25f, 25).Floating()).Bobs(0, 30, .1f).Bobs(0, 30, .8f),
        AsOne(Friend(zebra, 0, Pose.Stand, .6f, -160), Snail(70, 0, .25f)),
    ];

    // So large, and so small.
    static Node WhoseShadow() => Page(Place.Garden,
        Stretched(Wall, 0, 200, 2300, 1000).Lit("#F5BCD8"),
        ShadowOf(SnailsShadow, 1000, .6f).At(400, 140),
        Flat("lawn", 0, -400, 2300, 420, "#6DAE57", 0),
        Friend("pip", -720, Pose.Head, 1, -380).Feels(Feeling.Surprised).Looks(8, 8),
        Friend("fox", -350, Pose.Head, 1.05f, -400).Feels(Feeling.Surprised).Looks(8, 8),
        Snail(400, -350, .6f),
        Near("roses", 880, -260, 560));

    // All its water was in it still.
    static Node BearGetsWet() => View(Place.Meadow, 1.4f, 0, -60,
        Big("☀️", 600, 300, 420),
        Friend("bear", -120, Pose.Cheer, 1.5f, -760).Feels(Feeling.Happy).Feels(Feeling.Surprised, 2).Does(Pose.Head, 2),
        Pic(Umbrella, -120, 230, 800).Turns(-20, 1.6f, .3f),
        Drops(-420, 160, 330, 1.8f));

    /// <summary>
    /// The foam comes in the order of the list, at .3, .6, .9, 1.2 and 1.5, so a new entry at the
    /// end appears last. The mouse is placed around 0, because SoapBubble moves rider and bubble
    /// together to their spot.
    /// </summary>
    static Node SoapOnTheVan() => View(Place.Farm, 1.3f, 200, 30,
    [
        Pic(TheVan, 440, 20, 1050),
        Friend(zebra, -420, Pose.Hold, 1.6f, -420, "🧽").FacingRight().Feels(Feeling.Happy),
        .. new[] { (-30, 90, 330), (250, -130, 400), (560, 110, 300), (700, -190, 360), (130, 250, 240) }.Select((foam, i) => Pic("🫧", foam.Item1, foam.Item2, foam.Item3).Comes(.3f + i * .3f)),
        SoapBubble(330, 270, 440, Friend("mouse", 0, Pose.Cheer, .8f, -180).Feels(Feeling.Laughs)).Moves(300, 310, .2f, 3),
    ]);

    /// <summary>Somebody rides in it.</summary>
    static Node SoapBubble(float x, float y, float size, Node rider) => AsOne(
        rider,
        Oval(0, 0, size, size, "#F4E4FF48", "#B9A4FF70").Edged(size * .03f, "#FFFFFFC0"),
        Gleam(new(size, size), .78f, size * .05f)).At(x, y);

    // Out of the can comes somebody who has been in it.
    static Node DownToTheRiver() => View(Place.River, 1.5f, 200, 60,
        Friend("pip", -420, Pose.Water, 1.5f, -260).AtIt().FacingRight(),
        Stretched("scenery/sea", 0, -520, 2000, 560),
        Near("swell", 260, -265, 900),
        Pic("rubber-duck", 130, -60, 300).Moves(420, -160, .3f, .7f).Moves(620, -170, 1.1f, 1.5f).Wobbles(10, .4f).Wobbles(8, 1.3f),
        Drops(330, -90, 260, .9f),
        Near("reeds", 860, -260, 560));

    /// <summary>
    /// The puff and the hop of the letter both start at .6 and belong together. The letter is an X,
    /// the one the fox stands for in this lesson.
    /// </summary>
    static Node TheDryTail() => View(Place.LivingRoom, 1.5f, 200, 0,
        Friend("fox", -200, Pose.Hold, 1.7f, -720, "hair-dryer").Feels(Feeling.Happy),
        Pic("💨", -640, -130, 330).Comes(.6f),
        Pic("walking letter X", 520, -90, 620).Bobs(0, 60, .6f)).Bare();

    // It nearly bumps our nose.
    static Node FromTheSlide() => View(Place.Playground, 1.2f, 0, 0,
        Friend("jun", -230, Pose.Point, 1.25f, -300).Feels(Feeling.Laughs),
        Cord(Color.White, 10, new(20, 60), new(330, -40)),
        Pic(YoYo, 330, -90, 560).Floating().Grows(.4f, 0, .01f).Grows(1, .3f, .6f).Grows(.4f, 1.2f, .5f).Grows(1, 1.9f, .6f));

    /// <summary>
    /// Van, zebra and snail are listed from back to front. The snail lies at y 225, which is 255
    /// above the zebra's -30, so moving the zebra means moving the snail, too.
    /// </summary>
    static Node OnTheVansRoof() => View(Place.Beach, Mood.Evening, 1.2f, 0, 0,
        Pic(TheVan, 60, -190, 1200),
        Friend(zebra, 120, Pose.Sleep, 1.7f, -30),
        Friend("🐌", 260, Pose.Sleep, .5f, 225),
        Pic("💤", -220, 330, 260).Comes(.8f));
}
