using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A picnic, and then the match.</summary>
public sealed class C1_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Yum, yum, goal!", "⚽");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Meadow,
        Place.Beach,
        Place.Market,
        Place.Garden,
        Place.Playground,
        Place.Park,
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
        return On(Place.Park, Scene(part,
            Page(Place.Park,
                Blanket(),
                Friend("fox", 560).Feels(Feeling.Hungry),
                Friend("pip", -1250, Pose.Carry, 1.1f).AtIt().Moves(-420, Ground, .9f, 2.2f).Does(Pose.Think, 3.3f),
                Pic("🧺", -1210, -120, 480).Moves(-380, -120, .9f, 2.2f).Moves(-130, -150, 3.3f, .4f)),
            Page(Place.Park,
                Blanket(),
                Friend("fox", 560, Pose.Cheer),
                Friend("pip", -680, Pose.Clap),
                HopsOut("🍞", -330, .4f),
                HopsOut("🥚", -100, .8f),
                HopsOut("🥚", 30, 1.1f),
                HopsOut("🥛", 190, 1.6f),
                HopsOut("🧃", 350, 2),
                Pic("🧺", -60, 20, 420)),
            Page(Place.Park,
                Blanket(),
                Friend("fox", 120, Pose.Eat, 1.35f, holds: "🍞").Round(.15f).Does(Pose.Stand, 1.7f).Gets("🥚", 1.8f).Does(Pose.Eat, 1.9f),
                Pic("🍞", -250, -290, 170).Leaves(1.2f),
                Pic("🥛", 470, -280, 170),
                Pic("🧃", 620, -280, 170),
                Friend("pip", -640, Pose.Think).Feels(Feeling.Surprised)),
            Page(Place.Park,
                Blanket(),
                Friend("fox", 200, Pose.Cheer, 1.3f, holds: "🥛").Round(.5f).WithMoustache(.2f).Feels(Feeling.Chews)
                    .Gets("🧃", 1.9f).Does(Pose.Cheer, 1.9f),
                Friend("pip", -580, Pose.Cheer).Feels(Feeling.Sad),
                Pic("🧺", -580, 290, 330).Turned(180).Turns(168, .4f, .3f).Turns(192, .8f, .3f).Turns(180, 1.2f, .3f),
                Pic("crumbs", -580, -300, 130).Comes(1)),
            Page(Place.Park,
                Friend("🐱", 780, Pose.Wave, .9f),
                Friend("pip", -700, Pose.Kick).FacingRight().AtIt(),
                Friend("fox", 150, Pose.Stand, 1.35f).Round(.8f).WithMoustache(.2f).Looks(-4, 8, 1.6f),
                Pic("⚽", -520, -280, 130).Moves(-70, -280, .6f, 1).Turns(-540, .6f, 1).Sounds("fx:bounce", .6f)),
            Page(Place.Park,
                Friend("🐱", 780, Pose.Laugh, .9f),
                Friend("pip", -780, Pose.Laugh, .9f),
                Rolling(),
                Pic("⚽", -330, -280, 130).Moves(560, -280, .9f, 3).Turns(-1080, .9f, 3))));
    }

    static Node Blanket() => Group("blanket", 0, Ground + 50, 1500, 150,
        Pill("edge", 0, 0, 1500, 150, "#F4636A"),
        Pill("cloth", 0, 0, 1430, 110, "#FFF3DC"));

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
        // Three bites, and the hands are empty.
        part.itemList = [.. eaters.Select((e, i) => Group($"{e.Who} and {e.Name}", -720 + i * 360, 0, 0, 0,
            Group("before", 0, 0, 0, 0, Friend(e.Who, 0, Pose.Hold, .95f, holds: e.Food)),
            Later(Group("after", 0, 0, 0, 0,
                Friend(e.Who, 0, Pose.Eat, .95f, holds: e.Food).Leaves(2.2f),
                Friend(e.Who, 0, Pose.Cheer, .95f).Feels(Feeling.Yummy).Appears(2.2f).Does(e.Then, 2.7f),
                e.Guest.Comes(2.7f)))))];
        return On(Place.Meadow, Scene(part, part.itemList));
    }

    static readonly (string Name, Color Colour, Sprite? Fruit)[] drinks =
        [
            ("milk", "#FFF6E4", "🐮"),
            ("water", "#8FD0FF", null),
            ("orange juice", "#FFA23D", "🍊"),
            ("apple juice", "#A9DB5C", "🍏"),
            ("grape juice", "#A774E6", "🍇"),
            ("strawberry juice", "#FF6F7D", "🍓"),
        ];

    /// <summary>A glass; its first child is what is in it, which can be drunk.</summary>
    static Node Glass(string name, float x, float y, float width)
    {
        var (_, colour, fruit) = drinks.First(d => d.Name == name);
        return Group(name, x, y, width * 1.5f, width * 1.5f, new Picture("🥛") { Color = Color.White.Fade(.4f) },
            new Node("drink") { With = { new Picture("🥛") { Color = colour, FillFrom = FillFrom.Bottom, Touchable = false } } }.Fill(),
            fruit is null ? null : Named("fruit", Pic(fruit, 0, -width * .12f, width * .52f)));
    }

    // For cards.
    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, _, _) in drinks) Sprite.Paint($"glass of {name}", 512, () => Group("", 0, 0, 500, 500, Glass(name, 0, 0, 330)));
    }

    public Node V3()
    {
        (string Who, string Drink)[] drinkers = [("mei", "milk"), ("pip", "water"), ("fox", "orange juice"), ("jun", "apple juice")];
        var part = new C1_L05_V3();
        Tell(part, [.. drinkers.SelectMany(d => new[] { (d.Who, $"A glass of {d.Drink}."), (d.Who, $"I drink the {d.Drink}. Ah!") })]);
        // Whoever drinks stands in front, and the others watch from their towel.
        part.itemList = [.. drinkers.Select(d => Glass(d.Drink, 0, -110, 155))];
        part.drinkers = [.. drinkers.Select(d => Friend(d.Who, -430, Pose.Hold, 1.35f).FacingRight().AtIt())];
        part.scenes = [.. drinkers.Select((d, i) => Waits(i, Group($"{d.Who} drinks", 0, 0, World.Width, World.Height,
        [
            Flat("towel", 330, -205, 1000, 130, "#3D8BE0", 40),
            Flat("stripe", 330, -205, 1000, 26, "#8FC4F7", 0),
            .. drinkers.Where(other => other != d).Select((other, n) =>
            {
                var sits = Friend(other.Who, 30 + n * 300, Pose.Kneel, .8f, -215).Feels(Feeling.Happy).Looks(-6, 2);
                // Pip drank water. But there was Mei's milk, too.
                return other.Who == "mei" || other.Who == "pip" && i > 1 ? sits.WithMoustache(other.Who == "pip" ? .4f : .355f) : sits;
            }),
            part.drinkers[i],
            part.itemList[i].At(-430, -75),
        ])))];
        part.moustache = Later(part.scenes[0]["mei"].WithMoustache()["moustache"]);
        return On(Place.Beach, Scene(part, part.scenes));
    }

    static Node Waits(int i, Node scene) => i == 0 ? scene : Later(scene);

    public Node V4()
    {
        var part = new C1_L05_V4();
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("bread", "🍞", "We need bread for our picnic."),
            ("milk", "glass of milk", "Mei wants some milk."),
            ("egg", "🥚", "Careful! One egg, please."),
            ("orange juice", "glass of orange juice", "Orange juice for Fox!"),
            ("apple", "🍎", "An apple, please."),
            ("water", "glass of water", "Water, please. I'm so thirsty!"),
            ("banana", "🍌", "Bear wants a banana."),
            ("ball", "⚽", "And now our ball! Let's go!"),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        var stall = StageFor([.. things.Select(t => (t.Name, t.Picture))], Staging.Market).Mixed().Calls(part.ClickItem);
        part.itemList = [.. stall.Cards.Select((card, i) => Named(things[i].Name, card))];
        // Whatever is found hops into Pip's basket, and looks out of it.
        Node[] bought = [.. part.itemList.Select((card, i) => Bought(card, things[i].Picture, i))];
        return On(Place.Market, Scene(part,
        [
            stall.Scenery,
            .. part.itemList,
            // Behind a mask nobody eats what is found: it is for the basket.
            Group("shopper", -800, 0, 500, World.Height, new Mask(), Friend("pip", 0, Pose.Stand, .95f).FacingRight()),
            .. bought,
            Pic("🧺", -610, -235, 330),
        ]));

        static Node Bought(Node card, Sprite thing, int i)
        {
            var (x, y) = (-715 + i * 3 % 8 * 30, -145 + i % 2 * 40);
            var hops = Pic(thing, card.Position.X, card.Position.Y + card.Height / 2, 210)
                .Moves(x, 240, 0, .45f).Moves(x, y, .45f, .35f).Grows(.55f, 0, .8f).Sounds("fx:pop", .7f);
            hops.Touchable = false;
            card[0].Add(new ComesAlive { Waits = card["face"], Does = hops });
            return Later(hops);
        }
    }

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
        {
            var item = Group($"{t.Line} {i}", -375 + i * 7 % 12 % 4 * 250, 300 - i * 7 % 12 / 4 * 225, 210, 210, new Shape { Color = Color.Clear }, new FoodToChoose());
            item.Add(t.Food is null ? Glass(t.Line, 0, 0, 140) : Pic(t.Food, 0, 0, 200));
            item.Add(Later(t.Food is null ? Empty(Glass(t.Line, 0, 0, 140)) : Pic("crumbs", 0, -20, 130)));
            return item;
        }));
        // A straw and the last drop are left.
        static Node Empty(Node glass)
        {
            glass[0].Get<Picture>()!.Filled = .2f;
            glass.Child("fruit")?.Hide();
            glass.Get<Picture>()!.Color = Color.White.Fade(.55f);
            glass.Add(Flat("straw", 24, 45, 13, 175, Color.Red, 6).Turned(14), 0);
            glass.Add(Flat("rim", 0, 82, 122, 9, Color.White, 4));
            return glass;
        }
        // With every bite he gets rounder.
        static Node Taker(string who, float x, Pose pose) => who == "fox" ? Friend(who, x, pose, 1.05f).Round(0) : Friend(who, x, pose, 1.05f);
        part.eatObjects = [Taker("fox", -740, Pose.Cheer), Later(Taker("fox", -740, Pose.Mouth))];
        // She gets a moustache of whatever she drinks.
        part.drinkObjects = [Taker("pip", 740, Pose.Cheer).WithMoustache(.4f), Later(Taker("pip", 740, Pose.Mouth))];
        part.moustache = Later(part.drinkObjects[0]["moustache"]);
        part.firstTutorialTarget = part.dragItemsParent[0];
        Node Slot(int number, float x) => Group($"taker {number}",
            x, -70, 380, 560, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number });
        part.secondTutorialTarget = Slot(1, 740);
        part.arrowTrans = Later(Pic("👆", 0, -320, 170));
        return On(Place.Meadow,
            Scene(part,
            [
                new DragDropPart(),
                FoodCart(),
                .. part.eatObjects,
                .. part.drinkObjects,
                Slot(0, -740),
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
            .. team.Select((t, i) => Later(Pass(i == 0 ? "pip" : team[i - 1].Head, t.Head))),
        ];
        return On(Place.Playground, Scene(part, part.itemList)).Speaks("🐱", with: "mouse").Speaks("🐶", with: "panda");
    }

    static Node Pass(string from, string to)
    {
        const float ball = -270;
        var kicks = Friend(from, -520, Pose.Stand, 1.15f).FacingRight().AtIt();
        // Rabbit jumps over it first.
        if (from == "rabbit") kicks.Does(Pose.Jump, .1f).Moves(-250, Ground + 120, .1f, .35f).Moves(-520, Ground, .5f, .35f);
        var gets = Friend(to, 1250, size: 1.15f).Walks(430);
        var flies = Pic("⚽", -370, ball, 140).Moves(300, ball, 1.3f, .9f).Turns(-720, 1.3f, .9f).Sounds("fx:bounce", 1.3f);
        if (to != "🐸") return Group(to, 0, 0, World.Width, World.Height, kicks.Does(Pose.Kick, 1), gets.Does(Pose.Cheer, 2.3f), flies);
        // Frog swallows it, coughs, and out it comes.
        return Group(to, 0, 0, World.Width, World.Height,
            kicks.Does(Pose.Kick, 1),
            gets.Does(Pose.Cheer, 2.2f).Does(Pose.Mouth, 2.6f).Does(Pose.Sneeze, 3.5f).Does(Pose.Laugh, 4.5f),
            flies.Moves(430, 90, 2.3f, .3f).Grows(.1f, 2.5f, .15f).Grows(1, 3.8f, .15f).Moves(-100, ball, 3.8f, .6f).Sounds("fx:pop", 3.8f));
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
                var friend = Friend(who, 0, pose, .7f, 0);
                var isRight = i == places.Length - 1 || places[i + 1].X > places[i].X;
                (friend.Angle, friend.Get<Actor>()!.FacesRight) = (isRight ? lean : -lean, isRight);
                if (who == "fox") friend.Round(.9f);
                return Group(name, 0, -200, 0, 0, Group("feet", isRight ? 105 : -105, 35, 0, 0), friend);
            }
            return Group(who,
                places[i].X,
                places[i].Y + 200,
                230, 400, new Shape { Color = Color.Clear },
                Pose("rests", 0, Lessons.Pose.Stand),
                Later(Pose("leans", 14, Lessons.Pose.Stand)),
                Later(Pose("kicks", -14, Lessons.Pose.Cheer)))
                .Calls(part.ClickItem, i);
        }
        part.itemsList = [.. team.Select(t => t.Head).Append("fox").Select(Player)];
        part.ball = Pic("⚽", places[0].X - 105, places[0].Y + 35, 95);
        part.finalGoalPos = Group("in the goal", 730, -95, 80, 80);
        // Who stands further back is behind the others.
        return On(Place.Meadow,
            Scene(part, [Pic("🥅", 735, -50, 490), .. part.itemsList.OrderByDescending(p => p.Position.Y), part.finalGoalPos, part.ball]));
    }

    public Node V8() => On(Place.Park, new C1_L05_V8().Table(Staging.Picnic, Grows.Tree, Host(),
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
