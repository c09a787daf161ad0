/*
 * Holds the lesson about the town: its words, its painted pictures and the scenes V1 to V8, each
 * of which builds a tree of nodes and returns it. PaintHouses registers the pictures by name when
 * the module loads, so that scenes can ask for them by a string. The scenes share small builders
 * for the figures, the cheese and the rooms, and the table `places` with a sentence and a question
 * for a place. After building, components in the tree carry on: those on the marks of houses and
 * words act when a mark is shown or hidden, and they compare the part's section number with
 * introSectionCount to know telling from asking.
 */
using static Kestova.Camps.Houses;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Mouse's cousin from the village carries a cheese through the town. It's for Grandma, and it gets smaller and smaller.</summary>
public sealed partial class C6_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Our town", "🏙️");

    /// <summary>
    /// Eight entries, one for each scene from V1 to V8, and in that order. Hosts has to keep the
    /// same length and order.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.Hills,
        Place.Bedroom,
        Place.Street,
        Place.Street,
    ];

    public override string[] Hosts => ["mouse", "owl", "pip", "mouse", "jun", "mouse", "rabbit", "fox"];

    /// <summary>
    /// Bank, Hospital, Shop and Town are this class's own pictures, while Cinema and PostOffice
    /// come from Houses. Station and park aren't in this list, which is why they bring a picture of
    /// their own in `places` and are treated apart where names are turned into pictures.
    /// </summary>
    public override Word[] Words =>
    [
        new("bank", Bank),
        new("hospital", Hospital),
        new("cinema", Cinema),
        new("post office", PostOffice),
        new("shop", Shop),
        new("town", Town),
    ];

    public override Phrase[] Phrases => ["There is a bank next to the station.", "Is there a cinema?"];

    /// <summary>
    /// The quotation opened in the second piece is closed in the third, so the pieces belong
    /// together in this order.
    /// </summary>
    public override Phrase[] Tale => ["Cousin Mouse comes from a small village.", "She looks at the station and says, \"What a big house!", "Who lives here?\""];

    // Here one sees beds and bread through the windows, and a town is all its houses on a hill.
    const string Bank = "bank with doors", Hospital = "light hospital", Shop = "corner shop", Town = "town on a hill";

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the module is used, so the
    /// names are known by the time a scene asks for them. It has to stay static, without parameters
    /// and at least internal. Each picture is handed over as a function that draws it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintHouses()
    {
        Sprite.Paint(Shop, 768, () => Group("", 0, 0, 640, 640,
            Stretched("scenery/shop front", 0, -8, 620, 580),
            Pic("🧀", -170, -110, 170), Pic("🍞", -10, -105, 170),
            Panel("board", 0, 164, 300, 74, "#E8505B", Text("SHOP", 56, 0, 0, 320, color: Color.White, weight: 800))));
        // Houses.Bank must be written in full. Plain Bank means the constant of this class, the
        // very picture being painted here, and it would then contain itself. The doors stand at
        // -40 and 40, and their coins at half of that, close to the gap.
        Sprite.Paint(Bank, 768, () => Group("", 0, 0, 640, 640,
            Pic(Houses.Bank, 0, 0, 640),
            Scenic.Box(0, -130, 176, 270, 16, "#8A6A3C", "#6B4E28").Shaded(8),
            AsOne(new[] { -40, 40 }.Select(x => AsOne(Scenic.Box(x, -134, 72, 246, 8, "#F2C15A", "#D79A33"), Scenic.Box(x, -80, 44, 90, 6, "#FFDF94"), Pic("🪙", x * .5f, -160, 30))))));
        // Two values of x times two of y make four windows, at -180 and 180 and at 120 and -50.
        // The bed sits 12 below the middle of its window.
        Sprite.Paint(Hospital, 768, () => Group("", 0, 0, 640, 640,
            Scenic.Box(0, -30, 560, 540, 22, "#FFFFFF", "#DDE8F2").Shaded(10), Scenic.Box(0, 236, 610, 46, 18, "#7CCBEA", "#4CA2CF").Shaded(8),
            AsOne(from x in new[] { -180, 180 }
                  from y in new[] { 120, -50 }
                  select AsOne(
                Scenic.Box(x, y, 166, 136, 18, "#8FB9D6"), Scenic.Box(x, y, 144, 114, 10, "#FFF3C4", "#FFE08A"), Pic("🛏️", x, y - 12, 112))),
            Scenic.Box(0, 130, 150, 150, 24, "#F2364D", "#C9203A").Shaded(8), Scenic.Box(0, 130, 104, 36, 6, Color.White), Scenic.Box(0, 130, 36, 104, 6, Color.White),
            Scenic.Box(0, -168, 164, 264, 14, "#4CA2CF", "#3780AB"), Scenic.Box(0, -168, 10, 250, 2, "#DDF3FF"),
            Pic("🚑", 195, -228, 200)));
        // The ground for farm, park, garden and town. It comes first in their lists, so that the
        // rest stands on it.
        static Node Hill() => Scenic.Cut("M -320 290 Q -330 -50 -220 -60 L 220 -60 Q 330 -50 320 290 Z", 0, "#A5DC7C", "#5FAE4A");
        // This name and the next follow the pattern "{place} on a hill", which V8 puts together
        // from the word. Renaming one would leave its poster without a picture.
        Sprite.Paint("farm on a hill", 768, () => Group("", 0, 0, 640, 640,
            Hill(), Pic("barn", -110, 110, 330), Pic("🌻", 190, 60, 150), Pic("🚜", 150, -170, 220), Pic("🐄", -190, -180, 190)));
        Sprite.Paint("park on a hill", 768, () => Group("", 0, 0, 640, 640,
            Hill(), Pic("🌳", -180, 130, 290), Pic("🌳", 190, 120, 260), Oval(40, -60, 430, 170, "#E9D9A8", "#CDB987"), Oval(40, -56, 396, 140, "#8AD3F5", "#4FA8DE"), Pic("bench", -170, -200, 220), Pic("🌷", 180, -210, 150)));
        // The fence stands in the list between two rows of four flowers, so the tall ones are
        // behind it and the small ones in front. i % 2 changes the kind from flower to flower and
        // sets the second and fourth tall one 20 lower.
        Sprite.Paint("garden on a hill", 768, () => Group("", 0, 0, 640, 640,
            Hill(), AsOne(SideBySide(4, 140).Select((x, i) => Pic(i % 2 == 0 ? "🌻" : "🌹", x, 80 + i % 2 * -20, 230))),
            Pic("scenery/white fence", 0, -100, 620), AsOne(SideBySide(4, 140).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", x, -215, 150)))));
        Sprite.Paint("card to Grandma", 512, () => Group("", 0, 0, 640, 640,
            Scenic.Box(0, 0, 640, 560, 30, "#FFFFFF", "#E6EDF8").Shaded(8), Text("Grandma", 140, 0, 130, 600, weight: 800), Pic("❤️", 0, -80, 230)));
        // The cheese wheel itself with a ribbon over it: that's why the parcel in V8 is round.
        Sprite.Paint("parcel with a bow", 768, () => Group("", 0, 0, 640, 640, Pic("cheese wheel", 0, 0, 640), Pic("🎀", 0, 0, 300)));
        // Three houses stand behind the road and three in front of it, which is why the road is
        // cut between them in the list. Bank and Hospital are the pictures painted above, so a
        // change to those shows here as well.
        Sprite.Paint(Town, 768, () => Group("", 0, 0, 640, 640,
            Hill(),
            House(Bank, -190, 250, 0), House("🏡", 200, 240, 0), House(Hospital, 10, 320, 20),
            Scenic.Cut("M -316 130 Q 0 20 316 130 L 319 190 Q 0 80 -319 190 Z", 0, "#E3E8EF", "#BCC6D6"),
            House(Cinema, -195, 250, -240), House("🏠", 205, 240, -240), House(PostOffice, 10, 270, -270)));
    }

    /// <summary>
    /// These strings are the figures' names for Friend, and in V1 they also say who speaks a line.
    /// V8 uses Visitor for Grandma too, in other clothes.
    /// </summary>
    const string Visitor = "🐭", Banker = "👨🏻‍💼", Doctor = "👩🏻‍⚕️", Postman = "👨🏻";

    /// <summary>
    /// The straw hat is what makes the Visitor figure the cousin. No height can be given here, so
    /// callers who want her somewhere other than Friend's usual height add At(x, y).
    /// </summary>
    static Node Cousin(float x,
        Pose pose = Pose.Stand, float size = 1.5f, Sprite? holds = null) => Friend(Visitor, x, pose, size, holds: holds, wears: "👒");

    // The more bites the cheese has, the rounder she is.
    static Node Mouse(float x, Pose pose, int bites, float size = 1.4f, Sprite? holds = null)
    {
        var mouse = Friend("mouse", x, pose, size, holds: holds);
        // Each bite adds 3.5 percent to her width and nothing to her height: 0 bites give 1, 12
        // bites give 1.42. This sets the whole scale, so a scale put on her earlier would be lost.
        mouse.Scale = new(1 + bites * .035f, 1);
        return mouse;
    }

    /// <summary>
    /// Gives a name and draws nothing: Cheese(7) is "cheese with 7 bites". The scenes ask for 0 to
    /// 7, and a higher number needs a picture of that name first. Mouse takes her bites separately,
    /// so she can have 12 when no cheese is left.
    /// </summary>
    static Sprite Cheese(int bites) => $"cheese with {bites} bites";

    // Here are parcels, and nothing that a shop has.
    static Node PostRoom(Mood hour, float x, params IEnumerable<IPiece?> with) => Inside(Place.Shop, hour, x,
    [
        .. new[] { -100f, 230 }.SelectMany(y => SideBySide(7, 270).Select((at, i) => Pic((i + y) % 3 == 0 ? "✉️" : "📦", at, y + 118, 200)).Prepend(Plank(0, y, 1900, 36))),
        .. with,
    ]).Bare(Furnishing.All | Furnishing.Window);

    static Node Hugging()
    {
        var both = Together("mouse", Pose.Hug, Visitor, 260, 1.5f);
        // Together is given no hat, so the cousin gets hers afterwards. She is found by her
        // figure's name.
        both[Visitor].Get<Actor>()!.Wears = "👒";
        return both;
    }

    /// <summary>
    /// Thirteen pages, each with who speaks, what is said and the picture. The number of bites ties
    /// them together: the cheese goes from 0 at the station over 4 in the bank to 7 in the
    /// hospital, and Mouse grows with it. In the post office the cheese is gone, Mouse has 8 bites,
    /// and the cousin holds the card instead. Whoever adds a page should give both the count that
    /// fits between its neighbours. Other scenes repeat some of these counts, such as 7 in the
    /// hospital.
    /// </summary>
    public Node V1() => Story(
        ([(Visitor, "What a big house! Who lives here?")],
            Plots(Mood.Day, Station, 330, 820,
                Cousin(330, Pose.Carry, holds: Cheese(0)).Walks(-330).Looks(6, -6, at: 2.2f),
                Mouse(1300, Pose.Run, 0).Walks(700, 1.5f).Does(Pose.Wave, 3))),
        ([("mouse", "Nobody! It's the station. Welcome to our town!")],
            Plots(Mood.Day, Station, -420, 800, Hugging(), Pic(Cheese(1), 700, -235, 230))),
        ([(Visitor, "Is there a post office? This cheese is for Grandma.")],
            Plots(Mood.Day, [],
                Cousin(-480, Pose.PointUp),
                Big(Cheese(2), 0, -160, 400),
                Tag("Grandma", 20, -170),
                Mouse(500, Pose.Think, 2).Looks(-8, 4))),
        ([(Visitor, "Hello! Are you the postman?")],
            Plots(Mood.Day, Bank, -540, 840,
                Friend(Banker, -180, Pose.Count, .85f).Does(Pose.Shrug, 2),
                Cousin(250, Pose.Wave, 1.25f),
                Mouse(660, Pose.Eat, 3, 1.2f, "🧀"))),
        ([(Banker, "No, this is a bank. What a lovely piece of gold!")],
            Page(Place.Museum,
                Friend(Banker, -330, Pose.Explain, 1.1f),
                Table(420, Ground, 700, 220, "#8FC7E8"),
                Gold(200),
                Pic(Cheese(4), 420, -20, 210).Comes(2),
                Gold(640),
                Cousin(-760, size: 1.3f).Feels(Feeling.Surprised))),
        ([(Visitor, "That isn't gold. That's my cheese!")],
            Page(Place.Museum,
                Friend(Banker, -330, Pose.Pull, 1.1f).AtIt(),
                Cousin(280, Pose.Pull, 1.7f).AtIt(),
                Big(Cheese(5), -10, -160, 300).Turns(-12, .8f, .5f).Turns(12, 1.6f, .5f).Turns(0, 2.6f, .4f),
                Mouse(740, Pose.Cheer, 5))),
        ([(Visitor, "Help! There is a giant cat in this building!")],
            Page(
                new Backdrop(Place.Theatre, Mood.Night),
                Screen("🐱"),
                Seats(),
                Friend(Visitor, -300, Pose.Crawl, 1.5f).Moves(620, Ground, .4f, 3).Feels(Feeling.Scared),
                Pic("👒", -560, -300, 150))),
        ([("mouse", "It's only the cinema. I love it here!")],
            Page(
                new Backdrop(Place.Theatre, Mood.Night),
                Screen("🐈"),
                Mouse(-260, Pose.Eat, 6, 1.6f, Cheese(6)),
                Cousin(330, Pose.Sit).Feels(Feeling.Surprised).Looks(-8))),
        ([(Doctor, "This is a hospital. Oh dear, your cheese has holes!")],
            Page(Place.Hospital,
                Friend(Doctor, -380, Pose.Kneel, 1.1f),
                Big(Cheese(7), 20, -130, 440),
                Plaster(-60, -190, 1),
                Plaster(60, -110, 2),
                Plaster(110, -230, 3),
                Cousin(430, Pose.Stand).Feels(Feeling.Worried),
                Mouse(760, Pose.Laugh, 7))),
        ([(Postman, "Yes, this is the post office! But where is your cheese?")],
            Plots(Mood.Day, PostOffice, -460, 840,
                Friend(Postman, 50, Pose.Wave, .8f, wears: "pilot's cap").Dressed("#3DA66B", "#2F4B80").Does(Pose.Think, 2.8f),
                Cousin(410, Pose.Hold, 1.2f, "card to Grandma").Feels(Feeling.Surprised),
                Mouse(740, Pose.Stand, 8, 1.15f).Feels(Feeling.Shy))),
        ([("mouse", "Oops! It's in my tummy.")],
            Plots(Mood.Day, PostOffice, -500, 840,
                Mouse(80, Pose.Stand, 12, 2).Feels(Feeling.Shy),
                Cousin(600, Pose.Hold, 1.5f, "card to Grandma").Feels(Feeling.Surprised))),
        ([(Visitor, "Is there a shop, too?")],
            Plots(Mood.Day, [-480], House(Bank, -480, 800, Plot), Cousin(170, Pose.Ask, 1.4f), Mouse(660, Pose.Think, 9, 1.3f))),
        ([("mouse", "Yes! There is a shop next to the bank!")],
            Plots(Mood.Day, [-630, 170],
                House(Bank, -630, 620, Plot), House(Shop, -10, 660, Plot), new Confetti(),
                Big("cheese wheel", 720, -280, 250).Moves(320, -280, .4f, 1.6f).Turns(200, .4f, 1.6f),
                Cousin(920, Pose.Push, 1.05f).AtIt().Moves(510, Ground, .4f, 1.6f).Does(Pose.Cheer, 2.2f),
                Mouse(1250, Pose.Run, 9, 1.05f).Moves(825, Ground, .4f, 1.6f))))
        .Speaks(Visitor, with: "rabbit");

    /// <summary>
    /// The text gets 240 of the 260, which keeps a small margin inside the panel.
    /// </summary>
    static Node Tag(string name, float x, float y) => Panel("tag", x, y, 260, 84, Color.White, Text(name, 52, 0, 0, 240, weight: 800));

    // The houses of the town, row behind row, up to the horizon.
    static IEnumerable<Node> Roofs(float y, float size = 1) =>
        from row in Enumerable.Range(0, 4).Reverse()
        from house in SideBySide(9 + row * 2, 1960 / (8 + row * 2)).Index()
        select House(((house.Index + row * 2) % 5) switch { 0 => "🏠", 1 => "🏢", 2 => "🏡", 3 => "🏠", _ => "🏬" }, house.Item, (270 - row * 40) * size, y + row * 85 * size);

    /// <summary>
    /// Two coins below and one on top, in one group, so that V6 can wash out the whole heap.
    /// </summary>
    static Node Gold(float x) => Group("gold", x, -40, 200, 160, Pic("🪙", -45, -30, 110), Pic("🪙", 45, -30, 110), Pic("🪙", 0, 40, 110));

    /// <summary>
    /// `at` is when the plaster appears, so several with rising numbers come one after another.
    /// </summary>
    static Node Plaster(float x, float y, float at) => Pic("🩹", x, y, 110).Comes(at);

    /// <summary>
    /// `seen` can wrap the film before it goes on the screen, as V6 does with Washed. Without it
    /// the plain picture isn't even made, and Big puts the film there instead.
    /// </summary>
    static Node Screen(Sprite film, Func<Node, Node>? seen = null) => Panel("screen", 0, 190, 1120, 580, "#EAF4FF", seen?.Invoke(Pic(film, 0, 0, 560)) ?? Big(film, 0, 0, 560));

    static Node Seats() => Group("seats", 0, -300, 1800, 200, SideBySide(7, 260).Select(x => Flat("seat", x, 0, 220, 190, "#B3405A", 50)));

    // One sentence for each place, and one to find it by.
    static readonly Word[] places =
    [
        Taught("bank", "The bank looks after our coins.", "Zarir has a hundred coins. Where does he take them?"),
        Taught("hospital", "There are kind doctors in the hospital.", "Bear's head hurts. Where does he go?"),
        Taught("cinema", "It's dark in the cinema.", "Rabbit asks, \"Is there a cinema here?\" Show her!"),
        Taught("post office", "We buy stamps at the post office.", "Your parcel is for Grandma. Where do you take it?"),
        Taught("shop", "The shop sells everything.", "We need eggs, bread and jam."),
        Taught("town", "A town has lots of streets.", "Where can you find lots of houses and streets?"),
        new("station", Station, "The train is leaving the station.", "Mouse's cousin is going home by train. Where does she get on?"),
        new("park", "place Park", "We play football in the park.", ""),
    ];

    // A view of a street, with a sign that says what is to be seen.
    static Node View(string name, Mood hour, float[] doors, params IEnumerable<IPiece?> with) =>
        Plots(hour, doors, [.. with, Sign(name, 710, -400, Color.Green, Math.Max(330, name.Length * 42))]);

    /// <summary>
    /// First owl shows seven views of the town, then six sentences are to be judged, three true and
    /// three false. Page is what one sees while judging, and Truth what is inside, added to the
    /// same page under the name "truth". Five truths are whole rooms that cover the page. On the
    /// moon it is a few stones, which join what is already there.
    /// </summary>
    public Node V2()
    {
        var part = new C6_L01_V2 { isTutorial = true };
        // Seven lines for the seven views below, in the same order: town, station, bank, cinema,
        // hospital, post office, shop. A line added here needs a view at the same place.
        Tell(part,
            "Look down from the hill. That's our town!",
            "The trains sleep here at night.",
            "There is a bank next to the station.",
            "There is a cinema behind the bank.",
            "A big red cross! That's the hospital.",
            "All our letters start at the post office.",
            "And we buy our bread in this little shop.");
        // Cousin is at the door, and whoever is right looks inside.
        (Node Page, Node Truth, string Line, bool IsTrue, string Reply)[] asked =
        [
            (Plots(Mood.Day, Hospital, -260, 860, Cousin(400, Pose.Eyes, 1.3f).At(400, -420)),
                Page(Place.Hospital, Pic("🛏️", 130, -80, 1000), Pic(Cheese(7), 0, 10, 420), Plaster(-40, -10, .6f), Plaster(70, 60, 1), Friend(Doctor, -680, Pose.Wave, 1.05f)),
                "There is a whale in the hospital.", false, "No! There's a doctor in it, and a bed."),
            (Plots(Mood.Day, Bank, -260, 860, Cousin(400, Pose.Think, 1.3f).At(400, -420)),
                Page(Place.Museum, [Table(-180, Ground, 1100, 200, "#8FC7E8"), .. Heap().Select(at => Pic("🪙", at.X - 180, at.Y, 190)), Pic(Cheese(4), -180, 300, 230).Comes(.5f)]),
                "There are a lot of coins in the bank.", true, "Yes, and one piece of cheese."),
            (Plots(Mood.Day, Shop, -260, 860, Cousin(400, Pose.Hold, 1.3f, Cheese(5)).At(400, -420)),
                Page(Place.Shop, Table(-180, Ground, 1200, 220, "#FFB3C7"), Pic("🍞", -560, 50, 380), Pic("🥛", -170, 40, 340), Pic("🥚", 180, -10, 250)),
                "You can buy bread in the shop.", true, "Yes, and milk, and eggs."),
            (Plots(Mood.Night, Cinema, -260, 860, Cousin(400, Pose.Listen, 1.3f).At(400, -420)),
                Page(Place.Station, Mood.Night, Pic("🚂", -200, -80, 740), Pic("💤", 250, 300, 240).Comes(.4f)),
                "The trains sleep in the cinema.", false, "No! They sleep in the station."),
            (Plots(Mood.Day, PostOffice, -260, 860, Cousin(400, Pose.Nose, 1.3f).At(400, -420)),
                PostRoom(Mood.Day, 0, Pic("📦", -560, -200, 460), Pic("📦", 330, -200, 460), Pic("📦", -110, -200, 460), Mouse(-110, Pose.Nose, 7, 1.1f).At(-110, -40).Floating()),
                "There are parcels in the post office.", true, "Yes. One of them smells of cheese!"),
            (Page(Place.Space, Pic("🌍", 340, 330, 280), Friend("👩🏻‍🚀", -330, Pose.UseATelescope, 1.1f)),
                Group("stones", 0, 0, 0, 0, Pic("🪨", 130, -230, 380), Pic("🪨", 420, -270, 280), Pic("🪨", -700, -260, 280)),
                "There is a town on the moon.", false, "No. There are only stones."),
        ];
        const string wrong = "Really? Think again!";
        // Of the two replies the first is for "yes" and the second for "no", so they change places
        // with IsTrue. "There is a whale in the hospital." is false: "yes" gets `wrong`, and "no"
        // gets "No! There's a doctor in it, and a bed."
        return YesOrNo(part, Place.Street, [Group("Main", 0, 0, World.Width, World.Height, new[]
        {
            // Owl's hill is near, and behind the street the roofs go on and on.
            View("town", Mood.Day, [60, 420],
            [
                .. Roofs(60, .8f), Scenic.Box(0, -190, 1960, 150, 50, "#6DBB50", "#3F8F45"),
                House(Hospital, 60, 380, Plot), House(Bank, 420, 340, Plot),
                Oval(-640, -420, 1000, 900, "#8FD068", "#5FAE4A"),
                Friend("owl", -560, Pose.Point, .8f, 0),
            ]),
            View("station", Mood.Night, [-60], House(Station, -60, 860, Plot), Pic("🚂", -60, -80, 400), Pic("💤", 210, 130, 200).Comes(1.2f), Friend("owl", -660, Pose.Hush, 1.15f, -420)),
            View("bank", Mood.Day, [-560, 140], House(Station, -560, 700, Plot), House(Bank, 140, 760, Plot), Friend("zarir", 560, Pose.Carry, .9f, -420, "🪙").Walks(390, 1)),
            View("cinema", Mood.Evening, [-290], House(Cinema, 40, 840, -200), House(Bank, -290, 560, -320), Friend("rabbit", 410, Pose.Jump, .95f, -420)),
            View("hospital", Mood.Day, [0], House(Hospital, 0, 880, Plot), Friend("panda", -760, Pose.Hold, 1.05f, -420, "🩹").Walks(-480, .8f).Feels(Feeling.Sick)),
            View("post office", Mood.Day, [-120],
            [
                House(PostOffice, -120, 860, Plot), Friend("jun", -640, Pose.Hold, 1.1f, -420, "✉️"),
                .. Enumerable.Range(0, 3).Select(i => Pic("✉️", 0, -150, 150).Moves(-420 + i * 420, 380, .6f + i * .4f, 1.2f)),
            ]),
            View("shop", Mood.Evening, [270], House(Shop, 40, 860, Plot), Friend("bear", -560, Pose.Hold, 1.15f, -420, "🛍️")),
        }.Select(Later))], [.. asked.Select(a => (a.Line, a.IsTrue, a.IsTrue ? a.Reply : wrong, a.IsTrue ? wrong : a.Reply, a.Page.With(Later("truth", a.Truth))))]);

        // Twelve coins in rows of 5, 4 and 3 at the heights -30, 90 and 210. The caller moves them
        // 180 to the left, onto its table, and lays the cheese on top at 300.
        static IEnumerable<(float X, float Y)> Heap() => from row in Enumerable.Range(0, 3) from x in SideBySide(5 - row, 180) select (x, -30 + row * 120f);
    }

    /// <summary>
    /// Each street has two pictures: `Before` with four houses, from which two are to be found, and
    /// `Houses` with just those two, for what happens afterwards. The names in Answer must stand in
    /// the order of the houses in Two, left then right, because the signs are hung by that order.
    /// They must also occur among the four names given to Four.
    /// </summary>
    public Node V4()
    {
        // Four places are in each street, and the line is about two of them.
        (string Street, Node Houses, Node Before, string Line, string Answer, string Reply, Node Then)[] streets =
        [
            ("Cheese Street",
                Two(Shop, Bank, Mood.Day), Four(Mood.Day, "cinema,shop,park,bank", Before(Pose.Think)),
                "This is Cheese Street. Where are the bread and the coins?", "shop,bank", "There is a bank next to the cheese shop.",
                AsOne(Near(-190, Pose.Push, 1.2f).AtIt().FacingRight().Moves(-90, -430, .1f, 1.5f), Pic("cheese wheel", 110, -270, 320).Moves(210, -270, .1f, 1.5f))),
            ("Cat Street",
                Two(Cinema, PostOffice, Mood.Evening), Four(Mood.Evening, "post office,school,cinema,hospital", Before(Pose.Wave)),
                "My cousin wants to see a film and buy a stamp. Find two places.", "cinema,post office", "A cinema, a post office … and a cat!",
                AsOne(Near(-190, Pose.Shrug, 1.2f), Pic("🐈", 700, -220, 440).Moves(200, -220, .1f, 1.2f))),
            ("Green Street",
                Two(Hospital, Station, Mood.Day), Four(Mood.Day, "station,bank,hospital,shop", Before(Pose.Listen)),
                "An ambulance and a train! Find the two places where they stop.", "hospital,station", "There is a hospital next to the station.",
                AsOne(Near(0, Pose.Cheer, .95f).At(0, -170).Floating(), Pic("🚑", 0, -240, 460))),
            ("Duck Street",
                Two(School, "🌳", Mood.Day), Four(Mood.Day, "hospital,park,school,post office", Before(Pose.Shrug)),
                "Children learn here, ducks swim there! Find two places.", "school,park", "The school is next to the park.",
                AsOne(SideBySide(3, 270).Select(x => Pic("🦆", x + 260, -290, 310).Moves(x, -290, .1f, 1.5f)))),
            ("Long Street",
                Two(Cinema, Shop, Mood.Rain), Four(Mood.Rain, "garden,cinema,shop,park", Before(Pose.Dance)),
                "It's raining in Long Street. Find two dry places.", "cinema,shop", "A film or some bread? No, my cousin likes the rain!",
                AsOne(Flat("puddle", 0, -410, 800, 110, "#7FBDE8", 55), Near(0, Pose.Jump, 1.2f).Bobs(0, 90, .3f).Bobs(0, 90, 1), Pic("💦", -280, -300, 220), Pic("💦", 280, -300, 220).Mirrored())),
            ("Windy Street",
                Two(PostOffice, Bank, Mood.Evening),
                Four(Mood.Evening, "bank,park,post office,cinema", AsOne(Before(Pose.Cheer, Feeling.Surprised), Big("✉️", -330, 200, 180).Moves(-470, 320, .6f, 2), Big("🪙", 330, 200, 160).Moves(470, 320, 1, 2))),
                "A letter and a coin are flying away! Where are they from?", "post office,bank", "Careful, the wind is strong today!",
                AsOne(Friend(Visitor, -200, Pose.Fly, 1.3f, -400, "☂️", "👒").Moves(0, -230, .1f, 1.4f), Pic("💨", -250, 20, 230).Mirrored())),
        ];
        // The numbers in `now` below are places in this list, one text for each street. "7,5,0,2"
        // is park, shop, bank and cinema, the four houses of Cheese Street. Whoever moves or
        // inserts a word here has to count those texts anew, or the post offers words that aren't
        // in the street.
        string[] signs = ["bank", "school", "cinema", "station", "hospital", "shop", "post office", "park", "garden"];
        // The problems are numbered from 1, so six streets give 1 to 6.
        var part = new C6_L01_V4 { isTutorial = true, bigProblems = [.. streets.Select((_, i) => i + 1)], rightClip = "fx:right" };
        part.problems = [.. streets.Select(s => Ask(s.Line, s.Answer, s.Reply))];
        // Cards and their nodes are two lists made from the same words, so that the same index
        // means the same word in both.
        part.cards = [.. signs.Select(s => new Card { _identifier = s })];
        // The word cards all start at 0, 0. AFewAtATime has the four places on the post for them,
        // at 320, 188, 56 and -76.
        part.cardTransList = [.. signs.Select(sign => WordCard(sign, 384, 126, 0, 0))];
        // The parent of the streets is kept in the part, because the components made further down
        // need it to find the street that is showing.
        part._parent = new Node("streets")
        {
            With = { streets.Select((s, i) =>
        {
            // When both are found the words go from below to the houses, and the street is free for what happens.
            var names = s.Answer.Split(',').Select((place, side) =>
                Later(Panel($"sign of the {place}", side * 1220 - 610, -350, 350, 92, Color.Yellow, new PopUp(), Text(place, 60, 0, 0, 320, weight: 800))));
            // `side` is 0 for the first name and 1 for the second, which puts the signs at -610
            // and 610, in front of the houses that Two sets at -620 and 620. Their names, "sign of
            // the bank" and so on, are what NamesTheHouse looks for.
            return Snapshots.Waits(i, Named(s.Street, AsOne([Group("before", 0, 0, 0, 0, s.Before), Later("then", AsOne(s.Houses, s.Then)), .. names])));
        }) }
        }.Fill();
        // This has to come after part._parent is set, since the component takes the node itself
        // and would otherwise keep null.
        foreach (var card in part.cardTransList) card["right"].Add(new NamesTheHouse { streets = part._parent });
        // Two words are right, and two others hang on the same post.
        var few = new AFewAtATime { things = part.cardTransList, places = [.. Enumerable.Range(0, 4).Select(i => new Vector2(0, 320 - i * 132))], now = ["7,5,0,2", "2,4,1,6", "0,4,5,3", "1,7,6,4", "7,8,5,2", "6,2,0,7"] };
        // The words come after the streets, so that they hang in front of the post.
        return On(Place.Street, Scene(part, [part._parent, AsOne(few), Group("words", 0, 0, 0, 0, [new FadesWhenNamed { streets = part._parent }, .. part.cardTransList])]));

        // Place and size are given twice, once for the door and once for the house. They must
        // agree, or the path leads past the door.
        static Node Two(Sprite left, Sprite right, Mood hour) => Plots(hour, [DoorOf(left, -620, 670), DoorOf(right, 620, 670)], House(left, -620, 670, Plot), House(right, 620, 670, Plot));
        static Node Near(float x, Pose pose, float size = 1) => Cousin(x, pose, size).At(x, -430);
        // The post for the words, with a small cousin at its foot. It stands in the middle, where
        // Four leaves a gap between its houses.
        static Node Before(Pose pose, Feeling feels = Feeling.None) => AsOne(Plank(0, -10, 36, 860), Cousin(0, pose, .6f).At(0, -430).Feels(feels));
        // Zip pairs the names with four fixed places, and nothing stands between -377 and 377,
        // where the post is. With fewer names the last places stay empty, and a fifth name would
        // be dropped. School, station, park and garden are named in the switch, and other words go
        // to PictureOf. Names are split at the bare comma, so a space after it would become part
        // of the name.
        static Node Four(Mood hour, string places, Node middle)
        {
            (Sprite Picture, float X)[] row = [.. places.Split(',').Zip([-757f, -377, 377, 757], (place, x) => ((Sprite)(place switch { "school" => School, "station" => Station, "park" => "park on a hill", "garden" => "garden on a hill", _ => PictureOf(place) }), x))];
            return Plots(hour, row.Select(at => DoorOf(at.Picture, at.X, 400)), [.. row.Select(at => House(at.Picture, at.X, 400, Plot)), middle]);
        }
    }

    /// <summary>
    /// The rooms share the 1.5 and the 40, and `x` is what varies between them. V8 calls View
    /// itself for its station, because it wants 1.3 there.
    /// </summary>
    static Node Inside(Place where, Mood hour, float x, params IEnumerable<IPiece?> with) => Lessons.Kit.View(where, hour, 1.5f, x, 40, with);

    // The dark hall of the cinema, between its curtains.
    static Node Hall(params IEnumerable<IPiece?> with) => Inside(Place.Theatre, Mood.Night, 0,
    [
        Box(0, 60, 2000, 1000, 0, "#4B2E5E", "#2B1B3D"), Stretched("scenery/velvet", -860, 90, 330, 1000), Stretched("scenery/velvet", 860, 90, 330, 1000).Mirrored(), .. with,
    ]);

    /// <summary>
    /// A friend with the feet at -430, the height at which the tables in these rooms stand too.
    /// </summary>
    static Node Who(string who, float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds);

    // Somebody is in every house of this street.
    public Node V5()
    {
        (string Name, Sprite House, string Told, string Asked)[] houses =
        [
            ("bank",
                Bank,
                "Bear is counting his coins in the bank.", "One, two, three coins! Who is counting? Open the door!"),
            ("hospital",
                Hospital,
                "Panda's knee hurts. He's at the hospital.", "<by=panda>Ouch, my knee! Where am I?"),
            ("cinema",
                Cinema,
                "Rabbit is in the cinema. She can't stop laughing.", "Ha, ha, ha! Somebody is watching a funny clown."),
            ("post office",
                PostOffice,
                "I have a parcel at the post office.", "This box is heavy! Where am I?"),
            ("shop",
                Shop,
                "Fox is smelling every cake in the shop.", "Mmm, cakes! Where is that hungry nose?"),
        ];
        // One looks into the house: first when it is told, and again when somebody finds the place. The cheese was everywhere.
        static Node Coins() => AsOne(from row in Enumerable.Range(0, 4) from x in SideBySide(6 - row, 150) select Pic("🪙", 330 + x, -350 + row * 100, 170));
        (Node Told, Node Found)[] inside =
        [
            (Inside(Place.Museum, Mood.Day, 0, Coins(), Who("bear", -400, Pose.Count)), Inside(Place.Museum, Mood.Evening, 200, Coins(), Pic(Cheese(2), 330, 90, 260), Who("bear", -400, Pose.Eat, 1.3f, "🪙").Feels(Feeling.Sour))),
            (Inside(Place.Hospital, Mood.Day, 0, Who("panda", -200, Pose.Knees).Feels(Feeling.Worried), Friend(Doctor, 400, Pose.Hold, 1.05f, -430, "🩹")),
                Inside(Place.Hospital, Mood.Evening, -200, Who("panda", -300, Pose.Cheer), Pic("🛏️", 420, -160, 760), Pic(Cheese(4), 310, -75, 280), Pic("🩹", 310, -80, 130))),
            (Hall(Screen("🤡"), Seats(), Who("rabbit", -620, Pose.Laugh)),
                Hall(Screen("🎪"), Seats(), Who("rabbit", -620, Pose.Laugh), Friend("🤡", 250, Pose.Hold, 1.2f, -430, "🎈"), Pic(Cheese(6), 250, 330, 210))),
            (PostRoom(Mood.Day, 0, Who("jun", -200, Pose.Carry, 1.35f, "📦"), Pic("📦", 480, -160, 560)),
                PostRoom(Mood.Evening, -200, Who("jun", -430, Pose.Mouth, 1.3f).Feels(Feeling.Surprised), Pic("open-box", 330, -180, 680),
                    Mouse(330, Pose.Eat, 7, 1.1f, Cheese(7)).At(330, -170).Floating())),
            (
                Inside(Place.Shop, Mood.Day, 200, Who("fox", -430, Pose.Nose).Feels(Feeling.Hungry), Table(330, -430, 900, 260),
                    AsOne(SideBySide(3, 280).Select(x => Pic("🎂", 330 + x, -40, 300)))),
                Inside(Place.Shop, Mood.Evening, 0, Who("fox", -400, Pose.Eat, 1.3f, "🍰").Feels(Feeling.Yummy), Table(330, -430, 900, 260),
                    AsOne(SideBySide(3, 280).Select(x => Pic("crumbs", 330 + x, -130, 260))))),
        ];
        // Asks for bank, hospital, shop, cinema and post office. The `streets` below are read by
        // section: seven times "01234" for the five told lines, the line about the closed doors
        // and the first question, then four mixed ones for the other questions.
        int[] order = [0, 1, 4, 2, 3];
        // While they are told the houses keep their order. Then each question has a street of its own.
        string[] streets = [.. Enumerable.Repeat("01234", houses.Length + 2), "32410", "14032", "20413", "41023"];
        // introSectionCount is 4, the last told section. The line about the closed doors is
        // section 5 and already counts as past the telling, so LooksInside opens no told room for
        // it.
        var part = new C6_L01_V5
        {
            introSectionCount = houses.Length - 1,
            isTutorial = true,
            rightAudio = "fx:right",
            answerList = [.. order.Select(i => houses[i].Name)],
        };
        // Five told lines, one in between and five questions make 11, as many as there are
        // `streets`. A new house changes both numbers.
        Tell(part, [.. houses.Select(h => h.Told), "Now all the doors are closed. Do you know who is where?", .. order.Select(i => houses[i].Asked)]);
        // The digit at a place in a street is the number of the house standing there. In "32410"
        // house 0, the bank, is at index 4, so its x is (4 - 2) * 368 = 736, and house 3 is at
        // -736. A street must hold each digit, because IndexOf gives -1 for a missing one and the
        // house would land beyond the left end.
        part.ObjList = [.. houses.Select((h, i) =>
        {
            // The finished rooms are written back into `inside`, so that LooksInside and the
            // gathering of `rooms` further down hold the same nodes. This must therefore run
            // first. The told room also gets a card with the picture of its house, since the room
            // covers the street.
            var open = Later(Group("right", 0, 0, 340, 420, new Sparkling(), new LooksInside { told = inside[i].Told = Later(inside[i].Told.With(Panel("card", 640, 215, 300, 300, Color.White, Pic(h.House, 0, 0, 270)))), found = inside[i].Found = Later(inside[i].Found) }));
            // The bank is told first and begins with its mark on, as the others wait for their
            // turn.
            open.Active = i == 0;
            return Group(h.Name,
                (i - 2) * 368,
                -87, 340, 420, new Shape { Color = Color.Clear },
                new MovesWithQuestions { At = [.. streets.Select(street => new Vector2((street.IndexOf((char)('0' + i)) - 2) * 368, -87))] },
                Pic(h.House, 0, 0, 400),
                open,
                WrongSign(200)).Calls(part.buttonCallBack);
        })];
        // The rooms are gathered here and not put into their houses, which move with the questions
        // and would take them along.
        var rooms = AsOne(inside.SelectMany(room => new[] { room.Told, room.Found }));
        // An open room covers the houses, and taps have to reach those.
        rooms.Touchable = false;
        return Scene(part, [Plots(Mood.Day, SideBySide(houses.Length, 368)), .. part.ObjList, Ear(part), rooms]);
    }

    /// <summary>
    /// Six sentences with a word in brackets that the rain has taken. Until shows its first node
    /// before the word is back and its second one afterwards. Some pages pale just the thing that
    /// is meant, and those of bank and shop also change what the cousin does.
    /// </summary>
    public Node V6()
    {
        var scene = By(new C6_L01_V6(), () => FillTheGaps(
            ("My cousin is writing a card to Grandma.", Page(Place.Garden, Cousin(-360, Pose.Write, 1.8f), Table(440, Ground, 760, 200), Panel("card", 440, 20, 600, 420, Color.White, Text("Dear Grandma,", 84, 0, 90, 560, weight: 800), Pic("❤️", 0, -80, 150)))),
            "Oh no, it's raining on the card! Put the words back.",
            ("I am in a big [town] with a hundred streets.",
                Page(Place.Hills, [.. Road(), Washed(AsOne(Roofs(-200, 1.5f))), Mouse(330, Pose.Point, 6, 1.5f), Cousin(-330, Pose.PointUp, 1.7f)])),
            ("I can see giant cats at the [cinema].",
                Page(Place.Theatre, Mood.Night, Screen("🐱", Washed), Cousin(-500, Pose.Sit, 1.7f).Feels(Feeling.Scared))),
            ("The [bank] has gold, but no cheese.",
                Page(Place.Museum, Table(300, Ground, 800, 220, "#8FC7E8"), Washed(AsOne(Gold(120), Gold(480))), Until(Cousin(-480, Pose.Think, 1.8f).Feels(Feeling.Sad), Cousin(-480, Pose.Eat, 1.8f, "🪙").Feels(Feeling.Sour)))),
            ("There are plasters in the [hospital].",
                Page(Place.Hospital, Friend(Doctor, -640, Pose.Wave, 1.1f), Table(-130, Ground, 560, 200, "#8FC7E8"),
                    Washed(AsOne(Pic("🩹", -250, -60, 230), Pic("🩹", -10, -60, 230), Pic("🩹", -130, 110, 230))), Cousin(420, Pose.Stand, 1.7f), Pic("🩹", 420, 40, 130))),
            ("There is a lot of cheese in the [shop].",
                Page(Place.Shop,
                    Until(
                        AsOne(Cousin(-480, Pose.Cheer, 1.8f), Table(300, Ground, 1000, 200, "#FFB3C7"),
                            Washed(Cheeses())),
                        AsOne(Cousin(-480, Pose.Eat, 1.8f, "🧀").Feels(Feeling.Yummy), Table(300, Ground, 1000, 200, "#FFB3C7"), Cheeses())))),
            ("My card flies home from the [post office].",
                Plots(Mood.Day, [-330], Washed(House(PostOffice, -330, 840, Plot)),
                    Cousin(330, Pose.Wave, 1.7f),
                    Big("envelope Grandma", -30, -60, 380).Moves(-30, 330, .8f, 3)))));
        // The line about the rain comes without a picture, so its page is put into the first quiz
        // panel, which exists once FillTheGaps has run. The letter has four wavy lines at -150,
        // -50, 50 and 150, and i % 2 makes every second one swing the other way.
        scene.Get<C6_L01_V6>()!.quizPanel![0].Add(Page(Place.Garden, Mood.Rain,
            Cousin(-560, Pose.Head, 1.6f).Feels(Feeling.Worried), Table(250, Ground, 1000, 150),
            Panel("letter", 250, 90, 860, 500, Color.White,
                AsOne(Enumerable.Range(0, 4).Select(i => Stroke($"M -350 {i * 100 - 150} q 70 {i % 2 * 50 - 25} 140 0 t 140 0 t 140 0 t 140 0 t 140 0", 16, "#7FA8DC90"))),
                Pic("💧", -230, -60, 130), Pic("💧", 60, 90, 150), Pic("💧", 290, -90, 120))));
        // One group of three words for each sentence, in the order of the sentences. The missing
        // word has to be in its group, and here it stands first.
        return scene.WithEmptyGaps()
            .Among(("town", "shop", "bank"), ("cinema", "school", "bank"), ("bank", "hospital", "shop"), ("hospital", "park", "cinema"), ("shop", "hospital", "bank"), ("post office", "hospital", "cinema"))
            .WithHints().In(Mood.Rain);

        // Nine pieces, in rows of 4, 3 and 2.
        static Node Cheeses() => AsOne(from row in Enumerable.Range(0, 3) from x in SideBySide(4 - row, 230) select Pic("🧀", 300 + x, -30 + row * 150, 260));

        // The rain has washed its colours out, until its word is back.
        static Node Washed(Node thing)
        {
            // The veils go onto a copy. The thing itself must stay as it was, because it is what
            // Until shows when the word is back.
            var pale = AsOne(thing.Copy());
            // The list is fixed by ToArray before the loop, since each step adds another Picture
            // below `pale`. Walking the tree while it grows could reach the veils and veil them
            // again. A veil has the outline of its picture, so the background stays as it is.
            foreach (var picture in pale.AllBelow<Picture>().ToArray())
                picture.Node.Add(new Node("pale") { With = { new OnTheWetCard(), new Picture(Silhouette(picture.Sprite!, "#D3E3F6")) { Touchable = false } } }.Fill());
            return Until(pale, thing);
        }
    }

    // Behind the doors are those who have met the cheese.
    public Node V7()
    {
        (string Place, string Who, Sprite Has)[] people =
        [
            ("bank", "zarir", "🪙"), ("hospital", "panda", "🩹"), ("shop", "fox", "🥖"), ("cinema", "rabbit", "🍿"),
            ("post office", "owl", "✉️"), ("town", "pip", "🎈"), ("station", "bear", "🧳"), ("park", "jun", "⚽"),
        ];
        // `with` makes a new word with another picture, so the shared table `places` stays
        // unchanged. Each of its words needs somebody in `people`, or First throws.
        var scene = Memory([.. places.Select(word => word with { Picture = At(word, people.First(p => p.Place == word.Text)) })], part: new C6_L01_V7());
        // Each door has its own colour, and six houses stand side by side. In the middle the mice are at home.
        const float wide = 268, high = 232;
        // Eight doors, four walls and four roofs, taken in turn by the remainder: card 9 gets door
        // 1 and wall 1. Changing the number of colours means changing the 8 or the 4 below.
        Color[] doors = ["#E8505B", "#3D8FE0", "#F2A93B", "#3DA66B", "#8E5BD0", "#F27BA5", "#2FA7A0", "#B5683C"], walls = ["#FFF0D2", "#DCEFFB", "#FFE0DC", "#E6F4D6"], roofs = ["#D9785C", "#5C8FC4", "#C9607A", "#5FA36F"];
        var cards = scene["cards"];
        // The positions are set by hand below, so the grid that would arrange the cards has to go
        // first.
        cards.Remove(cards.Get<Grid>()!);
        // Eight words give 16 cards, and three rows of six give 18 places. Places 14 and 15 are
        // the middle of the bottom row and are left out for the two mice. Index comes after that,
        // so `i` counts the cards from 0 to 15 without a gap and the colours go on evenly.
        foreach (var (i, (card, at)) in cards.Children.Zip(InRows(18, 6, wide, high).Where((_, i) => i is not (14 or 15))).Index())
        {
            card.Position = at;
            card["face"]["Image"].Size = new(-10, -10);
            // The usual back is cleared before the wall and the door go on, in this order, so that
            // the door is in front of the wall.
            card["back"].DestroyChildren();
            card["back"].Add(Box(0, 0, card.Width, card.Height, 24, walls[i % 4], walls[i % 4].Darker(.08f)));
            card["back"].Add(Pic(Dyed("scenery/cottage door", doors[i % 8]), 0, -4, card.Height - 12));
        }
        // Added at 0, before the cards, so the street lies behind them. The houses use the same
        // `wide` as the cards, and the mice stand at -130 and 130, in the two places left out
        // above.
        scene.Add(AsOne(
            Plots(Mood.Day, []),
            AsOne(SideBySide(6, wide).Select((x, i) => AsOne(
                Cut($"M {x - 146} -428 L {x - 76} -530 L {x + 76} -530 L {x + 146} -428 Z", 18, roofs[i % 4], roofs[i % 4].Darker(.15f)), Box(x, 50, wide - 4, 760, 10, walls[i % 4], walls[i % 4].Darker(.12f))))),
            Cousin(-130, Pose.Wave, .55f).At(-130, -320), Mouse(130, Pose.Eat, 7, .55f, Cheese(7)).At(130, -320)), 0);
        // Who finds two looks inside, and the cheese has come there before.
        scene = scene.ComesNear(Place.Street, "mouse");
        // This must follow ComesNear, which provides "near". RoomOfThePair reads the word from
        // that node, so the group has to be its direct child, and each room must be named exactly
        // like its word in `places`.
        scene["near"].Add(AsOne(new RoomOfThePair(),
            Named("bank", Inside(Place.Museum, Mood.Day, 260, Framed("#FFD66B", "#8E5BD0", Pic(Cheese(2), 0, 0, 480)), Who("zarir", -480, Pose.Clap, 1.45f))),
            Named("hospital", Inside(Place.Hospital, Mood.Evening, 0, Framed("#F4F7FF", "#17386E", Pic(Cheese(5), 0, 0, 420), Pic("🦴", 0, -20, 220)), Who("panda", -480, Pose.Mouth, 1.45f).Feels(Feeling.Surprised))),
            Named("shop", Inside(Place.Shop, Mood.Day, 0, Table(300, -430, 1150, 260), Pic("🍞", -60, -40, 340), Pic("🍞", 660, -40, 340), Pic(Cheese(3), 300, 10, 440), Pic("🕶️", 290, 10, 250), Who("fox", -560, Pose.Think, 1.4f))),
            Named("cinema", Hall(Framed("#3A3F66", "#EAF4FF", Pic("⭐", -230, 120, 130), Pic("⭐", 230, 120, 130), Pic(Cheese(6), 0, -50, 430), Pic("🎩", 50, 140, 200)), Who("rabbit", -480, Pose.Clap, 1.3f))),
            Named("post office", PostRoom(Mood.Day, 0, Table(300, -430, 1150, 260), Pic("📦", 300, -30, 520), Pic(Cheese(4), 300, 150, 330), Who("owl", -560, Pose.Hold, 1.35f, "✉️"))),
            Named("town", Inside(Place.Hills, Mood.Night, 0, Pic(Town, 160, -60, 760), Pic(Cheese(7), 560, 300, 260).Shining(), Who("pip", -520, Pose.PointUp, 1.4f))),
            Named("station", Inside(Place.Station, Mood.Day, 0, Pic("🧳", 300, -150, 520), Pic(Cheese(5), 300, 150, 380), Who("bear", -480, Pose.Shrug, 1.4f))),
            Named("park", Inside(Place.Park, Mood.Day, 0, Pic("🥅", 440, -110, 800), Pic(Cheese(1), 560, -190, 360), Pic("⚽", -130, -320, 190).Moves(230, 50, .3f, .9f), Who("jun", -480, Pose.Kick, 1.4f, "empty hands")))), 2);
        return scene;

        // What is in the frame is placed from the middle of the frame, since the whole is moved to
        // 300, 30 at the end. The frame is 50 wider than its ground on each side.
        static Node Framed(Color frame, Color ground, params Node[] seen) =>
            AsOne(Box(300, 30, 820, 620, 30, frame, frame.Darker(.15f)).Shaded(14), Box(300, 30, 720, 520, 12, ground, ground.Darker(.1f)), AsOne(seen).At(300, 30));

        // Paints the house with its person in front and gives back the name, which then serves as
        // the picture: "zarir at the bank". Since the name holds both person and place, the eight
        // pictures don't overwrite one another.
        static Sprite At(Word place, (string Place, string Who, Sprite Has) there)
        {
            var name = $"{there.Who} at the {place.Text}";
            Sprite.Paint(name, () => [Pic(place.Picture, 60, 30, 640), Friend(there.Who, -170, Pose.Hold, .95f, -375, there.Has)]);
            return name;
        }
    }
}

/// <summary>Lies on the mark of a house: whoever finds it turns off its light.</summary>
public sealed class LightSwitch : Component
{
    /// <summary>
    /// Must be set before the mark is first shown, as OnShown uses it without asking.
    /// </summary>
    public Node? light;

    /// <summary>Goes on again then, so that more than one is left.</summary>
    public Node? again;

    /// <summary>
    /// The mark is shown both when its house is told and when it is found. In the telling the light
    /// is turned on. After that it goes out, and `again` comes back on: in V3 finding the bank,
    /// section 6 with an introSectionCount of 4, darkens the bank and lights the cinema.
    /// </summary>
    protected override void OnShown()
    {
        var part = Node.Above<IntroTapPart>()!;
        var isTold = part.sectionNo <= part.introSectionCount;
        light!.Active = isTold;
        if (!isTold) again?.Show();
    }
}

/// <summary>A veil over what the rain has reached; while the sentences are told the card is still dry.</summary>
public sealed class OnTheWetCard : Component
{
    protected override void OnShown()
    {
        // Climbs from the parent until a node named "sentences" is met or the tree ends. The same
        // picture is used in both places, and its place in the tree is what tells them apart.
        var above = Node.Parent;
        while (above is not null && above.Name != "sentences") above = above.Parent;
        // Under "sentences" the veil is there but can't be seen, and elsewhere it covers three
        // quarters.
        Node.Opacity = above is null ? .75f : 0;
    }
}

/// <summary>Lies on the mark of a house: while that shows one sees a room in it, one when it is told and another when it is found.</summary>
public sealed class LooksInside : Component
{
    /// <summary>
    /// Either may be left empty, and then nothing opens at that time. V3 sets just `found`, because
    /// its told rooms are opened by ToldRooms.
    /// </summary>
    public Node? told, found;

    /// <summary>What is found last stays to be seen.</summary>
    public bool staysOpen;

    protected override void OnShown()
    {
        // Without a part above it counts as told. Otherwise sections up to and including
        // introSectionCount are the telling.
        var isTold = Node.Above<IntroTapPart>() is not { } part || part.sectionNo <= part.introSectionCount;
        (isTold ? told : found)?.Show();
    }

    protected override void OnHidden()
    {
        // Both are closed without asking which was open, because the part may have moved on to
        // another section by now.
        told?.Hide();
        if (!staysOpen) found?.Hide();
    }
}

/// <summary>Lies on the mark of a word: when it is found, the house in the picture shows its name.</summary>
public sealed class NamesTheHouse : Component
{
    /// <summary>
    /// The parent of the streets in V4, whose children are the streets themselves. It has to be set
    /// before the mark is shown or hidden.
    /// </summary>
    public Node? streets;

    /// <summary>
    /// Looked up anew at each use, since the same card serves several streets. The mark's parent is
    /// the card, and its name completes the name of the sign. One street must be showing, for First
    /// throws if there is none.
    /// </summary>
    Node? Sign => streets!.Children.First(s => s.Active).Child($"sign of the {Node.Parent!.Name}");

    /// <summary>
    /// A word that isn't an answer in this street has no sign there, and then nothing happens.
    /// </summary>
    protected override void OnShown() => Sign?.Show();

    protected override void OnHidden() => Sign?.Hide();
}
