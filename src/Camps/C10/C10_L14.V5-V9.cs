using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Ten players, one after the other and all together.
public sealed partial class C10_L14
{
    static Node During(int from, int to, params IEnumerable<IPiece?> with) => Group("during", 0, 0, 0, 0, [new WithLines { From = from, To = to }, .. with]);

    /// <summary>An instrument that lies or stands there. The piccolo is thin and bright, so a dark cushion is behind it.</summary>
    static Node Waits(string plays, float x, float foot, float size = 1)
    {
        if (plays == Piccolo)
            return AsOne(
                Oval(x - 200 * size, foot + 60 * size, 44 * size, 44 * size, "#FFDC6E", "#D9A02F"),
                Oval(x + 200 * size, foot + 60 * size, 44 * size, 44 * size, "#FFDC6E", "#D9A02F"),
                Box(x, foot + 60 * size, 390 * size, 120 * size, 50 * size, "#3B8794", "#1B4A56"),
                Pic("tiny flute", x, foot + 66 * size, 270 * size));
        if (plays == Flute)
            return AsOne(
                SideBySide(2, 240 * size).Select(side => Box(x + side, foot + 45 * size, 40 * size, 90 * size, 12 * size, "#B8743F", "#7E4722"))
                    .Append(Pic(Flute, x, foot + 110 * size, 400 * size).Turned(-42)));
        if (plays == Violin)
            return AsOne(
                Pic(Lies(Dyed(Violin, "#C9783A")), x - 30 * size, foot + 190 * size, 400 * size).Turned(90),
                Pic(Bow, x + 40 * size, foot + 190 * size, 380 * size));
        var (look, large) = plays switch
        {
            Cello => ((Sprite)plays, 640f),
            Drums or Cymbals or Saxophone => (plays, 400),
            _ => (Lies(plays), 430),
        };
        return Pic(look, x, foot + (large / 2 - (plays is Cymbals or Saxophone ? 35 : 0)) * size, large * size).Floating();
    }

