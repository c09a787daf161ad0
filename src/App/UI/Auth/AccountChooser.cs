using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The cards of the family's two children, of whom one is chosen.</summary>
public static class AccountChooser
{
    public static Node Build(float y, Toggle main, AvatarUI mainAvatar, Toggle sub, AvatarUI subAvatar)
    {
        var cards = Group("accounts", 0, y, 900, 420, new Row { Spacing = new(50, 0) },
            Ui.Choice(main, "mainAccountToggle", 0, 0, 400, 420, mainAvatar.Tall("mainAccountAvatar")),
            Ui.Choice(sub, "subAccountToggle", 0, 0, 400, 420, subAvatar.Tall("subAccountAvatar")));
        main.Group = sub.Group = cards;
        return cards;
    }

    /// <summary>Shows the children and who of them was chosen last, if anybody.</summary>
    public static void LoadUI(Toggle main, AvatarUI mainAvatar, Toggle sub, AvatarUI subAvatar)
    {
        var accounts = UserController.Instance.GetAccountList();
        mainAvatar.LoadUI(accounts.ElementAtOrDefault(0)?.GetProfile());
        subAvatar.LoadUI(accounts.ElementAtOrDefault(1)?.GetProfile());
        var chosen = UserController.Instance.GetCurrentAccountIndex();
        (main.IsOn, sub.IsOn) = (chosen == 0, chosen == 1);
    }
}
