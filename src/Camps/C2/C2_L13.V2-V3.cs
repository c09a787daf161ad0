/*
 * Builds two scenes: V2, six pictures of the family with a question about each, and V3, a song
 * with a page for each line. V2 lets TellAndAsk make the sections, then puts its own pages into
 * them by position, so its lists must keep one common order. V3 draws text, voices, times and
 * pages from a single table and hands them to a C2_L13_V3 part, which walks through them by index
 * while the tune plays. The static methods below each build one page for these two.
 */
namespace Kestova.Camps;

// Pictures of the family out of which something always comes; and the song in which everybody is seen.
public sealed partial class C2_L13
{
    /// <summary>
    /// Person by person the lists run alike: grandpa's chair, mum's kitchen, grandma's book, dad's
    /// song, the dancing baby, jun's broom. The pages in told, those in then and the names in
    /// ToldBy must be reordered together, or a picture gets somebody else's sequel.
    /// </summary>
    public Node V2()
    {
        // Times within a page are chained by hand. The pancake comes at .5, flies up from .6 to
        // 1.1, falls from 1.1 to 1.6 towards Mei at -620, and she laughs at 1.7.
        Node[] told =
        [
            // Somebody else likes it, too.
            View(Place.LivingRoom, 1.6f, 200, 60,
                AsOne(Back(), Friend("🐑", -40, Pose.Sit, .62f, 80), Friend("🐈", 60, Pose.Sleep, .8f, 80), Seat()).At(220, -470).Sized(1.55f),
                Friend("grandpa", -520, Pose.Point, 1.45f, -560).Feels(Feeling.Surprised).Looks(8).FacingRight()).Bare(),
            View(Place.Kitchen, 1.5f, -200, 60,
                Friend("mum", 360, Pose.Cook, 1.35f, -430),
                Friend("mei", -620, Pose.PointUp, 1.35f, -540).FacingRight().Feels(Feeling.Surprised).Does(Pose.Laugh, 1.7f),
                Pic("pancake", 60, 60, 300).Comes(.5f).Moves(-330, 430, .6f, .5f).Moves(-620, 260, 1.1f, .5f)).Bare(Furnishing.Stove | Furnishing.Fridge),
            // Her book is good, and somebody holds it the wrong way round.
            View(Place.Park, 1.5f, 300, 60,
                Friend("grandma", 240, Pose.Read, 1.25f, -430),
                Friend("🐕", -420, Pose.Sit, 1.5f, -430).FacingRight(),
                Pic("📕", -420, -250, 330).Turned(180),
                Near("cherry bough", 760, 400, 800).Mirrored()),
            View(Place.Mountains, Mood.Evening, 1.4f, 0, 60,
                Friend("dad", -260, Pose.Sing, 1.25f, -430),
                Friend("🐐", 330, Pose.Cheer, 1.2f, -430),
                Friend("🐐", 700, Pose.Cheer, .95f, -330)),
            View(Place.Park, Mood.Rain, 1.5f, 200, 60,
                Friend("👶🏻", 40, Pose.Dance, 1.8f, -430),
                Friend("🐸", -500, Pose.Jump, 1.2f, -430).FacingRight(),
                Friend("🦆", 560, Pose.Jump, 1.2f, -430)),
            View(Place.Bedroom, Mood.Evening, 1.5f, -200, 60,
                Friend("jun", 330, Pose.Sweep, 1.45f, -430),
                Dust(-60, -390).Moves(-330, -390, .8f, .6f),
                Pic("💨", -230, -200, 380).Comes(1.2f),
                Friend("mei", -620, Pose.Sneeze, 1.4f, -520).FacingRight()).Bare(),
        ];
        // The six pages in then answer the six in told, one for one. The teapot and the radio
        // under besides have no page in told; they are extra pictures.
        var scene = TellAndAsk(Words, then: [HeFallsIn(), EverybodyIsHungry(), OutOfTheBook(), TheyHowl(), GrandmaToo(), TheCatIsSweptAway()],
            besides: [View(Place.Kitchen, 1.5f, 0, 60, Pic("🫖", 0, -170, 560)).Bare(), View(Place.LivingRoom, 1.5f, 300, 60, Pic("📻", 0, -170, 560)).Bare()]);
        // Whoever does something is among others who do something.
        scene.Get<PhotosPart>()!.few!.beside = ["2,4", "4,5", "5,1", "2,5", "3,1", "6,7"];
        // Zip pairs by position and stops at the shorter list, so children of the scene after the
        // sixth stay as they are. It also means that a missing page goes unnoticed: that section
        // simply keeps its old content.
        foreach (var (section, page) in scene.Children.Zip(told))
        {
            // Emptying comes before adding, otherwise the new page would be destroyed with the old
            // content. Each of the first six children needs a node named "right".
            section["right"].DestroyChildren();
            section["right"].Add(page);
        }
        return scene.ToldBy("grandpa", "mum", "grandma", "dad", "mei", "jun");
    }

