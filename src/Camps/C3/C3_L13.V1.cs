/*
 * Tells the story of the fence with a picture of its own for each spoken line. V1 pairs the ten
 * lines with ten small methods, each of which builds one View, and passes them on in five groups
 * of two. NearFence and ZebraWithHat are shared by several pictures. Within a View the order of
 * the list is the order of depth: what comes later covers what came before, and that is how
 * somebody hides behind a fence or a bush.
 */
namespace Kestova.Camps;

// Somebody comes out from behind the fence bit by bit, and Fox is scared of every bit.
public sealed partial class C3_L13
{
    /// <summary>
    /// All ten pictures are built at once when this is called, and not as their lines come up.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "Look, Fox! Who is behind the fence?", SomebodyWalksThere()), ("fox surprised", "I can see black and white stripes!", ThroughTheHole())],
        [("fox scared", "Stripes! Is it a tiger? Help!", ATigerInHisHead()), ("pip", "Where is its head? I can't see it.", TickledByATail())],
        [("fox scared", "Now I can see two ears! Tigers have ears!", TwoEarsInTheBush()), ("pip", "Rabbits have ears, too, Fox.", AmongRabbits())],
        [("fox scared", "Oh no! Here comes the head!", AHatRises()), ("🦓", "Hello! Do you like my new hat?", OverTheFence())],
        [("pip laughs", "Ha, ha! It's only Zebra!", OnHerBack()), ("fox shy", "Me? I'm not scared! What a nice hat, Zebra!", LeavesOnHisHead())])
        .Speaks("🦓", with: "mei");

    /// <summary>A fence of which only the upper edge is sure to be seen.</summary>
    static Node NearFence(float x, float top, float width, float size)
    {
        // Chosen so that the scaled fence reaches from top down to -640. For top 70 and size 1.3
        // it is 710 / 1.3, about 546, and 546 * 1.3 is 710 again. So top has to be above -640 and
        // size above zero.
        var height = (top + 640) / size;
        // The width is divided by size because Sized multiplies it again, so callers give the
        // width as it appears. At then replaces the place that Fence worked out from Ground.
        return Fence(0, width / size, height).Sized(size).At(x, top - height * size / 2);
    }

    /// <summary>
    /// The hat is worn and not laid on top, so it follows her pose, size and moves.
    /// </summary>
    static Node ZebraWithHat(float x, Pose pose, float size, float y = Ground) => Friend("🦓", x, pose, size, y, wears: "striped-hat");

    /// <summary>
    /// The back is 640 high around y 130, so its cut lower edge lies at -190, well under the
    /// fence's top at 70. Lift her by more than 260 and that edge shows.
    /// </summary>
    static Node SomebodyWalksThere() => View(Place.Hills, 1.3f, -200, 60,
        Pic("zebra's back", 120, 130, 640).Moves(520, 130, .2f, 2.2f),
        NearFence(420, 70, 1200, 1.3f),
        Friend("fox", -640, Pose.Eat, 1.35f, -440, "🍦"),
        Friend("pip", -230, Pose.Point, 1.35f, -470).FacingRight(),
        Pic("tufts", -300, -440, 1500));

    static Node ThroughTheHole()
    {
        // Half of size as the mask's radius makes the square a circle of radius 330. The stripes
        // are 1150 wide and slide from -160 to 160, so at either end they still reach 415 on the
        // short side and the hole is never empty at its rim.
        const float x = 330, y = 70, size = 660;
        return View(Place.Hills, 1, 0, 0,
            NearFence(0, 700, 2300, 2.9f),
            Group("hole", x, y, size, size, new Mask { Radius = size / 2 }, Pic(TheStripes, -160, 0, 1150).Moves(160, 0, .2f, 3)),
            Group("rim", x, y, size + 50, size + 50, new Shape { Color = Color.Clear, Border = 40, BorderColor = "#8A5634", Radius = size, Touchable = false }),
            Friend("fox", -370, Pose.Ask, 1.9f, -800).Looks(8, 0));
    }

    /// <summary>
    /// The tiger comes after 💭 and so appears in it, but only the cloud grows; they are separate
    /// pictures.
    /// </summary>
    static Node ATigerInHisHead() => View(Place.Hills, 1, 0, 0,
        Fence(640, 620, 260),
        Pic("zebra's back", 640, 0, 300),
        Pic("💭", 330, 190, 760).Grows(1.15f, .3f, 1.5f),
        Friend("🐅", 330, Pose.Cheer, .9f, -40).Floating(),
        Friend("fox", -330, Pose.Run, 1.4f, -430).Feels(Feeling.Scared));

    /// <summary>
    /// Mirrored brings the tail, drawn at the right of the picture, over to the left, where pip is.
    /// </summary>
    static Node TickledByATail() => View(Place.Hills, 1.7f, -300, 60,
        Pic("zebra's back", 230, 120, 900).Mirrored().Floating(),
        NearFence(360, 40, 1300, 1.7f),
        Pic("🪣", -430, -330, 330).Turned(180),
        Friend("pip", -430, Pose.Think, 1.25f, -220).Looks(8, 3));

    /// <summary>
    /// The ears end at y 190 and are 420 high, so their cut edge is at -20, still 60 below the
    /// fence's top.
    /// </summary>
    static Node TwoEarsInTheBush() => View(Place.Hills, 1.5f, 200, 60,
        Pic("zebra's ears", 470, -60, 420).Floating().Moves(470, 190, .2f, .8f),
        NearFence(470, 40, 1100, 1.5f),
        Friend("fox", -420, Pose.Mouth, 1.6f, -560).Feels(Feeling.Scared).Looks(8, 2),
        Near("bush", -420, -330, 1100));

    static Node AmongRabbits() => View(Place.Hills, 1.5f, -100, 60,
        Pic("zebra's ears", 640, 230, 360),
        NearFence(0, 120, 2100, 1.3f),
        Friend("🐇", 330, Pose.Sit, 1.9f, -400),
        Friend("pip", -130, Pose.Ears, 1.5f, -450),
        Friend("🐇", 720, Pose.Eat, 1.3f, -430, "🥕"),
        Friend("🐇", -600, Pose.Sit, 2.5f, -760));

    /// <summary>
    /// She rises from -1200 to -715 and is up after 1.5 seconds. OverTheFence goes on from there at
    /// the same size, with the fence 155 lower so that more of her is seen.
    /// </summary>
    static Node AHatRises() => View(Place.Hills, 1.8f, 100, -100,
        ZebraWithHat(260, Pose.Stand, 2.2f, -1200).Floating().Moves(260, -715, .3f, 1.2f),
        NearFence(0, -90, 2100, 2),
        Friend("fox", -480, Pose.Eyes, 1.25f, -620).Feels(Feeling.Scared));

    static Node OverTheFence() => View(Place.Hills, 2, -200, 0,
        ZebraWithHat(60, Pose.Wave, 2.2f, -735).Floating(),
        NearFence(0, -245, 2100, 2));

    /// <summary>
    /// Here the fence comes first in the list, so she stands in front of it.
    /// </summary>
    static Node OnHerBack() => View(Place.Hills, 1.3f, 200, 60,
        NearFence(560, -60, 1000, 1.2f),
        ZebraWithHat(180, Pose.Stand, 1.9f, -420),
        Friend("pip", 330, Pose.Laugh, .9f, 0).Floating(),
        Friend("fox", -640, Pose.Eyes, 1.1f, -440).Feels(Feeling.Scared),
        Near("bush", -640, -250, 760));

    /// <summary>
    /// The leaves are not fastened to Fox: they lie 70 left and 50 right of his x. If he is moved
    /// or resized, they have to be placed anew.
    /// </summary>
    static Node LeavesOnHisHead() => View(Place.Hills, Mood.Evening, 1.6f, -200, 0,
        ZebraWithHat(430, Pose.Sit, 1.9f, -520),
        Friend("fox", -260, Pose.Hold, 1.6f, -560, "💐").Feels(Feeling.Shy).FacingRight(),
        Pic("🍃", -330, 350, 170),
        Pic("🍂", -210, 345, 120));
}
