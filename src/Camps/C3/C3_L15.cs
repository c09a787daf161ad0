using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The traffic light is broken, and Fox takes its place.</summary>
public sealed partial class C3_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Stop! Go!", "🚦");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Street,
        Place.Park,
        Place.Street,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["fox", "bear", "fox", "pip", "owl", "panda", "pip", "zarir"];

    public override Word[] Words =>
    [
        new("traffic light", "🚦", "Red, yellow, green! This is a traffic light.", "Three colours in one black box! What is it?"),
        new("stop", stopSign, "This red sign says: Stop!", "It's red, and cars can't go on."),
        new("wait", "✋", "Wait! Here comes a bus.", "Five fingers! What do they say?"),
        new("helmet", helmet, "This is my helmet. It's for my head.", "Don't ride your bike without it!"),
        new("fast", fast, "This car is very fast!", "Zoom! Where is it now?"),
        new("go", "🟢"),
    ];

    public override Phrase[] Phrases => ["Red: stop! Green: go!", "Where is your helmet?", "I can wait."];

    public override Phrase[] Tale => ["The traffic light is broken.", "Fox stands on a box and becomes the light, with an apple, a banana and a frog."];

    const string helmet = "bike-helmet", fast = "fast car", stopSign = "stop sign";

    static Node Light(string lamp, float x, float height = 560, float y = Ground) => TrafficLight(lamp, x, y, height);

    // A round sign is on it.
    static Node Pole(float x) => Scenic.Box(x, -25, 28, 640, 10, "#C3CCDB", "#8191AD");

    // All of them wait at Fox, who is red. Whoever is counted looks out.
    public Node V6()
    {
        string[] drivers = ["mouse", "panda", "🐸", "rabbit", "🐥", "pip", "🐧"];
        static Sprite Vehicle(string name) => name switch { "car" => "🚗", "bus" => "🚌", _ => "🚲" };
        Node Waits(string name, int i, float x, float y, float size)
        {
            Node Driver(float aside) => Friend(drivers[(aside > 0 ? i + 3 : i) % drivers.Length], x + aside, Pose.Cheer, size / 900, y + size * .04f).Floating();
            return Spot(name, x, y, size * .95f, size * .62f, Pic(Vehicle(name), x, y, size), name switch
            {
                "bike" => [Friend(drivers[i % drivers.Length], x, Pose.RideABike, size / 540, y - size * .36f).Floating()],
                "bus" => [Driver(-130), Driver(130), Pic("🚌", x, y, size)],
                _ => [Driver(0), Pic("🚗", x, y, size)],
            });
        }
        Node Page(Mood hour, float size, params (string Name, float X, float Y)[] there) => OnTheStreetAt(hour, [FoxIsTheLight("🍎", -650, .85f), .. there.Select((t, i) => Waits(t.Name, i, t.X, t.Y, size))]);
        Node[] pages =
        [
            Page(Mood.Day, 350, ("car", -290, 10), ("bike", 90, 10), ("car", 470, 10), ("car", 800, 10), ("car", -100, -260), ("bus", 290, -250), ("car", 680, -260)),
            Page(Mood.Evening, 480, ("bus", -210, 50), ("car", 265, 20), ("bus", 735, 50), ("bike", 40, -240), ("bus", 560, -250)),
            Page(Mood.Night, 400, ("bike", -260, 10), ("car", 190, 10), ("bike", 640, 10), ("bike", -30, -240), ("bus", 410, -240), ("bike", 770, -240)),
        ];
        var count = Text("0", 110, 0, 0, 170, 170, weight: 800);
        var part = new CounterQuizPart
        {
            counterTxt = count.Get<Label>(),
            numberClips = [.. Enumerable.Range(1, 5).Select(i => new Number { id = i, description = $"{i}", clip = Spoken($"{i}!") })],
            itemTransList = [.. pages.SelectMany(page => page.Children).Where(piece => piece.Child("wrong") is not null)],
            problems = [.. new[] { ("car", "cars", 5), ("bus", "buses", 3), ("bike", "bikes", 4) }.Select(k => new Question
            {
                _questionText = $"Touch and count the {k.Item2}.",
                _questionAudio = Spoken($"Touch and count the {k.Item2}."),
                _answer = k.Item1,
                _extraQuestion = $"{k.Item3}",
            })],
        };
        return On(Place.Street, Scene(part, WithEachQuestion(pages).Fill(), Pill("count", 840, 425, 170, 170, Color.White, count)));
    }

    static Node OnTheStreetAt(Mood hour, IEnumerable<IPiece?> there) => View(new(Place.Street, hour), 1.4f, 0, 230, there);

    public Node V7()
    {
        const int stop = 0, go = 1;
        (string[] Lines, int Answer, Mood Hour, IPiece[] Seen)[] scenes =
        [
            (["The light is red.", "Stop or go?"], stop, Mood.Day, [Light("red", 620, 840, -430)]),
            (["The light is green.", "Stop or go?"], go, Mood.Day, [Light("green", 620, 840, -430)]),
            (["Here comes a fast car!", "Stop or go?"], stop, Mood.Day,
                [Figure(fast, 1300, -170, 640).Moves(560, -170, .4f, 1.2f).Sounds("fx:whoosh", .4f)]),
            (["Ducks on the road!", "Stop or go?"], stop, Mood.Evening,
                [
                    Friend("🦆", 1250, Pose.Walk, 1, -400).Moves(330, -400, .4f, 2.5f),
                    Friend("🐥", 1450, Pose.Walk, .7f, -380).Moves(580, -380, .4f, 2.5f),
                    Friend("🐥", 1600, Pose.Walk, .7f, -400).Moves(780, -400, .4f, 2.5f),
                ]),
            (["The policeman says: Come!", "Stop or go?"], go, Mood.Evening, [Friend("👮🏻", 600, Pose.Beckon, 1.2f, -430)]),
            (["You are on your bike. Where is your helmet? It's at home!", "Stop or go?"], stop, Mood.Evening,
                [Friend("fox", 540, Pose.RideABike, 1.2f, -400).Feels(Feeling.Shy), Big(helmet, 265, 420, 170).Comes(2.5f), Big("❓", 275, 270, 110).Comes(2.8f)]),
            (["No cars, no bikes, and the light is green.", "Stop or go?"], go, Mood.Night, [Light("green", 620, 840, -430), Big("🌕", 360, 370, 190)]),
        ];
        var part = new C3_L17_V5 { clipYes = Spoken("Yes! Well done!"), clipNo = Spoken("Oh no! Look again."), wrongSign = WrongSign(200) };
        part.problems = [.. scenes.Select(s => Ask(string.Join(' ', s.Lines), $"{s.Answer}"))];
        part.phrases = [.. scenes.Select((s, i) => Paced(i, s.Lines))];
        // After "go" Pip walks to the other side; after "stop" she waits with one foot in the air.
        static Node Answer(Sprite picture, Color colour, float x, Node waits, Node does)
        {
            var answer = Group(picture.Name,
                x, 280, 280, 280,
                new Shape { Color = Color.White, Radius = 150, Border = 20, BorderColor = colour, Shadow = 12, Lip = 14 },
                Pic(picture, 0, 0, 200),
                RightMark(280, 280));
            answer["right"].Add(new ComesAlive { Waits = waits, Does = does });
            return answer;
        }
        part.itemsList = [.. scenes.Select(s =>
        {
            var pip = Friend("pip", -640, Pose.Think, 1.3f, -420);
            var (waits, walks) = (Later(Friend("pip", -600, Pose.Kick, 1.3f, -420).AtIt()), Later(Friend("pip", -640, size: 1.3f, y: -420).Walks(1150)));
            return Later(AsOne(
                Group("seen", 0, 0, World.Width, World.Height, [Landscape(new(Place.Street, s.Hour), 1.35f, 150, 60), Pole(-330), Pole(0), .. s.Seen, pip, waits, walks]),
                Group("answers",
                    0, 0, World.Width, World.Height,
                    Answer("✋", Color.Red, -330, pip, waits).Calls(part.ClickBtn, stop),
                    Answer("🚶🏻", Color.Green, 0, pip, walks).Calls(part.ClickBtn, go))));
        })];
        part.itemsList[0].Show();
        return Scene(part, [.. part.itemsList, part.wrongSign]);
    }

    [ModuleInitializer]
    internal static void PaintFastCar()
    {
        Sprite.Paint(fast, 512, () => Group("", 0, 0, 500, 500, Pic("💨", 140, 20, 250), Pic("🏎️", -15, 60, 485)));
        Sprite.Paint(stopSign, 512, () => Group("", 0, 0, 500, 500, Pic("🛑", 0, 0, 500), Text("STOP", 128, 0, 4, 400, 200, Color.White, weight: 800)));
    }
}
