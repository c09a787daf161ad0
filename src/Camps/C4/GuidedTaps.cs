namespace Kestova.Camps;

// Things are told one by one, and then the child taps what a line names.

/// <summary>Between the telling and the first question somebody says what is to be done.</summary>
public abstract class InstructedTaps : IntroTapPart
{
    protected abstract (string Line, Clip? Clip) Guide { get; }

    /// <summary>Does the instruction silence what still sounds?</summary>
    protected virtual bool Cuts => true;

    /// <summary>Does it also come when a pointer shows how it is done?</summary>
    protected virtual bool IsForAll => true;

    // What is behind the sections, or beside them, has no turn.
    protected override Node Sections => Node.Child("places") ?? Node;

    /// <summary>Are the buttons there while it is said?</summary>
    protected virtual bool IsOpenBefore => false;

    protected override void BeginQuestions()
    {
        isStart = false;
        Begin(Instruct());
    }

    Steps Instruct()
    {
        if (IsOpenBefore) Reveal();
        if (IsForAll || !isTutorial) yield return Narrate(Guide.Line, Guide.Clip, Cuts);
        if (isTutorial) yield return Run(StartTutorial());
        Reveal();
        NextQuestion();
        yield return Wait.Frame;
    }

    void Reveal()
    {
        if (isButtonGroup) Sections.Child(introSectionCount + 1)?.Show();
    }
}