    // Somebody misses his instrument, and gets it back from the bench.
    public Node V5()
    {
        (string Plays, string Line, string Sound, string Who, Pose Misses, float Size, Backdrop Place, Color Bench, string Calls)[] asked =
        [
            (Cello, "It stands on the floor between Jun's knees.", "tune@bass:C3 G3 E3 C3", "jun", Pose.Stand, 1.25f, new(Place.Garden, Mood.Evening), "#E58A7B", "🦋"),
            (Piccolo, "It's so small that Rabbit lost it in her pocket.", "tune@flute:C7 D7 E7 G7", "rabbit", Pose.Knees, 1.25f, new(Place.Forest), "#9A6A3C", "🐦"),
            (Cymbals, "Two plates, but nobody eats from them!", "fx:roll", "panda", Pose.Shrug, 1.25f, new(Place.Kitchen), "#F2D08A", "⚡"),
            (Trombone, "Its slide goes out and in, out and in.", "tune@tuba:G3 F3 E3 D3", "zarir", Pose.Beg, 1.1f, new(Place.Street, Mood.Evening), "#8FA7C4", "🎩"),
            (Saxophone, "It's gold and looks like a big letter J.", "tune@accordion:G4 A4 C5 A4", "fox", Pose.Think, 1.25f, new(Place.Street, Mood.Night), "#5C6FB0", "🌙"),
            (Clarinet, "It's black, and it plays softly.", "tune@flute:E4 G4 F4 D4", "mouse", Pose.Hush, 1.7f, new(Place.Library, Mood.Night), "#A2693F", "💤"),
            (Violin, "Mei holds it under her chin.", "tune@accordion:E5 G5 F5 E5", "mei", Pose.Mouth, 1.25f, new(Place.Theatre), "#C9503F", "🌹"),
            (Trumpet, "It has three buttons, and it gets everybody out of bed.", "tune@tuba:C5 C5 G5 G5", "pip", Pose.Shout, 1.5f, new(Place.Bedroom), "#B58AD9", "☀️"),
        ];
        string[] instruction = ["Who has lost something? Listen carefully.", "Tap the right one, and you'll hear it."], plays = [.. asked.Select(a => a.Plays), Flute, Drums];
        const float middle = -160, foot = Ground - middle;
        Node[] playing = [.. asked.Select(a => Later(Group("plays", 0, 0, 0, 0,
            a.Plays == Cymbals ? Clashes(a.Who, a.Size) : Player(a.Who, 0, a.Plays, a.Size),
            Pic("🎵", -330, 200, 190).Moves(-520, 330, 0, 1.2f).Turns(20, 0, 1),
            Pic(a.Calls, 330, 200, 250).Moves(520, 330, .2f, 1.2f))))];
        // Nobody waits for the last one once more, so it doesn't come back.
        Node[] cards = [.. plays.Select((thing, i) => Spot(thing, 0, 0, 360, 420, Waits(thing, 0, thing is Cello or Drums ? foot : foot + 150, .84f), AsOne(), stays: thing == asked[^1].Plays)
            .With(Later("right1", AsOne(i < playing.Length ? new Brings { what = playing[i] } : null))))];
        // Two wait on each side.
        Vector2[] places = [.. new[] { -755, -385, 385, 755 }.Select(x => new Vector2(x, middle))];
        foreach (var (card, place) in cards.Zip(places)) card.Position = place;
        foreach (var card in cards[4..]) card.Hide();
        var part = new C10_L14_V5
        {
            instructionTexts = instruction,
            instructionAudios = Spoken(instruction),
            cards = [.. plays.Select((thing, i) => new Card { _identifier = thing, _sprite = thing, _rightdescription = "", _rightaudio = i < asked.Length ? asked[i].Sound : null })],
            cardTransList = cards,
            problems = [.. asked.Select(a => Ask(a.Line, a.Plays))],
        };
        return On(Place.LivingRoom, Scene(part,
        [
            WithEachQuestion(asked.Zip(playing, (a, then) =>
            {
                var misses = Friend(a.Who, 0, a.Misses, a.Size, Ground + 30).Feels(Feeling.Sad);
                then.Add(new Instead { of = misses });
                return AsOne(Landscape(a.Place, 1.2f, 0, 60), misses, Bench(a.Bench), then);
            })),
            Group("few", 0, 0, 0, 0, new FewAtOnce { cards = cards, places = places, beside = ["3,6,9", "5,7,8", "4,6,9", "2,4,7", "2,3,7", "1,6,8", "0,5,8", "2,3,6"] }),
            .. cards,
        ])).Bare();

        // A plate in each hand.
        static Node Clashes(string who, float size) => AsOne(
            Pic("💥", 0, 270, 760),
            Friend(who, 0, Pose.Shrug, size, holds: "empty hands").Feels(Feeling.Proud),
            AsOne(new[] { -215, 215 }.SelectMany(x => new[] { 220, 196, 150, 70 }.Select((wide, ring) =>
                Oval(x * size, Ground + 410 * size, wide * .8f * size, wide * size, ring % 2 == 0 ? "#FFD04F" : "#FFEBA0", ring % 2 == 0 ? "#C98A22" : "#EDB23C")))));
    }

