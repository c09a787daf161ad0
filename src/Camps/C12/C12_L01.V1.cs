/*
 * Tells a picture story of seven scenes with two lines each, in which Fox becomes the letter. V1
 * pairs a speaker and a sentence with a picture, and a method of its own builds each picture. The
 * helpers at the top keep the journey consistent: Posted puts the stamp on Fox, Aloft hangs that
 * Fox on the balloon with or without the letter, and Flagpole shows a country by its index in
 * countries. V2 uses Posted and Flagpole as well, so a change to them shows there, too.
 */
namespace Kestova.Camps;

// A stamp sticks to Fox, and so he flies round the world with the friends' answer.
public sealed partial class C12_L01
{
    /// <summary>He wears the stamp on his forehead all the way.</summary>
    static Node Posted(float x, Pose pose, float size, float y = -420, Sprite? holds = null) =>
        Friend("fox", x, pose, size, y, holds).Behind(Pic(Stamp, 0, 0, 0).Turned(-8), -.25f, .25f);

    /// <summary>Fox hangs on the blue balloon, and the letter on Fox.</summary>
    static Node Aloft(float x, float y, Feeling feels, bool hasLetter = true) => Group("flight", x, y, 0, 0,
        Pic(Blue, -150, 690, 620),
        hasLetter ? Pic("✉️", 210, 230, 210).Turned(14) : null,
        Posted(0, Pose.PointUp, 1.05f, 0).Feels(feels)).Bobs(0, 36, .2f, 1.1f).Bobs(0, 36, 2.4f, 1.1f);

    /// <summary>It tells which country this is.</summary>
    static Node Flagpole(int country, float x, float foot, float size = 420, float high = 800) => Group("flagpole", x, foot, 0, 0,
        Box(0, high / 2, size * .06f, high, 8, "#FFFFFF", "#B9C2DA"),
        Pic("🟡", 0, high + 12, size * .13f),
        Pic(countries[country].Flag, size * .5f, high - size * .4f, size));

    /// <summary>The same, when it has just been earned.</summary>
    static Node GoesUp(int country, float x, float foot) => AsOne(
        Box(x, foot + 290, 20, 580, 8, "#FFFFFF", "#B9C2DA"),
        Pic("🟡", x, foot + 588, 44),
        Pic(countries[country].Flag, x + 150, foot + 160, 300).Floating().Moves(x + 150, foot + 450, .1f, .9f));

