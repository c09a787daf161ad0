/*
 * Plays the lesson scenes from start to end and checks that each one ends, and that authors hear
 * about slips and ugly pages. The static constructor completes one table of scene builders, which
 * then serves the tests here and, through Stage, other test classes too. Most tests hand a stage
 * to a TirelessChild, which plays a part and returns complaints and hints, and the rest read
 * scenes without playing them. Small scenes under the key "part" are built on the spot where a
 * test needs a particular mistake or layout.
 */
using Kestova.Desktop;
using Kestova.Lessons;
using Kestova.Service;

namespace Kestova.Tests;

/// <summary>Every part can be finished, ends once and says nothing to the log.</summary>
public class FinishTests
{
    /// <summary>
    /// Holds builders, not nodes: a scene is made anew when its builder is called, so runs side by
    /// side share this table but no scene. It is filled before the static constructor's body runs
    /// and only read after that.
    /// </summary>
    static readonly Dictionary<string, Func<Node>> scenes = Lesson.All([typeof(Part).Assembly, .. CampLibraries.All]);

    /// <summary>
    /// Runs once, before the first use of Stage or of a test here, so the component types are
    /// registered before any of these scenes is built.
    /// </summary>
    static FinishTests()
    {
        ComponentTypes.Register(typeof(Part).Assembly);
        foreach (var camp in CampLibraries.All) ComponentTypes.Register(camp);
        // One film for parents from each camp; together they show every game.
        var films = Enumerable.Range(1, 12).Select(camp => $"C{camp}_L{2 * camp:00}_Home").ToHashSet();
        // The keys run from C1_L02_Home to C12_L24_Home, so camp 3 gives C3_L06_Home. Add throws
        // on a key that is already in the table, and then every test that needs this class fails.
        foreach (var (key, build) in CampLibraries.Films.Where(f => films.Contains(f.Key))) scenes.Add(key, build);
        foreach (var (key, build) in TaleFilm.All(Course.Films)) scenes.Add(key, build);
    }

    /// <summary>
    /// Gives a fresh stage at each call. Tests must not share one, since a stage carries its own
    /// world, player and services.
    /// </summary>
    public static LessonStage Stage() => new(new BuiltInContent(scenes));

    // "C1_L03", and "demo": what stands before the last name.
    static string LessonOf(string key) => key[..key.LastIndexOf('_')];

    /// <summary>
    /// One test case for each lesson and not for each scene: all keys that start with "demo_"
    /// become the single case "demo".
    /// </summary>
    public static TheoryData<string> Lessons => [.. scenes.Keys.Select(LessonOf).Distinct()];

    /// <summary>
    /// Plays each scene of the lesson three times, once in each temper, and fails with the list of
    /// all bad runs instead of stopping at the first.
    /// </summary>
    [Theory, MemberData(nameof(Lessons))]
    public void A_patient_child_finishes_and_a_playful_and_a_hasty_one_too(string lesson)
    {
        // The runs go in parallel, which works only because Finish takes a new stage for each.
        // ToList ends them all before the memory is looked at below.
        var results = scenes.Keys.Where(key => LessonOf(key) == lesson).SelectMany(key => new[] { (key, Temper.Patient), (key, Temper.Playful), (key, Temper.Hasty) }).AsParallel()
            .Select(play => Finish(play.key, play.Item2)).Where(result => !result.IsGood).ToList();
        // The pictures of all lessons would take ten gigabytes.
        lock (litter)
            if (litter.IsMuch)
            {
                // Unused pictures are let go first, since the collection can free only what
                // nothing holds any longer.
                World.ForgetUnseen(300);
                litter.Collect();
            }
        Assert.True(results.Count == 0, string.Join('\n', results));
    }

    /// <summary>
    /// Static because xUnit makes a new instance of the class for each case, while the memory in
    /// use grows over all of them. It is also the lock.
    /// </summary>
    static readonly Litter litter = new(1L << 30);

    /// <summary>
    /// A hasty run gets the factory itself and makes its stages as it needs them; the other tempers
    /// play on the one stage made here.
    /// </summary>
    static TirelessChild.Result Finish(string key, Temper temper) =>
        temper == Temper.Hasty ? TirelessChild.FinishInHaste(key, Stage) : new TirelessChild(Stage()) { Temper = temper }.Finish(key);

