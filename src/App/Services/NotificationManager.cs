namespace Kestova.App;

/// <summary>Reminds a family in the evening when its child hasn't learnt yet. Only a running app can do so; a time that was slept through is gone.</summary>
public sealed class NotificationManager : SingletonComponent<NotificationManager>
{
    /// <summary>What the switch says of it.</summary>
    public const string About = "当天还没学习，晚上 7 点提醒（需开着应用）";

    const int Hour = 19;

    static readonly TimeSpan late = TimeSpan.FromMinutes(5);

    DateTime due;

    /// <summary>Tells the local time.</summary>
    public Func<DateTime> Clock = () => DateTime.Now;

    /// <summary>Begins to watch the time. No system asks whether a program may do that.</summary>
    public void RequestNotificationPermission()
    {
        due = NextEvening();
        Run(Watch());
    }

    DateTime NextEvening() => Clock().Date.AddHours(Clock().Hour < Hour ? Hour : 24 + Hour);

    /// <summary>The next reminder comes tomorrow.</summary>
    public void SendNotification() => due = Clock().Date.AddDays(1).AddHours(Hour);

    Steps Watch()
    {
        while (true)
        {
            yield return 10f;
            if (Clock() < due) continue;
            var isMissed = Clock() > due + late;
            due = NextEvening();
            // What was known yesterday says nothing of today.
            if (!isMissed && IsWanted) UserController.Instance.LoadGrowthData((_, _) =>
            {
                if (IsWanted && DataManager.Instance.GData.today_learn_minutes == 0) Remind();
            });
        }
    }

    static bool IsWanted => DataManager.Instance is { uData.profile.Id: not "", LearnBeginTime: null } data && data.sData.GetEverydayAlarm();

    static void Remind()
    {
        MessageNotice.Show(MESSAGES.StudyAskAlert, "学习提醒", "⏰");
        World.Desk.Notify("Kestova英语", MESSAGES.StudyAskAlert);
    }

    /// <summary>How far a download has come.</summary>
    public void ShowDownloadProgress(int percent) => World.Desk.Progress = percent / 100f;
}
