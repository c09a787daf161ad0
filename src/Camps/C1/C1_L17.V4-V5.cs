/*
 * Builds a picture story in four scenes and a small film. V4 pairs six spoken turns with the four
 * scene builders, stacks their scenes under a node called pictures, and hands the part two
 * animators that show, hide and move pieces of them. The tracks find their targets by path, so the
 * group names given in EyesEverywhere and CakeInTheMorning must match the strings in V4. V5 gives
 * SmallFilm.Cinema four pages with their dialogue and then reworks the returned scene by child
 * name, so its changes must follow that call.
 */
namespace Kestova.Camps;

// Panda is scared of the forest at night, until somebody brings a light; and a film for friends.
public sealed partial class C1_L17
{
    public Node V4()
    {
        string[][] lines =
        [
            ["Hello, Panda!", "How are you?"], ["I'm scared.", "It's dark in the forest."], ["Don't be scared, Panda!", "We are your friends."],
            ["Thank you!", "I have a cake for you!"], ["Yum, yum!", "How are you now, Panda?"], ["I'm happy!", "And how are you?"],
        ];
        // Speaker i says line i. With fewer than six names the Select for Tell would run past the
        // end of this array.
        string[] who = ["fox", "panda", "pip", "panda", "fox", "panda"];
        var part = new C1_L17_V4
        {
            phrases = [.. lines.Select((l, i) => Paced(i, l))],
            itemsList = [UpInTheTree(), Later("night", EyesEverywhere()), Later(ByTheLantern()), Later("morning", CakeInTheMorning())],
        };
        Tell(part, [.. lines.Select((l, i) => (who[i], string.Join(" ", l)))]);
        // The friend rises 90 and lands within .4, so Hop("fox", .8f) has keys at .8, 1 and 1.2.
        // They can start from 0 because Guest wraps each friend in a group at the origin, which
        // leaves the friend's own place inside it untouched.
        static Track Hop(string friend, float at) => Track.Of($"morning/eaten/{friend}", Moves.Y, (at, 0), (at + .2f, 90), (at + .4f, 0));
        static Track Shows(string what, bool shown) => Track.Of($"pictures/{what}", Moves.Shown, (0, shown ? 1 : 0));
        // This animator sits on the pictures node itself, so its paths begin at morning. The last
        // hop ends at 1.2 of 2.4, which leaves half of each loop at rest.
        part.shakeAnimator = new Animator
        {
            First = "-",
            Motions =
            [
                new() { Name = "4 No Repeat", Length = .9f, Tracks = [Hop("panda", 0)] },
                new() { Name = "How are you", Length = 2.4f, Loop = true, Tracks = [Track.Of("morning/sky", Moves.Shown, (0, 1)), Hop("pip", 0), Hop("panda", .4f), Hop("fox", .8f)] },
            ],
        };
        // This one sits on the view group, one level higher, so its paths begin with pictures. The
        // motions b_second and Fourth each set breakfast, eaten and sky together, so that just one
        // of the two meals shows whatever ran before. Fade Up lifts the whole eaten group by 110,
        // and the hops of its children add to that.
        part.moveAnimator = new Animator
        {
            First = "-",
            Motions =
            [
                new() { Name = "First", Tracks = [Track.Of("pictures", Moves.Scale, (0, 1.2f), (.8f, 1))] },
                // With the lantern one sees whose eyes they are.
                new() { Name = "b_second", Tracks = [Shows("night/dark", false), Shows("night/light", true), Shows("morning/breakfast", true), Shows("morning/eaten", false), Shows("morning/sky", false)] },
                new() { Name = "Fourth", Tracks = [Shows("morning/breakfast", false), Shows("morning/eaten", true), Shows("morning/sky", false)] },
                // Round as balloons, they fly away.
                new() { Name = "Fade Up", Tracks = [Track.Of("pictures/morning/eaten", Moves.Y, (0, 0), (1, 110))] },
            ],
        };
        return Scene(part,
            new Backdrop(Place.Forest),
            Group("view", 0, 0, World.Width, World.Height, part.moveAnimator, new Node("pictures") { With = { part.shakeAnimator, part.itemsList } }.Fill()));
    }

    static Node UpInTheTree() => View(Place.Forest, Mood.Evening, 1.3f, 200, -100,
        Near("crown", 560, 340, 1500),
        Trunk(800, "#A9665A", "#5E3A48"),
        Stroke("M 0 0 C -200 -40 -400 20 -620 -10", 64, "#A9665A", "#5E3A48").At(700, -130),
        Friend("panda", 330, Pose.Hug, .95f, -140).FacingRight().Feels(Feeling.Scared),
        Friend("fox", -300, Pose.Wave, 1, -400).Looks(8, -8),
        Friend("pip", -660, Pose.Wave, 1, -420).Looks(8, -8),
        Near("bush", -880, -460, 460));

