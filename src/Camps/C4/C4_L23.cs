/*
 * Builds a lesson about being ill: its word and phrase tables, two picture stories (V1, V5) and
 * four tasks (V2, V3, V4, V6). The tasks create a part object, fill it with lists that belong
 * together by index, and place the part with its nodes in a scene. InBed, Panda and Room are the
 * shared building blocks. Swaps such as Instead point at particular node objects, so a node named
 * there has to be the very one placed in the scene. Paint registers the hand-drawn sprites when
 * the module loads, and the scenes then ask for them by name.
 */
namespace Kestova.Camps;

/// <summary>Panda stays in bed. Doctor Owl asks many questions, and the best medicine is hot soup and a long sleep. But then everybody has his cold.</summary>
public sealed partial class C4_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Are you ill, Panda?", "🤒");

    /// <summary>
    /// Runs in step with Hosts, eight entries each. Entries 3, 4 and 6 are the places that V3, V4
    /// and V6 pass to On, so a view that moves elsewhere needs its entry changed here too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Hospital,
        Place.Bedroom,
        Place.Laboratory,
        Place.SchoolYard,
        Place.LivingRoom,
        Place.Jungle,
        Place.Bedroom,
    ];

    /// <summary>
    /// Same order as Places: "robot" is fourth, beside the Laboratory where V4 plays. Inserting a
    /// host in one list alone shifts the pairs behind it.
    /// </summary>
    public override string[] Hosts => ["pip", "panda", "panda", "robot", "owl", "panda", "owl", "panda"];

    /// <summary>
    /// These strings are sprite names, so they must match the registered name letter for letter.
    /// Blanket and Served are registered by Paint below, which uses the same constants, so a
    /// changed value stays in step here.
    /// </summary>
    const string HasAHeadache = "panda has a headache", HasACough = "panda has a cough", HasACold = "panda has a cold", HasAFever = "panda has a fever", Medicine = "💊",
        Doctor = "👩🏻‍⚕️", Blanket = "folded blanket", Served = "medicine on a plate";

    /// <summary>
    /// V2 hands this table to PhotoWall together with six pairs of scenes in the same order,
    /// headache first and doctor last. Reorder or extend both together, or a word gets another
    /// word's picture.
    /// </summary>
    public override Word[] Words =>
    [
        new("headache", HasAHeadache, "I have a headache. Be quiet, please!", "Everything is too loud for my head! What do I have?"),
        new("cough", HasACough, "I have a cough. Cough, cough!", "I want to sing, but a loud noise comes out! What do I have?"),
        new("cold", HasACold, "I have a cold. My nose is red.", "Achoo! My nose is red and wet. What do I have?"),
        new("fever", HasAFever, "I have a fever. I'm very hot.", "It's winter, but I'm so hot! What do I have?"),
        new("medicine", Medicine, "Mum is giving me my medicine with some water.", "It's small, and Mum gives it to me with some water. What is it?"),
        new("doctor", Doctor, "The doctor helps me when I'm ill.", "Who helps me when I'm ill?"),
    ];

    /// <summary>
    /// A bare string and a pair of text and picture both convert to a Phrase, which is why the two
    /// forms can stand in one list.
    /// </summary>
    public override Phrase[] Phrases => ["Do you have a headache?", ("Yes, I do.", "👍"), ("No, I don't.", "👎")];

    public override Phrase[] Tale => ["Panda stays in bed.", "Doctor Owl asks many questions, and the best medicine is hot soup and a long sleep."];

    /// <summary>
    /// The sleeper is built at x 0 and the bed brings it to x, so moving the bed moves both.
    /// Whoever is passed in should therefore stand at 0, as Owl does on the last page of V1.
    /// </summary>
    static Node InBed(float x, Node panda, float size = 1.15f) => Bed(x, NearFeet, size, "#8FD88A", panda);

    /// <summary>
    /// Stands at x 0 because InBed sets the real place. The size is separate from the bed's size,
    /// so the callers pass both when they want a bigger picture.
    /// </summary>
    static Node Panda(Feeling feels, Pose pose = Pose.Stand, float size = 1.15f) => Friend("panda", 0, pose, size).Feels(feels);

    /// <summary>
    /// Takes the room's own bed away, since the callers add one through InBed and would otherwise
    /// show two. Null pieces are allowed in the list.
    /// </summary>
    static Node Room(Mood hour, float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Bedroom, hour) { Without = Furnishing.Bed }, zoom, x, 40, there);

    /// <summary>
    /// Six pages, each with two lines and one scene. The moments within a page hang together: on
    /// the cough page Panda sneezes at 2.8, the puff, Owl's fall and the first paper start at 3.2,
    /// and the second paper at 3.3. On the last page Owl sneezes at 4.2, her nose reddens at 4.4
    /// and Panda is startled at 4.8. Shift one of them and the others must follow.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Good morning, Panda! It's time for school."), ("panda", "I can't get up. I have a headache.")],
            Room(Mood.Snow, 1.5f, 200,
                InBed(190, Panda(Feeling.Tired, size: 1.4f).Does(Pose.Head, 4), 1.35f),
                Friend("pip", -1150, Pose.Stand, 1.4f, NearFeet).Walks(-600).Does(Pose.Wave, 1.7f),
                Big("⏰", 770, -260, 350).Turns(12, .3f, .2f).Turns(-12, .5f, .2f).Turns(0, .7f, .2f),
                Big("⚡", -110, 400, 190).Comes(4.4f), Big("⚡", 500, 400, 190).Comes(4.7f))),
        ([("pip", "Doctor Owl! Quick! Panda is ill."), ("owl", "I'm coming! But where is my bag?")],
            // She has it in her hand.
            View(Place.Street, Mood.Snow, 1.7f, -300, 40,
                Friend("pip", -1150, Pose.Stand, 1.3f, NearFeet).Wears(Clothes.Scarf).Walks(-520).Does(Pose.Beckon, 2), Friend("owl", 330, Pose.Hold, 1.65f, -480, "💼").Wears(Clothes.Scarf).Feels(Feeling.Worried).Walks(520, 3).Walks(260, 4.2f))),
        ([("owl", "Do you have a fever?"), ("panda", "Yes, I do. I'm as hot as soup!")],
            Room(Mood.Day, 1.9f, -300,
                InBed(280, Fevered(Panda(Feeling.Tired, size: 1.45f)), 1.4f),
                Friend("owl", -560, Pose.Think, 1.7f, -480).FacingRight().Feels(Feeling.Worried),
                Pic("🍲", 280, 420, 330).Comes(3.2f).Wobbles(6, 4))),
        ([("owl", "Do you have a cough?"), ("panda", "Yes, I do. Cough! Cough!")],
            Room(Mood.Evening, 1.4f, 300,
                InBed(400, Panda(Feeling.Tired, size: 1.3f).Does(Pose.Sneeze, 2.8f), 1.25f),
                Friend("owl", -300, Pose.Think, 1.35f, NearFeet).Moves(-600, -300, 3.2f, .5f).Does(Pose.Fall, 3.2f).Feels(Feeling.Surprised, 3.2f),
                Big("💨", -60, 100, 460).Mirrored().Comes(3.2f),
                Big("📄", -300, -170, 210).Moves(-760, 330, 3.2f, 1).Turns(-300, 3.2f, 1),
                Big("📄", -260, -195, 210).Moves(-400, 400, 3.3f, 1).Turns(200, 3.3f, 1))),
        ([("owl", "The best medicine is hot soup and a long sleep."), ("panda", "Can I have two soups, please?")],
            Room(Mood.Night, 1.6f, 0,
                Pic("soft light", 60, 130, 1700),
                InBed(60, Panda(Feeling.Hungry, Pose.Beg, 1.3f), 1.25f),
                Friend("owl", -620, Pose.Hold, 1.45f, -450, "🍲"), Friend("pip", 700, Pose.Hold, 1.35f, NearFeet, "🍵").Gets("🍲", 4.4f))),
        ([("panda", "I'm fine! Thank you, Doctor Owl!"), ("owl", "Achoo! Oh no. Now I have a cold!")],
            // She is where he was.
            Room(Mood.Snow, 1.5f, -200,
                new Confetti(),
                InBed(330, RedNosed(Friend("owl", 0, Pose.Stand, 1.4f).Does(Pose.Sneeze, 4.2f), 4.4f), 1.25f),
                Friend("panda", -430, Pose.Cheer, 1.5f, NearFeet).Does(Pose.Shoulders, 4.8f).Feels(Feeling.Surprised, 4.8f))));

    // Over somebody, who has unfolded it.
    static Node Spread(float x, float y, float width, float height) => Duvet(x, y, width, height, "#B79CF5");

    // Everybody is told on a page, and found again on the wall.
    public Node V2()
    {
        // One constant feeds both the shown text and the clip, so what is read and what is heard
        // can't drift apart.
        const string guide = "Now you are the doctor! Touch the right picture.";
        // Each of the six entries has a scene for the word, a line, and a second scene that goes
        // with the line; their order is that of Words. The flying books are computed: book 3 goes
        // to x 60 + 3 * 180 = 600 and y 400 - 200 = 200, starts at .3 + .24 = .54 and turns by
        // 380.
        return By(new C4_L23_V2 { quizStr = guide, quizClip = Spoken(guide, "owl") }, () => PhotoWall("panda", Place.Hospital, Words,
            // Her drum is much too loud.
            (View(Place.Bedroom, Mood.Evening, 1.6f, 200, 40, Headache("panda", -230, 1.35f), Friend("pip", 430, Pose.Drum, 1.5f, NearFeet).Feels(Feeling.Laughs)),
                "Thank you, Pip! You can drum on a pillow.", View(Place.Bedroom, Mood.Evening, 1.6f, 200, 40,
                    Friend("panda", -430, Pose.Cheer, 1.4f, -430).Feels(Feeling.Content), Friend("pip", 330, Pose.Drum, 1.5f, -430), Pic("pillow", 590, -260, 480))),
            (View(Place.Library, 1.6f, 0, 40, Cough("panda", -260, 1.5f), Pic("📄", 330, 330, 260).Moves(640, 400, .5f, 1.6f).Turns(300, .5f, 1.6f),
                Pic("📄", 400, -60, 260).Moves(760, 60, .6f, 1.6f).Turns(-300, .6f, 1.6f), Friend("owl", 620, Pose.Ears, 1.1f, NearFeet)),
                "Cough! Oh, sorry, Owl! Where are the books?", View(Place.Library, 1.6f, 0, 40,
                    Cough("panda", -460, 1.4f), Friend("owl", 480, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised),
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic(i % 2 == 0 ? "📕" : "📘", -100, 0, 230).Moves(60 + i * 180, 400 - i % 2 * 200, .3f + i * .08f, .9f).Turns(200 + i * 60, .3f, 1))))),
            (View(Place.Garden, Mood.Snow, 1.7f, -200, 40, Near("fir snow", 700, 0, 1000), Cold("panda", -60, 1.5f)),
                "Achoo! Now the snowman has a cold, too.", View(Place.Garden, Mood.Snow, 1.7f, -200, 40,
                    Friend("panda", -430, Pose.Sneeze, 1.5f, -430).FacingRight().Wears(Clothes.Scarf),
                    Pic("💨", -60, 130, 330).Mirrored().Comes(.3f), Pic("⛄", 400, -60, 800), Pic("🔴", 392, 168, 110).Comes(.9f))),
            (View(Place.Bedroom, Mood.Night, 1.5f, 260, 40, Pic("soft light", -60, 100, 1500), Fever("panda", -60, 1.3f), Pic("🍳", -60, 420, 360).Wobbles(6, .5f), Friend("mouse", 560, Pose.Beg, 1.4f, NearFeet).Feels(Feeling.Hungry)),
                "Mouse likes my fever. Her egg is ready!", View(Place.Bedroom, Mood.Night, 1.5f, 260, 40,
                    Pic("soft light", 0, 100, 1700), Fever("panda", -430, 1.3f), Friend("mouse", 400, Pose.Eat, 1.8f, -430, "🍳").Feels(Feeling.Yummy))),
            (View(Place.Kitchen, 1.6f, 0, 40, Friend("mum", -450, Pose.Hold, 1.35f, NearFeet, Served), Friend("panda", 300, Pose.Drink, 1.35f, NearFeet, "glass with water").Feels(Feeling.Sour)),
                "It's bitter, but look! I can dance again!", View(Place.Kitchen, 1.6f, 0, 40,
                    Friend("panda", -130, Pose.Dance, 1.5f, -430).Feels(Feeling.Laughs), Table(520, -430, 460, 170, "#8FD3F5"), Pic(Served, 430, -190, 250), Pic("glass with water", 640, -182, 190), Friend("mum", -700, Pose.Clap, 1.1f, -430))),
            (View(Place.Hospital, 1.7f, -100, 40, Friend(Doctor, -280, Pose.Hold, 1.4f, NearFeet, "🩺"), Friend("panda", 400, Pose.Mouth, 1.35f, NearFeet)),
                "Now I'm the doctor. Open your mouth, please!", View(Place.Hospital, 1.7f, -100, 40,
                    Friend(Doctor, 400, Pose.Mouth, 1.4f, -430), Friend("panda", -330, Pose.Hold, 1.45f, -430, "🩺").FacingRight().Feels(Feeling.Laughs)))));
    }

    // It gets dark and late, and only two things at a time stand by Panda's bed. Mouse would like to help, too: with her drum.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line)[] helps =
        [
            ("blanket", Blanket, "Brr! My feet are cold. What can I put on them?"),
            ("tea", "🍵", "I'm thirsty. Can I have a cup of tea?"),
            ("soup", "🍲", "I'm hungry! Is there something for my spoon?"),
            ("paper", "tissue", "Achoo! My nose is wet. What do I need?"),
            ("teddy", "🧸", "I can't sleep alone. Who can I hug?"),
        ];
        // The 1 goes with two opening pages, numbered 0 and 1, before the questions. The same two
        // are counted in the opening lines given to Tell and in the two negative steps of the
        // things' positions. answerList holds names, so they must equal the names of the groups
        // made by Thing.
        var part = new C4_L23_V3
        {
            introSectionCount = 1,
            answerList = [.. helps.Select(h => h.Name)],
            rightAudio = "fx:right",
        };
        // The order is the drawing order: the mark for a right answer lies behind the picture, the
        // wrong sign in front. The clear shape gives the whole square a body, also where the
        // picture leaves gaps.
        static Node Thing(string name, float x, float y, float size, Node look) => Group(name, x, y, size, size, new Shape { Color = Color.Clear }, RightMark(size, size), look, WrongSign(150));
        // Three lie there each time, in another order, and in the end also two that he doesn't need.
        float[] lies = [-825, -570, -315];
        // Row q tells where things q, q + 1 and q + 2 lie, as indexes into lies. Each row must
        // hold 0, 1 and 2 once, or two things cover each other. The first number is the place of
        // the right answer: the middle for question 0, the right for question 1, the left for
        // question 2.
        int[][] orders = [[1, 0, 2], [2, 1, 0], [0, 2, 1], [0, 2, 1], [2, 0, 1]];
        // For question 3, paper (3) gets orders[3][0] = 0, so -825; teddy (4) gets 2, so -315; the
        // book (5) gets 1, so -570. Things outside these three wait at lies[0], where the bed
        // pictures below take them out of sight. The test for a negative question must come first,
        // because the opening pages pass -2 and -1, which are no rows.
        float At(int thing, int question) => question < 0 || thing < question || thing > question + 2 ? lies[0] : lies[orders[question][thing - question]];
        // The index of a thing is also its question number, so the helps come first, then the book
        // and the water, which fill up questions 3 and 4. Seven positions cover two opening pages
        // and five questions: soup (2) has -825, -825, -315, -570, -825, -825, -825. The drum must
        // stay last, since it is found below as things[^1] and left out with SkipLast; it has no
        // place in answerList.
        Node[] things =
        [
            .. helps.Select(h => (h.Name, h.Picture)).Append(("book", "📖")).Append(("water", "glass with water")).Select((t, thing) =>
                Thing(t.Item1, lies[0], -105, 250, Pic(t.Item2, 0, 0, 250)).With(new MovesWithQuestions { At = [.. Enumerable.Range(-2, 7).Select(question => (Vector2?)new Vector2(At(thing, question), -105))] })),
            Thing("drum", -60, -210, 300, Friend("mouse", 0, Pose.Drum, 1, -210).Feels(Feeling.Laughs)),
        ];
        // The middle of the bed in all six pictures. Blanket, tray and gifts are measured from it,
        // so they move along when it changes.
        const float bed = 490;
        // What has helped stays with him on a tray, and he looks better and better.
        Func<Node>[] brought =
        [
            () => Spread(bed, -298, 850, 252),
            () => AsOne(Box(bed + 90, -190, 620, 36, 14, "#E9B879", "#B98049"), Pic("🍵", bed - 110, -90, 190)),
            () => Pic("🍲", bed + 90, -90, 190),
            () => Pic("tissue", bed + 290, -90, 180),
            () => Pic("🧸", bed - 290, -30, 300),
        ];
        // Indexed by how many things Panda has received, so there is one more than there are
        // questions. Hungry stands at 2, just where he asks for soup, and Asleep at 5, when he has
        // everything.
        Feeling[] feels = [Feeling.Sad, Feeling.Tired, Feeling.Hungry, Feeling.Sad, Feeling.Tired, Feeling.Asleep];
        // Picture i shows the bed after i helps, from 0 to 5. With i = 1 the blanket is there, and
        // things 0, 4, 5 and 6 are replaced, which leaves 1, 2 and 3 to choose from. The helpers
        // in brought are functions because a gift appears again in every later picture and needs
        // new nodes there. The red nose ends at 4, after the tissue, and at 5 Mouse falls asleep
        // in place of the drum.
        part.t_objs = [.. Enumerable.Range(0, 6).Select(i => Group("bed", 0, 0, 0, 0,
        [
            Landscape(new(Place.Bedroom, i < 2 ? Mood.Day : i < 4 ? Mood.Evening : Mood.Night) { Without = Furnishing.Bed }, 1.4f, i * 120 - 300, 40),
            Pic("soft light", bed, 100, 1400),
            Table(-570, NearFeet, 780, 200, "#8FD3F5"),
            InBed(bed, i < 4 ? RedNosed(Panda(feels[i], i == 0 ? Pose.Shoulders : Pose.Stand, 1.2f)) : Panda(feels[i], size: 1.2f), 1.12f),
            .. brought[..i].Select(b => b()),
            i < 5 ? null : AsOne(new Instead { of = things[^1] }, Friend("mouse", -60, Pose.SitOnTheGround, 1.1f, NearFeet).Feels(Feeling.Asleep)),
            .. things.SkipLast(1).Where((_, thing) => thing < i || thing > i + 2).Select(thing => new Instead { of = thing }),
        ]))];
        // The six pictures lie on top of each other in one group, so only the first may be visible
        // at the start.
        foreach (var later in part.t_objs[1..]) later.Hide();
        // Two opening lines, then one for each help in the order of answerList: seven in all, like
        // the positions of the things.
        Tell(part,
        [
            ("pip", "Poor Panda! He is cold, and his nose is red."),
            ("pip", "A scarf can help! And what else?"),
            .. helps.Select(h => ("panda", h.Line)),
        ]);
        // The beds come before the things, so that the things are drawn in front. The things stand
        // beside the six pictures and not inside them, because they keep their nodes from question
        // to question and only change places.
        return On(Place.Bedroom, Scene(part,
            Room(Mood.Snow, 1.7f, -300, InBed(300, RedNosed(Panda(Feeling.Sad, Pose.Shoulders, 1.5f)).Trembles(.3f).Trembles(1.5f), 1.4f), Friend("pip", -620, Pose.Think, 1.5f, NearFeet).Feels(Feeling.Worried)),
            Room(Mood.Snow, 1.7f, -300, InBed(300, RedNosed(Panda(Feeling.Happy, size: 1.5f).PutsOn("🧣")), 1.4f), Friend("pip", -620, Pose.Cheer, 1.5f, NearFeet)),
            Later(Group("things", 0, 0, World.Width, World.Height, [Group("bed", 0, 0, 0, 0, part.t_objs), .. things]))));
    }

    /// <summary>
    /// A dialogue of five yes-or-no questions. The robot's pictures for yes and for no are built
    /// beforehand, and Panda and the background change with them. A sixth question needs an entry
    /// in asked, in questionTransList, yesObjs and noObjs, and a background in the first group of
    /// the scene.
    /// </summary>
    public Node V4()
    {
        (Sprite Picture, string Line, string Yes, string No)[] asked =
        [
            (HasAHeadache, "Do you have a headache?", "Oh! Then be very quiet.", "Good!"),
            (HasACough, "Do you have a cough?", "Oh! Drink some tea.", "Very good!"),
            (HasACold, "Do you have a cold?", "Oh! Put on a scarf.", "Wonderful!"),
            (HasAFever, "Do you have a fever?", "Oh! You need a bed.", "Great!"),
            ("🍌", "Do you have a banana in your ear?", "Oh! Take it out, please.", "Me too. I mean, no!"),
        ];
        // Ends with the closed mouth, which is also the picture the mouth starts with. The
        // questions take a tail of this list by i % 3, so question 1 gets o, a, m and question 2
        // gets a, m; a tail is never empty and ends closed.
        Sprite?[] talks = ["robot says a", "robot says o", "robot says a", "robot says m"];
        // The patient stands beside the robot, which tries out everything itself.
        const float patient = 240;
        // Kept in a variable because Shaking has to name this very node to replace it.
        var robot = Pic("🤖", -470, 70, 700);
        // Made with Later, so that a place stays out of the picture until its turn comes and the
        // drumming Mouse can be first.
        static Node Elsewhere(Place place, Mood hour) => Later(Landscape(new(place, hour), 1.4f, 200, 40));
        // Two figures that others replace. Panda waves between the questions, and the pictures
        // made by There put another Panda in his place; Mouse drums until the first yes, where a
        // hushing Mouse stands at the same spot.
        Node waits = Friend("panda", patient, Pose.Wave, 1.25f, NearFeet), drums = Friend("mouse", 720, Pose.Drum, .9f, -190).Feels(Feeling.Laughs);
        // Puts the swap for the waiting Panda first in each picture. Without it he would stand at
        // x 240 together with the Panda of the answer.
        Node There(params IEnumerable<IPiece?> pieces) => Later("picture", AsOne([new Instead { of = waits }, .. pieces]));
        // Can be static although it uses patient, because patient is a constant. Without a second
        // argument his hands are empty.
        static Node Patient(Pose does, Sprite? holds = null) => Friend("panda", patient, does, 1.3f, NearFeet, holds);
        // The trembling robot has the same place and size as the resting one, so the exchange
        // can't be seen; change both together. It is a function because five pictures use it and
        // each needs its own nodes.
        IPiece?[] Shaking() => [new Instead { of = robot }, Pic("🤖", -470, 70, 700).Trembles(.1f).Trembles(.9f)];
        // One index ties the lists together. For 2, "Do you have a cold?", the yes picture is the
        // scarf and the no picture the sunglasses, while _twoStateList carries the two spoken
        // replies. Moving an entry in one list gives a question the wrong answer picture.
        var part = new C4_L23_V4
        {
            isTutorial = true,
            sick_lastStr = "You are ill. Go to bed, and sleep well!",
            fine_lastStr = "You are fine! Let's dance!",
            good_sprites = ["robot says o", "robot is worried"],
            notgood_sprites = ["robot says a", "robot is glad"],
            q_ng_sprites = [.. asked.Select((_, i) => new C4_L23_V4_Data { qSprites = talks[(i % 3)..] })],
            _twoStateList = [.. asked.Select((a, i) => TwoStates.Of(i, a.Line, a.Yes, a.No))],
            questionTransList =
            [
                .. new[] { "headache", "cough", "cold", "fever" }.Select(what => There(Sick(what, "panda", patient, 1.25f))),
                There(Friend("panda", patient, Pose.Ears, 1.3f, NearFeet).Feels(Feeling.Surprised), Pic("🍌", patient + 230, 190, 260).Turned(-40)),
            ],
            yesObjs =
            [
                There([.. Shaking(), new Instead { of = drums }, Friend("mouse", 720, Pose.Hush, .9f, -190), Patient(Pose.Hush)]),
                There([.. Shaking(), Pic("💨", -840, 130, 260).Comes(.1f), Pic("💨", -100, 130, 260).Mirrored().Comes(.1f), Patient(Pose.Drink, "🍵")]),
                There(Pic("🧣", -470, -300, 520).Comes(.1f), Patient(Pose.Clap).Wears(Clothes.Scarf).Feels(Feeling.Happy)),
                There([.. Shaking(), Pic("🧊", -470, 420, 230).Comes(.1f), Friend("panda", patient, Pose.SleepInBed, .8f, NearFeet)]),
                There(Pic("🍌", -110, 60, 230).Comes(.2f), Patient(Pose.Eat, "🍌")),
            ],
            noObjs =
            [
                There(Pic("🎩", -470, 420, 260).Comes(.1f), Patient(Pose.Dance), Pic("🎵", 520, 330, 170)),
                There([.. Shaking(), Pic("🎶", -130, 330, 200).Comes(.1f), Patient(Pose.Hold, "🎤").Feels(Feeling.Laughs)]),
                There(Pic("🕶️", -470, 120, 460).Comes(.1f), Patient(Pose.Jump)),
                There(Pic("👑", -470, 420, 260).Comes(.1f), Patient(Pose.Cheer), Pic("🎈", 480, 300, 200)),
                There([.. Shaking(), Pic("🍌", -110, 60, 260).Comes(.1f), Patient(Pose.Laugh).Feels(Feeling.Laughs)]),
            ],
        };
        // Holds just the two opening lines, since the questions and replies are in _twoStateList.
        // The closing lines get their clips afterwards, read from the part's own fields, so text
        // and voice agree.
        Tell(part, "Beep! I'm Doctor Robot. Are you ill today?", "Press yes or no.");
        (part.sick_lastClip, part.fine_lastClip) = (Spoken(part.sick_lastStr), Spoken(part.fine_lastStr));
        // A separate picture at the robot's x. It comes after the answer pictures in the scene, so
        // it also lies in front of the trembling robots that replace the first one.
        var mouth = Pic("robot says m", -470, -92, 270, new CharAnim { anim_interval = .14f, charSprites = [.. talks] });
        // The part gets the Picture component and not the node, because it is the sprite that
        // changes while the robot speaks.
        part.mouth = mouth.Get<Picture>();
        // The nodes go into the scene and their Button components into the part. Yes and No are
        // 160 apart and 140 high, which leaves 20 between them.
        var (yes, no, ear) = (
            AnswerButton("Yes", 775, -285, 330, 140, Color.Green, "👍"),
            AnswerButton("No", 775, -445, 330, 140, Color.Red, "👎"),
            Ear("again"));
        (part.yesButton, part.noButton, part.repeatButton) = (yes.Get<Button>(), no.Get<Button>(), ear.Get<Button>());
        // Hidden until the end, like the page for the healthy Panda below. Both stand last in the
        // scene, so whichever is shown covers the robot, its mouth and the buttons.
        part.sick_lastObj = Later(Page(
            new Backdrop(Place.Bedroom, Mood.Night),
            Friend("panda", 260, Pose.SleepInBed, 1.4f, NearFeet),
            Friend("robot", -620, Pose.Hold, 1.4f, NearFeet, "🍲"),
            Big("💤", 300, 330, 200).Comes(1)));
        part.fine_lastObj = Later(Page(Place.Party,
            new Confetti(),
            Friend("robot", 0, Pose.Cheer, 1.2f),
            Friend("panda", -520, Pose.Cheer),
            Friend("owl", 520, Pose.Cheer),
            Big("🎵", 280, 320, 170)));
        // The first group has five pieces that take turns, one for each question: the drumming
        // Mouse in the laboratory, then four other places. They come first so that robot and Panda
        // stand in front of them.
        return On(Place.Laboratory,
            Scene(part,
                // From the loud drum to the library, into the snow, the desert and the bananas.
                AsOne(new TurnsWithStatements(), drums,
                    Elsewhere(Place.Library, Mood.Day), Elsewhere(Place.Garden, Mood.Snow), Elsewhere(Place.Desert, Mood.Evening), Elsewhere(Place.Jungle, Mood.Day)),
                Box(-470, -400, 500, 420, 100, "#E3EAF4", "#A9BAD6"), Pic("🩺", -470, -310, 250), robot, waits,
                Later(Group("Common", 0, 0, World.Width, World.Height, [.. part.questionTransList, .. part.yesObjs, .. part.noObjs, yes, no, ear])),
                mouth,
                part.sick_lastObj, part.fine_lastObj));
    }

    // Snow lies before the school, and Fox has everything that Owl asks for.
    public Node V5()
    {
        // Wears a scarf because the talk is outside in the snow. The opening scene in the
        // classroom builds Fox without this helper, and the close-ups with other feet heights have
        // to add the scarf themselves.
        static Node Fox(float x, Pose pose, float size = 1.5f) => Friend("fox", x, pose, size, NearFeet).Wears(Clothes.Scarf);
        static Node Owl(float x, Pose pose, float size = 1.5f, Sprite? holds = null) => Friend("owl", x, pose, size, NearFeet, holds);
        // An opening scene without words, then eight turns in which Fox and Owl alternate, Fox
        // first. The speaker's text may name a mood after the animal, as in "fox cries". Two turns
        // depend on sprites from Paint: the green-eared fox in Owl's thoughts, and the mirror,
        // where the fox has his usual ears.
        return TalkInPictures(
            View(Place.Classroom, 1.5f, 0, 40, Friend("fox", -300, Pose.Write, 1.4f, NearFeet).Feels(Feeling.Bored), Owl(420, Pose.Laugh)),
            ("fox sad", "Doctor Owl, I'm ill! I can't go to school.", View(Place.SchoolYard, Mood.Snow, 1.3f, Pic("bench", -400, -250, 900), Fox(-400, Pose.Sit, 1.4f).Feels(Feeling.Sad), Owl(450, Pose.Hold, 1.45f, "💼"))),
            ("owl worried", "Do you have a headache?", View(Place.SchoolYard, Mood.Snow, 2, 200, 40, Friend("owl", -420, Pose.Ask, 2, -720), Friend("fox", 420, Pose.Stand, 1.7f, -640).Wears(Clothes.Scarf).Feels(Feeling.Shy))),
            ("fox cries", "Yes, I do! And I have a cough, too.", View(Place.SchoolYard, Mood.Snow, 1.6f, -200, Aching(Fox(-60, Pose.Head, 1.25f).Feels(Feeling.Cries), 1.2f), Pic("💨", 270, 60, 400).Mirrored().Comes(1.4f))),
            ("owl", "Do you have a fever?", View(Place.SchoolYard, Mood.Snow, 2, 0, 40, Owl(0, Pose.Hold, 1.9f, "🌡️"))),
            // The snow around him stays, but Mouse believes him.
            ("fox scared", "Yes! I'm as hot as a pancake!",
                View(Place.SchoolYard, Mood.Snow, 1.5f, 200, Fox(-60, Pose.Shrug, 1.2f).Feels(Feeling.Tired), Pic("🥞", -60, 370, 310).Wobbles(6, .4f).Wobbles(6, 1.2f),
                    Friend("mouse", 560, Pose.Beg, 1.2f, NearFeet).Feels(Feeling.Hungry))),
            ("owl", "Hm. And do you have green ears?", View(Place.SchoolYard, Mood.Snow, 1.7f, -200, 40, Owl(-360, Pose.Think, 1.7f),
                AsOne(Oval(420, 130, 700, 620, "#FFFFFF"), Oval(20, -150, 90, 70, "#FFFFFF"), Pic("fox with green ears", 420, 120, 540)).Comes(.6f))),
            // Everybody can see what colour they have.
            ("fox cries", "Yes, I do. They are very, very green!", View(Place.SchoolYard, Mood.Snow, 2, 0, 40, Friend("fox", -330, Pose.Ears, 1.7f, -700).Feels(Feeling.Cries), Pic("mirror with a fox", 470, -40, 980).Floating())),
            ("owl happy", "Fox, you are fine. Run, the bell is ringing!", View(Place.SchoolYard, Mood.Snow, 1.3f, 200, Owl(-600, Pose.Laugh),
                C4_L20.Post(-90, 470, 400), Pic("🔔", -90, 290, 400).Wobbles(14, .2f).Wobbles(14, .7f).Wobbles(14, 1.2f), Fox(440, Pose.Run).FacingRight().Feels(Feeling.Surprised), Pic("💨", 50, -260, 260))));
    }

    // Whoever comes to see Panda has his cold soon, and sits down beside him.
    public Node V6()
    {
        (string Name, Sprite Picture, string Line, string Reply)[] brought =
        [
            ("pillow", "pillow", "I'm tired. What can I put behind my head?", "Mmm! It's so soft."),
            ("medicine", Medicine, "I take it with water. Then I feel better.", "Yuck! But now I feel better."),
            ("phone", "📱", "I want to say hello to my mum.", "Hello, Mum! We all have a cold!"),
            ("book", "📖", "And now a story, please!", "There was a panda, and he was … so … tired."),
        ];
        // Starts at 1, so 0, the default of an enum, stays free and belongs to no thing. The
        // pillow is 1, the book 4, the ball 5 and the trumpet 6.
        static Item.ItemType Type(int i) => (Item.ItemType)(i + 1);
        // Nobody asks for the last two.
        (string Name, Sprite Picture)[] things = [.. brought.Select(b => (b.Name, b.Picture)), ("ball", "⚽"), ("trumpet", "🎺")];
        // The first four have the order of the requests, so card i carries the type that slot i
        // accepts. Ball and trumpet get types 5 and 6, for which there is no slot.
        Item[] cards = [.. things.Select((thing, i) => WithoutCards.Loose(thing.Name, thing.Picture, 230).Add(new Item { itemType = Type(i) }))];
        // The friends sit at sofa - 400 + i * 268, so Panda at -730, Owl at -462, Pip at -194 and
        // Mouse at 74. The slot for the things is at sofa - 400 too, which means they are brought
        // to Panda himself.
        const float sofa = -330;
        // The room's own sofa is left out because Sofa brings one with the right guests on it.
        static Node Corner(Mood hour, float x) => Landscape(new(Place.LivingRoom, hour) { Without = Furnishing.Sofa }, 1.4f, x, 40);
        // So they sit there when so many things have been brought.
        Node Sofa(int has) => AsOne(
        [
            Furniture("sofa", sofa, -250, 2.1f),
            has > 0 ? Pic("pillow", sofa - 400, 70, 480) : null,
            .. new[] { "panda", "owl", "pip", "mouse" }.Take(has + 1).Select((who, i) =>
                RedNosed(Friend(who, sofa - 400 + i * 268, Pose.Sit, .98f, -330, i > 0 ? null : has switch { < 2 => null, 2 => "glass with water", 3 => "📱", _ => "📖" })
                    .Feels(has == 4 ? Feeling.Asleep : i > 0 ? Feeling.Sad : has == 0 ? Feeling.Tired : Feeling.Happy))),
        ]);
        // The sofa before request i, so with i things already there: for 2 it has the pillow, and
        // Panda, Owl and Pip, with the glass in Panda's hand. The nodes are kept because the
        // picture that follows must replace exactly these.
        Node[] waiting = [.. brought.Select((_, i) => Sofa(i))];
        // Request i shows waiting[i] and a slot for type i + 1. Its group "then" replaces both the
        // card and the waiting sofa with Sofa(i + 1), so one more thing is there and, up to Mouse,
        // one more guest. The cards lie in two rows: i % 3 gives x 400, 620 or 840 and i % 2 the
        // height, so card 3 is at 400, 230 and no two of the six meet.
        var part = new C4_L23_V6
        {
            introSectionCount = 1,
            cards = cards,
            answerTypeList = [.. brought.Select((_, i) => Type(i))],
            itemTranforms = [.. cards.Select((c, i) => c.Node.Stands(400 + i % 3 * 220, i % 2 == 0 ? -115 : 230))],
            target_objs = [.. brought.Select((_, i) => Later(Group("panda", 0, 0, 0, 0,
                Corner(i < 2 ? Mood.Day : i < 3 ? Mood.Evening : Mood.Night, i * 180 - 270),
                Pic("soft light", sofa, 60, 1700),
                waiting[i],
                Group("gap", sofa - 400, -60, 420, 520, new Shape { Color = Color.Clear }).With(new Slot { acceptedItemType = Type(i) }),
                Later("then", AsOne(new Instead { of = cards[i].Node }, new Instead { of = waiting[i] }, Sofa(i + 1), i < 3 ? null : Big("💤", sofa + 130, 330, 230).Comes(1.8f))))))],
            r_strs = [.. brought.Select(b => b.Reply)],
            r_clips = Spoken(brought.Select(b => b.Reply)),
        };
        // Two opening lines and four requests. The thanks are not among them; they are in r_strs,
        // with clips in the same order.
        Tell(part,
        [
            ("owl", "You can sit on the sofa today, but you can't go out."),
            ("panda", "Who can bring me something?"),
            .. brought.Select(b => ("panda", b.Line)),
        ]);
        // Two opening pages, then the exercise. The sofas come first and the cards last, so a card
        // is drawn in front of the table, the plank and the sofa it is carried to.
        return On(Place.LivingRoom, Scene(part,
            View(new(Place.LivingRoom, Mood.Snow) { Without = Furnishing.Sofa }, 1.5f, 200, 40,
                Furniture("sofa", 360, -230, 2), RedNosed(Friend("panda", 360, Pose.Sit, 1.3f, -350).Feels(Feeling.Sad)), Friend("owl", -500, Pose.Explain, 1.6f, -450).FacingRight()),
            View(new(Place.LivingRoom, Mood.Snow) { Without = Furnishing.Sofa }, 1.9f, -200, 40,
                Furniture("sofa", 0, -250, 2.8f), RedNosed(Friend("panda", 0, Pose.Sit, 1.7f, -480).Does(Pose.Beg, 1).Feels(Feeling.Sad))),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                .. part.target_objs,
                Table(620, NearFeet, 640, 200, "#FFC2DA"), Plank(620, 110, 640, 34),
                .. part.itemTranforms,
            ]))));
    }

    /// <summary>
    /// The runtime calls this once when the module is loaded, before other code in it runs, so the
    /// names are known when a scene asks for them. For that the method must stay static, without
    /// parameters or result, and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Three layers, each shifted 8 to the right of the one before, from -8 to 8. The ribbon is
        // 372 high, which is 3 * 124, and comes last to lie over all three.
        Sprite.Paint(Blanket, () => [.. SideBySide(3, 124).Select((y, i) => Box(i * 8 - 8, y, 540, 130, 62, "#C9B4FA", "#9A7CE0")), Box(150, 0, 70, 372, 30, "#FFFFFF", "#E3DAFB")]);
        // Drawn from bottom to top: plate, its hollow, then the medicine. It uses the Medicine
        // constant, so the plate shows the same picture as the word.
        Sprite.Paint(Served, () => [Oval(0, -60, 580, 190, "#FFFFFF", "#C9D6E8"), Oval(0, -50, 420, 110, "#E9F0F9"), Pic(Medicine, 0, 20, 230)]);
        Sprite.Paint("mirror with a fox", 512, canvas =>
        {
            // The handle comes first, so that the frame, which reaches down to 216 + 210 = 426,
            // hides its upper end.
            Drawn.Line(canvas, "M 256 400 V 500", "#C98E5C", 40);
            // A circle around 256, 216 made of two half arcs, because a single arc that ends where
            // it starts draws nothing.
            Drawn.Fill(canvas, "M 46 216 A 210 210 0 0 1 466 216 A 210 210 0 0 1 46 216 Z", "#FFD45E", "#E0A52E");
            // The same centre with radius 178, so 32 of the frame stay visible. The fox's square,
            // 340 wide from 86, 46, has this centre as well.
            Drawn.Fill(canvas, "M 78 216 A 178 178 0 0 1 434 216 A 178 178 0 0 1 78 216 Z", "#F1FBFF", "#BFE4FA");
            ((Sprite)"🦊").Paint(canvas, SKRect.Create(86, 46, 340, 340));
        });
        Sprite.Paint("fox with green ears", 512, canvas =>
        {
            // SrcATop colours only where the layer already has something, so the green stops at
            // the edge of the fox. With 215 of 255 it covers about 84 percent, and the drawing of
            // the ears still shows through.
            using var green = new SKPaint { Color = ((SKColor)(Color)"#35C24A").WithAlpha(215), BlendMode = SKBlendMode.SrcATop };
            // The right shape mirrors the left one in a width of 512: 215 becomes 297 and 60
            // becomes 452. They may be larger than the ears, because empty corners take no colour.
            using var ears = SKPath.ParseSvgPathData("M 0 0 H 215 V 150 L 60 250 H 0 Z M 512 0 H 297 V 150 L 452 250 H 512 Z");
            // The fox needs a layer of its own. Drawn straight on the canvas, the green would also
            // colour whatever lies behind him.
            canvas.SaveLayer();
            ((Sprite)"🦊").Paint(canvas, SKRect.Create(0, 0, 512, 512));
            // Must come after the fox, or there is nothing yet for the green to hold on to, and
            // before Restore, while the layer is still separate.
            canvas.DrawPath(ears, green);
            // Lays the finished layer on the canvas and closes what SaveLayer opened, so later
            // drawing isn't caught in it.
            canvas.Restore();
        });
    }
}
