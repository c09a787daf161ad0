/*
 * Builds three activities on food words, each as a new tree of nodes, with nothing kept between
 * calls. In V7 one function for each sentence gets done and returns the pieces for asking or for
 * the answer, with null where a piece is absent. V8 takes the ship that Sails makes, moves its
 * words, adds crew and leaks, and gives OnceWhole a page for each word. V9 passes ten questions to
 * a quiz, hangs ten apples on its tree and closes with a page on which four friends get one each.
 * InTheSky draws the answer page of the energy riddle.
 */
namespace Kestova.Camps;

// Everybody is hungry for something, and gets it.
public sealed partial class C11_L05
{
    // So high that only birds are there.
    static Node InTheSky(Place place, Mood hour, params IEnumerable<IPiece?> with) => Page(place, hour, [Landscape(new(place, hour), 1.5f, 0, -270), .. with]);

    // Zarir goes on swapping, and always thinks that he has won.
    public Node V7() => MissingWords.Ask(new NamedHere(), Place.SchoolYard,
        new("Rice, carrots and an egg! They're all in Zarir's …", "lunch box", "pocket, cup", "His lunch box for Fox's crisps? Zarir is sure that he's won.", new(Place.SchoolYard), done =>
        [
            Friend("zarir", -560, done ? Pose.Eat : Pose.Point, 1.6f, -420, done ? Chips : null).Feels(Feeling.Proud), Pic(LunchBox, -80, -170, 480), Friend("fox", 340, done ? Pose.Eat : Pose.Beg, 1.5f, -420, done ? "🍚" : null),
        ]),
        new("Thin, salty and loud: crunch! Zarir is eating …", "crisps", "noodles, yoghurt", "Crisps are never alone for long. Here come the birds!", new(Place.Park, Mood.Evening), done =>
        [
            Friend("zarir", -480, done ? Pose.Cheer : Pose.Mouth, done ? 1.35f : 1.7f, -440).Feels(done ? Feeling.Surprised : Feeling.Chews), done ? Pic(Chips, 180, -150, 560) : null,
            done ? AsOne(new[] { (20f, 90f), (180, 130), (350, 80), (-480, 260) }.Select((at, i) => Friend("🐦", at.Item1, Pose.Cheer, .85f, at.Item2 - 60).Bobs(0, 30, .1f + i * .1f))) : null,
        ]),
        new("Oranges and peppers! The stall is full of …", "vitamins", "salt, junk food", "Six oranges for one old sock! Who's won now?", new(Place.Market, Mood.Rain), done =>
        [
            done ? AsOne(Friend("panda", -640, Pose.Point, 1.45f, -420).FacingRight().Feels(Feeling.Surprised), Pic(OldSock, -290, 150, 330),
                Pic("🪰", -200, 330, 120), Friend("zarir", 20, Pose.Laugh, 1.3f, -420).Dressed(otherShoe: "#8E8CA3"),
                AsOne(Heap(3, 3, 132, 116, -330).Select(at => Pic("🍊", 390 + at.X, at.Y, 160))))
                : AsOne(Friend("panda", -560, Pose.Point, 1.6f, -420).FacingRight(), Kit.Table(200, Ground, 700, 190),
                    AsOne(Heap(3, 2, 112, 100, -40).Select(at => Pic("🍊", 30 + at.X, at.Y, 140))), AsOne(Heap(3, 2, 112, 100, -40).Select(at => Pic("🫑", 375 + at.X, at.Y, 140)))),
        ]),
        new("Rabbit can't stop jumping! She's got so much …", "energy", "time, money", "With that energy she can jump over Zarir!", new(Place.Playground), done =>
        [
            done ? AsOne(AsOne(new[] { (-620f, -180f, 200f), (-520, 110, 180), (90, 290, 130) }.Select(puff => Pic("💨", puff.Item1, puff.Item2, puff.Item3))),
                Friend("zarir", -160, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Surprised), Oval(400, Ground, 260, 40, Color.Ink.Fade(.25f)), Friend("rabbit", 400, Pose.Run, 1, -30).FacingRight().Floating().Meant())
                : AsOne(Friend("rabbit", -260, Pose.Jump, 1.1f, -330).Feels(Feeling.Laughs).Bobs(0, 60, .1f).Bobs(0, 60, .9f), Pic("⚡", -680, 60, 330), Pic("⚡", 180, 80, 330), Pic("banana-skin", 330, -270, 280)),
        ]),
        new("A hamburger, chips and lemonade! It's fast, and it's …", "junk food", "fruit, vegetables", "His bike for junk food? Now Zarir has to walk.", new(Place.Party, Mood.Evening), done =>
        [
            done ? AsOne(Friend("bear", -660, Pose.RideABike, 1.2f).Moves(-540, Ground, .2f, 2), Friend("zarir", 330, Pose.Hold, 1.5f, -420, JunkFood).Feels(Feeling.Worried))
                : AsOne(Friend("bear", -560, Pose.Clap, 1.6f, -420), Pic(JunkFood, 130, -80, 700)),
        ]),
        new("It's small, white and sweet, and the horse wants it. It's a …", "sugar cube", "tooth, snowball", "One sugar cube for one ride. That's fair!", new(Place.Farm, Mood.Evening), done =>
        [
            done ? AsOne(Friend("🐎", -60, Pose.Stand, 1.2f), Friend("zarir", -125, Pose.Sit, .95f, -129).Floating().Feels(Feeling.Proud), Pic(SugarCube, 212, -45, 90)).At(470, 0)
                : AsOne(Friend("🐎", -420, Pose.Stand, 1.2f, -420), Pic(SugarCube, 190, -290, 190)),
        ]),
        new("\"There's no lemonade,\" says Elephant. \"Have some water …\"", "instead", "yesterday, never", "Thank you! That's enough water, Elephant.", new(Place.Zoo), done =>
        [
            done ? AsOne(Pic("elephant sprays", 130, 10, 720), Friend("zarir", -480, Pose.Ears, 1.1f).Feels(Feeling.Surprised), Pic("💦", -205, 310, 230),
                Oval(-480, Ground, 460, 70, "#8FD6FF", "#4FB2F2"))
                : AsOne(Pic("🐘", 130, 0, 700), Friend("zarir", -560, Pose.Hold, 1.3f, holds: "🥤").Feels(Feeling.Sad)),
        ]));

