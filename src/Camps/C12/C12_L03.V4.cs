/*
 * Builds a lesson step about debt, where what Fox owes is a pile of notes and the height of the
 * pile is the amount. Notes, Fox's footing and the touch areas of the piles take their heights
 * from OnDebt, so the pictures agree with the numbers. V4 writes the story and the questions as
 * rows of tuples, derives the part's parallel lists from those rows, and then puts the pages into
 * the scene in the same order. Owed, Owes, Changes and Struck draw a debt and its change, while
 * Hill and Window are scenery.
 */
namespace Kestova.Camps;

// What Fox owes rises and falls.
public sealed partial class C12_L03
{
    /// <summary>
    /// A share of the note's width, not a length: a note 400 wide is 88 thick and one 500 wide is
    /// 110. Owed and OnDebt both multiply by it, so notes meet without gaps at whatever width a
    /// page asks for.
    /// </summary>
    const float Thick = .22f;

    /// <summary>A dollar that is owed: a block of paper as thick as a step.</summary>
    static Node Owed(float x, int number, float width) => Group("owed", x + (number % 2 * 2 - 1) * width * .02f, OnDebt(number, width) + width * Thick / 2, 0, 0,
        Box(0, 0, width, width * Thick + 8, 12, "#FFF9E8", "#F0DDB4"), Box(0, -width * Thick / 2 + 6, width, 12, 6, "#D9BE86"),
        Pic("🦉", -width * .37f, 4, width * .18f), Text("I owe $1", width * .13f, width * .08f, 2, width * .7f, color: Color.Red, weight: 800));

    /// <summary>
    /// The top of a pile of count notes, which is also the underside of the note with that
    /// zero-based number. At width 400 two notes reach Ground + 20 + 176, and with none Fox stands
    /// at Ground + 20. The width must be the one the notes are drawn with, or he floats above the
    /// pile or sinks into it.
    /// </summary>
    static float OnDebt(int count, float width) => Ground + 20 + count * width * Thick;

    /// <summary>Whoever owes something stands on it: so many dollars at first, and then so many.</summary>
    static Node Owes(float x, float width, int first, int then, Func<float, Node> who) => AsOne(
    [
        .. Enumerable.Range(0, Math.Max(first, then)).Select(i => Owed(x, i, width)).Select((note, i) =>
            i < Math.Min(first, then) ? note : then > first ? note.Comes(.2f + .3f * (i - first)) : note.Moves(-60, 60, .3f, .8f).Leaves(1.2f)),
        first == then ? who(OnDebt(then, width)) : who(OnDebt(first, width)).Moves(x, OnDebt(then, width), .2f, .9f),
    ]);

    /// <summary>So much it was, and so much it is.</summary>
    static Node Changes(int before, int now, float x) => Group("change", x, 400, 0, 0,
        Flat("sign", 0, 0, 460, 170, "#FFFDF5", 40),
        Struck($"{before}", 110, -135, 0), Pic("➡️", -10, 0, 80), Text($"{now}", 140, 125, 0, 180, weight: 800));

    /// <summary>A number that isn't true any more.</summary>
    static Node Struck(string number, float size, float x, float y) => AsOne(
        Stroke("M -62 -46 L 62 46", 14, Color.Red).At(x, y), Text(number, size, x, y, 170, color: Color.SoftInk, weight: 800));

    /// <summary>A round hill full of snow, with the track of a sledge.</summary>
    static Node Hill() => AsOne(Oval(-780, -620, 1500, 1260, "#FFFFFF", "#9DC0E8").Edged(10, "#B9D2EE"), Stroke("M -600 -20 Q -330 70 -150 300 M -640 0 Q -380 100 -220 330", 12, "#B5CDEB"), Pic("scenery/fir snow", -900, 60, 300), Pic("snowdrift", -140, -290, 700));

