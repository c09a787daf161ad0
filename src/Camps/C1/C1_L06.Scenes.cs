/*
 * Declares the lesson's cover, places and host, and builds the scenes for giving presents,
 * counting fish, and two yes-or-no games. Each builder creates its script object, hands it spoken
 * lines, clips and nodes, wires taps with Calls and a number, and returns the finished scene. The
 * scripts keep the running section number and use it, or half of it in the counting part, as an
 * index into what was built here. Parallel lists must therefore keep the same order and length,
 * and where a script has its own table of answers or counts, that table must change along with the
 * data here.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Mei's family, and a present for everyone.</summary>
public sealed partial class C1_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("For you, Grandma!", "🎁");

    /// <summary>
    /// One entry per part in playing order: V5 to V8 sit at indexes 4 to 7 and open on the same
    /// place through On, for example Beach at index 5 for V6.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Garden,
        Place.Room,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Beach,
        Place.LivingRoom,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["mei"];

    /// <summary>
    /// Used as a role name just like "mum", and compared with == where the baby needs another voice
    /// or size. The skin tone is part of the string, so a plain baby emoji would not match; use the
    /// constant.
    /// </summary>
    const string Baby = "👶🏻";

    /// <summary>
    /// Section 0 is a demonstration in which pip gets a balloon; sections 1 to 5 follow the
    /// presents. That is why the lists given to the script start with an extra entry, and why taps
    /// pass i + 1.
    /// </summary>
    public Node V5()
    {
        (string Who, string Name, Sprite Gift, string Present, float X)[] presents =
        [
            ("mum", "Mum", "🌹", "flower", -170),
            ("dad", "Dad", "⚽", "ball", 70),
            ("grandma", "Grandma", "🍎", "apple", 310),
            ("grandpa", "Grandpa", "📘", "book", 550),
            (Baby, "the baby", "🍼", "milk", 780),
        ];
        var part = new C1_L06_V5
        {
            wrongSign = WrongSign(180),
            clipForYouList = [.. Enumerable.Repeat(Spoken("For you!", "mei"), 6)],
            thanks = [Spoken("Thank you!", "pip"), .. presents.Select(p => Spoken("Thank you!", p.Who == Baby ? "mouse" : p.Who))],
        };
        Tell(part, [("mei", "I have presents! This one is for you."), .. presents.Select(p => ("mei", $"The {p.Present} is for {p.Name}."))]);
        // Everybody does something with it.
        part.gifts = ["🎈", .. presents.Select(p => p.Gift)];
        // One pose per section, in the order of gifts: index 3 pairs the apple with Eat.
        // Reordering the presents means reordering these as well.
        part.joys = [Pose.Wave, Pose.Hold, Pose.Catch, Pose.Eat, Pose.Read, Pose.Drink];
        const float feet = -190, start = -610;
        // She runs there with the present, leaves it, and walks back.
        Node Film(int section)
        {
            var (x, gift) = section == 0 ? (-840f, (Sprite)"🎈") : (presents[section - 1].X, presents[section - 1].Gift);
            // Gives the last picture of the way there and the last one beside the receiver. With
            // (6, 9) there are 15 pictures: 0 to 6 going, 7 to 9 standing, 10 to 14 returning.
            // Sections 2 and 3 use (5, 8) and have 14.
            var (there, given) = section is 2 or 3 ? (5, 8) : (6, 9);
            // She stops short of the receiver, 165 to the left of the family or 150 to the right
            // of pip. For Mum at -170 that is -335.
            var target = section == 0 ? x + 150 : x - 165;
            // The present is in her hands while has is true, and lies at the receiver's x once she
            // has let go. In picture 0 and on the way back it is not drawn at all.
            Node Mei(int i, float at, bool has, bool right) => Group($"picture {i}",
                0, 0, 0, 0,
                Faces(Friend("mei", at, has ? Pose.Hold : i > given ? Pose.Stand : Pose.Cheer, .6f, -350, has ? gift : null), right),
                has || i == 0 || i > given ? null : Pic(gift, x, -130, 120));
            // Positions are spread evenly between start and target. For Mum, picture 3 of 6 is at
            // -610 + 275 * 3 / 6 = -472.5. The return takes five steps, so the last picture ends
            // exactly at start.
            return Later(Group($"film {section}", 0, 0, 0, 0, Enumerable.Range(0, given + 6).Select(i =>
                i <= there ? Mei(i, start + (target - start) * i / there, i > 0, true) : i <= given ? Mei(i, target, false, true) : Mei(
                    i,
                    target + (start - target) * (i - given) / 5,
                    false, false))));
        }
        // Changes the given friend in place and returns the same node, so that it can be nested in
        // a Group call. The node must carry an Actor.
        static Node Faces(Node friend, bool right)
        {
            friend.Get<Actor>()!.FacesRight = right;
            return friend;
        }
        part.itemsList = [.. Enumerable.Range(0, 6).Select(Film)];
        part.itemsList[0].Show();
        foreach (var film in part.itemsList) film.Children.ShowOnly(0);
        // The thing itself must be child 0 of the light, since the script shows a present again
        // through highlightItemsList[sectionNo][0]. The shape behind it is fully clear until lit.
        Node Light(string name, float x, float y, float width, float height, Node with) => Group(name,
            x, y, width, height,
            new Shape { Color = Color.White.Fade(0), Radius = 70 },
            with);
        // The group sits 215 above feet and the friend 215 below the group's centre, so the two
        // cancel out and everybody stands at -190.
        part.highlightFamilyList =
        [
            Group("guest", 0, 0, 0, 0, Friend("pip", -840, Pose.Cheer, .62f, -250)),
            .. presents.Select((p, i) => Light(p.Name,
                p.X, feet + 215, 225, 470,
                Friend(p.Who, 0, size: .6f, y: -215)).Calls(part.ClickFamily, i + 1)),
        ];
        // Shelf slots, so that presents don't stand in the order they are asked for. The flower
        // takes slot 3, at -360 + 3 * 260 = 420; from left to right come ball, milk, book, flower,
        // apple. It must hold each of 0 to 4 once, or two presents would overlap.
        int[] order = [3, 0, 4, 2, 1];
        part.highlightItemsList =
        [
            Group("nothing", 0, 0, 0, 0),
            .. presents.Select((p, i) => Light(p.Present, -360 + order[i] * 260, 385, 190, 170, Pic(p.Gift, 0, 0, 140)).Calls(part.ClickItem, i + 1)),
        ];
        return On(Place.LivingRoom,
            Scene(part,
            [
                Panel("shelf", 160, 300, 1400, 34, "#C08552"),
                .. part.highlightItemsList,
                .. part.highlightFamilyList,
                .. part.itemsList,
                part.wrongSign,
            ]));
    }

    /// <summary>
    /// The counts must equal the table groups in C1_L06_V6, which decides which fish belong to a
    /// section and which number is right. Each shoal takes two sections, first counting and then
    /// asking, so sectionNo / 2 is the shoal.
    /// </summary>
    public Node V6()
    {
        (int Count, Sprite Fish, string Line)[] shoals =
        [
            (4, "🐠", "Touch the fish. Let's count!"),
            (6, "🐡", "More fish! Count them."),
            (8, "🐟", "Look at these fish! Count them."),
            (9, "🐠", "So many fish! Count them."),
            (10, "🐡", "Wow! Count them all."),
            (2, "🐳", "And now? Count the whales."),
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
                ("grandpa", s.Count == 2 ? "How many whales? Touch the number." : "How many fish? Touch the number."),
            }),
        ]);
        // Grows while the groups below are built, and its Count numbers the fish across all
        // shoals. ClickFish works out the same ranges: the third shoal starts at 4 + 6 = 10 and
        // ends at 17.
        var fish = new List<Node>();
        var groups = Group("groups", 165, 130, 1500, 600, shoals.Select((s, group) => Group($"group {group}", 0, 0, 1500, 600,
            Enumerable.Range(0, s.Count).Select(i =>
        {
            // Up to four swim in one row, more in two, with the odd one in the upper row: 9 gives
            // 5 columns, so rows of 5 and 4.
            var columns = s.Count <= 4 ? s.Count : (s.Count + 1) / 2;
            var (row, column) = Math.DivRem(i, columns);
            var y = s.Count <= 4 ? 0 : 135 - row * 270;
            // The 2f keeps the halves, so rows with an even number of columns are centred too: 4
            // columns start at -1.5 * 275 = -412.5. The lower row is shifted by 30 and odd columns
            // are raised by 30. Fish 7 of 9 is in row 1, column 2, at (30, -135).
            var one = Group($"fish {fish.Count}",
                (column - (columns - 1) / 2f) * 275 + row * 30,
                y + column % 2 * 30, 215, 215,
                new Picture(s.Fish)).Calls(part.ClickFish, fish.Count);
            fish.Add(one);
            return one;
        }))));
        groups.Children.ShowOnly(0);
        // Copied only after Group has run through the queries above, for it is they that fill the
        // list.
        part.fishesList = [.. fish];
        // Button i shows i + 1 but passes i, and ClickNumber adds the 1 again. The ten run from x
        // = -500 to 832.
        part.numbersList = [.. Enumerable.Range(0, 10).Select(i => RoundNumber(i + 1, -500 + i * 148, -285, 132).Calls(part.ClickNumber, i))];
        // The sea comes before the groups so that the fish are drawn over it, and both share one
        // centre. The name "groups" is how the script finds the shoals.
        return On(Place.Beach, Scene(part, [InTheSea(165, 130, 1500, 640), groups, .. part.numbersList,
            part.grandpa = Friend("grandpa", -840, Pose.Point, .95f),
            part.bucket = Pic("🪣", -675, -265, 190),
            part.wrongSign]));
    }

    // A look under the water, where Grandpa's fish swim.
    static Node InTheSea(float x, float y, float width, float height) => Group("sea", x, y, width, height, new Mask { Radius = 60 },
        new Node("view") { With = { new Backdrop(Place.UnderSea) } }.Fill(),
        // Blue fish are seen in light water only.
        Flat("light", 0, 0, width, height, Color.White.Fade(.6f), 0));

    /// <summary>
    /// Also called by the counting script for the large number that shows the tally. Text size and
    /// offset scale with the circle: 132 gives letters of about 74, and 170 about 95.
    /// </summary>
    internal static Node RoundNumber(int number, float x, float y, float size) =>
        Group($"number {number}",
            x, y, size, size,
            new Picture("🔵"),
            Text($"{number}", size * .56f, 0, size * .02f, size, size, Color.White, weight: 800));

    /// <summary>Somebody in a frame, from close by.</summary>
    static Node Portrait(string who)
    {
        var near = 1.5f / Role.Of(who).Size;
        // The feet come to y = -677, far below the photo's lower edge at -305, and the mask cuts
        // off what hangs over, so only the upper part of the person is seen.
        return Panel($"portrait of {who}",
            -60, 100, 640, 680, "#C08552",
            Group("photo", 0, 0, 570, 610,
                new Shape { Color = "#DDF3FF", Radius = 24, Touchable = false }, new Mask { Radius = 24 },
                Friend(who, 0, size: near, y: -365 * 1.2f * 1.5f - 20).Does(Pose.Wave, .5f).Feels(Feeling.Laughs, 1.6f).Does(Pose.Stand, 2.4f)));
    }

    /// <summary>
    /// Ten portraits for yes or no, then ten searches at home. Entries must fit the tables yes and
    /// items in C1_L06_V7: portrait 3 asks for the baby but shows mei, and 3 is not in yes.
    /// </summary>
    public Node V7()
    {
        var part = new C1_L06_V7 { wrongSign = WrongSign(200), clipYes = Spoken("Yes!"), clipNo = Spoken("No!") };
        (string Who, string Line)[] portraits =
        [
            ("mum", "Is this Mum?"),
            ("grandpa", "Is this Dad?"),
            (Baby, "Is this Grandma?"),
            ("mei", "Is this the baby?"),
            ("grandma", "Is this Grandma?"),
            ("dad", "Is this Dad?"),
            (Baby, "Is this the baby?"),
            ("grandpa", "Is this Grandpa?"),
            ("jun", "Is this Grandpa?"),
            ("dad", "Is this Grandma?"),
        ];
        string[] asked =
        [
            "Where is my brother?",
            "Where is my grandma?",
            "Where is my dad?",
            "Where is the book?",
            "Where am I?",
            "Where is my mum?",
            "Where is the flower?",
            "Where is the apple?",
            "Where is my grandpa?",
            "Where is the baby?",
        ];
        Tell(part, [.. portraits.Select(p => p.Line), .. asked]);
        // They are all at home, each busy with something.
        Node Relative(string who, float x, Pose does, Pose found, Sprite? holds = null, float size = .68f, float y = Ground) => Playing(who,
            x, y + 190, 210, 370,
            Friend(who, x, does, size, y, holds),
            Friend(who, x, found, size, y).Feels(Feeling.Happy));
        static Node Thing(Sprite thing, float x, float y) => Playing(thing.Name,
            thing, x, y, 150,
            there => there.Bobs(0, 70, .1f).Wobbles(16, .1f));
        // ClickItem gets the position in this list, and the script's items table refers to it:
        // "Where am I?" is search 4, and items[4] is 6, the entry for mei. The parcel at 4 is
        // never asked for.
        part.itemsList =
        [
            Relative("mum", -400, Pose.Read, Pose.Wave),
            Relative("dad", 110, Pose.PlayTheGuitar, Pose.Dance),
            Relative("grandma", -150, Pose.Drink, Pose.Clap, "☕"),
            Relative("grandpa", 360, Pose.Phone, Pose.Wave),
            Thing("🎁", 70, 275),
            Relative(Baby, 810, Pose.Crawl, Pose.Clap, size: .8f),
            // Mei asks, and it is she.
            Playing("mei", -740, -130, 260, 440, AsOne(), Big("✨", -740, 230, 190)),
            Relative("jun", 590, Pose.Kick, Pose.Cheer),
            Thing("🌹", -130, 275),
            Thing("📘", 270, 275),
            Thing("🍎", 450, 275),
        ];
        foreach (var (i, item) in part.itemsList.Index()) item.Calls(part.ClickItem, i);
        Node Button(string word, Sprite colour, float y, int number) => Group(word,
            620, y, 290, 290,
            new Picture(colour),
            Text(word, 96, 0, 0, 260, 140, Color.White, weight: 800),
            RightMark(260, 260)).Calls(part.ClickNoYesBtn, number);
        (part.yesBtn, part.noBtn) = (Button("Yes", "🟢", 230, 1), Button("No", "🔴", -90, 0));
        // The home group has to be the eleventh child, since sections from 10 on show child 10.
        // The shelf comes first so that the things on it are drawn in front.
        var pictures = Group("pictures", 0, 0, World.Width, World.Height,
        [
            .. portraits.Select(p => Portrait(p.Who)),
            Group("at home", 0, 0, World.Width, World.Height, [Pill("shelf", 160, 190, 780, 28, "#C08552"), .. part.itemsList]),
        ]);
        pictures.Children.ShowOnly(0);
        return On(Place.LivingRoom, Scene(part, Host(), pictures, part.yesBtn, part.noBtn, part.wrongSign));
    }

    public Node V8()
    {
        var part = new C1_L06_V8 { wrongSign = WrongSign(200) };
        (string Line, Place Place, Node Who)[] portraits =
        [
            ("Is this my sister?", Place.Kitchen, Seen("dad", Pose.Eat, "🍎")),
            ("She likes books. Is this Mum?", Place.Library, Seen("mum", Pose.Read)),
            ("Is this our baby?", Place.Bedroom, Seen("grandpa", Pose.Drink, "🍼")),
            ("Look, a fish! Is this Grandpa?", Place.River, Seen("grandpa", Pose.Fish)),
            ("He likes his ball. Is it Jun?", Place.Meadow, Seen("jun", Pose.Kick)),
            ("So small! Is this the baby?", Place.Room, Seen(Baby, Pose.Crawl)),
            ("Is this my dad?", Place.Farm, Seen("dad", Pose.Pick)),
            ("Goal! Is this my brother?", Place.Playground, Seen("grandma", Pose.Kick)),
            ("Flowers for you! Is this Grandma?", Place.Garden, Seen("grandma", Pose.Water)),
            ("Is this my grandpa?", Place.River, Seen("mum", Pose.Fish, "old-boot", "👒")),
        ];
        // The square root evens out sizes only in part, so small people are enlarged but still
        // look small: Size 0.25 gets 1.5 / 0.5 = 3, where full division would give 6. The baby
        // starts from 2.4 instead of 1.5.
        static Node Seen(string who, Pose pose, Sprite? holds = null, Sprite? wears = null) =>
            Friend(who, 90, pose, (who == Baby ? 2.4f : 1.5f) / MathF.Sqrt(Role.Of(who).Size), -470, holds, wears);
        part.problems = [.. portraits.Select(p => Ask(p.Line))];
        Node Button(string word, Sprite colour, float y, int number)
        {
            Node Look(Sprite sprite) => Group(word,
                0, 0, 290, 290,
                new Picture(sprite) { Touchable = false },
                Text(word, 96, 0, 0, 260, 140, Color.White, weight: 800));
            // The two looks must be children 0 and 1, plain and lit, because the script's Light
            // picks between them by index. The number is the answer this button stands for, 1 for
            // yes and 0 for no.
            return Group(word,
                620, y, 290, 290, new Shape { Oval = true, Color = Color.Clear },
                Look(colour),
                Later(Look("🟡"))).Calls(part.ClickNoYesBtn, number);
        }
        (part.yesBtn, part.noBtn) = (Button("Yes", "🟢", 190, 1), Button("No", "🔴", -120, 0));
        var pictures = Group("pictures", 0, 0, World.Width, World.Height, portraits.Select(p => Photo(Page(p.Place, p.Who), -20, 90, 880)));
        pictures.Children.ShowOnly(0);
        // The frame repeats the photo's centre and width, and 495 is 880 * 9 / 16; change them
        // together. It is listed before the pictures so that they lie on top of it.
        return On(Place.LivingRoom,
            WithCounter(Scene(part, Host(), Frame(-20, 90, 880, 495), pictures, part.yesBtn, part.noBtn, part.wrongSign), part, Grows.House));
    }

    // Golden, as for a king.
    static Node Frame(float x, float y, float width, float height) => Group("frame", x, y, width + 90, height + 90,
    [
        new Shape { Color = "#FFDE7A", Bottom = "#D99A26", Radius = 50, Shadow = 14, Touchable = false },
        Flat("groove", 0, 0, width + 40, height + 40, "#B87B1C", 40),
        .. new[] { -1, 1 }.SelectMany(right => new[] { -1, 1 }.Select(up => Pill("knob",
            right * (width / 2 + 26),
            up * (height / 2 + 26),
            74, 74, "#FFE9A3"))),
    ]);
}
