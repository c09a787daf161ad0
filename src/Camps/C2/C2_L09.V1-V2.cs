/*
 * Builds two activities around Snail: a race told in nine pages, and a photo wall for the six
 * action words. V1 joins each spoken line to a page drawn by one of the static methods. V2 takes
 * changed copies of the entries in Words and gives PhotoWall a photo, a second caption and a
 * second scene for each. Position carries the meaning in both: the story pages follow the race,
 * and the photos follow Words. Within a page the order counts as well, since later figures lie
 * over earlier ones.
 */
namespace Kestova.Camps;

// It begins in the morning. Whoever never stops arrives by moonlight.
public sealed partial class C2_L09
{
    /// <summary>
    /// The order is the plot. Dog drops out on the fifth page and Rabbit on the sixth, and only
    /// after that may Dog lie asleep as the hill that Snail crosses. Each tuple names the speaker,
    /// often with a feeling after the name, as in "fox happy", and keeps the line beside its page,
    /// so the two can only be moved together.
    /// </summary>
    public Node V1() => Story(
        ([("fox happy", "A race! Dog, Rabbit and Snail.")], BehindTheLine()),
        ([("fox", "Ready? One, two, three!")], UnderTheFlag()),
        ([("fox", "Run, dog, run!")], OverTheBridge()),
        ([("fox", "Hop, rabbit, hop!")], OverTheCow()),
        ([("🐶 hungry", "Oh, a snack! I'm stopping here.")], AtTheStall()),
        ([("rabbit yummy", "A carrot! I'm stopping, too!")], InTheCarrots()),
        ([("snail proud", "I never stop. I just walk and walk.")], OverTheDog()),
        ([("fox surprised", "Here comes Snail! Snail wins!")], ThroughTheRibbon()),
        ([("snail", "Thank you! Now I'm tired, too.")], InTheCup()));

    /// <summary>
    /// Snail is smaller than the others, .95 against about 1.5, and stands higher, at -330 and not
    /// at -500. Both together make her look farther back, so a change of size needs a change of y
    /// as well.
    /// </summary>
    static Node BehindTheLine() => View(Place.Park, 1.4f, 0, 60,
        Friend("🐶", -560, Pose.Cheer, 1.55f, -500).Feels(Feeling.Happy),
        Friend("rabbit", 560, Pose.Wave, 1.5f, -500).Feels(Feeling.Happy),
        Friend("snail", 0, Pose.Stand, .95f, -330).Feels(Feeling.Proud),
        Near("wildflowers", -880, -430, 480), Near("flowers", 900, -440, 420));

    // They wait far below.
    static Node UnderTheFlag() => View(Place.Park, 1.2f, -100, 40,
        Friend("🐶", 160, Pose.Knees, .6f, -290), Friend("rabbit", 440, Pose.Knees, .6f, -290), Friend("snail", 700, Pose.Stand, .5f, -290).Wobbles(5, 1).Wobbles(5, 2),
        Friend("fox", -420, Pose.PointUp, 2, -800).FacingRight().Feels(Feeling.Shouts),
        Pic("🚩", 60, 250, 520).Wobbles(20, .4f, .3f).Wobbles(20, 1.4f, .3f).Turns(-70, 2.4f, .3f));

    // Ducks have to jump aside.
    static Node OverTheBridge() => View(Place.River, 1.4f, -200, 40,
        Near("stone bridge", 0, -400, 1900),
        Friend("🐶", -420, Pose.Run, .85f, -70).FacingRight().AtIt().Moves(60, -30, .1f, 1.6f),
        Pic("💨", -500, 60, 260).Mirrored(),
        Friend("🦆", 730, Pose.Fly, .85f, -60).Feels(Feeling.Surprised));

    /// <summary>
    /// Rabbit is listed after the cow and so passes in front of her. The jump goes from -260 to 120
    /// and from 60 up to 120, which carries her across the cow at x 60.
    /// </summary>
    static Node OverTheCow() => View(Place.Farm, 1.2f, 100, 0,
        Friend("🐄", 60, Pose.Bow, 1.05f, -400).Looks(0, -8),
        Friend("rabbit", -260, Pose.Jump, .62f, 60).FacingRight().Feels(Feeling.Laughs).Moves(120, 120, .1f, 1.2f),
        Near("wildflowers", 780, -390, 640));

    /// <summary>
    /// The sausage after the dog's y is the one he eats; the other two lie on the table, which is
    /// listed before them so that they are not hidden. Snail is small and far behind, and creeps
    /// from 740 to 600 while he eats. That is the point of the page: she passes while he stops.
    /// </summary>
    static Node AtTheStall() => View(Place.Market, 1.5f, 300, 60,
        Friend("🐶", -260, Pose.Eat, 1.8f, -700, "🌭").FacingRight().Feels(Feeling.Yummy),
        Table(440, Ground, 460, 220),
        Pic("🌭", 340, -50, 170),
        Pic("🌭", 530, -50, 170),
        Friend("snail", 740, Pose.Stand, .55f, -400).Moves(600, -400, .1f, 2.5f));

