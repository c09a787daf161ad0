/*
 * Builds four activities on food words, one in each public method, which returns a new tree of
 * nodes. V2 tells four introductions and then asks for the same four words. V7 gives
 * MissingWords.Ask a function for each sentence, which draws the scene before or after the answer
 * by its done flag and puts null where a piece is absent. V8 lets a C11_L05_V8 part build a
 * spelling ship and then rearranges the nodes, so its steps depend on their order. V9 joins ten
 * riddles to an apple tree that counts them. V2, V8 and V9 share Feet and At, but no changing
 * state.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody is hungry for something, and gets it.
public sealed partial class C11_L05
{
    /// <summary>
    /// The y on which friends stand in V2, V8 and V9. Upwards is positive, so -400 lies low on the
    /// page. A walk along the floor must end on it too, as when Pip moves to (100, Feet). Pictures
    /// have heights of their own, such as -150 for a lunch box, and don't follow when this changes;
    /// nor do friends with their own number, like the rabbit at -330 in the middle of her jump.
    /// </summary>
    const float Feet = -400;

    /// <summary>
    /// Passes its arguments to View in the same order. The pieces can be given one by one or as one
    /// sequence, and the element type lets a null stand among them. It is not the At that is called
    /// on a node, as in Turned(-14).At(300, 20), which takes two numbers.
    /// </summary>
    static Node At(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, zoom, hour, with);

    /// <summary>
    /// The introductions name energy, junk food, vitamins and lunch box, and the questions ask for
    /// them in that order, so a child has heard each word before it is wanted. If a word changes in
    /// one half, the other half has to follow.
    /// </summary>
    public Node V2()
    {
        // Each of these friends is needed twice: as a piece of a question's page and as the "of"
        // of the Instead piece in that page's Spot. Both must be the same node, so they are made
        // before the call. A second Friend("bear", ...) written inside Instead would be another
        // object than the bear on the page.
        Node sorry = Friend("bear", -560, Pose.SitOnTheGround, 1.35f, Feet).Feels(Feeling.Sick), mum = Friend("mum", -600, Pose.Hold, 1.2f, Feet, "🍊"), goes = Friend("panda", -560, Pose.Beckon, 1.25f, Feet), jumps = Friend("rabbit", -560, Pose.Jump, 1.2f, Feet);
        // The word after a clue is also the name of the Spot on its page, such as "energy" for
        // both; Other holds a wrong picture under its own word. Change the two strings together,
        // or the page has no Spot with the name of the answer. Where a function follows the
        // picture's numbers, it says what becomes of the picture: flash => flash leaves it as it
        // is, while box.Leaves(.1f) takes it away, since Panda carries it from then on. The friend
        // after Instead stands near the place of the one that Instead names.
        return AskOnPages(new IntroTestPart(), Place.Kitchen,
            [
                (("rabbit", "I ate a banana, and now I have energy!"), At(Place.Garden, 1.3f, Mood.Day,
                    Friend("rabbit", 0, Pose.Jump, 1.3f, Feet), Pic("⚡", -400, 180, 260).Floating(), Pic("⚡", 420, 200, 260).Floating(), Pic("banana-skin", 620, -300, 260))),
                (("bear tired", "I had junk food all day. I can't get up."), At(Place.LivingRoom, 1.5f, Mood.Evening,
                    Friend("bear", -60, Pose.Lie, 1.5f, Feet), Pic(JunkFood, 660, -190, 430), Pic("🍟", -720, -260, 260))),
                (("mum", "This is full of vitamins. They help us to stay well."), At(Place.Kitchen, 1.6f, Mood.Day,
                    Friend("mum", -460, Pose.Point, 1.4f, Feet), Pic(Vitamins, 300, -80, 740).Wobbles(4, .3f))),
                (("panda", "My lunch box is too short."), At(Place.Kitchen, 1.4f, Mood.Evening,
                    Friend("panda", -520, Pose.Head, 1.4f, Feet), TableEdge(-150),
                    Pic(LunchBox, 330, -130, 600), Cane(0, 0).Turned(-14).At(300, 20), Cane(0, 0).Turned(-14).At(350, 80))),
            ],
            new("Rabbit can't sit still today! What has she got?", "energy", At(Place.Playground, 1.3f, Mood.Day, jumps,
                Spot("energy", "⚡", 130, -60, 480, flash => flash, new Kestova.Lessons.Instead { of = jumps }, Friend("rabbit", -560, Pose.Jump, 1.1f, -330).Feels(Feeling.Laughs).Bobs(0, 60, .1f, .3f).Bobs(0, 60, .9f, .3f), Pic("🍌", 420, 260, 260).Floating().Comes(.2f)),
                Other("junk food", JunkFood, 700, -190, 400)), "Yes. Bananas are little batteries."),
            new("It's fast and fat, and Bear is sorry now.", "junk food", At(Place.LivingRoom, 1.6f, Mood.Evening, sorry,
                Other("carrot", "🥕", 720, -190, 380),
                Spot("junk food", JunkFood, 180, -120, 560, tray => tray, new Kestova.Lessons.Instead { of = sorry }, Friend("bear", -560, Pose.Shoulders, 1.2f, Feet).Round(.8f).Feels(Feeling.Sick))), "Right. Poor tummy!"),
            new("We can't see them, but they're in fruit.", "vitamins", At(Place.Market, 1.4f, Mood.Day, mum,
                Spot("vitamins", Vitamins, 150, -60, 600,
                    new Kestova.Lessons.Instead { of = mum }, Friend("mum", -540, Pose.Dance, 1.1f, Feet).Feels(Feeling.Happy), Pic("🍊", 150, -150, 430),
                    // They jump off and grow.
                    Pic("vitamin A", -60, 190, 360).Moves(-90, 230, .1f, .3f).Bobs(0, 50, .5f), Pic("vitamin C", 360, 190, 380).Moves(400, 250, .1f, .3f).Bobs(0, 50, .8f)),
                Other("crisps", Chips, 740, -200, 360)), "Right! Oranges have lots."),
            new("What does Panda carry his lunch to school in?", "lunch box", At(Place.Street, 1.3f, Mood.Day, goes,
                Other("sugar bowl", "sugar-bowl", 680, -190, 380),
                Spot("lunch box", LunchBox, 130, -160, 440, box => box.Leaves(.1f), new Kestova.Lessons.Instead { of = goes }, Friend("panda", -420, Pose.Carry, 1.25f, Feet, LunchBox).FacingRight(), Cane(-180, 60).Turned(60))), "Yes. A suitcase would be a better lunch box!"));
    }

    // Zarir goes on swapping, and always thinks that he has won.
    public Node V7() => MissingWords.Ask(new NamedHere(), Place.SchoolYard,
        new("Rice, carrots and an egg! They're all in Zarir's …", "lunch box", "energy, sugar cube", "His lunch box for Fox's crisps? Zarir is sure that he's won.", new(Place.SchoolYard), done =>
        [
            Friend("zarir", -540, done ? Pose.Eat : Pose.Hold, 1.2f, holds: done ? Chips : null).Feels(Feeling.Proud), done ? null : Pic(LunchBox, -240, -150, 420),
            Friend("fox", 300, done ? Pose.Eat : Pose.Beg, 1.2f, holds: done ? "🍚" : null), done ? Pic(LunchBox, 0, -220, 300) : null,
        ]),
        new("Thin, salty and loud: crunch! Zarir is eating …", "crisps", "vitamins, lunch box", "Crisps are never alone for long. Here come the birds!", new(Place.Park), done =>
        [
            Friend("zarir", -420, done ? Pose.Head : Pose.Eat, 1.25f, holds: done ? null : Chips), Pic(Chips, 60, -190, 380),
            done ? AsOne(new[] { (-90f, 30f), (60, 70), (210, 30), (360, -220) }.Select((at, i) => Friend("🐦", at.Item1, Pose.Bow, .6f, at.Item2 - 60).Floating().Bobs(0, 30, .1f + i * .1f))) : null,
        ]),
        new("Oranges and peppers! The stall is full of …", "vitamins", "sugar cube, junk food", "Ten oranges for one old sock! Who's won now?", new(Place.Market), done =>
        [
            done ? AsOne(Friend("panda", -640, Pose.Point, 1.15f).FacingRight().Feels(Feeling.Surprised), Pic(OldSock, -350, 110, 270).Floating(),
                Pic("🪰", -230, 260, 90), Friend("zarir", -30, Pose.Cheer, 1.05f).Dressed(otherShoe: "#8E8CA3"),
                AsOne(Heap(4, 4, 112, 96, -290).Select(at => Pic("🍊", 360 + at.X, at.Y, 135).Floating())))
                : AsOne(Friend("panda", -600, Pose.Point, 1.2f).FacingRight(), Pic("🫑", 340, -175, 330), Pic(Vitamins, 10, -75, 620)),
        ]),
        new("Rabbit can't stop jumping! She's got so much …", "energy", "crisps, vitamins", "With that energy she can jump over Zarir!", new(Place.Playground), done =>
        [
            done ? AsOne(Friend("zarir", -100, Pose.SitOnTheGround, 1).Feels(Feeling.Surprised), Oval(400, Ground, 260, 40, Color.Ink.Fade(.25f)),
                Friend("rabbit", 400, Pose.Run, .85f, 0).FacingRight().Floating().Meant(),
                AsOne(new[] { (-520f, -210f, 190f), (-360, 60, 170), (-150, 240, 150), (90, 290, 130) }.Select(puff => Pic("💨", puff.Item1, puff.Item2, puff.Item3).Floating())))
                : AsOne(Friend("rabbit", -330, Pose.Jump, .98f, -330).Feels(Feeling.Laughs).Bobs(0, 60, .1f).Bobs(0, 60, .9f), Pic("⚡", -650, 130, 230).Floating(), Pic("⚡", -10, 150, 230).Floating(), Pic("banana-skin", 280, -270, 230)),
        ]),
        new("A hamburger, chips and lemonade! It's fast, and it's …", "junk food", "vitamins, energy", "His bike for junk food? Now Zarir has to walk.", new(Place.Party, Mood.Evening), done =>
        [
            done ? AsOne(Friend("bear", -420, Pose.RideABike, 1).Moves(-160, Ground, .2f, 2), Friend("zarir", 350, Pose.Hold, 1.1f, holds: JunkFood).Feels(Feeling.Worried))
                : AsOne(Friend("bear", -600, Pose.Clap, 1.2f), Pic(JunkFood, 20, -60, 640)),
        ]),
        new("It's small, white and sweet, and the horse wants it. It's a …", "sugar cube", "lunch box, junk food", "One sugar cube for one ride. That's fair!", new(Place.Farm, Mood.Evening), done =>
        [
            done ? AsOne(Friend("🐎", -60, Pose.Stand, 1.2f), Friend("zarir", -125, Pose.Sit, .8f, -119).Floating().Feels(Feeling.Proud), Pic(SugarCube, 212, -45, 90).Floating())
                : AsOne(Friend("🐎", -460, Pose.Stand, 1.05f), Pic(SugarCube, 120, -130, 360)),
        ]),
        new("\"There's no lemonade,\" says Elephant. \"Have some water …\"", "instead", "energy, crisps", "Thank you! That's enough water, Elephant.", new(Place.Zoo), done =>
        [
            done ? AsOne(Pic("elephant sprays", 130, 10, 720), Friend("zarir", -480, Pose.Ears, 1.1f).Feels(Feeling.Surprised), Pic("💦", -205, 310, 230).Floating(),
                Oval(-480, Ground, 460, 70, "#8FD6FF", "#4FB2F2"))
                : AsOne(Pic("🐘", 130, 0, 700), Friend("zarir", -580, Pose.Point, 1.15f).FacingRight().Feels(Feeling.Sad),
                    Pic("🥤", -345, 70, 280).Turned(180).Floating(), Pic("💧", -345, -100, 90).Floating().Moves(-345, -300, .6f, .8f)),
        ]));

    // Everything that is whole stands on deck, where the captain waits for her vitamins.
    public Node V8()
    {
        // The x to which each word is shifted. The children of a word are placed relative to it,
        // so whatever has to keep to the scene subtracts this number again.
        const float middle = 190;
        // Kept in a variable because its StatePane is needed after Sails has run: the old panes
        // are destroyed, and new ones take their place and go into the scene.
        var part = new C11_L05_V8();
        // The first pair is Pip's greeting. Each of the other four gives the pattern, the whole
        // word, its picture and the line for it. Every pattern has four gaps: "e_e___" lacks n, r,
        // g and y. Aboard counts on that, so a word with three or five gaps would shift the answer
        // numbers of the words after it.
        var scene = On(Place.ShipDeck, part.Sails("🍱",
            ("pip", "The lunch is on board, but its letters fell into the sea!"),
            ("l____", "lunch", LunchBox, "Lunch! Now we can sail till evening."),
            ("s____", "sugar", "sugar-bowl", "Sugar! The sea is salty enough."),
            ("_i_a_i_", "vitamin", Vitamins, "One vitamin, and the captain smiles."),
            ("e_e___", "energy", Energy, "Energy! Row, Bear, row!")));
        // The index gives each word its place on deck, from 0 for lunch to 3 for energy. The order
        // of the steps matters: first the pieces go to their two heights, then the picture gets
        // its own place, and the light and the bar come last, because the loop over the pieces
        // would move them as well.
        foreach (var (i, word) in scene["words"].Children.Index())
        {
            // The four words get the same position, which works as long as one of them is seen at
            // a time.
            word.Position = new(middle, 0);
            // Keeps x and knows just two heights: a piece above the middle of the word goes to
            // 270, any other, y = 0 included, to 75.
            foreach (var piece in word.Children) piece.Position = new(piece.Position.X, piece.Position.Y > 0 ? 270 : 75);
            // Taking middle away cancels the shift of the word. For sugar, word 1, x is -30 - 190
            // = -220, and with the word at 190 this is -30 in the scene, exactly where the crew's
            // sugar bowl is put further down.
            word["picture"].Position = new(OnDeck(i) - middle, -200);
            // A light for the picture. Index 0 puts it before the other children, so that it lies
            // behind them. It is 370 wide and the food on deck 340, which leaves a rim of 15 all
            // round.
            word.Add(Oval(OnDeck(i) - middle, -200, 370, 370, "#FFE27A99"), 0);
            // Goes in at 0 as well, and so comes before the light. At -middle it is centred on the
            // scene again, and its 1960 reach 20 beyond each side of the water, which is 1920
            // wide.
            word.Add(Box(-middle, 352, 1960, 12, 6, "#BF9766"), 0);
        }
        // Each wrong letter makes a leak.
        foreach (var ship in part.StatePane) ship.Destroy();
        // Makes one pane for each number of leaks, from 0 up to the length of the old StatePane
        // less one. Water comes with the first leak and rises by 26 with each: y is -634 for one,
        // -608 for two. The splashes take every fifth of nine places, so that they are spread out
        // from the start: places 0, 5, 1 and 6 give x = -480, 270, -330 and 420. A tenth splash
        // would fall on the first.
        part.StatePane = [.. Enumerable.Range(0, part.StatePane.Length).Select(leaks => Later(Group("leaks", 0, 0, 0, 0,
        [
            leaks == 0 ? null : Flat("water", 0, -660 + leaks * 26, 1920, 540, "#4FB2F2AA", 0),
            .. Enumerable.Range(0, leaks).Select(i => Pic("💦", -480 + i * 5 % 9 * 150, -320, 150)),
        ])))];
        // Index 0 puts this page behind what the greeting holds already. SelectMany gives each
        // letter and then its foam, so the foam lies over the lower edge of the letter. The
        // letters are 112 wide and 117 apart, at -555, -438, -321, -204 and -87, and they lean by
        // -12 and 12 in turn.
        scene["hello"].Fill().Add(At(Place.ShipDeck, 1.3f, Mood.Day, Pic(LunchBox, -250, -230, 450), AsOne("lunch".SelectMany((letter, i) => new[]
        {
            // They swim behind the rail.
            Flat("letter", -555 + i * 117, 84, 112, 112, "#FFE9A8").With(Text($"{letter}", 78, 0, 0, 112, 112, weight: 800)).Turned(i % 2 * 24 - 12),
            Oval(-555 + i * 117, 36, 104, 26, "#FFFFFFDD"),
        }))), 0);
        // Has to come after the new StatePane is made, since those panes are spread into this
        // group. It goes in just before the last child of the scene, which thereby stays last.
        // Both mice stand at -740 and are tied to the same answer, 11: the hungry one leaves, and
        // the one with the hat takes her place. Food is put on deck for the first three words;
        // energy has none.
        scene.Add(Group("crew", 0, 0, 0, 0,
        [
            Aboard(2, Friend("mouse", -740, Pose.Stand, 1.3f, Feet).Feels(Feeling.Hungry), leaves: true),
            Aboard(2, Friend("mouse", -740, Pose.Cheer, 1.3f, Feet, wears: "🎩").Feels(Feeling.Laughs)),
            .. new[] { LunchBox, "sugar-bowl", Vitamins }.Select((food, i) => Aboard(i, Pic(food, OnDeck(i), -200, 340))),
            .. part.StatePane,
        ]), scene.Children.Count - 1);
        // One page for each word, in the order in which Sails got them: lunch, sugar, vitamin,
        // energy. The six sugar cubes start together at (0, 250) and fall to the whale in a curve,
        // because i * i makes each one drop further: cubes 0, 3 and 5 end at (90, 230), (405, 131)
        // and (615, -45), and each sets off .1 after the one before.
        return scene.OnceWhole(
            At(Place.ShipDeck, 1.3f, Mood.Day, Friend("bear", -420, Pose.Eat, 1.35f, Feet, "🍙"), Friend("mouse", 620, Pose.Eat, 1.3f, Feet, "🍙"), Pic(LunchBox, 130, -170, 560)),
            At(Place.Sea, 1.2f, Mood.Day, Sea(), Plank(-640, -420, 760, 70), Plank(-640, -500, 760, 80), Friend("mouse", -560, Pose.Cheer, 1.4f, Feet),
                Pic("sugar-bowl", -130, 270, 440).Floating().Turned(-60), Friend("🐳", 560, Pose.Cheer, 1.4f, -440).Feels(Feeling.Yummy),
                AsOne(Enumerable.Range(0, 6).Select(i => Pic(SugarCube, 0, 250, 130).Floating().Moves(90 + i * 105, 230 - i * i * 11, .1f + i * .1f, .5f)))),
            At(Place.ShipDeck, 1.7f, Mood.Evening, Friend("mouse", -200, Pose.Cheer, 1.9f, Feet, wears: "🎩").Feels(Feeling.Laughs), Pic("vitamin C", 440, -130, 560).Wobbles(8, .2f)),
            At(Place.Sea, 1.3f, Mood.Evening, Sea(), Friend("bear", -420, Pose.Row, 1.7f, -380).Moves(260, -380, .1f, 2), Pic("⚡", -640, 330, 220).Floating(), Pic("💨", -800, -60, 280).Floating()));

        // Without a beach.
        static Node Sea() => Flat("water", 0, -240, 1920, 680, "#4FB2F2", 0);

        // Gives -360, -30, 300 and 630 for words 0 to 3. The light, the picture of a word and its
        // food on deck take their x from here, so that they lie on one another.
        static float OnDeck(int word) => -360 + word * 330;

        // Ties a node to the last gap of a word. With four gaps to a word, counted from 0, word 0
        // ends at 3, word 1 at 7 and word 2 at 11. Set leaves for a node that goes at that answer
        // and does not come.
        static Node Aboard(int word, Node who, bool leaves = false) => Group("aboard", 0, 0, 0, 0, who).With(new Answered { answer = word * 4 + 3, leaves = leaves });
    }

    /// <summary>
    /// The number of questions and the number of apples on the small tree must agree: there are ten
    /// of each. Whoever adds or drops a riddle has to change the heap of apples, too.
    /// </summary>
    public Node V9()
    {
        // Made before the quiz because the Instead piece of each page must name the very node that
        // stands there. Fox is here twice, as fox and as thirsty, since he is on two pages in
        // different poses. picks joins the owl and the apple, so that one Instead covers both.
        Node mei = Friend("mei", -600, Pose.Beg, 1.2f, Feet).Feels(Feeling.Hungry), fox = Friend("fox", -600, Pose.Beg, 1.2f, Feet), rabbit = Friend("rabbit", -600, Pose.Hold, 1.15f, Feet, "🫑"), thirsty = Friend("fox", -640, Pose.Hold, 1.15f, Feet, "🥤"), sleepy = Friend("panda", -560, Pose.SleepInBed, 1.1f, Feet),
            bear = Friend("bear", -600, Pose.Beg, 1.2f, Feet), swaps = Friend("zarir", -600, Pose.Hold, 1.2f, Feet, "🍊"),
            horse = Friend("🐎", -500, Pose.Stand, 1.3f, Feet), pip = Friend("pip", -600, Pose.Ask, 1.2f, Feet), picks = AsOne(Friend("owl", -560, Pose.Hold, 1.2f, Feet, "🍰"), Pic("🍎", 60, -170, 400));
        // The nine cubes of the lemonade riddle are a heap with rows of 4, 3 and 2. For junk food
        // the Spot gets a width, a height and a joined node in place of one picture, because the
        // toy car belongs to the tray; after the answer, tray and car are made again separately so
        // that the car can drive off alone. "instead" can't be shown as a thing, so ToRead offers
        // three written words, and the answer must be among them.
        var quiz = AskOnPages(Place.Meadow, "jun",
            new("It opens at twelve o'clock, and the rice peeps out.", "lunch box", At(Place.SchoolYard, 1.3f, Mood.Day, mei, Clock(12, 0, -250, 300, 230),
                Spot("lunch box", LunchBox, 150, -150, 500, box => box.Wobbles(6, .1f), new Kestova.Lessons.Instead { of = mei }, Friend("mei", -600, Pose.Eat, 1.2f, Feet, "🍚").Feels(Feeling.Yummy)), Other("school bag", "🎒", 720, -170, 400))),
            new("They were potatoes. Now they're thin, and they say crunch.", "crisps", At(Place.Park, 1.5f, Mood.Day, fox,
                Other("bread", "🍞", 720, -190, 380), Spot("crisps", Chips, 150, -130, 500, bowl => bowl, new Kestova.Lessons.Instead { of = fox }, Friend("fox", -600, Pose.Eat, 1.2f, Feet, Chips), Pic("🐦", 60, 210, 220).Floating().Comes(.2f), Pic("🐦", 320, 230, 220).Floating().Comes(.5f)))),
            new("Peppers have A and C. What are these?", "vitamins", At(Place.Market, 1.4f, Mood.Day, rabbit,
                Spot("vitamins", Vitamins, 150, -70, 600, fruit => fruit.Wobbles(8, .1f), new Kestova.Lessons.Instead { of = rabbit }, Friend("rabbit", -600, Pose.Dance, 1.15f, Feet)), Other("salt", "🧂", 740, -200, 360))),
            new("Nine of them live in one cup of lemonade.", "sugar cube", At(Place.Shop, 1.6f, Mood.Day, thirsty,
                Other("vitamins", Vitamins, 740, -170, 400), Spot("sugar cube", SugarCube, 130, -150, 420, cube => cube.Leaves(.1f),
                    new Kestova.Lessons.Instead { of = thirsty }, Friend("fox", -640, Pose.Head, 1.15f, Feet).Feels(Feeling.Surprised), AsOne(Heap(4, 3, 184, 143, -280).Select((at, i) => Pic(SugarCube, 130 + at.X, at.Y, 230).Floating().Comes(i * .1f)))))),
            new("Sleep well and eat a banana, and you have lots of it.", "energy", At(Place.Bedroom, 1.3f, Mood.Day, sleepy,
                Spot("energy", "⚡", 220, -40, 460, flash => flash.Wobbles(12, .1f),
                    new Kestova.Lessons.Instead { of = sleepy }, Friend("panda", -520, Pose.Jump, 1.25f, Feet).Feels(Feeling.Laughs), Pic("🍌", -200, 300, 230).Floating().Comes(.2f)), Other("junk food", JunkFood, 740, -200, 400))),
            new("Fat, salt, and a toy on top! Don't eat it every day.", "junk food", At(Place.Party, 1.4f, Mood.Evening, bear,
                Other("salad", "🥗", 740, -190, 380), Spot("junk food", 170, -110, 560, 560, AsOne(Pic(JunkFood, 170, -110, 560), Pic("🚗", 170, 15, 170).Floating()),
                    new Kestova.Lessons.Instead { of = bear }, Friend("bear", -600, Pose.Eat, 1.2f, Feet, "🍔").Round(.5f), Pic(JunkFood, 170, -110, 560),
                    Pic("🚗", 170, 15, 170).Floating().Moves(-250, -290, .3f, 1)))),
            ToRead("instead", ["always", "instead", "again"], "\"Not this one, the other one!\" Which word says that?", "An apple instead of the cake!", At(Place.Kitchen, 1.6f, Mood.Evening, picks),
                new Kestova.Lessons.Instead { of = picks }, Friend("owl", -560, Pose.Eat, 1.2f, Feet, "🍎").Feels(Feeling.Yummy), Friend("mouse", 60, Pose.Eat, 1.2f, Feet, "🍰").Comes(.3f)),
            new("\"If you give me your orange, I'll give you my …\" It's red!", "apple", At(Place.Playground, 1.5f, Mood.Evening, swaps,
                Spot("apple", "🍎", 150, -150, 440, apple => apple.Leaves(.1f), new Kestova.Lessons.Instead { of = swaps }, Friend("zarir", -600, Pose.Eat, 1.2f, Feet, "🍎").Feels(Feeling.Yummy), Friend("bear", 130, Pose.Hold, 1.15f, Feet, "🍊").Feels(Feeling.Happy)), Other("pear", "🍐", 740, -190, 380))),
            new("A horse loves it. It's white and has six sides.", "sugar cube", At(Place.Farm, 1.3f, Mood.Day, horse,
                Other("egg", "🥚", 760, -210, 340), Spot("sugar cube", SugarCube, 280, -150, 420, cube => cube.Leaves(.1f),
                    new Kestova.Lessons.Instead { of = horse }, Friend("🐎", -500, Pose.Cheer, 1.3f, Feet), Pic(SugarCube, 280, -150, 125).Floating().Moves(-604, 150, .1f, .5f), Pic("❤️", -300, 330, 240).Floating().Comes(.6f)))),
            new("Must I take it to school? Yes, or you'll be hungry.", "lunch box", At(Place.Street, 1.4f, Mood.Day, pip,
                Other("sugar cube", SugarCube, 720, -200, 360), Spot("lunch box", LunchBox, 130, -160, 440, box => box.Leaves(.1f),
                    new Kestova.Lessons.Instead { of = pip }, Friend("pip", -500, Pose.Carry, 1.2f, Feet, LunchBox).FacingRight().Moves(100, Feet, .2f, 1.4f)))));
        // Every right answer ripens an apple.
        quiz.Add(AsOne(Oval(326, 424, 216, 216, "#D9F1FF", "#A5DAFB"), Pic("🌳", 326, 424, 200).Floating()));
        // Rows of 4, 3, 2 and 1 make ten apples. Their names count from 0 but the answers from 1,
        // so "apple 0" goes with the first right answer and "apple 9" with the tenth. The places
        // in the heap are relative to the group, which lies 32 above the centre of the small tree.
        quiz.Add(Group("apples", 326, 456, 0, 0, Heap(4, 4, 40, 34, -34).Select((at, i) => Named($"apple {i}", Pic("🍎", at.X, at.Y, 46).Floating()).With(answer: i + 1))));
        // Comes last, when the quiz has its tree and apples. On the closing page each second apple
        // hangs 60 higher, which breaks up the even rows. Sits lets an apple fall 220 outwards
        // from its friend: for Bear at -640 it starts at x = -384 and ends at -860, for Rabbit at
        // 640 the same on the right. The four set off at 1, 1.3, 1.6 and 1.9. An x of 0 would have
        // no side, and the apple would fall on the friend.
        return WithCounter(quiz, Page(new Backdrop(Place.Meadow, Mood.Evening),
            Pic("🌳", 0, 60, 1100), AsOne(InRows(7, 4, 190, 150, 0, 320).Select((at, i) => Pic("🍎", at.X, at.Y + i % 2 * 60, 120).Floating())),
            Sits("bear", -640, 0), Sits("jun", -230, .3f), Sits("pip", 230, .6f), Sits("rabbit", 640, .9f)))
            .Ends("jun", "If you all sit down, I'll share my apples!");

        // One falls into each hand.
        static Node Sits(string who, float x, float after) => AsOne(Friend(who, x, Pose.SitOnTheGround, 1.15f, Feet).Feels(Feeling.Happy),
            Pic("🍎", x * .6f, 240, 120).Floating().Moves(x + 220 * MathF.Sign(x), -180, 1 + after, .5f));
    }
}
