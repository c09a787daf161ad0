/*
 * Builds three activities for the tree-house words: a wall of photos, a naming game, and a boat
 * that is loaded and then sinks. V2, V6 and V7 read the Words property, which makes a new array at
 * each read, so a copy changed in one activity doesn't reach the others. V2 and V6 list their
 * pictures in the order of Words, while V7 looks its words up by Text. InTheBoat turns the name of
 * an answer into the thing that V7 lays in the boat.
 */
using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words in photos, under a cherry tree, and in a boat that can't carry a wall.
public sealed partial class C2_L20
{
    /// <summary>
    /// The six entries stand in the order of Words: tree, wood, ladder, wall, roof, hammer. Each
    /// has a near view, a sentence and a second view in which the story goes on, so a word that is
    /// moved there needs its entry moved here.
    /// </summary>
    public Node V2() => PhotoWall("mei", Place.LivingRoom, Words,
        (FromNear(View(new(Place.Hills, Mood.Evening), 1.3f, 0, 60,
            Pic("🌳", 90, -60, 640),
            Friend("🐦", 90, Pose.Sleep, .55f, 60).Floating(),
            Friend("mouse", -110, Pose.PointUp, .4f, -390).Feels(Feeling.Surprised).Looks(8, -8))),
            "Good night, birds! Good night, Mouse!", View(new(Place.Hills, Mood.Night), 1.3f, 0, 60,
                Pic("🌳", 0, 0, 1050), Friend("mouse", -60, Pose.Sleep, .75f, 130).Floating().Meant(), Friend("🐦", 260, Pose.Sleep, .6f, 100).Floating().Meant(), Pic("💤", 130, 400, 170).Floating().Comes(.5f))),
        (FromNear(View(new(Place.Forest), 1.4f, 200, 60,
            Friend("panda", 60, Pose.Cheer, .8f, -430).Feels(Feeling.Effort).Trembles(.2f),
            Pic("🪵", 60, 80, 330).Turned(-94).Floating())),
            "The floor is here. Panda can dance!", View(new(Place.LivingRoom, Mood.Evening), 1.4f, 0, 60,
                Box(0, -430, 1960, 330, 0, "#D9A066", "#B97B45"), Box(0, -330, 1960, 8, 0, "#9A6238"), Box(0, -420, 1960, 8, 0, "#9A6238"), Friend("panda", 0, Pose.Dance, 1.35f, -400).Feels(Feeling.Laughs), Pic("🎵", 480, 260, 230).Floating().Comes(.4f)).Bare()),
        // It leads to the moon.
        (FromNear(View(new(Place.Hills, Mood.Night), 1.3f, 0, 60,
            Pic("🌙", 200, 30, 260).Floating(),
            Pic("🪜", 40, -180, 580).Turned(6),
            Friend("mouse", 40, Pose.Climb, .5f, -400).Moves(60, -160, .2f, 1.5f))),
            "Hello, moon! Mouse has cheese for you.", View(new(Place.Hills, Mood.Night), 1.45f, 0, -200,
                Pic("🌙", 130, 60, 760).Floating(), Pic("🪜", -380, -230, 760).Turned(6), Friend("mouse", 130, Pose.Hold, .8f, -190, "🧀").Floating().Meant())),
        (FromNear(View(new(Place.Beach), 1.4f, -100, 60,
            Friend("bear", 70, Pose.Eyes, .85f, -430).Does(Pose.Cheer, .9f),
            Pic(Wall, -70, -330, 290),
            Pic(Wall, 205, -330, 290))),
            "Bear says boo, and the wall falls down!", View(new(Place.Beach), 1.4f, -100, 60,
                Friend("bear", 0, Pose.Shout, 1.4f, -430), Pic(Wall, -430, -200, 520).Turns(-80, .4f, .5f).Moves(-600, -300, .4f, .5f), Pic(Wall, 430, -200, 520).Turns(80, .4f, .5f).Moves(600, -300, .4f, .5f))),
        // He has painted it, and more.
        (FromNear(View(new(Place.Farm), 1.3f, 200, 60,
            Pic(Roof, 150, -130, 480),
            Friend("🐈", 150, Pose.Sit, .5f, -35).Feels(Feeling.Surprised),
            Friend("fox", -130, Pose.Hold, .8f, -440, "🖌️").FacingRight().Feels(Feeling.Proud))),
            "Is it Bear's hat? No, it's a roof!", View(new(Place.Farm, Mood.Evening), 1.3f, 200, 60,
                Friend("bear", 0, Pose.Shrug, 1.1f, -430).Feels(Feeling.Happy), Pic(Roof, 0, 560, 760).Floating().Moves(0, 230, .3f, .5f))),
        // A nut is all she wants to open.
        (FromNear(View(new(Place.Kitchen, Mood.Evening), 1.6f, -200, 60,
            Plank(60, -430, 1500, 170),
            Hammers(Friend("mouse", 200, Pose.Hold, 1.3f, -350, "🔨").Feels(Feeling.Effort), .2f),
            Pic("walnut", -90, -250, 240).Floating())),
            "Stop, hammer! It can fly!", View(new(Place.Kitchen, Mood.Evening), 1.6f, -200, 60,
                Friend("mouse", -400, Pose.PointUp, 1.35f, -430).FacingRight().Feels(Feeling.Surprised), Pic("🔨", -200, -60, 560).Floating().Moves(330, 130, .3f, 1).Turns(400, .3f, 1), Pic("walnut", 560, -300, 260))));

