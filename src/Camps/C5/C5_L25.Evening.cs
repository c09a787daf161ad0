/*
 * Builds the six scenes of one lesson: yes-or-no questions, a search among wedding guests,
 * bringing food to its plants, painting clothes, a drive home and reading. Each scene method
 * returns a finished Node, with the exercise made first and its opening page hung on through
 * Opens. The scenes share no state; inside a scene, list order, names and x positions tie a
 * question to its answer. Two small components act when an answer's mark is shown: one lifts the
 * answer above its neighbours, the other dresses an actor.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The cuckoo's afternoon, and its way home.
public sealed partial class C5_L25
{
    // Each of them is at home, and the cuckoo tries out what they have.
    static Node Animals()
    {
        // All its arms are up.
        var octopus = Octopus.Swims(-230, -70, 1.3f, new float[8]);
        // Kept in locals because the same node is needed twice, once on its page and once as the
        // node that Instead refers to.
        Node elephant = Friend("🐘", -330, Pose.Stand, 1.9f, -430), shark = Friend("🦈", -230, Pose.Stand, 2, -330);
        // Each entry is the question, whether "yes" is right, the sentence that answers it, and
        // the page. The octopus needs eight numbers, one for each arm: first zeros, then 0 to 1.05
        // in steps of .15.
        return TestYesNo(
                ("The camel has two humps. Is that right?", true, "Yes, it has two humps.", Page(Place.Desert,
                    Friend("🐫", -230, Pose.Stand, 1.6f, -430),
                    LeadsTo(Bird(-318, 0, .7f, Pose.Cheer)))),
                ("The octopus has six arms. Is that right?", false, "No, it has eight arms.", Page(Place.UnderSea,
                    octopus,
                    // It counts them.
                    LeadsTo(new Instead { of = octopus }, Octopus.Swims(-230, -70, 1.3f, 0, .15f, .3f, .45f, .6f, .75f, .9f, 1.05f).Looking("glad")))),
                ("The elephant has a trunk. Is that right?", true, "Yes, it has a long trunk.", Page(Place.Meadow,
                    elephant,
                    LeadsTo(new Instead { of = elephant }, Friend("🐘", -230, Pose.Wash, 1.9f, -430), Bird(330, -400, 1, Pose.Cheer), Pic("💦", 330, 60, 330).Comes(.4f)))),
                ("The shark has feathers. Is that right?", false, "No, the duck has feathers.", Page(Place.OpenSea,
                    shark,
                    LeadsTo(new Instead { of = shark }, Friend("🦈", -500, Pose.Laugh, 1.5f, -400), Friend("🦆", 200, Pose.Cheer, 1.3f, -300).Floating(), Pic("🫧", 230, 260, 260).Comes(.3f)))),
                // Its neck is a slide.
                ("The giraffe has a long neck. Is that right?", true, "Yes, it has a very long neck.", Page(Place.Meadow,
                    Friend("🦒", -230, Pose.Stand, 1.4f, -430),
                    LeadsTo(Bird(-270, 190, .7f, Pose.Cheer).Moves(-400, -110, .3f, .6f)))))
            .Opens(("🐦 happy", "The world is big! Who lives here? Say yes or no.", Page(Place.Jungle,
                Bird(-330, -400, 1.8f, Pose.Cheer),
                Friend("🐘", 430, Pose.Wave, 1.5f, -400))));
    }

    // All guests stand in a row for one large photo, and the cuckoo looks for a nest in their hair.
    static Node Wedding()
    {
        // Constants, so that the static local function below can use them without capturing
        // anything.
        const float floor = -350, size = .86f;
        (string Name, string Who, Func<float, Node> Then)[] guests =
        [
            ("curly hair", "👩🏻‍🦱", x => AsOne(Bird(x, 185, .5f, Pose.Sleep), Pic("💤", x + 110, 330, 120).Comes(.3f))),
            ("a man", "👨🏻", _ => AsOne()),
            ("blond hair", "👱🏻‍♀️", x => Bird(x, 185, .5f, Pose.Cheer)),
            ("white hair", "👩🏻‍🦳", x => AsOne(Bird(x, 185, .5f, Pose.Hug), Pic("❄️", x + 120, 320, 120).Comes(.3f))),
            ("red hair", "👩🏻‍🦰", x => Bird(x, 185, .5f, Pose.Wave)),
            ("beard", Uncle.Name, x => Bird(x, -140, .42f)),
        ];
        // The white-haired guest gets her dress here, so her standing and her clapping picture
        // match. The comparison is exact, so the emoji must be the same sequence as in the table.
        static Node Guest(string who, float x, Pose pose) => who == "👩🏻‍🦳" ? Friend(who, x, pose, size, floor).Dressed("#4FB3BF") : Friend(who, x, pose, size, floor);
        // Each question names its answer by a guest's Name, letter for letter. There are six
        // guests and five questions: "a man" is only there to be told apart from the one with the
        // beard.
        return new TestOneTapPart2().LooksFor(Place.Party,
                [Landscape(new(Place.Party), 1.15f, 0, 40)],
                [.. guests.Select((g, i) =>
                {
                    // Centres six guests around 0: the first stands at -760, the last at 760. The
                    // 2.5 is half of 6 - 1 and must change with the number of guests.
                    var x = (i - 2.5f) * 304;
                    // Then gets the same x as the guest, so the bird lands in the right hair. A
                    // width of 300 in steps of 304 keeps neighbours from overlapping.
                    return Playing(g.Name, x, -60, 300, 570, Guest(g.Who, x, Pose.Stand), Guest(g.Who, x, Pose.Clap), g.Then(x));
                })],
                ("She has curly black hair. Who is it?", "curly hair"),
                ("He has a beard.", "beard"),
                ("She has red hair.", "red hair"),
                ("She has white hair.", "white hair"),
                ("She has blond hair.", "blond hair"))
            .Opens(("mei happy", "This is a photo of the wedding. Who are all the others?", Page(Place.Museum,
                Friend("mei", -330, Pose.Explain, 1.4f, -430),
                Pic("wedding", 400, 60, 640).Floating(),
                Bird(-330, 190, .6f))));
    }

    // Whoever is hungry comes for what was brought back.
    static Node Lunch()
    {
        // Beds, plants, drop areas and eaters measure their height from here, so moving this one
        // number moves them together.
        const float soil = -110;
        (string Line, string Food, Sprite Picture, Func<float, Node> Grows, string Who)[] dishes =
        [
            ("Take the popcorn back to where it comes from.", "popcorn", "🍿", Corn, "bear"),
            ("And where do chips come from?", "chips", "🍟", Potatoes, "pip"),
            ("Take the ketchup back to where it comes from.", "ketchup", "ketchup", Tomatoes, "fox"),
            ("Bread comes from …", "bread", "🍞", Wheat, "panda"),
        ];
        // Index i ties a dish to its bed, its drop area and its eater, since each takes its x from
        // X(i). The 4 for the row of food is written by hand and has to follow the number of
        // dishes.
        return new TestDropPart().Brings(Place.Farm,
                [Landscape(new(Place.Farm), 1.25f, 0, 140), .. dishes.Select((d, i) => d.Grows(X(i)))],
                310, SideBySide(4, 440).Select(x => new Vector2(x, -235)),
                [.. dishes.Select((d, i) => new Bring(d.Line, d.Food, d.Picture, (X(i), soil + 170, 440, 460),
                    Friend(d.Who, X(i) + 60, Pose.Eat, .7f, soil - 110, d.Picture).Floating().Feels(Feeling.Yummy)))])
            .Opens(("bear hungry", "Lunch! Where does it all come from?", Page(Place.Farm,
                Friend("bear", -330, Pose.Hold, 1.4f, -430, "🍿"),
                Bird(330, -400, 1.3f, Pose.Eat),
                Pic("🍿", 640, -270, 300))));

        // Gives -680, -225, 230 and 685 for beds 0 to 3. The step of 455 leaves 15 between drop
        // areas that are 440 wide.
        static float X(int bed) => -680 + bed * 455;
        static Node Bed(float x) => Oval(x, soil, 430, 110, "#A5744A", "#7A4E30");
        // SelectMany gives stalk, cob, stalk, cob, so each cob comes after its own stalk and lies
        // over it.
        static Node Corn(float x) => AsOne([Bed(x), .. new[] { -120, 0, 120 }.SelectMany(dx => new[] { Box(x + dx, soil + 130, 18, 270, 9, "#6DBB4A", "#4C9638"), Pic("🌽", x + dx, soil + 240, 190).Floating().Turned(35) })]);
        // The bush comes before the bed, so the soil covers its foot; the potatoes come last and
        // lie on top of both.
        static Node Potatoes(float x) => AsOne(Near("bush", x, soil + 120, 330), Bed(x), Pic("🥔", x - 120, soil + 20, 130).Floating(), Pic("🥔", x, soil, 150).Floating(), Pic("🥔", x + 125, soil + 20, 130).Floating());
        // Each pair is an offset from the bed's x and from soil: (0, 190) puts a tomato at x and
        // -110 + 190 = 80.
        static Node Tomatoes(float x) => AsOne([Bed(x), Near("bush", x, soil + 150, 420), .. new[] { (-110, 110), (0, 190), (110, 110), (0, 70) }.Select(at => Pic("🍅", x + at.Item1, soil + at.Item2, 120).Floating())]);
        static Node Wheat(float x) => AsOne([Bed(x), .. new[] { -110, 0, 110 }.Select(dx => Pic("wheat", x + dx, soil + 160, 330).Floating())]);
    }

    // He puts on what is painted.
    static Node Clothes()
    {
        (string Name, Sprite Picture, string Colour, WornOncePainted Dresses)[] clothes =
        [
            ("tie", "tie brown", "brown", new() { Front = "tie brown" }),
            ("trousers", "👖", "blue", new() { Trousers = "#3D7BE0" }),
            ("hat", "top hat red", "red", new() { Hat = "top hat red" }),
            ("socks", "socks #5CC96B", "green", new() { Shoes = "#5CC96B" }),
        ];
        // The order of the table carries through: the things to paint, their garments and the
        // sentences are matched by position further down.
        var group = On(Place.Party, TestPaint([.. clothes.Select(c => (c.Name, c.Picture, c.Colour))]));
        // He stands there himself and waits.
        var uncle = group.AllBelow<Actor>().First();
        // First throws if the group holds no actor, so this relies on the painting exercise
        // bringing one along.
        uncle.Who = Uncle.Name;
        uncle.Node.Dressed(Color.White, "#E9EDF5", shoes: "#F7C8A8");
        var part = group.Get<TestColorPalette>()!;
        foreach (var (thing, c) in part.itemsTrans.Zip(clothes))
        {
            // The garments were made in the table before there was an actor. Who has to be set
            // before the mark shows, because OnShown uses it without a check.
            c.Dresses.Who = uncle;
            thing["right"].Add(c.Dresses);
        }
        part.correctDelay = 1.8f;
        // Tie and hat are singular and take "a"; trousers and socks do not. That gives "Uncle
        // wants a brown tie. First the colour, then the tie!" but "Now he wants blue trousers."
        part.contentList = [.. clothes.Select(c => c.Name is "tie" or "hat" ? $"Uncle wants a {c.Colour} {c.Name}. First the colour, then the {c.Name}!" : $"Now he wants {c.Colour} {c.Name}.")];
        // Made from the finished list, so a changed sentence has to be in contentList before this
        // runs.
        part.clipList = Spoken(part.contentList);
        // The opening page dresses him in the same colours as above, so he looks alike before and
        // during the exercise.
        return group.Opens((Uncle.Name, "Oh no! My new clothes have no colours!", Page(Place.Party,
            Friend(Uncle.Name, -330, Pose.Head, 1.2f, -430).Dressed(Color.White, "#E9EDF5", shoes: "#F7C8A8"),
            Pic("🎩", 480, -240, 480),
            Bird(480, -60, .9f, Pose.Wave))));
    }

    // The arrows lie on the roads. Fox drives where they point, and a cow stands in his way.
    static Node Drive()
    {
        (string Line, Sprite Arrow, float Turn, float X, float Y)[] ways =
        [
            ("Turn left.", "⬅️", 90, -330, 285),
            ("Go straight ahead.", "⬆️", 0, 0, 285),
            ("Turn right.", "➡️", -90, 330, 285),
            ("Oh no, this is the wrong way! Turn round.", "↩️", 180, 330, -20),
        ];
        // Both exist before the cards, because each card's drive holds the town and each card's
        // click calls the part.
        var (town, part) = (new Town(), new TestOneTapPart { tapDelay = 2.3f, correctDelay = 2.3f });
        // Card i answers line i, and its index goes along with the click. Turn is in degrees, with
        // left positive: 90 for left, -90 for right, 180 for turning round.
        part.CardList = [.. ways.Select((w, i) => Card(w.Arrow.Name, w.X, w.Y, 230, 200, Pic(w.Arrow, 0, 0, 180))
            .WhenRight(null, Group("drives", 0, 0, 0, 0, new Drives { Town = town, Turn = w.Turn }))
            .Calls(part.OnCardClick, i))];
        // The very nodes in CardList are also put on the page. They come after the town and the
        // bird, so that nothing of those covers an arrow.
        return Asked(part, [.. ways.Select(w => w.Line)],
            [
                .. C5_L19.FromAbove(town, new Animator(),
                    ("🏫", 0, 0, -1, 1),
                    ("🎡", -1, 0, 1, 1),
                    ("🏰", -2, 0, -1, 1),
                    ("🐄", -2, 1, 0, 0)),
                // It has the best seat.
                Bird(0, -140, .28f),
                .. part.CardList,
            ])
            .Opens(("fox happy", "It's late, Cuckoo! Let's drive home. Tap the arrows for me.", Page(new Backdrop(Place.Street, Mood.Evening),
                Friend("fox", -60, Pose.Drive, 1.2f, -400),
                Bird(560, -400, 1.2f, Pose.Cheer))));
    }

    // What the sentence says goes on when it was read.
    static Node Read()
    {
        // Half the size is added to -470 so that large and small things stand on one line: a cake
        // of 330 is centred at -305, a car of 960 at 10. Without a bird, "then" is simply empty.
        static Node Has(Place place, string who, Sprite what, float size, params IEnumerable<IPiece?> then) => Page(place,
            Friend(who, -500, Pose.Point, who == "mouse" ? 2 : 1.55f, -480).FacingRight(),
            Pic(what, 330, -470 + size / 2, size),
            LeadsTo(then));
        (string Sentence, Node Page)[] pages =
        [
            ("The fox has a red car.", Has(Place.Street, "fox", "🚗", 960, Bird(330, 190, 1.1f, Pose.Cheer))),
            ("The bear has a red balloon.", Has(Place.Park, "bear", "🎈", 900, Bird(330, 330, 1, Pose.Cheer))),
            ("The mouse has a big cake.", Has(Place.Kitchen, "mouse", "🎂", 900, Bird(330, 260, 1.1f, Pose.Cheer))),
            ("The bear has a red car.", Has(Place.Street, "bear", "🚗", 960, Bird(330, 190, 1.1f, Pose.Cheer))),
            ("The mouse has a small cake.", Has(Place.Kitchen, "mouse", "🎂", 330, Bird(740, -470, 1, Pose.Cheer))),
            ("The fox has a red balloon.", Has(Place.Park, "fox", "🎈", 900)),
        ];
        var part = new TestOneTapPart { isRelated = true };
        // Only the first five pages have a sentence; the sixth is just a wrong picture. The panels
        // share one spot and keep the order of the questions below.
        var sentences = Group("sentences", 0, 352, 0, 0, pages[..5].Select(p => Later(Panel("paper", 0, 0, 1240, 120, "#FFFBF0",
            Text(p.Sentence, 92, 0, 0, 1200, 118, "#35507F", weight: 800),
            new Springy()))));
        // Multiplying by 5 modulo 6 mixes the pictures yet fills each of the six places once, as 5
        // and 6 share no factor. Page 1 gets place 5: column 2, lower row, so 570 and -205.
        var group = part.LooksFor(Place.Library, [Landscape(new(Place.Library), 1.15f, 0, 40), sentences],
            [.. pages.Select((p, i) => Print(p.Sentence, p.Page, -570 + i * 5 % 6 % 3 * 570, i * 5 % 6 < 3 ? 118 : -205))],
            [.. pages[..5].Select(p => ("Read the sentence, and tap its picture.", p.Sentence))]);
        part._relatedParent = sentences;
        // The page stays whole, and only the picture that was found grows.
        if (group.Get<Approach>() is { } near) near.Enough = 1;
        return group.Opens(("grandpa happy", "Cuckoo, you are home! Come, let's read a book.", Page(new Backdrop(Place.LivingRoom, Mood.Evening),
            CuckooClock(600, 8, Bird(600, 126, .5f, Pose.Wave)),
            Friend("grandpa", -560, Pose.Read, 1.2f, -430),
            Friend("pip", 0, Pose.Cheer, 1.2f, -430))));
    }

    /// <summary>
    /// The same page is framed twice, small for the wall and large for when it is found. The name
    /// is the sentence, by which the question finds its picture.
    /// </summary>
    static Node Print(string name, Node page, float x, float y)
    {
        const float width = 525, height = width * .5625f;
        // Pulling x in to .72 keeps a grown outer picture in view: 570 becomes 410, and with a
        // width of 903 its edge lies near 862.
        var grown = Framed(page, x * .72f, 10, width * 1.72f, height * 1.72f, leadsOn: true);
        var print = Playing(name, x, y, width, height, Framed(page, x, y, width, height), grown);
        // The grown picture is wider than the 570 between columns, so later neighbours would cover
        // it if it did not move to the top.
        print["right"].Add(new ComesForward());
        return print;
    }

    /// <summary>
    /// Order is depth here: the right mark lies under the look, the wrong sign over it.
    /// </summary>
    static Node Card(string name, float x, float y, float width, float height, params IEnumerable<Node> look) => Panel(
        name, x, y, width, height, Color.White,
        [RightMark(width, height), .. look, WrongSign(height * .6f)]);
}

/// <summary>Lies on an answer's mark: when that shows, the answer lies on top of all others.</summary>
public sealed class ComesForward : Component
{
    protected override void OnShown()
    {
        // The component sits on the mark, so the answer is one level up. The mark needs a parent,
        // and that parent needs one too.
        var answer = Node.Parent!;
        // The last child is drawn on top. This changes the order of the siblings, so do not look
        // answers up by child index afterwards.
        answer.Index = answer.Parent!.Children.Count - 1;
    }
}

/// <summary>Lies on the mark of something that is painted: when that shows, somebody wears it.</summary>
public sealed class WornOncePainted : Component
{
    public Actor? Who;
    /// <summary>
    /// Null means that this garment leaves that piece of clothing as it is.
    /// </summary>
    public Color? Trousers, Shoes;
    public Sprite? Front, Hat;

    /// <summary>
    /// Only the fields that were set change the actor, so clothes add up: the tie sets Front, and
    /// trousers painted later leave it on.
    /// </summary>
    protected override void OnShown()
    {
        (Who!.Trousers, Who.Shoes) = (Trousers ?? Who.Trousers, Shoes ?? Who.Shoes);
        (Who.Front, Who.Wears) = (Front ?? Who.Front, Hat ?? Who.Wears);
    }
}
