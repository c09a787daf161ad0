/*
 * Builds three activities around what the baby needs: V6 gives it to her through the day, V7 has a
 * word read from boards, and V8 asks riddles and ends the lesson. The small helpers at the top
 * turn a thing into a named target at a given x, and V8 mixes them with people made by Who. An
 * answer is matched by that name, so the text in a question and the name of its target must agree.
 * Pieces passed as found are the outcome of a right choice; Instead among them takes away a figure
 * of the opening picture, so that nobody appears twice.
 */
namespace Kestova.Camps;

// She gets what she needs, and Fox gets the rest.
public sealed partial class C5_L16
{
    /// <summary>
    /// Fixes name, picture and size, so a page only says where the bottle stands. Leave found out
    /// where it is a wrong choice or where the page's Then shows the outcome.
    /// </summary>
    static Node Bottle(float x, params IEnumerable<IPiece?> found) => Thing("baby bottle", BabyBottle, x, 400, found);

    static Node Rattle(float x, params IEnumerable<IPiece?> found) => Thing("rattle", TheRattle, x, 390, found);

    static Node HerPram(float x, params IEnumerable<IPiece?> found) => Thing("pram", Pram, x, 420, found);

    /// <summary>
    /// The name is "lullaby", not "song", and V8 gives the same name to Grandma where she is the
    /// answer.
    /// </summary>
    static Node Song(float x, params IEnumerable<IPiece?> found) => Thing("lullaby", Lullaby, x, 380, found);

    static Node Bath(float x, params IEnumerable<IPiece?> found) => Thing("bath", "🛁", x, 400, found);

    // Feet stand above the words.
    static Node Low(string who, float x, Pose pose, Feeling feels, Sprite? holds = null) => Friend(who, x, pose, 1.1f, -215, holds).Feels(feels);

    /// <summary>
    /// Keeps her in the same spot before and after the answer, so only her pose and mood change
    /// when the picture does.
    /// </summary>
    static Node Sits(Pose pose, Feeling feels, Sprite? holds = null) => Baby(-330, pose, feels, 1.2f, holds).At(0, 190);

    /// <summary>
    /// A page holds the place, the wanted word, a sentence and picture before, and a sentence and
    /// picture after. On the first, she cries beside Fox until the baby bottle is found, then
    /// drinks beside a hungry cat. The third page is set in the street, so its second picture
    /// brings its own park landscape, and the mouse, the pram and sleeping Fox sit in one AsOne to
    /// travel the 200 together. The -215 given to the prams is the ground on which Low puts its
    /// figures; with another value they would stand at different heights.
    /// </summary>
    public Node V6() => Wanted.OnPages(
        (new(Place.Bedroom), "baby bottle", "Good morning! It's time for her milk.", "Mmm, milk! The cat wants some, too.", AsOne(Sits(Pose.Eyes, Feeling.Cries), Low("fox", 330, Pose.Ears, Feeling.Surprised)),
            AsOne(Sits(Pose.Drink, Feeling.Yummy, BabyBottle), Low("🐈", 270, Pose.Cheer, Feeling.Hungry))),
        (new(Place.Garden), "rattle", "It's noon, and she wants to make some noise!", "Shake, shake! She's laughing.", AsOne(Sits(Pose.Beg, Feeling.Cries), Low("fox", 330, Pose.Shrug, Feeling.Worried)),
            AsOne(Sits(Pose.Cheer, Feeling.Laughs), Low("fox", 330, Pose.Hold, Feeling.Laughs, TheRattle).Wobbles(8, .1f).Wobbles(8, .7f))),
        (new(Place.Street), "pram", "Let's go for a walk!", "Who is pushing? And who is in the pram?", AsOne(Sits(Pose.Point, Feeling.Happy), Low("fox", 330, Pose.Stand, Feeling.Tired)),
            AsOne(Landscape(Place.Park, 1.3f, 0, 150), AsOne(Low("mouse", -250, Pose.Push, Feeling.Effort).AtIt().FacingRight(), InPram(baby, 150, 1.1f, Feeling.Laughs, floor: -215), Friend("fox", 400, Pose.Sleep, .6f, 225).Meant()).Moves(200, 0, .1f, 1.8f))),
        (new(Place.Bedroom, Mood.Night), "lullaby", "It's night, and she can't sleep.", "Shh! Grandma's song is working.", AsOne(Sits(Pose.Cheer, Feeling.Cries), Low("fox", 330, Pose.Ears, Feeling.Tired)),
            AsOne(AsleepInPram(-560, 1.05f, -215), Low("grandma", 0, Pose.Sing, Feeling.None), Low("fox", 560, Pose.Stand, Feeling.Asleep), Pic("💤", -300, 400, 170))));

