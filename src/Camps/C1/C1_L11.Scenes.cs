namespace Kestova.Camps;

/// <summary>Good morning, good night: what we do when.</summary>
public sealed class C1_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Good morning, good night", "🌙");

    public override Place[] Places => [Place.Bedroom, Place.LivingRoom, Place.LivingRoom, Place.Paper, Place.Park, Place.Meadow, Place.Paper, Place.Hills];

    public override string[] Hosts => ["pip", "fox"];

    static Node At(Place place, Mood mood, params IEnumerable<IPiece?> with) => new Node("page") { With = { new Backdrop(place, mood), with } }.Fill();

    // A picture that becomes another one.
    static Node Turning(Node before, Node after, params IEnumerable<IPiece?> with) => new Node("page") { With = { before, Later(after), with } }.Fill();

    public Node V1()
    {
        var part = new C1_L11_V1();
        Tell(part,
            ("fox", "Good morning! Good morning, sun!"),
            ("pip", "Fox! That is the moon! It is night."),
            ("fox", "Is it night? Oh! Good night, Pip."),
            ("pip", "Look! Now it is morning. Good morning, Fox!"),
            ("pip", "Good afternoon! Don't sleep, Fox! Let's play ball!"),
            ("fox", "It is evening. I eat my noodles. Good!"),
            ("pip", "Now it is night. Good night, Fox! Sleep well!"));
        var scene = Scene(part,
            At(Place.Garden, Mood.Night, Big("🌝", 330, 290, 300), Friend("fox", -1150, Pose.Wave).Walks(-250)),
            At(Place.Garden, Mood.Night, Big("🌝", 330, 290, 300), Friend("fox", -250, Pose.Think), Friend("pip", 1150, Pose.Point).Walks(320)),
            At(Place.Bedroom, Mood.Night, C1_L09.Sleeper("fox", -60, Color.Blue), Friend("pip", 720, Pose.Wave), Big("💤", 510, 270, 190).Comes(2)),
            Turning(At(Place.Hills, Mood.Night, Big("🌝", 0, 290, 280)), At(Place.Hills, Mood.Day, Big("🌞", 0, 290, 300)), Friend("pip", -330, Pose.Cheer), Friend("fox", 330).Does(Pose.Cheer, 2.4f)),
            Turning(At(Place.Park, Mood.Day, Big("🌞", 300, 330, 240), Friend("fox", 60, Pose.Sleep, 1.1f), Big("💤", 330, 40, 150)),
                At(Place.Park, Mood.Day, Big("🌞", 300, 330, 240), Friend("fox", 200, Pose.Cheer, 1.1f), Big("⚽", -140, -250, 170)), Friend("pip", -480, Pose.Wave)),
            At(Place.Kitchen, Mood.Evening, Friend("fox", -100, holds: "🍜", size: 1.15f), Friend("pip", 430, holds: "🍜")),
            Turning(At(Place.Bedroom, Mood.Evening, Friend("fox", 60, Pose.Wave, 1.1f), Friend("pip", -480, Pose.Wave)),
                At(Place.Bedroom, Mood.Night, C1_L09.Sleeper("fox", 60, Color.Blue), Big("💤", 510, 270, 190), Friend("pip", -620, Pose.Wave))));
        part.itemsList = [.. scene.Children];
        return scene;
    }

    public Node V2()
    {
        var part = new C1_L11_V2 { clipGood = Spoken("Good!", "pip"), clipBad = Spoken("Bad!", "pip") };
        Node Alone(Place place, Mood mood, string line, Sprite? holds, params IEnumerable<IPiece?> with) => Habit(place, mood, line, [Friend("fox", -140, holds is null ? Pose.Wave : Pose.Hold, 1.2f, holds: holds), .. with]);
        var lines = new List<string>();
        Node Habit(Place place, Mood mood, string line, params IEnumerable<IPiece?> with)
        {
            lines.Add(line);
            return At(place, mood, Group("habit", 0, 0, World.Width, World.Height, with));
        }
        part.itemsList =
        [
            Alone(Place.Bathroom, Mood.Day, "In the morning I wash my face.", "🧼", Big("🫧", 240, 200, 200)),
            Alone(Place.Bathroom, Mood.Day, "Then I brush my teeth.", "🪥", Big("🦷", 290, 170, 230)),
            Alone(Place.Bedroom, Mood.Night, "At night I eat a big cake.", "🍰"),
            Habit(Place.Garden, Mood.Day, "I say good morning to Grandma.", Friend("fox", -420, Pose.Wave, 1.1f), Friend("grandma", 240, Pose.Wave, 1.1f)),
            Alone(Place.Kitchen, Mood.Day, "I drink my milk.", "🥛"),
            Alone(Place.Bedroom, Mood.Day, "I put on clean clothes.", "👕", Big("✨", 250, -110, 210)),
            Alone(Place.LivingRoom, Mood.Day, "I throw my toys!", null, Big("🧸", 250, 120, 230).Moves(700, 380, .8f), Big("🤖", 300, -130, 210).Moves(760, 60, 1.4f)),
            Alone(Place.Kitchen, Mood.Day, "My hands are dirty, and I eat!", "🍞", Big("✋", 300, -20, 280), Big("🟤", 275, -65, 70), Big("🟤", 335, -20, 50)),
            Alone(Place.LivingRoom, Mood.Night, "At night I watch TV.", null, Big("📺", 360, -60, 430)),
            Habit(Place.Bedroom, Mood.Night, "At night I sleep.", C1_L09.Sleeper("fox", -120, Color.Blue), Big("💤", 90, 170, 190)),
            Alone(Place.Bedroom, Mood.Night, "I don't brush my teeth at night. I eat sweets!", "🍬", Big("🍭", 290, -40, 240)),
            Habit(Place.Garden, Mood.Day, "I help Grandma.", Friend("fox", -420, holds: "🧺", size: 1.1f).Walks(-200, 1), Friend("grandma", 260, Pose.Cheer, 1.1f)),
            Habit(Place.Bedroom, Mood.Night, "At night I shout: Hello! Hello!", Friend("zarir", -420, Pose.Cheer, 1.2f), Says("HELLO!", -60, 330, 440), Friend("panda", 320, Pose.Think)),
            Habit(Place.Classroom, Mood.Day, "I sleep at school.", Friend("zarir", -370, Pose.Sleep, 1.2f), Big("💤", 0, 60, 190), Friend("owl", 310, Pose.Think, 1.1f)),
            Habit(Place.Bedroom, Mood.Evening, "I go to bed with dirty shoes.", C1_L09.Sleeper("fox", -120, Color.Blue), Big("👟", -400, 110, 260), Big("🟤", -430, 90, 60), Big("🟤", -340, 60, 45), Big("🟤", -250, -80, 100), Big("🟤", -400, -150, 70)),
            Habit(Place.Party, Mood.Day, "I say thank you.", Friend("pip", -420, Pose.Point), Friend("fox", 200, holds: "🎁", size: 1.1f)),
            Alone(Place.Bathroom, Mood.Day, "In the morning I comb my hair.", "🪮"),
            Habit(Place.Bedroom, Mood.Evening, "I say good night to Mum.", Friend("jun", -420, Pose.Wave, 1.1f), Friend("mum", 200, Pose.Wave)),
        ];
        int[] bad = [2, 6, 7, 8];
        for (var i = 0; i < 9; i++) part.itemsList[i].Add(Later(Group("verdict", 690, 140, 360, 360, new PopUp(), Pic(bad.Contains(i) ? "👎" : "👍", 0, 0, 340))));
        Tell(part, [.. lines]);
        part.goodBadPanel = Later(Group("good or bad", 690, 90, 400, 600, Answer("GOOD", "👍", Color.Green, 160, part.ClickGoodBadBtn, 0), Answer("BAD", "👎", Color.Red, -160, part.ClickGoodBadBtn, 1)));
        return Scene(part, [.. part.itemsList, part.goodBadPanel, part.wrongSign = WrongSign(200)]);
    }

    static Node Answer(string name, Sprite picture, Color colour, float y, Action<int> clicked, int number) =>
        Group(name, 0, y, 380, 290, new Shape { Color = colour.Lighter(.2f), Bottom = colour, Radius = 60, Lip = 16, Shadow = 10 }, RightMark(380, 290), Pic(picture, 0, 45, 170), Text(name, 80, 0, -85, 360, weight: 800, color: Color.White)).Calls(clicked, number);

    public Node V3()
    {
        var part = new C1_L11_V3();
        Tell(part, "This is the morning. Good morning!", "This is the afternoon. Good afternoon!", "This is the evening. Good evening!", "This is the night. Good night!",
            "Open the window! Where is the morning?", "Where is the afternoon?", "Where is the evening?", "Where is the night?",
            "The hen wakes up. When is that?", "The sun is high. When is that?", "The sun goes down. When is that?", "I see the moon and the stars. When is that?");
        float[] places = [.. SideBySide(4, 440)];
        part.itemsList = [.. places.Select((x, i) => Group($"window {i}", x, 90, 400, 560, new Shape { Color = Color.Clear, Radius = 44, Border = 22, BorderColor = Color.White }, Shutters()).Calls(part.ClickItem, i))];
        return Scene(part, [new Backdrop(Place.LivingRoom), .. places.Select((x, i) => Sky(i, x, 90, 380, 540)), .. part.itemsList, part.wrongSign = WrongSign(200)]);

        static Node Shutters()
        {
            static Node Half(float x) => Panel("shutter", x, 0, 186, 530, "#57B894", Enumerable.Range(0, 5).Select(i => Pill("slat", 0, 200 - i * 100, 140, 40, "#3F9C7A")));
            return Group("cover", 0, 0, 390, 540, Half(-95), Half(95));
        }
    }

    public Node V4()
    {
        var part = new C1_L11_V4();
        (string Line, Sprite Picture, int Hour)[] day =
        [
            ("In the morning I get up.", "⏰", 0), ("I wash my face.", "🧼", 0), ("I brush my teeth.", "🪥", 0), ("I put on my clothes.", "👕", 0),
            ("I drink my milk.", "🥛", 0), ("In the afternoon I play ball.", "⚽", 1), ("I fly my kite.", "🪁", 1), ("I eat an apple.", "🍎", 1),
            ("In the evening I eat noodles.", "🍜", 2), ("Then I have a bath.", "🛁", 2), ("I see the moon.", "🌙", 3), ("At night I sleep. Good night!", "😴", 3),
        ];
        Tell(part, [.. day.Select(d => d.Line)]);
        part.itemsList = [.. day.Select((d, i) => i < 8 ? Moment(d, i, -660 + i % 4 * 440, i < 4 ? 265 : -115, 390, 330) : Moment(d, i, -690 + (i - 8) * 460, 75, 420, 560))];
        part.itemsList[0][2].Show();
        return Scene(part, new Backdrop(Place.Paper), Group("first page", 0, 0, 0, 0, part.itemsList[..8]), Later(Group("second page", 0, 0, 0, 0, part.itemsList[8..])));

        static Node Moment((string Line, Sprite Picture, int Hour) moment, int i, float x, float y, float width, float height) =>
            Group($"moment {i}", x, y, width, height, Sky(moment.Hour, 0, 0, width, height), Pill("spot", 0, 0, height * .62f, height * .62f, Color.White.Fade(.94f), Pic(moment.Picture, 0, 0, height * .44f)), RightMark(width, height));
    }

    public Node V5()
    {
        var part = new C1_L11_V5();
        (Node Page, string Line)[] questions =
        [
            (At(Place.Garden, Mood.Day, Friend("mei", -1150, holds: "🎒").Walks(-620), Friend("grandma", -60, Pose.Wave), Big("🌞", -300, 330, 200)), "It is afternoon. What does Mei say?"),
            (At(Place.Bedroom, Mood.Night, C1_L09.Sleeper("jun", -330, Color.Green), Big("🌙", 60, 310, 190)), "It is night. What does Jun say?"),
            (At(Place.Park, Mood.Day, Friend("fox", -640, holds: "⚽"), Friend("bear", -60, Pose.Wave), Big("🌞", -300, 330, 200)), "It is afternoon. What does Fox say to Bear?"),
            (At(Place.Garden, Mood.Night, Friend("pip", -520, Pose.Wave), Friend("owl", 20), Big("🌝", -250, 320, 220)), "It is night. What does Pip say to Owl?"),
            (At(Place.Bedroom, Mood.Day, Friend("fox", -280, Pose.Cheer, 1.1f), Big("⏰", -700, -130, 260)), "It is morning. What does Fox say?"),
            (At(Place.LivingRoom, Mood.Night, Friend("grandpa", -330, Pose.Point), Big("💡", -20, 200, 200).Leaves(1.6f)), "It is night. What does Grandpa say?"),
            (At(Place.Farm, Mood.Day, Big("🐓", -620, -170, 330), Friend("pip", -100, Pose.Stand, 1.1f)), "It is morning. What does Pip say to the hen?"),
            (At(Place.Playground, Mood.Day, Friend("jun", -640, Pose.Wave), Friend("mei", -100, Pose.Wave), Big("🌞", -370, 330, 200)), "It is afternoon. What do Mei and Jun say?"),
        ];
        part.itemsList = [.. questions.Select(q => q.Page)];
        Tell(part, [.. questions.Select(q => q.Line)]);
        (string Name, Sprite Sign, Color Colour)[] greetings = [("Good morning!", "🐓", Color.Orange), ("Good afternoon!", "🌞", Color.Blue), ("Good night!", "🌙", Color.Purple)];
        part.buttonList = [.. greetings.Select((g, i) =>
        {
            var button = TextButton(g.Name, g.Name, 610, 290 - i * 200, 600, 150, g.Colour, picture: g.Sign);
            button.Add(RightMark(600, 150), 0);
            return button.Calls(part.ClickItem, i);
        })];
        return Scene(part, [.. part.itemsList, .. part.buttonList, part.wrongSign = WrongSign(150)]);
    }

    public Node V6()
    {
        var part = new C1_L11_V6 { singers = ["fox", "pip"] };
        Node Verse(Pose fox, Pose pip, params IEnumerable<IPiece?> with) => Page(Place.Meadow, [Big("🌞", 0, 330, 260), Friend("fox", -330, fox, 1.15f), Friend("pip", 330, pip, 1.15f), .. with]);
        part.itemsList =
        [
            Verse(Pose.Wave, Pose.Stand, Big("🌼", -750, -220, 200), Big("🌷", 750, -220, 200)),
            Verse(Pose.Point, Pose.Wave, Big("🦋", -720, 210, 190).Moves(-500, 330, 0, 2.5f)),
            Verse(Pose.Cheer, Pose.Cheer, Big("🐝", 720, 230, 170).Moves(520, 340, 0, 2.5f)),
            Verse(Pose.Stand, Pose.Cheer, Big("💛", 0, 30, 230)),
            Verse(Pose.Point, Pose.Stand, Big("❓", 0, 30, 230)),
        ];
        var scene = Scene(part, part.itemsList);
        const string call = "C3+G4 G4 A4 G4 E4:2 C3+G4 G4 A4 G4 E4:2 F2+A4:2 G4 F4 G2+E4 D4 E4:2 F4:2 ", answer = "C3+G4 G4 A4 G4 E4:2 A2+A4 A4 B4 A4 E4:2 F2+C5:2 A4 F4 G2+G4 F4 D4:2 C3+C4+E4:4";
        scene.Need<Speaker>().Clip = $"tune@bell:{SpokenSong.Fit(12.084f, call + call)} {SpokenSong.Fit(13.6f, call + answer)}";
        return scene;
    }

    public Node V7()
    {
        var part = new C1_L11_V7();
        (string Line, Sprite Picture)[] habits =
        [
            ("I get up.", "⏰"), ("I put on my clothes.", "👕"), ("I drink my milk.", "🥛"),
            ("I come home from school.", "🎒"), ("I play ball in the sun.", "⚽"), ("I fly my kite.", "🪁"),
            ("I eat my noodles.", "🍜"), ("I have a bath.", "🛁"), ("Grandma reads a book.", "📖"),
            ("I sleep.", "😴"), ("The stars are in the sky.", "⭐"), ("The owl is awake.", "🦉"),
        ];
        Tell(part, [.. habits.Select(h => h.Line)]);
        part.clipTimeList = Spoken(["In the morning.", "In the afternoon.", "In the evening.", "At night."]);
        float[] places = [.. SideBySide(4, 460)];
        part.timeList = [.. places.Select((x, i) => Sky(i, x, 255, 430, 330))];
        part.slotList = [.. habits.Select((h, i) => Group($"slot {i}", places[i / 3] + (i % 3 - 1) * 140, 165, 134, 134,
            new Shape { Color = Color.White.Fade(.75f), Radius = 34 }, new InventorySlot { slotIdx = i }, Later(Group("placed", 0, 0, 134, 134, new PopUp(), Pic(h.Picture, 0, 0, 116)))))];
        // Who can't read sees by the small sign when it happens.
        Sprite[] signs = ["🐓", "🌞", "🌇", "🌙"];
        Node[] items = [.. habits.Select((h, i) =>
        {
            var at = i * 5 % 12;
            var home = DropQuiz.Dragged(h.Picture, i, -700 + at % 6 * 280, at < 6 ? -40 : -255, 190);
            home[0].Add(Pic(signs[i / 3], 68, -66, 70));
            return home;
        })];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (items[1][0], part.slotList[1]);
        return Scene(part, [new Backdrop(Place.Paper), .. part.timeList, .. part.slotList, .. items, part.wrongSign = WrongSign(200), part.arrowTrans = Finger()]);
    }

    public Node V8()
    {
        var part = new C1_L11_V8 { isTutorial = true };
        string[] hours = ["morning", "evening", "night"];
        Sprite[] habits = ["🧼", "🪥", "⏰", "🛁", "🍜", "👕", "🪮", "🥛"];
        part.topItemsList = [.. hours.Select((hour, i) => Group(hour, -480 + i * 480, 235, 420, 330, new Shape { Radius = 44, Shadow = 12 }, RightMark(420, 330), Sky(i == 0 ? 0 : i + 1, 0, 30, 390, 240), Text(hour, 60, 0, -122, 380, 70, weight: 800)).Calls(part.ClickTopItem, i))];
        part.bottomItemsList = [.. habits.Select((habit, i) => Group(habit.Name, -798 + i * 228, -145, 210, 230, new Shape { Radius = 44, Shadow = 12 }, RightMark(210, 230), Pic(habit, 0, 0, 170)).Calls(part.ClickBottomItem, i))];
        part.problems =
        [
            Ask("In the evening we have a bath."), Ask("In the morning we put on our clothes."), Ask("At night we brush our teeth."), Ask("In the morning we get up."), Ask("In the morning we comb our hair."),
            Ask("In the morning we brush our teeth."), Ask("In the evening we eat noodles."), Ask("At night we wash our face."), Ask("In the morning we drink milk."), Ask("In the morning we wash our face."), Ask("In the evening we have a bath."),
        ];
        var scene = Scene(part, [.. part.topItemsList, .. part.bottomItemsList, part.wrongSign = WrongSign(150), part.cursorObj = Finger()]);
        return On(Place.Hills, WithCounter(scene, part));
    }
}
