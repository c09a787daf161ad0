namespace Kestova.Camps;

/// <summary>Nobody can pull out the giant cabbage, until the smallest one helps.</summary>
public sealed partial class C3_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The giant cabbage", "🥬");

    public override Place[] Places => [Place.Farm, Place.Street, Place.Market, Place.Garden, Place.Farm, Place.Garden, Place.Forest, Place.Farm];

    public override string[] Hosts => ["fox", "rabbit", "pip", "panda", Farmer, "mouse", "bear", "rabbit"];
}
