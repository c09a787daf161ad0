using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Fox reads "ten legs" on the shopping list, and brings two chairs and a hen. That's the best mistake of the year.</summary>
public sealed class C10_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Shopping for the party", "🎉");

    public override Place[] Places =>
    [
        Place.Shop,
        Place.Street,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Market,
        Place.Kitchen,
        Place.Market,
        Place.Shop,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "fox", "dad", "owl", "mum", Greta, "zarir", Duck, "mei"];

    public override Word[] Words =>
    [
        new("change", Change),
        new("total", Total),
        new("guest", "guest"),
        new("spaghetti", Spaghetti),
        new("cereal", "cornflakes"),
        new("sugar", Sugar),
        new("hot dog", HotDog),
    ];

    public override Phrase[] Phrases => ["We're going to need eggs.", "Here's ten dollars.", "How much change will I get?"];

    public override Phrase[] Tale => ["The list says \"ten eggs\".", "Fox reads \"ten legs\" and comes home with two chairs and a hen."];

    const string Hen = "🐔", Greta = "🐐", Duck = "🦆", Seller = "👨🏻‍🌾",
        Change = "change", Total = "total", Guest = "guest", Spaghetti = "🍝", Cereal = "cornflakes",
        Sugar = "sugar-bowl", HotDog = "🌭", CornDog = "corn-dog", Eggs = "ten eggs", ListOf = "shopping list";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Change, () =>
        [
            Till("$1", -90, 130, 350),
            Pic("🫴🏻", 130, -180, 300),
            Coin(25, 60, -40, 110),
            Coin(10, 170, -70, 100),
            Coin(5, 120, 40, 100),
        ]);
        Sprite.Paint(Total, () =>
        [
            Flat("paper", 0, 0, 400, 590, "#FFFDF5", 20),
            Flat("edge", 0, -290, 400, 12, "#D9CBB0", 4),
            Text("2", 80, 0, 210, 340, weight: 800),
            Text("5", 80, 0, 110, 340, weight: 800),
            Text("3", 80, 0, 10, 340, weight: 800),
            Flat("line", 0, -60, 300, 10, Color.Ink, 4),
            Pill("ring", 0, -170, 330, 190, Color.Red),
            Pill("inside", 0, -170, 296, 156, "#FFFDF5"),
            Text("$10", 120, 0, -170, 290, weight: 800),
        ]);
        Sprite.Paint(Guest, () =>
        [
            Flat("frame", 0, 0, 420, 600, "#8A5A3C", 20),
            Flat("outside", 0, -10, 350, 560, "#BFE3FF", 10),
            Friend("panda", 0, Pose.Hold, 1.02f, -290, "🎁"),
        ]);
        Sprite.Paint(Eggs, () => [.. InRows(10, 4, 145, 170, 0, 0).Select(at => Pic("🥚", at.X, at.Y, 170))]);
        Sprite.Paint(ListOf, () =>
        [
            Flat("paper", 0, 0, 440, 590, "#FFFDF5", 20),
            Text("sugar", 76, 0, 190, 400, weight: 800),
            Text("soup", 76, 0, 80, 400, weight: 800),
            Text("jam", 76, 0, -30, 400, weight: 800),
            Text("10 eggs", 84, 0, -170, 400, color: Color.Red, weight: 800),
        ]);
    }

    static Node[] Cart(float x, string who = "pip") =>
    [
        Friend(who, x - 300, Pose.Push, 1.15f).AtIt().FacingRight(),
        Group("trolley", x, -170, 0, 0, Pic("🎈", 60, 250, 210), Pic("🛒", 0, 0, 370)),
    ];

    static Node Aisle(Sprite goods, params IEnumerable<IPiece?> with) => Panned.Stage(new Backdrop(Place.Shop),
    [
        Flat("wall", 420, 90, 840, 560, "#C98E5C", 24),
        .. Enumerable.Range(0, 2).Select(row => Flat("board", 420, 215 - row * 250, 780, 220, "#E8BE8E", 12)),
        .. InRows(6, 3, 250, 250, 420, 92).Select(at => Pic(goods, at.X, at.Y, 210)),
        .. with,
    ]);

    public Node V1() => Panned.Of(new C10_L24_V1(),
        [Aisle("🎈"), Aisle(Spaghetti), Aisle(Sugar), Aisle(Cereal), Aisle(HotDog), Aisle("🥚"), Aisle("🎁")],
        new(0, [("pip happy", "Our camp is nearly over, so we're going to have a party!")], Friend("pip", -480, Pose.Jump, 1.35f)),
        new(1, [("pip", "We're going to need spaghetti. Long, longer, longest!")], Cart(-330)),
        new(2, [("pip", "Here's the sugar. One bag is enough, Bear!")], [.. Cart(-420), Friend("bear", 200, Pose.Carry, 1.1f, holds: "sack")]),
        new(3, [("pip", "The cereal is for the guests who stay until breakfast.")], [.. Cart(-330), Friend("panda", 620, Pose.Sleep, .9f)]),
        new(4, [("pip", "Hot dogs for Fox and corn dogs for Zarir.")],
        [
            .. Cart(-480),
            Friend("fox", 160, Pose.Hold, 1, holds: HotDog),
            Friend("zarir", 640, Pose.Hold, 1, holds: CornDog),
        ]),
        new(5, [("pip happy", "And we're going to need eggs. Ten for the cake!")], Cart(-330)),
        new(6,
            [("pip", "Fox, can you buy the last thing? I'll write it down.")],
            Friend("pip", -560, Pose.Write, 1.15f),
            Friend("fox", 60, Pose.Listen, 1.15f)));

    static Node Street(params IEnumerable<IPiece?> with) => Page(Place.Street, with);

    /// <summary>The hen with her two legs, which Fox has to count.</summary>
    static Node[] OnTwoLegs(float x, float size) =>
    [
        .. new[] { -60, 60 }.SelectMany(side => new[]
        {
            Flat("leg", x + side * size, Ground + 80 * size, 24 * size, 160 * size, "#F59A2E", 10),
            Flat("foot", x + (side - 18) * size, Ground + 10 * size, 100 * size, 26 * size, "#F59A2E", 12),
        }),
        Friend(Hen, x, Pose.Stand, size, Ground + 120 * size),
    ];

    public Node V2() => By(new C10_L24_V2(), () => Story(
        ([("fox proud", "Of course! I can read, and I can count.")],
            Street(
                Pic(ListOf, 330, 30, 680),
                Friend("snail", 240, size: .9f, y: -240).Moves(480, -240, .2f, 3),
                Friend("fox", -420, Pose.Point, 1.3f))),
        ([("fox surprised", "We need … ten legs. Ten legs?")],
            Street(
                Panel("list", 360, 120, 760, 330, "#FFFDF5", Text("10 legs", 170, 0, 0, 700, color: Color.Red, weight: 800)),
                Friend("fox", -400, Pose.Read, 1.3f))),
        ([("fox worried", "What a strange party! Where can I buy legs?")],
            Street(Friend("fox", -300, Pose.Head, 1.3f), Pic("🦵🏻", 200, 160, 260), Pic("🍗", 480, 40, 260), Pic("🦵🏻", 700, 220, 220))),
        ([("fox happy", "A chair has four! Hello, I'd like two chairs, please.")],
            Page(Place.Shop,
                Friend("fox", -520, Pose.Point, 1.25f),
                Pic("🪑", 0, -130, 440),
                Pic("🪑", 330, -130, 440),
                Friend(Seller, 740, Pose.Wave, 1.05f))),
        ([(Seller, "That's nine dollars."), ("fox", "Here's ten dollars. How much change will I get?")],
            Page(Place.Shop,
                Friend("fox", -480, Pose.Hold, 1.25f, holds: "note 10"),
                PriceTag("$9", 40, 160, 200),
                Till("$9", 60, -180, 330),
                Friend(Seller, 560, Pose.Point, 1.15f))),
        ([(Seller, "One dollar, sir."), ("fox", "Four and four is eight. I need two more!")],
            Page(Place.Shop,
                Friend(Seller, 660, Pose.Wave, 1.1f),
                Friend("fox", -160, Pose.Carry, 1.25f, holds: "🪑"),
                Pic("🪑", -480, -160, 380),
                Coin(100, 330, 40, 190))),
        ([($"{Hen} friendly", "Are you looking for something?")],
            Street([.. OnTwoLegs(300, 1.1f), Friend("fox", -420, Pose.Carry, 1.2f, holds: "🪑")])),
        ([("fox", "Madam, how many legs have you got?"), (Hen, "Two. Why?")],
            Street([.. OnTwoLegs(330, 1.1f), Friend("fox", -260, Pose.Kneel, 1.3f)])),
        ([("fox proud", "I've got them all! Eight of wood, and two that can talk.")],
            Page(Place.Kitchen,
            [
                Friend("fox", -560, Pose.OpenADoor, 1.15f),
                Pic("🪑", 0, -170, 360),
                Pic("🪑", 260, -170, 360),
                .. OnTwoLegs(660, .95f),
            ])),
        ([("pip laughs", "Fox! It says eggs, not legs!")],
            Page(Place.Kitchen, Friend("pip", -380, Pose.Laugh, 1.35f), Pic(ListOf, 160, 40, 560), Friend("fox", 700, Pose.Shoulders, 1.15f))),
        ([($"{Hen} proud", "Eggs? Why didn't you say so?")],
            Page(Place.Kitchen,
            [
                Pic("🪑", -60, -190, 400),
                Pic("🪑", 320, -190, 400),
                .. OnTwoLegs(-560, 1.05f),
                .. Enumerable.Range(0, 10).Select(i => Pic("🥚", (i < 5 ? -140 : 240) + i % 5 * 42, -90 + i % 2 * 26, 92).Comes(.3f + i * .25f)),
            ])),
        ([("bear yummy", "That's the best mistake of the year!")],
            Page(Place.Kitchen,
                Friend("bear", -460, Pose.Eat, 1.25f, holds: "🍰"),
                Flat("table", 240, -290, 900, 150, "#D9A06B", 24),
                Pic("🎂", 160, -70, 400),
                Friend(Hen, 620, Pose.Stand, .9f, -230)))));

    public Node V3()
    {
        static Node Talk(bool isDad, Pose dad, Pose pip, params IReadOnlyList<Sprite> flashes) => Page(Place.Kitchen,
            Friend("dad", -620, dad, 1.1f),
            Friend("pip", 640, pip, 1.2f),
            flashes.Count == 0 ? Pic(isDad ? "📝" : "🎈", 20, 60, 420)
                : Group("flashes", 0, 0, 0, 0,
                    flashes.Select((f, i) => Later(Group("flash", 20, 60, 0, 0, Pill("light", 0, 0, 560, 560, "#FFF1A8"), Big(f, 0, 0, 430))))));
        return By(new C10_L24_V3(), () => Story(
            ([("dad", "How many guests are coming?")], Talk(true, Pose.Write, Pose.Stand)),
            ([("pip happy", "Twelve! And one of them eats for three.")], Talk(false, Pose.Listen, Pose.Cheer)),
            ([("dad", "First the hot dogs, then the corn dogs. Are they real dogs?")], Talk(true, Pose.Write, Pose.Mouth, HotDog, CornDog)),
            ([("pip laughs", "No! It's a sausage in a bread bed.")], Talk(false, Pose.Think, Pose.Laugh, HotDog)),
            ([("dad", "And how much sugar are we going to need?")], Talk(true, Pose.Write, Pose.Think)),
            ([("pip", "Two cups. Bear needs one more for his tea.")], Talk(false, Pose.Listen, Pose.Point, Sugar)),
            ([("dad surprised", "Crunch, crunch! Who's eating our cereal?")], Talk(true, Pose.Listen, Pose.Ears)),
            ([("pip surprised", "The box is empty! And it's looking at us.")], Talk(false, Pose.Head, Pose.Point, "📦")),
            ([("dad laughs", "Our first guest is here, and it's Snail!")],
                Page(Place.Kitchen,
                    Friend("dad", -560, Pose.Laugh, 1.15f),
                    Friend("snail", 100, size: 2, y: -260),
                    Pic("open-box", 100, -230, 460),
                    Friend("pip", 660, Pose.Cheer, 1.2f)))));
    }

    static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night), with);

    // What somebody dreams of, in a cloud.
    static Node Dream(float x, float y, params IEnumerable<IPiece?> of) => Group("dream", x, y, 0, 0,
    [
        Pill("small", -330, -230, 60, 60, "#FFFFFFD8"),
        Pill("middle", -260, -170, 100, 90, "#FFFFFFD8"),
        Pill("cloud", 0, 0, 820, 400, "#FFFFFFD8"),
        .. of,
    ]);

    public Node V4() => By(new C10_L24_V4(), () => Story(
        ([("fox asleep", "I'm dreaming of hot dogs.")],
            Evening(
                Friend("fox", -480, Pose.Sleep, 1.2f),
                Dream(300, 200, SideBySide(4, 190).Select(x => Pic(HotDog, x - 30, 0, 180).Moves(x + 60, 0, .2f, 4))))),
        ([("panda tired", "And I'm dreaming of dreaming.")],
            Evening(Friend("panda", -480, Pose.Sleep, 1.15f), Dream(300, 200, Pic(Doing("panda", Pose.Sleep), 0, 0, 330)))),
        ([("zarir shy", "A corn dog is a tree with a sausage in it.")],
            Evening(Friend("zarir", -380, Pose.Plant, 1.3f), Pic("🪴", 260, -170, 430), Pic(CornDog, 260, 120, 330).Comes(1.4f))),
        ([("bear worried", "What if there isn't enough?"), ("bear happy", "Oh, good. The fridge is full!")],
            Evening(
                Friend("bear", -420, Pose.Eyes, 1.25f),
                Fridge(330, -400, "🍝", "🌭", "🥛", "🧀", "🎂", "🥚"),
                Panel("inside", 330, -20, 420, 620, "#F3FAFF",
                    InRows(6, 2, 180, 180, 0, 0).Zip(new Sprite[] { Spaghetti, HotDog, "🥛", "🧀", "🎂", "🥚" },
                        (at, food) => Pic(food, at.X, at.Y, 160))).Comes(2.2f))),
        ([("owl", "Shh! Tomorrow is a long day.")],
            Evening(Friend("owl", 0, Pose.Mouth, 1.45f), Friend("rabbit", -600, Pose.Sleep, 1), Friend("jun", 620, Pose.Sleep, 1))),
        ([("mouse worried", "I can't decide on a present! A cheese? Or a bigger cheese?")],
            Evening(Friend("mouse", -300, Pose.Think, 2), Pic("🧀", 230, -210, 230), Pic("🧀", 620, -110, 470).Comes(2.6f))),
        ([("pip asleep", "… happy … party …")],
            Evening(
                Clock(12, 0, 0, 230, 360),
                Friend("pip", -620, Pose.Sleep, 1),
                Friend("mei", -110, Pose.Sleep, 1),
                Friend("fox", 390, Pose.Sleep, .9f),
                Friend(Hen, 780, Pose.Stand, .62f)))));

    public Node V5()
    {
        static Node Stall(params IEnumerable<IPiece?> with) => Page(Place.Market, with);
        return By(new C10_L24_V5(), () => Story(
            ([("mum", "Peas, please! Oh, and look at those eggs!")],
                Stall(
                    Friend("mum", -560, Pose.Point, 1.15f),
                    Pic("🫛", 60, 0, 380),
                    PriceTag("$2", 60, -240, 130),
                    Pic(Eggs, 560, 0, 400).Comes(1.4f),
                    PriceTag("$3", 560, -260, 130).Comes(1.8f))),
            ([("mum", "Two and three is five. The honey is too dear.")],
                Stall(
                    Friend("mum", -560, Pose.Think, 1.15f),
                    Blackboard("2 + 3 = 5", 260, 270, 640, 260),
                    Pic("🍯", 260, -90, 420),
                    PriceTag("$4", 590, -160, 150))),
            ([("bear sad", "Honey is never too dear!")], Stall(Friend("bear", -260, Pose.Hug, 1.35f), Pic("🍯", 330, -80, 520))),
            ([(Duck, "Here's your change, sir. It's a little wet.")],
                Stall(
                    Pic(Duck, 420, -120, 520),
                    Coin(25, 60, -160, 140),
                    Coin(10, 180, -270, 120),
                    Pic("💧", 100, 0, 90).Moves(100, -300, .4f, .8f),
                    Friend("bear", -440, Pose.Hold, 1.2f, holds: "☂️"))),
            ([("mei", "The cereal is thirsty. What does it need?")], Stall(Friend("mei", -420, Pose.Think, 1.3f), Pic(Cereal, 330, -60, 560))),
            ([("mei happy", "Milk! And bananas for the monkey upstairs.")],
                Stall(
                    Friend("mei", -560, Pose.Point, 1.25f),
                    Pic("🥛", 40, 0, 380),
                    PriceTag("$2", 40, -240, 130),
                    Pic("🍌", 480, 0, 380).Comes(1.2f),
                    PriceTag("$3", 480, -240, 130).Comes(1.5f),
                    Pic("🐒", 800, 260, 240))),
            ([("mum tired", "Five, two and three: the total is ten. And the bag says ouch!")],
                Stall(
                    Friend("mum", -560, Pose.Carry, 1.15f, holds: "🛍️"),
                    PriceTag("$5", 40, 260, 170).Comes(.5f),
                    PriceTag("$2", 340, 260, 170).Comes(1.1f),
                    PriceTag("$3", 640, 260, 170).Comes(1.7f),
                    Pic(Total, 340, -110, 440).Comes(2.4f)))));
    }

    public Node V6()
    {
        var part = new C10_L24_V6 { isTutorial = true };
        static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);
        Node Shelves(params IReadOnlyList<Sprite> goods) => Group("shelves", 320, 90, 0, 0,
        [
            Flat("wall", 0, 0, 1000, 560, "#C98E5C", 24),
            .. Enumerable.Range(0, 2).Select(row => Flat("board", 0, 125 - row * 250, 940, 220, "#E8BE8E", 12)),
            .. goods.Zip(InRows(8, 4, 225, 250, 0, 0), (thing, at) => Pic(thing, at.X, at.Y, 190)),
        ]);
        Sprite[] all = ["🧀", "jam", Spaghetti, "soup", Sugar, "🍌", Cereal, "🥛"];
        (string Line, Node Page)[] told =
        [
            ("I'm Greta, and this is my shelf.", Kitchen(Shelves(all), Pic(Greta, -600, -110, 560))),
            ("Cheese and jam are mine. I'm a goat.", Kitchen(Pic("🧀", 60, 20, 480), Pic("jam", 560, 20, 440), Pic(Greta, -560, -90, 640))),
            ("The rest is for your party.", Kitchen(Shelves([.. all.Skip(2)]), Pic(Greta, -600, -110, 560), Pic("🎈", -300, 300, 200))),
            ("Here's the list!", Kitchen(Pic(ListOf, 300, 20, 780), Pic(Greta, -480, -90, 640))),
            ("I only ate one corner of it.",
                Kitchen(Pic(ListOf, 300, 20, 780), Pill("bite", 490, 360, 220, 200, "#FFF1C9"), Pic(Greta, -480, -90, 640))),
            ("Can you still read it? There's \"sugar\", and there's \"soup\".", Kitchen(Pic(ListOf, 0, 20, 900))),
        ];
        Tell(part, [.. told.Select(t => t.Line)]);
        var scene = YesNoScenes.Of(part, Place.Kitchen,
            [Group("Main", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page)))],
            ("Sugar and milk are both white.",
                true, "Right. Like my beard!", "Look again, with your glasses on.",
                Kitchen(Pic(Sugar, -420, 0, 660), Pic("🥛", 420, 0, 660))),
            ("Jam is longer than spaghetti.",
                false, "Then I'd need a very long jar!", "Right. This one reaches up to my ears.",
                Kitchen(Pic("jam", -420, 0, 600), Pic(Spaghetti, 420, 0, 700))),
            ("We eat cereal with cheese on top.",
                false, "You eat like a goat!", "Right. It likes milk.",
                Kitchen(Pic(Cereal, -60, -80, 760), Pic("🧀", -60, 300, 330))),
            ("An egg and a bowl of cereal make a good breakfast.",
                true, "Right. Good morning!", "Ask the guests who stayed all night.",
                Kitchen(Pic("boiled-egg", -420, 0, 620), Pic(Cereal, 420, 0, 680))),
            ("You eat soup with your fingers, and a banana with a spoon.",
                false, "Your sleeves are dripping!", "Right, it's the other way round.",
                Kitchen(Pic("soup", -420, -20, 700), Pic("🍌", 420, 0, 620), Pic("🥄", 720, 160, 330))));
        (string Line, string Answer, string Right, string Wrong, Sprite Picture)[] typed =
        [
            ("It's white, and it makes your tea sweet.", "sugar", "Sweet!", "It begins with an s.", "🍵"),
            ("It's red and sweet, and it lives in a jar.", "jam", "Mine!", "Three letters, and it sticks.", "jam"),
            ("The hen can tell you. What's this round thing?", "egg", "Plop!", "It isn't a leg, Fox!", "🥚"),
            ("It's hot, and you need a spoon.", "soup", "Slurp!", "It rhymes with \"hoop\".", "soup"),
        ];
        part.submits = [.. typed.Select(t => Ask(t.Line, t.Answer, t.Wrong).Reply(t.Right))];
        var line = TypingLine(out var field, 65, -215, 860, 12);
        part.input = field;
        field.Submitted.Add(part.SubmitButtonClick);
        scene.Add(Later("commit", Group("", 0, 0, World.Width, World.Height,
            Pic(Greta, -730, -120, 430),
            Pic(ListOf, 205, 150, 520),
            line,
            TextButton("commitBtn", "OK", 655, -215, 240, 150, Color.Green, part.SubmitButtonClick).With(WrongSign(150)))));
        return scene;
    }

    public Node V7()
    {
        (string Food, Sprite Picture, string Thanks)[] dishes =
        [
            ("chicken", "🍗", "Careful, it nearly ran away!"),
            ("hotdog", HotDog, "It doesn't bite. You do!"),
            ("pizza", "whole-pizza", "Eat it before it gets cold!"),
            ("hamburger", "🍔", "Open wide! Wider!"),
            ("corndog", CornDog, "Don't eat the stick, like Bear."),
            ("spaghetti", PictureOf("spaghetti"), "One end for you, and one for a friend."),
        ];
        string[] told =
        [
            "Welcome to my stall! Let me show you how it works.",
            "First you tap your food. A pizza, for example.",
            "That's four dollars, please!",
            "Then you drag the money over here.",
            "One dollar …", "… two …", "… three …", "… and four!", "One hot pizza, and thank you!",
            "What would you like?", "Put the money here, and then press \"Pay\"!",
        ];
        var part = new C10_L24_V7_CardDrag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. told.Concat(dishes.Select(d => d.Thanks)).Select(l => Ask(l, "012,desk"))],
            dragItems = [.. Enumerable.Range(0, 3).Select(i => new Card { _identifier = $"{i}" })],
            dragItemList = [Note(1, width: 250), Note(5, width: 250), Note(10, width: 250)],
            cards = [.. dishes.Select(d => new Card { _identifier = d.Food, _sprite = d.Picture })],
            cursorObj = Later(Finger()),
        };
        // The pizza is where no other food lies under the pointer.
        Vector2[] places = [.. InRows(6, 3, 290, 262, -55, 190)];
        (places[2], places[5]) = (places[5], places[2]);
        part.cardTransList = [.. dishes.Zip(places, (d, at) =>
            CardNode(d.Food, 262, 236, at.X, at.Y).With(PriceTag($"${C10_L24_V7_CardDrag.Menu.First(m => m.Food == d.Food).Price}", 60, 86, 66)))];
        var desk = Group("desk", 640, 130, 420, 270, new Shape { Color = "#F6DDBE", Radius = 50, Border = 16, BorderColor = "#C98A5A" });
        PlacesFor(part, desk);
        part.firstObj = part.cardTransList[2];
        part.thirdObj = part.dragItemList[0];
        (part.secondObj, part.fourthObj) = (Group("beside", 640, 130, 0, 0), Group("on the desk", 640, 130, 0, 0));
        var (pay, back) = (
            TextButton("pay", "Pay", 740, -110, 240, 120, Color.Green).With(WrongSign(110)),
            TextButton("clear", "Back", 740, -250, 240, 120, Color.Red));
        (part.payButton, part.clearButton) = (pay.Get<Button>(), back.Get<Button>());
        string[] eaters = ["rabbit", "fox", "pip", "jun", "bear", "panda"];
        // Whoever eats takes their place for a while.
        var stall = Group("stall", 0, 0, 0, 0,
        [
            .. part.cardTransList,
            .. part.dragItemList.Zip(SideBySide(3, 290), (note, x) => Home(note, x - 55, -215)),
        ]);
        return On(Place.Market, Scene(part,
        [
            Friend("zarir", -740, Pose.Point, 1.05f),
            stall,
            desk,
            part.secondObj,
            part.fourthObj,
            Group("cashDesk", 0, 0, 0, 0,
            [
                Panel("costAmount", 640, 335, 300, 110,
                    Color.Ink,
                    Named("dollars", Text("$", 70, -90, 0, 80, color: "#8CF0B8", weight: 800)),
                    Text("0", 76, 30, 0, 180, color: "#8CF0B8", weight: 800)),
                Later("btn", AsOne(pay, back)),
                .. dishes.Zip(eaters, (d, who) => Later(d.Food + "1", Panel("", -55, 60, 900, 640, "#FFF6E0", new Springy(), new Instead { of = stall },
                    Friend(who, -190, Pose.Eat, 1.05f, -290, d.Picture),
                    Pic(d.Picture, 230, -60, 360)))),
            ]),
            part.cursorObj,
        ]));
    }

    public Node V8()
    {
        (string Line,
            string Ask, int Total, string Reply,
            (Sprite Thing, int Price)[] Bought,
            string Who, string Pays, int Note, string AskChange, int Change, string ChangeReply)[] bills =
        [
            ("Cereal is five dollars, and sugar is two.", "What's the total?", 7, "The total is seven dollars. Ping!", [(Cereal, 5), (Sugar, 2)],
                "mei", "Here's ten dollars.", 10, "How much change will I get this time?", 3, "Three for your money box."),
            ("A hot dog is three dollars, and a corn dog is one.", "How much must Fox pay?", 4,
                "Four, and he's eaten both already.", [(HotDog, 3), (CornDog, 1)],
                "fox", "He gives the seller a ten-dollar note.", 10, "What does he get back?", 6, "Six! That's two more hot dogs."),
            ("Twelve guests, twelve balloons, one dollar each!", "What will it cost?", 12, "Twelve! Hold on to the shop!", [("🎈", 12)],
                "jun", "Here's twenty dollars.", 20, "How much change will there be?", 8, "Eight dollars, and both feet on the ground."),
            ("Candles for nine dollars and lemonade for six!", "Add them up!", 15, "Fifteen. Grandpa is very old.", [("🕯️", 9), ("lemonade", 6)],
                "grandma", "Grandma pays with a twenty.", 20, "How many dollars come back?", 5, "Five, and she buys one more candle."),
        ];
        var answers = bills.SelectMany(b => new[] { (b.Total, b.Reply), (Total: b.Change, Reply: b.ChangeReply) }).OrderBy(a => a.Total).ToArray();
        var part = new C10_L24_V8
        {
            problems = [.. bills.SelectMany((b, i) => new[]
            {
                Ask(b.Line, $"{b.Total}").Reply(b.Ask),
                (i is 0 or 2 ? b.Who.Asks(b.Pays, $"{b.Change}") : Ask(b.Pays, $"{b.Change}")).Reply(b.AskChange, i is 0 or 2 ? b.Who : null),
            })],
            cards = [.. answers.Select(a => new Card { _identifier = $"{a.Total}", _rightdescription = a.Reply, _rightaudio = Spoken(a.Reply) })],
            cardTransList = [.. answers.Zip(SideBySide(8, 178), (a, x) => WordCard($"{a.Total}", 160, 130, 215 + x, -235))],
        };
        static Node Amounts(string name, IEnumerable<int> amounts) => Group(name,
            0, 0, 0, 0,
            amounts.Select(a => Later(Panel("amount", 215, -95, 360, 120, Color.Ink, Text($"${a}", 86, 0, 0, 330, color: "#8CF0B8", weight: 800)))));
        var scene = On(Place.Shop, Scene(part,
        [
            Pic(Duck, -730, -150, 440),
            Group("0", 0, 0, 0, 0, bills.Select(b => Later(Group("goods", 215, 190, 0, 0, b.Bought.Zip(SideBySide(b.Bought.Length, 560), (thing, x) =>
                Panel("thing", x, 0, 500, 400, Color.White,
                Pic(thing.Thing, -60, 10, 330), PriceTag(b.Bought.Length == 1 ? "12 × $1" : $"${thing.Price}", 110, -130, 100))))))),
            Group("1", 0, 0, 0, 0, bills.Select(b => Later(Group("change", 215, 190, 0, 0, Panel("payment", 0, 0, 1060, 400, Color.White,
                Friend(b.Who, -400, Pose.Point, .72f, -180).FacingRight(),
                Note(b.Note, -60, 20, 330),
                Pic("shape arrow #57C568", 180, 20, 110),
                Till($"${b.Total}", 380, 0, 290)))))),
            Amounts("input", bills.Select(b => b.Total)),
            Amounts("input1", bills.Select(b => b.Change)),
            .. part.cardTransList,
        ]));
        // What the money was for.
        (int Answer, string Seen, int Bill, Node Then)[] then =
        [
            (7, "0", 0, Pic("🔔", 0, 40, 230).Wobbles(20, .1f)),
            (3, "1", 0, Pic("piggy-bank", -60, 0, 330).Bobs(0, 60, .2f)),
            (4, "0", 1, Friend("fox", 0, Pose.Eat, .9f, -215, holds: HotDog)),
            (6, "1", 1, AsOne(Pic(HotDog, -160, 0, 290), Pic(HotDog, 90, 0, 290).Comes(.4f))),
            (12, "0", 2, AsOne(SideBySide(6, 190).Select((x, n) => Pic("🎈", x, -100, 200).Moves(x, 90 + n % 2 * 60, n * .1f, 1)))),
            (8, "1", 2, AsOne(Pic("👟", -140, -60, 170).Bobs(0, 60, .1f), Pic("👟", 30, -60, 170).Bobs(0, 60, .4f))),
            (15, "0", 3, Friend("grandpa", 0, Pose.Cheer, .76f, -210)),
            (5, "1", 3, Pic("🕯️", -60, 0, 330)),
        ];
        foreach (var (answer, seen, bill, found) in then)
        {
            var bought = scene[seen][bill];
            part.Changes($"{answer}", new()
            {
                Waits = bought.Child("payment")?.Child($"${bills[bill].Note}"),
                Does = bought.Add(Later(AsOne(found))),
                Stays = false,
            });
        }
        return scene;
    }

    public Node V9()
    {
        (string Line, string Ask, string Answer, Sprite Picture, string Reply)[] asked =
        [
            ("He rings the bell and brings a present.", "Who's that?", "guest", Guest, "Come in, come in!"),
            ("I gave too much money.", "What does the till give me back?", "change", Change, "Jingle!"),
            ("It's long, and one end is still on Bear's plate.", "What's he eating?", "spaghetti", Spaghetti, "Sluuurp! Spaghetti never ends."),
            ("It's golden, and it has a sausage inside.", "It comes on a stick!", "corn dog", CornDog, "And Bear eats the stick, too."),
            ("It says crunch, and then it's soft.", "What's in the bowl with milk?", "cereal", Cereal, "Good morning, Snail!"),
        ];
        static Node Party(params IEnumerable<IPiece?> with) => Page(Place.Party, with);
        (string Sentence, string First, string Second, Node Page)[] sentences =
        [
            ("Pip wrote ten [eggs], but Fox read ten [legs].", "eggs", "legs", Party(Pic(ListOf, 360, 0, 900), Friend("fox", -420, Pose.Read, 1.4f))),
            ("He gave ten for nine. His [change] is one [dollar].", "change", "dollar",
                Party(Till("$9", 380, 0, 700), Friend("fox", -440, Pose.Hold, 1.4f, holds: "note 10"))),
            ("Twelve [guests] are bringing twelve [presents].", "guests", "presents",
                Party(new[] { "panda", "owl", "rabbit", "jun" }.Select((who, i) => Friend(who, -660 + i * 440, Pose.Hold, 1.15f, holds: "🎁")))),
            ("Bear puts [sugar] into his [tea].", "sugar", "tea",
                Party(Friend("bear", -360, Pose.Hold, 1.4f, holds: "🍵"), Pic(Sugar, 440, -60, 620))),
            ("We eat [hot dogs] with yellow [mustard].", "hot dogs", "mustard", Party(Pic(HotDog, 0, 0, 900))),
        ];
        var part = new C10_L24_V9
        {
            problems =
            [
                .. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Ask)),
                .. sentences.Select(s => new Question { _answer = $"{s.First},{s.Second}" }),
            ],
        };
        var pictures = asked.OrderBy(a => a.Answer, StringComparer.Ordinal).ToArray();
        Node[] select = [.. pictures.Zip(SideBySide(5, 286), (a, x) => CardNode(a.Answer, 274, 350, 215 + x, 50))];
        var (first, second) = (
            sentences.OrderBy(s => s.First, StringComparer.Ordinal).ToArray(),
            sentences.OrderBy(s => s.Second, StringComparer.Ordinal).ToArray());
        Node[] Words(IEnumerable<string> words, float y) => [.. words.Zip(SideBySide(5, 286), (word, x) => WordCard(word, 268, 98, 215 + x, y))];
        Node[] select1 = [.. Words(first.Select(s => s.First), -185), .. Words(second.Select(s => s.Second), -295)];
        part.cardTransList = [.. select, .. select1];
        part.cards =
        [
            .. pictures.Select(a => new Card
            {
                _identifier = a.Answer,
                _sprite = a.Picture,
                _rightdescription = a.Reply,
                _rightaudio = Spoken(a.Reply),
            }),
            .. first.Select(s => new Card { _identifier = s.First, _description = s.First }),
            .. second.Select(s => new Card
            {
                _identifier = s.Second + "1",
                _description = s.Second,
                _rightaudio = Spoken(SentenceScenes.Whole(s.Sentence)),
            }),
        ];
        var lines = sentences.Select(s =>
        {
            var sentence = Gapped(s.Sentence, 56, 250, 640).At(580, 160);
            foreach (var gap in sentence.Children.Where(c => c.Name == "gap")) gap.Add(Text("", 52, 0, 0,
                244,
                color: Color.Green.Darker(.3f),
                weight: 800));
            return Later(Group("sentence", 0, 0, 0, 0,
                Panel("paper", 215, 160, 1450, 460, "#FFFDF5"),
                Panel("picture", -140, 160, 684, 394, Color.White, Photo(s.Page, 0, 0, 660)),
                sentence));
        });
        var scene = On(Place.Party, Scene(part,
            Host(),
            Group("select", 0, 0, 0, 0, select),
            Later("select1", AsOne(select1)),
            Group("txt", 0, 0, 0, 0, lines)));
        return WithCounter(scene.WhenFound(
            ("guest", Pic("🎈", 70, 90, 110).Bobs(0, 40, .1f)),
            ("change", AsOne(Coin(10, -70, 70, 70).Bobs(0, 60, .1f), Coin(25, 60, 80, 80).Bobs(0, 70, .3f))),
            ("spaghetti", Friend("bear", 0, Pose.Eat, .4f, -130, holds: Spaghetti)),
            ("corn dog", Friend("bear", 0, Pose.Eat, .4f, -130, holds: CornDog)),
            ("cereal", Pic("🐌", 20, 40, 120).Bobs(0, 30, .1f))), part, Grows.Cake);
    }
}
