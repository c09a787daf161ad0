namespace Kestova.Camps;

/// <summary>Whatever is brought stands there in another look.</summary>
public class C5_L22_V4 : C5_L17_V8
{
    public List<Node?> DraggedItemsList = [];

    protected override void ShowRight() => DraggedItemsList.ElementAtOrDefault(QuizNum)?.Show();
}
