/*
 * Builds four scenes to play: V5 asks for those who live in a boot, V6 has letters traced, V7
 * tells riddles, and V8 is a search in ten questions while a web grows. Each gets its scene from a
 * builder (AskThem, Tracing, Riddles, LooksFor) and then adds to it; V5, V7 and V8 reach into it
 * by name, so the builder has to run first and the names must match. Lists with an entry for each
 * question, such as rooms, places and the pages, follow the order of the questions. V5 and V8
 * share SeenWithEachQuestion for what a right answer brings.
 */
namespace Kestova.Camps;

// Four of them live in an old boot, they watch shadows by night, and the spider makes something for everybody.
public sealed partial class C2_L19
{
    /// <summary>
    /// Two directions of y meet here. In the two Cut paths y goes down, so -800 is the top of the
    /// shaft and 0 the sole; the Box and Pic positions go up, so the smoke at 690 is over the
    /// chimney at 470. Both of these come first and are partly covered by the boot. V5 gives its
    /// windows in places of the stage, not of the boot, so they don't follow if the boot is moved.
    /// </summary>
    static Node Boot() => Group("boot", -60, -370, 0, 0,
        Pic("smoke", 300, 690, 260),
        Box(285, 470, 90, 260, 16, "#C98A6A", "#9A6048"),
        Cut("M -330 -800 L 190 -800 Q 180 -470 250 -420 Q 560 -400 740 -250 Q 880 -130 850 0 L -330 0 Q -370 -400 -330 -800 Z", 60, "#FF7A6B", "#D8404E"),
        Cut("M -360 -830 L 220 -830 L 206 -730 L -350 -730 Z", 40, "#FFD25C", "#F0A63A"),
        Box(260, -10, 1240, 70, 34, "#6C4A7E", "#4E3560"),
        Stroke("M -40 -420 Q 90 -330 230 -400", 14, "#B8303E"));

    /// <summary>
    /// The inner oval is 50 smaller than the outer one, which leaves a frame of 25 all round.
    /// Whoever looks out is drawn separately, after it.
    /// </summary>
    static Node Window(float x, float y) => AsOne(
        Oval(x, y, 300, 300, "#FFE9B8", "#E8B86A"),
        Oval(x, y, 250, 250, "#FFF6D0", "#FFD98A"));

