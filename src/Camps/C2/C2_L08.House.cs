/*
 * Builds three activities: a look into rooms with name signs to choose from, a list of things to
 * find and tick, and a quiz with three rooms on each page. V6 and V7 each start from a local table
 * of texts and scenes, fill the cards, nodes and problems of a part from it, and let Scene join
 * that part with what is shown. V8 makes its pages in the local function In and hands them to
 * AskOnPages. Questions find their answers by the name of a room or thing, so the strings must
 * agree letter for letter.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Signs to all rooms, a list to tick, and the lights of the house at night.
public sealed partial class C2_L08
{
    /// <summary>
    /// The height at which friends usually stand in these scenes. A larger number lifts them, as
    /// -330 does for Panda in the bath of V6. Inside SmallBed a local function of the same name
    /// hides this constant.
    /// </summary>
    const float Foot = -430;

    // One looks into a room, and its name stands on one of the signs.
    public Node V6()
    {
        (string Room, string Question, string Reply, Node Place, Node Then)[] asked =
        [
            ("living room", "We sit here and watch TV.", "It's the living room.",
                View(new(Place.LivingRoom), 1.4f, 200, 60, Near("sofa", -480, -170, 900), Friend("panda", -640, Pose.Sit, 1.1f, -230), Friend("🐑", -300, Pose.Sit, .95f, -210), Pic("📺", 190, -320, 330)).Bare(),
                Friend("mouse", -480, Pose.Cheer, .55f, 160).Floating()),
            ("bedroom", "Shh! Panda is asleep in here.", "It's the bedroom.",
                View(new(Place.Bedroom, Mood.Night), 1.4f, 0, 60, Friend("panda", -350, Pose.SleepInBed, 1.7f, Foot)).Bare(),
                AsOne(Friend("🐔", -760, Pose.Sleep, .65f, 10).Floating(), Pic("💤", -500, 280, 200))),
            ("home", "All the rooms, and a red roof!", "Welcome home!",
                View(new(Place.Garden), 1.3f, 0, 60, Near("cottage", -330, 50, 1050)),
                Friend("panda", -700, Pose.Wave, 1.05f, Foot)),
            ("kitchen", "Something smells good in here!", "Yes, it's the kitchen.",
                View(new(Place.Kitchen), 1.4f, 200, 60, Near("small stove", -330, -220, 640), Pic("frying-pan", -330, 100, 380).Floating(), Friend("fox", -760, Pose.Nose, 1.1f, Foot).FacingRight()).Bare(),
                AsOne(Pic("🍳", -350, 130, 250).Floating().Bobs(0, 130, .1f), Friend("🐾🐸", -80, Pose.Jump, .5f, 130).Floating())),
            ("garden", "No roof, and so many flowers!", "I have a garden.",
                View(new(Place.Garden), 1.5f, -200, 60, AsOne(SideBySide(5, 230).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌻", x - 350, -210 + i % 2 * 40, 430)))),
                Friend("zarir", -350, Pose.Eat, 1.25f, Foot, "🌷")),
            ("bathroom", "My ears are dirty! Come in here.", "It's the bathroom.",
                View(new(Place.Bathroom), 1.4f, 0, 60, Friend("panda", -350, Pose.Ears, 1.25f, -330).Floating(), Near("long bath", -330, -200, 950)).Bare(),
                AsOne(Friend("🦆", -350, Pose.Cheer, .6f, 285).Floating(), Pic("🫧", -700, 160, 260), Pic("🫧", 60, 190, 230))),
        ];
        var part = new C2_L08_V6();
        // Follows rooms and not asked, so that cards and signs run in the same order. The reply is
        // looked up by name, and First throws if a room has no entry in asked.
        part.cards = [.. rooms.Select(room => (Room: room, asked.First(a => a.Room == room).Reply)).Select(r => new Card
        {
            _identifier = r.Room,
            _sprite = PandasRooms.Picture(r.Room),
            _rightdescription = r.Reply,
            _rightaudio = Spoken(r.Reply),
        })];
        // They point to both sides.
        part.cardTransList = [.. rooms.Select((room, i) =>
        {
            // Signs stand 20 to either side of the post at 720: i = 0 gives 700, i = 1 gives 740.
            // Each is 136 lower than the one before, from 350 down to -330, which leaves 18
            // between panels 118 high.
            var (x, y) = (720 + (i % 2 * 2 - 1) * 20, 350 - i * 136f);
            // Then is laid out in stage coordinates but becomes a child of the sign, so At(-x, -y)
            // takes the sign's own place off again. Panda at -700 still appears there, although
            // his sign hangs at (740, -330).
            return Panel(room,
                x, y, 400, 118, Color.White,
                Later(Group("right", 0, 0, 0, 0, Pic("✅", -190, 0, 84, new PopUp()), AsOne(asked.First(a => a.Room == room).Then).At(-x, -y).Leaves(2.2f))),
                Group("face", 0, 0, 390, 118, Text(room, 62, 8, 0, 350, 110, weight: 800)),
                WrongSign(110));
        })];
        // Problems keep the order of asked, and so do the views given to WithEachQuestion below:
        // question n and view n must come from the same entry.
        part.problems = [.. asked.Select(a => Ask(a.Question, a.Room))];
        return On(Place.Garden, Scene(part,
        [
            WithEachQuestion(asked.Select(a => a.Place)).Fill(),
            Box(720, -40, 46, 1100, 18, "#B97C48", "#8F5C33"),
            .. part.cardTransList,
        ]));
    }

    // Is everything in? Whatever is found gets its tick, and somebody sits in it.
    public Node V7()
    {
        // Item and Shown add their card here while they build, so the order is that of the pages
        // as written: bed, bath, teddy, pan and so on, 20 in all. Neither may become a lazy
        // sequence, or cards would be added late, or twice.
        List<Node> cards = [];
        // What happens lies right before its card.
        IEnumerable<Node> Item(string name, float x, float y, float size, Node waits, params IEnumerable<IPiece?> then)
        {
            var card = Spot(name, x, y, size, size, waits);
            cards.Add(card);
            // Instead needs the finished card, so that is made first. The tick stands to the left
            // and a little higher: for the pan at (580, 60) with size 430 it comes to (356.4,
            // 124.5). Callers spread the pair straight into a page, and nothing may come between
            // the two.
            return [Later("right", AsOne([new Instead { of = card }, .. then, Pic("✅", x - size * .52f, y + size * .15f, 130, new PopUp())])), card];
        }
        IEnumerable<Node> Thing(string name, Sprite look, float x, float y, float size, params IEnumerable<IPiece?> then) => Item(name, x, y, size, Pic(look, x, y, size), then);

        Node Shown(string room, string name, float x, Node thing)
        {
            // Unlike the cards of Item, this one carries its own tick, a face and an orange
            // circle. The thing is laid out around (0, 0), since the group already stands at x.
            var card = Group(name, x, -120, 620, 560,
                new Shape { Color = Color.Clear },
                Later("right", Pic("✅", 210, 190, 140, new PopUp())),
                Group("face", 0, 0, 0, 0, thing),
                WrongSign(260),
                Later("circle", Group("", 0, -20, 700, 560, new Shape { Color = Color.Clear, Oval = true, Border = 14, BorderColor = Color.Orange, Touchable = false })));
            cards.Add(card);
            // The empty hidden node stands where Item has its "right" node, directly before the
            // card, so both kinds of card have such a neighbour. Rooms 950 wide at -480 and 480
            // leave 10 between them.
            return AsOne(PandasRooms.Empty(room, 950, 1080).At(x, 0), Later(AsOne()), card);
        }

        // This page must be made before asked, so that bed and bath are cards[0] and cards[1],
        // which become firstObj and secondObj. Both stand on this one page; the entry for bath
        // therefore brings only an empty node, and each answer still has its page.
        Node shown = Page(Place.LivingRoom,
            Shown("bedroom", "bed", -480, AsOne(Near("bed", 0, -40, 680), Friend("🐔", 20, Pose.Sleep, .7f, -30))),
            Shown("bathroom", "bath", 480, AsOne(Friend("🦆", 0, Pose.Cheer, .8f, -10), Near("long bath", 0, -50, 680))));
        (string Line, string Answer, Node Page)[] asked =
        [
            ("", "bed", shown),
            ("", "bath", AsOne()),
            ("Is the pan in the kitchen? Yes! Tick it!", "pan", View(new(Place.Kitchen), 1.4f, 0, 60,
            [
                Near("small stove", 580, -250, 560),
                Table(-400, -560, 1000, 330),
                .. Item("teddy", -640, 10, 430, AsOne(Pic("🧸", -640, 90, 370).Floating(), Pic("plain-bowl", -640, -120, 400).Floating())),
                .. Item("pan", 580, 60, 430, Pic("frying-pan", 580, 50, 430).Floating(), Pic("frying-pan", 580, 50, 430).Floating(), Friend("🐾🐸", 540, Pose.Jump, .7f, 60).Floating().Bobs(0, 110, .1f)),
                .. Item("flower", -150, 10, 430, AsOne(Pic("🌷", -170, 110, 360).Floating(), Pic("☕", -150, -130, 270).Floating())),
            ]).Bare()),
            ("The sofa is in the living room. Tick it!", "sofa", View(new(Place.LivingRoom), 1.5f, 200, 60,
            [
                .. Item("sofa", -460, -140, 640, Near("sofa", -460, -170, 800), Near("sofa", -460, -170, 800), Friend("🐑", -590, Pose.Jump, .9f, -100).Bobs(0, 130, .1f), Friend("🐑", -300, Pose.Jump, .7f, -100).Bobs(0, 130, .4f)),
                .. Item("soap", 230, -240, 420, AsOne(Pic("cushion", 230, -310, 430), Pic("🧼", 230, -190, 300).Floating())),
                .. Item("pan", 690, 110, 440, AsOne(Box(690, 110, 440, 440, 24, "#FFF6E6", "#EAD6B4").Edged(26, "#D99A26"), Pic("frying-pan", 690, 110, 340).Floating())),
            ]).Bare()),
            ("Something pink is in the garden. Tick it!", "flower", View(new(Place.Garden), 1.5f, -200, 60,
            [
                .. Item("sofa", -560, -180, 560, AsOne(Pic("🛋️", -560, -220, 620), Friend("🐔", -560, Pose.Sit, .75f, -200).Floating())),
                // It has grown there.
                .. Item("plate", 30, -100, 460, AsOne(Cord("#4FA548", 28, new(30, -410), new(40, -60)), Pic("🌿", -40, -310, 240).Floating(), Pic("🍽️", 30, 40, 400).Floating())),
                .. Thing("flower", "🌷", 600, -190, 480, Friend("zarir", 600, Pose.Eat, 1.35f, Foot, "🌷").Feels(Feeling.Yummy)),
            ])),
            ("It's in the bathroom, and it's for your hands.", "soap", View(new(Place.Bathroom), 1.4f, 0, 60,
            [
                .. Item("soap", -600, -110, 520, AsOne(Pic("washbasin", -600, -220, 560), Pic("🧼", -600, 100, 270).Floating()),
                    Friend("panda", -560, Pose.Hold, 1.25f, Foot, "🧼").Feels(Feeling.Laughs), Pic("🫧", -830, 210, 300).Comes(.2f), Pic("🫧", -240, 230, 260).Comes(.4f)),
                .. Item("teddy", 120, -100, 500, AsOne(Pic("🧸", 120, 0, 430).Floating(), Near("long bath", 120, -230, 720))),
                .. Thing("pan", "frying-pan", 730, 130, 400),
            ]).Bare()),
            ("He's soft, and he lives in the bedroom.", "teddy", View(new(Place.Bedroom, Mood.Evening), 1.4f, 200, 60,
            [
                Pic("🛏️", 420, -170, 900).Floating(),
                .. Item("soap", -690, -60, 460, AsOne(Pic("chest-of-drawers", -690, -230, 440), Pic("🧼", -690, 90, 270).Floating(), Pic("nightcap", -680, 240, 220).Floating())),
                .. Thing("plate", "🍽️", -270, 190, 340),
                .. Thing("teddy", "🧸", 330, 60, 400, Friend("rabbit", 400, Pose.Sit, 1, -290, "🧸").Feels(Feeling.Happy).Floating(), Pic("❤️", 130, 280, 200).Comes(.3f)),
            ]).Bare()),
            ("It's white, and it's in the kitchen.", "plate", View(new(Place.Kitchen, Mood.Evening), 1.7f, -300, 100,
            [
                Table(60, -560, 1300, 360),
                .. Item("flower", -420, 20, 420, AsOne(Pic("🌷", -400, 160, 330).Floating(), Pic("kettle", -420, -70, 330).Floating())),
                .. Item("teddy", 60, 20, 420, AsOne(Pic("🧸", 60, -20, 370).Floating(), Pic("cooks-hat", 60, 210, 240).Floating())),
                .. Thing("plate", "🍽️", 520, -70, 400, Pic("🍽️", 520, -80, 420), Friend("mouse", 520, Pose.SitOnTheGround, .9f, -120).Feels(Feeling.Hungry).Floating()),
            ])),
        ];
        var part = new C2_L08_V7 { isTutorial = true, cardTransList = [.. cards] };
        // Made from the same list as cardTransList, so both run in step. Names repeat: pan waits
        // in a kitchen, the living room and the bathroom, and each of the three gets a Card with
        // the same words.
        part.cards = [.. cards.Select(card => new Card
        {
            _identifier = card.Name,
            _rightdescription = $"The {card.Name} is in!",
            _rightaudio = Spoken($"The {card.Name} is in!"),
        })];
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        (part.firstObj, part.secondObj, part.cursorObj) = (cards[0], cards[1], Later(Finger()));
        part.resultImg = Later(Group("all", 0, 0,
            World.Width, World.Height, new Shape { Color = Color.Clear },
            new Node("view") { With =
            {
                new Mask(),
                Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 60),
                Near("cottage", 60, 60, 980),
                Friend("panda", -560, Pose.Cheer, 1.5f, -560),
                Friend("rabbit", 660, Pose.Dance, 1.1f, -430),
            } }.Fill()));
        return Scene(part, WithEachQuestion(asked.Select(a => a.Page)).Fill(), part.cursorObj, part.resultImg);
    }

    // One looks into three rooms at a time. The right one opens, and fills the stage.
    public Node V8()
    {
        static Node Things(string name, float x) => name switch
        {
            "bedroom" => AsOne(Near("bed", x, -200, 560), Friend("🐔", x + 20, Pose.Sleep, .6f, -190).Floating()),
            "bathroom" => AsOne(Friend("🦆", x, Pose.Stand, .7f, -170), Near("long bath", x, -220, 560)),
            "kitchen" => AsOne(Near("small stove", x - 60, -220, 430), Pic("frying-pan", x - 40, -10, 280).Floating()),
            "living room" => Near("sofa", x, -210, 580),
            "garden" => AsOne(Pic("🌷", x - 190, -210, 330), Pic("🌻", x + 40, -170, 400), Pic("🌷", x + 220, -220, 290)),
            _ => Pic("🚪", x, -90, 560),
        };
        // What hangs on the walls; from near the place has its own.
        static Node? Hangs(string name, float x) => name switch { "bedroom" => Near("window", x, 250, 260), "bathroom" => Pic("🪞", x - 170, 210, 230).Floating(), "living room" => Pic("🖼️", x, 230, 230).Floating(), _ => null };
        // Home shares the garden as its place. The living room has no case of its own and comes
        // through the last one, as a misspelt name would, without an error.
        static Place Of(string name) => name switch { "bedroom" => Place.Bedroom, "bathroom" => Place.Bathroom, "kitchen" => Place.Kitchen, "garden" or "home" => Place.Garden, _ => Place.LivingRoom };
        // From back to front: the room, what hangs on its wall, the furniture. Hangs gives null
        // for kitchen, garden and home, so AsOne gets a null among its pieces there.
        static Node Waiting(string name, float x, Mood mood) => AsOne(PandasRooms.Empty(name, 620, 900, mood).At(x, 90), Hangs(name, x), Things(name, x));
        // Furniture and visitors both go through this, so that they grow by the same factor and
        // rise by the same 40. With different factors a sleeper would no longer fit the bed.
        static Node Larger(Node things) => AsOne(things).Sized(1.3f).At(0, 40);
        // Goes up once for each call of In. Arguments are evaluated from left to right, so the
        // pages get 1 to 10 as they are written, and moving a page changes the number Among
        // receives.
        var turn = 0;
        // The names one and other must differ from right, because the page tells the right room by
        // its name alone. comes is a function, since the visitor's x depends on the room.
        QuestionPage In(Mood mood, string line, string right, string one, string other, Func<float, Node> comes)
        {
            // Out there somebody comes beside what stands there.
            var (stands, at) = right switch { "garden" => (Larger(Things(right, -300)), 120), "home" => (Near("open cottage", -330, 50, 1050), 330), _ => (Larger(Things(right, 0)), 0) };
            // Flowers at -300 and the cottage at -330 leave the right side free, so the visitor
            // comes at 120 or 330. Elsewhere both share the middle, and the visitor, laid on top,
            // can lie in the bed. The cottage already has its full size and skips Larger.
            var inside = View(new(Of(right), mood), 1.4f, 0, 60, stands, Larger(comes(at)));
            // X is fixed before the sorting: places 0, 1 and 2 become -638, 0 and 638, and a Spot
            // 620 wide leaves 18 between. False sorts before true, so the right room comes last
            // and its inside lies over the other two when it opens. The wrong rooms get an empty
            // list.
            return new(line, right, Page(new Backdrop(Place.Street, mood), Among(right, ++turn, one, other)
                .Select((name, i) => (Name: name, X: (i - 1) * 638f)).OrderBy(room => room.Name == right)
                .Select(room => Spot(room.Name, room.X, 90, 620, 900, Waiting(room.Name, room.X, mood), room.Name == right ? [inside.Bare()] : []))));
        }

        var quiz = AskOnPages(Place.Street, "panda",
            In(Mood.Night, "Good night! Close the window, please.", "bedroom", "kitchen", "garden", x => AsOne(Friend("panda", x, Pose.SleepInBed, .78f, -350), Friend("🐔", x + 130, Pose.Jump, .5f, -90).Floating(), Pic("💤", x - 120, 230, 170).Comes(.3f))),
            In(Mood.Evening, "The pan is hot. Who wants an egg?", "kitchen", "bathroom", "living room", x => AsOne(Friend("fox", x + 130, Pose.Clap, .95f, -350), Pic("🍳", x - 110, 40, 260).Floating().Bobs(0, 190, .1f))),
            In(Mood.Day, "Zarir eats flowers here. Oh, Zarir!", "garden", "bedroom", "bathroom", x => Friend("zarir", x, Pose.Eat, 1.15f, -350, "🌷")),
            In(Mood.Day, "Splash! There is a duck in the water.", "bathroom", "living room", "kitchen", x => AsOne(Friend("🦆", x, Pose.Cheer, .9f, -60).Floating(), Pic("💦", x, 330, 330).Comes(.2f).Sounds("fx:splash", .2f))),
            // Only her ears are seen.
            In(Mood.Evening, "Only Mouse's ears stick out of the sofa!", "living room", "garden", "kitchen", x => AsOne(Friend("mouse", x, Pose.Stand, 1, -330).InAHole(), Box(x, -250, 420, 200, 50, "#F0907C", "#DE7A68"))),
            In(Mood.Day, "Brush your teeth in here.", "bathroom", "garden", "bedroom", x => Friend("panda", x, Pose.BrushTeeth, 1.15f, -350)),
            In(Mood.Evening, "Knock, knock! Panda opens the door.", "home", "kitchen", "bathroom", x => Friend("panda", x, Pose.Wave, 1.2f, -350)),
            In(Mood.Day, "I have a cake. Where do I put it?", "kitchen", "bedroom", "bathroom", x => AsOne(Pic("🎂", x, 60, 300).Floating(), Friend("mouse", x, Pose.Cheer, .55f, 150).Floating())),
            In(Mood.Day, "Bees and birds like it here.", "garden", "living room", "bathroom", x => AsOne(Friend("🐝", x - 150, Pose.Fly, .6f, 90), Friend("🐦", x + 170, Pose.Fly, .6f, 70), Friend("🐝", x + 60, Pose.Fly, .45f, -60))),
            In(Mood.Night, "This is my bedroom. Can you find it?", "bedroom", "living room", "garden", x => SmallBed().Sized(1.03f).At(x, 0)));
        return WithCounter(quiz, View(new(Place.Garden, Mood.Night), 1.3f, 0, 60,
                Near("open cottage", 0, 60, 1050),
                Friend("panda", -560, Pose.Wave, 1.3f, Foot), Friend("🐔", 330, Pose.Cheer, .8f, Foot), Friend("🐑", 560, Pose.Cheer, .95f, Foot), Friend("🦆", 800, Pose.Cheer, .7f, Foot)))
            .Ends("panda", "Come in! Welcome home.");
    }
}
