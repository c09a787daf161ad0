/*
 * Makes five activities out of Grandma's old things: putting them back, a wall of photos, dragging
 * words into a sentence, giving things away, and a voyage of questions. V4 to V8 each build their
 * scene and return its node, using the figures and furniture that V1 to V3 also use. What belongs
 * to a right answer is built beforehand, often with an Instead that points at the picture whose
 * place it takes, so that picture has to be the same node in both places. Several lists are
 * matched by position or by a number counted from one, and must be changed together.
 */
namespace Kestova.Camps;

// Her old things are put back, given away, and taken on board.
public sealed partial class C5_L22
{
    // Where everything was when Grandma was little: what carries it, and what it does as soon as it is there again.
    static Node Spot(string thing, params IPiece?[] then)
    {
        // The place's middle in scene units. The groups below are shifted by -x, so a piece at
        // -170 lies at 0 inside the goal and yet keeps its scene position. V4 writes -170 out in
        // the pieces it passes, so both have to change together.
        const float x = -170;
        // Height and size are fitted to the furniture below: the lantern's top is at 120 + 230 =
        // 350 and covers the cord's end at 320, and the fan shares its middle, 100, with its
        // frame. A name without an arm of its own is treated as the fan here and in the two
        // switches that follow, so a new thing needs an arm in all three.
        var (look, y, size) = thing switch { "abacus" => (WaitingAbacus, 40f, 430f), "vase" => (Vase, 40, 420), "teapot" => (Teapot, 30, 430), "lantern" => (Lantern, 120, 460), _ => (Fan, 100, 430) };
        // This is the empty place, without the thing itself, because it is seen before the answer.
        // On the shelf the books and the bear leave the middle free: the books end 240 from it,
        // and the abacus reaches 215.
        var furniture = thing switch
        {
            "abacus" => AsOne(Plank(x, -150, 1000, 54), Pic("📚", x - 360, -20, 240), Pic("🧸", x + 370, -20, 240)),
            "vase" => AsOne(Window(x, 130, Mood.Day), Plank(x, -190, 1100, 60)),
            "teapot" => AsOne(Box(x, -180, 900, 60, 24, "#FF9F7A", "#E07F5A"), Box(x - 380, -330, 54, 260, 14, "#E07F5A"), Box(x + 380, -330, 54, 260, 14, "#E07F5A")),
            "lantern" => AsOne(Plank(x, 480, 1100, 60), Cord("#8A5A3C", 12, new(x, 450), new(x, 320))),
            _ => AsOne(Box(x, 100, 620, 560, 30, "#B97B4B"), Box(x, 100, 560, 500, 20, "#F0DDB8"), Oval(x, 320, 40, 40, "#8796B5")),
        };
        // Somebody misses it.
        var (who, pose, feels) = thing switch
        {
            "abacus" => ("jun", Pose.Count, Feeling.Worried),
            "vase" => ("mei", Pose.Shrug, Feeling.Worried),
            "teapot" => ("grandpa", Pose.Beg, Feeling.Tired),
            "lantern" => ("mouse", Pose.PointUp, Feeling.None),
            _ => ("grandma", Pose.Stand, Feeling.Tired),
        };
        // The same friend is needed twice in the same spot, first missing the thing and then
        // cheering, so only the pose is passed and the rest is shared. At -770 the friend stands
        // just outside the goal, whose left edge is -170 - 550 = -720.
        Node Somebody(Pose pose) => Friend(who, -770, pose, .95f, -390);
        // Kept in a variable because the waiting group shows this node and Instead has to name the
        // very same one. A second call to Somebody would make another friend, and the first would
        // not be replaced.
        var misses = Somebody(pose).Feels(feels);
        // The first group is what waits, the second what a right answer brings. The pieces in then
        // come after the thing and lie over it, so a caller who covers the thing has to draw it
        // again on top. V4 takes the "right" child out of the node returned here.
        return LookFirst.Goal($"place of {thing}", x, 0, 1100, 900, Group("waits", -x, 0, 0, 0, furniture, misses),
            Group("", -x, 0, 0, 0, [new Instead { of = misses }, Somebody(Pose.Cheer), Pic(look, x, y, size, new Springy()), .. then]));
    }