    /// <summary>
    /// The neighbours are listed once and drawn twice, as pairs of eyes in dark and as whole
    /// friends in light, so the two stay matched. Eyes sit 170 times the size above the friend's y:
    /// -330 + 170 = -160 for the hedgehog, -300 + 119 = -181 for the frog.
    /// </summary>
    static Node EyesEverywhere()
    {
        (string Who, float X, float Y, float Size)[] neighbours = [("🦔", -700, -330, 1), ("🐸", -360, -300, .7f), ("🐿️", -560, 60, .7f)];
        // Panda stands outside both groups and so stays in view when b_second swaps dark for
        // light.
        return View(Place.Forest, Mood.Night, 1.4f, -200, 60,
            Trunk(760, "#5E4668", "#2E2244"),
            Stroke("M 0 0 C 200 -30 400 20 700 10", 50, "#5E4668", "#2E2244").At(-1000, -50),
            Friend("panda", 300, Pose.Hug, 1.6f, -600).FacingRight().Feels(Feeling.Scared).Looks(-8, 2),
            Group("dark", 0, 0, 0, 0, neighbours.Select(n => AsOne(Glowing(-50), Glowing(50)).Sized(.9f).At(n.X, n.Y + 170 * n.Size))),
            Later(Group("light", 0, 0, 0, 0,
            [
                Pic("soft light", -420, -60, 1500),
                .. neighbours.Select(n => Friend(n.Who, n.X, Pose.Wave, n.Size, n.Y)),
                Friend("pip", -80, Pose.Hold, 1.1f, -480, "🏮").FacingRight(),
            ])));
    }

    static Node ByTheLantern() => View(Place.Forest, Mood.Night, 1.7f, 100, 60,
        Pic("soft light", 0, 60, 1800),
        Together("fox", Pose.Hug, "panda", 100, 1.6f, -600),
        Friend("pip", -560, Pose.Hold, 1.4f, -540, "🏮").Feels(Feeling.Happy).Looks(8, -4));

    // It was a large cake, and now they are as round as balls.
    static Node CakeInTheMorning()
    {
        // Naming the group after the friend lets a track such as morning/eaten/fox find it. The
        // guests at breakfast leave full at 0, and those in eaten pass 1 to be drawn round.
        static Node Guest(string who, float x, float y, float size, Pose does, Feeling feels, float full = 0) =>
            Group(who, 0, 0, 0, 0, Friend(who, x, does, size, y).Round(full).Feels(feels));
        return View(Place.Forest, 1.3f, 0, -40,
            Group("breakfast", 0, 0, 0, 0,
                Guest("panda", 0, -360, 1.25f, Pose.Cheer, Feeling.Happy),
                Pic("🎂", 0, -340, 560),
                Guest("pip", -560, -480, 1.4f, Pose.Clap, Feeling.Happy),
                Guest("fox", 580, -560, 1.5f, Pose.Beg, Feeling.Hungry)),
            // Nothing is left.
            Oval(-350, -420, 330, 76, "#FFFFFF", "#C9D6E8"), Pic("🕯️", -350, -370, 110),
            Friend("🐁", 330, Pose.Hold, .8f, -350, "🍓"),
            Near("wildflowers", -860, -440, 460),
            // They are so full that they float.
            Later(Group("sky", 0, 0, World.Width, World.Height,
                Stretched("scenery/evening sky", 0, 0, 2100, 1500),
                Near("cloud", -700, -330, 700), Near("cloud", 330, -420, 800), Near("cloud", 820, 60, 460), Near("cloud", -360, 330, 420),
                Friend("🐦", -330, Pose.Fly, .7f, -330).Feels(Feeling.Surprised))),
            Later(Group("eaten", 0, 0, 0, 0,
                Guest("pip", -620, -330, 1.1f, Pose.Stand, Feeling.Content, 1),
                Guest("fox", 620, -330, 1.1f, Pose.Stand, Feeling.Content, 1),
                Guest("panda", 0, -470, 1.45f, Pose.Stand, Feeling.Happy, 1))));
    }

