using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Five animals tell what their cards say, and each line is seen.
public sealed partial class C9_L04
{
    // As long as two buses, which no other picture of a whale is.
    static Node Whale(float x, float y, float length) => Scenic.Stretched("🐋", x, y, length, length * .6f).Floating();

    static Node Closer(Place place, float zoom, IEnumerable<IPiece?> with) => View(new(place), zoom, 0, Math.Min(60, (zoom - 1) * 500), with);

    static Node Ocean(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.OpenSea, zoom, with);

    // Ships and buses stop here.
    static Node Quay() => AsOne(Flat("sea", 0, -240, 1960, 340, "#5CC4F0", 0), Box(0, -430, 1960, 260, 0, "#D5D9E4", "#A9B0C4"));

    static Node Hills(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Hills, zoom, with);

    static Node Savanna(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Desert, zoom, with);

    static Node Ice(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Snow, zoom, with);

    static Node Beds(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Garden, zoom, with);

    static Node Snails(Pose pose, float x = 0, float size = 1.6f) => Friend("snail", x, pose, size, -420);

    public Node V6()
    {
        (string Who, Sprite Photo, string Name, (string Line, string Sign, Node Page)[] Told)[] cards =
        [
            ("🐋", "🐋", "Blue",
            [
                ("My name is Blue.", "Blue", Ocean(1.8f, Whale(100, -130, 1800))),
                ("I live in the ocean.", "ocean", Ocean(1, Whale(1200, 90, 1000).Moves(100, 90, .1f, 2), Pic("🐟", -560, -130, 200).Floating(), Pic("🐠", -330, 130, 170).Floating(), Pic("🐢", 660, -260, 260).Floating())),
                ("I'm twenty-five metres long.", "25 m", View(new(Place.Sea), 1, 0, 0, Whale(0, 210, 1250), Quay(), Pic("🚌", -290, -170, 560), Pic("🚌", 290, -170, 560))),
                ("I eat tiny red krill.", "krill", Ocean(1.5f, Whale(330, 30, 1200), AsOne(InRows(15, 5, 110, 130, -700, 0).Select((at, i) => Pic("🦐", at.X, at.Y, 110).Floating().Moves(-100, -30, .2f + i * .12f, .7f).Leaves(.9f + i * .12f))))),
                ("My skin is blue and grey.", "blue", Ocean(1.3f, Whale(-230, 60, 1100), Pic("🦈", 660, -190, 420).Floating().Moves(560, -190, .2f, 2))),
                ("My speed is thirty kilometres an hour.", "30 km/h", Ocean(1.1f, Whale(900, 90, 760).Moves(-420, 90, .1f, 1.7f), Friend("fox", 1100, Pose.Swim, .8f, -230).Floating().Moves(560, -230, .1f, 1.7f))),
                ("My secret? I sing, and friends hear me far away.", "I sing!", Ocean(1.2f, Whale(-330, -60, 1000), Pic("🎵", 300, 130, 330).Floating().Moves(450, 230, .3f, 1.5f), Whale(700, -60, 330))),
            ]),
            ("🦒", "🦒", "Gina",
            [
                ("I'm Gina.", "Gina", Hills(1.8f, Pic("giraffe laughs", 230, -340, 1650).Floating())),
                ("Africa is my home.", "Africa", Savanna(1, Pic("🦒", -200, 30, 860), Pic("🦓", 330, -170, 420), Pic("🐘", 720, -110, 520))),
                ("I'm five metres tall.", "5 m", View(new(Place.Street), 1, 0, 0, Pic("🏠", -430, -150, 500), Pic("🦒", 60, 40, 980), Friend("jun", 480, Pose.PointUp, .36f, -400))),
                ("I like leaves from the treetops.", "leaves", Hills(1.2f, Pic("scenery/linden", -330, 60, 1100).Floating(), Pic("giraffe laughs", 330, 0, 1000), Pic("🍃", 40, 300, 230).Floating().Comes(.4f))),
                ("I'm yellow with brown patches.", "yellow", Hills(1.6f, Pic("giraffe stands", 330, 230, 1900).Floating(), Friend("panda", -560, Pose.Paint, 1.1f, -430))),
                ("I run at fifty kilometres an hour.", "50 km/h", Hills(1.1f, Friend("🦒", 1200, Pose.Run, 1.1f, -400).Moves(-330, -400, .1f, 1.6f), Pic("🚗", 1500, -200, 620).Moves(420, -200, .1f, 1.6f))),
                ("My secret is my dark blue tongue!", "tongue",
                    Hills(2, Pic("giraffe laughs", 230, -260, 2100).Floating(), Friend("mei", -680, Pose.Point, 1.2f, -430).Feels(Feeling.Surprised),
                        Cut("M -26 50 L 26 50 L 26 -40 Q 0 -90 -26 -40 Z", 24, "#3F4E9A", "#2B3670").At(340, -170))),
            ]),
            ("🐆", "🐆", "Whoosh",
            [
                ("They call me Whoosh.", "Whoosh", Savanna(1.3f, Pic("🐆", 1500, -80, 860).Moves(60, -80, .3f, .4f), Pic("💨", 740, -130, 420).Floating().Comes(.8f))),
                ("I sleep under a tree in Africa.", "Africa", Savanna(1.1f, Pic("scenery/linden", 130, 60, 1150).Floating(), Friend("🐆", 60, Pose.Sleep, 1.3f), Pic("💤", 430, 60, 230))),
                ("I'm more than one metre long.", "1 m", Savanna(1.6f, Flat("tape", 60, -330, 900, 70, "#FFD54A", 12), Pic("🐆", 0, 20, 820), Friend("snail", 90, Pose.Cheer, .55f, 240).Floating())),
                ("I eat meat.", "meat", Savanna(1.4f, Friend("🐆", 60, Pose.Eat, 1.9f, -420, "🍖"))),
                ("My fur is golden with black spots.", "golden", Savanna(2, Pic("🐆", 200, 60, 1900).Floating())),
                ("I reach a hundred kilometres an hour.", "100 km/h",
                    View(new(Place.Street), 1.1f, 0, 20, Pic("🚗", 600, -190, 520).Moves(460, -190, .1f, 2), Friend("🐆", 1400, Pose.Run, 1.4f).Moves(-420, Kit.Ground, .3f, .6f),
                        Pic("💨", 60, -150, 330).Floating().Comes(.8f))),
                ("My secret? I can't roar. Meow!", "Meow!", Savanna(1.5f, Pic("🐆", 260, -20, 900), Pic("🐈", -480, -220, 420).Bobs(0, 60, .3f))),
            ]),
            ("🐧", "🐧", "Percy",
            [
                ("Good day, I'm Percy.", "Percy", Ice(1.7f, Friend("🐧", 0, Pose.Wave, 1.8f, -440), Pic("🎩", 0, 470, 330).Floating().Moves(0, 330, .2f, .4f))),
                ("My home is the ice.", "ice", Ice(1, Pic("igloo", 330, -120, 760), Friend("🐧", -260, Pose.Stand, .9f), Friend("🐧", -560, Pose.Stand, .7f, -300))),
                ("I'm one metre tall.", "1 m", Ice(1.3f, Friend("🐧", -160, Pose.Stand, 1.15f, -420), Flat("tape", 130, -176, 60, 465, "#FFD54A", 10), Friend("jun", 480, Pose.Stand, 1.25f, -420))),
                ("Fish for breakfast, fish for lunch!", "fish",
                    Ice(1.4f, Friend("🐧", 330, Pose.Cheer, 1.3f, -430),
                        AsOne(InRows(6, 3, 130, 130, -420, 60).Select((at, i) => Pic("🐟", at.X, at.Y, 230).Floating().Turned(70 + i * 9).Comes(i * .12f))),
                        Pic("🪣", -420, -200, 520))),
                ("I'm black and white.", "black", Ice(1.5f, Friend("🐧", -280, Pose.Stand, 1.4f, -430), Pic("🎹", 480, -150, 620))),
                ("I swim at ten kilometres an hour.", "10 km/h",
                    View(new(Place.UnderSea), 1.2f, 0, 0, Pic("🐧", 900, 30, 520).Floating().Turned(75).Moves(-330, 30, .1f, 1.7f),
                        Pic("🐟", 700, -60, 200).Floating().Moves(-730, -60, .1f, 1.7f), Pic("🫧", 330, 130, 260).Floating().Comes(.8f))),
                ("My secret: I slide on my tummy.", "I slide!", Ice(1.2f, Pic("🐧", 900, -190, 520).Floating().Turned(80).Moves(-260, -240, .2f, 1.2f), Pic("💨", 380, -240, 330).Floating().Comes(1), Friend("panda", 560, Pose.Fall, .85f))),
            ]),
            ("snail", "🐌", "Snail",
            [
                ("Everybody calls me Snail.", "Snail", Beds(1.8f, Snails(Pose.Wave, 0, 2.1f))),
                ("I carry my home on my back.", "my house", Beds(1.3f, Snails(Pose.Stand, -160), Pic("📮", 560, -200, 380))),
                ("I'm six centimetres long.", "6 cm", Beds(2, Friend("snail", 0, Pose.Stand, 1.5f, -230).Floating(), Flat("ruler", 0, -290, 1300, 130, "#FFE08A", 14), AsOne(SideBySide(7, 100).Select(x => Flat("mark", x, -250, 10, 56, Color.Ink, 2))))),
                ("I love lettuce. Sorry, Grandpa!", "lettuce", Beds(1.3f, Snails(Pose.Cheer, -280, 1.3f), Pic("🥬", 120, -240, 330), Friend("grandpa", 620, Pose.Head, 1.05f, -420).Feels(Feeling.Surprised))),
                ("I'm brown and a bit shiny.", "brown", View(new(Place.Garden, Mood.Rain), 1.7f, 0, 60, Snails(Pose.Stand, 0, 1.9f), Pic("✨", 430, 230, 260).Comes(.3f), Pic("✨", -330, 60, 190).Comes(.7f))),
                ("My speed is a few metres an hour.", "4 m/h", Beds(1.1f, Snails(Pose.Stand, -330, 1).Moves(-270, -420, .1f, 3), Pic("🐢", 800, -220, 420).Moves(200, -220, .1f, 2.4f))),
                ("My secret? I have thousands of teeth!", "teeth", Beds(2, Snails(Pose.Cheer, 200, 2.1f), Friend("dad", -600, Pose.Hold, 1.1f, -430, "🪥").Feels(Feeling.Surprised))),
            ]),
        ];
        var part = new C9_L04_V6
        {
            contentList = [.. cards.SelectMany(c => c.Told.Select(t => t.Line))],
            clipList = [.. cards.Select(c => Spoken(string.Join(' ', c.Told.Select(t => t.Line)), c.Who))],
        };
        return Scene(part, Group("Main", 0, 0, World.Width, World.Height,
        [
            .. cards.Select(c => Later(Group("card", 0, 0, World.Width, World.Height, c.Told.Select(t =>
                Later(t.Page.With(Panel("fact", 690, 440, 460, 140, "#FFFBEA", new PopUp(), Text(t.Sign, 84, 0, 0, 430, 120, weight: 800))))).Append(OnTheTable(c.Photo, c.Name))))),
            Later(View(Place.Room, 1.5f, Mood.Evening, [Plank(0, -380, 2000, 460), .. cards.Zip(SideBySide(5, 365), (c, x) => Card(c.Photo, c.Name, x, 70, 335).Turned(x / 200))])),
        ]));
    }

