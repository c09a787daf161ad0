using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Pip plants a chocolate bar, and the ants have a party. So she learns how chocolate is really made.</summary>
public sealed class C11_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From the bean to the chocolate", "🍫");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Museum,
        Place.Shop,
        Place.Shop,
        Place.Jungle,
        Place.Jungle,
        Place.Kitchen,
        Place.Kitchen,
        Place.Market,
    ];

    public override string[] Hosts => ["pip", "owl", "rabbit", "zarir", "owl", "pip", "grandma", "panda", "pip"];

    public override Word[] Words =>
    [
        new("cocoa bean", "🫘"),
        new("roast", Roast),
        new("grind", Grind),
        new("powder", Powder),
        new("wrap", Wrap),
        new("made from", MadeFrom),
        new("chocolate bar", "🍫"),
    ];

    public override Phrase[] Phrases => ["What is chocolate made from?", "First the beans are dried.", "After that they are roasted."];

    public override Phrase[] Tale => ["Pip plants a piece of chocolate and waits for a chocolate tree.", "A farmer shows her how it really works."];

    const string Farmer = "👨🏾‍🌾", Roast = "beans in a pan", Grind = "Panda at the mill", Powder = "cocoa powder", Wrap = "Rabbit wraps",
        MadeFrom = "from tree to chair", CocoaTree = "cocoa tree", Fruit = "cocoa fruit", Opened = "open cocoa fruit", Gold = "golden bar",
        Beans = "heap of beans", Splash = "brown splash";

    static readonly Color chocolate = "#7A4528", dark = "#55301C", yellow = "#F7C531", gold = "#FFCF3F";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Fruit, 512, () => Group("", 0, 0, 600, 600,
            Oval(0, -10, 330, 520, yellow, "#D99A1E"),
            Oval(0, -10, 190, 500, "#FFD95C"),
            Oval(0, -10, 60, 490, yellow),
            Flat("stalk", 0, 265, 40, 80, "#7A5133", 14)).Turned(-24));
        Sprite.Paint(Opened, () =>
        [
            Oval(0, 0, 560, 330, yellow, "#D99A1E"),
            Oval(0, 10, 480, 250, "#FFF6DF"),
            .. InRows(10, 5, 86, 96, 0, 10).Select(at => Oval(at.X, at.Y, 76, 88, "#FFFFFF", "#E8D9BC")),
            .. InRows(10, 5, 86, 96, 0, 10).Select(at => Oval(at.X, at.Y, 36, 48, "#B98A5E")),
        ]);
        Sprite.Paint(CocoaTree, () =>
        [
            Flat("trunk", 0, -120, 90, 360, "#8A5A3C", 20),
            Oval(-130, 140, 320, 260, "#4FAE55"),
            Oval(130, 140, 320, 260, "#4FAE55"),
            Oval(0, 190, 380, 270, "#6CCB5F"),
            Pic(Fruit, -65, -40, 150),
            Pic(Fruit, 70, -95, 150),
            Pic(Fruit, -60, -185, 150),
        ]);
        Sprite.Paint(Beans, () => [.. Heap(chocolate)]);
        Sprite.Paint(Roast, () =>
        [
            Pic("campfire", -40, -160, 330),
            Oval(-40, 60, 430, 190, "#2E3350", "#1B1F38"),
            Flat("handle", 235, 70, 190, 42, "#2E3350", 20),
            .. InRows(7, 4, 84, 62, -40, 84).Select(at => Oval(at.X, at.Y, 72, 50, chocolate, dark)),
            Pic("💨", -170, 225, 120),
            Pic("💨", 60, 235, 120),
        ]);
        Sprite.Paint(Grind, () => [Friend("panda", 110, Pose.Push, .95f, -290).AtIt(), Pic("hand-mill", -165, -120, 330)]);
        Sprite.Paint(Powder, () =>
        [
            Oval(-60, -150, 440, 150, "#C9D3EA", "#96A5C6"),
            Flat("handle", 210, -90, 220, 40, "#C9D3EA", 20).Turned(24),
            Cut("M -200 130 Q -60 -330 80 130 Z", 20, chocolate, dark),
            Oval(-150, 130, 26, 26, chocolate),
            Oval(40, 170, 20, 20, chocolate),
        ]);
        Sprite.Paint(Gold, () =>
        [
            Pic("🍫", 0, 60, 440),
            Flat("paper", 0, -110, 330, 300, gold, 20),
            Flat("fold", 0, 30, 330, 36, "#FFE48A", 10),
            Flat("ribbon", 0, -110, 54, 300, Color.Red, 4),
        ]);
        Sprite.Paint(Wrap, () => [Friend("rabbit", 0, Pose.Hold, 1.02f, -290), Pic(Gold, 0, -130, 300)]);
        Sprite.Paint(MadeFrom, () => [Pic("🌳", -125, 110, 370), Pic("➡️", 150, 150, 150), Pic("🪑", 130, -120, 350)]);
        Sprite.Paint(Splash, () =>
        [
            Oval(0, -60, 560, 150, chocolate, dark),
            Oval(-210, 60, 70, 90, chocolate),
            Oval(30, 130, 80, 110, chocolate),
            Oval(220, 50, 60, 80, chocolate),
        ]);
        Sprite.Paint("cream", () => [Pic("☕", 0, -60, 560), Cloud(0, 170, 1.6f)]);
        Sprite.Paint("sheet of gold", () =>
        [
            Flat("sheet", 0, 0, 450, 450, gold, 20).Turned(-12),
            Flat("gleam", -60, 60, 60, 300, "#FFEFB0", 30).Turned(-40),
        ]);
    }

    static Node[] Heap(Color bean) =>
    [
        .. InRows(5, 5, 104, 0, 0, -200).Select(at => Oval(at.X, at.Y, 122, 86, bean, dark)),
        .. InRows(4, 4, 104, 0, 0, -130).Select(at => Oval(at.X, at.Y, 122, 86, bean, dark)),
        .. InRows(3, 3, 104, 0, 0, -60).Select(at => Oval(at.X, at.Y, 122, 86, bean, dark)),
        .. InRows(2, 2, 104, 0, 0, 10).Select(at => Oval(at.X, at.Y, 122, 86, bean, dark)),
        Oval(0, 76, 122, 86, bean, dark),
    ];

    static Node Cloud(float x, float y, float size) => Group("cream", x, y, 0, 0,
        Oval(-80 * size, 0, 150 * size, 120 * size, Color.White, "#E6ECF5"),
        Oval(80 * size, 0, 150 * size, 120 * size, Color.White, "#E6ECF5"),
        Oval(0, 40 * size, 180 * size, 140 * size, Color.White));

    // Somebody who has had chocolate.
    static Node Brown(string who, float x, float size = 1, Pose pose = Pose.Stand, float y = Ground) =>
        Friend(who, x, pose, size, y).Feels(Feeling.Yummy).OnFace(Oval(0, 0, 0, 0, "#7A4528C0"), .3f, .2f);

    public Node V1() => Story(
        ([("pip happy", "Grow, my little chocolate bar!")],
            Page(Place.Garden,
                Oval(120, -330, 420, 90, "#7A5133"),
                Pic("🍫", 120, -230, 260).Moves(120, -330, 1.2f, .8f),
                Friend("pip", -240, Pose.Kneel, 1.4f),
                Pic("spade", -520, -190, 300))),
        ([("fox surprised", "Why are you planting it? I'd eat it!")],
            Page(Place.Garden,
                Oval(60, -330, 420, 90, "#7A5133"),
                Pic("🍫", 60, -300, 200),
                Friend("pip", -330, Pose.Dig, 1.2f),
                Friend("fox", 480, Pose.Point, 1.25f).Feels(Feeling.Hungry))),
        ([("pip", "Because I want a whole chocolate tree.")],
            Page(Place.Garden,
            [
                Pic("🌳", 420, 80, 820).Comes(1),
                .. new[]
                {
                    (260f, 250f),
                    (420, 330),
                    (580, 240),
                    (340, 120),
                    (510, 110),
                }.Select((at, i) => Pic("🍫", at.Item1, at.Item2, 120).Comes(1.4f + i * .2f)),
                Friend("pip", -280, Pose.Water, 1.3f).FacingRight(),
            ])),
        ([("pip", "Good morning, tree! … Tree?")],
            Page(new Backdrop(Place.Garden, Mood.Evening),
            [
                Pic("pillow", -470, -300, 300),
                Friend("pip", -460, Pose.WakeUp, 1.25f).Feels(Feeling.Surprised, 1.4f),
                Oval(60, -320, 380, 90, "#7A5133"),
                .. Enumerable.Range(0, 6).SelectMany(i => new[]
                {
                    Pic("🐜", 60 + i * 130, -270, 130).Moves(210 + i * 130, -270, .3f, 3),
                    Flat("piece", 60 + i * 130, -205, 56, 44, chocolate, 8).Moves(210 + i * 130, -205, .3f, 3),
                }),
            ])),
        ([("🐜 happy", "Thank you for the party!")],
            Page(Place.Garden,
                Pic("🐜", 300, -130, 520),
                Flat("piece", 300, 110, 190, 140, chocolate, 20),
                Flat("line", 300, 110, 10, 130, dark, 4),
                Friend("pip", -420, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Surprised))),
        ([($"{Farmer} laughs", "Chocolate isn't planted, it's made. Come with me!")],
            Page(Place.Garden,
                Friend(Farmer, 320, Pose.Laugh, 1.25f),
                Friend("pip", -200, Pose.Shoulders, 1.2f).Feels(Feeling.Sad),
                Friend("fox", -560, Pose.Laugh, 1.1f))),
        ([("pip", "What is chocolate made from, then?")],
            Page(Place.Jungle,
                Pic(CocoaTree, 330, 50, 900),
                Friend("pip", -200, Pose.PointUp, 1.15f),
                Friend("fox", -560, Pose.UseATelescope, 1.1f))),
        ([($"{Farmer} proud", "From these: forty cocoa beans!")],
            Page(Place.Jungle,
                Friend(Farmer, -400, Pose.Point, 1.3f),
                Pic(Fruit, 260, -60, 460).Leaves(1),
                Pic(Opened, 260, -60, 620).Comes(1),
                Friend("pip", 720, Pose.Clap, 1))),
        ([("fox", "Yuck! That's as bitter as medicine!")],
            Page(Place.Jungle,
                Friend("fox", -200, Pose.Mouth, 1.45f).Feels(Feeling.Yucky),
                Pic("🫘", 130, 120, 150).Moves(420, -300, .3f, .8f),
                Friend("pip", 520, Pose.Laugh, 1.1f))),
        ([("pip", "Then I'll plant this instead. When can I eat?")],
            Page(Place.Garden,
                Friend("pip", 60, Pose.Plant, 1.4f),
                Friend(Farmer, 560, Pose.Think, 1.15f),
                Friend("fox", -600, Pose.Drink, 1.05f))),
        ([($"{Farmer} friendly", "In about four years.")],
            Page(Place.Garden,
            [
                Friend(Farmer, 620, Pose.Point, 1.15f),
                .. SideBySide(4, 245).Select((x, i) => Panel("year",
                    x - 60, 150, 215, 230, Color.White,
                    Text($"{i + 1}", 130, 0, 0, 200, weight: 800)).Comes(.3f + i * .4f)),
                Pic("🌱", -180, -260, 190),
                Friend("pip", -720, Pose.Head, 1.05f).Feels(Feeling.Surprised),
            ])),
        ([("pip content", "Good. I've brought my bed.")],
            Page(new Backdrop(Place.Garden, Mood.Evening),
                Friend("pip", 0, Pose.SleepInBed, 1.4f),
                Pic("🌱", -560, -260, 210),
                Pic("🐜", 480, -290, 110).Moves(620, -290, .5f, 2),
                Pic("🐜", 640, -290, 110).Moves(780, -290, .5f, 2))));

    public Node V2() => LookFirst.ThenTap(Place.Museum,
        [
            ("owl", "What is it made from? From a tree.",
                Page(Place.Museum, Friend("owl", -460, Pose.Point, 1.25f), Pic("🪑", 200, -110, 480), Pic("🌳", 620, 60, 420).Comes(1.8f))),
            ("owl", "Cheese is made from milk. Mouse knows that.",
                Page(Place.Museum,
                    Friend("owl", -520, Pose.Hold, 1.2f, holds: "🥛"),
                    Pic("🧀", 120, -170, 380),
                    Friend("mouse", 520, Pose.Eat, 1.5f, holds: "🧀").OnFace(Oval(0, 0, 0, 0, Color.White), .3f, .2f))),
            ("owl", "Glass is made from sand and great heat.",
                Page(Place.Museum,
                    Friend("owl", -560, Pose.Point, 1.2f),
                    Pic("🪟", -40, 60, 420),
                    Oval(420, -310, 460, 170, "#F3D38A", "#D9AE5A"),
                    Oval(420, -250, 260, 150, "#F7DFA0"),
                    Pic("🔥", 420, -60, 260))),
            ("owl yummy", "Bread is made from flour. And flour is a powder.",
                Page(Place.Museum, Friend("owl", -420, Pose.Eat, 1.25f, holds: "🍞"), Pic("flour", 260, -110, 460), Pic("🍞", 640, -180, 300))),
        ],
        [
            Friend("owl", -800, Pose.Point, .9f),
            Pic("🪑", -560, -200, 290),
            .. SideBySide(5, 270).SelectMany(x => new[] { Flat("stand", 290 + x, -265, 230, 170, "#F6F0E2", 16), Flat("top", 290 + x, -180, 256, 34, "#E3D3B0", 12) }),
        ],
        [
            Spot("tree", "🌳", -250, 10, 350, tree => tree.Wobbles(3, .1f), Pic("🐦", -900, 330, 130).Moves(-290, 190, .1f, .7f), Pic("🐦", 400, 430, 130).Moves(-190, 130, .3f, .8f)),
            Spot("sand", 20, -50, 250, 250,
                Sand(),
                Sand(), Pic("🔥", 20, -20, 190).Comes(.1f).Leaves(.9f), Pic("🪟", 20, 170, 290).Comes(.9f)),
            Spot("cow", "🐄", 290, -50, 270, cow => cow.Wobbles(4, .1f), Friend("mouse", 300, Pose.Cheer, .55f, 35).Comes(.2f), Pic("🥛", 430, 230, 150).Comes(.5f)),
            Spot("flour", "flour", 560, -50, 250, flour => flour.Wobbles(10, .1f), Pic("💨", 480, 150, 180).Comes(.3f), Pic("🍞", 620, 190, 210).Comes(.8f)),
            Spot("cheese", "🧀", 830, -70, 230, cheese => cheese),
        ],
        ("What was this chair before?", "tree", "Right. Birds sat on it first."),
        ("The beach is full of it, and windows need it.", "sand", "Yes! You can look through a beach."),
        ("Who helps Mouse to make cheese?", "cow", "Moo! Of course."),
        ("It's white and light, and Grandma bakes with it.", "flour", "Don't sneeze now!"));

    static Node Sand() => AsOne(Oval(20, -125, 250, 80, "#F3D38A", "#D9AE5A"), Cut("M -110 0 Q 0 -260 110 0 Z", 20, "#F7DFA0", "#E3BC6A").At(20, -125), Pic("🐚", 60, -110, 70));

    public Node V3()
    {
        (Word Word, Node[] Calls)[] words =
        [
            (Taught("cocoa bean", "A cocoa bean is as big as an almond."), [Pic("🫘", -50, -20, 200), Pic("🌰", 80, -50, 120)]),
            (Taught("roast", "Bear roasts them very slowly."), [Up("bear", Pose.Stand, 60), Pic(Roast, -70, -30, 170)]),
            (Taught("grind", "Grandpa grinds his coffee by hand."), [Up("grandpa", Pose.Push, 50, .48f).AtIt(), Pic("hand-mill", -60, -50, 140).Wobbles(8, .3f).Wobbles(8, .9f)]),
            (Taught("powder", "The powder made Fox sneeze."), [Up("fox", Pose.Nose, 30), Pic(Powder, -70, -70, 120), Pic("💨", -80, 70, 120).Comes(.5f)]),
            (Taught("wrap", "Wrap it well, it's a secret!"), [Up("rabbit", Pose.Hold, 0, .56f, Gold)]),
            (Taught("made from", "My boat is made from a nutshell."),
                [Up("mouse", Pose.Wave, 0, .6f), Cut("M -120 0 H 120 Q 100 100 0 100 Q -100 100 -120 0 Z", 16, "#C98E5C", "#8A5A3C").At(0, -30), Oval(0, -125, 270, 34, "#6CC0F4")]),
            (Taught("chocolate bar", "One chocolate bar, six friends!"),
                [Pic("🍫", 0, -10, 130), .. InRows(6, 3, 86, 190, -20, -10).Zip(["🦊", "🐻", "🐰", "🐼", "🐭", "🐥"], (at, who) => Pic(who, at.X, at.Y, 84))]),
        ];
        // Every other one stands a little further back.
        return ReadTheCard([.. words.Select((w, i) => (w.Word, Group(w.Word.Text, -450 + i * 212, i % 2 == 0 ? -230 : -85, 250, 250, w.Calls)))]);
    }

    public Node V4() => Dialogue(
        ("zarir happy", "Welcome! Shall I wrap your chocolate bar?", "🍫, bear run"),
        ("bear worried", "Yes, please. It's for my grandma."),
        ("zarir proud", "Gold paper, red paper, a ribbon …", $"🍫 becomes 🎁, bear worried"),
        ("bear worried", "It's warm in here. Please be quick!", "☀️ at -40 300, 🎁 size 1.2"),
        ("zarir proud cheers", "There! The most beautiful present in town!", "☀️ goes, 🎁 goes, bear 🎁 happy"),
        ("bear surprised", "Why does it say \"splash\"?", $"{Splash} at 580 -330 size 1.4, bear 🎁 surprised, zarir surprised"));

    (string Who, string Line, Node Page)[] LongWay() =>
    [
        (Farmer, "Cocoa fruits grow on the trunk of the tree.",
            Page(Place.Jungle, Pic(CocoaTree, 260, 60, 920), Friend(Farmer, -360, Pose.Point, 1.25f))),
        ("pip happy", "It's as yellow as I am!",
            Page(Place.Jungle, Pic(Fruit, 200, -60, 620), Friend("pip", -160, Pose.Hug, 1.5f).FacingRight())),
        (Farmer, "The beans lie in sweet white jelly.",
            Page(Place.Jungle, Friend(Farmer, -480, Pose.Point, 1.2f), Pic(Opened, 240, -60, 800))),
        ("fox yummy", "Mmm! It tastes like lemonade!",
            Page(Place.Jungle, Friend("fox", -260, Pose.Eat, 1.5f, holds: Opened), Pic("lemonade", 380, 0, 460).Comes(1))),
        (Farmer, "For six days they sleep under banana leaves.",
            Page(new Backdrop(Place.Jungle, Mood.Night),
                Pic(Beans, 160, -200, 560),
                Pic("🍃", 60, 330, 420).Moves(60, -150, .6f, 1),
                Pic("🍃", 300, 330, 420).Moves(300, -150, 1, 1),
                Friend(Farmer, -520, Pose.Carry, 1.2f, holds: "🍃"))),
        ("pip surprised", "They're getting warm and brown!",
            Page(Place.Jungle, Pic(Beans, 220, -130, 640), Pic("💨", 130, 280, 170), Pic("💨", 330, 300, 170), Friend("pip", -320, Pose.Point, 1.4f))),
        (Farmer, "Now the beans are dried in the sun.",
            Page(Place.Farm,
            [
                Pic("☀️", 560, 350, 300),
                Flat("cloth", 240, -320, 1180, 190, "#FFE9C2", 30),
                .. InRows(18, 9, 122, 70, 240, -315).Select(at => Oval(at.X, at.Y, 84, 52, chocolate, dark)),
                Friend(Farmer, -600, Pose.Sweep, 1.15f).FacingRight(),
            ])),
        ("bear happy", "May I dance on them?",
            Page(Place.Farm,
            [
                Flat("cloth", 120, -340, 1300, 190, "#FFE9C2", 30),
                .. InRows(18, 9, 136, 70, 120, -335).Select((at, i) => Oval(at.X, at.Y, 84, 52, chocolate, dark).Turns(180, i % 5 * .4f, .5f)),
                Friend("bear", 120, Pose.Dance, 1.25f, -330).Dressed(shoes: "#8A5A3C"),
                Pic("👟", -700, -310, 150),
                Pic("👟", -590, -320, 150),
            ])),
        ("mouse effort", "They're put into sacks. Heavy sacks!",
            Page(Place.Farm, Pic("sack", -130, -110, 520), Pic("sack", -560, -130, 470), Friend("mouse", 420, Pose.Pull, 1.5f).AtIt())),
        ("owl", "They travel across the ocean for three weeks.",
            Page(Place.ShipDeck, Pic("sack", 330, -170, 400), Pic("sack", 640, -190, 360), Friend("owl", -260, Pose.UseATelescope, 1.35f))),
        ("rabbit", "After that they are roasted.",
            Page(Place.Kitchen, Pic(Roast, 240, -60, 660), Friend("rabbit", -360, Pose.Point, 1.35f))),
        ("fox content", "Now it smells like my birthday!",
            Page(Place.Kitchen,
                Friend("fox", -200, Pose.Stand, 1.45f).Feels(Feeling.Content),
                Pic("💨", 120, 60, 220),
                Pic("🎂", 420, 170, 380).Comes(1),
                Pic(Roast, 560, -240, 300))),
        ("bear", "The beans are broken, and their shells fly away.",
            Page(Place.Kitchen,
            [
                Friend("bear", -420, Pose.Hold, 1.25f, holds: "🪭"),
                Pic(Beans, 160, -220, 460),
                .. Enumerable.Range(0, 7).Select(i => Pic("🍂", 60 + i * 50, -130, 100).Moves(360 + i * 90, 380 - i % 3 * 130, .3f + i * .15f, 1.6f)),
            ])),
        ("panda effort", "Then we grind them between two hot stones.",
            Page(Place.Kitchen,
                Flat("stone", 0, -270, 560, 130, "#8E97AE", 50),
                Flat("on it", 0, -150, 500, 110, "#B4BCCF", 50).Turns(4, .3f, .5f).Turns(-4, 1, .5f).Turns(4, 1.7f, .5f),
                Pic(Beans, 0, 30, 260),
                Friend("panda", 380, Pose.Push, 1.25f).AtIt())),
        ("panda surprised", "That isn't powder. It's liquid!",
            Page(Place.Kitchen,
                Flat("stone", 300, -170, 420, 120, "#8E97AE", 50),
                Flat("on it", 300, -60, 380, 110, "#B4BCCF", 50),
                Flat("river", 0, -390, 1960, 170, chocolate, 0),
                Oval(300, -290, 200, 180, chocolate),
                Friend("panda", -320, Pose.Jump, 1.25f))),
        ("mum", "Sugar and milk are added.",
            Page(Place.Kitchen,
                Pic("plain-bowl", 160, -170, 560),
                Oval(160, -80, 400, 100, chocolate),
                Pic("sugar-bowl", -60, 200, 260).Turns(-50, .4f, .6f),
                Pic("🥛", 380, 210, 260).Turns(60, 1.2f, .6f),
                Friend("mum", -560, Pose.Point, 1.2f))),
        ("bear tired", "It's stirred all day and all night.",
            Page(
                new Backdrop(Place.Kitchen, Mood.Night),
                Friend("bear", 240, Pose.Cook, 1.35f).Feels(Feeling.Tired),
                Clock(3, 0, 600, 220, 260),
                Pic("🌙", -560, 230, 200))),
        ("fox hungry", "And who tastes it? I'm free!",
            Page(Place.Kitchen,
                Friend("fox", -240, Pose.PointUp, 1.45f).Feels(Feeling.Hungry),
                Pic("plain-bowl", 330, -170, 560),
                Oval(330, -80, 400, 100, chocolate))),
        ("mum", "It's poured out, and it goes hard.",
            Page(Place.Kitchen,
            [
                Friend("mum", -520, Pose.Hold, 1.2f, holds: "🫕"),
                .. InRows(6, 3, 300, 230, 300, -140).Select((at, i) => Group("form", at.X, at.Y, 270, 200,
                    Flat("form", 0, 0, 270, 200, "#C9D3EA", 24),
                    Flat("in it", 0, 0, 230, 160, chocolate, 14),
                    Pic("🍫", 0, 0, 190).Comes(.8f + i * .3f))),
            ])),
        ("rabbit proud", "I wrap every chocolate bar in gold.",
            Page(Place.Kitchen,
            [
                Friend("rabbit", -380, Pose.Carry, 1.4f, holds: Gold),
                .. InRows(6, 3, 230, 250, 360, -100).Select((at, i) => Pic(Gold, at.X, at.Y, 230).Comes(.2f + i * .3f)),
            ])),
        ("pip yummy", "And I open it again!",
            Page(Place.Kitchen,
                Friend("pip", 0, Pose.Eat, 1.6f, holds: "🍫"),
                Pic("sheet of gold", -520, -250, 260),
                Pic("sheet of gold", 520, -270, 220))),
    ];

    public Node V5()
    {
        var way = LongWay();
        var look = new IntroPartNext();
        Tell(look, [.. way.Select(w => (w.Who, w.Line))]);
        (string Name, Sprite Picture, float X, float Y, Func<Node, Node> Does)[] things =
        [
            ("tree", CocoaTree, -740, -190, tree => tree.Wobbles(6, .1f).Wobbles(6, .6f)),
            ("leaves", "🍃", -740, 170, leaves => leaves.Bobs(0, 90, .1f).Turns(360, .1f, .8f)),
            ("sun", "☀️", -420, -20, sun => sun.Turns(180, .1f, 1.4f)),
            ("ship", "sailing-ship", -90, 190, ship => ship.Moves(110, 120, .1f, 1.3f)),
            ("fire", "campfire", 270, 230, fire => fire.Grows(1.3f, .1f, .4f)),
            ("mill", "hand-mill", 400, -170, mill => mill.Wobbles(12, .1f).Wobbles(12, .6f)),
            ("gold paper", "sheet of gold", 750, 70, paper => paper.Turns(360, .1f, .8f)),
        ];
        (string Line, string Answer)[] asked =
        [
            ("Where does everything begin?", "tree"),
            ("Who keeps the beans warm for six days?", "leaves"),
            ("First the beans are dried. Who does that?", "sun"),
            ("How do they get to us?", "ship"),
            ("What do we roast them on?", "fire"),
            ("What do we grind them with?", "mill"),
            ("What does a chocolate bar wear?", "gold paper"),
        ];
        var quiz = new IntroTapPartNext { rightAudio = "fx:right", answerList = [.. asked.Select(a => a.Answer)] };
        Tell(quiz, [.. asked.Select(a => a.Line)]);
        var last = new IntroPartNext();
        Tell(last, ("owl", "We made a hundred. Where are the other ninety-nine?"));
        var root = new C11_L07_V5();

        // They lie along the way, from the jungle to the shop.
        var road = Scene(quiz,
        [
            // A map: beans grow on one side of the sea, and on the other one people like chocolate.
            Box(0, 0, 1960, 1100, 0, "#A9DF83", "#83C866"),
            Stroke("M 0 700 C -120 300 160 100 0 -160 S 100 -500 0 -700", 400, "#7FD0F5", "#4FB2EA").At(-90, 0),
            Stroke("M -700 -230 C -820 60 -560 60 -560 200 S -300 260 -90 180 S 200 330 330 190 S 420 -200 540 -230 S 740 -140 760 60", 60, "#FFF1C9"),
            .. things.Select(t => Playing(t.Name, t.Picture, t.X, t.Y, 290, t.Does).Calls(quiz.buttonCallBack)),
        ]);
        string[] eaters = ["fox", "bear", "rabbit", "mouse", "panda", "pip", "zarir"];
        Node Party(params IEnumerable<IPiece?> with) => Page(Place.Kitchen,
            [.. eaters.Zip(SideBySide(7, 215), (who, x) => Brown(who, 190 + x, .8f, y: Ground + 20)), Friend("owl", -760, Pose.Think, 1), .. with]);
        var end = Scene(last, Party());
        var present = Later(Scene(
            new Part(),
            Party(Pic(Gold, -170, 320, 330), TextButton("go on", "One is for you!", 300, 310, 640, 140, Color.Green, root.EndPart))));
        look.NextObject = road;
        quiz.NextObject = end;
        last.NextObject = present;
        return Scene(root, Scene(look, way.Select(w => w.Page)), Later(road), Later(end), present);
    }

    // Everybody works under the trees.
    public Node V6() => LookFirst.ThenTap(Place.Jungle, [],
        [Pic(CocoaTree, -560, 90, 620), Friend("pip", -800, Pose.UseATelescope, .8f)],
        [
            Spot("cocoa bean", PictureOf("cocoa bean"), -480, -260, 220, bean => bean, Pic(Opened, -480, -60, 310).Comes(.1f)),
            Spot("grind", -190, -110, 400, 460,
                Grinding(Pose.Stand),
                Grinding(Pose.Push), Pic("💨", -330, -60, 130).Comes(.3f)),
            Spot("roast", PictureOf("roast"), 290, -180, 310, pan => pan.Bobs(0, 40, .1f).Bobs(0, 40, .8f), Pic("🎂", 290, 130, 220).Comes(.3f)),
            Spot("powder", PictureOf("powder"), 560, -250, 230, powder => powder.Leaves(.5f), Pic("💨", 560, -100, 260).Comes(.1f).Leaves(.7f), Brown("fox", 560, .68f, Pose.Shoulders).Comes(.5f)),
            Spot("wrap", 800, -110, 260, 460,
                AsOne(Friend("rabbit", 800, Pose.Hold, .78f, holds: "🍫"), Pic("sheet of gold", 800, 170, 170)),
                Friend("rabbit", 800, Pose.Hold, .78f, holds: Gold).Feels(Feeling.Proud), Pic("✨", 880, 30, 130).Comes(.2f)),
        ],
        ("It was in a yellow fruit, and it's bitter.", "cocoa bean", "A cocoa bean has forty brothers and sisters."),
        ("Panda's arm goes round and round.", "grind", "And out comes something fine."),
        ("After the sun comes the fire, and it smells of birthday.", "roast", "After that they are ground."),
        ("Don't sneeze, or it'll be all over the kitchen!", "powder", "Achoo! Now Fox is a bear."),
        ("It's thin and gold, and then it has a ribbon.", "wrap", "What a lovely present!"));

    static Node Grinding(Pose pose) => AsOne(Pic("hand-mill", -300, -220, 250), Friend("panda", -120, pose, .75f).AtIt());

    public Node V7()
    {
        (string Line, Node Page)[] told =
        [
            ("Milk first. It mustn't boil!", Evening(Friend("grandma", 0, Pose.Cook, 1.3f), Pic("🥛", 420, -40, 300))),
            ("Two spoonfuls of cocoa powder for each of you.",
                Evening(
                    Friend("grandma", -420, Pose.Hold, 1.25f, holds: Powder),
                    Pic(Powder, 140, 0, 330).Comes(.8f),
                    Pic(Powder, 500, 0, 330).Comes(1.4f))),
            ("Stir slowly, or there'll be islands.",
                Evening(
                    Friend("grandma", -460, Pose.Point, 1.2f),
                    Oval(240, -150, 800, 420, "#8CA0C4", "#6B7EA6"),
                    Oval(240, -120, 700, 330, "#B98057"),
                    Oval(80, -90, 130, 70, dark),
                    Oval(390, -150, 110, 60, dark),
                    Pic("🌴", 80, -10, 130),
                    Pic("🥄", 250, 60, 360).Moves(330, 20, .3f, .7f).Moves(170, 20, 1, .7f).Moves(250, 60, 1.8f, .7f))),
            ("And a white cloud on top.",
                Evening(
                    Friend("grandma", -560, Pose.Hold, 1.15f, holds: "cream"),
                    Friend("mei", -120, Pose.Hold, 1.1f, holds: "cream"),
                    Friend("fox", 280, Pose.Hold, 1.1f, holds: "cream"),
                    Friend("jun", 660, Pose.Hold, 1.1f, holds: "cream"))),
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("What goes into the pot before the cocoa?", "milk", "Right. Nice and warm."),
            ("It's brown and dry, and Grandma takes two spoonfuls.", "powder", "Yes! Cocoa powder."),
            ("What does she need to stop the islands?", "spoon", "Round and round it goes."),
            ("It sits on top, and then on Fox's nose.", "cream", "Fox, you look like Grandpa!"),
        ];
        var part = new C11_L07_V7
        {
            introSectionCount = told.Length,
            isRepeat = true,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightStringList = [.. asked.Select(a => a.Reply)],
            rightAudioList = Spoken(asked.Select(a => a.Reply)),
        };
        Tell(part, [.. told.Select(t => t.Line)]);
        // All of it goes into the pot, but for the cream.
        const float pot = 180;
        Node[] things =
        [
            Spot("milk", "🥛", -400, 0, 260, milk => milk.Moves(pot - 150, 290, .1f, .5f).Turns(-70, .6f, .4f).Leaves(1.8f)),
            Spot("powder", PictureOf("powder"), -130, -10, 250, powder => powder.Moves(pot, 300, .1f, .5f).Turns(-100, .6f, .4f).Leaves(1.6f)),
            Spot("spoon", "🥄", 470, 0, 260, spoon => spoon.Moves(pot + 60, 190, .1f, .5f).Moves(pot - 60, 190, .6f, .4f).Moves(pot + 60, 190, 1, .4f).Moves(pot, 190, 1.4f, .3f)),
            Spot("cream", "cream", 760, 0, 270, cream => cream.Leaves(.3f), Friend("fox", 760, Pose.Cheer, .9f, -150).InAHole().Feels(Feeling.Laughs).Appears(.3f), Cloud(760, 78, .24f).Appears(.3f)),
        ];
        part.testPanel = Later(Group("table", 0, 0, World.Width, World.Height,
        [
            .. LongTable(-560, 930, -130),
            Pic("pot", pot, 20, 340),
            .. things.Select(t => t.Calls(part.buttonCallBack)),
        ]));
        return Scene(part,
        [
            new Backdrop(Place.Kitchen, Mood.Evening),
            .. told.Select(t => t.Page),
            .. asked.Select(_ => Later(Group("question", 0, 0, World.Width, World.Height, Friend("grandma", -740, Pose.Point, 1.05f)))),
            part.testPanel,
        ]);

        static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Kitchen, Mood.Evening), with);
    }

    public Node V8() => SpellThem(
        (new("bean", "🫘", "Out of the bean comes chocolate.", "It's small and brown, and chocolate begins with it."), "or"),
        (Taught("roast", "Roast them, but don't burn them!", "We do it over the fire."), "ei"),
        (Taught("wrap", "Wrap it up, and nobody knows.", "Paper, ribbon, ready!"), "eo")).Coloured(chocolate, "#FFE9C2");

    // Everything goes along on a belt, from the bean to the present.
    public Node V9() => Closing(new CardQuizPart().LooksFor(Place.Market,
        [
            Box(0, 100, 1960, 900, 0, "#FFF1D6", "#F6DDB4"),
            Box(0, -430, 1960, 220, 0, "#D9A574", "#B9804E"),
            Flat("window", -30, 250, 400, 370, Color.White, 40),
            Flat("sky", -30, 250, 360, 330, "#BFE6FF", 28),
            Flat("poster", 390, 240, 350, 340, Color.White, 24),
            Host(),
            Box(300, -285, 1400, 110, 55, "#5B6480", "#3A4159"),
            .. SideBySide(7, 205).Select(x => Oval(300 + x, -285, 74, 74, "#C9D3EA", "#96A5C6")),
        ],
        [
            OnTheBelt(0, "cocoa bean", "🫘", bean => bean.Bobs(0, 60, .1f), Pic(Fruit, -290, 70, 170).Comes(.1f)),
            OnTheBelt(1, "roast", Roast, pan => pan.Bobs(0, 50, .1f).Bobs(0, 50, .7f)),
            OnTheBelt(2, "grind", Grind, mill => mill.Wobbles(8, .1f).Wobbles(8, .6f)),
            OnTheBelt(3, "powder", Powder, powder => powder.Wobbles(8, .1f), Pic("🥛", 385, 0, 130).Comes(.2f)),
            OnTheBelt(4, "chocolate bar", "🍫", bar => bar.Bobs(0, 50, .1f), Pic("🐜", 560, 40, 100).Comes(.1f), Pic("🐜", 680, 40, 100).Comes(.4f)),
            OnTheBelt(5, "wrap", Wrap, rabbit => rabbit.Bobs(0, 60, .1f), Pic("✨", 900, 50, 110).Comes(.3f)),
            Spot("cocoa tree", CocoaTree, -30, 270, 330, tree => tree.Wobbles(3, .1f), Pic(Fruit, 20, 230, 80).Moves(150, 130, .2f, .6f)),
            Spot("made from", PictureOf("made from"), 390, 240, 300, sign => sign.Wobbles(6, .1f).Wobbles(6, .7f)),
        ],
        ("What is chocolate made from? Say it with one small picture!", "cocoa bean"),
        ("First the beans are dried, and after that they are … Mmm!", "roast"),
        ("Two stones and a strong arm. What do we do?", "grind"),
        ("You can blow it away, but it's good in milk.", "powder"),
        ("Pip planted it, and the ants had a party.", "chocolate bar"),
        ("Rabbit hides the brown thing in gold.", "wrap"),
        ("First a tree, now a chair. What do these pictures tell you?", "made from"),
        ("Its yellow fruits grow on the trunk.", "cocoa tree"),
        ("It has twelve pieces, and you can share it.", "chocolate bar"),
        ("Is it a present already? No, first we must …", "wrap")), Grows.Cake)
        .Ends("pip", "Happy birthday, little tree! Three years to go!");

    static Node OnTheBelt(int place, string name, Sprite picture, Func<Node, Node> does, params IEnumerable<IPiece?> with) =>
        Spot(name, picture, -290 + place * 225, -125, 220, does, with);
}
