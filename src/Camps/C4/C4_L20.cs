/*
 * Holds what the whole lesson shares, its cover, places, hosts, words and phrases and the bell's
 * tune and swing, and builds the last three activities. V6 lets the child put the right thing into
 * Fox's hands for each of four days, V7 has lines to read with a missing lesson, and V8 looks for
 * lost things page by page. The lessons go by their plain names, such as "PE", in the words here
 * and in the quizzes, so a new name has to be changed in all of them. Ringing adds the tune to
 * Swinging; V1 uses the first and V4 the second.
 */
namespace Kestova.Camps;

/// <summary>The bell rings, and Fox runs. He brings his football to music and his drum to PE.</summary>
public sealed partial class C4_L20 : Lesson
{
    /// <summary>
    /// The lengths add up to 5 * .16 + .5 = 1.3, nearly the 1.35 that Swinging takes, so sound and
    /// movement end almost together.
    /// </summary>
    const string Bell = "tune@bell:E6:0.16 C6:0.16 E6:0.16 C6:0.16 E6:0.16 C6:0.5";

    public override (string Title, string Emoji) Cover => ("The bell rings", "🔔");

    /// <summary>
    /// Eight entries, and so are the hosts below. The schoolyard and the classroom come more than
    /// once, so it is the position that tells entries apart, and a new one must go in at the right
    /// point.
    /// </summary>
    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Classroom,
        Place.Street,
        Place.SchoolYard,
        Place.Library,
        Place.Playground,
        Place.Classroom,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["owl", "owl", "jun", "pip", "rabbit", "fox", "mouse", "owl"];

    /// <summary>
    /// The first string of each is the name that the quizzes hand to Waiting, Works and JoinsIn.
    /// Those compare it letter by letter, capitals too, and take whatever they don't know for
    /// English.
    /// </summary>
    public override Word[] Words =>
    [
        new("music", "music lesson", "We have music on Monday. La, la, la!"),
        new("art", "art lesson", "I like art. I can paint all day."),
        new("PE", "PE lesson", "We have PE on Tuesday. We run and jump."),
        new("maths", "maths lesson", "I like maths. One and two is three!"),
        new("Chinese", "Chinese lesson", "We read and write Chinese."),
        new("English", "English lesson", "We have English on Friday. Hello!"),
    ];

    public override Phrase[] Phrases => ["We have music on Monday.", "I like art."];

    public override Phrase[] Tale => ["The bell rings, and Fox runs.", "He brings his football to music and his drum to PE."];

    /// <summary>
    /// Swing and tune both start at .2; move one and the other has to follow.
    /// </summary>
    static Node Ringing(float x, float y, float size) => Swinging(x, y, size, .2f).Sounds(Bell, .2f);

    static Node Swinging(float x, float y, float size, float at)
    {
        var bell = Figure("🔔", x, y, size);
        // The bell goes 22, -22 and so on, and the eighth turn brings it back to 0. That case is
        // asked first, because 7 is odd and would leave the bell hanging at -22. Each turn takes
        // .16 and the next starts after .17, so they don't overlap, and the last one ends at + 7 *
        // .17 + .16, which is 1.35 after the start.
        for (var i = 0; i < 8; i++) bell.Turns(i == 7 ? 0 : i % 2 == 0 ? 22 : -22, at + i * .17f, .16f);
        return bell;
    }

    /// <summary>
    /// Changes the card it is given and hands the same one back, so that more can be added to it in
    /// one go. Just the child called "face" gets the new scale, not the card itself. The scale is
    /// set and not multiplied, so a second call changes nothing.
    /// </summary>
    static Node Large(Node card)
    {
        card["face"].Scale = new(1.2f);
        return card;
    }

