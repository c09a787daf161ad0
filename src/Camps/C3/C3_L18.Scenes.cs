using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Nobody can pull out the giant cabbage, until the smallest one helps.</summary>
public sealed class C3_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The giant cabbage", "🥬");

    public override Place[] Places => [Place.Farm, Place.Street, Place.Market, Place.Garden, Place.Farm, Place.Garden, Place.Forest, Place.Farm];

    public override string[] Hosts => ["fox", "rabbit", "pip", "panda", "👨🏻‍🌾", "mouse", "bear", "rabbit"];

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void PaintSeeds()
    {
        Sprite.Paint("cabbage seeds", 512, canvas =>
        {
            foreach (var (x, y) in new[] { (150f, 170f), (300, 130), (390, 260), (250, 290), (120, 340), (330, 400) })
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 62} {y} A 62 62 0 0 1 {x + 62} {y} A 62 62 0 0 1 {x - 62} {y} Z"), "#8A5A3C", "#4E3021");
        });
        Sprite.Paint("pepper seed", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 60 Q 330 110 410 200 Q 470 330 360 420 Q 240 480 140 400 Q 50 300 120 190 Q 180 100 256 60 Z", "#FFF3CF", "#EBCB86");
            Drawn.Line(canvas, "M 256 130 Q 200 220 190 330 M 256 130 Q 320 220 330 320", "#D9B066", 12);
        });
        Sprite.Paint("flower seed", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 30 Q 400 190 390 340 Q 370 480 256 486 Q 142 480 122 340 Q 112 190 256 30 Z", "#3A4160", "#1E2333");
            Drawn.Line(canvas, "M 256 92 V 440 M 204 160 Q 168 270 192 400 M 308 160 Q 344 270 320 400", "#F2F6FB", 18);
        });
    }

    const string Farmer = "👨🏻‍🌾";

    // Half of it is in the ground.
    static IEnumerable<Node> Cabbage(float x, float size = 560) => [Figure("🥬", x, -90, size), Pill("earth", x, -330, size * 1.25f, 150, "#9A6844")];

    // Pulls, and pulls again.
    static Node Pulling(string who, float x, float size = 1) => Friend(who, x, Pose.Point, size).Turns(8, .8f, .5f).Turns(0, 1.5f, .4f).Turns(10, 2.2f, .5f).Turns(0, 3, .4f);

    public Node V1() => Story(
        ([(Farmer, "Look at my cabbage! It's as big as a car!"), ("fox", "Wow! Let's make a soup!")],
            Page(Place.Farm, [Friend(Farmer, -680, Pose.Point), .. Cabbage(300), Pic("🚗", -290, -230, 320), Friend("fox", 1250).Walks(790, 2).Does(Pose.Cheer, 4)])),
        ([(Farmer, "I pull, and I pull, and I pull!"), (Farmer, "I can't pull it out!")],
            Page(Place.Farm, [Pulling(Farmer, -310), .. Cabbage(180), Friend("fox", 770, Pose.Think), Big("💦", -330, 330, 150).Comes(2.4f)])),
        ([("🐎", "I'm strong! I can pull, too!"), ("fox", "And I can help! One, two, three, pull!")],
            Page(Place.Farm, [Pulling("fox", -800, .85f), Pulling("🐎", -500, .9f), Pulling(Farmer, -170), .. Cabbage(290), Big("💪", -520, 370, 150).Comes(1)])),
        ([("fox", "Oh! We are all on the ground."), ("🐎", "It doesn't move!")],
            Page(Place.Farm, [Friend("fox", -700, Pose.Sleep, .75f), Friend("🐎", -190, size: .85f).Turns(28, .1f, .3f), Friend(Farmer, 60, Pose.Sleep, .7f), .. Cabbage(590), Figure("💫", -560, 20, 150)])),
        ([("🪱", "Let me help!"), ("fox", "You, little worm? You are so small!")],
            Page(Place.Farm, [Friend("fox", -680, Pose.Stand).Does(Pose.Think, 2), .. Cabbage(240), Figure("🪱", -130, -420, 190).Moves(-130, -240, .3f, .8f), Friend(Farmer, 780, Pose.Point)])),
        ([("🪱", "I can dig! Yum, yum, the ground is soft now."), ("fox", "Look! The cabbage can fly!")],
            Page(Place.Farm, [Friend("fox", -740, Pose.Stand).Does(Pose.Cheer, 3.4f), Pill("earth", 140, -330, 700, 150, "#9A6844"), Figure("🥬", 140, -90, 560).Turns(8, .4f, .3f).Turns(-8, .9f, .3f).Turns(6, 1.5f, .3f).Turns(0, 2.4f, .3f).Moves(140, 210, 3.2f, .6f).Sounds("fx:whoosh", 3.2f),
                Figure("🪱", -190, -250, 170).Moves(0, -330, .2f, .8f).Moves(280, -330, 1.2f, .8f).Moves(140, -260, 3.2f, .5f), Friend(Farmer, 760, Pose.Stand).Does(Pose.Cheer, 3.6f)])),
        ([(Farmer, "Soup for everyone!"), ("🪱", "And a cabbage house for me!")],
            Page(Place.Farm, [new Confetti(), Friend("fox", -760, holds: "🥣"), Friend("🐎", -430, size: .85f), Friend(Farmer, 730, holds: "🥣"), Big("🍲", -80, -200, 330), Figure("🥬", 370, -190, 330), Figure("🪱", 370, -30, 130).Comes(2)])))
        .Speaks("🐎", with: "bear");

    public Node V2() => Tracing(
        ("v", new("van", "🚐", "v, v, van!", "")), ("v", new("vet", "👩🏻‍⚕️", "v, v, vet!", "")), ("V", new("vegetable", "🥦", "v, v, vegetable!", "")));

    // Pip's list, and what she finds for it gets a tick.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line)[] list =
        [
            ("cabbage", "🥬", "We need a cabbage. Here it is! Tick!"), ("peas", "🫛", "Where are the peas? They are in the box."), ("pepper", "🫑", "I can see a green pepper."),
            ("carrots", "🥕", "Now the carrots. Crunch, crunch!"), ("mushrooms", "🍄", "The mushrooms are on the table."), ("soup", "🍲", "We have all our vegetables. Now we can make soup!"),
        ];
        var part = new C3_L18_V3();
        Tell(part, [.. list.Select(l => l.Line)]);
        part.itemsList = [.. list.Select((l, i) => Group(l.Name, 165 + (i / 3 * 2 - 1) * 340, 295 - i % 3 * 205, 640, 190,
            Pic(l.Picture, -230, 0, 165), Text(l.Name, 70, 18, 0, 330, 120, weight: 800), Pill("box", 255, 0, 110, 110, Color.Mist), Later("right", Pic("✅", 255, 0, 130, new Springy()))))];
        return On(Place.Market, Scene(part, Panel("list", 165, 90, 1420, 690, "#FFFBF0", part.itemsList.Select(item => item.At(item.Position.X - 165, item.Position.Y - 90))), Host(holds: "🧺")));
    }

    public Node V4()
    {
        (Sprite Seed, Sprite Plant, string SeedLine, string PlantLine)[] pairs =
        [
            ("cabbage seeds", "🥬", "These seeds are small and brown.", "Sun and water, and look! A cabbage!"),
            ("pepper seed", "🫑", "This seed is flat and yellow.", "Sun and water, and look! A pepper!"),
            ("flower seed", "🌻", "This seed is black and white.", "Sun and water, and look! A big flower!"),
        ];
        var part = new C3_L18_V4 { itemsCountPerPanel = 2, intersectionNo = pairs.Length * 2, _rightClickAudioClip = Spoken("Yes! Well done!") };
        Node Half(Sprite thing, float x, float size, Sprite sign) => Group("half", x, 80, 560, 640, new PopUp(), Panel("card", 0, 0, 560, 640, Color.White, Pic(thing, 0, 0, size)), Pic(sign, 220, 280, 150));
        part.introPanel = new Node("told") { With = { pairs.Select((p, i) => Group("pair", 0, 0, World.Width, World.Height, Half(p.Seed, -120, 250, "💧"), Half(p.Plant, 520, 480, "☀️"))) } }.Fill();
        Sprite[] things = [.. pairs.Select(p => p.Plant), .. pairs.Select(p => p.Seed)];
        (string Line, string Answer)[] asked =
        [
            ("Where is the cabbage?", "🥬"), ("Which seed is black and white?", "flower seed"), ("It's a vegetable, and it begins with P.", "🫑"),
            ("The pepper begins like this. Find its flat seed.", "pepper seed"), ("It's tall and yellow. Bees like it!", "🌻"), ("Find the small brown seeds. They want to be cabbages!", "cabbage seeds"),
        ];
        part.problems = [.. pairs.SelectMany(p => new[] { Ask(p.SeedLine), Ask(p.PlantLine) }), .. asked.Select(a => Ask(a.Line, $"{Array.FindIndex(things, t => t.Name == a.Answer)}"))];
        part.itemsList = [.. things.Select((t, i) => Group(t.Name, -220 + i % 3 * 420, i < 3 ? 230 : -150, i < 3 ? 360 : 230, i < 3 ? 360 : 230, new Shape { Color = Color.Clear }, RightMark(i < 3 ? 360 : 230, i < 3 ? 360 : 230), Pic(t, 0, 0, i < 3 ? 350 : 190)).Calls(part.ClickItem, i))];
        part.quizPanel = Later(new Node("asked") { With = { Pill("bed", 200, -165, 1420, 270, "#9A6844"), part.itemsList } }.Fill());
        return On(Place.Garden, Scene(part, part.introPanel, part.quizPanel, Host(holds: "🪣"), part.wrongSign = WrongSign(180)));
    }

    // Only the top of it is above the ground; who knows it pulls it out.
    public Node V5()
    {
        (string Name, Sprite Picture, string Line, string Ask)[] things =
        [
            ("carrot", "🥕", "A carrot is long and orange.", "I can see something green and something orange. What is it?"), ("cabbage", "🥬", "A cabbage is round and green.", "It's big, and it's green. What is it?"),
            ("mushroom", "🍄", "A mushroom has a hat.", "Who has a red hat with white spots?"), ("corn", "🌽", "Corn is yellow. Yum!", "What is yellow here? Pull it out!"), ("peas", "🫛", "Peas are small. They live in a green house!", "Some little friends are in here. Who are they?"),
        ];
        int[] order = [2, 0, 4, 1, 3];
        var part = new C3_L18_V5 { intersectionNo = things.Length, clipRight = Spoken("Pull! Here it is!") };
        part.problems = [.. things.Select(t => Ask(t.Line)), .. order.Select(i => Ask(things[i].Ask, things[i].Name))];
        part.introItemsList = [.. things.Select((t, i) => Group("thing", 160, 60, 640, 640, Big(t.Picture, 0, 0, 520)))];
        foreach (var item in part.introItemsList[1..]) item.Hide();
        part.introPanel = new Node("told") { With = { part.introItemsList, Friend("rabbit", 740, Pose.Cheer) } }.Fill();
        part.quizItemsList = [.. order.Select(i => Group("hidden", 195, 240, 500, 420,
            Pic(things[i].Picture, 0, -60, 330), Flat("earth", 0, -130, 620, 200, "#7A4A2C", 30), Flat("box", 0, -175, 680, 130, "#D9A066", 24), Later("right", Group("", 0, 0, 420, 420, new PopUp(), Pic(things[i].Picture, 0, 60, 400)))))];
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        part.cardTransList = [.. things.Select((t, i) => CardNode(t.Name, 250, 250, 195 + (i - 2) * 280, -165))];
        part.quizPanel = Later(new Node("asked") { With = { part.quizItemsList, part.cardTransList } }.Fill());
        return On(Place.Farm, Scene(part, part.introPanel, part.quizPanel, Host(), part.wrongSign = WrongSign(160)));
    }

    public Node V6() => Dialogue(
        ("rabbit worried pulls at 🥕", "Help! I can't pull it out!", "🥕 at -480 -310 turns 45, bear surprised"),
        ("bear effort pulls at rabbit", "One, two, three, pull!", "rabbit effort pulls, 🥕 up 40"),
        ("mouse angry comes at -640", "Hey! It's my carrot. I pull it down!", "rabbit surprised sitontheground, bear surprised sitontheground, 🥕 down 40"),
        ("rabbit eats 🥕 at -300", "Yes! It's a big carrot.", "bear eats 🥕 at 430, mouse happy cheer, 🥕 at 0 -180 size 1.4"));

    public Node V7() => TouchAndCount(("mushroom", "🍄", 5), ("pepper", "🫑", 4), ("cabbage", "🥬", 3))
        .Lying(Panel("vegetable bed", 240, 0, 1450, 734, "#A9764C", new[] { 118f, -98 }.Select(y => Pill("furrow", 0, y, 1360, 26, "#8A5A3C"))));

    public Node V8()
    {
        var part = new C3_L03_V8();
        (string Name, Sprite Picture, float X, float Y, float Size)[] things =
            [("cabbage", "🥬", -350, -150, 400), ("peas", "🫛", -40, -250, 200), ("pepper", "🫑", 355, -220, 270), ("mushroom", "🍄", 565, -250, 210), ("worm", "🪱", 145, -265, 180), ("car", "🚗", 805, -235, 260)];
        return WithCounter(On(Place.Farm, part.Around([Host()], things,
            ("It's as big as a car, and it's green. What is it?", "cabbage"), ("They are small and round. They live in a green house.", "peas"), ("Who is small, but can help?", "worm"), ("It has a red hat. What is it?", "mushroom"),
            ("Where is the green pepper?", "pepper"), ("It isn't a vegetable. You can ride in it.", "car"), ("Where are the peas?", "peas"), ("Pull, pull! What can't we pull out?", "cabbage"), ("p, p, pepper! Find it.", "pepper"), ("Find the mushroom.", "mushroom"))), part);
    }
}
