namespace Kestova.Camps;

/// <summary>When everything is answered, the stage makes room for a last picture.</summary>
public abstract class FadingCards : CardQuizPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("fadeOut") is null) yield return "\"fadeOut\", its last picture";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void FinishPart() => Run(FadeOut());

    public Steps FadeOut()
    {
        Close();
        Node.Children.ShowOnly(Node["fadeOut"].Index);
        yield return 1.5f;
        base.FinishPart();
    }
}

/// <summary>Each question has a sign, "border", with a title and a text to read.</summary>
public class C12_L13_V2 : FadingCards
{
    public string[] title = [], content = [];

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(title.Length, content.Length) < problems.Length) yield return "a title and a text for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node["border"]["title"].Get<Label>()!.Text = title[questionNum];
        Node["border"]["txt"].Get<Label>()!.Text = content[questionNum];
        base.TellQuestion();
    }
}

/// <summary>The pictures and the name of a place.</summary>
public sealed class Group
{
    public Sprite?[] m_sprite = [];
    public string m_txt = "";
}

/// <summary>A journey to five places. A board says where we are, until the last page has the stage for itself.</summary>
public class C12_L13_V3 : IntroGroup
{
    static readonly int[] arrivals = [0, 7, 13, 19, 25];

    public Group[] s_group = [];

    /// <summary>The board's pictures, and its text.</summary>
    public Node[] s_obj = [];

    /// <summary>Which place is on the board?</summary>
    public int cnt;

    public override IEnumerable<string> Lacks()
    {
        if (s_group.Length == 0 || s_obj.Length == 0 || s_group.Any(g => g.m_sprite.Length < s_obj.Length - 1)) yield return "its board and the pictures for it";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        cnt = Math.Min(arrivals.Count(a => a <= idx), s_group.Length) - 1;
        for (var i = 0; i < s_obj.Length - 1; i++) s_obj[i].Get<Picture>()!.Sprite = s_group[cnt].m_sprite[i];
        s_obj[^1].Get<Label>()!.Text = s_group[cnt].m_txt;
        Node.Child("board")?.Active = idx < data.Length - 1;
        return base.ShowContent();
    }
}

/// <summary>What is said to who isn't sure.</summary>
public sealed class mightAudioText
{
    public string txt = "";
    public Clip? sound;
}

/// <summary>One card may be the answer to every question, and scores nothing. A mistake only gets a reply.</summary>
public class C12_L13_V4 : FadingCards
{
    /// <summary>A picture for each question, and where it is seen.</summary>
    public Sprite?[] sprites = [];
    public Node? obj;

    /// <summary>The card that is never wrong, and what is said to it.</summary>
    public string m_identifier = "";
    public mightAudioText[] m_audioTxt = [];

    public override IEnumerable<string> Lacks()
    {
        if (obj is null || Math.Min(sprites.Length, m_audioTxt.Length) < problems.Length) yield return "a picture and a \"might\" for each question";
        if (problems.Any(p => p._wrongAudio is null || p._extraAudio is null && p._answer != m_identifier)) yield return "replies to right and wrong answers";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj!.Get<Picture>()!.Sprite = sprites[questionNum];
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (canClick && card._identifier == m_identifier) Run(ClickMight(card.Node));
        else base.OnCardClick(card);
    }

    public Steps ClickMight(Node t)
    {
        Close();
        t["right"].Show();
        yield return Narrate(m_audioTxt[questionNum].txt, m_audioTxt[questionNum].sound);
        t["right"].Hide();
        NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        t["right"].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        Player.PlayRightClickClip();
        Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t["wrong"]);
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
    }
}

/// <summary>The words on its buttons.</summary>
public sealed class stringGroup
{
    public string[] txt = [];
}

/// <summary>First the buttons ask for a number, and from the third question on for a thing.</summary>
public class C12_L13_V5 : CardQuizPart
{
    const int Others = 2;

    public Sprite?[] sprites = [];
    public Node? obj;
    public stringGroup[] btn_txt = [];

    public override IEnumerable<string> Lacks()
    {
        if (obj is null || sprites.Length < problems.Length) yield return "a picture for each question";
        if (btn_txt.Length < 2 || btn_txt.Any(b => b.txt.Length < Node["buttons"].Children.Count)) yield return "two words for each button";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj!.Get<Picture>()!.Sprite = sprites[questionNum];
        foreach (var (button, word) in Node["buttons"].Children.Zip(btn_txt[questionNum < Others ? 0 : 1].txt)) button["text"].Get<Label>()!.Text = word;
        base.TellQuestion();
    }
}

/// <summary>Wrong answers damage the ship, whatever question they belong to. Between the questions there is something to hear.</summary>
public class C12_L13_V8 : CardsOnAShip
{
    const string Told = "next";

    bool IsTold => Current?._answer == Told;

    protected override void TellQuestion()
    {
        Buttons(false);
        base.TellQuestion();
        if (!IsTold) return;
        canClick = false;
        Begin(ShowPanel());
    }

    Steps ShowPanel()
    {
        yield return Current!._questionAudio;
        Buttons(true);
    }

    // Only what is told can be left with a button.
    public override void Next()
    {
        if (IsTold) NextQuestion();
    }

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        if (IsTold) TellQuestion();
    }

    public override void WrongAnswer()
    {
        if (Ship.hits < wrongMaxCount) Ship.Hit();
        else Sink(Ships.Sunk, Spoken(Ships.Sunk, voice));
    }
}

/// <summary>The child reads by itself, and what is whole is read out.</summary>
public class C12_L13_V9 : GapCards;
