using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Ring, ring! Pip calls Grandma, and the numbers go from zero to ten.</summary>
public sealed partial class C2_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ring, ring!", "📞");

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

    public override Word[] Words =>
    [
        new("number", "🔢"),
        new("zero", "0️⃣"),
        new("call", "pip calls"),
        new("answer", "grandma answers"),
        new("wrong", "❌"),
    ];

    public override Phrase[] Phrases => ["Hello, this is Pip.", "What's your number?", ("Sorry, wrong number!", "wrong")];

    /// <summary>Two who talk on the telephone, each at home.</summary>
    internal static Node Call(Node caller, Place here, Node called, Place there) => new Node("page")
    {
        With =
        {
            Half("here", -482, here, caller), Half("there", 482, there, called),
            Group("wall", 0, 0, 26, World.Height, new Shape()),
        },
    }.Fill();

    static Node Half(string name, float x, Place place, Node who)
    {
        who.Position = new(0, Ground);
        return Group(name, x, 0, 956, World.Height, new Mask(), Group("room", 0, 0, World.Width, World.Height, new Backdrop(place)), who);
    }

    /// <summary>Who is far away is seen on it, with what is there.</summary>
    static Node Smartphone(float x, float y, float size, Backdrop place, params IEnumerable<Node> there) => Group("smartphone", x, y, 0, 0,
        Box(0, 0, 470, 800, 80, "#7C8CE0", "#46549E").Shaded(16),
        Group("screen", 0, 10, 410, 690, [new Mask { Radius = 50 }, Landscape(place, .8f), .. there])).Sized(size);
}
