namespace Kestova.Camps;

/// <summary>Keeps its marks.</summary>
public class C6_L09_V3_quiz : ChangingCards;

/// <summary>Marks and mistakes only pulse, without a sound.</summary>
public class C6_L11_V3_quiz : ChangingCards
{
    protected override void Select(Node? mark) => mark.Pulse();

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);
}

/// <summary>Takes its marks away as soon as the answer counts.</summary>
public class C6_L14_V3_quiz : ChangingCards
{
    protected override void Selected(Node? mark) => mark?.Hide();
}

public class C6_L15_V3_quiz : C6_L11_V3_quiz;
