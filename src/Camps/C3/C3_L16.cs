using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox feeds the animals, and nobody eats.</summary>
public sealed partial class C3_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Feeding time", "🎋");

    public override Place[] Places => [Place.Zoo, Place.Forest, Place.Zoo, Place.Zoo, Place.Jungle, Place.Zoo, Place.Meadow, Place.Zoo];

    public override string[] Hosts => ["fox", "panda", "mei", "fox", "pip", "bear", "rabbit", "fox"];

    public override Word[] Words =>
    [
        new("panda", Doing("panda", Pose.Wave), "The panda can eat all day.", "Who is black and white?"),
        new("bamboo", bamboo, "The panda likes bamboo.", "What can the panda eat?"),
        new("grass", grass, "The horse can eat grass.", "It's green, and the horse can eat it."),
        new("meat", "🥩", "The lion can eat meat.", "What can the lion eat?"),
        new("honey", "🍯", "Bear can eat a lot of honey!", "It's sweet, and it comes from bees."),
        new("bone", "🦴", "The dog has a bone.", "What does the dog want?"),
    ];

    public override Phrase[] Phrases => ["The panda can eat all day.", "Where is the honey?", "The lion can't eat grass."];

    public override Phrase[] Tale => ["Fox may feed the animals, but he mixes up the buckets.", "Lion gets grass, Panda gets meat.", "Nobody eats!"];

    const string bamboo = "bamboo", grass = "fresh grass";

    public Node V3()
    {
        (string Animal, Sprite Picture, string Food, Sprite Eats, string Line, string Ask)[] pairs =
        [
            ("panda", "🐼", "bamboo", bamboo, "The panda can eat bamboo all day.", "Panda is hungry. What can he eat?"),
            ("lion", "🦁", "meat", "🥩", "The lion is strong. He can eat meat.", "Roar! What can the lion eat?"),
            ("bear", "🐻", "honey", "🍯", "The bear is happy. He has honey.", "What is sweet and good for Bear?"),
            ("dog", "🐶", "bone", "🦴", "Woof! The dog has a big bone.", "Woof, woof! What does the dog want?"),
            ("horse", "🐴", "grass", grass, "The horse can eat the green grass.", "What can the horse eat?"),
        ];
        // Below them the food lies in another order.
        int[] lying = [3, 0, 4, 1, 2], asked = [1, 3, 0, 4, 2];
        var part = new C3_L16_V3 { intersectionNo = pairs.Length, wrongSign = WrongSign(200) };
        string Answer(int i) => $"{i},{pairs.Length + Array.IndexOf(lying, i)}";
        part.problems =
        [
            .. pairs.Select((p, i) => Ask(p.Line, Answer(i))),
            .. asked.Select(i => Ask(pairs[i].Ask, Answer(i)).Reply($"Yes! {pairs[i].Line}")),
        ];
        // The animals look over their fence, and what is right flies up to them.
        static float At(int i) => -640 + i * 325;
        static Node Hungry(string animal, float x, Pose does) => animal switch
        {
            "horse" => Friend("🐎", x + 30, does, .7f, -110),
            "lion" => Friend("🦁", x, does, .85f, -130),
            "dog" => Friend("🐶", x, does, .8f, -130),
            _ => Friend(animal, x, does, .85f, -130),
        };
        part.itemsList =
        [
            .. pairs.Select((p, i) => Playing(p.Animal,
                At(i), 130, 290, 430,
                Hungry(p.Animal, At(i), Pose.Stand),
                Hungry(p.Animal, At(i), Pose.Cheer).Feels(Feeling.Hungry).Grows(1.15f, 0, .3f)).Calls(part.ClickItem, i)),
            .. lying.Select((p, i) => Playing(pairs[p].Food,
                At(i), -220, 280, 240,
                Plate(pairs[p].Eats, At(i), -270, 280, 1.3f),
                Scenic.Oval(At(i), -298, 280, 84, Color.White, "#D5DEEC").Edged(10, "#BFE0FF"),
                Pic(pairs[p].Eats, At(i), -180, 225).Floating().Moves(At(p), 70, .2f, .6f).Grows(.7f, .8f, .3f).Sounds("fx:pop", .9f)).Calls(part.ClickItem, pairs.Length + i)),
        ];
        return On(Place.Zoo, Scene(part,
        [
            .. part.itemsList[..pairs.Length],
            .. SideBySide(3, 780).Select(x => Near("fence", x, -90, 800)),
            .. part.itemsList[pairs.Length..],
            part.wrongSign,
        ]));
    }

    // It rains food. Everybody waits for some, and Fox has an umbrella.
    public Node V5() => Catch([.. Words[1..].Select(w => w with { Question = $"Catch the {w.Text}!" })])
        .Lying(AsOne(
            Landscape(new(Place.Jungle), 1.6f, 100, 280),
            Friend("🦁", -290, Pose.Cheer, 1.15f, -700).Feels(Feeling.Hungry).Looks(0, -8),
            Friend("🐶", 170, Pose.PointUp, 1.1f, -680).Feels(Feeling.Hungry).Looks(0, -8),
            Friend("panda", -720, Pose.Cheer, 1.2f, -760).Feels(Feeling.Hungry).Looks(0, -8),
            Pic("☂️", 520, 110, 520).Floating(),
            Friend("fox", 680, Pose.PointUp, 1.15f, -740).Feels(Feeling.Worried).Looks(0, -8)));

    // What is read comes with whoever likes it.
    public Node V6()
    {
        var said = Words.Saying(
            ("panda", "Panda eats, sleeps, and eats again."),
            ("bamboo", "Bamboo is hard, and it grows fast."),
            ("grass", "The grass is wet in the morning."),
            ("meat", "Lion waits for his meat."),
            ("honey", "The bees make the honey."),
            ("bone", "The dog hides his bone under a tree."));
        return ReadTheCard(
            [
                (said[1], Pic(bamboo, -330, -130, 380)),
                (said[2], Group("wet grass", -110, -230, 230, 250, Pic(grass, 0, 0, 230), Pic("💧", -60, 70, 60), Pic("💧", 70, 40, 60))),
                (said[3], Friend("🦁", 130, size: .62f, holds: "🥩").Feels(Feeling.Hungry)),
                (said[4], Group("bees", 380, -175, 230, 330, Pic("🍯", 0, -60, 210), Pic("three bees", 0, 95, 190))),
                (said[5], Pic("🦴", 610, -280, 170)),
                (said[0], Friend("panda", 840, Pose.Eat, .62f, holds: bamboo).Feels(Feeling.Content)),
            ],
            Pic("🌳", 610, -90, 420));
    }

    public Node V7() => Shadows(Words[1..].Saying(
        ("bamboo", "Crunch! That's Panda's breakfast."),
        ("grass", "A green salad for Horse!"),
        ("meat", "This is too big for a cat."),
        ("honey", "It's sweet and very sticky."),
        ("bone", "Woof! Don't touch my bone!"))).WithoutCards(
            Scenic.Stretched("scenery/lawn from above", 0, 0, 1960, 1120),
            Blanket(235, 370),
            Pic("🌼", -880, -20, 90),
            Pic("🌷", 880, -60, 90),
            Pic("🌼", 820, -330, 90)).ToldOn(
        Lunch("bamboo",
            Pic(bamboo, 480, 0, 900).Floating(),
            Friend("panda", -230, Pose.Eat, 1.6f, -560, bamboo).Feels(Feeling.Chews)),
        Lunch("grass",
            Friend("🐎", 230, Pose.Eat, 1.5f, -420),
            Pic("bowl of grass", -430, -160, 560)),
        Lunch("meat",
            Pic("🥩", 260, -60, 860).Floating(),
            Friend("🐈", -560, Pose.Think, 1, -380).Feels(Feeling.Surprised)),
        // His paws stay in it.
        Lunch("honey",
            Pic("🍯", -330, -110, 640),
            Friend("bear", 330, Pose.Pull, 1.5f, -500).AtIt().Feels(Feeling.Surprised),
            Pic("three bees", 560, 200, 300).Floating().Moves(0, 260, .5f, 2)),
        Lunch("bone",
            Friend("🐶", 260, Pose.Hold, 1.6f, -540, "🦴").Feels(Feeling.Angry),
            Friend("fox", -520, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised)));

    static Node Lunch(string food, params IEnumerable<IPiece?> with) => View(new(Place.Meadow), 1.5f, 200, 60, [.. with, Sign(food, 640, 420, 80)]);

    static Node Blanket(float y, float height) => Group("blanket", 0, y, 1800, height,
        [
            new Shape { Color = "#FFF8EE", Radius = 26, Border = 12, BorderColor = "#F28B82", Touchable = false },
            .. SideBySide(9, 196).Select(x => Flat("stripe", x, 0, 90, height - 24, "#F28B8248", 0)),
            .. SideBySide(2, 150).Select(at => Flat("stripe", 0, at, 1776, 74, "#F28B8248", 0)),
        ]);

    // The animals wait behind their plates, and nobody has the right one.
    public Node V8()
    {
        (string Animal, Sprite Picture, string Food, Sprite Eats)[] pairs =
        [
            ("lion", "🦁", "meat", "🥩"),
            ("panda", "🐼", "bamboo", bamboo),
            ("dog", "🐶", "bone", "🦴"),
            ("horse", "🐴", "grass", grass),
            ("bear", "🐻", "honey", "🍯"),
        ];
        int[] lying = [2, 4, 0, 1, 3];
        var part = new C3_L16_V8 { wrongSign = WrongSign(200) };
        string Answer(int i) => $"{i},{Array.IndexOf(lying, i)}";
        part.problems =
        [
            Ask("Feed the lion! Touch him and his food.", Answer(0)),
            Ask("Feed the panda! Touch him and his food.", Answer(1)),
            Ask("Feed the dog! Touch him and his food.", Answer(2)),
            Ask("Feed the horse! Touch him and his food.", Answer(3)),
            Ask("Feed the bear! Touch him and his food.", Answer(4)),
            Ask("Crunch, crunch, all day! Touch the animal and its food.", Answer(1)),
            Ask("Roar! I'm hungry! Touch the animal and its food.", Answer(0)),
            Ask("Who says woof? Touch the animal and its food.", Answer(2)),
            Ask("Who likes it very sweet? Touch the animal and its food.", Answer(4)),
            Ask("You can ride on him. Touch the animal and its food.", Answer(3)),
        ];
        static float At(int i) => -305 + i * 265;
        Node Waits(int i, bool isFed)
        {
            var (who, x) = (pairs[i].Picture, At(i));
            if (pairs[i].Animal == "horse") return isFed ? Pic("🐎", x, 60, 330).Bobs(0, 50, .1f).Bobs(0, 50, .8f) : Pic("🐎", x, 60, 330);
            var name = who.Name switch { "🐼" => "panda", "🐻" => "bear", var other => other };
            return Friend(name, x, isFed ? Pose.Cheer : Pose.Stand, .72f, -110).Feels(isFed ? Feeling.Yummy : Feeling.Hungry);
        }
        part.itemsFirstList = [.. pairs.Select((p, i) => Playing(p.Animal,
            At(i), 75, 250, 350,
            Waits(i, isFed: false),
            Waits(i, isFed: true)).Calls(part.ClickFirstLineItem, i))];
        part.itemsSecondList = [.. lying.Select((p, i) => Group(pairs[p].Food,
            At(i), -230, 250, 230,
            new Shape { Color = Color.Clear },
            Scenic.Oval(0, -65, 250, 100, Color.White, "#E3EAF3").Edged(10, "#BFE0FF"),
            RightMark(250, 230),
            Named("face", AsOne(Pic(pairs[p].Eats, 0, 10, 190)))).Calls(part.ClickSecondLineItem, i))];
        return WithCounter(On(Place.Zoo, Scene(part, [Host(), .. part.itemsFirstList, .. SideBySide(2, 790).Select(x => Near("fence", x + 365, -75, 800)), .. part.itemsSecondList, part.wrongSign])).In(Mood.Night), part, Grows.Cake)
            .Ends("pip", "A cake for Fox! Blow, Fox, blow!")
            .Lying(AsOne(SideBySide(2, 960).SelectMany(x => new[] { "", " lights" }.Select(lamps => Near($"fairy lights{lamps}", x, 350, 980)))));
    }

    [ModuleInitializer]
    internal static void PaintLunch()
    {
        foreach (var (food, picture, guest) in new (string, Sprite, Sprite)[]
        {
            ("bamboo", PictureOf("bamboo"), "🐼"),
            ("grass", PictureOf("grass"), "🐴"),
            ("meat", PictureOf("meat"), "🦁"),
            ("honey", PictureOf("honey"), "🐻"),
            ("bone", PictureOf("bone"), "🐶"),
        })
            Sprite.Paint($"{food} for somebody", 512, () => Group("", 0, 0, 500, 500, Pic(picture, 45, 45, 400), Pic(guest, -140, -140, 215)));
        Sprite.Paint(grass, 512, canvas =>
        {
            // The blades in front are shorter, and lighter.
            const int blades = 17;
            for (var i = 0; i < blades; i++)
            {
                var (foot, row) = (256 + (i * 7 % blades - blades / 2) * 17, i / 6);
                var (tip, top, wide) = (foot + (foot - 256) * .62f + (i % 3 - 1) * 16, 40 + row * 74 + i * 37 % 60 + MathF.Abs(foot - 256) * .5f, 21);
                var bend = foot + (tip - foot) * .2f;
                Drawn.Fill(canvas, FormattableString.Invariant($"M {foot - wide} 486 Q {bend - wide} 300 {tip} {top} Q {bend + wide} 300 {foot + wide} 486 Z"),
                    row switch { 0 => "#8ED05A", 1 => "#A6E06A", _ => "#C4F084" }, row switch { 0 => "#2F8F45", 1 => "#3FA450", _ => "#56B95A" });
            }
        });
        Sprite.Paint("bowl of grass", 512, () => Group("", 0, 0, 500, 500, Pic("plain-bowl", 0, -90, 420), Pic(grass, 0, 95, 330)));
        Sprite.Paint("basket-of-grass", 512, () => Group("", 0, 0, 500, 500, Pic(grass, 0, 110, 300), Pic("🧺", 0, -40, 420)));
        Sprite.Paint("three bees", 512, () => Group("", 0, 0, 500, 500, Pic("🐝", -150, 60, 170), Pic("🐝", 20, -90, 170), Pic("🐝", 160, 90, 170)));
        Sprite.Paint("honey on the nose", 256, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, 90, 330, 220, "#FFC93C", "#EB9E2C"),
            Scenic.Box(-70, -30, 66, 200, 33, "#F5B433", "#EB9E2C"),
            Scenic.Box(50, -70, 66, 280, 33, "#F5B433", "#EB9E2C"),
            Scenic.Oval(-70, 130, 90, 50, "#FFF1B8AA")));
    }
}