    // The card lies on the table before its owner speaks.
    static Node OnTheTable(Sprite photo, string name)
    {
        var cover = View(new(Place.Room), 1.8f, 0, 100, Plank(0, -420, 2000, 460), Card(photo, name, 0, 60, 560).Turned(4));
        cover.Lowered = true;
        return cover;
    }

    public Node V8()
    {
        Node shoe = Pic("👟", 560, -230, 520);
        (string Name, string Voice, string Right, string Wrong)[] animals =
        [
            ("blue whale", "🐋", "Yes! I'm as long as two buses.", "No, I'm busy. I'm breathing."),
            ("giraffe", "🦒", "Right! Good morning, Jun!", "Not me. I have a leaf in my mouth."),
            ("cheetah", "🐆", "Correct, and now I'm gone!", "No. Catch somebody else!"),
            ("penguin", "🐧", "Yes! Wheee!", "No, no. I'm only here for the fish."),
            ("snail", "🐌", "Yes … it … is.", "Wait, I'm thinking. No!"),
            ("mouse", "🐁", "Here I am. My new car!", "Me? No, I'm always in a hurry."),
        ];
        QuestionPage[] pages =
        [
            new("How long is this animal? Twenty-five metres!", "blue whale", View(new(Place.Sea), 1, 0, 0,
                Spot("blue whale", 240, 100, 1100, 560, AsOne(Whale(240, 50, 1250), Quay()),
                    Whale(240, 230, 1150).Wobbles(3, .3f), Quay(), Pic("💦", 60, 470, 330).Floating().Comes(.3f),
                    Pic("🚌", -1500, -180, 560).Moves(-40, -180, .1f, .8f), Pic("🚌", -2080, -180, 560).Moves(540, -180, .1f, .8f)),
                Spot("snail", -700, -260, 300, 260, Pic("🐌", -700, -260, 290)))),
            new("Who can say good morning to Jun upstairs?", "giraffe", View(new(Place.Street), 1.1f, 0, 20,
                Box(-440, 60, 560, 1000, 20, "#BFD9F5", "#9DBDE6"), Box(-440, 190, 330, 360, 20, "#BFE6FF", "#7FC1EE").Edged(16, Color.White), Friend("jun", -440, Pose.Wave, .62f, 20), Box(-440, 0, 380, 40, 14, "#FFFFFF", "#DCCDB4"),
                Spot("penguin", 660, -190, 400, 420, Pic("🐧", 660, -190, 430)),
                Spot("giraffe", 130, 10, 460, 900, Pic("giraffe stands", 130, 10, 980),
                    Pic("giraffe laughs", 130, 10, 980), Pic("💛", -130, 400, 190).Floating().Comes(.3f)))),
            new("Who has four legs and overtakes a bus?", "cheetah", View(new(Place.Street, Mood.Evening), 1.2f, 0, 20,
                Pic("🚌", -330, 0, 900),
                // At the bus stop.
                Spot("penguin", 780, -220, 300, 310, AsOne(Pic("🐧", 800, -220, 310), Pic("🧳", 670, -310, 140))),
                Spot("cheetah", 360, -230, 420, 340, Friend("🐆", 360, Pose.Run, .95f),
                    Friend("🐆", 360, Pose.Run, .95f).Moves(-760, Kit.Ground, .1f, 1.2f), Pic("💨", 430, -230, 330).Floating().Comes(.3f), Pic("💨", 0, -250, 260).Floating().Comes(.6f)))),
            new("Who is one metre tall and slides on his tummy?", "penguin", View(new(Place.Snow), 1.2f, 0, 20,
                Spot("giraffe", -430, 60, 460, 960, Pic("giraffe stands", -430, 80, 1150)),
                Spot("penguin", 400, -190, 360, 400, Pic("🐧", 400, -190, 400),
                    Pic("🐧", 400, -190, 400).Floating().Turns(80, .1f, .3f).Moves(-20, -260, .4f, 1), Pic("💨", 330, -260, 330).Floating().Comes(.8f)))),
            new("Who needs an hour for a few metres?", "snail", View(new(Place.Garden), 2, 0, 60,
                // So near that the flowers are trees.
                Pic("🌷", -30, 60, 900), Pic("🍓", 840, -230, 330),
                Spot("mouse", -480, -190, 460, 460, Pic("🐁", -480, -190, 470)),
                Spot("snail", 420, -210, 440, 420, Pic("🐌", 420, -210, 440),
                    Pic("🐌", 420, -210, 440).Moves(370, -210, .1f, 3), Clock(10, 0, 700, 260, 260).Comes(.1f), Pic("💤", 330, 230, 200).Comes(.6f)))),
            new("Who fits into your shoe?", "mouse", View(new(Place.Bedroom), 1.5f, 0, 60,
                shoe,
                // Only his head has come in.
                Spot("giraffe", -460, 20, 760, 1000, Pic("giraffe laughs", -460, -460, 2000).Floating().Meant()),
                Spot("mouse", 150, -270, 270, 270, Pic("🐁", 150, -280, 260),
                    new Instead { of = shoe },
                    AsOne(Friend("mouse", 600, Pose.Cheer, .55f, -200).Floating(), Pic("👟", 560, -230, 520)).Moves(-260, 0, .4f, 2)))),
        ];
        var part = new C9_L04_V8
        {
            contentGroupList = [.. pages.Select(page => new C9_L04_V8_ContentGroup { Content = page.Line, ContentClip = Spoken(page.Line), rightAnswer = page.Answer })],
            rightWrongGroupList =
            [
                .. animals.Select(a => new C9_L04_V8_RightWrongGroup
                {
                    rightString = a.Right,
                    rightClip = Spoken(a.Right, a.Voice),
                    wrongString = a.Wrong,
                    wrongClip = Spoken(a.Wrong, a.Voice),
                }),
            ],
        };
        foreach (var spot in pages.SelectMany(page => page.Spots))
        {
            spot.Add(new CharacterNum { characterNum = Array.FindIndex(animals, a => a.Name == spot.Name) });
            spot.Add(Later("clicked", Pic("✨", 0, spot.Height * .4f, 200)));
            spot.Calls(part.buttonCallBack);
        }
        // When all is answered they meet on the beach.
        return On(Place.Beach, Scene(part,
            Pic("giraffe laughs", -640, 20, 860), Pic("🐆", -230, -170, 480), Pic("🐧", 200, -180, 400), Friend("mouse", 480, Pose.Cheer, .7f), Pic("🐌", 760, -230, 330),
            Later("Question", AsOne([new TurnsWithSections(), .. pages.Select(page => Later(page.Page))]).Fill())));
    }