    // Bear wants to come in, too.
    public Node V5()
    {
        (string Name, float X, float Y)[] windows = [("bee", -130, 240), ("spider", -130, -90), ("caterpillar", 230, -150), ("butterfly", 550, -170)];
        // The order of the five questions rules the rest: backgrounds, bears, the columns of rooms
        // and the pages further down are matched to them by position, so a question is moved
        // together with its entry in each list. Bear has no scarf in the first, because the
        // spider's answer is the scarf, and wears it from the second on. "bee,butterfly" names two
        // right answers.
        var scene = AskThem(Place.Garden,
        [
            ("bee", PictureOf("bee"), "Bzz! Here I am!", "No, I'm a bee. Bzz!"),
            ("spider", PictureOf("spider"), "Yes, I am! This is for you!", "No, I'm a spider."),
            ("caterpillar", PictureOf("caterpillar"), "That's me! Yum, yum!", "No, I'm a caterpillar."),
            ("butterfly", PictureOf("butterfly"), "Here I am! Look at me!", "No, I'm a butterfly."),
        ],
            ("Knock, knock! Are you the spider?", "spider"),
            ("Where is the bee?", "bee"),
            ("I have a leaf for the caterpillar.", "caterpillar"),
            ("Now find the butterfly.", "butterfly"),
            ("I want to come in! Who can fly?", "bee,butterfly"))
            .Placed([.. windows.Select(w => (w.Name, w.X, w.Y, 290f))])
            .ShowsOff("bee", 0, new(150, 60), new(0, 130), new(-150, 60))
            .ShowsOff("spider", 0, new(0, -60), new(0, 60), new(0, -60))
            .ShowsOff("caterpillar", -30, new(0, 90), new(0, 110), new(0, 90))
            .ShowsOff("butterfly", 0, new(0, 150), new(90, 240), new(-90, 240))
            .Lying(AsOne(
            [
                WithEachQuestion(Hour(Mood.Day, Color.White), Hour(Mood.Day, Color.White), Hour(Mood.Evening, Pink), Hour(Mood.Evening, Pink), Hour(Mood.Night, Blue)),
                Boot(),
                .. windows.Select(w => Window(w.X, w.Y)),
                WithEachQuestion(
                    Bear(Pose.Ask).Looks(8, 3),
                    Bear(Pose.Ask).Wears(Clothes.Scarf).Looks(8, 3),
                    Bear(Pose.Hold, Leaf).Wears(Clothes.Scarf).Feels(Feeling.Happy),
                    Bear(Pose.Wave).Wears(Clothes.Scarf).Looks(8, 3),
                    Bear(Pose.PointUp).Wears(Clothes.Scarf).Feels(Feeling.Shy)),
            ]));
        // They live in all of its rooms.
        int[][] rooms = [[0, 2, 3, 0, 1], [1, 0, 2, 3, 2], [2, 3, 0, 1, 0], [3, 1, 1, 2, 3]];
        // A row of rooms belongs to a friend and a column to a question: the bee has 2 in the
        // second column, so it is then at the caterpillar's first window, (230, -150). Each column
        // holds 0 to 3 once, or two friends would share a window. The first column is 0, 1, 2, 3,
        // the places given by Placed. Sizes repeats the scale the friend has now, so this has to
        // come after Placed.
        foreach (var (i, window) in windows.Index())
            scene[window.Name].Add(new MovesWithQuestions { At = [.. rooms[i].Select(room => (Vector2?)new Vector2(windows[room].X, windows[room].Y))], Sizes = [.. rooms[i].Select(_ => scene[window.Name].Scale.X)] });
        // Whoever is at home comes out to him.
        SeenWithEachQuestion(scene, windows.Select(w => w.Name), AScarfForBear(), OnHisNose(), LeafAndMore(), LookAtMe(), BearInTheBoot());
        // There he stays.
        scene.Add(AsOne(new TurnsWithQuestions { First = 5 }, Later(Photo(BearInTheBoot(Inside), 0, 0, World.Width))));
        return scene;

        // The blades get the tint and the landscape the mood, so the two arguments must be chosen
        // to fit each other. The boot, the windows and Bear are not tinted.
        static Node Hour(Mood mood, Color light) => AsOne(Landscape(new(Place.Garden, mood), 1.5f, 200, 40), Blades(2, 800, -60, 900, light), Blades(1, -880, -520, 560, light));
        // Makes a new bear for each question, at the left edge and turned to the windows. What he
        // holds is left out except in the third question, where he brings the leaf.
        static Node Bear(Pose does, Sprite? holds = null) => Friend("bear", -690, does, 1.05f, -430, holds).FacingRight();
    }

    /// <summary>What comes of each question's right answer fills the stage until the next one.</summary>
    static void SeenWithEachQuestion(Node scene, IEnumerable<string> answers, params IEnumerable<Node> pages)
    {
        // One node with all the pages is shared by all the names. WithEachQuestion picks the page
        // by the question and not by who was found, so in V5 the bee and the butterfly both bring
        // the fifth page at the end. That is why the pages need the order of the questions, one
        // for each. Later holds the node back until a ComesAlive calls for it.
        var seen = Later(WithEachQuestion(pages.Select(page => Photo(page, 0, 0, World.Width))));
        // The page covers the whole stage, so it must not catch the touches meant for what lies
        // under it.
        seen.Touchable = false;
        // Needs a child "right" under each name. It is done once for each friend, not for each
        // question, so a friend who answers two questions, like the bee in V8, still gets one
        // ComesAlive.
        foreach (var name in answers) scene[name]["right"].Add(new ComesAlive { Does = seen, Stays = false });
        // Added at the end so that it lies over the scene. V5 adds its closing picture after this
        // call, and so that one lies higher still.
        scene.Add(seen);
    }

