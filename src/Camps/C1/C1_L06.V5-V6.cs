/*
 * Builds two lesson parts that are played by touch: V5, where presents go to people at train
 * windows, and V6, where fish are counted and a number is chosen. Each method starts from a table,
 * one row to a relative or a shoal, and derives pictures, lines and click numbers from it. The
 * part object holds the nodes and gets the clicks, while the static methods only draw. In V5 Pip
 * isn't in the table but is put before it, so his index is 0 in each list and row i of the table
 * is i + 1.
 */
namespace Kestova.Camps;

// Presents for a train full of relatives, and fish for Grandpa.
public sealed partial class C1_L06
{
    // The family goes home by train, each at a window of a colour, and the presents lie on Mei's sledge.
    public Node V5()
    {
        (string Who, string Name, Sprite Gift, string Present, Color Wagon, Node[] Glad)[] presents =
        [
            ("mum", "Mum", "🌹", "flower", "#E8657E",
                [Friend("mum", 330, Pose.Sit, 1.55f, -640, "🌹").Feels(Feeling.Happy), Pic("🐝", -300, 400, 170).Moves(80, -60, .2f, .8f)]),
            ("dad", "Dad", "⚽", "ball", "#4E9BE6",
                [Friend("dad", 330, Pose.Stand, 1.45f, -680).Feels(Feeling.Laughs), Pic("⚽", 330, 340, 210).Bobs(0, 90, .1f).Bobs(0, 90, .8f)]),
            ("grandma", "Grandma", "🍎", "apple", "#F2B33D",
                [Friend("grandma", 300, Pose.Eat, 1.55f, -640, "🍎"), Friend("🐁", 740, Pose.Cheer, 1.2f, -360)]),
            ("grandpa", "Grandpa", "📘", "book", "#58B368",
                [Friend("grandpa", 330, Pose.Read, 1.55f, -640).Feels(Feeling.Happy), Friend("🐁", 740, Pose.Eyes, 1.2f, -360).Looks(-8, 3)]),
            (Baby, "the baby", Milk, "milk", "#9B7BE0",
                [Friend(Baby, 260, Pose.Drink, 1.7f, -330, Milk), Pic("pillow", 260, -290, 620), Friend("🐈", 720, Pose.Sit, 1.1f, -360).Looks(-8, -3)]),
        ];
        // One window for each row of the table, from left to right. The values repeat what
        // Carriage works out, its middle minus or plus 150: -645 + 150 = -495, 0 - 150 = -150, 0 +
        // 150 = 150, 645 - 150 = 495 and 645 + 150 = 795. Move a carriage and these must follow.
        float[] places = [-495, -150, 150, 495, 795];
        // Pip's window is the left one of the first carriage: -645 - 150.
        const float guest = -795;
        // These lists run side by side with six entries each, Pip first and then the table. The 6
        // for "For you!" and the poses in joys are written by hand, so a new relative needs both
        // changed. The baby's thanks are spoken by "mouse", not by a voice of her own.
        var part = new C1_L06_V5
        {
            wrongSign = WrongSign(180),
            clipForYouList = [.. Enumerable.Repeat(Spoken("For you!", "mei"), 6)],
            thanks = [Spoken("Thank you!", "pip"), .. presents.Select(p => Spoken("Thank you!", p.Who == Baby ? "mouse" : p.Who))],
            gifts = ["🎈", .. presents.Select(p => p.Gift)],
            joys = [Pose.Wave, Pose.Hold, Pose.Hold, Pose.Eat, Pose.Hold, Pose.Drink],
            itemsList = [.. places.Prepend(guest).Select((x, section) => MeiRuns(section, x))],
            closeUps =
            [
                Giving("pip", "🎈", "#3F6FB5", Friend("pip", 330, Pose.PointUp, 1.5f, -560).Moves(330, -330, .1f, 1.6f).Feels(Feeling.Surprised), Pic("🎈", 460, 130, 330).Moves(460, 360, .1f, 1.6f)),
                .. presents.Select(p => Giving(p.Who, p.Gift, p.Wagon, p.Glad)),
            ],
        };
        // Pip's line comes first, then one is made from each row, such as "The flower is for Mum."
        Tell(part, [("mei", "I have presents! This one is for you."), .. presents.Select(p => ("mei", $"The {p.Present} is for {p.Name}."))]);
        // MeiRuns wraps each run in Later, so the first one, to Pip's window, has to be shown by
        // hand.
        part.itemsList[0].Show();
        // A run holds all its steps as children on top of each other. Only step 0 is left, where
        // Mei stands at the start with empty hands.
        foreach (var film in part.itemsList) film.Children.ShowOnly(0);
        // The click number is the index in this list, hence i + 1 after Pip's 0.
        part.highlightFamilyList =
        [
            AtTheWindow("guest", "pip", guest).Calls(part.ClickFamily, 0),
            .. presents.Select((p, i) => AtTheWindow(p.Name, p.Who, places[i]).Calls(part.ClickFamily, i + 1)),
        ];
        // The place on the sledge for each present, counted from the left: the flower goes to
        // place 4, so x = -330 + 4 * 196 = 454, and the ball to place 0, at -330. It must hold
        // each number from 0 to 6 once, or two presents would lie on one spot.
        int[] order = [4, 0, 6, 3, 1, 2, 5];
        // The empty group fills index 0, because Pip's balloon isn't on the sledge. So present i +
        // 1 belongs to family member i + 1, while cap and teddy get 6 and 7, which no window has.
        part.highlightItemsList =
        [
            Group("nothing", 0, 0, 0, 0),
            // Two of them are for nobody.
            .. presents.Select(p => (p.Present, p.Gift)).Concat([("cap", "🧢"), ("teddy", "🧸")]).Select((p, i) => Group(p.Present,
                -330 + order[i] * 196, -228, 196, 210,
                new Shape { Color = Color.White.Fade(0), Radius = 60 },
                Pic(p.Gift, 0, 0, 205)).Calls(part.ClickItem, i + 1)),
        ];
        // Drawn from back to front: the people have to come after the carriages to be seen in the
        // panes, the presents after the sledge, and the close-ups after all of these to cover
        // them.
        return On(Place.LivingRoom, Scene(part,
        [
            View(Place.Snow, Mood.Night, 1.1f, 0, 50),
            Stretched("scenery/tracks", 0, -150, 1960, 50),
            Carriage(-645, "#5C6FC4", "#3F6FB5", presents[0].Wagon),
            Carriage(0, "#C9586B", presents[1].Wagon, presents[2].Wagon),
            Carriage(645, "#4C9C8B", presents[3].Wagon, presents[4].Wagon),
            Sledge(),
            .. part.highlightItemsList,
            .. part.highlightFamilyList,
            .. part.itemsList,
            .. part.closeUps,
            part.wrongSign,
        ]));
    }

