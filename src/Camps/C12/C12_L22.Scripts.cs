namespace Kestova.Camps;

/// <summary>A section of several lines has two pictures: one for the first line, and one for all others.</summary>
public class C12_L22_V1_intro : IntroModel
{
    protected override float Glance => .5f;

    public override Steps ShowContent(int order)
    {
        if (frames[order] is not { contentList: { Length: > 1 } lines, clipList: var clips })
        {
            yield return Run(base.ShowContent(order));
            yield break;
        }
        Section!.Children.ShowOnly(0);
        yield return Narrate(lines[0], clips[0]);
        Section.Children.ShowOnly(1);
        yield return Run(Narrate(lines[1..], clips[1..]));
        Buttons(true);
    }
}

/// <summary>The first question is only written. The third answer comes in three steps: its mark, its word, and all that it was.</summary>
public class C12_L22_V2 : OwnAnswers
{
    const int Found = 2;

    public Node? word, whole;

    protected override void TellQuestion()
    {
        word!.Hide();
        whole!.Hide();
        Answers.Show();
        base.TellQuestion();
        if (questionNum == 0) _audioSource.Stop();
    }

    public override Steps ClickedRight(Node t) => questionNum == Found ? Reveal(t) : base.ClickedRight(t);

    Steps Reveal(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        Player.PlayRightClickClip();
        yield return 1.5f;
        Answers.Hide();
        word!.Show();
        // It is written there.
        yield return Narrate("", Kit.Spoken(t.Get<CardIdentifier>()!._identifier, voice));
        yield return 1;
        whole!.Show();
        yield return Praise(t);
        yield return 1;
        t["right"].Hide();
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>What was heard in the night is asked for.</summary>
public class C12_L22_V3_introQuiz : CardQuizPart;

/// <summary>The rain has taken words out of the hut's book.</summary>
public class C12_L22_V4_inputQuiz : WrittenSentences;

public sealed class C_Btn_Sel_C12_L22_V4 : HandsIn;

/// <summary>Letters that lie below their word, and go back when they have their turn.</summary>
public sealed class WashedLetters : Component
{
    /// <summary>Where they stand in their word, and how many they are.</summary>
    public int starts, letters;

    int Ends => starts + letters;

    InputField Field => Node.Parent!.Parent!.Below<InputField>()!;

    protected override void OnStart() => Node.Need<Button>().Clicked.Add(GoBack);

    protected override void OnFrame() => Node.Opacity = Field.Text.Length >= Ends ? .3f : 1;

    void GoBack()
    {
        if (Node.Above<C12_L22_V4_inputQuiz>() is not { canClick: true } quiz) return;
        var word = quiz.wanted[0];
        var right = word.Zip(Field.Text).TakeWhile(pair => pair.First == pair.Second).Count();
        if (right >= starts && right < Ends) Field.Text = word[..Ends];
    }
}

/// <summary>Everybody gets two things, one after the other.</summary>
public class introDrag2Answerpart : TouchDragPart<Item_C12_L22_V5, Slot_C12_L22_V5>;

public class Item_C12_L22_V5 : TouchItem;
public class Slot_C12_L22_V5 : Slot;

/// <summary>A question may have a hint, which is written on its picture.</summary>
public class C12_L22_V7 : OwnAnswers;

/// <summary>One card after the other is told, and turns up shortly before that is over.</summary>
public class introCardMatching : TellsFirst
{
    const float Before = 1.5f;

    public override Steps ShowContent()
    {
        if (data[idx].obj!.Child("card") is { } card)
        {
            card.ShowSide(false);
            Soon(data[idx].sound[0]!.Length - Before, () => Run(card.TurnOver(true)));
        }
        return base.ShowContent();
    }
}

/// <summary>Then words and pictures are matched, and somebody counts.</summary>
public class CountedPairs : CardPartA
{
    const string Task = "Now turn over a word and its picture!";

    static readonly string[] counts = ["One!", "Two!", "Three! That's half of them.", "Four!", "Five!", "Six! Now the snow is only snow."];

    // They have been seen already.
    public override Steps AnswerIntro()
    {
        OpenSets();
        _isStarted = true;
        yield return Say(Task);
    }

    protected override void DisplayContent(CardIdentifier card)
    {
        if (card._sprite is null) base.DisplayContent(card);
    }

    public override void CheckMatch()
    {
        var (before, one, other) = (m_Remained, selectedCard1!, selectedCard2!);
        base.CheckMatch();
        if (m_Remained == before) return;
        if (cardTextItems.Contains(one)) Join(one, other);
        else Join(other, one);
        Run(Count(cardMachtings.Count - before));
    }

    // The picture slides below its word, and whatever lay there takes its place.
    static void Join(Node word, Node picture)
    {
        var below = Lying(picture)[Array.IndexOf(Lying(word), word)];
        if (below == picture) return;
        var (from, to) = (picture.LocalPosition, below.LocalPosition);
        (picture.Index, below.Index) = (below.Index, picture.Index);
        picture.Parent!.Get<Row>()!.Arrange();
        (picture.LocalPosition, below.LocalPosition) = (from, to);
        picture.MoveLocalTo(to, .4f);
        below.MoveLocalTo(from, .4f);
    }

    static Node[] Lying(Node among) => [.. among.Parent!.Children.Where(card => card.Active)];

    Steps Count(int pair)
    {
        // The word is heard first.
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        Say(counts[pair]);
    }
}

/// <summary>Of all pairs only three lie there. The next ones come while the last of these is seen from near.</summary>
public sealed class PairsInTheSnow : Component
{
    const int AtOnce = 3;

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<CountedPairs>() is not { m_Remained: > 0 } game) return;
        var now = (game.cardMachtings.Count - game.m_Remained) / AtOnce;
        if (now == shown || shown >= 0 && !game.Node["near"].Active) return;
        shown = now;
        foreach (var card in game.cardTextItems.Concat(game.cardImageItems))
            card.Active = game.cardMachtings.FindIndex(pair => card.Get<CardIdentifier>()!._identifier is var name && (name == pair.match1 || name == pair.match2)) / AtOnce == now;
    }
}