    /// <summary>
    /// Grandpa is listed between Back and Seat, so he sinks into the chair and doesn't stand before
    /// it. His walk starts at .2 and takes .6, and he sits at .8, just as he arrives. At and Sized
    /// act on the whole group, so his own numbers count inside it.
    /// </summary>
    static Node HeFallsIn() => View(Place.LivingRoom, Mood.Night, 1.5f, 200, 60,
        Pic("soft light", 0, 0, 1200),
        AsOne(Back(), Friend("grandpa", -700, Pose.Walk, .92f, -40).FacingRight().Moves(0, 25, .2f, .6f).Does(Pose.Sit, .8f), Seat()).At(0, -400).Sized(1.3f),
        Friend("🐈", 690, Pose.Sleep, .9f, -400)).Bare();

    /// <summary>
    /// Jun and Mei start far out at -1200 and 1200 and walk in. Jun arrives at .2 + .6 = .8, Mei at
    /// 1, so they don't come in step.
    /// </summary>
    static Node EverybodyIsHungry() => View(Place.Kitchen, Mood.Evening, 1.5f, -200, 60,
        Friend("mum", 90, Pose.Cook, 1.3f, -420),
        Friend("jun", -1200, Pose.Hold, 1.15f, -430, "🥣").FacingRight().Moves(-620, -430, .2f, .6f),
        Friend("mei", 1200, Pose.Hold, 1.15f, -430, "🥣").Moves(680, -430, .4f, .6f)).Bare(Furnishing.Stove | Furnishing.Fridge);

    // The story is about a dragon.
    static Node OutOfTheBook() => View(Place.Library, Mood.Evening, 1.5f, 0, 60,
        Friend("grandma", 0, Pose.Read, 1.3f, -420),
        Friend("🐉", 1300, Pose.Cheer, 1.2f, -400).Moves(620, -400, .3f, .6f),
        Friend("mei", -1300, Pose.Cheer, 1.15f, -430).FacingRight().Moves(-620, -430, .5f, .6f));

    /// <summary>
    /// Dad stands in the light at 0 and the howlers join him from both sides, the dog there at .7
    /// and the wolf at .9.
    /// </summary>
    static Node TheyHowl() => View(Place.Theatre, Mood.Evening, 1.4f, 0, 60,
        Spotlight(0),
        Friend("dad", 0, Pose.Sing, 1.25f, -420),
        Friend("🐕", -1200, Pose.Cheer, 1.1f, -430).FacingRight().Moves(-600, -430, .2f, .5f),
        Friend("🐺", 1200, Pose.Sing, 1.05f, -430).Moves(620, -430, .4f, .5f));

    static Node GrandmaToo() => View(Place.Party, 1.5f, 0, 60,
        Friend("👶🏻", 0, Pose.Dance, 1.6f, -420),
        Friend("grandma", -1200, Pose.Dance, 1.15f, -420).Feels(Feeling.Laughs).Moves(-600, -420, .2f, .6f),
        Friend("grandpa", 1200, Pose.Dance, .98f, -420).Feels(Feeling.Laughs).Moves(620, -420, .4f, .6f));

    /// <summary>
    /// Cat and dust both go 380 to the left, from -260 to -640, with the same start and length, so
    /// they look swept by one stroke. Jun follows by 190. The cat cheers at 1.1, after the ride has
    /// ended at 1.
    /// </summary>
    static Node TheCatIsSweptAway() => View(Place.Bedroom, 1.5f, 0, 60,
        Friend("jun", 60, Pose.Sweep, 1.35f, -420).Moves(-130, -420, .2f, .8f),
        Dust(-260, -360).Moves(-640, -360, .2f, .8f),
        Friend("🐈", -260, Pose.Sleep, .8f, -290).Moves(-640, -290, .2f, .8f).Does(Pose.Cheer, 1.1f)).Bare();

    /// <summary>
    /// The table is the one place where a line, its singer and its page are set. A new line needs
    /// all three, and the rest follows from it.
    /// </summary>
    public Node V3()
    {
        (string Line, string Singer, Node Page)[] song =
        [
            ("Cook, cook, cook! I cook for you.", "mum", SeenFromTheSoup()),
            ("Read, read, read! I read to you.", "mei", ByTorchlight()),
            ("Sing, sing, sing! I sing a song.", "dad", ThreeDucksSing()),
            ("Dance, dance, dance! The baby, too!", "mei", OnTheDrum()),
            ("Sweep, sweep, sweep! We sweep the floor.", "jun", TheCatGoesAlong()),
            ("Shh, shh, shh! Hear Grandpa snore!", "mei", HisHairFliesUp()),
        ];
        // The singers become one string in the order of the lines, "mum,mei,dad,mei,jun,mei". The
        // sheet gives back the voice and the moment of each line, and the music.
        var sheet = new SongSheet(string.Join(',', song.Select(s => s.Singer)), "harvest", [.. song.Select(s => s.Line)], hasEcho: false);
        // The part uses one index for all four lists. It reports a lack if there are fewer texts
        // or pages than times, while a missing voice is only left out. Each page is named after
        // the words before the first comma, such as "Cook" or "Shh", and gets the dance of the
        // sheet besides its picture.
        var part = new C2_L13_V3
        {
            textList = [.. song.Select(s => s.Line)],
            voices = [.. sheet.Lines.Select(l => l.Voice)],
            times = [.. sheet.Lines.Select(l => l.At)],
            actionList = [.. song.Select(s => Later(new Node(s.Line.Split(',')[0]) { With = { s.Page, sheet.Dance } }.Fill()))],
        };
        // TheyTurnItOn is a child of the scene but not in actionList, so the part's ShowOnly
        // doesn't count it and index 0 remains the first line.
        var scene = Scene(part, [TheyTurnItOn(), .. part.actionList]);
        // The tune must be in place before the part starts, because it plays its audio source
        // first and measures the times of the lines from that moment.
        scene.Need<Speaker>().Clip = sheet.Music;
        return scene;
    }

