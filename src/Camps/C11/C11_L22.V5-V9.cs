/*
 * Builds the scenes of five of the lesson's activities, from picture quizzes to a letter with gaps
 * and a ship game. Every public method returns a finished node tree and leaves nothing in the
 * class for the next one. V5, V7 and V9 describe pages as data and hand them to AskOnPages, V6
 * joins typing fields to the part that checks them, and V8 lets Sails build a game and then swaps
 * pieces in it. A picture before the answer and another after it is the pattern they share. Sprite
 * names come from constants of the same class, several of them drawn by Paint.
 */
using static Kestova.Camps.Asking;

namespace Kestova.Camps;

// The letter goes to the ice, and the polar bear comes to visit the class.
public sealed partial class C11_L22
{
    // Pip brings the letter.
    public Node V5()
    {
        // Both nodes have names because they're used twice: as pieces of a scene and in Instead,
        // which must get the very object that stands in the scene, not an equal copy. AsOne makes
        // one node of the igloo and the mouse, so a single Instead covers both. Without it a
        // shrugging mouse would stay beside the one that the bear hugs.
        Node points = Bear(60, Pose.Point, 1.5f, -380), dark = AsOne(Pic("igloo", 450, -160, 400), Friend("mouse", 765, Pose.Shrug, 1.1f, -360));
        // The answer of a QuestionPage is also the name of a Spot in its scene, so change both
        // together. The first piece in a Spot is there from the start and the others belong to the
        // answer: the windmill is 520 wide before and 880 after. The climate page draws its whole
        // picture in both halves and so needs no Instead: first a hat is left in the puddle, then
        // a carrot, because Fox is holding the hat.
        return AskOnPages(Place.Snow, "pip",
        new QuestionPage("He's white, and his garden is made of ice.", "polar bear",
            Arctic(1.2f, Mood.Night,
                Floe(60, -330, 700), Floe(660, -360, 480), Other("seal", "🦭", 660, -200, 400),
                Spot("polar bear", 60, -130, 400, 440, Bear(60, Pose.Stand, .8f, -330), Bear(60, Pose.Hold, 1.45f, -330, "✉️").Feels(Feeling.Happy), Pic("❤️", 330, 330, 170).Comes(.3f)),
                Friend("pip", -580, Pose.Row, 1.15f, -400)), "He got our letter.").Or("🐳"),
        new QuestionPage("Good food, thrown away! Where's the waste?", "waste",
            OnTheIce(1.5f, Mood.Evening, points, Other("igloo", "igloo", 560, -110, 560),
                Spot("waste", -460, -40, 520, 660, AsOne(Pic(HalfSandwich, -390, 150, 360), Pic(Bin, -460, -130, 540)), new Instead { of = points },
                    Pic(Bin, -460, -130, 540), Bear(60, Pose.Eat, 1.5f, -380, HalfSandwich))), "Next time make a smaller one, Fox!").Or(SolarPanel),
        Lacks("public transport", "waste, climate, windmill", "Bus, tram or train: what's the word for all of them?", "All aboard!",
            View(Place.Street, Mood.Night | Mood.Snow, 1.25f), AsOne(Pic("🚌", -725, -100, 465), Pic("🚋", -250, -80, 465), Pic("🚄", 225, -100, 465)),
            Pic("🚋", -230, -20, 1020), Pic(PolarBear, -230, 0, 400), Pic("🐼", -478, 0, 340), Pic("🐰", 18, 0, 340)),
        new QuestionPage("It has three arms, but it never hugs you.", "windmill",
            OnTheIce(1.3f, Mood.Night, dark,
                Spot("windmill", -340, -130, 480, 520, Pic(SnowMill, -340, -130, 520), new Instead { of = dark },
                    Pic(SnowMill, -340, 100, 880).Wobbles(3, .1f, .4f), Pic(Lamplight, 130, -100, 1000), Pic("igloo", 190, -130, 460).Lit("#FFE27A"), BearHugs("mouse", 600, 1.3f, -380)),
                Other("whale", "🐳", -800, -60, 280)), "It's too busy. But Polar Bear isn't!").Or(SolarPanel),
        new QuestionPage("It isn't one sunny day. It's thirty years of weather.", "climate",
            View(Place.Meadow, 1.5f, 0, 60,
                Other("sun", "☀️", -230, 300, 300), Other("rain", "🌧️", 580, 310, 300),
                Spot("climate", 400, -60, 1040, 640,
                    AsOne([.. Winters("🎩"), Friend("fox", -580, Pose.SitOnTheGround, 1.5f, -400, "🥤").PutsOn("🕶️")]),
                    [.. Winters("🥕"), Friend("fox", -580, Pose.SitOnTheGround, 1.5f, -400, "🎩").Feels(Feeling.Cries)])), "Now you know it better than Fox."));
    }

