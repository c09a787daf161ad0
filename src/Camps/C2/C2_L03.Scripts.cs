namespace Kestova.Camps;

/// <summary>Each section is a small slide show.</summary>
public class C2_L03_V1 : IntroPart
{
    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        Node.Child(order)?.Get<C2_L03_V1_S1>()?.Play();
    }
}

/// <summary>Slides that follow each other; the last one stays.</summary>
public class C2_L03_V1_S1 : Component
{
    public Node[] s_objs = [];

    /// <summary>How long each slide stays.</summary>
    public float[] t_intervals = [];

    Routine? show;

    protected override void OnStart() => Play();

    public void Play()
    {
        show?.Stop();
        Init_Scrrens();
        show = Run(Progress());
    }

    public void Init_Scrrens() => s_objs.ShowOnly(-1);

    public Steps Progress()
    {
        for (var i = 0; i < s_objs.Length && s_objs.Length > 1; i++)
        {
            s_objs.ShowOnly(i);
            if (i < s_objs.Length - 1) yield return t_intervals[i];
        }
    }
}

public class C2_L03_V2_Data
{
    /// <summary>What the thrower has in the hand, and what flies.</summary>
    public Sprite? throw_man, throw_obj;

    public Node? catch_man;
    public string guidetxt_1 = "", guietxt_2 = "";
    public Clip? sound;
}

/// <summary>One throws, another one catches, and is then seen from nearer.</summary>
public class C2_L03_V2 : Part
{
    // The ninth thing is small, and flies nearer.
    const int NearSection = 8;

    public int L_idx;

    public override int Present => L_idx;

    public C2_L03_V2_Data[] data = [];
    public Node? catch_parent;

    /// <summary>The thrower. The third of its pictures is what it throws.</summary>
    public C_Char_Anim_Limit? throw_man;

    public Node? throw_obj, bottom_obj;
    public Node[] sel_objs = [];
    public Animator? initAnim;

    [NotStored] public Node? catchman;

    protected override void OnStart() => Run(StartAnim());

    public Steps StartAnim()
    {
        yield return initAnim.PlayFirst();
        Begin(Init_Objects());
    }

    void Look(float zoom, float x, float y)
    {
        Node.ScaleTo(zoom, .6f).Ease(Ease.InOut);
        Node.MoveTo(new Vector2(x, y), .6f).Ease(Ease.InOut);
    }

    public Steps Init_Objects()
    {
        Buttons(false);
        Look(1, 0, 0);
        // What was called belongs to the throw before.
        Player.ShowDescText("");
        var now = data[L_idx];
        catch_parent!.DestroyChildren();
        throw_man!.sprites[2] = now.throw_man;
        throw_man.img!.Sprite = throw_man.sprites[0];
        catchman = now.catch_man!.Copy(catch_parent);
        foreach (var thing in new[] { throw_obj!, bottom_obj! })
        {
            thing.Hide();
            thing.Below<Picture>()!.Sprite = now.throw_obj;
        }
        yield return .3f;
        Select_Obj();
        yield return Run(Play_Objects());
    }

    public void Select_Obj() => sel_objs.ShowOnly(L_idx);

    public Steps Play_Objects()
    {
        var now = data[L_idx];
        bottom_obj!.Show();
        throw_man!.Play();
        catchman!.Below<C_Char_Anim_Limit>()?.Play();
        yield return .5f;
        bottom_obj.Hide();
        yield return .5f;
        throw_obj!.Zoom = L_idx == NearSection ? 1.6f : 1.3f;
        throw_obj.Show();
        Narrate(now.guidetxt_1, now.sound);
        var half = (now.sound?.Length ?? 0) / 2;
        yield return half;
        Player.ShowDescText(now.guietxt_2);
        Look(1.45f, -430, 50);
        yield return Math.Max(0, 4.1f - half);
        throw_obj.Hide();
        Buttons(true);
    }

    public override void Next()
    {
        Buttons(false);
        if (++L_idx < data.Length) Begin(Init_Objects());
        else FinishPart();
    }

    public override void Previous()
    {
        if (L_idx == 0) return;
        L_idx--;
        Begin(Init_Objects());
    }

    public override void Refresh() => Begin(Init_Objects());
}

static class Openings
{
    /// <summary>Plays its first motion, if there is one; waiting for the result waits until it is over.</summary>
    public static float PlayFirst(this Animator? animator)
    {
        if (animator is not { Motions: [var first, ..] }) return 0;
        animator.Play(first.Name);
        return first.Length;
    }
}

