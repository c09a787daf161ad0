using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Card quizzes that differ in what becomes of a card.

/// <summary>A card quiz under its own name.</summary>
public class CardletterPart : CardQuizPart;

/// <summary>Cards that are found go away, and come back when they are asked for again.</summary>
public abstract class LeavingCardPart : CardQuizPart
{
    public override void NextQuestion()
    {
        base.NextQuestion();
        Return();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        Return();
    }

    void Return()
    {
        if (Current is { } question) GetCardTransform(cardTransList, question._answer)?.Show();
    }
}

/// <summary>Every miss lets a fuse burn on by one of its fourteen stages. One more, and the part has to begin again.</summary>
public class BombOneTapPart : LeavingCardPart
{
    const int Stages = 14;

    public BombAnim? _bombAnim;
    public Clip? _wrongClip;

    /// <summary>The stage that the fuse has reached. Where it begins says how many misses there are.</summary>
    public int _bombCount;

    /// <summary>Covers the stage when all is over; its button calls <see cref="OnClickTryAgain"/>.</summary>
    public Node? _tryAgain;

    public override Steps ClickWrong(Node t)
    {
        if (++_bombCount > Stages)
        {
            Close();
            _bombAnim?.PlayExplode();
            yield return 3;
            _tryAgain?.Show();
            yield break;
        }
        _bombAnim?.PlayAnim(_bombCount);
        WrongAnswer();
        ShowWrongSign(t.Child("wrong"));
    }

    public override void ShowWrongSign(Node? wrongSign)
    {
        Narrate(null, _wrongClip);
        wrongSign.Pulse();
    }

    public void OnClickTryAgain() => Repeat();
}

/// <summary>The first miss sinks the ship. Cards that are found vanish.</summary>
public class ShipOneTapPart : BombOneTapPart
{
    /// <summary>Has a motion that starts with "down".</summary>
    public Node? shipObj;

    /// <summary>Its child "birdfly" shows until then, and "birddown" afterwards.</summary>
    public Node? birdObj;

    public Node? bomb;
    public Clip? bombClip;

    public override Steps ClickedRight(Node t)
    {
        Close();
        t.ThrowStars();
        t.Hide();
        Run(CorrectAnswer());
        yield return 1;
    }

    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        bomb?.Show();
        Narrate(null, bombClip);
        yield return 1;
        bomb?.Hide();
        shipObj?.Get<Animator>()?.Set("down", true);
        birdObj?.Child("birdfly")?.Hide();
        birdObj?.Child("birddown")?.Show();
        yield return 2;
        if (mine == Round) _tryAgain?.Show();
    }
}

/// <summary>The right card flies into the blank that the answer names, and stays there.</summary>
public class CardOneTapBlankPart : CardQuizPart
{
    public Card[] slots = [];
    public Node[] slotTransList = [];

    public override IEnumerable<string> Lacks()
    {
        if (slotTransList.Length < slots.Length) yield return "a node in slotTransList for each of its slots";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(slotTransList, slots, false);
        base.OnStart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        if (GetCardTransform(slotTransList, Current!._answer) is { } slot)
        {
            t.Raised = true;
            yield return t.MoveTo(slot, 1);
            t.Raised = false;
            Arrive(t, slot);
            slot.Shine();
            if (Node.Child($"picture of {Current?._answer}") is { } named) Antics.Begin(named);
        }
        if (mine == Round) Run(CorrectAnswer());
    }

    protected virtual void Arrive(Node card, Node slot) => card.FillSlot(slot);
}

/// <summary>Written words, one for each question. The right one drops into a box.</summary>
public class CardOneTapDrop : LeavingCardPart
{
    /// <summary>Where a card begins to fall, and where it lands.</summary>
    public Node? _dropStart, _dropEnd;

    public Clip? _dropClip;

    /// <summary>Its child "anim" shows for a second when a card has landed.</summary>
    public Node? box;

    /// <summary>What words mean: the right one turns over and shows it before it drops.</summary>
    public Card[] meanings = [];

    protected override void OnStart()
    {
        cards = [.. problems.Select(q => new Card { _identifier = q._answer }), .. cards.Skip(problems.Length)];
        ShuffleCards(cards);
        base.OnStart();
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        cardList.WriteNames(cards);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, home) = (Round, t.Position);
        t.Raised = true;
        var back = Array.Find(meanings, m => m._identifier == Current!._answer) is { _sprite: { } picture } ? t.Add(Back(t, picture)) : null;
        if (back is not null) yield return Run(Show(t, back));
        if (_dropStart is not null) yield return t.MoveTo(_dropStart, .5f);
        if (_dropEnd is not null) yield return t.MoveTo(_dropEnd, .5f);
        (t.Raised, t.Position) = (false, home);
        back?.Destroy();
        t.Child("face")?.Show();
        t.Get<Shape>()?.Enabled = true;
        // Another question may need it meanwhile.
        if (mine != Round) yield break;
        Narrate(null, _dropClip);
        t.Hide();
        Run(BoxAnim());
        Run(CorrectAnswer());
    }

    static Node Back(Node card, Sprite picture)
    {
        var side = Math.Max(card.Height, 340);
        return Kit.Later(Panel("back", 0, 0, side, side, Color.White, Pic(picture, 0, 0, side * .84f)));
    }

    static Steps Show(Node card, Node back)
    {
        yield return card.TurnTo(new Vector3(0, 90, 0), Turning.Half);
        card.Child("face")?.Hide();
        card.Get<Shape>()?.Enabled = false;
        back.Show();
        yield return card.TurnTo(Vector3.Zero, Turning.Half);
        Antics.Begin(back);
        yield return 1.2f;
    }

    Steps BoxAnim()
    {
        box?.ThrowStars();
        box?.Child("anim")?.Show();
        yield return 1;
        box?.Child("anim")?.Hide();
    }
}

