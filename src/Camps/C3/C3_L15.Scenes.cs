namespace Kestova.Camps;

/// <summary>The traffic light is broken, and Fox takes its place.</summary>
public sealed class C3_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Stop! Go!", "🚦");

    public override Place[] Places => [Place.Street, Place.Street, Place.Park, Place.Street, Place.Market, Place.Street, Place.Street, Place.SchoolYard];

    public override string[] Hosts => ["fox", "bear", "fox", "pip", "owl", "panda", "pip", "zarir"];

    static readonly Word[] words =
    [
        new("traffic light", "🚦", "Red, yellow, green! This is a traffic light.", "It is red, yellow and green. What is it?"),
        new("stop", "🛑", "This red sign says: Stop!", "Which sign says: Stop?"),
        new("wait", "✋", "Wait! Here comes a bus.", "Which hand says: Wait?"),
        new("helmet", "⛑️", "This is my helmet. It's for my head.", "What do you need on your head?"),
        new("fast", "🏎️", "This car is very fast!", "Who is very fast?"),
    ];

    static Node Light(string lamp, float x, float height = 560) => TrafficLight(lamp, x, height: height);

    // On the box he is as high as a traffic light.
    static Node FoxIsTheLight(Sprite? holds = null, float x = 0) => Group("light", 0, 0, 0, 0, Pic("📦", x, -250, 260), Friend("fox", x, Pose.Cheer, 1, -160, holds));

    static Node Car(Sprite car, float x, float y = -250, float size = 300) => Figure(car, x, y, size);

    public Node V1() => Story(
        ([("pip", "Beep, beep! The traffic light is broken!"), ("bear", "Nobody can go! We wait, and wait, and wait.")],
            Page(Place.Street, Light("none", 0), Car("🚗", 420), Car("🚕", 760), Friend("pip", -640, Pose.Point), Friend("bear", -330, Pose.Think, .95f))),
        ([("fox", "I have an idea! I can be the traffic light!")],
            Page(Place.Street, Pic("📦", 0, -250, 260), Friend("fox", -900, Pose.Cheer).Walks(-250).Moves(0, -160, 2, .5f).Does(Pose.Cheer, 2.5f), Car("🚗", 480), Car("🚕", 800), Big("💡", 270, 400, 160).Comes(3))),
        ([("fox", "An apple! Red: stop!"), ("pip", "Stop, cars! Wait!")],
            Page(Place.Street, FoxIsTheLight("🍎"), Figure("🚗", 1250, -250, 300).Moves(420, -250, .3f, 1.4f), Figure("🚕", 1600, -250, 300).Moves(760, -250, .5f, 1.5f), Big("🛑", 250, 260, 220).Comes(1.4f), Friend("pip", -560, Pose.Wave))),
        ([("fox", "A banana! Yellow: wait!"), ("bear", "I can wait. Mmm, a banana!")],
            Page(Place.Street, FoxIsTheLight("🍌"), Car("🚗", 420), Car("🚕", 760), Big("✋", 250, 260, 200).Comes(1.2f), Friend("bear", -560, Pose.Stand).Does(Pose.Point, 3))),
        ([("fox", "And a frog! Green: go!"), ("pip", "Go, go, go! Not so fast!")],
            Page(Place.Street, FoxIsTheLight("🐸"), Figure("🚗", 420, -250, 300).Moves(-1300, -250, 1.6f, 2.2f), Figure("🚕", 760, -250, 300).Moves(-1300, -250, 2.2f, 2.4f), Figure("🏎️", 1250, -270, 300).Moves(-1300, -270, 3.6f, 1.2f).Sounds("fx:whoosh", 3.6f), Friend("pip", -560, Pose.Cheer))),
        ([("pip", "Oh no! Your green light can jump!"), ("fox", "Come back, green light! Come back!")],
            Page(Place.Street, Pic("📦", -60, -250, 260), Figure("🐸", -60, 60, 170).Moves(200, 120, .4f, .4f).Moves(330, -280, .8f, .4f).Moves(520, -60, 1.5f, .4f).Moves(660, -280, 1.9f, .4f).Moves(900, -60, 2.6f, .4f).Moves(1200, -280, 3, .4f), Friend("fox", -60, Pose.Cheer, 1, -160).Moves(200, Kit.Ground, 2.2f, .5f).Walks(700, 2.8f), Friend("pip", -560, Pose.Point))),
        ([("👮🏻", "The traffic light is fixed. Thank you, Fox!"), ("fox", "Now I can eat my red light. Yum!")],
            Page(Place.Street, Light("green", 60), Friend("👮🏻", -460, Pose.Wave), Friend("fox", 480, holds: "🍎").Does(Pose.Cheer, 4), Friend("pip", 790, Pose.Cheer, .9f))))
        .Speaks("👮🏻", with: "dad");

    public Node V2() => Practise(words);

    public Node V3() => Dialogue(
        ("👮🏻", "Stop, Fox! Where is your helmet?", "⛑️"), ("fox", "It's at home.", "🏠"),
        ("👮🏻", "You can't ride your bike without a helmet!", "🚲"), ("snail", "You can have my helmet, Fox!", "⛑️"),
        ("fox", "Snail! Are you so fast?", "🏎️"), ("snail", "Yes, I am! Look! Zoom!", "💨"),
        ("fox", "Ha, ha! I can wait.", "✋"), ("👮🏻", "Good! Slow is nice, too.", "🐌"))
        .Speaks("👮🏻", with: "dad");

    public Node V4()
    {
        (string Name, Sprite Picture, string Line)[] street =
        [
            ("light", "🚦", "Here is the traffic light. Red: stop! Green: go!"), ("sign", "🛑", "This red sign says: Stop!"), ("bus", "🚌", "The bus can wait for us."),
            ("car", "🏎️", "This car is too fast!"), ("bike", "🚲", "I can ride my bike."), ("helmet", "⛑️", "And here is my helmet. It's for my head."),
        ];
        (string Name, Sprite Picture, string Line)[] park =
        [
            ("dog", "🐕", "The dog is fast. Run, dog, run!"), ("snail", "🐌", "The snail isn't fast. It has time."), ("ball", "⚽", "Stop the ball!"),
            ("duck", "🦆", "The duck can go, and it can swim."), ("scooter", "🛴", "I can ride my scooter here."), ("ice cream", "🍦", "Ice cream! I can't wait!"),
        ];
        var part = new C3_L15_V4 { intersectionNo = street.Length };
        Tell(part, [.. street.Select(t => t.Line), "Green! Now we can go to the park.", .. park.Select(t => t.Line), "What a nice day! Go home now, and look left and right!"]);
        Node[] Things((string Name, Sprite Picture, string Line)[] things) => [.. things.Select((t, i) => Group(t.Name, -445 + i * 252, i % 2 == 0 ? -115 : -235, 250, 250, new Shape { Color = Color.Clear }, RightMark(250, 250), Figure(t.Picture, 0, 0, 240)))];
        var (first, second) = (Things(street), Things(park));
        part.itemsList = [.. first, .. second];
        return Scene(part, part.firstPanel = Page(Place.Street, [Friend("pip", -740, Pose.Point), .. first]), part.secondPanel = Later(Page(Place.Park, [Friend("pip", -740, Pose.Cheer), .. second])));
    }

    public Node V5()
    {
        (string Name, Sprite Picture)[] things = [("police", "👮🏻"), ("helmet", "⛑️"), ("light", "🚦"), ("snail", "🐌"), ("car", "🏎️"), ("bell", "🔔")];
        (string Line, int Answer, string Why, string Hint)[] questions =
        [
            ("I want to ride my bike. What do I need?", 1, "Yes! The helmet is good for your head.", "No. It's for your head."),
            ("Can we go, or must we wait? What tells us?", 2, "Yes! Red says stop, and green says go.", "No. It's red, yellow and green."),
            ("Who is very fast?", 4, "Yes! Zoom! Wait, and let it go.", "No. It has four wheels."),
            ("Who can say Stop to all the cars?", 0, "Yes! Cars must stop when he says so.", "No. He has a blue hat."),
            ("Who isn't fast at all?", 3, "Yes! The snail is slow. It has time.", "No. It has its house on its back."),
            ("Ding, ding! What is it?", 5, "Yes! It's the bell. Here comes a bike!", "No. Listen: Ding, ding!"),
        ];
        var part = new C3_L15_V5 { wrongSign = WrongSign(200) };
        part.problems = [.. questions.Select(q => new Question { _questionText = q.Line, _questionAudio = Spoken(q.Line), _answer = $"{q.Answer}", _extraQuestion = q.Why, _extraAudio = Spoken(q.Why), _wrongDescription = q.Hint, _wrongAudio = Spoken(q.Hint) })];
        part.itemsList = [.. things.Select((t, i) => Group(t.Name, -290 + i % 3 * 440, i < 3 ? 235 : -110, 310, 310, new Shape { Color = "#FFF6E0", Radius = 155, Border = 22, BorderColor = Color.Red, Shadow = 10 }, RightMark(310, 310), Pic(t.Picture, 0, 0, 205)).Calls(part.ClickItem, i))];
        return On(Place.Market, Scene(part, [Host(), .. part.itemsList, part.wrongSign]));
    }

    public Node V6() => TouchAndCount(("car", "🚗", 5), ("bus", "🚌", 3), ("bike", "🚲", 4))
        .Lying(Panel("carpet with roads", 240, 0, 1450, 734, "#7C8597", new[] { 118f, -98 }.SelectMany(y => SideBySide(6, 240).Select(x => Pill("line", x, y, 120, 14, Color.White)))));

    public Node V7()
    {
        const int stop = 0, go = 1;
        (string[] Lines, int Answer, IPiece[] Seen)[] scenes =
        [
            (["The light is red.", "Stop or go?"], stop, [Light("red", 620)]),
            (["The light is green.", "Stop or go?"], go, [Light("green", 620)]),
            (["Here comes a fast car!", "Stop or go?"], stop, [Figure("🏎️", 1200, -250, 330).Moves(560, -250, .4f, 1.2f).Sounds("fx:whoosh", .4f)]),
            (["Ducks on the road!", "Stop or go?"], stop, [Figure("🦆", 1050, -230, 230).Moves(330, -230, .4f, 2.5f), Figure("🐥", 1250, -270, 130).Moves(560, -270, .4f, 2.5f), Figure("🐥", 1400, -270, 130).Moves(720, -270, .4f, 2.5f)]),
            (["The policeman says: Come!", "Stop or go?"], go, [Friend("👮🏻", 600, Pose.Wave)]),
            (["You are on your bike. Where is your helmet? It's at home!", "Stop or go?"], stop, [Figure("🚲", 560, -200, 380), Big("❓", 560, 410, 190)]),
            (["No cars, no bikes, and the light is green.", "Stop or go?"], go, [Light("green", 620), Big("☀️", 250, 330, 200)]),
        ];
        var part = new C3_L17_V5 { clipYes = Spoken("Yes! Well done!"), clipNo = Spoken("Oh no! Look again."), wrongSign = WrongSign(200) };
        part.problems = [.. scenes.Select(s => Ask(string.Join(' ', s.Lines), $"{s.Answer}"))];
        part.phrases = [.. scenes.Select((s, i) => Paced(i, s.Lines))];
        Node Answer(Sprite picture, Color colour, float x, int index) => Group(picture.Name, x, 190, 300, 300, new Shape { Color = Color.White, Radius = 150, Border = 20, BorderColor = colour, Shadow = 12, Lip = 14 }, Pic(picture, 0, 0, 200), RightMark(300, 300)).Calls(part.ClickBtn, index);
        part.itemsList = [.. scenes.Select((s, i) => Later(Page(Place.Street,
            Group("seen", 0, 0, World.Width, World.Height, [Friend("pip", -640, Pose.Think), .. s.Seen]),
            Group("answers", 0, 0, World.Width, World.Height, Answer("✋", Color.Red, -330, stop), Answer("🚶🏻", Color.Green, 30, go)))))];
        part.itemsList[0].Show();
        return Scene(part, [.. part.itemsList, part.wrongSign]);
    }

    // Road signs in the school yard. The first line only opens the quiz.
    public Node V8()
    {
        (string Name, Sprite Picture)[] signs = [("light", "🚦"), ("helmet", "⛑️"), ("stop", "🛑"), ("fast", "🏎️"), ("wait", "✋"), ("green", "🟢")];
        var part = new C3_L15_V8 { wrongSign = WrongSign(200) };
        part.problems =
        [
            Ask("Zarir is our policeman today. Listen to him, and touch the right sign!"),
            Ask("It has three lights: red, yellow and green.", "0"), Ask("Put it on your head, and then ride your bike!", "1"), Ask("It's red, and it says: Stop!", "2"), Ask("Zoom! It's very fast!", "3"), Ask("A hand says: Wait!", "4"),
            Ask("It's green, and it says: Go!", "5"), Ask("Where is your helmet?", "1"), Ask("Find the fast car.", "3"), Ask("Find the traffic light.", "0"), Ask("Don't go! Find the hand.", "4"),
        ];
        part.itemsList = [.. signs.Select((s, i) => Group(s.Name, -420 + i * 245, i % 2 == 0 ? 130 : -60, 235, 235, new Shape { Color = Color.White, Radius = 118, Border = 18, BorderColor = Color.Blue, Shadow = 8 }, RightMark(235, 235), Pic(s.Picture, 0, 0, 150)).Calls(part.ClickItem, i))];
        return WithCounter(On(Place.SchoolYard, Scene(part,
            [.. part.itemsList.Select(s => Flat("post", s.Position.X, (s.Position.Y + Kit.Ground) / 2 - 60, 26, s.Position.Y - Kit.Ground - 80, "#8796B5", 13)), Friend("zarir", -760, Pose.Point, wears: "🧢"), .. part.itemsList, part.wrongSign])), part);
    }
}
