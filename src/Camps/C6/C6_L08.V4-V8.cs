/*
 * Five activities with the things from the shop: a card quiz, a photo wall, a shopping list to
 * drag into a trolley, a stall with customers, and a quiz on pages. Each of V4 to V8 builds its
 * part and its pictures and returns them as one node; the part classes then drive the tree by
 * index and by child name. So parallel arrays must keep the same order, and names such as
 * "excercise", "then" and "inside" must stay as they are spelled. Type ties dragged things to
 * their slots, and Beside and Stall give the goods of a stall their places.
 */
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

// Things are found, bought, packed and used.
public sealed partial class C6_L08
{
    /// <summary>
    /// V4 makes a card from each entry, and Wrong is both shown and spoken when that card is the
    /// wrong one. Each Name here has to be the Answer of a question in V4, because V4 looks the
    /// question up by it and throws when there is none.
    /// </summary>
    static readonly (string Name, Sprite Picture, string Wrong)[] things =
    [
        ("list", PictureOf("list"), "That's a list. You can only read it."),
        ("trolley", PictureOf("trolley"), "That's a trolley. It has wheels."),
        ("bottle", PictureOf("bottle"), "That's a bottle. It's full of water."),
        ("tin", PictureOf("tin"), "That's a tin. It's full of tomatoes."),
        ("jar", PictureOf("jar"), "That's a jar. It's for honey or jam."),
        ("butter", PictureOf("butter"), "That's butter. It's soft, and it melts."),
    ];

    // Six things stand on the two shelves of Pip's stall.
    static Vector2 Beside(int thing) => new(thing % 3 * 355 - 355, 150 - thing / 3 * 375);

    /// <summary>
    /// Things 0 and 3 are the first on each shelf, so their heights give the planks: 150 - 185 =
    /// -35 and -225 - 185 = -410. Moving the goods in Beside moves the planks along. A stall left
    /// of the middle gets the green awning, the others an orange one.
    /// </summary>
    static Node Stall(float x) => AsOne([Box(x, 0, 1090, 860, 20, "#FFF1DC", "#F2D3A4"), .. new[] { 0, 3 }.Select(i => Plank(x, Beside(i).Y - 185, 1110, 36, "#C98E5C")), .. Awning(x, 400, 1120, 10, x < 0 ? "#3DB65C" : Color.Orange)]);

