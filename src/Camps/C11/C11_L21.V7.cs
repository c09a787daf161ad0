namespace Kestova.Camps;

// A sports day.
public sealed partial class C11_L21
{
    static Node Photo(string feels, Feeling feeling, float x) => Spot(feels, x, 0, 400, 480, Portrait(x, feeling), Portrait(x, feeling));

    static Node Portrait(float x, Feeling feels) => AsOne(Box(x, 0, 400, 480, 30, Color.White, "#F3E9D2"),
        Group("photo", x, 20, 350, 390, new Mask { Radius = 20 }, Box(0, 0, 350, 390, 0, "#DDF3FF", "#B5DDF2"), Friend("fox", 0, Pose.Stand, 1.2f, -590).Feels(feels)));

    // Three whole days hang side by side.
    static Node Week(string name, string who, float x, params Sprite[] day)
    {
        Node Board() => AsOne(
        [
            Flat("post", x, -270, 30, 300, "#A9704A", 10),
            Box(x, 80, 520, 560, 40, "#FFFDF5", "#F3E3BE").Edged(14, "#C98E5C"),
            .. InRows(4, 2, 240, 255).Select((at, i) => AsOne(Box(x + at.X, 80 + at.Y, 222, 236, 26, Pastels[i]), Pic(day[i], x + at.X, 80 + at.Y, 180))),
            Oval(x, 80, 170, 170, Color.White), Pic(who, x, 80, 150),
        ]);
        return Spot(name, x, 80, 520, 560, Board(), Board());
    }

    public Node V7()
    {
        static Node Plates(float x, int count) => AsOne(Enumerable.Range(0, count).Select(i => Oval(x + i % 3 * 8, -215 + i * 42, 330, 80, Color.White, "#C9D6E6").Edged(6, "#5FA8E8")));
        static Node Elephant() => Pic("elephant sleeps", 150, 190, 1500).Floating();
        return AskOnPages(new LookThenTap(), Place.SchoolYard, "owl",
            new QuestionPage("Tomorrow is sports day! Fox was ill, but he drank all his tea. How does he feel now?", "feel better",
                View(Place.SchoolYard, Mood.Day, 1.3f, Near("orange tent", -430, 40, 1350), Friend("fox", -430, Pose.Think, 1.5f, -640), TableEdge(-250), Pic("🫖", -80, -190, 240),
                    Photo("feel better", Feeling.Happy, 250),
                    Photo("feel worse", Feeling.Sick, 710)),
                "He's hungry again. All is well!").Or(Photo("feel tired", Feeling.Asleep, 0))
                .Then(View(Place.SchoolYard, Mood.Day, 1.3f, Near("orange tent", 0, 60, 1700), Friend("fox", 0, Pose.Eat, 1.65f, -660, "🥞").Feels(Feeling.Yummy), TableEdge(-250), Plates(-560, 14), Plates(560, 11))),
            new QuestionPage("The race is tomorrow! Who's going jogging today?", "go jogging",
                View(Place.SchoolYard, Mood.Day, 1.3f,
                    Box(0, -400, 1960, 30, 0, Color.White),
                    Spot("sleep", -680, -60, 480, 660, Ready(Friend("panda", -680, Pose.SitOnTheGround, 1.25f, -420).Feels(Feeling.Asleep), 1.25f)),
                    Spot("diet", 620, -60, 480, 700, Ready(Friend("fox", 620, Pose.Eat, 1.15f, -420, "🥪"), 1.15f)),
                    // One shoe is on, the other one in her hands.
                    Spot("go jogging", 0, -40, 560, 740, Rabbit(0, Pose.SitOnTheGround, 1.5f, -420, RedShoe).Dressed(otherShoe: Red).Feels(Feeling.Happy))),
                "She's faster than the bus! Now they're all running.")
                .Then(View(Place.Street, Mood.Day, 1.3f, Pic("🚌", -520, 60, 1150).Floating(),
                    Friend("mouse", -420, Pose.Run, .95f, -450).FacingRight(), Friend("grandma", -60, Pose.Run, .9f, -450).FacingRight(),
                    Rabbit(480, Pose.Run, 1.35f, -460).Dressed(shoes: Red).FacingRight())),
            new QuestionPage("Bear is so strong! What does he eat all week?", "diet",
                View(Place.Hills, Mood.Day, 1.4f, Friend("bear", -560, Pose.Cheer, 1.4f, -580), TableEdge(-250, "#FF9F9F"),
                    Other("cake", "🎂", -120, -130, 340),
                    Spot("diet", Diet, 300, -90, 520),
                    Other("lollipop", "🍭", 750, -140, 300)),
                "Carrots, too, says Rabbit.")
                .Then(View(Place.Hills, Mood.Day, 1.4f, Friend("bear", -500, Pose.Shrug, 1.5f, -620).Feels(Feeling.Surprised), Rabbit(300, Pose.Cheer, 1.5f, -570), TableEdge(-250, "#FF9F9F"), Pic(Diet, 300, -220, 560), Pic("🥕", -60, -200, 240), Pic("🥕", 660, -200, 240))),
            new QuestionPage("Who has the best lifestyle? He sleeps, eats well, plays and exercises!", "lifestyle",
                View(Place.SchoolYard, Mood.Evening, 1.3f,
                    Week("games", "🦊", -600, Game, "📺", "crisps", "🛋️"),
                    Week("lifestyle", "🐼", 0, "🛏️", "🥗", "⚽", "🚲"),
                    Week("pizza", "🐻", 600, "🍕", "🎂", "🍬", "🛋️")),
                "Panda wins! The cup is full of bamboo.")
                .Then(View(Place.SchoolYard, Mood.Evening, 1.3f, Pic("podium", 0, -290, 700), Friend("panda", 0, Pose.Wave, 1.1f, -200), Pic("bamboo", 480, 110, 330), Pic("🏆", 480, -130, 520), Friend("owl", -600, Pose.Clap, 1.3f, -440))),
            new QuestionPage("After the race Bear wants to relax. Where is it soft?", "relax",
                View(Place.River, Mood.Evening, 1.3f,
                    Friend("bear", -620, Pose.Shoulders, 1.35f, -440).Feels(Feeling.Tired),
                    Spot("relax", 100, -130, 1200, 520, AsOne(Elephant(), Near("bush", 370, -220, 800), Near("bush", -170, -170, 900))),
                    Other("bench", "bench", 790, -160, 460)),
                "Shh! This hill is asleep, too.").Or("🪨")
                .Then(View(Place.River, Mood.Night, 1.5f, Pic("elephant sleeps", 0, 170, 1700), Friend("bear", 60, Pose.Sleep, 1, 120), Pic("💤", -560, 260, 240), Pic("💤", 470, 400, 180))));
    }
}
