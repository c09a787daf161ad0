using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What was heard in the dark, and who it was.
public sealed partial class C12_L22
{
    static Node Noises()
    {
        static Node Who(string name, Sprite picture, float x, float size = 360) => Other(name, picture, x, -390 + size / 2, size);
        Node hats = AsOne(Friend("jun", -560, Pose.Head, 1.05f, -400, wears: "woolly-hat"), Friend("mei", -200, Pose.Head, 1.05f, -400, wears: "woolly-hat")), bear = Friend("bear", -480, Pose.Shrug, 1.25f, -400).Feels(Feeling.Hungry), panda = Friend("panda", -480, Pose.Toes, 1.2f, -400);
        return By(new C12_L22_V3_introQuiz(), () => AskOnPages(Place.Forest, "jun",
            new("\"What was that noise?\" asked Mouse. It had two round eyes.", "owl", View(Place.Forest, 1.4f, Mood.Night,
                Friend("mouse", -640, Pose.Ears, 1.3f, -400),
                Spot("owl", 60, 60, 640, 820, AsOne(Near("oak", 60, 40, 980), Pic("👀", 60, 190, 260).Floating()), Near("oak", 60, 40, 980), Pic("🦉", 60, 190, 430).Floating()),
                Who("frog", "🐸", 660, 300)), "Only Owl's cousin. She wanted to say good evening."),
            new("And what broke under Panda?", "branch", View(Place.Forest, 1.8f, Mood.Night, panda,
                Spot("branch", 130, -220, 520, 360, Pic("branch", 130, -250, 520), new Instead { of = panda }, Friend("panda", 130, Pose.SitOnTheGround, 1.2f, -340).Feels(Feeling.Surprised), Pic("branch", -190, -310, 300).Turned(30), Pic("branch", 460, -310, 300).Turned(-30)),
                Who("egg", "🥚", 640, 280)), "It was a very old branch."),
            new("Grrr! Everyone looked at Bear.", "stomach", View(Place.Forest, 1.5f, Mood.Night,
                Who("wolf", "🐺", -640, 330),
                Spot("stomach", 0, -80, 520, 700, AsOne(Friend("bear", 0, Pose.Shoulders, 1.3f, -400).Feels(Feeling.Hungry), Pic("🌀", 0, -130, 190).Floating()), Friend("bear", 0, Pose.Eat, 1.3f, -400, "🥪")),
                Who("drum", "🥁", 640, 330)), "He hadn't eaten for ten minutes."),
            new("What was tapping on our hats?", "rain", View(Place.Forest, 1.3f, Mood.Night, hats,
                Spot("rain", 240, 280, 480, 400, Pic("☁️", 240, 280, 460).Floating(), Pic("🌧️", 240, 280, 520).Floating(), AsOne(new[] { -560, -380, -200 }.Select((x, i) => Pic("💧", x, 480, 110).Floating().Moves(x, 290, .1f + i * .15f, .3f)))),
                Who("woodpecker", "🐦", 640, 300)), "Suddenly every hat was a drum."),
            new("Nobody was sawing wood. So what was it?", "snoring", View(Place.Forest, 1.2f, Mood.Night,
                Who("saw", "🪚", -600, 340),
                Spot("snoring", 80, -40, 760, 680, Pic(Hut, 80, -60, 760), Pic(Hut, 80, -60, 760).Trembles(), Friend(Dog, 80, Pose.Sleep, .95f, -390), Pic("💤", 430, 330, 260).Floating()),
                Who("frog", "🐸", 740, 280)), "The rescue dog was dreaming of soup.")));
    }

    // Zarir is behind the rock, and has a good time.
    public Node V6()
    {
        static Node Rock(params IEnumerable<IPiece?> with) => View(Place.Mountains, 1.4f, Mood.Day, with);
        Node Wall(float x = 480, float size = 1250) => Pic(Cliff, x, 30, size).Floating();
        return TalkInPictures(
            Rock(Friend("fox", -200, Pose.Laugh, 1.25f, -400), Friend("zarir", 240, Pose.Laugh, 1.2f, -400), Wall(900, 1100)),
            ("fox shouts", "Who's the best singer in the world?", Rock(Wall(), Friend("fox", -480, Pose.Shout, 1.3f, -400).FacingRight())),
            ("zarir", "… in the world … in the world …", View(Place.Mountains, 2, Mood.Day, Wall(160, 1500).Wobbles(1, .3f), Text("… in the world …", 120, 160, 0, 900, color: Color.White, weight: 800), Friend("fox", -700, Pose.Listen, 1.05f, -400).FacingRight())),
            ("fox angry", "You must say \"Fox\"! Who has the longest tail?", View(Place.Mountains, 1.7f, Mood.Day, Friend("fox", -160, Pose.Shout, 1.5f, -420).Feels(Feeling.Angry).FacingRight(), Wall(830, 1000))),
            ("zarir", "… longest tail … your coat is open …", Rock(Friend("zarir", 60, Pose.Whisper, 1, -330), Wall(560, 1150), Friend("fox", -600, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised).FacingRight())),
            ("fox surprised", "Since when does an echo see my coat?", View(Place.Mountains, 1.9f, Mood.Day, Friend("fox", -330, Pose.Think, 1.5f, -430), Wall(760, 1150), Stroke("M 0 0 Q 90 -40 110 -190", 66, "#8D93A8", "#5B617A").At(250, -300))),
            ("zarir laughs", "Since breakfast … breakfast … breakfast!", Rock(Wall(860, 1150), Friend("zarir", 160, Pose.Cheer, 1.3f, -400), Friend("fox", -480, Pose.Mouth, 1.2f, -400))));
    }
}
