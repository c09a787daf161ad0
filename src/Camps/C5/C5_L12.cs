/*
 * Describes the wedding lesson, paints its own pictures, and builds the dressing game V7 and the
 * listening quiz V8. The guests table and Guest are the shared ground: they settle who wears what
 * and in which colour, and activities look people up there by index or by name. Paint registers
 * sprites under names that other code uses as plain strings, so it has to run first. In V7 one
 * list of things drives the requests, the trays and the slots, while V8 hands Calls a clue, three
 * guests and what happens to the right one.
 */
namespace Kestova.Camps;

/// <summary>Uncle's wedding: the bride's dress has no end, and Mouse rides on it.</summary>
public sealed partial class C5_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Dressed for the wedding", "👔");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Shop,
        Place.Garden,
        Place.Hills,
        Place.Party,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Theatre,
    ];

    public override string[] Hosts => ["mei", "rabbit", "pip", "owl"];

    /// <summary>
    /// These double as picture names, in Words as well as in the scenes. Changing one changes the
    /// picture wherever the constant is drawn.
    /// </summary>
    const string TheWedding = "wedding", TheSuit = "suit", Trousers = "👖", TheTie = "tie";

    /// <summary>
    /// The second value names the picture; the bride's is the sprite registered in Paint. The plain
    /// words on the left are written out again as literals in V5 and V6, so a renamed word must be
    /// changed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("wedding", TheWedding, "At a wedding there's a very big cake.", "Where can you eat a very big cake?"),
        new("bride", InWhite, "The bride has a long white dress.", "Whose dress has no end?"),
        new("suit", TheSuit, "Uncle has a new grey suit.", "What is Uncle wearing just for today?"),
        new("trousers", Trousers, "The trousers are blue.", "What has two legs, but no feet?"),
        new("tie", TheTie, "The tie is long and red.", "What hangs down from his neck?"),
    ];

    /// <summary>
    /// The first phrase is word for word what V3 asks first, built there from grandma's row in
    /// guests. Change her thing or colour and this text must follow.
    /// </summary>
    public override Phrase[] Phrases => [("Paint the scarf pink.", "🧣"), "Uncle has a new suit."];

    public override Phrase[] Tale => ["It is Uncle's wedding day.", "He has his suit, his tie and the ring, and two different shoes."];

    /// <summary>
    /// The runtime calls this by itself when the module loads, before other code here can ask for
    /// the sprites. For that it must stay static, without parameters and returning nothing.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The dark oval comes last, so that the hole lies on top of the cloth. V4 and V8 show
        // these shorts by name.
        Sprite.Paint("torn-shorts", () =>
        [
            Box(0, 90, 520, 260, 60, Color.Green),
            Box(-140, -60, 240, 330, 50, Color.Green),
            Box(140, -60, 240, 330, 50, Color.Green),
            Box(0, 190, 520, 60, 24, Color.Green.Darker(.25f)),
            Oval(0, 70, 130, 130, Color.Green.Darker(.5f)),
        ]);
        Sprite.Paint(InWhite, () => [TheBride(0, Pose.Stand, .95f, -285)]);
        // The flowers follow a curve: the middle one sits at y = 60, and one at x = 210 would sit
        // at 60 - 44100 / 900 = 11. Only x = 0 gets the pink blossom.
        Sprite.Paint("flower crown", () => SideBySide(5, 105).Select(x => Pic(x == 0 ? "🌸" : "🌼", x, 60 - x * x / 900, 140)));
    }

    /// <summary>
    /// In V7 skin also marks whatever Uncle has not put on yet, so it must match the colour of his
    /// body.
    /// </summary>
    static readonly Color white = "#F4F7FB", skin = "#F7C8A8", grey = "#8C93A8", black = "#3A3D4D", brown = "#8A5A3C", trainer = "#A99BE0";

    // Mei's aunt with the curly hair.
    const string Bride = "👩🏻‍🦱", InWhite = "bride in white";

    /// <summary>Who comes in what. In "pale" it has lost its colour.</summary>
    static Node Guest(string who, string colour, float x, float size, float y, Pose pose = Pose.Stand, Sprite? holds = null)
    {
        // "pale" has no arm and falls through to the grey-blue default, and so does "red". That
        // does no harm to panda, whose tie is chosen by name, but a red suit or dress would come
        // out pale until red gets an arm.
        Color paint = colour switch { "blue" => Color.Blue, "yellow" => Color.Yellow, "pink" => "#FF9CC0", "green" => "#4DB864", "brown" => brown, _ => "#C6D0DD" };
        var guest = Friend(who, x, pose, size, y, holds);
        // Each guest shows the colour on one thing of his own. For grandma and panda it becomes
        // part of a sprite name, such as "worn scarf pink", so each colour given to them, "pale"
        // included, needs a sprite of that name. Jun shares Bear's arm because V3 lends him
        // trousers.
        return who switch
        {
            "grandma" => guest.Dressed(front: $"worn scarf {colour}"),
            "fox" => guest.Dressed(paint, paint.Darker(.1f), "lapels"),
            "mei" => guest.Dressed(paint, front: "pearls"),
            "bear" or "jun" => guest.Dressed(trousers: paint),
            "panda" => guest.Dressed(white, black, $"worn tie {colour}"),
            _ => guest.Dressed(hands: paint),
        };
    }

    /// <summary>
    /// The order counts: V3 picks guests by index and matches each row with an entry in ways. The
    /// colours must differ, since V3 turns a colour into the number of its pot. Invited searches by
    /// Who, so names must not repeat either.
    /// </summary>
    static readonly (string Who, string Thing, string Colour)[] guests =
        [
            ("grandma", "scarf", "pink"),
            ("fox", "suit", "blue"),
            ("panda", "tie", "red"),
            ("mei", "dress", "yellow"),
            ("bear", "trousers", "green"),
            ("grandpa", "gloves", "brown"),
        ];

    /// <summary>
    /// Uncle is dressed in two panels: first in his room, where each right piece swaps his whole
    /// figure for the next, then at the mirror, where small pieces are laid on his portrait.
    /// </summary>
    public Node V7()
    {
        const float x = 120, y = 15;
        (Sprite Thing, string Who, string Line, int Place)[] things =
        [
            ("👕", "mei", "Good morning, Uncle! Let's begin with your T-shirt.", 0),
            (Trousers, "mei", "Put on your blue trousers.", 1),
            ("👞", "mei", "Here is a brown shoe.", 2),
            (TheSuit, "dad", "Stop! It's my wedding! Where is my new suit?", 0),
            ("👟", "mei", "Now you need the other shoe. Where is it?", 3),
            ("💐", "dad", "And the flowers! They are for the bride.", 4),
            ("🎩", "mei", "Look in the mirror, Uncle! You need a hat.", 5),
            ("round glasses", "mei", "Can you see me? Put on your glasses!", 5),
            ("🖊️", "mei", "Today you must write your name. Take a pen!", 6),
            ("🌹", "mei", "A red rose looks good on a suit.", 6),
            ("🐭", "mei", "Mouse wants to come, too. Put her in your pocket.", 6),
            ("💍", "mei", "Mouse can carry the ring. Give it to her!", 6),
            (TheTie, "mei", "Now you are ready. No, wait! Where is your tie?", 7),
        ];
        // Index of the first thing that belongs to the mirror, the hat. A row added to things
        // before it must raise this number.
        const int mirror = 6;
        var part = new C5_L12_V7 { intersectionNo = mirror, wrongSign = WrongSign(150) };
        // An answer reads "thing,slot": the T-shirt is "0,0" and the suit "3,0", both for slot 0,
        // while the pen, the rose, Mouse and the ring share slot 6.
        part.problems = [.. things.Select((t, i) => t.Who.Asks(t.Line, $"{i},{t.Place}"))];

        // Whatever he puts on, he stands there in all that he wears by then.
        static Node Wearing(Color shirt, Color trousers, Color shoe, Color other, Sprite? front = null, Sprite? holds = null) =>
            Uncle.Stands(0, Pose.Hold, 1.15f, holds).At(0, -345 - y).Dressed(shirt, trousers, front, shoe, other).Wears(front is null ? Clothes.TShirt : Clothes.None);
        // Each slot covers the same 560 by 760 rectangle over Uncle, so slots differ by number and
        // not by position. Inside V7 this function hides the type Place, hence the full name where
        // the backdrop is made.
        Node Place(int number, Node? right = null) => Group($"place {number}",
            x, y, 560, 760, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number },
            right is null ? null : Later("right", right));
        // The looks below are stages, and looks[i + 1] is Uncle after thing i: looks[1] has the
        // T-shirt, looks[4] the suit, looks[6] the flowers. Look(n) replaces stage n - 1, so a
        // stage left out would leave an old figure standing.
        Color shirt = "#8FDB4E", jeans = "#2F7FD6";
        Node[] looks =
        [
            Wearing(white, skin, skin, skin).Wears(Clothes.TShirt | Clothes.Shorts | Clothes.Barefoot), Wearing(shirt, skin, skin, skin).Wears(Clothes.TShirt | Clothes.Shorts | Clothes.Barefoot),
            Wearing(shirt, jeans, skin, skin), Wearing(shirt, jeans, brown, skin), Wearing(grey, grey, brown, skin, "lapels"), Wearing(grey, grey, brown, trainer, "lapels"), Wearing(grey, grey, brown, trainer, "lapels", "💐"),
        ];
        // Nothing of what he wore before looks out behind it.
        Node Look(int number) => AsOne(new Instead { of = looks[number - 1] }, looks[number]);
        // Despite its name this is slot 6, for what goes on the suit. It is kept in a variable
        // because the list, the part and the second panel must all hold the same node.
        Node suit = Place(6);
        part.slotItemsList =
        [
            Place(0, Look(1)), Place(1, Look(2)), Place(2, Look(3)),
            Place(3, Look(5)),
            Place(4, Look(6)),
            Place(5),
            suit,
            Place(7),
        ];
        // The suit goes to slot 0, whose "right" picture is already the T-shirt, so its look needs
        // a node of its own.
        part.suitObj = Later(Group("suit", x, y, 0, 0, Look(4)));
        part.suitObjForSecondPanel = suit;
        // Nobody asks for the last ones: they lie beside the flowers and the tie.
        Sprite[] pieces = [.. things.Select(t => t.Thing), "🧣", "🧤", "🧢", "🧦"];
        // The numbers index pieces and are also the thing numbers in the answers, so spare pieces
        // may only be added at the end, as 13 to 16. The first tray must hold 0 to 5 and the
        // second 6 to 12.
        Node Tray(params int[] numbers) => part.Tray([.. numbers.Select(i => (i, pieces[i]))]);
        // Listed in the order in which he is dressed, with the suit between the brown shoe (slot
        // 2) and the trainer (slot 3).
        part.firstPanel = Group("his room", 0, 0, 0, 0,
        [
            Group("uncle", x, y, 0, 0, looks[0]),
            .. part.slotItemsList[..3],
            part.suitObj,
            .. part.slotItemsList[3..5],
            Tray(3, 1, 4, 15, 0, 5, 16, 2),
        ]);

        // In the mirror everything has its place on his portrait.
        const float size = 700;
        // Takes positions measured on a 512 by 512 portrait from its top left corner and turns
        // them into offsets from the centre, with y upwards. The hat at (256, 98), 184 wide, lands
        // at x = 0, y = 158 * 700 / 512 = 216, about 252 wide.
        Node On(Sprite thing, float left, float top, float wide) => Later(Group(thing.Name,
            x, y, 0, 0,
            Pic(thing, (left - 256) * size / 512, (256 - top) * size / 512, wide * size / 512, new Springy())));
        // Entry k shows thing mirror + k, from the hat (6) to the tie (12), so the order must
        // follow things. Mouse is dragged as 🐭 but shown here in a pocket.
        part.slotItemsListForSecondPanel =
        [
            On("🎩", 256, 98, 184),
            On("round glasses", 224, 274, 146),
            On("🖊️", 122, 440, 120),
            On("🌹", 190, 410, 135),
            On("mouse in a pocket", 362, 436, 165),
            On("💍", 362, 425, 90),
            On(TheTie, 256, 446, 128),
        ];
        // The frame is 60 larger than the glass both ways, which leaves a rim of 30 all round. The
        // mask has the same radius as the glass, so the portrait's corners stay inside it.
        part.secondPanel = Later(Group("the mirror", 0, 0, 0, 0,
        [
            Group("frame",
                x, y, size + 90, size + 70,
                new Shape { Color = "#FFD76A", Bottom = "#E0A030", Radius = 90, Shadow = 14, Touchable = false }),
            Group("glass",
                x, y, size + 30, size + 10, new Shape { Color = "#DDF3FF", Bottom = "#B5DDF5", Radius = 66, Touchable = false },
                new Mask { Radius = 66 },
                Pic("uncle in the mirror", 0, -5, size)),
            part.slotItemsList[7], suit, part.slotItemsList[5], .. part.slotItemsListForSecondPanel, Tray(9, 6, 12, 8, 7, 13, 11, 14, 10),
        ]));
        return Lesson12(part,
            Landscape(new(Kestova.Engine.Place.Bedroom), 1.25f, 0, 40),
            Friend("mei", 715, Pose.Cheer, 1.1f, -345).Dressed(Color.Yellow, front: "pearls"),
            part.firstPanel, part.secondPanel, part.wrongSign);

        // Puts the drag and drop piece into the scene behind all the nodes handed in, and lets
        // Uncle's lines be spoken under the name "dad" used in things.
        static Node Lesson12(C5_L12_V7 part, params IEnumerable<Node> with) => Kit.On(
            Kestova.Engine.Place.Bedroom,
            Scene(part, [.. with, new DragDropPart { needStayFirstPosAfterRightDrop = true }])).Speaks(Uncle.Name, with: "dad");
    }

    // After the wedding all of them go on the journey with the bride.
    public Node V8()
    {
        // Fixes the backdrop and the framing now and leaves the guests open, because Calls makes
        // them only once it knows who stands where. The parameter guests hides the table of that
        // name.
        static Func<IPiece?[], Node> In(Backdrop where, float zoom, float x = 0) => guests => View(where, zoom, x, 60, guests);
        // The number before the names is where the called guest is inserted: 1 with "grandma, mei"
        // gives grandma, bride, mei from left to right. Inside the lambdas at is no number but the
        // guest's Stand, so what happens follows him there. Some of the wrong guests share half of
        // the clue: for the green trousers grandma comes in green, and for the pink scarf mei
        // comes in pink, so hearing the colour alone is not enough.
        var quiz = AskOnPages(new C5_L12_V8(), Place.Party, "owl",
            Calls("Here comes the bride! Where is she?", "bride", In(new(Place.Garden), 1.3f), row, 1, "grandma, mei", at => [Invited("bride", at, Pose.Dance, 900), Mouse(at.X + 330, -380, Pose.Cheer, .7f)]),
            Calls("Green trousers, come and dance!", "bear", In(new(Place.Party, Mood.Evening), 1.4f), oneNear, 2, "fox, grandma green",
                at => [Bear(at.X, Pose.Knees, at.Size, at.Y).Feels(Feeling.Scared), Pic("torn-shorts", at.X - 230, -320, 260)]),
            Calls("Her scarf is pink and warm.", "grandma", In(new(Place.Castle, Mood.Evening), 1.2f), row, 2, "grandpa, mei pink", at => [Invited("grandma", at, Pose.Hug), Pic("🐭", at.X + 30, at.Y + 300, 210).Comes(.2f)]),
            Calls("Blue suit, orange tail! Who is it?", "fox", In(new(Place.Theatre), 1.2f), otherNear, 1, "bear, uncle", at => [Friend("fox", at.X, Pose.Dance, at.Size, at.Y, wears: "king's crown").Dressed(Color.Blue, Color.Blue.Darker(.1f), "lapels")]),
            Calls("Uncle has a new suit. Where is he?", "uncle", In(new(Place.Street, Mood.Night), 1.5f, 200), oneNear, 0, "grandpa, bear", at => [Invited("uncle", at, Pose.Dance), Pic("🎶", at.X + 330, 260, 260).Comes(.2f)]),
            Calls("Her dress is yellow, like the sun.", "mei", In(new(Place.ShipDeck), 1.2f), row, 2, "bride, grandma yellow", at => [Invited("mei", at, Pose.Dance), Pic("🌞", at.X - 20, 700, 250).Moves(at.X - 20, 275, .1f, .6f)]),
            Calls("His brown gloves are too warm for today.", "grandpa", In(new(Place.Beach), 1.4f, -200), otherNear, 2, "uncle, panda",
                at => [Friend("grandpa", at.X, Pose.Hold, at.Size, at.Y, "gloves brown").Feels(Feeling.Tired), Pic("💦", at.X - 250, 230, 230).Comes(.3f)]),
            Calls("Black, white and one red tie!", "panda", In(new(Place.Snow), 1.3f), row, 0, "fox, grandma", at => [Invited("panda", at, Pose.Dance), Friend("🐧", at.X + 260, Pose.Cheer, .8f, at.Y).Comes(.3f)]),
            Calls("Who has the flowers? Quick, catch them!", "mei 💐", In(new(Place.Island, Mood.Evening), 1.3f), row, 2, "bride 🍰, fox 🎁", at => [Invited("mei", at, Pose.Cheer), Pic("💐", at.X, 330, 260).Moves(at.X - 580, 330, .1f, .7f)]),
            Calls("Who has the ring, and two different shoes?", "uncle 💍", In(new(Place.Garden, Mood.Evening), 1.2f), high, 1, "mei 🎁, fox 👑", at => [InSuit(at.X, Pose.Point, 1.25f, -350, "💍").Feels(Feeling.Laughs)]));
        // The closing picture is handed over together with the quiz. Mouse stands at y = 10 while
        // the couple stand at -430, which lifts her up beside the cake.
        return WithCounter(quiz, Wedding(1.3f, 0, Cake(0, -430, 1.05f), InSuit(-600, Pose.Cheer, 1.2f, -430), TheBride(600, Pose.Cheer, 1.05f, -430, 500), Friend("mouse", 230, Pose.Eat, .55f, 10, "🍓").Meant()))
            .Ends("owl", "Look at this wedding cake!");
    }
}
