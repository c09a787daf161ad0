namespace Kestova.Lessons;

/// <summary>What a friend's whole face shows.</summary>
public enum Feeling
{
    /// <summary>Nothing of its own: friendly, or what belongs to the deed.</summary>
    None,
    Laughs, Cries,

    // What food does.
    Yummy, Sour, Salty, Spicy, Yucky,

    Friendly, Happy, Proud, Sad, Angry, Scared, Surprised, Tired, Bored, Shy, Worried, Sick, Hungry,

    // What belongs to a deed.
    Effort, Content, Chews, Drinks, Sneezes, Shouts, Sings, Asleep,
}
