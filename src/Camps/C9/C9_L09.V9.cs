/*
 * Builds the puzzle of the missing letter: each sentence lacks one letter of its comparative, and
 * its picture waits until the gap is filled and then goes on. V9 lists sentences and pictures
 * together, copies them into a C9_L09_V9 part and hangs the part's own nodes in the scene, so both
 * work on the same nodes. FillsWithItsWord makes the link: it reads the gap's label on each frame
 * and switches the Consequence nodes below it, here and in the word puzzle of V3. BalloonColour
 * belongs to the number balloons of V8 and takes its colour once, at the start.
 */
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

// Two stand on one ground, and one sees at once who is taller, faster or older. Snail gets a lift wherever she can.
public sealed partial class C9_L09
{
    // Feet stand just above the words, and to the right there is room for those one can choose.
    static Node Above(Backdrop place, float feet, params IEnumerable<IPiece?> with) => View(place, 1.5f, 0, feet + 330, Group("there", -175, feet - Ground * 1.1f, 0, 0, with).Sized(1.1f));

    /// <summary>
    /// The height comes before the size here, but Friend takes the size first, so the two change
    /// places in the call. Both coordinates count inside the group of Above, which is scaled by
    /// 1.1.
    /// </summary>
    static Node Rider(float x, float y, float size = .3f) => Friend("snail", x, Pose.Cheer, size, y).Meant();