    /// <summary>
    /// Answers the first question, and the scarf is seen here for the first time. The spider comes
    /// down from y 700 to -130 between .1 and .7.
    /// </summary>
    static Node AScarfForBear() => View(Place.Garden, 1.7f, 200, 0,
        Friend("bear", -380, Pose.Shoulders, 1.9f, -800).FacingRight().Wears(Clothes.Scarf).Feels(Feeling.Happy).Looks(8, 2),
        Spider(420, 700, 1.7f, Pose.Wave).Moves(420, -130, .1f, .6f),
        Blades(2, 860, -480, 760));

    /// <summary>
    /// The bee flies in two legs, the second starting at .4 when the first ends: from (760, 260) to
    /// (380, 330), then down to (-80, -100) in front of Bear's face. His eyes already look down to
    /// where it lands.
    /// </summary>
    static Node OnHisNose() => View(Place.Garden, 2.2f, -200, -40,
        Friend("bear", 0, Pose.Shoulders, 2.45f, -1100).Wears(Clothes.Scarf).Feels(Feeling.Surprised).Looks(0, -8),
        Friend(Bee, 760, Pose.Cheer, .5f, 260).Floating().Moves(380, 330, .1f, .3f).Moves(-80, -100, .4f, .4f),
        Near("wildflowers", -800, -440, 700));

    /// <summary>
    /// Caterpillar and leaf wobble at the same times, .2 and .9, so that it looks like one bite
    /// after the other.
    /// </summary>
    static Node LeafAndMore() => View(Place.Garden, Mood.Evening, 1.7f, 0, -40,
        Friend("bear", -520, Pose.Shoulders, 1.6f, -700).FacingRight().Wears(Clothes.Scarf).Feels(Feeling.Surprised).Looks(8, 0),
        Friend(Caterpillar, 330, Pose.Laugh, 2.2f, -420).Feels(Feeling.Yummy).Wobbles(5, .2f).Wobbles(5, .9f),
        Pic(Bitten, -60, -220, 400).Turned(-30).Wobbles(9, .2f).Wobbles(9, .9f),
        Blades(3, 880, -500, 700, Pink));

    /// <summary>
    /// The sparkle comes at .6, between the butterfly's two turns at .2 and 1, while Bear takes the
    /// photo.
    /// </summary>
    static Node LookAtMe() => View(Place.Garden, Mood.Evening, 1.9f, 260, 0,
        Pic("🌻", 380, -300, 760),
        Friend(Butterfly, 380, Pose.Cheer, 1.75f, -240).Floating().Wobbles(6, .2f).Wobbles(6, 1),
        Friend("bear", -520, Pose.TakeAPhoto, 1.5f, -700).FacingRight().Wears(Clothes.Scarf),
        Big("✨", -240, 130, 220).Comes(.6f));

    /// <summary>
    /// Bear's y once he is in the boot. BearInTheBoot moves him there from 420, a drop of 595. V5's
    /// closing picture passes Inside as the start as well, so that he is there from the beginning
    /// and doesn't fall in again. That picture has First = 5, which comes after the questions 0 to
    /// 4.
    /// </summary>
    const float Inside = -175;

    // The two carry him, and he fits in like a foot.
    static Node BearInTheBoot(float from = 420) => View(Place.Garden, Mood.Night, 1.5f, 100, 40,
        Pic("🌕", 640, 300, 260),
        Friend("bear", -150, Pose.Cheer, 1.1f, from).Wears(Clothes.Scarf).Feels(Feeling.Laughs).Moves(-150, Inside, .4f, .6f),
        Group("house", 0, 0, 0, 0, Boot().At(-100, -400).Sized(.68f), Window(-150, -110).Sized(.9f), Window(200, -240).Sized(.9f),
            Friend(TheSpider, -150, Pose.Laugh, .6f, -190).Floating(), Friend(Caterpillar, 200, Pose.Cheer, .6f, -330).Floating()).Wobbles(4, 1, .3f),
        Friend(Butterfly, -600, Pose.Cheer, 1.1f, -130).Floating().Bobs(0, 50, .3f).Bobs(0, 50, 1.2f),
        Friend(Bee, 350, Pose.Cheer, 1.1f, 30).Floating().Bobs(0, 50, .5f).Bobs(0, 50, 1.4f),
        Blades(2, 860, -480, 800, Blue));

