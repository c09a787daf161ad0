namespace Kestova.Camps;

/// <summary>Fox wants to fly. What is in the sky, and what does it cost?</summary>
public sealed class C3_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Up in the sky!", "🚀");

    public override Place[] Places => [Place.Hills, Place.Hills, Place.Beach, Place.Mountains, Place.Park, Place.Shop, Place.Classroom, Place.Space];

    public override string[] Hosts => ["fox", "pip", "mei", "owl", "mouse", "fox", "panda", "robot"];

    public Node V1() => Story(
        ([("fox", "Look, Pip! The birds can fly. I want to fly, too!"), ("pip", "Let's go to the toy shop.")],
            Page(Place.Hills, Friend("fox", -420, Pose.Point, 1.1f), Friend("pip", 1150).Walks(330), Big("🐦", -1100, 410, 170).Moves(1100, 390, .4f, 6), Big("🐦", -1300, 330, 130).Moves(1100, 290, .4f, 6.5f))),
        ([("fox", "A kite, a plane and a rocket! I want to buy them."), ("bear", "Twelve dollars, please.")],
            Page(Place.Shop, Friend("bear", 560, Pose.Wave, 1.05f), Table(420, Ground, 1000, 230), Big("🪁", 40, -20, 210), Big("✈️", 270, -20, 210), Big("🚀", 820, -20, 210), Friend("fox", -1150, holds: "💵").Walks(-330))),
        ([("fox", "Fly, kite, fly! Oh! It can fly, and I can't.")],
            Page(Place.Beach, Friend("fox", -700, holds: "🪁").Moves(-100, Ground, .4f, 1.6f).Leaves(2), Friend("fox", -100, Pose.Cheer).Appears(2).Does(Pose.Think, 4), Big("🪁", 60, -130, 240).Comes(2).Moves(700, 360, 2, 2).Turns(-25, 2))),
        ([("fox", "The plane is small. I am big!")],
            Page(Place.Park, Friend("fox", 0, Pose.Sit, 1.1f, -230), Big("✈️", 0, -230, 300).Turns(-6, 1, .3f).Turns(6, 1.6f, .3f).Turns(0, 2.2f, .3f), Friend("pip", -640, Pose.Think), Friend("mouse", 640, Pose.Cheer))),
        ([("pip", "Three, two, one … go!"), ("fox", "Stop, rocket! Wait for me!")],
            Page(Place.Mountains, Big("🚀", 330, -150, 380).Moves(700, 900, 3, 1.6f).Sounds("fx:whoosh", 3), Friend("fox", -330, Pose.Cheer).Walks(60, 3.2f), Friend("pip", -700, Pose.Point))),
        ([("pip", "Here you are, Fox. A balloon for you."), ("fox", "Oh! I can fly! I can see the moon!")],
            Page(new Backdrop(Place.Hills, Mood.Evening), Big("🌕", 640, 340, 210), Friend("pip", -420, holds: "🎈").Leaves(1.5f), Friend("pip", -420, Pose.Point).Appears(1.5f).Does(Pose.Wave, 3),
                Group("flight", 60, 0, 0, 0, Friend("fox", 0, Pose.Cheer), Pic("🎈", 225, 185, 230).Comes(1.5f)).Moves(160, 260, 2.6f, 5))));

    static readonly (string Name, Sprite Picture, string Line, string Question)[] flying =
    [
        ("moon", "🌕", "Look up! This is the moon.", "Where is the moon?"),
        ("plane", "✈️", "I can see a plane.", "Where is the plane?"),
        ("helicopter", "🚁", "I can see a helicopter.", "Where is the helicopter?"),
        ("rocket", "🚀", "A rocket! It flies to the moon.", "Where is the rocket?"),
        ("bird", "🐦", "And a little bird in the big sky.", "Where is the bird?"),
    ];

    public Node V2()
    {
        int[] asked = [1, 3, 0, 4, 2];
        var part = new C3_L01_V2 { introSectionCount = flying.Length - 1, answerList = [.. asked.Select(i => flying[i].Name)], rightAudio = "fx:right" };
        Tell(part, [.. flying.Select(f => f.Line), .. asked.Select(i => flying[i].Question)]);
        (float X, float Y)[] places = [(650, 290), (-620, 250), (40, 40), (-130, 330), (460, -90)];
        var things = flying.Select((f, i) => Group(f.Name, places[i].X, places[i].Y, 270, 270, new Shape { Color = Color.Clear }, RightMark(270, 270), Figure(f.Picture, 0, 0, 260), WrongSign(170)).Calls(part.buttonCallBack));
        // Each comes out of the clouds.
        var sections = flying.Select((f, i) => Group("section", 0, 0, 0, 0, Later("right", Group("", 0, 0, World.Width, World.Height,
            Big(f.Picture, i % 2 == 0 ? -1250 : 1250, 190, 520).Moves(0, 130, .1f, 1.3f),
            Text(f.Name, 130, 0, -225, 900, 170, Color.White, weight: 800).Comes(1.2f))))).ToArray();
        sections[0]["right"].Show();
        return Scene(part,
            Group("things", 0, 0, World.Width, World.Height, things),
            new Node("Sky") { With = { new Shape { Color = "#3F9BE8", Bottom = "#BFE6FF" }, Drift(-650, 330, 330), Drift(560, 380, 260), Drift(720, -120, 380), Drift(-760, -190, 420) } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, sections),
            Friend("pip", -690, Pose.Point, .9f));

        static Node Drift(float x, float y, float size) => Figure("☁️", x, y, size);
    }

    public Node V3() => Song(new C3_L0_V3(), "mei", "picnic",
        ("Up in the sky, up in the sky,", Page(Place.Beach, Friend("mei", -430, Pose.Point, 1.1f), Friend("jun", -60, Pose.Point, 1.1f), Figure("☁️", 500, 330, 300), Figure("🐦", 330, 160, 170), Figure("🐦", 700, 210, 130))),
        ("I can see a plane go by!", Page(Place.Beach, Friend("mei", -330, Pose.Cheer, 1.1f), Friend("jun", 330, Pose.Cheer, 1.1f), Big("✈️", -1200, 300, 380).Moves(1200, 380, 0, 4.5f))),
        ("Zoom, little rocket, fly to the moon,", Page(Place.Space, Figure("🌕", 230, 250, 360), Big("🚀", -760, -260, 360).Moves(-60, 70, 0, 4), Figure("⭐", -300, 360, 120), Figure("⭐", 100, -280, 100))),
        ("Bye-bye, rocket! Come back soon!", Page(Place.Night, Friend("mei", -500, Pose.Wave, 1.1f), Friend("jun", -120, Pose.Wave, 1.1f), Figure("🚀", 330, 210, 260))));

    public Node V4() => FindThem(
    [
        new("plane", "✈️", "", "It has two long wings. Find the plane."),
        new("helicopter", "🚁", "", "Find the helicopter. It can stop in the sky."),
        new("kite", "🪁", "", "It's a windy day. Find the kite."),
        new("rocket", "🚀", "", "It flies up to the moon. Find the rocket."),
        new("balloon", "🎈", "", "It's red and round. Find the balloon."),
        new("owl", "🦉", "", "It sleeps all day. Who is it?"),
    ], Place.Mountains);

    public Node V5() => Dialogue(
        ("mouse", "Owl, where is the moon?", "🌕"),
        ("owl", "It's in the sky, Mouse. Look up!", "🌌"),
        ("mouse", "I can see it! Is it a big cheese?", "🧀"),
        ("owl", "No, Mouse. You can't eat the moon!", "😂"),
        ("mouse", "Can I fly there?", "🚀"),
        ("owl", "Yes! Buy a rocket. It's six dollars.", "💵"),
        ("mouse", "Six dollars? I have one.", "🪙"),
        ("owl", "Then sit on my back. Let's fly!", "🦉"));

    public Node V6()
    {
        (string Name, Sprite Picture, int Price, string Says)[] toys =
        [
            ("plane", "✈️", 5, "five dollars"), ("balloon", "🎈", 1, "one dollar"), ("helicopter", "🚁", 10, "ten dollars"), ("kite", "🪁", 6, "six dollars"), ("rocket", "🚀", 11, "eleven dollars"),
        ];
        int[] wishes = [1, 3, 0, 4, 2];
        var part = new C2_L11_V7
        {
            cards = [.. toys.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. toys.Select((t, i) => CardNode(t.Name, 245, 270, -360 + i * 275, 215))],
            problems = [.. wishes.Select(i => Ask($"I want to buy the {toys[i].Name}, please.", toys[i].Name))],
            price_val = [.. wishes.Select(i => new PriceVal { price = toys[i].Price, priceDesc = $"It's {toys[i].Says}.", priceAudio = Spoken($"It's {toys[i].Says}.", "bear") })],
            thankyou = Spoken("Thank you!", "bear"),
        };
        var sum = Text("0", 110, 45, 0, 170, 140, weight: 800);
        part.showPrice = sum.Get<Label>();
        Node Money(int dollars, float x, Action put)
        {
            var note = Note(dollars, x, -205, 270);
            note.Need<Button>().Clicked.Add(put);
            return note;
        }
        return Scene(part,
        [
            new Backdrop(Place.Shop),
            Friend("fox", -745),
            Pill("shelf", 190, 55, 1420, 40, "#C98E5C"),
            .. part.cardTransList,
            Money(1, -390, part.OnClickOneDollar), Money(5, -95, part.OnClickFiveDollar), Money(10, 200, part.OnClickTenDollar),
            Panel("counter", 495, -205, 280, 150, Color.White, Text("$", 90, -80, 0, 90, 140, Color.Green, weight: 800), sum, WrongSign(130)),
            RoundButton("clear", "refresh", 715, -205, 130, Color.Orange, part.OnClickClearDollar),
            RoundButton("pay", "check", 865, -205, 150, Color.Green, part.OnClickPayDollar),
        ]);
    }

    public Node V7() => ReadTheCard([new("sky", "🌤️", "", ""), new("moon", "🌕", "", ""), new("plane", "✈️", "", ""), new("buy", "🛒", "", ""), new("rocket", "🚀", "", ""), new("dollar", "💵", "", "")]);

    public Node V8() => Closing(WithTutorial(FindSeveral(new C3_L01_V8(),
        [("sun", "☀️"), ("plane", "✈️"), ("balloon", "🎈"), ("moon", "🌕"), ("dollars", "💵"), ("kite", "🪁"), ("rocket", "🚀"), ("star", "⭐"), ("helicopter", "🚁"), ("bird", "🐦")],
        ("Find the plane and the rocket.", "plane,rocket"),
        ("I can see a helicopter and a kite.", "helicopter,kite"),
        ("Where are the moon and the star?", "moon,star"),
        ("Find the rocket and the moon.", "rocket,moon"),
        ("Fox wants to buy a kite. Find the dollars and the kite.", "dollars,kite"),
        ("I can see a bird and a plane.", "bird,plane"),
        ("Find the balloon and the helicopter.", "balloon,helicopter"),
        ("It's six dollars! Find the dollars and the rocket.", "dollars,rocket"),
        ("Where are the sun and the bird?", "sun,bird"),
        ("Find the star and the balloon.", "star,balloon")), "Find the sun and the moon.", "sun,moon"));
}
