/*
 * Builds one sample camp test from literal questions, handing each set to a builder in Kit that
 * returns a finished group node. The groups are made in the order written, and Test then adds up
 * their question counts, so each group's index starts where the one before it ended. Some sets are
 * split because a builder picks its part from the first entry alone: TestSentence has separate
 * calls for four, five and six words, and TestOrder for two and three taps.
 */
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public sealed partial class Demo
{
    /// <summary>
    /// TestCards takes the card's name and the expected answer from the same first text, so the two
    /// can't drift apart. The sentences are passed on only when tells is true, which the farm group
    /// leaves off.
    /// </summary>
    static readonly Word[] onFarm =
    [
        new("dog", "🐶", "The dog barks at night.", "Who says woof?"),
        new("duck", "🦆", "The duck can swim.", "Who says quack?"),
        new("cow", "🐮", "The cow gives us milk.", "Who says moo?"),
        new("sheep", "🐑", "The sheep gives us wool.", "Who says baa?"),
    ];

    /// <summary>
    /// Answers in TestOrder must spell these names exactly, with commas and no spaces. Free pairs
    /// and triples become positions counted from zero, so "two,four" gives "1,3" and
    /// "four,three,two" gives "3,2,1"; a misspelt name would give -1. Pairs in a fixed order stay
    /// as names.
    /// </summary>
    static readonly (string, Sprite)[] numbers = [("one", "1️⃣"), ("two", "2️⃣"), ("three", "3️⃣"), ("four", "4️⃣")];

    /// <summary>A camp test with every kind of question.</summary>
    public Node test() => Test(
        On(Place.Farm, TestCards(onFarm)),
        WithIntro(TestFind(sky, Place.Meadow), "Now look up at the sky."),
        TestCards(words, tells: true),
        TestOrder(numbers, anyOrder: true, ("Find one and three.", "one,three"), ("Find two and four.", "two,four")),
        TestOrder(numbers, anyOrder: false, ("Tap two, and then three.", "two,three"), ("Tap four, and then one.", "four,one")),
        TestOrder(numbers, anyOrder: false, ("Count from one to three.", "one,two,three"), ("Now count backwards from four to two.", "four,three,two")),
        On(Place.Library, TestSentence("The cat is black.", "We like red apples.")),
        On(Place.Library, TestSentence("The dog is very big.", "I can see the moon.")),
        On(Place.Library, TestSentence("My dad has a new car.")),
        TestDrag(("Put the fish into the sea.", "fish", "🐟", "sea", "🌊"), ("The bird goes into its nest.", "bird", "🐦", "nest", "🪹"), ("Put the letter into the letter box.", "letter", "✉️", "letter box", "📮")),
        On(Place.Hills, TestPairs(("Who eats what?", [("🥕", "🐰"), ("🐟", "🐱"), ("🍌", "🐵")]), ("Who needs what?", [("🩺", "👩🏻‍⚕️"), ("🍳", "👨🏻‍🍳"), ("🎨", "👩🏻‍🎨")]))),
        On(Place.Classroom, TestType([new("cat", "🐱", "", "What is this? Write the word."), new("sun", "☀️", "", "What is this? Write the word.")])),
        On(Place.LivingRoom, TestDial(new("grandma", "274-815", "Let's call Grandma.", "Hello, my dear!"), new("👨🏻‍🚒", "119", "There is a fire! Call the firefighter.", "We are on our way!"))),
        On(Place.Meadow, TestCount(("Tap all the ducks.", "🦆", 4), ("Tap all the frogs.", "🐸", 3), ("Tap all the snails.", "🐌", 2))),
        On(Place.Zoo, TestYesNo(("🐘", "Is an elephant big?", true, "Yes, it is very big."), ("🐱", "Is this a dog?", false, "No, this is a cat."))),
        On(Place.Garden, TestPaint(("frog", "🐸", "green"), ("lemon", "🍋", "yellow"), ("strawberry", "🍓", "red"))),
        TestMixed(TestCards(words[..3]), TestYesNo(("🍌", "Is a banana yellow?", true, "Yes, bananas are yellow."))));
}
