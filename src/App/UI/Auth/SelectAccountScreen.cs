using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Asks which of the family's two children is there.</summary>
public sealed class SelectAccountScreen : IScreen
{
    readonly AvatarUI mainAccountAvatar = new(), subAccountAvatar = new();
    readonly Toggle mainAccountToggle = new(), subAccountToggle = new();

    protected override void OnCreated()
    {
        Node.Add(Ui.Card("今天谁来学习？", AuthScene.CardPlace.X, 0, 1080, 840,
            AccountChooser.Build(10, mainAccountToggle, mainAccountAvatar, subAccountToggle, subAccountAvatar),
            TextButton("loginButton", "就是我！", 0, -310, 560, 120, Color.Orange, LoginButtonClicked)));
        Node.Add(Ui.BackButton(BackButtonClicked, "backButton"));
    }

    public override void Initialize() => AccountChooser.LoadUI(mainAccountToggle, mainAccountAvatar, subAccountToggle, subAccountAvatar);

    void LoginButtonClicked()
    {
        if (!AccountChooser.Choose(mainAccountToggle, subAccountToggle)) return;
        if (string.IsNullOrWhiteSpace(User.GetCurrentAccount()?.name)) NextScreen("add_child_info");
        else User.UserIDLogin();
    }

    // Who was signed in at the start has never seen the form, so there is no way back to it.
    void BackButtonClicked() => NextScreen("phone_login");
}