/// <summary>Something else happens to each pair that is seen from near.</summary>
public sealed class JokeOfThePair : Component
{
    protected override void OnShown()
    {
        var word = Node.Parent!["word"]["text"].Get<Label>()!.Text;
        foreach (var joke in Node.Children) joke.Active = joke.Name == word;
    }
}

/// <summary>After each right answer somebody goes on building the snowman.</summary>
public class CountingIntroQuizPart : CCC
{
    static readonly (string Who, string Line)[] builders =
    [
        ("bear", "A big ball for his tummy!"), ("panda", "One more ball. And who's in it?"), ("jun", "Stop! That's his head!"), ("owl", "Now he can see us."), ("rabbit", "Half a nose for him, and half for me!"),
        ("mouse", "Three buttons, and he's dressed."), ("mei", "The dog has found an arm!"), ("pip", "With two arms he can wave."), ("fox", "One scarf for both of us!"), ("bear", "And he can have my hat. I've got snow."),
    ];

    public Node? building;

    int built;

    public override void StartQuiz()
    {
        built = 0;
        base.StartQuiz();
    }

    protected override void Scored()
    {
        if (_score / Points == built) base.Scored();
        else Run(Build(builders[built++]));
    }

    Steps Build((string Who, string Line) next)
    {
        var mine = Round;
        Node["questions"].Hide();
        building!.Children.ShowOnly(built - 1);
        building.Show();
        yield return Narrate(next.Line, Kit.Spoken(next.Line, next.Who));
        yield return 1;
        building.Hide();
        Node["questions"].Show();
        if (mine == Round) base.Scored();
    }
}