    /// <summary>
    /// Each row of asked holds a line, the name of the right choice, the reply and the page. The
    /// answer must be spelled like the name given to a Choice on that page, such as "owl" or
    /// "sledge"; Piles names its choices "more" and "less" itself.
    /// </summary>
    public Node V4()
    {
        // Takes y before the pose, unlike Friend, because the height comes from the callback of
        // Owes or Piles and differs with the debt.
        static Node Fox(float x, float y, Pose pose, float size = .8f, Sprite? holds = null, string? wears = null) => Friend("fox", x, pose, size, y, holds, wears);
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Fox borrowed two dollars from me to buy ice. That's his debt.",
                View(Place.Kitchen, Mood.Evening, 1.25f, [Friend("owl", -520, Pose.Point, 1.4f, -410).FacingRight(), Owes(440, 560, 0, 2, y => Fox(440, y, Pose.Hold, .85f, "🧊")), .. new[] { 0, 1 }.Select(i => Pic("🪙", -220, -110, 150).Moves(-10 + i * 110, -330 + i * 20, .2f + i * .3f, .8f))])),
            ("fox", "Then I borrowed one more for straws.",
                View(Place.Kitchen, Mood.Evening, 1.6f, Owes(-400, 500, 2, 3, y => Fox(-400, y, Pose.Hold, .8f, Bundle)), Friend("owl", 430, Pose.Hold, 1.4f, -410, "🪙"))),
            ("owl worried", "If you borrow more, your debt increases.",
                View(Place.Kitchen, Mood.Night, 1.4f, Owes(400, 460, 3, 4, y => Fox(400, y, Pose.Cheer, .62f, wears: "paper-hat")), Friend("owl", -420, Pose.Head, 1.45f, -410))),
        ];
        // Made before the pages, since each Choice hooks itself to this part's buttonCallBack. The
        // count of story pages is read from told, so a new row there needs no second change.
        var part = new C12_L03_V4 { introSectionCount = told.Length, isRepeat = true, testPanel = Later(AsOne()) };
        // Fox stands on what he owes, between more and less of it, and jumps to what it is then. At the edge waits whoever it is about.
        const float width = 400;
        // A touchable area with a picture in it. Its width parameter hides the constant of the
        // same name, so the choices on the hill can be 300, 270 and 310 wide. The clear shape
        // gives the group an area of its own, and the picture is made untouchable so that a touch
        // lands on the group that has the callback.
        Node Choice(string name, float x, float y, float width, float height, IEnumerable<Node> seen)
        {
            // The picture is drawn in page coordinates but hangs in a group at x, y. Shifting it
            // by -x, -y cancels that: a penguin drawn at -220 in a choice at -220 stays at -220 on
            // the page.
            var whole = Group("seen", -x, -y, 0, 0, seen);
            whole.Touchable = false;
            return Group(name, x, y, width, height, new Shape { Color = Color.Clear }, whole, Later(Group("right", 0, 0, width, 200, new Sparkling())), WrongSign(160)).Calls(part.buttonCallBack);
        }
        // Three piles from left to right, with Fox on the one that has owes notes. That number
        // must occur in order, because otherwise IndexOf gives -1 and the lookup in x throws. His
        // own pile is plain scenery; with [2, 4, 5] and 4, the pile of two becomes "less" and the
        // pile of five "more". Keep one larger and one smaller pile, or two choices share a name.
        Node Piles(Place place, Mood hour, int[] order, int owes, Func<float, float, Node> fox, Node other, Node done)
        {
            // Moved 230 to the right to leave the left side to the other figure. An array, because
            // the piles and Fox look up their places by index.
            var x = SideBySide(3, 455).Select(pile => pile + 230).ToArray();
            // Numbers run from zero at the bottom, as Owed expects, so order[i] notes end exactly
            // at OnDebt(order[i], width).
            IEnumerable<Node> Pile(int i) => Enumerable.Range(0, order[i]).Select(note => Owed(x[i], note, width));
            // A choice is centred halfway up its pile and is 60 higher than it, 30 at either end.
            // For two notes of 88 that is a centre 88 above the base and a height of 236.
            return View(place, hour, 1.3f,
            [
                other,
                .. order.Select((notes, i) => notes == owes ? AsOne(Pile(i))
                    : Choice(notes > owes ? "more" : "less", x[i], OnDebt(0, width) + notes * width * Thick / 2, width, notes * width * Thick + 60, Pile(i))),
                fox(x[Array.IndexOf(order, owes)], OnDebt(owes, width)),
                Later("answer", done),
            ]);
        }
        (string Line, string Answer, string Right, Node Page)[] asked =
        [
            ("<by=rabbit>Owl is buying Fox's soup, so his debt is decreasing. Jump!", "less", "His debt has decreased. Good fox!",
                Piles(Place.Restaurant, Mood.Evening, [2, 4, 5], 4, (x, y) => Fox(x, y, Pose.Hold, .7f, Bowl), Friend("owl", -690, Pose.Beg, 1.2f, -400),
                    View(Place.Restaurant, Mood.Evening, 1.5f, Owes(-420, 520, 4, 2, y => Fox(-420, y, Pose.Cheer, .9f)), Friend("owl", 460, Pose.Eat, 1.4f, -410, Bowl), Changes(4, 2, 20)))),
            ("He's borrowing again, for a giant spoon. His debt is increasing!", "more", "Right! The more he borrows, the higher he stands.",
                Piles(Place.Street, Mood.Day, [3, 2, 1], 2, (x, y) => Fox(x, y, Pose.Beg, .95f), AsOne(Pic("🥄", -850, 20, 660).Turned(-50), Friend("mouse", -630, Pose.Cheer, .95f, -400)),
                    View(Place.Street, Mood.Day, 1.4f, Owes(-480, 500, 2, 3, y => Fox(-480, y, Pose.Cheer, .8f)), Pic("🥄", 420, 40, 740).Turned(-50), Friend("mouse", 770, Pose.PointUp, 1), Changes(2, 3, 20)))),
            ("He wants a sledge, too. Who always lends him money?", "owl", "<by=rabbit>Owl again! Now he owes her four dollars.",
                View(Place.Shop, Mood.Day, 1.4f, Owes(-690, 400, 3, 3, y => Fox(-690, y, Pose.Beg, .7f)),
                    Choice("penguin", -220, -130, 400, 560, [Friend("penguin", -220, Pose.Hold, 1.1f, -400, "🛷")]),
                    Choice("owl", 240, -130, 400, 560, [Friend("owl", 240, Pose.Hold, 1.25f, -400, "🍵")]),
                    Choice("mouse", 700, -130, 400, 560, [Friend("mouse", 700, Pose.Hold, 1.2f, -400, "🧀")]),
                    Later("answer", View(Place.Shop, Mood.Day, 1.5f, Owes(440, 430, 3, 4, y => Fox(440, y, Pose.Head, .72f).Feels(Feeling.Scared)), Pic("🛷", 0, -200, 400), Friend("owl", -500, Pose.Count, 1.4f, -420), Changes(3, 4, 20))))),
            ("Bear wants to slide down the hill. What does he need?", "sledge", "The sledge! Fox has sold it, and half of his debt is gone.",
                View(Place.Snow, Mood.Day, 1.4f, Hill(),
                    Friend("bear", -720, Pose.Beckon, .85f, -10), Owes(740, 360, 4, 4, y => Fox(740, y, Pose.Beckon, .75f)),
                    Choice("scarf", -210, -160, 300, 480, [Pic("🧣", -210, -250, 300)]),
                    Choice("gloves", 90, -160, 270, 480, [Pic("🧤", 90, -250, 290)]),
                    Choice("sledge", 385, -160, 310, 480, [Pic("🛷", 385, -250, 330)]),
                    Later("answer", View(Place.Snow, Mood.Day, 1.4f, Hill(), Owes(560, 520, 4, 2, y => Fox(560, y, Pose.Dance, .95f)),
                        Group("slides", -620, 90, 0, 0, AsOne(Pic("🛷", 0, -60, 400), Friend("bear", 0, Pose.SitOnTheGround, .85f, -20).Feels(Feeling.Laughs)).Mirrored()).Turned(-27).Moves(-180, -130, .1f, 1), Changes(4, 2, 20))))),
            ("He's borrowing more for a drum. What will his debt do?", "more", "<by=rabbit>Boom! It has increased, and Owl can't sleep.",
                Piles(Place.Market, Mood.Night, [1, 2, 4], 2, (x, y) => Fox(x, y, Pose.Beg, .95f), Friend("rabbit", -690, Pose.Drum, 1.15f, -400),
                    View(Place.Market, Mood.Night, 1.5f, Owes(-440, 460, 2, 4, y => Fox(-440, y, Pose.Drum, .66f)), Wall(620, 40, 720, 1000), Box(610, 30, 600, 680, 24, Color.White, "#DDE6F2"),
                        Group("pane", 610, 30, 530, 610, new Mask { Radius = 12 }, Box(0, 0, 530, 610, 0, "#7C8AD0", "#4C5AA0"), Friend("owl", 0, Pose.Ears, .95f, -400, wears: "nightcap").Feels(Feeling.Sad), Pic("pillow", -165, 20, 210), Pic("pillow", 165, 20, 210)),
                        Box(610, -320, 680, 50, 14, Color.White, "#DDE6F2"), Changes(2, 4, 10)))),
        ];
        // This list and the two below come from the same rows, so index i means the same question
        // in all three. Change the rows, not one list.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.rightStringList = [.. asked.Select(a => a.Right)];
        part.rightAudioList = Spoken(asked.Select(a => a.Right));
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // The pages follow the order of told and then asked, matching introSectionCount and
        // problems. The first story page alone isn't wrapped in Later, since the scene opens on
        // it.
        return Scene(part, [new Backdrop(Place.Kitchen), .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)), .. asked.Select(a => Later(a.Page)), part.testPanel]);
    }

    /// <summary>
    /// Whatever is inside is drawn from the middle of the glass and cut to 250 by 240, and the
    /// frame goes over its edge. The glass sits 8 above the centre. NinthFloor enlarges a window at
    /// -540, 90 by 1.7, so its glass is 425 by 408 at a height of about 104, the numbers V7 uses to
    /// put a room behind it.
    /// </summary>
    static Node Window(float x, float y, Node? inside = null) => Group("window", x, y, 0, 0,
        Group("glass", 0, 8, 250, 240, [new Mask { Radius = 10 }, Box(0, 0, 250, 240, 0, "#BFE6FF"), inside]),
        Pic("scenery/window", 0, 0, 330));
}
