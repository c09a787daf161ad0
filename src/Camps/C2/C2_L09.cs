using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Somebody acts out the right card: runs, hops, or shows it in a picture.</summary>
public class C2_L09_V7 : CardQuizPart
{
    public List<Sprite?> run_sprites = [], hop_sprites = [];

    /// <summary>Who acts; away between the answers.</summary>
    public CharAnim? char_Anim;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(cardTransList.Without("outline"));

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        Mark(t, true);
        char_Anim!.Node.Get<Picture>()!.Sprite = card._sprite;
        PlayAnim(card._identifier switch { "run" => run_sprites, "hop" => hop_sprites, _ => [] });
        if (card._rightaudio is not null) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        Mark(t, false);
    }

    void Mark(Node card, bool isRight)
    {
        card["right"].Active = char_Anim!.Node.Active = isRight;
        card["outline"].Active = !isRight;
    }

    void PlayAnim(List<Sprite?> sps)
    {
        char_Anim!.charSprites = [.. sps];
        if (sps.Count > 0) Run(char_Anim.AnimSprite());
    }
}

/// <summary>Pets go to their places, first in the house and then in the garden.</summary>
public class C2_L09_V8 : GladDragPart
{
    const int InTheHouse = 6;

    public Node? panel_1, panel_2;

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum < InTheHouse) return;
        panel_1!.Hide();
        panel_2!.Show();
    }
}

/// <summary>Animals that no emoji shows in motion: "dog runs 0" to "3", and "rabbit hops 0" to "5".</summary>
static class Runners
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Move("dog runs", "🐕", (-14, 0, 1.08f), (-5, .1f, 1), (9, .08f, .94f), (0, -.02f, 1.04f));
        Move("rabbit hops", "🐇", (0, -.05f, 1.1f), (-16, .08f, .96f), (-8, .2f, .94f), (6, .22f, .94f), (14, .09f, .96f), (0, -.04f, 1.08f));
    }

    // Each frame leans, is so high above the ground, and so long.
    static void Move(string name, Sprite animal, params (float Lean, float Up, float Long)[] frames)
    {
        foreach (var (i, (lean, up, length)) in frames.Index())
            Sprite.Paint($"{name} {i}", 512, canvas =>
            {
                canvas.Translate(256, 290 - up * 512);
                canvas.RotateDegrees(lean);
                canvas.Scale(length, 1 / length);
                animal.Paint(canvas, new(-190, -190, 190, 190));
            });
    }
}
