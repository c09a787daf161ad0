/*
 * Builds a story of six meals, three of Mei's and three of Jun's, under one sky that all the pages
 * share. V2 gives Tell the lines, fills the fields of C2_L16_V2 and passes Scene the back colour,
 * the pages in the order of the lines, and the sky group. Country draws a page without a sky
 * colour of its own, only a white haze, so that part.back shows behind it. The sun, its three
 * marks and the night are single nodes used across the pages, not drawn anew on each.
 */
namespace Kestova.Camps;

// Mei and Jun eat wherever it is beautiful, and never alone.
public sealed partial class C2_L16
{
    /// <summary>
    /// Country tints only the far and the near ground with these. Whatever else a page adds keeps
    /// its own colours unless it calls Lit itself, as the tufts in AtTheTent do.
    /// </summary>
    static readonly Color Daylight = Color.White, Moonlight = "#7F8FD0";

    /// <summary>A country under whatever sky there is.</summary>
    static Node Country(string far, float y, string ground, Color light, params IEnumerable<IPiece?> with) => Group("page", 0, 0, World.Width, World.Height,
        [Box(0, 160, 2000, 760, 0, Color.White.Fade(0), Color.White.Fade(.5f)), Near(far, 0, y, 2000).Lit(light), Near(ground, 0, -361, 2000).Lit(light), .. with]);

    public Node V2()
    {
        var part = new C2_L16_V2();
        // Line and page belong together by position: the first line goes with TheHensEgg, the last
        // with AtTheTent. A new line needs its page at the same place in Scene below.
        Tell(part,
            ("mei", "Good morning! I have an egg for breakfast."),
            ("mei", "I have rice and fish for lunch."),
            ("mei", "I have dumplings for dinner."),
            ("jun", "A new day! I have bread and milk for breakfast."),
            ("jun", "I have noodles for lunch."),
            ("jun", "And soup for dinner. Good night!"));
        // A mark has a name and a position but no size and nothing to draw.
        static Node Spot(string name, float x, float y) => Group(name, x, y, 0, 0);
        part.back = new Shape { Color = new(96, 210, 254) };
        // In the evening it goes down beside the picture.
        (part.morning, part.lunch, part.dinner) = (Spot("morning", -790, 190), Spot("lunch", 130, 400), Spot("dinner", 1200, 0));
        // The sun starts exactly on the morning mark, (-790, 190), so the two have to be moved
        // together.
        part.sunObj = Big("🌞", -790, 190, 250);
        // Moon and stars share one group, so a single Opacity rules them all.
        part.night = Group("night", 0, 0, 0, 0,
            Pic("🌙", 60, 390, 200),
            Pic("⭐", -420, 430, 80),
            Pic("⭐", 480, 400, 90),
            Pic("⭐", -170, 330, 50),
            Pic("⭐", 800, 440, 60));
        // The first page is a morning, so the night starts out unseen but stays in the scene.
        part.night.Opacity = 0;
        // The order is also the depth: the back colour lies under the pages, and the sky group
        // comes last so that no page can cover sun or moon.
        return Scene(part, part.back, TheHensEgg(), ACatAtTheBeach(), OverTheTown(), TheCowsMilk(), OneLongNoodle(), AtTheTent(),
            Group("sky", 0, 0, 0, 0, part.morning, part.lunch, part.dinner, part.night, part.sunObj));
    }

    // She has never seen one in a cup.
    static Node TheHensEgg() => Country("countryside", 0, "lawn", Daylight,
        Near("cherry", -280, 40, 900),
        Friend("🐔", 560, Pose.Stand, 1.25f, -380).Feels(Feeling.Surprised).Looks(-8),
        Friend("mei", -260, Pose.Eat, 1.35f, -480, Egg).FacingRight().Feels(Feeling.Yummy),
        Pic("tufts", 300, -400, 1500),
        Pic(Egg, 220, -190, 330));

    /// <summary>
    /// The fish starts on the plate and slides 130 to the right, towards the hungry cat, from 1.6
    /// to 1.6 + 1.2 = 2.8.
    /// </summary>
    static Node ACatAtTheBeach() => Country("sea", 30, "beach", Daylight,
        Near("palm", -820, 20, 1000),
        Friend("mei", -330, Pose.Eat, 1.3f, -440, "🍚").FacingRight().Feels(Feeling.Yummy),
        Friend("🐈", 690, Pose.Stand, 1.3f, -330).Feels(Feeling.Hungry).Looks(-8, -4),
        Plate(230, -220, 520),
        Pic("🐟", 230, -90, 380).Moves(360, -90, 1.6f, 1.2f));

    /// <summary>
    /// The lights have the same place and width as the town that Country draws, 0, 20 and 2000, and
    /// must keep them to fit its houses. They come as a separate piece because Moonlight would dim
    /// them along with the town.
    /// </summary>
    static Node OverTheTown() => Country("town", 20, "lawn", Moonlight,
        Near("town lights", 0, 20, 2000),
        Pic("soft light", 60, -60, 1300),
        Friend("mei", -400, Pose.Eat, 1.4f, -500, TheDumpling).FacingRight().Feels(Feeling.Yummy),
        Table(250, -420, 740, 240, "#F2647A"),
        Pic("🕯️", -20, -70, 230),
        Dumpling(170, -110, 230),
        Dumpling(350, -110, 230, 10),
        Friend("🦉", 690, Pose.Hold, 1, -200, TheDumpling).Looks(-8).Floating());

    /// <summary>
    /// The fence follows the cow in the list and so stands before her, while Jun comes after it and
    /// stands in front.
    /// </summary>
    static Node TheCowsMilk() => Country("countryside", 0, "lawn", Daylight,
        Near("barn", 780, 60, 800),
        Friend("🐄", 400, Pose.Laugh, 1.45f, -370).Feels(Feeling.Proud).Looks(-8),
        Near("fence", 360, -290, 1250),
        Friend("jun", -390, Pose.Eat, 1.35f, -480, "🍞").FacingRight().WithMoustache(),
        Pic("glass of milk", 30, -70, 290));

    // Whose is it?
    static Node OneLongNoodle() => Country("wood", 60, "river", Daylight,
        Near("lawn", 0, -440, 2000),
        Friend("🦆", 560, Pose.Stand, 1.35f, -360).Feels(Feeling.Surprised).Looks(-8),
        Friend("jun", -440, Pose.Hold, 1.35f, -480, "🍜").FacingRight().Feels(Feeling.Surprised).Looks(8),
        Stroke("M 0 0 C 200 190 480 260 640 120 C 740 10 600 -70 560 30 C 520 160 800 170 1010 24", 20, "#FFD873", "#E9A93A").At(-378, 26),
        Near("reeds", 860, -260, 560));

    static Node AtTheTent() => Country("mountains", 60, "lawn", Moonlight,
        Near("blue tent", -330, -60, 1300).Lit("#A9B4E8"),
        Pic("soft light", -100, -120, 1100),
        Friend("jun", -300, Pose.SitOnTheGround, 1.25f, -360).Feels(Feeling.Tired),
        Pic("soup", 220, -180, 430),
        Friend("🦔", 640, Pose.Stand, 1, -370).Feels(Feeling.Hungry).Looks(-8, 3),
        Pic("tufts", 560, -400, 900).Lit(Moonlight));
}
