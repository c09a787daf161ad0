/*
 * Gives the word scenes small moving pictures of their own: V3 shows a figure for each word, and
 * V6 a whole view for each question. Both start from Words and change the questions only in
 * copies. V6 takes the finished scene of ChooseTheWord, clears away its host and card, moves the
 * words down, and lays its pages into it. Words, questions and pages are matched by position
 * alone, so all three must keep the same order.
 */
namespace Kestova.Camps;

// The winners get their names; and who does what they do, far from the sports day?
public sealed partial class C3_L05
{
    /// <summary>
    /// Places, words and figures are three lists of five in the same order: jump, kick, clap, race,
    /// strong. The with expression makes a copy of the fourth word, so its new question, which fits
    /// the two runners, is not seen by other scenes that use Words.
    /// </summary>
    public Node V3() => NameThem([Place.Playground, Place.SchoolYard, Place.Theatre, Place.Park, Place.Mountains], [.. Words[..3], Words[3] with { Question = "Fox and the snail run. What is it?" }, Words[4]],
        Friend("rabbit", 0, Pose.Jump, .38f, -95).AtIt().Feels(Feeling.Happy),
        AsOne(Friend("fox", 40, Pose.Kick, .5f, -120).AtIt(), Pic("⚽", -90, -60, 80).Moves(-400, 500, .3f, .9f)),
        Clapping("panda", 0, .1f, .5f, y: -120),
        AsOne(Pill("pole", 66, -25, 8, 190, "#8A93A6"), Pic("🏁", 130, 40, 140).Floating(), Friend("fox", -90, Pose.Run, .36f, -120).AtIt(), Friend("snail", -30, Pose.Cheer, .5f, -120).Moves(60, -120, .2f, 1)),
        AsOne(Carrying("mouse", .42f, -120), Pic("🪨", 0, 120, 190).Bobs(0, 60, .1f).Bobs(0, 60, .8f)));

    // Every question has a page of its own, with the words below it.
    public Node V6()
    {
        // One for each word, in the order of Words and of the pages further down. Each line speaks
        // of what its page shows, so a changed picture may need a changed question.
        string[] questions =
        [
            "Rabbit is over the sheep! What can she do?", "The ball hits the moon! What can Fox do?", "The frogs sing a song. What can Panda do?",
            "Who is first, Fox or Mei? What is it?", "Mouse pulls a train! What is she like?",
        ];
        // Zip stops at the shorter list, so a word without a question would drop out of the game
        // with no error.
        var scene = ChooseTheWord([.. Words.Zip(questions, (word, question) => word with { Question = question })]);
        // Index 5 is the host of this scene, Panda. He is taken out because the pages fill the
        // scene and bring their own friends.
        scene[Hosts[5]].Destroy();
        // The card is only made invisible and stays in the scene, so whatever looks it up still
        // finds it.
        scene["card"].Opacity = 0;
        // Puts the three words in one row, 450 apart and at one height, below the pages. Zip moves
        // no more than three of them.
        foreach (var (word, x) in scene.Get<CardQuizPart>()!.cardTransList.Zip(SideBySide(3, 450))) word.Position = new(x, -285);
        // Functions instead of nodes, because the first page is needed twice and each use must be
        // a node of its own. Five pages give six pictures: OverTheSheep at once, then
        // OverTheSheep, ToTheMoon, FrogsSing, BySnailsNose and BeforeTheTrain, each held back by
        // Later.
        Func<Node>[] pages = [OverTheSheep, ToTheMoon, FrogsSing, BySnailsNose, BeforeTheTrain];
        // The first picture is there before the first question.
        return scene.Lying(AsOne([new TurnsWithQuestions(), .. pages.Take(1).Concat(pages).Select((page, i) => i == 0 ? page() : Later(page()))]));
    }

    /// <summary>
    /// Rabbit glides from -300 to 60 and so passes over the middle sheep at 0. The two that are
    /// awake look up, and the third sleeps through it.
    /// </summary>
    static Node OverTheSheep() => View(new(Place.Farm), 1.3f, 0, 60,
        Friend("🐑", -460, Pose.Stand, .7f, -190).FacingRight().Looks(8, 8),
        Friend("🐑", 0, Pose.Stand, .7f, -190).Looks(0, 8),
        Friend("🐑", 460, Pose.Sleep, .7f, -190),
        Friend("rabbit", -300, Pose.Jump, .6f, 120).Floating().AtIt().FacingRight().Feels(Feeling.Happy).Turned(-20).Moves(60, 130, .2f, 1.4f));

    /// <summary>
    /// The ball flies and spins with the same timing, from .1 to 1.3. The moon starts to wobble at
    /// 1.2, just as it is hit, so the two times belong together.
    /// </summary>
    static Node ToTheMoon() => View(new(Place.Hills, Mood.Night), 1.3f, 0, 0,
        Pic("🌝", -470, 210, 400).Floating().Wobbles(14, 1.2f),
        Friend("fox", 330, Pose.Kick, 1.15f, -200).AtIt(),
        Pic("⚽", -30, 30, 250).Floating().Moves(-310, 190, .1f, 1.2f).Turns(-300, .1f, 1.2f));

    /// <summary>
    /// The clapping hands wobble twice, at .3 and 1.1, while the notes come in at .2 and .6, so the
    /// song seems to start with the clapping.
    /// </summary>
    static Node FrogsSing() => View(new(Place.River, Mood.Evening), 1.4f, 0, 60,
        Friend("🐾🐸", -640, Pose.Cheer, .9f, -200),
        Friend("🐾🐸", 640, Pose.Cheer, .9f, -200),
        Pic("🎵", -480, 290, 170).Comes(.2f),
        Pic("🎶", 480, 310, 170).Comes(.6f),
        Pic("👏", 330, 130, 210).Floating().Wobbles(12, .3f).Wobbles(12, 1.1f),
        Friend("panda", 0, Pose.Clap, 1.05f, -200));

    // She has come by fox.
    static Node BySnailsNose() => View(new(Place.Beach), 1.3f, 0, 60,
        Friend("mei", -680, Pose.Run, .8f, -210).AtIt().FacingRight().Feels(Feeling.Effort),
        Pill("pole", 520, 50, 16, 560, "#8A93A6"),
        Figure("🏁", 650, 230, 280),
        Friend("fox", 0, Pose.Run, 1, -230).AtIt().FacingRight().Feels(Feeling.Effort).Moves(150, -230, .1f, 2),
        Friend("snail", 20, Pose.Cheer, .65f, 235).FacingRight().Moves(170, 235, .1f, 2));

    // Bear and Rabbit needn't walk.
    static Node BeforeTheTrain() => View(new(Place.Hills, Mood.Evening), 1.4f, 0, 60,
        Scenic.Cord("#8A5A3C", 12, new(-560, -70), new(-150, -80)),
        Friend("mouse", -620, Pose.Pull, .95f, -210).AtIt().Feels(Feeling.Effort),
        AsOne(
            Friend("bear", 430, Pose.Wave, .7f, 20).InAHole().Feels(Feeling.Happy),
            Friend("rabbit", 720, Pose.Cheer, .65f, 20).InAHole().Feels(Feeling.Laughs),
            Pic("🚂", 20, 20, 460).Floating(),
            Scenic.Box(580, -50, 620, 190, 40, "#F2647A", "#C8405A"),
            Scenic.Oval(400, -160, 120, 120, "#3B4A66"), Scenic.Oval(760, -160, 120, 120, "#3B4A66")).Moves(-50, 0, .2f, 3));
}
