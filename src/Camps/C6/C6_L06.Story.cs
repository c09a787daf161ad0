/*
 * Builds the picture scenes of C6_L06 as trees of nodes: a told story (V1), a wall of
 * before-and-after pictures (V2) and a set of questions answered with word cards (V6). Small
 * static helpers place recurring things such as the cool box, the shop and the board, and the
 * three methods combine them with literal positions, where a larger y is higher up. V1 and V2 are
 * one expression each, handed to Story and PhotoWall. V6 works in steps: it fills the tables told
 * and asked, copies them into a C6_L06_V6 part, then lays out the scene around that part. Its
 * lists are matched by position alone, so questions, word triples and answers must keep the same
 * order.
 */
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

// It's the hottest day of the year, and there is no ice cream.
public sealed partial class C6_L06
{
    /// <summary>
    /// Only x can be chosen, because height and size are the same wherever the sun shines. The
    /// default puts it on the left; V1's first page passes 620 to put it on the right, away from
    /// Panda at -330.
    /// </summary>
    static Node Sun(float x = -620) => Pic("☀️", x, 300, 420).Floating();

    // A cool box as high as Panda's legs.
    static Node CoolBox(float x) => Panel("cool box", x, -265, 460, 170, "#DFF1FF", Flat("lid", 0, 70, 490, 40, "#8FCBF0", 18));

    /// <summary>
    /// Keeps enlarged pieces on the ground. Scaling takes a point at y -345 down to -345 * size,
    /// and the lift of 345 * size - 430 brings it back to -430, whatever the size. With 1.45 the
    /// lift is 70.25, so the cool box's lower edge, at -350, ends at -437.25. Pip stands at -430
    /// beside it, so a change to either number leaves the two on different ground.
    /// </summary>
    static Node Nearby(float size, params IEnumerable<IPiece?> pieces) => AsOne(pieces).Sized(size).At(0, 345 * size - 430);