    /// <summary>
    /// Each question has a page of its own, a reply, and the pieces that appear on that page once
    /// the right card is found. The child can then look at the result as long as it likes, for
    /// Scored only brings the buttons. The questions come in the order of asked, while the cards
    /// follow the order of shelves, and the two are joined by name.
    /// </summary>
    public Node V4()
    {
        // These pieces have names because each is used twice: it stands on the page, and Gone
        // takes it away when the answer's pieces come. Both must be the same node; a second call
        // of Mum or Dad would make another one and leave the first standing.
        Node sad = Pic("😢", -170, 30, 330), thirsty = Friend("bear", -330, Pose.Shoulders, 1.3f, -430).Feels(Feeling.Tired),
            puddle = AsOne(Honey(0, 0), Pic("🍯", -560, 130, 430).Turned(80), Pic("🥄", 230, 60, 480)),
            shops = Mum(-330, Pose.Wave, 1.1f), wants = Friend("fox", -560, Pose.Beg, 1.6f, -620).Feels(Feeling.Hungry),
            forgets = Dad(-420, Pose.Shrug, 1.3f, -600).Feels(Feeling.Worried);
        (string Line, string Answer, string Reply, Node Page, Node[] Then)[] asked =
        [
            ("The toast is sad. It needs butter!", "butter", "Now it's smiling, from one side to the other.",
                AtHome(1.7f, 200, NearTable(-230, "#FFB3C7"), Pic("dry toast", -170, 20, 900).Floating(), sad), [Gone(sad), Pic(Butter, -170, 260, 430).Turns(8, .1f, .3f), Pic("😊", -170, -30, 330)]),
            ("Honey everywhere! Quick, a jar!", "jar", "Quick, close it! The bees are coming.",
                AtHome(Mood.Evening, 1.8f, -200, NearTable(-30, "#8FC9EF"), puddle, Pic("🐝", -760, 300, 210), Pic("🐝", 300, 360, 210)),
                [Gone(puddle), Pic(Groceries.HoneyJar, -200, 60, 620), Pic("🐝", -560, 300, 210), Pic("🐝", 130, 360, 210)]),
            ("I'm hot. I need a bottle of water.", "bottle", "Glug, glug, glug! All gone.",
                View(Place.Garden, 1.5f, 0, 40, Pic("☀️", 230, 260, 380), thirsty), [Gone(thirsty), Friend("bear", -330, Pose.Drink, 1.3f, -430, Groceries.Water).Feels(Feeling.Happy)]),
            ("Mum wants to buy a lot of things. She needs a trolley.", "trolley", "Push it, Mum! It's easy.",
                View(Place.Street, Mood.Rain, 1.4f, 200, 40, shops),
                [Gone(shops), Mum(-640, Pose.Push, .95f).AtIt().FacingRight().Feels(Feeling.Laughs),
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic("🛍️", -130 + i % 3 * 150, -90 + i / 3 * 170, 270))), Trolley(60, 760),
                    Pic("💨", -480, -290, 230)]),
            ("Fox wants tomatoes. Where is the tin?", "tin", "One turn, two turns. Plop!",
                AtHome(Mood.Night, 1.6f, 0, wants, NearTable(-260, "#C9B4F2"), Pic("🍽️", -130, -300, 520).Floating()),
                [Gone(wants), Friend("fox", -560, Pose.Head, 1.6f, -620).Feels(Feeling.Surprised), NearTable(-260, "#C9B4F2"), Pic(Groceries.Tomatoes, 60, -60, 620),
                    Pic("🍅", 60, 100, 300).Moves(-520, 350, .1f, .5f), Pic("🍅", 60, 100, 260).Moves(330, 330, .3f, .5f), Pic("💥", 60, 280, 260).Comes(.1f)]),
            ("Dad forgets everything! He needs a list.", "list", "Good! Now the list can think for him.",
                View(Place.Bedroom, Mood.Night, 1.8f, 200, 40, forgets), [Pic("💭", 180, 240, 620), Pic("🍦", 180, 250, 330).Comes(.6f), Dad(-420, Pose.Hold, 1.3f, -600, List).Feels(Feeling.Happy), Gone(forgets)]),
        ];
        // One true for each question: going on brings a new page, and going back takes the present
        // one away. The length matters, since QuestionCount is the smaller of problems and
        // nextupdate, and a shorter array would drop the last questions. Both properties get this
        // one array, so a change through one is seen through the other.
        bool[] always = [.. asked.Select(_ => true)];
        // The pages are kept back at first, and NextQuestion shows data[0] when the quiz begins.
        // data needs the order of asked, as it is read with the question's number.
        var part = new C6_L08_V4 { data = [.. asked.Select(a => Later(a.Page))], nextupdate = always, prevupdate = always };
        // Problem k belongs to data[k], so both are made from asked without sorting. The answer is
        // the same word that the card gets as its _identifier.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        // Nobody asks for the last two, and they are good on toast.
        (string Name, Sprite Picture, string Wrong)[] shelves = [.. things, ("honey", Groceries.HoneyJar, "That's honey. The bees made it."), ("jam", "jam", "That's jam. It's made from strawberries.")];
        // This has to come before the nodes are made, because the loop below writes the reply into
        // part.cards[i]. Sprite, text and sound of a wrong card come from one entry; ClickWrong
        // speaks only if there is a sound.
        part.cards = [.. shelves.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture, _wrongdescription = t.Wrong, _wrongaudio = Spoken(t.Wrong) })];
        // The query is run to its end right here, once. That matters because it does more than
        // make nodes: it also fills in the replies and adds the answers' pictures to the pages.
        part.cardTransList = [.. shelves.Select((t, i) =>
        {
            // Eight cards share three heights: cards 0, 3 and 6 are made for the top shelf, 1, 4
            // and 7 for the middle one, 2 and 5 for the lowest. The frame is made clear in the
            // next line, so that the thing seems to stand on the plank itself.
            var card = CardNode(t.Name, 330, 266, 770, ShelfAt(i % 3));
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            card["face"]["Image"].Fill(-16);
            // Honey and jam are the answer to no question. Without this return the search below
            // would find nothing and throw.
            if (i >= things.Length) return card;
            // The search goes by name since the orders differ: butter is the last of the things
            // but the first question. If two questions had the same answer, only the first would
            // get its reply and pictures here.
            var found = asked.First(a => a.Answer == t.Name);
            (part.cards[i]._rightdescription, part.cards[i]._rightaudio) = (found.Reply, Spoken(found.Reply));
            // The pieces are added to the page and not to the card, so they go away with the page
            // and lie over what was on it. Add gives back what was added, and that is the node the
            // card needs next.
            var then = found.Page.Add(Later(AsOne(found.Then)));
            // The card's "right" child and the page hang on different branches of the tree. This
            // component holds the link from the one to the other.
            card["right"].Add(new Follows { then = then });
            return card;
        })];
        // The order is the order of layers: the pages lie at the back, then the cupboard with its
        // planks, and the cards in front. A plank is set 142 below the middle of its card, and
        // half a card is 133, so the card stands just at the plank's edge. If the height of the
        // cards changes, the 142 has to follow.
        return On(Place.Kitchen, Scene(part, [.. part.data,
            Box(770, 20, 370, 860, 20, "#FFF1DC", "#F2D3A4"), .. Enumerable.Range(0, 3).Select(i => Plank(770, ShelfAt(i) - 142, 390, 32, "#C98E5C")), FewAtOnce.Of(part.cardTransList, atOnce: 3, beside: ["6,7", "2,3", "3,4", "0,2", "4,5", "2,5"]), .. part.cardTransList]));

        // The shelves 0, 1 and 2 are at 295, 15 and -265. Cards and planks both ask here, so they
        // move together.
        static float ShelfAt(int shelf) => 295 - shelf * 280;
    }

    /// <summary>
    /// The six words and the six groups after them go in the same order: the first picture shows
    /// the thing, the line tells what happens, and the last picture shows it. "&lt;by=mum&gt;" at
    /// the start of a line gives it to Mum instead of Grandma. The two views at the end have no
    /// word and no line; they repeat the room, the snow and the table of the jam picture with
    /// something else on the table, so one has to look at the thing and not at the room.
    /// </summary>
    public Node V5() => PhotoWall("grandma", Place.Market,
    [
        Taught("list", "<by=mum>I'm writing our list.", "We can read it. Where is it?"),
        Taught("trolley", "The trolley has four wheels, and one of them sings.", "It has four wheels. Where is it?"),
        Taught("bottle", "We need a bottle of juice.", "You can drink from it. Where is it?"),
        Taught("tin", "We need two tins of tomatoes.", "It's round and hard, and there are tomatoes in it."),
        Taught("jar", "We need a jar of jam.", "There are sweet strawberries in it."),
        Taught("butter", "Butter is yellow, and it comes from milk.", "The cow helps us to make it."),
    ],
        (AtHome(Mood.Evening, 1.5f, 0, Mum(-460, Pose.Write, 1.05f), Pic(List, 360, 0, 700).Floating()),
            "<by=mum>Oh no! The goat has my list, and it's eating it!", AtHome(1.5f, 0,
                Friend("🐐", 260, Pose.Eat, 1.5f, -430, List), Mum(-560, Pose.Head, 1.1f).FacingRight().Feels(Feeling.Surprised))),
        (Shop(1.5f, 200, Trolley(0, 860), Pic("🎶", -560, 260, 260).Comes(.4f), Pic("🎵", 600, 300, 240).Comes(.8f)),
            "Wheee! Now the trolley is a racing car.", Shop(1.5f, 200,
                AsOne(Friend("panda", 30, Pose.Cheer, .95f, -200).Meant().Feels(Feeling.Laughs), Trolley(0, 800)).At(-360, 0).Moves(200, 0, .2f, 1.8f), Pic("💨", -760, -160, 330).Mirrored())),
        (View(Place.Garden, 1.6f, -200, 40, Friend("fox", -460, Pose.Cheer, 1.35f, -440), Table(330, -450, 640, 190), Pic(Groceries.Juice, 330, 80, 700)),
            "Pop! The juice is on Fox now.", View(Place.Garden, Mood.Evening, 1.6f, -200, 40,
                Friend("fox", -430, Pose.Shoulders, 1.3f, -440).Feels(Feeling.Surprised), Pic(Groceries.Juice, 400, -60, 760).Turned(-20), Pic("💦", -60, 260, 400).Comes(.2f))),
        (AtHome(Mood.Night, 1.7f, 300, NearTable(-290, "#8FD3F5"), Pic(Groceries.Tomatoes, -330, -20, 640), Pic(Groceries.Tomatoes, 330, -20, 640)),
            "But how do we open it? No, Bear, not like that!", AtHome(Mood.Night, 1.5f, 300,
                Friend("bear", -460, Pose.Hold, 1.3f, -440, "🔨").FacingRight().Feels(Feeling.Effort), Pic(Groceries.Tomatoes, 330, -130, 600).Trembles(.3f), Pic("💥", 330, 300, 260).Comes(.5f))),
        (View(Place.LivingRoom, Mood.Snow, 1.6f, 0, 40, Friend("panda", -500, Pose.Cheer, 1.25f, -440), Table(300, -450, 700, 190), Pic("jam", 300, 30, 620).Floating()),
            "Oh! Mouse is in the jam!", View(Place.LivingRoom, Mood.Evening, 1.6f, 0, 40,
                Friend("mouse", 60, Pose.Cheer, 1, -100).Meant().Feels(Feeling.Yummy).Moves(60, 60, .3f, .5f), Pic("jam", 60, -160, 760))),
        (View(Place.Farm, 1.5f, 200, 40, Friend("🐄", -430, Pose.Wave, 1.4f, -430), Table(400, -450, 760, 190), Pic(Butter, 400, -70, 620).Floating()),
            "It's too warm! The butter is running away.", View(Place.Farm, 1.5f, 200, 40,
                Pic("☀️", 640, 300, 330), Friend("🐄", -460, Pose.Head, 1.35f, -430).Feels(Feeling.Surprised),
                Oval(330, -330, 500, 130, "#FFE27A", "#F5C542").Grows(1.7f, .2f, 1.8f), Pic(Butter, 330, -190, 560).Grows(.8f, .2f, 1.8f))),
        // On these tables, too, there is something sweet.
        View(Place.LivingRoom, Mood.Snow, 1.6f, 0, 40, Friend("rabbit", -500, Pose.Cheer, 1.25f, -440), Table(300, -450, 700, 190), Pic(Groceries.HoneyJar, 300, 30, 600).Floating()),
        View(Place.LivingRoom, Mood.Snow, 1.6f, 0, 40, Friend("fox", -500, Pose.Cheer, 1.25f, -440), Table(300, -450, 700, 190), Pic("🍒", 300, 10, 520).Floating()));

    /// <summary>
    /// The values come sorted by their number, and i + 1 leaves out the first. So i starts at 0 and
    /// must stay below the number of values less one, or the index throws. V6 asks for 0 to 11 and
    /// V7 for 0 to 14, which needs at least 16 values in the enum.
    /// </summary>
    static Item.ItemType Type(int i) => Enum.GetValues<Item.ItemType>()[i + 1];

    // Goods stand on shelves as they are.
    static Node Unframed(Node card)
    {
        (card["back"].Get<Shape>()!.Color, card["back"].Get<Shape>()!.Shadow) = (Color.Clear, 0);
        card["face"]["Image"].Fill(8);
        // The card was changed in place and is handed back only so that the call can stand inside
        // Home.
        return card;
    }

    /// <summary>
    /// The order of list rules the whole part: entry i gives the word on the paper, the type, the
    /// card, the place in the trolley, the spoken line and the picture seen afterwards. Some lines
    /// already hint at the next thing, such as the milk line, which asks what the toast needs just
    /// before the butter. Whoever moves an entry must therefore look at the line before it, and
    /// move the picture in seen as well.
    /// </summary>
    public Node V6()
    {
        (string Name, Sprite Picture, string Line)[] list =
        [
            ("milk", Groceries.Milk, "Milk is in! What does the toast need?"),
            ("butter", PictureOf("butter"), "Good. And something from the hens, please."),
            ("eggs", Groceries.Eggs, "Careful! They go on top."),
            ("jar of honey", Groceries.HoneyJar, "Bear likes me now. Next, something long and yellow."),
            ("noodles", "🍜", "Long noodles for a long evening!"),
            ("tin of tomatoes", Groceries.Tomatoes, "Clonk! Red soup for everybody."),
            ("bread", "🍞", "It's still warm. Don't eat it here!"),
            ("bottle of water", Groceries.Water, "Oof! Anything else? Yes, something with holes."),
            ("cheese", "🧀", "Is that a bite? Mouse, come out!"),
            ("carrots", "🥕", "Rabbit is following us now."),
            ("soap", "🧼", "That's for Bear's sticky paws!"),
            ("flowers", "💐", "And flowers for Mum. Home we go!"),
        ];
        // ThreeGoods enlarges what it shows by 1.85, so a card of 216 is about 400 wide there. The
        // places are 440 apart, which leaves some 40 between neighbours. A larger size here would
        // let them overlap.
        const float size = 216;
        // A word for each line.
        static Node Word(string name) => Group(name, 0, 0, 290, 280,
            name.Split(" of ").Select((word, i) => Text(i == 0 && name.Contains(" of ", StringComparison.Ordinal) ? $"{word} of" : word, 96, 0,
                name.Contains(" of ", StringComparison.Ordinal) ? 58 - i * 116 : 0, 440, weight: 800)));
        var part = new C6_L08_V6();
        const string hello = "I have my list today, but not my glasses. Help me!";
        // Two lines come before those of the list, so the line for thing i is at place i + 2:
        // milk's is contentList[2]. C6_L08_V6 raises sectionNo by one with each thing and reads
        // the line there, so one more line at the start would shift them unless the introduction
        // grows, too.
        Tell(part, [hello, "Read the word, and put the thing into the trolley.", .. list.Select(l => l.Line)]);
        // Its length tells C6_L08_V6 when the last thing is in and the part may end. ThreeGoods
        // also sorts the goods by their place in this list, which brings the mixed cards back into
        // the order of the words.
        part.answerTypeList = [.. list.Select((_, i) => Type(i))];
        // Add gives back the item and not the card, so cards holds items, and the next line has to
        // go through card.Node. For the extra goods With is used instead, which gives the node.
        part.cards = [.. list.Select((l, i) => DragCard(l.Name, size, size, l.Picture).Add(new Item_C6_L08_V6 { itemType = Type(i) }))];
        // Each card gets a home around it, and it is the home that ThreeGoods places and that is
        // lifted over the others when dragging begins; so 0, 0 is only a start. The three extra
        // goods below make 15. ThreeGoods needs at least three after the present one: for the last
        // word, 11, it shows 11, 12 and 14. With two left, both others would be the same, and with
        // none it would divide by zero.
        part.itemTranforms = [.. part.cards.Select(card => Home(Unframed(card.Node), 0, 0))];
        // Nobody has written these on the list.
        Node[] goods = [.. part.itemTranforms, .. new (string Name, Sprite Picture)[] { ("apples", "🍎"), ("old boot", "old-boot"), ("lemons", "🍋") }
            .Select(t => Home(Unframed(DragCard(t.Name, size, size, t.Picture).With(new Item_C6_L08_V6 { itemType = Item.ItemType.None })), 0, 0))];
        // The trolley fills up, thing by thing.
        var inside = list.Select((l, i) => Group($"place of {l.Name}", 700, -110, 520, 620, new Slot_C6_L08_V6 { acceptedItemType = Type(i) },
            Later("inside", AsOne(Pic(l.Picture, (i % 4 - 1.7f) * 88, -80 + i / 4 * 85, 165))))).ToArray();
        // What Dad says then is seen from near.
        Node pushes = AsOne(Dad(-680, Pose.Push, 1.05f).AtIt().FacingRight().Feels(Feeling.Effort), Pic(Groceries.Water, 170, 30, 400), Pic("🍞", -70, -30, 330), Trolley(60, 860));
        // Picture i is seen after thing i, so there must be twelve, in the order of list. It shows
        // what the line says: number 0 is the sad toast of the milk line, number 3 Bear's hug for
        // the honey.
        Node[] seen =
        [
            AtHome(1.7f, 200, NearTable(-230, "#FFB3C7"), Pic("dry toast", -60, 20, 820), Pic("😢", -60, 30, 300), Pic(Groceries.Milk, 620, 20, 560)),
            View(Place.Farm, 1.5f, 0, 40, Dad(-480, Pose.Beg, 1.05f), Friend("🐔", 260, Pose.Sit, 1.5f, -430)),
            Shop(1.5f, -200, Dad(-60, Pose.Carry, 1.1f).Feels(Feeling.Worried).Wobbles(6, .2f).Wobbles(6, 1.1f), Pic(Groceries.Eggs, -60, -60, 430).Wobbles(9, .2f).Wobbles(9, 1.1f)),
            Shop(Mood.Rain, 1.5f, 200, Together("bear", Pose.Hug, "dad", 0, 1.15f, -430), Pic("❤️", 420, 300, 230)),
            AtHome(Mood.Night, 1.5f, 0, Dad(-430, Pose.Eat, 1.05f, holds: "🍜"), Friend("fox", 60, Pose.Eat, 1.1f, -430, "🍜"), Friend("panda", 520, Pose.Eat, 1.1f, -430, "🍜")),
            AtHome(Mood.Evening, 1.5f, 200, Friend("grandma", -400, Pose.Cook, 1.15f, -430), Pic("🍲", 360, -130, 700), Pic("🍅", 300, 360, 230).Moves(360, 60, .2f, .6f)),
            Shop(Mood.Rain, 1.6f, -200, Friend("fox", -60, Pose.Eat, 1.4f, -450, "🍞").Feels(Feeling.Yummy), Dad(560, Pose.Refuse, 1)),
            Shop(Mood.Evening, 1.5f, 0, pushes),
            Shop(Mood.Evening, 1.7f, 200, Pic("🧀", 0, -130, 900), Friend("mouse", 60, Pose.Cheer, .9f, 10).Feels(Feeling.Shy)),
            View(Place.Street, Mood.Evening, 1.4f, 0, 40, Friend("rabbit", -660, Pose.Walk, 1.05f, -430).FacingRight(), Dad(-220, Pose.Push, .95f).AtIt().FacingRight(), Pic("🥕", 300, 0, 430), Trolley(330, 760)),
            View(Place.Bathroom, Mood.Night, 1.5f, -200, 40, Friend("bear", 0, Pose.Cheer, 1.3f, -430).Feels(Feeling.Laughs), Pic("🫧", -360, 60, 330), Pic("🫧", 370, 130, 360), Pic("🧼", 640, -260, 300)),
            AtHome(Mood.Night, 1.5f, 0, Friend("mum", 330, Pose.Mouth, 1.1f, -430).Feels(Feeling.Happy), Dad(-430, Pose.Explain, 1.05f).FacingRight(), Pic("💐", -50, -110, 460).Floating()),
        ];
        // C6_L08_V6 finds the words through "excercise" and "Descript Img" and shows them by
        // number, so that group may hold nothing but words, in the order of list. The slots all
        // cover the trolley, each for its own type. They are added in reverse, so that the lower
        // rows lie in front of the upper ones, and the trolley comes over them all. AsEnumerable
        // makes sure of the Reverse that leaves the array alone, for SeenThen still needs inside
        // in the same order as seen.
        return On(Place.Shop, Scene(part,
            Group("before", 0, 0, World.Width, World.Height, Shop(1.5f, 200, Dad(-430, Pose.Hold, 1.1f, holds: List), Trolley(330, 760))),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                Shop(1.6f, -200).Bare(), Box(-255, 80, 1350, 620, 20, "#FFF1DC", "#F2D3A4"), Plank(-255, -215, 1390, 70, "#C98E5C"),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic($"price ${i + 2}", i * 440 - 700, -225, 170))), .. Awning(-255, 380, 1400, 11, Color.Orange),
                Panel("paper", 690, 265, 490, 260, "#FFFBF0"),
                Group("Descript Img", 690, 265, 280, 280, list.Select((l, i) => i == 0 ? Word(l.Name) : Later(Word(l.Name)))),
                .. inside.AsEnumerable().Reverse(), Pic(TheTrolley, 680, -130, 520).Floating(), AsOne([new ThreeGoods { Goods = goods }, .. goods]), SeenThen(inside, seen, "inside"),
            ]))));
    }

    /// <summary>
    /// Each customer must have exactly three wishes, since introDrag3Answerpart divides the count
    /// of right answers by three. After the sixth, 6 / 3 - 1 = 1 picks the mouse's "then", and
    /// three seconds later child 6 / 3 = 2, Grandma, comes. Goods that nobody wants lie among the
    /// others to choose from.
    /// </summary>
    public Node V7()
    {
        (string Who, string Voice, string Line, (string Name, Sprite Picture)[] Wishes, (string Name, Sprite Picture)[] Others)[] customers =
        [
            ("bear", "bear", "I need a jar of honey, a spoon and a pillow.", [("honey", Groceries.HoneyJar), ("spoon", "🥄"), ("pillow", "pillow")],
                [("fork", "🍴"), ("hat", "🧢"), ("lemon", "🍋")]),
            ("mouse", "mouse", "Cheese, please, some bread and a tiny chair!", [("cheese", "🧀"), ("bread", "🍞"), ("chair", "🪑")],
                [("bed", "🛏️"), ("egg", "🥚"), ("drum", "🥁")]),
            ("grandma", "grandma", "A tin of tomatoes, a bottle of water and some butter, please.", [("tin", PictureOf("tin")), ("bottle", PictureOf("bottle")), ("butter", PictureOf("butter"))],
                [("jar", PictureOf("jar")), ("milk", "🥛"), ("skates", "⛸️")]),
            ("zarir", "zarir", "Cards, a top hat and a white rabbit!", [("cards", "🃏"), ("top hat", "🎩"), ("white rabbit", "🐇")],
                [("cap", "🧢"), ("fish", "🐟"), ("book", "📕")]),
            ("🐧", "🐧", "Fish, ice and a scarf. It's hot here!", [("fish", "🐟"), ("ice", "🧊"), ("scarf", "🧣")],
                [("fire", "🔥"), ("boots", "🥾"), ("banana", "🍌")]),
        ];
        // One backdrop for each customer, read by the same number as the pictures in then. A new
        // customer needs an entry in both, or the index throws.
        Backdrop[] where = [new(Place.Market), new(Place.Street), new(Place.Market, Mood.Evening), new(Place.Theatre), new(Place.Beach)];
        // And this is what they wanted it all for.
        Node[] then =
        [
            View(Place.Bedroom, 1.6f, 0, 40, Friend("bear", -60, Pose.Eat, 1.25f, -330, Groceries.HoneyJar).Feels(Feeling.Yummy).Meant(),
                Pic("pillow", -60, -330, 900), Pic("🥄", 560, 0, 480).Floating().Wobbles(14, .2f), Pic("🐝", -660, 300, 230).Moves(-330, 230, .2f, 1.4f)),
            View(Place.Kitchen, 1.8f, 200, 40, Friend("mouse", -360, Pose.Eat, 1.5f, -430, "🧀").Feels(Feeling.Yummy), Pic("🪑", -760, -160, 560).Floating(), Pic("🍞", 360, -160, 760).Floating(), Pic("🧀", 360, 230, 460).Comes(.5f)),
            View(Place.Kitchen, Mood.Evening, 1.5f, -200, 40, Friend("grandma", -430, Pose.Cook, 1.3f, -430).Feels(Feeling.Happy), Pic("🍲", 330, -160, 760).Floating(),
                Pic("🍅", 130, 330, 230).Moves(260, 60, .2f, .7f), Pic(Butter, 560, 360, 230).Moves(420, 60, .6f, .7f)),
            View(Place.Theatre, 1.5f, 0, 40, Friend("zarir", -480, Pose.Cheer, 1.4f, -430).Feels(Feeling.Proud), Pic("🐇", 330, -60, 560).Floating().Moves(330, 230, .2f, .9f),
                Pic("🎩", 330, -230, 640).Floating().Turned(180), Pic("🃏", 700, 260, 260).Turns(360, .3f, 1.4f)),
            View(Place.Beach, 1.5f, 200, 40, Pic("🧊", -60, -300, 760), Friend("🐧", -60, Pose.Cheer, 1.5f, -130).Feels(Feeling.Happy).Meant(), Pic("🐟", 560, -60, 430).Wobbles(14, .2f), Pic("☀️", -700, 330, 300)),
        ];
        // The 15 is five customers with three wishes each. It must grow with them: Serve shows
        // another customer only while answerNum is below this length.
        var part = new introDrag3Answerpart { introSectionCount = 1, answerTypeList = [.. Enumerable.Range(0, 15).Select(Type)] };
        // Pip's two lines come first, so customer n speaks at place n + 2. Who names the figure
        // and Voice the speaker, so they can differ, though here they are the same.
        Tell(part,
            [("pip", "Welcome to my little shop!"), ("pip", "Listen carefully, and put it all in the bag."), .. customers.Select(c => (c.Voice, c.Line))]);
        // Pip's two pictures go with the two lines of welcome, the second kept back. The children
        // of "excercise" are found by number, so only customers may be in it, in their order.
        return On(Place.Market, Scene(part,
            View(Place.Market, 1.5f, 200, 40, Pip(-330, Pose.Wave, 1.5f, -450), Sign("SHOP", 430, -430, Color.Orange)),
            Later(View(Place.Market, 1.8f, -200, 40, Pip(-430, Pose.Listen, 1.6f, -520), Pic("🛍️", 330, -60, 760).Floating())),
            Later(Group("excercise", 0, 0, World.Width, World.Height, customers.Select((c, n) =>
            {
                // A wish gets type n * 3 + i, and the slots below count in the same way, so each
                // thing fits just one slot: the mouse's chair has n = 1 and i = 2, which gives
                // Type(5). No type comes twice among the customers.
                var wishes = c.Wishes.Select((w, i) => (Thing: w, Type: Type(n * 3 + i)));
                // The others have the type None, which no slot here asks for. Three and three make
                // six, as many as Beside has places. Below, (i * 5 + n * 2 + 1) % 6 gives each of
                // the six another place, because 5 and 6 share no divisor: for the first customer
                // 1, 0, 5, 4, 3, 2.
                var goods = wishes.Concat(c.Others.Select(o => (Thing: o, Type: Item.ItemType.None)));
                // The stall is now on one side, now on the other.
                var side = n % 2 == 0 ? 1 : -1;
                // side turns the whole scene round: customer, bag and list stand at minus side,
                // the stall and its goods at plus side. All three slots cover the same bag, so it
                // doesn't matter where on it a thing is let go. Bear's spoon, for example, gets
                // place 0 at -355, 150 and so lies at 45, 150 on a stall whose middle is 400.
                var customer = View(where[n], 1.4f, n % 2 * 400 - 200, 40,
                [
                    Friend(c.Who, -770 * side, Pose.Beg, c.Who switch { "grandma" => 1.15f, "mouse" => 1.7f, "🐧" => 1.5f, _ => 1.25f }, -430),
                    .. c.Wishes.Select((w, i) => Group($"place of {w.Name}", -400 * side, -60, 480, 760, new Slot_C6_L08_V7 { acceptedItemType = Type(n * 3 + i) },
                        Later("inside", Pic(w.Picture, (i - 1) * 115 - 20, 10 + i % 2 * 50, 230)))),
                    Pic("🛍️", -400 * side, -235, 470).Floating(),
                    Stall(400 * side),
                    // What comes first is written above.
                    Panel("list", -335 * side, 350, 300, 250, Color.White, [.. c.Wishes.Select((w, i) => Text(w.Name, 46, 0, 74 - i * 74, 280, weight: 800))]),
                    // Each time they lie in another order.
                    .. goods.Select((g, i) => (Thing: g, At: Beside((i * 5 + n * 2 + 1) % 6))).Select(g => Home(Unframed(DragCard(g.Thing.Thing.Name, 340, 340, g.Thing.Thing.Picture)).With(new Item_C6_L08_V7 { itemType = g.Thing.Type }),
                        g.At.X + 400 * side, g.At.Y)),
                ]);
                customer.Name = c.Who;
                // introDrag3Answerpart looks for the child by this name when the third wish is in
                // the bag.
                then[n].Name = "then";
                // Added last, it lies over the stall, the goods and the bag, and it stays hidden
                // until it is shown .8 after the third right answer.
                customer.Add(Later(then[n]));
                // Only the first customer is there at the start; Serve brings each of the others
                // in with ShowOnly.
                return n == 0 ? customer : Later(customer);
            })))));
    }

    // What Dad has bought is used at once, from breakfast to the night.
    public Node V8()
    {
        // The size comes before the height, as most things change only that. The spot and its
        // picture get the same middle and size, so one clicks on what one sees. The pieces in
        // found are placed on the page and not relative to the thing: the butter at 60, -110 is
        // drawn again at 60, -110.
        static Node Thing(string name, Sprite look, float x, float size = 420, float y = -130, params IEnumerable<IPiece?> found) => Spot(name, x, y, size, size, Pic(look, x, y, size), found);
        // Whoever sits at a table looks over it, and things stand on its cloth.
        static Node Table(string who, Pose pose, Sprite? holds = null, Feeling feels = Feeling.None) => Friend(who, -560, pose, 1.35f, -620, holds).Feels(feels);
        // A cloth has to come after the person at the table to cover the lower half. Where the
        // found pieces bring a new person, they bring the cloth again in the same colour, because
        // the new person would otherwise lie over the old cloth.
        static Node Cloth(Color color) => NearTable(-230, color);
        // Each of these stands on its page and is given to Gone in the pieces of the answer, so
        // both places need the same node. They are made outside the questions for that reason
        // only.
        Node cooks = Table("dad", Pose.Hold, "frying-pan", Feeling.Worried), asks = Table("panda", Pose.Think), sits = Friend("mouse", -790, Pose.Stand, 1.3f, -430).Looks(-8), teddy = Pic("🧸", -600, -190, 520).Floating(),
            dove = AsOne(Pic("🕊️", 0, 330, 270), Pic("✉️", -60, 200, 170));
        // The second argument is the name of a spot on that page, and the picture has to contain
        // it, or there is nothing to find. Or adds names that are not on the page. Spots and added
        // names together make four for each question: butter and soap with jar and tin, or three
        // spots and one more name. Keep to that when changing a page.
        var quiz = AskOnPages(Place.Kitchen, "dad",
            new QuestionPage("Dad's pancakes are sticking to the pan. What does he need?", "butter", AtHome(1.6f, 200, cooks, Cloth("#FFB3C7"),
                Thing("butter", Butter, 60, 560, -110, Gone(cooks), Table("dad", Pose.Cheer, feels: Feeling.Surprised), Cloth("#FFB3C7"),
                    Pic("pancake", -560, 0, 430).Moves(-560, 230, .1f, .4f), Pic(Butter, 60, -110, 560).Floating()),
                Thing("soap", "🧼", 660))).Or("jar", "tin"),
            new QuestionPage("Let's race! Where is the trolley?", "trolley", Shop(1.5f, -200,
                Spot("list", -600, -130, 420, 640, Pip(-600, Pose.Hold, 1.35f, -430, List)),
                Spot("trolley", 200, -90, 720, 720, Trolley(200, 780),
                    Group("race", 200, 0, 0, 0, Dad(-20, Pose.Cheer, .85f, -220).Feels(Feeling.Laughs), Trolley(0, 780)).Moves(400, 0, .1f, 1),
                    Pic("💨", -230, -290, 330).Comes(.2f)))).Or("🚲", "🛴"),
            new QuestionPage("Anything else? Yes, something from the bees.", "honey", View(Place.Garden, 1.5f, 0, 40, asks, Cloth("#FFE08A"),
                Thing("honey", Groceries.HoneyJar, 90, 560, -40, Gone(asks), Table("panda", Pose.Eat, Groceries.HoneyJar, Feeling.Yummy), Cloth("#FFE08A"),
                    Pic("🐝", 90, 330, 260).Moves(-230, 230, .1f, 1), Pic("🐝", 460, 330, 260).Moves(100, 100, .3f, 1)),
                Thing("eggs", Groceries.Eggs, 660, 460, -140))).Or("butter", "tin"),
            new QuestionPage("This letter wants to travel over the sea. Find the bottle!", "bottle", View(Place.Beach, Mood.Evening, 1.5f, 200, 40, dove,
                Thing("tin", Groceries.Tomatoes, -560, 480, -170), Thing("jar", Jar, 660, 480, -170),
                Thing("bottle", Groceries.Water, 60, 560, -120, Gone(dove), Pic("letter in a bottle", 60, -130, 720).Bobs(0, 60, .2f, .6f).Bobs(0, 60, 1.2f, .6f),
                    Flat("wave", 0, -530, 1960, 420, "#3FA3E8", 0)))).Or("butter"),
            new QuestionPage("Knock, knock! Who's asleep in the tin?", "tin", AtHome(Mood.Night, 1.7f, -200, Cloth("#8FD3F5"),
                Thing("butter", Butter, -580, 430, -180),
                Thing("tin", Groceries.Tomatoes, 40, 640, -10, Pic(Groceries.Tomatoes, 40, -10, 640), Pic("💤", 360, 260, 260).Comes(.2f),
                    Pic("🍅", 40, 200, 260).Moves(-230, 330, .1f, .5f), Pic("🍅", 40, 200, 260).Moves(40, 400, .25f, .5f)),
                Thing("bottle", Groceries.Water, 660, 500, -140))).Or("jar"),
            new QuestionPage("Careful, Mouse! Don't sit on the eggs!", "eggs", View(Place.Farm, 1.5f, 0, 40, sits,
                Spot("eggs", 60, -220, 800, 420, Eggs(), Gone(sits), Eggs(),
                    AsOne(InRows(12, 6, 130, 140, 60, -200).Where((_, i) => i % 3 == 1).Select((at, i) => Pic("🐣", at.X, at.Y + 12, 210).Comes(.3f + i * .2f))),
                    Friend("mouse", -620, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised)),
                Thing("honey", Groceries.HoneyJar, 740, 400, -220))).Or("butter", "bottle"),
            new QuestionPage("Grandma is making jam. Where can she put it?", "jar", AtHome(Mood.Evening, 1.6f, 200, Table("grandma", Pose.Beckon), Cloth("#C9B4F2"), Pic("🍓", -330, -230, 230),
                Thing("jar", Jar, 110, 600, -40, Pic("jam", 110, -40, 620).Floating(), Pic("🍓", -230, 330, 260).Moves(30, 130, .1f, .6f), Pic("🍓", 430, 330, 260).Moves(180, 130, .3f, .6f)), Thing("list", List, 690))).Or("tin", "bottle"),
            new QuestionPage("What does Mum want to buy? Look at her list!", "list", View(Place.LivingRoom, Mood.Evening, 1.5f, -200, 40, Mum(-560, Pose.Think, 1.1f),
                Thing("list", List, 90, 520, -130, Panel("paper", 90, -20, 560, 800, "#FFFBF0", AsOne(Enumerable.Range(0, 4).Select(i => Text("soap", 130, 0, 285 - i * 190, 500, weight: 800))))), Thing("tin", Groceries.Tomatoes, 690, 440, -200))).Or("jar", "butter"),
            new QuestionPage("It's so hot! Oh no, the butter!", "butter", View(Place.Beach, 1.4f, 0, 40, Pic("☀️", -330, 240, 400),
                Thing("jar", Jar, -640, 440, -205),
                Thing("butter", Butter, 60, 600, -150, Oval(60, -310, 1000, 190, "#FFD65C", "#F2B632").Grows(1.1f, .2f, 1.5f), Pic(Butter, 60, -190, 480).Floating(),
                    Pic("😎", 40, -170, 210).Comes(.3f)),
                Thing("eggs", Groceries.Eggs, 730, 400, -230))).Or("tin"),
            new QuestionPage("Teddy can drive a trolley, too. Brmm!", "trolley", View(Place.Street, Mood.Night, 1.5f, 200, 40, teddy,
                Spot("trolley", 80, -90, 720, 720, Trolley(80, 780), Gone(teddy),
                    Group("race", 80, 0, 0, 0, Pic("🧸", 10, 110, 480), Trolley(0, 780)).Moves(260, 0, .1f, 1), Pic("💨", -380, -290, 330).Comes(.2f)),
                Thing("bus", "🚌", 740, 460, -200))).Or("🚗", "🚀"));
        // A list of ten things is ticked off.
        foreach (var i in Enumerable.Range(1, 10)) quiz.Add(Named($"tick {i}", Pic("✅", -650 + i * 98, 480, 80)).With(i));
        // The ticks are added to the quiz before it is wrapped here. There are ten for ten
        // questions, from x -552 to 330 in steps of 98; another question needs another tick. The
        // party picture and Dad's last words come at the end.
        return WithCounter(quiz, AtHome(Mood.Night, 1.4f, 0, new Confetti(), FairyLights(),
            Mum(-600, Pose.Laugh, 1.1f), Dad(-80, Pose.Hold, 1.25f, holds: Butter).Feels(Feeling.Proud), Pic("🧸", 460, -180, 520).Floating(), Pic("rubber-duck", 800, -230, 360)))
            .Ends("dad", "Butter! Today I have it, and nothing else.");

        // Each call makes new eggs, as they are needed twice: once to look at, and once among the
        // found pieces, after the mouse is gone. The chicks on that page use the same numbers for
        // InRows and therefore sit on the eggs. They take places 1, 4, 7 and 10 of the twelve, and
        // as they are counted afresh after the choice, they come at .3, .5, .7 and .9.
        static Node Eggs() => AsOne([Box(60, -215, 860, 330, 40, "#C98E5C", "#A8703F"), .. InRows(12, 6, 130, 140, 60, -200).Select(at => Pic("🥚", at.X, at.Y, 180))]);
    }
}
