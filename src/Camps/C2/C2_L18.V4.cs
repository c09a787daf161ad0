/*
 * Makes a talk with three questions and then refits it with painted pages. V4 lets TalkAndAsk
 * build the scene and changes its parts by name: the two speakers go, a picture comes to each
 * line, the answers move into one column, and each question gets a picture of its own. The static
 * methods make these pictures; those that take a bool draw the same place before and after the
 * right answer. Lines, questions, choices and pictures are matched by position, so a change of
 * order in one list needs the same change in the others.
 */
namespace Kestova.Camps;

// Tea under the cherry tree: Panda tries the chessmen, too, and a swan has an eye on his cake.
public sealed partial class C2_L18
{
    public Node V4()
    {
        // The second entry of a question must be a name from the list of pictures. Mouse and bird
        // are the answer to none; they are wrong choices for the last one.
        var scene = TalkAndAsk(
            [
                ("grandpa happy", "Do you like tea, Panda?"),
                ("panda yummy", "Yes, I do! Tea and cake, please."),
                ("grandpa", "And do you like chess?"),
                ("panda effort", "No, I don't! It isn't sweet!"),
                ("grandpa surprised", "Panda! Do swans like cake?"),
            ],
            [("tea", PictureOf("tea")), ("swan", PictureOf("swan")), ("chess", PictureOf("chess")), ("mouse", Doing("mouse", Pose.Stand)), ("bird", "🐦")],
            ("I'm so thirsty! What do I want?", "tea", "Yes! Five cups of tea!"),
            ("Ow! It's hard, and it isn't sweet. What is it?", "chess", "You're right! I can't eat it!"),
            ("It's big and white. Who has my cake now?", "swan", "Yes! Bye-bye, cake!"));
        // The pages have their own Grandpa and Panda, so these two would be there twice. ToArray
        // makes a copy first, as a loop mustn't walk a collection that changes under it.
        foreach (var friend in scene.Children.Where(c => c.Name is "grandpa" or "panda").ToArray()) friend.Destroy();
        // Five pages for the five lines above, in the same order.
        scene.ToldOn(OverTheCup(), ATowerOfCake(), IsItSweet(), ItIsNot(), ALongNeck());
        var answers = scene["ButtonPanel"];
        // Panel and rows go back to zero, so that the places set below count from one origin,
        // whatever row an answer was in.
        answers.Position = default;
        // Only animals can have taken it.
        string[] choices = ["swan, tea, chess", "chess, swan, tea", "bird, mouse, swan"];
        // Each answer gets one place per question, or null where it isn't offered. Tea is second
        // in the first list and third in the second, so it goes to y 270 - 265 = 5, then to -260,
        // and has null for the third. The names are split at comma and space and must be spelled
        // as in the pictures.
        foreach (var row in answers.Children)
        {
            row.Position = default;
            foreach (var place in row.Children)
                place.Add(new MovesWithQuestions { At = [.. choices.Select(names => Array.IndexOf(names.Split(", "), place[0].Name) is >= 0 and var i ? new Vector2(780, 270 - i * 265) : (Vector2?)null)], Sizes = [1.1f, 1.1f, 1.1f] });
        }
        // Inserted at the index of EndFrame, the questions' pictures are painted below it. Asked
        // calls its method twice, with false for the question and with true for the picture that
        // covers it after the right answer.
        scene.Add(Later("QuizPanel", new Node { With = { Asked(EmptyCups), Asked(SomethingHard), Asked(BehindTheReeds) } }.Fill()), scene["EndFrame"].Index);
        // The end repeats the last answer: the reeds are lower and smaller than in the question,
        // and the swan shows.
        scene["EndFrame"].Fill().Add(BehindTheReeds(true));
        return scene;
    }

    /// <summary>What it is shows with the right answer.</summary>
    static Node Asked(Func<bool, Node> page) => Later(new Node("question") { With = { page(false), Later("right", page(true)) } }.Fill());

    /// <summary>
    /// The boughs come last and hang before everything else in the picture.
    /// </summary>
    static Node UnderTheCherryTree(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Garden, hour, zoom, x, 40,
        [.. with, Near("cherry bough", -760, 430, 760), Near("cherry bough", 740, 430, 840).Mirrored()]);

