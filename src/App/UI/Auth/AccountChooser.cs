using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The cards of the family's two children, of whom one is chosen.</summary>
public static class AccountChooser
{
    public static Node Build(float y, Toggle main, AvatarUI mainAvatar, Toggle sub, AvatarUI subAvatar)
    {
        var cards = Group("accounts", 0, y, 900, 420, new Row { Spacing = new(50, 0) }, new Shaken(),
            Ui.Choice(main, "mainAccountToggle", 0, 0, 400, 420, mainAvatar.Tall("mainAccountAvatar")),
            Ui.Choice(sub, "subAccountToggle", 0, 0, 400, 420, subAvatar.Tall("subAccountAvatar")));
        main.Group = sub.Group = cards;
        return cards;
    }

    /// <summary>Goes on as the marked child. Where none is marked it asks for one: nobody may learn in another child's name.</summary>
    public static bool Choose(Toggle main, Toggle sub)
    {
        if (main.IsOn || sub.IsOn)
        {
            UserController.Instance.SelectAccountWithIndex(main.IsOn ? 0 : 1);
            return true;
        }
        UIManager.Instance.ShowToast("请先点一下孩子的头像");
        main.Node.Above<Shaken>()!.Shake(0, 4, 16, .06f);
        return false;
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
