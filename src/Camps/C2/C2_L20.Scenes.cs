namespace Kestova.Camps;

/// <summary>The friends build a house in a tree. But how does Elephant get up?</summary>
public sealed class C2_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The tree house", "🌳");

    public override Place[] Places => [Place.Meadow, Place.Park, Place.Street, Place.Meadow, Place.Forest, Place.Garden, Place.Classroom, Place.Hills];

    public override string[] Hosts => ["fox", "panda", "bear", "pip", "owl", "mouse", "rabbit", "fox"];

    static readonly Word[] words =
    [
        new("tree", "🌳", "It's a big tree.", "Where do birds sleep?"),
        new("wood", "🪵", "I have wood for the floor.", "What does Panda have for the floor?"),
        new("ladder", "🪜", "Up, up, up the ladder!", "How do we get up?"),
        new("wall", "🧱", "This is a wall.", "What is under the roof?"),
        new("roof", "roof", "The roof is red.", "What is on the house?"),
        new("hammer", "🔨", "Do you have a hammer?", "What goes knock, knock, knock?"),
    ];

    static Node House(int parts, float x = 0, float size = 800) => House(TreeHouse.Stages[parts], x, size);

    static Node House(Sprite look, float x, float size = 800) => Pic(look, x, Ground + size * .47f, size);

    // The house as it grows, a step every so many seconds.
    static IEnumerable<Node> Growing(int from, int to, float x, float begin, float step) => Enumerable.Range(from, to - from + 1).Select(i =>
        i == from ? House(i, x) : House(i, x).Comes(begin + (i - from - 1) * step).Sounds("fx:bounce", begin + (i - from - 1) * step));

    public Node V1() => Story(
        ([("fox", "What a nice tree! Let's build a house up there!")],
            Page(Place.Meadow, House(0, 240), Friend("fox", -1150).Walks(-330).Does(Pose.Point, 2), Friend("panda", -1450).Walks(-660).Does(Pose.Cheer, 2.6f))),
        ([("panda", "I have wood and a ladder. Do you have a hammer?"), ("fox", "Yes, I do! Knock, knock, knock!")],
            Page(Place.Meadow, [.. Growing(0, 2, 240, 3.4f, 1), Friend("panda", -680, holds: "🪵"), Friend("fox", -250).Gets("🔨", 2.8f)])),
        ([("fox", "We have a wall. We have a door and a window."), ("panda", "And a red roof! It's a tree house!")],
            Page(Place.Meadow, [.. Growing(2, 6, 240, .6f, 1.3f), Friend("panda", -680, Pose.Point).Does(Pose.Cheer, 5), Friend("fox", -250, holds: "🔨")])),
        ([("mouse", "Up, up, up the ladder!"), ("🐘", "And me? How do I get up?")],
            Page(Place.Meadow, House(6, 240), Friend("mouse", 330, size: .42f).Moves(330, -66, .3f, 1.6f).Does(Pose.Wave, 2), Friend("🐘", -1250, size: 1.25f).Walks(-480, .6f))),
        ([("🐘", "One foot on the ladder … Oh no!"), ("fox", "Crack! We have no ladder now!")],
            Page(Place.Meadow, House("tree house without ladder", 240), House(6, 240).Leaves(1.9f), Friend("mouse", 330, size: .42f, y: -66), Friend("🐘", -480, size: 1.2f).Moves(20, Ground, .3f, 1), Pic("💥", 345, -210, 330).Comes(1.8f).Leaves(2.6f).Sounds("fx:bounce", 1.8f), Friend("fox", -740, Pose.Wave))),
        ([("🐘", "I'm sorry! But I have a very long nose."), ("mouse", "Yippee! Elephant is our ladder!")],
            Page(Place.Meadow, new Confetti(), House("tree house without ladder", 240), Friend("🐘", -100, size: 1.1f), Friend("mouse", 300, Pose.Cheer, .42f, -66).Moves(140, -66, 2.4f, .6f).Moves(-100, 60, 3, .5f).Moves(-370, Ground, 3.5f, .7f), Friend("fox", -690, Pose.Cheer), Friend("panda", 740, Pose.Cheer))))
        .Speaks("🐘", with: "bear");

    public Node V2() => TellAndAsk(words);

    public Node V3() => Dialogue(
        ("fox", "Hello, Bear! Do you have a hammer?", "🔨"),
        ("bear", "Yes, I do. But I'm very tired.", "🥱"),
        ("fox", "Do you have wood?", "🪵"),
        ("bear", "Yes, I do. But I'm so, so tired.", "😴"),
        ("fox", "We have a tree house now. And we have cake!", "🍰"),
        ("bear", "Cake? I'm not tired! Here I come!", "🏃🏻"));

    public Node V4()
    {
        (string Name, Sprite Picture, string Who, string Told, string Asked)[] parts =
        [
            ("ladder", "🪜", "mouse", "I have a ladder.", "First we need the ladder. Where is it?"),
            ("wood", "🪵", "panda", "I have wood for the floor.", "Now the floor! Tap the wood."),
            ("wall", "🧱", "bear", "I have a wall. It's heavy!", "Next is the wall. Tap it."),
            ("door", "🚪", "rabbit", "I have a door.", "How do we go in? Tap the door."),
            ("window", "🪟", "owl", "I have a window.", "I want to look out! Tap the window."),
            ("roof", "roof", "fox", "I have the roof.", "Oh, it rains! Quick, tap the roof!"),
        ];
        var part = new C2_L20_V4 { introSectionCount = parts.Length - 1, answerList = [.. parts.Select(p => p.Name), "ladder"], rightAudio = "fx:right", q_sprites = [.. TreeHouse.Stages] };
        const string ready = "It's a tree house! Tap the ladder, and up we go!";
        Tell(part, [.. parts.Select(p => (p.Who, p.Told)), .. parts.Select(p => ("pip", p.Asked)), ("pip", ready)]);
        var house = House(0, -370, 780);
        part.s_img = house.Get<Picture>();
        return Scene(part,
        [
            new Backdrop(Place.Meadow),
            .. parts.Select((p, i) => Group("page", 0, 0, World.Width, World.Height, House(0, -560), Friend(p.Who, 1200, size: 1.05f, holds: p.Picture).Walks(60), Panel("card", 620, 130, 470, 520, Color.White, Pic(p.Picture, 0, 55, 330), Text(p.Name, 96, 0, -190, 440, weight: 800)).Comes(1.6f))),
            Later(Group("building", 0, 0, World.Width, World.Height,
            [
                house,
                Friend("pip", -790, Pose.Cheer, .66f),
                .. new[] { 3, 0, 5, 2, 4, 1 }.Select((p, i) =>
                {
                    var card = CardNode(parts[p].Name, 270, 270, 190 + i % 3 * 290, i < 3 ? 245 : -45);
                    card["face"].ShowFace(parts[p].Picture, parts[p].Name);
                    return card;
                }),
            ])),
        ]);
    }

    public Node V5() => FindThem(
    [
        new("hammer", "🔨", "", "Oh no, where is my hammer?"), new("wood", "🪵", "", "Do you see the wood?"), new("ladder", "🪜", "", "Find the ladder."),
        new("wall", "🧱", "", "Where is the wall? It's heavy!"), new("door", "🚪", "", "Where is our door?"), new("window", "🪟", "", "We need the window. Find it."),
    ], Place.Forest);

    public Node V6() => NameThem(words);

    public Node V7() => TapAndSee([.. words[1..].Select(w => w with { Question = $"Read! Put the {Marked(w.Text)} in the box." })], Then.FallsIn);

    public Node V8() => ClosingCards(
        [("tree", "🌳"), ("wood", "🪵"), ("ladder", "🪜"), ("wall", "🧱"), ("roof", "roof"), ("hammer", "🔨"), ("door", "🚪"), ("window", "🪟"), ("tree house", TreeHouse.Stages[6]), ("elephant", "🐘")],
        ("Do you have a hammer? Tap it.", "hammer"), ("We build our house in it. What is it?", "tree"), ("It's red, and it's on the house.", "roof"), ("Up, up, up! What do we need?", "ladder"), ("Panda has it for the floor.", "wood"),
        ("Knock, knock! Open it, please!", "door"), ("I look out of it. What is it?", "window"), ("This is heavy. Tap the wall.", "wall"), ("Who is our new ladder?", "elephant"), ("It's ready! Where is the tree house?", "tree house"));
}
