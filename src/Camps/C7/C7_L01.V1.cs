/*
 * Tells the story of the sleepy morning in twelve pages and holds the scene builders that the
 * lesson's games use again. The nest pictures are painted once, when the module loads, and scenes
 * then ask for them by name. V1 hands Story its pages, each a list of spoken lines with one
 * picture, and the pictures come from View, Hall, InTheMirror or AtBreakfast. Pieces are listed
 * from back to front, so their order decides what covers what. The builders keep no state and make
 * new nodes on each call.
 */
using static Kestova.Camps.Habits;

namespace Kestova.Camps;

// A bird looks for a nest, and Dad never combs his hair.
public sealed partial class C7_L01
{
    /// <summary>
    /// Each text is the name under which PaintTheNest paints a picture and also the name by which a
    /// scene asks for it. Twigs is the nest with nobody in it, for the time before the bird moves
    /// in.
    /// </summary>
    const string Nest = "bird in Dad's hair", Twigs = "twigs in Dad's hair", Eggs = "eggs in Dad's hair", Chicks = "chicks in Dad's hair";

    /// <summary>
    /// The runtime calls this once, before other code of the module can ask for one of the four
    /// names.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheNest()
    {
        // One drawing serves four pictures: what sits in the nest changes, and an empty text
        // leaves only the twigs. The nest itself is painted last, so that it covers the feet of
        // whoever sits there.
        foreach (var (name, sits) in new[] { (Nest, "🐦"), (Twigs, ""), (Eggs, "🥚"), (Chicks, "🐥") }) Sprite.Paint(name, 512, canvas =>
        {
            // The bird sits alone and large. Eggs and chicks come in threes, with the middle one
            // (256) last so that it overlaps both neighbours. Eggs are smaller and lie deeper, 170
            // at 300, where chicks are 250 at 250.
            if (sits == "🐦") Drawn.PutAround(canvas, sits, 256, 222, 380);
            else if (sits != "") foreach (var x in new[] { 140, 372, 256 }) Drawn.PutAround(canvas, sits, x, sits == "🥚" ? 300 : 250, sits == "🥚" ? 170 : 250);
            ((Sprite)"🪹").Paint(canvas, new(10, 270, 502, 500));
        });
    }

    /// <summary>
    /// Half the size is taken off the height, so a larger nest grows upwards and its lower edge
    /// stays at -.28 in the hair: size .7 sits at -.63, size .95 at -.755. The picture's own zeros
    /// don't matter, since OnFace gives place and size.
    /// </summary>
    static Node Nested(Node dad, string nest = Nest, float size = .7f) => dad.OnFace(Pic(nest, 0, 0, 0), -.28f - size / 2, size);

    /// <summary>
    /// Only what stands behind the sleepers: two boards, then a pillow for each x given. Callers
    /// add the friends next and the Duvet after them, or nobody would lie under it.
    /// </summary>
    static Node[] Bed(float x, float width, Color wood, params IEnumerable<float> pillows) =>
        [Box(x, 30, width, 700, 130, wood, wood.Darker(.3f)), Box(x, 20, width - 110, 590, 90, wood.Lighter(.2f), wood), .. pillows.Select(at => Pic("pillow", at, 30, 620))];

