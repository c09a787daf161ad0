/*
 * Builds a picture story in six pages and holds small drawing helpers that the class's other
 * scenes use too. V1 hands Story one pair for each page: the spoken lines and the Node drawn by a
 * page method. Pages list their pieces from back to front, so a table or a wall that comes after a
 * figure covers part of it. A changed size or default in Plate, Mouse, Dumpling, InTheKitchen or
 * HeapOfDumplings therefore shows in other scenes as well.
 */
namespace Kestova.Camps;

// Fox waits for the dumplings from morning to night. A mouse doesn't wait: she is rounder on every page.
public sealed partial class C2_L16
{
    /// <summary>
    /// The kitchen's own table is left out because a page that wants one adds NearTable() after the
    /// figures who are to stand behind it.
    /// </summary>
    static Node InTheKitchen(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) =>
        View(new(Place.Kitchen, hour) { Without = Furnishing.Table }, zoom, x, 40, with);

    /// <summary>
    /// The picture is lifted by a third of its size, so y is not where it lands: Plate(150, -190,
    /// 420) draws at -190 + 138.6 = -51.4.
    /// </summary>
    static Node Plate(float x, float y, float size) => Pic(FlatPlate, x, y + size * .33f, size);

    /// <summary>
    /// Only the Eat pose gets a dumpling to hold. The pages of V1 pass 0, .15, .4, .6, .75 and 1
    /// for full, so a page put in between needs a value between its neighbours.
    /// </summary>
    static Node Mouse(float x, float y, float full, Pose pose = Pose.Eat) => Friend("mouse", x, pose, .62f, y, pose == Pose.Eat ? TheDumpling : null).Round(full);

    static Node Dumpling(float x, float y, float size, float turn = 0) => Pic(TheDumpling, x, y, size).Turned(turn);

    /// <summary>
    /// Words and clocks have to agree: the pages show 8, 8, 12, 4 and 6 o'clock, and the last has
    /// no clock.
    /// </summary>
    public Node V1() => Story(
        ([("grandma", "Good morning, Fox! I'm making dumplings for dinner."), ("fox hungry", "I love dumplings! Is it dinner time?")], OverTheTable()),
        ([("grandma", "No, it's breakfast time! Here is an egg."), ("fox", "Thank you! An egg for breakfast!")], BehindTheEgg()),
        ([("fox hungry", "Is it dinner time now?"), ("grandma", "No! It's lunchtime. Here is some rice.")], ThroughTheWindow()),
        ([("fox hungry", "It's only four o'clock! I'm so hungry!")], UnderTheClouds()),
        ([("grandma", "Take your bowl and your chopsticks. Dinner time!"), ("fox happy", "Hooray! Dinner time!")], TheHighestBowl()),
        ([("grandma surprised", "Do you want a dumpling, Fox? Fox?"), ("mei", "Shh! Fox is asleep!")], AsleepAtTheTable()));

    /// <summary>
    /// Fox starts at y -960 and moves up to -610, rising from behind the table. That works only
    /// while NearTable() follows him in the list.
    /// </summary>
    static Node OverTheTable() => InTheKitchen(Mood.Day, 1.5f, -200,
        Clock(8, 0, 40, 330, 270),
        Friend("grandma", 540, Pose.Hold, 1.3f, -450, TheDumpling).Feels(Feeling.Happy).Looks(-8, -2),
        Friend("fox", -420, Pose.Stand, 1.3f, -960).Moves(-420, -610, .4f, 1.4f).Feels(Feeling.Hungry).Looks(8, -4),
        NearTable(),
        Dumpling(-30, -210, 260),
        Dumpling(210, -220, 240, 8),
        Mouse(830, -300, 0, Pose.Stand));

    // Behind such an egg one can't even see the dumplings.
    static Node BehindTheEgg() => InTheKitchen(Mood.Day, 2, 300,
        Clock(8, 0, -170, 350, 270),
        Friend("grandma", 690, Pose.Point, 1.3f, -560).Looks(-8),
        Friend("fox", -450, Pose.Stand, 1.5f, -640).Feels(Feeling.Hungry).Looks(8, 2).Feels(Feeling.Yummy, 3.6f),
        NearTable(),
        Dumpling(500, -220, 230),
        Pic(Egg, 1300, 10, 620).Moves(110, 10, .6f, .6f).Wobbles(5, 3.6f),
        Mouse(330, -310, .15f));

