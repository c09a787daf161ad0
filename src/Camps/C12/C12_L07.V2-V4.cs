/*
 * Builds three activities about old things and what replaced them: a wall of photos, a museum to
 * fill by dragging or touching, and a street where the new takes the place of the old. Each method
 * keeps its words and pictures in local tables, builds its nodes from them and then fills the part
 * that runs the activity. Names tie it all together, since a card, its picture and the answer are
 * found by the same string. Rows are matched by their index, so lines, pages and replies must keep
 * the same order.
 */
namespace Kestova.Camps;

// Old things where they used to be, and what does their work nowadays.
public sealed partial class C12_L07
{
    // Three cards at the right edge, beside a picture that needs the rest of the stage.
    static Node[] Column(IReadOnlyList<string> names, Func<string, Node> card) => [.. names.Select((name, i) =>
    {
        var one = card(name);
        // This overrides whatever position the card was made with. Three names stand at 245, 5 and
        // -235, and a fourth would come to -475.
        one.Position = new(790, 245 - i * 240);
        return one;
    })];

    /// <summary>
    /// The five things and the five scenes after them are matched by order, so the first scene
    /// belongs to the oil lamp and the last to the vase. A scene is a picture, a line and the
    /// picture that goes with that line. In the second picture of the fax machine the goose is
    /// listed before the table, so that she comes up from behind it.
    /// </summary>
    public Node V2() => PhotoWall("pip", Place.Bedroom,
        [
            Taught("oil lamp", "This oil lamp used to be the only light in the house.", "What did people read by before lamps had switches?"),
            Taught("feather pen", "People used to write with feathers. The goose was cold.", "What needs a bird and a pot of ink?"),
            Taught("cassette", "A cassette can hold twenty songs and one sandwich crumb.", "What did people turn with a pencil?"),
            Taught("fax machine", "The fax machine used to send letters through the telephone.", "What ate a letter here and spat it out there?"),
            new("ancient vase", Vase, "This vase is ancient. It's older than Grandma and all her cousins.", "Which one is older than Grandma and all her cousins?"),
        ],
        (View(Place.LivingRoom, Mood.Night, 1.6f, Glow(300, 0, 1700), Table(330, -400, 560, 260), Pic(Lamp, 330, -28, 360), Friend("👧🏻", -260, Pose.Read, 1.5f, -420)),
            "Puff! And now nobody can find the matches.", View(Place.LivingRoom, Mood.Night, 1.6f, Scenic.Box(0, 0, 2000, 1200, 0, "#10142ED0"),
                Pic(Unlit, 330, -160, 400), Pic("💨", 190, 60, 230).Leaves(1.2f), Pic("👀", -330, 60, 330).Comes(.3f), Pic("👀", -30, -160, 230).Comes(.7f))),
        (View(Place.Farm, Mood.Snow, 1.3f, Friend("👴🏻", -300, Pose.Write, 1.3f, -400, "🪶"), Pic("🪶", -120, 20, 400).Wobbles(8, .2f).Wobbles(8, .8f), Goose(420, Pose.Stand, 1.6f, -390).Feels(Feeling.Sad).Trembles()),
            "The goose would like her feather back. Run, Grandpa!", View(Place.Farm, Mood.Snow, 1.3f,
                Friend("👴🏻", 130, Pose.Run, 1.2f, -400, "🪶").FacingRight().Feels(Feeling.Scared).Moves(330, -400, .2f, 1.8f), Goose(-460, Pose.Run, 1.3f, -390).FacingRight().Feels(Feeling.Angry).Moves(-270, -390, .2f, 1.8f))),
        (Attic(Mood.Evening, Pic(Cassette, 0, -130, 900), Friend("mouse", 20, Pose.Dance, .85f, 105), Pic("🥪", 520, -250, 260), Pic("🎶", 430, 260, 230)),
            "Twenty songs long! And Bear has got lost in it.", View(Place.LivingRoom, Mood.Evening, 1.6f,
                Friend("bear", 0, Pose.Shrug, 1.3f, -430).Feels(Feeling.Surprised),
                Scenic.Stroke("M -500 60 Q -200 200 0 60 T 300 0 Q 100 -160 -200 -60 T -300 -200 Q 0 -60 330 -200 T 560 -60", 26, "#6B4328").At(0, -100),
                Pic(Cassette, 640, -260, 400))),
        (View(Place.Room, Mood.Day, 1.7f, Table(0, -400, 1100, 230), Pic(FaxMachine, -60, 90, 560), Goose(640, Pose.Bow, 1.3f, -400), Pic("✉️", -50, 230, 260).Moves(40, 400, .3f, 1.2f)),
            "The letter has arrived, and so has the goose!", View(Place.Room, Mood.Evening, 1.7f,
                Goose(0, Pose.Cheer, 1, 30).Floating().Meant().Feels(Feeling.Surprised), Table(0, -400, 1100, 230), Pic(FaxMachine, 0, -30, 560), Pic("✉️", 480, 60, 260))),
        (View(Place.Museum, Mood.Evening, 1.4f, Glow(220, 0, 1400), Friend("👵🏽", -640, Pose.Explain, 1.1f, -400), Friend("👵🏻", -300, Pose.Stand, 1.1f, -400), Friend("👵🏿", 700, Pose.Stand, 1.1f, -400), Pic(Vase, 220, -80, 660)),
            "Don't drop it! Ah … achoo! Catch it, Fox!", View(Place.Museum, Mood.Evening, 1.4f,
                Friend("👵🏽", -600, Pose.Sneeze, 1.2f, -400).FacingRight(), Pic("💨", -260, 60, 300).Mirrored().Comes(.2f),
                Pic(Vase, 60, 60, 460).Moves(260, 130, .3f, 1).Turns(40, .3f, 1), Friend("fox", 640, Pose.Cheer, 1.2f, -400).Feels(Feeling.Scared))));

