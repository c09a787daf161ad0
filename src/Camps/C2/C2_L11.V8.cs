/*
 * Builds ten questions, each on a page of its own, and a quiet night scene to end on. The small
 * builders make things that can be touched: each calls its local function twice, once for the look
 * that waits and once for the look when found. The name of a thing is its reading or number as
 * text, and a question finds its answer by that name. V8 puts the pages together, hands them to
 * AskOnPages and wraps the quiz in WithCounter.
 */
namespace Kestova.Camps;

// Everybody goes on the scales, and Octopus never comes down.
public sealed partial class C2_L11
{
    /// <summary>Somebody has been weighed and dances when found.</summary>
    static Node OnScales(string reading, float x, Func<Pose, Node> who, params IEnumerable<IPiece?> more)
    {
        // Takes a pose so that the same guest can be built twice, standing and cheering, each time
        // on its own scales. The guest must be placed around 0, 0, because Weighed moves the whole
        // group to x.
        Node Stand(Pose pose) => Weighed(reading, x, -110, 500, who(pose));
        // The reading is also the name, so "12 kg" on the scales is what the question's answer "12
        // kg" must match. What is passed in more shows only with the cheering guest, as the hen's
        // egg does.
        return Spot(reading, x, -40, 480, 640, Stand(Pose.Stand), [Stand(Pose.Cheer).Wobbles(5, .1f).Wobbles(5, .7f), .. more]);
    }

    /// <summary>
    /// The number is both painted on the sail and used as the name: Sail(11, 625, "mouse") answers
    /// the question whose answer is "11".
    /// </summary>
    static Node Sail(int number, float x, string captain)
    {
        // The order is the depth. The captain comes after the boat and before its front, so he
        // sits inside it; put last, he would stand before the hull.
        Node Boat() => Group("boat", x, -20, 0, 0,
            Box(0, 60, 24, 520, 8, "#A9704A"),
            Cut("M 0 -460 V 0 H -330 Z", 20, "#FFFFFF", "#DCE6F5").At(-20, -90),
            Text($"{number}", 170, -130, 0, 240, 220, Color.Blue, weight: 800),
            Pic("scenery/rowing boat", 0, -210, 600).Floating(),
            Friend(captain, 165, Pose.Stand, .6f, -230),
            Pic("scenery/rowing boat front", 0, -210, 600).Floating());
        return Spot($"{number}", x, 20, 520, 700, Boat(), Boat().Bobs(0, 50, .1f, .5f).Wobbles(5, .1f).Wobbles(5, 1.1f));
    }

    /// <summary>A bathing hut with its number over the door, and somebody in it.</summary>
    static Node Hut(int number, float x, Color color, string who)
    {
        // The roof's path already contains x, so At only lifts it. The walls reach up to -130 +
        // 280 = 150 and the eaves lie at 140, which leaves no gap between them.
        Node House() => AsOne(
            Box(x, -130, 420, 560, 16, color, color.Darker(.15f)), Box(x - 155, -130, 60, 560, 0, "#FFFFFFC0"), Box(x + 155, -130, 60, 560, 0, "#FFFFFFC0"),
            Cut($"M {Point(x - 260, 0)} L {Point(x, -170)} L {Point(x + 260, 0)} Z", 16, color.Darker(.2f), color.Darker(.35f)).At(0, 140),
            Pic(Numbers.Picture(number), x, 40, 200));
        // While it waits, the door is shut. When found, the house is built again without the door,
        // and a bright opening with the guest in it stands in the same place.
        return Spot($"{number}", x, -100, 460, 660, AsOne(House(), Near("door", x, -250, 340)), House(), Box(x, -250, 190, 330, 8, "#FFE9A8"), Friend(who, x, Pose.Wave, who == TheCrab ? .6f : .55f, Feet));
    }

