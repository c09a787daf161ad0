using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Questions are spoken, and their answers are built from words.</summary>
public class C11_L24_V6 : SentenceInPlaces
{
    protected override void Ask() => PlayContent(sectionNo);

    public override void PlayContent(int order)
    {
        if (order < descriptionCount) base.PlayContent(order);
        else if (problems.ElementAtOrDefault(order - descriptionCount) is { } question) Narrate(question._questionText, question._questionAudio);
    }
}

/// <summary>Each question has something of its own to look at.</summary>
public class C11_L24_V7 : IntroInputPart
{
    public override void NextQuestion()
    {
        Node.Child(contentList.Length + questionNum)?.Hide();
        questionNum++;
        sectionNo = contentList.Length + questionNum;
        if (Asked is null) return;
        Section?.Show();
        this.AsksAnew();
    }
}

/// <summary>A picture goes on as soon as its word is written.</summary>
public sealed class GoesOnOnceTyped : Component
{
    public IntroInputPart? part;

    protected override void OnFrame()
    {
        if (part?.Questionproblems.ElementAtOrDefault(part.questionNum) is not { } question || !question._answer.Equals(part.inputText, StringComparison.OrdinalIgnoreCase)) return;
        foreach (var then in Node.AllBelow<Consequence>().Where(then => !then.Node.Active).ToArray()) then.Node.Show();
    }
}
