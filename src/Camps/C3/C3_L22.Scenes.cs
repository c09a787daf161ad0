namespace Kestova.Camps;

/// <summary>Jun carries everything to the table, and nobody can sit down.</summary>
public sealed class C3_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Set the table!", "🍽️");

    public override Place[] Places => [Place.LivingRoom, Place.Kitchen, Place.Restaurant, Place.Kitchen, Place.Garden, Place.Kitchen, Place.Classroom, Place.LivingRoom];

    public override string[] Hosts => ["jun", "mei", "panda", "mum", "bear", "mouse", "rabbit", "jun"];

    static IEnumerable<Node> Set(float x, params IReadOnlyList<Sprite> things) =>
        [Table(x, Ground, 1000, 250), .. things.Select((t, i) => Pic(t, x + (i - (things.Count - 1) / 2f) * 150, Ground + 305, 150))];

    public Node V1() => Story(
        ([("mum", "Jun! Our guests are coming! Can you help me?"), ("jun", "Yes, I can! Let's set the table.")],
            Page(Place.Kitchen, Friend("mum", -520, Pose.Wave), Friend("jun", 1150).Walks(420, .8f).Does(Pose.Cheer, 3.4f), Big("⏰", -60, 270, 220))),
        ([("mum", "Can you bring the plates?"), ("jun", "Here you are!")],
            Page(Place.LivingRoom, [Friend("mum", -780, Pose.Point), Friend("jun", 1200, holds: "plate").Walks(760, .2f), .. Set(0), .. Enumerable.Range(0, 4).Select(i => Pic("plate", -330 + i * 220, Ground + 300, 150).Comes(2.6f + i * .2f))])),
        ([("mum", "And now the forks and the glasses. Quick, quick!"), ("jun", "I can run! Whoosh!")],
            Page(Place.LivingRoom, [Friend("jun", -1300, Pose.Hold, holds: "fork").Moves(1300, Ground, .2f, 1.6f).Moves(760, Ground, 3.4f, 1), Friend("mum", -780, Pose.Point), .. Set(0, "plate", "fork", "glass", "plate", "fork", "glass")])),
        ([("jun", "The soup is on the table, and the pie, and the ham."), ("mum", "Thank you, Jun! Everything is ready.")],
            Page(Place.LivingRoom, [Friend("mum", -780, Pose.Cheer), .. Set(0, "🍲", "plate", "🥧", "glass", "🍖", "napkin"), Friend("jun", 780, Pose.Stand).Does(Pose.Cheer, 3)])),
        ([("bear", "Ding, dong! Good evening!"), ("rabbit", "What a beautiful table! Can we sit down?")],
            Page(Place.LivingRoom, [Friend("bear", -1300, Pose.Wave).Walks(-780), Friend("rabbit", 1250, Pose.Wave).Walks(780, .6f), .. Set(0, "🍲", "plate", "🥧", "glass", "🍖", "napkin")])),
        ([("mum", "Oh no! Jun! Where are the chairs?"), ("jun", "No problem! Today we are eating on the floor!")],
            Page(Place.LivingRoom, Friend("mum", -740, Pose.Head).Does(Pose.Cheer, 5), Friend("bear", -330, Pose.Sit, .9f, -365), Figure("🍲", 0, -300, 230), Figure("🥧", 230, -320, 170), Friend("rabbit", 450, Pose.Sit, .9f, -365), Friend("jun", 790, Pose.Sit, .9f, -365), Big("💛", 60, 200, 220).Comes(5))));

    static readonly (string Name, Sprite Picture, string Line)[] all =
    [
        ("table", "table", "This is our table. It has four legs."), ("plate", "plate", "The plate is white and blue."), ("fork", "fork", "I can eat with a fork."), ("glass", "glass", "My glass is empty."), ("napkin", "napkin", "Here is a pink napkin."),
        ("chopsticks", "🥢", "I can eat with chopsticks, too."), ("soup", "🍲", "The soup is hot. Careful!"), ("pie", "🥧", "Mum's pie is the best!"), ("ham", "🍖", "Mmm! The ham smells so good."), ("chair", "🪑", "And this is a chair. Now touch what you like!"),
    ];

    public Node V2()
    {
        var part = new C3_L22_V2();
        Tell(part, [.. all.Select(t => t.Line)]);
        part.itemsList = [.. all.Select((t, i) => Panel(t.Name, -360 + i % 5 * 285, i < 5 ? 245 : -90, 260, 300, Color.White, RightMark(260, 300), Pic(t.Picture, 0, 35, 190), Text(t.Name, t.Name.Length > 8 ? 46 : 60, 0, -108, 250, 80, weight: 800)).Calls(part.ClickItem, i))];
        return On(Place.Kitchen, Scene(part, [.. part.itemsList, Host()]));
    }

    // What is eaten with a fork, and what with chopsticks?
    public Node V3()
    {
        (string Name, Sprite Picture)[] food = [("cake", "🍰"), ("pie", "🥧"), ("ham", "🍖"), ("noodles", "🍜"), ("rice", "🍚"), ("dumplings", "🥟"), ("sushi", "🍣")];
        var part = new C3_L22_V3 { vecArrowLastPos = new(820, -60) };
        part.problems =
        [
            Ask("We eat cake with a fork."), Ask("We eat pie with a fork."), Ask("And we eat ham with a fork."), Ask("We eat noodles with chopsticks."), Ask("We eat rice with chopsticks."), Ask("And we eat dumplings with chopsticks."),
            Ask("Now you! Mmm, noodles! What do we need?"), Ask("I want to eat the ham."), Ask("Can we eat the rice now?"), Ask("Yum! Cake! What do we need?"), Ask("Oh! Here is some sushi. Can you eat it with chopsticks?"), Ask("The pie is hot. What do we need?"), Ask("And now the dumplings!"),
        ];
        string Tool(int i) => i < 3 ? "fork" : "🥢";
        part.slotItems = [.. food.Select((f, i) => Group(f.Name, i < 4 ? -330 + i * 330 : -165 + (i - 4) * 330, i < 4 ? 300 : 40, 290, 250, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
            Pic("plate", 0, -10, 270), Named("normal", Pic(f.Picture, 0, 0, 165)), Later("right", Group("", 0, 0, 250, 250, new PopUp(), Pic(f.Picture, -30, -10, 175), Pic(Tool(i), 75, 30, 150))), Group("location", 40, 0, 0, 0)))];
        Node[] homes = [DropQuiz.Dragged("fork", 0, 0, -235, 210), DropQuiz.Dragged("🥢", 1, 330, -235, 210)];
        part.dragItems = [.. homes.Select(h => h[0])];
        return On(Place.Restaurant, Scene(part, [new DragDropPart(), .. part.slotItems, .. homes, Host(), part.wrongSign = WrongSign(150), part.cursorObj = Finger()]));
    }

    // Mum calls, and Jun runs between the shelf and the table. Then the child does it.
    public Node V4()
    {
        (string Name, string State, Sprite Picture, string Thanks)[] things =
        [
            ("soup", "Soup", "🍲", "Thank you! Careful, it's hot!"), ("cake", "Cake", "🍰", "Thank you! No, you can't eat it now."), ("water", "Water", "jug", "Thank you! Put it on the table."), ("glass", "Glass", "glass", "Thank you, Jun!"), ("plate", "Plate", "plate", "Thank you! It's very clean."),
            ("fork", "Fork", "fork", "Thank you! Good boy!"), ("napkin", "Napkin", "napkin", "Thank you! What a nice colour!"), ("chopsticks", "Chopstick", "🥢", "Thank you! Grandpa needs them."), ("pie", "Pie", "🥧", "Thank you! It smells so good!"), ("ham", "Ham", "🍖", "Thank you! The table is ready!"),
        ];
        var part = new C3_L22_V4 { intersectionNo = things.Length * 3 };
        Tell(part, [.. things.SelectMany(t => new[] { ("mum", $"Can you bring the {t.Name}, please?"), ("jun", $"Yes, I can! Where {(t.Name == "chopsticks" ? "are" : "is")} the {t.Name}?"), ("mum", t.Thanks) })]);
        const float there = 330, here = -440, hand = 165;
        Motion State(string name, Sprite picture) => new()
        {
            Name = name,
            Length = 2,
            Tracks =
            [
                Track.Of("jun", Moves.X, (0, there), (1.7f, here)), Track.Of("thing", Moves.X, (0, there + hand), (1.7f, here + hand)), Track.Of("thing", Moves.Shown, (0, 1), (1.9f, 0)),
                new() { Child = "thing", Moves = Moves.Picture, Keys = [new() { Picture = picture }] },
            ],
        };
        var boy = Group("boy", 0, 0, 0, 0, Friend("jun", here, Pose.Wave, .86f), Later("thing", Pic("🍲", here + hand, 85, 150)), part.zakAnimator = new Animator
        {
            First = "-",
            Motions = [new() { Name = "ZakGo", Length = 2, Tracks = [Track.Of("jun", Moves.X, (0, here), (1.7f, there))] }, .. things.Select(t => State(t.State, t.Picture))],
        });
        Motion Nod(string name, float seconds) => new() { Name = name, Length = seconds, Tracks = [Track.Of("mum", Moves.Turn, (0, 0), (seconds * .25f, -4), (seconds * .7f, 4), (seconds, 0))] };
        var mother = Group("mother", 0, 0, 0, 0, Friend("mum", -770, Pose.Point, .88f), part.motherAnimator = new Animator { First = "-", Motions = [Nod("MotherLong", 1.6f), Nod("MotherShort", .8f)] });
        // On two boards at the wall.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name, -250 + i % 5 * 255, i < 5 ? 385 : 185, 180, 175, new Shape { Color = Color.Clear }, RightMark(175, 170), Pic(t.Picture, 0, 0, 160)).Calls(part.ClickItem, i))];
        part.itemsTableList = [.. things.Select((t, i) => Later(Pic(t.Picture, -150 + i * 108, i % 2 == 0 ? -85 : -45, 140, new Springy())))];
        return On(Place.Kitchen, Scene(part, [Flat("board", 260, 290, 1320, 26, "#A9704A", 13), Flat("board", 260, 90, 1320, 26, "#A9704A", 13), .. part.itemsList, mother, boy, Table(340, Ground, 1130, 220), .. part.itemsTableList.Where((_, i) => i % 2 == 1), .. part.itemsTableList.Where((_, i) => i % 2 == 0), part.wrongSign = WrongSign(140)]));
    }

    public Node V5() => Dialogue(
        ("bear", "I'm hungry! Where is my fork?", "fork"), ("rabbit", "Here you are.", "fork"),
        ("bear", "Thank you! And where is my plate?", "plate"), ("rabbit", "Here you are.", "plate"),
        ("bear", "Thank you! And where is the pie?", "🥧"), ("rabbit", "The pie? Look at your napkin, Bear!", "napkin"),
        ("bear", "Oh! The pie is in my tummy. It was so good!", "😋"));

    public Node V6() => GuessIt(
    [
        new("plate", "plate", "Yes, my cheese is on the plate.", "It's round, and the food is on it. What is it?"), new("glass", "glass", "Yes! Milk for me, please.", "You can drink from it. What is it?"), new("fork", "fork", "Yes! One, two, three, four!", "It has four long fingers, but it has no hand!"),
        new("napkin", "napkin", "Yes! Now my mouth is clean.", "Your mouth is red from the soup. What do you need?"), new("table", "table", "Yes! Four legs, and it can't walk.", "It has four legs, but it can't walk. What is it?"),
    ]);

    public Node V7() => SpellAndTurn(
    [
        new("pie", "🥧", "The pie is hot. Mmm!", "Spell the word pie."), new("ham", "🍖", "Ham for Bear!", "Spell the word ham."),
    ]);

    public Node V8()
    {
        (string Name, Sprite Picture)[] things = [("plate", "plate"), ("fork", "fork"), ("glass", "glass"), ("napkin", "napkin"), ("chopsticks", "🥢"), ("pie", "🥧"), ("ham", "🍖"), ("soup", "🍲"), ("water", "jug"), ("cake", "🍰")];
        string[] numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];
        var part = new C3_L22_V8 { isTutorial = true, problems = [Ask("Look! The plate goes on number one."), .. things.Select((t, i) => Ask($"Put the {t.Name} on number {numbers[i]}."))] };
        part.slotsList = [.. things.Select((t, i) => Group($"place {i + 1}", -500 + i % 5 * 250, i < 5 ? 265 : 55, 190, 190, new Shape { Color = Color.White.Fade(.75f), Radius = 95 }, new InventorySlot { slotIdx = i },
            Named("Number", Text($"{i + 1}", 110, 0, 6, 180, 180, Color.Orange, weight: 800)), Later("right", Pic(t.Picture, 0, 0, 180, new Springy()))))];
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Dragged(t.Picture, i, -790 + i * 3 % 10 * 175.5f, -235, 160))];
        part.itemsList = [.. homes.Select(h => h[0])];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0]);
        return WithCounter(On(Place.LivingRoom, Scene(part, [new DragDropPart(), Panel("cloth", 0, 160, 1330, 470, "#F2647A"), .. part.slotsList, Friend("jun", -810, Pose.Point, .62f, -110), Friend("mum", 810, Pose.Cheer, .6f, -110), .. homes, part.wrongSign = WrongSign(140), part.cursorObj = Finger()])), part);
    }
}