    /// <summary>
    /// The single wagon of the last close-up. Its pane, 216 by 316 at height 130, is just the size
    /// and height of the group made by Looking, so the figure fits if both get the same x.
    /// </summary>
    static Node Wagon(float x, Color color) => AsOne(
        Box(x, 100, 296, 540, 50, color.Lighter(.12f), color.Darker(.12f)),
        Box(x, 360, 310, 44, 22, "#FFF6E8", "#D8C6B4"),
        Box(x, 130, 244, 344, 44, "#FFF6E8", "#E3D2C0"),
        Box(x, 130, 216, 316, 34, "#FFD98A", "#FFB65C"),
        Wheel(x - 80),
        Wheel(x + 80));

    /// <summary>
    /// The height is fixed at -180, just under the wagon's lower edge at 100 - 270 = -170. Carriage
    /// ends higher, at -85, and so lifts its wheels by 80.
    /// </summary>
    static Node Wheel(float x) => AsOne(Oval(x, -180, 110, 110, "#4A4F6A", "#2C3048"), Oval(x, -180, 50, 50, "#FFD66B", "#D99A26"));

    // Two windows, each in the colour of whoever sits behind it.
    static Node Carriage(float x, Color body, Color left, Color right) => AsOne(
        Box(x, 175, 630, 520, 60, body.Lighter(.12f), body.Darker(.12f)),
        Box(x, 445, 644, 56, 28, "#FFFFFF", "#D5E4FF"),
        Pane(x - 150, left), Pane(x + 150, right),
        AsOne(Wheel(x - 190), Wheel(x + 190)).At(0, 80));