    /// <summary>
    /// The tables are filled in a fixed order. "things" gives each name its picture, "told" is the
    /// story before the museum, and "asked" holds the questions. Building "asked" also fills
    /// "places" and "cards" through the local functions, so these two lists can be read only after
    /// it.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("oil lamp", Lamp), ("coin", "🪙"), ("phone", Phone), ("mobile", "📱"), ("feather pen", FeatherPen), ("cassette", Cassette), ("ancient vase", Vase), ("fax machine", FaxMachine), ("abacus", "🧮"), ("radio", "📻"),
        ];
        (string Who, string Line, Node Page)[] told =
        [
            ("grandma", "Today my attic is going to be a museum!", Attic(Mood.Day, Trunk(480, 720), Friend("grandma", -300, Pose.Sweep, 1.3f, -420))),
            ("jun", "\"Please touch everything!\" That's a good sign.",
                Attic(Mood.Day, Friend("jun", -620, Pose.Paint, 1.35f, -420), Goose(120, Pose.Stand, 1.2f, -420),
                    Box(530, -180, 44, 480, 14, "#B97A42", "#94622F"),
                    Panel("sign", 530, 215, 760, 340, Color.White, Text("Please touch", 100, 0, 60, 700, color: Color.Red, weight: 800), Text("everything!", 100, 0, -70, 700, color: Color.Red, weight: 800)))),
            ("owl worried", "Not the vase!",
                Attic(Mood.Day, Friend("owl", -480, Pose.Run, 1.6f, -420).Feels(Feeling.Scared), Goose(260, Pose.Cheer, 1.5f, -420), Pic(Vase, 600, 160, 520).Moves(600, 20, .2f, 2).Wobbles(14, .4f), Pic("pillow", 620, -330, 560))),
        ];
        // What is put inside comes after the stand and the cushion but before the pane, so that it
        // lies on the cushion and is seen through the glass.
        static Node Glass(params IEnumerable<IPiece?> inside) => AsOne([Box(60, -330, 640, 170, 14, "#F4EFFF", "#B9AEDB"), Box(60, -236, 460, 50, 25, "#F2545E", "#B92F45"), .. inside, Box(60, 80, 600, 680, 30, "#CFEBFF30").Edged(12, Color.White)]);
        // A new hook is made on each call. Its page needs two, one that waits and one in the
        // picture with the lamp.
        static Node Hook() => AsOne(Cord("#F0DDB8", 9, new(200, 640), new(200, 440)), Pic("🪝", 200, 380, 170));
        // What waits at a place, and what is there as soon as it has its thing.
        List<Node> places = [], cards = [];
        // Makes a place with two states: "waits" is seen at first, and "then" replaces it when the
        // thing has come. Whatever should still be there afterwards must be listed again in
        // "then", as the table and the sleeping grandma are.
        Node Belongs(string name, string thing, Node waits, params IEnumerable<IPiece?> then)
        {
            // The place stands at 60, and the two groups in it at -60, so the shift cancels out: a
            // vase written at 60 is also seen at 60 on the page. The names follow the answer
            // "ancient vase,glass box", where the second half is the place and the first half is
            // its child that appears.
            var place = Group(name, 60, 0, 760, 760, new Shape { Color = Color.Clear }, Group("", -60, 0, 0, 0, waits), Later(thing, Group("", -60, 0, 0, 0, [new Instead { of = waits }, .. then])));
            // Five of the seven questions add a place, because the two that only ask for a touch
            // have none. "glass box" gets in twice, once for the vase and once for the coin.
            places.Add(place);
            return place;
        }
        // The part has to exist before the questions, because each card is given its click method.
        // Its data follows further down, when the tables are complete.
        var part = new C12_L07_V03();
        // Adds a column of cards to the page and gives the same page back. "others" is split at a
        // comma with a space, unlike the answers of the part, which have a bare comma. "touched"
        // is what appears after a right touch, and questions with a place leave it out.
        Node Asked(Node page, string answer, string others, int number, params IEnumerable<IPiece?> touched)
        {
            // Column makes its cards at once, while the argument is still being worked out. What
            // the lambda adds to the page therefore gets there before the column does, and the
            // cards lie over it.
            page.Add(AsOne(Column(Among(answer, number, others.Split(", ")), name =>
            {
                // An unknown name makes First throw while the scene is being built. Each card
                // needs the mark, because OnCardClick1 hides the child called "right". The cards
                // of the dragging questions get the click method as well, but it returns at once
                // unless the dragged name is a blank.
                var card = DragCard(name, 240, 215, things.First(t => t.Name == name).Picture).With(RightMark(240, 215)).Calls(part.OnCardClick1);
                // Only the right card of a touching question gets past this. With no touched
                // pieces Any is false, and the card stays plain.
                if (name == answer && touched.Any())
                {
                    var then = Later(AsOne(touched));
                    // The pieces belong to the page and not to the sign. When OnCardClick1 hides
                    // the sign after 2, they aren't hidden along with it.
                    page.Add(then);
                    // The sign starts the change: when it is shown for the right card, the touched
                    // pieces come alive.
                    card["right"].Add(new ComesAlive { Does = then });
                }
                // The card itself is kept here, before Home has dealt with it. A name may come
                // several times, as "cassette" does in the first, fourth and seventh questions,
                // each time as a card of its own.
                cards.Add(card);
                // Column sets the position on what Home returns, not on the card that was handed
                // to it.
                return Home(card);
            })));
            return page;
        }
        // These two are made ahead because they are needed twice: the page shows them, and Instead
        // must point to the very same node to replace it.
        Node jun = Friend("jun", -60, Pose.Stand, 1.6f, -430), grandma = Friend("grandma", -60, Pose.Think, 1.35f, -420);
        (string Line, string Answer, string Reply, Node Page)[] asked =
        [
            ("It's ancient. It belongs behind glass.", "ancient vase,glass box", "Now even Fox can walk past it.",
                Asked(
                    Attic(Mood.Night, Glow(60, 60),
                        Belongs("glass box", "ancient vase", AsOne(Glass(), Friend("fox", -560, Pose.Think, 1.5f, -420)), Glass(Pic(Vase, 60, 40, 560)),
                            Friend("fox", -640, Pose.Walk, 1.4f, -420).Moves(-480, -420, .1f, 1))),
                    "ancient vase", "fax machine, cassette", 0)),
            ("People used to write here. Put the feather pen beside the paper.", "feather pen,desk", "The goose is looking for it.",
                Asked(Attic(Mood.Evening, Glow(60, 60), Friend("owl", -660, Pose.Explain, 1.35f, -420), Belongs("desk", "feather pen", AsOne(Table(60, -400, 900, 330), Pic("📜", -140, 80, 330)),
                    Goose(-180, Pose.Stand, 1.5f, -230), Table(60, -400, 900, 330), Pic("📜", 60, 60, 260), Pic(FeatherPen, 340, 130, 340))), "feather pen", "oil lamp, phone", 1)),
            ("The oil lamp used to hang over the bed and smell a little.", "oil lamp,hook", "Who's going to blow it out? She's asleep!",
                Asked(Attic(Mood.Night, Belongs("hook", "oil lamp", AsOne(Hook(), Friend("grandma", -100, Pose.SleepInBed, 1.2f, -400)),
                    Glow(200, 200, 1100), Hook(), Pic(Lamp, 93, 365, 300), Friend("grandma", -100, Pose.SleepInBed, 1.2f, -400))), "oil lamp", "coin, ancient vase", 2)),
            ("It has two little wheels, and it can sing. Touch it!", " ,cassette", "La la la, crunch. That was the crumb.",
                Asked(Attic(Mood.Evening, Glow(60, 60), jun), "cassette", "radio, phone", 3,
                    new Instead { of = jun }, Pic(Cassette, 40, -170, 620), Friend("fox", 40, Pose.Dance, .8f, 20), Friend("jun", -560, Pose.Dance, 1.15f, -400), Pic("🎶", 380, 300, 230))),
            ("It used to stand in every office and go \"beep\".", "fax machine,office", "Beep! A letter from 1989.",
                Asked(View(Place.Room, Mood.Evening, 1.5f, Belongs("office", "fax machine", AsOne(Friend("zarir", -560, Pose.Shrug, 1.45f, -420), Table(120, -400, 800, 280), Pic("🗂️", 330, 20, 260)),
                    Friend("zarir", -560, Pose.Cheer, 1.45f, -420), Table(120, -400, 800, 280), Pic(FaxMachine, 60, 80, 440), Pic("💌", 60, 260, 260).Moves(-240, 330, .3f, .8f))), "fax machine", "feather pen, coin", 4)),
            ("Did Grandma use to have a phone? Touch the one with a tail!", " ,phone", "It couldn't leave the house.",
                Asked(View(Place.LivingRoom, Mood.Day, 1.5f, grandma), "phone", "mobile, abacus", 5,
                    new Instead { of = grandma }, Friend("grandma", -260, Pose.Phone, 1.3f, -400, "📞"), Pic(Phone, 300, -170, 480))),
            ("This coin is two thousand years old. Quick, into the box!", "coin,glass box", "An ice cream used to cost one. Perhaps.",
                Asked(Attic(Mood.Night, Glow(60, 60), Belongs("glass box", "coin", AsOne(Glass(), Goose(-600, Pose.Stand, 1.3f, -400)), Glass(Pic("🪙", 60, 20, 400)), Goose(-600, Pose.Hold, 1.3f, -400, "🍦"))), "coin", "cassette, phone", 6)),
        ];
        // From here on the part gets its data. Lines and clips come from the same rows, since Init
        // reads both with one index.
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        (part.contentList, part.clipList) = ([.. told.Select(t => t.Line)], [.. told.Select(t => Spoken(t.Line, t.Who))]);
        (part.replies, part.replyClips) = ([.. asked.Select(a => a.Reply)], Spoken(asked.Select(a => a.Reply)));
        // The answer goes in as it is written. For " ,cassette" the blank half is what
        // OnCardClick1 compares with Touched, and the other half must be the name of the card.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        // This list and the next are made from the same cards in the same order, so an index means
        // the same card in both.
        part.dragItems = [.. cards.Select(card => new Card { _identifier = card.Name, _sprite = things.First(t => t.Name == card.Name).Picture })];
        part.dragItemList = [.. cards];
        PlacesFor(part, [.. places]);
        // The story pages must be the first children, as Init finds them by number: 0, 1 and 2
        // here. Then it finds "museum" by its name. The questions' pages go in there in the order
        // of the problems.
        return On(Place.Museum, Scene(part, [.. told.Select(t => t.Page), Later("museum", WithEachQuestion(asked.Select(a => a.Page)).Fill())]));
    }

    /// <summary>
    /// Six questions, each with an old picture and a new one. The washing machine is the seventh
    /// thing and is only ever a wrong card.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture)[] things =
            [("bus", "🚌"), ("light bulb", "💡"), ("screen", Screen), ("phone", "📱"), ("tap", "tap"), ("robot", "🤖"), ("washing machine", "washing-machine")];
        // Grandma tells it from her chair, in another room each time. How it used to be is seen for a moment when the answer is found.
        static Node Asks(int question)
        {
            (Place Room, Mood Hour, Sprite? Holds)[] visits = [(Place.LivingRoom, Mood.Evening, null), (Place.Library, Mood.Day, "📕"), (Place.Bedroom, Mood.Night, "🧸"), (Place.Room, Mood.Day, "🧶"), (Place.Kitchen, Mood.Evening, "🍪"), (Place.Museum, Mood.Evening, "🌹")];
            // There is one visit for each question, so a seventh question would need a row here,
            // or the index would run out of the array.
            var (room, hour, holds) = visits[question];
            // Chair and grandma share this x, so they move together. It goes -160, -280, -400 and
            // then starts again, which keeps them left of the cards at 790.
            var x = -160 - question % 3 * 120;
            return View(room, hour, 1.4f, Pic("armchair", x, -100, 900), Friend("grandma", x, Pose.Sit, 1.15f, -420, holds));
        }

        // The golden layer comes last, so it colours everything in the picture. Paths in these
        // pictures count y downwards: the lamp man's stick, "L 300 -250" moved to (-130, 80), ends
        // at (170, 330), right beside the lamp at (200, 330).
        static Node Then(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, zoom, [.. with, OldPhoto()]);
        (string Line, string Answer, string Others, string Right, string Wrong, Node Old, Node New)[] asked =
        [
            ("A horse used to pull us home. And nowadays?", "bus", "tap, phone", "Nowadays the horse takes the bus. Mind your head!", "It has wheels and forty seats.",
                Then(Place.Street, 1.2f, Mood.Evening, Friend("👧🏻", 80, Pose.Cheer, 1.05f, -220), Pic(Cart, -140, -110, 1020)),
                View(Place.Street, Mood.Day, 1.3f, Friend("🐎", 0, Pose.Cheer, 1, -230).Floating(), Pic("🚌", -40, -90, 900))),
            ("A man used to light every lamp with a long stick. And nowadays?", "light bulb", "robot, tap", "One click, and the whole street shines.", "What hangs over your table?",
                Then(Place.Street, 1.4f, Mood.Night, Box(200, -100, 40, 700, 16, "#5F6779"), Pic(Lamp, 200, 330, 260), Friend("👨🏻", -240, Pose.PointUp, 1, -400), Stroke("M 0 0 L 300 -250", 16, "#D9A066").At(-130, 80)),
                View(Place.Street, Mood.Night, 1.4f, Glow(200, 240, 1900), Pic("💡", -740, 220, 230), Box(-740, -110, 26, 500, 10, "#5F6779"),
                    Box(200, -100, 40, 700, 16, "#5F6779"), Pic("💡", 200, 330, 360), Friend("👨🏻", -330, Pose.Cheer, 1, -400))),
            ("Shops used to write their prices with chalk. And nowadays?", "screen", "washing machine, bus", "Nowadays the prices can dance.", "It's flat, and it glows.",
                Then(Place.Shop, 1.4f, Mood.Evening, Friend("👨🏻", -460, Pose.Write, 1, -400), Pic(Chalk, 200, 60, 640)),
                View(Place.Shop, Mood.Day, 1.4f, Friend("👨🏻", -460, Pose.Dance, 1, -400), Pic("🖥️", 200, 20, 760).Floating(),
                    AsOne(new[] { "$5", "$3", "$9" }.Select((price, i) => Text(price, 130, 10 + i * 190, 90, 200, color: Strong[i],
                        weight: 800).Turned(i * 12 - 12).Bobs(0, 70, i * .2f, .4f).Bobs(0, 70, .9f + i * .2f, .4f))))),
            ("People used to wait a month for a letter. And nowadays?", "phone", "light bulb, tap", "Now we only wait for Bear to find his glasses.", "It's small, and it rings in the cinema.",
                Then(Place.Garden, 1.3f, Mood.Evening, Friend("bear", -460, Pose.Think, 1.25f, -400), Pic("📮", -40, -140, 460), Pic("🐌", 400, -250, 300), Pic("✉️", 400, -100, 200)),
                View(Place.Garden, Mood.Day, 1.3f, Friend("bear", -200, Pose.Shrug, 1.3f, -400), Pic("👓", -200, 360, 260), Pic("📱", 330, -190, 420).Wobbles(8, .2f))),
            ("<by=mei>Grandma used to carry water from the well. And nowadays?", "tap", "screen, phone", "It comes up to the ninth floor by itself.", "Turn it, and your hands get wet.",
                Then(Place.Farm, 1.3f, Mood.Evening, Friend("👧🏻", -440, Pose.Walk, 1.25f, -400).FacingRight(), Pic(Dyed("🪣", "#D9A066"), -230, -260, 230), Pic("💧", -130, -330, 80), Pic(Well, 200, -90, 640)),
                View(Place.Bathroom, Mood.Day, 1.5f,
                    // So high that a cloud looks in.
                    Window(480, 190, 620, 520, Box(0, 0, 620, 520, 0, "#6CC3F5", "#D6F1FF"), AsOne(SideBySide(4, 150).Select(x => Near("cottage", x, -250, 130))), Near("cloud", -20, 20, 440), Pic("🐦", 190, 160, 130)),
                    Goose(-300, Pose.Cheer, 1.2f, -210), Pic("🛁", -300, -180, 720)).Bare(Furnishing.All)),
            ("Children used to sweep the whole house. And nowadays?", "robot", "washing machine, light bulb", "It even sweeps under the cat.", "It has two arms, and it never says \"later\".",
                Then(Place.LivingRoom, 1.4f, Mood.Evening, Friend("👧🏻", -400, Pose.Sweep, 1.25f, -400), Friend("🐈", 260, Pose.Sleep, 1.3f, -390)),
                View(Place.LivingRoom, Mood.Day, 1.4f, Friend("robot", -60, Pose.Sweep, 1.25f, -400), Pic("cat sleeps", -60, 390, 330))),
        ];
        // ToArray matters, as the columns are walked twice, for the shelves and for the list of
        // all cards. Without it each walk would make new cards, and the part would know other
        // nodes than those on the stage.
        var columns = asked.Select((a, i) => Column(Among(a.Answer, i, a.Others.Split(", ")), name => CardNode(name, 264, 215, 0, 0))).ToArray();
        // One node for the three cards of a question, so that a picture can replace them together.
        Node[] shelves = [.. columns.Select(column => AsOne(column))];
        // The answers come first, since they have something to say.
        Node[] all = [.. columns.SelectMany((column, i) => column.Select(card => (Card: card, IsOther: card.Name != asked[i].Answer))).OrderBy(c => c.IsOther).Select(c => c.Card)];
        // ReplacePart wants one picture more than there are questions: seven for six. Picture 0
        // only asks. Picture 3 replaces the third shelf, shows the new scene with the old one
        // leaving on top of it, and has grandma ready for question 3. Picture 6 asks nothing more.
        // First is one less than the picture's number, but not below 0, because ClickedRight shows
        // picture 3 while question 2 is still running. The cards share one landing place, yet
        // targetObj needs an entry for each question.
        var part = new ReplacePart
        {
            // Each picture becomes new, and with the next question an old one takes its place.
            bgImg = [.. Enumerable.Range(0, 7).Select(done => Later(new Node("street")
            {
                With = { new TurnsWithQuestions { First = Math.Max(0, done - 1) }, done > 0 ? AsOne(new Instead { of = shelves[done - 1] }, asked[done - 1].New, asked[done - 1].Old.Leaves(1.2f)).Fill() : null, done < 6 ? done > 0 ? Later(Asks(done)) : Asks(done) : null },
            }.Fill()))],
            targetObj = [.. asked.Select(_ => Group("there", 480, 345, 0, 0))],
        };
        // The pictures are all made to appear later, so the first one must be shown by hand. The
        // next ones are shown by ClickedRight.
        part.bgImg[0].Show();
        // Takes the rows in the order of "asked", on which the shelves and pictures rely too.
        // Right is said once the card has landed, and Wrong is the hint before the question is
        // repeated.
        part.Knows([.. all.Select(card => (card.Name, (Sprite?)things.First(t => t.Name == card.Name).Picture))], [.. asked.Select(a => (a.Line, a.Answer, a.Right, a.Wrong))]);
        // The same array that the names above were read from, so cards and names keep one order.
        part.cardTransList = all;
        // The cards come last, so that a card flying to its place passes over the picture. Each
        // shelf gets a wrapper of its own: the questions turn the wrapper, while Instead in the
        // pictures points to the shelf inside it.
        return On(Place.Street, Scene(part, [.. part.bgImg, .. part.targetObj, WithEachQuestion(shelves.Select(shelf => AsOne(shelf)))]));
    }
}
