namespace Kestova.Camps;

/// <summary>Letters and their animals. Each has five seconds, however long its line is.</summary>
public class C2_L02_V1 : IntroPart
{
    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        ButtonsAfter(5);
    }

    protected override void OnFrame() { }
}

public class C2_L02_V4_Data
{
    /// <summary>A picture that is copied whenever its line is sung.</summary>
    public Node? movingObj;

    public string guideTxt = "";
}

/// <summary>A song of four lines, sung twice. The part ends with it.</summary>
public class C2_L02_V4 : Part
{
    public C2_L02_V4_Data[] data = [];
    public Node? movingObj;

    /// <summary>When the second line begins, the third one, and so on.</summary>
    public float[] times = [];

    public Clip? song;

    protected override void OnStart()
    {
        _audioSource.PlayOnce(song);
        Run(InitSong());
    }

    public Steps InitSong()
    {
        var begin = World.Time;
        for (var line = 0; line < 2 * data.Length; line++)
        {
            movingObj!.DestroyChildren();
            var (picture, words) = (data[line % data.Length].movingObj!, data[line % data.Length].guideTxt);
            picture.Copy(movingObj);
            Player.ShowDescText(words);
            yield return begin + (line < times.Length ? times[line] : song!.Length) - World.Time;
        }
        FinishPart();
    }
}

/// <summary>An animal moves when it gets its name.</summary>
public class C2_L02_V2 : CardOneTapBlankPart
{
    protected override void Arrive(Node card, Node slot)
    {
        base.Arrive(card, slot);
        if (Node.Child(slot.Name.Replace("place", "picture", StringComparison.Ordinal)) is { } picture) Run(Moves(picture.Children[0]));
    }

    static Steps Moves(Node animal)
    {
        foreach (var angle in new[] { 16, -10, 16, 0 })
        {
            animal.ScaleTo(angle == 0 ? 1 : 1.18f, .18f);
            yield return animal.TurnTo(angle, .18f);
        }
    }
}

/// <summary>Whom the torch has found is seen on a page of its own.</summary>
public class C2_L02_V3 : ScratchPart
{
    public override Steps ClickedRight(Node t)
    {
        foreach (var page in right!.Children) page.Active = page.Name == t.Name;
        return base.ClickedRight(t);
    }
}

/// <summary>What is found jumps down and goes home, and the branch swings up.</summary>
public class C2_L02_V6 : CardQuizPart
{
    const float Lighter = 9;

    public override Steps ClickedRight(Node t)
    {
        var (right, home) = (Run(base.ClickedRight(t)), t.Position);
        t.MoveTo(home + new Vector2(0, 90), .2f).Ease(Ease.Out);
        yield return .2f;
        t.MoveTo(home with { Y = -240 }, .35f).Ease(Ease.In);
        foreach (var other in Node.Children.Where(n => n != t && n.Get<Backdrop>() is null)) other.MoveTo(other.Position + new Vector2(0, Lighter), .3f).Ease(Ease.Back);
        yield return right;
        t.Hide();
    }
}

public class C2_L02_V7_Data
{
    public string guideTxt = "";
    public Clip? audio;
}

/// <summary>A letter game against Zarir. Each has nine letters on a board; what the child turns is marked on both. After eight marks, more marks win.</summary>
public class C2_L02_V7 : Part
{
    const int BoardLetters = 9, LastMark = 8;

    public List<string> o_list = ["A", "B", "C", "D", "E", "F", "G", "S", "T", "U", "V", "W", "X", "Y", "Z"];
    public C2_L02_V7_Data[] data = [];
    public Node? middle_parent, zarir_parent, you_parent;

    /// <summary>What a card and a letter on a board look like.</summary>
    public Node? pokerItem, charItem;

    public Node? result_panel;
    public Label? result_txt;

    /// <summary>Whoever begins with a letter jumps up when it is called.</summary>
    public Node[] guests = [];

    /// <summary>Zarir's remarks: "I" is he.</summary>
    public Clip? we_got_it, I_got_it, you_got_it, you_win, I_win;

    [NotStored] public List<C2_Char_Item> zarir_charItems = [], you_charItems = [];
    [NotStored] public int w_win_count, y_win_count;
    [NotStored] public bool isEnd;

    protected override void OnStart() => Run(Initialize());