    /// <summary>
    /// The lit pane of 246 by 360 is what AtTheWindow fills; change them together.
    /// </summary>
    static Node Pane(float x, Color color) => AsOne(Box(x, 200, 284, 400, 56, color.Lighter(.2f), color), Box(x, 200, 246, 360, 38, "#FFD98A", "#FFB65C"));

    /// <summary>
    /// Looking makes a window of 216 by 316, and 1.14 times that is about 246 by 360, the pane in
    /// Pane. At then brings it from height 130 to the pane's 200.
    /// </summary>
    static Node AtTheWindow(string name, string who, float x) => Looking(name, who, x).Sized(1.14f).At(x, 200);

    /// <summary>
    /// Path heights count downwards, so the runner at 390 lies at -390 on the stage, below the deck
    /// at -338. The deck's top is at -318, and the presents, 210 high around -228, reach down to
    /// -333 and so rest on it.
    /// </summary>
    static Node Sledge() => AsOne(
        Stroke("M -420 250 C -520 300 -500 390 -380 390 H 880", 26, "#D99A26", "#B87B1C"),
        Box(275, -338, 1330, 40, 16, "#F2545E", "#C23A43"));

    // A window gets light when it is meant.
    static Node Looking(string name, string who, float x, Sprite? holds = null) => Group(name,
        x, 130, 216, 316,
        new Shape { Color = Color.White.Fade(0), Radius = 34 },
        Group("window", 0, 0, 216, 316, new Mask { Radius = 34 }, Friend(who, 0, holds is null ? Pose.Stand : Pose.Sit, who == Baby ? .8f : .62f, (who == Baby ? -215 : -220) - (holds is null ? 0 : 36), holds)));

    /// <summary>
    /// Makes one run of Mei from the sledge to a window as a row of still figures, one for each
    /// step.
    /// </summary>
    static Node MeiRuns(int section, float to)
    {
        const float start = -560;
        // A run has 5 or 6 steps and so 6 or 7 figures; code that plays it can't count on one
        // fixed length.
        var steps = section is 2 or 3 ? 5 : 6;
        // The + 1 adds the start, so the last figure stands right at the window.
        return Later(Group($"film {section}", 0, 0, 0, 0, Enumerable.Range(0, steps + 1).Select(i =>
        {
            // For section 2, which ends at -150, a step is 410 / 5 = 82: -560, -478, -396, -314,
            // -232, -150. The present is in her hands from step 1 on.
            var mei = Friend("mei", start + (to - start) * i / steps, size: .76f, y: -405, holds: i > 0 ? "🎁" : null);
            // Only Pip's window, at -795, lies left of the start at -560, so only there does she
            // face left.
            mei.Get<Actor>()!.FacesRight = to > start;
            return mei;
        })));
    }

