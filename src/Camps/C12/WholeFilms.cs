namespace Kestova.Camps;

/// <summary>A film without chapters: whoever goes back sees all of it again.</summary>
public abstract class WholeFilm : IntroGroup
{
    public override void Previous() => Refresh();

    public override void Refresh()
    {
        idx = 0;
        base.Refresh();
    }
}
