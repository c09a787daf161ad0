/*
 * Holds what the whole lesson shares, and tells the story of Jun, who runs to the wrong house. The
 * cover, places, hosts, words and phrases describe the lesson, while the small builders put people
 * into rooms, split pages and telephones for the V methods. V3 is the story itself: four pages,
 * each with its two spoken lines and its picture, where times within the picture let things change
 * while the page is open.
 */
namespace Kestova.Camps;

/// <summary>Ring, ring! Pip calls Grandma, and the numbers go from zero to ten.</summary>
public sealed partial class C2_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ring, ring!", "📞");

    /// <summary>
    /// The order goes with the numbers of the V methods: the jungle is second as in V2, the bedroom
    /// third, where V3 begins, the kitchen fourth and the camp site sixth. So the garden may stand
    /// here twice.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Jungle,
        Place.Bedroom,
        Place.Kitchen,
        Place.Garden,
        Place.CampSite,
        Place.Forest,
        Place.Garden,
    ];

    public override string[] Hosts => ["pip", "mei", "grandma", "fox"];

    /// <summary>
    /// Shared by the words below and the pictures in the games, so that a number or a cross looks
    /// the same wherever it is used.
    /// </summary>
    const string Digits = "🔢", Zero = "0️⃣", Wrong = "❌";

    /// <summary>
    /// The texts are also names: V4 asks for the pictures by them and lists them as answers, and V6
    /// puts them in brackets. A word that changes here has to change there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("number", Digits),
        new("zero", Zero),
        new("call", "finger on a phone"),
        new("answer", "hand on a receiver"),
        new("wrong", Wrong),
    ];

    /// <summary>
    /// The last one comes with the word it belongs to. V5 says the same sentence after a wrong
    /// number, and Bear says it at the end of V3.
    /// </summary>
    public override Phrase[] Phrases => ["Hello, this is Mei.", "What is your phone number?", ("Sorry, wrong number!", "wrong")];

    /// <summary>His jersey isn't as yellow as his bananas.</summary>
    static Node Monkey(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend("🐵", x, pose, size, y, holds).Dressed("#E8505B");

    /// <summary>Two who talk on the telephone, each at home.</summary>
    internal static Node Call(Node caller, Place here, Node called, Place there) => new Node("page")
    {
        With =
        {
            Half("here", -482, here, caller), Half("there", 482, there, called),
            Group("wall", 0, 0, 26, World.Height, new Shape()),
        },
    }.Fill();

    /// <summary>
    /// Each half is 956 wide around -482 or 482, so they reach out to 960 and leave 8 free in the
    /// middle, which the wall of 26 covers.
    /// </summary>
    static Node Half(string name, float x, Place place, Node who)
    {
        // Whatever place the caller gave is lost: inside the half, 0 is the middle, and the feet
        // are on the ground.
        who.Position = new(0, Ground);
        // The room keeps the full width of the world, and the mask cuts it and whoever stands
        // there down to the half.
        return Group(name, x, 0, 956, World.Height, new Mask(), Group("room", 0, 0, World.Width, World.Height, new Backdrop(place)), who);
    }

    /// <summary>Who is far away is seen on it, with what is there.</summary>
    static Node Smartphone(float x, float y, float size, Backdrop place, params IEnumerable<Node> there) => Group("smartphone", x, y, 0, 0,
        Box(0, 0, 470, 800, 80, "#7C8CE0", "#46549E").Shaded(16),
        Group("screen", 0, 10, 410, 690, [new Mask { Radius = 50 }, Landscape(place, .8f), .. there])).Sized(size);

    /// <summary>
    /// Two nodes of the same person change over at one moment: sleeping Jun leaves at 2.4, just
    /// when Jun with the phone comes. On the last page the closed door leaves at 2.3, and the open
    /// door and Bear appear then. Jun was told seven and stands at six. Doors are placed by hand,
    /// 167 to the left of their house: -160 gives -327 and 590 gives 423. Whoever moves a house has
    /// to move its doors as well, and for number seven the window and the cake at 740.
    /// </summary>
    public Node V3() => Story(
        ([("mei", "Hello, this is Mei. Is that Jun?"), ("jun tired", "Yes, it's me. Where are you?")],
            View(new(Place.Bedroom) { Without = Furnishing.All }, 1.5f, -200, 0,
                Friend("jun", 200, Pose.SleepInBed, 1.6f, -400).AtIt().Leaves(2.4f),
                Friend("jun", 200, Pose.Phone, 1.6f, -560).Feels(Feeling.Tired).Comes(2.4f),
                MeiCalls(-620, Place.Kitchen))),
        ([("mei happy", "I'm at Grandma's. We have cake!"), ("jun hungry", "Cake? What number is the house?")],
            View(Place.Kitchen, 1.5f, 100, 30,
                Friend("mei", -480, Pose.Phone, 1.5f, -620).Feels(Feeling.Happy),
                Plank(0, -440, 1960, 330),
                Pic("🎂", 60, -60, 520).Wobbles(5, 1.2f),
                Smartphone(660, 20, .95f, new(Place.Bedroom), Friend("jun", 0, Pose.Phone, 1, -330).Feels(Feeling.Tired).Feels(Feeling.Hungry, 2.4f)).Turned(-5))),
        // His blanket has come along.
        ([("mei", "It's number seven. Run!"), ("jun effort", "I'm running! Don't eat it!")],
            View(Place.Park, 1.3f, 0, -40,
                Pic("blanket", -90, 0, 560).Turned(-24).Floating().Wobbles(-34, .3f).Wobbles(-34, 1.2f).Wobbles(-34, 2.1f).Wobbles(-34, 3).Wobbles(-34, 3.9f),
                Friend("jun", 190, Pose.Run, 1.5f, -420).FacingRight().AtIt(),
                Friend("🐕", 760, Pose.Jump, 1, -360).FacingRight(),
                MeiCalls(-620, Place.Street, House(7, 0, "#FFD98A").Sized(.62f).At(0, 20)))),
        ([("jun happy", "Here I am! Where is the cake?"), ("bear tired", "Sorry, wrong number!")],
            View(Place.Street, Mood.Evening, 1.2f, 0, 0,
                House(6, -160, "#B9DDF7"),
                House(7, 590, "#FFD98A"),
                Near("door", 423, -75, 580),
                Near("door", -327, -75, 580).Leaves(2.3f),
                Friend("jun", -720, Pose.Cheer, 1.05f).FacingRight().Does(Pose.Head, 3).Feels(Feeling.Surprised, 3),
                Near("open door", -327, -75, 580).Appears(2.3f),
                Friend("bear", -340, Pose.Shrug, .8f, wears: "nightcap").Feels(Feeling.Tired).Appears(2.3f),
                // She leans out of the window.
                Group("window", 740, 40, 230, 260, new Mask { Radius = 12 }, Friend("mei", 0, Pose.Wave, .8f, -290).Feels(Feeling.Laughs)).Appears(3.2f),
                Pic("🎂", 740, -60, 190).Appears(3.2f))));

    /// <summary>
    /// What is behind her goes into the list first, so Mei stands in front of it. Places on the
    /// screen count from the middle of the phone and not of the page, which is why she is at 0
    /// wherever the phone hangs.
    /// </summary>
    static Node MeiCalls(float x, Place from, params IEnumerable<Node> behind) =>
        Smartphone(x, 30, .95f, new(from), [.. behind, Friend("mei", 0, Pose.Phone, .95f, -330).Feels(Feeling.Happy)]).Turned(5);
}
