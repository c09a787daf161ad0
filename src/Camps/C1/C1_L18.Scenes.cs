namespace Kestova.Camps;

/// <summary>Off to school! Fox packs his bag, and packs, and packs.</summary>
public sealed class C1_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Off to school!", "🏫");

    public override Place[] Places => [Place.Classroom, Place.SchoolYard, Place.Classroom, Place.Bedroom, Place.Bedroom, Place.Classroom, Place.Street, Place.SchoolYard];

    public override string[] Hosts => ["fox", "pip"];

    /// <summary>She speaks as Mum does.</summary>
    internal static Node Teacher(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null)
    {
        var teacher = Friend("👩🏻‍💼", x, pose, size, holds: holds);
        teacher.Get<Actor>()!.Voice = "mum";
        return teacher;
    }

    public Node V1()
    {
        var part = new C1_L18_V1();
        Tell(part,
            ("mum", "Good morning, children! Sit down, please."), ("mum", "I'm your teacher. This is our school."),
            ("mum", "Hello, Fox! Welcome to our school!"), ("mum", "Look! This is a pencil. I write with a pencil."),
            ("mum", "Yes, a red pen! And this is a ruler."), ("mum", "Well done, children! Now let's play!"));
        part.clipChildren = [Spoken("Good morning, teacher!", "pip"), null, Spoken("We have a new friend! It's Fox!", "bear"), null, Spoken("I have a pen! It's red!", "rabbit"), null];
        Node Board(Sprite? picture, params Node[] teacher) => Group("teacher", 0, 0, World.Width, World.Height, [picture is null ? null : Pic(picture, 130, 250, 300, new Springy()), .. teacher]);
        part.teacherList =
        [
            Board(null, Teacher(-600)),
            Later(Board("🌞", Teacher(-600, Pose.Wave))), Later(Board("🏫", Teacher(-600, Pose.Point))), Later(Board("🦊", Teacher(-600, Pose.Wave))),
            Later(Board("✏️", Teacher(-600, Pose.Hold, holds: "✏️"))), Later(Board("📏", Teacher(-600, Pose.Hold, holds: "📏"))), Later(Board("⚽", Teacher(-600, Pose.Cheer))),
        ];
        static Node Class(Pose pose, Sprite? says = null) => Group("children", 0, 0, World.Width, World.Height,
            [.. new[] { "rabbit", "bear", "pip", "fox" }.Select((who, i) => Friend(who, -160 + i * 290, pose, .62f)), says is null ? null! : Pic(says, 545, 130, 180, new Springy())]);
        part.childrenList = [Class(Pose.Stand), Later(Class(Pose.Wave, "💬"))];
        return Scene(part, [new Backdrop(Place.Classroom), .. part.teacherList, .. part.childrenList]);
    }

    public Node V2()
    {
        var part = new C1_L18_V2();
        (string Who, string[] Lines)[] story =
        [
            ("fox", ["It's my first day at school!", "Look! This is my new bag."]), ("pip", ["Good morning, Fox!", "Come in! This is our school."]),
            ("mum", ["Hello, Fox! I'm your teacher.", "Sit down, please."]), ("rabbit", ["Sit here, Fox!", "I have six crayons. Do you like blue?"]),
            ("fox", ["Oh no! Where is my pencil?", "I have no pencil!"]), ("bear", ["Here is a pencil for you!", "I have two."]),
            ("fox", ["Thank you, Bear!", "I like school. I like my friends!"]),
        ];
        Tell(part, [.. story.Select(s => (s.Who, string.Join(" ", s.Lines)))]);
        part.phrases = [.. story.Select((s, i) => Paced(i, s.Lines))];
        return Scene(part,
            Page(Place.Hills, Big("🏫", 640, 20, 500), Friend("fox", -1150, Pose.Stand, 1.15f).Walks(-360).Does(Pose.Cheer, 2.6f), Big("🎒", 120, -180, 330).Comes(2.6f)),
            Page(Place.SchoolYard, Friend("pip", 420, Pose.Wave, 1.1f), Friend("fox", -1150).Walks(-260)),
            Page(Place.Classroom, Teacher(-460, Pose.Wave), Big("🪑", 330, -215, 270), Friend("fox", 1150, Pose.Wave).Walks(330).Does(Pose.Sit, 3)),
            Page(Place.Classroom, Friend("rabbit", 360, holds: "🖍️"), Friend("fox", -620, Pose.Think).Walks(-60, .6f), Big("🖍️", -320, 300, 190).Comes(1.6f), Big("💙", 60, 340, 170).Comes(3)),
            Page(Place.Classroom, Friend("fox", -60, Pose.Think, 1.2f), Big("🎒", -520, -200, 270), Big("❓", 330, 250, 220).Comes(1), Friend("pip", 700, Pose.Think)),
            Page(Place.Classroom, Friend("bear", 1150, holds: "✏️").Walks(340), Friend("fox", -260, Pose.Stand, 1.1f).Gets("✏️", 2.6f)),
            Page(Place.SchoolYard, Friend("rabbit", -790, Pose.Cheer), Friend("fox", -410, Pose.Cheer), Friend("bear", 400, Pose.Cheer, .9f), Friend("pip", 790, Pose.Cheer), Big("💛", 0, -160, 210)));
    }

    public Node V3()
    {
        var part = new C1_L18_V3 { tutorialTargetIdx = 3 };
        (string Line, Sprite Picture)[] things =
        [
            ("This is our school.", "🏫"), ("This is the teacher.", "👩🏻‍🏫"), ("This is a pencil.", "✏️"), ("This is a pen.", "🖊️"),
            ("This is a ruler.", "📏"), ("This is a crayon.", "🖍️"), ("These are scissors.", "✂️"), ("This is my bag.", "🎒"),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}", -660 + i % 4 * 440, i < 4 ? 182 : -182, 360, 325, new Shape { Color = "#FFFDF5", Radius = 50, Shadow = 8 }, RightMark(360, 325), Pic(t.Picture, 0, 0, 270)).Calls(part.ClickItem, i))];
        return Scene(part, new Backdrop(Place.Classroom),
            Group("board", 2000, 45, 1800, 780, [new Shape { Color = "#2F7D5C", Bottom = "#28694E", Radius = 50, Border = 22, BorderColor = "#C08552", Shadow = 14 }, .. part.itemsList]),
            part.arrowObj = Later(Finger()));
    }

    public Node V4()
    {
        var part = new C1_L18_V4 { isTutorial = true };
        (string Name, Sprite Picture)[] things =
        [
            ("cat", "🐈"), ("pencil", "✏️"), ("ruler", "📏"), ("scissors", "✂️"), ("pen", "🖊️"), ("crayon", "🖍️"), ("book", "📕"), ("apple", "🍎"), ("teddy", "🧸"), ("cake", "🎂"),
        ];
        part.problems =
        [
            Ask("Look! Put the pencil in the bag."), Ask("Put the pencil in the bag."), Ask("Put the ruler in the bag."), Ask("Now the scissors, please."), Ask("Fox needs his pen, too."),
            Ask("Put the crayon in the bag."), Ask("And the red book!"), Ask("Fox is always hungry. Put the apple in the bag."), Ask("Teddy wants to go to school!"), Ask("And the cake? Fox! Oh, all right."),
        ];
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Dragged(t.Picture, i, 20 + i * 7 % 10 % 4 * 235, 330 - i * 7 % 10 / 4 * 235, 205))];
        part.itemsList = [.. homes.Select(home => home[0])];
        foreach (var item in part.itemsList) item.Add(RightMark(205, 205));
        part.firstTutorialTrans = part.itemsList[1];
        part.slot = Group("bag", -480, -30, 620, 660, new Shape { Color = Color.Clear }, new InventorySlot(), Pic("🎒", 0, 0, 620));
        return Scene(part, [new Backdrop(Place.Bedroom), Friend("fox", -830, Pose.Cheer, .62f), Panel("shelf", 372, 95, 975, 740, "#F4E2C4"), part.slot, .. homes, part.wrongSign = WrongSign(170), part.cursorObj = Later(Finger())]);
    }

    public Node V5()
    {
        var part = new C1_L18_V5();
        Tell(part,
            ("fox", "I'm off to school! My pencil goes in the bag."), ("fox", "Now my ruler, my scissors and my crayon!"), ("pip", "Oh, Fox! Your bag is so big!"),
            ("fox", "I'm strong! One, two, three, up!"), ("pip", "You don't need the cake. You don't need the teddy!"), ("fox", "Now it's good. Let's go to school!"));
        Node Bag(float size) => new("bag") { Position = new(120, -330), Size = new(size, size), Pivot = new(.5f, 0), With = { Pic("🎒", 0, 0, size) } };
        // Things that jump into the bag one after the other.
        static IEnumerable<Node> Jumping(params Sprite[] things) => things.Select((t, i) => Pic(t, 480 + i * 160, 260, 170).Moves(130, 130, .3f + i * 1.2f, .7f).Moves(130, -120, 1 + i * 1.2f, .35f).Leaves(1.4f + i * 1.2f).Sounds("fx:pop", 1.2f + i * 1.2f));
        Node[] pages =
        [
            Page(Place.Bedroom, Bag(330), Friend("fox", -360, Pose.Hold, 1.1f, holds: "✏️"), Pic("📏", 480, 260, 170), Pic("✂️", 640, 260, 170), Pic("🖍️", 800, 260, 170)),
            Page(Place.Bedroom, [.. Jumping("✏️"), Bag(340), Friend("fox", -360, Pose.Point, 1.1f), Pic("📏", 640, 260, 170), Pic("✂️", 800, 260, 170)]),
            Page(Place.Bedroom, [.. Jumping("📏", "✂️", "🖍️"), Bag(380).Grows(1.2f, 4), Friend("fox", -360, Pose.Cheer, 1.1f)]),
            Page(Place.Bedroom, [.. Jumping("🧸", "🎂", "🎺"), Bag(460).Grows(1.25f, 1, 3.5f), Friend("fox", -460, Pose.Cheer, 1.1f), Friend("pip", -760, Pose.Think)]),
            Page(Place.Bedroom, Bag(570).Turns(6, .3f, .3f).Turns(-6, .7f, .4f).Turns(5, 1.2f, .4f).Turns(0, 1.6f, .3f), Friend("fox", -360, Pose.Point, 1.1f).Walks(-300, .3f).Does(Pose.Think, 1.4f), Friend("pip", -760, Pose.Think), Big("💦", -130, 240, 170).Comes(1.2f)),
            Page(Place.Bedroom, Pic("🎂", 130, 0, 190).Moves(560, -220, .3f, .8f), Pic("🧸", 130, 0, 190).Moves(790, -220, .8f, .8f), Bag(570).Grows(.62f, .4f, 1.2f), Friend("fox", -360, Pose.Think, 1.1f), Friend("pip", -760, Pose.Point)),
            Page(Place.Hills, Pic("🏫", 640, 20, 500), Friend("fox", -700, holds: "🎒", size: 1.1f).Walks(60, .2f), Friend("pip", -920, Pose.Wave).Walks(-260, .2f)),
        ];
        return Scene(part, new Node("pictures") { With = { pages.Select((p, i) => i == 0 ? p : Later(p)) } }.Fill());
    }

    public Node V6()
    {
        var part = new C1_L18_V6 { isTutorial = true };
        (string Line, Sprite Picture)[] things =
        [
            ("Where is the ruler?", "📏"), ("I cut with them. Where are the scissors?", "✂️"), ("Touch the pencil.", "✏️"),
            ("Where is the blue pen?", "🖊️"), ("I paint with it. Where is the crayon?", "🖍️"), ("Touch the book.", "📗"),
        ];
        int[] places = [2, 5, 0, 3, 1, 4];
        part.problems = [Ask("This is my desk. I have a pen, a pencil and a ruler!"), .. things.Select(t => Ask(t.Line))];
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}", -690 + places[i] * 276, places[i] % 2 == 0 ? -10 : 60, 255, 265, new Shape { Color = Color.Clear }, RightMark(245, 255), Pic(t.Picture, 0, 0, 235)).Calls(part.ClickItem, i))];
        return Scene(part, [new Backdrop(Place.Classroom), Friend("bear", 552, Pose.Wave, .8f, -110), Friend("fox", -276, Pose.Cheer, .85f, -110), Panel("front", 0, -205, 1560, 250, "#C98F5F"), Table(0, Ground, 1800, 300, "#E0A878"), .. part.itemsList, part.wrongSign = WrongSign(170)]);
    }

    public Node V7()
    {
        var part = new C1_L18_V7();
        (string Name, string Line, Sprite Picture)[] things =
        [
            ("pen", "Where is the pen?", "🖊️"), ("school", "Find our school.", "🏫"), ("scissors", "Where are the scissors?", "✂️"), ("teacher", "Where is the teacher?", "👩🏻‍🏫"),
            ("ruler", "Find the ruler.", "📏"), ("crayon", "Where is the crayon?", "🖍️"), ("bag", "Where is my bag?", "🎒"), ("pencil", "And the pencil?", "✏️"),
        ];
        part.cards = [.. things.OrderBy(t => t.Name).Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        part.problems = [Ask("Oh no! The wind! My cards fly away. Catch them!"), .. things.Select(t => Ask(t.Line, t.Name))];
        // They lie about as the wind has left them.
        part.cardTransList = [.. things.Select((_, i) =>
        {
            var card = CardNode($"card {i}", 270, 290, -430 + i % 4 * 375, (i < 4 ? 250 : -110) + i % 2 * 50 - 25);
            card.Angle = i * 5 % 8 * 4 - 14;
            return card;
        })];
        return Scene(part, [new Backdrop(Place.Street), Friend("fox", -790, Pose.Think), Drifting("🍃", -500, 440, 110), Drifting("🍃", 200, 60, 110), .. part.cardTransList]);
    }

    public Node V8()
    {
        var part = new C1_L18_V8 { isTutorial = true };
        // The places, left to right: lunch box, toy box and school bag.
        (int Number, string Line, Sprite Picture)[] things =
        [
            (16, "The ball goes in the toy box.", "⚽"), (9, "The pencil goes in the school bag.", "✏️"), (14, "The apple goes in the lunch box.", "🍎"), (8, "The ruler goes in the school bag.", "📏"), (3, "The scissors go in the school bag.", "✂️"),
            (4, "The crayon goes in the school bag.", "🖍️"), (15, "The bread goes in the lunch box.", "🍞"), (18, "The teddy goes in the toy box.", "🧸"), (17, "The car goes in the toy box.", "🚗"), (19, "The juice goes in the lunch box.", "🧃"),
        ];
        (int Number, int Slot, int Place)[] shown = [(7, 1, 0), (13, 2, 0), (1, 0, 0), (12, 2, 1), (11, 2, 2), (10, 2, 3), (2, 0, 1), (6, 1, 1), (5, 1, 2), (0, 0, 2)];
        part.problems = [Ask("Look! The pencil goes in the school bag."), .. things.Select(t => Ask(t.Line))];
        (string Name, Sprite Sign, Color Colour)[] places = [("lunch", "🍴", Color.Orange), ("toys", "⭐", Color.Purple), ("school", "🏫", Color.Blue)];
        Node[] slots = [.. places.Select((p, i) => Group($"slot {i}", -600 + i * 600, 130, 540, 470, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
            Group("inside", 0, -20, 500, 90, new Shape { Color = p.Colour.Darker(.45f), Radius = 24 })))];
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Dragged(t.Picture, t.Number, -774 + i * 3 % 10 * 172, -245, 158))];
        part.itemsList = new Node[20];
        foreach (var (i, thing) in things.Index())
        {
            var (number, slot, place) = shown[i];
            part.itemsList[thing.Number] = homes[i][0];
            part.itemsList[number] = slots[slot].Add(Later($"in {slot}: {place}", Pic(thing.Picture, (place - (slot == 2 ? 1.5f : 1)) * (slot == 2 ? 122 : 155), 55, 160, new PopUp())));
        }
        foreach (var (i, place) in places.Index())
            slots[i].Add(Group("front", 0, -120, 530, 220, new Shape { Color = place.Colour.Lighter(.15f), Bottom = place.Colour.Darker(.05f), Radius = 40, Shadow = 10 }, Pic(place.Sign, -150, 0, 130), Text(place.Name, 92, 70, 0, 300, 150, Color.White, weight: 800)));
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[9], part.itemsList[13]);
        part.slotsList = slots;
        return On(Place.SchoolYard, WithCounter(Scene(part, [.. slots, .. homes, part.wrongSign = WrongSign(150), part.cursorObj = Later(Finger())]), part));
    }
}
