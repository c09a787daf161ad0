/*
 * Tells a story in six pages, each a sentence with one word missing. The word in brackets is the
 * one to find, the next text holds the wrong words, and the last text is said when the sentence is
 * whole. Two pictures follow: the first shows the trouble and the second how the word has solved
 * it, so sentence, word and second picture have to be changed together. Most pictures are Views,
 * but the sleeping cats are seen through FromAbove, which builds its own page and lays the lawn
 * under whatever it is given.
 */
namespace Kestova.Camps;

// A night with three cats, told from page to page.
public sealed partial class C4_L03
{
    /// <summary>
    /// One colour for trees, hills, flowers and the cloud, so that the scenery agrees from page to
    /// page. FromAbove has a tint of its own for its lawn, and a change here doesn't reach it.
    /// Cats, mouse, moon and ambulance are placed without it and stay bright against the dark.
    /// </summary>
    static readonly Color moonlight = "#A9B2E6";

    // The lawn far below.
    static Node FromAbove(params IEnumerable<IPiece?> there) => new Node("page") { With = { Lit("#8F9EE0", Stretched("scenery/lawn from above", 0, 0, 1960, 1120)), there } }.Fill();

    /// <summary>
    /// For scenery that needs both the night's tint and Floating, such as the old tree, which is in
    /// both pictures of the first page. The cloud beside the flying cat takes only the tint and so
    /// calls Lit itself. The order of the arguments is that of Pic, so a plain Pic can be changed
    /// to this and back without touching its numbers. Friends aren't passed through here, since it
    /// takes the name of a picture and no pose.
    /// </summary>
    static Node Moonlit(string piece, float x, float y, float size) => Lit(moonlight, Pic(piece, x, y, size).Floating());

    // Each word helps somebody.
    public Node V6() => AskOnPages(Place.Hills, "mouse",
        ToRead("The black cat is hungry! I'm hiding [under] the tree.", "over, on", "Nobody can see me here!",
            View(Place.Forest, Mood.Night, 1.3f, -100, 60,
                Moonlit("old tree", 330, 260, 1150),
                Friend("🐁", 60, Pose.Run, 1.6f, -300).FacingRight(),
                Grass(280, -300, 1200, Mood.Night),
                Friend("black cat", -560, Pose.Bow, 1.8f, -400).FacingRight()),
            View(Place.Forest, Mood.Night, 1.5f, 100, 160,
                Moonlit("scenery/crown", 560, 470, 900),
                Moonlit("old tree", 280, 250, 1250),
                // She looks for the mouse everywhere but below.
                Friend("black cat", -110, Pose.Lie, 1.4f, 150),
                Pic("lantern light", -150, -120, 900),
                Pic("mouse lies", -100, -90, 620).Floating(),
                Grass(200, -340, 1300, Mood.Night),
                Grass(-360, -335, 900, Mood.Night),
                Moonlit("flowers before us", -800, -390, 560))),
        ToRead("Up, up, up! The cats want to climb a green [hill].", "basket, bridge", "What a nice green hill! Who wants to go up?",
            View(Place.Meadow, Mood.Night, 1.5f, 0, 160,
                Pic("🌕", 330, 230, 260),
                Friend("black cat", -60, Pose.Stand, 1.1f, -345),
                Friend("🐈", 30, Pose.Stand, .75f, -95),
                Friend("white cat", 110, Pose.Wave, .5f, 75),
                Grass(-60, -340, 1000, Mood.Night),
                Friend("🐁", -620, Pose.Hold, 2, -400, "📷").FacingRight()),
            View(Place.Hills, Mood.Night, 1.2f, 0, -60,
                Pic("🌕", 240, 330, 330),
                Moonlit(TheHill, 100, 110, 1600),
                Friend("black cat", 120, Pose.Walk, .7f, -30).FacingRight(),
                Friend("white cat", -640, Pose.Wave, 1.5f, -430))),
        ToRead("The black cat wants to see the moon. Now she can sit [on] the hill!", "in, under", "Meow! I can see everybody from here.",
            View(Place.Hills, Mood.Night, 1.2f, 0, -60,
                Pic("🌕", -460, 190, 260),
                Moonlit(TheHill, -430, -90, 1000),
                Friend("black cat", 220, Pose.Stand, 1.7f, -420)),
            View(Place.Hills, Mood.Night, 1.5f, 0, -250,
                Pic("🌕", -200, 130, 800),
                Moonlit(TheHill, -250, -10, 2600),
                Friend("black cat", -200, Pose.Sit, 1.6f, -200),
                Grass(-200, -208, 460, Mood.Night))),
        ToRead("This cat has got a balloon. Now she can fly [over] the tree!", "under, on", "Hold on to the balloon, little cat!",
            View(Place.Garden, Mood.Night, 1.3f, 0, 120,
                Moonlit("scenery/oak", 190, 0, 800),
                WithBalloon(-560, -130, 500),
                Grass(-560, -345, 620, Mood.Night)),
            // The tree is small below her.
            View(Place.Hills, Mood.Night, 1.4f, 0, -210,
                Pic("🌕", -560, 230, 260),
                Lit(moonlight, Pic("scenery/cloud", -760, -10, 560)),
                Moonlit("scenery/oak", -80, -195, 350),
                Flying(-70, 195, 400))),
        ToRead("The white cat is tired. There's a little bed [in] the basket.", "on, over", "Shh! The white cat is asleep.",
            View(Place.Garden, Mood.Night, 1.7f, -300, 200,
                Basket("red", 130, -190, 760),
                Friend("white cat", -590, Pose.Hold, 1.5f, -400, "🧸"),
                Grass(-590, -400, 760, Mood.Night)),
            FromAbove(
                Pic("nest", -200, 0, 1150).Floating(),
                Pic("white cat sleeps", -220, 60, 740),
                Pic("mouse sleeps", -400, 140, 240),
                Pic("scenery/blanket", -40, -80, 480).Turned(12))),
        ToRead("The black cat's paw hurts. Call the [ambulance]!", "bus, plane", "Wee-oo, wee-oo! Get in, cats!",
            View(Place.Street, Mood.Night, 1.3f, 0, 80,
                Pic("scenery/bench", -60, -220, 900),
                Friend("black cat", -210, Pose.Sit, 1.2f, -180).Feels(Feeling.Sad),
                Pic("🩹", -170, -90, 110),
                Friend("🐈", 180, Pose.Sit, 1.2f, -180).Feels(Feeling.Worried),
                Friend("🐁", -680, Pose.Hold, 2, -400, "📱")),
            View(Place.Street, Mood.Night, 1.3f,
                AsOne(new[] { "black cat", "cat" }.Select((cat, i) => Pic($"{cat} waves in a basket", -140 + i * 200, 316, 400))),
                Pic(Ambulance, -200, 10, 860),
                Group("driver", -395, 85, 150, 120, new Mask { Radius = 40 }, Pic("mouse waves", 10, -30, 300)))));
}
