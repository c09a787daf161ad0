namespace Kestova.Camps;

/// <summary>What was right is looked at for a while before anybody speaks of it.</summary>
public class C12_L20_V2 : CardQuizPart
{
    const float Look = 5;

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Look;
        yield return Praise(t);
        t["right"].Hide();
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>Three things go on board of each ship, in any order.</summary>
public class C12_L20_V5 : InAnyOrder;

/// <summary>Two cards are the answer, which is written under its question then.</summary>
public class C12_L20_V6 : RepliedPairs
{
    protected override void Reveal() => Node.Child("answered")?.Children.ShowOnly(questionNum);

    protected override void TellQuestion()
    {
        Node.Child("answered")?.Children.ShowOnly(-1);
        base.TellQuestion();
    }
}

/// <summary>Two words for each picture. Capitals don't matter.</summary>
public class C12_L20_V7 : WrittenSentences
{
    protected override StringComparer Compares => StringComparer.OrdinalIgnoreCase;
}

public sealed class C_btn_submit_C12_L20_V7 : HandsIn;

/// <summary>Every good that is brought to the wrong place damages the ship.</summary>
public class IntroDrag_C12_L20_V8 : TouchDragPart<Item_C12_L20_V8, Slot_C12_L20_V8>
{
    // The ship's bell rings before anybody speaks.
    const float Bell = .6f;

    public IntroDrag_C12_L20_V8() => isStrict = false;

    protected override void BeginSection()
    {
        if (sectionNo != LastSection)
        {
            base.BeginSection();
            return;
        }
        Section?.Show();
        Soon(Bell, base.BeginSection);
    }

    public override Steps ClickWrong(Node t)
    {
        this.HitShip();
        return base.ClickWrong(t);
    }
}

public class Item_C12_L20_V8 : TouchItem;
public class Slot_C12_L20_V8 : Slot;

public class C12_L20_V9 : ClosingSheet
{
    protected override int FirstEntrance => int.MaxValue;
}
