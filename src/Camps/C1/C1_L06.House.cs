/*
 * Builds the node trees for two question scenes, which the scripts C1_L06_V7 and C1_L06_V8 then
 * drive. V7 asks about people seen through a telescope and then about things in a cut-open house;
 * V8 asks yes or no about paintings. Both builders create the script object first, give it its
 * lines and its tappable nodes, and stack the pictures in a group named "pictures" with just the
 * first one showing. Script and scene are tied by position and name: list order must agree with
 * the answer tables in the scripts, and child order inside a button decides what the script shows
 * or hides.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Mei looks for her family with a telescope, in a house without a wall, and on a large golden painting.
public sealed partial class C1_L06
{
    /// <summary>
    /// The order of the ten sights is fixed by the table yes in C1_L06_V7, which holds 0, 4, 5, 6
    /// and 7. Sight 1, for example, asks for Dad but shows grandpa, and 1 is not in the table, so
    /// No is right. Moving a sight means changing that table too.
    /// </summary>
    public Node V7()
    {
        var part = new C1_L06_V7 { wrongSign = WrongSign(200), clipYes = Spoken("Yes!"), clipNo = Spoken("No!") };
        (string Line, Node Seen)[] seen =
        [
            ("Is this Mum?", ThroughTheTelescope("mum", Place.Library, Pic("📚", 0, 0, 0))),
            ("Is this Dad?", ThroughTheTelescope("grandpa", Place.River, Pic("🦆", 0, 0, 0))),
            ("Is this Grandma?", ThroughTheTelescope(Baby, Place.Bathroom, Pic("rubber-duck", 0, 0, 0))),
            ("Is this the baby?", ThroughTheTelescope("mei", Place.Snow, Pic("🐦", 0, 0, 0))),
            ("Is this Grandma?", ThroughTheTelescope("grandma", Place.Garden, Pic("🦋", 0, 0, 0), Mood.Evening)),
            ("Is this Dad?", ThroughTheTelescope("dad", Place.Farm, Pic("🐔", 0, 0, 0), Mood.Evening)),
            ("Is this the baby?", ThroughTheTelescope(Baby, Place.Bedroom, Pic("🧸", 0, 0, 0), Mood.Evening)),
            ("Is this Grandpa?", ThroughTheTelescope("grandpa", Place.Beach, Pic("🦀", 0, 0, 0), Mood.Night)),
            ("Is this Grandpa?", ThroughTheTelescope("jun", Place.Playground, Pic("⚽", 0, 0, 0), Mood.Night)),
            ("Is this Grandma?", ThroughTheTelescope("dad", Place.Jungle, Pic("🐒", 0, 0, 0), Mood.Night)),
        ];
        // Question n here is section 10 + n, and items[n] in the script names the index in
        // itemsList that answers it. "Where is the book?" is n = 3, items[3] is 9, and entry 9
        // below is the book.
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
        Tell(part, [.. seen.Select(s => s.Line), .. asked]);
        // Floor heights of the two storeys. They lie 350 apart, just as the room rows in
        // HouseWithoutWall do (205 and -145), so a row and its floor have to move together.
        const float upstairs = 62, downstairs = -288;
        // Positions in this list are the numbers ClickItem receives, so a new entry belongs at the
        // end unless items in the script is renumbered. The parcel at index 4 is not an answer to
        // any question; touching it during the house questions counts as wrong.
        part.itemsList =
        [
            Relative("mum", -110, upstairs, Pose.Sing, Pose.Wave),
            Relative("dad", 560, upstairs, Pose.PlayTheGuitar, Pose.Dance),
            Relative("grandma", -720, downstairs, Pose.Drink, Pose.Clap, "☕"),
            Relative("grandpa", -40, downstairs, Pose.Phone, Pose.Laugh),
            Thing("🎁", -450, upstairs + 70),
            Relative(Baby, -700, upstairs, Pose.Crawl, Pose.Clap),
            Relative("mei", 790, downstairs, Pose.Wave, Pose.Cheer),
            Relative("jun", 500, downstairs, Pose.Kick, Pose.Cheer),
            Thing("🌹", 800, upstairs + 70),
            Thing("📘", 170, upstairs + 70),
            Thing("🍎", -450, downstairs + 70),
        ];
        foreach (var (i, item) in part.itemsList.Index()) item.Calls(part.ClickItem, i);
        (part.yesBtn, part.noBtn) = (Button("Yes", "🟢", 190, 1), Button("No", "🔴", -120, 0));
        // BeginSection shows child Math.Min(sectionNo, 10), so the ten sights must come first and
        // the house must be child 10, where it stays for sections 10 to 19. Inside the house the
        // rooms come before the items: later children are drawn in front, and the script moves a
        // found item to the last place to bring it before the rest.
        var pictures = Group("pictures", 0, 0, World.Width, World.Height,
        [
            .. seen.Select(s => s.Seen),
            Group("at home", 0, 0, World.Width, World.Height, [.. HouseWithoutWall(), .. part.itemsList]),
        ]);
        pictures.Children.ShowOnly(0);
        return On(Place.LivingRoom, Scene(part, pictures, part.yesBtn, part.noBtn, part.wrongSign));

        // The mark must stay the second child node, because the script hides and shows it as
        // button[1]; the picture is a component and takes no index. The number is 1 for yes and 0
        // for no, as ClickNoYesBtn compares it with 1.
        Node Button(string word, Sprite colour, float y, int number) => Group(word,
            740, y, 270, 270,
            new Picture(colour),
            Text(word, 92, 0, 0, 260, 140, Color.White, weight: 800),
            RightMark(250, 250)).Calls(part.ClickNoYesBtn, number);

        // Stands the same person twice on one spot, once busy and once happy at being found; only
        // the busy one holds the prop. The area is 270 high and centred at floor + 135, so its
        // lower edge lies on the floor.
        static Node Relative(string who, float x, float floor, Pose does, Pose found, Sprite? holds = null) => Playing(who,
            x, floor + 135, 200, 270,
            Friend(who, x, does, .52f, floor, holds),
            Friend(who, x, found, .52f, floor).Feels(Feeling.Happy)).Nearer(1.9f).Meant();

        // Callers pass floor + 70 and 20 is added here, which puts the centre of the 180 high
        // picture 90 above the floor, so it rests there.
        static Node Thing(Sprite thing, float x, float y) => Playing(thing.Name,
            thing, x, y + 20, 180,
            there => there.Bobs(0, 60, .1f).Wobbles(16, .1f)).Nearer(1.9f, 50);
    }

    // Whoever is seen has something on the head, and laughs about it. Meanwhile it gets dark.
    static Node ThroughTheTelescope(string who, Place place, Node guest, Mood hour = Mood.Day)
    {
        // Dividing by the role's Size evens people out in the lens: a role of Size 0.5 gets a
        // factor of 2.9, one of Size 1 gets 1.45.
        var near = 1.45f / Role.Of(who).Size;
        // The mask radius of 395 is half the lens width of 790, which makes the view round. The
        // group must keep the name "lens", since the script looks there for the actor who reacts
        // to a right answer. Mei looks through the telescope unless she is the one seen; then pip
        // takes her place.
        return Page(new Backdrop(Place.Mountains, hour),
            Oval(-60, 70, 900, 900, "#FFDE7A", "#B87B1C"),
            Oval(-60, 70, 830, 830, "#7A4A12", "#D99A26"),
            Group("lens", -60, 70, 790, 790, new Mask { Radius = 395 },
                Landscape(new(place, hour), .9f, 0, 60),
                Friend(who, 0, size: near, y: -690).OnFace(guest, who == "grandpa" ? -.56f : -.66f, .55f).Does(Pose.Wave, .5f).Feels(Feeling.Laughs, 1.6f).Does(Pose.Stand, 2.4f)),
            Friend(who == "mei" ? "pip" : "mei", -760, Pose.UseATelescope, 1.15f, -400).FacingRight());
    }

    static IEnumerable<Node> HouseWithoutWall()
    {
        (Place Place, float X, float Y)[] rooms =
        [
            (Place.Bedroom, -606, 205), (Place.Theatre, 0, 205), (Place.LivingRoom, 606, 205),
            (Place.Kitchen, -606, -145), (Place.Bathroom, 0, -145), (Place.Playground, 606, -145),
        ];
        // Listed from back to front: snow, chimney, roof, wall, rooms. Rooms are 590 wide and 606
        // apart, which leaves 16 of wall showing between neighbours.
        return
        [
            Page(Place.Snow),
            Box(640, 470, 120, 200, 12, "#D97A5B", "#B55A3F"),
            Cut("M -960 180 L -860 0 H 860 L 960 180 Z", 30, "#FF8A66", "#D95A45").At(0, 560),
            Box(0, 30, 1850, 720, 24, "#FFF1D8", "#E8C69A"),
            .. rooms.Select(room => Photo(Page(room.Place), room.X, room.Y, 590)),
        ];
    }

    /// <summary>
    /// Painting n is judged by Answers[n] in C1_L06_V8, where 1 is yes and 0 is no. Painting 2 asks
    /// for the baby but shows grandpa, so Answers[2] is 0.
    /// </summary>
    public Node V8()
    {
        var part = new C1_L06_V8 { wrongSign = WrongSign(200) };
        (string Line, Node Seen)[] paintings =
        [
            ("Is this my sister?", View(new(Place.Kitchen), 1.4f, 0, 0,
                Friend("dad", 0, Pose.Eat, 1.2f, -680, "🍎").Wears("🎀", 0))),
            ("She likes books. Is this Mum?", View(new(Place.Library), 1.4f, 0, 0,
                Friend("mum", 0, Pose.Read, 1.45f, -580),
                Friend("🐈", 640, Pose.Sleep, 1.3f, -400))),
            ("Is this our baby?", View(new(Place.Bedroom, Mood.Night), 1.4f, 0, 0,
                Friend("grandpa", 0, Pose.Drink, 1.5f, -680, Milk, "nightcap"))),
            ("Look, a fish! Is this Grandpa?", View(new(Place.River, Mood.Evening), 1.2f, 0, 0,
                Friend("grandpa", 260, Pose.Fish, 1.6f, -500))),
            ("He likes his ball. Is it Jun?", View(new(Place.Meadow), 1.2f, 0, 0,
                Friend("jun", 330, Pose.Kick, 1.4f, -430),
                Pic("⚽", -430, 20, 700).Floating())),
            ("So small! Is this the baby?", View(new(Place.Room), 1.5f, 0, 0,
                Friend(Baby, -160, Pose.Crawl, 2.5f, -470).FacingRight(),
                Friend("🐌", 680, Pose.Laugh, 1.1f, -430))),
            ("Is this my dad?", View(new(Place.Farm), 1.2f, 0, 0,
                Friend("dad", 200, Pose.Pick, 1.35f, -480))),
            ("Goal! Is this my brother?", View(new(Place.Playground), 1.2f, 0, 0,
                Friend("grandma", 240, Pose.Kick, 1.5f, -480).Feels(Feeling.Laughs))),
            ("Flowers for you! Is this Grandma?", View(new(Place.Garden), 1.3f, 0, 0,
                Friend("grandma", 300, Pose.Water, 1.5f, -500),
                Near("wildflowers", -700, -330, 800))),
            ("Is this my grandpa?", View(new(Place.River), 1.2f, 0, 0,
                Friend("mum", 260, Pose.Fish, 1.3f, -500, "old-boot", "👒"))),
        ];
        // Shared by the photo and its frame so that they stay aligned. The height follows as 1090
        // * 9 / 16, about 613, and the frame reaches 45 further on each side, ending at x = 640,
        // just left of the buttons, which begin at 660.
        const float x = 50, y = 62, width = 1090;
        part.problems = [.. paintings.Select(p => Ask(p.Line))];
        (part.yesBtn, part.noBtn) = (Button("Yes", "🟢", 190, 1), Button("No", "🔴", -120, 0));
        var pictures = Group("pictures", 0, 0, World.Width, World.Height, paintings.Select(p => Photo(p.Seen, x, y, width)));
        pictures.Children.ShowOnly(0);
        var scene = On(Place.LivingRoom,
            WithCounter(Scene(part, Wall(), Frame(x, y, width, width * 9 / 16), pictures, Friend("mei", -690, Pose.Point, 1, -430).FacingRight(), part.yesBtn, part.noBtn, part.wrongSign), part, Grows.House));
        // Relies on WithCounter having put a Growing into the scene, so it can only run once the
        // scene is built; without one this line throws.
        scene.Below<Growing>()!.Friends = ["mei", "mum", "dad", "grandma", "grandpa"];
        return scene;

        Node Button(string word, Sprite colour, float y, int number)
        {
            Node Look(Sprite sprite) => Group(word,
                0, 0, 260, 260,
                new Picture(sprite) { Touchable = false },
                Text(word, 90, 0, 0, 260, 140, Color.White, weight: 800));
            // Light in the script shows child 0 for the plain look and child 1 for the lit one, so
            // these two must stay the only child nodes and in this order. Their pictures refuse
            // touches, and the clear oval gives the button its round shape.
            return Group(word,
                790, y, 260, 260, new Shape { Oval = true, Color = Color.Clear },
                Look(colour),
                Later(Look("🟡"))).Calls(part.ClickNoYesBtn, number);
        }
    }

    // Lamplight falls on it from above.
    static Node Wall() => AsOne(
        Box(0, 170, 1960, 900, 0, "#2B7C80", "#57AFA2"),
        Box(0, -270, 1960, 40, 0, "#FFF1D8", "#D9BF97"),
        Pic("soft light", 50, 260, 1700).Floating());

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
