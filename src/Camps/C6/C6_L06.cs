using System.Runtime.CompilerServices;
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

/// <summary>Panda wants an ice cream on a hot day. Every shop is closed, full or empty, and the box that he sits on is cold.</summary>
public sealed class C6_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Open or closed?", "🔓");

    public override Place[] Places => [Place.Street, Place.Market, Place.Station, Place.Street, Place.Kitchen, Place.Street, Place.Classroom, Place.Museum];

    public override string[] Hosts => ["panda", "bear", "fox", "pip", "mouse", "fox", "owl", "rabbit"];

    public override Word[] Words =>
    [
        new("closed", Closed, "The door is closed. Come back tomorrow!", "The key turns. Click! Nobody can go in."),
        new("open", Open, "Come in, the door is open!", "You can walk in. Which one is it?"),
        new("full", "basket-of-apples", "No more apples, please. The basket is full.", "One more apple, and they all roll out!"),
        new("empty", "🧺", "Hello, basket? It's empty!", "Where are all the apples?"),
        new("noisy", "noise", "Boom, boom! Bear's house is noisy.", "Mouse needs something for her ears!"),
        new("quiet", "silence", "Shh! In here we can hear a feather fall.", "Here Teddy can sleep."),
    ];

    public override Phrase[] Phrases => ["The shop is closed.", "The boxes are empty."];

    public override Phrase[] Tale => ["Panda wants an ice cream.", "One shop is closed, one is full of people, and in the third the box is empty."];

    const string Seller = "👨🏻‍🍳", Driver = "👷🏻", Closed = "shop-door-closed", Open = "shop-door-open";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("noise", 512, () => Group("", 0, 0, 560, 560,
            Friend("bear", -70, Pose.Drum, 1, -410),
            Friend("mouse", 185, Pose.Ears, 1.2f, -390).Feels(Feeling.Worried)));
        Sprite.Paint("silence", 512, () => Group("", 0, 0, 560, 560,
            Friend("owl", -90, Pose.Read, 1.05f, -350),
            Pic("🐭", 170, -150, 250),
            Pic("💤", 190, 40, 170)));
    }

    static Node Sun() => Pic("☀️", -700, 330, 300);

    // A cool box as high as Panda's legs.
    static Node CoolBox(float x, string label = "") => Panel("cool box", x, -265, 460, 170, "#DFF1FF",
        Flat("lid", 0, 70, 490, 40, "#8FCBF0", 18),
        label == "" ? null : Text(label, 60, 0, -12, 430, weight: 800));

    static Node[] Heads(float x, float y, float step, params string[] heads) => [.. heads.Select((head, i) => Pic(head, x + i % 2 * step,
        y + i / 2 * step * .8f, step * 1.2f))];

    public Node V1() => Story(
        ([("panda", "It's so hot! I want an ice cream.")],
            Page(Place.Street, Sun(), Friend("panda", -900, Pose.Run, 1.1f).Walks(80).Does(Pose.Wave, 2.4f), Pic("💦", 260, 220, 130).Comes(2.4f))),
        ([("panda", "Hello? … Oh no, the shop is closed!")],
            Page(Place.Street, Sun(),
                Pic(Closed, 250, -20, 680),
                Pic("🐧", 250, 330, 190),
                Pic("💤", 370, 400, 120),
                Friend("panda", -260, Pose.Wave, 1.1f).Does(Pose.Cry, 2.4f))),
        ([("pip", "Come on! The next shop is open.")],
            Page(Place.Street, Sun(),
                Pic(Open, 520, -20, 680),
                Friend("panda", -820, Pose.Run).Walks(-260, .3f),
                Friend("pip", -420, Pose.Run, 1.1f).Walks(120, .3f).Does(Pose.Point, 2))),
        ([("panda", "It's full! I can't get in.")],
            Page(Place.Street,
                [
                    Sun(),
                    Pic(Open, 330, -20, 700),
                    .. Heads(260, -240, 150, "🐮", "🐷", "🐱", "🐶", "🦁", "head of a frog"),
                    Friend("panda", -60, Pose.Push, 1.1f).AtIt().Feels(Feeling.Effort),
                    Friend("pip", -620, Pose.Think, 1.1f),
                ])),
        ([("🦁", "One for me, one for me, and one for me!")],
            Page(Place.Street,
                [
                    Sun(),
                    Pic(Open, 560, -20, 680),
                    Friend("🦁", 250, Pose.Hold, 1.1f, holds: "🍦").Walks(-60),
                    .. SideBySide(4, 150).Select((x, i) => Pic("🍦", x - 60, 380 - i % 2 * 40, 170).Comes(1.6f + i * .4f)),
                    Friend("panda", -640, Pose.Stand).Feels(Feeling.Hungry),
                ])),
        ([("pip", "Quick! There is one more shop.")],
            Page(Place.Street, Sun(),
                Group("pulling", -300, 0, 0, 0,
                    Friend("panda", -180, Pose.Stand, 1.1f).Feels(Feeling.Tired),
                    Friend("pip", 130, Pose.Pull, 1.2f).AtIt()).Moves(250, 0, .4f, 3))),
        ([(Seller, "Sorry! All my boxes are empty.")],
            Page(Place.Street, Sun(),
                Friend(Seller, -80, Pose.Stand, 1.1f).Feels(Feeling.Sad),
                Pic("open-box", 300, -230, 270),
                Pic("open-box", 540, -230, 270),
                Pic("open-box", 420, -30, 270),
                Friend("mouse", 790, Pose.Eat, 1.3f, holds: "📦"),
                Friend("panda", -640, Pose.Cry))),
        ([("panda", "Closed, full, empty! I'm so sad.")],
            Page(Place.Street, Sun(),
                CoolBox(0),
                Friend("panda", 0, Pose.Sit, 1.1f).Feels(Feeling.Cries),
                Friend("pip", 560, Pose.Stand, 1.1f).Feels(Feeling.Sad))),
        ([("pip", "Panda, there's snow on your trousers!")],
            Page(Place.Street, Sun(),
                CoolBox(-480),
                Friend("panda", 0, Pose.Stand, 1.2f).Feels(Feeling.Surprised),
                Pic("❄️", -70, -190, 110),
                Pic("❄️", 60, -210, 130),
                Pic("❄️", 0, -130, 90),
                Friend("pip", 540, Pose.Point, 1.1f).Feels(Feeling.Surprised))),
        ([("panda", "Brr! My bottom is cold!")],
            Page(Place.Street, Sun(),
                CoolBox(0),
                Friend("panda", 0, Pose.Jump, 1.1f, -180).Feels(Feeling.Scared),
                Pic("❄️", -150, -150, 130).Moves(-430, 230, .5f, 1.4f),
                Pic("❄️", 0, -150, 130).Moves(-300, 400, .8f, 1.4f),
                Pic("❄️", 150, -150, 130).Moves(440, 260, .6f, 1.4f),
                Friend("pip", 640, Pose.Laugh, 1.1f))),
        ([(Driver, "Hey! You're sitting on my ice cream!")],
            Page(Place.Street, Sun(),
                Pic("🚚", -560, -110, 560),
                Friend(Driver, -110, Pose.Laugh, 1.05f),
                CoolBox(340, "Ice cream"),
                Friend("panda", 760, Pose.Stand).Feels(Feeling.Shy))),
        ([("panda", "Can I help you, please?")],
            Page(Place.Street, Sun(),
                Pic(Open, 580, -20, 680),
                Pic("🐧", 580, 330, 190),
                Friend("panda", -700, Pose.Carry, 1.1f).Walks(150, .4f),
                Friend("pip", -640, Pose.Eat, 1.1f, holds: "🍦"),
                Friend(Driver, 820, Pose.Wave))));

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Market, Pic(Closed, 220, -90, 480), Friend("pip", -120, Pose.Knock, .85f).Does(Pose.Cry, 1.2f)),
        Page(Place.Market, Pic(Open, 220, -90, 480), Friend("pip", -250, Pose.Run, .85f).Walks(-100).Does(Pose.Cheer, 1)),
        Page(Place.Market, Pic("basket-of-apples", 200, -150, 400), Friend("mouse", -120, Pose.Hold, 1.2f, holds: "🍎").Feels(Feeling.Worried)),
        Page(Place.Market, Pic("🧺", 200, -150, 400), Friend("mouse", -120, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised)),
        Page(Place.Room, Friend("bear", -70, Pose.Drum, .85f), Friend("mouse", 250, Pose.Ears, 1.15f).Feels(Feeling.Worried)),
        Page(Place.Room, Friend("owl", -70, Pose.Read, .95f), Pic("🧸", 230, -230, 230), Pic("💤", 290, -50, 130)));

    // Five windows, and whoever sits there.
    static Node Carriage(float y, params string[] heads) => Panel("carriage", 210, y, 1560, 470, "#E5484D",
        [.. SideBySide(5, 296).Select((x, i) => Panel("window", x, 50, 250, 230, "#DDF4FF",
            heads.Skip(i * 2).Take(2).Select((head, n) => Pic(head, n * 110 - 55, -20, 170)))),
            Flat("stripe", 0, -130, 1560, 26, "#FFE9C2", 0), .. SideBySide(4, 430).Select(x => Pill("wheel", x, -235, 130, 130, "#3F4A63"))]);

    static Node TicketWindow(bool isOpen, string clerk) => Panel("ticket window", 300, 60, 760, 640, "#8A5A3C",
        Panel("glass", 0, 40, 620, 430, "#FFF3CF", Pic(clerk, 0, -40, 320), isOpen ? null : Flat("blind", 0, 130, 620, 180, "#9AA8C2", 20)),
        Panel("state", 0, -250, 330, 104, isOpen ? Color.Green : Color.Red, Text(isOpen ? "open" : "closed", 66, 0, 0, 300, color: Color.White, weight: 800)));

    public Node V3()
    {
        (string Line, Node Page)[] pages =
        [
            ("The train is full. Fox is standing on one leg.",
                Page(Place.Station, Carriage(-40, "🐻", "🐼", "🐷", "🐮", "🐶", "🐱", "head of a frog", "🐵", "🐰", "🦁"), Friend("fox", -700, Pose.Dance).Feels(Feeling.Effort))),
            ("The next train is empty. Fox has fifty seats!", Page(Place.Station, Carriage(-40, "🦊"), Pic("🎶", -330, 330, 170))),
            ("The tunnel is noisy. Rabbit folds her ears.",
                Page(Place.Mountains,
                    Pill("tunnel", -300, -230, 900, 900, "#39435C"),
                    Big("🚂", -300, -150, 460).Grows(1.4f, .3f, 2.5f),
                    Pic("📢", -700, 260, 200),
                    Friend("rabbit", 520, Pose.Ears, 1.2f).Feels(Feeling.Scared))),
            ("The ticket window is closed. The man is drinking tea.",
                Page(Place.Station, TicketWindow(false, "👴🏻"), Pic("tea", 470, 0, 170), Friend("bear", -420, Pose.Think).Feels(Feeling.Sad, 2))),
            ("Now the window is open. \"One ticket to the sea!\"",
                Page(Place.Station, TicketWindow(true, "👴🏻"), Friend("bear", -420, Pose.Cheer), Big("🎫", -110, -40, 200))),
            ("It's night, and the station is quiet.",
                Page(new Backdrop(Place.Station, Mood.Night),
                    Clock(11, 0, 480, 190, 330),
                    Friend("owl", -200, Pose.Read, 1.1f),
                    Friend("mouse", 350, Pose.Sleep, 1.3f))),
        ];
        var part = new C6_L06_V3 { isAutoLoad = true };
        (part.contentList, part.clipList) = ([.. pages.Select(p => p.Line)], Spoken(pages.Select(p => p.Line)));
        part.cards = [.. Words.Select(CardOf)];
        part.cardTransList = AtTheStation();
        part.problems =
        [
            Ask("There is no room for one more toe.", "full"),
            Ask("No tickets now, only tea!", "closed"),
            Ask("Nobody sits here, and nobody stands here.", "empty"),
            Ask("The train comes, and we all shout.", "noisy"),
            Ask("Hello! Where do you want to go?", "open"),
            Ask("You can hear the clock. Tick, tock!", "quiet"),
        ];
        return On(Place.Station,
            Scene(part, [.. pages.Select(p => p.Page), Later("button_group", new Node { With = { Host(), part.cardTransList } }.Fill())]));
    }

    // Two carriages and their engine, two ticket windows, and somebody who waits.
    static Node[] AtTheStation()
    {
        static Node Wagon(float x, params string[] heads) => Panel("carriage", x, 190, 500, 320, "#2FA39A",
        [
            .. SideBySide(2, 225).Select((at, i) => Panel("window", at, 40, 205, 180, "#DDF4FF", heads.Skip(i * 3).Take(3).Select((head, n) => Pic(head, n * 62 - 62, n % 2 * 40 - 35, 115)))),
            Flat("stripe", 0, -85, 500, 18, "#FFE9C2", 0),
            .. SideBySide(2, 280).Select(at => Pill("wheel", at, -160, 100, 100, "#3F4A63")),
        ]);
        static Node Window(float x, bool isOpen) => Panel("ticket window", x, -200, 300, 290, "#8A5A3C",
            Panel("glass", 0, 18, 250, 210, "#FFF3CF", Pic("👴🏻", 0, -20, 160), isOpen ? null : Flat("blind", 0, 30, 250, 150, "#9AA8C2", 20)),
            Flat("ledge", 0, -105, 310, 34, "#C98E5C", 12));
        string[] crowd = ["🐻", "🐼", "🐷", "🐮", "🐶", "head of a frog"];
        return
        [
            Playing("closed", -390, -200, 300, 290, Window(-390, isOpen: false), Window(-390, isOpen: false), Pic("tea", -390, -290, 150).Comes(.1f)),
            Playing("open", -50, -200, 300, 290, Window(-50, isOpen: true), Window(-50, isOpen: true), Pic("🎫", -50, -270, 140).Moves(130, -160, .2f, .7f)),
            Playing("full", -300, 190, 500, 320, Wagon(-300, crowd), Wagon(-300, crowd).Wobbles(4, .1f), Pic("🦶🏻", -530, 250, 110).Comes(.3f)),
            Playing("empty", 230, 190, 500, 320, Wagon(230), Wagon(230, "🦊"), Pic("🎶", 330, 400, 130).Comes(.3f)),
            Playing("noisy", 700, 180, 360, 340, Pic("🚂", 700, 170, 360), Pic("🚂", 700, 170, 360).Wobbles(6, 0).Wobbles(6, .7f), Pic("📢", 560, 330, 150).Comes(0), Pic("💨", 830, 330, 170).Comes(.2f)),
            Playing("quiet", 480, -200, 420, 300,
                AsOne(Friend("owl", 400, Pose.Read, .58f), Friend("mouse", 570, Pose.SitOnTheGround, .8f)),
                Friend("owl", 400, Pose.Read, .58f),
                Friend("mouse", 570, Pose.Sleep, .8f),
                Pic("💤", 640, -90, 110).Comes(.2f)),
        ];
    }

    // A dry fountain, and who is to blame.
    static Node[] Fountain() =>
    [
        Pill("foot", 0, -95, 80, 190, "#A9B6CC"),
        Pill("basin", 0, -190, 370, 80, "#C4CEDD"),
        Pill("bowl", 0, -10, 230, 60, "#C4CEDD"),
        Pic("🐘", 0, 130, 230),
    ];

    static Node Room(Color wall) => Panel("room", 0, 40, 430, 530, wall);

    public Node V4()
    {
        (string Line, string Word, string Place, string Reply, Node[] Looks, Node[] Then)[] signs =
        [
            ("The baker sells warm bread. Put up his sign!", "open", "baker's door", "Mmm! The door is open, and so are our noses.",
                [Pic(Open, 0, 20, 430), Pic("🥐", 0, 215, 120)], [Pic("🥖", -150, 30, 190), Pic("🦊", 130, 10, 170)]),
            ("The toys sleep, and nobody can buy one now.", "closed", "toy shop", "It's closed. Good night, teddies!",
                [Pic(Closed, 0, 20, 430), Pic("🧸", 0, 215, 130)], [Pic("💤", 130, 250, 130)]),
            ("There are a hundred birds in this tree, and there's no room for one more!", "full", "tree", "The tree is full. One bird sits on Fox.",
                [Pic("🌳", 0, 40, 450), .. InRows(9, 3, 100, 80, 0, 110).Select(at => Pic("🐦", at.X, at.Y, 90))],
                [Pic("🦊", 150, -60, 170), Pic("🐦", 150, 40, 90)]),
            ("Who drinks all the water? The fountain is dry!", "empty", "fountain", "It's empty. Elephant looks at his shoes.", Fountain(),
                [Pic("💧", 130, 200, 90), Pic("👞", -110, 40, 100)]),
            ("Owl reads a story, and nobody moves.", "quiet", "reading corner", "It's quiet. We can hear the book yawn.",
                [Room("#DDF1FF"), Pic(Doing("owl", Pose.Read), 0, 30, 420)], [Pic("🥱", 130, 170, 130)]),
            ("Thirty children, and thirty trumpets!", "noisy", "music room", "It's noisy. The teacher puts on a warm hat.",
                [Room("#FFF1C9"), Pic("👧🏻", -110, 100, 170), Pic("👦🏻", 100, 110, 170), Pic("🎺", -120, -20, 160), Pic("🎺", 110, -10, 160)],
                [Pic("👩🏻", 0, 210, 170), Pic("woolly-hat", 0, 280, 160)]),
            ("It's Sunday, and nobody goes in.", "closed", "school gate", "The gate is closed. Only the cat has a key.",
                [Room("#DFF5D3"), Pic("🏫", 0, 150, 300), Pic("gate", 0, -30, 380)], [Pic("🐱", 130, 0, 160), Pic("🔑", 40, -20, 100)]),
            ("Lunch is over. Look at the plates!", "empty", "lunch table", "They are empty. Panda is full.",
                [Room("#FFE3E6"), Flat("table", 0, -20, 430, 60, "#C98E5C", 20), Pic("plain-bowl", -110, 60, 170), Pic("plain-bowl", 100, 60, 170)],
                [Pic("🐼", 0, 170, 210)]),
        ];
        var part = new C6_L06_V4 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.problems = [.. signs.Select(s => Ask(s.Line, $"{s.Word},{s.Place}"))];
        PlacesFor(part, [.. signs.Select((s, i) => Spot(s.Place, s.Word, SideBySide(4, 460).ElementAt(i % 4), 110, 440, 560, new(0, -190), s.Looks, s.Then))]);
        foreach (var (slot, sign) in part.slotItems.Zip(signs)) (slot._rightdescription, slot._rightaudio) = (sign.Reply, Spoken(sign.Reply));
        part.dragItems = [.. Words.Select(w => new Card { _identifier = w.Text })];
        // Who holds a sign sees its golden rim.
        part.dragItemList = [.. Words.Select(w => DragCard(w.Text, 262, 112, longest: 8).Add(new C6_L06_V4_onClick()).Node.With(Later("onClick",
            new Node { With = { new Shape { Color = Color.Clear, Radius = 44, Border = 10, BorderColor = Color.Yellow, Touchable = false } } }.Fill())))];
        return Scene(part,
            Houses.Street(part.slotItemList[..4]),
            Later(Page(Place.SchoolYard, part.slotItemList[4..])),
            Group("cards", 0, -280, 1800, 120, part.dragItemList.Select((card, i) => Home(card, SideBySide(6, 290).ElementAt(i)))));
    }

    public Node V5()
    {
        (string Name, string Word, string Line, string Ask, Node[] Looks, Node[] Then)[] things =
        [
            ("biscuit boxes", "empty", "The boxes are empty. Where are the biscuits?", "Only little crumbs! Look at Panda.",
                [Pic("open-box", -75, 10, 190), Pic("open-box", 75, -10, 190)],
                [Pic("🐼", 0, 90, 170).Comes(.1f), Pic("🍪", 90, 50, 80).Comes(.4f)]),
            ("fridge", "full", "The fridge is full, but not of food. Hello, Penguin!", "It's cold in there, and somebody with a beak lives in it.",
                [Panel("fridge", 0, 0, 190, 240, "#BCD6EC"), Pic("🐧", 0, -10, 200)],
                [Pic("🐟", 150, 140, 120).Moves(50, -20, .1f, .6f), Pic("❄️", -120, 60, 90).Comes(.2f)]),
            ("windows", "open", "The windows are open, and it's snowing on the soup.", "We need gloves for our dinner.",
                [Pic("🪟", -60, 30, 200), Pic("soup", 90, -50, 160), Pic("❄️", 40, 60, 80), Pic("❄️", 110, 40, 60)],
                [Pic("🧤", 90, 60, 150).Moves(90, 10, .1f, .5f), Pic("⛄", -150, -40, 130).Comes(.4f)]),
            ("pots", "noisy", "The pots are noisy tonight. They're playing a song!", "Clang, bang, and one, two, three!",
                [Pic("boiling-pot", -70, -20, 190), Pic("boiling-pot", 80, -20, 190), Pic("🎶", 0, 85, 110)],
                [Pic("🥁", 0, 40, 150).Wobbles(14, 0).Wobbles(14, .6f), Pic("🎵", -130, 110, 100).Comes(.2f), Pic("🎵", 140, 110, 100).Comes(.4f)]),
            ("oven", "closed", "The oven is closed. Something is asleep in it.", "Don't open it! The cake wants to grow.", [Pic("oven", 0, 0, 240)],
                [Pic("🎂", 0, -20, 110).Grows(1.7f, .1f, 1), Pic("💤", 120, 100, 90).Comes(.4f)]),
            ("cups", "quiet", "The cups are quiet. They have no spoons.", "They can't make a sound without their friends.",
                [Pic("☕", -80, -10, 180), Pic("☕", 80, 10, 180)],
                [.. new[] { -80f, 80 }.Select(x => Pic("🥄", x, 180, 130).Moves(x, 70, .1f, .5f))]),
        ];
        int[] order = [1, 0, 2, 3, 4, 5];
        var part = new C6_L06_V5 { contentList = [.. things.Concat(things).Select(t => t.Line)], clipList = Spoken(things.Concat(things).Select(t => t.Line)) };
        part.problems = [.. order.Select(i => Ask(things[i].Ask, things[i].Name))];
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.cardTransList = [.. InRows(things.Length, 3, 445, 375, 215, 55).Select((at, i) => Group(things[i].Name, at.X, at.Y, 420, 350,
            new Shape { Color = Color.Clear },
            Flat("shelf", 0, -122, 440, 104, "#C98E5C", 16),
            Group("face", 0, 45, 400, 250, things[i].Looks),
            Flat("plate", 0, -122, 270, 82, Color.White, 30),
            Text(things[i].Word, 66, 0, -122, 260, weight: 800),
            Later("textback", Flat("", 0, -122, 250, 78, "#3D9BFF", 30)),
            Later("red", Group("", 0, 0, 444, 374, new Shape { Color = Color.Clear, Radius = 56, Border = 16, BorderColor = Color.Red, Touchable = false })),
            Later("right", Group("", 0, 0, 420, 350, [new Sparkling(), Group("then", 0, 45, 0, 0, things[i].Then)])),
            WrongSign(200)))];
        return On(Place.Kitchen, Scene(part, Host(), new Node("pictures") { With = { part.cardTransList } }.Fill())).Bare();
    }

    public Node V6()
    {
        (string Line, Node Page)[] told =
        [
            ("Fox has a new house!", Page(Place.Street, Pic("🏡", 250, 10, 780), Friend("fox", -420, Pose.Cheer, 1.1f))),
            ("His old house is empty now.", Page(Place.Room, Friend("fox", 0, Pose.Wave).Feels(Feeling.Sad), Pic("🕸️", 700, 330, 260))),
            ("The van is full, and so is Bear.",
                Page(Place.Street,
                    Pic("🛏️", -330, 180, 260),
                    Pic("🐄", -110, 200, 280),
                    Pic("🚚", -160, -100, 700),
                    Friend("bear", 540, Pose.Eat, 1.1f, holds: "🍰"))),
            ("The new door is closed. Where is the key?",
                Page(Place.Street, Pic("🚪", 330, -10, 700), Friend("fox", -130, Pose.Think, 1.1f), Friend("bear", -560, Pose.Stand).Feels(Feeling.Worried))),
        ];
        (string Line, string Word, string Thing, string Reply, Node Page, Node[] Then)[] asked =
        [
            ("Nothing more can go in!", "full", "The van is", "The van is full. The cow walks home.",
                Page(Place.Street, Pic("🛏️", -260, 160, 260), Pic("🛁", 60, 190, 260), Pic("🚚", 0, -90, 760)),
                [Pic("🐄", 560, -220, 330)]),
            ("Hello! Hello! Hello!", "empty", "The room is", "The room is empty, and it says hello, too.",
                Page(Place.Room, Friend("fox", -400, Pose.Shout)),
                [Pic("speech Hello!", 330, 130, 480)]),
            ("Fox pulls, Bear pushes, and nothing happens.", "closed", "The door is", "It's closed. The key is in the cow.",
                Page(Place.Street, Pic("🚪", 0, -20, 660), Friend("fox", 330, Pose.Pull).AtIt(), Friend("bear", -330, Pose.Push).AtIt().Feels(Feeling.Effort)),
                [Pic("🐄", 0, -120, 420), Pic("🔑", 60, -110, 130)]),
            ("Mouse knows another way in.", "open", "The window is", "The window is open. Clever Mouse!",
                Page(Place.Street,
                    Panel("wall", 0, 20, 900, 900, "#FFD9A0"),
                    Panel("window", 0, 60, 430, 430, "#BFE6FB"),
                    Flat("left wing", -330, 60, 200, 430, "#E9F8FF", 10),
                    Flat("right wing", 330, 60, 200, 430, "#E9F8FF", 10),
                    Friend("mouse", -480, Pose.Climb, 1)),
                [Friend("mouse", 0, Pose.Wave, 1.3f, -150)]),
            ("Boom! Crash! Who is down there?", "noisy", "The cellar is", "It's noisy. Bear is playing the drum in the bath.",
                Page(Place.Cave, Pic("💥", -300, 120, 330), Pic("💥", 280, 0, 400)),
                [Friend("bear", 0, Pose.Drum, 1.1f, -250), Pic("🛁", 0, -250, 560)]),
            ("And now? Everybody is tired.", "quiet", "The house is", "It's quiet. Only the cow snores.",
                Page(new Backdrop(Place.LivingRoom, Mood.Night),
                    Pic("🛋️", 0, -130, 760),
                    Pic("🦊", -180, -20, 230),
                    Pic("🐻", 40, -10, 240),
                    Pic("🐭", 230, -40, 190)),
                [Pic("🐄", -480, -200, 360), Pic("💤", -430, 60, 230), Pic("💤", 130, 230, 200)]),
        ];
        var part = new C6_L06_V6 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        (part.contentList, part.clipList) = ([.. told.Select(t => t.Line)], Spoken(told.Select(t => t.Line)));
        part.problems = [.. asked.Select(a => Ask(a.Line, $"{a.Word},{a.Thing}").Reply(a.Reply))];
        PlacesFor(part,
            [.. asked.Select(a => Spot(a.Thing, a.Word, 0, 0, 760, 560,
                new(190, -215),
                [Snapshot(740, a.Page).At(0, 60), Text(a.Thing, 58, -155, -215, 420, weight: 800)]))]);
        part.dragItems = [.. Words.Select(w => new Card { _identifier = w.Text })];
        part.dragItemList = [.. Words.Select(w => DragCard(w.Text, 245, 130, longest: 8))];
        return On(Place.Street, Scene(part,
            new Node("sections") { With = { told.Select((t, i) => Waits(i, t.Page)) } }.Fill(),
            Later("Question", new Node { With = { Host(),
                Panel("whitepanel", 10, 95, 810, 590, Color.White,
                    Group("pictures", 0, 0, 760, 560, part.slotItemList),
                    // The first one stands for no question.
                    Group("target", 0, 60, 740, 416, asked.Select(a => Later(Then(a.Then))).Prepend(AsOne()))),
                Group("cards", 680, 95, 520, 600, part.dragItemList.Select((card, i) => Home(card, i % 2 * 262 - 130, 165 - i / 2 * 165))) } }.Fill())));

        static Node Then(Node[] things)
        {
            var picture = Snapshot(740, Group("nothing", 0, 0, World.Width, World.Height), things);
            picture["then"].Show();
            return picture;
        }
    }

    public Node V7()
    {
        string[] told = [.. Words.Select(w => w.Text)], heard = ["noisy", "full", "closed", "quiet", "empty", "open"];
        const string begin = "Open your ears! Which word is it?", unseen = "***";
        var part = new C6_L06_V7
        {
            contentList = told, clipList = Spoken(told.Select(word => word + ".")), cards = [.. told.Select(word => new Card { _identifier = word })],
        };
        part.problems = [.. heard.Select((word, i) => i == 0
            ? new Question { _questionText = begin, _questionAudio = Spoken(begin), _extraQuestion = unseen, _extraAudio = Spoken(word + "."), _answer = word }
            : new Question { _questionText = unseen, _questionAudio = Spoken(word + "."), _answer = word })];
        part.cardTransList = [.. InRows(told.Length, 3, 430, 220, 195, 125).Select((at, i) =>
        {
            var card = WordCard(told[i], 390, 170, at.X, at.Y);
            card.Add(Named("yellow", Group("", 0, 0, 414, 194, new Shape { Color = Color.Yellow, Radius = 60, Touchable = false })), 0);
            card["yellow"].Active = i == 0;
            foreach (var mark in new[] { "yellow", "right" }) card[mark].Add(Pic(Words[i].Picture, 188, 62, 125, new Springy()));
            return card;
        })];

        (string Line, Node Page, string Answer, string Reply, Node[] Then)[] asked =
        [
            ("The purse …",
                Page(Place.Street, Pic("👛", -160, 60, 520).Turns(180, 0, .02f), Pic("🍦", 420, -120, 360)),
                "is,empty", "The purse is empty. Bye-bye, ice cream!", [Friend("panda", -560, Pose.Wave, .8f).Feels(Feeling.Sad)]),
            ("The ducks …",
                Page(Place.Park, [.. SideBySide(3, 430).SelectMany(x => new[] { Pic("🦆", x, -150, 360), Pic("🎺", x - 190, 60, 200) })]),
                "are,noisy", "The ducks are noisy. Do they need a teacher?", [Pic("🎶", -330, 290, 200), Pic("🎶", 100, 330, 200), Pic("🎵", 480, 270, 180)]),
            ("The shops …",
                Page(new Backdrop(Place.Street, Mood.Night), Pic(Closed, -340, -30, 620), Pic(Closed, 340, -30, 620)),
                "are,closed", "The shops are closed. The moon goes home.", [Pic("🌝", 0, 290, 230), Pic("🧳", 150, 230, 130)]),
            ("The bath …",
                Page(Place.Bathroom, Pill("water", 0, -330, 1300, 130, "#8FD3FA"), Pic("🛁", 0, -110, 720), Pic("💦", -420, 90, 230), Pic("💦", 420, 90, 230)),
                "is,full", "The bath is full. So is the floor!", [Pic("rubber-duck", 440, -280, 230), Pic("rubber-duck", -450, -280, 230)]),
            ("The mouths …",
                Page(Place.River, Friend("🐸", -380, Pose.Sing, 1.2f), Friend("🐸", 10, Pose.Sing, 1.2f), Friend("🐸", 400, Pose.Sing, 1.2f)),
                "are,open", "The mouths are open. Good morning, frogs!", [Pic("🪰", -180, 300, 130), Pic("🪰", 210, 330, 130)]),
            ("The baby …",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("👶🏻", -230, Pose.SleepInBed, 1.5f)),
                "is,quiet", "The baby is quiet. Now Dad sleeps, too.", [Friend("dad", 400, Pose.Sleep, .95f)]),
        ];
        string[] cards = ["is", "are", .. told];
        var next = new C6_L06_V7_twocardpart { rightClip = "fx:right", cards = [.. cards.Select(word => new Card { _identifier = word })] };
        next.problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))];
        next.cardTransList = [.. cards.Select((word, i) => i < 2
            ? WordCard(word, 300, 104, 35 + i * 330, -88)
            : WordCard(word, 222, 104, -370 + (i - 2) * 233, -265))];
        var pictures = Framed("views", 200, 190, [.. asked.Select(a => Snapshot(700, a.Page, a.Then))]);
        next.pictures = pictures;
        part.nextquiz = Later(Scene(next, [Board(), Host(), pictures, .. next.cardTransList]));
        return On(Place.Classroom,
            Scene(part,
                Group("word_panel", 0, 0, World.Width, World.Height, Board(), Host(), new Node("buttons") { With = { part.cardTransList } }.Fill()),
                part.nextquiz));
    }

    public Node V8()
    {
        (string Line, string Thing, string Answer, string Reply, Node Page, Node[] Then)[] asked =
        [
            ("There is no seat for Elephant.", "The bus is …", "full", "It's full, but Elephant runs fast.",
                Page(Place.Street, [Pic("🚌", -130, -60, 800), .. SideBySide(3, 177).Zip(["🐷", "🐮", "🐵"], (x, head) => Pic(head, x - 80, 0, 160))]),
                [Pic("🐘", 520, -180, 380), Pic("💨", 330, -280, 150)]),
            ("Bear looks in, and then he cries.", "The honey jar is …", "empty", "It's empty. The bees are very sorry.",
                Page(Place.Kitchen, Pic("🫙", -320, -150, 420), Friend("bear", 250, Pose.Cry, 1.1f)),
                [Pic("🐝", -460, 130, 170), Pic("🐝", -190, 190, 170)]),
            ("Today the lions have a day off.", "The zoo is …", "closed", "It's closed. The lions play cards.",
                Page(Place.Zoo, Pic("gate", 0, -40, 760), Pic("🔒", 0, -60, 230)),
                [Pic("🦁", -480, -120, 300), Pic("🦁", 480, -120, 300), Pic("🃏", -330, -260, 170), Pic("🃏", 330, -260, 170)]),
            ("It's five o'clock, and he sings for us.", "The cockerel is …", "noisy", "He's noisy, and he has the wrong clock.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Pic("🪑", -200, -160, 460), Pic("🐓", -210, 120, 380), Pic("clock 5:00", 400, 60, 360)),
                [Pic("🎶", -470, 250, 240), Pic("clock 2:00", 400, 60, 360)]),
            ("Ding-a-ling! A customer walks in.", "The shop is …", "open", "It's open. What would you like?",
                Page(Place.Street, Pic(Open, 100, 0, 800), Pic("🔔", -120, 300, 190), Friend("rabbit", -480, Pose.Stand, 1.1f)),
                [Friend("👨🏻‍🍳", 100, Pose.Wave, .9f)]),
            ("Nobody shouts, and nobody hurries.", "The race is …", "quiet", "It's quiet. Come back on Friday for the end.",
                Page(Place.Meadow, Pic("🐌", -430, 30, 280), Pic("🐌", -130, -120, 280), Pic("🐌", -330, -270, 280), Pic("🏁", 500, 0, 330)),
                [Pic("calendar Friday 12", 300, -190, 270)]),
            ("She pushes and pushes.", "The suitcase is …", "full", "It's full. Twenty carrots for two days!",
                Page(Place.Bedroom, Pic("🧳", 0, -200, 420), Friend("rabbit", 0, Pose.SitOnTheGround, 1.1f, -60).Feels(Feeling.Effort)),
                [Pic("🥕", -360, -160, 230), Pic("🥕", 360, -160, 230), Pic("🥕", 480, 60, 230)]),
            ("The young birds can fly now.", "The nest is …", "empty", "It's empty. See you in spring!",
                Page(Place.Forest, Pic("🪹", -60, -160, 560), Pic("🐦", -440, 240, 190), Pic("🐦", 60, 300, 190), Pic("🐦", 460, 200, 190)),
                [Pic("🍂", -300, 60, 170), Pic("🍂", 240, 40, 170)]),
            ("Knock, knock! Crab holds his door with both hands.", "The shell is …", "closed", "It's closed. We can hear him laugh.",
                Page(Place.Beach, Pic("🐚", -40, -90, 620), Pic("🚪", 152, -205, 230), Friend("mouse", -520, Pose.Listen, 1.2f)),
                [Pic("speech Ha, ha!", 250, 230, 440)]),
            ("Fox cooks, and the street wakes up.", "The kitchen is …", "noisy", "It's noisy, and it smells of pancakes.",
                Page(Place.Kitchen,
                    Friend("fox", 60, Pose.Cook, 1.15f),
                    Pic("frying-pan", -480, 200, 260),
                    Pic("frying-pan", 470, 230, 260),
                    Pic("💥", 440, -160, 260)),
                [Pic("🥞", -480, -30, 280)]),
        ];
        var part = new C6_L06_V8 { cards = [.. Words.Select(w => new Card { _identifier = w.Text })] };
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))];
        part.cardTransList = [.. Words.Select((w, i) => WordCard(w.Text, 224, 112, -375 + i * 236, -262))];
        var pictures = Framed("image_panel", 215, 190, [.. asked.Select(a => Snapshot(700, a.Page, a.Then))], Color.Yellow);
        var plates = new Node("word_panel") { With = { asked.Select((a, i) => Waits(i, Text(a.Thing, 64, 215, -105, 900, weight: 800))) } }.Fill();
        return WithCounter(
            On(Place.Museum, Scene(part, [Host(), pictures, Flat("plate", 215, -105, 640, 100, "#FFE9A8", 30), plates, .. part.cardTransList])),
            part, Grows.Cake);
    }
}
