/*
 * Describes a lesson about six feelings and builds its scenes. The order of Words is the thread
 * through the rest: friends, the told pages and the pictures of V3 and V7 follow it by index. V2
 * first tells the six, then asks for them at the bus in another order. V3 retells them with other
 * people, two pictures to a word, and V7 gives them the sprites of PaintWhole and an ending each.
 * V5 is a song, V6 a talk in pictures, and V8 asks ten questions whose wrong friends get their
 * faces from Looks.
 */
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Pip does not say a word all morning. Is she sad? Is she ill? No, there is a very big sweet in her mouth.</summary>
public sealed partial class C4_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's the matter?", "😟");

    /// <summary>
    /// Eight places, as many as the methods from V1 to V8, and several go with the method of the
    /// same number: V1 begins in the kitchen, V2 has its bus in the street, V5 starts on the hills,
    /// V6 plays in the schoolyard and V8 at the party. An entry put in the middle would shift those
    /// after it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Street,
        Place.Garden,
        Place.Paper,
        Place.Hills,
        Place.SchoolYard,
        Place.Playground,
        Place.Party,
    ];

    /// <summary>
    /// Eight names, as many as Places. The third, panda, is the one V3 gives to PhotoWall, the
    /// fifth, mei, sings in V5, and the eighth, pip, asks in V8; if one changes, look at the other.
    /// </summary>
    public override string[] Hosts => ["fox", "mei", "panda", "mei", "mei", "mei", "pip", "pip"];

    /// <summary>
    /// The index is the key to a feeling: 0 is surprised and the owl, 5 is worried and the rabbit.
    /// Seated, Helped and the switch in AtTheBus count the same way. The text is a key as well, for
    /// Looks and Face choose by it. Of the two spoken lines, Sentence says the feeling, and
    /// Question leaves it out, or it would give the answer away. The name after by= is the friend
    /// at the same index of friends.
    /// </summary>
    public override Word[] Words =>
    [
        new("surprised", "surprised owl", "<by=owl>There is a frog in my hat! I'm surprised.", "<by=owl>Oh! There is a frog in my hat! How do I feel?"),
        new("bored", "bored bear", "<by=bear>It's raining again. I'm bored.", "<by=bear>It's raining, and I have nothing to do. How do I feel?"),
        new("thirsty", "thirsty fox", "<by=fox>I want some water. I'm thirsty.", "<by=fox>I want some water, please! How do I feel?"),
        new("excited", "excited pip", "<by=pip>Tomorrow is my birthday! I'm excited.", "<by=pip>Tomorrow is my birthday! How do I feel?"),
        new("shy", "shy mouse", "<by=mouse>I don't know these people. I'm shy.", "<by=mouse>I'm behind a flower. I don't know these people. How do I feel?"),
        new("worried", "worried rabbit", "<by=rabbit>Where is my cat? I'm worried.", "<by=rabbit>It's dark, and my cat isn't at home. How do I feel?"),
    ];

    /// <summary>
    /// The pattern of V4's talks: the question, a wrong guess, and an answer that begins with No.
    /// The second entry is a pair and brings a picture along.
    /// </summary>
    public override Phrase[] Phrases => ["What's the matter?", ("Are you sad?", "😢"), "No, I'm bored."];

    /// <summary>
    /// V1 in four lines. The two guesses are acted out there, by Fox in the living room and by Owl
    /// in the hospital, so change them together.
    /// </summary>
    public override Phrase[] Tale => ["Pip does not say a word all morning.", "Is she sad?", "Is she ill?", "No, there is a very big sweet in her mouth."];

    // Who feels it, in the order of the words.
    static readonly string[] friends = ["owl", "bear", "fox", "pip", "mouse", "rabbit"];

    // Everybody waits at the window of a bus, and there it happens.
    public Node V2()
    {
        const string guide = "Here is the bus! Now touch the right face!";
        // Indexes into Words in the order of asking: excited, bored, worried, surprised, thirsty,
        // shy. Answers, questions and buses are all made from this list, which keeps them in step;
        // an index left out would be told but not asked.
        int[] order = [3, 1, 5, 0, 2, 4];
        // With six words introSectionCount is 5, the index of the last told page and not the
        // number of pages. answerList holds the same texts that AtTheBus gives its windows as
        // names.
        var part = new C4_L24_V2
        {
            quizStr = guide,
            quizClip = Spoken(guide),
            introSectionCount = Words.Length - 1,
            isButtonGroup = true,
            answerList = [.. order.Select(i => Words[i].Text)],
            rightAudio = "fx:right",
        };
        // Twelve lines go over in one list: six sentences in the order of Words, then six
        // questions in the order of asking. The seventh is therefore Pip's, about her birthday,
        // since order begins with 3.
        Tell(part, [.. Words.Select((w, i) => (friends[i], w.Sentence)), .. order.Select(i => (friends[i], Words[i].Question))]);
        // Kept as an array, because the steps below must work on the same nodes: the callback is
        // tied to them, then one is shown, then they go into the scene. A query left open would
        // build new buses whenever it was read.
        Node[] buses = [.. order.Select((right, turn) => AtTheBus(turn, right))];
        // The search goes one level down. A child named "wrong" tells a window from the body of
        // the bus and its pale strip, which get no callback.
        foreach (var window in buses.SelectMany(bus => bus.Children).Where(piece => piece.Child("wrong") is not null)) window.Calls(part.buttonCallBack);
        // This chooses the bus for excited, the first in order. The group around the buses is
        // still held back by Later, so the telling comes before it.
        buses.ShowOnly(0);
        // Pages first and buses after them, as the lines go in Tell. Page i belongs to sentence i.
        // The picture inside each group is named "right" whether it is there from the start or
        // comes through Later, so keep that name on both branches.
        return Scene(part, Group("places", 0, 0, World.Width, World.Height,
        [
            .. Felt().Select((page, i) => Group("told", 0, 0, World.Width, World.Height, i == 0 ? Named("right", page) : Later("right", page))),
            Later(Group("buses", 0, 0, World.Width, World.Height, buses)),
        ]));
    }

    // Each feels the same in another way, and somebody else does, too.
    public Node V3() => PhotoWall("panda", Place.LivingRoom, Words.Retold(
            ("Mum is surprised. There is a cat in her bag!", "There's somebody in her bag! Who is surprised?"),
            ("Zarir is bored. He's counting his toes.", "Eight, nine, ten toes … Who is bored?"),
            ("The camel is thirsty. Three buckets aren't enough!", "He's drinking and drinking! Who is thirsty?"),
            ("The dog is excited. We're at the beach!", "He can't stand still. Who is excited?"),
            ("The elephant is shy. He's behind a flower.", "Can you see me? No? Who is shy?"),
            ("Grandma is worried. Where are her glasses?", "They're on her nose! Who is worried?")),
        (View(Place.Shop, 1.4f, -100, 60, Friend("mum", -60, Pose.Shoulders, 1.25f, NearFeet).Feels(Feeling.Surprised), Friend("🐈", 290, Pose.Wave, .75f, -310), Pic("👜", 290, -330, 330)),
            "Surprise! Now the cat is on Mum's head!", View(Place.Shop, 1.4f, -100, 60,
                Friend("mum", 0, Pose.Shrug, .95f, -430).Feels(Feeling.Surprised), Friend("🐈", 0, Pose.Sit, .6f, 70).Floating().Meant(), Pic("👜", 430, -300, 330))),
        (View(new Backdrop(Place.Room, Mood.Rain), 1.3f, 0, 60, Friend("zarir", 60, Pose.SitOnTheGround, 1.75f, NearFeet).Feels(Feeling.Bored).Looks(-4, 8)),
            "Ten toes! Now he's counting my toes.", View(new Backdrop(Place.Room, Mood.Rain), 1.3f, 0, 60,
                Friend("zarir", -360, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Bored).Looks(8, 8), Friend("panda", 400, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Laughs))),
        (View(Place.Desert, 1.2f, 0, 60, Friend("🐫", 60, Pose.Bow, 2, NearFeet), Pic("🪣", -360, -290, 300), Pic("🪣", 640, -330, 230).Turned(80), Pic("🪣", 800, -370, 230).Turned(100)),
            "Three buckets, and now the river! He's so thirsty!", View(Place.River, 1.2f, 0, 60,
                Friend("🐫", 160, Pose.Bow, 1.8f, -380), Flat("water", 0, -500, 1980, 330, "#4FB2F2", 0), Pic("🐟", -560, -60, 300).Bobs(0, 90, .3f))),
        (View(Place.Beach, 1.4f, 100, 60, Friend("🐕", 60, Pose.Jump, 1.8f, -380).Bobs(0, 60, .2f).Bobs(0, 60, 1), Pic("⚽", 530, -350, 200)),
            "Splash! He's so excited!", View(Place.Sea, 1.4f, 100, 60,
                Friend("🐕", 0, Pose.Jump, 1.6f, -260).Floating().Bobs(0, 90, .2f).Bobs(0, 90, 1), Flat("water", 0, -500, 1980, 480, "#4FB2F2", 0),
                Pic("💦", -530, 60, 360).Comes(.3f), Pic("💦", 560, 60, 360).Mirrored().Comes(.6f))),
        (View(Place.Jungle, 1.3f, 0, 60, Friend("🐘", 100, Pose.Stand, 2.2f, NearFeet), Pic("🌻", -230, -230, 430)),
            "Hello! Oh, now he's behind a mouse.", View(Place.Jungle, 1.3f, 0, 60,
                Friend("🐘", 100, Pose.Eyes, 1.7f, -430).Feels(Feeling.Shy), Friend("mouse", 60, Pose.Shrug, .8f, -440).Feels(Feeling.Surprised))),
        (View(new Backdrop(Place.Kitchen, Mood.Evening), 1.4f, 200, 60, Friend("grandma", 60, Pose.Head, 1.5f, -480).Feels(Feeling.Worried)),
            "They're on her nose! Now she can laugh.", View(new Backdrop(Place.Kitchen, Mood.Evening), 1.4f, 200, 60,
                Friend("grandma", 0, Pose.Laugh, 1.35f, -460), Friend("mouse", 560, Pose.Point, 1.2f, -430))));

    /// <summary>
    /// Four lines in two rhyming pairs, sad and glad, tea and me, with a picture for each. In the
    /// second picture Mei jumps at .2, 1 and 1.8 and Fox at .5, 1.3 and 2.1: both keep a step of
    /// .8, and Fox is .3 behind her. The puddles have the same x as the two who jump, -300 and 330,
    /// so whoever moves a friend must move the puddle too.
    /// </summary>
    public Node V5() => Song("mei", "alley",
        ("What's the matter? Are you sad?", View(new Backdrop(Place.Hills, Mood.Rain), 1.4f, 100, 60,
            Friend("mei", -330, Pose.Kneel, 1.4f, NearFeet),
            Friend("fox", 330, Pose.SitOnTheGround, 1.5f, NearFeet).Feels(Feeling.Cries))),
        ("Jump with me, and you'll be glad!", View(Place.Hills, 1.2f, -100, 60,
            Friend("mei", -300, Pose.Jump, 1.3f, -350).Bobs(0, 90, .2f).Bobs(0, 90, 1).Bobs(0, 90, 1.8f),
            Friend("fox", 330, Pose.Jump, 1.25f, -350).Feels(Feeling.Happy).Bobs(0, 60, .5f).Bobs(0, 60, 1.3f).Bobs(0, 60, 2.1f),
            Pic("puddle", -300, -390, 430), Pic("puddle", 330, -390, 430))),
        ("Are you thirsty? Have some tea!", View(Place.Garden, 1.3f, 0, 60,
            Friend("mei", -600, Pose.Hold, 1.25f, NearFeet, "🫖"),
            Friend("bear", 40, Pose.Hold, 1.4f, NearFeet, "🍵").Feels(Feeling.Happy),
            Friend("🐘", 660, Pose.Hold, 1.5f, NearFeet, "🍵"))),
        ("Are you bored? Then sing with me!", View(Place.Party, 1.2f, 0, 60,
            new Confetti(),
            Friend("mei", -640, Pose.Sing, 1.25f, NearFeet),
            Friend("fox", -210, Pose.Dance, 1.25f, NearFeet),
            Friend("bear", 250, Pose.Sing, 1.25f, NearFeet),
            // She can't.
            Pip(670, 1.2f, Pose.Drum))));

    // Behind a schoolbag two round ears are to be seen.
    public Node V6() => TalkInPictures(
        View(Place.SchoolYard, 1.3f, 0, 60, Together("mouse", Pose.Hug, "mei", 0, 1.35f, NearFeet), Pic("❤️", 0, 400, 190).Comes(.3f)),
        ("mei", "Hello! Are you new at our school?", View(Place.SchoolYard, 1.2f, 0, 60, Friend("mei", -380, Pose.Kneel, 1.35f, NearFeet), Friend("mouse", 330, Pose.Mouth, 1.2f, -300).Feels(Feeling.Shy), Pic("🎒", 330, -220, 520))),
        ("mouse shy", "Yes, I am.", View(Place.SchoolYard, 2, -200, 60, Friend("mouse", 60, Pose.Mouth, 2, -600).Feels(Feeling.Shy), Pic("🎒", 60, -420, 900))),
        ("mei worried", "What's the matter? Are you sad?",
            View(Place.SchoolYard, 1.6f, 300, 60, Friend("mei", -330, Pose.Ask, 1.7f, -620).Feels(Feeling.Worried), Friend("mouse", 480, Pose.Mouth, 1.1f, -330).Feels(Feeling.Shy), Pic("🎒", 480, -280, 460))),
        // From down there one sees mostly legs.
        ("mouse shy", "No, I'm shy. Everybody is so big!", View(Place.SchoolYard, 2.2f, 0, 60, Friend("bear", -560, Pose.Stand, 3.3f, NearFeet).FacingRight().Meant(),
            Friend("dad", 590, Pose.Stand, 3.1f, NearFeet).Meant(), Friend("mouse", 10, Pose.Mouth, .9f, NearFeet).Feels(Feeling.Shy))),
        ("mei happy", "Now I'm small, too. Look, a cheese sandwich!",
            View(Place.SchoolYard, 1.4f, -100, 60, Friend("mei", -330, Pose.Lie, 1.3f, -350), Pic("🥪", 130, -290, 260), Friend("mouse", 560, Pose.Shoulders, 1.15f, NearFeet).Feels(Feeling.Surprised))),
        ("mouse happy", "Cheese? Now I'm excited!",
            View(Place.SchoolYard, 1.3f, 0, 60, Friend("mei", -500, Pose.SitOnTheGround, 1.3f, NearFeet, "🥪"), Friend("mouse", 330, Pose.Jump, 1.3f, -220).Feels(Feeling.Happy).Bobs(0, 110, .2f).Bobs(0, 110, 1))),
        ("mei surprised", "Oh! And where is my sandwich?",
            View(Place.SchoolYard, 1.5f, -200, 60, Friend("mei", -330, Pose.Shrug, 1.5f, -520).Feels(Feeling.Surprised), Friend("mouse", 480, Pose.Eat, 1.2f, NearFeet, "🥪").Feels(Feeling.Yummy).Round(.8f))),
        ("mouse happy", "Mmmpf! You are my best friend!", View(Place.SchoolYard, 1.9f, 0, 60, Friend("mei", -330, Pose.Laugh, 1.7f, -620), Friend("mouse", 330, Pose.Beckon, 1.7f, -480).Feels(Feeling.Chews))));

    // Others feel the same, and with its name each feeling gets what it needs.
    public Node V7() => NameThem([Place.Kitchen, Place.Street, Place.Beach, new(Place.Garden, Mood.Night), Place.Theatre, new(Place.LivingRoom, Mood.Night)], [
        Words[0] with { Picture = "whole panda", Sentence = "<by=panda>I'm surprised, and the fish is surprised, too!", Question = "<by=panda>Oh! Who is swimming in my soup? How do I feel?" },
        Words[1] with { Picture = "whole rabbit", Sentence = "<by=rabbit>Here's the bus! I'm not bored now.", Question = "<by=rabbit>No bus, no friends and no toys! How do I feel?" },
        Words[2] with { Picture = "whole bear", Sentence = "<by=bear>Slurp! I'm not thirsty now.", Question = "<by=bear>It's so hot, and my glass is empty! How do I feel?" },
        Words[3] with { Picture = "whole fox", Sentence = "<by=fox>I'm so excited! I can't stand still.", Question = "<by=fox>Tomorrow I'm flying to the moon! How do I feel?" },
        Words[4] with { Picture = "whole owl", Sentence = "<by=owl>La, la, la! I'm not shy now.", Question = "<by=owl>Everybody is looking at me! I want to hide. How do I feel?" },
        Words[5] with { Picture = "whole mouse", Sentence = "<by=mouse>There you are, Teddy! I'm not worried now.", Question = "<by=mouse>It's late, and I can't find my teddy! How do I feel?" },
    ],
        AsOne(Up("panda", Pose.Shrug, size: .45f).Feels(Feeling.Surprised), Pic("🍲", 150, -55, 150), Pic("🐟", 150, 30, 110).Bobs(0, 40, .1f).Bobs(0, 40, .9f)),
        AsOne(Pic("🚌", 110, -30, 220).Floating(), Friend("rabbit", -90, Pose.Cheer, .43f, -120).Feels(Feeling.Happy)),
        Up("bear", Pose.Drink, size: .45f, holds: "🥤"),
        AsOne(Up("fox", Pose.Jump, size: .42f).Feels(Feeling.Laughs).Bobs(0, 30, .1f).Bobs(0, 30, .9f), Pic("🚀", 140, -40, 150)),
        AsOne(Up("owl", Pose.Sing, size: .5f).Feels(Feeling.Happy), Pic("🎶", 120, 80, 80)),
        AsOne(Up("mouse", Pose.Hold, size: .6f, holds: "🧸").Feels(Feeling.Happy), Pic("❤️", 120, 80, 90)));

    /// <summary>
    /// A page has a question, the name of the right answer and a view, and Or adds more wrong ones.
    /// That name must belong to a Spot in the view; eight pages ask for a feeling and two for a
    /// thing, the sweet and the banana. In the right spot the first node is what waits to be
    /// touched, and those after it are what comes then. Wrong friends carry their own feeling as
    /// name, so none may have the one asked for, or the page would have two right answers.
    /// </summary>
    public Node V8()
    {
        const string line = "Now I can talk again! Do you know how we feel?";
        // The first question is about the frog in the hat, so the wrong friends wear one too, and
        // the face has to decide. They are drawn at .85, the mouse at 1.1. Name, face and touch
        // area get the same what and x.
        static Node WithAFrog(string what, string who, float x = 0) => Other(what, x, UnderAFrog(Looks(what, who, x, who == "mouse" ? 1.1f : .85f)));
        // Made beforehand because each is needed twice, as a piece of the view and in the Instead
        // of the right spot. Instead goes by the node itself: with a second Pic of the kite, the
        // first would stay in the picture beside the mended one. In the same way the running fox
        // makes way for the one who falls.
        Node kite = Pic("🪁", 330, 370, 280), runs = Friend("fox", -560, Pose.Run, 1.2f, NearFeet).FacingRight();
        // The pages are built inside a function, so By decides when that happens. Each page has
        // three wrong answers. As a rule two are in the view and one is handed to Or; with the
        // kite and with the bath, just one is in the view, so Or gets two. Keep that sum when a
        // page changes. Surprised and excited are asked twice, the other four feelings once.
        var quiz = By(new C4_L24_V8 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Party, "pip",
            new QuestionPage("Oh! Who put that frog in her hat?", "surprised", View(Place.Street, 1.3f, 0, 60, WithAFrog("bored", "fox", -560),
                Spot("surprised", 60, Frogged(60, 1.1f), Friend("owl", 60, Pose.Head, 1.35f, NearFeet).Feels(Feeling.Laughs),
                    Pic("🎩", 60, 200, 270).Moves(330, 230, .1f, .5f), Pic("frog laughs", 60, 330, 230).Moves(-240, -330, .1f, .6f)),
                WithAFrog("worried", "bear", 660))).Or(WithAFrog("thirsty", "mouse")),
            new QuestionPage("One hour, two hours … Is it nearly evening?", "bored", View(new Backdrop(Place.LivingRoom, Mood.Rain), 1.4f, 100, 60, Feels("shy", "mouse", -600),
                Spot("bored", 60, Looks("bored", "owl", 60),
                    Friend("owl", 60, Pose.Dance, 1.35f, NearFeet), Friend("panda", 430, Pose.PlayTheTrumpet, .9f, NearFeet).Comes(.1f), Pic("🎶", -220, 260, 190).Comes(.3f)),
                Feels("thirsty", "bear", 740))).Or(Feels("excited", "pip")),
            new QuestionPage("My mouth is full, and I can't say a word!", "sweet", View(Place.Kitchen, 1.4f, 0, 60, Feels("bored", "rabbit", -660),
                Spot("sweet", 0, Pip(0, 1.1f), Friend("pip", 0, Pose.Shout, 1.5f, NearFeet), Pic("🍬", 0, 0, 260).Moves(520, 260, .1f, .4f).Turns(300, .1f, .6f)),
                Feels("excited", "bear", 670))).Or(Feels("thirsty", "mouse")),
            new QuestionPage("His tongue is as dry as a sock.", "thirsty", View(Place.Park, 1.3f, 0, 60, Feels("worried", "fox", -600),
                Spot("thirsty", 60, Looks("thirsty", "bear", 60), Friend("bear", 60, Pose.Drink, 1.3f, NearFeet, "🥤"), Pic("🥤", 330, -330, 230).Comes(.3f), Pic("🥤", -230, -330, 230).Comes(.5f)),
                Feels("bored", "owl", 690))).Or(Feels("surprised", "mouse")),
            new QuestionPage("Hooray! Tonight we are going to the circus!", "excited", View(new Backdrop(Place.LivingRoom, Mood.Evening), 1.2f, 0, 60, Feels("shy", "rabbit", -620),
                Spot("excited", 60, Looks("excited", "mouse", 60), Friend("🐘", 60, Pose.Stand, 1.25f, NearFeet), Friend("mouse", 90, Pose.Sit, .95f, -50).Feels(Feeling.Laughs)),
                Feels("bored", "bear", 690))).Or(Feels("worried", "owl")),
            new QuestionPage("His kite is in the tree. Is it broken?", "worried", View(Place.Park, 1.2f, 0, 60, Near("oak", 620, 130, 1150), kite,
                Spot("worried", 20, Looks("worried", "fox", 20), Friend("fox", 20, Pose.Cheer, 1.35f, NearFeet).Feels(Feeling.Happy),
                    new Instead { of = kite }, Friend("🐿️", 600, Pose.Cheer, .8f, 20).Floating(), Pic("🪁", 370, 150, 330).Turned(-16), Pic("🩹", 370, 190, 130)),
                Feels("bored", "rabbit", -620))).Or(Other("excited", 0, Looks("excited", "bear", 0, .85f)), Feels("thirsty", "pip")),
            new QuestionPage("It's yellow. Careful, Fox! Don't step on it!", "banana", View(Place.Street, 1.4f, 100, 60, runs,
                Spot("banana", 30, -290, 380, 330, Pic("banana-skin", 30, -310, 380), Pic("banana-skin", 30, -310, 380).Moves(-330, 330, .1f, .5f).Turns(200, .1f, .5f),
                    new Instead { of = runs }, Friend("fox", 60, Pose.Fall, 1.35f, NearFeet).Sounds("fx:bounce", .1f)),
                Thing("soap", "🧼", 440, 280), Thing("ball", "⚽", 800, 320))).Or("🚗"),
            new QuestionPage("Please don't look at her! She doesn't know these people.", "shy", View(Place.Meadow, 1.4f, 0, 60, Feels("bored", "mouse", -600),
                Spot("shy", 60, Looks("shy", "rabbit", 60),
                    Friend("rabbit", 60, Pose.Eyes, 1.2f, NearFeet).Feels(Feeling.Shy), Pic("🌻", 60, -170, 500).Grows(1.2f, .1f, .5f)),
                Feels("surprised", "fox", 690))).Or(Feels("excited", "owl")),
            new QuestionPage("There is an elephant in my bath!", "surprised", View(Place.Bathroom, 1.3f, 0, 60, Furniture("bath", 560, -290, 1.6f), Pic("elephant faces us", 560, 170, 580),
                Spot("surprised", -20, Looks("surprised", "pip", -20),
                    Friend("pip", -20, Pose.Fall, 1.4f, NearFeet).Feels(Feeling.Surprised), Pic("💦", 790, 260, 260).Comes(.1f).Sounds("fx:splash", .1f)),
                Feels("bored", "owl", -620))).Or(Feels("shy", "fox"), Feels("thirsty", "rabbit")),
            new QuestionPage("He can't sleep. Tomorrow he's flying to the sea!", "excited", View(new Backdrop(Place.Bedroom, Mood.Night), 1.4f, 0, 60, Feels("worried", "mouse", -620),
                Spot("excited", 60, Looks("excited", "bear", 60),
                    Friend("bear", 60, Pose.Fly, 1.2f, -330).Feels(Feeling.Laughs).Moves(60, -130, .1f, .8f), Pic("✨", 330, 330, 220).Comes(.3f)),
                Feels("thirsty", "owl", 700))).Or(Feels("bored", "fox"))));
        // She has found another one.
        return WithCounter(quiz, View(Place.Party, 1.4f, 0, 60,
                Friend("fox", -580, Pose.Laugh, 1.25f, NearFeet), Friend("bear", 590, Pose.Laugh, 1.25f, NearFeet), Pip(0, 1.8f, Pose.Shoulders, -560)))
            .Ends("pip", "Mmmpf!");
    }
}
