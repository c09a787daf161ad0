namespace Kestova.Camps;

/// <summary>Six mice dance in the living room. Cat doesn't want to eat them: she wants to dance, too.</summary>
public sealed class C4_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The mouse behind the sofa", "🐭");

    public override Place[] Places => [Place.LivingRoom, Place.Bedroom, Place.Paper, Place.Paper, Place.Kitchen, Place.Room, Place.Library, Place.Party];

    public override string[] Hosts => ["mouse", "mouse", "mouse", "mouse", "pip", "owl", "owl", "mouse"];

    static readonly Word[] words =
    [
        new("in front of", "mouse in front of", "The mouse is in front of the chair.", "I can see all of the mouse, and the chair is behind her. Where is she?"),
        new("next to", "mouse next to", "The mouse is next to the chair.", "There is one chair, and the mouse is at its side. Where is she?"),
        new("between", "mouse between", "The mouse is between two chairs.", "There are two chairs! Where is the mouse?"),
        new("behind", "mouse behind", "The mouse is behind the chair.", "The chair is in front of the mouse. Where is she?"),
        new("mirror", "🪞", "I see myself in the mirror.", "I look into it and see a mouse. It's me! What is it?"),
    ];

    static Node Cat(float x, Pose pose = Pose.Stand, float size = 1) => Friend("🐱", x, pose, size);

    public Node V1() => Story(
        ([("mouse", "Nobody is at home. Come out, mice! Let's dance!")],
            Page(Place.LivingRoom, [Friend("mouse", 0, Pose.Cheer, 1.4f), .. SideBySide(6, 300).Where(x => Math.Abs(x) > 160).Select((x, i) => Figure("🐁", x, -270, 170).Comes(1 + i * .4f))])),
        ([("🐱", "Music? In my living room?"), ("mouse", "The cat! Quick, behind the sofa!")],
            Page(Place.LivingRoom, Friend("mouse", -330, Pose.Cheer, 1.3f).Moves(-610, Ground + 30, 3.4f, .5f).Grows(.72f, 3.4f, .5f), Big("🛋️", -560, -150, 520), Cat(1150).Walks(480, .3f).Does(Pose.Think, 2))),
        ([("🐱", "One mouse is next to the mirror. One is between the chairs!"), ("mouse", "Oh no! She can see us!")],
            Page(Place.Room, Cat(-560, Pose.Point, 1.1f), Big("🪞", 100, -145, 400), Figure("🐁", 340, -250, 160), Big("🪑", 560, -200, 260), Figure("🐁", 700, -270, 130), Big("🪑", 840, -200, 260))),
        ([("mouse", "Please don't eat us!"), ("🐱", "Eat you? I have my fish. I want to dance with you!")],
            Page(Place.LivingRoom, Friend("mouse", -300, Pose.Think, 1.5f), Cat(350, Pose.Stand, 1.1f).Does(Pose.Cheer, 3.6f), Big("🎵", 0, 270, 210).Comes(4))),
        ([("mouse", "One, two, three, and turn around!"), ("🐱", "This is the best day of my life!")],
            Page(Place.Party, [new Confetti(), Friend("mouse", -330, Pose.Cheer, 1.4f), Cat(330, Pose.Cheer, 1.1f), .. new[] { -720f, -90, 90, 720 }.Select((x, i) => Figure("🐁", x, -270, 170).Turns(360, 1 + i * .3f, 1))])))
        .Speaks("🐱", with: "rabbit");

    public Node V2() => Tell(words);

    // The living room, seen from the front: who stands behind something is drawn before it.
    static Node[] Furniture => [Pic("🛋️", -520, 60, 560), Pic("🪞", 0, 70, 360), Pic("🪑", 500, 20, 270), Pic("🪑", 820, 20, 270)];

    public Node V3()
    {
        (string Where, float X, float Y, string Line)[] mice =
        [
            ("behind the sofa", -600, 70, "Touch the mouse behind the sofa."), ("in front of the sofa", -520, -190, "Now touch the mouse in front of the sofa."), ("next to the mirror", 215, -40, "Who is next to the mirror? Touch her!"),
            ("between the chairs", 660, -50, "One mouse is between the chairs. Touch her!"), ("in front of the mirror", 0, -190, "And the last one is in front of the mirror."),
        ];
        int[] order = [2, 0, 3, 4, 1];
        var part = new C4_L14_V3 { cursorTexture = "🔍", hotSpot = new(60, 60), introSectionCount = 2, answerList = [.. order.Select(i => mice[i].Where)], rightAudio = "fx:right" };
        Tell(part, ["Look! This mouse is next to the mirror.", "And this one is between the chairs.", "Now they all want to hide. Can you find them?", .. order.Select(i => mice[i].Line.Replace("And the last one is", "A mouse is", StringComparison.Ordinal))]);
        Node Mouse(int i) => Group(mice[i].Where, mice[i].X, mice[i].Y, 170, 170, new Shape { Color = Color.Clear }, RightMark(170, 170), Pic("🐁", 0, 0, 165), WrongSign(110));
        return On(Place.Paper, Scene(part,
            Page(Place.Room, Friend("mouse", -600, Pose.Point, 1.4f), Big("🪞", 100, 0, 500), Figure("🐁", 470, -190, 230)),
            Page(Place.Room, Friend("mouse", -600, Pose.Point, 1.4f), Big("🪑", -50, -130, 400), Figure("🐁", 240, -230, 210), Big("🪑", 530, -130, 400)),
            Page(Place.Room, [Friend("mouse", -600, Pose.Wave, 1.4f), .. SideBySide(5, 230).Select((x, i) => Figure("🐁", 260 + x, -240, 190).Moves(1200, -240, 1 + i * .3f, 1.2f))]),
            Later(Group("room", 0, 0, World.Width, World.Height, [.. MousePlaces.EmptyRoom("#FFF1DC"), Mouse(0), .. Furniture, .. Enumerable.Range(1, 4).Select(Mouse)]))));
    }

    public Node V4()
    {
        (string Name, Sprite Picture, float X, string Line)[] places =
            [("door", "🚪", -720, "Run to the door, Cat!"), ("sofa", "🛋️", -360, "A mouse is behind the sofa. Run!"), ("mirror", "🪞", 0, "Who is that in the mirror? Run to it!"), ("window", "🪟", 360, "Look, a bird! Run to the window!"), ("bed", "🛏️", 720, "You are so tired, Cat. Where can you sleep?")];
        int[] order = [2, 0, 3, 1, 4];
        var targets = order.Select(i => Group($"to the {places[i].Name}", places[i].X, -230, 0, 0)).ToArray();
        var cat = Pic("🐈", -180, -230, 250);
        var part = new C4_L14_V4 { introSectionCount = 1, answerList = [.. order.Select(i => places[i].Name)], rightAudio = "fx:right", henryObj = cat, targets = targets };
        Tell(part, ["Cat runs to the door. Where are the mice?", "Now she runs to the sofa. Help her!", .. order.Select(i => places[i].Line)]);
        return On(Place.Paper, Scene(part,
            Page(Place.LivingRoom, Big("🚪", 560, -60, 560), Figure("🐈", -600, -220, 300).Moves(300, -220, .6f, 1.6f), Friend("mouse", -760, Pose.Cheer, .9f)),
            Page(Place.LivingRoom, Big("🛋️", -430, -110, 560), Figure("🐈", 700, -220, 300).Moves(0, -220, .6f, 1.6f), Figure("🐁", -430, 160, 150).Leaves(2.4f)),
            Later(Group("room", 0, 0, World.Width, World.Height, [.. MousePlaces.EmptyRoom("#DCEBFF"), .. places.Select(p => Group(p.Name, p.X, p.Name == "window" ? 220 : 130, 330, 330, new Shape { Color = Color.Clear }, RightMark(330, 330), Pic(p.Picture, 0, 0, 320), WrongSign(190))), .. targets, cat]))));
    }

    public Node V5() => Dialogue(
        ("pip", "Mouse, where are you?", "❓"), ("mouse", "I'm behind the cheese.", "🧀"),
        ("pip", "There is no cheese here!", "👀"), ("mouse", "Wait … Now I'm in front of the cheese.", "🧀"),
        ("pip", "I still can't see it!", "❓"), ("mouse", "No. Now the cheese is in me!", "😋"),
        ("pip", "Mouse! That was for the party!", "🎉"), ("mouse", "Look in the mirror, Pip. There is one more chick!", "🪞"));

    public Node V6() => On(Place.Paper, new CardQuizPart().Around([.. MousePlaces.EmptyRoom("#FFE3D3"), Pic("table", 710, -140, 420)],
        [("door", "🚪", -720, 190, 430), ("mirror", "🪞", -270, 250, 300), ("window", "🪟", 240, 250, 320), ("sofa", "🛋️", -330, -140, 460), ("chair", "🪑", 200, -170, 340), ("cheese", "🧀", 710, 45, 220)],
        ("It's soft, and three mice can hide behind it.", "sofa"), ("Cat wants to see her dancing shoes. What does she need?", "mirror"), ("It has four legs, and we sit on it at the table.", "chair"),
        ("Run, Cat, run! How do you get out?", "door"), ("What do the mice eat after the dance?", "cheese"), ("Cat wants to see the rain. Where does she look?", "window")));

    public Node V7() => ReadTheCard(words);

    public Node V8() => ClosingCards([("in front of", "mouse in front of"), ("next to", "mouse next to"), ("between", "mouse between"), ("behind", "mouse behind"), ("mirror", "🪞"), ("cat", "🐱"), ("sofa", "🛋️"), ("cheese", "🧀")],
        ("The mouse is between two chairs. Find her!", "between"), ("The mouse is behind the chair. Find her!", "behind"), ("The mouse is next to the chair. Find her!", "next to"), ("The mouse is in front of the chair. Find her!", "in front of"),
        ("What can I see myself in?", "mirror"), ("Who wants to dance with the mice?", "cat"), ("The mice run behind it, and Mum sits on it. What is it?", "sofa"), ("Mouse says: Now it's in me! What is it?", "cheese"),
        ("One chair here, one chair there, and a mouse! Where is she?", "between"), ("The mouse looks out, and the chair is in front of her. Where is she?", "behind"));
}
