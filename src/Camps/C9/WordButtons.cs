namespace Kestova.Camps;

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