    public Node V6()
    {
        (string Verb, string What, string Question, Node Page, string Well, string Little, string No)[] asked =
        [
            ("play", "the cello", "Can you … the cello?", Page(Place.Theatre, Either(AsOne(Player("jun", -280, Cello, 1.2f), Friend("🐈", 420, Pose.Sit, 1.5f)),
                [Player("jun", -280, Cello, 1.2f), Friend("🐈", 420, Pose.Jump, 1.5f), Pic("🎶", 640, 260, 260)],
                [Friend("bear", -460, Pose.Shrug, 1.2f), Pic(Cello, 0, -70, 560), Friend("🐈", 420, Pose.Sit, 1.5f)])),
                "Wow! Owl needs you in her orchestra.", "That's how everybody starts.", "No problem. Neither can Bear."),
            ("swim", "without a rubber ring", "Can you … without a rubber ring?", Page(Place.Beach, Either(AsOne(Pic("🛟", -560, -200, 380), Friend("panda", 100, Pose.Swim, 1.45f, -300)),
                [Pic("🛟", -560, -200, 380), Friend("panda", 100, Pose.Swim, 1.45f, -300).Moves(330, -260, .1f, 1.5f), Friend("🐟", -160, Pose.Jump, 1.3f)],
                [Friend("panda", -280, Pose.Hold, 1.25f, holds: "🛟"), Friend("🐟", 330, Pose.Wave, 1.3f)])),
                "Then jump in, little fish!", "Stay near the beach with me.", "We'll learn it together. Splash!"),
            ("ride", "a bike", "Can you … a bike to school?", Page(Place.SchoolYard, Either(AsOne(Friend("mouse", -260, Pose.RideABike, 1.7f), Friend("snail", 480, size: 1.4f)),
                [Friend("mouse", -260, Pose.RideABike, 1.7f).Moves(260, Ground, .1f, 1.5f), Friend("snail", -560, size: 1.4f), Pic("💨", -160, -200, 260)],
                [Friend("mouse", -560, Pose.Push, 1.7f).AtIt().FacingRight(), Pic("🚲", -110, -140, 500), Friend("snail", 440, size: 1.4f), Pic("🎶", 330, 260, 230)])),
                "Race you to the corner!", "Then go slowly. Snail is coming, too.", "Then we'll walk and sing."),
            ("cook", "an egg", "Can you … an egg?", Page(Place.Kitchen, Either(AsOne(Friend("bear", -280, Pose.Cook, 1.2f), Friend("🐔", 460, Pose.Wave, 1.2f)),
                [Friend("bear", -280, Pose.Hold, 1.2f, holds: "🍳"), Friend("🐔", 460, Pose.Head, 1.2f).Feels(Feeling.Surprised)],
                [Friend("bear", -420, Pose.Hold, 1.2f, holds: "🧀"), Pic("🍞", 60, -190, 380), Friend("🐔", 460, Pose.Cheer, 1.2f)])),
                "<by=bear>One for me, please!", "<by=bear>Then I'll hold the pan for you.", "Never mind. We'll have bread and cheese."),
            ("draw", "a cat", "Can you … a cat?", Page(Place.Room, Either(AsOne(Friend("fox", -330, Pose.Draw, 1.2f), Friend("🐱", 460, Pose.Promise, 1.2f)),
                [Friend("fox", -400, Pose.Cheer, 1.2f), Friend("🐱", 460, Pose.Laugh, 1.2f), Friend("🐈", 60, Pose.Jump, 1.2f)],
                [Friend("fox", -330, Pose.Shrug, 1.2f), Friend("🐱", 330, Pose.Ears, 1.3f)])),
                "Meow! It nearly jumped off the paper.", "It's a bit wobbly, but it can jump!", "Start with two ears. The rest is easy."),
        ];
        string[] verbs = ["cook", "draw", "play", "ride", "swim"];
        (string Name, Sprite Sign)[] answers = [(C10_L14_V6.Pretty, Well), (C10_L14_V6.Little, Little), (C10_L14_V6.No, "✋")];
        // What is chosen lies beside the picture.
        var book = SentenceBook.Subtitled;
        var part = new C10_L14_V6
        {
            problems = [.. asked.Select(a => Ask(a.Question, a.Verb))],
            sprite = [.. asked.Select((a, i) => i == 0 ? book.Picture(a.Page) : Later(book.Picture(a.Page)))],
            pretty_string = [.. asked.Select(a => a.Well)],
            pretty_clip = Spoken(asked.Select(a => a.Well)),
            little_string = [.. asked.Select(a => a.Little)],
            little_clip = Spoken(asked.Select(a => a.Little)),
            no_content = [.. asked.Select(a => a.No)],
            no_clip = Spoken(asked.Select(a => a.No)),
            cards = [.. verbs.Concat(answers.Select(a => a.Name)).Select(name => new Card { _identifier = name })],
        };
        var words = book.Cards(verbs, 5);
        var (places, height) = book.Words(4);
        Node[] own = [.. answers.Zip(places, (a, place) =>
        {
            var card = WordCard(a.Name, 360, height, place.X, place.Y);
            card["face"].Add(Pic(a.Sign, -125, 0, 92));
            (card["face"]["text"].Position, card["face"]["text"].Size) = (new(45, 0), new(-110, -18));
            card["face"]["text"].Get<Label>()!.FontSize = 46;
            return card;
        })];
        part.cardTransList = [.. words, .. own];
        return On(Place.Playground, Scene(part,
        [
            Named("seen", AsOne(part.sprite)),
            book.Paper(),
            Group("txt", 0, book.Line, 0, 0, asked.Select((a, i) =>
            {
                var line = Gapped($"I can [{a.Verb}] {a.What} [{C10_L14_V6.Pretty}].", 62, 330, 1800).At(0, 0);
                foreach (var gap in line.Children.Where(c => c.Name == "gap")) gap.Add(Text("", 54, 0, 0, 320, color: Color.Green.Darker(.3f), weight: 800));
                line.Add(Later("not", Text($"No, I can't {a.Verb} {a.What}.", 62, 0, 0, 1700, weight: 800)), 0);
                return i == 0 ? line : Later(line);
            })),
            Group("verbs", 0, 0, 0, 0, words),
            Later(Group("answers", 0, 0, 0, 0, own)),
        ]));

        static Node Either(Node before, Node[] can, Node[] cannot) =>
            AsOne(Until(before, can), Later(Group("cannot", 0, 0, 0, 0, [new WithoutIt(), new Instead { of = before }, .. cannot])));
    }

