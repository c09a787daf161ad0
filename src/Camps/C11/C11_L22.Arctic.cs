/*
 * Builds five picture exercises around the same small set of words, such as polar bear, waste,
 * windmill and climate. Each method returns one finished Node tree, and none of them calls another
 * or keeps anything in the class. V5 and V9 give AskOnPages a question with a picture to search,
 * and V7 gives it pages where something is lacking. V6 has the child type the missing words of a
 * letter, and V8 has letters put into the gaps of broken words. V6 and V8 also wire their own part
 * objects to the nodes, so there the order of the steps matters more than in the page lists.
 */
using static Kestova.Camps.Asking;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The letter goes to the ice, and the polar bear comes to visit the class.
public sealed partial class C11_L22
{
    // Pip brings the letter.
    public Node V5() => AskOnPages(Place.Snow, "pip",
        new("He's white, and his garden is made of ice.", "polar bear",
            Arctic(1.2f, Mood.Night,
                Floe(60, -330, 700), Floe(660, -360, 480), Other("seal", "🦭", 660, -200, 400),
                Spot("polar bear", 60, 20, 460, 760, Bear(60, Pose.Stand, 1.45f, -330), Bear(60, Pose.Hold, 1.45f, -330, "✉️").Feels(Feeling.Happy), Pic("❤️", 330, 330, 170).Floating().Comes(.3f)),
                Friend("pip", -580, Pose.Row, 1.15f, -400)), "He got our letter."),
        new("Half a sandwich lies in the bin. What a pity! What is it?", "waste",
            OnTheIce(1.5f, Mood.Evening, Other("igloo", "igloo", 560, -110, 560),
                Spot("waste", -460, -40, 520, 660,
                    AsOne(Pic(HalfSandwich, -460, 140, 330).Floating(), Pic(Bin, -460, -130, 540), Bear(60, Pose.Point, 1.5f, -380)),
                    Pic(Bin, -460, -130, 540), Bear(60, Pose.Eat, 1.5f, -380, HalfSandwich))), "Next time make a smaller one, Fox!"),
        new("Bus, tram or train: what's the word for all of them?", "public transport",
            Street(1.25f, Mood.Night | Mood.Snow,
                Other("sledge", "🛷", -800, -290, 270),
                Spot("public transport", 160, -80, 1560, 520,
                    AsOne(FullBus(-360, -80, 540), Pic("🚋", 160, -60, 540), Pic("🚄", 690, -80, 540)),
                    FullBus(-360, -80, 540).Bobs(0, 30, .1f), Pic("🚋", 160, -60, 540).Bobs(0, 30, .4f), Pic("🚄", 690, -80, 540).Bobs(0, 30, .7f), Bear(-800, Pose.Wave, 1, -400).Comes(.1f))), "All aboard!"),
        new("It has three arms, but it never hugs you.", "windmill",
            OnTheIce(1.3f, Mood.Night,
                Spot("windmill", -340, 100, 560, 860,
                    AsOne(Pic(SnowMill, -340, 100, 880), Pic("igloo", 190, -130, 460), Friend("mouse", 600, Pose.Shrug, 1.5f, -360)),
                    Pic(SnowMill, -340, 100, 880).Wobbles(3, .1f, .4f), Pic(Lamplight, 130, -100, 1000).Floating(), Pic("igloo", 190, -130, 460).Lit("#FFE27A"), BearHugs("mouse", 600, 1.3f, -380)),
                Other("whale", "🐳", -800, -60, 280)), "It's too busy. But Polar Bear isn't!"),
        new("It isn't one sunny day. It's thirty years of weather.", "climate",
            View(new(Place.Garden, Mood.Snow), 1.5f, 0, 60,
                Other("sun", "☀️", -740, 250, 330),
                Spot("climate", 420, 60, 720, 720,
                    AsOne(Pic(Climate, 420, 60, 760).Floating(), Friend("fox", -360, Pose.SitOnTheGround, 1.7f, -400, "🥤").PutsOn("🕶️")),
                    Pic(Climate, 420, 60, 760).Floating().Wobbles(5, .1f), Friend("fox", -360, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Scared).PutsOn("🧣").Trembles())), "Now you know it better than Fox."));

