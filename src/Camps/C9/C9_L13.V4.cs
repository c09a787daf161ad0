/*
 * Builds a game in which four toys are dragged from a cart to their homes, after five lines have
 * told where those are. The list toys holds what belongs to a toy, and its order is shared by the
 * questions, by the lines after the first, by the places in the Panel and by the replies. A place
 * holds a hidden copy of its toy, which brings that toy's own glad scene. Room and scenes are
 * drawn with the same builders below.
 */
namespace Kestova.Camps;

// At six the toys must be home. Each of them is glad about that in its own way.
public sealed partial class C9_L13
{
    public Node V4()
    {
        Sprite puppet = Doing("🤡", Pose.Sit);
        (string Name, string Says, string Voice, Sprite Picture, Node Place, Node Glad)[] toys =
        [
            ("ball", "Zzz … I sleep above the books.", "bear", "⚽", PlaceOf("shelf", -700, 270, 300, Pic("⚽", 0, 0, 300)), Sunrise(
                Box(0, -60, 1240, 1100, 30, "#A8688A", "#7F4C74"), Plank(0, -385, 1320, 60), Pic("📚", -250, -165, 430).Floating().Trembles(.5f), Pic("📚", 230, -165, 430).Floating().Trembles(.5f), Plank(0, 60, 1320, 60),
                Pic("⚽", 0, 285, 390).Bobs(0, 90, 0).Bobs(0, 40, .6f), Pic("💤", 360, 300, 230).Comes(1))),
            ("train", "Choo-choo! I'm underneath the window!", "robot", "🚂", PlaceOf("rails", -180, -20, 290, Pic("🚂", 0, 0, 290)), Sunrise([
                .. SunnyWindow(0, 330, 1000, 400), Rails(200, -335, 1520), Pic("🚂", 420, -80, 540).Moves(-60, -80, 0, .8f),
                Pic("💨", -230, 260, 260).Comes(.7f), Pic("🎶", 60, 320, 230).Comes(.9f), Friend("mouse", -770, Pose.Ears, 1.1f, -400)])),
            ("puppet", "Look! I'm dancing on top of the box!", "jun", puppet, PlaceOf("box", 150, 30, 400, Pic(puppet, 0, 0, 400)), Sunrise(
                Pic("📦", 0, -290, 560), Friend("🤡", 0, Pose.Dance, .95f, -105).Meant(), Pic("🎶", 400, 260, 260).Comes(.3f), Friend("mouse", -620, Pose.Clap, 1.1f, -400))),
            ("drum", "Boom! We're in the middle of the carpet!", Lady, "🥁", PlaceOf("carpet", -250, -230, 260, Pic("🥁", 0, 0, 260)), Sunrise([
                .. Carpet(0, -350, 1800), Friend("robot", -680, Pose.Dance, 1.1f, -390), Friend("🤡", 640, Pose.Dance, 1.1f, -390), Dolly(0, Pose.Drum, 1.35f, -400), Friend("mouse", -350, Pose.Dance, .8f, -390), Pic("🎶", 330, 330, 230).Comes(.3f)])),
        ];
        // An answer names the toy and then its place, and both must be spelled as in toys:
        // "ball,shelf" is the ball and the place made as "shelf". There is one line more than
        // toys, because the first is about the whole room.
        var part = new C9_L13_V4
        {
            questionNum = -1,
            problems =
            [
                Ask("It rolled away from its place above the books.", "ball,shelf"),
                Ask("Choo-choo! Its station is underneath the window.", "train,rails"),
                Ask("His legs hang down when he's at home.", "puppet,box"),
                Ask("Boom! Everybody can dance round it there.", "drum,carpet"),
            ],
            contentList =
            [
                "It's six o'clock. Everything must go back!",
                "The ball sleeps above the books.",
                "The train stops underneath the window.",
                "The puppet's place is on top of the box.",
                "And the drum stands in the middle of the carpet.",
            ],
        };
        // The clips are made from the lines, so contentList has to be filled before.
        part.clipList = Spoken(part.contentList);
        // The place gets a hidden child with the toy's name, showing the toy in the size of the
        // place. Brings only refers to the glad scene, which itself hangs in the last group of the
        // scene.
        foreach (var (name, _, _, picture, place, glad) in toys) place.Add(Later(name, AsOne(new Brings { what = Later(glad) }, Pic(picture, 0, 0, place.Width))));
        // Six things share three spots: i % 3 gives x 435, 645 and 855 twice, so the drum has the
        // ball's spot. This works as long as FewAtOnce lets out no more than 3. The array keeps
        // the nodes the same for both uses below.
        Node[] waiting = [.. part.Lays([.. toys.Select(t => (t.Name, t.Picture)), ("car", "🚗"), ("kite", "🪁")], 225, [.. Enumerable.Range(0, 6).Select(i => new Vector2(435 + i % 3 * 210, -160))], toys.Select(t => t.Place)).Select(Later)];
        // Paired by order alone, so the slots must be in the order of toys, or a toy would speak
        // another's words.
        foreach (var (place, toy) in part.slotItems.Zip(toys)) (place._rightdescription, place._rightaudio) = (toy.Says, Spoken(toy.Says, toy.Voice));
        // Panel and Main sit at 0, 0, so their children keep the room's coordinates. What is
        // inside the clock's mark counts from the clock: the ball at -1150, -560 lies at -450,
        // -290 in the room. The glad scenes come last and cover it all.
        return On(Place.Shop, Scene(part,
        [
            .. Morning(),
            .. SunnyWindow(-180, 320, 460, 330),
            Box(-700, 40, 440, 840, 24, "#A8688A", "#7F4C74"), Plank(-700, -250, 480, 48), Pic("📚", -700, -60, 350), Plank(-700, 105, 480, 48),
            Rails(-180, -160, 540), Box(-180, -196, 580, 50, 20, "#F0806A", "#C9503E"),
            .. Carpet(-250, -350, 1080),
            Pic("📦", 150, -200, 400),
            // Three at a time wait on a cart. Nobody asks for the car and the kite.
            Box(645, -305, 620, 80, 20, "#5FA8E6", "#3D7FC0"), .. new[] { 460, 830 }.Select(x => AsOne(Oval(x, -350, 110, 110, "#FFD76A", "#E0A23A"), Oval(x, -350, 44, 44, "#FFF6E0"))),
            Pic("🕕", 700, 270, 300),
            Group("Panel", 0, 0, 0, 0, [PlaceOf("clock", 700, 270, 300, AsOne(
                Pic("🕕", 0, 0, 300), Pic("⚽", -1150, -560, 300), Pic("🥁", -110, -390, 300), Pic("🚂", 60, -390, 270), Pic(puppet, -550, -220, 380), Friend("mouse", -850, Pose.Shout, 1.05f, -650)), fromNear: false), .. toys.Select(t => t.Place)]),
            Group("Main", 0, 0, 0, 0, [.. waiting, FewAtOnce.Of(part.dragItemList, waiting, 3, "", "", "", "4,5")]),
            AsOne(toys.Select(t => t.Glad.With(new UntilNextQuestion()))),
        ]));

        // While it is told one sees from near what belongs there. First the whole room is seen.
        static Node PlaceOf(string name, float x, float y, float size, Node belongs, bool fromNear = true) => Group(name, x, y, size, size,
            new Shape { Color = Color.Clear },
            fromNear ? Later("mark", AsOne(new ComesNear { Zoom = 1.6f }, Glow(0, 0, size * 1.7f), belongs)) : Named("mark", AsOne(Glow(0, 0, size * 1.7f), belongs)));
    }

