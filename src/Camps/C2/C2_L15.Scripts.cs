namespace Kestova.Camps;

/// <summary>After each line its page is heard: the rain, the wind …</summary>
public class C2_L15_V1 : IntroPart
{
    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        var line = problems.Length > 0 ? problems.ElementAtOrDefault(order)?._questionAudio : clipList.ElementAtOrDefault(order);
        // What was begun for the page before is broken off.
        Begin(ProcessAudio(line, order));
    }

    Steps ProcessAudio(Clip? line, int order)
    {
        if (line is null) yield break;
        yield return line;
        Node.Child(order)?.Get<Speaker>()?.Play();
    }
}

/// <summary>The weather in the window changes with every answer.</summary>
public class C2_L15_V5 : PicturedQuiz;

/// <summary>The same as at the window, and the first answer is shown: "You are right!"</summary>
public class C2_L15_V7 : PicturedQuiz
{
    public Clip? you_are_right;

    /// <summary>Puts on what is right, over all that it has on. Only in shorts nobody needs a coat.</summary>
    public Node? owl;

    void PutOn(string thing)
    {
        var actor = owl!.Get<Actor>()!;
        if (thing == "shorts") (actor.Clothes, actor.Wears) = (Clothes.None, null);
        if (thing == "umbrella") actor.Pose = Pose.Shelter;
        else actor.PutOn(thing);
    }

    public override Steps ClickedRight(Node t)
    {
        PutOn(Current!._answer);
        return base.ClickedRight(t);
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        if (isTutorial)
        {
            PutOn(Current!._answer);
            yield return Narrate("You are right!", you_are_right, cut: false);
            firstObj?.Child("right")?.Hide();
            firstObj = null;
            ShowPicture(questionNum + 1);
        }
        Run(base.EndTutorial());
    }
}

/// <summary>A land shows something to the bird, until that is in another one.</summary>
public sealed class OnlyWhereItIs : Component
{
    protected override void OnShown()
    {
        var land = Node.Parent!;
        foreach (var other in land.Parent!.Children.Where(other => other != land)) other.Child("right")?.Hide();
    }
}
