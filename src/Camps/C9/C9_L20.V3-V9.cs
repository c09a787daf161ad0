/*
 * Builds the screens V3 to V9 of a lesson as node trees. Most methods begin with a table that
 * keeps one question, page or pair in a row. They spread its columns over the lists of a part
 * object, whose play code later walks through them by index or looks children up by name. So the
 * order of rows, the order of children in a scene and names such as "right", "picture" or "place"
 * are agreements with that play code. The static helpers draw backdrops and pieces that several
 * pages share, and things listed later lie over those listed earlier.
 */
namespace Kestova.Camps;

// Who is as wise, as heavy or as quiet as whom? Both are seen side by side.
public sealed partial class C9_L20
{
    // Feet stand above the words.
    const float High = -35;

    /// <summary>
    /// Used twice on the ox's screen in V7, first alone and then on the ox's back, so both show the
    /// same dyed piano.
    /// </summary>
    static readonly string Piano = Dyed("🎹", "#3B3450");

    /// <summary>
    /// The group's height makes up for its own scaling: what stands at High inside it ends at
    /// Ground - 1.1 * High + 1.1 * High, which is Ground. With High at -35 the group lies 38.5
    /// above Ground. The factor 1.1 stands here twice, and both must change together, or the
    /// friends sink or float.
    /// </summary>
    static Node Up(Place place, params IEnumerable<IPiece?> with) =>
        SentenceBook.Subtitled.Picture(View(place, 1.3f, 0, 60, Group("there", 0, Ground - 1.1f * High, 0, 0, with).Sized(1.1f)));

    // Dark stairs, and the light of Pip's torch.
    static Node Cellar(float pip, params IEnumerable<IPiece?> with) => Up(Place.Cave,
    [
        Box(0, 300, 2600, 900, 0, "#2F2947", "#453C63"),
        .. InRows(24, 8, 250, 130, 0, 330).Select((at, i) => Flat("brick", at.X + i / 8 % 2 * 90, at.Y, 190, 80, "#4F466F", 14)),
        Box(0, -420, 2600, 840, 0, "#5C5279", "#3A3253"),
        .. Enumerable.Range(0, 5).Select(i => Box(-920 + i * 90, 200 - i * 45, 90, 480 - i * 90, 6, "#8A7FAE", "#5F557F")),
        Cut("M 0 0 L 1500 -380 L 1500 350 Z", 8, "#FFF0A890").At(pip + 60, 190),
        .. with,
        Friend("pip", pip, Pose.Hold, 1.05f, High, "🔦"),
    ]);