    // Four lessons, and this time Fox brings the right thing to each of them: he plays, kicks, paints and measures with it.
    public Node V6()
    {
        // They meet on the way, where nothing tells the lesson but its name.
        (string Thing, Sprite Picture, Pose Does, string Asked, string Reply, Node[] Way, Node[] Then)[] days =
        [
            ("drum", "🥁", Pose.Drum, "It's Monday, and we have music. What do I need?", "Boom, boom, boom! Now that's music!",
                [Landscape(Place.SchoolYard, 1.2f, 0, 40), Friend("panda", 770, Pose.Wave, 1, NearFeet)],
                [Figure("🎵", -170, 260, 170, new Springy()), Figure("🎶", 130, 310, 190, new Springy())]),
            ("ball", "⚽", Pose.Kick, "It's Tuesday. We have PE! What do I need?", "I have the ball! Who wants to play?",
                [Landscape(Place.Hills, 1.2f, 0, 40), Friend("owl", 790, Pose.Wave, 1.05f, -400)],
                [Friend("mouse", 1150, Pose.Run, 1.2f, NearFeet).Moves(450, NearFeet, .4f, 1.4f)]),
            ("paintbrush", "🖌️", Pose.Paint, "On Wednesday we have art. What do I need?", "I can paint a rainbow! I like art.",
                [Landscape(new(Place.Garden, Mood.Evening), 1.4f, -200, 40), Friend("bear", 770, Pose.Wave, 1, NearFeet)],
                [Pic("🌈", 60, 250, 420).Comes(.2f)]),
            ("ruler", "ruler with numbers", Pose.Laugh, "It's Thursday, and we have maths. How long is my tail?", "My tail is very long! I like maths.",
                [Landscape(Place.Street, 1.3f, 200, 40), Friend("rabbit", 770, Pose.Wave, 1.05f, NearFeet)],
                [Pic("ruler that measures", -615, -255, 460).Floating().Turned(-45)]),
        ];
        // Day i owns types[i + 1] in three places: the list of answers, the item on its card and
        // the slot in Fox's hands. A card fits a slot because these agree, so the + 1, which
        // passes over the first value, must stay the same in all three. Four days need at least
        // five values in the enum.
        var types = Enum.GetValues<Item.ItemType>();
        var part = new C4_L20_V6
        {
            introSectionCount = 1,
            putsBack = true,
            answerTypeList = [.. days.Select((_, i) => types[i + 1])],
            r_strs = [.. days.Select(d => d.Reply)],
        };
        // Has to wait until part exists, since the clips are spoken from the replies that were
        // just stored in it. That keeps sound and text in the same order.
        part.r_clips = Spoken(part.r_strs, "fox");
        // Two lines of introduction, then one question for each day, in the order of days.
        Tell(part,
        [
            ("fox", "A football in music, and a drum in PE! I'm so silly."),
            ("fox", "This week I want to do it right. Can you help me?"),
            .. days.Select(d => ("fox", d.Asked)),
        ]);
        // The cards must be ready before the scenes below, which point at them with Instead. Each
        // gets its day's item type here.
        part.cards = [.. days.Select((d, i) => Large(WithoutCards.Loose(d.Thing, d.Picture, 330)).Add(new Item { itemType = types[i + 1] }))];
        // In another order than the days.
        Vector2[] lie = [new(455, -95), new(210, -95), new(-365, -75), new(-85, -47)];
        // The places go by card number, so there must be one for each card. From left to right lie
        // the paintbrush, the ruler, the ball and the drum, all within the table, which reaches
        // from -560 to 620.
        part.itemTranforms = [.. part.cards.Select((c, i) => c.Node.Stands(lie[i].X, lie[i].Y))];
        // One scene for each day, in the same order as the answers. Each starts hidden through
        // Later and holds the way, the table, the thinking fox, his hands and what follows when
        // the thing is right.
        part.target_objs = [.. days.Select((d, i) =>
        {
            // Kept in a variable because the happy fox in "then" has to take the place of this
            // very node.
            var fox = Friend("fox", -650, Pose.Think, 1.25f, NearFeet);
            // The hands are a clear shape of 420 by 560 over the fox, so the slot can't be seen
            // and yet has an area to drop a card on. In "then" the used card and the thinking fox
            // make way for one who plays, kicks, paints or laughs. For the ruler he stands at -300
            // and not at -650, to leave room on the left for the ruler along his tail. After the
            // drum the other cards stay on the table; after the rest they all go.
            return Later(Group(d.Thing, 0, 0, 0, 0,
            [
                .. d.Way,
                Table(30, NearFeet, 1180, 210),
                fox,
                Group("hands", -650, -60, 420, 560, new Shape { Color = Color.Clear }).With(new Slot { acceptedItemType = types[i + 1] }),
                Later("then", AsOne(
                [
                    new Instead { of = part.cards[i].Node },
                    new Instead { of = fox },
                    .. d.Then,
                    Friend("fox", d.Thing == "ruler" ? -300 : -650, d.Does, 1.25f, NearFeet).Feels(Feeling.Happy),
                    // They would lie before his picture.
                    .. d.Thing != "drum" ? part.cards.Select(card => new Instead { of = card.Node }) : [],
                ])),
            ]));
        })];
        // In the second picture the four things start at 60, -130, behind the bag, which is drawn
        // after them. They fly out one by one at 1, 1.4, 1.8 and 2.2 and land at -120, 140, 400
        // and 660, by turns at a height of 250 and 160. In the last group the cards come after the
        // scenes, so that they lie on top of the table and can be reached.
        return On(Place.Playground, Scene(part,
            View(Place.SchoolYard, 1.4f, 100, 50,
                Friend("fox", 0, Pose.Shoulders, 1.45f, NearFeet).Feels(Feeling.Shy),
                Big("⚽", -520, -270, 330),
                Big("🥁", 540, -270, 360)),
            View(Place.SchoolYard, 1.3f, -200, 50,
            [
                Friend("fox", -560, Pose.Cheer, 1.35f, NearFeet),
                .. days.Select((d, i) => Figure(d.Picture, 60, -130, 240).Moves(-120 + i * 260, 250 - i % 2 * 90, 1 + i * .4f, .6f)),
                Big("🎒", 60, -190, 520),
            ]),
            Later(Group("excercise", 0, 0, World.Width, World.Height, [.. part.target_objs, .. part.itemTranforms]))));
    }