    /// <summary>
    /// Roof is Words[4] and hammer is Words[5], so a new order in Words would put the changed
    /// picture and sentence on the wrong words. The with expressions make copies. The six groups
    /// below follow the same order.
    /// </summary>
    public Node V6() => NameThem([Place.Park, Place.Forest, Place.Garden], [.. Words[..4], Words[4] with { Picture = "🏠" }, Words[5] with { Sentence = "Ouch, Bear! That's a hammer." }],
        AsOne(Pic("🌳", 0, 0, 270).Wobbles(8, .1f), Friend("🐦", -60, Pose.Fly, .3f, 10).Floating(), Friend("🐦", 80, Pose.Fly, .3f, -40).Floating()),
        AsOne(Pic("🪵", 0, -70, 230).Turned(86), Friend("panda", 1, Pose.Sleep, .5f, -30)),
        AsOne(Pic("🪜", 0, 0, 290), Friend("mouse", 1, Pose.Climb, .4f, -112).Moves(1, -40, .2f, .6f)),
        AsOne(Friend("bear", 1, Pose.Cheer, .55f, -110), Pic(Wall, 0, -80, 220)),
        AsOne(Pic("🏠", 0, -20, 240), Friend("fox", 0, Pose.Cheer, .2f, 82).Floating()),
        AsOne(Friend("bear", 0, Pose.Hold, .5f, -112, "🔨").Feels(Feeling.Cries), Pic("💥", 110, -30, 130).Floating().Comes(.3f)));

    /// <summary>
    /// Takes the scene that TapAndSee has built and rearranges it in place: rabbit, cards and drop
    /// box first, then the boat, the floating things and the swell are added.
    /// </summary>
    public Node V7()
    {
        // The wall comes last.
        string[] order = ["wood", "ladder", "roof", "wall", "hammer"];
        // First throws if a name in the list above is not the Text of a word. The query is lazy;
        // the spread in the call below runs it once.
        var asked = order.Select(name => Words.First(w => w.Text == name) with { Question = $"Read! Put the {Marked(name)} in the boat." });
        var scene = On(Place.River, TapAndSee([.. asked], Then.FallsIn));
        var part = scene.Get<CardOneTapDrop>()!;
        scene["rabbit"].Destroy();
        var places = new Vector2[] { new(-420, 340), new(60, 340), new(540, 340), new(-690, 130), new(-180, 130) };
        // Zip stops at the shorter list, so a sixth card would stay where it was. Three places are
        // in the row at 340 and two in the row at 130.
        foreach (var (card, at) in part.cardTransList.Zip(places)) card.Position = at;

        var box = part.box!;
        // The drop ends at the box's own position, (90, -70), and starts 190 straight above it, so
        // box and drop points have to be moved together.
        box.Children[0].Hide();
        (box.Position, box.Zoom, part._dropEnd!.Position, part._dropStart!.Position) = (new(90, -70), 1.25f, new(90, -70), new(90, 120));
        // The last problem gets no thing here. The array holds finished nodes, so the boat shows
        // the very ones that SinksInTheEnd gets as Load; a lazy query would make new ones at each
        // reading.
        Node[] load = [.. part.problems.SkipLast(1).Select(p => Later(InTheBoat(p._answer)))];
        // Listed from back to front: load and box come between the boat and its front, so the
        // front is drawn over them.
        var boat = Group("boat", 0, 0, 0, 0,
            Near("rowing boat", 60, -230, 1250),
            Friend("rabbit", 510, Pose.Clap, .8f, -290).Feels(Feeling.Happy),
            AsOne(load),
            box,
            Near("rowing boat front", 60, -230, 1250));
        var afloat = Later("afloat", AsOne(
            Pic("🪵", -480, -250, 260).Turned(80).Floating(),
            Pic("🪜", 60, -290, 520).Turned(82).Floating(),
            Pic(Wall, -190, -260, 330).Turned(-14).Floating(),
            Friend("rabbit", 480, Pose.Sit, 1, -330).Feels(Feeling.Surprised),
            Pic(Roof, 480, -260, 460).Turned(180).Floating(),
            Pic("💦", 60, 0, 460).Floating().Leaves(.8f)));
        // Needs boat, load and afloat to be built already, because it holds the nodes themselves.
        box["anim"].Add(new SinksInTheEnd { Boat = boat, Load = load, Afloat = afloat });
        scene.Add(boat, 0);
        scene.Add(afloat, 1);
        scene.Add(Near("swell", 0, -440, 2200), 2);
        return scene;
    }

    /// <summary>
    /// A name without an arm of its own gets the wood and raises no error.
    /// </summary>
    static Node InTheBoat(string thing) => thing switch
    {
        "ladder" => Pic("🪜", -400, -90, 380).Turned(30).Floating(),
        "hammer" => Pic("🔨", 290, -50, 230).Floating(),
        "roof" => Pic(Roof, 510, 210, 230).Floating(),
        _ => Pic("🪵", -190, -50, 230).Floating(),
    };
}
