using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The test of camp 4: a whole day with Pip, from the shop in the morning to the friends in the evening.</summary>
public sealed class C4_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 4 test", "🏆");

    public override string[] Hosts => ["pip"];

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (shape, colour) in shapes) Sprite.Paint($"{colour} {shape}", 512, canvas =>
        {
            canvas.Scale(5.12f);
            Drawn.Fill(canvas, FormOf(shape).Path, paints[colour].Lighter(.15f), paints[colour].Darker(.08f));
        });
    }

    static readonly Dictionary<string, Color> paints = new() { ["blue"] = Color.Blue, ["green"] = Color.Green, ["red"] = Color.Red, ["purple"] = Color.Purple };

    static readonly (string Shape, string Colour)[] shapes = [("diamond", "blue"), ("triangle", "green"), ("oval", "red"), ("square", "purple")];

    public Node V0() => Test(
        TestTap(Place.Shop, Staging.Market, "Good morning! Pip is going shopping. Can you help her?",
            [("pencil case", "pencil case"), ("cherries", "🍒"), ("kite", "🪁"), ("glue", "glue"), ("doll", "🪆"), ("pineapple", "🍍")],
            ("All my pencils are in it. What is it?", "pencil case"),
            ("They are small, round and red. Bear eats them all!", "cherries"),
            ("It's a toy, and there is a small one in it.", "doll"),
            ("I want to put a picture in my notebook. What do I need?", "glue"),
            ("This fruit is big, and it has green hair.", "pineapple"),
            ("It's a toy for a windy day.", "kite")),
        Sheep(),
        Street(),
        Room(),
        Week(),
        Sizes(),
        Busy(),
        Painting(),
        CleanUp(),
        Voices());

    // Friends on a stage show what they do.
    static Node Busy()
    {
        (Node Who, string Line, bool IsSo, string Why)[] friends =
        [
            (Friend("dad", 120, Pose.Cook), "He is cooking.", true, "Look! He is cooking."),
            (Friend("mouse", 60, Pose.Type, 1.4f), "She is sleeping.", false, "No, she is typing."),
            (Group("bath", 40, -110, 0, 0, Pic("🦊", -30, 95, 240), Pic("🛁", 0, -20, 470)), "He is having a bath.", true, "Look! He is in the bath."),
            (Friend("bear", 40, Pose.Laugh), "He is crying.", false, "No, he is laughing."),
            (Friend("mei", 40, Pose.Sing, 1.2f), "She is singing.", true, "Listen! She is singing."),
        ];
        var group = On(Place.Theatre, TestYesNo([.. friends.Select(f => ((Sprite)"⭐", f.Line, f.IsSo, f.Why))]));
        group["board"].Hide();
        foreach (var (place, friend) in group["questions"].Children.Zip(friends))
        {
            place.Remove(place.Get<Picture>()!);
            (place.Position, place.Size) = (Vector2.Zero, Vector2.Zero);
            place.Add(friend.Who);
        }
        (group["yes"].Position, group["no"].Position) = (new(665, 20), new(665, -170));
        return WithIntro(group, "What are our friends doing? Yes or no?");
    }

    static Node CleanUp()
    {
        var group = TestDrag(
            ("It's going to rain! Put the broom in the house.", "broom", "🧹", "house", "🏠"),
            ("Put the books in the schoolbag.", "books", "📚", "schoolbag", "🎒"),
            ("Put the leaves in the cart.", "leaves", "🍂", "cart", "🛒"),
            ("Put the socks in the drawer.", "socks", "🧦", "drawer", "🗄️"));
        foreach (var thing in group.Get<TestDragPart>()!.cards)
        {
            thing.Node.Unframed();
            thing.Node["face"].Scale = new(1.25f);
        }
        group.Add(Hill(), 0);
        group.Add(Friend("pip", -840, Pose.Point, .85f), 1);
        group.Add(Friend("grandma", 850, Pose.Wave, .75f), 1);
        foreach (var row in new[] { "places", "things" }) group[row].Position = group[row].Position with { X = -60 };
        return WithIntro(On(Place.Meadow, group), "Grandma is coming! Let's clean up.");
    }

    static Node Asked(TestPart part, IReadOnlyList<(string Voice, string Line)> lines, string intro, params IEnumerable<IPiece?> with)
    {
        part.contentList = [.. lines.Select(l => l.Line)];
        part.clipList = [.. lines.Select(l => Spoken(l.Line, l.Voice))];
        part._isRightSound = true;
        return WithIntro(TestGroup(part, with), intro);
    }

    static (string, string)[] By(string who, params IEnumerable<string> lines) => [.. lines.Select(line => (who, line))];

    // Something to tap that stands in a landscape, with a number on it.
    static Node Numbered(Sprite picture, int number, float x, float y, float size, float sign) => Group($"number {number}", x, y, size, size,
        new Shape { Color = Color.Clear },
        RightMark(size, size),
        Pic(picture, 0, 0, size),
        Panel("sign", 0, sign, 150, 104, Color.White, Text($"{number}", 76, 0, 0, 146, 104, weight: 800)),
        WrongSign(size * .6f));

    // A hill so high that two rows of things stand on it.
    static Node Hill() => Group("hills", 0, 0, 0, 0,
        Flat("hill", 0, -230, 2700, 1160, "#A9E284", 560),
        Flat("meadow", 0, -390, 2700, 820, "#92D56B", 400));

    static Node Sheep()
    {
        (int Number, string Line)[] sheep =
        [
            (30, "Where is sheep number thirty?"),
            (14, "Where is sheep number fourteen?"),
            (50, "Where is sheep number fifty?"),
            (78, "Where is sheep number seventy-eight?"),
            (100, "And where is number one hundred?"),
            (13, ""),
            (40, ""),
            (15, ""),
        ];
        var part = new TestOneTapPart();
        part.CardList = [.. sheep.Select((s, i) => (s, At: i * 3 % 8, i)).Select(c =>
            Numbered("🐑", c.s.Number, -450 + c.At % 4 * 400, c.At < 4 ? 200 : -150, 310, -70).Calls(part.OnCardClick, c.i))];
        return Asked(part, By("pip", sheep[..5].Select(s => s.Line)), "Look, there are Zarir's sheep! They all have numbers.",
            [new Backdrop(Place.Meadow), Hill(), Friend("zarir", -770, Pose.Wave, .85f), .. part.CardList]);
    }

    static Node Street()
    {
        int[] houses = [30, 80, 23, 60, 12, 90, 45, 16];
        var part = new TestTwoTapPart { m_Answer = ["0,1", "2,3", "4,5", "6,1"] };
        part.CardList = [.. houses.Select((number, i) => (number, At: i * 5 % 8, i)).Select(c =>
            Numbered(c.i % 2 == 0 ? "🏠" : "🏡", c.number, -440 + c.At % 4 * 395, c.At < 4 ? 200 : -150, 310, -80).Calls(part.OnCardClick, c.i))];
        return Asked(part,
            By("fox",
                "I have letters for numbers thirty and eighty.",
                "These parcels are for twenty-three and sixty.",
                "Now numbers twelve and ninety, please.",
                "The last letters! They are for forty-five and eighty."),
            "Fox is the postman today. Tap two houses for him!",
            [new Backdrop(Place.Meadow), Hill(), Friend("fox", -760, holds: "✉️", size: .85f), .. part.CardList]);
    }

    static Node Room()
    {
        (string Toy, Sprite Picture, string Where, float X, float Y)[] toys =
        [
            ("ball", "⚽", "under the table", -395, 60),
            ("car", "🚗", "between the chairs", 45, 85),
            ("teddy", "🧸", "on the bed", -735, 185),
            ("robot", "🤖", "next to the plant", 590, 60),
            ("doll", "🪆", "in the box", 800, 78),
        ];
        var part = new TestDropPart();
        part.cards = [.. toys.Select((t, i) => LooseThings.Loose(t.Toy, t.Picture, 250).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        part.answerTypeList = [.. part.cards.Select(c => c.itemType)];
        part.itemTranforms = [.. part.cards.Select((c, i) => c.Node.Stands((i - 2) * 300, -245))];
        return Asked(part, By("pip", toys.Select(t => $"Put the {t.Toy} {t.Where}.")), "Now we can play. But every toy has its place!",
            [
                .. MousePlaces.EmptyRoom("#FFE9F1"),
                Pic("🛏️", -760, 90, 330),
                Pic("table", -395, 110, 370),
                Pic("🪑", -115, 80, 250),
                Pic("🪑", 205, 80, 250),
                Pic("🪴", 420, 80, 270),
                Pic("📦", 800, 80, 280),
                .. toys.Select((t, i) => Group(t.Where, t.X, t.Y, 190, 190, new Shape { Color = Color.Clear })
                    .With(new Slot { acceptedItemType = part.cards[i].itemType })),
                .. part.itemTranforms,
            ]);
    }

    static Node Week()
    {
        (string Day, Sprite Picture, string Line, Color Color)[] week =
        [
            ("Friday", "🏊", "On Friday I swim.", "#4FA3FF"),
            ("Monday", "🎨", "On Monday I paint.", "#FF7F7F"),
            ("Sunday", "👵", "On Sunday I visit Grandma.", "#E872B5"),
            ("Wednesday", "⚽", "On Wednesday I play football.", "#F2B705"),
            ("Thursday", "📚", "On Thursday I read a book.", "#5CCB72"),
            ("Saturday", "🛝", "", "#7D74E8"),
            ("Tuesday", "🎵", "", "#FF9F4A"),
        ];
        // On the wall they hang as the week goes.
        int[] place = [4, 0, 6, 2, 3, 5, 1];
        var part = new TestOneTapPart();
        part.CardList = [.. week.Select((d, i) => Panel(d.Day,
            place[i] < 4 ? -285 + place[i] * 345 : -112 + (place[i] - 4) * 345, place[i] < 4 ? 240 : -90, 310, 300, d.Color.Lighter(.75f),
            RightMark(310, 300),
            Flat("top", 0, 106, 310, 88, d.Color, 40),
            Text(d.Day, 54, 0, 106, 300, 88, Color.White, weight: 800),
            Pic(d.Picture, 0, -40, 200),
            WrongSign(170)).Calls(part.OnCardClick, i))];
        return Asked(part, By("pip", week[..5].Select(d => $"{d.Line} Tap the day!")), "I have something to do every day. Look!",
            [new Backdrop(Place.LivingRoom), Host(), .. part.CardList]);
    }

    static Node Sizes()
    {
        (string Line, Sprite Picture, float Size, int Count)[] kinds =
        [
            ("Touch the tiny stars.", "⭐", 84, 4),
            ("Now touch the big stars.", "⭐", 230, 3),
            ("Touch the tiny mice.", "🐁", 96, 3),
            ("And now the big mice!", "🐁", 230, 2),
        ];
        var part = new TestCountPart { m_Counts = [.. kinds.Select(k => k.Count)] };
        // Stars are in the sky, mice on the ground.
        int[] sky = [0, 1, 0, 0, 1, 0, 1], ground = [2, 3, 2, 3, 2];
        var places = sky.Select((kind, i) => (kind, X: (i - 3) * 260, Y: i % 2 == 0 ? 160 : 260))
            .Concat(ground.Select((kind, i) => (kind, X: (i - 2) * 370, Y: -190)));
        part.CardList = [.. places.Select((t, i) => Group($"{t.kind}", t.X, t.Y, 230, 230,
            new Shape { Color = Color.Clear },
            Later("right", Pic("✅", 66, 66, 90, new PopUp())),
            Pic(kinds[t.kind].Picture, 0, 0, kinds[t.kind].Size),
            WrongSign(140)).Calls(part.OnCardClick, i))];
        return Asked(part, By("pip", kinds.Select(k => k.Line)), "Some things are big, and some are tiny. Find them all!",
            [new Backdrop(Place.Meadow, Mood.Night), .. part.CardList]);
    }

    static Node Painting()
    {
        string[] pots = ["red", "orange", "yellow", "green", "blue", "purple"];
        var part = new TestColorPalette
        {
            colorAnswers = [.. shapes.Select(k => Array.IndexOf(pots, k.Colour))],
            brushTrans = Brush(pots),
            wrongSignTrans = WrongSign(200),
        };
        part.itemsTrans = [.. PaleThings([.. shapes.Select(k => (k.Shape, (Sprite)$"{k.Colour} {k.Shape}"))]).Select((thing, i) => thing.Calls(part.ClickItem, i))];
        part.colorPaletteTrans = Group("palette", 0, 0, World.Width, World.Height, Pots(pots).Select((pot, i) => pot.Calls(part.ClickColor, i)));
        return Asked(part, By("pip", shapes.Select(k => $"I want {(k.Shape == "oval" ? "a red oval" : $"a {k.Colour} {k.Shape}")}. Paint it!")),
            "Let's paint some shapes. First take a colour!",
            [new Backdrop(Place.Park), Host(), .. part.itemsTrans, part.colorPaletteTrans, part.wrongSignTrans, part.brushTrans]);
    }

    static Node Voices()
    {
        (string Name, Sprite Picture, string Voice, string Line)[] faces =
        [
            ("headache", "panda headache", "panda", "I have a headache. Please be quiet!"),
            ("thirsty", "thirsty fox", "fox", "I'm thirsty. Do you have some water?"),
            ("cold", "panda cold", "panda", "Achoo! I have a cold."),
            ("excited", "excited pip", "pip", "Hooray! I'm so excited!"),
            ("bored", "bored bear", "bear", "There is nothing to do. I'm bored."),
            ("worried", "worried rabbit", "", ""),
            ("fever", "panda fever", "", ""),
        ];
        var part = new TestOneTapPart();
        // After the party all of them go home.
        var bus = StageFor([.. faces.Select(f => (f.Name, f.Picture))], Staging.Bus).Calls(part.OnCardClick).Mixed();
        part.CardList = bus.Cards;
        return Asked(part, [.. faces[..5].Select(f => (f.Voice, f.Line))], "What a long day! Listen: who says that?",
            [new Backdrop(Place.Street, Mood.Evening), bus.Scenery, Host(), .. part.CardList]);
    }
}
