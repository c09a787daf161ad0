/*
 * Puts one small sample scene on a stage per method: a Kit builder gets words, written in place or
 * taken from shared lists, and On sets its scene into a Place. How a game then runs is decided by
 * the script that the builder attaches.
 */
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Counting, and games with cards.
public sealed partial class Demo
{
    public Node how_many() => On(Place.Farm, HowMany(false, ("🐄", 2, "cows"), ("🦆", 3, "ducks"), ("🐔", 5, "hens")));

    public Node count_aloud() => On(Place.UnderSea, HowMany(true, ("🐠", 4, "fish"), ("🐢", 2, "turtles"), ("🦀", 3, "crabs")));

    public Node count_along() => On(Place.Meadow, CountAlong(10, 2,
        ("🐇", "Hop! Two, four, six, eight, ten.", "2,4,6,8,10"),
        ("🐸", "Jump! One, three, five, seven, nine.", "1,3,5,7,9"),
        ("🐇", "The rabbit hops on two, four and six. Touch them!", "2,4,6"),
        ("🐸", "The frog jumps on one, three and five. Touch them!", "1,3,5")));

    public Node turn_them() => On(Place.Night, StagedIn(Staging.Lanterns, () => TurnThem(nightAnimals)));

    /// <summary>
    /// The last text of a word is asked once both letters are told, and the word's name is the
    /// answer.
    /// </summary>
    public Node words_of() => On(Place.Library, WordsOf(
        ("B", [new("ball", "⚽", "", "What do we kick?"), new("bear", "🐻", "", "Who likes honey?"), new("banana", "🍌", "", "What is long and yellow?")]),
        ("S", [new("sun", "☀️", "", "What is hot and bright?"), new("snail", "🐌", "", "Who is very slow?"), new("star", "⭐", "", "What twinkles at night?")])));

    public Node sentence() => On(Place.Kitchen, BuildSentences(false, ("I like milk.", "🥛"), ("I like bread.", "🍞"), ("Mice like cheese.", "🧀")));

    public Node growing() => On(Place.Park, BuildSentences(true, ("The dog can run.", "🐕"), ("The bird can sing.", "🐦"), ("The frog can jump.", "🐸")));

    /// <summary>
    /// Four words make eight cards, which Memory lays in four columns and two rows.
    /// </summary>
    public Node memory() => On(Place.Room, Memory(picnicFood[..4]));

    public Node memory_told() => On(Place.Beach, Memory(seaside[..3], told: true));

    public Node memory_rows() => On(Place.Playground, MatchThem(playthings, hidden: true));

    public Node match() => On(Place.Theatre, MatchThem(instruments));

    /// <summary>
    /// Duel draws its table for five columns and three rows, so these lists together should come to
    /// fifteen words.
    /// </summary>
    public Node duel() => On(Place.CampSite, Duel([.. playthings, .. instruments, .. seaside, .. nightAnimals]));
}
