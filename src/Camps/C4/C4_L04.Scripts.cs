namespace Kestova.Camps;

/// <summary>Somebody walks from place to place while the first lines are told. In the quiz each card fills its place.</summary>
public class C4_L04_V2 : CardDragPart
{
    /// <summary>The last question that is only told.</summary>
    public int introEndNum;

    public Node? henry, initPos;

    /// <summary>A place for each of them.</summary>
    public Node[] t_targets = [];

    public C4_L04_V2() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    protected override bool HasPointer => false;

    public override Steps StartTutorial()
    {
        for (var i = 0; i <= introEndNum; i++)
        {
            yield return 1;
            var (question, place) = (problems[questionNum], t_targets[i]);
            henry!.MoveTo(place, question._questionAudio?.Length ?? 0).Then(() => henry.MoveUnder(place, keepPlace: true));
            yield return Narrate(question._questionText, question._questionAudio);
            questionNum++;
        }
        yield return 1;
        henry!.GoTo(initPos, 1);
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        Run(Init());
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum--;
        NextQuestion();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dragt.Show();
        dragt.Child("right")?.Show();
        dragt.FillSlot(dropt["hands"]);
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>From the sixth question on it plays somewhere else.</summary>
public class C4_L04_V3 : CardDragPart
{
    public Node? sc_1, sc_2;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(sc_1, sc_2, questionNum >= 5);
        base.TellQuestion();
    }
}

/// <summary>Numbers to count; a section without any puts out those of the last one.</summary>
public class C4_L04_V4 : IntroCountNumPart
{
    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (problems.ElementAtOrDefault(order)?._answer == "") ClearRight();
    }
}

public class C4_L04_V7_bullet : NumberBullet;

public class C4_L04_V7_enemy : NumberEnemy;

public class C4_L04_V7 : NumberGame
{
    protected override string[] txts => ["12", "23", "29", "31", "33", "44", "45", "47", "48"];
    protected override string[] aimtxt => ["Twelve", "Twenty-three", "Twenty-nine", "Thirty-one", "Thirty-three", "Forty-four", "Forty-five", "Forty-seven", "Forty-eight"];
}

/// <summary>A letter flies to each house that was found, and light comes on there. From the sixth question on there are other houses.</summary>
public class C4_L04_V8 : TwoTapPart
{
    public Node? obj_1, obj_2, postman;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(obj_1, obj_2, questionNum >= 5);
        base.TellQuestion();
    }

    protected override void Find(CardIdentifier card)
    {
        if (card.Node["right"] is { Active: false }) Run(Post(card.Node));
        base.Find(card);
    }

    Steps Post(Node house)
    {
        var letter = Node.Add(Pic(C4_L04.TheLetter, 0, 0, 240));
        letter.WorldPosition = postman!.Middle;
        yield return letter.JumpTo(house.Middle, .5f, to: .6f);
        letter.Destroy();
        house["light"].Show();
    }
}

/// <summary>Three houses of a street are near, from the one with which each question begins. One neighbour after the other looks out.</summary>
public sealed class NextDoors : OnEachQuestion<QuizPart>
{
    public float[] Places = [];
    public int[] First = [];

    protected override void SetOut(QuizPart quiz, int asked)
    {
        foreach (var (i, house) in Node.Children.Index())
        {
            var place = i - First[asked];
            house.Active = place >= 0 && place < Places.Length;
            if (house.Active) house.Position = new(Places[place], 0);
            house["looks out"].Active = asked >= i;
        }
    }
}

/// <summary>After every third number a <see cref="NumberGame"/> goes on in the next place.</summary>
public sealed class PlaceForThree : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<NumberGame>() is { } game) Node.Children.ShowOnly(Math.Min(game.aimidx / 3, Node.Children.Count - 1));
    }
}
