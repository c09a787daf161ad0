using System.Runtime.CompilerServices;
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

/// <summary>Panda wants an ice cream on a hot day. Every shop is closed, full or empty, and the box that he sits on is cold.</summary>
public sealed partial class C6_L06 : Lesson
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

    // Five windows, and whoever sits there.
    static Node Carriage(float y, params string[] heads) => Panel("carriage", 210, y, 1560, 470, "#E5484D",
        [.. SideBySide(5, 296).Select((x, i) => Panel("window", x, 50, 250, 230, "#DDF4FF",
            heads.Skip(i * 2).Take(2).Select((head, n) => Pic(head, n * 110 - 55, -20, 170)))),
            Flat("stripe", 0, -130, 1560, 26, "#FFE9C2", 0), .. SideBySide(4, 430).Select(x => Pill("wheel", x, -235, 130, 130, "#3F4A63"))]);

    static Node TicketWindow(bool isOpen, string clerk) => Panel("ticket window", 300, 60, 760, 640, "#8A5A3C",
        Panel("glass", 0, 40, 620, 430, "#FFF3CF", Pic(clerk, 0, -40, 320), isOpen ? null : Flat("blind", 0, 130, 620, 180, "#9AA8C2", 20)),
        Panel("state", 0, -250, 330, 104, isOpen ? Color.Green : Color.Red, Text(isOpen ? "open" : "closed", 82, 0, 0, 300, color: Color.White, weight: 800)));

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
                    Clock(11, 0, 520, 150, 520, fromFar: true),
                    Friend("owl", -200, Pose.Read, 1.1f),
                    Friend("mouse", 350, Pose.Sleep, 1.3f))),
        ];
        var part = new C6_L06_V3 { isAutoLoad = true };
        (part.contentList, part.clipList) = ([.. pages.Select(p => p.Line)], Spoken(pages.Select(p => p.Line)));
        part.cards = [.. Words.Select(CardOf)];
        // What happened there hangs in large photos.
        part.cardTransList = [.. InRows(6, 3, 632, 372, 0, 45).Zip(new[] { 4, 0, 5, 1, 2, 3 }, (at, i) =>
        {
            Node Taken() => Photo(pages[i switch { 0 => 3, 1 => 4, 2 => 0, 3 => 1, 4 => 2, _ => 5 }].Page, at.X, at.Y, 610);
            return (i, Photo: Playing(Words[i].Text, at.X, at.Y, 610, 343, Taken(), Taken().Wobbles(3, .05f), Pic("❤️", at.X + 240, at.Y - 110, 140).Comes(.2f)));
        }).OrderBy(p => p.i).Select(p => p.Photo)];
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
            Scene(part, [.. pages.Select(p => p.Page), Later("button_group", new Node { With = { Landscape(new(Place.Classroom), 1.3f), part.cardTransList } }.Fill())]));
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
                [Pic(Open, 0, 20, 430), Pic("🥐", 0, 215, 120)], [Pic("🥖", -150, 30, 190), Friend("fox", 130, Pose.Cheer, .5f, -150)]),
            ("The toys sleep, and nobody can buy one now.", "closed", "toy shop", "It's closed. Good night, teddies!",
                [Pic(Closed, 0, 20, 430), Pic("🧸", 0, 215, 130)], [Pic("💤", 130, 250, 130)]),
            ("There are a hundred birds in this tree, and there's no room for one more!", "full", "tree", "The tree is full. One bird sits on Fox.",
                [Pic("🌳", 0, 40, 450), .. InRows(9, 3, 100, 80, 0, 110).Select(at => Pic("🐦", at.X, at.Y, 90))],
                [Friend("fox", 150, Pose.Stand, .45f, -150), Pic("🐦", 150, 105, 100)]),
            ("Who drinks all the water? The fountain is dry!", "empty", "fountain", "It's empty. Elephant looks at his shoes.", Fountain(),
                [Pic("💧", 130, 200, 90), Pic("👞", -110, 40, 100)]),
            ("Owl reads a story, and nobody moves.", "quiet", "reading corner", "It's quiet. We can hear the book yawn.",
                [Room("#DDF1FF"), Pic(Doing("owl", Pose.Read), 0, 30, 420)], [Pic("💤", 130, 190, 130)]),
            ("Thirty children, and thirty trumpets!", "noisy", "music room", "It's noisy. The teacher puts on a warm hat.",
                [Room("#FFF1C9"), Friend("👧🏻", -105, Pose.PlayTheTrumpet, .55f, -140), Friend("👦🏻", 105, Pose.PlayTheTrumpet, .55f, -140)],
                [Pic("🎶", -90, 240, 130), Pic("🎵", 110, 250, 110), Pic("woolly-hat", 0, 230, 120)]),
            ("It's Sunday, and nobody goes in.", "closed", "school gate", "The gate is closed. Only the cat has a key.",
                [Room("#DFF5D3"), Pic("🏫", 0, 150, 300), Pic("gate", 0, -30, 380)], [Friend("🐈", 130, Pose.Sit, .4f, -150), Pic("🔑", 40, -60, 100)]),
            ("Lunch is over. Look at the plates!", "empty", "lunch table", "They are empty. Panda is full.",
                [Room("#FFE3E6"), Flat("table", 0, -20, 430, 60, "#C98E5C", 20), Pic("plain-bowl", -110, 60, 170), Pic("plain-bowl", 100, 60, 170)],
                [Friend("panda", 0, Pose.Cheer, .5f, 10)]),
        ];
        var part = new C6_L06_V4 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.problems = [.. signs.Select(s => Ask(s.Line, $"{s.Word},{s.Place}"))];
        PlacesFor(part, [.. signs.Select((s, i) => Spot(s.Place, s.Word, i % 2 * 880 - 440, 130, 440, 560, new(0, -190), s.Looks, s.Then).Sized(1.25f))]);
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
                [Pic("scenery/open fridge", 0, 20, 290).Floating(), Pic("🐧", 0, 0, 150).Floating()],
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
            foreach (var mark in new[] { "yellow", "right" }) card[mark].Add(Pic(Words[i].Picture, 172, 74, 150, new Springy()));
            return card;
        })];

        (string Line, Node Page, string Answer, string Reply, Node[] Then)[] asked =
        [
            ("The purse …",
                Page(Place.Street, Friend("panda", -200, Pose.Hold, 1.05f, holds: "👛").Feels(Feeling.Sad), Pic("🍦", 380, -130, 400)),
                "is,empty", "The purse is empty. Bye-bye, ice cream!", [Pic("🦋", -20, 140, 170), Pic("💨", 610, -170, 170)]),
            ("The ducks …",
                Page(Place.Park, [.. SideBySide(3, 430).SelectMany(x => new[] { Pic("🦆", x, -150, 360), Pic("🎺", x - 190, 60, 200) })]),
                "are,noisy", "The ducks are noisy. Do they need a teacher?", [Pic("🎶", -330, 225, 200), Pic("🎶", 100, 225, 200), Pic("🎵", 480, 225, 180)]),
            ("The shops …",
                Page(new Backdrop(Place.Street, Mood.Night), Pic(Closed, -340, -30, 620), Pic(Closed, 340, -30, 620)),
                "are,closed", "The shops are closed. The moon goes home.", [Pic("🌝", 0, 225, 230), Pic("🧳", 150, 230, 130)]),
            ("The bath …",
                Page(Place.Bathroom, Pill("water", 0, -330, 1300, 130, "#8FD3FA"), Pic("🛁", 0, -110, 720), Pic("💦", -420, 90, 230), Pic("💦", 420, 90, 230)),
                "is,full", "The bath is full. So is the floor!", [Pic("rubber-duck", 440, -280, 230), Pic("rubber-duck", -450, -280, 230)]),
            ("The mouths …",
                Page(Place.River, Friend("🐸", -380, Pose.Sing, 1.2f), Friend("🐸", 10, Pose.Sing, 1.2f), Friend("🐸", 400, Pose.Sing, 1.2f)),
                "are,open", "The mouths are open. Good morning, frogs!", [Pic("🪰", -180, 225, 130), Pic("🪰", 210, 225, 130)]),
            ("The baby …",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("👶🏻", -230, Pose.SleepInBed, 1.5f)),
                "is,quiet", "The baby is quiet. Now Dad sleeps, too.", [Friend("dad", 400, Pose.Sleep, .95f)]),
        ];
        string[] cards = ["is", "are", .. told];
        var next = new C6_L06_V7_twocardpart { rightClip = "fx:right", cards = [.. cards.Select(word => new Card { _identifier = word })] };
        next.problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))];
        next.cardTransList = [.. cards.Select((word, i) => i < 2
            ? WordCard(word, 172, 112, -850 + i * 186, -312)
            : WordCard(word, 236, 112, -444 + (i - 2) * 248, -312))];
        next.pictures = Wholes("views", asked.Select(a => Whole(a.Page, a.Then)));
        part.nextquiz = Later(Scene(next, [next.pictures, .. next.cardTransList]));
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
                Page(Place.Kitchen, Pic("🍯", -280, -110, 480).Turned(180), Friend("bear", 250, Pose.Cry, 1.1f)),
                [Pic("🐝", -460, 130, 170), Pic("🐝", -190, 190, 170)]),
            ("Today the lions have a day off.", "The zoo is …", "closed", "It's closed. The lions play cards.",
                Page(Place.Zoo, Pic("gate", 0, -40, 760), Pic("🔒", 0, -60, 230)),
                [Pic("🦁", -480, -120, 300), Pic("🦁", 480, -120, 300), Pic("🃏", -330, -260, 170), Pic("🃏", 330, -260, 170)]),
            ("It's five o'clock, and he sings for us.", "The cockerel is …", "noisy", "He's noisy, and he has the wrong clock.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("🐓", -330, Pose.Cheer, 1.3f), Pic("🎶", -560, 230, 240), Friend("pip", 40, Pose.Ears, 1).Feels(Feeling.Angry), Pic("clock 5:00", 420, 60, 340)),
                [Pic("🎵", -90, 225, 200), Pic("clock 2:00", 420, 60, 340)]),
            ("Ding-a-ling! A customer walks in.", "The shop is …", "open", "It's open. What would you like?",
                Page(Place.Street, Pic(Open, 100, 0, 800), Pic("🔔", -120, 225, 190), Friend("rabbit", -480, Pose.Stand, 1.1f)),
                [Friend("👨🏻‍🍳", 100, Pose.Wave, .9f)]),
            ("Shh! Nobody shouts, and you can hear them eat.", "The race is …", "quiet", "It's quiet. Come back on Friday for the end.",
                Page(Place.Meadow, Pic("🐌", -430, 30, 280), Pic("🐌", -130, -120, 280), Pic("🐌", -330, -270, 280), Pic("🏁", 500, 0, 330)),
                [Pic("calendar Friday 12", 300, -190, 270)]),
            ("She pushes and pushes.", "The suitcase is …", "full", "It's full. Twenty carrots for two days!",
                Page(Place.Bedroom, Pic("🧳", 0, -200, 420), Friend("rabbit", 0, Pose.SitOnTheGround, .75f, -50).Feels(Feeling.Effort)),
                [Pic("🥕", -360, -160, 230), Pic("🥕", 360, -160, 230), Pic("🥕", 480, 60, 230)]),
            ("The young birds can fly now.", "The nest is …", "empty", "It's empty. See you in spring!",
                Page(Place.Forest, Pic("🪹", -60, -160, 560), Pic("🐦", -440, 240, 190), Pic("🐦", 60, 225, 190), Pic("🐦", 460, 200, 190)),
                [Pic("🍂", -300, 60, 170), Pic("🍂", 240, 40, 170)]),
            ("Knock, knock! Crab holds his door with both hands.", "The shell is …", "closed", "It's closed. We can hear him laugh.",
                Page(Place.Beach, Pic("🐚", -40, -90, 620), Pic("🚪", 152, -205, 230), Friend("mouse", -520, Pose.Listen, 1.2f)),
                [Pic("speech Ha, ha!", 400, 90, 380)]),
            ("Fox cooks, and the street wakes up.", "The kitchen is …", "noisy", "It's noisy, and it smells of pancakes.",
                Page(Place.Kitchen,
                    Friend("fox", 60, Pose.Cook, 1.15f),
                    Pic("frying-pan", -480, 120, 260),
                    Pic("frying-pan", 470, 90, 260),
                    Pic("💥", 440, -160, 260)),
                [Pic("🥞", -480, -30, 280)]),
        ];
        var part = new C6_L06_V8 { cards = [.. Words.Select(w => new Card { _identifier = w.Text })] };
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))];
        part.cardTransList = [.. Words.Select((w, i) => WordCard(w.Text, 238, 112, 115 + (i - 2.5f) * 250, -312))];
        var plates = new Node("word_panel") { With = { asked.Select((a, i) => Waits(i, Text(a.Thing, 64, -90, 462, 900, weight: 800))) } }.Fill();
        var quiz = WithCounter(
            On(Place.Museum, Scene(part, [Wholes("image_panel", asked.Select(a => Whole(a.Page, a.Then))), Flat("plate", -90, 462, 640, 100, "#FFE9A8", 30), plates, .. part.cardTransList])),
            part, Grows.Cake);
        // Beside the words, not behind them.
        quiz["growing"].Position += new Vector2(-215, 110);
        return quiz;
    }
}
