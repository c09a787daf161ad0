/*
 * Tells how Fox gives the animals the wrong food, and lets the children put it right: a story in
 * V1, a talk in V4, and word games and matching quizzes around them. The list of words feeds V2,
 * V5, V6 and V7, mostly without its first entry, the panda. V3 and V8 each have a table of pairs
 * and a second order in which the food lies, and an answer is worked out from both. PaintLunch
 * registers the composed pictures at module load, and the pages then ask for them by name.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox feeds the animals, and nobody eats.</summary>
public sealed class C3_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Feeding time", "🎋");

    public override Place[] Places => [Place.Zoo, Place.Forest, Place.Zoo, Place.Zoo, Place.Jungle, Place.Zoo, Place.Meadow, Place.Zoo];

    public override string[] Hosts => ["fox", "panda", "mei", "fox", "pip", "bear", "rabbit", "fox"];

    /// <summary>
    /// The grass carries its colour inside the name. With the constant, the same shade is used on
    /// the plates, in the bowl and in the basket.
    /// </summary>
    const string bamboo = "bamboo", grass = "high-grass #6CC24A";

    /// <summary>
    /// The order counts: the panda must be first, because V2, V5 and V7 take words[1..] for the
    /// foods alone, and V6 reaches for the sentences by number. A new food also needs its picture
    /// in PaintLunch and an entry in V6 and V7.
    /// </summary>
    static readonly Word[] words =
    [
        new("panda", Doing("panda", Pose.Wave), "The panda can eat all day.", "Who is black and white?"),
        new("bamboo", bamboo, "The panda likes bamboo.", "What can the panda eat?"),
        new("grass", grass, "The horse can eat grass.", "It's green, and the horse can eat it."),
        new("meat", "🥩", "The lion can eat meat.", "What can the lion eat?"),
        new("honey", "🍯", "Bear can eat a lot of honey!", "It's sweet, and it's from the bees."),
        new("bone", "🦴", "The dog has a bone.", "What does the dog want?"),
    ];

    /// <summary>
    /// Dish and food are placed relative to the group, so moving x moves both. V1 makes the wrong
    /// and the right plates with it at the same spots, which lets the new plate cover the old one.
    /// </summary>
    static Node Plate(Sprite food, float x) => Group("plate",
        x, -285, 270, 190,
        new PopUp(),
        Scenic.Oval(0, -35, 270, 100, Color.White, "#E3EAF3").Edged(10, "#BFE0FF"),
        Pic(food, 0, 25, 150));

    // Five animals look out of it.
    static Node Stable(float y) => Group("stable",
        190, y, 1500, 330,
        [
            Flat("wall", 0, -20, 1480, 400, "#D0705A", 20),
            Flat("roof", 0, 195, 1560, 60, "#8F3F2E", 20),
            .. SideBySide(5, 295).Select(x => Flat("window", x, 0, 272, 290, "#FFE7BE", 40)),
        ]);

    /// <summary>
    /// The story has nine steps. There are nine entries in told and nine layers, and step i speaks
    /// the one and shows the other, so a new line needs a new layer at the same place.
    /// </summary>
    public Node V1()
    {
        var part = new C3_L16_V1();
        (string Who, Sprite Wrong, Sprite Right, Feeling Feels)[] guests =
        [
            ("🦁", grass, "🥩", Feeling.Bored),
            ("panda", "🥩", bamboo, Feeling.Worried),
            ("bear", "🦴", "🍯", Feeling.Surprised),
            ("🐶", "🍯", "🦴", Feeling.Sad),
        ];
        // The four guests stand at -330, 20, 370 and 720. Figures and plates both use this, so
        // each plate lies before its guest.
        static float At(int i) => -330 + i * 350;
        (string Voice, string[] Lines)[] told =
        [
            ("fox", ["It's feeding time!", "I can feed the animals today!"]),
            ("fox", ["Here comes Lion.", "Here you are, Lion! Grass!"]),
            ("fox", ["Here comes Panda.", "Meat for you, Panda!"]),
            ("fox", ["Hello, Bear!", "Here is your bone."]),
            ("fox", ["And Dog!", "You can have the honey."]),
            ("fox", ["Why is nobody eating?", "Are you not hungry?"]),
            ("mei", ["Fox! The lion can't eat grass!", "Where is the meat?"]),
            ("fox", ["Oh! Now I can see it!", "Meat, bamboo, honey and a bone!"]),
            ("panda", ["Thank you, Fox! Yum, yum!", "Now I can eat all day!"]),
        ];
        // Text, voice and pacing are three lists made from one table. The first two need the
        // joined lines, the last one the single lines.
        part.contentList = [.. told.Select(t => string.Join(' ', t.Lines))];
        part.clipList = [.. told.Select(t => Spoken(string.Join(' ', t.Lines), t.Voice))];
        part.phrases = [.. told.Select((t, i) => Paced(i, t.Lines))];
        // A layer fills the page and starts hidden.
        static Node Layer(params IEnumerable<IPiece?> with) => Later(new Node("layer") { With = { with } }.Fill());
        // With the wrong food they only look at their plates.
        Node[] waiting = [.. guests.Select((g, i) => Friend(g.Who, 1250, size: .8f).Walks(At(i)).Feels(g.Feels, 2.7f).Looks(0, 8, 2.7f))];
        // With the right one all of them chew.
        Node Eater(int i)
        {
            var eater = Friend(guests[i].Who, At(i), size: .8f).Feels(Feeling.Chews);
            // The hungry animal belongs to an earlier layer, which is still there at the end.
            // Without this, two of each would stand at the same spot.
            eater.Add(new Instead { of = waiting[i] });
            return eater;
        }
        // The layers are Fox at the clock, four guests with wrong plates, the question mark, Mei,
        // the right plates and the feast. A guest's plate comes at 2.6 and his face changes at
        // 2.7, after he has seen it. The right plates come one by one: the first at 1, the fourth
        // at 1 + 3 * .7 = 3.1, each with its sound at the same moment.
        part.itemsList =
        [
            Layer(
                Scenic.Box(195, 20, 30, 730, 10, "#C3CCDB", "#8191AD"),
                Clock(12, 0, 195, 385, 260),
                Friend("fox", -1150, holds: "🪣").Walks(-760).Does(Pose.Cheer, 2.4f)),
            .. guests.Select((g, i) => Layer(waiting[i], Plate(g.Wrong, At(i)).Comes(2.6f))),
            Layer(Big("❓", -560, 200, 190).Comes(.4f).Leaves(5)),
            Layer(Friend("mei", 1300, size: .85f, y: Ground + 110).Moves(545, Ground + 110, 0, 1.2f).Does(Pose.Point, 1.2f).Leaves(7)),
            Layer(guests.Select((g, i) => Plate(g.Right, At(i)).Comes(1 + i * .7f).Sounds("fx:pop", 1 + i * .7f))),
            Layer([new Confetti(), .. guests.Select((_, i) => Eater(i)), .. guests.Select((g, i) => Plate(g.Right, At(i)))]),
        ];
        // Layers start hidden, so the first is shown here. The sorting below changes just the
        // order of drawing: false comes before true, so layer 6 with Mei goes to the back, and the
        // rest keep their order because OrderBy is stable. The list of the part itself must not be
        // sorted, as its index is the step of the story.
        part.itemsList[0].Show();
        // Mei stands behind the animals.
        return On(Place.Zoo, Scene(part, part.itemsList.OrderBy(layer => layer != part.itemsList[6])));
    }

    // Whoever eats it looks at it.
    public Node V2() => InGroups([words[0], .. words[1..].Select(w => w with { Picture = $"{w.Text} for somebody" })]);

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
        // The items are one list, and at 5 the animals end and the foods begin.
        var part = new C3_L16_V3 { intersectionNo = pairs.Length, wrongSign = WrongSign(200) };
        // The food's number is its place in the second order, moved on by five. Panda is 0, and 0
        // lies at place 1, so his answer is "0,6"; the bear's is "2,9". The order must contain
        // each pair once: for a missing one IndexOf gives -1, and the answer would point at item
        // 4, the horse.
        string Answer(int i) => $"{i},{pairs.Length + Array.IndexOf(lying, i)}";
        // The five sentences come first in the order of pairs, then the questions in the order of
        // asked. The reply to a question is the sentence heard before.
        part.problems =
        [
            .. pairs.Select((p, i) => Ask(p.Line, Answer(i))),
            .. asked.Select(i => Ask(pairs[i].Ask, Answer(i)).Reply($"Yes! {pairs[i].Line}")),
        ];
        // The places run from -400 to 780. They match the windows of the stable, which has its
        // middle at 190 and its windows 295 apart, so both have to be changed together.
        static float At(int i) => -400 + i * 295;
        // The click number is the position in this list. For the foods, i is the place on the
        // ground and p the pair that lies there; Answer counts in places, so the click must use i
        // and not p.
        part.itemsList =
        [
            .. pairs.Select((p, i) => Group(p.Animal,
                At(i), 190, 270, 290,
                new Shape { Color = Color.Clear },
                RightMark(270, 290),
                Figure(p.Picture, 0, 0, 250)).Calls(part.ClickItem, i)),
            .. lying.Select((p, i) => Group(pairs[p].Food,
                At(i), -200, 270, 270,
                new Shape { Color = Color.Clear },
                Scenic.Oval(0, -80, 270, 110, Color.White, "#E3EAF3").Edged(10, "#BFE0FF"),
                RightMark(270, 270),
                Pic(pairs[p].Eats, 0, 5, 215)).Calls(part.ClickItem, pairs.Length + i)),
        ];
        // The stable comes first, so that the animals are drawn over its windows and seem to look
        // out.
        return On(Place.Zoo, Scene(part, [Stable(190), Host(), .. part.itemsList, part.wrongSign]));
    }

    /// <summary>
    /// Each line has the speaker with his mood and place, then what he says, then what changes
    /// around him. Things stay until they are told to go: the leaf comes in the second line and
    /// leaves in the fourth. The bowl of grass, the basket, the bees and the honey on the nose are
    /// sprites from PaintLunch, so their names must be written as they are there.
    /// </summary>
    public Node V4() => Dialogue(
        ("fox happy basket-of-grass at -260", "Lion, here is your lunch!", "bowl of grass at -470 -290, 🦁 hungry at -700, bear shy at 660"),
        ("🦁 yucky", "Grass? I can't eat grass!", "🍃 at -690 -20 size .35 turns 30, fox surprised basket-of-grass"),
        ("fox think stands", "What can you eat?", "🧺 at -90 -280 size .8 turns 100, 🦁 hungry"),
        ("🦁 hungry shouts", "Meat! A lot of meat!", "bowl of grass goes, 🍃 goes, 🧺 goes, fox runs right at 120"),
        ("fox surprised at 330", "And where is the honey, Bear?", "🥩 at -500 -290 size .9, 🦁 happy chews, 🍯 at 60 -170 size .8 turns 180, bear shy"),
        ("bear shy", "What honey? I can't see it.", "honey on the nose at 655 40 size .5, three bees at 660 290, 🦁 chews"),
        ("fox laughs points", "It's on your nose, Bear!", "bear surprised, 🦁 laughs"),
        ("bear yummy", "Oh! Yum, yum!", "honey on the nose goes, three bees at 60 20, 🍯 turns 0 at 60 -270, fox laughs, 🦁 chews"))
        .Speaks("🦁", with: "dad");

    // It rains food. Everybody waits for some, and Fox has an umbrella.
    public Node V5() => Catch([.. words[1..].Select(w => w with { Question = $"Catch the {w.Text}!" })])
        .Lying(Group("guests", 0, 0, 0, 0,
            Friend("panda", -650, Pose.Cheer, .8f).Feels(Feeling.Hungry).Looks(0, -8),
            Friend("🦁", -220, size: .8f).Feels(Feeling.Hungry).Looks(0, -8),
            Friend("🐶", 220, Pose.PointUp, .8f).Feels(Feeling.Hungry).Looks(0, -8),
            Pic("☂️", 525, 190, 360),
            Friend("fox", 650, Pose.PointUp, .8f).Feels(Feeling.Worried).Looks(0, -8)));

    // What is read comes with whoever likes it.
    public Node V6()
    {
        // The sentences are found by word, but the result is used by number in the order of words:
        // said[0] is the panda and said[5] the bone.
        var said = words.Saying(
            ("panda", "Panda eats, sleeps, and eats again."),
            ("bamboo", "Bamboo is hard, and it grows fast."),
            ("grass", "The grass is wet in the morning."),
            ("meat", "Lion waits for his meat."),
            ("honey", "The bees make the honey."),
            ("bone", "The dog hides his bone under a tree."));
        // The pictures go from left to right, from -380 to 840, with the panda last. The tree is
        // no answer and is given apart; it has the same x as the bone, 610, so that the bone lies
        // under it.
        return ReadTheCard(
            [
                (said[1], Pic(bamboo, -380, -120, 400)),
                (said[2], Group("wet grass", -110, -230, 230, 250, Pic(grass, 0, 0, 230), Pic("💧", -60, 70, 60), Pic("💧", 70, 40, 60))),
                (said[3], Friend("🦁", 130, size: .62f, holds: "🥩").Feels(Feeling.Hungry)),
                (said[4], Group("bees", 380, -175, 230, 330, Pic("🍯", 0, -60, 210), Pic("three bees", 0, 95, 190))),
                (said[5], Pic("🦴", 610, -280, 170)),
                (said[0], Friend("panda", 840, Pose.Eat, .62f, holds: bamboo).Feels(Feeling.Content)),
            ],
            Pic("🌳", 610, -90, 420));
    }

    /// <summary>
    /// The sentences and the lunches below have the same five foods in the same order. The meadow
    /// and the blanket take the place of the cards as the ground on which the shadows lie.
    /// </summary>
    public Node V7() => Shadows(words[1..].Saying(
        ("bamboo", "Crunch! That's Panda's breakfast."),
        ("grass", "A green salad for Horse!"),
        ("meat", "This is too big for a cat."),
        ("honey", "It's sweet and very sticky."),
        ("bone", "Woof! Don't touch my bone!"))).WithoutCards(
            Scenic.Box(0, 0, World.Width, World.Height, 0, "#8FD67A", "#5FB45A"),
            Blanket(235, 370),
            Pic("🌼", -880, -20, 90),
            Pic("🌷", 880, -60, 90),
            Pic("🌼", 820, -330, 90)).ToldOn(
        Lunch("bamboo",
            Pic(bamboo, 330, -80, 560),
            Friend("panda", -230, Pose.Eat, 1.1f, holds: bamboo).Feels(Feeling.Chews)),
        Lunch("grass",
            Friend("🐎", 60, Pose.Eat, .8f),
            Pic("plain-bowl", -260, -260, 330),
            Pic(grass, -260, -130, 280)),
        Lunch("meat",
            Pic("🥩", 130, -100, 520),
            Pic("🐈", -460, -200, 290).Moves(-330, -200, .3f, .5f).Moves(-560, -200, 1.2f, .3f),
            Big("❓", -470, 60, 130).Comes(1.5f)),
        Lunch("honey",
            Pic("🍯", -130, -150, 400),
            Friend("bear", 230, Pose.Pull, 1.1f).AtIt().Feels(Feeling.Surprised),
            Pic("three bees", 520, 180, 230).Moves(0, 220, .5f, 2)),
        Lunch("bone",
            Friend("🐶", 160, Pose.Hold, 1.1f, holds: "🦴").Feels(Feeling.Angry),
            Friend("fox", -480, Pose.Point).Does(Pose.Fall, 1.5f)));

    /// <summary>
    /// The sign with the word is added last and is thus never hidden by the pictures.
    /// </summary>
    static Node Lunch(string food, params IEnumerable<IPiece?> with) => Page(Place.Meadow, [.. with, Sign(food, 0, 385, 80)]);

    /// <summary>
    /// The stripes end inside the border, which is 12 wide on each side: hence height - 24, and
    /// 1776 out of 1800. Their colour has two more digits for transparency, so the cloth shines
    /// through, and the squares where two stripes cross are darker. The cloth takes no touches, as
    /// it is just a ground for what lies on it.
    /// </summary>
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
        // This says which food lies at each place. No number equals its own place, so nobody finds
        // the right plate before him; a new order has to keep that.
        int[] lying = [2, 4, 0, 1, 3];
        var part = new C3_L16_V8 { wrongSign = WrongSign(200) };
        // Animals and foods are two lists here, each numbered from 0, so unlike in V3 nothing is
        // added. The lion is 0 and his meat lies at place 2, which gives "0,2".
        string Answer(int i) => $"{i},{Array.IndexOf(lying, i)}";
        // Each pair is asked for twice: first by the animal's name, then by a hint in a different
        // order. The numbers are those of pairs.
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
        // The places are -305, -40, 225, 490 and 755, for the animals and for the plates below
        // them.
        static float At(int i) => -305 + i * 265;
        // Called twice for each animal, once hungry and once fed, and the two pictures are handed
        // to Playing as before and after.
        Node Waits(int i, bool isFed)
        {
            var (who, x) = (pairs[i].Picture, At(i));
            // The horse is a plain picture here, without poses or moods, so he shows his joy by
            // two bobs, at .1 and at .8.
            if (pairs[i].Animal == "horse") return isFed ? Pic("🐎", x, 60, 330).Bobs(0, 50, .1f).Bobs(0, 50, .8f) : Pic("🐎", x, 60, 330);
            // Panda and bear have figures under their own names, so their emoji are translated.
            // Lion and dog are asked for by the emoji itself.
            var name = who.Name switch { "🐼" => "panda", "🐻" => "bear", var other => other };
            return Friend(name, x, isFed ? Pose.Cheer : Pose.Stand, .72f, -110).Feels(isFed ? Feeling.Yummy : Feeling.Hungry);
        }
        part.itemsFirstList = [.. pairs.Select((p, i) => Playing(p.Animal,
            At(i), 75, 250, 350,
            Waits(i, isFed: false),
            Waits(i, isFed: true)).Calls(part.ClickFirstLineItem, i))];
        // As in V3, the click carries the place i and not the pair p. The food has a child of its
        // own, "face", apart from the dish.
        part.itemsSecondList = [.. lying.Select((p, i) => Group(pairs[p].Food,
            At(i), -230, 250, 230,
            new Shape { Color = Color.Clear },
            Scenic.Oval(0, -65, 250, 100, Color.White, "#E3EAF3").Edged(10, "#BFE0FF"),
            RightMark(250, 230),
            Named("face", AsOne(Pic(pairs[p].Eats, 0, 10, 190)))).Calls(part.ClickSecondLineItem, i))];
        // The host is first in the list and so stands behind both rows, and the wrong sign is last
        // and lies over them.
        return WithCounter(On(Place.Zoo, Scene(part, [Host(), .. part.itemsFirstList, .. part.itemsSecondList, part.wrongSign])), part, Grows.Cake)
            .Ends("pip", "A cake for Fox! Blow, Fox, blow!");
    }

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the names exist
    /// when a page asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintLunch()
    {
        // V2 builds the name of a picture from the text of the word, so the first column must be
        // spelled as in words. The panda is missing because V2 leaves his picture as it is. The
        // guest is drawn after the food and sits over its lower left corner.
        foreach (var (food, picture, guest) in new (string, Sprite, Sprite)[]
        {
            ("bamboo", bamboo, "🐼"),
            ("grass", grass, "🐴"),
            ("meat", "🥩", "🦁"),
            ("honey", "🍯", "🐻"),
            ("bone", "🦴", "🐶"),
        })
            Sprite.Paint($"{food} for somebody", 512, () => Group("", 0, 0, 500, 500, Pic(picture, 45, 45, 400), Pic(guest, -140, -140, 215)));
        Sprite.Paint("bowl of grass", 512, () => Group("", 0, 0, 500, 500, Pic("plain-bowl", 0, -90, 420), Pic(grass, 0, 95, 330)));
        // The grass comes before the basket, so that it looks out from behind the rim; in the bowl
        // above it is the other way round.
        Sprite.Paint("basket-of-grass", 512, () => Group("", 0, 0, 500, 500, Pic(grass, 0, 110, 300), Pic("🧺", 0, -40, 420)));
        Sprite.Paint("three bees", 512, () => Group("", 0, 0, 500, 500, Pic("🐝", -150, 60, 170), Pic("🐝", 20, -90, 170), Pic("🐝", 160, 90, 170)));
        // The two bars begin inside the oval and hang out below it: the oval ends at 90 - 110 =
        // -20, the bars at -130 and -210. They share its darker colour. The pale, half transparent
        // spot comes last, as a gleam on top.
        Sprite.Paint("honey on the nose", 256, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, 90, 330, 220, "#FFC93C", "#EB9E2C"),
            Scenic.Box(-70, -30, 66, 200, 33, "#F5B433", "#EB9E2C"),
            Scenic.Box(50, -70, 66, 280, 33, "#F5B433", "#EB9E2C"),
            Scenic.Oval(-70, 130, 90, 50, "#FFF1B8AA")));
    }
}
