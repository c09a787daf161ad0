/*
 * Builds four sections of a lesson about housework: a talk in pictures, a photo wall, a reading
 * exercise and a quiz. Kitchen, Tower and yellowSponge supply pieces that several sections share,
 * and Foot is the height on which figures and piles stand. A section method returns a finished
 * Node, and its pages are laid down as data: a view for before, a line, a view for after. Lands
 * draws Fox with one caught thing, while Catcher sits below a DropGame and shows the child that
 * matches the game's progress. V8 adds local functions that build a whole page from the names of
 * its answers.
 */
namespace Kestova.Camps;

// All that is done in a house, by those who like to do it.
public sealed partial class C4_L12
{
    /// <summary>
    /// The common ground line, with y growing upwards. Tower counts from it too, so moving it
    /// shifts towers and figures together, but not the places written out as numbers, such as -480
    /// or -560.
    /// </summary>
    const float Foot = -430;

    /// <summary>
    /// One dyed sprite for the fallback case of Lands and for the sponge in V8, both as an answer
    /// and in the mouse's hands, so the sponge looks the same wherever it turns up.
    /// </summary>
    static readonly Sprite yellowSponge = Dyed("🧽", "#FFD23F");

    /// <summary>
    /// The room comes without its own table, because the scenes put towers and figures where it
    /// would stand. A scene that needs one adds Table(...) at the spot it wants, as two pages of V2
    /// do. The height of the view is fixed at 40, so callers choose just zoom and sideways shift.
    /// </summary>
    static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Kitchen) { Without = Furnishing.Table }, zoom, x, 40, there);

    /// <summary>
    /// The middle is lifted by a little less than half the size, which keeps the foot of the pile
    /// near the ground at any size. With 620 that gives -430 + 291.4 = -138.6, with 480 it gives
    /// -204.4.
    /// </summary>
    static Node Tower(float x, float size) => Pic("tower of plates", x, Foot + size * .47f, size);

    // The longest tongue in the house washes up.
    public Node V2()
    {
        // The tongue is made with zeros for place and size, so where and how large it shows rests
        // on the .72f and the size handed to OnFace. It works on the fox it is given and belongs
        // to him, so he can still be posed and moved as one.
        static Node Licks(Node fox, float size) => fox.OnFace(Pic("long tongue", 0, 0, 0), .72f, size);
        // The first argument is the opening picture without a line; after it come speaker, line
        // and view in the order of the talk. A speaker may carry a mood after the name, as in "fox
        // hungry". Where something wobbles twice, the second number sets the later start, .3 and
        // then 1, so the two don't run at once.
        return TalkInPictures(
            // Somebody has learnt it from him.
            Kitchen(1.5f, 0, Tower(0, 620), Friend("🐈", -460, Pose.Laugh, 1.4f, Foot), Friend("fox", 480, Pose.Clap, 1.3f, Foot)),
            ("mum", "Can you help me, Fox? Please wash the dishes.", Kitchen(1.2f, 0, Friend("mum", -560, Pose.Point, 1.2f, Foot), Tower(20, 640), Pic("🍰", 20, 230, 210).Floating(), Friend("fox", 560, Pose.Stand, 1.2f, Foot))),
            ("fox hungry", "Okay! But there is cake on this plate.", Kitchen(2, -300, Friend("fox", -420, Pose.Mouth, 1.7f, -680).Feels(Feeling.Hungry), Pic("clean plate", 390, -130, 700).Floating(), Pic("🍰", 390, -60, 520).Floating())),
            ("mum laughs", "You can't wash a cake!", Kitchen(1.5f, 300, Friend("mum", -420, Pose.Laugh, 1.3f, Foot), Table(360, Foot, 620, 210),
                Pic("🍰", 360, -70, 330).Floating(), Pic("🫧", 200, 170, 230).Floating().Comes(.4f), Pic("🫧", 520, 230, 280).Floating().Comes(.7f))),
            ("fox yummy", "No. But I can make it go away!", Kitchen(1.7f, 0, Friend("fox", -60, Pose.Eat, 1.6f, -560, "🍰").Feels(Feeling.Yummy), Pic("✨", 420, 260, 260).Floating().Comes(1.2f))),
            ("mum", "And now the plate, please.", Kitchen(1.4f, -200, Friend("mum", -400, Pose.Hold, 1.3f, Foot, "🍽️"), Friend("fox", 400, Pose.Think, 1.25f, Foot))),
            ("fox yummy", "Okay! Slurp, slurp, slurp!", Kitchen(2.2f, 200, Friend("fox", 0, Pose.Stand, 2.1f, -700).Feels(Feeling.Yummy),
                Pic("clean plate", -60, -290, 600).Floating(), Pic("long tongue", -118, -170, 420).Floating().Wobbles(12, .3f).Wobbles(12, 1))),
            ("mum surprised", "How clean! But the soap is dry.", Kitchen(1.5f, 0, Friend("mum", -430, Pose.Mouth, 1.35f, Foot), Table(260, Foot, 760, 200), Pic("clean plate", 160, 10, 480).Floating(), Pic("🧼", 500, -130, 230).Floating())),
            ("fox shy", "I don't need soap. I have a long tongue.", Kitchen(1.3f, -200, Tower(-260, 560), Licks(Friend("fox", 330, Pose.Shrug, 1.45f, -480).Feels(Feeling.Proud), .8f))));
    }

    // He catches with his hands, with his head, and once with his whole face.
    static Node Lands(string thing) => thing switch
    {
        "broom" => Friend("fox", -590, Pose.Dance, 1.4f, Foot).Feels(Feeling.Laughs),
        "plant" => Friend("fox", -590, Pose.Cheer, 1.35f, Foot, wears: "🪴").Feels(Feeling.Proud),
        "plate" => Friend("fox", -590, Pose.Hold, 1.4f, Foot, "clean plate").Feels(Feeling.Yummy),
        "basket" => Friend("fox", -590, Pose.Head, 1.35f, Foot, wears: "🧺").Feels(Feeling.Laughs),
        _ => AsOne(Friend("fox", -590, Pose.Eyes, 1.4f, Foot, wears: yellowSponge).Feels(Feeling.Laughs), Pic("🫧", -340, 60, 230).Floating().Comes(.2f), Pic("🫧", -850, 200, 230).Floating().Comes(.5f)),
    };

    /// <summary>How Fox has caught the last thing.</summary>
    public sealed class Catcher : Component
    {
        /// <summary>
        /// Looks at the game anew in each frame instead of waiting to be told, so the picture
        /// follows questionNum whichever way it changes.
        /// </summary>
        protected override void OnFrame()
        {
            // C4_L12_V7 raises questionNum after each right catch, so after the last one it equals
            // the number of questions. The Min keeps the index on the last child then: with five
            // children and five catches it asks for 4, not 5. With a sixth child for the end, 5 is
            // shown as it is. Outside a DropGame nothing is touched.
            if (Node.Above<DropGame>() is { } game) Node.Children.ShowOnly(Math.Min(game.questionNum, Node.Children.Count - 1));
        }
    }

    /// <summary>
    /// Five words with their clues come first, then five groups of view, line and view; just the
    /// order ties them together, so a new word needs its group at the same position. In the last
    /// group Fox, Pip and the box move by the same 150 (-660 to -510, 470 to 620, -90 to 60) with
    /// the same start and length, which makes the pushing look real. Change one of them and the
    /// others must follow.
    /// </summary>
    public Node V4() => PhotoWall("pip", Place.Room, Words.Asking(
        ("broom", "There are crumbs all over the floor. What do I need?"),
        ("plant", "Its leaves are hanging down. It's so thirsty!"),
        ("dishes", "They are dirty after lunch. What are they?"),
        ("washing", "Shirts and socks dance in the wind. What is it?"),
        ("help", "This box is too big for me. What do I need?")),
        (View(new(Place.LivingRoom), 1.4f, 200, 40, Friend("pip", -160, Pose.Sweep, 1.5f, Foot), Crumbs(360, 4).Sized(1.4f)),
            "Look at me! My broom can fly!", View(new(Place.Hills, Mood.Evening), 1.4f, 200, 40,
                AsOne(Pic("🧹", 0, -60, 760).Floating().Turned(-45), Friend("pip", 0, Pose.Sit, 1.05f, -110).Floating().Meant().Feels(Feeling.Laughs)).At(-500, -130).Moves(100, 60, .2f, 1.6f))),
        (View(new(Place.Garden), 1.5f, -200, 40, Pic("thirsty plant", 230, -90, 760), Friend("fox", -440, Pose.Think, 1.2f, Foot).Feels(Feeling.Worried)),
            "Glug, glug! Now it's taller than Fox!", View(new(Place.Garden), 1.4f, -200, 40,
                Friend("fox", -520, Pose.Hold, 1.1f, -430, "watering-can").FacingRight().Feels(Feeling.Surprised), Pic("🪴", 260, -200, 430).Moves(260, 20, .3f, 1).Grows(2.2f, .3f, 1))),
        (Kitchen(1.4f, 0, Tower(260, 800), Friend("panda", -300, Pose.Head, 1.25f, Foot).Feels(Feeling.Surprised)),
            "Crash! Now there are no dishes.", Kitchen(1.4f, 0,
                AsOne(new[] { -700f, -330, 60, 400, 700 }.Select((x, i) => Pic("plate", x, 560, 300).Floating().Moves(x, -330 + i % 2 * 60, .1f + i * .12f, .4f).Turns(120 + i * 50, .1f + i * .12f, .4f))),
                Friend("panda", 0, Pose.Shrug, 1.2f, -430).Feels(Feeling.Shy), Pic("💥", 430, 130, 330).Floating().Comes(.4f))),
        (View(new(Place.Hills), 1.3f, 200, 40, Pic(washing, 60, -40, 1000).Wobbles(3, .4f).Wobbles(3, 1.2f), Friend("🐦", -700, Pose.Cheer, .9f, Foot)),
            "The socks fly away, like birds!", View(new(Place.Hills), 1.3f, 200, 40,
                Friend("pip", -560, Pose.PointUp, 1.2f, -430).FacingRight().Feels(Feeling.Surprised),
                AsOne(new Sprite[] { "👕", "🧦", "👗", "🧦" }.Select((thing, i) => Pic(thing, -200 + i * 130, -200, 330).Floating().Moves(-100 + i * 270, 60 + i % 2 * 200, .2f + i * .15f, 1.2f).Turns(20 - i * 15, .2f + i * .15f, 1.2f))))),
        (View(new(Place.Street), 1.2f, 0, 40, Pic("📦", -90, -70, 780).Floating().Moves(60, -70, .6f, 1.5f),
            Friend("fox", -660, Pose.Push, 1.25f, Foot).AtIt().Moves(-510, Foot, .6f, 1.5f), Friend("pip", 470, Pose.Pull, 1.15f, Foot).AtIt().Moves(620, Foot, .6f, 1.5f)),
            "It's full of balloons! Help, it can fly!", View(new(Place.Street, Mood.Evening), 1.3f, 0, 40,
                Friend("fox", -640, Pose.PointUp, 1.1f, -430).FacingRight().Feels(Feeling.Surprised), Friend("pip", 640, Pose.PointUp, 1.1f, -430),
                AsOne(Pic("🎈", -150, 260, 330).Floating(), Pic("🎈", 150, 260, 330).Floating(), Pic("🎈", 0, 330, 360).Floating(), Pic("📦", 0, -60, 520).Floating()).At(0, -230).Moves(0, 0, .3f, 1.5f))));

    // A word is read, and the house comes alive.
    public Node V6()
    {
        // The word in square brackets is the answer, and the string after it lists the wrong ones,
        // so a word must not stand in both. The picture before the answer is a single node, which
        // is why several pieces are wrapped in AsOne; whatever follows it makes up the picture
        // after. Fox on the ladder stands at -230 in both, so he seems to stay while his fear goes
        // and Bear appears.
        return AskOnPages(Place.Garden, "owl",
            ToRead("Oh dear! Who has forgotten the [plant]?", "dishes, help", "The plant has a new leaf. It says thank you!",
                new(Place.Garden), 1.3f, AsOne(Friend("owl", -620, Pose.Hold, 1.15f, Foot, "watering-can"), Pic("thirsty plant", 0, -170, 560)),
                Friend("owl", -620, Pose.Clap, 1.15f, Foot), Pic("🪴", 0, -90, 720), Pic("❤️", 250, 330, 190).Floating().Comes(.4f)),
            ToRead("The ladder is shaking! Fox needs [help].", "broom, washing", "Bear is a great help. Hold on, Bear!",
                new(Place.Garden, Mood.Evening), 1.3f, Friend("fox", -230, Pose.Climb, 1.15f, Foot).Feels(Feeling.Scared).Trembles(.3f),
                Friend("fox", -230, Pose.Climb, 1.15f, Foot).Feels(Feeling.Happy), Friend("bear", 200, Pose.Push, 1.05f, Foot).AtIt()),
            ToRead("Dinner is over. Who washes the [dishes]?", "plant, help", "Careful! The pile of dishes is as tall as Mum.",
                new(Place.Kitchen) { Without = Furnishing.Table }, 1.3f, AsOne(Friend("mum", -480, Pose.Think, 1.2f, Foot), Tower(60, 480)),
                Friend("mum", -480, Pose.Head, 1.2f, Foot).Feels(Feeling.Surprised), Tower(60, 760).Wobbles(3, .3f).Wobbles(3, 1)),
            ToRead("Crumbs everywhere! Pip needs the [broom].", "washing, dishes", "The broom is dancing with Pip.",
                new(Place.LivingRoom), 1.3f, AsOne(Friend("pip", -480, Pose.Think, 1.3f, Foot), Pic("🧹", 60, -170, 560), Crumbs(-230, 4).Sized(1.2f)),
                Friend("pip", -300, Pose.Dance, 1.35f, Foot).Turned(-8), Pic("🧹", 20, -110, 600).Floating().Turned(28).Wobbles(12, .1f).Wobbles(12, .8f), Pic("🎶", 260, 330, 210).Floating().Comes(.3f)),
            ToRead("The sun is out. Rabbit hangs up the [washing].", "broom, plant", "The washing is waving to the birds.", new(Place.Hills), 1.3f,
                AsOne(Friend("rabbit", -560, Pose.Head, 1.25f, Foot).Feels(Feeling.Surprised), Pic("👕", -80, 110, 360).Floating().Turned(10), Pic("🧦", 130, 130, 270).Floating().Turned(-12), Pic("🧺", 20, -170, 580)),
                Pic(washing, -240, -30, 900).Wobbles(4, .1f).Wobbles(4, .9f), Pic("🐦", -900, 400, 190).Floating().Moves(-200, 430, .2f, 1.5f), Pic("🐦", -1000, 300, 170).Floating().Moves(120, 400, .4f, 1.6f)));
    }

    public Node V8()
    {
        // Shown and spoken text both come from this constant, so they can't drift apart.
        const string line = "Mum needs help again. Find the things!";
        // The column of whoever asks. The answers begin at 170, and their first spot reaches down
        // to about 20, so something wide placed here can run into them. It has to stay a constant,
        // because the static local function Mum reads it.
        const float x = -290;
        // Turns an answer's name into its picture. Among the names used below, broom and washing
        // fall through to PictureOf. The plant is shown thirsty here, so the healthy one in the
        // picture after the answer is a visible change.
        static Sprite Look(string name) => name switch { "plant" => "thirsty plant", "dishes" => "tower of plates", "water" => "💧", "sponge" => yellowSponge, "soap" => "🧼", "cheese" => "🧀", "basket" => "🧺", _ => PictureOf(name) };
        // Drawn at the same centre as its Spot, and at 306 just larger than the 300 that can be
        // clicked, so picture and click area cover each other.
        static Node Thing(string name, float at) => Pic(Look(name), at, -250, 306);
        // Counts the pages made by Asked and is handed to Among with the right answer. It lives
        // outside the lambda given to By, so if that runs again the count goes on instead of
        // starting at 0. The page with the cat is built by hand and doesn't count.
        var turn = 0;
        // Makes one page: waits stands at the left until the right thing is clicked, and then
        // gives way to the pieces in then. A page that needs to keep part of waits has to draw it
        // again in then.
        QuestionPage Asked(string asked, string right, string[] others, Backdrop place, float aside, Node waits, params IReadOnlyList<IPiece?> then)
        {
            // The old value of turn goes in before it is raised, so the first page passes 0 and
            // the second 1.
            string[] all = [.. Among(right, turn++, others)];
            // The waiting figure comes first and the answers after it, so an answer that overlaps
            // the figure lies on top.
            return new(asked, right, View(place, 1.3f, aside, 40,
            [
                waits, .. all.Select((name, n) =>
                {
                    // Centres for three answers are 170, 480 and 790. Steps of 310 leave a gap of
                    // 10 between spots 300 wide; a fourth answer would land at 1100.
                    var at = 170 + n * 310;
                    // Just the right answer gets pieces to show; a wrong one gets an empty list.
                    // Instead must point to the very node placed in the view above, since a second
                    // one built alike would leave the first standing.
                    return Spot(name, at, -250, 300, 300, Thing(name, at), name == right ? [new Instead { of = waits }, .. then] : []);
                }),
            ]));
        }
        // The upper towel lies 56 above the lower one and both are 60 high, so they overlap by 4
        // and no gap shows. Each call builds new nodes, which the cat's spot needs, as it uses a
        // pile before the answer and another after it.
        static Node Towels() => AsOne(Flat("towel", 220, -390, 470, 60, "#FFB8D2", 24), Flat("towel", 220, -334, 440, 60, "#A5E0FF", 24));
        static Node Mum() => Friend("mum", x, Pose.Ask, 1.2f, Foot);

        // Ten pages, nine through Asked and one written out, because there the answers are living
        // figures. On the water page the cloud belongs to waits and is replaced along with the
        // withered flower, so it is drawn again at the same place. The drops start .12 apart and
        // fall for .6; the first lands at .7 and leaves at .9, and the others keep the same pause
        // of .2.
        var quiz = By(new C4_L12_V8 { init_str = line, init_audio = Spoken(line) }, () => AskOnPages(Place.Garden, "mum",
            Asked("It has one long leg and a lot of hair.", "broom", ["plant", "soap"], new(Place.LivingRoom), 0, AsOne(Mum(), Crumbs(x, 4)),
                Friend("pip", x, Pose.Sweep, 1.35f, Foot), Pic("✨", x + 260, 200, 230).Floating().Comes(.4f)),
            Asked("It lives in a pot, and it's so thirsty!", "plant", ["dishes", "sponge"], new(Place.Garden), 200, Friend("fox", x, Pose.Think, 1.2f, Foot),
                Friend("fox", x - 150, Pose.Water, 1.15f, Foot).FacingRight(), Pic("🪴", x + 270, -190, 480), Pic("🌸", x + 270, 80, 190).Floating().Comes(.5f)),
            Asked("Plates, plates, plates! They are waiting for Fox.", "dishes", ["broom", "water"], new(Place.Kitchen) { Without = Furnishing.Table }, -200, Friend("fox", x, Pose.Shrug, 1.2f, Foot),
                Friend("fox", x, Pose.Wash, 1.2f, Foot).Feels(Feeling.Happy), Pic("🫧", x - 130, 300, 260).Floating().Comes(.2f), Pic("🫧", x + 80, 360, 300).Floating().Comes(.5f)),
            Asked("Trousers, shirts and socks on one long line!", "washing", ["plant", "basket"], new(Place.Hills), 100, Friend("rabbit", x, Pose.Hold, 1.2f, Foot, "🧺"),
                // He has found his size.
                Pic(washing, x, 40, 640).Floating().Wobbles(5, .1f), Friend("mouse", x, Pose.Cheer, .9f, Foot, wears: "🧦")),
            Asked("It falls from the clouds, and the flowers drink it.", "water", ["soap", "broom"], new(Place.Garden), -100, AsOne(Pic("☁️", x, 260, 480).Floating(), Pic("🥀", x, -280, 300)),
            [
                Pic("☁️", x, 260, 480).Floating(), .. SideBySide(4, 100).Select((side, i) => Pic("💧", x + side, 160, 130).Floating().Moves(x + side, -200, .1f + i * .12f, .6f).Leaves(.9f + i * .12f)),
                Pic("🌷", x, -260, 340).Comes(.6f),
            ]),
            Asked("It's yellow, and it has holes. But it isn't cheese!", "sponge", ["cheese", "water"], new(Place.Kitchen), 200, Friend("mouse", x, Pose.Beg, 1.5f, Foot).Feels(Feeling.Hungry),
                Friend("mouse", x, Pose.Eat, 1.5f, Foot, yellowSponge).Feels(Feeling.Yucky), Pic("🫧", x + 230, 230, 300).Floating().Comes(.3f), Pic("🫧", x - 210, 330, 230).Floating().Comes(.6f)),
            new("I'm busy. I'm keeping the towels warm!", "cat", View(new(Place.Bathroom), 1.4f, 0, 40,
                Spot("dog", -300, -190, 380, 480, Friend("🐕", -300, Pose.Sit, 1.2f, Foot)),
                Spot("cat", 220, -230, 520, 430, AsOne(Towels(), Pic("sleeping-cat", 220, -180, 400).Floating()), Towels(), Friend("🐈", 220, Pose.Cheer, 1.3f, -300).Floating().Meant(), Pic("❤️", 470, 190, 190).Floating().Comes(.3f)),
                Spot("fox", 720, -110, 340, 620, Friend("fox", 720, Pose.Stand, 1.05f, Foot)))),
            Asked("It's pink, and it makes bubbles.", "soap", ["sponge", "dishes"], new(Place.Bathroom), -200, Friend("panda", x, Pose.Hold, 1.2f, Foot),
                Friend("panda", x, Pose.PointUp, 1.15f, Foot), Scenic.Oval(x + 330, 220, 430, 430, "#D6F0FF90", "#C9B8FF90"), Friend("mouse", x + 330, Pose.Wave, .6f, 60).Floating().Meant()),
            Asked("The leaves are everywhere. What does Pip need?", "broom", ["cheese", "water"], new(Place.Park, Mood.Evening), 100,
                AsOne([Friend("pip", x, Pose.Head, 1.3f, Foot), .. SideBySide(5, 170).Select((side, i) => Pic("🍂", x + side, -390 + i % 2 * 30, 150))]),
                Friend("pip", x, Pose.Sweep, 1.3f, Foot), Pic("🍂", x - 200, -330, 190).Moves(x - 300, 330, .2f, 1).Turns(300, .2f, 1), Pic("🍂", x + 200, -330, 190).Moves(x + 260, 360, .3f, 1).Turns(-300, .3f, 1)),
            Asked("Give me some water, and you'll get a flower.", "plant", ["washing", "soap"], new(Place.Garden, Mood.Evening), 0, Friend("owl", x, Pose.Hold, 1.3f, Foot, "watering-can"),
                Pic("🪴", x, -130, 640), Pic("🌸", x, 230, 300).Floating().Comes(.3f), Pic("🐝", x - 600, 380, 190).Floating().Moves(x - 190, 300, .4f, .9f))));
        // The blossoms are given relative to 180, near the middle of the tree at 240. Their x runs
        // from 180 - 180 = 0 to 180 + 260 = 440, which keeps them in the crown. The tree is listed
        // before them, or it would cover them.
        return Closing(quiz, Grows.Tree)
            .Farewell(([("mum content", "You are all a big help. Now I can sit down!")],
                Page(Place.Garden,
                [
                    Pic("🌳", 240, 90, 860),
                    .. new[] { (-180, 210), (-60, 350), (90, 250), (190, 390), (260, 190), (60, 460) }.Select(at => Pic("🌸", 180 + at.Item1, at.Item2, 90)),
                    Friend("mum", -150, Pose.SitOnTheGround).Feels(Feeling.Content),
                    Friend("pip", -700, Pose.Water).FacingRight(),
                    Friend("fox", 740, Pose.Clap),
                    Pic("sleeping-cat", 400, -265, 200),
                ])));
    }
}
