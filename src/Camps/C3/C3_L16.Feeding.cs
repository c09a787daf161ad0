using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who eats what? First each of them alone, at last all of them at one table.
public sealed partial class C3_L16
{
    static readonly (string Animal, string Food, Sprite Eats)[] pairs = [("panda", "bamboo", bamboo), ("lion", "meat", "🥩"), ("bear", "honey", "🍯"), ("dog", "bone", "🦴"), ("horse", "grass", grass)];

    // Who doesn't like the same: a dog would take the meat, too.
    static readonly int[][] others = [[1, 3], [2, 4], [3, 0], [0, 4], [2, 3]];

    static string WithOthers(int i, int turn) => string.Join(',', Among(i, turn, others[i]));

    static Node Guest(int i, float x, Pose does, float size, float foot, Sprite? holds = null) => pairs[i].Animal switch
    {
        // He eats from the ground.
        "horse" => Friend("🐎", x, does, size * (does == Pose.Eat ? .95f : .72f), foot),
        "lion" => Friend("🦁", x, does, size * .92f, foot, holds),
        "dog" => Friend("🐶", x, does, size, foot, holds),
        var animal => Friend(animal, x, does, size, foot, holds),
    };

    public Node V3()
    {
        const float x = -520, foot = -420;
        (string Line, string Ask, Place Where, Mood Hour)[] told =
        [
            ("The panda can eat bamboo all day.", "Panda is hungry. What can he eat?", Place.Forest, Mood.Day),
            ("The lion is strong. He can eat meat.", "Roar! What can the lion eat?", Place.Desert, Mood.Day),
            ("The bear is happy. He has honey.", "What is sweet and good for Bear?", Place.Hills, Mood.Evening),
            ("Woof! The dog has a big bone.", "Woof, woof! What does the dog want?", Place.Garden, Mood.Day),
            ("The horse can eat the green grass.", "What can the horse eat?", Place.Farm, Mood.Evening),
        ];
        int[] all = [0, 1, 2, 3, 4], asked = [1, 3, 0, 4, 2], order = [.. all, .. asked];
        var part = new C3_L16_V3 { intersectionNo = all.Length, wrongSign = WrongSign(200) };
        part.problems =
        [
            .. all.Select(i => Ask(told[i].Line, $"{i},{i + all.Length}")),
            .. asked.Select(i => Ask(told[i].Ask, $"{i},{i + all.Length}").Reply($"Yes! {told[i].Line}")),
        ];
        Node[] animals = [.. all.Select(i => Playing(pairs[i].Animal, 0, 0, 560, 700,
            Guest(i, 0, Pose.Stand, 1.45f, foot).Feels(Feeling.Hungry),
            Guest(i, 0, Pose.Cheer, 1.45f, foot).Feels(Feeling.Hungry)).Calls(part.ClickItem, i))];
        // Whoever gets it eats it.
        Node[] meals = [.. all.Select(i => Later(AsOne(Guest(i, i == 4 ? x - 130 : x, Pose.Eat, 1.45f, foot, pairs[i].Eats).Feels(Feeling.Yummy), i == 4 ? Pic(grass, x + 190, -340, 330) : null)))];
        Node[] foods = [.. all.Select(i =>
        {
            var food = Pic(pairs[i].Eats, 0, -20, 390);
            return Group(pairs[i].Food, 0, -180, 380, 400, new Shape { Color = Color.Clear }, food,
                Later("right", Group("", 0, 0, 380, 400, new Sparkling(), new SeenDoing { idle = [animals[i], food], deed = meals[i] }))).Calls(part.ClickItem, i + all.Length);
        })];
        part.itemsList = [.. animals, .. foods];
        return On(Place.Zoo, Scene(part,
        [
            WithEachQuestion(order.Select(i => Landscape(new(told[i].Where, told[i].Hour), 1.3f, 0, 40))),
            .. part.itemsList, .. meals, part.wrongSign,
            new Node("turns")
            {
                With =
                {
                    new AFewAtATime { things = animals, now = [.. order.Select(i => $"{i}")], from = x },
                    new AFewAtATime { things = foods, now = [.. order.Select((i, n) => WithOthers(i, n))], from = -20, step = 400 },
                },
            },
        ]));
    }

