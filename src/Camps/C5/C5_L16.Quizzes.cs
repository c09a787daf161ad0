/*
 * Builds the games V3, V6, V7 and V8 about a baby and the things she needs. Small helpers such as
 * Bottle and Rattle make a thing that can be chosen: with pieces in found it is the answer,
 * without them it is a wrong choice. V3, V7 and V8 put these or word boards into views for
 * AskOnPages, while V6 gives Wanted.OnPages pairs of pictures, before and after. Where somebody
 * changes on the right answer, the node is made first and kept in a variable, because the view and
 * the Instead must mean the same object.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// She gets what she needs, and Fox gets the rest.
public sealed partial class C5_L16
{
    /// <summary>
    /// Things of different sizes stand on one line, because half the size is added to -430: a
    /// bottle of 360 has its middle at -250, and a pram of 430 at -215.
    /// </summary>
    static Node Thing(string name, Sprite look, float x, float size, params IEnumerable<IPiece?> found) => Spot(name, look, x, -430 + size / 2, size, found);

    /// <summary>
    /// The name given to Thing is the answer word of a question and, in V3, the key for its
    /// sentence. Renaming it in one of these helpers means changing both of those as well.
    /// </summary>
    static Node Bottle(float x, params IEnumerable<IPiece?> found) => Thing("baby bottle", "🍼", x, 360, found);

    static Node Rattle(float x, params IEnumerable<IPiece?> found) => Thing("rattle", "rattle", x, 360, found);

    static Node HerPram(float x, params IEnumerable<IPiece?> found) => Thing("pram", "pram", x, 430, found);

    /// <summary>
    /// In this class Song is a thing to choose, with the answer word "lullaby", and not the call
    /// that takes verses in C5_L15.
    /// </summary>
    static Node Song(float x, params IEnumerable<IPiece?> found) => Thing("lullaby", Lullaby, x, 400, found);

    static Node Bath(float x, params IEnumerable<IPiece?> found) => Thing("bath", "🛁", x, 390, found);

    // Cream and a cherry.
    static Node Cake(float x, float y, float size) => AsOne(Oval(x - size * .4f, y, size, size * .7f, "#FFFFFF", "#FFE3EE"), Oval(x + size * .4f, y + 8, size * .9f, size * .65f, "#FFFFFF", "#FFE3EE"), Pic("🍒", x, y + size * .5f, size));

    /// <summary>
    /// Asks five questions, one for each need. The five scenes given to LooksFirst tell the same
    /// needs beforehand, but in another order: hungry, play, park, tired, bath, against play,
    /// hungry, bath, park, tired in the questions.
    /// </summary>
    public Node V3()
    {
        // One sentence for each thing that can be chosen on these pages. The lookup at the end
        // throws for a name that is missing here, so a new thing needs its sentence, too.
        Dictionary<string, string> isFor = new()
        {
            ["baby bottle"] = "The baby bottle is for milk.", ["rattle"] = "The rattle is for playing.", ["pram"] = "The pram is for going out.",
            ["lullaby"] = "The lullaby is for sleeping.", ["bath"] = "The bath is for washing.",
        };
        // Each of these stands in a view and is named again by the Instead of its answer. Calling
        // Baby a second time there would make another object, and the first would not be the one
        // meant. Most answers draw her again at -520, so that she changes on the spot; for the
        // bath she moves into the tub.
        Node bored = Baby(-520, Pose.Ears, Feeling.Cries), hungry = Baby(-520, Pose.Mouth, Feeling.Cries), sticky = AsOne(Baby(-520, Pose.Shrug, Feeling.Surprised), Cake(-520, -50, 110)),
            ready = AsOne(Baby(-520, Pose.Point, Feeling.Cries), Pic("🎩", -520, 165, 190).Floating()), tired = Baby(-520, Pose.Eyes, Feeling.Cries);
        // The part is made before the quiz and kept, because its replies to wrong choices can be
        // set only when its buttons exist.
        var part = new C5_L16_V3 { needRepeatQuizQuestion = true };
        var quiz = AskOnPages(part, Place.Bedroom, "mum",
            new("She wants to play. What does she need?", "rattle", View(Place.LivingRoom, Mood.Day, 1.4f, 0, 50, bored, Bottle(-30), Bath(740),
                Rattle(360, new Instead { of = bored }, Baby(-520, Pose.Cheer, Feeling.Laughs), Pic("rattle", -130, 150, 330).Floating().Wobbles(25, .1f), On("fox", 360, Pose.Dance, 1.2f))), "Listen! She can make music."),
            new("She's hungry. What does she need?", "baby bottle", View(Place.Kitchen, Mood.Day, 1.5f, 200, 50, hungry, Song(0), HerPram(740),
                Bottle(390, new Instead { of = hungry }, Baby(-520, Pose.Drink, Feeling.Yummy, 1.3f, "🍼"), On("fox", 390, Pose.Drink, 1.2f, Feeling.Yummy, "🍼"))), "Mmm, milk! Now she's happy."),
            new("There is cake on her nose! What does she need?", "bath", View(Place.Party, Mood.Day, 1.4f, 0, 50, sticky, Rattle(0), Bottle(740),
                Bath(390, new Instead { of = sticky }, Friend(baby, 80, Pose.Cheer, 1.2f, -230).Floating().Feels(Feeling.Laughs).Wears(Clothes.Bathing),
                    Pic("🛁", 190, -170, 720).Floating(), Pic("🫧", 430, 230, 260).Floating(), On("fox", -560, Pose.Shrug, 1.25f, Feeling.Surprised), Cake(-560, 40, 120))), "Splash! Now she's clean."),
            new("She wants to go to the park. What does she need?", "pram", View(Place.Street, Mood.Day, 1.4f, 0, 50, ready, Song(-30), Bath(740),
                HerPram(390, new Instead { of = ready }, AsOne(InPram(baby, 300, 1.2f, Feeling.Laughs), On("fox", -200, Pose.Push, 1.15f, Feeling.Effort).AtIt().FacingRight()).Moves(130, 0, .1f, 1.4f))), "Off we go to the park!"),
            new("She's tired. What does she need?", "lullaby", View(Place.Bedroom, Mood.Night, 1.5f, 0, 50, tired, Rattle(-20), Bath(740),
                Song(380, new Instead { of = tired }, AsleepInPram(-480, 1.3f), Pic("💤", -250, 330, 210).Floating(), On("fox", 380, Pose.Sing, 1.2f))), "Shh! Now she can sleep."))
            .LooksFirst(
                ([("dad", "She's hungry. She needs her baby bottle.")],
                    View(Place.Kitchen, Mood.Day, 1.6f, 0, 50, On("dad", -480, Pose.Hold, 1.35f, Feeling.Happy, "🍼").FacingRight(), Baby(60, Pose.Mouth, Feeling.Cries, 1.35f), Pic("🍼", 620, -130, 560))),
                ([("jun", "She wants to play. She needs her rattle.")], View(Place.LivingRoom, Mood.Day, 1.5f, 200, 50, Baby(-430, Pose.Beg, Feeling.Cries, 1.4f), Pic("rattle", 80, -130, 560).Wobbles(15, .3f), On("jun", 640, Pose.Cheer, 1.3f))),
                ([("mum", "She wants to go to the park. She needs her pram.")], View(Place.Street, Mood.Day, 1.5f, 0, 50, On("mum", -560, Pose.Point, 1.3f).FacingRight(),
                    AsOne(Baby(-60, Pose.Point, Feeling.Cries, 1.2f), Pic("🎩", -60, 135, 175).Floating()), Pic("pram", 560, -110, 640))),
                ([("grandma", "She's tired. She needs a lullaby.")], View(Place.Bedroom, Mood.Night, 1.6f, -200, 50, On("grandma", -480, Pose.Sing, 1.35f), Baby(60, Pose.Eyes, Feeling.Cries, 1.3f), Pic(Lullaby, 620, -150, 560))),
                ([("mei", "There is cake in her hair. She needs a bath.")], View(Place.Party, Mood.Day, 1.6f, 100, 50,
                    On("mei", -620, Pose.Mouth, 1.25f, Feeling.Surprised).FacingRight(), Baby(-100, Pose.Cheer, Feeling.Laughs, 1.4f), Cake(-100, 145, 140), Pic("🛁", 560, -130, 620))));
        // This must come after AskOnPages, which is given the part whose buttons are read here.
        // Texts follow the order of the buttons, and the clips are made from the texts, so all
        // three lists go together: a button named "pram" gets "The pram is for going out."
        // Changing the buttons afterwards would break that.
        part.clickWrongContents = [.. part.btnsList.Select(thing => isFor[thing.Name])];
        part.clickWrongClips = Spoken(part.clickWrongContents);
        return quiz;
    }

    // Feet stand above the words.
    static Node Low(string who, float x, Pose pose, Feeling feels, Sprite? holds = null) => Friend(who, x, pose, 1.1f, -215, holds).Feels(feels);

    /// <summary>
    /// Each row is backdrop, word, line, reply, and the pictures before and after. The second
    /// picture is complete in itself, so it repeats whoever stays, mostly at the same x of -330 or
    /// 330. The prams get the -215 of Low, to stand level with the friends. On the third page the
    /// second picture brings its own landscape, and so the walk leaves the street for the park.
    /// </summary>
    public Node V6() => Wanted.OnPages(
        (new(Place.Bedroom), "baby bottle", "Good morning! She's hungry.", "Mmm, milk! For Fox, too.", AsOne(Low(baby, -330, Pose.Mouth, Feeling.Cries), Low("fox", 330, Pose.Ears, Feeling.Surprised)),
            AsOne(Low(baby, -330, Pose.Drink, Feeling.Yummy, "🍼"), Low("fox", 330, Pose.Drink, Feeling.Yummy, "🍼"))),
        (new(Place.Garden), "rattle", "It's noon, and she wants to play.", "Shake, shake! She's laughing.", AsOne(Low(baby, -330, Pose.Beg, Feeling.Cries), Low("fox", 330, Pose.Shrug, Feeling.Worried)),
            AsOne(Low(baby, -330, Pose.Cheer, Feeling.Laughs), Pic("rattle", 0, 200, 330).Floating().Wobbles(25, .1f), Low("fox", 400, Pose.Dance, Feeling.Laughs))),
        (new(Place.Street), "pram", "Let's go for a walk!", "Who is pushing? And who is in the pram?", AsOne(Low(baby, -330, Pose.Point, Feeling.Happy), Low("fox", 330, Pose.Stand, Feeling.Tired)),
            AsOne(Landscape(new(Place.Park), 1.3f, 0, 150), AsOne(Low(baby, -330, Pose.Push, Feeling.Laughs).AtIt().FacingRight(), InPram("fox", 150, 1.1f, Feeling.Content, Pose.Stand, -215)).Moves(200, 0, .1f, 1.8f))),
        (new(Place.Bedroom, Mood.Night), "lullaby", "It's night, and she can't sleep.", "Shh! Grandma's song is working.", AsOne(Low(baby, -330, Pose.Cheer, Feeling.Cries), Low("fox", 330, Pose.Ears, Feeling.Tired)),
            AsOne(AsleepInPram(-560, 1.05f, -215), Low("grandma", 0, Pose.Sing, Feeling.None), Low("fox", 560, Pose.Stand, Feeling.Asleep), Pic("💤", -300, 400, 170).Floating())));

    /// <summary>
    /// The word in square brackets is the answer, written as on its board, so the two must be
    /// changed together.
    /// </summary>
    public Node V7()
    {
        // The boards are sorted by the alphabet, so the right one isn't always last although it is
        // appended last: "pram, rattle" with "baby bottle" gives baby bottle, pram, rattle. As in
        // the other lists, the names must be parted by a comma and one space.
        static IEnumerable<Node> Read(string right, string others, params IReadOnlyList<IPiece?> happens) => Boards(right, [.. others.Split(", ").Append(right).Order()], happens);
        // An Instead refers to thirsty, toy, asleep and awake, so these must be the very nodes in
        // the views. The rattle page takes two away, as Dad jumps up and the baby gets the toy.
        // Mei, in walks, stays when the answer is found.
        Node toy = Pic("rattle", 130, -170, 500), thirsty = Baby(-430, Pose.Hold, Feeling.Hungry, 1.4f), asleep = AsOne(Pic("armchair", -450, -130, 680), Friend("dad", -450, Pose.Sit, 1.15f, -330).Feels(Feeling.Asleep)),
            walks = On("mei", -560, Pose.Push, 1.2f).AtIt().FacingRight(), awake = Baby(-100, Pose.Cheer, Feeling.Cries, 1.3f);
        return AskOnPages(Place.Garden, "grandma",
            new("The baby is hungry. Give her the [baby bottle]!", "baby bottle",
                View(Place.Garden, Mood.Day, 1.4f, 0, 50,
                    [thirsty, Pic("🍼", 130, -190, 470), .. Read("baby bottle", "pram, rattle", new Instead { of = thirsty },
                        Baby(-430, Pose.Drink, Feeling.Yummy, 1.4f, "🍼"), Pic("🫧", -130, 330, 230).Floating().Comes(.4f))]), "The baby bottle is empty. Burp!"),
            new("Shh! Dad is asleep. Don't touch the [rattle]!", "rattle",
                View(Place.LivingRoom, Mood.Day, 1.5f, 0, 50,
                    [asleep, toy, .. Read("rattle", "lullaby, baby bottle", AsOne(new Instead { of = toy }), AsOne(new Instead { of = asleep }),
                        On("dad", -480, Pose.Jump, 1.05f, Feeling.Surprised), Baby(130, Pose.Cheer, Feeling.Laughs), Pic("rattle", 330, 230, 300).Floating().Wobbles(25, .1f))]), "The rattle says: Wake up, Dad!"),
            new("The baby is too tired to walk. She goes by [pram].", "pram", View(Place.Park, Mood.Day, 1.4f, 0, 50,
                [walks, Pic("pram", 20, -160, 540), .. Read("pram", "lullaby, rattle", InPram("fox", 20, 1.15f, Feeling.Asleep, Pose.Stand), Pic("💤", 250, 300, 190).Floating())]), "A pram is a bed with wheels."),
            new("The baby doesn't want to sleep. Mum sings a [lullaby].", "lullaby",
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 50,
                    [On("mum", -600, Pose.Sing, 1.3f), awake, Pic("🎶", 260, 330, 300).Floating(), .. Read("lullaby", "baby bottle, pram", new Instead { of = awake },
                        On("fox", -130, Pose.Stand, 1.2f, Feeling.Asleep), Baby(260, Pose.Cheer, Feeling.Laughs, .9f))]), "The lullaby is over. Who is still awake?"));
    }

    public Node V8()
    {
        // The name is the answer word and needn't be the person who is shown: Grandma answers to
        // "lullaby", and Fox to "flowers". The name must match the question, while who only
        // chooses the picture.
        static Node Who(string name, string who, float x, Pose pose, Feeling feels, Sprite? holds, params IEnumerable<IPiece?> found)
        {
            // Each call makes a new node, so the picture to choose and the one shown afterwards
            // are never the same object. For the baby a smaller size is used, and holds is left
            // out.
            Node Stands() => who == baby ? Baby(x, pose, feels, .85f) : On(who, x, pose, 1.1f, feels, holds);
            // Somebody without found pieces simply goes on standing there, so found is never empty
            // for a person. It is walked through once by Any and then handed on, so give it a
            // ready list and not a query that makes new nodes each time.
            return Spot(name, x, -130, 400, 600, Stands(), found.Any() ? found : [Stands()]);
        }
        // All of these go when the right answer is found. The singer is special: it is a wrong
        // choice with the name "baby" and also the node that makes room for the singing baby.
        Node cries = Baby(-600, Pose.Mouth, Feeling.Cries), waits = Baby(-600, Pose.Point, Feeling.Happy), bored = Baby(-600, Pose.Beg, Feeling.Cries),
            empty = Baby(-600, Pose.Eyes, Feeling.Tired), dad = On("dad", -600, Pose.Shrug, 1.25f, Feeling.Tired), singer = Who("baby", baby, -560, Pose.Stand, Feeling.Tired, null);
        // Ten questions, in which "lullaby" and "baby bottle" are each the answer twice, with
        // different scenes. The window is made of two boxes with one middle: 700 by 560 in white
        // and 640 by 500 in dark blue, which leaves a frame of 30 on each side. The dark one must
        // come second, or the white one would cover it.
        var quiz = AskOnPages(Place.Bedroom, "mei",
            new("She has tiny hands and no teeth.", "baby", View(Place.Bedroom, Mood.Day, 1.4f, 0, 50, Who("mum", "mum", -560, Pose.Stand, Feeling.Friendly, null), Who("lullaby", "grandma", 560, Pose.Stand, Feeling.Friendly, null),
                Who("baby", baby, 0, Pose.Stand, Feeling.Friendly, null, Friend(baby, 0, Pose.Cheer, 1.5f, -470).Feels(Feeling.Laughs)))),
            new("Wah! Her tummy is empty.", "baby bottle", View(Place.Kitchen, Mood.Night, 1.5f, 100, 50, cries, Rattle(-100), HerPram(760),
                Bottle(330, new Instead { of = cries }, Baby(-600, Pose.Drink, Feeling.Yummy, 1.3f, "🍼"), On("fox", 330, Pose.Drink, 1.2f, Feeling.Yummy, "🍼")))),
            new("Who sings a lullaby for her?", "lullaby",
                View(Place.Bedroom, Mood.Evening, 1.4f, -100, 50, Pic("🎵", 60, 430, 190).Floating(), Who("dad", "dad", -560, Pose.Stand, Feeling.Asleep, null), Who("flowers", "fox", 620, Pose.Ears, Feeling.Surprised, null),
                Who("lullaby", "grandma", 40, Pose.Sing, Feeling.None, null, On("grandma", 40, Pose.Sing, 1.3f), Pic("🎶", 330, 380, 230).Floating().Comes(.1f), Pic("🎵", -260, 380, 230).Floating().Comes(.3f)))),
            new("It goes to the park on four wheels.", "pram", View(Place.Street, Mood.Day, 1.4f, 0, 50, waits, Bath(-100), Song(770),
                HerPram(330, new Instead { of = waits }, AsOne(InPram("fox", 260, 1.2f, Feeling.Laughs), On(baby, -190, Pose.Push, 1.1f, Feeling.Effort).AtIt().FacingRight()).Moves(160, 0, .1f, 1.4f)))),
            new("Shake it! It's a toy for tiny hands.", "rattle", View(Place.LivingRoom, Mood.Day, 1.6f, 200, 50, bored, Bottle(-110), Song(770),
                Rattle(330, new Instead { of = bored }, Baby(-600, Pose.Cheer, Feeling.Laughs), Pic("rattle", 330, 60, 560).Floating().Wobbles(25, .1f), Pic("🎵", 700, 300, 200).Floating().Comes(.2f)))),
            new("A … a … achoo! Who brings flowers?", "flowers", View(Place.Garden, Mood.Day, 1.4f, 0, 50, Who("mum", "mum", 130, Pose.Stand, Feeling.Friendly, null), Who("dad", "dad", 660, Pose.Hold, Feeling.Friendly, "🍼"),
                Who("flowers", "fox", -480, Pose.Hold, Feeling.Happy, "💐", On("fox", -480, Pose.Sneeze, 1.3f, Feeling.Sneezes).FacingRight(), Blossoms(-300)))),
            new("It's soft, and it sleeps in her arms.", "teddy", View(Place.Bedroom, Mood.Evening, 1.6f, 0, 50, empty, Rattle(-110), Bath(760),
                Thing("teddy", "🧸", 330, 400, new Instead { of = empty }, Baby(-600, Pose.Hold, Feeling.Asleep, 1.3f, "🧸"), Friend("bear", 370, Pose.Sleep, 1, -400), Pic("💤", 330, 260, 200).Floating()))),
            new("Who is looking in at the window?", "moon", View(Place.Bedroom, Mood.Night, 1.3f, 0, 50, Box(150, 110, 700, 560, 30, Color.White),
                Box(150, 110, 640, 500, 20, "#1B2350", "#3B478C"), Baby(-600, Pose.Point, Feeling.Surprised, 1.2f), Bottle(330), Rattle(760),
                Spot("moon", 150, 140, 420, 400, Pic("🌙", 150, 140, 380).Floating(), Pic("🌝", 150, 120, 440).Floating().Grows(1.1f, .1f, .4f),
                    Pic("⭐", -90, 290, 100).Floating().Comes(.2f), Pic("⭐", 390, 290, 100).Floating().Comes(.4f)))),
            new("One more song! Who is singing it?", "lullaby", View(Place.LivingRoom, Mood.Night, 1.5f, 0, 50, singer, Who("dad", "dad", 0, Pose.Stand, Feeling.Asleep, null),
                Who("lullaby", "grandma", 560, Pose.Sing, Feeling.None, null, On("grandma", 560, Pose.Stand, 1.2f, Feeling.Asleep), Pic("💤", 300, 380, 230).Floating(),
                    new Instead { of = singer }, Baby(-560, Pose.Sing, Feeling.Happy, 1.4f), Pic("🎶", -330, 250, 260).Floating().Comes(.3f)))),
            new("Dad fills it with warm milk.", "baby bottle", View(Place.Kitchen, Mood.Evening, 1.4f, -100, 50, dad, Bath(-110), Rattle(760),
                Bottle(330, new Instead { of = dad }, On("dad", -600, Pose.Cook, 1.15f), Baby(330, Pose.Drink, Feeling.Yummy, 1.2f, "🍼")))));
        // The bed is taken out of this view only, where Grandma's pose already puts her in one.
        // The baby's feet are at -30 and not near the floor, because she sleeps up there beside
        // Grandma.
        return WithCounter(quiz, View(Place.Bedroom, Mood.Night, 1.4f, 0, 50, Friend("grandma", 160, Pose.SleepInBed, 1.35f, -430), Friend(baby, 470, Pose.Sleep, .85f, -30).Meant(),
            On("fox", 850, Pose.Stand, .85f, Feeling.Asleep), On("mei", -740, Pose.Hush, 1.1f), Pic("💤", 330, 400, 200).Floating()).Bare(Furnishing.Bed))
            .Ends("mei", "Shh! Everybody is asleep.");
    }
}
