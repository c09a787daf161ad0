/*
 * Builds five exercises about choosing clothes, and V4 to V8 each return one finished tree of
 * nodes. V4 and V7 hold tables of questions, which WhatHelps turns into problems, cards, pages and
 * a wardrobe. V5 and V6 give their tables to MissingWords.Ask and AskOnPages. V8 takes its
 * problems, replies and pictures from Customers, and a GrowingSentence inside the same part then
 * shows the word boards frame by frame. Entry n of choices belongs to customer n, and the words in
 * both must match the board names letter by letter.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What helps in rain, sun, snow and wind, and what is wrong with Bear's clothes.
public sealed partial class C6_L05
{
    // One of the two things that help, and what happens then.
    sealed record Help(string Name, Sprite Picture, string Reply, params Node[] Then);

    // In each place somebody needs something, and two things are right. Two places have their things together, two by two beside them.
    static Node WhatHelps(PromptedCards part, params (string Line, Node Page, Node Needs, Help One, Help Other)[] questions)
    {
        // The first help alone gives the answer, though both are right. The second one travels in
        // the fields for wrong choices, so its friendly reply lands in wrongText. Problems,
        // rightText and wrongText all keep the order of the questions, so one index fits all
        // three.
        part.problems = [.. questions.Select(q => Ask(q.Line, q.One.Name))];
        (part.rightText, part.rightText_audio) = ([.. questions.Select(q => q.One.Reply)], Spoken(questions.Select(q => q.One.Reply)));
        (part.wrongText, part.wrongText_audio) = ([.. questions.Select(q => q.Other.Reply)], Spoken(questions.Select(q => q.Other.Reply)));
        // Flattens the questions into pairs: question n owns cards 2n and 2n + 1, first help
        // before second. The positions and the groups of four below rely on this order.
        var cards = questions.SelectMany(q => new[] { q.One, q.Other }.Select(help => (Help: help, Question: q))).ToArray();
        // Both cards of a pair get the first help's name as _description, the same text that went
        // to Ask as the answer, while _identifier stays their own. For the rain that makes
        // boots/boots and umbrella/boots.
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Help.Name, _sprite = c.Help.Picture, _description = c.Question.One.Name })];
        // The cards and these nodes come from the same list, so index i means the same thing in
        // both. The spread runs the lambda here and now, once for each card, and by the end both
        // outcomes of a question hang on its page.
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            // Neighbours belong to different places.
            var at = i * 3 % 4;
            // The slot number gives the column with % 2 and the row with / 2. Cards 0 to 3 get
            // slots 0, 3, 2, 1, so the first question lies at (458, 172) and (762, -164), and the
            // second at (458, -164) and (762, 172). Each pair stands on a diagonal.
            var card = Findable(c.Help.Name, c.Help.Picture, 458 + at % 2 * 304, 172 - at / 2 * 336, 304);
            // The outcome is a group as large as the world with its origin at 0, 0, so the pieces
            // in Then use the same coordinates as those in Needs.
            var then = Later(Group("then", 0, 0, World.Width, World.Height, c.Help.Then));
            c.Question.Page.Add(then);
            // Hangs the outcome on the card's "right" child. Both cards of a question name the
            // same Needs node as the one before, so whichever is found first deals with the same
            // picture.
            card["right"].Add(new Follows { then = then, before = c.Question.Needs });
            return card;
        })];
        // Needs belongs to the question and not to a card, so it is added here, once, and not in
        // the loop above, which meets every question twice. It comes after both outcomes among the
        // children of the page.
        foreach (var q in questions) q.Page.Add(q.Needs);
        // Places change with each question, things with every second one, because four cards serve
        // two questions. Four questions make four pages and two wardrobes full, and Each = 2 must
        // stay in step with Chunk(4). The first of each stands ready and the rest are wrapped in
        // Later. The wardrobe is centred on 610, halfway between the columns at 458 and 762, and
        // comes before the things so that they lie in front of it.
        return Scene(part,
            new Node("places") { With = { new TurnsWithQuestions(), questions.Select((q, i) => i == 0 ? q.Page : Later(q.Page)) } }.Fill(),
            // They stand in a wardrobe.
            AsOne(Box(610, -2, 640, 716, 28, "#C98E5C", "#A96F42"), Box(610, -2, 596, 672, 16, "#FFF1DC", "#F2D3A4"), Plank(610, 0, 610, 28, "#C98E5C"), Plank(610, -338, 640, 34, "#C98E5C")),
            Group("things", 0, 0, 0, 0, [new TurnsWithQuestions { Each = 2 }, .. part.cardTransList.Chunk(4).Select((four, i) => i == 0 ? AsOne(four) : Later(AsOne(four)))]));
    }

    /// <summary>
    /// Gives WhatHelps four places with two helps each, which makes eight cards, and so two full
    /// sets of four in the wardrobe.
    /// </summary>
    public Node V4()
    {
        // Keeps size 1.2 and height -430 for whoever stands outside, so a figure in Needs and the
        // same one in an outcome share their ground. Only x may differ, as for Mei, who steps
        // aside to -640 for the boat.
        static Node Out(string who, Pose pose = Pose.Stand, Sprite? holds = null, Sprite? wears = null, float x = -330) => Friend(who, x, pose, 1.2f, -430, holds, wears);
        // Each tuple goes from the words to the page that stays, then to the picture of the need,
        // then to the two helps. Swapping the helps changes which name is the answer and which
        // reply goes to rightText. On the sledge, Rabbit and the sledge share the group "ride", so
        // a single move from (-640, -40) to (0, -340) carries both; moved one by one, they could
        // drift apart.
        return WhatHelps(new C6_L05_V4(),
            ("It's raining, and the road is a river! Two things help.",
                View(new(Place.Street, Mood.Rain), 1.5f, 200, 40, Flat("water", 0, -400, 2000, 300, "#6FB9EA", 0)), AsOne(Out("fox", Pose.Shrug).Feels(Feeling.Sad), Flat("wave", 0, -450, 1960, 190, "#6FB9EA", 0)),
                new("boots", "rubber-boots", "Splash! Your feet stay dry.", Out("fox", Pose.Jump).Dressed(shoes: "#FFC93C"), Pic("💦", -660, -260, 300).Floating(), Pic("💦", 0, -260, 300).Floating().Mirrored()),
                new("umbrella", "☂️", "Good! Now your ears stay dry.", Out("fox", Pose.PointUp, "☂️").Feels(Feeling.Happy))),
            ("The sun is hot, and the sand is warm.", View(new(Place.Beach), 1.5f, -200, 40, Pic("☀️", -760, 190, 330).Floating()), Out("bear", Pose.Jump).Wears(Clothes.Barefoot).Feels(Feeling.Scared),
                new("sandals", PictureOf("sandals"), "Yes, your toes can dance.", Stone(-330), InSandals(-330), Pic("🎶", 60, 300, 230).Floating()),
                new("sun hat", "👒", "Yes! Your nose says thank you.", Out("bear", Pose.Cheer, wears: "👒"))),
            ("There is snow on the hill. Two things take you down.", View(new(Place.Snow), 1.4f, 0, 40, Cut("M -960 20 Q -300 60 400 430 L -960 560 Z", 0, "#F4F9FF", "#DCE9F7")), Friend("rabbit", -640, Pose.Think, .8f, -40).Floating(),
                new("skis", "🎿", "Whoosh! Left, right, left!", Friend("rabbit", -640, Pose.Ski, .8f, -40).Floating().Moves(20, -310, .1f, 1.6f)),
                new("sledge", "🛷", "Sit down, hold on, and go!",
                    Group("ride", -640, -40, 0, 0, Friend("rabbit", 0, Pose.SitOnTheGround, .8f, 60), Pic("🛷", 0, 40, 360).Floating()).Moves(0, -340, .1f, 1.6f))),
            ("The wind pulls at your hair. What loves the wind?",
                View(new(Place.River), 1.4f, 200, 40, Pic("💨", -760, 300, 300).Floating().Moves(-660, 330, 0, 4), Pic("🍃", -760, 60, 170).Floating().Moves(80, -160, .4f, 3)), Out("mei", Pose.Head).Feels(Feeling.Surprised),
                new("kite", "🪁", "Up it flies, over the clouds.", Out("mei", Pose.PointUp), Pic("🪁", -60, 100, 330).Floating().Moves(90, 330, .1f, 1.5f)),
                new("sailing boat", "⛵", "Off it goes, without a motor.", Out("mei", Pose.Wave, x: -640), Pic("⛵", -260, -60, 460).Floating().Moves(160, -60, .1f, 2))));
    }

    // Bear's feet come everywhere.
    public Node V5() => MissingWords.Ask(new NamedHere(), Place.Playground,
        new("Bear wants to play football. What does he put on?", "trainers", "slippers, size", "Goal! Oh, that was his trainer.", new(Place.Playground), found => found
            ? [Pic("🥅", 330, 20, 560).Floating(), Bears(-420, Pose.Kick).FacingRight().Dressed(shoes: "#8C7FD6"), Pic("👟", -200, -110, 200).Floating().Moves(330, 20, .2f, .6f)]
            : [Pic("🥅", 330, 20, 560).Floating(), Bears(-420, Pose.Think).Wears(Clothes.Barefoot)]),
        new("Bear's toes want to see the sun. What does he put on?", "sandals", "trainers, slippers", "Dance, toes, dance!", new(Place.Desert), found => found
            ? [Pic("🐫", 330, -50, 600), AsOne(Stone(-330), InSandals(-330)).Sized(.87f), Pic("🎶", -20, 260, 200).Floating()]
            : [Bears(-330, Pose.Jump).Wears(Clothes.Barefoot).Feels(Feeling.Surprised), Pic("🐫", 360, -50, 560)]),
        new("It's bedtime. Which soft shoes does Bear look for?", "slippers", "sandals, trainers", "Shh! Somebody is asleep in the left one.", new(Place.Bedroom, Mood.Night), found => found
            ? [Pic("slippers", -60, -50, 640).Floating(), Friend("mouse", -190, Pose.Sleep, .7f, 70).Floating().Meant(), Pic("💤", 330, 270, 190).Floating()]
            : [Bears(-330, Pose.Knees).Wears(Clothes.Barefoot).Feels(Feeling.Tired), Friend("mouse", 260, Pose.Point, .9f, Bench)]),
        new("Jun's shoes say thirty-two. What is that?", "size", "try on, sandals", "And Bear's size? Fifty!", new(Place.Shop), found => found
            ? [Bears(-480, Pose.Cheer), Pic("👟", 200, -10, 740)]
            : [Friend("jun", -430, Pose.Explain, 1.05f, Bench), Pic("shoe size", 230, 20, 520).Floating()]),
        new("Do these boots fit? How can Mouse find out?", "try on", "size, trainers", "Hello? Is anybody in there?", new(Place.Shop, Mood.Evening), found => found
            ? [Friend("mouse", -70, Pose.Cheer, .8f, 80).Floating(), Pic("rubber-boots", 0, -50, 660)]
            : [Friend("mouse", -480, Pose.Think, 1.1f, Bench), Pic("rubber-boots", 180, -50, 660)]));

    /// <summary>
    /// Names the ground height for the figures of V5. As a const it can only take another constant,
    /// so Kit.Ground has to remain one.
    /// </summary>
    const float Bench = Kit.Ground;

    /// <summary>
    /// Differs from Bear in size and height: 1.05 on the Bench here, 1.1 at -440 there. Taking one
    /// for the other would lift or sink his feet.
    /// </summary>
    static Node Bears(float x, Pose pose) => Friend("bear", x, pose, 1.05f, Bench);

    /// <summary>
    /// Asks for the same five words as V5, now inside sentences. Each of them stands once in
    /// brackets and twice in a list of other words, so a changed question can upset that balance.
    /// </summary>
    public Node V6()
    {
        // Ground height for most figures on these pages. Some numbers don't follow it: the crab
        // has its own -400, and the trainers beside Jun lie at -392, so they must be moved by hand
        // if this changes.
        const float foot = -400;
        // The brackets mark the asked word inside the sentence itself, and the next string lists
        // the other words, parted by commas. So "try on" may hold a space, but no word may hold a
        // comma. The pictures follow after the zoom.
        return AskOnPages(Place.Shop, "mouse",
            ToRead("The beach is hot under Bear's feet. He needs some [sandals].", "slippers, size", "Aah! But now the crab wants some, too.", new(Place.Beach), 1.3f,
                Friend("bear", -230, Pose.Jump, 1.25f, -360).Wears(Clothes.Barefoot).Feels(Feeling.Surprised), AsOne(Stone(-330), InSandals(-330)), Friend("🦀", 200, Pose.Wave, 1.1f, -400).Comes(.5f)),
            ToRead("Fox wants to buy a hat. But first he has to [try on] one.", "size, trainers", "Oh, Fox! That's a lampshade.", new(Place.Shop), 1.4f,
                AsOne(Friend("fox", -430, Pose.Think, 1.3f, foot), Pic("lampshade", 130, -160, 480)), Friend("fox", -230, Pose.Head, 1.3f, foot, wears: "lampshade")),
            ToRead("Shh! The baby is asleep, and Owl's shoes are loud. Put on your [slippers]!", "sandals, trainers", "Shh! You can't hear my slippers.", new(Place.Bedroom, Mood.Night), 1.3f,
                Friend("owl", -230, Pose.Hush, 1.35f, foot),
                AsOne(Pic("armchair", -230, 0, 860).Floating(), FeetFirst(Friend("owl", -230, Pose.Sit, 1.25f, -170), "#F2A33C", Pic("slippers", 0, 0, 400).Floating()))),
            ToRead("Jun wants to run in the race. He puts on his [trainers].", "slippers, try on", "They're too small! My toes say \"Ouch!\"", new(Place.Park), 1.2f,
                Friend("jun", -230, Pose.Toes, 1.3f, foot).Wears(Clothes.Barefoot), Friend("jun", -330, Pose.Head, 1.3f, foot).Wears(Clothes.Barefoot).Feels(Feeling.Surprised),
                Pic("👟", -400, -392, 84).Floating().Mirrored(), Pic("👟", -262, -392, 84).Floating(), Friend("mouse", 260, Pose.Shout, .8f, foot).Comes(.5f)),
            ToRead("These shoes are for a mouse! Elephant needs another [size].", "sandals, try on", "What size is an elephant's shoe?", new(Place.Shop, Mood.Evening), 1.3f,
                AsOne(Friend("🐘", -300, Pose.Stand, 1.4f, foot).Feels(Feeling.Sad), Pic("👟", 230, -340, 150)), Friend("🐘", -640, Pose.Cheer, 1.1f, foot), Pic("👟", 60, -60, 700).Comes(.1f)));
    }

    /// <summary>
    /// Uses the same machinery as V4 with another part and other places: four questions, eight
    /// cards, and the first help of each as the answer.
    /// </summary>
    public Node V7()
    {
        // Grandpa's place is fixed at -330 because his armchair stands at -330 on the page, and
        // the page stays while he is exchanged. Whoever moves the chair must move him, and the
        // teddy at -330, too.
        static Node Grandpa(Feeling feels) => Friend("grandpa", -330, Pose.Sit, 1.2f, -350).Feels(feels);
        static Node Pip(Pose pose, float x = -480) => Friend("pip", x, pose, 1.4f, -430);
        static Node Panda(Pose pose, float x = -330) => Friend("panda", x, pose, 1.3f, -430);
        // What must remain through a question belongs in the View, such as the armchair or the
        // goal. What changes belongs in Needs and is drawn again in each outcome: Panda stands,
        // then dances at the same -330 or cheers at -640. The sandcastle is in Needs as well, so
        // the bucket can bring a larger one at 760 instead of 280.
        return WhatHelps(new C6_L05_V7(),
            ("Grandpa sits in his armchair and yawns.",
                View(new(Place.LivingRoom, Mood.Evening), 1.5f, 200, 40, Pic("armchair", -330, -70, 860).Floating()), Grandpa(Feeling.Tired),
                new("slippers", "slippers", "Aah! Now his feet can sleep, too.", Grandpa(Feeling.Happy).Wears(Clothes.Slippers), Pic("👞", -760, -360, 230).Floating()),
                new("teddy", "🧸", "Yes, Teddy sits with him.", Grandpa(Feeling.Content), Pic("🧸", -330, -110, 290).Floating())),
            ("Waves, sand and a sandcastle!",
                View(new(Place.Beach), 1.4f, 0, 40), AsOne(Pip(Pose.Think), Pic("🏰", 60, -290, 280).Floating()),
                new("swimsuit", "🩱", "Jump in! The water is warm.", Friend("pip", -330, Pose.Swim, 1.4f, -330)),
                new("bucket", "🪣", "Good. The castle needs a tower.", Pip(Pose.Dig, -640), Pic("🏰", 0, -60, 760, new Springy()).Floating())),
            ("Two teams and a goal!", View(new(Place.Playground), 1.4f, -200, 40, Pic("🥅", 0, -150, 520).Floating()), Rabbit(-560, Pose.Stand, 1.2f),
                new("trainers", PictureOf("trainers"), "Run, Rabbit, run!", Rabbit(-760, Pose.Run, 1.2f).Dressed(shoes: "#3D9BFF").FacingRight().Moves(-160, -430, .1f, 1.2f)),
                new("football", "⚽", "Kick it! Goal!", Rabbit(-560, Pose.Kick, 1.2f).FacingRight().AtIt(), Pic("⚽", -380, -350, 180).Floating().Moves(60, -130, .4f, .5f))),
            ("Balloons, music, and everybody looks smart.", View(new(Place.Party), 1.4f, 200, 40), Panda(Pose.Stand).Feels(Feeling.Shy),
                new("bow", "🎀", "How smart you look!", Panda(Pose.Dance), Pic("🎀", -330, -150, 210).Floating()),
                new("cake", "🎂", "Yes! Blow out the candles.", Panda(Pose.Cheer, -640), Pic("🎂", -40, -150, 580, new Springy()).Floating())));
    }

    /// <summary>
    /// These texts are the names of the boards as well as the words on them. GrowingSentence looks
    /// them up with First, which throws when a name in an answer or in choices isn't found.
    /// </summary>
    static readonly string[] clothes = ["These boots", "These gloves", "This hat", "This scarf", "This coat"];
    /// <summary>
    /// The order counts: V8 makes "is" and "are" by hand and takes the sizes as rest[2..]. A new
    /// word put before the third place would shift that cut.
    /// </summary>
    static readonly string[] rest = ["is", "are", "too big", "too small", "too long"];
    /// <summary>
    /// Must stand above pictures, because static fields get their values from top to bottom, and
    /// pictures would otherwise take this one while it is still empty.
    /// </summary>
    static readonly Sprite gloves = Dyed("🧤", "#F2364D");
    /// <summary>
    /// Pairs each of the five clothes with its picture. The first text of a pair has to equal the
    /// word on the board. The words in rest have no pair here.
    /// </summary>
    static readonly (string, Sprite)[] pictures = [("These boots", "rubber-boots"), ("These gloves", gloves), ("This hat", "🎩"), ("This scarf", "🧣"), ("This coat", "🧥")];

    // Two clothes at a time, and two sizes.
    static readonly string[] choices =
    [
        .. new[]
        {
            ("These boots,These gloves", "too big,too small"), ("This scarf,This hat", "too small,too big"), ("This scarf,This coat", "too long,too small"), ("These boots,These gloves", "too small,too long"),
            ("This coat,This scarf", "too big,too small"), ("This hat,These boots", "too small,too big"), ("This hat,These gloves", "too big,too small"), ("These gloves,This coat", "too small,too long"),
            ("These gloves,These boots", "too big,too small"), ("This scarf,This coat", "too small,too long"),
        }.Select(one => $"{one.Item1}|is,are|{one.Item2}"),
    ];

    // Feet stand above the words.
    const float Floor = -150;

    /// <summary>
    /// What is there at first and what comes later both go through this group, so one pair of
    /// coordinates means the same spot in each. Feet on the Floor at -150 come out at -18 - 150 ×
    /// 1.16 = -192, above the boards, whose middle is at -296.
    /// </summary>
    static Node AboveIt(params IEnumerable<IPiece?> with) => Group("there", 0, -18, 0, 0, with).Sized(1.16f);

    /// <summary>
    /// Here x goes to the View of the place and doesn't touch the pieces, which keep their own
    /// coordinates inside AboveIt.
    /// </summary>
    static Node Above(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.5f, x, 190, AboveIt(with));

    /// <summary>
    /// Makes the ten customers anew on each call. Answer holds three board names in the order
    /// thing, verb, size, parted by commas, and each must be offered in that step of choices at the
    /// same index. "These boots,are,too big" fits "These boots,These gloves|is,are|too big,too
    /// small". Moving a customer means moving the line in choices too.
    /// </summary>
    static (string Line, string Answer, string Reply, Node Now, Node[] Then)[] Customers()
    {
        // For whoever stands on the Floor. Those who sit in a boot, hang in a mirror or ride on
        // something need a height of their own and call Friend directly.
        static Node Who(string who, float x, Pose pose, float size = .95f) => Friend(who, x, pose, size, Floor);
        static Node Hat(float x, float y, float size) => Pic("🎩", x, y, size).Floating();
        static Node Coat(float x, float y, float size) => Pic("🧥", x, y, size).Floating();
        static Node Button(float x, float y, float size = 110) => AsOne(Oval(x, y, size, size, "#FFD23F", "#E5A524"), AsOne(new[] { -.16f, .16f }.Select(side => Oval(x + side * size, y, size * .16f, size * .16f, "#8A5A1C"))));
        // The glove, Pip and the team need a name because two places use them: Now shows them, and
        // Then hands the very same node to Gone. A second node with the same looks would not be
        // the one that is on the page.
        Node glove = Pic(gloves, -130, -100, 160).Floating(), pip = Who("pip", 0, Pose.Stand, .8f), fox = Who("fox", -260, Pose.Run, 1),
            team = AsOne(Who("panda", -440, Pose.SitOnTheGround, .9f), Pic("rubber-boots", -250, -80, 170).Floating(), Who("fox", 60, Pose.Pull, .9f).AtIt(), Who("rabbit", 400, Pose.Pull, .9f).AtIt());
        // Then adds to the picture in Now. Whoever has to change there goes through Gone first and
        // is drawn afresh, as Pip is, before the larger coat, so that it still covers him. The hat
        // over Fox simply stays.
        return
        [
            ("Hello? Who lives in there?", "These boots,are,too big", "Mouse can sleep in them.",
                Above(new(Place.Shop), 200, Friend("mouse", -130, Pose.Wave, .7f, 110).Floating(), Pic("rubber-boots", 0, 60, 640).Floating()), [Pic("💤", 190, 390, 200).Floating()]),
            ("Bear looks in the mirror.", "This hat,is,too small", "It fits Mouse!",
                Above(new(Place.Shop), -200, Pic("🪞", 420, 150, 700).Floating(), Friend("bear", 420, Pose.Think, .6f, -20).Floating(), Hat(420, 345, 60),
                    Who("bear", -200, Pose.Think, .9f), Hat(-200, 430, 90)),
                [Friend("mouse", -620, Pose.Cheer, .85f, Floor, wears: "🎩")]),
            ("Where does it end?", "This scarf,is,too long", "Follow it. It ends at the garden gate!",
                Above(new(Place.Garden), 0, Who("panda", -560, Pose.Shrug),
                    Stroke("M -640 -120 Q -560 -60 -480 -120 Q -300 60 -100 60 T 330 20 T 1000 80", 74, "#E5484D", "#C4343A"), Friend("snail", 330, size: .7f, y: 10).Floating()),
                [Pic("gate", 700, 80, 480).Floating(), Pic("🐈", 420, 40, 260).Floating().Comes(.4f)]),
            ("Elephant has cold feet.", "These gloves,are,too small", "One fits his nose!",
                Above(new(Place.Snow), 200, Friend("🐘", 60, Pose.Stand, 1.35f, Floor), glove, Pic(gloves, 160, -100, 160).Floating()),
                [Gone(glove), Pic(gloves, -128, -85, 220).Floating().Turned(172), Pic("❄️", -420, 330, 200).Floating()]),
            ("A coat is walking through the shop!", "This coat,is,too big", "Hello, Pip! We can only see your shoes.",
                Above(new(Place.Shop), 300, pip, Coat(0, 210, 600)), [Gone(pip), Who("pip", 0, Pose.Stand, .8f), Coat(0, 165, 640)]),
            ("One, two, three, pull!", "These boots,are,too small", "Pop! Panda flies into the hats.",
                Above(new(Place.Shop), -100, team),
                [Gone(team), Who("panda", 0, Pose.Fall, .8f).At(0, -20), Hat(-330, 330, 260), Pic("👒", 330, 360, 280).Floating(), Hat(430, 60, 240),
                    Pic("🧢", -300, 20, 220).Floating(), Who("fox", -560, Pose.Mouth, .85f), Who("rabbit", 720, Pose.Mouth, .85f)]),
            ("Oh! Why is it so dark?", "This hat,is,too big", "Fox runs into a mirror.",
                Above(new(Place.Shop), 0, fox, Hat(-260, 250, 560)), [Pic("🪞", 200, 130, 680).Floating(), Pic("💫", -60, 430, 230).Floating()]),
            ("Ping! Ping! Careful!", "This coat,is,too small", "Three buttons, and one is in the soup.",
                Above(new(Place.Restaurant), 200, Who("panda", -300, Pose.Head), Coat(-300, 90, 330), Button(60, 60).Moves(60, 40, .2f, .4f), Button(260, 330), Button(480, 130)), [Pic("🍲", 560, -20, 420).Floating(), Button(560, 60, 90)]),
            ("Rabbit can't hold her carrot.", "These gloves,are,too big", "Her hands are somewhere in there.",
                Above(new(Place.Garden), -200, Who("rabbit", 0, Pose.Shrug), Pic(gloves, -290, 40, 400).Floating(), Pic(gloves, 290, 40, 400).Floating().Mirrored(), Pic("🥕", 640, -60, 240).Floating()), [Friend("mouse", 300, Pose.Wave, .5f, 170).Floating()]),
            ("The street is very clean today!", "This coat,is,too long", "Thank you for sweeping, Fox!",
                Above(new(Place.Street), 100, Cut("M -420 -130 L -240 -130 Q 0 60 760 110 L 760 170 L -440 160 Z", 20, "#E9C08C", "#C99A63"), Who("fox", -330, Pose.Walk),
                    Pic("🧥", -330, 90, 350).Floating(), AsOne(Enumerable.Range(0, 5).Select(i => Pic("🍂", 760 - i * 60, -60 + i % 2 * 60, 150).Floating()))),
                [Pic("✨", 0, 200, 260).Floating(), Pic("✨", 430, 150, 220).Floating()]),
        ];
    }

    /// <summary>
    /// Bear's shop: ten sentences, each built from three boards. The part holds problems, replies
    /// and boards, and GrowingSentence reads them from there to decide which boards are out.
    /// </summary>
    public Node V8()
    {
        // Called once and kept, since the problems, the replies and the pictures must come from
        // the same ten in the same order, and Gone must meet the nodes that are really shown.
        var customers = Customers();
        // One text for both the written and the spoken greeting, so the two can't differ.
        const string hello = "Bear has a shop now. But something is wrong with his clothes!";
        // At -1 no question has begun, and GrowingSentence returns at once for numbers below 0, so
        // no board comes out during the greeting.
        var part = new C6_L05_V8 { questionNum = -1, initStr = hello, initAudio = Spoken(hello), problems = [.. customers.Select(c => Ask(c.Line, c.Answer))] };
        (part.rightText, part.rightText_audio) = ([.. customers.Select(c => c.Reply)], Spoken(customers.Select(c => c.Reply)));
        // These cards carry only their word. Their order, five clothes and then the five of rest,
        // is repeated by the boards in cardTransList.
        part.cards = [.. clothes.Concat(rest).Select(word => new Card { _identifier = word })];
        // The widths decide whether a row fits. The widest step shows a garment, "are" and two
        // sizes: 560 + 210 + 370 + 370 with three gaps of 24 is 1582, below the 1680 at which
        // GrowingSentence starts to shrink the row. A wider board or a third size would make all
        // the boards in that row smaller.
        part.cardTransList = [.. clothes.Select(word => Word(word, 560)), Word("is", 190), Word("are", 210), .. rest[2..].Select(word => Word(word, 370))];
        // Each board starts at x 0 and y -296, wrapped in Later. GrowingSentence sets its Active,
        // its Zoom and its X afterwards but keeps Y, so the height of the row is decided here
        // alone.
        static Node Word(string word, float width) => Later(WordCard(word, width, 132, 0, -296));
        // One picture for each customer, in the order of the problems. What comes later hangs
        // inside the customer's own picture under the name "then", so it comes and goes together
        // with it.
        part.picturePanel = Group("customers", 0, 0, World.Width, World.Height, customers.Select(c => Later(c.Now.With(Later("then", AboveIt(c.Then))))));
        // The shop during the greeting, before there is a customer.
        var shop = Above(new(Place.Shop), 0, Friend("bear", -330, Pose.Wave, .95f, Floor), Pic("🎩", 60, -60, 260).Floating(), Pic("🧥", 430, 110, 560).Floating());
        // Hat by hat his tower grows.
        Node[] hats = [.. Enumerable.Range(1, 10).Select(i => Named($"hat {i}", Pic("🎩", -850, -190 + i * 50, 130).Floating()).With(i))];
        // GrowingSentence must lie below the part, because it finds it by looking upwards. The
        // boards come last and so lie over the pictures. The ten hats match the ten customers and
        // stand from y -140 up to 310. In the closing picture six hats rise on Bear's head in
        // steps of 44, from 190 to 410, and lean by 8 to the left and right in turn.
        return WithCounter(On(Place.Shop, Large(Scene(part, [shop, part.picturePanel, .. hats, AsOne(new GrowingSentence { choices = choices }), .. part.cardTransList]), 58).WithPictures(pictures)), part,
            Shop(1.3f, 0, [Bear(0, Pose.Shrug, .95f).Feels(Feeling.Proud), .. Enumerable.Range(0, 6).Select(i => Pic("🎩", i % 2 * 16 - 8, 190 + i * 44, 200).Floating()), Friend("mouse", -560, Pose.Clap, 1, -430), Rabbit(560, Pose.Laugh, 1)]))
            .Ends("bear", "So many hats, and only one head!");
    }
}
