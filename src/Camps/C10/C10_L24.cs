/*
 * Describes the lesson about the party shopping, paints its own sprites and builds two of its
 * pages. The constants are the link between the pieces: Paint registers pictures under these
 * names, and the word list and the pages ask for them by the same names. V6 goes through a little
 * story, five yes-or-no statements and four words to type. V7 is a food stall where notes are
 * dragged to a desk, and it takes the price list and the start of the dragging from
 * C10_L24_V7_CardDrag. Both make a part with the questions and answers, and then a scene whose
 * nodes are handed to that part.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Fox reads "ten legs" on the shopping list, and brings two chairs and a hen. That's the best mistake of the year.</summary>
public sealed partial class C10_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Shopping for the party", "🎉");

    /// <summary>
    /// The nine entries stand in the order of the pages, so the sixth is the kitchen of V6, the
    /// seventh the market of V7, the eighth the shop of V8 and the ninth the party of V9. A page
    /// that moves to another place needs its entry changed too.
    /// </summary>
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

    public override string ShopGoods => "🧃🍞🎈🧀🍬🎁";

    /// <summary>
    /// These keep step with Places: Greta is sixth and tells V6, zarir is seventh and stands at the
    /// stall of V7, and the duck is eighth and sells in V8.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "dad", "owl", "mum", Greta, "zarir", Duck, "mei"];

    /// <summary>
    /// Each word is paired with the name of a picture. Change, Total and Guest are painted below,
    /// while the others are emoji or sprites that Paint does not make.
    /// </summary>
    public override Word[] Words =>
    [
        new("change", Change),
        new("total", Total),
        new("guest", Guest),
        new("spaghetti", Spaghetti),
        new("cereal", Cereal),
        new("sugar", Sugar),
        new("hot dog", HotDog),
    ];

    /// <summary>
    /// An entry is a text with a picture or just a text, and the last one has no picture.
    /// </summary>
    public override Phrase[] Phrases => [("We're going to need eggs.", "🥚"), ("Here's ten dollars.", "💵"), "How much change will I get?"];

    public override Phrase[] Tale => ["The list says \"ten eggs\".", "Fox reads \"ten legs\" and comes home with two chairs and a hen."];

    /// <summary>
    /// A painted sprite is found by its exact string. Quarter ends with a space because the number
    /// of the piece is put after it, which gives names from "quarter of a pizza 0" to "quarter of a
    /// pizza 3".
    /// </summary>
    const string Hen = "🐔", Greta = "🐐", Duck = "🦆", Seller = "👨🏻‍🌾",
        Change = "change", Total = "total", Guest = "guest", Spaghetti = "🍝", Cereal = "cornflakes",
        Sugar = "sugar-bowl", HotDog = "🌭", CornDog = "corn-dog",
        BoxOfEggs = "ten eggs in a box", ListOf = "shopping list", BittenList = "list without a corner", Stick = "stick of a corn dog", BagOfSugar = "bag of sugar",
        Quarter = "quarter of a pizza ", Candles = "packet of candles", PartyHat = "party hat", CupOfSugar = "cup of sugar", Dollar = "one dollar", Ten = "ten dollars", Banknote = "banknote";

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code in it is used,
    /// so the sprites are registered before a page asks for them. For that it must stay static,
    /// without parameters or a result, and can't be private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The hand comes first so that the coins lie on top of it. They are worth 25, 10 and 5
        // cents, 40 together.
        Sprite.Paint(Change, () =>
        [
            Pic("🫴🏻", 0, -110, 590),
            Coin(25, -110, 40, 250),
            Coin(10, 130, 20, 220),
            Coin(5, 20, 190, 210),
        ]);
        // A bill that really adds up: 2 and 5 and 3 make the 10 in the ring. The ring is a red
        // pill with a smaller one in the colour of the paper on top, which leaves an edge 17 wide,
        // so the sum has to be written after both.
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
        // The opening is 380 wide around 20, so its left edge is at -170, and there the door has
        // its hinge. The panda comes last and stands in front of it all.
        Sprite.Paint(Guest, () =>
        [
            Flat("frame", 20, 0, 440, 600, "#8A5A3C", 20),
            Flat("outside", 20, -10, 380, 570, "#BFE3FF", 10),
            Flat("path", 20, -250, 380, 90, "#8BD46A", 4),
            // The door is open.
            Scenic.Cut("M -170 -290 L -170 290 L -290 250 L -290 -300 Z", 6, "#E5774D", "#C25A35"),
            Pill("knob", -270, 0, 26, 34, "#FFD35C"),
            Friend("panda", 30, Pose.Hold, .98f, -280, "🎁"),
        ]);
        Sprite.Paint(BoxOfEggs, () => [EggBox().Sized(.54f).At(0, -60)]);
        // Every second candle is 26 higher. The box is painted after them and hides their lower
        // ends, so they seem to stick out of it.
        Sprite.Paint(Candles, () => [.. SideBySide(5, 96).Select((x, i) => Pic("🕯️", x, 60 + i % 2 * 26, 430)), Scenic.Box(0, -170, 560, 250, 24, "#F2A65A", "#D9803A"), Pic("🎂", 0, -170, 190)]);
        // A pizza comes in four pieces, as many as it costs dollars.
        for (var i = 0; i < 4; i++)
        {
            // Piece 0 is the upper left quarter, 1 the upper right, 2 the lower left and 3 the
            // lower right. The whole pizza is drawn each time and only clipped, so each quarter
            // keeps its place in the full square. x and y are declared inside the loop, so each
            // painter keeps its own pair; with i itself, a painter that runs after the loop would
            // see 4.
            var (x, y) = (i % 2 * 256, i / 2 * 256);
            Sprite.Paint(Quarter + i, 512, canvas =>
            {
                canvas.ClipRect(SKRect.Create(x, y, 256, 256));
                Drawn.Put(canvas, "whole-pizza", 0, 0, 512);
            });
        }
        Sprite.Paint(ListOf, () =>
        [
            Flat("paper", 0, 0, 440, 590, "#FFFDF5", 20),
            Text("sugar", 76, 0, 190, 400, weight: 800),
            Text("soup", 76, 0, 80, 400, weight: 800),
            Text("jam", 76, 0, -30, 400, weight: 800),
            Text("10 eggs", 84, 0, -170, 400, color: Color.Red, weight: 800),
        ]);
        Sprite.Paint(BagOfSugar, () =>
        [
            Scenic.Box(0, -20, 400, 520, 34, "#FFFFFF", "#DCE6F5"),
            Scenic.Box(0, 235, 340, 70, 16, "#F4F8FF", "#C6D4EA"),
            Scenic.Box(0, -20, 400, 200, 0, "#F2647A", "#D94862"),
            Text("SUGAR", 110, 0, -20, 390, color: Color.White, weight: 800),
        ]);
        // In a path y grows downwards, but for ovals it grows upwards. So the tip of the hat at
        // -250 and the bobble at 250 are in the same place.
        Sprite.Paint(PartyHat, () =>
        [
            Scenic.Cut("M 0 -250 L 190 200 Q 0 270 -190 200 Z", 24, "#FF8FB8", "#F0558F"),
            Oval(-30, 60, 74, 74, "#FFE46B"), Oval(60, -70, 74, 74, "#FFE46B"), Oval(-60, -170, 74, 74, "#FFE46B"),
            Oval(0, 250, 120, 120, "#8ADCF7", "#3FA2E6"),
        ]);
        // The handle is painted first, so that the cup covers both of its ends.
        Sprite.Paint(CupOfSugar, () =>
        [
            Scenic.Stroke("M 150 -40 C 300 -60 290 150 120 150", 46, "#F2647A"),
            Oval(0, 120, 360, 250, "#FFFFFF", "#DDE4F2"),
            Scenic.Cut("M -200 -110 L 200 -110 L 160 230 Q 0 270 -160 230 Z", 26, "#FF8FA0", "#E8566E"),
            Text("sugar", 110, 0, -60, 340, color: Color.White, weight: 800),
        ]);
        Sprite.Paint(Dollar, () => [Coin(100, 0, 0, 560)]);
        // Hands hold them by their ends, so what they are worth stands in the middle.
        Sprite.Paint(Ten, () => [Note(10, 0, 0, 600), Pill("middle", 0, 0, 330, 230, "#FFFFFF"), Text("$10", 170, 0, 0, 320, weight: 800)]);
        // How much it is has to be heard.
        Sprite.Paint(Banknote, () => [Scenic.Box(0, 0, 600, 300, 30, "#BDE8CF", "#8CCBA8"), Box(0, 0, 550, 250, 20, Color.Clear).Edged(8, "#5FA880"), Oval(0, 0, 220, 220, "#F0FBF4"), Text("$", 180, 0, 0, 200, weight: 800)]);
        Sprite.Paint(Stick, () => [Flat("stick", 0, 0, 56, 560, "#E9BE86", 26).Turned(-35)]);
        // The bites are taken out of the finished shopping list, so a change to ListOf shows here
        // too. They lie close together at the upper right and run into one another, which makes a
        // single missing corner.
        Sprite.Paint(BittenList, 512, canvas => Drawn.Bitten(canvas, ListOf, (444, 9, 44), (388, 17, 44), (431, 60, 44), (452, 102, 44)));
    }

    /// <summary>
    /// Shows the first quarters of the pizza on a plate, and only the newest one comes in late.
    /// With 0 the plate is empty, with 4 the pizza is whole. The back wall has the same place and
    /// size as the shelf of the stall, so it hides the other food. The price is written in by hand
    /// and must agree with the menu and with the four pieces.
    /// </summary>
    static Node Baked(int quarters) => AsOne(
        Scenic.Box(-60, 190, 990, 660, 30, "#D9A06B", "#B97B4B"), Oval(-60, 190, 640, 640, "#FFFFFF", "#D5E2F4"), PriceTag("$4", 320, 420, 130),
        AsOne(Enumerable.Range(0, quarters).Select(i => i < quarters - 1 ? Piece(i) : Piece(i).Comes(.6f))));

    /// <summary>
    /// All quarters go to the same spot, since each picture has its piece in the right corner
    /// already.
    /// </summary>
    static Node Piece(int quarter) => Pic(Quarter + quarter, -60, 190, 590);

    static Node Goat(float x, float size, Pose pose = Pose.Stand) => Friend(Greta, x, pose, size, -390);

    /// <summary>
    /// The page runs in three stages: the lines in told, then the statements, then the typing under
    /// "commit". Each stage keeps its text and its picture in one row, so that the two can't get
    /// out of step.
    /// </summary>
    public Node V6()
    {
        var part = new C10_L24_V6 { isTutorial = true };
        // The things fill eight places, four to a board, and the boards lie 330 apart like the
        // rows. Zip stops at the shorter list: with six things the last two places stay empty, and
        // a ninth thing would be left out without an error.
        static Node Shelves(params IReadOnlyList<Sprite> goods) => Group("shelves", 330, 90, 0, 0,
        [
            Flat("wall", 0, 0, 1180, 700, "#C98E5C", 24),
            .. Enumerable.Range(0, 2).Select(row => Flat("board", 0, 165 - row * 330, 1120, 300, "#E8BE8E", 12)),
            .. goods.Zip(InRows(8, 4, 275, 330, 0, 0), (thing, at) => Pic(thing, at.X, at.Y, 265)),
        ]);
        // Cheese and jam must stay in front, because Greta eats these two and the later shelf is
        // made with Skip(2).
        Sprite[] all = ["🧀", "jam", Spaghetti, "soup", Sugar, "🍌", Cereal, "🥛"];
        (string Line, Node Page)[] told =
        [
            ("I'm Greta, and this is my shelf.", View(Place.Kitchen, 1.3f, 0, 60,Shelves(all), Goat(-640, 1.3f, Pose.Cheer))),
            ("Cheese and jam are mine. I'm a goat.", View(Place.Kitchen, 1.3f, 0, 60,Friend(Greta, -330, Pose.Hold, 1.65f, holds: "🧀").Feels(Feeling.Yummy), Pic("jam", 480, -60, 640))),
            ("The rest is for your party.", View(Place.Kitchen, 1.3f, 0, 60,Shelves([.. all.Skip(2)]), Goat(-640, 1.3f), Pic("crumbs", -330, -330, 230))),
            ("Here's the list!", View(Place.Kitchen, 1.3f, 0, 60,Pic(ListOf, -190, 30, 820).Turned(-4), Goat(420, 2))),
            ("I only ate one corner of it.", View(Place.Kitchen, 1.3f, 0, 60,Pic(BittenList, -250, 30, 820), Goat(420, 2, Pose.Cheer), Flat("corner", 270, 60, 110, 90, "#FFFDF5", 12).Turned(30))),
            ("Can you still read it? There's \"sugar\", and there's \"soup\".", View(Place.Kitchen, 1.8f, 0, 60, Pic(BittenList, 0, 20, 1080), Friend("fox", -700, Pose.Eyes, 1.2f, -390))),
        ];
        // The spoken lines and the pages in "Main" both come from told, so line n belongs to page
        // n.
        Tell(part, [.. told.Select(t => t.Line)]);
        // Whoever is behind comes before the counter in the list and is partly hidden by it, while
        // the things in with come after and stand in front. With null there is nobody behind it.
        static Node Asked(Place place, Node? behind, params IEnumerable<IPiece?> with) => View(place, 1.5f, 0, 130, [behind, Box(0, -390, 1960, 340, 0, "#E8B98A", "#C98E5C"), Plank(0, -215, 1960, 50), .. with]);
        // The two replies are in the order of the buttons and not of right and wrong: the first is
        // for a yes, the second for a no. So where the statement is true the praise comes first,
        // and where it is false, as with jam and spaghetti, it comes second. Until holds the
        // picture before and after the answer, and an empty AsOne means that nothing is there
        // before.
        var scene = YesOrNo(part, Place.Kitchen,
            [Group("Main", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page)))],
            ("Sugar and milk are both white.",
                true, "Right. And so am I!", "Look again, with your glasses on.",
                Asked(Place.Farm, null, Pic(Sugar, -460, 60, 640),
                    Until(AsOne(Pic("🥛", 460, 60, 640), Friend(Greta, 0, Pose.Stand, 1.2f, -190).Meant()), Friend(Greta, 260, Pose.Hold, 1.45f, -200, "🥛").Feels(Feeling.Yummy).Meant()))),
            ("Jam is longer than spaghetti.",
                false, "Then I'd need a very long jar!", "Right. This one reaches up to my ears.",
                Asked(Place.Garden, null, Pic("jam", -560, -40, 480).Floating(),
                    AsOne(SideBySide(7, 21).Select(x => Stroke($"M {x - 130} 200 L {x * 1.3f - 130} {x % 4 * 6 - 330}", 13, "#FFD873", "#E9A93A"))), Box(-130, 50, 170, 56, 20, Color.Red),
                    Until(AsOne(), Friend(Greta, 200, Pose.Cheer, 1.35f, -200).Meant()))),
            ("We eat cereal with cheese on top.",
                false, "You eat like a goat!", "Right. It likes milk.",
                Asked(Place.Kitchen, Friend("fox", -560, Pose.Mouth, 1.4f, -460).Meant(), Pic(Cereal, 60, 10, 640),
                    Until(AsOne(Pic("🧀", 60, 60, 330), AsOne(new[] { -60, 40, 120 }.Select((x, i) => Pill("drop", 60 + x, -50 - i % 2 * 30, 46, 130, "#FFC93C")))), Friend(Greta, 640, Pose.Hold, 1.3f, -200, "🧀").Meant()))),
            ("An egg and a bowl of cereal make a good breakfast.",
                true, "Right. Good morning!", "Ask the guests who stayed all night.",
                Asked(Place.Bedroom, Until(Friend("panda", 0, Pose.WakeUp, 1.35f, -460).Meant(), Friend("panda", 0, Pose.Eat, 1.4f, -460, "🥄").Feels(Feeling.Yummy).Meant()),
                    Pic("boiled-egg", -600, 20, 500), Pic(Cereal, 600, 40, 560))),
            ("You eat soup with your fingers, and a banana with a spoon.",
                false, "Your sleeves are dripping!", "Right, it's the other way round.",
                Asked(Place.Beach, Until(Friend("fox", 90, Pose.Explain, 1.4f, -460).Meant(), Friend("fox", 260, Pose.Eat, 1.4f, -460, "🍌").Feels(Feeling.Yummy).Meant()), Until(
                    AsOne(Pic("soup", -440, 60, 600).Floating(), Pic("💦", -190, 200, 140), Pic("🥄", 470, 290, 330).Turned(180), Pic("🍌", 600, 0, 480)),
                    AsOne(Pic("🥄", -350, 260, 330).Turned(90), Pic("soup", -440, 60, 600).Floating())))));
        (string Line, string Answer, string Right, string Wrong, Node Waits, Node Then)[] typed =
        [
            ("It's white, and it makes your tea sweet.", "sugar", "Sweet!", "It begins with an s.",
                AsOne(Friend("bear", 0, Pose.Drink, 1.2f, -200, "☕").Feels(Feeling.Sour).Meant()),
                AsOne(Friend("bear", -120, Pose.Drink, 1.25f, -200, "☕").Feels(Feeling.Yummy).Meant(), Pic(Sugar, 560, 60, 480))),
            ("It's red and sweet, and it lives in a jar.", "jam", "Mine!", "Three letters, and it sticks.",
                AsOne(Friend(Greta, -330, Pose.Stand, 1.4f, -200).Meant(), Pic("🍓", 330, 60, 500)), AsOne(Friend(Greta, 0, Pose.Hold, 1.5f, -200, "jam").Feels(Feeling.Yummy).Meant())),
            ("The hen has just laid it. What is it?", "egg", "Plop!", "It isn't a leg, Fox!",
                AsOne(Friend(Hen, -330, Pose.Stand, 1.4f, -200).Meant(), Pic("🥚", 330, 60, 480)),
                AsOne([Friend(Hen, -480, Pose.Cheer, 1.4f, -200).Meant(), .. Enumerable.Range(0, 4).Select(i => Pic("🥚", 60 + i * 230, 330, 300).Moves(60 + i * 230, -30, .1f + i * .2f, .4f))])),
            ("It's hot, and you need a spoon.", "soup", "Slurp!", "It rhymes with \"hoop\".",
                AsOne(Friend("fox", -330, Pose.Hold, 1.2f, -200, "🥄").Meant(), Pic("plain-bowl", 330, 20, 520), Pic("lid of a pot", 330, 170, 400), Pic("☁️", 210, 390, 130), Pic("☁️", 440, 420, 160)),
                AsOne(Friend("fox", -330, Pose.Eat, 1.2f, -200, "🥄").Feels(Feeling.Yummy).Meant(), Pic("soup", 330, 40, 620))),
        ];
        // Wrong is the hint that goes with a mistake and Right is the reply to the proper word.
        // The order is that of the pictures under "seen".
        part.submits = [.. typed.Select(t => Ask(t.Line, t.Answer, t.Wrong).Reply(t.Right))];
        // The button and the field itself lead to the same method, so an answer is handled alike
        // whichever way it is sent.
        var board = TypingBoard(out var field, out var send);
        send.Get<Button>()!.Clicked.Add(part.SubmitButtonClick);
        part.input = field;
        field.Submitted.Add(part.SubmitButtonClick);
        // Zip pairs four words with four places, and a fifth word would get a question but no
        // picture. The view with Then lies inside the one with Waits and paints the same place
        // again, so it covers the first picture completely.
        scene.Add(Later("commit", Group("", 0, 0, World.Width, World.Height,
            Group("seen", 0, 0, 0, 0, typed.Zip([Place.LivingRoom, Place.Garden, Place.Farm, Place.Snow], (t, at) =>
                Later(AsOne(View(at, 1.5f, 0, 50, t.Waits.Sized(.95f).At(0, -165)), Later(View(at, 1.5f, 0, 50, t.Then.Sized(.95f).At(0, -165))))))),
            board)));
        return scene;
    }

    /// <summary>
    /// First the stall is explained with a pizza as the example, and then food can be bought. A
    /// dish is known everywhere by its Food string: it is the identifier of the card, the key to
    /// the menu, the choice in Eaten and, with a 1 after it, the name of the picture with the meal.
    /// </summary>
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
        // The numbers of these lines count. The eleven of them are questions 0 to 10, and the
        // thanks follow from 11 on in the order of dishes, so pizza has 13. A line put in between
        // also moves the counting from one to four dollars away from the quarters that appear with
        // it.
        string[] told =
        [
            "Welcome to my stall! Let me show you how it works.",
            "First you tap your food. A pizza, for example.",
            "That's four dollars, please!",
            "Then you drag the money over here.",
            "One dollar …", "… two …", "… three …", "… and four!", "Here's your hot pizza. Thank you!",
            "What would you like?", "Put the money here, and then press \"Pay\"!",
        ];
        // In "012,desk" the digits are the three notes that can be dragged and desk is where they
        // go. An identifier is the position of a note and not its worth: 0 is one dollar, 1 is
        // five and 2 is ten. dragItems and dragItemList must therefore keep the same order.
        var part = new C10_L24_V7_CardDrag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. told.Concat(dishes.Select(d => d.Thanks)).Select(l => Ask(l, "012,desk"))],
            dragItems = [.. Enumerable.Range(0, 3).Select(i => new Card { _identifier = $"{i}" })],
            dragItemList = [Note(1, width: 300), Note(5, width: 300), Note(10, width: 300)],
            cards = [.. dishes.Select(d => new Card { _identifier = d.Food, _sprite = d.Picture })],
            cursorObj = Later(Finger()),
        };
        // The pizza is where no other food lies under the pointer.
        Vector2[] places = [.. InRows(6, 3, 318, 322, -60, 215)];
        (places[2], places[5]) = (places[5], places[2]);
        // Only the places were swapped and not the dishes, so the pizza is still third in the list
        // but lies in the sixth place, and the spaghetti lies in the third. Each price is looked
        // up in the menu, and First throws if a dish is missing there.
        part.cardTransList = [.. dishes.Zip(places, (d, at) =>
            CardNode(d.Food, 290, 250, at.X, at.Y).With(PriceTag($"${C10_L24_V7_CardDrag.Menu.First(m => m.Food == d.Food).Price}", 0, -146, 76)))];
        // The name must stay "desk", as the answers above refer to it.
        var desk = Group("desk", 705, 110, 450, 330, new Shape { Color = "#F6DDBE", Radius = 50, Border = 16, BorderColor = "#C98A5A" });
        PlacesFor(part, desk);
        // Index 2 is the pizza, the example in the spoken lines, and the one-dollar note is the
        // first in the list. The second and fourth points are two empty nodes in the middle of the
        // desk, so they mark a spot without showing anything.
        part.firstObj = part.cardTransList[2];
        part.thirdObj = part.dragItemList[0];
        (part.secondObj, part.fourthObj) = (Group("beside", 705, 110, 0, 0), Group("on the desk", 705, 110, 0, 0));
        // The part gets the Button of each node, while the nodes themselves go into the scene
        // under "btn".
        var (pay, back) = (
            TextButton("pay", "Pay", 705, -150, 420, 120, Color.Green).With(WrongSign(110)),
            TextButton("clear", "Back", 705, -290, 420, 120, Color.Red));
        (part.payButton, part.clearButton) = (pay.Get<Button>(), back.Get<Button>());
        // Baked comes after the cards and so covers the shelf while the pizza is being paid for.
        // From question Drags on there is one child for each line: the empty plate, then one to
        // four quarters, and last an empty node that uncovers the food again. The notes come at
        // the end and lie on the counter, spread around its middle at -60.
        var stall = Group("stall", 0, 0, 0, 0,
        [
            // A shelf, and a counter before it.
            Scenic.Box(-60, 190, 990, 660, 30, "#D9A06B", "#B97B4B"),
            Scenic.Box(-60, -250, 1050, 230, 24, "#F27D9E", "#D2587C"),
            .. part.cardTransList,
            // With each dollar comes another quarter of the first pizza.
            AsOne([new TurnsWithQuestions { First = C10_L24_V7_CardDrag.Drags }, .. Enumerable.Range(0, 5).Select(paid => Later(Baked(paid))), Later(AsOne())]),
            .. part.dragItemList.Zip(SideBySide(3, 335), (note, x) => Home(note, x - 60, -245)),
        ]);
        // The desk comes before the cash desk and its pictures, so a finished meal is painted over
        // it. The pictures are named after the food with a 1, as in "pizza1", which keeps them
        // apart from the cards with the plain name. The finger is last, so that nothing covers it.
        return On(Place.Market, Scene(part,
        [
            stall,
            Friend("zarir", -775, Pose.Point, 1.1f),
            desk,
            part.secondObj,
            part.fourthObj,
            Group("cashDesk", 0, 0, 0, 0,
            [
                Panel("costAmount", 705, 350, 330, 120,
                    Color.Ink,
                    Named("dollars", Text("$", 70, -90, 0, 80, color: "#8CF0B8", weight: 800)),
                    Text("0", 76, 30, 0, 180, color: "#8CF0B8", weight: 800)),
                Later("btn", AsOne(pay, back)),
                .. dishes.Select(d => Later(d.Food + "1", Eaten(d.Food))),
            ]),
            part.cursorObj,
        ]));
    }
}