    /// <summary>
    /// The order carries the plot. Fox has no stamp until OnHisForehead, and from there on the
    /// pictures take him from Posted or Aloft. The letter is lost among the parrots, so later
    /// pictures must not show it on him.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip surprised", "Look! A balloon is coming down!", OntoBear()), ("mei happy", "\"Hello from Kenya!\" It's a greeting!", CardFromAfar())],
        [("fox hungry", "Kenya? Is that a kind of cake?", WithCream()), ("owl", "No, Fox. Kenya is a country in Africa.", OnTheMap())],
        [("pip", "Let's send a greeting back!", ByLamplight()), ("mei", "But where's the stamp?", OnHisForehead())],
        [("fox scared", "Help! I'm not a letter!", OverTheRoofs()), ("fox", "Canada! Brrr! My tail is freezing.", OverTheSnow())],
        [("fox hungry", "Mexico! Tacos! Please pull me down!", OverTheTacos()), ("fox surprised", "Brazil! Parrots, bring back my letter!", AmongParrots())],
        [("fox happy", "Egypt! Taxi, please!", OnTheCamel()), ("fox", "India! What language do elephants speak?", UnderTheTrunk())],
        [(Amina.Head, "Welcome to Kenya, Fox! Where's my letter?", AtAminas()), ("fox proud", "I'm the letter!", Delivered())]).WithAmina();

    /// <summary>
    /// The balloon and its card are one group, so they sink together, by 420 - 280 = 140, towards
    /// the sleeping bear.
    /// </summary>
    static Node OntoBear() => View(Place.Garden, 1.5f, 100, 30,
        Friend("bear", 420, Pose.Sleep, 1.35f, -430),
        Pic("💤", 760, -60, 190),
        Group("balloon", 400, 420, 0, 0, Pic("🎈", 0, 60, 460), Pic(Greeting, -10, -210, 300).Turned(-6)).Moves(400, 280, .2f, 2.2f),
        Friend("pip", -420, Pose.PointUp, 1.75f, -520).Looks(8, 8),
        Near("tulips", -830, -420, 560));

    /// <summary>
    /// The card from the balloon again, 800 wide instead of 300, so that the child can see it well.
    /// </summary>
    static Node CardFromAfar() => View(Place.Garden, 1.8f, -300, 60,
        Friend("bear", 720, Pose.Head, 1.3f, -520).Feels(Feeling.Surprised),
        Friend("mei", -560, Pose.Point, 1.75f, -620),
        Pic(Greeting, 170, -10, 800).Turned(4));

    /// <summary>
    /// The cake shares the centre of the thought cloud and comes after it, so it lies inside. The
    /// flag of countries[4], Kenya, makes it the cake that Fox asks about.
    /// </summary>
    static Node WithCream() => View(Place.Kitchen, Mood.Evening, 1.6f, 200, 40,
        Pic("💭", 420, 150, 1000),
        Pic("🎂", 420, 150, 460),
        Pic(countries[4].Flag, 500, 390, 260).Turned(8),
        Friend("fox", -420, Pose.Beg, 1.8f, -600).Feels(Feeling.Hungry).Looks(8, 4));

    /// <summary>
    /// The light is 1500 wide and the map 800, so a glow is left round the map. Fox still holds his
    /// cake from the picture before.
    /// </summary>
    static Node OnTheMap() => View(Place.Library, Mood.Evening, 1.5f, -200, 20,
        Pic("soft light", 130, 60, 1500),
        Pic(Kenya, 110, 90, 800),
        Friend("owl", -560, Pose.Point, 1.55f, -500),
        Friend("fox", 740, Pose.Hold, 1.1f, -430, "🍰").Feels(Feeling.Sad));

    static Node ByLamplight() => View(Place.LivingRoom, Mood.Night, 1.5f, 100, 40,
        Pic("soft light", -60, 60, 1700),
        Friend("pip", -180, Pose.Write, 1.8f, -520),
        Pic("lamp", 110, 60, 330),
        Pic("armchair", 640, -130, 760),
        Friend("fox", 640, Pose.Sit, 1.3f, -440).Feels(Feeling.Asleep));

    /// <summary>
    /// The stamp is seen here for the first time. Mei looks to the left, away from Fox at 200, or
    /// her question would make no sense.
    /// </summary>
    static Node OnHisForehead() => View(Place.LivingRoom, Mood.Night, 1.9f, -300, 60,
        Pic("soft light", 0, 100, 1800),
        Pic("armchair", 200, -260, 1450),
        Posted(200, Pose.Sit, 2.2f, -760).Feels(Feeling.Asleep),
        Friend("mei", -640, Pose.Think, 1.5f, -640).Looks(-8, 0));

    /// <summary>
    /// The offset of -480 is far larger than in the other scenes, where it lies between -60 and
    /// 260; here Fox is high in the air.
    /// </summary>
    static Node OverTheRoofs() => View(Place.Hills, 1.9f, 0, -480,
        Near("cloud", -560, 250, 700),
        Aloft(120, -400, Feeling.Scared),
        Friend("🐦", -520, Pose.Stand, 1.2f, 40).Feels(Feeling.Surprised).Floating().Bobs(0, 40, .3f, .8f),
        Near("long cloud", 760, -380, 900));

    /// <summary>
    /// The index follows countries, not the journey: 1 is Canada, 5 Mexico, 0 Brazil, 2 Egypt, 3
    /// India, 4 Kenya. This pole reaches from -420 to 380, and the flag hangs to its right, with
    /// its centre at -760 + 210 = -550.
    /// </summary>
    static Node OverTheSnow() => View(Place.Snow, Mood.Evening | Mood.Snow, 1.3f, 0, -60,
        Flagpole(1, -760, -420),
        Pic("⛄", 600, -130, 560),
        Aloft(120, -420, Feeling.Scared).Trembles(.3f),
        Near("fir snow", 960, -120, 900));

    static Node OverTheTacos() => View(Place.Market, Mood.Night, 1.4f, 0, 20,
        Flagpole(5, -860, -420),
        Aloft(0, -420, Feeling.Hungry),
        Visitor(5, 560, Pose.Hold, 1.35f, -460, "🌮"),
        Near("fairy lights lights", 100, 400, 1900));

    /// <summary>
    /// Aloft leaves the letter out, because the parrot has it. Both are in the group "thief", so
    /// that they bob as one.
    /// </summary>
    static Node AmongParrots() => View(Place.Jungle, 1.5f, 0, -60,
        Flagpole(0, -860, -420),
        Aloft(-40, -420, Feeling.Surprised, hasLetter: false),
        Group("thief", 560, 0, 0, 0, Friend("🦜", 0, Pose.Cheer, 1.3f, -120).Floating(), Pic("✉️", 0, -170, 260)).Bobs(50, 60, .2f, .8f),
        Friend("🦜", 190, Pose.Cheer, .8f, 190).Floating().Bobs(0, 40, .4f, .6f),
        Near("jungle leaves", 920, 160, 900), Near("ferns", 700, -440, 600));

    /// <summary>
    /// The camel goes in as the thing Fox holds, and the pose sets him on it. There is no balloon
    /// here, so Posted is used without Aloft.
    /// </summary>
    static Node OnTheCamel() => View(Place.Desert, Mood.Evening, 1.3f, 0, 20,
        Pic("pyramid", 560, 60, 820),
        Flagpole(2, -880, -420),
        Posted(-140, Pose.RideAHorse, 1.45f, -430, "🐪"),
        Near("palm leaves", 780, 430, 800).Mirrored());

    /// <summary>
    /// Posted gets no height and takes its -420, the same as the foot of the flagpole.
    /// </summary>
    static Node UnderTheTrunk() => View(Place.River, Mood.Evening, 1.5f, 0, 20,
        Flagpole(3, -880, -420),
        Pic("elephant sprays", 480, -10, 900),
        Posted(-260, Pose.Shelter, 1.12f),
        Near("reeds", 860, -360, 560));

    /// <summary>
    /// The letter has to be missing here, since Amina asks for it. Camps.Kenya is the type that
    /// draws the land; plain Kenya is the map picture in OnTheMap.
    /// </summary>
    static Node AtAminas() => Camps.Kenya.InTheEvening(1.4f, 0, 60,
        Flagpole(4, -880, -420),
        Amina.Friend(-270, Pose.Ask, 1.5f, -440),
        Friend("🦒", 760, Pose.Stand, 1.6f, -430),
        Aloft(330, -420, Feeling.Shy, hasLetter: false));

    /// <summary>
    /// Without balloon and letter, the stamp alone shows that Fox is the letter.
    /// </summary>
    static Node Delivered() => Camps.Kenya.InTheEvening(2, -200, 260,
        Amina.Friend(-560, Pose.Laugh, 1.6f, -560),
        Posted(160, Pose.Promise, 1.95f, -680).Feels(Feeling.Proud),
        Friend("🦒", 760, Pose.Cheer, 1.8f, -640));
}
