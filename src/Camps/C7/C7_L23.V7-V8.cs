/*
 * Builds two pages of questions, V7 and V8, the questions that V4 asks after its story, and the
 * drawings they share. In V7 and WhoWasIt a question is a page of named spots, and the answer is
 * the name of the right spot; in V8 it is a sentence with a missing word and a scene drawn once
 * before and once after the answer. WhoWasIt first makes its pages and then hangs a second layer
 * on their spots, so its two lists must stay in step. Hammock and AtATable also serve the word
 * pictures and the stories of the other pages.
 */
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

    // What kept them from the kite has been told. Until one is found, all three do the same.
    static Node[] Kept(Pose pose, params string[] names) => [.. SideBySide(names.Length, 600).Zip(names, (x, name) => Spot(name, x, -20, 360, 640, Friend(name.ToLowerInvariant(), x, pose, 1)))];

    /// <summary>
    /// Gives V4 its six questions about the people in its story. The pages are built first, without
    /// what is seen during the reply; that is listed apart and added to the spots at the end,
    /// because C7_L23_V4 works with a child named "sel" and the spots have none until then.
    /// </summary>
    static QuestionPage[] WhoWasIt()
    {
        // The second argument must be the name of a spot on the page, capitals included, for the
        // loop below compares the two as they stand. Kept names its spots as they are given and
        // lowers the name just for the picture: "Mum" makes a spot "Mum" with the figure "mum".
        // The three in a row share one pose, so the picture doesn't give the answer away. The page
        // in Then is what comes after the question.
        QuestionPage[] asked =
        [
            new QuestionPage("Who is on the phone till three?", "Mum", Page(Place.LivingRoom,
                Kept(Pose.Shrug, "Mum", "Grandpa", "Mei")),
                "Oh! Now it's four.").Then(View(Place.LivingRoom, 1.3f, 0, 60,
                    Friend("mum", -330, Pose.Phone, 1.1f).Feels(Feeling.Laughs), Clock(3, 0, 430, 60, 620))),
            new QuestionPage("Who can catch a wooden bird?", "Grandpa", Page(Place.Room,
                Kept(Pose.PointUp, "Grandma", "Mei", "Grandpa")),
                "It's sitting on his head!").Then(View(Place.Room, 1.3f, 0, 60,
                    Table(-520, Ground, 720, 130), Pic("🕰️", -520, 60, 640).Floating(), Friend("grandpa", 260, Pose.Shrug, 1.05f))),
            new QuestionPage("Whose meeting smells of cake?", "Grandma", Page(Place.Kitchen,
                Kept(Pose.Clap, "Mei", "Grandma", "Grandpa")),
                "More and more friends are coming to the meeting!").Then(View(Place.Kitchen, 1.2f, 0, 60,
                    Friend("grandma", 0, Pose.Hold, 1.15f, holds: "🎂").Feels(Feeling.Laughs),
                    Friend("🐈", 420, Pose.Wave, .95f))),
            new QuestionPage("Who's playing the same song again and again?", "Mei", View(Place.Street, Mood.Evening, 1.2f, 0, 40,
                Kept(Pose.Dance, "Mei", "Mum", "Grandma")),
                "Oh no! Now the dog is singing, too.").Then(View(Place.Street, Mood.Evening, 1.5f, 0, 60,
                    Friend("mei", -360, Pose.PlayTheViolin, 1.3f), Pic("🎶", 0, 250, 280).Comes(.2f))),
            new QuestionPage("Who's making the wind?", "Dad", Page(Place.Hills,
                Kept(Pose.Laugh, "Mei", "Grandpa", "Dad")),
                "Rrr … pff! Up it goes.").Then(View(Place.Hills, 1.5f, 0, 60,
                    Friend("dad", -100, Pose.Lie, 1.4f))),
            new QuestionPage("It has no wings. What's flying over the hill?", "kite", View(Place.Hills, Mood.Evening, 1.4f, 0, 60,
                Spot("bird", -560, 150, 400, 400, Pic("flying-gull", -560, 150, 400).Floating(), []),
                Spot("kite", 30, 150, 400, 400, Pic(Kite, 30, 150, 400), Pic(Kite, 30, 60, 460).Moves(330, 250, .1f, 1.6f), Friend("jun", -60, Pose.Cheer, .9f).Comes(.2f)),
                Spot("plane", 620, 150, 400, 400, Pic("✈️", 620, 150, 400).Floating(), [])),
                "My kite! At last.").Then(View(Place.Hills, Mood.Evening, 1.6f, 0, 60,
                    AsOne(new[] { "mei", "mum", "grandpa" }.Select((who, i) => Friend(who, 90 + i * 300, Pose.Run, .66f).Walks(10 + i * 300, .2f))), Pic(Kite, 330, 200, 480).Bobs(0, 50, .2f, 1))),
        ];
        // What the reply tells is seen with it.
        Node[] told =
        [
            Clock(4, 0, 430, 60, 620).Wobbles(8, .1f),
            Pic(cuckoo, -520, 200, 230).Moves(260, 370, .1f, .8f),
            AsOne(Friend("mouse", -420, Pose.Beg, .95f).FacingRight().Comes(.1f), Friend("🐕", 740, Pose.Beg, .95f).Comes(.5f), Friend("bear", -760, Pose.Beg, 1).FacingRight().Comes(.9f)),
            AsOne(Friend("🐕", 380, Pose.Sing, 1.3f), Pic("🎵", 740, 230, 230).Comes(.4f)),
            AsOne(Wind(400, 0).Comes(.1f).Moves(560, 260, .2f, 1), Pic(Kite, 400, -60, 400).Moves(600, 250, .2f, 1.4f)),
            Friend("jun", -360, Pose.Cheer, 1.15f),
        ];
        // The two lists are joined by position, six and six; Zip stops at the shorter one, so a
        // question without its scene would get no "sel" at all. Each spot gets that layer, but on
        // the wrong ones it is empty. The scene is drawn in the measures of the page while the
        // layer belongs to the spot, so it is moved back by the spot's position: under a spot at
        // 30, 150 it goes to -30, -150, and Jun still stands at -360. The extra AsOne takes that
        // shift and leaves the scene's own place and movement alone.
        foreach (var (page, then) in asked.Zip(told))
            foreach (var spot in page.Spots)
                spot.Add(Later("sel", spot.Name == page.Answer ? AsOne(then).At(-spot.Position.X, -spot.Position.Y) : AsOne()));
        return asked;
    }

    /// <summary>
    /// Five questions, with the answers "bee", "postman", "ants", "printer" and "mouse", each the
    /// name of a spot on its own page. The pages in Then count their movements from the index. Bees
    /// 0, 2 and 4 start at 620 and end at -620, the odd ones go the other way, and they meet the
    /// honey at 0 between; a first flight of .5 begins .6 before the second, so the two don't
    /// overlap. The eight letters leave the printer .15 apart and land from -800 to 740, at heights
    /// of 300, 170 and 40 in turn.
    /// </summary>
    public Node V7() => AskOnPages(Place.Garden, "mouse",
        new QuestionPage("Who is busy with honey this morning?", "bee", View(Place.Meadow, 1.4f, 0, 60,
            Pic("🌻", -560, -170, 480), Pic("🌻", 0, -170, 480), Pic("🌻", 560, -170, 480),
            Spot("butterfly", -560, 190, 400, 400, Pic("🦋", -560, 180, 360)),
            Spot("bee", 0, 190, 400, 400, Pic("🐝", 0, 180, 360)),
            Spot("ladybird", 560, 190, 400, 400, Pic("🐞", 560, 180, 360))),
            "The bees are busy this morning.").Then(View(Place.Meadow, 1.7f, 0, 60,
                Pic("🌻", -620, -130, 620), Pic("🌻", 620, -130, 620),
                Pic("🍯", 0, -230, 430),
                AsOne(Enumerable.Range(0, 5).Select(i => Pic("🐝", 620 - i % 2 * 1240, 150, 260).Moves(0, 30 + i * 45, .1f + i * .3f, .5f).Moves(-620 + i % 2 * 1240, 130, .7f + i * .3f, .5f))))),
        new QuestionPage("There are no letters on Sunday. Who is free?", "postman", Page(Place.Beach,
            Spot("baker", -600, -60, 340, 580, Friend(BakerHead, -600, Pose.Hold, .82f, holds: "🥖")),
            Spot("postman", 0, -60, 340, 580, AsOne(Friend("panda", 0, Pose.Stand, .92f, wears: "🧢").Dressed("#3F7FD8"), Pic("✉️", 120, -200, 130).Turned(-14), Pic("✉️", 190, -190, 130).Turned(12), Pic("sack", 155, -285, 190))),
            Spot("Grandpa", 600, -60, 340, 580, Friend("grandpa", 600, Pose.Hold, .95f, holds: "🔧"))),
            "The postman is free. But the crab has a letter for him!").Then(View(Place.Beach, 1.5f, 0, 60,
                Pic("⛱️", 430, 60, 860), Friend("panda", 260, Pose.SitOnTheGround, 1.3f, wears: "🧢").Dressed("#3F7FD8").Feels(Feeling.Surprised),
                Friend("🦀", -900, Pose.Hold, 1.1f, holds: "✉️").Moves(-430, Ground, .1f, 1.2f))),
        new QuestionPage("Who is having a meeting about our cake?", "ants", View(Place.Garden, 1.7f, 0, 80,
            Table(0, -170, 460, 170), Pic("🍰", 0, 110, 250),
            Three("snails", "snail", Pose.Kick, "⚽", -590), Three("ants", "🐜", Pose.Explain, "📄", 0), Three("ladybirds", "🐞", Pose.Sleep, "💤", 590)),
            "A meeting about our cake! Stop!").Then(View(Place.Garden, 1.9f, 0, 80,
                AsOne([Pic("🍰", 0, 60, 620).Floating(), .. SideBySide(4, 260).Select((x, i) => Friend("🐜", x, Pose.Carry, .8f, -400))]).At(-260, 0).Moves(330, 0, .1f, 3),
                Friend("jun", -640, Pose.Run, 1))),
        new QuestionPage("Dad's letters aren't coming out. What must he repair?", "printer", Page(Place.Room,
            Spot("printer", -400, -130, 400, 400, Pic("🖨️", -400, -130, 400)),
            Spot("radio", 60, -130, 400, 400, Pic("📻", 60, -130, 400)),
            Spot("lamp", 520, -130, 400, 400, Pic("lamp", 520, -130, 400))),
            "Dad can repair everything but the printer.").Then(View(Place.Room, 1.3f, 0, 40,
                Pic("🖨️", 330, -130, 760).Wobbles(8, .1f).Wobbles(8, 1),
                AsOne(Enumerable.Range(0, 8).Select(i => Pic("📄", 330, 60, 220).Comes(.1f + i * .15f).Moves(-800 + i * 220, 300 - i % 3 * 130, .15f + i * .15f, .6f))),
                Friend("dad", -400, Pose.Fall, 1))),
        new QuestionPage("It's late. Who is on the phone?", "mouse", View(Place.Hills, Mood.Night, 1.3f, 0, 60,
            Spot("owl", -560, -60, 360, 560, Friend("owl", -560, Pose.Read, 1)),
            Spot("mouse", 0, -60, 360, 560, Friend("mouse", 0, Pose.Phone, 1)),
            Spot("bear", 560, -60, 360, 560, Friend("bear", 560, Pose.Drink, 1))),
            "I'm on the phone to the moon!").Then(View(Place.Hills, Mood.Night, 1.5f, 0, 60,
                Friend("mouse", -430, Pose.Phone, 1.5f).Feels(Feeling.Laughs), Pic("🌝", 400, 110, 640).Wobbles(6, .3f), Pic("📞", 130, 0, 260).Comes(.2f))));

    // Three of a kind, and what they do.
    static Node Three(string name, string who, Pose does, Sprite with, float x) => Spot(name, x, -180, 540, 420, AsOne(
        AsOne(SideBySide(3, 150).Select(aside => Friend(who, x + aside, does, .7f, -290))), Pic(with, x, with.Name == "💤" ? 0 : -340, 150)));

    /// <summary>
    /// Painted from back to front, so the order of the boxes matters: the red body, roof and sign
    /// come first, then the pane, then the bars across it and the handle. The bars are as long as
    /// the pane, 600 upright and 420 across, and must change with it. The handle lies 237 to 259
    /// from the middle, between the pane's edge at 210 and the body's at 280. Everything hangs on
    /// x, but the heights are fixed. The caller draws whoever is inside after the box, or the pane
    /// would cover them.
    /// </summary>
    static Node PhoneBox(float x) => AsOne([
        Box(x, 0, 560, 760, 20, "#E5484D", "#B4262F"), Box(x, 405, 620, 70, 24, "#E5484D", "#B4262F"), Box(x, 330, 400, 70, 10, "#FFF6E4", "#E8D2AE"), Pic("📞", x, 330, 80),
        Box(x, -30, 420, 600, 10, "#DDF4FF", "#A9D8F2"),
        .. new[] { -140f, 140 }.Select(bar => Box(x + bar, -30, 12, 600, 0, "#D63A42")), .. new[] { 190f, 80 }.Select(bar => Box(x, bar, 420, 12, 0, "#D63A42")),
        Box(x + 248, -40, 22, 130, 10, "#FFD257", "#D99A2B")]);

    // With each right answer one more kite is in the air.
    public Node V8()
    {
        // One part goes to both MissingWords.Ask and WithCounter, so the questions and the counter
        // work on the same object. It goes on to the next question after a wrong answer, which is
        // why a question gets one try.
        var part = new C7_L23_V8();
        // A question gives the sentence, the right word, the wrong ones in one string with commas
        // between, the reply, the backdrop and a function that draws the scene. That function is
        // given false for the scene before the answer and true for the one after it, and a null in
        // its list stands for nothing there. So the smoke over the car gives way to a flying
        // sandwich, and Grandpa goes from thinking to holding a tool. There are ten questions, and
        // the tens in the kites below and on the closing page follow from that.
        var scene = MissingWords.Ask(part, Place.Street,
            new("From flower to flower! They have no time.", "busy", "free, asleep, on the phone", "Busy as bees!", new(Place.Meadow), done =>
            [
                .. SideBySide(3, 380).Select(x => Pic("🌻", x - 200, -130, 430)),
                .. SideBySide(3, 380).Select((x, i) => Pic("🐝", x - 200, 190 + i % 2 * 60, 260).Bobs(0, 40, .1f + i * .2f)),
                done ? Pic("🐝", -800, 60, 300).Moves(340, 60, .1f, 2) : null,
                done ? Pic("💼", -800, -80, 150).Moves(340, -80, .1f, 2) : null,
            ]),
            new("\"Hello? Hello?\" Where's Mum?", "on the phone", "in a meeting, asleep, free", "She's on the phone to Aunt Lily.", new(Place.LivingRoom), done =>
            [
                // One can hear her through the door.
                done ? Friend("mum", -400, Pose.Phone, 1.05f) : AsOne(Pic("🚪", 160, -60, 720), Friend("jun", -260, Pose.Listen, 1.15f).FacingRight()),
                done ? AsOne(Oval(190, 130, 560, 560, "#FFF1B8"), Group("aunt", 190, 130, 520, 520, new Mask { Radius = 260 }, Friend("👩🏻‍🦰", 0, Pose.Phone, .95f, -400))).Comes(.1f) : null,
            ]),
            new("She's just sitting in the sun. Can she come at six?", "free", "busy, asleep, in a meeting", "Yes, she's free. And she's leaving now!", new(Place.Beach), done =>
            [
                Pic("⛱️", 230, 90, 560),
                done ? Friend("snail", -260, size: 1.6f).Feels(Feeling.Happy).Moves(-380, Ground, .1f, 4) : Friend("snail", -260, size: 1.6f),
                Pic("🥤", 60, -230, 260),
            ]),
            new("Smoke! What must he do?", "repair", "wash, sell, paint", "He must repair it. His lunch is in there!", new(Place.Street), done =>
            [
                Pic("🚗", 60, -50, 760),
                Friend("grandpa", -620, done ? Pose.Hold : Pose.Think, .95f, holds: done ? "🔧" : null),
                done ? Pic("🥪", -200, 60, 240).Moves(-330, 190, .1f, .6f) : Pic("smoke", -170, 230, 330),
            ]),
            new("They're all talking at one table. Where are they?", "in a meeting", "on the phone, asleep, free", "They're in a meeting about flies.", new(Place.River), done =>
            [
                AtATable(-200, Ground, 320, .8f, [.. Enumerable.Range(0, 4).Select(i => Friend("🐾🐸", 0, done ? Pose.Cheer : Pose.Sit, .95f))]),
                done ? Pic("🪰", -700, 380, 150).Moves(240, 290, .1f, 2) : null,
            ]),
            new("Rrr … pff! Why isn't Dad answering?", "asleep", "busy, on the phone, in a meeting", "He's asleep, and the wind is good.", new(Place.Hills), done =>
            [
                done ? Friend("dad", -200, Pose.Lie, 1.15f) : Friend("jun", -300, Pose.Shrug, 1.2f),
                done ? Pic(Kite, -330, 60, 330).Moves(60, 290, .1f, 1.5f) : Pic(Kite, 160, -240, 320).Turned(50),
            ]),
            new("Soup for forty friends! Can he play chess?", "busy", "free, asleep, on the phone", "No, he's busy. And now Jun is busy, too!", new(Place.Kitchen), done =>
            [
                Friend(BakerHead, -600, Pose.Cook, .92f),
                Friend("jun", done ? 130 : 260, done ? Pose.Cook : Pose.Hold, 1, holds: done ? null : "chessboard").FacingRight(),
            ]),
            new("The robot isn't saying anything. What must Jun do?", "repair", "wash, paint, feed", "He must repair him. Beep, thank you!", new(Place.Room), done =>
            [
                Friend("jun", -520, done ? Pose.Hold : Pose.Think, 1.1f, holds: done ? "🔧" : null),
                Friend("robot", 100, done ? Pose.Dance : Pose.Shoulders, 1.1f).Feels(done ? Feeling.Laughs : Feeling.Sad),
                done ? Pic("🎵", 400, 300, 170).Comes(.3f) : Pic("smoke", 120, 400, 230),
            ]),
            new("No lessons from morning to evening! The teacher is …", "free", "busy, in a meeting, on the phone", "She's free. Let's swing!", new(Place.Playground), done =>
            [
                done ? AsOne(Stretched("scenery/swing", -190, -20, 620, 680), Friend("owl", -190, Pose.Sit, .8f, -150).Floating().Feels(Feeling.Laughs)) : Friend("owl", -190, Pose.Drink, 1.1f, holds: "🥤"),
                Friend("🐈", 330, done ? Pose.Cheer : Pose.Sleep, .8f),
            ]),
            new("\"One pizza, please!\" Bear is waiting. Where is Fox?", "on the phone", "free, asleep, in a meeting", "He's on the phone to the pizza shop.", new(Place.Street), done =>
            [
                Friend("bear", -560, done ? Pose.Hold : Pose.Think, 1.05f, holds: done ? "whole-pizza" : null),
                done ? AsOne(PhoneBox(100), Friend("fox", 100, Pose.Phone, .84f, -300)) : null,
            ]));
        // They fly between the counter and the words.
        foreach (var (i, at) in InRows(10, 5, 84, 110, 735, 250).Index()) scene.Add(Named($"kite {i}", Pic(Kite, at.X, at.Y + i % 2 * 16, 116)).With(answer: i + 1));
        // The scene is wrapped when its kites are already in it: they are named "kite 0" to "kite
        // 9" and carry the answers 1 to 10, one more than their index, so that the first right
        // answer has a kite too. The closing page draws ten kites of its own, at heights of 380
        // and 250 in turn. A change in the number of questions touches both rows and the closing
        // line, which says ten.
        return WithCounter(scene, part, Page(Place.Hills,
            [
                .. SideBySide(10, 112).Select((x, i) => Pic(Kite, x - 90, 380 - i % 2 * 130, 180)),
                Friend("mei", -640, Pose.Cheer, 1),
                Friend("dad", 0, Pose.Lie, 1.2f),
                Friend("jun", 760, Pose.Cheer, 1),
            ]))
            .Ends("jun", "Ten kites in the air! Thank you, Dad.");
    }
}