public class C2_L03_V3_Data
{
    public Node? smile_obj, drop_obj, calm_obj;
    public string guieTxt_1 = "", guieTxt_2 = "";
    public Clip? sound_1, sound_2;
}

/// <summary>Somebody smiles, lets something fall, and is calm again.</summary>
public class C2_L03_V3 : Part
{
    public int L_idx;

    public override int Present => L_idx;

    public C2_L03_V3_Data[] data = [];
    public Node? parent;
    public Node[] sels = [];
    public Animator? initAnim;

    /// <summary>Who is seen until the first picture is there.</summary>
    public Node[] waits = [];

    [NotStored] public Node? s_obj, d_obj, c_obj;

    protected override void OnStart()
    {
        sels.ShowOnly(-1);
        waits.ShowOnly(0);
        Run(InitAnim());
    }

    public Steps InitAnim()
    {
        yield return initAnim.PlayFirst();
        Begin(Init());
    }

    public Steps Init()
    {
        Buttons(false);
        waits.ShowOnly(L_idx);
        selObject();
        parent!.DestroyChildren();
        yield return .1f;
        var now = data[L_idx];
        (s_obj, d_obj, c_obj) = (Waiting(now.smile_obj!), Waiting(now.drop_obj!), Waiting(now.calm_obj!));
        yield return .1f;
        yield return Run(Play_Objs());
    }

    Node Waiting(Node look)
    {
        var copy = look.Copy(parent!);
        copy.Hide();
        return copy;
    }

    public Steps Play_Objs()
    {
        var now = data[L_idx];
        Show(s_obj);
        Narrate(now.guieTxt_1, now.sound_1);
        yield return 2.2f;
        Show(d_obj);
        Narrate(now.guieTxt_2, now.sound_2);
        yield return 2;
        Show(c_obj);
        yield return 2.2f;
        if (c_obj!.Below<CharAnim>() is { } moving) moving.isStop = true;
        Buttons(true);
    }

    void Show(Node? picture)
    {
        foreach (var each in new[] { s_obj!, d_obj!, c_obj! }) each.Active = each == picture;
    }

    public void selObject() => sels.ShowOnly(L_idx);

    public override void Next()
    {
        Buttons(false);
        if (++L_idx < data.Length) Begin(Init());
        else FinishPart();
    }

    public override void Refresh() => Begin(Init());
}

public class C2_L03_V4_Data
{
    /// <summary>The buttons to press, in their order.</summary>
    public List<int> sel_Array = [];

    public string guidetxt = "";
    public Clip? sound;

    /// <summary>What the letters spell.</summary>
    public Node? picture;
}

/// <summary>Press the letters of a word in their order.</summary>
public class C2_L03_V4 : Part, ILetterTaps
{
    /// <summary>The present word, and how many of its letters are pressed.</summary>
    public int L_idx, idx;

    public override int Present => L_idx;

    public C2_L03_V4_Data[] data = [];

    /// <summary>Shows when a word is done.</summary>
    public Node? boarderAnim;

    public C2_03_V4_Btn_Sel[] sel_btns = [];
    public Clip? wrong, success;

    /// <summary>Writes down what is pressed.</summary>
    public Label? word;

    [NotStored] public List<int> n_list = [];
    [NotStored] public int sel_Idx;

    protected override void OnStart()
    {
        boarderAnim!.Hide();
        ShowQuestion();
    }

    public void ShowQuestion()
    {
        idx = 0;
        IitSelBtns();
        var now = data[L_idx];
        data.Select(d => d.picture).ShowOnly(L_idx);
        if (word is not null) word.Text = "";
        Narrate(now.guidetxt, now.sound);
        n_list = [.. now.sel_Array];
    }

    public void IitSelBtns()
    {
        foreach (var button in sel_btns) button.r_Obj?.Hide();
    }

    bool? ILetterTaps.Wants(Node tapped) => Array.FindIndex(sel_btns, b => b.Node == tapped) is >= 0 and var letter ? idx < n_list.Count && letter == n_list[idx] : null;

    public void OnClick_Sel_Btn() => Run(CheckResult());

