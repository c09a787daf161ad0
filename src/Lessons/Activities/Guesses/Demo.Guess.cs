/*
 * Sets up a lesson of small games, one public method for each scene, by handing words, sounds and
 * numbers to shared builders that make the nodes. The methods don't call each other and keep no
 * state; what they share are the read-only word tables, of which one serves two games. Some scenes
 * are put on a place with On, while the torch search is given its place directly.
 */
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Owl's games: guess, count, search, and be quick or careful.</summary>
public sealed class OwlDemo : Lesson
{
    protected override string Prefix => "demo";
    public override Place[] Places => [Place.Forest];
    public override string[] Hosts => ["owl", "fox"];

    /// <summary>
    /// The last text of each is a riddle that must not name its answer, unlike the tables below,
    /// where it says what to find or tap.
    /// </summary>
    static readonly Word[] wild =
    [
        new("elephant", "🐘", "It is an elephant!", "I am big and grey. I have a long nose. Who am I?"),
        new("frog", "🐸", "It is a frog!", "I am green. I jump into the water. Who am I?"),
        new("snail", "🐌", "It is a snail!", "I am very slow. My house is on my back. Who am I?"),
        new("bee", "🐝", "It is a bee!", "I fly from flower to flower. I make honey. Who am I?"),
    ];

    static readonly Word[] night =
    [
        new("hedgehog", "🦔", "Here is the hedgehog!", "Find the hedgehog."),
        new("bat", "🦇", "Here is the bat!", "Find the bat."),
        new("fox", "🦊", "Here is the fox!", "Find the fox."),
        new("mushroom", "🍄", "Here is the mushroom!", "Find the mushroom."),
        new("rabbit", "🐰", "Here is the rabbit!", "Find the rabbit."),
    ];

    static readonly Word[] sea =
    [
        new("crab", "🦀", "", "Tap the crab."),
        new("octopus", "🐙", "", "Tap the octopus."),
        new("shell", "🐚", "", "Tap the shell."),
    ];

    public Node who_am_i() => On(Place.Jungle, GuessIt(wild));

    public Node listen() => On(Place.LivingRoom, HearAndGuess(
        ("drum", "🥁", "fx:drumroll"),
        ("bell", "🔔", "tune@bell:C6:0.6 C6:0.6 C6:0.6"),
        ("balloon", "🎈", "fx:pop"),
        ("ball", "🏀", "fx:bounce")));

    public Node touch_count() => On(Place.River, TouchAndCount(("duck", "🦆", 5), ("frog", "🐸", 3), ("fish", "🐟", 4)));

    public Node torch() => SearchWithTorch(night, Place.Forest);

    /// <summary>
    /// Each letter stands just once in its word, as 'a' in "cat", so there is no doubt which place
    /// is meant.
    /// </summary>
    public Node missing_letter() => On(Place.Classroom, MissingLetter(("cat", "🐱", 'a'), ("dog", "🐶", 'o'), ("pig", "🐷", 'i'), ("hen", "🐔", 'e'), ("bus", "🚌", 'u')));

    public Node stop_the_clock() => StopTheClock("314", "265", "798");

    public Node sleeping_sun() => Careful(sea);

    /// <summary>
    /// Same words as in the scene before; only the number of misses is set here, to none.
    /// </summary>
    public Node boat() => Careful(sea, misses: 0);
}
