/*
 * Asks four riddles about a wolf, a worm, a zebra and a watch in dark places with one bright spot.
 * V7 builds each page with its local function Seen, which puts the light on one side and three
 * small choices, made by Small, on the other. Then gives a riddle the picture that follows its
 * answer, and After adds four closing lines with pictures, in the same order as the riddles. The
 * remaining methods each draw one of those pictures.
 */
namespace Kestova.Camps;

// Who is that? Light throws shadows on a tent, a wall, the moon and a rock.
public sealed partial class C2_L07
{
    /// <summary>
    /// The name picks the picture and also names the spot, so it must be the same text as the
    /// riddle's answer. Only four names have a case of their own or a test: any other one, misspelt
    /// ones too, gives a zebra.
    /// </summary>
    static Node Small(string name, float x) => Spot(name, x, -230, 370, 420, name switch
    {
        "wolf" => Friend(Wolf, x, Pose.Sit, 1, NearFeet),
        "watch" => Pic("owl's watch/2", x, -260, 350),
        "drum" => Pic("🥁", x, -270, 340),
        _ => Friend(name == "worm" ? Worm : "🦓", x, Pose.Stand, 1, NearFeet),
    });

    /// <summary>
    /// The range only counts: two equal shadows lie on the same place, so a see-through one looks
    /// darker.
    /// </summary>
    static Node Shadow(Sprite of, float x, float y, float size) => AsOne(Enumerable.Range(0, 2).Select(_ => ShadowOf(of, size).At(x, y)));

    public Node V7()
    {
        // The light is now on one side, now on the other.
        static Node Seen(Place place, int side, Node[] lit, params string[] all) => View(place, Mood.Night, 1.3f, -190 * side, 60,
            [Group("lit", side < 0 ? -1180 : 0, 0, 0, 0, [.. lit, InTheDark(590, 80)]), .. all.Select((name, i) => Small(name, side * -320 + (i - 1) * 385))]);
        // The side is 1 for light on the right, with choices at x -705, -320 and 65. It is -1 for
        // light on the left: the choices stand at -65, 320 and 705, and the lit group is moved by
        // -1180, so a lamp at 600 ends up at -580. Write lit things as if they were on the right.
        return AskOnPages(Place.Zoo, "owl",
            new QuestionPage("He's grey, and he has a big nose.", "wolf", Seen(Place.CampSite, 1,
                [Stretched("glowing tent", 580, 40, 800, 900)],
                "worm", "wolf", "zebra"), "Yes! The wolf has a big nose.").Then(HeSmellsSausages()),
            new QuestionPage("It's long, and it has no legs.", "worm", Seen(Place.Bedroom, -1,
                [Stretched("cone of light", 600, -170, 640, 480).Turned(180), Oval(600, 90, 680, 680, "#FFF6C8", "#FFDF8F"), Pic("🔦", 600, -390, 220).Turned(-45)],
                "zebra", "watch", "worm").Bare(), "Yes! The worm has no legs.").Then(WhoNeedsBoots()),
            new QuestionPage("It has four legs and lots of stripes.", "zebra", Seen(Place.Street, 1,
                [Pic("🌕", 590, 90, 760)],
                "zebra", "worm", "wolf"), "Yes! The zebra has four legs.").Then(FourSkates()),
            new QuestionPage("Tick, tock! It isn't an animal.", "watch", Seen(Place.Cave, -1,
                [AsOne(SideBySide(3, 120).Select(x => Pic("warm light", 590 + x, 60, 1200))), Pic("campfire", 610, -310, 260)],
                "wolf", "drum", "watch"), "Yes! My watch goes tick, tock.").Then(ItWakesTheBats()))
            .After(
                ([("owl", "The wolf has a big nose.")], HeSniffsAtUs()),
                ([("owl", "The worm has no legs.")], OwlsBow()),
                ([("owl", "The zebra has four legs.")], FourLegs()),
                ([("owl", "My watch goes tick, tock.")], TickTock()));
    }

    static Node HeSmellsSausages() => View(Place.CampSite, Mood.Night, 1.5f, 0, 60,
        Stretched("glowing tent", 560, 60, 900, 1000),
        Shadow(Doing(Wolf, Pose.Sit), 640, -110, 520),
        InTheDark(-330, -100),
        Pic("warm light", -430, -200, 1100),
        Friend(Wolf, 200, Pose.Hold, 1.9f, -480, "sausage"),
        Pic("campfire", -430, -230, 420),
        Friend("mei", -760, Pose.Laugh, 1.1f, -460));

