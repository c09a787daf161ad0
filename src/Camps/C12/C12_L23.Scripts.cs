namespace Kestova.Camps;

public class C12_L23_V1 : IntroModel;

/// <summary>True or false?</summary>
public class C12_L23_V2 : OwnAnswers;

public class C12_L23_V3 : OwnAnswers;

/// <summary>The race runs by itself.</summary>
public class C12_L23_V4 : IntroGroup;

/// <summary>Three animals to a group, in any order.</summary>
public class C12_L23_V5 : InAnyOrder;

/// <summary>Two words for each picture.</summary>
public class C12_L23_V6 : WrittenSentences;

public sealed class C_Btn_Sel_C12_L23_V6 : HandsIn;

/// <summary>The right word is written into its sentence.</summary>
public class C12_L23_V7 : GapCards;

/// <summary>Riddles. Every mistake damages the ship, and every right answer mends it.</summary>
public class C12_L23_V8 : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Node.Below<FragileShip>()?.Mend();
        return base.ClickedRight(t);
    }

    public override Steps ClickWrong(Node t)
    {
        this.HitShip();
        return base.ClickWrong(t);
    }
}

public class C12_L23_V9 : ClosingSheet;
