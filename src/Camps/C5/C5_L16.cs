/*
 * Builds a lesson about a baby's things from scenes in which she cries until somebody brings the
 * right one. The lists at the top hold the words and the names of their pictures, and Paint
 * registers the one picture that is composed here. The static helpers put the baby into a pram, a
 * nest or her sleep, and V3, V4 and V5 combine them with friends who stand on the same near floor,
 * at -430. V3 asks what she needs, V4 tells a dialogue in pictures, and V5 looks for the things by
 * torchlight. In all scenes the order of the pieces matters, because a later piece covers an
 * earlier one.
 */
namespace Kestova.Camps;

/// <summary>The baby cries, and the whole family does what it can. But only Fox makes her laugh, and so he is the baby's baby.</summary>
public sealed partial class C5_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A baby sister", "👶🏻");

    /// <summary>
    /// Eight entries, as many as Hosts has. The third of both, Bedroom and mum, and the fourth,
    /// Park and bear, are also what V3 and V4 open with. Those methods name their place and speaker
    /// themselves, so a change here doesn't reach them.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Park,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Garden,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["mei", "grandma", "mum", "bear", "dad", "fox", "grandma", "mei"];

    /// <summary>
    /// These name pictures, not words. The answer to a question is the word "baby bottle", while
    /// BabyBottle is what Pic and the holds argument take. For the rattle and the pram both are
    /// spelt alike, so look which of the two a call wants before changing one.
    /// </summary>
    const string BabyBottle = "🍼", TheRattle = "rattle", Pram = "pram";

    /// <summary>
    /// The word comes first and its picture second. The same four words come back as answers in V3
    /// and V5 and as keys of isFor, so a word renamed here has to be renamed there, too. V3 also
    /// asks for a bath, which isn't in this list.
    /// </summary>
    public override Word[] Words =>
    [
        new("baby bottle", BabyBottle),
        new("rattle", TheRattle),
        new("pram", Pram),
        new("lullaby", Lullaby),
    ];

    /// <summary>
    /// The text comes first and the name of its picture second. Both are strings, so the compiler
    /// won't notice if they are swapped.
    /// </summary>
    public override Phrase[] Phrases => [("She has tiny hands.", "👶"), ("Let's sing a song for her.", "doing/mei/Sing")];

    public override Phrase[] Tale =>
    [
        ("The baby cries.", "👶"),
        ("Dad brings the bottle, Grandma sings, and Mum dances.", "👶"),
        ("Then Fox sneezes, and the baby laughs.", "👶"),
    ];

    /// <summary>
    /// InPram compares who with baby to choose the scale: 1.03 for her, .8 for anybody else.
    /// InPram(baby, 170, 1.45f) makes her 1.4935 large at x 104.75 and y -205.25, and lays a pram
    /// 681.5 wide over her at y -89.25, which hides her below the waist. Lullaby is the key of the
    /// painted picture; the word that children learn is "lullaby".
    /// </summary>
    const string baby = "👶🏻", Lullaby = "song for the night";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the picture is
    /// registered before a scene can ask for it. For that the method has to stay static, without
    /// parameters or result, and visible inside the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The night-blue box comes first, as the ground for the rest. It reaches from -280 to 280
        // across and from -295 to 275 upwards, and the moon, stars and notes all keep inside it; a
        // piece moved further out would stick out of the card.
        Sprite.Paint(Lullaby, () =>
        [
            Box(0, -10, 560, 570, 60, "#3B478C", "#1B2350"), Pic("🌙", -70, 60, 330), Pic("⭐", 150, 190, 90), Pic("⭐", 200, 40, 60), Pic("🎵", -120, -180, 170), Pic("🎶", 120, -130, 210),
        ]);
    }

    /// <summary>In the pram, seen to the waist. It stands on the floor of a near room.</summary>
    static Node InPram(string who, float x, float size, Feeling feels, Pose pose = Pose.Cheer, float floor = -430) => AsOne(
        Friend(who, x - 45 * size, pose, (who == baby ? 1.03f : .8f) * size, floor + 155 * size).Floating().Feels(feels),
        Pic(Pram, x, floor + 235 * size, 470 * size));

    /// <summary>Somebody on the near floor.</summary>
    static Node On(string who, float x, Pose pose, float size, Feeling feels = Feeling.None, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds).Feels(feels);

    /// <summary>She can't stand yet, and sits in a soft nest.</summary>
    static Node Baby(float x, Pose pose, Feeling feels, float size = 1.3f, Sprite? holds = null) => AsOne(
        Friend(baby, x, pose, size * 1.15f, -405, holds).Feels(feels).InAHole(70),
        Oval(x, -375, size * 390, size * 130, "#FFE08A", "#F2B04E"), Oval(x, -350, size * 300, size * 60, "#FFF3CF", "#FFE3A0"),
        // Her feet are towards us.
        AsOne(SideBySide(2, size * 150).SelectMany(side => new[] { Oval(x + side, -352, size * 118, size * 128, "#D6E9FB", "#9FC3E8"), Oval(x + side, -356, size * 70, size * 80, "#FFE0CC", "#F6BFA0") })));

    /// <summary>Asleep, with her head below the hood.</summary>
    static Node AsleepInPram(float x, float size, float floor = -430) => AsOne(
        Oval(x - 60 * size, floor + 300 * size, 230 * size, 150 * size, Color.White, "#D6E9FB"),
        Friend(baby, x - 60 * size, Pose.Stand, .95f * size, floor + 158 * size).Floating().Feels(Feeling.Asleep).InAHole(150), Pic(Pram, x, floor + 235 * size, 470 * size));

    // Cream and a cherry.
    static Node Cake(float x, float y, float size) => AsOne(Oval(x - size * .4f, y, size, size * .7f, "#FFFFFF", "#FFE3EE"), Oval(x + size * .4f, y + 8, size * .9f, size * .65f, "#FFFFFF", "#FFE3EE"), Pic("🍒", x, y + size * .5f, size));

    /// <summary>
    /// The quiz is built first and the replies to wrong choices are filled in afterwards, because
    /// they depend on the things that the pages contain. This works through part, the one object
    /// that both steps share.
    /// </summary>
    public Node V3()
    {
        // The keys are the names of the things on the pages. The lookup below throws a
        // KeyNotFoundException for a name that isn't here, so a new thing on a page needs its
        // sentence first.
        Dictionary<string, string> isFor = new()
        {
            ["baby bottle"] = "The baby bottle is for milk.",
            ["rattle"] = "The rattle is for playing.",
            ["pram"] = "The pram is for going out.",
            ["lullaby"] = "A lullaby is for bedtime.",
            ["bath"] = "The bath is for washing.",
        };
        // Whatever it is, she cries, and there is cake on her nose until she has her bath.
        static Node Cries(Pose pose, bool isClean = false) => AsOne(Baby(-650, pose, Feeling.Cries, 1.5f), isClean ? null : Cake(-590, -55, 64));
        var part = new C5_L16_V3 { needRepeatQuizQuestion = true };
        // On each page the right thing is listed last, at x 265, between two others at -170 and
        // 700. The order of the pages is a story: the bath is the third, so the pages after it
        // pass isClean and the cake is left out. Move the bath, and those arguments must move with
        // it. In the street the hat is at x 105 because InPram puts her head at 170 - 45 * 1.45,
        // which is about 105. The looks at the end name each of the five things with its reason.
        var quiz = AskOnPages(part, Place.Bedroom, "mum",
            new QuestionPage("She wants to play. What does she need?", "rattle", View(Place.LivingRoom, Mood.Day, 1.4f, 0, 50, Cries(Pose.Shrug), Bottle(-170), Bath(700),
                Rattle(265)), "Listen! She can make music.")
                .Then(View(Place.LivingRoom, Mood.Day, 1.5f, -100, 50, On("fox", -590, Pose.PlayTheGuitar, 1.25f), Baby(0, Pose.Hold, Feeling.Laughs, 1.5f, TheRattle).Wobbles(6, .1f).Wobbles(6, .7f), On("mouse", 580, Pose.Drum, 1.25f))),
            new QuestionPage("She's hungry. What does she need?", "baby bottle", View(Place.Bedroom, Mood.Evening, 1.5f, 200, 50, Cries(Pose.Ears), Song(-170), Bath(700),
                Bottle(265)), "Mmm, milk! Thank you, Cow!")
                .Then(View(Place.Farm, Mood.Day, 1.5f, 200, 50, Baby(-430, Pose.Drink, Feeling.Yummy, 1.6f, BabyBottle), Friend("🐄", 400, Pose.Cheer, 1.7f, -430))),
            new QuestionPage("There is cake on her nose! What does she need?", "bath", View(Place.Party, Mood.Day, 1.4f, 0, 50, Cries(Pose.Cheer), Rattle(-170), Bottle(700),
                Bath(265)), "Splash! Now she's clean.")
                .Then(View(Place.Bathroom, Mood.Day, 1.6f, 200, 50, Friend(baby, 150, Pose.Cheer, 1.4f, -210).Feels(Feeling.Laughs).Wears(Clothes.Bathing),
                    Pic("🛁", 280, -130, 840).Floating(), Pic("🫧", 620, 300, 260), On("fox", -480, Pose.Shrug, 1.4f, Feeling.Surprised), Cake(-480, 90, 135)).Bare(Furnishing.Bath)),
            new QuestionPage("She wants to go to the park. What does she need?", "pram", View(Place.Garden, Mood.Day, 1.4f, 0, 50, Cries(Pose.Beg, isClean: true), Song(-170), Bath(700),
                HerPram(265)), "Off we go to the park!")
                .Then(View(Place.Street, Mood.Day, 1.6f, -200, 50, AsOne(On("fox", -420, Pose.Push, 1.3f, Feeling.Effort).AtIt().FacingRight(), InPram(baby, 170, 1.45f, Feeling.Laughs), Pic("🎩", 105, 365, 190)).Moves(100, 0, .1f, 1.4f))),
            new QuestionPage("She's tired. What does she need?", "lullaby", View(Place.LivingRoom, Mood.Evening, 1.5f, 0, 50, Cries(Pose.Head, isClean: true), Rattle(-170), Bath(700),
                Song(265)), "Shh! Now she can sleep.")
                .Then(View(Place.Bedroom, Mood.Night, 1.8f, 100, 50, AsleepInPram(-260, 1.8f), Pic("💤", 130, 360, 230), On("fox", 480, Pose.Hush, 1.4f))))
            .LooksFirst(
                ([("dad", "She's hungry. She needs her baby bottle.")],
                    View(Place.Kitchen, Mood.Day, 1.6f, 0, 50, On("dad", -480, Pose.Hold, 1.35f, Feeling.Happy, BabyBottle).FacingRight(), Baby(60, Pose.Mouth, Feeling.Cries, 1.35f), Pic(BabyBottle, 620, -130, 560))),
                ([("jun", "She wants to play. She needs her rattle.")], View(Place.LivingRoom, Mood.Day, 1.5f, 200, 50, Baby(-430, Pose.Beg, Feeling.Cries, 1.4f), Pic(TheRattle, 80, -130, 560).Wobbles(15, .3f), On("jun", 640, Pose.Cheer, 1.3f))),
                ([("mum", "She wants to go to the park. She needs her pram.")], View(Place.Street, Mood.Day, 1.5f, 0, 50, On("mum", -560, Pose.Point, 1.3f).FacingRight(),
                    AsOne(Baby(-60, Pose.Point, Feeling.Cries, 1.2f), Pic("🎩", -60, 135, 175)), Pic(Pram, 560, -110, 640))),
                ([("grandma", "She's tired. She needs a lullaby.")], View(Place.Bedroom, Mood.Night, 1.6f, -200, 50, On("grandma", -480, Pose.Sing, 1.35f), Baby(60, Pose.Eyes, Feeling.Cries, 1.3f), Pic(Lullaby, 620, -150, 560))),
                ([("mei", "There is cake in her hair. She needs a bath.")], View(Place.Party, Mood.Day, 1.6f, 100, 50,
                    On("mei", -620, Pose.Mouth, 1.25f, Feeling.Surprised).FacingRight(), Baby(-100, Pose.Cheer, Feeling.Laughs, 1.4f), Cake(-100, 145, 140), Pic("🛁", 560, -130, 620))));
        // Must come after AskOnPages, which is given part and the pages with their things. The
        // sentences are in the order of btnsList, one for each entry: where the entry is called
        // "bath", the sentence at the same index is "The bath is for washing."
        part.clickWrongContents = [.. part.btnsList.Select(thing => isFor[thing.Name])];
        // Made from the finished sentences, so this has to follow the line above and be repeated
        // if they ever change.
        part.clickWrongClips = Spoken(part.clickWrongContents);
        return quiz;
    }

    // Her first word.
    public Node V4() => TalkInPictures(View(Place.Park, Mood.Evening, 1.6f, 0, 50, Friend("bear", 0, Pose.Sleep, 1.6f, -480), Friend(baby, 60, Pose.Sleep, .85f, -110).Meant(), Pic("💤", 460, 380, 230)),
        ("bear", "Mei, can your baby sister talk?", View(Place.Park, Mood.Day, 1.4f, 0, 50, On("bear", -520, Pose.Kneel, 1.3f).FacingRight(), InPram(baby, 20, 1.25f, Feeling.Friendly), On("mei", 640, Pose.Stand, 1.25f, Feeling.Happy))),
        ("mei", "Yes, she can say one word.", View(Place.Park, Mood.Day, 1.8f, 200, 50, On("mei", -300, Pose.PointUp, 1.5f, Feeling.Proud), InPram(baby, 480, 1.2f, Feeling.Surprised))),
        ("bear", "Is it milk?", View(Place.Park, Mood.Day, 1.6f, -200, 50, On("bear", -430, Pose.Hold, 1.45f, Feeling.Happy, BabyBottle).FacingRight(), InPram(baby, 430, 1.5f, Feeling.Angry, Pose.Refuse))),
        ("mei", "No, it isn't.", View(Place.Park, Mood.Day, 1.9f, 100, 50, On("mei", -500, Pose.Laugh, 1.4f), Friend("bear", 330, Pose.Shrug, 1.45f, -430).Feels(Feeling.Surprised), Pic(BabyBottle, 330, 420, 300).Turned(100))),
        ("bear", "Is it Mum? Is it Mei?", View(Place.Park, Mood.Day, 1.5f, 0, 50, On("bear", -540, Pose.Count, 1.35f).FacingRight(), InPram(baby, 130, 1.4f, Feeling.Angry, Pose.Ears), On("mei", 760, Pose.Refuse, 1.1f))),
        ("mei", "No. It's Bear!", View(Place.Park, Mood.Day, 2, 0, 50, InPram(baby, 0, 1.8f, Feeling.Laughs, Pose.Cheer, -560), Pic("💛", 600, 330, 260).Comes(.3f), Pic("💛", -640, 200, 190).Comes(.6f))),
        ("bear", "Oh! I think I'm her teddy.", View(Place.Park, Mood.Day, 1.6f, 100, 50, Friend("bear", 0, Pose.SitOnTheGround, 1.55f, -430).Feels(Feeling.Shy),
            Friend(baby, 60, Pose.Cheer, .8f, -330).Feels(Feeling.Happy).Meant(), On("mei", -720, Pose.Clap, 1.1f))));

    // Somebody is always up, and Mei has a torch. It shines on the wrong things.
    public Node V5()
    {
        // These two are kept in variables because each is used twice: the view shows it, and
        // Instead names it as the one to be replaced. A second node built with the same numbers
        // would be another object, and the crying baby would stay beside the drinking one.
        Node hungry = Baby(-330, Pose.Ears, Feeling.Cries, 1.1f), grandma = On("grandma", -300, Pose.Shrug, 1.2f, Feeling.Tired);
        // The thing that is asked for carries extra pieces, which appear when it is found. The
        // replacements for hungry and grandma keep their place and size, -330 at 1.1 and -300 at
        // 1.2, so that only the pose changes and nobody jumps. Behind "pram" a cat lies between
        // two prams; the second one, 564 wide against 560, comes after the cat and covers its
        // lower half.
        return AskOnPages(Place.LivingRoom, "mei",
            new("Ouch, my foot! Shake it, and she laughs!", "rattle", Views.ByTorch(Place.LivingRoom, 660, Friend("dad", -300, Pose.Head, 1, -270).Feels(Feeling.Surprised).Bobs(0, 50, .2f).Bobs(0, 50, 1), HerPram(760), Bottle(60),
                Thing("rattle", TheRattle, 400, 314, Pic(TheRattle, 400, -266, 300).Wobbles(25, .1f), Baby(60, Pose.Cheer, Feeling.Laughs, 1)))),
            new("It's midnight, and she's hungry again!", "baby bottle", Views.ByTorch(Place.Kitchen, 740, hungry, Rattle(40), Song(770),
                Bottle(400, new Instead { of = hungry }, Baby(-330, Pose.Drink, Feeling.Yummy, 1.1f, BabyBottle), On("dad", 400, Pose.SitOnTheGround, .9f, Feeling.Asleep), Pic("💤", 600, 90, 180)))),
            new("It has wheels, and she goes to the park in it.", "pram", Views.ByTorch(Place.Bedroom, 700, Bottle(-300), Rattle(30),
                Spot("pram", 400, -180, 560, 520, Pic(Pram, 400, -170, 560), Pic("💤", 330, 300, 230), AsOne(Friend("🐈", 320, Pose.Sit, 1.3f, -140).Floating().Feels(Feeling.Asleep), Pic(Pram, 400, -148, 564))))),
            new("Nobody can sleep. What can Grandma sing?", "lullaby", Views.ByTorch(Place.Bedroom, 560, grandma, Bottle(760), Rattle(420),
                Song(90, new Instead { of = grandma }, On("grandma", -300, Pose.Sing, 1.2f), Pic(Lullaby, 130, -190, 420).Wobbles(7, .1f).Wobbles(7, .8f)))));
    }
}
