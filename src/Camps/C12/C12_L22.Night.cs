/*
 * Makes a quiz about noises in the night, and a talk in which Zarir plays the echo for Fox. Noises
 * gives its question pages to AskOnPages, and the right answer of each must be the name of a Spot
 * in its picture. V6 needs no quiz: it hands TalkInPictures one opening view and then lines with
 * their speaker and view. In both, the order of the pieces decides who is hidden, because later
 * ones cover earlier ones.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What was heard in the dark, and who it was.
public sealed partial class C12_L22
{
    /// <summary>
    /// Five questions, each with a closing line; only the rain and the snoring go on to a further
    /// picture with Then.
    /// </summary>
    static Node Noises()
    {
        // A wrong answer that stands on the ground. Half of the size is added to -400, so the
        // lower edge stays there whatever the size: 340 gives a middle of -230, and 400 gives
        // -200. The bell hangs from a post, and so calls Other directly.
        static Node Who(string name, Sprite picture, float x, float size = 400) => Other(name, picture, x, -400 + size / 2, size);
        // AskOnPages is inside a lambda, so it doesn't run before By calls it. Some spots hold two
        // looks: the first keeps the secret, like the two eyes in the oak, and the next pieces
        // give it away, like the owl. The oak is therefore drawn in both. The growl hangs at -345,
        // between the fox at -620 and the bear at 0, so that it doesn't point at one of them.
        return By(new C12_L22_V3_introQuiz(), () => AskOnPages(Place.Forest, "jun",
            new QuestionPage("\"What was that noise?\" asked Mouse. It had two round eyes.", "owl", View(Place.Meadow, 1.7f, Mood.Night,
                Friend("mouse", -660, Pose.Ears, 1.5f, -400),
                Spot("owl", 60, 60, 640, 820, AsOne(Near("oak", 60, 60, 1100), Pic("👀", 60, 230, 280).Floating().Shining()), Near("oak", 60, 60, 1100), Pic("🦉", 60, 210, 480).Floating()),
                Box(870, -120, 50, 580, 16, "#B97B4B", "#8A5A3C"), Box(770, 170, 300, 50, 16, "#B97B4B", "#8A5A3C"), Other("bell", "🔔", 680, -20, 360).Floating()), "Only Owl's cousin. She wanted to say good evening."),
            new QuestionPage("And what broke under Panda?", "branch", View(Place.Forest, 1.8f, Mood.Night,
                Spot("branch", -220, -120, 960, 640, AsOne(Pic("branch", -260, -330, 960).Turned(-22).Floating(), Friend("panda", -220, Pose.SitOnTheGround, 1.4f, -330).Floating(), Text("Crack!", 120, 310, 0, 500, color: Color.White, weight: 800).Wobbles(6, .1f).Wobbles(6, .6f)),
                    Pic("branch", -640, -310, 400).Turned(30), Pic("branch", 200, -310, 400).Turned(-50), Friend("panda", -220, Pose.SitOnTheGround, 1.4f, -400).Feels(Feeling.Surprised)),
                Who("egg", "🥚", 660, 340)), "It was a very old branch."),
            new QuestionPage("Grrr! Two were eating. Whose tummy was that?", "bear", View(Place.Cave, 1.4f, Mood.Night,
                Growl(-345, 410),
                Spot("fox", -620, -80, 480, 740, Friend("fox", -620, Pose.Eat, 1.3f, -400, "🍕")),
                Spot("bear", 0, -80, 520, 740, Friend("bear", 0, Pose.Shoulders, 1.4f, -400).Feels(Feeling.Hungry), Friend("bear", 0, Pose.Eat, 1.4f, -400, Tower)),
                Spot("mouse", 620, -80, 480, 740, Friend("mouse", 620, Pose.Eat, 1.4f, -400, "🧀"))), "He hadn't eaten for ten minutes."),
            new QuestionPage("What was tapping on our hats?", "rain", View(Place.Hills, 1.5f, Mood.Night,
                Friend("jun", -360, Pose.Head, .95f, -410, wears: "woolly-hat"), Friend("mei", 20, Pose.Head, .95f, -410, wears: "woolly-hat"),
                Spot("rain", -170, 320, 820, 420, Stretched("🌧️", -170, 320, 840, 460)),
                Who("hammer", "🔨", 640, 400)), "Suddenly every hat was a drum.")
                .Then(View(Place.Hills, 1.5f, Mood.Night, Stretched("🌧️", 60, 390, 1180, 330), Friend("jun", -400, Pose.Cheer, 1.25f, -420, wears: "🥁"), Friend("mei", 400, Pose.Cheer, 1.25f, -420, wears: "🥁"))),
            new QuestionPage("Nobody was sawing wood. So what was it?", "snoring", Heights(Mood.Night, -200, Rock(0, -320, 2800),
                Who("saw", "🪚", -680, 360),
                Spot("snoring", 30, 20, 800, 800, AsOne(Pic(Hut, 30, 20, 1000),
                    Group("window", 30, -105, 230, 220, new Mask { Radius = 16 }, Box(0, 0, 230, 220, 0, "#FFE08A"), Rescuer(0, size: .66f).At(0, -320).Feels(Feeling.Asleep).Floating()),
                    Pic("💤", 230, 50, 260).Floating())),
                Who("frog", "🐸", 720, 340)), "The rescue dog was dreaming of soup.")
                .Then(Cabin(Bed(Color.Blue, (Dog, -130, 1.3f)), Pic("💤", 130, 410, 190).Floating().Wobbles(9, .2f),
                    Oval(440, 190, 440, 330, Color.White), Oval(190, 110, 70, 54, Color.White), Oval(120, 70, 40, 32, Color.White), Pic("soup", 440, 190, 290).Floating()))));
    }

    // Zarir is behind the rock, and has a good time.
    public Node V6()
    {
        // The top stays at 500 for each width, and the bush moves with the left edge: for x 800
        // and width 1150 it stands at 317.
        static Node Wall(float x, float width = 1150) => AsOne(Rock(x, 500, width, 1900), Near("bush", x - width * .42f, -440, 380));
        // The hat is fixed here so that Fox wears it in every scene; the talk depends on it, since
        // "nice hat" is what gives the echo away.
        static Node Fox(float x, Pose pose, float size, float y = -400) => Friend("fox", x, pose, size, y, wears: "farmer's hat");
        // Where Wall stands in a list is part of the joke. When Fox grows suspicious it comes
        // after Zarir, and its left edge at 225 covers him at 395. In the first echo he isn't
        // drawn at all, and only the words are seen. In the second the rock is just 760 wide and
        // ends at 240, so he can be seen beside it at 430.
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