    // What is read happens.
    public Node V6()
    {
        static Node There(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.3f, 0, 40, with);
        Node shoot = Pic(bamboo, -200, -250, 300), dry = AsOne(Friend("fox", -620, Pose.Run, 1.1f, -400).Wears(Clothes.Barefoot).FacingRight(), Pic(grass, -100, -120, 620)),
            lion = Friend("🦁", -240, Pose.Beg, 1.25f, -430).Feels(Feeling.Hungry), hive = Pic("beehive", -240, -60, 640), dog = Friend("🐶", -420, Pose.Hold, 1.25f, -430, "🦴"),
            awake = AsOne(Pic("🌕", 60, 330, 190).Floating(), Friend("panda", -240, Pose.Mouth, 1.35f, -430, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Tired));
        return AskOnPages(Place.Zoo, "bear",
            new("Panda is hungry! Where's his [bamboo]?", "bamboo", There(Place.Forest, Mood.Day, [shoot, Friend("panda", -680, Pose.Stand, .9f, -400), .. Boards("bamboo", ["bamboo", "bone", "honey"],
                new Instead { of = shoot }, Pic(bamboo, -200, -250, 300).Grows(2.6f, .1f, 1).Moves(-200, 0, .1f, 1))]), "Bamboo is hard, and it grows fast."),
            new("Fox has no shoes on. He runs through the [grass].", "grass", There(Place.Meadow, Mood.Evening, [dry, .. Boards("grass", ["meat", "grass", "panda"],
                new Instead { of = dry }, Friend("fox", -520, Pose.Jump, 1.15f, -370).Wears(Clothes.Barefoot).Feels(Feeling.Surprised), Pic(grass, -160, -120, 620),
                AsOne(new[] { -330f, -160, 20 }.Select(x => Pic("💧", x, 40 + x * .2f, 110).Floating().Comes(.1f))))]), "The grass is wet in the morning."),
            new("Grrr! That was Lion's tummy. He wants his [meat].", "meat", There(Place.Zoo, Mood.Day, [lion, Pic("💭", -700, 240, 330).Floating(), Pic("🥩", -695, 262, 170).Floating(), .. Boards("meat", ["grass", "bamboo", "meat"],
                new Instead { of = lion }, Friend("🦁", -240, Pose.Eat, 1.25f, -430, "🥩").Feels(Feeling.Yummy))]), "Lion likes his meat. Mmm!"),
            new("The bees are busy. They're making [honey].", "honey", There(Place.Garden, Mood.Day, [hive, .. Boards("honey", ["bone", "honey", "grass"],
                Pic("🍯", -640, -230, 340).Comes(.1f), Pic("🐝", -240, 0, 200).Floating().Moves(-640, 60, .1f, .6f),
                Pic("🐝", -100, 130, 200).Floating().Moves(-480, 200, .3f, .6f), Pic("🐝", -300, 200, 200).Floating().Moves(-760, 230, .5f, .6f))]), "The bees make the honey."),
            new("Psst! Nobody may find this [bone].", "bone", There(Place.Park, Mood.Evening, [Near("oak", 60, 60, 1000), dog, .. Boards("bone", ["panda", "meat", "bone"],
                new Instead { of = dog }, Friend("🐶", -420, Pose.Dig, 1.25f, -430), Pic("🦴", -60, -330, 250))]), "The dog hides his bone under a tree."),
            new("Good night, little [panda]!", "panda", There(Place.Forest, Mood.Night, [awake, .. Boards("panda", ["panda", "bamboo", "honey"],
                new Instead { of = awake }, Friend("panda", -240, Pose.Eat, 1.35f, -430, bamboo).Feels(Feeling.Asleep), Pic("💤", 60, 330, 190).Comes(.3f))]), "Panda eats, sleeps, and eats again."));
    }

