using System.Runtime.CompilerServices;
using static Kestova.Camps.OwnAnswersScenes;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip forgets her speech and sees her friends instead. Everybody gets a certificate, and the last one is for the child.</summary>
public sealed partial class C12_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Goodbye and see you soon!", "🎓");

    public override Place[] Places =>
    [
        Place.Party,
        Place.LivingRoom,
        Place.Meadow,
        Place.Classroom,
        Place.Party,
        Place.Garden,
        Place.Station,
        Place.Classroom,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "fox", "mei", "owl", "panda", "mei", "pip", "owl", "mouse"];

    public override Word[] Words =>
    [
        new("certificate", Certificate),
        new("remember", Remember),
        new("memory", Memory),
        new("speech", Speech),
        new("hug", Hug),
        new("keep in touch", KeepInTouch),
        new("success", Success),
    ];

    public override Phrase[] Phrases => ["I've learnt so much!", "Do you remember when Fox dived?", ("What are you going to do next?", "certificate")];

    public override Phrase[] Tale => ["Pip has learnt a long speech for the last party.", "She looks at all her friends and forgets it, and they tell it together."];

    const string Certificate = "paper with a gold star",
    Remember = "mei and her photo",
    Memory = "photo in a frame",
    Speech = "pip behind a microphone",
    Hug = "bear and fox in each other's arms",
        KeepInTouch = "two houses and a letter", Success = "snail on the top step", Dive = "fox on the high board", Brave = "fox and his knees";

    // Everybody is there as in a photo of a class: four behind a bench, each busy with something else, and four near in front.
    static IEnumerable<Node> Everybody(Pose pose, Pose other, float gap = 0)
    {
        float Side(int i, float step) => (i - 1.5f) * step + (i < 2 ? -gap : gap);
        (string Who, Pose Pose, Sprite? Holds)[] behind = [("jun", Pose.Cheer, null), ("bear", Pose.Hold, "🎁"), ("panda", Pose.Eat, "🍰"), ("rabbit", Pose.Drink, "🥤")];
        (string Who, float Size)[] near = [("mouse", 1.35f), ("fox", .95f), ("owl", 1.05f), ("mei", .95f)];
        return
        [
            .. behind.Select((b, i) => Friend(b.Who, Side(i, 430 - gap / 2), b.Pose, .85f, -120, b.Holds)),
            Box(0, -260, 1800, 290, 20, "#E8A860", "#B9773F"), Box(0, -92, 1800, 60, 14, "#FFD9A0", "#E8B070"),
            .. near.Select((n, i) => Friend(n.Who, Side(i, 460 - gap / 2), i % 2 == 0 ? pose : other, n.Size, -420)),
        ];
    }

    // A helmet of glass round her whole head, ears and all.
    static Node InSpace(Node mouse, float size)
    {
        var (x, y) = (mouse.Position.X, mouse.Position.Y);
        return AsOne(mouse, Oval(x, y + 305 * size, 300 * size, 290 * size, "#DDF1FF14", "#A9D8FF2C").Edged(7 * size, "#F4F8FFD0"), Gleam(new(300 * size, 290 * size), .84f, 9 * size).At(x, y + 305 * size),
            Box(x, y + 172 * size, 190 * size, 36 * size, 16 * size, "#FFFFFF", "#B9C6DC"));
    }

    // She needs one round her house, too.
    static Node SnailInSpace(float x, float size) => AsOne(Friend("snail", x, size: size, y: -400).Meant(), Oval(x, -400 + 200 * size, 420 * size, 420 * size, "#DDF1FF14", "#A9D8FF2C").Edged(7 * size, "#F4F8FFD0"),
        Gleam(new(420 * size, 420 * size), .84f, 9 * size).At(x, -400 + 200 * size));

    static Node Paper(float y = 0, float height = 440) => Box(0, y, 580, height, 24, "#FFFDF2", "#F6E8C6").Edged(14, "#F2B33B");

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Certificate, () =>
        [
            Paper(20),
            Box(0, 130, 340, 26, 13, "#5C8FD8"),
            Box(0, 70, 420, 18, 9, "#C6CFDF"),
            Box(0, 30, 380, 18, 9, "#C6CFDF"),
            Pic("🎗️", 0, -170, 210),
            Pic("⭐", 0, -90, 190),
        ]);
        foreach (var (why, deed) in deeds)
        {
            Sprite.Paint(why, () => [Paper(0, 580), Pic(deed, 0, 50, 410), Text(why, 76, 0, -215, 540, 100, weight: 800)]);
            // Seen in somebody's hands, it has no small letters.
            Sprite.Paint($"{why}!", () => [Paper(), Pic(deed, 0, 0, 360)]);
        }
        Sprite.Paint(Dive, () => [Pic("diving-board", 0, -20, 590), Friend("fox", -60, Pose.Knees, .5f, 60)]);
        Sprite.Paint(Brave, () => [Box(0, -270, 580, 50, 18, "#3D8FE0", "#2B6FB8"), Friend("fox", 0, Pose.Knees, 1, -245), Shaking(0, -150, color: "#2B6FB8")]);
        Sprite.Paint(Memory, () =>
        [
            Box(0, 0, 580, 580, 30, "#F2B33B", "#D98F2B"),
            Box(0, 0, 480, 480, 16, "#BFE6FF"),
            Pic(Dive, 0, 0, 460),
        ]);
        Sprite.Paint(Remember, () =>
        [
            Friend("mei", -160, Pose.Hold, 1.15f, -295, holds: "🖼️"),
            Oval(130, 125, 340, 330, Color.White).Edged(8, "#B9C6DC"),
            Oval(0, -70, 50, 44, Color.White).Edged(6, "#B9C6DC"),
            Pic(Dive, 130, 125, 250),
        ]);
        Sprite.Paint(Speech, () => [Friend("pip", 0, Pose.Cheer, 1.15f, -280), Pic("🎤", 0, -170, 250)]);
        Sprite.Paint(Hug, () => [Together("fox", Pose.Hug, "bear", 0, .95f, -290), Pic("❤️", 0, 240, 110)]);
        Sprite.Paint(KeepInTouch, () =>
        [
            Pic("🏠", -150, -140, 310),
            Pic("🏡", 150, -140, 310),
            Pic("💌", -135, 150, 270),
            Pic("📞", 145, 150, 250),
        ]);
        Sprite.Paint(Success, () =>
        [
            Box(-190, -230, 190, 110, 10, "#8FC8F5"),
            Box(0, -180, 190, 210, 10, "#6FB0EA"),
            Box(190, -155, 190, 260, 10, "#4F98DC"),
            Pic("🐌", 150, 120, 290),
            Pic("🌟", -60, 190, 170),
        ]);
    }

    static Node Party(params IEnumerable<IPiece?> with) => Page(Place.Party, with);

    public Node V8() => Of(new C12_L24_V8(), Place.Classroom,
        new("fox", "Look, my knees are shaking! How do I feel?", View(Place.Beach, 1.3f, Mood.Evening, OnTheBoard(-60, 1.15f)), "nervous",
            "I was so nervous! Now I tell everybody.", "Look at my knees!", ("bored", "🥱"), ("nervous", "😰"))
        {
            Then = View(Place.Park, 1.2f, Mood.Day, Friend("fox", -640, Pose.Shout, 1.2f, -400), Friend("bear", -180, Pose.Ears, 1.1f, -400), Friend("mouse", 240, Pose.Ears, 1.5f, -400)),
        },
        new("owl", "Mei has learnt so much from her book. It's a …",
            View(Place.Library, 1.4f, Mood.Evening, Friend("mei", -380, Pose.Read, 1.35f, -400), Pic("📖", 330, -130, 620)), "book",
            "It's a book, and somebody lives in it!", "It's a book. Write: book!")
        {
            // What she reads about looks out of the book.
            Then = View(Place.Library, 1.2f, Mood.Day, Friend("mei", -640, Pose.Cheer, 1.2f, -400), Friend("🐉", 100, Pose.Cheer, 1.2f, -130).Floating(), Pic("📖", 100, -130, 620)),
        },
        new(Amina.Head, "I'm going home now. What do you say?", View(Place.Station, 1.3f, Mood.Evening, Amina.Friend(-300, Pose.Wave, 1.35f), Pic("🧳", 300, -190, 430)), "Goodbye!",
            "Goodbye! We live in the same world.", "I'm waving. I'm going home.", ("Happy birthday!", "🎂"), ("Goodbye!", "👋"))
        {
            Then = View(Place.Hills, 1.2f, Mood.Day, Pic("🌍", -180, 60, 760).Floating(), Amina.Friend(-560, Pose.Cheer, 1.1f), Friend("pip", 200, Pose.Cheer, 1.15f, -330)),
        },
        new("zarir", "They're having a hug. What do I want, too? A …",
            View(Place.Playground, 1.3f, Mood.Evening, Friend("zarir", -440, Pose.Beg, 1.3f, -400).Feels(Feeling.Sad), Together("fox", Pose.Hug, "bear", 330, 1.2f, -400)), "hug",
            "A hug is better than a gold cup!", "I want a hug. Write: hug!")
        {
            Then = View(Place.Playground, 1.7f, Mood.Evening, Together("zarir", Pose.Hug, "pip", -200, 1.2f, -400), Pic("🏆", 480, -150, 500)),
        },
        new("snail", "Hello! I've just come in. What do you say?", Page(Place.Classroom,
            Pic("🚪", 460, 0, 800),
            Friend("snail", -160, size: 2.2f)), "Welcome!",
            "Thank you. I've been walking since camp one.", "I've just come in!", ("Good night!", "🌙"), ("Welcome!", "🤗"))
        {
            // They carry her in.
            Then = Party(Friend("panda", -620, Pose.Cheer, .9f, -400), Friend("bear", -200, Pose.Cheer, .9f, -400), Friend("fox", 220, Pose.Cheer, .9f, -400),
                Friend("snail", -200, Pose.Cheer, 1, 110).Floating().Bobs(0, 40, .3f).Bobs(0, 40, 1), new Confetti()),
        }).WithAmina();

    static ((string Who, string Line)[] Lines, Node Page)[] Goodbye =>
    [
        ([("snail sad", "Wait … for … me!")],
            Night(Pic("🚀", 260, 160, 300).Moves(900, 800, .4f, 4), Pic("🌕", -420, 290, 230), Friend("snail", -420, size: 1.5f).Walks(-120))),
        ([("pip happy", "We never fly without a friend!"), ("snail happy", "Just … in … time!")],
            Night(
                Rocket(60, 900, flies: false).Moves(60, 110, .1f, 1.2f),
                Pic("🐌", -700, -240, 270).Moves(Snail.X + 60, Snail.Y + 110, 1.8f, 1).Grows(.41f, 1.8f, 1))),
        ([("owl proud", "And this window is yours, always."), ("pip happy", "Goodbye, and see you soon!")],
            Page(Place.Space, Rocket(-60, 20, flies: true).Moves(60, 90, .3f, 3).Moves(20, 50, 3.4f, 3), new Confetti())),
    ];

    static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Meadow, Mood.Night), with);

    static readonly Vector2 Snail = new(215, -82);

    // Everybody looks out of a window of their own, and the largest one is the child's.
    static Node Rocket(float x, float y, bool flies)
    {
        string[] aboard = ["panda", "bear", "fox", "pip", "owl", "mouse", "zarir", "rabbit", "jun", "mei", Amina.Head];
        return Group("rocket", x, y, 0, 0,
            flies ? Cut("M -640 -120 Q -780 -90 -880 0 Q -780 90 -640 120 Z", 40, "#FFB43A", "#F2562E") : null,
            Cut("M -420 -190 Q -560 -350 -720 -350 L -640 -150 Z", 20, "#F4636A", "#C93540"),
            Cut("M -420 190 Q -560 350 -720 350 L -640 150 Z", 20, "#F4636A", "#C93540"),
            Cut("M -640 -190 L 500 -200 Q 720 -160 860 0 Q 720 160 500 200 L -640 190 Q -690 0 -640 -190 Z", 30, "#FFFFFF", "#D3DEEC"),
            Cut("M 610 -176 Q 760 -120 860 0 Q 760 120 610 176 Q 650 0 610 -176 Z", 20, "#FF7C7F", "#D9404B"),
            Group("windows", 0, 0, 0, 0, InRows(12, 6, 160, 164, -185, 0).Select((at, i) => Group("window", at.X, at.Y, 0, 0,
                Oval(0, 0, 148, 148, "#FFD97A", "#E9A42C"),
                Oval(0, 0, 124, 124, "#C9EEFF", "#6CC0F4"),
                i < aboard.Length ? Pic(Role.Of(aboard[i]).Head, 0, 0, 112) : flies ? Pic("🐌", 0, 0, 112) : null))),
            Oval(440, 0, 300, 300, "#FFD97A", "#E9A42C"),
            Oval(440, 0, 258, 258, "#FFFDF2", "#FFE9A8"),
            flies ? Text("You!", 110, 440, 0, 250, color: "#E5484D", weight: 800).Comes(1) : null);
    }
}
