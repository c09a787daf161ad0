using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>The orchestra plays "The Storm". Panda has one note, at the very end, and sleeps through it.</summary>
public sealed class C10_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The orchestra", "🎻");

    public override Place[] Places =>
    [
        Place.Theatre,
        Place.SchoolYard,
        Place.Theatre,
        Place.Party,
        Place.LivingRoom,
        Place.Playground,
        Place.Bus,
        Place.Street,
        Place.Station,
    ];

    public override string[] Hosts => ["owl", "mei", "owl", "owl", "owl", "pip", "mei", "mei", "rabbit"];

    public override Word[] Words =>
    [
        new("orchestra", Orchestra),
        new("clarinet", Clarinet),
        new("saxophone", Saxophone),
        new("trombone", Trombone),
        new("cymbals", Cymbals),
        new("pretty well", "👍"),
        new("a little", "🤏"),
    ];

    public override Phrase[] Phrases => ["Can you play the cello?", "Yes, pretty well.", "Yes, a little.", "No, I can't."];

    public override Phrase[] Tale => ["The cymbals have one big moment in the concert, and their player is asleep.", "Bear sneezes at just the right time."];

    const string Violin = "🎻",
    Cello = "cello",
    Flute = "silver flute",
    Piccolo = "piccolo",
    Clarinet = "clarinet",
    Saxophone = "🎷",
    Trumpet = "🎺",
    Trombone = "trombone",
        Drums = "🥁", Cymbals = "cymbals", Orchestra = "orchestra", Well = "👍", Little = "🤏";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Flute, () =>
        [
            Group("tilted", 0, 0, 600, 60,
            [
                Pill("pipe", 0, 0, 700, 92, "#8FA0C2", Pill("shine", 0, 24, 660, 16, "#F4F8FF")),
                Pill("mouthpiece", -250, 6, 130, 112, "#6F80A6", Pill("hole", 0, 8, 56, 40, "#2F3A57")),
                .. SideBySide(6, 78).Select(x => Pill("key", x + 90, 4, 64, 64, "#EDF2FB", Pill("", 0, 0, 34, 34, "#6F80A6"))),
            ]).Turned(42),
        ]);
        Sprite.Paint(Orchestra, () =>
        [
            Flat("stage", 0, -190, 600, 210, "#B8743F", 40),
            Pic(Doing("fox", Pose.Hold, Saxophone), -210, 90, 250),
            Pic(Doing("rabbit", Pose.Hold, Piccolo), 0, 120, 250),
            Pic(Doing("bear", Pose.Drum), 210, 90, 250),
            Pic(Doing("mei", Pose.PlayTheViolin), -190, -100, 290),
            Pic(Doing("jun", Pose.Hold, Cello), 190, -100, 290),
            Pic(Doing("owl", Pose.Cheer), 0, -150, 270),
        ]);
    }

    /// <summary>Somebody with what he plays. A cello stands on the floor, and so do drums.</summary>
    static Node Player(string who, float x, string plays, float size = 1, float y = Ground, bool isHidden = false) => plays switch
    {
        Violin => Friend(who, x, Pose.PlayTheViolin, size, y),
        Cello when isHidden => Friend(who, x, Pose.Stand, size, y).With(Pic(Cello, 0, -40 * size, 460 * size)),
        Cello => Friend(who, x, Pose.Stand, size, y).With(Pic(Cello, 40 * size, -120 * size, 390 * size)),
        Drums => Friend(who, x, Pose.Drum, size, y).With(Pic(Drums, 0, -150 * size, 260 * size)),
        _ => Friend(who, x, Pose.Hold, size, y, plays),
    };

    static Node Bowl(float x) => Pic("💐", x, -220, 330);

    public Node V1() => ToldStories.InOnePicture(new C10_L14_V1(), Place.Theatre, [],
        ([("owl happy", "Good evening! Our orchestra will play \"The Storm\".")], ViewOf(0, 0, 1),
            [Friend("owl", 0, Pose.Bow, 1.25f), Player("mei", -600, Violin, .9f), Player("fox", 600, Saxophone, .9f)]),
        ([("jun proud", "My cello is bigger than I am."), ("rabbit happy", "My piccolo is smaller than my ear.")], ViewOf(-150, -60, 1.25f),
            [
                Friend("jun", -480, Pose.Point, 1.1f).FacingRight(),
                Pic(Cello, -140, -60, 640),
                Friend("rabbit", 420, Pose.Hold, 1.3f, holds: Piccolo),
            ]),
        ([("zarir laughs", "Don't sit in front of my trombone!")], ViewOf(120, -60, 1.35f),
            [
                Friend("zarir", -420, Pose.Hold, 1.25f),
                Pic(Trombone, -170, -40, 520).Bobs(60),
                Friend("fox", 360, Pose.Jump, 1.1f).Feels(Feeling.Surprised),
                Pic("🎩", 360, 250, 200).Moves(640, 420, .8f, .6f).Turns(200, .8f, 1).Moves(780, -280, 1.4f, .6f),
            ]),
        ([("owl", "Panda has the cymbals. He only plays once, at the end.")], ViewOf(420, -40, 1.5f),
            [Friend("owl", -420, Pose.Mouth, 1.2f), Friend("panda", 360, Pose.Hold, 1.35f, holds: Cymbals)]),
        ([("panda tired", "One hour … without … one note …")], ViewOf(460, -60, 1.9f),
            [
                Clock(9, 0, -560, 200, 330),
                Friend("panda", 160, Pose.Hold, 1.35f, holds: Cymbals).Turns(9, 1.2f, 1.5f),
                Pic("💤", 560, 300, 190).Comes(2),
            ]),
        ([("bear content", "I've brought flowers for Owl.")],
            ViewOf(0, -200, 1.6f),
            [Friend("bear", -40, Pose.Hold, 1.35f, holds: "💐"), Pic("🪑", 560, -190, 330), Pic("🪑", -640, -190, 330)]),
        ([("mei effort", "The storm is coming!")], ViewOf(-200, 0, 1.3f),
            [
                Player("mei", -460, Violin, 1.3f),
                Player("bear", 480, Drums, 1.2f),
                Pic("⛈️", 20, 300, 330).Comes(.4f),
                Pic("🎶", -160, 240, 160).Moves(120, 80, .3f, 1),
                Pic("🎵", 240, 120, 140).Moves(-40, 260, .6f, 1),
            ]),
        ([("owl worried", "And now … the cymbals! Panda? Panda!")], ViewOf(300, -60, 1.4f),
            [Friend("owl", -420, Pose.Shout, 1.25f), Friend("panda", 380, Pose.Sleep, 1.2f), Pic(Cymbals, 380, -250, 260), Pic("💤", 640, 180, 200)]),
        ([("bear sneezes", "A … a … ACHOO!")], ViewOf(0, -60, 1.5f),
            [
                Friend("bear", -420, Pose.Sneeze, 1.35f),
                Pic("🌸", -180, -60, 120).Moves(900, 300, .8f, .8f),
                Pic(Cymbals, 160, 60, 300).Moves(420, 160, .8f, .6f).Grows(1.5f, .8f, .6f),
                Pic("💥", 430, 170, 620).Comes(1.5f),
            ]),
        ([("fox happy", "Bravo! What a storm!")], ViewOf(0, 0, 1),
            [
                Friend("fox", 0, Pose.Clap, 1.25f),
                Friend("mouse", -360, Pose.Cheer, 1.5f),
                Friend("pip", 340, Pose.Clap, 1.2f),
                Friend("grandma", -700, Pose.Clap, 1),
                Friend("dad", 700, Pose.Clap, 1),
            ]),
        ([("panda surprised", "Is it over? Did I play well?")],
            ViewOf(420, -60, 1.5f),
            [Friend("panda", 0, Pose.WakeUp, 1.2f), Pic(Cymbals, 480, -250, 280)]),
        ([("owl laughs", "Yes, pretty well. And fast asleep!")],
            ViewOf(0, 0, 1),
            [Friend("owl", -280, Pose.Laugh, 1.3f), Friend("panda", 320, Pose.Shoulders, 1.25f).Feels(Feeling.Shy), Bowl(-660)]));

    static Node Open(params IEnumerable<Node> with) => Page(Place.SchoolYard, with);

    public Node V2() => By(new C10_L14_V2(), () => Story(
        ([("mei", "The violin and the cello have strings. We pull a bow across them.")],
            Open(Player("mei", -420, Violin, 1.25f), Player("jun", 380, Cello, 1.2f), Pic("🧳", 0, -260, 260))),
        ([("rabbit happy", "Piccolo, flute and clarinet love air. We blow them.")],
            Open(
                Player("rabbit", -560, Piccolo, 1.2f),
                Player("grandma", -20, Flute, 1.15f),
                Player("mouse", 500, Clarinet, 1.6f),
                Pic("💨", 760, 180, 170))),
        ([("fox proud", "The saxophone is gold, but it's a cousin of the clarinet.")],
            Open(Friend("fox", -480, Pose.Point, 1.2f), Pic(Saxophone, 60, 0, 560), Pic(Clarinet, 560, 0, 480))),
        ([("zarir happy", "Trumpet and trombone are loud. Sorry, neighbours!")],
            Open(Player("zarir", -300, Trombone, 1.25f), Player("pip", 160, Trumpet, 1.2f), Friend("owl", 660, Pose.Ears, 1.1f))),
        ([("bear effort", "Drums and cymbals need strong arms and good sleep.")],
            Open(Player("bear", -380, Drums, 1.25f), Friend("panda", 380, Pose.Sleep, 1.15f), Pic(Cymbals, 700, -260, 230), Pic("💤", 640, 160, 190))),
        ([("owl", "Together we're an orchestra. Alone we're just a noise.")],
            Open(
                Player("pip", -680, Trumpet, .85f, -240),
                Player("fox", -240, Saxophone, .85f, -240),
                Player("rabbit", 240, Flute, .85f, -240),
                Player("bear", 680, Drums, .8f, -240),
                Player("mei", -460, Violin, .95f, -370),
                Friend("owl", 0, Pose.Cheer, .95f, -370),
                Player("jun", 460, Cello, .9f, -370)))));

    public Node V3()
    {
        (string Name, string Who, string Plays, float X, float Y, float Size)[] seats =
        [
            ("flute", "grandma", Flute, -700, -190, .72f),
            ("piccolo", "rabbit", Piccolo, -420, -190, .78f),
            ("clarinet", "mouse", Clarinet, -150, -190, 1),
            ("saxophone", "fox", Saxophone, 130, -190, .78f),
            ("trumpet", "pip", Trumpet, 420, -190, .8f),
            ("drums", "bear", Drums, 710, -190, .74f),
            ("violin", "mei", Violin, -600, -380, .9f),
            ("cello", "jun", Cello, -280, -380, .85f),
            ("trombone", "zarir", Trombone, 330, -380, .9f),
            ("cymbals", "panda", Cymbals, 670, -380, .85f),
        ];
        (string Who, string Line)[] lines =
        [
            ("owl", "Please come onto the stage, two by two!"),
            ("owl", "The violin is small and sings high."),
            ("owl", "The cello is its big brother and sings low."),
            ("owl happy", "High and low: together they're beautiful."),
            ("owl", "The flute is long and silver."),
            ("owl", "The piccolo is its baby."),
            ("owl laughs", "The baby is the louder one. Babies are like that!"),
            ("owl", "The clarinet is black and speaks softly."),
            ("owl", "The saxophone has a neck like a swan."),
            ("owl happy", "Soft and jazzy: now my feet are dancing."),
            ("owl", "The trumpet wakes everybody up."),
            ("owl", "The trombone is longer, and its arm moves."),
            ("owl surprised", "Everybody in the first row, duck!"),
            ("owl", "The drums are the orchestra's heart."),
            ("owl", "The cymbals say one word: CRASH!"),
            ("owl happy", "Thank you! Now we only need Panda."),
        ];
        var part = new C10_L14_V3 { frames = [.. lines.Select(l => new FrameModel { contentList = [l.Line], clipList = [Spoken(l.Line, l.Who)] })] };
        return On(Place.Theatre, Scene(part,
            new Node("BG")
            {
                With =
                {
                    // Each comes in from its own side.
                    seats.Select(s => Later(s.Name, AsOne(s.Who == "panda"
                        ? Pic(Cymbals, s.X, -220, 260, new Springy())
                        : Player(s.Who, s.X + Math.Sign(s.X) * 700, s.Plays, s.Size, s.Y).Moves(s.X, s.Y, 0, 1.6f)))),
                    Friend("owl", 20, Pose.Cheer, .8f, -385),
                },
            }.Fill()));
    }

    public Node V4()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("violin", Violin, "A bow, and no breath."),
            ("flute", Flute, "Blow over the hole, not into it."),
            ("cello", Cello, "Hug it and play."),
            ("clarinet", PictureOf("clarinet"), "Its mouthpiece tickles."),
            ("trumpet", Trumpet, "Red cheeks are normal."),
            ("drums", Drums, "Two sticks are enough."),
            ("saxophone", PictureOf("saxophone"), "Take a deep breath!"),
            ("cymbals", PictureOf("cymbals"), "Put your hands over your ears!"),
            ("trombone", PictureOf("trombone"), "Blow, and push your arm."),
        ];
        string[] still = ["violin", "cello", "drums", "cymbals"];
        const string first = "Some instruments need air, and some don't. Find them!";
        var answers = StageFor([.. things.Select(t => (t.Name, t.Picture))], Staging.SnowGlobes);
        var part = new C10_L14_V4
        {
            firstText = first,
            _firstAudio = Spoken(first),
            problems = [Ask("Find four that you don't blow.", "still"), Ask("Now find five that you blow.", "blown")],
            cards = [.. things.Select(t => new Card
            {
                _identifier = still.Contains(t.Name) ? "still" : "blown",
                _sprite = t.Picture,
                _rightdescription = t.Line,
                _rightaudio = Spoken(t.Line),
            })],
            cardTransList = answers.Cards,
            _selectGroup = Later(Group("instruments", 0, 0, 0, 0, answers.Cards.Prepend(answers.Scenery))),
        };
        // What is found plays in its globe.
        foreach (var card in answers.Cards)
            card["right"].Add(new ComesAlive
            {
                Does = card["face"].Add(Later(AsOne(
                Pic("🎵", -50, 40, 60).Moves(-70, 90, 0, 1),
                Pic("🎶", 50, 40, 70).Moves(70, 90, .3f, 1))))
            });
        return On(Place.Party, Scene(part,
            Host(),
            part._selectGroup,
            Group("picture", 60, 470, 0, 0,
                SideBySide(9, 84).Select(x => Pill("place", x, 0, 72, 72, Color.White, Later("filled", Pic("🎵", 0, 0, 60)))))));
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Line, string Sound)[] things =
        [
            ("cello", Cello, "It stands on the floor between Jun's knees.", "tune@bass:C3 G3 E3 C3"),
            ("piccolo", Piccolo, "It's so small that Rabbit lost it in her pocket.", "tune@flute:C7 D7 E7 G7"),
            ("cymbals", PictureOf("cymbals"), "Two plates, but nobody eats from them!", "fx:roll"),
            ("trombone", PictureOf("trombone"), "Its slide goes out and in, out and in.", "tune@tuba:G3 F3 E3 D3"),
            ("saxophone", PictureOf("saxophone"), "It's gold and looks like a big letter J.", "tune@accordion:G4 A4 C5 A4"),
            ("clarinet", PictureOf("clarinet"), "It's black, and it plays softly.", "tune@flute:E4 G4 F4 D4"),
            ("violin", Violin, "Mei holds it under her chin.", "tune@accordion:E5 G5 F5 E5"),
            ("trumpet", Trumpet, "It's loud, and it gets everybody out of bed.", "tune@tuba:C5 C5 G5 G5"),
            ("flute", Flute, "", ""),
            ("drums", Drums, "", ""),
        ];
        string[] instruction = ["Listen carefully.", "Tap the right one, and it will play for you."];
        // Whoever owns an instrument comes and plays it.
        (string Name, string Who, float X, float Y, float Size)[] seats =
        [
            ("cello", "jun", -340, -345, .78f),
            ("piccolo", "rabbit", 350, -20, .68f),
            ("cymbals", "panda", 800, -345, .7f),
            ("trombone", "zarir", -50, -345, .8f),
            ("saxophone", "fox", 240, -345, .8f),
            ("clarinet", "mouse", 70, -20, .9f),
            ("violin", "mei", 520, -345, .82f),
            ("trumpet", "pip", -180, -20, .72f),
            ("flute", "grandma", -420, -20, .6f),
            ("drums", "bear", 640, -20, .62f),
        ];
        Node[] cards = [.. seats.Zip(things, (seat, thing) =>
        {
            var (x, y) = (seat.X, seat.Y + 130);
            return Spot(seat.Name,
                x, y, 250, 280,
                Pic(thing.Picture, x, y, 215),
                Player(seat.Who, x, thing.Picture.Name, seat.Size, seat.Y)).With(Later("right1",
                AsOne(
                    Pic("🎵", -70, 60, 90).Moves(-110, 230, 0, 1.2f).Turns(20, 0, 1),
                    Pic("🎶", 70, 60, 100).Moves(110, 250, .3f, 1.3f).Turns(-20, .3f, 1))));
        })];
        var part = new C10_L14_V5
        {
            instructionTexts = instruction,
            instructionAudios = Spoken(instruction),
            cards = [.. things.Select(t => new Card
            {
                _identifier = t.Name,
                _sprite = t.Picture,
                _rightdescription = "",
                _rightaudio = t.Sound == "" ? null : t.Sound,
            })],
            cardTransList = cards,
            problems = [.. things.Where(t => t.Line != "").Select(t => Ask(t.Line, t.Name))],
        };
        return On(Place.LivingRoom, Scene(part,
        [
            Scenic.Box(150, -105, 1560, 190, 30, "#D9A56E", "#B97C48"),
            Host(Pose.Listen),
            // Who sits further back is hidden by the others.
            .. cards.OrderByDescending(c => c.Position.Y),
        ])).Bare();
    }

    public Node V6()
    {
        (string Verb, string What, string Question, Sprite Picture, string Well, string Little, string No)[] asked =
        [
            ("play", "the cello", "Can you … the cello?", Cello,
                "Wow! Owl needs you in her orchestra.", "A little is how everybody begins.", "No problem. Neither can Bear."),
            ("swim", "without a ring", "Can you … without a ring?", "🏊", "Then jump in, little fish!",
                "Stay near the edge with me.", "We'll learn it together. Blub!"),
            ("ride", "a bike", "Can you … a bike to school?", "🚲", "Race you to the corner!",
                "I'll hold the seat for you.", "Then we'll walk and sing."),
            ("cook", "an egg", "Can you … an egg?", "🍳", "One for me, please!", "Grandpa will hold the pan.", "Good. We'll have bread and cheese."),
            ("draw", "a cat", "Can you … a cat?", "🖍️",
                "Meow! It nearly jumped off the paper.", "A cat with five legs is faster.", "Start with two ears. The rest is easy."),
        ];
        string[] verbs = ["cook", "draw", "play", "ride", "swim"];
        (string Name, Sprite Sign)[] answers = [(C10_L14_V6.Pretty, Well), (C10_L14_V6.Little, Little), (C10_L14_V6.No, "✋")];
        var part = new C10_L14_V6
        {
            problems = [.. asked.Select(a => Ask(a.Question, a.Verb))],
            sprite = [.. asked.Select((a, i) => i == 0 ? Shown(a.Picture) : Later(Shown(a.Picture)))],
            pretty_string = [.. asked.Select(a => a.Well)],
            pretty_clip = Spoken(asked.Select(a => a.Well)),
            little_string = [.. asked.Select(a => a.Little)],
            little_clip = Spoken(asked.Select(a => a.Little)),
            no_content = [.. asked.Select(a => a.No)],
            no_clip = Spoken(asked.Select(a => a.No)),
            cards = [.. verbs.Concat(answers.Select(a => a.Name)).Select(name => new Card { _identifier = name })],
        };
        var words = SentenceScenes.Cards(verbs, -235);
        var letters = OneSize([.. answers.Select(a => a.Name)], 260, 62);
        Node[] own = [.. answers.Zip(SideBySide(3, 440), (a, x) =>
        {
            var card = WordCard(a.Name, 410, 150, 215 + x, -235);
            card["face"].Add(Pic(a.Sign, -140, 0, 110));
            (card["face"]["text"].Position, card["face"]["text"].Size) = (new(55, 0), new(-130, -18));
            card["face"]["text"].Get<Label>()!.FontSize = letters;
            return card;
        })];
        part.cardTransList = [.. words, .. own];
        return On(Place.Playground, Scene(part,
        [
            Host(),
            .. part.sprite,
            Panel("paper", 215, -80, 1430, 110, "#FFFDF5"),
            Group("txt", 215, -80, 0, 0, asked.Select((a, i) =>
            {
                var line = Gapped($"I can [{a.Verb}] {a.What} [{C10_L14_V6.Pretty}].", 54, 260, 1400).At(0, 0);
                foreach (var gap in line.Children.Where(c => c.Name == "gap")) gap.Add(Text("", 42, 0, 0,
                    250,
                    color: Color.Green.Darker(.3f),
                    weight: 800));
                return i == 0 ? line : Later(line);
            })),
            Group("verbs", 0, 0, 0, 0, words),
            Later(Group("answers", 0, 0, 0, 0, own)),
        ]));

        static Node Shown(Sprite picture) => Panel("picture", 215, 190, 460, 400, Color.White, new Springy(), Pic(picture, 0, 0, 330));
    }

    public Node V7()
    {
        (string Who, string Plays, string Line, float Size)[] players =
        [
            ("mei", Violin, "I'm Mei, and my violin is called Lily.", .72f),
            ("jun", Cello, "I'm Jun. Can you see me behind the cello?", .72f),
            ("zarir", Trombone, "I'm Zarir, and my trombone has the longest arm.", .72f),
            ("rabbit", Piccolo, "I'm Rabbit. My piccolo can call every dog in town.", .78f),
            ("fox", Saxophone, "I'm Fox. I play the saxophone pretty well, says Mum.", .72f),
            ("mouse", Clarinet, "I'm Mouse. I live in the clarinet case.", .95f),
            ("pip", Trumpet, "I'm Pip, and I'm the trumpet's alarm clock.", .78f),
            ("bear", Drums, "I'm Bear. Boom!", .7f),
            ("panda", Cymbals, "I'm … zzz … cymbals.", .72f),
        ];
        (string Who, string Line)[][] talk =
        [
            [("zarir", "Rabbit, can you play the trombone?"), ("rabbit", "No, I can't. My arms are too short.")],
            [("rabbit", "Can you play the piccolo?"), ("zarir proud", "Yes, a little. Watch!")],
            [("zarir scared", "Help! How do I stop them?"), ("rabbit laughs", "Play your trombone. They hate it!")],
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
        // Five sit behind, and four in front.
        return On(Place.Bus, Scene(part,
            Group("BG", 0, 0, World.Width, World.Height, players.Select((p, i) =>
            {
                var (x, y) = i < 5 ? ((i - 2) * 350f, -150f) : ((i - 6.5f) * 400, -385f);
                return Group($"seat {i + 1}", x, y, 0, 0,
                    Later("light", Pill("", 0, 170, 330, 420, "#FFE27AB0", new PopUp())),
                    Player(p.Who, x < 0 ? -1 : 1, p.Plays, p.Size * (i < 5 ? 1 : 1.05f), 0, isHidden: true));
            })),
            // They can hear a piccolo from far away.
            Later("guests", AsOne(
                Pic("🐕", 1150, -245, 240).Moves(330, -245, 9, 1.4f),
                Pic("🐩", 1250, -245, 230).Moves(590, -245, 9.2f, 1.4f),
                Pic("🐶", 1350, -245, 190).Moves(820, -245, 9.4f, 1.4f)))));
    }

    public Node V8() => YesNoScenes.Of(new C10_L14_V8(), Place.Street, [],
        ("A cello is smaller than a violin.", false, "Then Jun could put it in his bag!", "Right. It needs its own seat on the bus.",
            Page(Place.Theatre, Pic(Violin, -460, -160, 360), Pic(Cello, 320, 20, 1000))),
        ("You blow a clarinet.", true, "Right, and your fingers do the rest.", "Try it without air. Nothing happens!",
            Page(Place.Theatre, Friend("mouse", -300, Pose.Hold, 2, holds: Clarinet), Pic("💨", 220, 60, 330), Pic("🎵", 560, 200, 230))),
        ("Cymbals are made for eating soup.", false, "Your soup would go CRASH!", "Right. Soup plates are quieter.",
            Page(Place.Restaurant, Pic(Cymbals, -360, -60, 620), Pic("soup", 420, -100, 600))),
        ("A trombone has a part that moves.", true, "Right. Mind your hat!", "Ask Fox's hat. It knows better.",
            Page(Place.Theatre, Pic(Trombone, -160, 0, 900), Pic("shape arrow #FF9F4A", 520, 260, 260))),
        ("Panda played with his eyes open.", false, "Listen! He's still snoring.", "Right. Bear's sneeze did all the work.",
            Page(Place.Theatre, Friend("panda", -100, Pose.Sleep, 1.6f), Pic(Cymbals, 480, -200, 380), Pic("💤", 420, 280, 280))),
        ("An orchestra needs lots of players.", true, "Right, and one who's awake.", "One friend can't hold ten instruments!",
            Page(Place.Theatre,
                Player("mei", -640, Violin),
                Player("fox", -220, Saxophone),
                Player("pip", 220, Trumpet),
                Player("bear", 640, Drums))));

    /// <summary>Sentences to read alone: nothing is heard before they are whole, and their gaps light up.</summary>
    internal static Node ReadAlone(C10_L14_V9 part, Place place, Grows grows, params IReadOnlyList<(string Sentence, Node Page)> asked)
    {
        var scene = SentenceScenes.Gaps(part, place, asked);
        foreach (var question in part.problems) question._questionAudio = null;
        foreach (var line in scene["txt"].Children)
            line["gap"].Add(Later("light", Pill("", 0, 0, line["gap"].Width, line["gap"].Height, Color.Yellow)), 0);
        return WithCounter(scene, part, grows);
    }

    public Node V9() => ReadAlone(new C10_L14_V9(), Place.Station, Grows.Cake,
        ("Eighty players make a big [orchestra].", Page(Place.Theatre, Pic(Orchestra, 0, 0, 1050))),
        ("Jun sits and holds his [cello] between his knees.", Page(Place.Theatre, Player("jun", 0, Cello, 1.6f))),
        ("The smallest flute is the [piccolo].", Page(Place.Theatre, Pic(Flute, -300, 0, 860), Pic(Piccolo, 560, -120, 380))),
        ("CRASH! Those were the [cymbals].", Page(Place.Theatre, Pic("💥", 0, 40, 1000), Pic(Cymbals, 0, 0, 640))),
        ("The slide of my [trombone] is stuck in the door.",
            Page(Place.Station, Pic("🚪", 420, -20, 820), Pic(Trombone, 0, 0, 620), Friend("zarir", -560, Pose.Pull, 1.5f).AtIt())),
        ("It's long and black, and it speaks softly: a [clarinet].", Page(Place.Theatre, Pic(Clarinet, 0, 0, 980))),
        ("It's gold and bent like a swan's neck: a [saxophone].", Page(Place.Theatre, Pic("🦢", -460, -100, 620), Pic(Saxophone, 380, 0, 860))),
        ("I practise every day, so I play [pretty] well.", Page(Place.Theatre, Player("mei", -260, Violin, 1.6f), Pic(Well, 480, 40, 480))),
        ("I know three notes, so I can play a [little].",
            Page(Place.Theatre, Player("pip", -260, Trumpet, 1.6f), Pic("🎵", 320, 240, 230), Pic("🎵", 560, 120, 230), Pic("🎵", 800, 240, 230))),
        ("No, I [can't] play. My nose is too cold!", Page(Place.Snow, Friend("rabbit", -200, Pose.Nose, 1.8f), Pic(Flute, 460, -100, 560))));
}
