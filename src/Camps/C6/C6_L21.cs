using static Kestova.Camps.Post;

namespace Kestova.Camps;

/// <summary>Pip sends her aunt a leaf, a picture and a kiss. The stamp sticks to her beak.</summary>
public sealed partial class C6_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A letter to London", "📮");

    public override Place[] Places => [Place.Bedroom, Place.Shop, Place.Shop, Place.Street, Place.Beach, Place.Classroom, Place.Sea, Place.Station];

    public override string ShopGoods => "📦📚📮🖊️📦🎁";

    public override string[] Hosts => ["pip", "jun", "bear", "fox", "mouse", "owl", "pip", "panda"];

    public override Word[] Words =>
    [
        new("envelope", Post.Envelope),
        new("stamp", Post.Stamp),
        new("postcard", Post.Postcard),
        new("scales", Post.Scales),
        new("send", Send),
    ];

    public override Phrase[] Phrases => ["Can I have a stamp, please?", ("How much is it to London?", "✉️")];

    public override Phrase[] Tale => ["Pip writes to her aunt in London.",  "She sends a drawing, a leaf and a kiss, and forgets the stamp."];

    const string Aunt = "🐔", Hen = "aunt in a red hat", Penguin = "🐧", Whale = "🐳";
}
