using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Yesterday Fox was everywhere, and Bear and Panda ran after him with a cake. He was at their door, too: with tickets for a film.</summary>
public sealed class C8_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where were you yesterday?", "📍");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.LivingRoom,
        Place.Bus,
        Place.Street,
        Place.Room,
        Place.River,
        Place.Street,
        Place.Station,
    ];

    public override string[] Hosts => ["bear", "mei", "jun", "mei", "owl", "pip", "pip", "jun"];

    public override Word[] Words =>
    [
        new("yesterday", Yesterday),
        new("was", Was),
        new("were", Were),
        new("stadium", "🏟️"),
        new("aquarium", Aquarium),
        new("countryside", Countryside),
    ];

    public override Phrase[] Phrases => ["Where were you yesterday?", "I was at the aquarium.", "We were at home."];

    public override Phrase[] Tale => ["All day the friends look for Fox.", "He was everywhere, but always one minute before them."];

    const string Aquarium = "aquarium", Countryside = "countryside", Pool = "swimming pool", Yesterday = "yesterday", Was = "snail was", Were = "they were";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Aquarium, () =>
        [
            Flat("frame", 0, 0, 590, 500, "#2F5D8C", 50),
            Flat("water", 0, 0, 530, 440, "#5CC4F0", 30),
            Flat("sand", 0, -185, 530, 70, "#F5D98B", 24),
            Pic("🦈", -40, 70, 370),
            Pic("🐠", 150, -90, 170),
            Pic("🪸", -170, -130, 150),
        ]);
        Sprite.Paint(Countryside, () =>
        [
            Flat("sky", 0, 0, 590, 500, "#BDE8FF", 50),
            Flat("grass", 0, -135, 590, 230, "#8BD46A", 50),
            Pic("☀️", 190, 160, 130),
            Pic("🐄", -60, -30, 350),
            Pic("🌾", 200, -130, 200),
            Pic("🌾", -220, -170, 130),
        ]);
        Sprite.Paint(Pool, () =>
        [
            Flat("edge", 0, 0, 590, 480, "#F2E3C6", 60),
            Flat("water", 0, 0, 510, 400, "#5CC4F0", 40),
            Flat("rope", 0, 66, 510, 18, Color.White, 9),
            Flat("rope", 0, -66, 510, 18, Color.Red, 9),
            Pic("🛟", 130, -130, 140),
        ]);
        Sprite.Paint(Yesterday, () =>
        [
            CalendarPage("Friday", "6", 150, -70, 260),
            CalendarPage("Thursday", "5", -130, -70, 310),
            Pic("↩️", 20, 200, 170),
        ]);
        Sprite.Paint(Was, 512, () => OnBench(Pic(Doing("snail", Pose.Sit), 0, 60, 290)));
        Sprite.Paint(Were, 512, () => OnBench(Pic(Doing("bear", Pose.Sit), -125, 80, 350), Pic(Doing("panda", Pose.Sit), 125, 80, 340)));
    }

    static Node OnBench(params IEnumerable<Node> who) => Group("", 0, 0, 600, 600, [Pic("bench", 0, -70, 560), .. who]);

    // What is over has a yellow frame, as old photos do.
    static Node Past(Place place, params IEnumerable<IPiece?> with) => Page(place,
    [
        .. with,
        Group("frame", 0, 0, World.Width, World.Height,
            new Shape { Color = Color.Clear, Radius = 30, Border = 34, BorderColor = "#FFE08A", Touchable = false }),
    ]);

    // The floor and the posts before a large pane of glass.
    static Node[] Hall() =>
    [
        Box(0, -450, 2000, 240, 0, "#8793BE", "#5D6895"),
        Box(0, -328, 2000, 34, 0, "#DCE4F5", "#A9B4D3"),
        .. SideBySide(2, 1240).Select(x => Box(x, 110, 30, 860, 0, "#DCE4F5", "#A9B4D3")),
    ];

    public Node V1() => Story(
        ([("bear", "Fox! Where were you yesterday?")],
            Page(Place.Meadow,
                Friend("bear", -480, Pose.Hold, 1.15f, holds: "🍰"),
                Friend("fox", 1150, Pose.Run, 1.15f).Walks(440, .3f).OnFace(Pic("🌾", 0, 0, 0), -.7f, .6f))),
        ([("fox happy", "Yesterday I was at the aquarium.")],
            Past(Place.UnderSea,
                Pic("🦈", 420, 160, 620),
                Pic("🐠", -640, 300, 200),
                AsOne(Hall()),
                Friend("fox", 60, Pose.Wave, 1.15f).Walks(-1250, 1.8f))),
        ([("panda", "We were at the aquarium, too!")],
            Past(Place.UnderSea,
                Pic("🦈", -500, 190, 560).Turns(-12, 1),
                AsOne(Hall()),
                Friend("panda", 1150, Pose.Run, 1.1f).Walks(60, .2f),
                Friend("bear", 1500, Pose.Carry, 1.1f, holds: "🎂").Walks(540, .2f))),
        ([("fox proud", "Then I was at the stadium.")],
            Past(Place.Park,
                Pic("🏟️", 0, 190, 820),
                Pic("🥅", 620, -180, 380),
                Friend("fox", -420, Pose.Kick, 1.15f),
                Pic("⚽", -220, -290, 130).Moves(610, -200, .5f, 1))),
        ([("bear tired", "So were we.")],
            Past(Place.Park,
                Pic("🏟️", -60, 190, 860),
                // He is on his way again.
                Friend("fox", 60, Pose.Run, .5f, -210).Moves(-1200, -210, 1.2f, 3.4f),
                Friend("panda", -580, Pose.SitOnTheGround, 1.2f, -430).Feels(Feeling.Tired),
                Friend("bear", 560, Pose.Carry, 1, -430, "🎂").Feels(Feeling.Tired))),
        ([("fox", "After lunch I was in the countryside.")],
            Past(Place.Farm,
                Pic("🌳", 620, 60, 720),
                Friend("fox", 330, Pose.Pick, 1.15f, holds: "🍎"),
                Scarecrow(-360),
                Pic("🧣", 330, 20, 150).Moves(-360, -25, 1.2f, 1))),
        ([("panda", "We were there, too! And this was your scarf.")],
            Past(Place.Farm,
                Scarecrow(-560),
                Friend("panda", -100, Pose.Point, 1.1f).FacingRight(),
                Friend("bear", 330, Pose.Hold, 1.1f, holds: "🧣").Feels(Feeling.Surprised),
                Pic("🧣", 330, -130, 330).Floating(),
                Pic("🐄", 1200, -150, 460).Moves(760, -150, .3f, 1.4f))),
        ([("bear sad", "You were everywhere, but never with us.")],
            Page(Place.Meadow,
                Friend("bear", -360, Pose.Hold, 1.15f, holds: "🍒").Feels(Feeling.Sad),
                Friend("panda", -700, Pose.Stand, 1.1f).Feels(Feeling.Sad),
                Friend("fox", 480, Pose.Stand, 1.15f).Feels(Feeling.Surprised))),
        ([("fox shy", "I was at your door, three times! I have three cinema tickets.")],
            Page(Place.Meadow,
                Friend("fox", 320, Pose.Hold, 1.25f, holds: "🎟️").Feels(Feeling.Shy),
                Pic("🎟️", 560, 130, 200).Comes(2.6f),
                Pic("🎟️", 720, -40, 200).Comes(3),
                Friend("bear", -320, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Friend("panda", -680, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
        ([("panda happy", "A film! When is it?")],
            Page(Place.Meadow,
                Friend("panda", -380, Pose.Jump, 1.2f),
                Friend("bear", 40, Pose.Cheer, 1.1f),
                Friend("fox", 480, Pose.Hold, 1.15f, holds: "🎟️"))),
        ([("fox surprised", "Oh. It was yesterday.")],
            Page(Place.Meadow,
                Friend("fox", 420, Pose.Hold, 1.2f, holds: "🎟️").Feels(Feeling.Surprised).Does(Pose.Laugh, 2).Feels(Feeling.Happy, 2),
                Friend("bear", 0, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.8f).Feels(Feeling.Happy, 1.8f),
                Friend("panda", -420, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.8f).Feels(Feeling.Happy, 1.8f),
                Pic("🍒", 210, -280, 130).Comes(2.2f))));

    static Node Scarecrow(float x) => Group("scarecrow", x, -80, 400, 560,
        Flat("pole", 0, -60, 30, 460, "#A9704A", 10),
        Flat("arms", 0, -20, 420, 28, "#A9704A", 10),
        Flat("shirt", 0, -60, 200, 220, "#E5705A", 30),
        Pill("head", 0, 140, 170, 170, "#F5D08A"),
        Pill("eye", -34, 155, 20, 24, Color.Ink),
        Pill("eye", 34, 155, 20, 24, Color.Ink),
        Pic("👒", 0, 225, 240));

    public Node V2() => TellAndAsk(
    [
        Taught("aquarium", "The aquarium was dark and blue.", "You see sharks, but you stay dry. Where are you?"),
        Taught("stadium", "The stadium was very loud.", "Ten thousand people shout \"Goal!\" Where are they?"),
        Taught("countryside", "The air was fresh in the countryside.", "There's no bus here, only cows. Where are we?"),
        Taught("yesterday", "Today is Friday. Yesterday was Thursday.", "It's the day before today."),
        Taught("was", "Snail was on a bench.", "She was there at noon, and at one, and at two."),
        Taught("were", "Bear and Panda were on a bench.", "They were too heavy for it. Crack!"),
    ], Telling.Photos).ToldOn(
        Page(Place.UnderSea, Pic("🐠", -170, -40, 150), Friend("pip", -110, Pose.Point, .62f), Pic("🦈", 900, -60, 440).Moves(190, -60, .1f, 1.4f)),
        Page(Place.Park, Pic("🏟️", 120, -80, 480), Friend("bear", -130, Pose.Shout, .66f), Pic("📣", 330, -250, 170).Wobbles(12, .2f).Wobbles(12, .9f)),
        Page(Place.Farm, Friend("rabbit", -110, Pose.Cheer, .74f), Pic("🐄", 800, -170, 360).Moves(210, -170, .1f, 1.5f), Pic("🍃", -500, 60, 120).Moves(60, 90, .2f, 1.5f)),
        Page(Place.LivingRoom, Pic(Yesterday, 65, -110, 500)),
        Page(Place.Park, Pic(Was, 65, -130, 500)),
        Page(Place.Park, Pic(Were, 65, -130, 520).Turns(-7, 1.4f, .15f), Pic("💥", 300, -270, 150).Comes(1.4f)));

    public Node V3() => NameThem(
    [
        Taught("stadium", "We were at the stadium with big red hats."),
        Taught("aquarium", "Mouse was at the aquarium with her umbrella."),
        Taught("countryside", "My boots were clean before the countryside."),
        Taught("yesterday", "I was seven yesterday. Today I'm eight!"),
    ], tells: true, housed: false).OnceNamed(
        Group("bus", 0, 0, 0, 0,
        [
            Flat("body", 0, 20, 1830, 720, "#FFC93C", 90),
            Flat("stripe", 0, -85, 1830, 26, "#F2994A", 0),
            .. SideBySide(4, 425).Select(x => Flat("window", x, 232, 390, 250, "#CDEFFF", 40)),
            .. SideBySide(2, 1240).Select(x => Pill("wheel", x, -290, 156, 156, Color.Ink, Pill("hub", 0, 0, 70, 70, Color.Mist))),
        ]),
        AsOne(Pic("🏟️", 0, 10, 250).Floating(), Friend("mei", -80, Pose.Cheer, .38f, -112, wears: "top-hat #E5484D"), Friend("jun", 80, Pose.Cheer, .38f, -112, wears: "top-hat #E5484D")),
        AsOne(Pic(Aquarium, 0, 10, 260).Floating(), Friend("mouse", -60, Pose.Hold, .52f, -112, "☂️"), Pic("🐠", 260, 40, 110).Moves(90, 40, .1f, .8f), Pic("💧", 20, 100, 50)),
        AsOne(Pic(Countryside, 0, 10, 260).Floating(), Pic("🐄", 320, 0, 190).Moves(80, -10, .1f, .8f), Pic("rubber-boots", -90, -40, 150), Pill("mud", -90, -95, 170, 40, "#8A5A3C").Comes(.6f)),
        AsOne(Friend("bear", -80, Pose.Cheer, .36f, -112), Pic("🎂", 70, -40, 150), Pic("7️⃣", 70, 70, 70).Leaves(.8f), Pic("8️⃣", 70, 70, 80).Comes(.8f)));

    // A map of the town: buildings stand on lawns between its streets, and whoever was there comes out.
    public Node V4() => AskedGrids.Of(new C8_L01_V4(), Place.Street, "Yesterday we were all in town. Where was everybody?",
        [
            Met("station", "station", "Grandpa was at the station with his old suitcase.",
                Pic("🚂", 260, -70, 120).Moves(-110, -70, .1f, 1.2f), Visitor("grandpa", Pose.Carry, holds: "🧳")),
            Met("aquarium", PictureOf("aquarium"), "Pip was at the aquarium.", Visitor("pip", Pose.Cheer), Pic("🐟", -60, 20, 150).Bobs(40, 20, .2f).Bobs(40, 20, 1)),
            Met("stadium", PictureOf("stadium"), "Bear was at the stadium.", Visitor("bear", Pose.Shout), Pic("⚽", -70, -80, 70).Hops()),
            Met("library", "library", "Mouse was at the library. Shh!", Visitor("mouse", Pose.Read)),
            Met("market", "place Market", "Mum and Dad were at the market.",
                Visitor("dad", Pose.Carry, 20, "🍎"), Visitor("mum", Pose.Carry, 120, "🐟")),
            Met("museum", "🏛️", "Owl was at the museum.", Visitor("owl", Pose.Think), Pic("🏺", -50, -70, 90).Wobbles(10, .3f)),
            Met("swimming pool", Pool, "Panda was at the swimming pool.", Friend("panda", 10, Pose.Swim, .36f, -60), Pic("💦", 110, 20, 90).Comes(.3f)),
            Met("countryside", PictureOf("countryside"), "Rabbit and Snail were in the countryside.",
                Visitor("rabbit", Pose.SitOnTheGround), Visitor("snail", Pose.Stand, -40)),
            Met("cinema", "cinema", "Zarir was at the cinema.", Visitor("zarir", Pose.Eat, holds: "🍿")),
            Met("school", "🏫", "Jun was at school.", Visitor("jun", Pose.Read)),
            Met("playground", "🛝", "Grandma was at the playground!",
                Friend("grandma", -60, Pose.Sit, .3f, 10).Moves(70, -100, .2f, .7f), Pic("👒", -60, 90, 70).Moves(120, 90, .3f, .6f)),
            Met("bus stop", "🚏", "And Fox? He was at the bus stop, one minute late.",
                Pic("🚌", -70, -50, 130).Moves(-150, -50, .2f, 1.6f), Visitor("fox", Pose.Run)),
        ],
        ("Whee! She was on the slide, and her hat was in a tree.", "playground", "She has grey hair."),
        ("There were trains all around him.", "station", "He had a suitcase."),
        ("Goal! He was louder than ten thousand people.", "stadium", "He's big and brown."),
        ("The fish were bigger than she was.", "aquarium", "She's small and yellow."),
        ("They were quiet, slow and happy in the grass.", "countryside", "No cars, only cows."),
        ("The popcorn was gone before the film.", "cinema", "Zarir was hungry."),
        ("Two big bags were full of apples and fish.", "market", "Two people were there."),
        ("\"Wait!\" But the doors were closed.", "bus stop", "It was Fox, of course."))
        .Lying(Group("town", 160, 38, 0, 0,
        [
            Flat("lawn", 0, 0, 1500, 790, "#BFE6A3", 60),
            .. SideBySide(2, 250).Select(y => Flat("street", 0, y, 1500, 34, "#F3E7D0", 0)),
            .. SideBySide(3, 362).Select(x => Flat("street", x, 0, 34, 790, "#F3E7D0", 0)),
            .. InRows(12, 4, 362, 250).Select((at, i) => Pic(i % 3 == 1 ? "🌷" : "🌳", at.X - 142, at.Y + 70, 66)),
            Pic("🚗", 700, 125, 76).Moves(-700, 125, 1, 14),
            Pic("🚲", 700, -125, 70).Moves(-700, -125, 4, 20),
        ]));

    static Cell Met(string name, Sprite picture, string line, params Node[] who) => new(name, picture, line, Lives: AsOne([Pic(picture, -40, 10, 205), .. who]));

    static Node Visitor(string who, Pose pose, float x = 90, Sprite? holds = null) => Friend(who, x, pose, .36f, -112, holds);

    public Node V5()
    {
        // What is in the pocket, and where Fox got it.
        (string Line, Sprite[] Found, string Answer, string Right, string Wrong, Node Was)[] pockets =
        [
            ("A ticket with a shark! Where was Fox?", ["🎟️", "🦈"], "at the aquarium", "Yes, and the shark was hungry, too.", "Look: a shark!",
                Page(Place.UnderSea, Friend("fox", -500, Pose.Run, 1.2f).Feels(Feeling.Scared).Walks(-760, .2f), Pic("🦈", 1100, 60, 800).Moves(260, 60, 0, 1.2f))),
            ("Hay, and a feather from a hen.", ["🌾", "🪶"], "in the countryside", "Yes, he was in the hay.", "Where do hens live?",
                Page(Place.Farm,
                [
                    Friend("fox", 0, Pose.Cheer, 1.2f, -250).InAHole(),
                    .. SideBySide(6, 170).Select(x => Pic("🌾", x, -260, 330)),
                    Pic("🐔", 640, -160, 330).Hops(),
                ])),
            ("A whistle and a red flag.", ["whistle", "🚩"], "at the stadium", "Yes, the match was great.", "Who needs a whistle?",
                Page(Place.Park, Pic("🏟️", 200, 200, 820), Friend("fox", -330, Pose.Kick, 1.25f), Pic("🥅", 640, -180, 420), Pic("⚽", -120, -280, 150).Moves(640, -200, .3f, .7f))),
            ("Two warm slippers! They were never outside.", ["slippers"], "at home", "Yes, we were at home in our socks.", "Slippers don't like rain.",
                Page(Place.LivingRoom, Friend("fox", -260, Pose.Dance, 1.25f), Friend("panda", 300, Pose.Dance, 1.2f))),
            ("A photo: Fox and a penguin behind glass.", [Doing("fox", Pose.Wave), "🐧"], "at the aquarium", "Yes, they were good friends.",
                "The penguin can swim there.",
                Page(Place.UnderSea, Friend("fox", -260, Pose.Dance, 1.2f), Pic("🐧", 300, -110, 480).Hops(), Pic("💙", 20, 260, 200).Comes(.4f))),
            ("An egg, and it's open. Hello, little chick!", ["🐣"], "in the countryside", "Yes, and now he needs his mum.", "It's from a farm.",
                Page(Place.Farm, Friend("fox", -560, Pose.Kneel, 1.2f), Pic("🐤", -120, -230, 230).Hops(), Pic("🐔", 1150, -130, 450).Moves(280, -130, .1f, 1))),
        ];
        (string Where, Sprite Picture)[] places = [("at home", "🏠"), ("at the stadium", "🏟️"), ("in the countryside", Countryside), ("at the aquarium", Aquarium)];
        var part = new C8_L01_V5 { commonAnswer = true, problems = [.. pockets.Select(p => AskAndReply(p.Line, p.Answer, p.Right, p.Wrong))] };
        return On(Place.Room, Scene(part,
            Group("friends", 0, 0, 0, 0, Host(holds: "🔍"), Friend("fox", 850, Pose.Stand, .72f).Feels(Feeling.Shy)),
            Later(Group("QuizPanel", 40, 210, 0, 0, pockets.Select(p => Later(Panel("pocket", 0, 0, 860, 470, "#3D7BD9",
                [
                    Group("seam", 0, -10, 800, 400, new Shape { Color = "#5C97EE", Radius = 60, Border = 8, BorderColor = "#FFE08A", Touchable = false }),
                    Flat("hem", 0, 205, 860, 60, "#2F63B5", 30),
                    .. SideBySide(p.Found.Length, 340).Zip(p.Found, (x, thing) => Big(thing, x, -10, 320)),
                    RightMark(860, 470).With(Photo(p.Was, 0, 0, 826)),
                ]))))),
            Later(Group("ButtonPanel", 40, -195, 0, 0, places.Zip(SideBySide(4, 335), (place, x) => Panel(place.Where, x, 0, 322, 300, Color.White,
                RightMark(322, 300),
                Pic(place.Picture, 0, 52, 180),
                Text(place.Where, 46, 0, -88, 300, 104, weight: 800),
                WrongSign(150)).Calls(part.OnButtonClick))))));
    }

    public Node V6() => Song("pip",
        ("Where were you yesterday? Where were you, my friend?",
            Page(Place.River, Friend("pip", -520, Pose.Sing, 1.3f), Friend("fox", 560, Pose.Listen, 1.15f))),
        ("I was in the countryside, where the long roads end.",
            Page(Place.Farm, Pic("🐄", -520, -130, 460).Hops(), Friend("fox", 0, Pose.Dance, 1.2f), Pic("🐄", 540, -130, 460).Hops(.5f))),
        ("Where were you two yesterday? Were you in the sun?",
            Page(Place.River, Friend("pip", -560, Pose.Sing, 1.3f), Friend("bear", 280, Pose.Listen, 1.1f), Friend("panda", 650, Pose.Listen, 1.1f))),
        ("We were at the stadium, and everybody won!",
            Page(Place.Park,
                Pic("🏟️", 0, 230, 820),
                Friend("bear", -620, Pose.Hold, 1.05f, holds: "🏆"),
                Friend("panda", -220, Pose.Hold, 1.05f, holds: "🏆"),
                Friend("pip", 180, Pose.Hold, 1.15f, holds: "🏆"),
                Friend("fox", 580, Pose.Hold, 1.05f, holds: "🏆"))));

    public Node V7()
    {
        (string Line, Sprite Button, Mood Mood)[] times =
        [
            ("In the morning Pip was at the library. Bear was at the market.", "🌅", Mood.Evening),
            ("At three o'clock Pip was at the stadium. Mouse was in the countryside.", "☀️", Mood.Day),
            ("In the evening Mouse was at the cinema. Bear was at the aquarium.", "🌙", Mood.Night),
        ];
        (string Name, Sprite Picture, string Who, string When, Pose Pose, Sprite? Holds)[] places =
        [
            ("library", "library", "pip", "1", Pose.Read, null),
            ("aquarium", PictureOf("aquarium"), "bear", "3", Pose.Wave, null),
            ("stadium", PictureOf("stadium"), "pip", "2", Pose.Kick, null),
            ("cinema", "cinema", "mouse", "3", Pose.Eat, "🍿"),
            ("market", "place Market", "bear", "1", Pose.Carry, "🍎"),
            ("countryside", PictureOf("countryside"), "mouse", "2", Pose.Pick, "🌼"),
        ];
        string[] friends = ["pip", "bear", "mouse"];
        var part = new C8_L01_V7
        {
            contentList = [.. times.Select(t => t.Line)],
            clipList = Spoken(times.Select(t => t.Line)),
            highlightTrans = [.. times.Select(t => Later(Page(new Backdrop(Place.Street, t.Mood)).Calm()))],
            problems = [.. places.Select((p, i) => i == 0 ? Ask("Tap one, two or three. Who was where?", $"{p.Who},{p.Name},{p.When}")
                : new Question { _answer = $"{p.Who},{p.Name},{p.When}" })],
            dragItems = [.. friends.Select(who => new Card { _identifier = who, _sprite = Doing(who, Pose.Stand) })],
            dragItemList = [.. friends.Select(who => DragCard(who, 230, 210, Doing(who, Pose.Stand)))],
        };
        PlacesFor(part, [.. places.Zip(InRows(6, 3, 440, 295, 190, 180), (p, at) => Group(p.Name, at.X, at.Y, 410, 280,
            new Shape { Color = Color.Clear },
            Pic(p.Picture, -80, 30, 260),
            Later("right", Group("", 0, 0, 410, 280, new Sparkling(), Named("who", Friend(p.Who, 135, p.Pose, .42f, -105, p.Holds)))),
            Pill("sign", 0, -116, 300, 58, Color.White, Text(p.Name, 42, 0, 0, 290, weight: 800))))]);
        return On(Place.Street, Scene(part,
            Group("times", 0, 0, World.Width, World.Height, part.highlightTrans),
            Group("ButtonPanel", -720, 60, 0, 0, times.Select((t, i) => Panel($"{i + 1}", 0, 210 - i * 210, 250, 180, Color.White,
                Later("select", Group("", 0, 0, 274, 204, new Shape { Color = Color.Clear, Radius = 56, Border = 16, BorderColor = Color.Yellow, Touchable = false })),
                Pic(t.Button, 44, 0, 130),
                Text($"{i + 1}", 100, -70, 0, 90, weight: 800)).Calls(part.OnButtonClick))),
            Group("pavements", 0, 0, 0, 0, SideBySide(2, 295).Select(y => Flat("pavement", 190, y + 70, 1340, 40, "#E9DDC6", 20))),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            Group("cards", 190, -245, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 1) * 330, 0)))));
    }

    public Node V8()
    {
        // Who is seen first with what, and then where that was.
        (Func<Node[]> Seen, Place Where, string Line, string Before, string Answer)[] asked =
        [
            (() => [Friend("jun", -260, Pose.Wave, 1.3f), Pic("🐬", 330, -20, 560)], Place.UnderSea, "Jun and a dolphin, nose to nose.",
                "He was at the", "aquarium"),
            (() => [Friend("bear", -260, Pose.Shout, 1.3f), Pic("🚩", 330, -60, 460)], Place.Park, "Bear has a red flag and no voice.",
                "He was at the", "stadium"),
            (() => [Friend("mouse", 0, Pose.Read, 1.35f, wears: "📖")], Place.Library, "Mouse has a book on her head.", "She was at the", "library"),
            (() => [Friend("rabbit", -260, Pose.Dance, 1.3f), Pic("rubber-boots", 330, -120, 430), Pill("mud", 330, -300, 500, 90, "#8A5A3C")],
                Place.Farm, "Rabbit's boots are full of mud.", "She was in the", "countryside"),
            (() => [Friend("grandpa", -360, Pose.Wave, 1.3f), Pic("🚂", 300, -60, 620)], Place.Station, "Grandpa waves to a train.", "He was at the", "station"),
            (() => [Friend("mum", -200, Pose.Carry, 1.25f, holds: "🥚"), Pic("🐟", 380, -100, 440)], Place.Market, "Mum carries twelve eggs and a fish.", "She was at the", "market"),
            (() => [Friend("zarir", 0, Pose.Ears, 1.3f), Pic("🍿", -420, -120, 400), Pic("🍿", 420, -120, 400)], Place.Theatre, "Zarir has popcorn in his ears.", "He was at the", "cinema"),
            (() => [Pic("🛝", -100, -20, 760), Friend("grandma", -20, Pose.SitOnTheGround, .7f, 60).FacingRight().Feels(Feeling.Laughs).Floating().Moves(180, -130, .1f, .9f), Pic("👒", -20, 430, 220).Moves(-480, 330, .1f, .9f)], Place.Playground, "Grandma comes down the slide.",
                "She was at the", "playground"),
            (() => [Friend("owl", -260, Pose.Think, 1.3f), Pic("🏺", 330, -60, 560)], Place.Museum, "Owl and a very old vase.", "She was at the", "museum"),
            (() => [Pic("🛏️", 0, -60, 760), Friend("snail", 60, Pose.Stand, .85f, -150).Feels(Feeling.Asleep), Pic("💤", 330, 230, 200)], Place.Bedroom, "Snail was in bed all day.", "She was at", "home"),
        ];
        string[][] banks =
        [
            ["library", "countryside", "aquarium", "station", "stadium"],
            ["museum", "market", "home", "cinema", "playground"],
        ];
        string[] words = [.. banks.SelectMany(b => b)];
        var part = new C8_L01_V8
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            dragItems = [.. words.Select(w => new Card { _identifier = w, _rightdescription = w, _rightaudio = Spoken(w) })],
            dragItemList = [.. words.Select(w => DragCard(w, 300, 116, longest: 11))],
        };
        PlacesFor(part, Gap("gap", 400, 116).At(330, 125));
        Node Bank(string name, int first) => Group(name, 60, -95, 0, 0,
            part.dragItemList.Skip(first).Take(5).Select((card, i) => Home(card, (i - 2) * 322, 0)));
        return WithCounter(On(Place.Station, Scene(part,
            Panel("sign", 60, 195, 1160, 430, "#2F5D8C", Flat("board", 0, 0, 1110, 380, "#EAF4FF", 30)),
            part.slotItemList[0],
            Group("QuizPanel", 0, 0, 0, 0, asked.Select(a => Later(Group("question", 0, 0, 0, 0,
                Photo(Page(Place.Paper, a.Seen()), -197, 195, 590),
                Text(a.Before, 56, 330, 255, 420, weight: 800),
                Later("right", AsOne(Photo(Page(a.Where, a.Seen()), -197, 195, 590), Text(a.Answer, 58, 330, 125, 390, weight: 800))))))),
            Bank("ButtonPanel", 0),
            Later(Bank("ButtonPanel1", 5)))), part, Grows.Train);
    }
}
