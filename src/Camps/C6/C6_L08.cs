/*
 * Supplies the fixed data of one shopping lesson by overriding what Lesson asks for: cover,
 * places, hosts, goods, words and phrases, with the arrays built anew at each read and no state
 * kept here.
 */
namespace Kestova.Camps;

/// <summary>Dad has lost the shopping list. He only knows that it begins with B.</summary>
public sealed partial class C6_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The shopping list", "📝");

    public override Place[] Places => [Place.Kitchen, Place.Shop, Place.Street, Place.Kitchen, Place.Market, Place.Shop, Place.Market, Place.Station];

    public override string ShopGoods => "🍎🥖🧀🍯🥫🍅";

    public override string[] Hosts => ["mum", "pip", "rabbit", "bear", "grandma", "dad", "pip", "fox"];

    /// <summary>
    /// Words takes its pictures from here, except for the bottle and the tin, which come from
    /// Groceries.
    /// </summary>
    const string List = "📝", TheTrolley = "🛒", Jar = "🫙", Butter = "🧈";

    public override Word[] Words =>
    [
        new("list", List),
        new("trolley", TheTrolley),
        new("bottle", Groceries.Water),
        new("tin", Groceries.Tomatoes),
        new("jar", Jar),
        new("butter", Butter),
    ];

    public override Phrase[] Phrases => [("We need a jar of honey.", "🍯"), ("Anything else?", "list")];

    public override Phrase[] Tale => ["Dad leaves the list at home.", "He buys fifteen things, and only the butter is right."];

    const string Assistant = "👩🏻‍💼";
}