    // Everything that is whole stands on deck, where the captain waits for her vitamins.
    public Node V8()
    {
        // How far the words are moved to the right. Inside a word x is measured from here, which
        // is why places on deck are written as OnDeck(i) - middle.
        const float middle = 190;
        // Needs a name of its own, since the code below goes back to its StatePane three times: to
        // destroy the old panes, to count them, and to put the new ones on board.
        var part = new C11_L05_V8();
        // The order of the words is used by number further down: OnDeck and Aboard take 0 for
        // lunch and 2 for vitamin, and the pages of OnceWhole follow it. Two words can't change
        // places here alone. Each pattern leaves out four letters, as "_i_a_i_" lacks v, t, m and
        // n, and the answer numbers in Aboard rest on that four.
        var scene = On(Place.ShipDeck, part.Sails("🍱",
            ("pip", "The lunch is on board, but its letters fell into the sea!"),
            ("l____", "lunch", LunchBox, "Lunch! Now we can sail till evening."),
            ("s____", "sugar", "sugar-bowl", "Sugar! The sea is salty enough."),
            ("_i_a_i_", "vitamin", Vitamins, "One vitamin, and the captain smiles."),
            ("e_e___", "energy", Energy, "Energy! Row, Bear, row!")));
        // Both calls of Add wait until the loop over the word's children has ended. Inside it they
        // would change the list that is being walked, and before it the light and the bar would be
        // sent to the heights of the letters.
        foreach (var (i, word) in scene["words"].Children.Index())
        {
            // With y at 0 a height means the same in the word as in the scene, and only x has to
            // be converted.
            word.Position = new(middle, 0);
            // Sorts the pieces into two rows by the sign of y: one at 120 would go to 270, one at
            // 0 or -80 to 75. Whatever should stand elsewhere must be placed after this step.
            foreach (var piece in word.Children) piece.Position = new(piece.Position.X, piece.Position.Y > 0 ? 270 : 75);
            // For vitamin, word 2, x becomes 300 - 190 = 110, and the 190 of the word brings it
            // back to 300, where the crew's vitamins lie.
            word["picture"].Position = new(OnDeck(i) - middle, -200);
            // Has the same centre as the picture and goes in as the first child, so that it shines
            // from behind.
            word.Add(Oval(OnDeck(i) - middle, -200, 370, 370, "#FFE27A99"), 0);
            // As this takes index 0 after the light did, the children are now the bar, the light
            // and then the pieces from Sails. The bar runs across the whole scene, so its x has to
            // undo the shift.
            word.Add(Box(-middle, 352, 1960, 12, 6, "#BF9766"), 0);
        }
        // Each wrong letter makes a leak.
        foreach (var ship in part.StatePane) ship.Destroy();
        // The place of a pane in the list is its number of leaks, so the new list keeps the length
        // of the old one. Pane 0 shows nothing. Pane 3 has its water at -660 + 3 * 26 = -582 and
        // splashes at -480, 270 and -330. As 5 and 9 have no common factor, nine splashes get nine
        // different places before one is used again.
        part.StatePane = [.. Enumerable.Range(0, part.StatePane.Length).Select(leaks => Later(Group("leaks", 0, 0, 0, 0,
        [
            leaks == 0 ? null : Flat("water", 0, -660 + leaks * 26, 1920, 540, "#4FB2F2AA", 0),
            .. Enumerable.Range(0, leaks).Select(i => Pic("💦", -480 + i * 5 % 9 * 150, -320, 150)),
        ])))];
        // Goes to index 0 so that the greeting's own pieces stay in front. Each letter is followed
        // by its foam, whose centre lies 48 lower and hides the bottom of the tile. i % 2 * 24 -
        // 12 is -12 for l, n and h and 12 for u and c, so neighbours lean to opposite sides.
        scene["hello"].Fill().Add(View(Place.ShipDeck, Mood.Day, 1.3f, Pic(LunchBox, -250, -230, 450), AsOne("lunch".SelectMany((letter, i) => new[]
        {
            // They swim behind the rail.
            Flat("letter", -555 + i * 117, 84, 112, 112, "#FFE9A8").With(Text($"{letter}", 78, 0, 0, 112, 112, weight: 800)).Turned(i % 2 * 24 - 12),
            Oval(-555 + i * 117, 36, 104, 26, "#FFFFFFDD"),
        }))), 0);
        // The group lies at 0, 0, so its pieces use the places of the scene. Count - 1 puts it
        // before the last child, which stays the last. The panes are listed after the mice and the
        // food, so the water lies over them. Captain Mouse is there twice, and at the last letter
        // of vitamin the hungry one gives way to the one in the hat.
        scene.Add(Group("crew", 0, 0, 0, 0,
        [
            Aboard(2, Friend("mouse", -740, Pose.Stand, 1.3f, Feet).Feels(Feeling.Hungry), leaves: true),
            Aboard(2, Friend("mouse", -740, Pose.Cheer, 1.3f, Feet, wears: "🎩").Feels(Feeling.Laughs)),
            .. new[] { LunchBox, "sugar-bowl", Vitamins }.Select((food, i) => Aboard(i, Pic(food, OnDeck(i), -200, 340))),
            .. part.StatePane,
        ]), scene.Children.Count - 1);
        // The pages belong to lunch, sugar, vitamin and energy by their order alone. The cubes
        // leave the tipped bowl from one point and end 105 apart, at heights 230, 219, 186, 131,
        // 54 and -45. The growing steps bend their row like a fall, and the delays from .1 to .6
        // make them pour one by one.
        return scene.OnceWhole(
            View(Place.ShipDeck, Mood.Day, 1.3f, Friend("bear", -420, Pose.Eat, 1.35f, Feet, "🍙"), Friend("mouse", 620, Pose.Eat, 1.3f, Feet, "🍙"), Pic(LunchBox, 130, -170, 560)),
            View(Place.Sea, Mood.Day, 1.2f, Sea(), Plank(-640, -420, 760, 70), Plank(-640, -500, 760, 80), Friend("mouse", -560, Pose.Cheer, 1.4f, Feet),
                Pic("sugar-bowl", -130, 270, 440).Turned(-60), Friend("🐳", 560, Pose.Cheer, 1.4f, -440).Feels(Feeling.Yummy),
                AsOne(Enumerable.Range(0, 6).Select(i => Pic(SugarCube, 0, 250, 130).Moves(90 + i * 105, 230 - i * i * 11, .1f + i * .1f, .5f)))),
            View(Place.ShipDeck, Mood.Evening, 1.7f, Friend("mouse", -200, Pose.Cheer, 1.9f, Feet, wears: "🎩").Feels(Feeling.Laughs), Pic("vitamin C", 440, -130, 560).Wobbles(8, .2f)),
            View(Place.Sea, Mood.Evening, 1.3f, Sea(), Friend("bear", -420, Pose.Row, 1.7f, -380).Moves(260, -380, .1f, 2), Pic("⚡", -330, 230, 220), Pic("💨", -800, -60, 280)));

        // Without a beach.
        static Node Sea() => Flat("water", 0, -240, 1920, 680, "#4FB2F2", 0);

        // Places are 330 apart, starting at -360, so word 3 stands at 630. The food is 340 wide
        // and just touches its neighbour; a fifth word would be at 960, on the edge of the 1920
        // wide scene.
        static float OnDeck(int word) => -360 + word * 330;

        // Turns a word into the number of its fourth and last letter, counted from 0 through the
        // words: vitamin has 8 to 11, so its things wait for 11. leaves is false for what comes
        // aboard and true for what goes.
        static Node Aboard(int word, Node who, bool leaves = false) => Group("aboard", 0, 0, 0, 0, who).With(new Answered { answer = word * 4 + 3, leaves = leaves });
    }

