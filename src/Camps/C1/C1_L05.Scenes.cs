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
        Place.River,
        Place.Beach,
        Place.Garden,
        Place.Street,
        Place.Playground,
        Place.SchoolYard,
        Place.Park,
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
                Friend("fox", 480, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Hungry).Looks(-8),
                Friend("pip", -1250, Pose.Carry, 1.1f).AtIt().Moves(-420, Ground, .9f, 2.2f).Does(Pose.Think, 3.3f),
                Pic("🧺", -1210, -120, 480).Moves(-380, -120, .9f, 2.2f).Moves(-130, -150, 3.3f, .4f)),
            Page(Place.Hills,
                Blanket(),
                Friend("pip", -600, Pose.Clap, .85f, -230).Looks(8),
                Friend("fox", 640, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Yummy).Looks(-8),
                HopsOut("🍞", -330, .4f),
                HopsOut("🥚", -100, .6f),
                HopsOut("🥚", 30, .9f),
                HopsOut("glass of milk", 190, 1.3f),
                HopsOut("glass of orange juice", 350, 1.5f),
                Pic("🧺", -60, 20, 420)),
            Page(Place.Hills,
                Blanket(),
                Friend("fox", 120, Pose.Eat, 1.35f, holds: "🍞").Round(.15f).Gets("🥚", 2.4f).Does(Pose.Eat, 2.4f),
                Pic("🍞", -250, -290, 170).Leaves(1.2f),
                Pic("glass of milk", 500, -270, 180),
                Pic("glass of orange juice", 650, -270, 180),
                Friend("pip", -600, Pose.SitOnTheGround, .95f).Feels(Feeling.Surprised).Looks(8)),
            Page(Place.Hills,
                Blanket(),
                Friend("fox", 200, Pose.Drink, 1.3f, holds: "glass of milk").Round(.5f).WithMoustache()
                    .Gets("glass of orange juice", 2.8f).Does(Pose.Drink, 2.8f),
                Friend("pip", -580, Pose.Cheer).Feels(Feeling.Sad),
                Pic("🧺", -580, 290, 330).Turned(180).Turns(168, .4f, .3f).Turns(192, .8f, .3f).Turns(180, 1.2f, .3f),
                Pic("crumbs", -580, -300, 130).Comes(1)),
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

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, colour) in new[] { ("picnic blanket", "#F4636A"), ("beach towel", "#3D8BE0") }) Sprite.Paint(name, 1024, canvas => Lay(canvas, colour));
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
        Pic(food, -60, 60, 190).Moves(x, 300, at, .35f).Moves(x, Ground + 70, at + .35f, .4f).Sounds("fx:bounce", at + .7f);

    // He kicks, falls on his back, and rolls away.
    static Node Rolling()
    {
        var fox = Friend("fox", 0, Pose.Kick, 1.2f).AtIt().Round(1);
        (fox.Pivot, fox.Position) = (new(.5f, .36f), new(-420, -86));
        return fox.Does(Pose.Fall, .8f).Feels(Feeling.Surprised, .8f).Moves(350, -110, .9f, 3).Turns(-1080, .9f, 3);
    }

    public Node V2()
    {
        // With the last bite each has a surprise.
        (string Who, string Name, Sprite Food, Pose Then, Node Guest)[] eaters =
        [
            ("fox", "an egg", "🥚", Pose.Laugh, Pic("🐣", 5, 190, 150)),
            ("pip", "bread", "🍞", Pose.Wave, Pic("🐦", 110, -285, 130)),
            ("bear", "a banana", "🍌", Pose.SitOnTheGround, Pic("💫", 0, 150, 130)),
            ("rabbit", "a carrot", "🥕", Pose.Jump, Pic("🐹", 125, -285, 130)),
            ("panda", "an apple", "🍎", Pose.Head, Pic("🐛", 110, -285, 130)),
        ];
        var part = new C1_L05_V2();
        Tell(part, [.. eaters.SelectMany(e => new[]
        {
            (e.Who, $"Look! {char.ToUpper(e.Name[0])}{e.Name[1..]}."),
            (e.Who, $"I eat {(e.Name.Split(' ') is [_, var thing] ? $"the {thing}" : $"the {e.Name}")}. Yum!"),
        })]);
        // Some sit, and some stand further back.
        (float X, float Up, float Size, Pose Waits)[] seats =
            [(-690, 0, 1, Pose.SitOnTheGround), (-390, 130, .78f, Pose.Hold), (-40, 0, 1.05f, Pose.SitOnTheGround), (330, 130, .8f, Pose.Hold), (680, 30, .95f, Pose.SitOnTheGround)];
        // Three bites, and the hands are empty.
        part.itemList = [.. eaters.Select((e, i) => Group($"{e.Who} and {e.Name}", seats[i].X, seats[i].Up, 0, 0,
            Group("before", 0, 0, 0, 0, Friend(e.Who, 0, seats[i].Waits, seats[i].Size, holds: e.Food).Feels(Feeling.Happy).Looks(seats[i].X < 0 ? 6 : -6)),
            Later(Group("after", 0, 0, 0, 0,
                Friend(e.Who, 0, Pose.Eat, seats[i].Size, holds: e.Food).Leaves(3),
                Friend(e.Who, 0, Pose.Cheer, seats[i].Size).Feels(Feeling.Yummy).Appears(3).Does(e.Then, 3.4f),
                e.Guest.Comes(3.4f)))))];
        // Who stands further back is behind the others.
        return On(Place.River, Scene(part, [Blanket(), .. part.itemList.OrderByDescending(i => i.Position.Y)]));
    }

    public Node V3()
    {
        // Each drink has its own surprise.
        (string Who, string Drink, Node After)[] drinkers =
        [
            ("mei", "milk", Pic("🐈", -700, -270, 240).Mirrored().Moves(-600, -270, 0, .5f)),
            ("pip", "water", Pic("🌷", -170, -225, 190).Sounds("fx:pop", 0)),
            ("fox", "orange juice", Pic("🦜", -900, 420, 230).Moves(-650, 190, 0, .6f)),
            ("jun", "apple juice", Pic("🦀", -900, -310, 190).Moves(-650, -310, 0, .6f)),
        ];
        var part = new C1_L05_V3();
        Tell(part, [.. drinkers.SelectMany(d => new[] { (d.Who, $"A glass of {d.Drink}."), (d.Who, $"I drink the {d.Drink}. Ah!") })]);
        part.itemList = [.. drinkers.Select(d => Group(d.Drink, 0, 0, 0, 0, new Node("drink") { With = { new Picture() } }))];
        part.drinkers = [.. drinkers.Select(d => Friend(d.Who, -430, Pose.Hold, 1.35f, holds: $"glass of {d.Drink}").FacingRight())];
        part.surprises = [.. drinkers.Select(d => Later(Group("surprise", 0, 0, 0, 0, d.After)))];
        // Whoever drinks stands in front, and the others watch from their towel.
        part.scenes = [.. drinkers.Select((d, i) => Waits(i, Group($"{d.Who} drinks", 0, 0, World.Width, World.Height,
        [
            Pic("⛱️", 560, 60, 560),
            Pic("beach towel", 340, -190, 1180),
            .. drinkers.Where(other => other != d).Select((other, n) => Sits(other.Who, 40 + n * 300, drinkers.Index().First(o => o.Item == other).Index < i ? other.Drink : "")),
            part.surprises[i],
            part.drinkers[i],
            part.itemList[i],
        ])))];
        return On(Place.Beach, Scene(part, part.scenes));

        // Whoever has drunk milk or orange juice still shows it.
        static Node Sits(string who, float x, string drunk)
        {
            var friend = Friend(who, x, Pose.SitOnTheGround, .8f, -215).Feels(Feeling.Happy).Looks(-6, 2);
            return drunk switch { "milk" => friend.WithMoustache(), "orange juice" => friend.WithMoustache("#FFC94A"), _ => friend };
        }
    }

    static Node Waits(int i, Node scene) => i == 0 ? scene : Later(scene);

    // Everybody sits at one table, and gets what is found.
    public Node V4()
    {
        const float top = -150;
        var part = new C1_L05_V4();
        Node[] guests = [.. new[] { "pip", "mei", "fox", "rabbit", "bear" }.Select((who, i) => Friend(who, -720 + i * 360, Pose.Stand, .9f, -215).Feels(who is "fox" or "bear" ? Feeling.Hungry : Feeling.Happy))];
        (string Name, Sprite Picture, string For, string Line)[] things =
        [
            ("bread", "🍞", "pip", "We need bread for our picnic."),
            ("milk", "glass of milk", "mei", "Mei wants some milk."),
            ("egg", "🥚", "", "Careful! One egg, please."),
            ("orange juice", "glass of orange juice", "fox", "Orange juice for Fox!"),
            ("apple", "🍎", "rabbit", "An apple, please."),
            ("water", "glass of water", "pip", "Water, please. I'm so thirsty!"),
            ("banana", "🍌", "bear", "Bear wants a banana."),
            ("ball", "⚽", "", "And now our ball! Let's go!"),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        part.itemList = [.. things.Select((t, i) =>
        {
            var x = Seat(i);
            return Spot(t.Name, x, top + 80, 200, 190, Pic(t.Picture, x, top + 80, 180), Served(t.Name, t.Picture, guests.FirstOrDefault(g => g.Name == t.For), x)).Calls(part.ClickItem, i);
        })];
        return On(Place.Garden, Scene(part,
        [
            .. guests,
            Group("table", 0, 0, World.Width, World.Height,
            [
                new Still(),
                Scenic.Cut($"M -820 {-top - 100} L 820 {-top - 100} L 905 {-top + 20} L -905 {-top + 20} Z", 8, "#FFFDF6", "#F6E6CF"),
                Scenic.Box(0, top - 175, 1826, 310, 20, "#FFF8EC", "#F3DFC8"),
                .. Enumerable.Range(0, 13).Select(i => Scenic.Box(-840 + i * 140, top - 175, 70, 310, 0, "#F4636A66")),
                .. Enumerable.Range(0, 2).Select(i => Scenic.Box(0, top - 90 - i * 140, 1826, 70, 0, "#F4636A55")),
                .. things.Select((_, i) => Scenic.Oval(Seat(i), top, 200, 44, "#FFFFFF", "#C9DDF0")),
                .. things.Select((_, i) => Scenic.Oval(Seat(i), top + 3, 150, 26, "#E4EEF8", "#FFFFFF")),
            ]),
            .. part.itemList,
        ]));

        // Nobody finds them in the order of the questions.
        static float Seat(int thing) => -721 + thing * 5 % 8 * 206;

        static Node Served(string name, Sprite thing, Node? guest, float x) => name switch
        {
            "egg" => AsOne(Pic(thing, x, top + 80, 180).Turns(15, 0, .15f).Turns(-15, .15f, .2f).Turns(0, .35f, .15f).Leaves(.5f), Pic("🐣", x, top + 90, 200).Comes(.5f)),
            "ball" => Pic(thing, x, top + 80, 180).Moves(x, 330, 0, .5f).Moves(1200, 100, .5f, .7f).Sounds("fx:bounce", 0),
            _ => AsOne(Pic(thing, x, top + 80, 180).Moves(guest!.Position.X - 70, 60, 0, .4f).Leaves(.4f), Group("served", 0, 0, 0, 0, new ServedAtTable { Guest = guest, Thing = thing })),
        };
    }

    // Fox eats and Pip drinks what is on the cart.
    public Node V5()
    {
        var part = new C1_L05_V5();
        (string Line, Sprite? Food)[] things =
        [
            ("strawberry juice", null), ("bread", "🍞"), ("milk", null), ("egg", "🥚"), ("water", null), ("apple", "🍎"), ("banana", "🍌"),
            ("orange juice", null), ("carrot", "🥕"),
        ];
        Tell(part,
        [
            .. things.Select((t, i) => i == 0 ? "Fox eats, and Pip drinks. Look!"
                : t.Food is null ? $"Pip drinks {t.Line}."
                : $"Fox eats {(t.Line == "bread" ? "" : "aeiou".Contains(t.Line[0]) ? "an " : "a ")}{t.Line}."),
        ]);
        // The last ones nobody asks for: there is always something to choose from.
        part.dragItemsParent = Group("food", 0, 0, World.Width, World.Height, things.Concat([("grape juice", null), ("cheese", "🧀"), ("apple juice", null)]).Select((t, i) =>
            Group($"{t.Line} {i}", -375 + i * 7 % 12 % 4 * 250, 300 - i * 7 % 12 / 4 * 225, 210, 210, new Shape { Color = Color.Clear }, new FoodToChoose(),
                Pic(t.Food ?? $"glass of {t.Line}", 0, 0, 196),
                Later(Pic(t.Food is null ? "empty glass" : "crumbs", 0, t.Food is null ? 0 : -50, t.Food is null ? 196 : 130)))));
        static Node Taker(string who, float x, Pose pose) => Friend(who, x, pose, 1.05f);
        part.eatObjects = [Taker("fox", -745, Pose.Stand), Later(Taker("fox", -745, Pose.Mouth))];
        part.drinkObjects = [Taker("pip", 745, Pose.Stand), Later(Taker("pip", 745, Pose.Mouth))];
        part.firstTutorialTarget = part.dragItemsParent[0];
        Node Slot(int number, float x) => Group($"taker {number}",
            x, -70, 380, 560, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number });
        part.secondTutorialTarget = Slot(1, 745);
        part.arrowTrans = Later(Pic("👆", 0, -320, 170));
        return On(Place.Street,
            Scene(part,
            [
                new DragDropPart(),
                FoodCart(),
                .. part.eatObjects,
                .. part.drinkObjects,
                Slot(0, -745),
                part.secondTutorialTarget,
                part.dragItemsParent,
                part.arrowTrans,
            ]));
    }

    // Three shelves on wheels.
    static Node FoodCart() => Group("cart", 0, 0, World.Width, World.Height,
    [
        new Still(),
        .. new[] { -330, 330 }.SelectMany(x => new[] { Oval(x, -285, 130, 130, "#8A5A34", "#6B4226"), Oval(x, -285, 84, 84, "#F3D09A", "#D9A566"), Oval(x, -285, 26, 26, "#8A5A34") }),
        Box(0, 100, 1000, 700, 24, "#FFF7E4", "#FFE3B0"),
        .. new[] { -504, 504 }.Select(x => Box(x, 90, 30, 720, 12, "#D29A66", "#A56B3D")),
        .. new[] { 200, -25, -250 }.SelectMany(y => new[] { Box(0, y - 26, 970, 22, 8, Color.Ink.Fade(.1f)), Plank(0, y, 1030, 32) }),
        .. Awning(0, 492, 1060, 10, "#FF8FA0"),
    ]);

    static readonly (string Head, string Name)[] team = [("🐱", "Cat"), ("🐶", "Dog"), ("rabbit", "Rabbit"), ("duck", "Duck"), ("🐸", "Frog")];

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
                Group("falls", 0, 900, 400, 400, Pic("⚽", 0, 330, 210)),
                Friend("pip", 0, Pose.Stand, 1.2f).Feels(Feeling.Surprised)),
            .. team.Select((t, i) => Later(Pass(i == 0 ? "pip" : team[i - 1].Head, t.Head, i + 1 < team.Length ? team[i + 1].Head : "pip"))),
        ];
        return On(Place.Playground, Scene(part, part.itemList)).Speaks("🐱", with: "mouse").Speaks("🐶", with: "panda");
    }

    // Each passes it on in its own way, and does something else with it. Whoever is next sits behind the sand and watches.
    static Node Pass(string from, string to, string next)
    {
        const float ball = -270, left = -520, right = 430;
        var passes = Friend(from, left, Pose.Stand, 1.15f).FacingRight().AtIt();
        var gets = Friend(to, 700, size: 1.15f).Walks(right);
        var flies = Pic("⚽", -370, ball, 140);
        Node Scene(params IEnumerable<Node> more) => Group(to, 0, 0, World.Width, World.Height, [Friend(next, -60, Pose.SitOnTheGround, .62f, -215).Feels(Feeling.Happy), passes, gets, flies, .. more]);
        Node Rolls(Node thing, float at, float x = 300) => thing.Moves(x, ball, at, .8f).Turns(-720, at, .8f).Sounds("fx:bounce", at);
        switch (to)
        {
            case "🐱":
                // She plays with it like a kitten.
                passes.Does(Pose.Kick, .2f);
                gets.Does(Pose.Lie, .9f).Feels(Feeling.Laughs, .9f);
                Rolls(flies, .3f).Moves(right + 60, -90, 1.1f, .3f).Moves(right + 20, 20, 1.6f, .3f).Moves(right + 60, -90, 2, .3f);
                return Scene();
            case "🐶":
                // He catches it with his mouth.
                passes.Does(Pose.Throw, .2f);
                gets.Does(Pose.Jump, 1).Does(Pose.Stand, 2.1f);
                flies.Moves(0, 330, .5f, .5f).Moves(right, 130, 1, .45f).Moves(right, 15, 1.9f, .2f).Turns(-360, .5f, .9f).Sounds("fx:pop", 1.4f);
                return Scene();
            case "rabbit":
                // She jumps over it.
                passes.Does(Pose.Push, .2f).Moves(left + 120, Ground, .3f, .7f);
                gets.Does(Pose.Jump, 1).Moves(right - 60, Ground + 150, 1, .35f).Moves(right - 260, Ground, 1.9f, .35f).Does(Pose.Laugh, 2.4f);
                Rolls(flies, .5f, 380).Moves(720, ball, 1.3f, .8f);
                return Scene();
            case "duck":
                // Is it an egg?
                passes.Does(Pose.Kick, .2f);
                gets.Does(Pose.SitOnTheGround, .9f).Moves(right, Ground + 130, .9f, .3f).Feels(Feeling.Proud, 1);
                Rolls(flies, .3f, right);
                return Scene();
            default:
                // Frog has it in his mouth, coughs, and out it comes.
                passes.Does(Pose.Kick, .2f);
                gets.Does(Pose.Mouth, 1.1f).Does(Pose.Stand, 1.5f).Feels(Feeling.Chews, 1.5f).Feels(Feeling.None, 2.7f).Does(Pose.Sneeze, 2.7f).Does(Pose.Laugh, 4);
                Rolls(flies, .5f).Moves(right, 90, 1.3f, .2f).Grows(.1f, 1.35f, .15f).Grows(1, 3.3f, .15f).Moves(-100, ball, 3.3f, .6f).Sounds("fx:pop", 3.3f);
                return Scene();
        }
    }

    public Node V7()
    {
        // Whoever is named gets the ball.
        var part = new C1_L05_V7 { clipGoal = Spoken("Goal!", "fox"), named = 1 };
        Tell(part,
            "Pass the ball to the dog!",
            "Now pass it to the rabbit!",
            "Pass it to the duck!",
            "Pass the ball to the frog!",
            "And now to Fox! Pass it!");
        (float X, float Y)[] places = [(-330, -350), (-820, -350), (-90, -215), (-585, -215), (150, -350), (395, -215)];
        // Leans back, and kicks.
        Node Player(string who, int i)
        {
            Node Pose(string name, float lean, Pose pose)
            {
                var friend = Friend(who, 0, pose, places[i].Y < -300 ? .78f : .62f, 0);
                var isRight = i == places.Length - 1 || places[i + 1].X > places[i].X;
                (friend.Angle, friend.Get<Actor>()!.FacesRight) = (isRight ? lean : -lean, isRight);
                if (who == "fox") friend.Round(.9f);
                if (pose == Lessons.Pose.SitOnTheGround) friend.Feels(Feeling.Happy);
                return Group(name, 0, -200, 0, 0, Group("feet", isRight ? 105 : -105, 35, 0, 0), friend);
            }
            return Group(who,
                places[i].X,
                places[i].Y + 200,
                230, 400, new Shape { Color = Color.Clear },
                Pose("rests", 0, who is "🐶" or "duck" or "🐸" ? Lessons.Pose.SitOnTheGround : Lessons.Pose.Stand),
                Later(Pose("leans", 14, Lessons.Pose.Stand)),
                Later(Pose("kicks", -14, Lessons.Pose.Cheer)))
                .Calls(part.ClickItem, i);
        }
        part.itemsList = [.. team.Select(t => t.Head).Append("fox").Select(Player)];
        part.ball = Pic("⚽", places[0].X - 105, places[0].Y + 35, 95);
        part.finalGoalPos = Group("in the goal", 730, -95, 80, 80);
        // Who stands further back is behind the others.
        return On(Place.SchoolYard,
            Scene(part, [Pic("🥅", 735, -50, 490), .. part.itemsList.OrderByDescending(p => p.Position.Y), part.finalGoalPos, part.ball]));
    }

    public Node V8() => On(Place.Park, new C1_L05_V8().Table(Staging.Lanterns, Grows.Tree, Host(),
        ("Fox is still hungry. Bread, please!", "🍞"),
        ("It's white. Mei drinks it.", "glass of milk"),
        ("We don't eat it. Goal!", "⚽"),
        ("Tap, tap, crack! What is it?", "🥚"),
        ("No milk, no juice! Drink this.", "glass of water"),
        ("It's red and round. I eat it.", "🍎"),
        ("It's orange. I drink it.", "glass of orange juice"),
        ("It's long and yellow.", "🍌"),
        ("Rabbit eats it. Crunch!", "🥕"),
        ("It's green. I drink it.", "glass of apple juice")));
}
