namespace Kestova.Camps;

/// <summary>The mosquito was hungry, and now Bear has spots everywhere.</summary>
public sealed class C4_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I am itchy!", "🐻");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Meadow,
        Place.Bathroom,
        Place.Garden,
        Place.Hills,
        Place.Classroom,
        Place.Meadow,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["bear", "fox", "bear", "fox", "mei", "owl", "fox", "fox"];

    public override Word[] Words =>
    [
        Itching("arm", "This is my arm. I can wave it.", "I wave it to say hello. Where am I itchy?"),
        Itching("leg", "This is my leg. I run with my legs.", "I have two of them, and I run with them. Where am I itchy?"),
        Itching("back", "This is my back. I can't see it!", "I can't see it, and I carry my bag on it. Where am I itchy?"),
        Itching("neck", "My neck is between my head and my shoulders.", "I wear my scarf there. Where am I itchy?"),
        Itching("tummy", "This is my tummy. It's full of honey.", "It's round and full of honey. Where am I itchy?"),
        Itching("elbow", "My elbow is in the middle of my arm.", "My arm can bend there. Where am I itchy?"),
    ];

    public override Phrase[] Phrases => ["I am itchy!", ("Where?", "❓"), "My back."];

    public override Phrase[] Tale => ["The mosquito was hungry!", "Bear has spots everywhere.", "Fox scratches his back, his neck, his elbow …"];

    static Word Itching(string name, string sentence, string question) => new(name, $"bear's {name}", sentence, question);

    public Node V1() => Story(
        ([("bear", "Good morning! Oh! What is that?"), ("fox surprised", "Bear! You have red spots everywhere!")],
            Page(Place.Bedroom,
                ItchyBear.Spotted(-230, Pose.Stand, 1.2f, "neck", "tummy", "elbow", "leg", "arm").Looks(0, 8, 1.4f),
                Friend("fox", 1150).Walks(480).Does(Pose.Point, 2.6f))),
        ([("fox", "The mosquito was hungry!"), ("bear effort", "I am itchy! I am so itchy!")],
            Page(Place.Bedroom,
                Big("mosquito", 30, 290, 230),
                Friend("fox", 520, Pose.Point),
                ItchyBear.Spotted(-330, Pose.Stand, 1.2f, "neck", "tummy", "elbow", "leg", "arm").Trembles(2.4f).Trembles(3.9f))),
        ([("bear", "Please scratch my back. I can't reach it!"), ("fox", "Here? Or here?")],
            Page(Place.Garden,
                Big("bear back", -150, -30, 620),
                Friend("fox", 420, Pose.Stand, 1.1f).Walks(210, 2.4f).Does(Pose.Push, 2.9f).AtIt(),
                Big("✨", -150, -60, 170).Comes(3.6f))),
        ([("bear effort", "Now my neck. Now my elbow. Now my leg!"), ("fox tired", "Bear, I have only two hands!")],
            Page(Place.Garden, Jumping())),
        ([("bear content", "This tree is very good! Up and down, up and down. Ahhh!"), ("fox effort", "And now I am itchy!")],
            Page(Place.Forest,
                Big("🌳", 330, 20, 700),
                Rubs(ItchyBear.Spotted(110, Pose.Stand, 1.1f), 110, Ground),
                Friend("fox", -520, Pose.Laugh, 1.1f).Does(Pose.Stand, 4.6f).Trembles(4.8f).Trembles(6.3f),
                Big("mosquito", -330, 280, 190).Comes(4))));

    // Up and down at a tree.
    static Node Rubs(Node bear, float x, float y)
    {
        for (var i = 0; i < 8; i++) bear.Moves(x, y + (i % 2 == 0 ? 55 : 0), .6f + i * .5f, .4f);
        return bear;
    }

    // The spot jumps from place to place, and Fox runs after it.
    static Node[] Jumping()
    {
        var bear = ItchyBear.Spotted(0, Pose.Stand, 1.25f);
        var spot = ItchyBear.Spot("spot", ItchyBear.At(bear, "neck"), bear.Height * .15f);
        var fox = Friend("fox", -520, Pose.Run, .9f);
        foreach (var (i, place) in new[] { "elbow", "leg", "arm", "elbow" }.Index())
        {
            var to = ItchyBear.At(bear, place);
            spot.Moves(to.X, to.Y, 1.3f + i * 1.2f, .25f).Sounds("fx:pop", 1.3f + i * 1.2f);
            fox.Does(Pose.Run, .9f + i * 1.2f).Moves(i % 2 == 0 ? 480 : -480, Ground, .9f + i * 1.2f, 1);
        }
        bear.Add(spot);
        return [bear, fox.Does(Pose.SitOnTheGround, 5.7f)];
    }

    // The spots lie on two bears: only from behind can the back be seen.
    static Vector2 Spot(string name)
    {
        if (name == "back") return ItchyBear.On(name, 720) + new Vector2(560, 30);
        var bear = ItchyBear.Waving(-100);
        return bear.Position + new Vector2(0, bear.Height / 2) + ItchyBear.On(name, bear.Height * 1.024f);
    }

    static Node[] Bears()
    {
        Node[] bears = [ItchyBear.Waving(-100), Pic("bear behind", 560, 30, 720)];
        foreach (var bear in bears) bear.Touchable = false;
        return bears;
    }

    static Node Itch(string name, bool red) => Group(name,
        Spot(name).X,
        Spot(name).Y,
        150, 150, new Shape { Color = Color.Clear },
        red ? ItchyBear.Spot("spot", default, 104) : Flat("spot", 0, 0, 64, 64, Color.White.Fade(.7f), 32),
        RightMark(150, 150),
        WrongSign(120));

    public Node V2()
    {
        const string guide = "Now you! Touch the right place.";
        string[] order = ["tummy", "elbow", "back", "leg", "neck", "arm"];
        var part = new C4_L16_V2
        {
            tap_str = guide,
            tap_clip = Spoken(guide, "fox"),
            introSectionCount = Words.Length - 1,
            answerList = order,
            rightAudio = "fx:right",
        };
        Tell(part,
        [
            .. Words.Select(w => ("bear", w.Sentence)),
            .. order.Select((name, i) => ("bear", i % 2 == 0 ? $"My {name} is itchy!" : $"Touch my {name}, please.")),
        ]);
        var spots = Words.Select(w => Itch(w.Text, red: false).Calls(part.buttonCallBack)).ToArray();
        spots[0]["right"].Show();
        return On(Place.Meadow, Scene(part, [Friend("fox", -760, Pose.Point), .. Bears(), Group("places", 0, 0, World.Width, World.Height, spots)]));
    }

    public Node V3()
    {
        var part = new C4_L16_V3();
        Word[] told = [.. Words.Saying(
            ("neck", "I turn my head with my neck."),
            ("elbow", "I have two elbows. This one is itchy!"),
            ("back", "You can see my back. I can't!"))];
        Tell(part, [.. told.Select(w => ("bear", w.Sentence))]);
        return YesOrNo(part, told.Select(w => Page(Place.Bathroom,
                w.Text == "back" ? Big("bear back", -330, 0, 660) : ItchyBear.Spotted(-330, Pose.Stand, 1.25f, w.Text).Looks(-8, 0, 1).Looks(8, 0, 2),
                Panel("word", 400, 60, 600, 700,
                    Color.White,
                    new Springy(),
                    Pic(w.Picture, 0, 70, 480),
                    Text(w.Text, 120, 0, -260, 560, weight: 800)))),
            ("bear's neck", "This is my neck.", true, "It's my neck."),
            ("bear's leg", "This is my arm.", false, "It's my leg."),
            ("bear's elbow", "This is my elbow.", true, "It's my elbow."),
            ("bear's tummy", "This is my back.", false, "It's my tummy."),
            ("bear's back", "This is my back.", true, "It's my back."),
            ("bear's arm", "This is my neck.", false, "It's my arm.")).InAMirror();
    }

    public Node V4()
    {
        string[] told = ["back", "neck", "elbow"], order = ["neck", "leg", "back", "tummy", "arm", "elbow"];
        var part = new C4_L16_V4 { introSectionCount = told.Length - 1, answerList = order, rightAudio = "fx:star" };
        part.contentList = [.. told.Select(name => $"My {name}."), .. order.Select(name => $"I am itchy! Scratch my {name}, please.")];
        part.clipList = [.. told.Select(_ => (Clip?)null), .. order.Select(name => Spoken($"I am itchy! Scratch my {name}, please.", "bear"))];
        return On(Place.Garden, Scene(part, [.. told.Select(Scratched),
            Later(Group("places", 0, 0, World.Width, World.Height,
            [
                .. Bears(),
                Friend("fox", -760, Pose.Point),
                .. Words.Select(w => Itch(w.Text, red: true)),
            ]))]));
    }

    // "I am itchy!" – "Where?" – "My back." – "Okay." – "Ahhh!"
    static Node Scratched(string name)
    {
        var bear = name == "back"
            ? Group("behind", -180, 20, 700, 700, Pic("bear behind", 0, 0, 700), ItchyBear.Spot(name, ItchyBear.On(name, 700), 110))
            : ItchyBear.Waving(-180, name).Feels(Feeling.Content, 8.6f);
        var at = bear.Position + new Vector2(0, bear.Height * (.5f - bear.Pivot.Y)) + bear[name].Position;
        bear[name].Leaves(8.6f);
        return Page(Place.Garden,
            bear.Trembles(.3f),
            Friend("fox", 620, Pose.Listen, 1.1f).Walks(250, 7).Does(Pose.Push, 7.8f).AtIt(),
            Pic("✨", at.X, at.Y, 210).Comes(8.6f));
    }

    public Node V5() => Song("mei", "chacha",
        ("Scratch my arm and scratch my knee,", Page(Place.Hills, Friend("mei", -560, Pose.Cheer), ItchyBear.Spotted(230, Pose.Knees, 1.1f))),
        ("There's a mosquito after me!",
            Page(Place.Hills, Friend("bear", -700, Pose.Cheer).Walks(500), Figure("mosquito", -900, 200, 170).Moves(250, 200, 0, 3))),
        ("Scratch my neck and scratch my back,",
            Page(Place.Hills, ItchyBear.Spotted(-400, Pose.Shoulders, 1.05f), Figure("bear back", 400, 30, 600))),
        (
            "Now I'm fine, and that is that!",
            Page(Place.Hills, new Confetti(), Friend("mei", -500, Pose.Cheer), Friend("bear", 0, Pose.Cheer), Friend("fox", 500, Pose.Cheer))));

    // The blackboard is as long as the row.
    public Node V6() => NameThem(Words, housed: false).Lying(Group("blackboard", 0, 205, 0, 0,
        Scenic.Box(0, 0, 1900, 470, 26, "#C98E5C", "#A9704A"),
        Scenic.Box(0, 0, 1850, 420, 12, "#3E9069", "#2C7351"),
        Scenic.Box(120, -222, 130, 16, 8, Color.White),
        Scenic.Box(280, -222, 90, 16, 8, Color.Yellow)));

    // Each word takes one of his spots away, and that part of him can move again.
    public Node V7()
    {
        (string Place, string Line, Pose Pose)[] cures =
        [
            ("leg", "My leg can kick again!", Pose.Kick),
            ("back", "Ahhh! My back says thank you.", Pose.Bow),
            ("neck", "Now my neck can turn left and right.", Pose.Listen),
            ("tummy", "My tummy can laugh again.", Pose.Laugh),
            ("elbow", "My elbow goes up and down.", Pose.Dance),
            ("arm", "My arm wants to hug you!", Pose.Wave),
        ];
        var bear = ItchyBear.Spotted(190, Pose.Stand, .74f, cures.Select(c => c.Place));
        return ReadTheCard([.. Words.Saying([.. cures.Select(c => (c.Place, c.Line))]).Zip(cures, (word, cure) =>
        {
            var at = bear.Position + new Vector2(0, bear.Height / 2) + ItchyBear.At(bear, cure.Place);
            return (word,
                Group(cure.Place, at.X, at.Y, 90, 90, new Cured { bear = bear, spot = bear[cure.Place], pose = cure.Pose }, Pic("🩹", 0, 0, 76)));
        })], bear).Speaks("fox", with: "bear");
    }

    public Node V8()
    {
        var scene = ClosingCards(Staging.Bubbles, Grows.Tree,
            [.. Words.Select(w => (w.Text, w.Picture)), ("mosquito", "mosquito"), ("tree", "🌳")],
            ("I lie on it and look at the stars.", "back"),
            ("The giraffe has a very, very long one.", "neck"),
            ("It says: Where is my lunch?", "tummy"),
            ("I have two, and a cat has four.", "leg"),
            ("Bend your arm! What sticks out?", "elbow"),
            ("I can hug you with two of them.", "arm"),
            ("Who had dinner on Bear last night?", "mosquito"),
            ("It has no hands, but it can scratch Bear.", "tree"),
            ("My schoolbag rides on it.", "back"),
            ("In winter my scarf goes round it.", "neck"));
        var growing = scene["growing"];
        growing.Below<Growing>()!.Friends = ["fox", "rabbit", "panda", "pip"];
        growing.Add(Rubs(ItchyBear.Spotted(80, Pose.Stand, .6f), 80, 0).With(answer: GrownPiece.End));
        return scene.Ends("bear", "Up and down, up and down. This tree is all mine!");
    }
}
