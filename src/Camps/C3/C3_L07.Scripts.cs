namespace Kestova.Camps;

/// <summary>
/// A guide swings one step further to the left with each section. When that is told the guide moves, and then whoever the section is about; both have the looks "stand" and "anim".
/// </summary>
public class C3_L07_V1 : IntroPart
{
    public Node? angelTransform;

    /// <summary>So far it goes with each section, in 1 / <see cref="moveSpeed"/> seconds.</summary>
    public float leftMoveAmount = 50, moveSpeed = 1.5f;

    public bool resetPositionOnRefresh = true, enableSwing = true;

    /// <summary>Degrees to each side; a quarter of a swing takes π / <see cref="swingSpeed"/> seconds.</summary>
    public float swingAngle = 3, swingSpeed = .8f;

    /// <summary>Where the guide begins.</summary>
    [NotStored] public Vector2 initialAnchoredPosition;
    [NotStored] public float initialRotation;

    Routine? swingCoroutine, posing;

    public override IEnumerable<string> Lacks()
    {
        if (angelTransform is null) yield return "a guide";
        foreach (var lack in base.Lacks().Concat(Node.Children.Take(SectionCount).Append(angelTransform).Without("stand", "anim"))) yield return lack;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (angelTransform is not null) (initialAnchoredPosition, initialRotation) = (angelTransform.LocalPosition, angelTransform.Angle);
    }

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    // The buttons wait until everybody has moved.
    protected override void Told() { }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        Node.Children.Take(SectionCount).ShowOnly(sectionNo);
        PlayContent(sectionNo);
        posing?.Stop();
        posing = Run(PlayAnim());
        AdjustAngelTransform(sectionNo);
        isStart = true;
    }

    Steps PlayAnim()
    {
        yield return clipList.ElementAtOrDefault(sectionNo);
        Move(angelTransform, true);
        yield return .5f;
        Move(Section, true);
        yield return 2;
        Move(angelTransform, false);
        yield return 1;
        Player.ControlNextPanel(true, true, false);
    }

    static void Move(Node? who, bool moves)
    {
        if (who?.Child("stand") is { } stand) stand.Active = !moves;
        if (who?.Child("anim") is { } anim) anim.Active = moves;
    }

    void AdjustAngelTransform(int section)
    {
        if (angelTransform is null) return;
        angelTransform.MoveLocalTo(initialAnchoredPosition - new Vector2(leftMoveAmount * section, 0), 1 / moveSpeed);
        if (!enableSwing) return;
        swingCoroutine?.Stop();
        swingCoroutine = Run(Swing(angelTransform));
    }

    Steps Swing(Node guide)
    {
        var (middle, begin) = (guide.Angle, World.Time);
        while (true)
        {
            guide.Angle = middle + swingAngle * (float)Math.Sin((World.Time - begin) * swingSpeed / 2);
            yield return Wait.Frame;
        }
    }

    public override void Previous()
    {
        for (var i = Math.Max(0, sectionNo - 1); i < SectionCount; i++) Move(Node.Child(i), false);
        base.Previous();
    }

    public override void Refresh()
    {
        Buttons(false);
        swingCoroutine?.Stop();
        if (resetPositionOnRefresh && angelTransform is not null) (angelTransform.LocalPosition, angelTransform.Angle) = (initialAnchoredPosition, initialRotation);
        Move(Section, true);
        BeginSection();
    }

    protected override void OnHidden() => swingCoroutine?.Stop();
}

/// <summary>A row of animals is named. Then all of them hop, and any may be touched.</summary>
public class C3_L07_V2 : LightUpPart
{
    public override void Next()
    {
        base.Next();
        if (sectionNo == SectionCount) itemsList.JumpTogether();
    }
}
