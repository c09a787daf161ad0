/*
 * Runs a quiz of ten questions through a day at the zoo and ends with everyone asleep. V8 gives
 * AskOnPages a page for each question, with three things to choose from, and Then adds the picture
 * that follows the right answer. WithCounter wraps the finished quiz together with the last night
 * scene, and Ends gives Owl the closing line. The other methods draw the pictures for Then, apart
 * from Gate, which makes the signs to choose from.
 */
namespace Kestova.Camps;

// A day at the zoo, from the first sun to the last yawn. Whoever is found has the next page to itself.
public sealed partial class C2_L07
{
    /// <summary>
    /// Makes right and wrong signs alike, so only the word on them tells them apart.
    /// </summary>
    static Node Gate(float x, string says = "ZOO") => Sign(says, x, NearFeet, "#2F7D5C", 440);

    public Node V8()
    {
        // The second text of a page is its answer and must be the name of one of its spots: "yawn"
        // is the spot with Mei in it, not a thing. A spot and the piece inside it are each given
        // their own x, so move both, as in Spot("zoo", 20, Gate(20)). In the snow, wolf and
        // snowdrift are joined by AsOne because a spot takes one piece.
        var quiz = AskOnPages(Place.Zoo, "owl",
            new QuestionPage("z, z … Is it a horse? No!", "zebra", View(Place.Zoo, Mood.Evening, 1.3f, 0, 60,
                Stands("horse", "🐎", -640, .75f), Spot("zebra", 60, Friend("🦓", 60, Pose.Stand, 1.35f, NearFeet)), Stands("pig", "🐖", 700)))
                .Then(FirstSun()),
            new QuestionPage("Tick, tock! It has a face, but no nose.", "watch", View(Place.Bedroom, 1.5f, 200, 60,
                Thing("drum", "🥁", -640, 400), Spot("watch", 60, Pic("owl's watch/4", 60, -100, 680)), Thing("teddy", "🧸", 680, 440)).Bare())
                .Then(NowItHasANose()),
            new QuestionPage("w, w … He sings to the moon.", "wolf", View(Place.Forest, 1.3f, 0, 60,
                Stands("rabbit", "🐇", -620, 1.3f), Spot("wolf", 60, Friend(Wolf, 60, Pose.Stand, 1.5f, NearFeet)), Stands("elephant", "🐘", 640, 1.5f)))
                .Then(BetweenHisEars()),
            new QuestionPage("Who has to yawn?", "yawn", View(Place.Bathroom, 1.4f, 0, 60,
                Spot("owl", -620, Friend("owl", -620, Pose.Dance, 1.2f, NearFeet).Feels(Feeling.Laughs)), Spot("yawn", 60, Friend("mei", 60, Pose.Think, 1.2f, NearFeet).Wears(Clothes.Pyjamas).Feels(Feeling.Tired)), Spot("fox", 700, Friend("fox", 700, Pose.Stand, 1.2f, NearFeet).Feels(Feeling.Angry))).Bare())
                .Then(ColdShower()),
            new QuestionPage("Lions, tigers and elephants live here.", "zoo", View(Place.Meadow, 1.2f, -100, 60,
                Spot("park", -640, Gate(-640, "PARK")), Spot("zoo", 20, Gate(20)), Spot("farm", 680, Gate(680, "FARM"))))
                .Then(AllOnOnePhoto()),
            new QuestionPage("w, w … It lives in an apple!", "worm", View(Place.Garden, Mood.Rain, 1.6f, 0, 60,
                Stands("caterpillar", "🐛", -620), Spot("worm", 60, Friend(Worm, 60, Pose.Stand, 1.3f, NearFeet)), Stands("duck", "🦆", 700)))
                .Then(AppleBoat()),
            new QuestionPage("Good morning, wolf! Where are you?", "wolf", View(Place.Snow, 1.3f, 0, 60,
                Stands("penguin", "🐧", -620),
                Spot("wolf", 60, AsOne(Friend(Wolf, 60, Pose.Stand, 1.5f, -520).InAHole(), Pic("snowdrift", 60, -320, 900))),
                Stands("bear", "bear", 700, .95f)))
                .Then(DownTheHill()),
            new QuestionPage("Black, white, black, white! Who is it?", "zebra", View(Place.Street, Mood.Evening, 1.4f, 100, 60,
                Stands("tiger", Tiger, -620), Spot("zebra", 60, Friend("🦓", 60, Pose.Stand, 1.5f, NearFeet)), Stands("worm", Worm, 710)))
                .Then(BlackAndWhiteKeys()),
            new QuestionPage("What's the time? Look at it!", "watch", View(Place.Park, Mood.Evening, 1.5f, 0, 60,
                Thing("camera", "📷", -640, 400), Spot("watch", 60, Pic("owl's watch/6", 60, -100, 660)), Thing("book", "📗", 700, 400)))
                .Then(TimeForDinner()),
            new QuestionPage("Let's say good night to all the animals!", "zoo", View(Place.Meadow, Mood.Night, 1.4f, 200, 60,
                Spot("school", -640, Gate(-640, "SCHOOL")), Spot("zoo", 20, Gate(20)), Spot("shop", 680, Gate(680, "SHOP"))))
                .Then(TheyWave()));
        // The moon is listed before the darkness and the sleepers after it, so the dark lies
        // between them.
        return WithCounter(quiz, View(Place.Zoo, Mood.Night, 1.3f, 0, 60,
                Pic("moon asleep", 240, 170, 560),
                InTheDark(240, 0),
                Friend("owl", -660, Pose.Think, 1.15f, NearFeet).Feels(Feeling.Tired).FacingRight(),
                Friend(Lion, -270, Pose.Sleep, 1.1f, NearFeet),
                Friend(Worm, 290, Pose.Sleep, 1.3f, NearFeet),
                Friend(Wolf, 690, Pose.Sleep, 1.1f, NearFeet)))
            .Ends("owl", "Good night, zoo! Aaah! Good night!");
    }