    // Where each letter is written, its word is at home.
    public Node V6()
    {
        // The four texts to trace are also what PlacesOfLetters looks for, so a new one needs its
        // letters and its place below.
        var scene = Tracing(
            ("b", Taught("bee", "b, b, bee.")),
            ("l", Taught("leaf", "l, l, leaf.")),
            ("s", Taught("spider", "s, s, spider.")),
            ("bee", Taught("bee", "It's a bee! Well done!")));
        // The place is found by where the traced text begins in "blsbee": "b" at 0, "l" at 1, "s"
        // at 2 and "bee" at 3, which are the indexes of the four places below. The first "b" wins
        // for the single letter, so the word has to stand at the end. The guide is taken from the
        // finished scene, which is why Tracing is called first.
        return scene.Lying(AsOne(
            new PlacesOfLetters { guide = scene.Get<TracePart>()!.guide, letters = "blsbee" },
            AsOne(
                Landscape(Place.Garden, 1.5f, 200, 0),
                Pic("🌻", 700, -200, 760).Floating(),
                Friend(Bee, 720, Pose.Sit, .5f, -60),
                Near("wildflowers", -780, -430, 640)),
            AsOne(
                Landscape(Place.Forest, 1.5f, 200, 0),
                Near("crown", 780, 440, 900),
                Pic(Leaf, 700, -210, 560).Floating(),
                Friend(Caterpillar, 720, Pose.Eat, .6f, -230),
                Blades(2, -880, -500, 500)),
            AsOne(
                Landscape(new(Place.Meadow, Mood.Night), 1.5f, 0, 0),
                Web(720, 60, 300),
                Friend(TheSpider, 720, Pose.Sit, .6f, -60).Floating(),
                Blades(3, 800, -400, 620, Blue),
                Blades(1, -880, -500, 500, Blue)),
            AsOne(
                Landscape(new(Place.Garden, Mood.Evening), 1.5f, 200, 0),
                Pic("beehive", 720, -120, 620),
                Friend(Bee, 560, Pose.Fly, .45f, 250),
                Friend(Bee, 820, Pose.Fly, .4f, 330),
                Near("wildflowers", -780, -430, 640).Lit(Pink))));
    }