/// <summary>The right card's picture goes up into a frame.</summary>
public class CardFindPart : CardQuizPart
{
    public Picture? topImg;

    protected override void OnStart()
    {
        Player.ShowDescText("");
        base.OnStart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        var card = t.Get<CardIdentifier>();
        t.Child("right")?.Show();
        if (card?._rightaudio is { } clip) yield return Narrate(card._rightdescription ?? "", clip);
        t.Child("right")?.Hide();
        if (mine != Round) yield break;
        Player.ShowDescText("");
        if (topImg is not null) topImg.Sprite = card?._sprite;
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>The right card vanishes and uncovers what lies behind it.</summary>
public class CardQuizBackbroundPart : LeavingCardPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.ThrowStars();
        t.Hide();
        if (t.Get<CardIdentifier>() is { _rightaudio: { } clip } card) yield return Narrate(card._rightdescription ?? "", clip);
        if (mine != Round) yield break;
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>
/// Which word belongs to the picture? The first question only leads in. Card k holds the picture of question k + 1 and, in its description, the words to choose from.
/// </summary>
public class MultiSectionCardQuizPart : CardQuizPart
{
    public Picture? _image;

    protected override int CardsNeeded => 0;

    protected override void OnStart() => Run(StartTutorial());

    public override void NextQuestion()
    {
        base.NextQuestion();
        ReadyQuestion();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        ReadyQuestion();
    }

    public void ReadyQuestion()
    {
        if (Current is null || cards.ElementAtOrDefault(questionNum - 1) is not { } section) return;
        if (_image is not null) _image.Sprite = section._sprite;
        foreach (var (candidate, word) in cardTransList.Zip((section._description ?? "").Trim().Split(',')))
            if (candidate.Below<Label>() is { } label) label.Text = word;
    }

    public void OnCandicateCardClick(Node t)
    {
        if (!canClick) return;
        var word = t.Below<Label>()?.Text.Trim().ToLowerInvariant();
        if (word == Current?._answer) Run(ClickedRight(t));
        else Run(ClickWrong(t));
    }
}

/// <summary>Cards with two faces, their second and third child: the right one turns over. A face holds a text, and a picture in its first child.</summary>
public class CardRepeatPart : CardQuizPart
{
    /// <summary>The word shows first, and the picture is on the back.</summary>
    public bool isFirstText;

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        foreach (var (node, card) in cardList.Zip(cards))
        {
            var (pictured, written) = isFirstText ? (node[1], node[2]) : (node[2], node[1]);
            if (card._description is { } told && pictured.Below<Label>() is { } line) line.Text = told;
            if (card._sprite is { } look && pictured.Child(0)?.Get<Picture>() is { } picture) picture.Sprite = look;
            if (written.Below<Label>() is { } word) word.Text = card._identifier;
            node[1].Hide();
        }
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        foreach (var face in new[] { t[1], t[2] }) face.Active = !face.Active;
        t.Shine();
        yield return Praise(t, rings: false);
        if (mine != Round) yield break;
        Run(CorrectAnswer());
        yield return 1;
    }

    public void TestClick(Node card) => Log.Info(card.Name);
}

/// <summary>One right and one wrong sign for all cards, and a marker that follows the finger.</summary>
public class ScratchPart : CardQuizPart
{
    public Node? normal, right, wrong, scratch;

    protected override void OnFrame()
    {
        if (World.Pointer.Position != Vector2.Zero) SetPenPointerPosition(World.Pointer.Position);
    }

    public void SetPenPointerPosition(Vector2 at)
    {
        scratch?.Show();
        scratch?.PointAt(at);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        foreach (var hidden in t.AllBelow<InTheDark>()) hidden.GoesOnShining();
        right?.Show();
        if (t.Get<CardIdentifier>() is { _rightaudio: { } clip } card) yield return Narrate(card._rightdescription ?? "", clip);
        else
        {
            Player.PlayRightClickClip();
            yield return .5f;
        }
        right?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        if (wrong is { Active: true }) yield break;
        var mine = Round;
        wrong?.Show();
        if (Current?._wrongAudio is { } clip) yield return Narrate(Current._wrongDescription ?? "", clip);
        else
        {
            Player.PlayWrongClickClip();
            yield return .5f;
        }
        wrong?.Hide();
        if (mine == Round) WrongAnswer();
    }
}
