using System.Runtime.CompilerServices;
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

    // The one that Panda plays.
    const string Piano = "Panda's piano";

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Piano, 512, () => Group("", 0, 0, 500, 500, Pic("scenery/small piano", 0, -85, 490)));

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
        var scene = NameThem([new(Place.Forest, Mood.Evening), Place.Theatre, new(Place.LivingRoom, Mood.Evening), Place.Circus, new(Place.Meadow, Mood.Evening)], Words[..5],
            [.. band.Select(b => AsOne(Plays(b.Who, 0, .5f * SizeOf(b.Who), -112), b.Who == "mouse" ? Pic("long snake", 150, -20, 190).Turned(90).Wobbles(12, .3f).Wobbles(12, 1.1f) : null))]);
        foreach (var (place, word) in scene.Get<CardDragPart>()!.slotItems.Zip(Words)) place._rightaudio = tunes[word.Text];
        return scene;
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
}
