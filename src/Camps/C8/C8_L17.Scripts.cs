namespace Kestova.Camps;

public class C8_L17_V6 : GapTale;

public class C8_L17_V8 : PicturedDrags;

/// <summary>Its marks go when the answer counts.</summary>
public class C8_L17_V4_quiz : ChangingCards
{
    protected override void Selected(Node? mark) => mark?.Hide();
}
