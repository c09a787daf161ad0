using Kestova.Model;

namespace Kestova.App;

// The children of the signed-in family, until it removes its account.
public sealed partial class UserController
{
    public void LoadAccountList(Action<bool>? callback) => Ask(Data.GetAccountList, callback);

    public List<Account> GetAccountList() => [.. Data.AccountList];

    public void SelectAccountWithIndex(int index) => Data.SelectAccountWithIndex(index);

    public Account? GetCurrentAccount() => Data.GetCurrentAccount();

    public int GetCurrentAccountIndex() => Data.CurrentAccountIndex;

    public UserData GetCurrentUser() => Data.uData;

    public AvatarProfile GetAvatarProfile() => Data.uData.profile.GetAvatarProfile();

    public void OnSetChildInfo(string name, int gender, int year, int month) => SetChild(name, gender, year, month, success =>
    {
        if (success) ChooseChild();
    });

    public void OnChangeChildInfo(string name, int gender, int year, int month, Action<bool>? callback) => SetChild(name, gender, year, month, callback);

    // Nobody is asked for the day: it stays as it was while year and month do.
    static void SetChild(string name, int gender, int year, int month, Action<bool>? then)
    {
        var (inMonth, known) = ($"{year}-{month:00}-", Data.uData.profile.birthday);
        Ask(done => Data.SetProfile(name, (Gender)gender, known.StartsWith(inMonth, StringComparison.Ordinal) ? known : inMonth + "01", done), then);
    }

    /// <summary>Gives the child the picture of this file.</summary>
    public void UploadAvatar(string path, Action<bool>? callback) => Ask(done => Data.UploadAvatar(path, done), callback);

    public void ChangeUserMode(UserMode mode, Action<bool>? callback) => Ask(done => Data.SetUserMode(mode, done), callback);

    // Removing everything.

    public void GetToken() => Data.GetToken(Device.Id, null);

    public void RemoveAccount(string code)
    {
        if (!CheckSMS(code, Data.uData.profile.phone)) return;
        // A token works once, so each try fetches its own.
        Ask(done => Data.GetToken(Device.Id, (success, message) =>
        {
            if (success && Data.token != "") Data.RemoveUser(Device.Id, typedCode, done);
            else done(false, message);
        }), success =>
        {
            if (!success) return;
            ResetSMS();
            Data.SignOut();
            AppManager.Instance.OnRemovedUser();
            Toast("账户已注销，所有资料都已删除。");
        });
    }
}
