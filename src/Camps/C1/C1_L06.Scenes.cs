namespace Kestova.Camps;

/// <summary>Mei's family, and a present for everyone.</summary>
public sealed class C1_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("For you, Grandma!", "🎁");

    public override Place[] Places => [Place.LivingRoom, Place.Garden, Place.Room, Place.Kitchen, Place.LivingRoom, Place.Beach, Place.LivingRoom, Place.Garden];

    public override string[] Hosts => ["mei"];

    const string Baby = "👶🏻";

    public Node V1()
    {
        var part = new C1_L06_V1();
        // Whoever has come in stays. The baby walks before the others, who would hide it.
        (string Who, float X, string Line)[] family = [("mum", -560, "This is my mum."), ("dad", -310, "This is my dad."), ("grandma", 300, "Here is my grandma."), ("grandpa", 540, "And here is my grandpa."), ("jun", 770, "Jun is my brother."), (Baby, -85, "And this is our baby!")];
        Node Home(int count) => Page(Place.LivingRoom,
        [
            .. family.Take(count).Select((f, i) => i < count - 1 ? Friend(f.Who, f.X, size: .78f, y: -265) : Friend(f.Who, f.X < 0 ? -1150 : 1150, size: .78f, y: -265).Walks(f.X).Does(Pose.Wave, 2.4f)).Reverse().OrderBy(f => f.Name == Baby),
            Friend("pip", -810, Pose.Wave, .72f), Friend("mei", 130, Pose.Point, .72f),
        ]);
        part.itemsList =
        [
            Page(Place.LivingRoom, Panel("title", 0, 330, 1100, 210, Color.White, new Springy(), Text("For you, Grandma!", 110, 0, 0, 1040, 200, weight: 800)), Friend("mei", -330, Pose.Hold, holds: "🎁"), Friend("pip", 330, Pose.Cheer)),
            Page(Place.Garden, Friend("pip", -1150).Walks(-280).Does(Pose.Wave, 2.2f), Friend("mei", 340, Pose.Wave)),
            .. Enumerable.Range(1, family.Length).Select(Home),
        ];
        Tell(part, [("mei", "Hello, Pip! Come in! This is my family."), .. family.Select(f => ("mei", f.Line))]);
        return Scene(part, part.itemsList);
    }

    public Node V2()
    {
        var part = new C1_L06_V2();
        (string Who, string Line, Place Place, Sprite Holds, Sprite Beside)[] family =
        [
            ("grandma", "This is my grandma. She likes flowers.", Place.Garden, "🌷", "🌻"), ("grandpa", "This is my grandpa. He likes fish.", Place.River, "🎣", "🐟"),
            ("mum", "This is my mum. She likes books.", Place.Library, "📘", "📚"), ("dad", "This is my dad. He likes apples.", Place.Kitchen, "🍎", "🍏"),
            ("jun", "This is my brother. He likes his ball.", Place.Meadow, "⚽", "🥅"),
        ];
        Tell(part, [.. family.Select(f => ("mei", f.Line)), ("mei", "And this is the baby. Shh!")]);
        part.itemsList =
        [
            .. family.Select(f => Page(f.Place, Friend("mei", -700, Pose.Point, .9f), Friend(f.Who, 60, Pose.Wave, 1.1f).Gets(f.Holds, 1.6f), Big(f.Beside, 620, -130, 330).Comes(1.2f))),
            Page(Place.Bedroom, Friend("mei", -700, Pose.Point, .9f), C1_L09.Sleeper(Baby, 160, Color.Blue), Big("💤", 560, 230, 200).Comes(1.2f)),
        ];
        return Scene(part, part.itemsList);
    }

    public Node V3()
    {
        var part = new C1_L06_V3 { wrongSign = WrongSign(200) };
        (string Who, string Name, float X, bool Front)[] photo =
            [("grandma", "Grandma", -590, false), (Baby, "the baby", 0, true), ("dad", "Dad", 200, false), ("jun", "Jun", 400, true), ("mum", "Mum", -200, false), ("grandpa", "Grandpa", 600, false), ("mei", "Mei", -400, true)];
        Tell(part, [.. photo.Select(p => $"Where is {p.Name}?")]);
        part.itemsList = [.. photo.Select((p, i) => Group(p.Name, p.X, p.Front ? -110 : 80, p.Front ? 210 : 250, p.Front ? 400 : 500, new Shape { Color = Color.White.Fade(0), Radius = 90 }, Friend(p.Who, 0, size: p.Front ? .6f : .64f, y: p.Front ? -190 : -225)).Calls(part.ClickItem, i))];
        // Those in front were put there last.
        return On(Place.Room, Scene(part, Panel("frame", 120, 70, 1560, 830, "#C08552", new Node("photo") { With = { new Shape { Color = "#BFE6FF", Bottom = "#8FD08A", Radius = 20, Touchable = false } } }.Fill(34),
            Group("family", 0, 0, 1500, 770, [.. part.itemsList.Where((_, i) => !photo[i].Front), .. part.itemsList.Where((_, i) => photo[i].Front)])), Friend("pip", -800, Pose.Point, .9f), part.wrongSign));
    }

    public Node V4()
    {
        var part = new C1_L06_V4();
        (string Who, string Line, Sprite Food, Place Place)[] meals =
        [
            ("grandma", "Grandma eats an apple.", "🍎", Place.Garden), ("dad", "Dad drinks juice.", "🧃", Place.Kitchen), ("grandpa", "Grandpa eats bread.", "🍞", Place.River),
            ("mum", "Mum eats a banana.", "🍌", Place.Park), ("jun", "Jun eats an egg.", "🥚", Place.Kitchen), (Baby, "And the baby drinks milk.", "🍼", Place.Bedroom),
        ];
        Tell(part, [.. meals.Select(m => ("mei", m.Line))]);
        // Up to the mouth and down again, bite after bite.
        part.itemsList = [.. meals.Select((m, i) =>
        {
            Node Picture(int bite) => Group($"bite {bite}", 0, 0, 0, 0, Friend(m.Who, 0, bite % 4 < 2 ? Pose.Hold : Pose.Mouth, 1.15f, holds: bite % 4 < 2 ? m.Food : null));
            var film = Page(m.Place, Enumerable.Range(0, 13).Select(Picture));
            film.Children.ShowOnly(0);
            if (i > 0) film.Hide();
            return film;
        })];
        return Scene(part, part.itemsList);
    }

    public Node V5()
    {
        (string Who, string Name, Sprite Gift, string Present, float X)[] presents = [("mum", "Mum", "🌹", "flower", -170), ("dad", "Dad", "⚽", "ball", 70), ("grandma", "Grandma", "🍎", "apple", 310), ("grandpa", "Grandpa", "📘", "book", 550), (Baby, "the baby", "🍼", "milk", 780)];
        var part = new C1_L06_V5
        {
            wrongSign = WrongSign(180),
            clipForYouList = [.. Enumerable.Repeat(Spoken("For you!", "mei"), 6)],
            thanks = [Spoken("Thank you!", "pip"), .. presents.Select(p => Spoken("Thank you!", p.Who == Baby ? "mouse" : p.Who))],
        };
        Tell(part, [("mei", "I have presents! Look: this one is for you, Pip."), .. presents.Select(p => ("mei", $"The {p.Present} is for {p.Name}."))]);
        const float feet = -190, start = -610;
        // She runs there with the present, leaves it, and walks back.
        Node Film(int section)
        {
            var (x, gift) = section == 0 ? (-250f, (Sprite)"🎈") : (presents[section - 1].X, presents[section - 1].Gift);
            var (there, given) = section is 2 or 3 ? (5, 8) : (6, 9);
            var target = x - 165;
            Node Mei(int i, float at, bool has, bool right) => Group($"picture {i}", 0, 0, 0, 0, Faces(Friend("mei", at, has ? Pose.Hold : i > given ? Pose.Stand : Pose.Cheer, .6f, -350, has ? gift : null), right), has || i == 0 ? null : Pic(gift, x, -130, 120));
            return Later(Group($"film {section}", 0, 0, 0, 0, Enumerable.Range(0, given + 6).Select(i =>
                i <= there ? Mei(i, start + (target - start) * i / there, i > 0, true) : i <= given ? Mei(i, target, false, true) : Mei(i, target + (start - target) * (i - given) / 5, false, false))));
        }
        static Node Faces(Node friend, bool right)
        {
            friend.Get<Actor>()!.FacesRight = right;
            return friend;
        }
        part.itemsList = [.. Enumerable.Range(0, 6).Select(Film)];
        part.itemsList[0].Show();
        foreach (var film in part.itemsList) film.Children.ShowOnly(0);
        Node Light(string name, float x, float y, float width, float height, Node with) => Group(name, x, y, width, height, new Shape { Color = Color.White.Fade(0), Radius = 70 }, with);
        part.highlightFamilyList = [Group("nobody", 0, 0, 0, 0), .. presents.Select((p, i) => Light(p.Name, p.X, feet + 215, 225, 470, Friend(p.Who, 0, size: .6f, y: -215)).Calls(part.ClickFamily, i + 1))];
        int[] order = [3, 0, 4, 2, 1];
        part.highlightItemsList = [Group("nothing", 0, 0, 0, 0), .. presents.Select((p, i) => Light(p.Present, -360 + order[i] * 260, 385, 190, 170, Pic(p.Gift, 0, 0, 140)).Calls(part.ClickItem, i + 1))];
        return On(Place.LivingRoom, Scene(part, [Panel("shelf", 160, 300, 1400, 34, "#C08552"), Friend("pip", -840, Pose.Cheer, .62f, -250), .. part.highlightItemsList, .. part.highlightFamilyList, .. part.itemsList, part.wrongSign]));
    }

    public Node V6()
    {
        (int Count, Sprite Fish, string Line)[] shoals = [(4, "🐠", "Touch the fish. Let's count!"), (6, "🐡", "More fish! Count them."), (8, "🐟", "Look at these fish! Count them."), (9, "🐠", "So many fish! Count them."), (10, "🐡", "Wow! Count them all."), (2, "🐳", "And now? Count the whales.")];
        var part = new C1_L06_V6 { clipNumberList = Spoken(Counting.Numbers, "grandpa"), clipNumberClick = "fx:tap", wrongSign = WrongSign(150), voice = "grandpa" };
        Tell(part, [.. shoals.SelectMany(s => new[] { ("grandpa", s.Line), ("grandpa", s.Count == 2 ? "How many whales? Touch the number." : "How many fish? Touch the number.") })]);
        var fish = new List<Node>();
        // They are pale until they are counted.
        var groups = Group("groups", 165, 130, 1500, 600, shoals.Select((s, group) => Group($"group {group}", 0, 0, 1500, 600, Enumerable.Range(0, s.Count).Select(i =>
        {
            var columns = s.Count <= 4 ? s.Count : (s.Count + 1) / 2;
            var (row, column) = Math.DivRem(i, columns);
            var y = s.Count <= 4 ? 0 : 135 - row * 270;
            var one = Group($"fish {fish.Count}", (column - (columns - 1) / 2f) * 275 + row * 30, y + column % 2 * 30, 215, 215, new Picture(s.Fish) { Color = Color.White.Fade(.4f) }).Calls(part.ClickFish, fish.Count);
            fish.Add(one);
            return one;
        }))));
        groups.Children.ShowOnly(0);
        part.fishesList = [.. fish];
        part.numbersList = [.. Enumerable.Range(0, 10).Select(i => RoundNumber(i + 1, -500 + i * 148, -285, 132).Calls(part.ClickNumber, i))];
        return On(Place.Beach, Scene(part, [Panel("pond", 165, 130, 1500, 640, "#D3F1FF"), groups, .. part.numbersList, Friend("grandpa", -790, Pose.Point, .95f, holds: "🎣"), part.wrongSign]));
    }

    internal static Node RoundNumber(int number, float x, float y, float size) =>
        Group($"number {number}", x, y, size, size, new Picture("🔵"), Text($"{number}", size * .56f, 0, size * .02f, size, size, Color.White, weight: 800));

    /// <summary>Somebody in a frame, from close by.</summary>
    static Node Portrait(string who)
    {
        var near = 1.5f / Role.Of(who).Size;
        return Panel($"portrait of {who}", -60, 100, 640, 680, "#C08552", Group("photo", 0, 0, 570, 610, new Shape { Color = "#DDF3FF", Radius = 24, Touchable = false }, new Mask { Radius = 24 }, Friend(who, 0, size: near, y: -365 * 1.2f * 1.5f - 20)));
    }

    public Node V7()
    {
        var part = new C1_L06_V7 { wrongSign = WrongSign(200), clipYes = Spoken("Yes!"), clipNo = Spoken("No!") };
        (string Who, string Line)[] portraits =
        [
            ("mum", "Is this Mum?"), ("grandpa", "Is this Dad?"), (Baby, "Is this Grandma?"), ("mei", "Is this the baby?"), ("grandma", "Is this Grandma?"),
            ("dad", "Is this Dad?"), (Baby, "Is this the baby?"), ("grandpa", "Is this Grandpa?"), ("jun", "Is this Grandpa?"), ("dad", "Is this Grandma?"),
        ];
        Sprite[] things = ["👩🏻", "👨🏻", "👵🏻", "👴🏻", "🎁", "👶🏻", "👧🏻", "👦🏻", "🌹", "📘", "🍎"];
        string[] asked = ["Where is my brother?", "Where is my grandma?", "Where is my dad?", "Where is the book?", "Where am I?", "Where is my mum?", "Where is the flower?", "Where is the apple?", "Where is my grandpa?", "Where is the baby?"];
        Tell(part, [.. portraits.Select(p => p.Line), .. asked]);
        part.itemsList = [.. things.Select((thing, i) =>
        {
            var (row, column) = Math.DivRem(i * 5 % 12, 4);
            return Group($"{thing.Name} {i}", -350 + column * 335, 330 - row * 245, 290, 222, new Shape { Radius = 44, Shadow = 10 }, RightMark(290, 222), Pic(thing, 0, 0, 180)).Calls(part.ClickItem, i);
        })];
        Node Button(string word, Sprite colour, float y, int number) => Group(word, 620, y, 290, 290, new Picture(colour), Text(word, 96, 0, 0, 260, 140, Color.White, weight: 800), RightMark(260, 260)).Calls(part.ClickNoYesBtn, number);
        (part.yesBtn, part.noBtn) = (Button("Yes", "🟢", 230, 1), Button("No", "🔴", -90, 0));
        var pictures = Group("pictures", 0, 0, World.Width, World.Height, [.. portraits.Select(p => Portrait(p.Who)), Group("things", 85, 20, 1400, 800, part.itemsList)]);
        pictures.Children.ShowOnly(0);
        return On(Place.LivingRoom, Scene(part, Host(), pictures, part.yesBtn, part.noBtn, part.wrongSign));
    }

    public Node V8()
    {
        var part = new C1_L06_V8 { wrongSign = WrongSign(200) };
        (string Who, string Line)[] portraits =
        [
            ("dad", "Is this my grandma?"), ("mum", "Is this my mum?"), ("grandpa", "Is this the baby?"), ("grandpa", "Is this my grandpa?"), ("jun", "Is this my brother?"),
            (Baby, "Is this the baby?"), ("dad", "Is this my dad?"), ("grandma", "Is this my grandpa?"), ("grandma", "Is this my grandma?"), ("mum", "Is this my brother?"),
        ];
        part.problems = [.. portraits.Select(p => Ask(p.Line))];
        Node Button(string word, Sprite colour, float y, int number)
        {
            Node Look(Sprite sprite) => Group(word, 0, 0, 290, 290, new Picture(sprite) { Touchable = false }, Text(word, 96, 0, 0, 260, 140, Color.White, weight: 800));
            return Group(word, 620, y, 290, 290, new Shape { Oval = true, Color = Color.Clear }, Look(colour), Later(Look("🟡"))).Calls(part.ClickNoYesBtn, number);
        }
        (part.yesBtn, part.noBtn) = (Button("Yes", "🟢", 190, 1), Button("No", "🔴", -120, 0));
        var pictures = Group("pictures", 0, 0, World.Width, World.Height, portraits.Select(p => Portrait(p.Who)));
        pictures.Children.ShowOnly(0);
        return On(Place.Garden, WithCounter(Scene(part, Host(), pictures, part.yesBtn, part.noBtn, part.wrongSign), part));
    }
}
