/*
 * Builds the questions and pictures of five quizzes about clothes, shoes and weather. V4 and V7
 * give WhatHelps a table of questions, V5 and V6 pass their sentences and pictures to
 * MissingWords.Ask and AskOnPages, and V8 puts its own part together from Customers, choices and
 * the word lists. In V4, V7 and V8 things are joined by position: a question, its reply, its
 * picture and its row of choices share one index, and a card and its node share another. So a
 * change of order in one list has to be made in those beside it too.
 */
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

// What helps in rain, sun, snow and wind, and what is wrong with Bear's clothes.
public sealed partial class C6_L05
{
    // Something to take, and what comes of it all over the stage.
    sealed record Help(string Name, Sprite Picture, string Reply, Node Then)
    {
        // So far below the middle of the others, since it is a flat picture.
        public float Low { get; init; }
    }

    // Somebody needs something. Three large things stand in the place: one is right, one helps in a funny way, and one is for somebody else or only lies there, besides.
    static Node WhatHelps(PromptedCards part, string[] now, (string Name, Sprite Picture)[] besides, params (string Line, Node Page, Help One, Help Other)[] questions)
    {
        // The answer is the name of the right Help, so it has to equal the _identifier that its
        // card gets below. Problems, right replies and wrong replies hold one entry per question
        // in the same order, which lets one question number find all three.
        part.problems = [.. questions.Select(q => Ask(q.Line, q.One.Name))];
        (part.rightText, part.rightText_audio) = ([.. questions.Select(q => q.One.Reply)], Spoken(questions.Select(q => q.One.Reply)));
        (part.wrongText, part.wrongText_audio) = ([.. questions.Select(q => q.Other.Reply)], Spoken(questions.Select(q => q.Other.Reply)));
        // Two entries per question, the right one first: question q owns 2q and 2q + 1. Four
        // questions give 0 to 7, and the things in besides go on from 8. The strings in now count
        // in this order.
        var cards = questions.SelectMany(q => new[] { q.One, q.Other }.Select(help => (Help: help, For: q.One.Name))).ToArray();
        // Both cards of a question carry its right answer in _description, so in V4 boots and
        // umbrella both say "boots". That ties the funny one to its question, while a card from
        // besides gets no description.
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Help.Name, _sprite = c.Help.Picture, _description = c.For })];
        // Added behind the others, just as their nodes are in cardTransList, so that card i and
        // node i stay the same thing.
        part.cards = [.. part.cards, .. besides.Select(b => new Card { _identifier = b.Name, _sprite = b.Picture })];
        // One outcome as large as the stage for each Help, at the same index as its card. Things
        // in besides have none, so in V7 there are eight outcomes for ten cards.
        var thens = cards.Select(c => Later(Group("then", 0, 0, World.Width, World.Height, new UntilNextQuestion(), c.Help.Then))).ToArray();
        // All nodes are made at x 0, because AFewAtATime gets the list with a start of -340 and a
        // step of 340: three things then stand at -340, 0 and 340.
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            // Low is taken off the common height, so the trainers of V7, with Low = 50, hang at
            // -240 instead of -190.
            var card = Findable(c.Help.Name, c.Help.Picture, 0, -190 - c.Help.Low, 330);
            // The outcome is tied to the card's "right" mark and not to the question, so the funny
            // help has its own outcome just as the right one has.
            card["right"].Add(new Follows { then = thens[i] });
            return card;
        }), .. besides.Select(b => Findable(b.Name, b.Picture, 0, -190, 330))];
        // Friends stand now on the left and now on the right.
        return Scene(part, WithEachQuestion(questions.Select(q => q.Page)).Fill(),
            Group("things", 0, 0, 0, 0,
            [
                new AFewAtATime { things = part.cardTransList, now = now, from = -340, step = 340 },
                new MovesWithQuestions { At = [new(390, 0), new(-390, 0), new(390, 0), new(-390, 0)] }, .. part.cardTransList,
            ]),
            AsOne(thens));
    }

    // On which things lie.
    static Node Blanket(float x, Color color) => AsOne(Cut("M -470 0 L 470 0 L 560 130 L -560 130 Z", 26, color, color.Darker(.12f)).At(x, -290), Cut("M -480 26 L 480 26 L 490 44 L -490 44 Z", 6, "#FFFFFF").At(x, -290));

    /// <summary>
    /// Nothing is given in besides, so the third thing in each place is a help from another
    /// question. Each question brings three pages: the need, what the right thing does, and what
    /// the funny one does.
    /// </summary>
    public Node V4()
    {
        // WhatHelps puts the things at x 390, -390, 390 and -390 from question to question, and
        // whoever asks has to stand on the other side. The default of -560 suits the first of
        // these; Bear and Mei pass 560 because their things, and the blanket under them, are at
        // -390.
        static Node Out(string who, Pose pose, float x = -560) => Friend(who, x, pose, 1.5f, -400);
        // Listed after the fox, this wave lies over his feet, while the water that Rain puts first
        // lies behind him.
        static Node Water() => Flat("wave", 0, -450, 1960, 190, "#6FB9EA", 0);
        static Node Rain(float x, params IEnumerable<IPiece?> with) => View(Place.Street, Mood.Rain, 1.7f, x, 60, [Flat("water", 0, -400, 2000, 300, "#6FB9EA", 0), .. with]);
        // Each string names the three things of one question by index: 0 boots, 1 umbrella, 2
        // sandals, 3 sun hat, 4 skis, 5 sledge, 6 kite, 7 sailing boat. So "2,1,0" lays out
        // sandals, umbrella and boots in the rain. String q must contain 2q and 2q + 1, or the
        // right thing or the funny one is missing from its own question.
        return WhatHelps(new C6_L05_V4(), ["2,1,0", "3,2,1", "4,6,5", "6,7,0"], [],
            ("The road is a river, and I have wet feet!", Rain(200, Out("fox", Pose.Shrug).Feels(Feeling.Sad), Water(), Plank(440, -370, 1120, 50)),
                new("boots", Dyed("rubber-boots", "#F0485C"), "Splash! My feet are dry!",
                    Rain(-200, Pic("💦", -560, -150, 560), Pic("💦", 560, -150, 560).Mirrored(), Friend("fox", 0, Pose.Jump, 1.5f, -390).Dressed(shoes: "#FFC93C").PutsOn("rubber-boots"))),
                new("umbrella", "☂️", "My ears are dry. But who is in my shoes?", Rain(-200, Friend("fox", -160, Pose.PointUp, 1.7f, -520, "☂️").Feels(Feeling.Surprised), Water(), Pic("🐟", 420, -160, 300)))),
            ("Ouch! The sand is hot under Bear's feet.", View(Place.Beach, 1.5f, -200, 40, Blanket(-390, "#7CC9E8"), Out("bear", Pose.Jump, 560).Wears(Clothes.Barefoot).Feels(Feeling.Scared)),
                new("sandals", PictureOf("sandals"), "Yes, your toes can dance.",
                    View(Place.Beach, 1.7f, 200, 40, OpenShoes(-260, Pose.Cheer, 1.6f), Friend("🦀", 420, Pose.Cheer, 1.5f, -400), Pic("🎶", 330, 260, 260))),
                new("sun hat", "👒", "Your nose says thank you. Your feet say ouch!", View(Place.Beach, 1.7f, 200, 40, Friend("bear", 0, Pose.Jump, 1.6f, -400, wears: "👒").Wears(Clothes.Barefoot)))),
            ("Rabbit needs two long things for her feet.", View(Place.Snow, 1.5f, 0, 40, Friend("rabbit", -560, Pose.Think, 1.25f, -400)),
                new("skis", "🎿", "Whoosh! Left, right, left!", Slope(Friend("rabbit", -420, Pose.Ski, 1.4f, -50).Moves(120, -240, .1f, 1.6f))),
                new("sledge", "🛷", "Sit down, hold on, and go!",
                    Slope(Group("ride", -420, -80, 0, 0, Friend("rabbit", 0, Pose.SitOnTheGround, 1.3f, 80), Pic("🛷", 0, 40, 600)).Moves(120, -270, .1f, 1.6f)))),
            ("The wind is strong. What can Mei fly?", View(Place.River, 1.4f, 200, 40, Pic("🍃", -760, 200, 170).Moves(80, 260, .4f, 3), Blanket(-390, "#FF9CB8"), Out("mei", Pose.Head, 560).Feels(Feeling.Surprised)),
                new("kite", "🪁", "Up it flies! Hold on, Mei!",
                    View(Place.Hills, 2.2f, 0, -560, Group("flight", -200, -500, 0, 0, Stroke("M 118 -490 Q 230 -500 385 -590", 8, "#FFFFFF"),
                        Pic("🪁", 380, 720, 440), Friend("mei", 0, Pose.PointUp, 1.1f, 0).FacingRight().Meant()).Moves(-160, -400, .1f, 1.6f))),
                new("sailing boat", "⛵", "It can't fly, but off it goes!", View(Place.Sea, 1.4f, 0, 40, Pic("⛵", -260, 0, 860).Moves(160, 0, .1f, 2)))));
    }

    /// <summary>
    /// Path y grows downwards and scene y upwards, so the hill falls from left to right. Rabbit on
    /// skis starts at x -420 and ends at 120, where the curve lies at about -46 and -235; that is
    /// why she moves from -50 to -240. A new curve needs new numbers in both rides of V4.
    /// </summary>
    static Node Slope(Node who) => View(Place.Snow, 1.6f, 200, 40, Cut("M -960 -40 Q -300 0 400 370 L 1200 660 L -960 660 Z", 0, "#F4F9FF", "#DCE9F7"), who);

    // Bear's feet come everywhere.
    public Node V5() => MissingWords.Ask(new NamedHere(), Place.Playground,
        new("Bear wants to play football. What does he put on?", "trainers", "slippers, gloves", "Goal! Oh, those were his trainers.", new(Place.Playground), found => found
            ? [Pic("🥅", 330, 20, 560).Floating(), Bears(-420, Pose.Kick).FacingRight().Wears(Clothes.Barefoot), Pic(Trainers, -200, -110, 200).Moves(230, 40, .2f, .6f), Pic(Trainers, -200, -200, 200).Moves(430, -60, .4f, .6f)]
            : [Pic("🥅", 330, 20, 560).Floating(), Bears(-420, Pose.Think).Wears(Clothes.Barefoot)]),
        new("Bear's toes want to see the sun. What does he put on?", "sandals", "trainers, gloves", "Dance, toes, dance!", new(Place.Desert), found => found
            ? [Pic("🐫", 330, -50, 600), OpenShoes(-400, Pose.Cheer, 1.2f), Pic("🎶", -20, 230, 200)]
            : [Bears(-330, Pose.Jump).Wears(Clothes.Barefoot).Feels(Feeling.Surprised), Pic("🐫", 360, -50, 560)]),
        new("It's bedtime. Which soft shoes is Bear looking for?", "slippers", "boots, trainers", "Shh! Somebody is asleep in the left one.", new(Place.Bedroom, Mood.Night), found => found
            ? [Pic(Slippers, -60, -50, 640).Floating(), Friend("mouse", -190, Pose.Sleep, .7f, 70).Meant(), Pic("💤", 330, 270, 190)]
            : [Bears(-330, Pose.Knees).Wears(Clothes.Barefoot).Feels(Feeling.Tired), Friend("mouse", 260, Pose.Point, .9f, Bench)]),
        new("The ruler is under the shoe. What does it tell us?", "size", "price, age", "And Bear's size? Fifty!", new(Place.Shop), found => found
            ? [Bears(-480, Pose.Cheer), Pic(Trainers, 200, -155, 740), Pill("number", 240, 150, 250, 180, Color.Blue, Text("50", 130, 0, 0, 230, color: Color.White, weight: 800))]
            : [Friend("jun", -430, Pose.Explain, 1.05f, Bench), Pic(Size, 190, -165, 520)]),
        new("Do these boots fit? How can Mouse find out?", "try on", "sell, paint", "Hello? Is anybody in there?", new(Place.Shop, Mood.Evening), found => found
            ? [Friend("mouse", -70, Pose.Cheer, .8f, 80).Floating(), Pic("rubber-boots", 0, -50, 660)]
            : [Friend("mouse", -480, Pose.Think, 1.1f, Bench), Pic("rubber-boots", 180, -50, 660)]));

    /// <summary>
    /// One ground for V5, so that Bear, Jun and Mouse stand level. A friend who is in or on a thing
    /// gets a height of his own, like Mouse at 70 in the slipper.
    /// </summary>
    const float Bench = Kit.Ground;

    /// <summary>
    /// Gives a plain Bear, to which each picture of V5 adds what differs, such as bare feet or a
    /// feeling. With size and height fixed here he doesn't jump or grow when the football picture
    /// changes from the need to the goal, both at -420.
    /// </summary>
    static Node Bears(float x, Pose pose) => Friend("bear", x, pose, 1.05f, Bench);

    // Everybody stops in the race to change shoes. Only Snail has none.
    public Node V6()
    {
        // She creeps 90 to the right of where she is put. The first two questions put her at 60
        // and their answers at 100, so she goes from 60 to 150 and then from 100 to 190.
        static Node Snail(float x, float size = .9f) => Friend("🐌", x, Pose.Walk, size, Feet).FacingRight().Moves(x + 90, Feet, .2f, 3);
        // The question and its answer each call this, so the lion sleeps at the same place in
        // both, and only Owl has moved.
        static Node Lion() => Friend("🐾🦁", 130, Pose.Sleep, 1.9f, Feet);
        // In each sentence the word in square brackets is the one to find; two wrong ones and the
        // reply follow. The first node after the number shows the need, so its pieces are bound
        // into one by AsOne, and the pieces after it show what came of it. The five words asked
        // for are those of Words, in the same order.
        return AskOnPages(Place.Park, "mouse",
            ToRead("The big race is starting! Jun is putting on his [trainers].", "slippers, gloves", "Off he goes! But who is in front?", new(Place.Park), 1.4f,
                AsOne(Friend("jun", -500, Pose.Toes, 1.5f, Feet).Wears(Clothes.Barefoot), Snail(60)),
                Pic("💨", -800, -190, 300).Mirrored(), Friend("jun", -560, Pose.Run, 1.5f, Feet).Dressed(shoes: "#8C7FD6").FacingRight().Moves(-430, Feet, .1f, 1), Snail(100)),
            ToRead("The sand is hot! Bear is putting on his [sandals].", "skates, gloves", "<by=bear>Aah! My toes love them. But look at Snail!", new(Place.Beach), 1.6f,
                AsOne(Friend("bear", -430, Pose.Jump, 1.5f, Feet).Wears(Clothes.Barefoot).Feels(Feeling.Scared), Snail(60)),
                OpenShoes(-430, Pose.Cheer, 1.5f), Snail(100)),
            ToRead("Shh! A lion! Owl is putting on her soft [slippers].", "boots, skates", "Tiptoe, tiptoe. Good night, Lion!", new(Place.Jungle, Mood.Evening), 1.5f,
                AsOne(Lion(), Friend("owl", -600, Pose.Hush, 1.3f, Feet)),
                Lion(), Friend("owl", -640, Pose.Walk, 1.3f, Feet).FacingRight().Wears(Clothes.Slippers), Friend("🐌", 100, Pose.Stand, .6f, 120).Floating().Meant()),
            ToRead("This shoe is too small for Elephant. He needs another [size].", "colour, price", "It's so big that it's a boat!", new(Place.River), 1.5f,
                AsOne(Friend("🐘", -360, Pose.Stand, 1.7f, Feet).Feels(Feeling.Sad), Pic(Trainers, 230, -300, 190)),
                Flat("water", 0, -380, 2000, 420, "#6FB9EA", 0), Group("boat", -330, -200, 0, 0, Friend("🐘", -30, Pose.Cheer, 1.2f, 30).Floating(), Pic(Trainers, 0, 0, 960).Floating(),
                    Friend("🐌", 330, Pose.Stand, .6f, 60).Floating().Meant()).Moves(-200, -200, .1f, 2),
                Flat("wave", 0, -430, 1960, 190, "#6FB9EA", 0)),
            ToRead("Snail has won a golden boot! Now she can [try on] her prize.", "eat, lose", "It fits! It's her new house.", new(Place.Party, Mood.Evening), 1.4f,
                AsOne(Friend("🐌", -480, Pose.Cheer, 1.6f, Feet), Pic(golden, 130, -130, 520)),
                new Confetti(), Friend("🐌", -130, Pose.Stand, 2, Feet).FacingRight().Feels(Feeling.Happy), Pic(golden, -330, -80, 640).Floating().Mirrored(),
                Box(-250, 60, 110, 110, 18, "#FFFFFF", "#FFE9A8"), Box(-250, 60, 84, 84, 10, "#8FD3F5", "#5FB4E6"), Box(-250, 60, 10, 90, 0, "#FFFFFF"), Box(-250, 60, 90, 10, 0, "#FFFFFF")));
    }

    /// <summary>
    /// Kept in a field since V6 shows the same boot twice, first as the prize and then, larger and
    /// mirrored, as the house. There the boxes of the window are listed after it, so that they lie
    /// on top.
    /// </summary>
    static readonly Sprite golden = Dyed("👢", "#FFC93C");

    /// <summary>
    /// Works like V4, but with two things in besides, which follow the eight helps: gloves are 8
    /// and sandals 9. So "8,0,1" lays out gloves, slippers and scarf for Grandpa, and "2,9,3"
    /// swimsuit, sandals and sun hat for Pip. The slippers, at 0, come back as a thing that doesn't
    /// help in the last two questions.
    /// </summary>
    public Node V7()
    {
        // Shared by the question and by the scarf's outcome, so the room stays as it is and only
        // Grandpa's clothes and feeling change. The blanket is at 390, where the things of this
        // question stand.
        static Node Armchair(params IEnumerable<IPiece?> with) => View(Place.LivingRoom, Mood.Evening, 1.6f, 200, 40, [Pic("armchair", -560, -70, 860).Floating(), Blanket(390, "#FFC46B"), .. with]);
        // Rabbit is 1.3 and everybody else 1.55, all with their feet at -400. Panda under the cake
        // is made without this, since he has a size of his own, 1.15.
        static Node Large(string who, Pose pose, float x = 0, string? wears = null) => Friend(who, x, pose, who == "rabbit" ? 1.3f : 1.55f, -400, wears: wears);
        static Node Goal() => Pic("🥅", 430, -60, 800);
        // Of shoes there are two kinds to choose from.
        return WhatHelps(new C6_L05_V7(), ["8,0,1", "2,9,3", "0,5,4", "0,7,6"], [("gloves", gloves), ("sandals", Sandals)],
            ("Grandpa's feet are cold, and he's staying at home.", Armchair(Friend("grandpa", -560, Pose.Sit, 1.2f, -350).Wears(Clothes.Barefoot).Feels(Feeling.Tired)),
                new("slippers", Slippers, "Aah! Now his feet can sleep, too.", View(Place.LivingRoom, Mood.Night, 1.6f, -200, 40, Pic("armchair", 0, 0, 860).Floating(),
                    FeetFirst(Friend("grandpa", 0, Pose.Sit, 1, -170).Feels(Feeling.Content), "#5B463C", Pic(Slippers, 0, 0, 400).Floating()), Pic("💤", 430, 300, 260))),
                new("scarf", "🧣", "The scarf is warm, but feet have no neck.", Armchair(Friend("grandpa", -560, Pose.Sit, 1.2f, -350).Wears(Clothes.Barefoot | Clothes.Scarf).Feels(Feeling.Content)))),
            ("I want to swim. What do I put on?", View(Place.Beach, 1.5f, 0, 40, Blanket(-390, "#FF9CB8"), Large("pip", Pose.Think, 560)),
                new("swimsuit", "🩱", "Jump in! The water is warm.", View(Place.Sea, 1.5f, 0, 40, Friend("pip", 0, Pose.Swim, 2, -250).Wears(Clothes.Bathing).Dressed("#FF7DB0"))),
                new("sun hat", "👒", "Splash! Now your hat is swimming.", View(Place.Sea, 1.5f, 0, 40, Pic("👒", 0, -130, 620).Floating().Bobs(0, 50, .2f, .6f).Bobs(0, 50, 1, .6f), Pic("💦", 420, 60, 260).Comes(.2f)))),
            ("Rabbit wants to run fast. What does she put on?", View(Place.Playground, 1.5f, -200, 40, Blanket(390, "#7CC9E8"), Large("rabbit", Pose.Stand, -560)),
                new("trainers", PictureOf("trainers"), "Run, Rabbit, run!", View(Place.Playground, 1.7f, 200, 40, Pic("💨", -700, -200, 400).Mirrored(),
                    Large("rabbit", Pose.Run, -330).Dressed(shoes: "#3D9BFF").FacingRight().Moves(160, -400, .1f, 1.4f)))
                { Low = 50 },
                new("football", "⚽", "The ball is faster than Rabbit!", View(Place.Playground, 1.6f, 0, 40, Goal(), Large("rabbit", Pose.Kick, -430).FacingRight()))),
            ("Panda is going to a party. What makes him look smart?", View(Place.Room, 1.5f, 200, 40, Blanket(-390, "#B9A5F2"), Large("panda", Pose.Think, 560)),
                new("bow", "🎀", "How smart you look!", View(Place.Party, Mood.Evening, 1.6f, 0, 40, new Confetti(), Large("panda", Pose.Dance), Pic("🎀", 0, -40, 270))),
                new("cake", "🎂", "Oh, Panda! That isn't a hat!", View(Place.Party, 1.6f, 0, 40, Friend("panda", 0, Pose.Shrug, 1.15f, -400, wears: "🎂")))));
    }

    /// <summary>
    /// The first word decides the verb: "These" takes "are" and "This" takes "is". The texts are
    /// also card identifiers, so Customers and choices have to repeat them letter for letter.
    /// </summary>
    static readonly string[] clothes = ["These boots", "These gloves", "This hat", "This scarf", "This coat"];
    /// <summary>
    /// The two verbs must stay in front, because V8 makes their cards by hand and takes the sizes
    /// as rest[2..].
    /// </summary>
    static readonly string[] rest = ["is", "are", "too big", "too small", "too long", "too short"];
    /// <summary>
    /// One dyed picture for the spare thing in V7 and for the customers in V8, so the gloves look
    /// the same in both.
    /// </summary>
    static readonly Sprite gloves = Dyed("🧤", "#F2364D");

    // Three clothes at a time, and three sizes, of which only one fits.
    static readonly string[] choices =
    [
        .. new[]
        {
            ("This hat,These gloves,These boots", "too big,too small,too short"), ("This hat,This scarf,These boots", "too long,too big,too small"),
            ("This coat,This scarf,These gloves", "too short,too small,too long"), ("These boots,This coat,These gloves", "too small,too long,too big"),
            ("This scarf,These boots,This coat", "too short,too big,too small"), ("These boots,This hat,These gloves", "too big,too long,too small"),
            ("These gloves,This coat,This hat", "too big,too small,too short"), ("This scarf,This coat,These gloves", "too small,too big,too long"),
            ("These gloves,These boots,This hat", "too small,too short,too big"), ("This hat,This scarf,This coat", "too short,too long,too small"),
        }.Select((one, i) => $"{one.Item1}|{(i % 3 == 1 ? "are,is" : "is,are")}|{one.Item2}"),
    ];

    // Feet stand above the words.
    const float Floor = -150;

    /// <summary>
    /// Moves and enlarges a customer's picture. V8 wraps the Then pieces in it as well, so that
    /// they keep in line with the Now pieces they join. Floor comes out at -18 + 1.16 × -150 =
    /// -192, which keeps the feet above the word cards at -296.
    /// </summary>
    static Node AboveIt(params IEnumerable<IPiece?> with) => Group("there", 0, -18, 0, 0, with).Sized(1.16f);

    /// <summary>
    /// The shop and all the customers of V8 come through here, so zoom and height of the backdrop
    /// stay the same and only x picks another stretch of the place.
    /// </summary>
    static Node Above(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.5f, x, 190, AboveIt(with));

    /// <summary>
    /// Answer is a thing, a verb and a size, parted by commas and each spelled as in clothes and
    /// rest. Now is the picture that goes with the question, and Then holds the pieces that V8
    /// hangs into it under the name "then".
    /// </summary>
    static (string Line, string Answer, string Reply, Node Now, Node[] Then)[] Customers()
    {
        // Puts the feet on Floor. Friends who stand on or in something else, like Mouse in the
        // boots, call Friend with a height of their own.
        static Node Who(string who, float x, Pose pose, float size = .95f) => Friend(who, x, pose, size, Floor);
        static Node Hat(float x, float y, float size) => Pic("🎩", x, y, size);
        static Node Coat(float x, float y, float size) => Pic("🧥", x, y, size);
        // The holes are reckoned from the size: at 110 they are 17.6 wide and sit 17.6 to either
        // side of the middle. So the button in the soup, at 76, keeps the same look.
        static Node Button(float x, float y, float size = 110) => AsOne(Oval(x, y, size, size, "#FFD23F", "#E5A524"), AsOne(new[] { -.16f, .16f }.Select(side => Oval(x + side * size, y, size * .16f, size * .16f, "#8A5A1C"))));
        // From his waist to the ground, and far along it.
        const string train = "M -472 -6 L -220 -6 Q -170 104 60 112 Q 470 96 720 118 Q 800 150 730 184 L -470 184 Q -520 90 -472 -6 Z";
        // Made before the table because Now and Then must mean the very same node: Gone takes
        // glove, pip and team out of the picture that showed them, and a new node of the same look
        // would leave the old one standing. The team is a single node, so one Gone clears Panda,
        // the boots and both pullers.
        Node glove = Pic(gloves, -130, -100, 160), pip = Who("pip", 0, Pose.Stand, .8f), fox = Who("fox", -260, Pose.Run, 1),
            team = AsOne(Who("panda", -440, Pose.SitOnTheGround, .9f), Pic("rubber-boots", -250, -80, 170), Who("fox", 60, Pose.Pull, .9f).AtIt(), Who("rabbit", 400, Pose.Pull, .9f).AtIt());
        // Row i is asked with choices[i], so its three words must be among those. Row 1 wants
        // "This hat,is,too small", and choices[1] is "This hat,This scarf,These boots|are,is|too
        // long,too big,too small", with the verbs turned round because 1 % 3 is 1. A row added or
        // moved here needs the same there, and V8 counts on ten rows for its ten hats.
        return
        [
            ("Hello? Who lives in there?", "These boots,are,too big", "Mouse can sleep in them.",
                Above(new(Place.Shop), 200, Friend("mouse", -130, Pose.Wave, .7f, 110).Floating(), Pic("rubber-boots", 0, 60, 640).Floating()), [Pic("💤", 190, 390, 200)]),
            ("I'm looking in the mirror.", "This hat,is,too small", "It fits Mouse!",
                Above(new(Place.Shop), -200, Pic("🪞", 420, 150, 700).Floating(), Friend("bear", 420, Pose.Think, .6f, -20).Floating(), Hat(420, 345, 60),
                    Who("bear", -200, Pose.Think, .9f), Hat(-200, 430, 90)),
                [Friend("mouse", -620, Pose.Cheer, .85f, Floor, wears: "🎩")]),
            ("Where does it end?", "This scarf,is,too long", "Follow it. It ends at the garden gate!",
                Above(new(Place.Garden), 0, Who("panda", -560, Pose.Shrug),
                    Stroke("M -640 -120 Q -560 -60 -480 -120 Q -300 60 -100 60 T 330 20 T 1000 80", 74, "#E5484D", "#C4343A"), Friend("snail", 330, size: .7f, y: 10).Floating()),
                [Pic("gate", 700, 80, 480), Pic("🐈", 420, 40, 260).Comes(.4f)]),
            ("Elephant's feet are cold.", "These gloves,are,too small", "One fits his trunk!",
                Above(new(Place.Snow), 200, Friend("🐘", 60, Pose.Stand, 1.35f, Floor), glove, Pic(gloves, 160, -100, 160)),
                [Gone(glove), Pic(gloves, -128, -85, 220).Turned(172), Pic("❄️", -420, 330, 200)]),
            ("A coat is walking through the shop!", "This coat,is,too big", "Hello, Pip! We can only see your shoes.",
                Above(new(Place.Shop), 300, pip, Coat(0, 210, 600)), [Gone(pip), Who("pip", 0, Pose.Stand, .8f), Coat(0, 165, 640)]),
            ("One, two, three, pull!", "These boots,are,too small", "Pop! Panda is flying into the hats.",
                Above(new(Place.Shop), -100, team),
                [Gone(team), Who("panda", 0, Pose.Fall, .8f).At(0, -20), Hat(-330, 330, 260), Pic("👒", 330, 360, 280), Hat(430, 60, 240),
                    Pic("🧢", -300, 20, 220), Who("fox", -560, Pose.Mouth, .85f), Who("rabbit", 720, Pose.Mouth, .85f)]),
            ("<by=fox>Oh! Why is it so dark?", "This hat,is,too big", "Fox has run into a mirror.",
                Above(new(Place.Shop), 0, fox, Hat(-260, 250, 560)), [Pic("🪞", 200, 130, 680).Floating(), Pic("💫", -60, 430, 230)]),
            ("Ping! Ping! Careful!", "This coat,is,too small", "Three buttons, and one is in the soup.",
                Above(new(Place.Restaurant), 200, Friend("panda", -300, Pose.Head, 1.1f, Floor).Wears(Clothes.Coat), AsOne(Cut("M 0 -100 C 70 -100 118 -50 118 6 C 118 110 -118 110 -118 6 C -118 -50 -70 -100 0 -100 Z", 60, "#FFFFFF", "#DDD6EC"), Oval(0, -30, 18, 22, "#A99FC0")).At(-300, 30), Button(60, 60).Moves(60, 40, .2f, .4f), Button(260, 330), Button(480, 130)), [Table(560, Floor, 440, 150, "#FFF3D6"), Pic("🍲", 560, 130, 330).Floating(), Button(560, 185, 76)]),
            ("Rabbit can't hold her carrot.", "These gloves,are,too big", "Her hands are somewhere in there.",
                Above(new(Place.Garden), -200, Who("rabbit", 0, Pose.Shrug), Pic(gloves, -215, 60, 400), Pic(gloves, 215, 60, 400).Mirrored(), Pic("🥕", 640, -60, 240)), [Friend("mouse", 300, Pose.Wave, .5f, 170)]),
            ("The street is very clean today!", "This coat,is,too long", "Thank you for sweeping, Fox!",
                Above(new(Place.Street), 100, Friend("fox", -360, Pose.Walk, 1.1f, Floor).Wears(Clothes.Coat),
                    Stroke(train, 8, "#B98B5E"), Cut(train, 20, "#EBC69C", "#DDB183"),
                    AsOne(new[] { "M -260 20 Q -190 140 690 140", "M -320 30 Q -280 160 420 166", "M -380 40 Q -390 110 -350 176", "M -430 40 Q -460 110 -440 176" }.Select(fold => Stroke(fold, 6, "#C4966A"))),
                    AsOne(Enumerable.Range(0, 7).Select(i => Pic("🍂", 560 + i % 4 * 90, -100 + i / 4 * 80 + i % 2 * 24, 190 - i % 3 * 30).Turned(i * 67)))),
                [Pic("✨", 0, 200, 260), Pic("✨", 430, 150, 220)]),
        ];
    }

    /// <summary>
    /// An answer here is put together from three cards instead of being found as one, so the part's
    /// lists are filled by hand and not by WhatHelps.
    /// </summary>
    public Node V8()
    {
        // Called once and kept, since every call makes new nodes and the Gone pieces in a Then
        // only fit the Now of the same call.
        var customers = Customers();
        const string hello = "I have a shop now. But something is wrong with my clothes!";
        // questionNum starts at -1, one before the first question. The greeting's text and sound
        // come from one constant, so they can't drift apart, and Ask gets the whole answer with
        // its commas.
        var part = new C6_L05_V8 { questionNum = -1, initStr = hello, initAudio = Spoken(hello), problems = [.. customers.Select(c => Ask(c.Line, c.Answer))] };
        (part.rightText, part.rightText_audio) = ([.. customers.Select(c => c.Reply)], Spoken(customers.Select(c => c.Reply)));
        // Eleven cards: five things, two verbs and four sizes. The nodes below have to follow in
        // exactly this order.
        part.cards = [.. clothes.Concat(rest).Select(word => new Card { _identifier = word })];
        // The same eleven words, split up only because their widths differ: 450 for a thing, 190
        // and 210 for the verbs, 370 for a size.
        part.cardTransList = [.. clothes.Select(word => Word(word, 450)), Word("is", 190), Word("are", 210), .. rest[2..].Select(word => Word(word, 370))];
        // All words are made at one spot, x 0 and y -296; which of them belong to a question is
        // written in choices, which GrowingSentence gets.
        static Node Word(string word, float width) => Later(WordCard(word, width, 132, 0, -296));
        // Child i is the picture of question i. Its Then pieces hang inside it, so they belong to
        // that customer and to no other.
        part.picturePanel = Group("customers", 0, 0, World.Width, World.Height, customers.Select(c => Later(c.Now.With(Later("then", AboveIt(c.Then))))));
        // The shop before anybody comes in. It stands ahead of the customers in the scene's list,
        // so their pictures cover it.
        var shop = Above(new(Place.Shop), 0, Friend("bear", -330, Pose.Wave, .95f, Floor), Pic("🎩", 60, -60, 260), Pic("🧥", 430, 110, 560));
        // Hat by hat his tower grows.
        Node[] hats = [.. Enumerable.Range(1, 10).Select(i => Named($"hat {i}", Pic("🎩", -850, -190 + i * 50, 130)).With(i))];
        // Order is depth: the shop, the customers, the hats, and the words in front. The tower's
        // hats are 50 apart, from -140 for the first to 310 for the tenth. In the closing picture
        // six more are stacked on Bear, shifted by -8 and 8 in turn and 44 apart, from 190 to 410.
        return WithCounter(On(Place.Shop, Large(Scene(part, [shop, part.picturePanel, .. hats, AsOne(new GrowingSentence { choices = choices }), .. part.cardTransList]), 58)), part,
            View(Place.Shop, Mood.Day, 1.3f, [Bear(0, Pose.Shrug, .95f).Feels(Feeling.Proud), .. Enumerable.Range(0, 6).Select(i => Pic("🎩", i % 2 * 16 - 8, 190 + i * 44, 200)), Friend("mouse", -560, Pose.Clap, 1, -430), Rabbit(560, Pose.Laugh, 1)]))
            .Ends("bear", "So many hats, and only one head!");
    }
}