    // A long table, and nobody has the right plate.
    public Node V8()
    {
        (string Line, int Who, Backdrop Where)[] asked =
        [
            ("Feed the lion! Touch him and his food.", 1, new(Place.Zoo)),
            ("Feed the panda! Touch him and his food.", 0, new(Place.Forest)),
            ("Feed the dog! Touch him and his food.", 3, new(Place.Garden)),
            ("Feed the horse! Touch him and his food.", 4, new(Place.Farm)),
            ("Feed the bear! Touch him and his food.", 2, new(Place.Mountains)),
            ("Crunch, crunch, all day! Touch the animal and its food.", 0, new(Place.Jungle)),
            ("Roar! I'm hungry! Touch the animal and its food.", 1, new(Place.Desert, Mood.Evening)),
            ("Who says woof? Touch the animal and its food.", 3, new(Place.Beach, Mood.Evening)),
            ("Who likes it very sweet? Touch the animal and its food.", 2, new(Place.Hills, Mood.Evening)),
            ("You can ride on him. Touch the animal and its food.", 4, new(Place.CampSite, Mood.Night)),
        ];
        var part = new C3_L16_V8 { wrongSign = WrongSign(200), problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},{a.Who}"))] };
        part.itemsFirstList = [.. pairs.Select((p, i) => Playing(p.Animal, 0, 150, 430, 440,
            Guest(i, 0, Pose.Stand, 1.2f, -330).Feels(Feeling.Hungry),
            Guest(i, 0, Pose.Cheer, 1.2f, -330).Feels(Feeling.Yummy)).Calls(part.ClickFirstLineItem, i))];
        part.itemsSecondList = [.. pairs.Select((p, i) => Group(p.Food, 0, -220, 340, 260,
            new Shape { Color = Color.Clear },
            Oval(0, -75, 380, 110, Color.White, "#E3EAF3").Edged(10, "#BFE0FF"),
            RightMark(340, 260),
            Named("face", AsOne(Pic(p.Eats, 0, 20, 270).Floating()))).Calls(part.ClickSecondLineItem, i))];

        var scene = Scene(part,
        [
            WithEachQuestion(asked.Select(a => Landscape(a.Where, 1.3f, 0, 40))),
            .. part.itemsFirstList,
            Flat("cloth", 0, -420, 2000, 440, "#FF9F9F", 30),
            Flat("table", 0, -195, 2000, 44, "#FFF3DC", 22),
            .. part.itemsSecondList,
            part.wrongSign,
            new Node("turns")
            {
                With =
                {
                    // Everybody's plate stands before somebody else.
                    new AFewAtATime { things = part.itemsFirstList, now = [.. asked.Select((a, i) => WithOthers(a.Who, i))], from = -560, step = 560 },
                    new AFewAtATime { things = part.itemsSecondList, now = [.. asked.Select((a, i) => WithOthers(a.Who, i + 1))], from = -560, step = 560 },
                },
            },
        ]);
        return WithCounter(On(Place.Zoo, scene), part, View(new(Place.Zoo, Mood.Night), 1.3f, 0, 40,
                [.. SideBySide(2, 960).SelectMany(x => new[] { "", " lights" }.Select(lamps => Near($"fairy lights{lamps}", x, 350, 980))),
                Friend("🦁", -690, Pose.Clap, 1, -400), Friend("panda", -300, Pose.Clap, 1.05f, -400), Pic("🎂", 60, -190, 440), Friend("fox", 430, Pose.Cheer, 1.1f, -400).Feels(Feeling.Surprised), Friend("bear", 780, Pose.Clap, 1, -400)]))
            .Ends("pip", "A cake for Fox! Blow, Fox, blow!");
    }
}
