/*
 * Describes the lesson about a museum visit, with its cover, words and phrases, and builds the
 * rounds V1 to V4 and V6. Such a round mostly writes its content as a table, fills a part object
 * with questions, talks and cards from it, and hangs drawn nodes and part into one tree. Deal
 * makes the cards and slots for V2 and V8. Much is joined only by index or by name, so a row that
 * is added or moved in one list has to follow in the lists beside it.
 */
using static Kestova.Camps.Exhibits;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Fox sits down on a free block in the museum, and everybody takes photos of the beautiful old fox.</summary>
public sealed partial class C6_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Two tickets for the museum", "🏛️");

    /// <summary>
    /// One entry for each round from V1 to V8, in that order, and Hosts keeps step with it. Each
    /// entry repeats the place in which the round builds its scene, so V5 has the living room and
    /// V6 the classroom; a round that moves needs the change in both spots.
    /// </summary>
    public override Place[] Places => [Place.Museum, Place.Museum, Place.Museum, Place.Museum, Place.LivingRoom, Place.Classroom, Place.Museum, Place.Museum];

    public override string[] Hosts => ["pip", "mouse", "owl", "fox", "grandpa", "pip", "owl", "bear"];

    public override Word[] Words =>
    [
        new("museum", Museum),
        new("statue", Statue),
        new("guide", "guide"),
        new("shield", Shield),
        new("mammoth", Mammoth),
    ];

    public override Phrase[] Phrases => [("Two tickets, please.", "🎟️"), "You mustn't touch the statue."];

    public override Phrase[] Tale => ["Fox stands beside the statues and does not move.", ("People take photos of him, until he sneezes.", "museum")];

    /// <summary>
    /// Each serves as the picture of a person and as the speaker of his lines, so the one who is
    /// seen is the one who is heard.
    /// </summary>
    const string Visitor = "👨🏻‍🦱", Guard = "👮🏻";

    /// <summary>
    /// 40 wider than the world, so 20 stick out on either side and no bright edge is left.
    /// </summary>
    static Node Dark(float strength) => Flat("dark", 0, 0, World.Width + 40, World.Height, Color.Ink.Fade(strength), 0);

    /// <summary>
    /// Runs in three stretches: eight talks with a page each, two pages in the dark, and five
    /// questions. The pages lie in one list in this order, at 0 to 7, 8 and 9, and 10 to 14. In
    /// help, Thing names the card and Who the slot, so both have to be unique in the table.
    /// </summary>
    public Node V1()
    {
        // Now from the door, now so near that one sees a fly.
        static Node Hall(float zoom, float x, params IEnumerable<IPiece?> there) => View(Place.Museum, zoom, x, 60 * zoom - 50, there);
        (string Who, string Line, Node Page)[] day =
        [
            ("pip", "Two tickets, please. One for me, and one for Fox!",
                View(Place.Park, 1.2f, 200, 30,
                    Pic(Museum, 330, 50, 900),
                    Friend("fox", -640, Pose.Wave, 1.3f, -400),
                    Friend("pip", -250, Pose.Count, 1.4f, -400),
                    Table(430, -400, 620, 220, "#C08552"),
                    Leader(430, Pose.Beckon, 1, -400),
                    Pic("🎟️", 290, -110, 220).Comes(1.2f),
                    Pic("🎟️", 560, -110, 220).Comes(1.6f))),
            (Guide, "Follow me! You mustn't touch the statues.",
                Hall(1.3f, -250,
                    Pic(Statue, 560, -60, 720),
                    Leader(-560, Pose.Hold, 1.3f, -400).Walks(-420, .3f),
                    Friend("fox", 120, Pose.Point, 1.3f, -400).FacingRight())),
            ("fox", "My feet hurt. Oh, here's somewhere to sit!",
                Hall(1.5f, 300,
                    Block(260, -420, 560, 230),
                    Friend("fox", -330, Pose.Hold, 1.35f, -420, "🍦").Feels(Feeling.Tired).Moves(260, -190, 1.5f, .7f).Does(Pose.SitOnTheGround, 2.2f))),
            (Visitor, "What a beautiful old fox!",
                Hall(1.1f, 0,
                    Block(230, -400, 420, 190), Friend("fox", 230, Pose.Hold, 1.15f, -210, "🍦"),
                    Friend(Visitor, -420, Pose.TakeAPhoto, 1.3f, -400), Friend("pip", 700, Pose.Mouth, 1.2f, -400).Feels(Feeling.Laughs))),
            (Guide, "Hmm. Is that statue new?",
                Hall(1.9f, -300, Leader(-330, Pose.Think, 2, -820), Block(470, -560, 420, 300), Friend("fox", 470, Pose.Hold, 1.3f, -270, "🍦"))),
            ("mei", "Mum, the statue has an ice cream!",
                Hall(1.4f, 200,
                    Block(330, -420, 460, 190),
                    Friend("fox", 330, Pose.Hold, 1.3f, -240, "🍦"),
                    Pic("🪰", 900, 420, 130).Moves(170, 160, .4f, 1.4f),
                    Friend("mei", -200, Pose.Point, 1.2f, -420),
                    Friend("mum", -640, Pose.Phone, 1.1f, -420))),
            ("fox", "A … a … achoo!",
                Hall(2.4f, 0, Friend("fox", 0, Pose.Sneeze, 2.8f, -1100), Pic("🪰", 160, 90, 150).Moves(1100, 420, 1, .5f))),
            (Visitor, "The statue can sneeze!",
                Hall(1.2f, -200,
                    Block(-400, -400, 460, 190),
                    Friend("fox", -400, Pose.Sneeze, 1.25f, -220),
                    Pic("💨", 0, 130, 360).Moves(250, 130, .2f, 1),
                    // He falls against the switch, and the lights go out.
                    Pic("switch", 850, 190, 190),
                    Friend(Visitor, 420, Pose.Fall, 1.2f, -400).Feels(Feeling.Scared).Moves(540, -400, .3f, .8f))),
        ];
        static Node Asks(string who, float x, Pose pose, float size = 1) => Friend(who, x, pose, size, -430);
        (string Thing, Sprite Picture, string Who, string Line, string Reply, Node[] Before, Node[] After)[] help =
        [
            // Nobody gets what one would think.
            ("shield", PictureOf("shield"), "queen", "The stone queen wants to hide behind something. What does she need?", "Good! Now she's brave again.",
                [Pic("stone/👩🏻‍🦳/Stand", -60, -90, 760).Trembles(), Asks("mouse", -640, Pose.Wave, .8f)],
                [Pic("stone/👩🏻‍🦳/Stand", -60, -90, 760), Pic(Shield, -60, -240, 440), Asks("mouse", -640, Pose.Laugh, .8f)]),
            ("plaster", "🩹", "guide", "Ouch! The guide has bumped her nose. What helps?", "Good! Now she can smile again.",
                [Leader(-60, Pose.Nose, 1.2f, -430).Feels(Feeling.Sad), Asks("mei", -720, Pose.Mouth, .9f), Asks("jun", -460, Pose.Mouth, .9f), Asks("pip", 360, Pose.Mouth, .9f)],
                [Leader(-60, Pose.Hold, 1.2f, -430).Feels(Feeling.Happy).OnFace(Pic("🩹", 0, 0, 0), .17f, .28f), Asks("mei", -720, Pose.Clap, .9f), Asks("jun", -460, Pose.Cheer, .9f), Asks("pip", 360, Pose.Cheer, .9f)]),
            ("crown", "👑", Knight, "The knight wants to be king today. What goes on his head?", "Your Majesty! You look like a king.",
                [Pic(Knight, -60, -60, 780), Pic("🐦", 330, 240, 220)],
                [Pic(Knight, -60, -60, 780), Pic("👑", -60, 300, 260), Asks("pip", -640, Pose.Bow)]),
            ("flag", "🚩", Mammoth, "The mammoth wants to be the guide today. What can he hold up?", "Hooray! Follow the mammoth!",
                [Pic(Mammoth, 60, -60, 880), Asks("fox", -640, Pose.Think)],
                [Pic(Mammoth, 60, -60, 880), Pic("🚩", -350, 60, 330).Mirrored().Wobbles(10, .2f), Asks("fox", -690, Pose.Cheer, .9f)]),
            ("sign", "not a chair", "block", "And the empty block? Write on it: \"This is not a chair.\"", "Fox has read it. Now he's red!",
                [Block(60, -430, 620, 260), Asks("fox", -560, Pose.Walk).FacingRight()],
                [Block(60, -430, 620, 260), Pic("not a chair", 60, 30, 420), Asks("fox", -560, Pose.Head).Feels(Feeling.Spicy)]),
        ];
        // introEndNo comes from day.Length, so a further talk moves the limit by itself. An answer
        // joins card and slot, as in "shield,queen". The reply goes in twice: as text in
        // _wrongDescription, which in spite of its name holds the words for a right answer, and as
        // sound in _extraAudio.
        var part = new C6_L20_V1
        {
            introEndNo = day.Length,
            dragMode = ITemDragDropMode.SlotMultiItem,
            talks = [.. day.Select(d => new TalkModel { contentList = [d.Line], clipList = [Spoken(d.Line, d.Who)], keepPlaying = true })],
            problems = [.. help.Select(h => new Question
            {
                _questionText = h.Line, _questionAudio = Spoken(h.Line), _answer = $"{h.Thing},{h.Who}", _wrongDescription = h.Reply,
                _extraAudio = Spoken(h.Reply),
            })],
        };
        // Rows of help in the order of the cards: flag, shield, sign, crown, plaster. No card has
        // the number of its own question. Each row has to be there once, or a question would have
        // no card.
        int[] order = [3, 0, 4, 2, 1];
        part.dragItems = [.. order.Select(i => new Card { _identifier = help[i].Thing, _sprite = help[i].Picture })];
        part.dragItemList = [.. order.Select(i => DragCard(help[i].Thing, 270, 250, help[i].Picture))];
        // There are three heights, 240, -30 and -300, so cards 3 and 4 get the homes of 0 and 1
        // again.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 770, 240 - i % 3 * 270))];
        // Whoever needs something stands there alone.
        PlacesFor(part, [.. help.Select(h =>
        {
            // Kept in a variable because the slot and Instead need the same node. The slot lies at
            // -150, and the 150 here takes that back, so x in help counts from the middle of the
            // screen; both pictures are lifted by the same 60 and do not jump when they change.
            var before = AsOne(h.Before);
            return Group(h.Who, -150, 0, 1500, 1000, new Shape { Color = Color.Clear }, before.At(150, 60), Later(h.Thing, AsOne([new Instead { of = before }, .. h.After]).At(150, 60)));
        })]);
        // The lights come back one by one.
        var scenes = Named("scenes", Group("", 0, 0, World.Width, World.Height,
        [
            .. day.Select(d => d.Page),
            Page(Place.Museum,
            [
                Dark(.97f),
                .. new[] { (-560f, 120f), (-120, 40), (330, 160), (680, -60) }.Select(at => Pic("👀", at.Item1, at.Item2, 130).Comes(.3f + MathF.Abs(at.Item1) / 700)),
            ]),
            Page(Place.Museum, Dark(.8f),
                Pill("light", 90, -60, 760, 640, "#FFF3B050"),
                Friend("fox", 90, Pose.Stand, .9f).Feels(Feeling.Sad),
                Pic("🔦", -520, -180, 300),
                Pic("🍦", -230, 260, 170).Moves(0, -110, 1, 1.6f),
                Pic("👆", -200, 140, 170).Moves(30, -230, 1, 1.6f)),
            .. help.Select((_, i) => Hall(1.1f + i % 3 * .25f, i * 170 - 340, Dark(.28f - i * .07f))),
        ]));
        // Leaves only the first page visible; a page added after this loop would not be hidden. In
        // the last five pages the darkness .28 - i * .07 falls over .21, .14 and .07 to 0, so the
        // hall is bright again at the fifth question.
        foreach (var later in scenes.Children.Skip(1)) later.Hide();
        // There is one string for each question, with two cards counted as in order, and none
        // holds the card its question needs: question 0 wants the shield, card 1, and has "0,3". A
        // change of order means working these out again.
        return On(Place.Museum,
            Scene(part, scenes,
                Later("Cards", AsOne([WithEachQuestion(part.slotItemList), FewAtOnce.Of(part.dragItemList, homes, 3, "0,3", "0,1", "1,4", "3,4", "0,4"), .. homes])),
                Later("EndFrame",
                    Hall(1.2f, 0, Friend("pip", -640, Pose.Cheer, 1.2f, -400), Friend("fox", -250, Pose.Cheer, 1.2f, -400), Leader(170, Pose.Hold, 1.1f, -400), Pic(Mammoth, 640, -90, 640)))));
    }

    /// <summary>
    /// The words which Deal can hand out. A word it is asked for has to be one of these, or there
    /// would be no card for the answer.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] cards = [("statue", PictureOf("statue")), ("guide", PictureOf("guide")), ("shield", PictureOf("shield")), ("mammoth", PictureOf("mammoth"))];

    // Four names hang at the side, and a sign without one at the other; or three things stand there.
    static Node[] Deal(CardDragPart part, Node[] pictures, bool named, params IReadOnlyList<(string Word, string Place)> asked)
    {
        // Sets the mode and both card lists, so the caller adds only the problems. With named, a
        // card shows its word and has no picture; without it, the picture is the card.
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        (part.dragItems, part.dragItemList) = ([.. cards.Select(c => new Card { _identifier = c.Name, _sprite = named ? null : c.Picture })], [.. cards.Select(c => named ? DragCard(c.Name, 360, 124, longest: 7) : DragCard(c.Name, 290, 262, c.Picture))]);
        // One slot for each question, named after the place and not the word, because words come
        // back. pictures has to be as long as asked and in the same order, since TellsOn takes
        // pictures[i]. The yellow panel is slightly larger than the empty sign at the same spot,
        // so it covers the sign.
        PlacesFor(part, [.. asked.Select((a, i) => Later(a.Place, Group("", -150, 50, 1480, 830,
            new Shape { Color = Color.Clear },
            named ? Group("empty", -540, 260, 430, 128, new Shape { Color = Color.White, Radius = 30, Border = 9, BorderColor = "#F2364D", Touchable = false }) : null,
            Later("right", AsOne(new TellsOn { pictures = pictures[i] }, Panel("name", -540, 260, 440, 136, Color.Yellow, new PopUp(), Text(a.Word, 80, 0, 0, 420, weight: 800)))))))]);
        // Four names fit below each other at 255, 105, -45 and -195. Pictures are taller and have
        // three places, so the mammoth, card 3, gets the home of the statue; V8 passes 3 to
        // FewAtOnce.
        return [.. part.dragItemList.Select((card, i) => named ? Home(card, 758, 255 - i * 150) : Home(card, 780, 250 - i % 3 * 275))];
    }

    // Seen from the side, as one holds a bowl.
    static Node Lying(Node flat)
    {
        // Changes the node it is given, and a scale set before is lost. V8 wraps the turned shield
        // in AsOne first, so the turn stays inside and the squash acts on the group around it: a
        // height of 960 becomes about 403.
        flat.Scale = new(1, .42f);
        return flat.Floating();
    }

    static Question Told(string line, string answer, string reply) => Ask(line, answer).Reply(reply);

    /// <summary>
    /// Each of the four words has two pictures, so the answer needs the picture's number, too. View
    /// is there from the beginning, and Then is what is added to it. The ten bags get their places
    /// from one index: 0 to 5 make three rows of two at the left, i / 6 sends the others 1040 to
    /// the right, and i % 6 / 2 is the row. Bag 9 is at (420, -120).
    /// </summary>
    public Node V2()
    {
        (string Word, Node View, Node[] Then, string Line, string Reply)[] wall =
        [
            ("statue", There(Place.Garden, Mood.Evening, 1.2f, 0, Pic(Lion, -150, -90, 820)),
                [Pic("🐦", -1000, 300, 300).Moves(-210, 260, .2f, .9f), Pic("🕊️", 900, 200, 300).Moves(190, -40, .6f, .9f)],
                "It has a mouth, but it can't roar.", "Birds like to sit on it."),
            ("mammoth", There(Place.Snow, Mood.Snow, 1.1f, 0, Pic(Mammoth, -100, -60, 880), Who("pip", -740, Pose.Shoulders, 1.1f)),
                [Who("mei", 370, Pose.Comb, 1.1f).Comes(.3f)],
                "He's warm, and everybody else is cold.", "His hair is as long as your arm."),
            ("shield", There(Place.Castle, Mood.Day, 1.3f, 200, Pic(Shield, -150, -80, 700)),
                [.. Enumerable.Range(0, 10).Select(i => Pic("🎒", -790 + i % 2 * 170 + i / 6 * 1040, -310 + i % 6 / 2 * 190, 260).Comes(.1f + i * .1f))],
                "You can hide behind it.", "It's heavy, like ten school bags."),
            ("guide", There(Place.Street, Mood.Day, 1.2f, -200, Leader(-150, Pose.Hold, 1.25f, -400)),
                [Who("jun", -900, Pose.Run, 1).Moves(-600, -400, .2f), Who("mei", 900, Pose.Run, 1).Moves(330, -400, .2f)],
                "Ask her! She knows every corner.", "Run, Jun! Run, Mei! Follow the flag!"),
            ("statue", There(Place.River, Mood.Evening, 1.2f, 0, Pic("stone/👦🏻/Fish", -100, -50, 820)),
                [.. Enumerable.Range(0, 4).Select(i => Pic("💦", -360 + i % 2 * 90, -100 - i * 60, 260).Comes(.2f + i * .25f)), Who("🦆", 330, Pose.Stand, 1)],
                "He's grey and hard, and he never moves.", "Look! Water is coming out of his fish."),
            ("mammoth", There(Place.Snow, Mood.Evening, 1.4f, 200, AsOne(Enumerable.Range(0, 4).Select(i => Foot(-760 + i * 330, -330 + i % 2 * 130, 1 - i % 2 * .2f))), Who("mouse", -60, Pose.Shoulders, .8f).Feels(Feeling.Surprised)),
                [Pic(Mammoth, 1300, -40, 860).Moves(260, -40, .2f, 1.4f)],
                "Who is walking here with feet like plates?", "The snow is deep. The feet are very big."),
            ("shield", There(Place.Castle, Mood.Evening, 1.4f, -200, Pic("dragon shield", -150, -80, 700)),
                [Who("panda", 330, Pose.Hold, 1.2f, "🖌️").Comes(.3f), Pic("✨", -30, 130, 260).Comes(.8f)],
                "Its dragon sees everything.", "Somebody gives it new paint every year."),
            ("guide", There(Place.Museum, Mood.Day, 1.2f, 200, [Leader(330, Pose.PointUp, 1.25f, -400), .. new[] { "mei", "jun", "pip" }.Select((f, i) => Who(f, -760 + i * 240, Pose.Stand, .95f))]),
                [Block(30, -330, 260, 160).Comes(.6f), Friend("fox", 30, Pose.Hold, .8f, -170, "🍦").Comes(.6f)],
                "Who is counting the children?", "Eight, nine … where is Fox?"),
        ];
        var part = new C6_L20_V2 { problems = [.. wall.Select((w, i) => Told(w.Line, $"{w.Word},picture {i}", w.Reply))] };
        // Made once and kept: Deal points at these nodes, and the tree below shows them.
        Node[] pictures = [.. wall.Select(w => Group("picture", 0, 0, 0, 0, Later("redboundary", AsOne(w.View.With(Then(w.Then))))))];
        // Has to run before the tree, which reads the slots from part. The names "picture 0" to
        // "picture 7" must be spelled as in the answers above.
        var words = Deal(part, pictures, true, [.. wall.Select((w, i) => (w.Word, $"picture {i}"))]);
        return On(Place.Museum, Scene(part, Named("pictures_panel", AsOne(pictures)), WithEachQuestion(part.slotItemList), Group("cards", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, words), .. words])));

        // size scales the foot and its toes but not the place. The tracks use 1 and .8 in turn,
        // the smaller ones 130 higher, so these look farther away.
        static Node Foot(float x, float y, float size) => AsOne(Oval(x, y, 250 * size, 120 * size, "#A9BEDB", "#8FA8CB"), AsOne(SideBySide(3, 80 * size).Select(toe => Oval(x + toe, y + 72 * size, 70 * size, 44 * size, "#A9BEDB", "#8FA8CB"))));
    }

    // At night the moon shines in, and nobody has to stand still.
    public Node V3()
    {
        static Node Night(float zoom, float x, params IEnumerable<IPiece?> there) => View(Place.Museum, Mood.Night, zoom, x, 60 * zoom - 50, there).Bare();
        // Goes from back to front: frame, view, bars, light. The pane is 430 by 570 in a frame of
        // 500 by 640, so 35 of the frame stay visible all round, and the mask keeps hills and moon
        // inside the pane. Window and light both count from x and move together.
        static Node Moon(float x) => AsOne(
            Box(x, 130, 500, 640, 60, "#A9A2D6", "#7C74B0"),
            Group("window", x, 130, 430, 570, new Mask { Radius = 40 }, Landscape(new(Place.Hills, Mood.Night), .7f), Glowing("🌕", 40, 110, 230)),
            Box(x, 130, 18, 570, 9, "#A9A2D6"), Box(x, 130, 430, 18, 9, "#A9A2D6"),
            Stretched("light from above", x + 230, -130, 900, 900).Turned(-28).Lit("#C9DAFF"));
        // A lady in a frame looks on, with one eye.
        static Node Lady(float x) => Panel("portrait", x, 290, 270, 300, "#D9A441", Flat("canvas", 0, 0, 224, 254, "#8A6B9E", 16),
            Pic("😌", 0, 0, 190, new C6_L20_V3 { charSprites1 = ["😌", "🙂", "😉"], charSprites2 = ["😌"], anim_interval = 1.2f, anim_stop_time = 2, loop_num = 9 }));
        // The torch comes with the pose: Hold has one, and other poses pass null. y can be given
        // because the last page shows him large, at 1.8, with his feet down at -790.
        static Node Watchman(float x, Pose pose, float size, float y = -400) => Friend(Guard, x, pose, size, y, pose == Pose.Hold ? "🔦" : null);
        // The exhibits speak under other names: the lion as "zarir", the mammoth as "panda" and
        // the knight as "robot". The first page has neither speaker nor line. Where the mammoth
        // hides, he is listed before the vase, so the vase is in front of him.
        return On(Place.Museum, By(new C6_L20_V3_Talk(), () => TalkInPictures(
            Night(1.2f, 0, Moon(-620), Lady(-180), Pic(Lion, -500, -150, 560), Pic(Knight, 20, -110, 620).Wobbles(8, .2f), Pic(Mammoth, 560, -40, 780).Bobs(0, 40, .2f, .5f), Pic("🎶", 230, 330, 260)),
            ("zarir", "Has everybody gone? My back hurts!", Night(1.3f, 200, Moon(-560), Pic(Lion, 230, -30, 900).Wobbles(4, .4f))),
            ("panda", "All day long: \"Why are you so hairy?\"", Night(1.5f, -200, Pic(Mammoth, 280, 0, 1000),
                Pic("💭", -600, 130, 720), Friend("mei", -720, Pose.Point, .62f, 0).Floating().FacingRight(), Friend("jun", -500, Pose.Point, .62f, 0).Floating().FacingRight())),
            ("robot", "And I can't reach my nose!", Night(1.9f, 0, Moon(560), Pic(Knight, -200, -160, 1150), Pic("🪰", -330, 200, 170).Moves(-200, 90, .3f, .6f))),
            ("zarir", "Let's play hide and seek!", Night(1.2f, 0, Moon(-300), Pic(Mammoth, 540, -40, 780), Pic(Knight, 0, -110, 620), Pic(Lion, -560, -90, 700).Bobs(0, 50, .2f, .4f))),
            ("panda", "You can't see me!", Night(1.5f, 300, Moon(-600), Pic(Mammoth, 150, -10, 960), Pic("vase", 60, -190, 520))),
            ("zarir", "I can see your bottom, and your ears!", Night(1.3f, -200, Lady(0), Pic(Mammoth, 470, -90, 680), Pic("vase", 420, -230, 360), Pic(Lion, -430, -60, 980))),
            ("panda", "I'm too big for this game.", Night(1.7f, 0, Moon(600), Pic(Mammoth, -130, -20, 1000), Pic("woolly-hat", -260, 400, 250))),
            (Guard, "Who's there?", Night(1.2f, 100, Lady(-560), Pic(Lion, -700, -150, 520), Pic(Knight, -330, -110, 620), Pic(Mammoth, 120, -60, 740), Torchlight(520, -130, -1100), Watchman(700, Pose.Hold, 1.25f))),
            (Guard, "Hmm. I need more sleep.", Night(1.6f, -200, Moon(-600), Lady(-130), Pic(Mammoth, -480, -150, 560), Watchman(420, Pose.Head, 1.8f, -790).Feels(Feeling.Tired))))));
    }

    /// <summary>
    /// A tour of nine exhibits comes first, then questions about the same nine. tour, jokes and
    /// found are joined by index, so a new exhibit needs an entry in each, and asked has to spell
    /// its Name in the same way. asked goes once through all nine and then returns to lantern,
    /// mammoth and abacus.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, string Told, string Who, string Joke, Func<Node, Node> Does)[] tour =
        [
            ("museum", PictureOf("museum"), "Good morning! This is our old museum.", "fox", "It smells of grandpas!", p => p.Trembles()),
            ("mammoth", PictureOf("mammoth"), "Here is the mammoth.", "pip", "Can he knit? He needs a hat!", p => p.Moves(-40, 20, 0, .3f).Moves(0, 20, .4f, .3f)),
            ("statue", PictureOf("statue"), "You mustn't touch the statue.", "fox surprised", "It's touching ME!", p => p.Turns(12, 0, .3f).Turns(0, .4f, .3f)),
            ("shield", PictureOf("shield"), "This shield is very heavy.", "bear hungry", "No, it's a plate. Look, here's my pizza!", p => p.Turns(360, 0, .8f)),
            ("crown", "👑", "A queen wore this crown.", "pip", "On Sundays, or in the bath, too?", p => p.Moves(0, 110, 0, .3f).Moves(0, 20, .4f, .3f)),
            ("vase", "vase", "This vase is five hundred years old.", "fox shy", "I'm not here.", p => p.Turns(-20, 0, .25f).Turns(20, .3f, .25f).Turns(0, .6f, .2f)),
            ("abacus", "🧮", "You can count with the abacus.", "panda hungry", "One cake, two cakes …", p => p.Trembles()),
            ("anchor",
                "⚓", "This anchor is from a big ship.", "mouse proud", "My brother can carry it! … No, he can't.",
                p => p.Turns(25, 0, .3f).Turns(-25, .4f, .4f)),
            ("lantern", "🏮", "And this lantern is as old as my grandma.", "pip happy", "Happy birthday, lantern!", p => p.Grows(1.3f, 0, .4f)),
        ];
        (string Line, string Answer)[] asked =
        [
            ("It's made of iron, and it holds a ship.", "anchor"), ("Beads go left and right.", "abacus"), ("It's gold, and it needs a head.", "crown"),
            ("It's for flowers. Careful with your tail, Fox!", "vase"), ("He has a coat of brown hair.", "mammoth"),
            ("It's red, and there's a candle in it.", "lantern"), ("It stands there all day, and its feet don't hurt.", "statue"),
            ("It goes \"Clang!\" and not \"Ouch!\"", "shield"), ("All the others live in it.", "museum"),
            ("Which one do you need on a dark street?", "lantern"), ("It likes snow, and it never wears a jacket.", "mammoth"), ("What helps you with two plus three?", "abacus"),
        ];
        // Each talk has two turns, first the guide with Told and then the joker with Joke, so
        // there are as many talks as rows in tour.
        var part = new C6_L20_V4
        {
            abc = "Now tap what I tell you!",
            commonAnswer = true,
            talks = [.. tour.Select(t => Turn((Guide, t.Told), (t.Who, t.Joke)))],
            problems = [.. asked.Select(a => new BigQuestion { _questionText = [a.Line], _questionAudio = [Spoken(a.Line, Guide)], _answer = a.Answer })],
        };
        // Whoever makes a joke is right: a moment later it is to be seen.
        const float later = 2.2f;
        static Node Who(string who, float x, Pose pose = Pose.Stand, float size = 1.15f) => Friend(who, x, pose, size, -430);
        // Laid out for a guide at the left, with the joker to the right of the block. Odd rows
        // have the guide at the right, and the page mirrors the whole group, so positions here are
        // written as for even rows. The jokers are there from the start, and what proves the joke
        // waits for later.
        Node[][] jokes =
        [
            [Friend("grandpa", 330, Pose.Wave, .62f, -250).Comes(later), Who("fox", 720, Pose.Nose)],
            [Pic("woolly-hat", 130, 400, 230).Turned(-12).Comes(later), Pic("🧶", 380, -330, 210).Comes(later), Who("pip", 650, Pose.Point)],
            [Who("fox", 560, Pose.Shoulders).Feels(Feeling.Surprised), Pic("🐦", 0, 400, 190).Moves(560, 230, later, .6f), Pic("🐦", -900, 400, 170).Moves(700, 150, later + .3f, .8f)],
            [Pic("whole-pizza", 0, 110, 400).Comes(later), Who("bear", 640, Pose.Hold, 1.15f).Feels(Feeling.Hungry)],
            [AsOne(Pic("💭", 430, 250, 560), Pic("🛁", 430, 250, 270), Pic("👑", 470, 360, 110)).Comes(later), Who("pip", 700, Pose.Think, 1.1f)],
            [Who("fox", 700, Pose.Run).Feels(Feeling.Scared).Moves(1350, -430, later, .8f), Pic("💫", 0, 400, 230).Comes(later)],
            [.. SideBySide(3, 190).Select((x, i) => Pic("🍰", x, 410, 200).Comes(later + i * .3f)), Who("panda", 640, Pose.Count).Feels(Feeling.Hungry)],
            [Who("mouse", 640, Pose.Point, 1.4f).Feels(Feeling.Proud), Friend("mouse", 300, Pose.Push, .9f, -430).AtIt().Comes(later), Pic("💦", 330, 60, 190).Comes(later + .5f)],
            [Pic("🎂", 380, -270, 380).Comes(later), Pic("🎉", -300, 330, 220).Comes(later), Who("pip", 700, Pose.Clap)],
        ];
        // From another side each time, and sometimes the guide stands at the other end.
        var pages = tour.Select((t, i) =>
        {
            // pages is a query and is read once, in the return; a second reading would build new
            // pages around the same joke nodes. Row 0 is the museum itself, so it is larger and
            // does not float. The mammoth measures 760 and not 620, and so sits higher, at 95.
            var thing = i == 0 ? Pic(t.Picture, 0, 90, 860) : Pic(t.Picture, 0, t.Name switch { "mammoth" => 95, "crown" or "abacus" => 20, _ => 38 }, t.Name == "mammoth" ? 760 : 620).Floating();
            // The turns start at 2.2, 2.6 and 3.0 and last .3 each, so one is over before the next
            // begins, and the vase ends upright.
            if (t.Name == "vase") thing = thing.Turns(-24, later, .3f).Turns(20, later + .4f, .3f).Turns(0, later + .8f, .3f);
            // Zoom repeats after three rows and the shift after four, so neighbouring pages
            // differ: row 1 has 1.35 and -40, row 2 has 1.55 and 40.
            return View(new(i == 0 ? Place.Park : Place.Museum), 1.15f + i % 3 * .2f, i % 4 * 80 - 120, 40,
            [
                Leader(i % 2 == 0 ? -650 : 650, i % 2 == 0 ? Pose.Hold : Pose.Point, .98f, -430), Block(0, -430, t.Name == "mammoth" ? 820 : 560, 210), Scenic.Oval(0, -226, 420, 34, "#2E345040"),
                Named("thing", Group("", 0, 0, 0, 0, Label("", 0, -325), thing, Later(Label(t.Name, 0, -325)))),
                i % 2 == 0 ? AsOne(jokes[i]) : AsOne(jokes[i]).Mirrored(),
            ]);
        });
        // What has been found gets its name.
        Node[] exhibits = [.. tour.Select(t =>
        {
            var (name, picture, _, _, _, does) = t;
            // Held in a variable so that Instead can name it: this resting picture gives way to a
            // second one at the same spot, and only that one gets the movement from does.
            var waits = Pic(picture, 0, 20, 240);
            // The group carries the name which asked uses as its answer. Sized up by 1.7, its
            // width of 270 becomes 459, just below the step of 460 between exhibits, so neighbours
            // do not overlap.
            return Group(name, 0, 0, 270, 330,
                new Shape { Color = Color.Clear },
                Block(0, -165, 210, 70),
                Later(Group("right", 0, 0, 270, 330, new Sparkling(), new Instead { of = waits }, does(Pic(picture, 0, 20, 240)))),
                waits,
                Later("Text", Panel("name", 0, -158, 264, 84, Color.Yellow, new PopUp(), new UntilNextQuestion(), Text(name, 56, 0, 0, 250, weight: 800))),
                WrongSign(150)).Sized(1.7f).Calls(part.OnButtonClick);
        })];
        // Takes the answers in the order of the questions, so it follows asked and not tour.
        // Starting at -230 leaves the left side to the guide at -730.
        var near = new AFewAtATime { things = exhibits, now = AFewAtATime.WithOthers(exhibits, asked.Select(a => a.Answer), apart: 3), from = -230, step = 460 };
        // In the order of tour, because SeenThen takes exhibits and found side by side. Three
        // exhibits are asked for twice but have one page each.
        Node[] found =
        [
            Close(Place.Museum, Mood.Evening, Pic(Mammoth, -480, -110, 660), Pic(Lion, 100, -170, 520), Pic(Knight, 600, -130, 600), Friend("fox", 100, Pose.Wave, .7f, -30)),
            Close(Place.Museum, Mood.Day, 200, Pic(Mammoth, 150, -40, 900), Who("fox", -560, Pose.Comb)),
            Close(Place.Museum, Mood.Day, -200, Pic(Lion, 420, -130, 640), Block(-330, -430, 460, 190), Friend("fox", -330, Pose.Knees, 1, -240).Feels(Feeling.Tired)),
            Close(Place.Castle, Who("fox", -260, Pose.Stand, 1.2f).Feels(Feeling.Scared), Pic(Shield, -200, -200, 560),
                Pic("🪨", 800, 300, 230).Moves(100, -60, .1f, .4f).Moves(620, -300, .5f, .5f), Pic("💥", 120, 60, 230).Comes(.5f).Leaves(1)),
            Close(Place.Museum, Mood.Day, 200, Who("fox", -60, Pose.Shrug, 1.3f).Feels(Feeling.Surprised), Pic("👑", -60, 330, 380)),
            Close(Place.Museum, Pic("vase", 330, -100, 700).Turns(-20, .1f, .3f).Turns(16, .5f, .3f).Turns(0, .9f, .3f), Who("fox", -300, Pose.Shoulders, 1.2f).Feels(Feeling.Scared)),
            Close(Place.Classroom, Mood.Day, -200, Pic("🧮", 300, -60, 760), Who("fox", -460, Pose.Count)),
            Close(Place.Beach, Pic("⛵", -480, 60, 700), Pic("⚓", 130, -160, 560), Who("fox", 560, Pose.Pull, 1.15f).AtIt().Feels(Feeling.Effort)),
            Close(Place.Street, Mood.Night, 200, Glow(260, 130, 1500), Pic("🏮", 260, 130, 640).Wobbles(6, .2f).Wobbles(6, 1.1f), Who("fox", -420, Pose.PointUp)),
        ];
        // The same node hangs in the scene and is named by the Instead in ButtonPanel, so this
        // page goes when the exhibits come.
        var tutorial = Later(Page(Place.Museum,
            [Leader(-640, Pose.Hold, 1.3f, -400), Pic(Mammoth, 40, -60, 720), Block(640, -400, 420, 170), Friend("fox", 640, Pose.Hold, 1.1f, -230, "🍦")]));
        return On(Place.Museum,
            Scene(part,
            [
                .. pages,
                tutorial,
                Later("ButtonPanel", AsOne([new HoldsAnswers(), new Instead { of = tutorial }, Leader(-730), Group("exhibits", 0, 0, 0, 0, [near, .. exhibits])])),
                SeenThen(exhibits, found),
            ]));

        static Node Label(string word, float x, float y) => Panel("label", x, y, 330, 84, "#FFFDF5", Text(word, 56, 0, 0, 320, weight: 800));
    }

    /// <summary>
    /// Four pages tell of buying and writing postcards, and six sentences with a gap follow. A row
    /// of gaps reads Before, word, After: "We are in a", "museum", ".". On the first page i * 37 %
    /// 9 - 4 tilts the cards by -4, -3, -2, -1, 0 and 1.
    /// </summary>
    public Node V6()
    {
        (string Line, Node Page)[] told =
        [
            ("I'm buying six postcards.",
                View(Place.Museum, 1.3f, 300, 30,
                [
                    Friend("pip", -560, Pose.Cheer, 1.6f, -410),
                    .. InRows(6, 3, 420, 330, 330, 60).Select((at, i) => Card(new[] { Lion, Mammoth, Shield, Knight, Museum, Mammoth }[i], at.X, at.Y, 390).Turned(i * 37 % 9 - 4).Comes(.2f + i * .2f)),
                ])),
            ("On this one there is a giant with a trunk.", View(Place.Museum, 1.6f, 0, 40, Card(Mammoth, 130, 60, 1150), Friend("pip", -720, Pose.Point, 1.3f, -420))),
            ("On that one there is a lion without a roar.", View(Place.Museum, Mood.Evening, 1.6f, -300, 40, Card(Lion, -130, 60, 1150), Friend("fox", 740, Pose.Shout, 1.2f, -420))),
            ("I'm writing to Grandma, but my pen is tired.",
                View(Place.Classroom, Mood.Evening, 1.7f, 0, 40, Friend("pip", 0, Pose.Write, 2.1f, -520).Feels(Feeling.Tired), Pic("💧", 230, 130, 130))),
        ];
        (string Word, Node[] Seen, string Line, string Before, string After, string Reply)[] gaps =
        [
            ("museum",
                [Pic(Mammoth, 280, -20, 680), Pic(Statue, -190, -80, 480), Friend("fox", -740, Pose.Wave, 1.1f), Friend("pip", -470, Pose.Wave, 1.1f)],
                "Dear Grandma, where are we today?", "We are in a", ".", "There are a thousand rooms, and two toilets."),
            ("mammoth",
                [Pic(Mammoth, -130, 0, 860), Friend("mouse", 400, Pose.Comb, 1.4f)], "Somebody has hair down to his feet.", "The",
                "is very hairy.", "He looks like Uncle on Monday morning."),
            ("statue",
                [Pic(Statue, 180, 0, 820), Friend("fox", -420, Pose.Point, 1.3f), Box(450, -130, 22, 440, 8, "#8E9AAF"), Pic("🚫", 450, 130, 210)],
                "It doesn't eat, and it doesn't sneeze.", "Don't touch the", "!", "But Fox does! Achoo!"),
            ("shield",
                [Friend("pip", 0, Pose.Stand, 1.1f), Pic(Shield, 0, -80, 800)], "I can stand up behind it.", "I'm hiding behind a", ".",
                "Nobody can see me. Not even my feet!"),
            ("guide",
                [Leader(-600, Pose.Hold, 1.2f), Friend("mei", -190, Pose.Clap, 1.1f), Friend("jun", 100, Pose.Clap, 1.1f), Friend("fox", 390, Pose.Clap, 1.1f)],
                "She has a flag and a very loud voice.", "Our", "is great.", "\"Fox! Come down!\" she shouts."),
            ("tickets",
                [Leader(230, Pose.Hold, 1.3f), Table(230, Ground, 620, 240, "#C08552"), Pic("🎟️", 60, -40, 260), Pic("🎟️", 330, -40, 260), Friend("pip", -440, Pose.Point, 1.5f)],
                "Next Sunday we're coming again. What do I say at the desk?", "Two", ", please!", "One for you, Grandma, and one for me."),
        ];
        var part = new C6_L20_V06 { contentList = [.. told.Select(t => t.Line)], clipList = Spoken(told.Select(t => t.Line)) };
        // Joined to gaps by index, so the mammoth in row 1 is in the snow. A seventh gap without a
        // seventh place would throw.
        Place[] places = [Place.Museum, Place.Snow, Place.Garden, Place.Castle, Place.Street, Place.Museum];
        // Six gaps and two spare words go in, so the index list has to name each number from 0 to
        // 7 once. The spares have an empty view and no line of their own.
        var scene = GappedSentences.Of(part, [3, 0, 5, 2, 4, 1, 6, 7], true,
        [
            .. gaps.Select((g, i) => (g.Word, g.Word, View(new(places[i], i % 2 == 0 ? Mood.Evening : Mood.Day), 1.2f, i * 90 - 220, 20, g.Seen), g.Line, g.Before, g.After)),
            // So there is something to choose to the end.
            .. new[] { "statues", "shields" }.Select(word => (word, word, AsOne(), "", "", ".")),
        ]);
        // Three large words at a time.
        var homes = scene["words"].Children.ToArray();
        // The heights 270, 110 and -50 come back after three homes. homes was copied before the
        // next line adds a child to the same node, so that child is not moved with them.
        foreach (var (i, home) in homes.Index()) (home.Position, home.Scale) = (new(745, 270 - i % 3 * 160), new(1.15f));
        // Each card must have its parent by now. A string names two wrong words by their row in
        // gaps: museum has "2,3", statue and shield, and tickets has the two spares, 6 and 7.
        scene["words"].Add(FewAtOnce.Of(part.dragItemList, [.. part.dragItemList.Select(card => card.Parent!)], 3, "2,3", "2,4", "0,4", "1,4", "1,2", "6,7"));
        // Zip joins by position, so dragItems has to be in the order of gaps. It stops at the
        // shorter list, which leaves the spare words without a reply.
        foreach (var (card, (_, _, _, _, _, reply)) in part.dragItems.Zip(gaps)) (card._rightdescription, card._rightaudio) = (reply, Spoken(reply));
        var quiz = Later("Question", new Node().Fill());
        // Puts the whole quiz under one node, so it can wait until the pages are told. The loop
        // needs the copy because moving a piece changes scene.Children, and quiz joins scene only
        // afterwards, or it would be moved under itself.
        foreach (var piece in scene.Children.ToArray()) piece.MoveUnder(quiz);
        scene.Add(quiz);
        // The first page is there at once, and the other three wait for their turn.
        scene.Add(Named("sections", new Node { With = { told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)) } }.Fill()));
        scene.Add(Later("EndFrame", Page(Place.LivingRoom, Friend("grandma", -330, Pose.Read, 1.1f).Feels(Feeling.Happy), Card(Mammoth, 380, 60, 620))));
        return On(Place.Classroom, scene);

        // Inside V6 this hides the Card which other rounds use for dragging. The picture picks its
        // background: the museum gets the park, the mammoth the snow, and anything else the
        // castle. Width sets the rest: 390 gives a height of about 242 and a photo about 367 wide,
        // which leaves a white rim.
        static Node Card(string picture, float x, float y, float width) => Group("postcard", x, y, width, width * .62f,
            new Shape { Color = Color.White, Radius = 18, Shadow = 16, Touchable = false },
            Photo(Page(new Backdrop(picture == Museum ? Place.Park : picture == Mammoth ? Place.Snow : Place.Castle), Pic(picture, 0, -40, 860)), 0, 0, width * .94f));
    }
}
