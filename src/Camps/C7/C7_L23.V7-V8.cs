namespace Kestova.Camps;

// Who is busy, who is free, and who is on the phone with the moon.
public sealed partial class C7_L23
{
    /// <summary>Panda and his hammock, and who else wants to lie in it.</summary>
    static Node Hammock(float x, float y, float size, params IEnumerable<IPiece?> with) => AsOne([Pic("hammock", x, y, size), Pic("🐼", x - size * .13f, y + size * .05f, size * .36f), .. with]);

    /// <summary>They sit behind a long table with papers and cups.</summary>
    static Node AtATable(float x, float foot, float step, float size, params IReadOnlyList<Node> who) => AsOne(
    [
        .. who.Zip(SideBySide(who.Count, step), (one, aside) => one.At(x + aside, foot + 60)),
        Table(x, foot, who.Count * step + 60, 250 * size),
        .. SideBySide(who.Count, step).Select((aside, i) => Pic(i % 2 == 0 ? "📄" : "☕", x + aside + 70, foot + 250 * size + 35, 100)),
    ]);

    // Everybody is seen with what kept them from the kite.
    static Node Mum(float x, params IEnumerable<IPiece?> found) => Spot("Mum", x, -20, 360, 640, Friend("mum", x, Pose.Phone, 1), [Friend("mum", x, Pose.Phone, 1).Feels(Feeling.Laughs), .. found]);

    static Node Grandpa(float x, params IEnumerable<IPiece?> found) => Spot("Grandpa", x, -20, 360, 640, Friend("grandpa", x, Pose.Hold, 1, holds: "🔧"), [Friend("grandpa", x, Pose.Cheer, 1), .. found]);

    static Node Grandma(float x, params IEnumerable<IPiece?> found) => Spot("Grandma", x, -20, 360, 640, Friend("grandma", x, Pose.Hold, 1, holds: "🎂"), [Friend("grandma", x, Pose.Hold, 1, holds: "🎂").Feels(Feeling.Laughs), .. found]);

    static Node Mei(float x, params IEnumerable<IPiece?> found) => Spot("Mei", x, -60, 360, 560, Friend("mei", x, Pose.PlayTheViolin, 1), [Friend("mei", x, Pose.PlayTheViolin, 1), .. found]);

