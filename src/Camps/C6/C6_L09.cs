/*
 * Holds the lesson's cover, words and constants, and builds four of its games: V4 pours juice into
 * three glasses in eight steps, V5 serves six guests at a stall, V6 puts lost words back into a
 * menu, and V7 gives drinks to a queue of twenty. V4 and V7 derive cards, answers and pictures
 * from tables by position, so the rows have to agree in number and order. V5 and V6 hand their
 * texts and pictures to shared helpers. The constants for guests and colours are used by V1 to V3
 * and V8 as well.
 */
using System.Globalization;
using static Kestova.Camps.Drinks;
using static Kestova.Camps.Houses;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Zarir opens a café and sneezes with six glasses in his hands. Everybody gets wet, and everybody wants it again.</summary>
public sealed partial class C6_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Zarir's café", "☕");

    /// <summary>
    /// Eight places and, below, eight hosts: as many as there are methods from V1 to V8.
    /// </summary>
    public override Place[] Places => [Place.Street, Place.Restaurant, Place.Party, Place.Kitchen, Place.Restaurant, Place.Street, Place.Market, Place.Park];

    public override string[] Hosts => ["zarir", "grandma", "zarir", "pip", "grandpa", "zarir", "zarir", "fox"];

    /// <summary>
    /// Names both the picture of the word and the house in the street, so the learner sees the same
    /// café in both.
    /// </summary>
    const string TheCafe = "cafe";

    public override Word[] Words =>
    [
        new("café", TheCafe),
        new("menu", Menu),
        new("coffee", Coffee),
        new("lemonade", Soda),
    ];

    public override Phrase[] Phrases => [("Can I have a tea, please?", "🍵"), ("Here you are.", "doing/rabbit/Hold/🍵")];

    public override Phrase[] Tale => ["Zarir opens a café and carries six glasses at once.", "Soon all the customers are wet, and everybody laughs."];

    /// <summary>
    /// Each is a guest's name and a picture at once. They have to be constants, since Sits in V3
    /// uses Elephant as a case in a switch.
    /// </summary>
    const string Fly = "🪰", Kitten = "🐱", Monkey = "🐵", Elephant = "🐘";
    /// <summary>
    /// Kept as text and not as Color, because they are also built into the names of pictures, such
    /// as "jug/🍎/#B7D84B" or "dripping/#FF9A3D".
    /// </summary>
    const string Orange = "#FF9A3D", Red = "#F0485C", Green = "#B7D84B", Brown = "#8A5233", White = "#FFFFFF", Blue = "#8FD3FF", Yellow = "#FFDD3A";

    /// <summary>
    /// The stool is 100 high and its middle is 50 above the ground, so it stands on the ground
    /// exactly.
    /// </summary>
    static Node OnAStool(string who, float x) => AsOne(Box(x, Ground + 50, 150, 100, 16, "#F2647A", "#C93F5C"), Friend(who, x, Pose.Sit, .95f).Feels(Feeling.Happy));

    static Node Cafe(float x = -560, float size = 760) => House(TheCafe, x, size);

    /// <summary>
    /// Plays in eight sections, one for each line of asked, and each section is a whole picture of
    /// the kitchen with the glasses as full as they are by then. Nothing is carried over while
    /// playing; what earlier steps have changed is worked out here from the rows before.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Jug, string Colour)[] juices =
        [
            ("apple juice", $"jug/🍎/{Green}", Green), ("orange juice", $"jug/🍊/{Orange}", Orange), ("strawberry juice", $"jug/🍓/{Red}", Red),
        ];
        (string Who, int Juice, float Size, int Glass)[] guests = [("bear", 0, 1, 370), ("panda", 1, 1, 370), ("pip", 2, 1.05f, 270)];
        // Guests stand at -700, -140 and 420. Their glasses use the same step of 560 but start at
        // -455, so each is 245 to the right of its guest.
        static float X(int guest) => -700 + guest * 560;
        Node Guest(int guest, Pose pose, float up = 0) => Friend(guests[guest].Who, X(guest), pose, guests[guest].Size, -270 + up);
        // Uses the picture that PaintWhoIsWet registers, with the juice's colour in its name.
        Node Splashed(int guest, Pose pose, string juice) => Guest(guest, pose).Behind(Pic($"dripping/{juice}", 0, 0, 0), -.2f, 1.06f).Feels(Feeling.Laughs);
        // Three bubbles, the middle one 60 higher, which come one after the other at .5, .7 and
        // .9.
        static Node Bubbles(int guest) => AsOne(Enumerable.Range(0, 3).Select(i => Pic("🫧", X(guest) + i * 130 - 130, 300 + i % 2 * 60, 170).Comes(.5f + i * .2f)));
        // How each of them waits, and what comes of it.
        (string Line, int Guest, Pose Waits, Func<Node> Then)[] asked =
        [
            ("Bear's glass first. He likes apple juice.", 0, Pose.Clap, () => Splashed(0, Pose.Cheer, Green)),
            ("I like red. Pour in the strawberry juice!", 2, Pose.Beg, () => Guest(2, Pose.Cheer, 130).Floating().Meant().Bobs(0, 60, .2f, .5f)),
            ("Panda says, \"Something orange, please.\"", 1, Pose.Ask, () => Guest(1, Pose.Dance, 60).Meant()),
            ("More apples for Bear! There is still room.", 0, Pose.Beg, () => AsOne(Guest(0, Pose.Mouth).Feels(Feeling.Surprised), Bubbles(0))),
            ("Panda's glass is only half full. More orange!", 1, Pose.Listen, () => AsOne(Guest(1, Pose.Ears).Feels(Feeling.Laughs), Bubbles(1))),
            ("One more drop of red for the little one.", 2, Pose.Jump, () => Friend("pip", X(2) + 210, Pose.Cheer, .75f, 20).Floating().Meant().Feels(Feeling.Laughs)),
            ("Bear wants it up to the top. Apples again!", 0, Pose.PointUp, () => AsOne(Guest(0, Pose.Drink).Round(.7f).Feels(Feeling.Content), Pic("💦", X(0) + 210, 330, 200).Comes(.6f))),
            ("And now Panda's glass, slowly … stop!", 1, Pose.Hush, () => Splashed(1, Pose.Refuse, Orange)),
        ];
        // Counts how often each guest is served: Bear and Panda three times, Pip twice. The levels
        // of the glasses are divided by this, so a new line in asked changes them by itself.
        int[] steps = [.. guests.Select((_, g) => asked.Count(a => a.Guest == g))];
        // The type of a juice is i1 plus its number, so the order of juices decides it. The slots
        // below and the jugs count in the same way and have to keep doing so. answerSlot is the
        // number of the guest, and each of the two lists has one entry for every section.
        var part = new C6_L09_V4
        {
            answerTypeList = [.. asked.Select(a => Item.ItemType.i1 + guests[a.Guest].Juice)],
            answerSlot = [.. asked.Select(a => a.Guest)],
            rightAudio = "fx:splash",
        };
        Tell(part, [.. asked.Select(a => a.Line)]);
        // In wait, the guest whose turn it is asks, and Bear or Panda, if served just before,
        // still shows what came of it; others stand. In the second section Pip begs while Bear is
        // still wet. Then is a function because its picture is needed twice, as the reward here
        // and as a waiting guest in the next section, and each needs its own nodes.
        return On(Place.Kitchen, Scene(part, asked.Select((a, s) =>
        {
            // Pip is back behind her glass.
            Node[] wait = [.. guests.Select((_, i) => a.Guest == i ? Guest(i, a.Waits) : s > 0 && i < 2 && asked[s - 1].Guest == i ? asked[s - 1].Then() : Guest(i, Pose.Stand))];
            // Made once and kept, since the same node is put into the picture and named by every
            // Follows in this guest's glass.
            var then = Later(a.Then());
            // The counter comes after the guests and covers their lower half. The jugs move on by
            // one place in each section: apple is in the middle at first, then on the right, then
            // on the left, so its place doesn't give the answer away.
            var section = Group($"section {s + 1}", 0, 0, World.Width, World.Height,
                Group("guests", 0, 0, World.Width, World.Height,
                [
                    .. wait, then,
                    // The jugs stand on a board below it.
                    Flat("counter", 0, -245, 1880, 320, "#D9A068", 30), Flat("inside", 0, -240, 1780, 240, "#8A5A3C", 24), Flat("board", 0, -366, 1800, 34, "#F0C090", 10), Flat("top", 0, -112, 1920, 40, "#F0C090", 20),
                ]),
                Group("glasses", 0, 0, World.Width, World.Height, guests.Select((g, i) =>
                {
                    // How many drinks this guest has had before this section. In the seventh, Bear
                    // has had two, so his glass starts at 61.
                    var reached = asked.Take(s).Count(b => b.Guest == i);
                    // Whole numbers, rounded down: three drinks give 30, 61 and 92, two give 46
                    // and 92. The last is 92 for everybody, so a full glass still has a rim.
                    int Full(int drinks) => drinks * 92 / steps[i];
                    // The middle is half a glass above -108, so big and small glasses stand on the
                    // same line. Each slot takes only its guest's own juice. Every level from 1 up
                    // lies ready but hidden in "fuller", with a jug that tips and leaves, and only
                    // in the glass of the guest whose turn it is does a level also bring on the
                    // reward.
                    return Group(g.Who, -455 + i * 560, -108 + g.Glass / 2, g.Glass * .9f, g.Glass,
                        new Shape { Color = Color.Clear }, new Hitbox(), new Slot_C6_L09_V4 { acceptTypeList = [Item.ItemType.i1 + g.Juice] },
                        Pic(Glass(juices[g.Juice].Colour, Full(reached)), 0, 0, g.Glass), Group("front", 0, 0, 0, 0), Group("name", 0, 0, 0, 0),
                        Group("fuller", 0, 0, g.Glass, g.Glass,
                            Enumerable.Range(1, steps[i]).Select(n => Later(Group($"{n}", 0, 0, g.Glass, g.Glass,
                                i == a.Guest ? new Follows { before = wait[i], then = then } : null,
                                Pic(Glass(juices[g.Juice].Colour, Full(n)), 0, 0, g.Glass),
                                Pic(juices[g.Juice].Jug, 60, g.Glass * .5f + 90, 200).Turns(100, 0, .3f).Leaves(1.5f))))));
                })),
                Group("jugs", 0, 0, World.Width, World.Height,
                    juices.Select((j, i) => Group(j.Name, (i + s + 1) % 3 * 480 - 480, -242, 225, 225,
                        new Shape { Color = Color.Clear }, Pic(j.Jug, 0, 0, 225), new Item_C6_L09_V4 { itemType = Item.ItemType.i1 + i }, WrongSign(150)))));
            // Only the first section is there from the start; the others wait until they are
            // revealed.
            return s == 0 ? section : Later(section);
        })));
    }

    // A stall with two boards and a striped roof.
    static Node[] Stall(float x, float foot, float width, float step) =>
    [
        Shelf(2, x, foot, width, step),
        .. SideBySide((int)(width / 102), 108).Select((at, i) => Flat("stripe", x + at, foot + 2 * step + 60, 110, 130, i % 2 == 0 ? "#F2647A" : Color.White, 44)),
    ];

    // A guest comes in the morning, and another one at night.
    static Node Hours() => WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Night, Mood.Rain, Mood.Evening }.Select((hour, i) => Landscape(new(Place.Street, hour), 1.4f, i * 120 - 300, 60)));

    /// <summary>
    /// Hours has six backdrops for the six guests, and the six views in Then follow the same order,
    /// down to the hour: Owl's is at night and Rabbit's in the rain. A guest who is added or moved
    /// must be so in all three. The third text of each guest names one of the goods and has to
    /// match it. Stall gets as many stripes as fit by whole numbers: a width of 820 gives 8.
    /// </summary>
    public Node V5() => On(Place.Street,
        GuestTable.Serving(new C6_L09_V5(), [Hours(), .. Stall(GuestTable.GoodsX, GuestTable.GoodsY - 295, 820, 300)],
            [("tea", Tea), ("coffee", PictureOf("coffee")), ("lemonade", PictureOf("lemonade")), ("milk", Milk), ("cake", "🍰"), ("menu", PictureOf("menu"))],
            new("grandpa", "Good morning! Can I have a coffee, please?", "coffee", "Thank you. Now both my eyes are open.",
                "No! I can't wake up with that.", "Hurry up! I'm asleep already.", Pose.Clap, 1.2f),
            new("pip", "Can I have something with bubbles, please?", "lemonade", "Hic! Thank you! Hic!", "Where are the bubbles?", "Hurry up! My tongue is dry.", Pose.Drink, 1.35f),
            new("bear", "A piece of something sweet with cream, please.", "cake", "Thanks! Can I have another piece?", "I can't eat that!",
                "Hurry up! My tummy is singing.", Pose.Beg, 1.2f),
            new("owl", "What do you have? I'd like to read it.", "menu", "Thank you. I read it every night.", "There are no words on that!",
                "Hurry up! It's nearly morning.", Size: 1.3f),
            new("rabbit", "Can I have a hot tea, please?", "tea", "Thank you. Even my ears are warm now.", "But that isn't tea!",
                "Hurry up! I have a race at three.", Pose.Clap, 1.2f),
            new(Kitten, "Meow! Can I have something from the cow?", "milk", "Purr! That means thank you.", "No, thanks. That isn't from a cow!",
                "Hurry up! I can climb curtains!", Pose.Drink, 1.25f))
        .Then(
            View(Place.Street, 1.7f, 0, 60,
                Friend("grandpa", 0, Pose.Hold, 1.35f, -400, Coffee).Feels(Feeling.Surprised).Meant().Bobs(0, 90, .3f, .5f).Bobs(0, 90, 1, .5f),
                Pic("⚡", -430, 330, 230).Comes(.3f), Pic("⚡", 430, 330, 230).Comes(.4f)),
            View(Place.Street, 1.5f, 200, 60,
                [Friend("pip", -100, Pose.Cheer, 1.3f, -330).Meant().Feels(Feeling.Surprised).Moves(-100, -160, .2f, 1.5f),
                    .. Enumerable.Range(0, 6).Select(i => Pic("🫧", i * 290 - 780, i % 2 * 330 - 160, 290).Comes(.2f + i * .15f))]),
            View(Place.Street, Mood.Evening, 1.6f, -200, 60, Friend("bear", -480, Pose.Beg, 1.35f, -430).FacingRight().Round(1).Feels(Feeling.Yummy), Pic("💭", 400, 60, 860), Pic("🍰", 400, 120, 480).Comes(.4f)),
            View(Place.Bedroom, Mood.Night, 1.6f, 0, 60, Friend("owl", -430, Pose.Read, 1.5f, -430, Menu).Feels(Feeling.Happy), Big(Menu, 360, -20, 760), Pic("🌙", -800, 330, 230)),
            View(Place.Street, Mood.Rain, 1.5f, 200, 60, Friend("rabbit", 0, Pose.Drink, 1.5f, -500, Tea).Feels(Feeling.Content), Pic("♨️", -330, 330, 230).Comes(.3f), Pic("♨️", 330, 330, 230).Comes(.5f)),
            View(Place.LivingRoom, Mood.Evening, 1.5f, -200, 60, Friend(Kitten, 0, Pose.Drink, 1.5f, -480, Milk).Feels(Feeling.Content), Pic("❤️", 430, 330, 230).Comes(.4f), Pic("❤️", -430, 300, 170).Comes(.7f))));

    public Node V6()
    {
        // The word in brackets is the gap, and each sentence has its own picture, which changes
        // when the word is back. Among holds three choices for each sentence, in the same order,
        // and the right word has to be one of them: "menu" stands first for the third sentence.
        // The spilt water on the first page belongs to the gaps alone, so it carries OnlyWithGaps.
        return FillTheGaps(new C6_L09_V6(), ("I'm writing a new menu.", Page(Place.Street, Mood.Evening, Cafe(470, 840), Friend("zarir", -330, Pose.Write, 1.3f),
                AsOne(new OnlyWithGaps(), Pic("💦", -470, 60, 260).Mirrored(), Pic(Glass(White, 20), -170, -85, 170).Turned(-82), Pic("💧", -290, -150, 90)))),
                "Splash! Now there's water on it. Put the words back!",
                ("Our [coffee] is black and strong, and free for all teachers.",
                    Page(Place.Street, Mood.Evening, Friend("zarir", -500, Pose.Hold, 1.1f, holds: Coffee),
                        Until(Friend("👩🏻‍🏫", 350, Pose.Drink, 1.1f, holds: Coffee), Friend("👩🏻‍🏫", 350, Pose.Jump, 1.1f).Feels(Feeling.Surprised),
                            Pic("⚡", 80, 300, 200), Pic("⚡", 640, 300, 200)))),
                ("Here you are: a [lemonade] with a straw and an umbrella.",
                    Page(Place.Street, Mood.Evening, Until(Friend("pip", -480, Pose.Clap, 1.3f), Friend("pip", -330, Pose.Drink, 1.3f, holds: Soda), Pic("🫧", -560, 330, 200)), Big(Soda, 180, -70, 560), Pic("☂️", 205, 215, 210).Turned(-8))),
                ("You can read the [menu] in the dark. It shines!",
                    Page(Place.Street, Mood.Night,
                        Friend("owl", -480, Pose.Point, 1.3f),
                        Then(Pill("light", 220, -10, 760, 760, "#FFE58A80")),
                        Big(Menu, 220, -10, 480))),
                ("In my [café] nobody sits alone.",
                    Page(Place.Street, Mood.Evening, Cafe(-530, 800), Friend("snail", -200, size: 1.2f), Table(130, Ground, 330, 200, "#FFF3D6"), Pic(Coffee, 130, -65, 170),
                        Friend("zarir", 660, Pose.Explain, 1.05f), Then(OnAStool("mouse", -420), OnAStool("🐸", 360)))),
                ("Our [tea] is hot, and our chairs are soft.",
                    Page(Place.Street, Mood.Evening, Pic("armchair", -260, -60, 680),
                        Until(Friend("grandma", -265, Pose.Sit, 1.05f, -300).Feels(Feeling.Content), Friend("grandma", -265, Pose.Sit, 1.05f, -300).Feels(Feeling.Asleep),
                            Pic("💤", 30, 330, 230)),
                        Big(Tea, 420, -150, 420)))).GoOn()
            .Among(("coffee", "milk", "juice"), ("lemonade", "coffee", "milk"), ("menu", "café", "juice"), ("café", "menu", "glass"), ("tea", "juice", "lemonade"));
    }

    /// <summary>
    /// Button names the card's node only. The word that is matched and shown is Name, so the card
    /// "Wine" is juice and "Beer" is milk. Guests says how many people will ask for the drink.
    /// </summary>
    public Node V7()
    {
        (string Button, string Name, string Order, Sprite Picture, string Line, int Guests)[] drinks =
        [
            ("Coffee", "coffee", "a coffee", Coffee, "Coffee smells good, but it's for grown-ups.", 3),
            ("Water", "water", "some water", Water, "Water is for everybody, and for the plants.", 4), ("Tea", "tea", "a tea", Tea, "Tea is hot. Drink it slowly!", 3),
            ("Wine", "juice", "a juice", Juice, "Juice is fruit that you can drink.", 4), ("Soda", "lemonade", "a lemonade", Soda, "Lemonade tickles your nose.", 2),
            ("Beer", "milk", "some milk", Milk, "Milk for the kittens, and for strong bones.", 4),
        ];
        // Twenty people, as many as the numbers in Guests add up to: 3 + 4 + 3 + 4 + 2 + 4. The
        // two are read by the same index, so if they differ, building the page throws. The wishes
        // go round by turns: all six drinks, all six again, five without lemonade, then water,
        // juice and milk. Only four turns are made, so a fifth guest for one drink would be left
        // out.
        string[] people =
        [
            "grandpa", "pip", "grandma", "jun", "panda", Kitten, "dad", "fox", "owl", "mei", "bear", "🐸", "mum", "rabbit", "mouse", "🐷", "robot", Monkey, "🐯",
            "🐶",
        ];
        // One of each kind after the other, as long as there are any.
        int[] wishes = [.. Enumerable.Range(0, 4).SelectMany(turn => drinks.Index().Where(d => d.Item.Guests > turn).Select(d => d.Index))];
        // Made before the cards, because each card is given its buttonCallBack.
        var part = new C6_L09_V7 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        // One line with its sound for each drink, in the order of drinks, which is also the order
        // of the cards.
        part.Content = [.. drinks.Select(d => new FrameModel { contentList = [d.Line], clipList = [Spoken(d.Line)] })];
        part.dragItems = [.. drinks.Select(d => new Card { _identifier = d.Name })];
        part.dragItemList = [.. drinks.Select(d => Loose(d.Button, d.Picture, 215).Calls(part.buttonCallBack))];
        string[] asks = ["Can I have {0}, please?", "Hello! I'd like {0}, please.", "Could I have {0}, please?"];
        part.orders = [.. wishes.Select((w, i) => $"<by={people[i]}>{string.Format(CultureInfo.InvariantCulture, asks[i % 3], drinks[w].Order)}")];
        // The first six guests want the six drinks once each, so a bubble with the words helps
        // with every drink one time. The waiting picture and the bubble are one node, and so
        // Instead takes both away when the guest drinks.
        part.slotItemList = [.. people.Select((who, i) =>
        {
            var drink = drinks[wishes[i]];
            var waits = AsOne(
                Friend(who, -110, Pose.Beg, 1.05f, -430).FacingRight(),
                // Who has seen all six words listens from then on.
                i < drinks.Length ? Says(drink.Order, 185, 300, 330) : null);
            return Group($"guest {i + 1}", 0, 0, 700, 860, new Shape { Color = Color.Clear }, new Springy(), waits,
                Later("right", Group("", 0, 0, 700, 860, new Instead { of = waits }, Friend(who, -110, Pose.Drink, 1.05f, -430, drink.Picture).FacingRight(), Pic("❤️", 220, 290, 230).Comes(.2f))));
        })];
        // Has to give the same names as the groups above, "guest 1" to "guest 20".
        part.slotItems = [.. wishes.Select((_, i) => new Card { _identifier = $"guest {i + 1}" })];
        // The pair of drink and guest that is right, such as "coffee,guest 1". The guest's number
        // keeps two people with the same wish apart.
        part.problems = [.. wishes.Select((w, i) => new Question { _answer = $"{drinks[w].Name},guest {i + 1}" })];
        // Three columns at -115, 110 and 335, centred on the stall at 110.
        static float X(int i) => 110 + (i % 3 - 1) * 225;
        // Two rows, 290 apart, which is the step between the boards of the stall. If one is
        // changed, the drinks no longer stand on the boards.
        static float Y(int i) => i < 3 ? 98 : -192;
        // Zarir shows what he has.
        Node Shows(Pose pose, Sprite? holds = null) => Friend("zarir", 790, pose, 1, -430, holds);
        // Kept in a variable, because six hidden pictures replace this very node, one for each
        // drink he holds up.
        var zarir = Shows(Pose.Stand);
        // The queue has a single place, so the guests come to the same spot one by one. The lights
        // and the drinks are put at the same X and Y, and the drinks come last in order to lie in
        // front of the boards and of the light. Lights and pictures bear the drink's Name, not
        // that of its card.
        return On(Place.Market, Scene(part,
            Group("pictures", 0, 0, 0, 0, drinks.Select(d => Later(d.Name, AsOne(new Instead { of = zarir }, Shows(Pose.Hold, d.Picture))))),
            Group("queue", -630, 0, 700, 860, [new Queue { places = [new(0, 0)] }, .. part.slotItemList]),
            Group("counter", 0, 0, 0, 0, Stall(110, -330, 740, 290)),
            Group("marks", 0, 0, World.Width, World.Height,
                drinks.Select((d, i) => Group(d.Name, X(i), Y(i), 200, 200, Later("right", Pill("light", 0, 0, 220, 220, Color.Yellow))))),
            zarir,
            Group("drinks", 0, 0, World.Width, World.Height, part.dragItemList.Select((card, i) => Group("place", X(i), Y(i), 200, 200, card)))));
    }
}

/// <summary>Is seen while words are missing, and not while the sentences are told.</summary>
public sealed class OnlyWithGaps : Component
{
    /// <summary>
    /// Runs when the node is shown and decides by where it hangs, so the same picture can be used
    /// on both kinds of page.
    /// </summary>
    protected override void OnShown()
    {
        // Goes up from the parent until a node called "sentences" or the top is reached; null at
        // the end means that there is none, and only then is the picture seen. Renaming that node
        // would leave the water visible while the sentences are told.
        var above = Node.Parent;
        while (above is not null && above.Name != "sentences") above = above.Parent;
        // Made clear and not removed, so the node can be seen again if it is shown elsewhere.
        Node.Opacity = above is null ? 1 : 0;
    }
}
