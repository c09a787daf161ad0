using static Kestova.Lessons.HappensWithWords;
using static Kestova.Camps.Exhibits;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox sits down on a free block in the museum, and everybody takes photos of the beautiful old fox.</summary>
public sealed partial class C6_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Two tickets for the museum", "🏛️");

    public override Place[] Places => [Place.Museum, Place.Museum, Place.Museum, Place.Museum, Place.LivingRoom, Place.Classroom, Place.Museum, Place.Museum];

    public override string[] Hosts => ["pip", "mouse", "owl", "fox", "grandpa", "pip", "owl", "bear"];

    public override Word[] Words =>
    [
        new("museum", Museum),
        new("statue", Statue),
        new("guide", "guide"),
        new("shield", Shield),
        new("mammoth", Mammoth),
    ];

    public override Phrase[] Phrases => [("Two tickets, please.", "🎟️"), "You mustn't touch the statue."];

    public override Phrase[] Tale => ["Fox stands beside the statues and does not move.", ("People take photos of him, until he sneezes.", "museum")];

    const string Visitor = "👨🏻‍🦱", Guard = "👮🏻";

    static Node Dark(float strength) => Flat("dark", 0, 0, World.Width + 40, World.Height, Color.Ink.Fade(strength), 0);

    static Node[] StoneFox(float x, Pose pose = Pose.Hold) => [Block(x), Friend("fox", x, pose, .95f, Ground + 150, pose == Pose.Hold ? "🍦" : null)];

    public Node V1()
    {
        (string Who, string Line, Node Page)[] day =
        [
            ("pip", "Two tickets, please. One for me, and one for Fox!",
                Page(Place.Museum,
                    Leader(430, Pose.Hold, 1.1f),
                    Table(380, Ground, 620, 220, "#C08552"),
                    Pic("🎟️", 230, -60, 170).Comes(1.4f),
                    Pic("🎟️", 400, -60, 170).Comes(1.8f),
                    Friend("pip", -140, Pose.PointUp, 1.2f),
                    Friend("fox", -560, Pose.Wave, 1.1f))),
            (Guide, "Follow me! You mustn't touch the statues.",
                Page(Place.Museum,
                    Pic(Statue, 620, -60, 560),
                    Pic("stone/👦🏻/Fish", -740, -60, 520),
                    Leader(-330, Pose.Hold, 1.05f).Walks(260, .3f),
                    Friend("pip", -560).Walks(-60, .3f),
                    Friend("fox", -860).Walks(-360, .3f))),
            ("fox", "My feet hurt. Oh, here's somewhere to sit!",
                Page(Place.Museum,
                    Pic(Statue, -620, -60, 560),
                    Block(220),
                    Friend("fox", -200, Pose.Hold, .95f, holds: "🍦").Feels(Feeling.Tired).Moves(220, Ground + 150, 1.6f, .8f),
                    Pic("stone/👸🏻/Stand", 720, -80, 520))),
            (Visitor, "What a beautiful old fox!",
                Page(Place.Museum,
                    [.. StoneFox(200), Friend(Visitor, -420, Pose.TakeAPhoto, 1.05f), Friend("pip", 680, Pose.Mouth, 1.2f).Feels(Feeling.Laughs)])),
            (Guide, "Hmm. Is that statue new?", Page(Place.Museum, [.. StoneFox(240), Leader(-380, Pose.Think, 1.1f), Pic("📋", -180, -190, 210)])),
            ("mei", "Mum, the statue has an ice cream!",
                Page(Place.Museum,
                [
                    .. StoneFox(260),
                    Pic("💧", 200, -20, 70).Moves(200, -180, .5f, 1),
                    Pic("🪰", 620, 300, 110).Moves(262, 95, .4f, 1.4f),
                    Friend("mei", -260, Pose.Point, 1.05f),
                    Friend("mum", -640, Pose.Think),
                ])),
            ("fox", "A … a … achoo!",
                Page(Place.Museum,
                [
                    Block(0),
                    Friend("fox", 0, Pose.Sneeze, 1.05f, Ground + 150),
                    Friend("mei", -560, Pose.Run).Walks(-1150, 1.4f),
                    Friend("mum", -780, Pose.Run).Walks(-1250, 1.4f),
                    Friend(Visitor, 620, Pose.Shoulders).Feels(Feeling.Scared).Walks(1150, 1.5f),
                ])),
            (Visitor, "The statue can sneeze!",
                Page(Place.Museum,
                    Block(-330, width: 420),
                    Friend("fox", -330, Pose.Sneeze, 1.25f, Ground + 150),
                    Pic("💨", 60, 150, 330).Floating().Moves(300, 150, .2f, 1),
                    // He falls against the switch, and the lights go out.
                    Pic("switch", 800, 190, 190),
                    Friend(Visitor, 480, Pose.Fall, 1.1f).Feels(Feeling.Scared).Moves(600, Ground, .3f, .8f))),
        ];
        static Node Asks(string who, float x, Pose pose, float size = 1) => Friend(who, x, pose, size, -430);
        (string Thing, Sprite Picture, string Who, string Line, string Reply, Node[] Before, Node[] After)[] help =
        [
            ("shield", PictureOf("shield"), Knight, "The knight wants to hide behind something. What does he need?", "Good! Now he's brave again.",
                [Pic(Knight, -60, -60, 780).Trembles(), Asks("mouse", -640, Pose.Wave, .8f)],
                [Pic(Knight, -60, -60, 780), Pic(Shield, -150, -190, 480).Floating(), Asks("mouse", -640, Pose.Laugh, .8f)]),
            ("plaster", "🩹", Mammoth, "Somebody runs into the mammoth. Ouch! What helps his nose?", "Good! He can smile on both sides.",
                [Pic(Mammoth, 60, -60, 880), Oval(-210, -130, 130, 130, "#FF5C6A"), Asks("fox", -640, Pose.Head)],
                [Pic(Mammoth, 60, -60, 880), Pic("🩹", -210, -130, 260).Floating(), Asks("fox", -640, Pose.Beg).Feels(Feeling.Shy), Pic("❤️", -330, 230, 190).Floating().Comes(.3f)]),
            ("crown", "👑", "queen", "The stone queen has a cold head.", "Your Majesty! You look like a queen again.",
                [Pic("stone/👩🏻‍🦳/Stand", -60, -90, 760), Pic("🐦", 330, 240, 220).Floating()],
                [Pic("stone/👩🏻‍🦳/Stand", -60, -90, 760), Pic("👑", -60, 330, 270).Floating(), Asks("pip", -640, Pose.Bow)]),
            ("flag", "🚩", "guide", "The visitors can't see where to go. What must the guide hold up?", "Hooray! Here is our guide.",
                [Leader(-60, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Worried), Asks("mei", -720, Pose.Eyes, .9f), Asks("jun", -460, Pose.Eyes, .9f), Asks("pip", 360, Pose.Eyes, .9f)],
                [Leader(-60, Pose.Hold, 1.3f, -430).Feels(Feeling.Happy), Asks("mei", -720, Pose.Clap, .9f), Asks("jun", -460, Pose.Cheer, .9f), Asks("pip", 360, Pose.Cheer, .9f)]),
            ("sign", "not a chair", "block", "And the empty block? Write on it: \"This is not a chair.\"", "Fox reads it and goes red.",
                [Block(60, -430, 620, 260), Asks("fox", -560, Pose.Walk).FacingRight()],
                [Block(60, -430, 620, 260), Pic("not a chair", 60, 30, 420).Floating(), Asks("fox", -560, Pose.Head).Feels(Feeling.Shy)]),
        ];
        var part = new C6_L20_V1
        {
            introEndNo = day.Length,
            dragMode = ITemDragDropMode.SlotMultiItem,
            talks = [.. day.Select(d => new TalkModel { contentList = [d.Line], clipList = [Spoken(d.Line, d.Who)], keepPlaying = true })],
            problems = [.. help.Select(h => new Question
            {
                _questionText = h.Line, _questionAudio = Spoken(h.Line), _answer = $"{h.Thing},{h.Who}", _wrongDescription = h.Reply,
                _extraAudio = Spoken(h.Reply),
            })],
        };
        int[] order = [3, 0, 4, 2, 1];
        part.dragItems = [.. order.Select(i => new Card { _identifier = help[i].Thing, _sprite = help[i].Picture })];
        part.dragItemList = [.. order.Select(i => DragCard(help[i].Thing, 270, 250, help[i].Picture))];
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 770, 240 - i % 3 * 270))];
        // Whoever needs something stands there alone.
        PlacesFor(part, [.. help.Select(h =>
        {
            var before = AsOne(h.Before);
            return Group(h.Who, -150, 0, 1500, 1000, new Shape { Color = Color.Clear }, before.At(150, 60), Later(h.Thing, AsOne([new Instead { of = before }, .. h.After]).At(150, 60)));
        })]);
        // The lights come back one by one.
        var scenes = Named("scenes", Group("", 0, 0, World.Width, World.Height,
        [
            .. day.Select(d => d.Page),
            Page(Place.Museum,
            [
                Dark(.97f),
                .. new[] { (-560f, 120f), (-120, 40), (330, 160), (680, -60) }.Select(at => Pic("👀", at.Item1, at.Item2, 130).Comes(.3f + MathF.Abs(at.Item1) / 700)),
            ]),
            Page(Place.Museum, Dark(.8f),
                Pill("light", 90, -60, 760, 640, "#FFF3B050"),
                Friend("fox", 90, Pose.Stand, .9f).Feels(Feeling.Sad),
                Pic("🔦", -520, -180, 300),
                Pic("🍦", -230, 260, 170).Moves(0, -110, 1, 1.6f),
                Pic("👆", -200, 140, 170).Moves(30, -230, 1, 1.6f)),
            .. help.Select((_, i) => Page(Place.Museum, Dark(.16f - i * .04f))),
        ]));
        foreach (var later in scenes.Children.Skip(1)) later.Hide();
        return On(Place.Museum,
            Scene(part, scenes,
                Later("Cards", AsOne([WithEachQuestion(part.slotItemList), FewAtOnce.Of(part.dragItemList, homes, 3), .. homes])),
                Later("EndFrame",
                    Page(Place.Museum, Friend("pip", -560, Pose.Cheer, 1.1f), Friend("fox", -200, Pose.Cheer, 1.1f), Leader(240), Pic(Mammoth, 660, -100, 520)))));
    }

    static readonly (string Name, Sprite Picture)[] cards = [("statue", PictureOf("statue")), ("guide", PictureOf("guide")), ("shield", PictureOf("shield")), ("mammoth", PictureOf("mammoth"))];

    static void Deal(CardDragPart part, float width) => (part.dragMode, part.dragItems, part.dragItemList) =
        (ITemDragDropMode.ReturnDragDropTrans, [.. cards.Select(CardFor)], [.. cards.Select(c => Labelled(c.Name, c.Picture, width))]);

    static Card CardFor((string Name, Sprite Picture) card) => new() { _identifier = card.Name, _sprite = card.Picture };

    /// <summary>In the row of words there is room for the one that is looked for.</summary>
    static float BesideTheGap(int word) => new[] { -752, -398, 398, 752 }[word];

    // A label to hang up.
    static Node Labelled(string name, Sprite picture, float width)
    {
        var card = DragCard(name, width, 124, picture);
        card["face"]["Image"].DestroyChildren();
        card["face"]["Image"].Get<Picture>()!.Enabled = false;
        card["face"].Add(Text(name, 66, 0, 0, width - 40, weight: 800));
        return card;
    }

    // Seen from the side, as one holds a bowl.
    static Node Lying(Node flat)
    {
        flat.Scale = new(1, .42f);
        return flat.Floating();
    }

    static Question Told(string line, string answer, string reply) => Ask(line, answer).Reply(reply);

    public Node V2()
    {
        (string Word, Node View, Node[] Then, string Line, string Reply)[] wall =
        [
            ("statue", Page(Place.Garden, Pic(Lion, 0, -40, 760)),
                [Pic("🐦", -1000, 400, 230).Moves(-60, 330, .2f, .9f), Pic("🕊️", 1000, 300, 230).Moves(170, 300, .6f, .9f)],
                "It has a mouth, but it can't roar.", "Birds like to sit on it."),
            ("mammoth", Page(Place.Snow, Pic(Mammoth, 0, -40, 820)),
                [Friend("mei", 640, Pose.Comb, 1.3f, -460).Comes(.3f)],
                "He's warm, and everybody else is cold.", "His hair is as long as your arm."),
            ("shield", Page(Place.Castle, Pic("round shield", 0, 0, 760)),
                [.. Enumerable.Range(0, 10).Select(i => Pic("🎒", (i < 5 ? -1 : 1) * (560 + i % 5 % 3 * 150 + i % 5 / 3 * 75), i % 5 / 3 * 190 - 180, 250).Floating().Comes(.1f + i * .1f))],
                "You can hide behind it.", "It's heavy, like ten school bags."),
            ("guide", Page(Place.Street, Leader(0, Pose.Hold, 1.5f, -520)),
                [Friend("jun", -900, Pose.Stand, 1.2f, -500).Moves(-480, -500, .2f), Friend("mei", 900, Pose.Stand, 1.2f, -500).Moves(480, -500, .2f)],
                "Ask her! She knows every corner.", "She walks backwards, and she doesn't fall."),
            ("statue", Page(Place.Park, Pic("stone/👦🏻/Fish", 0, -20, 860)),
                [Pill("pool", 60, -410, 900, 150, "#7CC8F5"), .. SideBySide(4, 130).Select((x, i) => Pic("💦", x, -300, 190).Comes(.2f + i * .25f))],
                "Water comes out of his fish.", "His feet are wet, day and night."),
            ("mammoth",
                Page(Place.Desert, Lying(Pic("big feet", 0, -130, 1500))),
                [Pic(Mammoth, 1300, -40, 820).Moves(230, -40, .2f, 1.6f)],
                "Who walks here with feet like plates?",
                "The mud is very old. The feet are very big."),
            ("shield", Page(Place.Castle, Pic("dragon shield", 0, 0, 760)),
                [Friend("panda", 520, Pose.Hold, 1.3f, -460, "🖌️").Comes(.3f), Pic("✨", 130, 230, 230).Floating().Comes(.8f)],
                "Its dragon sees everything.", "Somebody gives it new paint every year."),
            ("guide",
                Page(Place.Museum,
                [
                    Leader(-420, Pose.PointUp, 1.3f, -480),
                    .. new[] { "mei", "jun", "pip", "mouse" }.Select((f, i) => Friend(f, 40 + i * 230, i == 3 ? Pose.Jump : Pose.Stand, .9f)),
                    Pic("👟", 820, -300, 190),
                ]),
                [Block(700, -170, 380, 110), Friend("fox", 700, Pose.Hold, .72f, -60, "🍦").Comes(.6f)],
                "Who counts the children?",
                "Eight, nine … where is Fox?"),
        ];
        var part = new C6_L20_V2 { problems = [.. wall.Select((w, i) => Told(w.Line, $"{w.Word},picture {i}", w.Reply))] };
        Deal(part, 340);
        var book = new SentenceBook(-236, -388);
        Vector2[] at = [.. InRows(8, 4, 460, 300, 0, 114)];
        PlacesFor(part, [.. wall.Select((w, i) => Later($"picture {i}", Taken(i, w.Word, w.View, w.Then)))]);
        return On(Place.Museum, Scene(part, Flat("wall", 0, 130, 1900, 740, "#F3E9DA", 0),
            Named("pictures_panel",
                AsOne(
                    wall.Select((w, i) => Group("picture", at[i].X, at[i].Y + 26, 388, 222,
                        Flat("frame", 0, 0, 388, 222, "#D9A441", 20),
                        Photo(w.View, 0, 0, 360),
                        Later("redboundary",
                            Group("", 0, 0, 412, 246, new Shape { Color = Color.Clear, Radius = 28, Border = 14, BorderColor = "#F2364D", Touchable = false })))))),
            book.Paper(), Group("labels", 0, 0, 0, 0, part.slotItemList),
            Group("cards", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, BesideTheGap(i), -312)))));

        // It is taken from the wall, and hangs there again with its name.
        Node Taken(int i, string word, Node view, Node[] then)
        {
            // Its feet stand above the words, and its name comes between them.
            Node Above(Node page, Node name) => AsOne(book.Picture(page), book.Paper(), name.At(0, -312)).At(-26, -158);
            var asked = Above(view, Panel("name", 0, 0, 430, 116, Color.White));
            return Group("", 26, 158, 1290, 730,
                new Shape { Color = Color.Clear },
                asked,
                Later("right", AsOne(
                    new Instead { of = asked },
                    Panel("name", at[i].X, at[i].Y - 240, 290, 68, Color.Yellow, Text(word, 50, 0, 0, 280, weight: 800)),
                    Above(view.Copy().With(AsOne(then)), Panel("name", 0, 0, 440, 120, Color.Yellow, Text(word, 72, 0, 0, 390, weight: 800))).Leaves(3.4f))));
        }
    }

    public Node V3()
    {
        var scene = Talk(new C6_L20_V3_Talk(),
        [
            (Lion, "Is everybody gone? My back hurts!", $"{Lion} size 1.6 at -640, {Mammoth} size 1.2 at 0, {Knight} size 1.6 at 620"),
            (Mammoth, "Children, children, all day! \"You're so big!\" And \"Why are you so hairy?\""),
            (Knight, "And nobody can reach my nose."),
            (Lion + " at -600", "Let's play hide and seek!"),
            (Mammoth + " at 560", "You can't see me!", $"{Knight} at 0, vase at 480 -170 size 1.6"),
            (Lion + " at -500", "I can see your bottom, and your ears, and your feet!"),
            (Mammoth, "I'm not good at this game. I'm too big.", "vase goes"),
            (Guard + " comes 🔦", "Who is there?", $"{Lion} at -720, {Knight} at -430, {Mammoth} at 40, 🛡️ at -720 -170 size 2"),
            (Guard + " tired goes", "Hmm. I need more sleep."),
        ]).Speaks(Lion, with: "zarir").Speaks(Mammoth, with: "panda").Speaks(Knight, with: "robot").In(Mood.Night);
        // A lady in a frame looks on, with one eye.
        var lady = Pic("😌", 0, 0, 150,
            new C6_L20_V3 { charSprites1 = ["😌", "🙂", "😉"], charSprites2 = ["😌"], anim_interval = 1.2f, anim_stop_time = 2, loop_num = 9 });
        scene.Add(Panel("portrait", -340, 350, 230, 250, "#D9A441", Flat("canvas", 0, 0, 190, 210, "#8A6B9E", 16), lady)).Lowered = true;
        return scene;
    }

    public Node V4()
    {
        (string Name, Sprite Picture, string Told, string Who, string Joke, Func<Node, Node> Does)[] tour =
        [
            ("museum", PictureOf("museum"), "Good morning! This is our old museum.", "fox", "It smells of grandpas!", p => p.Trembles()),
            ("mammoth", PictureOf("mammoth"), "Here is the mammoth.", "pip", "Can he knit? He needs a hat!", p => p.Moves(-40, 20, 0, .3f).Moves(0, 20, .4f, .3f)),
            ("statue", PictureOf("statue"), "You mustn't touch the statue.", "fox surprised", "It's touching ME!", p => p.Turns(12, 0, .3f).Turns(0, .4f, .3f)),
            ("shield", PictureOf("shield"), "This shield is very heavy.", "bear hungry", "No, it's a plate. Where is the pizza?", p => p.Turns(360, 0, .8f)),
            ("crown", "👑", "A queen wears this crown.", "pip", "On Sundays, or in the bath, too?", p => p.Moves(0, 110, 0, .3f).Moves(0, 20, .4f, .3f)),
            ("vase", "vase", "This vase is five hundred years old.", "fox shy", "I'm not here.", p => p.Turns(-20, 0, .25f).Turns(20, .3f, .25f).Turns(0, .6f, .2f)),
            ("abacus", "🧮", "With the abacus you can count.", "panda hungry", "One cake, two cakes …", p => p.Trembles()),
            ("anchor",
                "⚓", "This anchor is from a big ship.", "mouse proud", "My brother can carry it! … No, he can't.",
                p => p.Turns(25, 0, .3f).Turns(-25, .4f, .4f)),
            ("lantern", "🏮", "And this lantern is as old as my grandma.", "pip happy", "Happy birthday, lantern!", p => p.Grows(1.3f, 0, .4f)),
        ];
        (string Line, string Answer)[] asked =
        [
            ("Iron and very heavy, it holds a ship.", "anchor"), ("Beads go left and right.", "abacus"), ("It's gold, and it needs a head.", "crown"),
            ("Careful with your tail! It breaks.", "vase"), ("He has a coat of brown hair.", "mammoth"),
            ("It's red, and there's a candle in it.", "lantern"), ("It stands there all day, and its feet don't hurt.", "statue"),
            ("It says \"Clang!\" and not \"Ouch!\"", "shield"), ("All the others live in it.", "museum"),
            ("Which one is good for a dark street?", "lantern"), ("Who can't hide?", "mammoth"), ("Who needs it for two plus three?", "abacus"),
        ];
        var part = new C6_L20_V4
        {
            abc = "Now tap what I tell you!",
            commonAnswer = true,
            talks = [.. tour.Select(t => Turn((Guide, t.Told), (t.Who, t.Joke)))],
            problems = [.. asked.Select(a => new BigQuestion { _questionText = [a.Line], _questionAudio = [Spoken(a.Line, Guide)], _answer = a.Answer })],
        };
        // Whoever makes a joke is right: a moment later it is to be seen.
        const float later = 2.2f;
        static Node Who(string who, float x, Pose pose = Pose.Stand, float size = 1.15f) => Friend(who, x, pose, size, -430);
        Node[][] jokes =
        [
            [Friend("grandpa", 330, Pose.Wave, .62f, -250).Comes(later), Who("fox", 720, Pose.Nose)],
            [Pic("woolly-hat", -180, 330, 230).Floating().Turned(12).Comes(later), Pic("🧶", 380, -330, 210).Comes(later), Who("pip", 650, Pose.Point)],
            [Who("fox", 560, Pose.Shoulders).Feels(Feeling.Surprised), Pic("🐦", 0, 400, 190).Floating().Moves(560, 230, later, .6f), Pic("🐦", -900, 400, 170).Floating().Moves(700, 150, later + .3f, .8f)],
            [Pic("whole-pizza", 0, 110, 400).Floating().Comes(later), Who("bear", 640, Pose.Hold, 1.15f).Feels(Feeling.Hungry)],
            [AsOne(Pic("💭", 430, 250, 560).Floating(), Pic("🛁", 430, 250, 270).Floating(), Pic("👑", 470, 360, 110).Floating()).Comes(later), Who("pip", 700, Pose.Think, 1.1f)],
            [Who("fox", 700, Pose.Run).Feels(Feeling.Scared).Moves(960, -430, later, .8f), Pic("💫", 0, 400, 230).Floating().Comes(later)],
            [.. SideBySide(3, 190).Select((x, i) => Pic("🍰", x, 410, 200).Floating().Comes(later + i * .3f)), Who("panda", 640, Pose.Count).Feels(Feeling.Hungry)],
            [Who("mouse", 640, Pose.Point, 1.4f).Feels(Feeling.Proud), Friend("mouse", 300, Pose.Push, .9f, -430).AtIt().Comes(later), Pic("💦", 330, 60, 190).Floating().Comes(later + .5f)],
            [Pic("🎂", 380, -270, 380).Comes(later), Pic("🎉", -300, 330, 220).Floating().Comes(later), Who("pip", 700, Pose.Clap)],
        ];
        // From another side each time, and sometimes the guide stands at the other end.
        var pages = tour.Select((t, i) =>
        {
            var thing = i == 0 ? Pic(t.Picture, 0, 90, 860) : Pic(t.Picture, 0, t.Name switch { "mammoth" => 95, "crown" or "abacus" => 20, _ => 38 }, t.Name == "mammoth" ? 760 : 620).Floating();
            if (t.Name == "vase") thing = thing.Turns(-24, later, .3f).Turns(20, later + .4f, .3f).Turns(0, later + .8f, .3f);
            return View(new(i == 0 ? Place.Park : Place.Museum), 1.15f + i % 3 * .2f, i % 4 * 80 - 120, 40,
            [
                Leader(i % 2 == 0 ? -650 : 650, i % 2 == 0 ? Pose.Hold : Pose.Point, .98f, -430), Block(0, -430, t.Name == "mammoth" ? 820 : 560, 210), Scenic.Oval(0, -226, 420, 34, "#2E345040"),
                Named("thing", Group("", 0, 0, 0, 0, Label("", 0, -325), thing, Later(Label(t.Name, 0, -325)))),
                i % 2 == 0 ? AsOne(jokes[i]) : AsOne(jokes[i]).Mirrored(),
            ]);
        });
        // What has been found gets its name.
        var hall = tour.Zip(InRows(9, 5, 282, 350, 215, 76));
        Node[] exhibits = [.. hall.Select(t =>
        {
            var ((name, picture, _, _, _, does), at) = t;
            var waits = Pic(picture, 0, 20, 240);
            return Group(name, at.X, at.Y, 270, 330,
                new Shape { Color = Color.Clear },
                Block(0, -165, 210, 70),
                Later(Group("right", 0, 0, 270, 330, new Sparkling(), new Instead { of = waits }, does(Pic(picture, 0, 20, 240)))),
                waits,
                Later("Text", Panel("name", 0, -158, 264, 84, Color.Yellow, new PopUp(), Text(name, 56, 0, 0, 250, weight: 800))),
                WrongSign(150)).Calls(part.OnButtonClick);
        })];
        // And Fox tries it at once.
        static Node Now(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, x, 40, with);
        Node[] found =
        [
            Now(Place.Museum, Mood.Evening, 0, Pic(Mammoth, -480, -110, 660), Pic(Lion, 100, -170, 520), Pic(Knight, 600, -130, 600), Friend("fox", 100, Pose.Wave, .6f, 60).Floating()),
            Now(Place.Museum, Mood.Day, 200, Pic(Mammoth, 150, -40, 900), Who("fox", -560, Pose.Comb)),
            Now(Place.Museum, Mood.Day, -200, Pic(Lion, 420, -130, 640), Block(-330, -430, 460, 190), Friend("fox", -330, Pose.Knees, 1, -240).Feels(Feeling.Tired)),
            Now(Place.Castle, Mood.Day, 0, Who("fox", -260, Pose.Stand, 1.2f).Feels(Feeling.Scared), Pic(Shield, -200, -200, 560).Floating(), Pic("🪨", 800, 300, 230).Floating().Moves(100, -60, .1f, .4f).Moves(620, -300, .5f, .5f), Pic("💥", 120, 60, 230).Floating().Comes(.5f).Leaves(1)),
            Now(Place.Museum, Mood.Day, 200, Who("fox", -60, Pose.Shrug, 1.3f).Feels(Feeling.Surprised), Pic("👑", -60, 330, 380).Floating()),
            Now(Place.Museum, Mood.Day, 0, Pic("vase", 330, -100, 700).Turns(-20, .1f, .3f).Turns(16, .5f, .3f).Turns(0, .9f, .3f), Who("fox", -300, Pose.Shoulders, 1.2f).Feels(Feeling.Scared)),
            Now(Place.Classroom, Mood.Day, -200, Pic("🧮", 300, -60, 760), Who("fox", -460, Pose.Count)),
            Now(Place.Beach, Mood.Day, 0, Pic("⛵", -480, 60, 700).Floating(), Pic("⚓", 130, -160, 560), Who("fox", 560, Pose.Pull, 1.15f).AtIt().Feels(Feeling.Effort)),
            Now(Place.Street, Mood.Night, 200, Pill("light", 260, 100, 1100, 900, "#FFE58A50"), Pic("🏮", 260, 130, 640).Floating().Wobbles(6, .2f).Wobbles(6, 1.1f), Who("fox", -420, Pose.PointUp)),
        ];
        var tutorial = Later(Page(Place.Museum,
            [Leader(-730), .. hall.SelectMany(t => new[] { Block(t.Second.X, t.Second.Y - 165, 210, 70), Pic(t.First.Picture, t.Second.X, t.Second.Y + 20, 240) })]).Calm());
        return On(Place.Museum,
            Scene(part,
            [
                .. pages,
                tutorial,
                Later("ButtonPanel", AsOne([new HoldsAnswers(), new Instead { of = tutorial }, Leader(-730, Pose.Point), Group("exhibits", 0, 0, 0, 0, [new ThreeExhibits(), .. exhibits])])),
                CloseUps.SeenThen(exhibits, found),
            ]));

        static Node Label(string word, float x, float y) => Panel("label", x, y, 330, 84, "#FFFDF5", Text(word, 56, 0, 0, 320, weight: 800));
    }

    public Node V6()
    {
        (string Line, Node Page)[] told =
        [
            ("Pip buys six postcards.",
                Page(Place.Museum,
                [
                    Friend("pip", -560, Pose.Cheer, 1.2f),
                    .. InRows(6, 3, 400, 330, 260, 90).Select((at, i) => Card(cards[i % 4].Picture, at.X, at.Y, 340).Comes(.2f + i * .2f)),
                ])),
            ("On this one there is a giant with a trunk.", Page(Place.Museum, Friend("pip", -600, Pose.Point, 1.2f), Card(Mammoth, 200, 60, 900))),
            ("On that one there is a lion without a roar.", Page(Place.Museum, Friend("pip", -600, Pose.Point, 1.2f), Card(Lion, 200, 60, 900))),
            ("She writes to Grandma, but her pen is tired.",
                Page(Place.Classroom, Friend("pip", 0, Pose.Write, 1.5f).Feels(Feeling.Tired), Pic("💧", 180, 130, 90))),
        ];
        (string Word, Node[] Seen, string Line, string Before, string After, string Reply)[] gaps =
        [
            ("museum",
                [Pic(Museum, 180, 20, 860), Friend("fox", -640, Pose.Wave, 1.2f), Friend("pip", -340, Pose.Wave, 1.2f)],
                "Dear Grandma, where are we today?", "We are in a", ".", "There are a thousand rooms, and two toilets."),
            ("mammoth",
                [Pic(Mammoth, 60, 0, 900), Friend("mouse", 660, Pose.Comb, 1.5f)], "Somebody has hair down to his feet.", "The",
                "is very hairy.", "He looks like Uncle on Monday morning."),
            ("statue",
                [Pic(Statue, 180, 0, 820), Friend("fox", -420, Pose.Point, 1.3f), Pic("🚫", 0, 300, 230)],
                "It doesn't eat, and it doesn't sneeze.", "Don't touch the", "!", "But Fox does! Achoo!"),
            ("shield",
                [Friend("pip", 0, Pose.Stand, 1.5f), Pic(Shield, 0, -180, 640)], "I can stand up behind it.", "I hide behind a", ".",
                "Nobody can see me. Not even my feet!"),
            ("guide",
                [Leader(-420, Pose.Hold, 1.25f), Friend("mei", 60, Pose.Clap, 1.2f), Friend("jun", 380, Pose.Clap, 1.2f), Friend("fox", 700, Pose.Clap, 1.2f)],
                "She has a flag and a very loud voice.", "Our", "is great.", "\"Fox! Come down!\" she shouts."),
            ("tickets",
                [Leader(420, Pose.Hold, 1.3f), Table(420, Ground, 620, 240, "#C08552"), Pic("🎟️", 250, -40, 260), Pic("🎟️", 520, -40, 260), Friend("pip", -340, Pose.Point, 1.5f)],
                "Next Sunday I want to say it again at the desk.", "Two", ", please!", "One for you, Grandma, and one for me."),
        ];
        var part = new C6_L20_V06 { contentList = [.. told.Select(t => t.Line)], clipList = Spoken(told.Select(t => t.Line)) };
        var scene = GappedSentences.Of(part, [3, 0, 5, 2, 4, 1], true,
            [.. gaps.Select(g => (g.Word, g.Word, Page(g.Word == "museum" ? Place.Park : Place.Museum, g.Seen), g.Line, g.Before, g.After))]);
        foreach (var (card, (_, _, _, _, _, reply)) in part.dragItems.Zip(gaps)) (card._rightdescription, card._rightaudio) = (reply, Spoken(reply));
        var quiz = Later("Question", new Node().Fill());
        foreach (var piece in scene.Children.ToArray()) piece.MoveUnder(quiz);
        scene.Add(quiz);
        scene.Add(Named("sections", new Node { With = { told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)) } }.Fill()));
        scene.Add(Later("EndFrame", Page(Place.LivingRoom, Friend("grandma", -330, Pose.Read, 1.1f).Feels(Feeling.Happy), Card(Mammoth, 380, 60, 620))));
        return On(Place.Classroom, scene);

        static Node Card(Sprite picture, float x, float y, float width) => Panel("postcard", x, y, width, width * .68f, Color.White,
            Flat("view", 0, 0, width * .9f, width * .58f, "#CFE9F7", 20),
            Pic(picture, 0, 0, width * .54f));
    }

    // Words are hidden in the rows, from left to right or from above.
    public Node V7()
    {
        string[] rows =
        [
            "SKZLJYKPPOA", "HQSTATUEFGJ", "IQPVLMTOJUA", "EPAVLUIYPIN", "LXOPKSCJFDJ", "DJKXKEKBQEA", "WJLLBUEJPVN", "CROWNMTWWNJ", "YAVWMAMMOTH",
            "XXYBQOAZAXZ",
        ];
        (string Word, int Row, int Column, bool Down, Node Scene, string Line)[] words =
        [
            ("STATUE", 1, 2, false, Beside(new(Place.Park), Pic(Lion, 0, -90, 800), Pic("🐦", -110, 300, 220), Pic("🕊️", 110, 320, 220), Pic("🐦", 390, -330, 200)), "It's white and hard, and pigeons love it."),
            ("TICKET", 2, 6, true, Beside(new(Place.Museum), Friend("pip", -270, Pose.Hold, 1.35f, holds: "🎫"), Friend("fox", 270, Pose.Hold, 1.2f, holds: "🎫")), "\"Two, please!\" we say at the desk. What do we want?"),
            ("MAMMOTH", 8, 4, false, Beside(new(Place.Snow), Pic(Mammoth, 0, -50, 860), Pic("💤", 330, 330, 200)), "He sleeps in the ice, and he has two long teeth."),
            ("GUIDE", 1, 9, true, Beside(new(Place.Museum), Leader(-260, Pose.Hold, 1.3f), Friend("mei", 150, Pose.Stand, .9f), Friend("jun", 400, Pose.Stand, .9f)), "Don't run away from her flag!"),
            ("SHIELD", 0, 0, true, Beside(new(Place.Castle), Pic(Knight, 70, -40, 860), Pic(Shield, -110, -90, 470)), "The knight holds it in his left hand."), ("CROWN", 7, 0, false, Beside(new Backdrop(Place.Bedroom, Mood.Night), Friend("👩🏻‍🦳", -300, Pose.Think, 1.2f).Feels(Feeling.Worried), Pic("👑", 230, -250, 420)), "The queen looks for it in the dark."),
            ("MUSEUM", 2, 5, true, Beside(new(Place.Park), Pic(Museum, 0, -20, 860)), "What do we call this big old building?"),
        ];
        const float size = 76;
        string Owner(int row, int column) => words.FirstOrDefault(w =>
            (w.Down ? (column - w.Column, row - w.Row) : (row - w.Row, column - w.Column)) is (0, >= 0 and var at) && at < w.Word.Length).Word ?? "";
        var part = new C6_L20_V07
        {
            rightAudioList = ["fx:right"],
            problems = [.. words.Select(w => Ask(w.Line, w.Word, $"Look for the letters of {w.Word.ToLowerInvariant()}."))],
        };
        var letters = rows.SelectMany((row, r) => row.Select((letter, c) => Group(Owner(r, c), 500 + (c - 5) * size, 28 + (4.5f - r) * size, size - 4, size - 4,
            new Shape { Color = Color.White, Radius = 16 },
            Later("right", Group("", 0, 0, size - 4, size - 4, new PopUp(), new Shape { Color = Color.Yellow, Radius = 16, Touchable = false })),
            Text($"{letter}", 56, 0, 0, size, size, weight: 800),
            WrongSign(60)).Calls(part.buttonCallBack)));
        return On(Place.Museum,
            Scene(part,
                Named("scenes",
                    AsOne(words.Select((w, i) => Shown(i, AsOne(w.Scene, Panel("sign", -440, -290, 620, 120, Color.White, new Springy(), Text(w.Word, 100, 0, 0, 600, weight: 800))))))),
                Flat("board", 500, 28, 11 * size + 30, 10 * size + 30, "#B9AEC9", 36),
                Named("letterArray", AsOne(letters)),
                Ear(part),
                Later("EndFrame", Page(Place.Park, Friend("owl", -420, Pose.Cheer, 1.3f), Pic(Museum, 330, -40, 860)))));

        // Large, beside the old stone with the letters.
        static Node Beside(Backdrop place, params IEnumerable<IPiece?> there) => AsOne(Landscape(place, 1.35f, -200, 60), Group("there", -440, 125, 0, 0, there).Sized(.67f));

        static Node Shown(int i, Node scene) => i == 0 ? scene : Later(scene);
    }

    public Node V8()
    {
        Node flag = Pic("🚩", 380, -60, 700), coat = Pic("woolly coat", 0, -20, 900);
        (string Word, Node View, Node[] Then, string Line, string Reply)[] gallery =
        [
            ("mammoth",
                Page(Place.Cave, Pic(Mammoth, -100, -40, 620), Friend("👶🏻", 560, Pose.Paint, 1.2f)),
                [Pic(Mammoth, 300, 300, 240).Comes(.3f), Pic(Mammoth, -620, 260, 200).Comes(.7f)],
                "Who is that on the old wall?",
                "Somebody is painting him with a finger."),
            ("statue",
                Page(Place.Museum, Pic("stone/pip/RideAHorse", 60, -20, 800), Friend("pip", -640, Pose.Jump, 1.2f)),
                [Leader(620, Pose.Point, 1).Comes(.2f)],
                "Pip wants to ride it!",
                "You mustn't touch the statue, Pip!"),
            ("guide",
                Page(Place.Museum, WorldMap(200, 80, 1100), Leader(-560, Pose.Point, 1.3f, -440)),
                [Pic("🍰", 640, -260, 420).Comes(.3f)],
                "\"On the left you can see …\" Who says that?",
                "\"… and on the right is the cake shop!\""),
            ("shield",
                Page(new Backdrop(Place.Castle, Mood.Rain), Pic(Knight, 0, -60, 800), Pic("🌧️", 0, 420, 260)),
                [Pic(Shield, 0, 330, 420).Comes(.2f), Pic("🎵", 360, 330, 170).Comes(.6f), Pic("🎶", -360, 300, 190).Comes(1)],
                "He has no umbrella. What does he lift over his head?",
                "Ping, ping, ping! It sounds like music."),
            ("statue",
                Page(new Backdrop(Place.Park, Mood.Evening), Pic("stone/👸🏻/Stand", 0, -80, 820), Pic("🕊️", 0, 340, 230)),
                [Pic("💤", 200, 440, 200).Comes(.3f)],
                "The pigeon sleeps on somebody's cold head.",
                "Good night, pigeon. Good night, head."),
            ("mammoth",
                Page(Place.Museum, Block(160, Ground, 620, 130), Cut("M -390 -70 C -190 110 170 90 390 -260 C 260 250 -170 330 -420 110 Z", 30, "#FFF0C2", "#D3A35C").At(160, 20), Friend("mouse", -520, Pose.Stand, 1.6f).Feels(Feeling.Surprised)),
                [Pic("🪥", 640, 80, 420).Moves(160, 80, .2f, .5f).Moves(420, 80, .8f, .4f).Moves(160, 80, 1.3f, .4f)],
                "Whose tooth is as big as a bath?",
                "Dentist Mouse is very excited."),
            ("guide",
                Page(Place.Museum, flag, Friend("jun", -330, Pose.Run, 1.4f)),
                [AsOne(new Instead { of = flag }, Leader(220, Pose.Hold, 1.4f)), Pic("⭐", -330, -60, 130).Comes(.9f)],
                "\"I'm here!\" He sees the flag and runs.",
                "She puts one more sticker on his shirt."),
            ("shield",
                Page(Place.Kitchen, Friend("👨🏻‍🍳", -60, Pose.Carry, 1.25f, -440), Pic("🥗", -60, -90, 340).Floating(), Lying(Pic("round shield", 0, 0, 700)).At(-60, -220)),
                [Pic(Knight, 740, -80, 720).Comes(.3f)],
                "The cook takes it from the wall!",
                "No, Cook! That isn't a bowl."),
            ("mammoth", Page(Place.Snow, coat), [AsOne(new Instead { of = coat }, Pic(Mammoth, 0, -20, 980))],
                "This coat has no buttons, and he sleeps in it.", "It's warm at minus forty."),
            ("statue",
                Page(Place.Street, Pic("stone/grandpa/Hold/🥪", 240, -60, 820), Pic("🥪", 240, -70, 260), Friend("fox", -420, Pose.Kneel, 1.3f)),
                [Pic("❤️", 240, 400, 200).Comes(.4f)],
                "Fox ties his shoe. Who holds his sandwich?",
                "Thank you, stone man! He doesn't take a bite."),
        ];
        var part = new C6_L20_V8 { problems = [.. gallery.Select((g, i) => Told(g.Line, $"{g.Word},{Wall(i)}", g.Reply))] };
        Deal(part, 340);
        var book = new SentenceBook(-236, -388);
        var pictures = Named("slot_image", new Node { With = { gallery.Select((g, i) => Snapshots.Waits(i, book.Picture(g.View.With(Then(g.Then))))) } }.Fill());
        PlacesFor(part, [.. gallery.Select((g, i) => Later(Wall(i), Group("", 0, 180, World.Width, 700,
            new Shape { Color = Color.Clear },
            Group("empty", 0, -492, 430, 116, new Shape { Color = Color.White, Radius = 26, Border = 7, BorderColor = "#F2364D", Touchable = false }),
            Later("right", AsOne(new TellsOn { pictures = pictures }, Panel("name", 0, -492, 440, 120, Color.Yellow, new PopUp(), Text(g.Word, 72, 0, 0, 420, weight: 800)))))))]);
        return WithCounter(
            On(Place.Museum, Scene(part,
                pictures, book.Paper(),
                Group("labels", 0, 0, 0, 0, part.slotItemList),
                Group("cards", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, BesideTheGap(i), -312))))),
            part,
            // In the end he has a block of his own.
            Page(Place.Museum, [new Confetti(), .. StoneFox(0, Pose.Cheer), Friend(Visitor, -560, Pose.TakeAPhoto, 1.05f), Friend("pip", 480, Pose.Clap, 1.1f), Pic(Mammoth, 800, -100, 480)]));

        static string Wall(int i) => $"wall {(char)('A' + i)}";
    }
}
