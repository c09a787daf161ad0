namespace Kestova.Camps;

/// <summary>Whatever is brought stands there in another look.</summary>
public class C5_L22_V4 : LookThenDrag
{
    public List<Node?> DraggedItemsList = [];

    protected override void ShowRight() => DraggedItemsList.ElementAtOrDefault(QuizNum)?.Show();
}

public class C5_L22_V6 : C5_L01_V6
{
    protected override (float Tablet, float High, float Low) TextSizes => (36, 28, 20);
}
