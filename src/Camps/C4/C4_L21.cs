/*
 * Holds the words, phrases and tale of a circus lesson and builds its scenes, each of which is one
 * V method that returns a finished Node and calls none of the others. The picture stories V1 and
 * V5 hand each spoken line with its picture straight to a helper. The games V3, V4 and V7 make a
 * part object, give it their lines through Tell, build the nodes around it and pass everything to
 * Scene. V6 and V8 ask their questions on pages. Often only list order ties a line to its answer,
 * picture and place, so such lists must be changed together.
 */
namespace Kestova.Camps;

/// <summary>The clown's top hat has two feet and runs away. It can do whatever the artists do, and in the end one sees who is in it.</summary>
public sealed partial class C4_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the circus", "🎪");

    /// <summary>
    /// Eight entries, as many as there are Hosts and V methods. Where a V method passes one place
    /// for its whole scene, it agrees with the entry here: V2 is on the street, the second, and V6
    /// on the playground, the sixth.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Circus,
        Place.Street,
        Place.Circus,
        Place.Circus,
        Place.Park,
        Place.Playground,
        Place.Circus,
        Place.Circus,
    ];

    /// <summary>
    /// Goes by the same index as Places. The eighth, mei, is also the one whom V8 gives to
    /// AskOnPages.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "fox", "mei", "fox", "bear", "fox", "mei"];

    /// <summary>
    /// Picture keys: two are emoji, two are names of pictures. They are constants because static
    /// local functions such as StepsOut in V2 and Tent in V8 use them, and those can't reach the
    /// locals around them.
    /// </summary>
    const string Circus = "🎪", TheShow = "show", TheAcrobat = "boy on his hands", TopHat = "🎩";

    /// <summary>
    /// The order matters: V2 picks questions, paper colours and the figure that steps out by index.
    /// The four values are the text, the picture, the sentence for the large page and the question
    /// for the game. The text also serves as a node name and as an answer, so "top hat" here must
    /// match the name that V3 looks up with PictureOf. Each access builds a new array, so a change
    /// made to one is not seen by the next.
    /// </summary>
    public override Word[] Words =>
    [
        new("circus", Circus, "The circus is in a big tent.", "It's a big tent with a flag. We go in and laugh. What is it?"),
        new("show", TheShow, "The show begins at three o'clock.", "It begins at three o'clock in the big tent. What is it?"),
        new("juggle", "juggling clown", "The clown can juggle with three balls.", "The balls go up and down and up. What can he do?"),
        new("acrobat", TheAcrobat, "The acrobat can stand on his hands.", "He can walk on his hands! Who is he?"),
        new("top hat", TopHat, "The top hat is black and very tall.", "It's black and tall, and you wear it on your head. What is it?"),
    ];

    /// <summary>
    /// The second value of each pair is a key in four parts with slashes between: the word "doing",
    /// who does it, the deed and the thing.
    /// </summary>
    public override Phrase[] Phrases => [("Throw the hat!", $"doing/panda/Throw/{TopHat}"), ("Catch the ball and the ring!", "doing/mei/Catch/⚽")];

    /// <summary>
    /// Tells the end too, which V1 leaves open with "Who is in it?". The mouse comes out only when
    /// V8 ends.
    /// </summary>
    public override Phrase[] Tale => ["The clown's top hat has two feet, and it runs away.", "It can juggle, and it is an acrobat, too.", "Surprise! Mouse is in the hat."];

    /// <summary>
    /// Four scenes of two lines each. Every line carries who speaks and how, the words, and its own
    /// complete picture, so nothing is carried over from one picture to the next: a hat that ran
    /// left must be placed anew.
    /// </summary>
    public Node V1()
    {
        // Three hops, each .4 long and .8 after the one before: with at = .1 they begin at .1, .9
        // and 1.7. The calls below start the three balls at .1, .4 and .7, so that they rise one
        // after the other and not all together, as in juggling.
        static Node Ball(string color, float x, float y, float up, float at) => Pic(color, x, y, 110).Bobs(0, up, at, .4f).Bobs(0, up, at + .8f, .4f).Bobs(0, up, at + 1.6f, .4f);
        return PictureForEachLine.Story(
            [
                ("pip happy", "Look, a circus! The show begins at three o'clock.", View(Place.Park, 1.2f, -100, 40,
                    Pic(Circus, 290, 60, 1020), Clock(3, 0, 290, 70, 190),
                    Friend("pip", -480, Pose.Point, 1.75f, -620))),
                ("🤡 surprised", "Oh no, my top hat! It's running away!", View(Place.Park, 1.5f, 250, 60,
                    Pic(Circus, 720, 180, 1300).Floating(),
                    Clown(640, Pose.Run, 1.3f).Moves(420, Feet, .1f, 1.4f),
                    Hat(0, Feet, 1.1f).Moves(-420, Feet, .1f, 1.6f))),
            ],
            [
                ("rabbit happy", "Hello, hat! I can juggle.", View(Place.Circus, 1.2f, 150,
                    Spotlight(-300), Friend("rabbit", -330, Pose.Juggle, 1.3f, -450),
                    Hat(900, Feet, .9f).Moves(480, Feet, .1f, 1.2f))),
                ("🤡 surprised", "Look! My hat can juggle, too!", View(Place.Circus, Mood.Evening, 1.5f, -200,
                    Spotlight(250, 1000, "#FFC2E0"), Clown(-480, Pose.Shrug, 1.35f, -470),
                    Ball("🔴", 90, 330, 90, .1f), Ball("🟡", 250, 400, 70, .4f), Ball("🔵", 410, 330, 90, .7f),
                    Hat(250, 220, 1).Turned(180).Wobbles(4, .3f).Wobbles(4, 1.1f))),
            ],
            [
                ("jun happy", "I'm an acrobat. I can stand on my hands.", View(Place.Circus, Mood.Night, 1.3f, 100,
                    Spotlight(230, 1100, "#9BEBFF"), Acrobat(230), Hat(-480, Feet, 1))),
                ("🤡 surprised", "Is my hat an acrobat, too?", View(Place.Park, Mood.Evening, 1.3f, 250, 40,
                    Pic(Circus, -60, 90, 620), Clown(-520, Pose.PointUp, 1.35f), Acrobat(390, Feet, 560), Hat(390, 135, .45f).Bobs(0, 40, .4f).Bobs(0, 40, 1.1f))),
            ],
            [
                ("fox", "A hat with two feet? Who is in it?", View(Place.Circus, Mood.Night, 1.9f,
                    Spotlight(250, 1300), Hat(250, -440, 1.5f), Friend("fox", -560, Pose.Think, 1.7f, -620))),
                ("🤡 worried", "It's three o'clock! Help me! Where is my top hat?", View(Place.Circus, Mood.Night, 1.4f, -300,
                    Spotlight(-100, 1000, "#FFC2E0"), Hat(360, -330, .85f).Bobs(0, 60, .4f).Bobs(0, 60, 1.2f), Clown(-100, Pose.Shrug, 1.4f, -470))),
            ]).Speaks("🤡", with: "zarir");
    }

    // What is thrown stays on him, and the hat doesn't want to.
    public Node V3()
    {
        // He stands near, and his nose stays where they fly to.
        const float near = 1.32f, nose = 60;
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("top hat", PictureOf("top hat"), "Now you! My head is cold. Throw the top hat!"),
            ("ring", "⭕", "Now throw the ring, please!"),
            ("ball", "⚽", "I need something for my nose. Throw the ball!"),
            ("pancakes", "🥞", "I'm hungry! Throw the pancakes!"), ("umbrella", "☂️", "It's raining pancakes! Throw the umbrella!"), ("shoe", "👟", ""),
        ];
        // With each question they are somewhere else. Where there is no room on the ground, they hang on balloons.
        const float low = -240, high = 70;
        // One row for each thing, one column for each question, null once the thing is gone. Thing
        // i is the answer to question i, so its row is null from column i + 1 on: the ring has
        // places for questions 0 and 1 only. The shoe is never an answer and stays to the end, so
        // that even the umbrella has something beside it. No column may hold the same place twice,
        // and a row must keep to one height, because the balloon is decided once, from its first
        // column.
        Vector2?[][] places =
        [
            [new(420, low), null, null, null, null],
            [new(760, low), new(-420, low), null, null, null],
            [new(-620, high), new(620, high), new(-620, high), null, null],
            [new(-420, low), new(760, low), new(-760, low), new(420, low), null],
            [new(620, high), new(-620, high), new(620, high), new(-620, high), new(620, high)],
            [new(-760, low), new(420, low), new(760, low), new(-420, low), new(-760, low)],
        ];
        // Only the first five things are asked for; the shoe has an empty line and is left out
        // here and in Tell. introSectionCount is 1 for two opening pictures.
        var part = new C4_L21_V3 { introSectionCount = 1, answerList = [.. things[..5].Select(t => t.Name)], rightAudio = "fx:whoosh" };
        // Two lines for the opening pictures, then one for each answer in the order of answerList.
        // The seven lines match the seven entries in At of MovesWithQuestions below.
        Tell(part,
        [
            ("fox", "I'm throwing a banana. It's spinning through the air!"),
            ("fox", "The clown likes it. Now he wants more!"),
            .. things[..5].Select(t => ("🤡", t.Line)),
        ]);
        // Both targets are groups without size, so they serve only as points. They go into the
        // scene below beside the clown, in the same coordinates as he.
        part.c_target_1 = Group("up", 180, 430, 0, 0);
        // Must be at the same height as the point round which the clown is enlarged, otherwise the
        // ball would no longer meet his nose when near is changed.
        part.c_target_2 = Group("nose", 0, nose, 0, 0);
        (float X, float Y, float Size)[] hold = [(0, 250, 210), default, (-52, 14, 130), (0, 362, 175), (-194, 232, 330)];
        // Where each thing stays on him, given for a clown of size 1 and then enlarged by near
        // with the nose as the fixed point. The top hat has Y 250, so it sits at 60 + (250 - 60) *
        // 1.32 = 310.8, with size 210 * 1.32 = 277.2. The ring's entry is left at default because
        // it is drawn by Stretched with its own numbers. The clown's feet below go through the
        // same formula, so things and clown grow together.
        part.caught = Group("caught", 0, 0, 0, 0,
            hold.Select((h, i) => Later(things[i].Name, i == 1
                // It spins round his tummy.
                ? Stretched("⭕", 0, -175, 560, 210).Wobbles(7, .1f).Wobbles(7, .9f)
                : Pic(things[i].Picture, h.X * near, nose + (h.Y - nose) * near, h.Size * near, new Springy()))));
        // Two opening pictures, then the game. The banana's flight has two legs: the first starts
        // at .9 and lasts .4, so the second starts at 1.3, and one turn of .8 spans both. In the
        // game the five backgrounds and the five poses each follow the questions, so the rainy
        // street comes fifth, with the umbrella. At begins with the first place twice, for the two
        // opening pictures, so question q is entry q + 2. The first place may not be null, since
        // its Value is read directly.
        return Scene(part,
            View(Place.Circus, Mood.Evening, 1.3f,
                Spotlight(430, 900, "#FFC2E0"), Friend("fox", -480, Pose.Throw, 1.3f, Feet, "🍌"), Clown(430).Does(Pose.Cheer, 1.2f),
                Pic("🍌", -200, 60, 260).Appears(.9f).Moves(120, 380, .9f, .4f).Turns(360, .9f, .8f).Moves(430, 330, 1.3f, .4f)),
            View(Place.Circus, Mood.Evening, 1.9f, -200, Spotlight(100, 1300, "#FFC2E0"), Clown(100, Pose.Eat, 1.9f, -700, "🍌").Feels(Feeling.Yummy), Friend("fox", -700, Pose.Clap, 1.1f, -430)),
            Later(Group("ring", 0, 0, World.Width, World.Height,
            [
                // Wherever he is, he lacks something.
                AsOne([new TurnsWithPractice(), View(Place.Mountains, Mood.Snow, 1.4f, 0, 40), View(Place.Beach, 1.4f, 200, 40), View(Place.Circus, Mood.Night, 1.4f, Spotlight(0, 1300)), View(Place.Garden, Mood.Evening, 1.4f, -200, 40), View(Place.Street, Mood.Rain, 1.4f, 0, 40, new[] { -400, 340, -520, 480, -290, 860 }.Select((x, i) => Pic("🥞", x, 620, 140).Moves(x, -330 + i % 2 * 40, i * .5f, 1.2f)))]),
                // He shows his cold head, calls, claps, comes for the pancakes, and puts up his hands in the rain.
                AsOne([new TurnsWithPractice(), .. new[] { Pose.PointUp, Pose.Shout, Pose.Clap, Pose.Walk, Pose.Cheer }.Select(does => Clown(0, does, near, nose + (Ground - nose) * near))]),
                part.caught, part.c_target_1, part.c_target_2,
                .. things.Select((t, i) => Group(t.Name,
                    places[i][0]!.Value.X, places[i][0]!.Value.Y, 300, 290,
                    Pic(t.Picture, 0, 0, 290),
                    places[i][0]!.Value.Y == low ? null : Pic("🎈", 0, 215, 230),
                    new Shape { Color = Color.Clear },
                    Later(Group("right", 0, 0, 215, 250, new Sparkling())),
                    WrongSign(160)).With(new MovesWithQuestions { At = [places[i][0], places[i][0], .. places[i]] })),
            ])))
            .Speaks("🤡", with: "zarir");
    }

    // The circus travels, and at each place three of its stars are there.
    public Node V4()
    {
        // Used for the written and the spoken announcement, so that the two can't differ.
        const string announced = "Ladies and gentlemen! Here are our circus stars. Who is who?";
        // The common ground line of all six artists. It has to be a constant, since Lion and
        // Elephant are static and couldn't use a variable from here.
        const float foot = -290;
        static Node Lion(Pose pose, float x = 0) => Friend("🐾🦁", x, pose, .95f, foot);
        // The drum is a picture of its own beside him, at -290 + 90 = -200, so that it can shake
        // without the elephant.
        static Node Elephant(Pose pose) => AsOne(Friend("🐘", 40, pose, 1.45f, foot), Pic("🥁", -190, foot + 90, 240).Wobbles(7, .2f).Wobbles(7, 1));
        static Node Seal() => Pic("seal leaps", 0, -6, 740);
        // Kept apart from Seal so that it can hop while she stays still. Both are functions
        // because the seal is needed twice, once waiting and once acting, and each call makes a
        // new node.
        static Node Ball() => Pic("⚽", -152, 296, 190);
        (string Name, string Line, Node Waits, Node Acts)[] artists =
        [
            ("juggler", "She can juggle.", Friend("rabbit", 0, Pose.Juggle, 1.08f, foot), Friend("rabbit", 0, Pose.Juggle, 1.08f, foot, "🥕")),
            ("acrobat", "He can stand on his hands.", Acrobat(0, foot, 680), AsOne(Acrobat(0, foot, 680), Pic("⚽", 0, 440, 130).Bobs(0, 90, .1f).Bobs(0, 90, .8f))),
            ("strong man", "He is very strong. Look at his arms!", Strong(0, foot, 700), AsOne(Strong(0, foot, 700), Friend("mouse", -262, Pose.Wave, .42f, 290), Friend("mouse", 262, Pose.Wave, .42f, 290))),
            ("lion", "He can jump through the ring. Roar!", AsOne(Lion(Pose.Sit), Pic("⭕", 180, -160, 260)), AsOne(Pic("⭕", 0, 30, 600), Lion(Pose.Jump).Moves(-40, -190, .1f, .4f))),
            ("seal", "She has a ball on her nose.", AsOne(Seal(), Ball()), AsOne(Seal(), Ball().Bobs(0, 110, .1f).Bobs(0, 110, .8f))),
            ("elephant", "He has a very long nose, and he can play the drum.", Elephant(Pose.Sit), AsOne(Elephant(Pose.Laugh), Pic("🎶", 200, 330, 190).Comes(.3f))),
        ];
        // Takes one from the first three artists and one from the last three in turn: juggler,
        // lion, acrobat, elephant, strong man, seal. Artists i and i + 3 share a stand, so juggler
        // and lion are both at -600.
        int[] order = [0, 3, 1, 5, 2, 4];
        // introSectionCount is 2 for three opening pictures; the announcer's picture is not among
        // them. The names in answerList are those that Stand gives to its groups.
        var part = new C4_L21_V4
        {
            quizStr = announced,
            quizClip = Spoken(announced, "zarir"),
            introSectionCount = 2,
            answerList = [.. order.Select(i => artists[i].Name)],
            rightAudio = "fx:right",
        };
        // Three lines for the opening pictures, then six that follow the same order as answerList.
        // A change in order moves answers and lines together.
        Tell(part,
        [
            "Look at Rabbit! She can juggle.",
            "This boy is an acrobat. He can stand on his hands.",
            "And this lion can jump through a ring!",
            .. order.Select(i => artists[i].Line),
        ]);
        // The remainder by 3 gives the column: i = 4, the seal, stands at -600 + 1 * 600 = 0.
        // Waits is used twice on purpose: it is the figure on the stand, and Instead must point to
        // that very node to have Acts take its place. A second copy made for Instead would leave
        // the first one standing beside the acting artist.
        static Node Stand((string Name, string Line, Node Waits, Node Acts) a, int i) => Group(a.Name, -600 + i % 3 * 600, 0, 560, 640,
            new Shape { Color = Color.Clear },
            Later(Group("right", 0, 0, 560, 640, new Sparkling())).With(AsOne(new Instead { of = a.Waits }, a.Acts)),
            a.Waits,
            WrongSign(180));

        // Kept in the part and also passed to Scene below as its last picture, so both hold the
        // same node.
        part.announcer = Later(View(Place.Circus, Mood.Night, 1.4f,
            Spotlight(330, 1200), Friend("rabbit", -60, Pose.Juggle, .85f, -380), Strong(310, -400, 620), Acrobat(710, -410, 560), Clown(-560, Pose.Explain, 1.5f, -520)));
        // Six landscapes for six questions. The same nodes go into the scene and to ThreeStars as
        // Places, so the array is built once and shared.
        Node[] seen = [.. new Backdrop[] { new(Place.Street), new(Place.Beach, Mood.Evening), new(Place.Farm), new(Place.Castle, Mood.Night), new(Place.Mountains, Mood.Snow), new(Place.Park, Mood.Evening) }.Select(at => Later(AsOne(Landscape(at, 1.2f, 0, 30))))];
        // Three opening pictures in the order of their lines: rabbit, acrobat, lion. Then comes
        // the game, with the landscapes first in the list, the three stands next and the artists
        // last, so that the artists stand in front.
        return On(Place.Circus, Scene(part,
            View(Place.Circus, Mood.Evening, 1.4f, 100, Spotlight(200, 1000, "#FFC2E0"), Friend("mei", -480, Pose.Clap, 1.2f, Feet), Friend("rabbit", 230, Pose.Juggle, 1.2f, Feet)),
            View(Place.Circus, Mood.Night, 1.6f, -200, Spotlight(200, 1200, "#9BEBFF"), Friend("mei", -580, Pose.Mouth, 1.4f, -520), Acrobat(230, -430, 860).Wobbles(6, .3f).Wobbles(6, 1)),
            View(Place.Circus, Mood.Night, 1.2f,
                Spotlight(200, 1300, "#FFD08A"), Friend("mei", -680, Pose.Cheer, 1, Feet), Big("⭕", 230, 60, 760), Friend("🐾🦁", 800, Pose.Jump, 1.05f, Feet).Moves(210, -230, .5f, .7f)),
            Later(Group("artists", 0, 0, World.Width, World.Height,
            [
                AsOne(seen),
                .. SideBySide(3, 610).SelectMany((x, i) => new[] { Box(x, -390, 520, 190, 40, Scenic.Strong[i], Scenic.Strong[i].Darker(.15f)), Scenic.Oval(x, -300, 520, 84, "#FFF1C9", "#F2C35C") }),
                AsOne(new ThreeStars { Places = seen }),
                .. artists.Select(Stand),
            ])),
            part.announcer)).Speaks("🤡", with: "zarir");
    }

    // Fox can't do anything, and that is what he does best. The hat can do it all.
    public Node V5()
    {
        // The defaults fit a whole fox on the ground. A close view needs a lower y with a larger
        // size, as in the last picture: size 2 with y -760.
        static Node Fox(float x, Pose pose, float size = 1.3f, float y = Feet) => Friend("fox", x, pose, size, y);
        // The ball has zeros for place and size here; how it sits is left to OnFace and its two
        // numbers. As it hangs on the fox's face, the same call serves the dancing and the waving
        // fox.
        static Node RedNose(Node fox) => fox.OnFace(Pic("🔴", 0, 0, 0), .17f, .26f);
        // The dance comes first and has no line; the eight lines follow, each with its picture. In
        // the fall, the fox on his hands sways from .2 to .8 and leaves at .9, just when the
        // sitting fox appears at the same x and the splash sounds. These three times must stay
        // equal, or one would see two foxes or none. Among the laughing guests the middle is left
        // free for the hat, and the two boxes come last in the list so that they cover the guests
        // from below.
        return TalkInPictures(
            View(Place.Circus, Mood.Night, 1.3f, new Confetti(), Spotlight(-330), Spotlight(330), Clown(-330, Pose.Dance), RedNose(Fox(330, Pose.Dance)).Feels(Feeling.Happy)),
            ("🤡 happy", "Fox, do you like my circus?", View(Place.Park, Mood.Evening, 1.3f, -200, 40, Pic(Circus, 330, 60, 980), Fox(330, Pose.Stand, .95f, -420), Clown(-480, Pose.Explain, 1.5f, -520))),
            ("fox happy", "I love it! I want to be in your show.", View(Place.Park, Mood.Evening, 2, 500, 200, Pic(Circus, 420, 260, 1900), Fox(-60, Pose.Promise, 2, -760), Pic("❤️", -560, 250, 260).Comes(.4f), Pic("❤️", 480, 300, 200).Comes(.7f))),
            ("🤡 happy", "Good! Can you juggle?", View(Place.Circus, 1.2f, -100, Clown(-260, Pose.Juggle, 1.2f), Hat(330, -330, .7f), Fox(770, Pose.Clap, 1.1f))),
            ("fox scared", "Of course! One … two … ouch!", View(Place.Circus, 1.6f, 100,
                [Fox(0, Pose.Head, 1.5f, -480).Feels(Feeling.Cries), .. new[] { "🔴", "🟡", "🔵" }.Select((ball, i) => Pic(ball, -200 + i * 200, 560, 170).Moves(-420 + i * 420, -330, .2f + i * .3f, .6f)), Pic("💥", 170, 330, 260).Comes(.7f)])),
            ("🤡 worried", "Are you an acrobat? Can you stand on your hands?", View(Place.Circus, Mood.Evening, 1.3f, 200, Spotlight(330, 1000, "#FFC2E0"), Clown(-460, Pose.Point, 1.3f), Acrobat(330, Feet, 760, "girl"))),
            ("fox", "Look! I can … whoops!", View(Place.Circus, Mood.Night, 1.4f, -200, Spotlight(-330, 900), Spotlight(430, 800, "#9BEBFF"),
                Acrobat(-330, Feet, 820, "fox").Turns(-12, .2f, .3f).Turns(10, .5f, .3f).Leaves(.9f), Fox(-330, Pose.SitOnTheGround, 1.5f, Feet).Appears(.9f).Sounds("fx:splash", .9f), Pic("💫", -330, 400, 260).Comes(1),
                Hat(430, 100, .85f).Turned(180).Wobbles(4, .3f).Wobbles(4, 1.1f))),
            ("🤡 laughs", "Listen! Everybody is laughing!", View(Place.Circus, Mood.Evening, 2,
                [
                    .. new[] { "owl", "panda", "mum", "rabbit" }.Zip([-760, -400, 400, 760], (who, x) => Friend(who, x, Pose.Laugh, 1.3f, -440)), Hat(0, -330, .75f).Wobbles(6, .2f).Wobbles(6, 1),
                    Box(0, -450, 1980, 360, 0, "#D92F45", "#A81E34"), Box(0, -275, 1980, 36, 0, "#FFD257"),
                ])),
            ("fox proud", "Then I'm a clown, too!", View(Place.Circus, Mood.Night, 1.8f, 200, Spotlight(0, 1500), RedNose(Fox(0, Pose.Wave, 2, -760)))))
            .Speaks("🤡", with: "zarir");
    }

    // Fox wants to be in every number.
    public Node V6()
    {
        // The middle of the figures on all pages. Nearly everything is placed from it, so one
        // change moves the pictures together; only the elephant's start at -1100 is fixed.
        const float x = -230;
        // In each sentence the answer is the word in square brackets, and the next text lists two
        // other words. The first picture goes with the sentence, which is why several things are
        // joined by AsOne there: whatever follows it belongs to the answer. On the first page the
        // three pictures are the three words to choose from, at -560, -160 and 240. On the third,
        // three eggs become three chicks, which come at .2, .4 and .6, the middle one high above
        // the others.
        return AskOnPages(Place.Playground, "🤡",
            ToRead("A tent as big as a house! It's a [circus]!", "show, top hat", "The circus is here! The elephant can't get in.", new(Place.Park, Mood.Evening), 1.2f,
                AsOne(new[] { TopHat, Circus, TheShow }.Select((one, i) => Pic(one, x - 330 + i * 400, -170, 380))),
                Pic(Circus, x + 100, 60, 980).Wobbles(3, .5f).Wobbles(3, 1.2f), Friend("🐘", -1100, Pose.Walk, 1.9f, Feet).Moves(x - 230, Feet, .1f, .7f)),
            ToRead("It's three o'clock. The [show] is starting!", "top hat, acrobat", "Good afternoon! This is my show.", new(Place.Circus), 1.3f,
                AsOne(Cord("#B97B4B", 14, new(x - 320, 560), new(x - 320, 350)), Clock(3, 0, x - 320, 200, 330), Clown(x + 160, Pose.Hush, 1.3f)),
                Landscape(new(Place.Circus, Mood.Night), 1.3f, 0, 60), Spotlight(x + 60, 1200), Clown(x + 60, Pose.Bow, 1.4f)),
            ToRead("Fox has three eggs. Can he [juggle]?", "swim, dance", "Fox can juggle. But where are the eggs now?", new(Place.Farm), 1.3f,
                AsOne(Friend("🐔", x - 430, Pose.Stand, .8f, Feet), Friend("fox", x + 130, Pose.Juggle, 1.12f, Feet, "🥚")),
                Friend("🐔", x - 430, Pose.Cheer, .8f, Feet), Friend("fox", x + 130, Pose.Head, 1.12f, Feet).Feels(Feeling.Surprised), AsOne(SideBySide(3, 210).Select((at, i) => Friend("🐥", x + 130 + at, Pose.Cheer, .5f, i == 1 ? 190 : -440).Comes(.2f + i * .2f)))),
            ToRead("His head is down, and his feet are up! He's an [acrobat].", "elephant, owl", "This acrobat has eight hands!", new(Place.Circus, Mood.Evening), 1.3f,
                AsOne(Spotlight(x, 1200, "#FFC2E0"), Acrobat(x, Feet, 840)),
                Spotlight(x, 1200, "#9BEBFF"), Friend("🕷️", x, Pose.Dance, 1.5f, Feet)),
            ToRead("<by=🤡>My head is cold! Where's my [top hat]?", "ball, umbrella", "What? Is it behind me?", new(Place.Mountains, Mood.Snow), 1.3f,
                Clown(x, Pose.Head, 1.35f).Trembles(.3f).Trembles(1.5f),
                Hat(x - 360, -340, .8f).Moves(x + 360, -340, .2f, 1.6f), Clown(x, Pose.Shrug, 1.35f)));
    }

    // The clown juggles with everything, and Pip and Fox help him.
    public Node V7()
    {
        // Who catches what. The empty clown stands for "no helper needed": such a thing goes to
        // the clown in the middle, the others to Pip or Fox. They are constants because the static
        // Helper compares with pip.
        const string pip = "pip", fox = "fox", clown = "";
        (string Name, Sprite Picture, string Catches)[] things =
            [("ball", "⚽", fox), ("banana", "🍌", fox), ("hat", TopHat, clown), ("egg", "🥚", pip), ("ring", "⭕", clown), ("shoe", "👟", clown), ("fish", "🐟", pip)];
        (string Line, string Answer)[] asked =
        [
            ("Catch the ball and the hat!", "ball,hat"),
            ("Catch the ring and the banana!", "ring,banana"),
            ("Oh no! Catch the egg and the shoe!", "egg,shoe"),
            ("A fish? Catch the fish and the ball!", "fish,ball"), ("My hat! Catch the hat and the egg. Quick!", "hat,egg"),
        ];
        // An answer is two names of things with a comma and no space between. The two in a pair
        // always have different catchers: egg goes to Pip and shoe to the clown. Keep it so in a
        // new pair, because each catch puts a new figure in place of the same helper, and two
        // catches by one would clash.
        var part = new C4_L21_V7 { introSectionCount = 1, answerList = [.. asked.Select(a => a.Answer)] };
        // Two lines for the two opening pictures, then the five calls in the order of the answers.
        Tell(part,
        [
            ("🤡", "I can juggle with three balls."),
            ("🤡", "And now with everything! Oh no! Help me!"),
            .. asked.Select(a => ("🤡", a.Line)),
        ]);
        // Seven places on a flat arch, 240 apart, with place 3 at the top: it is at (0, 390), and
        // place 0 at (-720, 309), since 3 * 3 * 9 = 81 is taken off. The 3 is the middle of seven,
        // so another number of things needs another middle.
        static Vector2 At(int i) => new((i - 3) * 240, 390 - (i - 3) * (i - 3) * 9);
        // Pip is on the left and larger, everybody else on the right. Lands sends its pictures to
        // the same -620 and 620.
        static Node Helper(string who, Pose pose) => Friend(who, who == pip ? -620 : 620, pose, who == pip ? 1.2f : .95f, -430);
        // Made once and shared by all questions. They must exist before InTheAir is called,
        // because Lands points to these very nodes when a helper is replaced.
        Node[] helpers = [Helper(pip, Pose.PointUp), Helper(fox, Pose.PointUp)];
        // With each question everything flies somewhere else.
        Node InTheAir((string Name, Sprite Picture, string Catches) t, int thing, int question)
        {
            // Gives every thing its own place in each question. In question 1 the seven things get
            // 3, 5, 0, 2, 4, 6 and 1. This works because 7 is prime and question + 1 stays below
            // 7; with eight things, question 1 would put two of them in one place, and a seventh
            // question would put all of them in one.
            var i = (thing * (question + 1) + question * 3) % things.Length;
            // A fixed tilt for each thing, between -25 and 24: the ball gets -25 and the banana 37
            // - 25 = 12. It depends only on the thing, so it is the same in each question.
            var flies = Pic(t.Picture, 0, 0, 230).Turned(thing * 37 % 50 - 25);
            // Lands works with places in the whole scene, but its result hangs inside a group that
            // is itself moved to At(i). Shifting it by minus At(i) cancels that: at place 0 by 720
            // and -309. Without this, a caught thing would start twice as far out and land beside
            // its catcher.
            return Group(t.Name, At(i).X, At(i).Y, 240, 250,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, 240, 250, new Sparkling())).With(AsOne(new Instead { of = flies }, Lands(t, i)).At(-At(i).X, -At(i).Y)),
                flies,
                WrongSign(130)).Calls(part.buttonCallBack);
        }

        // The hat sits on his head, the shoe too, and the ring hangs round him.
        Node Lands((string Name, Sprite Picture, string Catches) t, int i) => t.Catches == clown
            ? Pic(t.Picture, At(i).X, At(i).Y, t.Name == "ring" ? 460 : 290).Moves(0, t.Name == "ring" ? -170 : 240, 0, .25f)
            : AsOne(new Instead { of = helpers[t.Catches == pip ? 0 : 1] }, Helper(t.Catches, Pose.Cheer).Gets(t.Picture, .25f).Feels(Feeling.Happy), Pic(t.Picture, At(i).X, At(i).Y, 230).Moves(t.Catches == pip ? -620 : 620, -150, 0, .25f).Leaves(.25f));
        // The second picture shows how the things get into the air: each starts at -180 below its
        // own place and goes up .1 after the one before it. The places come from At, so the arch
        // is the same as in the game.
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height,
            View(Place.Circus, Mood.Evening, 1.4f, Spotlight(0, 1100, "#FFC2E0"), Clown(0, Pose.Juggle, 1.25f, -450)),
            Later(View(Place.Park, Mood.Evening, 1.2f, 0, 40,
            [
                Clown(0, Pose.Cheer, 1.15f, -440).Feels(Feeling.Scared),
                .. things.Select((t, i) => Big(t.Picture, At(i).X, -180, 250).Moves(At(i).X, At(i).Y - 40, .3f + i * .1f, .6f)),
            ])));
        // Clown and helpers are there once for all questions, while the landscapes and the sets of
        // things change with them, five of each in the order of asked. Every question has its own
        // full set of seven things, since their places differ, and the right two are found by name
        // within it.
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height,
            AsOne([new TurnsWithPractice(), .. new Backdrop[] { new(Place.Park, Mood.Evening), new(Place.Jungle), new(Place.Farm), new(Place.River, Mood.Evening), new(Place.Castle, Mood.Night) }.Select(place => Landscape(place, 1.2f, 0, 40))]),
            Clown(0, Pose.Cheer, 1.05f, -430),
            AsOne(helpers),
            AsOne([new TurnsWithPractice(), .. asked.Select((_, question) => Later(Group("things", 0, 0, World.Width, World.Height, things.Select((t, i) => InTheAir(t, i, question)))))])));
        return Scene(part, part.introTrans, part.excerciseTrans).Speaks("🤡", with: "zarir");
    }

    // The hat goes home through the world, and climbs higher and higher.
    public Node V8()
    {
        // Written and spoken from one text, so that both stay the same.
        const string line = "There's my hat! Come on, let's follow it!";
        // The x goes to the Spot and again to the figure in it, so that the named area and the
        // picture can't drift apart. Bear does the same.
        static Node Rabbit(float x) => Spot("rabbit", x, -150, 300, 460, Friend("rabbit", x, Pose.PlayTheViolin, 1, Feet));
        static Node Bear(float x) => Spot("bear", x, -150, 380, 480, Strong(x, size: 520));
        // A picture is placed by its middle, so .47 of the size is added to set its lower edge
        // near foot. With size 480 that is 225.6 above foot. The larger tent of 960 therefore
        // still stands on the ground, and foot: -40 sets one on the elephant's back.
        static Node Tent(float x, float size = 480, float foot = Feet) => Pic(Circus, x, foot + size * .47f, size).Floating();
        // Three in a low triangle, the middle one 130 higher. Each starts .2 after its neighbour,
        // at .1, .3 and .5, and hops again .8 later.
        static Node Three(Sprite thing, float x, float y, float size) => AsOne(new[] { (-270f, 0f), (0, 130), (270, 0) }.Select((at, i) => Pic(thing, x + at.Item1, y + at.Item2, size).Bobs(0, 70, .1f + i * .2f).Bobs(0, 70, .9f + i * .2f)));

        // Each answer has the stage to itself.
        var quiz = By(new C4_L21_V8 { initStr = line, initClip = Spoken(line, "zarir") }, () => AskOnPages(Place.Circus, "mei",
            new QuestionPage("There's a flag on top, and music inside.", "circus", Page(Place.Beach, Other("beach umbrella", "⛱️", -380, -190, 440), Spot("circus", 200, Tent(200)), Other("tent", "⛺", 760, -200, 400)))
                .Then(View(Place.Beach, 1.4f, 0, 40, Friend("🐘", 130, Pose.Laugh, 1.6f, -430), Tent(150, foot: -40).Wobbles(5, .2f).Wobbles(5, 1), Friend("🦀", -480, Pose.Cheer, .9f, Feet))).Or("🏠"),
            new QuestionPage("He can wave at us with his feet!", "acrobat", Page(Place.Mountains, Mood.Snow, Rabbit(-360), Spot("acrobat", 200, Acrobat(200, Feet, 760)), Bear(750)))
                .Then(View(Place.Mountains, Mood.Snow, 1.5f, 200, 40, Friend("🐧", -440, Pose.Cheer, 1.1f, Feet), Acrobat(190, -440, 760), Friend("🐧", 165, Pose.Wave, .55f, 285).Floating().Meant(), Friend("🐧", 740, Pose.Cheer, 1, Feet))).Or([Spot("fox", 0, -150, 300, 460, Friend("fox", 0, Pose.Drum, 1, Feet))]),
            new QuestionPage("Three balls, two hands, and nothing falls! Who can do it?", "juggle", Page(Place.Farm,
                Spot("fox", -340, -150, 340, 460, AsOne([Friend("fox", -340, Pose.Shrug, 1, Feet).Feels(Feeling.Sad), .. SideBySide(3, 130).Select(x => Pic("🔴", x - 340, Feet + 10, 90))])), Spot("juggle", 230, Clown(230, Pose.Juggle, 1.1f)), Bear(750)))
                .Then(View(Place.Farm, 1.5f, 0, 40, Clown(60, Pose.Cheer, 1.1f, -460), Three("🐔", 60, 210, 280), Friend("🐮", 680, Pose.Laugh, 1.2f, Feet))).Or([Rabbit(0)]),
            new QuestionPage("It's black and tall, and a mouse can hide in it.", "top hat", Page(Place.Castle, Mood.Evening, Other("ball", "⚽", -360, -230, 320), Spot("top hat", 200, Pic(TopHat, 200, -110, 620)), Other("umbrella", "☂️", 760, -200, 400)))
                .Then(View(Place.Castle, Mood.Evening, 1.4f, 0, 40, Hat(-250, Feet, 1.1f).Moves(-360, Feet, .1f, 1.5f), Clown(620, Pose.Run, 1.4f, Feet).Moves(400, Feet, .1f, 1.5f))).Or("👟"),
            new QuestionPage("The lights go on, and the clown bows. What is it?", "show", Page(Place.Street, Mood.Night, Other("shoe", "👟", -360, -220, 400), Spot("show", 210, Pic(TheShow, 210, -170, 500)), Other("top hat", TopHat, 770, -210, 400)))
                .Then(View(Place.Circus, Mood.Night, 1.4f, Spotlight(150, 1300), Clown(150, Pose.Bow, 1.5f, -440), Pic("👏🏻", -460, 60, 330).Comes(.2f), Pic("👏🏻", 720, 60, 330).Comes(.5f))).Or("🎈"),
            new QuestionPage("You wear it on your head. Oh, it's running away!", "top hat", Page(Place.Desert, Other("shoe", "👟", -350, -230, 380), Other("scarf", "🧣", 190, -230, 380), Spot("top hat", 720, Pic(TopHat, 720, -200, 440))))
                .Then(View(Place.Desert, Mood.Evening, 1.4f, 200, 40, Friend("🐪", -380, Pose.Stand, 1.5f, Feet), Hat(300, Feet, .9f).Moves(620, Feet, .1f, 1.5f))).Or("🧤"),
            new QuestionPage("She sees the whole world upside down.", "acrobat", Page(Place.River, Mood.Evening, Bear(-360), Rabbit(190), Spot("acrobat", 720, Acrobat(720, Feet, 660, "girl"))))
                .Then(View(Place.River, Mood.Evening, 1.4f, -200, 40, Friend("🐢", 130, Pose.Stand, 1.5f, -430), Acrobat(185, -175, 640, "girl").Wobbles(3, .2f).Wobbles(3, 1), Friend("🐸", -480, Pose.Cheer, 1.1f, Feet))).Or([Spot("fox", 0, -150, 300, 460, Friend("fox", 0, Pose.Drum, 1, Feet))]),
            new QuestionPage("Careful! Who is juggling with eggs?", "juggle", Page(Place.Kitchen, Spot("juggle", -300, Friend("bear", -300, Pose.Juggle, 1.05f, Feet, "🥚")), Spot("pip", 240, -180, 300, 420, Friend("pip", 240, Pose.Juggle, 1, Feet, "🍎")), Spot("mum", 740, -150, 300, 480, Friend("mum", 740, Pose.Hold, .8f, Feet, "🥞"))).Bare(Furnishing.Table))
                .Then(View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.8f, 200, 40, Friend("bear", 100, Pose.Shrug, 1.9f, -720).Feels(Feeling.Surprised), Pic("🍳", 130, 330, 420).Turned(-12), Friend("pip", 700, Pose.Laugh, 1.4f, -460))).Or([Spot("rabbit", 0, -150, 300, 460, Friend("rabbit", 0, Pose.Hold, 1, Feet, "🥚"))]),
            new QuestionPage("Ladies and gentlemen, sit down! It's starting.", "show", Page(Place.Garden, Mood.Evening, Other("top hat", TopHat, -360, -210, 400), Other("ball", "⚽", 190, -220, 340), Spot("show", 700, Pic(TheShow, 700, -90, 560))))
                .Then(View(Place.Circus, Mood.Evening, 1.3f, -100, Spotlight(150, 1300, "#FFC2E0"), Pic("🔴", 150, -230, 460), Friend("🐘", 150, Pose.Sit, 1.25f, -30).Floating().Meant().Wobbles(5, .2f).Wobbles(5, 1), Friend("mei", -460, Pose.Clap, 1.2f, Feet))).Or("🎈"),
            new QuestionPage("It's pink and white, and the clown lives in it!", "circus", Page(Place.Park, Mood.Night, Spot("circus", -200, Tent(-200)), Other("tent", "⛺", 360, -200, 420), Other("house", "🏠", 800, -210, 380)))
                .Then(View(Place.Park, Mood.Night, 1.4f, 0, 40, Pic("soft light", 130, 0, 2000), Tent(130, 960), Clown(130, Pose.Cheer, .9f, -400), Friend("fox", -430, Pose.Dance, 1.2f, Feet), Friend("rabbit", 700, Pose.Cheer, 1.1f, Feet), Pic("🎉", -330, 270, 260).Comes(.3f))).Or("🌳")));
        // The scene that comes back is not finished yet: the loop below adds the counter's boxes
        // and hats to it, and only then are the ending and the farewell put on.
        var scene = WithCounter(quiz, View(Place.Circus, Mood.Night, 1.3f, new Confetti(), Spotlight(150, 1300),
            Friend("mouse", 150, Pose.Cheer, 1.6f, -420).Feels(Feeling.Happy), Pic(TopHat, 150, 330, 330).Wobbles(8, .2f), Clown(-500, Pose.Mouth, 1.25f)));
        // Eleven steps for ten questions, since no right answer yet is a step too. Step 0 has a
        // hat on the ground and no box; each further step adds a box 44 higher, with the hat 22
        // above the middle of that box. Steps 3 and 5 are the counts at which the fourth and the
        // sixth question come, both with the answer "top hat", so an empty node named "hat" stands
        // in there. If the questions are reordered, these two numbers must change with them.
        foreach (var i in Enumerable.Range(0, 11))
        {
            // The colours repeat after five, so box 6 looks like box 1.
            if (i > 0) scene.Add(Named($"box {i}", Box(-820, Feet + i * 44 - 30, 170, 42, 12, Scenic.Strong[i % 5], Scenic.Strong[i % 5].Darker(.15f))).With(answer: i));
            // Two questions ask for a hat: there should be only one then.
            scene.Add((i is 3 or 5 ? Named("hat", AsOne()) : Hat(-820, Feet + i * 44 - 8, .3f)).With(answer: i));
        }
        // The mouse speaks first, then the farewell adds two more lines over one picture. There
        // the little hat comes only at 3 and starts to run at 4.5, so that one sees it stand still
        // before the mouse calls after it.
        return scene.Ends("mouse", "Surprise! It's me! I want to be in the show, too.")
            .Farewell(([("🤡 happy", "Mouse, you are my star! Here is a little hat for you."), ("mouse surprised", "Thank you! Oh no, it's running away!")],
                View(Place.Circus, Mood.Night, 1.5f, 100, Spotlight(200, 1100), Clown(-430, Pose.Clap, 1.4f, -450), Friend("mouse", 180, Pose.Cheer, 1.4f, -430), Hat(560, Feet, .4f).Comes(3).Moves(860, Feet, 4.5f, 2))))
            .Speaks("🤡", with: "zarir");
    }
}
