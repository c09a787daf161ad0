namespace Kestova.Camps;

public class C10_L01_V9 : DraggedWords;
public class C10_L04_V9 : DraggedWords;

public class C10_L02_V9 : BuiltByTaps;
public class C10_L03_V9 : BuiltByTaps;

/// <summary>Somebody says first what is to be done. Words keep their cards, marked, and no sentence is given up.</summary>
public class C10_L03_V6 : BuiltByTaps
{
    public string firstText = "";
    public Clip? firstAudio;

    protected override Steps BeforeQuestions() => funcTutorial();

    public Steps funcTutorial()
    {
        yield return Narrate(firstText, firstAudio);
    }

    protected override void Take(Node card) => card["right"].Show();

    public override void WrongAnswer() { }
}
