/*
 * Introduces five animals with the sounds they make, then hides them on a farm where they call out
 * to be found. The list of talkers gives the names, sentences and questions, and V4 builds one
 * page for each of them in that order. The search follows its own order, answerList, and the names
 * link the two. The window of the search is added last and hidden, and its spots report back to
 * the same part that holds the lines.
 */
namespace Kestova.Camps;

// Hide-and-seek with animals who can't be quiet.
public sealed partial class C1_L13
{
    /// <summary>
    /// The first text is the key: it names the animal's page and is looked up from answerList. The
    /// order must be that of the pages in V4, which are matched by position.
    /// </summary>
    static readonly Word[] talkers =
    [
        new("dog", "🐶", "The dog says woof.", "<by=🐶>Woof, woof! Where am I?"),
        new("duck", "🦆", "The duck says quack.", "<by=🦆>Quack, quack! I'm in the water!"),
        Taught("sheep", "The sheep says baa.", "<by=🐑>Baa, baa! Can you see me?"),
        Taught("hen", "The hen says cluck.", "<by=🐔>Cluck, cluck! I'm on Cow's head!"),
        new("pig", "🐷", "The pig says oink.", "<by=🐷>Oink, oink! I'm in the mud!"),
    ];

    public Node V4()
    {
        // The order in which the animals are searched for, which differs from that of the talkers.
        var part = new C1_L13_V4 { introSectionCount = 4, answerList = ["sheep", "dog", "pig", "duck", "hen"] };
        // Five sentences come first, then five questions in the order of answerList, so index 5 is
        // the sheep's question and index 9 the hen's. A name that isn't among the talkers makes
        // First throw.
        Tell(part, [.. talkers.Select(t => t.Sentence), .. part.answerList.Select(name => talkers.First(t => t.Text == name).Question)]);
        // One page for each talker, in the same order: dog, duck, sheep, hen, pig.
        Node[] told =
        [
            // A flower is no house.
            View(Place.Garden, Mood.Day, 1.6f,
                Cow(-540, Pose.Eyes, 1.5f, -640),
                OnTheGround("dog sits", 380, 1150, -120),
                Pic("🌻", 380, -270, 420)),
            View(Place.Park, 1.5f, 470, 150,
                Cow(560, Pose.Listen, 1.3f, -420),
                Pic("🦆", -330, -60, 760).Mirrored().Bobs(0, 24, .3f).Bobs(0, 24, 1.2f),
                Pic("🪷", -100, 290, 250),
                Flat("water", 0, -420, 1960, 340, "#4FB8DC", 0)),
            // So soft and white is a cloud, too.
            View(Place.Mountains, Mood.Day, 1.4f,
                Cow(-620, Pose.PointUp, 1.15f, -560).Looks(8, -8),
                Near("cloud", -260, 330, 420), Near("cloud", 60, 60, 560), Near("cloud", 760, 90, 560),
                Pic("sheep sits", 400, 190, 760),
                Near("cloud", 280, -60, 620), Near("cloud", 590, -50, 620)),
            View(Place.Farm, Mood.Evening, 1.8f,
                Pic("🧺", 560, -230, 430),
                Cow(-60, Pose.Shrug, 1.55f, -760).Feels(Feeling.Worried),
                Pic("hen sits", -60, 330, 430)),
            View(Place.Farm, Mood.Evening, 1.6f,
                Pic("mud", 250, -300, 1350),
                OnTheGround("pig laughs", 330, 860, -40),
                Cow(-500, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised)),
        ];
        // The group itself isn't hidden, only the page called "right" inside it, so a page can be
        // shown by that name.
        var scene = Scene(part, told.Select((page, i) => Group(talkers[i].Text, 0, 0, World.Width, World.Height, Later("right", page))));
        // The dog's page is the one to start with, so it is shown at once.
        scene[0]["right"].Show();
        scene.Add(Later(Group("Window", 0, 0, World.Width, World.Height, [.. HideAndSeek(part)])));
        return scene;
    }

    // When whoever was found is as quiet again as the others.
    const float Calm = 3;

    // Whoever is found does something to Cow.
    static IEnumerable<Node> HideAndSeek(C1_L13_V4 part)
    {
        // One hour for each question, so it is day for the sheep and the dog, evening for the pig
        // and the duck, and night for the hen.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night];
        // First is 5 because the questions begin after the five sentences. The landscapes are
        // hidden at first and in the order of the hours.
        Node Hours() => AsOne([new TurnsWithQuestions { First = talkers.Length }, .. hours.Select(hour => Later(Landscape(new(Place.Farm, hour), 1.2f, 0, 40)))]);
        // Made before the spots because two of them need this same object: the pig's shows it, and
        // the duck's names it in Instead. The duck is asked for right after the pig, so the splash
        // follows the mud.
        var muddy = Pic("mud that drips", 60, -190, 260);
        // Each spot has its name, place and size, then the animal in hiding, then what belongs to
        // finding it. The names are those in answerList. Pictures that follow each other share a
        // time, so there is neither a gap nor an overlap: the sheep jumps until 1.7, laughs until
        // Calm, and then stands.
        Node[] spots =
        [
            Kit.Spot("sheep", 560, 60, 400, 380, AsOne(Pic("sheep stands", 560, 105, 520), Near("white fence", 600, -60, 760)),
                Near("white fence", 600, -60, 760), Pic("sheep jumps", 520, 160, 600).Moves(440, 60, .1f, .9f).Leaves(1.7f), Pic("sheep laughs", 420, -10, 560).Appears(1.7f).Leaves(Calm), Pic("sheep stands", 420, -10, 560).Appears(Calm)),
            Kit.Spot("dog", -360, -90, 400, 420, AsOne(Pic("dog sits", -360, -60, 620), Pic("🌻", -360, -230, 250)),
                Pic("dog laughs", -360, -60, 660).Leaves(Calm), Pic("dog sits", -360, -60, 620).Appears(Calm), Pic("🌻", -200, -60, 230).Moves(-70, -180, .4f, .5f)),
            Kit.Spot("hen", 100, 330, 320, 260, Pic("hen sits", 100, 330, 360),
                Pic("hen laughs", 100, 350, 400).Wobbles(8, .2f).Leaves(Calm), Pic("hen sits", 100, 330, 360).Appears(Calm), Pic("egg 0", 100, 290, 170).Moves(100, -110, .4f, .5f).Sounds("fx:bounce", .9f)),
            Kit.Spot("duck", -700, -230, 360, 380, AsOne(Pic("pond", -720, -320, 640), Pic("🦆", -700, -210, 360)),
                Pic("pond", -720, -320, 640), Pic("duck laughs", -700, -130, 480).Leaves(Calm), Pic("🦆", -700, -210, 360).Appears(Calm), Pic("💦", -230, 60, 330).Comes(.2f).Leaves(1.6f), new Instead { of = muddy }),
            Kit.Spot("pig", 600, -270, 520, 280, AsOne(Pic("mud", 600, -330, 760), Pic("pig lies", 600, -230, 520)),
                Pic("mud", 600, -330, 760), Pic("pig jumps", 600, -130, 600).Leaves(1.7f), Pic("pig laughs", 600, -160, 560).Appears(1.7f).Leaves(Calm), Pic("pig lies", 600, -230, 520).Appears(Calm), muddy),
        ];
        foreach (var spot in spots) spot.Calls(part.buttonCallBack);
        // The order decides who covers whom: the sheep and its fence come before Cow and the other
        // four after her. The sheep must therefore stay first in spots.
        return [Hours(), spots[0], Cow(60, Pose.Think, 1.15f, -430), .. spots[1..]];
    }
}