    // First at the window, then inside, and at last from the snow.
    static Node Giving(string who, Sprite gift, Color wagon, params Node[] glad) => Group("close-up", 0, 0, 900, 700,
        Later(Page(Place.Paper,
        [
            Box(0, 0, 1960, 1120, 0, wagon.Lighter(.12f), wagon.Darker(.12f)),
            Box(330, 90, 980, 860, 110, "#FFF6E8", "#E3D2C0"),
            .. new Vector2[] { new(-800, 180), new(-300, 380), new(-860, -240), new(-230, -60), new(-560, 330), new(890, -300) }.Select((at, i) => Pic("❄️", at.X, at.Y, 70 + i % 3 * 24).Moves(at.X + 30, at.Y - 160, 0, 3)),
            Group("window", 330, 90, 900, 780, new Mask { Radius = 80 },
                Box(0, 0, 900, 780, 0, "#FFE3A0", "#FFB65C"),
                Friend(who, 60, Pose.Clap, who == Baby ? 1.7f : 1.5f, who == Baby ? -520 : -640).Feels(Feeling.Surprised).Looks(-8, 5)),
            // Snow lies below the window.
            Cut("M -520 40 Q -540 -20 -440 -24 Q -200 -50 0 -26 T 440 -24 Q 540 -20 520 40 Q 400 70 300 36 T 60 44 T -200 40 T -520 40 Z", 12, "#FFFFFF", "#D5E4FF").At(330, -330),
            Friend("mei", -520, Pose.Hold, 1.6f, -640, gift).Feels(Feeling.Happy).Looks(8, -8),
        ])),
        Later(Page(Place.Paper,
        [
            Box(0, 0, 1960, 1120, 0, wagon.Mix(Color.White, .72f), wagon.Mix(Color.White, .45f)),
            Box(-420, 130, 760, 660, 90, wagon.Darker(.1f)),
            Group("window", -420, 130, 690, 590, new Mask { Radius = 66 },
                Group("view", 0, 40, World.Width * .6f, World.Height * .6f, new Backdrop(Place.Snow, Mood.Night)),
                Friend("mei", -40, Pose.Wave, 1.1f, -460).Feels(Feeling.Laughs).Looks(8)),
            Box(0, -450, 1960, 260, 60, wagon, wagon.Darker(.2f)),
            Plank(740, 350, 480, 30),
            Pic("🧳", 800, 440, 200),
            Pic("soft light", 300, 120, 1500),
            Box(330, -260, 700, 640, 110, wagon.Lighter(.08f), wagon.Darker(.12f)),
            .. glad,
        ])),
        Later(View(Place.Snow, Mood.Night, 1.3f, 200, 60,
            AsOne(Wagon(0, wagon), Looking("window", who, 0, gift)).At(330, -130).Sized(1.75f),
            // She has another way to say it to each of them.
            Friend("mei", -430, who switch { "mum" => Pose.Dance, "dad" => Pose.Kick, "grandma" => Pose.Bow, "grandpa" => Pose.Hug, Baby => Pose.Hush, _ => Pose.Jump }, 1.35f, -420).Feels(Feeling.Laughs).Looks(8, -4),
            Pic("💛", -90, 260, 130).Comes(.3f).Moves(-60, 380, .4f, 1.5f))));

