namespace Kestova.Camps;

/// <summary>The quiz moves on after every fourth question. Its first children are the places, whose cards have lines of their own.</summary>
public class C10_L19_V3 : CardQuizPart
{
    const int Each = 4;

    protected override void TellQuestion()
    {
        Node.Children.Take((problems.Length + Each - 1) / Each).ShowOnly(questionNum / Each);
        base.TellQuestion();
    }
}

/// <summary>In two of its scenes something changes line by line, "looks": one thing turns round, and another one is eaten up, with time to chew.</summary>
public class C10_L19_V6 : IntroModel
{
    const int Eating = 4;
    const float Chewing = 3;

    public override Steps ShowContent(int order)
    {
        var looks = Section!.Child("looks");
        yield return Run(Narrate(frames[order].contentList,
            frames[order].clipList,
            gap: order == Eating ? Chewing : 0,
            each: line => looks?.Children.ShowOnly(line)));
        if (isAutoLoad) Next();
        else Buttons(true);
    }

    public override void FinishPart() => this.ShrinkAway();
}

public class C10_L19_V51 : IntroGroup;