    static Node WhoNeedsBoots() => View(Place.Bedroom, Mood.Night, 1.5f, 0, 60,
        Friend(Worm, -60, Pose.Cheer, 1.7f, -160).Floating(),
        Pic("👢", 0, -190, 640),
        Pic("👢", 620, -260, 440),
        Friend("mei", -640, Pose.Shrug, 1.3f, -460)).Bare();

    /// <summary>
    /// Zebra and skates are one group, so both moves carry them together. The skates fit only while
    /// the zebra is 800 wide and at x 0, as hooves holds distances from its middle.
    /// </summary>
    static Node FourSkates() => View(Place.Street, Mood.Night, 1.4f, 0, 60,
        Pic("🌕", 560, 260, 460),
        Shadow("🦓", 560, 250, 320),
        InTheDark(60, 0),
        AsOne([Pic("🦓", 0, 130, 800), .. hooves.Select(x => Pic("🛼", x, -280, 170))]).Moves(120, 0, .1f, .8f).Moves(-60, 0, 1, .9f),
        Friend("owl", -720, Pose.Clap, 1.2f, -480));

    /// <summary>
    /// The steps from SideBySide are used as y here, so the two bats are one above the other.
    /// </summary>
    static Node ItWakesTheBats() => View(Place.Cave, Mood.Night, 1.4f, 0, 0,
        Pic("owl's watch/awake", 90, -60, 860).Wobbles(12, .1f, .1f).Wobbles(12, .5f, .1f).Wobbles(12, .9f, .1f),
        Friend("owl", -620, Pose.Dance, 1.35f, -480),
        AsOne(SideBySide(2, 330).Select(y => Friend("🦇", 740, Pose.Cheer, .7f, y))));

    // So far from its middle stand those of a zebra that is 800 wide.
    static readonly float[] hooves = [-148, -39, 174, 284];

    /// <summary>
    /// He moves down and grows over the same time, from .2 for 1.3, so the pop at 1.5 comes just as
    /// he stops.
    /// </summary>
    static Node HeSniffsAtUs() => View(Place.Forest, Mood.Night, 1.4f, 0, 60,
        Friend(Wolf, 0, Pose.Stand, 1, -330).Moves(0, -760, .2f, 1.3f).Grows(3, .2f, 1.3f).Sounds("fx:pop", 1.5f));

    /// <summary>
    /// The worm's turn ends at 1.1, and at 1.2 it leaves as the worm in a bow comes. Change both
    /// times together, or there are two worms or none.
    /// </summary>
    static Node OwlsBow() => View(Place.Theatre, 1.4f, 0, 0,
        Friend("owl", 1, Pose.Stand, 1.9f, -620).Feels(Feeling.Proud),
        Pic(Worm, 480, -120, 420).Turns(360, .4f, .7f).Moves(0, -150, .4f, .7f).Leaves(1.2f),
        Pic("worm in a bow", 0, -170, 430).Comes(1.2f));

    /// <summary>
    /// The numbers 1 to 4 come at .3, .7, 1.1 and 1.5, each with its pop. The sign is a digit with
    /// a keycap mark after it, which works for single digits only.
    /// </summary>
    static Node FourLegs() => View(Place.Desert, 1.4f, 0, 0,
    [
        Pic("🦓", 0, 130, 800),
        .. hooves.Select((x, i) => Pic($"{i + 1}️⃣", x, -290, 135).Comes(.3f + i * .4f).Sounds("fx:pop", .3f + i * .4f)),
    ]);

    // Nobody sleeps beside it.
    static Node TickTock() => View(Place.Bedroom, Mood.Night, 1.6f, 200, 0,
        Friend(Wolf, -130, Pose.Sit, 1.2f, -430).Feels(Feeling.Surprised),
        Friend("owl", -610, Pose.Ears, 1.6f, -700).Feels(Feeling.Tired),
        Pic("owl's watch/awake", 430, -60, 760).Bobs(0, 110, .8f).Bobs(0, 110, 1.6f).Bobs(0, 110, 2.4f).Bobs(0, 110, 3.2f)).Bare();
}
