namespace Kestova.Camps;

/// <summary>The orchestra plays "The Storm". Panda has one note, at the very end, and sleeps through it.</summary>
public sealed partial class C10_L14 : Lesson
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
        new("pretty well", Well),
        new("a little", Little),
    ];

    public override Phrase[] Phrases => ["Can you play the cello?", "Yes, pretty well.", "Yes, a little.", ("No, I can't.", "doing/fox/Shrug")];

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
        Sprite.Paint("long flute", () => [Pill("pipe", 0, 0, 598, 46, "#8FA0C2", Pill("shine", 0, 12, 560, 8, "#F4F8FF")), .. SideBySide(7, 52).Select(x => Pill("key", x - 90, 0, 34, 34, "#EDF2FB"))]);
        Sprite.Paint("tiny flute", () => [Pill("pipe", 0, 0, 590, 84, "#8FA0C2", Pill("shine", 0, 22, 540, 16, "#F4F8FF")), .. SideBySide(5, 80).Select(x => Pill("key", x + 60, 0, 48, 48, "#EDF2FB"))]);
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

    /// <summary>The cello has its bow beside it. Whoever plays has it in his hand.</summary>
    const string CelloAlone = "cello without its bow", Bow = "bow of a cello";

    [ModuleInitializer]
    internal static void PaintWhatIsHeld()
    {
        Sprite.Paint(CelloAlone, 512, canvas => Drawn.Part(canvas, Cello, "M 0 0 H 300 V 120 L 368 340 L 390 512 H 0 Z"));
        Sprite.Paint(Bow, 512, canvas => Drawn.Part(canvas, Cello, "M 300 0 V 120 L 368 340 L 390 512 H 512 V 0 Z"));
    }

    static Node Cellist(string who, float x, float size, float y)
    {
        var plays = Friend(who, x, Pose.Hug, size, y);
        var looksRight = plays.Get<Actor>()!.FacesRight;
        Node There(string thing, float aside, float large, float turned) => looksRight
            ? Pic(thing, x - aside * size, y + 190 * size, large * size).Mirrored().Turned(-turned).Floating()
            : Pic(thing, x + aside * size, y + 190 * size, large * size).Turned(turned).Floating();
        return AsOne(plays, There(CelloAlone, 75, 560, -14), There(Bow, -60, 400, 80));
    }

    // As long as his arm and more.
    static Node Trombonist(string who, float x, float size, float y)
    {
        var plays = Friend(who, x, Pose.PlayTheTrumpet, size, y, "empty hands");
        var trombone = Pic(Trombone, 0, 0, 400 * size);
        var side = plays.Get<Actor>()!.FacesRight ? 1 : -1;
        return AsOne(plays, (side > 0 ? trombone : trombone.Mirrored()).At(x + side * 215 * size, y + (MouthOf(who) + 30) * size).Turned(side * 18));
    }

    /// <summary>Where somebody's mouth is above his feet.</summary>
    static float MouthOf(string who) => who switch { "mouse" => 248, "pip" => 265, "rabbit" => 323, "zarir" => 352, _ => 367 };

    /// <summary>Somebody who plays. A cello stands on the floor, and so do drums; what is blown reaches up to the mouth.</summary>
    static Node Player(string who, float x, string plays, float size = 1, float y = Ground)
    {
        var mouth = y + MouthOf(who) * size;
        return plays switch
        {
            Violin => Friend(who, x, Pose.PlayTheViolin, size, y),
            Cello => Cellist(who, x, size, y),
            Drums => Friend(who, x, Pose.Drum, size, y),
            Trumpet => Friend(who, x, Pose.PlayTheTrumpet, size, y),
            Flute => AsOne(Friend(who, x, Pose.Mouth, size, y), Pic("long flute", x - 130 * size, mouth, 430 * size)),
            Piccolo => AsOne(Friend(who, x, Pose.Mouth, size, y), Pic("tiny flute", x, mouth, 170 * size)),
            Clarinet => AsOne(Friend(who, x, Pose.Hold, size, y), Pic(Clarinet, x - 92 * size, mouth - 100 * size, 270 * size).Floating()),
            Saxophone => AsOne(Friend(who, x, Pose.Carry, size, y, "empty hands"), Pic(Saxophone, x - 100 * size, mouth - 150 * size, 330 * size).Floating()),
            Trombone => Trombonist(who, x, size, y),
            _ => Friend(who, x, Pose.Hold, size, y, plays),
        };
    }

    /// <summary>Panda, who waits for his one note.</summary>
    static Node Dozes(float x, float size, float y = Ground) => AsOne(Pic("armchair", x, y + 235 * size, 620 * size), Friend("panda", x, Pose.Sit, size, y).Feels(Feeling.Asleep));

    /// <summary>The second row stands there.</summary>
    static Node Riser(float top) => Box(0, (top - 230) / 2, 1940, top + 230, 24, "#B8743F", "#7E4722");

    static Node Bowl(float x) => Pic("💐", x, -220, 330);

    public Node V1() => ToldStories.InOnePicture(new C10_L14_V1(), Place.Theatre, [Page(Place.Theatre, Mood.Evening, Spotlight(-430), Spotlight(430))],
        ([("owl happy", "Good evening! Our orchestra will play \"The Storm\".")], ViewOf(0, 0, 1),
            [Friend("owl", 0, Pose.Bow, 1.25f), Player("mei", -600, Violin, .9f), Player("fox", 600, Saxophone, .9f)]),
        ([("jun proud", "My cello is bigger than I am."), ("rabbit happy", "My piccolo is smaller than my ear.")], ViewOf(-150, -60, 1.25f),
            [
                Pic(CelloAlone, -100, 60, 900),
                Friend("jun", -400, Pose.Hug, 1.05f).Feels(Feeling.Proud),
                Player("rabbit", 480, Piccolo, 1.2f),
            ]),
        ([("zarir laughs", "Don't sit in front of my trombone!")], ViewOf(120, -60, 1.35f),
            [
                Player("zarir", -420, Trombone, 1.2f),
                Pic("scenery/stool", 360, -235, 300), Friend("fox", 360, Pose.Sit, 1.1f).Feels(Feeling.Surprised),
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
            [Friend("owl", -420, Pose.Shout, 1.25f), Dozes(360, 1.2f), Pic(Cymbals, 360, -130, 260), Pic("💤", 640, 300, 200)]),
        ([("bear sneezes", "A … a … ACHOO!")], ViewOf(0, -60, 1.5f),
            [
                Friend("bear", -420, Pose.Sneeze, 1.35f),
                Pic("🌸", -180, -60, 120).Moves(900, 300, .8f, .8f),
                Pic("💥", 400, 60, 1000).Comes(1.4f),
                Dozes(400, 1.2f),
                Pic(Cymbals, 400, -130, 260).Grows(1.7f, 1.2f, .2f),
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

    // Each family upsets another place.
    public Node V2() => By(new C10_L14_V2(), () => Story(
        ([("mei", "The violin and the cello have strings. We pull a bow across them.")],
            Page(Place.Bedroom, Player("mei", -620, Violin, 1.25f), Player("jun", -60, Cello, 1.15f), Friend("panda", 560, Pose.SleepInBed, 1).Feels(Feeling.Angry)).Bare(Furnishing.Bed)),
        ([("rabbit happy", "The piccolo, the flute and the clarinet love air. We blow them.")],
            Page(Place.Meadow,
                Player("rabbit", -600, Piccolo, 1.15f),
                Player("grandma", -20, Flute, 1.1f),
                Player("mouse", 600, Clarinet, 1.5f),
                Pic("👒", 0, 330, 230).Moves(-420, 400, .4f, .9f).Turns(160, .4f, .9f),
                Pic("🍃", 330, 60, 130).Moves(-900, 300, .2f, 2),
                Pic("🍃", 700, 260, 130).Moves(-700, 60, .6f, 2))),
        ([("fox proud", "The saxophone is gold, but it's a cousin of the clarinet.")],
            Page(Place.Street, Mood.Night, Player("fox", -330, Saxophone, 1.25f), Player("mouse", 420, Clarinet, 1.7f), Pic("🌙", 0, 330, 230))),
        ([("zarir happy", "The trumpet and the trombone are loud. Sorry, neighbours!")],
            Page(Place.Library, Player("zarir", -620, Trombone, 1.15f), Player("pip", 140, Trumpet, 1.25f), Friend("owl", 660, Pose.Ears, 1.15f), Pic("📚", 420, 380, 230).Moves(420, -260, .5f, .6f).Turns(70, .5f, .6f))),
        ([("bear effort", "Drums and cymbals need strong arms and good sleep.")],
            Page(Place.Kitchen, Player("bear", -400, Drums, 1.3f).Trembles(), Pic("broken-plate", 0, -290, 260).Comes(.5f), Dozes(480, 1.1f), Pic(Cymbals, 480, -140, 240), Pic("💤", 740, 260, 210))),
        ([("owl", "Together we're an orchestra. Alone we're just a noise.")],
            Page(Place.Theatre,
                Box(0, -170, 1900, 160, 30, "#B8743F", "#94572B"),
                Player("pip", -700, Trumpet, .85f, -90),
                Player("fox", -240, Saxophone, .82f, -90),
                Player("rabbit", 250, Flute, .82f, -90),
                Player("bear", 720, Drums, .72f, -90),
                Player("mei", -480, Violin, .95f, -390),
                Friend("owl", 0, Pose.Cheer, .95f, -400),
                Player("jun", 430, Cello, .9f, -390)))));

    // They practise "The Storm" outside, two by two, and with each pair the real one comes nearer.
    public Node V3()
    {
        (string Who, string Line)[] lines =
        [
            ("owl", "Let's practise \"The Storm\", two by two!"),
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
            ("owl", "The drums are the thunder. Boom!"),
            ("owl", "The cymbals are the lightning. CRASH!"),
            ("owl surprised", "What a storm! And Panda is still asleep."),
        ];
        var part = new C10_L14_V3 { frames = [.. lines.Select(l => new FrameModel { contentList = [l.Line], clipList = [Spoken(l.Line, l.Who)] })] };
        // Whatever has come flies up to the others, and stays there.
        var came = new[] { ("violin", Violin), ("cello", Cello), ("flute", Flute), ("piccolo", Piccolo), ("clarinet", Clarinet), ("saxophone", Saxophone), ("trumpet", Trumpet), ("trombone", Trombone), ("drums", Drums), ("cymbals", Cymbals) }
            .Index().ToDictionary(i => i.Item.Item1, i => Later(Pic(i.Item.Item2, 0, 300, 340).Moves(i.Index * 130 - 480, 486, 1, .8f).Grows(.28f, 1, .8f)));
        return Scene(part, new Node("BG")
        {
            With =
            {
                View(Place.Park, Mood.Evening, 1.3f, 0, 60, Player("jun", 760, Cello, .95f, -330), Player("mei", 360, Violin, .95f, -330), Friend("owl", -330, Pose.Cheer, 1.5f, Feet)),

                Comes("violin", 1, 3, View(Place.Hills, Mood.Evening, 1.4f, 200, 60, Friend("🐦", -190, Pose.Fly, .6f, 60).Meant()),
                    During(1, 1, Player("mei", 240, Violin, 1.5f, Feet)), During(2, 3, Player("mei", -560, Violin, 1.4f, Feet))),
                Comes("cello", 2, 3, Player("jun", 180, Cello, 1.4f, Feet)),
                During(3, 3, Friend("owl", 700, Pose.Promise, 1.15f, Feet)),

                Comes("flute", 4, 6, View(Place.Meadow, Mood.Evening, 1.5f, -300, 60, During(4, 4, Player("grandma", 200, Flute, 1.3f, Feet)), During(5, 6, Player("grandma", 480, Flute, 1.25f, Feet)), Blown(600, 260, .1f), Blown(900, 40, .6f))),
                Comes("piccolo", 5, 6, Player("rabbit", -220, Piccolo, 1.2f, Feet)),
                During(6, 6, Friend("owl", -650, Pose.Ears, 1.2f, Feet), Pic("🎶", -440, 330, 230), Pic("🎵", 0, 360, 190)),

                Comes("clarinet", 7, 9, View(Place.River, Mood.Night, 1.3f, 0, 60, Player("mouse", -480, Clarinet, 1.9f, Feet)), During(7, 7, Friend("owl", 440, Pose.Hush, 1.4f, Feet))),
                Comes("saxophone", 8, 9, During(8, 8, Friend("🦢", 640, Pose.Stand, 1.5f, Feet)), Player("fox", 120, Saxophone, 1.35f, Feet)),
                During(9, 9, Friend("owl", 660, Pose.Dance, 1.25f, Feet)),

                Comes("trumpet", 10, 12, View(Place.Farm, Mood.Rain, 1.4f, -200, 60, Player("pip", 640, Trumpet, 1.6f, Feet)), During(10, 10, Friend("🐓", 0, Pose.Ears, 1.3f, Feet).Feels(Feeling.Surprised), Friend("🐷", -560, Pose.WakeUp, 1.3f, Feet).Feels(Feeling.Surprised))),
                Comes("trombone", 11, 12, Player("zarir", -560, Trombone, 1.4f, Feet)),
                During(12, 12, Friend("owl", -110, Pose.Kneel, .8f, Feet).Feels(Feeling.Scared), Friend("🦆", 240, Pose.Stand, .8f, Feet)),

                Comes("drums", 13, int.MaxValue, View(Place.Mountains, Mood.Night | Mood.Rain, 1.3f, 0, 60, Player("bear", -420, Drums, 1.25f, Feet).Trembles(), Dozes(460, 1.25f, Feet), Pic(Cymbals, 460, -190, 280))),
                Comes("cymbals", 14, int.MaxValue, Pic("⚡", 60, 260, 460), Pic("💥", 460, -190, 560), Pic(Cymbals, 460, -190, 420)),
                During(15, int.MaxValue, Friend("owl", 20, Pose.Shout, 1.1f, Feet)),
                Box(105, 486, 1330, 100, 36, "#FFF6DC"), SideBySide(5, 17).Select(y => Flat("line", 105, 486 + y, 1270, 4, "#D9CBB0", 0)),
                came.Values,
            },
        }.Fill());

        Node Comes(string name, int from, int to, params IEnumerable<IPiece?> with) => Later(name, AsOne(During(from, to, with), new Brings { what = came[name] }));

        static Node Blown(float x, float y, float at) => Pic("🍃", x, y, 130).Moves(x - 1900, y + 160, at, 2);
    }

    // There's no wind. Some players sit in the boat, and the others blow it along from the jetty.
    public Node V4()
    {
        const float step = 268;
        // Five wait at a time. In the place of one that has gone aboard the next one comes.
        (string Name, string Plays, string Who, int Place, string Next, string Line)[] things =
        [
            ("violin", Violin, "mei", -2, "saxophone", "A bow, and no breath."),
            ("cello", Cello, "jun", 2, "cymbals", "Hug it and play."),
            ("drums", Drums, "bear", 0, "clarinet", "Two sticks are enough."),
            ("cymbals", Cymbals, "panda", 2, "trombone", "Put your hands over your ears!"),
            ("trumpet", Trumpet, "pip", -1, "", "Red cheeks are normal."),
            ("flute", Flute, "grandma", 1, "", "Blow over the hole, not into it."),
            ("saxophone", Saxophone, "fox", -2, "", "Take a deep breath!"),
            ("clarinet", Clarinet, "mouse", 0, "", "Its mouthpiece tickles."),
            ("trombone", Trombone, "zarir", 2, "", "Blow, and push the slide."),
        ];
        const string first = "No wind! Some instruments need air, and some don't.";
        Node[] crew = [.. things.Take(4).Select((t, seat) => Later(Player(t.Who, seat * 190 - 420, t.Plays, .64f, -170).Meant()))];
        // Who is aboard already isn't blown, either, and can be taken for it.
        Node[] aboard = [.. things.Take(4).Select((t, seat) => Spot($"{t.Who} aboard", seat * 190 - 420, 0, 170, 300, AsOne()))];
        Dictionary<string, Node> answers = [];
        foreach (var (i, t) in things.Index().Reverse())
        {
            var x = (t.Place - 1) * step;
            answers[t.Name] = Spot(t.Name, x, Feet + 190, 260, 380, Waits(t.Plays, x, Feet, .66f),
                i < crew.Length
                    ? AsOne(new Brings { what = crew[i] }, new Brings { what = answers[t.Next] })
                    : AsOne(Player(t.Who, x, t.Plays, t.Who switch { "mouse" => 1, "pip" => .92f, "zarir" or "grandma" => .7f, _ => .8f }, Feet), Pic("🎶", x, 0, 150).Moves(x / 3, 240, .2f, 1.2f).Leaves(1.4f)));
            if (things.Any(other => other.Next == t.Name)) answers[t.Name].Hide();
        }
        // Two are always wrong: first they're blown, and then they aren't.
        Node[] others = [Other("post horn", "📯", 2 * step, Feet + 135, 270), Other("whistle", "whistle", 3 * step, Feet + 95, 230), Other("guitar", "🎸", 2 * step, Feet + 135, 270), Other("piano", "scenery/small piano", 3 * step, Feet + 85, 270)];
        var part = new C10_L14_V4
        {
            firstText = first,
            _firstAudio = Spoken(first),
            problems = [Ask("Find four that you don't blow. All aboard!", "still"), Ask("Now find five that you blow. We need wind!", "blown")],
            cards = [.. things.Select((t, i) => new Card
            {
                _identifier = i < crew.Length ? "still" : "blown",
                _sprite = t.Plays,
                _rightdescription = t.Line,
                _rightaudio = Spoken(t.Line),
            }), .. others.Concat(aboard).Select(o => new Card { _identifier = o.Name })],
            cardTransList = [.. things.Select(t => answers[t.Name]), .. others, .. aboard],
            _selectGroup = Later(Group("instruments", 0, 0, 0, 0, [.. things.Select(t => answers[t.Name]), WithEachQuestion(AsOne(others[..2]), AsOne(others[2..]))])),
        };
        return Scene(part,
            Landscape(new(Place.Sea, Mood.Evening), 1.5f, 0, 180),
            Grounds.Stretched("surf", 0, -345, 2000, 650, "#FFD3DE"),
            Group("boat", 0, 130, 0, 0,
                new BlownAlong(),
                Pic("scenery/red dragon boat", 0, 0, 1240).Mirrored(),
                Friend("owl", 330, Pose.SitOnTheGround, .5f, 190).Meant(),
                AsOne(crew),
                Pic("scenery/red dragon boat front", 0, 0, 1240).Mirrored(),
                Stretched("scenery/swell", -20, -252, 1420, 250),
                WithEachQuestion(AsOne(), AsOne(aboard))),
            Grounds.Stretched("boards", 0, -460, 1960, 190, "#D99A62"),
            part._selectGroup,
            Group("picture", -230, 486, 0, 0,
                SideBySide(9, 84).Select(x => Pill("place", x, 0, 72, 72, Color.White, Later("filled", Pic("🎵", 0, 0, 60))))));
    }
}