    static Node OverTheCup() => UnderTheCherryTree(Mood.Day, 1.5f, 200,
        Friend("panda", 330, Pose.Stand, 1.15f, -480).Feels(Feeling.Hungry).Looks(-8, -4),
        Friend("grandpa", -560, Pose.Ask, 1.4f, -500).FacingRight().Feels(Feeling.Happy),
        NearTable(),
        Pic(Tea, 10, -190, 300));

    // He sees nothing else.
    static Node ATowerOfCake() => UnderTheCherryTree(Mood.Day, 2, -300,
        Friend("panda", 330, Pose.Drink, 1.8f, -760, Tea).Feels(Feeling.Yummy),
        NearTable(),
        Pic("🍰", -400, -130, 400).Floating(),
        Pic("🍰", -360, 150, 330).Wobbles(5, .4f).Wobbles(5, 1.2f));

    static Node IsItSweet() => UnderTheCherryTree(Mood.Day, 1.7f, 300,
        Friend("grandpa", -600, Pose.Explain, 1.25f, -480).FacingRight(),
        Friend("panda", 500, Pose.Think, 1.5f, -620).Feels(Feeling.Hungry).Looks(-8, 4),
        NearTable(),
        Pic(Chess, -90, -60, 560).Floating());

    /// <summary>
    /// Bird and crown have the same two Bobs, so the crown stays on its head.
    /// </summary>
    static Node ItIsNot() => UnderTheCherryTree(Mood.Day, 2.2f, -200,
        Friend("panda", 60, Pose.Shoulders, 2.1f, -860).Feels(Feeling.Effort),
        Pic("♟️", 40, -70, 330).Turned(82).Wobbles(6, .4f).Wobbles(6, 1.1f),
        NearTable(),
        Pic("♟️", -690, -150, 300),
        // Who knows what they are for laughs.
        Pic("🐦", 530, -110, 360).Bobs(0, 60, .5f).Bobs(0, 60, 1.3f),
        Pic("👑", 530, 115, 150).Bobs(0, 60, .5f).Bobs(0, 60, 1.3f));

    // It comes from behind.
    static Node ALongNeck() => View(Place.River, Mood.Evening, 1.4f, 0, 100,
        Friend("grandpa", -640, Pose.Point, 1.1f, -400).FacingRight().Feels(Feeling.Surprised),
        Friend("panda", -130, Pose.Head, 1.2f, -440).Feels(Feeling.Surprised).Looks(8),
        Pic(TheSwan, 1150, -50, 760).Floating().Moves(570, -50, .1f, 1),
        Pic("🍰", 150, -60, 220).Moves(235, 125, 1.2f, .5f),
        Near("reeds", 860, -350, 560));

    /// <summary>
    /// Four cups come .2 apart, at 0, .2, .4 and .6, and with the one in his hands they make the
    /// five he speaks of. Before the answer there are none, since they would give it away.
    /// </summary>
    static Node EmptyCups(bool drinks) => UnderTheCherryTree(Mood.Day, 1.7f, -300,
        Friend("panda", -560, drinks ? Pose.Drink : Pose.Shrug, 1.2f, -480, drinks ? Tea : null).FacingRight().Feels(drinks ? Feeling.Yummy : Feeling.Sad),
        NearTable(),
        drinks
            ? AsOne(SideBySide(4, 230).Select((x, i) => Pic(Tea, x + 130, -190, 220).Comes(.2f * i)))
            : null);

    /// <summary>
    /// Until it is answered, a bang stands where one would look for the thing.
    /// </summary>
    static Node SomethingHard(bool isSeen) => UnderTheCherryTree(Mood.Day, 2, 200,
        Friend("panda", -560, Pose.Mouth, 1.4f, -620).Feels(Feeling.Effort),
        NearTable(),
        isSeen ? Pic(Chess, 230, -90, 400).Wobbles(6, .1f) : Pic("💥", -270, 90, 230).Wobbles(9, .2f));

    // One sees only the cake.
    static Node BehindTheReeds(bool isFound) => View(Place.River, Mood.Evening, 1.5f, 0, 160,
        isFound ? Pic(TheSwan, 300, -80, 480).Floating().Wobbles(5, .3f) : null,
        Pic("🍰", isFound ? 70 : 130, isFound ? 45 : -20, isFound ? 165 : 210).Bobs(0, 30, .3f).Bobs(0, 30, 1.1f),
        Near("reeds", 260, isFound ? -330 : -230, isFound ? 460 : 560),
        Friend("panda", -600, Pose.Beckon, 1.15f, -440).FacingRight().Feels(Feeling.Sad));
}
