/*
 * Builds the games of a lesson about household jobs and how often things happen. DaysOf turns a
 * word into seven characters, Monday first, and the flags of Week, the dots of Sign and the wagons
 * of Train all read it, so a change there shows in all three. HowOften joins a week and two signs
 * into one question page, and V2, V3 and V8 mix such pages with others into quizzes. V4 and V7 ask
 * for missing words instead, and draw each scene from one function that is told whether the answer
 * has been found.
 */
using static Kestova.Camps.Choices;
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Habits;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A week hangs across the page as seven flags, or comes by as a train.
public sealed partial class C7_L05
{
    /// <summary>On which of the seven days, Monday first.</summary>
    static string DaysOf(string word) => word switch { "always" => "1111111", "often" => "1111100", "once a week" => "0000001", "never" => "0000000", _ => "1001000" };

    /// <summary>Seven flags hang across the page. On each is what its day has brought.</summary>
    static Node Week(string word, Sprite thing) => AsOne([Box(0, 410, 1960, 16, 8, "#A9704A"), .. SideBySide(7, 264).SelectMany((x, i) => new[]
    {
        Box(x, 303, 242, 216, 26, "#FFFFFF", "#E6EEF9"), Box(x, 378, 242, 66, 26, "#5FA8F5", "#3D8BE8"), Text("MTWTFSS"[i..(i + 1)], 62, x, 378, 100, color: Color.White, weight: 800),
        DaysOf(word)[i] == '1' ? Pic(thing, x, 270, 138).Floating().Comes(.1f + i * .1f) : AsOne(),
    })]);

    /// <summary>A word on a signpost, and how many of seven days it means.</summary>
    static Node Sign(string word, float x) => Spot(word, x, -205, 520, 240, AsOne(
        Plank(x, -330, 48, 160),
        Panel("word", x, -205, 520, 240, Color.White,
            Text(word, 84, 0, 40, 490, 120, weight: 800),
            AsOne(SideBySide(7, 64).Select((at, i) => Oval(at, -62, 52, 52, DaysOf(word)[i] == '1' ? "#3DAE4B" : "#FFFFFF").Edged(5, "#8A5A3C"))))));

    /// <summary>Somebody does it below the week, between two words.</summary>
    static QuestionPage HowOften(int side, string line, string word, string other, string reply, Backdrop place, Sprite thing, Node who, Node then)
    {
        // The flags show the days of the right word, and that word also names its sign, so answer
        // and sign can't drift apart. A side of -1 puts the right sign at -650 and the other at
        // 650, and 1 swaps them. Each sign is 520 wide, which leaves -390 to 390 free for whoever
        // stands between them. DaysOf gives "sometimes" and "twice a week" the same days, Monday
        // and Thursday, so don't set these two against each other: their dots would look alike.
        return new QuestionPage(line, word, View(place, 1.35f, 0, 50, Week(word, thing), who, Sign(word, side * 650), Sign(other, side * -650)), reply).Then(then);
    }

    /// <summary>The week comes by as a train: a wagon for each day, and who does it rides on those.</summary>
    static Node Train(Backdrop place, string word, Func<float, Node> rides, Func<float, Node>? waits = null) => View(place, 1.35f, 0, 50, AsOne(
    [
        .. Enumerable.Range(0, 5).Select(i => Pic("☁️", -850 + i * (95 + i * 24), 50 + i * 88, 110 + i * 66).Comes(.3f + i * .2f)),
        Pic("🚂", -800, -195, 320), Box(80, -245, 1640, 18, 9, "#5A4A42"),
        .. SideBySide(7, 230).Select(x => x + 140).SelectMany((x, i) => new[]
        {
            (DaysOf(word)[i] == '1' ? rides : waits)?.Invoke(x) ?? AsOne(),
            Box(x, -205, 216, 120, 22, Strong[i % 5].Lighter(.1f), Strong[i % 5].Darker(.1f)), Text("MTWTFSS"[i..(i + 1)], 84, x, -205, 120, color: Color.White, weight: 800),
            Oval(x - 60, -292, 84, 84, "#6B5A50", "#3F342E"), Oval(x + 60, -292, 84, 84, "#6B5A50", "#3F342E"), Oval(x - 60, -292, 30, 30, "#FFC93C"), Oval(x + 60, -292, 30, 30, "#FFC93C"),
        }),
    ]).At(1900, 0).Moves(0, 0, .1f, 1.3f));

