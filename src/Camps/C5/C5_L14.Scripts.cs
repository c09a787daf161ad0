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
        ("yummy", "rabbit", Feeling.Yummy, "🍰"),
        ("sour", "fox", Feeling.Sour, "🍋"),
        ("salty", "mouse", Feeling.Salty, "🧂"),
        ("spicy", "panda", Feeling.Spicy, "🌶️"),
        ("yucky", "jun", Feeling.Yucky, "🧦"),
    ];

    public static Sprite Picture(string taste) => $"tastes {taste}";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("salt jar", 512, () => Group("", 0, 0, 512, 512,
            Box(0, -40, 340, 400, 70, Color.White, "#D5E0EE"),
            Box(0, 190, 300, 90, 30, "#5FA8E8", "#3B7FC4"),
            Box(0, -40, 340, 150, 0, "#5FA8E8"),
            Text("SALT", 118, 0, -36, 340, 150, Color.White, weight: 800)));
        Sprite.Paint("glass of water", 512, () => Group("", 0, 0, 512, 512,
            Cut("M -122 -190 L 122 -190 L 96 210 L -96 210 Z", 26, "#F2FBFF", "#D6EEFF"),
            Cut("M -106 -80 L 106 -80 L 88 200 L -88 200 Z", 20, "#7CCBFA", "#3D9BE8"),
            Oval(0, 82, 220, 44, "#B9E6FF"),
            Box(-74, 0, 18, 230, 9, "#FFFFFFB0")));
        foreach (var (name, who, feeling, food) in All.Append(("sweet", "bear", Feeling.Sings, "🍯")))
            Views.Bust($"tastes {name}", "#FFE9B8", "#FFF8E2", who, feeling, food);
    }
}

/// <summary>From its second panel on a wrong tap moves on. At each question everything stands somewhere else.</summary>
public class C5_L14_V8 : LookThenTap
{
    int asked = -1;

    protected override float Rest => 1.4f;

    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        if (QuizNum == quizIdxListForPanel.FirstOrDefault(-1)) (needRepeatQuizQuestion, needContinueWhenWrong) = (false, true);
        if (asked == QuizNum) return;
        asked = QuizNum;
        var half = btnsList.Length / 2;
        var here = QuizNum < half ? btnsList[..half] : btnsList[half..];
        var places = Array.ConvertAll(here, thing => thing.Position);
        World.Random.Shuffle(places);
        foreach (var (thing, place) in here.Zip(places))
        {
            thing.Position = place;
            // What comes of it fills the stage from anywhere.
            thing["right"].Child("then")?.Position = -place;
        }
    }
}
