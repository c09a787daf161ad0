namespace Kestova.Camps;

/// <summary>How are you? A map leads to a new friend.</summary>
public sealed class C1_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How are you?", "😀");

    public override Place[] Places => [Place.Park, Place.Meadow, Place.LivingRoom, Place.Forest, Place.Theatre, Place.Forest, Place.Room, Place.Meadow];

    public override string[] Hosts => ["pip", "fox"];

    static Node At(Place place, Mood mood, params IEnumerable<IPiece?> with) => new Node("page") { With = { new Backdrop(place, mood), with } }.Fill();

    public Node V1() => Story(
        ([("fox", "I'm happy! I have a new kite.")], Page(Place.Hills, Friend("fox", -260, Pose.Cheer, 1.15f), Big("🪁", 180, 260, 260).Moves(520, 330, .5f, 2), Big("😀", 640, -60, 330).Comes(1))),
        ([("mei", "I'm sad. My balloon! Come back!")], Page(Place.Park, Friend("mei", -260, Pose.Point, 1.2f).Feels(Feeling.Cries), Big("🎈", 80, 120, 260).Moves(420, 620, .6f, 3), Big("😢", 640, -60, 330).Comes(1))),
        ([("bear", "I'm angry! Zarir, that's my cake!")], Page(Place.Street, Friend("bear", -440, Pose.Think, 1.1f), Friend("zarir", 40, holds: "🍰").Walks(480, 1.2f), Big("😠", -10, 330, 300).Comes(.6f))),
        ([("rabbit", "I'm tired. Good night!")], At(Place.Bedroom, Mood.Night, C1_L09.Sleeper("rabbit", -160, Color.Purple), Big("🥱", 620, 60, 350).Comes(.8f))),
        ([("fox", "Now I'm hungry. Where is the bread?")], Page(Place.Kitchen, Friend("fox", -260, Pose.Think, 1.15f).Gets("🍞", 2.4f), Fridge(720, Ground, "🥛", "🧀", "🍎"), Big("😋", 270, 180, 320).Comes(.8f))),
        ([("mouse", "I'm scared! It's dark. Who is that?"), ("owl", "It's me, Owl! Don't be scared.")], At(Place.Forest, Mood.Night, Friend("mouse", -300, Pose.Think, 1.3f), Big("😱", -640, 130, 310).Comes(.6f), Friend("owl", 420, Pose.Wave, 1.1f).Comes(3))),
        ([("pip", "And how are you? Are you happy?")], Page(Place.Party, Friend("pip", -60, Pose.Point, 1.35f), Big("😀", 520, 190, 300).Comes(.6f), Big("❓", -560, 190, 260).Comes(1))));

    public Node V2()
    {
        var part = new C1_L17_V2();
        Tell(part,
            ("pip", "Look, Fox! I have a map. Here is a new friend!"),
            ("fox", "A new friend? Is he happy? Is he hungry? Let's go!"),
            ("pip", "Look at the map. One, two, three. There he is!"),
            ("fox", "Hello! Don't be scared. I'm Fox. Nice to meet you!"),
            ("panda", "Hello, Fox! I'm Panda. Nice to meet you, too!"),
            ("pip", "Now we are three friends. I'm happy!"));
        static Node Walker(string who, float x, Pose pose, Sprite? holds = null)
        {
            var friend = Friend(who, x, pose, 1.15f, holds: holds);
            (friend.Get<Actor>()!.IsCarried, friend.Get<Actor>()!.FacesRight) = (true, true);
            return friend;
        }

        part.itemsList =
        [
            Group("picture 0", 0, 0, 0, 0, Walker("pip", -380, Pose.Hold, "🗺️"), Walker("fox", 60, Pose.Think)),
            Later(Group("picture 1", 0, 0, 0, 0, Walker("pip", -380, Pose.Hold, "🗺️"), Walker("fox", 60, Pose.Cheer), Pic("❗", 230, 260, 130))),
            Later(Group("picture 2", 0, 0, 0, 0, Walker("pip", -380, Pose.Hold, "🗺️"), Walker("fox", 60, Pose.Point))),
        ];
        const int steps = 6;
        var map = Group("map", 150, 60, 1240, 780,
        [
            new Shape { Color = "#F6DFA8", Bottom = "#EBC97F", Radius = 60, Shadow = 14 },
            Pic("🌳", -420, 250, 190), Pic("🏠", -470, -230, 200), Pic("⛰️", 60, 250, 230), Pic("🌻", 60, -260, 160), Pic("🌲", 470, -220, 200),
            .. Enumerable.Range(0, steps).Select(i => Later(Named($"step {i}", Pic("🐾", -330 + i * 125, -130 + i * 52, 90)))),
            Group("goal", 450, 190, 210, 210, new Shape { Color = Color.Clear, Oval = true, Border = 14, BorderColor = Color.Red, Touchable = false }, Pic("🐼", 0, 0, 150)),
        ]);
        part.mapAnimator = new Animator { First = "-", Motions = [new() { Name = "3", Length = 3.5f, Tracks = [.. Enumerable.Range(0, steps).Select(i => Track.Of($"step {i}", Moves.Shown, (0, 0), (.1f + i * .4f, 1))), Track.Of("goal", Moves.Scale, (2.6f, 1), (2.9f, 1.3f), (3.2f, 1))] }] };
        map.Add(part.mapAnimator);
        var meeting = new Node("meeting")
        {
            With =
            {
                Friend("pip", -720, Pose.Wave), Friend("fox", -330, Pose.Point, 1.1f), Friend("panda", 520, Pose.Think, 1.1f),
                Pic("🌳", 740, -70, 620),
                Group("hands", 70, 60, 300, 300, Pic("🤝", 0, 0, 290)),
            },
        }.Fill();
        meeting["hands"].Zoom = 0;
        part.shakeAnimator = new Animator
        {
            First = "-",
            Motions =
            [
                new() { Name = "4", Length = 2.4f, Tracks = [Track.Of("panda", Moves.X, (0, 520), (1, 300)), Track.Of("hands", Moves.Scale, (0, 0), (.9f, 0), (1.2f, 1)), Track.Of("hands", Moves.Y, (1.2f, 60), (1.4f, 110), (1.6f, 40), (1.8f, 110), (2, 40), (2.2f, 110), (2.4f, 60))] },
            ],
        };
        meeting.Add(part.shakeAnimator);
        static Node Station(int number, params IEnumerable<IPiece?> with) => Group($"station {number}", number * World.Width, 0, World.Width, World.Height, with);
        Track[] Friends(float from, float to) => [.. part.itemsList.Select(p => Track.Of($"station 0/{p.Name}", Moves.X, (0, from), (1, to)))];
        static Track View(int from, int to) => Track.Of("", Moves.X, (0, -from * World.Width), (.9f, -to * World.Width));
        part.moveAnimator = new Animator
        {
            First = "-",
            Motions = [new() { Name = "First", Tracks = [View(0, 0), .. Friends(-900, 0)] }, new() { Name = "b_second", Tracks = [View(0, 0), .. Friends(0, 420)] }, new() { Name = "Second", Tracks = [View(0, 1)] }, new() { Name = "Third", Tracks = [View(1, 2)] }],
        };
        foreach (var picture in part.itemsList) picture.Position = new(-900, 0);
        return Scene(part, Group("way", 0, 0, World.Width, World.Height, part.moveAnimator,
            Station(0, [new Backdrop(Place.Meadow), .. part.itemsList]),
            Station(1, new Backdrop(Place.Hills), map, Friend("fox", -760, Pose.Point)),
            Station(2, new Backdrop(Place.Forest), meeting)));
    }

    public Node V3()
    {
        var part = new C1_L17_V3();
        var pages = new ((string Who, string Line) Talk, Node Page)[]
        {
            (("pip", "Hello, Rabbit! How are you?"), Page(Place.Garden, Friend("pip", -1150, Pose.Wave).Walks(-420), Friend("rabbit", 360, Pose.Stand, 1.1f))),
            (("rabbit", "I'm tired. I want to sleep."), Page(Place.Garden, Friend("pip", -420), Friend("rabbit", 360, Pose.Sleep, 1.1f), Big("🥱", 20, 240, 300))),
            (("pip", "Hello, Bear! Are you hungry?"), Page(Place.Kitchen, Friend("pip", -420, Pose.Point), Friend("bear", 360))),
            (("bear", "Yes, I am! I want ten cakes."), Page(Place.Kitchen, Friend("pip", -420, Pose.Cheer), Friend("bear", 360, Pose.Cheer), Big("😋", -30, 270, 280), Big("🎂", 760, 100, 250).Comes(1))),
            (("pip", "Hello, Zarir! Are you happy?"), Page(Place.LivingRoom, Friend("pip", -420, Pose.Wave), Friend("zarir", 360, Pose.Think, 1.1f))),
            (("zarir", "No! I'm angry. Where are my cards?"), Page(Place.LivingRoom, Friend("pip", -420, Pose.Think), Friend("zarir", 360, Pose.Cheer, 1.1f), Big("😠", -30, 250, 290), Big("🃏", -740, -260, 150).Comes(1.4f))),
            (("pip", "Hello, Mouse! Are you sad?"), At(Place.Street, Mood.Rain, Friend("pip", -420, holds: "☂️"), Friend("mouse", 360, Pose.Stand, 1.3f))),
            (("mouse", "No, I'm not sad. I'm scared of the rain!"), At(Place.Street, Mood.Rain, Friend("pip", -420, holds: "☂️").Walks(80, 1.4f), Friend("mouse", 360, Pose.Think, 1.3f), Big("😱", -30, 270, 280).Leaves(2.6f))),
            (("fox", "I'm Fox, and I'm always happy!"), Page(Place.Hills, C1_L01.Rainbow(), Friend("fox", -760, Pose.Cheer, 1.2f).Walks(0, .2f))),
            (("fox", "And you? Are you happy, too? Hello, my friend!"), Page(Place.Party, Friend("fox", -240, Pose.Point, 1.2f), Friend("pip", 240, Pose.Wave, 1.2f), Big("😀", 680, 180, 280), Big("😀", -680, 180, 280))),
        };
        Tell(part, [.. pages.Select(p => p.Talk)]);
        return Scene(part, new Node("pages") { With = { pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)) } }.Fill());
    }

    public Node V4()
    {
        var part = new C1_L17_V4();
        string[][] lines =
        [
            ["Hello, Panda!", "How are you?"], ["I'm scared.", "It's dark in the forest."], ["Don't be scared, Panda!", "We are your friends."],
            ["Thank you!", "Are you hungry?", "I have a cake!"], ["Yum, yum!", "How are you now, Panda?"], ["I'm happy!", "And how are you?"],
        ];
        string[] who = ["fox", "panda", "pip", "panda", "fox", "panda"];
        Tell(part, [.. lines.Select((l, i) => (who[i], string.Join(" ", l)))]);
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        var table = Group("friends", 0, 0, World.Width, World.Height, Friend("pip", -640, Pose.Cheer), Friend("panda", 0, Pose.Wave, .95f, -150), Friend("fox", 640, Pose.Cheer));
        static Track Hop(string who, float ground, params float[] at) => Track.Of(who, Moves.Y, [.. at.SelectMany(t => new[] { (t, ground), (t + .2f, ground + 90), (t + .4f, ground) })]);
        part.shakeAnimator = new Animator
        {
            First = "-",
            Motions = [new() { Name = "4 No Repeat", Length = .9f, Tracks = [Hop("panda", -150, 0, .45f)] }, new() { Name = "How are you", Length = 2.4f, Loop = true, Tracks = [Hop("pip", Ground, 0), Hop("panda", -150, .4f), Hop("fox", Ground, .8f)] }],
        };
        table.Add(part.shakeAnimator);
        part.itemsList =
        [
            At(Place.Forest, Mood.Evening, Friend("fox", -200, Pose.Wave, 1.1f), Friend("pip", -620), Friend("panda", 480, Pose.Think, 1.05f), Pic("🌳", 700, -50, 640)),
            Later(At(Place.Forest, Mood.Evening, Friend("panda", 80, Pose.Think, 1.3f), Big("😱", 620, 200, 320).Comes(.5f), Friend("pip", -520, Pose.Wave))),
            Later(At(Place.Forest, Mood.Evening, Friend("pip", -440, Pose.Cheer, 1.1f), Friend("panda", 0, Pose.Cheer, 1.1f), Friend("fox", 460, Pose.Cheer, 1.1f), Big("💛", 0, 400, 170))),
            Later(At(Place.Forest, Mood.Day, table, Table(0, Ground, 760, 250, "#FF9FB0"), Pic("🎂", 0, 0, 270), Pic("🧃", -250, -30, 150), Pic("🧃", 250, -30, 150))),
        ];
        part.moveAnimator = new Animator
        {
            First = "-",
            Motions =
            [
                View("First", 1.25f, 1), View("b_second", 1, 1.12f), View("Fourth", 1.12f, 1),
                new() { Name = "Fade Up", Tracks = [Track.Of("pictures", Moves.Opacity, (0, 1), (1, 0)), Track.Of("pictures", Moves.Y, (0, 0), (1, 260))] },
            ],
        };
        return Scene(part, new Backdrop(Place.Forest), Group("view", 0, 0, World.Width, World.Height, part.moveAnimator, new Node("pictures") { With = { part.itemsList } }.Fill()));

        static Motion View(string name, float from, float to) => new() { Name = name, Tracks = [Track.Of("pictures", Moves.Scale, (0, from), (.8f, to))] };
    }

    public Node V5()
    {
        var scene = SmallFilm.Cinema(new C1_L17_V5 { isScaleUp = true },
            ([("pip", "Good morning, Bear! How are you?"), ("bear", "I'm tired. Good night!")], Page(Place.Garden, Friend("pip", -1150, Pose.Wave).Walks(-400), Friend("bear", 380, Pose.Stand, 1.1f).Does(Pose.Sleep, 5.5f))),
            ([("fox", "Hello, Rabbit! How are you?"), ("rabbit", "I'm fine, thank you! And you?"), ("fox", "I'm hungry!")], Page(Place.Market, Friend("fox", -1150, Pose.Wave, 1.1f).Walks(-400), Friend("rabbit", 400, holds: "🧺", size: 1.1f))),
            ([("mei", "Hi! I'm Mei. Nice to meet you!"), ("panda", "I'm Panda. Nice to meet you, too!")], Page(Place.Playground, Friend("mei", -360, Pose.Wave, 1.2f), Friend("panda", 1150, Pose.Wave, 1.1f).Walks(360))),
            ([("zarir", "How are you, my friends?"), ("pip", "We are happy!")], Page(Place.Party, Friend("zarir", -620, Pose.Wave, 1.1f), Friend("pip", -160, Pose.Cheer, 1.1f), Friend("fox", 260, Pose.Cheer, 1.1f), Friend("panda", 700, Pose.Cheer))));
        scene[0].Zoom = .02f;
        return scene;
    }

    public Node V6()
    {
        var part = new C1_L17_V6 { isTutorial = true };
        (Sprite Who, Sprite? Feels)[] friends =
        [
            ("🦁", "🎵"), ("🐶", "😀"), ("🐱", "😀"), ("🐰", "😀"), ("🐻", "🍯"), ("🐵", "🍌"), ("🐷", "🍎"), ("🐹", "🧀"), ("🐯", "🍗"),
            ("🐮", "😢"), ("🐺", "😠"), ("🐨", "🥱"), ("🐘", "😱"), ("🐸", null), ("🐸", null),
        ];
        part.problems =
        [
            Ask("Look! Somebody sings. It's the lion!"), Ask("Who is happy? Find one of them."), Ask("Who is hungry? Find one of them."), Ask("Who is sad?"),
            Ask("Who is angry?"), Ask("Who is tired?"), Ask("Who is scared?"), Ask("Find the twins! They look the same."),
        ];
        part.itemsList = [.. friends.Select((f, i) =>
        {
            var (row, column) = Math.DivRem(i * 4 % 15, 5);
            var item = Group($"friend {i}", -720 + column * 350 + row % 2 * 40, 300 - row * 240, 270, 225, new Shape { Oval = true },
                Pic(f.Who, -15, 5, 180),
                f.Feels is null ? null : Pill("feeling", 100, 65, 125, 125, Color.White, Pic(f.Feels, 0, 0, 102)),
                Pill("bush", -80, -88, 130, 80, "#57B86A"), Pill("bush", 70, -88, 140, 80, "#4CA95F"), Pill("bush", -5, -82, 130, 90, "#66C778")).Calls(part.ClickItem, i);
            item.Lit(false);
            return item;
        })];
        return Scene(part, [new Backdrop(Place.Forest), .. part.itemsList, part.wrongSign1 = WrongSign(170), part.wrongSign2 = WrongSign(170), part.cursorObj = Later(Finger())]);
    }

    public Node V7() => ReadTheCard(
    [
        new("happy", "😀", "", ""), new("sad", "😢", "", ""), new("map", "🗺️", "", ""), new("hungry", "😋", "", ""), new("friend", "🤝", "", ""),
    ]);

    public Node V8()
    {
        var part = new C1_L17_V8 { isTutorial = true };
        (string Name, Sprite Picture)[] feelings = [("happy", "😀"), ("sad", "😢"), ("angry", "😠"), ("tired", "🥱"), ("hungry", "😋"), ("scared", "😱")];
        (string Name, Sprite Picture)[] helps = [("bread", "🍞"), ("bed", "🛏️"), ("friend", "🤝"), ("light", "💡"), ("cake", "🍰"), ("map", "🗺️"), ("balloon", "🎈")];
        part.cards = [.. feelings.Select(f => new Card { _identifier = f.Name, _sprite = f.Picture, _description = "First" }), .. helps.Select(h => new Card { _identifier = h.Name, _sprite = h.Picture, _description = "Second" })];
        part.cardTransList =
        [
            .. feelings.Select((_, i) => CardNode($"feeling {i}", 220, 230, -675 + i * 270, 210)),
            .. helps.Select((_, i) => CardNode($"help {i}", 220, 230, -750 + i * 250, -170)),
        ];
        part.problems =
        [
            Ask("Look! Rabbit is hungry. She wants some bread.", "hungry,bread"),
            Ask("Fox is hungry. He wants some cake.", "hungry,cake"), Ask("Bear is tired. He wants his bed.", "tired,bed"), Ask("Mouse is scared. She wants the light.", "scared,light"),
            Ask("Mei is sad. She wants a friend.", "sad,friend"), Ask("Pip is happy. She has a balloon.", "happy,balloon"), Ask("Zarir is angry. Where is his map?", "angry,map"),
            Ask("Jun is hungry. He wants some bread.", "hungry,bread"), Ask("Panda is happy. He has a new friend.", "happy,friend"), Ask("Grandma is tired. She wants her bed.", "tired,bed"), Ask("Owl is sad. Where is her balloon?", "sad,balloon"),
        ];
        (part.firstSelectObj, part.secondSelectObj) = (part.cardTransList[4], part.cardTransList[6]);
        var scene = Scene(part, [Panel("feelings", 0, 210, 1680, 290, "#BFE3FF"), Panel("helps", 0, -170, 1800, 290, "#FFE3A8"), .. part.cardTransList, part.cursorObj = Later(Finger())]);
        return On(Place.Meadow, WithCounter(scene, part));
    }
}