    /// <summary>The same snowman, year after year, and what is left of it.</summary>
    static IEnumerable<Node> Winters(Sprite left)
    {
        // The snowman's centre sinks as he shrinks, so that his foot stays on the ground: -20 less
        // half of 620 is -330, and -130 less half of 380 is -320. Only the last winter uses the
        // argument. New nodes are made at each call, which lets V5 put the same winters into both
        // halves of its page.
        return
        [
            Oval(110, -300, 560, 110, Color.White, "#DCEBF8"), Pic("⛄", 110, -20, 620), Year("1996", 110),
            Oval(510, -300, 330, 80, Color.White, "#DCEBF8"), Pic("⛄", 510, -130, 380), Year("2011", 510),
            Oval(800, -300, 250, 60, "#5BB4EE"), Pic(left, 790, -215, 200), Year("2026", 800),
        ];

        // Plate and number are drawn around zero and moved as one, so a year needs only its x. At
        // -325 the plate lies over the lower edge of the snow, which is centred on -300.
        static Node Year(string year, float x) => AsOne(Plank(0, 0, 210, 84), Text(year, 70, 0, 0, 200, 84, weight: 800)).At(x, -325);
    }

    /// <summary>
    /// The rows of the letter table drive everything here. Row i gives the board, its gap, the
    /// question and the picture, and these are matched by position alone, so a row must be added or
    /// moved as a whole. Put one word in brackets per sentence, since only the first missing word
    /// and the first field of a board are used. The pairs in Wrong are for near misses: "train"
    /// instead of "bus" gets a reply of its own.
    /// </summary>
    public Node V6()
    {
        // Made before the table because one row needs it twice, in Seen and in the Instead of its
        // Then. Floe and bear are one node, so they give way together when the wide floe comes.
        var onIce = AsOne(Floe(0, -330, 460), Bear(0, Pose.Shoulders, 1.15f, -320).Feels(Feeling.Worried));
        // Only the picture gives way to the waving bear. The sheet of 480 behind it is a separate
        // piece of the scene and stays, so keep the two on the same centre, 330 and 60.
        var portrait = Pic(LastIce, 330, 60, 470);
        // InAGarden makes new plants whenever it's run through, so the seedlings are gathered once
        // into a node that both the scene and Instead can point to.
        var seedlings = AsOne(InAGarden("🌱", -300, 200));
        // The lamp without light takes over this place and size, 480, -60 and 700, so the lamp
        // seems to go out where it stands. In the same row a dark, half-clear box then covers the
        // room, and the moon is drawn a second time after it, or it would be dimmed too.
        var lamp = Pic("lamp", 480, -60, 700);
        (string Sentence, string Line, string Reply, (string, string)[] Wrong, Node Seen, Node[] Then)[] letter =
        [
            ("Dear polar [bear],", "I'm writing to somebody big and white. How does my letter begin?", "Dear polar bear! He'll be so happy.", [],
                View(Place.Classroom, Mood.Day, 1.3f, Friend("mei", -480, Pose.Write, 1.35f, -430), Box(330, 60, 480, 480, 20, "#FFFDF2", "#E8F4FC"), portrait),
                [AsOne(new Instead { of = portrait }), Bear(430, Pose.Wave, 1.3f, -420).Comes(.1f)]),
            ("We should plant more [trees].", "They begin small, get tall, and birds live in them.", "Trees! And Panda can't stop.", [("tree", "Only one? We want a whole forest!")],
                View(Place.Meadow, Mood.Evening, 1.35f, 0, 60, Friend("panda", -680, Pose.Plant, 1.35f, -400), seedlings),
                [AsOne(new Instead { of = seedlings }), .. InAGarden("🌳", -110, 500)]),
            ("If the [ice] melts, you will lose your home.", "He's standing on it. It's cold and hard.", "Ice! Please stay, dear ice.", [("snow", "Snow melts, too. But he's standing on something hard.")],
                Arctic(1.2f, Mood.Day, Pic("☀️", 600, 200, 320), onIce),
                [AsOne(new Instead { of = onIce }), Floe(0, -330, 1500), Bear(-260, Pose.Cheer, 1.15f, -320), Pic("igloo", 330, -90, 560).Comes(.1f)]),
            ("We go to school by [bus].", "It's long and has lots of seats.", "By bus! Ding, ding!", [("train", "That's fine, too. But ours stops at every corner!")],
                View(Place.Street, Mood.Evening, 1.35f, Friend("jun", -740, Pose.Think, 1.3f, -420), Pic("🚏", -250, -70, 620)),
                [AsOne(FullBus(0, -80, 960)).At(1500, 0).Moves(440, 0, .1f, .9f)]),
            ("We turn off the light at [night].", "It's dark outside, and Mouse is going to bed. When is that?", "At night! Sleep well, lamp.", [],
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 60, Glowing("🌙", -790, 280, 150), Friend("mouse", -380, Pose.SleepInBed, 1.7f, -400), lamp),
                [AsOne(new Instead { of = lamp }), Pic(LampWithoutLight, 480, -60, 700), Box(0, 0, 2100, 1500, 0, "#10142E90"), Glowing("🌙", -790, 280, 150), Pic("💤", 60, 200, 260).Comes(.2f)]),
            ("Come and visit us in [winter]!", "It's the coldest season.", "In winter! And bring your coat.", [],
                View(Place.SchoolYard, Mood.Snow, 1.35f, 0, 40, Friend("mei", -560, Pose.Beckon, 1.35f, -420)),
                [Pic("⛄", 0, -130, 600).Comes(.1f), Bear(560, Pose.Wave, 1.35f, -420).Comes(.3f)]),
        ];
        // One call gives three things that belong together: a board for each sentence, the fields
        // on those boards in the same order, and one send button for the whole letter.
        var boards = TypingBoards([.. letter.Select(l => l.Sentence)], out var fields, out var send);
        // The first board is left bare and the others are wrapped in Later, so the letter opens on
        // its first sentence. The pane with boards and button is wrapped as well. The pictures
        // below follow the same rule, and both rows have a LineByLine, so they have to stay
        // equally long.
        var part = new C11_L22_V6 { gaps = [.. fields.Select(f => f[0])], inputpane = Later(AsOne(new Node("boards") { With = { new LineByLine(), boards.Select((board, i) => i == 0 ? board : Later(board)) } }.Fill(), send)) };
        // The first gap is the current one because its board is the one that isn't wrapped in
        // Later. This has to follow the line above, which fills the gaps.
        part._inputData = part.gaps[0];
        // Questions go in by row, so question i belongs to gap i. The expected word is read out of
        // the brackets in the sentence and isn't written a second time: "We go to school by
        // [bus]." asks for "bus".
        part.Asks([.. letter.Select(l => new Typed(l.Line, SentenceScenes.Missing(l.Sentence).First(), new Node("letter"), l.Reply, l.Wrong))]);
        // Button and keyboard end in the same check: this line joins the button, and the loop
        // below joins the submit of the gaps.
        send.Calls(part.CheckResult);
        // The gaps share one pair of handlers instead of having their own, so the part needs its
        // current field to know which sentence is meant.
        foreach (var gap in part.gaps)
        {
            gap.Changed.Add(part.OnChangeInputValue);
            gap.Submitted.Add(part.CheckResult, send);
        }
        // A line holds two things: the picture that asks, and a node named "then", wrapped in
        // Later, with what the right word brings. The input pane was made earlier but joins the
        // tree only here, after the pictures, so that it lies over them.
        return On(Place.Classroom, Scene(part, new Node("letter")
        {
            With =
        {
            new Node("lines") { With = { new LineByLine(), letter.Select(l => new Node("line") { With = { l.Seen, Later("then", AsOne(l.Then)) } }.Fill()).Select((line, i) => i == 0 ? line : Later(line)) } }.Fill(),
            part.inputpane,
        }
        }.Fill()));

