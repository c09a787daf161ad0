using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 2: by train to Fox, by his new car into the sea, and soup for everybody in the evening.</summary>
public sealed partial class C2_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 2 test", "🏆");

    public override string[] Hosts => ["pip", "fox"];

    public Node V0() => Test(
            Dressing(),
            Train(),
            Weigh(),
            SmallLetters(),
            Rooms(),
            Fruit(),
            Weather(),
            Shapes(),
            Catching(),
            Numbers(),
            Soup(),
            Pets(),
            Spelling())
        .Ends(
            ("pip tired", "Thank you, friends! Good night!", Page(new Backdrop(Place.Hills, Mood.Night),
                Pic("scenery/tracks", 0, -300, 1920),
                Pic("🚂", -560, -90, 560),
                Friend("pip", 130, Pose.Wave, 1.1f, -130).Feels(Feeling.Tired),
                Pic("wagon", 130, -110, 560),
                Friend("panda", 700, Pose.Stand, 1, -130).Feels(Feeling.Asleep),
                Pic("wagon", 700, -110, 560))),
            // The soup is his alone.
            ("bear happy", "And this is all for me!", View(new(Place.Kitchen, Mood.Night), 1.4f, 0, 60,
                Pic("scenery/open pot", 0, -190, 1300),
                Friend("bear", 0, Pose.Cheer, 1.5f, -480).Feels(Feeling.Yummy).Bobs(0, 60, .2f),
                Pic("scenery/open pot front", 0, -190, 1300))));

    // Whatever is found is put on.
    static Node Dressing()
    {
        var pip = Friend("pip", -620, Pose.Shoulders, 1.6f, -420).Feels(Feeling.Worried);
        Node Clothing(string name, Sprite picture, float x, float y, float reach) => Spot(name, picture, x, y, 290,
            thing => thing.Moves(-620, reach, .1f, .5f).Leaves(.6f),
            new PutsOn { who = pip, what = name });
        return new TestOneTapPart2().LooksFor(Place.Snow,
                [Cord("#8A5A3C", 10, new(-330, 400), new(300, 360), new(960, 400)), pip],
                [
                    Clothing("scarf", "🧣", -130, 240, -20),
                    Clothing("cap", "🧢", 290, 225, 330),
                    Clothing("coat", "🧥", 710, 235, -100),
                    Clothing("gloves", "🧤", 60, -180, -60),
                    Clothing("boots", "👢", 530, -190, -360),
                ],
                ("I have a red scarf. Which one is it?", "scarf"),
                ("My hands are cold! Find my gloves.", "gloves"),
                ("I have a blue cap. Which one is it?", "cap"),
                ("Put on my boots. Where are they?", "boots"),
                ("It's cold! Find my coat.", "coat"))
            .Opens(
                ("fox happy", "Hello, Pip! Come to my house!", Page(Place.LivingRoom, Friend("fox", 0, Pose.Phone, 1.6f, -520))),
                ("pip surprised", "OK, Fox! But it's snowy, and I'm cold!", Page(new Backdrop(Place.Snow, Mood.Snow),
                    Friend("pip", -120, Pose.Phone, 1.6f, -520).Trembles(),
                    Pic("⛄", 560, -70, 620))));
    }

    static Bring ToThe(string place, (string Name, Sprite Picture) thing, (float, float, float, float) at) => new($"Put the {thing.Name} {place}.", thing.Name, thing.Picture, at);

    // Somebody else sits in each wagon.
    static Node Train()
    {
        var part = new C2_L25_V2 { isRelated = true };
        (string Name, Sprite Picture)[] things = [("cap", "🧢"), ("boots", "👢"), ("scarf", "🧣"), ("ball", "⚽"), ("soup", "🍲")];
        string[] passengers = ["bear", "mouse", "panda", "rabbit", "zarir", "pip"];
        part._relatedParent = Group("wagons", 0, 0, 0, 0, passengers.Select((who, i) => Later(AsOne(
            Friend(who, 220, i == things.Length ? Pose.Cheer : Pose.Wave, .75f, who switch { "mouse" => 80, "pip" => 30, _ => -40 }).Feels(Feeling.Happy),
            Pic("wagon", 220, 20, 540)).At(1300, 0).Moves(0, 0, 0, .7f))));
        return part.Brings(Place.Station,
                [Landscape(new(Place.Station), 1.25f, 0, 130), Pic("🚂", -420, 50, 600), part._relatedParent],
                [.. things.Select(thing => ToThe("on the train", thing, (220, 40, 700, 560)))])
            .Opens(("pip happy", "All aboard! Let's pack the train.", Page(Place.Station,
                Pic("🚂", 330, -40, 860).Moves(250, -40, .1f, 1.5f),
                Friend("pip", -560, Pose.Cheer, 1.4f, -430).Wears(Clothes.Coat | Clothes.Scarf | Clothes.Boots | Clothes.Gloves))));
    }

    // Who is too heavy for the train?
    static Node Weigh()
    {
        var part = new C2_L25_V3 { isRelated = true, m_WeighList = ["15 kg", "12 kg", "11 kg", "18 kg", "13 kg"] };
        (string Name, Sprite Picture, Node OnIt)[] animals =
        [
            ("octopus", "🐙", Friend("🐙", 0, Pose.Cheer, .85f, 30)),
            ("turtle", "🐢", Friend("🐢", 0, Pose.Wave, .95f, 62)),
            ("crab", "🦀", Friend("🦀", 0, Pose.Cheer, .9f, 52)),
            ("big fish", "🐟", AsOne(Pic("🐟", 0, 185, 340).Wobbles(12, .1f).Wobbles(12, .7f), Pic("💦", 230, 270, 150))),
            ("rabbit", "🐇", Friend("🐇", 0, Pose.Jump, .85f, 62)),
        ];
        var scales = Scales("0 kg", 0, -60, 560);
        part.m_WeighTxt = scales["reading"].Get<Label>();
        // What lies on the scales after each question: nothing, or its animal.
        part._relatedParent = Group("on the scales", 0, 0, 0, 0,
            animals.Select(a => a.OnIt).Prepend(AsOne()).Select(animal => Later(Group("plate", 0, 0, 0, 0, Group("place", 0, 0, 0, 0, Later(animal))))));
        return part.Brings(Place.Beach,
                [Friend("pip", -720, Pose.Point, 1.2f, -300), Friend("bear", 740, Pose.Think, 1.15f, -320), scales, part._relatedParent],
                [.. animals.Select(a => new Bring($"How heavy is the {a.Name}? Put it on the scales.", a.Name, a.Picture, (0, 160, 680, 560)))])
            .Opens(("bear worried", "Oh no, I'm too heavy! Who wants to come with us?", Page(Place.Beach,
                Friend("bear", 60, Pose.SitOnTheGround, .95f, -80),
                Scales("90 kg", 60, -190, 640),
                Friend("pip", -620, Pose.Laugh, 1.2f))));
    }

    // Behind each letter its friend waits.
    static Node SmallLetters()
    {
        (char Letter, string Who)[] friends = [('b', "bear"), ('m', "mouse"), ('f', "fox"), ('s', "🐌"), ('p', "panda")];
        var part = new TestOneTapPart();
        var blocks = "bmfspaht".Select((letter, i) =>
        {
            var (x, y) = (-690 + i * 3 % 8 % 4 * 460, i * 3 % 8 < 4 ? 195 : -165);
            Node Block() => Panel($"{letter}", x, y, 300, 290, Scenic.Pastels[i % 5], Text($"{letter}", 220, 0, 16, 290, 280, Strong[i % 5].Darker(.2f), weight: 800));
            var who = friends.FirstOrDefault(f => f.Letter == letter).Who;
            return Playing($"{letter}", x, y, 300, 290, Block(),
                who is null ? null : Friend(who, x, Pose.Cheer, .85f, y - 130).Bobs(0, 50, .1f),
                AsOne(Block()).Sized(.55f).At(x * .45f + 60, y * .45f - 110));
        }).ToArray();
        var group = part.LooksFor(Place.Station, [], blocks, [.. friends.Select(f => ($"{f.Letter}, {f.Letter}, {(f.Who == "🐌" ? "snail" : f.Who)}. Which letter is it?", $"{f.Letter}"))]);
        // Who reads along would find the answer in the line.
        part.contentList = [.. part.contentList.Select(_ => "Listen! Which letter is it?")];
        return group.Opens(("owl happy", "Tickets, please! Listen to the first sound.", Page(Place.Station,
            Friend("owl", 260, Pose.Hold, 1.6f, -500, "🎫", "peaked-cap"),
            Friend("pip", -460, Pose.Stand, 1.2f).Feels(Feeling.Surprised))));
    }

    // Fox's house has walls of glass.
    static Node Rooms()
    {
        static Node Kitchen(Pose pose) => Page(Place.Kitchen, Friend("mum", 60, pose, 1.6f, -520));
        static Node Bedroom(params Node[] who) => Page(Place.Bedroom, [Pic("scenery/wooden bed", 0, -170, 1300), .. who]);
        static Node Bathroom(params Node[] who) => Page(Place.Bathroom, [Pic("scenery/washbasin", 0, -90, 800), .. who]);
        static Node LivingRoom(params Node[] who) => Page(Place.LivingRoom, [Pic("scenery/sofa", 0, -150, 1250), .. who]);
        static Node Garden(params Node[] who) => Page(Place.Garden, [Pic("scenery/flowers", -480, -230, 760), Pic("scenery/flowers", 420, -230, 760), .. who]);
        (string Name, string Question, Node Empty, Node Alive)[] rooms =
        [
            ("kitchen", "Mum is cooking. Where is she?", Kitchen(Pose.Cook), Kitchen(Pose.Cheer)),
            ("bedroom", "I'm tired. Where is my bed?", Bedroom(), Bedroom(Friend("bear", 100, Pose.Sleep, 1.3f, -60), Pic("💤", -420, 330, 360))),
            ("bathroom", "Wash your hands! Where do you go?", Bathroom(), Bathroom(Friend("panda", 560, Pose.Cheer, 1.5f, -560), Pic("🫧", -480, 200, 560))),
            ("living room", "Let's sit in the living room.", LivingRoom(), LivingRoom(Friend("fox", -270, Pose.Sit, 1.2f, -230), Friend("pip", 270, Pose.Sit, 1.2f, -230))),
            ("garden", "We have a garden with flowers. Find it.", Garden(), Garden(Friend("rabbit", 0, Pose.Jump, 1.5f, -480), Pic("🦋", 330, 330, 330))),
        ];
        const float width = 590, height = width * .5625f;
        return new TestOneTapPart().LooksFor(Place.Meadow,
                [Box(0, 0, 1960, 780, 0, "#FFE3B8", "#FFD39A"), Box(0, 432, 1960, 120, 0, "#E8705C", "#C9503E"), Box(0, 20, 1960, 22, 0, "#D69A66")],
                [.. rooms.Select((room, i) =>
                {
                    var at = i * 2 % 5;
                    var (x, y) = (at < 3 ? (at - 1) * 630 : (at - 3.5f) * 660, at < 3 ? 200 : -180);
                    Node Window(Node page) => AsOne(Box(x, y, width + 28, height + 28, 34, "#FFFFFF", "#DCE6F2"), Photo(page, x, y, width));
                    return Spot(room.Name, x, y, width, height, Window(room.Empty), Window(room.Alive));
                })],
                [.. rooms.Select(room => (room.Question, room.Name))])
            .AskedBy("pip", "bear tired", "mum", "fox happy", "fox proud")
            .Opens(("fox happy", "Here you are! Come into my house!", Page(Place.Garden,
                Pic("scenery/open cottage", 330, 20, 1000),
                Friend("fox", 290, Pose.Wave, 1, -380),
                Friend("pip", -430, Pose.Run, 1.2f).FacingRight())));
    }

    // Somebody else is hungry each time, and not everything is sweet.
    static Node Fruit()
    {
        const float table = -190;
        static Node Customer(string who, Sprite fruit, Feeling tastes)
        {
            var hungry = Friend(who, -660, Pose.Beg, 1.4f, -430).Feels(Feeling.Hungry);
            return AsOne(hungry, LeadsTo(new Instead { of = hungry }, Friend(who, -660, Pose.Eat, 1.4f, -430, fruit).Feels(tastes)));
        }
        Node Fruit(string name, Sprite picture, float x) => Playing(name, x, table + 160, 270, 290, Pic(picture, x, table + 150, 280), Pic(picture, x, table + 150, 280).Moves(-560, 30, 0, .35f).Leaves(.35f));
        var part = new TestOneTapPart2 { isRelated = true };
        return part.LooksFor(Place.Market,
                [
                    Landscape(new(Place.Market), 1.2f, 0, 70),
                    Own(part,
                    [
                        Customer("bear", "🍋", Feeling.Sour),
                        Customer("pip", "🍑", Feeling.Yummy),
                        Customer("rabbit", "🍐", Feeling.Yummy),
                        Customer("fox", "🥭", Feeling.Yummy),
                        Customer("mouse", "🥜", Feeling.Surprised),
                    ]),
                    Plank(270, table - 60, 1420, 160),
                    .. Awning(270, 400, 1420, 9, Color.Red),
                ],
                [Fruit("mango", "🥭", -300), Fruit("nut", "🥜", -20), Fruit("lemon", "🍋", 270), Fruit("pear", "🍐", 550), Fruit("peach", "🍑", 830)],
                ("Do you like lemons? Tap the lemon.", "lemon"),
                ("I like peaches. Find one for me.", "peach"),
                ("Do you like pears? Tap the pear.", "pear"),
                ("I want a mango. Which one is it?", "mango"),
                ("I have a nut. Where is it?", "nut"))
            .AskedBy("bear", "pip", "rabbit", "fox", "mouse")
            .Opens(("fox surprised", "Oh! My fridge is empty. Let's buy some fruit!", View(new(Place.Kitchen), 1.3f, 0, 60,
                Fridge(380, -370).Sized(1.1f),
                Friend("fox", -300, Pose.Head, 1.5f, -540))));
    }
}
