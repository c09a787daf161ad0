/*
 * Builds a scene in which five shapes on plinths are told and then asked for, changing places
 * between questions. V1 gives the part its lines and answers, makes a card for each shape, and
 * lets the cards report touches to the part. The plinths stay where they are, while the cards move
 * among the same five stands, all computed by Stand. After the scene is built, each card's right
 * mark gets a view from UseOf that shows the shape in use, found by the shape's name.
 */
namespace Kestova.Camps;

// Shapes stand in a museum, and each shows what it is good for.
public sealed partial class C2_L12
{
    public Node V1()
    {
        string[] asked = ["triangle", "circle", "rectangle", "heart", "square"];
        var part = new C2_L12_V1 { introSectionCount = shapes.Length - 1, answerList = asked, rightAudio = "fx:right" };
        // Told lines follow the order of shapes, questions that of asked. The ten of them also
        // match the ten steps in MovesWithQuestions.
        Tell(part,
            "Look at this shape! It's a circle.",
            "It's a square.",
            "It's a triangle.",
            "This shape is long. It's a rectangle.",
            "It's a heart.",
            "Which shape is like a roof?",
            "Which shape is like a ball?",
            "Which shape is like a door?",
            "Which shape says: I love you?",
            "Where is the square? Can you find it?");
        var scene = Scene(part,
        [
            .. shapes.Select((shape, i) =>
            {
                // A card is 290 wide and the stands are 298 apart, so neighbours do not overlap.
                var card = Group(shape, Stand(i), 20, 290, 330,
                    new Shape { Color = Color.Clear },
                    Later(Group("right", 0, 0, 290, 330, new Sparkling())),
                    // They end at different heights.
                    Pic(HappyShapes.Of(shape), 0, shape switch { "rectangle" => -88, "circle" => -22, _ => -40 }, 330),
                    WrongSign(200));
                // The circle alone starts with its mark on, being told first.
                card["right"].Active = i == 0;
                // Once all are told, they change their places with each question.
                card.Add(new MovesWithQuestions { At = [.. new[] { 0, 0, 0, 0, 0, 2, 1, 2, 4, 3 }.Select(on => (Vector2?)new Vector2(Stand((i + on) % 5), 20))] });
                // One step is shared by all cards, so no two meet on a stand. The first question
                // adds 2 and takes the triangle from stand 2 to 4; the second adds 1 and takes the
                // circle from 0 to 1. Neighbouring steps differ, so every question moves all the
                // cards.
                return card.Calls(part.buttonCallBack);
            }),
            .. shapes.Select((_, i) => Near("plinth", Stand(i), -215, 425)),
            Friend("fox", -780, Pose.Stand, 1.1f, -390),
            new Backdrop(Place.Museum),
        ]);
        // While it is told, and when it is found, one sees what it is good for.
        foreach (var shape in shapes) scene[shape]["right"].Add(new Brings { what = scene.Add(Later($"use of {shape}", UseOf(shape))) });
        return scene;

        // Gives -395, -97, 201, 499 and 797 for 0 to 4.
        static float Stand(int i) => -395 + i * 298;
    }

    /// <summary>
    /// A name without an arm of its own gets the heart's view. Under the triangle, six drops fall
    /// in three pairs, at .3, .9 and 1.5, near the two edges of the roof.
    /// </summary>
    static Node UseOf(string shape) => shape switch
    {
        "circle" => View(Place.Circus, 1.2f, 0, 0,
            Happy(shape, 60, -150, 450).Wobbles(9, .3f).Wobbles(9, 1.1f),
            Friend("bear", 60, Pose.Cheer, .72f, 45).Feels(Feeling.Surprised).Wobbles(7, .3f).Wobbles(7, 1.1f),
            Friend("fox", -640, Pose.Clap, 1.5f, -560)),
        "square" => View(Place.Library, 1.3f, 0, 0,
            Happy(shape, 130, -160, 470),
            Friend("panda", 130, Pose.SitOnTheGround, .95f, 10).Feels(Feeling.Happy),
            Friend("🐛", -380, Pose.Wave, .8f, -330)),
        "triangle" => View(Place.Garden, Mood.Rain, 1.3f, 0, 60,
            [
            Plank(-230, -190, 50, 480), Plank(330, -190, 50, 480),
            Happy(shape, 60, 190, 860),
            Friend("mouse", -70, Pose.Wave, .85f, -430),
            Friend("🦔", 180, Pose.Sit, .8f, -430),
            .. new[] { -340, 440 }.SelectMany(x => new[] { .3f, .9f, 1.5f }.Select(at => Pic("💧", x, -60, 90).Comes(at).Moves(x, -420, at, .5f))),
            Friend("🐸", 760, Pose.Jump, .9f, -380),
            ]),
        "rectangle" => View(Place.Castle, Mood.Evening, 1.6f, 300, 60,
            Pic("happy door", 250, 10, 1000).Wobbles(3, 1),
            Friend("rabbit", -330, Pose.Listen, 1.35f, -480),
            Friend("🐁", 690, Pose.Wave, .7f, -380)),
        _ => View(Place.LivingRoom, Mood.Evening, 1.5f, 200, 0,
            Friend("mum", 390, Pose.Cheer, 1.35f, -480),
            Friend("fox", -260, Pose.Hug, 1.35f, -450).Feels(Feeling.Shy),
            Happy(shape, -260, -190, 400).Wobbles(8, .4f)),
    };
}
