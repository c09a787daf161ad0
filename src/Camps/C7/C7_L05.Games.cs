using static Kestova.Camps.Choices;
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Habits;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A week is a large sheet on the wall, and beside it somebody does what it says.
public sealed partial class C7_L05
{
    /// <summary>A week on a wooden board that stands there.</summary>
    static Node Sheet(Sprite days, float x, float y, float size) => AsOne(
        AsOne(new[] { -1, 1 }.Select(side => Box(x + side * size * .36f, (y - 390) / 2, 36, y + 390, 10, "#C98E5C", "#A8703F"))),
        Box(x, y, size * .98f, size * .96f, 26, "#D9A066", "#B97B4B"), Pic(days, x, y, size).Floating());

    /// <summary>A week to be found: what stands on its shelves stands there for each day.</summary>
    static Node Week(string name, string days, Sprite thing, float x, params IEnumerable<IPiece?> found)
    {
        return Spot(name, x, -40, 580, 620, Shelves(), [Shelves(), .. found]);

        Node Shelves() => AsOne(
        [
            Box(x - 250, -120, 34, 560, 10, "#A9704A"), Box(x + 250, -120, 34, 560, 10, "#A9704A"),
            .. Enumerable.Range(0, 7).SelectMany(i =>
            {
                var (at, y) = i < 4 ? (x - 210 + i * 140, 70) : (x - 140 + (i - 4) * 140, -215);
                var isDay = days switch { Always => true, Often => i < 5, Sometimes or Twice => i is 0 or 3, Once => i == 6, _ => false };
                return new[]
                {
                    Box(at, y, 142, 80, 12, "#D9A066", "#B97B4B"), Text("MTWTFSS"[i..(i + 1)], 62, isDay ? at - 24 : at, y, 100, weight: 800),
                    isDay ? Stroke("M -16 2 L -4 16 L 20 -16", 11, "#2E9E4B").At(at + 36, y) : AsOne(),
                    isDay ? Pic(thing, at, y + 104, 150).Floating() : days == Never ? Stroke("M -34 -34 L 34 34 M 34 -34 L -34 34", 20, "#E5484D").At(at, y + 100) : AsOne(),
                };
            }),
        ]);
    }

    /// <summary>The same week as it lives: two boards with something on them for each day.</summary>
    static Node Days(params IReadOnlyList<Sprite?> things) => AsOne([Box(240, -90, 34, 520, 10, "#A9704A"), Box(660, -90, 34, 520, 10, "#A9704A"), .. things.SelectMany((thing, i) =>
    {
        var (x, y) = i < 4 ? (180 + i * 180, 130) : (270 + (i - 4) * 180, -230);
        return new[] { Box(x, y, 186, 90, 12, "#D9A066", "#B97B4B"), Text("MTWTFSS"[i..(i + 1)], 70, x, y, 100, weight: 800), thing is null ? AsOne() : Pic(thing, x, y + 120, 180).Floating().Comes(.2f + i * .15f) };
    })]);

    static Node Lives(Place place, Node days, params IEnumerable<IPiece?> who) => Page(place, [.. who, days]);

    static Node Roses(float x, float y) => AsOne(SideBySide(4, 64).Select((at, i) => Pic("🌹", x + at, y + i % 2 * 30, 230).Floating()));

    static Node Climbs(float x, Pose pose) => AsOne(Pic("🌳", x, 40, 860), Pic("🍎", x - 190, 190, 110).Floating(), Pic("🍎", x + 170, 260, 110).Floating(), Friend("panda", x, pose, .62f, -110).Floating());

