namespace Kestova.Camps;

public class C4_L08_V7_bullet : NumberBullet;

public class C4_L08_V7_enemy : NumberEnemy;

/// <summary>Larger numbers, and some balloons are faster.</summary>
public class C4_L08_V7 : NumberGame
{
    protected override string[] txts => ["45", "53", "69", "71", "83", "94", "55", "67", "78"];
    protected override string[] aimtxt => ["Forty-Five", "Fifty-Three", "Sixty-Nine", "Seventy-One", "Eighty-Three", "Ninety-Four", "Fifty-Five", "Sixty-Seven", "Seventy-eight"];
    protected override int Fastest => 20;
}

/// <summary>Pages of their own come before the statements. With each answer one sees what comes of it: the second child of its picture.</summary>
public class C4_L08_V4 : IntroYesNoPart
{
    protected override void BackToStart() => Player.RepeatPart();

    public override Steps ShowQuestions()
    {
        this.LookAt(isAnswered: false);
        return base.ShowQuestions();
    }

    public override Steps CheckResult(bool isCorrect)
    {
        this.LookAt(isAnswered: true);
        return base.CheckResult(isCorrect);
    }

    protected override Steps Reveal()
    {
        yield return 2;
    }
}
