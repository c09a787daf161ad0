namespace Kestova.Camps;

/// <summary>Elephant is full of mud, from trunk to tail.</summary>
public sealed class C3_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wash the elephant!", "🐘");

    public override Place[] Places => [Place.River, Place.River, Place.Jungle, Place.Zoo, Place.Jungle, Place.River, Place.Bathroom, Place.Zoo];

    public override string[] Hosts => ["pip", "pip", "pip", "bear", "rabbit", "mouse", "panda", "mei"];

    const string mud = "spill #7A4E2E";

    // Where there is something to wash, as shares of the elephant's size.
    static readonly (string Name, float X, float Y)[] places = [("trunk", -.36f, -.2f), ("head", -.27f, .19f), ("ear", -.02f, .13f), ("back", .24f, .19f), ("leg", -.12f, -.34f), ("tail", .52f, -.06f)];

    /// <summary>The elephant, with mud on some of these places. It has a tail, too.</summary>
    static Node Elephant(float x, float y, float size, params string[] muddy) => Group("elephant", x, y, size * 1.15f, size, new Shape { Color = Color.Clear }, new Hop(),
        Tail(size), Pic("🐘", 0, 0, size), Group("spots", 0, 0, 0, 0, places.Where(p => muddy.Contains(p.Name)).Select(p => Pic(mud, p.X * size, p.Y * size, size * .2f))));

    static Node Tail(float size)
    {
        var tail = Pill("tail", size * .455f, size * .03f, size * .045f, size * .26f, "#9A9AAB", Pill("end", 0, -size * .13f, size * .08f, size * .09f, "#6E6E80"));
        tail.Angle = 24;
        return tail;
    }

    static readonly string[] everywhere = [.. places.Select(p => p.Name)];

    static Node Monkey(float x, float y, float size) => Figure("🐒", x, y, size);

    public Node V1() => Story(
        ([("elephant", "Mud! I like mud! Splash!"), ("pip", "Oh, Elephant! You are full of mud!")],
            Page(Place.River, Pill("puddle", 230, -300, 900, 130, "#7A4E2E"), Elephant(230, -40, 560).Leaves(1.6f), Elephant(230, -40, 560, everywhere).Appears(1.6f).Sounds("fx:splash", 1.6f), Friend("pip", -1150).Walks(-560).Does(Pose.Think, 3))),
        ([("pip", "Where is the sponge?"), ("monkey", "Here it is! I can help you.")],
            Page(Place.River, Elephant(330, -40, 520, everywhere), Friend("pip", -700, Pose.Think), Monkey(-1200, -190, 310).Moves(-280, -190, 1.4f, 1.4f), Big("🧽", -210, 60, 170).Comes(3))),
        ([("monkey", "I can wash your trunk and your ears.")],
            Page(Place.River, Elephant(250, -20, 640, "back", "leg", "tail"), Monkey(-330, -190, 310), Figure("🧽", -60, -140, 150).Moves(60, -170, .4f, .5f).Moves(200, 70, 1.2f, .6f).Moves(270, 110, 2, .5f), Big("🫧", 40, 170, 170).Comes(1), Big("🫧", 330, 330, 130).Comes(2))),
        ([("pip", "And I can wash your tail!")],
            Page(Place.River, Elephant(-230, -20, 640, "tail").Leaves(2.4f), Elephant(-230, -20, 640).Appears(2.4f), Friend("pip", 1150, holds: "🧽").Walks(330), Big("🫧", 160, 130, 170).Comes(2.2f))),
        ([("elephant", "Thank you, my friends! Now I'm clean.")],
            Page(Place.River, Elephant(200, -20, 640), Friend("pip", -560, Pose.Cheer), Monkey(-250, -220, 270), Big("✨", 60, 330, 170).Comes(.6f), Big("✨", 500, 260, 190).Comes(1.1f))),
        ([("elephant", "And now … splash!"), ("pip", "Oh no! Now we are wet!")],
            Page(Place.River, Elephant(330, -20, 620), Friend("pip", -640, Pose.Cheer), Monkey(-330, -220, 270), Big("💦", 0, -60, 260).Comes(1.6f).Moves(-480, 60, 1.7f, .7f).Grows(2, 1.7f).Sounds("fx:splash", 1.7f).Leaves(2.8f), Big("💧", -790, 130, 110).Comes(2.8f), Big("💧", -480, 170, 90).Comes(2.9f), Big("💧", -200, -50, 90).Comes(3))))
        .Speaks("elephant", with: "bear").Speaks("monkey", with: "rabbit");

    public Node V2() => LookCloser(Place.River,
        [Elephant(-330, 0, 640), Monkey(420, -90, 470), Figure("🧽", 780, -260, 170), Pill("puddle", 60, -320, 330, 80, "#7A4E2E")],
        ("pip", "Look! Elephant has a long trunk.", -560, -130, 2.1f),
        ("pip", "And he has a little tail.", 0, 20, 2.3f),
        ("pip", "Monkey has a very long tail!", 560, 30, 2),
        ("pip", "What is that? It's brown mud.", 60, -300, 2.4f),
        ("pip", "And here is the sponge. Let's wash him!", 780, -260, 2.4f));

    public Node V3()
    {
        const float size = 720, x = 170, y = 45;
        static string Praise(string part) => part switch { "head" => "Mmm! Now my head is clean.", "tail" => "Hee, hee! That tickles!", _ => $"Thank you! Now my {part} is clean." };
        string[] asked = ["ear", "trunk", "back", "leg", "head", "tail"];
        var part = new C3_L06_V3
        {
            cards = [.. places.Select(p => new Card { _identifier = p.Name, _rightdescription = Praise(p.Name), _rightaudio = Spoken(Praise(p.Name), "bear") })],
            cardTransList = [.. places.Select(p => Group(p.Name, x + p.X * size, y + p.Y * size, 160, 160, new Shape { Color = Color.Clear, Radius = 80 }, Named("mud", Pic(mud, 0, 0, 155)), Group("place", 0, 0, 0, 0), Later("right", Group("", 0, 0, 0, 0)), WrongSign(100)))],
            problems = [.. asked.Select(name => Ask($"Please wash my {name}.", name, $"No, not there! Wash my {name}, please."))],
            normal = Group("normal", 0, 0, 0, 0),
            right = Later(Group("glad", 0, 0, 0, 0, Big("🫧", -200, 330, 190), Big("💛", 620, 330, 190), Big("🫧", 700, 60, 150))),
            wrong = Later(Group("cross", 0, 0, 0, 0, Big("💢", -210, 340, 180))),
        };
        foreach (var question in part.problems) (question._questionAudio, question._wrongAudio) = (Spoken(question._questionText!, "bear"), Spoken(question._wrongDescription!, "bear"));
        var sponge = Pic("🧽", 0, 0, 170);
        part.scratch = Later(Group("sponge", 0, 0, 170, 170, sponge, new Animator
        {
            Enabled = false,
            Motions = [new() { Name = "rub", Length = .3f, Loop = true, Tracks = [Track.Of(sponge.Name, Moves.X, (0, -35), (.15f, 35), (.3f, -35))] }],
        }));
        return On(Place.River, Scene(part, [Friend("pip", -740, Pose.Point), Elephant(x, y, size), .. part.cardTransList, part.normal, part.right, part.wrong, part.scratch]));
    }

    public Node V4() => WithTutorial(FindSeveral(new C3_L06_V4(),
        [("monkey", "🐒"), ("bee", "🐝"), ("elephant", "🐘"), ("fish", "🐟"), ("pig", "🐖"), ("mouse", "🐁"), ("octopus", "🐙"), ("butterfly", "🦋")],
        ("Who has wings?", "bee,butterfly"),
        ("Who likes mud?", "elephant,pig"),
        ("Who lives in the sea?", "fish,octopus"),
        ("Who likes bananas, and who likes cheese?", "monkey,mouse"),
        ("Who has a long trunk, and who has a long tail and big hands?", "elephant,monkey")), "Who has a long tail?", "monkey,mouse");

    public Node V5() => Dialogue(
        ("🐵", "Elephant, can you see your trunk?", "🐘"),
        ("🐘", "Yes, I can. It's long!", "👀"),
        ("🐵", "Can you see your tail?", "❓"),
        ("🐘", "No, I can't. Where is it?", "🤔"),
        ("🐵", "It's behind you! Turn around.", "🔄"),
        ("🐘", "I can't see it! It turns around, too!", "😵‍💫"),
        ("🐵", "Ha, ha! Look into the water.", "💦"),
        ("🐘", "There it is! Hello, tail!", "👋"))
        .Speaks("🐵", with: "rabbit").Speaks("🐘", with: "bear");

    public Node V6() => FindAll(
    [
        new("monkey", "🐒", "", "Find all the monkeys."), new("sponge", "🧽", "", "We want to wash. Find all the sponges."), new("mud", mud, "", "Oh no! Find all the mud."), new("elephant", "🐘", "", "Who has a trunk? Find them all."),
    ], Place.River);

    public Node V7() => Shadows(
    [
        new("elephant", "🐘", "Elephant has a bath.", ""), new("monkey", "🐒", "Monkey has a bath, too.", ""), new("sponge", "🧽", "Here is the sponge.", ""), new("duck", "🦆", "And the duck? It can swim!", ""), new("splash", "💦", "Splash! Everything is wet!", ""),
    ], quick: true);

    public Node V8() => ClosingCards(
        [("elephant", "🐘"), ("sponge", "🧽"), ("mud", mud), ("monkey", "🐒"), ("ear", "👂"), ("water", "💦"), ("squirrel", "🐿️"), ("banana", "🍌")],
        ("Who has a long trunk?", "elephant"), ("I want to wash Elephant. Where is the sponge?", "sponge"), ("It's brown, and Elephant likes it. What is it?", "mud"), ("Who has a long tail and big hands?", "monkey"),
        ("Splash! What is it?", "water"), ("I can wash your ear. Where is it?", "ear"), ("It's little, and it has a big, soft tail. Who is it?", "squirrel"), ("Monkey wants to eat. Find the banana.", "banana"),
        ("Who says: I'm full of mud?", "elephant"), ("It's yellow, and you can wash with it. What is it?", "sponge"));
}