    // Rabbit plays with shadows on a leaf in the moonlight, and who is meant sits in the first row.
    public Node V7()
    {
        // Each riddle has three lines, and below it gets three clues, found by the index of the
        // line; a fourth line would need a fourth clue. The order of the riddles is also the one
        // in which the seats are filled further down.
        var scene = Riddles(
            (Taught("bee", "It's a bee!"), ["I can fly.", "I'm yellow and black.", "Who am I?"]),
            (Taught("caterpillar", "It's a caterpillar!"), ["I'm long and green.", "I eat leaves.", "Who am I?"]),
            (Taught("spider", "It's a spider!"), ["I don't have wings.", "I have eight legs.", "Who am I?"]),
            (Taught("butterfly", "It's a butterfly!"), ["I sleep, and then I can fly.", "I like flowers.", "Who am I?"]));
        // The card loses its colour and shadow, so that the big leaf drawn behind it at the end of
        // this method serves as the card.
        var card = scene["QuizPanel"].Get<Shape>()!;
        (card.Color, card.Shadow) = (Color.Clear, 0);
        // A line may show something of its own, but not who it is.
        foreach (var (who, first, second) in new[]
        {
            ("bee", Wings(), Asks()),
            ("caterpillar", Asks(), Pic(Bitten, 0, 0, 400)),
            ("spider", AsOne(Wings(), Stroke("M -170 -170 L 170 170 M 170 -170 L -170 170", 34, "#FF6B5E", "#E0455A")), Asks()),
            ("butterfly", AsOne(Coat(0, 0, .95f), Pic("💤", 190, 120, 150)), AsOne(Pic("🌷", -130, -10, 330), Pic("🌼", 130, 0, 270))),
        })
        {
            // The first child makes room for the clues, which take its index on the next line.
            scene["QuizPanel"][who][0].Destroy();
            // The three clues are the children 0, 1 and 2, one for each line, and ClueWithEachLine
            // shows the one whose line is being read. Later hides them until then. The last is a
            // question mark in all four riddles, for "Who am I?".
            scene["QuizPanel"][who].Add(AsOne(new ClueWithEachLine { part = scene.Get<SelectQuizPart>()! }, Later(first), Later(second), Later(Asks())), 0);
        }
        // Each bursts out of the leaf in its own way.
        foreach (var (who, to, size) in new[] { ("bee", new Vector2(560, 90), 1.1f), ("caterpillar", new(-40, 30), 1.7f), ("spider", new(0, 20), 1.3f), ("butterfly", new(540, 80), 1.1f) })
        {
            // What the panel shows for the right answer; its first child is the picture that is to
            // burst out.
            var right = scene["QuizPanel"][who]["right"];
            // This has to come before the next line, which puts the burst at index 0 and would
            // make it Children[0]. Growing ends at .8 and moving at 1, so the wobble at 1.1 begins
            // when the friend has arrived.
            right.Children[0].Moves(to.X, to.Y, .4f, .6f).Grows(size, .3f, .5f).Wobbles(9, 1.1f);
            // Index 0 puts the jagged hole behind the friend who comes out of it.
            right.Add(Cut("M -150 20 L -90 -60 L -120 -110 L -20 -90 L 40 -140 L 80 -70 L 160 -60 L 110 20 L 150 90 L 40 80 L -10 140 L -60 80 L -140 100 Z", 10, "#24507A", "#1B3358").Sized(1.55f), 0);
        }
        // The children of this panel are the four seats.
        var seats = scene["ButtonPanel"];
        // The row would set the seats side by side, but from here on each gets its places from its
        // own MovesWithQuestions.
        seats.Remove(seats.Get<Row>()!);
        // The index i picks both the row of places and the friend, and both tables have four
        // entries, so a fifth seat would run past their end.
        foreach (var (i, seat) in seats.Children.Index())
        {
            // The button itself stays and can still be chosen, but its card is no longer seen,
            // just the mushroom and who sits on it.
            var shape = seat.Get<Shape>()!;
            (shape.Color, shape.Shadow) = (Color.Clear, 0);
            // They change places for each riddle.
            int[][] places = [[2, 1, 2, 0], [1, 0, 3, 1], [0, 3, 1, 3], [3, 2, 0, 2]];
            // A row belongs to a seat and a column to a riddle, and each column holds 0 to 3 once,
            // so no two seats meet. Places are 375 apart from -570 on, and the odd ones are 24
            // higher: the bee starts at place 2, (180, 0), and goes to place 1, (-195, 24).
            seat.Add(new MovesWithQuestions { At = [.. places[i].Select(place => (Vector2?)new Vector2(-570 + place * 375, place % 2 * 24))], Seconds = .5f });
            // The button's own picture goes, since the friend is drawn anew on a mushroom. First
            // throws if a seat has no child with a Picture.
            seat.Children.First(c => c.Get<Picture>() is not null).Destroy();
            // Follows the order of the riddles above; if one is changed alone, a seat shows
            // somebody other than its answer.
            var who = new[] { Bee, Caterpillar, TheSpider, Butterfly }[i];
            // Not static, because it uses who from this turn of the loop. Both poses get the same
            // size and height, so the friend doesn't jump when they are swapped.
            Node Sits(Pose pose) => Friend(who, 0, pose, .72f, -75);
            // Two figures of the same friend: one is seen from the start, and the other, cheering,
            // is held back by Later.
            var (waits, does) = (Sits(Pose.Stand), Later(Sits(Pose.Cheer).Bobs(0, 130, .1f).Bobs(0, 130, .8f)));
            // The mushroom comes first, so that both figures are drawn on top of it.
            seat.With(Pic("🍄", 0, -130, 250), waits, does);
            // With the right answer the standing figure gives way to the cheering one, and Stays =
            // false lets it return for the next riddle.
            seat["right"].Add(new ComesAlive { Waits = waits, Does = does, Stays = false });
        }
        // Stalk, leaf and veins are three drawings with one origin, (130, 205), so they have to be
        // moved together.
        return scene.Lying(AsOne(
            Landscape(new(Place.Forest, Mood.Night), 1.5f, 0, 60),
            Pic("soft light", 130, 220, 1300),
            Stroke("M 440 -190 Q 560 -230 620 -400", 34, "#57A845").At(130, 205),
            Cut("M -480 190 Q -500 -110 -210 -230 Q 110 -340 480 -230 Q 500 100 210 220 Q -110 330 -480 190 Z", 20, "#E6FFB8", "#A6E87A").At(130, 205),
            Stroke("M -460 180 Q 0 60 460 -215 M -200 110 Q -220 0 -170 -130 M 60 20 Q 60 -110 120 -230 M -70 70 Q 70 140 190 130", 9, "#8FD66E").At(130, 205)));
    }

