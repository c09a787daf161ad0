namespace Kestova.Camps;

/// <summary>Nobody can pull out the giant cabbage, until the smallest one helps.</summary>
public sealed partial class C3_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The giant cabbage", "🥬");

    public override Place[] Places => [Place.Farm, Place.Street, Place.Market, Place.Garden, Place.Farm, Place.Garden, Place.Forest, Place.Farm];

    public override string[] Hosts => ["fox", "rabbit", "pip", "panda", Farmer, "mouse", "bear", "rabbit"];

    public override Word[] Words =>
    [
        new("vegetable", "🥦"),
        new("cabbage", Giant),
        new("peas", "🫛"),
        new("pepper", "🫑"),
        new("mushroom", "brown-mushroom"),
        new("pull", Doing("bear", Pose.Pull)),
    ];

    public override Phrase[] Phrases => ["Where are the peas?", "I can't pull it out."];

    public override Phrase[] Tale => ["A cabbage as big as a car!", "Farmer, Horse and Fox pull.", "It doesn't move.", "Then Worm says: \"Let me help.\""];
}
