/*
 * Builds five scenes of a lesson about what a cloud can look like: things and their colours, a
 * missing-word task, a song, a guessing game and a word quiz. Each public method returns one
 * finished tree of nodes, and none of them calls another. In the bigger scenes the content stands
 * first as an array of tuples; texts, sounds, buttons and pages are then made from it by index, so
 * the order of the rows ties them together. A part such as C9_L01_V5 is made before the nodes that
 * need its arrays or its callback. The clouds come from Cloud, which belongs to this same partial
 * class.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What looks like what, and how Puff plays with everybody.
public sealed partial class C9_L01
{
    /// <summary>
    /// Seven rows hold the thing, its colour word, its sentence and its finished page. Sentences,
    /// cards and pages are made from this one array by index, so a row can move only as a whole and
    /// together with its entry in colours.
    /// </summary>
    public Node V2()
    {
        // What lies on Fox's table is a whole world for mice.
        (string Thing, string Colour, string Line, Node Page)[] pages =
        [
            ("🥦", "green", "Look at the broccoli! It looks like a tree for mice.", View(new(Place.Kitchen), 1.8f, 200, 160,
                Friend("fox", 560, Pose.Stand, 2.3f, -960).Feels(Feeling.Surprised), Table(-60, -800, 2000, 470), Pic("🥦", -280, 50, 780), Friend("mouse", -700, Pose.Sleep, .62f, -330), Friend("mouse", 70, Pose.Read, .66f, -350))),
            ("🍌", "yellow", "A banana looks like a smile.", View(new(Place.Kitchen, Mood.Evening), 2, -260, 120,
                Friend("fox", -170, Pose.Stand, 2.5f, -940).OnFace(Banana(0, 0, .72f), .36f, 1), Friend("mouse", 560, Pose.Laugh, 1.1f, -420))),
            ("🍄", "red", "A mushroom looks like a small umbrella.", View(Place.Garden, 1.6f, Mood.Rain,
                Pic("🍄", -360, -20, 860), Friend("mouse", -570, Pose.Stand, .62f, -430).Feels(Feeling.Content), Friend("rabbit", 400, Pose.Shelter, 1.3f, -440))),
            ("🍇", "purple", "Grapes look like a bunch of balloons.", View(new(Place.Hills, Mood.Evening), 1.2f, 0, -60,
                Pic("🍇", 80, 180, 640).Floating().Moves(80, 250, .2f, 2), Friend("mouse", 80, Pose.Head, .9f, -375).Meant().Moves(80, -305, .2f, 2), Friend("fox", -560, Pose.PointUp, 1.2f, -520).FacingRight())),
            ("🥕", "orange", "A carrot is pointed. It's a snowman's nose!", View(new(Place.Snow, Mood.Evening), 1.8f, -200, 60,
                Pic("⛄", 330, -130, 1250), Friend("rabbit", -480, Pose.Beg, 1.5f, -560).Feels(Feeling.Hungry).FacingRight())),
            ("🫐", "blue", "Blueberries look like Mouse's footballs.", View(Place.Playground, 1.5f, Mood.Day,
                Friend("mouse", -380, Pose.Kick, 1.5f, -430, "🫐").FacingRight(), Pic("🥅", 470, -90, 760), Friend("🐸", 470, Pose.Catch, .9f, -400, "🫐"))),
            ("🥐", "brown", "And this looks like the moon.", View(new(Place.Hills, Mood.Night), 1.3f, 0, -40,
                Pic("🥐", 130, 70, 720).Floating().Turned(150), Friend("mouse", 130, Pose.Lie, .8f, 40).Meant(), Pic("💤", 330, 280, 170).Floating().Comes(.6f), Friend("fox", -560, Pose.PointUp, 1.25f, -500).FacingRight())),
        ];
        // Runs parallel to pages: entry i paints the card of row i, lighter for the ground and
        // darker for the word. An eighth row without an eighth colour would throw an index error
        // while the cards are being built.
        Color[] colours = [Color.Green, Color.Yellow, Color.Red, Color.Purple, Color.Orange, Color.Blue, "#B07A4A"];
        // The cards stand in two rows: the first four at x -600, -200, 200 and 600 with y 250, the
        // other three at -400, 0 and 400 with y -100. The blueberries, for example, have i = 5, so
        // x is -400 + (5 - 4) * 400 = 0. Each card also carries its own number in idx, which has
        // to stay equal to its place in txt, sound and obj.
        var part = new C9_L01_V2
        {
            txt = [.. pages.Select(p => p.Line)],
            sound = Spoken(pages.Select(p => p.Line)),
            obj = [.. pages.Select((p, i) => Group(p.Thing, i < 4 ? -600 + i * 400 : -400 + (i - 4) * 400, i < 4 ? 250 : -100, 310, 310,
                new Shape { Color = Color.White, Radius = 60, Shadow = 10 },
                new Hop(),
                Later("color", Group("", 0, 0, 310, 310,
                    Flat("paint", 0, 0, 310, 310, colours[i].Lighter(.45f), 60),
                    Text(p.Colour, 72, 0, -112, 290, color: colours[i].Darker(.45f), weight: 800))),
                Pic(p.Thing, 0, 30, 205),
                new C9_L01_V2_S2 { idx = i }))],
        };
        // The group acts gets eight children for seven things: the first page as it is, six pages
        // wrapped in Later and, at the end, a bare kitchen table with number 7, which has no row
        // in pages. The group things takes the very nodes that part.obj holds, so the part and the
        // scene speak of the same cards.
        return On(Place.Kitchen, Scene(part,
            Group("acts", 0, 0, 0, 0, [.. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)), Later(View(new(Place.Kitchen), 1.8f, 200, 160, Table(0, -800, 2200, 470)))]),
            Group("things", 0, 0, 0, 0, part.obj)));
    }

    /// <summary>
    /// The path counts y downwards, but nodes count it upwards. That's why the brown tips have y
    /// 140, while the ends of the path they cover lie near -145. In the middle the outer curve
    /// reaches 42.5 and the inner one -62.5, so the banana is 105 thick there and about 58 at its
    /// ends. It is drawn around zero first, and only then moved and sized as one piece.
    /// </summary>
    static Node Banana(float x, float y, float size) => AsOne(
        Cut("M -320 -130 C -230 100 230 100 320 -130 L 270 -160 C 180 -30 -180 -30 -270 -160 Z", 18, "#FFE066", "#EDBB2C"),
        Oval(-305, 140, 60, 40, "#7A5438").Turned(35),
        Oval(305, 140, 60, 40, "#7A5438").Turned(-35)).At(x, y).Sized(size);

    /// <summary>
    /// Each picture is a function of found, so one list describes the scene both before and after
    /// the word is in its place. An entry that belongs to one state only is null in the other.
    /// Where a movement depends on found, its amount becomes 0, and the chain of calls stays the
    /// same. The wrong words are one string with commas between them, since "look like" has a space
    /// inside. With the whale, one wave comes before it in the list and one after it, with their
    /// tops at 50 and -285, so the order of the entries matters.
    /// </summary>
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.Bedroom,
        new MissingWord($"{FindTheWord("fluffy")}. Put it on the picture.", "fluffy", "pointed, huge", "Good night! My pillow is fluffy.", new(Place.Bedroom, Mood.Night), found =>
        [
            Cloud("cloud", -60, found ? -210 : -40, 760, found ? "asleep" : "proud"),
            found ? Friend("pip", -60, Pose.Lie, 1.3f, -130).Meant() : Friend("pip", -640, Pose.Clap, 1.3f),
            found ? Pic("💤", 330, 220, 190).Floating() : null,
        ]),
        new MissingWord("Now find [pointed].", "pointed", "fluffy, strange", "Ouch! It's very pointed.", new(Place.Desert, Mood.Evening), found =>
        [
            Pic("🌵", 130, -70, 700),
            found ? Cloud("cloud", 130, 270, 460, "effort").Bobs(0, 90, .2f).Bobs(0, 90, 1) : Cloud("cloud", -480, 130, 460, "asleep").Moves(-330, 130, .2f, 2),
        ]),
        new MissingWord("Find the word [huge].", "huge", "strange, look like", "A huge whale, and a very small boat!", new(Place.Sea), found =>
        [
            Flat("wave", 0, -300, 2300, 700, "#3D9BFF", 0), Pic("🐋", -130, 60, 1300).Floating().Bobs(0, found ? 70 : 0, .2f),
            found ? Pic("💦", -330, 420, 330).Floating().Comes(.3f) : null,
            Flat("wave", 0, -450, 2300, 330, "#3D9BFF", 0), Pic("⛵", 420, found ? -160 : -230, 130).Floating().Wobbles(12, .3f),
        ]),
        new MissingWord("Now find [strange].", "strange", "look like, fluffy", "Ears, a sail and three legs? That's strange!", new(Place.Street), found =>
        [
            Cloud("strange", 60, -10, 860, found ? "happy" : "surprised").Wobbles(found ? 9 : 0, .2f).Wobbles(found ? 9 : 0, .9f),
            Friend("owl", -560, found ? Pose.Laugh : Pose.Think, 1.3f, -360),
        ]),
        new MissingWord("And the last words: [look like].", "look like", "pointed, huge", "We look like twins!", new(Place.Meadow, Mood.Evening), found =>
        [
            Cloud("rabbit", 210, -10, 800, found ? "proud" : "happy").Bobs(0, found ? 60 : 0, .2f),
            Friend("rabbit", -380, found ? Pose.Laugh : Pose.SitOnTheGround, 1.3f, -370).FacingRight(),
        ]));

    /// <summary>
    /// Four sung lines, each with its own view. The last two numbers of Moves are when it starts
    /// and how long it takes, so the sheep's three flights follow one another: the first ends at .2
    /// + 1.2 = 1.4 and the next begins at 1.6, that one ends at 2.6 and the last begins at 2.8. If
    /// one gets longer, the later starts must move too.
    /// </summary>
    public Node V6() => Song("mei",
        ("What do you look like, cloud in the sky?", View(Place.Beach, 1.5f, Mood.Day,
            Friend("mei", -430, Pose.PlayTheGuitar, 1.7f, -480), Cloud("cloud", 380, 190, 620, "proud").Wobbles(6, .4f).Wobbles(6, 1.2f), Pic("🦀", 460, -330, 230))),
        ("A fluffy white sheep that is learning to fly!", View(Place.Farm, 1.3f, Mood.Evening,
            Cloud("sheep", 800, 170, 620).Moves(330, 270, .2f, 1.2f).Moves(60, 120, 1.6f, 1).Moves(-160, 270, 2.8f, 1),
            Pic("🐑", -640, -220, 460), Pic("🐑", 560, -290, 330), Pic("🐑", 100, -310, 260))),
        ("What do you look like, pointed and tall?", View(Place.Castle, 1.3f, Mood.Evening,
            Cloud("hat", 260, 60, 900, "proud"), Friend("mei", -480, Pose.PointUp, 1.5f, -440).FacingRight())),
        ("A strange fluffy castle, and that isn't all!", View(new(Place.Hills, Mood.Night), 1.4f, 0, 60,
            Pic("soft light", 160, 60, 1500).Floating(), Cloud("castle", 160, 40, 940), Friend("mei", -560, Pose.Sing, 1.4f, -430).FacingRight(), Friend("mouse", 160, Pose.Wave, .55f, 230).Meant().Comes(1.2f), Pic("🌙", 760, 360, 230).Floating())));

    // Mum and Puff play a guessing game all day long. In the end Puff is too tired to be in the sky.
    public Node V5()
    {
        (string Line, string Hint, string Reply, string Like, Sprite[] Three, Backdrop Place, IEnumerable<IPiece?> Found)[] asked =
        [
            ("What does Puff look like?", "It has a flat beak.", "Yes! And this duck thinks it's her mum.", "duck", ["🦆", "🐇", "🐢"], new(Place.River),
                [Cloud("duck", 330, 60, 900, "surprised"), Pic("🦆", -330, -230, 460).Moves(-190, 10, .1f, .6f), Pic("💕", 20, 330, 210).Floating().Comes(.8f)]),
            ("And what does it look like at the beach?", "It has pointed towers.", "A castle! And here comes its king.", "castle", ["🐚", "⛵", "🏰"], new(Place.Beach, Mood.Evening),
                [Cloud("castle", 230, 60, 940), Pic("🦀", 1100, -280, 460).Moves(520, -280, .1f, .8f), Pic("👑", 1100, -60, 210).Floating().Moves(520, -60, .1f, .8f)]),
            ("Fox is hungry! What does Puff look like?", "It stands in a cone.", "Stop, Fox! Don't eat Puff!", "ice cream", ["🍩", "🍦", "🍉"], new(Place.Park),
                [Cloud("ice cream", 540, 60, 940, "effort").Wobbles(7, .3f).Wobbles(7, 1), Friend("fox", 60, Pose.Jump, 1.15f, -400).Feels(Feeling.Yummy).FacingRight()]),
            ("Brr! What does Puff look like now?", "It's wearing a hat.", "A snowman! They look like brothers.", "snowman", ["⛄", "🐧", "🎁"], new(Place.Snow, Mood.Evening),
                [Cloud("snowman", 520, 20, 900), Pic("⛄", -60, -60, 800).Wobbles(7, .2f).Wobbles(7, 1)]),
            ("Good night, Puff! What do you look like?", "It has long ears.", "A rabbit! Good night, bunny.", "rabbit", ["🦔", "🐸", "🐇"], new(Place.Meadow, Mood.Night),
                [Cloud("rabbit", 130, 60, 920, "asleep"), Pic("🐇", 680, -230, 440), Pic("💤", 560, 330, 230).Floating().Comes(.5f)]),
        ];
        // Everything that can be chosen in any question, each thing once, in order of first
        // appearance: fifteen entries give fourteen things, because the rabbit is in two
        // questions. This relies on two sprites made from the same text being equal.
        Sprite[] things = [.. asked.SelectMany(a => a.Three).Distinct()];
        // A thing's place in things is its number everywhere below: in the answers, in the buttons
        // and in the lists of what is on show. A thing that isn't there gives -1, and no button
        // sends that.
        int Number(Sprite thing) => Array.IndexOf(things, thing);
        // The answer is kept as text, the number of the thing that the cloud looks like: 0 for the
        // duck, 5 for the castle, 7 for the ice cream, 9 for the snowman and 1 for the rabbit. The
        // morning question is added after the five rows, so there are six problems, and it has no
        // three things of its own.
        var part = new C9_L01_V5
        {
            problems =
            [
                .. asked.Select(a => Asks(a.Line, a.Hint, $"{Number(ThingLike(a.Like))}", a.Reply)),
                Asks("Good morning! What does Puff look like today?", "I can't see it!", "", "It looks like a bed. Shh!"),
            ],
        };
        // One button for each thing, shared by the questions, and all of them made at the same
        // spot; AFewAtATime below is told which belong to which question. Each sends its own i to
        // the part, so the array must keep the order of things.
        Node[] buttons = [.. things.Select((thing, i) => Group(thing.Name, 0, -225, 420, 400, new Shape { Color = Color.Clear }, Pic(thing, 0, 0, 400), WrongSign(160)).Calls(part.OnButtonClick, i))];
        // The group Clouds has one view per problem, in the same order: five skies from the rows
        // and then the sunny meadow for the morning question. A new row brings its sky along by
        // itself, but a new question written by hand needs a view by hand as well.
        var main = Group("Main", 0, 0, World.Width, World.Height,
            Landscape(new(Place.Meadow), 1.3f, 0, 60),
            Later("blue", AsOne(Cloud("cloud", 260, -170, 860, "asleep"), Pic("💤", 640, 190, 260).Floating(), Friend("mouse", 260, Pose.Sleep, .9f, 30).Meant())),
            Group("Clouds", 0, 0, 0, 0,
            [
                new TurnsWithQuestions(),
                .. asked.Select((a, i) =>
                {
                    // The cloud already has the shape that is asked for, and what happens after
                    // that waits in the node "true". The names "cloud" and "true" come back in
                    // each of these skies, so they say something only within one sky.
                    var sky = View(a.Place, 1.3f, 0, 60, Named("cloud", Cloud(a.Like, 200, 215, 540, "proud")), Later("true", AsOne(a.Found)));
                    // Sits on the sky itself, beside the two named nodes. The sunny meadow at the
                    // end has neither of them and gets none.
                    sky.Add(new CloudComesTrue());
                    // Only the sky of the first question isn't wrapped in Later.
                    return i == 0 ? sky : Later(sky);
                }),
                Later(View(new(Place.Meadow), 1.3f, 0, 60, Pic("☀️", 330, 200, 400).Floating())),
            ]),
            Named("mother", Friend("mum", -700, Pose.Explain, .88f, -400)));
        // Enlarges the landscape, the skies and Mum by a tenth. Panel is a sibling of main, so the
        // bubble and the buttons keep their size.
        main.Zoom = 1.1f;
        // The bubble's tip is a square of 70 turned by 45 degrees. Its centre lies at -90, close
        // to the lower edge at -95, so roughly 44 of it looks out below. The strings in now run
        // parallel to asked: "0,1,2" for the first question, "12,13,1" for the last, where the
        // rabbit keeps its early number. Starting from -250 in steps of 460, three buttons come to
        // -250, 210 and 670.
        return Scene(part,
            main,
            Later("Panel", AsOne(
                Panel("bubble", -560, 290, 600, 190, Color.White, new Node("tip") { Position = new(-120, -90), Size = new(70, 70), Angle = 45, With = { new Shape { Radius = 12 } } }),
                Named("textUI", Text("", 62, -560, 290, 540, 170, weight: 800)),
                Group("Buttons", 0, 0, 0, 0, buttons),
                AsOne(new AFewAtATime { things = buttons, now = [.. asked.Select(a => string.Join(',', a.Three.Select(Number)))], from = -250, step = 460 }))));

        // Mum speaks the question and the reply; the hint is only given as text. The reply goes
        // into the fields named _wrong…, though it reads as what she says when the cloud has been
        // recognised, such as "A castle! And here comes its king."
        static Question Asks(string line, string hint, string answer, string reply) => new()
        {
            _questionText = line,
            _questionAudio = Spoken(line, "mum"),
            _extraQuestion = hint,
            _answer = answer,
            _wrongDescription = reply,
            _wrongAudio = Spoken(reply, "mum"),
        };
    }

    /// <summary>
    /// The rabbit is also the answer for any text without an arm, so a new shape needs its own arm
    /// here. What comes back must be among that question's Three as well, or none of the things on
    /// show would be right.
    /// </summary>
    static Sprite ThingLike(string cloud) => cloud switch { "duck" => "🦆", "castle" => "🏰", "ice cream" => "🍦", "snowman" => "⛄", _ => "🐇" };

    /// <summary>
    /// Words whose picture is special to this lesson have an arm, and the rest go on to PictureOf.
    /// Of the words in the quiz below, those are "fluffy", "pointed", "huge" and "look like".
    /// </summary>
    static Sprite PictureFor(string word) => word switch
    {
        "cloud" or "strange" => Puff.Like(word),
        "rain" => "🌧️",
        "umbrella" => "☂️",
        "shadow" => PipsShadow,
        "shape" => Shapes,
        _ => PictureOf(word),
    };

    // Puff grows with every right answer. Each of them turns the page.
    public Node V9()
    {
        (string Line, string Answer, string[] Three, Backdrop Where, Node Then)[] asked =
        [
            ("It's white, and it floats in the sky.", "cloud", ["umbrella", "cloud", "shape"], new(Place.Hills),
                View(new(Place.Hills), 2.2f, 0, -160, Cloud("cloud", 60, -90, 1150).Bobs(0, 40, .2f).Bobs(0, 40, .9f), Friend("mouse", 60, Pose.Jump, .8f, 170).Meant())),
            ("It falls from above and fills your boots.", "rain", ["rain", "fluffy", "shadow"], new(Place.Street, Mood.Rain),
                View(new(Place.Street, Mood.Rain), 1.7f, 0, 60, [.. Drops(-160, 480, 260), Cloud("cloud", 160, 330, 900, "proud", isGrey: true), Pic("rubber-boots", 160, -210, 560), Friend("pip", -520, Pose.Cry, 1.6f, -500)])),
            ("Hold it up, and you stay dry.", "umbrella", ["pointed", "huge", "umbrella"], new(Place.Garden, Mood.Rain),
                View(Place.Garden, 1.5f, Mood.Rain, Pic("☂️", 190, 130, 900).Floating(), Cloud("cloud", 200, -150, 640, isGrey: true), Friend("mei", -500, Pose.Laugh, 1.5f))),
            ("The elephant is too big for the bus. He's …", "huge", ["fluffy", "huge", "rain"], new(Place.Street),
                View(Place.Street, 1.3f, Mood.Day, Friend("🐘", 130, Pose.Cheer, 1.9f, -430), Pic("🚌", -560, -270, 380).Wobbles(6, .3f), Friend("mouse", 700, Pose.Shrug, .8f, -430))),
            ("A kitten feels like this when you stroke it.", "fluffy", ["fluffy", "strange", "pointed"], new(Place.LivingRoom, Mood.Evening),
                View(new(Place.LivingRoom, Mood.Night), 1.7f, 0, 60, Cloud("cloud", 60, -110, 1150, "asleep"), Pic("cat sleeps", 60, 260, 620).Floating(), Pic("💤", 480, 380, 200).Floating().Comes(.4f))),
            ("Careful! A needle is like this at one end.", "pointed", ["huge", "umbrella", "pointed"], new(Place.Desert),
                View(Place.Desert, 1.4f, Mood.Evening, Pic("🌵", 60, -80, 700), Pic("🎈", 760, 300, 460).Floating().Moves(300, 190, .1f, .6f).Leaves(.7f), Pic("💥", 300, 190, 560).Floating().Comes(.7f), Friend("mouse", -500, Pose.Ears, 1.4f))),
            ("Three legs, a sail and ears? That's …", "strange", ["shape", "strange", "fluffy"], new(Place.Zoo),
                View(Place.Zoo, 1.4f, Mood.Day, Cloud("strange", 260, 30, 940, "proud").Bobs(0, 70, .2f).Bobs(0, 70, 1), Friend("grandpa", -480, Pose.TakeAPhoto, 1.4f).FacingRight())),
            ("Twins have the same face. They … each other.", "look like", ["look like", "rain", "huge"], new(Place.Playground, Mood.Evening),
                View(Place.Playground, 1.5f, Mood.Evening, Friend("pip", -330, Pose.Cheer, 1.6f, -430), Friend("pip", 330, Pose.Cheer, 1.6f, -430))),
            ("It's dark, and it follows you in the sun.", "shadow", ["pointed", "shape", "shadow"], new(Place.Beach, Mood.Evening),
                View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60, Pic("soft light", 260, 60, 1700).Floating(), ShadowOf(Doing("mouse", Pose.Cheer), 1000).At(300, 30), Friend("mouse", -460, Pose.Cheer, 1, -420))),
            ("A circle is one, and a triangle is one, too.", "shape", ["shape", "look like", "rain"], new(Place.Meadow, Mood.Evening),
                View(Place.Meadow, 1.4f, Mood.Evening, Alive("circle", -330, -60, 640).Bobs(0, 70, .1f).Bobs(0, 70, .9f), Alive("triangle", 360, -60, 700).Bobs(0, 70, .5f).Bobs(0, 70, 1.3f))),
        ];
        // Each Answer must be spelled exactly like one of its Three, since the word itself names
        // its spot. Zip stops at the shorter side, so a fourth word would vanish without an error.
        // The first page has no extra cloud; after it the cloud grows by 19 a page, from 259 to
        // 411 on the tenth. The zoom goes round through 1.2, 1.3 and 1.4, and the view shifts by
        // 60 on every second page.
        var quiz = AskOnPages(Place.Hills, "pip", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, View(a.Where, 1.2f + i % 3 * .1f, i % 2 * 60, 40,
        [
            i == 0 ? null : Cloud("cloud", -740, 130, 240 + i * 19, i % 2 == 0 ? "happy" : "proud"),
            .. a.Three.Zip(new float[] { -340, 150, 640 }, (word, x) => Spot(word, x, 10, 460, 640, AsOne(Pic(PictureFor(word), x, word is "cloud" or "rain" ? 70 : 10, 450).Floating(), Sign(word, x, -250, 80)), [])),
        ])).Then(a.Then))]);
        // The counter needs the quiz part that AskOnPages has put into the tree. The exclamation
        // mark only quiets the compiler, so a quiz without that part would pass null on. The view
        // is the closing picture, and Pip's words come at the very end.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, View(new(Place.Hills, Mood.Evening), 1.3f, 0, 20,
            Pic("soft light", 200, 80, 1700).Floating(),
            Cloud("Pip", 190, 20, 960),
            Friend("pip", -480, Pose.Cheer, 1.3f, -440),
            Friend("mei", 780, Pose.Clap, 1.1f, -440))).Ends("pip", "Puff, now you look like … me!");
    }

    /// <summary>
    /// Eyes and mouth have fixed sizes, and only the shape follows size, so a much smaller shape
    /// would be too small for its face. All of it is laid out around zero and then moved as one,
    /// which keeps the face on the shape when it bobs.
    /// </summary>
    static Node Alive(string shape, float x, float y, float size) => AsOne(ShapeOf(shape, 0, 0, size), Oval(-60, 0, 44, 60, Color.Ink), Oval(60, 0, 44, 60, Color.Ink),
        Cut("M -60 -20 Q 0 10 60 -20 Q 50 60 0 60 Q -50 60 -60 -20 Z", 10, "#B23A5E").At(0, -80)).At(x, y);
}
