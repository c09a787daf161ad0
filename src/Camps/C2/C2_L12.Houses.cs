/*
 * Makes two scenes in which shapes are found in everyday things. V6 builds a snowy house out of
 * plain shapes, lets LookCloser move from piece to piece as Pip and Fox talk, and then gives its
 * part a second Fox for the end. V7 keeps one table of things and makes the cards, the problems
 * and the pieces on the screen from it, so a thing is changed in one place only.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Pip's house in the snow, and a café at night.
public sealed partial class C2_L12
{
    public Node V6()
    {
        var door = ShapeOf("rectangle", 0, -235, 290, "#A9704A");
        // A quarter turn stands the rectangle upright as a door.
        door.Angle = 90;
        // Pieces later in the list lie over earlier ones: the walls over the chimney's foot, the
        // mouse over the window. The numbers after each line say where to look and how close, and
        // they repeat the places of the pieces: -235 is the door, 40 the window, 290 the roof.
        // Move a piece and its lines must follow.
        var scene = By(new C2_L12_V6(), () => LookCloser(Place.Snow,
            [
                Box(190, 330, 90, 260, 16, "#C96A4A"),
                Pic("smoke", 220, 500, 190).Floating(),
                ShapeOf("square", 0, -120, 640, "#FFD98A"),
                ShapeOf("triangle", 0, 290, 620, Color.Red),
                ShapeOf("circle", 0, 40, 170, Color.Blue),
                Pic("🐭", 0, 30, 105),
                door,
                Friend("fox", -640, Pose.Point),
                Friend("pip", 640, Pose.Wave),
                Pic("snowman", -330, -200, 300),
                Pic("snowdrift", 470, -345, 600).Floating(),
                Pic("snowdrift", -640, -350, 700).Floating(),
            ],
            ("pip", "This is my house. What shape is the door?", 640, -130, 1.7f),
            ("fox", "The door is a rectangle.", 0, -235, 2.4f),
            ("pip", "Yes! And what shape is the window?", 640, -130, 1.7f),
            ("fox", "The window is a circle.", 0, 40, 2.6f),
            ("pip", "I have two triangles. Where are they?", 640, -130, 1.7f),
            ("fox", "One is the roof.", 0, 290, 1.8f),
            ("fox laughs", "And one is … your nose, Pip!", 600, -30, 2.4f)));
        // Fox comes into the picture, and touches it: pling!
        var visitor = Friend("fox", 120, Pose.Point).With(new Instead { of = scene["Main"]["fox"] }).Moves(330, Ground, 1.4f, .8f).Sounds("fx:ding", 2.3f);
        // The first Fox was looked up by name before this second one joins the same group, so keep
        // that order. The visitor is added hidden and handed to the part. His walk starts at 1.4
        // and takes .8, so he arrives at 2.2, just before the sound at 2.3.
        scene.Get<C2_L12_V6>()!.visitor = scene["Main"].Add(Later(visitor));
        return scene;
    }

    public Node V7()
    {
        (string Shape, Sprite Thing, float X, float Y, float Size, float Word, string Line, string Answer)[] things =
        [
            ("circle", "🍪", -370, 25, 250, 180, "It's a circle, and I can eat it!", "Yum! My biscuit is a circle."),
            ("square", "🪟", 490, 245, 320, -205, "It's a square. I look out of it.", "The window is a square."),
            ("triangle", "🍕", -80, 25, 260, 180, "It's a triangle, and it's hot!", "My pizza is a triangle."),
            ("rectangle", "🚪", 770, -70, 540, 310, "It's a rectangle. Ding dong!", "Yes! My door is a rectangle."),
            ("heart", "💝", 210, 25, 250, 180, "It's a heart. It's for you!", "Thank you! I like hearts."),
        ];
        // The problems pick from things by index, which asks for triangle, circle, heart,
        // rectangle and square in turn. Reordering the table changes that. The shape's name links
        // a problem to its card and to its piece. Word is the height of the label measured from
        // the middle of the thing: the door's is at -70 + 310 = 240, while the window's is
        // negative and hangs below it.
        var part = new C2_L12_V7
        {
            cards = [.. things.Select(t => new Card
            {
                _identifier = t.Shape,
                _sprite = t.Thing,
                _rightdescription = t.Answer,
                _rightaudio = Spoken(t.Answer),
            })],
            problems = [.. new[] { 2, 0, 4, 3, 1 }.Select(i => Ask(things[i].Line, things[i].Shape))],
            // A tick takes the place of its word.
            cardTransList = [.. things.Select(t => Group(t.Shape, t.X, t.Y, t.Size, t.Size,
                new Shape { Color = Color.Clear },
                Pic(t.Thing, 0, 0, t.Size),
                Named("Text", Pill("", 0, t.Word, 250, 76, Color.White, Text(t.Shape, 50, 0, 0, 240, weight: 800))),
                Later("right", Group("", 0, t.Word, 110, 110, new PopUp(), Pic("✅", 0, 0, 110))),
                WrongSign(t.Size * .6f)))],
        };
        // The things come last so that they lie over the house and the table. They are the same
        // nodes the part holds, not new ones. The house covers x from 260 to 1060, which puts the
        // window at 490 and the door at 770 on its wall.
        return Scene(part,
        [
            Landscape(new(Place.Garden, Mood.Night), 1.2f, 0, 40),
            Box(660, 60, 800, 860, 30, "#FFDDB0", "#F2B985"),
            .. Awning(660, 470, 860, 9, Color.Red),
            Pic("scenery/fairy lights", -250, 380, 900).Floating(),
            Pic("soft light", -90, 60, 1100).Floating(),
            Friend("panda", -700, Pose.Point, 1.35f, -460),
            Table(-90, Ground, 920, 230, "#FF9FB0"),
            .. part.cardTransList,
        ]);
    }
}