    /// <summary>
    /// Everything here comes from the one array of tuples: entry i gives typing board i, gap i,
    /// question i and picture line i. A new sentence therefore needs just one more tuple, but it
    /// must have a word in square brackets, because the code below takes the first gap and the
    /// first missing word of each sentence.
    /// </summary>
    public Node V6()
    {
        // This node and the three after it are kept in variables because each is used twice: it
        // stands in a Seen picture, and the Then of the same row names it in Instead. Both must
        // get the very same object. A second node built alike would not be the one on the picture.
        var onIce = AsOne(Floe(0, -330, 460), Bear(0, Pose.Shoulders, 1.15f, -320).Feels(Feeling.Worried));
        var portrait = Pic(PolarBear, 330, 60, 400).Floating();
        // Seedlings and grown trees come from the same helper, so they share their x positions.
        // Only height and size differ, from -300 and 200 to -110 and 500, and each tree stands
        // where its seedling was.
        var seedlings = AsOne(InAGarden("🌱", -300, 200));
        // The dark lamp in the matching Then has the same numbers, 480, -60 and 700. Change them
        // together, or the lamp jumps when its light goes out.
        var lamp = Pic("lamp", 480, -60, 700);
        (string Sentence, string Line, string Reply, (string, string)[] Wrong, Node Seen, Node[] Then)[] letter =
        [
            ("Dear polar [bear],", "Mei writes to somebody big and white. How does her letter begin?", "Dear polar bear! He'll be so happy.", [],
                Class(1.3f, Friend("mei", -480, Pose.Write, 1.35f, -430), Box(330, 60, 480, 480, 20, "#FFFDF2", "#E8F4FC"), portrait),
                [AsOne(new Instead { of = portrait }), Bear(430, Pose.Wave, 1.3f, -420).Comes(.1f)]),
            ("We should plant more [trees].", "They begin small, get tall, and birds live in them.", "Trees! Panda has planted four.", [("tree", "Only one? We want a whole forest!")],
                View(new(Place.Garden, Mood.Evening), 1.35f, 0, 60, Friend("panda", -680, Pose.Plant, 1.35f, -400), seedlings),
                [AsOne(new Instead { of = seedlings }), .. InAGarden("🌳", -110, 500)]),
            ("If the [ice] melts, you will lose your home.", "He stands on it. It's cold and hard.", "Ice! Please stay, dear ice.", [("snow", "Snow melts, too. But he stands on something hard.")],
                Arctic(1.2f, Mood.Day, Pic("☀️", 600, 200, 320), onIce),
                [AsOne(new Instead { of = onIce }), Floe(0, -330, 1500), Bear(-260, Pose.Cheer, 1.15f, -320), Pic("igloo", 330, -90, 560).Comes(.1f)]),
            ("We go to school by [bus].", "It's long and has lots of seats.", "By bus! Ding, ding!", [("train", "That's fine, too. But ours stops at every corner!")],
                Street(1.35f, Mood.Evening, Friend("jun", -700, Pose.Think, 1.35f, -420), Pic("🚏", -290, -70, 620)),
                [AsOne(FullBus(0, -80, 960)).At(1500, 0).Moves(440, 0, .1f, .9f)]),
            ("At night we turn off the [light].", "Mouse is asleep. What has she forgotten?", "The light! Good night, lamp.", [("lights", "Only one was on.")],
                View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60, Friend("mouse", -380, Pose.SleepInBed, 1.7f, -400), lamp),
                [AsOne(new Instead { of = lamp }), Pic(LampWithoutLight, 480, -60, 700), Box(0, 0, 2100, 1500, 0, "#10142E90"), Glowing("🌙", -790, 280, 150), Pic("💤", 60, 200, 260).Comes(.2f)]),
            ("Come and visit us in [winter]!", "It's the coldest season.", "In winter! And bring your coat.", [],
                View(new(Place.SchoolYard, Mood.Snow), 1.35f, 0, 40, Friend("mei", -560, Pose.Beckon, 1.35f, -420)),
                [Pic("⛄", 0, -130, 600).Comes(.1f), Bear(560, Pose.Wave, 1.35f, -420).Comes(.3f)]),
        ];
        // The boards, their fields and the send button come out of one call. The fields are
        // grouped by board, in the order of the sentences.
        var boards = TypingBoards([.. letter.Select(l => l.Sentence)], out var fields, out var send);
        // Only f[0] of each board is kept, so a second bracketed word in a sentence would get a
        // field that the part doesn't know. The first board goes in plain and the others are
        // wrapped in Later. The picture lines below follow the same pattern, so that board and
        // picture stay in step.
        var part = new C11_L22_V6 { gaps = [.. fields.Select(f => f[0])], inputpane = Later(AsOne(new Node("boards") { With = { new LineByLine(), boards.Select((board, i) => i == 0 ? board : Later(board)) } }.Fill(), send)) };
        // The part starts with the gap of the first board, the one board that isn't wrapped in
        // Later.
        part._inputData = part.gaps[0];
        // The answer is cut out of the sentence itself: "Dear polar [bear]," gives "bear", so it
        // can't drift apart from the text on the board. First() throws if a sentence has no
        // missing word. The node handed to each question is empty, because the pictures are in the
        // "lines" node of the scene.
        part.Asks([.. letter.Select(l => new Typed(l.Line, SentenceScenes.Missing(l.Sentence).First(), new Node("letter"), l.Reply, l.Wrong))]);
        // The send button and the Submitted event of every gap lead to the same CheckResult, so an
        // answer is checked alike whichever way it is sent.
        send.Calls(part.CheckResult);
        foreach (var gap in part.gaps)
        {
            // All gaps are hooked up now, also those on later boards, so nothing has to be wired
            // when the next sentence comes.
            gap.Changed.Add(part.OnChangeInputValue);
            gap.Submitted.Add(part.CheckResult, send);
        }
        // Each line holds its Seen picture and, beside it, a "then" node that waits in Later. The
        // input pane added after the lines is the same object the part holds, so what the part
        // does to its pane happens on this scene.
        return On(Place.Classroom, Scene(part, new Node("letter") { With =
        {
            new Node("lines") { With = { new LineByLine(), letter.Select(l => new Node("line") { With = { l.Seen, Later("then", AsOne(l.Then)) } }.Fill()).Select((line, i) => i == 0 ? line : Later(line)) } }.Fill(),
            part.inputpane,
        } }.Fill()));

