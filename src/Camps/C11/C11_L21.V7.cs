/*
 * Builds a sports day of five questions, each with a view to choose from and a scene that follows
 * through Then. V7 lists them in one expression for AskOnPages, and the helpers draw the choices:
 * photos of Fox with different feelings, boards with a whole day on them, and a hill. A choice is
 * tied to its question only by its name, which must equal the page's answer text. The helpers
 * share no state and make new nodes at each call, so a drawing can be used twice in a page.
 */
namespace Kestova.Camps;

// A sports day.
public sealed partial class C11_L21
{
    /// <summary>
    /// Field and frame are both 400 by 480 at height 0; if only one changed, taps would no longer
    /// fit the picture. The feeling goes unchanged into both portraits, so choosing a photo does
    /// not alter the face.
    /// </summary>
    static Node Photo(string feels, Feeling feeling, float x) => Spot(feels, x, 0, 400, 480, Portrait(x, feeling), Portrait(x, feeling));

    /// <summary>
    /// Fox is drawn at 0 inside the group, whose own x carries him along with the frame. The mask
    /// cuts off what reaches beyond 350 by 390, such as his legs, for his feet are at -590.
    /// </summary>
    static Node Portrait(float x, Feeling feels) => AsOne(Box(x, 0, 400, 480, 30, Color.White, "#F3E9D2"),
        Group("photo", x, 20, 350, 390, new Mask { Radius = 20 }, Box(0, 0, 350, 390, 0, "#DDF3FF", "#B5DDF2"), Friend("fox", 0, Pose.Stand, 1.2f, -590).Feels(feels)));

    // Three whole days hang side by side.
    static Node Week(string name, string who, float x, params Sprite[] day)
    {
        // Order matters: post, board, the four cards, and then the white circle with the face,
        // which would otherwise be hidden where the cards meet. The sprites are taken by index, so
        // each Week needs four of them; one too few throws when the board is built.
        Node Board() => AsOne(
        [
            Flat("post", x, -270, 30, 300, "#A9704A", 10),
            Box(x, 80, 520, 560, 40, "#FFFDF5", "#F3E3BE").Edged(14, "#C98E5C"),
            .. InRows(4, 2, 240, 255).Select((at, i) => AsOne(Box(x + at.X, 80 + at.Y, 222, 236, 26, Pastels[i]), Pic(day[i], x + at.X, 80 + at.Y, 180))),
            Oval(x, 80, 170, 170, Color.White), Pic(who, x, 80, 150),
        ]);
        // Board runs twice because the Spot needs one node to choose and another for afterwards.
        return Spot(name, x, 80, 520, 560, Board(), Board());
    }

    // Green and soft, with flowers on it.
    static Node Hill(float x) => AsOne(Cut("M -270 0 Q -250 -330 0 -330 Q 250 -330 270 0 Z", 30, "#B5E47F", "#5FAE49").At(x, -390),
        AsOne(new Vector2[] { new(-150, 90), new(-40, 210), new(90, 110), new(170, 50), new(10, 40) }.Select((at, i) => Pic(i % 2 == 0 ? "🌼" : "🌸", x + at.X, -390 + at.Y, 80))));

    /// <summary>
    /// The hill's foot is at -390 and its top 330 higher, at -60. Its Spot, 460 high around -170,
    /// reaches from -400 to 60 and so covers the whole hill with some room above.
    /// </summary>
    public Node V7()
    {
        // i % 3 * 8 is worked out from the left, so the shifts go 0, 8, 16 and begin again. In a
        // pile of 11 the last plate has i = 10: it is shifted by 8 and lies at -215 + 420 = 205.
        static Node Plates(float x, int count) => AsOne(Enumerable.Range(0, count).Select(i => Oval(x + i % 3 * 8, -215 + i * 42, 330, 80, Color.White, "#C9D6E6").Edged(6, "#5FA8E8")));
        // Or adds one more choice to the first and the last page and comes before Then, which
        // closes the page with its later scene. Such a choice needs a name other than the answer,
        // as "feel tired" has beside "feel better". The hill is not swapped by an Instead: the
        // night scene is a view of its own, with Bear at height 120 on the sleeping elephant.
        return AskOnPages(new LookThenTap(), Place.SchoolYard, "owl",
            new QuestionPage("Fox was ill, but he drank all his tea. How does he feel now?", "feel better",
                View(Place.SchoolYard, Mood.Day, 1.3f, Near("orange tent", -430, 40, 1350), Friend("fox", -430, Pose.Stand, 1.5f, -1010).Meant(), TableEdge(-250), Pic("🫖", -800, -190, 240),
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
                    Spot("go jogging", 0, -40, 560, 740, Rabbit(0, Pose.SitOnTheGround, 1.4f, -420, RedShoe).FacingRight().Dressed(otherShoe: Red).Feels(Feeling.Happy))),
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
            new QuestionPage("Whose lifestyle is best? He sleeps, plays and exercises!", "lifestyle",
                View(Place.SchoolYard, Mood.Evening, 1.3f,
                    Week("games", "🦊", -600, Game, "📺", "crisps", "🛋️"),
                    Week("lifestyle", "🐼", 0, "🛏️", "🥗", "⚽", "🚲"),
                    Week("pizza", "🐻", 600, "🍕", "🎂", "🍬", "🛋️")),
                "Panda wins! The cup is full of bamboo.")
                .Then(View(Place.SchoolYard, Mood.Evening, 1.3f, Pic("podium", 0, -290, 700), Friend("panda", 0, Pose.Wave, 1.1f, -200), Pic("bamboo", 480, 110, 330), Pic("🏆", 480, -130, 520), Friend("owl", -600, Pose.Clap, 1.3f, -440))),
            new QuestionPage("After the race Bear wants to relax. Where is it soft?", "relax",
                View(Place.River, Mood.Evening, 1.3f,
                    Friend("bear", -620, Pose.Shoulders, 1.35f, -440).Feels(Feeling.Tired),
                    Spot("relax", 250, -170, 560, 460, Hill(250)),
                    Other("bench", "bench", 760, -190, 460)),
                "Shh! This hill is asleep, too.").Or("🪨")
                .Then(View(Place.River, Mood.Night, 1.5f, Pic("elephant sleeps", 0, 170, 1700), Friend("bear", 60, Pose.Sleep, 1, 120), Pic("💤", -560, 260, 240), Pic("💤", 470, 400, 180))));
    }
}
