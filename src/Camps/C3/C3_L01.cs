/*
 * Holds a lesson about the sky and about paying: its words and phrases, and the methods that build
 * its pages. V2 shows and then asks for the things in the flying table, V3 pairs song lines with
 * scenes, V6 is a toy shop with play money, and V7 is a set of sentences with a word to find. Most
 * pages fill a part with data and hand it to Scene together with the nodes it refers to. Parallel
 * lists are matched by position, so their order matters. Paint supplies pictures that the scenes
 * ask for by name.
 */
namespace Kestova.Camps;

/// <summary>Fox wants to fly. What is in the sky, and what does it cost?</summary>
public sealed partial class C3_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Up in the sky!", "🚀");

    /// <summary>
    /// Entries go by page number, here and in Hosts: the sixth is the shop of V6 with Fox, the
    /// seventh the hills of V7 with Panda.
    /// </summary>
    public override Place[] Places => [Place.Hills, Place.Hills, Place.Beach, Place.Mountains, Place.Park, Place.Shop, Place.Hills, Place.Space];

    public override string[] Hosts => ["fox", "pip", "mei", "owl", "mouse", "fox", "panda", "fox"];

    /// <summary>
    /// Buy and Dollar are names of pictures that Paint draws under the same text, written out there
    /// once more. Change one and the other has to follow.
    /// </summary>
    const string Moon = "🌕", Plane = "✈️", Rocket = "🚀", Helicopter = "🚁", Buy = "Fox buys toys", Dollar = "one dollar";

    public override Word[] Words =>
    [
        new("sky", "🌤️"),
        new("moon", Moon),
        new("plane", Plane),
        new("rocket", Rocket),
        new("helicopter", Helicopter),
        new("buy", Buy),
        new("dollar", Dollar),
    ];

    public override Phrase[] Phrases => ["Where is the moon?", "In the sky.", "I can see a rocket.", ("It's six dollars.", "💵")];

    public override Phrase[] Tale => ["Fox wants to fly.", "At the toy shop he buys a kite, a plane and a rocket.", "Only a balloon lifts him up."];

    /// <summary>
    /// V2 relies on this order twice: its pages are matched to these rows by index, and its list of
    /// questions holds row numbers. A new row needs a page at the same place, or pages[i] runs out
    /// of range.
    /// </summary>
    static readonly (string Name, Sprite Picture, string Line, string Question)[] flying =
    [
        ("moon", PictureOf("moon"), "Look up! This is the moon.", "Where is the moon?"),
        ("plane", PictureOf("plane"), "I can see a plane.", "Where is the plane?"),
        ("helicopter", PictureOf("helicopter"), "I can see a helicopter.", "Where is the helicopter?"),
        ("rocket", PictureOf("rocket"), "I can see a rocket. It's flying to the moon!", "Where is the rocket?"),
        ("bird", "🐦", "And a little bird in the big sky.", "Where is the bird?"),
    ];

    public Node V2()
    {
        // Row numbers of the flying table: the questions go plane, rocket, moon, bird, helicopter,
        // unlike the order in which the things were introduced.
        int[] asked = [1, 3, 0, 4, 2];
        var part = new C3_L01_V2
        {
            introSectionCount = flying.Length - 1,
            answerList = [.. asked.Select(i => flying[i].Name)],
            rightAudio = "fx:right",
        };
        // Five lines in table order come first, then five questions in asked order. The questions
        // run parallel to answerList: the first asks for the plane, and "plane" is the first
        // answer.
        Tell(part, [.. flying.Select(f => f.Line), .. asked.Select(i => flying[i].Question)]);
        // The names have to equal those in the flying table, since the answers are taken from
        // there. Movements end where they began, so a thing can be found at its place again: the
        // rocket leaves for 760, 800 until 1.0 and is back at 230, 260 by 1.7. The bird is the
        // exception and ends at -530, -25, smaller than before.
        var things = new[]
        {
            Playing("moon", PictureOf("moon"), 690, 225, 420, _ => Pic("🌝", 690, 225, 450).Wobbles(8, .1f)),
            Playing("plane", PictureOf("plane"), -290, 260, 430, plane => plane.Turns(180, .1f, .5f).Turns(360, .6f, .5f).Bobs(0, 130, .1f, .5f)),
            Playing("helicopter", PictureOf("helicopter"), 20, -160, 420, helicopter => helicopter.Bobs(0, 190, .1f, .5f)),
            Playing("rocket", PictureOf("rocket"), 230, 260, 420, rocket => rocket.Moves(760, 800, .1f, .9f).Moves(230, 260, 1.1f, .6f)),
            Playing("bird", 600, -200, 420, 420, Friend("🐦", 600, Pose.Sit, 1, -390).Floating(), Friend("🐦", 600, Pose.Fly, 1, -390).Moves(-530, -25, .1f, .9f).Grows(.55f, .1f, .9f)),
        }.Select(thing => thing.Calls(part.buttonCallBack));
        // Pip looks up, and sees more and more.
        Node[] pages =
        [
            View(Place.Hills, Mood.Night, 1.8f, 200, -300,
                Glowing(Moon, 330, 130, 760),
                Friend("pip", -430, Pose.PointUp, 1.5f, -620).FacingRight().Looks(8, -8)),
            View(Place.Beach, 1.5f, 0, -260,
                Pic(Plane, 260, 150, 760).Moves(120, 190, 0, 3),
                Friend("pip", -560, Pose.UseATelescope, 1, -560).FacingRight()),
            // It makes a lot of wind.
            View(Place.Meadow, 1.5f, 100, -100,
                Pic(Helicopter, 250, 170, 720).Bobs(0, 30, .2f, .6f).Bobs(0, 30, 1.4f, .6f),
                Friend("pip", -470, Pose.Head, 1.3f, -560).Looks(8, -6).Wobbles(5, .4f, .3f).Wobbles(5, 1.2f, .3f),
                Pic("👒", -700, 280, 230).Moves(-860, 400, .4f, 2).Turns(60, .4f, 2)),
            View(Place.Space, 1.2f, 0, -60,
                Glowing(Moon, 650, 250, 480),
                Pic(Rocket, -60, -20, 640).Moves(130, 110, .1f, 3),
                Pic("🌍", -680, -130, 380)),
            View(Place.Hills, Mood.Evening, 1.8f, -200, -420,
                Near("long cloud", -500, 300, 900),
                Near("cloud", 560, 120, 800),
                Friend("🐦", 130, Pose.Fly, .8f, -60).Floating().Bobs(0, 60, .3f, .8f).Bobs(0, 60, 2, .8f),
                Friend("pip", -560, Pose.Wave, .9f, -560).FacingRight()),
        ];
        // ToArray fixes the nodes. The first page is shown on the next line, and the same node
        // must go into the scene; a lazy query would wrap the pages anew whenever it is read.
        var sections = flying.Select((f, i) => Group("section", 0, 0, 0, 0, Later("right", pages[i].With(Sign(f.Name, 700, -230, 84))))).ToArray();
        sections[0]["right"].Show();
        return Scene(part,
            Group("things", 0, 0, World.Width, World.Height, things),
            new Node("Sky")
            {
                With =
            {
                Landscape(new(Place.Hills, Mood.Evening) { Without = Furnishing.All }, 1.5f, 0, -230),
                Friend("pip", -690, Pose.PointUp, 1.3f, -520).FacingRight(),
            }
            }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, sections));
    }

    /// <summary>
    /// Lines and scenes are paired in singing order. In the second scene the cap flies off at 1.8,
    /// while the plane is still coming in until 2.4.
    /// </summary>
    public Node V3() => Song(new C3_L0_V3(), "mei", "picnic",
        ("Up in the sky, up in the sky,", ABedOfClouds()),
        ("I can see a plane go by!", OverTheRoof()),
        ("Zoom, little rocket, fly to the moon,", TheMoonIsALamp()),
        ("Bye-bye, rocket! Come back soon!", OutOfTheRocket()));

    /// <summary>
    /// The sleeping bird makes the same move as the cloud below it, from -330 to -230 in 4. If only
    /// one of them changes, the bird slides off its bed.
    /// </summary>
    static Node ABedOfClouds() => View(Place.Meadow, 1.5f, 0, -60,
        Pic("☁️", -330, 230, 620).Moves(-230, 230, 0, 4),
        Pic("☁️", 450, 280, 480).Moves(560, 280, 0, 4),
        Friend("🐦", -330, Pose.Sleep, .6f, 330).Moves(-230, 330, 0, 4),
        Friend("mei", -430, Pose.SitOnTheGround, 1.15f, -400).Looks(3, -8),
        Friend("jun", 330, Pose.SitOnTheGround, 1.15f, -400).Looks(-3, -8),
        Pic("tufts", 0, -400, 2000));

    // Hats fly after it.
    static Node OverTheRoof() => View(Place.Street, 1.8f, 300, -300,
        Near("plane", -1400, 260, 1150).Moves(160, 300, 0, 2.4f),
        Friend("mei", -480, Pose.Cheer, 1.15f, -680).Looks(8, -8),
        Friend("jun", 420, Pose.Head, 1.15f, -680).Looks(0, -8),
        Pic("🧢", 420, 0, 190).Moves(800, 160, 1.8f, 2).Turns(-140, 1.8f, 2));

    /// <summary>
    /// The moon is 460 wide around 150, so its top is at 380. The cord comes down to 320 and thus
    /// reaches into it, without a gap.
    /// </summary>
    static Node TheMoonIsALamp() => View(Place.Bedroom, Mood.Night, 1.5f, -300, -60,
        Pic("soft light", 430, 170, 1200),
        Cord("#FFF3C4", 8, new(430, 540), new(430, 320)),
        Pic("🌝", 430, 150, 460),
        Friend("jun", -330, Pose.PointUp, 1.45f, -560).FacingRight().Feels(Feeling.Happy).Looks(8, -6),
        Pic(Rocket, -80, 250, 330).Moves(130, 300, 1, 3)).Bare();

    // Somebody flies away in it and waves back.
    static Node OutOfTheRocket() => View(Place.Night, 1.1f, 0, 0,
        Friend("mei", -290, Pose.Wave, .95f, -400),
        Friend("jun", 110, Pose.Wave, .95f, -400),
        WholeStage.Of(InsideOfTheRocket),
        Friend("mouse", 700, Pose.Wave, 1.3f, -480).Feels(Feeling.Happy).Looks(-8));

    /// <summary>
    /// Two orders meet here. Toys, cards and cardTransList go by the toys table; problems, prices,
    /// bought and tried go by wishes, which is balloon, kite, plane, rocket, helicopter. The prices
    /// in that order are 1, 1, 5, 6 and 11, payable with the notes of 1, 5 and 10: six is 5 + 1,
    /// eleven is 10 + 1.
    /// </summary>
    public Node V6()
    {
        (string Name, Sprite Picture, int Price, string Says)[] toys =
        [
            ("plane", PictureOf("plane"), 5, "five dollars"), ("balloon", "🎈", 1, Dollar), ("helicopter", PictureOf("helicopter"), 11, "eleven dollars"),
            ("kite", "🪁", 1, Dollar), ("rocket", PictureOf("rocket"), 6, "six dollars"),
        ];
        // It fills his trolley.
        Node[] bought =
        [
            Pic("🎈", -880, 230, 250),
            Pic("🪁", -640, -90, 220).Turned(-30),
            Pic(PictureOf("plane"), -810, -130, 220),
            Pic(PictureOf("rocket"), -720, -100, 220),
            Pic(PictureOf("helicopter"), -720, -190, 200),
        ];
        // He tries each toy before the shop, and only the last one can carry him.
        static Node Fox(float x, Pose pose, float size = 1.3f, float y = -430) => Friend("fox", x, pose, size, y);
        // One scene for each wish, in the order of wishes. Scene makes the first four leave at
        // 1.9, so their movement has to be over by then: plane and rocket come to rest at 1.6.
        Node[] tried =
        [
            View(Place.Street, 1.5f, 200, AsOne(Cord("#FFF6E6", 8, new(90, 40), new(160, 190)), Pic("🎈", 170, 290, 380)).Bobs(0, 60, .2f).Bobs(0, 60, 1), Fox(-40, Pose.PointUp).FacingRight().Feels(Feeling.Happy)),
            View(Place.Hills, 1.5f, -200, Fox(-500, Pose.Run).FacingRight().Moves(-260, -430, 0, 1.5f), Pic("🪁", 260, 190, 560).Moves(420, 240, 0, 1.5f).Wobbles(10, .3f)),
            View(Place.Park, 1.5f, 300, Fox(-30, Pose.Eyes).Feels(Feeling.Surprised), Pic(Plane, -700, 130, 460).Moves(0, 330, 0, .8f).Moves(640, 130, .8f, .8f), Pic("💫", 0, 330, 190).Comes(.9f)),
            View(Place.Hills, Mood.Evening, 1.5f, Fox(-460, Pose.Ears).Feels(Feeling.Scared), Upright(260, -130, 620).Floating().Moves(260, 130, .1f, 1.5f), Pic("💨", 260, -330, 420).Comes(.2f)),
            View(Place.Hills, Mood.Evening, 2, 0, -500,
                AsOne(Fox(-250, Pose.PointUp, .95f, -440).Floating().FacingRight().Feels(Feeling.Happy), Pic(Helicopter, 90, 250, 560)).At(-160, -260).Moves(0, 20, .1f, 1.6f),
                Near("cloud", -760, -400, 760), Near("long cloud", 640, -450, 1000)),
        ];
        // Makes the card's own face and shadow invisible, so that the toy seems to stand on the
        // shelf. The card must have a Shape, or this throws. The same node is returned, which lets
        // the call sit inside a query.
        static Node Bare(Node card)
        {
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            return card;
        }
        int[] wishes = [1, 3, 0, 4, 2];
        // Zip pairs the toy in the trolley with the scene in which Fox tries it, and stops at the
        // shorter list: a toy without a scene would vanish silently and shift nothing else. Prices
        // and sentences are looked up through wishes, so a change in the toys table reaches both.
        var part = new C2_L11_V7
        {
            cards = [.. toys.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. toys.Select(t => Bare(CardNode(t.Name, 400, 400, 0, 190)))],
            problems = [.. wishes.Select(i => Ask($"I want to buy the {toys[i].Name}, please.", toys[i].Name))],
            price_val = [.. wishes.Select(i => new PriceVal
            {
                price = toys[i].Price,
                priceDesc = $"It's {toys[i].Says}.",
                priceAudio = Spoken($"It's {toys[i].Says}.", "bear"),
            })],
            thankyou = Spoken("Thank you!", "bear"),
            bought = [.. bought.Zip(tried, (toy, tries) => Group("bought", 0, 0, 0, 0, toy, new PopUp(), new ComesAlive { Does = tries }))],
        };
        // Made before the scene, because the part writes to this label and the counter panel
        // further down shows the very same node.
        var sum = Text("0", 110, 45, 0, 170, 140, weight: 800);
        part.showPrice = sum.Get<Label>();
        Node Money(int dollars, float x, Action put)
        {
            var note = Note(dollars, x, -235, 270);
            note.Need<Button>().Clicked.Add(put);
            return note;
        }
        // What it costs is only said.
        foreach (var card in part.cardTransList) card["face"].Add(PriceTag("$", 0, -250, 120));
        // They lie over the shop at the end of the scene's list. Untouchable, they leave taps to
        // the shop; inactive, they wait for their turn.
        foreach (var tries in tried) (tries.Touchable, tries.Active) = (false, false);
        // The strings in now are indexes into cardTransList, one string for each wish, and each
        // must contain the toy that is wished for. The first wish is toy 1, the balloon, and
        // "3,1,0" has it; the last is toy 2, the helicopter, in "1,3,2". From -370 in steps of 370
        // the three stand at -370, 0 and 370.
        return Scene(part,
        [
            new Backdrop(Place.Shop) { Without = Furnishing.All | Furnishing.Window },
            Friend("fox", -745),
            .. part.bought.Select(Later),
            Pic("🛒", -705, -280, 320),
            Friend("bear", 775, Pose.Wave, .95f, -330).Feels(Feeling.Happy),
            Plank(237, -240, 1440, 190),
            Box(0, 215, 1130, 400, 30, "#FFF3E6", "#FBD3BC"),
            Plank(0, 15, 1190, 46),
            // Bear has more of what is cheap.
            AsOne(new AFewAtATime { things = part.cardTransList, from = -370, step = 370, now = ["3,1,0", "0,3,2", "2,4,0", "4,1,2", "1,3,2"] }),
            .. part.cardTransList,
            Money(1, -390, part.OnClickOneDollar), Money(5, -95, part.OnClickFiveDollar), Money(10, 200, part.OnClickTenDollar),
            Panel("counter", 495, -235, 280, 150, Color.White, Text("$", 90, -80, 0, 90, 140, Color.Green, weight: 800), sum, WrongSign(130)),
            RoundButton("clear", "refresh", 715, -235, 130, Color.Orange, part.OnClickClearDollar),
            RoundButton("pay", "check", 865, -235, 150, Color.Green, part.OnClickPayDollar),
            // The last one flies off with him.
            .. tried[..^1].Select(tries => tries.Leaves(1.9f)), tried[^1],
        ]);
    }

    // Each word does what it says.
    public Node V7()
    {
        static Node OnlySky() => Landscape(Place.Meadow, 1.8f, 0, -400);
        // In each page the sentence has its missing word in brackets, followed by two other words.
        // Then come the picture before the answer, which must be one node and is therefore wrapped
        // in AsOne, and the pieces of the picture after it. What is in both, like the toy shelf at
        // 60, -120, keeps its place and size so that it doesn't jump.
        return AskOnPages(Place.Hills, "panda",
            // He doesn't need his umbrella.
            ToRead("I'm shutting my umbrella. The sun is back in the [sky]!", "moon, plane", "The sky is big and beautiful.", new(Place.Meadow), 1.3f,
                AsOne(OnlySky(), Friend("panda", -230, Pose.SitOnTheGround, 1.1f, NearFeet).Looks(0, -8), Pic("☂️", 150, -330, 330).Turned(120), Pic("☀️", 270, 270, 380), Pic("tufts", -100, -430, 1900)),
                OnlySky(), Rainbow(-230, -330, 690), Friend("panda", -230, Pose.Cheer, 1, NearFeet).Feels(Feeling.Happy).Looks(0, -8),
                Pic("🌞", 270, 270, 400).Wobbles(8, .1f), Friend("🐦", -700, Pose.Fly, .6f, 130).Floating(), Pic("tufts", -100, -430, 1900)),
            ToRead("It's so dark! Where's the [moon]?", "dollar, plane", "The moon comes out at night.", new(Place.Mountains, Mood.Night), 1.4f,
                AsOne(Near("cloud", -100, 60, 1000).Lit("#8F9BE6"), Friend("panda", -700, Pose.Shrug, .95f, NearFeet)),
                Pic("soft light", -130, 60, 1300), Pic("🌝", -130, 0, 640).Bobs(0, 60, .1f), Near("cloud", -100, -260, 800).Lit("#8F9BE6"), Friend("panda", -700, Pose.Cheer, .95f, NearFeet)),
            ToRead("They want to fly home. Where's their [plane]?", "rocket, sky", "The plane is taking them home.", new(Place.Meadow), 1.3f,
                AsOne([.. new[] { "bear", "pip", "rabbit", "mouse" }.Select((who, i) => Friend(who, -730 + i * 330, Pose.Wave, .8f, NearFeet)), .. new[] { -565, 95 }.Select(x => Pic("🧳", x, NearFeet + 70, 170))]),
                [OnlySky(), .. new[] { "bear", "pip", "rabbit", "mouse" }.Select((who, i) => Friend(who, -500 + i * 170, Pose.Cheer, .55f, -70).Floating().Bobs(0, 50, .2f)),
                    Near("plane", -230, -30, 1080).Bobs(0, 50, .2f), Near("cloud", -560, -360, 620)]),
            ToRead("Fox has got some money. What can he [buy]?", "fly, eat", "Fox can buy toys here.", new(Place.Shop), 1.4f,
                AsOne(Friend("fox", -600, Pose.Hold, 1.1f, NearFeet, Dollar), Near("toy shelf", 60, -120, 700)),
                Near("toy shelf", 60, -120, 700), Pic(Buy, -330, -110, 760)),
            ToRead("Five, four, three, two, one! Off goes the [rocket]!", "moon, dollar", "The rocket is going up and up!", new(Place.Hills, Mood.Evening), 1.5f,
                AsOne(Pic("💨", 0, -330, 400), Friend("panda", -480, Pose.Ears, 1.1f, NearFeet)),
                Upright(-130, -90, 640).Moves(90, 260, .2f, 1.6f).Grows(.45f, .2f, 1.6f), Pic("💨", -130, -360, 400).Comes(.4f), Friend("panda", -680, Pose.PointUp, .95f, NearFeet).Looks(8, -8)),
            ToRead("Pip wants an ice cream. She needs a [dollar].", "plane, rocket", "Bear has a dollar, and Pip has her ice cream.", new(Place.Street), 1.6f,
                AsOne(Friend("pip", -600, Pose.Beg, 1.15f, NearFeet), Friend("bear", 130, Pose.Stand, 1.2f, NearFeet), Pic("🍦", 130, -190, 360), PriceTag("$1", 330, -290, 150)),
                Friend("bear", 130, Pose.Hold, 1.2f, NearFeet).Feels(Feeling.Happy), Note(1, 130, -170, 430).Turned(-5),
                Friend("pip", -560, Pose.Hold, 1.15f, NearFeet).Feels(Feeling.Yummy), Pic("🍦", -560, -270, 250))).Bare();
    }

    /// <summary>
    /// The key under which Paint registers the wall and OutOfTheRocket asks for it.
    /// </summary>
    const string InsideOfTheRocket = "inside of the rocket";

    /// <summary>
    /// The runtime calls this when the module is loaded, before other code in it runs, so the names
    /// are known by the time a scene asks for them. It has to stay static, without parameters and
    /// reachable within the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        PaintTree();
        // All but its round window.
        WholeStage.Paint(InsideOfTheRocket, canvas =>
        {
            // A rectangle for the wall, then an ellipse from -600 to 400 across. Mei at -290 and
            // Jun at 110 are seen through it, while Mouse at 700 stands in front of the wall.
            using var wall = SKPath.ParseSvgPathData("M -1000 -580 H 1000 V 580 H -1000 Z M -600 -30 A 500 420 0 0 0 400 -30 A 500 420 0 0 0 -600 -30 Z");
            // With even-odd filling, a point inside both outlines counts as outside. That leaves
            // the ellipse open, whichever way round it is drawn.
            wall.FillType = SKPathFillType.EvenOdd;
            Clay.Fill(canvas, wall, "#F4F1FF", "#A79BD6");
            // The red frame repeats the ellipse from the path above; move both together.
            Drawn.Line(canvas, "M -600 -30 A 500 420 0 0 0 400 -30 A 500 420 0 0 0 -600 -30 Z", "#F2596B", 46);
        });
        Sprite.Paint("one dollar", 512, () => Group("", 0, 0, 500, 500, Note(1, 0, 0, 480)));
        // The toys come first in the list and Fox with his trolley last, so he is painted over
        // them.
        Sprite.Paint("Fox buys toys", 512, () => Group("", 0, 0, 500, 500,
            Pic("🎈", -215, 95, 130),
            Pic("🪁", -130, 60, 130),
            Pic("🧸", -180, 10, 120),
            Pic(Doing("fox", Pose.Push, "🛒"), 0, 0, 500)));
    }
}
