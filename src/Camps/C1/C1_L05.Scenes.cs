/*
 * Builds the eight scenes of a lesson about a picnic and a ball game, V1 to V8. Each method makes
 * the part that runs its scene, tells it the spoken lines, fills its lists with nodes and returns
 * everything through Scene and On. The nodes in those lists are also the ones placed on the pages,
 * so the part can show, hide and swap what is seen. Position in a list is what ties a line, an
 * item and a page together, so their orders must change together. Within a page the nodes go from
 * far to near.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A picnic, and then the match.</summary>
public sealed partial class C1_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Yum, yum, goal!", "⚽");

    /// <summary>
    /// Eight places for eight scenes, in the same order: each one is also the place that the
    /// matching method gives to On, from Hills in V1 to Kitchen in V8.
    /// </summary>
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

    /// <summary>
    /// Also one for each scene, in the same order, so a new scene needs an entry here and in
    /// Places.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    /// <summary>
    /// A story without choices: six lines and six pages in the same order. Changes within a page
    /// are made from two copies of a thing, one that leaves and one that appears at the same
    /// moment, as with the thin and the round Fox at 2.4.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L05_V1();
        // The first text names the speaker, and may add a mood after a space, as in "fox happy".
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
                Pic("scenery/linden", 800, 290, 1000),
                Friend("pip", 900, Pose.Pull, .5f, -110).AtIt().Moves(250, -200, .4f, 2.6f).Grows(1.7f, .4f, 2.6f),
                Pic("🧺", 1130, 60, 330).Moves(620, 50, .4f, 2.6f).Grows(1.7f, .4f, 2.6f),
                Friend("fox", -430, Pose.Head, 2, -760).Feels(Feeling.Hungry).Looks(8, 2)),
            // They look into it over its rim.
            Page(Place.Hills,
                Sky(),
                Pic("☁️", -760, 400, 300),
                Pic("☁️", 640, 420, 240),
                Friend("fox", -330, Pose.Cheer, 1.2f, -225).Turned(4).Feels(Feeling.Yummy).Looks(4, -8),
                Friend("pip", 230, Pose.Cheer, 1.3f, -160).Turned(-4).Feels(Feeling.Happy).Looks(-4, -8),
                Pic("inside the basket", 0, -510, 1960),
                Scenic.Stretched("picnic blanket", 0, -470, 2900, 3000),
                HopsIn("🍞", -640, -190, 400, .1f),
                HopsIn("🥚", -290, -225, 250, .35f).Turned(-6),
                HopsIn("🥚", -90, -240, 250, .55f).Turned(8),
                HopsIn("glass of milk", 270, -185, 320, .85f),
                HopsIn("glass of orange juice", 680, -165, 410, 1.1f)),
            Page(Place.Garden,
                Friend("pip", -560, Pose.SitOnTheGround, .75f, -220).Feels(Feeling.Surprised).Looks(8),
                Friend("fox", 230, Pose.Eat, 2, -760, holds: "🍞").Round(.15f).Gets("🥚", 2.4f).Does(Pose.Eat, 2.4f)),
            // Each sits in a drink, and his is soon gone.
            Page(Place.River,
                Friend("pip", 480, Pose.Cheer, 1, -130).Feels(Feeling.Laughs),
                Pic("glass of orange juice", 480, -70, 640),
                Friend("fox", -300, Pose.Cheer, 1.25f, 20).InAHole(150).WithMoustache().Feels(Feeling.Yummy).Leaves(2.4f),
                Friend("fox", -300, Pose.Cheer, 1.15f, -190).Round(1).WithMoustache().Feels(Feeling.Surprised).Appears(2.4f),
                Pic("glass of milk", -300, -50, 740).Leaves(2.4f),
                Pic("empty glass", -300, -50, 740).Appears(2.4f)),
            Page(new Backdrop(Place.Mountains, Mood.Evening),
                Slope(),
                Friend("pip", -800, Pose.Kick, .7f, 60).FacingRight().AtIt(),
                Friend("fox", -380, Pose.Stand, .85f, -10).Round(.9f).WithMoustache().Looks(8, 8),
                Pic("⚽", -640, 100, 120).Moves(200, -130, .6f, 1).Turns(-720, .6f, 1).Sounds("fx:bounce", .6f),
                Friend("🐱", 640, Pose.Wave, 1.5f, -560).Looks(-8, -3)),
            Page(new Backdrop(Place.Mountains, Mood.Evening),
                Slope(),
                Friend("pip", -800, Pose.SitOnTheGround, .7f, 60).Feels(Feeling.Laughs),
                Friend("🐱", 640, Pose.Jump, 1.1f, -400).Feels(Feeling.Surprised).Moves(740, -330, 1, .5f),
                Pic("⚽", 200, -130, 120).Moves(700, 1100, 0, 1),
                Rolling())));
    }

    /// <summary>
    /// A huge turned oval of which only the upper edge serves as a hillside. Two pages use it, so
    /// the ground stays where it is when one follows the other.
    /// </summary>
    static Node Slope() => Scenic.Oval(-700, -620, 2600, 1300, "#7CCB52").Turned(-12);

    // Food falls into the basket, near the eye.
    static Node HopsIn(Sprite food, float x, float y, float size, float at) =>
        Pic(food, x * .3f, 900, size).Moves(x, y, at, .4f).Sounds("fx:bounce", at + .4f);

    // He rolls down until he fills the picture.
    static Node Rolling()
    {
        // The pivot is moved to the middle of his body before he is placed, so that he turns and
        // grows around his belly.
        var fox = Friend("fox", 0, Pose.Cheer, 1).Round(1.1f);
        (fox.Pivot, fox.Position) = (new(.5f, .5f), new(-380, 250));
        // All three movements start at .5 and last 1.4, so he makes two full turns while he comes
        // nearer and gets twice as large.
        return fox.Feels(Feeling.Surprised).Moves(-60, -40, .5f, 1.4f).Turns(-720, .5f, 1.4f).Grows(2, .5f, 1.4f);
    }

    // Each eats in another way, and Fox eats with them and gets rounder.
    public Node V2()
    {
        (string Who, string Name, Backdrop Where, Node[] Behind, Node[] Before, Node[] After, Node[] Near)[] eaters =
        [
            ("fox", "an egg", new(Place.Farm),
                [Pic("scenery/wheat", -300, -200, 1300)],
                [Friend("fox", -430, Pose.Hold, 1.35f, -480, "🥚").Feels(Feeling.Happy).Looks(8, -2), Friend("🐔", 500, Pose.Sit, 2.5f, -560)],
                [.. Eats("fox", -430, 1.35f, -480, "🥚"), Pic("🐣", -430, 355, 230).Comes(1), Friend("🐔", 560, Pose.Bow, 2.3f, -560)],
                [Pic("scenery/wheat", 0, -500, 2100)]),
            // She eats her way through.
            ("pip", "bread", new(Place.Market),
                [Friend("fox", -700, Pose.Clap, 1.1f, -290).Round(.28f).Feels(Feeling.Hungry).Looks(8, 2)],
                [Friend("pip", 170, Pose.Cheer, 1.1f, -70).Feels(Feeling.Happy), Pic("🍞", 170, -80, 880)],
                [
                    Pic("🍞", 170, -80, 880),
                    Group("hole", 60, -70, 430, 430, new Shape { Oval = true, Color = "#A8662C", Bottom = "#E9B877" }, new Mask { Radius = 215 }, Friend("pip", 0, Pose.Clap, 1.3f, -490).Feels(Feeling.Chews)).Comes(.8f),
                    Pic("🐦", 1100, 500, 210).Mirrored().Moves(480, 360, .4f, .7f),
                    Pic("🐦", -300, 700, 190).Moves(200, 410, .8f, .7f),
                ],
                []),
            ("bear", "a banana", new(Place.Jungle),
                [],
                [Friend("bear", 180, Pose.Hold, 1.5f, 730, "🍌").Turned(180).Feels(Feeling.Happy), Friend("fox", -420, Pose.PointUp, 1.1f, -330).Round(.56f).Feels(Feeling.Hungry)],
                [
                    .. Eats("bear", 180, 1.5f, 730, "🍌").Select(bear => bear.Turned(180)),
                    Friend("fox", -420, Pose.Cheer, 1.1f, -330, wears: "banana-skin").Round(.56f).Feels(Feeling.Laughs),
                ],
                []),
            // Both have the same one.
            ("rabbit", "a carrot", new(Place.Meadow),
                [.. Burrow()],
                [Friend("fox", -170, Pose.Pull, .5f, 200).Round(.8f).AtIt().Feels(Feeling.Effort), Pic("🥕", 90, 60, 600).Turned(42), Friend("rabbit", 480, Pose.PointUp, .8f, -350).Feels(Feeling.Happy).Looks(-8, -5)],
                [
                    Friend("fox", -230, Pose.SitOnTheGround, .5f, 200).Round(.8f).Feels(Feeling.Surprised).Looks(8, -3),
                    Pic("🌿", -60, 270, 130),
                    Pic("bitten carrot", 90, 60, 600).Turned(42),
                    Friend("rabbit", 480, Pose.Clap, .8f, -350).Feels(Feeling.Chews).Feels(Feeling.Yummy, 3),
                    Pic("🪱", 90, -290, 170).Comes(2),
                ],
                []),
            // From both sides they come nearer to the worm.
            ("panda", "an apple", new(Place.Hills, Mood.Evening),
                [],
                [Friend("panda", 430, Pose.Cheer, 1.35f, -400).Feels(Feeling.Happy).Looks(-8, -2), Pic("🍎", -120, -20, 700), Pic("🐛", -200, 330, 230)],
                [
                    Friend("panda", 580, Pose.Clap, 1.45f, -470).Feels(Feeling.Chews).Feels(Feeling.Yummy, 3).Looks(-8),
                    Friend("fox", -590, Pose.Clap, 1.3f, -430).Round(1.1f).Feels(Feeling.Chews).Looks(8),
                    Pic("core of an apple", 0, -20, 760),
                    Pic("🐛", 20, 330, 230),
                ],
                []),
        ];
        var part = new C1_L05_V2();
        Tell(part, [.. eaters.SelectMany(e => new[]
        {
            (e.Who, $"Look! {char.ToUpper(e.Name[0])}{e.Name[1..]}."),
            (e.Who, $"I eat {(e.Name.Split(' ') is [_, var thing] ? $"the {thing}" : $"the {e.Name}")}. Yum!"),
        })]);
        // Each item holds both states of an eater, first what is seen before the meal, then, still
        // hidden, what is seen after it. The part relies on this order of two children.
        part.itemList = [.. eaters.Select(e => Group($"{e.Who} and {e.Name}", 0, 0, 0, 0, AsOne(e.Before), Later(AsOne(e.After))))];
        // What lies behind comes first and what is near the eye last, with the item between them.
        // The same node is in itemList and on the page, so a change to the item is seen at once.
        part.pages = [.. eaters.Select((e, i) => Waits(i, Page(e.Where, [.. e.Behind, part.itemList[i], .. e.Near])))];
        return On(Place.Farm, Scene(part, part.pages));

        // Three bites, and the hands are empty.
        static Node[] Eats(string who, float x, float size, float y, Sprite food) =>
            [Friend(who, x, Pose.Eat, size, y, food).Leaves(3), Friend(who, x, Pose.Cheer, size, y).Feels(Feeling.Yummy).Appears(3)];
    }

    // A room under the grass. Roots hang from its ceiling, and a round door leads farther.
    static IEnumerable<Node> Burrow() =>
    [
        Plain("M -1000 -200 H 1000 V 600 H -1000 Z", "#9A603A", "#5E3723"),
        Plain("M -1000 600 C -960 100 -900 -120 -560 -130 H 560 C 900 -120 960 100 1000 600 Z", "#4E2C1A", "#6B4128"),
        Plain("M -930 600 C -900 130 -830 -75 -530 -85 H 530 C 830 -75 900 130 930 600 Z", "#E9B682", "#FFE0B4"),
        Plain("M -1000 600 C -900 330 -840 245 -700 240 H 700 C 840 245 900 330 1000 600 Z", "#CF9560", "#F0C28E"),
        .. new[] { (-820, 120), (-210, 100), (350, 80), (590, 110) }.SelectMany(root => Root(root.Item1, root.Item2)),
        Scenic.Oval(745, -95, 300, 300, "#7A4526", "#5A3018"),
        Scenic.Oval(745, -95, 250, 250, "#6CC08B", "#3F9468"),
        .. new[] { 683, 807 }.Select(x => Scenic.Cord("#3A8A60", 5, new(x, -200), new(x, 10))),
        Scenic.Oval(745, -60, 104, 104, "#7A4526", "#5A3018"),
        Scenic.Oval(745, -60, 80, 80, "#FFF0A8", "#FFC95E"),
        Scenic.Oval(660, -110, 28, 28, "#FFE08A", "#E0A52E"),
        Pic("🖼️", -680, -10, 120),
        Scenic.Cord("#5A3018", 8, new(-440, 130), new(-440, 60)),
        Scenic.Oval(-440, -24, 60, 50, "#FFFBE0", "#FFE27A"),
        Furniture("hanging lamp", -440, 5, 1.1f, "#FFB04F"),
        Furniture("bed", -480, -300, .98f),
        Pic("scenery/rug", 300, -350, 860),
        Scenic.Stretched("scenery/lawn", 0, 185, 1960, 130),
        // Whoever is above stands here.
        Scenic.Oval(-215, 195, 230, 34, "#1F4A1F60"),
    ];

    /// <summary>
    /// Two strokes from one point on the ceiling, one to each side. The right one is longer: for a
    /// length of 120 they hang down 96 and 144. In a path y grows downwards, while nodes are placed
    /// with y upwards.
    /// </summary>
    static IEnumerable<Node> Root(float x, float far) => new[] { -1, 1 }.Select(side =>
        Scenic.Stroke(FormattableString.Invariant($"M {x} -130 q {side * 4} {far * .6f} {side * 34} {far * (1 + side * .2f)}"), 13, "#8A5230", "#B97A4A"));

    /// <summary>
    /// One table describes the four drinkers, and the lists of the part are then drawn from it by
    /// position. Entry i of glasses, drinkers, surprises, scenes and itemList therefore belongs to
    /// the same drink.
    /// </summary>
    public Node V3()
    {
        // Each drink has its own surprise, and each time they are somewhere else by the sea.
        (string Who, string Drink, Backdrop Where, float X, float Size, float Up, Node After, Node[] Behind, Node[] Near)[] drinkers =
        [
            // Fox has buried her in the sand.
            ("mei", "milk", new(Place.Beach), -330, 1.75f, -500, Pic("🐈", 1200, -150, 430).Moves(180, -150, 0, .8f),
                [
                    Pic("⛱️", 700, 90, 640),
                    Friend("fox", 470, Pose.Dig, 1.15f, -330).Round(.3f),
                ],
                [
                    Scenic.Cut("M -1000 600 V 360 Q -700 190 -330 225 Q 60 240 260 600 Z", 6, "#FCE7BD", "#E9BD7F"),
                    Pic("🐚", -700, -310, 130),
                    Pic("🚩", 10, -190, 200),
                ]),
            ("pip", "water", new(Place.Sea), 560, 1.25f, -190, Pic("🐳", -480, -900, 620).Mirrored().Moves(-480, 20, 0, .7f),
                [Sky(), Pic("☁️", -500, 330, 360), Pic("☁️", 660, 400, 240), Pic("scenery/island", -500, 30, 700), Scenic.Stretched("scenery/sea", 0, -300, 1960, 640)],
                [
                    Pic("rubber-duck", 400, -160, 820).Mirrored().Floating(),
                    Friend("fox", -260, Pose.Cheer, 1.2f, -260).Round(.6f).InAHole(130).Feels(Feeling.Laughs),
                    Pic("scenery/swell", 100, -400, 2300),
                ]),
            ("fox", "orange juice", new(Place.ShipDeck, Mood.Evening), -330, 1.4f, -370, Pic("🦜", 1100, 500, 330).Moves(-330, 420, 0, .6f),
                [Friend("pip", 330, Pose.Fall, .95f, -330).Feels(Feeling.Surprised)],
                []),
            ("jun", "apple juice", new(Place.Beach, Mood.Night), 480, 1.7f, -480, Pic("🦀", 160, -700, 260).Moves(160, -250, 0, .6f),
                [
                    Pic("🌕", -60, 300, 300),
                    Friend("fox", -520, Pose.Stand, 1.1f, -300).Round(1.1f).Feels(Feeling.Asleep),
                ],
                [Pic("campfire", -100, -210, 300)]),
        ];
        var part = new C1_L05_V3();
        Tell(part, [.. drinkers.SelectMany(d => new[] { (d.Who, $"A glass of {d.Drink}."), (d.Who, $"I drink the {d.Drink}. Ah!") })]);
        // The picture in each item is still empty. The sprites that belong to the drinks are kept
        // apart, in glasses.
        part.itemList = [.. drinkers.Select(d => Group(d.Drink, 0, 0, 0, 0, new Node("drink") { With = { new Picture() } }))];
        // Apple juice has a glass painted by this lesson, the others go by their plain name, such
        // as "glass of milk". The cast turns the chosen text into a Sprite.
        part.glasses = [.. drinkers.Select(d => (Sprite)(d.Drink == "apple juice" ? golden : $"glass of {d.Drink}"))];
        // Reads glasses, so that list has to be filled first. Only Fox is round here, since he has
        // been eating all the time.
        part.drinkers = [.. drinkers.Select((d, i) => Friend(d.Who, d.X, Pose.Hold, d.Size, d.Up, part.glasses[i]).Round(d.Who == "fox" ? 1 : 0))];
        // Hidden until the glass is empty, so each movement in the table above is written with its
        // own start at 0.
        part.surprises = [.. drinkers.Select(d => Later(Group("surprise", 0, 0, 0, 0, d.After)))];
        // The surprise and the item come after everything else and so nearest to the eye. Fox on
        // his ship is number 2, and the line below finds him by that number: if the table is
        // reordered, it has to follow.
        part.scenes = [.. drinkers.Select((d, i) => Waits(i, Page(d.Where, [.. d.Behind, part.drinkers[i], .. d.Near, part.surprises[i], part.itemList[i]])))];
        // So heavy is Fox that his ship leans over.
        part.scenes[2].Turned(7).Sized(1.2f);
        return On(Place.Beach, Scene(part, part.scenes));
    }

    // A smooth form, from one colour to the other.
    static Node Plain(string path, Color top, Color bottom) => new() { Pivot = new(0, 1), With = { new Form(path, top) { Bottom = bottom, Touchable = false } } };

    /// <summary>
    /// Covers 1960 by 1120 around the middle, so nothing of the place behind it is left to see.
    /// What belongs in the sky has to come after it.
    /// </summary>
    static Node Sky() => Plain("M -980 -560 H 980 V 560 H -980 Z", "#54AEF3", "#D3EFFF");

    /// <summary>
    /// Only the first scene is there from the start; the others wait until the part calls them.
    /// </summary>
    static Node Waits(int i, Node scene) => i == 0 ? scene : Later(scene);

    // First the picnic is on its blanket, then in a boat that leans over to Fox, and in the evening a monkey has the last banana.
    public Node V4()
    {
        // Eight wishes on three pages. The guests are made before the table of things, because
        // Meal asks each guest for its place and height to find the mouth.
        var part = new C1_L05_V4();
        var fox = Friend("fox", -570, Pose.Clap, 1.55f, -590).Round(.3f).Feels(Feeling.Hungry).Looks(8, 5);
        var mei = Friend("mei", 480, Pose.Clap, 1, -185).Feels(Feeling.Happy).Looks(-8, 5);
        // Fox and Pip are put into the boat together with their food. Their places and those of
        // the food are thus counted from the boat, and a meal still meets the mouth although the
        // boat leans.
        var heavy = Friend("fox", 430, Pose.Cheer, 1.25f, -80).Round(1).InAHole(150).Feels(Feeling.Happy).Looks(-8, 2);
        var pip = Friend("pip", -500, Pose.Cheer, 1.25f, -60).InAHole(120).Feels(Feeling.Happy).Looks(8, 2);
        var bear = Friend("bear", -500, Pose.Clap, 1.5f, -500).Feels(Feeling.Hungry).Looks(8, -3);
        (string Line, Node Thing, float Zoom, Vector2 To)[] things =
        [
            ("We need bread for our picnic.", Meal("bread", "🍞", -130, -150, 280, fox, .4f, Pic("🐜", -130, -210, 190)), 1, default),
            ("Mei wants some milk.", Meal("milk", "glass of milk", 190, -180, 250, mei, 0, Pic("🐈", 190, -180, 250)), 1, default),
            ("Careful! One egg, please.", Egg(700, -250, 200), 1, default),
            ("Orange juice for Fox!", Meal("orange juice", "glass of orange juice", 130, 70, 270, heavy, .3f), 1, default),
            ("An apple, please.", Meal("apple", "🍎", -90, 55, 200, pip, 0, Pic("🐛", -90, 30, 180)), 1, default),
            ("Water, please. I'm so thirsty!", Meal("water", "glass of water", -270, 65, 230, pip), 1.7f, new(-395, 105)),
            ("Bear wants a banana.", Meal("banana", "🍌", 640, 60, 250, bear), 1, default),
            ("And now our ball! Let's go!", Spot("ball", "⚽", 330, -250, 220, ball => ball.Moves(330, 200, 0, .3f).Moves(400, -150, .3f, .3f).Grows(1.9f, .3f, .3f).Turns(-360, 0, .6f).Sounds("fx:bounce", .6f)), 1, default),
        ];
        // Line i asks for item i, which is why the order of the table is also the order of the
        // wishes.
        Tell(part, [.. things.Select(t => t.Line)]);
        // The number given to ClickItem is the place in the table, and so the number of the line
        // that asks for this thing. Zooms and views follow the same order; water alone comes
        // nearer, 1.7 times, and the others keep 1.
        part.itemList = [.. things.Select((t, i) => t.Thing.Calls(part.ClickItem, i))];
        (part.zooms, part.views) = ([.. things.Select(t => t.Zoom)], [.. things.Select(t => t.To)]);
        // The items are dealt out by position: the first three on the blanket, the next three in
        // the boat and the last two in the evening. A wish added in the middle would push a later
        // one onto another page.
        part.pages =
        [
            Page(Place.Garden, [Scenic.Stretched("picnic blanket", 60, -290, 1750, 2000), mei, .. part.itemList.Take(3), fox]),
            Later(Page(Place.River,
            [
                Scenic.Stretched("scenery/sea", 0, -330, 1960, 560),
                Group("boat", 0, -60, 0, 0,
                [
                    pip,
                    heavy,
                    Scenic.Cut("M -760 60 H 760 Q 700 330 520 360 H -520 Q -700 330 -760 60 Z", 16, "#FF7A6B", "#D94A55"),
                    Scenic.Box(0, -60, 1600, 46, 23, "#F3C58B", "#C98A4E"),
                    .. part.itemList.Skip(3).Take(3),
                ]).Turned(-6),
                Pic("scenery/swell", 0, -480, 2300),
            ])),
            Later(Page(new Backdrop(Place.Hills, Mood.Evening),
            [
                Pic("scenery/oak", 700, 60, 1500),
                Friend("🐒", 640, Pose.Hold, 1.1f, -40),
                Friend("fox", 50, Pose.Wave, .65f, -190).Round(1.1f).Feels(Feeling.Content),
                bear,
                .. part.itemList.Skip(6),
            ])),
        ];
        return On(Place.Garden, Scene(part, part.pages));
    }

    // At one end of the table Fox eats, at the other one Pip drinks, and whatever is gone makes room for something else.
    public Node V5()
    {
        // The three places on the table where food stands. The plates below use the same
        // constants, and a comparison with middle is exact for that reason.
        const float left = -215, middle = 45, right = 315;
        var part = new C1_L05_V5();
        (string Line, Sprite? Food, int Comes, float X, float Size)[] things =
        [
            ("strawberry juice", null, 0, middle, 320), ("bread", "🍞", 0, left, 300), ("milk", null, 0, right, 300), ("egg", "🥚", 2, left, 250),
            ("water", null, 1, middle, 310), ("apple", "🍎", 4, left, 280), ("banana", "🍌", 3, right, 290), ("orange juice", null, 7, right, 310), ("carrot", "🥕", 7, left, 290),
            // Nobody asks for these: there is always something to choose from.
            ("grape juice", null, 5, middle, 310), ("cheese", "🧀", 8, right, 260),
        ];
        // The last two things have no line. The rest give nine: the first is an opening, juice
        // gives "Pip drinks milk.", and food gets its article from its first letter, as in "an
        // egg" and "a banana". Only bread goes without one.
        Tell(part,
        [
            .. things.SkipLast(2).Select((t, i) => i == 0 ? "Fox eats, and Pip drinks. Look!"
                : t.Food is null ? $"Pip drinks {t.Line}."
                : $"Fox eats {(t.Line == "bread" ? "" : "aeiou".Contains(t.Line[0]) ? "an " : "a ")}{t.Line}."),
        ]);
        // A number above 0 means that the thing is not there from the start. In this table it is
        // always greater than the index of the thing that stood in the same place before: the egg
        // has 2 and follows bread, which is number 1. With a smaller number two things could share
        // a plate.
        part.comes = [.. things.Select(t => t.Comes)];
        // The children keep the order of the table, so child i is thing i. Half the size is added
        // to the height of the table, so that large and small things stand on one line: bread of
        // size 300 has its middle at -125 and its foot at -275.
        part.dragItemsParent = Group("food", 0, 0, World.Width, World.Height, things.Select((t, i) =>
        {
            // What stands in the middle is nearer.
            var thing = Group($"{t.Line} {i}", t.X, (t.X == middle ? -310 : -275) + t.Size / 2, t.Size, t.Size,
                new Shape { Color = Color.Clear }, new FoodToChoose(), new PopUp(),
                t.Line == "carrot" ? Pic("🥕", 0, -75, t.Size).Turned(-40) : Pic(t.Food ?? $"glass of {t.Line}", 0, 0, t.Size));
            return t.Comes == 0 ? thing : Later(thing);
        }));
        // Two copies of the same friend in the same spot: the first waits, the second takes the
        // food and is hidden at first. Swapping them looks like one friend who changes pose.
        Node[] Taker(string who, float x, Pose takes) =>
        [
            Friend(who, x, Pose.Clap, 1.5f, -600).Feels(who == "fox" ? Feeling.Hungry : Feeling.Happy).Looks(x < 0 ? 8 : -8, 4),
            Later(Friend(who, x, takes, 1.5f, -600)),
        ];
        part.eatObjects = Taker("fox", -660, Pose.Eat);
        part.drinkObjects = Taker("pip", 680, Pose.Drink);
        // The first thing is the strawberry juice, so the place to drag it to has to be the one
        // beside Pip.
        part.firstTutorialTarget = part.dragItemsParent[0];
        // A clear field that catches whatever is dropped on it. Its number tells who gets it, 0
        // for Fox on the left and 1 for Pip on the right.
        Node Slot(int number, float x) => Group($"taker {number}", x, -70, 420, 700, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number });
        // Kept in the part because the tutorial points at it, and placed in the scene below as the
        // same node. The slot for Fox is needed nowhere else and is made there.
        part.secondTutorialTarget = Slot(1, 700);
        // Starts hidden and without a target; it comes late in the scene so that it lies over the
        // food.
        part.arrowTrans = Later(Pic("👆", 0, -320, 170));
        // Musicians come, and then it gets dark.
        part.hours =
        [
            Page(Place.Street, [.. Podium(), Friend("🐕", 40, Pose.Sit, .65f, -60)]),
            Page(new Backdrop(Place.Street, Mood.Evening), [.. Podium(), Friend("panda", 40, Pose.PlayTheViolin, .62f, -60)]),
            Page(new Backdrop(Place.Street, Mood.Night), [.. FairyLights(), Pic("🌕", -250, 290, 190), .. Podium(), Friend("bear", 40, Pose.PlayTheGuitar, .62f, -60)]),
        ];
        // Its pages are named "2" to "8", and each name is the index of a thing in the table: "3"
        // belongs to the egg and "8" to the carrot. The first two things have no page of their
        // own. If the table is reordered, these names must follow.
        part.elsewhere = Elsewhere();
        // The order is from far to near: the street with its musicians, the table, the plates, the
        // eaters, then the slots and the food. The pages from elsewhere come last, as they have to
        // cover all of it.
        return On(Place.Street,
            Scene(part,
            [
                new DragDropPart(),
                .. part.hours,
                Scenic.Cut("M -845 395 L 845 395 L 835 600 L -835 600 Z", 30, "#BFEBE0", "#74C4B6"),
                Pic("tablecloth", 0, -312, 1750),
                .. new[] { (X: left, Y: -265), (X: right, Y: -265), (X: middle, Y: -300) }.SelectMany(plate => new[]
                {
                    Scenic.Oval(plate.X, plate.Y, 330, 74, "#FFFFFF", "#B9CDE4"),
                    Scenic.Oval(plate.X, plate.Y + 5, 250, 46, "#DCE8F5", "#FFFFFF"),
                }),
                .. part.eatObjects,
                .. part.drinkObjects,
                Slot(0, -700),
                part.secondTutorialTarget,
                part.dragItemsParent,
                part.arrowTrans,
                part.elsewhere,
            ]));
    }

    // Where else one can eat and drink.
    static Node Elsewhere() => Group("elsewhere", 0, 0, World.Width, World.Height,
        // The cow brings more.
        Later("2", Page(Place.Bathroom,
            Friend("🐄", 610, Pose.Stand, 1.25f, -270).Feels(Feeling.Happy),
            Pic("scenery/long bath", -190, -200, 1500),
            Friend("pip", -290, Pose.Drink, 1.6f, -390, "glass of milk"),
            Pic("scenery/long bath front", -190, -200, 1500),
            Pic("rubber-duck", 110, -5, 200).Floating()).Bare(Furnishing.Bath)),
        // As if he had hatched.
        Later("3", Page(Place.Farm,
            Friend("🐔", 560, Pose.Stand, 1.3f, -330).Feels(Feeling.Surprised),
            Friend("fox", -170, Pose.Eat, 1.5f, -420, "🥚"),
            Scenic.Cut("M -480 40 L -400 110 L -320 30 L -240 105 L -170 30 L -95 105 L -20 30 L 60 110 L 140 40 Q 150 430 -170 430 Q -490 430 -480 40 Z", 20, "#FFFFFF", "#F7EEDF"))),
        Later("4", Page(new Backdrop(Place.Park, Mood.Rain),
            Pic("☂️", -130, 170, 860).Turned(-8),
            Friend("pip", -180, Pose.Drink, 1.5f, -480, "glass of water"),
            Friend("🐸", 560, Pose.Dance, 1, -330).Feels(Feeling.Laughs))),
        Later("5", Page(new Backdrop(Place.Garden, Mood.Evening),
            Friend("fox", -150, Pose.Eat, 1.6f, 730, "🍎").Turned(180).Round(.4f),
            Pic("scenery/bough", -200, 470, 1700),
            Friend("pip", 560, Pose.Laugh, 1, -330).Looks(-8, 5))),
        // He sits in the moon, and it is like what he eats.
        Later("6", Page(new Backdrop(Place.Hills, Mood.Night),
            Scenic.Stretched("scenery/night sky", 0, 0, 1960, 1120),
            Friend("fox", 60, Pose.Wave, 1.5f, -390, "🍌").Round(.4f).Feels(Feeling.Chews),
            Pic("🌙", 0, -20, 1200).Turned(-40),
            Pic("☁️", -700, -330, 500),
            Pic("☁️", 720, -360, 560))),
        Later("7", Page(Place.Jungle,
            Friend("🐘", -60, Pose.Laugh, 1.7f, -630),
            Friend("pip", -70, Pose.Drink, 1.12f, -75, "glass of orange juice").AtIt())),
        // It was somebody's nose.
        Later("8", Page(Place.Snow,
            Snowman(430, -350),
            Friend("fox", -330, Pose.Eat, 1.6f, -560, "🥕").Round(.4f).Looks(8, 3))));

    /// <summary>
    /// Places inside are counted from a point near his foot: the lower ball reaches from -40 to
    /// 380, the head sits on it. Instead of a nose he has only a pale dent, since the carrot is in
    /// Fox's hands.
    /// </summary>
    static Node Snowman(float x, float y) => Group("snowman", x, y, 0, 0,
    [
        Scenic.Oval(0, 170, 480, 420, "#FFFFFF", "#BFD6F0"),
        Scenic.Oval(0, 480, 350, 330, "#FFFFFF", "#CFE0F4"),
        .. new[] { -70, 70 }.Select(side => Scenic.Oval(side, 520, 42, 54, "#2B3350")),
        Scenic.Oval(0, 465, 34, 34, "#9DB8D8"),
        Scenic.Oval(0, 395, 60, 46, "#2B3350"),
        .. new[] { 230, 150 }.Select(up => Scenic.Oval(0, up, 40, 40, "#2B3350")),
        Pic("🎩", 0, 690, 270),
        Scenic.Box(75, 270, 62, 150, 22, "#F4636A", "#D23F55").Turned(-8),
        Scenic.Box(0, 342, 270, 58, 29, "#FF7F7A", "#E04E5E"),
    ]);

    /// <summary>
    /// All three hours of the street use the same two boxes. The upper one ends at -48, and whoever
    /// plays is placed at -60 and so stands on it.
    /// </summary>
    static IEnumerable<Node> Podium() => [Scenic.Box(40, -140, 400, 170, 12, "#8E6BD8", "#6746AE"), Scenic.Box(40, -68, 440, 40, 20, "#FFD76A", "#F0AE3A")];

    /// <summary>
    /// Both pictures have the same place and size, since the second has to fit exactly over the
    /// first.
    /// </summary>
    static IEnumerable<Node> FairyLights() => [Pic("scenery/fairy lights", 0, 420, 1700), Pic("scenery/fairy lights lights", 0, 420, 1700)];

    /// <summary>
    /// Six lines and six items. The first item is the ball that falls, and the other five stay
    /// hidden until their line.
    /// </summary>
    public Node V6()
    {
        var part = new C1_L05_V6();
        // A chain: whoever is called in one line speaks the next one. The pages below keep to it,
        // so in the page of a line its speaker has the ball and the one called gets it.
        Tell(part,
            ("pip surprised", "This is our ball."),
            ("pip", "Pass the ball to the cat!"),
            ("🐱", "Pass the ball to the dog!"),
            ("🐶", "Pass the ball to the rabbit!"),
            ("rabbit", "Pass the ball to the duck!"),
            ("duck", "Pass the ball to the frog!"));
        // It falls before their feet. Then each who gets it does something else with it, while Fox only eats.
        part.itemList =
        [
            AsOne(
                Group("falls", 0, 900, 0, 0, Pic("⚽", 150, -200, 860)),
                Scattered.Behind(Friend("pip", 190, Pose.Cheer, 1.1f, -60).Feels(Feeling.Surprised), Friend("fox", -620, Pose.Eat, .9f, -230, "🍌").Round(.2f))),
            .. new[] { DownTheSlide(), HighUp(), ThroughTheTunnel(), OnAnEgg(), IntoTheMouth() }.Select(Later),
        ];
        return On(Place.Playground, Scene(part, part.itemList)).Speaks("🐱", with: "mouse").Speaks("🐶", with: "panda");
    }

    /// <summary>
    /// Pip kicks at .2 and the ball leaves at .3. It is up with the cat at .9, just before she sits
    /// down at 1, and it slides from 1 to 1.7. She follows a tenth later and lies down when the
    /// ball has arrived. These times hang together: if one is moved, the others must move with it.
    /// </summary>
    static Node DownTheSlide() => Page(Place.Playground,
        Pic("scenery/slide", 150, 30, 1150).Mirrored(),
        Friend("fox", 770, Pose.Eat, .85f, -230, "🍞").Round(.4f),
        Friend("pip", -760, Pose.Stand, .85f, -200).AtIt().Does(Pose.Kick, .2f),
        Friend("🐱", 320, Pose.Cheer, .72f, 130).Does(Pose.SitOnTheGround, 1).Moves(-230, -330, 1.1f, .7f).Grows(1.7f, 1.1f, .7f).Does(Pose.Lie, 1.7f).Feels(Feeling.Laughs, 1),
        Pic("⚽", -620, -150, 120).Moves(220, 260, .3f, .6f).Moves(-530, -230, 1, .7f).Grows(1.8f, 1, .7f).Turns(-720, .3f, 1.4f).Sounds("fx:bounce", .3f));

    // The dog catches it with his head.
    static Node HighUp() => Page(Place.Playground,
        Sky(),
        Pic("☁️", -480, 330, 460),
        Pic("☁️", 620, 180, 560),
        Friend("🐱", -700, Pose.Throw, 1.15f, -800).AtIt().Does(Pose.Cheer, 1),
        Friend("fox", 700, Pose.Eat, 1.15f, -780, "🍎").Round(.55f),
        Friend("🐶", 60, Pose.Jump, 1.4f, -1300).Moves(60, -470, .7f, .6f),
        Pic("⚽", -620, -200, 200).Moves(-120, 420, .3f, .6f).Moves(60, 335, .9f, .35f).Turns(-360, .3f, .9f).Sounds("fx:pop", 1.3f));

    // The rabbit sends it on through the play tunnel, towards the eye.
    static Node ThroughTheTunnel() => Page(Place.Playground,
        Friend("🐶", -240, Pose.Kick, .6f, -150).AtIt(),
        Friend("fox", 280, Pose.Eat, .6f, -150, "🥕").Round(.8f),
        Friend("rabbit", 700, Pose.Stand, .85f, -310).Moves(20, -310, .5f, .6f).Does(Pose.Laugh, 1.4f),
        Pic("play tunnel", 0, 60, 2200),
        Pic("⚽", -170, -130, 90).Moves(0, -170, .3f, .7f).Moves(-620, -190, 1.1f, .6f).Grows(4.5f, 1.1f, .6f).Turns(-720, .3f, 1.4f).Sounds("fx:bounce", 1.1f));

    // The duck likes rain, and sits on whatever is round.
    static Node OnAnEgg() => Page(new Backdrop(Place.Playground, Mood.Rain),
        Friend("rabbit", 780, Pose.Stand, .8f, -220).AtIt().Does(Pose.Kick, .2f),
        Friend("fox", 330, Pose.Eat, .95f, -190, "🥚").Round(1.05f),
        Pic("⚽", 640, -170, 110).Moves(-400, -180, .3f, .7f).Grows(3.6f, .3f, .7f).Turns(720, .3f, .7f).Sounds("fx:bounce", .3f),
        Friend("duck", -400, Pose.Jump, 1.2f, 20).Does(Pose.SitOnTheGround, 1).Moves(-400, -60, 1, .2f).Feels(Feeling.Proud, 1.2f)).Bare(Furnishing.Swing);

    // The frog coughs, and out it comes, against Fox.
    static Node IntoTheMouth() => Page(new Backdrop(Place.Playground, Mood.Evening),
        Friend("fox", -230, Pose.Eat, 1, -190, "🧀").Round(1.1f).Does(Pose.Fall, 3.7f).Feels(Feeling.Surprised, 3.7f),
        Friend("duck", -740, Pose.Stand, .85f, -200).AtIt().Does(Pose.Kick, .2f),
        Friend("🐸", 400, Pose.Stand, 1.7f, -620).Does(Pose.Mouth, 1.1f).Does(Pose.Stand, 1.5f).Feels(Feeling.Chews, 1.5f).Feels(Feeling.None, 2.7f).Does(Pose.Sneeze, 2.7f).Does(Pose.Laugh, 4),
        Pic("⚽", -610, -150, 110).Grows(1.7f, .4f, .7f).Moves(380, 60, .5f, .8f).Grows(.1f, 1.35f, .15f).Grows(1.5f, 3.3f, .15f).Moves(-230, 0, 3.3f, .4f).Moves(-460, 330, 3.7f, .5f)
            .Turns(-720, .5f, .8f).Sounds("fx:pop", 3.3f)).Bare(Furnishing.Swing);

    // The ball goes round the world, and everywhere something else comes of the pass.
    public Node V7()
    {
        // Two flags joined into one value, worn by everybody in the snow.
        const Clothes warm = Clothes.Scarf | Clothes.Gloves;
        var part = new C1_L05_V7 { clipGoal = Spoken("Goal!", "fox") };
        // Each of these five makes a new node at every call, always at the same place and size.
        // One copy waits and another one gets the ball, so the change between them does not show.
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
            ("Pass it to the duck!", new(Place.River), Friend("rabbit", -770, Pose.Stand, .65f, -215), Friend("🐸", -480, Pose.Jump, .5f, -190),
                Gets("duck", 500, Duck(Pose.Clap), Ball(-530, -190, 170),
                    Pic("elephant sprays", -1300, -30, 540).Mirrored().Moves(-60, -30, .2f, .8f),
                    Pic("💦", 220, 300, 190).Turned(-90).Comes(1),
                    Duck(Pose.Stand).Feels(Feeling.Surprised).Does(Pose.Cheer, 1.2f).Feels(Feeling.Laughs, 1.2f),
                    Ball(-530, -190, 170).Moves(-200, 420, 0, .4f).Grows(1.4f, 0, .8f).Moves(500, 370, .4f, .4f)),
                []),
            // Another one wants it, too.
            ("Pass the ball to the frog!", new(Place.Jungle, Mood.Evening), Friend("duck", 690, Pose.Stand, .75f, -215), Friend("fox", 400, Pose.Eat, .65f, -190, "🍌").Round(.9f),
                Gets("🐸", -430, Frog(Pose.Clap), Ball(520, -190, 170),
                    Frog(Pose.Stand).Does(Pose.Head, 1.2f).Feels(Feeling.Surprised, .7f),
                    Pic("🐒", 60, 900, 480).Moves(60, 160, .1f, .5f),
                    Ball(520, -190, 170).Moves(30, 60, 0, .6f).Grows(1.5f, 0, .6f)),
                []),
            // His belly is the best goalkeeper.
            ("And now to Fox! Pass it!", new(Place.SchoolYard, Mood.Evening), Friend("🐸", -600, Pose.Stand, .8f, -230), Friend("🐶", -150, Pose.Jump, .6f, -190),
                Gets("fox", 420, Fox(Pose.Clap), Ball(-420, -190, 190),
                    Fox(Pose.Stand).Does(Pose.Cheer, .5f).Feels(Feeling.Laughs, .5f),
                    Ball(-420, -190, 190).Moves(330, -180, 0, .5f).Grows(1.5f, 0, .5f)),
                FairyLights()),
        ];
        // There are five passes, and the sixth page, with the goal, has no line in this list.
        Tell(part, [.. passes.Select(p => p.Line)]);
        // Passer i belongs to line i. AtIt is added here for all five, so the table does not
        // repeat it.
        part.passers = [.. passes.Select(p => p.Passes.AtIt())];
        // This ball belongs to the last page only. The five passes bring their own through Gets.
        part.ball = Ball(250, -230, 130);
        // Empty and unseen: it only marks a spot between the posts, right of the middle, as the
        // target of the last shot.
        part.finalGoalPos = Group("in the goal", 560, 50, 260, 260);
        // The pivot that follows is not at his feet but at about a third of his height, and his
        // position is counted from there.
        var shoots = Friend("fox", 0, Pose.Kick, .75f).AtIt().Round(1).Feels(Feeling.Happy);
        (shoots.Pivot, shoots.Position) = (new(.5f, .36f), new(30, -135));
        // The five who get the ball answer with their number. Fox with his shot is the sixth
        // entry, to match the sixth page, and has no click of his own here.
        part.itemsList = [.. passes.Select((p, i) => p.Gets.Calls(part.ClickItem, i)), shoots];
        // A tap on the one who watches or on the passer goes to ClickOther, and only a tap on the
        // one who was called goes to ClickItem with its number.
        part.pages =
        [
            .. passes.Select(p => Page(p.Where, [p.Watches.Calls(part.ClickOther), p.Passes.Calls(part.ClickOther), p.Gets, .. p.Before])),
            // One looks out of the goal.
            Page(new Backdrop(Place.Hills, Mood.Evening),
            [
                Friend("🐘", -555, Pose.Cheer, 1.1f, -290).Looks(8),
                Friend("🐱", -290, Pose.Cheer, .75f, -240).Feels(Feeling.Happy).Looks(8, -2),
                .. Goal(),
                shoots,
                part.finalGoalPos,
                part.ball,
            ]),
        ];
        return On(Place.SchoolYard, Scene(part, part.pages));

        static Node Ball(float x, float y, float size) => Pic("⚽", x, y, size);

        // Both states of a catch. At first the friend waits and the ball lies with the passer;
        // found holds the copies that move afterwards. In each pass the moving ball, or the
        // snowball in its stead, begins where the waiting one lay, so the change is not seen.
        static Node Gets(string who, float x, Node waits, Node ball, params Node[] found) => Spot(who, x, -20, 520, 720, AsOne(waits, ball), found);
    }

    // Its frame, and the net that comes towards the eye on both sides and above.
    static IEnumerable<Node> Goal()
    {
        // Half the width and half the height of the goal, both from the middle of the picture: it
        // reaches from -740 to 740 and from -400 to 400.
        const float post = 740, bar = 400;
        Node Net(params Vector2[] points) => Scenic.Cord("#FFFFFFB0", 6, points);
        foreach (var side in new[] { -post, post })
        {
            // Nine cords on each side, 100 apart. Each runs from the post to the point 1.4 times
            // as far from the middle, for instance from 740, 400 to 1036, 560. As all of them
            // point away from the middle, the net seems to come towards the eye.
            for (var y = -bar; y <= bar; y += 100) yield return Net(new(side, y), new(side * 1.4f, y * 1.4f));
            // The cross cords join points that are equally far out. The gaps between 1.08, 1.17
            // and 1.27 widen a little, as things do when they come nearer.
            foreach (var near in new[] { 1.08f, 1.17f, 1.27f }) yield return Net(new Vector2(side, -bar) * near, new Vector2(side, bar) * near);
        }
        foreach (var x in SideBySide(14, 106)) yield return Net(new(x, bar), new(x * 1.4f, bar * 1.4f));
        foreach (var near in new[] { 1.08f, 1.17f, 1.27f }) yield return Net(new Vector2(-post, bar) * near, new Vector2(post, bar) * near);
        // The frame is given after the net and covers the ends of its cords.
        foreach (var side in new[] { -post, post }) yield return Scenic.Box(side, 0, 52, 2 * bar + 52, 26, "#FF6B81", "#E0405E");
        // Wider by the 52 of one post, so it ends flush with the outer edges of both, and given
        // last so that it lies over their tops.
        yield return Scenic.Box(0, bar, 2 * post + 52, 52, 26, "#FF8497", "#E0405E");
    }

    // First one looks out of the fridge at whoever is hungry. Then Fox is too large for his house, and everything to eat is around it.
    public Node V8()
    {
        // Ten riddles on two pages, five in the kitchen and five around the house. The guests are
        // made first, because Meal reads where their mouths are while the table is being built.
        var part = new C1_L05_V8();
        var fox = Friend("fox", -190, Pose.Stand, 1.65f, -740, wears: "nightcap").Round(.1f).Feels(Feeling.Hungry).Looks(-6, 3);
        var mei = Friend("mei", 340, Pose.Stand, 1.15f, -430).Feels(Feeling.Happy).Looks(-8, 3);
        // The same friend as before, but far rounder and smaller on the page. He needs his own
        // node, as each meal is aimed at one certain guest.
        var giant = Friend("fox", 0, Pose.Stand, 1.05f, -230, wears: "nightcap").Round(2).Feels(Feeling.Surprised).Looks(-8, 5);
        var hungry = Friend("rabbit", 770, Pose.Clap, 1.1f, -270).Feels(Feeling.Happy).Looks(-8, 3);
        (string Line, Node Thing)[] things =
        [
            ("Fox is still hungry. Bread, please!", Meal("bread", "🍞", -745, 290, 250, fox, 0, Pic("🐁", -745, 275, 210))),
            ("It's white. Mei drinks it.", Meal("milk", "glass of milk", 690, 275, 220, mei, 0, Pic("🐧", 690, 275, 220))),
            ("We don't eat it. Goal!", Spot("ball", "⚽", -720, -245, 210, ball => ball.Moves(340, 230, 0, .4f).Moves(-720, -250, .4f, .5f).Grows(.7f, .4f, .5f).Turns(720, 0, .9f).Sounds("fx:bounce", .4f),
                Pic("🥅", -720, -235, 270).Comes(.3f))),
            ("Tap, tap, crack! What is it?", Egg(-760, -10, 190)),
            ("No milk, no juice! Drink this.", Meal("water", "glass of water", 720, 5, 220, fox)),
            ("It's red and round. I eat it.", Meal("apple", "🍎", -700, 250, 210, giant, .1f, Pic("🐛", -700, 230, 190)).Nearer(1.2f)),
            ("It's orange. I drink it.", Meal("orange juice", "glass of orange juice", 560, -100, 220, giant, .1f, Pic("🐈", 550, -105, 220))),
            ("It's long and yellow.", Meal("banana", "🍌", -540, 100, 240, giant, .1f, Pic("🐒", -560, 100, 300)).Nearer(1.2f, 110)),
            ("Rabbit eats it. Crunch!", Meal("carrot", "🥕", -560, -270, 240, hungry, 0, Pic("🐿️", -560, -270, 230))),
            ("It's yellow. I drink it.", Meal("apple juice", golden, 850, -100, 210, giant, .1f).Nearer(1.2f, 260)),
        ];
        // Nobody asks for these.
        Node[] others = [Meal("cheese", "🧀", 740, -245, 210, fox), Meal("lemon", "🍋", -860, 80, 190, giant)];
        // One question for each thing, in the order of the table, so question i is answered by
        // item i.
        part.problems = [.. things.Select(t => Ask(t.Line))];
        // The ten answers come first and the two extra things after them, as numbers 10 and 11. No
        // question has these numbers, so they can only be wrong choices. Put in front, they would
        // shift every answer.
        part.itemsList = [.. things.Select(t => t.Thing).Concat(others).Select((thing, i) => Named($"card {i}", thing).Calls(part.ClickItem, i))];
        // Items 0 to 4 go on the first page and 5 to 9 on the second, each with one extra thing.
        // Every food must be on the page of its guest, or it would fly to somebody who is not
        // there.
        part.pages =
        [
            Page(new Backdrop(Place.Kitchen, Mood.Night), [MoonInTheWindow(), mei, fox, .. FromInside(), others[0], .. part.itemsList.Take(5)]),
            Later(Page(new Backdrop(Place.Hills, Mood.Night),
            [
                Pic("🌕", -300, 310, 400),
                Pic("scenery/oak", -780, 60, 1100),
                InTheHouse(giant),
                hungry,
                Furniture("laid table", 680, -390, 1.3f, "#FFA9B8"),
                .. part.itemsList.Skip(5).Take(5),
                others[1],
            ])),
        ];
        // The sign is stored in the part and added to the scene in one step, behind the pages in
        // the list and so over them. The flight of the house is handed to the counter, apart from
        // the pages.
        return WithCounter(On(Place.Kitchen, Scene(part, [.. part.pages, part.wrongSign = WrongSign(180)])), part, Flying()).Ends("fox", "Oh no! I'm a balloon, too!");
    }

    // The fridge's walls and shelves, near the eye, and the light above.
    static IEnumerable<Node> FromInside() =>
    [
        Plain("M -1000 -600 H 1000 V -430 H -1000 Z", "#B4DAF4", "#E4F4FF"),
        Plain("M -1000 430 H 1000 V 600 H -1000 Z", "#D4E8F8", "#A9C9E6"),
        .. new[] { -1, 1 }.SelectMany(FridgeWall),
        Scenic.Box(0, 0, 1112, 892, 60, Color.Clear).Edged(34, "#F4FAFF"),
        Scenic.Box(0, 0, 1056, 836, 40, Color.Clear).Edged(8, "#9DBEDC"),
        Plain("M -1000 -600 H 1000 V -470 Q 960 -400 920 -462 T 800 -470 T 690 -455 T 560 -480 H -560 Q -600 -420 -650 -465 T -760 -455 T -860 -470 T -1000 -450 Z", "#FFFFFF", "#E3F4FF"),
        Plain("M -330 -510 H 330 Q 350 -490 330 -470 H -330 Q -350 -490 -330 -510 Z", "#FFFFFF", "#FFEFA0"),
    ];

    /// <summary>
    /// One half of the fridge, called with -1 for the left and 1 for the right. Each x is a
    /// distance from the middle times side, so both halves mirror each other: the second thing on a
    /// left shelf stands at -(640 + 240), which is -880.
    /// </summary>
    static IEnumerable<Node> FridgeWall(int side)
    {
        (float Y, string[] Behind)[] shelves = [(165, ["🫙", "bottle"]), (-105, ["🥫", "🫙"]), (-350, ["bottle", "🥫"])];
        // Takes y upwards, as nodes do, and turns it round for the path. So the shelf heights can
        // be used for boxes and for paths alike.
        string From(float near, float y) => Scenic.Point(side * near, -y);
        // The things on a shelf come before the shelf itself, and the vegetables before the front
        // of their drawer. Those covers are partly clear, so what is behind them stays visible.
        return
        [
            Plain($"M {From(1000, 600)} L {From(530, 600)} L {From(530, -600)} L {From(1000, -600)} Z", "#DDF1FD", "#8FBDE2"),
            .. shelves.SelectMany<(float Y, string[] Behind), Node>(shelf =>
            [
                .. shelf.Behind.Select((thing, i) => Group(thing, side * (640 + i * 240), shelf.Y + 105, 130, 130, new Picture(thing) { Color = "#FFFFFFA8", Touchable = false })),
                // Its upper side, its edge, and the light on it.
                Plain($"M {From(1000, shelf.Y + 50)} L {From(575, shelf.Y + 50)} L {From(545, shelf.Y)} L {From(1000, shelf.Y)} Z", "#FFFFFFB0", "#BDE9F5D0"),
                Scenic.Box(side * 775, shelf.Y - 9, 460, 20, 8, "#8FDCEB", "#3F9DBF"),
                Scenic.Box(side * 775, shelf.Y - 4, 440, 5, 2, "#FFFFFFE0"),
                Plain($"M {From(1000, shelf.Y - 20)} L {From(555, shelf.Y - 20)} L {From(575, shelf.Y - 75)} L {From(1000, shelf.Y - 75)} Z", "#4F86B450", "#4F86B400"),
            ]),
            // A drawer for vegetables.
            .. new[] { "🥬", "🥦", "🫑" }.Select((thing, i) => Pic(thing, side * (630 + i * 130), -465, 170).Floating()),
            Plain($"M {From(1000, -410)} L {From(550, -410)} L {From(550, -560)} L {From(1000, -560)} Z", "#E9F8FFB0", "#A5D0EC90"),
        ];
    }

    /// <summary>
    /// The mask cuts the sky, which is 700 wide, to the 390 by 360 of this group. The frame belongs
    /// to the same group and is cut there, too.
    /// </summary>
    static Node MoonInTheWindow() => Group("window", 250, 250, 390, 360,
        new Mask(),
        Scenic.Stretched("scenery/night sky", 0, 0, 700, 360),
        Pic("🌕", 60, 60, 170),
        Pic("scenery/window", 0, 0, 560));

    // He has come out through the roof.
    static Node InTheHouse(Node fox) => AsOne(
        fox,
        Group("house", 0, -260, 1000, 440, new Mask(), Pic("scenery/cottage", 0, 260, 1050)),
        AtTheWindow("mei", -197),
        AtTheWindow("bear", 197),
        AsOne(SideBySide(10, 72).Select((x, i) => Scenic.Box(x, -45, 88, 44, 14, "#E27B55", "#C4563C").Turned(i * 47 % 30 - 15))));

    /// <summary>
    /// The friend is placed far below the small opening, and the mask lets only the part within 120
    /// by 104 be seen. Without it a whole body would stand in front of the house.
    /// </summary>
    static Node AtTheWindow(string who, float x) => Group("window", x, -151, 120, 104,
        new Mask { Radius = 8 },
        Scenic.Box(0, 0, 120, 104, 0, "#FFE58A", "#FFC259"),
        Friend(who, 0, Pose.Wave, .4f, -180).Feels(Feeling.Laughs));

    // He takes the house with him.
    static Node Flying() => Page(new Backdrop(Place.Hills, Mood.Night),
        Pic("🌕", 60, 120, 900),
        Group("balloon", 0, -900, 0, 0, InTheHouse(Friend("fox", 0, Pose.Fly, 1.05f, -230, wears: "nightcap").Round(2.2f).Feels(Feeling.Surprised)))
            .Sized(.8f).Moves(0, 20, 0, 2.5f));

    // Somebody hatches.
    static Node Egg(float x, float y, float size = 200) =>
        Spot("egg", "🥚", x, y, size, egg => egg.Turns(15, 0, .15f).Turns(-15, .15f, .2f).Turns(0, .35f, .15f).Leaves(.5f), Pic("🐣", x, y + size * .08f, size * 1.15f).Comes(.5f));

    // Flies into somebody's mouth. Somebody else may have waited behind it.
    static Node Meal(string name, Sprite food, float x, float y, float size, Node guest, float fills = 0, Node? instead = null)
    {
        // The mouth is taken to be at .64 of the guest's height. The pivot is subtracted, as the
        // position is counted from it, and the way up is turned with the guest. With a height of
        // 1000 and a pivot at 0 that is 640 above the position, or 640 below it for a guest turned
        // by 180. It is worked out once, so the guest must already be in place, and guest and food
        // must count from the same origin.
        var mouth = guest.Position + Vector2.Transform(new(0, guest.Height * (.64f - guest.Pivot.Y)), Matrix3x2.CreateRotation(guest.Angle * MathF.PI / 180));
        // First the food at rest, then what follows: a copy that flies for .4 and is gone on
        // arrival, and a node that tells the guest what was served, which pose it waited in and
        // how much it fills. The guest must have an Actor, or reading its pose fails. Whoever
        // waited behind the food comes at 1, well after it has left; if there is nobody, the last
        // argument is null.
        return Spot(name, x, y, size, size, Pic(food, x, y, size),
            Pic(food, x, y, size).Moves(mouth.X, mouth.Y, 0, .4f).Leaves(.4f),
            Group("served", 0, 0, 0, 0, new ServedAtTable { Guest = guest, Waits = guest.Get<Actor>()!.Pose, Thing = food, Fills = fills }),
            instead?.Comes(1));
    }
}
