using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody plays as loud as they can, and the birds fly off.</summary>
public sealed partial class C2_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Our little band", "🎸");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Meadow,
        Place.Theatre,
        Place.CampSite,
        Place.Forest,
        Place.LivingRoom,
        Place.CampSite,
        Place.Theatre,
    ];

    public override string[] Hosts => ["owl", "mei", "owl", "jun", "rabbit", "bear", "snail", "fox"];

    public override Word[] Words =>
    [
        new("guitar", "🎸", "Fox plays the guitar.", "What does Fox play?"),
        new("piano", Piano, "It's a piano. It's very heavy.", "It's heavy, and it's black and white. What is it?"),
        new("violin", "🎻", "Listen! It's a violin.", "Find the violin."),
        new("trumpet", "🎺", "I have a trumpet. Toot, toot!", "What says toot, toot?"),
        new("flute", "🪈", "A flute is long and thin.", "What is long and thin?"),
        new("play", "doing/fox/PlayTheGuitar"),
    ];

    public override Phrase[] Phrases => [("I have a drum.", "🥁"), "Do you play the piano?", "Listen! It's a flute."];

    const string Piano = "🎹";

    static readonly (string Who, string Name, Sprite Picture)[] band =
    [
        ("fox", "guitar", "🎸"),
        ("panda", "piano", Piano),
        ("mei", "violin", "🎻"),
        ("zarir", "trumpet", "🎺"),
        ("mouse", "flute", "🪈"),
    ];

    static readonly Dictionary<string, Clip> tunes = new()
    {
        ["guitar"] = "tune@ukulele:C4 E4 G4 C5 G4+C5:0.6",
        ["piano"] = "tune@piano:C4 E4 G4 E4 C4+E4+G4:0.6",
        ["violin"] = "tune@accordion:A5 B5 C6 E6:0.6",
        ["trumpet"] = "tune@tuba:C5 C5 C5 G5:0.6",
        ["flute"] = "tune@flute:E6 G6 F6 D6 C6:0.6",
        ["drum"] = "fx:drumroll",
        ["birds"] = "tune@glockenspiel:E6:0.1 G6:0.1 E6:0.1 - E6:0.1 G6:0.1 E6:0.1",
        ["owl"] = "tune@flute:G4:0.4 G4:0.2 G4:0.7",
    };

    static float SizeOf(string who) => who == "mouse" ? 1.25f : 1;

    /// <summary>Everybody plays in earnest; trumpet and flute are at the mouth.</summary>
    static Node Plays(string who, float x, float size = .8f, float y = Ground) => who switch
    {
        "fox" => Friend(who, x, Pose.PlayTheGuitar, size, y),
        "panda" => Friend(who, x, Pose.PlayThePiano, size, y),
        "mei" => Friend(who, x, Pose.PlayTheViolin, size, y),
        _ => Friend(who, x, Pose.Mouth, size, y).OnFace(Pic(band.First(b => b.Who == who).Picture, 0, 0, 100), .34f, .62f),
    };

    static Node Note(float x, float y, float at, float size = 120) => Pic("🎵", x, y - 120, size).Floating().Comes(at).Moves(x, y, at, 1).Leaves(at + 1.6f);

    /// <summary>It sits somewhere and bobs to the music.</summary>
    static Node Bird(string kind, float x, float y, float size, Pose pose = Pose.Sit) => Friend(kind, x, pose, size, y).Floating().Bobs(0, 26, .5f).Bobs(0, 26, 1.3f).Bobs(0, 26, 2.1f);

    // Who has got the name of its instrument plays it, on a stump of its own.
    public Node V2()
    {
        var scene = NameThem(Words[..5], tells: true, housed: false).OnceNamed(Stands.Stumps(5), [.. band.Select(b => Plays(b.Who, 0, .5f * SizeOf(b.Who), -112))]);
        scene.Get<GladDragPart>()!.replyClips = [.. Words[..5].Select(w => tunes[w.Text])];
        return scene.In(Mood.Evening);
    }

    public Node V4() => Song("jun", "parade",
        ("Play, guitar, play for me,",
            View(new(Place.CampSite, Mood.Evening), 1.5f, 200, 40,
                Plays("fox", -260, 1.5f, -500),
                Friend("pip", 420, Pose.Dance, 1.2f, -420),
                Pic("🎶", 740, 260, 230).Floating())),
        ("Toot, little trumpet, one, two, three!",
            View(new(Place.CampSite, Mood.Evening), 1.7f, -260, -20,
                Plays("zarir", -560, 1.6f, -680).FacingRight(),
                Figure("1️⃣", -120, 60, 190),
                Figure("2️⃣", 190, 180, 270),
                Figure("3️⃣", 610, 120, 400))),
        ("Flute and piano, violin,",
            View(new(Place.CampSite, Mood.Evening), 1.4f, 0, 40,
                Plays("mei", 600, 1.45f, -560),
                Plays("panda", -60, 1.1f, -380),
                Plays("mouse", -620, 1.6f, -520))),
        ("Clap your hands, and all join in!",
            View(new(Place.CampSite, Mood.Night), 1.5f, 0, 0,
                Log(0, -215, 1000),
                Friend("panda", -330, Pose.Clap, .85f, -170),
                Friend("pip", 0, Pose.Dance, .8f, -165).Bobs(0, 80, .5f).Bobs(0, 80, 1.5f),
                Friend("mei", 330, Pose.Clap, .9f, -170),
                Pic("soft light", 0, -270, 700).Floating(),
                Pic("campfire", 0, -262, 300),
                Friend("fox", -690, Pose.Clap, 1.3f, -520).FacingRight(),
                Friend("mouse", 700, Pose.Clap, 1.5f, -500),
                new Confetti())));

    static Node Log(float x, float y, float wide) => AsOne(
        Box(x, y, wide, 120, 60, "#A9744A", "#6E4630"),
        Oval(x - wide / 2 + 30, y, 84, 118, "#F3D6A6", "#D6A468"));

    // Instruments lie on a tree's swings. Y is where whoever plays them stands.
    public Node V5()
    {
        Dictionary<string, (float X, float Y, float Size)> places = new()
        {
            ["guitar"] = (-710, -150, 360),
            ["piano"] = (-50, -325, 470),
            ["violin"] = (-370, 0, 310),
            ["trumpet"] = (270, 0, 330),
            ["flute"] = (670, -150, 330),
        };
        var scene = HearAndTap(Words[..5], Place.Forest).Living([.. Words[..5].Select(w =>
        {
            var (x, y, size) = places[w.Text];
            var who = band.First(b => b.Name == w.Text).Who;
            var middle = y + size * .43f;
            return Playing(w.Text, x, middle, size * .85f, size * .9f, Pic(w.Picture, x, middle, size).Floating(),
                Plays(who, x, .78f * SizeOf(who), y).Floating(),
                Note(x + 130, y + 390, .1f));
        })]);
        scene.Lying(AsOne(
        [
            Landscape(new(Place.Forest), 1.4f, 0, 40),
            Stroke("M -20 0 C 40 -200 -40 -330 0 -620", 170, "#9A6A4C", "#6E4434").At(330, -330),
            .. new Vector3[] { new(-660, 330, 1000), new(660, 330, 1000), new(-230, 370, 1150), new(260, 370, 1150) }.Select(at => Near("crown", at.X, at.Y, at.Z)),
            Near("bush", 330, -330, 420),
            .. places.Where(p => p.Key != "piano").Select(p => p.Value).Select(at => AsOne(
                Cord("#FFF3D6", 8, new(at.X - 135, 540), new(at.X - 135, at.Y)),
                Cord("#FFF3D6", 8, new(at.X + 135, 540), new(at.X + 135, at.Y)),
                Box(at.X, at.Y - 12, 310, 44, 16, "#D9965F", "#9A6040"))),
        ]));
        foreach (var word in Words[..5]) scene["Panel"][word.Text]["right"].Add(new Tuneful { Tune = tunes[word.Text] });
        return scene;
    }

    public Node V7()
    {
        var told = Words[..5].Where(w => w.Text != "piano").ToArray().Retold(
            ("This red guitar is Fox's.", "Fox plays it, and we all sing."),
            ("Mei puts the violin on her shoulder.", "It's small, and it has a long stick."),
            ("Good morning! The trumpet is loud!", "Wake up, Bear! Wake up, everybody!"),
            ("Blow, Mouse! It's a flute.", "I look like a pencil, and I can sing."));
        var scene = TellAndTest(told).ToldOn(
            View(new(Place.CampSite, Mood.Evening), 1.5f, 470, 20,
                Friend("rabbit", 720, Pose.Sing, .9f, -330),
                Friend("pip", 420, Pose.Sing, 1, -400),
                Plays("fox", -260, 1.5f, -500)),
            View(new(Place.CampSite, Mood.Night), 1.8f, -260, -20,
                Pic("🌕", -560, 280, 300).Floating(),
                Plays("mei", 60, 1.9f, -800),
                Note(560, 330, .4f, 200)),
            // The tent flies off, and he lies there.
            View(new(Place.CampSite), 1.5f, -470, 20,
                Friend("bear", 420, Pose.SleepInBed, 1, -380).Does(Pose.Ears, 1.2f).Feels(Feeling.Surprised, 1.2f),
                Near("orange tent", 420, -90, 900).Moves(520, 900, .8f, .9f).Turns(-40, .8f, .9f),
                Plays("zarir", -540, 1.4f, -560).FacingRight(),
                Pic("💨", -60, 60, 260).Mirrored().Floating().Comes(.5f).Leaves(1.8f)),
            // Even a snake comes out of its basket and dances.
            View(new(Place.CampSite, Mood.Evening), 1.7f, 0, -20,
                Plays("mouse", -360, 2, -620).FacingRight(),
                Friend("🐍", 480, Pose.Cheer, .9f, -170).Floating().Wobbles(8, .3f, .4f).Wobbles(8, 1.6f, .4f),
                Pic("🧺", 480, -240, 470))).OnATent();
        foreach (var question in scene.Children.Where(c => c.Child("shadow") is not null))
        {
            // The shadow plays, too.
            foreach (var at in new[] { .3f, 1.3f, 2.3f, 3.3f }) question["shadow"].Children[1].Wobbles(11, at).Bobs(0, 14, at);
            question.Add(AsOne(Pic("soft light", 195, 200, 1500).Floating(), Log(195, -280, 1400))).Index = 0;
        }
        // They lean on a log.
        foreach (var card in scene.Get<IntroTestPart>()!.testPanel!.Children)
        {
            var shape = card.Get<Shape>()!;
            (shape.Color, shape.Shadow) = (Color.Clear, 0);
            card["face"].Scale = new(1.4f);
        }
        return scene.In(Mood.Night);
    }
}
