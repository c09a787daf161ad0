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
                Spot("branch", 130, -220, 520, 360, Pic("branch", 130, -250, 560), new Instead { of = panda }, Friend("panda", -80, Pose.SitOnTheGround, 1.4f, -340).Feels(Feeling.Surprised), Pic("branch", -480, -310, 330).Turned(30), Pic("branch", 320, -310, 330).Turned(-30)),
                Who("egg", "🥚", 660, 340)), "It was a very old branch."),
            new QuestionPage("Grrr! Two were eating. Whose tummy was that?", "bear", View(Place.Cave, 1.4f, Mood.Night,
                Growl(-345, 410),
                Spot("fox", -620, -80, 480, 740, Friend("fox", -620, Pose.Eat, 1.3f, -400, "🍕")),
                Spot("bear", 0, -80, 520, 740, Friend("bear", 0, Pose.Shoulders, 1.4f, -400).Feels(Feeling.Hungry), Friend("bear", 0, Pose.Eat, 1.4f, -400, Tower)),
                Spot("mouse", 620, -80, 480, 740, Friend("mouse", 620, Pose.Eat, 1.4f, -400, "🧀"))), "He hadn't eaten for ten minutes."),
            new QuestionPage("What was tapping on our hats?", "rain", View(Place.Hills, 1.5f, Mood.Night,
                Friend("jun", -540, Pose.Head, 1.05f, -400, wears: "woolly-hat"), Friend("mei", -180, Pose.Head, 1.05f, -400, wears: "woolly-hat"),
                Spot("rain", 260, 250, 520, 480, Pic("🌧️", 260, 250, 560).Floating(), Pic("🌧️", 260, 250, 480).Floating().Moves(-360, 320, .1f, .5f), Friend("🐸", 260, Pose.Drum, 1.1f, -400).Comes(.4f)),
                Who("snail", "🐌", 720, 340)), "Suddenly every hat was a drum."),
            new QuestionPage("Nobody was sawing wood. So what was it?", "snoring", Heights(Mood.Night, -200, Rock(0, -320, 2800),
                Who("saw", "🪚", -640),
                Spot("snoring", 60, -40, 760, 680, AsOne(Pic("soft light", 60, -60, 1200).Floating(), Pic(Hut, 60, -40, 800), Pic("💤", 330, 400, 230).Floating())),
                Who("frog", "🐸", 700)), "The rescue dog was dreaming of soup.")
                .Then(Cabin(Rescuer(0, size: 1.5f).At(0, -380).Feels(Feeling.Asleep), Duvet(0, -300, 1100, 330, Color.Blue), Pic("💤", 360, 230, 330).Floating().Wobbles(9, .2f)))));
    }

    // Zarir is behind the rock, and has a good time.
    public Node V6()
    {
        static Node Wall(float x, float width = 1150) => AsOne(Rock(x, 500, width, 1900), Near("bush", x - width * .42f, -440, 380));
        static Node Fox(float x, Pose pose, float size, float y = -400) => Friend("fox", x, pose, size, y, wears: "farmer's hat");
        return TalkInPictures(
            View(Place.Hills, 1.5f, Mood.Evening, Wall(800), Fox(-440, Pose.Laugh, 1.45f), Friend("zarir", 60, Pose.Laugh, 1.4f, -400)),
            ("fox shouts", "Who's the best singer in the world?", View(Place.Hills, 1.5f, Mood.Day, Wall(480), Fox(-480, Pose.Shout, 1.45f).FacingRight())),
            ("zarir", "… in the world … in the world …", View(Place.Hills, 1.5f, Mood.Day, Wall(300, 1500), Text("… in the world …", 130, 200, 0, 900, color: Echoed, weight: 800), Fox(-670, Pose.Listen, 1.15f).FacingRight())),
            ("fox angry", "You must say \"Fox\"! Who has the longest tail?", View(Place.Hills, 1.5f, Mood.Day, Fox(-100, Pose.Shout, 1.6f, -480).Feels(Feeling.Angry).FacingRight(), Wall(880))),
            // Behind the rock there's a picnic.
            ("zarir", "… longest tail … nice hat …", View(Place.Hills, 1.5f, Mood.Evening, Fox(-730, Pose.Head, .85f, -330).Feels(Feeling.Surprised).FacingRight(), Wall(-140, 760), Friend("zarir", 430, Pose.Shout, 1.55f, -410), Pic("🧺", 800, -270, 280))),
            ("fox surprised", "Since when does an echo see my hat?", View(Place.Hills, 1.5f, Mood.Evening, Fox(-330, Pose.Think, 1.45f), Friend("zarir", 395, Pose.Hush, 1, -390).FacingRight().Meant(), Wall(800))),
            ("zarir laughs", "Since breakfast … breakfast … breakfast!", View(Place.Hills, 1.5f, Mood.Evening, Wall(860), Friend("zarir", 200, Pose.Cheer, 1.45f, -400), Fox(-480, Pose.Mouth, 1.4f))));
    }
}
