using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Camp tests.
public static partial class Kit
{
    /// <summary>A group of a camp test: an activity with a question for each of its lines.</summary>
    public static Node TestGroup(TestPart part, params IEnumerable<IPiece?> with) => Later(Scene(part, with));

    /// <summary>A group that asks for each word's card.</summary>
    public static Node TestCards(IReadOnlyList<Word> words, string? intro = null)
    {
        var row = CardRow(words.Count);
        row.Add(new Shuffled());
        var part = new TestOneTapPart2 { contentList = [.. words.Select(w => w.Question)], clipList = Spoken(words.Select(w => w.Question)), _Answers = [.. words.Select(w => w.Text)] };
        if (intro is not null) (part.isIntro, part.IntroContentList, part.IntroClipList) = (true, [intro], Spoken([intro]));
        foreach (var (card, word) in row.Children.Zip(words))
        {
            card.Name = word.Text;
            card["face"].ShowFace(word.Picture, word.Text);
            card.Calls(part.OnCardClick);
        }
        return On(Lesson.Here, TestGroup(part, Board(), Host(), row));
    }

    /// <summary>A camp test, group after group.</summary>
    public static Node Test(params Node[] groups)
    {
        var content = new stTestContent { total_count = 0 };
        foreach (var group in groups)
        {
            var count = group.Get<TestPart>()!.contentList.Length;
            content.child_list.Add(new() { index = content.total_count, count = count, parent = group });
            content.total_count += count;
        }
        return new Node { With = { new TestManage { m_TestContent = content }, groups } }.Fill();
    }
}
