namespace Kestova.Camps;

public class C12_L23_V1 : IntroModel;

/// <summary>True or false?</summary>
public class C12_L23_V2 : OwnAnswers;

/// <summary>A story in frames of three lines. After the first one somebody "comes" into view, and after the third something is heard.</summary>
public sealed class SchoolRace : TellsFirst
{
    const float Look = 2;

    /// <summary>What is heard at the end of each frame.</summary>
    public Clip[] ends = [];

    public override Steps ShowContent()
    {
        var frame = data[idx];
        var comes = frame.pages[0]!.Tree().First(piece => piece.Name == "comes");
        comes.Hide();
        Buttons(false);
        Turn(frame.pages[0]);
        if (idx == 0) yield return 1;
        for (var line = 0; line < frame.txt.Length; line++)
        {
            Turn(frame.pages[line]);
            yield return Narrate(frame.txt[line], frame.sound[line]);
            if (line > 0) continue;
            comes.Show();
            _audioSource.PlayOnce("fx:pop");
            yield return Look;
        }
        _audioSource.PlayOnce(ends[idx]);
        yield return ends[idx];
        Buttons(true);
    }
}

public class C12_L23_V3 : OwnAnswers;

/// <summary>A race. It leads on by itself, so long after the runners have come to the finish.</summary>
public class C12_L23_V4 : WholeFilm
{
    const int Finish = 8;
    const float Rest = 9.5f;

    double finished;

    protected override void OnStart()
    {
        data[^1].isAutoLoad = true;
        base.OnStart();
    }

    public override Steps ShowContent()
    {
        if (idx == Finish) finished = World.Time;
        return base.ShowContent();
    }

    public override void FinishPart() => Begin(LeadOn());

    Steps LeadOn()
    {
        yield return (float)(finished + Rest - World.Time);
        EndPart();
    }
}

/// <summary>Three animals to a group, in any order.</summary>
public class C12_L23_V5 : InAnyOrder
{
    // The joke waits for the last of them.
    protected override Steps correctPlay(int answer)
    {
        if (answer % 3 == 2)
            foreach (var piece in Section!.Children) piece.Child("joke")?.Show();
        return base.correctPlay(answer);
    }
}

/// <summary>Two words for each picture.</summary>
public class C12_L23_V6 : WrittenSentences;

public sealed class C_Btn_Sel_C12_L23_V6 : HandsIn;

/// <summary>The right word is written into its sentence.</summary>
public class C12_L23_V7 : GapCards;

/// <summary>Riddles. Every mistake damages the ship, and every right answer mends it.</summary>
public class C12_L23_V8 : CardQuizPart
{
    const float Last = 2;

    /// <summary>So far with each answer.</summary>
    const float Sails = 5;

    /// <summary>Who is on deck after each answer.</summary>
    public Node[] crew = [];

    /// <summary>The decks, which sail with the ship.</summary>
    public Node? aboard;

    protected override void TellQuestion() => Begin(Riddle());

    // Who listens may answer, shortly before a riddle is over.
    Steps Riddle()
    {
        canClick = false;
        Narrate(Current!._questionText, Current._questionAudio);
        yield return Current._questionAudio!.Length - Last;
        Player.ShowDescText("Who am I?");
        canClick = true;
    }

    public override Steps CurrentQuestion()
    {
        TellQuestion();
        yield break;
    }

    public override Steps ClickedRight(Node t)
    {
        if (Node.Below<FragileShip>() is { } ship)
        {
            ship.Mend();
            ship.Node.Position += new Vector2(Sails, 0);
            aboard!.Position = ship.Node.Position;
            // In the end it is seen from near.
            if (questionNum < crew.Length) crew[questionNum].Show();
            else
            {
                ship.Node.Hide();
                aboard.Hide();
            }
        }
        return base.ClickedRight(t);
    }

    public override Steps ClickWrong(Node t)
    {
        this.HitShip();
        return base.ClickWrong(t);
    }
}

public class C12_L23_V9 : ClosingSheet;
