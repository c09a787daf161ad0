using static Kestova.Camps.Teeth;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Crocodile has sixty teeth and a toothache, and the dentist is so small that she walks into his mouth.</summary>
public sealed partial class C6_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Crocodile's toothache", "🐊");

    public override Place[] Places =>
    [
        Place.River, Place.Garden, Place.Bathroom, Place.Kitchen, Place.Hospital, Place.Classroom, Place.Circus, Place.Kitchen,
    ];

    public override string[] Hosts => ["mouse", "mei", "mouse", "bear", "owl", "rabbit", "mouse", "mouse"];

    public override Word[] Words =>
    [
        new("tooth", "🦷"),
        new("toothache", "😖"),
        new("dentist", Dentist),
        new("sweets", "🍬"),
        new("chocolate", "🍫"),
        new("healthy", "🥦"),
    ];

    public override Phrase[] Phrases => ["My tooth hurts.", "You mustn't eat so many sweets."];

    public override Phrase[] Tale => ["Crocodile has sixty teeth, and they all love sweets.", "Now one of them hurts, and he hides from the dentist."];

    static Node Croc(float x, Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null, float y = Ground) =>
        Friend(Crocodile, x, pose, size, y, holds);

    // The dentist in her white coat.
    static Node Mouse(float x, Pose pose = Pose.Stand, float size = 1.2f, float y = Ground, Sprite? holds = null) =>
        Friend("mouse", x, pose, size, y, holds).Dressed("#FFFFFF", "#DCE9F5");

    public Node V4()
    {
        (string Name, Sprite Picture)[] food = [("apple", "🍎"), ("sweet", "🍬"), ("toothbrush", "🪥"), ("carrot", "🥕"), ("milk", Groceries.Milk)];
        var sweet = new Instead();
        // It comes from behind the box, and lies with the others then.
        var rolls = AsOne(sweet, Pic("🍬", 1050, -262, 230).Floating().Moves(-300, -262, .3f, 1.5f).Turns(720, .3f, 1.5f), Stroke("M 900 350 H -100", 12, "#FFFFFF90").Comes(1));
        // Those in front are yellow, and those behind are blue.
        static Node Painted(int tooth, Color color)
        {
            var (root, isAbove) = (Root(tooth), tooth < 15);
            return Pic($"pointed tooth/{color}/{(isAbove ? "above" : "below")}", -250 + root.X * .98f, 130 + (root.Y + (isAbove ? -56 : 56)) * .98f, 125).Floating();
        }
        (string Line, string Answer, Node[] Seen)[] pages =
        [
            ("Crocodile is hungry. His teeth wake up.", "", [Pic("⏰", 660, 310, 300).Wobbles(12, .2f).Wobbles(12, .7f)]),
            ("The front teeth want to bite. Give them the apple!", "apple,front teeth", []),
            ("Crunch! The back teeth want something, too.", "", [Pic("💥", -520, 110, 190)]),
            ("They like it hard and orange.", "carrot,back teeth", []),
            ("A sweet rolls over the table. All sixty teeth shout, \"Me!\"", "", [rolls]),
            ("Put it into the box for Sunday!", "sweet,Sunday box", []),
            ("Now they're all thirsty. Something white for white teeth!", "milk,mouth", []),
            ("And what comes after breakfast?", "toothbrush,mouth", []),
            ("Sixty teeth shine. The fish put on sunglasses.", "",
                [
                    .. SideBySide(5, 180).Select(x => Pic("✨", -250 + x, 318, 120)),
                    Flat("water", 660, 300, 560, 330, "#8FD3FF", 60),
                    Pic("🐟", 530, 300, 250),
                    Pic("🕶️", 460, 312, 110),
                    Pic("🐟", 800, 300, 250),
                    Pic("🕶️", 730, 312, 110),
                ]),
        ];
        var part = new C6_L15_V4 { dragMode = ITemDragDropMode.SlotMultiItem };
        part.bigProblems = [.. pages.Select(p => AskAndReply(p.Line, p.Answer))];
        part.dragItems = [.. food.Select(f => new Card { _identifier = f.Name, _sprite = f.Picture })];
        part.dragItemList = [.. food.Select(f => Group(f.Name, 0, 0, 270, 230, new Shape { Color = Color.Clear }, Pic(f.Picture, 0, 0, 282), WrongSign(150)))];
        sweet.of = part.dragItemList[1];
        // What is eaten gets smaller and smaller.
        static Node Eaten(string name, Sprite picture, float size) => Later(name, Pic(picture, 0, 0, size).Grows(.02f, .5f, 1.4f));
        PlacesFor(part,
            Spot("mouth", -250, 40, 560, 250,
                Eaten("milk", Groceries.Milk, 280),
                Later("toothbrush", Pic("🪥", -50, -30, 280).Turns(-30, 0, .3f).Turns(30, .3f, .3f).Turns(-30, .6f, .3f).Turns(30, .9f, .3f))),
            Spot("front teeth", -250, 290, 440, 180, Eaten("apple", "🍎", 200)),
            Spot("back teeth", 240, 130, 220, 420, Eaten("carrot", "🥕", 240)),
            Spot("Sunday box", 660, 0, 420, 460, Later("sweet", Pic("🍬", 0, 150, 230, new Springy()))));
        return On(Place.Kitchen, Scene(part,
            Flat("table", 0, -300, 1960, 330, "#E5B07C", 0),
            Jaws(-250, 130, .98f),
            Pic("📦", 660, 0, 430),
            Panel("sign", 660, -60, 300, 96, Color.White, Text("Sunday", 66, 0, 0, 290, weight: 800)),
            AsOne([.. new[] { 5, 6, 7, 8, 9 }.Select(tooth => Painted(tooth, "#FFE37A")), .. new[] { 12, 13, 14, 27, 28, 29 }.Select(tooth => Painted(tooth, "#8FD0FF"))]),
            Label("front teeth", -250, 190, "#FFE37A"),
            Label("back teeth", 20, 90, "#8FD0FF"),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            Group("QuizPanel", 0, 0, 0, 0, pages.Select(p => Later(Group("page", 0, 0, 0, 0, p.Seen)))),
            Group("food", 0, -262, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 2) * 300))),
            Later("EndFrame", new Node { With = { new Confetti() } }.Fill())));

        static Node Spot(string name, float x, float y, float width, float height, params Node[] with) =>
            Group(name, x, y, width, height, [new Shape { Color = Color.Clear }, .. with]);
        static Node Label(string words, float x, float y, Color color) => Pill("label", x, y, 340, 78, color, Text(words, 60, 0, 0, 330, weight: 800));
    }

    public Node V6() => FillTheGaps(new C6_L15_V6(),
            ("Crocodile writes a book about teeth.", Page(Place.Classroom, Croc(0, Pose.Write, 1.25f))),
        "He is hungry, and he eats some words! Put them back.",
        ("Look, the baby's first [tooth]! I have sixty.",
            Page(Place.Bedroom, Friend("👶🏻", -380, Pose.Laugh, 1.7f), Croc(330, Pose.Point, 1.2f).Feels(Feeling.Proud), Then(Pic("🦷", -40, 420, 200).Floating().Comes(.1f).Wobbles(12, .5f)))),
        ("[Chocolate] is brown, and it hides.",
            Page(Place.Kitchen, Until(AsOne(Croc(-330, Pose.Think, 1.2f), Big("🍫", 330, -130, 360).Turns(14, .5f, .4f)), Croc(-330, Pose.Eat, 1.25f, "🍫").Feels(Feeling.Yummy)), Pic("🧺", 360, -210, 400))),
        ("You mustn't eat so many [sweets] in bed.",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                [Friend(Crocodile, 0, Pose.SleepInBed, 1.6f), .. SideBySide(5, 200).Select((x, i) => Pic("🍬", x, -330, 190).Floating())])),
        ("A red apple is sweet and [healthy].", Page(Place.Garden, Until(Croc(-360, Pose.Eat, 1.2f, "🍎"), Croc(-360, Pose.Jump, 1.25f).Feels(Feeling.Surprised), Friend("🐛", 330, Pose.Wave, .9f, 130).Floating()), Big("🍎", 330, -60, 560))),
        ("My tooth hurts. Bear says it's [toothache].",
            Page(Place.River, Croc(-260, Pose.Mouth, 1.3f).Feels(Feeling.Cries), Friend("bear", 360, Pose.Point, 1.2f))),
        ("My [dentist] is small, but I listen to her.", Page(Place.Hospital, Until(AsOne(Croc(-330, Pose.Listen, 1.2f), Mouse(330, Pose.Shout, 1.5f)), Croc(-330, Pose.Mouth, 1.3f), Mouse(260, Pose.BrushTeeth, 1.7f), Pic("✨", -60, 200, 230).Floating().Comes(.3f))))).WithEmptyGaps();

    // The cards are his teeth, and something is stuck behind each of them.
    public Node V7()
    {
        var part = new C6_L15_V7();
        var scene = Duel(part,
            "What is stuck behind his teeth? Touch one!",
            ["One for you, and one for me!", "Ha! That's on my board.", "Oh! You have it. Well done!"],
            ["I win! Again? You can win, too.", "You win! Can you teach me?"],
            ("apple", "🍎", "An apple! Healthy, red and round."),
            ("carrot", "🥕", "A carrot! Rabbit looks at it."),
            ("broccoli", "🥦", "A little green tree."),
            ("milk", Groceries.Milk, "Milk for strong bones."),
            ("water", "💧", "Water! The fish like it, too."),
            ("fish", "🐟", "A fish! Cat sits beside us now."),
            ("egg", "🥚", "An egg from a proud hen."),
            ("cheese", "🧀", "Cheese! Where is Mouse?"),
            ("sweets", PictureOf("sweets"), "Sweets! Only on Sunday."),
            ("chocolate", PictureOf("chocolate"), "Chocolate! It melts in my hand."),
            ("lemonade", "🥤", "Lemonade! My nose tickles."),
            ("ice cream", "🍦", "Ice cream! Quick, lick it!"));
        scene["table"].Destroy();
        foreach (var (i, tooth) in part.cardItemsParent!.Children.Index())
        {
            var back = tooth["back"];
            back.DestroyChildren();
            back.Remove(back.Get<Surface>()!);
            back.Get<Shape>()!.Color = Color.Clear;
            back.Add(Pic(Tooth(true, i % 3 == 0 ? "asleep" : "happy"), 0, 0, 320));
        }
        return scene.Lying(AsOne(
            AsOne(new[] { -170, 170 }.Select(x => AsOne(Oval(x, 350, 300, 290, "#6CC46A", "#4FA552"), Oval(x, 370, 190, 190, Color.White), Oval(x, 360, 90, 110, "#2B2F45")))),
            Flat("head", 0, -40, 1180, 640, "#5DB85F", 230), Flat("lips", 0, -50, 1110, 570, "#E56A86", 190), Flat("throat", 0, -30, 1040, 470, "#9C2F4C", 150), Oval(0, -250, 700, 150, "#FF9DB0", "#F27F97")));
    }
}