    // In each lesson something is a little strange.
    public Node V7()
    {
        // Friends and pictures are placed from here, so Fox at x - 430 stands at -660. The board
        // and the row of things have their own middle at 30 and don't move with it.
        const float x = -230;
        // Three lessons are on the blackboard, and three kinds of things on the ground: the line tells which is meant.
        static Node AllLessons(params string[] chalked) => AsOne([Box(0, 0, 900, 380, 26, "#B97B4B"), Box(0, 0, 850, 330, 16, "#2F7A5A"),
            .. chalked.Zip(SideBySide(3, 280), (text, at) => Pic($"chalk: {text}", at, 0, 260))]).At(30, 60);
        // Zip stops at the shorter list, so a fourth thing would be left out without an error.
        static Node Things(params Sprite[] things) => AsOne(things.Zip(SideBySide(3, 300), (thing, at) => Pic(thing, 30 + at, -280, 270).Floating()));
        // The word in square brackets is the answer, and the string after it holds the wrong ones.
        // The third text belongs to the second picture. The first picture has to be a single node,
        // hence AsOne, as the nodes after it make up the second. On each page the right lesson is
        // among the three things shown or chalked. The two classroom pages go without their own
        // blackboard because AllLessons brings one.
        return AskOnPages(Place.Classroom, "fox",
            ToRead("<by=fox>I've got all my colours. It's time for [art]!", "maths, music", "In art, a blue sun is all right.",
                new(Place.Hills), 1.2f, AsOne(Fox(x - 430, 1.2f, Pose.Cheer), Things("🧮", "🎨", "🎻")),
                Fox(x - 380, 1.2f, Pose.Paint), Pic("blue sun", x + 270, 170, 640)),
            ToRead("Put on your trainers! Now we have [PE].", "art, Chinese", "After PE we all have red faces.", new(Place.Playground), 1.2f,
                AsOne(Friend("mouse", x - 500, Pose.Shout, 1.3f, NearFeet).FacingRight(), Things("👟", "🎻", "🎨")),
                Friend("fox", x - 380, Pose.SitOnTheGround, 1.25f, NearFeet).Feels(Feeling.Spicy), Pic("⚽", x, -340, 220), Friend("bear", x + 330, Pose.SitOnTheGround, 1.2f, NearFeet).Feels(Feeling.Spicy)),
            ToRead("<by=fox>One and two is three! I'm good at [maths].", "PE, English", "In maths, one pizza has four pieces.",
                new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.3f, AsOne(AllLessons("ABC", "1+2=3", "中文"), Fox(x - 430, 1.2f, Pose.Shrug)),
                Fox(x - 430, 1.2f, Pose.Hold, "🍴"), Pic("whole-pizza", x + 210, 0, 760).Turns(45, .2f, 1)),
            ToRead("Mei writes to her grandma in China. She's good at [Chinese].", "English, art", "Some Chinese words look like little houses.",
                new(Place.LivingRoom), 1.2f, AsOne(AllLessons("中文", "ABC", "1+2=3"), Friend("mei", x - 460, Pose.Think, 1.15f, NearFeet)),
                Friend("mei", x - 460, Pose.Point, 1.15f, NearFeet).FacingRight(), Pic("Chinese house", x + 190, 40, 760), Friend("mouse", x + 190, Pose.Wave, .65f, -330)),
            ToRead("A, B, C! Today we speak [English].", "Chinese, music", "In English we can talk to Pip!",
                new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.4f, AsOne(AllLessons("1+2=3", "中文", "ABC"), Fox(x - 430, 1.2f, Pose.Beckon)),
                Fox(x - 380, 1.2f, Pose.Beckon), Friend("pip", x + 250, Pose.Wave, 1.4f, NearFeet), Says("Hello, Fox!", x + 180, 400, 460)),
            ToRead("Where is Rabbit's violin? Now we have [music].", "PE, maths", "In music even the chairs want to dance.",
                new(Place.Theatre), 1.3f, AsOne(Friend("rabbit", x - 430, Pose.Shrug, 1.15f, NearFeet), Things("🎻", "⚽", "🧮")),
                Friend("rabbit", x - 480, Pose.PlayTheViolin, 1.15f, NearFeet), Friend("mouse", x - 70, Pose.Drum, 1.2f, NearFeet),
                Pic("🪑", x + 230, -190, 350).Turned(14).Bobs(0, 70, .2f), Pic("🪑", x + 570, -190, 350).Turned(-14).Bobs(0, 70, .5f), Pic("🎶", x + 210, 350, 230)));
    }

