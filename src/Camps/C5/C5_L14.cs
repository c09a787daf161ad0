using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>A question with no wrong answer: whatever the child thinks of it, somebody has something to say to that. Nothing is counted.</summary>
public class C5_L14_V7 : QuizPart
{
    const float ReadsFor = 1;

    /// <summary>One picture for each question.</summary>
    public Node[] quizItemsList = [];

    /// <summary>The replies: first those to the first question, one for each button, then those to the second …</summary>
    public string[] answerContentList = [];
    public Clip?[] answerAudioList = [];

    /// <summary>Each has a child "right", which shows while it is answered.</summary>
    public Node[] btnsList = [];

    public string introContent = "";
    public Clip? introClip;

    public override IEnumerable<string> Lacks()
    {
        if (quizItemsList.Length < problems.Length) yield return "a picture in quizItemsList for each question";
        if (answerContentList.Length < problems.Length * btnsList.Length) yield return "a reply in answerContentList for each button of each question";
        foreach (var lack in base.Lacks().Concat(btnsList.Without("right"))) yield return lack;
    }

    protected override void OnStart() => Run(InitGame());

    protected Steps InitGame()
    {
        yield return 1.3f;
        if (introContent != "" || introClip is not null) yield return Narrate(introContent, introClip);
        StartQuiz();
    }

    protected override void TellQuestion()
    {
        quizItemsList.ShowOnly(questionNum);
        Narrate(Current?._questionText ?? "", Current?._questionAudio);
    }

    public void ClickItem(int itemIdx)
    {
        if (canClick) Run(ClickBtn(itemIdx));
    }

    Steps ClickBtn(int itemIdx)
    {
        Close();
        var (mine, reply) = (Round, itemIdx + questionNum * btnsList.Length);
        var (mark, clip) = (btnsList[itemIdx]["right"], answerAudioList.ElementAtOrDefault(reply));
        mark.Show();
        yield return Narrate(answerContentList[reply], clip);
        if (clip is null) yield return ReadsFor;
        mark.Hide();
        if (mine == Round) NextQuestion();
    }
}

/// <summary>Friends who have just tasted something, for cards: "tastes sour", "tastes spicy" … What it was lies beside them.</summary>
static class Tasters
{
    public static readonly (string Name, string Who, Feeling Feeling, Sprite Food)[] All =
    [
        ("yummy", "rabbit", Feeling.Yummy, "🍰"), ("sour", "fox", Feeling.Sour, "🍋"), ("salty", "mouse", Feeling.Salty, "🧂"), ("spicy", "panda", Feeling.Spicy, "🌶️"), ("yucky", "jun", Feeling.Yucky, "🧦"),
    ];

    public static Sprite Picture(string taste) => $"tastes {taste}";

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        foreach (var (name, who, feeling, food) in All)
            Sprite.Paint($"tastes {name}", 512, canvas =>
            {
                // Only the head fits into the picture.
                Actor.Paint(canvas, new(-229, 8, 741, 978), who, feeling: feeling);
                food.Paint(canvas, new(342, 342, 512, 512));
            });
    }
}

/// <summary>From its second panel on a wrong tap moves on.</summary>
public class C5_L14_V8 : C5_L02_V3
{
    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        if (QuizNum == quizIdxListForPanel.FirstOrDefault(-1)) (needRepeatQuizQuestion, needContinueWhenWrong) = (false, true);
    }
}
