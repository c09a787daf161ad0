/*
 * Builds the scene in which Grandma reads to Grandpa: a talk on five pages, then three questions
 * answered by touching things in a garden. V4 takes the scene from TalkAndAsk and reshapes it step
 * by step, placing the answers before it reads their places to make them wander. The static
 * methods are its pages, for the talk, for the right answers and for the end.
 */
namespace Kestova.Camps;

// Grandma reads to Grandpa.
public sealed partial class C2_L13
{
    /// <summary>
    /// Everything after the first statement changes nodes that TalkAndAsk has already made, found
    /// by name. Rename an answer and the placing, the filter and the switch below must follow.
    /// </summary>
    public Node V4()
    {
        // Who asks is marked in the text: jun in the first question, mei in the third. The same
        // two stand in the views of those questions further down, and grandma in the second, so
        // text and view must be changed together.
        var scene = TalkAndAsk(
            [
                ("grandma happy", "Do you like songs, Jun?"),
                ("jun happy", "Yes, I do! I sing, and I dance!"),
                ("grandma content", "I like books. I read to Grandpa every day."),
                ("jun happy", "Is it a good book, Grandpa?"),
                ("grandma", "Shh! It's very, very good."),
            ],
            [("book", "📕"), ("radio", "📻"), ("broom", "🧹"), ("chair", HidesHim)],
            ("<by=jun>What does Grandma like?", "book", "Yes! I read to Grandpa."),
            ("Listen! Where is the music?", "radio", "Yes! Jun can't stop dancing."),
            ("<by=mei>Grandpa is asleep. Where is he?", "chair", "Yes! In his chair, in the sun."));
        // Only direct children of the scene are looked at, so the grandma and jun on the pages are
        // not touched. The copy lets them be destroyed while looping.
        foreach (var player in scene.Children.Where(c => c.Name is "grandma" or "jun").ToArray()) player.Destroy();
        scene.ToldOn(BehindTheRadio(), OnTheTable(), UnderTheCherryTree(), HeDoesNotAnswer(), AButterflyListens());
        // They stand about in the garden.
        var answers = scene["ButtonPanel"];
        answers.Position = default;
        // Clears the places of the rows and of what is in them, so that the coordinates in Placed
        // count from the middle of the panel alone.
        foreach (var place in answers.Children.Concat(answers.Children.SelectMany(row => row.Children))) place.Position = default;
        scene.Placed(("book", -320, 35, 270), ("radio", -20, 30, 310), ("broom", 290, -190, 330), ("chair", 700, -140, 500));
        // The copy is needed here, too, for the loop adds a component to the very nodes that are
        // being searched.
        foreach (var card in answers.AllBelow<Shape>().Where(shape => shape.Node.Name is "book" or "radio" or "broom" or "chair").ToArray())
        {
            (card.Color, card.Border, card.Shadow) = (Color.Clear, 0, 0);
            card.Node.Children[1].Sized(card.Node.Name == "chair" ? 1.75f : 1.4f);
            // With each question they change places.
            var (here, size) = (card.Node.Position, card.Node.Scale.X);
            // Only the sideways place changes; the height is kept by with. Book and radio swap
            // -320 and -20, the broom goes from 290 to 770 and the chair from 700 to 420. The last
            // case can only be the chair, as the filter lets no other name through.
            var there = here with { X = card.Node.Name switch { "book" => -20, "radio" => -320, "broom" => 770, _ => 420 } };
            // One entry for each of the three questions: the book is at -20, then -320, then -20
            // again. The size is repeated so that it stays as Placed left it; a fourth question
            // would need a fourth entry in both lists.
            card.Node.Add(new MovesWithQuestions { At = [there, here, there], Sizes = [size, size, size] });
        }
        // Captures answers, so the page for the right answer can name the panel it stands in for.
        Node Asked(Mood hour, Node who, Node found) => Later(new Node("question")
        {
            With = { View(Place.Garden, hour, 1.4f, 0, 60, who, Table(-160, -430, 660, 330)), Later("right", found.With(new Instead { of = answers })) },
        }.Fill());
        // The order must be that of the questions: the book leads to the reading, the radio to the
        // dance, the chair to the sun.
        scene.Add(Later("QuizPanel", new Node
        {
            With =
            {
                Asked(Mood.Day, Friend("jun", -720, Pose.Think, 1.3f, -430).FacingRight(), SheReadsToHim()),
                Asked(Mood.Day, Friend("grandma", -720, Pose.Listen, 1.2f, -430).FacingRight(), HeCannotStop()),
                Asked(Mood.Evening, Friend("mei", -720, Pose.Shrug, 1.3f, -430).FacingRight(), InTheSun()),
            },
        }.Fill()), scene["EndFrame"].Index);
        // A fresh page, since a node can't hang under the last question and here at once.
        scene["EndFrame"].Fill().Add(InTheSun());
        return scene;
    }