    // It is larger than she is.
    static Node InTheCarrots() => View(Place.Garden, Mood.Evening, 1.4f, -200, 0,
        Friend("rabbit", -450, Pose.Hug, 1.5f, -520).FacingRight().Feels(Feeling.Yummy),
        Pic("🥕", 90, -60, 980).Turned(40),
        Friend("snail", 760, Pose.Stand, .55f, -400));

    // Over hill and dale. The hill is a dog.
    static Node OverTheDog() => View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
        Friend("🐕", 0, Pose.Sleep, 2.3f, -420),
        Friend("snail", -620, Pose.Stand, .75f, -150).FacingRight().Moves(-230, -90, .2f, 4.5f),
        Pic("💤", 620, 220, 260).Bobs(0, 50, .3f, .8f));

    /// <summary>
    /// The ribbon begins and ends at -640 and 420, the x of the two posts, so the three must be
    /// moved together. It is listed after Snail and runs across her, as if she were just breaking
    /// it. The fox waits beyond the second post at 620, and the confetti comes last, in front of
    /// everything.
    /// </summary>
    static Node ThroughTheRibbon() => View(Place.Park, Mood.Night, 1.3f, 200, 40,
        Friend("fox", 620, Pose.Head, 1.3f, -430).Feels(Feeling.Surprised).Looks(-8, 4),
        Friend("snail", -170, Pose.Stand, 1.9f, -470).FacingRight().Feels(Feeling.Proud),
        Box(-640, -180, 34, 560, 12, "#FFF6E6", "#D9C3A8"), Box(420, -180, 34, 560, 12, "#FFF6E6", "#D9C3A8"),
        Stroke("M -640 -40 Q -200 -20 120 70 Q 260 10 420 -40", 46, "#FF6B7A", "#D93A52").At(0, -90),
        new Confetti());

    // She has a bed now.
    static Node InTheCup() => View(Place.Hills, Mood.Night, 1.4f, -100, 0,
        Pic("🌙", -640, 250, 300),
        Friend("snail", 0, Pose.Stand, 1, 180).Feels(Feeling.Asleep),
        Pic("🏆", 0, -100, 820).Floating(),
        Pic("💤", 330, 400, 180).Bobs(0, 40, .3f, .8f),
        Friend("🐕", 680, Pose.Sleep, .8f, -420), Friend("🐇", -560, Pose.Sleep, .8f, -420));

    /// <summary>She has won a race, and now she wants to do everything.</summary>
    public Node V2()
    {
        // Gives Snail the same bearing in the photos: facing right, and floating, because she is
        // often on a ball, in a ring or in the air. Pose and size may be left out, and then she
        // cheers at 1.3. The climbing photo calls Friend directly, since there she is turned by 70
        // to go up the stem.
        static Node Snail(float x, float y, Pose pose = Pose.Cheer, float size = 1.3f) => Friend("snail", x, pose, size, y).FacingRight().Floating();
        // With makes copies, so Words keeps its own sentences for the other activities that read
        // them. The six tuples below must stand in the same order as these entries: run, hop,
        // swim, fly, climb, walk. In each, the first view shows Snail doing the word, and the
        // caption and second view turn the joke round, as when the dog rides and Snail has to run.
        // Where Snail shares an AsOne with a thing, such as the ring or the school bag, the move
        // is put on the group, so that neither is left behind.
        return PhotoWall("rabbit", Place.Beach,
            [
                Words[0] with { Sentence = "Run, Snail! The dog is fast.", Question = "Run, run, run! Where is Snail running?" },
                Words[1] with { Sentence = "Hop, Snail! The ball is bouncing, too.", Question = "Hop, hop, hop! Where is Snail hopping?" },
                Words[2] with { Sentence = "Swim, Snail! The duck is fast.", Question = "Splash! Where is Snail swimming?" },
                Words[3] with { Sentence = "Fly, Snail! Up with the balloons!", Question = "Look up! Where is Snail flying?" },
                Words[4] with { Sentence = "Climb, Snail! Up and up you go.", Question = "Up, up, up! Where is Snail climbing?" },
                Words[5] with { Sentence = "Walk, Snail! You're first!", Question = "We don't run here. Where is Snail walking?" },
            ],
            (View(Place.Park, 1.4f, 0, 60, Pic("💨", -430, -270, 260).Mirrored(), Snail(-150, -400, Pose.Run, 1.15f).Moves(-80, -400, .1f, 1.4f),
                Friend("🐕", 320, Pose.Run, 1.1f, NearFeet).FacingRight().AtIt()),
                "Now the dog is riding, and Snail is running!", View(Place.Park, Mood.Evening, 1.4f, 0, 60,
                    AsOne(Box(-330, -330, 640, 44, 22, "#FF8A5C", "#E0603A"), Oval(-540, -372, 90, 90, "#5B6B8C"), Oval(-120, -372, 90, 90, "#5B6B8C"),
                        Friend("🐕", -330, Pose.Sit, 1.1f, -308).FacingRight().Floating()).Moves(130, 0, .3f, 2), Snail(500, -400, Pose.Run, 1.2f))),
            (View(Place.Meadow, 1.3f, 0, 60, Pic("🏀", 0, -250, 420).Floating(), Hops(Snail(0, -50), 3, 150), Friend("rabbit", -600, Pose.Jump, 1, -330), Friend("🐸", 620, Pose.Jump, .95f, -330)),
                "Oh! Now the ball is bouncing on Snail.", View(Place.Meadow, Mood.Evening, 1.4f, 0, 60,
                    Snail(0, -420, Pose.Head, 1.5f).Feels(Feeling.Surprised), Pic("🏀", 0, 300, 330).Bobs(0, 120, .3f).Bobs(0, 120, 1).Bobs(0, 120, 1.7f))),
            (View(Place.Sea, 1.3f, 0, 60, AsOne(Snail(-60, -270, size: .95f), Pic("🛟", -60, -120, 860)).Moves(120, 0, .1f, 1.6f), Friend("🦆", 600, Pose.Cheer, 1.2f, -350), Water(-250, "#3D9BE0E0"), Pic("💦", -480, -30, 330)),
                "Quack, quack! The duck is a boat.", View(Place.Sea, Mood.Evening, 1.4f, 0, 60,
                    AsOne(Snail(70, -30, Pose.Wave, 1), Pic("🦆", 0, -160, 760)).Moves(-130, 0, .3f, 2), Water(-330, "#3D9BE0C8"))),
            (View(Place.Mountains, 1.4f, 0, -160, AsOne(AsOne(new[] { (-170, 330, "🎈"), (0, 390, "🎈"), (170, 330, "🎈") }.Select(b => Pic(b.Item3, b.Item1, b.Item2 - 40, 300))),
                AsOne(new[] { (-254f, 164f), (-84, 222), (133, 172) }.Select(b => Cord("#3F8FE8", 11, new(b.Item1, b.Item2), new(-50, 20)))),
                Snail(0, -130, size: 1.2f)).Bobs(0, 60, .2f, .8f), Friend("🐦", 620, Pose.Fly, 1, -60), Near("cloud", -620, -300, 760)),
                "Bang! Snail is sleeping on a cloud.", View(Place.Mountains, Mood.Evening, 1.4f, 0, -160,
                    Snail(0, 200, Pose.Sleep, 1.3f).Moves(0, -60, .3f, .7f), Near("cloud", 0, -260, 1000), Pic("💥", 0, 400, 330).Leaves(.7f), Pic("💤", 430, 200, 230).Comes(1.2f))),
            (View(Place.Garden, 1.4f, 0, 60, Pic("🌻", 0, 190, 560), Box(0, -260, 54, 560, 25, "#7CC04A", "#4E8F30"),
                Friend("snail", 60, Pose.Stand, .95f, -230).Turned(70).Moves(60, -60, .1f, 1.8f), Friend("mouse", -560, Pose.PointUp, 1.2f, NearFeet)),
                "Up, up! Now Snail is a flower.", View(Place.Garden, Mood.Evening, 1.4f, 0, 60,
                    Box(0, -320, 54, 560, 25, "#7CC04A", "#4E8F30"), Pic("🌻", 0, 60, 760), Snail(0, 0, Pose.Wave, 1.1f).Meant(), Friend("mouse", -640, Pose.Clap, 1.1f, NearFeet))),
            (View(Place.SchoolYard, 1.3f, 0, 60, AsOne(Snail(330, -400, Pose.Stand, 1.2f), Pic("🎒", 250, -140, 230)).Moves(60, 0, .1f, 2),
                Friend("mei", -160, Pose.Walk, 1.25f, NearFeet).FacingRight().AtIt(), Friend("🐶", -620, Pose.Walk, 1.15f, NearFeet).FacingRight().AtIt()),
                "She's first at school, and she's asleep!", View(Place.Classroom, 1.4f, 0, 60,
                    Snail(0, -420, Pose.Sleep, 1.7f), Pic("💤", 400, 160, 260).Comes(.5f), Pic("🎒", -560, -260, 330))));
    }
}
