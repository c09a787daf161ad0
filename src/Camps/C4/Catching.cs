namespace Kestova.Camps;

/// <summary>A new wave of pictures falls every nine seconds. Who lets the one that is asked for fall out of sight may begin again.</summary>
public class C4_L12_V7 : DropGame
{
    const float Wave = 9;

    bool isGameOver, isRightclick;

    protected override float LeastGravity => 2;
    protected override float MoreGravity => 4;

    public override Steps GenGameQuestion()
    {
        while (!isGameOver)
        {
            obj_parent!.DestroyChildren();
            Narrate(problems[questionNum]._questionText, problems[questionNum]._questionAudio);
            GenObjs();
            isRightclick = false;
            yield return Wave;
        }
    }

    public override void OnCardClick(Node o)
    {
        if (isGameOver) return;
        // One picture of each wave is enough.
        if (isRightclick || o.Name != problems[questionNum]._answer)
        {
            o["wrong"].Flash(this);
            return;
        }
        isRightclick = true;
        World.Play("fx:pop");
        o.ThrowStars();
        data.RemoveAt(selIdx);
        selObj?.Destroy();
        if (++questionNum < problems.Length) return;
        Log.Info("Game Success!");
        successObj?.Show();
        isGameOver = true;
        Begin(GotoNext());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isGameOver || !selObj.Alive() || selObj.WorldPosition.Y >= -100) return;
        GameOver();
    }

    // It may also have met the ground.
    public override void GameOver()
    {
        Log.Info("Game Over!");
        isGameOver = true;
        base.GameOver();
    }

    public override void OnClickReplay()
    {
        isGameOver = false;
        base.OnClickReplay();
    }
}
