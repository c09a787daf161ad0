using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A picnic, and then the match.</summary>
public sealed class C1_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Yum, yum, goal!", "⚽");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Farm,
        Place.Beach,
        Place.Garden,
        Place.Street,
        Place.Playground,
        Place.SchoolYard,
        Place.Kitchen,
    ];

    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    public Node V1()
    {
        var part = new C1_L05_V1();
        Tell(part,
            ("pip", "Our picnic, Fox! What's in the basket?"),
            ("fox happy", "Bread and eggs! Milk and juice!"),
            ("fox", "I eat bread. I eat an egg."),
            ("fox", "I drink milk. I drink juice."),
            ("pip", "Stop, Fox! Pass the ball to the cat!"),
            ("fox surprised", "Oh no! I'm a ball, too!"));
        // From page to page he gets rounder.
        return On(Place.Hills, Scene(part,
            Page(Place.Hills,
                Blanket(),
                Friend("fox", 440, Pose.SitOnTheGround, 1.5f, -380).Feels(Feeling.Hungry).Looks(-8, 3),
                Friend("pip", -1250, Pose.Carry, 1.4f).AtIt().Moves(-560, Ground, .9f, 2.2f).Does(Pose.Think, 3.3f),
                Pic("🧺", -1210, -90, 560).Moves(-420, -90, .9f, 2.2f).Moves(-90, -120, 3.3f, .4f)),
            Page(Place.Hills,
                Friend("fox", 60, Pose.Cheer, 1.35f, -300).Feels(Feeling.Yummy),
                Friend("pip", -680, Pose.Clap, .95f, -215).Looks(8),
                Blanket(),
                HopsOut("🍞", -480, .4f),
                HopsOut("🥚", -270, .6f),
                HopsOut("🥚", 380, .9f),
                HopsOut("glass of milk", 570, 1.3f),
                HopsOut("glass of orange juice", 760, 1.5f),
                Pic("🧺", 60, -130, 520)),
            Page(Place.Hills,
                Friend("pip", -600, Pose.SitOnTheGround, 1.05f, -290).Feels(Feeling.Surprised).Looks(8),
                Friend("fox", 230, Pose.Eat, 1.85f, -660, holds: "🍞").Round(.15f).Gets("🥚", 2.4f).Does(Pose.Eat, 2.4f),
                Blanket().At(0, -470)),
            Page(Place.Hills,
                Blanket(),
                Friend("fox", 280, Pose.Drink, 1.4f, -370, holds: "glass of milk").Round(.6f).WithMoustache()
                    .Gets("glass of orange juice", 2.8f).Does(Pose.Drink, 2.8f),
                // There is room for her in the basket now.
                Friend("pip", -560, Pose.Stand, 1.1f, -260).InAHole(60).Feels(Feeling.Sad).Looks(8, -3),
                Pic("🧺", -560, -150, 520)),
            Page(Place.Hills,
                Friend("🐱", 700, Pose.Wave, .7f, -215),
                Friend("pip", -700, Pose.Kick).FacingRight().AtIt(),
                Friend("fox", 150, Pose.Stand, 1.35f).Round(.8f).WithMoustache().Looks(-4, 8, 1.6f),
                Pic("⚽", -520, -280, 130).Moves(-70, -280, .6f, 1).Turns(-540, .6f, 1).Sounds("fx:bounce", .6f)),
            Page(Place.Hills,
                Friend("🐱", 700, Pose.Laugh, .7f, -215),
                Friend("pip", -760, Pose.SitOnTheGround).Feels(Feeling.Laughs),
                Rolling(),
                Pic("⚽", -330, -280, 130).Moves(560, -280, .9f, 3).Turns(-1080, .9f, 3))));
    }

    static Node Blanket() => Pic("picnic blanket", 0, Ground + 95, 1700);

    const string golden = "glass of golden apple juice";

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, colour) in new[] { ("picnic blanket", "#F4636A"), ("beach towel", "#3D8BE0"), ("tablecloth", "#2FA79B") }) Sprite.Paint(name, 1024, canvas => Lay(canvas, colour));
        Sprite.Paint("blanket from above", 1024, LayFlat);
        Sprite.Paint("snowball", 256, canvas => Drawn.Fill(canvas, "M 128 8 A 120 120 0 1 1 127 8 Z", "#FFFFFF", "#BFD8F2"));
        // Golden, and an apple sits on the rim.
        Sprite.Paint(golden, 256, canvas =>
        {
            Drawn.Put(canvas, "empty glass", 0, 0, 256);
            Drawn.Fill(canvas, "M 64 88 L 79 224 Q 80 235 93 235 H 163 Q 176 235 177 224 L 192 88 Z", "#FFDF5E", "#F6A91F");
            Drawn.Fill(canvas, "M 64 88 Q 128 76 192 88 Q 128 100 64 88 Z", "#FFF1A6", "#FFE984");
            Drawn.Line(canvas, "M 82 104 L 92 206", "#FFFFFFB0", 9);
            Drawn.Put(canvas, "🍎", 8, 2, 112);
        });
    }

    static void LayFlat(SKCanvas canvas)
    {
        const int square = 64;
        Drawn.Fill(canvas, "M 10 10 H 1014 V 1014 H 10 Z", "#FFFBF1", "#FBE9D2");
        for (var at = 0; at < 1024; at += 2 * square)
        {
            Drawn.Fill(canvas, $"M {at} 10 h {square} V 1014 h -{square} Z", "#F4636A57", "#F4636A57");
            Drawn.Fill(canvas, $"M 10 {at} v {square} H 1014 v -{square} Z", "#F4636A57", "#F4636A57");
        }
        Drawn.Line(canvas, "M 10 10 H 1014 V 1014 H 10 Z", "#F4636A", 14);
    }

    // Checked cloth on the ground, seen from the side.
    static void Lay(SKCanvas canvas, Color colour)
    {
        const string cloth = "M 132 446 Q 512 438 892 446 L 1010 584 Q 512 600 14 584 Z";
        using var outline = SKPath.ParseSvgPathData(cloth);
        Drawn.Fill(canvas, cloth, "#FFFBF1", "#FBE9D2");
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        for (var i = 0; i < 16; i += 2) Drawn.Fill(canvas, FormattableString.Invariant($"M {132 + i * 47.5f} 430 h 47.5 L {14 + (i + 1) * 62.2f} 610 h -62.2 Z"), colour.Fade(.34f), colour.Fade(.34f));
        foreach (var (top, high) in new[] { (452, 20), (496, 25), (548, 32) }) Drawn.Fill(canvas, $"M 0 {top} H 1024 V {top + high} H 0 Z", colour.Fade(.34f), colour.Fade(.34f));
        canvas.Restore();
        Drawn.Line(canvas, cloth, colour, 9);
    }

    // Food jumps out of the basket and onto the blanket.
    static Node HopsOut(Sprite food, float x, float at) =>
        Pic(food, 60, -60, 230).Moves(x, 330, at, .35f).Moves(x, Ground + 90, at + .35f, .4f).Sounds("fx:bounce", at + .7f);

    // He kicks, falls on his back, and rolls away.
    static Node Rolling()
    {
        var fox = Friend("fox", 0, Pose.Kick, 1.2f).AtIt().Round(1);
        (fox.Pivot, fox.Position) = (new(.5f, .36f), new(-420, -86));
        return fox.Does(Pose.Fall, .8f).Feels(Feeling.Surprised, .8f).Moves(350, -110, .9f, 3).Turns(-1080, .9f, 3);
    }

    // Each eats where that is found, and Fox eats with them and gets rounder.
    public Node V2()
    {
        (string Who, string Name, Sprite Food, float X, float Size, float Up, Pose Then, Backdrop Where, Node[] Behind, Node[] Comes, IEnumerable<Node> Before)[] eaters =
        [
            ("fox", "an egg", "🥚", -330, 1.6f, -600, Pose.Laugh, new(Place.Farm),
                [Pic("scenery/wheat", 520, -190, 900), Friend("🐔", 560, Pose.Sit, 1.3f, -270), Pic("🥚", 300, -185, 230).Turned(12), Pic("🥚", 800, -190, 230).Turned(-12)],
                [Pic("🐣", -335, 400, 210).Comes(3.4f)],
                [Pic("scenery/wheat", 520, -300, 900), Pic("scenery/wheat", 0, -545, 2000)]),
            ("pip", "bread", "🍞", 330, 1.8f, -590, Pose.Wave, new(Place.Market),
                [],
                [Pic("🐦", 1100, 500, 190).Mirrored().Moves(760, -230, 2.6f, .7f), Pic("🐦", -300, 700, 170).Moves(10, -250, 3, .7f)],
                Along("flowers")),
            ("bear", "a banana", "🍌", -250, 1.4f, Ground, Pose.Fall, new(Place.Jungle), [], [Pic("💫", -560, 60, 170).Comes(3.6f)], []),
            ("rabbit", "a carrot", "🥕", 380, 1.6f, -540, Pose.Jump, new(Place.River),
                [Pic("scenery/reeds", -860, -150, 600)],
                [Pic("🐹", -20, -260, 260).Comes(2)],
                Along("roses")),
            ("panda", "an apple", "🍎", -420, 1.45f, -540, Pose.Head, new(Place.Hills, Mood.Evening),
                [Pic("scenery/linden", 430, 130, 1100), .. new[] { (220, 330), (420, 230), (610, 350) }.Select(at => Pic("🍎", at.Item1, at.Item2, 110))],
                [Pic("🍎", 480, 420, 130).Moves(440, 330, 1, .3f).Moves(760, -290, 1.3f, .6f), Pic("🐛", -130, -150, 190).Comes(3.4f)],
                Along("bush")),
        ];
        var part = new C1_L05_V2();
        Tell(part, [.. eaters.SelectMany(e => new[]
        {
            (e.Who, $"Look! {char.ToUpper(e.Name[0])}{e.Name[1..]}."),
            (e.Who, $"I eat {(e.Name.Split(' ') is [_, var thing] ? $"the {thing}" : $"the {e.Name}")}. Yum!"),
        })]);
        // Three bites, and the hands are empty.
        part.itemList = [.. eaters.Select((e, i) => Group($"{e.Who} and {e.Name}", 0, 0, 0, 0,
            Group("before", 0, 0, 0, 0,
            [
                .. Fox(i, Pose.Stand),
                Friend(e.Who, e.X, e.Up == Ground ? Pose.SitOnTheGround : Pose.Hold, e.Size, e.Up, e.Food).Feels(Feeling.Happy).Looks(e.X < 0 ? 6 : -6),
            ]),
            Later(Group("after", 0, 0, 0, 0,
            [
                .. Fox(i, Pose.Eat),
                Friend(e.Who, e.X, Pose.Eat, e.Size, e.Up, e.Food).Leaves(3),
                Friend(e.Who, e.X, Pose.Cheer, e.Size, e.Up).Feels(Feeling.Yummy).Appears(3).Does(e.Then, 3.4f),
                .. e.Comes,
            ]))))];
        part.pages = [.. eaters.Select((e, i) => Waits(i, Page(e.Where, [.. e.Behind, part.itemList[i], .. e.Before])))];
        return On(Place.Farm, Scene(part, part.pages));

        // Plants on the lower edge, near the eye.
        static IEnumerable<Node> Along(string plant) => SideBySide(5, 420).Select(x => Pic($"scenery/{plant}", x, -490, 520));

        // The first one to eat is he himself.
        IEnumerable<Node> Fox(int i, Pose pose)
        {
            if (i == 0) yield break;
            var (x, food) = (eaters[i].X < 0 ? 450 : -450, eaters[i].Food);
            var fox = Friend("fox", x, pose, 1.15f, holds: pose == Pose.Eat ? food : null).Round(i * .28f);
            yield return pose == Pose.Eat ? fox : fox.Feels(Feeling.Hungry).Looks(x < 0 ? 8 : -8);
        }
    }

    public Node V3()
    {
        // Each drink has its own surprise, and each time Fox is somewhere else on the beach.
        (string Who, string Drink, Mood Hour, float X, float Size, float Up, Node After, Node[] Around)[] drinkers =
        [
            ("mei", "milk", Mood.Day, -400, 1.8f, -620, Pic("🐈", 1200, -170, 430).Moves(230, -170, 0, .8f),
            [
                Pic("⛱️", 560, 130, 620),
                Pic("beach towel", 560, -220, 900),
                Friend("fox", 560, Pose.Sleep, 1.05f, -290).Round(.3f),
            ]),
            ("pip", "water", Mood.Day, 360, 1.7f, -560, Pic("🌷", 360, 330, 230).Sounds("fx:pop", 0),
            [
                Pic("🏖️", -700, -60, 420),
                Friend("fox", -330, Pose.Dig, 1.1f).Round(.6f),
            ]),
            ("fox", "orange juice", Mood.Evening, -120, 1.45f, -480, Pic("🦜", -1100, 500, 330).Moves(-560, 100, 0, .6f),
            [
                Pic("scenery/palm", 760, 20, 1100),
                Friend("pip", 480, Pose.PointUp, .95f).Feels(Feeling.Surprised),
            ]),
            ("jun", "apple juice", Mood.Evening, 430, 1.6f, -560, Pic("🦀", -200, -700, 330).Moves(60, -270, 0, .6f),
            [
                Friend("fox", -400, Pose.Wave, 1.1f, -175).Round(1.4f).InAHole(110).Feels(Feeling.Laughs),
                Scenic.Oval(-400, -175, 560, 44, "#FFFFFFB0"),
                Pic("🐦", -400, 380, 160),
            ]),
        ];
        var part = new C1_L05_V3();
        Tell(part, [.. drinkers.SelectMany(d => new[] { (d.Who, $"A glass of {d.Drink}."), (d.Who, $"I drink the {d.Drink}. Ah!") })]);
        part.itemList = [.. drinkers.Select(d => Group(d.Drink, 0, 0, 0, 0, new Node("drink") { With = { new Picture() } }))];
        part.glasses = [.. drinkers.Select(d => (Sprite)(d.Drink == "apple juice" ? golden : $"glass of {d.Drink}"))];
        part.drinkers = [.. drinkers.Select((d, i) => Friend(d.Who, d.X, Pose.Hold, d.Size, d.Up, part.glasses[i]).Round(d.Who == "fox" ? 1 : 0))];
        part.surprises = [.. drinkers.Select(d => Later(Group("surprise", 0, 0, 0, 0, d.After)))];
        part.scenes = [.. drinkers.Select((d, i) => Waits(i, Page(new Backdrop(Place.Beach, d.Hour),
            [.. d.Around, part.drinkers[i], Scenic.Oval(d.X, -600, 1100, 270, d.Hour == Mood.Day ? "#FBE3B6" : "#F2B98C"), part.surprises[i], part.itemList[i]])))];
        return On(Place.Beach, Scene(part, part.scenes));
    }

    static Node Waits(int i, Node scene) => i == 0 ? scene : Later(scene);

    // The picnic from above, then on Fox, who has eaten too much, and then from up in the tree.
    public Node V4()
    {
        var part = new C1_L05_V4();
        var fox = Friend("fox", 880, Pose.Stand, 1.2f, -380).Turned(65).Round(.3f).Feels(Feeling.Hungry);
        var mei = Friend("mei", -880, Pose.Clap, 1.2f, 420).Turned(-110).Feels(Feeling.Happy);
        var hill = Friend("fox", 760, Pose.Stand, 2.2f, -215).FacingRight().Turned(90).Round(1).Feels(Feeling.Content);
        var pip = Friend("pip", 120, Pose.SitOnTheGround, .65f, 120).Feels(Feeling.Happy).Looks(8, 2);
        var bear = Friend("bear", 60, Pose.Jump, .85f, -40).Feels(Feeling.Hungry).Looks(8, -5);
        (string Line, Node Thing)[] things =
        [
            ("We need bread for our picnic.", Meal("bread", "🍞", 20, -200, 290, fox, .4f)),
            ("Mei wants some milk.", Meal("milk", "glass of milk", -50, 100, 260, mei)),
            ("Careful! One egg, please.", Egg(50, 380)),
            ("Orange juice for Fox!", Meal("orange juice", "glass of orange juice", 560, 240, 210, hill, .2f)),
            ("An apple, please.", Meal("apple", "🍎", 320, 270, 190, pip)),
            ("Water, please. I'm so thirsty!", Meal("water", "glass of water", -300, 220, 200, pip)),
            ("Bear wants a banana.", Meal("banana", "🍌", 560, 130, 260, bear)),
            ("And now our ball! Let's go!", Spot("ball", "⚽", -600, 230, 260, ball => ball.Moves(-60, -150, 0, .4f).Moves(-300, 330, .4f, .5f).Moves(1200, 100, .9f, .7f).Sounds("fx:bounce", .4f))),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        part.itemList = [.. things.Select((t, i) => t.Thing.Calls(part.ClickItem, i))];
        part.pages =
        [
            Page(Place.Garden,
            [
                Scenic.Stretched("scenery/lawn from above", 0, 0, 1960, 1120),
                Pic("blanket from above", 0, 0, 1420).Turned(8),
                mei,
                Friend("bear", 880, Pose.Wave, 1.1f, 420).Turned(110).Feels(Feeling.Happy),
                Friend("pip", -880, Pose.Cheer, 1.2f, -380).Turned(-65).Feels(Feeling.Laughs),
                fox,
                .. part.itemList.Take(3),
            ]),
            Later(Page(Place.Garden,
            [
                Friend("mei", 760, Pose.SitOnTheGround, .6f, 40).Feels(Feeling.Laughs),
                hill,
                pip,
                .. part.itemList.Skip(3).Take(3),
            ])),
            // Everybody jumps on him.
            Later(Page(new Backdrop(Place.Hills, Mood.Evening),
            [
                Pic("scenery/oak", 760, 60, 1500),
                Friend("🐒", 760, Pose.Hold, 1.1f, -20),
                Friend("mei", -330, Pose.Jump, .75f, 260).Turned(150).Feels(Feeling.Laughs),
                Friend("pip", -600, Pose.Cheer, .8f, -250).Turned(20).Feels(Feeling.Laughs),
                Friend("fox", 0, Pose.Cheer, .9f, -350).Round(1.5f).Feels(Feeling.Surprised),
                bear,
                .. part.itemList.Skip(6),
            ])),
        ];
        return On(Place.Garden, Scene(part, part.pages));
    }

    // At one end of the table Fox eats, at the other one Pip drinks, and whatever is gone makes room for something else.
    public Node V5()
    {
        const float left = -245, middle = 45, right = 315;
        var part = new C1_L05_V5();
        (string Line, Sprite? Food, int Comes, float X, float Size)[] things =
        [
            ("strawberry juice", null, 0, middle, 320), ("bread", "🍞", 0, left, 300), ("milk", null, 0, right, 300), ("egg", "🥚", 2, left, 250),
            ("water", null, 1, middle, 310), ("apple", "🍎", 4, left, 280), ("banana", "🍌", 3, right, 290), ("orange juice", null, 7, right, 310), ("carrot", "🥕", 7, left, 290),
            // Nobody asks for these: there is always something to choose from.
            ("grape juice", null, 5, middle, 310), ("cheese", "🧀", 8, right, 260),
        ];
        Tell(part,
        [
            .. things.SkipLast(2).Select((t, i) => i == 0 ? "Fox eats, and Pip drinks. Look!"
                : t.Food is null ? $"Pip drinks {t.Line}."
                : $"Fox eats {(t.Line == "bread" ? "" : "aeiou".Contains(t.Line[0]) ? "an " : "a ")}{t.Line}."),
        ]);
        part.comes = [.. things.Select(t => t.Comes)];
        part.dragItemsParent = Group("food", 0, 0, World.Width, World.Height, things.Select((t, i) =>
        {
            // What stands in the middle is nearer.
            var thing = Group($"{t.Line} {i}", t.X, (t.X == middle ? -310 : -275) + t.Size / 2, t.Size, t.Size,
                new Shape { Color = Color.Clear }, new FoodToChoose(), new PopUp(),
                t.Line == "carrot" ? Pic("🥕", 0, -75, t.Size).Turned(-40) : Pic(t.Food ?? $"glass of {t.Line}", 0, 0, t.Size));
            return t.Comes == 0 ? thing : Later(thing);
        }));
        Node[] Taker(string who, float x, Pose takes) =>
        [
            Friend(who, x, Pose.Clap, 1.5f, -600).Feels(who == "fox" ? Feeling.Hungry : Feeling.Happy).Looks(x < 0 ? 8 : -8, 4),
            Later(Friend(who, x, takes, 1.5f, -600)),
        ];
        part.eatObjects = Taker("fox", -660, Pose.Eat);
        part.drinkObjects = Taker("pip", 680, Pose.Drink);
        part.firstTutorialTarget = part.dragItemsParent[0];
        Node Slot(int number, float x) => Group($"taker {number}", x, -70, 420, 700, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number });
        part.secondTutorialTarget = Slot(1, 700);
        part.arrowTrans = Later(Pic("👆", 0, -320, 170));
        // Musicians come, and then it gets dark.
        part.hours =
        [
            Page(Place.Street, Friend("🐕", 40, Pose.Sit, .8f, -150)),
            Page(new Backdrop(Place.Street, Mood.Evening), Friend("panda", 40, Pose.PlayTheViolin, .85f, -160)),
            Page(new Backdrop(Place.Street, Mood.Night), [.. FairyLights(), Pic("🌕", -250, 290, 190), Friend("bear", 40, Pose.PlayTheGuitar, .85f, -160)]),
        ];
        return On(Place.Street,
            Scene(part,
            [
                new DragDropPart(),
                .. part.hours,
                Scenic.Cut("M -845 395 L 845 395 L 835 600 L -835 600 Z", 30, "#BFEBE0", "#74C4B6"),
                Pic("tablecloth", 0, -312, 1750),
                .. part.eatObjects,
                .. part.drinkObjects,
                Slot(0, -700),
                part.secondTutorialTarget,
                part.dragItemsParent,
                part.arrowTrans,
            ]));
    }

    static IEnumerable<Node> FairyLights() => [Pic("scenery/fairy lights", 0, 420, 1700), Pic("scenery/fairy lights lights", 0, 420, 1700)];

    static readonly string[] team = ["🐱", "🐶", "rabbit", "duck", "🐸"];

    public Node V6()
    {
        var part = new C1_L05_V6();
        Tell(part,
            ("pip surprised", "This is our ball."),
            ("pip", "Pass the ball to the cat!"),
            ("🐱", "Pass the ball to the dog!"),
            ("🐶", "Pass the ball to the rabbit!"),
            ("rabbit", "Pass the ball to the duck!"),
            ("duck", "Pass the ball to the frog!"));
        // It falls on her head. Then whoever has it passes it on to the next one, who runs in.
        part.itemList =
        [
            Group("ball", 0, 0, 400, 400,
                Group("falls", 0, 900, 400, 400, Pic("⚽", 0, 375, 230)),
                Friend("pip", 0, Pose.Stand, 1.6f, -510).Feels(Feeling.Surprised),
                Friend("fox", 560, Pose.Eat, 1.05f, -290, "🍌").Round(.2f)),
            .. team.Select((who, i) => Later(Pass(i == 0 ? "pip" : team[i - 1], who, i))),
        ];
        return On(Place.Playground, Scene(part, part.itemList)).Speaks("🐱", with: "mouse").Speaks("🐶", with: "panda");
    }

    // Each passes it on from far away, and whoever gets it is near and does something else with it. Fox only eats.
    static Node Pass(string from, string to, int number)
    {
        const float ground = -395, ball = ground + 80;
        // From the left and from the right in turn.
        var side = number % 2 == 0 ? 1 : -1;
        float far = -640 * side, middle = -200 * side, near = 370 * side;
        var passes = Friend(from, far, Pose.Stand, .85f, -200).AtIt();
        var gets = Friend(to, 1100 * side, Pose.Stand, 1.4f, ground).Walks(near);
        var flies = Pic("⚽", far + 130 * side, -150, 110).Grows(1.7f, .4f, .7f);
        var fox = Friend("fox", middle, Pose.Eat, .95f, -180, new[] { "🍞", "🍎", "🥕", "🥚", "🧀" }[number]).Round(.3f + number * .25f);
        Node Rolls(float at, float x) => flies.Moves(x, ball, at, .8f).Turns(-720 * side, at, .8f).Sounds("fx:bounce", at);
        switch (to)
        {
            case "🐱":
                // She plays with it like a kitten.
                passes.Does(Pose.Kick, .2f);
                gets.Does(Pose.Lie, .9f).Feels(Feeling.Laughs, .9f);
                Rolls(.3f, near / 2).Moves(near + 60 * side, -40, 1.1f, .3f).Moves(near + 20 * side, 110, 1.6f, .3f).Moves(near + 60 * side, -40, 2, .3f);
                break;
            case "🐶":
                // He catches it with his mouth.
                passes.Does(Pose.Throw, .2f);
                gets.Does(Pose.Jump, 1).Does(Pose.Stand, 2.1f);
                flies.Moves(middle / 2, 400, .5f, .5f).Moves(near, 190, 1, .45f).Moves(near, 45, 1.9f, .2f).Turns(-360, .5f, .9f).Sounds("fx:pop", 1.4f);
                break;
            case "rabbit":
                // She jumps over it.
                passes.Does(Pose.Push, .2f).Moves(far + 120 * side, -200, .3f, .7f);
                gets.Does(Pose.Jump, 1).Moves(near - 60 * side, ground + 150, 1, .35f).Moves(near - 160 * side, ground, 1.9f, .35f).Does(Pose.Laugh, 2.4f);
                Rolls(.5f, near).Moves(780 * side, ball, 1.3f, .8f);
                break;
            case "duck":
                // Is it an egg?
                passes.Does(Pose.Kick, .2f);
                gets.Does(Pose.SitOnTheGround, .9f).Moves(near, ground + 150, .9f, .3f).Feels(Feeling.Proud, 1);
                Rolls(.3f, near);
                break;
            default:
                // Frog has it in his mouth, coughs, and out it comes, against Fox.
                passes.Does(Pose.Kick, .2f);
                gets.Does(Pose.Mouth, 1.1f).Does(Pose.Stand, 1.5f).Feels(Feeling.Chews, 1.5f).Feels(Feeling.None, 2.7f).Does(Pose.Sneeze, 2.7f).Does(Pose.Laugh, 4);
                Rolls(.5f, near / 2).Moves(near, 135, 1.3f, .2f).Grows(.1f, 1.35f, .15f).Grows(1, 3.3f, .15f).Moves(middle, 0, 3.3f, .4f).Moves(middle * 2, 330, 3.7f, .5f).Sounds("fx:pop", 3.3f);
                fox.Does(Pose.Fall, 3.7f).Feels(Feeling.Surprised, 3.7f);
                break;
        }
        // A duck likes rain.
        var weather = to switch { "duck" => Mood.Rain, "🐸" => Mood.Evening, _ => Mood.Day };
        return Page(new Backdrop(Place.Playground, weather), fox, passes, gets, flies);
    }

    // The ball goes round the world, and everywhere something else comes of the pass.
    public Node V7()
    {
        const Clothes warm = Clothes.Scarf | Clothes.Gloves;
        var part = new C1_L05_V7 { clipGoal = Spoken("Goal!", "fox") };
        Node Dog(Pose pose) => Friend("🐶", 470, pose, 1.45f, -440).Feels(Feeling.Happy).Looks(-8, 4);
        Node Rabbit(Pose pose) => Friend("rabbit", -430, pose, 1.55f, -560).Wears(warm).Looks(8, 3);
        Node Duck(Pose pose) => Friend("duck", 500, pose, 1.6f, -600).Looks(-8, 2);
        Node Frog(Pose pose) => Friend("🐸", -430, pose, 1.6f, -560).Looks(8, 2);
        Node Fox(Pose pose) => Friend("fox", 420, pose, 1.5f, -540).Round(1).Looks(-8, 2);
        (string Line, Backdrop Where, Node Passes, Node Watches, Node Gets, IEnumerable<Node> Before)[] passes =
        [
            // He runs off with it.
            ("Pass the ball to the dog!", new(Place.SchoolYard), Friend("🐱", -560, Pose.Stand, .9f, -260), Friend("rabbit", 850, Pose.Jump, .6f, -190),
                Gets("🐶", 470, Dog(Pose.Clap), Ball(-330, -230, 250),
                    Dog(Pose.Stand).Does(Pose.Run, .6f).Moves(20, -440, .6f, 1.2f),
                    Ball(-330, -230, 250).Moves(250, -90, 0, .45f).Moves(-215, -90, .6f, 1.2f).Turns(720, 0, 1.8f)),
                []),
            // It becomes a snowball, and that a snowman.
            ("Now pass it to the rabbit!", new(Place.Snow), Friend("🐶", 690, Pose.Stand, .75f, -215).Wears(warm), Friend("duck", 200, Pose.Clap, .55f, -170).Wears(warm),
                Gets("rabbit", -430, Rabbit(Pose.Clap), Ball(520, -190, 170),
                    Pic("snowball", 520, -190, 150).Moves(130, -130, 0, .9f).Grows(3, 0, .9f).Turns(720, 0, .9f).Leaves(1),
                    Pic("⛄", 130, -60, 640).Comes(1),
                    Ball(130, 900, 210).Moves(130, 300, 1, .4f),
                    Rabbit(Pose.Stand).Feels(Feeling.Surprised).Does(Pose.Cheer, 1.3f).Feels(Feeling.Laughs, 1.3f)),
                []),
            // Somebody large plays with them.
            ("Pass it to the duck!", new(Place.River), Friend("rabbit", -700, Pose.Stand, .7f, -215), Friend("🐸", 120, Pose.Jump, .5f, -190),
                Gets("duck", 500, Duck(Pose.Clap), Ball(-530, -190, 170),
                    Pic("elephant sprays", -1300, -40, 760).Mirrored().Moves(-300, -40, .2f, .8f),
                    Pic("💦", 130, 330, 230).Turned(-90).Comes(1),
                    Duck(Pose.Stand).Feels(Feeling.Surprised).Does(Pose.Cheer, 1.2f).Feels(Feeling.Laughs, 1.2f),
                    Ball(-530, -190, 170).Moves(-200, 420, 0, .4f).Grows(1.4f, 0, .8f).Moves(500, 370, .4f, .4f)),
                [Scenic.Oval(500, -560, 1300, 460, "#58B9EA")]),
            // Another one wants it, too.
            ("Pass the ball to the frog!", new(Place.Jungle, Mood.Evening), Friend("duck", 690, Pose.Stand, .75f, -215), Friend("fox", 400, Pose.Eat, .65f, -190, "🍌").Round(.9f),
                Gets("🐸", -430, Frog(Pose.Clap), Ball(520, -190, 170),
                    Frog(Pose.Stand).Does(Pose.Head, 1.2f).Feels(Feeling.Surprised, .7f),
                    Pic("🐒", 60, 900, 480).Moves(60, 160, .1f, .5f),
                    Ball(520, -190, 170).Moves(30, 60, 0, .6f).Grows(1.5f, 0, .6f)),
                []),
            // His belly is the best goalkeeper.
            ("And now to Fox! Pass it!", new(Place.SchoolYard, Mood.Night), Friend("🐸", -600, Pose.Stand, .8f, -230), Friend("🐶", -150, Pose.Jump, .6f, -190),
                Gets("fox", 420, Fox(Pose.Clap), Ball(-420, -190, 190),
                    Fox(Pose.Stand).Does(Pose.Cheer, .5f).Feels(Feeling.Laughs, .5f),
                    Ball(-420, -190, 190).Moves(330, -180, 0, .5f).Grows(1.5f, 0, .5f)),
                FairyLights()),
        ];
        Tell(part, [.. passes.Select(p => p.Line)]);
        part.passers = [.. passes.Select(p => p.Passes.AtIt())];
        part.ball = Ball(-330, -260, 260);
        part.finalGoalPos = Group("in the goal", 190, -60, 260, 260);
        var shoots = Friend("fox", 0, Pose.Kick, 1.1f).AtIt().Round(1).Feels(Feeling.Happy);
        (shoots.Pivot, shoots.Position) = (new(.5f, .36f), new(-560, -90));
        part.itemsList = [.. passes.Select((p, i) => p.Gets.Calls(part.ClickItem, i)), shoots];
        part.pages =
        [
            .. passes.Select(p => Page(p.Where, [p.Watches.Calls(part.ClickOther), p.Passes.Calls(part.ClickOther), p.Gets, .. p.Before])),
            Page(new Backdrop(Place.SchoolYard, Mood.Night),
            [
                .. FairyLights(),
                Pic("🥅", 440, 30, 1060),
                Friend("🐘", 740, Pose.Stand, 1.3f, -300),
                .. team.Select((who, i) => Friend(who, -860 + i * 170, i % 2 == 0 ? Pose.Cheer : Pose.Jump, i % 2 == 0 ? .52f : .64f, -170 - i % 2 * 70)).OrderBy(fan => fan.Height),
                shoots,
                part.finalGoalPos,
                part.ball,
            ]),
        ];
        return On(Place.SchoolYard, Scene(part, part.pages));

        static Node Ball(float x, float y, float size) => Pic("⚽", x, y, size);

        static Node Gets(string who, float x, Node waits, Node ball, params Node[] found) => Spot(who, x, -20, 520, 720, AsOne(waits, ball), found);
    }

    // First one looks out of the fridge at whoever is hungry. Then Fox is too large for his house, and everything to eat is around it.
    public Node V8()
    {
        var part = new C1_L05_V8();
        var fox = Friend("fox", -170, Pose.Stand, 2, -880, wears: "nightcap").Round(.1f).Feels(Feeling.Hungry).Looks(-6, 3);
        var mei = Friend("mei", 350, Pose.Stand, 1.25f, -720).Feels(Feeling.Happy).Looks(-8, 3);
        var rabbit = Friend("rabbit", 350, Pose.Stand, 1.3f, -430).Feels(Feeling.Happy).Looks(-8, 5);
        var giant = Friend("fox", 0, Pose.Stand, 1.05f, -230, wears: "nightcap").Round(2).Feels(Feeling.Surprised).Looks(-8, 5);
        var hungry = Friend("rabbit", 790, Pose.Clap, 1.1f, -330).Feels(Feeling.Happy).Looks(-8, 3);
        (string Line, Node Thing)[] things =
        [
            ("Fox is still hungry. Bread, please!", Meal("bread", "🍞", -745, 300, 270, fox)),
            ("It's white. Mei drinks it.", Meal("milk", "glass of milk", 640, 290, 250, mei)),
            ("We don't eat it. Goal!", Spot("ball", "⚽", -640, -215, 250, ball => ball.Moves(-170, 0, 0, .3f).Moves(800, -400, .3f, .6f).Grows(1.6f, .3f, .6f).Sounds("fx:bounce", .3f))),
            ("Tap, tap, crack! What is it?", Egg(-840, 10)),
            ("No milk, no juice! Drink this.", Meal("water", "glass of water", 830, 20, 240, fox)),
            ("It's red and round. I eat it.", Meal("apple", "🍎", -700, 250, 200, giant, .1f)),
            ("It's orange. I drink it.", Meal("orange juice", "glass of orange juice", 560, -95, 200, giant, .1f)),
            ("It's long and yellow.", Meal("banana", "🍌", -540, 110, 230, giant, .1f)),
            ("Rabbit eats it. Crunch!", Meal("carrot", "🥕", -570, -290, 230, hungry)),
            ("It's yellow. I drink it.", Meal("apple juice", golden, 800, -95, 200, giant, .1f)),
        ];
        part.problems = [.. things.Select(t => Ask(t.Line))];
        part.itemsList = [.. things.Select((t, i) => Named($"card {i}", t.Thing).Calls(part.ClickItem, i))];
        part.pages =
        [
            Page(new Backdrop(Place.Kitchen, Mood.Night), [rabbit, mei, fox, .. FromInside(), .. part.itemsList.Take(5)]),
            Later(Page(new Backdrop(Place.Hills, Mood.Night),
            [
                Pic("🌕", 480, 300, 420),
                Pic("scenery/oak", -780, 60, 1100),
                InTheHouse(giant),
                hungry,
                Furniture("laid table", 690, -390, 1.25f, "#FFA9B8"),
                .. part.itemsList.Skip(5),
            ])),
        ];
        return WithCounter(On(Place.Kitchen, Scene(part, [.. part.pages, part.wrongSign = WrongSign(180)])), part, Flying()).Ends("fox", "Oh no! I'm a balloon, too!");
    }

    // He has come out through the roof.
    static Node InTheHouse(Node fox) => AsOne(
        fox,
        Group("house", 0, -240, 1000, 400, new Mask(), Pic("scenery/cottage", 0, 240, 1050)),
        AsOne(SideBySide(10, 72).Select((x, i) => Scenic.Box(x, -45, 88, 44, 14, "#E27B55", "#C4563C").Turned(i * 47 % 30 - 15))));

    // The fridge's walls and shelves, near the eye.
    static IEnumerable<Node> FromInside() =>
    [
        Scenic.Cut("M -1000 -600 L 1000 -600 L 520 -450 L -500 -450 Z", 8, "#FFF9E0", "#E4EEFC"),
        Scenic.Cut("M -1000 620 L 1000 620 L 520 420 L -500 420 Z", 8, "#DCE9FA", "#F4F9FF"),
        Scenic.Cut("M -1000 -600 L -500 -450 L -500 420 L -1000 620 Z", 8, "#EEF5FF", "#B9CDEB"),
        Scenic.Cut("M 1000 -600 L 520 -450 L 520 420 L 1000 620 Z", 8, "#E4EEFC", "#A9C0E4"),
        .. new[] { 160, -110, -360 }.SelectMany(y => new[] { -1, 1 }.Select(side => Scenic.Box(side * 745, y, 480, 34, 17, "#FFFFFFE6", "#A8C8F0E6"))),
    ];

    // He takes the house with him.
    static Node Flying() => Page(new Backdrop(Place.Hills, Mood.Night),
        Pic("🌕", 60, 120, 900),
        Group("balloon", 0, -900, 0, 0,
            InTheHouse(Friend("fox", 0, Pose.Fly, 1.05f, -230, wears: "nightcap").Round(2.2f).Feels(Feeling.Surprised))).Moves(0, 30, 0, 2.5f));

    // Somebody hatches.
    static Node Egg(float x, float y) =>
        Spot("egg", "🥚", x, y, 160, egg => egg.Turns(15, 0, .15f).Turns(-15, .15f, .2f).Turns(0, .35f, .15f).Leaves(.5f), Pic("🐣", x, y + 12, 185).Comes(.5f));

    // Flies into somebody's mouth.
    static Node Meal(string name, Sprite food, float x, float y, float size, Node guest, float fills = 0)
    {
        var mouth = guest.Position + Vector2.Transform(new(0, guest.Height * (.64f - guest.Pivot.Y)), Matrix3x2.CreateRotation(guest.Angle * MathF.PI / 180));
        return Spot(name, x, y, size, size, Pic(food, x, y, size),
            Pic(food, x, y, size).Moves(mouth.X, mouth.Y, 0, .4f).Leaves(.4f),
            Group("served", 0, 0, 0, 0, new ServedAtTable { Guest = guest, Waits = guest.Get<Actor>()!.Pose, Thing = food, Fills = fills }));
    }
}