    /// <summary>
    /// Belongs to the opening bars: the part waits for the first line's time before it shows any
    /// page of its own.
    /// </summary>
    static Node TheyTurnItOn() => View(Place.LivingRoom, 1.5f, 300, 60,
        Friend("jun", 520, Pose.Dance, 1.2f, -380),
        Friend("mei", -520, Pose.Dance, 1.2f, -380),
        Pic("📻", 0, -190, 620).Floating().Wobbles(4, .3f).Wobbles(4, 1.1f));

    // One lies in the pot and looks up.
    static Node SeenFromTheSoup() => Page(Place.Paper,
        Box(0, 0, 2000, 1200, 0, "#C93A42", "#7C1F2C"),
        Group("opening", 0, 130, 1500, 760, new Mask { Radius = 370 },
            Landscape(Place.Kitchen, 1.4f, 0, -200),
            Friend("mum", 0, Pose.Hold, 1.5f, -660, "🥄").Feels(Feeling.Happy).Looks(0, -8)),
        Box(0, 130, 1540, 800, 400, Color.Clear).Edged(30, "#F06A6A"),
        Oval(0, -520, 2300, 760, "#FFB45C", "#E9802A"),
        Pic("🧅", 60, 60, 300).Moves(60, -330, .5f, .5f).Sounds("fx:splash", .9f),
        Pic("🥕", -560, -230, 300).Bobs(0, 40, .3f, .8f).Bobs(0, 40, 2, .8f),
        Pic("🌽", 610, -240, 300).Bobs(0, 40, .8f, .8f).Bobs(0, 40, 2.5f, .8f));

    static Node ByTorchlight() => View(Place.Bedroom, Mood.Night, 1.5f, 300, 60,
        Pic("soft light", 0, -40, 1300),
        Friend("mei", -60, Pose.Read, 1.25f, -400),
        Friend("🐈", -580, Pose.Sit, 1.1f, -430).FacingRight(),
        Pic("🧸", 520, -230, 430)).Bare();

    static Node ThreeDucksSing() => View(Place.Bathroom, Mood.Evening, 1.4f, 0, 60,
        InTheBath(0, -170, 1400),
        Duck(-560, 10, .2f),
        Duck(-380, 10, .5f),
        Duck(540, 10, .8f)).Bare();

    /// <summary>
    /// The baby stands at -120, over the drum and listed after it, while dog and cat jump on the
    /// floor at -400.
    /// </summary>
    static Node OnTheDrum() => View(Place.LivingRoom, Mood.Evening, 1.7f, -300, 100,
        Near("drum", 0, -260, 640),
        Friend("👶🏻", 0, Pose.Dance, 1.5f, -120),
        Friend("🐕", -580, Pose.Jump, 1.1f, -400).FacingRight(),
        Friend("🐈", 600, Pose.Jump, 1, -400));

    /// <summary>
    /// The mouse rides on the dust: both are at 130, the mouse 50 higher and listed later. Move
    /// them together.
    /// </summary>
    static Node TheCatGoesAlong() => View(Place.Kitchen, 1.6f, 200, 60,
        Friend("jun", -330, Pose.Sweep, 1.35f, -430),
        Friend("mei", 620, Pose.Sweep, 1.2f, -430),
        Dust(130, -360),
        Friend("🐁", 130, Pose.Cheer, .55f, -310)).Bare(Furnishing.Fridge);

    /// <summary>
    /// The light and the sleeper share the 100, so that the glow stays behind him.
    /// </summary>
    static Node HisHairFliesUp() => View(Place.LivingRoom, Mood.Night, 1.6f, 300, 60,
        Pic("soft light", 100, 0, 1200),
        Larger(Snoring(0).At(100, -480), 1.3f),
        Friend("mei", -620, Pose.Hush, 1.4f, -620).FacingRight(),
        Friend("🐈", 600, Pose.Sleep, 1, -420)).Bare();
}
