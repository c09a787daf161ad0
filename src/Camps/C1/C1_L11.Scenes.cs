/*
 * Builds the activities of a lesson about the times of the day: a story, games of choosing,
 * opening, ordering and dragging, and a song. Each V method creates its own part object, gives it
 * lines, nodes and click handlers, and returns the finished scene. Almost everything is tied
 * together by index: a line, its page, its button and the number a click reports come from
 * positions in parallel lists, so reordering one list means reordering the others. Where times of
 * the day are numbered for Sky, 0 is morning, 1 afternoon, 2 evening and 3 night. Paint runs
 * earlier than all this and supplies a picture that V4 asks for by name.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Good morning, good night: what we do when.</summary>
public sealed class C1_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Good morning, good night", "🌙");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.LivingRoom,
        Place.Paper,
        Place.Park,
        Place.Meadow,
        Place.Paper,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "fox"];

    // A picture that becomes another one.
    static Node Turning(Node before, Node after, params IEnumerable<IPiece?> with) => new Node("page") { With = { before, Later(after), with } }.Fill();

    public Node V1()
    {
        var part = new C1_L11_V1();
        Tell(part,
            ("fox", "Good morning! Good morning, sun!"),
            ("pip laughs", "That's the moon, Fox! It's night!"),
            ("fox surprised", "Is it night? Good night, Pip!"),
            ("pip", "Good morning, Fox! How are you?"),
            ("fox", "I'm fine! Good afternoon, Pip!"),
            ("fox tired", "Good evening! I eat my noodles."),
            ("pip", "Now it's night. Good night, Fox!"));
        // Seven pages for the seven lines above, in the same order. Times within a page are tuned
        // to each other: on the fourth, the sun sets out at .7 and takes 1.3, so it arrives at 2,
        // the moment when Fox wakes up.
        var scene = Scene(part,
            Page(new Backdrop(Place.Garden, Mood.Night), Big("🌝", 330, 270, 320), Friend("fox", -250, Pose.WakeUp, 1.3f).Does(Pose.Bow, 1.8f)),
            Page(new Backdrop(Place.Garden, Mood.Night),
                Big("🌝", 330, 270, 320),
                Friend("fox", -300, Pose.Stand, 1.3f).Feels(Feeling.Surprised, 1.2f),
                NightCap(Friend("pip", 330, Pose.PointUp, 1.1f))),
            Page(new Backdrop(Place.Garden, Mood.Night),
                Big("🌝", 330, 270, 320),
                // He sleeps where he stands.
                Friend("fox", -250, Pose.Stand, 1.3f).Does(Pose.Sleep, 2.4f),
                NightCap(Friend("pip", 480, Pose.Stand, 1.1f).Does(Pose.Laugh, 2.6f)),
                Big("💤", 40, 20, 170).Comes(3)),
            Turning(Page(new Backdrop(Place.Garden, Mood.Night), Pic("🌝", 330, 270, 320)), Page(new Backdrop(Place.Garden, Mood.Day)),
                Pic("🌝", 330, 270, 320).Moves(330, -900, .2f, 1.2f),
                Pic("🌞", -60, -800, 340).Moves(-60, 300, .7f, 1.3f),
                Friend("fox", -250, Pose.Sleep, 1.3f).Does(Pose.WakeUp, 2),
                Friend("pip", 480, Pose.Clap, 1.1f).AtIt()),
            Turning(
                Page(new Backdrop(Place.Park, Mood.Day), Big("🌞", 300, 330, 240), Friend("fox", 130, Pose.Hold, 1.25f, holds: "⚽")),
                Page(new Backdrop(Place.Park, Mood.Day),
                    Big("🌞", 300, 330, 240),
                    Pic("⚽", 130, -250, 230),
                    Friend("fox", 160, Pose.Sleep, 1.2f, Ground + 150),
                    Big("💤", 450, 130, 150)),
                Friend("pip", -480, Pose.Wave, 1.1f).Feels(Feeling.Surprised, 2.6f)),
            Page(new Backdrop(Place.Kitchen, Mood.Evening),
                Friend("fox", -60, Pose.Eat, 1.35f, holds: "🍜").Feels(Feeling.Asleep, 2.2f).Moves(-60, Ground - 130, 2.2f, .7f),
                Table(-60, Ground, 620, 190, "#FF9FB0"),
                Pic("🍜", -60, -60, 300),
                Friend("pip", 560, Pose.Eat, 1.1f, holds: "🍜").Does(Pose.Laugh, 3)),
            Turning(Page(new Backdrop(Place.Bedroom, Mood.Evening), C1_L09.Sleeper("fox", 60, Color.Blue)),
                Page(new Backdrop(Place.Bedroom, Mood.Night), C1_L09.Sleeper("fox", 60, Color.Blue), Big("💤", 510, 230, 170)),
                Moon(),
                NightCap(Friend("pip", 780, Pose.Hold, 1.1f, holds: "📖").Does(Pose.Wave, 2))));
        // The pages are read back from the finished scene, so this has to come after Scene. Any
        // further child given to the scene would count as a page here and upset the match with the
        // lines.
        part.itemsList = [.. scene.Children];
        return scene;
    }

    static Node NightCap(Node pip)
    {
        // Changes the node it is given and needs an Actor on it, which the ! takes for granted;
        // the same node is then returned, so the call can wrap a Friend.
        pip.Get<Actor>()!.Wears = "🧢";
        return pip;
    }

    // It looks in, and closes one eye.
    static Node Moon() => Group("moon", -470, 190, 0, 0,
        Pic("🌝", 0, 0, 190),
        Group("lid", 27, 16, 46, 38, new Shape { Oval = true, Color = "#FFC83A", Touchable = false }).Comes(2.8f));

    /// <summary>
    /// Eighteen habits, to be judged good or bad. The first nine carry their verdict with them as a
    /// thumb up or down; the other nine have none, and the panel with the two answers is there for
    /// judging.
    /// </summary>
    public Node V2()
    {
        var part = new C1_L11_V2 { clipGood = Spoken("Good!", "pip"), clipBad = Spoken("Bad!", "pip") };
        Node Does(Pose pose, Place place, Mood mood, string line, Sprite? holds = null) => Habit(place,
            mood, line,
            Friend("fox", -140, pose, 1.35f, holds: holds).AtIt());
        static Node DirtyHands(Node fox)
        {
            // The patches are placed in proportion to Fox's height, one on each side: at a height
            // of 400 they lie at x -46 and 46, y -56. Their own size of 62 by 56 stays the same
            // however big he is.
            foreach (var side in new[] { -1, 1 }) fox.Add(Pill("mud", side * fox.Height * .115f, fox.Height * -.14f, 62, 56, "#7A5233"));
            return fox;
        }
        static Node SquareEyes(Node fox)
        {
            foreach (var side in new[] { -1, 1 })
            {
                var eye = Group("eye", 0, 0, 0, 0,
                    new Shape { Color = Color.White, Border = 7, BorderColor = Color.Ink, Radius = 8, Touchable = false });
                // OnFace has to come before the two steps below: the eye is created with a width
                // of 0, and they take its shift and the size of its pupil from the width it has
                // afterwards.
                fox.OnFace(eye, .03f, .2f);
                // Both eyes are put on the same spot first, then pushed apart by .62 of their
                // width each. With a width of 100 the centres are 124 apart, which leaves a gap of
                // 24.
                eye.Position += new Vector2(side * eye.Width * .62f, 0);
                eye.Add(Flat("pupil", 0, 0, eye.Width * .4f, eye.Width * .4f, Color.Ink, 4));
            }
            return fox;
        }
        // Filled by Habit as a side effect, one line for each page. The pages in the list below
        // are created from top to bottom, so lines ends up in the same order as itemsList.
        var lines = new List<string>();
        Node Habit(Place place, Mood mood, string line, params IEnumerable<IPiece?> with)
        {
            lines.Add(line);
            return Page(new Backdrop(place, mood), Group("habit", 0, 0, World.Width, World.Height, with));
        }
        part.itemsList =
        [
            Does(Pose.Wash, Place.Bathroom, Mood.Day, "In the morning I wash my face."),
            Does(Pose.BrushTeeth, Place.Bathroom, Mood.Day, "Then I brush my teeth."),
            Habit(Place.Bedroom, Mood.Night, "At night I eat a big cake.",
                Panel("board", -140, -60, 900, 400, "#B97B4B"),
                Panel("pillow", -140, 10, 520, 230, "#DCEBFF"),
                Friend("fox", -140, Pose.Eat, 1.25f, Ground + 30, holds: "🎂").AtIt(),
                Duvet(-140, -245, 940, 240, Color.Blue),
                Pic("crumbs", -330, -190, 130),
                Pic("crumbs", 60, -200, 130)),
            Habit(Place.Garden,
                Mood.Day, "I say good morning to Grandma.",
                Friend("fox", -420, Pose.Bow, 1.2f).AtIt(),
                Friend("grandma", 240, Pose.Wave, 1.1f)),
            Does(Pose.Drink, Place.Kitchen, Mood.Day, "I drink my milk.", "🥛"),
            Habit(Place.Bedroom,
                Mood.Day, "I put on clean clothes.",
                Friend("fox", -140, Pose.Cheer, 1.3f).Dressed("#57C568").Feels(Feeling.Proud),
                Pic("✨", 110, 80, 150)),
            Habit(Place.LivingRoom, Mood.Day, "I throw my toys!",
                Friend("fox", -440, Pose.Throw, 1.25f).FacingRight().AtIt().Feels(Feeling.Angry),
                Pic("🧸", -200, 50, 230).Moves(330, 330, .6f, .8f).Turns(-300, .6f, .8f),
                Pic("🤖", -230, -220, 210).Moves(330, -30, 1.4f, .8f).Turns(-300, 1.4f, .8f)),
            Habit(Place.Kitchen,
                Mood.Day, "My hands are dirty, and I eat!",
                DirtyHands(Friend("fox", -140, Pose.Hold, 1.4f, holds: "🍞").Feels(Feeling.Hungry))),
            Habit(Place.LivingRoom, Mood.Night, "At night I watch TV.", Pic("📺", 270, -110, 430), SquareEyes(Friend("fox", -300, Pose.Sit, 1.35f))),
            Habit(Place.Bedroom, Mood.Night, "At night I sleep.", C1_L09.Sleeper("fox", -120, Color.Blue), Big("💤", 330, 170, 190)),
            Does(Pose.Eat, Place.Bedroom, Mood.Night, "I don't brush my teeth at night. I eat sweets!", "🍭"),
            Habit(Place.Garden,
                Mood.Day, "I help Grandma.",
                Friend("fox", -420, Pose.Carry, 1.2f, holds: "🧺").AtIt().Walks(-200, 1),
                Friend("grandma", 260, Pose.Clap, 1.1f)),
            Habit(Place.Bedroom,
                Mood.Night, "At night I shout: Hello! Hello!",
                Friend("zarir", -420, Pose.Shout, 1.3f).FacingRight().AtIt(),
                Friend("panda", 220, Pose.Ears, 1.2f).AtIt().Feels(Feeling.Tired)),
            Habit(Place.Classroom, Mood.Day, "I sleep at school.",
                Friend("zarir", -330, Pose.Sit, 1.2f).Feels(Feeling.Asleep),
                Table(-330, Ground, 460, 170, "#E0A878"),
                Big("💤", -90, 160, 170),
                Friend("owl", 260, Pose.Think, 1.1f).Feels(Feeling.Angry)),
            Habit(Place.Bedroom, Mood.Evening, "I go to bed with dirty shoes.",
            [
                C1_L09.Sleeper("fox", -120, Color.Blue),
                Pic("👟", -580, 40, 230).Turned(80),
                Pic("👟", -560, -90, 230).Turned(80),
                .. Enumerable.Range(0, 7).Select(i => Pill("mud",
                    -480 + i * 83 % 360, -170 + i * 61 % 240, 50 + i % 3 * 18, 42 + i % 3 * 14, "#7A5233")),
            ]),
            Habit(Place.Party,
                Mood.Day, "I say thank you.",
                Friend("pip", -420, Pose.Clap, 1.1f),
                Friend("fox", 200, Pose.Hold, 1.2f, holds: "🎁").Gets("🧸", 1.6f).Does(Pose.Bow, 3)),
            Does(Pose.Comb, Place.Bathroom, Mood.Day, "In the morning I comb my hair."),
            Habit(Place.Bedroom, Mood.Evening, "I say good night to Mum.", Together("jun", Pose.Hug, "mum", -120, 1.2f)),
        ];
        // Positions in itemsList: the cake at night, the thrown toys, the dirty hands and the
        // television. Inserting a habit among the first nine shifts these numbers, and the wrong
        // pages would get the thumb down.
        int[] bad = [2, 6, 7, 8];
        for (var i = 0; i < 9; i++) part.itemsList[i].Add(Later(Group("verdict", 690, 140, 360, 360,
            new PopUp(),
            Pic(bad.Contains(i) ? "👎" : "👍", 0, 0, 340))));
        // Only now is lines complete; before itemsList was built it was empty.
        Tell(part, [.. lines]);
        // GOOD reports 0 and BAD reports 1, both to the same handler.
        part.goodBadPanel = Later(Group("good or bad", 690, 90, 400, 600,
            Answer("GOOD", "👍", Color.Green, 160, part.ClickGoodBadBtn, 0),
            Answer("BAD", "👎", Color.Red, -160, part.ClickGoodBadBtn, 1)));
        return Scene(part, [.. part.itemsList, part.goodBadPanel, part.wrongSign = WrongSign(200)]);
    }

    static Node Answer(string name, Sprite picture, Color colour, float y, Action<int> clicked, int number) =>
        Group(name,
            0, y, 380, 290,
            new Shape { Color = colour.Lighter(.2f), Bottom = colour, Radius = 60, Lip = 16, Shadow = 10 },
            RightMark(380, 290),
            Pic(picture, 0, 45, 170),
            Text(name, 80, 0, -85, 360, weight: 800, color: Color.White)).Calls(clicked, number);

    public Node V3()
    {
        var part = new C1_L11_V3();
        Tell(part, "This is the morning. Good morning!", "This is the afternoon. Good afternoon!", "This is the evening. Good evening!", "This is the night. Good night!",
            "Open the window! Where is the morning?", "Where is the afternoon?", "Where is the evening?", "Where is the night?",
            "Cock-a-doodle-doo! When is that?", "The sun is high. When is that?", "The sun goes down. When is that?", "I see the moon and the stars. When is that?");
        // Worked out once and used for the windows as well as for the skies behind them, so that
        // the shutters lie exactly over their view.
        float[] places = [.. SideBySide(4, 440)];
        part.itemsList = [.. places.Select((x, i) => Group($"window {i}",
            x, 90, 400, 560, new Shape { Color = Color.Clear, Radius = 44, Border = 22, BorderColor = Color.White },
            Shutters()).Calls(part.ClickItem, i))];
        // What Fox does then is seen outside.
        Node[] outside =
        [
            Friend("fox", 95, Pose.WakeUp, .5f, -262),
            Friend("fox", 20, Pose.Kick, .62f, -262),
            Friend("fox", 0, Pose.Eat, .62f, -262, "🍜"),
            Friend("fox", 20, Pose.UseATelescope, .62f, -262),
        ];
        // The order of the children matters: wall and floor come first, then the skies, then the
        // windows, whose shutters have to cover the skies until they are opened.
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            Flat("wall", 0, 165, World.Width, 750, "#FFE6C7", 0),
            Flat("floor", 0, -375, World.Width, 330, "#C98E5C", 0),
            Flat("skirting", 0, -206, World.Width, 16, Color.White, 0),
            .. new[] { -850, 850 }.Select(x => Pic("🪴", x, -270, 190)),
            .. places.Select((x, i) =>
            {
                var view = Sky(i, x, 90, 380, 540);
                // outside runs parallel to the windows, so Fox wakes up in the morning sky, kicks
                // in the afternoon, eats in the evening and looks through his telescope at night.
                view.Add(outside[i]);
                return view;
            }),
            .. part.itemsList,
            part.wrongSign = WrongSign(200),
        ]);

        static Node Shutters()
        {
            static Node Half(float x) => Panel("shutter",
                x, 0, 186, 530, "#57B894",
                Enumerable.Range(0, 5).Select(i => Pill("slat", 0, 200 - i * 100, 140, 40, "#3F9C7A")));
            // Each half is 186 wide, so the left one reaches from -188 to -2 and the right one
            // from 2 to 188: a slit of 4 stays between them, and both fit into the 390 of the
            // cover.
            return Group("cover", 0, 0, 390, 540, Half(-95), Half(95));
        }
    }

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module is used,
    /// so the picture has its name by the time V4 asks for "Fox's bath". The two strings must stay
    /// equal. Such a method has to be static, without parameters and without a result, and may not
    /// be private. The nine bubbles run from -180 to 180, every second one 14 higher and every
    /// third one tinted.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("Fox's bath", 512, () => Group("", 0, 0, 500, 500,
        Friend("fox", 0, Pose.Cheer, .85f, -200),
        Flat("tub", 0, -150, 440, 180, Color.White, 80),
        Flat("edge", 0, -70, 470, 34, "#CFE1F2", 17),
        Group("foam", 0, -50, 0, 0,
            Enumerable.Range(0, 9).Select(i => Pill("bubble", -180 + i * 45, i % 2 * 14, 70, 70, i % 3 == 0 ? "#E4F4FF" : Color.White)))));

    public Node V4()
    {
        // The moments stand in the order in which the day goes. Hour chooses what is seen behind
        // Fox: 0 and 1 share the daylight and differ in the side on which the sun stands, 2 has a
        // low sun in the evening, 3 the moon at night.
        var part = new C1_L11_V4();
        (string Line, Sprite Picture, int Hour)[] day =
        [
            ("In the morning I get up.", Doing("fox", Pose.WakeUp), 0),
            ("I wash my face.", Doing("fox", Pose.Wash), 0),
            ("I brush my teeth.", Doing("fox", Pose.BrushTeeth), 0),
            ("I put on my clothes.", Doing("fox", Pose.Hold, "👕"), 0),
            ("I drink a glass of milk.", Doing("fox", Pose.Drink, "🥛"), 0),
            ("In the afternoon I play ball.", Doing("fox", Pose.Kick), 1),
            ("I fly my kite.", Doing("fox", Pose.Run, "🪁"), 1),
            ("I eat an apple.", Doing("fox", Pose.Eat, "🍎"), 1),
            ("In the evening I eat noodles.", Doing("fox", Pose.Eat, "🍜"), 2),
            ("Then I have a bath.", "Fox's bath", 2),
            ("I see the moon.", Doing("fox", Pose.UseATelescope), 3),
            ("At night I sleep. Good night!", Doing("fox", Pose.SleepInBed), 3),
        ];
        Tell(part, [.. day.Select(d => d.Line)]);
        // The first eight fill two rows of four, the last four a single row of larger pictures.
        // Moment 5 is in column 1 of the lower row, at -220, -115; moment 9 is second on the next
        // page, at -230, 75.
        part.itemsList = [.. day.Select((d, i) => i < 8 ? Moment(d, i, -660 + i % 4 * 440, i < 4 ? 265 : -115, 390, 330) : Moment(d, i, -690 + (i - 8) * 460, 75, 420, 560))];
        // Child 2 is the mark, after the view outside and the picture, so the first moment starts
        // out marked as right. Another child put before it in Moment would be shown instead.
        part.itemsList[0][2].Show();
        // The cut at 8 has to agree with the i < 8 above, which decides the layout. The second
        // page is held back by Later.
        return Scene(part,
            new Backdrop(Place.Paper),
            Group("first page", 0, 0, 0, 0, part.itemsList[..8]),
            Later(Group("second page", 0, 0, 0, 0, part.itemsList[8..])));

        // The sun or the moon shines past Fox.
        static Node Outside(int hour, float width, float height) => Group("outside", 0, 0, width, height, new Mask { Radius = 44 },
            new Node("view") { With = { new Backdrop(Place.Hills, hour switch { 2 => Mood.Evening, 3 => Mood.Night, _ => Mood.Day }) } }.Fill(),
            Pic(hour < 3 ? "🌞" : "🌙", width * (hour == 0 ? -.36f : .36f), height * (hour == 2 ? .22f : .34f), 100));

        // The picture is measured by the shorter side, so it fits both shapes: 330 * .94 gives
        // about 310 on the first page, 420 * .94 about 395 on the second.
        static Node Moment((string Line, Sprite Picture, int Hour) moment, int i, float x, float y, float width, float height) =>
            Group($"moment {i}",
                x, y, width, height,
                Outside(moment.Hour, width, height),
                Pic(moment.Picture, 0, -height * .04f, Math.Min(width, height) * .94f),
                RightMark(width, height));
    }

    public Node V5()
    {
        var part = new C1_L11_V5();
        (Node Page, string Line)[] questions =
        [
            (
                Page(new Backdrop(Place.Garden, Mood.Day), Friend("mei", -1150, holds: "🎒").Walks(-620), Friend("grandma", -60, Pose.Wave), Big("🌞", -300, 330, 200)),
                "It is afternoon. What does Mei say?"),
            (Page(new Backdrop(Place.Bedroom, Mood.Night), C1_L09.Sleeper("jun", -330, Color.Green), Big("🌙", 60, 310, 190)), "It is night. What does Jun say?"),
            (
                Page(new Backdrop(Place.Park, Mood.Day), Friend("fox", -640, holds: "⚽"), Friend("bear", -60, Pose.Wave), Big("🌞", -300, 330, 200)),
                "It is afternoon. What does Fox say to Bear?"),
            (Page(new Backdrop(Place.Garden, Mood.Night), Friend("pip", -520, Pose.Wave), Friend("owl", 20), Big("🌝", -250, 320, 220)),
                "It is night. What does Pip say to Owl?"),
            (Page(new Backdrop(Place.Bedroom, Mood.Day), Friend("fox", -280, Pose.Cheer, 1.1f), Big("⏰", -700, -130, 260)), "It is morning. What does Fox say?"),
            (Page(new Backdrop(Place.LivingRoom, Mood.Night), Friend("grandpa", -330, Pose.Point), Big("💡", -20, 200, 200).Leaves(1.6f)),
                "It is night. What does Grandpa say?"),
            (Page(new Backdrop(Place.Farm, Mood.Day), Big("🐓", -620, -170, 330), Friend("pip", -100, Pose.Stand, 1.1f)),
                "It is morning. What does Pip say to the hen?"),
            (
                Page(new Backdrop(Place.Playground, Mood.Day), Friend("jun", -640, Pose.Wave), Friend("mei", -100, Pose.Wave), Big("🌞", -370, 330, 200)),
                "It is afternoon. What do Mei and Jun say?"),
        ];
        // Page and line are written side by side in one tuple and split only here, so the two
        // lists cannot get out of step.
        part.itemsList = [.. questions.Select(q => q.Page)];
        Tell(part, [.. questions.Select(q => q.Line)]);
        (string Name, Sprite Sign, Color Colour)[] greetings =
        [
            ("Good morning!", "🐓", Color.Orange),
            ("Good afternoon!", "🌞", Color.Blue),
            ("Good night!", "🌙", Color.Purple),
        ];
        // The position is the number that ClickItem gets: 0 for morning, 1 for afternoon, 2 for
        // night. There is no button for the evening, so a new question must keep to these three
        // times. The buttons stand at 290, 90 and -110, with 50 left between them.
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
        Node Verse(Pose fox, Pose pip, params IEnumerable<IPiece?> with) => Page(Place.Meadow,
        [
            Big("🌞", 0, 330, 260),
            Friend("fox", -330, fox, 1.15f).AtIt(),
            Friend("pip", 330, pip, 1.15f).AtIt(),
            .. with,
        ]);
        // The handshake and the hug need both friends in one joint pose, which Verse cannot give,
        // as it places them apart. Those two pages therefore bring their own sun, at the same
        // place as in Verse.
        part.itemsList =
        [
            Verse(Pose.Bow, Pose.Bow, Big("🌼", -750, -220, 200), Big("🌷", 750, -220, 200)),
            Verse(Pose.Wave, Pose.Wave, Big("🦋", -720, 210, 190).Moves(-500, 330, 0, 2.5f)),
            Page(Place.Meadow, Big("🌞", 0, 330, 260), Together("fox", Pose.ShakeHands, "pip", 0, 1.2f)),
            Verse(Pose.Dance, Pose.Clap, Big("🐝", 720, 230, 170).Moves(520, 340, 0, 2.5f)),
            Page(Place.Meadow, Big("🌞", 0, 330, 260), Together("fox", Pose.Hug, "pip", 0, 1.25f)),
        ];
        var scene = Scene(part, part.itemsList);
        // call ends with a space because another phrase is always joined to it; without the space
        // its last note and the next first note would run into one.
        const string call = "C3+G4 G4 A4 G4 E4:2 C3+G4 G4 A4 G4 E4:2 F2+A4:2 G4 F4 G2+E4 D4 E4:2 F4:2 ", answer = "C3+G4 G4 A4 G4 E4:2 A2+A4 A4 B4 A4 E4:2 F2+C5:2 A4 F4 G2+G4 F4 D4:2 C3+C4+E4:4";
        // The tune has two halves, both beginning with call and fitted separately, to 12.084 and
        // to 13.6. Only the second half closes with answer.
        scene.Need<Speaker>().Clip = $"tune@bell:{SpokenSong.Fit(12.084f, call + call)} {SpokenSong.Fit(13.6f, call + answer)}";
        return scene;
    }

    public Node V7()
    {
        var part = new C1_L11_V7();
        (string Line, Sprite Picture)[] habits =
        [
            ("I put on a clean T-shirt.", "👕"), ("I get up.", "⏰"), ("Cock-a-doodle-doo! Wake up!", "🐓"),
            ("I play ball in the sun.", "⚽"), ("After school I fly my kite.", "🪁"), ("I come home from school.", "🎒"),
            ("The sun goes down. I eat noodles.", "🍜"), ("I have a bath.", "🛁"), ("One more book, Grandma!", "📖"),
            ("I sleep.", Doing("fox", Pose.SleepInBed)), ("The stars are in the sky.", "⭐"), ("The owl is awake.", "🦉"),
        ];
        // The habits stand three by three, in the order of the times of the day, so i / 3 is the
        // time to which habit i belongs: the bath is habit 7, and 7 / 3 is 2, the evening.
        // clipTimeList and timeList follow the same order.
        Tell(part, [.. habits.Select(h => h.Line)]);
        part.clipTimeList = Spoken(["In the morning.", "In the afternoon.", "In the evening.", "At night."]);
        float[] places = [.. SideBySide(4, 460)];
        part.timeList = [.. places.Select((x, i) => Sky(i, x, 235, 440, 370))];
        // Three slots share one sky, side by side at -142, 0 and 142 from its middle. At 136 each
        // they take up 420 of its 440. The picture inside is held back by Later, and slotIdx is
        // the number of the habit that belongs there.
        part.slotList = [.. habits.Select((h, i) => Group($"slot {i}",
            places[i / 3] + (i % 3 - 1) * 142, 130, 136, 136,
            new Shape { Color = Color.White.Fade(.75f), Radius = 34 },
            new InventorySlot { slotIdx = i },
            Later(Group("placed", 0, 0, 136, 136, new PopUp(), Pic(h.Picture, 0, 0, 122)))))];
        // Four at a time, one for each time of the day.
        part.homes = [.. habits.Select((h, i) => DropQuiz.Dragged(h.Picture, i, places[(i / 3 * 3 + i % 3 + 1) % 4], -165, 330))];
        // Habits 0, 3, 6 and 9 stay visible, the first of each time. The place below is in effect
        // (i + 1) % 4, which puts them at 1, 0, 3 and 2: four different places, and none under its
        // own sky. The next two sets of four also share no place among themselves, so nothing
        // overlaps as long as one set is out at a time.
        foreach (var later in part.homes.Where((_, i) => i % 3 > 0)) later.Hide();
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.homes[0][0], part.slotList[0]);
        return Scene(part,
        [
            new Backdrop(Place.Paper),
            .. part.timeList,
            .. part.slotList,
            .. part.homes,
            part.wrongSign = WrongSign(200),
            part.arrowTrans = Finger(),
        ]);
    }

    public Node V8()
    {
        var part = new C1_L11_V8 { isTutorial = true };
        // The position is what ClickTopItem reports, but not the number of the sky: there is no
        // afternoon here, so evening is 1 with sky 2, and night is 2 with sky 3.
        string[] hours = ["morning", "evening", "night"];
        // Three windows, and below them all that Fox does at home.
        part.topItemsList = [.. hours.Select((hour, i) => Group(hour,
            -350 + i * 350, 255, 330, 270, new Shape { Radius = 36, Shadow = 10 },
            RightMark(330, 270),
            Sky(i == 0 ? 0 : i + 1, 0, 24, 306, 200),
            Text(hour, 50, 0, -102, 320, 60, weight: 800)).Calls(part.ClickTopItem, i))];
        // The function gets the thing's node and returns what is to play: the node itself with its
        // movements, or several nodes joined by AsOne.
        static Node Busy(Sprite thing,
            float x, float y, float size, Func<Node, Node> does) => Playing(thing.Name, thing, x, y, size, does);
        // Nodes joined by AsOne are placed in the coordinates of the scene, not relative to the
        // thing: the bubbles at 850, 90 float above the soap at 835, -30. In the bath, Fox's head
        // comes before the tub, so that it rises from behind its edge.
        Node[] things =
        [
            Busy("🧼", 835, -30, 135, soap => AsOne(soap.Wobbles(16, .1f), Pic("🫧", 850, 90, 150).Comes(.1f))),
            Busy("🪥", 700, -25, 150, brush => brush.Bobs(60, 0, .1f, .12f).Bobs(60, 0, .4f, .12f)),
            Busy("⏰", -370, -50, 160, clock => clock.Wobbles(20, .1f, .08f).Wobbles(20, .4f, .08f).Sounds("fx:alarm", .1f)),
            Busy("🛁", 400, -190, 350,
                bath => AsOne(Pic(Role.Of("fox").Head, 400, -160, 170).Moves(400, -50, .1f, .3f), bath, Pic("🫧", 480, 10, 190).Comes(.2f))),
            Busy("🍜", -70, -75, 165, noodles => noodles.Bobs(0, 70, .1f).Wobbles(12, .1f)),
            Busy("👕", 640, 235, 170, shirt => shirt.Wobbles(14, .1f).Bobs(0, -60, .1f)),
            Busy("🪮", 830, 125, 140, comb => comb.Bobs(0, 70, .1f, .14f).Bobs(0, 70, .5f, .14f)),
            Busy("🥛", 90, -75, 150, milk => milk.Bobs(0, 70, .1f).Wobbles(12, .1f)),
        ];
        part.bottomItemsList = [.. things.Select((thing, i) => thing.Calls(part.ClickBottomItem, i))];
        // Eleven problems for eight things, as the bath, the toothbrush and the soap are each
        // asked for twice, at different wordings. Each line points to a time and a thing: the
        // first means the evening, number 1 above, and the bath, number 3 below.
        part.problems =
        [
            Ask("Good evening! Let's have a bath."),
            Ask("Good morning! Put on your clothes."),
            Ask("Good night! First, brush your teeth."),
            Ask("Good morning! Get up, Fox!"),
            Ask("Good morning, hair! Comb, comb!"),
            Ask("Good morning, teeth! Brush, brush!"),
            Ask("Good evening! Noodles for you!"),
            Ask("Wash your face. Then good night!"),
            Ask("In the morning I drink milk."),
            Ask("Good morning, face! Wash, wash!"),
            Ask("It's evening. Splash! Have a bath!"),
        ];
        var scene = Scene(part,
        [
            Friend("fox", -760).Dressed("#6C7BD9", "#6C7BD9"),
            Scattered.Behind(
                Table(-370, Ground, 220, 220),
                Table(10, Ground, 380, 190),
                Pic("washbasin", 770, -210, 330),
                Pill("hook", 640, 320, 24, 50, "#C08552")),
            .. part.topItemsList,
            .. part.bottomItemsList,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]);
        return On(Place.Bedroom, WithCounter(scene, part, Grows.Rocket)).Bare();
    }
}