        // The row is moved 330 to the right, which leaves the left side to Panda at -680. Each
        // call builds new nodes, so seedlings and trees never share one.
        static IEnumerable<Node> InAGarden(Sprite plant, float y, float size) => SideBySide(4, 310).Select(x => Pic(plant, x + 330, y, size));
    }

    // He needs something on every page, and in the end he comes to school.
    public Node V7()
    {
        // Each page gives the needed word, two other words, a question, a reply and a place, then
        // one node for the scene with the lack and any number of nodes for the scene after it.
        // That is why the first scene is packed into AsOne: a loose piece would count as part of
        // the second. On the temperature page the thermometer shows 26 inside the group and 8
        // after it, which also fits the reply about being under ten degrees. The two other words
        // are always words that another page here asks for.
        return AskOnPages(Place.Hills, "grandpa",
            Lacks("polar bear", "windmill, waste", "Whose house has got so small that his head sticks out?", "A polar bear! He's still too tall for it.",
                Arctic(1.3f, Mood.Day), AsOne(Floe(-160, -340, 620), Bear(-160, Pose.Shrug, 1.35f, -330).InAHole(60), Pic("igloo", -160, -180, 480)),
                Floe(-160, -340, 1150), Bear(-420, Pose.Wave, 1.5f, -340), Pic("igloo", 130, -130, 520)),
            Lacks("climate", "temperature, solar panel", "Snow in January, snow in July, snow every year: what's that?", "Polar bears and seals like a cold climate.",
                OnTheIce(1.5f, Mood.Day), AsOne(Bear(-180, Pose.Hold, 1.6f, -390, "📅"), Pic("❄️", -620, 160, 230).Floating(), Pic("❄️", 260, 260, 170).Floating()),
                Bear(-480, Pose.Dance, 1.4f, -400), Friend("🦭", -40, Pose.Cheer, 1.3f, -400), Friend("🦭", 340, Pose.Cheer, 1, -400).Comes(.2f)),
            Lacks("windmill", "waste, public transport", "It's dark in his house, and the wind is blowing. What does he need?", "The windmill makes light out of wind!",
                OnTheIce(1.2f, Mood.Night), AsOne(Bear(-560, Pose.Shoulders, 1.3f, -400).Feels(Feeling.Scared), Pic("igloo", 60, -130, 620).Lit("#7A86B8"), Pic("💨", 60, 330, 260).Floating()),
                Pic(SnowMill, 200, 100, 760), Pic(Lamplight, -120, -140, 1100).Floating(), Pic("igloo", -140, -180, 480).Lit("#FFE27A"), Bear(-600, Pose.Read, 1.3f, -400)),
            Lacks("solar panel", "polar bear, climate", "His bath is full of ice. What makes it warm when the sun shines?", "The solar panel drinks sunshine. Ahh!",
                OnTheIce(1.4f, Mood.Evening, Pic("☀️", 200, 360, 260)), AsOne(Bath(-420, -200, 900, Bear(-420, Pose.Shoulders, 1.35f, -290).InAHole()), Pic("🧊", -700, -60, 200).Floating(), Pic("🧊", -140, -60, 190).Floating()),
                Pic(SolarPanel, 250, -140, 440), Bath(-420, -200, 900, Bear(-420, Pose.Cheer, 1.35f, -290).InAHole()), Pic("🫧", -720, 200, 230).Floating().Comes(.2f), Pic("rubber-duck", -110, -50, 180).Floating()),
            Lacks("temperature", "windmill, waste", "His ice is melting! What must go down?", "The temperature is under ten degrees again.",
                Arctic(1.2f, Mood.Day), AsOne(Floe(-420, -340, 330), Bear(-420, Pose.Toes, 1.3f, -330).Feels(Feeling.Scared), Thermometer(26, 180, 40, 760)),
                Floe(-360, -340, 1050), Bear(-420, Pose.Cheer, 1.3f, -330), Thermometer(8, 180, 40, 760)),
            Lacks("waste", "public transport, solar panel", "Half a sandwich in the bin! What does he call that?", "What a waste! It's delicious.",
                View(new(Place.Kitchen), 1.4f, 0, 40), AsOne(Bear(-500, Pose.Point, 1.4f, -420).FacingRight(), Pic(Waste, 130, -60, 680)),
                Bear(-400, Pose.Eat, 1.5f, -440, HalfSandwich), Pic(Bin, 180, -160, 480)),
            Lacks("public transport", "climate, polar bear", "One ride for forty people and a bear! What takes him to school?", "Public transport stops for everybody.",
                Street(1.3f, Mood.Snow), AsOne(Bear(-440, Pose.Hold, 1.4f, -400, "🧳"), Pic("🚏", 80, -60, 620)),
                FullBus(-230, -30, 1000, PolarBear), Pic("🧳", -180, 318, 230).Floating()));
    }

    /// <summary>
    /// Lets Sails build a ready scene and then rebuilds it step by step. The words, the things
    /// beside the boards, the skies, the cargo and the pictures for OnceWhole are separate lists of
    /// four in the same order: earth, trees, waste, solar. A word that is added or moved must be
    /// added or moved in all of them.
    /// </summary>
    public Node V8()
    {
        // Each line asks for the next word.
        (string Gaps, string Word, Sprite Picture, string Line)[] words =
        [
            ("____h", "earth", "🌍", "The Earth is our ship. It's hot on board! What gives us shade?"),
            ("t____", "trees", "🌳", "Trees! Now it's cool. What do we call good food in the bin?"),
            ("____e", "waste", Waste, "No waste on this ship! What do we call power from the sun?"),
            ("____r", "solar", SolarPanel, "A solar ship! It sails on sunshine, and here's your letter."),
        ];
        // Each text is written twice, once to read and once to hear. Change both, or the child
        // hears something other than what is shown.
        var part = new C11_L22_V8
        {
            RightText = "Good!",
            rightAudio = Spoken("Good!", "pip"),
            WroingText = "Try another one!",
            wrongAudio = Spoken("Try another one!", "pip"),
        };
        // The steps below find their nodes by the names in this scene: a board is named after its
        // word and has a "picture", and the greeting is "hello". If those names change, the
        // lookups no longer find them.
        var scene = part.Sails("✉️", (PolarBear, "A ship brings our letter. But the words are broken!"), words).Speaks(PolarBear, with: "bear");
        // ToArray finishes the search before the first node is destroyed, so the tree isn't
        // changed while it is being walked.
        foreach (var next in scene.AllBelow<NextGap>().ToArray()) next.Node.Destroy();
        // The ships, the pieces of the boards and the cargo are all placed from this x, and ships
        // and cargo share y as well. Move the ship here and its words and freight go with it.
        const float x = -110, y = 200, size = 1010;
        Node[] beside =
        [
            Beside(Bear(-770, Pose.Wave, 1.1f), Pic("🌍", 700, 50, 460)),
            Beside(Bear(-770, Pose.Hold, 1.1f, holds: "🪭").Feels(Feeling.Tired), Pic("🌳", 590, 10, 360), Pic("🌳", 790, 10, 360), Pic("🌳", 690, -30, 400)),
            Beside(Bear(-770, Pose.Shrug, 1.1f), Pic(Waste, 700, 60, 520)),
            Beside(Bear(-770, Pose.Cheer, 1.1f), Pic(SolarPanel, 700, 10, 480)),
        ];
        // The index ties each word to its entry in the list above, so both must keep the same
        // order.
        foreach (var (i, word) in words.Index())
        {
            // Two letters that look alike are alike.
            Item.ItemType TypeOf(char letter) => (Item.ItemType)(1 + word.Word.IndexOf(letter, StringComparison.Ordinal));
            // Pairs the pattern with the word and keeps the letters that stand under a gap:
            // "____h" with "earth" gives e, a, r, t, and "t____" with "trees" gives r, e, e, s.
            // Zip stops at the shorter of the two, so a pattern that is too short would drop
            // letters without a word.
            var letters = word.Gaps.Zip(word.Word).Where(c => c.First == '_').Select(c => c.Second).ToArray();
            // The board is found through its first slot, whose parent carries the word as its
            // name. So the slots must be direct children of the board, and no two words may be the
            // same. First() throws if no board matches.
            var board = scene.AllBelow<Slot>().First(s => s.Node.Parent!.Name == word.Word).Node.Parent!;
            // The picture goes before the pieces are laid out, since the loop below gives a place
            // in the rows to every child of the board.
            board["picture"].Destroy();
            // The ship pulls its words through the water, and their letters swim behind them.
            board.Position = default;
            // Squeezes the pieces to 95 percent of their width around the ship and sorts them into
            // two rows. A piece at 200, 80 goes to 80, -125, and one at 200, -80 goes to 80, -290.
            // A height of exactly zero counts as the lower row.
            foreach (var piece in board.Children) piece.Position = new(x + piece.Position.X * .95f, piece.Position.Y > 0 ? -125 : -290);
            // Added only after the loop, which would otherwise push the bear and his ice into a
            // letter row too. Index 0 puts them ahead of the pieces.
            board.Add(beside[i], 0);
            // Slots and missing letters are matched by order, so the slots must come in reading
            // order. The slots are collected first because the loop hangs new nodes below them.
            foreach (var (slot, letter) in board.AllBelow<Slot>().ToArray().Zip(letters))
            {
                // The type is one more than the first place of the letter in the word. In "trees"
                // t is 1, r is 2, both e are 3 and s is 5, so either e fits either gap. Slot and
                // card use the same function, which is what makes them match.
                slot.acceptedItemType = TypeOf(letter);
                slot.Node.Add(Later("letter", Text($"{letter}", 100, 0, 0, 160, 160, weight: 800)));
            }
            // Collected first, because each turn takes one of these items off its node.
            foreach (var item in board.AllBelow<Item>().ToArray())
            {
                // The node is kept before the item is taken off, so nothing below has to ask a
                // removed item where it was.
                var card = item.Node;
                card.Remove(item);
                // The letter is read from the first character of the card's name, so a card must
                // have a name, in the same case as the word. A letter that isn't in the word gives
                // -1 + 1 = 0, and no slot here takes 0, since the slots' letters come from the
                // word and start at 1.
                card.Add(new C11_L22_V8_Item { itemType = TypeOf(card.Name[0]) });
            }
        }
        // The index in StatePane is the number of hits. The ship for zero hits is set 1700 further
        // left, at -1810, while the others lie at -110.
        foreach (var (hits, ship) in part.StatePane.Index())
        {
            (ship.Position, ship.Size) = (new(hits == 0 ? x - 1700 : x, y), new(size, size));
            // Puts the ships at the front of the scene's children in order of hits. The skies then
            // go in at 0 and move each ship up by one, so the cargo's index, StatePane.Length + 1,
            // is the first place after sky and ships. With five ships they end up at 1 to 5 and
            // the cargo at 6. Another node put in front would need a new cargo index.
            scene.Add(ship, hits);
        }
        // Runs before the skies are added and before OnceWhole gets its pictures, so the decks
        // built further down keep the sea as their place.
        foreach (var sky in scene.AllBelow<Backdrop>()) sky.Place = Place.Snow;
        // Another hour for each word.
        scene.Add(new Node("skies") { With =
        {
            new LineByLine { first = 1, each = 5 },
            Arctic(1.2f, Mood.Night),
            Later(Arctic(1.2f, Mood.Day, Pic("☀️", 480, 390, 240))),
            Later(Arctic(1.2f, Mood.Evening)),
            Later(Arctic(1.2f, Mood.Day, Pic("☀️", 540, 400, 240))),
        } }.Fill(), 0);
        // What is spelled comes on board.
        scene.Add(Group("cargo", x, y, 0, 0, new ComesAboard(),
            Later(Pic("🌍", -103, 185, 230).Floating()),
            Later(Pic("🌳", 325, 146, 320).Floating()),
            Later(Pic("♻️", 103, 180, 150).Floating()),
            Later(Pic(SolarPanel, -213, 11, 230).Floating())), part.StatePane.Length + 1);
        // Takes out the first child of the greeting to make room for the bear and the fallen
        // letters. It goes by position, so it depends on what Sails puts there first.
        scene["hello"].Children[0].Destroy();
        // The letters drift from left to right, 235 apart, and every second one lies 70 lower: e
        // at -700, -210, a at -465, -280, and h at 240, -210, still clear of the bear at 640.
        // There is one angle for each of the five letters, so a longer word would run past the end
        // of that array.
        scene["hello"].Add(AsOne(
        [
            Floe(640, -350, 560), Bear(640, Pose.Shout, 1.4f, -340),
            // They fell out of it.
            .. "earth".Select((letter, i) => AsOne(Box(0, 0, 150, 150, 30, "#FFE9A8", "#F4CE7E"), Text($"{letter}", 100, 0, 0, 150, 150, weight: 800))
                .At(-700 + i * 235, -210 - i % 2 * 70).Turned(new[] { -24, 18, -12, 32, -20 }[i]).Bobs(0, 24, .1f + i * .15f)),
        ]));
        // One picture for each word, in the order of the words. The first is the Earth itself as a
        // ship, and the other three are seen from on board.
        return scene.OnceWhole(
            // The Earth has a mast, a sail and a captain.
            Arctic(1.2f, Mood.Day,
                Pic("☀️", 640, 290, 360),
                AsOne(
                    Box(-170, 230, 26, 580, 10, "#B97B4B", "#8A5A3C"),
                    Cut("M -150 -500 Q 90 -330 60 -130 L -150 -110 Z", 10, "#FF8A7A", "#E2504A"),
                    Cut("M -192 -470 Q -430 -330 -440 -130 L -192 -110 Z", 10, "#FFD97A", "#F5A93B"),
                    Pic("🌍", 0, -480, 1100).Floating(),
                    Bear(190, Pose.Hold, .85f, -5, "🪭").Feels(Feeling.Tired).Meant()).Bobs(0, 24, .2f, .9f)),
            Deck(Mood.Day, Pic("🌳", -560, 70, 800), Pic("🌳", 520, 90, 860), Pic("🌳", 60, 60, 700), Bear(-160, Pose.SitOnTheGround, 1.5f, -380, "🥤").Feels(Feeling.Content), Pic(Waste, 560, -110, 560)),
            Deck(Mood.Evening, Pic("☀️", 480, 300, 400), Pic(Bin, 330, -140, 520), Bear(-240, Pose.Eat, 1.6f, -400, HalfSandwich), Friend("🦭", 720, Pose.Cheer, .9f, -380)),
            Deck(Mood.Day, Pic("☀️", 560, 340, 340), Pic(SolarPanel, -520, 70, 640), Pic(SolarPanel, 520, -60, 480), Bear(0, Pose.Hold, 1.6f, -400, "✉️").Feels(Feeling.Happy), Pic("❤️", 250, 330, 170).Floating().Comes(.5f)));

        // Who waits on the ice for the word, and what it means.
        static Node Beside(Node bear, params IEnumerable<Node> meant) => AsOne([Floe(-770, -345, 360), bear.At(-770, -340), Floe(710, -180, 480), .. meant.Select(thing => thing.Floating())]);

        // On board, with the sea behind the rail.
        static Node Deck(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Sea, hour), 1.4f, 0, 60,
            [Plank(0, -170, 1960, 40), .. SideBySide(9, 240).Select(x => Plank(x, -270, 30, 200)), .. Enumerable.Range(0, 4).Select(i => Plank(0, -365 - i * 62, 1960, 60)), .. with]);
    }

    /// <summary>
    /// Goes through the words once more with new riddles. Solar panel and polar bear are asked
    /// twice, each time in another scene.
    /// </summary>
    public Node V9()
    {
        // The closing Speaks call writes the same "bear" out again, so another visitor has to be
        // named in both places.
        const string visits = "bear";
        // The last offset grows with the zoom: 1 gives 0 and 1.2 gives 12.
        Node School(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.SchoolYard, Mood.Snow), zoom, 0, 60 * zoom - 60, with);
        // The name of each Spot repeats the answer of its page, and the two must stay equal, while
        // Other holds the things that are not the answer. After its four numbers a Spot takes one
        // node for the picture before the answer and then the pieces for afterwards. So a thing
        // that stays, like the solar panel at 430, -90, is listed on both sides with the same
        // numbers, and a first picture of several pieces is packed into AsOne.
        var quiz = AskOnPages(Place.Snow, visits,
            new("He sent us a letter with frost on it.", "polar bear",
                School(1.2f,
                    Other("snowman", "⛄", -620, -80, 560),
                    Spot("polar bear", 20, 0, 520, 760, Bear(20, Pose.Wave, 1.45f, -400), BearHugs("jun", 20, 1.35f, -400)),
                    Other("seal", "🦭", 620, -120, 460))),
            new("I can sit next to forty people, and they all get to school.", "public transport",
                Street(1.4f, Mood.Snow | Mood.Evening,
                    Other("sledge", "🛷", -760, -280, 340),
                    Spot("public transport", 20, -50, 880, 620, FullBus(20, -50, 940), FullBus(20, -50, 940, PolarBear).Bobs(0, 30, .1f), Pic("🧳", 80, 260, 200).Floating().Comes(.2f)),
                    Other("bicycle", "🚲", 780, -260, 330))),
            new("It makes light out of wind.", "windmill",
                Hills(1.3f, Mood.Night, Cord("#3A3F66", 12, new(360, -250), new(150, -370), new(-90, -360)), Near("street lamp", -90, -10, 800),
                    Spot("windmill", 400, 110, 560, 860,
                        AsOne(Pic("windmill", 400, 100, 900), Bear(-520, Pose.Shoulders, 1.4f, -440).Feels(Feeling.Scared)),
                        Pic("windmill", 400, 100, 900).Wobbles(3, .1f, .4f), Glow(-90, 260, 1100), Near("street lamp lights", -90, -10, 800), Bear(-520, Pose.Dance, 1.4f, -440), Pic("🎶", -250, 330, 180).Floating().Comes(.2f)),
                    Other("hedgehog", "🦔", 790, -330, 220))),
            new("We should plant more of them. Birds think so, too.", "tree",
                View(new(Place.Park, Mood.Evening), 1.5f, 0, 20,
                    Spot("tree", -260, 70, 700, 800, Pic("🌳", -260, 70, 880), Pic("🌳", -260, 70, 880).Wobbles(3, .1f), Pic("🐦", -420, 330, 190).Comes(.2f), Pic("🐦", -120, 340, 190).Comes(.4f), Bear(330, Pose.Plant, 1.4f, -400).Comes(.2f)),
                    Other("umbrella", "☂️", 760, -210, 420))),
            new("Grandpa's bath is hot, and the sun paid for it.", "solar panel",
                OnTheRoof(
                    Spot("solar panel", 430, -60, 560, 500,
                        AsOne(Pic(SolarPanel, 430, -90, 580), Grandpa(-330, Pose.Wave)),
                        Pic(SolarPanel, 430, -90, 580), Bath(-330, -190, 1080, Bear(-520, Pose.Cheer, 1.2f, -340).InAHole(), Friend("grandpa", -130, Pose.Laugh, 1.2f, -340).InAHole())),
                    Other("cat", "cat sleeps", 810, -220, 280))),
            new("Bread that nobody eats: what's that?", "waste",
                View(new(Place.Kitchen), 1.4f, 0, 20,
                    Other("apple", "🍎", 640, -190, 360),
                    Spot("waste", -330, -20, 520, 700, AsOne(Pic("🍞", -330, 160, 330).Floating(), Pic(Bin, -330, -130, 560)), Pic(Bin, -330, -130, 560), Bear(190, Pose.Eat, 1.4f, -460, "🍞").Comes(.1f)))),
            new("The red line goes up, and the Earth feels hot.", "temperature",
                InBed(AsOne(),
                    Spot("temperature", 740, 0, 384, 640, AsOne(Degrees(16, 740, 0, 640), Bear(-720, Pose.Hold, 1.4f, -480, "🧊")), Degrees(16, 740, 0, 640), Bear(-720, Pose.Cheer, 1.4f, -480), Pic("🧊", -150, 405, 210).Floating().Comes(.1f)),
                    Other("teddy", "🧸", 280, 10, 230))),
            new("It lies in the sun all day, but it isn't lazy.", "solar panel",
                View(new(Place.Beach), 1.3f, 0, 40,
                    Spot("solar panel", -480, -100, 560, 520,
                        AsOne(Pic(SolarPanel, -480, -110, 560), Pic("scenery/open fridge", 160, -30, 780), Bear(160, Pose.Shoulders, 1.15f, -350).Feels(Feeling.Tired)),
                        Pic(SolarPanel, -480, -110, 560).Wobbles(4, .1f), Pic("scenery/open fridge", 160, -30, 780), Bear(160, Pose.Cheer, 1.15f, -350), Pic("❄️", -60, 300, 190).Floating().Comes(.2f), Pic("❄️", 400, 240, 160).Floating().Comes(.4f)),
                    Other("cat", "cat sleeps", 660, -250, 440))),
            new("Thirty winters, and less and less snow! What has changed?", "climate",
                Class(1.5f,
                    Other("calendar", "📅", -430, -30, 420),
                    Spot("climate", 330, 50, 700, 700, Pic(Climate, 330, 50, 740), Pic(Climate, 330, 50, 740).Wobbles(5, .1f), Bear(-420, Pose.PointUp, 1.2f, -430).Comes(.2f)))),
            new("If the ice melts, who will lose his home?", "polar bear",
                Arctic(1.2f, Mood.Day,
                    Floe(-60, -330, 460),
                    Spot("polar bear", -60, 0, 500, 700, Bear(-60, Pose.Shoulders, 1.4f, -320).Feels(Feeling.Worried), Floe(-200, -340, 1250).Comes(.1f), Bear(-60, Pose.Cheer, 1.3f, -320), Pic("igloo", -540, -130, 460).Comes(.4f)),
                    Other("whale", "🐳", 620, -230, 480))));
        // The counter needs the part of this very quiz, so it is fetched from the quiz's own node.
        // The exclamation mark only quiets the compiler: if AskOnPages gave a node without a
        // CardQuizPart, a null would be passed on. The Arctic view is the closing picture, and
        // Ends and Speaks are then applied to the node with the counter, not to the bare quiz.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Arctic(1.2f, Mood.Night,
            Floe(0, -370, 1960),
            Pic(CoolEarth, 220, -70, 580).Wobbles(6, .3f).Wobbles(6, 1.5f),
            Friend("jun", -680, Pose.Wave, 1.15f, -390),
            Friend("fox", 800, Pose.Eat, 1.25f, -390, holds: HalfSandwich),
            Bear(-260, Pose.Cheer, 1.5f, -400))).Ends(PolarBear, "Now the Earth is really cool!").Speaks(PolarBear, with: "bear");
    }
}
