/*
 * A round of visits is built here as ten pages, each with one line and one picture. V3 keeps both
 * in one table, gives the lines to Tell and puts the pictures into one container, where C1_L17_V3
 * finds them by section number. The first eight pages are four pairs of question and answer, which
 * the part runs together; the last two stand alone. The picture methods only build nodes, and Card
 * and Cloth are shared among them.
 */
namespace Kestova.Camps;

// Pip visits everybody, and everybody has a reason.
public sealed partial class C1_L17
{
    /// <summary>
    /// The order is a rule of the part: up to section 7 an even one is a question and goes on by
    /// itself, and an odd one is its answer and brings the buttons. Heard again, section 7 starts
    /// from 6, but 8 starts from 8. Another pair needs a new LastAnswer in the part.
    /// </summary>
    public Node V3()
    {
        var part = new C1_L17_V3();
        ((string Who, string Line) Talk, Node Page)[] pages =
        [
            (("pip", "Hello, Rabbit! How are you?"), OverTheFence()),
            (("rabbit", "I'm tired. Good night, Pip!"), PipIsAPillow()),
            (("pip", "Hello, Bear! Are you hungry?"), AtTheEmptyTable()),
            (("bear", "Yes, I am! I want ten cakes."), TenCakes()),
            (("pip", "Hello, Zarir! Are you happy?"), TheHouseOfCards()),
            (("zarir", "No! I'm angry. My cards!"), CardsEverywhere()),
            (("pip", "Hello, Mouse! Are you sad?"), UnderALeaf()),
            (("mouse", "No! I'm scared of the rain!"), UnderOneUmbrella()),
            (("fox", "I'm Fox, and I'm always happy!"), TheBananaSkin()),
            (("fox", "And you? How are you today?"), FoxAsksUs()),
        ];
        // Lines and pictures are taken from the same table, so line i and page i belong together.
        Tell(part, [.. pages.Select(p => p.Talk)]);
        // The part looks for Node[0].Child(sectionNo), so this container must be the first child,
        // with nothing in it but the pages in their order. Only the first page is there from the
        // start.
        return Scene(part, new Node("pages") { With = { pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)) } }.Fill());
    }

    // She waters her own shoes.
    static Node OverTheFence() => View(Place.Garden, 1.2f, 0, 40,
        Friend("pip", -420, Pose.Wave, 1, -250),
        Furniture("white fence", -420, -270, 1.3f),
        Friend("rabbit", 420, Pose.Water, 1.35f, -460).Feels(Feeling.Tired),
        Near("wildflowers", -820, -420, 620));

    // She falls asleep on her feet.
    static Node PipIsAPillow() => View(Place.Garden, 1.7f, -300, 40,
        Friend("pip", -330, Pose.Stand, 1.6f, -700).Feels(Feeling.Surprised).Looks(6, -8),
        Friend("rabbit", 420, Pose.Stand, 1.9f, -780).Feels(Feeling.Asleep).Turns(26, .1f, .6f),
        Pic("💤", 480, 400, 170).Comes(.8f),
        Pic("🦋", -700, 240, 130));

    /// <summary>
    /// The cloth hides the bear from y -240 down. Plate and ant come after it, and the ant's feet
    /// at -255 are on the plate, whose middle is at -260.
    /// </summary>
    static Node AtTheEmptyTable() => View(Place.Kitchen, 1.3f, 0, 60,
        Friend("bear", 260, Pose.Mouth, 1.5f, -560).Feels(Feeling.Hungry).Looks(0, 8),
        Cloth(260, -240, 1150, "#FFF6E8", "#A9D8F5"),
        Oval(260, -260, 420, 70, "#FFFFFF", "#C9D6E8"),
        Friend("🐜", 260, Pose.Stand, .5f, -255),
        Friend("pip", -640, Pose.Wave, 1.2f, -440)).Bare(Furnishing.Fridge);

    // One on the other, as high as the room.
    static Node TenCakes() => View(Place.Kitchen, 1.15f, 140, -40,
    [
        Friend("bear", 420, Pose.Hug, 1.3f, -430).Feels(Feeling.Yummy).Looks(-6, -8),
        .. Enumerable.Range(0, 10).Select(i => Pic("🍰", 60 + i % 3 * 16, -170 + i * 62, 200).Comes(.1f + i * .1f)),
        Friend("pip", -560, Pose.Head, 1.1f, -400).Feels(Feeling.Surprised).Looks(8, -8),
    ]);

    // She waves so hard that there is a wind.
    static Node TheHouseOfCards() => View(Place.LivingRoom, Mood.Evening, 1.3f, -200, 40,
    [
        Friend("zarir", 500, Pose.SitOnTheGround, 1.4f, -420).Feels(Feeling.Angry),
        .. CardHouse().Select((card, i) => card.Moves(-230 + i * 80, 380 - i % 3 * 170, .9f + i * .08f, 2).Turns(i * 70, .9f, 2)),
        Friend("pip", -620, Pose.Wave, 1.3f, -440).Feels(Feeling.Happy),
    ]).Bare(Furnishing.Sofa);

    /// <summary>
    /// Four cards below and two above lean left and right in turn. TheHouseOfCards counts through
    /// them in this order and sends each to a place of its own: card 5 sets out at 1.3 seconds for
    /// x 170, y 40. More cards would fly further right and later.
    /// </summary>
    static Node[] CardHouse() =>
    [
        .. SideBySide(4, 120).Select(x => x - 60).Select((x, i) => Card(x, -300, i % 2 == 0 ? -16 : 16)),
        .. SideBySide(2, 120).Select(x => x - 60).Select((x, i) => Card(x, -130, i % 2 == 0 ? -16 : 16)),
    ];

    /// <summary>
    /// The turn also chooses the face: above 0 it is the joker, at 0 or below the other card. So
    /// the two kinds take turns in the house, where the turns are -16 and 16.
    /// </summary>
    static Node Card(float x, float y, float turn) => Pic(turn > 0 ? "🃏" : "🎴", x, y, 190).Turned(turn);

    static Node CardsEverywhere() => View(Place.LivingRoom, Mood.Evening, 1.7f, 200, 60,
        Furniture("sofa", -640, -330, 1.8f),
        Friend("pip", -620, Pose.Laugh, 1.1f, -330),
        Friend("zarir", 220, Pose.Shout, 1.75f, -680).Feels(Feeling.Angry).OnFace(Card(0, 0, 12), -.42f, .5f),
        // They stick to his tail.
        Card(620, -260, 20), Card(700, -120, -14), Card(760, 20, 30), Card(690, 130, 8)).Bare(Furnishing.Sofa);

    /// <summary>
    /// The stalk goes up 480 from y -210 and so ends at 270, exactly where the leaf has its middle.
    /// Move both together. The mouse comes between them, in front of the stalk and under the leaf.
    /// </summary>
    static Node UnderALeaf() => View(Place.Street, Mood.Rain, 1.4f, 200, 60,
        Stroke("M 0 0 Q 30 -200 0 -480", 26, "#4E9A46").At(420, -210),
        Friend("mouse", 420, Pose.Hold, 1.5f, -520).Feels(Feeling.Scared).Looks(0, -8),
        Cut("M -440 60 C -330 -190 330 -190 440 60 C 260 -10 140 40 0 0 C -140 40 -260 -10 -440 60 Z", 20, "#8FD95E", "#3F9A4C").At(420, 270),
        Friend("pip", -500, Pose.Shelter, 1.3f, -400).FacingRight());

    // The frog doesn't understand them.
    static Node UnderOneUmbrella() => View(Place.Street, Mood.Rain, 1.8f, -200, 100,
        Pic("☂️", -60, 200, 1250).Floating(),
        Together("mouse", Pose.Hug, "pip", -60, 1.5f, -600),
        Oval(660, -320, 560, 90, "#A9DCF7", "#7BB4E0"),
        Friend("🐸", 660, Pose.Dance, .8f, -330).Feels(Feeling.Laughs));

    /// <summary>
    /// Fox sets out after .1 seconds and dances for 1.1, so he arrives at 1.2, just when he falls;
    /// change these numbers together. The branch goes from x 1000 left to 500 at y 60, and the
    /// monkey's feet at 75 rest on it.
    /// </summary>
    static Node TheBananaSkin() => View(Place.Hills, 1.2f, 0, -60,
        C1_L01.Rainbow(),
        Pic("banana-skin", 330, -340, 260),
        Friend("fox", -500, Pose.Dance, 1.2f, -330).Feels(Feeling.Laughs).Moves(150, -330, .1f, 1.1f).Does(Pose.Fall, 1.2f),
        Stroke("M 0 0 C -200 -30 -300 20 -500 0", 54, "#9A6A4C", "#6E4434").At(1000, 60),
        Friend("🐒", 760, Pose.Hold, .9f, 75, "🍌").Feels(Feeling.Laughs),
        Near("wildflowers", -800, -420, 620));

    /// <summary>
    /// The skin from the page before is now on his face. This page has no partner, so only its own
    /// line is heard again.
    /// </summary>
    static Node FoxAsksUs() => View(Place.Hills, Mood.Evening, 1.5f, 200, 0,
        Friend("fox", 0, Pose.Ask, 2, -860).Feels(Feeling.Happy).OnFace(Pic("banana-skin", 0, 0, 0), -.43f, .5f),
        Near("wildflowers", -720, -330, 800),
        Near("flowers", 780, -360, 640));

    /// <summary>A table under its cloth, seen from where the food comes from.</summary>
    static Node Cloth(float x, float top, int width, Color upper, Color lower) =>
        Cut($"M {-width / 2 + 70} 0 H {width / 2 - 70} L {width / 2} 600 H {-width / 2} Z", 20, upper, lower).At(x, top);
}