    /// <summary>
    /// The right word is written three times for a question: in brackets in the sentence, as the
    /// answer, and as the first argument of Read. All three must be the same.
    /// </summary>
    public Node V7()
    {
        // Sorts the right word in among the others, so its place gives nothing away: "pram,
        // rattle" with "baby bottle" puts it first, while "lullaby, baby bottle" with "rattle"
        // puts it last. The words must be parted by a comma and one space, and the right one must
        // not be among the others, or it would get two boards.
        static IEnumerable<Node> Read(string right, string others, params IReadOnlyList<IPiece?> happens) => Boards(right, [.. others.Split(", ").Append(right).Order()], happens);
        // The opening pictures are held in variables because each is used twice, once on the page
        // and once in Instead, which must name that very node to replace it.
        Node thirsty = AsOne(Baby(-430, Pose.Beg, Feeling.Hungry, 1.4f), On("fox", 130, Pose.Shrug, 1.2f)),
            asleep = AsOne(Pic("armchair", -450, -150, 620), Friend("dad", -450, Pose.Sit, 1, -330).Feels(Feeling.Asleep), Baby(170, Pose.Beg, Feeling.Happy, 1.2f)),
            weary = AsOne(Baby(-560, Pose.Eyes, Feeling.Tired, 1.3f), On("mei", 60, Pose.Stand, 1.2f)), awake = AsOne(On("mum", -600, Pose.Sing, 1.1f), Baby(-100, Pose.Cheer, Feeling.Cries, 1.3f), Pic("🎶", 260, 330, 300));
        // After the right board the opening group gives way to the outcome, and the closing
        // sentence comments on it. For the rattle, sleeping Dad makes room for Dad jumping up and
        // the baby shaking it at .1 and .7.
        return AskOnPages(Place.Garden, "grandma",
            new("The baby is hungry. Give her the [baby bottle]!", "baby bottle",
                View(Place.Garden, Mood.Day, 1.4f, 0, 50,
                    [thirsty, .. Read("baby bottle", "pram, rattle", new Instead { of = thirsty },
                        Baby(-230, Pose.Drink, Feeling.Yummy, 1.9f, BabyBottle), Pic("🫧", 230, 330, 260).Comes(.4f))]), "Glug, glug, glug … Burp!"),
            new("Shh! Dad is asleep. Don't shake the [rattle]!", "rattle",
                View(Place.LivingRoom, Mood.Day, 1.5f, 0, 50,
                    [asleep, .. Read("rattle", "lullaby, baby bottle", new Instead { of = asleep },
                        On("dad", -480, Pose.Jump, 1.05f, Feeling.Surprised), Baby(130, Pose.Hold, Feeling.Laughs, 1.4f, TheRattle).Wobbles(8, .1f).Wobbles(8, .7f))]), "The rattle says: Wake up, Dad!"),
            new("The baby is tired. She's going home in her [pram].", "pram", View(Place.Park, Mood.Day, 1.4f, 0, 50,
                [weary, .. Read("pram", "bath, rattle", new Instead { of = weary }, On("mei", -560, Pose.Push, 1.2f).AtIt().FacingRight(), AsleepInPram(20, 1.2f),
                    Friend("mouse", 160, Pose.Sleep, .8f, 65).Meant(), Pic("💤", 360, 330, 190))]), "A pram is a bed with wheels."),
            new("The baby doesn't want to sleep. Mum is singing a [lullaby].", "lullaby",
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 50,
                    [awake, .. Read("lullaby", "baby bottle, pram", new Instead { of = awake },
                        On("mum", -620, Pose.SitOnTheGround, 1.3f, Feeling.Asleep), Pic("💤", -330, 330, 220), Baby(80, Pose.Cheer, Feeling.Laughs, 1.5f))]), "The lullaby is over. Who is still awake?"));
    }

    public Node V8()
    {
        // Makes a person a target. name is the answer and who is the figure, and they can differ:
        // Grandma stands under the name "lullaby".
        static Node Who(string name, string who, float x, Pose pose, Feeling feels, Sprite? holds, params IEnumerable<IPiece?> found)
        {
            // A function and not a variable, so that the spot and its outcome get separate nodes.
            // The baby takes no holds here; whatever is passed for her is dropped.
            Node Stands() => who == baby ? Baby(x, pose, feels, 1.2f) : On(who, x, pose, 1.1f, feels, holds);
            // Without found pieces the person simply stays as they were, so a wrong choice needs
            // no outcome of its own.
            return Spot(name, x, -130, 400, 600, Stands(), found.Any() ? found : [Stands()]);
        }
        // Onlookers at the left edge. bored and mum are also named by an Instead further down, so
        // those pages must use these variables and not build the figure anew.
        Node cries = Baby(-600, Pose.Eyes, Feeling.Cries), waits = Baby(-600, Pose.Cheer, Feeling.Happy), bored = Baby(-600, Pose.Beg, Feeling.Cries),
            empty = Baby(-600, Pose.Beg, Feeling.Happy), dad = On("dad", -600, Pose.Shrug, 1.25f, Feeling.Tired), mum = Who("mum", "mum", -560, Pose.Sing, Feeling.None, null);
        // Ten riddles, whose answer must be the name of a target in their view. The outcome comes
        // in one of two ways: as found pieces within the same view, as for the rattle, or as a
        // whole new view in Then, as for the pram. In the moon riddle the windows are only boxes,
        // a white one with a darker one inside that leaves a frame of 25 around; their centres
        // -170, 270 and 710 must match the owl, moon and cat spots. When Dad is the answer, he
        // nods off and mum gives way to the singing baby.
        var quiz = AskOnPages(Place.Bedroom, "mei",
            new QuestionPage("She has tiny hands and no teeth.", "baby", View(Place.Bedroom, Mood.Day, 1.4f, 0, 50, Who("mum", "mum", -710, Pose.Stand, Feeling.Friendly, null), Who("mei", "mei", 240, Pose.Stand, Feeling.Friendly, null),
                Who("lullaby", "grandma", 710, Pose.Stand, Feeling.Friendly, null),
                Who("baby", baby, -230, Pose.Stand, Feeling.Friendly, null, Baby(-230, Pose.Cheer, Feeling.Laughs, 1.5f)))),
            new QuestionPage("Wah! Her tummy is empty.", "baby bottle", View(Place.Bedroom, Mood.Night, 1.5f, 100, 50, cries, Rattle(-100), HerPram(760), Bottle(330))).Or("🧸")
                // It was a good dinner.
                .Then(View(Place.Kitchen, Mood.Night, 1.9f, 100, 50, Baby(0, Pose.Drink, Feeling.Yummy, 2, BabyBottle), Pic(BabyBottle, -660, -250, 330).Turned(60), Pic(BabyBottle, 620, -250, 330).Turned(-70), Pic(BabyBottle, 820, -330, 330).Turned(40))),
            new("She has white hair, and she knows the best lullaby. Who is it?", "lullaby",
                View(Place.Bedroom, Mood.Evening, 1.4f, -100, 50, Who("dad", "dad", -560, Pose.Sing, Feeling.None, null), Who("mum", "mum", 620, Pose.Sing, Feeling.None, null),
                Who("lullaby", "grandma", 40, Pose.Sing, Feeling.None, null, On("grandma", 40, Pose.Sing, 1.3f), Pic("🎶", 330, 380, 230).Comes(.1f), Pic("🎵", -260, 380, 230).Comes(.3f)))),
            new QuestionPage("It goes to the park on four wheels.", "pram", View(Place.Bedroom, Mood.Day, 1.4f, 0, 50, waits, Bath(-100), Song(770), HerPram(330))).Or("rattle")
                // It is faster than Dad.
                .Then(View(Place.Park, Mood.Day, 1.4f, 0, 50, On("dad", -680, Pose.Run, 1.1f, Feeling.Surprised).FacingRight(),
                    AsOne(InPram(baby, -30, 1.4f, Feeling.Laughs), Friend("🐕", 540, Pose.Run, 1.2f, -430).FacingRight()).Moves(70, 0, .1f, 1.4f))),
            new QuestionPage("Shake it! It's a toy for tiny hands.", "rattle", View(Place.LivingRoom, Mood.Day, 1.6f, 200, 50, bored, Bottle(-110), Song(770),
                Rattle(330, new Instead { of = bored }, Baby(-600, Pose.Cheer, Feeling.Laughs), Pic(TheRattle, 330, 60, 560).Floating().Wobbles(25, .1f), Pic("🎵", 700, 300, 200).Comes(.2f)))).Or("🛁"),
            new QuestionPage("A … a … achoo! Who is bringing flowers?", "flowers", View(Place.Garden, Mood.Day, 1.4f, 0, 50, Who("mum", "mum", 130, Pose.Hold, Feeling.Happy, TheRattle), Who("dad", "dad", 660, Pose.Hold, Feeling.Happy, BabyBottle),
                Who("flowers", "fox", -480, Pose.Hold, Feeling.Happy, "💐")))
                // They are for everybody.
                .Then(View(Place.Garden, Mood.Day, 1.6f, 200, 50, On("fox", -610, Pose.Sneeze, 1.3f, Feeling.Sneezes).FacingRight(), Friend("mum", -110, Pose.Stand, 1.1f, -430, wears: "🌸").Feels(Feeling.Surprised),
                    Friend("dad", 330, Pose.Stand, 1.1f, -430, wears: "🌼").Feels(Feeling.Surprised), Baby(760, Pose.Cheer, Feeling.Laughs, .95f))),
            new QuestionPage("It's soft, and it sleeps in her arms.", "teddy", View(Place.Bedroom, Mood.Evening, 1.6f, 0, 50, empty, Rattle(-110), Bath(760),
                Thing("teddy", "🧸", 330, 400))).Or("baby bottle")
                // Bear would like that, too.
                .Then(View(Place.Bedroom, Mood.Evening, 1.8f, 100, 50, Baby(-260, Pose.Hold, Feeling.Asleep, 1.8f, "🧸"), Pic("💤", 130, 330, 220), On("bear", 500, Pose.Beg, 1.4f, Feeling.Sad))),
            new QuestionPage("It's looking in from the sky, but it has no wings. What is it?", "moon", View(Place.Bedroom, Mood.Night, 1.3f, 0, 50, AsOne(new[] { -170, 270, 710 }.Select(x => AsOne(Box(x, 60, 410, 460, 30, Color.White), Box(x, 60, 360, 410, 20, "#1B2350", "#3B478C")))),
                Baby(-620, Pose.Cheer, Feeling.Surprised, 1.1f), Friend("dad", 90, Pose.Lie, .55f, -365).Feels(Feeling.Asleep), Spot("owl", -170, 60, 340, 340, Pic("🦉", -170, 60, 300)), Spot("cat", 710, 60, 340, 340, Pic("🐱", 710, 60, 300)),
                Spot("moon", 270, 60, 340, 340, Pic("🌝", 270, 60, 300), Pic("🌝", 270, 60, 360).Grows(1.1f, .1f, .4f))).Stays()),
            new("He always falls asleep when he sings. Who is it?", "dad", View(Place.LivingRoom, Mood.Night, 1.5f, 0, 50, mum, Who("lullaby", "grandma", 0, Pose.Sing, Feeling.None, null),
                Who("dad", "dad", 560, Pose.Sing, Feeling.None, null, On("dad", 560, Pose.Stand, 1.2f, Feeling.Asleep), Pic("💤", 300, 380, 230),
                    new Instead { of = mum }, Baby(-560, Pose.Sing, Feeling.Happy, 1.4f), Pic("🎶", -330, 250, 260).Comes(.3f)))),
            new QuestionPage("Dad fills it with warm milk.", "baby bottle", View(Place.LivingRoom, Mood.Evening, 1.4f, -100, 50, dad, Bath(-110), Rattle(760), Bottle(330))).Or("pram")
                .Then(View(Place.Kitchen, Mood.Evening, 1.4f, -100, 50, On("dad", -620, Pose.Hold, 1.15f, Feeling.Happy, BabyBottle).FacingRight(), Table(-130, -430, 360, 200), Pic("🥛", -130, -110, 270), Baby(330, Pose.Drink, Feeling.Yummy, 1.4f, BabyBottle)).Bare(Furnishing.Stove)));
        // The closing picture bears out the last sentence: Grandma and Dad sleep at the sides, Mei
        // hushes, and the baby is still laughing. Change one with the other.
        return WithCounter(quiz, View(Place.LivingRoom, Mood.Night, 1.4f, 0, 50, On("grandma", -700, Pose.SitOnTheGround, 1.15f, Feeling.Asleep), On("dad", 700, Pose.SitOnTheGround, 1.1f, Feeling.Asleep),
            On("mei", -270, Pose.Hush, 1.15f), Baby(230, Pose.Cheer, Feeling.Laughs, 1.2f), Pic("💤", -500, 260, 190), Pic("💤", 480, 260, 190)))
            .Ends("mei", "Shh! Everybody's asleep … but not my sister!");
    }
}
