namespace Kestova.Camps;

/// <summary>Grandma makes dumplings, and Fox counts the hours from breakfast to lunch to dinner.</summary>
public sealed class C2_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Breakfast, lunch, dinner", "🥢");

    public override Place[] Places => [Place.Kitchen, Place.Hills, Place.LivingRoom, Place.Kitchen, Place.Restaurant, Place.Garden, Place.Bedroom, Place.Kitchen];

    public override string[] Hosts => ["grandma", "mei", "mum", "fox"];

    static readonly (string Name, Sprite Picture)[] words = [("breakfast", "🍳"), ("lunch", "🍱"), ("dinner", "🍽️"), ("dumpling", "🥟"), ("bowl", "🥣"), ("chopsticks", "🥢")];

    static Node AtTheTable(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, [Table(60, Ground, 700, 230), .. with]);

    public Node V1() => Story(
        ([("grandma", "Good morning, Fox! I make dumplings for dinner."), ("fox", "Dumplings! I love dumplings! Is it dinner time?")],
            AtTheTable(Clock(8, 0, -190, 290, 300), Friend("grandma", 620, Pose.Hold, holds: "🥟"), Friend("fox", -600, Pose.Stand).Does(Pose.Cheer, 3.4f), Pic("🥟", -40, -60, 130), Pic("🥟", 110, -60, 130), Pic("🥟", 260, -60, 130))),
        ([("grandma", "No, Fox. It's breakfast time! Here is an egg."), ("fox", "Thank you. I have an egg for breakfast.")],
            AtTheTable(Clock(8, 0, -190, 290, 300), Friend("grandma", 620, Pose.Point), Big("🍳", 60, 0, 230), Friend("fox", -600, Pose.Hold, holds: "🍴").Does(Pose.Cheer, 4.5f))),
        ([("fox", "Is it dinner time now?"), ("grandma", "No! It's lunch time. Here is some rice.")],
            AtTheTable(Clock(12, 0, -190, 290, 300), Friend("grandma", 620, Pose.Stand).Gets("🍚", 2.2f), Big("🍱", 60, 0, 250).Comes(2.2f), Friend("fox", -600, Pose.Think))),
        ([("fox", "One, two, three, four … It's four o'clock. I'm so hungry!")],
            Page(Place.Garden, Clock(4, 0, 330, 130, 480), Friend("fox", -330, Pose.Sit, 1.15f), Big("🥟", -640, 300, 170).Comes(2.6f), Big("💭", -500, 180, 120).Comes(2.4f))),
        ([("grandma", "Fox! Take your bowl and your chopsticks. It's dinner time!"), ("fox", "Hooray! Dinner time!")],
            AtTheTable(Clock(6, 0, -190, 290, 300), Friend("grandma", 620, Pose.Cheer), Pic("🥟", -120, -60, 150), Pic("🥟", 20, -60, 150), Pic("🥟", 160, -60, 150), Pic("🥟", -50, 30, 150), Pic("🥟", 90, 30, 150), Friend("fox", -1150).Moves(-600, Ground, 3, 1).Gets("🥢", 4.2f))),
        ([("grandma", "Do you want a dumpling, Fox? Fox?"), ("mei", "Sh! Fox sleeps!")],
            Page(Place.Kitchen, Friend("grandma", 640, Pose.Think), Friend("mei", 330, Pose.Mouth), Friend("fox", -350, Pose.Sleep, 1.1f, -350), Big("💤", -100, 150, 190), Pic("🥟", -660, -300, 130))));

    public Node V2()
    {
        const float height = 340;
        var part = new C2_L16_V2();
        Tell(part, ("mei", "Good morning! I have an egg for breakfast."), ("mei", "It's lunch time! I have rice and fish for lunch."), ("mei", "It's dinner time! I have dumplings for dinner."),
            ("jun", "A new day! I have bread and milk for breakfast."), ("jun", "Lunch time! I have noodles for lunch."), ("jun", "And soup for dinner. Good night!"));
        Node Meal(string who, params Sprite[] food) => Group("page", 0, 0, World.Width, World.Height,
            Group("hill", 0, -640, 3000, 900, new Shape { Oval = true, Color = "#8FD468", Bottom = "#5FB551" }),
            Friend(who, -430, Pose.Cheer, 1.1f), Table(190, Ground, 620, 240, "#FF9FB0"), Group("food", 190, 0, 0, 0, food.Zip(SideBySide(food.Length, 270), (f, x) => Big(f, x, -8, 260))));
        Node Spot(string name, float x, float y) => Group(name, x, y, 0, 0);
        part.back = new Shape { Color = new(96, 210, 254) };
        (part.morning, part.lunch, part.dinner) = (Spot("morning", -760, 60), Spot("lunch", 0, height), Spot("dinner", 700, 70));
        part.sunObj = Big("🌞", -760, 60, 250);
        Node[] pages = [Meal("mei", "🍳"), Meal("mei", "🍚", "🐟"), Meal("mei", "🥟", "🥟"), Meal("jun", "🍞", "🥛"), Meal("jun", "🍜"), Meal("jun", "🍲")];
        return Scene(part, [part.back, .. pages,
            Group("sky", 0, 0, 0, 0, part.morning, part.lunch, part.dinner, part.sunObj)]);
    }

    public Node V3()
    {
        (string Name, Sprite Picture)[] dishes = [("milk", "🥛"), ("soup", "🍲"), ("egg", "🥚"), ("tea", "🍵"), ("bread", "🍞"), ("rice", "🍚"), ("noodles", "🍜"), ("dumplings", "🥟")];
        (string Who, string First, string Second, string Line)[] guests =
        [
            ("mei", "bread", "milk", "I'm Mei. For breakfast I have bread, and then milk."),
            ("jun", "noodles", "egg", "I'm Jun. For lunch I have noodles, and then an egg."),
            ("grandpa", "soup", "rice", "I'm Grandpa. For lunch I have soup, and then rice."),
            ("grandma", "dumplings", "tea", "I'm Grandma. For dinner I have dumplings, and then tea."),
        ];
        Sprite Look(string dish) => dishes.First(d => d.Name == dish).Picture;
        Node Dish(string name, float x) => Later(name, Pic(Look(name), x, -105, 165, new PopUp()));
        var part = new C2_L16_V3 { isTutorial = true, dragMode = ITemDragDropMode.SlotMultiItem };
        var scene = DragThem(part, [.. dishes.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })],
            [.. guests.Select(g => Group(g.Who, 0, 0, 410, 430,
            [
                new Shape { Color = Color.Clear }, Friend(g.Who, 0, size: .66f / Role.Of(g.Who).Size, y: -190), Panel("leg", -150, -330, 40, 320, "#A9704A"), Panel("leg", 150, -330, 40, 320, "#A9704A"), Panel("table", 0, -160, 410, 130, "#C98E5C"),
                Dish(g.First, -90), Dish(g.Second, 90), .. g.Who == "mei" ? [Dish("egg", -90), Dish("rice", 90)] : Array.Empty<Node>(),
            ]))]);
        part.problems = [Ask("Look! Mei has an egg, and then rice.", "egg,mei,rice,mei"), .. guests.Select(g => g.Who.Asks(g.Line, $"{g.First},{g.Who},{g.Second},{g.Who}"))];
        Node Card(string name) => part.dragItemList.First(c => c.Name == name);
        (part.firstObj, part.thirdObj, part.secondObj, part.forthObj) = (Card("egg"), Card("rice"), part.slotItemList[0], part.slotItemList[0]);
        part.cursorObj = scene.Add(Finger());
        return scene;
    }

    public Node V4()
    {
        var part = new C2_L16_V4();
        Tell(part, ("mum", "We make dumplings. Wash your hands!"), ("mum", "Put the meat and the herbs into the bowl."), ("mei", "I take a spoon, and I close the dumpling."), ("mei", "One, two, three dumplings! Look, Mum!"), ("mum", "Now they swim in the hot water."), ("mei", "Chopsticks, please! It's dinner time!"));
        static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);
        (string Singer, string Line, Sprite Left, Sprite Right)[] song =
        [
            ("mei", "Breakfast, breakfast! One warm egg.", "🍳", "🌅"), ("mum", "Lunch time, lunch time! Rice for me.", "🍱", "☀️"),
            ("mei", "Dinner, dinner! Chopsticks, please!", "🥢", "🌙"), ("mum", "Dumplings, dumplings! One, two, three!", "🥟", "🥣"),
        ];
        var sheet = new SongSheet("mei,mum", "lantern", [.. song.Select(s => s.Line)], hasEcho: false, isShort: true);
        (part.song, part.songaudio) = (sheet.Music, [.. sheet.Lines.Select(l => l.Voice)]);
        part.song_txt = [.. song.Select(s => s.Line)];
        part.songtrans = new Node("song") { With = { song.Select((line, i) => Later(new Node($"line {i + 1}")
        {
            With =
            {
                new Backdrop(Place.Party), sheet.Dance,
                Friend("mei", -300, i % 2 == 0 ? Pose.Cheer : Pose.Wave, 1.1f), Friend("mum", 300, i % 2 == 0 ? Pose.Wave : Pose.Cheer),
                Figure(line.Left, -730, 60, 290), Figure(line.Right, 730, 60, 290), Figure(line.Left, 0, 300, 240),
            },
        }.Fill())) } }.Fill();
        return Scene(part,
            Kitchen(Friend("mum", -420, Pose.Point), Friend("mei", 300, Pose.Hold, 1.1f, holds: "🧼"), Big("🫧", 560, 230, 170).Moves(640, 400, .5f, 4), Big("🫧", 120, 260, 130).Moves(60, 420, 1, 4)),
            Kitchen(Friend("mum", -520, Pose.Hold, holds: "🌿"), Big("🥣", 160, -70, 480), Pic("🥩", 60, 420, 170).Moves(90, 60, .8f, .7f).Leaves(1.6f), Pic("🌿", 300, 420, 150).Moves(220, 60, 2, .7f).Leaves(2.8f)),
            Kitchen(Friend("mei", -420, Pose.Hold, 1.2f, holds: "🥄"), Big("🥟", 280, 30, 480).Comes(2)),
            Kitchen(Friend("mei", -560, Pose.Cheer, 1.1f), Big("🥟", -130, 0, 270).Comes(.4f), Big("🥟", 180, 0, 270).Comes(1), Big("🥟", 490, 0, 270).Comes(1.6f), Friend("mum", 800, Pose.Cheer, .85f)),
            Kitchen(Friend("mum", -560, Pose.Point), Pic("🥟", 20, 420, 150).Moves(40, 100, .6f, .7f).Leaves(1.4f).Sounds("fx:splash", 1.2f), Pic("🥟", 230, 420, 150).Moves(210, 100, 1.6f, .7f).Leaves(2.4f).Sounds("fx:splash", 2.2f), Big("pot", 130, -90, 520), Big("💨", 130, 290, 190).Comes(2.6f)),
            Kitchen(Table(0, Ground, 760, 230), Pic("🥟", -170, -60, 170), Pic("🥟", 0, -60, 170), Pic("🥟", 170, -60, 170), Friend("mei", -640, Pose.Hold, 1.1f, holds: "🥢"), Friend("mum", 650, Pose.Hold, holds: "🥣")),
            part.songtrans);
    }

    // Written names lie on the table like place cards.
    public Node V5()
    {
        (string Name, Sprite Picture)[] food = [("dumpling", "🥟"), ("rice", "🍚"), ("egg", "🥚"), ("soup", "🍲"), ("bowl", "🥣"), ("chopsticks", "🥢")];
        var part = new C2_L16_V5 { dragMode = ITemDragDropMode.SlotMultiItem, problems = [.. new[] { 2, 0, 5, 1, 4, 3 }.Select(i => Ask(food[i].Name == "chopsticks" ? $"Find the word {Marked("chopsticks")}. Put them there." : $"Find the word {Marked(food[i].Name)}. Put it there.", $"{food[i].Name},{food[i].Name}"))] };
        int[] seats = [4, 2, 0, 5, 3, 1];
        Node[] places = [.. seats.Select((f, i) => Group($"place of {food[f].Name}", -590 + i % 3 * 590, i < 3 ? 265 : 30, 500, 205,
            Text(food[f].Name, 92, 0, 0, 480, 190, weight: 800),
            Group(food[f].Name, 0, 0, 500, 205, new Shape { Color = Color.Clear, Radius = 50, Border = 10, BorderColor = "#FF9FB0" }, Later("right1", Pic(food[f].Picture, 0, 0, 190, new PopUp())))))];
        PlacesFor(part, [.. places.Select(p => p[1])]);
        return Scene(part, [new Backdrop(Place.Restaurant), Panel("table", 0, 147, 1840, 520, "#FFF6F8"), .. places, CardsToDrag(part, food, 195, i => new(-675 + i * 270, -245))]);
    }

    public Node V6() => YourAnswer(("Yes, I do!", "😋"), ("A little.", "🙂"), ("No, I don't.", "🙅"),
        ("Do you like dumplings?", "🥟", "Me, too! Grandma makes the best.", "Take a small one.", "Good! Then I have two."),
        ("Do you like eggs for breakfast?", "🍳", "An egg makes you strong!", "Then have half an egg.", "Have some bread and milk."),
        ("Do you like soup for lunch?", "🍲", "Here is your bowl.", "Here is a small bowl.", "That's all right. Have some rice!"),
        ("Do you like fish for dinner?", "🐟", "The cat likes fish, too!", "Give the rest to the cat.", "The cat says thank you!"));

    public Node V7()
    {
        (string Answer, Sprite Seen, string Line, string Reply)[] day =
        [
            ("breakfast", "🌅", "Good morning! The sun comes up. It's time for …", "Yes! It's breakfast time."),
            ("lunch", "🏫", "It's twelve o'clock, and school is out. It's time for …", "Yes! It's lunch time."),
            ("dumpling", "👵🏻", "Grandma is in the kitchen. She makes a …", "Yes! Grandma makes a dumpling."),
            ("dinner", "🌙", "The moon is in the sky. It's time for …", "Yes! It's dinner time."),
            ("chopsticks", "🍜", "We have noodles! I eat them with …", "Yes! I eat with chopsticks."),
            ("bowl", "🐈", "The cat is hungry, too. Where is her …", "Yes! The cat has a bowl."),
        ];
        var view = new Picture(day[0].Seen) { Touchable = false };
        var part = new C2_L16_V7
        {
            img = view, sprites = [.. day.Select(d => d.Seen), "😴"],
            cards = [.. words.Select(w => new Card { _identifier = w.Name, _sprite = w.Picture, _rightdescription = day.First(d => d.Answer == w.Name).Reply, _rightaudio = Spoken(day.First(d => d.Answer == w.Name).Reply) })],
            cardTransList = [.. words.Select((w, i) => CardNode(w.Name, 255, 255, i % 2 == 0 ? 380 : 680, 330 - i / 2 * 285))],
            problems = [.. day.Select(d => Ask(d.Line, d.Answer))],
        };
        return Scene(part, [new Backdrop(Place.Bedroom), Panel("frame", -90, 90, 560, 620, "#FFC93C", Panel("picture", 0, 0, 490, 550, "#CDEBFF", new Node("seen") { Size = new(400, 400), With = { view } })), Host(), .. part.cardTransList]);
    }

    public Node V8() => ClosingCards(words,
        ("Good morning! It's time for …", "breakfast"),
        ("Grandma makes it with meat and herbs. What is it?", "dumpling"),
        ("My soup is in a …", "bowl"),
        ("It's twelve o'clock. It's time for …", "lunch"),
        ("Find the chopsticks.", "chopsticks"),
        ("It's dark, and I'm hungry. It's time for …", "dinner"),
        ("I have an egg and milk when I get up. It's my …", "breakfast"),
        ("Two long sticks! I eat noodles with them.", "chopsticks"),
        ("Fox waits all day for dinner. He wants a …", "dumpling"),
        ("I have rice in my box at school. It's my …", "lunch"));
}
