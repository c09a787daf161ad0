/*
 * Two parts about a mended bike, each a run of lines with a picture for each line. V1 gives its
 * lines and pictures to PictureForEachLine.Story, and V2 gives its own to a ContentModel_12_06;
 * the private methods build one picture each, and they run as soon as V1 or V2 is called. In a
 * picture, y grows upward, a later piece lies over an earlier one, and a move names its goal, its
 * start and how long it takes. The pictures share no state but onOneWheel, yet they tell one
 * story, so what is missing or broken in one has to agree with the next.
 */
namespace Kestova.Camps;

// Pip mends Fox's bike, and has been standing on one of its wheels all the time. Bear shows what one needs.
public sealed partial class C3_L17
{
    /// <summary>
    /// The parts given to Bike.Ridden once the bike is mended. "wheel", the name of the front one,
    /// is left out, and the last three rides share this list so that they all lack the same wheel.
    /// </summary>
    static readonly string[] onOneWheel = ["back wheel", "seat", "bell", "basket"];

    /// <summary>
    /// Each row is one scene with two lines, and each line carries its speaker, its words and its
    /// picture. The order matters: the wheel Pip stands on in OnAWheel is the one the later rides
    /// lack, and UnderHerFeet shows it only after that.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("fox happy", "Ring, ring! Here I come!", TowardTheBanana()), ("fox scared", "Oh no! Crash!", UnderThePeel())],
        [("fox sad", "My bike is broken! The wheel is broken, too.", ThroughTheWheel()), ("pip", "I can fix it! I have my tools.", UnderTheToolBox())],
        [("pip", "One screw, two screws, three screws …", ThreeScrews()), ("fox surprised", "Oh! Now there is no bike!", OnlyPieces())],
        [("pip", "The seat goes here, and the wheel goes there.", OnAWheel()), ("pip proud", "And now a little oil. Done!", OilOnHisNose())],
        [("fox happy", "Thank you, Pip! It works!", OnOneWheelOnly()), ("pip surprised", "But look! Here is a wheel!", UnderHerFeet())],
        [("fox proud", "Look, Pip! I can ride on one wheel!", BeforeTheSun()), ("pip surprised", "Wow! Can you stop, too?", IntoThePond())]);

    /// <summary>
    /// The bike comes in from -1400, outside the picture, and stops at -260 after 2.2, short of the
    /// peel at 440. The crash itself is left to the next picture.
    /// </summary>
    static Node TowardTheBanana() => View(Place.Street, 1.5f, 300,
        Bike.Ridden("fox", -1400, -100, 640).Moves(-260, -100, 0, 2.2f).Sounds("fx:ding", .2f),
        Pic("🎶", 190, 260, 170).Comes(1.6f),
        Friend("🐌", 760, Pose.Stand, .9f, -370).Feels(Feeling.Scared).Looks(-8),
        Pic("banana-skin", 440, -300, 300));

    // The peel is a hat now.
    static Node UnderThePeel() => View(Place.Street, 1.6f, -300, 120,
        Bike.Built(390, 70, 640, "back wheel", "seat").Turned(190),
        Near("bush", 430, -260, 860),
        Pic("🧺", -770, -270, 330).Turned(-70),
        Friend("fox", -330, Pose.SitOnTheGround, 1.4f, -440).Feels(Feeling.Scared).Behind(Pic("banana-skin", 0, 0, 0), -.56f, .62f),
        Pic("💫", -20, 300, 190).Wobbles(20, .4f).Wobbles(20, 1.2f),
        Pic("🍎", 20, -340, 120),
        Pic("🍎", -600, -330, 110),
        Pic("broken wheel", 190, -230, 330).Turns(40, .2f, .4f).Turns(-10, .8f, .5f),
        Friend("🐌", 790, Pose.Stand, .8f, -400).Feels(Feeling.Laughs));

    /// <summary>
    /// The bike keeps just "back wheel" and "seat", as in the crash before it; change both lists
    /// together. The snail stands at 250, almost at the middle of the wheel at 240, and comes after
    /// it in the list, so it shows in front of the wheel.
    /// </summary>
    static Node ThroughTheWheel() => View(Place.Street, 1.9f, 400, 0,
        Bike.Built(560, 110, 560, "back wheel", "seat").Turned(-14),
        Friend("fox", -380, Pose.SitOnTheGround, 2, -720).Feels(Feeling.Cries).Looks(8, 2),
        Pic("broken wheel", 240, -130, 560).Floating(),
        Friend("🐌", 250, Pose.Stand, .62f, -300).Looks(-8, -4));

    // It's larger than she is.
    static Node UnderTheToolBox() => View(Place.Street, 1.4f, -200,
        Friend("fox", 620, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Surprised).Looks(-8, -4),
        Group("pip and her tools", -1300, -390, 0, 0,
            Pic("🔧", -150, 730, 250).Turned(-30),
            Pic("🔨", 160, 710, 250).Turned(20),
            Friend("pip", 0, Pose.Cheer, .85f, 0).FacingRight().Feels(Feeling.Effort),
            Pic(Tools, 0, 620, 540).Wobbles(5, .5f, .4f).Wobbles(5, 1.4f, .4f)).Moves(-260, -390, 0, 1.9f));

    /// <summary>
    /// Z of each vector is the size of a screw, not a depth. All three start at the same point
    /// beside Pip and follow each other by .6: the second (i = 1) is turned by 10, comes at .8,
    /// leaves at .85 and is in its place at 1.2.
    /// </summary>
    static Node ThreeScrews() => View(Place.Street, 1.6f, 100,
    [
        Bike.Built(300, -60, 820, "back wheel", "seat", "bell", "basket").Trembles(.4f).Trembles(2),
        Friend("pip", -560, Pose.Hold, 1.7f, -560, "🔧").Feels(Feeling.Effort),
        .. new Vector3[] { new(-190, -290, 190), new(170, -290, 190), new(530, -290, 190) }.Select((to, i) =>
            Pic(Screw, -380, -230, to.Z).Turned(i * 50 - 40).Comes(.2f + i * .6f).Moves(to.X, to.Y, .25f + i * .6f, .35f).Sounds("fx:pop", .2f + i * .6f)),
    ]);

    /// <summary>
    /// The parts are single pictures here, not a Bike, so each can lie and turn by itself. The
    /// frame, one good wheel, the seat, the bell and the basket are what OnAWheel puts together
    /// again.
    /// </summary>
    static Node OnlyPieces() => View(Place.Street, 1.7f, -200, 160,
        Friend("fox", 100, Pose.Head, 1.4f, -420).Feels(Feeling.Surprised).Looks(0, 8),
        Pic("bike wheel", -560, -130, 480),
        Pic("bike frame", -190, -270, 620).Turned(-100),
        Pic("🧺", 560, -150, 330),
        Friend("🐁", 560, Pose.Wave, .7f, -90),
        Pic("bike seat", 300, -310, 250).Turned(20),
        Pic("🔔", 790, -300, 210).Turned(14),
        Pic(Screw, 40, -340, 130));

    // Who looks closely knows already what will be missing.
    static Node OnAWheel() => View(Place.Street, Mood.Evening, 1.5f, -300,
        // It stands on a box.
        Pic("📦", 230, -310, 330),
        Bike.Built(230, -10, 980, "bell", "basket"),
        Bike.PartOf("seat", 980).At(230 - .095f * 980, 330).Moves(230 - .095f * 980, -10 + .035f * 980, .3f, .5f).Sounds("fx:pop", .8f),
        Bike.PartOf("back wheel", 980).At(-240, -10 - .2125f * 980).Moves(230 - .3125f * 980, -10 - .2125f * 980, 1, .5f).Turns(-90, 1, .5f).Sounds("fx:pop", 1.5f),
        Pic("bike wheel", -680, -220, 340),
        Friend("pip", -680, Pose.Point, 1.05f, -70).FacingRight().Wobbles(4, .6f).Wobbles(4, 2));

    /// <summary>
    /// The can tips from .4 to .8, and only then, at 1, does the drop appear and fall until 1.5. It
    /// is last in the list so that it ends on top of the fox and not behind him.
    /// </summary>
    static Node OilOnHisNose() => View(Place.Street, Mood.Evening, 1.9f, 200, 0,
        Friend("fox", 330, Pose.Shoulders, 2.2f, -960).Feels(Feeling.Surprised).Looks(-2, 4),
        Friend("pip", -560, Pose.Point, 1.6f, -500).Feels(Feeling.Proud),
        Pic(Oil, -90, 0, 340).Turns(16, .4f, .4f),
        Oval(0, 0, 74, 92, "#FFD76A", "#E8912A").At(80, 110).Appears(1).Moves(232, -100, 1, .5f));

    // The front wheel is missing, and only he doesn't see it.
    static Node OnOneWheelOnly() => Close(Place.Street, Mood.Evening, 300,
        Bike.Ridden("fox", -1300, -60, 680, onOneWheel).Moves(60, -60, 0, 2.4f),
        Near("roses", -820, -380, 600),
        Friend("pip", 660, Pose.Wave, 1.1f, -400));

    /// <summary>
    /// The wheel is 520 large around -290, so its upper edge is near -30, and Pip's feet at -45
    /// just touch it. If the wheel changes its size or height, her -45 has to follow.
    /// </summary>
    static Node UnderHerFeet() => View(Place.Street, Mood.Evening, 1.9f, -400, 0,
        Pic("bike wheel", 0, -290, 520),
        Friend("pip", 0, Pose.Shrug, 1, -45).Feels(Feeling.Surprised).Looks(0, 8).Wobbles(5, .3f).Wobbles(5, 1.4f),
        Friend("🐌", 560, Pose.Laugh, .9f, -380).Looks(-8, -3));

    /// <summary>
    /// The light and the sun share the middle (80, 90). The hill comes after them and reaches up to
    /// -760 + 500 = -260, while the sun goes down to 90 - 450 = -360, so the hill hides its lowest
    /// 100 and the sun seems to set.
    /// </summary>
    static Node BeforeTheSun() => View(Place.Hills, Mood.Evening, 1.5f, 0, -120,
        Pic("soft light", 80, 90, 1500),
        Oval(80, 90, 900, 900, "#FFF1B8", "#FFC46B"),
        Oval(0, -760, 2600, 1000, "#7FB85A", "#4F8F4A"),
        Bike.Ridden("fox", -330, 10, 900, onOneWheel).Turned(24).Moves(120, 20, 0, 2));

    /// <summary>
    /// There are two foxes, and the times keep them apart: the ridden bike reaches the water at 2.2
    /// and leaves, and the sitting fox appears at 2.3. The splashes, from 2.2 to 3.3, cover that
    /// change, and the second duck lands at 3.1, while they are still there.
    /// </summary>
    static Node IntoThePond()
    {
        // The pond, the sitting fox, both splashes and the second duck take their x from here. The
        // goal of the bike, 380, and the place of the first duck are plain numbers, so they must
        // be changed by hand if the pond moves.
        var pond = new Vector2(430, -330);
        return View(Place.Park, Mood.Evening, 1.5f, 200, 80,
            Pic("stony pond", pond.X, pond.Y, 1150),
            Friend("pip", -900, Pose.Run, 1.2f, -400).FacingRight().Moves(-560, -400, 0, 2),
            Friend("🦆", 730, Pose.Jump, .8f, -270).Moves(790, 60, 1.6f, .5f),
            Bike.Ridden("fox", -330, 100, 620, onOneWheel).Turned(14).Moves(380, -40, .6f, 1.6f).Leaves(2.2f),
            Friend("fox", pond.X, Pose.SitOnTheGround, 1.2f, -350).InAHole(40).Feels(Feeling.Shy).Appears(2.3f),
            Big("💦", pond.X - 300, -130, 280).Comes(2.2f).Sounds("fx:splash", 2.2f).Leaves(3.3f),
            Big("💦", pond.X + 300, -130, 280).Mirrored().Comes(2.2f).Leaves(3.3f),
            Friend("🦆", pond.X + 10, Pose.Sit, .5f, 190).Comes(3.1f));
    }

    // What one needs for it, and what it can do.
    public Node V2()
    {
        (string Line, Node Page)[] told =
        [
            ("These are my tools. I can fix things with them.", AChairForMouse()),
            ("This is a screw. It's small, but it's strong.", ItHoldsABear()),
            ("Look at this wheel! It's broken.", ItWantsToRoll()),
            ("Here is the oil. No more squeak, squeak!", MouseSaysSqueak()),
        ];
        // The same page goes into showTrans of its unit and into the scene, so the unit shows a
        // node that is really there. The pages are built once, in told; going through told twice
        // makes no second copies.
        return On(Place.Street, Scene(new ContentModel_12_06
        {
            contentUnits = [.. told.Select(t => new ContentUnit { sentenceList = [t.Line], clipList = [Spoken(t.Line, "bear")], showTrans = [t.Page] })],
        }, told.Select(t => Later(t.Page))));
    }

    /// <summary>
    /// The broken chair leaves at 2.4, at the very moment the whole one comes, and both have the
    /// same place and size, so it looks mended. The mouse waits until 2.9, when there is something
    /// to jump on.
    /// </summary>
    static Node AChairForMouse() => View(Place.Garden, 1.4f, 200, 60,
        Friend("bear", -360, Pose.Hold, 1.5f, -480, "🔨").Feels(Feeling.Proud),
        Pic(Tools, 110, -230, 420),
        Pic("🔧", 40, 30, 200).Turned(-30).Comes(.5f),
        Pic("🪛", 190, 40, 200).Turned(10).Comes(.9f),
        Pic("broken-chair", 620, -170, 430).Leaves(2.4f),
        Pic("🪑", 620, -170, 430).Comes(2.4f).Sounds("fx:right", 2.4f),
        Friend("🐁", 600, Pose.Jump, .7f, -60).Comes(2.9f));

    // He sits on a swing, and that hangs from it.
    static Node ItHoldsABear() => View(Place.Garden, 1.6f, -200, -100,
        Plank(0, 450, 2000, 150),
        Pic(Screw, 60, 345, 170).Turned(45),
        Friend("pip", -400, Pose.PointUp, 1.3f, -400).FacingRight().Looks(8, -8),
        Group("swing", 60, 300, 0, 0,
            Cord("#C9A26B", 14, new(0, 0), new(-200, -590)),
            Cord("#C9A26B", 14, new(0, 0), new(200, -590)),
            Friend("bear", 0, Pose.Sit, .85f, -690).Feels(Feeling.Happy),
            Plank(0, -590, 480, 46)).Turns(9, .1f, .7f).Turns(-9, .8f, 1).Turns(7, 1.8f, 1).Turns(0, 2.8f, .8f),
        Friend("🐁", 700, Pose.Eyes, .8f, -390).Feels(Feeling.Scared).Looks(-8, -8));

    /// <summary>
    /// Two jerks, at .4 and 1.6, each a turn with a small hop and a drop to -90. Turns names the
    /// angle to reach and not a step, so the second jerk adds 60 to the first 50 to reach -110. The
    /// wheel floats inside the group while the group rolls.
    /// </summary>
    static Node ItWantsToRoll() => View(Place.Street, 1.6f, 300,
        Friend("bear", -450, Pose.Shrug, 1.6f, -560).Feels(Feeling.Surprised).Looks(8, 2),
        Group("wheel", 260, -80, 0, 0, Pic("broken wheel", 0, 0, 660).Floating()).Turns(-50, .4f, .5f).Moves(330, -40, .4f, .5f).Moves(360, -90, .9f, .2f).Turns(-110, 1.6f, .5f).Moves(430, -40, 1.6f, .5f).Moves(460, -90, 2.1f, .2f),
        Friend("🐌", -60, Pose.Stand, .7f, -390).Looks(8, -4));

    // She says it herself.
    static Node MouseSaysSqueak() => View(Place.Street, Mood.Evening, 1.7f, -200, 0,
        Friend("bear", -480, Pose.Point, 1.5f, -520).Feels(Feeling.Happy).Looks(8, 4),
        Pic(Oil, 60, 40, 340).Turns(16, .3f, .4f),
        Pic("bike wheel", 390, -150, 500).Turns(-360, 1.6f, 2),
        Pic("💧", 250, 190, 90).Comes(.8f).Moves(390, -110, .9f, .4f).Leaves(1.4f),
        Friend("mouse", 790, Pose.Mouth, 1, -390).Looks(-8, -2));
}
