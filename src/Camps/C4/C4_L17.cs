using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>There are funny noises behind every door. Pip knows what everybody is doing, and she is wrong every time.</summary>
public sealed class C4_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What is he doing?", "🎨");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.LivingRoom,
        Place.Hills,
        Place.Kitchen,
        Place.Theatre,
        Place.Hills,
        Place.LivingRoom,
        Place.Street,
    ];

    public override string[] Hosts => ["pip", "pip", "fox", "owl", "mouse", "owl", "pip", "pip"];

    public override Word[] Words =>
    [
        new("writing", "writing", "Jun has a pencil. He is writing.", "Dear Grandpa … What is he doing?"),
        new("typing", "typing", "Tap, tap, tap! Mouse is typing.", "Her fingers jump up and down. What is she doing?"),
        new("laughing", "laughing", "Ha, ha, ha! Bear is laughing.", "Is he ill? No, he is reading a funny book!"),
        new("crying", "crying", "Rabbit has an onion. She is crying.", "It isn't a sad film. It's an onion!"),
        new("having a bath", "having a bath", "Fox is in the water. He is having a bath.", "I can only see his head. What is he doing?"),
    ];

    public override Phrase[] Phrases => [("What is he doing?", "❓"), "He is writing.", ("Is she sleeping?", "💤")];

    public override Phrase[] Tale => ["There are funny noises behind every door.", "Pip guesses what everybody is doing, and she is wrong every time."];

    public Node V1()
    {
        string[] found = ["typing", "laughing", "having a bath", "singing"], order = ["singing", "having a bath", "typing", "laughing"];
        var part = new C4_L17_V1 { introSectionCount = 7, answerList = order, rightAudio = "fx:right" };
        Tell(part,
        [
            ("pip", "Tap, tap, tap! What is that? Is somebody dancing?"), ("mouse", "No, I'm not dancing. I am typing!"),
            ("pip", "Ha, ha, ha! Is somebody watching TV?"), ("bear", "No, I am laughing. My book is so funny!"),
            ("pip", "Splash! Splash! Is somebody washing the car?"), ("fox", "No, I am having a bath. Close the door, please!"),
            ("pip", "Wah, wah! Oh no! Somebody is crying!"), ("mei", "I'm not crying, Pip! I am singing!"),
            .. order.Select(what => ("pip",
                what switch
                {
                    "singing" => "She is singing. Tap her door!",
                    "having a bath" => "He is having a bath. Tap his door!",
                    "typing" => "She is typing. Where is she?",
                    _ => "He is laughing. Where is he?",
                })),
        ]);
        Dictionary<string, Sprite> signs = new() { ["typing"] = "⌨️", ["laughing"] = "😂", ["having a bath"] = "🫧", ["singing"] = "🎵" };
        string[][] noises = [["Tap!", "Tap!", "Tap!"], ["Ha!", "Ha!", "Ha!"], ["💦", "💦", "💦"], ["Wah!", "Wah!"]];
        return On(Place.LivingRoom, Scene(part,
        [
            .. found.SelectMany((what, i) => new[]
            {
                Page(Place.LivingRoom,
                [
                    Friend("pip", -1150).Walks(-430).Does(Pose.Think, 2.2f),
                    Busy.Door(what, 330, Ground - 8, 780),
                    .. noises[i].Select((noise, n) => Noise(noise, 60 + n * 270, 220 - n % 2 * 150, .4f + n * .6f)),
                ]),
                Page(Place.LivingRoom,
                    Friend("pip", -430, Pose.Think).Does(i == 3 ? Pose.Ears : Pose.Cheer, 1.6f),
                    Busy.Door(what, 330, Ground - 8, 780, .2f)),
            }),
            // The doors are closed again. Whoever is found leaves his own open.
            Later(Group("doors", 0, 0, World.Width, World.Height, found.Zip(SideBySide(4, 440).Select(x => x - 20), (what, x) => Spot(what, x, -45, 400, 600,
                AsOne(
                    Busy.Door(what, x, Ground - 8, 590),
                    Named("noise", Pic(signs[what], x, -190, 170).Trembles(.4f).Trembles(2))),
                Busy.Door(what, x, Ground - 8, 590, .1f))))),
        ]));
    }

    static Node Noise(string what, float x, float y, float at) =>
        (what.Length > 2 ? Group("noise",
            x, y, 260, 130,
            Text(what, 92, 0, 0, 260, weight: 800)) : Figure(what, x, y, 170)).Comes(at).Turns(10, at, .2f).Turns(-8, at + .25f, .2f).Sounds(what == "💦" ? "fx:splash" : "fx:tap", at);

    // A room to be tapped. Whoever is in it stays busy.
    static Node Open(string what, float x, float y, float width, float height, params IEnumerable<Node> furniture)
    {
        var room = Busy.Room(what, 0, 0, width, height).With(furniture);
        room.Touchable = false;
        return Group(what,
            x, y, width, height, new Shape { Color = Color.White, Radius = 30, Shadow = 10 }, room,
            RightMark(width, height),
            WrongSign(200));
    }

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Taken(Friend("jun", 50, Pose.Write, .8f), Figure("✉️", 270, -40, 130).Comes(.6f)),
        Taken(Friend("mouse", 80, Pose.Type, 1.1f)),
        Taken(Friend("bear", 20, Pose.Laugh, .75f), Pic("📖", 230, -270, 180), Pic("ha ha", 260, 60, 190).Comes(.5f)),
        Taken(Friend("rabbit", 20, Pose.Cry, .85f), Pic("🧅", 250, -260, 190)),
        Taken(Friend("fox", 60, Pose.Cheer, .62f, -250).Dressed(Role.Of("fox").Skin), Pic("🛁", 60, -180, 420), Figure("🫧", 270, 40, 120).Comes(.5f)));

    static Node Taken(params Node[] scene) => Page(Place.LivingRoom, scene).Bare().Calm();

    // A house without a wall: everybody can be seen.
    public Node V3()
    {
        (string What, string Told, string Asked, string Yes)[] rooms =
        [
            ("crying", "Oh no! Rabbit is crying! It's only the onion.", "Who is crying?", "Yes! She is crying, but she isn't sad."),
            ("cooking", "Dad is in the kitchen. He is cooking.", "Who is cooking?", "Yes! He is cooking. There are eggs for everybody!"),
            ("writing", "", "Who is writing?", "Yes! He is writing. It's a letter to Grandpa."),
            ("sleeping", "", "Shh! Who is sleeping?", "Yes! She is sleeping. Good night, Grandma!"),
            ("typing", "", "Who is typing?", "Yes! She is typing. Tap, tap, tap!"),
            ("having a bath", "", "Who is having a bath?", "Yes! He is having a bath. Bye, Fox!"),
        ];
        Node[][] furniture =
        [
            [Pic("🧅", -146, -88, 84), Pic("🧅", -90, -96, 84), Pic("tissue", 140, -88, 100)],
            [Pic("oven", 128, -44, 176), Pic("🥚", -150, -92, 70), Pic("🥚", -110, -98, 70)],
            [],
            [Pic("lamp", -152, -62, 130)],
            [Pic("🪴", 146, -58, 140), Pic("🖼️", -140, 60, 90)],
            [Pic("rubber-duck", -152, -92, 90)],
        ];
        int[] order = [4, 2, 0, 5, 3, 1];
        var part = new C4_L17_V3 { introSectionCount = 1, answerList = [.. order.Select(i => rooms[i].What)], rightAudio = "fx:right" };
        Tell(part, [.. rooms.Take(2).Select(r => r.Told), .. order.Select(i => rooms[i].Asked)]);
        part.r_str_List = [.. order.Select(i => rooms[i].Yes)];
        part.r_clip_List = [.. Spoken(part.r_str_List)];
        var nodes = rooms.Select((r, i) =>
        {
            var (he, no) = (Busy.Is(r.What), "");
            no = $"No, {he} isn't. {(he == "he" ? "He" : "She")} is {r.What}.";
            return Open(r.What, -440 + i % 3 * 440, 165 - i / 3 * 330, 424, 314, furniture[i]).Add(new CardIdentifier
            {
                _identifier = r.What,
                _wrongdescription = no,
                _wrongaudio = Spoken(no),
            }).Node.Calls(part.buttonCallBack);
        }).ToArray();
        nodes[0]["right"].Show();
        return On(Place.Hills, Scene(part, Pic("house front", 0, 90, 1500), Group("rooms", 0, 0, World.Width, World.Height, nodes)));
    }

    // Fox types with his nose, until Mouse does it with her feet.
    public Node V4() => Dialogue(
        ("mum listens at -780", "Tap, tap, tap! Owl, what is Fox doing?",
            "cake on the screen at 400 10 size 1.25, ⌨️ at 185 -108 size .5, " +
            "owl at -400, fox bows happy right at 20, bear sitontheground at 740 happy, mouse at 1250 -105 goes"),
        ("owl at -230", "He is typing. It's a letter to the baker.", "fox bows happy right, bear happy"),
        ("mum points", "And what is Bear doing on the floor?", "fox bows happy right, bear happy, ha ha at 730 190 size 1.1"),
        ("owl laughs", "He is laughing. Look at Fox's nose!", "fox bows happy right, bear happy, ha ha up 40"),
        ("mum surprised", "It says: cake, cake, cake, cake!", "long letter at -560 -60 size 1.5, fox proud right, ha ha goes, bear stand claps"),
        ("owl surprised", "Oh! Is Mouse crying?", "long letter goes, mouse comes cries at 610 -105, bear at 810 surprised"),
        ("mum kneels at -560", "What's wrong, Mouse?", "mouse cries, fox surprised right"),
        ("mouse angry jumps at 215 -125", "He isn't writing cheese!",
            "cake on the screen becomes cheese on the screen, cake on the screen at 440 10, fox surprised falls, owl laughs"))
        .Behind(Table(360, Ground, 640, 235));

    // On the stage everything lies ready. Whoever needs it comes and does what the line says.
    public Node V5()
    {
        const string line = "Our show begins! What does everybody need?";
        const float size = .62f, up = 40;
        static Node Table(float x, float y) => Group("table",
            x, y, 0, 0,
            Flat("top", 0, 96, 300, 24, "#C98E5C", 10),
            Flat("leg", -110, 42, 22, 90, "#A9704A", 6),
            Flat("leg", 110, 42, 22, 90, "#A9704A", 6));
        static Node Sheet(float x, float y) => Group("sheet",
            x, y, 0, 0,
            Flat("leg", 0, 60, 22, 130, "#A9704A", 8),
            Flat("paper", 0, 210, 190, 240, Color.White, 12));
        return new C4_L17_V5 { initStr = line, initAudio = Spoken(line) }.LooksFor(Place.Theatre,
            [Host(), Flat("platform", 200, up - 18, 1420, 36, "#C98E5C", 10), Flat("front", 200, up - 60, 1420, 60, "#A9704A", 0)],
            [
                Prop("sheet", -290, up,
                    [Sheet(-150, 0), Pic("✏️", 0, 60, 130)],
                    [
                        Sheet(-150, 0),
                        Text("Dear", 64, -150, 260, 180, color: Color.Blue, weight: 800).Comes(.6f),
                        Friend("jun", 70, Pose.Write, size, 0),
                    ]),
                Prop("microphone", 200, up,
                    [Pic("🎤", 0, 110, 210)],
                    [Friend("mei", 0, Pose.Sing, size, 0), Figure("🎵", -140, 230, 110).Comes(.3f), Figure("🎶", 140, 270, 120).Comes(.7f)]),
                Prop("book", 690, up,
                    [Pic("📖", 0, 90, 230)],
                    [Friend("bear", 0, Pose.Laugh, .55f, 0), Pic("📖", 130, 60, 130), Pic("ha ha", -130, 270, 170).Comes(.5f)]),
                Prop("bath", -290, Ground,
                    [Pic("🛁", 0, 130, 300)],
                    [
                        Friend("fox", 0, Pose.Cheer, .5f, 50).Dressed(Role.Of("fox").Skin),
                        Pic("🛁", 0, 115, 300),
                        Figure("🫧", -130, 250, 90).Comes(.3f),
                        Pic("rubber-duck", 150, 50, 90),
                    ]),
                Prop("keyboard", 200, Ground,
                    [Table(0, 0), Pic("⌨️", 0, 150, 220)],
                    [
                        Friend("mouse", 0, Pose.Type, .85f, 0),
                        Text("A", 70, -140, 270, 90, color: Color.Orange, weight: 800).Comes(.3f),
                        Text("B", 70, 140, 290, 90, color: Color.Orange, weight: 800).Comes(.7f),
                    ]),
                Prop("onion", 690, Ground,
                    [Table(0, 0), Pic("🧅", -40, 175, 170), Pic("🔪", 90, 150, 120)],
                    [Friend("rabbit", -20, Pose.Cry, .68f, 0), Pic("🧅", 150, 60, 130)]),
            ],
            ("Fox is having a bath. Where is the water?", "bath"),
            ("Mei is singing. We can't hear her! What does she need?", "microphone"),
            ("Jun is writing. Where is his letter?", "sheet"),
            ("Mouse is typing. What do her fingers need?", "keyboard"),
            ("Bear is laughing. What is so funny?", "book"),
            ("Rabbit is crying. But she isn't sad! What is it?", "onion"));

        static Node Prop(string name, float x, float y, Node[] waits, Node[] found) =>
            Spot(name, x, y + 170, 440, 340, Group("", x, y, 0, 0, waits), Group("", x, y, 0, 0, found));
    }

    // Each of them moves into a room.
    public Node V6()
    {
        const float wide = 284, middle = -178;
        var said = Words.Saying(
            ("typing", "Mouse is typing a word as long as her tail."),
            ("having a bath", "Fox is having a bath with ten ducks."),
            ("laughing", "Bear is laughing at his own joke."),
            ("writing", "Jun is writing his name on the wall. Oh no!"),
            ("crying", "Rabbit is crying, but the onion isn't."));
        return ReadTheCard([.. said.Zip(SideBySide(5, wide), (word, x) => (word, Room(word.Text, 190 + x)))],
            OpenHouse.Rooms(5, 1, 190, middle, 5 * wide, 316),
            OpenHouse.Roof(190, 26, 5 * wide + 90, 110));

        static Node Room(string what, float x)
        {
            var room = Busy.Room(what, x, middle + 4, wide - 24, 292);
            // Letters in the air would be cut by the card that turns over.
            foreach (var letter in room.AllBelow<Label>().Where(_ => what == "laughing").ToArray()) letter.Node.Hide();
            if (what == "having a bath") room.Add(Group("ten ducks", 0, -112, 0, 0,
                InRows(10, 5, 50, 44).Select(at => Pic("rubber-duck", at.X, at.Y, 60))));
            return room;
        }
    }

    // What comes out under the door tells who is behind it.
    public Node V7()
    {
        (string What, Sprite Sign, string Line, bool IsTrue, string Truth)[] doors =
        [
            ("sleeping", "💤", "It's very quiet. Is she sleeping?", true, "She is sleeping."),
            ("singing", "🎵\uFE0F", "I can hear music! Is she crying?", false, "She is singing."),
            ("having a bath", "🫧", "There is water on the floor! Is he having a bath?", true, "He is having a bath."),
            ("cooking", "🍳", "That smells so good! Is he writing?", false, "He is cooking."),
            ("typing", "⌨️", "Tap, tap, tap! Is she typing?", true, "She is typing."),
            ("crying", "💧", "I can see tears! Is she laughing?", false, "She is crying. It's the onion!"),
        ];
        var part = new C4_L17_V7();
        var scene = YesOrNo(part, [], [.. doors.Select(d => (d.Sign, d.Line, d.IsTrue, d.Truth))]);
        part.isRepeatQuestion = false;
        // The doors stand in the room.
        scene["Common"]["board"].Hide();
        foreach (var (picture, (what, sign, _, _, _)) in part.questionTransList.Zip(doors))
        {
            picture.DestroyChildren();
            picture.Get<Shape>()!.Color = Color.Clear;
            picture.Get<Shape>()!.Shadow = 0;
            picture.Add(Group("closed", 0, 0, 0, 0,
            [
                Busy.Door(what, 0, -290, 660),
                .. SideBySide(3, 190).Select((x, i) => Figure(sign, x, i % 2 * 90 - 190, 150).Comes(.3f + i * .5f)),
            ]));
            picture.Add(Later(Group("open", 0, 0, 0, 0, Busy.Door(what, 0, -290, 660, .1f))));
        }
        return scene;
    }

    public Node V8()
    {
        (string Line, string Answer, string Reply)[] questions =
        [
            ("A, B, C! Her fingers are dancing.", "typing", "She is typing."),
            ("He is wet, but it isn't raining.", "having a bath", "He is having a bath."),
            ("Take the onion away from her!", "crying", "She is crying."),
            ("His tummy goes up and down. Ho, ho!", "laughing", "He is laughing."),
            ("His pencil is very busy.", "writing", "He is writing."),
            ("All the birds are listening to her.", "singing", "She is singing."),
            ("Is Mouse playing the piano?", "typing", "No! She is typing a long story."),
            ("On a bus? What is he doing?", "having a bath", "He is having a bath. The bus is very slow!"),
            ("What is Jun doing? The paper is nearly full.", "writing", "He is writing a very long letter."),
            ("Is Bear crying? Look again!", "laughing", "No, he isn't. He is laughing, and so are we!"),
        ];
        var part = new C4_L17_V8 { r_answer_Str = [.. questions.Select(q => q.Reply)] };
        part.r_answer_Clip = Spoken(part.r_answer_Str);
        part.points = [.. SideBySide(questions.Length, 96).Select((x, i) => Pill($"{i + 1}",
            -75 + x, 456, 50, 50,
            Color.White.Fade(.8f),
            Later("right", Pic("⭐", 0, 4, 84))))];
        const float roof = 50, size = .56f;
        static Node Tub(params Node[] more) => Group("tub", 690, 70, 0, 0,
            [Friend("fox", 0, Pose.Stand, .5f, -70).Dressed(Role.Of("fox").Skin), Pic("🛁", 0, 0, 290), .. more]);
        static Node Wall(string text) => Group("wall", -330, roof, 0, 0,
            Flat("paper", -100, 190, 210, 260, Color.White, 12), Text(text, 56, -100, 240, 190, 100, Color.Blue, weight: 800));
        var scene = part.LooksFor(Place.Street,
            [
                new Backdrop(Place.Street) { IsCalm = true },
                Host(),
                Flat("garage", -60, (roof + Ground) / 2, 900, roof - Ground, "#F2C9A0", 16),
                .. Enumerable.Range(1, 4).Select(i => Flat("gap", -60, Ground + i * 79, 860, 8, "#D9A878", 4)),
                Flat("roof", -60, roof - 12, 960, 36, "#E8685A", 14),
            ],
            [
                Busy("writing", -330, roof,
                    AsOne(Wall("abc"), Friend("jun", -210, Pose.Write, size, roof)),
                    AsOne(Wall("abcde"), Friend("jun", -210, Pose.Write, size, roof).Bobs(0, 50, .1f))),
                Busy("typing", -50, roof,
                    Friend("mouse", -50, Pose.Type, .78f, roof),
                    AsOne(
                        Friend("mouse", -50, Pose.Type, .78f, roof).Bobs(0, 50, .1f),
                        Figure("⭐", -160, 340, 80).Comes(.2f),
                        Figure("⭐", 60, 340, 80).Comes(.5f))),
                Busy("singing", 230, roof,
                    AsOne(Friend("mei", 230, Pose.Sing, size, roof), Pic("🎵", 340, 330, 80)),
                    AsOne(
                        Friend("mei", 230, Pose.Sing, size, roof),
                        Figure("🐦", 120, 350, 90).Comes(.2f),
                        Figure("🐦", 340, 340, 90).Comes(.5f))),
                Busy("laughing", -260, Ground,
                    AsOne(Friend("bear", -260, Pose.Laugh, size, Ground), Pic("📖", -140, -290, 110)),
                    AsOne(
                        Friend("bear", -260, Pose.Laugh, size, Ground).Does(Pose.SitOnTheGround, .3f).Feels(Feeling.Laughs),
                        Pic("ha ha", -130, -80, 190).Comes(.2f))),
                Busy("crying", 110, Ground,
                    AsOne(Friend("rabbit", 90, Pose.Cry, .66f, Ground), Pic("🧅", 230, -295, 110)),
                    AsOne(Friend("rabbit", 90, Pose.Cry, .66f, Ground), Pic("🧅", 230, -295, 110).Moves(420, 700, .3f, .8f))),
                Playing("having a bath", 690, -30, 420, 620,
                    AsOne(Pic("🚌", 690, -175, 450), Tub()),
                    AsOne(
                        Pic("🚌", 690, -175, 450),
                        Tub(Figure("🫧", -150, 170, 100), Figure("🫧", 140, 200, 120))).Bobs(-60, 0, .1f).Bobs(60, 0, .8f)),
            ],
            [.. questions.Select(q => (q.Line, q.Answer))]);
        scene.Add(Group("points", 0, 0, 0, 0, [Pill("row", -75, 456, 1000, 80, Color.Blue.Fade(.75f)), .. part.points]));
        return Closing(scene, Grows.House).Ends("pip", "Is somebody sleeping? No! Everybody is clapping!");

        static Node Busy(string what, float x, float y, Node does, Node found) => Playing(what, x, y + 165, 270, 330, does, found);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var word in new[] { "cake", "cheese" })
            Sprite.Paint($"{word} on the screen", 512, () => Group("", 0, 0, 512, 512,
                Flat("foot", 0, -180, 90, 120, "#8C9AB3", 10),
                Flat("stand", 0, -236, 240, 30, "#7C8DAE", 15),
                Flat("frame", 0, 40, 500, 360, "#43557A", 36),
                Flat("screen", 0, 40, 450, 310, "#E8F6FF", 18),
                word == "cake"
                    ? Group("lines", 0, 40, 450, 300, Enumerable.Range(0, 3).Select(i => Text("cake cake", 84, 0, 88 - i * 88, 420, weight: 800)))
                    : Text("CHEESE", 116, 0, 40, 430, color: "#F2942E", weight: 800)));
        Sprite.Paint("ha ha", 512, () => Group("", 0, 0, 512, 512, Text("Ha, ha!", 130, 0, 0, 500, color: Color.Orange, weight: 800)));
        Sprite.Paint("long letter", 512, () => Group("", 0, 0, 512, 512,
            [
                Flat("sheet", 0, 0, 230, 508, "#FFFBF0", 14),
                .. Enumerable.Range(0, 6).Select(i => Text("cake", 76, 0, 200 - i * 80, 210, weight: 800)),
            ]));
    }
}
