using static Kestova.Camps.OwnAnswersScenes;
using static Kestova.Camps.C12_L20;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The race seen from the bank, and who came across how. The cat sleeps through all of it.
public sealed partial class C12_L23
{
    static Node Zarir(float x, Pose pose = Pose.Hold, float size = 1.1f) => Friend("zarir", x, pose, size, -400, holds: pose == Pose.Hold ? "🍌" : null);

    public Node V4()
    {
        // Who runs comes from the left.
        static Node Runs(Sprite who, float x, float y, float size, float by = 330) => Pic(who, x - by, y, size).Mirrored().Moves(x, y, .1f, 1.6f).Bobs(0, 40, .1f).Bobs(0, 40, .6f).Bobs(0, 40, 1.1f);
        return By(new C12_L23_V4(), () => Film(
            ([("zarir happy", "Good afternoon! Three runners are on the starting line.")],
                View(Place.River, 1.5f, Mood.Day, Box(210, -388, 1500, 50, 8, Color.White), Zarir(-720, size: 1.25f), Pic("🐇", 700, -170, 500).Mirrored(), Pic(Ox, 240, -90, 660).Mirrored(), Pic(Rat, -270, -210, 420).Mirrored())),
            ([("zarir", "The ox is breathing, and the rat is tying his shoes.")],
                View(Place.River, 2, Mood.Day, Box(0, -388, 1960, 60, 8, Color.White), Pic(Ox, 400, 0, 1000), Pic("💨", -90, 90, 330).Floating().Comes(.4f), Pic(Rat, -560, -60, 620), Pic("👟", -690, -300, 250), Pic("👟", -450, -300, 250))),
            ([("zarir shouts", "Go! The horn sounds, and they're off!")],
                View(Place.River, 1.4f, Mood.Day, Runs("🐇", 700, -60, 460), Runs(Ox, 330, -110, 620), Runs(Rat, 0, -260, 340), Zarir(-680, Pose.PlayTheTrumpet, 1.35f).Sounds("fx:win", .1f))),
            ([("zarir surprised", "The rabbit is in front. What ears!")],
                View(Place.Forest, 1.9f, Mood.Day, Runs(Ox, -560, -80, 460, 130), Runs("🐇", 300, -10, 980, 500))),
            ([("zarir", "She stops. She's forgotten which way to run.")],
                View(Place.Hills, 1.6f, Mood.Evening, Box(-430, -130, 50, 560, 10, "#B97B4B"), Pic("➡️", -390, 120, 300).Floating(), Pic("⬅️", -470, -130, 300).Floating(), Pic("🐇", 260, -50, 800), Pic("❓", 660, 300, 260).Floating().Comes(.4f))),
            ([("zarir surprised", "The rat is sitting down. On what? On the ox!")],
                View(Place.Meadow, 1.9f, Mood.Evening, Pic(Team, 160, 30, 1060).Mirrored().Floating().Wobbles(2, .3f), Friend("zarir", -700, Pose.Mouth, 1.25f, -400))),
            ([("zarir", "Most people cheer, and some people boo.")],
                View(Place.Street, 1.6f, Mood.Day, Friend("bear", -300, Pose.Cheer, 1.25f, -330), Friend("panda", -700, Pose.Cheer, 1.3f, -420),
                    Friend("mei", 60, Pose.Cheer, 1.3f, -420), Friend("fox", 460, Pose.Shout, 1.3f, -420).Feels(Feeling.Angry),
                    Friend("rabbit", 790, Pose.Shout, 1.15f, -400).Feels(Feeling.Angry))),
            ([("zarir shouts", "They're side by side: a nose, an ear, and a very long tail!")],
                View(Place.River, 1.7f, Mood.Evening, Finish(760, -330, 480), Runs("🐇", -330, 20, 760), Runs(Team, 160, -50, 900))),
            ([("zarir surprised", "Here's the finish! And the first one is …")],
                View(Place.River, 2, Mood.Evening, Friend("zarir", -480, Pose.Head, 1.5f, -430), Finish(380, -400, 790))),
            ([("zarir laughs", "… a duck! She only wanted to cross the road.")],
                View(Place.River, 1.6f, Mood.Evening, Finish(330, -390, 790), Pic("🦆", -330, -80, 680).Mirrored().Moves(300, -80, .2f, 2), Pic("sleeping-cat", -640, -260, 460), new Confetti()))));
    }

