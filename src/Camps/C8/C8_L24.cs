/*
 * Builds the scenes, words and pictures of a lesson about the past tense, held together by one
 * joke: Fox blinks in photos. Paint runs when the module loads and registers pictures under string
 * names. The word list and the views ask for them by the same names, which come from constants and
 * small helpers such as PhotoOf, so that both sides spell them alike. Each public V method takes
 * nothing and returns a tree of nodes for one activity, such as a told story, a search for cards
 * or sentences with gaps. The wall photos are kept as functions, so every showing of one in V1 or
 * V6 gets nodes of its own. V2 alone goes on rearranging its scene by node name after it has been
 * built, so names there matter as much as objects.
 */
namespace Kestova.Camps;

/// <summary>The photos of a year: in each of them Fox has his eyes closed. In the last one he is the only one who hasn't.</summary>
public sealed partial class C8_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What a year!", "📷");

    /// <summary>
    /// The order matters: the entry at index n - 1 is the setting that Vn uses. V2 passes Paper
    /// (index 1), V3 Library (2), V4 Garden (3), V6 Night (5) and V7 Park (6). Change both
    /// together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Paper,
        Place.Library,
        Place.Garden,
        Place.Playground,
        Place.Night,
        Place.Park,
        Place.Hills,
    ];

    /// <summary>
    /// Has eight entries, as many as Places. "panda" stands here twice, so a host's name does not
    /// identify a position; only the index does.
    /// </summary>
    public override string[] Hosts => ["mei", "panda", "owl", "grandpa", "jun", "mouse", "mum", "panda"];

    /// <summary>
    /// Four of the words give their picture by a name that Paint registers, while Won and Learned
    /// are ready sprites. A name that is misspelt or not painted still compiles, which is why the
    /// constants are used here instead of bare text.
    /// </summary>
    public override Word[] Words =>
    [
        new("a year ago", YearAgo),
        new("won", Won),
        new("learned", Learned),
        new("met", Met),
        new("moved house", Moved),
        new("grew", Grew),
    ];

    /// <summary>
    /// V1 speaks both sentences word for word, the first by Mei on the first slide and the second
    /// by Jun on the fourth. Change them in both places.
    /// </summary>
    public override Phrase[] Phrases => ["A year ago I learned to swim.", "When did you meet?"];

    public override Phrase[] Tale => ["The friends look at photos of the whole year.", "Fox is in every picture, and in every picture his eyes are closed."];

    /// <summary>
    /// Keys under which Paint registers pictures, except BareLegs, which is a colour for Dressed.
    /// Changing the text of a key is harmless as long as everybody goes through the constant.
    /// </summary>
    internal const string
        YearAgo = "a year ago",
        Moved = "mouse moved house",
        Met = "pip met snail",
        Seed = "sunflower seed",
        Wheel = "wheel with eight numbers",
        Grew = "jun grew",
        BareLegs = "#F7C8A8",
        Awake = "fox with open eyes";

    /// <summary>
    /// Won serves twice: as the picture for the word and as Rabbit's card in V7, so another pose
    /// here changes that question too.
    /// </summary>
    static readonly Sprite Won = Doing("rabbit", Pose.Hold, "🏆"), Learned = Doing("panda", Pose.Skate);

    /// <summary>
    /// The runtime calls this once, before other code of the module gets to use its types' members,
    /// so the names exist by the time a view asks for them. For that it has to stay static, without
    /// parameters and at least internal, or the compiler refuses the attribute. Later entries of a
    /// picture are drawn over earlier ones, so the order inside each list is part of the drawing.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Six sheets climb from (40, -70) to (0, -30) in steps of 8, and the calendar page lies
        // exactly on the last one, at (0, -30). The two colours alternate so that the edges of the
        // pile can be told apart.
        Sprite.Paint(YearAgo, () =>
        [
            .. Enumerable.Range(0, 6).Select(i => Flat("page", 40 - i * 8, -70 + i * 8, 380, 400, i % 2 == 0 ? "#FFFFFF" : "#D9E2EF", 36)),
            CalendarPage("May", "1", 0, -30, 370),
            Pic("↩️", 0, 225, 150),
        ]);
        // The van comes last on purpose: it covers the lower part of the bed and the mouse, who
        // then seem to ride in it. Other pictures and V2 show this one again by name, at other
        // sizes.
        Sprite.Paint(Moved, () => [Pic("🛏️", 120, 130, 240), Friend("mouse", -60, Pose.Cheer, .75f, 20), Pic("🚚", 0, -90, 560)]);
        // Pip stands at the left and is turned to the right, so that she looks at the snail and
        // not out of the picture.
        Sprite.Paint(Met, () => [Friend("pip", -130, Pose.Wave, .95f, -270).FacingRight(), Pic("🐌", 150, -150, 290)]);
        // A close-up is an ordinary standing figure, enlarged and with its feet far below the
        // picture's edge, so that the head is what remains in view. Size and height have to be
        // tuned together for each build: 2.2 and -720 for the mouse, 1.5 and -650 for the rabbit,
        // 1.9 and -690 for the rest.
        foreach (var who in new[] { "mei", "rabbit", "mouse", "jun", "pip" })
            Sprite.Paint(FaceOf(who), () => [who switch { "mouse" => Friend(who, 0, Pose.Stand, 2.2f, -720), "rabbit" => Friend(who, 0, Pose.Stand, 1.5f, -650), _ => Friend(who, 0, Pose.Stand, 1.9f, -690) }]);
        // Sine is used for x and cosine for y, which puts the first number at the top and counts
        // clockwise: i = 0 gives (0, 184), and i = 2 gives (184, 0), so 3 is at the right. V3 sets
        // its arrow above the wheel and therefore points at 1. The colours wrap around if Strong
        // has fewer than eight.
        Sprite.Paint(Wheel, () =>
        [
            Oval(0, 0, 600, 600, "#E5705A", "#B9443A"), Oval(0, 0, 540, 540, "#FFF3D6"),
            .. Enumerable.Range(0, 8).Select(i => MathF.SinCos(i * MathF.PI / 4)).SelectMany((to, i) => new[]
            {
                Oval(to.Sin * 184, to.Cos * 184, 126, 126, Strong[i % Strong.Length]), Text($"{i + 1}", 82, to.Sin * 184, to.Cos * 184, 120, color: Color.White, weight: 800),
            }),
            Oval(0, 0, 90, 90, "#FFD76A", "#E7A93A"),
        ]);
        // The frame is 600 wide and the masked inside 500, so the enlarged Fox is cut off at the
        // wood. He is made with Friend and not with the Fox helper, because that one closes his
        // eyes. V1 lets him hold this picture near the end.
        Sprite.Paint(Awake, () => [Box(0, 0, 600, 600, 40, "#C98E5C", "#9A6A3E"), Group("", 0, 0, 500, 500, new Mask { Radius = 20 }, Flat("sky", 0, 0, 500, 500, "#BFE6FF", 0), Friend("fox", 0, Pose.Stand, 1.9f, -720).Feels(Feeling.Surprised))]);
        // V7 asks for these pictures through Fallen, so whoever is named there has to be in this
        // list as well.
        foreach (var who in new[] { "zarir", "grandma" }) Sprite.Paint(Fallen(who), () => [Friend(who, 0, Pose.SitOnTheGround, 1.25f, -270).Feels(Feeling.Laughs), Pic("💧", -235, 150, 80), Pic("💧", 235, 170, 80)]);
        // From here on each friend in V2's album gets three photos: the one that happened, one
        // from another day, and one from last week. V2 puts all three among its cards, so a new
        // friend in the album needs all three here. Mei is at the river both times, so the place
        // does not give the answer away.
        PaintPhoto(PhotoOf("mei"), Place.River, Pic(Doing("mei", Pose.Swim), 0, -70, 640));
        PaintPhoto(PhotoOf("mei", false), Place.River, Pic(Doing("mei", Pose.Row), 0, -10, 520));
        PaintPhoto(PhotoOf("rabbit"), Place.Park, Friend("rabbit", 0, Pose.Hold, .95f, -255, "🏆"));
        PaintPhoto(PhotoOf("rabbit", false), Place.Park, Friend("rabbit", 0, Pose.Fall, .95f, -255));
        // A picture inside a picture: the whole moving scene is shown again by name, at 520 of the
        // frame's 600. Repainting Moved changes this photo too.
        PaintPhoto(PhotoOf("mouse"), Place.Street, Pic(Moved, 0, 0, 520));
        PaintPhoto(PhotoOf("mouse", false), Place.Street, Pic(Doing("mouse", Pose.PlayThePiano), 0, -20, 520));
        // The two photos of Bear differ only in what he holds, a tomato or a pumpkin, so the
        // sentence has to be understood to its last word to choose between them.
        PaintPhoto(PhotoOf("bear"), Place.Garden, Friend("bear", 0, Pose.Hold, .85f, -255, "🍅"));
        PaintPhoto(PhotoOf("bear", false), Place.Garden, Friend("bear", 0, Pose.Hold, .85f, -255, "🎃"));
        PaintPhoto(PhotoOf("pip"), Place.Hills, Pic(Met, 0, 0, 520));
        PaintPhoto(PhotoOf("pip", false), Place.Beach, Friend("pip", 0, Pose.Hold, 1.1f, -255, "🍦"));
        // Grew is painted only further down, yet the node for it is made at this moment, since
        // arguments are evaluated before the call. Here it is no more than a name to be found
        // later.
        PaintPhoto(PhotoOf("jun"), Place.Room, Pic(Grew, 0, 0, 520));
        PaintPhoto(PhotoOf("jun", false), Place.Street, Pic(Doing("jun", Pose.RideABike), 0, 0, 520));
        // The third photo of each friend, a further wrong choice in V2. The list must name the
        // same six friends as the pairs above.
        foreach (var (who, place, pose) in new[]
        {
            ("mei", Place.River, Pose.Fish), ("rabbit", Place.Park, Pose.RideABike), ("mouse", Place.Theatre, Pose.PlayTheViolin),
            ("bear", Place.Garden, Pose.Water), ("pip", Place.Snow, Pose.Skate), ("jun", Place.Kitchen, Pose.Cook),
        }) PaintPhoto(LastWeek(who), place, Pic(Doing(who, pose), 0, -10, 520));
        // In a path y grows downwards, while in the position of a node it grows upwards, so the
        // tip at -280 is the top of the seed. The stripes fan out from x / 3 to x: the left one
        // starts at -20, bends by way of -90 and ends at -60.
        Sprite.Paint(Seed, () =>
        [
            Cut("M 0 -280 C 150 -100 200 100 116 216 Q 0 316 -116 216 C -200 100 -150 -100 0 -280 Z", 12, "#5A5044", "#2A231C"), .. new[] { -60, 0, 60 }.Select(x => Stroke($"M {x / 3} -200 Q {x * 3 / 2} 30 {x} 200", 20, "#F2E8D2")),
        ]);
        // Long and short marks take turns on the tape, 70 for even ones and 44 for odd ones. Jun
        // wears shorts, and his trousers have the colour BareLegs, so his legs look bare below
        // them. V2 dresses him the same way before he is found, so that he matches this photo.
        Sprite.Paint(Grew, () =>
        [
            Flat("tape", 170, 0, 110, 580, "#FFC93C", 16),
            .. SideBySide(9, 62).Select((y, i) => Flat("line", 150, y, i % 2 == 0 ? 70 : 44, 8, Color.Ink, 4)),
            Friend("jun", -70, Pose.Head, 1.02f, -290).Wears(Clothes.Shorts).Dressed(trousers: BareLegs),
        ]);
    }

    /// <summary>What happened to somebody this year, or something else that they did.</summary>
    static string PhotoOf(string who, bool happened = true) => $"{who} {(happened ? "as it happened" : "on another day")}";

    /// <summary>
    /// Paint registers with this name and V2 looks it up with the same call; neither should write
    /// the text out itself.
    /// </summary>
    static string LastWeek(string who) => $"{who} last week";

    /// <summary>
    /// The inside is 548 of 600, which leaves a white edge of 26 on every side. The mask cuts off
    /// whatever reaches beyond it, above all the place, drawn 980 wide. The place is found as
    /// "place " and the enum's own name, so a picture of that name has to exist. The nodes in with
    /// are made by the caller beforehand and lie on top.
    /// </summary>
    static void PaintPhoto(string name, Place place, params Node[] with) => Sprite.Paint(name, () =>
    [
        Box(0, 0, 600, 600, 30, Color.White, "#E9EEF5"),
        Group("", 0, 0, 548, 548, [new Mask { Radius = 16 }, Pic($"place {place}", 0, 0, 980), .. with]),
    ]);

    /// <summary>On the ground, and still laughing.</summary>
    static string Fallen(string who) => $"{who} fell down laughing";

    /// <summary>
    /// Gives the key for a close-up, used by Paint for the five figures in its list; a name for
    /// anybody else leads to no picture painted here.
    /// </summary>
    static string FaceOf(string who) => $"{who} on a passport photo";

    /// <summary>
    /// Fox as he looks in photos, with his eyes closed. Use this wherever he is photographed, and
    /// Friend("fox", …) where he is awake, as V1 does when he looks at the photos. Holding
    /// something does not change the pose: with holds alone he still gets Stand.
    /// </summary>
    static Node Fox(float x,
        float size = 1, Pose pose = Pose.Stand, Sprite? holds = null) => Friend("fox", x, pose, size, holds: holds).Feels(Feeling.Asleep);

    // What hangs on the wall.
    static readonly Func<Node>[] photos =
    [
        () => Page(Place.River, Mood.Evening, Fox(560, 1.45f), Friend("mei", -260, Pose.Swim, 1.3f, -300)),
        () => Page(Place.Park, Friend("rabbit", -220, Pose.Hold, 1.35f, holds: "🏆"), Fox(440, 1.45f)),
        () => Page(Place.Street, Mood.Evening,
            Pic("🛏️", -66, 172, 310),
            Friend("mouse", -300, Pose.Wave, .9f, 31).Floating(),
            Pic("🚚", -220, -110, 720),
            Fox(520, 1.4f, holds: "lamp")),
        () => Page(Place.Hills, Mood.Evening, Friend("pip", -420, Pose.Wave, 1.35f).FacingRight(), Friend("snail", 60, size: 1.7f), Fox(600, 1.45f)),
        () => Page(Place.Garden, Friend("bear", -260, Pose.Hold, 1.25f, holds: "🍅"), Fox(440, 1.45f)),
    ];

    /// <summary>
    /// Pages are 16 to 9, hence .5625 for the height, and the 36 leaves 18 of wood on each side.
    /// For a width of 760 the photo is 427.5 high and the frame 796 by 463.5.
    /// </summary>
    static Node Framed(Node page, float x, float y, float width) =>
        Panel("frame", x, y, width + 36, width * .5625f + 36, "#C98E5C", Photo(page, 0, 0, width)).Wooden();

    // The light is out, and photos shine on a screen. Whoever tells about one stands beside it, or is seen in it from near. Fox looks at himself.
    static Node Slide(int number, Node? teller = null)
    {
        // Having no teller is what selects the near view. The number picks both the photo and
        // Fox's feeling, so it must be from 0 to 4, and a sixth photo needs a sixth feeling here,
        // or the index runs out of range.
        var (isNear, feels) = (teller is null, new[] { Feeling.Happy, Feeling.Surprised, Feeling.Worried, Feeling.Scared, Feeling.Sad }[number]);
        // Near, the screen is 1480 wide and pushed to the right, and a large Fox stands in the
        // left corner with his feet below the edge. Otherwise it is 1160 wide and centred, with
        // room for the teller at about -735 and Fox at 745. He holds his head only on the last
        // slide, and only in this second layout.
        return Page(Place.LivingRoom, Mood.Night, isNear ? Screen(photos[number](), 190, 85, 1480) : Screen(photos[number](), 0, 90, 1160), teller,
            (isNear ? Friend("fox", -740, Pose.Stand, 1.9f, -800).FacingRight().Meant() : Friend("fox", 745, number == 4 ? Pose.Head : Pose.Stand, 1.15f)).Feels(feels));
    }

    /// <summary>
    /// Same proportions and edge as Framed, but white and with a shining photo. Both parts become
    /// one node, so that Slide can put either size into its page as a single piece.
    /// </summary>
    static Node Screen(Node page, float x, float y, float width) => AsOne(
        Box(x, y, width + 36, width * .5625f + 36, 22, Color.White), Photo(page, x, y, width).Shining());

    /// <summary>
    /// Zip stops at the shorter list, so the number of places is taken from photos.Length and a
    /// photo that is added gets its place. Each function is called here anew, which gives V1 and V6
    /// separate nodes. Whatever is passed in is drawn in front of the frames.
    /// </summary>
    static Node AllFive(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom,
        [.. photos.Zip(InRows(photos.Length, 3, 510, 330, -150, 110), (photo, at) => Framed(photo(), at.X, at.Y, 450)), .. with]);

    // Who stands for the last photo.
    static IEnumerable<Node> Row(Feeling others, Feeling fox, Pose pose = Pose.Stand) => new[] { "mei", "rabbit", "fox", "bear", "jun", "pip" }
        .Select((who, i) => Friend(who, -650 + i * 260, who == "fox" ? Pose.Stand : pose, .95f).Feels(who == "fox" ? fox : others));

    /// <summary>
    /// Each entry pairs the spoken lines with the page shown meanwhile, and the joke depends on
    /// their order. Slides 0 to 4 show one photo each, AllFive makes the pattern visible, and Panda
    /// explains it with photo 1. Then a new picture is taken: Row first has everybody awake, and in
    /// the last frame it is called with the feelings turned round, so that the others sleep and Fox
    /// alone looks out. The word after a speaker's name, as in "fox sad", gives the mood.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "A year ago I learned to swim.")], Slide(0, Friend("mei", -735, Pose.Point, 1.2f).FacingRight())),
        ([("rabbit", "This is when I won the race!")], Slide(1)),
        ([("mouse", "That's when I moved house.")], Slide(2, Friend("mouse", -735, Pose.Point, 1.5f).FacingRight())),
        ([("jun", "When did you meet?"), ("pip", "I met her on Monday. On Tuesday she said hello!")], Slide(3)),
        ([("bear proud", "I grew a tomato!")], Slide(4, Friend("bear", -735, Pose.Hold, 1.2f, holds: "🍅"))),
        ([("fox sad", "I'm in every picture, and I'm asleep in every picture!")], AllFive(Friend("fox", 805, Pose.Head, 1.5f, -580).Feels(Feeling.Sad).Meant())),
        ([("panda", "You weren't asleep. I said \"One, two, three\", and you blinked!")],
            Page(Place.LivingRoom,
                Framed(photos[1](), 60, 170, 760),
                Friend("panda", -600, Pose.Hold, 1.2f, holds: "📷"),
                // He does it again.
                Friend("fox", 680, Pose.Stand, 1.2f).Feels(Feeling.Surprised).Feels(Feeling.Asleep, 1.6f).Feels(Feeling.Surprised, 1.9f).Feels(Feeling.Asleep, 2.6f))),
        ([("fox", "This time I'm ready. Take it!")], Page(Place.Garden, Row(Feeling.Happy, Feeling.Surprised))),
        ([("panda", "One, two …")],
            Page(Place.Garden,
            [
                // From near, and something comes to their noses.
                .. new[] { "mei", "fox", "bear" }.Select((who, i) => Friend(who, -620 + i * 620, Pose.Stand, 2, -760).Feels(who == "fox" ? Feeling.Surprised : Feeling.Happy).Meant()),
                .. Enumerable.Range(0, 7).Select(i => Pic("🫧", -980 - i * 90, 330 - i % 3 * 130, 150 + i % 2 * 60)
                    .Moves(760 - i * 230, 200 - i % 3 * 190, .2f, 2.2f)),
            ])),
        ([("panda", "… three!")],
            Page(Place.Garden,
                Friend("panda", 0, Pose.TakeAPhoto, 1.4f),
                Pill("flash", 0, 60, 900, 900, "#FFFFFFC0").Comes(.4f).Grows(2.4f, .4f, .2f).Leaves(.8f))),
        ([("fox happy", "My eyes are open! I did it!")],
            Page(Place.Garden,
                Friend("fox", 0, Pose.Hold, 1.4f, holds: Awake),
                Pic("✨", -420, 160, 220).Comes(.6f),
                Pic("✨", 420, 220, 190).Comes(1))),
        ([("mei laughs", "Yes, Fox. And look at us!")],
            Page(Place.LivingRoom,
                Framed(Page(Place.Garden, Row(Feeling.Asleep, Feeling.Surprised)), 200, 75, 1420),
                Friend("mei", -760, Pose.Laugh, .95f))));

    public Node V2()
    {
        // Left is where the goals lie and Large how much they are magnified. The final photo
        // undoes the first: it is set at 440 / 1.35, about 326, inside the goal, which becomes 440
        // again when enlarged and cancels Left, so the photo lands in the middle. The album below
        // has one entry for each friend, and the cards, tasks and places are all made by going
        // through it. Who has to be a name for which Paint made photos.
        const float Large = 1.35f, Left = -440;
        (Place Where, Mood Hour, string Who, string Hint, string Hello, string What, string Then, Node Before, Node Does)[] album =
        [
            (Place.River, Mood.Evening, "mei", "She has two black plaits. Who is hiding in the lake?", "Hello! The water's cold.", "Mei learned to swim. Find her photo!", "Mei learned to swim like a dog.",
                AsOne([Oval(0, -190, 660, 170, "#8AD4F8", "#5CB4EC"), .. new[] { (-40, -150, 90), (50, -130, 60), (20, -70, 44) }.Select(at => Oval(at.Item1, at.Item2, at.Item3, at.Item3, "#FFFFFF", "#CFEBFA"))]),
                AsOne(Pic(Doing("mei", Pose.Swim), -20, -40, 620), Blinks(450, "🛟"), Friend("🐕", -490, Pose.Cheer, .9f, -230))),
            (Place.Park, Mood.Day, "rabbit", "She has two long ears. Who is behind the wall?", "I'm number seven.", "Rabbit won the race. Find her photo!", "Rabbit won by an ear.",
                AsOne(Flat("wall", 0, -110, 460, 320, "#C98E5C", 20), Pic("🏁", 0, -110, 230)),
                AsOne(Friend("rabbit", 0, Pose.Hold, 1, -265, "🏆").Feels(Feeling.Proud), Friend("🐢", -430, Pose.Cheer, .8f, -255), Blinks(420))),
            (Place.Street, Mood.Evening, "mouse", "She likes cheese. Who is behind the van?", "Careful, that's my piano!", "Mouse moved house. Find her photo!",
                "Mouse moved house in eleven minutes.", Pic("🚚", 0, -70, 560), AsOne(Pic(Moved, -140, 10, 640), Blinks(410, "lamp"))),
            (Place.Garden, Mood.Rain, "bear", "He's big and brown. Who is behind the bush?", "Shh, it's thinking.", "Bear grew a tomato. Find his photo!", "Bear grew a tomato and gave it a name.",
                Near("bush", 0, -120, 600), AsOne(Friend("bear", -420, Pose.Water, .9f, -265), Pic("🍅", 70, -90, 350).Grows(1.15f, .2f), Blinks(480))),
            (Place.Hills, Mood.Evening, "pip", "She's small and yellow. Who is behind the stone?", "Is anybody there?", "Pip met a friend. Find her photo!",
                "Pip met a friend with a house on her back.", Pic("🪨", 0, -130, 480),
                AsOne(Friend("pip", -420, Pose.Wave, 1.05f, -265).FacingRight(), Friend("snail", 40, size: 1.5f, y: -265).Feels(Feeling.Happy), Blinks(480))),
            (Place.Room, Mood.Night, "jun", "He has short black hair. Who is behind the door?", "My trousers are too short!", "Jun grew. Find his photo!", "Jun grew five centimetres. His trousers didn't.", AsOne(
                Group("frame", 0, -10, 470, 510, new Shape { Color = Color.Clear, Radius = 12, Border = 28, BorderColor = "#F7E3C4" }), Flat("door", -75, -24, 270, 470, "#E5705A", 8), Pill("knob", 25, -60, 40, 40, Color.Yellow)),
                AsOne(Pic(Grew, -160, 10, 620), Blinks(400))),
        ];
        // Each friend, what happened to them, and two other photos of the same friend.
        (string Name, Sprite? Picture)[] cards = [.. album.SelectMany(a => new (string, Sprite?)[] { (a.Who, Doing(a.Who, Pose.Wave)), (a.What, PhotoOf(a.Who)), ($"not {a.What}", PhotoOf(a.Who, false)), ($"nor {a.What}", LastWeek(a.Who)) })];
        // What they did before it happened.
        static Node Begins(string who) => who switch
        {
            "mei" => AsOne(Oval(0, -250, 560, 110, "#8AD4F8", "#5CB4EC"), Friend(who, 0, Pose.Shoulders, .95f, -265).Wears(Clothes.Bathing).Dressed("#3F7BE0", "#3F7BE0")),
            "rabbit" => AsOne(Oval(0, -268, 600, 56, "#FFFFFFC0"), Friend(who, 0, Pose.Run, .95f, -265).FacingRight(), Panel("number", 10, -60, 120, 110, Color.White, Text("7", 90, 0, 0, 110, weight: 800))),
            "mouse" => Friend(who, 0, Pose.Carry, 1.4f, -265, "🎹"),
            "bear" => AsOne(Friend(who, -40, Pose.Hush, .95f, -265), Pic("🌱", 210, -190, 170)),
            "pip" => Friend(who, 0, Pose.UseATelescope, 1, -265).FacingRight(),
            _ => Friend(who, 0, Pose.Shrug, .95f, -265).Wears(Clothes.Shorts).Dressed(trousers: BareLegs),
        };
        // He is in every photo.
        static Node Blinks(float x, Sprite? holds = null) => Friend("fox", x, holds is null ? Pose.Stand : Pose.Hold, .95f, -265, holds).Feels(Feeling.Asleep);
        // Turns a scene into a photo: an empty shape with a thick white border lets the scene show
        // through, and a pale sheet of the same size fades at once, like a flash. The border is
        // not touchable, so it does not catch touches meant for what is under it. Keep the two
        // sizes equal.
        static Node Taken(Node scene) => AsOne(scene,
            Group("photo", 0, 20, 1390, 660, new Shape { Color = Color.Clear, Radius = 18, Border = 24, BorderColor = Color.White, Touchable = false }),
            Flat("flash", 0, 20, 1390, 660, "#FFFFFFD0", 18).Leaves(.2f));
        // Four months are told first, and then the search begins with one task for each friend.
        // The scene is kept in a variable because the loop further down still has to move its
        // cards about before it is returned.
        var scene = LookFirst.ThenBring(new Collider_Drag11(), Place.Paper,
            [
                ("panda", "January: We learned to fall. Then we learned to skate.",
                    Page(Place.Snow, Friend("panda", -300, Pose.Fall, 1.2f).Does(Pose.Skate, 2.4f), Friend("owl", 380, Pose.Skate, 1.1f))),
                ("panda", "April: It rained, and everything grew, even the puddles.",
                    Page(Place.Garden, Mood.Rain,
                        Pic("puddle", 340, -300, 300).Grows(2, .4f, 3),
                        Pic("🌷", -640, -230, 170).Grows(1.7f, .4f, 3),
                        Friend("jun", -200, Pose.Hold, 1.1f, holds: "☂️"))),
                ("panda", "July: We were at the sea, and the sea was at our picnic.",
                    Page(Place.Beach,
                        Friend("mei", -560, Pose.Head, 1.15f, -380).Feels(Feeling.Surprised),
                        // Everything swims, half of it under water, and the cloth drifts away.
                        Cut("M -260 0 Q -130 -40 0 0 Q 130 40 260 0 L 300 90 Q 140 130 0 90 Q -140 50 -300 90 Z", 8, "#F0566A", "#C4323F").At(620, -60).Bobs(60, 20, .2f),
                        AsOne(new[] { -150, -20, 110 }.Select(x => Stroke("M 0 0 L 14 84", 20, "#FFFFFF").At(620 + x, -50))).Bobs(60, 20, .2f),
                        Pic("🧺", 20, -130, 520).Floating().Turned(9).Bobs(0, 26, .3f),
                        Pic("🥪", 360, -190, 280).Turned(-14).Bobs(30, 24, .5f),
                        Pic("🍉", -270, -200, 280).Turned(12).Bobs(-30, 24, .1f),
                        Flat("water", 0, -400, 2000, 400, "#5CC4F0", 0))),
                ("panda", "October: The leaves fell on Dad. He said he was a tree.",
                    Page(Place.Forest, Mood.Evening,
                    [
                        Friend("dad", 0, Pose.Cheer, 1.15f),
                        .. Enumerable.Range(0, 12).Select(i => Pic(i % 2 == 0 ? "🍁" : "🍂", -330 + i * 60, 620, 130)
                            .Moves(-300 + i * 55, i % 2 == 0 ? 400 - Math.Abs(i - 6) * 40 : -60 - i % 4 * 60, i * .15f, 1.2f)),
                    ])),
            ],
            cards,
            [
                .. album.Select((a, i) =>
                {
                    // Made once and used twice: as what appears when the friend is found, and as
                    // what the photo then takes the place of. Calling Begins a second time would
                    // give another node, and the one on the screen would stay where it is.
                    var waves = Begins(a.Who);
                    // The answers are ordered, since the second one replaces what the first
                    // brought. Together with Others this makes six cards: three friends and three
                    // photos. For Mei (i = 0) the wrong friends are entries 2 and 3, mouse and
                    // bear; for Pip (i = 4) the remainder wraps to 0 and 1, mei and rabbit. With
                    // six entries neither can be the friend who is asked for. All these texts are
                    // keys and must equal the card names exactly.
                    return new Lacking(View(a.Where, a.Hour, 1.3f, 0, 100))
                    {
                        Asks = ("panda", a.Hint),
                        Answers =
                        [
                            new(a.Who, Spot("who", 520, a.Before, waves), (a.Who, a.Hello), ("panda", a.What)),
                            // Then it happens once more.
                            new(a.What, Spot("what", 440, AsOne(), AsOne(new Instead { of = waves }, Group("", -Left / Large, -60 / Large, 0, 0, Taken(a.Does)))), ("panda", a.Then)),
                        ],
                        Others = [album[(i + 2) % album.Length].Who, album[(i + 3) % album.Length].Who, $"not {a.What}", $"nor {a.What}"],
                    };
                }),
            ]);
        // Where the right photo hangs: two are above, and one below.
        int[] turns = [1, 0, 2, 0, 1, 2];
        // The right photo is sorted first, because its name has neither "not " nor "nor " in it,
        // and gets place turns[i]; the others follow around the circle. For i = 0 the turn is 1,
        // so the order is 1, 2, 0 and the right one hangs at (610, 212). No What may contain those
        // two words itself, and turns needs one number for each entry of the album.
        Vector2[] around = [new(190, 212), new(610, 212), new(400, -190)];
        // The names of the pictures count from 1 and the album from 0, hence i + 1 below. This
        // relies on the tasks having been made in the album's order.
        foreach (var (i, a) in album.Index())
        {
            var picture = scene[$"picture {i + 1}"];
            // Splits the six homes by whether their name contains the sentence: true gives the
            // right photo with its "not" and "nor" versions, false gives the three friends.
            // ToLookup reads all children at once, so the homes can be put into new groups
            // afterwards without disturbing the reading.
            var homes = picture["cards"].Children.ToLookup(home => home.Name.Contains(a.What, StringComparison.Ordinal));
            // Friends stand in the place itself. As soon as one is found, photos of that one lie there.
            Node friends = AsOne(Side(homes[false], 2.4f, [new(115, -16), new(445, -16), new(775, -16)])),
                photos = Later(AsOne(Side(
                    homes[true].OrderBy(home => home.Name.Contains("not ", StringComparison.Ordinal) || home.Name.Contains("nor ", StringComparison.Ordinal)),
                    2.3f, [.. Enumerable.Range(turns[i], 3).Select(at => around[at % 3])])));
            // The homes now belong to the two groups, so the groups have to go back under "cards",
            // where the homes were taken from.
            picture["cards"].Add(friends);
            picture["cards"].Add(photos);
            // Photos was wrapped in Later and so is held back at first. The piece that wakes it
            // hangs on the "right" part of "who", which belongs to a friend who has been found.
            // The path depends on the name given to Spot above.
            picture["who"]["right"].Add(new ComesAlive { Waits = friends, Does = photos });
        }
        return scene;

        // Lays the homes out in the order given, one to each place, all at the same size. There
        // must not be more homes than places, or the index runs out of range; both callers have
        // three of each.
        static Node[] Side(IEnumerable<Node> homes, float size, Vector2[] places)
        {
            // Copied first because the photos arrive as a sorted query. This way it runs once, and
            // the homes that are placed are the very ones returned.
            Node[] all = [.. homes];
            foreach (var (i, home) in all.Index()) (home.Position, home.Scale) = (places[i], new(size));
            return all;
        }

        // Makes a goal that shows missing until the right card comes and then right in its stead.
        // For "what" nothing is missing to the eye, so an empty group is passed.
        static Node Spot(string name, float size, Node missing, Node right)
        {
            // The clear shape cannot be seen but gives the gap its full extent, even when missing
            // is empty.
            var gap = Group("gap", 0, 0, size, size, new Shape { Color = Color.Clear }, missing);
            // The area and both contents are enlarged by the same factor, so that they keep
            // covering each other: 520 becomes 702 for "who", and 440 becomes 594 for "what". The
            // Instead has to name this gap and no other node.
            return LookFirst.Goal(name, Left, 20, size * Large, size * Large, gap.Sized(Large), AsOne(new Instead { of = gap }, right).Sized(Large));
        }
    }

    // Whatever happened, Fox blinked.
    public Node V3()
    {
        // Every scene is laid out around this x, left of the middle. Write new positions as a
        // distance from it, so that a scene can be shifted as a whole.
        const float x = -230;
        // In each sentence the brackets mark the words to be filled in. The wrong choices follow,
        // separated by commas, and then the sentence that tells the outcome. Of the drawings, the
        // first is the scene while the gap is open and the rest belong to the answer: the nut lies
        // in its hole at x + 130, and the tree comes up at the same x. The lighter earth is drawn
        // after the nut so that it hides the nut's lower part.
        return AskOnPages(Place.Library, "panda",
            ToRead("Fox put something into the ground [a year ago].", "tomorrow, next week, in an hour", "A year ago this tree was a nut.",
                new(Place.Garden), 1, AsOne(Fox(x - 430, 1.05f, Pose.Dig), Oval(x + 130, -320, 460, 130, "#7A5438", "#5A3C26"), Pic("🌰", x + 130, -255, 230), Oval(x + 130, -375, 500, 90, "#A3724A", "#8A5E3C")),
                Fox(x - 430, 1.05f),
                Pic("🌳", x + 130, 60, 940).Comes(.2f)),
            ToRead("<by=panda>They called my number! Guess what I [won]!", "lost, drew, cooked", "I won a goldfish. His name is Prize.",
                Page(Place.Park, [.. Awning(x + 150, 440, 760, 7, Color.Red), Box(x - 210, 0, 30, 860, 8, "#C98558"), Box(x + 510, 0, 30, 860, 8, "#C98558"),
                    // Whoever has the number below the arrow wins.
                    Pic(Wheel, x + 150, 10, 620), Cut("M -40 0 H 40 L 0 80 Z", 10, Color.Red).At(x + 150, 350), Friend("panda", x - 420, Pose.Cheer, 1.15f)]),
                Pic("goldfish-bowl", x + 150, -60, 620).Hops()),
            ToRead("Grandpa is coughing, and the parrot is listening. What has she [learned]?", "lost, drawn, eaten", "The parrot learned to cough. More tea, Grandpa!",
                new(Place.LivingRoom, Mood.Evening), 1.2f,
                AsOne(Friend("grandpa", x - 300, Pose.Sneeze, 1.25f).FacingRight(), Friend("🦜", x + 270, Pose.Listen, 1.25f), Says("Ahem!", x - 60, 400, 380)),
                Friend("grandpa", x - 300, Pose.Hold, 1.25f, holds: "🫖"), Friend("🦜", x + 270, Pose.Sneeze, 1.25f), Pic("💨", x + 40, 60, 190), Says("Ahem!", x + 200, 420, 380)),
            ToRead("<by=panda>This is the lift where we [met].", "cooked, swam, slept", "We met in a lift, and it stopped.",
                Page(Place.Museum, Flat("lift", x, 20, 1160, 780, "#B9C5D9", 24), Flat("inside", x, 20, 1060, 720, "#E9D9BE", 10), Pill("rail", x, -70, 820, 26, "#B98B5E").Wooden(), Flat("floor", x, -300, 1060, 80, "#B5655A", 0),
                    Flat("door", x - 470, 20, 120, 720, "#9FB0C9", 6), Flat("door", x + 470, 20, 120, 720, "#9FB0C9", 6),
                    Flat("buttons", x + 345, 90, 92, 300, "#7A879E", 14), AsOne(Enumerable.Range(0, 4).Select(i => Pill("button", x + 345, 190 - i * 66, 48, 48, i == 1 ? Color.Yellow : Color.White))),
                    Flat("number", x, 330, 210, 84, "#2B3448", 12), Text("↑ 3", 60, x, 330, 200, color: Color.Yellow, weight: 800), Friend("panda", x - 280, Pose.Wave, 1.05f).FacingRight()),
                Friend("snail", x + 200, Pose.Wave, 1.4f), Pic("⚠️", x + 210, 330, 130).Wobbles(14, .3f)),
            ToRead("Snail lives in another street now. She has [moved house].", "gone to bed, made lunch, woken up", "The snail moved house without a van.",
                Page(Place.Hills, Mood.Evening, Fox(x - 450, 1), Pic("🏠", x + 260, -60, 560)),
                Friend("snail", x + 230, Pose.Run, 1.25f).Walks(x + 20, .2f)),
            ToRead("<by=panda>First I had one friend. Then my list [grew].", "slept, swam, cooked", "My list of friends grew and grew.",
                Page(Place.Room, Mood.Night, Friend("panda", x - 420, Pose.Point, 1.1f).FacingRight(), Box(x, 50, 520, 400, 24, "#C98E5C", "#A87242"), Flat("list", x, 40, 330, 220, Color.White, 16), Pic("🦊", x, 40, 170), Pic("📌", x, 160, 90)),
                // It rolls down from his hand and over the floor.
                AsOne([Cut("M -165 0 L 165 0 L 560 110 L 240 110 Z", 10, "#FFFFFF", "#DDE5F0").At(x, -330), Flat("list", x, -90, 330, 480, Color.White, 16), Oval(x + 440, -420, 330, 100, "#F4F7FC", "#C9D4E4"),
                    .. new[] { "🦊", "🐻", "🐰" }.Select((who, i) => Pic(who, x, 60 - i * 150, 150).Comes(.1f + i * .3f)), Pic("🐌", x + 190, -380, 130).Comes(1)])));
    }

    /// <summary>
    /// Grandpa's tale of the seed goes page by page, and a quiz about six pairs of photos belongs
    /// to it. A pair has a key, the page from then, the page from now, a sentence for each and the
    /// speaker. Fox is only on the pages from now, with closed eyes like everywhere in the photos.
    /// </summary>
    public Node V4()
    {
        // All measures are parts of size, so the same cup works at 380 on its own and at 160 in a
        // crowd. The body is .8 of it, centred .45 above the ground, and so stands .05 above it.
        // The handle is drawn first, because the body has to cover its inner side. The height is
        // not a parameter; move the finished cup with At.
        static Node Cup(float x, float size) => Group("cup", x, Ground + size * .45f, size, size,
            Group("handle",
                size * .42f, 0, size * .4f, size * .45f,
                new Shape { Color = Color.Clear, Radius = size * .2f, Border = size * .09f, BorderColor = "#BFD3E8" }),
            Group("cup", 0, 0, size * .8f, size * .8f, new Shape { Color = Color.White, Bottom = "#D3E1F0", Radius = size * .14f, Shadow = 8 }),
            Pill("earth", 0, size * .36f, size * .8f, size * .13f, "#8A5A3C"),
            Pic("🧣", 0, -size * .06f, size * .6f));
        // The sole and the back come first, then the sleeper, and the front of the slipper last,
        // so that the puppy lies inside and not on top. Without a sleeper it is an empty slipper,
        // which is shown at .4 beside the grown dog to compare the two.
        static Node Slipper(params IEnumerable<IPiece?> sleeper) => AsOne(
        [
            Cut("M -560 0 L 560 0 Q 600 70 520 90 L -520 90 Q -600 70 -560 0 Z", 10, "#8A5A3C", "#63402A").At(0, -330), Cut("M -540 10 Q -600 -200 -470 -230 L 0 -150 L 0 10 Z", 14, "#D8465C", "#A92F47").At(0, -330),
            .. sleeper,
            Cut("M 40 10 C 30 -190 140 -330 330 -290 C 520 -250 590 -120 560 10 Z", 16, "#F0566A", "#B92F4A").At(0, -330), Oval(330, -70, 150, 120, "#FFF3C4", "#F2D58A"),
        ]);
        // The last page has to match its sentence: rows of 7, 5 and 4 cups make the sixteen that
        // Grandpa speaks of. The smallest cups, 160 wide, are drawn first and highest, at 330, and
        // the largest last and lowest, so the rows seem to come nearer.
        return SteppedTale.Then(new Intro_C8_L24_V4(), ChangingPhotos.Of(new C8_L24_V4_quiz(), Place.Garden,
                ("seed", Page(Place.Snow, Mood.Evening, Pic("🫴🏻", 0, -190, 900), Pic(Seed, 20, 60, 250)), Page(Place.Garden, Pic("🌻", -170, 20, 1000), Fox(400, 1.2f)),
                    "In January it was only a seed.", "Look at me now! Which way is the sun?", "pip"),
                ("puppy", Page(Place.Bedroom,
                    Slipper(Friend("🐕", 60, Pose.Sleep, 1.5f, -330).Floating().Meant()), Pic("💤", -330, 230, 260)),
                    Page(Place.LivingRoom, Friend("🐕", -260, Pose.Stand, 2).FacingRight(), Slipper().Sized(.4f).At(210, -215), Fox(660, 1.2f)),
                    "He slept in my slipper a year ago.", "Is there a bigger slipper?", "fox"),
                ("bird", Page(Place.Forest, Pic("🪺", 0, -170, 1000), Pic("🐥", 0, 200, 520)), Page(
                    Place.Forest,
                    Pic("🐦", -150, 130, 600),
                    Pic("💨", -560, 60, 260),
                    Fox(400, 1.2f)),
                    "In May it sat on the edge and said \"No, no, no\".", "Yes, yes, yes!", "rabbit"),
                ("caterpillar", Page(Place.Garden,
                    Pic("🥬", 230, -170, 560),
                    Pic("🐛", -150, -60, 700)), Page(Place.Garden, Fox(380, 1.25f, Pose.Hold, "🌸"), Pic("🦋", -200, 100, 640)),
                    "In June it ate my salad. In July it said sorry.", "I only need a little flower now.", "mouse"),
                ("cake", Candles(7), Candles(8, Friend("jun", -640, Pose.Shout, 1.35f).FacingRight(), Pic("💨", -330, 130, 230).Mirrored().Comes(.3f), Fox(730, 1.15f)), "A year ago Jun was seven.", "Jun's eight. Blow!", "mei"),
                ("baby", Page(Place.LivingRoom, Mood.Evening, Friend("👶🏻", -60, Pose.Crawl, 1.7f, -400).FacingRight(), Pic("🧸", 420, -250, 300)),
                    Page(Place.Park, Friend("👶🏻", 420, Pose.RideABike, 1.3f).FacingRight(), Friend("🐕", -130, Pose.Run, .9f).FacingRight(), Fox(-620, 1.15f, Pose.Run).FacingRight()),
                    "A year ago he couldn't walk.", "Now nobody can catch me!", "baby")),
            ("grandpa", "In winter I planted a seed in a cup. Nobody believed me.",
                Page(Place.Snow, Friend("grandpa", -300, Pose.Point, 1.15f).FacingRight(), Pic(Seed, 70, 215, 120).Moves(280, -60, 2.4f, .6f), Cup(280, 380))),
            ("grandpa", "In spring it peeped out and went in again.",
                Page(Place.Garden, Pic("🌱", 0, 210, 330).Moves(0, -60, 1.8f, .4f), Cup(0, 430), Pic("❄️", 40, 420, 130).Leaves(1.8f))),
            ("grandpa", "In summer it was taller than Snail. Then taller than me!",
                Page(Place.Garden,
                    Pic("🌻", 300, -180, 330).Moves(300, 70, .3f, 1.2f).Grows(2.7f, .3f, 1.2f),
                    Friend("snail", -60, size: 1.1f),
                    Friend("grandpa", -480, Pose.PointUp, .9f).FacingRight())),
            ("grandpa", "In autumn it bowed, and all the birds came to dinner.",
                Page(Place.Garden, Mood.Evening,
                    Pic("🌻", 60, 20, 820).Turns(-24, .4f, 1),
                    Pic("🐦", -980, 300, 190).Moves(-260, 200, 1, 1),
                    Pic("🐦", 980, 340, 190).Moves(210, 330, 1.4f, 1),
                    Pic("🐦", 980, 60, 190).Moves(400, 90, 1.8f, 1))),
            ("grandpa", "Now it's winter, and I have sixteen cups.",
                Page(Place.Snow,
                [
                    .. new[] { 160f, 210, 270 }.SelectMany((size, row) => SideBySide(new[] { 7, 5, 4 }[row], size * 1.16f)
                        .Select(x => AsOne(Cup(275 + x, size)).At(0, new[] { 330, 170, 0 }[row]))),
                    Friend("grandpa", -680, Pose.Cheer, 1.05f),
                ])));

        // Then and now share one cake, so that only the number of candles and the guests differ.
        // With a step of 74, eight candles span 518 and fit on the top layer, which is 630 wide;
        // ten would span 666 and stand beyond its edge. The layers are drawn from the table
        // upwards and the guests last, in front of the cake.
        static Node Candles(int years, params IEnumerable<IPiece?> who) => Page(Place.Party,
        [
            Table(60, Ground, 1040, 170),
            // Two layers on a plate.
            Oval(60, -170, 900, 70, "#FFFFFF", "#D5DFEC"), Box(60, -70, 760, 190, 50, "#FFB3C7", "#EE86A4"), Box(60, 26, 790, 74, 36, "#FFFDF6", "#F2E3D0"),
            Box(60, 100, 600, 130, 46, "#FFB3C7", "#EE86A4"), Box(60, 168, 630, 66, 32, "#FFFDF6", "#F2E3D0"),
            AsOne(SideBySide(6, 120).Select(x => Pic("🍓", 60 + x, 46, 84))),
            .. SideBySide(years, 74).Select(x => Pic("🕯️", 60 + x, 275, 190)),
            .. who,
        ]);
    }

    /// <summary>
    /// The camera tells its own story, with gaps to fill. An entry holds a sentence with its word
    /// in brackets, the wrong words, the page before the answer and the page after it. The last one
    /// has no bracketed word and shows the wall with all five photos.
    /// </summary>
    public Node V6()
    {
        // Its lens is its eye.
        static Node Me(float x, float size = 560, float y = -40) => Pic("📷", x, y, size, new Springy());
        // Large, soft and pink, from the corner.
        static Node Thumb(float x, float y, float size) => AsOne(
            Cut("M -190 -2400 L -190 20 C -190 170 -110 250 0 250 C 110 250 190 170 190 20 L 190 -2400 Z", 60, "#FFC3A8", "#EE9478"),
            Cut("M -112 60 C -112 170 -70 214 0 214 C 70 214 112 170 112 60 C 112 -10 60 -34 0 -34 C -60 -34 -112 -10 -112 60 Z", 24, "#FFE9E0", "#FBCDBB")).Sized(size).At(x, y);
        // Each print is 38 high and lies 38 above the one before, so there are no gaps. The
        // sideways shift is i * 37 % 50 - 25, which gives -25, 12, -1 and so on: it looks untidy
        // but is the same on every call, so the pile does not jump between the two pages. Fourteen
        // prints reach 533 above the ground, and the mouse stands at 540; change both together.
        static Node Pile(float x, int high) => AsOne(Enumerable.Range(0, high)
            .Select(i => AsOne(Box(0, 0, 380, 38, 8, Color.White, "#D5DEEA"), Box(0, 4, 350, 12, 4, Strong[i % Strong.Length])).At(x + i * 37 % 50 - 25, Ground + 20 + i * 38)));
        // The mask has the place and size of the framed garden, 1380 by 776, which is 1380 * .5625
        // rounded. It cuts the two figures and the thumb off at the photo's edge; if the frame
        // moves, the mask must follow. The thumb comes last and covers part of the picture.
        static Node Thumbs() => Page(Place.Paper, Framed(Page(Place.Garden), 0, 60, 1380),
            Group("photo", 0, 60, 1380, 776, new Mask { Radius = 10 },
                Friend("rabbit", -390, Pose.Mouth, 1.35f, -480).Feels(Feeling.Surprised).Meant(), Friend("fox", 20, Pose.Shrug, 1.45f, -480).Feels(Feeling.Surprised).Meant(),
                Thumb(440, -90, 1.25f).Turned(-32)));
        // The page after the answer usually carries the point of the joke. The photo of the ear is
        // the same enlarged Panda as before, now with Fox in it, and the fog lies over a photo of
        // Fox from the start. The fog has to stay 960 by 540, the size of that photo, or he would
        // show at the edges before it leaves.
        return GapTales.Of(new C8_L24_V6(), Place.Night,
            ("I'm Panda's camera. I never close my eye.",
                Page(Place.Room, Mood.Night, Table(0, Ground, 1000, 190, "#B98B5E"), Me(0, 640, 60), Pill("lid", -4, 34, 250, 250, "#3B4564").Comes(2.2f).Leaves(2.5f))),
            "I have pictures, but no words. Help me!",
            new("A [year] ago I was new, and I only saw thumbs.", "thumb, picture", Thumbs(),
                // Panda stands behind it, and his thumb lies on its eye.
                Page(Place.Garden, Friend("panda", -60, Pose.Stand, 1.5f, -330).Feels(Feeling.Happy).Meant(), Pic("📷", -60, -120, 760).Floating(), Thumb(0, 0, .62f).Turned(-52).At(330, -300).Moves(40, -160, .2f, .4f))),
            new("Then Panda [learned] to hold me, and I saw his ear.",
                "grew, won",
                Page(Place.Garden,
                    Friend("panda", -560, Pose.TakeAPhoto, 1.3f),
                    Panel("photo", 190, 60, 760, 480, Color.White, Photo(Page(Place.Garden, Friend("panda", -340, Pose.Stand, 3, -1950).Meant()), 0, 0, 710))),
                Page(Place.Garden, Panel("photo", 60, 20, 1060, 620, Color.White, Photo(Page(Place.Garden, Friend("panda", -340, Pose.Stand, 3, -1950).Meant(), Fox(420, 1.2f)), 0, 0, 1000)))),
            new("I [met] a giraffe. She didn't fit in the picture.", "grew, learned", Page(Place.Zoo, Friend("panda", -600, Pose.TakeAPhoto, 1.2f), Pic("🦒", 300, 0, 1500)),
                Page(Place.Zoo, Panel("photo", 60, 20, 1060, 620, Color.White, Photo(Page(Place.Zoo, Pic("🦒", -100, 900, 3400)), 0, 0, 1000)))),
            new("We [won] a prize for a picture of fog.", "grew, met",
                Page(Place.Museum,
                    Panel("frame", 60, 90, 1040, 620, "#C98E5C", Photo(Page(Place.Hills, Fox(0, 1.5f)), 0, 0, 960), Flat("fog", 0, 0, 960, 540, "#DCE3ECD8", 10)),
                    Pic("🏅", 560, -190, 260),
                    Friend("panda", -700, Pose.Hold, 1, holds: "📷").Feels(Feeling.Proud)),
                // Guess who stood in it.
                Page(Place.Museum,
                    Panel("frame", 60, 90, 1040, 620, "#C98E5C", Photo(Page(Place.Hills, Fox(0, 1.5f)), 0, 0, 960), Flat("fog", 0, 0, 960, 540, "#DCE3ECB0", 10).Leaves(1)),
                    Pic("🏅", 560, -190, 260))),
            new("My pile of pictures [grew] up to Panda's nose.",
                "won, met",
                Page(Place.Bedroom, Mood.Night, Friend("panda", -330, Pose.Shrug, 1.35f).FacingRight(), Pile(130, 14)),
                Page(Place.Bedroom, Mood.Night, Friend("panda", -330, Pose.Head, 1.35f).FacingRight().Feels(Feeling.Scared), AsOne(Pile(130, 14), Friend("mouse", 130, Pose.Cheer, .55f, Ground + 540).Meant()).Wobbles(3, .2f).Wobbles(3, 1))),
            new("In my best picture all your eyes were closed. It looked like love.", "", AllFive()));
    }

    /// <summary>
    /// Twelve questions with two right answers each. The names of the things are what answers are
    /// given by, so they have to differ across all the questions and must not contain a comma,
    /// because each pair is joined with one. Then is the picture shown once a thing has been found;
    /// it may be the same as the first.
    /// </summary>
    public Node V7()
    {
        (string Line, Backdrop Where, (string Name, Sprite Picture, Sprite Then)[] Two)[] asked =
        [
            ("Who won something?", new(Place.Park), [("Rabbit", Won, Doing("rabbit", Pose.Cheer)), ("pig", Doing("🐷", Pose.Hold, "🥇"), Doing("🐷", Pose.Dance))]),
            ("Who slept through it all?", new(Place.Bedroom, Mood.Night), [("Bear", Doing("bear", Pose.SleepInBed), Doing("bear", Pose.WakeUp)), ("cat", "sleeping-cat", "cat jumps")]),
            ("Who swam?", new(Place.River), [("Mei", Doing("mei", Pose.Swim), Doing("mei", Pose.Swim)), ("frog", Doing("🐸", Pose.Swim), Doing("🐸", Pose.Jump))]),
            ("Who laughed until they fell over?", new(Place.Playground),
                [("Zarir", Fallen("zarir"), Fallen("zarir")), ("Grandma", Fallen("grandma"), Fallen("grandma"))]),
            ("Who rode something?", new(Place.Street), [("Jun", Doing("jun", Pose.RideABike), Doing("jun", Pose.RideABike)), ("monkey", Doing("🐵", Pose.RideAHorse), Doing("🐵", Pose.RideAHorse))]),
            ("Who painted?", new(Place.Classroom), [("Panda", Doing("panda", Pose.Paint), Doing("panda", Pose.Paint)), ("koala", Doing("🐨", Pose.Paint), Doing("🐨", Pose.Paint))]),
            ("Who sang?", new(Place.Theatre), [("Pip", Doing("pip", Pose.Sing), Doing("pip", Pose.Sing)), ("robot", Doing("robot", Pose.Sing), Doing("robot", Pose.Sing))]),
            ("Who cooked?", new(Place.Kitchen), [("Dad", Doing("dad", Pose.Cook), Doing("dad", Pose.Eat)), ("chef", Doing("👨🏻‍🍳", Pose.Cook), Doing("👨🏻‍🍳", Pose.Cook))]),
            ("Who read a book?", new(Place.Library), [("Owl", Doing("owl", Pose.Read), Doing("owl", Pose.Read)), ("teacher", Doing("👩🏻‍🏫", Pose.Read), Doing("👩🏻‍🏫", Pose.Read))]),
            ("Who climbed up high?", new(Place.Mountains), [("Mouse", Doing("mouse", Pose.Climb), Doing("mouse", Pose.Climb)), ("tiger", Doing("🐯", Pose.Climb), Doing("🐯", Pose.Climb))]),
            ("Who took photos?", new(Place.Castle), [("Fox", Doing("fox", Pose.TakeAPhoto), Doing("fox", Pose.TakeAPhoto)), ("tourist", Doing("🧔🏻‍♂️", Pose.TakeAPhoto), Doing("🧔🏻‍♂️", Pose.TakeAPhoto))]),
            ("And who grew?", new(Place.Garden), [("baby", Doing("👶🏻", Pose.Cheer), Doing("👶🏻", Pose.Walk)), ("sunflower", "🌻", "🌻")]),
        ];
        // One measure for the group, its pictures, its signs and the spacing object further down;
        // they must agree for things to be placed by their true size.
        const float size = 500;
        (string Name, Sprite Picture, Sprite Then)[] all = [.. asked.SelectMany(a => a.Two)];
        // Problems and pictures are both made from asked and so have the same order: picture i
        // belongs to question i. Only the first place is shown at the start, the others wait in
        // Later, and so does the "right" part of every thing. The places are shifted by -100 and
        // 100 in turn, so that the view moves with each question.
        var part = new C8_L24_V7
        {
            rightAudio = Spoken("There they are!"),
            problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Two.Select(t => t.Name))))],
            // Each question is asked where it happened.
            pictures = [.. asked.Select((a, i) => View(a.Where, 1.25f, i % 2 * 200 - 100, 90)).Select((place, i) => i == 0 ? place : Later(place))],
            itemObjs =
            [
                .. all.Select(thing => Group(thing.Name, 0, 0, size, size,
                    new Shape { Color = Color.Clear },
                    Named("img", Pic(thing.Picture, 0, 0, size)),
                    Later("right", Group("", 0, 0, size, size,
                        new PopUp(),
                        Pic(thing.Then, 0, 0, size).Grows(1.12f).Hops(.2f, high: 60),
                        Pic("⭐", size * .3f, size * .42f, 120))),
                    WrongSign(size * .5f))),
            ],
        };
        // The places come first and the things after them, so that the things stand in front.
        // These are the same nodes that part holds, not copies, so what it does to them is seen
        // here. The four standing places alternate between the heights -110 and -70.
        return On(Place.Park, Scene(part,
        [
            .. part.pictures,
            AsOne(new SixAtOnce { Things = part.itemObjs, Size = size, Places = [.. SideBySide(4, 460).Select((x, i) => new Vector2(x, i % 2 * 40 - 110))] }),
            .. part.itemObjs,
        ]));
    }
}
