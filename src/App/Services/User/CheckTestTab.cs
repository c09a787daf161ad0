namespace Kestova.App;

/// <summary>On the way to a camp's test: hides it in the last camp, which closes the course without one.</summary>
public sealed class CheckTestTab : Component
{
    const int LastCamp = 12;

    protected override void OnShown() => Node.Scale = new(DataManager.Instance.lData.level_id == LastCamp ? 0 : 1, 1);
}
