using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The two children of a family, of whom one is chosen.</summary>
public sealed class AccountChooser : Component
{
    readonly AvatarUI mainAccountAvatar = new(), subAccountAvatar = new();
    readonly Toggle mainAccountToggle = new(), subAccountToggle = new();

    /// <summary>The chosen one: 0, 1, or -1 for none.</summary>
    public int Chosen => mainAccountToggle.IsOn ? 0 : subAccountToggle.IsOn ? 1 : -1;

    public static Node Build(AccountChooser chooser, float x, float y)
    {
        var node = Group("accounts", x, y, 900, 420, chooser,
            Ui.Choice(chooser.mainAccountToggle, "mainAccountToggle", -225, 0, 400, 420, AvatarUI.Tall(chooser.mainAccountAvatar, "mainAccountAvatar")),
            Ui.Choice(chooser.subAccountToggle, "subAccountToggle", 225, 0, 400, 420, AvatarUI.Tall(chooser.subAccountAvatar, "subAccountAvatar")));
        chooser.mainAccountToggle.Group = chooser.subAccountToggle.Group = node;
        return node;
    }

    public void LoadUI()
    {
        var accounts = UserController.Instance.GetAccountList();
        var chosen = UserController.Instance.GetCurrentAccountIndex();
        Show(mainAccountToggle, mainAccountAvatar, accounts.ElementAtOrDefault(0), chosen == 0);
        Show(subAccountToggle, subAccountAvatar, accounts.ElementAtOrDefault(1), chosen == 1);
    }

    static void Show(Toggle toggle, AvatarUI avatar, Account? account, bool chosen)
    {
        toggle.Node.Active = account is not null;
        toggle.IsOn = chosen;
        if (account is not null) avatar.LoadUI(account.GetProfile());
    }
}