    /// <summary>
    /// Makes five sentences out of two drags each. A row holds the question for the word, the
    /// question for the animal, the whole sentence, the picture seen while choosing and the picture
    /// seen afterwards. Everything that the part gets is drawn from these rows, so a new sentence
    /// needs a new row, but also a look at the slices [..5] and [5..] below, which count on five.
    /// </summary>
    public Node V3()
    {
        (string Ask, string Subject, string Word, string Who, string Animal, Sprite Looks, string Whole, Node Page, Node Both)[] asked =
        [
            ("Grandma has an answer for everything. What's she like?", "Grandma", "wise", "And who reads all night?", "owl", Doing("owl", Pose.Stand), "Grandma is as wise as an owl.",
                Up(Place.Library, Friend("grandma", -330, Pose.PointUp, 1.08f, High), Pic("📚", 330, 130, 430), Pic("💡", -60, 400, 190)),
                Up(Place.Library, Friend("grandma", -330, Pose.Read, 1.08f, High), Friend("owl", 330, Pose.Read, .95f, High), Pic("💡", 0, 400, 190).Comes(.5f))),
            ("<by=mum>Everybody is pulling, but Jun is staying in bed. What's he like?", "Jun", "stubborn", "Who else says no? Hee-haw!", "donkey", Standing, "<by=mum>Jun is as stubborn as a donkey today.",
                Up(Place.Bedroom, Friend("jun", 260, Pose.SleepInBed, .95f, High), Friend("fox", -610, Pose.Pull, .66f, High).AtIt().FacingRight(), Friend("mei", -460, Pose.Pull, .66f, High).AtIt().FacingRight(), Friend("bear", -300, Pose.Pull, .76f, High).AtIt().FacingRight()).Bare(),
                Up(Place.Bedroom, Friend("jun", -360, Pose.SitOnTheGround, 1, High).Feels(Feeling.Angry), Pic(Standing, 360, 170, 560).Wobbles(6, .5f).Wobbles(6, 1.2f)).Bare()),
            ("The nurse has soft hands. What's she like?", "The nurse", "gentle", "Who has soft white wool?", "lamb", Lamb, "The nurse is as gentle as a lamb.",
                Up(Place.Hospital, Friend(Dentist, -260, Pose.Hold, 1.08f, High, "🐥"), Friend("mouse", 300, Pose.SitOnTheGround, 1.1f, High)),
                Up(Place.Hospital, Friend(Dentist, -360, Pose.Promise, 1.08f, High), Friend(Lamb, 330, size: 1.1f, y: High), Pic("💛", 0, 380, 170).Comes(.5f))),
            ("Zarir is smiling, and Bear's cake is gone. What's he like?", "Zarir", "sly", "Who has a red tail and the same idea?", "fox", Doing("fox", Pose.Stand), "Zarir is as sly as a fox.",
                Up(Place.Kitchen, Friend("zarir", -330, Pose.Hush, 1.08f, High).Feels(Feeling.Happy), Friend("bear", 330, Pose.Shrug, 1.08f, High).Feels(Feeling.Surprised), Pic("🍽️", 0, -20, 190)),
                Up(Place.Kitchen, Friend("zarir", -360, Pose.Eat, 1.08f, High, "🍰"), Friend("fox", 360, Pose.Eat, 1.08f, High, "🍰"), Pic("crumbs", 0, -40, 200))),
            ("Pip is walking into the dark cellar. What's she like?", "Pip", "brave", "Who has a big golden head of hair?", "lion", Lion, "Pip is as brave as a lion, with a torch.",
                Cellar(-100, Pic("👀", 640, 240, 190)),
                Cellar(-260, Friend(Lion, 260, Pose.Eyes, .8f, High).Feels(Feeling.Scared).Trembles(.4f))),
        ];
        var book = SentenceBook.Subtitled;
        // One height serves the beginning of the sentence, "as" and both slots, so they read as
        // one line. There are only three places for words, and they are given out by i % 3: "wise"
        // and "sly", the cards 0 and 3, share the first one.
        var (line, places) = (book.Line, book.Words(3));
        // The sizes leave room for "as": the word's slot reaches from -220 to 180 and the animal's
        // from 350 to 650, and 265, where "as" stands, is the middle between them. Whoever widens
        // a slot must move the others.
        Node Slot(string name, float x, float width) => Group(name, x, line, width, 104, new Shape { Color = "#FFE9A8", Radius = 34, Border = 6, BorderColor = Color.Yellow });
        // The name "right" is what setview looks for in the first child of s_parent once the
        // second card has been dropped. It has to be a direct child of the scenery. Under another
        // name it would be passed over without an error, and the final picture would not appear.
        // It comes last so that it covers the page, the paper and the text.
        Node Scenery(string subject, Node page, Node both) => Group("scenery", 0, 0, World.Width, World.Height,
            page, book.Paper(), Text($"{subject} is as", 66, -535, line, 560, align: Align.Right, weight: 800),
            // Then both have the stage to themselves.
            Later(Named("right", AsOne(AsOne(both).Sized(1.15f).At(150, -90)))));
        // Two orders meet here. The problems alternate, word then animal, so that sentence 2 has
        // the questions 4 and 5; Go relies on that when it sets questionNum to sentence * 2 - 1
        // before NextQuestion. The cards lie in blocks instead, first the five words and then the
        // five animals, and dragItems and dragItemList must keep the same order. The sceneries in
        // s_obj are patterns that showcontent copies, so a sentence can be begun again unchanged.
        var part = new C9_L20_V3_Drag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            txt = [.. asked.Select(a => a.Whole)],
            sound = Spoken(asked.Select(a => a.Whole)),
            s_obj = [.. asked.Select(a => Later(Scenery(a.Subject, a.Page, a.Both)))],
            problems = [.. asked.SelectMany(a => new[] { Ask(a.Ask, $"{a.Word},word"), Ask(a.Who, $"{a.Animal},animal") })],
            dragItems = [.. asked.Select(a => new Card { _identifier = a.Word }), .. asked.Select(a => new Card { _identifier = a.Animal, _sprite = a.Looks })],
            dragItemList = [.. asked.Select(a => DragCard(a.Word, SentenceBook.WordWidth, places.Height, longest: 8)), .. asked.Select(a => DragCard(a.Animal, 250, 204, a.Looks))],
            s_parent = Group("picture", 0, 0, World.Width, World.Height),
            s_slot = Slot("word", -20, 400),
        };
        // The word's slot comes first because the first question of each sentence asks for the
        // word. It is also s_slot, whose children showcontent destroys, and so the copied card is
        // gone before the next sentence. The scene below takes both out of slotItemList, so this
        // call has to come before it.
        PlacesFor(part, part.s_slot, Slot("animal", 500, 300));
        // Gives the picture something to show before showcontent runs. That method empties
        // s_parent and puts a copy of s_obj[L_idx] there half a second later.
        part.s_parent.Add(Scenery(asked[0].Subject, asked[0].Page, asked[0].Both));
        // Three words lie there at a time, and then three animals.
        Node[] words = [.. part.dragItemList[..5].Select((card, i) => Home(card, places.At[i % 3].X, places.At[i % 3].Y))], animals = [.. part.dragItemList[5..].Select((card, i) => Home(card, 790, 285 - i % 3 * 216))];
        // ShowPieces switches the children 1 to 4 by number: 1 is the sentence, 2 the words, 3 the
        // animals and 4 the pointing hand. A sentence begins with 1 and 2, the first drop changes
        // to 1, 3 and 4, and the second one leaves none of them. The picture at 0 is not touched.
        // Anything new therefore belongs behind the hand, or the wrong pieces would come and go.
        return On(Place.Zoo, Scene(part,
        [
            part.s_parent,
            Group("sentence", 0, 0, 0, 0, Text("as", 66, 265, line, 100, weight: 800), part.slotItemList[0], part.slotItemList[1]),
            Group("words", 0, 0, 0, 0, words),
            Later(Group("animals", 0, 0, 0, 0, animals)),
            Later(Pic("👇", 500, line + 110, 130, new Springy())),
            FewAtOnce.Of(part.dragItemList[..5], words, 3),
            FewAtOnce.Of(part.dragItemList[5..], animals, 3),
            .. part.s_obj,
        ]));
    }

    // Each answer fills the stage, and those whom it is about have an opinion.
    public Node V4()
    {
        (string Line, Node Page)[][] screens =
        [
            [
                ("Are donkeys stubborn?", View(Place.Mountains, 1.3f, 0, 60, Pic(Standing, 100, -20, 900), Friend("jun", -560, Pose.Ask, 1.15f, Feet).FacingRight())),
                ("They stop when the path is unsafe.", View(Place.Mountains, 1.3f, 0, 60, Pic(Standing, -460, -60, 680), Pic("broken-bridge", 400, -130, 900))),
                ("That isn't stubborn. That's wise!", View(Place.Mountains, 1.3f, 0, 60, Pic(Standing, 300, -40, 760), Pic("🎓", 180, 185, 300), Friend("owl", -460, Pose.Clap, 1.35f, Feet))),
            ],
            [
                ("Are mice quiet?", View(Place.Farm, 1.3f, 0, 60, Friend("mouse", 0, Pose.Hush, 2, -440))),
                ("They sing all night.", View(Place.Farm, Mood.Night, 1.3f, 0, 60, Friend("mouse", -460, Pose.Sing, 1.6f, Feet), Friend("mouse", 60, Pose.Sing, 1.6f, Feet), Friend("mouse", 560, Pose.Drum, 1.6f, Feet))),
                ("Their songs are too high for our ears.", View(Place.Farm, 1.3f, 0, 60, Friend("mouse", -460, Pose.Sing, 1.8f, Feet), Pic("🎶", -60, 430, 200), Friend("bear", 380, Pose.Listen, 1.35f, Feet))),
            ],
            [
                ("Are lions brave?", View(Place.Desert, 1.3f, 0, 60, Friend(Lion, 0, Pose.Cheer, 1.35f, -430))),
                ("They sleep twenty hours a day.", View(Place.Desert, 1.3f, 0, 60, Friend(Lion, 0, Pose.SleepInBed, 1.35f, Feet))),
                ("In the other four they're brave.", View(Place.Desert, 1.3f, 0, 60, Friend("mouse", -560, Pose.Stand, 1.2f, Feet).Feels(Feeling.Surprised), Hiding(330, "🌵", 1.8f))),
            ],
            [
                ("Are owls wise?", View(Place.Forest, 1.3f, 0, 60, Friend("owl", 0, Pose.Read, 1.7f, -420))),
                ("A crow finds the cheese faster.", View(Place.Forest, 1.3f, 0, 60, Pic("🐦‍⬛", -160, -40, 760), Pic("🧀", 420, -140, 480), Friend("owl", -740, Pose.Think, .9f, Feet))),
                ("Next question, please!", View(Place.Forest, 1.3f, 0, 60, Friend("owl", -60, Pose.Shoulders, 1.6f, -420).Feels(Feeling.Angry), Friend("mouse", 600, Pose.Laugh, 1.3f, Feet))),
            ],
        ];
        var part = new C9_L20_V4();
        Tell(part, [.. screens.SelectMany(s => s).Select(t => t.Line)]);
        // Neither the pages nor the groups named after their lines are held back here; only the
        // pictures within them are.
        return On(Place.Forest, Scene(part, screens.Select((screen, s) => Group("page", 0, 0, World.Width, World.Height, screen.Select((thing, i) =>
        {
            // The picture is wrapped in a child named "right" that waits for its line. Only the
            // very first one is there from the beginning, so the stage isn't bare when the part
            // opens.
            var page = Named("right", thing.Page);
            return Group(thing.Line, 0, 0, World.Width, World.Height, s == 0 && i == 0 ? page : Later(page));
        })))));
    }

    /// <summary>
    /// Pairs each line of the song with its own view. In the third one the owl pricks up its ears
    /// and the mouse starts to drum at the same value, Tiptoe. They belong together: if only one
    /// were changed, the owl would listen at the wrong moment.
    /// </summary>
    public Node V5() => Song("bear",
        ("As wise as an owl, as busy as a bee!",
            View(Place.Meadow, 1.3f, 0, 60, Friend("owl", -600, Pose.Dance, 1.25f, -400), Friend("bear", -60, Pose.Sing, 1.2f, -400), Friend("🐝", 520, size: 1.3f, y: -160))),
        ("As gentle as a lamb, that's you and me!",
            View(Place.Meadow, Mood.Evening, 1.3f, 0, 60, Friend("bear", -330, Pose.Hug, 1.35f, -420), Friend(Lamb, 260, size: 1.6f, y: -420))),
        ("As quiet as a mouse when the teacher is near,",
            View(Place.Classroom, 1.3f, 0, 60, Friend("owl", 600, Pose.Read, 1.2f, -400).Does(Pose.Ears, Tiptoe), Friend("mouse", -160, Pose.Hush, 2.1f, -420).Does(Pose.Drum, Tiptoe), Hiding(-760, "scenery/pot plant", .8f))),
        ("As stubborn as a donkey: I'm staying here!",
            View(Place.Farm, 1.3f, 0, 60, Pic(Standing, 480, -40, 760), Friend("bear", -160, Pose.Pull, 1.2f, -400).FacingRight().AtIt(), Friend("mouse", -680, Pose.Laugh, 1.4f, -400))));

    // Nothing else of him can be seen.
    static Node Tail(float x, float y) => AsOne(Stroke("M -60 0 C 90 40 190 -30 150 -130 C 130 -190 170 -230 220 -240", 46, "#F6A93B", "#E58A2B"), Oval(232, 250, 120, 100, "#D2662C", "#B04F20").Turned(20)).At(x, y).Wobbles(7, .4f).Wobbles(7, 1.2f);

    // A long way to the last door.
    static Node Corridor(params IEnumerable<IPiece?> with) => View(Place.Hospital, 1, 0, 60,
    [
        Box(0, 60, 2300, 1300, 0, "#BFE6DA", "#8FCDBE"),
        Cut("M -1150 540 L -330 130 H 330 L 1150 540 Z", 4, "#E9C9A0", "#C99A6B"),
        Cut("M -1150 -600 L -330 -290 H 330 L 1150 -600 Z", 4, "#FFF8E4"),
        Cut("M -640 540 L -170 130 H 170 L 640 540 Z", 4, "#F08A7C", "#D8665E"),
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Cut($"M {side * 450} 190 V -130 L {side * 580} -170 V 255 Z", 8, "#B9743F", "#8F5228"),
            Cut($"M {side * 720} 325 V -215 L {side * 920} -275 V 425 Z", 8, "#B9743F", "#8F5228"),
        }),
        Box(0, 80, 660, 420, 0, "#FFE3A0", "#F5C46F"), Stretched("scenery/door", 0, 40, 230, 340),
        .. with,
    ]);

    // Dark, but for the lamp over the big chair.
    static Node Treatment(float lamp, params IEnumerable<IPiece?> with) => View(Place.Hospital, Mood.Night, 1.5f, 0, 60,
    [
        Box(0, 0, 2300, 1300, 0, "#14123A90"),
        Cut("M -130 0 L -430 800 H 430 L 130 0 Z", 0, "#FFF0A85A").At(lamp, 400), Oval(lamp, -400, 860, 130, "#FFF0A890"),
        Box(lamp, 520, 26, 120, 6, "#DCE6F2"), Cut("M -160 40 Q -150 -90 0 -90 Q 150 -90 160 40 Z", 14, "#F4F8FF", "#9FB4D0").At(lamp, 430), Oval(lamp, 392, 290, 46, "#FFF6C8"),
        .. with,
    ]);

    /// <summary>
    /// Tells a story in ten pages, each with its spoken lines and the view behind them. The
    /// speaker's text may carry a mood after the name, as in "jun worried", and that is given apart
    /// from Feels on the friend in the view. Order within a view is depth: the tail begins at x =
    /// 540, and the door listed after it covers 160 to 640, so only the end of the tail looks out
    /// on the right.
    /// </summary>
    public Node V6() => By(new C9_L20_V6(), () => Story(
        ([(Dentist, "Good morning! Who's next, please?")],
            View(Place.Hospital, 1.3f, 0, 60, Stretched("scenery/open door", 560, 20, 560, 860), Friend(Dentist, 520, Pose.Wave, 1.1f, -380),
                Pic("🪑", -330, -150, 560), Friend("jun", -330, Pose.Sit, 1.15f, -330).Feels(Feeling.Worried), Pic("🧸", 20, -290, 260), Hiding(-780, "scenery/pot plant", .9f))),
        ([("jun worried", "Look! There's a tail behind that door!")],
            Corridor(Tail(600, -190), Stretched("scenery/door", 400, 10, 480, 880), Friend("jun", -330, Pose.Point, 1, -350).FacingRight())),
        ([("jun surprised", "Lion? What are you doing here?")],
            Corridor(Stretched("scenery/open door", 330, 40, 720, 980), Friend(Lion, 330, Pose.Head, 1.4f, -400).Feels(Feeling.Scared).Trembles(.3f), Friend("jun", -560, Pose.Shrug, 1.1f, -400))),
        ([($"{Lion} scared", "Shh! I'm a coat.")],
            View(Place.Room, 1.4f, 0, 60,
            [
                Plank(160, 460, 1300, 60), .. new[] { -240f, 330, 720 }.Select(x => Pic("🪝", x, 425, 130)), Pic("🧥", -240, 170, 480),
                Group("coat", 330, 400, 0, 0, Stroke("M 0 0 L 0 300", 26, "#E9C46A", "#B98B34"), Friend(Lion, 0, Pose.Shoulders, .9f, -625), Pic("👒", 0, -60, 310)).Wobbles(4, .5f),
                Friend("jun", -680, Pose.Think, 1.2f, -420),
            ])),
        ([("jun surprised", "But people say \"as brave as a lion\"!")],
            Corridor(Friend(Lion, 330, Pose.SitOnTheGround, .8f, -230).Feels(Feeling.Shy), Friend("jun", -400, Pose.Hold, 1.8f, -640, "📖"))),
        ([($"{Lion} shy", "People don't see me at the dentist's.")],
            Corridor(Friend(Lion, 0, Pose.Shoulders, 1.9f, -760).Feels(Feeling.Shy))),
        ([("jun friendly", "Then you're as scared as I am. Let's go together!")],
            Treatment(420, Pic("armchair #8FD0F5", 420, -110, 680), Group("both", -420, 0, 0, 0, Together("jun", Pose.ShakeHands, Lion, 0, .95f, -400)))),
        ([(Dentist, "Open wide! Oh my, what big teeth!")],
            Treatment(-280, Friend(Lion, -280, Pose.Stand, 2.4f, -930).OnFace(Pic(Jaws, 0, 0, 0), .41f, .6f).Meant(), Friend(Dentist, 560, Pose.Hold, 1.8f, -800, "dentists-mirror").Feels(Feeling.Surprised))),
        ([($"{Lion} surprised", "Is that all? It only tickled!")],
            Treatment(100, Pic("armchair #8FD0F5", 100, -90, 800), Friend(Lion, 100, Pose.Sit, 1.1f, -320).Feels(Feeling.Laughs), Friend("jun", -600, Pose.Laugh, 1.1f, -420))),
        ([(Dentist, "Today you were both as brave as … as Jun!")],
            View(Place.Street, Mood.Evening, 1.3f, 0, 60, Friend(Dentist, 640, Pose.Clap, 1.2f, -400), Friend("jun", 100, Pose.Hold, 1.2f, -400, "🏅"), Friend(Lion, -480, Pose.Hold, 1.15f, -400, "🏅").Feels(Feeling.Proud)))));

    /// <summary>
    /// Builds five screens, each with one question and three cards to choose from. X and Y tell
    /// where the missing one belongs, Right names the card that fits, and Says holds the two lines
    /// heard after the drop. Seen and Then are measured differently, because Screen puts them into
    /// groups of different height and size.
    /// </summary>
    public Node V7()
    {
        // The ground for those who stand in the Then pictures. It is also the target height of
        // their movements, so that the snail slides along the ground and the two from the seesaw
        // land on it. Screen enlarges and lowers these pictures, and -120 becomes -130 + 1.25 *
        // -120 = -280 there.
        const float foot = -120;
        // What is seen before somebody has come, and then.
        (string Line, Place Place, Node[] Seen, Node[] Then, float X, float Y, string Right, string[] Cards, string[] Says)[] asked =
        [
            ("Grandma is reading. Who is as quiet as a book?", Place.Garden,
                [Pic("bench", 300, 40, 640), Friend("grandma", -295, Pose.Read, .8f, foot - 90)],
                [Pic("bench", 330, 90, 620), Friend("grandma", -420, Pose.Read, .84f, foot).Does(Pose.Ears, 2), Friend("mouse", 330, Pose.Sit, 1.15f, 20).Floating().Does(Pose.Drum, 2), Pic("💥", 640, 290, 230).Comes(2.2f)],
                330, 130, "mouse", [Lion, "mouse", "zarir"], ["I can be quiet.", "But I don't have to be! Boom!"]),
            ("Who is as slow as Grandpa's old car?", Place.Forest,
                [.. Smoke(-60, 190), Pic("🚗", -380, 150, 780)],
                [.. Smoke(-240, 290), Pic("🚗", -440, 60, 640).Moves(-400, 60, 0, 6), Friend("snail", 290, size: 1.7f, y: foot).Moves(330, foot, 0, 6), Pic("🌷", 670, 0, 290)],
                420, 130, "snail", ["rabbit", "fox", "snail"], ["I'm not slow.", "I'm looking at the flowers."]),
            ("The seesaw needs a friend as heavy as Bear.", Place.Playground,
                [Pic("seesaw", 0, 10, 740).Turned(8), Friend("bear", -300, Pose.Sit, .7f, -35).Floating()],
                [
                    Pic("seesaw", 0, 60, 820).Leaves(3.4f),
                    Friend("bear", -330, Pose.Sit, .78f, 70).Floating().Does(Pose.SitOnTheGround, 3.4f).Moves(-400, foot, 3.4f, .3f),
                    Friend("panda", 330, Pose.Sit, .78f, 70).Floating().Does(Pose.SitOnTheGround, 3.4f).Moves(400, foot, 3.4f, .3f),
                    Plank(-130, -40, 330, 46).Turned(18).Comes(3.4f), Plank(150, -50, 300, 46).Turned(-24).Comes(3.4f), Pic("💥", 0, 130, 300).Comes(3.4f).Leaves(4.4f),
                ],
                330, 150, "panda", ["panda", "🐘", "🦛"], ["Hello! You're as heavy as I am.", "Oh. Now we're both down."]),
            ("The piano is too heavy. Who is strong and has two horns?", Place.Farm,
                [Pic(Piano, 330, 95, 580)],
                [
                    Pic(Ox, -140, 125, 760), Pic(Piano, 38, 222, 300),
                    Pic("🐦", 38, 290, 150).Comes(2.2f).Bobs(new Vector2(38, 290), 0, 30, 2.8f), Pic("🎵", 400, 370, 190).Comes(2.4f),
                ],
                -380, 110, Ox, [Standing, Ox, Lion], ["No problem.", "Shall I play something, too?"]),
            ("A kitten is sitting on a branch. Who is gentle?", Place.Garden,
                [Pic("🌳", 460, 110, 640), Bough(280, 60), Pic("🐈", 190, 190, 280)],
                [Pic("🌳", 460, 200, 760), Bough(300, 80), Pic(Lamb, -200, 60, 560), Pic("🐈", -170, 330, 270).Wobbles(6, 2.2f)],
                -240, 130, Lamb, ["fox", Lamb, Standing], ["Come to me, little one.", "Ouch! Your claws aren't gentle."]),
        ];
        // The frame s_parent starts empty, and ShowContent fills it with a copy of obj[L_idx]. The
        // screens themselves are only patterns and stay unplayed, which is why going back or
        // refreshing brings a fresh question. Their names count from 1, while L_idx counts from 0.
        var part = new C9_L20_V7
        {
            s_parent = new Node("screen").Fill(),
            obj = [.. asked.Select((a, i) => Later(Named($"screen {i + 1}", Screen(a.Line, a.Place, a.Seen, a.Then, a.X, a.Y, a.Right, a.Cards, a.Says))))],
        };
        return On(Place.Park, Scene(part, [part.s_parent, .. part.obj]));

        // Makes one complete drag question. All three cards carry the same two lines, since
        // DragItem_Right reads them from the card that was dropped: says[0] is heard first, then
        // says[1], and only then do the buttons come. The ox speaks with the bear's voice.
        static Node Screen(string line, Place place, Node[] seen, Node[] then, float x, float y, string right, string[] who, string[] says)
        {
            // Lifts the picture and the place for the drop by the same amount, so X and Y in the
            // table are measured like the things in Seen. The mouse's place at 130 ends at 260.
            // The cards below don't move with it.
            const float up = 130;
            var voice = right == Ox ? "bear" : right;
            var drag = new C9_L20_V7_Drag
            {
                dragMode = ITemDragDropMode.SizeRemainOneShow,
                problems = [Ask(line, $"{right},place")],
                dragItems = [.. who.Select(w => new Card
                {
                    _identifier = w,
                    _description = says[0],
                    _audio = Spoken(says[0], voice),
                    _rightdescription = says[1],
                    _rightaudio = Spoken(says[1], voice),
                })],
                dragItemList = [.. who.Select(Waiting)],
            };
            // Those who wait have the grass in front to themselves.
            y += up;
            // By now y has been raised, and it must be, or the target would lie 130 below its
            // light. The name "place" is the second half of the answer in the problem above, so
            // the two have to agree. The shape is clear and as large as a waiting card. The scene
            // reads slotItemList afterwards.
            PlacesFor(drag, Group("place", x, y, 430, 430, new Shape { Color = Color.Clear }));
            // The second picture is enlarged by 1.25 around a point 130 below the middle, while
            // the first is only lifted by 130. The same numbers therefore mean different spots: a
            // thing at (330, 20) is seen at (330, 150) in the first and at about (412, -105) in
            // the second.
            var (before, after) = (Group("seen", 0, up, 0, 0, seen), Later(Group("then", 0, -130, 0, 0, then).Sized(1.25f)));
            after.Touchable = false;
            // The name in Right must be among the Cards of its row, letter for letter. Otherwise
            // IndexOf gives -1, and taking that element throws while the scene is being built.
            var card = drag.dragItemList[Array.IndexOf(who, right)];
            // The change of picture hangs on the right card alone. When DragItem_Right shows the
            // child named "right", the pieces in it appear: one holds the pictures before and
            // after, and two hold the card's own face and back. Those two names come from Waiting.
            // The lookup of "right" passes over a missing child silently, so a renamed one would
            // leave the old picture standing.
            card.Add(Later("right", AsOne(new ComesAlive { Waits = before, Does = after }, new Instead { of = card["face"] }, new Instead { of = card["back"] })));
            // DragItem_Right hides the child number 2, which must stay the group with the cards
            // and the light. The landscape and the first picture are joined into child 0 for that
            // reason too, as two separate children would shift the count. The homes lie at (i - 1)
            // * 570, so at -570, 0 and 570; this suits three cards, and a fourth would lie at
            // 1140.
            var scene = Scene(drag,
                AsOne(Landscape(new(place), 1.6f, 0, 320), before),
                drag.slotItemList[0],
                // There is light where somebody is missing.
                Group("cards", 0, 0, 0, 0,
                [
                    Pic("soft light", x, y, 700), Pic("soft light", x, y, 460), Pic("✨", x + 120, y + 110, 110), Pic("✨", x - 130, y - 60, 80),
                    .. drag.dragItemList.Select((card, i) => Group($"home of {card.Name}", (i - 1) * 570, -215, 430, 430, card)),
                ]),
                after);
            return On(place, scene);
        }

        // The second puff is smaller, lies 120 further right and 100 higher, and has the later
        // time, so the smoke seems to climb. The position is that of the lower puff.
        static IEnumerable<Node> Smoke(float x, float y) => [Pic("smoke", x, y, 300).Bobs(0, 40, .3f), Pic("smoke", x + 120, y + 100, 230).Bobs(0, 40, .6f)];

        // Drawn around its own middle, with the thick end 190 to the right and 50 below. At (280,
        // 60) that end comes to (470, 10), close to the trunk of the tree at 460. When the tree
        // moves, the bough must follow, and so must the kitten.
        static Node Bough(float x, float y) => AsOne(Stroke("M 190 -50 Q 120 4 0 0 T -170 10", 34, "#A87048", "#7A4E33"), Pic("🌿", -170, 30, 120)).At(x, y);

        // They wait in the grass, and no card hides them.
        static Node Waiting(string who) => Group(who, 0, 0, 430, 430, new Shape { Color = Color.Clear }, Named("back", AsOne()), Named("face", AsOne(Pic(Looks(who), 0, Size(who) / 2 - 235, Size(who)))), WrongSign(230));

        // Waiting uses this for the height as well: it puts the picture's middle at half its size
        // minus 235, so that the lower edge is at -235 whatever the size. The snail with 420 has
        // its middle at -25, the elephant with 640 at 85, and both stand on the same line.
        static float Size(string who) => who switch { "snail" => 420, Lamb => 430, "panda" => 470, "🐘" or "🦛" => 640, _ => 550 };

        // They only stand there: what they are like is known by their names.
        static Sprite Looks(string who) => who switch
        {
            "snail" => "🐌",
            Ox or Standing or Lamb or "🐘" or "🦛" => who,
            _ => Doing(who, Pose.Stand),
        };
    }

    /// <summary>
    /// Asks five questions with a gap, which the child first completes and then answers. Right is
    /// the index of the fitting word in Words, and IsSo tells whether the sentence is true. Yes and
    /// No are not the replies to the buttons of that name: Yes is heard after a right answer and No
    /// after a wrong one. For the snail, which isn't as fast as a horse, the Yes text follows a tap
    /// on the No button.
    /// </summary>
    public Node V8()
    {
        (string Before, string After, string[] Words, int Right, bool IsSo, string Yes, string No, Node Page, Node Proof)[] asked =
        [
            ("Is a snail as", "as a horse?", ["faster", "fast", "fastest"], 1, false, "Right. A snail isn't even as fast as my grandpa.", "Let them race, and look again!",
                Up(Place.Park, Lanes(60), Pic("🐎", -260, 170, 560), Friend("snail", 280, size: 1.4f, y: High)),
                Up(Place.Park, Lanes(60), Pic("🐎", -260, 170, 560).Moves(-480, 170, .2f, .6f).Bobs(new Vector2(-480, 170), 0, 60, .9f), Pic("🏆", -90, 110, 300).Comes(.8f), Friend("snail", 280, size: 1.4f, y: High))),
            ("Is Bear as", "as a mouse at night?", ["quietly", "quieter", "quiet"], 2, false, "Listen: the windows are shaking!", "Then who is that? Zzzz!",
                Up(Place.Bedroom, Friend("bear", -160, Pose.SleepInBed, 1, High).Wobbles(4, .1f).Wobbles(4, .9f),
                    Pic("🖼️", -640, 300, 260).Turned(14).Wobbles(12, .1f).Wobbles(12, .9f),
                    Friend("mouse", 460, Pose.Stand, 1.1f, High)).Bare(),
                Up(Place.Bedroom, Friend("bear", -160, Pose.SleepInBed, 1, High).Wobbles(4, .1f).Wobbles(4, .8f), Pic("💤", 160, 380, 330).Bobs(0, 60, .2f), Friend("mouse", 460, Pose.Ears, 1.1f, High)).Bare()),
            ("Is this hippo as", "as Dad's car?", ["heavy", "heaviest", "heavier"], 0, true, "Yes, it is, and it doesn't need petrol.", "It is! Don't let it sit on you.",
                Up(Place.Street, HippoAndCar(0)),
                Up(Place.Street, HippoAndCar(90), Friend("dad", 335, Pose.Head, .8f, High))),
            ("Are two kilos of feathers as", "as two kilos of stones?", ["cold", "heavy", "long"], 1, true, "Yes, they are, but you need a bigger bag.", "Both are two kilos. Put them on the scales!",
                Up(Place.Market, OnTheScales()),
                Up(Place.Market, [.. Enumerable.Range(0, 12).Select(i => Pic(Dyed("🪶", "#FFFFFF"), -390, 330, 200).Moves(-800 + i * 112, 130 + i * 173 % 330, i * .05f, .9f).Turns(i * 47 - 200, i * .05f, .9f)), OnTheScales()])),
            ("Pip took one biscuit. Is she as", "as Fox?", ["sly", "slyer", "slyest"], 0, false, "No, she isn't. And where are Fox's ten?", "Count the biscuits again!",
                Up(Place.Kitchen, [Pic("🍪", -350, 60, 170), Friend("pip", -480, Pose.Stand, 1, High), .. Enumerable.Range(0, 4).SelectMany(row => SideBySide(4 - row, 130).Select(x => Pic("🍪", 160 + x, -10 + row * 100, 150))), Friend("fox", 160, Pose.Hush, .95f, High)]),
                Up(Place.Kitchen, Friend("pip", -480, Pose.Point, 1, High), Friend("fox", 160, Pose.Eat, .95f, High, "🍪").Feels(Feeling.Shy), Pic("crumbs", 420, 10, 260))),
        ];
        // Shares of the screen's height, not units. The two halves of the sentence and the yellow
        // frame all reach from .18 - .046 = .134 to .226, so changing these two constants moves
        // the whole line together.
        const float y = .18f, half = .046f;
        var part = new C9_L20_V8 { s_parent = new Node("screen").Fill() };
        // The names and the nesting are needed by the play code. ShowContent opens "picture" and
        // shows the "right" in it after a right answer, and the proof then lies over the page.
        // GoesWhenAsked sits in "sentence" and finds "picture" through the parent, so the two must
        // remain siblings; it hides its own node, and the paper with both halves of the text goes
        // along.
        part.data = [.. asked.Select(a =>
        {
            // Puts the fitting word into the gap, as in "Is a snail as fast as a horse?". The same
            // text is shown and spoken, so what is read is what is heard. Before and After carry
            // no blanks at their ends, because they are added here.
            var whole = $"{a.Before} {a.Words[a.Right]} {a.After}";
            return new C9_L20_V8_Data
            {
                s_obj = Later(Group("seen", 0, 0, World.Width, World.Height,
                    Named("picture", new Node { With = { a.Page, Later(Named("right", a.Proof)) } }.Fill()),
                    new Node("sentence")
                    {
                        With =
                        {
                            new GoesWhenAsked(),
                            SentenceBook.Subtitled.Paper(),
                            C9_L19.Fraction(Text(a.Before, 56, 0, 0, 0, align: Align.Right, weight: 800), .005f, y - half, .46f, y + half),
                            C9_L19.Fraction(Text(a.After, 56, 0, 0, 0, align: Align.Left, weight: 800), .655f, y - half, .995f, y + half),
                        },
                    }.Fill())),
                txt = whole,
                sound = Spoken(whole),
                s_words = a.Words,
                drag_num = a.Right,
                sel_num = a.IsSo ? 0 : 1,
                right_answer = a.Yes,
                right_sound = Spoken(a.Yes),
                wrong_answer = a.No,
                wrong_sound = Spoken(a.No),
            };
        })];
        part.m_Input = C9_L19.WordsAside(new C9_L20_V8_Idx());
        // The number 0 for Yes and 1 for No has to match sel_num, which is 0 for a true sentence,
        // and ShowContent, which takes YesBtn for 0. These two are patterns: rightClicked copies
        // them into s_parent when the sentence is whole, and Clear destroys the copies.
        part.m_yesBtn = Later(Answer("Yes", 0, 200, Color.Green));
        part.m_noBtn = Later(Answer("No", 1, 40, Color.Orange));
        // The frame that is seen and the area that takes the tile are two nodes. "Drop" is only
        // drawn and can't be touched. "takes" is clear and larger, from .11 to .27 in height
        // instead of .134 to .226, so a tile let go a little beside the frame still counts. It
        // fills just the gap between the two texts, .46 to .655.
        return On(Place.Classroom, Scene(part,
        [
            part.s_parent,
            C9_L19.Fraction(Group("Drop", 0, 0, 0, 0, new Shape { Color = Color.Clear, Radius = 30, Border = 8, BorderColor = Color.Yellow, Touchable = false }), .47f, y - half, .645f, y + half),
            C9_L19.Fraction(Group("takes", 0, 0, 0, 0, new Shape { Color = Color.Clear }, new C9_L20_V8_Drag_Slot()), .46f, y - .07f, .655f, y + .09f),
            part.m_Input,
            part.m_yesBtn,
            part.m_noBtn,
            .. part.data.Select(d => d.s_obj),
        ]));

        // The same drawing serves the question with 0, where the hippo keeps still, and the proof
        // with 90, where it hops twice. As nothing else differs, the proof fits exactly over the
        // page.
        static Node HippoAndCar(float hops) => AsOne(
            Pic("seesaw", 0, 0, 800), Pic("🦛", -250, 250, 380).Bobs(0, hops, .2f).Bobs(0, hops, 1.2f), Pic("🚗", 250, 240, 350)).At(-260, 130);

        // The bag is much bigger than the stone, and both are as heavy.
        static Node OnTheScales() => AsOne(
            Pic("seesaw", 0, 0, 820),
            AsOne([.. SideBySide(6, 56).Select((x, i) => Pic(Dyed("🪶", "#FFFFFF"), x, 205 + i % 2 * 36, 190).Turned(i * 16 - 40)),
                Cut("M -160 -170 Q -290 50 -235 165 Q 0 205 235 165 Q 290 50 160 -170 Z", 36, "#F6F0E6", "#D9CDBB"), Text("2 kg", 120, 0, -20, 400, weight: 800)]).Sized(.8f).At(-300, 205),
            Pic("🪨", 300, 195, 330), Box(300, 175, 230, 110, 24, "#FFFDF5"), Text("2 kg", 90, 300, 175, 220, 110, weight: 800)).At(0, 120);

        static Node Answer(string text, int number, float y, Color colour)
        {
            // The two signs are made first because each is needed twice: as a child of the button,
            // where it is seen, and as r_Obj or x_Obj, by which C_Btn_Sel knows it. Calling the
            // helpers again for the second use would give it signs that are not on the button.
            var (mark, sign) = (RightMark(300, 130), WrongSign(110));
            return Panel(text, 775, y, 300, 130, colour, mark, Text(text, 80, 0, 0, 280, color: Color.White, weight: 800), sign, new C_Btn_Sel { idx = number, r_Obj = mark, x_Obj = sign }, new Button());
        }
    }

    /// <summary>
    /// Lays out a memory game of ten pairs, each a word, a picture, the line that joins them and a
    /// page seen when they are found. The numbers in the groups below are rows of this table, so
    /// moving a row changes which cards lie together.
    /// </summary>
    public Node V9()
    {
        // Serves the pages of the pairs and, called with a place alone, the empty backdrops behind
        // the cards.
        static Node In(Place place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 60, with);
        (string Word, Sprite Picture, string Line, Node Does)[] pairs =
        [
            ("busy", "🐝", "As busy as a bee!", In(Place.Garden, Pic("🌻", -330, -120, 620), Friend("🐝", -300, size: 1.4f, y: 60).Feels(Feeling.Asleep), Pic("💤", 100, 400, 230), Box(480, -270, 40, 300, 8, "#9A6238"), Box(480, -60, 460, 230, 30, "#FFF3D6"), Text("BUSY!", 120, 480, -60, 440, weight: 800))),
            ("wise", Doing("owl", Pose.Read), "As wise as an owl!", In(Place.Kitchen, [.. new Color[] { "#5FB878", "#E0527A", "#4C9BE8" }.Select((c, i) => Box(-60 + i * 20, -360 + i * 80, 520 - i * 60, 78, 16, c)), Friend("owl", -40, Pose.Eat, 1.2f, -165, "🍰").Floating()])),
            ("brave", Doing(Lion, Pose.Eyes), "As brave as a lion!", In(Place.Bedroom, Pic("🪑", 160, -150, 560), Friend(Lion, 160, Pose.Head, 1, -140).Floating().Feels(Feeling.Scared).Trembles(), Pic("🐞", -700, -330, 220).Moves(-330, -330, .1f, 2))),
            ("gentle", Lamb, "As gentle as a lamb!", In(Place.Meadow, Friend(Lamb, 0, size: 2, y: Feet), Pic("🦋", -100, 360, 230).Moves(-160, 290, .2f, 1))),
            ("sly", Doing("fox", Pose.Hush), "As sly as a fox!", In(Place.Kitchen, Friend("fox", -330, Pose.Beg, 1.4f, Feet, wears: "nightcap").Dressed(shirt: "#9B7BD4"), Friend("bear", 360, Pose.Hold, 1.3f, Feet, "🎂"))),
            ("stubborn", Standing, "As stubborn as a donkey!", In(Place.Street, Pic("🚌", 480, -60, 820), Pic(Standing, -260, -90, 680), Pic("💥", 160, 330, 260).Comes(.6f))),
            ("quiet", Doing("mouse", Pose.Hush), "As quiet as a mouse!", In(Place.Forest, Friend("bear", 360, Pose.SitOnTheGround, 1.5f, Feet).Feels(Feeling.Asleep).Feels(Feeling.Surprised, 1.5f), Friend("mouse", -330, Pose.Hush, 1.7f, Feet).Does(Pose.Sneeze, 1.2f))),
            ("slow", "🐌", "As slow as a snail!", In(Place.Park, Friend("rabbit", -560, Pose.SitOnTheGround, 1.2f, Feet).Feels(Feeling.Asleep), Friend("snail", 60, size: 2, y: Feet).Moves(160, Feet, 0, 4), Pic("🏆", 700, -240, 340))),
            ("strong", Ox, "As strong as an ox!", In(Place.Mountains, AsOne(Stroke("M 0 0 L 640 0", 18, "#B98B34").At(-330, -150), Pic("🏠", 480, 0, 820), Pic(Ox, -400, -120, 620)).Moves(-110, 0, .2f, 2))),
            ("proud", "🐾🦚", "As proud as a peacock!", In(Place.Garden, Pic("🐾🦚", -260, -60, 760), Pic("🪞", 480, 0, 700).Floating(), Pic("🐾🦚", 480, 0, 330).Mirrored())),
        ];
        // Three misses are forgiven, and the fourth ends the game, since Judge counts up first and
        // then compares with <=. Ten pairs bring 1000 / 10 = 100 points each, and End divides the
        // sum by 10, so the best result is 100. Of counterTargetPos only the position is used.
        var part = new C9_L20_V9 { wrongcount = 3, counterTargetPos = Group("counter to", 621, 462, 0, 0) };
        // The cards come in three groups, and each group must name the same rows in Words and in
        // Pictures, or it could never be cleared. Each row from 0 to 9 occurs once on either side.
        // The demonstration depends on this order: the word card 1 and the picture card 2 are both
        // row 0, "busy" and the bee. Whoever shuffles the first group has to choose firstObj and
        // secondObj anew.
        var sets = CardSets.Lay(part, [.. pairs.Select(p => (p.Word, p.Picture, p.Line))],
            [.. new (int[] Words, int[] Pictures)[] { ([3, 0, 1, 6], [1, 6, 0, 3]), ([5, 2, 4, 9], [4, 9, 5, 2]), ([8, 7], [7, 8]) }
                .Select(g => ((Sprite[])[.. g.Pictures.Select(i => (Sprite)Peeps(pairs[i].Picture))], g.Words, g.Pictures))]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.cardTextItems[1], part.cardImageItems[2], Later(Finger()));
        // Each page is named after its line, because PagesOfPairs looks for a child with the
        // identifier of the picture card that was found. A page whose name doesn't match is
        // skipped silently, and its word doesn't move to the picture either.
        var pages = new Node("pages") { With = { new PagesOfPairs { Pictures = part.cardImageItems }, pairs.Select(p => Later(Named(p.Line, p.Does))) } }.Fill();
        // The pages fill the stage above the cards, and touches have to reach the cards beneath
        // them.
        pages.Touchable = false;
        Node[] there = [.. new[] { Place.Library, Place.Garden, Place.Beach }.Select(place => In(place))];
        var turns = part.textPanel!.Get<PairsInTurn>()!;
        // Adds a backdrop to each group of cards, so that the place changes together with them.
        // Zip stops at the shorter list: with a fourth group and only three places, that group
        // would drop out of the turns.
        turns.Groups = [.. turns.Groups.Zip(there, (cards, place) => (Node[])[.. cards, place])];
        // The backdrops come first and lie under the cards, the pages lie over both, and the
        // finger comes last so that it is seen above all of them.
        return On(Place.Library, Scene(part, [.. there, .. sets, part.counterTargetPos, pages, part.cursorObj]));
    }
}
