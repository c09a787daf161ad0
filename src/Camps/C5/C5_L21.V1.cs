/*
 * Stages the story as six pages on which each spoken line has its own picture, made by a method
 * without parameters. V1 lists lines and pictures in the order of the tale and sends the result
 * through Speaking for the voices. Pictures that show what lies in the earth go through CutOpen,
 * and they share the positions in hiding, so that acorns, hollows, roots and trees stand one above
 * the other. Within a picture the order of the pieces matters, because later ones cover earlier
 * ones.
 */
namespace Kestova.Camps;

// We see below the ground what Squirrel has forgotten.
public sealed partial class C5_L21
{
    /// <summary>
    /// Middles of the three hollows that CutOpen draws at y -215; acorns meant to lie in them use
    /// that height as well. V4 puts the map at the first position and acorns at the rest.
    /// SheStandsOnThem writes the middle one, 20, as a plain number, so move both together.
    /// </summary>
    static readonly float[] hiding = [-520, 20, 560];

    public Node V1() => Speaking(PictureForEachLine.Story(
        [
            (TheSquirrel, "It's autumn! Let's find some acorns.", OnTheBranch()),
            (Deer, "Look! Here are twelve acorns.", Twelve()),
        ],
        [(TheSquirrel, "One here, one there, and one over there. Nobody can find them!", SheHidesThem())],
        [
            (TheSquirrel, "It's winter, and I'm hungry. Where are my acorns?", SheStandsOnThem()),
            (Deer, "Are they under the snow?", NoseInTheSnow()),
        ],
        [
            (TheSquirrel, "Not here! And not here! Oh, what is this?", OnlyHerTail()),
            (Deer, "It's Bear's old shoe.", ItFits()),
        ],
        [
            (Badger, "Come in, Squirrel! I have hot soup for you.", AtHisDoor()),
            (TheSquirrel, "Thank you, Badger. You're a good friend!", SoupForTwo()),
        ],
        [
            (TheSquirrel, "It's spring! Look, twelve little trees! Who did that?", TwelveTrees()),
            (Badger, "You did, Squirrel! Those are your acorns.", WhatTheyBecame()),
        ]));

    /// <summary>
    /// The point given is one that the leaf passes near, not its start: it begins 420 higher and
    /// ends 260 lower and 170 to the left. Leaf("🍁", 330, 160, …) falls from (330, 580) to (160,
    /// -100).
    /// </summary>
    static Node Leaf(Sprite leaf, float x, float y, float size, float at) => Pic(leaf, x, y + 420, size).Turns(200, at, 3).Moves(x - 170, y - 260, at, 3.4f);

    static Node OnTheBranch() => Woods(Mood.Evening, 1.5f, 160,
        Stroke("M -1000 190 C -600 150 -300 250 60 210 S 600 250 1000 130", 90, "#A87452", "#6E4434"),
        Pic("scenery/bough", -760, 60, 620).Lit("#FFC08A"),
        Pic(TheAcorn, 420, -70, 230).Wobbles(14, .2f).Wobbles(14, 1.2f),
        Pic(TheAcorn, 690, -90, 230).Wobbles(-14, .5f),
        Pic("squirrel waves", -130, 60, 760).Floating(),
        Leaf("🍁", 330, 160, 190, .1f),
        Leaf("🍂", 840, 60, 210, .6f),
        Leaf("🍂", -560, 120, 170, .9f));

    // Five, four and three.
    static Node Twelve() => Woods(Mood.Day, 1.5f, -200,
    [
        Friend(Deer, 640, Pose.Stand, 1.7f, -360),
        .. new (int Count, float Y)[] { (5, -270), (4, -105), (3, 60) }.SelectMany(row => SideBySide(row.Count, 195).Select(x => (x, row.Y)))
            .Select((at, i) => Pic(TheAcorn, at.x - 360, at.Y, 220).Comes(.1f + i * .12f)),
        Friend(TheSquirrel, -360, Pose.Cheer, .8f, 150).Meant().Comes(1.7f),
    ]);

    /// <summary>The ground is cut open, so that we see what lies in it.</summary>
    static Node CutOpen(Mood mood, Color edge, IEnumerable<IPiece?> below, params IEnumerable<IPiece?> above) => View(Place.Forest, mood, 1.15f, 0, 260,
    [
        mood == Mood.Evening ? GoldenTrees(1, 0, 120) : null,
        .. above,
        Cut("M -1000 70 C -700 30 -420 90 -120 66 S 500 40 1000 80 L 1000 700 L -1000 700 Z", 4, "#A9744F", "#57382B"),
        Stroke("M -1000 70 C -700 30 -420 90 -120 66 S 500 40 1000 80", 54, edge, edge.Darker(.08f)),
        .. hiding.Select(x => Oval(x, -215, 250, 210, "#4A2E24", "#6B4636")),
        .. below,
    ]);

    /// <summary>
    /// Acorns go in as below even while they are still in the air, for the ground is painted over
    /// whatever is passed as above. Acorn i starts falling at i * .6 and lies in its hollow .5
    /// later, while Squirrel sets off .1 after each start.
    /// </summary>
    static Node SheHidesThem() => CutOpen(Mood.Evening, "#E8A24C",
        hiding.Select((x, i) => Pic(TheAcorn, x, 120, 180).Appears(i * .6f).Moves(x, -215, i * .6f, .5f)),
        Friend(TheSquirrel, -700, Pose.Bow, 1.1f, -60).Moves(-330, -60, .1f, .5f).Moves(210, -60, .7f, .5f).Moves(330, -60, 1.3f, .4f),
        Pic("🦉", 760, 300, 250));

