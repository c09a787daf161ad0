/*
 * Fills the current stage with configuration, settings and lesson catalogue, then hands back new
 * components for the caller to place.
 */
using Kestova.Lessons;

namespace Kestova.App;

/// <summary>Everything that works behind the screens, for <see cref="AppShell.Build"/>.</summary>
public static class AppServices
{
    /// <param name="folder">Where this installation keeps its settings.</param>
    public static IEnumerable<IPiece> Make(string folder, AppConfig config)
    {
        AnalyticsDisabler.Disable();
        var world = World.Current;
        // AppConfig.Current and DataManager.Settings throw while the stage lacks them, so both are
        // set before the components that read them are made.
        world.Set(config);
        world.Set(new Settings(Path.Combine(folder, "settings.json")));
        world.Set<ILessonContent>(new ContentCatalog(config.HostFor(development: false), Path.Combine(folder, "lessons")));
        if (config.Tablet) world.Screen = world.Screen with { Dpi = 230 };
        return [new AppManager(), new UserController(), new DataManager(), new ServerManager(), new DownloadManager(), new WechatShare(), new NotificationManager(), new UpdateManager(), new SpeechManager()];
    }
}