    /// <summary>The app reads the names from the files and loads a camp when it is first opened.</summary>
    [Fact]
    public void No_part_is_missing_in_the_list_that_the_app_opens_with() =>
        Assert.Equal(Lesson.All(CampLibraries.All).Keys.Order(), CampLibraries.Scenes.Select(scene => scene.Key).Order());

    /// <summary>
    /// A new thread carries nothing that is bound to the thread of a test, so a scene that leans on
    /// such state while it is built or written shows up here.
    /// </summary>
    [Fact]
    public void Scenes_are_written_where_no_stage_runs_as_in_a_service()
    {
        List<string> faults = [];
        // Faults are caught inside the thread, since an exception that leaves it would end the
        // whole test process. One bad scene doesn't keep the others from being tried.
        var thread = new Thread(() =>
        {
            foreach (var (key, build) in scenes)
                if (Record.Exception(() => SceneFile.Write(Kit.Named(key, build()))) is { } fault) faults.Add($"{key}: {fault.Message}");
        });
        thread.Start();
        // The list is read only after the thread has ended, so two threads never use it at once.
        thread.Join();
        Assert.Empty(faults);
    }

    /// <summary>
    /// Each slip pairs a piece of the expected message with a scene that has just this mistake.
    /// Single also fails when one slip causes a second complaint.
    /// </summary>
    [Fact]
    public void An_author_hears_why_a_part_can_not_be_finished()
    {
        Word apple = new("apple", "🍎", "The apple is red.", "What is red?");
        (string Why, Func<Node> Build)[] slips =
        [
            ("there is no picture \"🍏🍏\"", () => Kit.Tell([apple with { Picture = "🍏🍏" }])),
            ("Card._sprite: a picture has no name", () => Kit.TapTheCard([apple with { Picture = "" }])),
            ("names \"aple\", but there is only \"apple\"", () => Kit.WithTutorial(Kit.TapTheCard([apple]), "Here it is.", "aple")),
            ("lacks an activity", () => Kit.PaintBoard(0, 0, 900, 500)),
            ("FinishTests.cs:line", () => new Node()["apple"]),
            ("gave up at \"\"", () => Kit.Scene(new Part(), Make.Pic("🍎", 0, 0, 300))),
        ];
        foreach (var (why, build) in slips)
        {
            var content = new BuiltInContent(new() { ["part"] = build });
            Assert.Contains(why, Assert.Single(new TirelessChild(new(content)).Finish("part", patience: 60).Complaints));
        }
    }

    /// <summary>Nobody has to look at all pictures to know that heads are whole, feet on the ground and answers large.</summary>
    [Fact]
    public void An_author_hears_what_a_page_lacks_unless_it_is_meant_so()
    {
        // One doesn't come nearer to any of them, since the others couldn't be seen.
        static Node Asking(float size) => new CardQuizPart().LooksFor(Place.Park, [],
            [.. new[] { ("egg", "🥚", 0, size), ("ball", "⚽", -780, 300), ("apple", "🍎", 780, 300) }.Select(s => Kit.Spot(s.Item1, s.Item2, s.Item3, 0, s.Item4, thing => thing))], ("Where is the egg?", "egg"));
        // With the usual y the fox stands on the ground; the pages below move it by x or y to
        // break one rule at a time.
        static Node Fox(float x, float y = Kit.Ground) => Kit.Friend("fox", x, y: y).With(new GroundShadow());
        (string? Why, Func<Node> Build)[] pages =
        [
            ("fox: the face is cut by the edge of the stage", () => Telling(Fox(930))),
            ("fox: the face is cut by its frame", () => Telling(Make.Group("window", 0, 0, 600, 400, new Mask(), Fox(-290, -300)))),
            ("fox: the face is cut by \"LessonPlayer/Subtitle\"", () => Telling(Fox(0, -820))),
            ("fox: the face is hidden by", () => Telling(Fox(0), Kit.Friend("bear", 110))),
            ("fox: stands on nothing", () => Telling(Fox(0, -20))),
            ("egg: the picture is only", () => Asking(150)),
            ("the text \"egg\" is 26 high", () => Telling(Make.Text("egg", 26, 0, 0, 300))),
            ("nobody and nothing is there", () => Telling()),
            (null, () => Telling(Fox(700), Kit.Friend("bear", 300), Make.Panel("box", -300, -100, 400, 300, Color.Red), Fox(-300, 50))),
            (null, () => Telling(Fox(930).Meant(), Fox(0, -20).Meant())),
            (null, () => Asking(300)),
        ];
        // A page without a Why must be silent. Any other must give exactly one complaint that
        // contains its Why, so a second complaint is as wrong as none.
        var wrong = pages.Select(page => (page.Why, Heard: new TirelessChild(new(new BuiltInContent(new() { ["part"] = page.Build }))).Finish("part").Complaints))
            .Where(page => page.Why is null ? page.Heard.Length > 0 : page.Heard.Length != 1 || !page.Heard[0].Contains(page.Why)).Select(page => $"{page.Why ?? "nothing"} is wanted, and not: {string.Join("; ", page.Heard)}");
        Assert.Empty(wrong);

        static Node Telling(params Node[] with) => Kit.Story(("Look at the picture.", Kit.Page(Place.Street, with)));
    }