    public Node V2()
    {
        Node snail = Friend("snail", -640, size: 1.4f), tea = Friend("grandma", -620, Pose.Drink, 1, holds: Teacup), owl = Friend("owl", -620, Pose.Shrug, 1.1f), tree = Climbs(-600, Pose.Climb);
        return AskOnPages(Place.Garden, "mouse",
            new QuestionPage("Seven ticks! Which word is that?", "always", Page(Place.Garden,
                snail,
                Week("always", Always, "🐌", 10),
                Week("sometimes", Sometimes, "🐌", 645)),
                "Snail is always at home. Hello, Mouse!")
                .Then(Close(Place.Garden, Friend("snail", -60, size: 1.9f).Feels(Feeling.Laughs), Friend("mouse", 70, Pose.Cheer, .7f, 165).Floating().Comes(.2f).Meant())),
            new QuestionPage("Nearly every day, but not at the weekend.", "often", Page(Place.Garden,
                tea,
                Week("never", Never, Teacup, 10),
                Week("often", Often, Teacup, 645)),
                "And on Sunday she drinks coffee!")
                .Then(Close(Place.Garden, Friend("grandma", -160, Pose.Hold, 1.3f, holds: Coffee).Feels(Feeling.Laughs), Pic("💭", 420, 250, 420).Floating(), Pic(Teacup, 430, 270, 190).Floating())),
            new QuestionPage("Perhaps today, perhaps tomorrow.", "sometimes", Page(Place.Meadow,
                tree,
                Week("sometimes", Sometimes, "🍎", 10),
                Week("always", Always, "🍎", 645)),
                "Today he's up there, and the apples are good.")
                .Then(Close(Place.Meadow, Pic("🌳", 0, 70, 1150), Pic("🍎", -290, 330, 190).Floating(), Pic("🍎", 300, 260, 190).Floating(), Friend("panda", 0, Pose.Eat, 1, -90).Floating())),
            new QuestionPage("No, no and no again!", "never", Page(Place.Night,
                owl,
                Week("often", Often, "🌞", 10),
                Week("never", Never, "🌞", 645)),
                "The sun never shines at night. But the moon has sunglasses!")
                .Then(Close(Place.Night, Pic("🌜", 230, 70, 800).Floating(), Pic("🕶️", 230, 140, 480).Floating().Moves(230, 150, .3f, .5f), Friend("owl", -480, Pose.PointUp, 1.2f))))
            .After(
                ([("", "Snail always has her house with her.")], Lives(Place.Garden, Days(Enumerable.Repeat<Sprite>("🐌", 7).ToArray()), Friend("snail", -420, size: 1.9f))),
                ([("", "Grandma often drinks tea in the garden.")], Lives(Place.Garden, Days(Teacup, Teacup, Teacup, Teacup, Teacup, null, null), Friend("grandma", -420, Pose.Drink, 1.1f, holds: Teacup))),
                ([("", "Panda sometimes climbs the apple tree.")], Lives(Place.Meadow, Days("🍎", null, null, "🍎", null, null, null), Climbs(-460, Pose.Climb))),
                ([("", "The sun never shines at night.")], Lives(Place.Night, Days(Enumerable.Repeat<Sprite>("🌙", 7).ToArray()), Friend("owl", -660, Pose.Hush, 1.1f), Pic("🌙", -260, 330, 200), Pic("🛏️", -180, -200, 560), Pic("🌞", -300, -90, 250).Floating(), Pic("💤", -130, 60, 150).Floating().Comes(.3f))));
    }

    // Toys all over the grass.
    static readonly (Sprite What, float X, float Y, float Size)[] spread = [("🪁", -720, 0, 290), ("🎺", -300, -20, 270), ("🧸", -800, -250, 340), ("⚽", -500, -210, 260), ("🥁", -190, -260, 320)];

    static Node Lawn() => AsOne(spread.Select(t => Pic(t.What, t.X, t.Y, t.Size).Floating()));

