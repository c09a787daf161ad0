/*
 * Describes a lesson about feeding animals, with its words, phrases and tale, and builds three of
 * its rounds as scenes. V5 lets food be caught for those who wait, V6 asks for the missing word on
 * a page, and V7 has food brought to guests at a table. The English word for a food is the key
 * that ties Words, pairs and the rounds together, while a picture may have another name.
 * PaintLunch registers the drawn pictures when the module is loaded, before a round can ask for
 * them.
 */
namespace Kestova.Camps;

/// <summary>Fox feeds the animals, and nobody eats.</summary>
public sealed partial class C3_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Feeding time", "🎋");

    /// <summary>
    /// Places and Hosts go by the number of the round less one: V6 is at index 5, with the zoo and
    /// the bear. V5 to V8 also name their place themselves, so a change here needs one there.
    /// </summary>
    public override Place[] Places => [Place.Zoo, Place.Forest, Place.Zoo, Place.Zoo, Place.Hills, Place.Zoo, Place.Meadow, Place.Zoo];

    public override string[] Hosts => ["fox", "mei", "mei", "fox", "pip", "bear", "rabbit", "fox"];

    const string Meat = "🥩", Honey = "🍯", Bone = "🦴";

    /// <summary>
    /// Panda has to stay first, because V5 and V7 take Words[1..] to leave him out and keep the
    /// five foods. V7 also relies on the order of these five. Each read builds a new array.
    /// </summary>
    public override Word[] Words =>
    [
        new("panda", Doing("panda", Pose.Wave), "The panda can eat all day."),
        new("bamboo", bamboo, "The panda likes bamboo."),
        new("grass", grass, "The horse can eat grass."),
        new("meat", Meat, "The lion can eat meat."),
        new("honey", Honey, "Bear can eat a lot of honey!"),
        new("bone", Bone, "The dog has a bone."),
    ];

    public override Phrase[] Phrases => [("The panda can eat all day.", "doing/panda/Eat/🎋"), "Where is the honey?", "The lion can't eat grass."];

    public override Phrase[] Tale => ["Fox may feed the animals, but he mixes up the buckets.", "Lion gets grass, Panda gets meat.", "Nobody eats!"];

    /// <summary>
    /// These are names of pictures, not words to learn. Only "bamboo" is the same in both roles;
    /// "fresh grass" is the name PaintLunch registers, and the answers say "grass". Being
    /// constants, they can be used freely in static fields such as pairs.
    /// </summary>
    const string bamboo = "bamboo", grass = "fresh grass";

    // It rains food, and everybody waits for some.
    public Node V5()
    {
        // Inside V5 this hides the class's own Guest, which takes a number from pairs. Here the
        // food decides the mood: none means hungry, any picture means yummy.
        static Node Guest(string who, float x, Pose does, Sprite? food = null) => Friend(who, x, does, .72f, -385, food).Feels(food is null ? Feeling.Hungry : Feeling.Yummy);
        static Node Waits(string food, Sprite picture, string who, float x) => For(food, Guest(who, x, Pose.Cheer).Looks(0, -8), Guest(who, x, Pose.Eat, picture));
        // Apples fall all the time.
        var rain = new LowRain { more = [new() { str = "banana", sprite = "🍌" }, new() { str = "carrot", sprite = "🥕" }] };
        // Each word is copied with a new question, such as "Catch the meat!", so Words itself
        // keeps its own. The apple is added by hand because it is not one of them. The statement
        // after this one uses rain.successObj without a null check, so it belongs behind this
        // call.
        var scene = Catch([.. Words[1..].Select(w => w with { Question = $"Catch the {w.Text}!" }), new("apple", "🍎")], rain);
        // The cup stands above their heads.
        (rain.successObj!.Position, rain.successObj.Zoom) = (new(0, 280), .7f);
        // The horse doesn't go through Waits: he needs the smaller size .62, and his grass lies
        // beside him instead of in his hands. The keys given to For have to be the texts of the
        // words that are caught. Neighbours stand 350 to 380 apart, which leaves little room for
        // bigger guests.
        return scene.Lying(AsOne(
            Landscape(Place.Hills, 1.2f, 0, 60),
            Waits("bamboo", bamboo, "panda", -740),
            Waits("meat", Meat, "🦁", -390),
            For("grass", Friend("🐎", -10, Pose.Stand, .62f, -385), AsOne(Friend("🐎", 10, Pose.Cheer, .62f, -385), Pic(grass, -90, -300, 170))),
            Waits("bone", Bone, "🐶", 350),
            Waits("honey", Honey, "fox", 710)));
    }

    // Whoever waits for it eats it.
    static Node For(string food, Node waits, Node eats) => AsOne(new CaughtFor { Thing = food }, waits, Later(eats));

    // What is read happens.
    public Node V6()
    {
        // What is read comes with its word.
        Node shoot = Friend("panda", -300, Pose.SitOnTheGround, 1.4f, -380).Feels(Feeling.Hungry), dry = Friend("fox", -330, Pose.Run, 1.2f, -400).Wears(Clothes.Barefoot).FacingRight(),
            lion = Friend("🦁", -240, Pose.Beg, 1.25f, -430).Feels(Feeling.Hungry), hive = Pic("beehive", -240, -60, 640), dog = Friend("🐶", -420, Pose.Hush, 1.25f, -430),
            awake = AsOne(Pic("🌕", 60, 330, 190), Friend("panda", -240, Pose.Mouth, 1.35f, -430, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Tired));
        // On each page the answer stands four times: in brackets, as the second argument, as the
        // first one of Boards, and among the three choices. Whoever is replaced is kept in a
        // variable, because the view and Instead have to mean the same node; a second Friend call
        // would make another panda, and the hungry one would stay. The hive has no Instead, as it
        // remains while the bees fly off.
        return AskOnPages(Place.Zoo, "bear",
            new("Panda is hungry! Where's his [bamboo]?", "bamboo", View(Place.Forest, Mood.Day, 1.3f, [shoot, .. Boards("bamboo", ["bamboo", "bone", "honey"],
                // It takes him along.
                new Instead { of = shoot }, Friend("panda", -200, Pose.Sit, .9f, -330).Feels(Feeling.Surprised).Moves(-200, -70, .1f, 1).Meant(),
                Pic(bamboo, -200, -260, 260).Grows(1.6f, .1f, 1).Moves(-200, -195, .1f, 1))]), "Bamboo is hard, and it grows fast."),
            new("Fox has no shoes on. He's running through the [grass].", "grass", View(Place.Meadow, Mood.Evening, 1.3f, [dry, .. Boards("grass", ["meat", "grass", "panda"],
                new Instead { of = dry }, Friend("fox", -520, Pose.Jump, 1.15f, -370).Wears(Clothes.Barefoot).Feels(Feeling.Surprised), Pic(grass, -160, -120, 620),
                AsOne(new[] { -330f, -160, 20 }.Select(x => Pic("💧", x, 40 + x * .2f, 110).Comes(.1f))))]), "The grass is wet in the morning."),
            new("Grrr! That was Lion's tummy. He wants his [meat].", "meat", View(Place.Zoo, Mood.Day, 1.3f, [lion, .. Boards("meat", ["grass", "bamboo", "meat"],
                new Instead { of = lion }, Friend("🦁", -240, Pose.Eat, 1.25f, -430, Meat).Feels(Feeling.Yummy))]), "Lion likes his meat. Mmm!"),
            new("The bees are busy. They're making [honey].", "honey", View(Place.Garden, Mood.Day, 1.3f, [hive, .. Boards("honey", ["bone", "honey", "grass"],
                Friend("bear", -690, Pose.Hold, 1.15f, -380, Honey).Feels(Feeling.Yummy), Pic("🐝", -240, 0, 200).Moves(-400, 230, .1f, .6f),
                Pic("🐝", -100, 130, 200).Moves(-300, 330, .3f, .6f), Pic("🐝", -300, 200, 200).Moves(-480, 360, .5f, .6f))]), "Bees make honey."),
            new("Psst! Nobody must find this [bone].", "bone", View(Place.Park, Mood.Evening, 1.3f, [Near("oak", 60, 60, 1000), dog, .. Boards("bone", ["panda", "grass", "bone"],
                new Instead { of = dog }, Friend("🐶", -420, Pose.Dig, 1.25f, -430), Pic(Bone, -60, -330, 250))]), "The dog is hiding his bone under a tree."),
            new("Good night, little [panda]!", "panda", View(Place.Forest, Mood.Night, 1.3f, [awake, .. Boards("panda", ["panda", "bamboo", "honey"],
                new Instead { of = awake }, Friend("panda", -400, Pose.SleepInBed, 1.15f, -380).AtIt(), Pic(bamboo, 210, -170, 420))]), "Panda eats, sleeps, and eats again."));
    }

    // Everybody waits at a long table. Whoever gets the right thing eats it.
    public Node V7()
    {
        (string Food, string Line, string Riddle, float X)[] guests =
        [
            ("bamboo", "Crunch! That's Panda's breakfast.", "Panda wants his bamboo. Crunch!", 370),
            ("grass", "A green salad for Horse!", "Here is some grass for the horse.", -770),
            ("meat", "This is too big for a cat.", "Roar! Where is the lion's meat?", 740),
            ("honey", "It's sweet and very sticky.", "The bear likes honey. Take it to him!", -340),
            ("bone", "<by=🐶>Woof! Don't touch my bone!", "Woof! The dog wants his bone.", 0),
        ];
        // Finds the guest's number by his food: "grass" gives 4, the horse. An unknown food gives
        // -1, and Guest would then fail on pairs[-1].
        int Who(string food) => Array.FindIndex(pairs, p => p.Food == food);
        // Kept in the order of guests, so that wait[i] further down is the one who leaves when
        // guest i eats.
        Node[] wait = [.. guests.Select(g => Guest(Who(g.Food), g.X, Pose.Stand, 1.05f, -300).Feels(Feeling.Hungry))];
        // Riddles, lunches, homes and the pictures of ThenUsed are matched by position, so they
        // follow Words[1..]: bamboo, grass, meat, honey, bone. The X of a guest is free of that
        // order and only says where he sits. The horse cheers beside a separate picture of grass,
        // because Guest would drop what he holds.
        var scene = Shadows(Words[1..].Saying([.. guests.Select(g => (g.Food, g.Line))]), riddles: [.. guests.Select(g => g.Riddle)], besides: ["🍌"])
            .ToldOn(
                Lunch("bamboo", new(Place.Forest),
                    Pic(bamboo, 480, 0, 900),
                    Friend("panda", -230, Pose.Eat, 1.6f, -560, bamboo).Feels(Feeling.Chews)),
                Lunch("grass", new(Place.Farm, Mood.Evening),
                    Friend("🐎", 230, Pose.Eat, 1.5f, -420),
                    Pic("bowl of grass", -430, -160, 560)),
                Lunch("meat", new(Place.Kitchen),
                    Pic(Meat, 260, -60, 860).Floating(),
                    Friend("🐈", -560, Pose.Think, 1, -380).Feels(Feeling.Surprised)),
                // His paws stay in it.
                Lunch("honey", new(Place.Hills, Mood.Evening),
                    Pic(Honey, -330, -110, 640),
                    Friend("bear", 290, Pose.Pull, 1.3f, -470).AtIt().Feels(Feeling.Surprised),
                    Pic("three bees", 560, 200, 300).Moves(0, 260, .5f, 2)),
                Lunch("bone", new(Place.Garden),
                    Friend("🐶", 260, Pose.Hold, 1.6f, -540, Bone).Feels(Feeling.Angry),
                    Friend("fox", -520, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised)))
            .InAScene("They're all hungry. Feed them!", (0, -135, .66f), [.. guests.Select(g => (g.X, 0f, 330f))],
            [
                Landscape(new(Place.Meadow, Mood.Evening), 1.3f, 0, 60),
                .. wait,
            ])
            .ThenUsed([.. guests.Select((g, i) => AsOne(new Instead { of = wait[i] },
                Guest(Who(g.Food), 0, g.Food == "grass" ? Pose.Cheer : Pose.Eat, 1.05f, -300, pairs[Who(g.Food)].Eats).Feels(Feeling.Yummy),
                g.Food == "grass" ? Pic(grass, -60, -110, 230) : null))]);
        // Everybody is seen all the time, and sits behind the table.
        scene.Get<IntroDragPart>()!.isNear = false;
        // The children are found by name, so these keys have to match the scene letter for letter.
        scene["excercise"]["homes"].Get<Row>()!.Spacing = new(70, 0);
        var table = LongTable(-235, "#FF9F9F");
        // The table reaches across the whole row, and without this it could catch touches meant
        // for the homes.
        table.Touchable = false;
        // Put in at the index of "homes", the table comes after the guests and before the homes:
        // it hides the guests' legs and leaves the places for the food in front.
        scene["excercise"].Add(table, scene["excercise"]["homes"].Index);
        return scene;
    }

    /// <summary>
    /// The sign with the word is added last, so that no picture of the meal covers it.
    /// </summary>
    static Node Lunch(string food, Backdrop where, params IEnumerable<IPiece?> with) => View(where, 1.5f, 200, 60, [.. with, Sign(food, 640, 420, 80)]);

    /// <summary>
    /// The runtime calls this by itself, which asks for a static method without parameters or
    /// result that the whole module can reach. Making it private would no longer compile.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintLunch()
    {
        Sprite.Paint(grass, 512, canvas =>
        {
            // The blades in front are shorter, and lighter.
            const int blades = 17;
            for (var i = 0; i < blades; i++)
            {
                // 7 and 17 share no factor, so the 17 blades get 17 different feet, from 120 to
                // 392 in steps of 17, in a mixed order. The rows hold the blades 0 to 5, 6 to 11
                // and 12 to 16, and later ones are drawn over earlier ones.
                var (foot, row) = (256 + (i * 7 % blades - blades / 2) * 17, i / 6);
                // Tips spread further than the feet, and y grows downwards, so a bigger top is a
                // shorter blade. Blade 0 has its foot at 120, its tip at 120 - 84.32 - 16 = 19.68
                // and its top at 40 + 68 = 108. That is close to the edge of the 512 canvas, so a
                // wider spread would be cut off.
                var (tip, top, wide) = (foot + (foot - 256) * .62f + (i % 3 - 1) * 16, 40 + row * 74 + i * 37 % 60 + MathF.Abs(foot - 256) * .5f, 21);
                // A fifth of the way to the tip, so the blade rises nearly straight and leans out
                // above.
                var bend = foot + (tip - foot) * .2f;
                // Invariant keeps the decimal point. In a culture with decimal commas 19.68 would
                // become "19,68", and the path would read two numbers.
                Drawn.Fill(canvas, FormattableString.Invariant($"M {foot - wide} 486 Q {bend - wide} 300 {tip} {top} Q {bend + wide} 300 {foot + wide} 486 Z"),
                    row switch { 0 => "#8ED05A", 1 => "#A6E06A", _ => "#C4F084" }, row switch { 0 => "#2F8F45", 1 => "#3FA450", _ => "#56B95A" });
            }
        });
        // The grass comes after the bowl and lies over it; in the basket below it comes first, so
        // that the basket hides the lower ends.
        Sprite.Paint("bowl of grass", 512, () => Group("", 0, 0, 500, 500, Pic("plain-bowl", 0, -90, 420), Pic(grass, 0, 95, 330)));
        Sprite.Paint("basket-of-grass", 512, () => Group("", 0, 0, 500, 500, Pic(grass, 0, 110, 300), Pic("🧺", 0, -40, 420)));
        Sprite.Paint("three bees", 512, () => Group("", 0, 0, 500, 500, Pic("🐝", -150, 60, 170), Pic("🐝", 20, -90, 170), Pic("🐝", 160, 90, 170)));
        Sprite.Paint("honey on the nose", 256, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, 90, 330, 220, "#FFC93C", "#EB9E2C"),
            Box(-70, -30, 66, 200, 33, "#F5B433", "#EB9E2C"),
            Box(50, -70, 66, 280, 33, "#F5B433", "#EB9E2C"),
            Scenic.Oval(-70, 130, 90, 50, "#FFF1B8AA")));
    }
}
