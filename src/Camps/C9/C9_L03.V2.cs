/*
 * Builds the scene in which Fox's claims are read out, first as he painted them and then as things
 * really are. V2 turns a table of units into one page and one ContentUnit per row, in the same
 * order, and gives both to the part and the scene. A page with a painting and a real picture keeps
 * the second under a Consequence node, which DrawnAgain hides whenever the page is shown.
 * TellsEachTime does the opposite for a button: it shows the Consequence nodes of the active page
 * and then hides itself.
 */
namespace Kestova.Camps;

// Fox paints what he believes, and as soon as Owl corrects it the animal itself is there.
public sealed partial class C9_L03
{
    /// <summary>
    /// Drawn and Real decide what a page becomes. With both, the painting gets a cross and the real
    /// picture waits behind it; with Real null, it gets a tick and nothing follows; with Drawn
    /// null, Real is the whole page. A row with neither would hand null to Later, so one of them
    /// must be set.
    /// </summary>
    public Node V2()
    {
        (string Who, string[] Lines, Node? Drawn, Node? Real)[] units =
        [
            ("owl", ["Fox writes: \"A whale is a fish.\"", "Then why does it come up to breathe?"],
                View(Place.LivingRoom, 1.3f, 0, 40, Pic("🐋", -140, 40, 760),
                    Cut("M -330 -150 L 330 -150 Q 330 160 120 170 L -120 170 Q -330 160 -330 -150 Z", 20, "#E4F6FF", "#8CCDF2").At(-140, -250),
                    Box(-140, -100, 720, 40, 20, "#FFFFFF", "#C9E6F7"), Pic("goldfish-bowl", 560, -270, 330)),
                AtSea(1.3f, 100, Pic("splash", 40, 270, 460).Comes(.4f), Pic("🐋", 0, -30, 860))),
            ("owl", ["\"A bat is a bird with a funny face.\"", "Birds have feathers, Fox. And that's his nice face."],
                View(Place.Forest, 1.3f, 0, 40, Nest(0, -270, 900, Pic("🐤", -290, 0, 330), Pic("🦇", 0, 110, 760), Pic("🐤", 290, 0, 330), Pic("🪶", 0, 290, 230))),
                View(Place.Forest, Mood.Night, 1.3f, 0, 40, Friend("owl", -560, Pose.Point, 1.15f), Pic("🦇", 220, 60, 900).Bobs(0, 40, .3f))),
            ("owl", ["\"A snake is a long worm.\"", "It has bones and scales. It's a reptile!"],
                View(Place.Garden, 1.3f, 0, 40, Pic("🐍", 130, 190, 560), Pic("🍎", 60, -160, 620), Pic("🐔", -560, -180, 430)),
                View(Place.Desert, 1.2f, 100, 40, Friend("owl", -620, Pose.Point, 1.1f), Rock(200, 1100), Pic("🐍", 200, 60, 660).Floating().Wobbles(5, .4f))),
            ("owl", ["\"Dolphins lay eggs in the sand.\"", "No, their babies drink milk."],
                View(Place.Beach, 1.2f, 0, 40, Nest(0, -290, 960, Pic("🥚", -280, -60, 230), Pic("🐬", 0, 100, 600), Pic("🥚", 270, -60, 230))),
                AtSea(1.4f, -100, Pic("🐬", -260, 60, 760), Pic("🐬", 430, -30, 430).Bobs(0, 50, .2f), Pic("🍼", 250, 40, 230))),
            ("owl", ["\"A spider is an insect.\"", "Count the legs again. There are eight!"],
                View(Place.Meadow, 1.4f, 0, 40, [Pic("🐜", -570, -170, 430), Pic("🕷️", 0, -110, 620), Pic("🐜", 570, -170, 430), .. new[] { -570, 0, 570 }.Select(x => Pic("🍃", x, x == 0 ? 130 : 20, 300))]),
                View(Place.Meadow, 1.6f, 0, 40,
                    [Pic("🕷️", 0, -30, 900).Floating(),
                        .. SideBySide(8, 170).Select((x, i) => AsOne(Oval(x + 110, 370, 150, 150, Color.Yellow, "#FFB02E"),
                            Text($"{i + 1}", 110, x + 110, 370, 150, weight: 800)).Comes(.2f + i * .25f))])),
            ("owl", ["\"A penguin is a mammal in a suit.\"", "It lays eggs, and the suit is made of feathers."],
                View(Place.Farm, 1.3f, 0, 40, Friend("🐄", -470, Pose.Drink, .9f, -400, "🍼"), Pic("🐧", 240, -60, 700), Pic("🎩", 200, 300, 250), Pic("bow-tie", 200, -90, 190)),
                View(Place.Snow, 1.4f, 0, 40, Pic("🐧", -60, 20, 780).Floating(), Pic("🥚", 380, -250, 230), Pic("🪶", 480, 420, 260).Moves(420, 60, .4f, 2))),
            ("owl", ["\"All birds can fly.\"", "Read that to the penguin, slowly."],
                View(Place.Mountains, 1.1f, 0, -40, Friend("🐧", 0, Pose.Fly, 1.4f, -300).Meant(), Friend("🐦", 560, Pose.Fly, .75f, -330).Meant(), Friend("🐦", -560, Pose.Fly, .65f, -60).Meant()),
                View(Place.Snow, Mood.Evening, 1.2f, 0, 40, Friend("owl", -330, Pose.Read, 1.25f), Friend("🐧", 330, Pose.Laugh, 1.4f))),
            ("fox", ["Whales and bats are mammals, like me."],
                AtSea(1.2f, 0, Friend("fox", 0, Pose.SitOnTheGround, .8f, 120).Meant(), Pic("🐋", 0, -40, 900), Pic("🦇", -480, 250, 420).Bobs(0, 40, .3f)), null),
            ("fox proud", ["Snakes, turtles and crocodiles are reptiles."],
                View(Place.Desert, 1.2f, 0, 40, Pic("☀️", 0, 330, 300), Pic("🐍", -540, -160, 480), Friend("🐢", 0, Pose.Cheer, 1.1f, -400), Friend("🐊", 520, Pose.Laugh, 1.1f, -400)), null),
            ("fox happy", ["Birds lay eggs, and no two birds are the same."],
                View(Place.Park, 1.2f, 0, 40, Pic("🐾🦚", -520, -110, 600), Pic("🪺", 0, -260, 360), Pic("🦩", 330, -80, 640), Pic("🐧", 640, -220, 370)), null),
            ("owl", ["Everything is right now! But who's asleep in your bag?"], null,
                View(Place.Classroom, 1.2f, 0, 40, Friend("owl", -560, Pose.Point, 1.15f), Friend("fox", 640, Pose.Shrug, 1.1f),
                    Friend("🦇", 40, Pose.Stand, .9f, -200).Feels(Feeling.Asleep).Meant().Moves(40, 30, .8f, .6f), Pic("🎒", 40, -130, 560),
                    Pic("💤", 290, 360, 190).Comes(1.4f))),
        ];
        // The index decides the side: on even pages the painting hangs at -250 and Fox writes at
        // 720, on odd ones they are at 250 and -720 and he is turned round. A row put in or taken
        // out therefore mirrors the pages after it.
        Node[] pages = [.. units.Select((u, i) => u.Drawn is null ? Later(u.Real!) : Later(AsOne(
            Landscape(Place.Classroom, 1.3f, i % 2 == 0 ? 240 : -240, 60),
            Group("painting", i % 2 == 0 ? -250 : 250, 0, 0, 0,
                Framed(u.Drawn, 0, 30, 1360, 900),
                u.Real is null ? Tick(1.8f) : Pic("❌", 470, 270, 240).Comes(1.7f)),
            i % 2 == 0 ? Friend("fox", 720, Pose.Write, 1.2f, -420) : Friend("fox", -720, Pose.Write, 1.2f, -420).FacingRight(),
            u.Real is null ? null : Later(Group("then", 0, 0, 0, 0, new Consequence(), u.Real)))))];
        // Pages without a Consequence get the component too; its loop then finds nothing to hide.
        foreach (var page in pages) page.Add(new DrawnAgain());
        // Zip pairs row and page by position, so pages must keep the order of units. The lines
        // stay separate as sentences but are joined by a space into a single clip, in the voice
        // that Who names.
        var part = new C9_L03_V2
        {
            contentUnits =
            [
                .. units.Zip(pages, (u, page) => new ContentUnit
                {
                    sentenceList = u.Lines,
                    clipList = [Spoken(string.Join(' ', u.Lines), u.Who)],
                    showTrans = [page],
                }),
            ],
        };
        // These are the same nodes that showTrans points to, so what the part turns on is what
        // hangs in the scene.
        var homework = Group("pages", 0, 0, 0, 0, pages);
        return On(Place.Classroom, Scene(part, homework, Group("content", 0, 0, 0, 0, Later("wrong", AsOne(new TellsOn { pictures = homework })))));
    }
}

/// <summary>Whoever leafs back sees the drawing first.</summary>
public sealed class DrawnAgain : Component
{
    protected override void OnShown()
    {
        // ToArray finishes the search before the first node is hidden, so the tree isn't changed
        // while it is being walked.
        foreach (var then in Node.AllBelow<Consequence>().ToArray()) then.Node.Hide();
    }
}

/// <summary>Lies on a button that can be right more than once: each time the picture that is seen goes on.</summary>
public sealed class TellsEachTime : Component
{
    /// <summary>
    /// Must be set when the component is made, because OnFrame uses it without a check.
    /// </summary>
    public Node? pictures;

    /// <summary>
    /// Hiding its own node at the end makes this a single act for one showing; when the button
    /// shows the node again, it acts again.
    /// </summary>
    protected override void OnFrame()
    {
        // The Active filter keeps it to the page in view, so the pages still to come don't give
        // away their real pictures.
        foreach (var then in pictures!.Children.Where(p => p.Active).SelectMany(p => p.AllBelow<Consequence>()).ToArray()) then.Node.Show();
        Node.Hide();
    }
}
