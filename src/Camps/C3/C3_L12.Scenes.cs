namespace Kestova.Camps;

/// <summary>Pip can't sleep, and finds out who has breakfast at night.</summary>
public sealed class C3_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who is awake?", "🦉");

    public override Place[] Places => [Place.Bedroom, Place.Forest, Place.Bedroom, Place.Hills, Place.Forest, Place.CampSite, Place.Garden, Place.Forest];

    public override string[] Hosts => ["pip", "owl", "fox", "owl", "pip", "rabbit", "mouse", "owl"];

    static readonly Word[] words =
    [
        new("owl", "🦉", "The owl can see at night.", "Who says: Tu-whit, tu-whoo?"),
        new("bat", "🦇", "The bat can fly in the dark.", "Who sleeps upside down?"),
        new("hedgehog", "🦔", "The hedgehog is awake, too.", "Who is small and says: Don't touch me?"),
        new("moon", "🌕", "The moon is up in the dark sky.", "What is round and bright at night?"),
        new("dream", "💭", "I'm asleep, and I have a dream.", "What can you see when you are asleep?"),
    ];

    static Backdrop Night(Place place) => new(place, Mood.Night);

    static Node AtNight(Node scene)
    {
        foreach (var landscape in scene.AllBelow<Backdrop>()) landscape.Mood = Mood.Night;
        return scene;
    }

    static Node Speaking(Node scene) => scene.Speaks("🦇", with: "mouse").Speaks("🦔", with: "bear");

    static Node Bat(float x, float y, float size = 300) => Friend("🦇", x, size: size / 420, y: y);

    static Node Hedgehog(float x, float y = Kit.Ground, float size = 300) => Friend("🦔", x, size: size / 420, y: y);

    // Breakfast stands between the animals of the night.
    static Node Breakfast(float x) => Group("breakfast", x, 0, 700, 500, Table(0, -345, 660, 210, "#FFB84A"), Figure("🥞", -190, -75, 150), Figure("🍳", 0, -75, 150), Figure("☕", 190, -75, 130));

    public Node V1() => Speaking(Story(
        ([("pip", "I can't sleep. It's so dark!"), ("pip", "Is everybody asleep?")],
            Page(Night(Place.Bedroom), Pic("🛏️", 60, -130, 680), Friend("pip", 60, Pose.Sleep, 1, -170).Moves(90, -265, 2.4f, .4f).Does(Pose.Sit, 2.4f), Figure("🧸", 500, -250, 190), Big("❓", -200, 250, 170).Comes(3.4f))),
        ([("pip", "Oh! Who is awake out there?")],
            Page(Night(Place.Garden), Friend("pip", -620, Pose.Point, 1.1f), Big("👀", 130, 130, 170).Comes(.8f), Big("👀", 420, -120, 120).Comes(1.5f), Big("👀", 690, 270, 130).Comes(2.2f))),
        ([("owl", "Good morning, Pip! Come and have breakfast!"), ("pip", "Breakfast? But it's night!")],
            Page(Night(Place.Forest), Breakfast(230), Friend("owl", -250, Pose.Wave), Bat(230, 130), Hedgehog(700), Friend("pip", -1150).Walks(-640).Does(Pose.Think, 4))),
        ([("owl", "For us it's morning. I can see in the dark!"), ("🦇", "I'm awake, too! I can fly all night!")],
            Page(Night(Place.Forest), Friend("owl", -560, Pose.Cheer, 1.2f), Friend("pip", -90, Pose.Stand, .9f), Bat(420, 120, 420).Moves(650, 260, 3.4f, .8f).Moves(160, 300, 4.2f, .9f).Moves(420, 120, 5.1f, .9f))),
        ([("🦔", "Sniff, sniff! I can smell pancakes!"), ("pip", "Hello, Hedgehog! You are so funny!")],
            Page(Night(Place.Forest), Breakfast(350), Hedgehog(-900, size: 420).Moves(-200, Kit.Ground, .3f, 2.4f), Friend("pip", -660, Pose.Stand).Does(Pose.Cheer, 3.2f))),
        ([("pip", "I'm tired now. Good night, everybody!"), ("owl", "Good night, Pip! We can sing a song for you.")],
            Page(Night(Place.Garden), Friend("pip", -560, Pose.Wave), Friend("owl", 60, Pose.Stand).Does(Pose.Cheer, 3), Bat(390, -40, 280), Hedgehog(650), Big("musical-notes #FFD34E", 180, 360, 130).Comes(4), Big("musical-notes #FF9EC4", 790, 250, 130).Comes(4.6f)))));

    // The owl walks from picture to picture.
    public Node V2() => AtNight(ShowRound("owl",
        ("🌃", ["It's dark. It's night."]),
        ("👀", ["I can see you! I'm awake."]),
        ("🦇", ["This is the bat. It's awake, too.", "It can fly in the dark."]),
        ("🦔", ["The hedgehog is small, and it has a good nose."]),
        ("💭", ["And Fox? He is asleep. He has a dream!"])));

    public Node V3() => AtNight(Dialogue(
        ("owl", "Fox, why are you awake?", "👀"), ("fox", "I'm scared, Owl. It's so dark!", "🌃"),
        ("owl", "Look up! Who is awake, too?", "❓"), ("fox", "The moon! Hello, moon!", "🌕"),
        ("fox", "And where is the bat?", "🦇"), ("owl", "In the tree. It's upside down!", "🙃"),
        ("fox", "Ha, ha! I'm not scared now. Good night, Owl!", "💤"), ("owl", "Good night, Fox! Have a nice dream!", "💭")));

    public Node V4() => Song(new C3_L12_V4(), "owl", "cradle",
        ("Good night, little Pip, it's dark in the sky,", Page(Night(Place.Hills), Friend("owl", -450, Pose.Wave), Figure("⭐", 60, 290, 130), Friend("pip", 380, Pose.Stand))),
        ("The moon is awake, and the bat can fly.", Page(Night(Place.Forest), Figure("🌕", 575, 350, 320), Figure("🦇", -260, 130, 460))),
        ("The hedgehog goes out for a walk in the night,", Page(Night(Place.Garden), Figure("🦔", -160, -190, 380), Figure("🍄", 330, -250, 200), Figure("⭐", 60, 300, 150))),
        ("So close your two eyes, and dream until it's light!", Page(Night(Place.Bedroom), Pic("🛏️", 60, -130, 680), Friend("pip", 60, Pose.Sleep, 1, -170), Figure("💭", 50, 240, 260), Friend("owl", -650, Pose.Stand, .9f))));

    public Node V5() => SearchWithTorch(words, Place.Forest);

    public Node V6() => ShadowsAndQuestions(words[..4]);

    public Node V7() => TapAndSee([.. words.Select(w => w with { Question = $"Find the word {Marked(w.Text)}." })], Then.FliesHome);

    public Node V8()
    {
        const string line = "Shh! It's night in the forest. Who is awake? Listen, and tap.";
        var part = new C3_L12_V8 { instructionText = line, instructionAudio = Spoken(line) };
        return WithCounter(AtNight(On(Place.Forest, part.Around(
            [Pic("🌳", -290, 40, 820), Friend("fox", 690, Pose.Sleep, .8f, -350), Friend("pip", -790, Pose.Think, .8f)],
            [("owl", "🦉", -430, 190, 220), ("bat", "🦇", -90, 90, 230), ("hedgehog", "🦔", 130, -265, 210), ("moon", "🌕", 500, 255, 260), ("dream", "💭", 740, 50, 260)],
            ("Who says: Tu-whit, tu-whoo?", "owl"), ("Who can fly, and sleeps upside down?", "bat"), ("Don't touch it! Ouch! Who is it?", "hedgehog"), ("It's round and bright, up in the sky.", "moon"), ("Fox is asleep. What does he have?", "dream"),
            ("Who has two big eyes and can see at night?", "owl"), ("Where is the bat?", "bat"), ("Who is small and goes: Sniff, sniff?", "hedgehog"), ("It's dark! What can give us light?", "moon"), ("Can you see Fox's dream?", "dream")))), part);
    }
}
