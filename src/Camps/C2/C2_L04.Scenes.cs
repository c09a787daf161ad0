namespace Kestova.Camps;

/// <summary>The king looks for his hat: h, i, j and k.</summary>
public sealed class C2_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The king's hat", "🎩");

    public override Place[] Places => [Place.Castle, Place.Castle, Place.Castle, Place.Hills, Place.Castle, Place.Classroom, Place.Castle, Place.Garden];

    public override string[] Hosts => ["pip", "mouse", "fox"];

    static Node King(float x, Pose pose = Pose.Stand, float size = 1.1f, Sprite? holds = null, Sprite? wears = null)
    {
        var king = Friend("🤴🏻", x, pose, size, holds: holds, wears: wears);
        king.Get<Actor>()!.Voice = "dad";
        return king;
    }

    public Node V1() => Story(
        ([("dad", "I'm the king. Do you have my hat?"), ("pip", "No, I don't. Where is it?")], Page(Place.Castle, King(-1150).Walks(-330).Does(Pose.Head, 2.2f), Friend("pip", 420, Pose.Think))),
        ([("pip", "Is it in the little house?"), ("fox", "No! It's only me in here!")], Page(Place.Garden, Big("🏠", 260, -60, 620), Friend("fox", 1150, Pose.Wave, .9f).Walks(740, 2), Friend("pip", -330, Pose.Point), King(-690, Pose.Think))),
        ([("dad", "Is it in the jam?"), ("pip", "Oh! Now your hand is red!")], Page(Place.Kitchen, Table(160, Ground, 700, 220), Big("jam", 160, 60, 350), King(-330, Pose.Point), Friend("pip", 690, Pose.Cheer), Big("🔴", -20, 85, 95).Comes(1.6f))),
        ([("fox", "I have a key! What is it for?"), ("dad", "It's for my big box. Open it!")], Page(Place.Castle, Friend("fox", 1150, Pose.Hold, holds: "🔑").Walks(420), Big("🧰", 0, -190, 330), King(-430, Pose.Point))),
        ([("pip", "h, h, hat! Here is your hat!"), ("mouse", "Shh! A little insect sleeps in it.")], Page(Place.Castle, Big("🎩", 0, -80, 480).Turns(180, .1f, .4f), Big("🐞", 0, 150, 170).Comes(1.6f), Big("💤", 150, 300, 150).Comes(2), Friend("pip", -410, Pose.Cheer), Friend("mouse", 480, Pose.Mouth, 1.3f), King(-740, Pose.Cheer, 1))),
        ([("dad", "Good night, little insect. I can wait."), ("pip", "You are a good king!")], Page(new Backdrop(Place.Castle, Mood.Night), Big("🎩", 0, -140, 360).Turns(180, 0, .1f), Big("🐞", 0, 40, 130), Big("💤", 120, 170, 130), King(-460, Pose.Wave), Friend("pip", 460, Pose.Cheer))));

    static readonly (string Name, Sprite Picture, string Line, string Question)[] things =
    [
        ("hat", "🎩", "h, h, hat. The king has a hat.", "What does the king put on his head?"), ("house", "🏠", "h, h, house. The mouse has a house.", "Where does the mouse live?"), ("insect", "🐞", "i, i, insect. It's a little insect.", "It's small, and it can fly. What is it?"),
        ("jam", "jam", "j, j, jam. I like red jam.", "It's red and sweet. What is it?"), ("key", "🔑", "k, k, key. I have a key.", "The door is closed! What do we need?"), ("king", "🤴🏻", "k, k, king. He is our king.", "Who lives in the castle?"),
    ];

    public Node V2()
    {
        var part = new C2_L04_V2 { introSectionCount = things.Length - 1, rightAudio = "fx:right" };
        int[] asked = [3, 0, 4, 2, 5, 1];
        part.answerList = [.. asked.Select(i => things[i].Name)];
        Tell(part, [.. things.Select(t => t.Line), .. asked.Select(i => things[i].Question)]);
        Vector2 At(int i) => new(-560 + i % 3 * 560, i < 3 ? 255 : -195);
        part.wrongObjs = [.. things.Select((t, i) => Group(t.Name, At(i).X, At(i).Y, 300, 300, new Shape { Color = Color.Clear }, Pic(t.Picture, 0, 0, 290), WrongSign(180)))];
        return Scene(part,
        [
            .. things.Select((t, i) => Page(Place.Castle, Friend("mouse", -700, i % 2 == 0 ? Pose.Point : Pose.Cheer, 1.5f), Panel("letter", -260, 180, 300, 300, Color.White, new Springy(), Text(t.Name[..1], 230, 0, 5, 290, 290, Color.Purple, weight: 800)), Big(t.Picture, 330, 50, 600))),
            Later(Page(new Backdrop(Place.Castle, Mood.Evening), [.. LongTable(-930, 930, 112), Group("pictures", 0, 0, 0, 0, part.wrongObjs),
                .. things.Select((t, i) => Group(t.Name, At(i).X, At(i).Y, 310, 310, new Shape { Color = Color.Clear }, RightMark(310, 310)).Calls(part.buttonCallBack))])),
        ]);
    }

    // Behind the doors of the castle. Whoever opens three wrong ones has to look for the next thing.
    public Node V3()
    {
        var part = new C2_L04_V3 { wrongMaxCount = 2 };
        part.items = [.. things.Select(t => new TapItem { _identifier = t.Name, sprites = [t.Picture], right_answer = t.Name == "insect" ? "It's an insect!" : $"It's the {t.Name}!", right_clip = Spoken(t.Name == "insect" ? "It's an insect!" : $"It's the {t.Name}!") })];
        part.itemObjs = [.. things.Select((t, i) => Named(t.Name, ItemNode(t.Name, 290, 300, -150 + i % 3 * 370, i < 3 ? 245 : -115)))];
        foreach (var (i, item) in part.itemObjs.Index()) item.Get<Shape>()!.Color = new[] { (Color)"#FFE3A3", "#FFD0D8", "#D6F0C2", "#CFE6FF", "#E4D6FF", "#FFDDBF" }[i];
        part.problems = [Ask("Find something with j.", "jam"), Ask("Six little legs! Who is it?", "insect"), Ask("I want to open the door.", "key"), Ask("He has a big castle.", "king"), Ask("It's black, and it's for your head.", "hat"), Ask("It has a door and a roof.", "house")];
        return Scene(part, [new Backdrop(Place.Castle), Host(), .. part.itemObjs]);
    }

    /// <summary>A picture of a comic. Its line is spoken when its words come.</summary>
    static Node Strip(int column, Backdrop place, string who, string line, params Node[] figures) => Later(Group("picture", -610 + column * 610, 100, 580, 700,
        [new Mask { Radius = 50 }, new PopUp(), new Node("view") { With = { place } }.Fill(), .. figures]).Sounds(Spoken(line, who), 1));

    public Node V4()
    {
        (string Who, string Line, Backdrop Place, Node[] Figures)[] comic =
        [
            ("mouse", "The king has a new hat.", new(Place.Castle), [Pic("🤴🏻", 0, -90, 400), Pic("🎩", 0, 185, 230)]),
            ("mouse", "Here comes the wind!", new(Place.Hills), [Pic("💨", -120, -40, 330), Figure("🎩", 100, 60, 230).Moves(170, 230, .8f, 1.5f).Turns(70, .8f, 1.5f)]),
            ("mouse", "It falls on a house.", new(Place.Street), [Pic("🏠", 0, -110, 430), Figure("🎩", 60, 330, 200).Moves(20, 140, .4f, .8f)]),
            ("mouse", "It falls into the jam!", new(Place.Kitchen), [Pic("jam", 0, -90, 400), Figure("🎩", 0, 330, 220).Moves(0, 120, .4f, .7f).Sounds("fx:splash", 1)]),
            ("snail", "I like jam! Yum, yum!", new(Place.Garden), [Pic("🎩", 80, -90, 330), Pic("🔴", 30, -60, 60), Pic("🔴", 130, -110, 50), Figure("🐞", -330, -200, 170).Moves(-130, -120, .5f, 1.4f)]),
            ("mouse", "And now it sleeps in the hat.", new(Place.Garden, Mood.Night), [Pic("🎩", 0, -100, 380), Pic("🐞", 0, 110, 150), Big("💤", 130, 230, 130).Comes(1)]),
        ];
        var part = new C2_L04_V4 { contentList = [.. comic.Select(c => c.Line)] };
        return On(Place.Paper, Scene(part, comic.Chunk(3).Select(page => Group("page", 0, 0, World.Width, World.Height, page.Select((c, i) => Strip(i, c.Place, c.Who, c.Line, c.Figures))))));
    }

    public Node V5() => new C3_L04_V5().Stage("gallop", new(Place.Castle), "pip",
        [King(-620, Pose.Cheer, .54f), Friend("pip", -200, Pose.Cheer, .74f), Friend("fox", 200, Pose.Cheer, .64f), Friend("mouse", 600, Pose.Cheer, .9f)], 0,
        ["Come and sing with me, my king!", "One more time, now sing along!"],
        ("🎩", "h, h, hat."), ("🐞", "i, i, insect."), ("jam", "j, j, jam."), ("🔑", "k, k, key."));

    public Node V6() => new C2_L04_V6().Papers(Place.Classroom, Friend("fox", -740, Pose.Point), tries: false,
        ("h", "hat", "🎩", "Down. Up, over and down."), ("i", "insect", "🐞", "Down. And a dot!"), ("j", "jam", "jam", "Down and round. And a dot!"), ("k", "key", "🔑", "Down. In and out."));

    public Node V7()
    {
        var part = new C2_L04_V7();
        Tell(part, ("dad", "Come in, my friends! This is my house."), ("pip", "Thank you, King! I have some jam for you."), ("mouse", "Can we play here?"), ("dad", "Yes, we can! Catch the ball, Fox!"), ("fox", "Oh no! It's in your hat!"), ("dad", "Ha ha! Look! The insect likes to play, too."));
        return Scene(part,
            Page(Place.Castle, King(-480, Pose.Wave), Friend("pip", 1150).Walks(160), Friend("fox", 1450).Walks(480), Friend("mouse", 1700).Walks(770)),
            Page(Place.Castle, King(-300, Pose.Cheer), Friend("pip", 280, holds: "jam", size: 1.1f).Walks(60, 1)),
            // The ball is the page's second child.
            Page(Place.Castle, Friend("mouse", -420, Pose.Think, 1.5f), Later(Figure("⚽", 1100, -260, 190).Moves(60, -260, .1f, 1.2f).Turns(500, .1f, 1.2f)), King(560, Pose.Point)),
            Page(Place.Castle, King(-560, Pose.Cheer), Figure("⚽", -380, 60, 170).Moves(330, 130, .8f, 1).Turns(-360, .8f), Friend("fox", 560, Pose.Stand, 1.1f).Does(Pose.Cheer, .9f)),
            Page(Place.Castle, Big("🎩", 0, -130, 420).Turns(180, 0, .05f), Figure("⚽", 400, 330, 160).Moves(0, 80, .2f, .7f).Sounds("fx:bounce", .8f), Friend("fox", 520, Pose.Eyes, 1.1f), King(-520, Pose.Think)),
            Page(Place.Castle, King(-430, Pose.Cheer), Friend("fox", 400, Pose.Cheer), Friend("pip", 780, Pose.Cheer), Figure("🐞", 0, -150, 170).Moves(-150, 250, .4f, 1).Moves(200, 300, 1.6f, 1).Moves(0, 120, 2.8f, 1), Figure("⚽", 40, -260, 170)));
    }

    public Node V8() => ClosingCards([.. things.Select(t => (t.Name, t.Picture))],
        ("Where is the king?", "king"), ("j, j … What is it?", "jam"), ("Open the door! What do you need?", "key"), ("Put it on your head!", "hat"), ("i, i … What is it?", "insect"),
        ("We live in it. What is it?", "house"), ("Where does the little insect sleep?", "hat"), ("It's red and sweet. Yum!", "jam"), ("It's very small, and it can fly.", "insect"), ("Do you have the key? Where is it?", "key"));
}
