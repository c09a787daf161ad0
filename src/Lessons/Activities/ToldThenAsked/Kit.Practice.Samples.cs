using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    // The friend who asks, and a card for each word.
    static Node Answers(IReadOnlyList<Word> words, Action<Node> tapped, Staging? at = null)
    {
        var answers = StageFor(words, at);
        foreach (var (card, word) in answers.Cards.Zip(words)) Named(word.Text, card).Calls(tapped);
        return Later(Group("answers", 0, 0, World.Width, World.Height, answers.Scenery, Host(), Group("cards", 0, 0, 0, 0, answers.Cards)));
    }

    /// <summary>A page for each word, and then its question, answered on cards. A pointer may answer the first one.</summary>
    public static Node Practise(IReadOnlyList<Word> words, bool tutorial = false)
    {
        Word[] asked = [.. Mixed(words, words.Count)];
        var part = Script(new IntroNextTapPart { introSectionCount = words.Count - 1, answerList = Texts(asked), rightAudio = "fx:right", isTutorial = tutorial });
        Tell(part, [.. words.Select(w => w.Sentence), .. Questions(asked)]);
        var answers = Answers(words, part.buttonCallBack);
        if (tutorial) (part.tutorial_target, part.cursorObj) = (answers["cards"][asked[0].Text], answers.Add(Finger()));
        return On(Lesson.Here, Scene(part, [.. words.Select(TellPage), answers]));
    }

    /// <summary>
    /// A page for each word. Then all things stand about in the landscape, and two or three belong to each answer: <c>("Bear wants bread and honey.", "bread,honey")</c>.
    /// They may be touched in any order, unless it matters.
    /// </summary>
    public static Node FindTogether(IReadOnlyList<Word> words, bool inOrder, params (string Line, string Answer)[] questions)
    {
        var part = inOrder ? Script(new IntroNextThreeTap { rightAudio = "fx:right" }) : Script(new IntroNextTwoTap());
        part.introSectionCount = words.Count - 1;
        part.answerList = [.. questions.Select(q => q.Answer)];
        Tell(part, [.. words.Select(w => w.Sentence), .. questions.Select(q => q.Line)]);
        var pages = words.Select(TellPage).ToArray();
        foreach (var page in pages[1..]) page.Hide();
        return On(Lesson.Here, Scene(part,
            part.introTrans = Group("sections", 0, 0, World.Width, World.Height, pages),
            part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height, Group("things", 0, 0, World.Width, World.Height, Things(words, part.buttonCallBack))))));
    }
}