    static QuestionPage[] WhoWasIt()
    {
        QuestionPage[] asked =
        [
            new QuestionPage("Who is talking till three?", "Mum", Page(Place.LivingRoom,
                Clock(3, 0, -290, 330, 240),
                Mum(60, Clock(4, 0, -290, 330, 240).Comes(.8f)), Grandpa(-700), Mei(640)),
                "Oh! Now it's four.").Then(View(Place.LivingRoom, 1.3f, 0, 60,
                    Friend("mum", -330, Pose.Phone, 1.1f).Feels(Feeling.Laughs), Clock(3, 0, 430, 60, 620))),
            new QuestionPage("Who can catch a wooden bird?", "Grandpa", Page(Place.Room,
                Pic("🕰️", -330, 60, 430),
                Grandma(600),
                Grandpa(120, Pic("🐦", -330, 150, 150).Moves(120, 420, .2f, .7f)), Mei(-720)),
                "It's sitting on his head!").Then(View(Place.Room, 1.3f, 0, 60,
                    Pic("🕰️", -520, 60, 640).Floating(), Friend("grandpa", 260, Pose.Shrug, 1.05f))),
            new QuestionPage("Whose meeting smells of cake?", "Grandma", Page(Place.Kitchen,
                Mei(-600), Grandpa(560),
                Grandma(-20, Friend("🐈", 270, Pose.Wave, .6f).Comes(.3f), Friend("mouse", -290, Pose.Beg, .6f).FacingRight().Comes(.6f))),
                "More and more friends have a meeting!").Then(View(Place.Kitchen, 1.2f, 0, 60,
                    Friend("grandma", 0, Pose.Hold, 1.15f, holds: "🎂").Feels(Feeling.Laughs),
                    Friend("🐈", 420, Pose.Wave, .95f))),
            new QuestionPage("Who plays the same song for an hour?", "Mei", View(Place.Street, Mood.Evening, 1.2f, 0, 40,
                Grandma(-620), Mum(620),
                Mei(0, Pic("🎶", -230, 260, 190).Comes(.2f), Friend("🐕", 300, Pose.Sing, .6f).Comes(.4f), Pic("🎵", 330, 230, 150).Comes(.7f))),
                "Oh no! Now the dog is singing, too.").Then(View(Place.Street, Mood.Evening, 1.5f, 0, 60,
                    Friend("mei", -360, Pose.PlayTheViolin, 1.3f), Pic("🎶", 0, 250, 280).Comes(.2f))),
            new QuestionPage("Who makes the wind?", "Dad", Page(Place.Hills,
                Mei(-700),
                Spot("Dad", 0, -200, 760, 330, Friend("dad", 0, Pose.Lie, 1.15f), Friend("dad", 0, Pose.Lie, 1.15f), Wind(-230, 60).Comes(.1f).Moves(-100, 260, .2f, 1), Pic(Kite, -60, 0, 330).Comes(.3f).Moves(60, 330, .4f, 1.4f)),
                Grandpa(730)),
                "Rrr … pff! Up it goes.").Then(View(Place.Hills, 1.5f, 0, 60,
                    Friend("dad", -100, Pose.Lie, 1.4f))),
            new QuestionPage("What flies over the hill in the end?", "kite", View(Place.Hills, Mood.Evening, 1.4f, 0, 60,
                Spot("chair", -520, -170, 380, 400, Pic("broken-chair", -520, -170, 420)),
                Spot("kite", 60, -130, 430, 430, Pic(Kite, 60, -130, 460).Turned(40), Pic(Kite, 60, -130, 460).Moves(330, 250, .1f, 1.6f), Friend("jun", -60, Pose.Cheer, .9f).Comes(.2f)),
                Spot("radio", 610, -200, 360, 330, Pic("📻", 610, -200, 380))),
                "My kite! At last.").Then(View(Place.Hills, Mood.Evening, 1.6f, 0, 60,
                    AsOne(new[] { "mei", "mum", "grandpa" }.Select((who, i) => Friend(who, 90 + i * 300, Pose.Run, .66f).Walks(10 + i * 300, .2f))), Pic(Kite, 330, 270, 520).Bobs(0, 50, .2f, 1))),
        ];
        // What the reply tells is seen with it.
        Node[] told =
        [
            Clock(4, 0, 430, 60, 620).Wobbles(8, .1f),
            Pic("🐦", -520, 200, 230).Moves(260, 370, .1f, .8f),
            AsOne(Friend("mouse", -420, Pose.Beg, .95f).FacingRight().Comes(.1f), Friend("🐕", 740, Pose.Beg, .95f).Comes(.5f), Friend("bear", -760, Pose.Beg, 1).FacingRight().Comes(.9f)),
            AsOne(Friend("🐕", 380, Pose.Sing, 1.3f), Pic("🎵", 740, 230, 230).Comes(.4f)),
            AsOne(Wind(400, 0).Comes(.1f).Moves(560, 260, .2f, 1), Pic(Kite, 400, -60, 400).Moves(600, 250, .2f, 1.4f)),
            Friend("jun", -360, Pose.Cheer, 1.15f),
        ];
        foreach (var (page, then) in asked.Zip(told))
            foreach (var spot in page.Spots)
                spot.Add(Later("sel", spot.Name == page.Answer ? AsOne(then).At(-spot.Position.X, -spot.Position.Y) : AsOne()));
        return asked;
    }