    static IEnumerable<Node> Morning() => [.. Walls("#FFC98A", "#E3B184"), Glow(-180, 250, 1500)];

    static Node Sunrise(params IEnumerable<IPiece?> with) => View(Place.Shop, 1, 0, 0, [.. Morning(), .. with]);

    /// <summary>
    /// The sky is 50 smaller than the frame, which leaves a rim of 25. The sun takes both its sizes
    /// from the height, so it stays round in a wide window.
    /// </summary>
    static IEnumerable<Node> SunnyWindow(float x, float y, float width, float height) =>
    [
        Box(x, y, width, height, 20, "#FFFFFF", "#E3D6C4"), Box(x, y, width - 50, height - 50, 10, "#FFB3C4", "#FF8FB8"), Oval(x + width * .2f, y - height * .16f, height * .36f, height * .36f, "#FFF0A8", "#FFD45A"),
        Box(x, y, 16, height - 50, 0, "#FFFFFF"), Box(x, y, width - 50, 16, 0, "#FFFFFF"),
        .. new[] { -.5f, .5f }.Select(side => Grounds.Stretched("curtain", x + side * width, y - 10, width * .24f, height * 1.2f, "#F27A92")),
    ];

    /// <summary>
    /// The widest ring comes first, or it would cover the others. Heights are shares of the width:
    /// a carpet 1080 wide is 227 high.
    /// </summary>
    static IEnumerable<Node> Carpet(float x, float y, float width) =>
        [Oval(x, y, width, width * .21f, "#E8766F", "#C9504E"), Oval(x, y, width * .8f, width * .16f, "#FFDF86", "#F2BE4A"), Oval(x, y, width * .62f, width * .115f, "#5FA8E6", "#3D8FD0")];
}