    /// <summary>
    /// Fixes the mood and the height of the view, so it serves only the plain street scenes.
    /// Evening pages call View themselves, since a mood has to go into the Backdrop.
    /// </summary>
    static Node Street(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Street), zoom, x, 40, with);

    /// <summary>
    /// The sign is measured in parts of the shop's size, so it stays on the same spot of the
    /// picture when the shop grows. For size 1050 at y 10 the letters are 65.1 high, the text sits
    /// at 10 + 245.7 = 255.7, and it may be 735 wide. A shop picture with its sign elsewhere would
    /// need other factors.
    /// </summary>
    static Node IceCreamShop(Sprite shop, float x, float y, float size) => AsOne(Pic(shop, x, y, size), Text("Ice cream", size * .062f, x, y + size * .234f, size * .7f, color: "#D9483F", weight: 800));

    /// <summary>
    /// Each page pairs its spoken lines, as speaker and sentence, with the view shown for them, and
    /// the pages follow in telling order. Where a friend runs and then changes pose, the pose's
    /// time lies after the run: Pip's .2 + 1.2 makes 1.4, and the pointing is set to 1.6. The
    /// "window" and "door" groups are placed by hand to fit the shop at 330, 20 with size 1150, so
    /// moving or resizing that shop means moving both. Pages that spread a sequence with .. need
    /// the brackets, because separate params arguments can't hold a spread.
    /// </summary>
    public Node V1() => Story(
        ([("panda", "It's so hot! I want an ice cream.")], Street(1.4f, 200,
            Sun(620),
            Friend("panda", -330, Pose.Wave, 1.6f, -520).Feels(Feeling.Tired),
            Pic("💦", -60, 300, 200).Floating(), Pic("💭", 250, 160, 440).Floating().Comes(1.2f), Pic("🍦", 250, 170, 250).Floating().Comes(1.4f))),
        ([("panda", "Hello? … Oh no, the shop is closed!")], Street(1.5f, -200,
            IceCreamShop(Closed, 360, 10, 1050),
            Friend("panda", -400, Pose.Knock, 1.35f, -450).FacingRight().AtIt().Does(Pose.Cry, 2.4f))),
        ([("pip", "Come on! The next shop is open.")], Street(1.4f, 250,
            IceCreamShop(Open, 460, 10, 1050),
            Friend("panda", -900, Pose.Run, 1.15f, -440).FacingRight().Moves(-560, -440, .2f, 1.2f),
            Friend("pip", -500, Pose.Run, 1.3f, -450).FacingRight().Moves(-130, -450, .2f, 1.2f).Does(Pose.Point, 1.6f))),
        ([("panda", "It's full! I can't get in.")], Street(1.6f, -250,
        [
            IceCreamShop(Open, 330, 20, 1150),
            // They are squeezed behind the glass, and in the door.
            Group("window", 209, -158, 620, 320, [new Mask { Radius = 12 }, Friend("🐮", -210, Pose.Stand, .82f, -330), Friend("🐷", 210, Pose.Stand, .82f, -330), Friend("🦁", 0, Pose.Stand, .8f, -340).Feels(Feeling.Effort)]),
            Group("door", 659, -257, 190, 436, [new Mask { Radius = 8 }, Friend("🐶", 0, Pose.Ears, .58f, -210).Feels(Feeling.Effort)]),
            Friend("panda", -600, Pose.Push, 1.3f, -470).FacingRight().AtIt().Feels(Feeling.Effort),
        ])),
        ([("🦁", "One for me, one for me, and one for me!")], View(new(Place.Park), 1.7f, 200, 40,
        [
            Friend("🦁", 130, Pose.Hold, 1.6f, -560, "🍦").Feels(Feeling.Yummy),
            .. new[] { -70f, 20, 240, 330 }.Select((x, i) => Pic("🍦", x, i is 1 or 2 ? -190 : -130, 260).Floating().Comes(.5f + i * .3f)),
            Friend("panda", -680, Pose.Beg, 1, -430).Feels(Feeling.Hungry),
        ])),
        ([("pip", "Quick! There is one more shop.")], View(new(Place.Market), 1.5f, 0, 40,
            Sun(),
            Group("pulling", -260, 0, 0, 0,
                Friend("panda", -200, Pose.Stand, 1.4f, -460).Feels(Feeling.Tired),
                Friend("pip", 200, Pose.Pull, 1.4f, -460).AtIt()).Moves(160, 0, .2f, 2))),
        ([(Seller, "Sorry! All my boxes are empty.")], View(new(Place.Shop), 1.8f, -200, 40,
            Friend(Seller, -60, Pose.Shrug, 1.25f, -560).Feels(Feeling.Sad),
            Friend("mouse", 560, Pose.Shrug, 1.1f, -170), Pic("open-box", 560, -220, 560).Floating(),
            Pic("open-box", -640, -190, 520).Floating())),
        ([("panda", "Closed, full, empty! I'm so sad.")], View(new(Place.Street, Mood.Evening), 1.5f, 250, 40,
            Nearby(1.45f, CoolBox(-60), Friend("panda", -60, Pose.Sit, 1).Feels(Feeling.Cries)),
            Friend("pip", 560, Pose.Beg, 1.1f, -430).Feels(Feeling.Sad))),
        ([("pip", "Panda, there's snow on your trousers!")], View(new(Place.Street, Mood.Evening), 2, 0, 40,
        [
            Friend("panda", -130, Pose.Stand, 1.7f, -420).Feels(Feeling.Surprised),
            .. new[] { -230f, -130, -30 }.Select((x, i) => Scenic.Cut("M 0 0 L 44 0 L 22 110 Z", 6, "#F2FBFF", "#8FCBF0").At(x - 22, -200 - i % 2 * 20)), Pic("snowdrift", -130, -170, 360).Floating(),
            Friend("pip", 580, Pose.Point, 1.25f, -430).Feels(Feeling.Surprised),
        ])),
        ([("panda", "Brr! My bottom is cold!")], View(new(Place.Street, Mood.Evening), 1.5f, -250, 40,
            Nearby(1.35f, CoolBox(-60), Friend("panda", -60, Pose.Jump, .8f, -170).Feels(Feeling.Scared)),
            Pic("❄️", -260, -40, 220).Floating().Moves(-620, 230, .2f, 1.4f), Pic("❄️", 100, -40, 220).Floating().Moves(420, 330, .3f, 1.4f), Pic("❄️", -80, -60, 200).Floating().Moves(-420, 400, .5f, 1.4f),
            Friend("pip", 640, Pose.Laugh, 1.2f, -430))),
        ([(Driver, "Hey! You're sitting on my ice cream!")], View(new(Place.Street, Mood.Evening), 1.4f, 200, 40,
            Pic("🚚", -560, -60, 800).Floating(),
            Friend(Driver, 20, Pose.Laugh, 1.25f, -450),
            Nearby(1.3f, CoolBox(430), Pic("🍦", 290, -262, 150).Floating(), Friend("panda", 500, Pose.Sit, 1).Feels(Feeling.Shy)))),
        ([("panda", "Can I help you, please?")], View(new(Place.Street, Mood.Evening), 1.4f, -200, 40,
            IceCreamShop(Open, 560, 10, 1000),
            Friend("pip", -680, Pose.Eat, 1.1f, -430, "🍦").Feels(Feeling.Yummy),
            Friend("panda", -600, Pose.Carry, 1.4f, -460).FacingRight().Moves(-90, -460, .2f, 1.6f).Feels(Feeling.Happy))));

    /// <summary>
    /// Each entry is a picture, a sentence, and the picture that goes with the sentence. Both
    /// pictures of an entry use the same place and the same x, so only the mood and the figures
    /// differ between them. The five rolling apples start together at 130, 30 and leave one after
    /// another, at .4, .48, .56, .64 and .72; the f marks in the first tuple make the whole array
    /// float.
    /// </summary>
    public Node V2()
    {
        // Holds zoom and height at 1.4 and 20 for the whole wall, so a picture and its partner are
        // framed alike. The caller gives a Backdrop rather than a place, since many second
        // pictures change the mood.
        static Node Told(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.4f, x, 20, with);
        return PhotoWall("bear", Place.LivingRoom, Words,
            (Told(new(Place.Street), 200,
                Pic(Closed, 180, -10, 980), Friend("pip", -480, Pose.Cry, 1.3f, -450)),
                "It's closed, and the cat has the key!", Told(new(Place.Street, Mood.Evening), 200,
                    Pic(Closed, 230, -10, 980), Friend("🐈", -430, Pose.Hold, 1.6f, -430, "🔑"))),
            (Told(new(Place.Street), -200,
                Pic(Open, 180, -10, 980), Friend("pip", -1000, Pose.Run, 1.3f, -450).FacingRight().Moves(-420, -450, .1f, 1).Does(Pose.Cheer, 1.2f)),
                "Come in! Oh … not all at once!", Told(new(Place.Street, Mood.Evening), -200,
                    Pic(Open, 230, -10, 980), Friend("🐘", 490, Pose.Cheer, .9f, -430), Friend("pip", -560, Pose.Head, 1.2f, -450).FacingRight().Feels(Feeling.Surprised))),
            (Told(new(Place.Market), 100,
                Pic("basket-of-apples", 250, -100, 820).Floating(), Friend("mouse", -440, Pose.Hold, 1.6f, -460, "🍎").Feels(Feeling.Worried)),
                "One more apple, and they all roll out!", Told(new(Place.Market, Mood.Evening), 100,
                    Pic("basket-of-apples", 0, -60, 700).Floating().Turns(30, .2f, .5f),
                    AsOne(new[] { (330f, -240f, 170f), (880, -220, 180), (190, -390, 220), (450, -400, 260), (870, -400, 230) }.Select((at, i) =>
                        Pic("🍎", 130, 30, at.Item3).Floating().Moves(at.Item1, at.Item2, .4f + i * .08f, .7f).Turns(-300 + i * 70, .4f, 1))),
                    // Somebody runs on the largest one.
                    AsOne(Pic("🍎", 650, -290, 340).Floating().Turns(-360, .4f, 3), Friend("mouse", 650, Pose.Run, 1.15f, -150).FacingRight().Feels(Feeling.Surprised).Floating()))),
            (Told(new(Place.Market), -100,
                Pic("🧺", 250, -100, 820).Floating(), Friend("mouse", -440, Pose.Shrug, 1.6f, -460).Feels(Feeling.Surprised)),
                "It's empty, so Mouse sleeps in it.", Told(new(Place.Market, Mood.Night), -100,
                    Friend("mouse", 0, Pose.Sleep, 1.1f, 0).Floating().Meant(), Pic("🧺", 0, -130, 820).Floating(), Pic("💤", 430, 330, 230).Floating().Comes(.4f))),
            (Told(new(Place.Room), 0,
                Friend("bear", -280, Pose.Drum, 1.4f, -460), Friend("mouse", 470, Pose.Ears, 1.4f, -450).Feels(Feeling.Worried), Pic("💥", 130, 330, 250).Floating()),
                "Now Mouse is noisy. Poor me!", Told(new(Place.Room, Mood.Evening), 0,
                    Friend("mouse", -330, Pose.Drum, 1.5f, -450).Feels(Feeling.Laughs), Friend("bear", 400, Pose.Ears, 1.3f, -450).Feels(Feeling.Worried), Pic("💥", -20, 330, 260).Floating())),
            (Told(new(Place.Room, Mood.Night), 200,
                Friend("owl", -280, Pose.Read, 1.5f, -470), Pic("🧸", 380, -200, 460).Floating(), Pic("💤", 560, 150, 230).Floating()),
                "Shh! Did you hear that feather?", Told(new(Place.Room, Mood.Night), 200,
                    Friend("owl", -330, Pose.Listen, 1.5f, -470).FacingRight(), Pic("🪶", 330, 500, 400).Floating().Moves(230, -260, .2f, 2).Turns(60, .2f, 2))));
    }

    // So far up are pages that have written words below them.
    const float Up = 200;

    /// <summary>A page with room for words below it, and what an answer brings.</summary>
    static Node Whole(Node page, params IEnumerable<Node> then) => Group("picture", 0, Up, World.Width, World.Height, page, Later("then", Group("", 0, 0, 0, 0, [new PopUp(), .. then])));

    // The ground goes on below the words that lie there.
    static Node High(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.5f, x, 40, with);

    /// <summary>
    /// Wraps each picture in Waits with its index, counted from 0, so the order of the sequence
    /// decides which number a picture waits for. Putting one in the middle shifts the numbers of
    /// those after it.
    /// </summary>
    static Node Wholes(string name, IEnumerable<Node> pictures) => new Node(name) { With = { pictures.Select((picture, i) => Waits(i, picture)) } }.Fill();

    // A scene has the whole height, and beside it hangs a board with its sentence.
    static Node Beside(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.5f, x, 40, Enlarged(with));

    /// <summary>
    /// Makes room for the board on the right: a piece at x lands at 1.25 * x - 280, so 400 becomes
    /// 220. V6 sends the pieces of an answer through here too, which lets page and answer be
    /// written in the same coordinates. The open window and the mouse that appears in it both use
    /// 60, -45 for this reason.
    /// </summary>
    static Node Enlarged(IEnumerable<IPiece?> pieces) => AsOne(pieces).Sized(1.25f).At(-280, 50);

    /// <summary>
    /// The middle is worked out from the height so that the upper edge stays at 398 and a taller
    /// board only grows downwards. With 720 the middle is 38 and the lower edge -322. The text is
    /// fixed 80 below the upper edge, and its width of 430 leaves 25 free on each side.
    /// </summary>
    static Node[] Board(string sentence, float height) => [Flat("board", 690, 398 - height / 2, 480, height, "#C98E5C", 40), Text(sentence, 56, 690, 318, 430, color: Color.White, weight: 800)];

    // Fox moves house.
    public Node V6()
    {
        // Its load is higher than the van itself.
        static Node Van(float x, float y = -140, float size = .68f) => AsOne(
            Pic("🧸", 40, 330, 170).Floating(), Pic("🛏️", 90, 235, 290).Floating(), Pic("🛁", 290, 240, 230).Floating(), Pic("🎸", 310, 380, 210).Floating(),
            Pic("🚚", 0, -80, 800).Floating()).Sized(size).At(x, y);
        (string Line, Node Page)[] told =
        [
            ("Fox has a new house!", View(new(Place.Garden), 1.4f, -200, 40, Near("cottage", 300, 40, 1200), Friend("fox", -480, Pose.Cheer, 1.45f, -460))),
            ("His old house is empty now.", View(new(Place.Room), 1.2f, 0, 40, Friend("fox", -100, Pose.Wave, 1.4f, -450).Feels(Feeling.Sad), Pic("🕸️", 700, 330, 400).Floating()).Bare()),
            ("The van is full, and so is Bear.", Street(1.4f, 200, Van(-330, -70, .98f), Friend("bear", 570, Pose.Eat, 1.3f, -450, "🍰").Feels(Feeling.Yummy))),
            ("The new door is closed. Where is the key?", View(new(Place.Garden), 1.4f, 200, 40,
                Scenic.Box(600, 60, 900, 1300, 0, "#FBE3B8", "#EFC88E"), Near("cottage door", 480, -70, 820),
                Friend("fox", -90, Pose.Think, 1.35f, -450), Friend("bear", -620, Pose.Stand, 1.1f, -440).Feels(Feeling.Worried))),
        ];
        // Kept in a variable because it is needed twice: as a piece of the window page, and as the
        // node that Instead names in that question's answer. A second call to Friend would make
        // another node, and Instead would then point at a mouse that isn't on the page.
        var climbing = Friend("mouse", -480, Pose.Climb, .9f, -300);
        (string Line, string Word, string Thing, string Reply, Node Page, Node[] Then)[] asked =
        [
            ("Nothing more can go in!", "full", "The van is", "The van is full. The cow walks home.",
                Beside(new(Place.Street), -250, Van(-130, -65, .8f)), [Friend("🐄", 390, Pose.Stand, 1)]),
            ("Hello! Hello! Hello!", "empty", "The room is", "The room is empty, and it says hello, too.",
                Beside(new(Place.Room), 0, Friend("fox", -250, Pose.Shout, 1.05f), Pic("🕸️", 400, 230, 260).Floating()).Bare(), [Says("Hello!", 280, 60, 400)]),
            ("Fox pulls, Bear pushes, and nothing happens.", "closed", "The door is", "It's closed. The key is in the cow.",
                Beside(new(Place.Garden), 250, Pic("🚪", -150, -100, 560), Friend("fox", 160, Pose.Pull, .85f).AtIt(), Friend("bear", -450, Pose.Push, .85f).AtIt().Feels(Feeling.Effort)),
                [Friend("🐄", 455, Pose.Sit, .62f), Pic("🔑", 460, -250, 110)]),
            ("Mouse knows another way in.", "open", "The window is", "The window is open. Clever Mouse!",
                Beside(new(Place.Street), -250,
                [
                    Scenic.Box(0, 20, 2100, 1700, 0, "#F2BC7C"), .. Enumerable.Range(0, 13).SelectMany(row => SideBySide(9, 240).Select(x => Scenic.Box(x + row % 2 * 60 - 30, 500 - row * 100, 226, 88, 10, "#FFD9A0", "#F7C88A"))),
                    Scenic.Box(60, -45, 500, 470, 20, "#5B3A52", "#8A5A6E").Edged(16, "#FFFFFF"),
                    Scenic.Cut("M 0 0 L 190 -60 L 190 520 L 0 500 Z", 8, "#E9F8FF", "#BFE6FB").At(-390, 190), Scenic.Cut("M 0 -60 L 190 0 L 190 500 L 0 520 Z", 8, "#E9F8FF", "#BFE6FB").At(320, 190),
                    Pic("🪜", -480, -130, 560).Floating(), climbing,
                ]),
                [AsOne(new Instead { of = climbing }, Group("in the window", 60, -45, 480, 450, new Mask { Radius = 12 }, Friend("mouse", 0, Pose.Wave, 1.2f, -390)))]),
            ("Boom! Crash! Who is down there?", "noisy", "The cellar is", "It's noisy. Bear is playing the drum in the bath.",
                Beside(new(Place.Room), 0,
                [
                    Scenic.Box(200, 200, 1920, 900, 0, "#6D6786"), .. Enumerable.Range(0, 6).SelectMany(row => SideBySide(9, 240).Select(x => Scenic.Box(x + 200 + row % 2 * 120, 300 - row * 100, 226, 88, 10, "#A08FA0", "#8A7A90"))),
                    Scenic.Box(200, -500, 1960, 530, 0, "#77708A", "#5C566E"),
                    Pic("💡", 130, 260, 170).Floating().Turned(180), Pic("stairs", -440, -110, 640), Friend("fox", 260, Pose.Ears, .95f).Feels(Feeling.Scared), Friend("mouse", 470, Pose.Ears, .8f).Feels(Feeling.Scared),
                ]).Bare(),
                [Friend("bear", -80, Pose.Drum, .72f, -270), Pic("🛁", -80, -240, 500)]),
            ("And now? Everybody is tired.", "quiet", "The house is", "It's quiet. Only the cow snores.",
                Beside(new(Place.LivingRoom, Mood.Night), 250, Friend("fox", -330, Pose.SleepInBed, .7f), Friend("bear", 340, Pose.SleepInBed, .7f)),
                [Friend("🐄", 0, Pose.Sleep, .6f), Pic("💤", 20, 60, 230)]),
        ];
        // Lines and clips both come from told in its own order, and the "sections" node below
        // numbers the pages from the same array. A line added to told therefore brings its page
        // along, and no other list needs a change for it.
        var part = new C6_L06_V6 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        (part.contentList, part.clipList) = ([.. told.Select(t => t.Line)], Spoken(told.Select(t => t.Line)));
        // Word and subject are joined with a comma, as in "full,The van is". The same two strings
        // go to Spot below, so take both from asked and don't write them out a second time.
        part.problems = [.. asked.Select(a => Ask(a.Line, $"{a.Word},{a.Thing}").Reply(a.Reply))];
        // A word may be put down anywhere in the picture.
        PlacesFor(part, [.. asked.Select(a => Spot(a.Thing, a.Word, -280, 60, 1340, 860, new(970, 150), [a.Page.At(280, -60), AsOne(Board(a.Thing, 720)).At(280, -60)]))]);
        // One triple for each question, in the order of asked, and each must hold that question's
        // word: the third has "closed" for the door, the fourth "open" for the window. The
        // answer's place within the triple is free. The split doesn't trim, so a space after a
        // comma would become part of the word.
        string[][] three = [.. new[] { "empty,full,quiet", "full,empty,open", "noisy,open,closed", "closed,open,full", "quiet,noisy,empty", "noisy,quiet,closed" }.Select(words => words.Split(','))];
        // Flattens the triples into 18 cards. A word that stands in several triples gets a new
        // card each time, because every question shows its own three. The collection is filled
        // here once, so the steps below work with these same nodes; a lazy query would make new
        // cards on each pass.
        part.dragItemList = [.. three.SelectMany(words => words.Select(word => Pictured(DragCard(word, 420, 122, longest: 7))))];
        // Takes the identifiers from the finished cards, so both lists have the same length and
        // order.
        part.dragItems = [.. part.dragItemList.Select(card => new Card { _identifier = card.Name })];
        // The remainder starts again with each triple, giving heights of 60, -78 and -216 under
        // the board's text. Steps of 138 leave 16 between cards 122 high, and the lowest ends at
        // -277, still on the board, which reaches down to -322. Chunk cuts purely by count: a
        // triple with two or four words would push the cards of every later question into the
        // wrong group.
        var homes = part.dragItemList.Select((card, i) => Home(card, 690, 60 - i % 3 * 138)).Chunk(3);
        // The told pages come first and the questions lie in a node of their own that comes later.
        // Under "target" the empty first child moves the answers up by one, so question 0 has
        // child 1 and the six questions make seven children. The pictures are placed through the
        // slots: a slot at -280, 60 holds its page at 280, -60, which cancels out and leaves the
        // page in the middle of the screen. The slot's inner point of 970, 150 comes out at 690,
        // 210 in the same way, above the cards.
        return On(Place.Street, Scene(part,
            new Node("sections") { With = { told.Select((t, i) => Waits(i, t.Page)) } }.Fill(),
            Later("Question", new Node { With = {
                Group("whitepanel", 0, 0, World.Width, World.Height,
                    Group("pictures", 0, 0, World.Width, World.Height, part.slotItemList),
                    // The first one stands for no question.
                    Group("target", 0, 0, 0, 0, asked.Select(a => Later(AsOne(new PopUp(), Enlarged(a.Then)))).Prepend(AsOne()))),
                Group("cards", 0, 0, World.Width, World.Height, WithEachQuestion(homes.Select(home => AsOne(home)))) } }.Fill())));
    }
}