    static Node FirstSun() => View(Place.Zoo, Mood.Evening, 1.6f, 100, 100,
        Pic("🌞", 260, -30, 1150).Moves(260, 60, .1f, 1),
        Friend("🦓", 160, Pose.Jump, 1.6f, -400),
        Friend("🐓", -640, Pose.Cheer, 1.5f, -420));

    /// <summary>
    /// The nose is a piece of its own and keeps still while the watch wobbles. It sits only 10
    /// below the watch's middle, so it still seems to belong to the face.
    /// </summary>
    static Node NowItHasANose() => View(Place.Circus, 1.3f, 0, 0,
        Pic("owl's watch/awake", 100, -40, 880).Wobbles(9, .1f, .2f).Wobbles(9, .7f, .2f),
        Pic("🔴", 100, -50, 190),
        Friend("mei", -600, Pose.Laugh, 1.35f, -480));

    /// <summary>
    /// The birds' heights are 80, 105 and 80, since i % 2 is 1 only for the middle one, which is
    /// also the red one. Their row is centred on 85, not on the wolf's 60, so move it along with
    /// him.
    /// </summary>
    static Node BetweenHisEars() => View(Place.Forest, 1.9f, 100, 200,
        Friend(Wolf, 60, Pose.Cheer, 2.7f, -1010),
        AsOne(SideBySide(3, 125).Select((x, i) => Friend(i == 1 ? "red bird" : "🐦", 85 + x, Pose.Cheer, .55f, 80 + i % 2 * 25))),
        Near("ferns", -760, -400, 760));

    // Not even that wakes her.
    static Node ColdShower() => View(Place.Bathroom, 1.6f, 200, 60,
        Friend("🐘", 430, Pose.Water, 1.8f, NearFeet),
        Pic("💦", -160, 170, 420),
        Friend("mei", -460, Pose.Think, 1.4f, NearFeet).Wears(Clothes.Pyjamas).Feels(Feeling.Tired)).Bare();

    /// <summary>
    /// The giraffe and the elephant are the biggest and come first in the list, so that the lion
    /// and the tiger aren't hidden behind them.
    /// </summary>
    static Node AllOnOnePhoto() => View(Place.Zoo, 1.5f, 0, 60,
        Friend("🦒", 560, Pose.Stand, 1.65f, -440),
        Friend("🐘", 170, Pose.Wave, 2, -400),
        Friend(Lion, -330, Pose.Cheer, 1.45f, -480),
        Friend(Tiger, 690, Pose.Cheer, 1.25f, -500),
        Friend("owl", -800, Pose.TakeAPhoto, 1.05f, -470).FacingRight());

