/*
 * Builds a lesson of card quizzes, each returned as a Node by a public method. Most draw on one of
 * two shared word tables, and the Then value given to TapAndSee chooses what becomes of the card.
 * Methods wrapped in On name a place of their own instead of relying on the farm.
 */
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Panda's farm: card quizzes in which something becomes of the card.</summary>
public sealed class FarmDemo : Lesson
{
    protected override string Prefix => "demo";
    public override Place[] Places => [Place.Farm];
    public override string[] Hosts => ["panda", "rabbit"];

    /// <summary>
    /// Four quizzes share this table, so a change shows in all of them. Each question should fit
    /// one word only: "Who says moo?" leaves just the cow.
    /// </summary>
    static readonly Word[] animals =
    [
        new("cow", "🐮", "The cow says moo.", "Who says moo?"),
        new("pig", "🐷", "The pig likes mud.", "Who likes mud?"),
        new("hen", "🐔", "The hen lays eggs.", "Who lays eggs?"),
        new("horse", "🐴", "The horse runs fast.", "Who can you ride?"),
    ];

    /// <summary>
    /// Shared by falls_in and vanishes.
    /// </summary>
    static readonly Word[] presents =
    [
        new("ball", "⚽", "I kick the ball.", "What do you kick?"),
        new("kite", "🪁", "The kite flies in the wind.", "What flies in the wind?"),
        new("book", "📕", "I read a book.", "What do you read?"),
        new("drum", "🥁", "Boom, boom! A drum!", "What goes boom, boom?"),
        new("robot", "🤖", "The robot can walk.", "What can walk by itself?"),
        new("puzzle", "🧩", "The puzzle has many pieces.", "What has many pieces?"),
    ];

    public Node flies_home() => TapAndSee(animals, Then.FliesHome);
    public Node falls_in() => On(Place.Bedroom, TapAndSee(presents, Then.FallsIn));
    public Node goes_up() => On(Place.Museum, TapAndSee(animals, Then.GoesUp));
    public Node vanishes() => On(Place.Party, TapAndSee(presents, Then.Vanishes));
    public Node turns_over() => TapAndSee(animals, Then.TurnsOver);
    public Node choose_word() => ChooseTheWord(animals);

    /// <summary>A plain card quiz under the name that scripts about letters use.</summary>
    public Node which_letter() => On(Place.Classroom, StagedIn(Staging.Gallery, () => FindSeveral(new CardletterPart(),
        [("A", "🍎"), ("B", "🐝"), ("C", "🐱"), ("D", "🐶")],
        ("What begins with D?", "D"), ("What begins with A?", "A"), ("What begins with C?", "C"), ("What begins with B?", "B"))));
}
