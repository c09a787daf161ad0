using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Words to spell by tapping and typing.
public sealed partial class Demo
{
    static readonly Word[] pets =
    [
        new("cat", "🐱", "The cat drinks milk.", "It says meow. Write its name."),
        new("dog", "🐶", "The dog plays with a ball.", "It says woof. Write its name."),
        new("fish", "🐠", "The fish swims round and round.", "It can swim. Write its name."),
    ];

    /// <summary>One letter is missing.</summary>
    public Node beginnings() => On(Place.Classroom, TapTheLetter(pets, others: "ms"));

    /// <summary>The words are told first.</summary>
    public Node firstletters() => On(Place.Library, TapTheLetter(pets, told: true));

    /// <summary>All letters are missing; each falls into its place.</summary>
    public Node wholewords() => On(Place.Garden, TapTheLetter(pets, wholeWord: true));

    public Node ship() => SaveTheShip(pets);

    /// <summary>Letters to drag. The ship lies lower with each mistake.</summary>
    public Node postship() => BuildWords("✉️", "Glug! Try again!", ("cat", "🐱", "It drinks milk."), ("dog", "🐶", "It brings the ball back."));

    /// <summary>The word's card turns into its picture.</summary>
    public Node magicwords() => On(Place.Theatre, SpellAndTurn(pets));

    /// <summary>Three answers make one friend known.</summary>
    public Node newfriends() => On(Place.SchoolYard, GetToKnow(
        ("🐼", [("This is Lily. What is her name?", "Lily"), ("Lily is six years old. How old is she?", "six"), ("Lily likes bamboo. What does she like?", "bamboo")]),
        ("🦁", [("This is Leo. What is his name?", "Leo"), ("Leo is seven years old. How old is he?", "seven"), ("Leo likes football. What does he like?", "football")])));

    public Node keyboard() => On(Place.Classroom, TypeThem(pets));
}