    /// <summary>
    /// Each row keeps a question, its replies, its room and its place together, and its Others
    /// begin with the right thing. The vase is passed again after the flowers so that their stems
    /// go behind it, and the lantern again after the dark sheet and the glow so that it stays
    /// bright. These copies repeat the position and size that Spot uses, such as (-170, 40) and 420
    /// for the vase, and must follow them.
    /// </summary>
    public Node V4()
    {
        (string Thing, string Asks, string Reply, string Wrong, Backdrop Room, Node Place, Sprite[] Others)[] asked =
        [
            ("vase", "What was by the window?", "The flowers like it here.", "Look again. The vase was by the window.", new(Place.LivingRoom),
                Spot("vase", Flowers(-170, 250, 300).Comes(.4f), Pic(Vase, -170, 40, 420)), [Vase, WaitingAbacus, Lantern]),
            ("lantern", "What was high up?", "Oh, what a beautiful light!", "Look again. The red lantern was high up.", new(Place.Bedroom) { Without = Furnishing.Bed },
                Spot("lantern", Box(0, 0, 2400, 1400, 0, "#0A147090", "#2A3FA060"), Glow(-170, 120, 600), Pic(Lantern, -170, 120, 460).Wobbles(5, .2f)), [Lantern, Teapot, Fan]),
            ("abacus", "What was on the shelf?", "One, two, three! It's on the shelf.", "Look again. The abacus was on the shelf.", new(Place.Bedroom) { Without = Furnishing.Bed },
                Spot("abacus", Friend("mouse", -170, Pose.Count, .6f, 196).Meant().Comes(.4f)), [WaitingAbacus, Vase, Teapot]),
            ("fan", "What was on the wall?", "It looks like a butterfly!", "Look again. The fan was on the wall.", new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed },
                Spot("fan", Pic("🦋", -480, 330, 260).Comes(.4f)), [Fan, Lantern, WaitingAbacus]),
            ("teapot", "And what was on the table?", "It's time for tea!", "Look again. The teapot was on the table.", new(Place.Kitchen),
                Spot("teapot", Pic("💨", -430, 180, 230).Comes(.4f), Pic("🍵", 180, -60, 220).Comes(.6f)), [Teapot, Vase, Fan]),
        ];
        // Then has to give back the part as a C5_L22_V4, because the list set next is declared in
        // that class.
        var part = new C5_L22_V4().Then("Now everything is in the box. Take it out, please!");
        // ShowRight picks from this list by QuizNum, so it must have the order of the questions: 0
        // is the vase, 1 the lantern. Both come from asked, which is an array, so the nodes shown
        // here are the very ones placed on the pages. A lazy query instead would build each place
        // twice, and the hidden copy on the page would stay hidden.
        part.DraggedItemsList = [.. asked.Select(a => a.Place["right"])];
        // The first list tells where things were, the second asks for them, and the orders differ:
        // told are abacus, vase, teapot, lantern, fan, and asked are vase, lantern, abacus, fan,
        // teapot. Position therefore doesn't link them, only the wording does. Whoever moves a
        // thing has to change the telling line, the question, the hint for a wrong answer and the
        // furniture in Spot.
        return DragsOnPages.Of(part, Place.LivingRoom,
            [
                ("grandma", "When I was little, the abacus was on the shelf.", OldPhoto(Place.Bedroom, 1.4f, 0, Plank(330, 40, 900, 54), Pic(WaitingAbacus, 330, 206, 380), Little(-430, Pose.PointUp, 1.3f))),
                ("grandma", "The vase was by the window.", OldPhoto(Place.LivingRoom, 1.5f, 200, Window(260, 170, Mood.Evening), Plank(260, -150, 1100, 54), Pic(Vase, 260, 60, 390), Little(-560, Pose.Hold, 1.3f, "🌷"))),
                ("grandma", "The teapot was on the table.", OldPhoto(Place.Kitchen, 1.5f, -200, Little(-500, Pose.Beg, 1.4f), Table(On(Teapot, 300, 500)))),
                ("grandma", "The red lantern was high up.", OldPhoto(Place.LivingRoom, 1.3f, 100, Cord("#8A5A3C", 12, new(330, 540), new(330, 460)), Pic(Lantern, 330, 280, 400), Little(180, Pose.Jump, 1))),
                ("grandma", "And the fan was on the wall.", OldPhoto(Place.Bedroom, 1.5f, -100, Box(300, 130, 620, 560, 30, "#B97B4B"), Box(300, 130, 560, 500, 20, "#F0DDB8"), Pic(Fan, 300, 130, 430), Little(-430, Pose.Point, 1.3f))),
            ],
            [.. asked.Select((a, i) => (Ask(a.Asks, "", a.Wrong).Reply(a.Reply), a.Room, a.Place, a.Others))]);
    }

    /// <summary>
    /// The five pairs of sentences and the five photos below follow one order: abacus, teapot,
    /// vase, lantern, fan. Each photo has a first picture, a line and a second picture in which
    /// something funny happens. In the teapot and vase jokes the mouse and the cat are listed
    /// before the table, so they begin hidden behind it and come into sight as they move up, the
    /// mouse from -260 to 80 and the cat from -200 to 130.
    /// </summary>
    public Node V5() => PhotoWall("grandma", Place.Library, Words.Retold(
            ("I count with my abacus.", "You can count with it, but it has no battery."),
            ("", "Careful, it's hot inside! What is it?"),
            ("", "Where do the flowers live?"),
            ("", "What shines red in the evening?"),
            ("I'm hot, and I have a fan.", "Phew! How can Grandma make some wind?")),
        (View(Place.ShipDeck, 1.5f, 0, 60, Pirate(-480, Pose.Count, 1.15f).FacingRight(), Stood(WaitingAbacus, 330, 60, 640), Pic("🪙", 130, -330, 230), Pic("🪙", 360, -340, 230), Pic("🪙", 590, -330, 230)),
            "Ninety-eight, ninety-nine … Stop, Mouse! That's my gold!", View(Place.ShipDeck, 1.5f, 0, 60,
                Pirate(-480, Pose.Point, 1.15f).FacingRight().Feels(Feeling.Surprised), Stood(WaitingAbacus, 60, -100, 500), Friend("mouse", 500, Pose.Hold, 1.35f, -395, "🪙").FacingRight().Moves(680, -430, .4f, 1.5f))),
        (View(Place.Kitchen, 1.6f, 200, 60, Friend("grandpa", -430, Pose.Drink, 1.26f, -395, "🍵").FacingRight(), Table(On(Teapot, 400, 580)), Pic("💨", 160, 260, 230).Comes(.3f)),
            "Oh! There's somebody in my teapot.", View(Place.Kitchen, 1.6f, 200, 60,
                Friend("grandpa", -520, Pose.Head, 1.12f, -395).FacingRight().Feels(Feeling.Surprised), Friend("mouse", 330, Pose.Wave, .9f, -260).Meant().Moves(330, 80, .3f, .5f), Table(On(Teapot, 330, 660)))),
        (View(Place.Garden, 1.5f, -200, 60, Friend("mei", -480, Pose.Cheer, 1.3f, -395).FacingRight(), Flowers(330, 260, 380), Table(On(Vase, 330, 540))),
            "Surprise! The cat lives in the vase, too.", View(Place.Garden, 1.5f, -200, 60,
                Friend("mei", -500, Pose.Laugh, 1.21f, -395).FacingRight(), Friend("🐈", 330, Pose.Wave, 1, -200).Floating().Meant().Moves(330, 130, .3f, .5f), Table(On(Vase, 330, 620)))),
        (View(Place.Forest, Mood.Night, 1.5f, 100, 60, Glow(300, 60, 900), Friend("jun", -430, Pose.Point, 1.3f, -395).FacingRight(), Hung(300, 60, 640).Wobbles(5, .2f)),
            "Red light! Now the frog wants to dance.", View(Place.Forest, Mood.Night, 1.5f, 100, 60,
                Glow(0, 60, 1500), Hung(0, 230, 430).Wobbles(9, .2f), Friend("jun", -460, Pose.Dance, 1.21f, -395), Friend("🐸", 460, Pose.Dance, 1.12f, -395))),
        (View(Place.Beach, 1.5f, -100, 60, Friend("grandma", -330, Pose.Hold, 1.35f, -395, Fan).FacingRight().Feels(Feeling.Tired), Pic("☀️", 330, 180, 430).Wobbles(8, .3f)),
            "Phew! Oh no, there goes Grandpa!", View(Place.Beach, 1.5f, 100, 60,
                Friend("grandma", -480, Pose.Hold, 1.21f, -395, Fan).FacingRight().Feels(Feeling.Surprised), Pic("💨", -60, 60, 360).Mirrored().Comes(.2f),
                Friend("grandpa", 260, Pose.Fly, 1, -330).FacingRight().Feels(Feeling.Surprised).Moves(500, -130, .3f, 1.2f))));

    // Whatever she takes out of the box takes her away with it.
    public Node V6()
    {
        // Both the printed beginning and the spoken sentences use this text, so page and voice
        // can't drift apart. Tell comes before the loop because the loop then puts the full
        // sentences in places 1 to 4, where Tell was given the bare words.
        const string begins = "Grandma has an old";
        // The right word for each sentence, counted from one like the cards and clips. So 2, 4, 1,
        // 3 asks for teapot, lantern, abacus and vase. The scenes below are sorted by this same
        // array, which keeps each picture with its answer.
        int[] order = [2, 4, 1, 3];
        var part = new C5_L22_V6 { correctAnswerList = order, cardsComeBack = true };
        Tell(part, ["Look what Grandma has!", .. Words.Take(4).Select(w => w.Text), "What does Grandma have? Drag the word to the sentence."]);
        // The page begins the sentence, and the voice says all of it.
        for (var k = 1; k <= 4; k++) part.clipList[k] = Spoken($"{begins} {Words[k - 1].Text}.");
        // One picture for the opening line, then one for each of the four words in the order of
        // Words. Only the first isn't wrapped in Later. A new order of words needs the same new
        // order here, and the five coins have to agree with the abacus that shows five.
        part.introPanel = Group("look", 0, 0, World.Width, World.Height,
        [
            View(Place.Theatre, Mood.Evening, 1.4f, 0, 60, Pirate(-430, Pose.Explain, 1.2f, -390).FacingRight(), Pic("open chest", 400, -60, 720)),
            Later(View(Place.ShipDeck, 1.4f, -200, 60, Pirate(-560, Pose.Count, 1.2f, -390).FacingRight(), Stood("abacus with five", 360, 110, 760), AsOne(SideBySide(5, 170).Select(x => Pic("🪙", 360 + x, -280, 180))))),
            Later(View(Place.Kitchen, Mood.Evening, 1.7f, -70, 60, Pirate(-480, Pose.Hold, 1.2f, -390, "🍵").FacingRight(), Kit.Table(340, -390, 760, 170),
                Pic(Teapot, 340, 40, 620).Floating(), Pic("💨", 40, 300, 230).Comes(.4f))),
            Later(View(Place.Garden, 1.4f, 60, 60, Pirate(-560, Pose.Clap, 1.2f, -390).FacingRight(), Flowers(360, 250, 430), Pic(Vase, 360, -100, 600).Floating())),
            Later(View(Place.Forest, Mood.Night, 1.7f, 190, 60, Glow(360, 60, 960), Pirate(-560, Pose.Dance, 1.2f, -390).FacingRight(), Hung(360, 60, 700).Wobbles(6, .1f))),
        ]);
        // Where people stand, and how far to the right the old thing is. They are constants
        // because Has is a static local function, which can't capture ordinary locals.
        const float feet = -370, thing = 40;
        // She has it in her room, and is somewhere else with it as soon as it is named.
        static Node Has(Sprite look, bool hangs, Backdrop where, params IEnumerable<IPiece?> uses)
        {
            // The lantern hangs from a cord, the others stand on a small table. When hangs is
            // true, look isn't read, because Hung draws the lantern itself. The result is kept in
            // a variable since the next line needs the same node twice.
            var waits = AsOne(Friend("grandma", -640, Pose.Explain, 1.05f, feet).FacingRight(), hangs ? Hung(thing, 0, 560) : AsOne(Kit.Table(thing, feet, 620, 130), Pic(look, thing, 0, 560).Floating()));
            // The landscape comes first inside "right" because it covers the bedroom, and what she
            // does there has to lie over it. Instead then stands for her and the table in the
            // bedroom, so that she isn't seen twice.
            return Group("has", 0, 0, 0, 0, Landscape(new(Place.Bedroom, Mood.Evening), 1.4f, 0, 60), waits, Later("right", AsOne([Landscape(where, 1.4f, 0, 60), new Instead { of = waits }, .. uses])));
        }
        // In the order of Words, not of the questions: abacus, teapot, vase, lantern. A scene is
        // found by its number less one, so a scene moved here would be paired with another word.
        Node[] has =
        [
            Has(WaitingAbacus, false, new(Place.ShipDeck), Pirate(-640, Pose.Count, 1, feet).FacingRight(), Stood("abacus with five", thing, 40, 640), AsOne(SideBySide(5, 130).Select(x => Pic("🪙", thing + x, -280, 150)))),
            Has(Teapot, false, new(Place.Kitchen), Pirate(-640, Pose.Drink, 1, feet, "🍵").FacingRight(), Friend("grandpa", 130, Pose.Hold, 1.05f, feet, Teapot).Feels(Feeling.Laughs)),
            Has(Vase, false, new(Place.Garden), Pirate(-640, Pose.Cheer, 1, feet).FacingRight(), Flowers(thing, 130, 360).Wobbles(6, .2f), Pic(Vase, thing, -120, 500)),
            Has(Lantern, true, new(Place.Forest, Mood.Night), Glow(thing, 0, 900), Pirate(-640, Pose.Dance, 1, feet).FacingRight(), Hung(thing, 0, 600).Wobbles(6, .1f), Friend("🐸", 360, Pose.Dance, .8f, feet)),
        ];
        // With order 2, 4, 1, 3 this takes has[1], has[3], has[0] and has[2], so the teapot scene
        // is first, and it is the one ShowOnly(0) leaves visible. The same nodes go into the panel
        // further down, so the part switches what is really on the page.
        part.quizItemsList = [.. order.Select(k => has[k - 1])];
        part.quizItemsList.ShowOnly(0);
        // The sentence hangs above the scene, and the words beside it.
        const float above = 455;
        // The gap reaches from 320 to 800 and so lies on the paper, which ends at 840, to the
        // right of the sentence's beginning, which ends at 270. The two labels are fetched from it
        // by name right after, so the second one is named "answer" to tell it from the first,
        // "text".
        var gap = Group("gap", 560, above, 480, 108,
            new Shape { Color = Color.White.Fade(.8f), Radius = 40, Border = 8, BorderColor = Color.Orange },
            new InventorySlot(),
            Text("DRAG ANSWER HERE", 56, 0, 0, 470, 120, Color.SoftInk.Fade(0), weight: 800),
            Named("answer", Text("", 66, 0, 0, 460, 120, weight: 800)));
        (part.placeholderText, part.answerText) = (gap["text"].Get<Label>(), gap["answer"].Get<Label>());
        // The number k goes into itemIdx and is what ties the card to order. The word is only what
        // one sees, so the caller has to pass the text that belongs to k.
        static Node Card(int k, string word, float y) => Group($"card {k}", 750, y, 360, 140, new Shape { Radius = 40, Shadow = 10 }, new DraggableItem { itemIdx = k }, Text(word, 66, 0, 0, 340, 130, weight: 800));
        // The scenes come first so that paper and words lie over them. The cards stand in the
        // order 3, 1, 4, 2 at heights 250, 75, -100 and -275, which is neither the order of the
        // words nor that of the answers. Only the place depends on i, so the cards can be mixed
        // differently without touching the answers. The top card ends at 320, clear of the gap,
        // which begins at 401.
        part.quizPanel = Later(Group("sentences", 0, 0, World.Width, World.Height,
            Group("beginnings", 0, 0, 0, 0,
            [
                .. part.quizItemsList,
                Group("paper", 130, above, 1420, 134, new Shape { Color = "#FFF6E0", Radius = 40, Shadow = 10, Touchable = false }),
                Text(begins, 66, -140, above, 820, 120, weight: 800),
            ]),
            Later(Group("cards", 0, 0, World.Width, World.Height, Group("words", 0, 0, 0, 0, new[] { 3, 1, 4, 2 }.Select((k, i) => Card(k, Words[k - 1].Text, 250 - i * 175))), gap))));
        // The part holds both panels in its fields, and the scene gets these same nodes, so they
        // must be assigned before this line. A panel built anew here would be on the page without
        // the part knowing it.
        return Kit.On(Place.Theatre, Scene(part, part.introPanel, part.quizPanel, new DragDropPart { needStayFirstPosAfterRightDrop = true }));
    }

    // Grandma gives her old things to whoever needs them.
    public Node V7()
    {
        // Needs moves both pictures by (-150, -155), so feet end up at -215 - 155 = -370, and a
        // friend at -380 stands at -530. Positions in the calls below are the ones before this
        // shift.
        const float feet = -215;
        // What is wrong is seen, not what helps.
        static (Backdrop, string, string, string, Node, Node) Needs(Backdrop where, string word, string line, string reply, string who, float size, Feeling feels, Node lacks, params IEnumerable<IPiece?> has) =>
            (where, word, line, reply, AsOne(Friend(who, -380, Pose.Shrug, size, feet).FacingRight().Feels(feels), lacks).At(-150, -155), AsOne(has).At(-150, -155));
        // Each call gives the trouble first and the happy end after it. The first picture is made
        // from who, size and lacks, but the second holds nothing except what is passed last, so
        // the friend has to be drawn there again in a new pose. On the abacus page the five
        // scattered biscuits, the five in a row, the abacus and the reply must agree on the
        // number. That page passes one list in brackets because it mixes single pieces with whole
        // rows.
        var scene = Wanted.OnPages(
            Needs(new(Place.Kitchen), "teapot", "Grandpa is thirsty.", "Ah! Hot tea for Grandpa.", "grandpa", 1.15f, Feeling.Tired,
                AsOne(Kit.Table(260, feet, 560, 190), Pic("glass", 260, feet + 330, 320)), Friend("grandpa", -430, Pose.Drink, 1.15f, feet, "🍵").FacingRight(), Pirate(400, Pose.Hold, 1, feet, Teapot)),
            Needs(new(Place.Forest, Mood.Night), "lantern", "It's so dark! Mouse is scared.", "Now there is a red light.", "mouse", 1.5f, Feeling.Scared,
                AsOne(Pic("👀", 160, 230, 230), Pic("👀", 560, 60, 190)), Glow(260, 130, 900), Friend("mouse", -380, Pose.Dance, 1.5f, feet).FacingRight(), Cord("#8A5A3C", 12, new(260, 800), new(260, 370)), Pic(Lantern, 260, 130, 520).Wobbles(6, .1f)),
            Needs(new(Place.Garden), "abacus", "Jun can't count his biscuits.", "Click, click! Jun has five biscuits.", "jun", 1.2f, Feeling.Worried,
                AsOne(new[] { (60f, -100f), (230, -130), (420, -80), (330, 60), (540, -130) }.Select((at, i) => Pic("🍪", at.Item1, at.Item2, 200).Turned(i * 40))),
                [Friend("jun", -500, Pose.Count, 1.2f, feet).FacingRight(), .. new[] { 90, 430 }.Select(x => Plank(x, -155, 34, 150, "#B97B4B")), Pic("abacus with five", 260, 140, 560), .. SideBySide(5, 165).Select(x => Pic("🍪", 270 + x, -150, 150))]),
            Needs(new(Place.Beach), "fan", "Phew! Grandma is too hot.", "Now she can make her own wind.", "grandma", 1.1f, Feeling.Tired, Pic("☀️", 400, 200, 470).Wobbles(8, .3f),
                Friend("grandma", -200, Pose.Hold, 1.15f, feet, Fan).Feels(Feeling.Content), Pic("💨", 330, 200, 330), Pic("🦀", 330, -120, 260).Moves(500, -120, .1f, 1)),
            Needs(new(Place.LivingRoom), "vase", "Mum's flowers have no home.", "The flowers say thank you.", "mum", 1.1f, Feeling.Sad,
                AsOne(Pic("🌷", 130, feet + 60, 300).Turned(80), Pic("🌻", 400, feet + 70, 320).Turned(-75), Pic("🌹", 590, feet + 60, 280).Turned(85)),
                Friend("mum", -430, Pose.Clap, 1.1f, feet).FacingRight(), Flowers(280, 250, 340).Wobbles(8, .3f), Pic(Vase, 280, 0, 500).Floating()));
        // The words hang beside what is seen.
        foreach (var (i, card) in scene.Get<GladDragPart>()!.dragItemList.Index()) card.Parent!.Position = new(770, 320 - i * 150);
        // The cards could be moved only once OnPages had built the scene, as they are found
        // through its GladDragPart. It is the parent of each card that moves, to x = 770 and 150
        // lower each time: 320, 170, 20, -130, -280 for five words. A sixth would land at -430.
        return scene;
    }

    /// <summary>Her bed has a mast, a sail and a captain, and swims.</summary>
    static Node BedShip(float x, float y, float size, Pose captain, Feeling feels = Feeling.None) => Group("ship", x, y, 0, 0,
        Plank(110, 260, 36, 760, "#B97B4B"), Duvet(310, 330, 380, 380, "#E5484D"), Pic("🏴‍☠️", 200, 610, 200),
        Pirate(-170, captain, .95f, -130).FacingRight().Feels(feels), Near("bed", 0, 0, 900)).Sized(size);

    /// <summary>
    /// The wave comes last and covers the foot of whatever swims. It reaches up to -480 + 150 =
    /// -330, so a box at y = -200 with size 400 has its lowest 70 units in the water. Things to be
    /// found should keep most of their picture above that line.
    /// </summary>
    static Node AtSea(Mood hour, float x, params IEnumerable<IPiece?> with) => View(Place.Sea, hour, 1.3f, x, 60, [.. with, Flat("wave", 0, -480, 2000, 300, "#3D9BFF", 0)]);

    // Captain Grandma goes to sea in her bed.
    public Node V8()
    {
        // A coin that drops in with the right answer. The three calls pass .1, .3 and .5, so the
        // coins come one after the other.
        static Node Gold(float x, float y, float at) => Pic("🪙", x, y, 150).Comes(at);
        // These stand on a page until its question is answered, and the answer's Instead has to
        // name the same node, so they are made before the pages. The gold lies in a heap: the
        // first three coins at 110, and the fourth at 220 on top of them. At size 200 their lower
        // edge is 10, which is the height of the table under them, -390 + 400.
        Node thirsty = Friend("grandpa", 500, Pose.Beg, 1.3f, -390), puzzled = Friend("🐒", -700, Pose.Shrug, 1.2f, -390), gift = Pic("💐", -430, 150, 300),
            gold = AsOne(new[] { -160, 10, 170, 60 }.Select((x, i) => Pic("🪙", x - 20, i < 3 ? 110 : 220, 200))),
            locked = AsOne(Pic("chest", 690, -190, 460), Friend("mei", 690, Pose.Shrug, .8f, -20).Meant());
        // On each page the second string is the name of its Kit.Spot, and the two must stay equal;
        // Other marks the wrong things. In a Spot the first piece is how the thing looks before,
        // and the pieces after it belong to the right answer. The pages tell one story, so their
        // order matters: the key opens the box with the hat, the hat turns the bed into a ship,
        // and only then does the sea begin. Counts must match too: five coconuts, and twenty coins
        // in two rows of ten, from -300 to 762, centred over a plank at 231.
        return WithCounter(AskOnPages(Place.Bedroom, "grandma",
            new QuestionPage("My old things are in it. It has a lid.", "box", View(Place.Bedroom, Mood.Night, 1.7f, 200, 60,
                HighBed(), Friend("jun", -640, Pose.Kneel, 1.2f, -430).FacingRight(),
                Other("lantern", Lantern, -250, -250, 330),
                Kit.Spot("box", 340, -235, 440, 380, Pic("chest", 340, -235, 440),
                    Friend("mouse", 100, Pose.Cheer, .9f, -70).Meant(), Pic("open chest", 100, -150, 600)),
                Other("teddy", "🧸", 760, -250, 300)), "Good morning, Mouse!"),
            new QuestionPage("My box is locked. What do I need?", "key", View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.5f, -100, 60,
                locked,
                Other("fan", Fan, -200, -230, 330),
                Kit.Spot("key", -760, -230, 330, 330, Pic("🗝️", -760, -230, 330),
                    new Instead { of = locked }, Friend("mei", 840, Pose.Cheer, 1, -400), Pic("open chest", 330, -120, 700), Pic("🗝️", -760, -230, 330).Moves(330, -130, 0, .4f).Leaves(.5f), Pic("pirate hat", 330, 60, 420).Moves(330, 240, .5f, .3f)),
                Other("vase", Vase, -480, -220, 350)), "Click! There is my old hat.").Or("lantern"),
            new QuestionPage("I put it on my head.", "hat", View(Place.Bedroom, Mood.Night, 1.4f, 100, 60,
                Friend("grandma", -80, Pose.Stand, 1.1f, -390),
                Kit.Spot("hat", 330, -240, 400, 300, Pic("pirate hat", 330, -240, 400)),
                Other("teapot", Teapot, -760, -200, 400),
                Other("vase", Vase, -400, -200, 400)), "Aye, aye! My bed is a ship now!")
                .Then(AtSea(Mood.Night, 0, Pic("🌕", -560, 260, 330), BedShip(-60, -150, 1.05f, Pose.Cheer, Feeling.Happy).Wobbles(4, .2f, .6f))).Or("lantern"),
            new QuestionPage("There is no wind. What can I wave?", "fan", AtSea(Mood.Day, 160,
                BedShip(-430, -170, .85f, Pose.Shrug),
                Other("box", "chest", 130, -200, 400),
                Kit.Spot("fan", 480, -130, 380, 420, Pic(Fan, 480, -130, 420),
                    Pic(Fan, 480, -130, 420).Floating().Wobbles(25, .1f, .25f).Wobbles(25, .7f, .25f), Pic("💨", 60, 230, 420).Comes(.2f), Pic("💨", -230, 60, 300).Comes(.5f)),
                Other("lantern", Lantern, 800, -150, 370).Meant()), "Faster, faster!"),
            new QuestionPage("Grandpa wants some hot tea.", "teapot", View(Place.Island, 1.4f, -160, 60,
                Other("hat", "pirate hat", -690, -210, 400),
                Kit.Spot("teapot", -180, -130, 480, 480, Pic(Teapot, -180, -130, 520),
                    Pic(Teapot, -180, -130, 520).Moves(30, -130, .1f, .4f), Pic("💨", -230, 200, 230).Comes(.5f), Friend("grandpa", 500, Pose.Drink, 1.3f, -390, "🍵"), new Instead { of = thirsty }),
                thirsty,
                Other("vase", Vase, 850, -200, 350)), "Careful, Grandpa! It's hot.").Or("fan"),
            new QuestionPage("How many coconuts are there? Count with it!", "abacus", View(Place.Jungle, 1.5f, 200, 60,
                puzzled,
                // High up, where nothing hides them.
                AsOne(SideBySide(5, 165).Select(x => Pic("🥥", x - 90, 262, 160)).Prepend(Plank(-90, 170, 880, 40))),
                Kit.Spot("abacus", 480, 0, 460, 420, Stood(WaitingAbacus, 480, 0, 520), Stood("abacus with five", 480, 0, 620), Friend("🐒", -700, Pose.Cheer, 1.2f, -390), new Instead { of = puzzled }),
                Other("key", "🗝️", -80, -230, 330),
                Other("fan", Fan, 850, -200, 300)), "Click, click! Five coconuts.").Or("teapot"),
            new QuestionPage("It's dark! What gives a red light?", "lantern", AtSea(Mood.Night, -160,
                BedShip(540, -170, .8f, Pose.Explain, Feeling.Scared),
                Kit.Spot("lantern", -390, -150, 340, 400, Pic(Lantern, -390, -150, 380), Glow(-250, 100, 900), Pic("🐳", -300, -10, 900).Comes(.2f), Hung(90, 200, 430).Wobbles(7, .1f)),
                Other("torch", "🔦", -720, -150, 380).Meant(),
                Other("candle", "🕯️", -60, -150, 380)), "Oh! Good evening, whale!").Or("fan"),
            new QuestionPage("The whale has brought us some flowers. What do we need?", "vase", AtSea(Mood.Evening, 100,
                Pic("🐳", -480, -150, 600), gift,
                Other("hat", "pirate hat", 90, -240, 380),
                Kit.Spot("vase", 470, -90, 380, 460, Pic(Vase, 470, -90, 480),
                    Flowers(470, 210, 320).Wobbles(8, .3f), Pic(Vase, 470, -90, 480), Pic("❤️", -560, 330, 260).Comes(.4f), new Instead { of = gift }),
                Other("teapot", Teapot, 830, -210, 340)), "Thank you! How beautiful."),
            new QuestionPage("Look, gold! Lock it up in my big …", "box", View(Place.Beach, Mood.Evening, 1.4f, -200, 60,
                Kit.Table(0, -390, 700, 400), gold,
                Other("fan", Fan, -730, -180, 400),
                Kit.Spot("box", 530, -170, 440, 400, Pic("open chest", 530, -170, 440),
                    new Instead { of = gold }, Gold(430, 130, .1f), Gold(560, 190, .3f), Gold(670, 120, .5f), Pic("open chest", 530, -120, 580), Friend("🦀", 130, Pose.Cheer, 1.4f, -390)),
                Other("hat", "pirate hat", -370, -130, 300).Meant()), "The crab is helping, too.").Or("lantern"),
            new QuestionPage("Count the gold with my old computer!", "abacus", View(Place.ShipDeck, Mood.Evening, 1.3f, 160, 60,
                Pirate(-680, Pose.Point, 1.1f, -390).FacingRight(),
                AsOne(Enumerable.Range(0, 20).Select(i => Pic("🪙", -300 + i % 10 * 118, 200 + i / 10 * 100, 112)).Prepend(Plank(231, 130, 1200, 40))),
                Other("vase", Vase, -230, -180, 400),
                Other("teapot", Teapot, 190, -190, 400),
                Kit.Spot("abacus", 640, -120, 460, 420, Pic(WaitingAbacus, 640, -140, 520), Pic("abacus with twenty", 640, -140, 560), Friend("🦜", 640, Pose.Cheer, .75f, 70).Meant())), "Twenty! The parrot can count, too.").Or("🔑")),
            // It was a dream. Or was it?
            View(Place.Bedroom, 1.4f, 0, 60,
                Pirate(-60, Pose.WakeUp, .95f, -330).Meant(), Near("bed", 60, -120, 1150), Friend("🦜", 300, Pose.Cheer, .9f, -60).Meant(), Friend("mei", -760, Pose.Laugh, 1.1f, -400), Friend("jun", 830, Pose.Cheer, 1.1f, -400)))
            .Ends("grandma", "What a dream! But whose parrot is this?");
    }
}
