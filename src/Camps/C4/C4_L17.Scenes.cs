namespace Kestova.Camps;

/// <summary>There are funny noises behind every door. Pip knows what everybody is doing, and she is wrong every time.</summary>
public sealed class C4_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What is he doing?", "🎨");

    public override Place[] Places => [Place.LivingRoom, Place.Room, Place.Hills, Place.Kitchen, Place.Bathroom, Place.Classroom, Place.LivingRoom, Place.Garden];

    public override string[] Hosts => ["pip", "pip", "fox", "owl", "mouse", "owl", "pip", "fox"];

    static readonly Word[] words =
    [
        new("writing", "writing", "Jun has a pencil. He is writing.", "He has a pencil and paper. What is he doing?"),
        new("typing", "typing", "Tap, tap, tap! Mouse is typing.", "Tap, tap, tap! What is she doing?"),
        new("laughing", "laughing", "Ha, ha, ha! Bear is laughing.", "His book is so funny! What is he doing?"),
        new("crying", "crying", "Rabbit has an onion. She is crying.", "Her face is wet, and she has an onion. What is she doing?"),
        new("having a bath", "having a bath", "Fox is in the water. He is having a bath.", "He is in the water. What is he doing?"),
    ];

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
            .. order.Select(what => ("pip", what switch { "singing" => "She is singing. Tap her!", "having a bath" => "He is having a bath. Tap him!", "typing" => "She is typing. Where is she?", _ => "He is laughing. Where is he?" })),
        ]);
        string[][] noises = [["Tap!", "Tap!", "Tap!"], ["Ha!", "Ha!", "Ha!"], ["💦", "💦", "💦"], ["Wah!", "Wah!"]];
        return On(Place.LivingRoom, Scene(part,
        [
            .. found.SelectMany((what, i) => new[]
            {
                Page(Place.LivingRoom, [Friend("pip", -1150).Walks(-430).Does(Pose.Think, 2.2f), Busy.Door(what, 330, Ground - 8, 780), .. noises[i].Select((noise, n) => Noise(noise, 60 + n * 270, 220 - n % 2 * 150, .4f + n * .6f))]),
                Page(Place.LivingRoom, Friend("pip", -430, Pose.Think).Does(i == 3 ? Pose.Ears : Pose.Cheer, 1.6f), Busy.Door(what, 330, Ground - 8, 780, .2f)),
            }),
            Later(Group("doors", 0, 0, World.Width, World.Height, found.Zip(SideBySide(4, 440), (what, x) => Open(what, x, 50, 400, 600)))),
        ]));
    }

    static Node Noise(string what, float x, float y, float at) =>
        (what.Length > 2 ? Group("noise", x, y, 260, 130, Text(what, 92, 0, 0, 260, weight: 800)) : Figure(what, x, y, 170)).Comes(at).Turns(10, at, .2f).Turns(-8, at + .25f, .2f).Sounds(what == "💦" ? "fx:splash" : "fx:tap", at);

    // A room to be tapped. Whoever is in it stays busy.
    static Node Open(string what, float x, float y, float width, float height)
    {
        var room = Busy.Room(what, 0, 0, width, height);
        room.Touchable = false;
        return Group(what, x, y, width, height, new Shape { Color = Color.White, Radius = 30, Shadow = 10 }, room, RightMark(width, height), WrongSign(200));
    }

    public Node V2() => TellAndAsk(words);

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
        int[] order = [4, 2, 0, 5, 3, 1];
        var part = new C4_L17_V3 { introSectionCount = 1, answerList = [.. order.Select(i => rooms[i].What)], rightAudio = "fx:right" };
        Tell(part, [.. rooms.Take(2).Select(r => r.Told), .. order.Select(i => rooms[i].Asked)]);
        part.r_str_List = [.. order.Select(i => rooms[i].Yes)];
        part.r_clip_List = [.. Spoken(part.r_str_List)];
        var nodes = rooms.Select((r, i) =>
        {
            var (he, no) = (Busy.Is(r.What), "");
            no = $"No, {he} isn't. {(he == "he" ? "He" : "She")} is {r.What}.";
            return Open(r.What, -440 + i % 3 * 440, 165 - i / 3 * 330, 424, 314).Add(new CardIdentifier { _identifier = r.What, _wrongdescription = no, _wrongaudio = Spoken(no) }).Node.Calls(part.buttonCallBack);
        }).ToArray();
        nodes[0]["right"].Show();
        return On(Place.Hills, Scene(part, Flat("chimney", 420, 430, 90, 170, "#B5563F", 14), new Node("roof") { Position = new(0, 418), Size = new(1480, 170), With = { new Form("M0 100 L110 0 H760 L870 100 Z", "#E8705A") { Bottom = "#C9523F" } } },
            Flat("walls", 0, 0, 1370, 690, "#FFF3DC", 30), Group("rooms", 0, 0, World.Width, World.Height, nodes)));
    }

    public Node V4() => Dialogue(
        ("mum", "Owl, what is Fox doing?", "🦊"), ("owl", "He is typing. It's a letter to the baker.", "⌨️"),
        ("mum", "And why is Bear laughing?", "🐻"), ("owl", "Because Fox is typing with his nose!", "👃"),
        ("mum", "Oh! And what does the letter say?", "✉️"), ("owl", "It says: cake, cake, cake, cake, please!", "🎂"),
        ("mum", "Is Mouse crying?", "🐭"), ("owl", "Yes. She wanted cheese!", "🧀"));

    public Node V5()
    {
        const string line = "Look at them! What are they all doing?";
        return FindSeveral(new C4_L17_V5 { initStr = line, initAudio = Spoken(line) }, [.. words.Select(w => (w.Text, w.Picture)), ("singing", "singing")],
            ("Splash! He is having a bath.", "having a bath"), ("La, la, la! She is singing.", "singing"), ("He is writing a long letter.", "writing"), ("She is typing with two fingers.", "typing"), ("Ha, ha! He is laughing.", "laughing"), ("Poor Rabbit! She is crying.", "crying"));
    }

    public Node V6() => ReadTheCard(words);

    // What comes out under the door tells who is behind it.
    public Node V7()
    {
        (string What, Sprite Sign, string Line, bool IsTrue, string Truth)[] doors =
        [
            ("sleeping", "💤", "It's very quiet. Is she sleeping?", true, "She is sleeping."), ("singing", "🎵\uFE0F", "I can hear music! Is she crying?", false, "She is singing."), ("having a bath", "🫧", "There is water on the floor! Is he having a bath?", true, "He is having a bath."),
            ("cooking", "🍳", "That smells so good! Is he writing?", false, "He is cooking."), ("typing", "⌨️", "Tap, tap, tap! Is she typing?", true, "She is typing."), ("crying", "💧", "I can see tears! Is she laughing?", false, "She is crying. It's the onion!"),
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
            picture.Add(Group("closed", 0, 0, 0, 0, [Busy.Door(what, 0, -290, 660), .. SideBySide(3, 190).Select((x, i) => Figure(sign, x, i % 2 * 90 - 190, 150).Comes(.3f + i * .5f))]));
            picture.Add(Later(Group("open", 0, 0, 0, 0, Busy.Door(what, 0, -290, 660, .1f))));
        }
        return scene;
    }

    public Node V8()
    {
        (string Line, string Answer, string Reply)[] questions =
        [
            ("Tap, tap, tap! What is Mouse doing?", "typing", "She is typing."), ("What is Fox doing? He is all wet!", "having a bath", "He is having a bath."), ("It's an onion again! What is Rabbit doing?", "crying", "She is crying."),
            ("What is Bear doing? His book is so funny!", "laughing", "He is laughing."), ("Jun needs a pencil and paper. What is he doing?", "writing", "He is writing."), ("What is Mei doing? Can you hear the song?", "singing", "She is singing."),
            ("Pip says: Somebody is dancing! No! What is she doing?", "typing", "She isn't dancing. She is typing."), ("Close the door, please! What is he doing?", "having a bath", "He is having a bath. Close the door!"),
            ("It's a letter to Grandpa. What is Jun doing?", "writing", "He is writing a letter."), ("Ha, ha, ha! What is he doing?", "laughing", "He is laughing, and we are laughing, too!"),
        ];
        var part = new C4_L17_V8 { r_answer_Str = [.. questions.Select(q => q.Reply)] };
        part.r_answer_Clip = Spoken(part.r_answer_Str);
        part.points = [.. SideBySide(questions.Length, 96).Select((x, i) => Pill($"{i + 1}", -75 + x, 456, 50, 50, Color.White.Fade(.8f), Later("right", Pic("⭐", 0, 4, 84))))];
        var scene = FindSeveral(part, [.. words.Select(w => (w.Text, w.Picture)), ("singing", "singing")], [.. questions.Select(q => (q.Line, q.Answer))]);
        scene.Add(Group("points", 0, 0, 0, 0, [Pill("row", -75, 456, 1000, 80, Color.Blue.Fade(.75f)), .. part.points]));
        return Closing(scene);
    }
}
