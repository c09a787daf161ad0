/*
 * Builds a lesson about a play rehearsal: its vocabulary, its pictures, and the pages for a story,
 * a spelling game at sea, a set of opposites and sentences with a gap. Paint runs when the module
 * loads and registers pictures under constant names; the word list and the pages then refer to
 * them by those names. Each page method creates a part object, composes scenes from small static
 * helpers that return nodes, and hands both to a shared builder. In the helpers a node listed
 * later lies in front of the earlier ones, so the order of a list is part of the picture.
 * Coordinates count from the middle of the page, with y growing upwards.
 */
using static Kestova.Camps.SleepyDragon;

namespace Kestova.Camps;

/// <summary>Only Pip comes to the rehearsal, so she plays everybody. There was strawberry jam on the timetable.</summary>
public sealed partial class C10_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Rehearsal day", "🎬");

    /// <summary>
    /// The position in this list goes with the number of the page: the first is Theatre, where V1
    /// plays, the seventh is Sea for V7, the eighth Room for V8 and the ninth Theatre for V9. A
    /// place put in or taken out in the middle shifts the ones after it. As an expression-bodied
    /// property it builds a new array on each read, so a change made to a returned array is lost.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Theatre,
        Place.Castle,
        Place.Classroom,
        Place.Theatre,
        Place.Street,
        Place.Sea,
        Place.Room,
        Place.Theatre,
    ];

    /// <summary>
    /// Nine names for nine Places, so the two lists must keep the same length and order. With this
    /// order the eighth page, the opposites in V8, gets "mei" and the ninth, V9, gets "jun".
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "owl", "owl", "owl", "panda", "owl", "mei", "jun"];

    /// <summary>
    /// Each entry gives the word, its picture, a sentence that uses it and a riddle that doesn't
    /// say it. The second argument is one of the constant picture names below, not the word itself:
    /// "bright" shows "spotlight", and "silent" shows "silent mouse".
    /// </summary>
    public override Word[] Words =>
    [
        new("rehearsal", Rehearsal, "At a rehearsal it's all right to make mistakes.", "We act, but there's no audience yet. What is it?"),
        new("actor", Actor, "An actor can be a king on Monday and a tree on Tuesday.", "Fox puts on a crown and speaks loudly. What is he?"),
        new("timetable", Timetable, "The timetable tells you when to come.", "It has lots of times on it, and today it has no jam."),
        new("entrance", Entrance, "We go in through the entrance.", "The audience comes through here. Where is it?"),
        new("bright", Bright, "The bright light follows the king.", "Mouse has to close her eyes. What's the lamp like?"),
        new("silent", Silent, "The theatre is silent before the play.", "You can hear a feather fall. What's the room like?"),
    ];

    /// <summary>
    /// A tuple pairs the text with the name of a picture, and a name can hold details, such as the
    /// time in "clock 3:30". V1 speaks these sentences again from its own strings, so a new wording
    /// here has to be carried over there by hand.
    /// </summary>
    public override Phrase[] Phrases => [("When are we going to practise the song?", "🎵"), ("At half past three.", "clock 3:30"), ("Louder, please!", "doing/grandpa/Listen")];

    /// <summary>
    /// A Phrase can come from a bare string or from a tuple with a picture, and this list mixes
    /// both. The literal "rehearsal" has the same value as the constant Rehearsal, so it means the
    /// picture painted under that name; if the constant changes, this one doesn't follow.
    /// </summary>
    public override Phrase[] Tale => ["Everybody comes to the rehearsal at a different time.", ("In the end Pip plays all the parts alone.", "rehearsal")];

    /// <summary>
    /// These strings are keys: Paint registers a picture under each of them except Bright, and Pic,
    /// Words and the pages use the same constant to show it. The value must stay unique, because
    /// two pictures under one key couldn't be told apart.
    /// </summary>
    const string Rehearsal = "rehearsal", Actor = "actor with a crown", Timetable = "timetable",
        Entrance = "entrance with an arrow", Silent = "silent mouse", Bright = "spotlight", Starry = "eyes full of stars",
        Jammy = "timetable with jam", Blinded = "bear in bright light", Crisp = "crisp", Leaves = "wig of leaves", Splashes = "splashes of paint", HorseHood = "horse's hood", PrincessHat = "princess's hat";

    static readonly Color Jam = "#C9283E", Red = "#A81E33";

    /// <summary>The actors come at three. With jam on it that's an eight.</summary>
    static Node[] Times(bool hasJam) =>
    [
        Flat("edge", 0, 0, 500, 590, "#24406B", 40),
        Flat("paper", 0, 0, 460, 550, "#FFFDF5", 30),
        // It closes the three from behind.
        .. hasJam ? new[] { Text("8", 138, -174, 171, 140, color: "#F2304C", weight: 800), Pill("drop", -207, 108, 18, 90, "#F2304C"), Pill("drop", -182, 112, 16, 44, "#F2304C") } : [],
        .. SideBySide(3, 170).SelectMany((y, i) => new[]
        {
            Text(new[] { "6", "4", "3" }[i], 124, -170, y, 110, color: "#24406B", weight: 800),
            Text(":00", 124, -40, y, 220, color: "#24406B", weight: 800),
            Pic(new Sprite[] { "👏", "🍞", "🎭" }[i], 145, y, 130),
        }),
    ];

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the module runs, so the
    /// names are registered before a page can ask for them. It must stay static, without parameters
    /// or result, and at least internal, or it won't compile. The pictures are given as lambdas, so
    /// this method hands over how to draw them. A new picture needs a constant above and a Paint
    /// call here.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The clean timetable and the jammy one come from the same method, so the paper, hours and
        // icons lie in exactly the same places. V1 depends on that when it changes one for the
        // other on the spot.
        Sprite.Paint(Timetable, () => Times(false));
        // With true, Times puts an 8 and two drops between the paper and the digits. The 8 stands
        // at (-174, 171), almost exactly where the 3 stands, and is larger, 138 against 124, so
        // red shows around the dark 3. After the digits in the list it would cover the 3, and the
        // joke with it.
        Sprite.Paint(Jammy, () => Times(true));
        // This picture contains another one by its name, Bright, with the bear in front of the
        // light. V7 shows it for the word "bright", while Words shows the lamp alone.
        Sprite.Paint(Blinded, () => [Pic(Bright, -110, 20, 380), Friend("bear", 150, Pose.Eyes, .85f, -270)]);
        // In the Cut paths y grows downwards, as in SVG, while Oval counts it upwards: the ears at
        // y 190 stand above a hood whose top is at -150 in its path. The ears come first so that
        // the hood covers their lower ends, and the eyes come last. Each pupil sits at .95 of the
        // eye's x, 128.25 instead of 135, so both look slightly inwards.
        Sprite.Paint(HorseHood, () =>
        [
            .. new[] { -165f, 165 }.SelectMany(x => new[] { Oval(x, 190, 120, 220, "#B9794A", "#8A5430"), Oval(x, 180, 56, 140, "#F4C9A8") }),
            Cut("M -270 250 Q -290 -140 0 -150 Q 290 -140 270 250 Q 150 130 0 130 Q -150 130 -270 250 Z", 34, "#C98552", "#96602F"),
            Cut("M -90 -130 Q -60 -270 30 -250 Q 130 -230 90 -110 Q 60 40 0 70 Q -70 30 -90 -130 Z", 26, "#5B3A2A", "#3E2519"),
            .. new[] { -135f, 135 }.SelectMany(x => new[] { Oval(x, 30, 80, 96, "#FFFFFF", "#E4ECF5"), Oval(x * .95f, 24, 46, 60, "#2B2140") }),
        ]);
        // The hat is centred on x = 10, not 0: its base runs from -170 to 190, and the tip and the
        // star are both at 10, so they have to move together. The veil is listed first to hang
        // behind the cone, and the band comes after the cone to cover its lower edge. The veil's
        // colours have a fourth pair of digits for opacity, so what is behind it shines through.
        Sprite.Paint(PrincessHat, () =>
        [
            Cut("M 20 -270 Q 260 -240 250 40 Q 250 190 290 280 Q 150 260 130 60 Z", 20, "#FFFFFFD0", "#E9D6FFD0"),
            Cut("M -170 230 L 10 -290 L 190 230 Q 10 290 -170 230 Z", 30, "#F58AC0", "#C9569A"),
            Cut("M -176 190 Q 10 260 196 190 L 204 240 Q 10 310 -184 240 Z", 14, "#FFD65C", "#E0A030"),
            Pic("⭐", 10, 20, 120),
        ]);
        Sprite.Paint(Starry, () => [Pic("⭐", -150, 0, 290), Pic("⭐", 150, 0, 290)]);
        // The stage is 130 high around y -220, so it reaches from -285 to -155. The actors' feet
        // at -230 are inside that strip, which makes them stand on the boards and not on their
        // front edge. Raising the stage means raising all three by the same amount.
        Sprite.Paint(Rehearsal, () =>
        [
            Flat("stage", 0, -220, 590, 130, "#C98E5C", 30),
            Friend("mei", -180, Pose.Read, .72f, -230, wears: Crown),
            Friend("bear", 20, Pose.Read, .68f, -230, wears: "cooks-hat"),
            Friend("jun", 200, Pose.Read, .7f, -230),
        ]);
        Sprite.Paint(Actor, () => [Pill("light", 0, 0, 590, 590, "#FFF0A8"), Friend("fox", 40, Pose.Bow, 1, -270, wears: Crown)]);
        Sprite.Paint(Entrance, () => [Pic("🚪", 90, 0, 560), Pic("shape arrow #57C568", -180, -20, 270)]);
        // Four blots with no background between them, because V8 lays this picture on the front of
        // Bear's yellow shirt for "dirty", and the yellow must still be seen around the paint.
        Sprite.Paint(Splashes, () =>
        [
            Pill("paint", -130, 110, 270, 200, "#7A5133"),
            Pill("paint", 140, -10, 230, 260, "#9B6BD6"),
            Pill("paint", -130, -150, 230, 180, "#3FAE5A"),
            Pill("paint", 130, 210, 150, 130, "#3D9BFF"),
        ]);
        // This one draws straight on a canvas of 512 instead of returning nodes. Its paths run
        // from 10 to 510, so they count from a corner and not from the middle as the other
        // pictures do; numbers can't be copied from one kind to the other.
        Sprite.Paint(Crisp, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 240 Q 60 90 250 110 Q 450 90 484 230 Q 510 400 330 400 Q 230 340 150 400 Q 10 400 30 240 Z", "#FFE08A", "#E8A93C");
            // Drawn after the fill, or the fill would hide it. The one path has two M commands, so
            // a single call gives two separate ridges.
            Drawn.Line(canvas, "M 90 240 Q 250 160 430 230 M 110 310 Q 250 240 410 310", "#D8922E90", 16);
        });
        // Eleven leaves stand on a circle of radius 222, the first at the top because its sine is
        // 0 and its cosine 1. Neighbours are about 125 apart and each is 150 wide, so they overlap
        // into a closed ring. The ring leaves a hole of radius 147 for the face and reaches out to
        // 297; fewer leaves or a larger circle would open gaps.
        Sprite.Paint(Leaves, () =>
        [
            .. Enumerable.Range(0, 11).Select(i => MathF.SinCos(i * MathF.Tau / 11)).Select(at => Oval(at.Sin * 222, at.Cos * 222, 150, 150, "#6CCB5F", "#3C9A45")),
            .. new[] { (-225, 60), (-100, 210), (130, 200), (225, -20) }.Select(at => Pic("🍎", at.Item1, at.Item2, 90).Floating()),
        ]);
        Sprite.Paint(Silent, () => [Friend("mouse", 0, Pose.Mouth, 1.75f, -290)]);
    }

    /// <summary>
    /// The tail and the figure are placed inside a group without a size of its own, so x moves both
    /// together. The tail comes first and lies behind. Its distance and width grow with size, at
    /// 1.8 to 378 and 576, but its height stays at -220. Callers that add At give x a second time,
    /// as in Tailed(-40, …).At(-40, 40).
    /// </summary>
    static Node Tailed(float x, Pose pose, float size, string who = "pip") => Group("dragon",
        x, 0, 0, 0,
        Pic(Tail, 210 * size, -220, 320 * size),
        Friend(who, 0, pose, size, wears: Hood));

    /// <summary>The theatre from the street, around a door that comes after it.</summary>
    static Node Front(float x, float width = 760) => AsOne(
    [
        Box(x, 50, width, 780, 10, "#F7C4A0", "#E8A37C"),
        Box(x, 440, width + 80, 90, 16, "#D0485A", "#9E2C3E"),
        .. Lamps(x, 440, width),
        Pic("🎭", x, 310, 150),
        .. width < 700 ? [] : new[] { Poster(x - width * .37f, 80, Actor), Poster(x + width * .37f, 80, "🐉") },
    ]);

    /// <summary>
    /// The cast cuts off the fraction, so the lamps keep their distance of 90 and only their number
    /// changes: the usual 760 gives 8 lamps, and the 690 in V9 gives 7. A width below 90 gives a
    /// count of 0.
    /// </summary>
    static IEnumerable<Node> Lamps(float x, float y, float width) => SideBySide((int)(width / 90), 90).Select(lamp => Pill("lamp", x + lamp, y, 46, 46, "#FFE68A"));

    /// <summary>
    /// The picture is 160 wide on paper of 180, which leaves 10 at each side. Front hangs two of
    /// these at .37 of its width from the middle: at 760 the outer edge is at about 371, inside the
    /// wall's 380. At 690 it would be at 345.3, past the wall's 345, and Front hangs no posters
    /// below 700.
    /// </summary>
    static Node Poster(float x, float y, Sprite star) => AsOne(Box(x, y, 180, 250, 12, "#FFFDF5", "#F3DFA8"), Pic(star, x, y + 10, 160));

    /// <summary>A board on its own feet.</summary>
    static Node Board(Sprite times, float x, float size) => AsOne(
    [
        .. new[] { -.24f, .24f }.Select(side => Flat("leg", x + size * side, Low + 70, 34, 150, "#24406B", 8)),
        Pic(times, x, Low + 70 + size * .49f, size),
    ]);

    // So far down feet may stand above the line that is spoken.
    const float Low = -385;

    // Each of her parts is played somewhere else.
    public Node V1()
    {
        // Gives each frame the same two numbers, so a page of the story is written only as its
        // lines and its picture. The first string of a line holds the speaker and, after a space,
        // a mood, as in "owl happy"; a frame with two speakers lists them in the order of their
        // talk.
        static Frame Seen((string Who, string Line)[] lines, Node page) => new(lines, 0, 1, page);
        // The frames are told in this order, and the joke needs it: Fox eats jam beside the clean
        // board, the jammy one comes up next, and the clock says eight when the guests arrive. In
        // the last frame both boards have the same x and size, and one leaves at 2.8 just as the
        // other appears. With different times there would be two boards at once, or none. Board
        // works out its own height: at size 620 its middle is -385 + 70 + 303.8, about -11.
        return MovingTales.Of(new C10_L09_V1(), new Backdrop(Place.Theatre), [],
            Seen([("owl happy", "Today is our rehearsal! It starts at three o'clock.")], Staged(new(Place.Castle),
                Clock(3, 0, -290, 200, 350),
                Board(Timetable, 160, 620),
                Friend("owl", -640, Pose.Point, 1.3f, Low),
                Friend("fox", 740, Pose.Eat, 1.1f, Low, JamSandwich))),
            Seen([("pip happy", "I'm here! Where are the other actors?")], Staged(new(Place.Meadow),
                AsOne(new Sprite[] { Crown, HorseHood, "cooks-hat" }.Zip(SideBySide(3, 370), (hat, x) => AsOne(Pic("🪑", x + 380, -130, 500), Pic(hat, x + 400, 20, 230)))),
                Friend("pip", -900, Pose.Run, 1.4f, Low).FacingRight().Moves(-560, Low, .2f, 1.2f))),
            Seen([("owl worried", "I wrote the time on the timetable, but nobody else has come.")], View(Place.Classroom, Mood.Day, 1.35f,
                Board(Jammy, 400, 780),
                Friend("owl", -420, Pose.Point, 1.45f, Low).FacingRight())),
            Seen([("pip friendly", "When are we going to practise the song?"), ("owl", "At half past three. That's now!")], Staged(new(Place.Meadow),
                Clock(3, 30, 0, 100, 560),
                Friend("pip", -580, Pose.Stand, 1.4f, Low),
                Friend("owl", 580, Pose.PointUp, 1.35f, Low))),
            Seen([("pip sings", "Sleep, little dragon, sleep!"), ("owl", "Louder, please!")], Staged(new(Place.Castle, Mood.Night),
                Glowing("🌕", 60, 270, 260),
                Friend("pip", -380, Pose.Sing, 1.45f, Low),
                Friend("owl", 450, Pose.Listen, 1.4f, Low))),
            Seen([("pip shouts", "I'm the king! Wake up, dragon!")], View(Place.Castle, Mood.Day, 2.2f, 0, 330, Friend("pip", 0, Pose.Shout, 2.3f, -760, wears: Crown))),
            Seen([("pip tired", "Yaaawn! I'm the dragon. Come back tomorrow!")], View(Place.Castle, Mood.Night, 1.9f, 300, 250,
                Glowing("🌕", -640, 200, 330), Tailed(0, Pose.SitOnTheGround, 1.8f).At(0, -40))),
            Seen([("pip happy", "Neigh! I'm the horse.")], View(Place.Meadow, Mood.Day, 1.3f,
                Pic("💨", -640, -230, 380).Comes(.6f), Friend("pip", -500, Pose.Run, 1.4f, Low, wears: HorseHood).FacingRight().Moves(0, Low, .1f, 1.2f), Near("bush", 850, -420, 620))),
            Seen([("pip friendly", "And I'm the princess.")], Tower(Friend("pip", 0, Pose.Hold, 1.8f, -560, "🌹", PrincessHat))),
            Seen([("pip tired", "And the baker, too!")], View(Place.Kitchen, Mood.Day, 1.5f,
                Friend("pip", 0, Pose.Hold, 1.8f, -540, "dough", "cooks-hat"), TableEdge(-340, "#FFD9A0"), Pic("flour", -560, -170, 480), Pic("🥐", 480, -270, 280), Pic("🍞", 750, -200, 380))),
            // With all that she has worn.
            Seen([("pip asleep", "Good … night …")], Staged(new(Place.Castle, Mood.Night),
                Friend("pip", 0, Pose.Sleep, 1.8f, -330), Pic(Crown, -740, -170, 260), Pic("cooks-hat", 740, -170, 270))),
            Seen([("fox friendly", "Good evening! Are we too early?")], Staged(new(Place.Castle, Mood.Evening),
                Clock(8, 0, 640, 210, 430),
                Friend("fox", -740, Pose.Wave, 1.1f, Low),
                Friend("bear", -385, Pose.Stand, 1, Low),
                Friend("mei", -30, Pose.Stand, 1, Low),
                Friend("jun", 290, Pose.Stand, 1, Low),
                Friend("pip", 650, Pose.Sleep, .9f, -360))),
            Seen([("owl", "The timetable says three, not eight!"), ("fox surprised", "That's an eight!")], Staged(new(Place.Castle, Mood.Evening),
                Board(Jammy, 0, 800),
                Friend("owl", -620, Pose.Point, 1.3f, Low),
                Friend("fox", 620, Pose.Point, 1.25f, Low))),
            Seen([("fox yummy", "Oh. It's a three with strawberry jam.")], Staged(new(Place.Castle, Mood.Evening),
                Board(Jammy, 0, 800).Leaves(2.8f),
                Board(Timetable, 0, 800).Appears(2.8f),
                Friend("owl", -620, Pose.Head, 1.3f, Low),
                Jammed(Friend("fox", 620, Pose.Shrug, 1.25f, Low).Feels(Feeling.Yummy)))));
    }

    /// <summary>A window high up in the castle, and whoever looks out.</summary>
    static Node Tower(Node who) => Page(Place.Castle, Mood.Evening,
    [
        Box(0, 0, 2000, 1100, 0, "#C9B6EA", "#9F8BCB"),
        .. InRows(21, 7, 330, 340).Select((at, i) => Box(at.X + i / 7 % 2 * 160, at.Y, 290, 110, 26, "#D8C8F4", "#B7A3DD")),
        Box(0, 70, 880, 920, 80, "#8A75B8", "#6F5C9C"),
        Group("room", 0, 70, 800, 840, new Mask { Radius = 60 }, Box(0, 0, 800, 840, 0, "#FFE3B0", "#F5B98A"), AsOne(who).At(0, -70)),
        .. new[] { -360, 360 }.Select(x => Stretched("scenery/curtain", x, 110, 240, 800)),
        Box(0, -345, 1040, 90, 24, "#E6DAFA", "#B7A3DD"),
        .. new[] { -420, 420 }.Select(x => Pic("🌷", x, -220, 210)),
    ]);

    static Node Seat(float x, float y) => Box(x, y, 222, 230, 60, "#C2303B", "#8F1F2A");

    static Node Day(string day, float x) => AsOne(Box(x, -325, 250, 70, 30, Color.Red), Text(day, 52, x, -325, 240, 70, Color.White, weight: 800));

    public Node V7()
    {
        // The builder receives this object, and the code further down reaches the ship through it.
        // The reads of m_ship and shipStartPos are marked as not null, so they have to stay after
        // the call that builds the game.
        var part = new C10_L09_V7();
        // Each entry has the word, some letters that don't occur in it, a picture and a clue:
        // "song" comes with e and t, which makes six letters in all. A new word needs extra
        // letters that it doesn't contain. The four words are written again as keys in Happens and
        // in the loop at the end, so a changed word must be changed in all three places.
        var words = SailingWords.Of(part, "🎭", "The actors are going home by ship. Spell well, and they'll stay dry!",
            [
                Friend("fox", -600, Pose.Bow, 1.1f, wears: Crown),
                Friend("owl", 0, Pose.Clap, 1.15f),
                Friend("bear", 480, Pose.Cheer, 1.05f, wears: "cooks-hat"),
            ],
            ("song", "et", SongSheet, "Pip sings it, and the dragon sleeps."),
            ("actor", "ei", Actor, "Today a king, tomorrow a tree! What is he?"),
            ("bright", "a", Blinded, "Bear needs sunglasses. What's the lamp like?"),
            ("silent", "o", Silent, "Not one squeak! What's Mouse like?"))
            .Happens(
                ("song", Page(Place.Sea, Friend("pip", -300, Pose.Sing, 1.5f), Tailed(420, Pose.Sleep, 1.05f, "fox"))),
                ("actor", Tower(Friend("fox", 0, Pose.Promise, 1.45f, -560, wears: PrincessHat))),
                ("bright", Page(Place.Sea, Mood.Night, Stretched(Beam, -80, 190, 820, 420).Turned(-12).Shining(), Pic(Lighthouse, -500, -20, 1000).Floating(), Friend("fox", 250, Pose.Stand, 1.2f).OnFace(Pic("🕶️", 0, 0, 0), .02f, .8f), Friend("owl", 620, Pose.Eyes, 1.2f))),
                ("silent", Page(Place.Castle, Mood.Night, Glowing("🌕", 380, 240, 420), Friend("🦉", -700, Pose.Fly, .95f, -40).Moves(380, -40, .1f, 1.8f), Tailed(-300, Pose.Sleep, 1.2f))));
        // The actors look over the rail. When that is under water, they swim.
        foreach (var (hits, ship) in part.m_ship!["images"].Children.Index().SkipLast(1))
        {
            // Here hits is the position of the ship's picture in the list. The crew sinks by 49
            // with each one, from -92 at 0 to -288 at 4, and from 5 on it stays at -350, where the
            // three swim. SkipLast leaves the last picture without a crew.
            var crew = Group("crew", 0, hits < 5 ? -92 - hits * 49 : -350, 0, 0, new Sprite[] { "🐻", "🦊", "🦉" }.Zip(SideBySide(3, 165), (actor, x) => Pic(actor, x, 165, 225)));
            // The crew leans with the ship, 0, 5, 10, 15 and then 20 degrees, and is level again
            // from 5 on, when it no longer stands on the deck.
            crew.Angle = hits < 5 ? hits * 5 : 0;
            // Adding to the single picture, and not to the list of pictures, leaves the collection
            // that the loop walks through unchanged. The crew also takes over whatever its picture
            // does.
            ship.Add(crew);
        }
        // Puts the ship's starting point on the origin of its parent, in place of whatever
        // position it had there.
        part.shipStartPos!.LocalPosition = Vector2.Zero;
        // With each word they are nearer to their home.
        foreach (var (i, word) in new[] { "song", "actor", "bright", "silent" }.Index())
            words[word].Add(AsOne(Oval(-900, -560, 700 + i * 130, 420 + i * 70, "#FFE7AE", "#F2C877"), Pic("🏡", -790, -320 + i * 20, 230 + i * 30))).Index = 0;
        // Each page now has an island with a house, and Index = 0 makes it the first child, so the
        // scene plays in front of it. It grows from word to word: the sand is 700 wide for "song",
        // then 830, 960 and 1090 for "silent", and the house goes from 230 to 320.
        return words;
    }

    /// <summary>
    /// One table feeds the whole page. Each row gives two words, two sentences and two half scenes;
    /// from it come first the story pages, one for each pair, and then the quiz with its cards and
    /// large pictures. The scenes themselves go into the story pages, so the quiz takes copies of
    /// them. The first word of a row also serves as a name in the quiz and must not occur twice.
    /// </summary>
    public Node V8()
    {
        // Each pair is played on both halves of the stage.
        (string One, string Line, string Other, string Then, Node Here, Node There)[] pairs =
        [
            ("bright", "The lamp is bright.", "dark", "Click! Now it's dark.",
                Half(new(Place.Theatre), Lamp(-230, -60, 480, 560), Friend("panda", 220, Pose.Stand, 1.05f).OnFace(Pic("🕶️", 0, 0, 0), .02f, .8f)),
                Half(new(Place.Theatre, Mood.Night), Flat("dark", 0, 0, 1300, 1500, "#0B1233D0", 0), Pic("👀", 60, 60, 330))),
            ("silent", "The fish is silent,", "noisy", "and the duck is noisy.",
                Half(new(Place.UnderSea), Pic("🐠", 0, 30, 560), Pic("🫧", 330, 250, 200)), Half(new(Place.Park), Friend("🦆", 0, Pose.Cheer, 1.6f).Trembles(), Pic("💥", -330, 190, 230), Pic("💥", 330, 220, 200))),
            ("early", "Pip came early,", "late", "and Fox came late.",
                Half(new(Place.Theatre), Hall(2, 30, "pip")),
                Half(new(Place.Theatre), Hall(3, 30, "pip", "mouse"), Friend("fox", 290, Pose.Run, .78f))),
            ("fast", "Rabbit is fast.", "slow", "Snail is … slow.",
                Half(new(Place.Park), Friend("rabbit", 60, Pose.Run, 1.05f), Pic("💨", -330, -200, 260)), Half(new(Place.Meadow), Friend("snail", 0, size: 1.6f).Moves(30, Ground, .1f, 3))),
            ("first", "You're first,", "last", "and I'm last.",
                Half(new(Place.Playground), Friend("rabbit", 0, Pose.Cheer, 1.05f), Pic("🥇", 0, -165, 200)), Half(new(Place.Playground, Mood.Evening), Plank(270, -90, 24, 510), Pic("🏁", 380, 100, 220), Friend("panda", -170, Pose.Crawl, .85f).Feels(Feeling.Tired))),
            ("full", "The basket was full. Then Bear sat next to it,", "empty", "and now it's empty.",
                Half(new(Place.Garden), Friend("bear", -200, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Hungry), Pic("basket-of-apples", 210, -150, 420)), Half(new(Place.Garden, Mood.Evening), Friend("bear", -200, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Content), Pic("🧺", 250, -150, 420))),
            ("asleep", "The dragon is asleep. CRUNCH!", "awake", "Now she's awake.",
                Half(new(Place.Castle, Mood.Night), Tailed(-40, Pose.Sleep, 1.05f).At(-40, 40), Pic("💤", 230, 160, 200)), Half(new(Place.Castle), Tailed(-80, Pose.WakeUp, 1.25f))),
            ("long", "This snake is long,", "short", "and this caterpillar is short.",
                Half(new(Place.Desert), AsOne(new Sprite[] { "🐭", "🐸", "🐰" }.Zip(SideBySide(3, 285), (guest, x) => Pic(guest, x - 100, -15, 210))), Stretched("long snake", 0, -110, 1010, 920)), Half(new(Place.Garden), Pic("🐛", 0, -110, 560))),
            ("clean", "This shirt was clean. Then came the paint.", "dirty", "Now it's dirty.",
                Half(new(Place.Room), Friend("bear", 0, Pose.Promise, 1.1f).Feels(Feeling.Proud).Dressed(Color.Yellow)), Half(new(Place.Room, Mood.Evening), Friend("bear", -40, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Dressed(Color.Yellow, front: Splashes), Pic("🪣", 330, -230, 260), Pic("🖌️", 330, -80, 230))),
        ];
        // The count comes from the table, so a new row needs no change here. The object has to
        // exist before the cards are made, because Word hands each of them its OnWordTapped.
        var part = new C10_L09_V8 { _wordCount = pairs.Length, quizText = "Take a word, and find its opposite." };
        // The spread runs the Select once and keeps the results. The scene below then takes the
        // same obj nodes that the part knows; a lazy query would build new ones each time it was
        // read.
        part.data = [.. pairs.Select((p, i) =>
        {
            // The recordings are fetched before the page is built because their lengths, in
            // seconds, decide when the second half comes and when the halves move.
            var (first, second) = (Spoken(p.Line), Spoken(p.Then));
            // The left half starts in the middle, at x 0, and has its target at -480. The right
            // half is already at its target, 480.
            var (one, other) = (Later(Signed("left", p.Here, p.One, 0)), Later(Signed("right", Beside(p.There), p.Other, 480)));
            // The first page waits a second before it speaks.
            var turn = first.Length + .5f + (i == 0 ? 1 : 0);
            // With a first sentence of 2 seconds and a second of 1.5, the right half is due at 2.5
            // and the move at 4. On the first page both are a second later, at 3.5 and 5. The
            // labels are looked up by the name "text", so the signs must keep a text under that
            // name.
            return new Data
            {
                txt = [p.Line, p.Then],
                sound = [first, second],
                obj = Group($"{p.One} {p.Other}", 0, 0, World.Width, World.Height,
                    // The first scene has the stage for itself, until its opposite comes.
                    p.Here.Children[0].Copy(),
                    new OppositeWord
                    {
                        textLeft = p.One,
                        textRight = p.Other,
                        tmpLeft = one["text"].Get<Label>(),
                        tmpRight = other["text"].Get<Label>(),
                        timeDelayedRight = turn,
                        timeDelayedMove = turn + second.Length,
                    },
                    one,
                    other,
                    Group("LeftTargetPos", -480, 0, 0, 0),
                    Group("RightTargetPos", 480, 0, 0, 0)),
            };
        })];
        // The grid has a variable of its own because it is needed in two places: it is filled as
        // the first child of the quiz, and each pair's large picture names it in its Instead.
        var grid = Group("grid", 0, 0, 0, 0);
        // Only the first pair stands open at the start; the others and the quiz are wrapped in
        // Later. In the quiz both cards of a pair carry the first word as their name, so the card
        // that reads "dark" is called "bright", and so is the group with the two large pictures.
        // That shared name is what ties the three together.
        return On(Place.Room, Scene(part,
        [
            .. part.data.Select((d, i) => i == 0 ? d.obj! : Later(d.obj!)),
            Later(Group("quiz", 0, 0, World.Width, World.Height,
            [
                grid.With(
                    new ThreePairs(),
                    Friend("fox", -770, Pose.Think, 1, -430), Friend("rabbit", 770, Pose.Shrug, 1, -430),
                    Group("left", -290, 40, 0, 0, pairs.Select(p => Word(p.One, p.One, "#FFE3E6"))),
                    Group("right", 290, 40, 0, 0, pairs.Select(p => Word(p.One, p.Other, "#DDF1FF")))),
                .. pairs.Select(p => Later(Group(p.One, 0, 0, World.Width, World.Height,
                    new Instead { of = grid },
                    Signed("one", p.Here.Copy(), p.One, -480),
                    Signed("other", Beside(p.There.Copy()), p.Other, 480)))),
            ])),
        ]));

        // The play begins at three. Who is there by then?
        static Node Hall(int hour, int minute, params string[] guests) => AsOne(
        [
            .. SideBySide(3, 300).Select(x => AsOne(Box(x, -110, 270, 400, 60, "#D93A48", "#9C2230"), Box(x, -265, 290, 110, 40, "#F0606C", "#B93040"))),
            .. guests.Zip(SideBySide(3, 300), (guest, x) => Friend(guest, x, Pose.Sit, .95f)),
            Clock(hour, minute, 0, 250, 270),
            Flat("paper", 320, 195, 280, 180, "#FFFDF5", 24),
            Text("3:00", 96, 320, 230, 270, color: "#24406B", weight: 800),
            Pic("🎭", 320, 150, 90),
        ]);

        // At x -480 and 480 two halves of 962 overlap by 2 in the middle, so no gap shows between
        // them. The mask cuts off what sticks out. The landscape must stay the first child,
        // because V8 copies Children[0] as the background of the whole page. The figures are a
        // little smaller and 130 higher, which leaves room for the sign at -308.
        static Node Half(Backdrop place, params IEnumerable<IPiece?> with) => Group("half", 0, 0, 962, World.Height, new Mask(), Landscape(place, 1.3f, 0, 150), AsOne(with).Sized(.94f).At(0, 130));

        // The line is a neighbour of the half and not its child, so the mask doesn't cut it. With
        // the half at 480 its middle falls on x 0 of the page, exactly on the seam.
        static Node Beside(Node half) => AsOne(half, Box(-480, 0, 14, World.Height, 0, Color.White));

        // The half comes first, so the sign and its word lie over the scene. V8 finds the word
        // again through the name of this group's text, and uses the same method for the story,
        // with "left" and "right", and for the quiz, with "one" and "other".
        static Node Signed(string name, Node half, string word, float x) => Group(name, x, 0, 962, World.Height,
            half,
            Flat("sign", 0, -308, 500, 108, "#FFFDF5", 40),
            Text(word, 88, 0, -308, 480, weight: 800));

        // Takes a name apart from the word it shows, because the right-hand card is named after
        // its partner. The white veil can't be touched, so a tap goes through it to the button. At
        // 1.6 a card is 544 wide; with the columns at -290 and 290 that leaves 36 between them. It
        // isn't static because it uses part.
        Node Word(string name, string word, Color colour) => Later(Panel(name, 0, 0, 340, 146, colour,
            new Button(),
            Text(word, 60, 0, 0, 320, weight: 800),
            Later(Group("mask", 0, 0, 340, 146, new Shape { Color = "#FFFFFFA0", Radius = 44, Touchable = false }))).Calls(part.OnWordTapped).Sized(1.6f));
    }

    // The play itself, at last: each sentence comes true on its page.
    public Node V9()
    {
        var part = new C10_L09_V9();
        // Each entry has a sentence with its answer in square brackets, the wrong words with
        // commas between them, the scene before the answer and the scene after it. An answer that
        // begins its sentence has a capital, and so do its wrong words, or the capital would give
        // it away: [Louder] stands against Later, Brighter and Colder. Things that stay keep their
        // numbers in both scenes, as the sun does at (-330, 210), so only what the word changes
        // seems to move.
        var quiz = part.OnPages(Place.Theatre,
            ("Fox is a great [actor].", "baker, driver, doctor",
                SentenceStages.AboveWords(new(Place.Theatre), Cloth(new(Place.Castle)), Friend("fox", 60, Pose.Promise, 1.15f, wears: Crown)),
                SentenceStages.AboveWords(new(Place.Theatre), Cloth(new(Place.Castle)), Friend("fox", 60, Pose.Bow, 1.15f, wears: Crown), AsOne(new[] { -420f, -270, 400, 560 }.Select((x, i) => Pic("🌹", x, 400, 190).Turned(70 - i * 50).Moves(x, -300 + i % 2 * 30, .1f + i * .1f, .6f))))),
            ("The sun is too [bright] for Owl.", "silent, loud, late",
                SentenceStages.AboveWords(new(Place.Beach), Glowing("☀️", -330, 210, 420), Friend("owl", 230, Pose.Eyes, 1.25f)),
                SentenceStages.AboveWords(new(Place.Beach), Glowing("☀️", -330, 210, 420), Friend("owl", 230, Pose.Cheer, 1.25f, wears: "👒").OnFace(Pic("🕶️", 0, 0, 0), .02f, .8f))),
            ("Look at the [timetable]. We begin at three.", "rehearsal, entrance, cape",
                SentenceStages.AboveWords(new(Place.Street), Pic(Jammy, 60, 50, 600), Friend("pip", -420, Pose.Point, 1.2f), Friend("fox", 560, Pose.Eat, 1.05f, holds: JamSandwich)),
                SentenceStages.AboveWords(new(Place.Street), Pic(Timetable, 60, 50, 600), Friend("pip", -420, Pose.Cheer, 1.2f), Jammed(Friend("fox", 560, Pose.Shrug, 1.05f).Feels(Feeling.Yummy)))),
            ("The queue starts at the [entrance].", "actor, timetable, rehearsal",
                SentenceStages.AboveWords(new(Place.Street), Front(-560, 690).At(0, -130), Stretched("scenery/door", -580, -145, 340, 460), Friend("mei", -180), Friend("panda", 160), Friend("rabbit", 480), Friend("snail", 800, size: .8f)),
                SentenceStages.AboveWords(new(Place.Street), Front(-560, 690).At(0, -130), Stretched("scenery/open door", -580, -145, 340, 460), Friend("snail", -230, size: .9f).Moves(-330, Ground, .1f, 3), Friend("mei", 90, Pose.Head), Friend("panda", 430, Pose.SitOnTheGround, 1).Feels(Feeling.Asleep), Pic("💤", 560, 250, 170).Comes(.4f), Friend("rabbit", 780, Pose.Head, .9f))),
            ("<by=grandpa>I can't hear you. [Louder], please!", "Later, Brighter, Colder",
                SentenceStages.AboveWords(new(Place.LivingRoom), Friend("grandpa", 380, Pose.Listen, 1.1f), Friend("mouse", -330, Pose.Sing, 1.3f)),
                SentenceStages.AboveWords(new(Place.LivingRoom), Friend("grandpa", 420, Pose.Ears, 1.1f).Feels(Feeling.Surprised), Friend("mouse", -430, Pose.PlayTheTrumpet, 1.5f), Pic("💥", 60, 200, 330).Comes(.2f))),
            ("It's [half] past three.", "quarter, five, ten",
                SentenceStages.AboveWords(new(Place.Classroom), Clock(3, 30, 60, 90, 560), Friend("pip", -480, Pose.Think, 1.2f)),
                SentenceStages.AboveWords(new(Place.Theatre), Cloth(new(Place.Meadow)), Clock(3, 30, 420, 80, 330), Friend("pip", -160, Pose.Sing, 1.35f), Pic("🎶", 170, 280, 160).Comes(.2f))),
            ("Run, Fox! You're [late]!", "early, silent, bright",
                SentenceStages.AboveWords(new(Place.Street, Mood.Evening), Pic(Timetable, 110, 70, 470), Clock(8, 0, 460, 80, 300), Friend("fox", -480, Pose.Eat, 1.1f, holds: JamSandwich)),
                SentenceStages.AboveWords(new(Place.Street, Mood.Evening), Pic(Timetable, 110, 70, 470), Clock(8, 0, 460, 80, 300), Friend("fox", -600, Pose.Run, 1.15f).FacingRight().Walks(-330, .1f), Pic(JamSandwich, -640, -290, 190))),
            ("When are we going to [practise] the dance?", "eat, wash, drink",
                SentenceStages.AboveWords(new(Place.Room), Friend("pip", -420, Pose.Ask, 1.2f), Friend("bear", 240, Pose.Kick, 1.05f, holds: "empty hands").Dressed(shoes: "#FF5FA8").Feels(Feeling.Worried).Wobbles(8, .2f).Wobbles(8, .9f), Pic("🎶", -90, 330, 210)),
                SentenceStages.AboveWords(new(Place.Room), Friend("pip", -330, Pose.Dance, 1.25f), Friend("bear", 380, Pose.Dance, 1.1f).Dressed(shoes: "#FF5FA8"), Pic("🎶", 60, 360, 200).Comes(.2f))),
            ("It isn't the real play. It's a [rehearsal].", "timetable, queue, costume",
                SentenceStages.AboveWords(new(Place.Theatre), Cloth(new(Place.Castle, Mood.Evening)), Friend("mei", -540, Pose.Read, 1, wears: HalfCrown), Friend("bear", -140, Pose.Read, .95f, wears: HalfHat), Friend("jun", 250, Pose.Read, 1, wears: HalfHood)),
                SentenceStages.AboveWords(new(Place.Theatre), Cloth(new(Place.Castle, Mood.Evening)), Friend("mei", -400, Pose.Whisper, 1, wears: HalfCrown), Friend("bear", 60, Pose.Head, .95f, wears: HalfHat).Feels(Feeling.Worried), Pic("❓", 300, 300, 200).Comes(.2f), Friend("jun", 500, Pose.Laugh, 1, wears: HalfHood))),
            ("Shh! Now everybody must be [silent].", "bright, louder, late",
                SentenceStages.AboveWords(new(Place.Theatre, Mood.Night), Cloth(new(Place.Castle, Mood.Night)), Friend("mouse", -60, Pose.Hush, 1.7f)),
                SentenceStages.AboveWords(new(Place.Theatre, Mood.Night), Cloth(new(Place.Castle, Mood.Night)), Friend("mouse", -430, Pose.Hush, 1.5f), Friend("fox", 300, Pose.Nose, 1.05f, wears: Crown).Feels(Feeling.Effort), Pic("🪶", 560, 400, 220).Moves(500, 90, .1f, 1.4f))));
        // The counter gets the same part as the quiz, together with the closing page that Fox
        // speaks on. The actors' feet are at -220, well above the seats at -470, which are listed
        // last and so stand in front of the stage. The castle cloth comes first, to hang behind
        // them all.
        return WithCounter(quiz, part, Page(Place.Theatre,
            [
                Cloth(new(Place.Castle)).Sized(1.25f).At(0, 60),
                Friend("mei", -680, Pose.Hold, 1, -220, JamSandwich),
                Friend("pip", -290, Pose.Hold, 1.05f, -220, JamSandwich),
                Pic(JamJar, 10, -110, 300),
                Friend("fox", 310, Pose.Hold, 1, -220, JamSandwich, Crown).Feels(Feeling.Yummy),
                Friend("bear", 700, Pose.Hold, .85f, -220, JamSandwich, "cooks-hat").Feels(Feeling.Yummy),
                // From behind they are dark before the bright stage.
                .. FullSeats(-470, "#2B1B3D"),
            ]))
            .Ends("fox", "Bravo! And now … jam for everybody!");
    }
}
