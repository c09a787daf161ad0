namespace Kestova.Lessons;

/// <summary>Page after page. The child turns them with the player's buttons, and behind the last one the part ends.</summary>
public abstract class PageByPage : C2_Level
{
    /// <summary>The present page.</summary>
    public int L_idx;

    protected abstract int PageCount { get; }

    public override int Present => L_idx;

    protected override void OnStart() => Begin(ShowContent());

    /// <summary>Shows and tells the present page.</summary>
    public abstract Steps ShowContent();

    /// <summary>What a page leaves when another one comes.</summary>
    protected virtual void Leave() { }

    public override void Leaf(int by)
    {
        if (by != 0) Leave();
        // Behind the last page nothing follows; whoever asks for it hears that one.
        if (L_idx + by >= PageCount)
        {
            FinishPart();
            return;
        }
        L_idx = Math.Max(0, L_idx + by);
        // Some begin anew in their own way.
        if (by < 0 && L_idx == 0) Refresh();
        else Begin(ShowContent());
    }
}

/// <summary>Tells step after step. Each has lines, with a clip for each of them or one for all, and an object that belongs to it.</summary>
public abstract class StepByStep<TStep> : PageByPage where TStep : IntrodataJ
{
    public TStep[] data = [];

    /// <summary>Unless it is 0, this step only shows its object; and lines that share a clip take no more than this fraction of it.</summary>
    public int Cdelay;

    protected TStep Step => data[L_idx];

    protected override int PageCount => data.Length;

    protected bool OnlyShows => Cdelay != 0 && L_idx == Cdelay;

    public override IEnumerable<string> Lacks()
    {
        if (data.Length == 0) yield return "steps in data";
        if (data.Any(step => step.s_obj is null)) yield return "an object for each step";
        if (data.Any(step => !step.onesound && step.sound.Length < step.txt.Length)) yield return "a clip for each line of a step";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected Steps Lines()
    {
        if (!Step.onesound)
        {
            yield return Run(Narrate(Step.txt, Step.sound[..Step.txt.Length]));
            yield break;
        }
        var whole = Step.sound.FirstOrDefault();
        Narrate(null, whole);
        foreach (var line in Step.txt)
        {
            Player.ShowDescText(line);
            yield return (whole?.Length ?? 0) / (Math.Max(1, Cdelay) * Step.txt.Length);
        }
    }
}

/// <summary>
/// Lights each step's object up while it is told. A story goes on by itself.
/// The step that Cdelay names keeps its object, a quiz for example, and no buttons come.
/// </summary>
public abstract class LitStepByStep<TStep> : StepByStep<TStep> where TStep : IntrodataJ
{
    protected virtual bool LightsUp => !Step.storyMode;

    protected virtual bool IsSkipped => false;

    public override Steps ShowContent()
    {
        Buttons(false);
        if (IsSkipped)
        {
            Step.s_obj!.Hide();
            Next();
            yield break;
        }
        if (OnlyShows || LightsUp) Step.s_obj!.Show();
        if (OnlyShows) yield break;
        if (!Step.displayButton) yield return Run(Lines());
        if (Step.storyMode)
        {
            Next();
            yield break;
        }
        Step.s_obj!.Hide();
        if (!Step.displayButton) Buttons(true);
    }
}
