using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Asks who is going to learn.</summary>
public sealed class AddChildInfoScreen : IScreen
{
    readonly ChildForm child = new();

    protected override void OnCreated() => Node.Add(Ui.Card("谁来学英语？", AuthScene.CardPlace.X, 0, 1140, 940,
        ChildForm.Build(child, 0, 0),
        TextButton("start_Button", "开始学习", 0, -360, 560, 120, Color.Orange, Begin, "🚀")));

    public override void Initialize() => child.Fill();

    void Begin()
    {
        if (child.HasName()) UserController.Instance.OnSetChildInfo(child.Name, child.Gender, child.Year, child.Month);
    }
}
