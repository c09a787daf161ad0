/*
 * Draws three views of the picnic, a story, a photo wall and a dialogue, where nearly every spoken
 * line has a picture of its own. Load, Blanket, Plate and Basket build groups of pieces that the
 * views place among friends and single pictures. Pieces use the coordinates of the whole picture,
 * so moving a group shifts it by a distance, while moving a single friend or picture sends it to a
 * point. Ant is shared by all three views, as a figure and, in V1 and V3, as a speaker.
 */
namespace Kestova.Camps;

// The ants come along, and they are hungry, too.
public sealed partial class C5_L15
{
    /// <summary>
    /// One string serves as picture, friend and speaker. Use this field for ants everywhere, since
    /// a plain 🐜 would be another colour and would not match the name given to Speaks.
    /// </summary>
    static readonly string Ant = Dyed("🐜", "#8E62A6");

    /// <summary>So many ants, and what lies on their backs. They walk off when they get a way.</summary>
    static Node Load(Sprite? food, float x, float y, int ants, float size = 330, float way = 0)
    {
        // The size of each ant. The 105 below lifts the food onto their backs and doesn't follow
        // this value, so change the two together.
        const float each = .56f;
        // Without food only the ants are drawn. The centre of the food rises with its size, to
        // keep its lower edge near the ants' backs: at 330 it sits 243.6 above y with its edge at
        // 78.6, and at 600 it sits 357 above with its edge at 57. Ants look right for a way of
        // zero or more.
        var load = AsOne([food is null ? null : Pic(food, x, y + 105 + size * .42f, size).Floating(),
            .. SideBySide(ants, 200).Select(side => way >= 0 ? Friend(Ant, x + side, Pose.Walk, each, y).FacingRight() : Friend(Ant, x + side, Pose.Walk, each, y))]);
        // The group itself starts at 0, so way is a distance and not a target: ants placed around
        // -800 with a way of 260 end around -540. Food and ants move as one, so nothing slips off.
        return way == 0 ? load : load.Moves(way, 0, .2f, 2.2f);
    }

    /// <summary>
    /// Only the width follows the parameter; height and depth on the ground stay fixed. The inner
    /// oval is .62 of the outer one, so 930 for the usual 1500, and it comes second to lie on top.
    /// </summary>
    static Node Blanket(float x = 0, float wide = 1500) => AsOne(
        Oval(x, -370, wide, 300, "#FF8A7A", "#E8604F").Edged(18, Color.White),
        Oval(x, -370, wide * .62f, 180, "#FF9F92", "#F07A6A"));

    /// <summary>A plate that lies flat.</summary>
    static Node Plate(float x, float y, float wide, bool empty = false) => AsOne(
        Oval(x, y - 10, wide * 1.05f, wide * .3f, "#2B244038"), Oval(x, y, wide, wide * .28f, "#FFFFFF", "#C9D6E6"), Oval(x, y + 3, wide * .7f, wide * .17f, "#DFE7F1", "#F6F9FC"),
        empty ? AsOne(new[] { (-.16f, 8), (-.02f, -8), (.13f, 10) }.Select(c => Oval(x + c.Item1 * wide, y + c.Item2, wide * .08f, wide * .055f, "#E9A85A", "#B9702F"))) : null);

    /// <summary>
    /// What is inside comes before the basket picture, so the basket covers its lower part and the
    /// rest looks out over the edge. Nulls are allowed, and the pieces can be given one by one or
    /// as one list.
    /// </summary>
    static Node Basket(float x, float y, float size, params IEnumerable<IPiece?> inside) => AsOne([.. inside, Pic("🧺", x, y, size).Floating()]);

