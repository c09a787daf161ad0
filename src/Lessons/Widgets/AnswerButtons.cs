namespace Kestova.Lessons;

/// <summary>A button with a number. It never judges a tap: the part does.</summary>
public abstract class IndexButton : Component
{
    public int idx;

    protected override void OnStart() => Node.Need<Button>().Clicked.Add(OnBtnClick);

    public virtual void OnBtnClick() { }
}

/// <summary>Flashes the sign that the part asks for.</summary>
public abstract class AnswerButton : IndexButton
{
    /// <summary>The wrong and the right sign.</summary>
    public Node? x_Obj, r_Obj;

    /// <summary>Hides the sign at the start.</summary>
    public bool isdisableX, isdisableR;

    protected override void OnStart()
    {
        base.OnStart();
        if (isdisableX) x_Obj?.Hide();
        if (isdisableR) r_Obj?.Hide();
    }

    public void Wrong_Disappear() => x_Obj.Flash(this);
    public void Right_Disappear() => r_Obj.Flash(this);
}

/// <summary>The same for places, whose signs are hidden in the scene.</summary>
public abstract class PlaceButton : IndexButton
{
    public Node? x_Obj, r_Obj;

    public void Wrong() => x_Obj.Flash(this);
    public void Right() => r_Obj.Flash(this);
}

/// <summary>Something to choose.</summary>
public class C_Btn_Sel : AnswerButton
{
    public override void OnBtnClick()
    {
        if (World.Find<C2_Level>() is not { } part) return;
        part.sel_Idx = idx;
        part.OnClick_Sel_Btn();
    }
}

/// <summary>A place for what was chosen.</summary>
public sealed class C_Btn_Slot : PlaceButton
{
    public override void OnBtnClick()
    {
        if (World.Find<C2_Level>() is not { } part) return;
        part.slot_Idx = idx;
        part.OnClick_Slot_Btn();
    }
}

/// <summary>Hands in what was typed into its fields.</summary>
public sealed class C_Btn_Submit : AnswerButton
{
    public Node[] lineEdit = [];

    IEnumerable<InputField> Fields => lineEdit.Select(n => n.Get<InputField>()!);

    // The enter key hands in too, once every field in sight says something.
    protected override void OnStart()
    {
        base.OnStart();
        foreach (var field in Fields) field.Submitted.Add(_ => { if (Fields.All(f => f.Text.Length > 0 || !f.Node.Shown)) OnBtnClick(); });
    }

    public override void OnBtnClick()
    {
        if (World.Find<InputFieldPart>() is not { } part) return;
        part.idx = idx;
        part.temp = [.. Fields.Select(f => f.Text)];
        part.OnClick_Submit_Btn();
    }
}

/// <summary>Reports to a <see cref="Level"/>. Its first child holds the right sign and then the wrong one.</summary>
public sealed class C_ButtonItem : PlaceButton
{
    protected override void OnStart()
    {
        (r_Obj, x_Obj) = (Node.Child(0)?.Child(0), Node.Child(0)?.Child(1));
        base.OnStart();
    }

    public override void OnBtnClick()
    {
        if (World.Find<Level>() is not { } level) return;
        level.draggedItemIdx = idx;
        level.OnNext();
    }
}

/// <summary>One of a pair. The part's script hears its taps and keeps in it whether its partner was found.</summary>
public sealed class C_Match_Btn : IndexButton
{
    /// <summary>The wrong sign.</summary>
    public Node? XObj;

    [NotStored] public bool isMatched;

    public void WrongX() => XObj.Flash(this);
}

/// <summary>Lets touches through where its picture is transparent.</summary>
public sealed class C_Area_Btn : Component
{
    protected override void OnStart()
    {
        if (Node.Get<Picture>() is { } picture) picture.TouchAlpha = .1f;
    }
}

public abstract class LateMark : Component, IChecked
{
    public float delay;

    protected Node Right => Node["right"];

    public IEnumerable<string> Lacks() => new[] { Node }.Without("right");

    protected override void OnShown() => After(delay, Right.Show);
}

/// <summary>Shows its child "right" a while after it came into sight itself.</summary>
public sealed class C_ShowRight : LateMark
{
    protected override void OnHidden() => Right.Hide();
}

/// <summary>The same for a mark that shows in the scene at first.</summary>
public sealed class C_delayRightShow : LateMark
{
    protected override void OnShown()
    {
        Right.Hide();
        base.OnShown();
    }
}
