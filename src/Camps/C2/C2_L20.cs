namespace Kestova.Camps;

/// <summary>Parts are told and then tapped, and with every right tap the picture goes one step on. When it is whole, somebody goes up.</summary>
public class C2_L20_V4 : IntroNextTapPart
{
    public Sprite?[] q_sprites = [];
    public Picture? s_img;
    public Node? guest;

    int s_idx;

    public override Steps ClickRight(Node t)
    {
        if (s_idx == q_sprites.Length - 1) guest?.Show();
        yield return Run(MarkRight(t, cut: false));
        if (++s_idx < q_sprites.Length) s_img!.Sprite = q_sprites[s_idx];
        CorrectAnswer();
    }
}

/// <summary>Shows each time that something falls into a box. The last time is too much for it.</summary>
public sealed class BurstsInTheEnd : Component
{
    public int Times;
    public Picture? Box;

    int fallen;

    protected override void OnShown()
    {
        if (++fallen < Times) return;
        Box!.Sprite = "flat-cardboard";
        Box.Node.Shine();
        World.Play("fx:pop");
    }
}