    static Node BehindTheRadio() => View(Place.Garden, 1.3f, -200, 60,
        Pic(FromBehind, 330, -60, 360),
        Friend("grandma", -120, Pose.Ask, 1.25f, -330).Feels(Feeling.Happy).Looks(8, 0),
        Pic("📻", -380, -240, 640).Floating().Wobbles(4, .4f).Wobbles(4, 1.2f),
        Friend("jun", 800, Pose.Listen, 1.3f, -560).Looks(-8));

    /// <summary>
    /// Jun's -145 belongs to the table's top at -440 + 300 = -140.
    /// </summary>
    static Node OnTheTable() => View(Place.Garden, 1.5f, 300, -60,
        Table(60, -440, 760, 300),
        Friend("jun", 60, Pose.Dance, 1, -145).Feels(Feeling.Sings),
        Pic("🍎", -220, -100, 150).Bobs(0, 120, .4f, .2f).Bobs(0, 120, 1.2f, .2f).Bobs(0, 120, 2, .2f),
        Pic("🍋", 330, -100, 140).Bobs(0, 120, .6f, .2f).Bobs(0, 120, 1.4f, .2f).Bobs(0, 120, 2.2f, .2f),
        Friend("grandma", -720, Pose.Clap, 1.45f, -640).FacingRight().Feels(Feeling.Laughs));

    static Node UnderTheCherryTree() => View(Place.Park, 1.3f, 0, 40,
        Pic(FromBehind, 420, -90, 640),
        Friend("grandma", -250, Pose.Read, 1.15f, -400),
        Near("cherry bough", -760, 400, 700),
        Near("cherry bough", 700, 400, 800).Mirrored(),
        Near("wildflowers", 800, -380, 560));

    /// <summary>
    /// The chair fills much of the page and still hides him; the next page turns it round.
    /// </summary>
    static Node HeDoesNotAnswer() => View(Place.Park, 1.7f, -300, 60,
        Pic(FromBehind, 270, -90, 1050),
        Friend("jun", -500, Pose.Ask, 1.25f, -480).FacingRight().Feels(Feeling.Happy).Looks(8, 4));

    static Node AButterflyListens() => View(Place.Park, Mood.Evening, 1.5f, 200, 60,
        Larger(InHisChair(0, asleep: true, lean: -7).At(170, -560), 1.6f),
        Pic("🦋", 250, 70, 130).Wobbles(14, .4f).Wobbles(14, 1.4f),
        Friend("grandma", -520, Pose.Hush, 1.4f, -580).FacingRight(),
        Near("cherry bough", 760, 400, 900).Mirrored());

    static Node SheReadsToHim() => View(Place.Garden, 1.6f, 300, 60,
        Friend("grandma", -330, Pose.Read, 1.4f, -430),
        Larger(Snoring(0).At(400, -430), 1.25f));

    static Node HeCannotStop() => View(Place.Garden, 1.6f, -300, 60,
        Pic("📻", -430, -190, 620).Wobbles(8, .3f).Wobbles(8, 1.1f),
        Friend("jun", 330, Pose.Dance, 1.55f, -430).Feels(Feeling.Sings));

    static Node InTheSun() => View(Place.Garden, Mood.Evening, 1.7f, 0, 60,
        Pic("soft light", 100, 0, 1300),
        Larger(Snoring(0).At(100, -520), 1.5f),
        Friend("🐑", -560, Pose.Sleep, 1.1f, -430),
        Friend("🐕", 690, Pose.Sleep, 1.1f, -430));
}