    // School is over, and Fox needs a whole page for each thing that he still wants to do with it.
    public Node V8()
    {
        const string line = "School is over! Now find our things.";
        // Most things lie on desks, wherever they are.
        static Node Desk(Sprite look, float x) => AsOne(Table(x, NearFeet, 450, 210), Pic(look, x, NearFeet + 415 - Margin(look), 430));
        // So much of the picture is empty below them.
        static float Margin(Sprite look) => look.Name switch { "pair of trainers" => 95, "paint pots" => 70, _ => 0 };
        // The name is what a question asks for, and the look is the picture, so "paints" can show
        // "paint pots". The spot is 540 high with its middle 270 above NearFeet, so it begins at
        // the floor and takes in both desk and thing. A picture of 430 with its middle at 415 ends
        // 200 above the floor, just under the table's top at 210. Margin lowers the trainers by 95
        // more, or they would float above the wood.
        static Node OnDesk(string name, Sprite look, float x) => Spot(name, x, NearFeet + 270, 460, 540, Desk(look, x));
        // The same desk, but for the right answer: the nodes in then are shown once it is found,
        // and the desk goes. A page that still needs it has to put it in again, as the English
        // book does with Desk at the head of its list.
        static Node FromDesk(string name, Sprite look, float x, params IEnumerable<IPiece?> then) => Spot(name, x, NearFeet + 270, 460, 540, Desk(look, x), then);
        // The second string of each question must be the name of a spot on its page, letter by
        // letter, or nothing there could be right. Desks usually stand at -560, 0 and 560, which
        // leaves 100 between spots of 460. Where a thing lies on the ground or with somebody, as
        // the ball does beside Bear, the page uses Thing or Spot and no desk.
        var quiz = By(new C4_L20_V8 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.SchoolYard, "owl",
            new QuestionPage("Music is over. Boom, boom! Goodbye!", "drum",
                View(Place.Park, 1.2f, 0, 50, OnDesk("shoes", "pair of trainers", -560), FromDesk("drum", "🥁", 0, Pic("🥁", 0, -190, 560).Floating().Wobbles(5, .2f).Wobbles(5, 1), Friend("mouse", 0, Pose.Jump, .9f, 30).Meant().Bobs(0, 90, .1f).Bobs(0, 90, .9f)), OnDesk("English book", "ABC book", 560))).Or([OnDesk("paints", "paint pots", 0)]),
            new QuestionPage("Art is over. Where are our red, yellow and blue paints?", "paints", Class(1.5f, 200, Clock(3, 30, -320, 400, 190), OnDesk("ruler", "ruler with numbers", -560),
                OnDesk("violin", Lies("🎻"), 0), FromDesk("paints", "paint pots", 560, Fox(560, 1.3f, Pose.Shoulders).Dressed(hands: "#3D9BFF").Feels(Feeling.Surprised), Pic("paint pots", 130, -300, 300)))).Or([OnDesk("shoes", "pair of trainers", 0)]),
            new QuestionPage("PE is over. Bear kicked it, and now it's very tired.", "ball",
                View(Place.Theatre, 1.3f, 0, 50, Thing("ball", "⚽", -520, 420, Friend("bear", -560, Pose.SitOnTheGround, 1.15f, NearFeet), Pic("⚽", -230, -330, 330), Pic("💤", -60, -60, 190).Comes(.2f)),
                    Thing("drum", "🥁", 100), Thing("picture", "picture of a blue sun", 640))).Or([Thing("ruler", "ruler with numbers", 0)]),
            new QuestionPage("Open it! We read it in English.", "English book", View(Place.Playground, 1.3f, -200, 50, OnDesk("ball", "⚽", -560), FromDesk("English book", "ABC book", 0,
                [Desk("ABC book", 0), .. new[] { ("🍎", -330f, 200f), ("⚽", 0, 330), ("🐱", 330, 200) }.Select((a, i) => Pic(a.Item1, 0, 0, 260).Moves(a.Item2, a.Item3, .1f + i * .2f, .5f))]), OnDesk("violin", Lies("🎻"), 560))).Or([OnDesk("paints", "paint pots", 0)]),
            new QuestionPage("It has four strings, and it sings in music.", "violin",
                View(Place.Library, 1.7f, 200, 50, OnDesk("paints", "paint pots", -560), OnDesk("shoes", "pair of trainers", 0), FromDesk("violin", Lies("🎻"), 560, Friend("🐮", 560, Pose.PlayTheViolin, 1.3f, NearFeet), Pic("🎶", 260, 330, 200).Comes(.3f)))).Or([OnDesk("drum", "🥁", 0)]),
            new QuestionPage("In maths it tells us how long Fox's tail is.", "ruler", View(Place.SchoolYard, 1.4f, 100, 50,
                FromDesk("ruler", "ruler with numbers", -500, Pic("ruler that measures", -735, -255, 460).Floating().Turned(-45), Fox(-420, 1.25f, Pose.Laugh)), OnDesk("ball", "⚽", 150), OnDesk("drum", "🥁", 660))).Or([OnDesk("violin", Lies("🎻"), 0)]),
            new QuestionPage("In Chinese this word looks like a little house.", "Chinese word", View(Place.Museum, 1.2f, -100, 50, OnDesk("English book", "ABC book", -560),
                FromDesk("Chinese word", "Chinese house", 0, Pic("🏠", 0, -50, 760), Pic("Chinese house", 0, 330, 260), Friend("mei", 0, Pose.Wave, .75f, NearFeet)), OnDesk("picture", "picture of a blue sun", 580))).Or([OnDesk("ruler", "ruler with numbers", 0)]),
            new QuestionPage("Bear needs them in PE. One, two, run!", "shoes", View(Place.Street, 1.5f, 200, 50, Thing("ruler", "ruler with numbers", -560),
                Thing("English book", "ABC book", 0), Spot("shoes", "pair of trainers", 560, Feet + 94, 420, Friend("bear", 480, Pose.Run, 1.2f, NearFeet).Dressed(shoes: "#9B7FD6"), Pic("💨", 850, -330, 230)))).Or([Thing("drum", "🥁", 0)]),
            new QuestionPage("We made it in art. Brrr! A blue sun is cold!", "picture",
                View(Place.Garden, 1.3f, 0, 50, FromDesk("picture", "picture of a blue sun", -500, Landscape(Place.Snow, 1.2f, 0, 40), Pic("blue sun", 230, 130, 760), Fox(-430, 1.35f, Pose.Shoulders).Feels(Feeling.Surprised).PutsOn("🧣").Trembles(.2f).Trembles(1)),
                    OnDesk("violin", Lies("🎻"), 130), OnDesk("ball", "⚽", 640))).Or([OnDesk("drum", "🥁", 0)]),
            new QuestionPage("Click, clack! We count with it in maths.", "abacus",
                View(Place.Theatre, 1.5f, -200, 50, OnDesk("drum", "🥁", -560), OnDesk("shoes", "pair of trainers", 0), FromDesk("abacus", "🧮", 560, Friend("owl", 560, Pose.Hold, 1.35f, NearFeet, "🧮")))).Or([OnDesk("violin", Lies("🎻"), 0)])));
        // Engine, rabbit and wagon are one node, so a single move takes them all 500 to the left.
        // Fox sets off at the same .8, but he runs just 320, from 650 to 330, and stops after 4
        // while the train goes on for 6. That is how it leaves without him, and his last line
        // needs it.
        return WithCounter(quiz, View(Place.Hills, 1.2f, 0, 50,
                Flat("rail", 0, -330, 2000, 16, "#7C8DAE", 0),
                AsOne(Pic("🚂", -430, -130, 520).Floating(), Pic("🐰", -470, 30, 110), Pic("🚃", 0, -170, 430).Floating()).Moves(-500, 0, .8f, 6),
                Fox(650, 1.25f, Pose.Run, "🥁").Feels(Feeling.Scared).Moves(330, NearFeet, .8f, 4)))
            .Ends("fox scared", "Wait! My drum and I want to go home, too!");
    }
}
