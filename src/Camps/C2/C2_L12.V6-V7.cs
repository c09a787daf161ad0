/*
 * Builds Pip's house, and two pages about the shapes of things: a talk in pictures at the house,
 * and a quiz in which Panda's guests get what they ask for. PipsHouse is drawn around its own
 * middle and then sized and placed, so V6 can show it from afar or go close to its door or window.
 * In V7 the pages are written first, with the things on them made by Thing, and the cards and
 * problems are then gathered from those pages. A new page therefore needs its line, shape and
 * answer in the same entry.
 */
namespace Kestova.Camps;

// Pip's house in the snow, and a café at night.
public sealed partial class C2_L12
{
    /// <summary>Made of a square, a triangle, a rectangle and a circle.</summary>
    static Node PipsHouse(float x, float y, float size, bool open = false) => AsOne(
    [
        Box(0, -110, 640, 640, 20, "#FFE2A3", "#F2BD6B"),
        .. Enumerable.Range(0, 14).Select(i => Box((i % 2 == 0 ? -1 : 1) * (i / 2 % 2 == 0 ? 250 : 205), 130 - i / 2 * 84, 92, 44, 12, "#F6C778", "#E5A654")),
        Cut("M -420 0 L 0 -430 L 420 0 Z", 46, "#F0655A", "#C23F42").At(0, 190),
        // It has snowed.
        Cut("M -176 -250 L 0 -430 L 176 -250 Q 140 -190 96 -236 Q 50 -160 0 -226 Q -56 -170 -100 -236 Q -140 -196 -176 -250 Z", 46, "#FFFFFF", "#DCEBFA").At(0, 190),
        Oval(0, 60, 230, 230, Color.White, "#E6D9C4"), Oval(0, 60, 184, 184, "#8ED4FF", "#3D9BE8"), Pic("🐭", 0, 50, 130),
        Box(0, -280, 224, 320, 14, "#8A5A3C", "#6A4230"), Box(0, -286, 190, 300, 8, open ? "#FFF1B8" : "#C98552", open ? "#FFD46A" : "#A8683C"), open ? null : Oval(62, -290, 30, 30, "#FFD84D"),
    ]).Sized(size).At(x, y);