    /// <summary>
    /// The height at which riders stand on the train. A wagon is 120 high around -205, so its upper
    /// edge is at -145, and this lies 3 below it. Train adds the rider before the wagon's box, so
    /// the box covers the seam. If the wagons change in height or place, this has to move with
    /// them, and so does the bath in V3, which is set from it at Aboard + 55.
    /// </summary>
    const float Aboard = -148;

    /// <summary>
    /// The tree is 400 high around 50, so its foot comes to -150, close to the upper edge of a
    /// wagon at -145. Both apples are placed from x, so they stay in the tree on whichever wagon it
    /// stands, and they come after it so that the leaves don't hide them. V2 puts this on the days
    /// when Panda climbs, and a smaller tree without apples on the others.
    /// </summary>
    static Node AppleTree(float x) => AsOne(Pic("🌳", x, 50, 400).Floating(), Pic("🍎", x - 60, 120, 64).Floating(), Pic("🍎", x + 64, 70, 64).Floating());

    /// <summary>
    /// The scenes in After tell the four answers again in the order of the questions. Three of them
    /// use Train, which asks the first function for days marked 1 and the second for the rest;
    /// without a second one those wagons stay empty. So "often" seats Grandma from Monday to
    /// Friday, which fits her reply about coffee on Sunday. "Sometimes" has Panda on Monday and
    /// Thursday and a bare tree on the other five. For "never" a train would carry nobody, so seven
    /// moons hang from the flags of "always" instead.
    /// </summary>
    public Node V2() => AskOnPages(Place.Garden, "mouse",
        HowOften(-1, "Is Snail always at home, or only sometimes?", "always", "sometimes", "Snail is always at home. Hello, Mouse!", new(Place.Garden), "🐌",
            Friend("snail", 0, size: 1.3f),
            Close(Place.Garden, Friend("snail", -60, size: 1.9f).Feels(Feeling.Laughs), Friend("mouse", 70, Pose.Cheer, .7f, 165).Floating().Comes(.2f).Meant())),
        HowOften(-1, "Does Grandma often drink tea, or never?", "often", "never", "Often! And on Sunday she drinks coffee.", new(Place.Garden, Mood.Evening), Teacup,
            Friend("grandma", 0, Pose.Drink, .76f, holds: Teacup),
            Close(Place.Garden, Mood.Evening, Friend("grandma", -160, Pose.Hold, 1.3f, holds: Coffee).Feels(Feeling.Laughs), Pic("💭", 420, 250, 420).Floating(), Pic(Teacup, 430, 270, 190).Floating())),
        HowOften(1, "Does Panda always climb the tree, or only sometimes?", "sometimes", "always", "Today he's up there, and the apples are good.", new(Place.Meadow), "🍎",
            AsOne(Pic("🌳", 0, -80, 540), Friend("panda", 0, Pose.Climb, .5f, -290).Floating()),
            Close(Place.Meadow, Pic("🌳", 0, 70, 1150), Pic("🍎", -290, 330, 190).Floating(), Pic("🍎", 300, 260, 190).Floating(), Friend("panda", 0, Pose.Eat, 1, -90, "🍎").Floating())),
        HowOften(1, "Does the sun often shine at night, or never?", "never", "often", "Never! But the moon has sunglasses.", new(Place.Hills, Mood.Night), "🌞",
            Friend("owl", 0, Pose.Shrug, .8f),
            Close(Place.Hills, Mood.Night, Pic("🌜", 230, 70, 800).Floating(), Pic("🕶️", 230, 140, 480).Floating().Moves(230, 150, .3f, .5f), Friend("owl", -480, Pose.PointUp, 1.2f))))
        .After(
            ([("", "Snail always has her house with her.")], Train(new(Place.Garden), "always", x => Friend("snail", x, size: .6f, y: Aboard).Floating())),
            ([("", "Grandma often drinks tea in the garden.")], Train(new(Place.Garden, Mood.Evening), "often", x => Friend("grandma", x, Pose.Drink, .52f, Aboard, Teacup).Floating())),
            ([("", "Panda sometimes climbs the apple tree.")], Train(new(Place.Meadow), "sometimes", x => AsOne(AppleTree(x), Friend("panda", x, Pose.Cheer, .4f, 60).Floating()), x => Pic("🌳", x, -40, 230).Floating())),
            ([("", "The sun never shines at night.")],
                View(new(Place.Hills, Mood.Night), 1.35f, 0, 50, Week("always", "🌙"), Friend("owl", -560, Pose.Hush, .76f), Pic("🛏️", 250, -110, 640),
                    Pic("🌞", 90, 20, 260).Floating(), Pic("💤", 330, 90, 170).Floating().Comes(.3f))));

