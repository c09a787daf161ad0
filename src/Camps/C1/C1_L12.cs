namespace Kestova.Camps;

/// <summary>Black cat, white dog, pink pig, grey horse, brown cow.</summary>
public sealed partial class C1_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Black cat, pink pig", "🐷");

    public override Place[] Places => [Place.Farm, Place.Meadow, Place.Garden, Place.Forest, Place.Farm, Place.Beach, Place.Hills, Place.Farm];

    public override string[] Hosts => ["pip", "fox"];

    const string ThePig = "🐷";

    public override Word[] Words =>
    [
        new("black", "🖤"),
        new("white", "🤍"),
        new("pink", "🩷"),
        new("grey", "🩶"),
        new("brown", "🤎"),
        new("pig", ThePig),
        new("horse", "🐴"),
        new("cow", "🐮"),
    ];

    public override Phrase[] Phrases => [("The pig is pink.", ThePig), ("I see a black cat and a white dog.", "cat and dog"), ("Is the cow brown?", "brown cow")];

    static readonly string[] names = ["black cat", "white dog", "pink pig", "grey horse", "brown cow"];

    /// <summary>Each has a picture for all that it does: "pig sits".</summary>
    static readonly string[] figures = ["black cat", "white dog", "pig", "gray horse", "brown cow"];

    /// <summary>The white dog's shadows are grey, so that nobody takes it for a purple one.</summary>
    static string Does(string who, string does) => who == "white dog" ? Dyed($"{who} {does}", Color.White) : $"{who} {does}";

    /// <summary>Only mud shows that a white dog isn't clean.</summary>
    static readonly Sprite muddyDog = Dyed("white dog sits", "#9A6A45");
}
