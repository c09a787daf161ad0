namespace Kestova.Camps;

/// <summary>A farewell party, at which Fox feeds his friends with closed eyes.</summary>
public sealed class C3_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ice cream for everyone!", "🍦");

    public override Place[] Places => [Place.Party, Place.Park, Place.Garden, Place.Beach, Place.Library, Place.Meadow, Place.Playground, Place.Party];

    public override string[] Hosts => ["fox", "pip", "fox", "bear", "owl", "panda", "mei", "pip"];

    static IEnumerable<Node> Guests(float y = Ground) => [Friend("🐶", -225, Pose.Wave, .95f, y), Friend("🐱", 90, Pose.Stand, .95f, y), Friend("rabbit", 400, Pose.Cheer, 1, y), Friend("🐵", 735, Pose.Wave, .95f, y)];

    static Node Food(Sprite picture, float to, float at) => Pic(picture, -640, -80, 150).Comes(at).Moves(to, -60, at + .1f, .8f);

    public Node V1() => Story(
        ([("pip", "Welcome to our party!"), ("fox", "I have food for everyone, and ice cream!")],
            Page(Place.Party, [new Confetti(), Friend("pip", -820, Pose.Cheer), Friend("fox", -540, holds: "🧺"), .. Guests()])),
        ([("fox", "A bone for Dog, and a fish for Cat."), ("fox", "A carrot for Rabbit, and a banana for Monkey.")],
            Page(Place.Party, [Friend("fox", -700, holds: "🧺"), .. Guests(), Food("🦴", -225, .4f), Food("🐟", 90, 1.8f), Food("🥕", 400, 3.4f), Food("🍌", 735, 5)])),
        ([("pip", "That's easy, Fox! Can you do it with closed eyes?"), ("fox", "Yes, I can! Watch me!")],
            Page(Place.Party, [Friend("pip", -820, Pose.Point), .. Guests(), Friend("fox", -540, Pose.Stand).Does(Pose.Eyes, 2.6f)])),
        ([("fox", "Here you are, Cat! Here you are, Dog!"), ("🐱", "A banana? Meow! How funny!")],
            Page(Place.Party, [Friend("fox", -700, Pose.Eyes), Friend("🐶", -225, Pose.Think, .95f), Friend("🐱", 90, Pose.Think, .95f), Friend("rabbit", 400, Pose.Cheer), Friend("🐵", 735, Pose.Cheer, .95f), Food("🍌", 90, .4f), Food("🐟", -225, 1.8f)])),
        ([("rabbit", "And I have a bone! Can I lick it?"), ("pip", "Enough, Fox! Open your eyes!")],
            Page(Place.Party, [Friend("pip", -820, Pose.Cheer), Friend("fox", -540, Pose.Eyes).Does(Pose.Think, 3.6f), Friend("🐶", -225, holds: "🐟", size: .95f), Friend("🐱", 90, holds: "🍌", size: .95f), Friend("rabbit", 400, holds: "🦴"), Friend("🐵", 735, holds: "🥕", size: .95f)])),
        ([("fox", "Oh! Sorry! But there is ice cream for everyone!"), ("pip", "We can all lick it together. Hurray!")],
            Page(Place.Party, [new Confetti(), Friend("pip", -820, holds: "🍦"), Friend("fox", -540, holds: "🍦"), Friend("🐶", -225, holds: "🍦", size: .95f), Friend("🐱", 90, holds: "🍦", size: .95f), Friend("rabbit", 400, holds: "🍦"), Friend("🐵", 735, holds: "🍦", size: .95f)])));

    // What the friends can do at the end of the camp.
    public Node V2()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("bike", "🚲", "I can ride a bike!", "You can ride it. What is it?"), ("swim", "🏊🏻", "I can swim!", "Splash! He is in the water. Who is it?"), ("book", "📖", "And I can read!", "You can read it. What is it?"), ("kite", "🪁", "My kite can fly.", "It can fly, and you hold it. What is it?"),
            ("drum", "🥁", "I can play the drum. Boom!", "Boom, boom! What is it?"), ("tree", "🌳", "I can climb a tree.", "It's tall and green. You can climb it."), ("ball", "⚽", "I can kick a ball.", "You can kick it. What is it?"), ("ice cream", "🍦", "And we can all lick ice cream!", "It's cold, and you lick it. Yum!"),
        ];
        int[] asked = [6, 3, 0, 7, 2, 4, 1, 5];
        var part = new C3_L24_V2();
        part.problems = [.. things.Select(t => Ask(t.Told)), .. asked.Select(i => Ask(things[i].Asked, things[i].Name))];
        part.introObj = new Node("told") { With = { things.Select((t, i) => Group(t.Name, 0, 0, World.Width, World.Height, Pill("light", 150, 60, 640, 640, Balloons.Colours[i % 6].Lighter(.55f)), Big(t.Picture, 150, 60, 450), Friend(i % 2 == 0 ? "fox" : "rabbit", 720, Pose.Cheer))) } }.Fill();
        foreach (var page in part.introObj.Children.Skip(1)) page.Hide();
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        part.cardTransList = [.. things.Select((t, i) => CardNode(t.Name, 300, 300, -310 + i % 4 * 335, i < 4 ? 250 : -85))];
        part.quizObj = Later(new Node("asked") { With = { part.cardTransList } }.Fill());
        return On(Place.Park, Scene(part, part.introObj, part.quizObj, Host(Pose.Wave)));
    }

    public Node V3()
    {
        var part = new C3_L24_V3();
        (string Who, Sprite Food)[] friends = [("🐱", "🐟"), ("🐶", "🦴"), ("🐵", "🍌"), ("rabbit", "🥕")];
        Tell(part,
            "Dog is hungry. Give him the bone.", "Meow! Cat wants the fish.", "Give Rabbit the carrot.", "And the banana is for Monkey.", "Who can lick? Give Rabbit the ice cream!",
            "Now it's funny! Give Monkey the carrot.", "Dog can lick, too. Give him the ice cream.", "Give Cat the banana.", "The fish is for Dog. Woof?", "And Rabbit gets the bone! Ha, ha!");
        static Node Meal(Sprite food, Sprite face) => Later(Group("meal", 0, 0, 340, 420, Pic(food, 0, -60, 200, new Springy()), Pic(face, 130, 150, 120)));
        part.slotItems = [.. friends.Select((f, i) => Group($"for {f.Who}", -600 + i * 400, 60, 340, 470, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
            Meal(f.Food, "😋"), Meal("🍌", "🤪"), WrongSign(200)))];
        // The ice cream and a tongue: the first is Rabbit's, the second Dog's.
        part.lickItems = [.. new[] { 3, 1 }.Select(i => Later(Group("lick", -600 + i * 400, 60, 340, 420, Pic("🍦", -20, -60, 220, new Springy()), Pic("👅", 60, -20, 100))))];
        Sprite[] food = ["🍦", "🐟", "🥕", "🍌", "🦴"];
        return On(Place.Garden, Scene(part, [new DragDropPart(), .. friends.Select((f, i) => Friend(f.Who, -600 + i * 400, Pose.Stand, .82f, -200)), .. part.slotItems, .. part.lickItems,
            Flat("table", 0, -245, 1360, 230, "#E0A878"), .. food.Select((f, i) => DropQuiz.Dragged(f, i, -500 + (i * 2 + 1) % 5 * 250, -240, 190))]));
    }

    public Node V4() => Dialogue(
        ("bear", "Where is my ice cream?", "🍦"), ("mouse", "It's in your hand, Bear.", "🐻"),
        ("bear", "No, that's only a cone. It's empty!", "😢"), ("mouse", "It's so hot today! Look at your shoes.", "☀️"),
        ("bear", "Oh no! My ice cream is on my shoe!", "👟"), ("mouse", "Can I have it? I'm small, and one drop is enough!", "🐭"),
        ("bear", "Ha, ha! Let's buy a new one and lick it together.", "💛"));

    public Node V5()
    {
        (string Word, Sprite Picture, string Line)[] shown = [("cat", "🐱", "c, a, t. Cat!"), ("red", "🟥", "r, e, d. Red!")];
        (string Word, Sprite Picture, string Line)[] asked = [("fox", "🦊", "Now you! Build the word fox."), ("van", "🚐", "Build the word van."), ("sun", "☀️", "Build the word sun."), ("pig", "🐷", "And the last word: pig!")];
        var part = new C3_L24_V5 { introCount = shown.Length };
        static string Letters(string word) => string.Join(',', word.ToCharArray());
        part.problems = [.. shown.Select(w =>
        {
            var question = Ask(w.Line, Letters(w.Word));
            question._extraQuestion = "0.6";
            return question;
        }), .. asked.Select(w => Ask(w.Line, Letters(w.Word)))];
        // The picture, and so many letters of its word.
        static Node Frame(string word, Sprite picture, int letters) => Group($"{word} {letters}", 190, 235, 1400, 380,
            Panel("picture", -440, 0, 380, 370, Color.White, Pic(picture, 0, 0, letters == word.Length ? 340 : 260)),
            Group("word", 210, 0, 800, 300, word.Select((letter, i) => Panel($"place {i + 1}", -250 + i * 250, 0, 225, 270, i < letters ? Color.Yellow : "#E6F1FF", Text(i < letters ? $"{letter}" : " ", 170, 0, 8, 215, 260, weight: 800)))));
        part.introItems = [.. shown.Select(w => Group(w.Word, 0, 0, World.Width, World.Height, Enumerable.Range(0, w.Word.Length + 1).Select(i => i == 0 ? Frame(w.Word, w.Picture, i) : Later(Frame(w.Word, w.Picture, i)))))];
        foreach (var word in part.introItems[1..]) word.Hide();
        part.introPanel = new Node("shown") { With = { part.introItems } }.Fill();
        part.quizPanel = Later(new Node("asked") { With = { asked.SelectMany(w => Enumerable.Range(0, w.Word.Length).Select(i => Frame(w.Word, w.Picture, i))).Append(Frame(asked[^1].Word, asked[^1].Picture, asked[^1].Word.Length)) } }.Fill());
        char[] letters = [.. shown.Concat(asked).SelectMany(w => w.Word).Distinct().Order()];
        part.letterList = [.. letters.Select(l => new Card { _identifier = $"{l}" })];
        const float size = 165;
        part.letterTransList = [.. letters.Select((l, i) =>
        {
            var row = (letters.Length + 1) / 2;
            var card = CardNode($"{l}", 150, size, 190 + (i % row - (row - 1) / 2f) * 176, i < row ? -65 : -245);
            card["face"]["text"].Get<Label>()!.FontSize = 100;
            return card;
        })];
        return On(Place.Library, Scene(part, [part.introPanel, part.quizPanel, .. part.letterTransList, Host()]));
    }

    // A picnic in the meadow.
    public Node V6()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("cloth", "napkin", "We need a napkin for everyone.", "First the napkin."), ("cake", "🎂", "Here is a cake with strawberries.", "Now the cake. Where does it go?"), ("juice", "🧃", "The juice is cold.", "I'm thirsty! Bring the juice."), ("ice cream", "🍨", "And this is the best: ice cream!", "Quick, the ice cream! The sun is hot!"), ("guitar", "🎸", "With my guitar we can sing together.", "And now the guitar. Let's sing!"),
        ];
        var part = new C3_L24_V6 { intersectionNo = things.Length + 1 };
        Tell(part, ["Come to our party in the park!", .. things.Select(t => t.Told), .. things.Select(t => t.Asked)]);
        var opening = Group("opening", 0, 0, World.Width, World.Height, Group("van", -1400, -90, 620, 620, Pic("🚐", 0, 0, 620)), Friend("pip", 560, Pose.Wave), new Animator
        {
            Enabled = false,
            Motions = [new() { Name = "arrive", Length = 2.5f, Tracks = [Track.Of("van", Moves.X, (0, -1400), (2.4f, -250))] }],
        });
        part.introPanel = new Node("told") { With = { opening, things.Select((t, i) => Later(Group(t.Name, 0, 0, World.Width, World.Height, Big(t.Picture, 80, 40, 540), Friend("panda", -640, Pose.Point), Friend(i % 2 == 0 ? "pip" : "fox", 720, Pose.Cheer)))) } }.Fill();
        part.slotItems = [.. things.Select((t, i) => Group($"place of {t.Name}", -480 + i * 240, 90 + i % 2 * 90, 215, 215, new Shape { Color = Color.White.Fade(.5f), Radius = 107 }, new InventorySlot { slotIdx = i }, ShadowOf(t.Picture, 160), Later("right", Pic(t.Picture, 0, 0, 210, new Springy()))))];
        part.quizPanel = Later(new Node("party")
        {
            With =
            {
                Panel("cloth", 0, 135, 1330, 420, "#F2647A"), part.slotItems, Friend("panda", -810, Pose.Cheer, .7f, -120), Friend("fox", 810, Pose.Cheer, .7f, -120),
                things.Select((t, i) => DropQuiz.Dragged(t.Picture, i, -480 + (i * 3 + 1) % 5 * 240, -235, 195)),
            },
        }.Fill());
        return On(Place.Meadow, Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, part.wrongSign = WrongSign(150)));
    }

    public Node V7()
    {
        (string Line, Sprite Picture)[] told = [("We are all on the playground. Let's play a game!", "🎲"), ("I say something, and you say yes or no.", "👍"), ("Look well, and listen well!", "👂")];
        (string Line, Node Picture, bool IsSo, string Truth)[] asked =
        [
            ("Fox can ride a bike.", Bike.Ridden("fox", 0, -50, 380), true, "Fox can ride a bike."), ("The bird is under the tree.", Group("", 0, 0, 0, 0, Pic("🌳", 0, -10, 400), Pic("🐦", 10, 120, 130)), false, "The bird is in the tree."), ("This is a yacht.", Pic("🛥️", 0, 0, 380), true, "It's a yacht on the sea."),
            ("A panda can fly.", Pic("🐼", 0, 0, 360), false, "A panda can't fly, but it can eat all day."), ("This is the letter X.", Text("X", 330, 0, 10, 400, 400, Color.Orange, weight: 800), true, "X, as in fox."), ("The elephant is small.", Group("", 0, 0, 0, 0, Pic("🐘", -50, 30, 370), Pic("🐁", 180, -130, 110)), false, "The elephant is big. The mouse is small."),
            ("I can see three coins.", Group("", 0, 0, 0, 0, SideBySide(3, 165).Select(x => Pic("🪙", x, 0, 150))), true, "One, two, three coins."), ("Listen! It's a drum.", Pic("📻", 0, -20, 330), true, "Boom, boom! It's a drum."), ("We can lick ice cream.", Pic("🍦", 0, 0, 390), true, "Lick it quickly! The sun is hot."),
        ];
        var part = new C3_L24_V7 { intersectionNo = told.Length, rightAnswersList = [.. asked.Select(a => a.IsSo ? 0 : 1)] };
        part.problems = [.. told.Select(t => Ask(t.Line)), .. asked.Select(a =>
        {
            var (yes, no) = a.IsSo ? ($"Yes! {a.Truth}", $"Look again! {a.Truth}") : ($"Look again! {a.Truth}", $"You are right! {a.Truth}");
            var question = Ask(a.Line, "", no);
            (question._extraQuestion, question._extraAudio) = (yes, Spoken(yes));
            return question;
        })];
        part.itemsIntroList = [.. told.Select((t, i) => Group("thing", 150, 60, 600, 600, Big(t.Picture, 0, 0, 500)))];
        foreach (var item in part.itemsIntroList[1..]) item.Hide();
        part.introPanel = new Node("told") { With = { part.itemsIntroList, Friend("jun", 740, Pose.Cheer) } }.Fill();
        part.itemsList = [.. asked.Select((a, i) => Panel("picture", 195, 165, 640, 500, Color.White, new Springy(), a.Picture))];
        foreach (var item in part.itemsList[1..]) item.Hide();
        Node Answer(string word, Sprite picture, float x, Color colour, int index) => TextButton(word, word, x, -215, 420, 160, colour, picture: picture)
            .Add(Later(Group("right", 0, 0, 450, 190, new Shape { Color = Color.Clear, Radius = 95, Border = 14, BorderColor = Color.White, Touchable = false }))).Parent!.Calls(part.ClickYesNoBtn, index);
        part.btnTransList = [Answer("Yes", "👍", -50, Color.Green, 0), Answer("No", "👎", 440, Color.Red, 1)];
        Node Note(Sprite picture, float x) => Later(Figure(picture, x, 330, 150).Turns(14, .3f, .4f).Turns(-14, 1, .5f).Turns(10, 1.8f, .5f));
        (part.soundAni_0, part.soundAni_1) = (Note("🎵", -60).Sounds("fx:drumroll", 2), Note("🎶", 450));
        part.quizPanel = Later(new Node("asked") { With = { part.itemsList, part.btnTransList, part.soundAni_0, part.soundAni_1 } }.Fill());
        return On(Place.Playground, Scene(part, part.introPanel, part.quizPanel, Host(Pose.Wave), part.wrongSign = WrongSign(150)));
    }

    // Everybody gets something before they say goodbye. Milk and juice are both good for somebody who is thirsty.
    public Node V8()
    {
        (string Line, Sprite Who, Sprite Food)[] guests =
        [
            ("Woof, woof! Give Dog the bone.", "🐶", "🦴"), ("Meow! Cat wants the fish.", "🐱", "🐟"), ("Who gets the carrot? It's Rabbit!", "🐰", "🥕"), ("Jun wants the milk.", "👦🏻", "🥛"), ("Give Monkey the banana.", "🐵", "🍌"),
            ("The bamboo is for Panda.", "🐼", "🎋"), ("Bear loves honey. Give it to him!", "🐻", "🍯"), ("Squeak! Mouse wants the cheese.", "🐭", "🧀"), ("Mei is thirsty. She wants to drink something.", "👧🏻", "🧃"), ("And Fox wants to lick his ice cream!", "🦊", "🍦"),
        ];
        var part = new C3_L24_V8 { problems = [.. guests.Select(g => Ask(g.Line))] };
        static float X(int i) => -600 + i % 5 * 300;
        static float Y(int i) => i < 5 ? 280 : 40;
        part.slotsList = [.. guests.Select((g, i) => Group($"place of {g.Who.Name}", X(i), Y(i), 220, 220, new Shape { Color = Color.White.Fade(.7f), Radius = 110 }, new InventorySlot { slotIdx = i }, Pic(g.Who, 0, 0, 185)))];
        part.itemsList = [.. guests.Select((g, i) => Later(Pic(g.Food, X(i) + 85, Y(i) - 65, 125, new Springy())))];
        Node[] homes = [.. guests.Select((g, i) => DropQuiz.Dragged(g.Food, i, -790 + i * 3 % 10 * 175.5f, -235, 160))];
        return WithCounter(On(Place.Party, Scene(part, [new DragDropPart(), .. part.slotsList, .. part.itemsList, Friend("pip", 850, Pose.Cheer, .6f, -110), .. homes, part.wrongSign = WrongSign(140)])), part);
    }
}