    /// <summary>
    /// The order is fixed: first the questions, then the small tree and its apples, and then
    /// WithCounter, which gets the finished quiz and the closing page.
    /// </summary>
    public Node V9()
    {
        // The one scene that is made beforehand, because ToRead needs it twice: on the page and as
        // the node that Instead names. Owl and apple are joined, so both are covered at once. The
        // other questions get a whole new page through Then and need no such name.
        var picks = AsOne(Friend("owl", -560, Pose.Hold, 1.6f, -430, "🍰"), Pic("🍎", 130, -170, 460));
        // In each QuestionPage the word after the clue must be the name of the Spot. Or adds two
        // more things, which must be neither the answer nor the one in Other. Then gives the page
        // for the answer, which may have its own place and zoom: Pip is asked in the street and
        // arrives in the school yard. Sugar cube and lunch box are asked for twice, with different
        // clues and companions. Nine cubes live in the lemonade, so the heap on that page has rows
        // of 4, 3 and 2, and they appear .1 apart.
        var quiz = AskOnPages(Place.Meadow, "jun",
            new QuestionPage("It opens at twelve o'clock, and the rice peeps out.", "lunch box", View(Place.SchoolYard, Mood.Day, 1.4f, Friend("mei", -600, Pose.Beg, 1.6f, -430).Feels(Feeling.Hungry), Clock(12, 0, -200, 270, 270),
                Spot("lunch box", LunchBox, 130, -150, 560), Other("school bag", "🎒", 700, -160, 440))).Or(Noodles, Chips)
                .Then(View(Place.SchoolYard, Mood.Day, 2.2f, Friend("mei", -330, Pose.Eat, 2.2f, -860, "🍚").Feels(Feeling.Yummy), Pic(LunchBox, 520, -160, 720))),
            new QuestionPage("They were potatoes. Now they're thin, and they go crunch.", "crisps", View(Place.Park, Mood.Evening, 1.5f, Friend("fox", -560, Pose.Beg, 1.6f, -430),
                Spot("crisps", Chips, 130, -130, 560), Other("bread", "🍞", 690, -180, 440))).Or(Biscuits, Nuts)
                .Then(View(Place.Park, Mood.Evening, 1.8f, Friend("fox", -400, Pose.Eat, 1.65f, -480, Chips),
                    AsOne(new[] { (180f, -330f), (480, -240), (760, -330), (330, 30), (660, 90) }.Select((at, i) => Friend("🐦", at.Item1, Pose.Cheer, 1, at.Item2).Floating().Bobs(0, 40, i * .1f))))),
            new QuestionPage("Peppers are full of them, and they keep us well.", "vitamins", View(Place.Market, Mood.Day, 1.5f, Friend("rabbit", -560, Pose.Hold, 1.35f, -430, "🫑"),
                Spot("vitamins", Vitamins, 100, -80, 640), Other("salt", "🧂", 700, -180, 420))).Or(SugarCube, JunkFood)
                .Then(View(Place.Market, Mood.Day, 1.8f, Friend("rabbit", -560, Pose.Cheer, 1.35f, -430), Pic("🫑", 280, -120, 700),
                    Pic("vitamin A", 60, 150, 400).Moves(20, 260, .1f, .3f).Bobs(0, 40, .5f),
                    Pic("vitamin C", 460, 150, 400).Moves(540, 230, .1f, .3f).Bobs(0, 40, .7f))),
            new QuestionPage("Nine of them live in one cup of lemonade.", "sugar cube", View(Place.Shop, Mood.Night, 1.6f, Pic("soft light", 0, 100, 1500), Friend("fox", -560, Pose.Hold, 1.6f, -430, "🥤"),
                Spot("sugar cube", SugarCube, 130, -230, 340), Other("vitamin", "vitamin C", 690, -230, 340))).Or("🍪", Peanut)
                .Then(View(Place.Shop, Mood.Night, 1.8f, Pic("soft light", 0, 100, 1700), Friend("fox", -480, Pose.Cheer, 1.8f, -540).Feels(Feeling.Surprised),
                    AsOne(Heap(4, 3, 216, 168, -270).Select((at, i) => Pic(SugarCube, 400 + at.X, at.Y, 270).Comes(i * .1f))))),
            new QuestionPage("Sleep well and eat a banana, and you'll have lots of it.", "energy", View(Place.Bedroom, Mood.Night, 1.4f, Pic("soft light", 0, 0, 1500), Friend("panda", -600, Pose.SitOnTheGround, 1.4f, -420).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep),
                Spot("energy", "⚡", 200, -170, 440), Other("money", "💰", 690, -180, 440))).Or(SugarCube, "⏰")
                .Then(InTheSky(Place.Hills, Mood.Evening, Friend("panda", -240, Pose.Jump, 1.5f, -380).Wears(Clothes.Pyjamas).Bobs(0, 70, .2f), Friend("🦉", 560, Pose.Cheer, 1.4f, -160).Feels(Feeling.Surprised).Floating())),
            new QuestionPage("Fat, salt and a free toy! Don't eat it every day.", "junk food", View(Place.Party, Mood.Evening, 1.5f, Friend("bear", -560, Pose.Beg, 1.6f, -430),
                Spot("junk food", JunkFood, 130, -100, 620), Other("salad", "🥗", 700, -190, 440))).Or(Vitamins, OrangeJuice)
                .Then(View(Place.Party, Mood.Evening, 1.8f, Friend("bear", -200, Pose.SitOnTheGround, 2.1f, -430).Round(1).Feels(Feeling.Tired), Pic("🚗", -520, -100, 260).Moves(560, -300, .3f, 1.2f))),
            ToRead("instead", ["yesterday", "instead", "because"], "No cake today! Owl is going to eat the apple …", "An apple instead of the cake!", View(Place.Kitchen, Mood.Evening, 1.6f, picks),
                new Kestova.Lessons.Instead { of = picks }, Friend("owl", -480, Pose.Eat, 1.7f, -440, "🍎").Feels(Feeling.Yummy), Friend("mouse", 180, Pose.Eat, 1.5f, -420, "🍰").Comes(.3f)),
            new QuestionPage("\"If you give me your orange, I'll give you my …\" It's red and crunchy!", "apple", View(Place.Playground, Mood.Day, 1.5f, Friend("zarir", -560, Pose.Hold, 1.6f, -430, "🍊"),
                Spot("apple", "🍎", 130, -160, 480), Other("pear", "🍐", 690, -170, 440))).Or("🍓", "🍅")
                .Then(View(Place.Playground, Mood.Day, 1.9f, Friend("zarir", -360, Pose.Cheer, 1.9f, -640).Feels(Feeling.Surprised), Pic("🍎", 430, -90, 680), Friend("🪱", 430, Pose.Wave, .9f, -260).Comes(.4f))),
            new QuestionPage("A horse loves it. It's white and has six sides.", "sugar cube", View(Place.Farm, Mood.Evening, 1.4f, Friend("🐎", -500, Pose.Stand, 1.25f, -430),
                Spot("sugar cube", SugarCube, 280, -180, 440), Other("egg", "🥚", 740, -200, 360))).Or("🥕", "🍎")
                .Then(View(Place.Farm, Mood.Evening, 1.8f, Friend("🐎", -160, Pose.Cheer, 1.2f, -420), Pic("❤️", 560, 130, 480).Bobs(0, 40, .2f), Pic(SugarCube, 330, -260, 110).Moves(-245, 0, .1f, .5f))),
            new QuestionPage("Must Pip take it to school? Yes, or she'll be hungry.", "lunch box", View(Place.Street, Mood.Day, 1.4f, Friend("pip", -540, Pose.Ask, 1.6f, -430),
                Spot("lunch box", LunchBox, 130, -150, 540), Other("sugar cube", SugarCube, 700, -190, 400))).Or("🎒", "📖")
                .Then(View(Place.SchoolYard, Mood.Day, 1.5f, Friend("pip", -420, Pose.Carry, 1.8f, -480, LunchBox).Moves(-160, -480, .2f, 1.4f))));
        // Every right answer ripens an apple.
        quiz.Add(AsOne(Oval(326, 424, 216, 216, "#D9F1FF", "#A5DAFB"), Pic("🌳", 326, 424, 200)));
        // The heap of 4, 3, 2 and 1 gives as many apples as there are questions. With i + 1 the
        // first apple waits for answer 1 and the last for answer 10; with i alone one would belong
        // to answer 0.
        quiz.Add(Group("apples", 326, 456, 0, 0, Heap(4, 4, 40, 34, -34).Select((at, i) => Named($"apple {i}", Pic("🍎", at.X, at.Y, 46)).With(answer: i + 1))));
        // The big tree has 7 * 4 = 28 apples, and i % 2 * 60 lifts each second one out of line. In
        // Sits an apple starts at .6 of its friend's x and lands 220 further out than the friend:
        // for Jun at -230 it goes from -138 to -450, for Pip from 138 to 450. The last argument
        // adds to a wait of 1, so the apples fall .3 apart. Sign needs an x other than 0 to choose
        // a side.
        return WithCounter(quiz, Page(Place.Meadow, Mood.Evening,
            Pic("🌳", 0, 60, 1100), AsOne(InRows(7, 4, 190, 150, 0, 320).Select((at, i) => Pic("🍎", at.X, at.Y + i % 2 * 60, 120))),
            Sits("bear", -640, 0), Sits("jun", -230, .3f), Sits("pip", 230, .6f), Sits("rabbit", 640, .9f)))
            .Ends("jun", "If you all sit down, I'll share my apples!");

        // One falls into each hand.
        static Node Sits(string who, float x, float after) => AsOne(Friend(who, x, Pose.SitOnTheGround, 1.15f, Feet).Feels(Feeling.Happy),
            Pic("🍎", x * .6f, 240, 120).Moves(x + 220 * MathF.Sign(x), -180, 1 + after, .5f));
    }
}