    // She looks everywhere but down.
    static Node SheStandsOnThem() => CutOpen(Mood.Snow, Color.White,
        hiding.Select(x => Pic(TheAcorn, x, -215, 180).Wobbles(10, .8f)),
        Friend(TheSquirrel, 20, Pose.Sit, 1.1f, -55),
        Thinks(TheAcorn, 330, 330, 380));

    /// <summary>
    /// The snowdrift follows the deer in order to cover his nose. Squirrel's height of -15, against
    /// his -430, puts her up on him.
    /// </summary>
    static Node NoseInTheSnow() => View(Place.Forest, Mood.Snow, 1.6f, -200, 40,
        Friend(Deer, 160, Pose.Eat, 2, -430),
        Pic("snowdrift", -330, -330, 900),
        Friend(TheSquirrel, 250, Pose.Sit, .85f, -15));

    /// <summary>
    /// Two ovals at the sides are the places where she has dug before, as her line says. Both
    /// snowdrifts must come after her, or the whole squirrel would show and not just the tail.
    /// </summary>
    static Node OnlyHerTail() => View(Place.Forest, Mood.Snow, 1.7f, 200, 100,
        Oval(-600, -215, 360, 90, "#8FA6D8", "#6F86C4"),
        Oval(560, -200, 330, 80, "#8FA6D8", "#6F86C4"),
        Oval(0, -260, 620, 170, "#7C93D0", "#5F76B8"),
        Pic("squirrel bows", 0, -40, 760).Floating().Turned(60).Wobbles(8, .2f, .3f).Wobbles(8, .9f, .3f),
        Pic("snowdrift", 40, -260, 900),
        Pic("snowdrift", 0, -400, 1400),
        Pic("❄️", -330, 160, 170).Moves(-560, 360, .2f, .9f),
        Pic("❄️", 330, 160, 150).Moves(520, 400, .5f, .9f));

    static Node ItFits() => View(Place.Forest, Mood.Snow, 1.8f, -160, 0,
        Friend(Deer, 560, Pose.Laugh, 1.6f, -430),
        Friend(TheSquirrel, -260, Pose.Sit, 1.5f, -440),
        Pic("👞", -240, 330, 480).Turned(8).Wobbles(5, .4f));

    /// <summary>
    /// Badger shares x 330 with the hole and follows it, so he stands in the lit opening.
    /// </summary>
    static Node AtHisDoor() => View(Place.Forest, Mood.Snow | Mood.Night, 1.3f, 240, 0,
        Hole(330, snow: true),
        Friend(Badger, 330, Pose.Wave, 1.5f, -370),
        Friend(TheSquirrel, -560, Pose.Stand, 1.3f, -370).Feels(Feeling.Surprised).Trembles(.3f).Trembles(1.2f));

    static Node SoupForTwo() => View(Place.Cave, Mood.Evening, 1.5f, 0, -40,
        Friend(Badger, 430, Pose.Cheer, 1.7f, -330),
        Friend(TheSquirrel, -400, Pose.Hold, 1.6f, -330),
        Table(0, -430, 1500, 210, "#FF9F7A"),
        Pic("🍲", 20, -70, 460).Floating(),
        Pic("💨", 20, 200, 200).Moves(20, 330, .2f, 2));

    /// <summary>
    /// Rows of five, four and three make the twelve trees of the spoken line. They run from back to
    /// front, growing from about 190 to 290, so that near trees cover far ones and also come up
    /// last.
    /// </summary>
    static readonly (float X, float Y, float Size)[] wood =
    [
        (-800, 130, 190), (-560, 190, 180), (-300, 150, 190), (-40, 200, 180), (230, 150, 190),
        (-730, -60, 240), (-430, -30, 230), (-130, -60, 240), (150, -20, 230),
        (-620, -260, 290), (-290, -250, 290), (60, -250, 290),
    ];

    static Node TwelveTrees() => View(Place.Meadow, 1.7f, 0, 350,
    [
        .. wood.Select((tree, i) => Pic("🌳", tree.X, tree.Y + 20, tree.Size).Comes(.1f + i * .11f)),
        // One has found a pot.
        Pic("👞", 290, -290, 220),
        Friend(TheSquirrel, 620, Pose.Sit, 1.7f, -370),
    ]);

    /// <summary>
    /// Path strings count y downwards, while Pic counts it upwards: the acorn at -215 lies at 215
    /// in the path, the shoot climbs from 160 to 60 and the roots go down from 250. The acorn is
    /// painted after them and covers their ends. Each tree shrinks to .3 at once and then grows to
    /// full size between .2 and 1.
    /// </summary>
    static Node WhatTheyBecame() => CutOpen(Mood.Day, "#8FD468",
        hiding.SelectMany(x => new IPiece?[]
        {
            Stroke($"M {x} 160 Q {x - 20} 110 {x} 60 M {x} 250 Q {x - 60} 290 {x - 110} 300 M {x} 250 Q {x + 10} 300 {x + 20} 330 M {x} 250 Q {x + 60} 290 {x + 110} 290", 14, "#FFF1CF"),
            Pic(TheAcorn, x, -215, 170),
        }),
        hiding.Select(x => Pic("🌳", x, 140, 400).Grows(.3f, 0, .02f).Grows(1, .2f, .8f)).Append<Node>(Friend(TheSquirrel, -250, Pose.Cheer, 1, -60)).Append(Friend(Badger, 290, Pose.Wave, 1.05f, -60)));
}
