namespace Kestova.Camps;

/// <summary>Find all fruit of a kind. Every tap breaks off what is being said.</summary>
public class C2_L05_V3 : MultiSelectPart
{
    /// <summary>Who wants the fruit of each question.</summary>
    public Node[] hungry = [];

    /// <summary>Where what is found flies to.</summary>
    public Node? mouth;

    Vector2[]? places;

    protected override void TellQuestion()
    {
        hungry.ShowOnly(questionNum);
        base.TellQuestion();
        Run(Mix());
        // What nobody has eaten yet lies there again.
        foreach (var item in itemlist.Where(i => !i["right"].Active))
        {
            item["fruit"].Position = default;
            item["fruit"].Show();
        }
    }

    // Everybody finds the fruit in other places.
    Steps Mix()
    {
        // These steps mix all kinds.
        int[] steps = [1, 3, 5, 11, 13, 15];
        places ??= [.. itemlist.Select(i => i.Position)];
        var question = questionNum;
        // The last one is still on its way to a mouth.
        if (question > 0) yield return .6f;
        foreach (var (i, item) in itemlist.Index()) item.MoveTo(places[(i * steps[question % steps.Length] + 3 * question) % places.Length], .4f).Ease(Ease.InOut);
    }

    Steps Eat(Node item, Node friend)
    {
        var (fruit, eater) = (item["fruit"], friend.Below<Actor>()!);
        (eater.Pose, eater.Feeling) = (Pose.Cheer, Feeling.Yummy);
        yield return fruit.MoveTo(mouth!, .5f);
        fruit.Hide();
        // It grows again, so that nobody knows the last ones by what is left.
        while (Current?._answer == item.Name) yield return .5f;
        yield return 1.5f;
        if (Current is null) yield break;
        fruit.Position = default;
        fruit.Show();
        item["right"].Hide();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        // What is found counts once.
        if (!isStart || Current is not { } question || card.Node["right"].Active) return;
        _audioSource.Stop();
        if (question._answer != card._identifier)
        {
            Player.ShowDescText("");
            Run(ClickWrong(card.Node));
            return;
        }
        Player.PlayRightClickClip();
        Run(ClickedRight(card.Node));
        Run(Eat(card.Node, hungry[questionNum]));
        if (!IsLastCard(card._identifier)) return;
        Player.ShowDescText("");
        NextQuestion();
    }
}
