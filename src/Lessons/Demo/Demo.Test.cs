using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public sealed partial class Demo
{
    /// <summary>A camp test with three groups, the second of which is introduced.</summary>
    public Node test() => Test(
        Choose(words),
        Choose(sky, "Now look at the sky."),
        Choose([
            new("dog", "🐶", "", "Who says woof?"),
            new("duck", "🦆", "", "Who says quack?"),
            new("cow", "🐮", "", "Who says moo?"),
            new("sheep", "🐑", "", "Who says baa?"),
        ]));

    static Node Choose(IReadOnlyList<Word> words, string? intro = null)
    {
        var row = CardRow(words.Count);
        var part = new DemoTestTap { contentList = [.. words.Select(w => w.Question)], clipList = Spoken(words.Select(w => w.Question)), answers = [.. words.Select(w => w.Text)] };
        if (intro is not null) (part.isIntro, part.IntroContentList, part.IntroClipList) = (true, [intro], Spoken([intro]));
        for (var i = 0; i < words.Count; i++)
        {
            // The cards stand in another order than the questions.
            var word = words[(i + 1) % words.Count];
            var card = row[i];
            card.Name = word.Text;
            card.Child(1)!["Image"].Get<Picture>()!.Sprite = word.Picture;
            card.Add(new Button()).Clicked.Add(part.Choose, card);
        }
        return TestGroup(part, row);
    }
}

/// <summary>A test question that is answered by tapping the card of that name. One tap decides.</summary>
public sealed class DemoTestTap : TestPart
{
    public string[] answers = [];

    bool isOpen;

    public override void DisplayContent(int index)
    {
        foreach (var card in Node.Child(0)!.Children) card["right"].Hide();
        isOpen = true;
        base.DisplayContent(index);
    }

    public void Choose(Node card)
    {
        if (!isOpen) return;
        isOpen = false;
        if (card.Name == answers[sectionNo])
        {
            Run(ClickedRight(card));
            Run(NextStep(true, correctDelay));
        }
        else Run(ClickedWrong(card));
    }
}
