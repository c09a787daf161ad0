using static Kestova.Camps.Drinks;
using static Kestova.Camps.Houses;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Zarir opens a café and sneezes with six glasses in his hands. Everybody gets wet, and everybody wants it again.</summary>
public sealed class C6_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Zarir's café", "☕");

    public override Place[] Places => [Place.Street, Place.Restaurant, Place.Party, Place.Kitchen, Place.Restaurant, Place.Street, Place.Market, Place.Park];

    public override string[] Hosts => ["zarir", "grandma", "zarir", "pip", "grandpa", "zarir", "rabbit", "fox"];

    public override Word[] Words =>
    [
        new("cafe", "cafe"),
        new("menu", Menu),
        new("coffee", Coffee),
        new("lemonade", Soda),
    ];

    public override Phrase[] Phrases => ["Can I have a tea, please?", ("Here you are.", "coffee")];

    public override Phrase[] Tale => ["Zarir opens a café and carries six glasses at once.", "Soon all the customers are wet, and everybody laughs."];

    const string Fly = "🪰", Kitten = "🐱", Monkey = "🐵", Elephant = "🐘";
    const string Orange = "#FF9A3D", Red = "#F0485C", Green = "#B7D84B", Brown = "#8A5233", White = "#FFFFFF", Blue = "#8FD3FF";

    static Node Cafe(float x = -560, float size = 760) => House("cafe", x, size);

    // In both hands, on his head and on his nose.
    static Node[] SixGlasses(float x) =>
    [
        Friend("zarir", x, Pose.Cheer, 1.15f).Feels(Feeling.Proud),
        .. new[]
        {
            (-245f, 190f, Orange), (-140, 250, Red), (140, 250, Green), (245, 190, Blue), (0, 345, Brown), (0, 70, Orange),
        }.Select((g, i) => Pic(Glass(g.Item3), x + g.Item1, g.Item2, i == 5 ? 120 : 140)),
    ];

    static Node Wet(string who, float x, float size = 1, Feeling feels = Feeling.Surprised) =>
        Group("wet", 0, 0, 0, 0,
            Friend(who, x, Pose.Stand, size, wears: "💦").Feels(feels), Pic("💧", x - 120, 40, 60).Moves(x - 130, -300, .4f, 1.4f),
            Pic("💧", x + 120, 90, 60).Moves(x + 140, -300, .9f, 1.4f));

    public Node V1() => Story(
        ([("zarir", "My café is open! Come in, come in!")],
            Page(Place.Street, [Cafe(), .. InTheShade(620), Friend("zarir", 80, Pose.Sweep)])),
        ([("zarir", "Hot sun, cold drinks, and no customers.")],
            Page(Place.Street,
            [
                Pic("☀️", -690, 290, 260),
                .. InTheShade(-420),
                .. InTheShade(520),
                Pic(Glass(Orange), 470, -85, 130),
                Friend("zarir", 40, Pose.Think, 1.1f).Feels(Feeling.Bored),
                Big(Fly, -420, 230, 130).Moves(-500, -90, .4f, 1.6f),
            ])),
        ([("grandma", "Can I have a tea, please?"), ("zarir", "Of course! Here is the menu.")],
            Page(Place.Street,
            [
                Cafe(-620, 640),
                .. InTheShade(60),
                .. Seated("grandma", 460),
                Friend("zarir", -330, Pose.Hold, holds: Menu).Does(Pose.Bow, 2.4f),
                Pic(Menu, 60, -60, 190).Comes(3.4f),
            ])),
        ([("bear", "It's so hot! Can I have a lemonade?")],
            Page(Place.Street,
            [
                Pic("☀️", -660, 290, 280),
                .. InTheShade(0, 420),
                .. Seated("fox", -700),
                .. Seated("bear", -400, Pose.Hold, "🪭"),
                .. Seated("pip", 370),
                .. Seated("grandma", 660, Pose.Drink, Tea),
            ])),
        ([("zarir", "Here you are. Two is easy!")],
            Page(Place.Street,
            [
                Friend("bear", -660, Pose.Clap),
                Friend("fox", -380, Pose.Clap, .95f),
                Friend("zarir", 40, Pose.Cheer, 1.1f).Feels(Feeling.Proud),
                Pic(Glass(Brown), -110, 170, 150),
                Pic(Glass(Orange), 190, 170, 150),
                Friend("pip", 430, Pose.Clap),
                Friend("grandma", 690, Pose.Clap),
            ])),
        ([("zarir", "Now look! Six glasses, one nose!")],
            Page(Place.Street,
            [
                Friend("fox", -650, Pose.Clap).Feels(Feeling.Surprised),
                .. SixGlasses(0),
                Friend("pip", 470, Pose.Stand).Feels(Feeling.Surprised),
                Friend("grandma", 720, Pose.Clap),
            ])),
        ([("pip", "Careful, there's a fly!")],
            Page(Place.Street,
            [
                .. SixGlasses(-120),
                Friend("pip", 560, Pose.Point, 1.15f).Feels(Feeling.Worried),
                Big(Fly, 700, 380, 130).Moves(330, 330, .3f, .8f).Moves(-10, 0, 1.2f, .9f),
            ])),
        ([("zarir", "A … a … achoo!")],
            Page(Place.Street,
            [
                Friend("fox", -660, Pose.Shoulders).Feels(Feeling.Scared),
                Friend("zarir", 0, Pose.Sneeze, 1.2f),
                Friend("pip", 600, Pose.Fall).Feels(Feeling.Scared),
                Pic(Fly, 90, 60, 110).Moves(820, 380, 1, .8f),
                .. new[]
                {
                    (-620f, 330f, Orange), (-380, 400, Red), (-150, 330, Green), (160, 410, Blue), (400, 330, Brown), (640, 390, Orange),
                }.Select((g, i) => Pic(Glass(g.Item3), i * 60 - 150, 180, 150).Moves(g.Item1, g.Item2, 1, .5f).Turns(i * 70 - 160, 1, .7f)),
            ])),
        ([("zarir", "Oh dear! You are all wet.")],
            Page(Place.Street,
                Wet("fox", -660),
                Wet("bear", -350),
                Friend("zarir", 0, Pose.Shoulders, 1.1f).Feels(Feeling.Worried),
                Wet("pip", 350),
                Wet("grandma", 670))),
        ([("grandma", "Lovely! That's cool."), ("bear", "Again, please!")],
            Page(Place.Street,
                Wet("grandma", -350, 1.15f, Feeling.Happy),
                Friend("bear", 300, Pose.Stand, 1.05f, wears: "💦").Feels(Feeling.Happy).Does(Pose.Jump, 2.2f),
                Friend("zarir", 700, Pose.Stand).Feels(Feeling.Surprised))),
        ([("zarir", "New today: lemonade rain, one dollar!")],
            Page(Place.Street, Blackboard("Lemonade rain $1", -640, 130, 500, 230), Friend("zarir", -270, Pose.Write).Feels(Feeling.Happy),
                Friend("bear", 60, Pose.Hold, .85f, holds: "🛟"),
                Friend("mei", 300, Pose.Hold, .95f, holds: "rubber-duck"),
                Friend("rabbit", 530, Pose.Jump, .95f, wears: "🥽"),
                Friend("grandpa", 780, Pose.Hold, .85f, holds: "🛟"))),
        ([(Fly, "Buzz!")],
            Page(Place.Street,
            [
                Cafe(-620, 640),
                .. InTheShade(330, 460),
                Big(Fly, 60, 160, 430),
                Pic("bow-tie", 90, 30, 120),
                Pic(Glass(Orange), 330, -60, 170),
                Friend("pip", 720, Pose.Clap),
            ])))
        .Speaks(Fly, with: "mouse");

    // Who has a drink, drinks it.
    public Node V2()
    {
        (string Name, Sprite Picture)[] drinks = [("tea", Tea), ("coffee", PictureOf("coffee")), ("lemonade", PictureOf("lemonade")), ("milk", Milk), ("juice", Juice), ("water", Water)];
        (string Name, string Wants, Node Waits, Node Drinks)[] guests =
        [
            At("Grandma", "tea", Friend("grandma", 0, Pose.Read, .66f, -225, Menu), Friend("grandma", 0, Pose.Drink, .66f, -225, Tea)),
            At("Kitten", "milk", Friend(Kitten, 0, Pose.Stand, .72f, -225), Friend(Kitten, 0, Pose.Drink, .72f, -225, Milk)),
            At("flower", "water", Pic("🥀", 0, 20, 250), Pic("🌷", 0, 20, 270)),
            At("Dad", "coffee", Friend("dad", 0, Pose.WakeUp, .6f, -225).Feels(Feeling.Tired), Friend("dad", 0, Pose.Drink, .6f, -225, Coffee)),
            At("Monkey", "juice", Friend(Monkey, 0, Pose.Stand, .72f, -225), Friend(Monkey, 0, Pose.Drink, .72f, -225, Juice)),
            At("Bear", "lemonade", Friend("bear", 0, Pose.Stand, .68f, -225).Feels(Feeling.Tired), Friend("bear", 0, Pose.Drink, .68f, -225, Soda)),
        ];
        var café = DragThem(new C6_L09_V2_quiz { dragMode = ITemDragDropMode.SlotItemShowAndReturn },
            [.. drinks.Select(d => new Card { _identifier = d.Name })],
            [.. drinks.Select(d => Group(d.Name, 0, 0, 220, 220, new Shape { Color = Color.Clear }, Pic(d.Picture, 0, 0, 220), WrongSign(150)))],
            [.. guests.Select((g, i) => Group(g.Name, 0, 0, 285, 420,
                new Shape { Color = Color.Clear }, g.Waits, Later("right", Group("", 0, 0, 285, 440, new Instead { of = g.Waits }, g.Drinks)),
                Flat("cloth", 0, -230, 270, 280, "#FFF3D6", 20), Flat("table", 0, -100, 296, 36, "#C98E5C", 18),
                Pill("number", 0, -165, 84, 84, Color.Orange, Text($"{i + 1}", 56, 0, 0, 80, 80, Color.White, weight: 800))))],
            ("Grandma reads the menu. She wants something hot with a leaf in it.", "tea,Grandma"), ("Kitten wants something white. Meow!", "milk,Kitten"),
            ("The flower on table three is thirsty.", "water,flower"), ("Dad yawns. He needs something hot and black.", "coffee,Dad"),
            ("Monkey wants a little box with a straw.", "juice,Monkey"), ("Bear wants a big cup with bubbles in it!", "lemonade,Bear"));
        café.Add(Group("bar", 0, 0, 0, 0, Flat("front", 0, -430, 1920, 240, "#A8683F", 0), Flat("top", 0, -240, 1920, 220, "#E3AE78", 0))).Index = café["cards"].Index;
        return café;

        static (string, string, Node, Node) At(string name, string wants, Node waits, Node drinks) => (name, wants, waits, drinks);
    }

    // The glasses are empty, and the guests are there.
    public Node V3()
    {
        (string Who, string Drink, Pose Enjoys, float Size, string Asked, string Reply)[] guests =
        [
            ("rabbit", Orange, Pose.Cheer, .9f, "Rabbit says, \"Can I have some carrot juice?\"", "Here you are. It's as orange as your socks."),
            ("mei", White, Pose.Laugh, .92f, "Mei wants milk, and she wants a moustache, too!", "Look in the mirror, Mei!"),
            ("fox", "#FFE76A", Pose.Head, .84f, "Who has the tall glass with a lemon on it? Fill it!", "Sour! Fox drinks with one eye closed."),
            ("mouse", Red, Pose.Cheer, 1.1f, "One customer is so small that a drop fills her glass.", "One drop, and it's full."),
            (Elephant, Blue, Pose.Stand, .86f, "One customer drinks out of a bucket.", "He needs no straw. He has a trunk!"),
            ("zarir", Brown, Pose.Cheer, .86f, "And who has the tall black hat? He is thirsty, too.", "Thank you! You're a very good waiter."),
        ];
        var quiz = new C6_L09_V3_quiz { identi = [.. guests.Select(_ => "full")], identi2 = [.. guests.Select(_ => "empty")] };
        quiz.problems = [.. guests.Select(g => Ask(g.Asked, g.Who))];
        quiz.cards = [.. guests.Select(g => new Card
        {
            _identifier = g.Who, _rightdescription = g.Reply, _rightaudio = Spoken(g.Reply, g.Who == "zarir" ? "zarir" : null),
        })];
        quiz.cardTransList = [.. guests.Select((g, i) => Group(g.Who, (i - 2.5f) * 312, 20, 300, 620, new Shape { Color = Color.Clear },
            Group("back", 0, 0, 0, 0),
            Look("empty", g.Who, Pose.Stand, g.Size, White, 0), Later(Look("full", g.Who, g.Enjoys, g.Size, g.Drink, 85)),
            Later("select", Pic("⭐", 105, 270, 90, new Springy())), WrongSign(180)))];
        return SteppedTale.Then(new Intro_C6_L09(), On(Place.Party, Scene(quiz, quiz.cardTransList)),
            ("", "Zarir is having a party in his café.", Page(Place.Party, [Friend("zarir", 0, Pose.Dance, 1.1f), Big("🎈", -500, 160, 330), Big("🎈", 520, 200, 300)])),
            ("", "The glasses are clean, and the table is ready.",
                Page(Place.Party,
                    [Friend("zarir", -560, Pose.Sweep), Table(220, Ground, 1000, 240, White), .. SideBySide(5, 190).Select(x => Big(Empty, 220 + x, -20, 180))])),
            ("", "Mouse puts a straw in every glass.",
                Page(Place.Party,
                [
                    Table(120, Ground, 1300, 240, White),
                    .. SideBySide(5, 230).SelectMany((x, i) => new[] { Pic("straw", 150 + x, 60, 190).Comes(.8f + i * .6f), Pic(Empty, 120 + x, -20, 180) }),
                    Friend("mouse", -560, Pose.Carry, .9f, -115, "straw").Walks(680, .3f),
                ])),
            ("", "\"Can I have a drink?\" asks Fox. \"Wait!\" says Zarir.",
                Page(Place.Party,
                    [Friend("fox", -380, Pose.Kneel, 1.1f).Feels(Feeling.Hungry), Big(Empty, 0, -190, 260), Friend("zarir", 400, Pose.Push, 1.1f).AtIt()])),
            ("", "Oh no! The glasses are all empty, and here are the guests!",
                Page(Place.Party,
                [
                    Friend("zarir", -600, Pose.Shoulders, 1.1f).Feels(Feeling.Scared),
                    Friend("rabbit", 1250, Pose.Run).Walks(-200),
                    Friend("mei", 1450, Pose.Run).Walks(80),
                    Friend("fox", 1650, Pose.Run).Walks(380),
                    Friend(Elephant, 1900, Pose.Stand, 1.1f).Walks(720),
                ])));

        static Node Look(string name, string who, Pose pose, float size, string drink, int full)
        {
            var friend = Friend(who, 0, pose, size, -215,
                wears: who == "zarir" ? "🎩" : null).Feels(full == 0 ? Feeling.None : who == "fox" ? Feeling.Sour : Feeling.Happy);
            var (glass, lemon) = (who switch { "mouse" => 90, "fox" => 230, _ => 165 }, who == "fox" ? Pic("🍋", 62, -40, 80) : null);
            return Group(name, 0, 0, 300, 620, friend, Flat("cloth", 0, -370, 314, 360, "#FFF3D6", 0), Flat("edge", 0, -205, 314, 30, "#F2647A", 0),
                who == Elephant ? Pic("🪣", 70, -150, 170) : Pic(Glass(drink, full), 0, -200 + glass / 2, glass),
                who == Elephant && full > 0 ? Pic("💦", 70, -50, 150) : null, lemon);
        }
    }

    public Node V4()
    {
        (string Name, Sprite Jug, string Colour)[] juices =
        [
            ("apple juice", $"jug/🍎/{Green}", Green), ("orange juice", $"jug/🍊/{Orange}", Orange), ("strawberry juice", $"jug/🍓/{Red}", Red),
        ];
        (string Who, int Juice, float Size, int Glass)[] guests = [("bear", 0, 1, 370), ("panda", 1, 1, 370), ("pip", 2, 1.05f, 270)];
        (string Line, int Guest)[] asked =
        [
            ("Bear's glass first. He likes apple juice.", 0), ("Pip likes red. Pour in the strawberry juice!", 2),
            ("Panda says, \"Something orange, please.\"", 1), ("More apples for Bear! There is still room.", 0),
            ("Panda puts his ear to the glass. More orange!", 1), ("One more drop of red for the little one.", 2),
            ("Bear wants it up to the top. Apples again!", 0), ("And now Panda's glass, slowly … stop!", 1),
        ];
        int[] steps = [.. guests.Select((_, g) => asked.Count(a => a.Guest == g))];
        var part = new C6_L09_V4
        {
            answerTypeList = [.. asked.Select(a => Item.ItemType.i1 + guests[a.Guest].Juice)],
            answerSlot = [.. asked.Select(a => a.Guest)],
            rightAudio = "fx:splash",
        };
        Tell(part, [.. asked.Select(a => a.Line)]);
        return On(Place.Kitchen, Scene(part, asked.Select((a, s) =>
        {
            var section = Group($"section {s + 1}", 0, 0, World.Width, World.Height,
                Group("guests", 0, 0, World.Width, World.Height,
                [
                    .. guests.Select((g, i) => Friend(g.Who, -700 + i * 560, a.Guest == i ? Pose.Clap : Pose.Stand, g.Size, -270)),
                    Flat("counter", 0, -235, 1880, 260, "#D9A068", 30), Flat("top", 0, -112, 1920, 40, "#F0C090", 20),
                ]),
                Group("glasses", 0, 0, World.Width, World.Height, guests.Select((g, i) =>
                {
                    var reached = asked.Take(s).Count(b => b.Guest == i);
                    int Full(int drinks) => drinks * 92 / steps[i];
                    return Group(g.Who, -490 + i * 560, -108 + g.Glass / 2, g.Glass * .9f, g.Glass,
                        new Shape { Color = Color.Clear }, new Hitbox(), new Slot_C6_L09_V4 { acceptTypeList = [Item.ItemType.i1 + g.Juice] },
                        Pic(Glass(juices[g.Juice].Colour, Full(reached)), 0, 0, g.Glass), Group("front", 0, 0, 0, 0), Group("name", 0, 0, 0, 0),
                        Group("fuller", 0, 0, g.Glass, g.Glass,
                            Enumerable.Range(1, steps[i]).Select(n => Later(Group($"{n}", 0, 0, g.Glass, g.Glass,
                                Pic(Glass(juices[g.Juice].Colour, Full(n)), 0, 0, g.Glass),
                                Pic(juices[g.Juice].Jug, 60, g.Glass * .5f + 90, 200).Turns(100, 0, .3f).Leaves(1.5f))))));
                })),
                Group("jugs", 0, 0, World.Width, World.Height,
                    juices.Select((j, i) => Group(j.Name, -480 + i * 480, -246, 236, 236,
                        new Shape { Color = Color.Clear }, Pic(j.Jug, 0, 0, 236), new Item_C6_L09_V4 { itemType = Item.ItemType.i1 + i }, WrongSign(150)))));
            return s == 0 ? section : Later(section);
        })));
    }

    // A stall with two boards and a striped roof.
    static Node[] Stall(float x, float foot, float width, float step) =>
    [
        Shelf(2, x, foot, width, step),
        .. SideBySide((int)(width / 102), 108).Select((at, i) => Flat("stripe", x + at, foot + 2 * step + 60, 110, 130, i % 2 == 0 ? "#F2647A" : Color.White, 44)),
    ];

    public Node V5() => On(Place.Street,
        GuestTable.Serving(new C6_L09_V5(), [.. InTheShade(GuestTable.TableX, 400), .. Stall(GuestTable.GoodsX, GuestTable.GoodsY - 295, 820, 300)],
            [("tea", Tea), ("coffee", PictureOf("coffee")), ("lemonade", PictureOf("lemonade")), ("milk", Milk), ("cake", "🍰"), ("menu", PictureOf("menu"))],
            new("grandpa", "Good morning! Can I have a coffee, please?", "coffee", "Thank you. Now both my eyes are open.",
                "No! I can't wake up with that.", "Hurry up! I'm asleep already.", Pose.Drink),
            new("pip", "I want something with bubbles!", "lemonade", "Hic! Thank you! Hic!", "Where are the bubbles?", "Hurry up! My tongue is dry.", Pose.Drink),
            new("bear", "A piece of the sweet one with cream, please.", "cake", "Thanks! Is there a second piece?", "I can't eat that!",
                "Hurry up! My tummy is singing.", Pose.Eat),
            new("owl", "What do you have? I'd like to read it.", "menu", "Thank you. I read it every night.", "There are no words on that!",
                "Hurry up! It's nearly morning."),
            new("rabbit", "Can I have a tea with two leaves, please?", "tea", "Thank you. I eat the leaves first.", "But where are my leaves?",
                "Hurry up! I have a race at three.", Pose.Drink),
            new(Kitten, "Meow! Can I have something from the cow?", "milk", "Purr! That means thank you.", "No, thanks. That isn't from a cow!",
                "Hurry up! I can climb curtains!", Pose.Drink)));

    public Node V6()
    {
        static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Street, Mood.Evening), with);
        return FillTheGaps(new C6_L09_V6(), ("Zarir writes a new menu.", Evening(Cafe(560), Friend("zarir", -200, Pose.Write, 1.3f))),
                "Splash! Zarir spills water on it. Put the words back!",
                ("Our [coffee] is black and strong, and free for all teachers.",
                    Evening(Friend("zarir", -500, Pose.Hold, 1.1f, holds: Coffee), Friend("👩🏻‍🏫", 350, Pose.Drink, 1.1f, holds: Coffee))),
                ("Here you are: a [lemonade] with a straw and an umbrella.",
                    Evening(Friend("pip", -480, Pose.Clap, 1.3f), Big(Soda, 180, -70, 560), Pic("☂️", 330, 300, 190))),
                ("You can read the [menu] in the dark. It shines!",
                    Page(new Backdrop(Place.Street, Mood.Night),
                        Friend("owl", -480, Pose.Point, 1.3f),
                        Pill("light", 220, -10, 660, 660, "#FFE58A66"),
                        Big(Menu, 220, -10, 480))),
                ("In my [café] nobody sits alone.", Evening(Cafe(0, 860), Friend("snail", -620, size: 1.4f), Friend("zarir", 620, Pose.Wave, 1.1f))),
                ("Our [tea] is hot, and our chairs are soft.",
                    Evening(Pic("armchair", -260, -110, 560), Friend("grandma", -270, Pose.Drink, .9f, -250, Tea), Big(Tea, 420, -150, 420))));
    }

    public Node V7()
    {
        (string Button, string Name, Sprite Picture, string Line, int Guests)[] drinks =
        [
            ("Coffee", "coffee", Coffee, "Here you are! Smell it, but it's for grown-ups.", 3),
            ("Water", "water", Water, "Water is for everybody, and for the plants.", 4), ("Tea", "tea", Tea, "Tea, please! And a chair in the sun.", 3),
            ("Wine", "juice", Juice, "Juice is fruit without the work.", 4), ("Soda", "lemonade", Soda, "Lemonade tickles your nose.", 2),
            ("Beer", "milk", Milk, "Milk for the kittens, and for strong bones.", 4),
        ];
        string[] people =
        [
            "grandpa", "pip", "grandma", "jun", "panda", Kitten, "dad", "fox", "owl", "mei", "bear", "🐸", "mum", "rabbit", "mouse", "🐷", "zarir", Monkey, "🐯",
            "🐶",
        ];
        // One of each kind after the other, as long as there are any.
        int[] wishes = [.. Enumerable.Range(0, 4).SelectMany(turn => drinks.Index().Where(d => d.Item.Guests > turn).Select(d => d.Index))];
        var part = new C6_L09_V7 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        part.Content = [.. drinks.Select(d => new FrameModel { contentList = [d.Line], clipList = [Spoken(d.Line)] })];
        part.dragItems = [.. drinks.Select(d => new Card { _identifier = d.Name })];
        part.dragItemList = [.. drinks.Select(d => Group(d.Button, 0, 0, 200, 200,
            new Shape { Color = Color.Clear }, Pic(d.Picture, 0, 0, 200), WrongSign(130)).Calls(part.buttonCallBack))];
        part.slotItemList = [.. people.Select((who, i) =>
        {
            var drink = drinks[wishes[i]];
            var waits = AsOne(
                Friend(who, -40, Pose.Stand, .8f, -290),
                Oval(85, 175, 34, 34, Color.White), Pill("wish", 130, 255, 150, 150, Color.White, Pic(drink.Picture, 0, 0, 110)));
            return Group($"guest {i + 1}", 0, 0, 370, 500, new Shape { Color = Color.Clear }, new Springy(), waits,
                Later("right", Group("", 0, 0, 370, 500, new Instead { of = waits }, Friend(who, -40, Pose.Drink, .8f, -290, drink.Picture))));
        })];
        part.slotItems = [.. wishes.Select((_, i) => new Card { _identifier = $"guest {i + 1}" })];
        part.problems = [.. wishes.Select((w, i) => new Question { _answer = $"{drinks[w].Name},guest {i + 1}" })];
        float X(int i) => -800 + i * 250;
        // Zarir shows what he has.
        Node Shows(Pose pose, Sprite? holds = null) => Friend("zarir", 775, pose, 1.05f, holds: holds);
        var zarir = Shows(Pose.Stand);
        return On(Place.Market, Scene(part,
            Group("pictures", 0, 0, 0, 0, drinks.Select(d => Later(d.Name, AsOne(new Instead { of = zarir }, Shows(Pose.Hold, d.Picture))))),
            Group("queue", -175, 60, World.Width, 500, [new Queue { places = [.. SideBySide(4, 385).Select(x => new Vector2(x, 0))] }, .. part.slotItemList]),
            Group("counter", -175, 0, 0, 0,
                [
                    Flat("front", 0, -260, 1520, 260, "#C98E5C", 0),
                    .. SideBySide(10, 152).Select((x, i) => Flat("stripe", x, -145, 154, 80, i % 2 == 0 ? "#F2647A" : Color.White, 30)),
                ]),
            Group("marks", 0, 0, World.Width, World.Height,
                drinks.Select((d, i) => Group(d.Name, X(i), -250, 200, 200, Later("right", Pill("light", 0, 0, 220, 220, Color.Yellow))))),
            zarir,
            Group("drinks", 0, 0, World.Width, World.Height, part.dragItemList.Select((card, i) => Group("place", X(i), -250, 200, 200, card)))));
    }

    // It grows until it rains.
    static Node SodaCloud(float x, float y, float size) => Group("cloud", x, y, 0, 0,
        Oval(-.3f * size, -.05f * size, .55f * size, .42f * size, "#FFC9A0", "#FF9A3D"), Oval(.3f * size, -.05f * size, .55f * size, .42f * size, "#FFC9A0", "#FF9A3D"),
        Oval(0, .06f * size, .66f * size, .58f * size, "#FFD9B8", "#FF9A3D"),
        Pic("😊", 0, -.02f * size, .3f * size));

    public Node V8()
    {
        (string Name, Sprite Picture)[] drinks =
        [
            ("coffee", PictureOf("coffee")), ("smoothie", "🍹"), ("milk", Milk), ("bubble tea", "🧋"), ("juice", Juice), ("lemonade", PictureOf("lemonade")), ("cocoa", Cocoa),
            ("water", Water), ("baby bottle", "🍼"), ("tea", Tea),
        ];
        (string Name, Sprite Picture)[] others =
        [
            ("sponge", "🧽"), ("sandwich", "🥪"), ("sock", "🧦"), ("sandals", "sandals"),
        ];
        // Nobody finds all drinks side by side.
        (string Name, Sprite Picture)[] things = [.. Enumerable.Range(0, 14).Select(i => i * 5 % 14).Select(i => i < 10 ? drinks[i] : others[i - 10])];
        const float size = 170;
        var blanket = Group("blanket", 215, -255, 1420, 200,
            [
                new Shape { Color = "#FF9F9F", Radius = 40, Border = 16, BorderColor = Color.White },
                .. drinks.Select((d, i) => Later(d.Name, Pic(d.Picture, (i - 4.5f) * 136, 10, 145, new Springy()))),
            ]);
        var part = new C6_L09_V8 { dragMode = ITemDragDropMode.SlotMultiItem, takes = string.Join(',', drinks.Select(d => d.Name)), at = "blanket" };
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.dragItemList = [.. things.Select(t => Group(t.Name, 0, 0, size, size,
            new Shape { Color = Color.Clear }, Pic(t.Picture, 0, 0, size), WrongSign(size * .7f)))];
        (part.slotItems, part.slotItemList) = ([new() { _identifier = "blanket" }], [blanket]);
        (string Who, Pose Pose, string Line)[] asked =
        [
            ("zarir", Pose.Shout, "We're having a picnic, and everybody is thirsty! Bring a drink."), ("pip", Pose.Clap, "Thank you! One more glass for the table, please."),
            ("fox", Pose.Stand, "Fox drinks too fast. He needs another one."), ("mouse", Pose.Hold, "Something for Mouse's straw!"),
            ("🐜", Pose.Wave, "The ants would like a drink, too."), ("grandma", Pose.Wave, "Now one for Grandma. She's sitting in the shade."),
            ("bear", Pose.Shout, "Bear talks a lot. His mouth is dry."), ("rabbit", Pose.Point, "What can we put on the empty corner? No socks, please!"),
            ("zarir", Pose.Cheer, "Two more! Zarir balances one on his head."), ("mei", Pose.Clap, "The last one is for you. Cheers!"),
        ];
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        return WithCounter(On(Place.Park, Scene(part,
            [
                Group("who", -750, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) =>
                {
                    var who = Friend(a.Who, 0, a.Pose, .78f, holds: a.Pose == Pose.Hold ? "straw" : null).FacingRight();
                    return i == 0 ? who : Later(who);
                })]),
                .. Enumerable.Range(1, 10).Select(i => SodaCloud(-760, 290, 90 + i * 27).With(answer: i)),
                .. Stall(215, -135, 1410, 185),
                blanket,
                Group("things", 0, 0, World.Width, World.Height,
                    InRows(14, 7, 190, 185, 215, 58).Select((at, i) => Group("place", at.X, at.Y, size, size, part.dragItemList[i]))),
            ])), part,
            Page(Place.Park,
            [
                SodaCloud(0, 300, 560),
                .. Enumerable.Range(0, 40).Select(i => (X: i * 11 % 40 * 46 - 900f, At: i * .1f)).Select((drop, i) =>
                    Oval(drop.X * .3f, 180, 40, 62, new[] { Orange, Red, Green, Blue }[i % 4]).Appears(drop.At).Moves(drop.X, -330, drop.At, 1.6f).Leaves(drop.At + 1.6f)),
                .. new[] { "grandma", "fox", "zarir", "mouse", "bear" }.Zip(SideBySide(5, 350), (who, x) => Friend(who, x, Pose.Cheer, .7f).Feels(Feeling.Happy).Does(Pose.Dance, 1.5f)),
            ])).Ends("zarir", "Cheers! It's lemonade rain!");
    }
}