    // Toys all over the grass.
    static readonly (Sprite What, float X, float Y, float Size)[] spread = [("🪁", -640, 60, 380), ("🎺", -260, 0, 320), ("🧸", -770, -180, 420), ("⚽", -450, -190, 310), ("🥁", -150, -210, 350)];

    /// <summary>
    /// Each call makes new pictures from the shared list. V3 lays them on the grass and reads the
    /// same list again for the toys that fly to the box, so these set out from exactly where the
    /// first ones lay. A toy added to the list therefore turns up in both, and its index also
    /// decides its place above the box.
    /// </summary>
    static Node Lawn() => AsOne(spread.Select(t => Pic(t.What, t.X, t.Y, t.Size).Floating()));

    // Rises from the bath up to the lamp.
    static Node Foams() => AsOne(Enumerable.Range(0, 26).Select(i => Oval(-900 + i * 397 % 1800, -480 + i / 9 * 150 + i % 3 * 40, 330, 290, "#FFFFFF", "#D3ECFB").Comes(.1f + i * .04f)));

    // Whatever is found gets done, and perhaps a little too well.
    public Node V3()
    {
        // Each group is kept in a variable because it is used twice: the page shows it, and an
        // Instead names it as the thing to be replaced. Building it a second time, say with
        // another call to Lawn, would hand Instead a node that isn't on the page. Whatever has to
        // vanish together must be inside the group, as the tired mouse, the drops and the dead
        // plant are in brown.
        Node brown = AsOne(Friend("mouse", -270, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Tired), Pic("💦", -130, 250, 120).Floating(), Pic(DeadPlant, 140, -10, 760)),
            dog = AsOne(Friend("🐕", -480, Pose.Sit, 1.4f), Stroke("M 0 0 Q 80 -60 190 -30", 14, "#E5484D").At(-340, -250)), toys = Lawn();
        // A page's answer must be spelled like the name of one Thing or Spot on it, and that one
        // carries the Instead with the result. The toys land in rows of three above the box: the
        // fifth has i = 4, so it goes to 140 + 130 = 270 and 90 + 170 = 260. Foams stacks its
        // ovals nine to a step, 150 apart, and scatters them sideways with a remainder: i = 10
        // gives -900 + 3970 % 1800 = -530 across and -480 + 150 + 40 = -290 up.
        return AskOnPages(Place.Garden, "zarir",
            HowOften(1, "How often do the roses come?", "once a week", "twice a week", "Once a week. Here are the roses!", new(Place.Street), "🌹",
                Friend("👩🏻‍🌾", 0, Pose.Shrug, .76f),
                Close(Place.Street, Friend("👩🏻‍🌾", -560, Pose.Cheer, 1.1f), AsOne(AsOne(SideBySide(4, 130).Select((x, i) => Pic("🌹", 200 + x, 190 + i % 2 * 50, 430).Floating())), Pic("🚚", 200, -150, 620).Floating()).At(900, 0).Moves(0, 0, .1f, 1))),
            HowOften(-1, "How often does Zarir have a bath?", "twice a week", "once a week", "Twice a week. Help! Where's the door?", new(Place.Bathroom) { Without = Furnishing.Bath }, "🛁",
                InTheBath("zarir", 0, Ground, .84f),
                View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.45f, 0, 60, InTheBath("zarir", 0, -260, 1.1f, Feeling.Surprised), Foams())),
            new QuestionPage("There are toys all over the grass. What must we do?", "tidy up", View(new(Place.Garden, Mood.Evening), 1.35f, 0, 50,
                toys,
                Thing("tidy up", "open-box", 270, 460, new Instead { of = toys }, Pic("open-box", 270, -133, 460),
                    AsOne(spread.Select((t, i) => Pic(t.What, t.X, t.Y, t.Size).Floating().Moves(140 + i % 3 * 130, 90 + i / 3 * 170, i * .1f, .5f))),
                    Friend("🐈", -480, Pose.Cheer, 1).Comes(.6f)),
                Thing("water the plants", Can, 690, 360)),
                "We tidy up. And who was under the toys?"),
            new QuestionPage("It's dry, and it has no green leaves. What must we do?", "water the plants", Page(Place.LivingRoom,
                brown,
                Thing("tidy up", "open-box", -690, 460),
                Thing("water the plants", Can, 660, 520, new Instead { of = brown }, Friend("mouse", -420, Pose.Shoulders, 1.4f), Pic(Can, 580, 260, 460).Floating().Turned(30), Pic("🪴", 60, -40, 600).Grows(1.5f, .2f, 1), Pic("💦", 330, 130, 230).Floating())),
                "Stop! The living room is a jungle."),
            new QuestionPage("He's waiting with his lead. What does he want?", "walk the dog", Page(Place.Street,
                dog,
                Spot("walk the dog", 130, -60, 380, 580, Friend("jun", 130, Pose.Wave, 1.1f),
                    new Instead { of = dog }, AsOne(Friend("🐕", -330, Pose.Run, 1.3f), Lead(-180, 190, -150), Friend("jun", 330, Pose.Run, 1.1f).Feels(Feeling.Surprised)).Moves(-160, 0, .1f, 1.5f)),
                Thing("tidy up", "open-box", 640, 360)),
                "We walk the dog. Not so fast!"))
            .After(
                ([("", "The flower shop gets roses once a week.")],
                    View(new(Place.Street), 1.35f, 0, 50, Week("once a week", "🌹"), Friend("👩🏻‍🌾", -560, Pose.Cheer, .74f),
                        AsOne(AsOne(SideBySide(4, 90).Select((x, i) => Pic("🌹", 260 + x, 30 + i % 2 * 30, 260).Floating())), Pic("🚚", 230, -180, 460).Floating()).At(900, 0).Moves(0, 0, .1f, 1))),
                ([("", "Zarir has a bath twice a week.")], Train(new(Place.Garden, Mood.Evening), "twice a week", x => InTheBath("zarir", x, Aboard + 55, .56f))),
                ([("", "Put the books here and the toys there.")], Page(Place.Bedroom, Pic("📚", -620, -200, 330), Friend("mei", -120, Pose.Hold, 1.15f, holds: "🧸").FacingRight().Moves(130, Ground, .4f, 1.4f), Pic("open-box", 580, -160, 460))),
                ([("", "Water the plants slowly. They like rain, not a river!")], Page(Place.Garden, Friend("jun", -360, Pose.Water, 1.2f).FacingRight(), Pic("🪴", 230, -130, 460), Pic("🌹", 640, -130, 420))),
                ([("", "When you walk the dog, he smells every tree.")], Page(Place.Park, Friend("jun", -420, Pose.Pull, 1.15f).AtIt().FacingRight(), Friend("🐕", 130, Pose.Bow, 1.2f).FacingRight(), Pic("🌳", 620, 20, 760))));
    }

    /// <summary>
    /// Each function draws its scene twice over: with done false as the riddle, with done true as
    /// the joke that follows the answer. A null stands for a piece that is absent in that state. In
    /// the spreads one arm has to have a type of its own, such as new[] or Heap, because a bare
    /// [...] takes its type from the other arm. The sentences must agree with DaysOf: "once a week"
    /// marks Sunday, when Grandpa phones, and "twice a week" marks Monday and Thursday, when Bear
    /// sings.
    /// </summary>
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("Toys, toys, toys! Where is the carpet? We must …", "tidy up", "walk the dog, twice a week", "We tidy up. And Pip is in the box!", new(Place.LivingRoom), done =>
        [
            .. done ? [] : Heap(-330),
            Friend("mei", done ? -560 : 260, done ? Pose.Cheer : Pose.Shrug, 1.05f),
            done ? AsOne(Friend("pip", 0, Pose.Cheer, .9f, -160).Floating().Meant(), Pic("open-box", 0, -150, 460)) : null,
        ]),
        new("It's hot, and the flowers are thirsty. Mouse must …", "water the plants", "walk the dog, once a week", "Mouse waters the plants. Hey, not so high!", new(Place.Garden), done =>
        [
            done ? AsOne(Pic("🌻", -100, -60, 640), Friend("mouse", -100, Pose.Cheer, .55f, 190).Floating().Meant()) : AsOne(Pic("🌻", -500, -90, 600), Friend("mouse", 110, Pose.Water, 1.6f)),
        ]),
        new("He has brought his lead, and he's looking at Jun. Jun must …", "walk the dog", "water the plants, tidy up", "Jun walks the dog. Or does the dog walk Jun?", new(Place.Street), done =>
        [
            done ? AsOne(Friend("🐕", 160, Pose.Run, 1.3f).FacingRight(), Lead(-380, 10, -130), Friend("jun", -520, Pose.Run, 1.05f).FacingRight().Feels(Feeling.Surprised))
                : AsOne(Friend("🐕", 160, Pose.Sit, 1.3f), Stroke("M 0 0 Q -60 120 -190 70 T -330 110", 16, "#E5484D").At(80, -190), Friend("jun", -480, Pose.Think, 1.05f)),
        ]),
        new("Only on Sunday: ring, ring! Grandpa phones us …", "once a week", "twice a week, tidy up", "Once a week. But then he talks all day!", new(Place.LivingRoom, Mood.Evening), done =>
        [
            .. done ? [Friend("grandpa", -560, Pose.Phone, 1), Friend("grandma", 160, Pose.Phone, 1).Feels(Feeling.Asleep)] : new[] { Week("once a week", "☎️"), Friend("grandpa", -480, Pose.Phone, .72f), Friend("mei", 120, Pose.Phone, .72f) },
            done ? Pic("💤", 400, 330, 190).Floating().Comes(.2f) : null,
        ]),
        new("On Monday and on Thursday Bear sings …", "twice a week", "once a week, walk the dog", "Twice a week. And twice a week it rains!", new(Place.Park, Mood.Evening), done =>
        [
            .. done ? [Friend("bear", -560, Pose.Sing, 1), Friend("fox", 130, Pose.Ears, 1), Pic("🌧️", -560, 340, 460).Floating().Comes(.2f)] : new[] { Week("twice a week", "🎤"), Friend("bear", -480, Pose.Sing, .72f), Friend("fox", 120, Pose.Clap, .72f) },
        ]));

    /// <summary>
    /// Before the answer, Week shows the days of the right word as a clue. "Sometimes" and "twice a
    /// week" have the same flags, so neither is offered as a wrong choice for the other; keep to
    /// that when adding questions. Lower shifts flags and figures together by 115, so the gap
    /// between them stays as it is and the lower edge of the flags comes down from 195 to 80. The
    /// fence belongs to both states of its scene and comes last, so that the cow stands behind it.
    /// </summary>
    public Node V7() => MissingWords.Tap(Place.Farm, "pip",
        new("The cockerel crows at night. How often?", "often", "never, once a week", "Often! Now he has a sock in his mouth.", new(Place.Farm, Mood.Night), done =>
            done ? [Friend("🐓", -300, Pose.Sit, 1.6f), Pic("🧦", -60, 60, 260).Floating()] : [Lower(Week("often", "🐓"), Friend("🐓", -420, Pose.Cheer, 1.1f), Pic("🎵", -120, 80, 150).Floating(), Friend("👨🏻‍🌾", 160, Pose.Ears, .74f).Wears(Clothes.Pyjamas))]),
        new("How often does the cow look over the fence?", "sometimes", "tidy up, never", "Sometimes. This one reads the newspaper.", new(Place.Farm, Mood.Evening), done =>
            [done ? Friend("🐄", -200, Pose.Hold, 1.4f, holds: "📰") : Lower(Week("sometimes", "🐄"), Friend("🐄", -200, Pose.Sit, 1.05f)), AsOne(Fence()).At(0, -75)]),
        new("How often does the farmer wash his tractor?", "once a week", "twice a week, never", "Once a week. And who is driving?", new(Place.Farm), done =>
            done ? [Pic("🚜", -200, -40, 820), Friend("🐖", -110, Pose.Cheer, .7f, 70).Floating().Meant()]
                : [Lower(Week("once a week", "🚜"), Pic("🚜", -480, -110, 500), Friend("👨🏻‍🌾", 60, Pose.Hold, .76f, holds: "🧽"), Pic("🫧", -330, 40, 230).Floating())]),
        new("How often does the vet come?", "twice a week", "never, once a week", "Twice a week. Today the goat is the doctor.", new(Place.Farm, Mood.Rain), done =>
            done ? [Friend("👩🏻‍⚕️", -620, Pose.Mouth, 1), Friend("🐐", 0, Pose.Sit, 1.5f).OnFace(Pic("🩺", 0, 0, 0), .8f, .6f)]
                : [Lower(Week("twice a week", "🩺"), Friend("👩🏻‍⚕️", -480, Pose.Hold, .76f, holds: "🩺"), Friend("🐐", 60, Pose.Stand, 1))]),
        new("Hay, boots and buckets everywhere! What must the pigs do?", "tidy up", "walk the dog, sometimes", "They tidy up. What a clean farm!", new(Place.Farm, Mood.Evening), done =>
            [Friend("🐖", -500, done ? Pose.Hold : Pose.Sit, 1.25f, holds: done ? "🧹" : null), Friend("🐖", 60, done ? Pose.Cheer : Pose.Sleep, 1.1f),
                done ? null : AsOne(Pic("🌾", -800, -200, 300), Pic("rubber-boots", -250, -250, 230), Pic("🪣", 400, -210, 300), Pic("rubber-boots", 180, -290, 200), Pic("🌾", -740, -290, 240))]),
        new("Jun has a lead in his hand. What does he want to do?", "walk the dog", "tidy up, often", "Walk the dog! But this is a sheep.", new(Place.Farm), done =>
            [Friend("jun", -600, done ? Pose.Shrug : Pose.Wave, 1.05f), done ? Lead(-480, -60, -170) : Stroke("M 0 0 Q 70 130 0 190 T 130 250", 16, "#E5484D").At(-480, -60), done ? Friend("🐑", 100, Pose.Stand, 1.3f) : Friend("🐕", 100, Pose.Sit, 1.5f)]));

    // Room for the flags above whoever stands there.
    static Node Lower(params IEnumerable<IPiece?> there) => AsOne(there).At(0, -115);

    /// <summary>
    /// The rail comes first and the posts are drawn over it. Fourteen posts at steps of 150 span 13
    /// * 150 = 1950 from the first centre to the last, which matches the rail's 1960, so change
    /// number, step and width together. The posts reach from -345 to -75, and V7 sets the whole
    /// fence another 75 lower.
    /// </summary>
    static Node Fence() => AsOne([Box(0, -170, 1960, 46, 8, "#FFFFFF", "#E3E9F2"), .. SideBySide(14, 150).Select(at => Box(at, -210, 52, 270, 14, "#FFFFFF", "#E3E9F2"))]);

    // One Saturday, and ten jobs.
    public Node V8()
    {
        // As in V3, these are the groups that an Instead replaces, so page and Instead must share
        // the same node. The plates rise by 46 and are 84 high, so each covers part of the one
        // below. A stain is pushed right by i * 31 % 50, which gives 0, 31, 12 and so on and stays
        // below 50, so it never leaves its plate. The leaves lie 90 apart, every second one 60
        // higher.
        Node toys = AsOne(Friend("fox", -500, Pose.SitOnTheGround, .95f, 0).Feels(Feeling.Worried).Floating(), AsOne(Heap(-480, 1.1f))),
            plates = AsOne(Friend("dad", -620, Pose.Shrug, .95f), Table(-230, Ground, 400, 190),
                AsOne(Enumerable.Range(0, 6).Select(i => AsOne(Oval(-230, -140 + i * 46, 300, 84, "#FFFFFF", "#C6D3E3"),
                    Oval(-250 + i * 31 % 50, -132 + i * 46, 190, 44, i % 2 == 0 ? "#B4532A" : "#7E9A3A"))))),
            leaves = AsOne([Friend("mum", -560, Pose.Shrug, .95f), .. Enumerable.Range(0, 5).Select(i => Pic("🍂", -340 + i * 90, -300 + i % 2 * 60, 170))]),
            brown = AsOne(Pic(DeadPlant, 40, -50, 640), Friend("🐒", -300, Pose.Sit, 1).Feels(Feeling.Sad)),
            teddy = Friend("teddy", -560, Pose.Stand, 1.4f), waits = Friend("🐕", -500, Pose.Sit, 1.4f);
        // Ten pages, and the closing line as well as the things in the cupboard count on that
        // number. Backdrops are asked to leave out their bath or bed where the scene brings its
        // own. The snowman's page sets up its signs by hand and hangs no flags. Grandma's
        // dumplings start behind the pot, which is drawn after them, and set out .2 apart. They
        // end in an arc, at heights 240, 350, 350 and 240, because the middle two get 170 instead
        // of 60.
        var quiz = AskOnPages(Place.Kitchen, "owl",
            new QuestionPage("Help! Where do all my toys go?", "box", View(new(Place.Bedroom), 1.35f, 0, 50,
                toys,
                Thing("box", "open-box", 240, 480, new Instead { of = toys }, Friend("fox", -420, Pose.Cheer, 1.2f).FacingRight(), Pic("👟", -420, 410, 230).Floating().Comes(.2f), AsOne(Heap(240, .8f, 210)), Pic("open-box", 240, -124, 480)),
                Thing("can", Can, 730, 380)),
                "Into the box! And my shoe was on my head."),
            HowOften(-1, "How often does the cockerel crow?", "often", "always", "Often. At the weekend he sleeps, too.", new(Place.Farm, Mood.Evening), "🐓",
                Friend("🐓", 0, Pose.Cheer, 1.1f),
                Close(Place.Farm, Mood.Night, Friend("🐓", 0, Pose.Sleep, 1.9f), Pic("💤", 430, 250, 330).Floating().Comes(.2f))),
            new QuestionPage("Woof! Who wants a walk in the park?", "dog", Page(new Backdrop(Place.Park, Mood.Evening),
                Spot("dog", -60, -150, 460, 420, Friend("🐕", -60, Pose.Sit, 1.4f), Friend("🐕", -60, Pose.Run, 1.3f).FacingRight().Walks(430, .1f), Pic("⚽", 330, -260, 170).Moves(800, -100, .1f, 1)),
                Spot("snail", -640, -200, 420, 330, Friend("snail", -640, size: 1.15f)),
                Spot("cat", 640, -200, 400, 300, Friend("🐈", 640, Pose.Sleep, 1.1f))),
                "The dog! And the ball runs away."),
            new QuestionPage("The plates are dirty. What does Dad need?", "sponge", Page(Place.Kitchen,
                plates,
                Thing("broom", "🧹", 660, 440),
                Thing("sponge", "🧽", 180, 400, new Instead { of = plates }, Friend("dad", -480, Pose.Wash, .95f).OnFace(Pic(Foam, 0, 0, 0), .2f, .86f), Pic("🫧", 60, 190, 330).Floating().Comes(.2f), Pic("🫧", 360, 30, 260).Floating().Comes(.5f))),
                "The plates are clean. And Dad has a beard!"),
            new QuestionPage("How often does a snowman have a hot bath?", "never", View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.35f, 0, 50,
                Pic("⛄", 0, 130, 560).Floating(), Pic("🛁", 0, -130, 660), Sign("never", -650), Sign("often", 650)),
                "Never! Where is he now?").Then(View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.5f, 0, 60,
                    Pic("🎩", 60, 210, 380).Floating().Bobs(0, 30, .2f), Pic("🥕", -270, 150, 260).Floating().Bobs(0, 30, .5f), Pic("🛁", 0, -110, 1000), Friend("owl", 720, Pose.Shrug, 1.1f, -430).Feels(Feeling.Surprised))),
            HowOften(1, "How often does Grandma make dumplings?", "once a week", "twice a week", "Once a week, and they can jump!", new(Place.Kitchen), "🥟",
                Friend("grandma", 60, Pose.Cook, .76f),
                Close(Place.Kitchen, Friend("grandma", 480, Pose.Catch, 1.05f, holds: "🥟").Feels(Feeling.Surprised),
                    AsOne(Enumerable.Range(0, 4).Select(i => Pic("🥟", -480, -60, 230).Floating().Moves(-620 + i * 210, 180 + (i is 1 or 2 ? 170 : 60), .1f + i * .2f, .4f).Wobbles(14, 1))), Pic("boiling-pot", -480, -150, 520))),
            new QuestionPage("Leaves in the kitchen! What does Mum need?", "broom", Page(Place.Kitchen,
                leaves,
                Thing("broom", "🧹", 180, 460, new Instead { of = leaves }, Friend("mum", -560, Pose.Sweep, .95f), Pic("autumn tree", 160, 60, 820).Comes(.3f)),
                Thing("sponge", "🧽", 680, 340)),
                "Out, tree! You live in the garden."),
            new QuestionPage("The plant is brown and thirsty.", "can", View(new(Place.Classroom), 1.35f, 0, 50,
                brown,
                Thing("box", "open-box", -690, 400),
                Thing("can", Can, 660, 480, new Instead { of = brown }, Pic(Can, 440, 260, 420).Floating().Turned(-30), Pic("💦", 170, 170, 230).Floating(),
                    Pic("🪴", -60, -90, 520).Grows(1.1f, .2f, .6f), Friend("🐒", -60, Pose.Cheer, .6f, 165).Floating().Comes(.6f).Meant())),
                "Green again! And Monkey has his tree."),
            new QuestionPage("Where does Teddy sleep?", "bed", View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.35f, 0, 50,
                teddy,
                Spot("bed", 200, -70, 720, 520, Pic("🛏️", 200, -70, 760), new Instead { of = teddy }, Pic("🛏️", 200, -70, 760), Pic("🧸", 60, 110, 330).Floating(),
                    Pic("💤", 360, 250, 190).Floating().Comes(.3f), Friend("jun", -560, Pose.Hush, 1.1f).Wears(Clothes.Pyjamas)),
                Thing("box", "open-box", 770, 340)),
                "In his bed. Good night! The room is tidy."),
            new QuestionPage("He wants to go out. Who has the lead?", "Jun", Page(Place.Street,
                waits,
                Spot("Jun", 130, -60, 400, 580, AsOne(Friend("jun", 130, Pose.Wave, 1.1f), Stroke("M 0 0 Q -60 -190 -170 -150", 16, "#E5484D").At(20, -90)),
                    new Instead { of = waits }, AsOne(Friend("🐕", -330, Pose.Run, 1.3f), Lead(-180, 190, -150), Friend("jun", 330, Pose.Run, 1.1f).Feels(Feeling.Laughs)).Moves(-160, 0, .1f, 1.5f)),
                Spot("mum", 640, -40, 380, 620, Friend("mum", 640, Pose.Sweep, .95f))),
                "Jun has it. Wait for me!"));
        // Fox has put everything into his cupboard again, and it doesn't stay there.
        Sprite[] done = ["👟", "🪣", "⚽", "🍽️", "🎩", "🥟", "🍂", "🪴", "🧸", "🦴"];
        // The open cupboard stands behind a closed one of the same place and size. The closed one
        // swells from .3 for .4, shrinks back from .7 for .3, and leaves at 1.3, which uncovers
        // the open one. The things start at that same 1.3, each .05 after the last, so keep these
        // numbers in step or they will burst through a shut door. They fall into two rows of five:
        // i = 7 lands at 200 + 2 * 165 = 530 and -265 + 180 = -85.
        return WithCounter(quiz, View(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }, 1.35f, 0, 50,
                Full(560, 1.3f, isOpen: true), Full(560, 1.3f).Grows(1.08f, .3f, .4f).Grows(1, .7f, .3f).Leaves(1.3f),
                Friend("owl", -680, Pose.Laugh, 1.1f), Friend("fox", -200, Pose.Head, 1.15f).Feels(Feeling.Surprised),
                AsOne(done.Select((thing, i) => Pic(thing, 560, 60, 270).Floating().Comes(1.3f + i * .05f).Moves(200 + i % 5 * 165, -265 + i / 5 * 180, 1.3f + i * .05f, .4f)))))
            .Ends("owl", "All ten jobs are done! Fox, what's that noise?");
    }
}
