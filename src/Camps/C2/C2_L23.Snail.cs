/*
 * Builds three node trees about a seed that grows into a sunflower: a told story followed by
 * yes-or-no statements, a quiz of six questions, and a quiz of ten with a ladybird climbing at the
 * side. The story and the six questions each hand their data to a part class of this lesson, which
 * plays it by index or narrates an introduction before the quiz starts. In both quizzes a question
 * carries a text, an answer name and a page, and one Spot on that page bears the same name, so the
 * two strings must be changed together. The small static helpers make the things that come back on
 * many pages. They keep no state and give a new node at each call.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Snail comes by every day, and in the end she is higher up than everybody.
public sealed partial class C2_L23
{
    /// <summary>
    /// Each line of the story stands in one tuple with its picture, because the part uses a single
    /// index for the text, the clip and the child of "Main". Seven tuples give the indexes 0 to 6.
    /// A line is added or moved together with its page here, and the three lists made from the
    /// array below stay in step.
    /// </summary>
    public Node V3()
    {
        (string Line, Node Page)[] told =
        [
            // Even a turtle passes her.
            ("I'm Snail. I'm very slow.", View(new(Place.Meadow), 1.6f, 200, 20,
                Trail(-1000, -300, -400),
                Friend("snail", -160, Pose.Stand, 1.9f, -420).FacingRight(),
                Friend("🐢", 330, Pose.Run, 1.1f, -440).FacingRight().Moves(760, -440, 0, 4))),
            ("I see the little seed every day.", Below(new(Place.Meadow), 60,
                Friend("snail", -230, Pose.Bow, .95f, 60).FacingRight().Looks(8, -8),
                Box(110, -60, 130, 260, 60, "#3E2718", "#33200F"),
                Burrow(110, -240, 640, 330),
                Seed(110, -225, 220, Face.Asleep),
                Quilt(110, -318, 1.3f))),
            ("Good morning! Grow, little seed!", Below(new(Place.Meadow, Mood.Evening), 60,
                Friend("snail", -330, Pose.Cheer, 1, 60).FacingRight(),
                Pic("📣", -40, 190, 270).Floating().Mirrored().Wobbles(9, .3f).Wobbles(9, 1),
                Box(210, -60, 130, 260, 60, "#3E2718", "#33200F"),
                Burrow(210, -240, 640, 330),
                Seed(210, -215, 250, Face.Awake).Bobs(0, 50, .7f, .15f))),
            ("Oh, it's green! Good morning, leaf!", View(new(Place.Meadow), 2, -260, 0,
                Friend("snail", -360, Pose.Wave, 1.9f, -440).FacingRight(),
                Pic("🌱", 420, -120, 620).Floating().Wobbles(9, .4f).Wobbles(9, 1.2f))),
            ("The sun is hot today, and I'm tired.", View(new(Place.Meadow), 1.4f, 0, -60,
                Pic("🌞", 330, 170, 860).Floating(),
                Friend("snail", -420, Pose.Stand, 1.35f, -400).Feels(Feeling.Tired),
                Pic("🍦", -780, -250, 260).Turned(12),
                Pic("💦", -640, 130, 170).Floating().Comes(.6f))),
            ("What is this? It's a big sunflower!", View(new(Place.Meadow), 1.8f, 200, -40,
                Pic("🌻", 240, 0, 860).Floating().Wobbles(4, .3f),
                Friend("snail", -430, Pose.Eyes, .7f, -360).FacingRight().Feels(Feeling.Surprised))),
            ("It's you, my little seed! Good night.", View(new(Place.Meadow, Mood.Night), 1.5f, -200, 0,
                Pic("🌕", -640, 270, 280).Floating(),
                Pic("🌻", 330, -60, 700).Floating(),
                Friend("snail", -160, Pose.Sleep, 1.3f, -400),
                Pic("💤", -330, 60, 170).Floating().Comes(.8f))),
        ];
        var part = new C2_L23_V3 { isTutorial = true, _splitindex = 3, noBtnSprite = "👎", contentList = [.. told.Select(t => t.Line)], clipList = Spoken(told.Select(t => t.Line), "snail") };
        // "Main" gets one child for each line, in story order, since the part shows child number n
        // for line n and reports a lack when there are fewer pictures than lines. The four
        // statements and the four pages after them also go by order: the first page belongs to the
        // rabbit, the last to the sleeping snail. The child "then" on a page holds the pictures
        // that bear out the reply. On the first one the rabbit is asleep and the megaphone is near
        // the snail, so No is right.
        return Kit.OnPages(YesOrNo(part, [Named("Main", Group("", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page))))],
                ("🌻", "A rabbit says good morning to the seed.", false, "It's the snail!"),
                ("🌻", "She says good morning to the leaf.", true, "Good morning, leaf!"),
                ("🌻", "It's raining, and the snail is tired.", false, "It's hot. Look at the sun!"),
                ("🌻", "She sleeps under a sunflower.", true, "Good night, Snail!")),
            Below(new(Place.Meadow), 30,
                Friend("snail", -420, Pose.Wave, 1.2f, 30).FacingRight().Looks(8, -8),
                Box(60, -80, 150, 260, 60, "#3E2718", "#33200F"),
                Burrow(60, -220, 700, 270),
                Seed(60, -215, 220, Face.Awake)).With(Later("then", AsOne(Pic("📣", -110, 190, 330).Floating().Mirrored().Wobbles(9, .1f).Wobbles(9, .8f), Friend("🐇", 560, Pose.Sleep, 1.1f, 30)))),
            View(new(Place.Meadow, Mood.Evening), 1.7f, 0, 0,
                Friend("snail", -560, Pose.Bow, 1.5f, -420).FacingRight(),
                Pic("🌱", 130, -140, 560).Floating(),
                Later("then", AsOne(Pic("💛", -120, 230, 230).Floating().Comes(.1f), Friend("🐞", 220, Pose.Cheer, .5f, 40).Floating()))),
            View(new(Place.Meadow), 1.4f, 0, -60,
                Pic("🌞", 60, 200, 660).Floating(),
                Friend("snail", -480, Pose.Stand, 1.3f, -400).Feels(Feeling.Tired),
                Pic("💦", -700, 130, 160).Floating(),
                Later("then", AsOne(Pic("☂️", -470, 100, 640).Floating().Comes(.1f), Pic("🍦", -150, -270, 260)))),
            View(new(Place.Meadow, Mood.Night), 1.5f, 0, 0,
                Pic("🌻", 0, 55, 930).Floating(),
                Friend("snail", 180, Pose.Sleep, .8f, -390),
                Pic("💤", 470, -130, 160).Floating(),
                Later("then", AsOne(Quilt(120, -350, 1.15f), Friend("🐁", -300, Pose.Hush, .95f, -390).FacingRight()))));
    }

    /// <summary>
    /// Only zoom and sideways position are free here; the height of the view is held at 40, as on
    /// most farm pages of the quizzes.
    /// </summary>
    static Node Day(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Farm), zoom, x, 40, with);

    /// <summary>
    /// A wrong choice wherever it is used, so the spot has just one piece. Where the snail is the
    /// answer, the spot is written out on the page, with more pieces for what happens then. The
    /// size changes the figure but not the area: at .9 it is still 380 by 400.
    /// </summary>
    static Node Snail(float x, float size = 1.1f, Pose pose = Pose.Stand) => Spot("snail", x, -220, 380, 400, Friend("snail", x, pose, size, -410));

    /// <summary>
    /// The seed as a wrong choice, for pages that ask about something else. The area of 300 by 300
    /// is larger than the seed, which is only 230.
    /// </summary>
    static Node SmallSeed(float x) => Spot("seed", x, -280, 300, 300, Seed(x, -300, 230));

    /// <summary>
    /// The position is given twice, to the spot and to the picture, because the picture doesn't
    /// take it from the spot. Both must get the same x and y, or the sun would be seen in one place
    /// and its area lie in another.
    /// </summary>
    static Node SunThere(float x, float y = 220) => Spot("sun", x, y, 380, 380, Pic("🌞", x, y, 400).Floating());

    /// <summary>
    /// The name has to differ from the other spots of the page, as the answer is found by name. So
    /// this one doesn't go on a page that writes out its own "rain".
    /// </summary>
    static Node RainThere(float x, float y = 220) => Spot("rain", x, y, 380, 360, Pic("🌧️", x, y, 400).Floating());

    /// <summary>
    /// Each call makes another mound, and the rain page of the first quiz needs that: its seed lies
    /// in a group with a hill of its own, and when the group is replaced the hill goes too, so a
    /// new one is put in with the drinking seed.
    /// </summary>
    static Node Hill(float x = 0) => Earth(x, -370).Sized(1.6f).At(x, -360);

    // The earth is bare in the beginning. With each answer the plant is another one, and Snail comes too late for all of it.
    public Node V4()
    {
        // The same constant gives the text and the clip, so what is read and what is heard can't
        // differ. The part narrates it before it starts the quiz. The seed group and the sprout
        // are kept in variables because a page names them twice, once as a piece and once in
        // Instead, which must point to that very node. A second call of Pic or Group would make a
        // different one, and the old picture would not be the one replaced.
        const string line = "How does a sunflower grow? Let's see!";
        Node hole = Hill(), seed = Group("in the ground", 0, 0, 0, 0, Hill(), Seed(0, -330, 170, Face.Asleep)), bud = Pic("🌱", 0, -250, 300);
        return By(new C2_L23_V4 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Garden, "mei",
            new("First there is a little seed.", "seed", Day(1.4f, 100, hole,
                // A bird has taken it.
                Spot("seed", -560, -130, 460, 560, AsOne(Friend("🐦", -560, Pose.Stand, 1.5f, -410), Seed(-425, -112, 120).Turned(-80)),
                    Friend("🐦", -560, Pose.Cheer, 1.5f, -410), Seed(-520, -180, 200, Face.Awake).Moves(0, 130, .1f, .4f).Moves(0, -330, .5f, .3f).Sounds("fx:bounce", .8f)),
                Snail(620), SunThere(330, 300))),
            new("It needs rain.", "rain", View(new(Place.Farm), 1.6f, -100, 40, seed, SunThere(-560, 230),
                // It sleeps until somebody needs it.
                Spot("rain", 60, 270, 480, 380, AsOne(Pic("🌧️", 60, 260, 480).Floating(), Pic("💤", 330, 380, 170).Floating()),
                    [new Instead { of = seed }, Hill(), Seed(0, -300, 230, Face.Drinks).Bobs(0, 40, .4f), Pic("🌧️", 60, 280, 520).Floating(), .. Drops(20, 130, -250, .1f, 330)]),
                Snail(680))),
            new("And it needs the sun.", "sun", View(new(Place.Farm, Mood.Rain), 1.4f, 0, 40, Hill(), bud,
                // The clouds go away, and the sky is blue.
                Spot("sun", -330, 240, 460, 440, AsOne(Pic("🌞", -330, 260, 470).Floating(), Near("cloud", -300, 110, 620)),
                    new Instead { of = bud }, Landscape(new(Place.Farm), 1.4f, 0, 40), Hill(), Pic("🌞", -330, 210, 560).Floating(), Near("cloud", -300, 110, 620).Moves(-1400, 110, .1f, .8f), Pic("🌱", 60, -200, 430).Grows(1.3f, .2f, .5f)),
                RainThere(640, 200), Snail(600, .9f))),
            new("It grows! Now it's small and green.", "leaf", View(new(Place.Farm), 1.9f, 200, 0, SmallSeed(-620),
                Spot("leaf", 0, -130, 560, 560, Pic("🌱", 0, -140, 620), Pic("🌱", 0, -140, 620).Wobbles(9, .1f).Wobbles(9, .8f), Friend("🐞", 170, Pose.Cheer, .6f, 60).Floating().Comes(.2f)),
                SunThere(640, 240))),
            new("She is slow. She says good morning.", "snail", View(new(Place.Farm, Mood.Evening), 1.5f, -200, 40, Pic("🌻", 0, -40, 700),
                Spot("rabbit", -600, -180, 380, 480, Friend("🐇", -600, Pose.Stand, 1.3f, -420)),
                Spot("snail", 600, -170, 480, 460, Friend("snail", 600, Pose.Stand, 1.4f, -420), Trail(520, 960, -400), Friend("snail", 500, Pose.Wave, 1.5f, -420), Pic("📣", 230, 30, 230).Floating().Wobbles(9, .2f)))),
            new("Look up! It's a sunflower!", "sunflower", View(new(Place.Farm), 2.4f, 0, -740, Near("cloud", -640, -330, 700), Near("cloud", 700, -360, 800), RainThere(-600, 130),
                // Who is up there already?
                Spot("sunflower", 30, 0, 620, 860, Pic("🌻", 30, -130, 880).Floating(), Pic("🌻", 30, -130, 880).Floating().Wobbles(4, .1f), Friend("snail", 40, Pose.Cheer, .8f, 225).Floating().Comes(.1f)),
                Spot("bird", 620, 110, 380, 380, Friend("🐦", 620, Pose.Fly, 1.1f, -30))))));
    }

    // With each right answer a ladybird gets one leaf higher, and in the end somebody slower is there before it.
    public Node V8()
    {
        // The middle of the ladder. The spots on the ten pages have an x of -390 or more, which
        // leaves this column at the left free. Being a constant, it can be used in the static
        // function below; in the helpers with a parameter x, the parameter hides it.
        const float x = -835;
        // Where the ladybird is after i right answers, from 0 to 10. Even steps are 66 to the
        // right of the stalk, odd ones 66 to the left, and each is 66 higher. Step 0 is (-769,
        // -330), step 1 is (-901, -264) and step 10 is (-769, 330).
        static Vector2 Step(int i) => new(x + (i % 2 == 0 ? 66 : -66), -330 + i * 66);
        // The rabbit as a wrong choice. On the page that asks for it, the spot is written out
        // instead, because there it also has to hop.
        static Node Rabbit(float x, Pose pose = Pose.Stand) => Spot("rabbit", x, -180, 360, 480, Friend("🐇", x, pose, 1.25f, -410));
        static Node Flower(float x) => Spot("sunflower", x, -70, 420, 660, Pic("🌻", x, -90, 690));
        Node thirsty = Pic("🌱", 130, -230, 330);
        var quiz = AskOnPages(Place.Garden, "mei",
            new("It's very small, and it's black and white.", "seed", View(new(Place.Garden), 1.9f, 200, 0, Spot("snail", -350, -130, 560, 600, Friend("snail", -350, Pose.Stand, 2, -410)),
                Spot("seed", 180, -290, 380, 360, Seed(180, -290, 265), Pic("🔍", 215, -200, 560).Floating(), Seed(170, -155, 270, Face.Awake).Bobs(0, 30, .2f)), Flower(720))),
            new("Small, tall, very tall! Look at it …", "grow", View(new(Place.Farm), 1.4f, 0, 40, SunThere(-390, 160),
                Spot("grow", 150, -130, 600, 600, Pic(Grow, 150, -120, 640), Pic("🌱", -190, -290, 230), Pic("🌻", 40, -240, 340).Comes(.1f), Pic("🌻", 380, -60, 700).Comes(.3f)), RainThere(740, 130))),
            new("She is slow, but she comes every day.", "snail", View(new(Place.Meadow), 1.5f, -200, 40, Rabbit(-360),
                // Not today!
                Spot("snail", 150, -180, 460, 460, Friend("snail", 150, Pose.Stand, 1.4f, -410).FacingRight(),
                    AsOne(Pic(Lies("🛹"), 150, -165, 460).Floating(), Friend("snail", 150, Pose.Cheer, 1.25f, -285).FacingRight(), Pic("💨", -200, -290, 200).Floating()).Moves(110, 0, .1f, 1.4f)),
                Spot("bird", 740, -190, 360, 420, Friend("🐦", 740, Pose.Stand, 1.15f, -410)))),
            new("It's hot, and it's high in the sky.", "sun", View(new(Place.Beach), 1.3f, 0, 40, SmallSeed(-380),
                Spot("sun", 170, 190, 560, 540, Pic("🌞", 170, 190, 600).Floating(), Pic("🌞", 170, 190, 640).Floating(), Pic("🕶️", 170, 235, 380).Floating().Comes(.2f)), Snail(720))),
            new("Drip, drop! The garden wants to drink.", "rain", View(new(Place.Garden), 1.4f, -200, 40, thirsty, SunThere(-370, 190),
                Spot("rain", 170, 240, 480, 400, Pic("🌧️", 170, 240, 500).Floating(),
                    [new Instead { of = thirsty }, Pic("🌧️", 170, 240, 540).Floating(), .. Drops(150, 100, -280, .1f, 360), Pic("🌻", 130, -180, 460), Friend("🐾🐸", -150, Pose.Cheer, .7f, -410)]), Rabbit(740))),
            new("Shh! Somebody is asleep under it.", "sunflower", View(new(Place.Garden, Mood.Evening), 1.6f, 100, 40, SmallSeed(-380),
                Spot("sunflower", 180, -60, 600, 780, AsOne(Pic("🌻", 180, -20, 860), Friend("🐁", 330, Pose.Sleep, 1, -410), Pic("💤", 530, -130, 140).Floating()),
                    Pic("🌻", 180, -20, 860).Wobbles(6, .1f, .3f), Friend("🐁", 330, Pose.Cheer, 1.1f, -410), Pic("🐝", 460, 160, 170).Floating()), Snail(790, .9f))),
            new("I'm not slow! Hop, hop, hop!", "rabbit", View(new(Place.Hills), 1.4f, 0, 40, Snail(-370),
                Spot("rabbit", 180, -150, 480, 560, Friend("🐇", 180, Pose.Stand, 1.6f, -420), Friend("🐇", 180, Pose.Jump, 1.6f, -420).Bobs(-60, 180, .1f, .25f).Bobs(60, 180, .7f, .25f)),
                Spot("turtle", 740, -230, 380, 330, Friend("🐢", 740, Pose.Stand, 1.1f, -410)))),
            new("He says: Good morning, garden!", "grandpa", View(new(Place.Garden, Mood.Evening), 1.3f, -200, 40, Snail(-370, 1.1f, Pose.Sleep),
                Spot("grandpa", 180, -80, 460, 740, Friend("grandpa", 180, Pose.Stand, 1.35f, -430), Friend("grandpa", 180, Pose.Water, 1.35f, -430)), Flower(740))),
            new("It has one long leg and yellow hair!", "sunflower", View(new(Place.Farm, Mood.Evening), 1.5f, 0, 40,
                Spot("chick", -380, -210, 340, 400, Friend("🐥", -380, Pose.Stand, 1.2f, -410)),
                Spot("sunflower", 180, -60, 560, 780, Pic("🌻", 180, -20, 860), Pic("🌻", 180, -20, 860).Wobbles(9, .1f).Wobbles(9, .7f), Pic("🎀", 300, 330, 190).Floating().Comes(.1f), Pic("👟", 180, -400, 210).Comes(.3f)), Snail(740))),
            new("Put it into the ground, and wait.", "seed", View(new(Place.Garden), 1.5f, 200, 40, Hill(180), SunThere(-380, 170),
                Spot("seed", 180, 60, 420, 420, Seed(180, 60, 340, Face.Awake).Floating(), Seed(180, 60, 340, Face.Awake).Moves(180, -340, .1f, .3f).Leaves(.5f),
                    Pic("🌱", 180, -220, 330).Comes(.5f).Leaves(.9f), Pic("🌻", 180, -60, 760).Comes(.9f)), Rabbit(740))));
        // The group is drawn at .6 of its size, so a height from Step is divided by .6 to come out
        // right on the screen. For step 0 that is -340 / .6, about -567, which shrinks back to
        // -340, 10 below the step. Even leaves point right and odd ones left, as Step does. The
        // ladder comes with answer 0, so it is there from the start.
        quiz.Add(Group("ladder", x, 0, 0, 0, Stalk(0, -700, 760), AsOne(Enumerable.Range(0, 11).Select(i => Leaf(i % 2 == 0 ? 10 : -10, (Step(i).Y - 10) / .6f, i % 2 == 0 ? 1 : -1)))).Sized(.6f).With(answer: 0));
        // Ten questions need eleven places, since 0 is the one before the first answer; hence <=
        // here and 11 leaves above. The ladybird's height is 10 over the step and the leaf's 10
        // under it: for i = 3 they are -122 and -142, both on the left side. Another question
        // would need one more leaf and one more climber, and its step would be at 396.
        for (var i = 0; i <= 10; i++) quiz.Add(Named("climber", Friend("🐞", Step(i).X, Pose.Stand, .34f, Step(i).Y + 10)).Floating().With(answer: i));
        // The ladder and the climbers are put into the quiz before it gets its counter and its
        // last page. That page shows who was faster, and the closing line is the snail's.
        return WithCounter(quiz, AboveTheClouds()).Ends("snail", "I'm slow, but here I am! Hello, moon!");
    }

    /// <summary>
    /// The last page of the ladybird's quiz. Stalk and flower share x = -260, so they read as one
    /// plant, and the snail sits at nearly the same x and higher than the flower's middle. A change
    /// to one of the three has to be made to the others. Her two hops begin at .6 and 1.6, so that
    /// the second doesn't run into the first.
    /// </summary>
    static Node AboveTheClouds() => View(new(Place.Garden, Mood.Night), 1.7f, 0, -370,
        new Confetti(),
        Pic("🌕", 480, 190, 620).Floating(),
        Stalk(-260, -700, 0, -330),
        Pic("🌻", -260, -60, 840).Floating(),
        Friend("snail", -240, Pose.Cheer, 1.05f, 190).FacingRight().Floating().Bobs(0, 60, .6f).Bobs(0, 60, 1.6f),
        Near("cloud", -760, -330, 760).Lit("#AEB8F0"),
        Near("cloud", 460, -360, 900).Lit("#AEB8F0"),
        Friend("🐦", 520, Pose.Sleep, .7f, -260).Floating());
}
