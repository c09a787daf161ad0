using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What was heard in the dark, and who it was.
public sealed partial class C12_L22
{
    static Node Noises()
    {
        static Node Who(string name, Sprite picture, float x, float size = 400) => Other(name, picture, x, -400 + size / 2, size);
        Node panda = Friend("panda", -480, Pose.Toes, 1.4f, -400);
        return By(new C12_L22_V3_introQuiz(), () => AskOnPages(Place.Forest, "jun",
            new QuestionPage("\"What was that noise?\" asked Mouse. It had two round eyes.", "owl", View(Place.Meadow, 1.7f, Mood.Night,
                Friend("mouse", -660, Pose.Ears, 1.5f, -400),
                Spot("owl", 60, 60, 640, 820, AsOne(Near("oak", 60, 60, 1100), Pic("👀", 60, 230, 280).Floating().Shining()), Near("oak", 60, 60, 1100), Pic("🦉", 60, 210, 480).Floating()),
                Who("bell", "🔔", 680)), "Only Owl's cousin. She wanted to say good evening."),
            new QuestionPage("And what broke under Panda?", "branch", View(Place.River, 1.6f, Mood.Night, panda,
                Spot("branch", 130, -220, 520, 360, Pic("branch", 130, -250, 560), new Instead { of = panda }, Friend("panda", 130, Pose.SitOnTheGround, 1.4f, -340).Feels(Feeling.Surprised), Pic("branch", -230, -310, 330).Turned(30), Pic("branch", 500, -310, 330).Turned(-30)),
                Who("egg", "🥚", 660, 340)), "It was a very old branch."),
            new QuestionPage("Grrr! Everyone looked at Bear.", "stomach", View(Place.Cave, 1.4f, Mood.Night,
                Spot("wolf", -620, -120, 460, 600, Friend("🐾🐺", -620, Pose.Sit, 1.2f, -400)),
                Spot("stomach", 0, -80, 560, 740, AsOne(Friend("bear", 0, Pose.Shoulders, 1.6f, -420).Feels(Feeling.Hungry), Growl(390, 150)), Friend("bear", 0, Pose.Eat, 1.6f, -420, "🥪")),
                Who("drum", "🥁", 640)), "He hadn't eaten for ten minutes."),
            new QuestionPage("What was tapping on our hats?", "rain", Ridge(Mood.Night, 200,
                Friend("jun", -540, Pose.Head, 1.2f, -400, wears: "woolly-hat"), Friend("mei", -160, Pose.Head, 1.2f, -400, wears: "woolly-hat"),
                Spot("rain", 220, 290, 480, 400, Near("cloud", 220, 290, 600), Pic("🌧️", 220, 290, 560).Floating(), AsOne(new[] { -540, -350, -160 }.Select((x, i) => Pic("💧", x, 480, 130).Floating().Moves(x, 330, .1f + i * .15f, .3f)))),
                Who("woodpecker", "🐦", 660)), "Suddenly every hat was a drum."),
            new QuestionPage("Nobody was sawing wood. So what was it?", "snoring", Heights(Mood.Night, -200, Rock(0, -320, 2800),
                Who("saw", "🪚", -640),
                Spot("snoring", 60, -40, 760, 680, AsOne(Pic("soft light", 60, -60, 1200).Floating(), Pic(Hut, 60, -40, 800), Pic("💤", 330, 400, 230).Floating())),
                Who("frog", "🐸", 700)), "The rescue dog was dreaming of soup.")
                .Then(Cabin(Rescuer(0, size: 1.5f).At(0, -380).Feels(Feeling.Asleep), Duvet(0, -300, 1100, 330, Color.Blue), Pic("💤", 360, 230, 330).Floating().Wobbles(9, .2f)))));
    }

    // Zarir is behind the rock, and has a good time.
    public Node V6()
    {
        static Node Wall(float x, float width = 1150) => Rock(x, 500, width, 1900);
        return TalkInPictures(
            Heights(Mood.Evening, 200, Rock(-200, -320, 2800), Wall(800), Friend("fox", -440, Pose.Laugh, 1.45f, -400), Friend("zarir", 60, Pose.Laugh, 1.4f, -400)),
            ("fox shouts", "Who's the best singer in the world?", Heights(Mood.Day, -200, Rock(-200, -320, 2800), Wall(480), Friend("fox", -480, Pose.Shout, 1.45f, -400).FacingRight())),
            ("zarir", "… in the world … in the world …", Heights(Mood.Day, 300, Rock(-200, -320, 2800), Wall(300, 1500).Wobbles(1, .3f), Text("… in the world …", 130, 200, 0, 900, color: Echoed, weight: 800), Friend("fox", -700, Pose.Listen, 1.15f, -400).FacingRight())),
            ("fox angry", "You must say \"Fox\"! Who has the longest tail?", Heights(Mood.Day, -300, Rock(-200, -320, 2800), Friend("fox", -100, Pose.Shout, 2, -640).Feels(Feeling.Angry).FacingRight(), Wall(880))),
            // Behind the rock there's a picnic.
            ("zarir", "… longest tail … your coat is open …", Heights(Mood.Evening, 100, Rock(-200, -320, 2800), Friend("fox", -760, Pose.Head, .85f, -330).Feels(Feeling.Surprised).FacingRight(), Wall(-280, 900), Friend("zarir", 330, Pose.Shout, 1.55f, -410), Pic("🧺", 760, -270, 300))),
            ("fox surprised", "Since when does an echo see my coat?", Heights(Mood.Evening, -100, Rock(-200, -320, 2800), Friend("fox", -330, Pose.Think, 1.6f, -430), Friend("zarir", 395, Pose.Hush, 1, -390).FacingRight().Meant(), Wall(800))),
            ("zarir laughs", "Since breakfast … breakfast … breakfast!", Heights(Mood.Evening, 250, Rock(-200, -320, 2800), Wall(860), Friend("zarir", 200, Pose.Cheer, 1.45f, -400), Friend("fox", -480, Pose.Mouth, 1.4f, -400))));
    }
}
