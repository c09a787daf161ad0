using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandpa meets his friends in the park, and Fox plays chess.</summary>
public sealed partial class C2_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("In the park with Grandpa", "♟️");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Garden,
        Place.River,
        Place.Park,
        Place.Park,
        Place.Meadow,
        Place.Hills,
        Place.Park,
    ];

    public override string[] Hosts => ["grandpa", "mei", "jun", "panda", "pip", "owl", "fox", "mei"];

    public override Word[] Words =>
    [
        new("park", "our park", "This is our park.", "Where do we meet our friends?"),
        new("chess", "chessboard", "Grandpa likes chess.", "What does Grandpa play?"),
        new("fan", "🪭", "I'm hot! I have a fan.", "It's so hot! What do I need?"),
        new("tea", "🍵", "I have tea for Grandpa.", "What is in the cup?"),
        new("swan", "🦢", "It's a swan.", "Who is white and swims?"),
    ];

    public override Phrase[] Phrases => ["Do you like chess?", "It's a swan.", "I have tea for Grandpa."];

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("our park", () =>
    [
        Group("view", 0, 0, 590, 590,
            new Mask { Radius = 90 },
            Box(0, 0, 600, 600, 0, "#7CCBFF", "#E8F7FF"),
            Oval(0, -330, 1100, 560, "#9BE07F", "#5FB551"),
            Cut("M -90 300 Q -60 120 60 60 Q 130 20 90 -40 L 130 -40 Q 200 30 130 110 Q 80 170 110 300 Z", 10, "#F7E0AE", "#E5C07D"),
            Pic("🌳", -170, 60, 330),
            Pic("🌳", 210, 100, 250),
            Pic("bench", -150, -150, 280)),
    ]);

    public Node V7()
    {
        var scene = ShadowsAndQuestions(
        [
            Taught("fan", "The fan is for Grandma.", "What is for Grandma?"),
            Taught("swan", "The swan is in the water.", "Who is in the water?"),
            new("bird", "🐦", "The bird plays chess.", "Who plays chess?"),
        ]);
        // The questions are about what is seen then.
        scene.Children[1].ToldOn(
            // Fox blows her hair about.
            View(new(Place.Hills, Mood.Evening), 1.4f, -200, 40,
                Friend("grandma", 360, Pose.SitOnTheGround, 1.35f, -360).Feels(Feeling.Tired).Feels(Feeling.Content, 1.2f).Wobbles(5, 1.4f),
                Friend("fox", -560, Pose.Hold, 1.2f, -400).FacingRight().Feels(Feeling.Effort),
                Pic("🪭", -300, -90, 480).Floating().Wobbles(16, .4f).Wobbles(16, 1.2f).Wobbles(16, 2),
                Pic("💨", 20, 120, 230).Mirrored().Comes(.8f)),
            View(new(Place.River, Mood.Night), 1.4f, 0, 330,
                Pic("🌕", -560, 250, 300).Floating(),
                Flat("water", 0, -330, 2000, 560, "#3D6FC4"),
                Pic("🦢", 700, -40, 700).Floating().Moves(150, -40, 0, 3),
                Near("reeds", -790, -270, 640),
                Near("reeds", 860, -330, 560)),
            InThePark(Mood.Night, 1.7f, 200,
                Friend("fox", 560, Pose.Head, 1.35f, -480).Feels(Feeling.Effort),
                NearTable(),
                Pic("chessboard", 60, -50, 560).Floating(),
                Pic("🐦", -470, -100, 370).Floating().Bobs(0, 130, .4f).Bobs(0, 130, 1.3f)));
        scene.Children[0].WithoutCards(
            Box(0, 410, 1300, 12, 4, "#B5754A"),
            Box(0, 235, 1180, 350, 30, "#FFFDF2", "#FFE9B0"),
            Box(-560, 405, 24, 62, 8, "#E0A36B", "#B5754A"),
            Box(560, 405, 24, 62, 8, "#E0A36B", "#B5754A"),
            Friend("grandpa", -760, Pose.Think, .85f),
            Friend("fox", 760, Pose.Clap, .85f));
        return scene;
    }
}
