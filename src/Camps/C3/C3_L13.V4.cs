/*
 * Tells the talk about the stolen hat in one picture for each of its eight lines, with HatsForAll
 * as a further picture that has no line. V4 joins the lines to the methods that build the views.
 * Who wears or holds the striped hat has to agree from view to view: 🐆 has it up to HatInHand, and
 * from TheHatTree on it is back with 🦓. As elsewhere in the lesson, later entries of a view cover
 * earlier ones.
 */
namespace Kestova.Camps;

// Somebody with spotted ears runs away with a hat, and everybody gets one of their own.
public sealed partial class C3_L13
{
    public Node V4() => TalkInPictures(HatsForAll(),
        ("pip", "Zebra, where is your new hat?", NothingOnHerHead()),
        ("🦓", "It's on the fence.", AHatWithEars()),
        ("pip surprised", "No, it isn't. Who has it?", BehindHerBack()),
        ("🐆 proud", "I have it! And look, I have spots!", OverTheTop()),
        ("🦓 angry", "But it's my hat! I have stripes.", NoseToNose()),
        ("🐆 sad", "Oh, I'm sorry, Zebra. Here you are.", HatInHand()),
        ("🦓 happy", "Thank you! Do you want a hat, too?", TheHatTree()),
        ("🐆 happy", "Yes, please! A hat with spots!", SpotsEverywhere()))
        .Speaks("🦓", with: "mei").Speaks("🐆", with: "jun");

    /// <summary>
    /// Used while she is still hiding, so each caller has to list something after her that covers
    /// her: a bush or a fence.
    /// </summary>
    static Node Thief(float x, Pose pose, float size, float y) => Friend("🐆", x, pose, size, y, wears: "striped-hat").Floating();

    /// <summary>
    /// She comes up by 190, from -620 to -430, between 0.8 and 1.3 seconds, behind the bush that
    /// follows in the list.
    /// </summary>
    static Node NothingOnHerHead() => View(Place.Zoo, 1.6f, -200, 0,
        Thief(770, Pose.Sit, .85f, -620).Moves(770, -430, .8f, .5f),
        Near("bush", 800, -290, 620),
        Friend("🦓", 180, Pose.Sit, 1.9f, -620),
        Pic("red bird", 190, 350, 150),
        Friend("pip", -390, Pose.PointUp, 1.4f, -520).Looks(8, 5));

    /// <summary>
    /// Fence is used here and not NearFence, so it stands on Ground and is seen whole, with 21
    /// boards for the width of 2000.
    /// </summary>
    static Node AHatWithEars() => View(Place.Zoo, 1.2f, 100, 40,
        Thief(760, Pose.Walk, 1, -330).Moves(300, -330, .3f, 1.8f),
        Fence(200, 2000, 380),
        Friend("🦓", -420, Pose.Lie, 1.7f, -440).FacingRight(),
        Pic("tufts", -300, -440, 1500));

    /// <summary>
    /// The thief runs from -600 to 520 and so passes pip at 60. The fence lies between them in the
    /// list, which keeps her behind it and pip in front.
    /// </summary>
    static Node BehindHerBack() => View(Place.Zoo, 1.7f, -300, 0,
        Thief(-600, Pose.Walk, 1.4f, -350).Moves(520, -350, .2f, 1.6f),
        NearFence(0, 120, 2100, 1.7f),
        Friend("pip", 60, Pose.Shrug, 1.5f, -560));

    /// <summary>
    /// Now she is listed after the fence, and so she is in front of it for the first time.
    /// </summary>
    static Node OverTheTop() => View(Place.Zoo, 1.5f, 200, -100,
        NearFence(0, -180, 2100, 1.5f),
        Friend("🐆", 60, Pose.Jump, 1.7f, -420, wears: "striped-hat").Floating().Bobs(0, 60, .2f));

    static Node NoseToNose() => View(Place.Zoo, 1.9f, 0, 60,
        Friend("🐆", 470, Pose.Stand, 1.9f, -560, wears: "striped-hat"),
        Friend("🦓", -380, Pose.Stand, 2.1f, -580).FacingRight().Feels(Feeling.Angry),
        Pic("💢", -90, 370, 150));

    /// <summary>
    /// The hat is passed without wears: and so is the thing in her hands. With the name it would be
    /// back on her head.
    /// </summary>
    static Node HatInHand() => View(Place.Zoo, Mood.Evening, 1.5f, 440, 0,
        Friend("🦓", -470, Pose.Sit, 1.6f, -380),
        Friend("🐆", 330, Pose.Hold, 1.5f, -380, "striped-hat").Feels(Feeling.Shy));

    static Node TheHatTree() => View(Place.Zoo, Mood.Evening, 1.5f, 200, 0,
        Pic("🌳", 420, 20, 1150),
        Pic("🎩", 180, 240, 190),
        Pic("🧢", 430, 330, 190),
        Pic("👑", 650, 210, 190),
        Pic("cooks-hat", 420, 90, 190),
        ZebraWithHat(-360, Pose.Wave, 1.7f, -500).FacingRight(),
        Friend("🐆", 540, Pose.Sit, 1.15f, -420).Looks(-4, 8));

    /// <summary>
    /// The spot for pip's nose has place and size 0, since OnFace gets both as fractions. The first
    /// two BrownSpots come after 🦓 and lie over her.
    /// </summary>
    static Node SpotsEverywhere() => View(Place.Zoo, Mood.Evening, 1.6f, -100, 0,
        ZebraWithHat(-640, Pose.Stand, 1.3f, -400).Feels(Feeling.Surprised),
        BrownSpot(-690, -10, 60), BrownSpot(-650, -240, 80),
        Friend("🐆", 490, Pose.Sit, 1.7f, -480, wears: "spotted-hat"),
        Friend("pip", -210, Pose.Point, 1.35f, -470).OnFace(Pic("spot on the nose", 0, 0, 0), .04f, .15f),
        Pic("🖌️", 130, -20, 230).Turned(180),
        BrownSpot(180, 380, 60), BrownSpot(90, 290, 40), BrownSpot(-300, 330, 50));

    /// <summary>
    /// V2 uses this too, for the spots on the snowman and those that fly to 🐆, so a change here
    /// shows there as well.
    /// </summary>
    static Node BrownSpot(float x, float y, float size) => Pic("spot on the nose", x, y, size);

    /// <summary>
    /// All three wear something different here, so the striped hat must stay with 🦓 and the spotted
    /// one with 🐆, as the last line left them.
    /// </summary>
    static Node HatsForAll() => View(Place.Zoo, Mood.Night, 1.3f, 0, 0,
        Pic("🌝", -60, 330, 260),
        Friend("🐆", -430, Pose.Walk, 1.5f, -380, wears: "spotted-hat"),
        ZebraWithHat(330, Pose.Walk, 1.6f, -420).FacingRight(),
        Friend("pip", 230, Pose.Cheer, .8f, -70, wears: "king's crown").Floating());
}
