using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Asks which of the family's two children is there.</summary>
public sealed class SelectAccountScreen : IScreen
{
    readonly AccountChooser accounts = new();
    Node loginButton = null!;

    protected override void OnCreated()
    {
        Node.Add(Ui.Card("今天谁来学习？", AuthScene.CardPlace.X, 0, 1080, 840,
            AccountChooser.Build(accounts, 0, 10),
            loginButton = TextButton("loginButton", "就是我！", 0, -310, 560, 120, Color.Orange, LoginButtonClicked)));
        Node.Add(Ui.BackButton(() => NextScreen("phone_login"), "backButton"));
    }

    public override void Initialize() => accounts.LoadUI();

    // It comes once somebody is chosen.
    protected override void OnFrame() => loginButton.Active = accounts.Chosen >= 0;

    void LoginButtonClicked()
    {
        UserController.Instance.SelectAccountWithIndex(accounts.Chosen);
        if (string.IsNullOrWhiteSpace(UserController.Instance.GetCurrentAccount()?.name)) NextScreen("add_child_info");
        else UserController.Instance.UserIDLogin();
    }
}
