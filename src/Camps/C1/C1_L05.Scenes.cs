namespace Kestova.Camps;

/// <summary>A picnic, and then the match.</summary>
public sealed class C1_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Yum, yum, goal!", "⚽");

    public override Place[] Places => [Place.Park, Place.Meadow, Place.Beach, Place.Kitchen, Place.Garden, Place.Playground, Place.Park, Place.Hills];

    public override string[] Hosts => ["fox", "pip"];

    public Node V1()
    {
        var part = new C1_L05_V1();
        static Node Basket(float x) => Big("🧺", x, -210, 330);
        Tell(part,
            ("pip", "Look! A picnic! What is in the basket?"),
            ("pip", "Bread and eggs! We eat bread and eggs."),
            ("fox", "Yum, yum! I eat bread."),
            ("fox", "And I drink juice."),
            ("pip", "Fox! Stop! Here is the ball."),
            ("fox", "Oh! The match! But I am so full!"));
        return Scene(part,
            Page(Place.Park, Basket(0), Friend("pip", -1150).Walks(-430).Does(Pose.Point, 2.4f), Friend("fox", 1150).Walks(430).Does(Pose.Think, 2.4f)),
            Page(Place.Park, Basket(0), Friend("pip", -430, Pose.Cheer), Friend("fox", 430, Pose.Point),
                Big("🍞", 0, -180, 200).Moves(-190, 250, .6f, .7f), Big("🥚", 0, -180, 170).Moves(40, 320, 1, .7f), Big("🥚", 0, -180, 170).Moves(220, 220, 1.4f, .7f)),
            Page(Place.Park, Basket(-500), Friend("fox", 60, Pose.Hold, 1.3f, holds: "🍞").Does(Pose.Mouth, 1.4f).Does(Pose.Cheer, 2.6f), Friend("pip", 620, Pose.Point, .9f)),
            Page(Place.Park, Basket(-500), Friend("fox", 60, Pose.Hold, 1.3f, holds: "🧃").Does(Pose.Mouth, 1.4f).Does(Pose.Cheer, 2.6f), Friend("pip", 620, Pose.Think, .9f)),
            Page(Place.Park, Friend("fox", -500, Pose.Hold, holds: "🍞"), Friend("pip", 500, Pose.Point), Big("⚽", 1100, -250, 210).Moves(0, -250, .3f, 1.4f).Turns(720, .3f, 1.4f)),
            Page(Place.Park, Friend("fox", -160, Pose.Think, 1.15f), Big("⚽", 190, -250, 210), Friend("pip", 560, Pose.Cheer), Friend("🐱", -820, Pose.Wave, .8f), Friend("🐶", -540, Pose.Wave, .8f)));
    }

    public Node V2()
    {
        (string Who, string Name, Sprite Food)[] eaters = [("fox", "an egg", "🥚"), ("pip", "bread", "🍞"), ("bear", "a banana", "🍌"), ("rabbit", "a carrot", "🥕"), ("panda", "an apple", "🍎")];
        var part = new C1_L05_V2();
        Tell(part, [.. eaters.SelectMany(e => new[] { (e.Who, $"Look! {char.ToUpper(e.Name[0])}{e.Name[1..]}."), (e.Who, $"I eat {(e.Name.Split(' ') is [_, var thing] ? $"the {thing}" : $"the {e.Name}")}. Yum!") })]);
        part.itemList = [.. eaters.Select((e, i) => Group($"{e.Who} and {e.Name}", -720 + i * 360, 0, 0, 0,
            Group("before", 0, 0, 0, 0, Friend(e.Who, 0, Pose.Hold, .95f, holds: e.Food)),
            Later(Group("after", 0, 0, 0, 0, Friend(e.Who, 0, Pose.Mouth, .95f).Does(Pose.Cheer, 1.6f), Big("💛", 0, 340, 120).Comes(1.6f)))))];
        return On(Place.Meadow, Scene(part, part.itemList));
    }

    static readonly (string Name, Color Colour, Sprite? Fruit)[] drinks =
        [("milk", Color.White, null), ("water", "#8FD0FF", null), ("orange juice", "#FFA23D", "🍊"), ("apple juice", "#A9DB5C", "🍏"), ("grape juice", "#A774E6", "🍇"), ("strawberry juice", "#FF6F7D", "🍓")];

    /// <summary>A glass; its first child is what is in it, which can be drunk.</summary>
    static Node Glass(string name, float x, float y, float width)
    {
        var (_, colour, fruit) = drinks.First(d => d.Name == name);
        return Group(name, x, y, width * 1.5f, width * 1.5f, new Picture("🥛") { Color = Color.White.Fade(.4f) },
            new Node("drink") { With = { new Picture("🥛") { Color = colour, FillFrom = FillFrom.Bottom, Touchable = false } } }.Fill(),
            fruit is null ? null : Pic(fruit, 0, -width * .12f, width * .52f));
    }

    public Node V3()
    {
        (string Who, string Drink)[] drinkers = [("mei", "milk"), ("pip", "water"), ("fox", "orange juice"), ("jun", "apple juice")];
        var part = new C1_L05_V3();
        Tell(part, [.. drinkers.SelectMany(d => new[] { (d.Who, $"A glass of {d.Drink}."), (d.Who, $"I drink the {d.Drink}. Ah!") })]);
        part.itemList = [.. drinkers.Select((d, i) => Glass(d.Drink, -555 + i * 440, -205, 170))];
        return On(Place.Beach, Scene(part, [.. drinkers.Select((d, i) => Friend(d.Who, -720 + i * 440, Pose.Cheer, .95f)), .. part.itemList]));
    }

    public Node V4()
    {
        var part = new C1_L05_V4();
        (string Name, Sprite? Picture)[] things = [("bread", "🍞"), ("milk", null), ("egg", "🥚"), ("orange juice", null), ("apple", "🍎"), ("water", null), ("banana", "🍌"), ("ball", "⚽")];
        Tell(part, [.. things.Select(t => $"Where is the {t.Name}?")]);
        part.itemList = [.. things.Select((t, i) =>
        {
            var (row, column) = Math.DivRem(i * 3 % 8, 4);
            var item = Group(t.Name, -330 + column * 320, 250 - row * 310, 270, 270, new Shape { Color = Color.White.Fade(.8f), Radius = 135 },
                Later(Pill("light", 0, 0, 270, 270, Color.Yellow)), t.Picture is null ? Glass(t.Name, 0, 0, 140) : Pic(t.Picture, 0, 0, 190));
            return item.Calls(part.ClickItem, i);
        })];
        return On(Place.Kitchen, Scene(part, [.. part.itemList, Host()]));
    }

    public Node V5()
    {
        var part = new C1_L05_V5();
        (string Line, Sprite? Food)[] things =
        [
            ("strawberry juice", null), ("bread", "🍞"), ("milk", null), ("egg", "🥚"), ("water", null), ("apple", "🍎"), ("banana", "🍌"),
            ("orange juice", null), ("carrot", "🥕"), ("strawberry", "🍓"), ("apple juice", null), ("grape juice", null), ("apple juice", null),
        ];
        Tell(part, [.. things.Select((t, i) => i == 0 ? "Fox eats, and Pip drinks. Look!" : t.Food is null ? $"Pip drinks {(i == 12 ? "more " : "")}{t.Line}." : $"Fox eats {(t.Line == "bread" ? "" : "aeiou".Contains(t.Line[0]) ? "an " : "a ")}{t.Line}.")]);
        part.dragItemsParent = Group("food", 0, 0, World.Width, World.Height, things.Select((t, i) =>
        {
            var (x, y) = (-440 + i % 5 * 220, 330 - i / 5 * 240);
            // The last row has three.
            var item = Group($"{t.Line} {i}", x + (i >= 10 ? 220 : 0), y, 170, 205, new Shape { Color = Color.Clear }, new FoodToChoose());
            item.Add(t.Food is null ? Glass(t.Line, 0, 0, 140) : Pic(t.Food, 0, 0, 165));
            return item;
        }));
        static Node Taker(string who, float x, Pose pose) => Friend(who, x, pose, 1.05f);
        part.eatObjects = [Taker("fox", -740, Pose.Cheer), Later(Taker("fox", -740, Pose.Mouth))];
        part.drinkObjects = [Taker("pip", 740, Pose.Cheer), Later(Taker("pip", 740, Pose.Mouth))];
        part.firstTutorialTarget = part.dragItemsParent[0];
        Node Slot(int number, float x) => Group($"taker {number}", x, -70, 380, 560, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number });
        part.secondTutorialTarget = Slot(1, 740);
        part.arrowTrans = Later(Pic("👆", 0, -320, 170));
        return On(Place.Garden, Scene(part, [new DragDropPart(), Panel("cloth", 0, 90, 1130, 740, Color.White.Fade(.7f)), .. part.eatObjects, .. part.drinkObjects, Slot(0, -740), part.secondTutorialTarget, part.dragItemsParent, part.arrowTrans]));
    }

    static readonly (string Head, string Name)[] team = [("🐱", "Cat"), ("🐶", "Dog"), ("rabbit", "Rabbit"), ("🦆", "Duck"), ("🐸", "Frog")];

    public Node V6()
    {
        var part = new C1_L05_V6();
        Tell(part, [("pip", "This is our ball."), .. team.Select(t => ("pip", $"Here comes {t.Name}! Kick the ball, {t.Name}!"))]);
        // Each runs in and kicks the ball away.
        part.itemList = [Group("ball", 0, -120, 400, 400, Group("falls", 0, 900, 400, 400, Big("⚽", 0, 0, 380))),
            .. team.Select((t, i) => Later(Group(t.Name, 0, 0, 0, 0,
                Friend(t.Head, i % 2 == 0 ? -1150 : 1150, size: 1.15f).Walks(i % 2 == 0 ? -150 : 150).Does(Pose.Cheer, 2.7f),
                Figure("⚽", i % 2 == 0 ? 90 : -90, -265, 170).Moves(i % 2 == 0 ? 1150 : -1150, 120, 2.6f, .9f).Turns(i % 2 == 0 ? -900 : 900, 2.6f, .9f).Sounds("fx:bounce", 2.6f))))];
        return On(Place.Playground, Scene(part, [.. part.itemList, Friend("pip", -780, Pose.Point, .8f)]));
    }

    public Node V7()
    {
        var part = new C1_L05_V7 { clipGoal = Spoken("Goal!", "fox") };
        Tell(part, [.. team.Select(t => $"{t.Name} has the ball. Touch {t.Name}!")]);
        (float X, float Y)[] places = [(-800, -350), (-575, -220), (-330, -350), (-95, -220), (150, -350), (400, -220)];
        // Leans back, and kicks.
        Node Player(string who, int i)
        {
            Node Pose(string name, float lean, Pose pose)
            {
                var friend = Friend(who, 0, pose, .62f, 0);
                (friend.Angle, friend.Get<Actor>()!.FacesRight) = (lean, true);
                return Group(name, 0, -170, 0, 0, Group("feet", 105, 35, 0, 0), friend);
            }
            return Group(who, places[i].X, places[i].Y + 170, 230, 340, new Shape { Color = Color.Clear }, Pose("rests", 0, Lessons.Pose.Stand), Later(Pose("leans", 14, Lessons.Pose.Stand)), Later(Pose("kicks", -14, Lessons.Pose.Cheer)))
                .Calls(part.ClickItem, i);
        }
        part.itemsList = [.. team.Select(t => t.Head).Append("fox").Select(Player)];
        part.ball = Pic("⚽", places[0].X + 105, places[0].Y + 35, 80);
        part.finalGoalPos = Group("in the goal", 740, -80, 80, 80);
        return On(Place.Meadow, Scene(part, [Pic("🥅", 745, -40, 420), .. part.itemsList, part.finalGoalPos, part.ball]));
    }

    public Node V8()
    {
        static Node Face(Sprite picture) => Pic(picture, 0, 0, 200);
        return On(Place.Hills, new C1_L05_V8().Table(
            ("Touch the bread.", Face("🍞")), ("Touch the milk.", Glass("milk", 0, 0, 150)), ("Touch the ball.", Face("⚽")), ("Touch the egg.", Face("🥚")), ("Touch the water.", Glass("water", 0, 0, 150)),
            ("Touch the apple.", Face("🍎")), ("Touch the orange juice.", Glass("orange juice", 0, 0, 150)), ("Touch the banana.", Face("🍌")), ("Touch the carrot.", Face("🥕")), ("Touch the apple juice.", Glass("apple juice", 0, 0, 150))));
    }
}
