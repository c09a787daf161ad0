/*
 * Compares the typed fields of a question with that question's stretch of one flat answer list.
 * DisplayContent empties the fields, then SubmitButtonClick counts the matches: a full count leads
 * through the inherited Succeed to the reset and the next step, and a lower one is handled as
 * wrong. Expects finds the answer of a single field in the same stretch, so the index arithmetic
 * in both must change together.
 */
namespace Kestova.Lessons;

/// <summary>A camp-test question to which the answer is typed. Whatever contains the expected words is right.</summary>
public class TestInputPart : TestMarkPart
{
    public InputField[] _Inputs = [];

    /// <summary>So many fields belong to a question, and so many answers, one question after the other.</summary>
    public string[] _Answers = [];
    public int trueMaxCount;

    [NotStored] public int answerCnt;
    public Node? firstObj;
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    /// <summary>Carries the wrong sign.</summary>
    public Node? submitButton;

    /// <summary>
    /// With two fields to a question, the second field of question 1 reads _Answers[2 * 1 + 1];
    /// past the end the result is null.
    /// </summary>
    protected internal override string? Expects(InputField field) => _Answers.ElementAtOrDefault(trueMaxCount * sectionNo + Array.IndexOf(_Inputs, field));

    public override IEnumerable<string> Lacks()
    {
        if (submitButton is null) yield return "a submitButton";
        if (_Inputs.Length < trueMaxCount) yield return $"{trueMaxCount} fields";
        if (_Answers.Length < contentList.Length * trueMaxCount) yield return $"{trueMaxCount} answers to each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void DisplayContent(int index)
    {
        foreach (var field in _Inputs.Take(trueMaxCount)) field.Text = "";
        base.DisplayContent(index);
    }

    public virtual void SubmitButtonClick()
    {
        if (!IsOpen) return;
        var expected = _Answers.Skip(trueMaxCount * sectionNo).Take(trueMaxCount);
        // Zip stops at the shorter list, so a missing field or answer keeps the count below
        // trueMaxCount. "A red ball" matches "Red".
        answerCnt = _Inputs.Zip(expected).Count(pair => pair.First.Text.Contains(pair.Second, StringComparison.OrdinalIgnoreCase));
        if (answerCnt < trueMaxCount)
        {
            Run(submitButton is null ? NextStep(false, wrongDelay) : ClickedWrong(submitButton));
            return;
        }
        Run(ClickedRight(submitButton));
        Succeed();
    }

    public override Steps ClickedRight(Node? t)
    {
        if (_isRightSound) Player.PlayRightClickClip();
        yield return Wait.Frame;
    }

    public override Steps ResetQuestion(float _delay)
    {
        yield return _delay;
        Release(firstObj);
    }

    public virtual Steps DisplayContent2(int index) => Comment(contentList2, clipList2, index);
}
