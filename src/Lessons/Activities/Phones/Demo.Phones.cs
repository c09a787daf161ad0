using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Telephones.
public sealed partial class Demo
{
    /// <summary>Each key is right or wrong at once.</summary>
    public Node calls() => On(Place.LivingRoom, CallThem(
        new("grandma", "555-1234", "Let's call Grandma. What is her number?", "Hello, my dear! I am baking a cake."),
        new("bear", "555-8080", "Who likes cake? Call Bear!", "Cake? I am coming!"),
        new("mouse", "555-2764", "Call little Mouse, too.", "Hee hee! I am bringing the cheese.")));

    /// <summary>The whole number counts, and the others answer as well.</summary>
    public Node help() => On(Place.Street, CallThem(
        new("👨🏻‍🚒", "119", "Oh no, a fire! Call the firefighter.", "We are coming with our big red truck!", "🔥", "This is the firefighter. There is no fire!"),
        new("👩🏻‍⚕️", "120", "Ouch! Who helps us when we are hurt? Call the doctor.", "I am coming with my bag.", "🤕", "This is the doctor. Are you ill? No?"),
        new("👮🏻", "110", "Somebody took my bike! Call the police officer.", "Don't worry. We will find your bike.", "🚲", "This is the police. Who do you want to call?")));
}