    public Steps Initialize()
    {
        isEnd = false;
        middle_parent!.Touchable = true;
        guests.ShowOnly(-1);
        result_panel!.Hide();
        (w_win_count, y_win_count) = (0, 0);
        foreach (var parent in new[] { middle_parent, zarir_parent!, you_parent! }) parent.DestroyChildren();
        yield return .5f;
        foreach (var letter in GetInt_List(o_list)) Deal<C2_P_Item>(letter, pokerItem!, middle_parent!).Set_Alphabet(data[letter].guideTxt, letter);
        zarir_charItems = DealBoard(zarir_parent!);
        you_charItems = DealBoard(you_parent!);
    }

    T Deal<T>(int letter, Node look, Node parent) where T : Component
    {
        var card = look.Copy(parent);
        card.Name = data[letter].guideTxt;
        return card.Get<T>()!;
    }

    List<C2_Char_Item> DealBoard(Node parent) => [.. GetInt_List(o_list).Take(BoardLetters).Select(letter =>
    {
        var item = Deal<C2_Char_Item>(letter, charItem!, parent);
        item.SetAlphabet(data[letter].guideTxt);
        return item;
    })];

    /// <summary>A new order that begins with the first letter, so that both boards have that one.</summary>
    public List<int> GetInt_List(List<string> letters)
    {
        int[] others = [.. Enumerable.Range(1, letters.Count - 1)];
        World.Random.Shuffle(others);
        return [0, .. others];
    }

    public void GetStrValue(string s, int idx) => Run(Result(s, idx));

    public Steps Result(string s, int idx)
    {
        Narrate(data[idx].guideTxt, data[idx].audio);
        guests.ShowOnly(idx);
        // It stands before the cards.
        middle_parent!.Touchable = false;
        After(1.7f, () =>
        {
            guests[idx].Hide();
            middle_parent.Touchable = true;
        });
        yield return Math.Max(1, data[idx].audio?.Length ?? 0);
        var (zarir, you) = (CheckZarir(s), CheckYou(s));
        // The next letter may have been turned meanwhile.
        if (!_audioSource.IsPlaying) _audioSource.PlayOnce(zarir && you ? we_got_it : you ? you_got_it : zarir ? I_got_it : null);
        if (w_win_count + y_win_count < LastMark) yield break;
        yield return 1;
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        var (text, colour, remark) = w_win_count.CompareTo(y_win_count) switch
        {
            > 0 => ("< Zarir wins.", Color.Red, I_win),
            < 0 => ("You win. >", Color.Red, you_win),
            _ => ("It's a tie.", Color.Green, null),
        };
        (result_txt!.Text, result_txt.Color) = (text, colour);
        _audioSource.PlayOnce(remark);
        result_panel!.Show();
        isEnd = true;
    }

    public bool CheckZarir(string s) => Mark(zarir_charItems, s, ref w_win_count);

    public bool CheckYou(string s) => Mark(you_charItems, s, ref y_win_count);

    static bool Mark(List<C2_Char_Item> board, string s, ref int count)
    {
        if (board.Find(item => item.Node.Name == s) is not { } found) return false;
        count++;
        found.CorrectAnswer();
        return true;
    }

    public void OnClick_Repeat()
    {
        // No late letter of the old game counts in the new one.
        StopSteps();
        Run(Initialize());
    }

    public void Onclick_Cancel() => FinishPart();
}

/// <summary>A letter card that is turned once.</summary>
public class C2_P_Item : Component
{
    public Label? textstr;

    [NotStored] public Button? btn;
    [NotStored] public int idx;
    [NotStored] public bool isClicked;

    protected override void OnStart() => (btn = Node.Need<Button>()).Clicked.Add(OnClick);

    public void OnClick()
    {
        if (isClicked || World.Find<C2_L02_V7>() is not { isEnd: false } game) return;
        isClicked = true;
        if (Node.Get<Animator>() is { } animator) animator.Play(animator.Motions[0].Name);
        game.GetStrValue(Get_Alphabet(), idx);
    }

    public void Set_Alphabet(string a, int index) => (idx, textstr!.Text) = (index, a);

    public string Get_Alphabet() => textstr!.Text;
}

/// <summary>A letter on a board.</summary>
public class C2_Char_Item : Component
{
    public Sprite? o_back, c_back;
    public Picture? background;
    public Label? t_txt;

    protected override void OnStart() => background!.Sprite = o_back;

    public void CorrectAnswer()
    {
        background!.Sprite = c_back;
        Node.Shine();
    }

    public void SetAlphabet(string s) => t_txt!.Text = s;
}
