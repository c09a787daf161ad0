namespace Kestova.Camps;

/// <summary>Shows tiny films, one after the other.</summary>
public class C12_L21_V2 : TellsFirst;

/// <summary>Each film has answers of its own.</summary>
public class C12_L21_V2_CardQuiz : OwnAnswers;

/// <summary>Words are tapped in their order. A wrong one shakes its head, and what stands there already stays.</summary>
public class C12_L21_V4_quiz : BuiltByTaps
{
    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t["wrong"]);
        yield return 1;
    }
}

/// <summary>Eight words have flown out of the script.</summary>
public class C12_L21_V5 : WrittenSentences;

public sealed class C_Btn_Sel_C12_L21_V5 : HandsIn;

/// <summary>Three questions for each time of the day.</summary>
public class C12_L21_V6 : CardQuizPart;

/// <summary>The word that was dragged stays in its sentence while that is read out.</summary>
public class CardDragPartShowItem : DraggedWords
{
    // Its picture goes on meanwhile.
    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback) => base.CheckDroppedItem(itemIdx, slotIdx, isRight =>
    {
        if (isRight) foreach (var then in Node.AllBelow<Consequence>().Where(then => then.Node.Parent!.Shown).ToArray()) then.Node.Show();
        callback(isRight);
    });
}

/// <summary>What is said then belongs to the question, not to the card: some cards are right twice.</summary>
public class C12_L21_V9 : CardQuizPart
{
    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }
}