    // He presses his nose against the window.
    static Node ThroughTheWindow()
    {
        static Node Wall(float x, float y, float width, float height) => Box(x, y, width, height, 0, "#FFE9B8", "#F7D08F");
        // Fox comes before the walls, so he is seen only through the gap they leave, from -860 +
        // 210 = -650 to 840 - 280 = 560.
        return View(Place.Garden, 1.4f, 200, 30,
            Friend("fox", -190, Pose.Eyes, 1.55f, -700).Feels(Feeling.Hungry).Looks(6, -6),
            Wall(-860, 0, 420, 1200),
            Wall(840, 0, 560, 1200),
            Wall(0, -470, 1960, 240),
            Near("curtain", -560, 120, 1000),
            Near("curtain", 500, 120, 1000).Mirrored(),
            Box(-40, -330, 1380, 60, 20, "#FFFFFF", "#E3DDF0"),
            Clock(12, 0, -800, 160, 270),
            Friend("grandma", 690, Pose.Hold, 1.4f, -590).Looks(-8),
            Dumpling(370, -240, 220),
            Pic("🍚", 130, -180, 300).Comes(2.6f),
            Mouse(-500, -310, .4f));
    }

    /// <summary>
    /// The last argument of Cloud gives both drift and tilt: 1 takes the left cloud from -680 to
    /// -540, -1 the right one from 230 to 90.
    /// </summary>
    static Node UnderTheClouds() => View(Place.Hills, 1.5f, 0, -240,
        Cloud(-680, 250, 560, 1),
        Cloud(230, 390, 420, -1),
        Near("cottage", 660, -20, 900),
        Clock(4, 0, 660, 150, 270),
        Friend("fox", -170, Pose.SitOnTheGround, 1.15f, -350).Feels(Feeling.Hungry).Looks(-2, 9),
        Near("wildflowers", -800, -330, 640),
        Mouse(250, -350, .6f, Pose.Sleep),
        Pic("tufts", 120, -370, 900));

    // Even the clouds look like dumplings.
    static Node Cloud(float x, float y, float size, int way) => AsOne(
        Near("long cloud", 0, -size * .12f, size),
        Dumpling(0, size * .06f, size * .62f, way * 8).Lit("#FFF3E4")).At(x, y).Moves(x + way * 140, y, 0, 8);

    /// <summary>
    /// Fox's run starts at 2.4 and lasts .6, so his happy face comes at 3 and the cheer with the
    /// chopsticks at 3.2. The heap's top row lies at 3 * 105 * .8 - 30 = 222, which is why Mouse
    /// sits at 230.
    /// </summary>
    static Node TheHighestBowl() => InTheKitchen(Mood.Evening, 1.6f, -350,
        Clock(6, 0, -110, 375, 240),
        Friend("grandma", 740, Pose.Shout, 1.3f, -520).Does(Pose.Clap, 3),
        Friend("fox", -1250, Pose.Run, 1.3f, -480).Moves(-500, -480, 2.4f, .6f).Does(Pose.Cheer, 3.2f).Gets(Chopsticks, 3.2f).Feels(Feeling.Happy, 3),
        NearTable(),
        Pic("plain-bowl", 190, -140, 600).Floating(),
        AsOne([.. HeapOfDumplings(10)]).Sized(.8f).At(190, -30),
        Mouse(190, 230, .75f).Floating());

    // The last one lies on top.
    static IEnumerable<Node> HeapOfDumplings(int count)
    {
        // Rows hold 4, 3, 2 and 1, so 10 fills all four and 7 just the lower two. A row is always
        // laid whole: 8 would give 9, and more than 10 still gives 10. The tilt runs -15, -8, -1,
        // 6 along a row, the same each time.
        for (var (row, left, wide) = (0, count, 4); left > 0 && wide > 0; left -= wide--, row++)
            foreach (var (i, x) in SideBySide(wide, 130).Index()) yield return Dumpling(x, row * 105, 210, i * 37 % 30 - 15);
    }

    static Node AsleepAtTheTable()
    {
        var fox = Friend("fox", -330, Pose.Hold, 1.6f, -670, Chopsticks);
        // Sleep is set on the Actor that Friend gives the node, so it has to be fetched from the
        // finished figure before the page takes him in.
        fox.Get<Actor>()!.IsAsleep = true;
        return InTheKitchen(Mood.Night, 1.4f, 200,
            Friend("grandma", 730, Pose.Hold, 1.05f, -440, TheDumpling).Looks(-8),
            Friend("mei", 340, Pose.Hush, 1.15f, -440).Looks(-8),
            Pic("soft light", -250, 100, 1300),
            fox.Turned(5).OnFace(Pic(TheDumpling, 0, 0, 100).Wobbles(6, 1, .7f).Wobbles(6, 3.4f, .7f), .2f, .27f),
            NearTable(),
            Plate(150, -190, 420),
            Mouse(150, -240, 1, Pose.Sleep));
    }
}