    public Node V9() => SentenceGrids.OnPages(new C9_L04_V9 { rightClip1 = "fx:splash", rightClip2 = "tune:F2 F2" }, Place.Garden, Grows.House,
        ("How long is a whale?",
            Sentences.BesideWords(new(Place.Sea), AsOne(Friend("jun", -130, Pose.Hold, .7f, 130, "tape-measure").Floating(), Whale(-60, -40, 1200)).At(0, -260).StridesTo(0, 0), Flat("water", 0, -460, 2800, 400, "#2F9BE8E8", 0)),
            Sentences.BesideWords(new(Place.Sea), Pic("💦", -130, 230, 430).Floating(), Friend("jun", -130, Pose.Cheer, .6f, 330).Floating().Feels(Feeling.Surprised), Whale(-60, -40, 1200).Wobbles(4, .2f), Flat("water", 0, -460, 2800, 400, "#2F9BE8E8", 0))),
        ("A giraffe is about five metres tall.",
            Sentences.BesideWords(new(Place.Zoo), Pic("🦒", 260, 60, 1080), Friend("mei", -330, Pose.PointUp, .62f), Flat("tape", 680, -900, 60, 1050, "#FFD54A", 10).StridesTo(680, 50)),
            Sentences.BesideWords(new(Place.Zoo), Pic("🦒", 260, 60, 1080), Friend("mei", -330, Pose.Cheer, .62f), Flat("tape", 680, 50, 60, 1050, "#FFD54A", 10), Text("5 m", 170, 880, 330, 330, weight: 800).Comes(.3f))),
        ("One metre has a hundred centimetres.",
            Sentences.BesideWords(new(Place.Garden), Friend("bear", -480, Pose.Shrug, 1.2f, -235), Flat("stick", 60, -300, 1500, 130, "#FFD54A", 14),
                AsOne(SideBySide(21, 72).Select((x, i) => Flat("mark", 60 + x, -262, 7, i % 5 == 0 ? 54 : 30, Color.Ink, 2))),
                Pic("🐞", -640, -190, 120).Floating().StridesTo(720, -190)),
            // One for each centimetre, seen from above.
            new Node("page") { With = { Scenic.Stretched("scenery/lawn from above", 0, 0, 1960, 1120), Flat("stick", 80, -290, 1420, 110, "#FFD54A", 14), Text("100 cm", 76, 80, -290, 400, weight: 800), InRows(100, 10, 142, 66, 80, 80).Select((at, i) => Pic("🐞", at.X, at.Y, 92).Floating().Comes(i * .008f)) } }.Fill()),
        ("My school is one kilometre away.",
            Sentences.BesideWords(new(Place.Street), Sign("1 km", 420, -500, width: 560), Friend("jun", -620, Pose.Run, 1.3f, -500).FacingRight().StridesTo(-40, -500)),
            Sentences.BesideWords(new(Place.Street), Pic("🏫", 420, -20, 900), Friend("jun", -430, Pose.RideABike, 1.3f, -480).Moves(-200, -480, .1f, 1.2f))),
        ("What is your top speed?",
            Sentences.BesideWords(new(Place.Park, Mood.Evening), Friend("owl", -400, Pose.Bow, 1.3f, -480), Pic("🐌", 620, -400, 250).StridesTo(40, -400)),
            Sentences.BesideWords(new(Place.Park, Mood.Evening), Friend("owl", -400, Pose.Fall, 1.3f, -480).Feels(Feeling.Surprised), Pic("🐌", 420, -390, 280).Moves(-60, -390, .1f, .3f), Pic("💨", 400, -360, 330).Floating().Comes(.2f))),
        ("Snail has a secret.",
            Sentences.BesideWords(new(Place.Garden, Mood.Evening), Friend("fox", -560, Pose.Walk, 1.2f, -430).FacingRight().StridesTo(-300, -430), Pic("🐌", 260, -130, 700)),
            // The strawberry is in her house.
            Sentences.BesideWords(new(Place.Garden, Mood.Evening), Friend("fox", -520, Pose.Hold, 1.25f, -430, "🔍"), Pic("🍓", 330, 60, 330).Floating().Moves(330, 190, .1f, .4f), Pic("🐌", 220, -130, 700))),
        ("This ant is tiny.",
            Sentences.BesideWords(new(Place.Meadow), Friend("bear", -330, Pose.Lie, 1.5f, -470), AsOne(Pic("🔍", 400, -40, 720), Pic("🐜", 320, 30, 230)).StridesTo(-100, 60)),
            Sentences.BesideWords(new(Place.Meadow), Friend("bear", -400, Pose.Laugh, 1.4f, -470), Pic("🐜", -330, 330, 170).Floating().Bobs(0, 60, .2f), Pic("🔍", 480, -140, 620))),
        ("Please show me your animal card.",
            Sentences.BesideWords(new(Place.Snow, Mood.Evening), Pic("🐧", -560, -80, 820).StridesTo(-60, -80), Friend("mei", 520, Pose.Think, 1.05f, -430)),
            Sentences.BesideWords(new(Place.Snow, Mood.Evening), Pic("🐧", -200, -80, 820), Card("🐧", "Percy", 300, 0, 480), Friend("mei", 640, Pose.Clap, 1.05f, -430))));
}
