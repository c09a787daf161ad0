/*
 * Builds four playable scenes about sending things by post, each returned as one Node by V2, V5,
 * V6 or V8. In V2, V6 and V8 a local table of tuples holds the questions, cards, replies and
 * pictures, and LINQ turns it into both the lists of the part and the nodes on the page. Positions
 * and names in the table tie the two together, so they have to agree wherever they are used. The
 * card nodes go into part.dragItemList first, since their homes are then made from that list. V5
 * instead hands a story and its questions to PagesWithQuestions. V6 and V8 share Beside, OnPage
 * and the card sizes.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Post;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everything goes where it belongs: onto the counter, into the sea, and into the postbox.
public sealed partial class C6_L21
{
    // Things lie on the floor, and their places on the counter are empty.
    public Node V2()
    {
        (string Card, Sprite Picture, string Place, Sprite Looks, string Reply, Node Page)[] things =
        [
            ("letter", "📄", "envelope", "✉️", "The envelope is full. Close the door!",
                Office(1.6f, 200, Letter(-60, 190, 700), Pic(Post.Envelope, -60, -130, 960).Floating(), Friend(Postman, 640, Pose.Push, 1, -430, wears: "peaked-cap").Dressed("#3DA66B", "#2F4B80").AtIt())),
            ("stamp", PictureOf("stamp"), "parcel", "📦", "Can I have a stamp, please? Lick, press, done!",
                Office(1.5f, -200, Pic("📦", -260, -60, 780).Floating(), Pic(Post.Stamp, -260, 0, 260).Floating().Comes(.2f), Snail(480, 1.7f).Feels(Feeling.Surprised), Pic(Post.Stamp, 620, -130, 220).Floating().Comes(.7f))),
            ("box", "📦", "scales", "scales 10 kg", "Oof! The scales say ten kilos.",
                Office(1.7f, 0, OnScales("📦", "10 kg", -60, -430, 760), Friend("mouse", -60, Pose.Wave, .5f, 260).Floating(), ThePostman(640, Pose.Mouth, 1).At(640, -430))),
            ("postcard", PictureOf("postcard"), "postcard stand", "🗂️", "This postcard shows London at night.",
                Office(1.5f, 0, Box(-140, 30, 1190, 790, 16, Color.White, "#F1ECDD"), Photo(View(new(Place.Street, Mood.Night), 1.4f, 200, 40, Pic("clock-tower", 480, 0, 1000).Floating(), Pic("🚌", -260, -140, 640).Floating(), Pic("🌙", -300, 330, 230).Floating()), -140, 70, 1110),
                    Text("Hello from London!", 74, -140, -302, 1100, weight: 800), Friend("mouse", 710, Pose.Mouth, 1.3f, -430).Feels(Feeling.Happy))),
            ("coin", "🪙", "till", "till $2", "Clink! Thank you.",
                Office(1.8f, -200, Pic("till $2", -100, -60, 860).Floating(), Friend("mouse", 560, Pose.Bow, 1.2f, -430), Pic("🪙", -100, 600, 260).Floating().Moves(-100, 130, .1f, .5f).Leaves(.7f), Pic("✨", -100, 330, 260).Floating().Comes(.7f))),
            ("pen", "🖊️", "string", "🧵", "Now it can't run away.",
                Office(1.5f, 200, Desk(-2500, -60), Pic("🧵", -700, 90, 330).Floating(), Cord("#3F6FD0", 16, new(-640, 10), new(-200, -130), new(190, -60)), AsOne(
                    Stroke("M 250 130 L 190 330", 26, "#2E3A5C"), Stroke("M 330 130 L 430 300", 26, "#2E3A5C"), Pic("👟", 160, -350, 230).Floating(), Pic("👟", 450, -310, 230).Floating().Turned(-30), Pic("🖊️", 320, 90, 620).Floating(),
                    Pic("💦", 640, 300, 190).Floating()).Wobbles(4, .1f).Wobbles(4, .6f).Wobbles(4, 1.1f))),
        ];
        // An answer is the card's name and the place's name with a comma between, such as
        // "stamp,parcel". The halves have to equal an _identifier in dragItems and one in
        // slotItems, which is why these lists come from the same rows. The literals "stamp",
        // "letter" and "box" further down must follow a new name by hand.
        var part = new C6_L21_V2
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. things.Select(t => new Question { _answer = $"{t.Card},{t.Place}" })],
        };
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Card, _sprite = t.Picture })];
        // This list keeps the order of things, as dragItems does: number 1 is the stamp in both.
        // The numbers in order below count on that.
        part.dragItemList = [.. things.Select(t => DragCard(t.Card, 270, 250, t.Picture))];
        // The reply is kept with the place, not with the card. Its text and its voice come from
        // one string, so they can't drift apart.
        part.slotItems = [.. things.Select(t => new Card { _identifier = t.Place, _rightdescription = t.Reply, _rightaudio = Spoken(t.Reply) })];
        // A place's centre lies .45 of its size above the counter: -370 + 225 = -145. The envelope
        // and the scales go 60 lower, to -205.
        const float size = 500, counter = -370;
        // The columns are -690, -190 and 310, and things 3 to 5 get the same three again. Two sets
        // must therefore not be seen together, and so SetsInTurn is given this list below.
        part.slotItemList =
        [
            .. things.Select((t, i) =>
            {
                // It shows faintly where each thing goes: a stamp onto the parcel, and all others in from above.
                var up = t.Card == "stamp" ? 0 : size * .5f;
                var faint = Pic(t.Picture, 0, 0, 240);
                // The opacity is set on this one picture before it joins the others, so the two
                // silhouettes behind it stay solid.
                faint.Opacity = .4f;
                // From back to front these are a yellow silhouette of 272, a white one of 240 and
                // the faint picture. The yellow one sticks out by (272 - 240) / 2 = 16 on either
                // side and makes a rim. The three sit at 0, 0, and only the group is lifted by up,
                // which is 250, or 0 for the stamp.
                var free = AsOne(Pic(Silhouette(t.Picture, "#FFC93C"), 0, 0, 272), Pic(Silhouette(t.Picture, "#FFFFFF"), 0, 0, 240), faint).At(0, up);
                // The thing that came has the same spot and size as its hint, and Instead is given
                // that hint. If one of them moves, the other has to move with it.
                var came = Later(t.Card, Pic(t.Picture, 0, up, 240, new Springy(), new Instead { of = free }));
                var looks = Pic(t.Looks, 0, 0, size);
                // Flat things have room below them in their pictures.
                var foot = counter + size * .45f - (t.Card is "letter" or "box" ? 60 : 0);
                // What comes later is painted in front. With up above 0 the place comes last and
                // hides the foot of the thing, so the letter looks stuck in its envelope; the
                // stamp comes after its parcel and lies on it. One arm says new[] because two bare
                // collection expressions would leave the conditional without a type to spread.
                return Group(t.Place, i % 3 * 500 - 690, foot, 480, 1000, [new Shape { Color = Color.Clear }, .. up > 0 ? new[] { free, came, looks } : [looks, free, came], Later("right", AsOne())]);
            }),
        ];
        // Three at a time, and none lies beside its place.
        int[] order = [1, 2, 0, 5, 3, 4];
        // The order is shuffled only within a set: cards 0 to 2 come first and 3 to 5 last,
        // because the sets below take places and homes with the same Skip and Take. Here i = 0 is
        // the stamp at 250, i = 1 the box at -30 and i = 2 the letter at -310. A card dealt into
        // the wrong half would be parted from its place.
        Node[] homes = [.. order.Select((card, i) => Home(part.dragItemList[card], 770, 250 - i % 3 * 280))];
        // It waits in Later because the pages of the tale come first. The desk follows the
        // postman, so he stands behind it. SeenThen gets places and pages in the same order:
        // number 4 is the till, with the page of the coin.
        var exercise = Later(Scene(part,
        [
            Office(1.6f, 0, ThePostman(-440, Pose.Explain, 1.1f).At(-450, -425), Desk(-1000, counter)),
            Group("sets", 0, 0, 0, 0, [new SetsInTurn { Places = part.slotItemList }, .. Enumerable.Range(0, 2).Select(set => Group("set", 0, 0, 0, 0, [.. part.slotItemList.Skip(set * 3).Take(3), .. homes.Skip(set * 3).Take(3)]))]),
            SeenThen(part.slotItemList, things.Select(t => t.Page)),
        ]));
        var tale = new C6_L21_V2_main { isQuiz = true };
        // Three lines go with the three pages in the Scene below, in the same order, and the
        // exercise follows them. A new line needs a new page before the exercise.
        Tell(tale, "The post office opens at nine.", "Today everything is on the floor.", "Help the postman! Where does each thing go?");
        // The six x values on the second page are picked by index, so a seventh thing would throw
        // an IndexOutOfRangeException. The gap between -330 and 330 leaves room for the postman at
        // 0. Things with an odd index lie 50 lower, and the turns run from -90 to 110 in steps of
        // 40.
        return Scene(tale,
            View(new(Place.Street), 1.4f, 200, 40, Pic("post-office", -60, 0, 960).Floating(), Clock(9, 0, -720, 190, 300), ThePostman(680, Pose.Wave, 1).At(680, -430)),
            Office(1.8f, -200,
            [
                ThePostman(0, Pose.Head, 1).At(0, -430).Feels(Feeling.Surprised),
                .. things.Select((t, i) => Pic(t.Picture, new[] { -760, -520, -330, 330, 540, 780 }[i], -240 - i % 2 * 50, 260).Floating().Turns(i * 40 - 90, 0, .1f)),
            ]),
            View(new(Place.Street), 1.5f, -200, 40, Near("door", -640, -40, 800), Snail(-300, 1.2f), Bear(60, Pose.Beckon, 1.05f), Friend("rabbit", 400, Pose.Jump, 1, -430), Friend("fox", 720, Pose.Jump, 1, -430)),
            exercise);
    }

    public Node V5()
    {
        static Node Mouse(float x, Pose pose, float size = 1.2f, float y = -430) => Friend("mouse", x, pose, size, y);
        static Node Bay(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Beach), zoom, x, 40, with);
        const string bottle = "letter in a bottle";
        // He swims, half under water.
        static Node Swims(float x, float size, params IEnumerable<IPiece?> before) => AsOne([Pic(Whale, x, -60, size).Floating().Bobs(0, 25, .3f, .8f), .. before, Flat("wave", 0, -440, 1960, 460, "#3FA3E8", 0)]);
        // The point given is where the spray parts: the column is centred 40 below it, and two
        // splashes stand 90 to either side, the right one mirrored. Swims takes the jet among the
        // pieces before its wave, so the wave stays in front.
        static Node Jet(float x, float y) => AsOne(Box(x, y - 40, 60, 230, 30, "#BFE6FF", "#7CC8F5"), Pic("💦", x - 90, y + 60, 230).Floating(), Pic("💦", x + 90, y + 60, 230).Floating().Mirrored());
        var part = new C6_L21_V5();
        // It floats in the sea until its owner comes.
        var thrown = Pic(bottle, -170, -230, 460).Floating();
        // Nodes such as this one have a variable because the page and its Gone(...) must mean the
        // same node; a second Pic with equal numbers would be another picture. Seven fish take the
        // place of the tail. Their height is 350 - (i - 3)² * 36, so they rise from 26 to 350 at
        // the fourth and fall to 26 again, while their turn goes from 60 to -60.
        var tail = Pic("🐟", -60, -130, 250).Floating().Wobbles(8, .3f).Wobbles(8, .9f);
        // On the right answer this whale goes, and Swims brings him up at -200 with the cap above
        // him at -300, 225. Swims has a wave of its own because the page's wave was laid down
        // before him and couldn't cover him.
        var diver = Pic(Whale, 230, -280, 800).Floating().Bobs(0, 25, .3f, .8f);
        var cap = Pic("peaked-cap", 40, -100, 360).Floating().Turned(12);
        // A question gives its line, its page, the choices, the answer, the replies to right and
        // wrong, what then appears and, if wanted, one x, y and size per choice in the same order.
        // The answer must be spelled like its choice. Movements are chained by their times: the
        // thrown bottle flies at .1 for .5, goes on at .6 for .5, and the splash comes at 1.1. If
        // one time changes, those after it have to follow.
        var scene = PagesWithQuestions.Of(part,
        [
            ("mouse", "Dear Nobody, how are you?", Bay(1.7f, 200, Mouse(-330, Pose.Write, 1.5f), Pic("🏖️", 520, -150, 620).Floating())),
            ("mouse", "I have no stamp, but I have the sea!", Bay(1.4f, -200, Mouse(-560, Pose.Wave, 1.5f).FacingRight(), Pic(bottle, -330, 60, 380).Floating().Moves(120, 340, .2f, .6f).Moves(620, -20, .8f, .6f).Turns(200, .2f, 1.2f))),
            (Whale, "Hic! What's that?", View(new(Place.Sea), 1.3f, 0, 60, Swims(130, 1100), Pic(bottle, -620, -170, 330).Floating().Turns(25, .3f, .3f).Turns(-25, .8f, .3f))),
            (Whale, "Whoosh!", View(new(Place.Sea), 1.3f, 200, 60, Swims(430, 760, Jet(400, 260)), Pic(bottle, 400, 330, 260).Floating().Moves(-60, 430, .2f, .5f).Moves(-660, 60, .7f, .6f).Turns(-360, .2f, 1.1f))),
        ],
            View(new(Place.Beach, Mood.Evening), 1.4f, 0, 40, Mouse(-430, Pose.Dance, 1.4f), Pic(Whale, 420, -80, 700).Floating().Bobs(0, 30, .3f, .8f), Scenic.Oval(480, -400, 1200, 360, "#6CC9F2", "#3FA3E8"), new Confetti()),
            new("Mouse sends a letter without … what?", Bay(1.5f, 200, Mouse(-620, Pose.Point, 1.5f).FacingRight(), thrown),
                [("stamp", PictureOf("stamp")), ("pen", "🖊️")],
                "stamp", "Right. The sea wants no money.", "She has a pen. She has no stamp!",
                [Gone(thrown), Pic(bottle, -170, -230, 460).Floating().Moves(130, 380, .1f, .5f).Moves(510, -30, .6f, .5f).Turns(200, .1f, 1).Grows(.7f, .1f, 1), Pic("💦", 510, 100, 200).Floating().Comes(1.1f)],
                [(300, -240, 330), (710, -240, 330)]),
            new("Who is her postman?", View(new(Place.Sea), 1.4f, -200, 60, diver, Flat("wave", 0, -440, 1960, 460, "#3FA3E8", 0), Pic(bottle, -480, -60, 460).Floating().Turns(20, .2f, 1), cap),
                [("whale", Whale), ("dog", "🐶")],
                "whale", "Yes, a very wet one.", "Woof? No, it's the whale!",
                [Gone(diver), Swims(-200, 760), Gone(cap), Pic("peaked-cap", -300, 225, 330).Floating()]),
            new("Look, a tail! What comes back with the bottle?", Bay(1.7f, 0, tail, Pic(bottle, -480, -130, 760).Floating()),
                [("fish", "🐟"), ("snowman", "⛄")],
                "fish", "Seven little fish, and their mum!", "In summer? No, little fish!",
// They leap out of the sea and over the bottle, one behind the other.
                [.. Enumerable.Range(0, 7).Select(i => Pic("🐟", 60 - i * 140, 350 - (i - 3) * (i - 3) * 36, 190).Floating().Turned(60 - i * 20).Comes(.1f + i * .1f)), Gone(tail), Pic("💦", 60, -110, 170).Floating()],
                [(230, -200, 400), (690, -170, 460)]),
            new("What does the new letter say?", View(new(Place.Sea), 1.4f, -200, 60, Swims(-500, 860), Panel("letter", 200, 300, 640, 280, "#FFFBF0").Turned(-4), Says("Hic!", -600, 300, 300), Pic("🛟", 190, -270, 420).Floating(), Mouse(190, Pose.PointUp, .85f, -290).Floating()),
                [("I'm fine, hic!", null), ("Happy New Year!", null)],
                "I'm fine, hic!", "Poor whale! Drink some water.", "Look, there's a \"hic\" in it!",
                [Text("I'm fine, hic!", 96, 200, 300, 620, weight: 800).Turned(-4)]))
            .Speaks(Whale, with: "bear");
        // The talks are reached through the part, and Of returns only the scene, so the part has a
        // variable of its own. The loop runs after Of has been given the part and its pages.
        foreach (var talk in part.talks) talk.keepPlaying = true;
        return scene;
    }

    // Three of the cards stand beside a page.
    static Vector2 Beside(int card) => new(770, 235 - card % 3 * 285);

    /// <summary>
    /// Beside puts cards 285 apart, at 235, -50 and -335, so a height of 268 leaves a gap of 17.
    /// Card 3 gets the spot of card 0 again, which is why only three may show at a time.
    /// </summary>
    const float CardWidth = 310, CardHeight = 268;

    // What a card brings to a page is placed as on any other.
    static Node OnPage(float x, float y, params IEnumerable<IPiece?> then) => Group("then", -x, -y, 0, 0, then);

    /// <summary>
    /// Two orders meet here. Questions and pages follow steps, while the cards follow dealt, in
    /// which the fourth and the sixth have changed places. A list that takes the wrong one would
    /// pair a card with another's picture or name.
    /// </summary>
    public Node V6()
    {
        // This is the middle of the paper. OnPage shifts its pieces by -x and -y, here 190 and
        // -40, which cancels the paper's own place, so the envelope at 60, -20 lands at 60, -20 of
        // the page. Both have to use the same numbers.
        const float x = -190, y = 40;
        // These two stand on a page and are taken away by Gone when its card is right, so both
        // uses need the same node.
        Node sender = Pip(-480, Pose.Hold, 1.35f, holds: "✉️"), last = Pip(440, Pose.Jump, .9f, -300);
        (string Name, Sprite Picture, string Line, string Reply, Node Seen, Node[] Then)[] steps =
        [
            ("envelope", "✉️", "Pip folds her letter. What does she put it in?", "It fits, but the leaf tickles.",
                View(new(Place.Bedroom), 1.7f, 200, 40, Pip(-640, Pose.Hold, 1.2f, -330, "✏️"), NearTable(-150, "#FFB3C7"), Letter(60, 20, 800, Pic("🍃", 230, 40, 250))),
                [Pic(Post.Envelope, 60, -20, 960).Comes(.1f)]),
            ("stamp", Post.Stamp, "Top corner, on the right! What's missing?", "A flower for the postman.",
                View(new(Place.Bedroom), 1.8f, -200, 40, Pip(-650, Pose.Think, 1.4f), Pic(Post.Envelope, 40, 0, 960).Floating()),
                [Pic(Post.Stamp, 355, 142, 240).Comes(.1f)]),
            ("scales", Post.Scales, "\"How much is it to London?\" Where must the letter sit first?", "Twenty grams! The kiss is very light.",
                Office(1.7f, 200, TheClerk(-480, Pose.Hold, 1.1f, -470, "✉️"), Desk(-1000, -190)),
                [OnScales(null, "20 g", 130, -180, 600).Comes(.1f), Pic("✉️", 130, 430, 330).Floating().Moves(130, 220, .3f, .5f)]),
            ("queue", Post.Queue, "Pip is last! What is she standing in?", "A queue! I see more from up here.",
                View(new(Place.Street), 1.7f, 0, 40, last, Friend("fox", 190, Pose.Stand, 1, -330).Feels(Feeling.Bored), Friend("owl", -60, Pose.Stand, 1.1f, -360), Friend("panda", -340, Pose.Stand, 1.25f, -395).Feels(Feeling.Tired), Bear(-660, Pose.Think, 1.45f)),
                [Gone(last), Pip(-60, Pose.Cheer, .75f, 130).Floating()]),
            ("postcard", Post.Postcard, "There's no room for a long letter, only for \"It's sunny!\"", "It's sunny! Love, Pip.",
                View(new(Place.Beach), 1.5f, -200, 40, Pip(-560, Pose.Write, 1.3f), Pic("☀️", 260, 230, 420).Floating()),
                [Pic(Post.Postcard, 60, 0, 860).Comes(.1f)]),
            ("send", Send, "Everything is ready. What do we do now?", "Plop! It's in the box.",
                View(new(Place.Street, Mood.Evening), 1.5f, 200, 40, Pic(Postbox, 260, -80, 760).Floating(), sender),
                [Gone(sender), Pip(-480, Pose.Cheer, 1.35f), Pic("✉️", -300, 60, 330).Floating().Moves(230, 130, .2f, .8f).Leaves(1.1f), Pic("❤️", 260, 380, 190).Floating().Comes(1.1f)]),
        ];
        // The second half of each answer is "paper", the name of the group below that takes the
        // cards. Rename both or neither.
        var part = new C6_L21_V6 { dragMode = ITemDragDropMode.SlotMultiItem, problems = [.. steps.Select(s => Ask(s.Line, $"{s.Name},paper"))] };
        // A letter goes into a postbox, too, so that isn't among the first three.
        int[] dealt = [0, 1, 2, 5, 4, 3];
        // Name and picture come from the dealt card, but the reply comes from the question at the
        // same position. At position 3 the card is "send", yet it carries the reply about the
        // queue, since steps[3] asks for that. The reply goes by the number of the question, not
        // by the card.
        part.dragItems = [.. dealt.Select(i => steps[i]).Zip(steps, (card, asked) => new Card { _identifier = card.Name, _sprite = card.Picture, _rightdescription = asked.Reply, _rightaudio = Spoken(asked.Reply) })];
        // The same dealt order as in dragItems keeps node and card at one index. Each node gets a
        // C6_L21_V6_Select of its own.
        part.dragItemList = [.. dealt.Select(i => steps[i]).Select(s => DragCard(s.Name, CardWidth, CardHeight, s.Picture).With(new C6_L21_V6_Select()))];
        // One page per question, in the order of steps. The first stands there from the start, and
        // the others wait in Later.
        part.img = [.. steps.Select((s, i) => i == 0 ? s.Seen : Later(s.Seen))];
        // What a step brings waits under the name of its card, so these names have to match the
        // identifiers in dragItems. The shape in front of them is clear and shows nothing.
        var paper = Group("paper", x, y, 1500, 800, [new Shape { Color = Color.Clear }, .. steps.Select(s => Later(s.Name, OnPage(x, y, s.Then)))]);
        PlacesFor(part, paper);
        part.textPanel = paper;
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, Beside(i).X, Beside(i).Y))];
        // Six homes share three spots, so FewAtOnce is given the number 3. Without it card 3 would
        // lie on card 0.
        var papers = Group("papers", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, homes, 3), .. homes]);
        // The papers come last, so a card lies over the pages and the paper. The pages are the
        // very nodes held in part.img.
        var exercise = Later(Scene(part, [new Backdrop(Place.Classroom), .. part.img, paper, papers]));
        var tale = new C6_L21_V6_main { isQuiz = true };
        // The stamp's corner is reckoned from the envelope: about a third of its size to the right
        // and a seventh up. Here that is 355 and 155 for an envelope of 1120, and 315 and 142 for
        // the one of 960 in steps. A resized envelope needs a new place for its stamp.
        static Node Shown(params IEnumerable<IPiece?> on) => View(new(Place.Classroom), 1.7f, 200, 40, [Friend("owl", -700, Pose.Point, 1.2f, -430).FacingRight(), Pic(Post.Envelope, 170, 40, 1120).Floating(), .. on]).Bare();
        (string Line, Node Page)[] told =
        [
            ("This is Pip's letter.", Shown()),
            ("In the corner there is a flower.", Shown(Pic(Post.Stamp, 525, 195, 280).Comes(.4f))),
            ("In the middle there are three lines.", Shown(Pic(Post.Stamp, 525, 195, 280), Oval(70, 10, 860, 400, "#FFF1A838").Comes(.4f))),
        ];
        // A frame holds one line and its voice, and the pages below come from the same rows, so
        // line and page stay together. The stamp arrives on the second page and simply lies there
        // on the third.
        tale.frames = [.. told.Select(t => new FrameModel { contentList = [t.Line], clipList = [Spoken(t.Line)] })];
        return Scene(tale, [.. told.Select(t => t.Page), exercise]);
    }

    /// <summary>
    /// Ten questions are answered with six cards: four cards are right twice, "postcard" and "send"
    /// once. Replies and pictures therefore belong to the question here, not to the card.
    /// </summary>
    public Node V8()
    {
        const float x = -190, y = 0;
        // A function, not a variable, because the beach is needed twice: as the page, and again
        // small in the photo on the postcard. Each call makes new nodes.
        static Node Sunny() => View(new(Place.Beach), 1.4f, -200, 40, Pic("🏖️", 130, -130, 640).Floating(), Friend("mouse", -430, Pose.Wave, 1.5f, -420).Feels(Feeling.Happy), Pic("☀️", -100, 330, 260).Floating());
        // These nodes, and those down to heavy, are named so that the Gone of their question takes
        // away the same node that its page shows.
        Node box = Pic("📦", 40, 0, 680).Floating(), licks = Bear(-480, Pose.Ask, 1.6f, -560).Feels(Feeling.Yummy), stops = ThePostman(-620, Pose.Refuse, .95f).At(-620, -430);
        var wet = Friend("rabbit", -190, Pose.Hold, 1.3f, -430, "📄").Feels(Feeling.Worried);
        // Letter and Pip are one group, so a single Gone removes both before they come back upside
        // down in the envelope.
        var pushed = AsOne(Letter(60, -130, 760), Pip(-560, Pose.Push, 1.5f).AtIt().FacingRight());
        // The kiss is a child of the letter and is placed from the letter's middle: 250, -170
        // there is 370, -150 on the page. It goes when the letter goes.
        var kissed = Letter(120, 20, 760, Pic("💋", 250, -170, 210));
        var heavy = Friend("panda", -190, Pose.Stand, 1.25f, -430).Feels(Feeling.Worried);
        (string Name, Sprite Picture)[] cards =
        [
            ("envelope", "✉️"), ("stamp", PictureOf("stamp")), ("postcard", PictureOf("postcard")),
            ("scales", PictureOf("scales")), ("send", PictureOf("send")), ("queue", Post.Queue),
        ];
        (string Line, string Answer, string Reply, Node Seen, Node[] Then)[] asked =
        [
            ("It's small, and you lick it. What is it?", "stamp", "It's a stamp, and it tastes of glue.",
                Office(2, 200, licks, Pic(Post.Envelope, 190, -60, 720).Floating()),
                [Gone(licks), Bear(-480, Pose.Shrug, 1.6f, -560).Feels(Feeling.Surprised).OnFace(Pic(Post.Stamp, 0, 0, 0), .26f, .36f), Pic(Post.Envelope, 190, -60, 720).Floating()]),
            ("The letter goes in it. What is it?", "envelope", "An envelope! Don't tickle it.",
                View(new(Place.Bedroom), 1.6f, -200, 40, pushed),
                [// She pushes it in, and falls in after it.
                Gone(pushed), AsOne(Box(-190, -180, 1000, 460, 20, "#E3E9F3", "#CBD6E8"), Letter(-360, 30, 560).Turned(-8), Pip(70, Pose.WakeUp, 1.25f, 310).Turned(-180),
                    Box(-190, -230, 1000, 360, 20, Color.White, "#E3E9F3"), Stroke("M -680 60 L -190 260 L 300 60", 12, "#B9C6DC")).Comes(.1f).Wobbles(4, .7f)]),
            ("They all wait. What is it?", "queue", "It's a queue. Hello, Snail!",
                Office(1.5f, 0, Friend("fox", -680, Pose.Toes, 1.05f, -430).FacingRight(), Bear(-330, Pose.Nose, 1.1f).FacingRight().Feels(Feeling.Bored), Friend("rabbit", 40, Pose.Think, 1.05f, -430).FacingRight().Feels(Feeling.Bored)),
                [Snail(400, 1.2f).Comes(.1f), Pic("🕸️", 40, 260, 200).Floating().Comes(.8f)]),
            ("How heavy is Panda? What does he need?", "scales", "These are scales. Shh, don't tell Panda!",
                View(new(Place.Bathroom), 1.5f, 200, 40, heavy).Bare(),
                [Gone(heavy), Friend("panda", -190, Pose.Toes, 1.15f, -170).Feels(Feeling.Surprised).Floating(), Kit.Scales("90 kg", -190, -250, 760).Comes(.1f)]),
            ("Grandma wants to see the sea! What does Mouse send?", "postcard", "A postcard! Look, Grandma, that's me.",
                Sunny(),
                [Box(-190, 10, 1110, 760, 16, Color.White, "#F1ECDD").Comes(.1f), Photo(Sunny(), -190, 50, 1030).Comes(.1f), Text("Sun! Sea! Me!", 74, -190, -300, 1000, weight: 800).Comes(.1f)]),
            ("A kiss for Auntie! What do we do with it?", "send", "You send it, before it gets cold.",
                View(new(Place.Garden), 1.6f, 0, 40, kissed, Pip(-520, Pose.Mouth, 1.5f, -480)),
                [Gone(kissed), Pic(Postbox, 160, -80, 760).Floating(), Pic("✉️", -320, 60, 300).Floating().Moves(130, 130, .2f, .7f).Leaves(1), Pic("❤️", -130, 330, 190).Floating().Comes(1)]),
            ("How heavy is this box? Where does it go?", "scales", "Thirty kilos! Is Bear in there?",
                View(new(Place.Street), 1.5f, -200, 40, ThePostman(-640, Pose.Push, 1.05f).At(-640, -430).AtIt().FacingRight(), box),
                [Gone(box), Pic("🐻", 40, 310, 300).Floating().Comes(.6f), OnScales("open-box", "30 kg", 40, -430, 620)]),
            ("Stop! Look at the corner. What's missing?", "stamp", "A flower! Now I can take it.",
                View(new(Place.Hills, Mood.Evening), 1.4f, 0, 40, stops, Pic(Post.Envelope, 100, -30, 860).Floating()),
                [Gone(stops), ThePostman(-620, Pose.Cheer, .95f).At(-620, -430), Pic(Post.Stamp, 372, 91, 220).Comes(.1f)]),
            ("It's raining! Where does the letter stay dry?", "envelope", "In an envelope! And Rabbit, too.",
                View(new(Place.Park, Mood.Rain), 1.5f, -200, 40, wet),
                [Gone(wet), AsOne(Friend("rabbit", -190, Pose.Stand, 1.3f, -400), Box(-190, -210, 960, 440, 24, Color.White, "#E3E9F3"), Stroke("M -660 0 L -190 220 L 280 0", 12, "#B9C6DC")).Comes(.1f).Wobbles(3, .7f)]),
            ("Six friends and one window! What is it?", "queue", "What a queue! I read my book.",
                Office(1.5f, 200, TheClerk(-740, Pose.Stand, 1.1f, -260), Box(-740, -290, 400, 270, 12, "#57B37C", "#3F9664"), Plank(-740, -150, 430, 40, "#FFE9C2"), Friend("owl", 450, Pose.Read, 1.15f, -430)),
                [// The line goes back through the hall.
                AsOne(new[] { "bear", "fox", "panda", "rabbit", "mei" }.Select((who, i) => Friend(who, i * 158 - 420, Pose.Stand, 1 - i * .07f, i * 22 - 430).Comes(.1f + i * .1f)).Reverse())]),
        ];
        // The replies are listed by question, since a card that is right twice needs two of them.
        // The place in each answer is "postbox", the name of the group below.
        var part = new C6_L21_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            rightstring = [.. asked.Select(a => a.Reply)],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},postbox"))],
        };
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.dragItemList = [.. cards.Select(c => DragCard(c.Name, CardWidth, CardHeight, c.Picture))];
        // Under each card lies one entry for each of the ten questions, empty where that card
        // isn't the answer. For "stamp" only entries 0 and 7 hold something. The empty ones must
        // stay, for without them the seventh entry would no longer stand at the number of its
        // question.
        var page = Group("postbox", x, y, 1500, 1000,
        [
            new Shape { Color = Color.Clear },
            .. cards.Select(c => Later(c.Name, WithEachQuestion(asked.Select(a => OnPage(x, y, a.Answer == c.Name ? a.Then : []))))),
        ]);
        PlacesFor(part, page);
        // Things stand on a trolley that comes along.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, Beside(i).X, Beside(i).Y).AsThing())];
        // The planks take their heights from Beside, 140 below the middle of a card, which is just
        // under its lower edge at 134. They follow if Beside changes, but the posts at 622 and 918
        // are set by hand around x = 770.
        var trolley = AsOne(Box(622, -60, 22, 900, 10, "#3DA66B", "#2F8A57"), Box(918, -60, 22, 900, 10, "#3DA66B", "#2F8A57"), AsOne(Enumerable.Range(0, 3).Select(i => Plank(770, Beside(i).Y - 140, 350, 34))));
        // Letters hang on a string, and the last page shows where they all go.
        Node[] sent = [.. Enumerable.Range(1, 10).Select(i => Named($"sent {i}", Pic(i % 3 == 0 ? "💌" : "✉️", -650 + i * 98, 478, 96).Floating()).With(i))];
        // The string holds ten letters, numbered from 1, for the ten questions; a new question
        // needs one more. The cards come last in the scene and so lie in front. London is the
        // closing page, where Ends gives Pip the last line.
        return WithCounter(
            On(Place.Station,
                Scene(part,
                    Named("panel", Group("", 0, 0, 0, 0, Named("pictures", AsOne(asked.Select(a => Later(a.Seen)))))),
                    page,
                    AsOne(sent),
                    Group("cards", 0, 0, 0, 0, [trolley, FewAtOnce.Of(part.dragItemList, homes, 3), .. homes]))),
            part,
            London(1.4f, 200, Pic(Hen, -540, -80, 760).Floating(), Pic("open-box", 230, -190, 760).Floating(), Pip(230, Pose.Cheer, 1.15f, -230).Floating(), Pic("💋", 560, 260, 190).Floating().Comes(.6f)))
            .Ends("pip", "The last parcel is me! Hello, Auntie!");
    }
}
