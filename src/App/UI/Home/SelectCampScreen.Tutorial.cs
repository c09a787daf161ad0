/*
 * Offers the tutorial film to new users and remembers two things in the settings: that the offer
 * was answered, and that the film was watched to the end. The first stops the automatic offer, the
 * second also removes the button.
 */
using Kestova.Model;

namespace Kestova.App;

// The tutorial film is offered once by itself; its button stays until somebody has watched it to the end.
public sealed partial class SelectCampScreen
{
    readonly TutorialVideoView videoView = new();

    static Settings Settings => DataManager.Settings;

    static bool IsTutorialComplete => Settings.Text("CompleteTutorial") == "OK";

    void AddTutorial()
    {
        Node.Add(videoView.Build());
        videoView.OnTutorialFinished += OnTutorailVideoFinished;
    }

    public static bool ShouldShowTutorial(UserData? user) => user is { isNewUser: true } && !IsTutorialComplete && Settings.Text("SeeTutorial") != "YES";

    void ShowTutorialWindowIfNeeded()
    {
        if (ShouldShowTutorial(User.GetCurrentUser())) ShowTutorialWindow();
    }

    void OnExperienceButton_Clicked() => ShowTutorialWindow();

    void ShowTutorialWindow() => User.ShowTutorialVideoAlert(wanted =>
    {
        // Stored for a no as well as a yes, so the offer doesn't come by itself again.
        Settings.Set("SeeTutorial", "YES");
        if (wanted && !Destroyed) videoView.Node.Show();
    });

    void OnTutorailVideoFinished(bool bFullWatch)
    {
        if (!bFullWatch) return;
        Settings.Set("CompleteTutorial", "OK");
        excerciseButton.Hide();
    }
}
