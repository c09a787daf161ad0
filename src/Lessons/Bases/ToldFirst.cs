namespace Kestova.Lessons;

/// <summary>
/// First told, then asked. It holds the page that is told, turns it with the player's buttons, which it offers when nobody speaks any more,
/// and behind the last page begins what follows. From there no button leads back.
/// </summary>
/// <param name="tell">Shows a page and tells it.</param>
public sealed class ToldFirst(Part part, Func<int> pages, Func<int, Steps> tell, Action then)
{
    public int Page { get; set; }

    /// <summary>Takes a page away.</summary>
    public Action<int>? Leaves { get; init; }

    /// <summary>Does the next page follow this one without a button?</summary>
    public Func<int, bool> LeadsOn { get; init; } = _ => false;

    /// <summary>The first page is a greeting: the next one follows by itself, but not when one comes back to it.</summary>
    public bool Greets { get; init; }

    bool isGreeted;

    public bool IsOver => Page >= pages();

    /// <summary>Tells the present page, or begins what follows.</summary>
    public void Tell()
    {
        Part.Buttons(false);
        GameManager.instance.Asking.GoOn();
        if (!IsOver) part.Begin(TellPage());
        else
        {
            part._audioSource.Stop();
            then();
        }
    }

    /// <summary>False when the buttons belong to what follows.</summary>
    public bool Leaf(int by)
    {
        if (IsOver) return false;
        isGreeted = true;
        Leaves?.Invoke(Page);
        Page = Turn(Page, by, LeadsOn);
        Tell();
        return true;
    }

    /// <summary>The page that follows, or the one before. Back to a page that leads on by itself would lead here again.</summary>
    public static int Turn(int page, int by, Func<int, bool> leadsOn)
    {
        page = Math.Max(0, page + by);
        while (by < 0 && page > 0 && leadsOn(page)) page--;
        return page;
    }

    Steps TellPage()
    {
        yield return part.Run(tell(Page));
        yield return Wait.Until(() => !part._audioSource.IsPlaying);
        if (LeadsOn(Page) || Greets && !isGreeted) Leaf(1);
        else Part.Buttons(true);
    }
}