    // A dark hall, and light behind the bathroom's frosted door.
    static Node Hall(float door, IEnumerable<Node> behind, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night) { Without = Furnishing.All | Furnishing.Window },
    [
        Pic("soft light", door, 40, 1900),
        Cut("M -250 0 L 250 0 L 560 230 L -560 230 Z", 0, "#FFE2A070", "#FFD08A10").At(door, -420),
        Box(door, 60, 660, 900, 30, "#F2C79A", "#B9794C"),
        Group("glass", door, 60, 560, 810, [new Mask { Radius = 14 }, Box(0, 0, 560, 810, 0, "#FFF6D8", "#FFC98A"), .. behind]),
        .. with,
    ]);

    /// <summary>
    /// The twigs need a silhouette of their own, because the one made from who and pose has no
    /// nest. They are placed for Dad's head in this pose, so another pose may need another place.
    /// </summary>
    static Node[] Shadow(string who, Pose pose) => [Pic("🚿", 150, 330, 230).Lit("#C98A60"), Pic(Silhouette(Doing(who, pose), "#A3583A"), 0, -110, 700), Pic(Silhouette(Twigs, "#A3583A"), -10, 268, 250), Pic("🫧", -180, 130, 200), Pic("🫧", 190, -60, 170)];

    // Lamps around a golden frame: we look out of the mirror.
    static Node InTheMirror(params IEnumerable<IPiece?> with) => View(Place.Bathroom, 1.6f, -500, 60,
    [
        .. with,
        Box(0, 0, 1930, 1090, 90, Color.Clear).Edged(120, "#C98A4E"), Box(0, 0, 1800, 960, 50, Color.Clear).Edged(14, "#FFE3A0"),
        .. SideBySide(6, 310).SelectMany(x => Lamp(x, 500)), .. new[] { -925, 925 }.SelectMany(x => new[] { 170, -170 }.SelectMany(y => Lamp(x, y))),
    ]);

    /// <summary>
    /// The glow comes first and the bulb on top of it. InTheMirror flattens these pairs for six
    /// lamps in the upper row and four at the sides.
    /// </summary>
    static Node[] Lamp(float x, float y) => [Pic("soft light", x, y, 330), Oval(x, y, 74, 74, "#FFFDF0", "#FFE08A")];

    /// <summary>
    /// The table's edge comes after the sitters and hides their lower halves. Whatever is passed as
    /// table stands in front of it, even a friend, as Pip does when she jumps up.
    /// </summary>
    static Node AtBreakfast(IEnumerable<Node> sit, params IEnumerable<IPiece?> table) => View(Place.Kitchen, Mood.Evening, 1.4f, 0, 60,
        [.. sit, TableEdge(-250, "#F4A968"), .. table]);

    /// <summary>
    /// A property, so each scene that reads it gets toast and jam of its own.
    /// </summary>
    static Node Food => AsOne(Pic("toast", -880, -170, 230), Pic("jam", 880, -180, 230));

    /// <summary>
    /// The feet go down as she grows, so that the same part of her stays above the table: size 1.25
    /// stands at -460, size 1.5 at -560. The paint at .31 is the red nose from the mirror scene,
    /// and she keeps it all through breakfast.
    /// </summary>
    static Node Mum(float x, float size = 1.25f, Feeling feels = Feeling.Asleep) => Friend("mum", x, Pose.Stand, size, 40 - 400 * size).Feels(feels).Painted(.31f);

    /// <summary>
    /// Works like Mum, with 420 for his height: size 1.2 stands at -464. He wears the empty Twigs
    /// here, since the bird shows itself only on the story's last page.
    /// </summary>
    static Node Dad(float x, float size = 1.2f, Feeling feels = Feeling.Asleep) => Nested(Friend("dad", x, Pose.Stand, size, 40 - 420 * size).Feels(feels), Twigs);

    /// <summary>
    /// Some pages lean on the one before. The cups slide past each other, tea from -400 to 310 and
    /// coffee from 430 to -300, so on the next page coffee must stand before Mum and tea before
    /// Dad. Dad's nest is Twigs until the last page, where Nested is called without a name and
    /// brings the bird.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Good morning, Mei! What a soft bed!")],
            View(Place.Bedroom, Mood.Evening, 1.3f, 0, 60,
            [
                .. Bed(170, 1500, "#E58FB0", 480),
                Friend("mei", 480, Pose.WakeUp, 1.4f, -480).Wears(Clothes.Pyjamas),
                Friend("🧸", 60, Pose.Stand, .8f, -260),
                Duvet(170, -400, 1620, 420, "#7C8CF0"),
                Friend("pip", -330, Pose.Jump, 1.35f, -190).Wears(Clothes.Pyjamas).Bobs(0, 90, .3f, .4f).Bobs(0, 90, 1.2f, .4f),
            ]).Bare()),
        ([("mei tired", "Shh! Mum and Dad are still asleep.")],
            View(Place.Bedroom, Mood.Night, 1.3f, 0, 60,
            [
                .. Bed(130, 1640, "#B9794C", -170, 470),
                Friend("mum", -170, Pose.Stand, 1.15f, -470).Feels(Feeling.Asleep).Wears(Clothes.Pyjamas),
                // Only pillows lie under there.
                Oval(480, -110, 560, 400, "#F7A283", "#F08A6A"),
                Duvet(130, -390, 1780, 440, "#F08A6A"),
                Friend("🐦", 800, Pose.Stand, .55f, 340),
                Friend("mei", -690, Pose.Hush, 1.35f, -640).Wears(Clothes.Pyjamas),
            ]).Bare()),
        ([("jun", "No, they aren't. Dad always has a shower first.")],
            Hall(300, Shadow("dad", Pose.Cheer),
                Friend("jun", -330, Pose.Explain, 1.45f, -560).Wears(Clothes.Pyjamas),
                Friend("pip", 790, Pose.Ears, 1.15f, -470).Wears(Clothes.Pyjamas),
                Pic("🎵", 640, 330, 170).Moves(760, 430, .3f, 2), Pic("🎶", 20, 330, 170).Moves(-60, 430, .8f, 2))),
        ([("mum", "Dad! There are five of us, and one bathroom!"), ("dad", "One minute! I'm shaving!")],
            Hall(560, [Landscape(Place.Bathroom, .8f, 300, 30), Friend("dad", 0, Pose.Hold, 1.05f, -420, "🪒").OnFace(Pic(Foam, 0, 0, 0), .2f, .86f)],
                Friend("mum", 80, Pose.Explain, 1.2f, -470).FacingRight().Feels(Feeling.Tired).Wears(Clothes.Pyjamas),
                Friend("jun", -300, Pose.Hold, 1.15f, -480, "towel").Wears(Clothes.Pyjamas),
                Friend("mei", -580, Pose.Hold, 1.15f, -500, "🪥").Wears(Clothes.Pyjamas),
                Friend("pip", -840, Pose.Hold, 1.25f, -560, "rubber-duck").Wears(Clothes.Pyjamas))),
        ([("pip surprised", "Help! There's a snowman in the bathroom!")],
            View(Place.Bathroom, 1.5f, 300, 60,
                Nested(Friend("dad", 300, Pose.Wave, 1.75f, -880).OnFace(Pic(Foam, 0, 0, 0), .1f, 1.02f), Twigs),
                Friend("pip", -560, Pose.Run, 1.1f, -400).Moves(-700, -400, .3f, .8f).Feels(Feeling.Scared))),
        ([("mum tired", "I never shave. I only need my lipstick.")],
            InTheMirror(Friend("mum", 120, Pose.Think, 1.75f, -860).OnFace(Pic(Lipstick, 0, 0, 0), .5f, .42f).Painted(.13f, 2.4f))),
        ([("mei", "Mum, that's your nose!"), ("mum", "Oh! Again, please.")],
            InTheMirror(
                Friend("mum", 250, Pose.Think, 1.75f, -860).OnFace(Pic(Lipstick, 0, 0, 0), .5f, .42f).Feels(Feeling.Happy).Painted(.13f).Painted(.31f, 2.8f),
                Friend("mei", -480, Pose.Laugh, 1.45f, -660))),
        ([("mei", "Mum always drinks tea. Dad never drinks tea.")],
            AtBreakfast([Mum(-180, feels: Feeling.Tired), Nested(Friend("dad", 470, Pose.Refuse, 1.2f, -460).Feels(Feeling.Tired), Twigs), Friend("mei", -690, Pose.Point, 1.25f, -500)],
                Food, Pic(Tea, -180, -150, 270), Pic(Coffee, 470, -150, 270))),
        ([("mum", "Mmm, my tea!")],
            AtBreakfast([Mum(-400, 1.5f), Dad(430, 1.45f), Friend("🐈", 0, Pose.Stand, .8f, -290)],
                Food, Pic(Tea, -400, -150, 290).Moves(310, -170, .3f, 1.4f), Pic(Coffee, 430, -150, 290).Moves(-300, -170, .3f, 1.4f))),
        ([("pip worried", "Wait! Those are the wrong cups!")],
            AtBreakfast([Mum(-60), Dad(560)], Food, Pic(Coffee, -60, -150, 290), Pic(Tea, 560, -150, 290), Friend("pip", -620, Pose.Jump, 1.3f, -330).Feels(Feeling.Worried))),
        ([("mum surprised", "This is coffee!"), ("dad surprised", "And this is tea!")],
            AtBreakfast([Mum(-430, 1.75f, Feeling.Surprised), Dad(430, 1.65f, Feeling.Surprised)], Pic(Coffee, -430, -170, 330), Pic(Tea, 430, -170, 330))),
        ([("jun", "Dad, you never comb your hair!"), ("dad happy", "Never! Why?")],
            View(Place.Garden, Mood.Evening, 1.4f, 200, 40,
                Nested(Friend("dad", 230, Pose.Shrug, 1.4f, -890), size: .95f),
                Friend("jun", -560, Pose.Laugh, 1.35f, -560),
                Near("cherry bough", 800, 420, 800))));

    // Warm rain from above. Whoever lives in Dad's hair needs an umbrella.
    static Node Shower(string who, Mood hour = Mood.Day, Pose pose = Pose.Cheer, Feeling feels = Feeling.Happy, params IEnumerable<IPiece?> with)
    {
        // Only Dad has a nest, so only he gets the umbrella. Its lower edge, -1.16 + .31 = -.85,
        // reaches a little below the nest's top at -.98. He is drawn smaller than the others to
        // leave room for both.
        var bather = who == "dad" ? Nested(Friend(who, 0, pose, 1.3f, -850)).OnFace(Pic("☂️", 0, 0, 0), -1.16f, .62f) : Friend(who, 0, pose, who == "mum" ? 1.45f : 1.75f, -830);
        // Farther apart the farther they have come.
        static Node Drop(int i)
        {
            // Steps of .618 with the whole part cut off spread the angles evenly without chance,
            // so the rain looks the same each time. They run from -1.02 to .18, where the cosine
            // stays positive: each drop falls down, and most of them to the left.
            var (aside, down) = MathF.SinCos((i * .618f % 1 - .85f) * 1.2f);
            // Distances lie between 170 and 1170. Another factor than the one for the angle keeps
            // the drops from lining up: drop 0 is at 170, drop 1 at 924.9.
            var far = 170 + i * .7549f % 1 * 1000;
            // In the path y grows downwards, in the scene upwards, hence down in one and -down in
            // the other. Invariant keeps the decimal point in countries that write a comma, which
            // would spoil the path.
            return Stroke(FormattableString.Invariant($"M 0 0 l {aside * 80} {down * 80}"), 13, "#FFFFFFD0", "#A9DCFFD0").At(270 + aside * far, 330 - down * far).Bobs(aside * 60, -down * 60, i % 5 * .1f, .3f);
        }
        // Sixty drops fall behind the bather and fourteen in front. The second range goes on from
        // 60, because the same numbers would put the same drops in the same places.
        return View(Place.Bathroom, hour, 1.5f, 300, 60,
        [
            .. Enumerable.Range(0, 60).Select(Drop), bather.Wears(Clothes.Bathing).Feels(feels).Floating(), .. Enumerable.Range(60, 14).Select(Drop),
            Pic("🚿", 400, 400, 420),
            Pic("🫧", -600, -130, 420).Bobs(0, 60, .3f), Pic("🫧", 640, -60, 380).Bobs(0, 60, .8f),
            .. with,
        ]);
    }
}