    public Node V5()
    {
        var scene = SmallFilm.Cinema(new C1_L17_V5 { isScaleUp = true },
            ([("pip", "Good morning, Bear! How are you?"), ("bear", "I'm tired. Good night!")], BearInBed()),
            ([("fox", "How are you, Rabbit?"), ("rabbit", "I'm fine, thank you! And you?"), ("fox", "I'm hungry!")], CarrotsForFox()),
            ([("mei", "Hi! I'm Mei. Nice to meet you!"), ("panda", "Nice to meet you, Mei! I'm Panda.")], UpsideDownFriends()),
            ([("zarir", "How are you, my friends?"), ("pip", "We are happy!")], InTheBalloon()));
        // It is nearly as large as the evening.
        const float large = .84f;
        // These look-ups rely on the child names and the child order in what Cinema returns.
        scene[0]["lifted"]["screen"].Zoom = large;
        // Adding 50 to the scaled width and height lets the frame stand out by 25 on each side.
        scene[0]["frame"].Size = new(World.Width * large + 50, World.Height * large + 50);
        scene[0].Zoom = .02f;
        // The scene must hold a Backdrop already, or the next line fails on null.
        var garden = scene.Get<Backdrop>()!;
        (garden.Place, garden.Mood) = (Place.Garden, Mood.Night);
        scene.Add(Friend("mouse", -830, Pose.Eat, .62f, -370, "🍿").FacingRight());
        scene.Add(Friend("jun", 830, Pose.SitOnTheGround, .62f, -370).Feels(Feeling.Laughs));
        return scene;
    }

    // From above: he pulls the blanket over his head.
    static Node BearInBed() => Page(Place.Paper,
        Grounds.Stretched("boards", 0, 0, 1960, 1300, "#E8B98A"),
        Oval(-620, -260, 760, 620, "#8FD3F2", "#5FA8D8"),
        Box(200, -20, 900, 1240, 60, "#C98250", "#8F5530"),
        Box(200, -50, 820, 1200, 50, "#FFF6E8", "#F2D9C4"),
        Pic("pillow", 200, 200, 800),
        Friend("bear", 200, Pose.Stand, 1.6f, -560).Feels(Feeling.Tired),
        Duvet(200, -560, 860, 1000, Color.Green).Moves(200, -140, 4.4f, .8f),
        Friend("pip", -560, Pose.Wave, 1.6f, -640).Turned(-8).Feels(Feeling.Surprised, 5.6f));

    /// <summary>
    /// Leaves, Gets and Does share the time 6, so the carrot passes from the rabbit to the fox in
    /// one moment. Change the three together.
    /// </summary>
    static Node CarrotsForFox() => View(Place.Market, 1.3f, 0, 60,
        Friend("rabbit", 330, Pose.Stand, 1.4f, -390).Feels(Feeling.Happy),
        Pic("🥕", 180, -130, 330).Turned(-20).Leaves(6), Pic("🥕", 330, -110, 330), Pic("🥕", 480, -130, 330).Turned(20),
        Pic("🧺", 330, -300, 700),
        Friend("fox", -420, Pose.Wave, 1.6f, -600).Feels(Feeling.Hungry, 5.5f).Gets("🥕", 6).Does(Pose.Eat, 6));

    // She hangs from the bar, and he stands on his hands.
    static Node UpsideDownFriends() => View(Place.Playground, 1.3f, 0, 0,
        Friend("mei", -330, Pose.Wave, 1.2f, 480).Turned(180).Feels(Feeling.Happy),
        Box(0, 440, 1960, 60, 30, "#FF7A6B", "#D84B4B"),
        Friend("panda", 330, Pose.Wave, 1.3f, -460).Turns(180, 3.4f, .5f).Moves(330, 330, 3.4f, .5f));

    /// <summary>
    /// The basket group draws the same balloon again, masked to 460 by 200, so that its rim covers
    /// the friends' lower halves. Its picture sits at -310 + 640 = 330, right on the first one, and
    /// both are in flight so that they rise together.
    /// </summary>
    static Node InTheBalloon() => View(Place.Hills, 1.4f, 0, -210,
        Near("cloud", -700, 180, 620),
        Friend("zarir", -560, Pose.Shout, 1, -540).Looks(8, -8),
        Group("flight", 0, 0, 0, 0,
            Pic("hot-air-balloon", 260, 330, 1700),
            Friend("pip", 130, Pose.Cheer, .5f, -330), Friend("panda", 270, Pose.Cheer, .5f, -350), Friend("fox", 400, Pose.Cheer, .5f, -350),
            Group("basket", 260, -310, 460, 200, new Mask(), Pic("hot-air-balloon", 0, 640, 1700))).Moves(0, 50, .2f, 2));
}
