namespace Kestova.App;

/// <summary>The child's own scene: camps, lessons, and the lesson itself.</summary>
public static class HomeScene
{
    static readonly Sprite[] animals = ["🐣", "🐢", "🐰", "🐱", "🐶", "🦊", "🐼", "🐨", "🦁", "🐯", "🐬", "🦄"];

    public static Node Build()
    {
        var scene = ScreenManager.Scene(
            new SelectCampScreen { id = "main" }, new SelectLessonScreen { id = "select_lesson" }, new LearnScreen { id = "learn" }, new PointHistoryScreen { id = "point_history" });
        scene.Add(new HomeMusic());
        return Scenery.Behind(scene);
    }

    /// <summary>The animal by which a child who can't read knows a camp.</summary>
    public static Sprite Animal(int camp) => animals[Math.Clamp(camp, 1, animals.Length) - 1];
}