        // The row is moved 330 to the right to leave room for Panda, who kneels at -680. Seedlings
        // and trees use the same places across, so a tree stands where its seedling was; only
        // height and size differ.
        static IEnumerable<Node> InAGarden(Sprite plant, float y, float size) => SideBySide(4, 310).Select(x => Pic(plant, x + 330, y, size));
    }

    // He needs something on every page, and in the end he comes to school.
    public Node V7()
    {
        // The seven words of the lesson are asked here once each, with three wrong words beside
        // the right one. What a piece does in Lacks depends on its place: first the scene, then
        // one AsOne group for the time before the answer, then the pieces that come with it. A
        // loose piece put before the group would be taken for the group. In the temperature page
        // both thermometers have the same place and size, so that only the reading changes, from
        // 26 to 8.
        return AskOnPages(Place.Hills, "grandpa",
            Lacks("polar bear", "windmill, waste, solar panel", "Whose house is so small that his head sticks out?", "A polar bear's! He's still too tall for it.",
                Arctic(1.3f, Mood.Day), AsOne(Floe(-160, -340, 620), Bear(-160, Pose.Shrug, 1.35f, -330).InAHole(60), Pic("igloo", -160, -180, 480)),
                Floe(-160, -340, 1150), Bear(-420, Pose.Wave, 1.5f, -340), Pic("igloo", 130, -130, 520)),
            Lacks("climate", "windmill, solar panel, waste", "Snow in January, snow in July, snow every year: what's that?", "Polar bears and seals like a cold climate.",
                OnTheIce(1.5f, Mood.Day), AsOne(Month("January", -710), Month("July", -260, Pic("🕶️", -4, 34, 120)), Bear(220, Pose.Ask, 1.35f, -400)),
                Bear(-480, Pose.Dance, 1.4f, -400), Friend("🦭", -40, Pose.Cheer, 1.3f, -400), Friend("🦭", 340, Pose.Cheer, 1, -400).Comes(.2f)),
            Lacks("windmill", "waste, public transport, climate", "It's dark, but the wind is blowing. What does he need?", "The windmill makes light out of wind!",
                OnTheIce(1.2f, Mood.Night), AsOne(Bear(-560, Pose.Shoulders, 1.3f, -400).Feels(Feeling.Scared), Pic("igloo", 60, -130, 620).Lit("#7A86B8"), Pic("💨", 60, 330, 260)),
                Pic(SnowMill, 200, 100, 760), Pic(Lamplight, -120, -140, 1100), Pic("igloo", -140, -180, 480).Lit("#FFE27A"), Bear(-600, Pose.Read, 1.3f, -400)),
            Lacks("solar panel", "polar bear, climate, waste", "His bath is icy! What makes hot water out of sunshine?", "With a solar panel his bath costs nothing.",
                OnTheIce(1.4f, Mood.Evening, Pic("☀️", 200, 360, 260)), AsOne(Bath(-420, -200, 900, Bear(-420, Pose.Shoulders, 1.35f, -290).InAHole().Feels(Feeling.Worried)), Pic("🧊", -700, -60, 200), Pic("🧊", -140, -60, 190)),
                Pic(SolarPanel, 250, -140, 440), Bath(-420, -200, 900, Bear(-420, Pose.Cheer, 1.35f, -290).InAHole()), Pic("🫧", -720, 200, 230).Comes(.2f), Pic("rubber-duck", -110, -50, 180)),
            Lacks("temperature", "windmill, waste, solar panel", "His ice is melting! What does the thermometer show?", "The temperature is going down again.",
                Arctic(1.2f, Mood.Day), AsOne(Floe(-420, -340, 330), Bear(-420, Pose.Shoulders, 1.3f, -330).Feels(Feeling.Scared), Floe(180, -330, 460), Thermometer(26, 180, 40, 760)),
                Floe(-200, -340, 1400), Bear(-420, Pose.Cheer, 1.3f, -330), Thermometer(8, 180, 40, 760)),
            Lacks("waste", "public transport, solar panel, climate", "Good cake in the bin! What does he call that?", "What a waste! It's delicious.",
                View(Place.Kitchen, 1.4f, 0, 40), AsOne(Bear(-500, Pose.Point, 1.4f, -420).FacingRight(), Pic("🍰", 160, 160, 340), Pic(Bin, 160, -150, 560)),
                Bear(-400, Pose.Eat, 1.5f, -440, "🍰"), Pic(Bin, 160, -150, 560)),
            Lacks("public transport", "climate, polar bear, windmill", "One ride for six friends and a bear! What takes him to school?", "Public transport stops for everybody.",
                View(Place.Street, Mood.Snow, 1.3f), AsOne(Bear(-440, Pose.Hold, 1.4f, -400, "🧳"), Pic("🚏", 80, -60, 620)),
                BearInTheBus(-230, -90, 900)));
    }

    /// <summary>
    /// Places are counted from the middle of the page, not of the scene, so the snowman is at 0,
    /// -60 in January and in July. What he wears comes after him in the list and so lies on top of
    /// him.
    /// </summary>
    static Node Month(string month, float x, params IEnumerable<IPiece?> wears) => CalendarPage(month, "", x, -90, 430).With([Pic("⛄", 0, -60, 320), .. wears]);

    /// <summary>
    /// Sails builds the usual game first, and the rest of the method changes it step by step: new
    /// boards, new slots and cards, new ships and new skies. The order matters, because several
    /// steps look for pieces by type or name and would also catch what a later step adds. All four
    /// words have exactly four gaps, and the numbers 4 and 5 below count on that.
    /// </summary>
    public Node V8()
    {
        // The line on which everybody on board stands. The upper plank is 50 high and centred 24
        // below it, so its top comes to 11, just over the feet. Change this number and ship, bear
        // and cargo move together.
        const float Deck = 10;
        // Each line asks for the next word.
        (string Gaps, string Word, Sprite Picture, string Line)[] words =
        [
            ("____h", "Earth", "🌍", "The Earth is our ship. It's hot on board! What gives us shade?"),
            ("t____", "trees", "🌳", "Trees! Now it's cool. What do we call good food in the bin?"),
            ("____e", "waste", Waste, "No waste on this ship! What kind of power comes from the sun?"),
            ("____r", "solar", SolarPanel, "A solar ship! It sails on sunshine, and here's your letter."),
        ];
        // Shown text and spoken text are separate settings with the same words, so a new sentence
        // must go into both. They're set before Sails is called on the part.
        var part = new C11_L22_V8
        {
            RightText = "Good!",
            rightAudio = Spoken("Good!", "pip"),
            WroingText = "Try another one!",
            wrongAudio = Spoken("Try another one!", "pip"),
        };
        // The questions run one word ahead: this opening line asks for "Earth", the line of
        // "Earth" asks for "trees", and so on until the last line, which asks nothing. Whoever
        // changes the order of the words has to write the lines anew.
        var scene = part.Sails("✉️", (PolarBear, "The words in our letter are broken! What's our planet called?"), words).Speaks(PolarBear, with: "bear");
        // The list is copied with ToArray before the first node goes, because destroying nodes
        // changes the tree that AllBelow is walking through.
        foreach (var next in scene.AllBelow<NextGap>().ToArray()) next.Node.Destroy();
        // Somebody swims beside each word.
        Sprite[] swims = ["🐳", "🐬", "🦭", "🐙"], food = ["🍌", "🍎", "🍞", HalfSandwich];
        // One function for each word, in the order of the words, draws the deck for 0 to 4 letters
        // found. The Earth grows from 240 to 568 and its centre rises from 108 to 244, so its foot
        // stays near the deck. In the third function the meals with a number below the count are
        // gone from the bin and the last of them is in the bear's paws; at 0 he shrugs, since
        // there's no food[-1].
        Func<int, Node>[] onBoard =
        [
            letters => AsOne(Pic("🌍", 530, Deck + 98 + letters * 34, 240 + letters * 82), Bear(60, letters == 4 ? Pose.Cheer : Pose.Clap, .92f, Deck)),
            letters => AsOne(
            [
                letters < 3 ? Bear(-110, Pose.Hold, .92f, Deck, "🪭").Feels(Feeling.Tired) : Bear(-110, Pose.Dance, .92f, Deck),
                .. SideBySide(4, 195).Select((x, i) => i < letters ? Pic("🌳", 530 + x, Deck + 215, 450) : Pic("🌱", 530 + x, Deck + 70, 170)),
            ]),
            letters => AsOne(
            [
                .. food.Select((meal, i) => i < letters ? null : Pic(meal, 450 + i * 62, Deck + 370 + i % 2 * 30, 190)), Pic(Bin, 540, Deck + 180, 390),
                letters == 0 ? Bear(60, Pose.Shrug, .92f, Deck) : Bear(60, Pose.Eat, .92f, Deck, food[letters - 1]).Round(letters * .2f),
            ]),
            letters => AsOne(
            [
                Bear(-110, letters == 4 ? Pose.Dance : Pose.Wave, .92f, Deck), Pic(SolarPanel, 160, Deck + 130, 290),
                .. SideBySide(4, 155).Select((x, i) => Pic(i < letters ? "lamp" : LampWithoutLight, 615 + x, Deck + 108, 225)),
            ]),
        ];
        // The index picks the swimmer and the deck of a word as well, so swims and onBoard need an
        // entry for each word, in the same order.
        foreach (var (i, word) in words.Index())
        {
            // Two letters that look alike are alike.
            Item.ItemType TypeOf(char letter) => (Item.ItemType)(1 + word.Word.IndexOf(letter, StringComparison.Ordinal));
            // Keeps the letters that stand under a line: "t____" over "trees" leaves r, e, e, s.
            // Both strings must be equally long, because Zip stops at the end of the shorter one
            // and would drop letters without a word.
            var letters = word.Gaps.Zip(word.Word).Where(c => c.First == '_').Select(c => c.Second).ToArray();
            // A board is found through its slots: it's the parent node that bears the word as its
            // name. First throws if there's no such board, so a word and its board can't drift
            // apart unnoticed.
            var board = scene.AllBelow<Slot>().First(s => s.Node.Parent!.Name == word.Word).Node.Parent!;
            // The deck shows what the word means, so the old picture goes. It must happen before
            // the pieces are laid out, or the picture would be put among the letters.
            board["picture"].Destroy();
            // With the board at zero, the numbers that follow are counted from the same point for
            // all four ships.
            board.Position = default;
            // Puts what was on the board into two rows under the deck: pieces above zero go to
            // -125 and the others to -290, and a piece at x 100 moves to 120. The ship is added
            // only afterwards, or it would be pressed into these rows too.
            foreach (var piece in board.Children) piece.Position = new(piece.Position.X * 1.2f, piece.Position.Y > 0 ? -125 : -290);
            // The 0 at the end puts the ship behind slots and cards. Its five decks, for 0 to 4
            // letters, lie in one group, and only the first isn't wrapped in Later. LetterByLetter
            // is told how many letters the words before this one had: 0, 4, 8 and 12.
            board.Add(AsOne(
            [
                Cord("#8A5A3C", 12, new(-380, 60), new(-290, 0), new(-200, Deck - 20)), Plank(365, Deck - 24, 1130, 50), Plank(365, Deck - 56, 1090, 30, "#B97B4B"),
                Pic(swims[i], 760, -250, 340).Bobs(0, 20, .3f),
                Group("on board", 0, 0, 0, 0, [new LetterByLetter { before = i * 4 }, .. Enumerable.Range(0, 5).Select(n => n == 0 ? onBoard[i](n) : Later(onBoard[i](n)))]),
            ]), 0);
            // Slots and missing letters are paired by order, so the first slot on the board has to
            // be the first gap in the word. The slots are copied first because the loop adds nodes
            // below them.
            foreach (var (slot, letter) in board.AllBelow<Slot>().ToArray().Zip(letters))
            {
                // The type is 1 plus the first place of the letter in the word, so equal letters
                // share a type. In "trees" t is 1, r is 2, both e's are 3 and s is 5, and either e
                // fits either gap. A letter that isn't in the word gets 0. Capitals count: "Earth"
                // needs its E.
                slot.acceptedItemType = TypeOf(letter);
                // The right letter waits inside its slot, wrapped in Later. It comes from the
                // word, not from the card, so it looks the same whichever e was laid there.
                slot.Node.Add(Later("letter", Text($"{letter}", 100, 0, 0, 160, 160, weight: 800)));
            }
            // Copied first, since the loop takes items out of the tree and puts new ones in while
            // it runs.
            foreach (var item in board.AllBelow<Item>().ToArray())
            {
                // The node is kept in a variable because the item is about to leave it, and the
                // new item has to go onto the same card.
                var card = item.Node;
                card.Remove(item);
                // The first character of the card's name is its letter. It goes through the same
                // TypeOf as the slots, which is what makes card and gap agree.
                card.Add(new C11_L22_V8_Item { itemType = TypeOf(card.Name[0]) });
            }
        }
        // The old ships go, but their array stays until the next line, which needs only its
        // length: there are as many new ships as there were old ones.
        foreach (var ship in part.StatePane) ship.Destroy();
        // The ship without a hit waits at -1500. It's 512 wide and 1.3 times as large, so its
        // right edge is near -1167, outside a picture that is 1960 wide. The others lie at -610,
        // because they're ships already on the way.
        part.StatePane = [.. part.StatePane.Select((_, hits) => Later(Ship(hits).At(hits == 0 ? -1500 : -610, 150)))];
        // Each ship goes in at its own number, so they keep their order behind the rest of the
        // scene. The skies are put in at 0 only afterwards and so get behind the ships. They also
        // have to wait for the loop over the backdrops, or that would turn sea, hills and meadow
        // into snow.
        foreach (var (hits, ship) in part.StatePane.Index()) scene.Add(ship, hits);
        // The letters lie on planks with snow on them.
        foreach (var sky in scene.AllBelow<Backdrop>()) sky.Place = Place.Snow;
        // From the ice to the children.
        scene.Add(new Node("skies")
        {
            With =
        {
            new LineByLine { first = 1, each = 5 },
            AtSea(new(Place.Snow, Mood.Snow | Mood.Night), Stretched(NorthernLights, 0, 300, 1960, 640), Pic(Iceberg, -200, 260, 420), Pic(Iceberg, 800, 260, 500).Mirrored()),
            Later(AtSea(new(Place.Sea), Pic("☀️", -370, 430, 190))),
            Later(AtSea(new(Place.Hills))),
            Later(AtSea(new(Place.Meadow, Mood.Evening))),
        }
        }.Fill(), 0);
        // Takes out the first thing in the greeting to make room for the bear and his broken word.
        // This counts on "hello" having at least one child.
        scene["hello"].Children[0].Destroy();
        // The five letters lie 235 apart, from -740 to 200, by turns at -190 and -260. The list of
        // angles has one entry for each letter of "Earth", so a longer word needs more angles.
        // Each letter starts to bob .15 later than the one before, so they don't move in step.
        scene["hello"].Add(AsOne(
        [
            Floe(640, -350, 560), Bear(640, Pose.Shout, 1.4f, -340),
            // They fell out of it.
            .. "Earth".Select((letter, i) => AsOne(Box(0, 0, 170, 170, 30, "#FFE9A8", "#F4CE7E"), Text($"{letter}", 115, 0, 0, 170, 170, weight: 800))
                .At(-740 + i * 235, -190 - i % 2 * 70).Turned(new[] { -24, 18, -12, 32, -20 }[i]).Bobs(0, 24, .1f + i * .15f)),
        ]));
        // The four pictures follow the order of the words: Earth, trees, waste, solar. In the
        // first one mast and sail are drawn before the Earth, so that she hides the foot of the
        // mast, which reaches down to -100.
        return scene.OnceWhole(
            // The Earth has a mast, a sail and a captain.
            Arctic(1.2f, Mood.Day,
                Pic("☀️", 640, 290, 360),
                AsOne(
                    Box(-190, 210, 30, 620, 10, "#B97B4B", "#8A5A3C"),
                    Cut("M -215 -490 Q -560 -300 -580 -90 L -215 -60 Z", 10, "#FFD97A", "#F5A93B"),
                    Pic("🌍", 0, -560, 1300),
                    Bear(20, Pose.Point, .95f, -50).Feels(Feeling.Tired).Meant()).Bobs(0, 16, .2f, .9f)),
            OnDeck(Mood.Day, Pic("🌳", -560, 70, 800), Pic("🌳", 520, 90, 860), Pic("🌳", 60, 60, 700), Bear(-160, Pose.SitOnTheGround, 1.5f, -380, "🥤").Feels(Feeling.Content), Pic(Waste, 560, -110, 560)),
            OnDeck(Mood.Evening, Pic("☀️", 480, 300, 400), Pic(Bin, 330, -140, 520), Bear(-240, Pose.Eat, 1.6f, -400, HalfSandwich), Friend("🦭", 720, Pose.Cheer, .9f, -380)),
            OnDeck(Mood.Day, Pic("☀️", 560, 340, 340), Pic(SolarPanel, -520, 70, 640), Pic(SolarPanel, 520, -60, 480), Bear(0, Pose.Hold, 1.6f, -400, "✉️").Feels(Feeling.Happy), Pic("❤️", 250, 330, 170).Comes(.5f)));

        // The water comes last and covers the lower part of what is in the picture. It reaches
        // from -540 up to 160, so an iceberg of 420 at height 260, whose foot is at 50, stands in
        // the sea and doesn't float above it.
        static Node AtSea(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.2f, 0, 190, [.. with, Flat("water", 0, -190, 1920, 700, "#4FB2F2", 0)]);

        // The more holes, the lower it lies.
        static Node Ship(int hits) => Group("ship", 0, 0, 512, 512,
            Group("above the water", 0, 53, 512, 406, new Mask(), Group("", 0, -45 - hits * 14, 0, 0, Pic("sailing-ship", 0, 0, 470), Pic("✉️", -20, -82, 110)).Turned(hits * 3)),
            Pic("scenery/swell", 0, -146, 512)).Sized(1.3f);

        // On board, with the sea behind the rail.
        static Node OnDeck(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Sea, hour, 1.4f, 0, 60,
            [Plank(0, -170, 1960, 40), .. SideBySide(9, 240).Select(x => Plank(x, -270, 30, 200)), .. Enumerable.Range(0, 4).Select(i => Plank(0, -365 - i * 62, 1960, 60)), .. with]);
    }

    /// <summary>
    /// Ten pages with a counter around them. Melts shows the shrinking with two snowmen on the same
    /// spot: a pale one keeps the old size, while the other goes down to .42 of it and sinks to
    /// -196 in the same time. His foot moves only from -360 to about -347, so he seems to melt on
    /// the ground and not in the air.
    /// </summary>
    public Node V9()
    {
        const string visits = "bear";
        // So large it was once.
        static IEnumerable<Node> Melts() => [Oval(330, -320, 520, 90, "#5BB4EE"), Pic("⛄", 330, 0, 720).Lit("#FFFFFF90"), Pic("⛄", 330, 0, 720).Grows(.42f, .2f, 1.5f).Moves(330, -196, .2f, 1.5f)];
        // Each of the three stands in a scene and is also named by an Instead, so it has to be one
        // shared object. Fridge and tired bear are one node, because the answer draws both again,
        // the bear now cheering.
        Node scared = Bear(-520, Pose.Shoulders, 1.4f, -440).Feels(Feeling.Scared), bathes = Grandpa(-330, Pose.Wave),
            hot = AsOne(Pic("scenery/open fridge", 160, -30, 780), Bear(160, Pose.Shoulders, 1.15f, -350).Feels(Feeling.Tired));
        // Pages with .Or after them need the type written out, since a bare new(...) has no type
        // to call a method on. In the windmill page the dark lamp and the shining one share -90,
        // -10 and 800, so the light goes on in place; move both together. The thermometer page and
        // the last one change the whole view, and so they use Covering instead of replacing single
        // pieces.
        var quiz = AskOnPages(Place.Snow, visits,
            new QuestionPage("He sent us a letter with frost on it.", "polar bear",
                View(Place.SchoolYard, Mood.Snow, 1.2f,
                    Other("snowman", "⛄", -620, -80, 560),
                    Spot("polar bear", 20, 0, 520, 760, Bear(20, Pose.Stand, 1.45f, -400), BearHugs("jun", 20, 1.35f, -400)),
                    Other("seal", "🦭", 620, -120, 460))).Or("🐧"),
            new QuestionPage("I can sit with my six friends, and we all get to school.", "public transport",
                View(Place.SchoolYard, Mood.Snow, 1.4f,
                    Other("sledge", "🛷", -740, -290, 360),
                    Spot("public transport", 60, -80, 880, 620, Pic("🚌", 60, -80, 900), BearInTheBus(60, -80, 900).Bobs(0, 14, .1f)))).Or("🚲"),
            new QuestionPage("It makes light out of wind.", "windmill",
                View(Place.Hills, Mood.Night, 1.3f, Cord("#3A3F66", 12, new(360, -250), new(150, -370), new(-90, -360)), Near("street lamp", -90, -10, 800), scared,
                    Spot("windmill", 400, 110, 560, 860, Pic("windmill", 400, 100, 900), new Instead { of = scared },
                        Pic("windmill", 400, 100, 900).Wobbles(3, .1f, .4f), Glow(-90, 260, 1100), Near("street lamp lights", -90, -10, 800), Bear(-520, Pose.Dance, 1.4f, -440), Pic("🎶", -250, 330, 180).Comes(.2f)),
                    Other("kite", "🪁", 790, -330, 220))).Or(SolarPanel, "🔦"),
            new QuestionPage("We should plant more of them. Birds think so, too.", "tree",
                View(Place.Park, Mood.Evening, 1.5f, 0, 20,
                    Spot("tree", -260, 70, 700, 800, Pic("🌳", -260, 70, 880), Pic("🌳", -260, 70, 880).Wobbles(3, .1f), Pic("🐦", -420, 330, 190).Comes(.2f), Pic("🐦", -120, 340, 190).Comes(.4f), Bear(330, Pose.Plant, 1.4f, -400).Comes(.2f)),
                    Other("ball", "⚽", 780, -290, 280))).Or(Windmill, "🚲"),
            new QuestionPage("Grandpa's bath is hot, and the sun paid for it.", "solar panel",
                OnTheRoof(bathes,
                    Spot("solar panel", 430, -60, 560, 500, Pic(SolarPanel, 430, -90, 580), new Instead { of = bathes },
                        Pic(SolarPanel, 430, -90, 580), Bath(-330, -190, 1080, Bear(-520, Pose.Cheer, 1.2f, -340).InAHole(), Friend("grandpa", -130, Pose.Laugh, 1.2f, -340).InAHole()), Pic("cat sleeps", 810, -220, 280)))).Or("🔥", "💡"),
            new QuestionPage("Somebody threw it away, and it's still good!", "waste",
                View(Place.Kitchen, 1.4f, 0, 20,
                    Table(660, -440, 440, 260),
                    Other("sandwich", "🥪", 660, -60, 250),
                    Spot("waste", -330, -20, 520, 700, AsOne(Pic("🍞", -330, 160, 330), Pic(Bin, -330, -130, 560)), Pic("🍞", -330, 160, 330), Pic(Bin, -330, -130, 560), Bear(190, Pose.Eat, 1.4f, -460, "🍞").Comes(.1f)))).Or("🧺", "🍞"),
            new("The red line is going up, and the Earth feels hot.", "temperature",
                InBed(Bear(-720, Pose.Hold, 1.4f, -480, "🧊"),
                    Other("clock", "⏰", 200, -190, 400), Other("medicine", "medicine-bottle", 660, -190, 400),
                    Spot("temperature", -260, -190, 400, 400, Pic(Temperature, -260, -190, 400),
                        Covering(InBed(Bear(-720, Pose.Cheer, 1.4f, -480), Degrees(15, 740, 0, 640), Pic("🧊", -150, 405, 210).Comes(.1f)))))),
            new QuestionPage("It lies in the sun all day, but it isn't lazy.", "solar panel",
                View(Place.Beach, 1.3f, 0, 40, hot,
                    Spot("solar panel", -480, -100, 560, 520, Pic(SolarPanel, -480, -110, 560), new Instead { of = hot },
                        Pic(SolarPanel, -480, -110, 560).Wobbles(4, .1f), Pic("scenery/open fridge", 160, -30, 780), Bear(160, Pose.Cheer, 1.15f, -350), Pic("❄️", -60, 300, 190).Comes(.2f), Pic("❄️", 400, 240, 160).Comes(.4f)),
                    Other("cat", "cat sleeps", 660, -250, 440))).Or("🧺"),
            new QuestionPage("Thirty winters, and less and less snow! What has changed?", "climate",
                View(Place.Hills, 1.4f, 0, 30,
                    Other("public transport", PublicTransport, -600, -230, 420),
                    Spot("climate", 330, -120, 560, 540,
                        Pic(Climate, 330, -120, 560),
                        // The hat is free.
                        AsOne(Melts()), Bear(-190, Pose.Cheer, 1.2f, -390).Wears("🎩", .1f)))).Or(Windmill, Waste),
            new("If the ice melts, who will lose his home?", "polar bear",
                Arctic(1.2f, Mood.Day,
                    AsOne(SideBySide(3, 580).Select(x => Floe(x, -330, 500))),
                    Other("turtle", "🐢", -580, -130, 420), Other("whale", "🐳", 0, -130, 420),
                    Spot("polar bear", 580, -80, 460, 560, Bear(580, Pose.Stand, 1, -320),
                        Covering(Arctic(1.2f, Mood.Day, Floe(-60, -340, 1500), Bear(160, Pose.Cheer, 1.4f, -320), Pic("igloo", -380, -130, 460).Comes(.4f)))))));
        // The counter needs both the quiz and the part inside it, which is why the quiz was kept
        // in a variable. The part is looked up in what AskOnPages built, and the ! means that a
        // missing one isn't checked for here. The scene with the cool Earth is the picture for the
        // end.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Arctic(1.2f, Mood.Night,
            Floe(0, -370, 1960),
            Pic(CoolEarth, 220, -70, 580).Wobbles(6, .3f).Wobbles(6, 1.5f),
            Friend("jun", -760, Pose.Wave, 1.1f, -390),
            Friend("fox", 800, Pose.Eat, 1.25f, -390, holds: HalfSandwich),
            Bear(-260, Pose.Cheer, 1.45f, -400))).Ends(PolarBear, "Now the Earth is really cool!").Speaks(PolarBear, with: "bear");
    }
}
