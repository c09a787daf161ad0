namespace Kestova.Camps;

/// <summary>
/// Questions that are answered by tapping things, which are called like their answers and flash their child "clicked". A mistake costs nothing.
/// "Content" shows at first, and "Question" with the first question; both are optional.
/// </summary>
public abstract class ClickedAnswers : IntroPart
{
    /// <summary>Do taps count now?</summary>
    public bool isCanClick;

    /// <summary>Waits a little longer before it begins.</summary>
    public bool isTutorial;

    Node? pressed;

    /// <summary>A frame for a thing of this size, which says no more than that it was tapped.</summary>
    public static Node Pressed(float width, float height) => Later("clicked", Group("", 0, 0, width + 16, height + 16,
        new Shape { Color = Color.Clear, Radius = 50, Border = 12, BorderColor = Color.Blue, Touchable = false }));

    protected abstract string Answer { get; }

    /// <summary>How long a tapped thing flashes.</summary>
    protected virtual float Flash(bool isRight) => .2f;

    /// <summary>Does a tap silence who speaks?</summary>
    protected virtual bool Interrupts => false;

    /// <summary>May the child try on while a mistake is answered?</summary>
    protected virtual bool StaysOpen => false;

    protected override void OnStart()
    {
        Node.Child("Question")?.Hide();
        Node.Child("Content")?.Show();
        sectionNo = 0;
        Run(isTutorial ? StartTutorial() : EndTutorial());
    }

    // No buttons come: it runs from its beginning to its end.
    protected override void OnFrame() { }

    public virtual Steps StartTutorial()
    {
        yield return .5f;
        Run(EndTutorial());
    }

    public virtual Steps EndTutorial()
    {
        yield return .5f;
        Node.Child("Question")?.Show();
        PlayContent(0);
    }

    public override void PlayContent(int order) => Begin(IPlayContent(order));

    /// <summary>Asks a question.</summary>
    protected abstract Steps IPlayContent(int order);

    protected abstract Steps Praise(Node t);
    protected abstract Steps Hint(Node t);

    public virtual void buttonCallBack(Node t)
    {
        Log.Info(t.Name);
        if (!isCanClick) return;
        pressed?.Child("clicked")?.Hide();
        pressed = t;
        t.Child("clicked")?.Show();
        if (Interrupts) _audioSource.Stop();
        Begin(t.Name == Answer ? ClickRight(t) : ClickWrong(t));
    }

    public virtual Steps ClickRight(Node t)
    {
        isCanClick = false;
        yield return Flash(isRight: true);
        t.Child("clicked")?.Hide();
        yield return Run(Praise(t));
        if (++sectionNo < SectionCount)
        {
            PlayContent(sectionNo);
            yield break;
        }
        Node.Child("Question")?.Hide();
        Node.Child("Content")?.Hide();
        EndPart();
    }

    public virtual Steps ClickWrong(Node t)
    {
        isCanClick = StaysOpen;
        yield return Flash(isRight: false);
        t.Child("clicked")?.Hide();
        yield return Run(Hint(t));
        isCanClick = true;
    }
}
