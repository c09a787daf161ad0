namespace Kestova.Camps;

/// <summary>The farmer's tractor won't start. Everybody helps.</summary>
public sealed class C3_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who says moo?", "🚜");

    public override Place[] Places => [Place.Farm, Place.Farm, Place.Meadow, Place.Farm, Place.Kitchen, Place.Garden, Place.Classroom, Place.Farm];

    public override string[] Hosts => ["pip", "bear", "rabbit", "mouse"];

    const string farmer = "👨🏻‍🌾", barn = "barn #D9534F";

    static readonly Word[] words =
    [
        new("farm", "🌾", "Welcome to the farm!", "Where do cows and pigs live?"),
        new("farmer", farmer, "This is the farmer.", "Who gives the animals their food?"),
        new("tractor", "🚜", "The farmer has a green tractor.", "What can pull and push on the farm?"),
        new("barn", barn, "The animals sleep in the barn.", "Where do the animals sleep?"),
        new("donkey", "🫏", "The donkey has long ears.", "Who has long ears?"),
        new("goose", "🪿", "The goose has two wings.", "Who has two wings?"),
    ];

    public Node V1() => Story(
        ([(farmer, "Good morning! Let's go, tractor!"), (farmer, "Oh no! My tractor can't go.")],
            Page(Place.Hills, Big("🚜", 250, -160, 470), Friend(farmer, -1150).Walks(-330).Does(Pose.Think, 4), Big("💨", 600, 60, 150).Comes(3.5f).Leaves(5))),
        ([("horse", "I can help. I can pull!")],
            Page(Place.Hills, Big("🚜", 330, -160, 470).Turns(-3, 2, .4f).Turns(0, 2.6f, .4f), Figure("🐎", -1250, -170, 430).Moves(-280, -170, 0, 1.6f).Moves(-420, -170, 2, .8f), Friend(farmer, 780, Pose.Cheer, .9f))),
        ([("donkey", "And I can push!"), (farmer, "Pull, Horse! Push, Donkey! No, it can't go.")],
            Page(Place.Hills, Big("🚜", 60, -160, 450).Turns(-4, 2.4f, .4f).Turns(3, 3, .4f).Turns(0, 3.6f, .4f), Figure("🐎", -420, -170, 400), Figure("🫏", 1250, -180, 370).Moves(480, -180, 0, 1.6f), Friend(farmer, -770, Pose.Point, .85f))),
        ([("goose", "Honk, honk! Are you looking for this?")],
            Page(Place.Hills, Figure("🪿", 1250, -150, 480).Moves(80, -150, .2f, 1.6f), Big("🔑", 60, -40, 180).Comes(2.2f).Moves(-160, 250, 2.6f, 1).Grows(1.6f, 2.6f), Friend(farmer, -640, Pose.Think), Big("❓", -360, 330, 170).Leaves(2.6f))),
        ([(farmer, "The key! Thank you, Goose!"), ("goose", "It was in the barn.")],
            Page(Place.Farm, Friend(farmer, -330, Pose.Hold, 1.15f, holds: "🔑"), Figure("🪿", 80, -190, 400))),
        ([(farmer, "Now we can go! Sit down, my friends!"), ("pip", "Beep, beep! Bye-bye!")],
            Page(Place.Hills, Group("ride", 1500, 0, 0, 0, Pic("🚜", -420, -160, 470), Pic(farmer, -378, -112, 140), Pic("🫏", -10, -190, 300), Pic("🐎", 260, -180, 330), Pic("🪿", 510, -210, 250)).Moves(130, 0, .2f, 3), Friend("pip", -780, Pose.Wave, .85f))))
        .Speaks("horse", with: "panda").Speaks("donkey", with: "bear").Speaks("goose", with: "rabbit").Speaks(farmer, with: "grandpa");

    public Node V2() => ShowRound("bear", [.. words[1..].Select(w => (w.Picture, new[] { w.Sentence }))]);

    public Node V3() => TellAndAsk(
    [
        new("cow", "🐄", "I can say moo.", "Who says moo?"),
        new("donkey", "🫏", "I can say hee-haw.", "Who says hee-haw?"),
        new("goose", "🪿", "I can say honk.", "Who says honk?"),
        new("sheep", "🐑", "I can say baa.", "Who says baa?"),
    ]);

    public Node V4() => FindThem(words[1..], Place.Garden);

    public Node V5() => Dialogue(
        ("mouse", "Farmer, where is the goose?", "🪿"),
        (farmer, "She is in the barn.", barn),
        ("mouse", "And where is the donkey?", "🫏"),
        (farmer, "In the barn, too.", barn),
        ("mouse", "And the cow, the pig and the horse?", "🐄"),
        (farmer, "All in the barn! Why?", "❓"),
        ("mouse", "There is cake in the barn. It was your cake!", "🍰"))
        .Speaks(farmer, with: "grandpa");

    public Node V6() => Shadows([words[2], words[4], words[5], new("horse", "🐎", "The horse can run fast.", ""), new("barn", barn, "Good night! The barn is warm.", "")]);

    public Node V7()
    {
        static (Word, string[]) Riddle(string name, Sprite picture, params string[] lines) =>
            (new(name, picture, $"I'm a {name}!", $"Spell {name}: {string.Join(", ", name.ToCharArray())}."), [.. lines, "Who am I? Touch the card!"]);

        return SpellAndTurn(new C3_L02_V7(),
            Riddle("cow", "🐄", "I eat grass.", "I can say moo."),
            Riddle("pig", "🐖", "I'm pink. I like mud!"),
            Riddle("hen", "🐔", "I have two legs.", "I give you eggs."),
            Riddle("goat", "🐐", "I can climb on the barn.", "I eat your hat!"),
            Riddle("duck", "🦆", "I can swim and I can fly.", "I say quack."));
    }

    public Node V8()
    {
        (string Name, Sprite Picture, string Line)[] animals =
        [
            ("cow", "🐄", "I can say moo. Who am I?"), ("pig", "🐖", "I'm pink, and I like mud. Who am I?"), ("hen", "🐔", "I give you eggs. Who am I?"), ("goat", "🐐", "I can climb on the barn. Who am I?"),
            ("duck", "🦆", "I say quack. Who am I?"), ("donkey", "🫏", "I have long ears, and I say hee-haw. Who am I?"), ("goose", "🪿", "I say honk. Who am I?"), ("horse", "🐎", "I can run fast. Who am I?"),
            ("sheep", "🐑", "I say baa. Who am I?"), ("tractor", "🚜", "I'm not an animal. I can pull and push. What am I?"),
        ];
        int[] mixed = [3, 7, 0, 9, 5, 2, 8, 4, 1, 6];
        // Each has a box of its own in the barn.
        Node Box(int i) => Group($"box of {animals[i].Name}", (i % 5 - 2) * 315, i < 5 ? 225 : -20, 290, 215,
            new Shape { Color = "#7A4630", Bottom = "#5F3524", Radius = 24, Border = 12, BorderColor = Color.White, Touchable = false },
            Later("Image", Group("", 0, 0, 260, 200, new Springy(), Pic(animals[i].Picture, 0, 0, 195))));
        var part = new C3_L02_V8
        {
            cards = [.. mixed.Select(i => new Card { _identifier = animals[i].Name, _sprite = animals[i].Picture })],
            cardTransList = [.. mixed.Select((animal, i) => CardNode(animals[animal].Name, 168, 168, -801 + i * 178, -265))],
            slots = [.. animals.Select(a => new Card { _identifier = a.Name })],
            slotTransList = [.. animals.Select((_, i) => Box(i))],
            problems = [Ask("Come into the barn!"), .. animals.Select(a => Ask(a.Line, a.Name))],
        };
        return WithCounter(Scene(part, [new Backdrop(Place.Hills, Mood.Evening), Panel("barn", 0, 105, 1660, 560, "#D9534F"), .. part.slotTransList, .. part.cardTransList]), part);
    }
}
