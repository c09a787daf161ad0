namespace Kestova.Camps;

/// <summary>Fox can't sleep. What's that sound?</summary>
public sealed class C1_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's that sound?", "👂");

    public override Place[] Places => [Place.Bedroom, Place.LivingRoom, Place.Garden, Place.Street, Place.Kitchen, Place.Park, Place.Meadow, Place.Hills];

    public override string[] Hosts => ["pip", "fox"];

    static readonly Clip bell = "tune@bell:E6:0.45 C6:0.45 E6:0.45 C6:0.6", drum = "fx:drumroll", clock = "tune@xylophone:C6:0.5 G5:0.5 C6:0.5 G5:0.5",
        phone = "tune@bell:A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.5 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.4",
        bird = "tune@flute:E7:0.1 G7:0.1 E7:0.35 E7:0.1 G7:0.1 E7:0.1 G7:0.4",
        rain = "tune@marimba:A6:0.13 E6:0.09 G6:0.2 D6:0.11 B6:0.08 E6:0.17 A6:0.1 C6:0.15 G6:0.09 E6:0.2 B6:0.12 D6:0.1 A6:0.3";

    static Node At(Place place, Mood mood, params IEnumerable<IPiece?> with) => new Node("page") { With = { new Backdrop(place, mood), with } }.Fill();

    /// <summary>Swings as long as it is there.</summary>
    static Node Ringing(Sprite thing, float x, float y, float size, float angle = 14, float seconds = .5f) => Group("ringing", x, y, size, size, Pic(thing, 0, 0, size),
        new Animator { Motions = [new() { Length = seconds, Loop = true, Tracks = [Track.Of(thing.Name, Moves.Turn, (0, -angle), (seconds / 2, angle), (seconds, -angle))] }] });

    public Node V1()
    {
        var part = new C1_L16_V1();
        Tell(part,
            ("pip", "It's night. Fox is in bed, but he can't sleep."),
            ("fox", "Listen, Pip! Ding, ding! What's that?"),
            ("pip", "It's a bell. The cow is in the garden!"),
            ("fox", "Drip, drop! What's that?"),
            ("pip", "It's the rain. I hear the rain, too."),
            ("fox", "Boom, boom! What's that?"),
            ("bear", "It's my drum! I can't sleep, Fox."),
            ("fox", "Grr! What's that? Is it a lion?"),
            ("pip", "No, Fox! That's your tummy! Eat some bread."),
            ("pip", "Now it's quiet. Good night, Fox!"));
        return Scene(part,
            Awake(At(Place.Bedroom, Mood.Night, C1_L09.Bed("fox", 260, Color.Blue), Big("❓", 560, 330, 190).Comes(2.4f), Friend("pip", -1150).Walks(-560))),
            At(Place.Bedroom, Mood.Night, Friend("fox", 200, Pose.Think, 1.1f), Friend("pip", -430, Pose.Stand), Ringing("🔔", 660, 260, 210).Sounds(bell, 1.2f)),
            At(Place.Garden, Mood.Night, Friend("pip", -680, holds: "🔦").Walks(-380, .4f), Big("🐄", 260, -120, 480), Ringing("🔔", 110, -130, 120).Sounds(bell, .3f)),
            At(Place.Bedroom, Mood.Rain | Mood.Night, Friend("fox", 200, Pose.Think, 1.1f), Friend("pip", -430, Pose.Stand), Sky(3, 680, 190, 330, 400), Big("💧", 620, 300, 100).Moves(620, 60, 1, .7f), Big("💧", 740, 320, 100).Moves(740, 80, 1.7f, .7f).Sounds(rain, 1)),
            At(Place.Garden, Mood.Night | Mood.Rain, Friend("pip", -340, Pose.Hold, 1.1f, holds: "☂️").Walks(60, .5f), Big("🐸", 560, -230, 230)),
            At(Place.Bedroom, Mood.Night, Friend("fox", 160, Pose.Cheer, 1.1f), Friend("pip", -430, Pose.Think), Ringing("🥁", 640, 160, 260, 7, .3f).Sounds(drum, .8f)),
            At(Place.LivingRoom, Mood.Night, Friend("bear", 250, Pose.Hold, 1.1f, holds: "🥁"), Friend("fox", -360, Pose.Wave), Friend("pip", -720, Pose.Stand), Big("🎵", 620, 320, 150).Moves(760, 420, 1, 2)),
            At(Place.Bedroom, Mood.Night, Friend("fox", 160, Pose.Think, 1.1f), Friend("pip", -430, Pose.Cheer), Says("Grrr!", 680, 260, 400).Comes(.4f), Big("🦁", 740, -140, 260).Comes(2.6f)),
            At(Place.Kitchen, Mood.Night, Fridge(700, Ground, "🥛", "🧀", "🍎"), Friend("pip", -480, Pose.Point), Friend("fox", 120, Pose.Think, 1.15f).Gets("🍞", 2.2f).Does(Pose.Cheer, 4)),
            At(Place.Bedroom, Mood.Night, C1_L09.Sleeper("fox", 260, Color.Blue), Big("💤", 640, 270, 200).Comes(1.4f), Friend("pip", -560, Pose.Wave)));

        // He only lies there.
        static Node Awake(Node page)
        {
            page["bed"]["fox"].Get<Actor>()!.Pose = Pose.Sit;
            return page;
        }
    }

    public Node V2()
    {
        var part = new C1_L16_V2();
        Tell(part,
            ("fox", "Listen! What's that?"), ("pip", "I hear the phone. Ring, ring!"), ("pip", "I hear the clock. Tick, tock!"),
            ("fox", "Listen! What's that?"), ("fox", "I hear a bird. Tweet, tweet!"), ("fox", "I hear the rain. Drip, drop!"),
            ("pip", "Listen! Who is that?"), ("fox", "I talk, and Pip listens."), ("pip", "I talk, and Fox listens."),
            ("pip", "Listen and talk! That's what friends do."));
        part.clipTalks = [Spoken("Ding, ding! It's a bell!", "pip"), Spoken("Boom, boom! It's a drum!", "bear"), Spoken("It's Zarir! He talks and talks!", "fox")];
        Node Ears(string who) => Page(Place.LivingRoom, Friend(who, -120, Pose.Think, 1.25f), Big("👂", 380, 170, 260).Comes(.3f));
        part.normalPanel = new Node("normal")
        {
            With =
            {
                Ears("fox"),
                Later(Page(Place.LivingRoom, Friend("pip", -460, Pose.Point, 1.1f), Ringing("☎️", 260, 40, 520, 5, .12f).Sounds(phone, 1.8f))),
                Later(At(Place.Bedroom, Mood.Day, Friend("pip", -460, Pose.Point, 1.1f), Ringing("⏰", 260, 40, 520, 9, 1).Sounds(clock, 1.8f))),
                Later(Ears("fox")),
                Later(Page(Place.Garden, Friend("fox", -460, Pose.Point, 1.1f), Big("🐦", 300, 60, 460).Moves(240, 150, .6f).Moves(330, 60, 1.8f).Sounds(bird, 1.6f))),
                Later(At(Place.Garden, Mood.Rain, Friend("fox", -460, Pose.Hold, 1.1f, holds: "☂️"), Big("🌧️", 280, 130, 500).Sounds(rain, 1.6f))),
                Later(Ears("pip")),
                Later(Page(Place.Park, Friend("fox", -330, Pose.Point, 1.15f), Big("💬", -40, 270, 230), Friend("pip", 400, Pose.Think, 1.15f), Big("👂", 700, 240, 190).Comes(1))),
                Later(Page(Place.Park, Friend("fox", -400, Pose.Think, 1.15f), Big("👂", -720, 240, 190).Comes(1), Friend("pip", 330, Pose.Point, 1.15f), Big("💬", 40, 270, 230))),
                Later(Page(Place.Party, Friend("fox", -420, Pose.Cheer, 1.15f), Friend("pip", 0, Pose.Cheer, 1.15f), Friend("bear", 440, Pose.Cheer))),
            },
        }.Fill();
        part.itemsList =
        [
            Later(Page(Place.LivingRoom, Friend("pip", -520, Pose.Cheer, 1.15f), Ringing("🔔", 230, 60, 620, 20, .7f).Sounds(bell, 0).Sounds(bell, 2.2f))),
            Later(Page(Place.Garden, Friend("bear", -480, Pose.Cheer, 1.1f), Ringing("🥁", 260, 0, 620, 5, .25f).Sounds(drum, 0))),
            Later(Page(Place.Street, Friend("zarir", 60, Pose.Wave, 1.2f).Walks(260, 1.2f).Walks(-60, 2.6f), Big("💬", 420, 310, 260), Big("💬", -300, 350, 200).Comes(1), Friend("fox", -640, Pose.Think))),
        ];
        return Scene(part, [part.normalPanel, .. part.itemsList]);
    }

    static readonly Word[] words =
    [
        new("bell", "🔔", "It's a bell.", "Ding, ding! Where is the bell?"),
        new("bird", "🐦", "It's a bird.", "Tweet, tweet! Where is the bird?"),
        new("clock", "⏰", "It's a clock.", "Tick, tock! Where is the clock?"),
        new("drum", "🥁", "It's a drum.", "Boom, boom! Where is the drum?"),
        new("phone", "☎️", "It's a phone.", "Ring, ring! Where is the phone?"),
    ];

    public Node V3() => SearchWithTorch(words, Place.Garden);

    public Node V4()
    {
        var part = new C1_L16_V4 { isTutorial = true, needRepeatGuessQuestion = true, guessText = "Listen! What's that?", guessclip = Spoken("Listen! What's that?"), guessTutorialClip = bell, loopAudio = new Speaker { Loop = true, Volume = .6f } };
        (string Name, Sprite Picture, Clip Sound, string Says)[] things =
        [
            ("a bell", "🔔", bell, "ding, ding"), ("a drum", "🥁", drum, "boom, boom"), ("a phone", "☎️", phone, "ring, ring"), ("the rain", "🌧️", rain, "drip, drop"),
            ("a clock", "⏰", clock, "tick, tock"), ("a cat", "🐱", Spoken("Meow! Meow!", "mouse"), "meow"), ("a bird", "🐦", bird, "tweet, tweet"), ("a cow", "🐮", Spoken("Moo! Moo!", "bear"), "moo"),
        ];
        part.problems = [.. things.Select(t => new Question { _questionAudio = t.Sound })];
        part.cards = [.. things.Select(t =>
        {
            var (right, name, wrong) = ($"Yes! It's {t.Name}.", $"{char.ToUpperInvariant(t.Name[0])}{t.Name[1..]}!", $"No, {t.Name} says {t.Says}.");
            return new Card { _rightdescription = right, _rightaudio = Spoken(right), _description = name, _audio = Spoken(name), _wrongdescription = wrong, _wrongaudio = Spoken(wrong) };
        })];
        // The sounds come out of the windows of a house.
        part.itemsList = [.. things.Select((t, i) => Group($"window {i}", -540 + i * 3 % 8 % 4 * 360, i * 3 % 8 < 4 ? 235 : -100, 300, 290,
            Group("light", 0, 0, 300, 290, new Shape { Color = "#FFF3C4", Bottom = "#FFD98A", Radius = 36, Border = 16, BorderColor = Color.White }),
            RightMark(300, 290),
            Pic(t.Picture, 0, 0, 215)).Calls(part.ClickCard, i))];
        var scene = Scene(part, new Backdrop(Place.Street, Mood.Night),
            Group("house", 0, 60, 1500, 740, new Shape { Color = "#8C7BC8", Bottom = "#6F5FAE", Radius = 50, Shadow = 16 }, part.loopAudio),
            part.wrongSign = WrongSign(170));
        foreach (var window in part.itemsList) scene.Add(window);
        scene.Add(Friend("pip", -850, Pose.Think, .6f));
        scene.Add(part.cursorObj = Later(Finger()));
        return scene;
    }

    public Node V5()
    {
        var scene = Dialogue(
            ("fox", "Hello! Who is talking?", "☎️"), ("grandma", "It's me, Grandma! Do you hear the rain?", "🌧️"),
            ("fox", "Yes! Drip, drop! I hear a bird, too.", "🐦"), ("grandma", "Boom, boom! What's that? Is it a drum?", "🥁"),
            ("fox", "No, Grandma. That's my tummy!", "😋"), ("grandma", "Oh, Fox! Come and eat some cake!", "🍰"));
        // They are on the phone.
        foreach (var friend in new[] { "fox", "grandma" }) (scene[friend].Get<Actor>()!.Holds, scene[friend].Get<Actor>()!.Pose) = ("📱", Pose.Hold);
        return scene;
    }

    public Node V6()
    {
        var part = new C1_L16_V6 { isTutorial = true };
        (string Line, Sprite Picture)[] things =
        [
            ("Look! Fox listens. Ding, ding! He hears the bell.", "🔔"),
            ("Fox talks. He says: I like milk!", "🥛"), ("Fox talks. He says: This is my ball!", "⚽"), ("Fox listens. Boom, boom! He hears the drum.", "🥁"), ("Fox talks. He says: My teddy is in bed!", "🧸"),
            ("Fox listens. Ring, ring! He hears the phone.", "☎️"), ("Fox talks. He says: Cake, please!", "🍰"), ("Fox listens. Tick, tock! He hears the clock.", "⏰"), ("Fox talks. He says: I have a red car!", "🚗"),
            ("Fox listens. Tweet, tweet! He hears the bird.", "🐦"), ("Fox talks. He says: I can fly my kite!", "🪁"), ("Fox listens. Moo! He hears the cow.", "🐮"), ("Fox listens. Drip, drop! He hears the rain.", "🌧️"),
        ];
        // To the left or to the right of him, as he turns.
        int[] left = [4, 9, 6, 8, 11, 10], right = [3, 1, 12, 5, 2, 7];
        Vector2 PlaceOf(int i) => i == 0 ? new(0, 370) : left.Contains(i) ? Beside(left, i, -1) : Beside(right, i, 1);
        static Vector2 Beside(int[] side, int i, int way) => new(way * (Array.IndexOf(side, i) % 2 == 0 ? 810 : 560), 300 - Array.IndexOf(side, i) / 2 * 240);
        part.problems = [.. things.Select(t => Ask(t.Line))];
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}", PlaceOf(i).X, PlaceOf(i).Y, 220, 220, new Shape { Radius = 50, Shadow = 10 }, RightMark(220, 220), Pic(t.Picture, 0, 0, 175)).Calls(part.ClickItem, i))];
        part.tutorialTarget = part.itemsList[0];
        part.listenHenry = Group("who listens", -195, -80, 350, 540, new Shape { Color = Color.White.Fade(.45f), Radius = 60 }, RightMark(350, 540),
            Fox("rests", Pose.Stand, false, Badge("👂")), Later(Fox("turned left", Pose.Think, false, Badge("👂"), Pic("🎵", -120, 150, 90))), Later(Fox("turned right", Pose.Think, true, Badge("👂"), Pic("🎵", 120, 150, 90)))).Calls(part.ClickHenry, 0);
        part.talkAnimator = new Animator { Motions = [Only("Talk Normal", "rests"), Only("Talk Left", "turned left"), Only("Talk Right", "turned right")] };
        part.talkHenry = Group("who talks", 195, -80, 350, 540, new Shape { Color = Color.White.Fade(.45f), Radius = 60 }, RightMark(350, 540),
            Fox("rests", Pose.Wave, false), Later(Fox("turned left", Pose.Point, false, Pic("💬", -115, 150, 110))), Later(Fox("turned right", Pose.Point, true, Pic("💬", 115, 150, 110))), part.talkAnimator, Badge("💬")).Calls(part.ClickHenry, 1);
        return Scene(part, [new Backdrop(Place.Park), .. part.itemsList, part.listenHenry, part.talkHenry, part.wrongSign = WrongSign(170), part.cursorObj = Later(Finger())]);

        static Motion Only(string name, string child) => new() { Name = name, Tracks = [.. new[] { "rests", "turned left", "turned right" }.Select(c => Track.Of(c, Moves.Shown, (0, c == child ? 1 : 0)))] };
        static Node Badge(Sprite sign) => Pill("badge", 0, 265, 110, 110, Color.White, Pic(sign, 0, 0, 84));
        static Node Fox(string name, Pose pose, bool isRight, params IEnumerable<Node> with)
        {
            var fox = Friend("fox", 0, pose, .72f, -250);
            fox.Get<Actor>()!.FacesRight = isRight;
            return Group(name, 0, 0, 350, 560, [fox, .. with]);
        }
    }

    public Node V7()
    {
        var part = new C1_L16_V7();
        (string Line, Sprite One, Sprite Other)[] pairs =
        [
            ("I hear two bells. Find them!", "🔔", "🛎️"), ("I hear two drums. Find them!", "🥁", "🪘"), ("Ring, ring! Find two phones.", "☎️", "📱"),
            ("Tick, tock! Find two clocks.", "⏰", "🕰️"), ("Tweet, tweet! Find two birds.", "🐦", "🦜"), ("Woof, woof! Find two dogs.", "🐶", "🐩"),
        ];
        int[] places = [0, 7, 9, 4, 2, 10, 6, 1, 5, 8, 11, 3];
        part.problems = [.. pairs.Select(p => Ask(p.Line))];
        part.itemsList = [.. pairs.SelectMany(p => new[] { p.One, p.Other }).Select((thing, i) => Group($"thing {i}", -725 + places[i] % 6 * 290, places[i] < 6 ? 240 : -200, 250, 270,
            new Shape { Color = Color.Clear }, RightMark(225, 235), Pic(thing, 0, 0, 225)).Calls(part.ClickItem, i))];
        return Scene(part, [new Backdrop(Place.Meadow), .. LongTable(-900, 900, 132), .. part.itemsList, part.wrongSign_1 = WrongSign(170), part.wrongSign_2 = WrongSign(170)]);
    }

    public Node V8()
    {
        var part = new C1_L16_V8();
        (string Line, Sprite Card, string Right, Node Picture)[] questions =
        [
            ("Ding, ding! Where is the bell?", "🔔", "Yes! It's a bell.", Shadow("🔔")),
            ("Fox listens. What does he listen with?", "👂", "Yes! I listen with my ears.", Friend("fox", 0, Pose.Think, .8f, -240)),
            ("Drip, drop! Where is the rain?", "🌧️", "Yes! I hear the rain.", Shadow("🌧️")),
            ("Boom, boom! Where is the drum?", "🥁", "Yes! It's a drum.", Shadow("🥁")),
            ("Pip talks. What does she talk with?", "👄", "Yes! I talk with my mouth.", Group("pip", 0, 0, 0, 0, Friend("pip", -30, Pose.Point, .85f, -240), Pic("💬", 130, 170, 140))),
            ("Tick, tock! Where is the clock?", "⏰", "Yes! It's a clock.", Shadow("⏰")),
            ("Tweet, tweet! Where is the bird?", "🐦", "Yes! It's a bird.", Shadow("🐦")),
            ("Ring, ring! Where is the phone?", "☎️", "Yes! It's a phone.", Shadow("☎️")),
            ("Moo! Where is the cow?", "🐮", "Yes! It's a cow.", Shadow("🐮")),
            ("Grr! Fox is hungry. Where is the bread?", "🍞", "Yes! Now Fox can sleep.", Friend("fox", 0, Pose.Sit, .85f, -240)),
        ];
        part.cards = [.. questions.Select(q => new Card { _rightdescription = q.Right, _rightaudio = Spoken(q.Right) })];
        var scene = part.Table([.. questions.Select(q => (q.Line, Pic(q.Card, 0, 0, 175)))]);
        // The picture stands beside the cards, which are a little closer together than usual.
        foreach (var (i, card) in part.itemsList.Index()) (card.Position, card.Zoom) = (new(-215 + i * 7 % 10 % 5 * 250, i * 7 % 10 < 5 ? 190 : -120), .86f);
        part.descImg = Panel("picture", -650, 50, 500, 620, Color.White, questions.Select(q => Later(Group("", 0, 0, 500, 620, q.Picture))));
        scene.Add(part.descImg);
        return On(Place.Hills, scene);

        static Node Shadow(Sprite thing) => Group("shadow", 0, 0, 420, 420, ShadowOf(thing, 360));
    }
}