    /// <summary>A number in a bubble.</summary>
    static Node Bubble(int number, float x, float y, params IEnumerable<IPiece?> does)
    {
        Node Floats() => AsOne(Oval(x, y, 270, 270, "#FFFFFF70", "#BDEBFF70").Edged(12, Color.White), Pic(Numbers.Picture(number), x, y, 170));
        // What is passed in does belongs to the found look only. That is how bubble 12 sends off
        // the bus and bubble 20 brings out the feet.
        return Spot($"{number}", x, y, 280, 270, Floats(), [Floats().Bobs(0, 70, .1f).Bobs(0, 70, .8f), .. does]);
    }

    public Node V8()
    {
        // Two heaps of six, one at -395 and one at 395. The ovals are 130 wide and 88 apart, so
        // neighbours overlap by 42. It is a function because the bathroom needs it twice: the
        // second foam comes after the soles and covers their lower edge.
        static Node Foam() => AsOne(new[] { -395f, 395 }.SelectMany(x => SideBySide(6, 88).Select((at, i) => Oval(x + at, -222 + i % 2 * 14, 130, 110, "#FFFFFF", "#D9F1FC"))));
        static Node Bus(string says = "?") => Rides(2, TheCrab, says).At(-150, -70).Sized(.84f);
        // These three are kept in variables because the page and an Instead further down must name
        // the very same node. A second Friend("panda", …) there would be another panda, and the
        // first would stay where it is.
        Node bus = Bus(), panda = Friend("panda", -640, Pose.Think, 1.1f, Feet), tail = Friend("fox", -610, Pose.Stand, 1.15f, Feet);
        // Each question has its line, the name of its answer and its page. The name must be
        // exactly that of one thing on the page, numbers as text: "Ten and one!" has "11", and
        // Sail(11, …) carries it. For "20 kg", Pip's Stand is turned into SitOnTheGround, so he
        // sits while he waits and takes the Cheer pose when found.
        var quiz = AskOnPages(Place.Beach, "pip",
            new("Fifteen kilos! He likes it on my scales.", TheOctopus, View(Place.Beach, 1.3f, 0, 20,
                Thing(TheCrab, TheCrab, -640, 340),
                Spot(TheOctopus, 40, 0, 560, 740, Friend(TheOctopus, 40, Pose.Stand, 1.2f, Feet), Weighed("15 kg", 40, -130, 560, WithIceCreams(0, 105, .85f, .1f))),
                Thing("🐢", "🐢", 680, 380))),
            new("Twelve kilos! Who is it?", "12 kg", View(Place.ShipDeck, 1.4f, 0, 120,
                OnScales("11 kg", -600, pose => Friend(TheCrab, 0, pose, .9f, 0)),
                OnScales("12 kg", 30, pose => Friend("🐔", 0, pose, 1.05f, 0), Pic("🥚", 300, -330, 170).Comes(.6f)), OnScales("5 kg", 660, pose => Friend("pip", 0, pose, .9f, 0)))),
            new("How heavy is Panda? What does he need?", "scales", View(Place.Bathroom, 1.3f, 0, 40,
                panda,
                Thing("clock", "⏰", 420, 330), Thing("phone", "☎️", 780, 340),
                Spot("scales", -60, -260, 560, 380, Scales("0 kg", -60, -270, 560),
                    new Instead { of = panda }, Scales("50 kg", -60, -270, 560).Wobbles(6, .4f), Friend("panda", -60, Pose.Head, .95f, 400).Moves(-60, -110, .1f, .3f).Feels(Feeling.Surprised))).Bare()),
            new("Ten and one! Which boat is number eleven?", "11", View(Place.Sea, 1.3f, 0, 60, Sail(12, -585, "bear"), Sail(20, 20, "🐧"), Sail(11, 625, "mouse"), Stretched("scenery/sea", 0, -455, 2000, 330))),
            new("Snip, snap! It's small and red.", TheCrab, View(Place.Beach, Mood.Evening, 1.5f, 0, 40,
                tail,
                Thing(TheOctopus, TheOctopus, 250, 420), Thing("🐟", "🐟", 720, 340),
                Thing(TheCrab, TheCrab, -180, 315, Friend(TheCrab, -200, Pose.Cheer, .85f, Feet).Moves(-400, Feet, .1f, .4f), new Instead { of = tail }, Friend("fox", -640, Pose.Jump, 1.1f, -360).Feels(Feeling.Surprised)))),
            new("Twenty kilos! Who is on the scales?", "20 kg", View(Place.Beach, 1.6f, -100, 60,
                OnScales("15 kg", -640, pose => AsOne(Friend("rabbit", 110, pose, .65f, 0), Friend("mouse", -130, pose, .65f, 0))), OnScales("11 kg", -30, pose => AsOne(Friend("🐸", 110, pose, .65f, 0), Friend("🦆", -130, pose, .65f, 0))),
                OnScales("20 kg", 600, pose => AsOne(Friend(TheOctopus, 110, pose, .85f, 0), Friend("pip", -140, pose == Pose.Stand ? Pose.SitOnTheGround : pose, .75f, 0))))),
            new("Knock, knock! Who lives at number eleven?", "11", View(Place.Beach, Mood.Evening, 1.2f, 0, 20, Hut(11, -600, "#FFD36B", TheCrab), Hut(20, 30, "#8FD3F5", "rabbit"), Hut(12, 660, "#F7A8B4", "mouse"))),
            new("Two eyes and eight long arms!", TheOctopus, View(Place.UnderSea, 1.3f, 0, 40,
                Thing("🐠", "🐠", -640, 380), Thing("🐢", "🐢", 640, 420),
                Spot(TheOctopus, 0, -100, 560, 560, Friend(TheOctopus, 0, Pose.Stand, 1.5f, Feet), Octopus.Swims(0, -60, 1.1f, .1f, .2f, .3f, .4f, .5f, .6f, .7f, .8f).Looking("glad")))),
            // Panda is still asleep.
            new("Ten crabs and two crabs. How many?", "12", View(Place.Hills, Mood.Night, 1.3f, 0, 40,
                bus, Bubble(20, 790, 250), Bubble(12, 790, -30, new Instead { of = bus }, Bus("12 twelve").Bobs(0, 70, .1f).Bobs(0, 70, .8f).Moves(-2100, -40, 2, 1)), Bubble(11, 790, -310))),
            new("<by=jun>My ten toes and your ten toes! How many?", "20", View(Place.Bathroom, 1.5f, 0, 0,
                Friend("jun", -395, Pose.Cheer, 1.05f, -250).Wears(Clothes.Bathing).Feels(Feeling.Laughs), Friend("mei", 395, Pose.Cheer, 1.05f, -250).Wears(Clothes.Bathing).Feels(Feeling.Laughs),
                Box(0, -420, 2000, 560, 90, "#8FDDF7", "#4FB4E8"),
                // Their feet are in the foam, and come out when they have been counted.
                Foam(), Bubble(11, -780, -240), Bubble(20, 0, -240, Soles(-395, -120).Comes(.1f), Soles(395, -120).Comes(.4f), Foam(), Pic("rubber-duck", 0, 0, 230).Comes(.7f)), Bubble(12, 780, -240)).Bare()));
        // The scales still read 15 kg, as in the first question, so the last picture agrees with
        // what was learnt. The closing line speaks of someone asleep on them, so Octopus has to
        // keep the Sleep pose here.
        return WithCounter(quiz, View(Place.Beach, Mood.Night, 1.5f, 0, 60,
                Pic("🌙", 600, 330, 230),
                Weighed("15 kg", 40, -130, 640, Friend(TheOctopus, 0, Pose.Sleep, 1.3f, -75)),
                Friend("pip", -600, Pose.Hush, 1.15f, Feet).FacingRight(),
                Friend(TheCrab, 640, Pose.Sleep, .9f, Feet)))
            .Ends("pip", "Shh! He's asleep on my scales.");
    }
}
