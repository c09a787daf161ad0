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
        Color[] colours = ["#FFE3E6", "#FFF1C9", "#DFF5D3"];
        part.cardObjarray = [.. sets.Select((set, i) =>
        {
            var letters = OneSize(set, 310, 70);
            return Later(Group("words", 0, 0, 0, 0, set.Zip(SideBySide(set.Length, 160), (word, y) =>
            {
                var card = CardNode(word, 350, 132, 740, -y);
                (card.Get<Shape>()!.Color, card["face"]["text"].Get<Label>()!.FontSize) = (colours[i], letters);
                return card;
            })));
        })];
        part.cardTransList = [.. part.cardObjarray.SelectMany(set => set.Children)];
        part.cards = [.. sets.SelectMany(set => set.Select(word => new Card { _identifier = word }))];
        return On(place, Scene(part, [.. part.objarray, Panel("paper", -60, 452, 1000, 116, "#FFFDF5", answer), .. part.cardObjarray]));
    }

    static Node Wide(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.25f, -60, 60, Group("there", -215, -70, 0, 0, there).Sized(.9f));

    public Node V3() => ThreeWords(new C10_L07_V3(), Place.Kitchen,
        [["Robots", "Cars", "People", "Houses"], ["will", "won't"], ["cook.", "fly.", "swim.", "float."]],
        ("Mum is resting. Who will work in the kitchen?", "Robots,will,cook.",
            Wide(new(Place.Kitchen),
                Friend("robot", -330, Pose.Hold, 1.15f, holds: "frying-pan", wears: "cook's cap").FacingRight(),
                Furniture("sofa", 430, -215, 1.1f),
                Friend("mum", 430, Pose.Sit, .8f, -230).Feels(Feeling.Tired)),
            Wide(new(Place.Kitchen),
                Friend("robot", -280, Pose.Cook, 1.15f, wears: "cook's cap"),
                Pic("🥞", -560, 90, 230).Bobs(0, 170, .1f, .4f).Bobs(0, 170, 1.1f, .4f),
                Furniture("sofa", 430, -215, 1.1f),
                Friend("mum", 430, Pose.Eat, .8f, -230, "🥞"))),
        ("How will cars get over the river?", "Cars,will,fly.",
            Wide(new(Place.River),
                FlyingCar(420, -130, 760, Friend("fox", 0, Pose.Shrug, .62f, -90).InAHole()),
                Pic("broken-bridge", -330, -140, 620)),
            Wide(new(Place.River),
                Pic("broken-bridge", -330, -140, 620),
                FlyingCar(420, -130, 760, Friend("fox", 0, Pose.Cheer, .62f, -90).InAHole()).Moves(-160, 60, 0, 1.3f).Moves(-330, 90, 1.4f, 2))),
        ("How will people get to school underwater?", "People,will,swim.",
            Wide(new(Place.UnderSea),
                GlassHouse(520, 0, 560, Pic("🏫", 0, -10, 400)),
                Friend("mei", -560, Pose.Wave, .95f),
                Friend("jun", -200, Pose.Point, .95f).FacingRight()),
            Wide(new(Place.UnderSea),
                GlassHouse(520, 0, 560, Pic("🏫", 0, -10, 400)),
                Friend("mei", -560, Pose.Swim, .95f, -60).FacingRight().Moves(-430, -30, 0, 2),
                Friend("jun", -200, Pose.Swim, .95f, -260).FacingRight().Moves(60, -230, 0, 2),
                Pic("🐠", -760, -160, 260).Moves(-300, -120, 0, 2))),
        ("What will houses do when the sea comes?", "Houses,will,float.",
            Wide(new(Place.Beach),
                Pic("🏠", -400, -60, 560),
                Friend("🐈", 60, Pose.Sit, .8f),
                Pic("🏡", 480, -60, 560)),
            Wide(new(Place.Sea),
                Pic("🏠", -400, -30, 560).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f),
                Friend("🐈", 500, Pose.Sit, .5f, 150).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f),
                Pic("🏡", 480, -30, 560).Bobs(0, 40, .9f, .8f),
                Flat("wave", 0, -480, 3200, 500, "#5DB5F2", 0))),
        ("Will robots race the fish? Oh no, that's too wet!", "Robots,won't,swim.",
            Wide(new(Place.Beach),
                Robot(-300, Pose.Head, 1.2f).Feels(Feeling.Scared),
                Friend("🐠", 470, Pose.Wave, .95f, -270)),
            Wide(new(Place.Beach),
                Pic("🏖️", -620, -60, 620),
                Robot(-260, Pose.Drink, 1.1f, "oil-can").Feels(Feeling.Happy),
                Friend("🐠", 470, Pose.Cheer, .95f, -270))),
        ("Will people stand at the stove? Not any more!", "People,won't,cook.",
            Wide(new(Place.Garden), Friend("dad", -300, Pose.Cook, .98f).Feels(Feeling.Tired), Robot(420, Pose.Beckon, 1.1f)),
            Wide(new(Place.Garden),
                Furniture("sofa", -340, -215, 1.15f), Friend("dad", -340, Pose.Sit, .8f, -230).Feels(Feeling.Happy), Pic("🍕", -620, 200, 260).Bobs(0, 60, .2f),
                Robot(420, Pose.Cook, 1.1f))));

    static Node Beside(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.25f, -60, 60, Group("there", -300, 0, 0, 0, there).Sized(1.08f));

    public Node V4() => ThreeWords(new C10_L07_V4(), Place.FutureCity,
        [["Robots", "Cars", "Cows", "Children"], ["will", "won't"], ["learn.", "sneeze.", "fly.", "need drivers."]],
        ("Who will drive? Nobody!", "Cars,won't,need drivers.",
            Beside(new(Place.FutureCity, Mood.Evening), FlyingCar(-180, -190, 800), Friend("panda", 430, Pose.Shrug, 1.1f)),
            Beside(new(Place.FutureCity, Mood.Evening), FlyingCar(-180, -190, 800).Moves(-180, 130, 0, 1.6f), Friend("panda", 430, Pose.Wave, 1.1f))),
        ("Will there still be school on the moon? Of course!", "Children,will,learn.",
            Beside(new(Place.Space),
                GlassHouse(0, 190, 520, Pic("🏫", 0, 0, 360)),
                Friend("mei", -330, Pose.Jump, 1, -330),
                Pic("🎒", 0, -260, 230),
                Friend("jun", 330, Pose.Jump, 1, -330)),
            Beside(new(Place.Space),
                Friend("mei", -420, Pose.Read, 1, -300),
                Robot(-30, Pose.Explain, 1.1f, y: -300),
                Friend("jun", 400, Pose.Write, 1, -300))),
        ("Robots have no noses. So …", "Robots,won't,sneeze.",
            Beside(new(Place.Kitchen), Pic("spices", 60, -230, 300), Robot(-300, Pose.Stand, 1.2f), Friend("fox", 400, Pose.Nose, 1.15f).Feels(Feeling.Worried)),
            Beside(new(Place.Kitchen), Pic("spices", 60, -230, 300), Robot(-300, Pose.Hold, 1.2f, "tissue"), Friend("fox", 400, Pose.Sneeze, 1.15f))),
        ("Will cows have wings? Don't be silly!", "Cows,won't,fly.",
            Beside(new(Place.Hills), Pic("white feather", -260, 60, 330), Pic("white feather", 260, 60, 330).Mirrored(), Friend("🐄", 0, Pose.Cheer, 1.2f)),
            Beside(new(Place.Hills), Friend("🐄", 0, Pose.Sit, 1.2f), Pic("white feather", -260, 60, 330).Moves(-360, -280, .1f, .8f).Turns(-70, .1f, .8f), Pic("white feather", 260, 60, 330).Mirrored().Moves(360, -280, .3f, .8f).Turns(60, .3f, .8f))),
        ("They can't tell stories yet. But soon …", "Robots,will,learn.",
            Beside(new(Place.Library), Robot(60, Pose.Read, 1.1f).Feels(Feeling.Worried)),
            Beside(new(Place.Library), Friend("pip", -330, Pose.Explain, 1.1f), Robot(260, Pose.Read, 1.2f).Feels(Feeling.Happy))));

    public Node V9()
    {
        var scene = new C10_L07_V9().OnPages(Place.FutureCity,
            ("Sit down, Mum! Robots will [cook].", "sleep, swim",
                AboveWords(new(Place.Kitchen), Friend("mum", -60, Pose.Cook, 1.1f).Feels(Feeling.Tired), Robot(560, Pose.Hold, 1.1f, "frying-pan")),
                AboveWords(new(Place.Kitchen), Furniture("sofa", -90, -215, 1.1f), Friend("mum", -90, Pose.Drink, 1, -230, "☕"), Robot(620, Pose.Cook, 1.1f))),
            ("Look, cars without [drivers]!", "wheels, doors",
                AboveWords(new(Place.Park), FlyingCar(215, -60, 900)),
                AboveWords(new(Place.Park), FlyingCar(215, -60, 900).Moves(160, 30, .2f, 1.5f), Friend("🐕", -560, Pose.Cheer, 1.1f))),
            ("My cousin lives [underwater]. Blub!", "upstairs, next door",
                AboveWords(new(Place.UnderSea), GlassHouse(215, -40, 620, Friend("rabbit", 0, Pose.Wave, .85f, -240))),
                AboveWords(new(Place.UnderSea), GlassHouse(215, -40, 620, Friend("rabbit", 0, Pose.Hold, .85f, -240, "🍰")), Pic("🐙", -1300, 0, 420).Moves(-420, 0, .1f, 1))),
            ("No red lights for a [flying] car!", "sleeping, broken",
                AboveWords(City(), TrafficLight("red", -180, Ground, 520), FlyingCar(400, -190, 700, Friend("fox", 0, Pose.Shrug, .58f, -80).InAHole())),
                AboveWords(City(), TrafficLight("red", -180, Ground, 520), FlyingCar(400, -190, 700, Friend("fox", 0, Pose.Cheer, .58f, -80).InAHole()).Moves(60, 130, .1f, 1.2f))),
            ("Our [roof] garden is on top of the house.", "school, beach",
                AboveWords(City(), Pic(Roof, 215, -40, 640)),
                AboveWords(City(), Pic(Roof, 215, -40, 640), Friend("bear", 215, Pose.Water, .6f, 20))),
            ("This bus has a plug. It's [electric].", "hungry, wooden",
                AboveWords(new(Place.Street), Pic("🚌", 60, -130, 640), Robot(640, Pose.Hold, 1, "🔌")),
                AboveWords(new(Place.Street), Pic("🚌", 60, -130, 640).Bobs(0, 40, .2f, .2f).Bobs(0, 40, .9f, .2f), Pic("⚡", 60, 260, 230).Comes(.2f), Robot(640, Pose.Cheer, 1))),
            ("It will [deliver] your new shoes at ten.", "eat, paint",
                AboveWords(new(Place.Garden), Robot(200, Pose.Carry, 1.25f), Pic("clock 10:00", 640, 120, 260)),
                AboveWords(new(Place.Garden), Robot(-60, Pose.Bow, 1.1f), Friend("mei", 430, Pose.Hold, 1.1f, holds: "👟"), Pic("clock 10:00", 760, 190, 230))),
            ("[Will] people live on the moon?", "Are, Have",
                AboveWords(City(Mood.Night), Pic("🌕", 430, 60, 560), Friend("jun", -130, Pose.UseATelescope, 1.1f).FacingRight()),
                AboveWords(City(Mood.Night), Pic("🌕", 430, 60, 560), GlassHouse(430, 90, 330, Pic("🏠", 0, -10, 220)).Comes(.1f), Friend("jun", -130, Pose.PointUp, 1.1f).FacingRight())),
            ("It's a robot. It [won't] eat your sandwich.", "isn't, hasn't",
                AboveWords(new(Place.Garden), Friend("fox", -60, Pose.Hold, 1.1f, holds: "🥪").Feels(Feeling.Worried), Robot(500, Pose.Stand, 1.15f)),
                AboveWords(new(Place.Garden), Friend("fox", -60, Pose.Eat, 1.1f, holds: "🥪"), Robot(500, Pose.Drink, 1.15f, "oil-can"))),
            ("Come on, let's build the [future]!", "moon, letter",
                AboveWords(City(Mood.Evening), Panel("plan", 360, 60, 620, 420, "#FFFDF5", Photo(Page(City(), Sign2100(0, 240, 700)), 0, 0, 560)), Friend("pip", -170, Pose.Draw, 1.1f).FacingRight()),
                AboveWords(City(Mood.Evening), Friend("pip", -30, Pose.Carry, 1.1f), Robot(460, Pose.Carry, 1.1f), Sign2100(215, 330, 420))));
        Closing(scene, Grows.Robot);
        // There is room for a large one.
        scene["growing"].At(-720, -400).Zoom = 1.15f;
        return scene
            .Ends("robot", "Beep! I'm ready. Now tell me a story!")
            .Farewell(
                ([("pip happy", "Once upon a time there was a little robot …")],
                    View(new(Place.Bedroom, Mood.Night), 1.3f, -260, 60,
                        Bed(-260, -200, 1.7f, Friend("pip", -190, Pose.Read, 1.35f, -150)),
                        Grown(Grows.Robot, "pip", 560, -400, 1.3f)).Bare(Furnishing.Bed)),
                ([("robot happy", "… and he lived happily in the future. Goodnight, Pip!")],
                    View(new(Place.Bedroom, Mood.Night), 1.6f, -300, 60,
                        Friend("pip", -330, Pose.SleepInBed, 1.9f, -260),
                        Robot(560, Pose.Read, 1.7f, y: -520)).Bare(Furnishing.Bed)));
    }
}
