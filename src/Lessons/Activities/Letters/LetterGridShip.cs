namespace Kestova.Lessons;

/// <summary>
/// Tap the letters of pictured words in a grid, or the pieces from which they are made. Each wrong tap damages the ship, and the tenth one sinks it,
/// however many words they belong to. A letter that comes twice is tapped twice.
/// </summary>
public class LetterGridShip : C2_Level, ILetterTaps
{
    const int Sinks = 10;

    /// <summary>For each word its picture, its letters, and how it sounds.</summary>
    public Data[] data = [];

    /// <summary>The present word, and the blank that comes next.</summary>
    public int L_idx, t_idx;

    public override int Present => L_idx;

    public int row, column;

    /// <summary>The letters of the grid.</summary>
    public string[] s_words = [];

    /// <summary>Copied for each letter and each blank; its "text" moves where the next letter goes.</summary>
    public Node? m_outlineBtn;

    public Node? s_parent;

    /// <summary>Its "images" are how it looks after so many wrong taps, and its "buttons" come when it has sunk.</summary>
    public Node? m_ship;

    public Node? countStartPos, counterTargetPos;

    [NotStored] public Node[] btn_sel = [], blank = [];

    public int totalWrongCount;

    Data Word => data[L_idx];

    public override IEnumerable<string> Lacks()
    {
        if (m_outlineBtn?.Child("text")?.Get<Animator>() is null || m_outlineBtn.Get<C_Btn_Sel>() is null)
            yield return "m_outlineBtn with its number and a moving \"text\"";
        if (m_ship?.Child("buttons") is null || m_ship.Child("images")?.Children.Count <= Sinks)
            yield return $"a ship with \"buttons\" and {Sinks + 1} \"images\"";
        if (s_words.Length != row * column) yield return "a letter for each place of the grid";
        if (data.SelectMany(word => word.txt).Except(s_words).FirstOrDefault() is { } letter) yield return $"\"{letter}\" in its grid";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(Init_Screen());

    public Steps Init_Screen()
    {
        Player.ShowDescText("");
        Buttons(false);
        Clear();
        m_ship!.Show();
        if (countStartPos is not null && counterTargetPos is not null)
        {
            m_ship.LocalPosition = countStartPos.LocalPosition;
            m_ship.MoveLocalTo(counterTargetPos.LocalPosition, 1.5f);
        }
        yield return 1.5f;
        World.Random.Shuffle(s_words);
        btn_sel = [.. s_words.Select((letter, i) => Place(letter, i, .15f + .7f * (i % column) / column, .08f + .4f * (i / column) / row,
            .7f / column, .4f / row))];
        ShowContent();
    }

    Node Place(string letter, int number, float x, float y, float width, float height)
    {
        var place = m_outlineBtn!.CopyInto(s_parent!, x, y, x + width, y + height);
        place["text"].Get<Label>()!.Text = letter;
        place.Get<C_Btn_Sel>()!.idx = number;
        return place;
    }

    void Clear()
    {
        foreach (var place in btn_sel.Concat(blank)) place.Destroy();
        (btn_sel, blank, t_idx) = ([], [], 0);
        foreach (var word in data) word.obj?.Hide();
    }

    public void ShowContent()
    {
        foreach (var old in blank) old.Destroy();
        data.Select(word => word.obj).ShowOnly(L_idx);
        var width = .6f / Word.txt.Length;
        blank = [.. Word.txt.Select((_, i) => Place("?", -1, .3f + width * i, .55f, width, .1f))];
        foreach (var place in blank) place.Get<Button>()!.Interactable = false;
        Beat(0, true);
    }

    void Beat(int place, bool beats)
    {
        if (blank.ElementAtOrDefault(place)?["text"] is not { } text) return;
        text.Get<Animator>()!.Enabled = beats;
        if (!beats) text.Zoom = 1;
    }

    public override void OnClick_Sel_Btn()
    {
        if (t_idx >= Word.txt.Length || btn_sel.ElementAtOrDefault(sel_Idx) is not { } tapped) return;
        var button = tapped.Get<C_Btn_Sel>()!;
        if (tapped["text"].Get<Label>()!.Text == Word.txt[t_idx])
        {
            button.r_Obj?.Show();
            Run(UpdateContent(t_idx, Word.txt[t_idx]));
            t_idx++;
            return;
        }
        button.Wrong_Disappear();
        m_ship!["images"].Children.ShowOnly(++totalWrongCount);
        if (totalWrongCount == Sinks) Sink();
    }

    bool? ILetterTaps.Wants(Node tapped) => L_idx < data.Length && btn_sel.Contains(tapped) ? t_idx < Word.txt.Length && tapped["text"].Get<Label>()!.Text == Word.txt[t_idx] : null;

    public Steps UpdateContent(int idx, string txt)
    {
        Beat(idx, false);
        blank[idx]["text"].Get<Label>()!.Text = txt;
        Beat(idx + 1, true);
        if (idx < Word.txt.Length - 1) yield break;
        yield return Narrate(null, Word.sound.FirstOrDefault());
        yield return 1;
        Next();
    }

    void Sink()
    {
        Buttons(false);
        Clear();
        m_ship!.ScaleTo(1.5f, 1);
        m_ship.MoveLocalTo(Vector2.Zero, 1).Then(() =>
        {
            m_ship["buttons"].Show();
            Narrate("You sank the ship! Please try again.", null);
        });
    }

    public override void Leaf(int by)
    {
        t_idx = 0;
        L_idx = Math.Max(0, L_idx + by);
        if (by <= 0 && (by == 0 || L_idx == 0)) Begin(Init_Screen());
        else if (L_idx < data.Length) ShowContent();
        else FinishPart();
    }

    /// <summary>1 plays this part again, anything else the whole lesson.</summary>
    public void OnRetryClick(int quiz)
    {
        Log.Info("Here");
        if (quiz == 1) Player.RepeatPart();
        else Player.ReplayLesson();
    }
}