    public Node V7() => AskOnPages(Place.Garden, "mouse",
        new QuestionPage("Who is busy this morning?", "bee", View(Place.Meadow, 1.4f, 0, 60,
            Pic("🌻", 60, -170, 480), Pic("🌻", 400, -210, 400),
            Spot("bee", 60, 190, 480, 400, Pic("🐝", 60, 180, 420),
                Pic("🐝", 60, 180, 420).Moves(430, 90, .1f, .5f).Moves(60, 200, .7f, .5f).Moves(-330, 60, 1.3f, .5f), Pic("🍯", -330, -230, 260).Comes(1.6f)),
            Spot("snail", -620, -200, 420, 330, Friend("snail", -620, size: 1.2f).Feels(Feeling.Asleep)),
            Spot("cat", 760, -250, 330, 260, Friend("🐈", 760, Pose.Sleep, .9f))),
            "Bees are busy in spring.").Then(View(Place.Meadow, 1.7f, 0, 60,
                Pic("🌻", -620, -130, 620), Pic("🌻", 620, -130, 620),
                Pic("🍯", 0, -230, 430),
                AsOne(Enumerable.Range(0, 5).Select(i => Pic("🐝", 620 - i % 2 * 1240, 150, 260).Moves(0, 30 + i * 45, .1f + i * .3f, .5f).Moves(-620 + i % 2 * 1240, 130, .7f + i * .3f, .5f))))),
        new QuestionPage("It's Sunday. Who is free?", "postman", Page(Place.Beach,
            Spot("postman", 0, -70, 520, 620, AsOne(Pic("⛱️", 130, 60, 620), Friend("panda", -20, Pose.SitOnTheGround, 1.2f, wears: "peaked-cap")),
                AsOne(Pic("⛱️", 130, 60, 620), Friend("panda", -20, Pose.SitOnTheGround, 1.2f, wears: "peaked-cap").Feels(Feeling.Happy)), Friend("🦀", -330, Pose.Hold, .6f, holds: "✉️").Comes(.3f)),
            Spot("baker", -640, -60, 340, 580, Friend(BakerHead, -600, Pose.Carry, .82f, holds: "🥖")),
            Spot("Grandpa", 660, -60, 340, 580, Friend("grandpa", 660, Pose.Dig, .95f))),
            "The postman is free. But the crab has a letter for him!").Then(View(Place.Beach, 1.5f, 0, 60,
                Pic("⛱️", 430, 60, 860), Friend("panda", 260, Pose.SitOnTheGround, 1.3f, wears: "peaked-cap").Feels(Feeling.Surprised),
                Friend("🦀", -900, Pose.Hold, 1.1f, holds: "✉️").Moves(-430, Ground, .1f, 1.2f))),
        new QuestionPage("Who is having a meeting?", "ants", View(Place.Garden, 1.7f, 0, 80,
            Spot("ants", -80, -60, 900, 620, AsOne([Pic("🍰", -80, -60, 480), .. Ants(Pose.Stand)]),
                Pic("🍰", -80, -60, 480).Moves(-80, 20, .3f, .5f).Moves(320, 20, 1, 2), AsOne(Ants(Pose.Cheer)).Moves(400, 0, 1, 2)),
            Spot("ladybird", 800, -270, 260, 260, Friend("🐞", 800, Pose.Sleep, .6f)),
            Spot("snail", -780, -250, 300, 300, Friend("snail", -780, size: .6f))),
            "A meeting about our cake! Stop!").Then(View(Place.Garden, 1.9f, 0, 80,
                AsOne([Pic("🍰", 0, 60, 620).Floating(), .. SideBySide(4, 260).Select((x, i) => Friend("🐜", x, Pose.Carry, .8f, -400))]).At(-260, 0).Moves(330, 0, .1f, 3),
                Friend("jun", -640, Pose.Run, 1))),
        new QuestionPage("What must Dad repair?", "printer", Page(Place.Room,
            Friend("dad", -520, Pose.Shrug, 1),
            Spot("printer", 60, -130, 480, 460, AsOne(Pic("🖨️", 60, -130, 500), Pic("smoke", 60, 190, 330)),
                AsOne([Pic("🖨️", 60, -130, 500).Wobbles(8, .1f), .. Enumerable.Range(0, 6).Select(i => Pic("📄", 60, 60, 170).Comes(.1f + i * .2f).Moves(-160 + i * 170, 330 - i % 2 * 140, .15f + i * .2f, .6f))])),
            Spot("lamp", 440, -140, 260, 420, Pic("lamp", 440, -140, 420)),
            Spot("teddy", 760, -210, 280, 320, Friend("teddy", 760, Pose.Stand, .9f))),
            "Dad can repair everything but the printer.").Then(View(Place.Room, 1.3f, 0, 40,
                Pic("🖨️", 330, -130, 760).Wobbles(8, .1f).Wobbles(8, 1),
                AsOne(Enumerable.Range(0, 8).Select(i => Pic("📄", 330, 60, 220).Comes(.1f + i * .15f).Moves(-800 + i * 220, 300 - i % 3 * 130, .15f + i * .15f, .6f))),
                Friend("dad", -400, Pose.Fall, 1))),
        new QuestionPage("It's late. Who is on the phone?", "mouse", View(Place.Hills, Mood.Night, 1.3f, 0, 60,
            Spot("mouse", 60, -60, 420, 560, Friend("mouse", 60, Pose.Phone, 1.25f),
                Friend("mouse", 60, Pose.Phone, 1.25f).Feels(Feeling.Laughs), AsOne(Pic("🌝", 440, 300, 330), Pic("📞", 300, 290, 150)).Comes(.3f)),
            Spot("owl", -480, -60, 360, 560, Friend("owl", -480, Pose.Read, 1)),
            Spot("bear", 620, -150, 480, 420, AsOne(Pic("⛺", 620, -160, 560), Pic("💤", 790, 130, 170)))),
            "I'm on the phone to the moon!").Then(View(Place.Hills, Mood.Night, 1.5f, 0, 60,
                Friend("mouse", -430, Pose.Phone, 1.5f).Feels(Feeling.Laughs), Pic("🌝", 400, 110, 640).Wobbles(6, .3f), Pic("📞", 130, 0, 260).Comes(.2f))));