    /// <summary>
    /// A method and not one shared node, because it is needed in several places at once, each with
    /// its own copy.
    /// </summary>
    static Node Asks() => Pic("❓", 0, 0, 300).Wobbles(9, .2f);

    static Node Wings() => AsOne(
        Oval(-130, 0, 180, 370, "#FFFFFF", "#8FC4FF").Turned(40),
        Oval(130, 0, 180, 370, "#FFFFFF", "#8FC4FF").Turned(-40)).Wobbles(8, .2f).Wobbles(8, .8f);

    // Hide and seek, while the spider's web grows: whoever is found brings a thread. It is good for more than sitting in.
    public Node V8()
    {
        const string line = "The spider is making a web. Who can help her?";
        // The middle of the web. The spider's place, the web and the thread it hangs from are
        // reckoned from it; the thread starts at y 560 and is 460 long, so it ends at 100, close
        // to the middle at 110.
        const float x = 60, y = 110;
        // The tree crowns and the blades take the tint here; the sunflower and the web are added
        // apart from it and keep their colours.
        static Node Hour(Mood mood, Color light) => AsOne(
            Landscape(new(Place.Garden, mood), 1.3f, 100, 50),
            Near("crown", -330, 150, 1100).Lit(light),
            Near("crown", 460, 170, 1150).Lit(light),
            Blades(1, -860, -60, 800, light),
            Blades(3, 880, -60, 760, light));
        // Kept in a variable because WithCounter needs the part itself at the end, after LooksFor
        // has made a scene of it.
        var part = new C2_L19_V8 { start_str = line, start_clip = Spoken(line) };
        // The names are used again as answers, in the table of moves and for the pages.
        // Caterpillar, snail and pip have blades listed after them, so that the grass hides them
        // partly.
        Node[] friends =
        [
            Playing("spider", x, y, 300, 260, Friend(TheSpider, x, Pose.Stand, .75f, y - 120).Floating()),
            Playing("butterfly", -420, 330, 260, 220, Friend(Butterfly, -420, Pose.Sit, .65f, 240)),
            Playing("bee", -690, 270, 260, 270, Friend(Bee, -700, Pose.Stand, .62f, 130).Floating()),
            Playing("caterpillar", -330, -240, 380, 240, AsOne(Friend(Caterpillar, -330, Pose.Stand, .85f, -370), Blades(2, -230, -420, 300))),
            Playing("leaf", 640, 190, 290, 290, Pic(Leaf, 640, 190, 320)),
            Playing("flower", 260, -180, 220, 330, Pic("🌷", 260, -220, 330)),
            Playing("snail", 520, -250, 330, 260, AsOne(Friend("snail", 510, Pose.Stand, .9f, -390), Blades(1, 560, -440, 280))),
            Playing("pip", 830, -190, 230, 330, AsOne(Friend("pip", 820, Pose.Eyes, .75f, -420), Blades(2, 820, -430, 520))),
        ];
        // With each hour some of them hide where others have been.
        var homes = friends.ToDictionary(f => f.Name, f => f.Position);
        // Names stand for homes: the butterfly is at the leaf's home in the evening and back at
        // its own by night. Questions 0 to 3 are day, 4 to 6 evening and 7 to 9 night. In each
        // hour the seven homes are given out once, so nobody hides on top of another. The spider
        // isn't in the table and stays in its web.
        foreach (var (name, evening, night) in new[]
        {
            ("butterfly", "leaf", "butterfly"), ("leaf", "butterfly", "bee"), ("bee", "bee", "leaf"), ("flower", "pip", "pip"),
            ("pip", "flower", "flower"), ("caterpillar", "caterpillar", "snail"), ("snail", "snail", "caterpillar"),
        })
            friends.First(f => f.Name == name).Add(new MovesWithQuestions { At = [.. Enumerable.Range(0, 10).Select(i => (Vector2?)homes[i < 4 ? name : i < 7 ? evening : night])] });
        // The backgrounds change at 4 and 7, just like the moves above, so the limits must stay
        // the same in both. Spun(i, 300) is tied to answer i, so the web gets one thread more with
        // each of the ten answers. Bee and caterpillar are asked for twice.
        var scene = part.LooksFor(Place.Garden,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => i < 4 ? Hour(Mood.Day, Color.White) : i < 7 ? Hour(Mood.Evening, Pink) : Hour(Mood.Night, Blue))),
                Pic("🌻", -720, -110, 600),
                Stroke("M 0 0 V 460", 7, "#FFFFFFE6").At(x, 560),
                Group("web", x, y, 0, 0, Enumerable.Range(1, 10).Select(i => Spun(i, 300).With(answer: i))),
            ],
            friends,
            ("It's yellow and black, like a little tiger.", "bee"),
            ("It eats, and it eats, and it eats.", "caterpillar"),
            ("Do you like spiders? Say hello!", "spider"),
            ("It's green, and it can't say hello.", "leaf"),
            ("<by=mouse>Good morning! Now I have big red wings!", "butterfly"),
            ("<by=snail>My house is on my back. Who am I?", "snail"),
            ("Peep! I'm so hungry! Who am I?", "pip"),
            ("It can fly, and it sings: Bzz!", "bee"),
            ("It's pink, and it smells so good.", "flower"),
            ("It's long, and it has lots of little feet.", "caterpillar"));
        // Ten pages in the order of the ten questions; the number is the count of threads the web
        // then has. Who is found stands on the side away from the web: left for odd numbers, right
        // for even ones.
        SeenWithEachQuestion(scene, friends.Select(f => f.Name),
            BringsAThread(1, Friend(Bee, -330, Pose.Cheer, 1.9f, -260).Floating().Bobs(0, 60, .1f).Bobs(0, 60, .9f)),
            BringsAThread(2, Friend(Caterpillar, 260, Pose.Laugh, 2, -400), Pic(Bitten, -80, -230, 330).Turned(-30)),
            BringsAThread(3, Friend(TheSpider, -300, Pose.Wave, 2, -330).Floating().Wobbles(6, .2f)),
            // It flies like a kite.
            BringsAThread(4, Pic(Leaf, 330, 20, 760).Wobbles(12, .1f).Wobbles(12, .8f), Friend("🐞", 340, Pose.Cheer, .8f, 0).Floating()),
            BringsAThread(5, Friend(Butterfly, -320, Pose.Cheer, 1.8f, -270).Floating().Bobs(0, 60, .1f).Bobs(0, 60, .9f)),
            BringsAThread(6, Friend("snail", 330, Pose.Wave, 2.1f, -420)),
            BringsAThread(7, Friend("pip", -330, Pose.Eat, 1.8f, -640, Leaf).Feels(Feeling.Yummy)),
            BringsAThread(8, Friend(Bee, 300, Pose.Sing, 1.9f, -260).Floating(), Pic("🎶", 700, 260, 220).Comes(.3f)),
            BringsAThread(9, Pic("🌷", -330, -60, 900).Wobbles(8, .1f).Wobbles(8, .8f), Pic("💖", -40, 260, 220).Comes(.3f)),
            BringsAThread(10, Friend(Caterpillar, 260, Pose.Cheer, 2, -400).Bobs(0, 50, .1f).Bobs(0, 50, .8f)));
        // Comes last, when friends and pages are in the scene; the jumping on the web is the
        // closing picture.
        return WithCounter(scene, part, Jumping()).Ends("pip", "Thank you, Spider! Jump, friends, jump!");
    }

    /// <summary>
    /// The number counts from 1, while the questions above count from 0: number &lt; 5 is the same
    /// as i &lt; 4, and number &lt; 8 the same as i &lt; 7. So the page has the same hour as its
    /// question.
    /// </summary>
    static Node BringsAThread(int number, params IEnumerable<Node> who)
    {
        // Mirrors the page from one answer to the next: 1 puts the web at x 590, -1 at -590.
        var side = number % 2 == 0 ? -1 : 1;
        // The web is drawn with all its threads so far, four on page 4. The cord runs from the
        // finder's side to the web's middle: on page 1 from (-300, -80) to (590, 120). On page 3
        // the spider itself is found and comes in through who, so null stands here, or there would
        // be two of it.
        return View(new(Place.Garden, number < 5 ? Mood.Day : number < 8 ? Mood.Evening : Mood.Night), 1.9f, side * 240, 0,
        [
            Near("crown", side * 640, 40, 1400).Lit(number < 5 ? Color.White : number < 8 ? Pink : Blue),
            Group("web", side * 590, 120, 0, 0, Enumerable.Range(1, number).Select(i => Spun(i, 330))),
            Cord("#FFFFFF", 10, new(side * -300, -80), new(side * 150, -60), new(side * 590, 120)),
            number == 3 ? null : Friend(TheSpider, side * 590, Pose.Cheer, .8f, 0).Floating(),
            .. who,
        ]);
    }

    static Node Jumping()
    {
        // Hangs five jumps on one node, each .9 after the last: with at = .1 they start at .1, 1,
        // 1.9, 2.8 and 3.7. Each lasts .42, so there is a pause on the web in between.
        static Node Jumps(Node who, float high, float at) => Enumerable.Range(0, 5).Aggregate(who, (w, i) => w.Bobs(0, high, at + i * .9f, .42f));
        var web = Web(0, -230, 620);
        // Pressed flat to about a third of its height and made wider, the web lies like a
        // trampoline.
        web.Scale = new(1.25f, .34f);
        // The web comes before the three jumpers, whose feet are near its height of -230. They
        // start at .1, .3 and .5, so they don't go up together.
        return View(Place.Garden, Mood.Night, 1.4f, 0, 40,
            new Confetti(),
            Pic("🌕", -640, 260, 260),
            Blades(1, -820, -160, 900, Blue),
            Blades(3, 840, -160, 900, Blue),
            web,
            Friend(TheSpider, 730, Pose.Cheer, .8f, -330),
            Jumps(Friend("pip", -60, Pose.Jump, .95f, -240).Feels(Feeling.Laughs), 200, .1f),
            Jumps(Friend(Caterpillar, 330, Pose.Cheer, .8f, -200), 260, .5f),
            Jumps(Friend("snail", -430, Pose.Cheer, .8f, -230), 200, .3f),
            Friend(Bee, 160, Pose.Cheer, .6f, 240),
            Friend(Butterfly, -330, Pose.Cheer, .6f, 270));
    }
}