    public Steps CheckResult()
    {
        if (idx >= n_list.Count) yield break;
        var button = sel_btns[sel_Idx];
        if (sel_Idx != n_list[idx])
        {
            _audioSource.PlayOnce(wrong);
            button.Wrong_Disappear();
            yield break;
        }
        button.r_Obj?.Show();
        button.Node.Shine();
        if (word is not null) word.Text += button.Node.Name;
        if (++idx < n_list.Count) yield break;
        boarderAnim!.Show();
        if (data[L_idx].picture?.Child("alive") is { } alive)
        {
            alive.Parent![0].Hide();
            alive.Show();
        }
        _audioSource.PlayOnce(success);
        yield return 2;
        boarderAnim.Hide();
        L_idx++;
        _audioSource.Stop();
        if (L_idx < data.Length) ShowQuestion();
        else FinishPart();
    }
}

/// <summary>A letter that tells its part when it is pressed.</summary>
public abstract class LetterButton : AnswerButton
{
    public override void OnBtnClick() => TaskOnClick();

    public abstract void TaskOnClick();
}

public class C2_03_V4_Btn_Sel : LetterButton
{
    public override void TaskOnClick()
    {
        if (World.Find<C2_L03_V4>() is not { } part) return;
        part.sel_Idx = idx;
        part.OnClick_Sel_Btn();
    }
}

public class C2_L03_V5_Btn_Sel : LetterButton
{
    public override void TaskOnClick()
    {
        if (World.Find<C2_L03_V5>() is not { } part) return;
        part.sel_Idx = idx;
        part.OnClick_Sel_Btn();
    }
}

/// <summary>The song of all letters, twice; then the child touches them. A letter's children are its two looks.</summary>
public class C2_L03_V5 : Part
{
    /// <summary>When each letter is sung, counted from the beginning of a verse.</summary>
    public List<float> times = [];

    public int L_idx;

    public override int Present => L_idx;

    public Button[] alphaBtns = [];
    public Clip? song;
    public Clip?[] alphabet_sounds = [];

    /// <summary>Somebody who comes to show a letter.</summary>
    public Animator? mouseAnim;

    public string[] alphabet = [.. Enumerable.Range('a', 26).Select(letter => $"{(char)letter}")];

    [NotStored] public bool isPlaying;
    [NotStored] public int sel_Idx;

    protected override void OnStart()
    {
        mouseAnim!.Node.Hide();
        Run(PlaySong());
    }

    /// <summary>The letters of the whole song with their moments; -1 is none. The first one of each verse lights up a little early.</summary>
    public IEnumerable<(float At, int Letter)> Lights()
    {
        var begin = 0f;
        foreach (var ahead in new[] { .5f, .4f })
        {
            for (var i = 0; i < times.Count; i++) yield return (begin + times[i] - (i == 0 ? ahead : 0), i);
            begin += times[^1] + 1;
            yield return (begin, -1);
        }
    }

    public Steps PlaySong()
    {
        isPlaying = true;
        _audioSource.PlayOnce(song);
        var begin = World.Time;
        foreach (var (at, letter) in Lights())
        {
            yield return begin + at - World.Time;
            if (letter >= 0) L_idx = letter;
            Player.ShowDescText(letter < 0 ? "" : alphabet[letter]);
            Select_Alphabet(letter);
        }
        yield return 6;
        Buttons(true);
        isPlaying = false;
    }

    public void OnClick_Sel_Btn()
    {
        if (isPlaying) return;
        _audioSource.Volume = 1;
        Narrate(alphabet[sel_Idx], alphabet_sounds[sel_Idx]);
        Select_Alphabet(sel_Idx);
    }

    public void Select_Alphabet(int letter)
    {
        foreach (var (i, button) in alphaBtns.Index())
        {
            button.Node.Children.ShowOnly(i == letter ? 1 : 0);
            button.Node.Raised = i == letter;
        }
    }

    public override void Next()
    {
        if (!isPlaying)
        {
            FinishPart();
            return;
        }
        isPlaying = false;
        mouseAnim!.Node.Show();
        mouseAnim.PlayFirst();
    }

    public override void Refresh() => Player.RepeatPart();
}

/// <summary>Shows the letter k, and goes.</summary>
public class C2_L03_V5_MouseCtrl : Component
{
    public Clip? k_sound;
    public Node? k_obj;

    public void K_Play() => Run(K_Char_Play());

    public Steps K_Char_Play()
    {
        GameManager.instance.ShowDescText("k");
        World.Play(k_sound);
        k_obj!.Children.ShowOnly(1);
        yield return k_sound;
        k_obj.Children.ShowOnly(0);
        GameManager.instance.ShowDescText("");
        yield return .5f;
        Node.Hide();
    }
}

public class C2_L03_V6_Data
{
    /// <summary>What shows the letter, and how it is written.</summary>
    public Node? guide_obj, write_obj;

