using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Sentences about the year 2100. As soon as one is whole, it comes true.
public sealed partial class C10_L07
{
    /// <summary>A sentence of three words is built under the picture that asks for it, or beside it. When it's whole, the picture does what it says.</summary>
    static Node ThreeWords(C10_L07_V3 part, Place place, string[][] sets, params (string Line, string Answer, Node Page, Node Then)[] asked)
    {
        var answer = Text("", 66, 0, 0, 1000, weight: 800);
        part._proanswer = answer.Get<Label>();
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.objarray = [.. asked.Select(a => Later(new Node("page") { With = { Named("asks", a.Page), Later("then", a.Then) } }.Fill()))];
        // When the words are gone, all moves into the middle.
        foreach (var there in asked.Select(a => a.Then["there"])) there.Moves(0, there.Position.Y, .1f, .6f);
        Color[] colours = ["#FFE3E6", "#FFF1C9", "#DFF5D3"];
        part.cardObjarray = [.. sets.Select((set, i) =>
        {
            var letters = OneSize(set.SelectMany(word => word.Split(' ')), 240, 66);
            return Later(Group("words", 0, 0, 0, 0, set.Zip(SideBySide(set.Length, 168), (word, y) =>
            {
                var card = CardNode(word, 410, 154, 735, -y);
                var text = card["face"]["text"];
                (card.Get<Shape>()!.Color, text.Get<Label>()!.FontSize) = (colours[i], letters);
                (text.Position, text.Size) = (new(62, 0), new(-150, -20));
                card["face"].Add(Pic(Means(word), -130, 0, 118));
                return card;
            })));
        })];
        part.cardTransList = [.. part.cardObjarray.SelectMany(set => set.Children)];
        part.cards = [.. sets.SelectMany(set => set.Select(word => new Card { _identifier = word }))];
        return On(place, Scene(part, [.. part.objarray, Panel("paper", -60, 452, 1000, 116, "#FFFDF5", answer), .. part.cardObjarray]));
    }

    /// <summary>The picture beside a written word.</summary>
    static Sprite Means(string word) => word switch
    {
        "Robots" => "🤖",
        "Cars" => "scenery/flying car",
        "People" => People,
        "Children" => Children,
        "Houses" => "🏠",
        "Cows" => "🐄",
        "will" => "👍",
        "won't" => "👎",
        "cook." => "🍳",
        "fly." => "flying-gull",
        "swim." => "🏊",
        "float." => "⛵",
        "learn." => "📖",
        "sneeze." => "🤧",
        _ => "scenery/steering wheel",
    };

    static Node Wide(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.25f, -60, 60, Group("there", -215, -70, 0, 0, there).Sized(.9f));

