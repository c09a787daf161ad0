using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Camps;

/// <summary>Hello, and six colours.</summary>
public sealed class C1_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, colours!", "🌈");

    public Node V1()
    {
        var part = new C1_L01_V1 { introAnimationType = Entrance.FromAbove };
        // Pip drops into a meadow that is there from the first moment.
        var scene = Scene(part, new Backdrop(Place.Meadow),
            Group("page", 0, 0, World.Width, World.Height, Big("🐥", -420, 20, 420), Says("Hello!", 150, 160)),
            Page(Place.Meadow, Big("🐥", -520, 20, 340), Big("🦊", 420, 20, 380), Says("Hi, Pip!", -40, 190)),
            Page(Place.Hills, Big("🌈", 0, 120, 620), Big("🐥", -620, -110, 240), Big("🦊", 620, -110, 260)),
            Page(Place.Hills, Big("🍎", -480, 40, 340), Big("🍌", 0, 40, 340), Big("🫐", 480, 40, 340)),
            Page(Place.Party, Big("🎈", -560, 60, 330), Big("🎈", 560, 60, 330), Big("🦊", -170, 0, 330), Big("🐥", 190, -10, 300)));
        Tell(part,
            "Hello! My name is Pip.",
            "This is Fox. Hi, Fox! Hi, Pip!",
            "Look! A rainbow! So many colours!",
            "Red, yellow, blue. I like colours.",
            "Do you like colours, too? Let's play!");
        part.phrases = [Paced(1, "This is Fox.", "Hi, Fox! Hi, Pip!"), Paced(2, "Look! A rainbow!", "So many colours!"), Paced(3, "Red, yellow, blue.", "I like colours.")];
        scene[0].LocalPosition = new(0, 1000);
        return scene;
    }

    public Node V2() => Paint(new C1_L01_V2(), Color.Red,
        ("🍎", "The apple is red. Paint it red."),
        ("🍓", "Paint the strawberry red."),
        ("🚗", "Paint the car red."),
        ("🌹", "Paint the rose red."));

    public Node V3() => Paint(new C1_L01_V3(), Color.Blue,
        ("🐳", "The whale is blue. Paint it blue."),
        ("📘", "Paint the book blue."),
        ("🚙", "Paint the car blue."),
        ("👖", "Paint the jeans blue."));

    static Node Paint(C1_L01_V2 part, Color colour, params (Sprite Picture, string Line)[] pages)
    {
        Tell(part, [.. pages.Select(p => p.Line)]);
        var scene = Scene(part, pages.Select(p => Page(Place.Paper, Panel("sheet", 0, 80, 900, 620, Color.White), Faint(p.Picture, 0, 80, 520))));
        scene.Add(Canvas(colour, 14));
        return scene;
    }

    public Node V4()
    {
        var part = new C1_L01_V4();
        Tell(part, "Find three red things.", "Find three blue things.", "Find three yellow things.");
        var scene = Scene(part, new Backdrop(Place.Party));
        Sprite[] things = ["🍌", "🍎", "🐥", "🐳", "🍓", "🌻", "🚗", "🚙", "👖"];
        part.itemsList = [.. things.Select((thing, i) => scene.Add(Tappable(thing, -640 + i % 5 * 320 + i / 5 * 160, i < 5 ? 230 : -60, 240, part.buttonCallBack, i)))];
        scene.Add(part.wrongSign = WrongSign(170));
        return scene;
    }

    public Node V5()
    {
        var part = new C1_L01_V5();
        (string Word, Sprite Thing, string Line, Color Colour)[] colours =
        [
            ("Red", "🍎", "The apple is red.", Color.Red),
            ("Blue", "🐳", "The whale is blue.", Color.Blue),
            ("Orange", "🥕", "The carrot is orange.", Color.Orange),
            ("Yellow", "🍌", "The banana is yellow.", Color.Yellow),
            ("Green", "🐸", "The frog is green.", Color.Green),
            ("Purple", "🍇", "The grapes are purple.", "#9B6BD6"),
        ];
        part.contentList = [.. colours.Select(c => c.Line)];
        part.clipList = Spoken(colours.Select(c => $"{c.Word}. {c.Line}"));
        return Scene(part, colours.Select(c => Page(Place.Paper,
            Pill("splash", 0, 90, 640, 640, c.Colour.Lighter(.35f)),
            Pill("splash", 330, 260, 170, 170, c.Colour.Lighter(.2f)),
            Pill("splash", -350, -60, 120, 120, c.Colour.Lighter(.2f)),
            Big(c.Thing, 0, 90, 430))));
    }

    public Node V6()
    {
        var part = new C1_L01_V6();
        Tell(part, "Pop the blue balloon.", "Pop the yellow balloon.", "Pop the orange balloon.", "Pop the red balloon.", "Pop the green balloon.", "Pop the purple balloon.");
        var scene = Scene(part, new Backdrop(Place.Meadow), Drifting("☁️", -300, 420, 150));
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour, -700 + i * 280, i % 2 * 110 + 40, part.buttonCallBack, i)))];
        scene.Add(part.pin = Pin());
        return scene;
    }

    public Node V7()
    {
        var part = new C1_L01_V7();
        Tell(part, "Pop the blue balloon.", "Pop the yellow balloon.", "Pop the orange balloon.", "Pop the red balloon.", "Pop the green balloon.", "Pop the purple balloon.", "Well done! You popped them all!");
        var scene = Scene(part, new Backdrop(Place.Meadow));
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour, 0, 0, part.buttonCallBack, i)))];
        scene.Add(part.pin = Pin());
        var end = scene.Add(Page(Place.Party, Big("🦊", -330, 20, 360), Big("🏆", 0, 60, 380), Big("🐥", 330, 10, 320)));
        end.Hide();
        return scene;
    }

    public Node V8()
    {
        var part = new C1_L01_V8();
        var scene = Scene(part);
        Sprite[] pictures = ["💙", "📕", "🍏", "🍎", "🚙", "🍌", "💜", "📘", "🚗", "🧡", "💛", "❤️", "📗", "🍇"];
        for (var i = 0; i < pictures.Length; i++) scene.Add(QuizPicture(pictures[i], -720 + i % 7 * 240, i < 7 ? 225 : -35, 215, part.buttonCallBack, i)).Hide();
        part.problems =
        [
            Ask("Touch the red apple."), Ask("Touch the yellow banana."), Ask("Touch the blue heart."), Ask("Touch the yellow heart."), Ask("Touch the green apple."),
            Ask("Touch the purple grapes."), Ask("Touch the blue car."), Ask("Touch the orange heart."), Ask("Touch the purple heart."), Ask("Touch the green book."),
        ];
        return WithCounter(scene, part);
    }
}