    public Clip? _sound_1, _sound_2;
    public string _guide_txt = "", _write_txt = "";

    /// <summary>When the model comes, and the second line, counted from the beginning of the first one.</summary>
    public float start_time_1, start_time_2;

    /// <summary>What the paper asks for.</summary>
    public string letter = "";
}

/// <summary>The first section shows how to write; in the others the child writes.</summary>
public class C2_L03_V6 : Part
{
    public int L_idx;

    public override int Present => L_idx;

    public C2_L03_V6_Data[] data = [];
    public Node? obj_parent;

    /// <summary>The paper, of which each section gets a fresh one.</summary>
    public Node? writePen;

    protected override void OnStart() => Begin(ShowInitGuide());

    public Steps ShowInitGuide()
    {
        var now = data[0];
        obj_parent!.DestroyChildren();
        yield return .1f;
        yield return Narrate(now._guide_txt, now._sound_1);
        now.guide_obj!.Copy(obj_parent);
        yield return Narrate(null, now._sound_2);
        now.write_obj!.Copy(obj_parent);
        yield return 1.5f;
        Buttons(true);
    }

    public Steps ShowExperience()
    {
        var now = data[L_idx];
        obj_parent!.DestroyChildren();
        yield return .1f;
        var paper = writePen!.Copy(obj_parent);
        var task = paper.Below<LetterGuide>();
        if (task is not null) task.Text = now.letter;
        Narrate(now._guide_txt, now._sound_1);
        yield return now.start_time_1;
        var model = now.guide_obj!.Copy(obj_parent);
        if (task is not null) task.glad = [model];
        yield return now.start_time_2 - now.start_time_1;
        Player.ShowDescText(now._write_txt);
        yield return 2;
        Buttons(true);
    }

    public override void Next()
    {
        Buttons(false);
        L_idx++;
        if (L_idx < data.Length) Begin(ShowExperience());
        else FinishPart();
    }

    public override void Previous()
    {
        if (L_idx == 0) return;
        Buttons(false);
        L_idx--;
        Refresh();
    }

    public override void Refresh() => Begin(L_idx == 0 ? ShowInitGuide() : ShowExperience());
}

/// <summary>Each letter is written somewhere else, in other colours: the child with the number of the section shows.</summary>
public sealed class TurnsWithTasks : Component
{
    public Color[] pale = [], ink = [];

    protected override void OnFrame()
    {
        var part = Node.Above<C2_L03_V6>()!;
        if (part.L_idx == ink.Length) return;
        Node.Children.ShowOnly(part.L_idx);
        var (letter, pen) = (part.writePen!.Below<LetterGuide>()!, part.writePen.Below<WritePen>()!);
        (letter.Tint, letter.Ink, pen.penColour) = (pale[part.L_idx], ink[part.L_idx], ink[part.L_idx]);
    }
}

/// <summary>The memory game after a line about it. Cards that are called the same are no pair.</summary>
public class C2_L03_V7 : CardPartB
{
    public Clip? intro_audio;
    public string intro_txt = "";

    protected override void OnStart()
    {
        Run(Intro());
        base.OnStart();
    }

    public Steps Intro()
    {
        yield return Narrate(intro_txt, intro_audio);
        Player.ShowDescText("");
    }

    public override void CheckMatch()
    {
        var (one, other) = (Name(selectedCard1!), Name(selectedCard2!));
        if (one == other || !cardMachtings.Exists(m => (one == m.match1 || one == m.match2) && (other == m.match1 || other == m.match2)))
        {
            Run(PutBack());
            return;
        }
        Node[] pair = [selectedCard1!, selectedCard2!];
        Found();
        // Whoever begins with this letter comes to both.
        foreach (var card in pair)
        {
            if (card.Child("thing") is not { } thing) continue;
            thing.Get<Picture>()!.Sprite = C2_L03.ThingOf(Name(card));
            thing.Show();
        }
        // Fox gets one, too.
        if (Node.Child("fox")?.Get<Actor>() is { } fox)
        {
            fox.Holds = C2_L03.ThingOf(Name(pair[0]));
            (fox.Pose, fox.Feeling) = fox.Holds.Name is "🍎" ? (Pose.Eat, Feeling.Yummy) : (Pose.Hold, fox.Holds.Name is "🐐" ? Feeling.Surprised : Feeling.Happy);
        }
        if (isEnd()) After(1.5f, EndPart);
        if (!isHide) return;
        foreach (var card in pair) card.Destroy();
    }

    static string Name(Node card) => Identity(card)._identifier.Trim();
}
