/*
 * Runs a breakfast lesson in eight steps, from a story in the classroom to a round of closing
 * cards. The array words feeds V3, V5, V6 and V7, so a change to one entry shows in all four. V1,
 * V2, V4 and V8 spell out their own foods and sentences, and have to be changed by hand when a
 * word changes. Breakfast is a small helper for V1 that lets somebody walk in with food in hand.
 */
namespace Kestova.Camps;

/// <summary>Everybody brings breakfast from home, and everybody wants the others'.</summary>
public sealed class C5_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Breakfast round the world", "🥐");

    public override Place[] Places => [Place.Classroom, Place.Kitchen, Place.Restaurant, Place.Park, Place.Hills, Place.LivingRoom, Place.Kitchen, Place.Classroom];

    public override string[] Hosts => ["mei", "panda", "fox", "mum"];

    /// <summary>
    /// Built once and shared, and readonly guards only the array itself, not its entries. The order
    /// counts, because V7 takes words[1]. Each entry has a sentence that tells the fact and a
    /// question whose answer is the word.
    /// </summary>
    static readonly Word[] words =
    [
        new("pancake", "🥞", "Fox has pancakes with honey.", "What does Fox eat with honey?"),
        new("toast", "🍞", "Dad makes toast. It's warm and brown.", "What is warm and brown?"),
        new("croissant", "🥐", "A croissant looks like the moon.", "What looks like the moon?"),
        new("waffle", "🧇", "The waffle has little squares.", "What has little squares?"),
        new("porridge", "🥣", "Bear eats porridge with a spoon.", "What does Bear eat with a spoon?"),
    ];

    /// <summary>
    /// A start of 0 means that none was given: the friend then stands at x and has no way to go.
    /// Fox gets -1150 and walks 770 to -380. Because of this rule, no walk can begin at exactly 0,
    /// but it may end there, as Bear's does from 1250.
    /// </summary>
    static Node Breakfast(string who, float x, Sprite food, float from = 0) =>
        Friend(who, from == 0 ? x : from, holds: food).Walks(x);

    /// <summary>
    /// Two speakers often share one page, so delays tie a thing to its speaker: the first smile
    /// comes at 1 for Fox, the second at 3 for Panda, and the spoons after 3. On the page with the
    /// small table, the pancake's centre is at Ground + 310 and its half size is 100, so its frame
    /// ends 20 below the table top of 230.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Good morning! Today we have breakfast at school.")],
            Page(Place.Classroom, Friend("mei", 0, Pose.Cheer, 1.1f, Ground + 70), Table(0, Ground, 1000, 220, "#FFE08A"), Big("🍽️", -330, -45, 220), Big("🍽️", 330, -45, 220))),
        ([("fox", "I have pancakes."), ("panda", "And I have dumplings.")],
            Page(Place.Classroom, Breakfast("fox", -380, "🥞", -1150), Breakfast("panda", 380, "🥟", 1150))),
        ([("fox", "Mmm! What is that? Can I try one?"), ("panda", "Yes, of course. Can I try a pancake?")],
            Page(Place.Classroom, Friend("fox", -200, Pose.Point), Friend("panda", 330, holds: "🥟"), Table(-690, Ground, 330, 230, "#FFE08A"), Big("🥞", -690, Ground + 310, 200))),
        ([("fox", "Dumplings are great! I want more!"), ("panda", "Pancakes are great! I want more, too!")],
            Page(Place.Classroom, Friend("fox", -330, holds: "🥟").Gets("🥟", .6f), Friend("panda", 330, holds: "🥞"), Big("😋", -330, 330, 180).Comes(1), Big("😋", 330, 330, 180).Comes(3))),
        ([("bear", "And who tries my porridge?"), ("fox", "We do! Where are the spoons?")],
            Page(Place.Classroom, Friend("fox", -560, Pose.Cheer), Friend("panda", 600, Pose.Cheer), Breakfast("bear", 0, "🥣", 1250), Big("🥄", -330, 230, 170).Comes(3.2f), Big("🥄", 330, 230, 170).Comes(3.5f))),
        ([("mei", "It's nine o'clock! Lessons begin."), ("fox", "I can't get up. I'm too full!")],
            Page(Place.Classroom, Friend("mei", -600, Pose.Point), Clock(9, 0, -200, 250, 330), Friend("fox", 150, Pose.Sleep), Flat("stool", 720, -259, 340, 172, "#F47F6E", 40), Friend("panda", 720, Pose.Sit))));

    /// <summary>
    /// The foods come in the order of words, each with its name first and then with somebody who
    /// eats it.
    /// </summary>
    public Node V2() => ShowRound("panda",
        ("🥞", ["This is a pancake.", "Fox has pancakes for breakfast."]),
        ("🍞", ["This is toast.", "Dad has toast for breakfast."]),
        ("🥐", ["This is a croissant.", "Grandma has croissants for breakfast."]),
        ("🧇", ["This is a waffle.", "Jun has waffles for breakfast."]),
        ("🥣", ["And this is porridge.", "Bear has three bowls of porridge!"]));

    public Node V3() => TellAndAsk(words);

    /// <summary>
    /// Each answer must be spelled like one of the three choices. Noodles is not in words, so the
    /// choices have a list of their own, and toast is there only as a wrong one.
    /// </summary>
    public Node V4() => TalkAndAsk(
        [
            ("mei", "What do you have for breakfast, Grandpa?", "🍽️"), ("grandpa", "I have noodles. And you?", "🍜"),
            ("mei", "I have a waffle with strawberries.", "🧇"), ("grandpa", "A waffle? It looks like a window!", "🪟"),
            ("mei", "Then I eat a window every day.", "😂"),
        ],
        [("noodles", "🍜"), ("waffle", "🧇"), ("toast", "🍞")],
        ("What does Grandpa have for breakfast?", "noodles", "Yes! He has noodles."),
        ("And what does Mei have?", "waffle", "Yes! She has a waffle with strawberries."));

    public Node V5() => NameThem(words);

    public Node V6() => Shadows(words, quick: true);

    /// <summary>
    /// This is toast, which has no e in it.
    /// </summary>
    public Node V7() => Spell(words[1], "e");

    /// <summary>
    /// Eight cards serve ten questions, so porridge, waffle and toast are asked for twice, and the
    /// egg is no answer at all. The second text of a question must match a card's name letter for
    /// letter: "dumpling", though the sentence says "them".
    /// </summary>
    public Node V8() => ClosingCards(
        [("pancake", "🥞"), ("toast", "🍞"), ("croissant", "🥐"), ("waffle", "🧇"), ("porridge", "🥣"), ("noodles", "🍜"), ("dumpling", "🥟"), ("egg", "🥚")],
        ("Fox has pancakes for breakfast. Find the pancakes.", "pancake"), ("It looks like the moon. What is it?", "croissant"), ("It has little squares. What is it?", "waffle"), ("Let's have some porridge!", "porridge"), ("Find the toast.", "toast"),
        ("Grandpa has noodles for breakfast.", "noodles"), ("Panda brings them from home. What are they?", "dumpling"), ("Bear eats it with a spoon. What is it?", "porridge"), ("Let's have waffles!", "waffle"), ("It's bread, and it's warm and brown.", "toast"));
}