    /// <summary>
    /// Before, Letter and After must give the whole sentence when put together, so each half keeps
    /// its own blanks: "The hare is " + "f" + "aster than the dog." The list in brackets is the
    /// waiting picture, and the nodes after it are what follows the right letter. Whoever stays in
    /// place is built twice with the same numbers, or he would jump. Lift puts feet at -345: Above
    /// takes 1.1 times Ground away, and its scale of 1.1 brings it back.
    /// </summary>
    public Node V9()
    {
        (string Before, string Letter, string After, Node Page)[] asked =
        [
            ("The elephant is bi", "g", "ger than the mouse.", Lift(new(Place.Zoo),
                [Friend("🐘", -300, Pose.Stand, 1.5f), Friend("🐁", 400, Pose.Stand, .7f)],
                Friend("🐘", -300, Pose.Stand, 1.5f), Friend("🐁", 400, Pose.Cheer, .7f), Rider(-250, 110, .45f))),
            ("The hare is ", "f", "aster than the dog.", Lift(new(Place.Meadow),
                [Friend("🐇", -330, Pose.Run, 1.2f), Friend("🐕", 430, Pose.Run, 1.1f)],
                AsOne(Friend("🐇", -330, Pose.Run, 1.2f), Rider(-270, 75, .4f)).Moves(-40, 0, .2f, 2), Friend("🐕", 430, Pose.Sleep, 1.1f))),
            ("The snail is slow", "e", "r than the frog.", Lift(new(Place.Garden),
                [Friend("snail", -330, Pose.Stand, 1.4f), Friend("🐸", 330, Pose.Stand, .95f)],
                Friend("snail", -330, Pose.Stand, 1.4f).Moves(-310, Ground, 0, 3), Friend("🐸", 330, Pose.Run, .95f).FacingRight().Moves(390, Ground, .1f, 1.6f), Pic("💨", 60, -220, 260).Comes(.2f))),
            ("The giraffe is t", "a", "ller than the horse.", Lift(new(Place.Zoo, Mood.Evening),
                [Pic("giraffe stands", -260, 70, 880), Friend("🐎", 400, Pose.Stand, .7f)],
                Pic("giraffe stands", -260, 70, 880), Friend("🐎", 400, Pose.Cheer, .7f), Rider(-160, -60, .45f))),
            ("Grandpa is o", "l", "der than Jun.", Lift(new(Place.Park),
                [Friend("grandpa", -300, Pose.Wave, .9f), Friend("jun", 330, Pose.Wave, .65f)],
                Friend("grandpa", -300, Pose.Stand, .9f).Feels(Feeling.Surprised), Friend("jun", 330, Pose.Laugh, .65f), Rider(-300, 185, .4f))),
            ("The chick is ", "y", "ounger than the hen.", Lift(new(Place.Farm),
                [Friend("🐥", -330, Pose.Stand, .7f), Friend("🐔", 300, Pose.Stand, 1.4f)],
                Friend("🐥", -130, Pose.Cheer, .7f), Friend("🐔", 300, Pose.Sit, 1.4f), Rider(300, 205, .4f))),
            ("Bear is st", "r", "onger than Fox.", Lift(new(Place.Forest),
                [Friend("bear", -330, Pose.Carry, .9f, holds: "🪨"), Friend("fox", 360, Pose.Carry, .9f, holds: "🪶").Feels(Feeling.Effort)],
                Friend("bear", -330, Pose.Carry, .9f, holds: "🪨").Feels(Feeling.Proud), Friend("fox", 360, Pose.SitOnTheGround, .9f).Feels(Feeling.Tired), Rider(-330, 205, .4f))),
            ("The kite is h", "i", "gher than the tree.", Lift(new(Place.Hills),
                [Pic("🌳", -300, -150, 440), Pic("🪁", 160, 165, 260).Wobbles(10, .4f), Friend("pip", 430, Pose.PointUp, 1)],
                Pic("🌳", -300, -150, 440), AsOne(Pic("🪁", 160, 165, 260), Rider(150, 125, .35f)).Wobbles(6, .4f), Friend("pip", 430, Pose.Jump, 1))),
            ("The fish is l", "o", "wer than the boat.", Lift(new(Place.Sea),
                [Pic("⛵", 0, 120, 370), Flat("sea", 0, -230, 2500, 460, "#5DB5F2", 0), Pic("🐠", -160, -160, 330).Bobs(60, 0, .4f, .8f)],
                AsOne(Pic("⛵", 0, 120, 370), Rider(-80, 35, .35f)).Wobbles(4, .4f), Flat("sea", 0, -230, 2500, 460, "#5DB5F2", 0), Pic("🐠", -160, -160, 330).Moves(420, -160, 0, 2))),
            ("The ice is col", "d", "er than the water.", Lift(new(Place.Snow),
                [Pic("🧊", -330, -110, 480), Pic("🥛", 330, -130, 430).Lit("#8FD8FF")],
                Pic("🧊", -330, -110, 480), Pic("🥛", 330, -130, 430).Lit("#8FD8FF"), Friend("snail", -330, Pose.Stand, .7f, 90).Feels(Feeling.Surprised).Meant())),
        ];
        var wrong = WrongSign(80);
        // There are as many keys as row times column, 5 × 2 = 10, and each sentence's letter is
        // among them; a new sentence may need a new key and another grid. Both picture groups get
        // one child for each sentence in the order of question, and on the right these are empty.
        // The same wrong node is a child of the key and the x_Obj of its C_Btn_Sel.
        var part = new C9_L09_V9
        {
            question = [.. asked.Select(a => new QuestionIsTwoPart { _questionText1 = a.Before, _questionText2 = a.After, _answer = a.Letter })],
            row = 5,
            column = 2,
            btn_letter = ["a", "d", "e", "f", "g", "i", "l", "o", "r", "y"],
            m_leftImg = Group("pictures", 0, 0, World.Width, World.Height, asked.Select(a => Later(a.Page))),
            m_rightImg = Group("nothing more", 0, 0, 0, 0, asked.Select(_ => Later(AsOne()))),
            btn_Box = new Node("letters") { AnchorMin = new(.845f, .175f), AnchorMax = new(.993f, .845f), Size = Vector2.Zero },
            s_parent = Group("keys", 0, 0, World.Width, World.Height),
            letter_Btn = Group("letter", 0, 0, 0, 0,
                new Shape { Color = "#F3CD97", Radius = 26, Shadow = 10 },
                new Surface { Kind = -1 },
                Later(new Node("click_img") { With = { new Shape { Color = Color.Clear, Radius = 32, Border = 10, BorderColor = Color.Yellow, Touchable = false } } }.Fill()),
                new Node("BT_text") { With = { new Label("", 104) { Weight = 800, Touchable = false } } }.Fill(-6),
                wrong,
                new C_Btn_Sel { x_Obj = wrong }),
            m_text = Group("sentence", -78, 465, 0, 0,
                Group("Image", 0, 0, 68, 84,
                    new Shape { Color = "#FFE9A8", Radius = 18, Border = 5, BorderColor = Color.Yellow },
                    Named("Letter", Text("", 60, 0, 0, 68, color: Color.Green.Darker(.3f), weight: 800))),
                Half("ExtraTxt _1"),
                Half("ExtraTxt _2")),
        };
        // FillsWithItsWord goes straight into the scene because it searches only below its own
        // node, and the pictures must lie there. It finds its label by the names "Image" and
        // "Letter", so these must stay the same as in m_text.
        var scene = WithCounter(On(Place.Playground, Scene(part,
            part.m_leftImg,
            part.m_rightImg,
            Box(-78, 465, 1080, 110, 34, "#FFF6E0", "#F6E3BC"),
            part.m_text,
            new FillsWithItsWord { gap = part.m_text["Image"]["Letter"].Get<Label>() },
            part.btn_Box,
            Box(828, -80, 40, 800, 16, "#C98E5C", "#8A5A3C"),
            part.s_parent,
            Models(part.letter_Btn))), part);
        // It grows in the corner.
        foreach (var tree in scene.AllBelow<Growing>()) (tree.Node.Position, tree.Node.Zoom) = (new(-865, -370), .36f);
        return scene;

        // With every right letter somebody gives Snail a lift.
        static Node Lift(Backdrop place, Node[] waits, params Node[] then) => Above(place, -345, HappensWithWords.Until(AsOne(waits), then).At(75, 0));

        static Node Half(string name) => Named(name, Text("", 56, 0, 0, 1000, weight: 800));
    }
}

/// <summary>A picture below this goes on as soon as there is a word in the gap.</summary>
public sealed class FillsWithItsWord : Component
{
    public Label? gap;

    protected override void OnFrame()
    {
        // The parent is asked whether it is shown, since the node's own Active is what gets
        // switched here. ToArray ends the search before anything is switched. Blanks alone count
        // as an empty gap, and emptying the gap sends the picture back to waiting.
        foreach (var then in Node.AllBelow<Consequence>().Where(then => then.Node.Parent!.Shown).ToArray()) then.Node.Active = gap!.Text.Trim() != "";
    }
}

/// <summary>On a balloon with a number: each ten have a colour of their own.</summary>
public sealed class BalloonColour : Component
{
    /// <summary>
    /// Whole-number division makes the tens: idx 20 to 29 all give 2, and the remainder starts the
    /// colours again when Strong has run out. C_Btn_Sel has to sit above this node with its idx set
    /// before the start.
    /// </summary>
    protected override void OnStart() => Node.Get<Picture>()!.Sprite = Kit.Dyed("🟢", Strong[Node.Above<C_Btn_Sel>()!.idx / 10 % Strong.Length]);
}
