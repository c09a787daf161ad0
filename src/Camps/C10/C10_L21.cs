using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Mouse and her cousin Tim live on the shelf of the clothes shop, see everything, and sleep in a glove.</summary>
public sealed class C10_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("It's too big!", "👗");

    public override Place[] Places =>
    [
        Place.Shop,
        Place.Theatre,
        Place.Street,
        Place.Market,
        Place.Farm,
        Place.Shop,
        Place.Room,
        Place.Shop,
        Place.Snow,
    ];

    public override string[] Hosts => ["mouse", Seller, "mouse", Seller, "mei", "mouse", "mouse", "mouse", Seller];

    public override Word[] Words =>
    [
        new("blouse", Blouse),
        new("medium", Medium),
        new("extra large", ExtraLarge),
        new("fit", Fit),
        new("changing room", "changing-room"),
        new("material", "cloth-rolls"),
        new("cotton", "cotton-plant"),
        new("silk", Silk),
        new("leather", "👜"),
    ];

    public override Phrase[] Phrases => ["It's too big. Have you got a smaller size?", "What is it made of?", "It's made of silk."];

    public override Phrase[] Tale => ["Two mice watch a clothes shop all day.", "At night they try on a glove: as a sleeping bag it's a perfect fit."];

    const string Seller = "👩🏻‍💼", TimsVoice = "jun", Blouse = "👚", Coat = "🧥", Dress = "👗",
        Medium = "medium", ExtraLarge = "extra large", Fit = "coat that fits", Silk = "silk and its worm", Tail = "fox's tail",
        Buttoned = "blouse with silver buttons";

    static readonly Color Green = "#3FAE5A";

    static string Shirt(string size) => $"t-shirt {size}";

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (i, size) in new[] { "XS", "S", "M", "L", "XL" }.Index())
            Sprite.Paint(Shirt(size), () =>
            [
                Pic("t-shirt-plain", 0, 0, 400 + i * 50),
                Text(size, 150 + i * 14, 0, -18, 400, color: Color.Red, weight: 800),
            ]);
        Sprite.Paint(Medium, () =>
        [
            Pic(Shirt("S"), -215, -30, 280),
            Pill("ring", 0, 0, 290, 290, "#FFC93C"),
            Pill("inside", 0, 0, 256, 256, Color.White),
            Pic(Shirt("M"), 0, 0, 290),
            Pic(Shirt("L"), 205, 20, 290),
        ]);
        Sprite.Paint(ExtraLarge, () =>
        [
            Pic(Shirt("XL"), 0, 20, 600),
            Pic(Shirt("S"), -210, -230, 130),
        ]);
        Sprite.Paint(Fit, () =>
        [
            Pic("🪞", 170, 10, 430),
            Friend("mei", -110, Pose.Cheer, 1.15f, -300).PutsOn(Coat),
        ]);
        Sprite.Paint(Silk, () => [Pic("silk-scarf", 0, 40, 560), Pic("🐛", 150, -180, 220)]);
        Sprite.Paint(Tail, () =>
        [
            Group("tail", 0, 0, 0, 0,
                Pill("fur", 0, -40, 230, 460, "#F0833A"),
                Pill("tip", 0, 170, 210, 210, "#F7D3B8")).Turned(-35),
        ]);
        Sprite.Paint(Buttoned, () =>
        [
            Pic(Blouse, 0, 0, 600),
            .. Enumerable.Range(0, 5).Select(i => Pill("button", 0, 110 - i * 70, 40, 40, "#C9D3E6")),
        ]);
    }

    /// <summary>Mouse's cousin, in his blue cap.</summary>
    static Node Tim(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null)
    {
        var tim = Friend("🐭", x, pose, size, y, holds, "🧢").Dressed("#57C568", "#3F7BC0");
        tim.Get<Actor>()!.Voice = TimsVoice;
        return tim;
    }

    static Node[] Rail(float x, params IReadOnlyList<Sprite> clothes) =>
    [
        Flat("rail", x, 400, 960, 22, "#8FA3BC", 11),
        .. clothes.Zip(SideBySide(clothes.Count, 900f / clothes.Count), (thing, at) => Pic(thing, x + at, 230, 330).Floating()),
    ];

    static Node InShop(params IEnumerable<IPiece?> with) => Page(Place.Shop, with);

    static Node AtNight(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Shop, Mood.Night), with);

    public Node V1() => By(new C10_L21_V1(), () => Story(
        ([("mouse", "Sit down, Tim! The shop is opening.")],
            InShop([
                .. Rail(-430, Coat, Dress, Blouse),
                Flat("shelf", 330, -140, 900, 60, "#B97B4B", 16),
                Friend("mouse", 130, Pose.Mouth, 1.25f, -112),
                Tim(540, Pose.Wave, 1.15f, -112),
            ])),
        ([("bear effort", "It's too small!")],
            InShop(
                Pic("curtains", 60, 40, 900),
                Friend("bear", 60, Pose.Shoulders, 1.25f),
                Pic(Coat, 60, -140, 350),
                Pill("button", 60, -120, 46, 46, Color.Yellow).Moves(-640, 260, .6f, .7f),
                Pill("button", 60, -180, 46, 46, Color.Yellow).Moves(760, 320, 1, .7f),
                Pill("button", 60, -60, 46, 46, Color.Yellow).Moves(-720, -60, 1.4f, .7f))),
        ([($"{TimsVoice} scared", "Help! A button! And another one!")],
            InShop(
                Tim(-60, Pose.Fall, 2.1f),
                Pill("button", 900, 420, 130, 130, Color.Yellow).Moves(330, -250, .2f, .6f),
                Pill("button", -900, 420, 130, 130, Color.Yellow).Moves(-560, -270, .9f, .6f))),
        ([("mei shy", "It's too big. Have you got a smaller size?")],
            InShop(
                Friend("mei", -300, Pose.Stand, 1.25f),
                Pic(Blouse, -300, -160, 620),
                Friend(Seller, 420, Pose.Think, 1.15f))),
        ([(Seller, "Here's a medium one, madam.")],
            InShop(Friend(Seller, 160, Pose.Bow, 1.2f), Pic(Blouse, -180, -60, 300), Friend("mei", -600, Pose.Clap, 1.2f))),
        ([("mei happy", "It fits! What is it made of?"), (Seller, "It's made of silk.")],
            InShop(
                Friend("mei", -420, Pose.Dance, 1.3f).Dressed("#FF7FB5"),
                Friend(Seller, 430, Pose.Point, 1.15f),
                Pic("🐛", 30, -60, 170).Comes(3))),
        ([($"{Seller} tired", "Goodnight, clothes!")],
            AtNight([
                .. Rail(-430, Coat, Dress, Blouse),
                Pill("lamp", 420, 330, 170, 170, "#FFF1A8").Leaves(1),
                Friend(Seller, 420, Pose.PointUp, 1.15f),
            ])),
        ([("mouse happy", "Now it's our turn!")],
            AtNight([.. Rail(-430, Coat, Dress, Blouse), Friend("mouse", 60, Pose.Jump, 1.8f), Tim(520, Pose.Cheer, 1.8f)])),
        ([($"{TimsVoice} surprised", "This shoe is too wide. I can hear myself twice!")],
            AtNight(Tim(200, Pose.Shout, 1.2f, -70), Pic("👞", 60, -20, 820))),
        ([("mouse surprised", "This hat is too dark. But look, a leather glove!")],
            AtNight(Friend("mouse", -360, Pose.Point, 1.9f), Pic("🎩", -360, 120, 420), Pic("🧤", 420, -100, 520))),
        ([($"{TimsVoice} tired", "It's warm, and it fits. Goodnight!")],
            AtNight(
                Tim(-130, Pose.Eyes, 1.1f, -10).Feels(Feeling.Asleep),
                Friend("mouse", 210, Pose.Eyes, 1.1f, -10).Feels(Feeling.Asleep),
                Pic("🧤", 40, -180, 680))),
        ([($"{Seller} scared", "Why has this glove got two tails?")],
            InShop(
                Friend(Seller, -420, Pose.Head, 1.25f),
                Flat("tail", 230, -210, 26, 240, "#E9A7BB", 13).Turned(-20).Turns(10, .3f, .5f),
                Flat("tail", 440, -210, 26, 240, "#E9A7BB", 13).Turned(20).Turns(-10, .5f, .5f),
                Pic("🧤", 330, 130, 560)))));

    // A T-shirt on a stage of its own.
    static Node Shown(string size, float large) => Page(Place.Theatre, Pic(Shirt(size), 380, -40, large));

    public Node V2() => Pages.Of(new C10_L21_V2(),
        (Shown("S", 360),
        [
            new(Seller, "S means small.", Friend(Seller, -480, Pose.Point, 1.2f)),
            new(Seller, "Pip is small, but her voice isn't.", Friend(Seller, -760, Pose.Ears, 1), Friend("pip", -240, Pose.Shout, 1.2f)),
            new(Seller,
                "The sleeves end at her wings.",
                Friend(Seller, -760, Pose.Point, 1),
                Friend("pip", -200, Pose.Cheer, 1.3f).Dressed("#FFC93C")),
            new("pip happy", "Yes, that's mine!", Friend("pip", -300, Pose.Jump, 1.4f).Dressed("#FFC93C")),
        ]),
        (Shown("M", 470),
        [
            new(Seller, "M is for medium.", Friend(Seller, -480, Pose.Point, 1.2f)),
            new(Seller, "It lives between small and large.", Friend(Seller, -740, Pose.Point, 1), Pic(Medium, -230, -20, 560)),
            new(Seller, "Mei turns round once.", Friend(Seller, -760, Pose.Clap, 1), Friend("mei", -220, Pose.Dance, 1.25f).Dressed("#FFC93C")),
            new("mei happy", "Not too long and not too short!", Friend("mei", -300, Pose.Cheer, 1.35f).Dressed("#FFC93C")),
        ]),
        (Shown("L", 590),
        [
            new(Seller, "L stands on Dad's shirt.", Friend(Seller, -760, Pose.Point, 1), Friend("dad", -260, Pose.Stand, 1.1f)),
            new(Seller, "He breathes in.", Friend("dad", -360, Pose.Cheer, 1.2f).Dressed("#FFC93C")),
            new(Seller,
                "He breathes out. Pop!",
                Friend("dad", -360, Pose.Laugh, 1.2f).Dressed("#FFC93C"),
                Pill("button", -330, -80, 50, 50, Color.Red).Moves(820, 380, 1.6f, .5f)),
            new(Seller,
                "One button is gone, but it fits.",
                Friend("dad", -420, Pose.Shoulders, 1.2f).Dressed("#FFC93C"),
                Friend("mouse", 0, Pose.Hold, 1.3f, holds: "🔴")),
        ]),
        (Page(Place.Theatre, Pic(Shirt("XL"), 300, -30, 800)),
        [
            new("fox surprised", "XL! Who put a tent in here?", Friend("fox", -620, Pose.Eyes, 1.15f)),
            new(Seller, "It isn't a tent. It's extra large.", Friend(Seller, -620, Pose.Laugh, 1.15f)),
            new(Seller, "Bear, come here, please!", Friend(Seller, -720, Pose.Wave, 1.05f), Friend("bear", 1100, Pose.Run, 1.15f).Walks(-260, .3f)),
            new(Seller, "He goes in at the bottom.", Friend(Seller, -720, Pose.Point, 1.05f), Friend("bear", 300, Pose.Stand, .8f, -480), Pic(Shirt("XL"), 300, -30, 800)),
            new(Seller, "He comes out at the top.", Friend(Seller, -720, Pose.PointUp, 1.05f), Friend("bear", 300, Pose.Stand, .8f, 0).Feels(Feeling.Happy), Pic(Shirt("XL"), 300, -30, 800)),
            new("bear surprised", "Even for me it's too big!", Friend("bear", -560, Pose.Head, 1.2f)),
        ]),
        (Shown("XS", 230),
            [new(Seller,
                "And XS? That's for Mouse, and for her teddy.",
                Friend(Seller, -740, Pose.Bow, 1),
                Friend("mouse", 60, Pose.Hold, .8f, holds: "🧸").Dressed("#FFC93C"))]));

    public Node V3()
    {
        // The pullover is a pair of trousers, until Mouse turns Fox round.
        static Node Wrong(float x, Pose pose) => AsOne(Friend("fox", x, pose, 1.1f).Dressed(trousers: Green, shoes: Green), Flat("collar", x, -215, 190, 40, "#2E8A4B", 18));
        static Node Right(float x, Pose pose) => Friend("fox", x, pose, 1.1f).Dressed(shirt: Green);
        return AskOnPages(new C10_L21_V3(), Place.Street, "mouse",
            new("What did he really buy?", "pullover", Page(Place.Shop,
                Wrong(-620, Pose.Shrug),
                Spot("trousers", -150, -60, 340, 460, Pic("👖", -150, -60, 430)),
                Spot("pullover", 320, -60, 420, 460, Pic("jumper", 320, -60, 460), Right(320, Pose.Cheer)),
                Spot("socks", 770, -190, 300, 330, Pic("🧦", 770, -190, 320))),
                "And it's a nice one.") { Wrong = "No, it has two sleeves." },
            new("What's it made of?", "wool", Page(Place.Farm,
                Right(-620, Pose.Think),
                Spot("leather", -150, -200, 330, 340, Pic("👜", -150, -200, 330)),
                Spot("wool", 330, -120, 520, 500, Friend("🐑", 330, Pose.Stand, 1.5f), Friend("🐑", 330, Pose.Cheer, 1.5f), Pic("🧶", 680, -230, 230).Comes(.2f)),
                Spot("wood", 830, 30, 220, 300, Pic("🪵", 830, 60, 250))),
                "A sheep says hello.") { Wrong = "No, think of a sheep." },
            new("What did he put through the hole for his head?", "tail", Page(Place.Street,
                Wrong(-560, Pose.Head),
                Spot("nose", 0, -60, 360, 400, Pic("👃🏻", 0, -80, 360)),
                Spot("tail", 420, -60, 360, 460, Pic(Tail, 420, -60, 460), Pic(Tail, 420, -60, 460).Wobbles(16, .1f, .3f)),
                Spot("foot", 800, -100, 300, 400, Pic("🦶🏻", 800, -120, 330))),
                "It was nice and cool there.") { Wrong = "No, it's long, red and soft." })
            .LooksFirst(
                ([("fox sad", "These trousers are too big. Have you got a smaller size?")], Page(Place.Shop, Wrong(-200, Pose.Shrug), Friend("mouse", 420, Pose.Stand, 1.5f))),
                ([("mouse laughs", "Fox, your legs are in the sleeves!")], View(new(Place.Shop), 1.4f, 0, 60, Wrong(-260, Pose.Knees), Friend("mouse", 360, Pose.Point, 1.7f, -400))),
                ([("fox surprised", "So it's a pullover?")], View(new(Place.Street), 1.3f, 0, 60, Friend("fox", 0, Pose.Hold, 1.4f, -430, holds: "jumper"))),
                ([("mouse", "It's made of wool, and it has a hole for your head.")], Page(Place.Street, Pic("jumper", 260, 20, 700), Friend("mouse", -420, Pose.Point, 1.7f))),
                ([("fox happy", "Good. I thought that was for my tail!")], Page(Place.Street, Right(-260, Pose.Cheer), Friend("mouse", 380, Pose.Laugh, 1.6f))));
    }

    public Node V4()
    {
        var part = new C10_L21_V4
        {
            problems =
            [
                Ask("It grows on a plant and looks like a little cloud.", "cotton"),
                Ask("A tiny worm makes the thread.", "silk"),
                Ask("Dad's shoes and Mum's bag are made of it.", "leather"),
                Ask("A sheep wore it first.", "wool"),
                Ask("My wellies are made of it, and the rain can't get in.", "rubber"),
                Ask("What are most T-shirts made of?", "cotton"),
                Ask("Grandma's needles go click, click, click.", "wool"),
                Ask("It's so thin and smooth that it runs away from my hand.", "silk"),
                Ask("It bounces. Balls are made of it, too.", "rubber"),
                Ask("It was brown and hard. Now it's old and soft, like Grandpa's belt.", "leather"),
                Ask("A jacket for Mouse, please!", "extra small"),
                Ask("Bear needs more room for his honey.", "extra large"),
                Ask("One size is right between small and large.", "medium"),
                Ask("S isn't for snail, but it fits her friend Pip.", "small"),
                Ask("Dad takes the one after medium.", "large"),
            ],
        };
        return On(Place.Farm, Scene(part,
            Board("quizmat",
            [
                Pic("🌳", 130, 130, 620),
                Scenic.Oval(700, -300, 430, 110, "#8FD3F5", "#5BB0E6"),
                Scenic.Box(480, 10, 30, 540, 12, "#C98E5C", "#A9704A"),
                Scenic.Box(480, 262, 190, 26, 12, "#C98E5C", "#A9704A"),
            ],
            [
                From("cotton", PictureOf("cotton"), -350, -120, 400, Pic("t-shirt-plain", -350, 250, 210).Comes(.2f)),
                From("silk", PictureOf("silk"), 110, 210, 340, Pic("silk-scarf", 130, 230, 250).Moves(430, 380, .1f, 1).Moves(130, 330, 1.1f, 1)),
                From("wool", "🐑", 60, -210, 340, Pic("🧶", 280, -270, 190).Bobs(0, 90, .1f).Bobs(0, 90, .8f)),
                From("leather", PictureOf("leather"), 500, 140, 310, Pic("👞", 400, 340, 130).Bobs(0, 60, .1f), Pic("👞", 540, 340, 130).Bobs(0, 60, .4f)),
                From("rubber", "rubber-boots", 690, -200, 310, Pic("🏀", 850, -60, 150).Bobs(0, 210, .1f, .4f).Bobs(0, 130, .9f, .3f)),
            ]),
            Later(Board("quizsize",
            [
                Scenic.Box(210, 405, 1480, 22, 11, "#D9A06B", "#B97C48"),
            ],
            [
                Size("extra small", "XS", -440, 150, "mouse", .85f),
                Size("small", "S", -230, 200, "pip", .85f),
                Size("medium", "M", 30, 260, "mei", .95f),
                Size("large", "L", 340, 320, "dad", .95f),
                Size("extra large", "XL", 720, 410, "bear", 1.1f),
            ])).Meant(),
            Host())).Calm();

        Node Board(string name, IReadOnlyList<Node> scenery, IReadOnlyList<Node> things)
        {
            part.cards = [.. part.cards, .. things.Select(t => new Card { _identifier = t.Name })];
            part.cardTransList = [.. part.cardTransList, .. things];
            return Group(name, 0, 0, World.Width, World.Height, [.. scenery, .. things]);
        }

        // Each is asked for twice, and shows what becomes of it.
        static Node From(string name,
            Sprite thing, float x, float y, float size, params IEnumerable<Node> becomes) => Playing(name, x, y, size, size,
            Pic(thing, x, y, size), [Pic(thing, x, y, size), .. becomes]);

        // The shirts hang there until the right one puts it on.
        static Node Size(string name, string letters, float x, float width, string who, float large) =>
            Spot(name, x, 390 - width / 2, width, width, Pic(Shirt(letters), x, 390 - width / 2, width),
                Friend(who, x, Pose.Dance, large).Dressed(shirt: "#FFC93C"),
                Text(letters, 80, x, Ground + large * 175, 200, color: "#E5484D", weight: 800));
    }

    public Node V5() => Pages.Of(new C10_L21_V5(),
        (Page(Place.Farm, Pic("cotton-plant", 100, -20, 820)),
            [new("mei happy", "Hello! I was a little white ball on a plant.", Pic("☀️", -620, 260, 330))]),
        (Page(Place.Farm, Pic("cotton-plant", 420, -60, 620), Pic("☀️", -620, 300, 330)),
            [new("mei", "Somebody picked me on a hot day.", Friend("👨🏻‍🌾", -160, Pose.Carry, 1.25f, holds: "🧺"))]),
        (Page(Place.Laboratory, Pic("funny-machine", -330, -20, 740)),
            [new("mei surprised",
                "A machine made a long, long thread out of me.",
                Pic("🧵", 330, -80, 460),
                Flat("thread", 100, 90, 620, 12, "#F2F6FB", 6))]),
        (Page(Place.Laboratory, Pic("funny-machine", -420, -20, 640)),
            [new("mei", "Another one made cloth. Click-clack!", Pic("cloth-rolls", 380, -60, 620).Turns(4, .4f, 1))]),
        (Page(Place.Room,
            Flat("cloth", 230, -40, 720, 600, "#F95BC6", 30),
            Flat("eye", 120, 50, 130, 22, Color.Ink, 11).Turned(14),
            Flat("eye", 340, 50, 130, 22, Color.Ink, 11).Turned(-14),
            Pill("mouth", 230, -100, 80, 60, Color.Ink)),
            [new("mei scared", "Then came the scissors. I closed my eyes.", Pic("✂️", -760, 60, 420).Moves(-120, 0, .5f, 2.4f))]),
        (Page(Place.Room, Pic(Buttoned, 60, 0, 800)),
            [new("mei proud", "Five buttons, one collar, and I was beautiful!", Friend("grandma", -680, Pose.Clap, 1.05f))]),
        (Page(Place.Shop, Pic(Buttoned, 60, 0, 700), Flat("rail", 60, 350, 900, 18, "#8FA3BC", 9)),
            [new("mei happy",
                "Now I'm waiting for you. Do you like cotton?",
                Friend("pip", -640, Pose.Eyes, 1.15f),
                Friend("rabbit", 700, Pose.Point, 1.15f))]));

    public Node V6()
    {
        // They take turns: Mouse begins.
        var line = 0;
        Tells[] Say(params string[] lines) => [.. lines.Select(l => new Tells(line++ % 2 == 0 ? "mouse" : TimsVoice, l))];
        Node Below(params IEnumerable<IPiece?> with) => InShop(with);

        var scene = Pages.Of(new C10_L21_V6(),
            (Below(Pic(Coat, 260, -20, 820)), Say("Look, a brown leather coat!", "It's as big as a house.")),
            (Below(Pic("changing-room", 260, -30, 760)), Say("Bear takes it into the changing room.", "I can see his feet!")),
            (
                Below(
                    Friend("bear", 260, Pose.Shoulders, 1.35f).PutsOn(Coat),
                    Pill("button", 260, -150, 50, 50, Color.Yellow).Moves(820, 300, .4f, .6f)),
                Say("Crack! It's too small.", "That was the back.")),
            (Below(Friend("bear", 0, Pose.Stand, 1.35f).PutsOn(Coat), Pic("🛋️", 600, -170, 460)),
                Say("Now he's got an extra large one.", "It fits! He looks like a sofa.")),
            (Below(
                Friend("bear", 20, Pose.Hold, 1.2f, holds: "note 20").PutsOn(Coat),
                Pic("🍯", 330, -230, 190),
                Friend(Seller, 640, Pose.Shoulders, 1.1f)),
                Say("Can we eat leather?", "No! It's for shoes and sofas.", "Is he paying with honey?", "No, with a very sticky banknote.")),
            (Below(Friend("fox", 100, Pose.Head, 1.3f), Pic("👒", 560, 60, 420)), Say("Fox wants a hat with two holes.", "For his ears, of course.")),
            (Below(Friend("bear", 0, Pose.Eyes, 1.25f), Pic(Dress, 520, 0, 620)),
                Say("Bear is back, and he's looking at a dress!", "A blue one? Bear?")),
            (Below(Friend("bear", 260, Pose.PointUp, 1.1f), Pic(Dress, 30, -60, 760)),
                Say("He's holding it up. It's too long.", "Who is it too long for?")),
            (
                Below(Friend("bear", -40, Pose.Point, 1.15f), Friend(Seller, 600, Pose.Hold, 1.15f, holds: Dress), Pic(Shirt("M"), 300, 240, 200)),
                Say("He's asking for a smaller size.", "Medium, says the seller.")),
            (Below(Pic("silk-scarf", 160, 60, 640), Pic("🐛", 480, -220, 260), Pic("🐛", 160, -260, 200)),
                Say("Feel it, Tim! It's made of silk.", "Thank you, little worms!")),
            (Below(Together("fox", Pose.Whisper, "bear", 300, 1.15f)),
                Say("Fox is asking: Is that for you?", "It's a secret, says Bear.", "I love secrets.", "I can't keep one.")),
            (Below(
                Friend("owl", 200, Pose.Shoulders, 1.35f),
                Pic("💧", 60, 120, 90).Moves(60, -300, .3f, .9f),
                Pic("💧", 330, 60, 90).Moves(330, -300, .8f, .9f),
                Pic("🧦", 620, -230, 260)),
                Say("Owl only wants to get out of the rain.", "She's dripping on the socks!")),
            (Below(Friend("bear", 0, Pose.Hold, 1.25f, holds: Blouse), Pic(Blouse, 540, 20, 520)),
                Say("Bear again! Now it's a blouse.", "It's as pink as my nose.")),
            (Below(Pic("cotton-plant", 0, -40, 560), Pic(Blouse, 500, 0, 500)), Say("Is the material cotton?", "Yes, it smells of summer.")),
            (Below(Friend("bear", 20, Pose.Think, 1.2f), Friend(Seller, 620, Pose.Carry, 1.1f, holds: "📦")),
                Say("The first one is too narrow.", "He's asking for another size.")),
            (Below(Pic(Buttoned, 200, 40, 680), Pill("button", 640, -330, 80, 80, "#C9D3E6")),
                Say("This one has five silver buttons.", "I'll take the sixth. It's on the floor.")),
            (Below(Friend("bear", 120, Pose.Carry, 1.25f, holds: "🎁"), Pic("🎀", 560, 0, 420)),
                Say("He's buying a ribbon, too!", "A dress and a blouse with a ribbon …", "For somebody very nice.", "Look at the door!")),
            (
                Below(
                    Pic("🚪", 760, -20, 760),
                    Friend("grandma", 480, Pose.Clap, 1.2f).Feels(Feeling.Happy),
                    Friend("bear", 0, Pose.Hold, 1.2f, holds: "🎁"),
                    Pic("🎂", 240, -260, 220)),
                Say("It's Grandma, and it's her birthday!")));
        scene.Add(Group("shelf", 0, 0, 0, 0,
            Flat("board", -690, -110, 520, 44, "#B97B4B", 14),
            Friend("mouse", -820, Pose.Stand, 1.1f, -88).FacingRight(),
            Tim(-580, Pose.Stand, 1.1f, -88).FacingRight()));
        return scene;
    }

    public Node V7()
    {
        static Node Here(params IEnumerable<IPiece?> with) => Page(Place.Room, with);
        (Node Page, string[] Lines)[] told =
        [
            (Here(Tim(-200, Pose.Cheer, 2.2f), Pic("✂️", 300, -60, 330), Pic("🧵", 640, -180, 300)),
                ["Today I'm going to be a tailor.", "I'm making a coat for Bear!"]),
            (Here(Friend("bear", 200, Pose.Sleep, 1.5f), Tim(-560, Pose.Run, 1.8f).Walks(640, .3f), Pic("tape-measure", -300, 160, 300)),
                ["First I measure him.", "I walk round him once.", "It takes ten minutes.", "He's asleep now."]),
            (Here(Tim(-560, Pose.Think, 2), Pic("cotton-plant", -120, 60, 330), Pic("silk-scarf", 250, 60, 340), Pic("🧶", 640, 60, 360)),
                ["Then I choose the material.", "Cotton is too thin for winter.", "Silk is too dear for me.", "Wool is just right!"]),
            (Here(Tim(-420, Pose.Eat, 2.2f, holds: "🧶"), Pic("patterned-cloth", 320, -40, 640)),
                ["I cut the cloth with my teeth.", "It tastes of sheep."]),
            (Here(Pic(Coat, 60, 20, 900), Tim(200, Pose.Shout, 1, -240).Meant(), Flat("pocket", 200, -210, 270, 230, "#D9A05B", 30), Pic("🪡", -620, 60, 330)),
                ["I sew the left sleeve.", "I sew the right sleeve.", "I sew myself into the pocket.", "Help!"]),
            (Here(
                Friend("mouse", -320, Pose.Pull, 2).AtIt(),
                Tim(90, Pose.Fall, 1.9f),
                Pill("button", 480, -180, 130, 130, Color.Red),
                Pill("button", 640, -180, 130, 130, Color.Blue),
                Coin(5, 800, -180, 140)),
                ["Mouse gets me out.", "She brings the buttons.", "One is a coin.", "Never mind!"]),
            (Here(Friend("bear", 100, Pose.Cheer, 1.3f).PutsOn(Coat), Pill("closed collar", 100, 120, 400, 360, "#E0B06A"), Pill("button", 100, 60, 60, 60, "#8A5A3C"), Tim(-620, Pose.Head, 1.7f)),
                ["Now Bear tries it on.", "The left arm is fine.", "The right arm is fine.", "But where's his head?"]),
            (Here(Friend("bear", 160, Pose.Cheer, 1.4f).PutsOn(Coat), Tim(-480, Pose.Dance, 2), Pic("✂️", -760, 200, 240)),
                ["I forgot the hole!", "Snip, snap!", "Hello, Bear!", "It fits."]),
        ];
        var part = new C10_L21_V7 { count = [.. told.Select(t => t.Lines.Length)] };
        var scene = SentenceScenes.Gaps(part, Place.Room,
        [
            ("T-shirts are made of [cotton].", Here(Pic("cotton-plant", 0, 0, 960))),
            ("A worm made this [silk].", Here(Pic(Silk, 0, 0, 960))),
            ("The boots are made of [leather].", Here(Pic("🥾", 0, 0, 900))),
            ("My pullover is made of her [wool].", Here(Pic("🐑", -300, 0, 800), Pic("jumper", 500, 0, 620))),
            ("The shoe only [fits] one girl.", Here(Pic("glass-shoe", -260, -60, 760), Friend("👸🏻", 500, Pose.Cheer, 1.4f))),
            ("M means [medium].", Here(Pic(Medium, 0, 0, 1000))),
            ("Knock first! Dad is in the [changing room].", Here(Pic("changing-room", 0, 0, 960))),
            ("Mei buttons her new [blouse].", Here(Pic(Buttoned, 400, 0, 760), Friend("mei", -400, Pose.Eyes, 1.5f))),
        ]);
        // These are for reading.
        foreach (var question in part.problems) question._questionAudio = null;
        part.problems = [.. told.SelectMany(t => t.Lines).Select(line => TimsVoice.Asks(line, "")), .. part.problems];
        part.objarray = [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page))];
        foreach (var page in part.objarray) scene.Add(page);
        return scene;
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] goods = [("gloves", "🧤"), ("boots", "rubber-boots"), ("hat", "👒"), ("scarf", "🧣"), ("socks", "🧦")];
        (string Who, Pose Pose, (string Who, string Line)[] Lines, string Question, string Answer)[] talks =
        [
            ("snail", Pose.Stand,
                [
                    ("snail", "Good morning! I need something for my feet."),
                    (Seller, "How many feet have you got?"),
                    ("snail", "One. A very long one."),
                    (Seller, "Then one is enough?"),
                    ("snail", "Yes, and make it warm and woolly, please."),
                ],
                "It's woolly, and it goes inside a boot. What does she buy?", "socks"),
            ("panda", Pose.Ears,
                [
                    ("panda", "My ears are cold."),
                    (Seller, "Something for your head?"),
                    ("panda", "No, I want to see out."),
                    (Seller, "It's long, and you wind it round and round."),
                    ("panda happy", "Now I'm a present!"),
                ],
                "What's he wearing round his neck and ears?", "scarf"),
            ("rabbit", Pose.Jump,
                [
                    ("rabbit", "It's raining in the forest."),
                    (Seller, "These are made of rubber."),
                    ("rabbit", "Can I jump in them?"),
                    (Seller, "Try!"),
                    ("rabbit happy", "Splash! Wonderful!"),
                ],
                "What does she jump in?", "boots"),
            ("mei", Pose.Hold,
                [
                    ("mei", "Grandma's hands are always cold."),
                    (Seller, "What size?"),
                    ("mei", "Small. And leather, please, not wool."),
                    (Seller, "Why leather?"),
                    ("mei", "She drives a red car."),
                    ($"{TimsVoice} scared", "Not that one! I live in it!"),
                ],
                "What does Mei buy?", "gloves"),
        ];
        var part = new C10_L21_V8
        {
            problems = [.. talks.SelectMany(t => t.Lines.Select(l => l.Who.Asks(l.Line, "")).Append(TimsVoice.Asks(t.Question, t.Answer)))],
            cards = [.. goods.Select(g => new Card { _identifier = g.Name, _sprite = g.Picture })],
            cardTransList = [.. goods.Zip(SideBySide(5, 250), (g, x) => CardNode(g.Name, 226, 226, 215 + x, -215))],
        };
        return On(Place.Shop, Scene(part,
        [
            Flat("board", -745, -110, 330, 44, "#B97B4B", 14),
            Tim(-745, Pose.Point, 1.15f, -88),
            Friend(Seller, 640, Pose.Stand, 1.05f, -190),
            // Each customer stays for the whole talk and its question, and puts on what was found.
            AskedCards.Seen(talks.SelectMany(t => Enumerable.Range(0, t.Lines.Length + 1).Select(line =>
            {
                var customer = Friend(t.Who, -60, t.Pose, t.Who == "snail" ? 1.3f : 1.1f, t.Who == "snail" ? -80 : -190);
                if (line < t.Lines.Length) return customer;
                var dressed = Later(t.Answer switch
                {
                    "socks" => AsOne(Friend("snail", -60, size: 1.3f, y: -60), Pic("🧦", -60, -60, 200)),
                    "scarf" => Friend("panda", -60, Pose.Cheer, 1.1f, -190).PutsOn("🧣"),
                    "boots" => AsOne(Friend("rabbit", -60, Pose.Jump, 1, -60).PutsOn("rubber-boots"), Pic("💦", 190, 0, 230)),
                    _ => AsOne(Friend("mei", -60, Pose.Cheer, 1.1f, -190).PutsOn("🧤"), Tim(-60, Pose.Head, .6f, 330)),
                });
                part.Changes(t.Answer, new() { Waits = customer, Does = dressed });
                return AsOne(customer, dressed);
            }))),
            Flat("counter", 215, -215, 1290, 270, "#D9A06B", 30),
            .. part.cardTransList,
        ]));
    }

    public Node V9()
    {
        static Node Snowy(params IEnumerable<IPiece?> with) => Page(Place.Snow, with);
        return TypedClosings.Of(new C10_L21_V9(), Place.Snow, Grows.Snowman, [Friend(Seller, -740, Pose.Point, .95f)],
            (Ask("M stands between S and L. What does it mean?", "medium"), Snowy(Pic(Medium, 0, 0, 1000))),
            (Ask("A worm makes it, and it shines.", "silk"), Snowy(Pic(Silk, 0, 0, 940))),
            (Ask("A white ball on a plant becomes a shirt. What's the material?", "cotton"),
                Snowy(Pic("cotton-plant", -360, 0, 820), Pic("t-shirt-plain", 480, -40, 620))),
            (Ask("Not too big, not too small! Three letters! The shoes … me.", "fit"), Snowy(Pic("👞", -60, -40, 900))),
            (Ask("What are a cowboy's boots made of?", "leather"), Snowy(Pic("🐎", -420, 0, 760), Pic("👢", 360, -40, 820))),
            (Ask("It has buttons and a collar, and it begins with bl.", "blouse"), Snowy(Pic(Buttoned, 0, 0, 960))),
            (Ask("Silk, wool, leather: each is a … It begins with m.", "material"), Snowy(Pic("cloth-rolls", 0, 0, 960))),
            (Ask("Bear wears XL. That means … large.", "extra"), Snowy(Pic(Shirt("XL"), 320, 0, 960), Friend("bear", -560, Pose.Stand, 1.4f))),
            (Ask("A sheep gives it to us, and Grandma knits with it.", "wool"), Snowy(Pic("🐑", -400, 0, 820), Pic("🧶", 460, -60, 620))),
            (Ask("What is it … of? It's silk.", "made"), Snowy(Pic("silk-scarf", 0, 0, 960))));
    }
}