    /// <summary>
    /// Apple, worm and umbrella bob as one group, or the worm would slip out of its boat. The duck
    /// is outside it and stays still. The swell comes last, to cover the foot of the apple.
    /// </summary>
    static Node AppleBoat() => View(Place.River, Mood.Rain, 1.4f, 0, 60,
        Flat("water", 0, -350, 2000, 520, "#6C94D8"),
        AsOne(Pic("🍎", 0, -190, 620), Friend(Worm, 0, Pose.Cheer, 1.2f, 0), Pic("☂️", 30, 320, 460)).Bobs(0, 40, .1f, .6f).Bobs(0, 40, 1.3f, .6f),
        Friend("🦆", 650, Pose.Stand, 1.1f, -330),
        Near("swell", 0, -430, 900));

    /// <summary>
    /// The flakes look strewn but are the same each time. The remainder keeps y from -330 to below
    /// -70: for i = 3 it adds 249, for i = 4 it is 332 % 260 = 72, so y drops back to -258. Sizes
    /// go round 70, 100, 130. Sledge and riders are grouped before they are turned by -10, so they
    /// tilt together.
    /// </summary>
    static Node DownTheHill() => View(Place.Snow, 1.7f, 0, 200,
        AsOne(Group("sledge", 0, -190, 0, 0, Stroke("M 370 90 H -330 Q -470 90 -430 -40", 28, "#E8574C"), Plank(-180, -40, 34, 90), Plank(200, -40, 34, 90), Plank(0, 20, 760, 56)),
            Friend(Wolf, 40, Pose.Cheer, 1.4f, -140), Friend("🐧", -250, Pose.Cheer, .9f, -140)).Turned(-10).Floating().Moves(-60, -20, .1f, 1),
        AsOne(Enumerable.Range(0, 7).Select(i => Pic("❄️", 420 + i * 70, -330 + i * 83 % 260, 70 + i % 3 * 30))),
        Pic("snowdrift", 500, -430, 1000));

    /// <summary>
    /// The zebra comes before the piano in the list, so the piano hides its lower part and it seems
    /// to sit at the keys.
    /// </summary>
    static Node BlackAndWhiteKeys() => View(Place.Theatre, 1.4f, 0, 0,
        Stretched("cone of light", 60, 0, 1300, 1150),
        Friend("🦓", 60, Pose.Cheer, 1.5f, -260).Floating(),
        Pic("🎹", 60, -240, 720),
        Pic("🎶", -420, 180, 260).Comes(.3f),
        Pic("🎵", 560, 220, 220).Comes(.6f));

    /// <summary>
    /// The guests are listed before the table, and so sit behind it. The food lies at x -560, -280,
    /// 0, 280 and 560 on a table that reaches from -750 to 750. A sixth dish would be at 840, off
    /// its edge.
    /// </summary>
    static Node TimeForDinner() => View(Place.Park, Mood.Evening, 1.6f, 0, 60,
        Friend(Lion, -440, Pose.Cheer, 1.2f, -300),
        Friend("owl", 60, Pose.Cheer, 1.3f, -280),
        Friend("🐘", 520, Pose.Cheer, 1.5f, -300),
        Table(0, -380, 1500, 240, "#FFE3E6"),
        AsOne(new[] { "🍖", "🍕", "🍉", "🍰", "🍌" }.Select((food, i) => Pic(food, -560 + i * 280, -40, 230))));

    /// <summary>
    /// The lanterns hang in a zigzag at 330, 270, 330, 270 and 330. They come before the darkness
    /// in the list, the waving animals after it.
    /// </summary>
    static Node TheyWave() => View(Place.Zoo, Mood.Night, 1.5f, 0, 60,
        AsOne(SideBySide(5, 380).Select((x, i) => Pic("🏮", x, 330 - i % 2 * 60, 190))),
        InTheDark(0, 0),
        Friend("🦓", 640, Pose.Wave, 1.35f, -430),
        Friend("🐘", 130, Pose.Wave, 1.8f, -420),
        Friend(Lion, -390, Pose.Wave, 1.45f, -450),
        Friend(Worm, -800, Pose.Cheer, 1.1f, -430));
}