    /// <summary>
    /// Each bracketed list is one scene, and each line in it brings its own View, so a new line
    /// needs a new picture. The three ants in the basket stand at 100, 330 and 560, around its
    /// centre of 330, and pop up at .4, .7 and 1.0. The small load behind Mei is built around 0 and
    /// wrapped once more, so that its size and place don't disturb its own walk; at .55 its way of
    /// 700 looks like 385. At the end bear and ants share one group, and a single move carries them
    /// all.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("mei", "Let's have a picnic! Do we have sandwiches?", View(Place.Garden, 1.5f, 100, 60, Friend("mei", -330, Pose.Ask, 1.5f, -460).FacingRight(), Pic("🧺", 380, -100, 640))),
            ("jun", "Yes! And biscuits, peanuts and lemonade.", View(Place.Kitchen, 1.5f, -200, 60, Friend("jun", -640, Pose.Hold, 1.4f, -480, Sandwich).FacingRight(), Views.LongTable(-260, "#BFE3FF"),
                Pic(Biscuit, -190, -90, 420).Floating().Comes(.5f), Pic(Peanuts, 250, -110, 440).Floating().Comes(1), Pic(Lemonade, 690, -30, 540).Floating().Comes(1.5f)))],
        [("bear", "Oof! Why is the basket so heavy?", View(Place.Forest, 1.6f, 200, 60, Friend("bear", 0, Pose.Carry, 1.5f, -450, "🧺").Feels(Feeling.Effort))),
            ("rabbit", "Go on, Bear! It isn't far.", View(Place.Hills, 1.3f, -300, 60, HighGround.Grass(-60), Friend("rabbit", 400, Pose.Cheer, 1.2f, -170),
                Friend("bear", -480, Pose.Carry, 1.05f, -420, "🧺").Feels(Feeling.Effort).Moves(-130, -260, .2f, 3), Load(null, -800, -430, 2, way: 260)))],
        [("mei", "Let's sit under the tree.", View(Place.Hills, 1.3f, 0, 60, Pic("🌳", 60, 130, 1150), Blanket(), Pic("🧺", 0, -220, 400).Floating(),
            Friend("mei", -430, Pose.SitOnTheGround, 1.25f, -400), Friend("jun", 430, Pose.SitOnTheGround, 1.25f, -400))),
            ("jun", "I'm so hungry! Open the basket, Bear.", View(Place.Hills, 1.7f, 200, 60, Blanket(150, 1900), Friend("jun", -430, Pose.Beg, 1.5f, -470).FacingRight().Feels(Feeling.Hungry),
                Friend("bear", 640, Pose.Beckon, 1.35f, -440).Feels(Feeling.Happy), Pic("🧺", 180, -140, 560).Wobbles(7, .3f).Wobbles(7, .9f).Wobbles(7, 1.5f)))],
        [("bear", "One, two, three … Oh no! Ants!", View(Place.Hills, 1.7f, -200, 60, Basket(330, -140, 860, [.. new[] { 100f, 330, 560 }.Select((x, i) => Friend(Ant, x, Pose.Wave, 1, -170 + i % 2 * 40).Meant().Comes(.4f + i * .3f))]),
                Friend("bear", -480, Pose.Mouth, 1.4f, -450).FacingRight().Feels(Feeling.Surprised))),
            ("mei", "Where are our sandwiches?", View(Place.Hills, 1.5f, 0, 60, HighGround.Grass(-60), AsOne(Load(Sandwich, 0, 0, 3, 520, 700)).Sized(.55f).At(200, -120),
                Friend("mei", -480, Pose.Shrug, 1.5f, -440).FacingRight().Feels(Feeling.Surprised), Plate(160, -300, 480, true)))],
        [(Ant, "Thank you for the picnic! Everything is yummy.", View(Place.Hills, 1.9f, 200, 60, Friend(Ant, -130, Pose.Cheer, 2.4f, -420).FacingRight(), Pic(Sandwich, 560, -110, 480))),
            ("bear", "So you sat in the basket, and I carried you up the hill?", View(Place.Hills, 1.8f, -100, 60,
                Friend("bear", -330, Pose.Shrug, 1.5f, -500).FacingRight().Feels(Feeling.Angry), Friend(Ant, 330, Pose.Shrug, 1, -430).Feels(Feeling.Shy), Friend(Ant, 700, Pose.Cheer, .8f, -430)))],
        [("bear", "I'm hungry. And I'm so tired!", View(Place.Hills, Mood.Evening, 1.6f, 100, 60, Friend("bear", 0, Pose.SitOnTheGround, 1.7f, -430).Feels(Feeling.Tired), Plate(640, -360, 420, true))),
            (Ant, "Then we'll carry you home, Bear. One, two, one, two!", View(Place.Hills, Mood.Evening, 1.3f, -100, 60,
                AsOne([Friend("bear", 260, Pose.Lie, 1.3f, -40).Feels(Feeling.Content).Floating().Meant().Turned(14), .. SideBySide(5, 190).Select(x => Friend(Ant, 260 + x, Pose.Walk, .8f, -300))]).Moves(-330, 0, .2f, 4)))])
        .Speaks(Ant, with: "mouse");

    /// <summary>
    /// The first five entries hold a picture, a line and the picture that goes with this line. They
    /// name no word, so they can only meet Words by position: picnic, sandwich, biscuit, peanuts,
    /// lemonade. The last two are single views without a line. Times inside a picture show cause
    /// and effect: the hammer swings at .3 and the crack comes at .7. The ant runs and the biscuit
    /// rolls after it over the same 1.6 seconds, turning the other way than when it was pushed.
    /// </summary>
    public Node V2() => PhotoWall("rabbit", Place.Garden, Words,
        (View(Place.Hills, 1.4f, 0, 60, Pic("🌳", 330, 130, 1100), Blanket(), Friend("mei", -430, Pose.SitOnTheGround, 1.25f, -400).Feels(Feeling.Happy), Pic("🧺", 200, -230, 400)),
            "Stop! The ants are running away with our picnic!", View(Place.Hills, 1.4f, 200, 60,
                Friend("mei", -640, Pose.Head, 1.2f, -430).FacingRight().Feels(Feeling.Surprised), Load("🧺", 60, -420, 3, 600, 360))),
        (View(Place.Park, 1.6f, 200, 60, Friend("mouse", 0, Pose.Cheer, 1.25f, -60).Feels(Feeling.Yummy).Meant(), Pic("🧀", 300, -60, 560).Floating(), Pic("🧀", -300, -60, 560).Floating().Mirrored(), Pic(Sandwich, 0, -140, 900).Floating()),
            "Oh! Now the cheese is in Mouse!", View(Place.Park, 1.6f, -200, 60,
                Friend("mouse", -330, Pose.SitOnTheGround, 1.8f, -430).Feels(Feeling.Content), Pic(Sandwich, 430, -190, 560))),
        (View(Place.Street, 1.3f, -200, 60, Near("bakery", 200, 130, 1250), Friend(Ant, -420, Pose.Push, 1.3f, -430).FacingRight(), Pic(Biscuit, 160, -110, 640).Turns(-200, .2f, 2)),
            "Run, ant! The biscuit is coming back!", View(Place.Street, 1.5f, 100, 60,
                Friend(Ant, -330, Pose.Run, 1.3f, -430).Feels(Feeling.Scared).Moves(-480, -430, .3f, 1.6f), Pic(Biscuit, 560, -90, 680).Moves(230, -90, .3f, 1.6f).Turns(300, .3f, 1.6f))),
        (View(Place.Forest, 1.5f, 100, 60, Pic("autumn tree", -700, 100, 1100), Pic("autumn tree", 640, 160, 1200), Pic("🍂", 100, -380, 260), Friend("🐿️", -330, Pose.Hold, 1.4f, -430).FacingRight(), Pic("🔨", -170, -100, 330).Mirrored().Wobbles(15, .3f), Pic(Peanuts, 260, -130, 560), Pic("💥", 40, 130, 240).Comes(.7f)),
            "Crack! The elephant is opening them all.", View(Place.Meadow, 1.5f, -100, 60,
                Pic(Peanuts, 0, -260, 700), Friend("🐘", 0, Pose.Jump, 1.2f, -60).Floating().Meant().Moves(0, -160, .3f, .3f), Pic("💥", -430, -200, 330).Comes(.5f), Pic("💥", 430, -200, 330).Comes(.7f))),
        (View(Place.Beach, Mood.Evening, 1.5f, -100, 60, Friend("jun", -330, Pose.Drink, 1.5f, -460, Lemonade).FacingRight(), Friend(Ant, 300, Pose.Cheer, .95f, 40).Meant().Comes(.8f), Pic(Lemonade, 300, -60, 680)),
            "Slurp! The ant isn't thirsty any more.", View(Place.Beach, Mood.Evening, 1.5f, 200, 60,
                Friend("jun", -480, Pose.Shrug, 1.25f, -440).FacingRight().Feels(Feeling.Surprised), Friend(Ant, 360, Pose.Drink, 1.9f, -430, Lemonade).Feels(Feeling.Content))),
        // Nobody can drink these.
        View(Place.Farm, 1.4f, 0, 60, Friend("bear", -330, Pose.Eat, 1.35f, -430, "🍎").FacingRight().Feels(Feeling.Yummy), AsOne(SideBySide(2, 270).Select(x => Pic("🍎", 270 + x, -270, 330)))),
        View(Place.Garden, 1.4f, 0, 60, Friend(Ant, -300, Pose.Cheer, 1.3f, -430).FacingRight(), Pic("🧁", 260, -130, 600)));

    /// <summary>
    /// Things pass from picture to picture, so check the neighbours before changing one. The
    /// biscuits on the snail's back turn up with the bird, then inside the full bird, and the
    /// lemonade that Panda drinks in the second scene is what the ants carry off in the last. Bird
    /// and biscuit share a group, so the move by 160 and 20 keeps the biscuit in its place, while
    /// the crumbs stay outside it and fall straight down from 150 to -60. The last scene has only
    /// one line, and it is the ant's, which is why Speaks is needed here too.
    /// </summary>
    public Node V3() => PictureForEachLine.Story(
        [("panda", "I'm thirsty. Do we have juice, Snail?", View(Place.Park, 1.4f, 100, 60, Blanket(), Friend("panda", -430, Pose.SitOnTheGround, 1.35f, -400).Feels(Feeling.Tired), Friend("snail", 430, Pose.Stand, 1.6f, -420))),
            ("snail", "No, we don't. But we have lemonade.", View(Place.Park, 1.7f, -200, 60, Friend("snail", -330, Pose.Stand, 2, -450).FacingRight(), Pic(Lemonade, 430, -40, 680)))],
        [("panda", "And do we have biscuits?", View(Place.Park, 1.8f, 200, 60, Friend("panda", -260, Pose.Drink, 1.5f, -500, Lemonade).FacingRight(), Friend("snail", 520, Pose.Stand, 1.5f, -430))),
            ("snail", "Yes, we do. They're on my back.",
                View(Place.Park, 1.6f, 0, 60, Friend("snail", 0, Pose.Stand, 2.2f, -450).Feels(Feeling.Proud), Pic(Biscuit, -30, 130, 190), Pic(Biscuit, 140, 120, 190), Pic(Biscuit, 50, 250, 190)))],
        [("panda", "On your back? I can't see them.", View(Place.Park, Mood.Evening, 1.6f, -100, 60, Friend("panda", -430, Pose.Ask, 1.4f, -440).FacingRight(),
            Friend("snail", 430, Pose.Stand, 1.8f, -430).Feels(Feeling.Surprised), AsOne(Pic("flying bird", 130, 270, 430), Pic(Biscuit, 130, 200, 170)).Moves(160, 20, .3f, 2.6f), Pic("biscuit crumbs", -180, 150, 170).Moves(-180, -60, .2f, 2))),
            ("snail", "Look up! That bird is very happy.", View(Place.Park, Mood.Evening, 1.7f, 200, 60, Near("bough", 0, 380, 1900), Cord("#8A5A3C", 80, new(-1000, -230), new(0, -190), new(1000, -260)),
                Pic("full bird", 0, 120, 600).Wobbles(5, .4f), Pic(Biscuit, 0, 90, 190), Pic("biscuit crumbs", 0, -330, 200).Moves(0, -430, .2f, .5f)))],
        [(Ant, "And where is your lemonade, Panda?", View(Place.Park, Mood.Evening, 1.4f, -200, 60, Friend("panda", -560, Pose.Shrug, 1.3f, -430).FacingRight().Feels(Feeling.Surprised), Load(Lemonade, 230, -420, 3, 520, 360)))])
        .Speaks(Ant, with: "mouse");
}
