namespace Kestova.Camps;

/// <summary>First the answers are what was done, and from the seventh question on who did it: "first" and "second" of "ButtonPanel".</summary>
public class C8_L05_V5 : IntroNextSelectPart
{
    const int SecondBank = 6;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "first", "second" })
            if (Node.Child("ButtonPanel")?.Child(name) is null) yield return $"a child \"{name}\" in \"ButtonPanel\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum < SecondBank) return;
        Node["ButtonPanel"]["first"].Hide();
        Node["ButtonPanel"]["second"].Show();
    }

    // The kitchen is theirs again.
    public override void FinishPart()
    {
        Node.Child("QuizPanel")?.Hide();
        base.FinishPart();
    }
}

/// <summary>Something to find or to catch, and the line that names it.</summary>
public sealed class CatchItem
{
    public string? _text;
    public Clip? _audio;
    public Node? _item;
}

/// <summary>Things fall from the trees, and the basket catches what is named. Child i of "basket" is thing i when it lies in there.</summary>
public class C8_L05_V7 : Part
{
    public CatchItem[] items = [];

    /// <summary>What is named now.</summary>
    public int catchIndex;

    public override int Present => catchIndex;

    public override IEnumerable<string> Lacks()
    {
        if ((Node.Child("basket")?.Children.Count ?? 0) < items.Length) yield return "a child of \"basket\" for each of its items";
        if (Node.Child("basket")?.Get<Basket>() is null) yield return "a Basket on \"basket\"";
        if (items.Any(i => i._item?.Get<FallingItem>() is null)) yield return "a FallingItem on each of its items";
    }

    protected override void OnStart() => Begin(SetCatchItem(catchIndex));

    public virtual Steps SetCatchItem(int index)
    {
        if (index > 0) Node["basket"].Child(index - 1)?.Show();
        if (index >= items.Length)
        {
            // The last one is seen in the basket before the part ends.
            if (index > 0) yield return 1.5f;
            FinishPart();
            yield break;
        }
        catchIndex = index;
        items[index]._item?.Show();
        yield return Narrate(items[index]._text ?? "", items[index]._audio);
    }

    /// <summary>Something has fallen into the basket.</summary>
    public virtual void OnCollide(Node item)
    {
        if (items.ElementAtOrDefault(catchIndex)?._item != item || !item.Active) return;
        item.Hide();
        Player.PlayRightClickClip();
        Begin(SetCatchItem(catchIndex + 1));
    }
}

/// <summary>A finger pulls it to and fro; it tells the part what falls into it.</summary>
public sealed class Basket : Draggable
{
    /// <summary>The part's root.</summary>
    public Node? qPart;

    public bool isDraggable = true;

    protected override void OnCreated() => Node.Need<Hitbox>().Entered.Add(Catch);

    void Catch(Hitbox other)
    {
        if (other.Tag == "item") qPart?.Get<C8_L05_V7>()?.OnCollide(other.Node);
    }

    // Outside of the stage nobody could fetch it back.
    public override void OnDrag(Pointer pointer)
    {
        var most = (World.Width - Node.Width) / 2;
        if (isDraggable) Node.Position = Node.Position with { X = Math.Clamp(Node.Position.X + pointer.Delta.X, -most, most) };
    }

    // It stays where the finger leaves it.
    public override void PutBack() { }
}

/// <summary>Falls at a speed of its own, and once more from the top when it has passed its target.</summary>
public sealed class FallingItem : Component
{
    const float Slowest = 60, Fastest = 120;

    public Node? target;

    /// <summary>In a second; down is negative.</summary>
    [NotStored] public float speed;
    [NotStored] public Vector2 orgPosition;

    protected override void OnStart()
    {
        orgPosition = Node.Position;
        speed = -Slowest - World.Random.NextSingle() * (Fastest - Slowest);
    }

    protected override void OnFrame()
    {
        Node.Position += new Vector2(0, speed * (float)World.Tick);
        if (target is not null && Node.Position.Y < target.Position.Y) Node.Position = orgPosition;
    }
}

public class C8_L05_V4() : AskedGrid(-1, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15);

/// <summary>Who did what? Both are pictures, and the card closes the sentence.</summary>
public class C8_L05_V8 : PictureDrags
{
    public Clip?[] right_clip = [];
    public string[] right_desc = [];
    public Picture? question_sbuject, question_verb;
    public Sprite[] subject_sprite = [], verb_sprite = [];

    public override IEnumerable<string> Lacks()
    {
        if (right_clip.Length < problems.Length || right_desc.Length < problems.Length) yield return "a reply for each question";
        if (question_sbuject is not null && (question_verb is null || subject_sprite.Length < problems.Length || verb_sprite.Length < problems.Length))
            yield return "pictures of who did what for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void ShowPictures()
    {
        base.ShowPictures();
        question_sbuject?.Sprite = subject_sprite[questionNum];
        question_verb?.Sprite = verb_sprite[questionNum];
    }

    public override Steps ClickedRight(Node t)
    {
        Fill(t);
        var mine = Round;
        yield return Narrate(right_desc[questionNum], right_clip[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
    }
}
