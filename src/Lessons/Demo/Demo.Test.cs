using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public sealed partial class Demo
{
    /// <summary>A camp test with three groups, the second of which is introduced.</summary>
    public Node test() => Test(
        TestCards(words),
        TestCards(sky, "Now look at the sky."),
        TestCards([
            new("dog", "🐶", "", "Who says woof?"),
            new("duck", "🦆", "", "Who says quack?"),
            new("cow", "🐮", "", "Who says moo?"),
            new("sheep", "🐑", "", "Who says baa?"),
        ]));
}