    // On the way home everybody tells where they practise.
    public Node V7()
    {
        (string Who, string Plays, string Line, Node Page)[] players =
        [
            ("mei", Violin, "I'm Mei, and my violin is called Lily.", View(Place.Bedroom, 1.3f, 0, 60, Player("mei", -160, Violin, 1.35f, -430), Pic("🎀", 160, 60, 170), Friend("🐈", 560, Pose.Sleep, 1.4f, -430))),
            ("jun", Cello, "I'm Jun. Can you see me behind the cello?", Page(Place.Garden, Friend("jun", 0, Pose.Cheer, 1.15f), Pic(Cello, 20, -80, 860))),
            ("zarir", Trombone, "I'm Zarir, and my trombone has the longest arm.", AsOne(
                During(0, 8, View(Place.Street, 1.2f, 0, 60, Player("zarir", -420, Trombone, 1.25f), Friend("bear", 560, Pose.Head, 1.05f).Feels(Feeling.Surprised))),
                During(9, 9, View(Place.Street, Mood.Evening, 1.3f, 0, 60, Friend("zarir", -420, Pose.Hold, 1.45f, NearFeet), Pic(Trombone, -400, -130, 460), Player("rabbit", 420, Piccolo, 1.35f, NearFeet))),
                During(10, 10, View(Place.Street, Mood.Evening, 1.3f, 300, 60, Player("zarir", -330, Trombone, 1.65f, NearFeet), Friend("rabbit", 560, Pose.Ears, 1.2f, NearFeet))),
                During(11, 11, View(Place.Street, Mood.Evening, 1.3f, -300, 60, Player("zarir", -620, Trombone, 1.3f, NearFeet), Friend("🐕", 480, Pose.Sit, 1.3f, NearFeet), Friend("white dog", 790, Pose.Cheer, 1, NearFeet))))),
            ("rabbit", Piccolo, "I'm Rabbit. My piccolo can call every dog in town.", AsOne(
                During(0, 8, View(Place.Park, 1.2f, 0, 60, Player("rabbit", -420, Piccolo, 1.25f), Friend("🐕", 460, Pose.Sit, 1.2f), Friend("🐕", 800, Pose.Cheer, 1))),
                During(9, 9, View(Place.Street, Mood.Evening, 1.3f, -200, 60, Friend("rabbit", -520, Pose.PlayTheTrumpet, 1.4f, NearFeet, "empty hands"), Pic(Trombone, 0, 70, 860).Turned(18).Floating())),
                During(10, 10, View(Place.Street, Mood.Evening, 1.3f, 0, 60, Friend("zarir", -420, Pose.Promise, 1.35f, NearFeet), Friend("rabbit", 380, Pose.Hold, 1.45f, NearFeet), Pic(Trombone, 360, -150, 460).Floating())),
                During(11, 11, View(Place.Street, Mood.Evening, 1.3f, 200, 60, Player("zarir", -620, Trombone, 1.2f, NearFeet), Friend("rabbit", 620, Pose.Laugh, 1.4f, NearFeet))))),
            ("fox", Saxophone, "I'm Fox. I play the saxophone pretty well, says Mum.", View(Place.Street, Mood.Night, 1.3f, 0, 60, Player("fox", -100, Saxophone, 1.35f, -430), Pic("🌙", 560, 330, 230))),
            ("mouse", Clarinet, "I'm Mouse. I live in the clarinet case.", View(Place.Room, 1.6f, 0, 60, 
                // The lid is open, and there's a clarinet in it.
                Box(0, 130, 1260, 420, 60, "#5B3A52", "#3F2739"), Box(0, 130, 1160, 330, 40, "#D9445A", "#A92A42"), Pic(Clarinet, 250, 150, 400).Turned(-45),
                Friend("mouse", 0, Pose.Sleep, 1.5f, -230).Meant(), Box(0, -330, 1260, 240, 60, "#5B3A52", "#3F2739"), Box(-330, -230, 90, 80, 14, "#FFD35C", "#D9A02F"), Box(330, -230, 90, 80, 14, "#FFD35C", "#D9A02F"))),
            ("pip", Trumpet, "I'm Pip, and my trumpet is everybody's alarm clock.", Page(Place.Bedroom, Player("pip", -420, Trumpet, 1.4f), Friend("panda", 420, Pose.SleepInBed, 1.1f)).Bare(Furnishing.Bed)),
            ("bear", Drums, "I'm Bear. Boom! Oops, that was Mum's plate.", View(Place.Kitchen, 1.4f, 0, 60, Player("bear", -60, Drums, 1.3f, -430).Trembles(), Pic("broken-plate", 560, -260, 300), Pic("💥", 480, 200, 330).Comes(.6f))),
            ("panda", Cymbals, "I'm … zzz … cymbals.", View(Place.Meadow, Mood.Evening, 1.3f, 0, 60, Dozes(-60, 1.3f, -430), Pic(Cymbals, -60, -190, 300), Pic("💤", 330, 280, 230))),
        ];
        (string Who, string Line)[][] talk =
        [
            [("zarir", "Rabbit, can you play the trombone?"), ("rabbit", "No, I can't. My arms are too short.")],
            [("rabbit", "And you? Can you play it?"), ("zarir proud", "Yes, a little. Watch!")],
            [("zarir scared", "Help! Why are all the dogs here?"), ("rabbit laughs", "They think you're a very big dog!")],
        ];
        (string Who, string Line)[][] all = [.. players.Select(p => new[] { (p.Who == "panda" ? "panda asleep" : p.Who, p.Line) }), .. talk];
        var part = new C10_L14_V7
        {
            frames = [.. all.Select(lines => new FrameModel
            {
                contentList = [.. lines.Select(l => l.Line)],
                clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))],
            })],
        };
        var scene = On(Place.Bus, Scene(part,
            // Whoever speaks is seen alone.
            new Node("BG") { With = { players.Select((p, i) => new Node($"seat {i + 1}") { With = { Later("light", p.Page) } }.Fill()) } }.Fill(),
            // They can hear a trombone from far away, and ride home with the players.
            Later("guests", During(11, int.MaxValue, Friend("🐕", -150, Pose.Sit, 1, NearFeet), Friend("white dog", 160, Pose.Cheer, 1, NearFeet)))));
        return scene.Lying(AsOne(players.Where(p => p.Who is "zarir" or "pip" or "bear" or "mei").Zip([-760, -470, 450, 770], (p, x) => Player(p.Who, x, p.Plays, .95f))));
    }

    public Node V8() => YesOrNo(new C10_L14_V8(), Place.Street, [],
        ("A cello is smaller than a violin.", false, "Then Jun could put it in his bag!", "Right. It needs its own seat on the bus.",
            Page(Place.Bus, Friend("mei", -560, Pose.Hold, 1.15f, holds: Violin), Pic(Cello, 260, 0, 960), Then(Friend("jun", -100, Pose.Hug, 1.15f), Pic("🎫", 260, 160, 230)))),
        ("You blow a clarinet.", true, "Right, and your fingers do the rest.", "Try it without air. Nothing happens!",
            Page(Place.Desert, Player("mouse", -400, Clarinet, 1.9f), Pic("🧺", 360, -190, 400), Then(Pic("🎵", 0, 260, 230), Friend("🐍", 360, Pose.Cheer, 1.2f, -60).Meant()))),
        ("A trombone has a part that moves.", true, "Right. Mind your hat!", "Ask Fox's hat. It knows better.",
            Page(Place.Street, Player("zarir", -420, Trombone, 1.45f), Until(Friend("fox", 520, Pose.Stand, 1.25f, wears: "🎩"), Friend("fox", 520, Pose.Head, 1.25f).Feels(Feeling.Surprised), Pic("🎩", 520, 330, 260).Moves(800, 430, .1f, .6f).Turns(90, .1f, .6f)))),
        ("Cymbals are made for eating soup.", false, "Your soup would go CRASH!", "Right. Soup plates are quieter.",
            Page(Place.Restaurant, Until(AsOne(Friend("fox", -420, Pose.Hold, 1.35f, holds: Cymbals).Feels(Feeling.Hungry), Pic("soup", 320, -120, 600)), Friend("fox", -420, Pose.Head, 1.35f), Pic("💥", 320, 60, 560), Pic("soup", 320, -120, 600).Turned(25)))),
        ("Panda played with his eyes open.", false, "Listen! He's still snoring.", "Right. Bear's sneeze did all the work.",
            Page(Place.Theatre, Until(AsOne(Dozes(-200, 1.35f), Pic(Cymbals, -200, -110, 300), Pic("💤", 130, 300, 240)),
                Pic("💥", -300, 60, 1050), Dozes(-300, 1.35f), Pic(Cymbals, -300, -110, 480), Friend("bear", 400, Pose.Sneeze, 1.3f)))),
        ("An orchestra needs lots of players.", true, "Right, and they should all be awake!", "One friend can't hold ten instruments!",
            Page(Place.Park, Until(
                AsOne(Friend("fox", 0, Pose.Shoulders, 1.3f).Feels(Feeling.Worried), Pic(Violin, -420, -190, 300), Pic(Trumpet, 370, -200, 280), Pic(Drums, 650, -190, 300), Pic(Saxophone, -760, -170, 330)),
                Player("mei", -660, Violin, 1.15f),
                Player("fox", -220, Saxophone, 1.15f),
                Player("pip", 220, Trumpet, 1.3f),
                Player("bear", 680, Drums, 1.1f)))));

    // Each of them misses something. What the child finds is handed over.
    public Node V9() => NamedThere(new C10_L14_V9(), Place.Station,
        // At last everybody is awake.
        Page(Place.Theatre,
            Player("mei", -720, Violin, 1), Player("fox", -370, Saxophone, .95f), Friend("panda", 0, Pose.Hold, 1.15f, holds: Cymbals).Feels(Feeling.Proud), Player("bear", 390, Drums, .9f), Player("pip", 740, Trumpet, 1.1f)),
        ("Lots of players make a big [orchestra].", Orchestra, Page(Place.Theatre, Mood.Evening,
            Until(Friend("owl", -380, Pose.Shrug, 1.4f).Feels(Feeling.Sad),
                Riser(30),
                Player("rabbit", -800, Piccolo, .8f, 30), Player("fox", -440, Saxophone, .8f, 30), Player("bear", -60, Drums, .72f, 30), Player("pip", 330, Trumpet, .9f, 30), Player("mouse", 740, Clarinet, 1, 30),
                Player("mei", -720, Violin, .8f), Friend("owl", -340, Pose.Cheer, .8f), Player("jun", 0, Cello, .75f)))),
        ("Jun is holding his [cello] between his knees.", Cello, Page(Place.Garden, Pic("🪑", -400, -170, 420),
            Until(Friend("jun", -400, Pose.Sit, 1.25f).Feels(Feeling.Sad), AsOne(Friend("jun", -400, Pose.Sit, 1.25f), Pic(CelloAlone, -330, -100, 620).Turned(-12).Floating(), Pic(Bow, -440, -110, 440).Turned(80).Floating()), Friend("🐈", -20, Pose.Dance, 1.2f), Pic("🎶", -760, 330, 230).Comes(.3f)))),
        ("The smallest flute is the [piccolo].", Piccolo, Page(Place.LivingRoom, Player("grandma", -450, Flute, 1.2f),
            Until(Friend("rabbit", -40, Pose.Shrug, 1.1f), Player("rabbit", -40, Piccolo, 1.1f), Pic("🎶", 230, 330, 230).Comes(.2f)))),
        ("CRASH! Those were the [cymbals].", Cymbals, Page(Place.Theatre,
            Until(AsOne(Pic("💥", -380, 200, 560), Friend("owl", -640, Pose.Ears, 1.2f), Friend("bear", -120, Pose.Ears, 1.1f)), Pic("💥", -380, 40, 1000), Friend("panda", -380, Pose.Hold, 1.5f, holds: Cymbals).Feels(Feeling.Surprised)))),
        ("<by=zarir>The slide of my [trombone] is stuck in the door.", Trombone,
            Page(Place.Station, Pic("🚪", -90, -50, 740), Friend("zarir", -610, Pose.Pull, 1.1f).AtIt(), Then(Pic(Trombone, -300, -50, 430), Friend("mouse", -290, Pose.Cheer, .8f, 120).Floating().Bobs(0, 60, .2f)))),
        ("It's long and black, and it speaks softly: a [clarinet].", Clarinet, Page(Place.Bedroom, Mood.Night,
            Until(AsOne(Friend("mouse", -480, Pose.Shrug, 1.7f), Friend("🐈", -70, Pose.Sit, 1.2f).Feels(Feeling.Angry)), Player("mouse", -480, Clarinet, 1.7f), Friend("🐈", -70, Pose.Sleep, 1.1f), Pic("💤", 0, 160, 260).Comes(.1f)))),
        ("It's gold and bent like a swan's neck: a [saxophone].", Saxophone, Page(Place.River,
            Until(AsOne(Friend("🦢", -570, Pose.Stand, 1.2f), Friend("fox", -100, Pose.Shrug, 1.3f)), Friend("🦢", -570, Pose.Dance, 1.2f), Player("fox", -100, Saxophone, 1.3f), Pic("🎶", -360, 380, 230).Comes(.1f)))),
        ("<by=mei>I practise every day, so I play [pretty] well.", Well, Page(Place.Room, Player("mei", -400, Violin, 1.5f),
            Then(SideBySide(4, 230).Select((x, i) => Pic("🌹", x - 400, 640, 200).Moves(x - 400, -330 + i % 2 * 60, i * .12f, .7f)).ToArray()))),
        ("<by=pip>I know three notes, so I can play the trumpet a [little].", Little, Page(Place.Park, Player("pip", -560, Trumpet, 1.6f), Pic("🎵", -160, 330, 190), Pic("🎵", 60, 390, 190), Pic("🎵", 280, 330, 190), Then(Friend("owl", -110, Pose.Clap, 1)))),
        ("No, I [can't] play. My nose is too cold!", "✋", Page(Place.Snow,
            Until(Friend("rabbit", -420, Pose.Nose, 1.35f), Friend("rabbit", -560, Pose.Eat, 1.35f, holds: "🍲").Feels(Feeling.Yummy), Friend("🐧", -130, Pose.Cheer, 1)))));

    /// <summary>What the sentences name stands there with its name.</summary>
    static Node NamedThere(C10_L14_V9 part, Place place, Node end, params IReadOnlyList<(string Sentence, string Thing, Node Page)> asked)
    {
        const float foot = -285;
        var (seen, lines) = SentenceBook.Whole.Written([.. asked.Select(a => (a.Sentence, a.Page))]);
        string[] words = [.. asked.Select(a => SentenceScenes.Found(a.Sentence))];
        Node[] things = [.. asked.Zip(words, (a, word) => Playing(word, 0, -200, 310, 380,
            AsOne(a.Thing is Orchestra or Well or Little or "✋" ? Pic(a.Thing, 0, foot + 150, 310) : Waits(a.Thing, 0, foot, a.Thing == Cello ? .62f : .74f), Plate(word)), Plate(word)))];
        part.obj = seen;
        part.cardTransList = things;
        part.cards = [.. asked.Zip(words, (a, word) => new Card { _identifier = word, _description = word, _rightdescription = "", _rightaudio = Spoken(SentenceScenes.Whole(a.Sentence)) })];
        part.problems = [.. words.Select(word => Ask("", word))];
        foreach (var thing in things) thing.Zoom = .78f;
        // Instruments lie beside instruments, and the other words beside each other.
        string[] beside = ["1,4,6", "3,4,6", "4,5,6", "1,2,5", "1,5,6", "2,4,6", "3,4,5", "2,8,9", "6,7,9", "5,7,8"];
        Vector2[] places = [.. SideBySide(4, 245).Select(x => new Vector2(x + 470, -215))];
        return WithCounter(On(place, Scene(part, [new Approach { Enough = 0 }, .. seen, Group("few", 0, 0, 0, 0, new FewAtOnce { cards = things, places = places, beside = beside }), Group("txt", 0, 0, 0, 0, lines), .. things])).ReadAlone(), part, end);

        static Node Plate(string word) => AsOne(Box(0, -335, 306, 96, 26, "#FFF6DC", "#F3D898"), Text(word, 54, 0, -335, 290, weight: 800));
    }

    /// <summary>As long as the stage, for all that would lie on the ground.</summary>
    static Node Bench(Color color) => AsOne(
        SideBySide(4, 465).Select(x => Box(x, Ground + 50, 60, 130, 12, color.Darker(.35f), color.Darker(.5f))).Append(Plank(0, Ground + 118, 1980, 66, color)));
}

/// <summary>A boat that goes further out with everyone who blows, once four sit in it.</summary>
public sealed class BlownAlong : Component
{
    float way;

    protected override void OnFrame()
    {
        way += (Math.Max(0, Node.Above<C10_L14_V4>()!.pro_count - 4) - way) * .03f;
        (Node.Position, Node.Scale) = (new(way * 90, 115 + way * 13), new(1 - way * .09f));
    }
}
