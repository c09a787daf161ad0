namespace Kestova.Camps;

/// <summary>Warm clothes, and a train into the snow.</summary>
public sealed class C2_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Boots on, all aboard!", "👢");

    public override Place[] Places => [Place.Station, Place.Snow, Place.Station, Place.Hills, Place.Snow, Place.LivingRoom, Place.CampSite, Place.Snow];

    public override string[] Hosts => ["pip", "fox"];

    static readonly (string Name, Sprite Picture)[] clothes = [("cap", "🧢"), ("coat", "🧥"), ("scarf", "🧣"), ("gloves", "🧤"), ("boots", "👢"), ("shoes", "👟"), ("shorts", "🩳")];

    static string It(string name) => name.EndsWith('s') ? name : $"a {name}";

    static Node Station(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Station, Mood.Snow), with);

    public Node V1()
    {
        (string Who, string Line)[] lines =
        [
            ("pip", "All aboard! The train goes to the snow!"),
            ("pip", "It's cold there. I have a coat and a scarf."),
            ("fox", "I have a cap. I have gloves, too!"),
            ("pip", "Put on your boots, Fox! Not your shoes!"),
            ("fox", "And look! I have my shorts!"),
            ("pip", "Shorts? In the snow? Oh, Fox!"),
        ];
        var part = new C2_L01_V1
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            introEndNo = lines.Length,
            contentList = [.. lines.Select(l => l.Line)],
            clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))],
            problems = [.. clothes.Select(c => Ask($"Pack the {c.Name}.", $"{c.Name},{c.Name}"))],
        };
        float[] places = [.. SideBySide(7, 248)];
        var outlines = clothes.Select((c, i) => Group(c.Name, places[i], 200, 225, 270,
            Group("outline", 0, 0, 225, 270, new Shape { Color = Color.White.Fade(.55f), Radius = 44, Border = 8, BorderColor = "#B98A5E" }, ShadowOf(c.Picture, 175)),
            Later("right", Group("", 0, 0, 225, 270, new PopUp(), Pic(c.Picture, 0, 0, 220))))).ToArray();
        PlacesFor(part, outlines);
        int[] order = [4, 0, 6, 2, 5, 1, 3];
        return Scene(part,
            Station(Friend("pip", -1150, Pose.Wave, 1.15f).Walks(-260), Friend("fox", -1500, size: 1.1f).Walks(-640), Big("🚂", 480, -120, 520).Sounds("tune@flute:E5+G5:0.3 - E5+G5:0.8", .4f)),
            Station(Friend("pip", -80, Pose.Hold, 1.2f, holds: "🧥").Gets("🧣", 2.6f), Friend("fox", 560, Pose.Think), Big("❄️", -620, 250, 190)),
            Station(Friend("fox", 380, Pose.Cheer, 1.2f, wears: "🧢").Gets("🧤", 2), Friend("pip", -420, Pose.Cheer)),
            Station(Friend("fox", 260, Pose.Hold, 1.1f, holds: "👟", wears: "🧢").Gets("👢", 2.2f), Friend("pip", -380, Pose.Point)),
            Station(Friend("fox", 350, Pose.Hold, 1.25f, holds: "🩳", wears: "🧢").Does(Pose.Cheer, 2.2f), Friend("pip", -420, Pose.Stand), Big("💛", 770, 260, 170).Comes(1)),
            Station(Friend("pip", -380, Pose.Think, 1.1f), Friend("fox", 300, Pose.Hold, 1.1f, holds: "🩳", wears: "🧢"), Big("❄️", -700, 300, 170), Big("❄️", -40, 190, 140), Big("❄️", 700, 250, 190)),
            Later(Page(Place.Bedroom,
                Group("handle", 0, 385, 340, 130, new Shape { Color = Color.Clear, Radius = 50, Border = 34, BorderColor = "#9A6238" }),
                Panel("suitcase", 0, 200, 1800, 360, "#D9985B", Panel("inside", 0, 0, 1740, 300, "#FFE9C2")),
                CardsToDrag(part, [.. order.Select(i => clothes[i])], 205, i => new(places[i], -205)),
                Group("outlines", 0, 0, 0, 0, outlines))));
    }

    // The wind has blown everything over the snow.
    public Node V2() => HearAndTap(
    [
        new("cap", "🧢", "It's a cap.", "What do you put on your head?"),
        new("coat", "🧥", "It's a coat.", "It's big and warm. Where is the coat?"),
        new("scarf", "🧣", "It's a long scarf.", "What goes round your neck?"),
        new("gloves", "🧤", "I have two gloves.", "What do you put on your hands?"),
        new("boots", "👢", "I have boots for the snow.", "Where are my boots?"),
        new("shorts", "🩳", "Oh! I have my shorts, too!", "Fox, where are your shorts?"),
    ], Place.Snow);

    public Node V3() => Dialogue(
        ("pip", "Fox, do you have your scarf?", "🧣"),
        ("fox", "Yes! I have a red scarf.", "🧣"),
        ("pip", "Do you have your gloves?", "🧤"),
        ("fox", "Yes! I have two gloves.", "🧤"),
        ("pip", "And where is your coat?", "🧥"),
        ("fox", "Oh no! My coat is at home!", "🏠"),
        ("bear", "I have two coats. Here you are, Fox!", "🧥"),
        ("fox", "Thank you, Bear! It's so big and warm!", "💛"));

    static readonly Color[] paints = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple, "#FF7FA8"];

    public Node V4()
    {
        const string line = "Load the train! Put one thing on each wagon.";
        var part = new C2_L01_V4 { dragMode = ITemDragDropMode.ReturnDragDropTrans, trainAudio = "tune@flute:E5+G5:0.4 -:0.2 E5+G5:1.2 -:0.4 C4:0.3 C4:0.3 C4:0.2 C4:0.2 C4:0.2 C4:0.2" };
        var wagons = paints.Select((paint, i) => Group($"wagon {i + 1}", -440 + i * 212, -190, 200, 330,
            Later(Pic("🧢", 0, 45, 180, new PopUp())),
            Group("body", 0, -65, 196, 130, new Shape { Color = paint.Lighter(.15f), Bottom = paint.Darker(.1f), Radius = 22 }, Pill("band", 0, 26, 170, 16, Color.White.Fade(.6f))),
            Pill("wheel", -52, -135, 62, 62, "#3B4A66"), Pill("wheel", 52, -135, 62, 62, "#3B4A66"), Pill("hub", -52, -135, 24, 24, Color.Mist), Pill("hub", 52, -135, 24, 24, Color.Mist))).ToArray();
        PlacesFor(part, wagons);
        part.problems = [Ask(line, $"{string.Join(' ', clothes.Select(c => c.Name))},{string.Join(' ', wagons.Select(w => w.Name))}")];
        var things = CardsToDrag(part, clothes, 205, i => new(-735 + i * 245, 255));
        foreach (var card in part.dragItems) card._rightaudio = Spoken(card._rightdescription = $"I have {It(card._identifier)}.", part.dragItems.Index().First(c => c.Item == card).Index % 2 == 0 ? "pip" : "fox");
        part.cloudObj = Group("clouds", -700, 60, 0, 0, Big("☁️", -60, 60, 260), Big("☁️", 130, 150, 320), Big("☁️", 350, 90, 240), Big("💨", -200, -150, 260));
        var train = Group("train", 0, 0, World.Width, World.Height, [Pic("🚂", -720, -170, 370), .. wagons]);
        part.trainAnim = new Animator { First = "-", Motions = [new() { Name = "leaves", Length = 3.8f, Tracks = [Track.Of("train", Moves.X, (0, 0), (1, -60), (2, -600), (3.8f, -2400))] }] };
        return Scene(part, new Backdrop(Place.Hills, Mood.Snow), Pill("rail", 0, -345, 1960, 16, "#6E7A8C"), things, new Node("railway") { With = { train, part.trainAnim } }.Fill(), part.cloudObj);
    }

    public Node V5()
    {
        (string Who, string Line, string Answer, string Glad)[] friends =
        [
            ("rabbit", "Brr! My long ears are cold!", "cap", "I have a cap! My ears are warm!"),
            ("panda", "Brr! My hands are cold!", "gloves", "I have gloves! Now I can throw snow!"),
            ("owl", "Brr! My neck is cold!", "scarf", "I have a scarf! What a lovely scarf!"),
            ("mouse", "Brr! My feet are cold and wet!", "boots", "I have boots! Hop, hop, hop!"),
            ("bear", "Brr! I'm cold, and I need something big!", "coat", "I have a coat! Come in, Mouse!"),
            ("fox", "I'm not cold! I want to run. Where are they?", "shorts", "I have my shorts! Who wants to run, too?"),
        ];
        var part = new C2_L01_V5 { initguide = "It's so cold! Can you help my friends?", rData = [.. friends.Select(f => new C2_L01_V5_RightData { str = f.Glad, aClip = Spoken(f.Glad, f.Who) })] };
        part.init_Clip = Spoken(part.initguide);
        part.problems = [.. friends.Select(f => f.Who.Asks(f.Line, f.Answer))];
        part.objs = [Group("opening", 0, 0, 0, 0, Friend("pip", -730, Pose.Wave)), .. friends.Select(f => Later(Group(f.Who, 0, 0, 0, 0, Friend(f.Who, -1100, Pose.Shoulders).Walks(-730))))];
        (string Name, Sprite Picture)[] cards = [.. clothes.Where(c => c.Name != "shoes")];
        var row = CardRow(cards.Length);
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.cardTransList = [.. row.Children];
        return Scene(part, [new Backdrop(Place.Snow, Mood.Snow), Board(cards.Length), row, .. part.objs]);
    }

    public Node V6()
    {
        (string Who, float Size, string Guide, string Glad, string[] Clothes)[] friends =
        [
            ("pip", 1.72f, "I want to go out. Can you help me?", "Now I'm warm! Thank you!", ["scarf", "coat", "boots"]),
            ("fox", 1.4f, "It's my turn! I want to go out, too!", "I look good! Let's go!", ["cap", "gloves", "shoes"]),
            ("panda", 1.3f, "I want to run and jump!", "Oh! It's snowing, and I have my shorts on!", ["shorts", "cap", "scarf"]),
        ];
        var part = new C2_L01_V6 { dragMode = ITemDragDropMode.SlotMultiItem };
        part.initData = [.. friends.Select(f => new C2_L01_V6_Guide_Data { str = f.Guide, clip = Spoken(f.Guide, f.Who) })];
        part.endData = [.. friends.Select(f => new C2_L01_V6_Guide_Data { str = f.Glad, clip = Spoken(f.Glad, f.Who) })];
        part.problems = [.. friends.SelectMany(f => f.Clothes.Select(c => Ask($"Put on the {c}.", $"{c},{f.Who}")))];
        Node[] slots = [.. friends.Select(f => Group(f.Who, -480, 30, 640, 760, [new Shape { Color = Color.Clear }, .. clothes.Select(c => Worn(c.Name))]))];
        PlacesFor(part, slots);
        part.objs =
        [
            .. friends.Select((f, i) => Group($"{f.Who} gets dressed", 0, 0, 0, 0, Friend(f.Who, -480, size: f.Size), slots[i])),
            Group("all", 0, 0, 0, 0, friends.Select((f, i) => Friend(f.Who, -740 + i * 280, Pose.Cheer, .8f))),
        ];
        foreach (var friend in part.objs[1..]) friend.Hide();
        string[] wardrobe = ["cap", "boots", "scarf", "shorts", "coat", "cap", "scarf", "shoes", "gloves"];
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom), .. part.objs,
            Panel("wardrobe", 440, 70, 860, 840, "#C08552", Panel("inside", 0, 0, 800, 780, "#FFE9C2"), Pill("board", 0, 130, 800, 18, "#C08552"), Pill("board", 0, -130, 800, 18, "#C08552")),
            CardsToDrag(part, [.. wardrobe.Select(name => clothes.First(c => c.Name == name))], 215, i => new(185 + i % 3 * 255, 330 - i / 3 * 260)),
        ]);
    }

    /// <summary>How a thing sits on a friend who stands behind it.</summary>
    static Node Worn(string name) => Later(name, name switch
    {
        "cap" => Worn(Pic("🧢", 0, 350, 250)),
        "scarf" => Worn(Pic("🧣", 0, 5, 270)),
        "coat" => Worn(Pic("🧥", 0, -125, 420)),
        "gloves" => Worn(Pic("🧤", -200, -105, 125), Pic("🧤", 200, -105, 125)),
        "boots" => Worn(Pic("👢", -55, -310, 140), Pic("👢", 55, -310, 140)),
        "shoes" => Worn(Pic("👟", -60, -335, 130), Pic("👟", 60, -335, 130)),
        _ => Worn(Pic("🩳", 0, -235, 210)),
    });

    static Node Worn(params Node[] pictures) => Group("worn", 0, 0, 640, 760, [new PopUp(), .. pictures]);

    // At the fire in the evening, shadows dance on the wall.
    public Node V7() => TellAndTest(
    [
        new("cap", "🧢", "I have a blue cap.", "What is it? Look at the shadow!"),
        new("scarf", "🧣", "My scarf is long.", "Is it a cap? No! What is it?"),
        new("gloves", "🧤", "My gloves are wet.", "Whose hands are these? What is it?"),
        new("boots", "👢", "My boots are full of snow!", "Stamp, stamp! What is it?"),
        new("coat", "🧥", "My coat is warm.", "It's big! What is it?"),
    ]);

    public Node V8() => ClosingCards(clothes,
        ("Where is the scarf?", "scarf"), ("What do you put on your head?", "cap"), ("Brr! My hands are cold!", "gloves"), ("What does Fox put on in the snow? Oh, Fox!", "shorts"), ("Put on your boots!", "boots"),
        ("It's a coat. Where is it?", "coat"), ("I have new shoes. Where are they?", "shoes"), ("What goes round your neck?", "scarf"), ("I have a cap. Where is it?", "cap"), ("It's big and warm. Put it on!", "coat"));
}
