/*
 * Builds the playable scenes of a lesson about Grandma's old things: dragging each one back to its
 * place, finishing a sentence with a word card, giving a thing to whoever needs it, and choosing
 * the right treasure. Each public method makes its own tree of nodes and hands it to a page or
 * scene builder, so nothing made here is kept between calls. The scenes share one pattern: a
 * picture that waits for the answer, and a second one, made beforehand, that shows the thing in
 * use. Words, numbers and pictures are tied together by name or by position in a list, so a change
 * in one list usually needs the same change in its partners.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Her old things are put back, given away, and taken on board.
public sealed partial class C5_L22
{
    // Where everything was when Grandma was little: what carries it, and what it does as soon as it is there again.
    static Node Spot(string thing, params IPiece?[] then)
    {
        // The middle of the place on the page. V4 writes the same -170 into the extra pieces it
        // passes as then, so move them together.
        const float x = -170;
        // The look, height and size serve both the faint picture and the real one, which is why
        // the real one lands exactly on its shade. The last case takes the fan and also any name
        // not listed, here and in the furniture below, so a new thing needs a case in both or it
        // quietly becomes a fan on a wall.
        var (look, y, size) = thing switch { "abacus" => ("waiting abacus", 40f, 430f), "vase" => ("vase", 40, 420), "teapot" => ("🫖", 30, 430), "lantern" => ("🏮", 120, 460), _ => ("🪭", 100, 430) };
        var furniture = thing switch
        {
            "abacus" => AsOne(Plank(x, -150, 1000, 54), Pic("📚", x - 360, -20, 240).Floating(), Pic("🧸", x + 370, -20, 240).Floating()),
            "vase" => AsOne(Window(x, 130, Mood.Day), Plank(x, -190, 1100, 60)),
            "teapot" => AsOne(Box(x, -180, 900, 60, 24, "#FF9F7A", "#E07F5A"), Box(x - 380, -330, 54, 260, 14, "#E07F5A"), Box(x + 380, -330, 54, 260, 14, "#E07F5A")),
            "lantern" => AsOne(Plank(x, 480, 1100, 60), Cord("#8A5A3C", 12, new(x, 450), new(x, 320))),
            _ => AsOne(Box(x, 100, 620, 560, 30, "#B97B4B"), Box(x, 100, 560, 500, 20, "#F0DDB8"), Oval(x, 320, 40, 40, "#8796B5")),
        };
        // Its faint picture waits for it.
        var shade = Pic(look, x, y, size).Floating().Lit("#2E1E28B8");
        // The goal sits at x, but everything inside was placed in page coordinates. Moving both
        // groups by -x cancels that: a piece at -170 goes to 0 within the goal, which is -170 on
        // the page again. The second group points its Instead at the shade, then brings the real
        // picture and the extra pieces.
        return LookFirst.Goal($"place of {thing}", x, 0, 1100, 900, Group("waits", -x, 0, 0, 0, furniture, shade), Group("", -x, 0, 0, 0, [new Instead { of = shade }, Pic(look, x, y, size, new Springy()).Floating(), .. then]));
    }

    /// <summary>
    /// Five old photos tell where each thing was, then five pages ask for it back. The asked array
    /// holds each place as one ready node, and both the list on the part and the pages take that
    /// same node from it. In Others the first picture is the right one, the same look that Spot
    /// uses, and two wrong ones follow.
    /// </summary>
    public Node V4()
    {
        // Grandma was a little girl then, and she had her glasses already.
        static Node Little(float x, Pose pose, float size, Sprite? holds = null) => Friend("👧🏻", x, pose, size, -430, holds).Behind(Pic("round glasses", 0, 0, 0), .045f, .66f);
        // The brown wash and the pale frame come after the pieces in with, so that they lie over
        // the whole picture; put first, they would be covered by it.
        static Node Then(float zoom, float x, params IEnumerable<IPiece?> with) =>
            // It is an old photo.
            View(new(Place.LivingRoom, Mood.Evening), zoom, x, 60, [.. with, Box(0, 0, 1960, 1120, 0, "#B9792E30"), Box(0, 0, 1960, 1120, 0, Color.Clear).Edged(44, "#FFF6E0")]);
        (string Thing, string Asks, string Reply, string Wrong, Node Place, Sprite[] Others)[] asked =
        [
            ("vase", "What was by the window?", "Now we need some flowers.", "Look again. The vase was by the window.",
                Spot("vase", Flowers(-170, 250, 300).Comes(.4f), Pic("vase", -170, 40, 420).Floating()), ["vase", "waiting abacus", "🏮"]),
            ("lantern", "What was high up?", "Oh, what a beautiful light!", "Look again. The red lantern was high up.", Spot("lantern", Glow(-170, 120, 600), Pic("🏮", -170, 120, 460).Floating().Wobbles(5, .2f)), ["🏮", "🫖", "🪭"]),
            ("abacus", "What was on the shelf?", "One, two, three! It's on the shelf.", "Look again. The abacus was on the shelf.",
                Spot("abacus", Friend("mouse", -170, Pose.Count, .6f, 196).Meant().Comes(.4f)), ["waiting abacus", "vase", "🫖"]),
            ("fan", "What was on the wall?", "It looks like a butterfly!", "Look again. The fan was on the wall.", Spot("fan", Pic("🦋", -480, 330, 260).Floating().Comes(.4f)), ["🪭", "🏮", "waiting abacus"]),
            ("teapot", "And what was on the table?", "It's time for tea!", "Look again. The teapot was on the table.",
                Spot("teapot", Pic("💨", -430, 180, 230).Floating().Comes(.4f), Pic("🍵", 180, -60, 220).Floating().Comes(.6f)), ["🫖", "vase", "🪭"]),
        ];
        // This Then belongs to the part and takes the line that leads from the story to the
        // dragging. It is not the local Then above, which makes a photo.
        var part = new C5_L22_V4().Then("Now everything is in the box. Take it out, please!");
        // Looks up the node named "right" inside each place, in the order of asked. The pages
        // below are made from the same array, so entry 0 and page 0 are both the vase.
        part.DraggedItemsList = [.. asked.Select(a => a.Place["right"])];
        // The story goes abacus, vase, teapot, lantern, fan, while the questions follow asked:
        // vase, lantern, abacus, fan, teapot. The child has to remember the places, not the order.
        // With i > 2, pages 0 to 2 are by day, and the fan and the teapot, pages 3 and 4, are in
        // the evening.
        return DragsOnPages.Of(part, Place.LivingRoom,
            [
                ("grandma", "When I was little, the abacus was on the shelf.", Then(1.4f, 0, Plank(330, 40, 900, 54), Pic("waiting abacus", 330, 206, 380).Floating(), Little(-430, Pose.PointUp, 1.3f))),
                ("grandma", "The vase was by the window.", Then(1.5f, 200, Window(260, 170, Mood.Evening), Plank(260, -150, 1100, 54), Pic("vase", 260, 60, 390).Floating(), Little(-560, Pose.Hold, 1.3f, "🌷"))),
                ("grandma", "The teapot was on the table.", Then(1.5f, -200, Little(-500, Pose.Beg, 1.4f), Table(On("🫖", 300, 500)))),
                ("grandma", "The red lantern was high up.", Then(1.3f, 100, Cord("#8A5A3C", 12, new(330, 540), new(330, 460)), Pic("🏮", 330, 280, 400).Floating(), Little(180, Pose.Jump, 1))),
                ("grandma", "And the fan was on the wall.", Then(1.5f, -100, Box(300, 130, 620, 560, 30, "#B97B4B"), Box(300, 130, 560, 500, 20, "#F0DDB8"), Pic("🪭", 300, 130, 430).Floating(), Little(-430, Pose.Point, 1.3f))),
            ],
            [.. asked.Select((a, i) => (Ask(a.Asks, "", a.Wrong).Reply(a.Reply), new Backdrop(Place.LivingRoom, i > 2 ? Mood.Evening : Mood.Day), a.Place, a.Others))]);
    }

    /// <summary>
    /// First shows the four things with their words, then asks for each word again as the end of a
    /// sentence. A thing is known by its number from 1 to 4, and its word is at Words[k - 1]. The
    /// pictures here fix what the numbers mean: 1 abacus, 2 teapot, 3 vase, 4 lantern. Words must
    /// keep that order, or word and picture part ways.
    /// </summary>
    public Node V6()
    {
        // Used for the writing on the paper and for the spoken sentence, so both stay the same. As
        // "old" follows "an", the beginning fits any thing's name, whatever letter it starts with.
        const string begins = "Grandma has an old";
        // The ground for the friends and the little tables in Has, so they stand on one level.
        const float feet = -120;
        // The numbers of the things in the order they are asked: teapot, lantern, abacus, vase.
        // The right answers and the quiz pictures both come from this array, so changing it here
        // keeps them in step.
        int[] order = [2, 4, 1, 3];
        var part = new C5_L22_V6 { correctAnswerList = order };
        // Six lines: the opening at 0, the four words at 1 to 4, the question at 5. The loop below
        // uses the same numbers to give clips 1 to 4 the whole sentence, and leaves 0 and 5 as
        // they are. A line added before the words would shift them away from their clips.
        Tell(part, ["Look what Grandma has!", .. Words.Take(4).Select(w => w.Text), "What does Grandma have? Drag the word to the sentence."]);
        // The page begins the sentence, and the voice says all of it.
        for (var k = 1; k <= 4; k++) part.clipList[k] = Spoken($"{begins} {Words[k - 1].Text}.");
        // One picture for each of the first five lines told: the open chest for the opening, then
        // things 1 to 4. Only the first is not wrapped in Later, so the others wait for their
        // turn.
        part.introPanel = Group("look", 0, 0, World.Width, World.Height,
        [
            At(Place.Theatre, 1.4f, 0, Pirate(-430, Pose.Explain, 1.25f).FacingRight(), Pic("open chest", 400, -100, 760)),
            Later(At(Place.Theatre, 1.4f, -200, Pirate(-560, Pose.Count, 1.2f).FacingRight(), Stood("abacus with five", 360, 90, 800), AsOne(SideBySide(5, 170).Select(x => Pic("🪙", 360 + x, -300, 190).Floating())))),
            Later(At(Place.Theatre, 1.7f, -70, Pirate(-560, Pose.Beg, 1.2f).FacingRight(), Pic("🍵", 30, -230, 330).Floating(), Pic("💧", 60, 0, 130).Floating().Moves(40, -130, .2f, .4f), Pic("🫖", 400, 170, 640).Floating().Turned(24))),
            Later(At(Place.Theatre, 1.4f, 60, Pirate(-560, Pose.Clap, 1.2f).FacingRight(), Flowers(360, 230, 430), Pic("vase", 360, -120, 600).Floating())),
            Later(At(Place.Theatre, 1.7f, 190, Glow(360, 60, 960), Pirate(-560, Pose.Dance, 1.2f).FacingRight(), Cord("#8A5A3C", 12, new(360, 540), new(360, 370)), Pic("🏮", 360, 60, 700).Floating().Wobbles(6, .1f))),
        ]);
        // She thinks, and then she has it.
        Node Has(int k)
        {
            // What doesn't hang stands on a little table.
            Node rests = k == 4 ? Cord("#8A5A3C", 10, new(200, 640), new(200, 370)) : Kit.Table(200, feet, 560, 105);
            // Grandma thinks beside the thing. It is kept in a variable because the Instead below
            // must point at this very node.
            var waits = AsOne(rests, Friend("grandma", -480, Pose.Think, .88f, feet).FacingRight(), Pic(Words[k - 1].Picture, 200, 170, 440).Floating());
            // What the thing is good for, by its number; the last case is the lantern, 4. The
            // numbers must agree with the switch for where below, or the tea would be drunk in the
            // wrong place.
            IPiece?[] uses = k switch
            {
                1 => [Kit.Table(420, feet, 960, 60), Pirate(-480, Pose.Count, .78f, feet).FacingRight(), Pic("abacus with five", 200, 170, 520).Floating(), Pic("🪙", 560, 60, 210).Floating(), Pic("🪙", 740, 60, 210).Floating()],
                2 => [Pirate(-480, Pose.Drink, .78f, feet, "🍵").FacingRight(), Pic("🫖", 200, 170, 440).Floating().Turned(28), Friend("grandpa", 660, Pose.Laugh, .78f, feet)],
                3 => [Kit.Table(200, feet, 560, 85), Pirate(-480, Pose.Cheer, .78f, feet).FacingRight(), Flowers(200, 330, 260), Pic("vase", 200, 130, 400).Floating()],
                _ => [Glow(200, 170, 800), Cord("#8A5A3C", 10, new(200, 640), new(200, 390)), Pirate(-480, Pose.Dance, .78f, feet).FacingRight(), Pic("🏮", 200, 170, 500).Floating().Wobbles(6, .1f)],
            };
            // It takes her away from the stage.
            Backdrop where = k switch { 1 => new(Place.ShipDeck), 2 => new(Place.Kitchen), 3 => new(Place.Garden), _ => new(Place.Forest, Mood.Night) };
            // Both states live in one group, and the second waits under the name "right". Its
            // landscape comes before the pieces in uses, so that it hides the stage but not them.
            return Group("has", 0, 0, 0, 0, waits, Later("right", AsOne([new Instead { of = waits }, Landscape(where, 1.3f, 0, 160), .. uses])));
        }

        // Entry i shows thing order[i]. The spread makes the four nodes now, once, and the same
        // nodes go into the quiz panel below.
        part.quizItemsList = [.. order.Select(Has)];
        // Only the first question's picture, the teapot, is to be seen at the start.
        part.quizItemsList.ShowOnly(0);
        // The gap lies on the right end of the paper, at the same height. It reaches from 480 -
        // 420 = 60 to 900, while the box of the written beginning ends at -430 + 450 = 20, so they
        // don't touch. The second label gets the name "answer" because the first is looked up as
        // "text" just below, and each lookup must find its own.
        var gap = Group("gap", 480, -192, 840, 108,
            new Shape { Color = Color.White.Fade(.8f), Radius = 40, Border = 8, BorderColor = Color.Orange },
            new InventorySlot(),
            Text("DRAG ANSWER HERE", 56, 0, 0, 830, 120, Color.SoftInk.Fade(0), weight: 800),
            Named("answer", Text("", 66, 0, 0, 600, 120, weight: 800)));
        (part.placeholderText, part.answerText) = (gap["text"].Get<Label>(), gap["answer"].Get<Label>());
        // A card carries the number of its thing, not its place in the row, and that number is
        // what the answer list holds. Card 2 is right for the first question, although it lies
        // last.
        Node Card(int k, float x) => Group($"card {k}", x, -312, 400, 118, new Shape { Radius = 40, Shadow = 10 }, new DraggableItem { itemIdx = k }, Text(Words[k - 1].Text, 66, 0, 0, 380, 110, weight: 800));
        // Two waits, one inside the other: the whole panel is held back, and within it the cards
        // and the gap are held back again, so the picture and the beginning can be seen before
        // there is anything to drag. The paper comes after the pictures, to lie over their lower
        // part. The cards lie in the order 3, 1, 4, 2, so the row doesn't give away the order of
        // the questions.
        part.quizPanel = Later(Group("sentences", 0, 0, World.Width, World.Height,
            Group("beginnings", 0, 0, 0, 0,
            [
                Landscape(new(Place.Theatre), 1.3f, 0, 160),
                .. part.quizItemsList,
                Group("paper", 0, -192, 1860, 124, new Shape { Color = "#FFF6E0", Radius = 40, Shadow = 10, Touchable = false }),
                Text(begins, 66, -430, -192, 900, 120, weight: 800),
            ]),
            Later(Group("cards", 0, 0, World.Width, World.Height, Group("words", 0, 0, 0, 0, new[] { 3, 1, 4, 2 }.Zip(SideBySide(4, 440), Card)), gap))));
        // The panels are read from the part here, so both must be set before this line.
        return Kit.On(Place.Theatre, Scene(part, part.introPanel, part.quizPanel, new DragDropPart { needStayFirstPosAfterRightDrop = true }));
    }

    // Grandma gives her old things to whoever needs them.
    public Node V7()
    {
        // It has to stay a constant: Needs is a static local function and could not read an
        // ordinary local variable.
        const float feet = -215;
        // What is wrong is seen, not what helps.
        static (Backdrop, string, string, string, Node, Node) Needs(Backdrop where, string word, string line, string reply, string who, float size, Feeling feels, Node lacks, params IEnumerable<IPiece?> has) =>
            (where, word, line, reply, AsOne(Friend(who, -380, Pose.Shrug, size, feet).FacingRight().Feels(feels), lacks), AsOne(has));
        // Each page gives the place, the word, the line, the reply, then who is in need and what
        // shows it, and last the happy picture. Needs draws the friend only for the first state,
        // so the happy picture must bring its own friend. Jun's page keeps one number throughout:
        // five scattered biscuits, five in a row, the abacus with five, and "five" in the reply.
        return Wanted.OnPages(
            Needs(new(Place.Kitchen), "teapot", "Grandpa is thirsty.", "Ah! Hot tea for Grandpa.", "grandpa", 1.15f, Feeling.Tired,
                AsOne(Kit.Table(260, feet, 560, 190), Pic("glass", 260, feet + 330, 320).Floating()), Friend("grandpa", -430, Pose.Drink, 1.15f, feet, "🍵").FacingRight(), Pirate(400, Pose.Hold, 1, feet, "🫖")),
            Needs(new(Place.Bedroom, Mood.Night), "lantern", "It's so dark! Mouse is scared.", "Now there is a red light.", "mouse", 1.5f, Feeling.Scared,
                AsOne(Pic("👀", 160, 230, 230).Floating(), Pic("👀", 560, 60, 190).Floating()), Glow(260, 130, 900), Friend("mouse", -380, Pose.Dance, 1.5f, feet).FacingRight(), Pic("🏮", 260, 130, 520).Floating().Wobbles(6, .1f)),
            Needs(new(Place.Garden), "abacus", "Jun can't count his biscuits.", "Click, click! Jun has five biscuits.", "jun", 1.2f, Feeling.Worried,
                AsOne(new[] { (60f, -100f), (230, -130), (420, -80), (330, 60), (610, -120) }.Select((at, i) => Pic("🍪", at.Item1, at.Item2, 200).Floating().Turned(i * 40))),
                [Friend("jun", -500, Pose.Count, 1.2f, feet).FacingRight(), Pic("abacus with five", 260, 230, 560).Floating(), .. SideBySide(5, 190).Select(x => Pic("🍪", 330 + x, -120, 180).Floating())]),
            Needs(new(Place.Beach), "fan", "Phew! Grandma is too hot.", "Now she has wind in her hand.", "grandma", 1.1f, Feeling.Tired, Pic("☀️", 400, 200, 470).Floating().Wobbles(8, .3f),
                Friend("grandma", -200, Pose.Hold, 1.15f, feet, "🪭").Feels(Feeling.Content), Pic("💨", 330, 200, 330).Floating(), Pic("🦀", 640, -120, 260).Moves(760, -120, .1f, 1)),
            Needs(new(Place.LivingRoom), "vase", "Mum's flowers have no home.", "The flowers say thank you.", "mum", 1.1f, Feeling.Sad,
                AsOne(Pic("🌷", 130, feet + 60, 300).Floating().Turned(80), Pic("🌻", 400, feet + 70, 320).Floating().Turned(-75), Pic("🌹", 640, feet + 60, 280).Floating().Turned(85)),
                Friend("mum", -430, Pose.Clap, 1.1f, feet).FacingRight(), Flowers(280, 250, 340).Wobbles(8, .3f), Pic("vase", 280, 0, 500).Floating()));
    }

    /// <summary>Three of her treasures beside the captain. The right one shows what it can do.</summary>
    static QuestionPage Treasure(string line, string thing, string others, string reply, Backdrop where, int at, Pose captain, Func<float, IEnumerable<IPiece?>> does)
    {
        // The names are cut at a comma with one space, and must be written just so: without the
        // space, two names would stay one and no picture would match.
        List<string> things = [.. others.Split(", ")];
        // Puts the right thing at place at, counted from 0. "fan, vase" with the key at 1 becomes
        // fan, key, vase. With two others, at may be 0 to 2; a larger number throws.
        things.Insert(at, thing);
        // The view's x follows the right thing: -200, 0 or 200 for places 0, 1 and 2. The answer
        // given to the page is the plain name, the same one its spot gets below.
        return new(line, thing, View(where, 1.4f, at * 200 - 200, 60, [Pirate(-680, captain, 1.1f, -440).FacingRight(), .. things.Select((name, i) =>
        {
            // Places 0, 1 and 2 stand at -160, 270 and 700, to the right of the captain at -680.
            var x = i * 430 - 160;
            // Turns the name into its picture. A name without a case, such as "vase", is used as
            // the picture's name itself.
            Sprite look = name switch { "abacus" => "waiting abacus", "teapot" => "🫖", "lantern" => "🏮", "fan" => "🪭", "key" => "🗝️", "box" => "chest", "hat" => "pirate hat", _ => name };
            // Only the right thing gets pieces to show; the wrong ones get an empty list. Here
            // does receives the x of its spot, so its pieces follow when at changes: the key at 1
            // has x 270, and its coins come at 140 and 400.
            return Kit.Spot(name, x, -210, 400, 420, Pic(look, x, -210, 410), name == thing ? does(x) : []);
        })]), reply);
    }

    // Captain Grandma sails home with her treasure.
    public Node V8() => WithCounter(AskOnPages(Place.Beach, "grandma",
            Treasure("Let's open the box! What do we need first?", "key", "fan, vase", "Click! Look at all that gold.", new(Place.Cave), 1, Pose.Think,
                x => [Pic("open chest", x, -190, 480), Pic("🗝️", x, 150, 260).Floating().Turns(90, .1f, .4f), Pic("🪙", x - 130, 60, 160).Floating().Comes(.5f), Pic("🪙", x + 130, 60, 160).Floating().Comes(.6f)]),
            Treasure("All her old things sleep in it.", "box", "teapot, hat", "Shh! Mouse sleeps in it, too.", new(Place.Island), 2, Pose.Hush,
                x => [Pic("open chest", x, -190, 480), Pic("💤", x + 60, 230, 260).Floating().Comes(.2f), Friend("mouse", x, Pose.Stand, .6f, -40).Feels(Feeling.Asleep).Meant()]),
            Treasure("Pour, please! Grandpa is thirsty.", "teapot", "abacus, lantern", "Ah! Thank you, Captain.", new(Place.ShipDeck),
                0, Pose.Explain, x => [Friend("grandpa", x, Pose.Drink, 1.1f, -440, "🍵"), Pic("💨", x + 240, 300, 200).Floating().Comes(.3f)]),
            Treasure("Count with its little balls: one, two, three!", "abacus", "box, fan", "One, two, three! Click, click, click!", new(Place.ShipDeck), 1, Pose.Count,
                x => [Pic("abacus with five", x, -190, 500), Text("1", 170, x - 170, 190, 150, 190, Color.Red, weight: 800).Comes(.1f),
                    Text("2", 170, x, 230, 150, 190, Color.Blue, weight: 800).Comes(.5f), Text("3", 170, x + 170, 190, 150, 190, Color.Green, weight: 800).Comes(.9f)]),
            Treasure("Flowers drink from it.", "vase", "hat, lantern", "Three flowers and a butterfly!", new(Place.Garden), 2, Pose.Wave,
                x => [Flowers(x, 500, 320).Moves(x, 30, .1f, .4f), Pic("vase", x, -190, 430), Pic("🦋", x - 260, 300, 200).Floating().Moves(x - 130, 260, .4f, .7f)]),
            Treasure("Hang it up, and the evening is red.", "lantern", "key, teapot", "Good evening, red sea!", new(Place.ShipDeck, Mood.Evening),
                0, Pose.PointUp, x => [Glow(x, 130, 760), Cord("#8A5A3C", 10, new(x, 540), new(x, 300)), Pic("🏮", x, 130, 430).Floating().Wobbles(8, .1f)]),
            Treasure("Open it, and you have wind in your hand.", "fan", "vase, abacus", "Phew! The monkey helps.", new(Place.Jungle), 1, Pose.Beg,
                x => [Friend("🐒", x, Pose.Hold, 1.2f, -440), Pic("🪭", x - 170, 30, 330).Floating().Wobbles(25, .1f, .25f), Pic("💨", x - 400, 150, 230).Floating().Comes(.2f)]),
            Treasure("Put it on, Captain Jun!", "hat", "box, vase", "Aye, aye, Captain Jun!", new(Place.ShipDeck), 2, Pose.Point, x => [Friend("jun", x, Pose.Cheer, 1.2f, -440, wears: "pirate hat")]),
            Treasure("It's dark outside. What can we carry?", "lantern", "fan, hat", "Follow Mei and her red light!", new(Place.Sea, Mood.Night), 1, Pose.Shrug, x => [Glow(x, -60, 800), Friend("mei", x, Pose.Point, 1.15f, -440, "🏮")]),
            Treasure("Who needs a computer? Grandma has this!", "abacus", "teapot, key", "Twenty! The parrot can count, too.", new(Place.ShipDeck, Mood.Night),
                0, Pose.Laugh, x => [Pic("abacus with twenty", x, -190, 500), Friend("🦜", x, Pose.Stand, .8f, 20).Meant(), Pic("❗", x + 200, 260, 170).Comes(.3f)])),
        At(Place.ShipDeck, 1.3f, 0, Pirate(0, Pose.Cheer, 1.3f, -430), Friend("jun", -560, Pose.Cheer, 1.2f, -430, wears: "pirate hat"),
            Friend("mei", 560, Pose.Cheer, 1.2f, -430, wears: "pirate hat"), Friend("🦜", 860, Pose.Stand, .8f, -430)))
        .Ends("grandma", "Here is my ship! All aboard!");
}
