namespace Kestova.Camps;

/// <summary>Chooses something by its number; the script judges it and shows its own signs.</summary>
public sealed class C9_L01_V2_S2 : Component
{
    public int idx;

    protected override void OnStart() => Node.Need<Button>().Clicked.Add(TaskOnClick);

    public void TaskOnClick()
    {
        if (World.Find<C2_Level>() is not { } part) return;
        part.sel_Idx = idx;
        part.OnClick_Sel_Btn();
    }
}

/// <summary>A script that hears which written word was tapped.</summary>
public interface IHearsWords
{
    void OnClickItem(Node item, string str);
}

/// <summary>Hands its written word, the child "text", to the script.</summary>
public abstract class WordButton : Component
{
    protected override void OnStart() => Node.Need<Button>().Clicked.Add(TaskOnClick);

    public void TaskOnClick() => World.Find<IHearsWords>()?.OnClickItem(Node, Node["text"].Get<Label>()!.Text);
}

public sealed class C9_L06_V7_Btn : WordButton;
public sealed class C9_L13_V9_Btn : WordButton;
