namespace Kestova.Camps;

/// <summary>Fox feeds the animals, and nobody eats.</summary>
public sealed class C3_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Feeding time", "🎋");

    public override Place[] Places => [Place.Zoo, Place.Forest, Place.Zoo, Place.Zoo, Place.Jungle, Place.Garden, Place.Meadow, Place.Zoo];

    public override string[] Hosts => ["fox", "panda", "mei", "fox", "pip", "bear", "rabbit", "fox"];

    const string bamboo = "bamboo #4FB35C", grass = "high-grass #6CC24A";

    static readonly Word[] words =
    [
        new("panda", "🐼", "The panda can eat all day.", "Who is black and white?"),
        new("bamboo", bamboo, "The panda likes bamboo.", "What can the panda eat?"),
        new("grass", grass, "The horse can eat grass.", "It's green, and the horse can eat it."),
        new("meat", "🥩", "The lion can eat meat.", "What can the lion eat?"),
        new("honey", "🍯", "Bear can eat a lot of honey!", "It's sweet, and it's from the bees."),
        new("bone", "🦴", "The dog has a bone.", "What does the dog want?"),
    ];

    static Node Plate(Sprite food, float x) => Group("plate", x, -285, 270, 190, new PopUp(),
        new Node("dish") { Position = new(0, -35), Size = new(270, 100), With = { new Shape { Oval = true, Color = Color.White, Border = 10, BorderColor = "#BFE0FF" } } }, Pic(food, 0, 25, 150));

    // Each one comes and stays.
    // Five animals look out of it.
    static Node Stable(float y) => Group("stable", 190, y, 1500, 330,
        [Flat("wall", 0, -20, 1480, 400, "#D0705A", 20), Flat("roof", 0, 195, 1560, 60, "#8F3F2E", 20), .. SideBySide(5, 295).Select(x => Flat("window", x, 0, 272, 290, "#FFE7BE", 40))]);

    public Node V1()
    {
        var part = new C3_L16_V1();
        (string Who, Sprite Wrong, Sprite Right)[] guests = [("🦁", grass, "🥩"), ("panda", "🥩", bamboo), ("bear", "🦴", "🍯"), ("🐶", "🍯", "🦴")];
        static float At(int i) => -330 + i * 350;
        (string Voice, string[] Lines)[] told =
        [
            ("fox", ["It's feeding time!", "I can feed the animals today!"]),
            ("fox", ["Here comes Lion.", "Here you are, Lion! Grass!"]),
            ("fox", ["Here comes Panda.", "Meat for you, Panda!"]),
            ("fox", ["Hello, Bear!", "Here is your bone."]),
            ("fox", ["And Dog!", "You can have the honey."]),
            ("fox", ["Why is nobody eating?", "Are you not hungry?"]),
            ("mei", ["Fox! The lion can't eat grass!", "Where is the meat?"]),
            ("fox", ["Oh! Now I can see it!", "Meat, bamboo, honey and a bone!"]),
            ("panda", ["Thank you, Fox! Yum, yum!", "Now I can eat all day!"]),
        ];
        part.contentList = [.. told.Select(t => string.Join(' ', t.Lines))];
        part.clipList = [.. told.Select(t => Spoken(string.Join(' ', t.Lines), t.Voice))];
        part.phrases = [.. told.Select((t, i) => Paced(i, t.Lines))];
        static Node Layer(params IEnumerable<IPiece?> with) => Later(new Node("layer") { With = { with } }.Fill());
        part.itemsList =
        [
            Layer(Clock(12, 0, 195, 385, 260), Friend("fox", -1150, holds: "🪣").Walks(-760).Does(Pose.Cheer, 2.4f)),
            .. guests.Select((g, i) => Layer(Friend(g.Who, 1250, size: .8f).Walks(At(i)), Plate(g.Wrong, At(i)).Comes(2.6f))),
            Layer(guests.Select((_, i) => Big("❓", At(i), 250, 170).Comes(.4f + i * .4f).Leaves(5))),
            Layer(Friend("mei", 1300, size: .85f, y: Kit.Ground + 110).Moves(545, Kit.Ground + 110, 0, 1.2f).Does(Pose.Point, 1.2f).Leaves(7)),
            Layer(guests.Select((g, i) => Plate(g.Right, At(i)).Comes(1 + i * .7f).Sounds("fx:pop", 1 + i * .7f))),
            Layer([new Confetti(), .. guests.Select((_, i) => Big("😋", At(i), 270, 150).Comes(.5f + i * .3f))]),
        ];
        part.itemsList[0].Show();
        // Mei stands behind the animals.
        return On(Place.Zoo, Scene(part, part.itemsList.OrderBy(layer => layer != part.itemsList[6])));
    }

    public Node V2() => InGroups(words);

    public Node V3()
    {
        (string Animal, Sprite Picture, string Food, Sprite Eats, string Line, string Ask)[] pairs =
        [
            ("panda", "🐼", "bamboo", bamboo, "The panda can eat bamboo all day.", "Panda is hungry. What can he eat?"),
            ("lion", "🦁", "meat", "🥩", "The lion is strong. He can eat meat.", "Roar! What can the lion eat?"),
            ("bear", "🐻", "honey", "🍯", "The bear is happy. He has honey.", "What is sweet and good for Bear?"),
            ("dog", "🐶", "bone", "🦴", "Woof! The dog has a big bone.", "Woof, woof! What does the dog want?"),
            ("horse", "🐴", "grass", grass, "The horse can eat the green grass.", "What can the horse eat?"),
        ];
        // Below them the food lies in another order.
        int[] lying = [3, 0, 4, 1, 2], asked = [1, 3, 0, 4, 2];
        var part = new C3_L16_V3 { intersectionNo = pairs.Length, wrongSign = WrongSign(200) };
        string Answer(int i) => $"{i},{pairs.Length + Array.IndexOf(lying, i)}";
        part.problems =
        [
            .. pairs.Select((p, i) => Ask(p.Line, Answer(i))),
            .. asked.Select(i => new Question { _questionText = pairs[i].Ask, _questionAudio = Spoken(pairs[i].Ask), _answer = Answer(i), _extraQuestion = $"Yes! {pairs[i].Line}", _extraAudio = Spoken($"Yes! {pairs[i].Line}") }),
        ];
        static float At(int i) => -400 + i * 295;
        part.itemsList =
        [
            .. pairs.Select((p, i) => Group(p.Animal, At(i), 190, 270, 290, new Shape { Color = Color.Clear }, RightMark(270, 290), Figure(p.Picture, 0, 0, 250)).Calls(part.ClickItem, i)),
            .. lying.Select((p, i) => Panel(pairs[p].Food, At(i), -175, 250, 250, Color.White, RightMark(250, 250), Pic(pairs[p].Eats, 0, 0, 180)).Calls(part.ClickItem, pairs.Length + i)),
        ];
        return On(Place.Zoo, Scene(part, [Stable(190), Host(), .. part.itemsList, part.wrongSign]));
    }

    public Node V4() => Dialogue(
        ("fox", "Lion, here is your lunch!", grass), ("🦁", "Grass? I can't eat grass!", "😖"),
        ("fox", "What can you eat?", "❓"), ("🦁", "Meat! A lot of meat!", "🥩"),
        ("fox", "And where is the honey, Bear?", "🍯"), ("bear", "What honey? I can't see it.", "👀"),
        ("fox", "It's on your nose, Bear!", "👃"), ("bear", "Oh! Yum, yum!", "😋"))
        .Speaks("🦁", with: "dad");

    // It rains food.
    public Node V5() => Catch([.. words[1..].Select(w => w with { Question = $"Catch the {w.Text}!" })]);

    public Node V6() => ReadTheCard(words);

    public Node V7() => Shadows(words[1..]);

    public Node V8()
    {
        (string Animal, Sprite Picture, string Food, Sprite Eats)[] pairs = [("lion", "🦁", "meat", "🥩"), ("panda", "🐼", "bamboo", bamboo), ("dog", "🐶", "bone", "🦴"), ("horse", "🐴", "grass", grass), ("bear", "🐻", "honey", "🍯")];
        int[] lying = [2, 4, 0, 1, 3];
        var part = new C3_L16_V8 { wrongSign = WrongSign(200) };
        string Answer(int i) => $"{i},{Array.IndexOf(lying, i)}";
        part.problems =
        [
            Ask("Feed the lion! Touch him and his food.", Answer(0)), Ask("Feed the panda! Touch him and his food.", Answer(1)), Ask("Feed the dog! Touch him and his food.", Answer(2)), Ask("Feed the horse! Touch him and his food.", Answer(3)), Ask("Feed the bear! Touch him and his food.", Answer(4)),
            Ask("Who can eat bamboo all day? Touch both!", Answer(1)), Ask("Who is strong and can eat meat? Touch both!", Answer(0)), Ask("Who wants a bone? Touch both!", Answer(2)), Ask("Who likes honey? Touch both!", Answer(4)), Ask("Who can eat grass? Touch both!", Answer(3)),
        ];
        static float At(int i) => -400 + i * 295;
        part.itemsFirstList = [.. pairs.Select((p, i) => Group(p.Animal, At(i), 160, 265, 265, new Shape { Color = Color.Clear }, RightMark(265, 265), Figure(p.Picture, 0, 0, 245)).Calls(part.ClickFirstLineItem, i))];
        part.itemsSecondList = [.. lying.Select((p, i) => Pill(pairs[p].Food, At(i), -175, 250, 250, Color.White, RightMark(250, 250), Pic(pairs[p].Eats, 0, 0, 165)).Calls(part.ClickSecondLineItem, i))];
        return WithCounter(On(Place.Zoo, Scene(part, [Stable(160), Host(), .. part.itemsFirstList, .. part.itemsSecondList, part.wrongSign])), part);
    }
}