    static IEnumerable<Node> Ants(Pose pose) => new[] { -500f, -330, 170, 340 }.Select((x, i) => Friend("🐜", x, pose, i % 3 == 0 ? .75f : .62f, i % 3 == 0 ? -350 : -240));

    static Node PhoneBox(float x) => AsOne([
        Box(x, 0, 560, 760, 20, "#E5484D", "#B4262F"), Box(x, 405, 620, 70, 24, "#E5484D", "#B4262F"), Box(x, 330, 400, 70, 10, "#FFF6E4", "#E8D2AE"), Pic("📞", x, 330, 80),
        Box(x, -30, 420, 600, 10, "#DDF4FF", "#A9D8F2"),
        .. new[] { -140f, 140 }.Select(bar => Box(x + bar, -30, 12, 600, 0, "#D63A42")), .. new[] { 190f, 80 }.Select(bar => Box(x, bar, 420, 12, 0, "#D63A42")),
        Box(x + 248, -40, 22, 130, 10, "#FFD257", "#D99A2B")]);

    // With each right answer one more kite is in the air.
    public Node V8()
    {
        var part = new C7_L23_V8();
        var scene = MissingWords.Ask(part, Place.Street,
            new("From flower to flower! They have no time.", "busy", "free, asleep, on the phone", "Busy as bees!", new(Place.Meadow), done =>
            [
                .. SideBySide(3, 380).Select(x => Pic("🌻", x - 200, -130, 430)),
                .. SideBySide(3, 380).Select((x, i) => Pic("🐝", x - 200, 190 + i % 2 * 60, 260).Bobs(0, 40, .1f + i * .2f)),
                done ? Pic("🐝", -800, 60, 300).Moves(340, 60, .1f, 2) : null,
                done ? Pic("💼", -800, -80, 150).Moves(340, -80, .1f, 2) : null,
            ]),
            new("\"Hello? Hello?\" Where is she?", "on the phone", "in a meeting, asleep, free", "She's on the phone to Aunt Lily.", new(Place.LivingRoom), done =>
            [
                Friend("mum", -400, Pose.Phone, 1.05f),
                done ? AsOne(Oval(190, 130, 560, 560, "#FFF1B8"), Group("aunt", 190, 130, 520, 520, new Mask { Radius = 260 }, Friend("👩🏻‍🦰", 0, Pose.Phone, .95f, -400))).Comes(.1f) : null,
            ]),
            new("She's just sitting in the sun. Can she come at six?", "free", "busy, asleep, in a meeting", "Yes, she's free. And she's leaving now!", new(Place.Beach), done =>
            [
                Pic("⛱️", 230, 90, 560),
                done ? Friend("snail", -260, size: 1.6f).Feels(Feeling.Happy).Moves(-380, Ground, .1f, 4) : Friend("snail", -260, size: 1.6f),
                Pic("🥤", 60, -230, 260),
            ]),
            new("Smoke! What must he do?", "repair", "free, asleep, on the phone", "He can repair it. His lunch was in there!", new(Place.Street), done =>
            [
                Pic("🚗", 60, -50, 760),
                Friend("grandpa", -620, done ? Pose.Cheer : Pose.Hold, .95f, holds: done ? null : "🔧"),
                done ? Pic("🥪", -200, 60, 240).Moves(-330, 190, .1f, .6f) : Pic("smoke", -170, 230, 330),
            ]),
            new("They're all talking at one table. Where are they?", "in a meeting", "on the phone, asleep, free", "They're in a meeting about flies.", new(Place.River), done =>
            [
                AtATable(-200, Ground, 320, .8f, [.. Enumerable.Range(0, 4).Select(i => Friend("🐾🐸", 0, done ? Pose.Cheer : Pose.Sit, .95f))]),
                done ? Pic("🪰", -700, 380, 150).Moves(240, 290, .1f, 2) : null,
            ]),
            new("Shh! Why doesn't he answer?", "asleep", "busy, on the phone, in a meeting", "He's asleep, and the wind is good.", new(Place.Hills), done =>
            [
                Friend("dad", -200, Pose.Lie, 1.15f),
                done ? Pic(Kite, -330, 60, 330).Moves(60, 290, .1f, 1.5f) : Pic(Kite, 330, -240, 280).Turned(50),
            ]),
            new("Soup for forty friends! Can he play chess?", "busy", "free, asleep, on the phone", "No, he's busy. And now Jun is busy, too!", new(Place.Kitchen), done =>
            [
                Friend(BakerHead, -600, Pose.Cook, .92f),
                Friend("jun", done ? 130 : 260, done ? Pose.Cook : Pose.Hold, 1, holds: done ? null : "chessboard").FacingRight(),
            ]),
            new("The robot says nothing. Jun takes a spanner.", "repair", "on the phone, free, asleep", "He can repair him. Beep, thank you!", new(Place.Room), done =>
            [
                Friend("jun", -520, done ? Pose.Clap : Pose.Hold, 1.1f, holds: done ? null : "🔧"),
                Friend("robot", 100, done ? Pose.Dance : Pose.Shoulders, 1.1f).Feels(done ? Feeling.Laughs : Feeling.Sad),
                done ? Pic("🎵", 400, 300, 170).Comes(.3f) : Pic("smoke", 120, 400, 230),
            ]),
            new("No lessons from morning to evening! The teacher is …", "free", "busy, in a meeting, on the phone", "She's free. Let's swing!", new(Place.Playground), done =>
            [
                done ? AsOne(Stretched("scenery/swing", -190, -20, 620, 680), Friend("owl", -190, Pose.Sit, .8f, -150).Floating().Feels(Feeling.Laughs)) : Friend("owl", -190, Pose.Drink, 1.1f, holds: "🥤"),
                Friend("🐈", 330, done ? Pose.Cheer : Pose.Sleep, .8f),
            ]),
            new("Bear is waiting. Where is Fox?", "on the phone", "free, asleep, in a meeting", "He's on the phone to the pizza shop.", new(Place.Street), done =>
            [
                Friend("bear", -560, done ? Pose.Hold : Pose.Think, 1.05f, holds: done ? "whole-pizza" : null),
                PhoneBox(100), Friend("fox", 100, Pose.Phone, .84f, -300),
            ]));
        // They fly between the counter and the words.
        foreach (var (i, at) in InRows(10, 5, 84, 110, 735, 250).Index()) scene.Add(Named($"kite {i}", Pic(Kite, at.X, at.Y + i % 2 * 16, 116)).With(answer: i + 1));
        return WithCounter(scene, part, Page(Place.Hills,
            [
                .. SideBySide(10, 180).Select((x, i) => Pic(Kite, x, 400 - i % 3 * 90, 190)),
                Friend("mei", -640, Pose.Cheer, 1),
                Friend("dad", 0, Pose.Lie, 1.2f),
                Friend("jun", 760, Pose.Cheer, 1),
            ]))
            .Ends("jun", "Ten kites in the air! Thank you, Dad.");
    }
}
