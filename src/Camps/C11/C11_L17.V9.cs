/*
 * Builds ten questions and a closing page on the podium, with Mouse's beat count rising as the
 * answers come in. Figures that an answer has to replace are made first and kept in variables,
 * since the page shows them and the answer's Spot names the same node in an Instead. Her turns the
 * number of answers so far into a count, and each page passes that number by hand, so the order of
 * the pages matters. WithCounter takes the questions and the podium, and Ends adds the last words.
 */
namespace Kestova.Camps;

// Nobody can slow her heart down, and nobody can keep up with it.
public sealed partial class C11_L17
{
    /// <summary>Somebody's arm from one side to the other, so long that a mouse can walk on it.</summary>
    static Node LongArm(float x, float y, float size, Color sleeve) => AsOne(Arm(sleeve, "#FBD9C6")).Sized(size).At(x, y).Floating();

    // Her day ends on the podium, and with each answer her heart gets faster.
    public Node V9()
    {
        // Ten beats are added for each answer: Her(390, 2, …) shows 620. The second argument is
        // the page's place counted from 0, or one more in a picture that follows the answer, as
        // with 9 and then 10 on the last page.
        Node Her(float x, int answers, Pose does, float size = 1, float y = Feet) => Mouse(x, 600 + answers * 10, does, size, y);
        // Marks a place on the arm. Each ring takes the same centre as the Spot round it, so move
        // the two together; the Spot is as large as the ring or a little larger, which keeps the
        // ring inside the part that can be tapped.
        Node Ring(float x, float y) => Oval(x, y, 270, 270, Color.White.Fade(.4f)).Edged(14, "#FFD23F");

        // start is named in an Instead, so the running mouse takes over from the waiting one at
        // the same x of 40. The pole, the flag and Zarir are in race, which no Instead names, so
        // they stay for the finish.
        Node race = AsOne(Pill("pole", 490, -40, 20, 640, "#8A93A6"), Pic("🏁", 370, 190, 230), Friend("zarir", 690, Pose.PointUp, 1.25f, Feet)), start = Her(40, 1, Pose.Bow, 1.1f);
        // The answer names both in an Instead, because Panda comes back skipping and Mouse comes
        // back on top as the hat. Left in place, each of them would be seen twice.
        Node asks = Friend("panda", -560, Pose.Beg, 1.25f, Feet), looks = Her(390, 2, Pose.Point, 1);
        // Both come back in the answer at the same x and size, the doctor surprised and Mouse with
        // 6 for 5, so they seem to change where they are while the count goes from 650 to 660.
        Node counts = Friend(Doctor, -560, Pose.Count, 1.25f, Feet), sits = Her(-150, 5, Pose.Beg, .8f);
        // Bed and mouse are one node, so a single Instead takes both away. The answer then draws
        // the bed again with the same numbers and puts the skipper on it; move one bed and the
        // other has to move too.
        Node sleeps = AsOne(Pic("🛏️", -330, -170, 900), Friend("mouse", -330, Pose.SitOnTheGround, .75f, -130));
        // No Instead names plays, so Jun stays beside the answer until the page in the bathroom.
        // waits does give way, to the same mouse at the same place with 700 for 690.
        Node plays = AsOne(Friend("jun", -560, Pose.Hold, 1.2f, Feet, "⚽").Feels(Feeling.Tired), Pic("💧", -760, 190, 120), Pic("💧", -360, 150, 120)), waits = Her(-420, 9, Pose.UseATelescope, 1.1f);
        // Pages with Or or Then spell out QuestionPage, as a bare new can't stand in front of a
        // dot. Each answer has to be the name of a Spot on its page. The podium's 700 is written
        // out and equals 600 + 10 × 10 for ten answers, so a page added or taken away changes that
        // number and those passed to Her on the pages after it.
        return WithCounter(AskOnPages(Place.Hills, "mouse",
            new("I've found Mum's watch. Where does Mum wear it?", "wrist", View(Place.LivingRoom, Mood.Day, 1.6f,
                Friend("mum", -730, Pose.Stand, 1.3f, -330).FacingRight().Feels(Feeling.Happy),
                LongArm(-60, -20, 1.9f, "#E2506B"),
                Spot("elbow", -620, -130, 270, 270, Ring(-620, -130), AsOne()),
                Spot("fingers", 540, -130, 270, 270, Ring(540, -130), AsOne()),
                Spot("wrist", 30, -130, 300, 300, Ring(30, -130), Pic("⌚", 30, -130, 380).Turned(90).Floating().Comes(.1f)),
                Her(-170, 0, Pose.Hold, .62f, 25).Floating()), "On her wrist! And it says: Mouse, you're too fast."),
            new QuestionPage("Click! Zarir presses it, and the race begins.", "stopwatch", View(Place.Park, Mood.Day, 1.2f,
                race, start,
                Spot("stopwatch", -480, -90, 480, 580, Pic(Stopwatch, -480, -100, 580), Pic(Stopwatch, -480, -100, 580).Wobbles(12, .1f), new Instead { of = start },
                    Friend("mouse", 40, Pose.Run, 1.1f, Feet).Moves(1250, Feet, .2f, .8f), Pic("💨", 60, -190, 330).Comes(.5f),
                    Friend("🐌", -80, Pose.Walk, 1, Feet).Moves(-20, Feet, .1f, 2)),
                Other("bell", "🔔", 330, -230, 300)), "Has it begun? I've already won!").Or("⚽"),
            new QuestionPage("Over his head, under his feet! What does Panda want to do?", "skip", View(Place.Playground, Mood.Day, 1.4f, asks, looks,
                Spot("skip", -40, -130, 480, 500, Pic("skipping-rope", -40, -130, 520), new Instead { of = asks }, new Instead { of = looks }, Skipping(-60, .95f, -380, "panda"),
                    Friend("mouse", -60, Pose.Cheer, .38f, 178).Bobs(0, 80, .1f, .35f).Bobs(0, 80, .9f, .35f)),
                Other("slide", "🛝", 740, -160, 460)), "Skip, Panda, skip! I'm the hat.").Or(Stopwatch),
            new QuestionPage("\"I … must … sit … down!\" Which of them is out of breath?", "out of breath", View(Place.Mountains, Mood.Day, 1.3f,
                Spot("strong", -560, -60, 520, 740, Friend("bear", -560, Pose.Cheer, 1.3f, Feet), Friend("bear", -560, Pose.Cheer, 1.3f, Feet)),
                Spot("out of breath", 330, -80, 560, 680, Puffing("mei", 330), Friend("mei", 330, Pose.SitOnTheGround, 1.3f, Feet).Feels(Feeling.Happy), Pic("🍉", 90, -280, 260).Comes(.2f)),
                Her(-80, 3, Pose.Clap, .9f)), "Mei is out of breath. Have some melon!").Or(Doing("rabbit", Pose.Cry), Doing("fox", Pose.Sneeze)),
            new("It's salty, and it's running down Grandpa's face.", "sweat", View(Place.Beach, Mood.Day, 1.5f,
                Friend("grandpa", -330, Pose.Shoulders, 2.3f, -980).Feels(Feeling.Tired),
                Spot("sand", -450, -70, 250, 220, AsOne(Spread.About(-450, -70, 190, 160, 30).Select((at, i) => Oval(at.X, at.Y, 36, 36, "#F2CF86", "#D9A85A")))),
                Spot("ice cream", -10, 0, 260, 180, AsOne(Oval(-10, 0, 250, 120, "#FFB6CF", "#F27BA5"), Oval(-60, -50, 70, 110, "#FFB6CF", "#F27BA5"))),
                Spot("sweat", -290, 330, 290, 290, Pic("💧", -290, 330, 310), Pic("💧", 40, 190, 320).Moves(490, -100, .1f, .5f).Leaves(.7f), Pic("💦", 490, 20, 330).Comes(.7f)),
                Friend("mouse", 270, Pose.Point, 1, Feet), Pic("🪣", 490, -270, 260)).Stays(), "One drop of sweat, and my bucket is full!"),
            new QuestionPage("The doctor puts two fingers on your arm, and counts it.", "pulse", View(Place.Hospital, Mood.Evening, 1.8f, counts, sits,
                Spot("pulse", 280, 0, 560, 560, Pic(Pulse, 280, 0, 600), new Instead { of = counts }, new Instead { of = sits },
                    Friend(Doctor, -560, Pose.Head, 1.25f, Feet).Feels(Feeling.Surprised).Turns(-8, .2f, .3f).Turns(8, .6f, .3f), Pic("💫", -560, 400, 260),
                    Her(-150, 6, Pose.Laugh, .8f), Pic(Pulse, 280, 0, 600).Trembles()),
                Other("tummy", OnATummy, 780, -240, 300)), "My pulse! She can't count that fast.").Or(InAnEar),
            new("Boom, boom, boom! What does my heart do?", "beat", View(Place.Meadow, Mood.Night, 1.6f,
                Friend("mouse", -700, Pose.Head, 1.25f, Feet),
                Spot("flies", -250, -60, 420, 420, AsOne(Pill("wing", -400, 0, 240, 120, Color.White).Turned(-30), Pill("wing", -100, 0, 240, 120, Color.White).Turned(30), Pic("❤️", -250, -60, 300)), AsOne()),
                Spot("beat", 230, -60, 420, 420, AsOne(Pic("❤️", 230, -60, 300), Stroke("M 60 -20 Q 20 60 60 140 M 400 -20 Q 440 60 400 140", 24, "#FF7F9A")), Heart(230, 0, 620, .2f)),
                Spot("sleeps", 700, -60, 420, 420, AsOne(Pic("❤️", 700, -60, 300), Pic("💤", 850, 90, 150)), AsOne())), "It beats! Boomboomboomboomboom!"),
            new QuestionPage("Hold both ends and jump! But not in bed, please.", "skip", View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.4f, 0, 40, sleeps,
                Spot("skip", 330, -130, 420, 460, Pic("skipping-rope", 330, -150, 480), new Instead { of = sleeps }, Pic("🛏️", -330, -170, 900), Skipping(-420, .85f, -110), Friend("mouse", 60, Pose.Fall, .7f, 190).Floating().Bobs(60, 90, .1f, .3f)),
                Other("read", "📖", 760, -220, 360)), "Who is skipping in my bed?").Or(Stopwatch, "⚽"),
            new QuestionPage("Jun played football, and now he's wet. It isn't rain! What is it?", "sweat", View(Place.Park, Mood.Evening, 1.5f, plays,
                Spot("sweat", 60, -10, 500, 560, AsOne(Pic("👕", 60, -10, 560).Floating(), Pic("💧", -30, -40, 150), Pic("💧", 140, 0, 150)), AsOne()),
                Other("soup", "soup", 690, -210, 400)), "It's sweat. The washing machine is shaking like my heart!").Or("🌧️", "❄️").Then(View(Place.Bathroom, 1.4f, 0, 60,
                Pic("washing-machine", 60, -90, 760), Friend("jun", -620, Pose.Laugh, 1.2f, Feet).Dressed(shirt: "#3D9BFF"), Friend("mouse", 60, Pose.Dance, .5f, 265).Floating().Trembles(.1f), Pic("🫧", 560, 130, 400).Comes(.4f))),
            new QuestionPage("It can stop, but time goes on.", "stopwatch", View(Place.Night, Mood.Night, 1.2f, waits,
                Spot("stopwatch", 210, -210, 360, 400, Pic(Stopwatch, 210, -210, 380), new Instead { of = waits }, Pic(Stopwatch, 210, -90, 620).Trembles(.1f),
                    Pic("⚙️", 210, 0, 260).Moves(-130, 330, .4f, .5f), Pic("⚙️", 210, 0, 200).Moves(560, 300, .5f, .5f), Her(-420, 10, Pose.Shrug, 1.1f)),
                Other("book", "📖", 740, -210, 380)), "Crack! My heart was too fast for it.").Or("🧭", "🌙")),
            View(Place.Hills, Mood.Evening, 1.4f,
                Pic("podium", 0, -230, 1000), Mouse(0, 700, Pose.Cheer, .9f, -120), Friend("rabbit", -330, Pose.Clap, .75f, -190).Floating(), Friend("fox", 330, Pose.Clap, .75f, -220), Friend("bear", 760, Pose.Clap, 1, Feet)))
            .Ends("mouse", "First prize! My heart says thank you, very fast!");
    }
}
