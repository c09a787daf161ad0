/*
 * Lets the animals of the zoo be matched with their food: V3 asks about one animal at a time, V6
 * has a missing word to find in a sentence, and V8 puts animals and plates in two rows. V3 and V8
 * share the table of pairs, whose index stands for an animal and its food in questions, clicks and
 * pictures alike. WithOthers turns such an index into the short list of those who appear in a
 * turn, and Guest draws the animal. The meals wait hidden until the right pair has been found.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who eats what? First each of them alone, at last all of them at one table.
public sealed partial class C3_L16
{
    /// <summary>
    /// The order is a rule for the whole class: 0 is the panda, 1 the lion, 2 the bear, 3 the dog
    /// and 4 the horse. The others below, and the stories, meals and company in V3 and the
    /// questions in V8, count on it, so a new pair belongs at the end.
    /// </summary>
    static readonly (string Animal, string Food, Sprite Eats)[] pairs = [("panda", "bamboo", bamboo), ("lion", "meat", "🥩"), ("bear", "honey", "🍯"), ("dog", "bone", "🦴"), ("horse", "grass", grass)];

    // Who doesn't like the same: a dog would take the meat, too.
    static readonly int[][] others = [[1, 3], [2, 4], [3, 0], [0, 4], [2, 3]];

    /// <summary>
    /// Gives the numbers of i and its two companions as text, such as 0, 1 and 3 for the panda. The
    /// turn shifts the order in which they stand, so two rows with different turns don't line up.
    /// </summary>
    static string WithOthers(int i, int turn) => string.Join(',', Among(i, turn, others[i]));

    /// <summary>
    /// Animals differ in size and in the name of their figure, and both are settled here, so that
    /// callers can give one size for all five. The horse gets .95 of it when he eats and .72
    /// otherwise: at 1.2 he stands at .864. What he should hold is dropped without a word.
    /// </summary>
    static Node Guest(int i, float x, Pose does, float size, float foot, Sprite? holds = null) => pairs[i].Animal switch
    {
        // He eats from the ground.
        "horse" => Friend("🐎", x, does, size * (does == Pose.Eat ? .95f : .72f), foot),
        "lion" => Friend("🦁", x, does, size * .92f, foot, holds),
        "dog" => Friend("🐶", x, does, size, foot, holds),
        var animal => Friend(animal, x, does, size, foot, holds),
    };

    /// <summary>
    /// There are ten questions: five sentences that tell who eats what, then five that ask for it
    /// in another order.
    /// </summary>
    public Node V3()
    {
        // The animal waits at this x and its meal is drawn around the same x and foot, so that it
        // doesn't jump when the one takes over from the other.
        const float x = -520, foot = -420;
        (string Line, string Ask, Place Where, Mood Hour)[] told =
        [
            ("The panda can eat bamboo all day.", "Panda is hungry. What can he eat?", Place.Forest, Mood.Day),
            ("The lion is hungry. He can eat meat.", "Roar! What can the lion eat?", Place.Desert, Mood.Day),
            ("The bear is happy. He has honey.", "What is sweet and good for Bear?", Place.Hills, Mood.Evening),
            ("Woof! The dog has a big bone.", "Woof, woof! What does the dog want?", Place.Garden, Mood.Day),
            ("The horse can eat the green grass.", "What can the horse eat?", Place.Farm, Mood.Evening),
        ];
        // This gives the pair for each question: 0, 1, 2, 3, 4 and then 1, 3, 0, 4, 2. The sixth
        // question, at index 5, is thus about the lion. Backgrounds and turns below are made from
        // the same list and stay in step with the problems.
        int[] all = [0, 1, 2, 3, 4], asked = [1, 3, 0, 4, 2], order = [.. all, .. asked];
        // The number 5 is where the foods begin in the one list of items: 0 to 4 are animals and 5
        // to 9 their foods.
        var part = new C3_L16_V3 { intersectionNo = all.Length, wrongSign = WrongSign(200) };
        // An answer names both items, so the lion and his meat are "1,6". When a question of the
        // second round is answered, the reply repeats the sentence of the first round.
        part.problems =
        [
            .. all.Select(i => Ask(told[i].Line, $"{i},{i + all.Length}")),
            .. asked.Select(i => Ask(told[i].Ask, $"{i},{i + all.Length}").Reply($"Yes! {told[i].Line}")),
        ];
        // The animal is drawn twice, standing and cheering, and is still hungry in both: it is
        // satisfied in its meal, which is a picture of its own.
        Node[] animals = [.. all.Select(i => Playing(pairs[i].Animal, 0, 0, 560, 700,
            Guest(i, 0, Pose.Stand, 1.36f, foot).Feels(Feeling.Hungry),
            Guest(i, 0, Pose.Cheer, 1.36f, foot).Feels(Feeling.Hungry)).Calls(part.ClickItem, i))];
        // Each is glad in a way of its own.
        Node[] meals =
        [
            AsOne(Pic(bamboo, x - 200, -60, 720), Guest(0, x + 30, Pose.Eat, 1.36f, foot, bamboo).Feels(Feeling.Chews)),
            Guest(1, x, Pose.Eat, 1.36f, foot, "🥩").Feels(Feeling.Yummy),
            AsOne(BearWithHoney(x, Pose.Hold, 1.36f, foot).Feels(Feeling.Yummy), Pic("🍯", x, -170, 330).Floating()),
            AsOne(Friend("🐶", x - 40, Pose.Dig, 1.36f, foot).Feels(Feeling.Laughs), Pic("🦴", x + 330, -300, 280)),
            AsOne(Guest(4, x - 130, Pose.Eat, 1.36f, foot).Feels(Feeling.Yummy), Pic(grass, x + 190, -340, 330)),
        ];
        // They are in the scene from the start, so without this the five meals would be seen at
        // once, over one another.
        foreach (var meal in meals) meal.Hide();
        // When the food is marked as right, its SeenDoing has the meal take the place of the
        // waiting animal and the food. It sits in the food's mark, so a pair needs just one of
        // them.
        Node[] foods = [.. all.Select(i =>
        {
            // The picture has a variable of its own because it alone is named as idle below. The
            // group around it carries the mark, and with it the change itself, and has to stay.
            var food = Pic(pairs[i].Eats, 0, -20, 390);
            return Group(pairs[i].Food, 0, -180, 380, 400, new Shape { Color = Color.Clear }, food,
                Later("right", Group("", 0, 0, 380, 400, new Sparkling(), new SeenDoing { idle = [animals[i], food], deed = meals[i] }))).Calls(part.ClickItem, i + all.Length);
        })];
        // Animals first and foods after them: the clicks were numbered i and i + 5 above, and the
        // answers count on this order.
        part.itemsList = [.. animals, .. foods];
        // Who else is there while it is told.
        Node[] company =
        [
            AsOne(Pic(bamboo, 330, -60, 600), Pic(bamboo, 730, -60, 640)),
            Friend("fox", 560, Pose.Cook, 1.3f, -400, wears: "cook's cap"),
            AsOne(Pic("beehive", 620, -110, 560), Friend("🐝", 330, Pose.Stand, .6f, 130).Feels(Feeling.Surprised)),
            AsOne(SideBySide(3, 220).Select(x => Friend("🐜", 580 + x, Pose.Cheer, .7f, -380))),
            AsOne(Pic(grass, 330, -180, 420), Friend("🐑", 680, Pose.Eat, 1, -380)),
        ];
        // While the first five are told, there is company in the background, and one animal and
        // one food appear. From the sixth question on the company is gone and the right food
        // stands among two others, at -20, 380 and 780. Lion's turn, for example, offers meat,
        // honey and grass. The wrong sign lies over the meals.
        return On(Place.Zoo, Scene(part,
        [
            WithEachQuestion(order.Select((i, n) => AsOne(Landscape(new(told[i].Where, told[i].Hour), 1.3f, 0, 40), n < all.Length ? company[i] : null))),
            .. part.itemsList, .. meals, part.wrongSign,
            new Node("turns")
            {
                With =
                {
                    new AFewAtATime { things = animals, now = [.. order.Select(i => $"{i}")], from = x },
                    new AFewAtATime { things = foods, now = [.. order.Select((i, n) => n < all.Length ? $"{i}" : WithOthers(i, n))], from = -20, step = 400 },
                },
            },
        ]));
    }

    // What is read happens.
    public Node V6()
    {
        static Node There(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.3f, 0, 40, with);
        // These are kept in variables because they are used twice: the page shows them, and an
        // Instead names the same node as the one to be replaced. A second copy would leave the
        // first one standing. The hive has no Instead, since it stays while the bees fly.
        Node shoot = AsOne(Friend("panda", -560, Pose.SitOnTheGround, 1.3f, -380).Feels(Feeling.Hungry), Pic(bamboo, -60, -270, 260)), dry = AsOne(Friend("fox", -620, Pose.Run, 1.1f, -400).Wears(Clothes.Barefoot).FacingRight(), Pic(grass, -100, -120, 620)),
            lion = Friend("🦁", -240, Pose.Beg, 1.25f, -430).Feels(Feeling.Hungry), hive = Pic("beehive", -240, -60, 640), dog = Friend("🐶", -420, Pose.Hold, 1.25f, -430, "🦴"),
            awake = AsOne(Pic("🌕", 60, 330, 190).Floating(), Friend("panda", -240, Pose.Mouth, 1.35f, -430, wears: "nightcap").Wears(Clothes.Pyjamas).Feels(Feeling.Tired));
        // The word in brackets, the answer after it and the first word given to Boards must be the
        // same, and that word must be among the three on the boards. Its place there changes from
        // page to page. What follows the three words is the reward: it belongs to the right board
        // and not to the page.
        return AskOnPages(Place.Zoo, "bear",
            new("Panda is hungry! Where's his [bamboo]?", "bamboo", There(Place.Forest, Mood.Day, [shoot, .. Boards("bamboo", ["bamboo", "bone", "honey"],
                // It takes him along.
                new Instead { of = shoot }, Friend("panda", -200, Pose.Sit, .9f, -330).Feels(Feeling.Surprised).Moves(-200, -70, .1f, 1).Meant(),
                Pic(bamboo, -200, -260, 260).Grows(1.6f, .1f, 1).Moves(-200, -195, .1f, 1))]), "Bamboo is hard, and it grows fast."),
            new("Fox has no shoes on. He runs through the [grass].", "grass", There(Place.Meadow, Mood.Evening, [dry, .. Boards("grass", ["meat", "grass", "panda"],
                new Instead { of = dry }, Friend("fox", -520, Pose.Jump, 1.15f, -370).Wears(Clothes.Barefoot).Feels(Feeling.Surprised), Pic(grass, -160, -120, 620),
                AsOne(new[] { -330f, -160, 20 }.Select(x => Pic("💧", x, 40 + x * .2f, 110).Floating().Comes(.1f))))]), "The grass is wet in the morning."),
            new("Grrr! That was Lion's tummy. He wants his [meat].", "meat", There(Place.Zoo, Mood.Day, [lion, Pic("💭", -700, 240, 330).Floating(), Pic("🥩", -695, 262, 170).Floating(), .. Boards("meat", ["grass", "bamboo", "meat"],
                new Instead { of = lion }, Friend("🦁", -240, Pose.Eat, 1.25f, -430, "🥩").Feels(Feeling.Yummy))]), "Lion likes his meat. Mmm!"),
            new("The bees are busy. They're making [honey].", "honey", There(Place.Garden, Mood.Day, [hive, .. Boards("honey", ["bone", "honey", "grass"],
                Friend("bear", -690, Pose.Hold, 1.15f, -380, "🍯").Feels(Feeling.Yummy), Pic("🐝", -240, 0, 200).Floating().Moves(-400, 230, .1f, .6f),
                Pic("🐝", -100, 130, 200).Floating().Moves(-300, 330, .3f, .6f), Pic("🐝", -300, 200, 200).Floating().Moves(-480, 360, .5f, .6f))]), "The bees make the honey."),
            new("Psst! Nobody may find this [bone].", "bone", There(Place.Park, Mood.Evening, [Near("oak", 60, 60, 1000), dog, .. Boards("bone", ["panda", "meat", "bone"],
                new Instead { of = dog }, Friend("🐶", -420, Pose.Dig, 1.25f, -430), Pic("🦴", -60, -330, 250))]), "The dog hides his bone under a tree."),
            new("Good night, little [panda]!", "panda", There(Place.Forest, Mood.Night, [awake, .. Boards("panda", ["panda", "bamboo", "honey"],
                new Instead { of = awake }, Friend("panda", -400, Pose.SleepInBed, 1.15f, -380).AtIt(), Pic(bamboo, 210, -170, 420))]), "Panda eats, sleeps, and eats again."));
    }

    // Fox's dinner goes round the world, and nobody has the right plate.
    public Node V8()
    {
        // Wood, Water and Ground are drawn in front of the animals and behind the plates. The
        // upper edge is nearly the same in each: the planks end at -230 + 55 = -175, the water at
        // -180 and the ground at -160. The animals' feet are at 150 - 330 = -180, so a much lower
        // edge would show them in the air.
        static Node Wood() => AsOne(Plank(0, -230, 2100, 110, "#B9814F"), Plank(0, -345, 2100, 110, "#A06C3F"), Plank(0, -460, 2100, 110, "#8A5A34"));
        static Node Water() => AsOne(Flat("water", 0, -400, 2000, 440, "#3D9BE0", 0), Near("swell", -500, -190, 1100), Near("swell", 500, -200, 1100));
        static Node Ground(Color top, Color bottom) => Oval(0, -520, 2700, 720, top, bottom);

        (string Line, int Who, Backdrop Where, Node Before)[] asked =
        [
            ("Feed the lion! Touch him and his food.", 1, new(Place.Zoo), LongTable(-195, "#FF9F9F")),
            ("Feed the panda! Touch him and his food.", 0, new(Place.Forest), Wood()),
            ("Feed the dog! Touch him and his food.", 3, new(Place.Beach), Water()),
            ("Feed the horse! Touch him and his food.", 4, new(Place.Farm), Ground("#F7D774", "#D9A441")),
            ("Feed the bear! Touch him and his food.", 2, new(Place.Snow), Ground("#FFFFFF", "#C9DDF5")),
            ("Crunch, crunch, all day! Touch the animal and its food.", 0, new(Place.Jungle), Water()),
            ("Roar! I'm hungry! Touch the animal and its food.", 1, new(Place.Desert, Mood.Evening), Ground("#F5C27A", "#C98A4B")),
            ("Who says woof? Touch the animal and its food.", 3, new(Place.ShipDeck, Mood.Evening), Wood()),
            ("Who likes it very sweet? Touch the animal and its food.", 2, new(Place.Party), LongTable(-195, "#B7A4F2")),
            ("You can ride on him. Touch the animal and its food.", 4, new(Place.Space), Ground("#D9DCEB", "#8F95B5")),
        ];
        // Both rows follow the order of pairs and each is numbered from 0, so an animal and its
        // food have the same number: the lion is "1,1". There is no shift by five as in V3,
        // because the two rows are two lists.
        var part = new C3_L16_V8 { wrongSign = WrongSign(200), problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},{a.Who}"))] };
        // Fed, the animal cheers and is no longer hungry. The second figure is made with the same
        // size and foot, so that it stands exactly where the first one was.
        part.itemsFirstList = [.. pairs.Select((p, i) => Playing(p.Animal, 0, 150, 430, 440,
            Guest(i, 0, Pose.Stand, 1.2f, -330).Feels(Feeling.Hungry),
            Guest(i, 0, Pose.Cheer, 1.2f, -330).Feels(Feeling.Yummy)).Calls(part.ClickFirstLineItem, i))];
        // The food is a child of its own, named "face", apart from the plate under it. The clear
        // shape has the size of the group and shows nothing.
        part.itemsSecondList = [.. pairs.Select((p, i) => Group(p.Food, 0, -220, 340, 260,
            new Shape { Color = Color.Clear },
            Oval(0, -75, 380, 110, Color.White, "#E3EAF3").Edged(10, "#BFE0FF"),
            Later("right", AsOne()),
            Named("face", AsOne(Pic(p.Eats, 0, 20, 270).Floating()))).Calls(part.ClickSecondLineItem, i))];

        // One view for each question, in the order of asked, and hidden until it is needed.
        var meals = Later(WithEachQuestion(Meals()));
        // The meals come late in the scene and cover it, so touches must pass through them to the
        // animals and plates.
        meals.Touchable = false;
        // Order is depth: landscape, animals, table, plates. Three of each row are out at a time,
        // at -560, 0 and 560. The plates use the turn i + 1 where the animals use i, and that is
        // what moves them out of line. The node with Tastes refers to the meals, so it must get
        // the same node that is in the scene.
        var scene = Scene(part,
        [
            WithEachQuestion(asked.Select(a => Landscape(a.Where, 1.3f, 0, 40))),
            .. part.itemsFirstList,
            WithEachQuestion(asked.Select(a => a.Before)),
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
            meals,
            new Node("tastes") { With = { new Tastes { meals = meals } } },
        ]);
        // The same picture is built twice: first Fox sits before a plate that is not for him, then
        // he cheers over the cake. The first goes with the closing question and the second with
        // the farewell.
        return WithCounter(On(Place.Zoo, scene), part, HisOwnLunch(false)).Ends("bear", "Fox! Aren't you hungry?")
            .Farewell(([("panda", "Ha, ha! Here is your cake, Fox.")], HisOwnLunch(true)));
    }

    // In the order of the questions. Whoever eats is where he has been waiting, so that the food flies to him.
    static Node[] Meals() =>
    [
        View(Place.Zoo, 1.6f, Mood.Day, Friend("🦁", -440, Pose.Eat, 1.3f, -380, "🥩").Feels(Feeling.Yummy), Friend("fox", 520, Pose.Carry, .95f, -380, "🥩", "cook's cap")),
        // He has eaten the forest.
        View(Place.Forest, 1.5f, Mood.Day, Pic(bamboo, -560, -40, 700), Pic(bamboo, -60, -130, 520), Friend("panda", 500, Pose.Eat, 1.5f, -400, bamboo).Feels(Feeling.Chews)),
        View(Place.Beach, 1.5f, Mood.Day, Flat("water", 0, -400, 2000, 400, "#3D9BE0", 0),
            AsOne(Pic("🦴", 0, -190, 800).Turned(-45).Floating(), Friend("🐶", 0, Pose.Sit, 1.1f, -200).Feels(Feeling.Laughs).Meant()).Moves(160, 0, .6f, 2),
            Near("swell", -500, -330, 1200), Near("swell", 500, -330, 1200)),
        View(Place.Farm, 1.5f, Mood.Day, Friend("🐎", -480, Pose.Eat, 1.4f, -380).Feels(Feeling.Chews), Pic(grass, 200, -180, 460), Friend("🐑", 640, Pose.Eat, 1.1f, -380)),
        View(Place.Snow, 1.6f, Mood.Day, Friend("bear", 460, Pose.Hold, 1.4f, -400, "🍯").Feels(Feeling.Yummy).PutsOn("🧣"), Friend("🐧", -560, Pose.Cheer, 1.3f, -380), Friend("🐧", -130, Pose.Cheer, .9f, -360)),
        View(Place.Jungle, 1.6f, Mood.Day, Friend("panda", 0, Pose.PlayTheFlute, 1.45f, -400).Feels(Feeling.Happy), Friend("🐒", 600, Pose.Cheer, 1.3f, -380), Pic("🎶", -480, 230, 300).Floating()),
        View(Place.Desert, 1.6f, Mood.Evening, Friend("🦁", -400, Pose.Shout, 1.3f, -380).Feels(Feeling.Happy), Friend("fox", 480, Pose.Fall, 1.3f, -360).Feels(Feeling.Surprised)),
        View(Place.ShipDeck, 1.4f, Mood.Evening, Friend("🐶", 440, Pose.Juggle, 1.35f, -400, "🦴").Feels(Feeling.Laughs), Friend("mouse", -400, Pose.Clap, 1.8f, -380)),
        View(Place.Party, 1.4f, Mood.Day, Friend("bear", 0, Pose.Juggle, 1.25f, -400, "🍯").Feels(Feeling.Yummy), Friend("🐝", -600, Pose.Cheer, 1, 0), Friend("🐝", 620, Pose.Cheer, 1, -60)),
        View(Place.Space, 1.3f, Mood.Day, Friend("fox", -300, Pose.RideAHorse, 1.4f, -380, "🐎").Feels(Feeling.Laughs), Pic("🚀", 600, 0, 560)),
    ];

    // At last everybody feeds Fox, just as well as he has fed them.
    static Node HisOwnLunch(bool isCake) => View(new(Place.Zoo, Mood.Night), 1.4f, 0, 40,
    [
        .. SideBySide(2, 960).SelectMany(x => new[] { "", " lights" }.Select(lamps => Near($"fairy lights{lamps}", x, 330, 980))),
        Friend("🦁", -720, Pose.Clap, 1.1f, -330).Feels(Feeling.Laughs),
        Friend("panda", -400, Pose.Clap, 1.1f, -330).Feels(Feeling.Happy),
        Friend("fox", 0, isCake ? Pose.Cheer : Pose.Mouth, 1.35f, -330).Feels(isCake ? Feeling.Laughs : Feeling.Surprised),
        Friend("bear", 400, Pose.Clap, 1.1f, -330).Feels(Feeling.Laughs),
        Friend("🐶", 730, Pose.Clap, 1.1f, -330).Feels(Feeling.Happy),
        LongTable(-195, "#FF9F9F"),
        isCake ? Pic("🎂", 0, -130, 480).Comes(.2f) : AsOne(Oval(0, -220, 760, 130, Color.White, "#E3EAF3"), Pic(grass, -190, -90, 300), Pic("🥩", 190, -120, 260), Pic("🦴", 0, -60, 320)),
    ]);
}