    // Grandpa dives with his bucket, always deeper.
    public Node V6()
    {
        // Each shoal swims in a way of its own: in rows, in a ring, or as two times the five of a die.
        (Sprite Fish, string Line, Place Place, float Size, Vector2[] Swim)[] shoals =
        [
            ("🐠", "Touch the fish. Let's count!", Place.UnderSea, 450, [.. InRows(4, 2, 560, 350, 270, 20)]),
            (Dyed("🐟", "#F2545E"), "More fish! Count them.", Place.OpenSea, 385, [.. InRows(6, 3, 410, 350, 270, 20)]),
            ("🐟", "Look at these fish! Count them.", Place.Kelp, 300, [new(-190, 20), new(-110, 260), new(270, 290), new(650, 260), new(730, 20), new(650, -220), new(270, -250), new(-110, -220)]),
            ("🐠", "So many fish! Count them.", Place.Wreck, 310, [.. InRows(9, 3, 405, 240, 270, 20)]),
            (Dyed("🐟", "#FFC93C"), "Wow! Count them all.", Place.DeepSea, 290, [.. new[] { -40, 590 }.SelectMany(x => new Vector2[] { new(x - 170, 270), new(x + 170, 270), new(x, 20), new(x - 170, -230), new(x + 170, -230) })]),
            ("🐳", "And now? Count the whales.", Place.OpenSea, 600, [.. InRows(2, 2, 600, 0, 270, 20)]),
        ];
        var part = new C1_L06_V6
        {
            clipNumberList = Spoken(Counting.Numbers, "grandpa"),
            clipNumberClick = "fx:tap",
            wrongSign = WrongSign(150),
            voice = "grandpa",
        };
        Tell(part,
        [
            .. shoals.SelectMany(s => new[]
            {
                ("grandpa", s.Line),
                ("grandpa", s.Swim.Length == 2 ? "How many whales? Touch the number." : "How many fish? Touch the number."),
            }),
        ]);
        // Gathers the fish of all shoals in one list, in the order in which they are made.
        var fish = new List<Node>();
        Node Fish(Sprite kind, Vector2 at, float size)
        {
            // The count before adding is the fish's own index, used for name and click alike. It
            // runs on through the shoals and doesn't start again at 0, so Add has to come after
            // this line.
            var one = Group($"fish {fish.Count}", at.X, at.Y, size, size, new Picture(kind)).Calls(part.ClickFish, fish.Count);
            fish.Add(one);
            return one;
        }
        // The Selects are lazy: Fish runs, and fills the list, only as the groups take in their
        // children. Going through them a second time would make and count each fish twice.
        var groups = Group("groups", 0, 0, World.Width, World.Height, shoals.Select((s, i) =>
            Group($"group {i}", 0, 0, World.Width, World.Height, [Page(s.Place), Group("shoal", 0, 0, World.Width, World.Height, s.Swim.Select(at => Fish(s.Fish, at, s.Size)))])));
        // Only the first shoal is left to be seen at the start.
        groups.Children.ShowOnly(0);
        // A copy, so it has to be taken after the groups are built; before that the list would be
        // empty.
        part.fishesList = [.. fish];
        // The pearl with number n passes n - 1, so 1 gives 0 and 10 gives 9. They stand from -330
        // to -330 + 9 * 128 = 822, and the middle of that, 246, is where the bar lies.
        part.numbersList = [.. Enumerable.Range(0, 10).Select(i => RoundNumber(i + 1, -330 + i * 128, -760, 114).Calls(part.ClickNumber, i))];
        // The bar, Grandpa and the bucket are stored in the part while the list is being written,
        // so it can move them later. The bar comes before the numbers to lie behind them, and
        // shares their height of -760. Grandpa starts at the part's own Home, so there is one
        // place to change it.
        return On(Place.Beach, Scene(part, [groups, part.bar = Box(246, -760, 1300, 138, 68, "#F9E8C0", "#E9CB8E"), .. part.numbersList,
            part.grandpa = Friend("grandpa", C1_L06_V6.Home.X, Pose.Stand, 1.2f, C1_L06_V6.Home.Y).Behind(Helmet(), .02f, 1.3f).Floating(),
            part.bucket = Pic("🪣", -490, -325, 215),
            part.wrongSign]));
    }

    // Glass in a ring of brass.
    static Node Helmet() => Group("helmet", 0, 0, 0, 0,
        new Shape { Oval = true, Color = "#E6FAFF20", Bottom = "#7FD0F838", Border = 24, BorderColor = "#E3A83C", Touchable = false },
        Box(0, -225, 300, 54, 24, "#FFD97A", "#B87B1C"));

    // A pearl.
    internal static Node RoundNumber(int number, float x, float y, float size) =>
        Group($"number {number}",
            x, y, size, size,
            new Shape { Oval = true, Color = "#FFFFFF", Bottom = "#C9D4F2", Shadow = 8 },
            Text($"{number}", size * .56f, 0, size * .02f, size, size, "#2A4F96", weight: 800));
}
