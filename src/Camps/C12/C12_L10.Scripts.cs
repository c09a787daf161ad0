namespace Kestova.Camps;

/// <summary>A story in which friends take turns.</summary>
public class C12_L10_V1 : IntroModel;

/// <summary>Each card lights up and is named; the buttons lead on. Then all of them are asked for.</summary>
public class IntroCard : CardQuizPart
{
    /// <summary>What each card is called.</summary>
    public string[] tutorStr = [];
    public Clip?[] tutorAudio = [];

    /// <summary>The card that is being named.</summary>
    public int tutorNum = -1;

    bool IsNaming => tutorNum < tutorStr.Length;

    public override IEnumerable<string> Lacks()
    {
        if (tutorAudio.Length < tutorStr.Length || cardTransList.Length < tutorStr.Length) yield return "a card and a clip for each name";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        if (IsNaming) tutorNum++;
        if (IsNaming) Begin(wait());
        else base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        if (!IsNaming)
        {
            base.PreviousQuestion();
            return;
        }
        tutorNum = Math.Max(0, tutorNum - 1);
        Begin(wait());
    }

    public override Steps CurrentRefresh() => IsNaming ? wait() : base.CurrentRefresh();

    protected override void TellQuestion()
    {
        Node.Child("opened")?.Children.ShowOnly(-1);
        base.TellQuestion();
    }

    Steps wait()
    {
        canClick = false;
        foreach (var card in cardTransList) card["right"].Hide();
        var light = cardTransList[tutorNum]["right"];
        // Whoever reads it shows the book first, and what it tells comes behind that.
        Node.Child("opened")?.Children.ShowOnly(2 * tutorNum);
        light.Show();
        yield return Narrate(tutorStr[tutorNum], tutorAudio[tutorNum]);
        light.Hide();
        Buttons(true);
    }
}

/// <summary>Lies on a card's mark: when the card is found, its page opens.</summary>
public sealed class OpensBook : Component
{
    public Node? page;

    protected override void OnShown()
    {
        if (Node.Above<IntroCard>() is { } part && part.tutorNum >= part.tutorStr.Length) page!.Show();
    }
}

/// <summary>A page with its lines.</summary>
public sealed class MyData : LinedPage;

/// <summary>A story that is told up to page <see cref="PagesThenQuiz{TPage}.quiz"/>. From there on the child reads for itself, and turns that first page by touching it.</summary>
public class C12_L10_V4 : PagesThenQuiz<MyData>
{
    protected override float Silence => .5f;

    public void Turn(Node cage)
    {
        if (L_idx != quiz) return;
        Player.PlayRightClickClip();
        L_idx++;
        Begin(ShowContent());
    }
}

/// <summary>A talk, and questions with two buttons or with a word to write. Each has its own child in "ButtonPanel".</summary>
public class C12_L10_V6 : IntroNextSelectPart
{
    public override void UpdateQuestion()
    {
        inputText = "";
        base.UpdateQuestion();
        Node["ButtonPanel"].Children.ShowOnly(questionNum);
    }
}

/// <summary>A wrong answer gets a hint, and the question comes again.</summary>
public class C12_L10_V7 : LookThenTap
{
    public C12_L10_V7() => needRepeatQuizQuestion = true;
}

public class C12_L10_V8 : TwoRightCards;

/// <summary>The first sentence is there from the beginning, and the others come in.</summary>
public class C12_L10_V9 : ClosingSheet
{
    protected override int FirstEntrance => 1;
}
