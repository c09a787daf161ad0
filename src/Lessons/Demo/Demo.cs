using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>One small part for each kind of activity, to look at and to copy from.</summary>
public sealed partial class Demo : Lesson
{
    protected override string Prefix => "demo";

    static readonly Word[] words =
    [
        new("apple", "🍎", "This is an apple.", "Where is the apple?"),
        new("cat", "🐱", "The cat says meow.", "Who says meow?"),
        new("balloon", "🎈", "A red balloon flies up.", "What flies up?"),
        new("car", "🚗", "Dad drives the car.", "What does Dad drive?"),
    ];

    public Node sections() => Tell(words);
    public Node cards() => TapTheCard(words);
    public Node find() => FindThem(words, Place.Party);
    public Node quiz() => TapTheCard(words, closing: true);
}
