/*
 * Makes four activities, each returned as one Node: a talk in a museum, a bicycle film with a sign
 * quiz after it, a photo wall on a farm, and ten signs whose sentences are put together from word
 * cards. V5 and V7 pass their pages straight to one builder. V6 and V8 also fill a part object and
 * hang it in a Scene with the nodes it works on. Much belongs together by position only, so
 * sentences, pictures and replies must keep the same order. Tall, Hedge and Zebra serve more than
 * one activity of the class, so a change there shows in several places.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.RoadSigns;

namespace Kestova.Camps;

// A king's chair, a farm with rules, and ten signs that want words.
public sealed partial class C6_L13
{
    /// <summary>
    /// Fox and guard speak in turn, four times each, after an opening picture that has no line. The
    /// local helpers give the three main figures their usual size and height, so a page names only
    /// what differs from them.
    /// </summary>
    public Node V5()
    {
        // Size comes before y here, but Furniture wants y before size. Both are floats, so a
        // mixed-up pair would still compile and only show on the screen.
        static Node Throne(float x, float size = 1.3f, float y = -300) => Furniture("throne", x, y, size);
        // The close shots pass 1.7 and -750 instead of the defaults: a bigger fox has to stand
        // lower, so that his face and not his feet fills the picture.
        static Node Fox(float x, Pose pose, float size = 1.15f, float y = -430) => Friend("fox", x, pose, size, y);
        // His hat is as high as he is.
        static Node Guards(float x, Pose pose, float size = .8f, float y = -430) => Friend(Guard, x, pose, size, y);
        // Each entry holds the speaker with his mood, his line and the picture for it. The mood
        // belongs to the speaker and not to the picture: the guard is "shy" while the page shows
        // the king at the beach. The first word has to be the same Guard that Speaks names at the
        // end, or his lines would lose their voice.
        return TalkInPictures(
            View(Place.Museum, Mood.Evening, 1.4f, 0, 40, Throne(0, 1.25f), Fox(-480, Pose.Sleep, 1.05f), Guards(500, Pose.SitOnTheGround, .85f).Feels(Feeling.Asleep)),
            ("fox surprised", "Wow! Look at that old chair!", View(Place.Museum, 1.6f, 200, Throne(330, 1.4f, -290), Fox(-760, Pose.Run, 1.25f).FacingRight().Moves(-360, -430, .1f, 1))),
            (Guard + " worried", "Stop! You mustn't run in here.", View(Place.Museum, 1.7f, -200, 40, Guards(160, Pose.Refuse, .9f, -430).Feels(Feeling.Angry), Tall(MustntDo(Doing("fox", Pose.Run)), -460))),
            ("fox shy", "All right. Can I sit on the chair?", View(Place.Museum, 2, 300, 40, Fox(-330, Pose.Beg, 1.7f, -750), Throne(520, 1.3f, -300))),
            (Guard + " angry", "No! You must wait here. A king sits there.", View(Place.Museum, Mood.Day, 1.5f, Guards(-460, Pose.Refuse, .95f, -460).Feels(Feeling.Angry), Throne(330, 1.4f, -290), Pic("👑", 330, -40, 220).Comes(.8f))),
            ("fox worried", "A king? I can't see him.", View(Place.Museum, 2.2f, -300, 40, Throne(330, 1.45f, -300), Fox(-400, Pose.Eyes, 1.4f))),
            (Guard + " shy", "Of course not. It's his day off.", View(Place.Beach, 1.5f, 0, 40, Pic("🏖️", 430, -90, 700).Floating(), Friend("🤴", -330, Pose.SitOnTheGround, 1.05f, -440).Feels(Feeling.Laughs), Pic("🍦", 20, -130, 330))),
            ("fox tired", "And where can I sit?", View(Place.Museum, 2, 200, 40, Fox(0, Pose.Shoulders, 1.7f, -750).Feels(Feeling.Tired))),
            (Guard + " tired", "Here, with me. I'm tired, too!", View(Place.Museum, 1.5f, -200, Guards(300, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Tired), Fox(-360, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Happy))))
            .Speaks(Guard, with: "dad");
    }

    /// <summary>
    /// The pavement reaches from -180 to -120 and the road from -355 to -165. They overlap by 15,
    /// and the road comes second, so no backdrop shows between the two.
    /// </summary>
    static Node Road() => AsOne(Flat("pavement", 0, -150, 2200, 60, "#DCE3EC", 0), Flat("road", 0, -260, 2200, 190, "#8D97AB", 0));

    /// <summary>
    /// Fills the ground from -565 to -235. The red bicycle lane in V6 uses the same place and size,
    /// so the two pages differ in colour and not in where people stand.
    /// </summary>
    static Node Pavement() => Flat("pavement", 0, -400, 1960, 330, "#DCE3EC", 0);

    /// <summary>
    /// The default y lifts the smaller rider by 32. A ride that moves has to name Ground + 32 again
    /// as its target, or the bicycle would sink while it rolls; change the two together. The big
    /// rides in the film pass plain Ground. As a default value, Ground has to stay a constant.
    /// </summary>
    static Node Rides(float x, float size = .82f, Sprite? wears = null, float y = Ground + 32) => Friend("jun", x, Pose.RideABike, size, y, wears: wears);

    // Whatever is missing here, one sees it; only the sentence says which one is meant.
    static Node BusyStreet(Mood hour, float jun, float light, float litter) =>
        Page(Place.Street, hour, TrafficLight("red", light, Ground, 620), Pic("🚲", jun + 70, -190, 400), Friend("jun", jun - 90, Pose.Stand, .95f), Pic("🥫", litter, -290, 150).Turned(70), Pic("banana-skin", litter + 130, -300, 170));

    /// <summary>
    /// Jun's film comes first and the quiz waits behind it in the same scene. The quiz is finished,
    /// with its wrong choices set, before the part and the scene are put together.
    /// </summary>
    public Node V6()
    {
        // Only the first page stands open, the other two wait in Later. On the second page the
        // bicycle tips three times, at 0, .4 and .9, each time .1 after the last tip has ended. It
        // comes to rest at .9 + .4 = 1.3, just inside the 1.4 that waitTime gives for each of the
        // three pages.
        var film = Group("film", 0, 0, World.Width, World.Height,
            Page(Place.Park, Rides(0, 1.15f, y: Ground).Feels(Feeling.Proud)),
            Later(Page(Place.Park, Rides(60, 1.15f, y: Ground).Feels(Feeling.Scared).Turns(-14, 0, .3f).Turns(14, .4f, .4f).Turns(-16, .9f, .4f))),
            Later(Page(Place.Park, [Pic("👟", -70, 20, 190), Pic("👟", 90, 50, 190), Pic("🛞", 520, -290, 240), .. Hedge(-460, 5)])));
        // The second text of each sentence has to be spelled like the name of a choice, while the
        // words in brackets are what the child reads. ComesTrue takes its six pages in the order
        // of the sentences. So does beside, whose numbers count the choices from 0: the first
        // sentence wants the helmet, number 4, and "1,2" puts the stop sign and the bin next to
        // it. The right number must not stand in its own entry. In the bin page the peel flies .8
        // after the tin, and both shrink shortly before they land.
        var quiz = Screens.Of(new C6_L13_V6(), "Drag the right sign into each sentence!", null,
            [("must sign", Must), ("stop sign", Stop), ("bin", "🗑️"), ("mustn't sign", Mustnt), ("helmet sign", Helmet), ("white stripes", "crossing")],
            ("Before you ride, put on your [helmet].", "helmet sign", BusyStreet(Mood.Day, -420, 330, -60)),
            ("The light is red. You must [stop]!", "stop sign", BusyStreet(Mood.Evening, -20, 330, -680)),
            ("Litter goes into the [bin].", "bin", BusyStreet(Mood.Day, 60, -700, -420)),
            ("Grandma can cross the road at the [white stripes].", "white stripes",
                Page(Place.Street, Road(),
                    Friend("grandma", -200, Pose.Hold, .7f, -170, "🥫"),
                    Pic("🚗", 1200, -160, 500).Moves(-1300, -160, .2f, 3))),
            ("I [mustn't] ride here. People walk here!", "mustn't sign",
                Page(Place.Street,
                    Pavement(),
                    Rides(-170),
                    Friend("mum", -590, Pose.Walk, .85f),
                    Friend("grandpa", 280, Pose.Walk, .85f))),
            ("I [must] ride here. This path is for bikes!", "must sign",
                Page(Place.Park,
                    Flat("lane", 0, -400, 1960, 330, "#E8736A", 0),
                    Post(MustDo("🚲"), -430, 300),
                    Rides(60, .74f, "bike-helmet").Feels(Feeling.Proud))))
            .ComesTrue(
                Page(Place.Street, Rides(-500, .74f, "bike-helmet").Feels(Feeling.Proud).Moves(200, Ground + 32, .4f, 2)),
                Page(Place.Street, Pic("🚗", 1200, -120, 620).Moves(-1400, -120, .2f, 2.5f), TrafficLight("red", 330, Ground, 620), Pic("🚲", -160, -190, 380), Friend("jun", -480, Pose.Stand, 1).Feels(Feeling.Happy)),
                Page(Place.Street, Pic("🗑️", 210, -130, 440), Friend("panda", -350, Pose.Throw, .95f, holds: "🥫").FacingRight(),
                    Pic("🥫", -200, 100, 150).Moves(200, 300, .2f, .5f).Moves(210, -60, .7f, .3f).Grows(.1f, .9f, .2f),
                    Pic("🍌", -200, 60, 150).Moves(200, 300, 1, .5f).Moves(210, -60, 1.5f, .3f).Grows(.1f, 1.7f, .2f)),
                Page(Place.Street, Road(), AsOne(Enumerable.Range(0, 4).Select(i => Flat("stripe", -230, -172 - i * 48, 420 + i * 50, 26 + i * 3, Color.White, 6))),
                    Pic("🚗", 260, -160, 500), Friend("grandma", -230, Pose.Carry, .85f, -150, "🛍️").Moves(-230, -320, .2f, 2).Grows(1.1f, .2f, 2)),
                Page(Place.Street, Pavement(), Friend("jun", -300, Pose.Walk, .85f).FacingRight().Feels(Feeling.Shy), Pic("🚲", -20, -190, 360), Friend("mum", -620, Pose.Clap, .85f), Friend("grandpa", 300, Pose.Wave, .85f)),
                Page(Place.Park, Flat("lane", 0, -400, 1960, 330, "#E8736A", 0), Post(MustDo("🚲"), -430, 300), Rides(-200, .74f, "bike-helmet").Feels(Feeling.Laughs).Moves(220, Ground + 32, .2f, 1.6f)));
        // What lies beside the right one would fit the picture, too.
        quiz.Below<FewAtOnce>()!.beside = ["1,2", "2,4", "1,4", "2,3", "0,1", "1,3"];
        // The sentence is written twice, once to be read and once to be spoken, so change both
        // together. The three waits go with the three pages of the film; another page needs
        // another wait.
        var part = new C6_L13_V6_part
        {
            waitTime = [1.4f, 1.4f, 1.4f],
            frames = [new() { contentList = ["I'm learning to ride my bike."], clipList = [Spoken("I'm learning to ride my bike.")] }, new()],
        };
        // The film is open from the start and the quiz is wrapped in Later, so that the two full
        // screens do not lie on top of each other.
        return On(Place.Theatre, Scene(part, film, Later(quiz)));
    }

    /// <summary>
    /// The pole reaches from -480 to -20 and the sign begins at about -100, so the sign hides the
    /// top of the pole. Both heights are fixed; a caller chooses only the place from left to right.
    /// </summary>
    static Node Tall(Sprite sign, float x) => AsOne(Box(x, -250, 34, 460, 10, "#9AA8C4", "#7583A3"), Pic(sign, x, 130, 460));

    /// <summary>
    /// The five words and the five picture pairs belong together by position: the hens go with
    /// "must", the ducks with "cross the road". A pair holds the picture to ask about, the line
    /// that follows and the picture for that line. The corn looks strewn by chance but is reckoned
    /// from i, so it falls the same way each time: grain 4 lies at -330 + 148 = -182 and -440 + 92
    /// % 70 = -418. The running hens move as one group by 180, which keeps the space between them.
    /// </summary>
    public Node V7() => PhotoWall("rabbit", Place.Farm,
    [
        Taught("must", "You must feed the hens in the morning.", "Somebody is hungry. So, do I feed them? Yes, you …"),
        Taught("mustn't", "You mustn't run. The hens are asleep!", "Shh! Somebody is asleep. Can I run in? No, I …"),
        Taught("sign", "The sign says \"Beware of the goose\".", "Somebody here is dangerous. What tells us that?"),
        Taught("litter", "Pig is collecting litter. His house is clean!", "It's on the grass, and it belongs in the bin. What is it?"),
        Taught("cross the road", "The ducks want to cross the road.", "One foot, two feet, ten feet! What do they want to do?"),
    ],
        (View(Place.Farm, 1.4f, 200, Tall(MustDo("🐔"), 430), Friend("mei", -430, Pose.Hold, 1.2f, -430, "🥣").FacingRight(), AsOne(Enumerable.Range(0, 14).Select(i => Oval(-330 + i * 37 % 640, -440 + i * 23 % 70, 26, 18, "#F2C14E", "#D99A2B").Comes(.2f + i * .08f))), AsOne(new[] { -130, 40, 190 }.Select((x, i) => Friend("🐔", x, Pose.Bow, .7f, -430 + i % 2 * 40)))),
            "They're full. Here's an egg for Mei!", View(Place.Farm, Mood.Evening, 1.4f, 200,
                Friend("mei", -460, Pose.Cheer, 1.3f, -430).Feels(Feeling.Happy), Friend("🐔", 360, Pose.Hold, 1.4f, -430, "🥚"), Friend("🐔", 760, Pose.SitOnTheGround, 1, -430).Feels(Feeling.Content))),
        (View(Place.Farm, Mood.Evening, 1.4f, -200, Tall(MustntDo(Doing("fox", Pose.Run)), 360), Friend("fox", -430, Pose.Hush, 1.2f, -430).Moves(-390, -430, .2f, 2), AsOne(new[] { -120, 90 }.Select((x, i) => Friend("🐔", x, Pose.SitOnTheGround, .8f, -430 + i * 40).Feels(Feeling.Asleep))), Pic("💤", 10, 20, 210)),
            "He ran! And now the hens are running after him.", View(Place.Farm, Mood.Evening, 1.4f, -200,
                Friend("fox", 330, Pose.Run, 1.3f, -430).FacingRight().Feels(Feeling.Scared).Moves(560, -430, .2f, 1.8f),
                AsOne(new[] { -760f, -480, -200 }.Select((x, i) => Friend("🐔", x, Pose.Run, .85f, -430 + i % 2 * 50).FacingRight())).Moves(180, 0, .2f, 1.8f))),
        (View(Place.Farm, Mood.Day, 1.4f, Pic($"{Board} 🪿", -310, -110, 640), Pic("🪿", 340, -150, 540).Floating().Moves(270, -150, .2f, .6f), Pic("💢", 470, 180, 180).Comes(.6f)),
            "Fox can't read. But he can run!", View(Place.Farm, Mood.Day, 1.4f,
                Pic($"{Board} 🪿", -600, -60, 600), Pic("🪿", -100, -130, 560).Mirrored().Moves(60, -130, .2f, 1.6f), Friend("fox", 480, Pose.Run, 1.2f, -430).FacingRight().Feels(Feeling.Scared).Moves(640, -430, .2f, 1.6f))),
        (View(Place.Farm, 1.4f, 300, Friend("🐷", -400, Pose.Hold, 1.3f, -440, "🥫").Feels(Feeling.Happy), Pic(Litter, 10, -270, 340).Floating(), Pic("🗑️", 390, -200, 430).Floating()),
            "No more litter! Now there's room for flowers.", View(Place.Farm, Mood.Evening, 1.4f, 300,
                Friend("🐷", -300, Pose.Cheer, 1.4f, -440).Feels(Feeling.Happy), AsOne(new[] { 60f, 300, 540, 780 }.Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌻", x, -200, 430).Comes(.2f + i * .25f))))),
        (View(Place.Farm, 1.4f, -200, 160, Zebra(-80, -440),
            Pic("🦆", 100, -90, 430).Moves(330, -90, .1f, 1.5f), AsOne(SideBySide(4, 165).Select(x => Pic("🐥", x - 400, -240, 230).Moves(x - 180, -240, .1f, 1.5f).Wobbles(12, 1.6f).Wobbles(12, 2.2f)))),
            "Stop, cars! The snail is crossing the road, too.", View(Place.Farm, Mood.Evening, 1.4f, -200, 160,
                Zebra(-80, -440), Pic("🚗", 690, -130, 500), Pic("🦆", -480, 20, 300), AsOne(new[] { -690f, -840 }.Select(x => Pic("🐥", x, -20, 190).Wobbles(12, .4f).Wobbles(12, 1.2f))),
                Friend("snail", -60, Pose.Stand, 1.2f, -390).FacingRight().Moves(130, -390, .2f, 2))));

    /// <summary>
    /// Each sign is one row: the answer, the page, what is added when it is right, the line that
    /// asks and the reply. The lists for the part are drawn from these rows, so a new sign brings
    /// its texts along. It also needs an entry in beside and one more balloon, as both are counted
    /// out for ten.
    /// </summary>
    public Node V8()
    {
        // Feet stand above the words.
        static Node Above(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.4f, x, 160, Group("there", 0, 180, 0, 0, with).Sized(1.1f));
        // A shorter post than Tall, made for this smaller stage. Its foot is at -350, close to the
        // -345 where the figures stand, so sign and figures share one ground.
        static Node Sign(Sprite sign, float x = -600) => AsOne(Box(x, -200, 30, 300, 10, "#9AA8C4", "#7583A3"), Pic(sign, x, 0, 380));
        // Repeats the shift of 180 and the size of 1.1 from Above, because the result is added to
        // the page and not to the group inside it. Feet at -345 come to -345 * 1.1 + 180 = -199.5
        // in both. If only one of them changed, newcomers would stand higher or lower than those
        // already there.
        static Node Then(params IEnumerable<IPiece?> with) => Later("then", Group("", 0, 180, 0, 0, with).Sized(1.1f));
        // Has no room for a held thing, so the crocodile with his plate goes through Friend and
        // names the same -345 himself.
        static Node Who(string who, float x, Pose pose, float size = 1) => Friend(who, x, pose, size, -345);
        // Gone has to get the very node that stands on the page, for a second call of Who would
        // make another figure and leave the first one standing. That is why those who leave have
        // names here, before the table that uses them twice.
        Node runs = Who("jun", 100, Pose.Run, 1.05f), reads = Who("panda", 160, Pose.Eat, 1.05f), jun = Who("jun", 160, Pose.Read, 1.05f).Feels(Feeling.Tired),
            sings = Who("mei", -60, Pose.Sing), fox = Who("fox", -130, Pose.Stand).Feels(Feeling.Scared), bear = Friend("bear", -60, Pose.Lie, 1.1f, -345).Asleep(),
            swims = Who("bear", -60, Pose.Dive, .95f);
        (string Answer, Node Page, Node Then, string Line, string Reply)[] signs =
        [
            ("You,mustn't,run", Above(new(Place.Station), 200, Oval(150, -350, 1000, 120, "#BFE6FF"), Sign(MustntDo(Doing("jun", Pose.Run))), runs), Then(Gone(runs), Who("jun", 100, Pose.SitOnTheGround, 1.05f), Friend("snail", 560, size: .8f, y: -345)),
                "Look! The floor is like ice.", "You mustn't run. Walk like me!"),
            ("You,must,stop", Above(new(Place.Street), -200, Sign(Stop), TrafficLight("red", -150, -345, 560), Pic("🚗", 230, -200, 420).Floating(), Pic("🚕", 660, -200, 420).Floating()), Then(Who("pip", -330, Pose.Stand, .8f)),
                "Cars, cars, cars!", "You must stop. The light is red!"),
            ("You,mustn't,eat", Above(new(Place.Library), 0, Sign(MustntDo("🥪")), reads), Then(Gone(reads), Who("panda", 160, Pose.Head, 1.05f), Pic("📖", 560, -160, 330), Pic("🍓", 560, -90, 130)),
                "The books don't like jam.", "You mustn't eat here. Books have no napkins."),
            ("You,must,wait", Above(new(Place.Hospital), 200, Sign(MustDo("⏳")), Pic("🦔", -290, -240, 260), Who("fox", 0, Pose.Shoulders, .95f).Feels(Feeling.Sick), Who("mei", 300, Pose.Shoulders, .95f).Feels(Feeling.Sick), Who("bear", 610, Pose.Nose, .95f)), Then(Pic("🩹", -290, -170, 110)),
                "Everybody wants to see the doctor first.", "You must wait. It's the hedgehog's turn."),
            ("You,mustn't,swim", Above(new(Place.River), -200, Sign(NoSwimming), Friend(Teeth.Crocodile, 280, Pose.Hold, .92f, -345, "🍽️").Feels(Feeling.Hungry)), Then(Who("bear", -200, Pose.Mouth, .9f).Feels(Feeling.Scared)),
                "Somebody by the river is hungry.", "You mustn't swim. He has a plate!"),
            ("You,must,sleep", Above(new(Place.Bedroom, Mood.Night), 0, Sign(MustDo("🛏️")), jun, Clock(10, 0, 590, 70, 230)), Then(Gone(jun), Friend("jun", 130, Pose.SleepInBed, 1, -345), Pic("📖", 330, -130, 190).Comes(.3f), Pic("💤", 420, 0, 120).Comes(.6f)),
                "It's ten o'clock, and there's school tomorrow.", "You must sleep. The book is asleep, too."),
            ("You,mustn't,sing", Above(new(Place.Bedroom), 200, Sign(MustntDo("🎤")), sings, Friend(Baby, 520, Pose.SleepInBed, .95f, -345)), Then(Gone(sings), Who("mei", -60, Pose.Hush)),
                "At last the baby is quiet.", "You mustn't sing. Not even \"Happy birthday\"!"),
            ("You,must,run", Above(new(Place.Mountains), -200, Sign(MustDo(Doing("fox", Pose.Run))), fox, Friend("🐉", 480, Pose.Cheer, 1.5f, -345)), Then(Gone(fox), Who("fox", -130, Pose.Run).Moves(-215, -345, .1f, 1), Pic("🔥", 130, -20, 200)),
                "He only wants to play, but he's very hot!", "You must run. He's friendly, but he's a bit too warm."),
            ("You,mustn't,sleep", Above(new(Place.Classroom), 0, Blackboard("2 + 2 =", 500, 30, 560, 280), Sign(MustntDo("🛏️")), bear), Then(Gone(bear), Who("bear", -110, Pose.Head).Feels(Feeling.Surprised)),
                "Bear is in the maths lesson.", "You mustn't sleep. What's two and two, Bear?"),
            ("You,must,swim", Above(new(Place.Sea), 200, Pic("🏝️", 700, 60, 430), Sign(MustDo("🏊🏻")), Pic("⛵", -60, -130, 520).Turns(-24, .2f, 1), Flat("wave", 0, -520, 2400, 520, "#3FA3E8", 0), Pic("💦", 230, -160, 230)), Then(Friend("jun", 200, Pose.Swim, .9f, -330).FacingRight().Moves(430, -330, .1f, 1.5f)),
                "Glug! The boat is full of water.", "You must swim. The island is near!"),
        ];
        // The order counts: "You", "must" and "mustn't" come first, and the deeds begin at 3,
        // where the cards are cut with [3..]. Each word of an answer has to be found here in the
        // same spelling. The numbers in beside count from the first deed, not from "You": the
        // library has "5", which is "swim", while "eat" would be "6".
        string[] words = ["You", "must", "mustn't", "stop", "wait", "run", "sing", "sleep", "swim", "eat"];
        // The other deed fits neither "must" nor "mustn't" there: nobody swims in a library.
        string[] beside = ["3", "6", "5", "5", "3", "5", "6", "3", "5", "6"];
        // One text for both reading and speaking, so that the two cannot drift apart.
        const string opening = "These signs have no words. Write them for us!";
        var part = new TVThreeTapPart
        {
            questionNum = -1,
            initStr = opening,
            initAudio = Spoken(opening),
            __rightTxt = [.. signs.Select(s => s.Reply)],
            __rightClip = Spoken(signs.Select(s => s.Reply)),
        };
        // Problem i, reply i, its clip and picture i come from the same row of signs, so none of
        // these lists may be sorted or filtered alone.
        part.problems = [.. signs.Select(s => Ask(s.Line, s.Answer))];
        // Cards and their nodes are both made from words, one for one, so card i and node i carry
        // the same word.
        part.cards = [.. words.Select(word => new Card { _identifier = word })];
        // The sentence begins at the left, and two deeds at a time stand at its end.
        part.cardTransList = [.. words.Select((word, i) =>
        {
            // The numbers are the middle of a card and its width. "You" ends at -724 + 128 = -596
            // and "must" begins at -419 - 155 = -574, which leaves a gap of 22, and the other gaps
            // are about the same. The first deed lies at 328 and the rest share 685, so these
            // cards count on FewAtOnce to bring out two at a time. A wider card means moving its
            // neighbours.
            var (x, width) = i switch { 0 => (-724, 256), 1 => (-419, 310), 2 => (-52, 380), 3 => (328, 335), _ => (685, 335) };
            // WordCard wants the width before the place, the other way round from the pair above.
            // With a height of 132 around -328 the cards end at -262, below the feet at -199.5.
            return WordCard(word, width, 132, x, -328);
        })];
        // What comes after a right answer is hung inside its own page, so it goes away with that
        // page. It waits in a Later of its own, even on the first page, which is open from the
        // start.
        part.picturePanel = Group("signs", 0, 0, World.Width, World.Height, signs.Select((s, i) => i == 0 ? s.Page.With(s.Then) : Later(s.Page.With(s.Then))));
        // The panel and the cards must be set before this, since the scene takes them from the
        // part. The counter balloons carry the answers 1 to 10, one for each sign. At the end ten
        // balloons fly in two rows of five: number 7 hangs at -230 + 2 * 115 = 0 and 150 + 130 =
        // 280. Cords, balloons and snail share one group, so a single move lifts them together.
        // Both sets choose their colour by i % 5, so Strong needs at least five.
        return WithCounter(
            On(Place.Park, Scene(part, [part.picturePanel, .. Balloons(-250, 482, 66), FewAtOnce.Of(part.cardTransList[3..], atOnce: 2, beside: beside), .. part.cardTransList])),
            part,
            View(Place.Park, 1.3f, 0, 40,
                Group("flight", 0, 0, 0, 0,
                    [Friend("snail", 0, size: 1.1f, y: -300),
                        .. Enumerable.Range(0, 10).SelectMany(i => new[] { Cord("#7C8AA8", 5, new(-230 + i % 5 * 115, 150 + i / 5 * 130),
                            new(-30, -120)), Lessons.Balloons.Full(Strong[i % 5], -230 + i % 5 * 115, 150 + i / 5 * 130, 120) })]).Moves(0, 60, .3f, 3),
                Friend("bear", -720, Pose.PointUp, 1, -430).Feels(Feeling.Surprised), Friend("jun", 700, Pose.Wave, 1.05f, -430)))
            .Ends("snail", "You mustn't run. But I can fly!");

        // Each right answer blows up one more balloon for Snail.
        static IEnumerable<Node> Balloons(float x, float y, float step) => SideBySide(10, step).Select((at, i) => Named($"balloon {i}", Lessons.Balloons.Full(Strong[i % 5], x + at, y, step)).With(answer: i + 1));
    }
}
