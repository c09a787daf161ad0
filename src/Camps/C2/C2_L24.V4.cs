/*
 * Shows six photos on a sheet in the dark, each with a statement that is true or not. Every slide
 * holds its picture and, hidden beside it, a "truth" that C2_L24_V4 brings out when an answer is
 * checked. Statements and slides are two separate lists matched by their order.
 */
namespace Kestova.Camps;

// By night the photos are shown on a sheet between the trees. After each answer they go on.
public sealed partial class C2_L24
{
    /// <summary>
    /// The slides, their masks and the cloth all measure by this one size.
    /// </summary>
    static readonly Vector2 sheet = new(1400, 640);

    public Node V4()
    {
        var part = new C2_L24_V4();
        var scene = YesOrNo(part, [],
            (Snapshot("soup"), "Fox is eating his soup.", true, "He loves his soup."),
            (Snapshot("panda"), "Panda is playing the guitar.", false, "He's playing the piano."),
            (Snapshot("snail"), "The snail is asleep in a boat.", false, "She's under a sunflower."),
            (Snapshot("train"), "It's cold on the train.", true, "There is snow everywhere."),
            (Snapshot("boat"), "Mouse has a boat.", true, "It's a little boat."),
            (Snapshot("thumb"), "This is a photo of the night sky.", false, "It's Fox's thumb!"))
            .OnPages(EmptyBowls(), MouseOnThePiano(), GoodNight(), SnowOnTheTrain(), OnTheWhale(), NotTheNight()).In(Mood.Night);
        // The cloth goes in at 0, behind the slides. It is 50 larger than they are, which leaves a
        // rim of 25 all round, and the cord runs through the slide's upper corners at 700 and 320
        // to either side.
        scene["Common"]["pictures"].At(-45, 65).Sized(1.15f).Add(AsOne(
            Pic("soft light", 0, 0, 2100),
            Cord("#E8D9B8", 10, new(-1200, 420), new(-sheet.X / 2, sheet.Y / 2), new(sheet.X / 2, sheet.Y / 2), new(1200, 420)),
            Box(0, 0, sheet.X + 50, sheet.Y + 50, 12, "#FFFDF6", "#E6DDF0").Shaded(12)), 0);
        return scene;
    }

    /// <summary>
    /// The name "truth" must stay as C2_L24_V4.CheckResult looks it up: with another name nothing
    /// would fail, but the truth would never show.
    /// </summary>
    static Node Slide(Backdrop place, Node[] shown, params Node[] truth) => Later(Group("slide", 0, 0, sheet.X, sheet.Y,
        [new Mask { Radius = 8 }, Landscape(place, 1, 0, 90), .. shown, Later("truth", AsOne(truth))]));

    /// <summary>
    /// The bowls pile up from -220 to 120 in steps of 85, each .15 after the one below.
    /// </summary>
    static Node EmptyBowls() => Slide(new(Place.Restaurant),
        [Friend("fox", -120, Pose.Eat, 1.05f, -360, "🥄").Feels(Feeling.Hungry), Pic("soup", -110, -180, 430)],
        [.. Enumerable.Range(0, 5).Select(i => Pic("plain-bowl", 400, -220 + i * 85, 260).Comes(.15f * i))]);

    static Node MouseOnThePiano() => Slide(new(Place.Theatre),
        [Friend("panda", -60, Pose.PlayThePiano, .95f, -290).AtIt()],
        Friend("mouse", -330, Pose.Dance, .8f, -280),
        Pic("🎶", 300, 100, 180).Moves(420, 200, .1f, 1.2f));

    static Node GoodNight() => Slide(new(Place.Garden, Mood.Evening),
        [Pic("🌻", 90, 20, 700), Friend("snail", -50, Pose.Sleep, 1, -300).Feels(Feeling.Asleep)],
        Pic("💤", -330, 20, 190).Comes(.1f),
        Pic("🌙", -560, 180, 150).Comes(.3f));

    /// <summary>
    /// The drift starts at 480, above the sheet's top edge at 320, and falls onto the train.
    /// </summary>
    static Node SnowOnTheTrain() => Slide(new(Place.Snow),
        [Group("train", -80, -20, 0, 0, Pic("🚂", 0, 0, 560), Friend("pip", 145, Pose.Shoulders, .55f, 24).InAHole().Feels(Feeling.Worried))],
        Pic("snowman gasps", 460, -60, 420).Comes(.1f),
        Pic("snowdrift", -130, 480, 900).Moves(-130, -180, .2f, .4f));

    static Node OnTheWhale() => Slide(new(Place.Sea),
        [Stretched("scenery/sea", 0, -170, sheet.X, 360), Group("boat", -190, 60, 0, 0, Pic("⛵", 0, 0, 400), Friend("mouse", -77, Pose.Wave, .51f, -128)).Sized(1.35f).Wobbles(5, .3f)],
        Friend("🐳", 430, Pose.Cheer, 1.6f, -420));

    /// <summary>
    /// The black box hides the slide's own garden, so the truth has to bring a second garden to
    /// cover the black.
    /// </summary>
    static Node NotTheNight() => Slide(new(Place.Garden),
        [Box(0, 0, sheet.X, sheet.Y, 0, "#15151F")],
        Landscape(Place.Garden, 1, 0, 90),
        Friend("fox", -330, Pose.Laugh, 1.2f, -430),
        Thumb(250, 20, .75f, -14).Moves(330, -60, .1f, .5f));
}
