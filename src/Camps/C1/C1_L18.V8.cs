/*
 * Builds a tidying game in which things are dragged into a lunch box, a toy box or a school bag.
 * V8 makes two nodes for each thing, one lying outside and one hidden in its box, and files both
 * in part.itemsList under fixed numbers. Rows of things and shown belong together by position, and
 * the jokes follow the same order. LunchBox, ToyBox and SchoolBag return the layers of a box, and
 * the scenes reuse the first two with somebody else inside. HourOf moves day to night as the
 * questions go on.
 */
namespace Kestova.Camps;

// Three friends tidy the schoolyard until the moon shines. Nothing stays quiet in its box.
public sealed partial class C1_L18
{
    public Node V8()
    {
        // The numbers in things and shown together use 0 to 19 once each. The ball, for example,
        // is item 16 outside and item 7 in slot 1, place 0. A new thing needs a row in both
        // tables, two unused numbers, a joke and a longer itemsList.
        var part = new C1_L18_V8 { isTutorial = true };
        // The places, left to right: lunch box, toy box and school bag.
        (int Number, string Line, Sprite Picture)[] things =
        [
            (16, "The ball goes in the toy box.", "⚽"),
            (9, "The pencil goes in the school bag.", Pencil),
            (14, "The apple goes in the lunch box.", "🍎"),
            (8, "A ruler! Where does it go?", TheRuler),
            (3, "Scissors! Where do they go?", Scissors),
            (4, "Where does the crayon go?", TheCrayon),
            (15, "Mmm, bread! Where does it go?", "🍞"),
            (18, "Here's Teddy! Where does he go?", "🧸"),
            (17, "Brrm, brrm! Where does the car go?", "🚗"),
            (19, "And the juice? Where does it go?", "🧃"),
        ];
        (int Number, int Slot, int Place)[] shown =
        [
            (7, 1, 0),
            (13, 2, 0),
            (1, 0, 0),
            (12, 2, 1),
            (11, 2, 2),
            (10, 2, 3),
            (2, 0, 1),
            (6, 1, 1),
            (5, 1, 2),
            (0, 0, 2),
        ];
        // That makes eleven problems for ten things, because the pencil is asked for first as a
        // demonstration and again in its normal turn.
        part.problems = [Ask("Look! The pencil goes in the school bag."), .. things.Select(t => Ask(t.Line))];
        // The order of the three boxes fixes slotIdx, and the Slot column above counts on it: 0 is
        // the lunch box at x = -610, 1 the toy box at 0 and 2 the school bag at 610.
        Node[] slots = [.. new[] { LunchBox(), ToyBox(), SchoolBag() }.Select((box, i) => Group($"slot {i}", -610 + i * 610, i == 0 ? 0 : 90, 580, 520,
            [new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i }, .. box]))];
        Node[] homes = [.. things.Select(t => DropQuiz.Lying(t.Picture, t.Number, 0, 0, 225))];
        // Nobody asks for these, but the last thing isn't alone.
        Node[] others = [.. new[] { "🖊️", "🍌" }.Select((thing, i) => DropQuiz.Lying(thing, 20 + i, 0, 0, 225))];
        // Two entries for each of the ten things. The pen and the banana are numbered 20 and 21,
        // past the end, and get no entry here.
        part.itemsList = new Node[20];
        foreach (var (i, thing) in things.Index())
        {
            // Row i of shown tells where row i of things ends up.
            var (number, slot, place) = shown[i];
            // The list takes the thing itself, the first child of its home, while the home stays
            // as the place it lies in.
            part.itemsList[thing.Number] = homes[i][0];
            // Before whoever stands there, and behind the front.
            var (x, y) = slot == 2 ? (new[] { -262, -185, 185, 262 }[place], 60 - place % 3 * 10) : ((place - 1) * 195, place == 1 ? -20 : 40);
            // Index 2 falls between the friend and the front of the box, so the thing is seen
            // inside. This only works while each box method returns exactly three layers. The bag
            // has four places at x = -262, -185, 185 and 262, and the other two have three, 195
            // apart.
            part.itemsList[number] = slots[slot].Add(Later($"in {slot}: {place}", Pic(thing.Picture, x, y, slot == 2 ? 165 : 200, new PopUp())), 2);
        }
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[9], part.itemsList[13]);
        // The tutorial pair set just above is the pencil outside, 9, and the pencil in the bag,
        // 13. It can only be read after the loop has filled the list.
        part.slotsList = slots;
        // Joke j goes with problem j + 1, as the demonstration has none. Each scene also passes
        // that number to OnTheWay, which takes its hour and view from it, so moving a joke means
        // changing its number.
        part.jokes = [BallOnHisHead(), TheBagSmiles(), SomebodyLivesInIt(), TooLong(), AHole(), GreenBag(), AllWantBread(), GoodNightTeddy(), TheBoxDrives(), OneForAll()];
        // The leading 1 is the pencil's row, for the demonstration. After it, problem n asks for
        // thing n - 1.
        int[] order = [1, .. Enumerable.Range(0, things.Length)];
        // Later pieces are drawn over earlier ones: boxes, then loose things, then jokes, with the
        // sign and the finger on top.
        return On(Place.SchoolYard, WithCounter(Scene(part,
        [
            // Hardly anything lies before its own box.
            new FewDrops { Homes = [.. homes, .. others], Things = order, Goals = new int[order.Length], Once = true, ThingsAt = [new(0, -300), new(430, -300), new(-430, -300)] },
            WithEachQuestion(Enumerable.Range(0, part.problems.Length).Select(i => Landscape(new(Place.SchoolYard, HourOf(i)), 1.2f, 0, 60))),
            .. slots, .. homes, .. others, .. part.jokes,
            part.wrongSign = WrongSign(150), part.cursorObj = Later(Finger()),
        ]), part, Page(Place.SchoolYard, Mood.Night,
            Friend("panda", -690, Pose.Laugh, 1.2f, -430),
            Friend("fox", 690, Pose.Laugh, 1.2f, -430),
            AsOne(LunchBox(Friend("bear", 0, Pose.Eat, .95f, -240, "🍞").Feels(Feeling.Yummy))).At(0, -110).Sized(1.4f)))
            .Ends("bear", "And lunch goes in my tummy! Yum!"));
    }

    /// <summary>
    /// Problems 0 to 3 are by day, 4 to 7 in the evening and 8 to 10 at night. The backgrounds and
    /// the jokes both ask here, so a joke has the same light as its question.
    /// </summary>
    static Mood HourOf(int question) => question < 4 ? Mood.Day : question < 8 ? Mood.Evening : Mood.Night;

    /// <summary>What comes of an answer while all go home.</summary>
    static Node OnTheWay(int question, Place place, params IEnumerable<IPiece?> there) => Untouched(View(new(place, HourOf(question)), 1.4f, question % 3 * 300 - 300, 60, there).Bare(Furnishing.Bed));

    static Node BallOnHisHead() => OnTheWay(1, Place.SchoolYard,
        AsOne(ToyBox(Friend("panda", 0, Pose.Cheer, .95f, -240).Feels(Feeling.Laughs))).Sized(1.3f).At(0, -130),
        Pic("⚽", 0, 300, 250).Bobs(0, 90, .2f).Bobs(0, 90, .9f).Bobs(0, 90, 1.6f));

    /// <summary>
    /// In the drawn path y counts downwards, though in the scene it counts upwards. The eyes at -60
    /// to -110 are therefore above the mouth, and the curve pulled to 150 is a smile.
    /// </summary>
    static Node TheBagSmiles() => OnTheWay(2, Place.Street,
        Friend("fox", 500, Pose.Draw, 1.5f, -540).Feels(Feeling.Proud),
        Bag(-130, -80, 860),
        Stroke("M -90 -60 V -110 M 90 -60 V -110 M -140 10 Q 0 150 140 10", 26, "#5A1238").At(-130, -120),
        Pic(Pencil, 200, -60, 330));

    static Node SomebodyLivesInIt() => OnTheWay(3, Place.Park,
        AsOne(LunchBox(Friend("bear", 60, Pose.Head, .95f, -240).Feels(Feeling.Surprised).Looks(-8, 3))).Sized(1.35f).At(120, -130),
        Pic("🍎", -470, -190, 520),
        Friend("🐛", -470, Pose.Wave, 1.2f, 20).Floating().Comes(.3f));

    static Node TooLong() => OnTheWay(4, Place.Playground,
        Pic(TheRuler, -90, 0, 460).Turned(-45),
        Bag(-90, -230, 560),
        Friend("🐌", -90, Pose.Cheer, .7f, 260),
        Friend("fox", 520, Pose.Head, 1.4f, -520).Feels(Feeling.Surprised).Looks(-8, -8));

    static Node AHole() => OnTheWay(5, Place.Garden,
        Friend("fox", 540, Pose.Laugh, 1.4f, -520),
        Bag(-110, -80, 880),
        Oval(-110, -190, 330, 310, "#5A1238", "#3A0A24"),
        Friend("🐁", -110, Pose.Wave, 1.2f, -330).Comes(.4f),
        Pic(Scissors, -560, -260, 330));

    static Node GreenBag() => OnTheWay(6, Place.Hills,
        Friend("fox", -480, Pose.Mouth, 1.5f, -540).Feels(Feeling.Surprised).Looks(8, 3),
        Pic(Dyed("🎒", "#8BD42A"), 180, -90, 840),
        Pic(TheCrayon, 640, 130, 400).Bobs(-50, -60, .2f).Bobs(-50, -60, 1));

    static Node AllWantBread() => OnTheWay(7, Place.River,
        AsOne(LunchBox(Friend("bear", 0, Pose.Eat, .95f, -240, "🍞").Feels(Feeling.Yummy))).Sized(1.3f).At(0, -80),
        Friend("🦆", -600, Pose.Cheer, 1.2f, -430), Friend("🦆", 620, Pose.Cheer, 1.3f, -440), Friend("🦆", -440, Pose.Jump, .8f, 60).Floating());

    static Node GoodNightTeddy() => OnTheWay(8, Place.Bedroom,
        Pic("soft light", -540, 320, 500), Pic("🌕", -540, 325, 140),
        AsOne(ToyBox(Friend("panda", 0, Pose.Hold, .95f, -240, "🧸").Feels(Feeling.Asleep))).Sized(1.4f).At(60, -110),
        Pic("💤", 430, 270, 260));

    /// <summary>
    /// The wheels turn until 3, a little longer than the ride, which starts at .1 and lasts 2.5.
    /// They sit in the outer group and so travel along with the box.
    /// </summary>
    static Node TheBoxDrives() => OnTheWay(9, Place.Street,
        AsOne(
            AsOne(ToyBox(Friend("panda", 0, Pose.Cheer, .95f, -240).Feels(Feeling.Laughs))),
            Pic("🛞", -180, -300, 210).Turns(-700, 0, 3), Pic("🛞", 180, -300, 210).Turns(-700, 0, 3),
            Pic("💨", -470, -200, 260).Mirrored()).Sized(1.15f).At(-330, 20).Moves(330, 20, .1f, 2.5f));

    static Node OneForAll() => OnTheWay(10, Place.CampSite,
        Friend("panda", -660, Pose.Drink, 1.3f, -480, "🧃").FacingRight(),
        Friend("fox", 690, Pose.Drink, 1.3f, -480, "🧃"),
        Friend("bear", 90, Pose.Drink, 1.6f, -600, "🧃"));

    /// <summary>
    /// Back, somebody, front: callers rely on this order. A bear passed in should stand at about
    /// the same height as the default one, or the front won't cover his lower half.
    /// </summary>
    static Node[] LunchBox(Node? bear = null) =>
    [
        Box(0, 70, 500, 330, 70, "#FFC07A", "#F0903C").Shaded(8),
        bear ?? Friend("bear", 0, Pose.Stand, .95f, -240).Feels(Feeling.Happy).Looks(0, -8),
        AsOne(
            Box(0, -140, 540, 230, 60, "#FFA64D", "#E5742B").Shaded(10),
            Box(0, -40, 560, 36, 18, "#FFD08F"),
            Text("lunch", 110, 0, -150, 480, 150, Color.White, weight: 800)),
    ];

    /// <summary>
    /// The front has to get the same place and size as the chest behind it, or the two halves come
    /// apart.
    /// </summary>
    static Node[] ToyBox(Node? panda = null) =>
    [
        Pic("open chest", 0, -60, 780),
        panda ?? Friend("panda", 0, Pose.Stand, .95f, -240).Feels(Feeling.Happy).Looks(0, -8),
        C1_L07.FrontOfTheChest(0, -60, 780),
    ];

    /// <summary>
    /// The empty first layer keeps the count at three, so that index 2 still means behind the bag
    /// and before the fox.
    /// </summary>
    static Node[] SchoolBag() =>
    [
        AsOne(),
        Friend("fox", 0, Pose.Stand, .95f, -150).Feels(Feeling.Happy).Looks(0, -8),
        Pic("🎒", 0, -150, 460),
    ];
}
