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

/// <summary>Shows each time that something falls into a box. The boat below it gets heavier, and the last thing is too much for it.</summary>
public sealed class SinksInTheEnd : Component
{
    public Node? Boat, Afloat;

    /// <summary>What it can carry, in its order.</summary>
    public Node[] Load = [];

    int fallen;

    protected override void OnShown()
    {
        if (fallen < Load.Length)
        {
            Load[fallen++].Show();
            Boat!.MoveLocalTo(new(0, -14 * fallen), .4f).Ease(Ease.InOut);
        }
        else
        {
            Boat!.Hide();
            Afloat!.Show();
            World.Play("fx:splash");
        }
    }
}
