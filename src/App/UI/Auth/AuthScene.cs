using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The way into the app: film, consent, signing in and the child's name.</summary>
public static class AuthScene
{
    /// <summary>Where the white card of each screen stands, beside the two animals.</summary>
    public static readonly Vector2 CardPlace = new(350, 0);

    public static Node Build()
    {
        var forgetPassword = new ForgetPasswordScreen { id = "forget_password" };
        var screens = ScreenManager.Scene(
            new StartScreen { id = "start" },
            new SplashVideoScreen { id = "splash_video" },
            new PrivacyScreen { id = "privacy" },
            new PhoneLoginScreen { id = "phone_login" },
            new IDLoginScreen { id = "id_login" },
            forgetPassword,
            new NewPasswordScreen { id = "new_password", phone_InputField = forgetPassword.phone_InputField },
            new AddChildInfoScreen { id = "add_child_info" },
            new SelectAccountScreen { id = "select_account" });
        return Scenery.Behind(screens, Kit.Friend("🦁", -680, Pose.Wave, 1.05f, -420), Kit.Friend("rabbit", -340, Pose.Stand, .85f, -450));
    }

    public static Node Card(string title, float height, params IEnumerable<IPiece?> with) => Ui.Card(title, CardPlace.X, CardPlace.Y, 820, height, with);

    /// <summary>Stands while the app finds out who is there.</summary>
    sealed class StartScreen : IScreen
    {
        protected override void OnCreated() => Node.Add(Text("Kestova英语", 150, CardPlace.X, 60, 1000));
    }
}
