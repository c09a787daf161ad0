/*
 * Puts together the node tree of the whole app and registers a builder for each scene name. No
 * scene is built here: AppScenes keeps the functions and calls one when its name is loaded or
 * added.
 */
namespace Kestova.App;

/// <summary>What stands on the stage as long as the app runs: the services, the scenes, and above them popups, the loading bar and toasts.</summary>
public static class AppShell
{
    public static Node Build(params IEnumerable<IPiece?> services)
    {
        var scenes = new AppScenes();
        scenes.Register("Auth", AuthScene.Build);
        scenes.Register("App", HomeScene.Build);
        // Both names lead to the same builder, but the scene's node bears the name it was asked
        // for by.
        scenes.Register("App_Pad", HomeScene.Build);
        scenes.Register("Term", TermScreen.Build);
        scenes.Register("ParentSetting", ParentModeScreen.Build);
        scenes.Register("SubAccount", SubAccountCreateScreen.Build);
        scenes.Register("Growth", GrowthMainScreen.Build);
        scenes.Register("VideoLesson", VideoLessonScreen.Build);
        scenes.Register("AudioLesson", AudioLessonScreen.Build);
        scenes.Register("Share", StaticShareScreen.Build);
        scenes.Register("OralLesson", OralLessonMainScreen.Build);
        scenes.Register("ParentClass", ParentClassMainScreen.Build);
        scenes.Register("EarTest", EarTestPanel.Build);
        // Made ahead of the tree, because the Overlays node takes the manager as a component and
        // builds the nodes of its two views.
        var ui = new UIManager { toastView = new(), loadingView = new() };
        return new Node("Kestova")
        {
            With =
            {
                new Node("Services") { With = { services } },
                new Node("Scenes") { With = { scenes } }.Fill(),
                PopupManager.Build(),
                new Node("Overlays") { With = { ui, ui.loadingView.Build(), ui.toastView.Build() } }.Fill(),
            },
        }.Fill();
    }
}
