using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Things to drag to their places, on cards of one size.</summary>
    public static Node DragThem(CardDragPart part, IReadOnlyList<Card> cards, IReadOnlyList<Node> places, params IEnumerable<(string Line, string Answer)> questions)
    {
        var size = Math.Min(210, 1600f / cards.Count - 40);
        return DragThem(part, cards, [.. cards.Select(card => DragCard(card._identifier, size, size, card._sprite))], places, questions);
    }

    /// <summary>Before a drag quiz begins, a pointer carries a card to its place.</summary>
    public static Node WithDragTutorial(Node scene, string line, string answer)
    {
        var part = scene.Get<CardDragPart>()!;
        var names = answer.Split(',');
        part.isTutorial = true;
        part.problems = [Ask(line, answer), .. part.problems];
        part.firstObj = part.dragItemList[Find(part.dragItems, names[0])];
        part.secondObj = part.slotItemList[Find(part.slotItems, names[^1])];
        part.cursorObj = scene.Add(Finger());
        return scene;
    }

    /// <summary>Words to put on their pictures where the lesson is at home.</summary>
    public static Node NameThem(IReadOnlyList<Word> words, params IReadOnlyList<Node> does) => NameThem([Lesson.Here], words, does);
}
