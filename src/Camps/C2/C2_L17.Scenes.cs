namespace Kestova.Camps;

/// <summary>Everyone comes to Pip's party with a mask. Who is who?</summary>
public sealed class C2_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The dress-up box", "🎭");

    public override Place[] Places => [Place.Party, Place.Bedroom, Place.Theatre, Place.LivingRoom, Place.Bedroom, Place.Classroom, Place.Garden, Place.Party];

    public override string[] Hosts => ["pip", "rabbit", "mei", "zarir", "mouse", "owl", "panda", "fox"];

    /// <summary>Somebody behind a mask. After so many seconds it falls off.</summary>
    static Node Masked(Node friend, Sprite mask, float falls = 0, float size = .56f)
    {
        var face = Pic(mask, 0, friend.Height * .235f, friend.Height * size);
        friend.Add(face);
        if (falls > 0) face.Moves(friend.Height * .5f, friend.Height * -.36f, falls, .7f).Grows(.6f, falls, .7f).Turns(-200, falls, .7f).Sounds("fx:pop", falls);
        return friend;
    }

    public Node V1() => Story(
        ([("pip", "Welcome to my party! Everyone has a mask."), ("pip", "Who is who?")],
            Page(Place.Party, Masked(Friend("bear", 1250).Walks(-330), "🤖"), Masked(Friend("rabbit", 1450).Walks(130), "🐸"), Masked(Friend("fox", 1650).Walks(560), "🤡"), Friend("pip", -740, Pose.Wave))),
        ([("pip", "A robot? It's very big!"), ("bear", "It's me, Bear!")],
            Page(Place.Party, Friend("pip", -560, Pose.Think).Does(Pose.Cheer, 3.2f), Masked(Friend("bear", 260, Pose.Wave, 1.2f), "🤖", 2.4f))),
        ([("pip", "A frog? It has two long ears!"), ("rabbit", "It's me, Rabbit!")],
            Page(Place.Theatre, Friend("pip", -560, Pose.Point).Does(Pose.Cheer, 3.4f), Masked(Friend("rabbit", 260, Pose.Wave, 1.35f), "🐸", 2.6f, .38f))),
        ([("fox", "Ha, ha, ha! I'm a clown!"), ("pip", "You have a long orange tail. It's Fox!")],
            Page(Place.Party, Friend("pip", -560, Pose.Think).Does(Pose.Point, 2.4f), Masked(Friend("fox", 260, Pose.Cheer, 1.25f), "🤡"), Big("❓", 690, 250, 240))),
        ([("fox", "Oh no, my tail! Yes, it's me!"), ("pip", "Let's dance!")],
            Page(Place.Party, new Confetti(), Friend("bear", -760, Pose.Cheer, .9f), Friend("pip", -380, Pose.Cheer), Masked(Friend("fox", 60, Pose.Cheer, 1.15f), "🤡", .6f), Friend("rabbit", 640, Pose.Cheer))));

    // It flies out of the box, and somebody puts it on.
    static Node Unpacked(string who, Sprite thing, string word) => Page(Place.Bedroom,
        Pill("light", 60, 190, 520, 520, Color.White.Fade(.75f)).Comes(1),
        Pic(thing, 60, -190, 180).Moves(60, 190, .4f, .8f).Grows(2.3f, .4f, .8f).Sounds("fx:whoosh", .4f),
        Pic("📦", 60, -235, 330),
        Panel("word", 620, 190, 470, 190, Color.White, Text(word, 110, 0, 0, 440, weight: 800)).Comes(1.3f),
        Friend(who, -560, Pose.Point, 1.1f).Gets(thing, 2.2f));

    public Node V2() => Story(
        ("Look in the dress-up box! I have a mask.", Unpacked("rabbit", "🎭", "mask")),
        ("I have glasses for Owl.", Unpacked("owl", "👓", "glasses")),
        ("And a tie! Do you like the tie, Bear?", Unpacked("bear", "👔", "tie")),
        ("I have a red bow. It's for Mouse.", Unpacked("mouse", "🎀", "bow")),
        ("Ha, ha! Who is this? It's a clown!", Unpacked("panda", "🤡", "clown")),
        ("We have everything. It's party time!", Unpacked("fox", "🥳", "party")));

    public Node V3() => Song("mei", "rag",
        ("A mask for you, a mask for me,", Page(Place.Theatre, Masked(Friend("fox", -420, Pose.Cheer, 1.1f), "🤖"), Masked(Friend("panda", 420, Pose.Cheer, 1.1f), "🐸"))),
        ("Who is who? One, two, three!", Page(Place.Theatre, Friend("fox", -420, Pose.Think, 1.1f), Big("🎭", 0, 190, 380), Friend("panda", 420, Pose.Think, 1.1f))),
        ("A tie, a bow, a big red nose,", Page(Place.Party, Figure("👔", -560, 60, 420), Figure("🎀", 0, 60, 420), Figure("🤡", 560, 60, 420))),
        ("Dance, little clown, on your toes!", Page(Place.Party, new Confetti(), Friend("mei", -600, Pose.Cheer), Masked(Friend("mouse", 0, Pose.Cheer, 1.5f), "🤡"), Friend("jun", 600, Pose.Cheer))));

    public Node V4() => Dialogue(
        ("zarir", "Hello, Pip! Do you like my tie?", "👔"),
        ("pip", "Yes, I do! Do you like my bow?", "🎀"),
        ("zarir", "Yes! It's a party bow.", "🥳"),
        ("pip", "Now take off your mask, Zarir.", "🎭"),
        ("zarir", "I don't have a mask. It's my face!", "🦝"),
        ("pip", "Oh! Sorry, Zarir!", "😂"));

    static Word Hidden(string name, Sprite picture) => new(name, picture, $"Here {(name == "glasses" ? "are" : "is")} the {name}!", $"Oh, it's dark! Find the {name}.");

    public Node V5() => SearchWithTorch([Hidden("mask", "🎭"), Hidden("glasses", "👓"), Hidden("tie", "👔"), Hidden("bow", "🎀"), Hidden("clown", "🤡"), Hidden("hat", "🎩")], Place.Bedroom);

    public Node V6() => TapTheLetter([new("hat", "🎩", "", ""), new("cap", "🧢", "", ""), new("red", "🟥", "", "")], wholeWord: true);

    public Node V7() => Shadows(
    [
        new("mask", "🎭", "I have a mask.", ""), new("tie", "👔", "Do you like my tie?", ""), new("bow", "🎀", "It's a red bow.", ""),
        new("clown", "🤡", "It's a clown!", ""), new("hat", "🎩", "I have a black hat.", ""),
    ]);

    public Node V8()
    {
        const string line = "The party is over. Let's put everything back in the dress-up box!";
        return Closing(FindSeveral(new C2_L17_V8 { startStr = line, startClip = Spoken(line) },
            [("mask", "🎭"), ("hat", "🎩"), ("clown", "🤡"), ("tie", "👔"), ("party", "🥳"), ("bow", "🎀"), ("cap", "🧢"), ("glasses", "👓"), ("fox", "🦊"), ("box", "📦")],
            ("Find the mask.", "mask"), ("Where is Dad's tie?", "tie"), ("Who has a big red nose?", "clown"), ("I have a red bow. Where is it?", "bow"), ("Find the blue cap.", "cap"),
            ("Where are my glasses?", "glasses"), ("Find the black hat.", "hat"), ("It's party time! Who has a party hat?", "party"), ("Who is behind the clown mask?", "fox"), ("Now find the dress-up box.", "box")));
    }
}
