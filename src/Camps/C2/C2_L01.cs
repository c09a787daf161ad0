namespace Kestova.Camps;

/// <summary>Warm clothes, and a train into the snow.</summary>
public sealed partial class C2_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Boots on, all aboard!", "👢");

    public override Place[] Places =>
    [
        Place.Station,
        Place.Snow,
        Place.Station,
        Place.Hills,
        Place.Snow,
        Place.LivingRoom,
        Place.CampSite,
        Place.Snow,
    ];

    public override string[] Hosts => ["pip", "fox"];

    public override Word[] Words =>
    [
        new("cap", "🧢"),
        new("coat", "🧥"),
        new("scarf", "🧣"),
        new("gloves", "🧤"),
        new("boots", "👢"),
        new("shoes", "👟"),
        new("shorts", "🩳"),
    ];

    public override Phrase[] Phrases => ["I have a scarf.", "It's a coat.", "Put on your boots."];

    static string It(string name) => name.EndsWith('s') ? name : $"a {name}";

    // Things to drag lie or hang there without cards.
    static Node Loose(Node things)
    {
        foreach (var home in things.Children)
        {
            foreach (var card in new[] { home, home.Children[0]["back"] }) Uncovered(card);
            home.Children[0]["face"]["Image"].Scale = new(1.2f);
        }
        return things;
    }

    static void Uncovered(Node card)
    {
        var shape = card.Get<Shape>()!;
        (shape.Color, shape.Border, shape.Shadow) = (Color.Clear, 0, 0);
    }

    /// <summary>Stands in boots, which are so high as a share of the friend.</summary>
    static Node InBoots(Node friend, float high = .35f)
    {
        var tall = friend.Height;
        var ahead = friend.Get<Actor>()!.FacesRight ? 1 : -1;
        foreach (var foot in new[] { -.09f, .09f })
        {
            var boot = Pic("👢", (foot + .03f * ahead) * tall, (.4f * high - .5f) * tall, high * tall).Floating();
            friend.Add(ahead > 0 ? boot : boot.Mirrored());
        }
        return friend.Dressed(shoes: Color.Clear);
    }

    internal static Node PutOn(Node friend, string thing)
    {
        if (thing == "boots") return InBoots(friend, .31f);
        friend.Get<Actor>()!.PutOn(thing);
        return friend;
    }
}