    public Node V3() => ThreeWords(new C10_L07_V3(), Place.Kitchen,
        [["Robots", "Cars", "People", "Houses"], ["will", "won't"], ["cook.", "fly.", "swim.", "float."]],
        ("Mum is resting. Who will work in the kitchen?", "Robots,will,cook.",
            Wide(new(Place.Kitchen),
                Friend("robot", -330, Pose.Hold, 1.15f, holds: "frying-pan", wears: "cook's cap").FacingRight(),
                Furniture("sofa", 430, -215, 1.1f),
                Friend("mum", 430, Pose.Sit, .8f, -230).Feels(Feeling.Tired)),
            Wide(new(Place.Kitchen),
                Friend("robot", -330, Pose.Hold, 1.15f, holds: "frying-pan", wears: "cook's cap").FacingRight(),
                Pic("🥞", -60, 60, 230).Floating().Bobs(0, 170, .1f, .4f).Bobs(0, 170, 1.1f, .4f),
                Furniture("sofa", 430, -215, 1.1f),
                Friend("mum", 430, Pose.Eat, .8f, -230, "🥞"))),
        ("The bridge is broken! But what has wings?", "Cars,will,fly.",
            AtTheBridge(FlyingCar(430, -190, 700, Friend("fox", 0, Pose.Shrug, .58f, -85).InAHole())),
            AtTheBridge(FlyingCar(430, -190, 700, Friend("fox", 0, Pose.Cheer, .58f, -85).InAHole()).Moves(-100, 310, 0, 1.3f).Moves(-300, 310, 1.4f, 2))),
        ("How will Mei and Jun get to school underwater?", "People,will,swim.",
            Wide(new(Place.UnderSea),
                GlassHouse(480, 0, 540, Pic("🏫", 0, -10, 390)),
                Friend("mei", -560, Pose.Wave, .95f),
                Friend("jun", -200, Pose.Point, .95f).FacingRight()),
            Wide(new(Place.UnderSea),
                GlassHouse(520, 0, 560, Pic("🏫", 0, -10, 400)),
                Friend("mei", -560, Pose.Swim, .95f, -60).FacingRight().Moves(-430, -30, 0, 2),
                Friend("jun", -200, Pose.Swim, .95f, -260).FacingRight().Moves(60, -230, 0, 2),
                Pic("🐠", -760, -160, 260).Moves(-300, -120, 0, 2))),
        ("Here comes the sea! What will keep the cat dry?", "Houses,will,float.",
            Wide(new(Place.Beach),
                Pic("🏠", -420, -130, 520).Floating().Turned(7).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f),
                HouseOfTheCat(300, -60),
                Flat("wave", 0, -830, 3200, 500, "#5DB5F2", 0).Moves(0, -460, .1f, 1.2f)),
            Wide(new(Place.Sea),
                Flat("wave", 0, -330, 3200, 700, "#5DB5F2", 0),
                Pic("🏠", -460, 40, 440).Floating().Turned(9).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f),
                HouseOfTheCat(320, 0).Turned(-6).Bobs(0, 40, .9f, .8f),
                Flat("wave", 0, -430, 3200, 560, "#5DB5F2", 0))),
        ("The fish wants a race. Who says: no, it's too wet?", "Robots,won't,swim.",
            Wide(new(Place.Beach),
                Robot(-300, Pose.Head, 1.2f).Feels(Feeling.Scared),
                InTheWaves(Pose.Wave)),
            Wide(new(Place.Beach),
                Pic("🏖️", -620, -60, 620),
                Robot(-260, Pose.Drink, 1.1f, "oil-can").Feels(Feeling.Happy),
                InTheWaves(Pose.Cheer))),
        ("Poor Dad is tired! Who will have a rest now?", "People,won't,cook.",
            Wide(new(Place.Garden), Friend("dad", -300, Pose.Cook, .98f).Feels(Feeling.Tired), Robot(420, Pose.Beckon, 1.1f)),
            Wide(new(Place.Garden),
                Furniture("sofa", -340, -215, 1.15f), Friend("dad", -340, Pose.Eat, .8f, -230, "🍕"),
                Robot(420, Pose.Cook, 1.1f))));

    static Node HouseOfTheCat(float x, float y) => Group("house", x, y, 0, 0, Friend("🐈", 10, Pose.Sit, .55f, 150).Floating(), Pic("🏡", 0, 0, 560).Floating());

    static Node AtTheBridge(Node car) => Wide(new(Place.Meadow),
        Scenic.Cut("M -500 -50 L -190 -50 L 80 560 L -820 560 Z", 10, "#5AA9DA", "#3F8FCB"),
        Pic("broken-bridge", -350, -90, 900).Floating(),
        car);

    /// <summary>A fish that jumps out of the sea.</summary>
    static Node InTheWaves(Pose does) => AsOne(
        Friend("🐠", 440, does, .9f, -20).Floating().Bobs(0, 130, .2f, .5f).Bobs(0, 130, 1.7f, .5f),
        Pic("splash", 440, -5, 400).Floating());

    static Node Beside(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.25f, -60, 60, Group("there", -300, 0, 0, 0, there).Sized(1.08f));

    public Node V4() => ThreeWords(new C10_L07_V4(), Place.FutureCity,
        [["Robots", "Cars", "Cows", "Children"], ["will", "won't"], ["learn.", "sneeze.", "fly.", "need drivers."]],
        ("Nobody is at the wheel! Why not?", "Cars,won't,need drivers.",
            Beside(new(Place.FutureCity, Mood.Evening), FlyingCar(-200, -190, 800), Friend("panda", 470, Pose.Shrug, 1.05f)),
            Beside(new(Place.FutureCity, Mood.Evening), FlyingCar(-200, -190, 800).Moves(-180, 130, 0, 1.6f), Friend("panda", 530, Pose.Wave, 1.1f))),
        ("Mei and Jun have a school on the moon! What for?", "Children,will,learn.",
            Beside(new(Place.Space),
                GlassHouse(80, 20, 560, Pic("🏫", 0, -20, 410)),
                Friend("mei", -370, Pose.Jump, .95f, -330),
                Friend("jun", 530, Pose.Jump, .95f, -330)),
            Beside(new(Place.Space),
                Friend("mei", -420, Pose.Read, 1, -300),
                Robot(-30, Pose.Explain, 1.1f, y: -300),
                Friend("jun", 400, Pose.Write, 1, -300))),
        ("Pepper! Fox will sneeze. But who has no nose?", "Robots,won't,sneeze.",
            Beside(new(Place.Kitchen), Pic("spices", 60, -230, 300), Robot(-300, Pose.Stand, 1.2f), Friend("fox", 400, Pose.Nose, 1.15f).Feels(Feeling.Worried)),
            Beside(new(Place.Kitchen), Pic("spices", 60, -230, 300), Robot(-300, Pose.Hold, 1.2f, "tissue"), Friend("fox", 400, Pose.Sneeze, 1.15f))),
        ("She has two feathers, but she's much too heavy!", "Cows,won't,fly.",
            Beside(new(Place.Hills), Feather("#E5484D", -300), Feather("#3B8BEA", 300).Mirrored(), Friend("🐄", 0, Pose.Cheer, 1.05f).Bobs(0, 50, .3f, .4f).Bobs(0, 50, 1.2f, .4f)),
            Beside(new(Place.Hills), Friend("🐄", 0, Pose.Sit, 1.15f).Feels(Feeling.Surprised), Pic("💫", 330, 270, 230).Comes(.2f), Feather("#E5484D", -300).Moves(-430, -230, .1f, .8f).Turns(-70, .1f, .8f), Feather("#3B8BEA", 300).Mirrored().Moves(430, -230, .3f, .8f).Turns(60, .3f, .8f))),
        ("This robot can't tell a story yet. But soon …", "Robots,will,learn.",
            Beside(new(Place.Library), Robot(60, Pose.Read, 1.1f).Feels(Feeling.Worried)),
            Beside(new(Place.Library), Friend("pip", -330, Pose.Explain, 1.1f), Robot(260, Pose.Read, 1.2f).Feels(Feeling.Happy))));

    static Node Feather(string colour, float x) => Pic(Dyed("🪶", colour), x, 50, 430).Floating();

    /// <summary>Apple trees grow on top of it.</summary>
    static Node GardenHouse(float x) => AsOne(
        Flat("wall", x, -185, 620, 330, "#F2B28C", 20),
        Pic("🚪", x, -225, 250),
        Flat("window", x - 200, -170, 130, 130, "#BDE8FF", 16),
        Flat("window", x + 200, -170, 130, 130, "#BDE8FF", 16),
        Deck(x, -25, 680, 50),
        AppleTree(x - 210, 140, 300),
        AppleTree(x + 210, 140, 300));

    /// <summary>Its last block comes from above.</summary>
    static Node HighestTower(float x) => AsOne(
    [
        .. new[] { "#5DB5F2", "#FFC93C", "#6DBB50" }.Select((colour, i) => Flat("block", x, -255 + i * 150, 260, 146, colour, 16,
            SideBySide(2, 110).Select(side => Flat("window", side, 0, 70, 80, "#EAF7FF", 10)))),
        Sign2100(x, 600, 300).Moves(x, 180, .1f, 1),
    ]);

    static Node BusCable() => Cable(new(150, -230), new(0, -300), new(-120, -290), new(-190, -180));

    public Node V9()
    {
        var scene = new C10_L07_V9().OnPages(Place.FutureCity,
            ("Sit down, Mum! Robots will [cook].", "sleep, swim",
                AboveWords(new(Place.Kitchen), Friend("mum", -110, Pose.Cook, 1.1f).Feels(Feeling.Tired), Robot(490, Pose.Beckon, 1)),
                AboveWords(new(Place.Kitchen), Furniture("sofa", -90, -215, 1.1f), Friend("mum", -90, Pose.Sit, .85f, -230, "☕"), Robot(620, Pose.Cook, 1.1f))),
            ("Look, cars without [drivers]!", "wheels, wings",
                AboveWords(new(Place.Park), FlyingCar(215, -60, 900)),
                AboveWords(new(Place.Park), FlyingCar(215, -60, 900).Moves(60, 60, .2f, 1.5f), Friend("🐕", 610, Pose.Cheer, 1))),
            ("My cousin lives [underwater]. Blub!", "upstairs, in a tree",
                AboveWords(new(Place.UnderSea), GlassHouse(215, -40, 620, Friend("rabbit", 0, Pose.Wave, .85f, -240))),
                AboveWords(new(Place.UnderSea), GlassHouse(215, -40, 620, Friend("rabbit", 0, Pose.Hold, .85f, -240, "🍰")), Pic("🐙", 1300, 0, 420).Moves(690, 0, .1f, 1))),
            ("No red lights for a [flying] car!", "sleeping, broken",
                AboveWords(City(), TrafficLight("red", -180, Ground, 520), FlyingCar(400, -70, 700, Friend("fox", 0, Pose.Shrug, .58f, -80).InAHole()).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f)),
                AboveWords(City(), TrafficLight("red", -180, Ground, 520), FlyingCar(400, -190, 700, Friend("fox", 0, Pose.Cheer, .58f, -80).InAHole()).Moves(330, 100, .1f, 1.2f))),
            ("Our [roof] garden is on top of the house.", "school, beach",
                AboveWords(City(), GardenHouse(150)),
                AboveWords(City(), GardenHouse(150), Friend("bear", 150, Pose.Water, .55f, 0).Floating())),
            ("This bus has a plug. It's [electric].", "hungry, wooden",
                AboveWords(new(Place.Street), BusCable(), Pic("🚌", 370, -130, 540), Robot(-160, Pose.Hold, 1, "🔌").FacingRight()),
                AboveWords(new(Place.Street), BusCable(), Pic("🚌", 370, -130, 540).Bobs(0, 40, .2f, .2f).Bobs(0, 40, .9f, .2f), Pic("⚡", 370, 200, 230).Comes(.2f), Robot(-160, Pose.Hold, 1, "🔌").FacingRight().Feels(Feeling.Laughs))),
            ("It will [deliver] your new shoes at ten.", "eat, paint",
                AboveWords(new(Place.Garden), Robot(260, Pose.Carry, 1.25f), Pic("clock 10:00", -220, 110, 270)),
                AboveWords(new(Place.Garden), Robot(260, Pose.Bow, 1.1f), Friend("mei", 690, Pose.Hold, 1.1f, holds: "👟"), Pic("clock 10:00", -220, 110, 270))),
            ("[Will] people live on the moon?", "Are, Have",
                AboveWords(City(Mood.Night), Pic("🌕", 430, 60, 560), Friend("jun", -130, Pose.UseATelescope, 1.1f).FacingRight()),
                AboveWords(City(Mood.Night), Pic("🌕", 430, 60, 560), GlassHouse(430, 90, 330, Pic("🏠", 0, -10, 220)).Comes(.1f), Friend("jun", -130, Pose.PointUp, 1.1f).FacingRight())),
            ("It's a robot. It [won't] eat your sandwich.", "isn't, hasn't",
                AboveWords(new(Place.Garden), Friend("fox", -60, Pose.Hold, 1.1f, holds: "🥪").Feels(Feeling.Worried), Robot(500, Pose.Stand, 1.15f)),
                AboveWords(new(Place.Garden), Friend("fox", -60, Pose.Eat, 1.1f, holds: "🥪"), Robot(500, Pose.Drink, 1.15f, "oil-can"))),
            ("Come on, let's build the [future]!", "moon, letter",
                AboveWords(City(Mood.Evening), Panel("plan", 300, 60, 470, 310, "#FFFDF5", Photo(Page(City(), Sign2100(0, 240, 700)), 0, 0, 420)), Friend("pip", -260, Pose.Draw, 1).FacingRight()),
                AboveWords(City(Mood.Evening), HighestTower(215), Friend("pip", -190, Pose.PointUp, 1.1f).FacingRight(), Robot(620, Pose.PointUp, 1.1f).Feels(Feeling.Happy))));
        Closing(scene, Grows.Robot);
        // There is room for a large one.
        var robot = scene["growing"];
        robot.At(-735, -400).Zoom = 1.25f;
        // It comes nearer with each piece, and tries out what is new.
        robot.Get<Growing>()!.IsSmall = true;
        robot["eyes"].Grows(1.3f, .6f, .2f).Grows(1, 1, .2f);
        robot["mouth"].Add(Pic("🎵", 130, 70, 110).Comes(.4f).Leaves(2));
        foreach (var piece in new[] { "left arm", "right arm", "antenna" }) robot[piece].Wobbles(22, .5f).Wobbles(22, 1.1f);
        robot["heart"].Grows(1.6f, .5f, .2f).Grows(1, .8f, .2f).Grows(1.6f, 1.1f, .2f).Grows(1, 1.4f, .2f);
        return scene
            .Ends("robot", "Beep! I'm ready. Now tell me a story!")
            .Farewell(
                ([("pip happy", "Once upon a time there was a little robot …")],
                    View(new(Place.Bedroom, Mood.Night), 1.3f, -260, 60,
                        Group("bed", 0, -180, 0, 0,
                            Pic("scenery/wooden bed", 0, 0, 1350),
                            Friend("pip", -290, Pose.Hold, 1.3f, -150, "📖"),
                            Grown(Grows.Robot, "pip", 200, -170, 1.3f),
                            Scenic.Stretched("scenery/blanket", 60, -70, 1140, 340))).Bare(Furnishing.Bed)),
                ([("robot happy", "… and he lived happily in the future. Goodnight, Pip!")],
                    View(new(Place.Bedroom, Mood.Night), 1.6f, -300, 60,
                        Friend("pip", -330, Pose.SleepInBed, 1.9f, -260),
                        Robot(560, Pose.Read, 1.7f, y: -520)).Bare(Furnishing.Bed)));
    }
}
