using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Pip's bed flies to the year 2100. Robots can do everything there but one thing, and that's what Pip can do.</summary>
public sealed class C10_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The city of tomorrow", "🌆");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Library,
        Place.Hills,
        Place.Beach,
        Place.LivingRoom,
        Place.Hills,
        Place.Laboratory,
        Place.Hills,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "owl", "robot", "pip", "grandpa", "bear", "robot", "pip", "mei"];

    public override Word[] Words =>
    [
        new("future", Future, "The future is all the days that aren't here yet.", "Tomorrow lives there, and next year, too."),
        new("flying car", Car, "A flying car will never wait at a red light.", "It has wheels and wings. What is it?"),
        new("underwater", Underwater, "Will people live underwater? Yes, next door to the fish!", "Where will you need a snorkel in bed?"),
        new("deliver", Deliver, "Robots will deliver our post.", "The parcel is at the shop, but you're at home. What will the robot do?"),
        new("electric", Electric, "Electric cars won't need drivers. They'll only need a plug.", "No petrol, no smoke, no noise! What is this bus?"),
        new("roof garden", Roof, "In a roof garden the tomatoes live upstairs.", "Where can you pick apples above the street?"),
    ];

    public override Phrase[] Phrases => ["Will people live underwater?", "Robots will cook.", "Cars won't need drivers."];

    public override Phrase[] Tale => ["Pip dreams of the year 2100.", "Robots do all the work, but none of them can tell a bedtime story."];

    const string Future = "future", Car = "flying-car", Underwater = "house under the sea", Deliver = "robot with a parcel",
        Electric = "car with a plug", Roof = "garden on a roof";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Future, () =>
        [
            Flat("sky", 0, 0, 590, 590, "#BFE8FF", 60),
            Tower(-170, -250, 130, 400, "#9B8CF2"),
            Tower(0, -250, 150, 520, "#5DB5F2"),
            Tower(175, -250, 130, 340, "#FF9FB8"),
            Flat("sign", 0, -210, 380, 130, "#24406B", 30, Text("2100", 100, 0, 0, 370, 130, Color.White, weight: 800)),
        ]);
        Sprite.Paint(Car, () =>
        [
            Pic("🪽", 195, 110, 330).Turned(-20),
            Pic("🚗", -20, -40, 480),
            Pic("🪽", 130, 40, 330).Turned(-40),
            Pic("☁️", -60, -235, 230),
            Pic("☁️", 130, -250, 170),
        ]);
        Sprite.Paint(Underwater, () =>
        [
            Flat("sea", 0, 0, 590, 590, "#2F8FD8", 60),
            Pill("sand", 0, -230, 560, 110, "#F0CF86"),
            Pic("🏠", 0, -60, 400),
            Pic("🐠", -190, 150, 170),
            Pic("🫧", 170, 170, 190),
        ]);
        Sprite.Paint(Deliver, () =>
        [
            Friend("robot", -140, Pose.Hold, .92f, -280, holds: "📦").FacingRight(),
            Friend("mei", 175, Pose.Cheer, .82f, -280),
        ]);
        Sprite.Paint(Electric, () =>
        [
            Scenic.Cord("#24406B", 22, new(150, -70), new(270, -230), new(40, -260), new(-110, -230)),
            Pic("🚙", 0, 60, 520),
            Pic("🔌", -190, -200, 200),
            Pic("⚡", 190, 210, 190),
        ]);
        Sprite.Paint(Roof, () =>
        [
            Flat("house", 0, -160, 560, 270, "#F2B28C", 20),
            Flat("window", -150, -170, 120, 120, "#BDE8FF", 16),
            Flat("window", 0, -170, 120, 120, "#BDE8FF", 16),
            Flat("window", 150, -170, 120, 120, "#BDE8FF", 16),
            Flat("roof", 0, -10, 600, 50, "#C9764F", 14),
            Pic("🌳", -170, 140, 290),
            Pic("🌻", 20, 90, 190),
            Pic("🌳", 180, 130, 270),
        ]);
    }

    static Node Flat(string name, float x, float y, float width, float height, Color color, float radius, params IEnumerable<IPiece?> with) =>
        Kit.Flat(name, x, y, width, height, color, radius).With(with);

    /// <summary>A round tower with a ring, on a ground of its own.</summary>
    static Node Tower(float x, float ground, float width, float height, Color colour) => Group("tower", x, ground + height / 2, width, height,
    [
        Kit.Flat("wall", 0, 0, width, height, colour, width / 2),
        Kit.Flat("light", -width * .28f, 0, width * .12f, height * .72f, colour.Lighter(.35f), width * .06f),
        .. Enumerable.Range(0, (int)(height / 95) - 1).Select(i => Pill("window",
            width * .08f, height / 2 - 85 - i * 90, width * .46f, 36, "#FFF6CF")),
        Pill("ring", 0, height * .24f, width * 1.5f, 34, colour.Darker(.18f)),
    ]);

    static Node Towers() => Group("towers", 0, 0, 0, 0,
        Tower(-820, -240, 190, 560, "#9B8CF2"),
        Tower(-560, -240, 150, 720, "#7FC8F8"),
        Tower(-330, -240, 170, 420, "#FFB3C6"),
        Tower(350, -240, 180, 520, "#8ADBC0"),
        Tower(590, -240, 160, 740, "#FFC98A"),
        Tower(840, -240, 190, 600, "#9CB8FF"),
        Grounds.Stretched("platform", 0, -375, 1924, 340, Color.White));

    /// <summary>A street of the year 2100.</summary>
    static Node City(params IEnumerable<IPiece?> with) => Page(Place.Hills, [Towers(), .. with]);

    static Node Plate(float x, float y) => Panel("plate", x, y, 330, 150, "#24406B", Text("2100", 110, 0, 0, 320, 150, Color.White, weight: 800));

    /// <summary>Robots sit round a bed, with their lights on or off.</summary>
    static IEnumerable<Node> Robots(bool sleep) =>
    [
        .. SideBySide(6, 330).Select(x => Friend("robot", x, Pose.SitOnTheGround, .6f, -200).Feels(sleep ? Feeling.Asleep : Feeling.Happy)),
        .. new[] { -790f, -480, 480, 790 }.Select(x => Friend("robot", x, Pose.SitOnTheGround, .78f).Feels(sleep ? Feeling.Asleep : Feeling.Happy)),
    ];

    public Node V1() => Story(
        ([("pip tired", "Goodnight, world …")],
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Friend("pip", -260, Pose.SleepInBed, 1.5f).Moves(-240, -200, 2, .8f).Moves(900, 330, 2.8f, 1.6f).Grows(.3f, 2.8f, 1.6f))),
        ([("pip surprised", "Where am I? Is this the future?")],
            City(Plate(430, 250), Friend("pip", -160, Pose.WakeUp, 1.5f))),
        ([("robot happy", "Welcome, Pip! We robots cook, clean and deliver everything.")],
            City(
                Friend("robot", -720, Pose.Cook, .95f),
                Friend("robot", -260, Pose.Bow, 1.2f).FacingRight(),
                Friend("pip", 300, Pose.Wave, 1.2f),
                Friend("robot", 730, Pose.Carry, .95f, holds: "📦"))),
        ([("pip surprised", "A flying car! But where's the driver?")],
            City(Pic(Car, 1200, 260, 560).Moves(240, 200, .2f, 1.6f), Friend("pip", -420, Pose.PointUp, 1.3f))),
        ([("robot laughs", "It's electric, and it knows the way. It only asks for music.")],
            City(
                Pic(Car, 280, 60, 760).Moves(280, 100, .5f, .5f).Moves(280, 50, 1.1f, .5f).Moves(280, 100, 1.7f, .5f),
                Friend("robot", -500, Pose.Dance, 1.2f),
                Friend("pip", -190, Pose.Dance, 1.1f))),
        ([("pip happy", "And there are carrots on the roof!")],
            Page(Place.Hills,
                Flat("house", 0, -440, 1700, 330, "#F2B28C", 20),
                Flat("roof", 0, -290, 1800, 90, "#C9764F", 20),
                Flat("bed", 330, -225, 860, 80, "#7A5133", 30),
                Pic("🥕", 60, -150, 170),
                Pic("🥕", 240, -150, 170),
                Pic("🥕", 420, -150, 170),
                Pic("🥕", 600, -150, 170),
                Pic("🐄", 660, 60, 430),
                Friend("pip", -260, Pose.Water, 1.3f, -245).FacingRight())),
        ([("pip happy", "These people live underwater! The fish look in and wave.")],
            Page(Place.UnderSea,
                Pic("🏠", 360, -80, 760),
                Pic("🐠", 40, 200, 230).Moves(160, 60, .6f, 1),
                Pic("🐡", 780, 330, 200).Moves(640, 110, .9f, 1),
                Friend("pip", -420, Pose.Swim, 1.3f, -120).FacingRight())),
        ([("pip tired", "What a day! Who will tell me a bedtime story?")],
            City(
                Friend("pip", 0, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Tired),
                Friend("robot", -560, Pose.Stand, 1.1f),
                Friend("robot", 560, Pose.Stand, 1.1f))),
        ([("robot worried", "Once upon a time there was a … a … beep.")],
            City(
                Friend("robot", -600, Pose.Stand, 1.1f).Feels(Feeling.Shy).Looks(0, 8),
                Friend("robot", 0, Pose.Read, 1.35f).Feels(Feeling.Worried),
                Friend("robot", 600, Pose.Stand, 1.1f).Feels(Feeling.Shy).Looks(0, 8))),
        ([("pip friendly", "You can't tell stories? Then sit down. I can!")],
            Page(new Backdrop(Place.Hills, Mood.Evening), [Towers(), .. Robots(false), Friend("pip", 0, Pose.Point, 1.15f)])),
        ([("pip", "… and they all lived happily. Goodnight, robots.")],
            Page(new Backdrop(Place.Hills, Mood.Night),
            [
                Towers(),
                Flat("night", 0, 0, 1920, 1080, "#1B245080", 0),
                .. Robots(true),
                Friend("pip", 0, Pose.Read, 1.15f),
            ])),
        ([("mum surprised", "Pip, why is the toaster in your bed?")],
            Page(Place.Bedroom,
                Friend("pip", -220, Pose.SitOnTheGround, 1.3f, -170).Feels(Feeling.Happy),
                Pic("toast", -220, 10, 170),
                Flat("toaster", -220, -70, 230, 140, "#C4CEDD", 40, Pill("knob", 80, 0, 30, 60, "#E5484D")),
                Pic("🛏️", -220, -170, 760),
                Friend("mum", 520, Pose.Head, 1.2f))));

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        City(Friend("robot", 250, Pose.Wave, .85f), Friend("pip", -60, Pose.UseATelescope, .9f).FacingRight()),
        Page(Place.Street,
            TrafficLight("red", 330, Ground, 480),
            Pic(Car, -500, 0, 380).Moves(40, -20, .1f, 1.6f)),
        Page(Place.UnderSea,
            Big("🏠", 80, -110, 440),
            Pic("🐠", -420, 30, 170).Moves(-150, -40, .1f, 1.5f)),
        Page(Place.Street,
            Friend("robot", -420, Pose.Carry, .95f, holds: "📦").Moves(-20, Ground, .1f, 1.4f),
            Pic("📮", 260, -190, 300)),
        Page(Place.Street,
            Big("🚌", 30, -110, 460),
            Pic("🔌", 560, -180, 230).Moves(310, -180, .2f, 1)),
        Page(Place.Hills,
            Big(Roof, 70, -110, 480),
            Pic("🍅", 190, 90, 110).Comes(.6f)));

    /// <summary>A picture, a line to build, and three sets of words for it.</summary>
    static Node ThreeWords(C10_L07_V3 part, Place place, string[][] sets, params (string Line, string Answer, Node Page)[] asked)
    {
        const float middle = 195;
        var answer = Text("", 62, 0, 0, 1200, weight: 800);
        part._proanswer = answer.Get<Label>();
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.objarray = [.. asked.Select((a, i) =>
        {
            var frame = Panel("picture", middle, 190, 884, 508, Color.White, Photo(a.Page, 0, 0, 860));
            return i == 0 ? frame : Later(frame);
        })];
        Color[] colours = ["#FFE3E6", "#FFF1C9", "#DFF5D3"];
        part.cardObjarray = [.. sets.Select((set, i) =>
        {
            var (width, letters) = (set.Length > 2 ? 325f : 420, OneSize(set, 290, 66));
            var cards = Group("words", middle, -250, 0, 0, set.Zip(SideBySide(set.Length, width + 25), (word, x) =>
            {
                var card = CardNode(word, width, 130, x, 0);
                (card.Get<Shape>()!.Color, card["face"]["text"].Get<Label>()!.FontSize) = (colours[i], letters);
                return card;
            }));
            return i == 0 ? cards : Later(cards);
        })];
        part.cardTransList = [.. part.cardObjarray.SelectMany(set => set.Children)];
        part.cards = [.. sets.SelectMany(set => set.Select(word => new Card { _identifier = word }))];
        return On(place, Scene(part, [Host(), .. part.objarray, Panel("paper", middle, -120, 1300, 104, "#FFFDF5", answer), .. part.cardObjarray]));
    }

    public Node V3() => ThreeWords(new C10_L07_V3(), Place.Hills,
        [["Robots", "Cars", "People", "Houses"], ["will", "won't"], ["cook.", "fly.", "swim.", "float."]],
        ("Mum is resting. Who will work in the kitchen?", "Robots,will,cook.",
            Page(Place.Kitchen,
                Friend("robot", -120, Pose.Cook, 1.5f).FacingRight(),
                Friend("mum", 620, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Tired))),
        ("How will cars get over the river?", "Cars,will,fly.",
            Page(Place.River, Pic(Car, -330, 200, 620), Pic(Car, 420, 60, 560))),
        ("How will people get to school underwater?", "People,will,swim.",
            Page(Place.UnderSea,
                Pic("🏫", 600, -80, 520),
                Friend("mum", -560, Pose.Swim, 1.1f, 60).FacingRight(),
                Friend("jun", -100, Pose.Swim, 1.2f, -160).FacingRight())),
        ("What will houses do when the sea comes?", "Houses,will,float.",
            Page(Place.Sea,
                Pic("🏠", -480, 10, 560),
                Pic("🏠", 700, 40, 440),
                Pic("🏡", 130, -40, 560),
                Flat("sea", 0, -400, 1920, 430, "#3F9FE6", 0),
                Pill("wave", -500, -180, 560, 70, "#5DB5F2"),
                Pill("wave", 160, -190, 620, 70, "#5DB5F2"),
                Pill("wave", 740, -180, 460, 70, "#5DB5F2"))),
        ("Will robots race the fish? Oh no, that's too wet!", "Robots,won't,swim.",
            Page(Place.Beach,
                Pill("pool", 420, -260, 900, 330, "#5DB5F2"),
                Pic("🐡", 420, -240, 260),
                Friend("robot", -420, Pose.Head, 1.5f).Feels(Feeling.Scared))),
        ("Will people stand at the stove? Not any more!", "People,won't,cook.",
            Page(Place.Garden, Pic("hammock", -60, -130, 900), Friend("dad", -60, Pose.Lie, 1.2f, -170))));

    public Node V4() => ThreeWords(new C10_L07_V4(), Place.Beach,
        [["Robots", "Cars", "Cows", "Children"], ["will", "won't"], ["learn.", "sneeze.", "fly.", "need drivers."]],
        ("Who will drive? Nobody!", "Cars,won't,need drivers.",
            Page(Place.Street, Pic("🚙", 0, -100, 900), Pic("💺", 0, 300, 260))),
        ("Will there still be school? Of course!", "Children,will,learn.",
            Page(Place.Space,
                Pill("cloud", 0, -300, 1500, 330, Color.White),
                Pic("🏫", -420, 0, 560),
                Friend("mei", 160, Pose.Read, 1.2f, -300),
                Friend("jun", 560, Pose.Write, 1.2f, -300))),
        ("Robots have no noses. So …", "Robots,won't,sneeze.",
            Page(Place.Kitchen,
                Friend("robot", -300, Pose.Stand, 1.5f).Feels(Feeling.Happy),
                Pic("spices", 360, -150, 560),
                Friend("fox", 780, Pose.Sneeze, 1.1f))),
        ("Will cows have wings? Don't be silly!", "Cows,won't,fly.",
            Page(Place.Hills,
                Flat("house", 0, -400, 1100, 440, "#F2B28C", 20),
                Flat("roof", 0, -170, 1200, 70, "#C9764F", 20),
                Pic("🐄", 0, 110, 620))),
        ("They can't tell stories yet. But soon …", "Robots,will,learn.",
            Page(Place.Library, Friend("robot", -160, Pose.Read, 1.6f), Pic("📚", 520, -160, 460))));

    public Node V5() => Dialogue(
        ("grandpa listens", "Pip, will there be grandpas in the future?", "pip, grandma"),
        ("pip happy draws", "Yes! With electric shoes.", "🛼 at -260 -250 size .9"),
        ("grandpa happy skates at 260", "Whee! I'll deliver the newspapers myself!", "🛼 goes, 🗞️ at 0 200"),
        ("grandma worried", "Will the shoes stop, too?", "grandpa surprised skates at -560, 🗞️ goes"),
        ("pip shy", "I didn't draw a stop button.", "grandpa skates at 560, grandma head"),
        ("grandpa surprised pointup skates at -560", "Then please draw a very soft wall!", "pip draws, pillow at -800 -200 size 1.3"));

    public Node V6()
    {
        (string Who, string Line, Node Seen, (string Name, Sprite Picture)[] Cards, string Reply)[] asked =
        [
            ("bear", "Will I need a spade in the roof garden?",
                Page(Place.Hills, Pic(Roof, 0, 40, 980)),
                [("yes, a spade", "spade"), ("no, a boat", "⛵"), ("no, a bed", "🛏️")],
                "Good. I like digging near the clouds."),
            ("mouse", "What will the robot deliver to me?",
                City(Friend("robot", 0, Pose.Hold, 1.5f, holds: "📦"), Pic("🔎", 560, 60, 420)),
                [("a bus", "🚌"), ("cheese", "🧀"), ("a tree", "🌳")],
                "It's the only thing that fits."),
            ("panda", "Where will the flying car stop?",
                City(
                    Pic(Car, 0, 240, 700),
                    Flat("house", 0, -420, 900, 420, "#F2B28C", 20),
                    Flat("roof", 0, -190, 1000, 70, "#C9764F", 20),
                    Pic("🅿️", 0, -60, 190)),
                [("in the sea", "🌊"), ("in bed", "🛏️"), ("on the roof", Roof)],
                "Then I'll go down the slide."),
            ("owl", "Who will live underwater with me?",
                Page(Place.UnderSea, Pic("🏠", 0, -40, 800), Pic("🫧", -480, 180, 300), Pic("🫧", 500, 240, 260)),
                [("a fish", "🐠"), ("a cow", "🐄"), ("a camel", "🐪")],
                "It never says a word. Wonderful!"),
            ("fox", "What will my electric bike drink?",
                City(Pic("🚲", 0, -60, 860), Pic("🔌", 520, 180, 330)),
                [("milk", "🥛"), ("nothing", "plain-bowl"), ("soup", "soup")],
                "So I can have the soup."),
        ];
        string[] right = ["yes, a spade", "cheese", "on the roof", "a fish", "nothing"];
        const float middle = 215, size = 250;
        var part = new C10_L07_V6 { problems = [.. asked.Select((a, i) => a.Who.Asks(a.Line, right[i]))] };
        part.objarray = [.. asked.Select((a, i) => First(i, Group("asks", 0, 0, 0, 0,
            Friend(a.Who, -680, Pose.Think, 1.05f),
            Panel("picture", middle, 215, 804, 462, Color.White, Photo(a.Seen, 0, 0, 780)))))];
        part.cardObjarray = [.. asked.Select((a, i) => First(i, Group("cards", middle, -190, 0, 0, a.Cards.Zip(SideBySide(3, size + 150), (c, x) =>
        {
            var card = CardNode(c.Name, size + 110, size, x, 0);
            card["face"].Add(Text(c.Name, 48, 0, -size * .3f, size + 90, weight: 800));
            card["face"]["Image"].Fill(45).At(0, 32);
            return card;
        }))))];
        part.cardTransList = [.. part.cardObjarray.SelectMany(set => set.Children)];
        part.cards = [.. asked.SelectMany((a, i) => a.Cards.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = c.Picture,
            _rightdescription = a.Reply,
            _rightaudio = c.Name == right[i] ? Spoken(a.Reply, a.Who) : null,
        }))];
        return On(Place.Hills,
            Scene(part, [Towers(), Later(Named("right", Pill("light", -680, -70, 470, 640, "#FFF3C4A0"))), .. part.objarray, .. part.cardObjarray]));

        static Node First(int i, Node thing) => i == 0 ? thing : Later(thing);
    }

    public Node V7()
    {
        var scene = PicturesWithReplies.Of(new C10_L07_V7(), Place.Laboratory,
            [("rain", "🌧️"), ("battery", "🔋"), ("music", "🎵"), ("story", "📖"), ("oil", "oil-can")],
            (Doing("robot", Pose.Wave), "My arm says: squeak, squeak!", "oil", "Ah! Now it's silent.", "Squeak! That didn't help."),
            (Doing("robot", Pose.SitOnTheGround),
                "I'm slow and tired, and I'm electric.", "battery", "One hundred per cent! Let's go!", "Zzz … beep … no."),
            (Doing("robot", Pose.Dance), "I want to dance with the flying cars.", "music", "Beep, beep, boogie!", "I can't dance to that."),
            (Doing("robot", Pose.Shoulders),
                "I can cook, but one thing I can't do at bedtime.", "story", "Once upon a time … Please help me!",
                "No, that's easy for me."),
            (Doing("robot", Pose.Hold, "☂️"),
                "It falls from the sky, and I'll go rusty.", "rain", "Quick, open the umbrella!", "That never falls on my head."));
        scene.Becomes(
            ("oil", AsOne(Robot(Pose.Wave), Pic("oil-can", 150, 140, 150))),
            ("battery", AsOne(Robot(Pose.Run), Pic("🔋", 170, 150, 120))),
            ("music", AsOne(Robot(Pose.Dance), Pic("🎵", -170, 150, 120), Pic("🎵", 180, 120, 140))),
            ("story", Robot(Pose.Read)),
            ("rain", AsOne(Pic("🌧️", -150, 170, 120), Robot(Pose.Cheer), Pic("☂️", 0, 135, 250))));
        return scene.Lying(Later(Named("right", Pill("light", -730, -70, 470, 640, "#FFF3C4A0"))));

        static Node Robot(Pose pose) => Friend("robot", 0, pose, .68f, -210).Feels(Feeling.Happy);
    }

    public Node V8()
    {
        (string Line, float X, float Y, float Zoom)[] tour =
        [
            ("This is my city. I'll show you everything!", 0, 0, 1),
            ("In this tower robots will cook, and apple trees will grow.", -620, 90, 1.7f),
            ("The school will be underwater. We'll dive at break time.", 560, -190, 1.8f),
            ("The flying car will deliver pizza. It won't need a driver.", 330, 300, 1.8f),
            ("And that will be me, mayor of the future!", -120, -200, 2),
        ];
        (string Line, string More, string Answer, float X, float Y, float Zoom)[] asked =
        [
            ("Look at the tower.", "What will grow on it?", "trees", -620, 200, 1.35f),
            ("The children are swimming.", "Where are they going?", "school", 560, -400, 1.6f),
            ("It flies past with a hot box.", "What's in it?", "pizza", 330, 220, 1.6f),
            ("She's yellow and very important.", "Who is she?", "Pip", -120, -400, 1.6f),
        ];
        (string Name, Sprite Picture)[] cards = [("school", "🏫"), ("Pip", "🐥"), ("trees", "🌳"), ("pizza", "🍕")];
        var part = new C10_L7_V8
        {
            introNo = tour.Length,
            contentList = [.. tour.Select(t => t.Line)],
            clipList = Spoken(tour.Select(t => t.Line)),
            state = [.. tour.Select(t => ViewOf(t.X, t.Y, t.Zoom)), .. asked.Select(a => ViewOf(a.X, a.Y, a.Zoom))],
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line),
                _extraQuestion = a.More,
                _extraAudio = Spoken(a.More),
                _answer = a.Answer,
            })],
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
            cardTransList = [.. cards.Zip(SideBySide(4, 260), (c, x) => CardNode(c.Name, 235, 200, x, -245))],
        };
        return Scene(part,
        [
            new Node("BG")
            {
                With =
                {
                    new Backdrop(Place.Hills),
                    Detail("tower", -620, 20, 460, 900,
                        Tower(0, -330, 400, 640, "#7FC8F8"),
                        Flat("kitchen", 0, -40, 300, 210, "#FFF3D6", 30, Pic(Doing("robot", Pose.Cook), 0, 0, 200)),
                        Pic("🌳", -110, 360, 240),
                        Pic("🌳", 100, 370, 260),
                        Pic("🍎", -120, 380, 60),
                        Pic("🍎", 110, 400, 60)),
                    Detail("school", 560, -130, 760, 440,
                        Flat("lake", 0, 0, 760, 430, "#3F9FE6", 90),
                        Pic("🏫", 170, -10, 330),
                        Pic("🐠", 320, 120, 90),
                        Friend("mei", -230, Pose.Swim, .45f, 0).FacingRight(),
                        Friend("jun", -120, Pose.Swim, .45f, -150).FacingRight()),
                    Detail("car", 330, 320, 480, 380, Pic(Car, 0, 0, 380), Pic("🍕", 40, 120, 120)),
                    Detail("mayor", -120, -170, 380, 480,
                        Pill("stage", 0, -190, 360, 90, "#F2647A"),
                        Friend("pip", 0, Pose.Wave, .8f, -170, wears: "🎩")),
                    Pic("sign 2100", -120, 330, 300),
                },
            }.Fill(),
            Later(Group("cards", 0, 0, 0, 0, [Panel("tray", 0, -245, 1080, 232, "#FFF6E0"), .. part.cardTransList])),
            .. part.state.Select(view => view.target),
        ]);

        static Node Detail(string name,
            float x, float y, float width, float height, params IEnumerable<IPiece?> with) => Group(name, x, y, width, height,
            [
                Later("focus",
                    Group("", 0, 0,
                        width, height,
                        new Shape { Color = "#FFF3C480", Radius = 90, Border = 12, BorderColor = Color.Yellow, Touchable = false })),
                .. with,
            ]);
    }

    public Node V9()
    {
        var part = new C10_L07_V9();
        return WithCounter(SentenceScenes.Gaps(part, Place.Hills, isLarge: false,
        [
            ("Sit down, Mum! Robots will [cook].",
                Page(Place.Kitchen, Friend("robot", -160, Pose.Cook, 1.7f), Friend("mum", 580, Pose.SitOnTheGround, 1.3f))),
            ("Look, cars without [drivers]!", Page(Place.Street, Pic("🚙", -300, -60, 760), Pic("🚗", 520, -150, 620))),
            ("My cousin lives [underwater]. Blub!", Page(Place.UnderSea, Pic("🏠", 0, -60, 900), Pic("🫧", -560, 200, 330))),
            ("No red lights for a [flying] car!", Page(Place.Forest, Pic(Car, 0, 140, 960))),
            ("Our [roof] garden is on top of the house.", Page(Place.Hills, Pic(Roof, 0, 0, 1000))),
            ("This bus has a plug. It's [electric].", Page(Place.Street, Pic("🚌", -100, 0, 900), Pic("🔌", 620, -160, 420))),
            ("It will [deliver] your new shoes at ten.", City(Friend("robot", 0, Pose.Hold, 1.8f, holds: "📦"))),
            ("[Will] people live on the moon?",
                Page(Place.Space, Pic("🌕", 0, 0, 900), Pic("🏠", 0, 200, 330), Friend("jun", -720, Pose.PointUp, 1.2f))),
            ("It's a robot. It [won't] eat your sandwich.",
                Page(Place.Kitchen, Friend("robot", -330, Pose.Stand, 1.7f).Feels(Feeling.Bored), Pic("🥪", 420, -120, 560))),
            ("Nobody can see the [future], but we can build it.", City(Plate(420, 330), Friend("pip", -200, Pose.UseATelescope, 1.7f).FacingRight())),
        ]), part, Grows.Rocket);
    }
}