    // Wherever they are, the river flows behind them, and the ship lies in it.
    static Node Bank(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, zoom, hour, [Flat("water", 0, -140, 1960, 220, hour switch { Mood.Night => "#2C4F94", Mood.Evening => "#6C9BD8", _ => "#58B6EE" }, 0), .. with]);

    public Node V8()
    {
        // Whoever it isn't does something else meanwhile.
        static Node Animal(string name, Sprite picture, float x, float size = 480)
        {
            if (picture.Name is Rat or Ox) return Other(name, picture, x, -390 + size * .44f, size);
            var pose = new[] { Pose.Sit, Pose.Bow, Pose.Jump, Pose.Wave }[name.Length % 4];
            return Spot(name, x, -390 + size / 2, size, size, Friend(picture.Name, x, pose, size / 400 * (picture.Name is "🐅" or "🐎" ? .64f : picture.Name is "🐐" or "🐇" or Dragon ? .8f : 1.1f), -395));
        }

        static QuestionPage Riddle(string line, string answer, string reply, string hint, Node page) => new QuestionPage(line, answer, page, reply) { Wrong = hint }.CoveredByItsAnswer();
        return By(new C12_L23_V8(), () => AskOnPages(Place.River, "owl",
            Riddle("I crossed the river without wet feet. Thank you for the taxi!", "rat", "My shoes are still clean!", "No. I'm small, and my taxi had horns.", Bank(Place.River, 1.5f, Mood.Day,
                Animal("tiger", "🐅", -330),
                Spot("rat", 180, -173, 440, 460, Pic(Rat, 180, -170, 490),
                    View(Place.River, 1.5f, Mood.Day, Pic(Team, 130, -10, 980), Box(250, -150, 330, 130, 20, "#FFD65C", "#F2B33B"), Text("TAXI", 100, 250, -150, 320, weight: 800))),
                Animal("dragon", Dragon, 700))),
            Riddle("I'm strong and slow, and somebody thought that my ears were a sofa.", "ox", "Nobody has paid for the seat.", "No. I have horns.", Bank(Place.Farm, 1.3f, Mood.Evening,
                Animal("snake", "🐍", -330),
                Spot("ox", 620, -94, 594, 598, Pic(Ox, 620, -97, 660),
                    Bank(Place.Farm, 1.6f, Mood.Evening, Pic(Ox, 130, -150, 760), Pic("🛋️", 40, 250, 430).Floating(), Pic(Rat, 40, 340, 240).Floating())),
                Animal("rabbit", "🐇", 190))),
            Riddle("I have scales and wings of cloud, and I stopped to help a village.", "dragon", "They gave me soup. It was hot!", "No. Look up!", Bank(Place.Mountains, 1.2f, Mood.Rain,
                Animal("pig", "🐖", 220), Spot("dragon", -310, 0, 520, 620, Pic(Dragon, -310, 30, 560).Floating(), Bank(Place.Mountains, 1.5f, Mood.Day, Friend(Dragon, -60, Pose.Cheer, 1.6f, -400), Pic("soup", 560, -210, 520))), Animal("dog", "🐕", 760, 330))),
            Riddle("I jumped from stone to stone, and then a log took me.", "rabbit", "I never learned to steer it.", "No. I have long ears.", Bank(Place.Forest, 1.4f, Mood.Night,
                Animal("ox", Ox, -330),
                Spot("rabbit", 200, -133, 462, 506, Pic("🐇", 200, -150, 510),
                    Bank(Place.Forest, 1.8f, Mood.Day, Box(0, -380, 2000, 500, 0, "#58B6EE", "#3F9FE2"),
                        Group("log", -60, 0, 0, 0, Box(0, -210, 900, 210, 100, "#A9703F", "#7A4A2B"), Oval(430, -210, 160, 210, "#E0A86E"),
                            Oval(430, -210, 90, 120, "#C98A52").Turns(180, .2f, 1.8f),
                            Pic("🐇", -20, 110, 560).Mirrored().Floating().Wobbles(5, .3f).Wobbles(5, 1.1f)).Moves(120, 0, .2f, 1.8f),
                        Deep(-210))),
                Animal("goat", "🐐", 740))),
            Riddle("I have stripes, and I shook myself until the emperor was wet.", "tiger", "He needed a shower.", "No. I'm a very big cat.", Bank(Place.Castle, 1.5f, Mood.Day,
                Animal("horse", "🐎", -330),
                Spot("tiger", 670, -130, 506, 529, Pic("🐅", 670, -136, 560),
                    Bank(Place.Castle, 1.7f, Mood.Day, Pic("🐅", -60, -110, 680).Trembles(), Pic("💦", 330, 260, 420).Floating(), King(660, Pose.Head, 1.2f, -400))),
                Animal("monkey", "🐒", 190))),
            Riddle("I played in the water and forgot that it was a race.", "dog", "Splash! What race?", "No. I'm still wet, and I say woof.", Bank(Place.Beach, 1.6f, Mood.Evening,
                Animal("rat", Rat, 220, 330),
                Spot("dog", -310, -140, 484, 506, Pic("🐕", -310, -146, 540),
                    View(Place.Beach, 1.8f, Mood.Evening, Pic("🐕", 130, 130, 640).Floating().Bobs(0, 90, .1f).Bobs(0, 90, .8f), Pic("🌊", -130, -180, 560).Floating(),
                        Pic("🌊", 400, -180, 560).Floating())),
                Animal("ox", Ox, 740))),
            Riddle("I came twelfth with sauce on my nose.", "pig", "It was worth it.", "No. My nose is pink.", Bank(Place.Park, 1.3f, Mood.Snow,
                Animal("rabbit", "🐇", -330),
                Spot("pig", 670, -130, 484, 529, Pic("🐖", 670, -136, 540),
                    Bank(Place.Park, 1.7f, Mood.Day,
                        [Friend(Pig, 0, Pose.Eat, 1.5f, -400, "🍜"), .. Enumerable.Range(0, 5).Select(i => Pic("plain-bowl", 560 + i % 2 * 20, -290 + i * 90, 300).Floating())])),
                Animal("tiger", "🐅", 190))),
            Riddle("I came sixth, and I didn't use my feet. I have none.", "snake", "The horse brought me, and he never noticed.", "No. I'm long and thin.", Bank(Place.Hills, 1.7f, Mood.Evening,
                Animal("dog", "🐕", 220), Spot("snake", -310, -183, 462, 414, Pic("🐍", -310, -180, 510), Bank(Place.Hills, 1.5f, Mood.Day, Pic("🐎", 190, 10, 960), Pic("🐍", -60, -260, 400))), Animal("cockerel", "🐓", 760, 360))),
            Riddle("I was asleep, and I don't want to talk about it.", "cat", "Good night.", "No. Shh! Can you hear me snore?", Bank(Place.Garden, 1.4f, Mood.Night,
                Animal("rat", Rat, -330, 330),
                Spot("cat", 220, -170, 600, 380, Pic("sleeping-cat", 220, -170, 600),
                    Bank(Place.Garden, 1.8f, Mood.Night, Pic("sleeping-cat", 130, 30, 900).Floating(), Pic("nightcap", -70, 85, 310).Floating(), Pic("💤", 530, 230, 330).Floating())),
                Animal("pig", "🐖", 760))))).WithShip("🏮");
    }
}
