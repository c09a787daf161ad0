/*
 * Sets up a lesson about traffic lights and signs: its cover, words and phrases, and three
 * quizzes, V6 (count the vehicles), V7 (stop or go) and V8 (touch the right sign). The quizzes
 * work alike: a table holds what is said, the right answer and the picture, and parallel lists for
 * the quiz part are drawn from it, so that one index means the same question in each list. The
 * answers are matched by name or by number, not by picture. The sprites named in the constants are
 * painted at module load, before a page can ask for them.
 */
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

    /// <summary>
    /// There are eight names here and eight entries in Places, so a change to the length of one
    /// list calls for the same change in the other.
    /// </summary>
    public override string[] Hosts => ["fox", "bear", "fox", "pip", "owl", "panda", "pip", "zarir"];

    /// <summary>
    /// The hand is the picture of the word "wait", the stop answer in V7 and the round sign in V8,
    /// so a change here shows in all three.
    /// </summary>
    const string Wait = "✋";

    /// <summary>
    /// "go" has just a name and a picture, without a sentence or a question. The pictures of
    /// "traffic light", "stop" and "fast" are names under which PaintFastCar registers its
    /// drawings, and not emoji.
    /// </summary>
    public override Word[] Words =>
    [
        new("traffic light", streetLight, "Red, yellow, green! This is a traffic light.", "Three colours in one box! What is it?"),
        new("stop", stopSign, "This red sign says: Stop!", "It's red. Cars must stop here."),
        new("wait", Wait, "Wait! Here comes a bus.", "It has five fingers. It says: Don't go!"),
        new("helmet", helmet, "<by=fox>This is my helmet. It's for my head.", "Don't ride your bike without it!"),
        new("fast", fast, "This car is very fast!", "Zoom! It has four wheels. What is it?"),
        new("go", "🟢"),
    ];

    public override Phrase[] Phrases => ["Red: stop! Green: go!", "Where is your helmet?", "I can wait."];

    public override Phrase[] Tale => ["The traffic light is broken.", "Fox stands on a box and becomes the light, with an apple, a banana and a frog."];

    /// <summary>
    /// Three of these names are used twice, by those who show the sprite and by PaintFastCar, which
    /// paints it; the constants keep both sides the same. The helmet is not painted here.
    /// </summary>
    const string helmet = "bike-helmet", fast = "fast car", stopSign = "stop sign", streetLight = "street light";

    /// <summary>
    /// Mind the order of the numbers: here the height comes before y, while TrafficLight takes y
    /// first. Both are floats, so the compiler would not notice a swap.
    /// </summary>
    static Node Light(string lamp, float x, float height = 560, float y = Ground) => TrafficLight(lamp, x, y, height);

    // So many of its lamps are lit, from the top.
    static Node Lamps(int lit, float x, float height, float y = Ground)
    {
        var light = Light("", x, height, y);
        // Take cuts the list from the top: 2 colours red and yellow, 0 colours nothing, and more
        // than 3 still gives three. The lamps are found by these child names, and a lamp without a
        // Shape would end in a null reference here.
        foreach (var (name, colour) in new[] { ("red", Color.Red), ("yellow", Color.Yellow), ("green", Color.Green) }.Take(lit)) light[name].Get<Shape>()!.Color = colour;
        return light;
    }

    // A round sign is on it.
    static Node Pole(float x) => Box(x, 60, 28, 420, 10, "#C3CCDB", "#8191AD");

    // All of them wait at Fox, who is red. Whoever is counted has found something to do meanwhile.
    public Node V6()
    {
        (string Who, Pose Pose, Sprite? Has)[] drivers = [("mouse", Pose.Eat, "🧀"), ("panda", Pose.Phone, null), ("🐸", Pose.Laugh, null), ("rabbit", Pose.Read, null), ("🐧", Pose.Cheer, null)];
        Node Waits(string name, Sprite picture, int i, float x, float y, float size)
        {
            // The number i says how many of the same kind came earlier on the page. The remainder
            // starts the drivers again after the fifth, so that a sixth vehicle of a kind would
            // get the mouse and not an index out of range.
            var (who, pose, has) = drivers[i % drivers.Length];
            // The spot is smaller than its picture: at size 400 it measures 360 by 248. A rider is
            // put over his bike, but a driver has the vehicle drawn once more after him, so that
            // he sits inside it and not in front of it.
            return Spot(name, x, y, size * .9f, size * .62f, Pic(picture, x, y, size), name switch
            {
                "bike" => [Friend(who, x, Pose.RideABike, size / 560, y - size * .36f).Floating()],
                _ => [Friend(who, x, pose, size / (name == "bus" ? 690 : 710), y - size * .02f, has).Meant(), Pic(picture, x, y, size)],
            });
        }
        // For each vehicle the earlier ones of the same name are counted to choose its driver. On
        // the evening page the three buses get 0, 1 and 2, which are mouse, panda and frog, while
        // the first car begins again at 0. Fox comes first in the list and so stands behind the
        // traffic.
        Node Page(Mood hour, float size, params (string Name, Sprite Picture, float X, float Y)[] there) =>
            OnTheStreetAt(hour, [FoxIsTheLight("🍎", -690, .72f), .. there.Select((t, i) => Waits(t.Name, t.Picture, there.Take(i).Count(other => other.Name == t.Name), t.X, t.Y, size))]);
        // The numbers must agree with the questions below: five cars on the first page, three
        // buses on the second and four bikes on the third. The other vehicles are there to be left
        // out, such as the two bikes by day. Whoever adds or removes one has to count again.
        Node[] pages =
        [
            Page(Mood.Day, 350, ("car", "🚗", -330, 70), ("car", "🚕", 40, 70), ("bike", "🚲", 410, 70), ("car", "🚓", 770, 70), ("car", "🚕", -150, -230), ("car", "🚗", 220, -230), ("bike", "🚲", 590, -230)),
            Page(Mood.Evening, 400, ("bus", "🚌", -320, 70), ("car", "🚗", 100, 60), ("bus", "🚌", 520, 70), ("bike", "🚲", -120, -240), ("bus", "🚌", 300, -230), ("car", "🚕", 720, -240)),
            Page(Mood.Night, 400, ("bike", "🚲", -320, 50), ("car", "🚗", 100, 50), ("bike", "🚲", 520, 50), ("bike", "🚲", -120, -230), ("bus", "🚌", 300, -230), ("bike", "🚲", 720, -230)),
        ];
        // The label inside this node is handed to the part as its counter, and the node itself
        // goes into the pill at the end, so both must come from the same variable.
        var count = Text("0", 110, 0, 0, 170, 170, weight: 800);
        // The vehicles of the three pages go into one flat list, 19 in all, found by the "wrong"
        // child that a spot has; Fox and the scenery are passed over. A question's answer is the
        // name of its spots, "car", "bus" or "bike". The number clips end at 5, the largest number
        // to be counted, so a sixth car would need a sixth clip.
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
        // The pages are passed in the order of the problems: cars by day, buses in the evening,
        // bikes at night. The pill with the number comes after them and thus lies on top.
        return On(Place.Street, Scene(part, WithEachQuestion(pages).Fill(), Pill("count", 700, 425, 170, 170, Color.White, count)));
    }

    static Node OnTheStreetAt(Mood hour, IEnumerable<IPiece?> there) => View(Place.Street, hour, 1.4f, 0, 214, there);

    /// <summary>The road, and the white stripes on which one walks over it.</summary>
    static Node Crossing(float x, Mood hour) => AsOne(
        // There is a pavement on the other side, too.
        Box(0, -135, 1960, 100, 0, hour == Mood.Night ? "#6C74A8" : hour == Mood.Evening ? "#D9B3A0" : "#E6D8C4", hour == Mood.Night ? "#565E92" : hour == Mood.Evening ? "#BF9A8C" : "#CDBDA8"),
        Box(0, -300, 1960, 250, 0, hour == Mood.Night ? "#4A5282" : hour == Mood.Evening ? "#A08FA6" : "#98A1B5", hour == Mood.Night ? "#3A4170" : hour == Mood.Evening ? "#857590" : "#7E889E"),
        AsOne(Enumerable.Range(0, 5).Select(i => Box(x, -400 + i * (50 - i * 2), 470 - i * 34, 30 - i * 3, 5, Color.White))));

    public Node V7()
    {
        // These numbers are used in three ways: as the answer text of a problem, as the argument
        // of a click and as the index into the answers array. That is why the stop sign has to be
        // first in that array.
        const int stop = 0, go = 1;
        // The white stripes and whoever waits or walks share this x, so that the road is crossed
        // on the stripes.
        const float crossing = -640;
        // Box and fox have the same place and size as in FoxWaits, so that when one picture takes
        // over from the other, nothing but the pose and the frog seems to change.
        static Node FrogIsGreen() => AsOne(Pic("📦", 640, -345, 270), Friend("fox", 640, Pose.PointUp, .9f, -270), Friend("🐾🐸", 470, Pose.Laugh, .5f, 190).Floating());
        static Node FoxWaits() => AsOne(Pic("📦", 640, -345, 270), Friend("fox", 640, Pose.Shrug, .9f, -270));
        // What is told is seen when the answer is right: until then one has to listen.
        (string[] Lines, int Answer, Mood Hour, Node Waits, IPiece[] Seen)[] scenes =
        [
            // Fox helps out again.
            (["The light is red.", "Stop or go?"], stop, Mood.Day, FoxWaits(), [FoxIsTheLight("🍎", 640, .95f)]),
            (["The light is green.", "Stop or go?"], go, Mood.Day, FoxWaits(), [FrogIsGreen()]),
            (["Here comes a fast car!", "Stop or go?"], stop, Mood.Day, AsOne(),
                [Figure(fast, 1300, -170, 640).Moves(560, -170, 0, 1).Sounds("fx:whoosh", 0)]),
            (["Ducks on the road!", "Stop or go?"], stop, Mood.Evening, AsOne(),
                [
                    Friend("🦆", 1250, Pose.Walk, 1, -400).Moves(330, -400, 0, 1.3f),
                    Friend("🐥", 1450, Pose.Walk, .7f, -380).Moves(580, -380, 0, 1.3f),
                    Friend("🐥", 1600, Pose.Walk, .7f, -400).Moves(780, -400, 0, 1.3f),
                ]),
            (["The policeman says: Come!", "Stop or go?"], go, Mood.Evening, Friend("👮🏻", 600, Pose.Stand, 1.2f, -430), [Friend("👮🏻", 600, Pose.Beckon, 1.2f, -430)]),
            (["Fox is on his bike. Where is his helmet? It's at home!", "Stop or go?"], stop, Mood.Evening, AsOne(),
                [Friend("mouse", 1150, Pose.Carry, 1.3f, -400, helmet).Moves(-150, -400, 0, 1.4f)]),
            (["No cars, no bikes, and the light is green.", "Stop or go?"], go, Mood.Night, FoxWaits(), [FrogIsGreen(), Pic("🌕", 330, 370, 190)]),
        ];
        var part = new C3_L17_V5 { clipYes = Spoken("Yes! Well done!"), clipNo = Spoken("Oh no! Listen again."), wrongSign = WrongSign(200) };
        // The lines are joined with a space for the problem, but stay apart for the pacing below.
        // Both lists follow the order of the scenes, as do the pages in itemsList.
        part.problems = [.. scenes.Select(s => Ask(string.Join(' ', s.Lines), $"{s.Answer}"))];
        part.phrases = [.. scenes.Select((s, i) => Paced(i, s.Lines))];
        // After "go" Pip crosses the road; after "stop" she waits with one foot in the air.
        static Node Answer(Sprite picture, Color colour, float x, Node waits, Node does)
        {
            // RightMark has to be in the group before the next step, which looks up its "right"
            // child to hang the change of figures on it. So Pip moves when the answer is marked as
            // right, and not at the touch itself.
            var answer = Group(picture.Name,
                x, 250, 280, 280,
                new Shape { Color = Color.White, Radius = 150, Border = 20, BorderColor = colour, Shadow = 12, Lip = 14 },
                Pic(picture, 0, 0, 200),
                RightMark(280, 280));
            answer["right"].Add(new ComesAlive { Waits = waits, Does = does });
            return answer;
        }
        part.itemsList = [.. scenes.Select((s, i) =>
        {
            // Who is on his bike waits there himself.
            Node There(Pose pose) => s.Lines[0].StartsWith("Fox", StringComparison.Ordinal) ? Friend("fox", crossing, Pose.RideABike, .95f, -400).FacingRight() : Friend("pip", crossing, pose, .95f, -440);
            // This one figure is given to both answers as the one who waits, since either may
            // replace it. In the scene that begins with "Fox" it is Fox on his bike, and the pose
            // asked for is ignored.
            var pip = There(Pose.Think);
            // Both endings are built hidden, and one of them will be used. The walk lasts 1.2
            // seconds, during which the figure shrinks to .85 as it goes up the screen; the cheer
            // is set for 1.2, when it has arrived.
            var (waits, walks) = (Later(There(Pose.Kick).AtIt()), Later(There(Pose.Walk).Moves(crossing, -160, 0, 1.2f).Grows(.85f, 0, 1.2f).Does(Pose.Cheer, 1.2f)));
            var seen = Later(AsOne(s.Seen));
            // They change places.
            var (left, right) = i % 4 is 1 or 2 ? (90, -230) : (-230, 90);
            // The signs may change sides, but their click numbers stay with their meaning. In
            // scenes 1, 2, 5 and 6 the stop sign is at 90, otherwise at -230, which are the places
            // of the two poles. The right sign is therefore not on the same side throughout: on
            // the left in scenes 0 and 1, on the right in scene 2.
            Node[] answers = [Answer(Wait, Color.Red, left, pip, waits).Calls(part.ClickBtn, stop), Answer("🚶🏻", Color.Green, right, pip, walks).Calls(part.ClickBtn, go)];
            // The right answer gets a second change on its mark: what was told takes the place of
            // what stood there before. The wrong answer gets none, so that it gives nothing away.
            answers[s.Answer]["right"].Add(new Node("seen") { With = { new ComesAlive { Waits = s.Waits, Does = seen } } });
            // Order is depth here: the street, the crossing and the poles lie behind the figures,
            // and the signs come last. The hidden figures must be in the group too, since the
            // marks merely refer to them.
            return Later(AsOne(
                Group("seen", 0, 0, World.Width, World.Height, [Landscape(new(Place.Street, s.Hour), 1.35f, -80, 60), Crossing(crossing, s.Hour), Pole(-230), Pole(90), s.Waits, seen, pip, waits, walks]),
                Group("answers", 0, 0, World.Width, World.Height, answers)));
        })];
        // The pages are made hidden, so the first one has to be shown by hand.
        part.itemsList[0].Show();
        return Scene(part, [.. part.itemsList, part.wrongSign]);
    }

    // The first line only opens the quiz, and the others come by chance.
    public Node V8()
    {
        // He stands at the same spot on the question pages, so that just his pose and mood change
        // from one to the next.
        static Node Zarir(Pose pose = Pose.Point, Feeling feels = Feeling.None) => Friend("zarir", -700, pose, 1.05f, Kerb, wears: "police cap").FacingRight().Feels(feels);
        (string Line, string Answer, Node Page)[] asked =
        [
            ("I'm the policeman today. Listen, and touch the right sign!", "",
                View(Place.Street, Mood.Day, 1.4f, 0, 50, Friend("zarir", -160, Pose.PointUp, 1.3f, Kerb, wears: "police cap").Feels(Feeling.Proud), Pic("🚗", 620, -170, 480), Frog(-700, Kerb, .9f))),
            ("It can say stop, wait and go.", "light", View(Place.Street, Mood.Day, 1.4f, 0, 50, Zarir(), Thing("wait", -220, 420), Thing("stop", 720, 430),
                Thing("light", 250, 500, FoxIsTheLight("🍎", 250, 1), Frog(480, Kerb, .5f, Pose.Cheer)))),
            ("Wear it on your head when you ride a bike.", "helmet", View(Place.SchoolYard, Mood.Day, 1.4f, 100, 50, Zarir(), Thing("🎩", -220, 400),
                Thing("👒", 730, 400), Thing("helmet", 250, 420, Friend("panda", 230, Pose.RideABike, 1.05f, Kerb, wears: helmet).Feels(Feeling.Laughs)))),
            ("It's red from top to bottom. Stop!", "stop", View(Place.Street, Mood.Evening, 1.5f, 0, 50, Zarir(Pose.Refuse), Thing("green", 740, 420),
                Thing("wait", -220, 420), Thing("stop", 250, 520, StopSign(80, 430), Pic("🚕", 1300, -290, 360).Moves(410, -290, .1f, .5f).Sounds("fx:whoosh", .1f)))),
            ("Who wins the race?", "fast", View(Place.Hills, Mood.Day, 1.4f, 0, 50, Zarir(Pose.Cheer), Thing("snail", -220, 360), Thing("bike", 750, 440), Thing("fast", 260, 500,
                AsOne(Pic(fast, 260, -130, 700), Friend("🐌", 260, Pose.Cheer, .6f, -130).Meant()).Moves(-1500, 0, 0, .5f).Moves(1500, 0, .5f, .02f).Moves(0, 0, .55f, .4f).Sounds("fx:whoosh", 0)))),
            ("One hand says: Wait!", "wait", View(Place.Street, Mood.Day, 1.5f, 200, 50, Zarir(), Thing("light", 740, 420), Thing("stop", -220, 430),
                Thing("wait", 250, 520, Round(Wait, Color.Red, 250, 430), Friend("mouse", 250, Pose.Sleep, .55f, 235).Meant()))),
            // It is greener than any light.
            ("It's round and green. Now you can walk.", "green",
                View(Place.Park, Mood.Day, 1.4f, 0, 50, Zarir(Pose.Beckon), Thing("wait", -220, 420), Thing("light", 740, 420), Thing("green", 250, 520, Round("🐸", Color.Green, 250, 430), Jumps(250, 100, 250, 225, .6f)))),
            ("Where is your helmet?", "helmet", View(Place.Park, Mood.Evening, 1.5f, 0, 50, Zarir(Pose.Shrug), Thing("bell", -220, 340), Thing("bike", 730, 440),
                Thing("helmet", 250, 420, Pic(helmet, 250, -190, 560).Turned(180), Friend("🐌", 250, Pose.Sleep, .9f, -150).Meant(), Pic("💤", 560, 200, 200)))),
            ("It's the last one home, and it's happy.", "snail",
                View(Place.Street, Mood.Night, 1.4f, 0, 50, Zarir(Pose.Clap), Thing("bike", -200, 420), Thing("fast", 750, 420), Thing("snail", 270, 420,
                    Friend("🐌", 480, Pose.Cheer, 1.2f, Kerb).Feels(Feeling.Proud).Moves(370, Kerb, .1f, 1.5f), Pic("🏆", 90, -310, 230).Comes(.9f)))),
            ("Red, green, yellow, and red again!", "light", View(Place.SchoolYard, Mood.Evening, 1.4f, 0, 50, Zarir(), Thing("green", -220, 420), Thing("stop", 740, 430),
                Thing("light", 250, 500, Light("red", 250, 840, Kerb).Leaves(.5f), Light("yellow", 250, 840, Kerb).Appears(.5f).Leaves(1), Light("green", 250, 840, Kerb).Appears(1), Jumps(400, Kerb, 520, Kerb, .6f)))),
            ("Don't go! Wait for me.", "wait", View(Place.Hills, Mood.Evening, 1.5f, 100, 50, Zarir(Pose.Refuse, Feeling.Angry), Thing("green", 740, 420),
                Thing("green light", -220, 420), Thing("wait", 250, 520, Round(Wait, Color.Red, 250, 430).Wobbles(8, .1f), Friend("🐥", 250, Pose.Kick, .5f, 235).Meant()))),
        ];
        // An answer must be the name of a Thing on the page of the same entry, or the question
        // could not be solved. That Thing is also the one with extra pictures, which are its
        // reward; the wrong ones have none.
        var part = new C3_L15_V8 { wrongSign = WrongSign(200), problems = [.. asked.Select(a => Ask(a.Line, a.Answer))] };
        Node[] pages = [.. asked.Select(a => a.Page)];
        // Problems and pages come from the same table in the same order, and Numbered ties the two
        // together with the click. Sorting one of the lists alone would put questions on the wrong
        // pages.
        part.itemsList = Numbered(part.problems, pages, part.ClickItem);
        return WithCounter(On(Place.Street, Scene(part, WithEachQuestion(pages).Fill(), part.wrongSign)), part,
            View(Place.Street, Mood.Night, 1.4f, 0, 50, Light("green", -330, 760, Kerb), Frog(-330, 310, .5f, Pose.Sit),
                Friend("zarir", -700, Pose.Cheer, 1.1f, Kerb, wears: "police cap").Feels(Feeling.Laughs), Pic("🚌", 330, -90, 820).Moves(240, -90, .3f, 3), Pic("💨", 830, -250, 230)))
            .Ends("zarir", "Green! Go, bus, go!");
    }

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so nobody has to
    /// call it. It must stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFastCar()
    {
        Sprite.Paint(streetLight, 512, () => Group("", 0, 0, 500, 500, Lamps(3, 0, 780, -450)));
        // The cloud comes first, so that the car covers part of it.
        Sprite.Paint(fast, 512, () => Group("", 0, 0, 500, 500, Pic("💨", 140, 20, 250), Pic("🏎️", -15, 60, 485)));
        Sprite.Paint(stopSign, 512, () => Group("", 0, 0, 500, 500, Pic("🛑", 0, 0, 500), Text("STOP", 128, 0, 4, 400, 200, Color.White, weight: 800)));
    }
}