    // Whatever is found gets done, and perhaps a little too well.
    public Node V3()
    {
        Node washes = Friend("zarir", -620, Pose.Wash, 1), brown = AsOne(Friend("mouse", -270, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Tired), Pic("💦", -130, 250, 120).Floating(), Pic(DeadPlant, 140, -10, 760)), dog = AsOne(Friend("🐕", -480, Pose.Sit, 1.4f), Stroke("M 0 0 Q 80 -60 190 -30", 14, "#E5484D").At(-340, -250)), toys = Lawn();
        return AskOnPages(Place.Garden, "zarir",
            new QuestionPage("One star in seven days. How often is that?", "once a week", Page(Place.Street,
                Friend("👩🏻‍🌾", -640, Pose.Shrug, .95f),
                Week("twice a week", Twice, "⭐", 645),
                Week("once a week", Once, "⭐", 10)),
                "Once a week. Here are the roses!")
                .Then(Close(Place.Street, Friend("👩🏻‍🌾", -560, Pose.Cheer, 1.1f), AsOne(AsOne(SideBySide(4, 130).Select((x, i) => Pic("🌹", 200 + x, 190 + i % 2 * 50, 430).Floating())), Pic("🚚", 200, -150, 620).Floating()).At(900, 0).Moves(0, 0, .1f, 1))),
            new QuestionPage("On Monday and again on Thursday: how often?", "twice a week", Page(Place.Garden,
                washes,
                Week("once a week", Once, "🫧", 10),
                Week("twice a week", Twice, "🫧", 645)),
                "Twice a week. Oh no, the wind!")
                .Then(Close(Place.Garden, Friend("zarir", -430, Pose.Catch, 1.2f, holds: "🃏").Feels(Feeling.Scared), AsOne(Enumerable.Range(0, 5).Select(i => Pic("🃏", -200, -100, 330).Floating().Turned(i * 40 - 70).Moves(-40 + i * 190, 300 - i * 2 % 3 * 210, .1f + i * .1f, .7f))))),
            new QuestionPage("There are toys all over the grass. What must we do?", "tidy up", Page(Place.Garden,
                toys,
                Thing("tidy up", "open-box", 200, 460, new Instead { of = toys }, Pic("open-box", 200, -140, 460), AsOne(spread.Select((t, i) => Pic(t.What, t.X, t.Y, t.Size).Floating().Moves(80 + i % 3 * 120, 90 + i / 3 * 170, i * .1f, .5f))), Friend("🐈", -480, Pose.Cheer, 1).Comes(.6f)),
                Thing("water the plants", "watering-can #3D9BFF", 690, 360)),
                "We tidy up. And who was under the toys?"),
            new QuestionPage("It's dry, and it has no green leaves. What must we do?", "water the plants", Page(Place.LivingRoom,
                brown,
                Thing("tidy up", "open-box", -690, 460),
                Thing("water the plants", "watering-can #3D9BFF", 660, 520, new Instead { of = brown }, Friend("mouse", -420, Pose.Shoulders, 1.4f), Pic("watering-can #3D9BFF", 580, 260, 460).Floating().Turned(30), Pic("🪴", 60, -40, 600).Grows(1.5f, .2f, 1), Pic("💦", 330, 130, 230).Floating())),
                "Stop! The living room is a jungle."),
            new QuestionPage("He's waiting with his lead. What does he want?", "walk the dog", Page(Place.Street,
                dog,
                Spot("walk the dog", 130, -60, 380, 580, Friend("jun", 130, Pose.Wave, 1.1f),
                    new Instead { of = dog }, AsOne(Friend("🐕", -330, Pose.Run, 1.3f), Lead(-180, 190, -150), Friend("jun", 330, Pose.Run, 1.1f).Feels(Feeling.Surprised)).Moves(-160, 0, .1f, 1.5f)),
                Thing("tidy up", "open-box", 640, 360)),
                "We walk the dog. Not so fast!"))
            .After(
                ([("", "The flower shop gets roses once a week.")], Lives(Place.Street, Days(null, null, null, null, null, null, "🌹"), Friend("👩🏻‍🌾", -620, Pose.Cheer, .95f), Pic("🚚", -900, -190, 420).Moves(-170, -190, .1f, 1.4f), Roses(-170, 40).Comes(1.5f))),
                ([("", "Zarir washes his cards twice a week.")], Lives(Place.Garden, Days("🫧", null, null, "🫧", null, null, null), Friend("zarir", -560, Pose.Wash, 1.15f), Pic("🃏", -700, 330, 170).Floating().Wobbles(9, .4f), Pic("🃏", -480, 380, 170).Floating().Wobbles(9, .7f), Pic("🃏", -260, 330, 170).Floating().Wobbles(9, 1))),
                ([("", "Put the books here and the toys there.")], Page(Place.Bedroom, Pic("📚", -620, -200, 330), Friend("mei", -120, Pose.Hold, 1.15f, holds: "🧸").FacingRight().Moves(130, Ground, .4f, 1.4f), Pic("open-box", 580, -160, 460))),
                ([("", "Water the plants slowly. They like rain, not a river!")], Page(Place.Garden, Friend("jun", -360, Pose.Water, 1.2f).FacingRight(), Pic("🪴", 230, -130, 460), Pic("🌹", 640, -130, 420))),
                ([("", "When you walk the dog, he smells every tree.")], Page(Place.Park, Friend("jun", -420, Pose.Pull, 1.15f).AtIt().FacingRight(), Friend("🐕", 130, Pose.Bow, 1.2f).FacingRight(), Pic("🌳", 620, 20, 760))));
    }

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
        new("There's one star on the calendar. Grandpa phones us …", "once a week", "twice a week, tidy up", "Once a week. But then he talks all day!", new(Place.LivingRoom), done =>
        [
            Friend("grandpa", -560, Pose.Phone, 1), done ? Friend("grandma", 160, Pose.Phone, 1).Feels(Feeling.Asleep) : Sheet(Once, 130, 90, 520),
            done ? Pic("💤", 400, 330, 190).Floating().Comes(.2f) : null,
        ]),
        new("Now there are two stars. Bear sings …", "twice a week", "once a week, walk the dog", "Twice a week. And twice a week it rains!", new(Place.Park), done =>
        [
            Friend("bear", -560, Pose.Sing, 1.05f),
            done ? AsOne(Pic("🌧️", -260, 190, 360), Friend("fox", 130, Pose.Ears, 1.05f)) : Sheet(Twice, 130, 90, 520),
        ]));

    public Node V7() => MissingWords.Tap(Place.Farm, "pip",
        new("Five ticks in one week! The cockerel crows too early. How often?", "often", "never, once a week", "He often does. Now he has a sock in his mouth.", new(Place.Farm, Mood.Night), done =>
            [Friend("🐓", -560, done ? Pose.Sit : Pose.Cheer, 1.2f), done ? Pic("🧦", -380, 20, 190).Floating() : Pic("🎵", -300, 250, 170).Floating(), done ? null : Sheet(Often, 130, 90, 500)]),
        new("Two ticks and a question mark. Do cows look over the fence?", "sometimes", "tidy up, never", "Sometimes they do. This one reads the newspaper.", new(Place.Farm), done =>
            [done ? null : Sheet(Sometimes, -590, 95, 480), Friend("🐄", done ? -200 : 80, done ? Pose.Hold : Pose.Stand, 1.4f, holds: done ? "📰" : null), Fence()]),
        new("One star, on Sunday. When does the farmer wash his tractor?", "once a week", "twice a week, sometimes", "Once a week. And who is driving?", new(Place.Farm), done =>
            [Pic("🚜", -480, -80, 620), done ? Friend("🐖", -420, Pose.Cheer, .5f, 0).Floating().Meant() : AsOne(Friend("👨🏻‍🌾", -170, Pose.Hold, .95f, holds: "🧽"), Pic("🫧", -560, 200, 300).Floating()), done ? null : Sheet(Once, 250, 90, 480)]),
        new("Two stars: on Monday and on Thursday. When does the vet come?", "twice a week", "never, once a week", "Twice a week. Today the goat is the doctor.", new(Place.Farm), done =>
            [Friend("👩🏻‍⚕️", -650, done ? Pose.Mouth : Pose.Hold, .9f, holds: done ? null : "🩺"), done ? Friend("🐐", -80, Pose.Sit, 1.5f).OnFace(Pic("🩺", 0, 0, 0), .8f, .6f) : Friend("🐐", -280, Pose.Stand, .95f), done ? null : Sheet(Twice, 200, 90, 480)]),
        new("Hay, boots and buckets everywhere! What must the pigs do?", "tidy up", "walk the dog, sometimes", "They tidy up. What a clean farm!", new(Place.Farm), done =>
            [Friend("🐖", -500, done ? Pose.Hold : Pose.Sit, 1.25f, holds: done ? "🧹" : null), Friend("🐖", 60, done ? Pose.Cheer : Pose.Sleep, 1.1f), done ? null : AsOne(Pic("🌾", -790, -250, 280), Pic("old-boot", -220, -300, 230), Pic("🪣", 330, -270, 230), Pic("old-boot", 420, -190, 160), Pic("🌾", 270, -130, 200), Pic("🪣", -230, -160, 160))]),
        new("Jun has a lead in his hand. What does he want to do?", "walk the dog", "tidy up, often", "Walk the dog! But this is a sheep.", new(Place.Farm), done =>
            [Friend("jun", -600, done ? Pose.Shrug : Pose.Wave, 1.05f), done ? Lead(-480, -60, -170) : Stroke("M 0 0 Q 70 130 0 190 T 130 250", 16, "#E5484D").At(-480, -60), done ? Friend("🐑", 100, Pose.Stand, 1.3f) : Friend("🐕", 100, Pose.Sit, 1.5f)]));

    static Node Fence() => AsOne([Box(0, -170, 1960, 46, 8, "#FFFFFF", "#E3E9F2"), .. SideBySide(14, 150).Select(at => Box(at, -210, 52, 270, 14, "#FFFFFF", "#E3E9F2"))]);

    // One Saturday, and ten jobs.
    public Node V8()
    {
        Node toys = AsOne(Heap(-480)), plates = AsOne(Friend("dad", -620, Pose.Shrug, .95f), Table(-230, Ground, 400, 190), AsOne(Enumerable.Range(0, 6).Select(i => AsOne(Oval(-230, -140 + i * 46, 300, 84, "#FFFFFF", "#C6D3E3"), Oval(-250 + i * 31 % 50, -132 + i * 46, 190, 44, i % 2 == 0 ? "#B4532A" : "#7E9A3A"))))),
            leaves = AsOne([Friend("mum", -560, Pose.Shrug, .95f), .. Enumerable.Range(0, 5).Select(i => Pic("🍂", -340 + i * 90, -300 + i % 2 * 60, 170))]),
            brown = Pic(DeadPlant, -500, -110, 520), cooks = Friend("grandma", -620, Pose.Cook, .95f), crows = Friend("🐓", -620, Pose.Cheer, 1.2f),
            teddy = Friend("teddy", -560, Pose.Stand, 1.4f), waits = Friend("🐕", -500, Pose.Sit, 1.4f);
        var quiz = AskOnPages(Place.Kitchen, "owl",
            new QuestionPage("Where is my other shoe? This floor is a jungle!", "box", Page(Place.Bedroom,
                toys,
                Thing("box", "open-box", 200, 460, new Instead { of = toys }, Pic("open-box", 200, -140, 460), Friend("fox", -420, Pose.Cheer, 1.15f), Pic("👟", -420, 400, 230).Floating().Comes(.2f)),
                Thing("can", "watering-can #3D9BFF", 690, 340)),
                "It was on my head!"),
            new QuestionPage("Five ticks in one week. How often is that?", "often", Page(Place.Farm,
                crows,
                Week("always", Always, "🐓", 10),
                Week("often", Often, "🐓", 645)),
                "Often. At the weekend he sleeps, too.")
                .Then(Close(Place.Farm, Friend("🐓", 0, Pose.Sleep, 1.9f), Pic("💤", 430, 250, 330).Floating().Comes(.2f))),
            new QuestionPage("Somebody needs a tree and a ball.", "dog", Page(Place.Park,
                Spot("dog", -60, -150, 460, 420, Friend("🐕", -60, Pose.Sit, 1.4f), Friend("🐕", -60, Pose.Run, 1.3f).FacingRight().Walks(430, .1f), Pic("⚽", 330, -260, 170).Moves(800, -100, .1f, 1)),
                Spot("snail", -640, -200, 420, 330, Friend("snail", -640, size: 1.15f)),
                Spot("cat", 640, -200, 400, 300, Friend("🐈", 640, Pose.Sleep, 1.1f))),
                "The dog! And the ball runs away."),
            new QuestionPage("The plates are dirty. What does Dad need?", "sponge", Page(Place.Kitchen,
                plates,
                Thing("broom", "🧹", 660, 440),
                Thing("sponge", "🧽", 180, 400, new Instead { of = plates }, Friend("dad", -480, Pose.Wash, .95f).OnFace(Pic(Foam, 0, 0, 0), .2f, .86f), Pic("🫧", 60, 190, 330).Floating().Comes(.2f), Pic("🫧", 360, 30, 260).Floating().Comes(.5f))),
                "The plates are clean. And Dad has a beard!"),
            new QuestionPage("How often does a snowman have a hot bath?", "never", Page(Place.Bathroom,
                Pic("⛄", -540, 60, 520).Floating(), Pic("🛁", -540, -150, 560),
                Week("never", Never, "🛁", 40),
                Week("often", Often, "🛁", 650)).Bare(Furnishing.Bath),
                "Never! Where is he now?").Then(View(new(Place.Bathroom), 1.5f, 0, 60,
                    Pic("🎩", 60, 210, 380).Floating().Bobs(0, 30, .2f), Pic("🥕", -270, 150, 260).Floating().Bobs(0, 30, .5f), Pic("🛁", 0, -110, 1000), Friend("owl", 720, Pose.Shrug, 1.1f, -430).Feels(Feeling.Surprised)).Bare(Furnishing.Bath)),
            new QuestionPage("Grandma makes dumplings every Sunday. How often?", "once a week", Page(Place.Kitchen,
                cooks,
                Week("twice a week", Twice, "🥟", 60),
                Week("once a week", Once, "🥟", 665)),
                "Once a week, and they can fly!")
                .Then(Close(Place.Kitchen, Friend("grandma", -480, Pose.Catch, 1.15f, holds: "🥟").Feels(Feeling.Surprised), AsOne(Enumerable.Range(0, 5).Select(i => Pic("🥟", -250, -100, 330).Floating().Moves(-60 + i * 190, 270 - i * 2 % 3 * 200, .1f + i * .1f, .7f).Wobbles(9, 1))))),
            new QuestionPage("Leaves in the kitchen! What does Mum need?", "broom", Page(Place.Kitchen,
                leaves,
                Thing("broom", "🧹", 180, 460, new Instead { of = leaves }, Friend("mum", -560, Pose.Sweep, .95f), Pic("autumn tree", 160, 60, 820).Comes(.3f)),
                Thing("sponge", "🧽", 680, 340)),
                "Out, tree! You live in the garden."),
            new QuestionPage("The plant is brown and thirsty.", "can", Page(Place.Classroom,
                brown,
                Thing("box", "open-box", 60, 340),
                Thing("can", "watering-can #3D9BFF", 620, 440, new Instead { of = brown }, Pic("watering-can #3D9BFF", 30, 260, 400).Floating().Turned(30), Pic("🪴", -500, -80, 560), Friend("🐒", -500, Pose.Cheer, .7f, 160).Floating().Comes(.4f).Meant())),
                "Green again! And a monkey lives in it."),
            new QuestionPage("Put Teddy to bed, too.", "bed", Page(new Backdrop(Place.Bedroom, Mood.Night),
                teddy,
                Spot("bed", 200, -110, 720, 440, Pic("🛏️", 200, -110, 700), new Instead { of = teddy }, Pic("🛏️", 200, -110, 700), Pic("🧸", 60, 50, 300).Floating(), Pic("💤", 330, 200, 170).Floating().Comes(.3f), Friend("jun", -560, Pose.Hush, 1.1f).Wears(Clothes.Pyjamas)),
                Thing("box", "open-box", 770, 300)),
                "Good night, Teddy. The room is tidy!"),
            new QuestionPage("He wants to go out. Who has the lead?", "Jun", Page(Place.Street,
                waits,
                Spot("Jun", 130, -60, 400, 580, AsOne(Friend("jun", 130, Pose.Wave, 1.1f), Stroke("M 0 0 Q -60 -190 -170 -150", 16, "#E5484D").At(20, -90)),
                    new Instead { of = waits }, AsOne(Friend("🐕", -330, Pose.Run, 1.3f), Lead(-180, 190, -150), Friend("jun", 330, Pose.Run, 1.1f).Feels(Feeling.Laughs)).Moves(-160, 0, .1f, 1.5f)),
                Spot("mum", 640, -40, 380, 620, Friend("mum", 640, Pose.Sweep, .95f))),
                "Jun has it. Wait for me!"));
        // Fox has put everything into his cupboard again, and it doesn't stay there.
        Sprite[] done = ["👟", "🪣", "⚽", "🍽️", "🎩", "🥟", "🍂", "🪴", "🧸", "🦴"];
        return WithCounter(quiz, Page(Place.Bedroom,
                Full(560, 1.3f).Grows(1.08f, .3f, .5f).Grows(1, .9f, .3f).Grows(1.1f, 1.3f, .5f),
                Friend("owl", -560, Pose.Clap, 1.1f), Friend("fox", -60, Pose.Bow, 1.1f),
                AsOne(done.Select((thing, i) => Pic(thing, 560, 60, 230).Floating().Comes(1.7f + i * .06f).Moves(230 + i % 5 * 150, -290 + i / 5 * 170, 1.7f + i * .06f, .5f)))))
            .Ends("owl", "All ten jobs are done! Fox, what's that noise?");
    }
}