    /// <summary>
    /// Runs as the module is loaded, so that the parcel is there under its name when V7 asks for it
    /// as the square that Rabbit could be given.
    /// </summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void PaintParcel() => Sprite.Paint("flat parcel", () =>
        [Box(0, 0, 540, 540, 30, "#6FB7FF", "#3F8FE8"), Box(0, 0, 80, 540, 0, "#FFE27A", "#F2B53A"), Box(0, 0, 540, 80, 0, "#FFE27A", "#F2B53A"), Oval(0, 0, 130, 130, "#FFF3B8", "#F2B53A")]);

    /// <summary>
    /// Pip asks and Fox answers, and for an answer the house is so large that the thing in question
    /// fills the view. The window is 60 above the house's middle, so at size 2.3 and y -120 it is
    /// at 2.3 * 60 - 120 = 18, nearly the middle of the page. Whoever changes the size of a house
    /// has to work out its place again.
    /// </summary>
    public Node V6() => TalkInPictures(
        View(Place.Snow, 1.2f, 0, 60, PipsHouse(0, 0, .86f, open: true), Friend("fox", -640, Pose.Laugh, 1.2f, NearFeet), Friend("pip", 620, Pose.Laugh, 1.3f, NearFeet)),
        ("pip", "This is my house. What shape is the door?", View(Place.Snow, 1.1f, 0, 60, PipsHouse(-170, 0, .86f), Friend("pip", 560, Pose.Point, 1.5f, NearFeet))),
        // He tries it out.
        ("fox", "The door is a rectangle.", View(Place.Snow, 1.9f, 200, PipsHouse(-300, 380, 2), Friend("fox", 400, Pose.Point, 1.6f, -560).Feels(Feeling.Proud))),
        ("pip", "Yes! And what shape is the window?", View(Place.Snow, 1.3f, -200, 60, PipsHouse(360, 0, .86f), Friend("pip", -430, Pose.PointUp, 1.6f, NearFeet).FacingRight())),
        ("fox", "The window is a circle.", View(Place.Snow, 2.2f, 0, 60, PipsHouse(-250, -120, 2.3f), Friend("fox", 560, Pose.Cheer, 1.45f, -560))),
        ("pip", "I have two triangles. Where are they?", View(Place.Snow, 1.4f, 100, PipsHouse(560, -40, .8f), Friend("fox", -560, Pose.Think, 1.35f, NearFeet).FacingRight(), Friend("pip", -60, Pose.Shrug, 1.4f, NearFeet).Feels(Feeling.Laughs))),
        // From up there the snow comes down.
        ("fox", "One is the roof.", View(Place.Snow, 1.6f, -100, PipsHouse(0, -430, 1.25f), Friend("fox", -620, Pose.PointUp, 1.3f, NearFeet).FacingRight(),
            Near("snow", 300, 380, 330).Moves(330, -300, .5f, .5f).Sounds("fx:bounce", 1), Friend("🐦", 0, Pose.Sit, .6f, 215).Floating())),
        ("fox laughs", "And one is … your nose, Pip!",
            View(Place.Snow, 2.4f, 100, 60, Friend("pip", 230, Pose.Shoulders, 2.6f, -960).Feels(Feeling.Surprised).Behind(Stroke("M -58 -40 L 58 -40 L 0 62 Z", 15, "#F23B4E").Wobbles(12, .6f), .13f, .1f), Friend("fox", -560, Pose.Laugh, 1.5f, -560))));

    // Panda has guests, and each shape is something that he gives away.
    public Node V7()
    {
        // The text may be 310 wide in a pill of 330, which leaves 10 free on either side for a
        // long word such as rectangle.
        static Node Word(string shape, float y, Color color) => Pill("", 0, y, 330, 84, color, Text(shape, 58, 0, 0, 310, weight: 800));
        // Its word hangs at that height.
        static Node Thing(string shape, Sprite look, float x, float y, float size, float word, params IEnumerable<IPiece?> then)
        {
            // Pieces inside the group are placed from its middle, so y is taken off to reach a
            // height on the page. For a thing at y 5 the upper word is at 415 within the group,
            // for one at -190 at 610, and both are seen at 420.
            var (waits, above) = (Pic(look, 0, 0, size), 420 - y);
            // The inner group at (-x, -y) undoes the place of the outer one, so what happens can
            // be written in the page's own numbers: the mouse at 690 belongs to a biscuit that is
            // at 690, too. Instead points at the picture that waits, so it has to be the same node
            // and not a new one. The name "Text" is what V7 later knows its cards by.
            return Group(shape, x, y, size, size,
                new Shape { Color = Color.Clear },
                waits,
                Named("Text", Word(shape, word - y, Color.White)),
                // What happens is placed as on any page.
                Later("right", Group("", 0, 0, 0, 0, new Instead { of = waits }, Group("", -x, -y, 0, 0, then), Word(shape, above, "#A6E8A0"), Pic("✅", -180, above, 100, new PopUp()))),
                WrongSign(size * .6f));
        }
        // At 370 high and y 5 its lower edge is at -180, within the table top, which reaches from
        // -220 to -160. The word at -270 is then on the front of the table. If the table moves,
        // these numbers must move with it.
        static Node OnTheTable(string shape, Sprite look, float x, params IEnumerable<IPiece?> then) => Thing(shape, look, x, 5, 370, -270, then);
        // Goes into a page before the things, or it would cover them and their words.
        static Node Table() => AsOne(Plank(270, -350, 1300, 320), Plank(270, -190, 1360, 60, "#F9D9AE"));
        // The same place and size on every page, so that Panda seems to stay while the rest
        // changes; just the pose is chosen.
        static Node Panda(Pose pose) => Friend("panda", -700, pose, 1.35f, NearFeet).FacingRight();
        (string Line, string Shape, string Answer, Node Page)[] asked =
        [
            ("Be careful, Fox! It's hot.", "triangle", "<by=fox>My pizza is a triangle.", View(Place.Garden, Mood.Night, 1.2f, 0, 60, Near("fairy lights", 0, 400, 1900), Panda(Pose.Explain), Table(),
                OnTheTable("triangle", "🍕", -150, Friend("fox", -150, Pose.Eat, 1.25f, -450, "🍕").Feels(Feeling.Spicy), Pic("🔥", 60, 200, 170).Comes(.3f)),
                OnTheTable("rectangle", "🍫", 270), OnTheTable("circle", "🍩", 690))),
            ("Mouse wants to eat it, and it's round.", "circle", "<by=mouse>Yum! My biscuit is a circle.", View(Place.Kitchen, 1.4f, 200, 60, Panda(Pose.Beckon), Table(),
                OnTheTable("triangle", "🍕", -150), OnTheTable("rectangle", "🍫", 270),
                OnTheTable("circle", "🍪", 690, Friend("mouse", 690, Pose.Eat, 1.35f, -450, "🍪").Round(1).Feels(Feeling.Yummy)))),
            ("It's for you, Rabbit. I love you!", "heart", "<by=rabbit>Thank you! I like hearts.", View(Place.Mountains, Mood.Evening, 1.5f, -200, 60, Panda(Pose.Shrug),
                Thing("triangle", "plain tent", 600, -190, 420, 60),
                Thing("heart", "💝", 150, -220, 340, 20, Friend("rabbit", 150, Pose.Hold, 1.25f, NearFeet, "💝").Feels(Feeling.Shy), Pic("❤️", 370, 250, 150).Comes(.3f)),
                Thing("square", "flat parcel", -250, -220, 320, 20))),
            ("Ding dong! Are you at home, Mouse?", "rectangle", "<by=mouse>Yes! My door is a rectangle.", View(Place.Street, Mood.Night, 1.5f, 0, 60,
                Box(340, 120, 1340, 1060, 30, "#7F8AD6", "#5C64AE"), Near("flower tub", 590, -330, 330), Panda(Pose.Listen),
                Thing("circle", "🕐", -120, 60, 330, 290),
                Thing("rectangle", "plain door", 290, -130, 580, 230, Box(290, -130, 330, 540, 12, "#FFF1B8", "#FFD46A"), Friend("mouse", 290, Pose.Wave, 1.1f, -400).Feels(Feeling.Happy), Box(95, -130, 70, 560, 10, "#C98552", "#A8683C")),
                Thing("heart", "❤️", 710, 60, 330, 290))),
            ("Fox is outside! I want to see him.", "square", "The window is a square.", View(Place.LivingRoom, Mood.Evening, 1.3f, 200, 60, Panda(Pose.Think),
                Thing("circle", "🕐", -230, 80, 380, -170), Thing("triangle", "📐", 230, 80, 380, -170),
                Thing("square", "🪟", 690, 80, 440, -200, Box(690, 80, 440, 440, 30, "#31477F", "#1E2C58"), Group("out there", 690, 80, 440, 440, new Mask { Radius = 30 }, Friend("fox", 0, Pose.Wave, .75f, -280)))).Bare()),
        ];
        // Cards are the direct children of a page that have a piece called "Text", three on each
        // of the five pages. A thing that is wrapped in another group would not be found and could
        // not be chosen as a card.
        Node[] cards = [.. asked.SelectMany(a => a.Page.Children.Where(piece => piece.Child("Text") is not null))];
        // A card gets the answer of the page that asks for its shape, whichever page it is on: the
        // triangle beside the biscuit has the sentence about Fox's pizza, too. This works because
        // each shape is asked for exactly once. Two pages with one shape would both get the first
        // one's answer, and a card whose shape nobody asks for makes First throw.
        var part = new C2_L12_V7
        {
            cards = [.. cards.Select(card => (Card: card, asked.First(a => a.Shape == card.Name).Answer)).Select(c => new Card
            {
                _identifier = c.Card.Name,
                _rightdescription = c.Answer,
                _rightaudio = Spoken(c.Answer),
            })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Shape))],
            cardTransList = cards,
        };
        // Pages and problems both come from asked in its order, so question i is shown with page
        // i.
        return On(Place.Garden, Scene(part, WithEachQuestion(asked.Select(a => a.Page)).Fill()));
    }
}