    [Fact]
    public void Things_that_hang_in_the_air_for_no_reason_are_named()
    {
        // The bag and the balloon hang equally high at 250, but only the bag may be named. The hat
        // at 120 is over the fox that holds something, and the boot is low at -230.
        Node Street() => Kit.Story(("Look at the picture.", Kit.Page(Place.Street,
            Make.Pic("🎒", -600, 250, 250), Make.Pic("🎈", 0, 250, 250), Make.Pic("👢", 600, -230, 250), Kit.Friend("fox", 300, Pose.Hold), Make.Pic("🎩", 300, 120, 200))));
        // What a strict child notices comes as a hint, apart from the complaints that other tests
        // read.
        var hints = new TirelessChild(new(new BuiltInContent(new() { ["part"] = Street }))) { IsStrict = true }.Finish("part").Hints;
        Assert.Contains("🎒: hangs in the air", Assert.Single(hints).What);
    }

    [Fact]
    public void Even_the_pictures_of_ten_words_stand_apart()
    {
        // All ten words share one picture, so a single name finds every copy on the page.
        Word[] words = [.. Enumerable.Range(1, 10).Select(i => new Word($"word{i}", "🍎", "", ""))];
        // The number is how many of the ten pictures have to be visible at once in that kind of
        // scene.
        foreach (var (build, seen) in new (Func<Node>, int)[] { (() => Kit.TellAndAsk(words), 3), (() => Kit.TapTheCard(words), 4), (() => Kit.FindThem(words, Place.Sea), 10), (() => Kit.NameThem(words), 1) })
        {
            var stage = new LessonStage(new BuiltInContent(new() { ["part"] = build }));
            stage.Play("part");
            // What is told first comes back for the questions.
            if (stage["part"].Get<PhotosPart>() is { } photos)
                for (var i = 0; i < words.Length; i++) photos.Leaf(1);
            stage.Run(2);
            // Hidden pictures are left out, since cards that wait for their turn may lie in the
            // same place.
            var apples = stage["part"].AllBelow<Picture>(hidden: false).Where(p => p.Sprite?.Name == "🍎").Select(p => p.Node).ToList();
            Assert.Equal(seen, apples.Count);
            // The middle keeps half a width from both sides: a picture 300 wide must lie between
            // 150 and World.Width - 150.
            Assert.All(apples, a => Assert.InRange(a.Middle.X, a.Width / 2, World.Width - a.Width / 2));
            // Compares each picture with the one after it in the tree, not all pairs.
            Assert.All(apples.Zip(apples.Skip(1)), a => Assert.True(Vector2.Distance(a.First.Middle, a.Second.Middle) >= a.First.Width));
        }
    }

    [Fact]
    public void Every_picture_that_a_scene_names_is_there()
    {
        var content = new BuiltInContent(scenes);
        var missing = scenes.Keys.SelectMany(key =>
        {
            // The viewer is shared state and must name the lesson before its scene is read. ToList
            // takes the sizes while it still does; a size of zero marks a picture that wasn't
            // found.
            Sprite.Viewer = LessonOf(key);
            return content.Read(key)!.Values<Sprite>().Where(s => s.Size == Vector2.Zero).Select(s => $"{key}: {s.Name}").ToList();
        }).Distinct().ToList();
        // Reset only after the outer ToList has read every scene, so that the last lesson doesn't
        // stay behind as the viewer.
        Sprite.Viewer = null;
        Assert.Empty(missing);
    }
}
