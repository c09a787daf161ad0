/*
 * Builds a scene in which five shapes are named one after another and then have to be found. V1
 * makes the part that holds the answers, gives it ten lines, and hangs one card for each shape,
 * whose touches go to that part. Once the scene stands, it adds a view from UseOf for each shape
 * and ties it to the right mark of that shape's card. Cards, answers and views are matched by the
 * shape's name, so a name must be spelled alike in all of them.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Shapes hang in golden frames, and come out of them.
public sealed partial class C2_L12
{
    public Node V1()
    {
        string[] asked = ["triangle", "circle", "rectangle", "heart", "square"];
        var part = new C2_L12_V1 { introSectionCount = shapes.Length - 1, answerList = asked, rightAudio = "fx:right" };
        // The first five lines follow the order of shapes, the last five the order of asked: the
        // roof is line six and belongs to asked[0], the triangle. Reorder a list, and its lines
        // must move with it.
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
            "What is it? It's a square! Find it.");
        var scene = Scene(part,
        [
            .. shapes.Select((shape, i) =>
            {
                // Three cards hang above, at x -190, 230 and 650, and two below, at 20 and 440.
                // The extra 210 is half a step, which centres the lower pair.
                var card = Panel(shape,
                    -190 + i % 3 * 420 + i / 3 * 210, i < 3 ? 265 : -95, 385, 330, Color.White,
                    RightMark(385, 330),
                    Pic(HappyShapes.Of(shape), 0, 0, 300),
                    WrongSign(200));
                // The circle is told first, so its mark alone is there from the start.
                card["right"].Active = i == 0;
                // It hangs in a golden frame.
                (card.Get<Shape>()!.Border, card.Get<Shape>()!.BorderColor) = (16, "#F2B53A");
                return card.Calls(part.buttonCallBack);
            }),
            new Backdrop(Place.Museum), Host(),
        ]);
        // While it is told, and when it is found, one sees what it is good for.
        foreach (var shape in shapes) scene[shape]["right"].Add(new Brings { Who = scene.Add(Later($"use of {shape}", UseOf(shape))) });
        return scene;
    }

    /// <summary>
    /// The last arm serves the heart, and would also take a misspelled name without complaint.
    /// </summary>
    static Node UseOf(string shape) => shape switch
    {
        "circle" => View(new(Place.Circus), 1.2f, 0, 0,
            Happy(shape, 60, -150, 450).Wobbles(9, .3f).Wobbles(9, 1.1f),
            Friend("bear", 60, Pose.Cheer, .72f, 45).Feels(Feeling.Surprised).Wobbles(7, .3f).Wobbles(7, 1.1f),
            Friend("fox", -640, Pose.Clap, 1.5f, -560)),
        "square" => View(new(Place.Library), 1.3f, 0, 0,
            Happy(shape, 130, -160, 470),
            Friend("panda", 130, Pose.SitOnTheGround, .95f, 10).Feels(Feeling.Happy),
            Friend("🐛", -380, Pose.Wave, .8f, -330)),
        "triangle" => View(new(Place.Garden, Mood.Rain), 1.3f, 0, 60,
            Happy(shape, 40, 200, 700),
            Friend("mouse", -70, Pose.Wave, .6f, -400),
            Friend("🦔", 150, Pose.Sit, .6f, -400),
            Friend("🐸", 760, Pose.Jump, .9f, -380)),
        "rectangle" => View(new(Place.Castle, Mood.Evening), 1.6f, 300, 60,
            Door(250, 10),
            Friend("rabbit", -330, Pose.Listen, 1.35f, -480),
            Friend("🐁", 690, Pose.Wave, .7f, -380)),
        _ => View(new(Place.LivingRoom, Mood.Evening), 1.5f, 200, 0,
            Friend("mum", 390, Pose.Cheer, 1.35f, -480),
            Friend("fox", -260, Pose.Hug, 1.35f, -450).Feels(Feeling.Shy),
            Happy(shape, -260, -190, 400).Wobbles(8, .4f)),
    };

    // It looks who is there.
    static Node Door(float x, float y) => AsOne(
    [
        ShapeOf("rectangle", 0, 0, 950).Turned(90),
        .. new[] { -1, 1 }.SelectMany(side => new[] { Oval(side * 72, 150, 102, 122, Color.White), Oval(side * 72 - 18, 142, 60, 60, Color.Ink) }),
        Stroke("M -52 0 Q 0 52 52 0", 18, Color.Ink).At(0, 60),
        Oval(150, -70, 56, 56, Color.Yellow),
    ]).At(x, y);
}
