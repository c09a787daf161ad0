/*
 * Runs the play of two activities and paints the moving figures. C2_L09_V7 answers a right tap by
 * showing an actor, playing the frames of that verb, speaking the line and going on. C2_L09_V8
 * changes from the house panel to the garden panel once six questions are done. Runners paints the
 * frames under names such as "dog runs 0", and those names are the only tie between the painter
 * and the lists that play them.
 */
namespace Kestova.Camps;

/// <summary>Somebody acts out the right card.</summary>
public class C2_L09_V7 : CardQuizPart
{
    public List<Sprite?> run_sprites = [], hop_sprites = [], swim_sprites = [], fly_sprites = [], climb_sprites = [], walk_sprites = [];

    /// <summary>Who acts; away between the answers.</summary>
    public CharAnim? char_Anim;

    /// <summary>
    /// Adds the cards that have no "outline" child, since Mark looks that child up on the tapped
    /// card.
    /// </summary>
    public override IEnumerable<string> Lacks() => base.Lacks().Concat(cardTransList.Without("outline"));

    public override Steps ClickedRight(Node t)
    {
        Close();
        // Round is noted before the first pause. If it has changed by the time the line is spoken,
        // CorrectAnswer is not started for the old round, but the marks are still taken away.
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        Mark(t, true);
        char_Anim!.Node.Get<Picture>()!.Sprite = card._sprite;
        PlayAnim(card._identifier switch
        {
            "run" => run_sprites,
            "hop" => hop_sprites,
            "swim" => swim_sprites,
            "fly" => fly_sprites,
            "climb" => climb_sprites,
            _ => walk_sprites,
        });
        if (card._rightaudio is not null) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        Mark(t, false);
    }

    /// <summary>
    /// The actor and the "right" mark are on exactly while the outline is off. ClickedRight calls
    /// this with true before it starts the animation, and with false at its end.
    /// </summary>
    void Mark(Node card, bool isRight)
    {
        card["right"].Active = char_Anim!.Node.Active = isRight;
        card["outline"].Active = !isRight;
    }

    void PlayAnim(List<Sprite?> sps)
    {
        // The frames are copied, so a change to charSprites leaves the part's own list alone. With
        // an empty list nothing is started, and the card's still picture remains.
        char_Anim!.charSprites = [.. sps];
        if (sps.Count > 0) Run(char_Anim.AnimSprite());
    }
}

/// <summary>Pets go to their places, first in the house and then in the garden.</summary>
public class C2_L09_V8 : GladDragPart
{
    /// <summary>
    /// Must equal the number of homes on the first panel, which V8 builds from the indices 0 to 5.
    /// </summary>
    const int InTheHouse = 6;

    public Node? panel_1, panel_2;

    public override void NextQuestion()
    {
        // The base goes first, so the test below sees questionNum as the base leaves it for the
        // new question.
        base.NextQuestion();
        if (questionNum < InTheHouse) return;
        panel_1!.Hide();
        panel_2!.Show();
    }
}

/// <summary>Friends in motion, picture by picture: "dog runs 0" to "5", "rabbit hops 0" …</summary>
static class Runners
{
    /// <summary>
    /// The runtime calls this by itself before other code of the assembly is used, so the names are
    /// known without any call from a lesson.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Move("dog runs", Doing("🐶", Pose.Run), (-10, 0, 1.06f), (-4, .05f, 1), (6, .05f, .96f), (8, 0, 1), (2, -.03f, 1.05f), (-6, -.02f, 1.06f));
        Move("rabbit hops", Doing("rabbit", Pose.Jump),
            (0, -.09f, 1.12f), (-6, .02f, .96f), (-3, .1f, .94f), (3, .11f, .94f), (6, .03f, .96f), (0, -.08f, 1.08f));
        Move("jun swims", Doing("jun", Pose.Swim), (-4, 0, 1), (-2, .02f, 1.02f), (2, .04f, 1.03f), (4, .03f, 1.02f), (2, .01f, 1), (-2, -.01f, .99f));
        Move("owl flies", Doing("🦉", Pose.Jump), (-5, 0, 1), (-3, .05f, .97f), (0, .09f, .95f), (3, .08f, .97f), (1, .03f, 1.02f), (-3, -.02f, 1.04f));
        Sprite.Paint("in the air", 512, (canvas, about) =>
        {
            // The last row turns alpha into 3a - 2: full stays 1, .8 becomes .4, and two thirds or
            // less becomes 0. The solid figure stays and its faint shadow goes.
            using var noShadow = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 3, -2]) };
            canvas.SaveLayer(noShadow);
            Doing(about[0], Pose.Jump).Paint(canvas, new(0, 0, 512, 512));
            canvas.Restore();
        });
        Sprite.Paint("on a ladder", 512, (canvas, about) => Climb(canvas, about[0], 8, 0));
        // Each pair is a lean in degrees and a lift in pixels. The lift climbs to 26 and comes
        // down to 6, so the step back to the first frame, at 0, is small.
        foreach (var (i, (lean, up)) in new[] { (9f, 0f), (5, 14), (-3, 22), (-9, 26), (-5, 14), (3, 6) }.Index())
            Sprite.Paint($"panda climbs {i}", 512, canvas => Climb(canvas, "panda", lean, up));
        Move("mei walks", Doing("mei", Pose.Walk), (-4, 0, 1), (-2, .02f, .99f), (0, .03f, .98f), (4, 0, 1), (2, .02f, .99f), (0, .03f, .98f));
    }

    // Hand over hand, while the ladder stands still.
    static void Climb(SKCanvas canvas, string who, float lean, float up)
    {
        ((Sprite)"scenery/ladder").Paint(canvas, new(144, 0, 368, 512));
        // The ladder is already painted here, so the shift and the turn touch only the climber.
        // Canvas y grows downwards, so subtracting up lifts it.
        canvas.Translate(256, 270 - up);
        canvas.RotateDegrees(lean);
        ((Sprite)$"in the air/{who}").Paint(canvas, new(-210, -210, 210, 210));
    }

    // Each frame leans, is so high above the ground, and so long.
    static void Move(string name, Sprite animal, params (float Lean, float Up, float Long)[] frames)
    {
        foreach (var (i, (lean, up, length)) in frames.Index())
            Sprite.Paint($"{name} {i}", 512, canvas =>
            {
                // Up is a share of the 512 high picture: .1 raises the centre by 51.2, from 290 to
                // 238.8.
                canvas.Translate(256, 290 - up * 512);
                canvas.RotateDegrees(lean);
                // What is gained in length is lost in height, so the body keeps its area: 1.06
                // long is about .94 high. Long must not be 0.
                canvas.Scale(length, 1 / length);
                animal.Paint(canvas, new(-215, -215, 215, 215));
            });
    }
}
