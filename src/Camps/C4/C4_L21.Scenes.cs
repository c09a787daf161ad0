/*
 * Builds the eight activities of a circus lesson, V1 to V8, from one table of five words and some
 * tables local to a method. V1 and V5 are told as a story and a dialogue. V2, V3, V4 and V7 each
 * create a script part, give it the answers, hand it the spoken lines through Tell and then build
 * the nodes it works on. In those four the names of the nodes, the answers and the order of the
 * lines must agree, because the parts are tied to the picture by name and by position.
 */
namespace Kestova.Camps;

/// <summary>The clown needs help with his show. Fox throws hats, balls and pancakes, and the clown catches them all with his nose.</summary>
public sealed class C4_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the circus", "🎪");

    /// <summary>
    /// Eight places here and eight hosts below, as many as there are activities V1 to V8. Adding or
    /// removing an activity means changing both lists.
    /// </summary>
    public override Place[] Places => [Place.Circus, Place.Street, Place.Circus, Place.Circus, Place.Park, Place.Playground, Place.Circus, Place.Circus];

    public override string[] Hosts => ["fox", "pip", "fox", "mei", "fox", "bear", "fox", "mei"];

    /// <summary>
    /// V2 depends on there being exactly these five: it has five paper colours, and its order names
    /// the indexes 0 to 4. V6 and V8 take the whole table, and V8 also asks for these texts by
    /// name.
    /// </summary>
    static readonly Word[] words =
    [
        new("circus", "🎪", "The circus is in a big tent.", "It's a big tent with a flag. We go in and laugh. What is it?"),
        new("show", "🎭", "The show begins at three o'clock.", "It begins at three o'clock, and everybody claps. What is it?"),
        new("juggle", "🤹🏻", "He can juggle with many balls.", "The balls go up and down and up. What can he do?"),
        new("acrobat", "🤸🏻", "The acrobat can stand on his hands.", "Who can stand on his hands?"),
        new("top hat", "🎩", "The top hat is black and very tall.", "It's black and tall, and I wear it on my head. What is it?"),
    ];

    /// <summary>
    /// Nose gives heights for the default size only. V4 makes him larger, but nothing lands on him
    /// there.
    /// </summary>
    static Node Clown(float x, Pose pose = Pose.Stand, float size = 1) => Friend("🤡", x, pose, size);

    /// <summary>Where things land on a clown of usual size.</summary>
    static float Nose(int above = 0) => 75 + above * 78;

    /// <summary>
    /// The flight takes one second in two halves: up to the midpoint at height 400, then down to
    /// the nose, with one full turn over both. The hat thrown with from -300, to 430, at 2 and
    /// above 1 passes (65, 400) at 2.5 and lands at (430, 153) at 3, when the pop sounds. A new
    /// flight time must be changed in the moves, the turn and the pop together.
    /// </summary>
    static Node Thrown(Sprite thing, float from, float to, float at, int above = 0, float size = 130) =>
        Big(thing, from, -60, size).Moves((from + to) / 2, 400, at, .5f).Turns(360, at, 1).Moves(to, Nose(above), at + .5f, .5f).Sounds("fx:whoosh", at).Sounds("fx:pop", at + 1);

    /// <summary>
    /// Uses the same Nose as Thrown, so a thing that lies there from the start is just where a
    /// thrown one would have landed.
    /// </summary>
    static Node Caught(Sprite thing, float x, int above, float size = 130) => Figure(thing, x, Nose(above), size);

    /// <summary>
    /// The times are matched by hand to the lines and to each other. The bear's first honey pot,
    /// for example, begins to fall at 5.4, takes .4 and splashes at 5.8. Each throw aims at x = 430
    /// because the clown stands there, so the two must be moved together.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Look, a circus! The show begins at three o'clock."), ("🤡", "Oh no! I'm all alone. Who can help me with my show?")],
            Page(Place.Park, Big("🎪", 130, 30, 700), Friend("pip", -640, Pose.Point), Clown(1150).Walks(660, 2.6f).Does(Pose.Think, 4.4f))),
        ([("fox", "I can help you! I can throw a hat."), ("🤡", "Hop! It's on my nose! But where are you, Fox?")],
            Page(Place.Circus, Friend("fox", -520, Pose.Point), Clown(430).Does(Pose.Cheer, 3).Does(Pose.Think, 5), Thrown("🎩", -300, 430, 2, 1, 210))),
        ([("🤡", "Now the ball and the ring!"), ("fox", "Catch the ball! Catch the ring!")],
            Page(Place.Circus, Friend("fox", -520, Pose.Point), Clown(430, Pose.Cheer), Thrown("⚽", -300, 430, 2.3f), Thrown("⭕", -260, 430, 3.6f, 1))),
        ([("mei", "I'm an acrobat. I can stand on my hands!"), ("bear", "And I can juggle. One, two … oh, my honey!")],
            Page(Place.Circus, Big("🤸🏻‍♀️", -560, -130, 460).Turns(-360, .8f, 1.4f), Friend("bear", 400, Pose.Cheer), Big("🍯", 200, 170, 140).Moves(400, 400, 3, .5f).Moves(600, 170, 3.5f, .5f).Moves(760, -290, 5.4f, .4f).Sounds("fx:splash", 5.8f), Big("🍯", 600, 170, 140).Moves(200, 170, 3, .6f).Moves(400, 400, 3.8f, .5f).Moves(600, 170, 4.4f, .5f))),
        ([("fox", "I have no more balls. But I have pancakes!"), ("🤡", "Pancakes? In my show? Okay, throw them!")],
            Page(Place.Circus, Friend("fox", -520, Pose.Point), Clown(430).Does(Pose.Cheer, 4.4f), Thrown("🥞", -300, 430, 4.6f), Thrown("🥞", -330, 430, 5.3f, 1), Thrown("🥞", -270, 430, 6, 2))),
        ([("🤡", "Hooray! This is my best show!"), ("bear", "Don't move, clown! I have some honey for your nose.")],
            Page(Place.Circus, new Confetti(), Friend("fox", -700, Pose.Cheer), Friend("mei", -270, Pose.Cheer, .95f), Clown(200, Pose.Cheer), Caught("🥞", 200, 0), Caught("🥞", 200, 1), Caught("🥞", 200, 2), Friend("bear", 1150, holds: "🍯").Walks(640, 1.8f))))
        .Speaks("🤡", with: "zarir");

    // Posters on a fence.
    public Node V2()
    {
        const string guide = "So many posters! Now touch the right one.";
        // Indexes into words, in the order of the questions: acrobat, circus, top hat, juggle,
        // show. Answers and questions are both drawn from it, so they can't drift apart.
        int[] order = [3, 0, 4, 2, 1];
        // introSectionCount is one less than the number of sentences before the first question,
        // here 4 for five sentences. The parts in V3, V4 and V7 follow the same rule.
        var part = new C4_L21_V2 { clickStr = guide, clickClip = Spoken(guide), introSectionCount = words.Length - 1, answerList = [.. order.Select(i => words[i].Text)], rightAudio = "fx:right" };
        // The order matters: first the five sentences as the words stand in the table, then one
        // question for each entry of answerList, in the same sequence.
        Tell(part, [.. words.Select(w => w.Sentence), .. order.Select(i => words[i].Question)]);
        Color[] papers = ["#FFE3E8", "#DDF0FF", "#FFF3C4", "#E3F6D5", "#EBE0FF"];
        Node[] posters = [.. words.Select((w, i) =>
        {
            // The group bears the word itself as its name, the same text that stands in
            // answerList. The posters are 272 wide and 294 apart, which leaves a gap of 22, and
            // every second one hangs 40 lower.
            var poster = Group(w.Text, -430 + i * 294, i % 2 == 0 ? 130 : 90, 272, 430,
                new Shape { Color = papers[i], Radius = 16, Shadow = 8 }, RightMark(272, 430), Pic(w.Picture, 0, 45, 236), Text(w.Text, 64, 0, -150, 266, weight: 800), Pic("📌", 0, 205, 60), WrongSign(170));
            poster.Angle = i % 2 == 0 ? -2 : 2;
            return poster.Calls(part.buttonCallBack);
        })];
        // The first sentence is about words[0], so its poster is marked from the beginning.
        posters[0]["right"].Show();
        // The fence reaches from -160 to 380 and the posters from -125 to 345, so they stay on the
        // wood. It comes after the posts and covers their upper parts, and Pip stands left of its
        // edge at -620.
        return On(Place.Street, Scene(part, Flat("post", -560, -40, 44, 620, "#A9704A", 12), Flat("post", 880, -40, 44, 620, "#A9704A", 12), Flat("fence", 160, 110, 1560, 540, "#D9A878", 24),
            Group("places", 0, 0, World.Width, World.Height, posters), Friend("pip", -790, Pose.Point)));
    }

    public Node V3()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("top hat", "🎩", "My head is cold. Throw the top hat!"), ("ring", "⭕", "Now throw the ring, please!"), ("ball", "⚽", "I need something for my nose. Throw the ball!"),
            ("pancakes", "🥞", "I'm hungry! Throw the pancakes!"), ("umbrella", "☂️", "It's raining pancakes! Throw the umbrella!"), ("shoe", "👟", ""),
        ];
        // Only the first five things are asked for. The shoe has an empty line and is there as a
        // wrong choice, so it must stay last, outside the range ..5. The right sound is a whoosh
        // because the thing flies off when it is tapped.
        var part = new C4_L21_V3 { introSectionCount = 1, answerList = [.. things[..5].Select(t => t.Name)], rightAudio = "fx:whoosh" };
        Tell(part, [("fox", "I throw the banana. It spins through the air!"), ("fox", "Now you! What does the clown want?"), .. things[..5].Select(t => ("🤡", t.Line))]);
        // First point of the flight, high between the things and the clown. Lacks reports the part
        // as incomplete if this or the next target is null.
        part.c_target_1 = Group("up", 180, 430, 0, 0);
        // The x of 640 is that of the clown in the exercise, not the 430 of the two pages before
        // it.
        part.c_target_2 = Group("nose", 640, Nose(), 0, 0);
        (float X, float Y, float Size)[] hold = [(640, 215, 210), (822, 110, 150), (640, 62, 100), (640, 345, 150), (445, 150, 230)];
        // hold runs parallel to the first five things: where each ends up on the clown, and how
        // large. The children start hidden and carry the names of the items, because ClickRight
        // looks up the tapped name here and shows it after two legs of .7, that is 1.4 seconds.
        part.caught = Group("caught", 0, 0, 0, 0, hold.Select((h, i) => Later(things[i].Name, Pic(things[i].Picture, h.X, h.Y, h.Size, new Springy()))));
        // In each item the picture must stay the first child, since ClickRight lifts and moves
        // t[0]; the marks stay behind. The expression i * 2 % 3 gives the columns 0, 2, 1 in both
        // rows, so the things don't stand in the order they are asked for: top hat, ball, ring
        // above, and pancakes, shoe, umbrella below.
        return Scene(part,
            Page(Place.Circus, Friend("fox", -520, Pose.Point), Clown(430).Does(Pose.Cheer, 2.4f), Thrown("🍌", -300, 430, 1.8f, size: 170)),
            Page(Place.Circus, Friend("fox", -520, Pose.Wave), Clown(430, Pose.Point), Big("❓", 0, 200, 260).Comes(1)),
            Later(Group("ring", 0, 0, World.Width, World.Height,
            [
                new Backdrop(Place.Circus), Clown(640, Pose.Cheer), part.caught, part.c_target_1, part.c_target_2,
                .. things.Select((t, i) => Group(t.Name, -690 + i * 2 % 3 * 330 + i / 3 * 60, i < 3 ? 130 : -180, 270, 270, Pic(t.Picture, 0, 0, 250), new Shape { Color = Color.Clear }, RightMark(270, 270), WrongSign(160))),
            ])))
            .Speaks("🤡", with: "zarir");
    }

    public Node V4()
    {
        const string announced = "Ladies and gentlemen! Here are our artists. Who is it?";
        (string Name, Sprite Picture, Sprite? Thing, string Line)[] artists =
        [
            ("juggler", "🤹🏻‍♀️", null, "She can juggle."), ("acrobat", "🤸🏻‍♂️", null, "He can stand on his hands."), ("strong man", "🏋🏻‍♂️", null, "He is very strong. Look at his arms!"),
            ("lion", "🦁", "⭕", "He can jump through the ring. Roar!"), ("seal", "🦭", "⚽", "She has a ball on her nose."), ("elephant", "🐘", "🥁", "He has a very long nose, and he can play the drum."),
        ];
        // Asks for juggler, lion, acrobat, elephant, strong man and seal, so the questions don't
        // follow the places on the stage.
        int[] order = [0, 3, 1, 5, 2, 4];
        // The announcement is kept apart from the lines given to Tell, because the part speaks it
        // by itself between the introduction and the first question. Its clip is made with zarir's
        // voice here.
        var part = new C4_L21_V4 { quizStr = announced, quizClip = Spoken(announced, "zarir"), introSectionCount = 2, answerList = [.. order.Select(i => artists[i].Name)], rightAudio = "fx:right" };
        Tell(part, ["Look at this girl! She can juggle.", "This boy is an acrobat. He can stand on his hands.", "And this lion can jump through a ring!", .. order.Select(i => artists[i].Line)]);
        // Three artists to a row, 600 apart. One with a thing of his own moves 30 to the left to
        // make room for it. The seal is the exception: her ball is smaller and sits up at her nose
        // instead of low on the right.
        Node Stand((string Name, Sprite Picture, Sprite? Thing, string Line) a, int i) => Group(a.Name, -600 + i % 3 * 600, i < 3 ? 190 : -140, 330, 310,
            new Shape { Color = Color.Clear }, Panel("podium", 0, -135, 330, 70, i % 2 == 0 ? Color.Blue : Color.Purple), RightMark(330, 310),
            Pic(a.Picture, a.Thing is null ? 0 : -30, 20, 270), a.Thing is null ? null : Pic(a.Thing, a.Name == "seal" ? -88 : 95, a.Name == "seal" ? 125 : -40, a.Name == "seal" ? 95 : 150), WrongSign(180));
        // Hidden at first. The part shows him for the announcement and hides him again before the
        // questions open. He is added last to the scene, so he stands in front of the artists.
        part.announcer = Later(Clown(0, Pose.Cheer, 1.1f));
        return On(Place.Circus, Scene(part,
            Page(Place.Circus, Friend("mei", -600, Pose.Point), Big("🤹🏻‍♀️", 200, -60, 560).Moves(200, -20, 1, .3f).Moves(200, -60, 1.3f, .3f).Moves(200, -20, 1.8f, .3f).Moves(200, -60, 2.1f, .3f), Panel("podium", 200, -300, 470, 130, Color.Blue)),
            Page(Place.Circus, Friend("mei", -600, Pose.Point), Big("🤸🏻‍♂️", 500, -90, 500).Moves(60, -90, 1, 1.6f).Turns(360, 1, 1.6f)),
            Page(Place.Circus, Friend("mei", -600, Pose.Cheer), Big("🦁", 700, -60, 330).Moves(330, 190, 1.4f, .6f).Moves(-60, -120, 2, .6f), Big("⭕", 330, 130, 470)),
            Later(Group("artists", 0, 0, World.Width, World.Height, artists.Select(Stand))), part.announcer)).Speaks("🤡", with: "zarir");
    }

    public Node V5() => Dialogue(
        ("🤡", "Fox, do you like my circus?", "🎪"), ("fox", "I love it! I want to be in your show.", "🎭"),
        ("🤡", "Can you juggle?", "🤹🏻"), ("fox", "No, I can't. The balls fall on my head.", "⚽"),
        ("🤡", "Can you stand on your hands?", "🤸🏻"), ("fox", "No, I can't. I fall on my nose!", "👃"),
        ("🤡", "That's great! Everybody will laugh.", "😂"), ("fox", "Hooray! I'm a clown, too!", "🤡"))
        .Speaks("🤡", with: "zarir");

    public Node V6() => NameThem(words);

    // The clown juggles with everything, and needs help.
    public Node V7()
    {
        (string Name, Sprite Picture)[] things = [("ball", "⚽"), ("banana", "🍌"), ("hat", "🎩"), ("egg", "🥚"), ("ring", "⭕"), ("shoe", "👟"), ("fish", "🐟")];
        (string Line, string Answer)[] asked =
        [
            ("Catch the ball and the hat!", "ball,hat"), ("Catch the ring and the banana!", "ring,banana"), ("Oh no! Catch the egg and the shoe!", "egg,shoe"),
            ("A fish? Catch the fish and the ball!", "fish,ball"), ("My hat! Catch the hat and the egg. Quick!", "hat,egg"),
        ];
        // Each answer is two names joined by a comma without a space, such as "ball,hat". Both
        // must be spelled as in things, whose names the tapped groups carry.
        var part = new C4_L21_V7 { introSectionCount = 1, answerList = [.. asked.Select(a => a.Answer)], wrongAudio = "fx:wrong" };
        Tell(part, [("🤡", "I can juggle with a ball and a hat."), ("🤡", "And now with everything! Oh no! Help me!"), .. asked.Select(a => ("🤡", a.Line))]);
        // Places seven things on an arch that is highest in the middle: i = 3 gives (0, 260), i =
        // 2 gives (-255, 218) and i = 0 gives (-765, -118). The numbers fit exactly seven things.
        Vector2 At(int i) => new((i - 3) * 255, 260 - (i - 3) * (i - 3) * 42);
        // Two pages for the two opening lines, the second hidden at first. On it the things rise
        // one after another, .2 apart, to the points where the exercise has them, so they don't
        // jump when it takes over.
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height,
            Page(Place.Circus, Clown(0, Pose.Cheer), Big("⚽", -260, 130, 170).Moves(0, 400, .8f, .5f).Moves(260, 130, 1.3f, .5f).Moves(0, 400, 2.2f, .5f).Moves(-260, 130, 2.7f, .5f), Big("🎩", 260, 130, 190).Moves(-260, 130, .8f, .9f).Moves(0, 400, 1.8f, .5f).Moves(260, 130, 2.3f, .5f)),
            Later(Page(Place.Circus, [Clown(0, Pose.Cheer), .. things.Select((t, i) => Big(t.Picture, At(i).X, -180, 170).Moves(At(i).X, At(i).Y, .6f + i * .2f, .6f))])));
        // The picture and its animator sit in a group of their own, so only the picture floats and
        // the marks stay still. The motion begins and ends with the same values, so the loop has
        // no jerk. Its highest point comes at .4, .7 or 1 second, depending on i % 3, so
        // neighbours are out of step.
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height, new Backdrop(Place.Circus), Clown(0, Pose.Cheer), Group("things", 0, 0, World.Width, World.Height, things.Select((t, i) =>
            Group(t.Name, At(i).X, At(i).Y, 220, 220, new Shape { Color = Color.Clear }, RightMark(220, 220), Group("thing", 0, 0, 0, 0, Pic(t.Picture, 0, 0, 200), new Animator
            {
                Motions = [new() { Name = "fly", Length = 1.8f, Loop = true, IsCalm = true, Tracks = [Track.Of(t.Picture.Name, Moves.Y, (0, -12), (.3f * (i % 3) + .4f, 26), (1.8f, -12)), Track.Of(t.Picture.Name, Moves.Turn, (0, -10), (.9f, 10), (1.8f, -10))] }],
            }), WrongSign(130)).Calls(part.buttonCallBack)))));
        return Scene(part, part.introTrans, part.excerciseTrans).Speaks("🤡", with: "zarir");
    }

    public Node V8()
    {
        const string line = "Thank you for coming! What was in the show?";
        // There are eight things to choose from for ten questions. Each answer must be the name of
        // one of them, and top hat and acrobat are each the answer twice.
        return Closing(FindSeveral(new C4_L21_V8 { initStr = line, initClip = Spoken(line) }, [.. words.Select(w => (w.Text, w.Picture)), ("pancakes", "🥞"), ("nose", "👃"), ("honey", "🍯")],
            ("Where is the show? It's in a big tent.", "circus"), ("Who can stand on his hands?", "acrobat"), ("The clown catches everything with it.", "nose"), ("It's black and tall. Fox throws it first.", "top hat"), ("One ball, two balls, three balls go up! What can he do?", "juggle"),
            ("Fox has no more balls. What does he throw?", "pancakes"), ("It begins at three o'clock. Sit down, please!", "show"), ("What does Bear juggle with?", "honey"), ("A rabbit can sit in it. What is it?", "top hat"), ("He turns around like a wheel. Who is it?", "acrobat")));
    }
}
